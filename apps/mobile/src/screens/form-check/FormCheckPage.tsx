/*
 * Gives the picker and the check the same frame and title, so that going between them stays one
 * screen.
 */
import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { DockedPage } from '../../ui/page/DockedPage';
import { NavTitle } from '../../ui/page/NavTitle';

type FormCheckPageProps = {
  /**
   * The check passes it to scroll back to its film step; the picker leaves it out.
   */
  readonly scrollerRef?: Ref<ScrollView> | undefined;
  readonly children: ReactNode;
};

export function FormCheckPage({ scrollerRef, children }: FormCheckPageProps) {
  const { text } = useDisplay();
  return (
    <DockedPage scrollerRef={scrollerRef} edges={['bottom', 'left', 'right']}>
      <NavTitle title={text('راجع طريقة أدائي', 'Check my form')} />
      {children}
    </DockedPage>
  );
}
