import { type LocalizedText, localDay } from '@velmo/contracts';
import { knownIntake } from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { targetsForDay } from '../../../nutrition/targets/planned-targets';
import { isStartingDay } from '../../../nutrition/targets/starting-targets';
import { filledText } from '../../lines/filled-text';

/** What is to be eaten today, and what is logged of it; undefined before somebody has targets of their own. */
export function foodToday(state: AppState, now: string): LocalizedText | undefined {
  const today = localDay(now, state.timezone);
  if (!state.nutritionEnabled || isStartingDay(state, today)) return undefined;
  const { energyKcal, proteinG } = targetsForDay(state, today);
  const eaten = state.meals.flatMap((meal) => (meal.localDay === today ? meal.components : []));
  const [eatenKcal, eatenG] = [knownIntake(eaten, 'energyKcal'), knownIntake(eaten, 'proteinG')];
  return eaten.length > 0 && eatenKcal !== null && eatenG !== null
    ? filledText(TARGET_AND_LOGGED, { energyKcal, proteinG, eatenKcal, eatenG })
    : filledText(TARGET, { energyKcal, proteinG });
}

const TARGET: LocalizedText = {
  ar: 'هدفك النهارده {energyKcal} سعرة و{proteinG} جم بروتين.',
  en: 'Your target for today is {energyKcal} kcal and {proteinG} g of protein.',
};
const TARGET_AND_LOGGED: LocalizedText = {
  ar: 'هدفك النهارده {energyKcal} سعرة و{proteinG} جم بروتين. سجّلت لحد دلوقتي {eatenKcal} سعرة و{eatenG} جم.',
  en: 'Your target for today is {energyKcal} kcal and {proteinG} g of protein. Logged so far: {eatenKcal} kcal and {eatenG} g.',
};
