import {
  type LocalizedText,
  resolveTrainingStyle,
  type SetEvent,
  type TrainingExperience,
  type TrainingProfile,
} from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../../basics/catalog-index';
import { DAY_MS, median } from '../../basics/numbers';
import { type ReasonToken, token } from '../../basics/reason-token';
import type { TrainingFeedback } from '../../basics/session';
import { deloadWeekActive, olderAdult, RETENTION_DAYS, resolveTrainingFormula } from '../../profile/formula';
import { avoidedExercises } from '../../profile/program-adjustments';
import { setsSince } from '../../set-log/performed-sets';
import { effortBand, workingLift } from '../effort';
import { ownSets } from '../own-sets';
import {
  ASSESSMENT_DAYS,
  detectPerformancePlateau,
  isStandstill,
  type PerformanceContext,
  type PerformanceStatus,
} from '../strength/assessment';
import { DELOAD_SIGNALS, type DeloadFindings, type DeloadSignal } from './deload-findings';
import { deloadTexts } from './deload-texts';
import { effortDrift } from './effort-drift';
import { setsWithLighterLoads } from './lighter-loads';

/** Whether the user needs a lighter week, and why. */
export type DeloadAssessment = DeloadFindings & {
  readonly title: LocalizedText;
  readonly message: LocalizedText;
  readonly reasons: readonly ReasonToken[];
};

type Feedback = Pick<TrainingFeedback, 'poorSleepNights' | 'energy'>;
type HardWeeks = { readonly inARow: number; readonly trained: number };

/** Hard weeks before a lighter one is due. */
export const DELOAD_BLOCK_WEEKS: Readonly<Record<TrainingExperience, number>> = Object.freeze({
  beginner: 10,
  intermediate: 6,
  advanced: 5,
});
/** The most of them from the age of 60 on. */
export const DELOAD_BLOCK_WEEKS_OLDER = 6;
/** After a lighter week none is suggested for so long. */
export const DELOAD_COOLDOWN_DAYS = 21;

const WEEK_MS = 7 * DAY_MS;
/** The heaviest weeks before a meet, which end in very light ones. */
const MEET_WEEKS = 4;
const COUNTED_WEEKS = 16;
/** A run goes on beyond those that tell what is usual: the user may read elsewhere how long it is. */
const LONGEST_RUN_WEEKS = 52;
const FEWEST_TRAINED_WEEKS = 3;
const FEWEST_HARD_SETS = 6;

export function assessDeloadNeed({
  profile,
  events,
  catalog = EXERCISES,
  feedback,
  userId = profile.id,
  easySessionIds,
  plannedEffort,
  now,
}: {
  readonly profile: TrainingProfile;
  readonly events: readonly SetEvent[];
  readonly catalog?: readonly ExerciseRecord[] | undefined;
  /** Today's, if there is one. */
  readonly feedback?: Feedback | undefined;
  readonly userId?: string | undefined;
  /** The workouts that were planned to be easy. */
  readonly easySessionIds?: ReadonlySet<string> | undefined;
  readonly plannedEffort?: PerformanceContext['plannedEffort'];
  readonly now: string;
}): DeloadAssessment {
  const nothing = nothingFound(profile, now);
  const { deloadWeek } = profile;
  if (deloadWeek && deloadWeekActive(profile, now)) {
    return told({ ...nothing, level: 'active', activeUntilUtc: deloadWeek.endsAtUtc }, 'DELOAD_ACTIVE');
  }
  // The waves end in a lighter week of their own.
  const { periodization, defaultWave, mesocycleWeeks } = resolveTrainingFormula(profile, now);
  if (periodization === 'rirWave' || isNearMeet(profile, now)) return told(nothing, 'DELOAD_IN_WAVE');
  const sinceOwnMs = timeSince(deloadWeek?.endsAtUtc, now);
  if (sinceOwnMs < DELOAD_COOLDOWN_DAYS * DAY_MS) return told(nothing, 'DELOAD_COOLDOWN');

  const nowMs = Date.parse(now);
  const exercises = firstById(catalog);
  const sets = ownSets(events, userId, now);
  const easy = easyWeeks(sets, exercises, nowMs, easySessionIds);
  const sinceLighterMs = easy.areUsual ? Number.POSITIVE_INFINITY : easy.sinceMs;
  if (defaultWave && sinceLighterMs < (mesocycleWeeks + 1) * WEEK_MS) return told(nothing, 'DELOAD_IN_WAVE');
  if (sinceLighterMs < DELOAD_COOLDOWN_DAYS * DAY_MS) return told(nothing, 'DELOAD_COOLDOWN');
  const restedMs = Math.min(sinceOwnMs, easy.sinceMs);
  const weeks = countHardWeeks(sets, exercises, nowMs);
  const hardWeeks = Math.min(weeks.inARow, Math.floor(restedMs / WEEK_MS));
  if (weeks.trained < FEWEST_TRAINED_WEEKS)
    return told({ ...nothing, hardWeeks }, 'NOT_ENOUGH_COMPARABLE_DATA');

  // What is kept out, perhaps because it hurts, goes nowhere.
  const avoided = avoidedExercises(profile, now);
  const lifted = liftedLately(sets, exercises, nowMs).filter(({ exerciseId }) => !avoided.has(exerciseId));
  const statuses = statusesOf(lifted, { events: sets, now, easySessionIds, plannedEffort });
  const liftsThat = (way: PerformanceStatus) =>
    [...statuses].filter(([, status]) => status === way).map(([id]) => id);
  const found = {
    ...nothing,
    hardWeeks,
    driftExerciseIds: effortDrift(lifted, exercises, nowMs),
    declineExerciseIds: liftsThat('performanceDecline'),
    plateauExerciseIds: liftsThat('possiblePerformancePlateau'),
    risingExerciseIds: liftsThat('improving'),
  };
  const signals = signalsOf(found, feedback);
  const level = levelOf(signals, found.declineExerciseIds.length);
  if (level === 'none') return told({ ...found, signals }, 'DELOAD_NOT_NEEDED');
  return told(
    { ...found, signals, level },
    `DELOAD_${level.toUpperCase()}`,
    ...signals.map((signal) => `DELOAD_SIGNAL_${signal.toUpperCase()}`),
  );
}

