import { round2 } from '../basics/numbers';
import { stepOrUsualKg, wholeSteps } from './load-steps';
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
  /** The load nearest to a wished one, where the place has only certain ones. */
  readonly atHand?: ((loadKg: number) => number) | undefined;
  /** The load helps instead of resisting; it is never changed. */
  readonly assistance?: boolean | undefined;
};

const EASY_RIR = 3;
/** A coarser step has to leave the fewest reps of the range. */
const MOST_INCREASE = 0.1;
/** After one missed set the load stays rather than fall by more; the next set asks for fewer reps. */
const MOST_DROP = 0.2;
/** With less of the reps than this a coarse step is the smaller evil: the load would leave only sets of a few. */
const FAR_TOO_FEW = 0.5;
const TOLERANCE = 1e-9;
/** Pounds are kept as hundredths of a kilogram, and 20 lb are a fifth less than 25. */
const KG_ROUNDING = 0.01;

/** How many reps a set may miss, or exceed the range by, before the next set's load changes. */
export function repTolerance(repTarget: number): number {
  if (repTarget <= 5) return 1;
  return repTarget <= 12 ? 2 : 3;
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
  const { completed, emptyImplementKg = 0, atHand = asWished } = question;
  const stepKg = stepOrUsualKg(question.incrementKg);
  const oneRepMaxKg = estimateOneRepMax(completed.loadKg, completed.reps, completed.rir);
  const fittingKg = loadForReps(oneRepMaxKg, repTarget, 1);
  const fittingSteps = wholeSteps(fittingKg, stepKg);
  if (fittingSteps < 1) return null;
  const usualLeastKg = (1 - MOST_DROP) * completed.loadKg - KG_ROUNDING;
  const isFarTooHeavy = completed.reps < FAR_TOO_FEW * repTarget;
  const leastKg = isFarTooHeavy
    ? Math.min(usualLeastKg, completed.loadKg - stepKg - KG_ROUNDING)
    : usualLeastKg;
  const steps = Math.max(fittingSteps, Math.ceil(leastKg / stepKg));
  const loadKg = atHand(Math.max(emptyImplementKg, steps * stepKg));
  if (loadKg < leastKg || loadKg >= completed.loadKg - TOLERANCE) return null;
  return { loadKg: round2(loadKg), reason: 'MISSED_REPS_LIGHTER_NEXT_SET' };
}

function heavier(question: NextSetQuestion): NextSetChange | null {
  const { completed, repRange, atHand = asWished } = question;
  const loadKg = atHand(completed.loadKg + stepOrUsualKg(question.incrementKg));
  const ratio = loadKg / completed.loadKg;
  const isFar = ratio > 1 + MOST_INCREASE + TOLERANCE && repsAtLoad(ratio, completed.reps, 0) < repRange[0];
  if (ratio <= 1 || isFar) return null;
  return { loadKg: round2(loadKg), reason: 'EASY_SET_HEAVIER_NEXT_SET' };
}

const asWished = (loadKg: number): number => loadKg;
