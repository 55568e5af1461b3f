import { groupBy, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { DAY_MS } from '../../basics/numbers';
import { showsStrength } from '../../load/one-rep-max';
import { resolveTrainingFormula } from '../../profile/formula';
import { progressionPolicy } from '../../profile/periodization';
import { mostMonthlyGain } from '../../profile/strength-growth';
import { setsSince } from '../../set-log/performed-sets';
import { rirOf } from '../../set-log/set-log';
import { setsOfExercise } from '../../set-log/sets-by-exercise';
import { setLoadKg } from './lifts';
import { rpePercent } from './rpe-chart';
import type { ResolvedPowerlifting } from './settings';
import { isLightPhase, type PowerliftingBlock } from './training-block';
import { type LiftWork, workSets } from './work-sets';

/** Who is planned for, and what they have lifted. */
export type PlannedLifter = {
  readonly profile: TrainingProfile;
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly resolved: ResolvedPowerlifting;
  /** The phase to which a day belonged. */
  readonly blockOn: (instant: string) => PowerliftingBlock;
};

/** The max of a lift, as the planned loads have come to it; 0 while none was done. */
export type PlannedMax = {
  /** With what the lifter may have gained since. */
  readonly dueKg: number;
  /** What is sure enough to be shown, and to choose attempts by. */
  readonly shownKg: number;
};

const HISTORY_DAYS = 84;
const DAYS_PER_MONTH = 30;
/** Ratings of more reps in reserve than these say no more than that it was easy. */
const TELLING_RIR = 4;
/** Who leaves so many more reps than planned takes the next plates, and as many again for each day before that was as easy. */
const EASY_RIR = 2;
const EASY_STEP_KG = 2.6;
const MOST_EASY_STEPS = 4;
/** Planned loads are rounded down, so that none stands for more than the max behind it. */
const SAME_LOAD = 1.01;
const STEADY_PACE = 0.5;
/** Nothing is planned that is further beyond what was done. */
const MOST_UNPROVEN_GAIN = 0.07;
/** Who tells of no effort may have had less in reserve than planned. */
const UNTOLD_SHARE = 0.97;
/** With the hardest first: reps that fit several of them show the least. */
const WORK: readonly LiftWork[] = ['heavy', 'variation', 'light'];
/** What helps a lift is hardly ever done in its place; read as heavy work its loads would prove nothing, and never rise. */
const WORK_OF_HELPERS: readonly LiftWork[] = ['variation', 'heavy', 'light'];

/**
 * By effort the load follows from the max itself; by percent from the training max, of which the reps would be all
 * but the last two.
 */
export const shareOfMax = (
  reps: number,
  rpe: number,
  { dosing, trainingMaxPct }: Pick<ResolvedPowerlifting, 'dosing' | 'trainingMaxPct'>,
): number =>
  dosing === 'rpe' ? rpePercent(reps, rpe) : trainingMaxPct * rpePercent(reps, Math.min(10, rpe + 2));

/** What the plans have come to after some days with a lift. */
type Planned = {
  readonly maxKg: number;
  /** Since when it stands, and may have become more; null where the lifter's own word says how much it is. */
  readonly sinceMs: number | null;
  /** Days in a row on which the reps fell short. */
  readonly misses: number;
  /** Days in a row that were far too easy. */
  readonly easyDays: number;
};

/**
 * The max for which the planned loads stand, as long as they are done. What the lifter tells of a day's effort moves it
 * half the way. While they tell nothing, they are taken to get stronger as people of their experience do: a bad day then
 * holds the load, and only several in a row take some of it away.
 */
export function plannedMax(exerciseId: string, lifter: PlannedLifter): PlannedMax {
  const { profile, now } = lifter;
  const policy = progressionPolicy(resolveTrainingFormula(profile, now));
  const pace = policy.requireComfortableEffort ? STEADY_PACE : policy.incrementMultiplier;
  const monthlyGain = pace * mostMonthlyGain(profile, now);
  const maxAt = (ms: number, { maxKg, sinceMs, misses }: Planned): number => {
    const months = sinceMs === null || misses > 0 ? 0 : (ms - sinceMs) / (DAYS_PER_MONTH * DAY_MS);
    return maxKg * (1 + Math.min(MOST_UNPROVEN_GAIN, monthlyGain * months));
  };

  const after = (before: Planned, sets: readonly SetEvent[]): Planned => {
    const atMs = Date.parse(sets[0]?.occurredAtUtc ?? '');
    const dueKg = maxAt(atMs, before);
    const { doneKg, toldKg, isEasy = false } = resultOf(sets, dueKg, before.easyDays, lifter);
    const easyDays = isEasy ? before.easyDays + 1 : 0;
    if (toldKg !== undefined) {
      return { maxKg: dueKg > 0 ? (dueKg + toldKg) / 2 : toldKg, sinceMs: null, misses: 0, easyDays };
    }
    if (doneKg === undefined) {
      const misses = before.misses + 1;
      return misses < policy.deloadAfterMissedSessions
        ? { ...before, misses, easyDays }
        : { maxKg: before.maxKg * (1 - policy.deloadFraction), sinceMs: atMs, misses: 0, easyDays };
    }
    const isProof = doneKg * SAME_LOAD >= before.maxKg;
    if (!isProof) return { ...before, easyDays };
    const isNew = before.misses > 0 || before.sinceMs === null || doneKg > before.maxKg * SAME_LOAD;
    const sinceMs = isNew ? atMs : before.sinceMs;
    return { maxKg: Math.max(before.maxKg, doneKg), sinceMs, misses: 0, easyDays };
  };
  let planned: Planned = { maxKg: 0, sinceMs: null, misses: 0, easyDays: 0 };
  for (const sets of liftedDays(exerciseId, lifter)) planned = after(planned, sets);
  const isTold = planned.sinceMs === null;
  return {
    dueKg: maxAt(Date.parse(now), planned),
    shownKg: planned.maxKg * (isTold ? 1 : UNTOLD_SHARE),
  };
}

/** The sets of each day with an exercise, but for weeks to recover. */
function liftedDays(exerciseId: string, { events, now, blockOn }: PlannedLifter): readonly SetEvent[][] {
  const sinceMs = Date.parse(now) - HISTORY_DAYS * DAY_MS;
  const sets = setsSince(setsOfExercise(events, now, exerciseId), sinceMs).filter(
    (set) => showsStrength(set) && setLoadKg(set) !== undefined && !isLightPhase(blockOn(set.occurredAtUtc)),
  );
  return [...groupBy(sets, ({ sessionId }) => sessionId).values()];
}

/**
 * The max for which a day's load stood: as it was planned, undefined where the reps fell short, and by the effort of the
 * first set, where that tells something.
 */
function resultOf(
  sets: readonly SetEvent[],
  dueKg: number,
  easyDays: number,
  { resolved, blockOn }: PlannedLifter,
): { readonly doneKg?: number; readonly toldKg?: number; readonly isEasy?: boolean } {
  const kg = Math.max(...sets.map((set) => setLoadKg(set) ?? 0));
  const heaviest = sets.filter((set) => setLoadKg(set) === kg);
  const reps = Math.min(...heaviest.map((set) => set.reps ?? 0));
  const block = blockOn(sets[0]?.occurredAtUtc ?? '');
  const isOwnLift = Object.values(resolved.competitionIds).some((id) => id === sets[0]?.exerciseId);
  const [done] = (isOwnLift ? WORK : WORK_OF_HELPERS).flatMap((work) => {
    const [planned] = workSets(work, block);
    if (!planned || reps < planned.reps) return [];
    const maxKg = kg / shareOfMax(planned.reps, planned.rpe, resolved);
    // Too few reps of the heavy work may be enough for the light one, but not with that load.
    return work === 'heavy' || dueKg === 0 || maxKg <= dueKg * SAME_LOAD ? [{ planned, maxKg }] : [];
  });
  if (!done) return {};
  const { planned, maxKg } = done;
  const rir = heaviest[0] ? rirOf(heaviest[0]) : null;
  if (rir === null || rir > TELLING_RIR) {
    const isEasy = rir !== null && rir >= 10 - planned.rpe + EASY_RIR;
    const stepKg = EASY_STEP_KG * Math.min(MOST_EASY_STEPS, 1 + easyDays);
    return { doneKg: isEasy ? maxKg * ((kg + stepKg) / kg) : maxKg, isEasy };
  }
  const lighter = rpePercent(planned.reps, planned.rpe) / rpePercent(heaviest[0]?.reps ?? reps, 10 - rir);
  const toldKg = maxKg * lighter;
  // Nobody rates a set for the technique to the rep: the next heavy day tells better whether the max has become less.
  const [light] = workSets('light', block);
  const wasLight =
    light?.reps === reps && kg <= SAME_LOAD * dueKg * shareOfMax(light.reps, light.rpe, resolved);
  return wasLight && toldKg < dueKg ? { doneKg: maxKg } : { doneKg: maxKg, toldKg };
}
