/*
 * Turns a question whose kind is already known into words, by handing it to the function that
 * reckons that figure. The kind picks the branch, while the question's own wording is read again
 * for its period, its moment and hints such as "last workout" or "stuck". Most of the order inside
 * the branches matters: the narrower reading is tried first and the general one is the fallback.
 * Nothing here changes the state.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import { ageFromBody } from '../../../person/body/age';
import { AGREED_WEIGHT } from '../../../person/body/weight-goal';
import { exercisesIn } from '../exercise-names';
import { usualExercisesIn } from '../exercise-nicknames';
import { joinTexts } from '../reading';
import type { AskedFigure } from './asked-figure';
import { usualWeight } from './body-figures';
import { EVER, momentIn, periodIn, periodsToCompare } from './period';
import {
  changedLoads,
  dayInWords,
  leftThisWeek,
  loadsToCome,
  loadToCome,
  nextRestDay,
  sizeOfWorkout,
} from './plan-figures';
import { levelReached, weeksInARow } from './reward-figures';
import {
  bestLifts,
  burnedIn,
  dayOfLastWorkout,
  estimatedMax,
  hasLifted,
  heaviestIn,
  heaviestLastTime,
  importedWorkouts,
  lastTime,
  lastWorkout,
  muscleSetsIn,
  recentLoads,
  repsLastTime,
  trainingIn,
  trainingSince,
  wasDone,
} from './training-figures';
import { trendOf } from './trends';
import {
  distanceToGoal,
  lastWeight,
  lossInTime,
  paceLately,
  plannedPace,
  timeToChange,
  wantsTooLight,
  weightChangeIn,
  weightLately,
} from './weight-figures';

/** The answer to a question for a number, out of the user's own log and plan; undefined where neither tells. */
export function figureInWords(
  state: AppState,
  asked: AskedFigure,
  question: string,
  now: string,
): LocalizedText | undefined {
  const period = periodIn(question, now, state);
  const then = momentIn(question, now, state.timezone);
  const isAboutLast = LAST_WORKOUT.test(question);
  switch (asked.kind) {
    case 'training':
      // "My last workout" wins over any period, which would otherwise sum up several workouts.
      return isAboutLast ? lastWorkout(state, now) : trainingIn(state, period, now);
    case 'comparison':
      // Each period gets its own sentence, in the order given, and the overall trend follows if
      // there is one to tell.
      return joinTexts([
        ...periodsToCompare(question, now, state).map((each) => trainingIn(state, each, now)),
        ...[trendOf(state, [], now)].filter((told) => told !== undefined),
      ]);
    case 'bestLift': {
      if (isAboutLast) return heaviestLastTime(state, asked.exerciseIds, now);
      // A moment such as "a month ago" is more exact than a period, so it goes first.
      const heaviest = heaviestIn(state, asked.exerciseIds, then ?? period, now);
      const max = ASKS_MAX.test(question) ? estimatedMax(state, asked.exerciseIds, now) : undefined;
      return max ? joinTexts([heaviest, max]) : heaviest;
    }
    case 'lastSets':
      // "How many kilos" is kept out of the pattern for reps, so it still gets the loads.
      return COUNTS_REPS.test(question)
        ? repsLastTime(state, asked.exerciseIds, now)
        : loadsOfLift(state, asked.exerciseIds, now, true);
    case 'trend':
      return trendOf(state, asked.exerciseIds, now, STUCK.test(question));
    case 'muscleSets':
      return muscleSetsIn(state, asked.muscles, period, now);
    case 'lastTime':
      return lastTime(state, asked, now);
    case 'weightChange':
      if (then && !OF_CHANGE.test(question)) return lastWeight(state, then);
      // The recent pace is added only to a period without an end; beside a closed one, such as
      // last month, it would speak of other days.
      return joinTexts([weightChangeIn(state, period), ...(period.to ? [] : paceLately(state, now))]);
    case 'weightNow':
      return lastWeight(state, then ?? period);
    case 'weightGoal':
      // A weight that is too low is caught first, so no time or distance towards it is ever
      // reckoned.
      return wantsTooLight(state, question)
        ? AGREED_WEIGHT
        : (timeToChange(state, question, now) ?? distanceToGoal(state, now));
    case 'loads': {
      const isNamed = usualExercisesIn(question).length > 0;
      // Without a named lift the question is about the loads of the coming workout.
      return isNamed ? loadsOfLift(state, exercisesIn(question), now) : loadsToCome(state, now);
    }
    case 'changedLoads':
      return changedLoads(state, now);
    case 'loadToCome':
      return loadToCome(state, asked.exerciseIds, now);
    case 'restDay':
      return (
        (TOMORROW.test(question) ? dayInWords(state, 'tomorrow', now) : undefined) ?? nextRestDay(state, now)
      );
    case 'size':
      return sizeOfWorkout(state, question, now);
    case 'left':
      return leftThisWeek(state, now);
    case 'imported':
      return importedWorkouts(state);
    case 'since':
      return trainingSince(state, now);
    case 'burned':
      // The day of the last workout takes the place of the period here.
      return burnedIn(state, isAboutLast ? dayOfLastWorkout(state, now) : period, now);
    case 'streak':
      return weeksInARow(state, now);
    case 'level':
      return levelReached(state, now);
    case 'usualWeight':
      return usualWeight(state, ageFromBody(state.nutritionBody, state, now), question);
    case 'plannedLoss':
      return state.nutritionBody?.goal === 'lose' ? plannedPace(state, now)[0] : undefined;
    case 'lossInTime':
      return lossInTime(state, question, now);
    case 'weightLately':
      return weightLately(state, now);
    case 'bests':
      return joinTexts([bestLifts(state, now), trendOf(state, [], now)].filter((told) => told !== undefined));
    case 'trends':
      return trendOf(state, [], now, STUCK.test(question));
    case 'ownBest':
      // Without this check somebody who never lifted it would be told of an empty log instead of
      // getting undefined.
      return hasLifted(state, asked.exerciseIds, now)
        ? heaviestIn(state, asked.exerciseIds, EVER, now)
        : undefined;
    case 'recentLoads':
      return recentLoads(state, asked.exerciseIds, now);
  }
}

