/*
 * Shows the changes made to a finished workout's log in two forms: buttons that take a change
 * back, and a folded history that sets the original plan beside the before and after of each
 * correction. Both get their corrections from the caller, and an undo goes out through the `edits`
 * handed in, so no state is kept here and the store is only read. The two share one helper for
 * exercise names and one for set lines, so that a set reads alike in both.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import type { PlanBlock } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { FinishedWorkout } from '../../domain/workout/history/finished-workout';
import type { SetCorrection } from '../../state/records/set-correction';
import { useAppState } from '../../store/app-context';
import { Fold } from '../../ui/choices/Fold';
import { Button } from '../../ui/controls/Button';
import { Pill } from '../../ui/controls/Pill';
import { Section } from '../../ui/controls/Section';
import { formatDateTime } from '../../ui/dates';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { revisionLine } from '../../ui/workout/set-texts';
import type { HistoryEdits } from './use-history-edits';

/** One button for each change that can still be taken back. */
export function UndoList({
  corrections,
  edits,
}: {
  readonly corrections: readonly SetCorrection[];
  readonly edits: HistoryEdits;
}) {
  const display = useDisplay();
  const { locale, text } = display;
  const nameOf = useExerciseName();
  // The hooks stand above this return because React needs the same hooks in the same order on each
  // render, also when the list goes from empty to filled.
  if (corrections.length === 0) return null;
  return (
    <View style={{ gap: 10 }}>
      <Row style={{ gap: 8 }}>
        <Label bold size={20} role="heading" style={{ flexShrink: 1 }}>
          {text('تراجع عن تصحيح', 'Undo a correction')}
        </Label>
        <Pill tone="muted" title={number(corrections.length, locale)} />
      </Row>
      {corrections.map(({ id, action, before }) => {
        // The title says what a press will do, not what was done: a 'remove' reads as bringing the
        // set back, and any other action as undoing a correction. The numbers after it come from
        // `before`, the state of the set ahead of the change.
        const what =
          action === 'remove'
            ? text('رجّع المجموعة', 'Bring the set back')
            : text('تراجع عن التعديل', 'Undo correction');
        return (
          <Button
            key={id}
            compact
            secondary
            icon="arrow-undo"
            title={`${what}: ${nameOf(before.exerciseId)} • ${revisionLine(before, display)}`}
            disabled={edits.busy}
            onPress={() => edits.undo(id)}
          />
        );
      })}
    </View>
  );
}

/** What was planned, and every change of the log since. */
export function PlanAndCorrections({
  session: { plan },
  corrections,
}: Pick<FinishedWorkout, 'session' | 'corrections'>) {
  const { locale, name, text } = useDisplay();
  // The plan's time of creation is told in the timezone of the app's state; a session's own
  // timezone plays no part in this section.
  const timezone = useAppState((state) => state.timezone);
  // Of the catalogue's version only the first run of digits is shown, or the whole string when it
  // has none: 'abc-12.3' would read 12, while 'abc' stays 'abc'. The engine's version is shown as
  // it is.
  const { engine, catalog } = plan.versions;
  return (
    <Section tone="raised" style={{ gap: 4, paddingVertical: 6 }}>
      <Fold
        leading={<Icon name="git-branch" size={20} />}
        title={text('الخطة الأصلية وسجل التصحيحات', 'Original plan and correction history')}
      >
        <Label weight="semibold" role="heading">
          {text('الخطة الأصلية', 'The original plan')}
        </Label>
        <Label subtle size={14}>
          {[formatDateTime(plan.createdAtUtc, locale, timezone), name(plan.title)].join(' • ')}
        </Label>
        <Label subtle size={14}>
          {[
            labelled(text('قواعد التدريب', 'Training rules'), engine),
            labelled(text('مكتبة التمارين', 'Exercise library'), /\d+/.exec(catalog)?.[0] ?? catalog),
          ].join(' • ')}
        </Label>
        {plan.blocks.map((block, index) => (
          <PlannedBlock key={String(index)} block={block} />
        ))}
        <Label weight="semibold" role="heading" style={{ marginTop: 8 }}>
          {text('سجل التصحيحات', 'Correction history')}
        </Label>
        {corrections.length === 0 && (
          <Label subtle size={14}>
            {text('مفيش تصحيحات لسه.', 'No corrections yet.')}
          </Label>
        )}
        {corrections.map((correction) => (
          <CorrectionLines key={correction.id} correction={correction} />
        ))}
      </Fold>
    </Section>
  );
}

function PlannedBlock({ block: { exerciseId, sets } }: { readonly block: PlanBlock }) {
  const { locale, text } = useDisplay();
  const nameOf = useExerciseName();
  // `sets` is a count here, not a list. It is worded for the locale first, since the Arabic and
  // the English sentence both take it in.
  const counted = countMessage('sets', sets, locale);
  const planned = text(`في الخطة: ${counted}`, `planned: ${counted}`);
  return <Label size={14}>{[nameOf(exerciseId), planned].join(' • ')}</Label>;
}

function CorrectionLines({ correction }: { readonly correction: SetCorrection }) {
  const display = useDisplay();
  const { locale, text } = display;
  const { line } = useTheme();
  const timezone = useAppState((state) => state.timezone);
  const { action, recordedAtUtc, before, after } = correction;
  // Keyed by action, so a new kind of action needs its word here as well, or the line would be
  // left without one.
  const done = {
    correct: text('تصحيح', 'Corrected'),
    remove: text('حذف', 'Removed'),
    undo: text('تراجع', 'Change undone'),
  }[action];
  // The number is the revision the set has after the change, which ties the entry to the version
  // it produced.
  const revision = `${text('نسخة', 'version')} ${number(after.revision, locale)}`;
  // A set with a deletion time gets "removed" behind its numbers. For one without, the `&&` yields
  // an empty value that the filter drops, so no separator trails. If a set is deleted only in
  // `after`, the word stands in the second line and not in the first.
  const lineOf = (set: SetCorrection['before']) =>
    [revisionLine(set, display), set.deletedAtUtc && text('محذوفة', 'removed')].filter(Boolean).join(' • ');
  return (
    <View style={{ gap: 2, paddingTop: 8, borderTopWidth: 1, borderTopColor: line }}>
      <Label size={14}>{[formatDateTime(recordedAtUtc, locale, timezone), done, revision].join(' • ')}</Label>
      <Label subtle size={14}>
        {labelled(text('قبل', 'Before'), lineOf(before))}
      </Label>
      <Label subtle size={14}>
        {labelled(text('بعد', 'After'), lineOf(after))}
      </Label>
    </View>
  );
}

const labelled = (label: string, value: string): string => `${label}: ${value}`;

/**
 * Gives back a function instead of a name, so that a component can call the hook once and then
 * name exercises inside a `map`, where a hook must not be called. An id that the catalogue doesn't
 * know is shown as it is.
 */
function useExerciseName(): (exerciseId: string) => string {
  const { name } = useDisplay();
  return (exerciseId) => {
    const exercise = exerciseById(exerciseId);
    return exercise ? name(exercise.name) : exerciseId;
  };
}
