/*
 * Puts the user's weights, goal and food plan into sentences: how the weight moved, how far the
 * goal is, and whether a loss named in a message is too much or too fast. Weights are reckoned in
 * kilograms and take the user's unit only when loadText words them. Questions about pace pass the
 * same gates first, so that who may not aim at a weight, or is a minor, isn't given one. After
 * that the measured trend, the pace of the food plan and the goal's date are weighed against each
 * other, so that one answer doesn't promise two arrivals.
 */
import { type LocalizedText, localDay, round1, round2, shiftDate } from '@velmo/contracts';
import { countedText } from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import type { WeightGoal } from '../../../../state/records/bodyweight';
import { toKg } from '../../../basics/units/load-units';
import {
  foodChangeKg,
  isGoalDateKept,
  paceToGoalKg,
  slowerFoodPaceKg,
  weeksAtPace,
} from '../../../nutrition/targets/slower-than-goal';
import type { Explained } from '../../../nutrition/targets/target-why';
import { ageFromBody, isMinorAge } from '../../../person/body/age';
import { weightsInOrder } from '../../../person/body/bodyweight';
import {
  goalPaceKg,
  isOverdue,
  isReached,
  isTooFast,
  isUnderweight,
  losesTooMuch,
  mayAimAtWeight,
  SAFE_SHARE_A_WEEK,
} from '../../../person/body/weight-goal';
import { dailyWeights, isSteady, weightTrend } from '../../../person/body/weight-log';
import { paceText } from '../../../person/body/weight-pace';
import { dateLabel } from '../../lines/day-label';
import { filledText } from '../../lines/filled-text';
import { loadText } from '../load-words';
import { joinTexts } from '../reading';
import { weeksNamed } from '../time-words';
import { EVER, isWithin, type Period } from './period';
import { kgToLose, kgToWeigh, losesTooSoon } from './weight-words';

/**
 * Names only the parts of the state that are read, so the plain weight answers can be had without
 * a goal or a food plan.
 */
type Weighed = Pick<AppState, 'bodyweights' | 'unit' | 'timezone'>;
type Aiming = Weighed & Explained & Pick<AppState, 'weightGoal' | 'pregnancy'>;

export function weightChangeIn({ bodyweights, unit, timezone }: Weighed, period: Period): LocalizedText {
  const weights = dailyWeights(bodyweights, timezone);
  const within = weights.filter(({ date }) => isWithin(localDay(date, timezone), period));
  const last = within.at(-1);
  // What the scales showed before the time began is where it began.
  const first = weights.findLast(({ date }) => localDay(date, timezone) < (period.from ?? '')) ?? within[0];
  // The same entry at both ends means that there is one weight and nothing to compare. Without a
  // weight inside the period there is no answer either, even if older ones exist. With 80 kg
  // before the period and 79 kg in it, the text goes from 80 to 79.
  if (!last || !first || first === last) return TWO_WEIGHTS;
  return filledText(WEIGHT_WENT, {
    period: period.name,
    from: loadText(first.kg, unit),
    to: loadText(last.kg, unit),
  });
}

/** The last weight of a time that is over, else the last one of all. */
export function lastWeight({ bodyweights, unit, timezone }: Weighed, period: Period = EVER): LocalizedText {
  const weights = weightsInOrder(bodyweights);
  // Only a period with an end looks back. If nothing was weighed in it, the last weight of all is
  // told, under its own wording and without the period's name.
  const then = period.to && weights.findLast(({ date }) => isWithin(localDay(date, timezone), period));
  if (then) return filledText(WEIGHT_THEN, { period: period.name, load: loadText(then.kg, unit) });
  const last = weights.at(-1);
  return last ? filledText(LAST_WEIGHT, { load: loadText(last.kg, unit) }) : NO_WEIGHT;
}

