import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { activeCareMode, olderAdult, type ReasonToken, takesExternalLoad } from '@velmo/training-engine';
import { isStrengthWork } from './lifting/lift-kinds';
import { bodyKgOf } from './lifting/too-heavy';
import type { Today } from './today';

/** From there on hands that aren't used to it hardly hold the body. */
const HEAVY_KG = 100;

type Somebody = Pick<Today, 'profile' | 'now' | 'request'>;

/**
 * Who is older, has weak bones, can't get up from the floor, looks after a painful area, or is heavy and hasn't trained for
 * years, gets the gentle drills, and something to hold on to.
 */
export const needsGentle = ({ profile, now, request }: Somebody): boolean =>
  olderAdult(profile, now) ||
  profile.adaptiveLimits?.osteoporosis === true ||
  profile.adaptiveLimits?.noFloor === true ||
  activeCareMode(profile) !== null ||
  (profile.experience !== 'advanced' && bodyKgOf(request) >= HEAVY_KG);

/** With nothing in the hands they may as well hold a chair. */
export const holdOnReasons = (exercise: ExerciseRecord, today: Somebody): ReasonToken[] =>
  isUnsteady(exercise) && needsGentle(today) ? [{ code: 'ADAPTIVE_HOLD_ON' }] : [];

const UNSTEADY_DRILLS: readonly ExerciseRecord['sessionRole'][] = ['balance', 'flow'];

function isUnsteady(exercise: ExerciseRecord): boolean {
  const { demands, pattern, sessionRole } = exercise;
  if (!demands.includes('standing')) return false;
  return isStrengthWork(exercise)
    ? !takesExternalLoad(exercise) && (pattern === 'lunge' || demands.includes('onOneLeg'))
    : UNSTEADY_DRILLS.includes(sessionRole) || demands.includes('onOneLeg');
}
