import { interpolateMessage } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import { Notice } from '../controls/Notice';
import { goBack } from '../open-path';
import { DockedPage } from '../page/DockedPage';
import { useTopWhenTold } from '../page/use-top-when-told';
import type { Told } from './use-told-changes';

export type ModePageProps = {
  readonly title: string;
  readonly subtitle: string;
  /** What the last change came to. */
  readonly told: Told | undefined;
  readonly children: ReactNode;
};

/** The page of a way to train. What a change came to stands at its top, and comes into sight. */
export function ModePage({ title, subtitle, told, children }: ModePageProps) {
  const { locale, name } = useDisplay();
  const scroller = useTopWhenTold(told);
  const reason = told?.reason ? name(told.reason) : '';
  return (
    <DockedPage
      scrollerRef={scroller}
      gap={16}
      title={title}
      subtitle={subtitle}
      onBack={() => goBack('/training')}
    >
      {told && <Notice tone={told.tone} text={interpolateMessage(name(told.text), { reason }, locale)} />}
      {children}
    </DockedPage>
  );
}
