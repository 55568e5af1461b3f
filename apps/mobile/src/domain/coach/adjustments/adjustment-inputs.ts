import { clamp, MS_PER_DAY, type MuscleId, type ProgramAdjustmentProposal } from '@velmo/contracts';
import { directMuscles, exerciseById } from '@velmo/exercise-catalog';
import type { PerformanceAssessment } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { freshFeedback } from '../../progress/check-in';
import { currentReadiness } from '../../progress/current-readiness';
import { progressMetrics } from '../../progress/progress-metrics';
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

export type AdjustedState = Pick<
  AppState,
  | 'id'
  | 'sets'
  | 'sessions'
  | 'bodyweights'
  | 'profile'
  | 'feedback'
  | 'feedbackReportedAtUtc'
  | 'liftGoals'
  | 'muscleGoals'
  | 'programAdjustments'
>;

const WEEKS = 4;
const SORE = 2;
const TIRED_SCORE = 50;

export function adjustmentInputs(state: AdjustedState, exerciseId: string, now: string): AdjustmentInputs {
  const exercise = exerciseById(exerciseId);
  const muscleId = (exercise && directMuscles(exercise)[0]) ?? null;
  const { liftGoals } = progressMetrics(state, now);
  const appliedAt = (state.programAdjustments ?? []).map(({ appliedAtUtc }) => appliedAtUtc).sort();
  return {
    adherence: adherenceOf(state, now),
    fatigueHigh: isTired(state, muscleId, now),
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

function adherenceOf({ sessions, profile }: AdjustedState, now: string): number {
  const nowMs = Date.parse(now);
  const sinceMs = nowMs - WEEKS * 7 * MS_PER_DAY;
  const done = sessions.filter(({ status, startedAt }) => {
    const startedMs = Date.parse(startedAt);
    return status === 'completed' && startedMs >= sinceMs && startedMs <= nowMs;
  });
  return clamp(done.length / Math.max(1, profile.daysPerWeek * WEEKS), 0, 1);
}

function isTired(state: AdjustedState, muscleId: MuscleId | null, now: string): boolean {
  const feedback = freshFeedback(state, now);
  if (feedback?.energy === 'low') return true;
  if (muscleId === null) return false;
  if ((feedback?.soreness[muscleId] ?? 0) >= SORE) return true;
  const score = currentReadiness(state, now)[muscleId]?.score ?? null;
  return score !== null && score < TIRED_SCORE;
}
