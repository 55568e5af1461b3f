import {
  dayOrUtcDay,
  type LocalizedText,
  type SetEvent,
  shiftDate,
  type TrainingFormula,
  type TrainingProfile,
  weekdayOf,
} from '@velmo/contracts';
import { DAY_MS, median, WEEK_MS } from '../../basics/numbers';
import { spreadWeekdays } from '../../basics/weekdays';
import { activeCareMode } from '../../care/active-care-mode';
import { deloadWeekActive, olderAdult, savedFormula } from '../../profile/formula';
import { liftingDays } from '../../profile/lifting-days';
import { activeProgramAdjustments } from '../../profile/program-adjustments';
import { performedSets, setsSince } from '../../set-log/performed-sets';
import { BREAK_DAYS, holidaysSince, returnWeeks, weekStartMs } from '../regularity/holidays';
import { type PerformanceContext, tellsStrength } from '../strength/assessment';
import { tellsOfNow, workoutTimes } from '../strength/evidence';
import { RECALIBRATION_TEXTS } from './recalibration-texts';

/** A finished workout against its plan. */
export type RecalibrationSession = {
  /** "lift" when it held lifting work, as it does where nothing is said. */
  readonly kind?: string | undefined;
  readonly startedAtUtc: string;
  /** Moved by the pauses, so that they don't count. */
  readonly finishedAtUtc: string | null;
  readonly plannedSeconds: number | null;
  /** The length that the user had chosen, without what comes on top. */
  readonly chosenMinutes?: number | undefined;
  readonly plannedExercises: number;
  readonly completedExercises: number;
};

/** A change that brings the plan closer to what the user does. */
export type RecalibrationProposal = {
  readonly kind: 'comeback' | 'fewerDays' | 'shorterSessions' | 'fasterProgression' | 'gentlerProgression';
  readonly formulaPatch?: TrainingFormula;
  readonly profilePatch?: Partial<
    Pick<TrainingProfile, 'scheduledWeekdays' | 'daysPerWeek' | 'durationMinutes'>
  >;
  readonly untilUtc?: string;
  readonly message: LocalizedText;
};

type PlanProfile = Pick<
  TrainingProfile,
  | 'goal'
  | 'style'
  | 'scheduledWeekdays'
  | 'restDays'
  | 'timezone'
  | 'weekStarts'
  | 'durationMinutes'
  | 'experience'
  | 'birthYear'
  | 'trainingFormula'
  | 'deloadWeek'
  | 'careMode'
  | 'programAdjustments'
>;

type Question = {
  readonly profile: PlanProfile;
  readonly sessions: readonly RecalibrationSession[];
  readonly events: readonly SetEvent[];
  /** The reps in reserve that the plan asks for. */
  readonly targetRir?: number | undefined;
  readonly plannedEffort?: PerformanceContext['plannedEffort'];
  /** Kinds that the user has waved off; a comeback is proposed all the same. */
  readonly dismissed?: readonly string[] | undefined;
  /** What nobody has asked for is to hold for a week, and not to come and go with each workout. */
  readonly isUnasked?: boolean | undefined;
  readonly now: string;
};

type FinishedLift = {
  readonly session: RecalibrationSession;
  readonly startMs: number;
  readonly seconds: number;
};

const COMPARED_WEEKS = 4;
const TIMED_SESSIONS = 5;
const LONG_RATIO = 1.2;
const EARLY_RATIO = 0.7;
/** One that was made much shorter, as for a day of fasting, says nothing about the usual length. */
const SHORTEST_PLAN_RATIO = 0.8;
const SHORTEST_MINUTES = 15;
const EFFORT_DAYS = 14;
const FEWEST_EFFORTS = 8;

/** What to change in the plan, at most once of each kind; nothing that is so already. */
export function planRecalibration(question: Question): RecalibrationProposal[] {
  const { sessions, now, dismissed = [] } = question;
  const lifts = finishedLifts(sessions, Date.parse(now));
  const others = [
    ...fewerDays(question, lifts),
    ...shorterSessions(question, lifts),
    ...otherPace(question, lifts),
  ].filter(({ kind }) => !dismissed.includes(kind));
  return [...comeback(question, lifts), ...others];
}

