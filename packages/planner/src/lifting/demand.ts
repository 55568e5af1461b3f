import {
  daysBetween,
  MS_PER_DAY,
  onceEach,
  remembered,
  type SetEvent,
  shiftDate,
  type TrainingProfile,
  type TrainingStyle,
  type Weeks,
  weekStartOf,
} from '@velmo/contracts';
import {
  activeCareMode,
  DELOAD_COOLDOWN_DAYS,
  mustNotStrain,
  performedSets,
  periodizationPhase,
  type ReasonToken,
  type ResolvedTrainingFormula,
  resolveTrainingFormula,
  setsSince,
  weekNumber,
} from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';
import { styleOf, type Today } from '../today';

/** How much today may ask of the user as a whole. */
export type Demand = {
  readonly formula: ResolvedTrainingFormula;
  /** Whether the user has chosen how many reps they do. */
  readonly hasChosenReps: boolean;
  /** Sets as a share of the usual ones, as the user's program has it. */
  readonly volume: number;
  /** Sets that each exercise does without today. */
  readonly fewerSets: number;
  /** Reps in reserve. */
  readonly rir: number;
  readonly heavyRir: number;
  /** Whether every exercise leaves as many as the heavy ones. */
  readonly isAllEased: boolean;
  /** What nobody goes below today, however near a goal is. */
  readonly leastRir: number;
  /** Whether this is the first week after a break. */
  readonly isBack: boolean;
  /** Whether a day belongs to a week that was or is for recovery. */
  readonly isLightOn: (instant: string) => boolean;
  /** Reps in reserve on another day. */
  readonly rirOn: (instant: string) => number;
  /** Why it isn't a day like every other. */
  readonly reasons: readonly ReasonToken[];
};

/** Short nights in a row after which sets are left out. */
const TIRING_NIGHTS = 2;
/** Nobody with a painful area goes to the last rep. */
const CARE_RIR = 2;
/** Days without lifting after which the first week back is an easy one. */
const BREAK_DAYS = 10;
const BACK_RIR = 3;
/** Weeks of lifting before effort rises and falls in waves. */
const WEEKS_BEFORE_WAVES = 4;

/** Several kinds of workouts ask about the same day, and what it knows of past ones is asked for each session of each exercise. */
export const demandOf = onceEach((today: Today): Demand => {
  const { profile, asksAt: now, feedback, adjustments } = today;
  const formula = resolveTrainingFormula(profile, now);
  const trainsInWaves = wavesOf(today, formula.mesocycleWeeks);
  const phaseOn = (instant: string) => {
    const phase = periodizationPhase({
      // The user's own lighter week counts on its days alone.
      formula: resolveTrainingFormula(profile, instant),
      now: instant,
      trainingWeek: trainsInWaves(instant) ? waveWeek(instant.slice(0, 10), profile) : undefined,
      startedAtUtc: profile.trainingFormulaStartedAtUtc,
      experience: profile.experience,
      birthYear: profile.birthYear,
    });
    // A lighter week of the user's own stands by itself.
    const isOfCycle = phase.active && phase.weeks > 1;
    const hasRested =
      isBackFromBreak(today, instant, startOfCycle(instant, phase.week, profile)) ||
      (phase.deload && hasJustRested(profile, instant));
    return isOfCycle && hasRested
      ? { ...phase, active: false, deload: false, targetRir: null, volumeMultiplier: 1 }
      : phase;
  };
  const phase = phaseOn(now);
  const known = pastPhases(today.request, styleOf(today));
  const phaseThen = (instant: string) => {
    if (instant > today.request.now) return phaseOn(instant);
    const then = known.get(instant) ?? phaseOn(instant);
    known.set(instant, then);
    return then;
  };
  // A lighter week is easier still.
  const isBack = !phase.deload && isBackFromBreak(today, now);
  const cycle = { week: phase.week + 1, weeks: phase.weeks };
  const sleepsBadly = (feedback.poorSleepNights ?? 0) >= TIRING_NIGHTS;
  const isUnwell = feedback.cycleSymptoms === 'strong';
  const isTired = feedback.energy === 'low';
  const wantsReserve = isTired || feedback.sleep === 'poor' || feedback.cycleSymptoms === 'moderate';
  const usualRir = phase.targetRir ?? formula.targetRir;
  const care = activeCareMode(profile);
  const isToSpareBelly = mustNotStrain(profile);
  const isHurt = care !== null || adjustments.some(({ kind }) => kind === 'injury');
  const leastRir = isBack || isToSpareBelly ? BACK_RIR : isHurt ? CARE_RIR : 0;
  const rir = Math.max(leastRir, usualRir);

  const codes = {
    RETURN_AFTER_GAP_REDUCED_DOSE: isBack,
    PERIODIZATION_DELOAD_WEEK: phase.deload && cycle,
    PERIODIZATION_WEEK: phase.active && !phase.deload && !isBack && cycle,
    POOR_SLEEP_STREAK_REDUCED_DOSE: sleepsBadly,
    // One reason for the same reps in reserve is enough.
    POOR_SLEEP_EXTRA_RESERVE: feedback.sleep === 'poor' && !sleepsBadly && !isTired,
    LOW_ENERGY_EXTRA_RESERVE: isTired,
    CYCLE_SYMPTOMS_LIGHTER: isUnwell,
    CYCLE_SYMPTOMS_EXTRA_RESERVE: feedback.cycleSymptoms === 'moderate',
    CARE_HERNIA_NO_STRAIN: isToSpareBelly,
  };
  return {
    formula,
    hasChosenReps: formula.customized.some((key) => /Rep(Min|Max)$/.test(key)),
    volume: formula.weeklyVolumeMultiplier * (phase.deload ? 1 : phase.volumeMultiplier),
    fewerSets: Number(phase.deload || isBack) + Number(sleepsBadly || isUnwell || isTired),
    rir,
    heavyRir: rir + Number(wantsReserve),
    isAllEased: isTired,
    leastRir,
    isBack,
    rirOn: (instant) => Math.max(leastRir, phaseThen(instant).targetRir ?? formula.targetRir),
    isLightOn: (instant) => phaseThen(instant).deload,
    reasons: Object.entries(codes).flatMap(([code, holds]) =>
      holds ? [{ code, ...(holds !== true && { args: holds }) }] : [],
    ),
  };
});

