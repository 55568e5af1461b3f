import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { isBigLift, mainMuscle, olderAdult, TRUNK_MUSCLES, worksSoreArea } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { type Dose, doseOf, doseSeconds, FEWEST_SETS } from './dose';
import type { Suitability } from './exercise-choice';
import { isWeighed, kindOf } from './lift-kinds';
import { withMostReps } from './loaded-block';
import type { MuscleNeed } from './muscle-needs';
import { FOCUS_MUSCLES, hasHadOwn, isPillar, nextMuscle, owedToWeek, pillarsLeft } from './next-muscle';
import { isOutgrown } from './outgrown';
import { type PlannedLift, secondsOfPicks, setsPlanned } from './planned-lift';
import { type RoomInWeek, roomInWeek, timesAWeekOf } from './room-in-week';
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
/** Calves and the side of the shoulders have no second exercise for what they still lack. */
const MOST_SETS_OF_SMALL = 5;
/** Of what the days of a muscle would have if they shared alike: what one of them has missed, the next can make up for. */
const SHARE_OF_DAY = 1.25;
const HALF_A_SET = 0.5;
/** Where it puts a sore area to work, and for who does less of everything. */
export const MOST_SETS_OF_FEW = 3;
const LIGHT_SHARE = 0.75;
const POINTS_OF_EMPTY_WORK = -2.5;

/** With fewer exercises than these a session is none. */
const fewestExercisesOf = ({ profile }: Today): number => (isShortSession(profile.durationMinutes) ? 3 : 4);

/**
 * Exercise after exercise for the muscle that needs it most, beside those already planned, until the time is full or the
 * muscles have had their week; out of the exercises that are open.
 */
export function fillSession(
  ...[today, open, demand, needs, suitability, seconds, planned = []]: SessionToFill
): PlannedLift[] {
  const fill = (mostFirstSets: number, lifts = open) =>
    filledSession(mostFirstSets, today, lifts, demand, needs, suitability, seconds, planned);
  // In the shortest sessions a second exercise is worth more than a third set, and a third one more than one leg after the other.
  const isVeryShort = isVeryShortSession(today.profile.durationMinutes);
  const usual = fill(isVeryShort ? FEWEST_SETS : Number.POSITIVE_INFINITY);
  const isOnlyDay = timesAWeekOf(today)('abs') === 1;
  const owedBy = (picks: readonly PlannedLift[]) => owedToWeek(needs, [...planned, ...picks], isOnlyDay);
  const isThin = planned.length + usual.length < fewestExercisesOf(today);
  if (!isThin && (isVeryShort || owedBy(usual) === 0)) return usual;
  // Nor does anybody do a third set of one thing in place of a squat or a press.
  const wider = fill(FEWEST_SETS, isVeryShort ? onBothLegs(open) : open);
  return owedBy(wider) < owedBy(usual) || (isThin && wider.length > usual.length) ? wider : usual;
}

