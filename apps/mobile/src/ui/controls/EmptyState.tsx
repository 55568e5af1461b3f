import type { ReactNode } from 'react';
import { IconDisc } from '../icon/IconDisc';
import type { IconName } from '../icon/mirrored-icon';
import { Label } from '../text/Label';
import { Section } from './Section';

export type EmptyStateProps = {
  readonly icon: IconName;
  readonly title: string;
  readonly body?: string | undefined;
  readonly children?: ReactNode;
};

/** Stands where there is nothing to show yet. */
export function EmptyState({ icon, title, body, children }: EmptyStateProps) {
  return (
    <Section style={{ alignItems: 'center', paddingVertical: 28 }}>
      <IconDisc name={icon} size={64} iconSize={30} />
      <Label bold center size={18}>
        {title}
      </Label>
      {body && (
        <Label center subtle>
          {body}
        </Label>
      )}
      {children}
    </Section>
  );
}
