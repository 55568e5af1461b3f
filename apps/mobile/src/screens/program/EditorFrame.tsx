import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';

export type EditorFrameProps = {
  readonly title: string;
  /** Its place has a title and a card already. */
  readonly embedded: boolean;
  readonly children: ReactNode;
};

/** An editor that can stand in a section of the program, or by itself. */
export function EditorFrame({ title, embedded, children }: EditorFrameProps) {
  if (embedded) return <View style={{ gap: 12 }}>{children}</View>;
  return (
    <>
      <SectionTitle title={title} />
      <Section>{children}</Section>
    </>
  );
}
