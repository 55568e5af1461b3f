import { spokenLabel } from '@velmo/localisation';
import { WEEKDAY_TEXT } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../../ui/controls/Pressable';
import { Row } from '../../ui/layout/Row';
import { pressedBySpaceBar } from '../../ui/space-bar';
import { Label } from '../../ui/text/Label';
import { controlEdge } from '../../ui/theme/edges';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';

/** Sunday first. */
const SHORT_NAMES = [
  { ar: 'ح', en: 'Sun' },
  { ar: 'ن', en: 'Mon' },
  { ar: 'ث', en: 'Tue' },
  { ar: 'ر', en: 'Wed' },
  { ar: 'خ', en: 'Thu' },
  { ar: 'ج', en: 'Fri' },
  { ar: 'س', en: 'Sat' },
];

export type WeekdayPickerProps = {
  readonly weekdays: readonly number[];
  readonly onToggle: (weekday: number) => void;
};

/** The seven days in one line. */
export function WeekdayPicker({ weekdays, onToggle }: WeekdayPickerProps) {
  const { largeMode, name, text } = useDisplay();
  const theme = useTheme();
  const { ink, primary, soft } = theme;
  return (
    <Row style={{ gap: 6 }}>
      {SHORT_NAMES.map(({ ar, en }, weekday) => {
        const isOn = weekdays.includes(weekday);
        const whole = WEEKDAY_TEXT[weekday];
        return (
          <Pressable
            key={en}
            role="checkbox"
            aria-label={spokenLabel(whole ? name(whole) : text(ar, en))}
            aria-checked={isOn}
            onPress={() => onToggle(weekday)}
            {...pressedBySpaceBar}
            style={({ pressed }) => ({
              flex: 1,
              justifyContent: 'center',
              minHeight: largeMode ? 58 : 48,
              borderWidth: 1.5,
              borderColor: isOn ? primary : controlEdge(theme),
              borderRadius: radius.md,
              backgroundColor: isOn ? soft : 'transparent',
              opacity: pressed ? 0.75 : 1,
            })}
          >
            <Label center size={14} weight={isOn ? 'bold' : 'medium'} color={isOn ? primary : ink}>
              {text(ar, en)}
            </Label>
          </Pressable>
        );
      })}
    </Row>
  );
}
