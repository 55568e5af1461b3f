/*
 * Offers what can be done with an exercise during a workout, and tells why the plan has it. The
 * plan, the block and the exercise decide which tiles appear and which are disabled; the tiles
 * then call the live workout's actions. Some open another sheet in place of this one, others go
 * through a helper that closes the sheet before it acts or navigates. The keyboard tile is apart
 * from the rest: it changes an app-wide setting and not the exercise.
 */
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { explainExerciseInclusion, type PlanBlock, type SessionPlan } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { howToLogTitle } from '../../../domain/training/exercises/how-to-log';
import { validExerciseGroups } from '../../../domain/training/session-plan/exercise-groups';
import { takesKit } from '../../../domain/workout/live/swap-reasons';
import { useAppActions, useAppState } from '../../../store/app-context';
import { OptionGroup, OptionTile } from '../../../ui/choices/OptionTile';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { openPath } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useKeypad } from '../keypad-host';
import { useWorkoutActions } from '../live-workout';

export type ExerciseSheetProps = {
  readonly plan: SessionPlan;
  /**
   * Has to be the object that stands in plan.blocks, not a copy, because the menu finds its place
   * by identity.
   */
  readonly block: PlanBlock;
  readonly exercise: ExerciseRecord;
};

/** Everything that can be done with an exercise of the workout. */
export function MenuSheet({ plan, block, exercise }: ExerciseSheetProps) {
  const { name, text } = useDisplay();
  const actions = useWorkoutActions();
  const { addDropSet, addSet, closeSheet, excludeExercise, moveExercise, openSheet, removeExercise } =
    actions;
  const { exerciseId } = block;
  // A block that isn't found gives -1. In a plan of 4 blocks, place 0 disables moving up and place
  // 3 disables moving down; a plan with a single block disables both.
  const place = plan.blocks.indexOf(block);
  // In a group the rest tile opens the page for rounds, while an ungrouped exercise gets the rest
  // sheet for itself.
  const isGrouped = validExerciseGroups(plan).some(({ exerciseIds }) => exerciseIds.includes(exerciseId));
  // Gates the whole group of tiles for adding a set; exercises of other modalities don't see it.
  const isLift = exercise.modality === 'resistance' || exercise.modality === 'calisthenics';
  // A set to failure is counted in reps, with or without a load. A drop set also needs a load to
  // lower, so its tile asks for repsLoad alone.
  const canFail = exercise.logging === 'reps' || exercise.logging === 'repsLoad';
  // Shared by the superset tile and the rest tile of a grouped exercise, so both arrive on the
  // same page with this exercise given.
  const openRounds = () => openPath('/training-modes', { mode: 'rounds', exercise: exerciseId });
  // Boolean() makes no notes at all, no note for this exercise and an empty note the same: the
  // tile then offers to write one, not to edit it.
  const hasNote = useAppState(({ exerciseNotes }) => Boolean(exerciseNotes?.[exerciseId]));
  /** Closes the sheet, and then does something else. */
  const then = (next: () => unknown) => () => {
    // The sheet goes first so that it doesn't cover a page that next opens. The result of next
    // isn't awaited. Tiles that lead to another sheet call openSheet directly and don't come
    // through here.
    closeSheet();
    next();
  };
  return (
    <>
      <Reasons block={block} plan={plan} />
      <OptionGroup title={text('بدّل', 'Swap')}>
        <OptionTile
          icon="swap-horizontal"
          title={text('بدّل بتمرين تاني', 'Replace exercise')}
          onPress={() => openSheet({ kind: 'swap', exerciseId })}
        />
        {takesKit(exercise) && (
          <OptionTile
            icon="construct"
            title={text('الجهاز مش موجود أو مشغول', 'Machine missing or busy')}
            onPress={() => openSheet({ kind: 'swap', exerciseId, reason: 'busy' })}
          />
        )}
        <OptionTile
          icon="trending-down"
          title={text('صعب عليّا • بديل أسهل', 'Too hard • easier option')}
          onPress={() => openSheet({ kind: 'swap', exerciseId, reason: 'tooHard' })}
        />
        <OptionTile
          danger
          icon="medkit"
          title={text('بيوجعني • استبعده', 'It hurts • leave it out')}
          onPress={() => excludeExercise(exerciseId)}
        />
      </OptionGroup>
      {isLift && (
        <OptionGroup title={text('زوّد مجموعة', 'Add a set')}>
          <OptionTile
            icon="flame"
            title={text('مجموعة إحماء', 'Warm-up set')}
            onPress={then(() => addSet(block, 'warmup'))}
          />
          {canFail && (
            <OptionTile
              icon="skull"
              title={text('مجموعة للفشل', 'One set with as many reps as you can do')}
              onPress={then(() => addSet(block, 'working', true))}
            />
          )}
          {exercise.logging === 'repsLoad' && (
            <OptionTile
              icon="trending-down"
              title={text('مجموعة نزول (دروب سِت)', 'Drop set')}
              onPress={then(() => addDropSet(exerciseId))}
            />
          )}
        </OptionGroup>
      )}
      <OptionGroup title={text('رتّب وعدّل', 'Arrange & adjust')}>
        <OptionTile
          icon="git-compare"
          title={text('سوبرسِت أو دايرة', 'Superset / circuit')}
          onPress={then(openRounds)}
        />
        <OptionTile
          icon="arrow-up"
          title={text('انقله لفوق', 'Move up')}
          disabled={place <= 0}
          onPress={then(() => moveExercise(exerciseId, -1))}
        />
        <OptionTile
          icon="arrow-down"
          title={text('انقله لتحت', 'Move down')}
          disabled={place >= plan.blocks.length - 1}
          onPress={then(() => moveExercise(exerciseId, 1))}
        />
        <OptionTile
          icon="timer"
          title={text('وقت الراحة', 'Rest time')}
          onPress={isGrouped ? then(openRounds) : () => openSheet({ kind: 'rest', exerciseId })}
        />
      </OptionGroup>
      <OptionGroup title={text('مساعدة وملاحظات', 'Help & notes')}>
        <OptionTile
          icon="information-circle"
          title={name(howToLogTitle(exercise))}
          onPress={() => {
            // Sent with the load semantics, so that openings can be told apart by the kind of load
            // that needed explaining.
            track('how_to_log_opened', { exercise: exerciseId, semantics: exercise.loadSemantics });
            openSheet({ kind: 'howto', exerciseId });
          }}
        />
        <OptionTile
          icon="create"
          title={
            hasNote
              ? text('عدّل ملاحظة الجهاز', 'Edit setup note')
              : text('ملاحظة الجهاز (الكرسي، القبضة…)', 'Setup note (seat, grip…)')
          }
          onPress={() => openSheet({ kind: 'note', exerciseId })}
        />
        <OptionTile
          icon="book"
          title={text('طريقة الأداء', 'How to do it')}
          onPress={then(() => openPath('/exercise/[id]', { id: exerciseId }))}
        />
        <OptionTile
          icon="chatbubbles"
          title={text('اسأل كيفو عنه', 'Ask Kivo about it')}
          onPress={then(() => openPath('/coach', { exerciseId }))}
        />
        <KeyboardTile />
      </OptionGroup>
      <Button
        compact
        variant="ghost"
        title={text('شيله من التمرين ده (تقدر ترجّعه)', 'Remove from this workout (you can undo)')}
        onPress={() => removeExercise(exerciseId)}
      />
    </>
  );
}

