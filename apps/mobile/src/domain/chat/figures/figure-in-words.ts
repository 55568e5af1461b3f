import { type LocalizedText, localDay, type MuscleId } from '@velmo/contracts';
import { directMuscles, exerciseById, MUSCLES } from '@velmo/exercise-catalog';
import {
  asWritten,
  countedText,
  latestSetEvents,
  loadToKg,
  setsOfExercise,
  textList,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { weightsInOrder } from '../../body/bodyweight';
import { filledText } from '../../coach/filled-text';
import { type SessionSummary, sessionSummaries } from '../../progress/session-summaries';
import { loadText } from '../load-words';
import { COMMAS, joinTexts } from '../reading';
import type { AskedFigure } from './asked-figure';
import { EVER, isWithin, type Period, periodIn } from './period';

/** The answer to a question for a number, out of the user's own log. */
export function figureInWords(
  state: AppState,
  asked: AskedFigure,
  question: string,
  now: string,
): LocalizedText {
  const period = periodIn(question, now, state.timezone);
  switch (asked.kind) {
    case 'training':
      return LAST_WORKOUT.test(question) ? lastWorkout(state, now) : trainingIn(state, period, now);
    case 'bestLift':
      return (
        heaviestIn(state, asked.exerciseIds, period, now) ?? filledText(NO_SETS, { period: period.name })
      );
    case 'muscleSets':
      return setsOfMuscles(state, asked.muscles, period, now);
    case 'weightChange':
      return weightChangeIn(state, period);
    case 'weightNow':
      return lastWeight(state);
  }
}

function trainingIn(state: AppState, period: Period, now: string): LocalizedText {
  const workouts = sessionSummaries(state, now).filter(({ session }) =>
    isWithin(localDay(session.startedAt, state.timezone), period),
  );
  return workouts.length > 0
    ? summedUp(workouts, period.name, state.unit)
    : filledText(NO_WORKOUTS, { period: period.name });
}

function lastWorkout(state: AppState, now: string): LocalizedText {
  const last = sessionSummaries(state, now).slice(0, 1);
  return last.length > 0
    ? summedUp(last, THE_LAST_WORKOUT, state.unit)
    : filledText(NO_WORKOUTS, { period: EVER.name });
}

function summedUp(
  workouts: readonly SessionSummary[],
  period: LocalizedText,
  unit: AppState['unit'],
): LocalizedText {
  const total = (of: 'sets' | 'volume' | 'minutes') =>
    Math.round(workouts.reduce((sum, workout) => sum + (workout[of] ?? 0), 0));
  const [minutes, volume] = [total('minutes'), total('volume')];
  const parts = [
    countedText(workouts.length, 'workouts'),
    ...(minutes > 0 ? [countedText(minutes, 'minutes')] : []),
    countedText(total('sets'), 'sets'),
    ...(volume > 0 ? [filledText(LIFTED_IN_ALL, { load: loadText(volume, unit) })] : []),
  ];
  return filledText(SUMMED_UP, { period, parts: joinTexts(parts, COMMAS) });
}

/** Those sets count whose exercise trains one of the muscles in the first place. */
function setsOfMuscles(
  { id, sets, timezone }: AppState,
  muscles: readonly MuscleId[],
  period: Period,
  now: string,
): LocalizedText {
  const trainsThem = (exerciseId: string) => {
    const exercise = exerciseById(exerciseId);
    return exercise !== undefined && directMuscles(exercise).some((muscle) => muscles.includes(muscle));
  };
  const done = latestSetEvents(sets, now).filter(
    ({ userId, kind, completion, occurredAtUtc, exerciseId }) =>
      userId === id &&
      kind !== 'warmup' &&
      completion === 'completed' &&
      isWithin(localDay(occurredAtUtc, timezone), period) &&
      trainsThem(exerciseId),
  );
  return filledText(OF_MUSCLES, {
    period: period.name,
    muscles: textList(
      muscles.map((muscle) => MUSCLES.find((each) => each.id === muscle)?.name ?? asWritten(muscle)),
    ),
    sets: countedText(done.length, 'sets'),
  });
}

/** The set with the most weight on it, and of those the one with the most repetitions. */
function heaviestIn(
  { id, sets, timezone, unit }: AppState,
  exerciseIds: readonly string[],
  period: Period,
  now: string,
): LocalizedText | undefined {
  const [heaviest] = exerciseIds
    .flatMap((exerciseId) => setsOfExercise(sets, now, exerciseId))
    .filter(
      ({ userId, kind, completion, occurredAtUtc }) =>
        userId === id &&
        kind === 'working' &&
        completion === 'completed' &&
        isWithin(localDay(occurredAtUtc, timezone), period),
    )
    .map(({ exerciseId, load, reps }) => ({ exerciseId, kg: loadToKg(load) ?? 0, reps: reps ?? 0 }))
    .filter(({ kg, reps }) => kg > 0 && reps > 0)
    .sort((one, other) => other.kg - one.kg || other.reps - one.reps);
  return (
    heaviest &&
    filledText(HEAVIEST, {
      period: period.name,
      exercise: exerciseById(heaviest.exerciseId)?.name ?? asWritten(heaviest.exerciseId),
      load: loadText(heaviest.kg, unit),
      reps: countedText(heaviest.reps, 'reps'),
    })
  );
}

function weightChangeIn({ bodyweights, unit, timezone }: AppState, period: Period): LocalizedText {
  const weights = weightsInOrder(bodyweights);
  const within = weights.filter(({ date }) => isWithin(localDay(date, timezone), period));
  const last = within.at(-1);
  // What the scales showed before the time began is where it began.
  const first = weights.findLast(({ date }) => localDay(date, timezone) < (period.from ?? '')) ?? within[0];
  if (!last || !first || first === last) return TWO_WEIGHTS;
  return filledText(WEIGHT_WENT, {
    period: period.name,
    from: loadText(first.kg, unit),
    to: loadText(last.kg, unit),
  });
}

function lastWeight({ bodyweights, unit }: AppState): LocalizedText {
  const last = weightsInOrder(bodyweights).at(-1);
  return last ? filledText(LAST_WEIGHT, { load: loadText(last.kg, unit) }) : NO_WEIGHT;
}

const LAST_WORKOUT = /(?:last|latest|previous) (?:workout|session|training)|(?:اخر|احدث) تمرين/;
const THE_LAST_WORKOUT: LocalizedText = { ar: 'آخر تمرين', en: 'Your last workout' };

const SUMMED_UP: LocalizedText = { ar: '{period}: {parts}.', en: '{period}: {parts}.' };
const LIFTED_IN_ALL: LocalizedText = { ar: 'ومجموع اللي رفعته {load}', en: '{load} lifted in all' };
const NO_WORKOUTS: LocalizedText = {
  ar: '{period}: مفيش تمارين متسجّلة.',
  en: '{period}: no workouts logged.',
};
const OF_MUSCLES: LocalizedText = {
  ar: '{period}: {muscles}، {sets}.',
  en: '{period}: {muscles}, {sets}.',
};
const HEAVIEST: LocalizedText = {
  ar: '{period}: أتقل وزن في {exercise} كان {load}، {reps}.',
  en: '{period}: your heaviest {exercise} was {load}, {reps}.',
};
const NO_SETS: LocalizedText = {
  ar: '{period}: مفيش مجموعات بوزن متسجّلة للتمرين ده.',
  en: '{period}: no loaded sets logged for this exercise.',
};
const WEIGHT_WENT: LocalizedText = {
  ar: '{period}: وزنك من {from} لـ{to}.',
  en: '{period}: your weight went from {from} to {to}.',
};
const TWO_WEIGHTS: LocalizedText = {
  ar: 'محتاجين وزنين على الأقل عشان نقارن. سجّل وزنك من: الرئيسية ← كل الأدوات ← الوزن.',
  en: 'We need at least two weights to compare. Log yours here: Home → All tools → Weight.',
};
const LAST_WEIGHT: LocalizedText = {
  ar: 'آخر وزن سجّلته: {load}.',
  en: 'The last weight you logged: {load}.',
};
const NO_WEIGHT: LocalizedText = {
  ar: 'لسه مفيش وزن متسجّل. سجّله من: الرئيسية ← كل الأدوات ← الوزن.',
  en: 'No weight logged yet. Log it here: Home → All tools → Weight.',
};
