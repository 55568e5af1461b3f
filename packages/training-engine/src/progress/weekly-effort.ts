import {
  groupBy,
  type LocalizedText,
  type MuscleId,
  type SetEvent,
  sum,
  type TrainingProfile,
} from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, MUSCLES } from '@velmo/exercise-catalog';
import { interpolateMessage } from '@velmo/localisation';
import { firstById } from '../basics/catalog-index';
import { clamp, DAY_MS, median, round1, round2 } from '../basics/numbers';
import { type ReasonToken, token } from '../basics/reason-token';
import { deloadWeekActive } from '../profile/formula';
import { DEFAULT_CONFIG } from '../set-log/engine-config';
import { setsSince } from '../set-log/performed-sets';
import { type MuscleProjection, projectHistory } from '../set-log/projection';
import { rirOf } from '../set-log/set-log';
import { type EffortBand, effortBand, workingLift } from './effort';
import { ownSets, setsWithin } from './own-sets';
import { returnWeeks } from './regularity/holidays';
import type { PerformanceContext } from './strength/assessment';
import { tellsOfNow, workoutTimes } from './strength/evidence';

/** Seven days, up to the moment of the report or whole weeks before it. */
export type EffortWeek = {
  /** Not itself in the week. */
  readonly startUtc: string;
  readonly hardSets: number;
  readonly sessions: number;
  /** Hard sets by effort. */
  readonly bands: Readonly<Record<EffortBand, number>>;
  /** Mean reps in reserve; null when none were told. */
  readonly averageRir: number | null;
  /** Sets of each muscle that had any, and the same less what was far from failure. */
  readonly muscleSets: MuscleSets;
  readonly muscleStimulus: MuscleSets;
};

export type EffortVerdict = 'notEnough' | 'logMore' | 'veryHard' | 'tooEasy' | 'onTarget';

export type WeeklyEffortReport = {
  /** Oldest first. */
  readonly weeks: readonly EffortWeek[];
  readonly verdict: EffortVerdict;
  /** Of the last four weeks' hard sets, those with an effort; sets that were held back on purpose don't count. */
  readonly loggedShare: number;
  /** Of those, the ones in each band. */
  readonly stimulatingShare: number;
  readonly failureShare: number;
  readonly easyShare: number;
  /** This week's hard sets against those before it. */
  readonly trend: 'up' | 'down' | 'steady' | 'new';
  readonly message: LocalizedText;
  readonly reasons: readonly ReasonToken[];
};

type MuscleSets = Readonly<Partial<Record<MuscleId, number>>>;
type Shares = Pick<WeeklyEffortReport, 'loggedShare' | 'stimulatingShare' | 'failureShare' | 'easyShare'>;

const WEEK_MS = 7 * DAY_MS;
const USUAL_WEEKS = 6;
const MOST_WEEKS = 12;
const JUDGED_WEEKS = 4;
const FEWEST_SETS = 6;
/** A holiday that ended so long ago has no part in the judgement any more. */
const RETURN_MS = 3 * WEEK_MS;

/** "{p}" is a share in percent. */
const ADVICE: Readonly<Record<EffortVerdict, LocalizedText>> = {
  notEnough: {
    ar: 'سجّل كام تمرين كمان وهنوريك مجهودك الأسبوعي.',
    en: 'Log a few more workouts to see your weekly effort.',
  },
  logMore: {
    ar: 'سجّلت مجهودك في {p}٪ بس من المجموعات. بعد كل مجموعة اكتب كنت تقدر على كام عدّة كمان، عشان نظبط أوزانك أحسن.',
    en: 'You rated only {p}% of your sets. After each set, say how many more reps you could have done, and we can set your weights better.',
  },
  veryHard: {
    ar: 'في {p}٪ من مجموعاتك بتكمّل لآخر عدّة تقدر عليها. لو وقّفت قبلها بعدّة أو عدّتين أو تلاتة، هتبني نفس العضل تقريباً بتعب أقل. كمّل للآخر في المجموعة الأخيرة بس، في تمرين لعضلة صغيرة زي الباي.',
    en: 'You take {p}% of your sets to your last possible rep. Stopping 1–3 reps earlier builds muscle about as well and tires you less. Go to the limit only in the last set of an exercise for a small muscle, such as a biceps curl.',
  },
  tooEasy: {
    ar: 'في {p}٪ من مجموعاتك كنت لسه قادر على ٤ عدّات أو أكتر. وقّف لما يفضل لك من ١ لـ٣ عدّات بس، أو زوّد الوزن.',
    en: 'In {p}% of your sets you could have done at least 4 more reps. Keep going until you have only 1 to 3 left, or add weight.',
  },
  onTarget: {
    ar: 'في {p}٪ من مجموعاتك بتقف قريب كفاية من آخر عدّة تقدر عليها. ده المطلوب.',
    en: "You're on target: in {p}% of your sets, you stop close enough to your limit.",
  },
};