function nothingFound(profile: TrainingProfile, now: string): DeloadFindings {
  const usualWeeks = DELOAD_BLOCK_WEEKS[profile.experience];
  return {
    level: 'none',
    hardWeeks: 0,
    blockWeeks: olderAdult(profile, now) ? Math.min(usualWeeks, DELOAD_BLOCK_WEEKS_OLDER) : usualWeeks,
    signals: [],
    driftExerciseIds: [],
    declineExerciseIds: [],
    plateauExerciseIds: [],
    risingExerciseIds: [],
    activeUntilUtc: null,
  };
}

const told = (findings: DeloadFindings, ...codes: readonly string[]): DeloadAssessment => ({
  ...findings,
  ...deloadTexts(findings),
  reasons: codes.map((code) => token(code)),
});

/** For ever, where there was no such moment yet. */
function timeSince(atUtc: string | undefined, now: string): number {
  const elapsedMs = atUtc === undefined ? Number.NaN : Date.parse(now) - Date.parse(atUtc);
  return elapsedMs >= 0 ? elapsedMs : Number.POSITIVE_INFINITY;
}

/** The weeks run back from now. Hard is one with at least half the user's usual sets. */
function countHardWeeks(
  sets: readonly SetEvent[],
  exercises: ReadonlyMap<string, ExerciseRecord>,
  nowMs: number,
): HardWeeks {
  const weeks: number[] = Array(LONGEST_RUN_WEEKS).fill(0);
  for (const set of setsSince(sets, nowMs - LONGEST_RUN_WEEKS * WEEK_MS + 1)) {
    const week = Math.floor((nowMs - Date.parse(set.occurredAtUtc)) / WEEK_MS);
    if (workingLift(set, exercises.get(set.exerciseId))) weeks[week] = (weeks[week] ?? 0) + 1;
  }
  const trained = weeks.slice(0, COUNTED_WEEKS).filter((count) => count > 0);
  const threshold = Math.max(FEWEST_HARD_SETS, trained.length > 0 ? median(trained) / 2 : 0);
  const firstEasy = weeks.findIndex((count) => count < threshold);
  return { inARow: firstEasy === -1 ? weeks.length : firstEasy, trained: trained.length };
}

type EasyWeeks = {
  /** For ever where there were none. */
  readonly sinceMs: number;
  /** Who always stops early takes no lighter week by that. */
  readonly areUsual: boolean;
};

