import type { LocalizedText } from '@velmo/contracts';
import {
  type CardioDose,
  type PlanBlock,
  progressCardio,
  type ReasonToken,
  RUN_EXERCISES,
  type SessionPlan,
  type WeekPlanDay,
} from '@velmo/training-engine';
import { sessionPlan } from '../session-plan';
import type { Today } from '../today';
import { type CardioStyle, cardioExercise, mostMinutesInCare } from './cardio-exercise';
import { seatedCardio } from './seated-cardio';

/** Of a program of running. */
type Run = NonNullable<WeekPlanDay['run']>;

const TITLES: Readonly<Record<CardioStyle, LocalizedText>> = {
  easy: { ar: 'كارديو خفيف', en: 'Easy cardio' },
  zone2: { ar: 'كارديو هادي', en: 'Steady cardio' },
  intervals: { ar: 'كارديو فترات', en: 'Cardio intervals' },
};
const RUN_TITLES: Readonly<Record<Run, LocalizedText>> = {
  easy: { ar: 'جري هادي', en: 'Easy run' },
  quality: { ar: 'جري أسرع', en: 'Faster run' },
  long: { ar: 'جري طويل', en: 'Long run' },
};

const EASY_WALK: LocalizedText = { ar: 'مشي خفيف', en: 'Easy walk' };

/** Easy minutes before the first round. What hard rounds leave of the time goes there, up to the most. */
const EASY_START_MINUTES = 5;
const MOST_EASY_START_MINUTES = 15;
const FEWEST_ROUNDS = 3;
const LONGEST_RUN_MINUTES = 90;
/** Against the others of its week, at the least. */
const LONG_RUN = 1.2;
/** Nobody does more of them well. */
const MOST_HARD_ROUNDS = 10;

/** On a chair for who can neither walk nor ride; null where the place has nothing for that either. */
export function cardioSession(
  today: Today,
  wished: CardioStyle,
  minutes: number,
  reasons: readonly ReasonToken[] = [],
  run?: Run,
): SessionPlan | null {
  const block = cardioBlock(today, wished, minutes, reasons, run);
  if (!block) return seatedCardio(today, minutes);
  const style = block.intensity ?? wished;
  const isRun = run !== undefined && RUN_EXERCISES.includes(block.exerciseId);
  const isEasyWalk = block.exerciseId === 'walking' && style === 'easy';
  const otherTitle = isEasyWalk ? EASY_WALK : TITLES[style];
  const title = isRun ? RUN_TITLES[run === 'quality' && style !== 'intervals' ? 'easy' : run] : otherTitle;
  const plan = sessionPlan(today, { focus: 'cardio', title, blocks: [block], minutes, style });
  // Who is new to it does less than was asked for, and a run with walking breaks may take more.
  return { ...plan, durationMinutes: Math.ceil(block.estimatedSeconds / 60) };
}

/** One bout, or the rounds of intervals, as far as the user has come with them. */
export function cardioBlock(
  today: Today,
  wished: CardioStyle,
  minutes: number,
  reasons: readonly ReasonToken[] = [],
  run?: Run,
): PlanBlock | null {
  const exercise = cardioExercise(today, wished, run !== undefined);
  if (!exercise) return null;
  const { profile, request } = today;
  const most = mostMinutesInCare(exercise, today);
  // What a sore area walks on is as easy as in its care sessions.
  const style = Number.isFinite(most) ? 'easy' : wished;
  const doseFor = (wanted: number, inStyle: CardioStyle) =>
    progressCardio({
      ...{ exercise, profile, events: request.events, now: request.now },
      ...{ minutes: Math.min(wanted, most), style: inStyle },
    });
  // As long as the long run of the week has to grow, the others are shorter still.
  const long = run && run !== 'long' ? doseFor(LONGEST_RUN_MINUTES, 'zone2') : undefined;
  const mostBesideLong =
    long && !long.intervals ? 5 * Math.floor(long.minutes / LONG_RUN / 5) : Number.POSITIVE_INFINITY;
  const dose = doseFor(Math.min(minutes, mostBesideLong), style);
  const block = roundsOf(dose, run === 'long') ?? boutOf(dose, style);
  return {
    ...block,
    exerciseId: exercise.id,
    repRange: [0, 0],
    targetRir: 5,
    suggestedLoadKg: null,
    sidePolicy: 'bilateral',
    ...(dose.target && { cardioTarget: dose.target }),
    reasons: [...reasons, ...block.reasons, ...(most < minutes ? [{ code: 'CARDIO_AS_IN_CARE' }] : [])],
  };
}

type Rounds = Pick<
  PlanBlock,
  'sets' | 'restSeconds' | 'durationSeconds' | 'estimatedSeconds' | 'intensity' | 'reasons'
>;

/** Undefined without intervals, and where too few of them would fit. */
function roundsOf(
  { minutes, intervals, target, reasons }: CardioDose,
  isLongRun: boolean,
): Rounds | undefined {
  if (!intervals) return undefined;
  const { workSeconds, easySeconds, fewestRounds } = intervals;
  const isRunWalk = target?.runWalk !== undefined;
  const room = ((minutes - EASY_START_MINUTES) * 60) / (workSeconds + easySeconds);
  // A run with walking breaks rather takes some minutes more than go without them, and the long one of the week a round more.
  const sets = isRunWalk
    ? Math.max((fewestRounds ?? 1) + Number(isLongRun), Math.round(room))
    : Math.min(MOST_HARD_ROUNDS, Math.floor(room));
  if (sets < FEWEST_ROUNDS && !isRunWalk) return undefined;

  const roundsMinutes = (sets * (workSeconds + easySeconds)) / 60;
  const start = Math.min(
    MOST_EASY_START_MINUTES,
    Math.max(EASY_START_MINUTES, Math.floor(minutes - roundsMinutes)),
  );
  return {
    sets,
    restSeconds: easySeconds,
    durationSeconds: workSeconds,
    estimatedSeconds: Math.round((start + roundsMinutes) * 60),
    intensity: isRunWalk ? 'zone2' : 'intervals',
    reasons: [
      { code: 'INTERVALS_START_EASY', args: { minutes: start } },
      isRunWalk
        ? { code: 'RUN_WALK_ROUNDS', args: { rounds: sets, run: workSeconds, walk: easySeconds } }
        : { code: 'CARDIO_INTERVALS', args: { rounds: sets, work: workSeconds, easy: easySeconds } },
      ...(isRunWalk ? [] : [{ code: 'INTERVALS_EFFORT' }]),
      ...reasons,
    ],
  };
}

/** In one go, and so never hard. */
function boutOf({ minutes, intervals, reasons }: CardioDose, style: CardioStyle): Rounds {
  const isEasy = style === 'easy';
  return {
    sets: 1,
    restSeconds: 0,
    durationSeconds: minutes * 60,
    estimatedSeconds: minutes * 60,
    intensity: isEasy ? 'easy' : 'zone2',
    reasons: [{ code: isEasy ? 'CARDIO_EASY' : 'CARDIO_ZONE2' }, ...(intervals ? [] : reasons)],
  };
}
