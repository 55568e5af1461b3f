/*
 * Changes which exercises the running workout holds, and records pain and other answers about
 * them. Each action saves first and then updates the visit, mostly with a message or something to
 * undo, and a failed save ends it early. Pain takes two steps: `excludeExercise` marks the
 * exercise and opens the swap sheet, then `replaceExercise` or `leaveOutExercise` finishes. The
 * map `beforePain` links the steps, so that one undo takes back both.
 */
import { exerciseFeedbackEffect } from '@velmo/training-engine';
import { setsOfWorkout } from '../../../domain/basics/log/workout-in-log';
import { swapOptions } from '../../../domain/training/plans/swap-options';
import {
  type RemovedExercise,
  removedBySwap,
  withAddedExercise,
  withExerciseBack,
  withoutExercise,
} from '../../../domain/workout/live/change-exercise';
import { withExerciseAnswer } from '../../../domain/workout/live/exercise-answer';
import {
  EXERCISE_HURTS_TEXT,
  withExerciseWelcome,
  withPainfulExercise,
  withReplacedExercise,
} from '../../../domain/workout/live/replace-exercise';
import type { FeedbackAnswer, SwapReason } from '../../../domain/workout/live/swap-reasons';
import { isPlanned } from '../../../domain/workout/live/workout-edit';
import { withoutWeight } from '../../../domain/workout/loads/missing-weight';
import type { AppState } from '../../../state/app-state';
import { track } from '../../../ui/telemetry';
import type { WorkoutTools } from './workout-tools';

/**
 * `auto` and `rank` are only tracked. The reason is tracked and also saved, together with the
 * remaining fields, through `withReplacedExercise`.
 */
type Swapped = {
  readonly reason?: SwapReason | undefined;
  /** The app chose the replacement. */
  readonly auto?: boolean | undefined;
  /** Its place in the list of what was offered, from 1. */
  readonly rank?: number | undefined;
  /** The old exercise isn't to be suggested any more. */
  readonly forGood?: boolean | undefined;
  /** It is none of those that were offered. */
  readonly isLookedUp?: boolean | undefined;
  /** What this place doesn't have, of the kit that the old exercise takes. */
  readonly missing?: readonly string[] | undefined;
};

