import type { LoadSemantics } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { FREE_WEIGHT_STEP_KG, POUND_STEP_KG, stepOrUsualKg, wholeSteps } from './load-steps';

export type WarmupSet = { readonly loadKg: number; readonly reps: number };

/** The longest rest between two warm-up sets of an exercise. */
const RAMP_UP_REST_SECONDS = 45;
/** The longest rest between the last warm-up set of an exercise and its first work set. */
const RAMP_UP_TO_WORK_REST_SECONDS = 120;
/** Nobody needs it after a set with at most this share of the work sets' load. */
const LIGHT_SHARE = 0.75;
export const REST_AFTER_LIGHT_SET_SECONDS = 60;
/** To get in place, and to log the set. */
const SECONDS_AROUND_SET = 10;
const SECONDS_PER_REP = 3;

/** Lighter dumbbells need no warm-up: they are hardly heavier than those that would lead up to them. */
const MIN_DUMBBELL_WARMUP_KG = 8;

const RAMPED_LOADS: readonly LoadSemantics[] = [
  'barTotal',
  'perDumbbell',
  'machineStack',
  'plateLoadedPerSide',
];

/** Share of the working load and reps of each set, by the number of sets. */
const RAMPS: ReadonlyMap<number, readonly (readonly [share: number, reps: number])[]> = new Map([
  [1, [[0.5, 8]]],
  [
    2,
    [
      [0.4, 8],
      [0.7, 4],
    ],
  ],
  [
    3,
    [
      [0.4, 8],
      [0.6, 5],
      [0.8, 3],
    ],
  ],
]);

/** How many warm-up sets a lift deserves: the fewer its working reps, the more. */
export function smartWarmupCount(workingReps: number, isCompound: boolean): number {
  if (workingReps <= 5) return 3;
  if (workingReps <= 8) return isCompound ? 2 : 1;
  return workingReps <= 12 && isCompound ? 1 : 0;
}

/** What is hardly lighter is another working set. */
const MOST_OF_WORK = 0.95;
/** Pounds are kept as hundredths of a kilogram, and half of 40 lb are 20. */
const KG_ROUNDING = 0.01;

/** The sets that lead up to a working load, lightest first; none where the load is too light to need them. */
export function warmupSetsFor({
  count,
  workingLoadKg,
  exercise,
  incrementKg,
  emptyImplementKg = 0,
  unit = 'kg',
  atHand = (loadKg) => loadKg,
}: {
  readonly count: number;
  readonly workingLoadKg: number | null | undefined;
  readonly exercise: Pick<ExerciseRecord, 'loadSemantics'>;
  /** The load step of the user's equipment. */
  readonly incrementKg: number | undefined;
  readonly emptyImplementKg?: number | undefined;
  /** What the user loads in: in pounds the same plates and stacks go up by 5 and 10. */
  readonly unit?: 'kg' | 'lb' | undefined;
  /** The load nearest to a wished one that the place has. */
  readonly atHand?: (loadKg: number) => number;
}): WarmupSet[] {
  const ramp = RAMPS.get(Math.round(count)) ?? [];
  if (!workingLoadKg || !RAMPED_LOADS.includes(exercise.loadSemantics)) return [];
  const stepKg = stepOrUsualKg(incrementKg) * (unit === 'lb' ? POUND_STEP_KG / FREE_WEIGHT_STEP_KG : 1);
  const leastKg =
    exercise.loadSemantics === 'perDumbbell' ? MIN_DUMBBELL_WARMUP_KG : emptyImplementKg + 2 * stepKg;
  if (workingLoadKg < leastKg) return [];

  return ramp
    .map(([share, reps]) => {
      const loadKg = wholeSteps(workingLoadKg * share + KG_ROUNDING, stepKg) * stepKg;
      return { loadKg: Math.max(emptyImplementKg, loadKg), reps };
    })
    .filter(({ loadKg }) => loadKg > 0)
    .map(({ loadKg, reps }) => ({ loadKg: atHand(loadKg), reps }))
    .filter(
      ({ loadKg }, index, sets) =>
        loadKg < MOST_OF_WORK * workingLoadKg && loadKg > (sets[index - 1]?.loadKg ?? 0),
    );
}

/** How long to rest after a warm-up set at the longest, before another one or a work set with its load. */
export function restAfterWarmupSet(loadKg: number | null, next: 'warmup' | number | null): number {
  if (next === 'warmup') return RAMP_UP_REST_SECONDS;
  const isLight = loadKg !== null && next !== null && loadKg <= LIGHT_SHARE * next;
  return isLight ? REST_AFTER_LIGHT_SET_SECONDS : RAMP_UP_TO_WORK_REST_SECONDS;
}

/** How long the warm-up sets of an exercise take, with the rests after them. */
export const secondsOfWarmupSets = (
  sets: readonly WarmupSet[],
  restSeconds: number,
  workingLoadKg: number | null = null,
): number =>
  sets.reduce((total, { loadKg, reps }, place) => {
    const rest = restAfterWarmupSet(loadKg, place < sets.length - 1 ? 'warmup' : workingLoadKg);
    return total + SECONDS_AROUND_SET + SECONDS_PER_REP * reps + Math.min(restSeconds, rest);
  }, 0);
