import {
  groupBy,
  type LocalizedText,
  plainOrder,
  type SetEvent,
  type TrainingExperience,
} from '@velmo/contracts';
import { clamp, round1, WEEK_MS } from '../../basics/numbers';
import { estimatedOneRepMax } from '../../load/one-rep-max';
import { setsSince } from '../../set-log/performed-sets';
import { isCompletedWork } from '../../set-log/strength-history';
import { externalKg } from '../effort';
import { ownSets } from '../own-sets';
import { robustLine } from './robust-line';
import { type Outlook, strengthOutlook } from './strength-outlook';
import { strengthTrendText } from './strength-trend-text';

/** Where the strength on a lift is heading: always an estimate. */
export type StrengthTrend = Outlook & {
  readonly exerciseId: string;
  /** The best estimated one-repetition maximum of each week that has one, oldest first. */
  readonly points: readonly WeeklyBest[];
  readonly isEstimate: true;
  readonly status: 'rising' | 'falling' | 'flat' | 'tooLittleData';
  readonly currentKg: number | null;
  readonly perWeekKg: number | null;
  /** Of `currentKg`. */
  readonly perWeekPct: number | null;
  readonly message: LocalizedText;
};

type WeeklyBest = { readonly weeksAgo: number; readonly e1rmKg: number };

type TrendQuestion = {
  readonly events: readonly SetEvent[];
  readonly now: string;
  /** How far the trends look back. */
  readonly weeks?: number | undefined;
  readonly experience?: TrainingExperience | undefined;
  readonly birthYear?: number | null | undefined;
  /** Without it the sets of every user count. */
  readonly userId?: string | undefined;
  /** The workouts that were planned to be easy: a week of them has no best. */
  readonly easySessionIds?: ReadonlySet<string> | undefined;
};

const USUAL_WEEKS = 16;
const FEWEST_POINTS = 4;
const SHORTEST_SPAN_WEEKS = 3;
/** A lift left alone for so long isn't heading anywhere by what it was before. */
const STALE_WEEKS = 4;
const MOST_REPS = 15;
/** Up to a quarter of a percent a week, either way, is no change. */
const FLAT_SHARE = 0.0025;

export function strengthTrend({
  exerciseId,
  ...question
}: TrendQuestion & { readonly exerciseId: string }): StrengthTrend {
  const weeks = clamp(question.weeks ?? USUAL_WEEKS, 4, 52);
  const sets = recentWork(question, weeks).filter((set) => set.exerciseId === exerciseId);
  const points = weeklyBests(sets, question.now);
  const latestWeek = points.at(-1)?.weeksAgo ?? 0;
  const spanWeeks = (points[0]?.weeksAgo ?? 0) - latestWeek;
  const shared = { exerciseId, points, isEstimate: true } as const;
  if (points.length < FEWEST_POINTS || spanWeeks < SHORTEST_SPAN_WEEKS || latestWeek >= STALE_WEEKS) {
    return {
      ...shared,
      status: 'tooLittleData',
      currentKg: null,
      perWeekKg: null,
      perWeekPct: null,
      in4Weeks: null,
      in12Weeks: null,
      message: strengthTrendText('tooLittleData'),
    };
  }
  const line = robustLine(points.map(({ weeksAgo, e1rmKg }) => ({ x: -weeksAgo, y: e1rmKg })));
  // A steep line may end above all that was ever lifted.
  const mostKg = Math.max(...points.map(({ e1rmKg }) => e1rmKg));
  const currentKg = Math.max(1, Math.min(line.intercept, mostKg));
  const share = line.slope / currentKg;
  const status = statusOf(share);
  const outlook = strengthOutlook({ ...line, intercept: currentKg }, question);
  return {
    ...shared,
    ...outlook,
    status,
    currentKg: round1(currentKg),
    perWeekKg: round1(line.slope),
    perWeekPct: round1(share * 100),
    message: strengthTrendText(status, round1(Math.abs(share) * 100), outlook.in12Weeks),
  };
}

/** The trends of the lifts that were trained in most weeks. */
export function topStrengthTrends({
  limit = 6,
  ...question
}: TrendQuestion & { readonly limit?: number | undefined }): StrengthTrend[] {
  const nowMs = Date.parse(question.now);
  const loaded = recentWork(question, USUAL_WEEKS).filter((set) => (externalKg(set) ?? 0) > 0);
  return [...groupBy(loaded, ({ exerciseId }) => exerciseId)]
    .map(([exerciseId, sets]) => ({
      exerciseId,
      weeks: new Set(sets.map((set) => weeksAgo(set, nowMs))).size,
    }))
    .filter(({ weeks }) => weeks >= FEWEST_POINTS)
    .sort((a, b) => b.weeks - a.weeks || plainOrder(a.exerciseId, b.exerciseId))
    .slice(0, limit)
    .map(({ exerciseId }) => strengthTrend({ ...question, exerciseId }));
}

/** The finished working sets of the last weeks. */
function recentWork(question: TrendQuestion, weeks: number): readonly SetEvent[] {
  const { events, userId, easySessionIds, now } = question;
  const sinceMs = Date.parse(now) - weeks * WEEK_MS + 1;
  return setsSince(ownSets(events, userId, now), sinceMs).filter(
    (set) => isCompletedWork(set) && !easySessionIds?.has(set.sessionId),
  );
}

function weeklyBests(sets: readonly SetEvent[], now: string): readonly WeeklyBest[] {
  const nowMs = Date.parse(now);
  const estimates = sets.flatMap((set) => {
    const loadKg = externalKg(set);
    const { reps } = set;
    if (!loadKg || !reps || reps < 1 || reps > MOST_REPS) return [];
    return [{ weeksAgo: weeksAgo(set, nowMs), kg: estimatedOneRepMax(loadKg, reps) }];
  });
  const bests = new Map<number, number>();
  for (const { weeksAgo, kg } of estimates) {
    bests.set(weeksAgo, Math.max(kg, bests.get(weeksAgo) ?? 0));
  }
  return [...bests].map(([weeksAgo, kg]) => ({ weeksAgo, e1rmKg: round1(kg) }));
}

const weeksAgo = ({ occurredAtUtc }: SetEvent, nowMs: number): number =>
  Math.floor((nowMs - Date.parse(occurredAtUtc)) / WEEK_MS);

function statusOf(share: number): 'rising' | 'falling' | 'flat' {
  if (share > FLAT_SHARE) return 'rising';
  return share < -FLAT_SHARE ? 'falling' : 'flat';
}
