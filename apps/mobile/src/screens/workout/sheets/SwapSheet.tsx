/*
 * Puts another exercise in the place of a planned one, with suggestions that follow the reason for
 * the swap. SwapSheet holds what the suggestions and the search share, the tick for good and the
 * missing kit, and its replaceBy sends both along with the choice. Offered draws the questions,
 * notes and buttons around the options from useSwapOptions. A tapped reason goes out through
 * openSheet and comes back as a prop, whereas a chosen exercise ends in replaceBy, which replaces
 * first and scrolls afterwards.
 */
import { exerciseById, isUnloaded } from '@velmo/exercise-catalog';
import type { SessionPlan } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import { hasWeightBeside, suitsNothingHeavier } from '../../../domain/person/places/own-weights';
import { swapOptions } from '../../../domain/training/plans/swap-options';
import { swapBlock } from '../../../domain/training/plans/swaps';
import { blockSummary } from '../../../domain/training/session-plan/block-summary';
import { blockToBegin } from '../../../domain/workout/asked-dose';
import { possiblyMissing } from '../../../domain/workout/live/replace-exercise';
import { canBeMeant, SWAP_REASONS, type SwapReason } from '../../../domain/workout/live/swap-reasons';
import type { AppState } from '../../../state/app-state';
import { useAppActions, useAppState } from '../../../store/app-context';
import { useAdaptiveLimits } from '../../../ui/care/use-adaptive-limits';
import { CheckRow } from '../../../ui/choices/CheckRow';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { OtherExercises } from '../../../ui/exercise-filters/OtherExercises';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { ExerciseRow } from '../../../ui/plan/ExerciseRow';
import { Label } from '../../../ui/text/Label';
import { useLiveWorkout } from '../live-workout';
import { MissingKit } from './MissingKit';
import { NothingToSwap, SwapNote } from './SwapNote';

export type SwapSheetProps = {
  readonly plan: SessionPlan;
  readonly exerciseId: string;
  readonly reason: SwapReason | undefined;
  readonly equipment: AppState['equipment'];
};

/** Another exercise in the place of one: what suits the reason for which the user wants it, or any that they look up. */
export function SwapSheet(props: SwapSheetProps) {
  const { plan, exerciseId, reason } = props;
  const { actions, scroll, isCare } = useLiveWorkout();
  const [forGood, setForGood] = useState(false);
  const [missing, setMissing] = useState<readonly string[]>([]);
  const blockIndex = plan.blocks.findIndex((block) => block.exerciseId === exerciseId);
  // Both the suggestions and the search end here. `how` is spread last, so it adds to the shared
  // fields and would win over one of the same name.
  const replaceBy: ReplaceBy = async (id, how) => {
    await actions.replaceExercise(exerciseId, id, {
      reason: reasonMeant(reason, isCare),
      forGood,
      missing,
      ...how,
    });
    // Waits for the replacement, as the card to show is that of the new exercise; if the action
    // throws, the page doesn't move.
    scroll.showCard(id);
  };
  return (
    <OtherExercises
      plan={plan}
      blockIndex={blockIndex}
      // Of what hurts only what surely goes easier is offered. The sheet is seen for a moment after the exercise has gone.
      isClosed={reason === 'pain' || blockIndex < 0}
      onChoose={(id) => replaceBy(id, { isLookedUp: true })}
    >
      <Offered {...{ ...props, forGood, setForGood, missing, setMissing, replaceBy }} />
    </OtherExercises>
  );
}

/** The next care session would have the same drills again: what was replaced stays away, also without a reason. */
const reasonMeant = (reason: SwapReason | undefined, isCare: boolean): SwapReason | undefined =>
  reason ?? (isCare ? 'dislike' : undefined);

/**
 * `auto` marks the one-tap choice, `rank` a place among the suggestions counted from 1, and
 * `isLookedUp` a find from the search, which carries no rank.
 */
