import { clamp } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock } from '@velmo/training-engine';
import { liftingSession } from './lifting/lifting-session';
import { cardioBlock } from './light/cardio-session';
import type { PlannedWorkout } from './planned-workout';
import { withBlocks } from './session-plan';
import type { Today } from './today';

/** Lifting for one's health takes no more than that, and is no work in less. */
const MOST_LIFTED_MINUTES = 30;
const FEWEST_LIFTED_MINUTES = 20;
const MOST_MINUTES = 60;
const SHORTEST_CARDIO_MINUTES = 10;

/** Who trains for cardio lifts for half of the time, and rides or walks for the rest. */
export function heartSession(today: Today): PlannedWorkout | null {
  const { profile } = today;
  const wholeMinutes = Math.min(MOST_MINUTES, profile.durationMinutes);
  const liftedMinutes = clamp(Math.round(wholeMinutes / 2), FEWEST_LIFTED_MINUTES, MOST_LIFTED_MINUTES);
  const minutes = wholeMinutes - liftedMinutes;
  if (minutes < SHORTEST_CARDIO_MINUTES) return liftingSession(today);
  const lifted = liftingSession({ ...today, profile: { ...profile, durationMinutes: liftedMinutes } });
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
      durationMinutes: wholeMinutes,
    },
    alternatives: [...alternatives.slice(0, end), [], ...alternatives.slice(end)],
  };
}
