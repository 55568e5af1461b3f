/*
 * Turns imported sleep and resting heart rate into an answer to the check-in's sleep questions.
 * wearableReadiness reads both for today in the user's time zone, and suggestionFor weighs them
 * into one suggestion or none. withWearableSleep is the gate before it: it looks at the settings
 * and at how fresh the user's own answer is, and only then lets the suggestion replace the sleep
 * fields. Nothing is stored, so each call works everything out again from the observations and
 * now.
 */
import { groupBy, MS_PER_DAY, MS_PER_HOUR, shiftDate } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import type { TrainingFeedback } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { HealthObservation } from '../../../state/records/health-observation';
import { sleepByNight } from './observations';

/** What a watch tells about last night. */
export type WearableReadiness = {
  /**
   * Null when no sleep ended today, which is not the same as a short night.
   */
  readonly lastNightMinutes: number | null;
  /** Short nights in a row, up to last night. */
  readonly poorNights: number;
  readonly restingHr: number | null;
  /**
   * The median of the earlier days' medians, null while fewer than RESTING_HR_BASELINE_DAYS of
   * them have a reading.
   */
  readonly baselineHr: number | null;
  readonly restingHrRaised: boolean;
  /** What it would answer in the user's place. */
  readonly suggestion: Required<Pick<TrainingFeedback, 'sleep' | 'poorSleepNights'>> | null;
};

/**
 * Less than this is poor; 360 itself is not.
 */
const POOR_SLEEP_MINUTES = 360;
const GOOD_SLEEP_MINUTES = 420;
const RESTING_HR_RISE_BPM = 7;
const RESTING_HR_BASELINE_DAYS = 5;
const MOST_NIGHTS = 14;
const RESTING_HR_WINDOW_MS = 15 * MS_PER_DAY;
/**
 * Counted from the time of the answer, with the eighteenth hour still included.
 */
const OWN_ANSWER_MS = 18 * MS_PER_HOUR;

export function wearableReadiness(
  observations: readonly HealthObservation[],
  timezone: string,
  now: string,
): WearableReadiness {
  const today = localDay(now, timezone);
  const nights = sleepByNight(observations, timezone);
  const heart = restingHeartRates(observations, timezone, now, today);
  const poorNights = shortNights(nights, today);
  const lastNightMinutes = nights.get(today) ?? null;
  return {
    lastNightMinutes,
    poorNights,
    ...heart,
    suggestion: suggestionFor(lastNightMinutes, poorNights, heart.restingHrRaised),
  };
}

/** The check-in with what the watch knows of the night, unless the user has answered for themselves. */
export function withWearableSleep<Feedback extends TrainingFeedback>(
  feedback: Feedback,
  state: Pick<
    AppState,
    | 'healthImportEnabled'
    | 'wearableReadiness'
    | 'healthImports'
    | 'sleepReportedAtUtc'
    | 'feedbackReportedAtUtc'
    | 'timezone'
  >,
  now: string,
): Feedback {
  const { healthImports = [], timezone } = state;
  // The watch is used unless wearableReadiness is false, so a setting that was never made counts
  // as on. The import itself must be switched on.
  const isUsed = state.healthImportEnabled && state.wearableReadiness !== false && healthImports.length > 0;
  if (!isUsed) return feedback;
  // The time of the sleep answer goes first; that of the whole check-in stands in when there is
  // none.
  const answeredAt = state.sleepReportedAtUtc ?? state.feedbackReportedAtUtc;
  // An answer without a time can't be shown to be fresh, so it gives way to the watch.
  const isAnswered =
    feedback.sleep !== undefined &&
    answeredAt !== undefined &&
    Date.parse(now) - Date.parse(answeredAt) <= OWN_ANSWER_MS;
  if (isAnswered) return feedback;
  const { suggestion } = wearableReadiness(healthImports, timezone, now);
  return suggestion ? { ...feedback, ...suggestion } : feedback;
}

/**
 * Walks back from today until a night isn't short: 350, 340 and 500 minutes give 2. A night
 * without data counts as a good one and ends the row, so a gap last night gives 0 whatever came
 * before.
 */
function shortNights(nights: ReadonlyMap<string, number>, today: string): number {
  let count = 0;
  while (
    count < MOST_NIGHTS &&
    (nights.get(shiftDate(today, -count)) ?? GOOD_SLEEP_MINUTES) < POOR_SLEEP_MINUTES
  ) {
    count++;
  }
  return count;
}

/** Today's resting heart rate against that of the days before. */
function restingHeartRates(
  observations: readonly HealthObservation[],
  timezone: string,
  now: string,
  today: string,
): Pick<WearableReadiness, 'restingHr' | 'baselineHr' | 'restingHrRaised'> {
  const nowMs = Date.parse(now);
  const usable = observations.filter(({ kind, value, start }) => {
    // A start that can't be parsed gives NaN and fails both comparisons, and a reading from the
    // future is negative; neither is used.
    const agoMs = nowMs - Date.parse(start);
    const isRecent = agoMs >= 0 && agoMs <= RESTING_HR_WINDOW_MS;
    return kind === 'resting_hr' && value >= 30 && value <= 130 && isRecent;
  });
  const days = groupBy(usable, ({ start }) => localDay(start, timezone));
  const medianOf = (readings: readonly HealthObservation[]) => median(readings.map(({ value }) => value));
  const readings = days.get(today);
  // Today must be taken out before the medians below, or a raised pulse would lift the baseline it
  // is measured against.
  days.delete(today);
  // One median a day, so a day with many readings weighs no more than a day with one.
  const earlier = [...days.values()].map(medianOf);
  const restingHr = readings ? Math.round(medianOf(readings)) : null;
  const baselineHr = earlier.length >= RESTING_HR_BASELINE_DAYS ? Math.round(median(earlier)) : null;
  const restingHrRaised =
    restingHr !== null && baselineHr !== null && restingHr >= baselineHr + RESTING_HR_RISE_BPM;
  return { restingHr, baselineHr, restingHrRaised };
}

function suggestionFor(
  lastNightMinutes: number | null,
  poorNights: number,
  isRaised: boolean,
): WearableReadiness['suggestion'] {
  // Last night is part of the row here, so poorNights is at least 1. Two short nights and a raised
  // pulse give 3.
  if (lastNightMinutes !== null && lastNightMinutes < POOR_SLEEP_MINUTES) {
    return { sleep: 'poor', poorSleepNights: poorNights + (isRaised ? 1 : 0) };
  }
  // Stands before the look at good sleep: even after eight hours a raised pulse makes the night
  // poor.
  if (isRaised) return { sleep: 'poor', poorSleepNights: 1 };
  if (lastNightMinutes === null) return null;
  return { sleep: lastNightMinutes >= GOOD_SLEEP_MINUTES ? 'good' : 'ok', poorSleepNights: 0 };
}

/**
 * With three values both indexes are 1, so the middle one is averaged with itself; with four they
 * are 1 and 2. An empty list gives 0.
 */
function median(values: readonly number[]): number {
  // Sorts a copy, and by number, since the default order compares as text and would put 100 before
  // 60.
  const sorted = [...values].sort((one, other) => one - other);
  const middle = sorted.length / 2;
  return ((sorted[Math.ceil(middle) - 1] ?? 0) + (sorted[Math.floor(middle)] ?? 0)) / 2;
}
