import type { MuscleId, ProgramAdjustmentProposal } from '@velmo/contracts';
import { directMuscles, exerciseById } from '@velmo/exercise-catalog';
import { keptShare, type PerformanceAssessment } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { progressMetrics } from '../../progress/progress-metrics';
import { needsLighterWeek, type TiredBody } from '../../progress/readiness/tiredness';
import { recalibrationSessions } from '../engine/recalibration';
import { createProgramAdjustmentProposal } from './adjustment-proposal';

/** What the log and the check-in say about whether the program should change for an exercise. */
export type AdjustmentInputs = {
  /** Share of the planned workouts that were done, 0 to 1. */
  readonly adherence: number;
  readonly fatigueHigh: boolean;
  /** The user's goal for the lift isn't reached, or there is none. */
  readonly belowTarget: boolean;
  readonly lastAdjustmentUtc: string | null;
  readonly muscleId: MuscleId | null;
};

export type AdjustedState = TiredBody &
  Pick<
    AppState,
    'bodyweights' | 'equipment' | 'liftGoals' | 'muscleGoals' | 'programAdjustments' | 'timezone'
  >;

export function adjustmentInputs(state: AdjustedState, exerciseId: string, now: string): AdjustmentInputs {
  const exercise = exerciseById(exerciseId);
  const muscleId = (exercise && directMuscles(exercise)[0]) ?? null;
  const { liftGoals } = progressMetrics(state, now);
  const appliedAt = (state.programAdjustments ?? []).map(({ appliedAtUtc }) => appliedAtUtc).sort();
  return {
    adherence: adherenceOf(state, now),
    fatigueHigh: needsLighterWeek(state, now),
    belowTarget: !liftGoals.some(({ goal, achieved }) => goal.exerciseId === exerciseId && achieved),
    lastAdjustmentUtc: appliedAt.at(-1) ?? null,
    muscleId,
  };
}

/** The change of the program that an exercise's progress asks for, if any. */
export function proposalFor(
  state: AdjustedState,
  exerciseId: string,
  assessment: PerformanceAssessment,
  now: string,
): ProgramAdjustmentProposal {
  const { muscleId: _itsOwn, ...inputs } = adjustmentInputs(state, exerciseId, now);
  return createProgramAdjustmentProposal({ ...inputs, profile: state.profile, assessment, exerciseId, now });
}

function adherenceOf(state: AdjustedState, now: string): number {
  const lifted = recalibrationSessions(state)
    .filter(({ kind }) => kind === 'lift')
    .map(({ startedAtUtc }) => Date.parse(startedAtUtc));
  return keptShare(
    lifted.sort((a, b) => a - b),
    state.profile,
    Date.parse(now),
  );
}
