import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { Today } from '../today';
import type { Demand } from './demand';
import { type Dose, doseOf, doseSeconds, FEWEST_SETS } from './dose';
import type { Suitability } from './exercise-choice';
import { isBigLift, kindOf, mainMuscle } from './lift-kinds';
import type { MuscleNeed } from './muscle-needs';
import { isWished, nextMuscle } from './next-muscle';
import type { PlannedLift } from './planned-lift';

/** More exercises than these make a session long and shallow. */
const MINUTES_PER_EXERCISE = 7.5;
const FEWEST_EXERCISES = 5;
const MOST_SETS_OF_EXERCISE = 4;
const LIGHT_SHARE = 0.75;

/** Exercise after exercise for the muscle that needs it most, until the time is full, beside those already planned. */
export function fillSession(
  today: Today,
  demand: Demand,
  needs: readonly MuscleNeed[],
  suitability: Suitability,
  seconds: number,
  planned: readonly PlannedLift[] = [],
): PlannedLift[] {
  // Sets that are left out for a reason aren't made up for by more exercises.
  const isLight = demand.fewerSets > 0;
  const time = isLight ? seconds * LIGHT_SHARE : seconds;
  const picks: PlannedLift[] = [];
  const passed = new Set<MuscleId>();
  const mostExercises = Math.min(
    demand.formula.maxExercisesPerSession,
    Math.max(FEWEST_EXERCISES, Math.ceil(today.profile.durationMinutes / MINUTES_PER_EXERCISE)),
  );
  while (planned.length + picks.length < mostExercises) {
    const soFar = [...planned, ...picks];
    const need = nextMuscle(
      needs.filter(({ muscleId }) => !passed.has(muscleId)),
      soFar,
    );
    if (!need) break;
    const exercise = bestFor(need, today.lifts, soFar, suitability);
    const secondsLeft = time - secondsOfPicks(picks);
    const dose = exercise && fittingDose(doseOf(exercise, need, today, demand), exercise, secondsLeft);
    if (exercise && dose) picks.push({ exercise, dose, need });
    else passed.add(need.muscleId);
  }
  return isLight ? picks : withSpareTime(picks, time);
}

const secondsOfPicks = (picks: readonly PlannedLift[]): number =>
  picks.reduce((total, { dose, exercise }) => total + doseSeconds(dose, exercise), 0);

function bestFor(
  need: MuscleNeed,
  lifts: readonly ExerciseRecord[],
  picks: readonly PlannedLift[],
  suitability: Suitability,
): ExerciseRecord | undefined {
  const planned = picks.map(({ exercise }) => exercise);
  const plannedOf = (kind: string) => planned.filter((each) => kindOf(each) === kind).length;
  // A muscle that the user wants to bring up may have two small exercises of a kind.
  const mostOfKind = (exercise: ExerciseRecord) => (isWished(need) && !isBigLift(exercise) ? 2 : 1);
  const ranked = liftsFor(need.muscleId, lifts)
    .filter((exercise) => !planned.includes(exercise))
    .filter((exercise) => plannedOf(kindOf(exercise)) < mostOfKind(exercise))
    .map((exercise) => ({ exercise, points: suitability(exercise, planned) }))
    .filter(({ points }) => points > Number.NEGATIVE_INFINITY);
  return ranked.reduce((best, each) => (each.points > best.points ? each : best), ranked[0] ?? NOBODY)
    .exercise;
}

/** What is done for a muscle or, where the place has no such exercise, what trains it along with another. */
function liftsFor(muscleId: MuscleId, lifts: readonly ExerciseRecord[]): readonly ExerciseRecord[] {
  const own = lifts.filter((exercise) => mainMuscle(exercise) === muscleId);
  if (own.length > 0) return own;
  return lifts.filter(({ muscles }) =>
    muscles.some((muscle) => muscle.muscleId === muscleId && muscle.role === 'direct'),
  );
}

const NOBODY = { exercise: undefined, points: 0 };

/** The dose with as many of its sets as the time allows. */
function fittingDose(dose: Dose, exercise: ExerciseRecord, secondsLeft: number): Dose | undefined {
  for (let sets = dose.sets; sets >= Math.min(FEWEST_SETS, dose.sets); sets--) {
    if (doseSeconds({ ...dose, sets }, exercise) <= secondsLeft) return { ...dose, sets };
  }
  return undefined;
}

/** Time that is left goes to the big lifts, a set each, then to the others, then to the big lifts that had none. */
function withSpareTime(lifts: readonly PlannedLift[], seconds: number): PlannedLift[] {
  const rounds = [isBigLift, (exercise: ExerciseRecord) => !isBigLift(exercise), isBigLift];
  return rounds.reduce<PlannedLift[]>(
    (soFar, isInTurn) => withOneMoreSet(soFar, isInTurn, seconds - secondsOfPicks(soFar)),
    [...lifts],
  );
}

function withOneMoreSet(
  lifts: readonly PlannedLift[],
  isInTurn: (exercise: ExerciseRecord) => boolean,
  seconds: number,
): PlannedLift[] {
  let left = seconds;
  const fewestSets = Math.min(
    ...lifts.filter(({ exercise }) => isInTurn(exercise)).map(({ dose }) => dose.sets),
  );
  return lifts.map((lift) => {
    const { exercise, dose, need } = lift;
    const more = { ...dose, sets: dose.sets + 1 };
    const cost = doseSeconds(more, exercise) - doseSeconds(dose, exercise);
    const isFull = need.state !== 'fresh' || more.sets > MOST_SETS_OF_EXERCISE;
    const isAhead = dose.sets > fewestSets;
    if (!isInTurn(exercise) || isFull || isAhead || cost > left) return lift;
    left -= cost;
    return { ...lift, dose: more };
  });
}
