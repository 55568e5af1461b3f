import { isBigLift, stationOf, worksSoreArea } from '@velmo/training-engine';
import { styleOf } from '../../today';
import { isWeighed } from '../lift-kinds';
import { isVeryShortSession } from '../short-sessions';
import { isBesideBigLift } from '../wishes';
import { chance } from './chance';
import type { Judges } from './choice';

const BIAS = 0.3;

/** What the user likes, and what they asked for today. */
export const BY_WISHES: Judges = {
  favourite: (exercise, { today }) => {
    const { favoriteExerciseIds, lockedExerciseIds } = today.profile;
    const isChosen = [favoriteExerciseIds, lockedExerciseIds].some((ids) => ids?.includes(exercise.id));
    return isChosen && !isBesideBigLift(exercise, today.lifts) ? 3 : 0;
  },
  /** The user asked for another plan than one with it. */
  seen: ({ id }, { today: { isFirst, request } }) => (isFirst && request.seenExerciseIds.has(id) ? -1 : 0),
  /** Whoever asks for another plan again and again gets another one each time. */
  another: ({ id }, { today: { isFirst, request } }) => {
    const { variant = '' } = request.options;
    return isFirst && variant.includes('"generation"') ? 1.2 * chance(`${variant} ${id}`) : 0;
  },
  /**
   * One leg at a time teaches more about balance than two, and free weights more than machines. Older people practise it
   * without any in their hands.
   */
  steady: (exercise, { today: { equipment, profile }, isOlder }) => {
    const isSteady = exercise.unilateral || exercise.modality === 'stability';
    const isWished = profile.goal === 'stability' && !isOlder;
    if (!isWished || stationOf(exercise, equipment).station !== 'free') return 0;
    return isSteady ? 1.6 : 0.5;
  },
  /** For who trains with the own body by choice. */
  ownWeight: ({ modality }, { today }) =>
    modality === 'calisthenics' && styleOf(today) === 'calisthenics' ? 1 : 0,
  /** Who asks for one side at a time gets it in about every second exercise. A sore ankle is spared it. */
  oneSided: (exercise, { today }) =>
    today.profile.preferUnilateral && exercise.unilateral && !worksSoreArea(exercise, today) ? 0.9 : 0,
  /** One side after the other takes twice the time, but without any weights one leg at a time is all that gets heavier. */
  twiceTheTime: (exercise, { today: { lifts, profile } }) => {
    if (!exercise.unilateral || !lifts.some(isWeighed)) return 0;
    if (isVeryShortSession(profile.durationMinutes)) return -1.5;
    return isBigLift(exercise) || profile.preferUnilateral ? 0 : -0.5;
  },
  bigLift: (exercise, { demand: { formula } }) => (isBigLift(exercise) ? formula.compoundBias : 0),
  freeWeight: (exercise, { today: { equipment }, demand: { formula } }) =>
    BIAS * formula.freeWeightBias * (stationOf(exercise, equipment).station === 'free' ? 1 : -1),
  bodyweight: ({ modality }, { demand: { formula } }) =>
    BIAS * formula.bodyweightBias * (modality === 'calisthenics' ? 1 : -1),
};
