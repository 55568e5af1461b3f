import { countMessage, number } from '@velmo/localisation';
import {
  dailyBudget,
  lacksProtein,
  leastProteinG,
  type NutritionPlan,
  type NutritionPlanDay,
} from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { dayAsEaten, replacedMealIds } from '../../../domain/nutrition/planning/eaten-plan-items';
import { doneMealCount } from '../../../domain/nutrition/planning/next-planned-meal';
import { isOverBudget } from '../../../domain/nutrition/planning/plan-checks';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { bodyForProtein } from '../../../domain/nutrition/targets/body-for-protein';
import { partsOf } from '../../../state/parts-of';
import { useAppState } from '../../../store/app-context';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import { localMoney, roughMoney } from '../../../ui/food/money';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { DayType } from './DayType';

type DaySummaryProps = {
  readonly plan: NutritionPlan;
  readonly planDay: NutritionPlanDay;
  readonly isToday: boolean;
  readonly ticked: ReadonlySet<string>;
};

const BODY = partsOf('bodyweights', 'nutritionBody', 'nutritionFormula');

/** What the day aims at, and how near its meals come. */
export function DaySummary({ plan, planDay, isToday, ticked }: DaySummaryProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { day, targets, totals, cost } = planDay;
  const meals = useAppState((state) => state.meals);
  const asEaten = isToday ? dayAsEaten({ meals }, planDay, new Date().getHours()) : undefined;
  const { energyKcal, proteinG } = asEaten ?? totals;
  const kcal = { value: energyKcal, target: targets.energyKcal };
  const protein = { value: proteinG, target: targets.proteinG };
  const leastG = leastProteinG(targets.proteinG, bodyForProtein(useAppState(BODY)));
  return (
    <View style={{ gap: 10 }}>
      <Row>
        <View style={{ flex: 1 }}>
          <DayType day={day} />
        </View>
        <Label size={15}>
          {filled('{done} من {meals}', '{done} of {meals}', {
            done: doneMealCount(planDay.meals, ticked, replacedMealIds({ meals }, planDay)),
            meals: countMessage('meals', planDay.meals.length, locale),
          })}
        </Label>
      </Row>
      {cost !== null && (
        <Label subtle size={14}>
          {filled('حوالي {cost}', 'About {cost}', { cost: roughMoney(cost, plan.currency, locale) })}
        </Label>
      )}
      <Row style={{ gap: 16 }}>
        <Measure
          {...kcal}
          label={
            asEaten
              ? text('سعرات اليوم كله', 'Calories for the whole day')
              : text('سعرات الخطة', 'Calories in the plan')
          }
        />
        <Measure
          {...protein}
          unit={text('جم', 'g')}
          label={text('بروتين', 'Protein')}
          // Below the target, yet not always too little.
          note={
            lacksProtein(proteinG, targets.proteinG) &&
            filled('{grams} جم كفاية', '{grams} g is enough', { grams: number(Math.round(leastG), locale) })
          }
        />
      </Row>
      <Budget plan={plan} planDay={planDay} />
      {hasMoreThanRest(plan, planDay) && (
        <Row>
          <WhyLink
            id="targets"
            label={text('ليه السعرات أكتر من يوم الراحة؟', 'Why more calories than on a rest day?')}
            sheet={{
              title: text('ليه السعرات أكتر في يوم التمرين؟', 'Why more calories on training days?'),
              tip: text(
                'بنزوّد السعرات في أيام التمرين وبنقلّلها شوية في أيام الراحة، ومتوسط الأسبوع بيفضل زي ما هو.',
                'Training days get more calories and rest days a bit fewer; the weekly average stays the same.',
              ),
            }}
          />
        </Row>
      )}
    </View>
  );
}

/** Typed numbers, and those at the safe minimum, are the same on all days. */
const hasMoreThanRest = ({ days }: NutritionPlan, { dayType, targets }: NutritionPlanDay): boolean =>
  dayType === 'training' &&
  days.some((other) => other.dayType === 'rest' && other.targets.energyKcal < targets.energyKcal);

type MeasureProps = {
  readonly label: string;
  readonly value: number;
  readonly target: number;
  readonly unit?: string;
  readonly note?: string | false;
};

function Measure({ label, value, target, unit = '', note }: MeasureProps) {
  const { locale } = useDisplay();
  const { muted } = useTheme();
  const amounts = [value, target].map((amount) => number(Math.round(amount), locale)).join(' / ');
  return (
    <View style={{ flex: 1, gap: 4 }}>
      <Label subtle size={13}>
        {label}
      </Label>
      <Label bold numberOfLines={1} adjustsFontSizeToFit>
        {[amounts, unit].filter(Boolean).join(' ')}
      </Label>
      <ProgressBar height={5} color={muted} value={value / Math.max(1, target)} />
      {note && (
        <Label subtle size={13}>
          {note}
        </Label>
      )}
    </View>
  );
}

function Budget({ plan: { currency }, planDay }: Pick<DaySummaryProps, 'plan' | 'planDay'>) {
  const { locale, text } = useDisplay();
  const { error } = useTheme();
  const filled = useFilledText();
  const prefs = useAppState((state) => nutritionPrefs(state, new Date().toISOString()));
  const budget = dailyBudget(prefs);
  const { cost } = planDay;
  if (cost === null || budget === null) return null;
  return (
    <>
      {/* Who chose no sum would wonder whose that is. */}
      {prefs.budget.perDay && (
        <Label subtle size={14}>
          {filled('الأكل بـ{cost} من ميزانية {budget}', 'Uses {cost} of your {budget} budget', {
            cost: roughMoney(cost, currency, locale),
            budget: localMoney(budget, currency, locale),
          })}
        </Label>
      )}
      {isOverBudget(planDay, budget) && (
        <Label size={14} color={error}>
          {text(
            'اليوم ده فوق ميزانيتك. جرّب «خلّيها أرخص» تحت.',
            'This day is over your budget. Try “Make it cheaper” below.',
          )}
        </Label>
      )}
    </>
  );
}
