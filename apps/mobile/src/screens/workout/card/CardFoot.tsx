import { spokenLabel } from '@velmo/localisation';
import { isExtraBlock } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { useAppActions } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { useWorkoutActions } from '../live-workout';
import { besideSets, type FactsBesideSets } from './beside-sets';
import { effortName } from './effort-name';

export type CardFootProps = {
  readonly card: FactsBesideSets;
  readonly onShowEffort: (isShown: boolean) => void;
};

/** What else can be noted of the sets, and done with the exercise. */
export const CardFoot = besideSets(function CardFoot({ card, onShowEffort }: CardFootProps) {
  const { name, text } = useDisplay();
  const { addSet, openSheet } = useWorkoutActions();
  const { block, care, exercise, isCardio, isTimed, past, plan, showEffort, showsEffort } = card;
  // Only who tells their effort wonders in what scale. The choice holds for all exercises, so the first one offers it.
  const isFirst = plan.blocks.find((each) => !isExtraBlock(each))?.exerciseId === exercise.id;
  const offersScales = showsEffort && (showEffort || (isFirst && past.last.some(({ rir }) => rir !== null)));
  return (
    <>
      {!care && !isCardio && !isTimed && (
        <Row wrap>
          <Chip
            icon="options-outline"
            title={
              showsEffort
                ? text('اخفي تفاصيل المجهود', 'Hide effort details')
                : text('تفاصيل المجهود (اختياري)', 'Effort details (optional)')
            }
            onPress={() => onShowEffort(!showsEffort)}
          />
          {offersScales && <EffortScales shown={card.effortScale} />}
        </Row>
      )}
      <Row style={{ gap: 8 }}>
        <Button
          compact
          secondary
          icon="add"
          title={text('ضيف مجموعة', 'Add set')}
          label={spokenLabel(text('ضيف مجموعة', 'Add a set'), name(exercise.name))}
          onPress={() => addSet(block)}
          style={{ flex: 1 }}
        />
        <Button
          compact
          secondary
          icon="swap-horizontal"
          title={text('بدّل', 'Swap')}
          label={spokenLabel(text('بدّل', 'Swap'), name(exercise.name))}
          onPress={() => openSheet({ kind: 'swap', exerciseId: block.exerciseId })}
          style={{ flex: 1 }}
        />
      </Row>
    </>
  );
});

function EffortScales({ shown }: { readonly shown: FactsBesideSets['effortScale'] }) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const choose = (scale: FactsBesideSets['effortScale']) => () => {
    if (scale === shown) return;
    track('ui_action', { control: `effort_scale_${scale}`, route: '/workout' });
    isSaved(update((state) => ({ ...state, workoutEffortScale: scale })));
  };
  return (
    <>
      <Chip selected={shown === 'rir'} title={effortName('rir', text)} onPress={choose('rir')} />
      <Chip selected={shown === 'rpe'} title={effortName('rpe', text)} onPress={choose('rpe')} />
    </>
  );
}
