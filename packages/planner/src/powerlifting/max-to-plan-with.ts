import type { PowerliftingLift } from '@velmo/contracts';
import { dailyBest, type PlannedLifter, plannedMax, planningFromDays } from '@velmo/training-engine';
import type { Today } from '../today';
import type { ChosenLift } from './lift-choice';
import type { Lifter } from './lifter';

const HISTORY_DAYS = 84;

/**
 * The max from which the loads of a lift are written. Planned sets leave something in reserve: what the log alone shows is
 * less than the lifter can do, and would make each load lighter than the one before.
 */
export function maxToPlanWith(
  lift: PowerliftingLift,
  { exercise, ratio }: Pick<ChosenLift, 'exercise' | 'ratio'>,
  today: Today,
  lifter: Lifter,
): number | undefined {
  const ownKg = ratio === 1 ? undefined : ownMax(exercise.id, today, lifter);
  const { e1rmKg, source } = lifter.estimates[lift];
  if (e1rmKg === undefined) return ownKg;
  const dueKg =
    source === 'history'
      ? plannedMax(lifter.resolved.competitionIds[lift], asPlanned(today, lifter)).dueKg
      : 0;
  const liftKg = Math.max(e1rmKg, dueKg);
  // What is held still or gripped closely helps the lift with less than that lift itself, however good somebody is at it.
  return Math.min(ownKg ?? ratio * liftKg, Math.max(ratio, MOST_OF_LIFT) * liftKg);
}

const MOST_OF_LIFT = 0.97;

/** Of an exercise that helps a lift; undefined until it was done. */
function ownMax(exerciseId: string, today: Today, lifter: Lifter): number | undefined {
  const nowMs = Date.parse(today.now);
  const { beginner } = lifter.resolved;
  const days = dailyBest(today.log, new Set([exerciseId]), nowMs, beginner, HISTORY_DAYS);
  const shownKg = planningFromDays(days, nowMs);
  return shownKg && Math.max(shownKg, plannedMax(exerciseId, asPlanned(today, lifter)).dueKg);
}

const asPlanned = ({ log, now, profile }: Today, { resolved }: Lifter): PlannedLifter => ({
  events: log,
  now,
  profile,
  resolved,
});
