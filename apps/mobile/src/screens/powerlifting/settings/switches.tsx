/*
 * Two on/off settings of the powerlifting screen, one for a spotter and one for a weekly strongman
 * day. Both show what is stored and write the new value straight back through setPl, with no local
 * state in between.
 */
import { useDisplay } from '../../../display/display-context';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Powerlifter } from '../use-powerlifting';

type SwitchProps = { readonly lifter: Powerlifter };

/** Whether somebody stands by. */
export function SpotterSwitch({ lifter: { settings, setPl } }: SwitchProps) {
  // The strict comparison with true below shows a spotter setting that was never stored as off.
  // Switching off stores false and does not remove the key.
  const { text } = useDisplay();
  const { muted } = useTheme();
  return (
    <ToggleRow
      icon="people"
      color={muted}
      title={text('فيه حد بيسندني', 'I have a spotter')}
      subtitle={text(
        'لو مفيش حد يسندك ولا حواجز أمان، سيب عدّتين احتياطي في مجموعات البنش والسكوات التقيلة',
        'Without a spotter or safety arms, stop heavy bench presses and squats 2 reps before your limit',
      )}
      value={settings.spotter === true}
      onValueChange={(spotter) => setPl({ spotter })}
    />
  );
}

/** Whether there is a day for odd loads. */
export function StrongmanSwitch({ lifter: { settings, setPl } }: SwitchProps) {
  // Works like the spotter switch: unset counts as off, and a tap patches this one key.
  const { text } = useDisplay();
  const { muted } = useTheme();
  return (
    <ToggleRow
      icon="fitness"
      color={muted}
      title={text('سترونج مان مرة في الأسبوع', 'Strongman once a week')}
      subtitle={text('يوك، حجر، لوج… لو الأدوات موجودة', 'Yoke, stone, log… if you have them')}
      value={settings.strongman === true}
      onValueChange={(strongman) => setPl({ strongman })}
    />
  );
}
