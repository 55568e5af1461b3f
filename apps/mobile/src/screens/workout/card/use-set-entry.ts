/*
 * Keeps what the user types into a set's row as a layer over the set itself, and works out the
 * text that each field shows. A typed part wins; otherwise the field falls back to the set or to a
 * value drawn from earlier ones. While the set is open, the layer is also kept in `typedSets`,
 * where a row that mounts again finds it, and its load and amount go to `shownSets`. `forget`
 * drops the layer once the set has been logged.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { takesExternalLoad } from '@velmo/training-engine';
import { useEffect, useState } from 'react';
import type { KeypadField } from '../../../domain/basics/units/keypad-rules';
import type { LoadUnit } from '../../../domain/basics/units/load-units';
import {
  type EffortScale,
  effortEntryText,
  effortFromEntry,
} from '../../../domain/workout/entry/effort-entry';
import type { SetTexts } from '../../../domain/workout/entry/entered-set';
import { lastBandFor } from '../../../domain/workout/loads/bands';
import { displayLoad, shownLoad } from '../../../domain/workout/loads/load-texts';
import { repsForTypedLoad } from '../../../domain/workout/reps-of-last-time';
import type { TypedSet } from '../../../state/records/typed-set';
import { useLiveWorkout } from '../live-workout';

export type SetEntry = {
  readonly texts: SetTexts;
  readonly isTyped: boolean;
  readonly type: (field: KeypadField, text: string) => void;
  /**
   * Null is a choice as well, and neither the set's own band nor the last one used replaces it.
   */
  readonly chooseBand: (bandId: string | null) => void;
  /** Takes the numbers of another set. */
  readonly copy: (from: SetEvent) => void;
  /** What was typed stands in the set itself by now. */
  readonly forget: () => void;
};

/** The fields of a set's row. */
export function useSetEntry(
  event: SetEvent,
  unit: LoadUnit,
  scale: EffortScale,
  /** It is still to be done, and no number of a logged set that is being put right. */
  isOpen: boolean,
  /** The same set of the last workout. */
  previous?: SetEvent,
): SetEntry {
  const { past, typedSets, shownSets } = useLiveWorkout();
  const [typed, setTyped] = useState<TypedSet>(() => (isOpen && typedSets.of(event.id)) || NOTHING);
  useEffect(() => {
    // A set that is closed or has nothing typed clears what was kept, so old text doesn't return
    // with the next mount.
    typedSets.keep(event.id, isOpen && typed !== NOTHING ? typed : undefined);
  }, [event.id, isOpen, typed, typedSets]);
  const add = (part: TypedSet) => setTyped((before) => ({ ...before, ...part }));
  const exercise = exerciseById(event.exerciseId);
  const hasBand = exercise?.loadSemantics === 'band';
  // Asked once: it looks through the exercise's whole history.
  const [lastBand] = useState(() =>
    hasBand ? lastBandFor(past.of(event.exerciseId).recent, event.exerciseId, event.side) : null,
  );
  const reps = repsForTypedLoad(event, typed.load, isOpen ? previous : undefined, unit) ?? event.reps;
  const load = typed.load ?? shownLoad(event, unit);
  // Only a missing text falls back, so a field that the user has emptied stays empty. Where there
  // are no reps but 30 seconds, it shows "30".
  const amount = typed.reps ?? String(reps ?? event.durationSeconds ?? '');
  const isTyped = typed !== NOTHING;
  useEffect(
    () => (isOpen && isTyped ? shownSets.show(event.id, { load, reps: amount }) : undefined),
    [shownSets, event.id, isOpen, isTyped, load, amount],
  );
  return {
    texts: {
      load,
      reps: amount,
      effort: typed.effort ? onScale(typed.effort, scale) : effortEntryText(event, scale),
      bandId: typed.bandId !== undefined ? typed.bandId : (event.load.bandId ?? lastBand),
    },
    isTyped,
    type: (field, text) => add(field === 'rir' ? { effort: { text, scale } } : { [field]: text }),
    chooseBand: (bandId) => add({ bandId }),
    // An effort that was typed before stays as it is; the other set's effort isn't taken over.
    copy: ({ load, reps, durationSeconds }) =>
      add({
        reps: String(reps ?? durationSeconds ?? ''),
        ...(exercise && takesExternalLoad(exercise) && load.value !== null
          ? { load: displayLoad(load.value, load.unit, unit) }
          : {}),
        ...(hasBand && load.bandId ? { bandId: load.bandId } : {}),
      }),
    forget: () => setTyped(NOTHING),
  };
}

/**
 * Compared by identity: each edit makes a new object, so a row counts as typed even when its text
 * equals the set's again. Resetting to another empty object would leave it marked as typed.
 */
const NOTHING: TypedSet = Object.freeze({});

/** An effort that was typed on the other scale. */
function onScale({ text, scale }: NonNullable<TypedSet['effort']>, shown: EffortScale): string {
  // On its own scale the text comes back untouched, even half typed; on the other one an invalid
  // entry becomes empty.
  if (scale === shown) return text;
  const { invalid, ...effort } = effortFromEntry(text, scale);
  return invalid ? '' : effortEntryText(effort, shown);
}