/** The last seven days of which most sets were easy, as in the lighter weeks that plans bring by themselves. */
function easyWeeks(
  sets: readonly SetEvent[],
  exercises: ReadonlyMap<string, ExerciseRecord>,
  nowMs: number,
  easySessionIds?: ReadonlySet<string>,
): EasyWeeks {
  const days = Array.from({ length: 7 * LONGEST_RUN_WEEKS }, () => ({ sets: 0, easy: 0 }));
  const counted = setsSince(sets, nowMs - days.length * DAY_MS + 1);
  const lighter = setsWithLighterLoads(counted);
  for (const set of counted) {
    const day = days[Math.floor((nowMs - Date.parse(set.occurredAtUtc)) / DAY_MS)];
    if (!day || !workingLift(set, exercises.get(set.exerciseId))) continue;
    day.sets += 1;
    const isEasy = easySessionIds?.has(set.sessionId) || effortBand(set) === 'easy' || lighter.has(set);
    if (isEasy) day.easy += 1;
  }
  const areEasy = (some: typeof days) => {
    const count = (key: 'sets' | 'easy') => some.reduce((total, day) => total + day[key], 0);
    return count('sets') >= FEWEST_HARD_SETS && 2 * count('easy') > count('sets');
  };
  const daysAgo = days.findIndex(({ easy }, ago) => easy > 0 && areEasy(days.slice(ago, ago + 7)));
  return {
    sinceMs: daysAgo === -1 ? Number.POSITIVE_INFINITY : daysAgo * DAY_MS,
    areUsual: areEasy(days.slice(0, 7 * COUNTED_WEEKS)),
  };
}

/**
 * The hard sets of the last eight weeks, from the return on if there was a long break: who is weaker for want of
 * training gains nothing by a lighter week.
 */
function liftedLately(
  sets: readonly SetEvent[],
  exercises: ReadonlyMap<string, ExerciseRecord>,
  nowMs: number,
): readonly SetEvent[] {
  const lifted = setsSince(sets, nowMs - ASSESSMENT_DAYS * DAY_MS).filter((set) =>
    workingLift(set, exercises.get(set.exerciseId)),
  );
  const times = lifted.map(({ occurredAtUtc }) => Date.parse(occurredAtUtc));
  const isReturn = (atMs: number, place: number) =>
    atMs - (times[place - 1] ?? atMs) >= RETENTION_DAYS * DAY_MS;
  return lifted.slice(Math.max(0, times.findLastIndex(isReturn)));
}

/** How each exercise that was lifted lately is going. */
const statusesOf = (
  lifted: readonly SetEvent[],
  log: Omit<Parameters<typeof detectPerformancePlateau>[0], 'exercise'>,
): ReadonlyMap<string, PerformanceStatus> =>
  new Map(
    [...new Set(lifted.map(({ exerciseId }) => exerciseId))].map((id) => [
      id,
      detectPerformancePlateau({ ...log, exercise: { id }, sincePause: true }).status,
    ]),
  );

function signalsOf(found: DeloadFindings, feedback: Feedback | undefined): readonly DeloadSignal[] {
  const isPresent: Readonly<Record<DeloadSignal, boolean>> = {
    longBlock: found.hardWeeks >= found.blockWeeks,
    effortDrift: found.driftExerciseIds.length >= 2,
    performanceDecline: found.declineExerciseIds.length >= 1,
    manyPlateaus: isStandstill(found.plateauExerciseIds.length, found.risingExerciseIds.length),
    poorSleep: (feedback?.poorSleepNights ?? 0) >= 2,
    lowEnergy: feedback?.energy === 'low',
  };
  return DELOAD_SIGNALS.filter((signal) => isPresent[signal]);
}

/** A tired day alone never asks for a lighter week. */
function levelOf(signals: readonly DeloadSignal[], declines: number): 'none' | 'consider' | 'recommended' {
  const has = (signal: DeloadSignal) => signals.includes(signal);
  const performance =
    (has('effortDrift') ? 1 : 0) + (has('manyPlateaus') ? 0.5 : 0) + Math.min(1, declines * 0.5);
  const isTired = has('poorSleep') || has('lowEnergy');
  const isLong = has('longBlock');
  if (isLong && (performance >= 0.5 || isTired)) return 'recommended';
  if (performance >= 1.5 || (performance >= 1 && isTired)) return 'recommended';
  return isLong || performance >= 1 || (performance >= 0.5 && isTired) ? 'consider' : 'none';
}

/** Whether the plan trades sets for heavy singles, and then for rest, before a meet. */
export function isNearMeet(profile: TrainingProfile, now: string): boolean {
  const { meet } = profile.powerlifting ?? {};
  const aheadMs = Date.parse(meet?.dateUtc ?? '') - Date.parse(now);
  return resolveTrainingStyle(profile) === 'powerlifting' && aheadMs > 0 && aheadMs <= MEET_WEEKS * WEEK_MS;
}
