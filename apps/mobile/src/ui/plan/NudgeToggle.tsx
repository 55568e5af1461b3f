import { useDisplay } from '../../display/display-context';
import { ToggleRow } from '../controls/ToggleRow';
import type { MixControls } from './use-mix-controls';

export function NudgeToggle({ k }: { readonly k: MixControls }) {
  const { text } = useDisplay();
  return (
    <ToggleRow
      icon="notifications"
      title={text('تشجيع خفيف (مرة في اليوم بالكتير)', 'Gentle encouragement (at most once a day)')}
      value={k.mix.nudges}
      onValueChange={(isOn) => k.set('nudges', isOn)}
    />
  );
}
