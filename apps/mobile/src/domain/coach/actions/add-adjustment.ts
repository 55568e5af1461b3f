import { type ProgramAdjustment, RESTRICTIVE_ADJUSTMENT_KINDS, type TrainingProfile } from '@velmo/contracts';
import {
  describeProgramAdjustment,
  endAdjustment,
  isAdjustmentActive,
  pruneProgramAdjustments,
} from '@velmo/training-engine';
import { startEdit, write } from '../profile-edit';
import { type ActionOutcome, refused } from './action-check';
import { hasSparedMuscle, PROTECTED } from './protections';

/**
 * The profile with one more adjustment in place of earlier ones. It never gives more work to what the user spares,
 * never makes a protection end sooner, and never pushes off the full list what makes the program more careful.
 */
export function addAdjustment(
  wanted: ProgramAdjustment,
  isReplaced: (earlier: ProgramAdjustment) => boolean,
  profile: TrainingProfile,
  now: string,
): ActionOutcome {
  const isMoreWork = wanted.kind === 'focusMuscle' || wanted.kind === 'laggingMuscle';
  if (isMoreWork && hasSparedMuscle(wanted.muscles, profile, now)) return refused(PROTECTED);

  const { programAdjustments: held = [] } = profile;
  const replaced = held.filter((earlier) => isAdjustmentActive(earlier, now) && isReplaced(earlier));
  const adjustment = isProtection(wanted)
    ? { ...wanted, endsAtUtc: latestEnd([wanted, ...replaced]) }
    : wanted;
  const others = held.map((earlier) => (replaced.includes(earlier) ? endAdjustment(earlier, now) : earlier));
  const programAdjustments = pruneProgramAdjustments([...others, adjustment], now);
  const isKept = (earlier: ProgramAdjustment) =>
    replaced.includes(earlier) || programAdjustments.includes(earlier) || !isAdjustmentActive(earlier, now);
  if (!held.filter(isRestrictive).every(isKept)) return refused('TOO_MANY_ADJUSTMENTS');
  return {
    edit: write(startEdit(profile), { programAdjustments }),
    lines: [describeProgramAdjustment(adjustment)],
  };
}

const isRestrictive = ({ kind }: ProgramAdjustment): boolean =>
  RESTRICTIVE_ADJUSTMENT_KINDS.some((restrictive) => restrictive === kind);

/** Whether it may never end sooner than it would have. */
const isProtection = ({ kind }: ProgramAdjustment): boolean => kind === 'injury' || kind === 'avoidExercise';

/** Null, which lasts until it is ended, is the latest. */
const latestEnd = (adjustments: readonly ProgramAdjustment[]): string | null =>
  adjustments
    .map(({ endsAtUtc }) => endsAtUtc)
    .reduce((a, b) => (a === null || b === null ? null : Date.parse(a) >= Date.parse(b) ? a : b));