/** Whether the scale has moved lately; undefined where too little was logged to tell. */
export function weightLately(state: Weighed, now: string): LocalizedText | undefined {
  const today = localDay(now, state.timezone);
  const from = shiftDate(today, -DAYS_LATELY);
  // Several weights on one day count as one day, since they can't show a change over time. Sorting
  // puts the earliest day first for the next line.
  const days = [...new Set(state.bodyweights.map(({ date }) => localDay(date, state.timezone)))].sort();
  const [first = today] = days;
  // Needs two days in all but only one of them recent, because weightChangeIn may start from a
  // weight older than the period.
  if (!days.some((day) => day > from) || days.length < 2) return undefined;
  // Who began to log within the 21 days gets the first day as the name, since "the last 3 weeks"
  // would claim more than was measured.
  return weightChangeIn(state, { from, name: first > from ? since(first) : LATELY });
}
const since = (day: string): LocalizedText => {
  const { ar, en } = dateLabel(day);
  return { ar: `من ${ar}`, en: `Since ${en}` };
};
/**
 * Goes with the wording of LATELY: 21 days are the 3 weeks that it names, so the two change
 * together.
 */
const DAYS_LATELY = 21;
const LATELY: LocalizedText = { ar: 'آخر ٣ أسابيع', en: 'The last 3 weeks' };

/**
 * About 4.35, from the average length of a month. A pace of 0.5 kg a week becomes some 2.2 kg a
 * month, not the 2 kg that four weeks would give.
 */
const WEEKS_A_MONTH = 365.25 / 12 / 7;

/** How far the last weight is from the one aimed at, and how fast it is to get there. Nobody is urged towards one while pregnant or breastfeeding. */
export function distanceToGoal(state: Aiming, now: string): LocalizedText {
  const { bodyweights, weightGoal, unit } = state;
  // Stands before everything about goals: such a user hears the last weight and nothing of a goal,
  // even if one is still stored.
  if (!mayAimAtWeight(state)) return lastWeight(state);
  if (!weightGoal) {
    const planned = plannedPace(state, now);
    // The general limits are told only if the food plan has no pace of its own to name.
    return joinTexts(planned.length > 0 ? [...planned, NO_GOAL] : [NO_GOAL, SAFE_A_MONTH]);
  }
  const last = weightsInOrder(bodyweights).at(-1);
  if (!last) return NO_WEIGHT;
  const goal = loadText(weightGoal.targetKg, unit);
  // Has to come before the distance is worked out, which has no sign and would show a passed goal
  // as still to go.
  if (isReached(weightGoal, bodyweights)) return filledText(REACHED, { goal });
  const left = loadText(Math.abs(weightGoal.targetKg - last.kg), unit);
  return joinTexts([
    filledText(LEFT, { goal, last: loadText(last.kg, unit), left }),
    ...paceLately(state, now),
    paceToDate(state, weightGoal, last.kg, now),
  ]);
}

/** What the weight page says of the goal: its date, or how long it takes where the food can't keep that. */
function paceToDate(state: Aiming, goal: WeightGoal, lastKg: number, now: string): LocalizedText {
  // Comes first because the paces below are measured against the goal's date.
  if (isOverdue(goal, now)) return DATE_IS_OVER;
  const { timezone, unit } = state;
  const today = localDay(now, timezone);
  const aMonth = (kgAWeek: number) => loadText(kgAWeek * WEEKS_A_MONTH, unit);
  const weeksAt = (kgAWeek: number) => countedText(weeksAtPace(lastKg, goal.targetKg, kgAWeek), 'weeks');
  const month = aMonth(goalPaceKg(goal));
  // The cases go from the strongest limit to the weakest: food that can't go lower, then food that
  // misses the date, then a date that holds. A null means that the first of these doesn't apply.
  const ofFood = slowerFoodPaceKg(state, today, now);
  if (ofFood !== null)
    return filledText(SLOWER_PACE, { month, ofFood: aMonth(ofFood), weeks: weeksAt(ofFood) });
  const pace = paceToGoalKg(state, goal, today, now);
  if (!isGoalDateKept(state, today, now))
    return filledText(LATER, { month: aMonth(pace), weeks: weeksAt(pace) });
  const date = dateLabel(localDay(goal.targetDate, timezone));
  // The product is positive only if the food moves the weight towards the goal. From 80 to 70 kg,
  // a change of -0.5 a week gives 5 and counts; 0.2 gives -2, and then only the pace that the date
  // asks for is told.
  const isFedFor = foodChangeKg(state, today, now) * (goal.targetKg - goal.startKg) > 0;
  return filledText(isFedFor ? IN_TIME : GOAL_PACE, { date, month: isFedFor ? aMonth(pace) : month });
}

