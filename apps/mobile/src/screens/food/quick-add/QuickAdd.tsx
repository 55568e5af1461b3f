import type { MealEntry } from '@velmo/nutrition';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { quickEntry } from '../../../domain/nutrition/meals/typed-calories';
import { useAppActions } from '../../../store/app-context';
import { NoSuchMeal } from '../NoSuchMeal';
import { QuickAddForm } from './QuickAddForm';

/** Logs a meal of which only the calories are known, or changes one. */
export function QuickAdd() {
  const { text } = useDisplay();
  const { id } = useLocalSearchParams<{ id?: string }>();
  const { current } = useAppActions();
  // What is being changed stays on the screen, whatever happens to the entry meanwhile.
  const [edited] = useState<MealEntry | undefined>(() =>
    id === undefined ? undefined : quickEntry(current(), id),
  );
  return id !== undefined && !edited ? (
    <NoSuchMeal title={text('مش لاقيين السعرات اللي سجّلتها', "We can't find what you logged")} />
  ) : (
    <QuickAddForm edited={edited} />
  );
}
