/*
 * Adds a "Why?" button to an exercise row and lists the reasons under it. Whether the reasons are
 * open is the caller's to keep: a tap reports through `onExplain`, and `isExplained` comes back
 * with the next render. The row's texts are made from the plan's block, the reasons from the block
 * and the user's profile.
 */
import { explainExerciseInclusion, type PlanBlock } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { blockSummary, blockTitle } from '../../domain/training/session-plan/block-summary';
import { useAppState } from '../../store/app-context';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Label } from '../text/Label';
import { ExerciseRow } from './ExerciseRow';

export type ExplainedExerciseProps = {
  readonly block: PlanBlock;
  /**
   * Opens the reasons by itself; they show even where `onExplain` is missing and the row has no
   * button.
   */
  readonly isExplained: boolean;
  /** Without it the row has no "Why?". */
  readonly onExplain: ((exerciseId: string | undefined) => void) | undefined;
};

/** A planned exercise that can say why it is there. */
export function ExplainedExercise({ block, isExplained, onExplain }: ExplainedExerciseProps) {
  // A tap on a closed row reports its `exerciseId`, a tap on an open one reports undefined. A
  // caller that keeps that single value therefore has at most one exercise open.
  const { locale, name, text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  const { exerciseId } = block;
  return (
    <>
      <ExerciseRow
        exerciseId={exerciseId}
        title={blockTitle(block, name, locale)}
        subtitle={blockSummary(block, text, locale, unit)}
        control={
          onExplain && (
            <Help isOpen={isExplained} onPress={() => onExplain(isExplained ? undefined : exerciseId)} />
          )
        }
      />
      {isExplained && <Reasons block={block} />}
    </>
  );
}

/**
 * Given to the row as its `control`, which stands beside the row's own pressable, so asking why
 * doesn't open the exercise's page. The 32 by 44 button takes touches 8 further on each side, thus
 * 48 by 60.
 */
function Help({ isOpen, onPress }: { readonly isOpen: boolean; readonly onPress: () => void }) {
  const { text } = useDisplay();
  return (
    <Pressable
      role="button"
      aria-label={text('ليه التمرين ده؟', 'Why this exercise?')}
      aria-expanded={isOpen}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        width: 32,
        height: 44,
        opacity: pressed ? 0.6 : 1,
      })}
    >
      <Icon name={isOpen ? 'help-circle' : 'help-circle-outline'} size={22} />
    </Pressable>
  );
}

/**
 * Rendered while open, so the reasons aren't worked out for closed rows. Each finished line is its
 * own key, so two reasons must not read the same.
 */
function Reasons({ block }: Pick<ExplainedExerciseProps, 'block'>) {
  const { name } = useDisplay();
  const profile = useAppState((state) => state.profile);
  const lines = explainExerciseInclusion({ block, profile }).map((line) => `• ${name(line)}`);
  return (
    <View style={{ gap: 4, paddingHorizontal: 10 }}>
      {lines.map((line) => (
        <Label key={line} subtle size={13}>
          {line}
        </Label>
      ))}
    </View>
  );
}
