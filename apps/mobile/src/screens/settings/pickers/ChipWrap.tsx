import type { ReactNode } from 'react';
import { Row } from '../../../ui/layout/Row';

/** Choices side by side, in as many lines as they need. */
export const ChipWrap = ({ children }: { readonly children: ReactNode }) => (
  <Row style={{ flexWrap: 'wrap', gap: 8 }}>{children}</Row>
);
