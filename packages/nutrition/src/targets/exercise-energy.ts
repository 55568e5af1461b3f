import { clamp } from '@velmo/contracts';
import { estimateActivityEnergyKcal, MET_TABLE } from './activity-energy';
import { isPositive } from './body-rules';

/** What is known of how much somebody moves: the last 28 days, and the plan. */
export type ActivityEvidence = {
  /** Of each finished lifting workout. */
  readonly liftingMinutes28d: readonly number[];
  readonly cardio28d: readonly CardioEvidence[];
  readonly plannedDaysPerWeek?: number;
  readonly plannedMinutes?: number;
  /** Of cardio, a week. */
  readonly plannedCardioMinutes?: number;
  /** A day's average. */
  readonly avgSteps?: number;
  /** A day's average of what a wearable counts on top of rest. */
  readonly avgActiveKcal?: number;
  /** How many of the 28 days the app has known the user's workouts, where it hasn't known them all. */
  readonly observedDays?: number;
};

export type CardioEvidence = {
  readonly minutes: number;
  readonly met: number;
  /** Done on foot, so that the steps count it too. */
  readonly ambulatory?: boolean;
};

/** Pauses between the sets included. */
export const LIFTING_SESSION_MET = MET_TABLE.resistance_light;

/** Of cardio whose effort nobody measured. */
export const CARDIO_MET = 7;

const DAYS = 28;
const MAX_LIFTING_MINUTES = 180;
const MAX_CARDIO_MINUTES = 240;
const MAX_CARDIO_MET = 14;
/** From so many workouts on, what was done tells more than what was planned. */
const ENOUGH_WORKOUTS = 4;
const PLAN_SHARE = 0.5;
const WALKING_ABOVE_REST = MET_TABLE.walking_3_2_kmh;

/**
 * What exercise burns on an average day on top of rest. Of newly planned lifting a half is counted, as many never begin
 * it; who plans hours of running mostly runs them already.
 */
export function exerciseKcalPerDay(
  evidence: ActivityEvidence,
  weightKg: number,
  planShare = PLAN_SHARE,
): number {
  const lifting = evidence.liftingMinutes28d.filter(isPositive);
  const cardio = evidence.cardio28d.filter(({ minutes, met }) => isPositive(minutes) && isPositive(met));
  const stepsCountWalking = evidence.avgSteps !== undefined;
  const burnt = [
    ...lifting.map((minutes) => liftingKcal(minutes, weightKg)),
    ...cardio.map((activity) => cardioKcal(activity, weightKg, stepsCountWalking)),
  ];
  const observedKcal =
    burnt.reduce((sum, kcal) => sum + kcal, 0) / clamp(evidence.observedDays ?? DAYS, 7, DAYS);
  if (burnt.length >= ENOUGH_WORKOUTS) return observedKcal;
  return Math.max(observedKcal, plannedKcal(evidence, weightKg, planShare));
}

function plannedKcal(evidence: ActivityEvidence, weightKg: number, liftingShare: number): number {
  const { plannedDaysPerWeek, plannedMinutes, plannedCardioMinutes } = evidence;
  const isLifting = isPositive(plannedDaysPerWeek) && isPositive(plannedMinutes);
  const lifting = isLifting ? Math.min(7, plannedDaysPerWeek) * liftingKcal(plannedMinutes, weightKg) : 0;
  const cardio = isPositive(plannedCardioMinutes)
    ? estimateActivityEnergyKcal({ weightKg, minutes: plannedCardioMinutes, met: CARDIO_MET })
    : 0;
  return (lifting * liftingShare + cardio) / 7;
}

const liftingKcal = (minutes: number, weightKg: number) =>
  estimateActivityEnergyKcal({
    weightKg,
    minutes: Math.min(minutes, MAX_LIFTING_MINUTES),
    met: LIFTING_SESSION_MET,
  });

function cardioKcal(
  { minutes, met, ambulatory }: CardioEvidence,
  weightKg: number,
  stepsCountWalking: boolean,
): number {
  const counted = Math.min(met, MAX_CARDIO_MET);
  return estimateActivityEnergyKcal({
    weightKg,
    minutes: Math.min(minutes, MAX_CARDIO_MINUTES),
    met: ambulatory && stepsCountWalking ? Math.max(1, counted - WALKING_ABOVE_REST) : counted,
  });
}
