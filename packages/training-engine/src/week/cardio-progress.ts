import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { clamp, DAY_MS, roundTo5 } from '../basics/numbers';
import { type ReasonToken, token } from '../basics/reason-token';
import type { CardioTarget } from '../basics/session';
import { olderAdult } from '../profile/formula';
import { type CardioOutingStats, cardioOutings, RUN_EXERCISES } from './cardio-outings';
import { INTERVAL_EASY_START_SECONDS } from './plan-time';

/** What a cardio block asks for today. */
export type CardioDose = {
  readonly minutes: number;
  /** One round; the easy part of a run-walk round is walked. */
  readonly intervals?: {
    readonly workSeconds: number;
    readonly easySeconds: number;
    /** Of a run-walk plan, whatever time that takes. */
    readonly fewestRounds?: number;
  };
  readonly target?: CardioTarget;
  readonly reasons: readonly ReasonToken[];
};

type CardioQuestion = {
  readonly exercise: Pick<ExerciseRecord, 'id'>;
  readonly profile: Pick<TrainingProfile, 'id' | 'experience' | 'birthYear'>;
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly catalog?: readonly ExerciseRecord[];
  readonly minutes: number;
  readonly style: string;
};

/** How much longer than the longest recent bout continuous cardio may become. */
export const CARDIO_BUILD_UP = 1.15;
/** The first length for somebody who is new to continuous cardio. */
export const NEW_TO_CARDIO_MINUTES = 20;
/** The same of a run that is to be so long. */
const FIRST_LONG_MINUTES = 25;
const FROM_LONG_MINUTES = 35;
/** Seconds of the hard part of a round. */
export const INTERVAL_WORK_LADDER: readonly number[] = Object.freeze([60, 75, 90, 120]);
/** Seconds of running and of walking in a round. */
export const RUN_WALK_LADDER: readonly (readonly [run: number, walk: number])[] = Object.freeze([
  [60, 120],
  [90, 120],
  [120, 120],
  [180, 90],
  [300, 90],
  [480, 60],
  [600, 60],
] as const);
/** Who has run this long without a break and without pain needs no walking breaks. */
export const CONTINUOUS_RUN_SECONDS = 1200;

export const CARDIO_PROGRESS_CODES: readonly string[] = Object.freeze([
  'RUN_WALK_STAGE',
  'RUN_WALK_DONE',
  'INTERVALS_LONGER',
  'INTERVALS_SHORTER',
  'CARDIO_NEW_BUILD_UP',
  'CARDIO_BUILD_UP',
  'CARDIO_BUILD_UP_HOLD',
  'CARDIO_STEP_UP',
  'CARDIO_HOLD',
  'CARDIO_EASE_OFF',
  'CARDIO_PAIN_EASE_OFF',
]);

const WALK_EXERCISES: readonly string[] = ['walking', 'treadmill_walk'];

/** Bouts this much shorter than a step still count as that step. */
const TOLERANCE_SECONDS = 5;
const SHORTEST_MINUTES = 5;
/** Bouts of one week are as long as each other: the body gets used to more by weeks. */
const WEEK_MS = 6.5 * DAY_MS;
/** A run-walk session holds at least so many runs: the longer they are, the fewer it takes to be ready for the next stage. */
const FEWEST_RUNS: readonly (readonly [fromSeconds: number, runs: number])[] = [
  [480, 2],
  [300, 3],
  [0, 4],
];

const FIRST_WALK_MINUTES = 30;
const LAST_RUN_SECONDS = Math.max(...RUN_WALK_LADDER.map(([run]) => run));

const isRun = ({ exerciseId }: Pick<CardioOutingStats, 'exerciseId'>): boolean =>
  RUN_EXERCISES.includes(exerciseId);
const isWalk = ({ exerciseId }: Pick<CardioOutingStats, 'exerciseId'>): boolean =>
  WALK_EXERCISES.includes(exerciseId);
const isContinuous = ({ rounds }: CardioOutingStats): boolean => rounds <= 2;
const wentWell = ({ rounds, pain, rpe }: CardioOutingStats): boolean =>
  rounds >= 4 && !pain && (rpe ?? 0) <= 8;

