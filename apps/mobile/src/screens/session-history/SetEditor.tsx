/*
 * Draws the form in which the numbers of one logged set are corrected. The fields work on a draft
 * of texts made from the set, and the set itself is left alone. Saving hands the draft to the
 * caller, who answers with an error to show or with nothing. Which fields appear depends on how
 * the load was logged, on whether the set was timed and on whether it has a RIR.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { loadKindOf } from '../../domain/training/exercises/how-to-log';
import { type HistoryDraft, historyDraft, isTimedSet } from '../../domain/workout/history/history-draft';
import { loadFieldLabel } from '../../domain/workout/loads/load-texts';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { Row } from '../../ui/layout/Row';
import { Field } from '../../ui/page/Field';
import { Label } from '../../ui/text/Label';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';

export type SetEditorProps = {
  readonly set: SetEvent;
  /** "Edit Set 2". */
  readonly title: string;
  readonly onCancel: () => void;
  /** Gives what to say when the numbers weren't stored. */
  readonly onSave: (draft: HistoryDraft) => Promise<string | undefined>;
};

/** The numbers of one logged set, to be put right. The load stays in the unit in which it was logged. */
export function SetEditor({ set, title, onCancel, onSave }: SetEditorProps) {
  const { text } = useDisplay();
  const { surface2 } = useTheme();
  // Made once, on mounting. A later change of `set` doesn't reach the draft, so it can't overwrite
  // what is being typed.
  const [draft, setDraft] = useState(() => historyDraft(set));
  // Takes whatever `onSave` resolves to, so a save that succeeds after a failed one clears the old
  // message. Closing the form is left to the caller.
  const [error, setError] = useState<string>();
  const { semantics, unit, value } = set.load;
  const equipment = useAppState((state) => state.equipment);
  const exercise = exerciseById(set.exerciseId);
  // A set of bodyweight only has no load to correct. A band has one only if a number was logged
  // with it: null hides the field, and 10 shows it. The field also needs a unit, since its label
  // names one.
  const hasLoad = semantics !== 'bodyweightOnly' && (semantics !== 'band' || value !== null);
  // Seconds and reps share one key of the draft, and this decides which of the two the label says.
  // A timed set shows the RIR field only if a RIR was logged, and 0 counts as logged.
  const isTimed = isTimedSet(set);
  // Ties a field to one key of the draft. The result is spread first, so props written after it
  // win, which is how the reps field drops the dash as its placeholder.
  const fieldFor = (key: keyof HistoryDraft, label: string) => ({
    label,
    value: draft[key],
    placeholder: '—',
    keyboardType: 'decimal-pad' as const,
    containerStyle: FIELD,
    // This `value` is the typed text and hides the load's number of the same name. Building on
    // `before` keeps the latest text of the other fields.
    onChangeText: (value: string) => setDraft((before) => ({ ...before, [key]: value })),
  });
  return (
    <View
      testID={`history-editor-${set.id}`}
      style={{ gap: 12, padding: 14, borderRadius: radius.md, backgroundColor: surface2 }}
    >
      <Label weight="semibold" role="heading">
        {title}
      </Label>
      <Row wrap style={{ alignItems: 'flex-end' }}>
        {hasLoad && unit !== null && (
          <Field
            {...fieldFor(
              'load',
              loadFieldLabel(exercise ? loadKindOf(exercise, equipment) : semantics, unit, text),
            )}
          />
        )}
        <Field
          {...fieldFor('repsOrSeconds', isTimed ? text('ثواني', 'Seconds') : text('عدّات', 'Reps'))}
          placeholder={undefined}
          // Its page comes to it by that.
          autoFocus
        />
        {(!isTimed || set.rir !== null) && (
          <Field {...fieldFor('rir', text('عدّات احتياطي (RIR)', 'Reps in reserve (RIR)'))} />
        )}
      </Row>
      <Label subtle size={13}>
        {text(
          'التصحيح بيتحسب في تقدّمك وجاهزيتك وجواهرك. التاريخ ووحدة الوزن زي ما هما.',
          'The correction counts towards your progress, readiness and gems. The date and the unit stay the same.',
        )}
      </Label>
      {error && <Notice tone="error" text={error} />}
      <Row wrap>
        <Button compact variant="ghost" title={text('إلغاء', 'Cancel')} onPress={onCancel} />
        <Button
          compact
          title={text('احفظ التصحيح', 'Save correction')}
          testID="history-save-correction"
          onPress={async () => setError(await onSave(draft))}
          style={{ flexGrow: 1 }}
        />
      </Row>
    </View>
  );
}

/**
 * Each field starts at a width of 96 and grows to fill its line; one that no longer fits wraps to
 * the next.
 */
const FIELD = { flexGrow: 1, flexBasis: 96 };
