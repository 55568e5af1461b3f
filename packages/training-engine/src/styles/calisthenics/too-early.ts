import type { TrainingProfile } from '@velmo/contracts';
import { type CalisthenicsLadder, ladderStepOf } from '@velmo/exercise-catalog';
import { DAY_MS } from '../../basics/numbers';
import { olderAdult } from '../../profile/formula';
import type { LadderLog } from './ladder-log';

/** Weeks of training after which a ladder asks nothing any more that an older body isn't used to. */
const WEEKS_TO_GET_USED = 8;
/** From these steps on a ladder is done upside down, where dizziness or a fall is worst. */
const FIRST_UPSIDE_DOWN = ['wall_walk', 'wall_hspu_negative', 'german_hang'];

/** From these steps on the whole body hangs on the spine, which doesn't forgive that any more. */
const FIRST_HARD_ON_SPINE = ['hanging_leg_raise', 'tuck_dragon_flag'];

/** Hands that push two thirds of the body up a few times don't walk up a wall with nearly all of it. */
const PUSH_UPS_BEFORE_WALK = 10;
const WALL_WALK = 'wall_walk';

/**
 * The steps of a ladder that a user isn't ready for yet. Beginners walk up no wall before some push-ups in a row, unless
 * they have told that they can. Older ones leave out, however strong, those upside down, and as beginners those that lower
 * the whole weight slowly, which leaves untrained muscles sore for days. The hardest for the spine never come.
 */
export function tooEarlySteps(
  { id, steps }: CalisthenicsLadder,
  profile: TrainingProfile,
  log: LadderLog,
  now: string,
): ReadonlySet<string> {
  const idsFrom = (index: number) =>
    new Set(index < 0 ? [] : steps.slice(index).map(({ exerciseId }) => exerciseId));
  if (!olderAdult(profile, now)) {
    const wallWalk = steps.findIndex(({ exerciseId }) => exerciseId === WALL_WALK);
    const isKnown =
      profile.calisthenics?.levels[id] !== undefined || log.setsOf(id).some(({ step }) => step >= wallWalk);
    const mustWait = profile.experience === 'beginner' && !isKnown && !doesPushUps(log);
    return idsFrom(mustWait ? wallWalk : -1);
  }
  const hardOnSpine = idsFrom(steps.findIndex(({ exerciseId }) => FIRST_HARD_ON_SPINE.includes(exerciseId)));
  if (hardOnSpine.size > 0 || profile.experience === 'advanced') return hardOnSpine;
  const weeks = log.setsOf(id).map(({ atMs }) => Math.floor((Date.parse(now) - atMs) / (7 * DAY_MS)));
  if (new Set(weeks).size >= WEEKS_TO_GET_USED) return new Set();
  const firstUpsideDown = steps.findIndex(({ exerciseId }) => FIRST_UPSIDE_DOWN.includes(exerciseId));
  const isTooEarly = ({ type }: (typeof steps)[number], index: number) =>
    (firstUpsideDown >= 0 && index >= firstUpsideDown) ||
    (profile.experience === 'beginner' && type === 'eccentric');
  return new Set(steps.filter(isTooEarly).map(({ exerciseId }) => exerciseId));
}

const doesPushUps = (log: LadderLog): boolean => {
  const usual = ladderStepOf('pushup')?.index ?? 0;
  return log
    .setsOf('push')
    .some(({ step, value = 0 }) => step > usual || (step === usual && value >= PUSH_UPS_BEFORE_WALK));
};
