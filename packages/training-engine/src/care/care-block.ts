import { careAreaSchema, type LocalizedText } from '@velmo/contracts';
import type { PlanBlock } from '../basics/session';
import { CARE_NOTES } from './care-notes';
import { CARE_PROGRAMS } from './care-programs';
import type { CareEntry, CareProgramStage } from './programs/care-program';

type Block = Pick<PlanBlock, 'exerciseId' | 'reasons'>;

const CARE_CODES: readonly string[] = ['CARE_DRILL', 'CARE_PRIMER', 'CARE_WALK'];

/** The program's entry that a care block was made from. */
export function careEntryForBlock({ exerciseId, reasons }: Block): CareEntry | null {
  const reason = reasons.find(({ code }) => CARE_CODES.includes(code));
  const entries = stageOf(reason?.args)?.entries ?? [];
  const isWalk = reason?.code === 'CARE_WALK';
  return (
    entries.find(({ id, alt }) => id === exerciseId || alt?.includes(exerciseId)) ??
    (isWalk ? entries.find(({ part }) => part === 'walk') : undefined) ??
    null
  );
}

export function careNoteForBlock(block: Block): LocalizedText | null {
  const note = careEntryForBlock(block)?.note;
  return note ? CARE_NOTES[note] : null;
}

function stageOf(args: PlanBlock['reasons'][number]['args']): CareProgramStage | undefined {
  const area = careAreaSchema.safeParse(args?.area);
  const stage = Number(args?.stage);
  if (!area.success || (stage !== 1 && stage !== 2 && stage !== 3)) return undefined;
  return CARE_PROGRAMS[area.data].stages[stage];
}
