import { number, spokenLabel } from '@velmo/localisation';
import {
  foodIconId,
  isQuickAdd,
  type MealComponent,
  type MealEntry,
  mealKcal,
  QUICK_ADD_FOOD_ID,
} from '@velmo/nutrition';
import { memo, useEffect, useMemo, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { foodsOfMeal } from '../../../domain/nutrition/foods/allergens';
import { findFood } from '../../../domain/nutrition/foods/app-foods';
import { partsOf } from '../../../state/parts-of';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { mealName } from '../../../ui/food/food-name';
import { mealTime } from '../../../ui/food/meal-dates';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useReducedMotion } from '../../../ui/use-reduced-motion';
import { useFoodActions } from '../food-actions';

const BADGE = 42;
const GAP = 12;
/** Where every text of the day's card starts. */
export const TEXT_INSET = BADGE + GAP;

/** One logged meal. */
export const MealRow = memo(function MealRow({ meal }: { readonly meal: MealEntry }) {
  const { largeMode, locale } = useDisplay();
  const filled = useFilledText();
  const { open } = useFoodActions();
  const kcal = mealKcal(meal);
  const name = mealName(meal, locale);
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(
        filled('{name}، {kcal} سعرة، اختيارات', '{name}, {kcal} kcal, options', {
          name,
          kcal: number(kcal, locale),
        }),
      )}
      onPress={() => open({ kind: 'meal', meal })}
      style={({ pressed }) => pressed && { opacity: 0.7 }}
    >
      <JustLogged at={meal.occurredAt} />
      <Row style={{ gap: GAP, minHeight: 48 }}>
        <MealBadge meal={meal} />
        <View style={{ flex: 1 }}>
          <Label size={15} weight="medium" numberOfLines={largeMode ? undefined : 2}>
            {name}
          </Label>
          <Details meal={meal} />
          <Origin meal={meal} />
        </View>
        <Label size={15} weight="semibold">
          {number(kcal, locale)}
        </Label>
      </Row>
    </Pressable>
  );
});

const foodParts = partsOf('customFoods', 'userRecipes');

export type MealBadgeProps = { readonly meal: { readonly components: readonly MealComponent[] } };

/** The picture of the first food of a meal. */
export function MealBadge({ meal }: MealBadgeProps) {
  const { components } = meal;
  const [first] = components;
  const state = useAppState(foodParts);
  const holds = useMemo(() => foodsOfMeal(state, components), [state, components]);
  const look = { holds, size: BADGE };
  if (!first || first.foodId === QUICK_ADD_FOOD_ID) return <FoodBadge {...look} icon="plate" />;
  const food = findFood(state, first.foodId);
  // Recipes and scanned foods have no record of their own.
  if (!food) return <FoodBadge {...look} icon={foodIconId(first.foodId, first.names)} />;
  return <FoodBadge {...look} food={food} showGrade={components.length === 1} />;
}

function Details({ meal }: { readonly meal: MealEntry }) {
  const { locale, text } = useDisplay();
  const grams = meal.components.reduce((sum, { quantity }) => sum + quantity.resolvedEdibleGrams, 0);
  const amount = isQuickAdd(meal)
    ? text('سعرات بس', 'Calories only')
    : `${number(Math.round(grams), locale)} ${text('جم', 'g')}`;
  const time = mealTime(meal, locale);
  return (
    <Label subtle size={13}>
      {time ? `${time} · ${amount}` : amount}
    </Label>
  );
}

function Origin({ meal: { planRef, scanId } }: { readonly meal: MealEntry }) {
  const { text } = useDisplay();
  const { muted, success } = useTheme();
  if (!planRef && !scanId) return null;
  return (
    <Label size={13} color={planRef ? success : muted}>
      {planRef ? text('من الخطة ✓', 'From the plan ✓') : text('من صورة (تقدير)', 'From a photo (estimate)')}
    </Label>
  );
}

const JUST_MS = 3000;

/** The tint under a meal that has just come, so that the eye finds it. */
function JustLogged({ at }: { readonly at: string }) {
  const { soft } = useTheme();
  const reducedMotion = useReducedMotion();
  const [isNew] = useState(() => Math.abs(Date.now() - Date.parse(at)) < JUST_MS);
  const [opacity] = useState(() => new Animated.Value(1));
  const isShown = isNew && !reducedMotion;
  useEffect(() => {
    if (!isShown) return;
    const fading = Animated.timing(opacity, { toValue: 0, duration: 900, useNativeDriver });
    fading.start();
    return () => fading.stop();
  }, [isShown, opacity]);
  return isShown && <Animated.View style={[styles.tint, { backgroundColor: soft, opacity }]} />;
}

/** A browser has none. */
const useNativeDriver = Platform.OS !== 'web';

const styles = StyleSheet.create({
  tint: { ...StyleSheet.absoluteFill, margin: -6, borderRadius: 14, pointerEvents: 'none' },
});
