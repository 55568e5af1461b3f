import type { PlanBundleWorkout, SetEvent } from '@velmo/contracts';
import { createSetEvent, type PlanBundleDay } from '@velmo/training-engine';
import type { Today } from './today';
import { toldByPlan } from './told-by-plan';

/** The sets that a planned workout will leave in the log, so that the next day is planned behind it. */
export function asIfDone({ decision }: PlanBundleDay, { now, profile }: Today): SetEvent[] {
  if (decision.kind !== 'workout') return [];
  const { plan } = decision;
  const startMs = Date.parse(now);
  let done = 0;
  return plan.blocks.flatMap(
    ({ exerciseId, sets, repRange, restSeconds, durationSeconds, suggestedLoadKg, targetRir, role }) =>
      role === 'warmup' || role === 'cooldown' || role === 'mobility'
        ? []
        : Array.from({ length: sets }, (_, index) => {
            const set = createSetEvent({
              id: `${plan.id} ${exerciseId} ${index}`,
              sessionId: plan.id,
              userId: profile.id,
              exerciseId,
              ...(plan.focus === 'cardio' && { kind: 'cardio' }),
              occurredAtUtc: new Date(startMs + ++done * 1000).toISOString(),
              // What a set asks for is what most people do.
              reps: durationSeconds === null ? repRange[0] : null,
              durationSeconds,
              restBeforeSeconds: restSeconds,
              rir: targetRir,
              effortSource: 'reportedRir',
            });
            return { ...set, load: { ...set.load, value: suggestedLoadKg } };
          }),
  );
}

/** What those sets won't tell of the workout, by its id. */
export function toldIfDone({ decision }: PlanBundleDay): readonly (readonly [string, PlanBundleWorkout])[] {
  if (decision.kind !== 'workout') return [];
  const { id: sessionId } = decision.plan;
  const told = toldByPlan(decision.plan);
  return Object.keys(told).length > 0 ? [[sessionId, { sessionId, ...told }]] : [];
}
