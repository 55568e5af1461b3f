import { exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock } from '@velmo/training-engine';
import { liftingSession } from './lifting/lifting-session';
import { cardioBlock } from './light/cardio-session';
import type { PlannedWorkout } from './planned-workout';
import { secondsOf } from './session-plan';
import type { Today } from './today';

/** Enough for legs, hips, a press and a pull. */
const LIFTED_MINUTES = 30;
const MOST_MINUTES = 60;
const SHORTEST_CARDIO_MINUTES = 10;

/** Who trains for cardio lifts for their health, which takes half an hour, and rides or walks for the rest of the time. */
export function heartSession(today: Today): PlannedWorkout | null {
  const { profile } = today;
  const wholeMinutes = Math.min(MOST_MINUTES, profile.durationMinutes);
  const minutes = wholeMinutes - LIFTED_MINUTES;
  if (minutes < SHORTEST_CARDIO_MINUTES) return liftingSession(today);
  const lifted = liftingSession({ ...today, profile: { ...profile, durationMinutes: LIFTED_MINUTES } });
  if (!lifted) return null;
  const { plan, alternatives } = lifted;
  // What the lifts left of their time may have some cardio already.
  const place = plan.blocks.findIndex(({ exerciseId }) => exerciseById(exerciseId)?.modality === 'cardio');
  const replaced = place < 0 ? [] : plan.blocks.slice(place, place + 1);
  const cardio = cardioBlock(today, 'zone2', minutes + Math.round(secondsOf(replaced) / 60));
  if (!cardio) return lifted;
  const stretches = plan.blocks.findIndex(({ role }) => role === 'cooldown');
  const at = [place, stretches].find((index) => index >= 0) ?? plan.blocks.length;
  const block: PlanBlock = { ...cardio, role: 'finisher' };
  const withCardio = <Item>(items: readonly Item[], item: Item): Item[] => [
    ...items.slice(0, at),
    item,
    ...items.slice(at + replaced.length),
  ];
  return {
    ...lifted,
    plan: {
      ...plan,
      blocks: withCardio(plan.blocks, block),
      estimatedSeconds: plan.estimatedSeconds + block.estimatedSeconds - secondsOf(replaced),
      durationMinutes: wholeMinutes,
    },
    alternatives: withCardio(alternatives, []),
  };
}
