import { useState } from 'react';
import { Row } from '../layout/Row';
import { ExplainSheet, type ExplainSheetProps } from './ExplainSheet';
import { WhyLink } from './WhyLink';

export type ExplainLinkProps = Omit<ExplainSheetProps, 'visible' | 'onClose'> & { readonly label: string };

/** A question that opens its answer. */
export function ExplainLink({ label, ...answer }: ExplainLinkProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Row>
      <WhyLink label={label} onPress={() => setIsOpen(true)} />
      <ExplainSheet {...answer} visible={isOpen} onClose={() => setIsOpen(false)} />
    </Row>
  );
}
