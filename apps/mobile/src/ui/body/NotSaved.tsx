import { useDisplay } from '../../display/display-context';
import { Notice } from '../controls/Notice';

/** For a sheet that stays open: what the store tells of a failure stands on the page below it. */
export function NotSaved() {
  const { text } = useDisplay();
  return <Notice tone="error" text={text('ما اتحفظش', "Couldn't save")} />;
}
