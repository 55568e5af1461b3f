import { isQuickAdd, type MealEntry } from '@velmo/nutrition';
import { Redirect, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { useAppActions } from '../../../store/app-context';
import { NoSuchMeal } from '../NoSuchMeal';
import { PortionsForm } from './PortionsForm';

/** Corrects how much was eaten of each food of a meal. */
export function MealEdit() {
  const { text } = useDisplay();
  const { id } = useLocalSearchParams<{ id?: string }>();
  const { current } = useAppActions();
  // What is being changed stays on the screen, whatever happens to the meal meanwhile.
  const [meal] = useState<MealEntry | undefined>(() => current().meals.find((each) => each.id === id));
  if (!meal) return <NoSuchMeal title={text('الوجبة مش موجودة', "We can't find this meal")} />;
  if (isQuickAdd(meal)) return <Redirect href={{ pathname: '/quick-add', params: { id: meal.id } }} />;
  return <PortionsForm meal={meal} />;
}
