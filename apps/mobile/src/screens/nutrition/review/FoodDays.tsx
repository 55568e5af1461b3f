import { number } from '@velmo/localisation';
import { summarizeMeals } from '@velmo/nutrition';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { confirmFoodDay } from '../../../domain/nutrition/reviews/food-days';
import type { TrendEvidence } from '../../../domain/nutrition/reviews/trend-evidence';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { formatDayOnly } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { ChangeAndTell } from './change-and-tell';

type FoodDaysProps = { readonly evidence: TrendEvidence; readonly change: ChangeAndTell };

/** The past days with food in the log. The user says which of them lack nothing. */
export function FoodDays({ evidence: { foodDays, completeDays }, change }: FoodDaysProps) {
  const { text } = useDisplay();
  const failed = text('ما اتحفظش. جرّب تاني.', "Couldn't save. Try again.");
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle
        size={19}
        title={text('أكّد سجل الأكل • آخر ٢١ يوم', 'Confirm your food log · last 21 days')}
      />
      <Label subtle size={14}>
        {text(
          'أكّد اليوم بس لو سجّلت فيه كل الوجبات والمشروبات والزيوت والسناكس. لو عدّلت في يوم، أكّده تاني. النهارده لسه مش محسوب، واليوم الناقص مش بنحسبه كأنك ما أكلتش فيه.',
          "Confirm a day only when all meals, drinks, oil and snacks are logged. If you change a day, confirm it again. Today doesn't count yet, and we don't count a missing day as a day without food.",
        )}
      </Label>
      <Section>
        {foodDays.length === 0 && (
          <Label>
            {text(
              'سجّل أكلك، وكل يوم يخلص هيظهر هنا.',
              'Log your food, and your finished days will appear here.',
            )}
          </Label>
        )}
        {foodDays.map((day) => (
          <FoodDay
            key={day}
            day={day}
            isComplete={completeDays.includes(day)}
            onConfirm={(confirmed) =>
              change((state) => confirmFoodDay(state, day, confirmed, new Date().toISOString()), { failed })
            }
          />
        ))}
      </Section>
    </View>
  );
}

type FoodDayProps = {
  readonly day: string;
  readonly isComplete: boolean;
  readonly onConfirm: (confirmed: boolean) => void;
};

function FoodDay({ day, isComplete, onConfirm }: FoodDayProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const meals = useAppState((state) => state.meals);
  const { energyKcal, proteinG } = useMemo(
    () => summarizeMeals(meals.filter((meal) => meal.localDay === day)).nutrients,
    [meals, day],
  );
  return (
    <Row>
      <View style={{ flex: 1, gap: 2 }}>
        <Label weight="medium">{formatDayOnly(day, locale)}</Label>
        <Label subtle size={14}>
          {filled('{kcal} سعرة • {protein} جم بروتين', '{kcal} kcal · {protein} g protein', {
            kcal: energyKcal === null ? '—' : number(Math.round(energyKcal), locale),
            protein: proteinG === null ? '—' : number(proteinG, locale, 1),
          })}
        </Label>
      </View>
      <Chip
        selected={isComplete}
        icon={isComplete ? 'checkmark-circle' : 'ellipse-outline'}
        title={isComplete ? text('أكّدته', 'Confirmed') : text('أكّد', 'Confirm')}
        testID={`review.day.${day}`}
        onPress={() => onConfirm(!isComplete)}
      />
    </Row>
  );
}
