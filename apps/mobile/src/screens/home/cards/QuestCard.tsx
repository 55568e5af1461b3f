/*
 * Shows how far the user has come with the weekly quest: a heading, the days left or a word of
 * praise, and a counter with a bar for each item. The quest arrives finished as a prop; the card
 * only leaves out the workouts, picks the words and decides where a press leads. The whole card is
 * one button, so the counters are also put into a single spoken label.
 */
import { number, spokenLabel } from '@velmo/localisation';
import { countedText, isCareFirst } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { QuestItem, WeeklyQuest } from '../../../domain/progress/goals/weekly-quest';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import { Section } from '../../../ui/controls/Section';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { ReplacedParts } from '../../../ui/progress/ReplacedParts';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLime } from '../../../ui/tour/bubble-theme';

/** What the week still asks for. */
export function QuestCard({ quest }: { readonly quest: WeeklyQuest }) {
  const { locale, text } = useDisplay();
  const { success } = useTheme();
  const lime = useLime();
  // These describe the quest as a whole, so complete isn't worked out again from the shorter list
  // of items below.
  const { daysLeft, complete, replaced } = quest;
  // The week above counts the workouts.
  const items = quest.items.filter(({ id }) => id !== 'workouts');
  // Decides only where the press leads: users for whom care comes first go to the care screen, the
  // others to the training modes.
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  // Used only while daysLeft is above zero; at zero the card says that it is the last day of the
  // week instead of "0 days left".
  const days = countedText(daysLeft, 'days');
  const title = text('مهمة الأسبوع', 'Weekly quest');
  // Built from the same filtered items as the counters, so the spoken label names what is drawn.
  // An item with 1 done and a target of 3 ends in "1 of 3".
  const counts = items.map(
    ({ label, done, target }) =>
      `${text(label.ar, label.en)} ${number(done, locale)} ${text('من', 'of')} ${number(target, locale)}`,
  );
  return (
    <Pressable
      role="button"
      aria-label={`${title}: ${spokenLabel(...counts)}`}
      onPress={linkTo(isInCare ? '/care' : '/training-modes?mode=hub')}
      style={({ pressed }) => ({ flexGrow: 1, opacity: pressed ? 0.85 : 1 })}
    >
      <Section style={{ flexGrow: 1, gap: 8, padding: 14 }}>
        <Row style={{ justifyContent: 'space-between', gap: 6 }}>
          <Label bold size={18} style={{ flexShrink: 1 }}>
            {title}
          </Label>
          <Icon name={complete ? 'trophy' : 'flag'} size={20} color={lime} />
        </Row>
        {complete ? (
          <Label bold size={15} color={success}>
            {text('المهمة خلصت. عاش!', 'Done this week. Nice.')}
          </Label>
        ) : (
          <Label subtle size={12}>
            {daysLeft > 0
              ? text(`فاضل ${days.ar} من الأسبوع`, `${days.en} left this week`)
              : text('آخر يوم في الأسبوع', 'Last day of the week')}
          </Label>
        )}
        {items.map((item) => (
          <Counter key={item.id} item={item} />
        ))}
        <ReplacedParts replaced={replaced} />
      </Section>
    </Pressable>
  );
}

/**
 * The bar takes a share of the target: 2 of 4 gives 0.5. The divisor is at least 1, so a target of
 * 0 with nothing done gives 0 and not NaN.
 */
function Counter({ item: { id, label, done, target } }: { readonly item: QuestItem }) {
  const { locale, text } = useDisplay();
  const { primary } = useTheme();
  return (
    <View style={{ gap: 4 }}>
      <Row style={{ justifyContent: 'space-between', gap: 6 }}>
        <Label size={12} style={{ flexShrink: 1 }}>
          {text(label.ar, label.en)}
        </Label>
        <Label size={12}>{number(done, locale) + text(' من ', ' of ') + number(target, locale)}</Label>
      </Row>
      <ProgressBar value={done / Math.max(1, target)} height={6} color={COLORS[id] ?? primary} />
    </View>
  );
}

/**
 * Partial on purpose of the lookup in Counter: an item without an entry here gets the theme's
 * primary colour.
 */
const COLORS: Readonly<Partial<Record<QuestItem['id'], string>>> = {
  cardio: '#FF7A1A',
  mobility: '#34D399',
};
