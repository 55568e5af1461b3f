import { exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock } from '@velmo/training-engine';
import { liftingSession } from './lifting/lifting-session';
import { cardioBlock } from './light/cardio-session';
import type { PlannedWorkout } from './planned-workout';
import { withBlocks } from './session-plan';
import type { Today } from './today';

const LIFTED_MINUTES = 30;
/** No workout of that kind needs more than an hour. */
const MOST_MINUTES = 60;
const SHORTEST_CARDIO_MINUTES = 10;

/** Who trains for cardio lifts for their health, which takes half an hour, and rides or walks for the rest of the time. */
export function heartSession(today: Today): PlannedWorkout | null {
  const { profile } = today;
  const minutes = Math.min(MOST_MINUTES, profile.durationMinutes) - LIFTED_MINUTES;
  if (minutes < SHORTEST_CARDIO_MINUTES) return liftingSession(today);
  const lifted = liftingSession({ ...today, profile: { ...profile, durationMinutes: LIFTED_MINUTES } });
  const cardio = lifted && cardioBlock(today, 'zone2', minutes);
  if (!cardio) return lifted;
  const { plan, alternatives } = lifted;
  const stretches = plan.blocks.findIndex(({ role }) => role === 'cooldown');
  const end = stretches < 0 ? plan.blocks.length : stretches;
  const block: PlanBlock = { ...cardio, role: 'finisher' };
  const isCardio = ({ exerciseId }: PlanBlock) => exerciseById(exerciseId)?.modality === 'cardio';
  // What little time the lifts left has its walk already.
  if (plan.blocks.some(isCardio)) return lifted;
  return {
    ...lifted,
    plan: {
      ...withBlocks(plan, [...plan.blocks.slice(0, end), block, ...plan.blocks.slice(end)]),
      durationMinutes: LIFTED_MINUTES + minutes,
    },
    alternatives: [...alternatives.slice(0, end), [], ...alternatives.slice(end)],
  };
}
