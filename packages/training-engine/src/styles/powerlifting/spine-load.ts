/*
 * Turns logged sets into a picture of how tired the spine is. Each set of a spine-loading movement
 * from the last seven days gets an intensity, then a dose that fades with time; the summed dose
 * becomes the readiness. The same pass notes which sets were heavy, for the day count and the
 * 48-hour flag.
 */
import type { SetEvent } from '@velmo/contracts';
import { POWERLIFTING_MOVEMENTS, type PowerliftingMovement } from '@velmo/exercise-catalog';
import { clamp, DAY_MS, HOUR_MS } from '../../basics/numbers';
import { setRpe } from '../../set-log/exposure';
import type { LiftEstimate } from './lift-estimates';
import { type PerLift, type QualifyingSet, qualifyingSets, setLoadKg } from './lifts';
import { rpePercent } from './rpe-chart';

/** How far the spine has recovered from the heavy lifts of the last week. */
export type AxialReadiness = {
  /** 0 to 100. */
  readonly readiness: number;
  readonly heavy48h: boolean;
  readonly heavyDays7: number;
  readonly lastHeavyAtUtc: string | undefined;
};

type Estimates = Partial<PerLift<Pick<LiftEstimate, 'e1rmKg'>>>;

/** Movements that load the spine less than this don't count. */
const LEAST_AXIAL = 0.3;
/**
 * Lighter movements still add to the dose but can't make a day heavy.
 */
const HEAVY_AXIAL = 0.8;
const HALF_LIFE_MS = 48 * HOUR_MS;

const SPINE_MOVEMENTS = Object.entries(POWERLIFTING_MOVEMENTS).filter(
  ([, { axial }]) => axial >= LEAST_AXIAL,
);

export function axialSummary(
  events: readonly SetEvent[],
  now: string,
  estimates: Estimates = {},
): AxialReadiness {
  const nowMs = Date.parse(now);
  const heavyDays = new Set<string>();
  // With no heavy set the time since the last one is infinite, so `heavy48h` comes out false.
  let lastHeavyMs = Number.NEGATIVE_INFINITY;
  let lastHeavyAtUtc: string | undefined;
  let dose = 0;
  for (const [exerciseId, movement] of SPINE_MOVEMENTS) {
    for (const set of qualifyingSets(events, [exerciseId], now)) {
      const doneMs = Date.parse(set.occurredAtUtc);
      if (nowMs - doneMs > 7 * DAY_MS) continue;
      const rpe = setRpe(set);
      const intensity = intensityOf(set, rpe, movement, estimates);
      // A dose of 1 counts as 0.5 after two days, lifting readiness from 78 to 88.
      dose += doseOf(set, rpe, movement, intensity) * 0.5 ** ((nowMs - doneMs) / HALF_LIFE_MS);
      if (movement.axial < HEAVY_AXIAL || !(intensity >= 0.85 || (rpe !== null && rpe >= 8.5))) continue;
      // Days are UTC dates, so several heavy sets on one date count once.
      heavyDays.add(set.occurredAtUtc.slice(0, 10));
      // Sets are walked movement by movement, not by time, so a later one in the loop may be
      // older.
      if (doneMs <= lastHeavyMs) continue;
      lastHeavyMs = doneMs;
      lastHeavyAtUtc = set.occurredAtUtc;
    }
  }
  return {
    readiness: Math.round(100 * Math.exp(-0.25 * dose)),
    heavy48h: nowMs - lastHeavyMs < 48 * HOUR_MS,
    heavyDays7: heavyDays.size,
    lastHeavyAtUtc,
  };
}

/** The load as a share of the movement's max, or a guess at it from the reps. */
function intensityOf(
  set: QualifyingSet,
  rpe: number | null,
  { lift, ratio }: PowerliftingMovement,
  estimates: Estimates,
): number {
  const loadKg = setLoadKg(set);
  // Zero, from a movement without a lift or a lift without an estimate, sends the set on to its
  // rating.
  const movementMaxKg = (lift ? (estimates[lift]?.e1rmKg ?? 0) : 0) * ratio;
  if (loadKg !== undefined && movementMaxKg > 0) return loadKg / movementMaxKg;
  if (rpe !== null) return rpePercent(set.reps, rpe);
  // The guess of 0.88 is above the 0.85 limit, so an unrated set of up to three reps counts as
  // heavy on a movement with enough axial load.
  return set.reps <= 3 ? 0.88 : 0.75;
}

/**
 * Five reps are the neutral point: a single gets the floor of 0.6, twelve reps the ceiling of 1.5.
 */
const doseOf = (
  { reps }: QualifyingSet,
  rpe: number | null,
  { axial }: PowerliftingMovement,
  intensity: number,
): number => axial * intensityFactor(intensity) * effortFactor(rpe) * clamp(Math.sqrt(reps / 5), 0.6, 1.5);

function intensityFactor(intensity: number): number {
  if (intensity < 0.7) return 0.6;
  if (intensity < 0.8) return 0.8;
  if (intensity < 0.875) return 1;
  return intensity < 0.95 ? 1.3 : 1.6;
}

function effortFactor(rpe: number | null): number {
  if (rpe === null) return 1;
  if (rpe <= 7) return 0.8;
  return rpe <= 8.5 ? 1 : 1.25;
}
