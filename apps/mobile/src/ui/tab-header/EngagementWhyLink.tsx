import { useState } from 'react';
import { WhyLink } from '../guide/WhyLink';
import { EngagementWhySheet, type EngagementWhySheetProps } from './EngagementWhySheet';
import type { EngagementWhy } from './StatChips';

export type EngagementWhyLinkProps = Pick<EngagementWhySheetProps, 'here'> & {
  readonly id: EngagementWhy;
  readonly label?: string | undefined;
};

/** Asks where the streak, the gems or the level comes from, and opens the answer. */
export function EngagementWhyLink({ id, label, here }: EngagementWhyLinkProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <WhyLink id={id} label={label} onPress={() => setIsOpen(true)} />
      <EngagementWhySheet here={here} open={isOpen ? id : null} onClose={() => setIsOpen(false)} />
    </>
  );
}
