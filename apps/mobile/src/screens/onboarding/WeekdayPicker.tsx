/*
 * Draws a checkbox for each weekday, in the order worked out for the profile, and keeps no choice
 * of its own. The chosen days come in as numbers, and a press only reports its number to the
 * parent, so a box changes once the parent hands down a new list. The short name is for the eye,
 * the full one for the screen reader.
 */
import { weekdaysInOrder } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { weekdayName } from '../../domain/training/week/adherence';
import { useAppState } from '../../store/app-context';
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

/**
 * Weekdays count from 0 for Sunday, the index into SHORT_NAMES, so [1, 3] means Monday and
 * Wednesday.
 */
export type WeekdayPickerProps = {
  readonly weekdays: readonly number[];
  readonly onToggle: (weekday: number) => void;
};

/** The seven days in one line. */
export function WeekdayPicker({ weekdays, onToggle }: WeekdayPickerProps) {
  const { largeMode, name } = useDisplay();
  const profile = useAppState((state) => state.profile);
  const theme = useTheme();
  const { ink, primary, soft } = theme;
  return (
    <Row style={{ gap: 6 }}>
      {weekdaysInOrder(profile).map((weekday) => {
        // Only membership counts, so neither the order of the list nor a duplicate in it changes
        // what is shown.
        const isOn = weekdays.includes(weekday);
        return (
          <Pressable
            key={weekday}
            role="checkbox"
            aria-label={spokenLabel(name(weekdayName(weekday)))}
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
              {name(SHORT_NAMES[weekday] ?? weekdayName(weekday))}
            </Label>
          </Pressable>
        );
      })}
    </Row>
  );
}
