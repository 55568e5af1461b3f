/*
 * Answers questions about what the user has eaten and what is left of the day's targets, from the
 * logged meals and the targets planned for a day. Regular expressions and periodIn settle what is
 * asked and for which days; the meals of those days are then summed, and filledText puts the sums
 * into a text in Arabic and English. For protein, fibre and sodium, knownIntake keeps unknown
 * apart from zero: its null leads to another text. With nutrition turned off, the exported
 * functions give undefined, which callers take as no answer. Days are compared as strings, so they
 * have to sort in date order.
 */
import { type LocalizedText, localDay, shiftDate } from '@velmo/contracts';
import { knownIntake, type MealEntry, mealsKcal, summarizeMeals } from '@velmo/nutrition';
import type { AppState } from '../../../../state/app-state';
import { leftOfTarget } from '../../../nutrition/targets/left-of-target';
import { targetsForDay } from '../../../nutrition/targets/planned-targets';
import { isStartingDay } from '../../../nutrition/targets/starting-targets';
import { filledText } from '../../lines/filled-text';
import { joinTexts } from '../reading';
import { isWithin, type Period, periodIn } from './period';

/**
 * What is to be eaten today, and what is logged of it, or of the days before that a question names; undefined where the
 * user sees no such figures.
 */
export function foodToday(state: AppState, question: string, now: string): LocalizedText | undefined {
  if (!state.nutritionEnabled) return undefined;
  const today = localDay(now, state.timezone);
  const period = periodIn(question, now, state);
  const { from, to, name } = period;
  // A single past day is told against its own target. This has to come before the branch for
  // averages, which would take the same day and leave the target out.
  if (from !== undefined && from === to && from < today) return foodOn(state, from, name);
  const isUsual = from === undefined && ON_AVERAGE.test(question) && !TO_EAT.test(question);
  if (isUsual || (from !== undefined && from < today)) {
    // Seven days back, with today dropped by averageIn, leaves the seven full days before today.
    const days = isUsual ? { ...LATELY, from: shiftDate(today, -7) } : period;
    return averageIn(state, days, today);
  }
  // From here on the answer is about today, also where the period named begins today or later.
  const targets = ownTargets(state, today);
  const logged = loggedOn(state, today);
  if (!targets) return undefined;
  // This may be negative, which is how eating past the target is noticed below. The 0 for an empty
  // log is never shown, since TARGET has no place for it.
  const leftKcal = logged ? leftOfTarget(targets.energyKcal, logged.eatenKcal) : 0;
  // Unlike the calories, protein eaten beyond the target counts as nothing left, and no text calls
  // it too much.
  const leftG = Math.max(0, leftOfTarget(targets.proteinG, logged?.eatenG ?? 0));
  // With 2,000 kcal as the target and 2,300 eaten, a leftKcal of -300 becomes an overKcal of 300.
  const all = { ...targets, ...logged, leftKcal, leftG, overKcal: -leftKcal };
  const [left, over] =
    logged?.eatenG === undefined ? [KCAL_LEFT, KCAL_OVER] : [TARGET_AND_LEFT, TARGET_AND_OVER];
  // Exactly on target counts as 0 left, not as over.
  const text = !logged ? TARGET : leftKcal >= 0 ? left : over;
  const told = filledText(text, all);
  return CARBS_OR_FAT.test(question)
    ? joinTexts([told, filledText(OTHER_TARGETS, othersOn(state, today))])
    : told;
}

/**
 * \b knows no Arabic letters, even with the u flag, so the lookarounds on \p{L} mark where a word
 * begins and ends.
 */
const ON_AVERAGE = /(?<!\p{L})(?:on average|average|usually|normally|(?:ال)?متوسط|عاد[هة]|غالبا)(?!\p{L})/u;
/** Who asks how much it had better be. */
const TO_EAT = /(?<!\p{L})(?:should|need|must|لازم|محتاج\p{L}*|المفروض)(?!\p{L})/u;
/**
 * It has no start of its own: foodToday adds one, and saltEaten borrows just the name.
 */
const LATELY = { name: { ar: 'آخر ٧ أيام', en: 'The last 7 days' } };

