import { median, onceEach, remembered, type SetEvent } from '@velmo/contracts';
import {
  isExtraBlock,
  type PlannedEffort,
  resolveTrainingFormula,
  type WorkoutSession,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { isLight } from '../../training/plans/bundle-days';

/**
 * The workouts that were planned to be easier than usual, as in a lighter week or in Ramadan: they tell nothing of the
 * user's strength or strain.
 */
export const easySessions = (
  { profile, sessions }: Pick<AppState, 'profile' | 'sessions'>,
  now: string,
): ReadonlySet<string> => easierThanUsual(sessions, resolveTrainingFormula(profile, now).targetRir);

const easierThanUsual = remembered((sessions: readonly WorkoutSession[], plannedRir: number) => {
  const reserves = sessions.map(leastReserve).filter(Number.isFinite);
  // Who has just begun to train harder hasn't rested before.
  const easier = easierSessions(sessions, Math.max(plannedRir, reserves.length > 0 ? median(reserves) : 0));
  const isSame = easier.size === lastEasier.size && [...easier].every((id) => lastEasier.has(id));
  if (!isSame) lastEasier = easier;
  return lastEasier;
});
/** Years of lifts are judged by it, and needn't be again after each workout. */
let lastEasier: ReadonlySet<string> = new Set();

/** Those of lighter weeks and of Ramadan alone: nothing else asks for so many reps in reserve. */
export const lighterSessions = (sessions: readonly WorkoutSession[]): ReadonlySet<string> =>
  easierSessions(sessions, MOST_USUAL_RIR);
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

/** What a set was planned with; undefined for one that no plan asked for. */
export const plannedEffort = remembered((sessions: readonly WorkoutSession[]) => {
  const plans = new Map(sessions.map(({ id, plan }) => [id, plan]));
  // One workout more changes nothing for the sets before it, and the very same rule spares judging them anew.
  const isSame = [...last.plans].every(([id, plan]) => plans.get(id) === plan);
  if (isSame && plans.size <= last.plans.size + 1) last.plans = plans;
  else last = planned(plans);
  return last.effort;
});

type Plans = ReadonlyMap<string, WorkoutSession['plan']>;

function planned(plans: Plans) {
  const known = {
    plans,
    effort: ({ sessionId, exerciseId }: SetEvent): PlannedEffort | undefined => {
      const plan = known.plans.get(sessionId);
      return plan && plan.focus !== 'imported' ? effortsIn(plan).get(exerciseId) : undefined;
    },
  };
  return known;
}
let last = planned(new Map());

const effortsIn = onceEach(
  ({ blocks }: WorkoutSession['plan']): ReadonlyMap<string, PlannedEffort> =>
    new Map(
      blocks.map(({ exerciseId, targetRir, repRange }) => [
        exerciseId,
        { rir: targetRir, mostReps: repRange[1], leastReps: repRange[0] },
      ]),
    ),
);

/**
 * The fewest reps in reserve that the lifts of a workout were planned with; endless where it has none. Runs and stretches
 * leave many, and would make lighter weeks look usual to who runs more than they lift.
 */
const leastReserve = onceEach(({ plan }: WorkoutSession): number => {
  const lifts = isLight(plan) ? [] : plan.blocks.filter((block) => !isExtraBlock(block));
  return lifts.reduce((least, { targetRir }) => Math.min(least, targetRir), Number.POSITIVE_INFINITY);
});
