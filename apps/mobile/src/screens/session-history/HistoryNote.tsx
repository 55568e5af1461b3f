/*
 * Shows the note of a finished workout and lets the user write or change it. It moves between
 * three views: a link to add a note when there is none, the note with an edit button, and the
 * editor. What is typed lives in the editor alone until it is saved, so cancelling drops it. A
 * save goes to the store, and the editor closes only once that has succeeded.
 */
import { cutText } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { SESSION_NOTE_MAX, withSessionNote } from '../../domain/workout/notes';
import { useAppActions } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { TextLink } from '../../ui/controls/TextLink';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Field } from '../../ui/page/Field';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

type HistoryNoteProps = { readonly session: Pick<WorkoutSession, 'id' | 'note'> };

/** What the user wrote down about the workout. */
export function HistoryNote({ session }: HistoryNoteProps) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const [isEditing, setIsEditing] = useState(false);
  const edit = () => setIsEditing(true);
  // The editor is mounted anew each time it is opened, so its draft starts from the stored note
  // and not from text that was cancelled earlier.
  if (isEditing) return <NoteEditor session={session} onDone={() => setIsEditing(false)} />;
  // An empty string counts as no note, just as undefined does, and leads to the link.
  if (!session.note) {
    return (
      <TextLink
        atStart
        role="button"
        tone="muted"
        icon="document-text"
        title={text('ضيف ملاحظة للتمرين ده', 'Add a note to this workout')}
        onPress={edit}
      />
    );
  }
  return (
    <Row style={{ alignItems: 'flex-start', gap: 10 }}>
      <Icon name="document-text" size={20} color={muted} />
      <Label literal style={{ flex: 1 }}>
        {session.note}
      </Label>
      <Button compact secondary title={text('عدّل', 'Edit')} onPress={edit} />
    </Row>
  );
}

function NoteEditor({
  session: { id, note = '' },
  onDone,
}: HistoryNoteProps & { readonly onDone: () => void }) {
  const { text } = useDisplay();
  const { update, clearError } = useAppActions();
  // The stored note is read only on mounting; the field has an empty string to start from when
  // there is none. Each change is cut to `SESSION_NOTE_MAX` before it lands here, so the draft
  // never grows past what that cut allows.
  const [typed, setTyped] = useState(note);
  const [hasFailed, setHasFailed] = useState(false);
  const save = async () => {
    setHasFailed(false);
    try {
      // The note is put into the state that the store hands over, not into one captured when the
      // editor was drawn. Closing waits for this to resolve; done earlier, a failed write would
      // take the typed text with it.
      await update((state) => withSessionNote(state, id, typed));
      onDone();
    } catch {
      // The failure is told next to the field, so the store's own error is cleared to keep it from
      // being told twice. The editor stays open with the text, ready for another try.
      clearError();
      setHasFailed(true);
    }
  };
  return (
    <View style={{ gap: 10 }}>
      <Field
        multiline
        label={text('ملاحظة التمرين', 'Workout note')}
        placeholder={text(
          'مثلاً: نومي كان قليل، يومي كان زحمة، ركبتي تعبانة شوية',
          'e.g. slept badly, busy day, knee a bit sore',
        )}
        value={typed}
        onChangeText={(value) => setTyped(cutText(value, SESSION_NOTE_MAX))}
        style={{ minHeight: 96, textAlignVertical: 'top' }}
      />
      {hasFailed && (
        <Notice
          tone="error"
          text={text('الملاحظة ما اتحفظتش. جرّب تاني.', "Couldn't save the note. Try again.")}
        />
      )}
      <Row style={{ gap: 8 }}>
        <Button compact variant="ghost" title={text('إلغاء', 'Cancel')} onPress={onDone} />
        <Button compact title={text('احفظ', 'Save')} onPress={save} style={{ flexGrow: 1 }} />
      </Row>
    </View>
  );
}