/** What a day had on average, of those with food in the log. Today isn't over yet. */
function averageIn(state: AppState, period: Period, today: string): LocalizedText {
  // Meals without components are left out, or an empty one would add a day to the divisor and pull
  // the average down.
  const meals = state.meals.filter(
    ({ localDay: day, components }) => components.length > 0 && day < today && isWithin(day, period),
  );
  // The divisor is the days that have food, not the length of the period: 3,600 kcal logged on two
  // days of a week makes 1,800 a day.
  const days = new Set(meals.map((meal) => meal.localDay)).size;
  if (days === 0) return filledText(NONE_LOGGED, { day: period.name });
  const { energyKcal, proteinG } = summarizeMeals(meals).knownTotals;
  const ofDay = { eatenKcal: (energyKcal ?? 0) / days, eatenG: (proteinG ?? 0) / days };
  const components = meals.flatMap((meal) => meal.components);
  // Where protein is unknown, the 0 put into ofDay above stays unseen, because AVERAGE_KCAL
  // doesn't mention it.
  const isProteinKnown = knownIntake(components, 'proteinG') !== null;
  return filledText(isProteinKnown ? AVERAGE : AVERAGE_KCAL, { day: period.name, days, ...ofDay });
}

/** "How much fibre did I eat this week?" */
export function fiberEaten(state: AppState, question: string, now: string): LocalizedText | undefined {
  if (!state.nutritionEnabled || !FIBER_EATEN.test(question)) return undefined;
  const today = localDay(now, state.timezone);
  const asked = periodIn(question, now, state);
  // Without a period the question is taken to mean today, which counts here although it isn't
  // over, unlike in averageIn.
  const period = asked.from === undefined ? { from: today, to: today, name: TODAY } : asked;
  const meals = state.meals.filter(
    ({ localDay: day, components }) => components.length > 0 && isWithin(day, period),
  );
  if (meals.length === 0) return filledText(NONE_LOGGED, { day: period.name });
  const fiberG = knownIntake(
    meals.flatMap(({ components }) => components),
    'fiberG',
  );
  // At least 1, since an empty list of meals has returned above.
  const days = new Set(meals.map((meal) => meal.localDay)).size;
  // Compared with null, so that a known 0 g is still told as a figure.
  return fiberG === null
    ? filledText(FIBER_UNKNOWN, { day: period.name })
    : filledText(FIBER_A_DAY, { day: period.name, eatenG: fiberG / days });
}
const FIBER_EATEN =
  /(?<!\p{L})fib(?:er|re).*(?:did|have) i (?:eat|eaten|have|had|get|got)(?!\p{L})|(?:ا?كلت|اخدت|خدت) .*الياف|الياف .*(?:ا?كلتها?|اخدتها?|خدتها?)(?!\p{L})/u;
const TODAY: LocalizedText = { ar: 'النهارده', en: 'Today' };

/** "Am I eating too much salt?": how much is enough, beside what the log knows of the days before today. */
export function saltEaten(state: AppState, question: string, now: string): LocalizedText | undefined {
  if (!state.nutritionEnabled || !SALT_EATEN.test(question)) return undefined;
  const today = localDay(now, state.timezone);
  const meals = state.meals.filter(
    ({ localDay: day, components }) =>
      components.length > 0 && day < today && day >= shiftDate(today, -LATELY_DAYS),
  );
  const sodiumMg = knownIntake(
    meals.flatMap(({ components }) => components),
    'sodiumMg',
  );
  const days = new Set(meals.map((meal) => meal.localDay)).size;
  // Without a known figure the general advice still answers the question. The check on days also
  // keeps the division below from dividing by zero.
  if (sodiumMg === null || days === 0) return MOST_SALT;
  // 14,000 mg of sodium over 7 days is 35 g of salt, or 5 g a day.
  const eatenG = (sodiumMg * SALT_PER_SODIUM) / 1000 / days;
  return joinTexts([filledText(SALT_A_DAY, { day: LATELY.name, eatenG }), MOST_SALT]);
}
const SALT_EATEN =
  /(?<!\p{L})(?:do|did|am|have) i (?:\p{L}+ )*?(?:eat|eating|eaten|have|having|had|get|getting)(?!\p{L}).*(?<!\p{L})(?:salt|sodium)(?!\p{L})|(?<!\p{L})(?:ب?ا?كل(?:ت)?|باخد|خدت) .*(?:ملح|صوديوم)/u;
/**
 * Keep this in step with the name in LATELY and with the 7 days that foodToday goes back, as the
 * answer names that span.
 */
const LATELY_DAYS = 7;
const SALT_PER_SODIUM = 2.5;

/**
 * "carb" is open at its end, to match "carbs" and "carbohydrates" too, while "fat" must end there,
 * or "fatigue" would match. The food facts use this as well.
 */
export const CARBS_OR_FAT = /(?<!\p{L})(?:carb|fats?(?!\p{L})|macros?|(?:ال)?(?:كارب|نشويات|دهون|ماكروز?))/u;
const othersOn = (state: AppState, day: string) => {
  const { carbG, fatG } = targetsForDay(state, day);
  return { carbG, fatG };
};