/** In the order in which they were started. */
const finishedLifts = (sessions: readonly RecalibrationSession[], nowMs: number): readonly FinishedLift[] =>
  sessions
    .flatMap((session) => {
      const startMs = Date.parse(session.startedAtUtc);
      const seconds = (Date.parse(session.finishedAtUtc ?? '') - startMs) / 1000;
      const counts = (session.kind ?? 'lift') === 'lift' && startMs <= nowMs && !Number.isNaN(seconds);
      return counts ? [{ session, startMs, seconds }] : [];
    })
    .sort((a, b) => a.startMs - b.startMs);

function daysOff(lifts: readonly FinishedLift[], now: string): number {
  const last = lifts.at(-1);
  return last ? (Date.parse(now) - last.startMs) / DAY_MS : Number.POSITIVE_INFINITY;
}

/** Not while a lighter week runs already. */
function comeback(
  { profile, now, targetRir = 2 }: Question,
  lifts: readonly FinishedLift[],
): readonly RecalibrationProposal[] {
  const days = daysOff(lifts, now);
  if (days < BREAK_DAYS || lifts.length === 0 || deloadWeekActive(profile, now)) return [];
  return [
    {
      kind: 'comeback',
      formulaPatch: { weeklyVolumeMultiplier: 0.7, targetRir: Math.min(4, targetRir + 1) },
      untilUtc: new Date(Date.parse(now) + 14 * DAY_MS).toISOString(),
      message: RECALIBRATION_TEXTS.comeback(Math.floor(days / 7)),
    },
  ];
}

/**
 * Only of somebody who has been lifting for all the weeks that are compared, without a long break. Those are whole ones:
 * with this week's share of days the answer would change from day to day.
 */
function fewerDays(
  { profile, now }: Question,
  lifts: readonly FinishedLift[],
): readonly RecalibrationProposal[] {
  const nowMs = Date.parse(now);
  const planned = liftingDays(profile, new Set(profile.scheduledWeekdays).size);
  const thisWeekMs = weekStartMs(nowMs, profile);
  const sinceMs = thisWeekMs - COMPARED_WEEKS * WEEK_MS;
  const startsMs = lifts.map(({ startMs }) => startMs);
  const isNew = (startsMs[0] ?? nowMs) > sinceMs;
  if (planned < 3 || isNew || holidaysSince(sinceMs, startsMs, nowMs).length > 0) return [];
  // Who asked for a day off hasn't missed it.
  const { restDays = [], timezone } = profile;
  const daysOff = restDays.filter((day) => profile.scheduledWeekdays.includes(weekdayOf(day)));
  const counts = Array.from({ length: COMPARED_WEEKS }, (_, week) => {
    const endMs = thisWeekMs - week * WEEK_MS;
    const lastDay = dayOrUtcDay(endMs - DAY_MS, timezone);
    const done = lifts.filter(({ startMs }) => startMs >= endMs - WEEK_MS && startMs < endMs).length;
    return done + daysOff.filter((day) => day <= lastDay && day > shiftDate(lastDay, -7)).length;
  });
  const usual = Math.max(2, Math.round(median(counts)));
  const shortWeeks = counts.filter((count) => count < planned).length;
  if (shortWeeks < 3 || usual >= planned) return [];
  const scheduledWeekdays = spreadWeekdays(profile.scheduledWeekdays, usual);
  return [
    {
      kind: 'fewerDays',
      profilePatch: { scheduledWeekdays, daysPerWeek: scheduledWeekdays.length },
      message: RECALIBRATION_TEXTS.fewerDays(usual, planned),
    },
  ];
}

