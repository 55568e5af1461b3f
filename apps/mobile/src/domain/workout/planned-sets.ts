import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { type ExerciseModality, exerciseById } from '@velmo/exercise-catalog';
import {
  createSetEvent,
  isMobilityModality,
  type PlanBlock,
  type SessionPlan,
  takesExternalLoad,
} from '@velmo/training-engine';
import { type LoadUnit, prefillLoad } from '../basics/units/load-units';
import { isTechniquePractice, wodLogRows } from '../training/session-plan/wod-rows';
import { bodyweightMoved } from './bodyweight-stamp';

type SetKind = SetEvent['kind'];
type NewId = () => string;
type SetSide = Pick<SetEvent, 'side' | 'pairedSetId'>;

const BOTH_AT_ONCE: readonly SetSide[] = [{ side: 'bilateral', pairedSetId: null }];

/** The kind of a set, as far as the exercise leaves a choice. */
export function setKindFor(modality?: ExerciseModality, kind: SetKind = 'working'): SetKind {
  if (modality === 'cardio') return 'cardio';
  if (kind === 'warmup') return 'warmup';
  return modality === 'stability' || isMobilityModality(modality) ? 'skill' : kind;
}

export const isMobilityExercise = (exerciseId: string): boolean =>
  isMobilityModality(exerciseById(exerciseId)?.modality);

/** The load of a working set, counted from 0; without an index, of a set that no set plan covers. */
export const plannedSetLoadKg = (block: PlanBlock, setIndex?: number): number | null =>
  setPlanEntry(block, setIndex)?.loadKg ?? block.suggestedLoadKg;

/** The repetitions of a working set, as `plannedSetLoadKg`. */
export const plannedSetReps = (block: PlanBlock, setIndex?: number): number =>
  setPlanEntry(block, setIndex)?.reps ?? block.repRange[0];

/** Everything that the user is to do in a new session, ready to be logged. */
export function plannedSessionEvents(
  plan: SessionPlan,
  session: {
    readonly userId: string;
    readonly sessionId: string;
    readonly now: string;
    readonly unit: LoadUnit;
    readonly id: NewId;
  },
): SetEvent[] {
  return plan.blocks.flatMap((block) => [
    ...warmupEvents(block, session),
    ...workEvents(plan, block, session),
  ]);
}

/** One more set of an exercise, still to do; two events where it is done side by side. */
export function draftSet(
  block: PlanBlock,
  profile: Pick<TrainingProfile, 'id'>,
  sessionId: string,
  occurredAt: string,
  id: NewId,
  kind: SetKind = 'working',
  options: {
    /** Which entry of the set plan it takes. */
    readonly setIndex?: number;
    readonly unit?: LoadUnit;
    /** Done until no repetition is left. */
    readonly failure?: boolean;
    readonly bodyweightKg?: number | null;
  } = {},
): SetEvent[] {
  const exercise = exerciseById(block.exerciseId);
  if (!exercise) throw new Error('Unknown exercise');
  const { setIndex, unit = 'kg', failure, bodyweightKg = null } = options;
  const { modality, loadSemantics: semantics } = exercise;
  const isWorking = kind === 'working';
  const toFailure = failure && isWorking && (modality === 'resistance' || modality === 'calisthenics');
  const loadKg = isWorking && takesExternalLoad(exercise) ? plannedSetLoadKg(block, setIndex) : null;
  const load = { ...prefillLoad(loadKg, unit, semantics), semantics };

  return sidesOf(block, id).map((side) =>
    plannedSet({
      id: id(),
      userId: profile.id,
      sessionId,
      exerciseId: block.exerciseId,
      occurredAtUtc: occurredAt,
      kind: setKindFor(modality, kind),
      reps: block.durationSeconds ? null : plannedSetReps(block, isWorking ? setIndex : undefined),
      durationSeconds: block.durationSeconds ?? null,
      load: { ...load, bodyweightKg: bodyweightMoved(exercise, bodyweightKg) },
      ...side,
      ...(toFailure && { rir: 0, effortSource: 'reportedRir' }),
    }),
  );
}

type Session = Parameters<typeof plannedSessionEvents>[1];

/** The lighter sets that lead up to a block. */
export function warmupEvents(block: PlanBlock, session: Session): SetEvent[] {
  return (block.warmupSets ?? []).map(({ loadKg, reps }) =>
    sessionSet(block, session, loadKg, { kind: 'warmup', reps }),
  );
}

function workEvents(plan: SessionPlan, block: PlanBlock, session: Session): SetEvent[] {
  const rows = wodLogRows(plan, block);
  // Small weights moved to raise the pulse, as by who trains sitting, make no muscle stronger.
  const isForPulse = plan.focus === 'cardio' && block.role !== 'mobility';
  const kind = isForPulse
    ? 'cardio'
    : setKindFor(
        exerciseById(block.exerciseId)?.modality,
        isTechniquePractice(block) ? 'technique' : 'working',
      );
  return Array.from({ length: rows?.length ?? block.sets }, (_, index) => {
    const ownReps = block.durationSeconds ? null : plannedSetReps(block, index);
    const row = rows?.[index] ?? { reps: ownReps, seconds: block.durationSeconds ?? null };
    return sidesOf(block, session.id).map((side) =>
      sessionSet(block, session, plannedSetLoadKg(block, index), {
        kind,
        reps: row.reps,
        durationSeconds: row.seconds,
        ...side,
      }),
    );
  }).flat();
}

function sessionSet(
  { exerciseId }: PlanBlock,
  { userId, sessionId, now, unit, id }: Session,
  loadKg: number | null,
  fields: Partial<SetEvent>,
): SetEvent {
  const semantics = exerciseById(exerciseId)?.loadSemantics ?? 'unknown';
  return plannedSet({
    id: id(),
    userId,
    sessionId,
    exerciseId,
    occurredAtUtc: now,
    load: { ...prefillLoad(loadKg, unit, semantics), semantics, bodyweightKg: null },
    ...fields,
  });
}

function plannedSet({
  load,
  ...fields
}: Omit<Parameters<typeof createSetEvent>[0], 'load'> & {
  readonly load: Omit<SetEvent['load'], 'bandId' | 'equipmentCalibrationId'>;
}): SetEvent {
  return createSetEvent({
    ...fields,
    completion: 'planned',
    load: { ...load, bandId: null, equipmentCalibrationId: null },
  });
}

/** The events that one set takes. */
function sidesOf({ sidePolicy }: PlanBlock, id: NewId): readonly SetSide[] {
  if (sidePolicy !== 'both') return BOTH_AT_ONCE;
  const pairedSetId = id();
  return [
    { side: 'left', pairedSetId },
    { side: 'right', pairedSetId },
  ];
}

/** A set plan made for another exercise or load, before the user changed the block, no longer applies. */
function setPlanEntry({ exerciseId, suggestedLoadKg, setPlan }: PlanBlock, setIndex?: number) {
  const applies = setPlan?.exerciseId === exerciseId && setPlan.sets[0]?.loadKg === suggestedLoadKg;
  return applies && setIndex !== undefined ? setPlan.sets[setIndex] : undefined;
}
