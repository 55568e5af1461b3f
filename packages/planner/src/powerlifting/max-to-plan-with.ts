import type { PowerliftingLift } from '@velmo/contracts';
import { POWERLIFTING_MOVEMENTS } from '@velmo/exercise-catalog';
import {
  dailyBest,
  type KnownMax,
  type PlannedLifter,
  plannedMax,
  planningFromDays,
} from '@velmo/training-engine';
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
  const maxOf = (id: string, entered?: KnownMax) => plannedMax(id, asPlanned(today, lifter), entered);
  const competitionId = lifter.resolved.competitionIds[lift];
  const own = maxOf(competitionId);
  // Reps that fell short tell more of a lift than any other form of it.
  const forms = own.hasMissed && !own.isTold ? [] : harderForms(lift);
  const formsKg = forms.map(([id, share]) => maxOf(id).dueKg * leastTimes(share, own.isTold));
  const enteredAt = lifter.resolved.settings.maxes?.[lift]?.atUtc;
  const liftKg =
    source === 'history' || !enteredAt
      ? Math.max(e1rmKg, own.dueKg, ...formsKg)
      : Math.min(e1rmKg, maxOf(competitionId, { kg: e1rmKg, atMs: Date.parse(enteredAt) }).dueKg);
  // What is held still or gripped closely helps the lift with less than that lift itself, however good somebody is at it.
  return Math.min(ownKg ?? ratio * liftKg, Math.max(ratio, MOST_OF_LIFT) * liftKg);
}

const MOST_OF_LIFT = 0.97;

const harderForms = (lift: PowerliftingLift): [id: string, ratio: number][] =>
  Object.entries(POWERLIFTING_MOVEMENTS).flatMap(([id, movement]) =>
    movement.lift === lift && movement.role === 'variation' && movement.ratio < 1
      ? [[id, movement.ratio]]
      : [],
  );

/**
 * Nobody is weaker in a lift than in a harder form of it. Of what most people lift beyond that half of the way is believed, as
 * long as they haven't told themselves how hard the lift is.
 */
const leastTimes = (ratio: number, isTold: boolean): number =>
  isTold ? 1 : Math.max(1 / MOST_OF_LIFT, CAREFUL_SHARE / Math.sqrt(ratio));
const CAREFUL_SHARE = 0.9;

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
