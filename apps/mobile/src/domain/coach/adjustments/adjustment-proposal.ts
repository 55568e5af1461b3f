import {
  MS_PER_DAY,
  type MuscleId,
  type ProgramAdjustmentChange,
  type ProgramAdjustmentProposal,
  programAdjustmentProposalSchema,
  type TrainingProfile,
} from '@velmo/contracts';
import { directMuscles, EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import {
  DEFAULT_CONFIG,
  type PerformanceAssessment,
  proposeProgramAdjustment,
  sparedMuscles,
  textHash,
  type VolumeAdjustmentProposal,
} from '@velmo/training-engine';
import { type AdjustableProfile, USUAL_WEEKLY_SETS, weeklyTargetOf } from './adjustable-values';
import { PROPOSAL_TEXTS } from './proposal-texts';

type Question = {
  readonly profile: AdjustableProfile &
    Pick<TrainingProfile, 'id' | 'preferenceVersion' | 'restrictedMuscles' | 'programAdjustments'>;
  /** How the exercise is going. */
  readonly assessment: Pick<PerformanceAssessment, 'status' | 'exposures' | 'spanDays' | 'change'>;
  /** Share of the planned sessions that were done. */
  readonly adherence: number;
  readonly fatigueHigh: boolean;
  /** The muscle gets fewer sets than its weekly target. */
  readonly belowTarget: boolean;
  readonly lastAdjustmentUtc: string | null;
  readonly now: string;
  readonly exerciseId?: string | undefined;
  /** The first that the exercise trains, unless another is named. */
  readonly muscleId?: MuscleId | undefined;
  readonly weeklySets?: number | undefined;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
};

const FEWEST_WEEKLY_SETS = 2;
const MOST_WEEKLY_SETS = DEFAULT_CONFIG.maxWeeklyExposure;
const LARGEST_STEP = 6;
const SHORTEST_MINUTES = 20;
const FEWER_MINUTES = 15;

/** The one change that an exercise's progress asks for, to be shown to the user. */
export function createProgramAdjustmentProposal(question: Question): ProgramAdjustmentProposal {
  const { profile, assessment, fatigueHigh, exerciseId = null } = question;
  const muscleId = question.muscleId ?? muscleOf(question);
  const adherence = shareOf(question.adherence);
  const decision = decide({ ...question, adherence }, muscleId);
  const changes = changesOf(decision, profile, muscleId);
  const createdMs = Date.parse(question.now);
  const createdAtUtc = new Date(createdMs).toISOString();
  const { id, preferenceVersion } = profile;
  const facts = [decision.kind, exerciseId, muscleId, createdAtUtc, id, preferenceVersion, changes];
  return programAdjustmentProposalSchema.parse({
    schemaVersion: 1,
    id: `adj-${textHash(JSON.stringify(facts))}`,
    kind: decision.kind,
    status: changes.length > 0 ? 'proposed' : 'notActionable',
    exerciseId,
    muscleId,
    createdAtUtc,
    reviewAtUtc: new Date(createdMs + decision.reviewDays * MS_PER_DAY).toISOString(),
    reviewDays: decision.reviewDays,
    basePreferenceVersion: preferenceVersion,
    changes,
    bounds: {
      maxWeeklySetDelta: Math.min(LARGEST_STEP, Math.abs(decision.weeklySetDelta)),
      minWeeklyTarget: FEWEST_WEEKLY_SETS,
      maxWeeklyTarget: MOST_WEEKLY_SETS,
      minDurationMinutes: SHORTEST_MINUTES,
    },
    evidence: {
      status: assessment.status,
      exposures: assessment.exposures,
      spanDays: Math.round(assessment.spanDays * 10) / 10,
      change: assessment.change,
      adherence,
      fatigueHigh,
    },
    reasons: decision.reasons,
    explanation: PROPOSAL_TEXTS[decision.kind],
    requiresConfirmation: true,
    reversible: true,
  });
}

function muscleOf({ exerciseId, catalog = EXERCISES }: Question): MuscleId | null {
  const exercise = catalog.find(({ id }) => id === exerciseId);
  return (exercise && directMuscles(exercise)[0]) ?? null;
}

const shareOf = (adherence: number): number =>
  Number.isFinite(adherence) ? Math.min(1, Math.max(0, adherence)) : 0;

/** Nobody is asked to do more for what hurts, and a target out of all bounds is left to the user. */
function decide(question: Question, muscleId: MuscleId | null): VolumeAdjustmentProposal {
  const { profile, now, weeklySets } = question;
  const target = muscleId ? weeklyTargetOf(profile, muscleId) : USUAL_WEEKLY_SETS;
  const isSpared = muscleId !== null && sparedMuscles(profile, now).includes(muscleId);
  const decision = proposeProgramAdjustment({
    ...question,
    belowTarget: question.belowTarget && !isSpared,
    weeklySets: weeklySets !== undefined && Number.isFinite(weeklySets) ? weeklySets : target,
  });
  return decision.weeklySetDelta !== 0 && target > MOST_WEEKLY_SETS
    ? { ...decision, kind: 'hold', weeklySetDelta: 0 }
    : decision;
}

function changesOf(
  { kind, weeklySetDelta }: VolumeAdjustmentProposal,
  profile: AdjustableProfile,
  muscleId: MuscleId | null,
): ProgramAdjustmentChange[] {
  if (kind === 'shorterPlan') return shorterSessions(profile.durationMinutes);
  if (muscleId === null || weeklySetDelta === 0) return [];
  const from = weeklyTargetOf(profile, muscleId);
  const bounded = Math.min(MOST_WEEKLY_SETS, Math.max(FEWEST_WEEKLY_SETS, from + weeklySetDelta));
  // A target below the bounds would rise to them, and less must never mean more.
  const to = weeklySetDelta < 0 ? Math.min(from, bounded) : bounded;
  return to === from ? [] : [{ field: 'weeklyTarget', muscleId, from, to }];
}

function shorterSessions(from: number): ProgramAdjustmentChange[] {
  const to = Math.max(SHORTEST_MINUTES, from - FEWER_MINUTES);
  return to < from ? [{ field: 'durationMinutes', from, to }] : [];
}