/** Brings exercises into the running workout, takes them out, and hears how they felt. */
export function exerciseActions(tools: WorkoutTools) {
  const { change, closeSheet, current, moment, openSheet, save, session, tell, text, trackHere } = tools;
  const painMessage = () => text(EXERCISE_HURTS_TEXT.ar, EXERCISE_HURTS_TEXT.en);

  /** How things stood before an exercise was said to hurt, for whoever takes back what they chose then. */
  const beforePain = new Map<string, AppState>();
  // Reading also deletes, so a remembered state serves one undo and can't come back in a later,
  // unrelated one.
  const takeBeforePain = (exerciseId: string): AppState | undefined => {
    const before = beforePain.get(exerciseId);
    beforePain.delete(exerciseId);
    return before;
  };

  /** Whether all its sets are done or skipped: nothing can take its place in this workout any more. */
  const isOver = (sessionId: string, exerciseId: string): boolean =>
    !setsOfWorkout(current().sets, sessionId).some((set) => set.exerciseId === exerciseId && isPlanned(set));

  /** It hurts, and nothing takes its place. */
  const leaveOutExercise = async (exerciseId: string): Promise<void> => {
    const now = new Date().toISOString();
    // Worked out before the save, from the state without the pain mark, so that undoing can also
    // lift the mark. It is undefined if the exercise couldn't be taken out, and then no undo is
    // offered.
    const removed = withoutExercise(current(), exerciseId, now)?.removed;
    // Marking and removing happen in one save, so no state exists with only half of it. If there
    // is nothing to remove, the mark is still kept.
    const isDone = await save((state) => {
      const marked = withPainfulExercise(state, exerciseId, now);
      return withoutExercise(marked, exerciseId, now)?.state ?? marked;
    });
    if (!isDone) return;
    change({
      sheet: undefined,
      message: painMessage(),
      removed: removed && { ...removed, before: takeBeforePain(exerciseId) ?? removed.before },
    });
  };

  return {
    leaveOutExercise,

    async addExercise(exerciseId: string): Promise<void> {
      if (session()?.plan.blocks.some((block) => block.exerciseId === exerciseId)) {
        return tell(text('الحركة دي موجودة في التمرين أصلاً.', 'That exercise is already in this workout.'));
      }
      if (!(await save((state) => withAddedExercise(state, exerciseId, moment())))) return;
      track('exercise_added', { exercise: exerciseId });
      closeSheet();
    },

    async removeExercise(exerciseId: string): Promise<void> {
      // An object rather than a plain variable: TypeScript doesn't follow an assignment made
      // inside a callback and would take a `let` to be undefined still.
      const found: { gone?: { readonly removed: RemovedExercise; readonly setsDone: number } } = {};
      const isDone = await save((state) => {
        const without = withoutExercise(state, exerciseId, new Date().toISOString());
        if (without) found.gone = without;
        return without?.state ?? state;
      });
      if (!isDone) return;
      closeSheet();
      // The save can succeed without finding the exercise. The sheet closes then, but no undo is
      // offered and nothing is tracked.
      if (!found.gone) return;
      change({ removed: found.gone.removed });
      track('exercise_removed', { exercise: exerciseId, sets_done: found.gone.setsDone });
    },

    async undoRemove(removedExercise: RemovedExercise): Promise<void> {
      // The notice goes before the save is awaited, so the same undo isn't offered again while it
      // runs.
      change({ removed: undefined, message: '' });
      if (!(await save((state) => withExerciseBack(state, removedExercise, new Date().toISOString()))))
        return;
      track('exercise_remove_undone', { exercise: removedExercise.exerciseId });
    },

    async replaceExercise(
      from: string,
      to: string,
      { reason, auto = false, rank = 0, ...why }: Swapped = {},
    ): Promise<void> {
      let fits = true;
      // Must be read before the save: it is what the undo returns to, and what `removedBySwap`
      // compares with the state afterwards.
      const before = current();
      const isDone = await save((state) => {
        const replaced = withReplacedExercise(state, { from, to, reason, ...why }, moment());
        // Null means that the replacement doesn't fit. The state is then returned unchanged and
        // the save still succeeds, so `isDone` alone can't tell the two apart.
        fits = replaced !== null;
        return replaced ?? state;
      });
      if (!isDone) return;
      if (!fits) {
        return tell(
          text(
            'البديل ده هيطوّل التمرين، أو موجود فيه أصلاً. اختار غيره.',
            'This exercise takes too long or is already in the workout. Choose another.',
          ),
        );
      }
      track('exercise_swapped', { from, to, reason: reason ?? 'none', auto, option_rank: rank });
      const isPain = reason === 'pain';
      const removed = removedBySwap(before, current(), { from, to }, new Date().toISOString());
      // Taken whatever the reason, so no old entry stays behind, but used only for pain. If A was
      // marked as painful and then swapped for B, undoing returns to the state before the mark;
      // with another reason it returns to the one just before the swap.
      const untold = takeBeforePain(from);
      change({
        sheet: undefined,
        message: isPain ? painMessage() : '',
        removed: removed && { ...removed, before: (isPain && untold) || before },
      });
    },

    /** The exercise hurts: it is out for good, and another one is offered for now, if any spares what hurts. */
    async excludeExercise(exerciseId: string): Promise<void> {
      closeSheet();
      const now = new Date().toISOString();
      const running = session();
      // No plan means no swap: either no workout is running, or the exercise has no planned set
      // left to hand over. The exercise is then marked and left out below.
      const plan = running && !isOver(running.id, exerciseId) ? running.plan : undefined;
      const blockIndex = plan?.blocks.findIndex((block) => block.exerciseId === exerciseId) ?? -1;
      // A trial that isn't saved. The options are sought as if the exercise were already marked,
      // so they respect the pain before anything is decided.
      const marked = withPainfulExercise(current(), exerciseId, now);
      const hasOther = plan && swapOptions(marked, { plan, blockIndex, reason: 'pain', now }).length > 0;
      if (!hasOther) return leaveOutExercise(exerciseId);
      const before = current();
      if (!(await save((state) => withPainfulExercise(state, exerciseId, now)))) return;
      // Remembered only once the mark is saved, and before the sheet opens, because the swap made
      // there reads it.
      beforePain.set(exerciseId, before);
      change({ message: painMessage(), sheet: { kind: 'swap', exerciseId, reason: 'pain' } });
    },

    /** It was left out by mistake, and its sets can be done again. */
    async welcomeExercise(exerciseId: string): Promise<void> {
      // May be undefined, for instance when a swap has already used the remembered state;
      // `withExerciseWelcome` is given that too.
      const before = takeBeforePain(exerciseId);
      const now = new Date().toISOString();
      if (await save((state) => withExerciseWelcome(state, exerciseId, before, now))) change({ message: '' });
    },

    /** The place hasn't got the weight that a set asks for. */
    async missWeight(exerciseId: string, kg: number): Promise<void> {
      const now = new Date().toISOString();
      if (!(await save((state) => withoutWeight(state, exerciseId, kg, now)))) return;
      trackHere('weight_missing');
      tell(
        text(
          'تمام. لو عندك أوزان أتقل أو أخف، اكتب واحد منها في المجموعة، وهنستخدمه بعد كده.',
          "OK. If you have heavier or lighter weights, enter one of them in your set, and we'll use it from then on.",
        ),
      );
    },

    async answerFeedback(exerciseId: string, answer: FeedbackAnswer): Promise<void> {
      const running = session();
      if (!running) return;
      // Shown on the card at once, without waiting for the save. The function form keeps the
      // answers of the other exercises.
      change(({ answers }) => ({ answers: { ...answers, [exerciseId]: answer } }));
      track('exercise_feedback', { exercise: exerciseId, answer });
      const now = new Date().toISOString();
      if (!(await save((state) => withExerciseAnswer(state, exerciseId, answer, now)))) return;
      const { message, offerSwap } = exerciseFeedbackEffect(answer);
      // Asked after the save, so it counts whatever the answer itself did to the sets.
      const isDone = isOver(running.id, exerciseId);
      // With no planned sets left there is nothing to swap, so pain opens a sheet of its own. Any
      // other offer is dropped for a finished exercise, and only the message is shown.
      if (isDone && offerSwap === 'pain') return openSheet({ kind: 'hurt', exerciseId });
      tell(text(message.ar, message.en));
      if (offerSwap && !isDone) openSheet({ kind: 'swap', exerciseId, reason: offerSwap });
    },
  };
}