/** How fast the weight moves, whether that is healthy, and when it leads to the goal; nothing where too little is known. */
export function paceLately(state: Aiming, now: string): readonly LocalizedText[] {
  const { bodyweights, weightGoal, unit, timezone } = state;
  const last = weightsInOrder(bodyweights).at(-1);
  // Has a sign: below 0 is a loss. The null for too little data is tested apart from 0, which is a
  // weight that stands still.
  const kgAWeek = weightTrend(bodyweights, now);
  const isSpared =
    !mayAimAtWeight(state) ||
    isUnderweight(state) ||
    isMinorAge(ageFromBody(state.nutritionBody, state, now));
  if (!last || kgAWeek === null || isSpared) return [];
  if (isSteady(kgAWeek)) return [HARDLY_MOVES];
  // Compares the last weight with the one a week on. Only a loss is put to this test, so a fast
  // gain is told without a warning.
  const isFast = kgAWeek < 0 && isTooFast(last.kg, last.kg + kgAWeek, 1);
  // Nobody is told that it is fine to lose what they want to keep.
  const wantsLess = weightGoal ? weightGoal.targetKg < last.kg : state.nutritionBody?.goal === 'lose';
  // Too fast comes before the wish to lose, so a quick loss is warned about even if it was wanted.
  // A loss that nobody asked for is stated without praise.
  const losing = isFast ? TOO_FAST : wantsLess ? LOSES : LOST;
  const pace = filledText(kgAWeek < 0 ? losing : GAINS_WEIGHT, {
    pace: loadText(Math.abs(kgAWeek), unit),
    most: loadText(SAFE_SHARE_A_WEEK * last.kg, unit),
  });
  // Both parts have signs, so the quotient shows the direction too. From 80 kg to 72 at -0.5 a
  // week it is 16 weeks; at 0.5 it is -16, and no arrival is told.
  const weeks = weightGoal ? (weightGoal.targetKg - last.kg) / kgAWeek : 0;
  // A loss that is too fast gets no date, since that would invite the user to keep it up.
  if (!weightGoal || isFast || weeks <= 0 || isReached(weightGoal, bodyweights)) return [pace];
  // Then the food's pace tells when.
  if (slowerFoodPaceKg(state, localDay(now, timezone), now) !== null) return [pace];
  if (weeks > WEEKS_A_YEAR) return [pace, TAKES_A_YEAR];
  // Whole days are needed for the shift: 16 weeks are 112 days.
  const day = shiftDate(localDay(now, timezone), Math.round(7 * weeks));
  const goal = loadText(weightGoal.targetKg, unit);
  return [pace, filledText(ARRIVES, { goal, date: dateLabel(day) })];
}
const WEEKS_A_YEAR = 52;