/** Why the exercise is in the plan. */
function Reasons({ block, plan }: Pick<ExerciseSheetProps, 'block' | 'plan'>) {
  const { name, text } = useDisplay();
  const profile = useAppState((state) => state.profile);
  // The finished text, bullet included, also serves as the React key below, so the reasons for one
  // exercise have to differ from each other.
  const lines = explainExerciseInclusion({ block, plan, profile }).map((line) => `• ${name(line)}`);
  // Without reasons the section is left out, as otherwise its heading would stand over nothing.
  // The return comes after the hooks, which have to run on every render.
  if (lines.length === 0) return null;
  return (
    <Section tone="raised" style={{ padding: 14, gap: 4 }}>
      <Label bold size={15} role="heading">
        {text('ليه التمرين ده؟', 'Why this exercise?')}
      </Label>
      {lines.map((line) => (
        <Label key={line} size={14}>
          {line}
        </Label>
      ))}
    </Section>
  );
}

/** The app's own number pad, or the phone's keyboard. */
function KeyboardTile() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const { closeSheet } = useWorkoutActions();
  const keypad = useKeypad();
  // A setting that was never stored counts as on: anything but false means the app's pad is in
  // use, and the tile then offers the phone's keyboard.
  const hasPad = useAppState(({ workoutKeypad }) => workoutKeypad !== false);
  const change = () => {
    // An open pad is closed before the setting flips, so that it isn't still up once the phone's
    // keyboard has been chosen.
    keypad.close();
    keypad.forgetKeyboard();
    closeSheet();
    // Keeps to the rule of hasPad: unset or true becomes false, and false becomes true. It reads
    // the state handed to the updater, not the value from the last render, so it flips what is
    // stored at that moment.
    isSaved(update((state) => ({ ...state, workoutKeypad: state.workoutKeypad === false })));
  };
  return (
    <OptionTile
      icon="keypad"
      title={
        hasPad ? text('كيبورد الموبايل', 'Phone keyboard') : text('لوحة أرقام التمرين', 'Workout number pad')
      }
      onPress={change}
    />
  );
}
