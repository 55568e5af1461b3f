import { useDisplay } from '../../display/display-context';
import { noticePrefs } from '../../domain/coach/notices/notice-prefs';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { Section } from '../../ui/controls/Section';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { formatClock } from '../../ui/dates';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useUnbroken } from '../../ui/text/use-unbroken';

export type MasterSwitchProps = {
  readonly isOn: boolean;
  readonly onChange: (isOn: boolean) => void;
  readonly error: string | undefined;
};

/** Whether there are notices at all. */
export function MasterSwitch({ isOn, onChange, error }: MasterSwitchProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const unbroken = useUnbroken();
  const { maxPerDay, quietStart, quietEnd } = useAppState(noticePrefs);
  return (
    <Section>
      {isOn ? (
        <ToggleRow
          icon="notifications"
          title={text('التنبيهات', 'Notifications')}
          subtitle={filled(
            'شغّالة • بالكتير {count} في اليوم • هدوء {hours}',
            'On • at most {count} a day • quiet {hours}',
            {
              count: maxPerDay,
              hours: unbroken(`${formatClock(quietStart, locale)}–${formatClock(quietEnd, locale)}`),
            },
          )}
          value
          onValueChange={onChange}
        />
      ) : (
        <>
          <Label bold size={18}>
            {text('التنبيهات مقفولة على الموبايل', 'Notifications are off on this phone')}
          </Label>
          <Label subtle>
            {text(
              'تذكير بتمرينك والراحة والأكل، من غير إزعاج.',
              'Reminders for training, rest and food, but never too many.',
            )}
          </Label>
          <Button
            icon="notifications"
            title={text('شغّل التنبيهات', 'Turn on notifications')}
            onPress={() => onChange(true)}
          />
        </>
      )}
      {error && <Notice tone="error" text={error} />}
    </Section>
  );
}