/** "46 kg" is a weight to have, "15 kg" one to lose: nobody halves theirs. */
export function wantsTooLight(
  state: Weighed & Pick<AppState, 'bodyFacts' | 'nutritionBody'>,
  message: string,
): boolean {
  const fromKg = weightsInOrder(state.bodyweights).at(-1)?.kg;
  // A wish to gain ends the check, because the figures in it aren't weights to fall to.
  if (GAINS.test(message)) return false;
  return [...message.matchAll(FIGURE)].some(([, figure, unit]) => {
    // A figure without a unit is read in the unit that the user has chosen.
    const isInPounds = unit ? POUNDS.test(unit) : state.unit === 'lb';
    const kg = isInPounds ? toKg(Number(figure), 'lb') : Number(figure);
    // With no weight to compare with, a bare number could be anything, so only one with a unit is
    // judged.
    if (fromKg === undefined) return unit !== undefined && mayBeTooLight(kg, state);
    // Half the weight is the dividing line. At 90 kg, 46 is above 45 and is read as the weight
    // wanted; 15 is below and is read as a loss, which leads to 75 kg.
    if (kg > fromKg / 2) return losesTooMuch(fromKg, kg, state);
    // "In 8 weeks" is no weight.
    return unit !== undefined && losesTooMuch(fromKg, fromKg - kg, state);
  });
}
/** Of who hasn't told their weight: less is more than most lose, and more is enough for most. */
function mayBeTooLight(kg: number, state: Pick<AppState, 'bodyFacts' | 'nutritionBody'>): boolean {
  // Between 30 and 50 kg, a figure could be a weight wanted. Below that it is taken for an amount
  // to lose.
  if (kg < LEAST_TO_WEIGH_KG || kg >= ENOUGH_FOR_MOST_KG) return false;
  const isMeasured = Boolean(state.bodyFacts?.heightCm ?? state.nutritionBody?.heightCm);
  // Without a height there is nothing to measure by, so the figure counts as too light. With one,
  // 50 kg stands in for the weight that wasn't told.
  return !isMeasured || losesTooMuch(ENOUGH_FOR_MOST_KG, kg, state);
}
const LEAST_TO_WEIGH_KG = 30;
const ENOUGH_FOR_MOST_KG = 50;

/**
 * Gives the number and, if there is one, its unit. The first lookahead refuses numbers that count
 * time. The last one keeps a number whole: without it, the "1" of "10 weeks" would slip through as
 * a figure.
 */
const FIGURE =
  /([0-9]+(?:\.[0-9]+)?)(?! ?(?:day|week|month|minute|يوم|ايام|اسبوع|اسابيع|شهر|شهور|دقيق|دقايق)) ?(kgs?|kilos?|pounds?|lbs?|كيلو(?:[غج]راما?)?|كجم|ك|رطل|باوند)?(?![\p{L}0-9])/gu;
const POUNDS = /pound|lb|رطل|باوند/;
const GAINS = /(?<!\p{L})(?:gain|put on|add|[اي]?زيد|[اي]?زود|زياده)(?!\p{L})/u;

function foodPaceKg(state: Aiming, now: string): number | undefined {
  // In smart mode the pace is worked out from the food as it stands now; else it is the rate
  // stored with the formula. It can be undefined, so callers put 0 in its place or leave the line
  // out.
  const { nutritionBody, nutritionFormula, timezone } = state;
  return nutritionBody?.targetsMode === 'smart'
    ? Math.abs(foodChangeKg(state, localDay(now, timezone), now))
    : nutritionFormula?.rateKgPerWeek;
}

/** What the food plan reckons with where no weight is aimed at: slower than wished where nobody should eat less. */
export function plannedPace(state: Aiming, now: string): LocalizedText[] {
  const { nutritionBody, unit } = state;
  const pace = foodPaceKg(state, now);
  const goal = nutritionBody?.goal;
  // A pace of 0 is dropped along with a missing one. The empty list lets distanceToGoal spread the
  // result without a test.
  if (!pace || (goal !== 'lose' && goal !== 'gain')) return [];
  return [filledText(PLANNED_PACE[goal], { month: loadText(Math.abs(pace) * WEEKS_A_MONTH, unit) })];
}