/** The next dose of a cardio block, from the outings of the last six weeks. */
export function progressCardio(question: CardioQuestion): CardioDose {
  const { exercise, profile, events, now, catalog, style } = question;
  const outings = cardioOutings({ events, userId: profile.id, now, catalog });
  const isOlder = olderAdult(profile, now);
  const isGentle = isOlder || profile.experience === 'beginner';
  const minutes = Math.max(SHORTEST_MINUTES, Math.round(question.minutes));
  const isRunning = RUN_EXERCISES.includes(exercise.id);
  const firstFullRun = outings.findIndex(isFullRun);
  if (isRunning && firstFullRun < 0) {
    const stage = runWalkStage(outings, profile, isGentle, Date.parse(now));
    const [run, walk] = RUN_WALK_LADDER[stage.number - 1] ?? [];
    if (run !== undefined && walk !== undefined) return runWalkDose(minutes, stage, run, walk);
    // After ten minutes at a time nobody runs for thirty: the weeks after this one bring more.
    if ((outings.findLast(isRun)?.rounds ?? 0) > 1) {
      return {
        minutes: Math.min(minutes, firstMinutes(exercise, minutes)),
        reasons: [token('RUN_WALK_DONE')],
      };
    }
  }
  if (style === 'intervals' && !(isRunning && hasJustLeftWalks(outings, Date.parse(now)))) {
    // Before the first full run, rounds of running were part of the run-walk plan.
    const own = isRunning
      ? outings.slice(firstFullRun).filter(isRun)
      : outings.filter((each) => !isRun(each));
    return intervalDose(own, minutes, profile, isGentle);
  }

  const isWalking = isWalk({ exerciseId: exercise.id });
  const alike = outings.filter((outing) => isWalk(outing) === isWalking);
  const length =
    isWalking && !isGentle
      ? { minutes, reasons: [] }
      : continuousLength(alike, minutes, isGentle, Date.parse(now), firstMinutes(exercise, minutes));
  const setting = machineSetting(
    outings.filter(({ exerciseId }) => exerciseId === exercise.id),
    isOlder ? 8 : 12,
  );
  return {
    minutes: length.minutes,
    ...(setting && { target: setting.target }),
    reasons: [...length.reasons, ...(setting ? [setting.reason] : [])],
  };
}

/** Everybody walks already, and a long run is longer than the others from the first one without walks on. */
function firstMinutes({ id }: Pick<ExerciseRecord, 'id'>, wanted: number): number {
  if (isWalk({ exerciseId: id })) return FIRST_WALK_MINUTES;
  return RUN_EXERCISES.includes(id) && wanted >= FROM_LONG_MINUTES
    ? FIRST_LONG_MINUTES
    : NEW_TO_CARDIO_MINUTES;
}

const isFullRun = (outing: CardioOutingStats): boolean =>
  isRun(outing) && isContinuous(outing) && !outing.pain && outing.longestSeconds >= CONTINUOUS_RUN_SECONDS;

/** How long somebody was out: nobody logs the walks before and between their runs. */
export function sessionSeconds(outing: CardioOutingStats): number {
  const { rounds, totalSeconds } = outing;
  if (!isRunWalk(outing)) return totalSeconds;
  const [, walk = 0] = RUN_WALK_LADDER[stageOf(outing) - 1] ?? [];
  return INTERVAL_EASY_START_SECONDS + totalSeconds + rounds * walk;
}

const isRunWalk = (outing: CardioOutingStats): boolean =>
  isRun(outing) && outing.rounds > 1 && outing.longestSeconds <= LAST_RUN_SECONDS + TOLERANCE_SECONDS;

/** Whether somebody still needs the walks between their runs. */
export const needsWalks = (outings: readonly CardioOutingStats[]): boolean =>
  outings.some(isRunWalk) && !outings.some(isFullRun);

/** Whether this is the first week without those walks, which is enough that is new: faster runs wait for the next one. */
function hasJustLeftWalks(outings: readonly CardioOutingStats[], nowMs: number): boolean {
  const first = outings.find(isFullRun);
  return first !== undefined && outings.some(isRunWalk) && nowMs - Date.parse(first.at) < WEEK_MS;
}

type Stage = { readonly number: number; readonly hadPain: boolean };

