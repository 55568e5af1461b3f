import { CARE_MODE_NAME } from '@velmo/training-engine';
import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import { goBack } from '../../ui/open-path';
import { DockedPage, type DockedPageProps } from '../../ui/page/DockedPage';
import { DisclaimerLine } from './Disclaimer';

export type CarePageProps = Omit<DockedPageProps, 'title'> & {
  /** The set-up says once what care mode is not, where the user agrees to it. */
  readonly isSetup?: boolean | undefined;
  /** Stands below everything else. */
  readonly foot?: ReactNode;
};

/** The frame that all views of care mode share. */
export function CarePage({ children, foot, isSetup = false, ...page }: CarePageProps) {
  const { name } = useDisplay();
  return (
    <DockedPage gap={16} onBack={() => goBack('/training')} {...page} title={name(CARE_MODE_NAME)}>
      {children}
      {!isSetup && <DisclaimerLine />}
      {foot}
    </DockedPage>
  );
}
