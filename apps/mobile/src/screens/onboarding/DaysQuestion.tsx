/*
 * Lets the user pick the training days per week from a fixed list of tiles. The choice isn't held
 * here: a press writes to the profile, and the tile lights up when the new value comes back from
 * the store.
 */
import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { DAYS_PER_WEEK, recommendedDays, withDaysPerWeek } from '../../domain/guide/onboarding/schedule';
import { useAppActions, useAppState } from '../../store/app-context';
import { ChoiceTile } from '../../ui/controls/ChoiceTile';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { Row } from '../../ui/layout/Row';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

/** How many days a week. */
export function DaysQuestion() {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  const { daysPerWeek } = useAppState(({ profile }) => profile);
  // Only changes a tile's subtitle. The suggestion isn't selected on the user's behalf, so
  // suggested and selected can be two different tiles. If the stored number is not in the list, no
  // tile is selected.
  const suggested = useAppState(recommendedDays);
  const title = text('أيام التمرين', 'Days a week');
  return (
    <RadioGroup label={title}>
      <Label weight="semibold">{title}</Label>
      <Row wrap style={{ alignItems: 'stretch' }}>
        {DAYS_PER_WEEK.map((days) => (
          <ChoiceTile
            role="radio"
            key={days}
            title={number(days, locale)}
            subtitle={days === suggested ? text('مقترح', 'Suggested') : text('في الأسبوع', 'days')}
            selected={days === daysPerWeek}
            onPress={() => isSaved(update((state) => withDaysPerWeek(state, days, new Date().toISOString())))}
          />
        ))}
      </Row>
    </RadioGroup>
  );
}
