import { groupBy, MS_PER_DAY, type PowerliftingLift, type SetEvent } from '@velmo/contracts';
import {
  dailyBest,
  mostMonthlyGain,
  planningFromDays,
  progressionPolicy,
  type ResolvedPowerlifting,
  rpePercent,
  setLoadKg,
  setRir,
  setsOfExercise,
  setsSince,
  showsStrength,
} from '@velmo/training-engine';
import type { Today } from '../today';
import type { ChosenLift } from './lift-choice';
import type { Lifter } from './lifter';
import type { LiftPart } from './lifting-days';
import { workSets } from './work-sets';

const HISTORY_DAYS = 84;
const DAYS_PER_MONTH = 30;
/** Ratings of more reps in reserve than these say no more than that it was easy. */
const TELLING_RIR = 4;
/** Planned loads are rounded down, so that none stands for more than the max behind it. */
const SAME_LOAD = 1.01;
const STEADY_PACE = 0.5;
/** Nothing is planned that is further beyond what was done. */
const MOST_UNPROVEN_GAIN = 0.07;
/** With the hardest first: reps that fit several of them show the least. */
const WORK: readonly LiftPart['work'][] = ['heavy', 'variation', 'light'];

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

/**
 * The max from which the loads of a lift are written. Planned sets leave something in reserve: what the log alone shows is
 * less than the lifter can do, and would make each load lighter than the one before.
 */
export function maxToPlanWith(
  lift: PowerliftingLift,
  { exercise, ratio }: Pick<ChosenLift, 'exercise' | 'ratio'>,
  today: Today,
  lifter: Lifter,
): number | undefined {
  const ownKg = ratio === 1 ? undefined : ownMax(exercise.id, today, lifter);
  const { e1rmKg, source } = lifter.estimates[lift];
  if (ownKg || e1rmKg === undefined) return ownKg;
  const behindPlansKg =
    source === 'history' ? maxBehindPlans(lifter.resolved.competitionIds[lift], today, lifter) : 0;
  return ratio * Math.max(e1rmKg, behindPlansKg);
}

/** Of an exercise that helps a lift; undefined until it was done. */
function ownMax(exerciseId: string, today: Today, lifter: Lifter): number | undefined {
  const nowMs = Date.parse(today.now);
  const { beginner } = lifter.resolved;
  const days = dailyBest(today.log, new Set([exerciseId]), nowMs, beginner, HISTORY_DAYS);
  const shownKg = planningFromDays(days, nowMs);
  return shownKg && Math.max(shownKg, maxBehindPlans(exerciseId, today, lifter));
}

/** What the plans have come to after some days with a lift. */
type Planned = {
  readonly maxKg: number;
  /** Since when it stands, and may have become more; null where the lifter's own word says how much it is. */
  readonly sinceMs: number | null;
  /** Days in a row on which the reps fell short. */
  readonly misses: number;
};

/**
 * The max for which the planned loads stand, as long as they are done. What the lifter tells of a day's effort moves it
 * half the way. While they tell nothing, they are taken to get stronger as people of their experience do: a bad day then
 * holds the load, and only several in a row take some of it away.
 */
function maxBehindPlans(exerciseId: string, today: Today, lifter: Lifter): number {
  const policy = progressionPolicy(lifter.demand.formula);
  const pace = policy.requireComfortableEffort ? STEADY_PACE : policy.incrementMultiplier;
  const monthlyGain = pace * mostMonthlyGain(today.profile, today.now);
  const maxAt = (ms: number, { maxKg, sinceMs, misses }: Planned): number => {
    const months = sinceMs === null || misses > 0 ? 0 : (ms - sinceMs) / (DAYS_PER_MONTH * MS_PER_DAY);
    return maxKg * (1 + Math.min(MOST_UNPROVEN_GAIN, monthlyGain * months));
  };

  const after = (before: Planned, sets: readonly SetEvent[]): Planned => {
    const atMs = Date.parse(sets[0]?.occurredAtUtc ?? '');
    const dueKg = maxAt(atMs, before);
    const { doneKg, toldKg } = resultOf(sets, dueKg, lifter);
    if (toldKg !== undefined) {
      return { maxKg: dueKg > 0 ? (dueKg + toldKg) / 2 : toldKg, sinceMs: null, misses: 0 };
    }
    if (doneKg === undefined) {
      const misses = before.misses + 1;
      return misses < policy.deloadAfterMissedSessions
        ? { ...before, misses }
        : { maxKg: before.maxKg * (1 - policy.deloadFraction), sinceMs: atMs, misses: 0 };
    }
    const isProof = doneKg * SAME_LOAD >= before.maxKg;
    if (!isProof) return before;
    const isNew = before.misses > 0 || before.sinceMs === null || doneKg > before.maxKg * SAME_LOAD;
    return { maxKg: Math.max(before.maxKg, doneKg), sinceMs: isNew ? atMs : before.sinceMs, misses: 0 };
  };
  let planned: Planned = { maxKg: 0, sinceMs: null, misses: 0 };
  for (const sets of liftedDays(exerciseId, today, lifter)) planned = after(planned, sets);
  return maxAt(Date.parse(today.now), planned);
}

/** The sets of each day with an exercise, but for weeks to recover. */
function liftedDays(exerciseId: string, { log, now }: Today, { demand }: Lifter): readonly SetEvent[][] {
  const sinceMs = Date.parse(now) - HISTORY_DAYS * MS_PER_DAY;
  const sets = setsSince(setsOfExercise(log, now, exerciseId), sinceMs).filter(
    (set) => showsStrength(set) && setLoadKg(set) !== undefined && !demand.isLightOn(set.occurredAtUtc),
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
  { resolved, blockOn }: Lifter,
): { readonly doneKg?: number; readonly toldKg?: number } {
  const kg = Math.max(...sets.map((set) => setLoadKg(set) ?? 0));
  const heaviest = sets.filter((set) => setLoadKg(set) === kg);
  const reps = Math.min(...heaviest.map((set) => set.reps ?? 0));
  const block = blockOn(sets[0]?.occurredAtUtc ?? '');
  const [done] = WORK.flatMap((work) => {
    const [planned] = workSets(work, block);
    if (!planned || reps < planned.reps) return [];
    const maxKg = kg / shareOfMax(planned.reps, planned.rpe, resolved);
    // Too few reps of the heavy work may be enough for the light one, but not with that load.
    return work === 'heavy' || dueKg === 0 || maxKg <= dueKg * SAME_LOAD ? [{ planned, maxKg }] : [];
  });
  if (!done) return {};
  const { planned, maxKg } = done;
  const rir = heaviest[0] ? setRir(heaviest[0]) : null;
  if (rir === null || rir > TELLING_RIR) return { doneKg: maxKg };
  const lighter = rpePercent(planned.reps, planned.rpe) / rpePercent(heaviest[0]?.reps ?? reps, 10 - rir);
  return { doneKg: maxKg, toldKg: maxKg * lighter };
}
