/*
 * Lets the user write a note on a workout and save it to the store. The text being typed lives
 * here until Save is pressed, and the session passed in tells what is already stored. From these
 * two follows whether the button is shown, while the outcome of the last save decides on the
 * message.
 */
import { cutText } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { cleanSessionNote, SESSION_NOTE_MAX, withSessionNote } from '../../domain/workout/notes';
import { useAppActions } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Field } from '../../ui/page/Field';
import { trackControl } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

/** Words of the user's own, kept with the workout. */
export function WorkoutNote({ session: { id, note } }: { readonly session: WorkoutSession }) {
  const { text } = useDisplay();
  const { error } = useTheme();
  const { update } = useAppActions();
  // Taken from the session on the first render only. A note that changes in the store later
  // doesn't replace what is being typed.
  const [typed, setTyped] = useState(note ?? '');
  const [outcome, setOutcome] = useState<'saved' | 'failed'>();
  // Worked out on each render. After a save, the stored note comes back through the session, this
  // turns false, and the button gives way to the confirmation.
  const isNew = cleanSessionNote(typed) !== (note ?? '').trim();

  const change = (value: string) => {
    // Cut while typing, so the user sees the limit at once and not after saving.
    setTyped(cutText(value, SESSION_NOTE_MAX));
    // An earlier success or failure says nothing about the new words, so its message goes.
    setOutcome(undefined);
  };
  const save = async () => {
    try {
      // Awaited, so that success isn't told before the update has gone through. The note is put
      // into the state the store hands over, not into a copy kept here.
      await update((state) => withSessionNote(state, id, typed));
    } catch {
      // Leaves before the tracking and the success message. The typed words stay in the field, so
      // the user can press Save again.
      setOutcome('failed');
      return;
    }
    trackControl('workout_note_saved');
    setOutcome('saved');
  };
  // The failure shows together with the button, so there is a way to retry. The confirmation waits
  // until nothing is left to save.
  return (
    <View style={{ gap: 10 }}>
      <Field
        multiline
        aria-label={text('ملاحظة للتمرين (اختيارية)', 'Workout note (optional)')}
        placeholder={text(
          'ملاحظة… مثلاً: نومي كان قليل، يومي كان زحمة',
          'Note… e.g. slept badly, had a busy day',
        )}
        value={typed}
        onChangeText={change}
        style={{ minHeight: 76, textAlignVertical: 'top' }}
      />
      {outcome === 'failed' && (
        <Label size={14} color={error} role="alert" aria-live="polite">
          {text('الملاحظة ما اتحفظتش. جرّب تاني.', "Couldn't save the note. Try again.")}
        </Label>
      )}
      {isNew ? (
        <Button
          compact
          secondary
          icon="document-text"
          title={text('احفظ الملاحظة', 'Save note')}
          onPress={save}
        />
      ) : (
        outcome === 'saved' && (
          <Label subtle size={14} aria-live="polite">
            {text('الملاحظة اتحفظت مع التمرين.', 'Note saved with this workout.')}
          </Label>
        )
      )}
    </View>
  );
}
