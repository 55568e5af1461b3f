import { CARE_MODE_NAME } from '@velmo/training-engine';
import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import { goBack } from '../../ui/open-path';
import { DockedPage, type DockedPageProps } from '../../ui/page/DockedPage';
import { DisclaimerLine } from './Disclaimer';

export type CarePageProps = Omit<DockedPageProps, 'title'> & {
  /** Stands below everything else. */
  readonly foot?: ReactNode;
};

/** The frame that all views of care mode share. */
export function CarePage({ children, foot, ...page }: CarePageProps) {
  const { name } = useDisplay();
  return (
    <DockedPage gap={16} onBack={() => goBack('/training')} {...page} title={name(CARE_MODE_NAME)}>
      {children}
      <DisclaimerLine />
      {foot}
    </DockedPage>
  );
}
