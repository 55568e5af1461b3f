/*
 * Keeps a card's open state to itself and mounts the children just while it is open, so whatever
 * state they hold is lost when it closes.
 */
import { type ReactNode, useState } from 'react';
import { FoldHead } from '../choices/FoldHead';
import { Section } from '../controls/Section';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { useTheme } from '../theme/use-theme';

export type CollapsibleProps = {
  readonly title: string;
  readonly sub?: string | undefined;
  readonly icon?: IconName | undefined;
  /**
   * Read at the first render; a later change of this prop neither opens nor closes a mounted card.
   */
  readonly initiallyOpen?: boolean | undefined;
  readonly testID?: string | undefined;
  readonly children: ReactNode;
};

/** A card that opens at its head. What is closed isn't drawn. */
export function Collapsible({ title, sub, icon, initiallyOpen = false, testID, children }: CollapsibleProps) {
  const { muted } = useTheme();
  const [isOpen, setIsOpen] = useState(initiallyOpen);
  // Open content gets 18 below it, while a closed head has the same 10 above and below.
  return (
    <Section style={{ paddingTop: 10, paddingBottom: isOpen ? 18 : 10 }}>
      <FoldHead
        title={title}
        subtitle={sub}
        leading={icon && <Icon name={icon} size={20} color={muted} />}
        isOpen={isOpen}
        testID={testID}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && children}
    </Section>
  );
}
