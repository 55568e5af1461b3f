/*
 * Draws a week as a row of seven small cells with icons for the kinds of work on each day, and
 * defines the marks those icons come from. The week arrives as a prop and is looked up by weekday
 * number, while the profile decides the order in which the days are drawn. Layouts uses the same
 * marks for its legend.
 */
import { weekdaysInOrder } from '@velmo/contracts';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { HybridWeekday } from '../../domain/training/style/hybrid-choices';
import { useAppState } from '../../store/app-context';
import { Icon } from '../../ui/icon/Icon';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { accentInk } from '../../ui/theme/edges';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';

/** How one kind of work is drawn. */
export type KindMark = {
  /**
   * Compared directly with a day's value in the week, so both must use the same words.
   */
  readonly kind: 'calisthenics' | 'gym';
  readonly icon: IconName;
  readonly color: string;
  readonly label: string;
};

/**
 * The order here is also the order inside a cell: on a mixed day the body icon stands above the
 * barbell.
 */
export function useKindMarks(): readonly KindMark[] {
  const { text } = useDisplay();
  const theme = useTheme();
  return [
    { kind: 'calisthenics', icon: 'body', color: accentInk(theme), label: text('كالستنكس', 'Calisthenics') },
    { kind: 'gym', icon: 'barbell', color: theme.primary, label: text('حديد', 'Weights') },
  ];
}

/** Seven days, which are told Sunday first. The card's words say the same to a screen reader. */
export function WeekPreview({ week }: { readonly week: readonly HybridWeekday[] }) {
  // The letters follow the writing direction, not a separate language setting.
  const { rtl } = useDisplay();
  const { line, surface2 } = useTheme();
  const marks = useKindMarks();
  // Needed only for the order of the days. A day keeps its number wherever it is drawn, so 3 finds
  // Wednesday in both the week and the letters. A day without work has no value there and becomes
  // an outlined, empty cell.
  const profile = useAppState((state) => state.profile);
  const letters = rtl ? ARABIC_LETTERS : ENGLISH_LETTERS;
  return (
    <Row aria-hidden style={{ gap: 6 }}>
      {weekdaysInOrder(profile).map((day) => (
        <View key={day} style={{ flex: 1, alignItems: 'center', gap: 4 }}>
          <Label subtle center size={12}>
            {letters[day]}
          </Label>
          <View
            style={{
              alignSelf: 'stretch',
              alignItems: 'center',
              justifyContent: 'center',
              gap: 2,
              height: 46,
              borderWidth: 1,
              borderColor: week[day] ? surface2 : line,
              borderRadius: radius.sm,
              backgroundColor: week[day] ? surface2 : 'transparent',
            }}
          >
            {marks
              .filter((mark) => week[day] === 'mixed' || week[day] === mark.kind)
              .map(({ icon, color }) => (
                <Icon key={icon} name={icon} size={16} color={color} />
              ))}
          </View>
        </View>
      ))}
    </Row>
  );
}

/**
 * Indexed by weekday number, with Sunday at 0. S and T each occur twice, which is why the cells
 * use the number as their key.
 */
const ENGLISH_LETTERS: readonly string[] = ['S', 'M', 'T', 'W', 'T', 'F', 'S'];
const ARABIC_LETTERS: readonly string[] = ['ح', 'ن', 'ث', 'ر', 'خ', 'ج', 'س'];