type ReplaceBy = (
  id: string,
  how: { readonly auto?: boolean; readonly rank?: number; readonly isLookedUp?: boolean },
) => Promise<void>;

type OfferedProps = SwapSheetProps & {
  readonly forGood: boolean;
  readonly setForGood: (forGood: boolean) => void;
  readonly missing: readonly string[];
  readonly setMissing: (missing: readonly string[]) => void;
  readonly replaceBy: ReplaceBy;
};

/**
 * The options are worked out even before a reason is given, so the user can pick one without
 * answering why.
 */
function Offered({
  plan,
  exerciseId,
  reason,
  equipment,
  forGood,
  setForGood,
  missing,
  setMissing,
  replaceBy,
}: OfferedProps) {
  const { locale, name, text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  const { change } = useAdaptiveLimits();
  const { actions, isCare } = useLiveWorkout();
  const { closeSheet, leaveOutExercise, openSheet, removeExercise } = actions;
  // Whoever has just said why isn't asked again.
  const [isReasonTold] = useState(reason !== undefined);
  const isForGood = reason === 'dislike' && forGood;
  const kit = usePossiblyMissing(exerciseId);
  const options = useSwapOptions({ plan, exerciseId, reason, equipment }, missing);
  const best = options.find(({ preview }) => preview);
  const bestExercise = best && exerciseById(best.id);
  // The only one stands on the button already.
  const offered = best && options.length === 1 ? [] : options;
  const exercise = exerciseById(exerciseId);
  const planned = plan.blocks.find((block) => block.exerciseId === exerciseId);
  const wanted = reason === 'tooEasy' ? 'heavier' : 'lighter';
  // Tells the notes whether another weight could help instead of another exercise. Too easy looks
  // for a heavier one, anything else, also no reason at all, for a lighter one. A block that suits
  // nothing heavier is ruled out for the heavier direction before the equipment is asked.
  const hasOtherLoad =
    exercise !== undefined &&
    !(wanted === 'heavier' && planned && suitsNothingHeavier(planned)) &&
    hasWeightBeside(planned?.suggestedLoadKg ?? null, wanted, exercise, equipment);
  // The sheet is seen for a moment after the exercise has gone.
  const isPlanned = planned !== undefined;
  // The options are also empty once the exercise has left the plan. Without the check on
  // isPlanned, the message that there is nothing to swap to would flash while the sheet closes.
  const hasNone = isPlanned && options.length === 0;
  // An easier squat is no great help to whom squats hurt.
  const isBetterLeftOut =
    reason === 'pain' &&
    exercise !== undefined &&
    isUnloaded(exercise) &&
    exercise.pattern === bestExercise?.pattern;
  // Nothing has to take the place of a care drill.
  const goesOnBed = reason === 'floor' && exercise?.modality === 'rehab';
  // Built once for two possible spots: near the top as the main button when leaving the exercise
  // out is the better help, otherwise further down for pain or when there are no options. The two
  // conditions exclude each other, so it can't appear twice.
  const leaveOut = (
    <Button
      secondary={!isBetterLeftOut}
      icon="hand-left"
      title={text('شيله من غير بديل', 'Just remove it')}
      onPress={() => (reason === 'pain' ? leaveOutExercise : removeExercise)(exerciseId)}
    />
  );
  // The swap button takes the secondary style when leaving out or the bed is the better answer.
  // Those two can't meet, since one needs the reason pain and the other floor, so the main style
  // goes to one button at a time.
  return (
    <>
      {exercise && <Label bold>{name(exercise.name)}</Label>}
      {!isReasonTold && (
        <>
          <Label>{text('بتبدّل ليه؟', 'Why swap?')}</Label>
          <Row wrap>
            {SWAP_REASONS.filter(({ id }) => canBeMeant(id, exercise)).map(({ id, icon, title }) => (
              <Chip
                key={id}
                icon={icon}
                title={name(title)}
                selected={id === reason}
                onPress={() =>
                  openSheet({ kind: 'swap', exerciseId, reason: id === reason ? undefined : id })
                }
              />
            ))}
          </Row>
        </>
      )}
      {reason === 'missing' && <MissingKit items={kit} missing={missing} onChange={setMissing} />}
      {(reason === 'pain' || reason === 'floor' || !hasNone) && (
        <SwapNote
          {...{ reason: reasonMeant(reason, isCare), hasOtherLoad, exerciseId }}
          forGood={isForGood}
        />
      )}
      {reason === 'dislike' && !hasNone && (
        <CheckRow
          checked={forGood}
          title={text('لأ، شيله نهائي', 'No, leave it out for good')}
          onPress={() => setForGood(!forGood)}
        />
      )}
      {isBetterLeftOut && leaveOut}
      {goesOnBed && (
        <Button
          icon="bed"
          title={text('هعمله على السرير', "I'll do it on my bed")}
          onPress={() => {
            // Nothing is replaced here: the limit is set and the sheet closes, without a call to
            // replaceBy.
            change('noFloor', true);
            closeSheet();
          }}
        />
      )}
      {best && bestExercise && (
        <Button
          secondary={isBetterLeftOut || goesOnBed}
          icon="flash"
          title={`${text('بدّلهولي على طول', 'Swap it for me')}: ${name(bestExercise.name)}`}
          testID="workout.swap-for-me"
          onPress={() => replaceBy(best.id, { auto: true, rank: 1 })}
        />
      )}
      {offered.length > 0 && (
        <Label subtle size={14}>
          {text('أو اختار بنفسك:', 'Or pick one yourself:')}
        </Label>
      )}
      {hasNone && reason !== 'floor' && <NothingToSwap reason={reason} hasOtherLoad={hasOtherLoad} />}
      {offered.map(({ id, preview }, place) => (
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
              : text('أطول من الوقت اللي فاضل', 'Too long for the time left')
          }
          onPress={() => replaceBy(id, { rank: place + 1 })}
        />
      ))}
      {(reason === 'pain' || hasNone) && !isBetterLeftOut && leaveOut}
      <Button
        compact
        variant="ghost"
        title={text('عدّل قايمة الأجهزة', 'Change the equipment list')}
        onPress={() => {
          closeSheet();
          openPath('/equipment');
        }}
      />
    </>
  );
}

