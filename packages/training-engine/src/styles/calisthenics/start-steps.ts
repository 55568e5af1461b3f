/*
 * Picks the exercise at which each ladder begins, from a fixed table by training experience. Age
 * overrides experience: older adults get the beginner row whatever their level, with another pull
 * exercise if they are beginners.
 */
import type { CalisthenicsLadderId, TrainingExperience, TrainingProfile } from '@velmo/contracts';
import { olderAdult } from '../../profile/formula';

/**
 * Partial, because a row may leave a ladder out, as the beginner one does with handstand; callers
 * must handle a missing entry.
 */
type StartSteps = Readonly<Partial<Record<CalisthenicsLadderId, string>>>;

/**
 * The freeze covers only the outer object, and startStepsOf mostly hands out these very rows, so a
 * caller must not change what it gets.
 */
const START_STEPS: Readonly<Record<TrainingExperience, StartSteps>> = Object.freeze({
  beginner: {
    push: 'incline_pushup',
    pull: 'negative_pullup',
    row: 'ring_row',
    dip: 'parallel_bar_support_hold',
    squat: 'bodyweight_squat',
    hinge: 'glute_bridge',
    overhead: 'pike_pushup',
    l_sit: 'foot_supported_l_sit',
    hanging: 'hanging_knee_raise',
    core: 'dead_bug',
  },
  intermediate: {
    push: 'pushup',
    pull: 'chin_up',
    row: 'inverted_row',
    dip: 'dip',
    squat: 'split_squat',
    hinge: 'bodyweight_single_leg_rdl',
    overhead: 'pike_pushup',
    l_sit: 'tuck_l_sit',
    hanging: 'hanging_leg_raise',
    core: 'hollow_hold',
    handstand: 'wall_walk',
  },
  advanced: {
    push: 'diamond_pushup',
    pull: 'pullup',
    row: 'feet_elevated_inverted_row',
    dip: 'dip',
    squat: 'bodyweight_bulgarian_split_squat',
    hinge: 'bodyweight_single_leg_rdl',
    overhead: 'elevated_pike_pushup',
    l_sit: 'one_leg_l_sit',
    hanging: 'hanging_leg_raise',
    core: 'hollow_hold',
    handstand: 'wall_walk',
  },
});

/** The exercise with which each ladder starts for a user without a level; the first one where none is named. */
export function startStepsOf(profile: TrainingProfile, now: string): StartSteps {
  // For example, an advanced user starts push at diamond_pushup, but an older advanced one at
  // incline_pushup and without a handstand entry.
  if (!olderAdult(profile, now)) return START_STEPS[profile.experience];
  return profile.experience === 'beginner'
    ? { ...START_STEPS.beginner, pull: 'wger_182' }
    : START_STEPS.beginner;
}
