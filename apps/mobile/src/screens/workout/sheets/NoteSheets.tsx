/*
 * Edits two kinds of free-text note: one on an exercise's setup, one on a whole workout. Both
 * sheets pass the stored text and a length limit to a shared field, which keeps the draft to
 * itself until Save is pressed. Saving then closes the sheet, writes the note through a state
 * update and records a telemetry event that doesn't contain the text.
 */
import { cutText } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import {
  EXERCISE_NOTE_MAX,
  SESSION_NOTE_MAX,
  withExerciseNote,
  withSessionNote,
} from '../../../domain/workout/notes';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Field } from '../../../ui/page/Field';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useWorkoutActions } from '../live-workout';
import type { ExerciseSheetProps } from './MenuSheet';

/** How the exercise's machine is set up, for the next time. */
export function SetupNoteSheet({ exercise }: Pick<ExerciseSheetProps, 'exercise'>) {
  const { name, text } = useDisplay();
  const { update } = useAppActions();
  const { closeSheet } = useWorkoutActions();
  // No notes at all and no note for this exercise both become an empty string, which the field
  // needs as its starting value.
  const stored = useAppState(({ exerciseNotes }) => exerciseNotes?.[exercise.id]) ?? '';
  const save = (note: string) => {
    // The sheet closes without waiting for the update; its outcome is left to isSaved.
    closeSheet();
    // The note is put into the state that the updater receives, so changes made while the user was
    // typing aren't overwritten by an older copy.
    isSaved(update((state) => withExerciseNote(state, exercise.id, note)));
    track('ui_action', { control: 'setup_note_saved', route: '/workout' });
  };
  return (
    <>
      <Label bold>{name(exercise.name)}</Label>
      <NoteField
        stored={stored}
        longest={EXERCISE_NOTE_MAX}
        label={text('ملاحظة الجهاز', 'Setup note')}
        placeholder={text('مثلاً: الكرسي على ٤، المسند على ٢، قبضة واسعة', 'e.g. seat 4, pad 2, wide grip')}
        hint={text(
          'الملاحظة بتفضل على الموبايل ده، وهتشوفها كل ما تعمل التمرين.',
          'The note stays on this phone, and you see it every time you do this exercise.',
        )}
        onSave={save}
      />
    </>
  );
}

/** How the workout was. */
export function WorkoutNoteSheet({ session }: { readonly session: WorkoutSession }) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const { closeSheet } = useWorkoutActions();
  const save = (note: string) => {
    closeSheet();
    // Goes by the session's id, so the note lands on the session as it stands in the state, not on
    // the copy that this sheet was drawn with.
    isSaved(update((state) => withSessionNote(state, session.id, note)));
    track('ui_action', { control: 'workout_note_saved', route: '/workout' });
  };
  return (
    <NoteField
      stored={session.note ?? ''}
      longest={SESSION_NOTE_MAX}
      label={text('ملاحظة التمرين', 'Workout note')}
      placeholder={text(
        'مثلاً: نمت ٤ ساعات، يومي كان زحمة، ركبتي الشمال تعبانة شوية',
        'e.g. slept 4 h, had a busy day, left knee a bit sore',
      )}
      hint={text(
        'ملاحظتك بتتحفظ مع التمرين في السجل وفي ملف التصدير.',
        'Saved with this workout in your history and in exports.',
      )}
      onSave={save}
    />
  );
}

type NoteFieldProps = {
  readonly stored: string;
  /** In characters. */
  readonly longest: number;
  readonly label: string;
  readonly placeholder: string;
  readonly hint: string;
  /**
   * Gets the draft as it stands, unchanged or empty text included; what that means for the stored
   * note is up to withExerciseNote and withSessionNote.
   */
  readonly onSave: (note: string) => void;
};

/**
 * Cuts the text on each change, so a paste that is too long is shortened before it is shown, and
 * what is saved is what the field displays. Text that was stored earlier isn't cut until it is
 * edited.
 */
function NoteField({ stored, longest, label, placeholder, hint, onSave }: NoteFieldProps) {
  const { text } = useDisplay();
  // The stored note only seeds the draft. If it changes while the field is mounted, the draft
  // stays, so nothing that was typed is lost.
  const [note, setNote] = useState(stored);
  return (
    <>
      <Field
        multiline
        aria-label={label}
        placeholder={placeholder}
        value={note}
        onChangeText={(typed) => setNote(cutText(typed, longest))}
        style={{ minHeight: 110, textAlignVertical: 'top' }}
      />
      <Label subtle size={13}>
        {hint}
      </Label>
      <Button title={text('احفظ', 'Save')} onPress={() => onSave(note)} />
    </>
  );
}
