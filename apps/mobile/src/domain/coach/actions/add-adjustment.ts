import {
  isRestrictiveAdjustment,
  type LocalizedText,
  type MuscleId,
  type ProgramAdjustment,
  type TrainingProfile,
} from '@velmo/contracts';
import {
  describeProgramAdjustment,
  endAdjustment,
  isAdjustmentActive,
  pruneProgramAdjustments,
  sparedMuscles,
} from '@velmo/training-engine';
import { type ActionOutcome, refused } from './action-check';
import { startEdit, write } from './profile-edit';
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
  if (isMoreWork(wanted) && hasSparedMuscle(wanted.muscles, profile, now)) return refused(PROTECTED);

  const rested = wanted.kind === 'injury' ? withoutWorkOnHurt(profile, wanted, now) : profile;
  const { programAdjustments: held = [], trainingTuning } = rested;
  const replaced = held.filter((earlier) => isAdjustmentActive(earlier, now) && isReplaced(earlier));
  const adjustment = isProtection(wanted)
    ? { ...wanted, endsAtUtc: latestEnd([wanted, ...replaced]) }
    : wanted;
  const others = held.filter((earlier) => !replaced.includes(earlier));
  const programAdjustments = pruneProgramAdjustments([...others, adjustment], now);
  const isKept = (earlier: ProgramAdjustment) =>
    replaced.includes(earlier) || programAdjustments.includes(earlier) || !isAdjustmentActive(earlier, now);
  if (!held.filter(isRestrictiveAdjustment).every(isKept)) return refused('TOO_MANY_ADJUSTMENTS');
  return {
    edit: write(startEdit(profile), {
      programAdjustments,
      ...(trainingTuning !== profile.trainingTuning && { trainingTuning }),
    }),
    lines: [describeProgramAdjustment(adjustment), ...(rested === profile ? [] : [END])],
  };
}

/** What hurts now is no longer trained more than the rest. */
function withoutWorkOnHurt(
  profile: TrainingProfile,
  injury: ProgramAdjustment,
  now: string,
): TrainingProfile {
  const { programAdjustments: held = [], trainingTuning: tuning } = profile;
  const hurt = sparedMuscles({ restrictedMuscles: [], programAdjustments: [injury] }, now);
  const areHurt = (muscles: readonly MuscleId[]) => muscles.some((muscle) => hurt.includes(muscle));
  const unhurt = (muscles: readonly MuscleId[]) => muscles.filter((muscle) => !hurt.includes(muscle));
  const isHit = (earlier: ProgramAdjustment) =>
    isMoreWork(earlier) && isAdjustmentActive(earlier, now) && areHurt(earlier.muscles);
  const isTuned = tuning !== undefined && areHurt(tuning.focusMuscles);
  if (!held.some(isHit) && !isTuned) return profile;
  return {
    ...profile,
    programAdjustments: held.map((earlier) => {
      if (!isHit(earlier)) return earlier;
      const muscles = unhurt(earlier.muscles);
      return muscles.length > 0 ? { ...earlier, muscles } : endAdjustment(earlier, now);
    }),
    ...(isTuned && { trainingTuning: { ...tuning, focusMuscles: unhurt(tuning.focusMuscles) } }),
  };
}

const isMoreWork = ({ kind }: ProgramAdjustment): boolean =>
  kind === 'focusMuscle' || kind === 'laggingMuscle';

/** Whether it may never end sooner than it would have. */
const isProtection = ({ kind }: ProgramAdjustment): boolean => kind === 'injury' || kind === 'avoidExercise';

/** Null, which lasts until it is ended, is the latest. */
const latestEnd = (adjustments: readonly ProgramAdjustment[]): string | null =>
  adjustments
    .map(({ endsAtUtc }) => endsAtUtc)
    .reduce((a, b) => (a === null || b === null ? null : Date.parse(a) >= Date.parse(b) ? a : b));

export const END: LocalizedText = {
  ar: 'وقّف التركيز الحالي ومرّن كل العضلات زي العادة',
  en: 'End this focus and train all muscles as usual',
};
