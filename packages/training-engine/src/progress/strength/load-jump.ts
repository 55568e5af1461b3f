import type { LocalizedText, SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { clamp, DAY_MS } from '../../basics/numbers';
import { type ReasonToken, token } from '../../basics/reason-token';
import { wholeSteps } from '../../load/load-steps';
import { estimateOneRepMax, loadForReps } from '../../load/one-rep-max';
import { setsSince } from '../../set-log/performed-sets';
import { loadToKg } from '../../set-log/set-log';
import { setsOfExercise } from '../../set-log/sets-by-exercise';
import { isCompletedWork } from '../../set-log/strength-history';
import { EXTERNAL_LOADS } from '../effort';
import { movedKg } from './assessment';
import { loadJumpInKg } from './load-jump-texts';

/** Whether a load is far above what the user lifted lately, and what to lift first then. */
export type LoadJumpCheck = {
  readonly level: 'notApplicable' | 'firstTime' | 'ok' | 'caution' | 'warn';
  readonly saferKg: number | null;
  /** The heaviest load of the last session. */
  readonly lastTopKg: number | null;
  readonly strengthJumpPercent: number | null;
  /** A lighter set to do first. */
  readonly calibration: { readonly loadKg: number; readonly reps: number } | null;
  readonly message: LocalizedText | null;
  readonly reasons: readonly ReasonToken[];
};

type Proposal = {
  readonly exercise: Pick<ExerciseRecord, 'id' | 'logging' | 'loadSemantics'>;
  readonly proposedKg: number;
  readonly reps: number;
};

/** A set with the load as it was logged, and the strength that it speaks for. */
type EarlierSet = {
  readonly atMs: number;
  readonly sessionId: string;
  readonly loadKg: number;
  /** What the body adds to the load. */
  readonly bodyKg: number;
  readonly kg: number;
};

const STEP_KG = 2.5;
const DUMBBELL_STEP_KG = 2;
const FIRST_TIME_SHARE = 0.6;
const STRENGTH_DAYS = 60;
/** After so long strength has begun to fade. */
const BREAK_DAYS = 28;
const KEPT_AFTER_BREAK = 0.95;
const SAFE_GAIN = 1.05;
const ASSUMED_RIR = 1;
/** The last bits of a number, which change nothing. */
const TOLERANCE = 1e-9;

const NOT_APPLICABLE: LoadJumpCheck = Object.freeze({
  level: 'notApplicable',
  saferKg: null,
  lastTopKg: null,
  strengthJumpPercent: null,
  calibration: null,
  message: null,
  reasons: [],
});

export function assessLoadJump({
  events,
  now,
  userId,
  ...proposal
}: Proposal & {
  readonly events: readonly SetEvent[];
  readonly now: string;
  /** Without it the sets of every user count. */
  readonly userId?: string | undefined;
}): LoadJumpCheck {
  const { exercise, proposedKg, reps } = proposal;
  const isLoaded = exercise.logging === 'repsLoad' && EXTERNAL_LOADS.includes(exercise.loadSemantics);
  if (!isLoaded || !(proposedKg > 0) || !(reps > 0)) return NOT_APPLICABLE;
  const nowMs = Date.parse(now);
  const sets = setsOfExercise(events, now, exercise.id);
  const isEarlier = (set: SetEvent) =>
    (!userId || set.userId === userId) &&
    isCompletedWork(set) &&
    (set.reps ?? 0) > 0 &&
    Date.parse(set.occurredAtUtc) < nowMs;
  const done = sets.filter(isEarlier);
  const recent = setsSince(done, nowMs - STRENGTH_DAYS * DAY_MS).flatMap(earlierSet);
  if (recent.length > 0) return compare(proposal, recent, nowMs, mostRepsWith(proposedKg, done));
  const earlier = done.flatMap(earlierSet);
  const lastSession = earlier.filter(({ sessionId }) => sessionId === earlier.at(-1)?.sessionId);
  if (lastSession.length > 0) return compare(proposal, lastSession, nowMs);
  // Somebody who never told their weight can't be compared, but isn't new to the exercise either.
  return done.some(({ load }) => loadToKg(load)) ? NOT_APPLICABLE : firstTime(proposal);
}

/** How often such a load has ever been lifted in one set. */
const mostRepsWith = (kg: number, done: readonly SetEvent[]): number =>
  Math.max(
    0,
    ...done.map(({ load, reps }) => ((loadToKg(load) ?? 0) >= kg * (1 - TOLERANCE) ? (reps ?? 0) : 0)),
  );

/** Nothing for a set whose weight isn't known. */
function earlierSet(set: SetEvent): readonly EarlierSet[] {
  const liftedKg = movedKg(set) ?? 0;
  if (liftedKg <= 0) return [];
  const loadKg = loadToKg(set.load) ?? 0;
  return [
    {
      atMs: Date.parse(set.occurredAtUtc),
      sessionId: set.sessionId,
      loadKg,
      bodyKg: liftedKg - loadKg,
      // Nobody is taken to have left less than they will in the set to come, unless they have told.
      kg: estimateOneRepMax(liftedKg, set.reps ?? 0, set.rir ?? ASSUMED_RIR),
    },
  ];
}

function firstTime({ exercise, proposedKg, reps }: Proposal): LoadJumpCheck {
  const lightKg = wholeLoadKg(proposedKg * FIRST_TIME_SHARE, exercise);
  return {
    ...NOT_APPLICABLE,
    level: 'firstTime',
    calibration: lightKg < proposedKg ? { loadKg: lightKg, reps: clamp(reps, 3, 8) } : null,
    message: loadJumpInKg('firstTime', { saferKg: lightKg }),
    reasons: [token('FIRST_TIME_CALIBRATION_SET')],
  };
}

function compare(
  { exercise, proposedKg, reps }: Proposal,
  earlier: readonly EarlierSet[],
  nowMs: number,
  mostReps = 0,
): LoadJumpCheck {
  const last = earlier.at(-1);
  const bodyKg = last?.bodyKg ?? 0;
  const lastSession = earlier.filter(({ sessionId }) => sessionId === last?.sessionId);
  const lastTopKg = Math.max(...lastSession.map(({ loadKg }) => loadKg));

  const hadBreak = nowMs - (last?.atMs ?? nowMs) >= BREAK_DAYS * DAY_MS;
  const strengthKg = Math.max(...earlier.map(({ kg }) => kg)) * (hadBreak ? KEPT_AFTER_BREAK : 1);
  const strengthJump = estimateOneRepMax(bodyKg + proposedKg, reps, ASSUMED_RIR) / strengthKg - 1;
  const loadJump = (bodyKg + proposedKg) / (bodyKg + lastTopKg) - 1;
  const strengthJumpPercent = Math.round(strengthJump * 100);
  const isSmallStep = proposedKg - lastTopKg <= 2 * stepKgOf(exercise) + TOLERANCE;
  const safeKg = loadForReps(strengthKg * SAFE_GAIN, reps, ASSUMED_RIR) - bodyKg;
  // A load that would itself be the advice needs none.
  const judged = isSmallStep || proposedKg <= safeKg ? 'ok' : judge(strengthJump, loadJump);
  // What has been lifted before is no big step, unless it is to go far more often, or after a break.
  const isKnown = !hadBreak && mostReps > 0 && (mostReps >= reps || judged === 'caution');
  const level = isKnown ? 'ok' : judged;
  if (level === 'ok') {
    return { ...NOT_APPLICABLE, level, saferKg: proposedKg, lastTopKg, strengthJumpPercent };
  }

  // Dumbbells of pounds lie between the steps of kilograms: what went last time is no worse advice than less.
  const knownKg = lastTopKg <= safeKg ? lastTopKg : 0;
  const saferKg = Math.min(proposedKg, Math.max(knownKg, wholeLoadKg(safeKg, exercise)));
  return {
    level,
    saferKg,
    lastTopKg,
    strengthJumpPercent,
    calibration: saferKg < proposedKg ? { loadKg: saferKg, reps } : null,
    message: loadJumpInKg(level, { saferKg, lastTopKg, reps, percent: strengthJumpPercent }),
    reasons: [
      token(level === 'warn' ? 'LOAD_JUMP_WARNING' : 'LOAD_JUMP_CAUTION', {
        percent: strengthJumpPercent,
        saferKg,
      }),
    ],
  };
}

/** By how much more strength the set asks for, and how much more load, as fractions. */
function judge(strengthJump: number, loadJump: number): 'ok' | 'caution' | 'warn' {
  if (strengthJump > 0.15 || (loadJump > 0.3 && strengthJump > 0.05)) return 'warn';
  return strengthJump > 0.07 || (loadJump > 0.15 && strengthJump > 0.02) ? 'caution' : 'ok';
}

/** Rounded down to what can be loaded, and never to nothing. */
function wholeLoadKg(kg: number, exercise: Proposal['exercise']): number {
  const stepKg = stepKgOf(exercise);
  return Math.max(1, wholeSteps(kg, stepKg)) * stepKg;
}

const stepKgOf = ({ loadSemantics }: Proposal['exercise']): number =>
  loadSemantics === 'perDumbbell' ? DUMBBELL_STEP_KG : STEP_KG;