/** What the cycle had in mind for days before the request: many rules ask, and no day that is planned now changes it. */
const pastPhases = remembered(
  (_: PlanningRequest, _style: TrainingStyle) =>
    new Map<string, Pick<ReturnType<typeof periodizationPhase>, 'deload' | 'targetRir'>>(),
);

/** Whether the user's own lighter week ended so lately that the cycle's would come too soon. */
function hasJustRested({ deloadWeek }: Pick<TrainingProfile, 'deloadWeek'>, instant: string): boolean {
  const days = (Date.parse(instant) - Date.parse(deloadWeek?.endsAtUtc ?? '')) / MS_PER_DAY;
  return days >= 0 && days < DELOAD_COOLDOWN_DAYS;
}

/** Who comes back in the middle of a cycle has neither its hardest weeks nor its lighter one, and waits for the next. */
const startOfCycle = (instant: string, week: number, weeks: Weeks): number =>
  Date.parse(weekStartOf(instant.slice(0, 10), weeks)) - 7 * week * MS_PER_DAY;

/** Whether a break lasts until that day, or ended in the week before it, or since another moment. */
function isBackFromBreak(
  { log, now }: Today,
  instant: string,
  sinceMs = Date.parse(instant) - 7 * MS_PER_DAY,
): boolean {
  const instantMs = Date.parse(instant);
  const times = workingTimes(performedSets(log, now));
  const lastMs = lastUntil(times, instantMs);
  if (lastMs === undefined) return false;
  const isBreak = instantMs - lastMs >= BREAK_DAYS * MS_PER_DAY;
  return isBreak || endsOfBreaks(times).some((ms) => ms > sinceMs && ms <= instantMs);
}

/** Many days of a long log are asked for, so that none is looked for one set after the other. */
function lastUntil(times: readonly number[], instantMs: number): number | undefined {
  let [start, end] = [0, times.length];
  while (start < end) {
    const middle = (start + end) >> 1;
    if ((times[middle] ?? 0) <= instantMs) start = middle + 1;
    else end = middle;
  }
  return times[start - 1];
}

const workingTimes = remembered((sets: readonly SetEvent[]): readonly number[] =>
  sets.filter(({ kind }) => kind === 'working').map(({ occurredAtUtc }) => Date.parse(occurredAtUtc)),
);

const endsOfBreaks = remembered((times: readonly number[]): readonly number[] =>
  times.filter((ms, place) => ms - (times[place - 1] ?? ms) >= BREAK_DAYS * MS_PER_DAY),
);

/** The number of a day's week: that of its fourth day, wherever weeks begin. */
const waveWeek = (date: string, weeks: Weeks): number => weekNumber(shiftDate(weekStartOf(date, weeks), 3));

/** Which cycle of so many weeks a day belongs to, and how many of its days have passed. */
export function cycleOn(
  date: string,
  weeks: number,
  profile: Weeks,
): { readonly cycle: number; readonly days: number } {
  const week = waveWeek(date, profile);
  const days = 7 * (week % weeks) + daysBetween(weekStartOf(date, profile), date);
  return { cycle: Math.floor(week / weeks), days };
}

/**
 * Whether effort rises and falls in waves on a day. Who gets into a routine in the middle of a wave waits for the first week
 * of the next before it rises, but has earned the lighter week at its end.
 */
function wavesOf(today: Today, weeks: number): (instant: string) => boolean {
  const known = knownRoutines(today.request);
  return (instant) => {
    // Powerlifters have phases of their own.
    if (styleOf(today) === 'powerlifting') return false;
    const { days } = cycleOn(instant.slice(0, 10), weeks, today.profile);
    const hadRoutineAfter = (passedDays: number): boolean => {
      // At whatever hour it is asked, the day is the same.
      const atMs = Date.parse(instant.slice(0, 10)) - (days - passedDays) * MS_PER_DAY;
      const hadIt = known.get(atMs) ?? hasRoutine(today.request, atMs);
      known.set(atMs, hadIt);
      return hadIt;
    };
    // The first weeks of lifting are light by themselves.
    const isLast = days >= 7 * (weeks - 1);
    return hadRoutineAfter(0) || (isLast && hadRoutineAfter(7 * (weeks - 2)));
  };
}

const knownRoutines = onceEach((_: PlanningRequest) => new Map<number, boolean>());

/**
 * Whether the user had lifted in most of the weeks before, and some of it with these plans: nobody joins in the middle of a
 * wave. Walks and gentle drills make nobody used to heavy loads.
 */
function hasRoutine({ events, now }: PlanningRequest, atMs: number): boolean {
  const weekMs = 7 * MS_PER_DAY;
  const lifted = setsSince(performedSets(events, now), atMs - 2 * WEEKS_BEFORE_WAVES * weekMs + 1).filter(
    ({ kind, occurredAtUtc }) => kind === 'working' && Date.parse(occurredAtUtc) <= atMs,
  );
  const weeksAgo = lifted.map(({ occurredAtUtc }) => Math.floor((atMs - Date.parse(occurredAtUtc)) / weekMs));
  return new Set(weeksAgo).size >= WEEKS_BEFORE_WAVES && lifted.some(({ source }) => source !== 'imported');
}
