/*
 * Edits one block of a routine through steppers and move or remove buttons, and holds no state of
 * its own. Each stepper sends just the field it changed through `onChange`, and the parent merges
 * it into the draft. Whether the block counts repetitions or time depends on `durationSeconds`.
 */
import { number, spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../../../display/display-context';
import { exerciseTitle } from '../../../../domain/basics/exercise-names';
import { withMaxReps, withMinReps } from '../../../../domain/training/routines/routine-editing';
import type { RoutineBlock } from '../../../../state/records/routine';
import { IconButton } from '../../../../ui/controls/IconButton';
import { Section } from '../../../../ui/controls/Section';
import { Stepper } from '../../../../ui/controls/Stepper';
import { ExerciseHeader } from '../../../../ui/exercise/ExerciseHeader';
import { Row } from '../../../../ui/layout/Row';
import { useTheme } from '../../../../ui/theme/use-theme';

export type BlockEditorProps = {
  readonly block: RoutineBlock;
  /**
   * Counted from 0: the title shows `index + 1`, and 0 switches off the way up.
   */
  readonly index: number;
  /**
   * The number of blocks in the routine. With 3 blocks, the one at index 2 can't move down.
   */
  readonly count: number;
  readonly onChange: (change: Partial<RoutineBlock>) => void;
  /**
   * -1 moves the block towards the start of the routine, 1 towards the end.
   */
  readonly onMove: (by: -1 | 1) => void;
  readonly onRemove: () => void;
};

/** One exercise of a routine with its sets, repetitions and rest. */
export function BlockEditor({ block, index, count, onChange, onMove, onRemove }: BlockEditorProps) {
  const { locale, name, text } = useDisplay();
  const { error, muted } = useTheme();
  const { exerciseId, sets, restSeconds, repRange, durationSeconds } = block;
  const exercise = exerciseTitle(exerciseId, name);
  // Formats rest and time per set. In English 45 gives "45 s", 90 gives "1:30" and 120 gives
  // "2:00"; padding keeps 65 from reading as "1:5".
  const seconds = (value: number) => {
    const [minutes, rest] = [Math.floor(value / 60), value % 60];
    // A part that is zero stays the number 0 here and is dropped by `filter(Boolean)`, so 120
    // seconds reads as two minutes with no seconds after it. Zero seconds in all never gets that
    // far: the branch for no minutes shows "0 s".
    const arabic = [minutes && `${number(minutes, locale)} د`, rest && `${number(rest, locale)} ث`];
    return minutes === 0
      ? text(`${number(rest, locale)} ث`, `${rest} s`)
      : text(arabic.filter(Boolean).join(' '), `${minutes}:${String(rest).padStart(2, '0')}`);
  };
  // Null in `durationSeconds` means the sets are counted in repetitions, so the two rep steppers
  // appear; a number brings the time stepper instead. Both rep steppers allow 1 to 50, and each
  // hands the whole current range to its helper, which returns the pair to store.
  return (
    <Section style={{ padding: 14 }}>
      <ExerciseHeader exerciseId={exerciseId} title={`${number(index + 1, locale)}. ${exercise}`} />
      <Row style={{ flexWrap: 'wrap', alignItems: 'flex-end' }}>
        <Stepper
          label={text('مجموعات', 'Sets')}
          value={sets}
          min={1}
          max={12}
          onChange={(value) => onChange({ sets: value })}
        />
        <Stepper
          label={text('راحة', 'Rest')}
          value={restSeconds}
          min={0}
          max={600}
          step={15}
          format={seconds}
          onChange={(value) => onChange({ restSeconds: value })}
        />
      </Row>
      {durationSeconds === null ? (
        <Row style={{ flexWrap: 'wrap', alignItems: 'flex-end' }}>
          <Stepper
            label={text('أقل عدّات', 'Fewest reps')}
            value={repRange[0]}
            min={1}
            max={50}
            onChange={(reps) => onChange({ repRange: withMinReps(repRange, reps) })}
          />
          <Stepper
            label={text('أكتر عدّات', 'Most reps')}
            value={repRange[1]}
            min={1}
            max={50}
            onChange={(reps) => onChange({ repRange: withMaxReps(repRange, reps) })}
          />
        </Row>
      ) : (
        <Row>
          <Stepper
            label={text('مدة كل مجموعة', 'Time per set')}
            value={durationSeconds}
            min={10}
            max={3600}
            step={5}
            format={seconds}
            onChange={(value) => onChange({ durationSeconds: value })}
          />
        </Row>
      )}
      <Row style={{ justifyContent: 'flex-end', gap: 4 }}>
        <IconButton
          name="arrow-up"
          color={muted}
          label={spokenLabel(text('فوق', 'Up'), exercise)}
          disabled={index === 0}
          onPress={() => onMove(-1)}
        />
        <IconButton
          name="arrow-down"
          color={muted}
          label={spokenLabel(text('تحت', 'Down'), exercise)}
          disabled={index === count - 1}
          onPress={() => onMove(1)}
        />
        <IconButton
          name="trash"
          color={error}
          label={spokenLabel(text('شيل', 'Remove'), exercise)}
          onPress={onRemove}
        />
      </Row>
    </Section>
  );
}
