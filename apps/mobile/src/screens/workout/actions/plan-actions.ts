/*
 * Changes the plan of the running workout: its order, rests, length, pairings and whether the gym
 * is crowded. Each change is a function from one state to the next, given to `save`, so it works
 * on the state at that moment. Tracking and messages that depend on success wait for the save;
 * undoing withdraws its notice first.
 */
import type { ExerciseGroup, PlanBlock } from '@velmo/training-engine';
import { withExerciseGroup } from '../../../domain/training/session-plan/exercise-groups';
import { reorderWorkoutBlock } from '../../../domain/workout/block-order';
import { withoutPart } from '../../../domain/workout/live/change-exercise';
import { withCrowdedGym } from '../../../domain/workout/live/crowded-gym';
import { withRestSeconds } from '../../../domain/workout/live/rest-edits';
import {
  type Shortening,
  shorteningOf,
  withLengthBack,
  withShortenedWorkout,
} from '../../../domain/workout/live/shorten-workout';
import { SKIPPED_PART_NOTE } from '../../../domain/workout/live/skip-set';
import { withPlan } from '../../../domain/workout/live/workout-edit';
import type { WorkoutTools } from './workout-tools';

/** Changes the order, the length and the rests of what is still to come. */
export function planActions({ change, save, tell, text, trackHere }: WorkoutTools) {
  return {
    // The note is put into words before the save, so the skipped sets carry it in the language in
    // use at that time.
    async skipPart(role: NonNullable<PlanBlock['role']>): Promise<void> {
      const note = text(SKIPPED_PART_NOTE.ar, SKIPPED_PART_NOTE.en);
      const now = new Date().toISOString();
      if (await save((state) => withoutPart(state, role, now, note))) trackHere(`skip_extra_${role}`);
    },

    moveExercise: (exerciseId: string, delta: 1 | -1) =>
      save((state) => withPlan(state, (plan) => reorderWorkoutBlock(plan, exerciseId, delta))),

    setRest: (exerciseId: string, seconds: number) =>
      save((state) => withPlan(state, (plan) => withRestSeconds(plan, exerciseId, seconds))),

    async shorten(remainingMinutes: number): Promise<void> {
      // Carries the result out of the save's callback, since `save` itself only tells whether it
      // worked.
      const gone: { shortening?: Shortening | undefined } = {};
      const isDone = await save((state) => {
        const shortened = withShortenedWorkout(state, remainingMinutes, new Date().toISOString());
        // Compares the same state before and after, so the undo covers just what this shortening
        // changed.
        gone.shortening = shorteningOf(state, shortened);
        return shortened;
      });
      if (isDone) change({ shortening: gone.shortening });
    },

    async undoShortening(shortening: Shortening): Promise<void> {
      change({ shortening: undefined });
      await save((state) => withLengthBack(state, shortening, new Date().toISOString()));
    },

    // `isCrowded` is how things stood before the tap: true means that it is being switched off.
    // The hint about alternatives is therefore shown only when it was false.
    async toggleCrowded(isCrowded: boolean): Promise<void> {
      trackHere(isCrowded ? 'crowded_off' : 'crowded_on');
      if (!(await save((state) => withCrowdedGym(state, new Date().toISOString()))) || isCrowded) return;
      tell(
        text(
          'لو الجهاز مشغول، هتلاقي البديل جنب التمرين.',
          "If a machine is busy, you'll find an alternative next to the exercise.",
        ),
      );
    },

    /** Lets exercises take turns, to save time. */
    async pairUp(groups: readonly ExerciseGroup[]): Promise<void> {
      // Each group is applied to the plan that the one before it left. With two groups, the second
      // builds on the first, and both land in a single save.
      if (!(await save((state) => withPlan(state, (plan) => groups.reduce(withExerciseGroup, plan))))) return;
      trackHere('auto_supersets');
      tell(
        text(
          'عملنا سوبرسِت من تمارين لعضلات مختلفة. باقي التمارين زي ما هي.',
          'We paired up exercises for different muscles as supersets. The others stay as they are.',
        ),
      );
    },
  };
}
