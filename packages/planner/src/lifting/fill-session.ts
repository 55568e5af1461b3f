import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { isBigLift, mainMuscle, olderAdult, worksSoreArea } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { type Dose, doseOf, doseSeconds, FEWEST_SETS } from './dose';
import type { Suitability } from './exercise-choice';
import { isWeighed, kindOf } from './lift-kinds';
import type { MuscleNeed } from './muscle-needs';
import { FOCUS_MUSCLES, nextMuscle } from './next-muscle';
import { isOutgrown } from './outgrown';
import { type PlannedLift, secondsOfPicks, setsPlanned } from './planned-lift';
import { type RoomInWeek, roomInWeek } from './room-in-week';
import { isShortSession, isVeryShortSession } from './short-sessions';
import { unprovenIds } from './too-heavy';
import { isTrial } from './trial';

/** More exercises than these make a session long and shallow. A second hour is there for longer rests and more sets. */
const MINUTES_PER_EXERCISE = 7.5;
const MINUTES_PER_LATE_EXERCISE = 25;
const FEWEST_EXERCISES = 5;
const usualExercises = (minutes: number): number => {
  const late = Math.max(0, minutes - 60);
  return Math.ceil((minutes - late) / MINUTES_PER_EXERCISE + late / MINUTES_PER_LATE_EXERCISE);
};
const MOST_SETS_OF_EXERCISE = 4;
/** Where it puts a sore area to work. */
export const MOST_SETS_OF_SORE = 3;
const LIGHT_SHARE = 0.75;
const POINTS_OF_EMPTY_WORK = -2.5;

/** With fewer exercises than these a session leaves out half of the body, or of its part. */
const FEWEST_OF_SESSION = { short: 3, usual: 4 };

/**
 * Exercise after exercise for the muscle that needs it most, beside those already planned, until the time is full or the
 * muscles have had their week; out of the exercises that are open.
 */
export function fillSession(
  ...[today, open, demand, needs, suitability, seconds, planned = []]: SessionToFill
): PlannedLift[] {
  const fill = (mostFirstSets: number) =>
    filledSession(mostFirstSets, today, open, demand, needs, suitability, seconds, planned);
  const { durationMinutes } = today.profile;
  // In the shortest sessions a second exercise is worth more than a third set.
  if (isVeryShortSession(durationMinutes)) return fill(FEWEST_SETS);
  const usual = fill(Number.POSITIVE_INFINITY);
  const fewest = FEWEST_OF_SESSION[isShortSession(durationMinutes) ? 'short' : 'usual'];
  if (planned.length + usual.length >= fewest) return usual;
  const wider = fill(FEWEST_SETS);
  return wider.length > usual.length ? wider : usual;
}

type SessionToFill = [
  today: Today,
  open: readonly ExerciseRecord[],
  demand: Demand,
  needs: readonly MuscleNeed[],
  suitability: Suitability,
  seconds: number,
  planned?: readonly PlannedLift[],
];

