import { instantInDays } from '@velmo/contracts';
import type { SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { sleepsUntil } from '../week/today';
import { isOptional } from './optional-session';
import { decisionOfDay } from './plan-of-day';
import { isEmptied } from './spared-day';
import { hasTrainedSince, planForState } from './todays-plan';

export type WorkoutForecast = {
  /** The time of asking, on the day of the workout. */
  readonly availableAt: string;
  readonly plan: SessionPlan;
  /** Whether the user has trained since it was picked, so that a newer plan may have other exercises for the day. */
  readonly isOfBefore: boolean;
};

const DAYS_AHEAD = 14;

/**
 * On a rest day, the next day with a workout, as far as the plans on this phone reach. One that may as well be left out
 * counts only where no other follows.
 */
export function nextWorkoutForecast(state: AppState, now: string): WorkoutForecast | null {
  for (const step of forecastSteps(state, now)) if (step !== undefined) return step;
  return null;
}

/** The same, with a pause before each day, so that the screen stays awake. A search that nobody wants any more ends. */
export async function nextWorkoutForecastStepwise(
  state: AppState,
  now: string,
  isCancelled: () => boolean,
  pause: () => Promise<void> = () => new Promise((resolve) => setTimeout(resolve)),
): Promise<WorkoutForecast | null> {
  const steps = forecastSteps(state, now);
  while (true) {
    await pause();
    if (isCancelled()) return null;
    const { done, value } = steps.next();
    if (done || value !== undefined) return value ?? null;
  }
}

/** A step a day: the answer, or `undefined` to look further. */
function* forecastSteps(
  state: AppState,
  now: string,
): Generator<WorkoutForecast | null | undefined, undefined> {
  const nowMs = Date.parse(now);
  if (Number.isNaN(nowMs) || activeWorkout(state)) return;
  if (planForState(state, now).kind !== 'rest') return;
  yield undefined;

  let optional: WorkoutForecast | undefined;
  const wakesAt = sleepsUntil(state, now);
  for (let day = wakesAt ? 0 : 1; day <= DAYS_AHEAD; day++) {
    const availableAt = (day === 0 && wakesAt) || instantInDays(now, day, state.timezone);
    const decision = decisionOfDay(state, availableAt, { askedAt: now });
    if (decision.kind === 'safetyStop' || decision.kind === 'needsClarification') break;
    // The next plan may well have a workout for that day, so that a later one would be named wrongly.
    if (isEmptied(decision)) break;
    if (decision.kind === 'workout') {
      const { plan } = decision;
      const forecast = { availableAt, plan, isOfBefore: hasTrainedSince(state, plan.versions.asOf, now) };
      if (!isOptional(plan, state.profile, availableAt)) yield forecast;
      optional ??= forecast;
    }
    yield undefined;
  }
  if (optional) yield optional;
}
