import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  barStep,
  emptyBarKg,
  FREE_WEIGHT_STEP_KG,
  isLightPhase,
  LIGHT_PHASE_SHARE,
  meetWarmups,
  type PlanBlock,
  POUND_STEP_KG,
  type ReasonToken,
  roundDownKg,
  type SetPlan,
  shareOfMax,
  type WorkSet,
} from '@velmo/training-engine';
import { type Dose, doseSeconds } from '../lifting/dose';
import { ledUpTo, loadedBlock, withWarmupSets } from '../lifting/loaded-block';
import { trainsInPounds } from '../lifting/loads-at-hand';
import { isShortSession } from '../lifting/short-sessions';
import type { Today } from '../today';
import type { Lifter } from './lifter';

const HEAVY_REST_SECONDS = 180;
const LIGHT_REST_SECONDS = 120;
const LIGHT_RPE = 6.5;
/** The warm-up of so few reps is a ramp to a heavy set. */
const HEAVY_REPS = 3;
const MOST_WARMUPS = 5;

/** Nobody hunts for the smallest plates before the day on which they count. */
export const trainingStepKg = (today: Today): number =>
  trainsInPounds(today) ? POUND_STEP_KG : Math.max(FREE_WEIGHT_STEP_KG, barStep(today.equipment));

/** The dose of a lift's sets as every other exercise has one. */
export function doseOfSets(
  sets: readonly WorkSet[],
  reasons: readonly ReasonToken[],
  { profile }: Today,
): Dose {
  const reps = sets.map((set) => set.reps);
  const hardest = Math.max(...sets.map(({ rpe }) => rpe));
  const isHurried = isShortSession(profile.durationMinutes);
  return {
    sets: sets.length,
    repRange: [Math.min(...reps), Math.max(...reps)],
    restSeconds: hardest > LIGHT_RPE && !isHurried ? HEAVY_REST_SECONDS : LIGHT_REST_SECONDS,
    // Nobody leaves half a rep.
    targetRir: Math.floor(10 - hardest),
    durationSeconds: null,
    reasons,
  };
}

/** The block of a lift with a load for each set; without a known max the lifter finds the load. */
export function liftBlock(
  exercise: ExerciseRecord,
  sets: readonly WorkSet[],
  dose: Dose,
  maxKg: number | undefined,
  today: Today,
  lifter: Lifter,
): PlanBlock {
  if (maxKg === undefined) {
    return withWarmupSets(loadedBlock(exercise, dose, today, lifter.demand), exercise, today, lifter.demand);
  }
  const step = trainingStepKg(today);
  const barKg = emptyBarKg(exercise, today.equipment);
  const planned = sets.map(({ kind, reps, rpe }) => ({
    kind,
    reps,
    rpe,
    loadKg: Math.max(barKg, roundDownKg(loadFor(maxKg, reps, rpe, lifter), step)),
  }));
  return withSetPlan(exercise, planned, dose, today, lifter);
}

export function withSetPlan(
  exercise: ExerciseRecord,
  sets: SetPlan['sets'],
  dose: Dose,
  today: Today,
  { demand }: Lifter,
  args: NonNullable<ReasonToken['args']> = {},
): PlanBlock {
  const [first] = sets;
  const block: PlanBlock = {
    ...dose,
    exerciseId: exercise.id,
    suggestedLoadKg: first?.loadKg ?? null,
    estimatedSeconds: doseSeconds(dose, exercise),
    sidePolicy: 'bilateral',
    reasons: [
      ...dose.reasons,
      { code: 'PL_SET_PLAN', args: { topReps: first?.reps ?? 0, topRpe: first?.rpe ?? 0, ...args } },
    ],
    setPlan: { exerciseId: exercise.id, sets },
  };
  const loadKg = block.suggestedLoadKg ?? 0;
  if (dose.repRange[0] > HEAVY_REPS || loadKg === 0) return withWarmupSets(block, exercise, today, demand);
  const barKg = emptyBarKg(exercise, today.equipment);
  const ramp = meetWarmups(loadKg, loadKg, { barKg: barKg || undefined, step: trainingStepKg(today) });
  return ledUpTo(block, exercise, ramp.slice(-MOST_WARMUPS));
}

function loadFor(maxKg: number, reps: number, rpe: number, { resolved, block }: Lifter): number {
  const kg = maxKg * shareOfMax(reps, rpe, resolved);
  return isLightPhase(block) ? kg * LIGHT_PHASE_SHARE : kg;
}
