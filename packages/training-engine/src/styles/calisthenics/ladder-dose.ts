import type { CalisthenicsLadder, LadderStep } from '@velmo/exercise-catalog';
import { clamp } from '../../basics/numbers';
import { type ReasonToken, token } from '../../basics/reason-token';
import { HOLD_CAP_SECONDS } from '../../load/dose';
import { MOST_REPS } from '../../load/reps-again';
import type { LadderPosition } from './ladder-position';
import { nameArgs } from './name-args';
import { calisthenicsStepSpec, isTimedStep, ladderOf, stepAt } from './step-spec';

/** The most sets of one ladder in a session. */
export const MAX_LADDER_SETS = 5;

/** A best set of this share of the exit is near the next step. */
const NEAR_EXIT = 0.8;
/** The first step of the overhead ladder that is done upside down. */
const FIRST_INVERTED_STEP = 2;

/** How to train a ladder's step today. */
export type LadderDose = {
  readonly repRange: [number, number];
  /** Of each hold; null on steps counted in reps. */
  readonly durationSeconds: number | null;
  readonly restSeconds: number;
  /** The fewest reps in reserve that sets may aim for. */
  readonly minimumRir: 0 | 2;
  /** Whether a rep or two are missing for the next step. */
  readonly isNearExit: boolean;
  /** Share of the usual number of sets. */
  readonly setShare: 1 | 0.5;
  readonly reasons: readonly ReasonToken[];
  readonly maxSets?: 2;
};

/** `cautious` keeps holds from growing. */
export function ladderDose(
  position: LadderPosition,
  { cautious = false }: { readonly cautious?: boolean | undefined } = {},
): LadderDose {
  const ladder = ladderOf(position.ladder);
  const spec = calisthenicsStepSpec(position.ladder, position.step, position.focus);
  const isFirstLowering = spec.type === 'eccentric' && position.firstTimeOnStep;
  const isShort = needsTwoSetsFirst(position, spec);
  return {
    repRange: repRangeOf(position, spec),
    durationSeconds: isTimedStep(spec) ? holdSeconds(position, spec, cautious) : null,
    restSeconds: restSecondsOf(ladder, spec),
    minimumRir: needsReserve(position, spec) ? 2 : 0,
    isNearExit: !isTimedStep(spec) && (position.best ?? 0) >= NEAR_EXIT * spec.exit,
    setShare: isFirstLowering ? 0.5 : 1,
    reasons: [
      ...statusReasons(position, ladder, spec),
      ...goalReasons(position, ladder, spec),
      ...formReasons(position, spec),
      ...(isShort && !isFirstLowering ? [token('CALI_TWO_SETS_FIRST')] : []),
    ],
    ...(isShort && { maxSets: 2 }),
  };
}

function statusReasons(
  { status, step, cameFromId, earlyLevelUp, lockedWhy, returning }: LadderPosition,
  ladder: CalisthenicsLadder,
  { exerciseId }: LadderStep,
): ReasonToken[] {
  const reasons: ReasonToken[] = [];
  const to = nameArgs('to', exerciseId);
  if (status === 'levelUp') {
    const from = nameArgs('from', cameFromId ?? stepAt(ladder, step - 1).exerciseId);
    reasons.push(
      earlyLevelUp ? token('CALI_EARLY_LEVEL_UP', to) : token('CALI_LEVEL_UP', { ...from, ...to }),
    );
  }
  if (status === 'stepBack') reasons.push(token('CALI_STEP_BACK', to));
  if (status === 'locked' && lockedWhy) {
    reasons.push(token('CALI_STEP_LOCKED', { whyAr: lockedWhy.ar, whyEn: lockedWhy.en }));
  }
  if (status === 'top') reasons.push(token('CALI_LADDER_TOP'));
  if (returning) {
    const { days, steppedBack } = returning;
    reasons.push(
      steppedBack ? token('CALI_WELCOME_BACK_STEP', { days, ...to }) : token('CALI_WELCOME_BACK', { days }),
    );
  }
  return reasons;
}

function goalReasons(position: LadderPosition, ladder: CalisthenicsLadder, spec: LadderStep): ReasonToken[] {
  const { step, nextExerciseId, nextWithoutKit, blockedByKit, waitsToRetry, confirmExit } = position;
  const next = nameArgs('next', nextExerciseId ?? nextWithoutKit ?? stepAt(ladder, step + 1).exerciseId);
  const usualGoal = isTimedStep(spec) ? 'CALI_HOLD_GOAL' : 'CALI_REP_GOAL';
  const goal = nextWithoutKit && !blockedByKit ? 'CALI_GOAL_BEFORE_KIT' : usualGoal;
  return [
    ...(isLastStep(position, spec) ? [] : [token(goal, { exit: spec.exit, ...next })]),
    ...(blockedByKit ? [token('CALI_NEXT_NEEDS_KIT', nameArgs('next', blockedByKit))] : []),
    ...(waitsToRetry ? [token('CALI_WAITS_TO_RETRY', next)] : []),
    ...(confirmExit && nextExerciseId ? [token('CALI_CONFIRM_EXIT', next)] : []),
  ];
}

