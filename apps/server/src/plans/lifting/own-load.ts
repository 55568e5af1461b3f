import { groupBy, MS_PER_DAY } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  bestEstimatedOneRepMax,
  comparableExerciseHistory,
  detrainingFactor,
  FREE_WEIGHT_STEP_KG,
  loadForReps,
  loadToKg,
  plannedLoadStepKg,
  roundPlannedLoadKg,
} from '@velmo/training-engine';
import type { Today } from '../today';
import type { Dose } from './dose';

/** What the user's log says about the next load of an exercise. */
export type OwnLoad = {
  readonly kg: number;
  readonly repRange: [number, number];
  readonly code: string;
  /** The set that it rests on. */
  readonly lastKg: number;
  readonly lastReps: number;
};

/** After so many days the first session back starts lighter. */
const BREAK_DAYS = 21;
/** A load that rises by more than this waits for some extra reps. */
const MOST_RISE = 0.1;
const EXTRA_REPS = 4;
const HEAVY_KG = 50;
const MOST_REPS = 20;

type LastSession = { readonly kg: number; readonly reps: number; readonly daysAgo: number };

/** Load by load and rep by rep: more weight once every set reached the top of the range. */
export function ownLoad(exercise: ExerciseRecord, dose: Dose, today: Today): OwnLoad | null {
  const last = lastSession(exercise, today);
  if (!last) return null;
  const [low, high] = dose.repRange;
  const next = (kg: number, code: string, repRange: [number, number] = [low, high]): OwnLoad => ({
    kg,
    repRange,
    code,
    lastKg: last.kg,
    lastReps: last.reps,
  });

  if (last.daysAgo > BREAK_DAYS) {
    const kg = last.kg * detrainingFactor(last.daysAgo) * 0.95;
    return next(rounded(kg, exercise, today, easierDirection(exercise)), 'LOAD_REDUCED_AFTER_BREAK');
  }
  const isOtherRange = last.reps < low || last.reps > MOST_REPS;
  const estimated = isOtherRange ? loadFromStrength(exercise, dose, today) : null;
  if (estimated !== null) return next(estimated, 'LOAD_FROM_OWN_HISTORY');
  if (last.reps < high) return next(last.kg, 'LOAD_HELD_FOR_REP_PROGRESSION');

  const harderKg = oneStepHarder(last.kg, exercise, today);
  if (harderKg === last.kg) {
    // The place has nothing heavier, which leaves more reps and then a harder exercise.
    return last.reps < MOST_REPS
      ? next(last.kg, 'REPS_EXTENDED_SMALL_STEPS', [high, MOST_REPS])
      : next(last.kg, 'TRY_HARDER_VARIATION', [high, MOST_REPS]);
  }
  const isBigStep = Math.abs(harderKg - last.kg) > last.kg * MOST_RISE;
  if (!isBigStep) return next(harderKg, 'LOAD_FROM_OWN_HISTORY');
  return last.reps >= high + EXTRA_REPS
    ? next(harderKg, 'LOAD_STEP_AFTER_EXTRA_REPS')
    : next(last.kg, 'REPS_EXTENDED_SMALL_STEPS', [low, high + EXTRA_REPS]);
}

/** The heaviest load of the last session that had the exercise, with the fewest reps done at it. */
function lastSession(exercise: ExerciseRecord, { request, now }: Today): LastSession | null {
  const history = comparableExerciseHistory({
    events: request.events,
    now: request.now,
    exercise,
    userId: request.profile.id,
  });
  const sessions = [...groupBy(history, ({ sessionId }) => sessionId).values()];
  const sets = (sessions.at(-1) ?? []).flatMap((set) => {
    const kg = loadToKg(set.load);
    return kg !== null && kg > 0 && set.reps !== null ? [{ kg, reps: set.reps, set }] : [];
  });
  const [first, ...others] = sets;
  if (!first) return null;
  const kg = others.reduce(
    (hardest, each) => (isHarder(exercise, each.kg, hardest) ? each.kg : hardest),
    first.kg,
  );
  return {
    kg,
    reps: Math.min(...sets.filter((each) => each.kg === kg).map(({ reps }) => reps)),
    daysAgo: (Date.parse(now) - Date.parse(first.set.occurredAtUtc)) / MS_PER_DAY,
  };
}

/** For reps that the last session says nothing about. */
function loadFromStrength(exercise: ExerciseRecord, dose: Dose, today: Today): number | null {
  if (exercise.loadSemantics === 'addedToBodyweight') return null;
  const best = bestEstimatedOneRepMax({
    events: today.request.events,
    now: today.request.now,
    exerciseId: exercise.id,
  });
  if (!best) return null;
  return rounded(loadForReps(best.kg, dose.repRange[0], dose.targetRir), exercise, today, 'down');
}

const isAssisted = ({ loadSemantics }: ExerciseRecord): boolean => loadSemantics === 'assistance';

/** Help makes an exercise easier: less of it is more work. */
const isHarder = (exercise: ExerciseRecord, kg: number, than: number): boolean =>
  isAssisted(exercise) ? kg < than : kg > than;

const easierDirection = (exercise: ExerciseRecord) => (isAssisted(exercise) ? 'up' : 'down');

function oneStepHarder(kg: number, exercise: ExerciseRecord, today: Today): number {
  const stepKg = plannedLoadStepKg(exercise, today.equipment);
  if (isAssisted(exercise)) return Math.max(stepKg, rounded(kg - stepKg, exercise, today, 'down'));
  // Small plates would let a heavy bar grow by next to nothing.
  const leastKg = kg >= HEAVY_KG ? Math.max(stepKg, FREE_WEIGHT_STEP_KG) : stepKg;
  const harderKg = rounded(kg + leastKg, exercise, today, 'down');
  return harderKg > kg ? harderKg : Math.max(kg, rounded(kg + 0.01, exercise, today, 'up'));
}

const rounded = (kg: number, exercise: ExerciseRecord, today: Today, direction: 'up' | 'down'): number =>
  roundPlannedLoadKg(kg, exercise, today.equipment, direction);