function shorterSessions(
  { profile, now, isUnasked = false }: Question,
  lifts: readonly FinishedLift[],
): readonly RecalibrationProposal[] {
  const current = profile.durationMinutes;
  const nowMs = Date.parse(now);
  const untilMs = isUnasked ? weekStartMs(nowMs, profile) : nowMs;
  const shortestPlan = current * 60 * SHORTEST_PLAN_RATIO;
  const timed = lifts
    .filter(({ startMs }) => startMs < untilMs)
    .map(({ session, seconds }) => ({ session, seconds, planned: session.plannedSeconds ?? 0 }))
    .filter(({ session }) => (session.chosenMinutes ?? current) === current)
    .filter(({ planned }) => planned >= shortestPlan)
    .slice(-TIMED_SESSIONS)
    .map((lift) => ({ ...lift, ratio: lift.seconds / lift.planned }));
  if (timed.length < TIMED_SESSIONS - 1) return [];

  const typical = Math.round(median(timed.map(({ seconds }) => seconds)) / 60);
  const ranLong = typical > current && timed.filter(({ ratio }) => ratio >= LONG_RATIO).length >= 3;
  const stoppedEarly =
    timed.filter(
      ({ ratio, session }) => ratio <= EARLY_RATIO && session.completedExercises < session.plannedExercises,
    ).length >= 3;
  if (!ranLong && !stoppedEarly) return [];
  const fitting = ranLong ? current / median(timed.map(({ ratio }) => ratio)) : typical;
  const durationMinutes = Math.max(SHORTEST_MINUTES, Math.round(fitting / 5) * 5);
  if (durationMinutes >= current) return [];
  const message = ranLong
    ? RECALIBRATION_TEXTS.ranLong(typical, current, durationMinutes)
    : RECALIBRATION_TEXTS.stoppedEarly(durationMinutes);
  return [{ kind: 'shorterSessions', profilePatch: { durationMinutes }, message }];
}

/**
 * By the reps that sets of the last two whole weeks left in reserve, beyond those that were asked for. In a lighter week,
 * after a holiday or with pain they were held back on purpose, and nobody is told to add load then. Without a load there
 * is none to raise sooner or later.
 */
function otherPace(
  { profile, events, now, targetRir = 2, plannedEffort }: Question,
  lifts: readonly FinishedLift[],
): readonly RecalibrationProposal[] {
  const isReturn = returnWeeks(lifts.map(({ startMs }) => startMs));
  if (deloadWeekActive(profile, now) || isReturn(Date.parse(now))) return [];
  const thisWeekMs = weekStartMs(Date.parse(now), profile);
  const sinceMs = thisWeekMs - EFFORT_DAYS * DAY_MS;
  // The first weeks find the loads.
  const [first] = lifts;
  if (first && weekStartMs(first.startMs, profile) > sinceMs) return [];
  const recent = setsSince(performedSets(events, now), sinceMs);
  const rated = recent
    .filter(({ occurredAtUtc }) => Date.parse(occurredAtUtc) < thisWeekMs)
    .filter((set) => tellsStrength(set) && (set.load.value ?? 0) > 0)
    .filter(({ occurredAtUtc: at }) => !deloadWeekActive(profile, at) && !isReturn(Date.parse(at)))
    .filter(({ rir }) => rir !== null);
  if (rated.length < FEWEST_EFFORTS || !tellsOfNow(workoutTimes(rated), Date.parse(now))) return [];
  const efforts = rated.map((set) => {
    const rir = set.rir ?? 0;
    return { rir, beyond: rir - (plannedEffort?.(set)?.rir ?? targetRir) };
  });
  const usual = median(efforts.map(({ rir }) => rir));
  const beyond = median(efforts.map((effort) => effort.beyond));
  const pace = savedFormula(profile.trainingFormula).progressionPace ?? 'standard';
  if (beyond >= 2 && pace !== 'fast' && !needsTime(profile, now)) {
    const message = RECALIBRATION_TEXTS.fasterProgression(Math.floor(usual));
    return [{ kind: 'fasterProgression', formulaPatch: { progressionPace: 'fast' }, message }];
  }
  if (beyond > -2 || pace === 'conservative' || profile.experience === 'advanced') return [];
  const message = RECALIBRATION_TEXTS[usual > 0 ? 'closeToFailure' : 'atFailure'];
  return [{ kind: 'gentlerProgression', formulaPatch: { progressionPace: 'conservative' }, message }];
}

/** Older joints and tendons never take the fast pace, nor does a body that heals. */
const needsTime = (profile: PlanProfile, now: string): boolean =>
  olderAdult(profile, now) ||
  activeCareMode(profile) !== null ||
  activeProgramAdjustments(profile, now).some(({ kind }) => kind === 'injury');
