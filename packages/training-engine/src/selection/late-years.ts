import type { TrainingProfile } from '@velmo/contracts';
import { type ExerciseRecord, ladderStepOf } from '@velmo/exercise-catalog';
import { isDeepOnOneLeg, isHeadDown } from '../care/adaptive-limits';
import { olderAdult, profileAge } from '../profile/formula';

const LATE_YEARS = 70;
const HARD_PATTERNS: readonly ExerciseRecord['pattern'][] = [
  'dip',
  'hip_flexion',
  'compression',
  'conditioning',
];
const STRENGTH: readonly ExerciseRecord['modality'][] = ['resistance', 'calisthenics', 'stability'];

/**
 * Who begins past sixty, or doesn't get up from the floor, neither hangs nor holds themselves up on their arms to lift the
 * legs, nor on the end of a bench.
 */
const liftsLegsInTheAir = ({ demands, pattern }: ExerciseRecord): boolean =>
  (pattern === 'hip_flexion' && demands.includes('hanging')) ||
  (pattern === 'hip_extension' && demands.includes('onBelly'));

/**
 * Whether an exercise risks more than it gives from seventy on: dips and holding oneself up on the arms for the shoulders,
 * a bending trunk for the spine, deep squats on one leg for the knees, letting the body down on muscles that can't lift it,
 * and, for who isn't used to them, hanging by the hands, lunges and rows with the feet up, whatever is done fast or with the
 * head down.
 */
export function isForYoungerYears(
  exercise: ExerciseRecord,
  profile: Pick<TrainingProfile, 'adaptiveLimits' | 'birthYear' | 'experience'>,
  now: string,
): boolean {
  const { demands, modality, pattern } = exercise;
  const isFrail = olderAdult(profile, now) || profile.adaptiveLimits?.noFloor === true;
  const isTooMuch = liftsLegsInTheAir(exercise) || isDeepOnOneLeg(exercise);
  if (profile.experience === 'beginner' && isFrail && isTooMuch) return true;
  if (!STRENGTH.includes(modality) || (profileAge(profile, now) ?? 0) < LATE_YEARS) return false;
  return (
    HARD_PATTERNS.includes(pattern) ||
    demands.includes('roundedSpine') ||
    isLoweredTooHeavy(exercise, profile) ||
    isDeepOnOneLeg(exercise) ||
    (demands.includes('hanging') && profile.experience === 'beginner') ||
    (profile.experience !== 'advanced' &&
      (demands.includes('explosive') || isHeadDown(exercise) || isWithFeetUp(exercise)))
  );
}

/** Who has trained for long is near the pull-up of which they do the way down. */
function isLoweredTooHeavy(
  { id }: ExerciseRecord,
  { experience }: Pick<TrainingProfile, 'experience'>,
): boolean {
  const { ladder, step } = ladderStepOf(id) ?? {};
  return step?.type === 'eccentric' && !(ladder?.id === 'pull' && experience === 'advanced');
}

const isWithFeetUp = ({ id, pattern, skillTier }: ExerciseRecord): boolean =>
  skillTier !== 'beginner' && (pattern === 'lunge' || ladderStepOf(id)?.ladder.id === 'row');
