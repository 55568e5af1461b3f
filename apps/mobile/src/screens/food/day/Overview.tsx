import {
  energyRangeForMeals,
  intakeSoFar,
  type MealEntry,
  mealsKcal,
  summarizeMeals,
} from '@velmo/nutrition';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import { leftOfTarget } from '../../../domain/nutrition/targets/left-of-target';
import { LEAST_MEAL_KCAL, LIGHT_MEAL } from '../../../domain/nutrition/targets/past-target';
import { targetsForDay } from '../../../domain/nutrition/targets/planned-targets';
import {
  agreedTargets,
  careContext,
  needsProfessional,
} from '../../../domain/nutrition/targets/special-care';
import { isStartingDay } from '../../../domain/nutrition/targets/starting-targets';
import { useAppState } from '../../../store/app-context';
import { formatFullDay } from '../../../ui/dates';
import { CalorieHero } from '../../../ui/food/CalorieHero';
import { DaySwitcher } from '../../../ui/food/DaySwitcher';
import { foodName } from '../../../ui/food/food-name';
import { TargetWhySheet } from '../../../ui/food/TargetWhySheet';
import { useNamedFoods } from '../../../ui/food/use-named-foods';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { InlineTourSlot } from '../../../ui/tour/TourAnchor';
import { editMeal } from '../edit-meal';
import { FIRST_OFFSET, LAST_OFFSET, useShownDay } from '../shown-day';
import { LogArea } from './LogArea';

/** The day, what is left of it, and the button that most people come for. It all fits a small phone's first screen. */
export function Overview({ onDay }: { readonly onDay: (offset: number) => void }) {
  const { day, isFuture } = useShownDay();
  const [isWhyOpen, setIsWhyOpen] = useState(false);
  return (
    <View style={{ gap: 18 }}>
      {/* Right above the button it would begin below what a phone shows of large text. */}
      <InlineTourSlot anchor={TOUR_ANCHORS.foodLog} pointer="down" />
      <View style={{ gap: 8 }}>
        <Switcher onDay={onDay} />
        <Hero onWhy={() => setIsWhyOpen(true)} />
        <StillHungry />
      </View>
      {!isFuture && <LogArea />}
      <TargetWhySheet day={day} visible={isWhyOpen} onClose={() => setIsWhyOpen(false)} />
    </View>
  );
}

function Switcher({ onDay }: { readonly onDay: (offset: number) => void }) {
  const { locale } = useDisplay();
  const { day, offset, nameOf } = useShownDay();
  return (
    <DaySwitcher
      label={nameOf(day)}
      sub={Math.abs(offset) <= 1 ? formatFullDay(day, locale) : undefined}
      onPrev={offset > FIRST_OFFSET ? () => onDay(offset - 1) : undefined}
      onNext={offset < LAST_OFFSET ? () => onDay(offset + 1) : undefined}
      onToday={offset === 0 ? undefined : () => onDay(0)}
    />
  );
}

function Hero({ onWhy }: { readonly onWhy: () => void }) {
  const { locale } = useDisplay();
  const { day, isToday, meals } = useShownDay();
  const target = useAppState((state) => targetsForDay(state, day));
  const isStarting = useAppState((state) => isStartingDay(state, day));
  const context = useAppState(careContext);
  const needsDoctor = useAppState((state) => needsProfessional(state, new Date().toISOString()));
  const { eatenKcal, macros, complete, widest } = useMemo(() => summaryOf(meals), [meals]);
  const guessedIn = widest && meals.find(({ id }) => id === widest.mealId);
  return (
    <CalorieHero
      testID="food.calories"
      eaten={eatenKcal}
      target={target.energyKcal}
      macros={macros}
      targets={target}
      isOtherDay={!isToday}
      complete={complete}
      onSetUp={
        isStarting
          ? linkTo(needsDoctor ? '/nutrition-targets?prescribed=1' : '/nutrition-setup?only=target')
          : undefined
      }
      agreed={needsDoctor ? agreedTargets(context) : undefined}
      onWhy={onWhy}
      guessed={
        guessedIn && widest.halfWidth >= LEAST_WORTH_WEIGHING_KCAL
          ? {
              food: foodName(widest.names, locale),
              kcal: widest.halfWidth,
              onPress: () => editMeal(guessedIn),
            }
          : undefined
      }
    />
  );
}

/** For less nobody gets out the scales. */
const LEAST_WORTH_WEIGHING_KCAL = 150;

/** Who has used up the day's calories before dinner. */
function StillHungry() {
  const { day, isToday, meals } = useShownDay();
  const target = useAppState((state) => targetsForDay(state, day).energyKcal);
  const isMeasured = useAppState(
    (state) => !isStartingDay(state, day) && !needsProfessional(state, new Date().toISOString()),
  );
  const lightMeal = useNamedFoods(LIGHT_MEAL);
  const left = leftOfTarget(target, summaryOf(meals).eatenKcal);
  if (!isToday || !isMeasured || left >= LEAST_MEAL_KCAL) return null;
  return (
    <Label subtle size={14}>
      {lightMeal}
    </Label>
  );
}

function summaryOf(meals: readonly MealEntry[]) {
  const { coverage } = summarizeMeals(meals);
  const components = meals.flatMap((meal) => meal.components);
  return {
    eatenKcal: mealsKcal(meals),
    macros: {
      proteinG: intakeSoFar(components, 'proteinG'),
      carbG: intakeSoFar(components, 'carbG'),
      fatG: intakeSoFar(components, 'fatG'),
    },
    complete: {
      energyKcal: coverage.energyKcal.complete,
      proteinG: coverage.proteinG.complete,
      carbG: coverage.carbG.complete,
      fatG: coverage.fatG.complete,
    },
    widest: energyRangeForMeals(meals).widest.find(({ confidence }) => confidence !== 'measured'),
  };
}
