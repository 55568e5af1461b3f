/*
 * Draws the heading of a part of the workout, with its length, a way to skip it and, where the
 * part opens a WOD, a link to the clock. The outer component boils the sets down to one boolean,
 * and the memoised inner one draws from that, so a logged set by itself redraws the heading only
 * when it ends the part or reopens it.
 */
import type { SetEvent } from '@velmo/contracts';
import type { SessionPlan } from '@velmo/training-engine';
import { memo } from 'react';
import { useDisplay } from '../../display/display-context';
import { partPlace } from '../../domain/training/session-plan/part-place';
import { isOptionalBlock, isSkippablePart, opensWod } from '../../domain/training/session-plan/plan-parts';
import { extraPartMinutes, wodFormatText } from '../../domain/training/session-plan/plan-texts';
import { isPlanned } from '../../domain/workout/live/workout-edit';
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
  const role = plan.blocks[place]?.role;
  // Over means that no optional block of this role has a planned set left, matched by exercise id.
  // With two warm-up exercises, one finished and one with a planned set, it is false and skipping
  // stays on offer.
  const isOver = !plan.blocks.some(
    (each) =>
      isOptionalBlock(each) &&
      each.role === role &&
      liveSets.some((set) => set.exerciseId === each.exerciseId && isPlanned(set)),
  );
  return <KnownPartHeader plan={plan} place={place} isOver={isOver} />;
}

type KnownPartHeaderProps = Omit<PartHeaderProps, 'liveSets'> & { readonly isOver: boolean };

const KnownPartHeader = memo(function KnownPartHeader({ plan, place, isOver }: KnownPartHeaderProps) {
  const { locale, text } = useDisplay();
  const { skipPart } = useWorkoutActions();
  const block = plan.blocks[place];
  // A place outside the plan draws nothing.
  if (!block) return null;
  const { role } = block;
  const header = partPlace(plan, place);
  // Needed for both the minutes and skipping. A care part hides the minutes and the optional mark,
  // but can still be skipped.
  const isOptional = isOptionalBlock(block);
  return (
    <>
      <PlanPartHeader
        {...header}
        detail={header.wod ? wodFormatText(plan, text, locale) : undefined}
        optional={!header.care && isSkippablePart(plan, block)}
        minutes={isOptional && !header.care && role ? extraPartMinutes(plan, role) : undefined}
        onSkip={isOptional && role && !isOver ? () => skipPart(role) : undefined}
      />
      {opensWod(block) && (
        <InlineAction
          icon="timer-outline"
          title={text('ساعة الـWOD والسكور', 'WOD clock and score')}
          onPress={() => openPath('/crossfit')}
        />
      )}
    </>
  );
});