/** The stage of the run-walk plan, from 1; one past the last ends it. */
function runWalkStage(
  outings: readonly CardioOutingStats[],
  { experience }: Pick<TrainingProfile, 'experience'>,
  isGentle: boolean,
  nowMs: number,
): Stage {
  const latest = outings.findLast(isOnRunWalkPlan);
  if (!latest) return { number: isGentle ? 1 : experience === 'intermediate' ? 3 : 5, hadPain: false };

  const current = Math.max(1, stageOf(latest));
  if (latest.pain || (latest.rpe ?? 0) >= 9) {
    return { number: Math.max(1, current - 1), hadPain: latest.pain };
  }
  const [run = 0] = RUN_WALK_LADDER[current - 1] ?? [];
  // Legs take weeks to get used to a stage, however easily the heart does.
  const began = outings.find((outing) => isOnRunWalkPlan(outing) && stageOf(outing) >= current);
  const isNewStage = nowMs - Date.parse(began?.at ?? '') < WEEK_MS;
  const isPastLast = latest.longestSeconds > LAST_RUN_SECONDS + TOLERANCE_SECONDS;
  const isReady = isPastLast || (!isNewStage && latest.rounds >= fewestRuns(run) && (latest.rpe ?? 0) <= 8);
  return { number: isReady ? current + 1 : current, hadPain: false };
}

const stageOf = ({ medianSeconds }: CardioOutingStats): number =>
  RUN_WALK_LADDER.findLastIndex(([run]) => run <= medianSeconds + TOLERANCE_SECONDS) + 1;

/** One long run tells as much as several short ones, unless it was too long. */
const isOnRunWalkPlan = (outing: CardioOutingStats): boolean =>
  isRun(outing) &&
  (outing.rounds >= 3 || (!outing.pain && fewestRuns(outing.medianSeconds + TOLERANCE_SECONDS) === 2));

const fewestRuns = (seconds: number): number => FEWEST_RUNS.find(([from]) => seconds >= from)?.[1] ?? 4;

function runWalkDose(
  minutes: number,
  { number: stage, hadPain }: Stage,
  run: number,
  walk: number,
): CardioDose {
  const of = RUN_WALK_LADDER.length;
  return {
    minutes,
    intervals: { workSeconds: run, easySeconds: walk, fewestRounds: fewestRuns(run) },
    target: { change: 'hold', runWalk: { stage, of } },
    reasons: [
      token('RUN_WALK_STAGE', { stage, of, run, walk }),
      ...(hadPain ? [token('CARDIO_PAIN_EASE_OFF')] : []),
    ],
  };
}

function intervalDose(
  outings: readonly CardioOutingStats[],
  minutes: number,
  { experience }: Pick<TrainingProfile, 'experience'>,
  isGentle: boolean,
): CardioDose {
  const ladder = INTERVAL_WORK_LADDER.filter((seconds) => seconds <= (isGentle ? 90 : 120));
  const [before, latest] = lastTwo(outings.filter(({ rounds }) => rounds >= 3));
  const reaches = (outing: CardioOutingStats | undefined, seconds: number) =>
    outing !== undefined && seconds <= outing.medianSeconds + TOLERANCE_SECONDS;
  const step = Math.max(
    0,
    ladder.findLastIndex((seconds) => reaches(latest, seconds)),
  );
  const current = ladder[step] ?? 60;
  const dose = (workSeconds: number, reasons: readonly ReasonToken[]): CardioDose => ({
    minutes,
    intervals: { workSeconds, easySeconds: experience === 'beginner' ? 120 : 90 },
    reasons,
  });

  if (latest && (latest.pain || latest.rpe === 10)) {
    const shorter = ladder[step - 1];
    return dose(shorter ?? current, [
      ...(shorter === undefined ? [] : [token('INTERVALS_SHORTER', { work: shorter })]),
      ...(latest.pain ? [token('CARDIO_PAIN_EASE_OFF')] : []),
    ]);
  }
  const longer = ladder[step + 1];
  const isReady = latest && before && wentWell(latest) && wentWell(before) && reaches(before, current);
  return isReady && longer !== undefined
    ? dose(longer, [token('INTERVALS_LONGER', { work: longer })])
    : dose(current, []);
}

