import type { PowerliftingLift, PowerliftingSettings, SetEvent } from '@velmo/contracts';
import { DAY_MS, median, round1 } from '../../basics/numbers';
import { setRpe } from '../../set-log/exposure';
import { COMPETITION_MOVEMENT_IDS, type PerLift, perLift, qualifyingSets, setLoadKg } from './lifts';
import { powerliftingE1rm } from './rpe-chart';

/** The one-rep max that a lift is planned with. */
export type LiftEstimate = {
  readonly lift: PowerliftingLift;
  readonly e1rmKg: number | undefined;
  readonly source: 'history' | 'tested' | 'user' | 'none';
  /** Days of the last 12 weeks with a set that counted. */
  readonly sessions: number;
  /** The best estimate of the last three weeks. */
  readonly recentBestKg: number | undefined;
};

/** The best estimate of each day, by "YYYY-MM-DD". */
type DayBests = ReadonlyMap<string, number>;
type EnteredMax = { readonly kg: number; readonly source: 'tested' | 'user'; readonly isFresh: boolean };

const HISTORY_DAYS = 84;
const RECENT_DAYS = 21;
const ENTERED_MAX_FRESH_DAYS = 28;
/** What is left of a max that nothing recent confirms. */
const UNCONFIRMED_SHARE = 0.95;
const MOST_REPS = 12;
/** A beginner's singles and long sets say little about strength. */
const BEGINNER_REPS = { fewest: 3, most: 8 };

export function liftEstimates({
  events,
  settings,
  now,
  beginner,
}: {
  readonly events: readonly SetEvent[];
  readonly settings: PowerliftingSettings;
  readonly now: string;
  readonly beginner: boolean;
}): PerLift<LiftEstimate> {
  const nowMs = Date.parse(now);
  return perLift((lift) => {
    const days = dailyBest(events, COMPETITION_MOVEMENT_IDS[lift], nowMs, beginner, HISTORY_DAYS);
    const planned = planningFromDays(days, nowMs);
    const entered = enteredMax(settings, lift, nowMs);
    const estimate = {
      lift,
      sessions: days.size,
      recentBestKg: roundedKg(Math.max(0, ...recent(days, nowMs))),
    };
    if (entered && (entered.isFresh || planned === undefined)) {
      const kg = entered.isFresh ? entered.kg : entered.kg * UNCONFIRMED_SHARE;
      return { ...estimate, e1rmKg: roundedKg(kg), source: entered.source };
    }
    return { ...estimate, e1rmKg: roundedKg(planned), source: planned === undefined ? 'none' : 'history' };
  });
}

/** The best one-rep max that the sets of these exercises show on each day of the window. */
export function dailyBest(
  events: readonly SetEvent[],
  exerciseIds: ReadonlySet<string>,
  nowMs: number,
  beginner: boolean,
  windowDays: number,
): Map<string, number> {
  const sinceMs = nowMs - windowDays * DAY_MS;
  const fewestReps = beginner ? BEGINNER_REPS.fewest : 1;
  const mostReps = beginner ? BEGINNER_REPS.most : MOST_REPS;
  const bests = new Map<string, number>();
  for (const set of qualifyingSets(events, exerciseIds, new Date(nowMs).toISOString())) {
    const loadKg = setLoadKg(set);
    if (loadKg === undefined || set.reps < fewestReps || set.reps > mostReps) continue;
    if (Date.parse(set.occurredAtUtc) < sinceMs) continue;
    const day = set.occurredAtUtc.slice(0, 10);
    const kg = powerliftingE1rm(loadKg, set.reps, setRpe(set));
    bests.set(day, Math.max(kg, bests.get(day) ?? 0));
  }
  return bests;
}

/** The max to plan with: the middle of the best recent days, so that one lucky set doesn't decide. */
export function planningFromDays(days: DayBests, nowMs: number): number | undefined {
  const best = recent(days, nowMs)
    .sort((a, b) => b - a)
    .slice(0, 3);
  if (best.length > 0) return median(best);
  const [latest] = [...days].sort(([a], [b]) => (a < b ? 1 : -1));
  return latest && latest[1] * UNCONFIRMED_SHARE;
}

/** The lift that is weak beside the other two. */
export function laggingLiftFromRatios(estimates: PerLift<LiftEstimate>): PowerliftingLift | undefined {
  const [squat, bench, deadlift] = [
    estimates.squat.e1rmKg,
    estimates.bench.e1rmKg,
    estimates.deadlift.e1rmKg,
  ];
  if (!squat || !bench || !deadlift) return undefined;
  if (bench / squat < 0.6) return 'bench';
  if (deadlift / squat < 1.1) return 'deadlift';
  return squat / deadlift < 0.75 ? 'squat' : undefined;
}

/** The max that the user tested or typed; estimates that were stored from a single set don't count. */
function enteredMax(
  { maxes }: PowerliftingSettings,
  lift: PowerliftingLift,
  nowMs: number,
): EnteredMax | undefined {
  const stored = maxes?.[lift];
  if (!stored || stored.source === 'e1rm') return undefined;
  const isFresh = nowMs - Date.parse(stored.atUtc) <= ENTERED_MAX_FRESH_DAYS * DAY_MS;
  return { kg: stored.kg, source: stored.source, isFresh };
}

const recent = (days: DayBests, nowMs: number): number[] =>
  [...days]
    .filter(([day]) => nowMs - Date.parse(`${day}T12:00:00Z`) <= RECENT_DAYS * DAY_MS)
    .map(([, kg]) => kg);

const roundedKg = (kg: number | undefined): number | undefined => (kg ? round1(kg) : undefined);
