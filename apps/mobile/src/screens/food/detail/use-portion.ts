/*
 * Holds the text typed as an amount and derives from it, on each render, the grams, nutrients and
 * cost that the food page shows. Only the text is state, so the figures can't drift from it.
 */
import {
  defaultServingGrams,
  type FoodRecord,
  foodCost,
  type Nutrients,
  nutrientsForGrams,
} from '@velmo/nutrition';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { describedGrams } from '../../../domain/nutrition/meals/described-meal';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { useAppState } from '../../../store/app-context';

/** The chosen amount of a food, and what it comes to. */
export function usePortion(food: FoodRecord) {
  const { grams: asked } = useLocalSearchParams<{ grams?: string }>();
  // The route's grams win over the default serving, and both seed the text once. A route with
  // grams '200' opens with 200.
  const [typed, setTyped] = useState(() => asked ?? String(Math.round(defaultServingGrams(food))));
  const { country, budget } = useAppState((state) => nutritionPrefs(state, new Date().toISOString()));
  const prices = useAppState((state) => state.priceOverrides);
  // Null means that the text isn't a usable amount, such as 10001. Grams then fall to 0, which
  // leaves nutrients undefined and cost null.
  const read = describedGrams(typed);
  const grams = read ?? 0;
  const nutrients: Nutrients | undefined = grams > 0 ? nutrientsForGrams(food, grams) : undefined;
  return {
    typed,
    setTyped,
    /** 0 while there is no amount to log. */
    grams,
    isWrong: read === null,
    /** Absent while there is no amount. */
    nutrients,
    cost: grams > 0 ? foodCost(food, grams, country, prices) : null,
    currency: budget.currency,
  };
}

export type Portion = ReturnType<typeof usePortion>;
