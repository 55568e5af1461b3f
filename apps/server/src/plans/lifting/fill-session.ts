import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { Today } from '../today';
import type { Demand } from './demand';
import { type Dose, doseOf, doseSeconds } from './dose';
import type { Suitability } from './exercise-choice';
import { isBigLift, kindOf, mainMuscle } from './lift-kinds';
import type { MuscleNeed } from './muscle-needs';
import { nextMuscle } from './next-muscle';
import type { PlannedLift } from './planned-lift';

/** More exercises than these make a session long and shallow. */
const MINUTES_PER_EXERCISE = 7.5;
const FEWEST_EXERCISES = 5;
const MOST_SETS_OF_EXERCISE = 4;
/** An exercise isn't worth setting up for less, unless it was to be one set from the start. */
const FEWEST_SETS = 2;

/** Exercise after exercise for the muscle that needs it most, until the time is full. */
export function fillSession(
  today: Today,
  demand: Demand,
  needs: readonly MuscleNeed[],
  suitability: Suitability,
  seconds: number,
): PlannedLift[] {
  const picks: PlannedLift[] = [];
  const passed = new Set<MuscleId>();
  const mostExercises = Math.min(
    demand.formula.maxExercisesPerSession,
    Math.max(FEWEST_EXERCISES, Math.ceil(today.profile.durationMinutes / MINUTES_PER_EXERCISE)),
  );
  while (picks.length < mostExercises) {
    const need = nextMuscle(
      needs.filter(({ muscleId }) => !passed.has(muscleId)),
      picks,
    );
    if (!need) break;
    const exercise = bestFor(need.muscleId, today.lifts, picks, suitability);
    const secondsLeft = seconds - secondsOfPicks(picks);
    const dose = exercise && fittingDose(doseOf(exercise, need, today, demand), exercise, secondsLeft);
    if (exercise && dose) picks.push({ exercise, dose, need });
    else passed.add(need.muscleId);
  }
  return demand.fewerSets > 0 ? picks : withSpareTime(picks, seconds);
}

const secondsOfPicks = (picks: readonly PlannedLift[]): number =>
  picks.reduce((total, { dose, exercise }) => total + doseSeconds(dose, exercise), 0);

function bestFor(
  muscleId: MuscleId,
  lifts: readonly ExerciseRecord[],
  picks: readonly PlannedLift[],
  suitability: Suitability,
): ExerciseRecord | undefined {
  const planned = picks.map(({ exercise }) => exercise);
  const kinds = new Set(planned.map(kindOf));
  const ranked = lifts
    .filter((exercise) => mainMuscle(exercise) === muscleId && !kinds.has(kindOf(exercise)))
    .map((exercise) => ({ exercise, points: suitability(exercise, planned) }))
    .filter(({ points }) => points > Number.NEGATIVE_INFINITY);
  return ranked.reduce((best, each) => (each.points > best.points ? each : best), ranked[0] ?? NOBODY)
    .exercise;
}

const NOBODY = { exercise: undefined, points: 0 };

/** The dose with as many of its sets as the time allows. */
function fittingDose(dose: Dose, exercise: ExerciseRecord, secondsLeft: number): Dose | undefined {
  for (let sets = dose.sets; sets >= Math.min(FEWEST_SETS, dose.sets); sets--) {
    if (doseSeconds({ ...dose, sets }, exercise) <= secondsLeft) return { ...dose, sets };
  }
  return undefined;
}

/** Time that is left goes to the big lifts, a set each. */
function withSpareTime(picks: readonly PlannedLift[], seconds: number): PlannedLift[] {
  let left = seconds - secondsOfPicks(picks);
  return picks.map((pick) => {
    const more = { ...pick.dose, sets: pick.dose.sets + 1 };
    const cost = doseSeconds(more, pick.exercise) - doseSeconds(pick.dose, pick.exercise);
    if (
      !isBigLift(pick.exercise) ||
      pick.need.state !== 'fresh' ||
      more.sets > MOST_SETS_OF_EXERCISE ||
      cost > left
    )
      return pick;
    left -= cost;
    return { ...pick, dose: more };
  });
}