const TOLD_SHARE: Readonly<Record<EffortVerdict, (shares: Shares) => number>> = {
  notEnough: () => 0,
  logMore: ({ loggedShare }) => loggedShare,
  veryHard: ({ failureShare }) => failureShare,
  tooEasy: ({ easyShare }) => easyShare,
  onTarget: ({ stimulatingShare, failureShare }) => stimulatingShare + failureShare,
};

/** How hard the user trains, week by week. */
export function weeklyEffortReport({
  events,
  userId,
  now,
  weeks: wantedWeeks = USUAL_WEEKS,
  catalog = EXERCISES,
  deloadWeek,
  easySessionIds,
  plannedEffort,
}: {
  readonly events: readonly SetEvent[];
  readonly userId?: string | undefined;
  readonly now: string;
  readonly weeks?: number | undefined;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
  /** The latest lighter week, which asked for easy sets. */
  readonly deloadWeek?: TrainingProfile['deloadWeek'];
  /** The workouts that were planned to be easy. */
  readonly easySessionIds?: ReadonlySet<string> | undefined;
  readonly plannedEffort?: PerformanceContext['plannedEffort'];
}): WeeklyEffortReport {
  const sets = ownSets(events, userId, now);
  const nowMs = Date.parse(now);
  const count = clamp(Math.round(wantedWeeks), 1, MOST_WEEKS);
  const weeks = Array.from({ length: count }, (_, place) =>
    effortWeek(sets, nowMs - (count - 1 - place) * WEEK_MS, catalog),
  );
  const judgedMs = Math.min(count, JUDGED_WEEKS) * WEEK_MS;
  const known = hardSetsWithin(sets, nowMs - judgedMs - RETURN_MS, nowMs, catalog);
  const isReturn = returnWeeks(workoutTimes(known));
  const wasHeldBack = ({ painReported, sessionId, occurredAtUtc: at }: SetEvent) =>
    painReported ||
    easySessionIds?.has(sessionId) ||
    deloadWeekActive({ deloadWeek }, at) ||
    isReturn(Date.parse(at));
  // Nobody can stop earlier than at the fewest reps of their plan: its load was too heavy.
  const wasTooHeavy = (set: SetEvent) =>
    effortBand(set) === 'failure' && (set.reps ?? 0) <= (plannedEffort?.(set)?.leastReps ?? -1);
  const judged = setsSince(known, nowMs - judgedMs + 1).filter(
    (set) => !wasHeldBack(set) && !wasTooHeavy(set),
  );
  const shares = sharesOf(judged);
  const isEnough = judged.length >= FEWEST_SETS && tellsOfNow(workoutTimes(judged), nowMs);
  const verdict = isEnough ? judge(shares, judged) : 'notEnough';
  return {
    weeks,
    verdict,
    ...shares,
    trend: trendOf(weeks.slice(-JUDGED_WEEKS).map(({ hardSets }) => hardSets)),
    message: adviceFor(verdict, shares),
    reasons: [token(`EFFORT_${verdict.toUpperCase()}`)],
  };
}

