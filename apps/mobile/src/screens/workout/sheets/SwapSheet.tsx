import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import type { SessionPlan } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { swapBlock, swapOptions } from '../../../domain/training/plans/swaps';
import { REST_WEEKS } from '../../../domain/training/program/adjustment-changes';
import { blockSummary } from '../../../domain/training/session-plan/block-summary';
import { SWAP_REASONS, type SwapReason, takesKit } from '../../../domain/workout/live/swap-reasons';
import type { AppState } from '../../../state/app-state';
import { useAppActions, useAppState } from '../../../store/app-context';
import { CheckRow } from '../../../ui/choices/CheckRow';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { ExerciseRow } from '../../../ui/plan/ExerciseRow';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';
import { useWorkoutActions } from '../live-workout';

export type SwapSheetProps = {
  readonly plan: SessionPlan;
  readonly exerciseId: string;
  readonly reason: SwapReason | undefined;
  readonly equipment: AppState['equipment'];
};

/** Offers another exercise in the place of one, by the reason for which the user wants it. */
export function SwapSheet({ plan, exerciseId, reason, equipment }: SwapSheetProps) {
  const { locale, name, text } = useDisplay();
  const accent = accentInk(useTheme());
  const filled = useFilledText();
  const unit = useAppState((state) => state.unit);
  const { closeSheet, openSheet, replaceExercise } = useWorkoutActions();
  const [forGood, setForGood] = useState(false);
  const options = useSwapOptions({ plan, exerciseId, reason, equipment });
  const best = options.find(({ preview }) => preview);
  const bestExercise = best && exerciseById(best.id);
  const exercise = exerciseById(exerciseId);
  const hasKit = exercise !== undefined && takesKit(exercise);
  return (
    <>
      <Label>
        {text(
          'ليه عايز تبدّل؟ هنرتّب البدايل على حسب السبب.',
          'Why swap? We put what suits your reason first.',
        )}
      </Label>
      <Row wrap>
        {SWAP_REASONS.filter(({ id }) => hasKit || (id !== 'busy' && id !== 'missing')).map(
          ({ id, icon, title }) => (
            <Chip
              key={id}
              icon={icon}
              title={name(title)}
              selected={id === reason}
              onPress={() => openSheet({ kind: 'swap', exerciseId, reason: id === reason ? undefined : id })}
            />
          ),
        )}
      </Row>
      {hasKit && (
        <Label subtle size={13}>
          {text(
            '«مشغول» للتمرين ده بس. «مش موجود هنا» بيتشال من أجهزة المكان ده.',
            "“Busy” is for this workout only. “Not here” takes it out of this place's equipment.",
          )}
        </Label>
      )}
      {reason === 'dislike' && (
        <CheckRow
          checked={forGood}
          title={text('ما تقترحوش عليّا تاني', "Don't suggest it again")}
          onPress={() => setForGood(!forGood)}
        />
      )}
      {(reason === 'tooHard' || reason === 'bored') && (
        <Label subtle size={13}>
          {filled('هنشيله من خطتك {weeks}.', 'It stays out of your plan for {weeks}.', {
            weeks: countMessage('weeks', REST_WEEKS[reason], locale),
          })}
        </Label>
      )}
      {reason === 'pain' && (
        <Label size={14} color={accent}>
          {text(
            'هنختار حركة بزاوية مختلفة لنفس العضلة. لو الألم مستمر، وقّف واسأل مختص.',
            "We'll pick a different movement for the same muscle. If it still hurts, stop and see a doctor or physiotherapist.",
          )}
        </Label>
      )}
      {best && bestExercise && (
        <Button
          icon="flash"
          title={`${text('بدّل لي على طول', 'Swap it for me')}: ${name(bestExercise.name)}`}
          testID="workout.swap-for-me"
          onPress={() => replaceExercise(exerciseId, best.id, { reason, forGood, auto: true, rank: 1 })}
        />
      )}
      <Label subtle size={14}>
        {options.length > 0
          ? text('أو اختار بنفسك:', 'Or pick one yourself:')
          : text('مفيش بدايل مناسبة للأجهزة المتاحة.', 'Nothing else fits your equipment.')}
      </Label>
      {options.map(({ id, preview }, place) => (
        <ExerciseRow
          key={id}
          exerciseId={id}
          subtitle={
            preview
              ? [
                  blockSummary(preview.block, text, locale, unit),
                  preview.suggestion && name(preview.suggestion.label),
                ]
                  .filter(Boolean)
                  .join(' • ')
              : text('مش مناسب للوقت المتاح', 'Too long for the time left')
          }
          onPress={() => replaceExercise(exerciseId, id, { reason, forGood, rank: place + 1 })}
        />
      ))}
      <Button
        compact
        variant="ghost"
        title={text('حدّث الأجهزة', 'Update equipment')}
        onPress={() => {
          closeSheet();
          openPath('/equipment');
        }}
      />
    </>
  );
}

function useSwapOptions({ plan, exerciseId, reason, equipment }: SwapSheetProps) {
  const { current } = useAppActions();
  return useMemo(() => {
    const blockIndex = plan.blocks.findIndex((block) => block.exerciseId === exerciseId);
    if (blockIndex < 0) return [];
    const state = { ...current(), equipment };
    const now = new Date().toISOString();
    return swapOptions(state, { plan, blockIndex, reason, now }).map((id) => ({
      id,
      preview: swapBlock(state, { plan, blockIndex, replacementId: id, now }),
    }));
  }, [current, plan, exerciseId, reason, equipment]);
}
