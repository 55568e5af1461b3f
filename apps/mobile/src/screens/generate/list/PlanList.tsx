import { exerciseById } from '@velmo/exercise-catalog';
import type { SessionPlan } from '@velmo/training-engine';
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { validExerciseGroups } from '../../../domain/training/session-plan/exercise-groups';
import { UndoBar } from '../../../ui/controls/UndoBar';
import { InlineTip } from '../../../ui/guide/InlineTip';
import { usePlanAsAsked } from '../../../ui/plan/use-plan-as-asked';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { BlockEntry } from './BlockEntry';
import { BlockMenu } from './BlockMenu';
import { ReplacementSheet } from './ReplacementSheet';
import { TargetMuscles } from './TargetMuscles';

export type PlanListProps = {
  readonly plan: SessionPlan;
  readonly onEdit: (plan: SessionPlan) => void;
  readonly startsFolded: boolean;
};

/** The plan from which an exercise was taken, its place there, and the plan that was left. */
type Removed = { readonly plan: SessionPlan; readonly index: number; readonly left: SessionPlan };

type Open = { readonly sheet: 'menu' | 'replace'; readonly index: number };

/** The exercises of the workout, which can be changed one by one. */
export function PlanList({ plan, onEdit, startsFolded }: PlanListProps) {
  const { text } = useDisplay();
  const [open, setOpen] = useState<Open>();
  const [last, setLast] = useState<Removed>();
  // Another workout may have come since, and the way back would put the old one in its place.
  const removed = last?.left === plan ? last : undefined;
  const groups = validExerciseGroups(plan);
  const asked = usePlanAsAsked(plan);
  const close = () => setOpen(undefined);
  const edit = (changed: SessionPlan) => {
    close();
    const index = plan.blocks.findIndex((block, place) => block !== changed.blocks[place]);
    setLast(changed.blocks.length === plan.blocks.length - 1 ? { plan, index, left: changed } : undefined);
    onEdit(changed);
  };
  const wayBack = removed && <WayBack removed={removed} onUndo={() => edit(removed.plan)} />;
  return (
    <View style={{ gap: 8 }}>
      <InlineTip
        id="generate.firstRow"
        body={text(
          'دوس على أي تمرين عشان تشوف طريقته، أو على ⋮ عشان تبدّله.',
          "Tap any exercise to see how it's done, or ⋮ to swap it.",
        )}
      />
      {plan.blocks.map((block, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an exercise may come twice
        <Fragment key={`${block.exerciseId}.${index}`}>
          {removed?.index === index && wayBack}
          <BlockEntry
            plan={plan}
            index={index}
            asked={asked.blocks[index] ?? block}
            groups={groups}
            onEdit={edit}
            onMenu={() => setOpen({ sheet: 'menu', index })}
          />
        </Fragment>
      ))}
      {removed?.index === plan.blocks.length && wayBack}
      <TargetMuscles plan={plan} startsFolded={startsFolded} />
      <BlockMenu
        visible={open?.sheet === 'menu'}
        onClose={close}
        plan={plan}
        index={open?.index ?? 0}
        onEdit={edit}
        onReplace={() => setOpen((menu) => menu && { ...menu, sheet: 'replace' })}
      />
      <ReplacementSheet
        visible={open?.sheet === 'replace'}
        onClose={close}
        plan={plan}
        index={open?.index ?? 0}
        onEdit={edit}
      />
    </View>
  );
}

/** Stands where the exercise stood. */
function WayBack({
  removed: { plan, index },
  onUndo,
}: {
  readonly removed: Removed;
  readonly onUndo: () => void;
}) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const exercise = exerciseById(plan.blocks[index]?.exerciseId ?? '');
  if (!exercise) return null;
  const title = name(exercise.name);
  return (
    <UndoBar
      message={filled('شلنا {value1}', 'Removed {value1}', { value1: title })}
      action={text('رجّعه', 'Undo')}
      onUndo={onUndo}
    />
  );
}