function formReasons(
  { firstTimeOnStep, wristCue }: LadderPosition,
  { type, straightArm }: LadderStep,
): ReasonToken[] {
  return [
    ...(type === 'eccentric' ? [token('CALI_SLOW_LOWERING')] : []),
    ...(type === 'eccentric' && firstTimeOnStep ? [token('CALI_FIRST_ECCENTRIC_SORENESS')] : []),
    ...(straightArm ? [token('CALI_STRAIGHT_ARM')] : []),
    ...(wristCue ? [token('CALI_WRIST_WARMUP')] : []),
  ];
}

/** Whether a step that is new, or was too hard last time, is kept to two sets. */
function needsTwoSetsFirst(position: LadderPosition, { target }: LadderStep): boolean {
  const { kind, status, firstTimeOnStep, firstAtUtc, lastSets, sessions, shortest } = position;
  if (kind === 'skill' || status === 'locked') return false;
  const isNewStep = (firstTimeOnStep || status === 'levelUp') && firstAtUtc !== null;
  const isStillNew = sessions <= MOST_SHORT_SESSIONS && (lastSets === 1 || lastSets === 2);
  const wasTooHard = isStillNew && shortest !== null && shortest < target[0];
  return isNewStep || wasTooHard;
}

/** Then more sets bring the missing reps sooner. */
const MOST_SHORT_SESSIONS = 3;

const MORE_REPS = 4;

/** Whether the goal of a step was reached, and there is no next one, or neither kit nor body allow it: more reps are left. */
const isLastStep = ({ nextExerciseId, status, shortest }: LadderPosition, spec: LadderStep): boolean =>
  (status === 'locked' || (nextExerciseId === undefined && (status === 'stay' || status === 'top'))) &&
  !isTimedStep(spec) &&
  (shortest ?? 0) >= spec.exit;

function repRangeOf(position: LadderPosition, spec: LadderStep): [number, number] {
  const { returning, shortest, status, waitsToRetry } = position;
  const [low, high] = spec.target;
  // Seconds come as reps, up to as many.
  if (isTimedStep(spec)) return [clamp(low, 1, MOST_REPS), clamp(high, 1, MOST_REPS)];
  // Until the next step has its second try, more reps of this one are what makes it possible.
  if (!returning && (waitsToRetry || isLastStep(position, spec))) {
    return [high, clamp((shortest ?? 0) + MORE_REPS, high, MOST_REPS)];
  }
  // Who wants many reps begins with those that the step takes, and comes to them by and by.
  const [fewest] = stepAt(ladderOf(position.ladder), position.step).target;
  if (fewest < low && (shortest ?? 0) < low) return returning ? [fewest, fewest] : [fewest, low];
  if (returning) return [low, low];
  // What every set of the last session reached is where this one begins.
  const goesOn = (status === 'stay' || status === 'locked') && !spec.weighted;
  return [goesOn ? clamp(shortest ?? 0, low, high) : low, high];
}

/**
 * A little more than the shortest hold of the last session; the least of the range after any change, but for who comes back from a
 * harder step and goes on where they were.
 */
function holdSeconds(
  { shortest, reachedBefore, status, returning, waitsToRetry }: LadderPosition,
  { target: [low], exit }: LadderStep,
  cautious: boolean,
): number {
  if (returning) return low;
  // Until the next step has its second try, longer holds of this one are what makes it possible.
  const longest = Math.max(exit, Math.min(HOLD_CAP_SECONDS, Math.round(MOST_BEYOND_EXIT * exit)));
  if (status === 'stepBack') return clamp(reachedBefore ?? low, low, longest);
  const goesOn = status === 'stay' || status === 'top' || status === 'locked';
  if (shortest === null || !goesOn) return low;
  const growth = exit <= 15 ? 2 : 5;
  return Math.min(waitsToRetry ? longest : exit, Math.max(low, shortest + (cautious ? 0 : growth)));
}

const MOST_BEYOND_EXIT = 1.5;

function restSecondsOf({ kind }: CalisthenicsLadder, spec: LadderStep): number {
  if (kind === 'core') return 60;
  if (kind === 'strength') return 90;
  if (!isTimedStep(spec)) return 120;
  return spec.straightArm ? 90 : 60;
}

const needsReserve = ({ kind, ladder, step }: LadderPosition, { type, straightArm }: LadderStep): boolean =>
  kind === 'skill' ||
  type !== 'reps' ||
  straightArm === true ||
  (ladder === 'overhead' && step >= FIRST_INVERTED_STEP);
