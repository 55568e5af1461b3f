import { Notice } from '../../ui/controls/Notice';
import type { PhysiqueCheckWork, Told } from './use-physique-check';

type ToldNoticeProps = { readonly work: Pick<PhysiqueCheckWork, 'told'>; readonly at: Told['at'] };

/** What came of the last action, if it was taken here. */
export function ToldNotice({ work: { told }, at }: ToldNoticeProps) {
  return told?.at === at ? <Notice tone={told.tone} text={told.text} /> : null;
}
