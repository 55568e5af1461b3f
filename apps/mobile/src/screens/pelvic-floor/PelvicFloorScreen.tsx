import { Intro } from './intro/Intro';
import { PracticePage } from './PracticePage';
import { usePractice } from './use-practice';

/** An optional practice that nothing else in the app takes notice of. */
export function PelvicFloorScreen() {
  const practice = usePractice();
  return practice.settings.enabled ? <PracticePage practice={practice} /> : <Intro practice={practice} />;
}
