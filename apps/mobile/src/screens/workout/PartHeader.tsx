import type { SetEvent } from '@velmo/contracts';
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { isBuilt } from '../../domain/navigation/paths';
import { isOptionalBlock, isSkippablePart } from '../../domain/session-plan/plan-parts';
import { extraPartMinutes, wodFormatText } from '../../domain/session-plan/plan-texts';
import { isDone } from '../../domain/workout/workout-sets';
import { InlineAction } from '../../ui/controls/InlineAction';
import { openPath } from '../../ui/open-path';
import { PlanPartHeader } from '../../ui/plan/PlanPartHeader';
import { useWorkoutActions } from './live-workout';

export type PartHeaderProps = {
  readonly plan: SessionPlan;
  readonly place: number;
  readonly liveSets: readonly SetEvent[];
};

/** Names the part of the workout that begins with an exercise, such as the warm-up. */
export function PartHeader({ plan, place, liveSets }: PartHeaderProps) {
  const { locale, text } = useDisplay();
  const { skipPart } = useWorkoutActions();
  const block = plan.blocks[place];
  if (!block) return null;
  const { role } = block;
  const before = plan.blocks[place - 1];
  const care = plan.focus === 'care';
  const isOptional = isOptionalBlock(block);
  const isStarted = plan.blocks.some(
    (each) =>
      isOptionalBlock(each) &&
      each.role === role &&
      liveSets.some((set) => set.exerciseId === each.exerciseId && isDone(set)),
  );
  return (
    <>
      <PlanPartHeader
        care={care}
        focus={plan.focus}
        role={role}
        previous={before?.role ?? null}
        wod={isWod(block)}
        previousWod={before !== undefined && isWod(before)}
        crossfit={plan.blocks.some((each) => hasReason(each, 'CROSSFIT_WOD'))}
        afterWod={plan.blocks.slice(0, place).some((each) => hasReason(each, 'CROSSFIT_MOVE'))}
        detail={isWod(block) ? wodFormatText(plan, text, locale) : undefined}
        optional={!care && isSkippablePart(plan, block)}
        minutes={isOptional && !care && role ? extraPartMinutes(plan, role) : undefined}
        onSkip={isOptional && role && !isStarted ? () => skipPart(role) : undefined}
      />
      {hasReason(block, 'CROSSFIT_WOD') && isBuilt('/crossfit') && (
        <InlineAction
          icon="timer-outline"
          title={text('ساعة الـ WOD وسجّل السكور', 'WOD clock and score')}
          onPress={() => openPath('/crossfit')}
        />
      )}
    </>
  );
}

const isWod = (block: PlanBlock): boolean => block.role === 'functional' && !isOptionalBlock(block);

const hasReason = ({ reasons }: PlanBlock, code: string): boolean =>
  reasons.some((reason) => reason.code === code);
