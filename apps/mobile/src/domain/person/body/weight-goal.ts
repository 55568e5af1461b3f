import { type LocalizedText, MS_PER_DAY } from '@velmo/contracts';
import { bmiCategory, bodyMassIndex } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type { Bodyweight, WeightGoal } from '../../../state/records/bodyweight';
import { isMinor } from './age';
import { steadyWeightKg } from './bodyweight';
import { isBodySpared } from './pregnancy';
import { isSteady, weightTrend } from './weight-log';

const MS_PER_WEEK = 7 * MS_PER_DAY;

/** The periods over which a goal can be reached. */
export const GOAL_WEEKS = Object.freeze([4, 8, 12, 16, 24] as const);

/** Share of the bodyweight that a week may change at most. */
export const SAFE_SHARE_A_WEEK = 0.01;

/** Weights are kept to 0.01 kg, so that just 1 % a week, typed in pounds, would come out as a little more. */
const ROUNDING_KG = 0.01;

const DAILY_SWING = 0.01;

export const isTooFast = (fromKg: number, targetKg: number, weeks: number): boolean =>
  Math.abs(targetKg - fromKg) > fromKg * SAFE_SHARE_A_WEEK * weeks + ROUNDING_KG;

export const newWeightGoal = (startKg: number, targetKg: number, weeks: number, now: string): WeightGoal => ({
  targetKg,
  startKg,
  startDate: now,
  targetDate: new Date(Date.parse(now) + weeks * MS_PER_WEEK).toISOString(),
});

/** Over how many weeks it was set. */
export const weeksOfGoal = ({ startDate, targetDate }: WeightGoal): number =>
  Math.max(1, (Date.parse(targetDate) - Date.parse(startDate)) / MS_PER_WEEK);

/** Kilograms a week, up or down. */
export const goalPaceKg = (goal: WeightGoal): number =>
  Math.abs(goal.targetKg - goal.startKg) / weeksOfGoal(goal);

/** Whether the goal was met and still holds, give or take what a weight swings from day to day. */
export function isReached(goal: WeightGoal, bodyweights: readonly Bodyweight[]): boolean {
  const direction = Math.sign(goal.targetKg - goal.startKg);
  const leftKg = bodyweights
    .filter(({ date }) => date >= goal.startDate)
    .sort((a, b) => a.date.localeCompare(b.date))
    .map(({ kg }) => (goal.targetKg - kg) * direction);
  const latestKg = leftKg.at(-1) ?? Number.POSITIVE_INFINITY;
  return direction !== 0 && leftKg.some((kg) => kg <= 0) && latestKg <= DAILY_SWING * goal.targetKg;
}

/** Whether the day that was set for it is over, be it reached or not. */
export const isOverdue = ({ targetDate }: WeightGoal, now: string): boolean =>
  !(Date.parse(targetDate) > Date.parse(now));

/** Whether the weight has gone the other way for weeks. */
export function isMovingAway(goal: WeightGoal, bodyweights: readonly Bodyweight[], now: string): boolean {
  const since = bodyweights.filter(({ date }) => date >= goal.startDate);
  const direction = Math.sign(goal.targetKg - goal.startKg);
  const kgAWeek = weightTrend(since, now) ?? 0;
  return kgAWeek * direction < 0 && !isSteady(kgAWeek);
}

/** Whether somebody has lost weight for weeks who told their food targets that they don't want to. */
export function losesUnwanted(
  { nutritionBody, bodyweights }: Pick<AppState, 'nutritionBody' | 'bodyweights'>,
  now: string,
): boolean {
  const kgAWeek = weightTrend(bodyweights, now) ?? 0;
  return (nutritionBody?.goal ?? 'lose') !== 'lose' && kgAWeek < 0 && !isSteady(kgAWeek);
}

/** Whether a weight can be called a safe one to aim at: not while pregnant or breastfeeding, nor where it is too low. */
export const isSafeTarget = (kg: number, state: Aiming & Measured): boolean =>
  !isTooLight(kg, state) && mayAimAtWeight(state);

type Measured = Pick<AppState, 'bodyFacts' | 'nutritionBody'>;

function isTooLight(kg: number, { bodyFacts, nutritionBody }: Measured): boolean {
  const heightCm = bodyFacts?.heightCm ?? nutritionBody?.heightCm;
  return !!heightCm && bmiCategory(bodyMassIndex(kg, heightCm)) === 'underweight';
}

/** Whether somebody weighs too little: what counts then is that they gain, not how their body looks. */
export function isUnderweight(state: Measured & Pick<AppState, 'bodyweights'>): boolean {
  const kg = steadyWeightKg(state);
  return kg !== null && isTooLight(kg, state);
}

/** What they are told where their food is planned. */
export const LOW_WEIGHT: LocalizedText = {
  ar: 'وزنك قليل على طولك. لو بينزل ومش عارف السبب، روح لدكتور.',
  en: "Your weight is low for your height. If it's falling and you don't know why, see a doctor.",
};

/** Whether somebody would lose weight that they need. On the way up, a weight that is still low is a step. */
export const losesTooMuch = (fromKg: number, targetKg: number, state: Measured): boolean =>
  targetKg < fromKg && isTooLight(targetKg, state);

/** Who is or would be far too light, is pregnant or in a doctor's care hears of no safe pace. */
export const AGREED_WEIGHT: LocalizedText = {
  ar: 'مقدرش أقولك إذا كان وزن تاني آمن ليك ولا لأ. اتفق الأول على الوزن المناسب مع دكتور أو أخصائي تغذية، وأنا معاك في التمرين.',
  en: "I can't tell you whether a different body weight is safe for you. Agree on the right one with a doctor or dietitian first. I'll still help you with your training.",
};

/** Whoever has told the food targets what they want isn't asked for it again. */
export const WISHED_WEIGHT: Readonly<Record<'lose' | 'maintain' | 'gain', LocalizedText>> = {
  lose: { ar: 'هدفك: وزنك ينزل', en: 'Your goal: lose weight' },
  maintain: { ar: 'هدفك: وزنك يثبت', en: 'Your goal: keep your weight steady' },
  gain: { ar: 'هدفك: وزنك يزيد', en: 'Your goal: gain weight' },
};

type Aiming = Pick<AppState, 'nutritionBody' | 'pregnancy'> & Parameters<typeof isMinor>[0];

/** Growing up, a pregnancy, the weeks after it, or breastfeeding is no time to be urged towards another weight. */
export const mayAimAtWeight = (state: Aiming): boolean =>
  (state.nutritionBody?.context ?? 'none') === 'none' &&
  !isBodySpared(state) &&
  !isMinor(state, new Date().toISOString());

/** The goal that the user is reminded of. */
export const weightGoalNow = (state: Aiming & Pick<AppState, 'weightGoal'>): WeightGoal | undefined =>
  mayAimAtWeight(state) ? state.weightGoal : undefined;

/** Another weight that the food targets were told of, without a number to reach. */
export function wishedWeight(state: Aiming & Pick<AppState, 'weightGoal'>): 'lose' | 'gain' | undefined {
  const wished = state.nutritionBody?.goal ?? 'maintain';
  return wished !== 'maintain' && !state.weightGoal && mayAimAtWeight(state) ? wished : undefined;
}

/** Whether training is for another weight, be it told as a number or only to the food targets. */
export const isAfterWeight = (state: Aiming & Pick<AppState, 'weightGoal'>): boolean =>
  weightGoalNow(state) !== undefined || wishedWeight(state) !== undefined;