function filledSession(
  mostFirstSets: number,
  ...[today, open, demand, needs, suitability, seconds, planned = []]: SessionToFill
): PlannedLift[] {
  // Sets that are left out for a reason aren't made up for by more exercises.
  const isLight = demand.fewerSets > 0;
  const isForLess = isForFewer(today);
  const share = isLight ? LIGHT_SHARE : 1;
  const mostExercises = mostExercisesOf(today, demand);
  const time = seconds * Math.min(1, demand.volume) * share;
  const isFocusDay = needs.length <= FOCUS_MUSCLES;
  const isVeryShort = isVeryShortSession(today.profile.durationMinutes);
  const room = roomInWeek(today, planned, isFocusDay);
  const firstDose = (exercise: ExerciseRecord, need: MuscleNeed): Dose => {
    const dose = doseOf(exercise, need, today, demand);
    const most = unprovenIds(today.request).has(exercise.id) ? FEWEST_SETS : mostFirstSets;
    return { ...dose, sets: Math.min(most, dose.sets) };
  };
  const isPoor = (exercise: ExerciseRecord, beside: readonly PlannedLift[]) => {
    const planned = beside.map((each) => each.exercise);
    return suitability(exercise, planned) <= POINTS_OF_EMPTY_WORK;
  };
  /** Twenty easy reps without any weight are worth their time only for a muscle that does nothing else today. */
  const isEmptyWork = (exercise: ExerciseRecord, { muscleId }: MuscleNeed, soFar: readonly PlannedLift[]) =>
    !isWeighed(exercise) &&
    setsPlanned(muscleId, soFar) >= 1 &&
    (isOutgrown(exercise, today, demand) || isPoor(exercise, []));
  const picks: PlannedLift[] = [];
  let usualSets = 0;
  const fillFor = (isInTurn: (need: MuscleNeed) => boolean, mostOfKind = 1, mostOfBig = 1): void => {
    const passed = new Set<MuscleId>();
    while (planned.length + picks.length < mostExercises) {
      const soFar = [...planned, ...picks];
      const inTurn = needs.filter((need) => !passed.has(need.muscleId) && isInTurn(need));
      const need = nextMuscle(inTurn, soFar, isFocusDay, isVeryShort);
      if (!need) return;
      const hasRoom = (each: ExerciseRecord) => room(each, need, picks) >= FEWEST_SETS;
      const best = (lifts: readonly ExerciseRecord[]) =>
        bestOf(lifts.filter(hasRoom), soFar, suitability, need.isWished ? 2 : mostOfKind, mostOfBig);
      const own = best(liftsFor(need.muscleId, open));
      // After the hip thrust whoever wants more of their hips lunges, rather than thrust again.
      const isSpent = need.isWished && (!own || isPoor(own, soFar));
      const exercise = (isSpent && best(open.filter((each) => trains(each, need.muscleId)))) || own;
      if (exercise && isEmptyWork(exercise, need, soFar)) {
        passed.add(need.muscleId);
        continue;
      }
      const usual = exercise && firstDose(exercise, need);
      // Over the exercises their sets come to the program's share of the usual ones.
      const sharedSets = (sets: number) => Math.round(sets * demand.volume);
      const sets = Math.max(1, sharedSets(usualSets + (usual?.sets ?? 0)) - sharedSets(usualSets));
      const dose = usual && fittingDose({ ...usual, sets }, exercise, time - secondsOfPicks(picks));
      if (dose) {
        usualSets += usual.sets;
        const most = room(exercise, need, picks);
        picks.push({ exercise, dose: { ...dose, sets: Math.min(dose.sets, most) }, need });
      } else passed.add(need.muscleId);
    }
  };
  const isFull = ({ exercise, dose }: PlannedLift) =>
    worksSoreArea(exercise, today.profile) && dose.sets >= MOST_SETS_OF_SORE;
  const addMore = (isInTurn: (lift: PlannedLift) => boolean) =>
    addSets(
      picks,
      (lift) => isInTurn(lift) && !isTrial(lift.exercise, today, demand) && !isFull(lift),
      time,
      room,
    );
  const missingSets = ({ muscleId, doneSets, weeklySets }: MuscleNeed) =>
    weeklySets - doneSets - setsPlanned(muscleId, [...planned, ...picks]);
  const isUntrained = ({ muscleId }: MuscleNeed) => setsPlanned(muscleId, [...planned, ...picks]) === 0;
  fillFor((need) => isUntrained(need) || missingSets(need) >= 1);
  if (isVeryShort) fillFor(() => true);
  // Another set or even a second small exercise of a kind is better than a muscle that misses its sets.
  for (const isForBigLifts of isLight ? [] : [true, false]) {
    const isInTurn = ({ exercise, need }: PlannedLift) =>
      isBigLift(exercise) === isForBigLifts && missingSets(need) >= 1;
    addMore(isInTurn);
  }
  // Two raises for one shoulder are for who wants it to grow.
  const { experience, goal } = today.profile;
  const isForSize = planned.length === 0 && goal === 'hypertrophy' && experience !== 'beginner';
  if (isForSize) fillFor((need) => missingSets(need) >= 1, 2);
  fillFor(() => true);
  // A day for the back alone has time for a second row.
  if (isFocusDay && !isLight) fillFor(() => true, 2, 2);
  // Time that is left goes to the big lifts, a set each, then to the others, then to the big lifts that had none.
  for (const isForBigLifts of isLight || isForLess ? [] : [true, false, true]) {
    addMore(({ exercise }) => isBigLift(exercise) === isForBigLifts);
  }
  return picks;
}

