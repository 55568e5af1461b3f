/*
 * Lets a set's row be filled in from the shared number pad. Opening a field hands the host a
 * description of it; while a field of this row is active, an effect keeps the row registered, and
 * the host passes the pad's keys on to `press`. From there a key changes the row's entry, copies
 * the earlier set, moves to the next field or logs the set. `fresh` links opening and typing: it
 * tells whether a key starts the text over or carries it on.
 */
import { round2, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { loadsInUnitKg } from '@velmo/training-engine';
import { useEffect, useEffectEvent, useState } from 'react';
import type { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { applyKeypadKey } from '../../../domain/basics/units/keypad-entry';
import {
  type KeypadField,
  type KeypadRules,
  keypadRules,
  nextKeypadField,
} from '../../../domain/basics/units/keypad-rules';
import { fromKg, type LoadUnit, unitWord } from '../../../domain/basics/units/load-units';
import { loadKindOf } from '../../../domain/training/exercises/how-to-log';
import { LOAD_WORDS } from '../../../domain/training/exercises/load-words';
import type { EffortScale } from '../../../domain/workout/entry/effort-entry';
import { useAppState } from '../../../store/app-context';
import { type RowKey, useActiveField, useKeypad } from '../keypad-host';
import { effortName } from './effort-name';
import type { SetEntry } from './use-set-entry';

type Row = {
  readonly event: SetEvent;
  readonly exercise: ExerciseRecord;
  readonly title: string;
  /** The fields of the row, in order. */
  readonly fields: readonly KeypadField[];
  readonly isTimed: boolean;
  readonly unit: LoadUnit;
  readonly effortScale: EffortScale;
  readonly gymIncrementKg: number | undefined;
  readonly previous: SetEvent | undefined;
  readonly previousText: string | null;
  readonly isEditable: boolean;
  readonly view: () => View | null;
  readonly entry: SetEntry;
  readonly onLog: () => void;
  readonly onType: () => void;
};

/** Ties a row to the number pad: which of its fields is open, and what each key does to it. */
export function useRowKeypad(row: Row) {
  const { text } = useDisplay();
  const equipment = useAppState((state) => state.equipment);
  const host = useKeypad();
  const { event, fields, previous, entry, isEditable } = row;
  const activeField = useActiveField(event.id);
  // Right after it was opened, a key replaces what a field holds.
  const [fresh, setFresh] = useState(false);

  const rulesOf = (field: KeypadField): KeypadRules =>
    keypadRules(field, {
      semantics: event.load.semantics,
      unit: row.unit,
      gymIncrementKg: row.gymIncrementKg ?? null,
      loads: loadsInUnitKg(row.exercise, equipment, row.unit).map((kg) => round2(fromKg(kg, row.unit))),
      timed: row.isTimed,
      rpe: row.effortScale === 'rpe',
    });

  function open(field: KeypadField): void {
    const { step, decimals, loads } = rulesOf(field);
    setFresh(true);
    // On the RIR scale the effort field has no name, so the title is the row's alone. `last`
    // agrees with `press`: where no field follows, the next key logs the set instead of moving on.
    host.open(
      {
        eventId: event.id,
        revision: event.revision,
        field,
        title: [row.title, fieldText(field)].filter(Boolean).join(' · '),
        sub: subText(field),
        step: loads ? null : step,
        decimals: decimals > 0,
        previous: row.previousText,
        last: nextKeypadField(fields, field) === null,
      },
      row.view(),
    );
  }

  // As an effect event this sees the entry, fields and callbacks of the latest render, so the
  // effect below needn't register the row again after every key.
  const press = useEffectEvent((key: RowKey) => {
    if (!activeField || !isEditable) return;
    // Copied numbers count as fresh: the next digit replaces them instead of being added at their
    // end.
    if (key.type === 'copy') {
      if (!previous) return;
      entry.copy(previous);
      setFresh(true);
      return row.onType();
    }
    if (key.type === 'next') {
      const next = nextKeypadField(fields, activeField);
      return next ? open(next) : row.onLog();
    }
    // The pad calls the effort field "rir" on either scale, while the entry keeps its text as
    // `effort`.
    const { load, reps, effort } = entry.texts;
    const shown = { load, reps, rir: effort }[activeField];
    // With "60" in a field that was just opened, the digit 8 gives "8"; `fresh` is false from then
    // on, so a 0 makes it "80".
    entry.type(activeField, applyKeypadKey(shown, key, rulesOf(activeField), fresh));
    setFresh(false);
    row.onType();
  });
  useEffect(() => {
    // The function that `register` returns is the cleanup, so the row stops taking keys when its
    // field closes or the row unmounts.
    if (activeField) return host.register(event.id, (key) => press(key));
  }, [activeField, host, event.id]);

  return { activeField, fresh, open };

  function fieldText(field: KeypadField): string | undefined {
    if (field === 'load') return `${text('الوزن', 'weight')} ${unitWord(row.unit, text)}`;
    // What it asks for stands below.
    if (field === 'rir') return row.effortScale === 'rpe' ? effortName(row.effortScale, text) : undefined;
    return row.isTimed ? text('ثواني', 'seconds') : text('عدّات', 'reps');
  }

  function subText(field: KeypadField): string | undefined {
    if (field === 'reps') return undefined;
    if (field === 'rir') {
      return row.effortScale === 'rpe'
        ? text('المجهود من ١٠', 'Effort out of 10')
        : text('كنت تقدر تعمل كام عدّة كمان؟', 'How many more could you have done?');
    }
    const convention = LOAD_WORDS[loadKindOf(row.exercise, equipment)].suffix;
    return convention && `${unitWord(row.unit, text)} ${text(convention.ar, convention.en)}`;
  }
}