/** The protein that is still to be eaten today, in grams; undefined without targets of one's own, or a known log. */
export function proteinLeftToday(state: AppState, now: string): number | undefined {
  const today = localDay(now, state.timezone);
  const targets = state.nutritionEnabled ? ownTargets(state, today) : undefined;
  // Undefined on a day without a log, so such a day gives no protein left, rather than the whole
  // target.
  const eatenG = loggedOn(state, today)?.eatenG;
  return targets && eatenG !== undefined ? Math.max(0, leftOfTarget(targets.proteinG, eatenG)) : undefined;
}

/** What of today's calories is still to be eaten; undefined without targets of one's own. */
export function kcalLeftToday(state: AppState, now: string): number | undefined {
  const today = localDay(now, state.timezone);
  const targets = state.nutritionEnabled ? ownTargets(state, today) : undefined;
  // Not cut off at 0: callers compare a serving with the raw number, and raise it to 0 for
  // showing.
  return targets && leftOfTarget(targets.energyKcal, mealsKcal(eatenOn(state, today)));
}

function foodOn(state: AppState, day: string, name: LocalizedText): LocalizedText | undefined {
  // A day without meals gets a text, while meals whose calories aren't known give undefined
  // further down.
  if (eatenOn(state, day).length === 0) return filledText(NONE_LOGGED, { day: name });
  const targets = ownTargets(state, day);
  const logged = loggedOn(state, day);
  if (!logged) return undefined;
  const [alone, ofTarget] =
    logged.eatenG === undefined ? [LOGGED_KCAL, LOGGED_KCAL_OF_TARGET] : [LOGGED, LOGGED_OF_TARGET];
  // On a starting day targets is undefined, and spreading that adds nothing; the text chosen then
  // has no place for a target.
  return filledText(targets ? ofTarget : alone, { day: name, ...targets, ...logged });
}

/** Nobody is measured by the numbers that everybody begins with. */
function ownTargets(state: AppState, day: string) {
  // Undefined here silences the answers about what is left, while foodOn still tells what was
  // logged.
  if (isStartingDay(state, day)) return undefined;
  const { energyKcal, proteinG } = targetsForDay(state, day);
  return { energyKcal, proteinG };
}

/**
 * Goes by the day stored with the meal. Inside the filter, localDay is that field and hides the
 * imported function of the same name.
 */
const eatenOn = ({ meals }: AppState, day: string): readonly MealEntry[] =>
  meals.filter(({ localDay }) => localDay === day);

/** As the food page shows it; undefined where nothing is logged, or its calories aren't known. Its protein may not be. */
function loggedOn(state: AppState, day: string) {
  const eaten = eatenOn(state, day);
  const components = eaten.flatMap((meal) => meal.components);
  if (knownIntake(components, 'energyKcal') === null) return undefined;
  const { proteinG } = summarizeMeals(eaten).knownTotals;
  const isProteinKnown = knownIntake(components, 'proteinG') !== null;
  // Spreading false adds no key, so eatenG is missing where protein is unknown. Callers test for
  // that to choose their text; a 0 would read as no protein eaten.
  return { eatenKcal: mealsKcal(eaten), ...(isProteinKnown && { eatenG: proteinG ?? 0 }) };
}

const NONE_LOGGED: LocalizedText = { ar: '{day}: مفيش أكل متسجّل.', en: '{day}: no food logged.' };
const FIBER_A_DAY: LocalizedText = {
  ar: '{day}: حوالي {eatenG} جم ألياف في اليوم من اللي سجّلته. المفروض ٢٥–٣٠.',
  en: '{day}: about {eatenG} g of fibre a day in what you logged. Aim for 25 to 30 g.',
};
const SALT_A_DAY: LocalizedText = {
  ar: '{day}: حوالي {eatenG} جم ملح في اليوم من اللي سجّلته.',
  en: '{day}: about {eatenG} g of salt a day in what you logged.',
};
/**
 * Has nothing to fill in, so saltEaten returns it as it stands. The 5 g is a daily limit,
 * comparable with the daily figure in SALT_A_DAY.
 */
