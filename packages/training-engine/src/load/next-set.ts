import { round2 } from '../basics/numbers';
import { type RoundingDirection, stepOrUsualKg, wholeSteps } from './load-steps';
import { estimateOneRepMax, loadForReps, repsAtLoad } from './one-rep-max';

export type NextSetChange = {
  readonly loadKg: number;
  readonly reason: 'EASY_SET_HEAVIER_NEXT_SET' | 'MISSED_REPS_LIGHTER_NEXT_SET';
};

/** What the set just done and the next one say; loads in kg. */
export type NextSetQuestion = {
  readonly completed: { readonly loadKg: number; readonly reps: number; readonly rir: number | null };
  readonly planned: { readonly loadKg: number; readonly reps: number };
  readonly repRange: readonly [number, number];
  readonly incrementKg: number;
  readonly emptyImplementKg?: number | undefined;
  /** The load nearest to a wished one, or the next one that way, where the place has only certain ones. */
  readonly atHand?: ((loadKg: number, direction?: RoundingDirection) => number) | undefined;
  /** The load helps instead of resisting; it is never changed. */
  readonly assistance?: boolean | undefined;
};

const EASY_RIR = 3;
/** A coarser step has to leave the fewest reps of the range. */
const MOST_INCREASE = 0.1;
/** After one missed set the load stays rather than fall by more; the next set asks for fewer reps. */
const MOST_DROP = 0.2;
const FAR_TOO_FEW = 0.5;
const TOLERANCE = 1e-9;
/** Pounds are kept as hundredths of a kilogram, and 20 lb are a fifth less than 25. */
const KG_ROUNDING = 0.01;

/** How many reps a set may miss, or exceed the range by, before the next set's load changes. */
export function repTolerance(repTarget: number): number {
  if (repTarget <= 5) return 1;
  return repTarget <= 12 ? 2 : 3;
}

/**
 * Whether not even half of the reps went that were asked for, with as much left as planned: such a load leaves only sets of a few,
 * however far away a lighter one is.
 */
export const wasFarTooHeavy = (reps: number, asked: number): boolean => reps < FAR_TOO_FEW * asked;

/** What hardly went is left alone for so long, as long as it takes more than a small step. */
export const DAYS_TO_TRY_AGAIN = 42;

/** The lightest load that hardly went, where only lighter ones did; undefined where none was too heavy. */
export function tooHeavyKg(
  sets: readonly { readonly kg: number; readonly reps: number; readonly rir: number | null }[],
  asked: number,
): number | undefined {
  const hasFailed = (set: (typeof sets)[number]) => wasFarTooHeavy(set.reps + (set.rir ?? 0), asked);
  const wentKg = Math.max(0, ...sets.map((set) => (hasFailed(set) ? 0 : set.kg)));
  const failedKgs = sets.flatMap((set) => (set.kg > wentKg ? [set.kg] : []));
  return failedKgs.length > 0 ? Math.min(...failedKgs) : undefined;
}

/** The next set's load, one step heavier after an easy set or lighter after missed reps; null keeps it. */
export function autoregulateNextSet(question: NextSetQuestion): NextSetChange | null {
  const { completed, planned, repRange, assistance } = question;
  if (assistance || !(completed.loadKg > 0) || completed.loadKg !== planned.loadKg) return null;
  if (!Number.isInteger(completed.reps) || completed.reps < 1) return null;

  const repTarget = Math.max(1, planned.reps);
  const tolerance = repTolerance(repTarget);
  if (completed.reps < repTarget - tolerance) return lighter(question, repTarget);

  const wasEasy = completed.rir === null || completed.rir >= EASY_RIR;
  return wasEasy && completed.reps >= repRange[1] + tolerance ? heavier(question) : null;
}

function lighter(question: NextSetQuestion, repTarget: number): NextSetChange | null {
  const { completed, emptyImplementKg = 0 } = question;
  const { loadKg: liftedKg, reps, rir } = completed;
  const stepKg = stepOrUsualKg(question.incrementKg);
  const atHand = question.atHand ?? ((kg, direction) => inWholeSteps(kg, stepKg, direction));
  const fittingKg = atHand(loadForReps(estimateOneRepMax(liftedKg, reps, rir), repTarget, 1), 'down');
  const usualLeastKg = (1 - MOST_DROP) * liftedKg - KG_ROUNDING;
  const leastKg = wasFarTooHeavy(reps, repTarget)
    ? Math.min(usualLeastKg, atHand(liftedKg - KG_ROUNDING, 'down') - KG_ROUNDING)
    : usualLeastKg;
  const loadKg = Math.max(emptyImplementKg, fittingKg, atHand(leastKg, 'up'));
  if (fittingKg <= 0 || loadKg < leastKg || loadKg >= liftedKg - TOLERANCE) return null;
  return { loadKg: round2(loadKg), reason: 'MISSED_REPS_LIGHTER_NEXT_SET' };
}

const inWholeSteps = (kg: number, stepKg: number, direction?: RoundingDirection): number =>
  (direction === 'up' ? Math.ceil(kg / stepKg) : wholeSteps(kg, stepKg)) * stepKg;

function heavier(question: NextSetQuestion): NextSetChange | null {
  const { completed, repRange, atHand = asWished } = question;
  const loadKg = atHand(completed.loadKg + stepOrUsualKg(question.incrementKg));
  const ratio = loadKg / completed.loadKg;
  const isFar = ratio > 1 + MOST_INCREASE + TOLERANCE && repsAtLoad(ratio, completed.reps, 0) < repRange[0];
  if (ratio <= 1 || isFar) return null;
  return { loadKg: round2(loadKg), reason: 'EASY_SET_HEAVIER_NEXT_SET' };
}

const asWished = (loadKg: number): number => loadKg;
