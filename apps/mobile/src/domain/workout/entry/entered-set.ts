import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { normalizeSetEvent } from '@velmo/training-engine';
import { typedNumber } from '../../basics/units/keypad-entry';
import type { LoadUnit } from '../../basics/units/load-units';
import { isTimedExercise } from '../../training/exercises/how-to-log';
import { type EffortEntry, type EffortScale, effortFromEntry } from './effort-entry';

/** What stands in the fields of a set. */
export type SetTexts = {
  readonly load: string;
  /** Or the seconds of a timed exercise. */
  readonly reps: string;
  readonly effort: string;
  /** The band, where that is the load. */
  readonly bandId?: string | null | undefined;
};

/** "numbers": a field holds no number that could be meant. "values": together they are no set. */
export type EntryFault = 'numbers' | 'values';

/** The planned set as the user typed it, done now. */
export function enteredSet(
  planned: SetEvent,
  texts: SetTexts,
  {
    unit,
    effortScale,
    now,
  }: { readonly unit: LoadUnit; readonly effortScale: EffortScale; readonly now: string },
): SetEvent | EntryFault {
  const isTimed = countsSeconds(planned);
  const amount = typedNumber(texts.reps, 1, isTimed ? 86_400 : 1000);
  const load = texts.load === '' ? null : typedNumber(texts.load, 0, 2000);
  const { invalid, ...effort } = effortFromEntry(texts.effort, effortScale);
  const isWhole = isTimed || Number.isInteger(amount);
  if (amount === null || !isWhole || invalid || (load === null && texts.load !== '')) return 'numbers';
  const bandId = planned.load.semantics === 'band' ? (texts.bandId ?? null) : planned.load.bandId;
  return (
    doneSet({ ...planned, load: { ...planned.load, bandId } }, { amount, load, unit, effort, now }) ??
    'values'
  );
}

/** A planned set with the numbers with which it was done; null when they are no set. */
export function doneSet(
  planned: SetEvent,
  {
    amount,
    load,
    unit,
    effort,
    now,
  }: {
    /** Reps, or the seconds of a timed exercise. */
    readonly amount: number;
    readonly load: number | null;
    readonly unit: LoadUnit;
    readonly effort: Omit<EffortEntry, 'invalid'>;
    readonly now: string;
  },
): SetEvent | null {
  const isTimed = countsSeconds(planned);
  const done: SetEvent = {
    ...planned,
    ...effort,
    revision: planned.revision + 1,
    completion: 'completed',
    occurredAtUtc: now,
    recordedAtUtc: now,
    reps: isTimed ? null : amount,
    durationSeconds: isTimed ? amount : null,
    load: { ...planned.load, value: load, unit },
  };
  return normalizeSetEvent(done, { now }).ok ? done : null;
}

function countsSeconds({ exerciseId }: Pick<SetEvent, 'exerciseId'>): boolean {
  const exercise = exerciseById(exerciseId);
  return exercise !== undefined && isTimedExercise(exercise);
}