const MOST_SALT: LocalizedText = {
  ar: 'الأحسن لحد ٥ جم ملح في اليوم، يعني معلقة صغيرة، باللي في المخلل والجبنة المالحة والأكل الجاهز.',
  en: 'Up to 5 g of salt a day is best. That is one teaspoon, with what is in pickles, salty cheese and ready-made food.',
};
const FIBER_UNKNOWN: LocalizedText = {
  ar: '{day}: ألياف اللي سجّلته مش معروفة.',
  en: "{day}: the fibre in what you logged isn't known.",
};
const AVERAGE: LocalizedText = {
  ar: '{day}: متوسط اللي سجّلته في اليوم {eatenKcal} سعرة و{eatenG} جم بروتين. الأيام اللي فيها أكل متسجّل: {days}.',
  en: '{day}: you logged an average of {eatenKcal} kcal and {eatenG} g of protein a day. Days with food in the log: {days}.',
};
const AVERAGE_KCAL: LocalizedText = {
  ar: '{day}: متوسط اللي سجّلته في اليوم {eatenKcal} سعرة، والبروتين مش معروف. الأيام اللي فيها أكل متسجّل: {days}.',
  en: "{day}: you logged an average of {eatenKcal} kcal a day. The protein isn't known. Days with food in the log: {days}.",
};
const LOGGED: LocalizedText = {
  ar: '{day}: سجّلت {eatenKcal} سعرة و{eatenG} جم بروتين.',
  en: '{day}: {eatenKcal} kcal and {eatenG} g of protein logged.',
};
const LOGGED_KCAL: LocalizedText = {
  ar: '{day}: سجّلت {eatenKcal} سعرة، والبروتين مش معروف.',
  en: "{day}: {eatenKcal} kcal logged. The protein isn't known.",
};
const LOGGED_KCAL_OF_TARGET: LocalizedText = {
  ar: '{day}: سجّلت {eatenKcal} من {energyKcal} سعرة، والبروتين مش معروف.',
  en: "{day}: {eatenKcal} of {energyKcal} kcal logged. The protein isn't known.",
};
/**
 * The protein target is still told, although what is left of it can't be worked out.
 */
const KCAL_LEFT: LocalizedText = {
  ar: 'فاضلك النهارده {leftKcal} سعرة من {energyKcal}. بروتين اللي سجّلته مش معروف، وهدفك {proteinG} جم.',
  en: "You have {leftKcal} of {energyKcal} kcal left today. The protein in what you logged isn't known. Your target is {proteinG} g.",
};
const KCAL_OVER: LocalizedText = {
  ar: 'سجّلت {eatenKcal} سعرة، وهدفك {energyKcal}. يعني {overKcal} سعرة زيادة، وده عادي لو حصل في يوم واحد. والبروتين مش معروف.',
  en: "You logged {eatenKcal} kcal, and your target is {energyKcal}. That's {overKcal} kcal over, which is fine for one day. The protein isn't known.",
};
const LOGGED_OF_TARGET: LocalizedText = {
  ar: '{day}: سجّلت {eatenKcal} من {energyKcal} سعرة، و{eatenG} من {proteinG} جم بروتين.',
  en: '{day}: {eatenKcal} of {energyKcal} kcal logged, and {eatenG} of {proteinG} g of protein.',
};
const TARGET: LocalizedText = {
  ar: 'هدفك النهارده {energyKcal} سعرة و{proteinG} جم بروتين.',
  en: 'Your target for today is {energyKcal} kcal and {proteinG} g of protein.',
};
/**
 * The names in braces have to match the keys that foodToday gathers in its object of values.
 */
const TARGET_AND_LEFT: LocalizedText = {
  ar: 'فاضلك النهارده {leftKcal} سعرة و{leftG} جم بروتين. هدفك {energyKcal} سعرة و{proteinG} جم، وسجّلت منهم {eatenKcal} سعرة و{eatenG} جم.',
  en: "You have {leftKcal} kcal and {leftG} g of protein left today. Your target is {energyKcal} kcal and {proteinG} g, and you've logged {eatenKcal} kcal and {eatenG} g.",
};
/**
 * Chosen only when leftKcal is below 0, so overKcal is positive here.
 */
const TARGET_AND_OVER: LocalizedText = {
  ar: 'هدفك النهارده {energyKcal} سعرة و{proteinG} جم بروتين، وسجّلت {eatenKcal} سعرة و{eatenG} جم. يعني {overKcal} سعرة زيادة، وده عادي لو حصل في يوم واحد.',
  en: "Your target for today is {energyKcal} kcal and {proteinG} g of protein, and you logged {eatenKcal} kcal and {eatenG} g. That's {overKcal} kcal over, which is fine for one day.",
};
const OTHER_TARGETS: LocalizedText = {
  ar: 'هدفك من الكارب {carbG} جم، ومن الدهون {fatG} جم.',
  en: 'Your target for carbs is {carbG} g, and for fat {fatG} g.',
};