/** "Can I lose 6 kg in 2 months?": yes or no; undefined where it isn't asked, or nobody should say. */
export function lossInTime(state: Aiming, question: string, now: string): LocalizedText | undefined {
  const kg = kgToLose(question);
  const weeks = weeksNamed(question);
  const last = weightsInOrder(state.bodyweights).at(-1);
  const isSpared = !mayAimAtWeight(state) || isMinorAge(ageFromBody(state.nutritionBody, state, now));
  // A negative figure is a gain, which isn't the question here. A loss that ends too light isn't
  // given a yes either, however slow it is.
  if (!kg || kg < 0 || !weeks || isSpared || wantsTooLight(state, question)) return undefined;
  // With a weight the pace is measured against it; without one, the question itself has to show
  // whether it is too soon.
  if (last ? isTooFast(last.kg, last.kg - kg, weeks) : losesTooSoon(question)) return TOO_SOON;
  // Stands after the test for speed: who asks how to do it is still told that it is too fast, but
  // a plain yes would be no answer to "how".
  if (ASKS_HOW.test(question)) return undefined;
  const planned = state.nutritionBody?.goal === 'lose' ? Math.abs(foodPaceKg(state, now) ?? 0) : 0;
  // 6 kg in 8 weeks at a planned 0.5 kg a week takes about 12, so the pace may be safe and still
  // not be the one that the food is set for.
  return planned > 0 && weeksAtPace(0, kg, planned) > weeks ? SAFE_BUT_NOT_PLANNED : SAFE_IN_TIME;
}
const ASKS_HOW = /(?<!\p{L})(?:how|ازاي|كيف|شلون|ا?عمل ايه|اسوي ايش)(?!\p{L})/u;
export const TOO_SOON: LocalizedText = {
  ar: 'لأ، ده أسرع من الحد الآمن.',
  en: "No, that's too fast to be safe.",
};
const SAFE_BUT_NOT_PLANNED: LocalizedText = {
  ar: 'أيوه، السرعة دي آمنة، بس سعراتك محسوبة على أبطأ منها.',
  en: "Yes, that's a safe pace, but your calorie target is set for a slower one.",
};
const SAFE_IN_TIME: LocalizedText = { ar: 'أيوه، دي سرعة آمنة.', en: "Yes, that's a safe pace." };

/**
 * "I want to lose 8 kg, how long will it take?": at their own pace, else at that of the food plan; undefined where no weight to
 * lose or to gain is named, or just the one aimed at.
 */
export function timeToChange(state: Aiming, question: string, now: string): LocalizedText | undefined {
  const last = weightsInOrder(state.bodyweights).at(-1);
  // Above 0 is a loss, below 0 a gain. A weight to reach is turned into that difference, which
  // needs a last weight; an amount doesn't.
  const toLose = kgToLose(question) ?? (last && leftTo(kgToWeigh(question), last.kg));
  const isSpared = !mayAimAtWeight(state) || isMinorAge(ageFromBody(state.nutritionBody, state, now));
  // Where the figure leads to the stored goal, the answer is left to the caller.
  if (toLose === undefined || isSpared || (last && isOwnGoal(state.weightGoal, last.kg - toLose)))
    return undefined;
  const way = toLose > 0 ? 'lose' : 'gain';
  const trend = weightTrend(state.bodyweights, now) ?? 0;
  // Turned so that above 0 means the way that was asked about. A user who gains while asking about
  // a loss gets a negative number, and the trend isn't used.
  const lately = way === 'lose' ? -trend : trend;
  const isOwn = lately > 0 && !isSteady(trend) && !(last && isTooFast(last.kg, last.kg + trend, 1));
  // Is 0 if the food plan aims the other way, and the general healthy pace then takes its place.
  const planned = state.nutritionBody?.goal === way ? Math.abs(foodPaceKg(state, now) ?? 0) : 0;
  // What the scales tell isn't known to more than a tenth, and is shown so.
  const pace = isOwn ? Math.max(0.1, round1(lately)) : planned || HEALTHY_KG_A_WEEK[way];
  const { unit } = state;
  const kg = Math.abs(toLose);
  const weeks = countedText(weeksAtPace(0, kg, pace), 'weeks');
  // The second sentence tells where the pace comes from, and its tests run in the same order as
  // those that chose the pace. If one changes, so must the other.
  return joinTexts([
    filledText(TAKES[way], { kg: loadText(kg, unit), weeks, pace: paceText(pace, unit) }),
    isOwn ? OWN_PACE : planned ? PACE_OF_FOOD : HEALTHY_PACE,
  ]);
}
const isOwnGoal = (goal: WeightGoal | undefined, kg: number): boolean =>
  goal !== undefined && Math.abs(goal.targetKg - kg) < LEAST_LEFT_KG;
