/*
 * Shows a weekly quest that has been worked out elsewhere: a headline that joins what its parts
 * ask for, a line on the time left, a bar for each part, and notes on parts that were replaced. It
 * holds no state and calculates no progress beyond comparing each part's count with its target.
 */
import { countMessage } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { WeeklyQuest } from '../../domain/progress/goals/weekly-quest';
import { MetricBar } from '../controls/MetricBar';
import { IconDisc } from '../icon/IconDisc';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { partOf, useFilledText } from '../text/use-filled-text';
import { useTheme } from '../theme/use-theme';
import { questItemText } from './quest-item-text';
import { ReplacedParts } from './ReplacedParts';

/** The week's training as a task, with a bar for each of its parts. */
export function QuestBlock({ quest }: { readonly quest: WeeklyQuest }) {
  // `complete` is taken as given and not derived from the bars. It also goes before `daysLeft`, so
  // a quest that is finished on the last day says that it is done.
  const { items, replaced, daysLeft, complete } = quest;
  const display = useDisplay();
  const { locale, name, text } = display;
  const { primary, success } = useTheme();
  const filled = useFilledText();
  // Two parts give one line, with " + " between them. The bars below follow the same order.
  const headline = items.map((item) => questItemText(item, display)).join(' + ');
  return (
    <View style={{ gap: 12 }}>
      <Row>
        <IconDisc name={complete ? 'checkmark' : 'flag'} size={44} color="#171C1A" tone="#FFC233" />
        <View style={{ flex: 1, gap: 2 }}>
          <Label weight="semibold">
            {filled('مهمة الأسبوع: {headline}', 'Weekly quest: {headline}', { headline })}
          </Label>
          <Label subtle size={13}>
            {complete
              ? text('المهمة خلصت. عاش!', 'Done this week. Nice.')
              : daysLeft === 0
                ? text('آخر يوم في الأسبوع', 'Last day of the week')
                : filled('فاضل {days} • المهمة من خطتك', '{days} left • built from your plan', {
                    days: countMessage('days', daysLeft, locale),
                  })}
          </Label>
        </View>
      </Row>
      {items.map(({ id, label, done, target }) => (
        <MetricBar
          key={id}
          title={name(label)}
          value={done}
          target={target}
          valueLabel={partOf(filled, done, target)}
          color={done >= target ? success : primary}
        />
      ))}
      <ReplacedParts replaced={replaced} />
    </View>
  );
}
