import { type LocalizedText, localDay } from '@velmo/contracts';
import { knownIntake } from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { targetsForDay } from '../../../nutrition/targets/planned-targets';
import { isStartingDay } from '../../../nutrition/targets/starting-targets';
import { filledText } from '../../lines/filled-text';
import { periodIn } from './period';

/**
 * What is to be eaten today, and what is logged of it, or of the day before that a question names; undefined before
 * somebody has targets of their own.
 */
export function foodToday(state: AppState, question: string, now: string): LocalizedText | undefined {
  const today = localDay(now, state.timezone);
  const { from, to, name } = periodIn(question, now, state.timezone);
  if (from !== undefined && from === to && from < today) return foodOn(state, from, name);
  if (!state.nutritionEnabled || isStartingDay(state, today)) return undefined;
  const { energyKcal, proteinG } = targetsForDay(state, today);
  const eaten = state.meals.flatMap((meal) => (meal.localDay === today ? meal.components : []));
  const [eatenKcal, eatenG] = [knownIntake(eaten, 'energyKcal'), knownIntake(eaten, 'proteinG')];
  return eaten.length > 0 && eatenKcal !== null && eatenG !== null
    ? filledText(TARGET_AND_LOGGED, { energyKcal, proteinG, eatenKcal, eatenG })
    : filledText(TARGET, { energyKcal, proteinG });
}

/** What of today's calories is still to be eaten; undefined without targets of one's own. */
export function kcalLeftToday(state: AppState, now: string): number | undefined {
  const today = localDay(now, state.timezone);
  if (!state.nutritionEnabled || isStartingDay(state, today)) return undefined;
  const eaten = state.meals.flatMap((meal) => (meal.localDay === today ? meal.components : []));
  return targetsForDay(state, today).energyKcal - (knownIntake(eaten, 'energyKcal') ?? 0);
}

function foodOn(state: AppState, day: string, name: LocalizedText): LocalizedText | undefined {
  const eaten = state.meals.flatMap((meal) => (meal.localDay === day ? meal.components : []));
  const [eatenKcal, eatenG] = [knownIntake(eaten, 'energyKcal'), knownIntake(eaten, 'proteinG')];
  if (eaten.length === 0 || eatenKcal === null || eatenG === null)
    return filledText(NONE_LOGGED, { day: name });
  const { energyKcal, proteinG } = targetsForDay(state, day);
  return filledText(LOGGED_ON, { day: name, eatenKcal, eatenG, energyKcal, proteinG });
}

const NONE_LOGGED: LocalizedText = { ar: '{day}: مفيش أكل متسجّل.', en: '{day}: no food logged.' };
const LOGGED_ON: LocalizedText = {
  ar: '{day}: سجّلت {eatenKcal} سعرة و{eatenG} جم بروتين، من {energyKcal} سعرة و{proteinG} جم.',
  en: '{day}: {eatenKcal} of {energyKcal} kcal logged, and {eatenG} of {proteinG} g of protein.',
};
const TARGET: LocalizedText = {
  ar: 'هدفك النهارده {energyKcal} سعرة و{proteinG} جم بروتين.',
  en: 'Your target for today is {energyKcal} kcal and {proteinG} g of protein.',
};
const TARGET_AND_LOGGED: LocalizedText = {
  ar: 'هدفك النهارده {energyKcal} سعرة و{proteinG} جم بروتين. سجّلت لحد دلوقتي {eatenKcal} سعرة و{eatenG} جم.',
  en: 'Your target for today is {energyKcal} kcal and {proteinG} g of protein. Logged so far: {eatenKcal} kcal and {eatenG} g.',
};
