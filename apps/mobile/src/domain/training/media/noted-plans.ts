import type { SessionPlan } from '@velmo/training-engine';
import { createWatchers } from '../../basics/watchers';

const watchers = createWatchers();
let plans: readonly SessionPlan[] = [];
let version = 0;

/** The workouts that the user is about to do, as the home screen shows them: their clips are wanted soon. */
export function noteUpcomingPlans(upcoming: readonly (SessionPlan | null | undefined)[]): void {
  const next = upcoming.filter((plan) => plan != null);
  if (exercisesIn(next) === exercisesIn(plans)) return;
  plans = next;
  version += 1;
  watchers.tell();
}

export const notedPlans = (): readonly SessionPlan[] => plans;
export const notedPlansVersion = (): number => version;
export const subscribeNotedPlans = watchers.subscribe;

const exercisesIn = (some: readonly SessionPlan[]): string =>
  some.map(({ blocks }) => blocks.map(({ exerciseId }) => exerciseId).join(',')).join('|');
