/*
 * Lays out one exercise of a finished workout: a header, a row for each logged set and, in edit
 * mode, the means to move or remove the whole exercise. It keeps no state of its own. `edits`
 * tells whether editing is on and which change awaits an answer, and presses here go back through
 * it. The same `edits` reaches the rows, so a change begun in one place is seen by the others.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { logicalSets, setPlaces } from '../../domain/basics/log/workout-sets';
import { loadKindOf } from '../../domain/training/exercises/how-to-log';
import { loadConventionLine } from '../../domain/workout/loads/load-texts';
import { useAppState } from '../../store/app-context';
import { Section } from '../../ui/controls/Section';
import { IconAction, TextAction } from '../../ui/exercise/actions';
import { ExerciseHeader } from '../../ui/exercise/ExerciseHeader';
import { Row } from '../../ui/layout/Row';
import { RemoveConfirmation } from './RemoveConfirmation';
import { SetRow, type SetRowProps } from './SetRow';
import type { HistoryEdits } from './use-history-edits';

export type HistoryExerciseProps = Pick<SetRowProps, 'timezone' | 'loads' | 'edits' | 'onExplainEstimate'> & {
  readonly exerciseId: string;
  readonly sets: readonly SetEvent[];
  /**
   * Holds set ids, as do the keys of `oneRepMaxes`. A set missing from that map passes undefined
   * on to its row.
   */
  readonly recordIds: ReadonlySet<string>;
  readonly oneRepMaxes: ReadonlyMap<string, number>;
  readonly isFirst: boolean;
  readonly isLast: boolean;
};

/** What was done of one exercise. */
export function HistoryExercise({
  exerciseId,
  sets,
  recordIds,
  oneRepMaxes,
  isFirst,
  isLast,
  edits,
  ...row
}: HistoryExerciseProps) {
  const { name, text } = useDisplay();
  const subtitle = useSubtitle(exerciseId, sets);
  const exercise = exerciseById(exerciseId);
  // Read by the same index as `sets`, so the rows must be drawn in the order that was passed in
  // here. A missing place falls back to 1.
  const places = setPlaces(sets);
  const { isEditing, pending } = edits;
  // True only when the waiting removal holds more than one set and all of them are of this
  // exercise. The check on the id matters because `edits` is shared: without it the question would
  // show under other exercises too. Two pending sets of this exercise give true; a single one
  // gives false, even if the exercise has no other. While it is true, the question takes the place
  // of the button that asked it.
  const isGoing =
    pending?.kind === 'remove' &&
    pending.sets.length > 1 &&
    pending.sets.every((set) => set.exerciseId === exerciseId);
  return (
    <Section style={{ gap: 8, padding: 14 }}>
      <ExerciseHeader
        exerciseId={exerciseId}
        title={exercise ? name(exercise.name) : exerciseId}
        subtitle={subtitle}
        trailing={
          isEditing ? (
            <MoveActions exerciseId={exerciseId} isFirst={isFirst} isLast={isLast} edits={edits} />
          ) : undefined
        }
      />
      {sets.map((set, index) => (
        <SetRow
          key={set.id}
          {...row}
          set={set}
          position={places[index] ?? 1}
          isRecord={recordIds.has(set.id)}
          oneRepMaxKg={oneRepMaxes.get(set.id)}
          edits={edits}
        />
      ))}
      {isGoing && <RemoveConfirmation sets={pending.sets} edits={edits} />}
      {isEditing && !isGoing && (
        <TextAction
          icon="trash"
          title={text('شيل الحركة كلها من السجل', 'Remove the whole exercise from the log')}
          disabled={pending?.kind === 'correct'}
          onPress={() => edits.askToRemove(sets)}
        />
      )}
    </Section>
  );
}

/** How the loads are to be read, or else how much was done. */
function useSubtitle(exerciseId: string, sets: readonly SetEvent[]): string {
  const { locale, text } = useDisplay();
  const exercise = exerciseById(exerciseId);
  const equipment = useAppState((state) => state.equipment);
  // An exercise outside the catalogue is treated as having an 'unknown' kind of load. When the
  // convention comes back as an empty line, the subtitle falls to the number of sets, as
  // `logicalSets` counts them and not by the length of the list.
  const convention = loadConventionLine(exercise ? loadKindOf(exercise, equipment) : 'unknown', text);
  return convention || countMessage('sets', logicalSets(sets), locale);
}

/**
 * Up is a step of -1 and down a step of 1. The ends are closed off, so of three exercises the
 * first can't go up and the third can't go down; a sole exercise is both first and last, and can't
 * move at all. Both buttons also wait while an edit is busy.
 */
function MoveActions({
  exerciseId,
  isFirst,
  isLast,
  edits,
}: Pick<HistoryExerciseProps, 'exerciseId' | 'isFirst' | 'isLast'> & { readonly edits: HistoryEdits }) {
  const { text } = useDisplay();
  return (
    <Row style={{ gap: 6 }}>
      <IconAction
        icon="arrow-up"
        label={text('طلّع الحركة لفوق', 'Move up')}
        disabled={edits.busy || isFirst}
        onPress={() => edits.move(exerciseId, -1)}
      />
      <IconAction
        icon="arrow-down"
        label={text('انقل الحركة لتحت', 'Move down')}
        disabled={edits.busy || isLast}
        onPress={() => edits.move(exerciseId, 1)}
      />
    </Row>
  );
}
