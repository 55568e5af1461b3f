import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';
import { DockedPage } from '../page/DockedPage';

export type StepPageProps = {
  /** Names the step: another one starts at its top. */
  readonly step: string;
  /**
   * The way back and the progress, above what scrolls: a `HeaderRow` with `ChapterBars`. Without it and a poster, the
   * owner's own head stands above the page.
   */
  readonly head?: ReactNode;
  /** A `Poster` in place of the head. It lies under the status bar, and scrolls away. */
  readonly poster?: ReactNode;
  /** The way on: a `StepFooter`. */
  readonly footer: ReactNode;
  readonly scrollerRef?: Ref<ScrollView> | undefined;
  readonly children: ReactNode;
};

/** One step of several: a question, a test. Its head and foot stay while the steps change. */
export function StepPage({ step, head, poster, footer, scrollerRef, children }: StepPageProps) {
  return (
    <DockedPage
      contentKey={step}
      header={head}
      edges={head ? undefined : ['bottom', 'left', 'right']}
      gap={16}
      dock={footer}
      scrollerRef={scrollerRef}
    >
      {poster}
      {children}
    </DockedPage>
  );
}
