/*
 * Answers whether lifts rise, stand still or fall, from the assessments that liftAssessments makes
 * of the state. Without exercise ids, trendOf groups all lifts by the entries of WAYS; with ids,
 * it tells of the first one that has such a status. Where no status can be told it falls back on
 * tooEarly, which shows the recent loads from the training figures if there are any. Undefined
 * comes back only for a user whose body is to be spared.
 */
import type { LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { isMainLift, type PerformanceStatus } from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import { isBodySpared } from '../../../person/body/pregnancy';
import { type LiftAssessment, liftAssessments, liftsThat } from '../../../progress/strength/lift-assessments';
import { filledText } from '../../lines/filled-text';
import { nameOf } from '../exercise-texts';
import { COMMAS, joinTexts } from '../reading';
import { recentLoads } from './training-figures';

/**
 * Holds for each status, so an answer about all lifts can name up to 15.
 */
const MOST_NAMED = 5;

/** Whether lifts rise, hold or fall; undefined where loads are no aim now. */
export function trendOf(
  state: AppState,
  exerciseIds: readonly string[],
  now: string,
  asksOfStuck = false,
): LocalizedText | undefined {
  if (isBodySpared(state)) return undefined;
  const all = liftAssessments(state, now);
  if (exerciseIds.length === 0) {
    // The groups come in the order of WAYS, and one without lifts is left out. Within a group the
    // largest change comes first, so the cut to 5 drops the smallest.
    const told = WAYS.flatMap(({ status, all: text }) => {
      const names = all
        .filter(({ assessment }) => assessment.status === status)
        .sort((one, other) => changeOf(other) - changeOf(one))
        .slice(0, MOST_NAMED)
        .map((lift) => withChange(lift, status));
      return names.length > 0 ? [filledText(text, { names: joinTexts(names, COMMAS) })] : [];
    });
    if (told.length === 0) return tooEarly(state, mostTrained(all), now);
    // The line that nothing has stalled is added only if it was asked for and no lift is on a
    // plateau; else it would contradict the list after it.
    const isAnyStuck = liftsThat(all, 'possiblePerformancePlateau').length > 0;
    return joinTexts(asksOfStuck && !isAnyStuck ? [NONE_STUCK, ...told] : told);
  }
  // Keeps the order of the ids that were asked for, not that of the assessments, and drops ids
  // without an assessment.
  const lifts = exerciseIds.flatMap((id) => all.find(({ exerciseId }) => exerciseId === id) ?? []);
  // A lift may have a status that WAYS doesn't list. It is passed over for the next one, so one
  // exercise without a verdict doesn't hide the verdict on its relative.
  const known = lifts.find(({ assessment }) => WAYS.some(({ status }) => status === assessment.status));
  const way = WAYS.find(({ status }) => status === known?.assessment.status);
  // All the ids go in as one group, so recentLoads picks one exercise from them.
  if (!known || !way) return tooEarly(state, [exerciseIds], now);
  const percent = changeOf(known);
  const told = filledText(way.one, { name: nameOf(known.exerciseId) });
  // The percentage is left out on a plateau, where it would argue with the word, and where it
  // rounds to 0.
  return percent > 0 && way.status !== 'possiblePerformancePlateau'
    ? joinTexts([told, filledText(BY, { percent })])
    : told;
}

/** What was lifted each time shows something before a trend does. */
function tooEarly(state: AppState, lifts: readonly (readonly string[])[], now: string): LocalizedText {
  // Each inner list is one exercise with its relatives, and gives one line of loads or none.
  const loads = lifts.flatMap((exerciseIds) => recentLoads(state, exerciseIds, now) ?? []);
  return loads.length > 0 ? joinTexts([...loads, SOON]) : TOO_EARLY;
}

const MOST_SHOWN = 2;
/**
 * Gives each lift a list of its own, so that recentLoads tells of both and doesn't choose between
 * them.
 */
const mostTrained = (all: readonly LiftAssessment[]): readonly (readonly string[])[] =>
  all
    .filter(({ exerciseId }) => {
      const exercise = exerciseById(exerciseId);
      return exercise !== undefined && isMainLift(exercise);
    })
    .sort((one, other) => other.assessment.exposures - one.assessment.exposures)
    .slice(0, MOST_SHOWN)
    .map(({ exerciseId }) => [exerciseId]);

/** In percent of what it was, up or down. */
const changeOf = ({ assessment }: LiftAssessment): number =>
  Math.round(Math.abs(assessment.change ?? 0) * 100);

/**
 * Shows the change without a sign, since changeOf drops it: 0.034 and -0.034 both give 3. The
 * heading of the group says which way it went.
 */
function withChange(lift: LiftAssessment, status: PerformanceStatus): LocalizedText {
  const [name, percent] = [nameOf(lift.exerciseId), changeOf(lift)];
  return status === 'possiblePerformancePlateau' || percent === 0
    ? name
    : filledText(NAME_AND_CHANGE, { name, percent });
}
const NAME_AND_CHANGE: LocalizedText = { ar: '{name} ({percent}٪)', en: '{name} ({percent}%)' };

/**
 * Serves as the list of statuses that can be told as well as their wording. A status that is added
 * here is at once grouped, looked for and named by trendOf; one that isn't here counts as too
 * early.
 */
const WAYS: readonly {
  readonly status: PerformanceStatus;
  readonly one: LocalizedText;
  readonly all: LocalizedText;
}[] = [
  {
    status: 'improving',
    one: { ar: 'أرقامك في {name} بتتحسّن.', en: "You're getting stronger: {name}." },
    all: { ar: 'بيتحسّن: {names}.', en: 'Getting stronger: {names}.' },
  },
  {
    status: 'possiblePerformancePlateau',
    one: {
      ar: 'أرقامك في {name} ثابتة بقالها فترة. كمّل تسجيل مجموعاتك: الخطة بتنزّل الوزن خطوة وتطلع بيه تاني.',
      en: '{name}: your numbers have stayed the same for a while. Keep logging: the plan takes the weight down a step, then builds it up again.',
    },
    all: { ar: 'ثابت: {names}.', en: 'No change: {names}.' },
  },
  {
    status: 'performanceDecline',
    one: {
      ar: 'أرقامك في {name} نازلة شوية الفترة دي.',
      en: '{name}: your numbers have gone down a little lately.',
    },
    all: { ar: 'نازل: {names}.', en: 'Going down: {names}.' },
  },
];
const NONE_STUCK: LocalizedText = { ar: 'أرقامك مش واقفة في أي تمرين.', en: 'No exercise has stalled.' };
const BY: LocalizedText = {
  ar: 'الفرق حوالي {percent}٪ في آخر ٨ أسابيع.',
  en: "That's about {percent}% in the last 8 weeks.",
};
const TOO_EARLY: LocalizedText = {
  ar: 'لسه بدري على الحكم. سجّل كام تمرين كمان وهقولك.',
  en: "It's too early to tell: log a few more workouts, and I'll know.",
};
const SOON: LocalizedText = {
  ar: 'بعد كام تمرين كمان إجابتي هتبقى أدق.',
  en: "I'll know for sure after a few more workouts.",
};