/**
 * Takes a snapshot through current() instead of subscribing to the store, so the kit on offer
 * doesn't shift while the user ticks it. It is empty when no workout is active.
 */
function usePossiblyMissing(exerciseId: string): readonly string[] {
  const { current } = useAppActions();
  return useMemo(() => {
    const session = activeWorkout(current());
    return session ? possiblyMissing(current(), session, exerciseId) : [];
  }, [current, exerciseId]);
}

function useSwapOptions({ plan, exerciseId, reason, equipment }: SwapSheetProps, missing: readonly string[]) {
  const { current } = useAppActions();
  return useMemo(() => {
    const blockIndex = plan.blocks.findIndex((block) => block.exerciseId === exerciseId);
    if (blockIndex < 0) return [];
    // The equipment comes from the props and not from the snapshot, because the memo depends on
    // it: a change there gives new options, while other changes of the state don't by themselves.
    const state = { ...current(), equipment };
    const now = new Date().toISOString();
    // The order of swapOptions is kept, since a row's place becomes its rank: the third row sends
    // rank 3.
    return swapOptions(state, { plan, blockIndex, reason, missing, now }).map((id) => {
      // An option for which no swap comes back stays in the list without a preview. Its row then
      // says that it is too long for the time left, and the one-tap button passes over it.
      const swap = swapBlock(state, { plan, blockIndex, replacementId: id, now });
      return { id, preview: swap && { ...swap, block: blockToBegin(swap.block, plan, state, now) } };
    });
  }, [current, plan, exerciseId, reason, equipment, missing]);
}