/** Continuous cardio grows a little each week over the longest bout until then, whatever was planned. */
function continuousLength(
  outings: readonly CardioOutingStats[],
  wanted: number,
  isGentle: boolean,
  nowMs: number,
  first: number,
): Pick<CardioDose, 'minutes' | 'reasons'> {
  const shortened = (minutes: number, code: string) => ({
    minutes,
    reasons: [token(code, { minutes, target: wanted })],
  });
  const continuous = outings.filter(isContinuous);
  const usable = continuous.filter(({ pain, effort }) => !(pain && effort === 'hard'));
  if (usable.length === 0) {
    const isTooLong = isGentle && wanted > first;
    return isTooLong ? shortened(first, 'CARDIO_NEW_BUILD_UP') : { minutes: wanted, reasons: [] };
  }

  const longestOf = (some: readonly CardioOutingStats[]) =>
    Math.max(0, ...some.map(({ longestSeconds }) => longestSeconds)) / 60;
  const longest = longestOf(usable);
  const before = longestOf(usable.filter(({ at }) => nowMs - Date.parse(at) >= WEEK_MS));
  const latest = continuous.at(-1);
  const mustHold = latest?.effort === 'hard' || latest?.pain === true;
  const cap = mustHold
    ? Math.max(10, Math.floor(longest / 5) * 5)
    : Math.max(
        first,
        roundTo5(longest),
        before > 0 ? Math.ceil(Math.max(CARDIO_BUILD_UP * before, before + 5) / 5) * 5 : 0,
      );
  if (cap >= wanted) return { minutes: wanted, reasons: [] };
  return shortened(cap, mustHold ? 'CARDIO_BUILD_UP_HOLD' : 'CARDIO_BUILD_UP');
}

/** One step of the machine's level or incline, or of the pace, by how the last times felt. */
function machineSetting(
  outings: readonly CardioOutingStats[],
  steepest: number,
): { readonly target: CardioTarget; readonly reason: ReasonToken } | undefined {
  const hasSetting = ({ level, incline, paceSecondsPerKm }: CardioOutingStats) =>
    level !== null || incline !== null || paceSecondsPerKm !== null;
  const [before, latest] = lastTwo(outings.filter((outing) => isContinuous(outing) && hasSetting(outing)));
  if (!latest) return undefined;
  const target = settingAfter(latest, changeAfter(latest, before), steepest);
  return { target, reason: token(latest.pain ? 'CARDIO_PAIN_EASE_OFF' : CHANGE_CODES[target.change]) };
}

const CHANGE_CODES = { up: 'CARDIO_STEP_UP', hold: 'CARDIO_HOLD', down: 'CARDIO_EASE_OFF' } as const;

function changeAfter(
  latest: CardioOutingStats,
  before: CardioOutingStats | undefined,
): CardioTarget['change'] {
  if (latest.pain || latest.effort === 'hard') return 'down';
  if (latest.effort === 'easy') return 'up';
  const wasSteady =
    latest.effort === 'moderate' &&
    before?.effort === 'moderate' &&
    before.level === latest.level &&
    before.incline === latest.incline;
  return wasSteady ? 'up' : 'hold';
}

function settingAfter(
  { level, incline, paceSecondsPerKm }: CardioOutingStats,
  change: CardioTarget['change'],
  steepest: number,
): CardioTarget {
  const step = { up: 1, hold: 0, down: -1 }[change];
  if (level !== null) return { change, level: Math.max(1, level + step) };
  if (incline !== null) {
    // Somebody who walks outside the limits is neither brought down by an easy day nor pushed on by a hard one.
    const stepped = clamp(incline + step, 0, steepest);
    if (change === 'down') return { change, incline: Math.min(incline, stepped) };
    return change === 'up' && stepped > incline ? { change, incline: stepped } : { change: 'hold', incline };
  }
  const factor = { up: 0.97, hold: 1, down: 1.05 }[change];
  return { change, paceSecondsPerKm: Math.round((paceSecondsPerKm ?? 0) * factor) };
}

const lastTwo = <T>(items: readonly T[]): readonly [before: T | undefined, latest: T | undefined] => [
  items.at(-2),
  items.at(-1),
];
