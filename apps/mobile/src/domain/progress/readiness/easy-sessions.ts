import { median, onceEach, remembered, type SetEvent, steady } from '@velmo/contracts';
import {
  isExtraBlock,
  isLightPlan,
  isLoweredSlowly,
  type PlannedEffort,
  resolveTrainingFormula,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/**
 * The workouts that were planned to be easier than usual, as in a lighter week or in Ramadan: they tell nothing of the
 * user's strength or strain.
 */
export const easySessions = (
  { profile, sessions }: Pick<AppState, 'profile' | 'sessions'>,
  now: string,
): ReadonlySet<string> => easierThanUsual(sessions, resolveTrainingFormula(profile, now).targetRir);

/** Years of lifts are judged by these, and needn't be again after each workout. */
const easierThanUsual = remembered(
  steady(
    (sessions: readonly WorkoutSession[], plannedRir: number) => {
      const reserves = sessions.map(leastReserve).filter(Number.isFinite);
      // Who has just begun to train harder hasn't rested before.
      return easierSessions(sessions, Math.max(plannedRir, reserves.length > 0 ? median(reserves) : 0));
    },
    (before, after) => before.size === after.size && [...after].every((id) => before.has(id)),
  ),
);

/** Those of lighter weeks and of Ramadan alone: nothing else asks for so many reps in reserve. */
export const lighterSessions = remembered(
  (sessions: readonly WorkoutSession[]): ReadonlySet<string> => easierSessions(sessions, MOST_USUAL_RIR),
);
const MOST_USUAL_RIR = 3;

/** The workouts that asked for more reps in reserve. */
const easierSessions = (sessions: readonly WorkoutSession[], rir: number): ReadonlySet<string> =>
  new Set(
    sessions
      .filter((session) => {
        const reserve = leastReserve(session);
        return Number.isFinite(reserve) && (reserve > rir || session.plan.ramadanDemand === 'lighter');
      })
      .map(({ id }) => id),
  );

/**
 * What a set was planned with; undefined for one that no plan asked for. The very same rule stays while workouts are
 * added one by one: they change nothing for the sets before them, which needn't be judged anew.
 */
export const plannedEffort = remembered((sessions: readonly WorkoutSession[]) => {
  const { plans } = current;
  const added = sessions.filter(({ id, plan }) => plans.get(id) !== plan);
  const isKept = added.length <= 1 && plans.size + added.length === sessions.length;
  if (!isKept) current = effortRule();
  for (const { id, plan } of isKept ? added : sessions) current.plans.set(id, plan);
  return current.effort;
});

/** Knows the plans that were added to it. */
function effortRule() {
  const plans = new Map<string, WorkoutSession['plan']>();
  const effort = ({ sessionId, exerciseId }: SetEvent): PlannedEffort | undefined => {
    const plan = plans.get(sessionId);
    return plan && plan.focus !== 'imported' ? effortsIn(plan).get(exerciseId) : undefined;
  };
  return { plans, effort };
}
let current = effortRule();

const effortsIn = onceEach(
  ({ blocks }: WorkoutSession['plan']): ReadonlyMap<string, PlannedEffort> =>
    new Map(
      blocks.map(({ exerciseId, targetRir, repRange, tempo }) => [
        exerciseId,
        {
          ...{ rir: targetRir, mostReps: repRange[1], leastReps: repRange[0] },
          isSlow: isLoweredSlowly(tempo),
        },
      ]),
    ),
);

/**
 * The fewest reps in reserve that the lifts of a workout were planned with; endless where it has none. Runs and stretches
 * leave many, and would make lighter weeks look usual to who runs more than they lift.
 */
const leastReserve = onceEach(({ plan }: WorkoutSession): number => {
  const lifts = isLightPlan(plan) ? [] : plan.blocks.filter((block) => !isExtraBlock(block));
  return lifts.reduce((least, { targetRir }) => Math.min(least, targetRir), Number.POSITIVE_INFINITY);
});
