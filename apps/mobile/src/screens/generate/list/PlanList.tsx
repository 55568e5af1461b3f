import type { SessionPlan } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { validExerciseGroups } from '../../../domain/training/session-plan/exercise-groups';
import { InlineTip } from '../../../ui/guide/InlineTip';
import { BlockEntry } from './BlockEntry';
import { BlockMenu } from './BlockMenu';
import { ReplacementSheet } from './ReplacementSheet';
import { TargetMuscles } from './TargetMuscles';

export type PlanListProps = {
  readonly plan: SessionPlan;
  readonly onEdit: (plan: SessionPlan) => void;
  readonly startsFolded: boolean;
};

type Open = { readonly sheet: 'menu' | 'replace'; readonly index: number };

/** The exercises of the workout, which can be changed one by one. */
export function PlanList({ plan, onEdit, startsFolded }: PlanListProps) {
  const { text } = useDisplay();
  const [open, setOpen] = useState<Open>();
  const groups = validExerciseGroups(plan);
  const close = () => setOpen(undefined);
  const edit = (changed: SessionPlan) => {
    close();
    onEdit(changed);
  };
  return (
    <View style={{ gap: 8 }}>
      <TargetMuscles plan={plan} startsFolded={startsFolded} />
      <InlineTip
        id="generate.firstRow"
        body={text(
          'دوس على أي تمرين تشوف طريقته، أو ⋮ تبدّله.',
          "Tap any exercise to see how it's done, or ⋮ to swap it.",
        )}
      />
      {plan.blocks.map((block, index) => (
        <BlockEntry
          // biome-ignore lint/suspicious/noArrayIndexKey: an exercise may come twice
          key={`${block.exerciseId}.${index}`}
          plan={plan}
          index={index}
          groups={groups}
          onEdit={edit}
          onMenu={() => setOpen({ sheet: 'menu', index })}
        />
      ))}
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
