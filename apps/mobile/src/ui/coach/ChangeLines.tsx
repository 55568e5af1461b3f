import type { ProgramAdjustmentChange } from '@velmo/contracts';
import { useAdjustmentLines } from './adjustment-lines';
import { ProposedLines } from './ProposedLines';

/** What a proposal changes, or has changed. */
export const ChangeLines = ({ changes }: { readonly changes: readonly ProgramAdjustmentChange[] }) => (
  <ProposedLines lines={useAdjustmentLines(changes)} />
);