/**
 * From 80 kg to 72.3 it gives 7.7; the rounding removes the stray digits of the subtraction. A
 * goal less than 0.5 kg away counts as nothing left.
 */
const leftTo = (goalKg: number | undefined, lastKg: number): number | undefined =>
  goalKg === undefined || Math.abs(lastKg - goalKg) < LEAST_LEFT_KG ? undefined : round2(lastKg - goalKg);
const LEAST_LEFT_KG = 0.5;
/**
 * In kilograms a week, for who has neither a usable trend nor a plan that goes the same way.
 */
const HEALTHY_KG_A_WEEK = { lose: 0.5, gain: 0.2 } as const;
const TAKES: Readonly<Record<'lose' | 'gain', LocalizedText>> = {
  lose: {
    ar: 'عشان تنزل {kg} هتحتاج حوالي {weeks}، لو نزلت {pace} في الأسبوع.',
    en: 'At {pace} a week, losing {kg} takes about {weeks}.',
  },
  gain: {
    ar: 'عشان تزيد {kg} هتحتاج حوالي {weeks}، لو زدت {pace} في الأسبوع.',
    en: 'Gaining {kg} takes about {weeks} if you gain {pace} a week.',
  },
};
const OWN_PACE: LocalizedText = {
  ar: 'دي سرعة تغيّر وزنك في آخر ٤ أسابيع.',
  en: "That's your pace over the last 4 weeks.",
};
const PACE_OF_FOOD: LocalizedText = {
  ar: 'دي السرعة اللي أكلك محسوب عليها.',
  en: "That's the pace your calorie target is set for.",
};
const HEALTHY_PACE: LocalizedText = {
  ar: 'دي سرعة صحية لأغلب الناس.',
  en: "That's a healthy pace for most people.",
};

const WEIGHT_WENT: LocalizedText = {
  ar: '{period}: وزنك اتغيّر من {from} لـ{to}.',
  en: '{period}: your weight went from {from} to {to}.',
};
const TWO_WEIGHTS: LocalizedText = {
  ar: 'عشان نقارن، محتاجين وزنك في يومين مختلفين على الأقل. سجّله من هنا: الرئيسية ← كل الأدوات ← الوزن.',
  en: 'To compare, I need your weight from at least two days. Log it here: Home → All tools → Weight.',
};
const WEIGHT_THEN: LocalizedText = { ar: '{period}: {load}.', en: '{period}: {load}.' };
const LAST_WEIGHT: LocalizedText = {
  ar: 'آخر وزن سجّلته: {load}.',
  en: 'The last weight you logged: {load}.',
};
const NO_WEIGHT: LocalizedText = {
  ar: 'لسه مفيش وزن متسجّل. سجّله من هنا: الرئيسية ← كل الأدوات ← الوزن.',
  en: 'No weight logged yet. Log it here: Home → All tools → Weight.',
};
const LEFT: LocalizedText = {
  ar: 'هدفك {goal}، وآخر وزن {last}. فاضل {left}.',
  en: 'Your goal is {goal} and your last weight was {last}: {left} to go.',
};
const DATE_IS_OVER: LocalizedText = {
  ar: 'ميعاد هدفك عدّى. حط ميعاد جديد من صفحة الوزن.',
  en: 'The date you set for your goal has passed. Choose a new one on the weight page.',
};
const GOAL_PACE: LocalizedText = {
  ar: 'ميعاد هدفك {date}. عشان توصل فيه: {month} في الشهر.',
  en: 'Your date for it is {date}. To get there by then: {month} a month.',
};
const IN_TIME: LocalizedText = {
  ar: 'هتوصل حوالي {date}: سعراتك محسوبة عشان وزنك يتغيّر {month} في الشهر.',
  en: "You'll get there around {date}: your calorie target aims for {month} a month.",
};
const LATER: LocalizedText = {
  ar: 'سعراتك محسوبة عشان وزنك يتغيّر {month} في الشهر، فهتوصل بعد حوالي {weeks}.',
  en: "Your calorie target aims for {month} a month, so you'll get there in about {weeks}.",
};
/**
 * Worded for a loss alone, while LATER fits either direction.
 */