/** How many exercises a session holds at the most. */
export function mostExercisesOf(today: Today, { fewerSets, formula }: Demand): number {
  const share = fewerSets > 0 ? LIGHT_SHARE : 1;
  return Math.min(
    isForFewer(today) ? MOST_EXERCISES_OF_NEW : formula.maxExercisesPerSession,
    Math.max(FEWEST_EXERCISES, usualExercises(today.profile.durationMinutes * share)),
  );
}

/** The first sessions of a beginner are for learning, whatever time they have: sore for a week, nobody comes back. */
const isNewToTraining = ({ profile, log }: Today): boolean =>
  profile.experience === 'beginner' &&
  new Set(log.filter(({ kind }) => kind === 'working').map(({ sessionId }) => sessionId)).size <
    FIRST_SESSIONS;
const FIRST_SESSIONS = 6;
const MOST_EXERCISES_OF_NEW = 6;

/** Nor does anybody recover from ever more work at seventy as at thirty: a walk does more with the time that is left. */
const isForFewer = (today: Today): boolean => isNewToTraining(today) || olderAdult(today.profile, today.now);

function bestOf(
  lifts: readonly ExerciseRecord[],
  picks: readonly PlannedLift[],
  suitability: Suitability,
  mostOfKind: number,
  mostOfBig: number,
): ExerciseRecord | undefined {
  const planned = picks.map(({ exercise }) => exercise);
  const isOpen = (exercise: ExerciseRecord) => {
    const alike = planned.filter((each) => kindOf(each) === kindOf(exercise));
    // After one kind of calf raise nobody needs another without any weights.
    const isLighter = alike.length > 0 && !isBigLift(exercise) && !isWeighed(exercise);
    return (
      !planned.includes(exercise) &&
      !isLighter &&
      alike.length < (isBigLift(exercise) ? mostOfBig : mostOfKind)
    );
  };
  const ranked = lifts
    .filter(isOpen)
    .map((exercise) => ({ exercise, points: suitability(exercise, planned) }))
    .filter(({ points }) => points > Number.NEGATIVE_INFINITY);
  return ranked.reduce((best, each) => (each.points > best.points ? each : best), ranked[0] ?? NOBODY)
    .exercise;
}

/** What is done for a muscle or, where the place has no such exercise, what trains it along with another. */
function liftsFor(muscleId: MuscleId, lifts: readonly ExerciseRecord[]): readonly ExerciseRecord[] {
  const own = lifts.filter((exercise) => mainMuscle(exercise) === muscleId);
  if (own.length > 0) return own;
  return lifts.filter((exercise) => trains(exercise, muscleId));
}

const trains = ({ muscles }: ExerciseRecord, muscleId: MuscleId): boolean =>
  muscles.some((muscle) => muscle.muscleId === muscleId && muscle.role === 'direct');

const NOBODY = { exercise: undefined, points: 0 };

/** The dose with as many of its sets as the time allows. */
function fittingDose(dose: Dose, exercise: ExerciseRecord, secondsLeft: number): Dose | undefined {
  for (let sets = dose.sets; sets >= Math.min(FEWEST_SETS, dose.sets); sets--) {
    if (doseSeconds({ ...dose, sets }, exercise) <= secondsLeft) return { ...dose, sets };
  }
  return undefined;
}

/** One more set for those in turn that have the fewest, as far as the time and the week go. */
function addSets(
  lifts: PlannedLift[],
  isInTurn: (lift: PlannedLift) => boolean,
  seconds: number,
  room: RoomInWeek,
): void {
  const inTurn = lifts.filter(isInTurn);
  const fewestSets = Math.min(...inTurn.map(({ dose }) => dose.sets));
  for (const lift of inTurn) {
    const { exercise, dose, need } = lift;
    const more = { ...dose, sets: dose.sets + 1 };
    const isFull =
      need.state !== 'fresh' || more.sets > MOST_SETS_OF_EXERCISE || room(exercise, need, lifts) < 1;
    const cost = doseSeconds(more, exercise) - doseSeconds(dose, exercise);
    if (isFull || dose.sets > fewestSets || secondsOfPicks(lifts) + cost > seconds) continue;
    lifts[lifts.indexOf(lift)] = { ...lift, dose: more };
  }
}
