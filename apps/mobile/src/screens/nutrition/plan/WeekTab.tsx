/*
 * Shows one pressable row for each day of the plan, with its date, its day type and a line of
 * facts. WeekTab passes the plan and one of its days to each DayRow, and DayRow reads the logged
 * meals from the store itself, so the count of finished meals follows the log while the plan stays
 * the same. A press goes back to the caller as the day's date string.
 */
import { countMessage, number } from '@velmo/localisation';
import type { NutritionPlan, NutritionPlanDay } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { checkedPlanItems, replacedMealIds } from '../../../domain/nutrition/planning/eaten-plan-items';
import { doneMealCount } from '../../../domain/nutrition/planning/next-planned-meal';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { Section } from '../../../ui/controls/Section';
import { formatDate } from '../../../ui/dates';
import { roughMoney } from '../../../ui/food/money';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { DayType } from './DayType';
import { useWeekdayNames } from './use-weekday-names';

type WeekTabProps = {
  readonly plan: NutritionPlan;
  readonly today: string;
  readonly onDay: (day: string) => void;
};

/** The plan's days at a glance. */
export const WeekTab = ({ plan, today, onDay }: WeekTabProps) =>
  plan.days.map((day) => (
    <DayRow
      key={day.day}
      plan={plan}
      planDay={day}
      isToday={day.day === today}
      onPress={() => onDay(day.day)}
    />
  ));

type DayRowProps = {
  readonly plan: NutritionPlan;
  readonly planDay: NutritionPlanDay;
  readonly isToday: boolean;
  readonly onPress: () => void;
};

function DayRow({ plan, planDay, isToday, onPress }: DayRowProps) {
  const { locale, text } = useDisplay();
  const { primary } = useTheme();
  const filled = useFilledText();
  const weekday = useWeekdayNames();
  // Only the meals are selected, and they are wrapped again as { meals } for the helpers below,
  // which need no other part of the state here.
  const meals = useAppState((state) => state.meals);
  const { day, totals, cost } = planDay;
  const eaten = doneMealCount(
    planDay.meals,
    checkedPlanItems({ meals }, plan.id, day),
    replacedMealIds({ meals }, planDay),
  );
  // A day without a known cost has three facts instead of four: the empty array adds nothing, so
  // no stray bullet appears in the joined line.
  const facts = [
    filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(totals.energyKcal, locale) }),
    filled('{protein} جم بروتين', '{protein} g protein', { protein: number(totals.proteinG, locale) }),
    ...(cost === null ? [] : [roughMoney(cost, plan.currency, locale)]),
    filled('{done} من {meals}', '{done} of {meals}', {
      done: eaten,
      meals: countMessage('meals', planDay.meals.length, locale),
    }),
  ];
  return (
    <Pressable
      role="button"
      testID={`plan.week.${day}`}
      onPress={onPress}
      style={({ pressed }) => pressed && { opacity: 0.75 }}
    >
      <Section
        style={{ gap: 6, padding: 14, borderWidth: 1.5, borderColor: isToday ? primary : 'transparent' }}
      >
        <Row>
          <Label bold size={17} style={{ flex: 1 }}>
            {[weekday.full(day), formatDate(`${day}T12:00:00Z`, locale, 'UTC')].join(text('، ', ', '))}
          </Label>
          <DayType isShort day={day} />
        </Row>
        <Label subtle size={14}>
          {facts.join(' • ')}
        </Label>
      </Section>
    </Pressable>
  );
}