const onBothLegs = (lifts: readonly ExerciseRecord[]) =>
  lifts.filter(({ demands, unilateral }) => !unilateral || !demands.includes('legWork'));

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
  const timesAWeek = timesAWeekOf(today);
  const room = roomInWeek(today, planned, isFocusDay);
  const firstDose = (exercise: ExerciseRecord, need: MuscleNeed): Dose => {
    const dose = doseOf(exercise, need, today, demand);
    const most = unprovenIds(today.request).has(exercise.id) ? FEWEST_SETS : mostFirstSets;
    const more = Number(need.isWished && need.state === 'fresh' && !isLight);
    return { ...dose, sets: Math.min(most, dose.sets + more) };
  };
  const isPoor = (exercise: ExerciseRecord, beside: readonly PlannedLift[]) => {
    const planned = beside.map((each) => each.exercise);
    return suitability(exercise, planned) <= POINTS_OF_EMPTY_WORK;
  };
  /** Twenty easy reps are worth their time only for a muscle that does nothing else today. */
  const isEmptyWork = (exercise: ExerciseRecord, { muscleId }: MuscleNeed, soFar: readonly PlannedLift[]) =>
    setsPlanned(muscleId, soFar) >= 1 &&
    (isOutgrown(exercise, today, demand) || (!isWeighed(exercise) && isPoor(exercise, [])));
  const picks: PlannedLift[] = [];
  let usualSets = 0;
  /** Muscles whose exercise would take longer than there is time. */
  const squeezedOut = new Set<MuscleId>();
  /** Where a squat no longer fits, its time is for more sets of the others rather than for calves. */
  const isWorthTime = (muscleId: MuscleId, soFar: readonly PlannedLift[]) => {
    const owed = pillarsLeft(needs, soFar)
      .flat()
      .map((need) => need.muscleId);
    return !owed.some((id) => squeezedOut.has(id)) || [...owed, ...TRUNK_MUSCLES].includes(muscleId);
  };
  const fillFor = (isInTurn: (need: MuscleNeed) => boolean, mostOfKind = 1, mostOfBig = 1): void => {
    const passed = new Set<MuscleId>();
    while (planned.length + picks.length < mostExercises) {
      const soFar = [...planned, ...picks];
      const inTurn = needs.filter(
        (need) => !passed.has(need.muscleId) && isWorthTime(need.muscleId, soFar) && isInTurn(need),
      );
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
        const fitting = { ...dose, sets: Math.min(dose.sets, most) };
        // Long sets don't keep an exercise out, but what follows has less time.
        picks.push({ exercise, dose: withMostReps(exercise, fitting, today, demand), need });
      } else {
        passed.add(need.muscleId);
        if (usual) squeezedOut.add(need.muscleId);
      }
    }
  };
  const mostSets = ({ exercise, need: { muscleId } }: PlannedLift) => {
    if (isForLess || worksSoreArea(exercise, today.profile)) return MOST_SETS_OF_FEW;
    const isSmall = !isPillar(muscleId) && !TRUNK_MUSCLES.includes(muscleId);
    return isSmall ? MOST_SETS_OF_SMALL : MOST_SETS_OF_EXERCISE;
  };
  const addMore = (isInTurn: (lift: PlannedLift) => boolean) =>
    addSets(
      picks,
      (lift) => isInTurn(lift) && !isTrial(lift.exercise, today, demand) && lift.dose.sets < mostSets(lift),
      time,
      room,
    );
  /** What a muscle lacks of its week, as far as it is for today: the last day isn't to find everything done. */
  const missingSets = ({ muscleId, doneSets, weeklySets }: MuscleNeed) =>
    Math.min(weeklySets - doneSets, (SHARE_OF_DAY * weeklySets) / timesAWeek(muscleId)) -
    setsPlanned(muscleId, [...planned, ...picks]);
  const isLeftOut = (need: MuscleNeed) => {
    const soFar = [...planned, ...picks];
    return setsPlanned(need.muscleId, soFar) === 0 || !hasHadOwn(need, soFar);
  };
  // What a muscle still lacks after two exercises of its own is worth a third one only if that has its sets.
  const leastMissing = ({ muscleId }: MuscleNeed) =>
    picks.filter(({ exercise }) => mainMuscle(exercise) === muscleId).length < 2 ? 1 : FEWEST_SETS;
  fillFor((need) => isLeftOut(need) || missingSets(need) >= leastMissing(need));
  const isThin = () => planned.length + picks.length < fewestExercisesOf(today);
  fillFor(isThin);
  // Better a second row than a workout of two exercises.
  fillFor(isThin, 2, 2);
  if (isLight) return picks;
  // Time that is left goes to the main lifts, a set each, then to what the week still lacks. After that the session is over:
  // nobody needs an hour filled because they have one.
  addMore(({ exercise }) => isBigLift(exercise));
  let isMore = true;
  while (isMore) isMore = addMore(({ need }) => missingSets(need) > HALF_A_SET);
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
export const isForFewer = (today: Today): boolean =>
  isNewToTraining(today) || olderAdult(today.profile, today.now);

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

/** One more set for those in turn that have the fewest, as far as the time and the week go; whether there was one. */
function addSets(
  lifts: PlannedLift[],
  isInTurn: (lift: PlannedLift) => boolean,
  seconds: number,
  room: RoomInWeek,
): boolean {
  const withMore = ({ dose, ...lift }: PlannedLift): PlannedLift => ({
    ...lift,
    dose: { ...dose, sets: dose.sets + 1 },
  });
  const hasRoom = (lift: PlannedLift) => {
    const cost = secondsOfPicks([withMore(lift)]) - secondsOfPicks([lift]);
    return (
      lift.need.state === 'fresh' &&
      room(lift.exercise, lift.need, lifts) >= 1 &&
      secondsOfPicks(lifts) + cost <= seconds
    );
  };
  const inTurn = lifts.filter((lift) => isInTurn(lift) && hasRoom(lift));
  const fewestSets = Math.min(...inTurn.map(({ dose }) => dose.sets));
  for (const lift of inTurn) {
    if (lift.dose.sets === fewestSets && hasRoom(lift)) lifts[lifts.indexOf(lift)] = withMore(lift);
  }
  return inTurn.length > 0;
}
