import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import { NavTitle } from '../../ui/food/NavTitle';
import { Page } from '../../ui/page/Page';

export function FormCheckPage({ children }: { readonly children: ReactNode }) {
  const { text } = useDisplay();
  return (
    <Page edges={['bottom', 'left', 'right']}>
      <NavTitle title={text('اتأكد من الفورمة', 'Check your form')} />
      {children}
    </Page>
  );
}
