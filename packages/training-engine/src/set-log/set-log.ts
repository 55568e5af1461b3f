import { MOBILITY_MODALITIES, type SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { finite } from '../basics/numbers';

export const KG_PER_POUND = 0.453_592_37;

/** Reps in reserve that an effort in words stands for. */
const RIR_OF_LABEL = { easy: 4, moderate: 2, hard: 1 } as const;

type Load = SetEvent['load'];
type Effort = Pick<SetEvent, 'rir' | 'rpe' | 'effortLabel'>;
type NewSetEvent = Partial<SetEvent> & Pick<SetEvent, 'exerciseId' | 'occurredAtUtc'>;

const WORK_KINDS: readonly SetEvent['kind'][] = ['working', 'skill', 'cardio'];

/** Whether a set is work of its own, and neither a warm-up nor a part of another one. Planks and stretches are skills. */
export const isWorkSet = ({ kind }: Pick<SetEvent, 'kind'>): boolean => WORK_KINDS.includes(kind);

/** A set with the usual values wherever none is given. All sets have their members in one order, as saved ones do. */
export function createSetEvent({ exerciseId, occurredAtUtc, ...given }: NewSetEvent): SetEvent {
  const exercise = firstById(EXERCISES).get(exerciseId);
  return {
    id: '',
    userId: 'local',
    sessionId: '',
    revision: 1,
    exerciseId,
    variantId: exerciseId,
    equipmentInstanceId: null,
    occurredAtUtc,
    recordedAtUtc: occurredAtUtc,
    source: 'manual',
    kind: usualKind(exercise),
    completion: 'completed',
    side: 'bilateral',
    pairedSetId: null,
    reps: null,
    durationSeconds: null,
    load: {
      value: null,
      unit: 'kg',
      semantics: exercise?.loadSemantics ?? 'unknown',
      bodyweightKg: null,
      bandId: null,
      equipmentCalibrationId: null,
    },
    rir: null,
    rpe: null,
    effortLabel: null,
    effortSource: 'unknown',
    restBeforeSeconds: null,
    techniqueChange: null,
    painReported: false,
    note: null,
    parentClusterId: null,
    deletedAtUtc: null,
    ...given,
  };
}

/** The load in kilograms, to the gram; null when none was recorded. */
export function loadToKg(load: Pick<Load, 'value' | 'unit'> | null | undefined): number | null {
  const value = load?.value;
  if (!finite(value) || value < 0) return null;
  return Math.round(value * (load?.unit === 'lb' ? KG_PER_POUND : 1) * 1000) / 1000;
}

/** Reps in reserve, however the user told the effort. */
export function rirOf({ rir, rpe, effortLabel }: Effort): number | null {
  if (finite(rir)) return rir;
  if (finite(rpe)) return 10 - rpe;
  return effortLabel ? RIR_OF_LABEL[effortLabel] : null;
}

/**
 * Reps in reserve of a set among all of its exercise in a workout. Whoever says after the last one that the exercise was too
 * hard had none, whatever numbers they gave before; who says that it was too easy had many.
 */
export function rirAsAnswered(set: Effort, ofExercise: readonly Effort[]): number | null {
  const rir = rirOf(set);
  const answer = ofExercise.findLast(({ effortLabel }) => effortLabel)?.effortLabel;
  if (!answer || answer === 'moderate') return rir;
  return answer === 'hard' ? 0 : Math.max(rir ?? 0, RIR_OF_LABEL.easy);
}

/** Whether exercises of this modality prepare the body and don't train muscles. */
export const isMobilityModality = (modality: string | undefined): boolean =>
  (MOBILITY_MODALITIES as readonly (string | undefined)[]).includes(modality);

function usualKind(exercise: ExerciseRecord | undefined): SetEvent['kind'] {
  if (exercise?.modality === 'cardio') return 'cardio';
  return exercise?.modality === 'stability' || isMobilityModality(exercise?.modality) ? 'skill' : 'working';
}

export const isOneSided = ({ side }: Pick<SetEvent, 'side'>): boolean => side === 'left' || side === 'right';

/** Whether a set tells of one side, or of both together: one for both sides at once tells of each. */
export const isOfSide = (set: SetEvent, side: SetEvent['side']): boolean =>
  set.side === side || set.side === 'bilateral';