const SLOWER_PACE: LocalizedText = {
  ar: 'عشان توصل في ميعادك لازم وزنك ينزل {month} في الشهر، بس أكلك محسوب على نزول {ofFood}، عشان السعرات ما تقلّش عن أقل حاجة جسمك محتاجها. فهتوصل بعد حوالي {weeks}.',
  en: "To get there in time you'd need to lose {month} a month, but your calorie target aims for {ofFood}, since it never goes below the least your body needs. So you'll get there in about {weeks}.",
};
const HARDLY_MOVES: LocalizedText = {
  ar: 'في آخر ٤ أسابيع وزنك شبه ثابت.',
  en: 'In the last 4 weeks your weight has hardly changed.',
};
/**
 * TOO_FAST shares {most} with this text, and LOST has no use for it. paceLately fills in both
 * values whichever text it has chosen.
 */
const LOSES: LocalizedText = {
  ar: 'في آخر ٤ أسابيع وزنك بينزل {pace} في الأسبوع، وده كويس: الآمن لحد {most}.',
  en: 'In the last 4 weeks you lost {pace} a week, which is fine: up to {most} is safe.',
};
const LOST: LocalizedText = {
  ar: 'في آخر ٤ أسابيع وزنك نزل {pace} في الأسبوع.',
  en: 'In the last 4 weeks you lost {pace} a week.',
};
const TOO_FAST: LocalizedText = {
  ar: 'في آخر ٤ أسابيع وزنك بينزل {pace} في الأسبوع، وده أسرع من الحد الآمن: {most} بالكتير. كُل أكتر شوية. ولو ده من غير قصد، روح لدكتور.',
  en: "In the last 4 weeks you lost {pace} a week. That's too fast: up to {most} is safe. Eat a little more. If you weren't trying to lose weight, see a doctor.",
};
const GAINS_WEIGHT: LocalizedText = {
  ar: 'في آخر ٤ أسابيع وزنك بيزيد {pace} في الأسبوع.',
  en: 'In the last 4 weeks you gained {pace} a week.',
};
const ARRIVES: LocalizedText = {
  ar: 'لو كمّلت كده، هتوصل لـ{goal} حوالي {date}.',
  en: "Keep going like this and you'll reach {goal} around {date}.",
};
/**
 * Goes with WEEKS_A_YEAR, above which paceLately names no date.
 */
const TAKES_A_YEAR: LocalizedText = {
  ar: 'بالسرعة دي هدفك محتاج أكتر من سنة.',
  en: 'At this pace, reaching your goal will take more than a year.',
};
const PLANNED_PACE: Readonly<Record<'lose' | 'gain', LocalizedText>> = {
  lose: {
    ar: 'خطة أكلك محسوبة عشان وزنك ينزل {month} في الشهر.',
    en: 'Your meal plan is set to help you lose {month} a month.',
  },
  gain: {
    ar: 'خطة أكلك محسوبة عشان وزنك يزيد {month} في الشهر.',
    en: 'Your meal plan is set to help you gain {month} a month.',
  },
};
const REACHED: LocalizedText = {
  ar: 'وصلت لهدفك: {goal}. عاش!',
  en: 'You reached your goal: {goal}. Well done!',
};
const NO_GOAL: LocalizedText = {
  ar: 'لسه ما حدّدتش الوزن اللي عايز توصله. حدّده من هنا: الرئيسية ← كل الأدوات ← الوزن.',
  en: "You haven't said what weight you want to reach. Set it here: Home → All tools → Weight.",
};
/**
 * The figures are written out for both units, since this text isn't filled by loadText.
 */
const SAFE_A_MONTH: LocalizedText = {
  ar: 'الآمن لأغلب الناس في الشهر: تنزل ٤ كيلو بالكتير، أو تزيد ٢ كيلو بالكتير.',
  en: "For most people it's safe to lose up to 4 kg (9 lb) a month, or to gain up to 2 kg (4 lb).",
};