function effortWeek(
  sets: readonly SetEvent[],
  endMs: number,
  catalog: readonly ExerciseRecord[],
): EffortWeek {
  const startMs = endMs - WEEK_MS;
  const hard = hardSetsWithin(sets, startMs, endMs, catalog);
  const rirs = hard.flatMap((set) => rirOf(set) ?? []);
  const muscles = musclesOfWeek(sets, endMs, catalog);
  return {
    startUtc: new Date(startMs).toISOString(),
    hardSets: hard.length,
    sessions: new Set(hard.map(({ sessionId }) => sessionId)).size,
    bands: bandsOf(hard),
    averageRir: rirs.length > 0 ? round1(sum(rirs) / rirs.length) : null,
    muscleSets: setsOfMuscles(muscles, 'total'),
    muscleStimulus: setsOfMuscles(muscles, 'adjusted'),
  };
}

/** Those after one moment, up to another. */
function hardSetsWithin(
  sets: readonly SetEvent[],
  afterMs: number,
  untilMs: number,
  catalog: readonly ExerciseRecord[],
): readonly SetEvent[] {
  const exercises = firstById(catalog);
  return setsWithin(sets, afterMs + 1, untilMs).filter((set) =>
    workingLift(set, exercises.get(set.exerciseId)),
  );
}

function bandsOf(sets: readonly SetEvent[]): EffortWeek['bands'] {
  const bands = { unknown: 0, easy: 0, stimulating: 0, failure: 0 };
  for (const set of sets) bands[effortBand(set)] += 1;
  return bands;
}

/** The projection counts seven days. It gets one more, for a drop set that began before them. */
function musclesOfWeek(sets: readonly SetEvent[], endMs: number, catalog: readonly ExerciseRecord[]) {
  const own = setsWithin(sets, endMs - WEEK_MS - DAY_MS, endMs);
  return projectHistory(own, catalog, DEFAULT_CONFIG, new Date(endMs).toISOString(), true).muscles;
}

const setsOfMuscles = (
  muscles: Readonly<Record<MuscleId, MuscleProjection>>,
  key: 'total' | 'adjusted',
): MuscleSets =>
  Object.fromEntries(
    MUSCLES.filter(({ id }) => muscles[id].total > 0).map(({ id }) => [id, round1(muscles[id][key])]),
  );

function sharesOf(sets: readonly SetEvent[]): Shares {
  const bands = bandsOf(sets);
  const logged = sets.length - bands.unknown;
  const shareOf = (part: number, whole: number) => (whole === 0 ? 0 : round2(part / whole));
  return {
    loggedShare: shareOf(logged, sets.length),
    stimulatingShare: shareOf(bands.stimulating, logged),
    failureShare: shareOf(bands.failure, logged),
    easyShare: shareOf(bands.easy, logged),
  };
}

function judge(
  { loggedShare, failureShare, easyShare }: Shares,
  sets: readonly SetEvent[],
): Exclude<EffortVerdict, 'notEnough'> {
  if (loggedShare < 0.3) return 'logMore';
  if (failureShare >= 0.5 && isUsual('failure', sets)) return 'veryHard';
  return easyShare >= 0.5 && isUsual('easy', sets) ? 'tooEasy' : 'onTarget';
}

/** Whether most workouts went so: one or two bad days can hold half of all sets. */
function isUsual(band: EffortBand, sets: readonly SetEvent[]): boolean {
  const workouts = [...groupBy(sets, ({ sessionId }) => sessionId).values()].map(bandsOf);
  const such = workouts.filter((bands) => {
    const rated = bands.easy + bands.stimulating + bands.failure;
    return rated > 0 && 2 * bands[band] >= rated;
  });
  return 2 * such.length > workouts.length;
}

/** The last week against the middle one of those before it that had any sets. */
function trendOf(hardSets: readonly number[]): WeeklyEffortReport['trend'] {
  const earlier = hardSets.slice(0, -1).filter((count) => count > 0);
  if (earlier.length === 0) return 'new';
  const percent = ((hardSets.at(-1) ?? 0) * 100) / median(earlier);
  if (percent > 115) return 'up';
  return percent < 85 ? 'down' : 'steady';
}

function adviceFor(verdict: EffortVerdict, shares: Shares): LocalizedText {
  // Two rounded shares can come to more than the whole.
  const p = Math.min(100, Math.round(TOLD_SHARE[verdict](shares) * 100));
  const { ar, en } = ADVICE[verdict];
  return { ar: interpolateMessage(ar, { p }, 'ar-EG'), en: interpolateMessage(en, { p }, 'en') };
}