/** What was lifted the last time, and what comes next: "how much do I bench?" may mean either. */
function loadsOfLift(
  state: AppState,
  exerciseIds: readonly string[],
  now: string,
  asksOfLast = false,
): LocalizedText {
  const next = loadToCome(state, exerciseIds, now);
  const last = heaviestLastTime(state, exerciseIds, now);
  if (!next) return last;
  if (asksOfLast) return joinTexts([last, next]);
  // The coming load leads, and the last one is added only if the lift was done before.
  return wasDone(state, exerciseIds, now) ? joinTexts([next, last]) : next;
}

/** "How many push-ups", "كام عدة ضغط". */
const COUNTS_REPS =
  /how many (?!kilos?|kgs?|pounds|lbs?)|(?:كام|كم) (?:عد[هة]|عدات|تكرار)|عدد (?:ال)?(?:عدات|تكرار)/;
const OF_CHANGE =
  /los[et]|gain|chang|went|gone|(?<!\p{L})[اتيبن]*(?:نزل|خس|نقص|زاد|زدت|ز[يا]د|تخن|ت?غير)\p{L}*(?!\p{L})/u;
const STUCK = /stuck|stall|plateau|واقف|ثابت|محلك سر/;
/**
 * The lookarounds stand in for \b, which doesn't take Arabic letters for parts of a word.
 */
const TOMORROW = /tomorrow|(?<!\p{L})(?:بكر[هة]|باجر|باكر|غدا|bokra|bukra)(?!\p{L})/u;
const ASKS_MAX =
  /(?<!\p{L})(?:1 ?rm|(?:one|1) rep max|max(?:es)?|(?:ال)?ماكسي?|ون رب|اقصي وزن(?:ي| متوقع))(?!\p{L})/u;
const LAST_WORKOUT =
  /(?:last|latest|previous) (?:workout|session|training|time)|(?:اخر|احدث) (?:تمرين|مره)|(?:تمرين|مره) (?:اللي فات|الماضي|السابق)/;
