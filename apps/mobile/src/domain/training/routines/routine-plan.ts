import type { TrainingProfile } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  adaptiveReasons,
  adaptiveSide,
  estimateBlockSeconds,
  eventsOfUser,
  isTrainingStopped,
  type PlanBlock,
  type PlanDecision,
  type PlannerInput,
  type SessionPlan,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { Routine, RoutineBlock } from '../../../state/records/routine';
import { SAFETY_STOP } from '../care/safety-stop';
import { lastLoadKg } from '../plans/first-loads';
import { planNeeded } from '../plans/plan-needed';
import { withGroupDuration } from '../session-plan/exercise-groups';
import { ROUTINE_TITLE, routineValid } from './routine';

const INVALID: PlanDecision = Object.freeze({
  kind: 'constraintsConflict',
  conflicts: [
    { code: 'INVALID_ROUTINE', detail: 'Choose valid exercises, repetitions, sets and rest periods.' },
  ],
  permittedChanges: [],
});

/** The routine as today's workout, as the user wrote it. */
export function adaptRoutine(routine: Routine, input: PlannerInput): PlanDecision {
  if (!routineValid(routine)) return INVALID;
  const decision = routineDecision(input, routine);
  if (decision.kind !== 'workout') return decision;
  const { exerciseGroups = [] } = routine;
  // Phone keyboards add a blank after a word that they suggest. By its name the workout belongs to the routine.
  const name = routine.name.trim();
  const titled = { ...decision.plan, title: { ar: name, en: name }, exerciseGroups };
  return { ...decision, plan: withGroupDuration(titled) };
}

/** A routine's exercises with the loads that the user lifted last. */
export function routineDecision(input: PlannerInput, routine: Routine, _compose?: unknown): PlanDecision {
  if (isTrainingStopped(input)) return SAFETY_STOP;
  const { profile, now } = input;
  const own = eventsOfUser(input.events, profile.id);
  const blocks = routine.blocks.flatMap((block) => {
    const exercise = exerciseById(block.exerciseId);
    return exercise ? [planBlock(block, exercise, profile, lastLoadKg(exercise.id, own, now))] : [];
  });
  if (blocks.length === 0) return planNeeded(true);

  const versions = {
    engine: 'client',
    catalog: 'client',
    config: 'client',
    preference: profile.preferenceVersion,
    inputSnapshotHash: 'routine',
    asOf: now,
  };
  const plan: SessionPlan = {
    id: `routine-${now}`,
    focus: 'custom',
    title: ROUTINE_TITLE,
    blocks,
    warmupSeconds: 0,
    bufferSeconds: 0,
    estimatedSeconds: blocks.reduce((sum, { estimatedSeconds }) => sum + estimatedSeconds, 0),
    durationMinutes: routine.durationMinutes,
    createdAtUtc: now,
    versions,
    reservedExposure: {},
  };
  return { kind: 'workout', reasons: [], versions, plan };
}

function planBlock(
  { exerciseId, sets, repRange, restSeconds, durationSeconds }: RoutineBlock,
  exercise: ExerciseRecord,
  { adaptiveLimits }: TrainingProfile,
  lastKg: number | null,
): PlanBlock {
  const block = {
    exerciseId,
    sets,
    repRange,
    restSeconds,
    targetRir: 2,
    suggestedLoadKg: takesExternalLoad(exercise) ? lastKg : null,
    durationSeconds,
    sidePolicy: adaptiveSide(exercise, adaptiveLimits).sidePolicy,
    reasons: adaptiveReasons(exercise, adaptiveLimits),
  };
  return { ...block, estimatedSeconds: estimateBlockSeconds(block, exercise) };
}
