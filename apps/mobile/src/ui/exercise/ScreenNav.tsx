import type { ReactNode } from 'react';
import { BackButton } from '../controls/BackButton';
import { HeaderRow } from '../layout/HeaderRow';

export type ScreenNavProps = {
  readonly title?: string | undefined;
  readonly onBack: () => void;
  /** Stands at the end of the row. */
  readonly right?: ReactNode;
};

/** The head of a screen that draws its own: as the navigation's, with room for an action at its end. */
export function ScreenNav({ title, onBack, right }: ScreenNavProps) {
  return <HeaderRow titleAtStart start={<BackButton onPress={onBack} />} title={title} end={right} />;
}
