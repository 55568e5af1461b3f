import { groupBy, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { daysPassed } from '../../basics/days';
import { DAY_MS } from '../../basics/numbers';
import { showsStrength } from '../../load/one-rep-max';
import { STARTING_LIFT_MAX_AGE_DAYS, startingLiftReference } from '../../load/starting-lifts';
import { detrainingFactor, RETENTION_DAYS, resolveTrainingFormula } from '../../profile/formula';
import { progressionPolicy } from '../../profile/periodization';
import { mostMonthlyGain } from '../../profile/strength-growth';
import { setsSince } from '../../set-log/performed-sets';
import { rirOf } from '../../set-log/set-log';
import { setsOfExercise } from '../../set-log/sets-by-exercise';
import { setLoadKg } from './lifts';
import { rpePercent } from './rpe-chart';
import type { ResolvedPowerlifting } from './settings';
import { LIGHT_PHASE_SHARE, type LiftWork, workSets } from './work-sets';

/** Who is planned for, and what they have lifted. */
export type PlannedLifter = {
  readonly profile: TrainingProfile;
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly resolved: ResolvedPowerlifting;
};

/** The max of a lift, as the planned loads have come to it; 0 while none was done. */
export type PlannedMax = {
  /** With what the lifter may have gained since. */
  readonly dueKg: number;
  /** What is sure enough to be shown, and to choose attempts by. */
  readonly shownKg: number;
  /** Whether the lifter's own word says how much it is. */
  readonly isTold: boolean;
  /** Whether the reps of the lift itself fell short on some day. */
  readonly hasMissed: boolean;
  /** The days behind it, and whether each was as light as weeks to recover are. */
  readonly days: readonly { readonly atMs: number; readonly wasToRecover: boolean }[];
};

const HISTORY_DAYS = 84;
const DAYS_PER_MONTH = 30;
/** Longer sets say little about strength. */
const MOST_REPS = 12;
/** Ratings of more reps in reserve than these say no more than that it was easy. */
const TELLING_RIR = 4;
/** Who leaves so many more reps than planned takes the next plates, and as many again for each day before that was as easy. */
const EASY_RIR = 2;
const EASY_STEP_KG = 2.6;
const MOST_EASY_STEPS = 4;
/** Of the load: the second plates of a light bar would be far too much for one day. */
const MOST_EASY_RISE = 0.1;
/** Planned loads are rounded down to the plates, so that none stands for more than the max behind it. */
const SAME_LOAD = 1.01;
const PLATES_KG = 2.5;
/** The same reps are planned with a little more in the second week than in the first. */
const SAME_REPS = 1.02;
const STEADY_PACE = 0.5;
/** Nothing is planned that is further beyond what was done. */
const MOST_UNPROVEN_GAIN = 0.07;
/** Who told of more strength than what they began with takes so much more each time that it has gone, up to what they told. */
const STEP_TO_TOLD_KG = 2.6;
/** Of the max; who does no more than that with a load which was planned from an entered one did all that went. */
const LEAST_OF_ENTERED = 0.9;
/** Who tells of no effort may have had less in reserve than planned. */
const UNTOLD_SHARE = 0.97;
/** With the hardest first: reps that fit several of them show the least. */
const WORK: readonly LiftWork[] = ['heavy', 'variation', 'light'];
/** What helps a lift is hardly ever done in its place; read as heavy work its loads would prove nothing, and never rise. */
const WORK_OF_HELPERS: readonly LiftWork[] = ['variation', 'heavy', 'light'];
/** The weeks of the phases that ask for different reps. */
const WEEKS = [
  { phase: 'base', week: 0 },
  { phase: 'base', week: 2 },
  { phase: 'strength', week: 0 },
  { phase: 'strength', week: 2 },
  { phase: 'peak', week: 0 },
  { phase: 'peak', week: 1 },
] as const;
type Week = (typeof WEEKS)[number];
const WEEK_OF_SINGLES: Week = { phase: 'peak', week: 1 };
/** The effort of sets for the technique, and of those in weeks to recover. */
const LIGHT_RPE = 6;
const TECHNIQUE_REPS = 4;
const FEWEST_LIGHT_REPS = 3;
const MOST_LIGHT_REPS = 5;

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

/** A max that the lifter tested or typed, from which plans go on until the reps fall short of it. */
export type KnownMax = { readonly kg: number; readonly atMs: number };

/** What the plans have come to after some days with a lift. */
type Planned = {
  readonly maxKg: number;
  /** Since when it stands, and may have become more; null where the lifter's own word says how much it is. */
  readonly sinceMs: number | null;
  /** Days in a row on which the reps fell short. */
  readonly misses: number;
  /** Days in a row that were far too easy. */
  readonly easyDays: number;
  /** Whether the reps ever fell short, which is more than what anybody has told before they began. */
  readonly hasMissed: boolean;
};

/**
 * The max for which the planned loads stand, as long as they are done. What the lifter tells of a day's effort moves it
 * half the way. While they tell nothing, they are taken to get stronger as people of their experience do: a bad day then
 * holds the load, and only several in a row take some of it away.
 */
export function plannedMax(exerciseId: string, lifter: PlannedLifter, entered?: KnownMax): PlannedMax {
  const { profile, now } = lifter;
  const policy = progressionPolicy(resolveTrainingFormula(profile, now));
  const pace = policy.requireComfortableEffort ? STEADY_PACE : policy.incrementMultiplier;
  const monthlyGain = pace * mostMonthlyGain(profile, now);
  const maxAt = (ms: number, { maxKg, sinceMs, misses }: Planned): number => {
    const months = sinceMs === null || misses > 0 ? 0 : (ms - sinceMs) / (DAYS_PER_MONTH * DAY_MS);
    return maxKg * (1 + Math.min(MOST_UNPROVEN_GAIN, monthlyGain * months));
  };

  const after = (before: Planned, day: LiftedDay): Planned => {
    const { atMs } = day;
    const dueKg = maxAt(atMs, before);
    const result = resultOf(day, dueKg, before, lifter, entered !== undefined);
    if (!result) return before;
    const { doneKg, toldKg, isEasy = false } = result;
    const easyDays = isEasy ? before.easyDays + 1 : 0;
    if (toldKg !== undefined) {
      const maxKg = dueKg > 0 ? (dueKg + toldKg) / 2 : toldKg;
      return { ...before, maxKg, sinceMs: null, misses: 0, easyDays };
    }
    if (doneKg === undefined) {
      const misses = before.misses + 1;
      return misses < policy.deloadAfterMissedSessions
        ? { ...before, misses, easyDays, hasMissed: true }
        : {
            maxKg: before.maxKg * (1 - policy.deloadFraction),
            sinceMs: atMs,
            misses: 0,
            easyDays,
            hasMissed: true,
          };
    }
    const isProof = doneKg * Math.max(SAME_LOAD, (day.kg + PLATES_KG) / day.kg) >= before.maxKg;
    if (!isProof) return { ...before, easyDays };
    const isNew = before.misses > 0 || before.sinceMs === null || doneKg > before.maxKg * SAME_LOAD;
    const sinceMs = isNew ? atMs : before.sinceMs;
    return { ...before, maxKg: Math.max(before.maxKg, doneKg), sinceMs, misses: 0, easyDays };
  };
  const startKg = entered?.kg ?? 0;
  let planned: Planned = { maxKg: startKg, sinceMs: null, misses: 0, easyDays: 0, hasMissed: false };
  let lastMs = Number.POSITIVE_INFINITY;
  const lifted = liftedDays(exerciseId, lifter).filter(({ atMs }) => !entered || atMs > entered.atMs);
  const days = lifted.map((day) => {
    planned = afterRest(planned, lastMs, day.atMs);
    lastMs = day.atMs;
    const wasToRecover = lightWorkOn(day, maxAt(day.atMs, planned), lifter) === 'recovery';
    planned = after(planned, day);
    return { atMs: day.atMs, wasToRecover };
  });
  const nowMs = Date.parse(now);
  planned = afterRest(planned, lastMs, nowMs);
  const isTold = planned.maxKg > 0 && planned.sinceMs === null;
  return {
    isTold,
    hasMissed: planned.hasMissed,
    dueKg: maxAt(nowMs, planned),
    shownKg: planned.maxKg * (isTold ? 1 : UNTOLD_SHARE),
    days,
  };
}

/** Time away takes some of the strength, and brings none. */
function afterRest(before: Planned, lastMs: number, atMs: number): Planned {
  const days = (atMs - lastMs) / DAY_MS;
  if (days <= RETENTION_DAYS) return before;
  const sinceMs = before.sinceMs === null ? null : atMs;
  return { ...before, maxKg: before.maxKg * detrainingFactor(days), sinceMs };
}

/** A day with an exercise, by the sets with its heaviest load. */
type LiftedDay = {
  readonly exerciseId: string;
  readonly atMs: number;
  readonly kg: number;
  /** The fewest of a set. */
  readonly reps: number;
  readonly first: SetEvent;
  /** Of that set and of those after it. */
  readonly repsFromThere: readonly number[];
};

function liftedDays(exerciseId: string, { events, now }: PlannedLifter): LiftedDay[] {
  const sinceMs = Date.parse(now) - HISTORY_DAYS * DAY_MS;
  const telling = setsSince(setsOfExercise(events, now, exerciseId), sinceMs).filter(
    (set) => showsStrength(set) && (set.reps ?? 0) <= MOST_REPS,
  );
  return [...groupBy(telling, ({ sessionId }) => sessionId).values()].flatMap((sets) => {
    const loads = sets.map((set) => setLoadKg(set) ?? 0);
    const kg = Math.max(...loads);
    const at = loads.indexOf(kg);
    const first = sets[at];
    if (!first || kg === 0) return [];
    const repsOf = (some: readonly SetEvent[]) => some.map(({ reps }) => reps ?? 0);
    return {
      exerciseId,
      atMs: Date.parse(sets[0]?.occurredAtUtc ?? ''),
      kg,
      reps: Math.min(...repsOf(sets.filter((_, place) => loads[place] === kg))),
      first,
      repsFromThere: repsOf(sets.slice(at)),
    };
  });
}

type DayResult = { readonly doneKg?: number; readonly toldKg?: number; readonly isEasy?: boolean };

/**
 * The max for which a day's load stood: as it was planned, undefined where the reps fell short, and by the effort of the
 * first set, where that tells something. A light day tells nothing, unless it shows more than was expected.
 */
function resultOf(
  day: LiftedDay,
  dueKg: number,
  { easyDays, hasMissed }: Planned,
  lifter: PlannedLifter,
  isEntered: boolean,
): DayResult | undefined {
  const { exerciseId, kg, reps, first, repsFromThere } = day;
  const { resolved } = lifter;
  const rir = rirOf(first);
  const isTold = rir !== null && rir <= TELLING_RIR;
  const wasLight = lightWorkOn(day, dueKg, lifter) !== undefined;
  if (wasLight && !isTold) return undefined;
  const week = weekLike(repsFromThere);
  const [done] = (isOwnLift(exerciseId, resolved) ? WORK : WORK_OF_HELPERS).flatMap((work) => {
    const [planned] = workSets(work, week);
    if (!planned || reps < planned.reps) return [];
    const maxKg = kg / shareOfMax(planned.reps, planned.rpe, resolved);
    // Too few reps of the heavy work may be enough for the light one, but not with that load.
    const isFirst = dueKg === 0 && work !== 'light';
    return work === 'heavy' || isFirst || maxKg <= dueKg * SAME_LOAD ? [{ planned, maxKg }] : [];
  });
  if (!done || (isEntered && done.maxKg < LEAST_OF_ENTERED * dueKg)) {
    // Who tells how hard the first set was tells by how much the load was too heavy; nothing but its reps speaks for an entered max.
    const isTelling = isEntered || (isTold && resolved.dosing === 'rpe');
    const shownKg = isTelling ? kg / rpePercent(first.reps ?? reps, isTold ? 10 - rir : 10) : dueKg;
    return shownKg < dueKg ? { toldKg: shownKg } : {};
  }
  const { planned, maxKg } = done;
  if (isTold) {
    const toldKg = (maxKg * rpePercent(planned.reps, planned.rpe)) / rpePercent(first.reps ?? reps, 10 - rir);
    // Nobody rates a light set to the rep: the next heavy day tells better whether the max has become less.
    return wasLight && toldKg < dueKg ? undefined : { toldKg };
  }
  const isAsDue = maxKg <= dueKg * SAME_REPS;
  // A single may have been all that went, as at a meet.
  const doneKg = planned.reps === 1 ? kg : isAsDue ? Math.min(maxKg, dueKg) : maxKg;
  const toldKg = rir === null && !hasMissed ? strengthTold(exerciseId, lifter) : 0;
  if (doneKg < toldKg) return { doneKg: Math.min(toldKg, doneKg * ((kg + STEP_TO_TOLD_KG) / kg)) };
  const isEasy = rir !== null && rir >= 10 - planned.rpe + EASY_RIR;
  const steps = Math.min(MOST_EASY_STEPS, 1 + easyDays, (MOST_EASY_RISE * kg) / EASY_STEP_KG);
  const stepKg = EASY_STEP_KG * Math.max(1, steps);
  return { doneKg: isEasy ? doneKg * ((kg + stepKg) / kg) : doneKg, isEasy };
}

/** The max behind the lifts that somebody told of before they began, of which the first loads keep some distance; 0 without any. */
function strengthTold(exerciseId: string, { profile, now }: PlannedLifter): number {
  const lift = (profile.startingLifts ?? []).find((each) => each.exerciseId === exerciseId);
  if (!lift || daysPassed(lift.recordedAtUtc, now) > STARTING_LIFT_MAX_AGE_DAYS) return 0;
  const { cappedKg, ageDays } = startingLiftReference(lift, {
    experience: profile.experience,
    bodyweightKg: null,
    now: lift.recordedAtUtc,
  });
  return UNTOLD_SHARE * cappedKg * detrainingFactor(ageDays);
}

/** What a day was for that was too light to show anything; undefined for real work. */
function lightWorkOn(
  { exerciseId, kg, reps }: LiftedDay,
  dueKg: number,
  { resolved }: PlannedLifter,
): 'recovery' | 'technique' | undefined {
  if (reps < FEWEST_LIGHT_REPS || reps > MOST_LIGHT_REPS) return undefined;
  const lightKg = SAME_LOAD * dueKg * shareOfMax(reps, LIGHT_RPE, resolved);
  if (kg <= lightKg * LIGHT_PHASE_SHARE) return 'recovery';
  const isPractice = reps === TECHNIQUE_REPS && isOwnLift(exerciseId, resolved);
  return isPractice && kg <= lightKg ? 'technique' : undefined;
}

const isOwnLift = (exerciseId: string, { competitionIds }: ResolvedPowerlifting): boolean =>
  Object.values(competitionIds).includes(exerciseId);

/**
 * The week whose sets a day's look most like. No calendar tells which one it was: the phases move with each meet that is
 * entered, put off or called off later.
 */
function weekLike(doneReps: readonly number[]): Week {
  // The sets after a single differ: the first attempt is practised with lighter ones than those of the peak.
  if (doneReps[0] === 1) return WEEK_OF_SINGLES;
  const unlike = (planned: readonly { readonly reps: number }[]) =>
    planned.reduce((sum, { reps }, at) => sum + Math.abs((doneReps[at] ?? reps) - reps), 0);
  const differences = WEEKS.map((week) =>
    Math.min(unlike(workSets('heavy', week)), unlike(workSets('variation', week))),
  );
  return WEEKS[differences.indexOf(Math.min(...differences))] ?? WEEKS[0];
}
