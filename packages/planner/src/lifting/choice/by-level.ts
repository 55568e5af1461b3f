import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { exercisePopularity, isBigLift, loadedEquipmentId } from '@velmo/training-engine';
import { styleOf } from '../../today';
import { isHipThrust, isWeighed } from '../lift-kinds';
import { isOutOfReach } from '../out-of-reach';
import { isOutgrown } from '../outgrown';
import { tooHardIds } from '../reps-lately';
import { mostPressedKg, unprovenIds } from '../too-heavy';
import { isGym } from '../weights-at-home';
import { type Choice, type Judges, NEVER } from './choice';

/** What most coaches would take for somebody who has come as far as the user. */
export const BY_LEVEL: Judges = {
  popular: (exercise, { today: { profile } }) =>
    exercisePopularity(exercise, profile.goal, profile.experience),
  staple: ({ staple }) => (staple ? 0.15 : 0),
  /** Of two presses that are as good, the one whose weight can grow, for who no longer learns the movement. */
  weighed: (exercise, { isBeginner, isCaredFor }) =>
    exercise.pattern === 'horizontal_push' && isWeighed(exercise) && !isBeginner && !isCaredFor ? 0.05 : 0,
  /**
   * Of two that are as good, not the one with a band: nobody knows how hard it pulls, or when to take the next. In a gym nobody
   * curls one.
   */
  band: (exercise, { today: { equipment } }) => {
    if (exercise.loadSemantics !== 'band') return 0;
    return isBigLift(exercise) ? -0.1 : isGym(equipment) ? -3 : 0;
  },
  /** Nor a bridge without any weight, where the hips can push one up from the first day; least of all once one leg does it alone. */
  bareBridge: (exercise, { isCaredFor, isOlder, today: { lifts } }) => {
    if (!isBareBridge(exercise) || isCaredFor || isOlder) return 0;
    return !exercise.unilateral && lifts.some((each) => isBareBridge(each) && each.unilateral) ? -1 : -0.1;
  },
  evidence: ({ evidencePick }) => (evidencePick === 'favoured' ? 0.1 : evidencePick ? -0.1 : 0),
  /** The first press is a flat one. */
  flat: ({ angle }) => (angle === 'flat' ? 0.25 : 0),
  /** Own weight alone is little work for who has trained for long, where there is something heavier, and none at all on both legs. */
  tooEasy: (exercise, choice) => {
    if (!isTooEasy(exercise, choice)) return 0;
    return isOnBothLegs(exercise) ? -1.5 : -0.4;
  },
  /**
   * Nothing takes as much weight as a bar. Who begins learns a movement sooner on a machine or with dumbbells, and if they want
   * to get strong, goes on to the bar as soon as those tell what they can press. Nobody's first curl needs a whole one, while
   * young and sound hips lift it at once.
   */
  bar: (exercise, choice) => {
    const { isBeginner, isCaredFor, isOlder, today } = choice;
    const { equipment, lifts, profile, request } = today;
    if (exercise.loadSemantics !== 'barTotal') return 0;
    const isForStrength = profile.goal === 'strength';
    if (!isBeginner) return isForStrength ? (isOnlyBarToPull(exercise, lifts) ? 0.6 : 0.2) : 0;
    if (!isBigLift(exercise)) {
      const isReady = isHipThrust(exercise)
        ? !isOlder && !isCaredFor
        : hasOutgrownDumbbells(exercise, choice);
      return isReady ? 0 : -2.4;
    }
    const isFree = loadedEquipmentId(exercise, equipment) !== 'smith_machine';
    return isForStrength && isFree && !isOlder && mostPressedKg(request) !== null ? 1.4 : -0.4;
  },
  outOfReach: (exercise, { today }) => (isOutOfReach(exercise, today) ? NEVER : 0),
  /** Of two ways to pull with a band the one that leads to the first pull-up. */
  towardsBar: ({ id }) => (id === 'band_assisted_pullup' ? 0.4 : 0),
  /** Nobody has to find out on the bar whether they can lift themselves, where something else pulls. */
  unproven: ({ id, pattern }, { today }) => {
    // Who has a weight to press finds out with that.
    const isPikeInstead =
      id === 'pike_pushup' &&
      today.lifts.some(
        (each) =>
          each.pattern === 'vertical_push' && isWeighed(each) && !tooHardIds(today.request).has(each.id),
      );
    // Workouts of the day are full of pull-ups, for which no band that is pulled down makes anybody ready.
    const isNeeded =
      pattern === 'vertical_pull' &&
      styleOf(today) === 'crossfit' &&
      !today.lifts.some((each) => each.pattern === pattern && isWeighed(each));
    return (unprovenIds(today.request).has(id) && !isNeeded) || isPikeInstead ? -2 : 0;
  },
};

/** Whoever wants to get strong and has but one bar to pull off the floor pulls it. */
const isOnlyBarToPull = (exercise: ExerciseRecord, lifts: readonly ExerciseRecord[]): boolean =>
  exercise.pattern === 'hinge' &&
  !lifts.some(
    (each) => each !== exercise && each.pattern === exercise.pattern && each.loadSemantics === 'barTotal',
  );

/** Whether the dumbbells that somebody has had for a movement have become light. */
const hasOutgrownDumbbells = ({ pattern }: ExerciseRecord, { today, demand }: Choice): boolean =>
  today.lifts.some(
    (each) =>
      each.pattern === pattern && each.loadSemantics === 'perDumbbell' && isOutgrown(each, today, demand),
  );

const isBareBridge = ({ loadSemantics, pattern }: ExerciseRecord): boolean =>
  pattern === 'hip_extension' && loadSemantics === 'bodyweightOnly';

const isTooEasy = (
  { loadSemantics, skillTier }: ExerciseRecord,
  { isBeginner, isCaredFor }: Choice,
): boolean => loadSemantics === 'bodyweightOnly' && skillTier === 'beginner' && !isBeginner && !isCaredFor;

/** Twenty of them, with as many left, are no set. */
export const isTooEasyForLegs = (exercise: ExerciseRecord, choice: Choice): boolean =>
  isOnBothLegs(exercise) && isTooEasy(exercise, choice);

const isOnBothLegs = ({ pattern, unilateral }: ExerciseRecord): boolean =>
  !unilateral && LEG_PATTERNS.includes(pattern);
const LEG_PATTERNS: readonly ExerciseRecord['pattern'][] = [
  'squat',
  'hinge',
  'hip_extension',
  'plantar_flexion',
];
