import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { logicalSets, pendingLogicalSets } from '../../../domain/basics/log/workout-sets';
import { blockSummary } from '../../../domain/training/session-plan/block-summary';
import { wodMovementText } from '../../../domain/training/session-plan/plan-texts';
import { blockAsAsked } from '../../../domain/workout/asked-dose';
import { IconButton } from '../../../ui/controls/IconButton';
import { Pressable } from '../../../ui/controls/Pressable';
import { Row } from '../../../ui/layout/Row';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { MEDIA_THUMB } from '../../../ui/media/media-tile';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { useWorkoutActions } from '../live-workout';
import { positionText } from './block-texts';
import type { CardFacts } from './use-card';

/** Which exercise it is, what a set of it asks for, and how far it has come. */
export function CardHeader({ card }: { readonly card: CardFacts }) {
  const display = useDisplay();
  const { largeMode, locale, name, text } = display;
  const { muted, primary } = useTheme();
  const { openSheet } = useWorkoutActions();
  const { block, exercise, hasLoad, isCardio, nextId, plan, sets, unit } = card;
  const title = name(exercise.name);
  const work = sets.filter(({ kind }) => kind !== 'warmup');
  // A warm-up that comes now is counted among the warm-ups.
  const isWarmup = sets.some(({ id, kind }) => id === nextId && kind === 'warmup');
  const counted = isWarmup ? sets.filter(({ kind }) => kind === 'warmup') : work;
  const all = logicalSets(counted);
  const movement = wodMovementText(plan, block, text, locale);
  const showHow = () => openPath('/exercise/[id]', { id: exercise.id });
  const hasSummary = block.suggestedLoadKg !== null && hasLoad;
  return (
    <Row style={{ alignItems: 'flex-start', gap: 12 }}>
      <Pressable
        role="button"
        aria-label={spokenLabel(`${title} · ${text('طريقة الأداء', 'how to')}`)}
        onPress={showHow}
        style={({ pressed }) => pressed && { opacity: 0.8 }}
      >
        <ExerciseMedia dimmed variant="thumb" exerciseId={exercise.id} size={MEDIA_THUMB.card} />
      </Pressable>
      {/* The picture's button is the one for screen readers; a thumb goes for the name as well. */}
      <Pressable accessible={false} focusable={false} onPress={showHow} style={{ flex: 1 }}>
        <Label
          bold
          size={19}
          role="heading"
          numberOfLines={largeMode ? undefined : 2}
          color={nextId ? primary : undefined}
        >
          {title}
        </Label>
        {movement && (
          <Label size={14} weight="medium">
            {movement}
          </Label>
        )}
        {hasSummary && (
          <Label size={14} weight="medium">
            {blockSummary(blockAsAsked(block, work), text, locale, unit)}
          </Label>
        )}
        {!isCardio && (
          <Label subtle size={13}>
            {positionText(plan, block, { done: all - pendingLogicalSets(counted), all, isWarmup }, display)}
          </Label>
        )}
      </Pressable>
      <IconButton
        name="ellipsis-horizontal"
        color={muted}
        label={spokenLabel(text('خيارات التمرين', 'Exercise options'), name(exercise.name))}
        onPress={() => openSheet({ kind: 'menu', exerciseId: exercise.id })}
      />
    </Row>
  );
}
