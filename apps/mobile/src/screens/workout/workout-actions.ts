/*
 * Turns what the user does in a running workout into changes of the store, and the outcome into
 * messages, sheets and telemetry. Domain functions work out the next state inside update, on the
 * state that is passed to them there, and isSaved tells whether it was kept, which most of the
 * follow-ups wait for. Two things live only in the closure of one workoutActions call: the times
 * of sets that were taken back, and the spoken set that was last warned about. takeBack fills the
 * first for a later logDone, and logVoiceSet uses the second to let a repeated phrase through.
 */
import type { ChooseText, SetEvent } from '@velmo/contracts';
import {
  type ExerciseGroup,
  exerciseFeedbackEffect,
  type PlanBlock,
  type WorkoutSession,
} from '@velmo/training-engine';
import { withAddedSet, withDropSet } from '../../domain/live-workout/add-set';
import {
  type RemovedExercise,
  withAddedExercise,
  withExerciseBack,
  withoutExercise,
  withoutPart,
} from '../../domain/live-workout/change-exercise';
import { withCrowdedGym } from '../../domain/live-workout/crowded-gym';
import { withExerciseAnswer } from '../../domain/live-workout/exercise-answer';
import { loadJumpOf } from '../../domain/live-workout/load-jump';
import { withPainfulExercise, withReplacedExercise } from '../../domain/live-workout/replace-exercise';
import { withMovedRest, withRestSeconds } from '../../domain/live-workout/rest-edits';
import { withShortenedWorkout } from '../../domain/live-workout/shorten-workout';
import {
  SKIPPED_NOTE,
  SKIPPED_PART_NOTE,
  withDeletedSet,
  withSetsBack,
  withSkippedSet,
} from '../../domain/live-workout/skip-set';
import type { FeedbackAnswer, SwapReason } from '../../domain/live-workout/swap-reasons';
import { withPlan } from '../../domain/live-workout/workout-edit';
import { activeWorkout } from '../../domain/workout/active-workout';
import { reorderWorkoutBlock } from '../../domain/workout/block-order';
import { changeSession } from '../../domain/workout/change-session';
import { withExerciseGroup } from '../../domain/workout/exercise-groups';
import { withKnownLoads } from '../../domain/workout/loads/known-loads';
import { saidSet } from '../../domain/workout/said-set';
import { resumeSession } from '../../domain/workout/session-clock';
import { nextTrainingSet, restAfterTrainingSet } from '../../domain/workout/set-order';
import { parseVoiceSet } from '../../domain/workout/spoken-set';
import { setsOfWorkout } from '../../domain/workout/workout-in-log';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';
import type { AppActions } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { loggedText } from './logged-text';
import type { OpenSheet } from './open-sheet';
import type { Visit } from './visit';

/**
 * update takes a function of the state and logSet takes one set with its rest in seconds. change
 * merges a part into the visit, or works that part out from the visit as it stands, which
 * answerFeedback needs.
 */
type Tools = Pick<AppActions, 'current' | 'update' | 'logSet'> & {
  readonly text: ChooseText;
  readonly change: (part: Partial<Visit> | ((visit: Visit) => Partial<Visit>)) => void;
};

type SwapOptions = {
  /**
   * Goes to the domain function and to telemetry, where a missing reason is sent as 'none'. Only
   * 'pain' brings a message after the swap.
   */
  readonly reason?: SwapReason | undefined;
  /** The app chose the replacement. */
  readonly auto?: boolean | undefined;
  /** Its place in the list of what was offered, from 1. */
  readonly rank?: number | undefined;
  /** The old exercise isn't to be suggested any more. */
  readonly forGood?: boolean | undefined;
};

/** What a set had before the user took it back. */
type TakenBack = { readonly occurredAtUtc: string; readonly restEndsAt: string | null };

/**
 * Follows from what the function returns, so a new action is part of the type without being
 * declared a second time.
 */
export type WorkoutActions = ReturnType<typeof workoutActions>;

/**
 * All that the user can do to the running workout. Each is one change, made on what the store holds by then; a refused
 * one leaves everything as it was, and the store tells of it.
 */
export function workoutActions({ current, update, logSet, text, change }: Tools) {
  // Kept by set id. An entry comes when takeBack has logged the set as planned, and goes when
  // logDone has logged it as done again. A new call of workoutActions starts with an empty map, so
  // such a set is then logged like one that was never done.
  const takenBack = new Map<string, TakenBack>();
  // Holds the set, load and reps that were warned about, not the words that were said.
  let confirmedPhrase: string | undefined;
  // A function and not a value, so that each change gets the time at which it is made.
  const moment = () => ({ now: new Date().toISOString(), newId: uuid });
  // Read again at each call, since the workout may have changed or ended while an action was
  // waiting.
  const session = () => activeWorkout(current());
  const tell = (message: string) => change({ message });
  const openSheet = (sheet?: OpenSheet) => change({ sheet });
  const closeSheet = () => change({ sheet: undefined });
  const trackHere = (control: string) => track('ui_action', { control, route: '/workout' });
  // Looks the workout up in the state that is being changed, not in one read earlier. Without an
  // active workout the same state goes back, so a pause or a moved rest then changes nothing.
  const changeRunning = (edit: (running: WorkoutSession) => WorkoutSession) =>
    isSaved(
      update((state) => {
        const running = activeWorkout(state);
        return running ? { ...state, sessions: changeSession(state.sessions, running.id, edit) } : state;
      }),
    );
  const painMessage = () =>
    text(
      'وقف الحركة اللي بتوجعك. مش هنضيفها للتمارين الجاية. راجع مختص لو الألم مستمر.',
      'Stop this movement. It is excluded from future plans. Seek professional guidance for persistent pain.',
    );

  /** The rest that follows a set, as the plan stands by now. */
  function restAfter(set: SetEvent): number {
    const state = current();
    const running = activeWorkout(state);
    if (!running) return 0;
    // The log in the state also holds sets of other workouts, and those must not count towards the
    // order of this one.
    const sets = setsOfWorkout(state.sets, running.id);
    return restAfterTrainingSet(running.plan, sets, set.id, state.profile.excludedExerciseIds);
  }

  /** Logs the next set from a phrase. Gives whether it did. */
  async function logVoiceSet(phrase: string): Promise<boolean> {
    // One reading serves the whole judgement of the phrase, so that the next set, the log and the
    // unit belong together.
    const state = current();
    const { profile, sets, unit } = state;
    const running = activeWorkout(state);
    // Only the sets of this workout decide which one is next. The whole log is used further down,
    // to fill in what was said and to compare the load.
    const ownSets = running ? withKnownLoads(setsOfWorkout(sets, running.id)) : [];
    const next = running && nextTrainingSet(running.plan, ownSets, profile.excludedExerciseIds)?.event;
    const said = parseVoiceSet(phrase);
    // No set left to log and words that can't be understood end in the same message. The phrase
    // stays open for another try, since it is cleared only after a set is logged.
    if (!next || !said) {
      tell(
        text(
          'ما فهمناش. قول مثلاً: «١٠ عدّات ٣٠ كيلو» أو «زي اللي فات».',
          "Didn't catch that. Try “10 reps at 30 kilos” or “same as last time”.",
        ),
      );
      return false;
    }
    const now = new Date().toISOString();
    const block = running.plan.blocks.find(({ exerciseId }) => exerciseId === next.exerciseId);
    const done = saidSet(next, said, { log: sets, block, unit, now });
    // In place of a set, saidSet may give a word for what is wrong: 'amount' when the reps have to
    // be said, 'values' when the numbers need a look.
    if (done === 'amount' || done === 'values') {
      tell(
        done === 'amount'
          ? text('قول عدد العدّات.', 'Say how many reps.')
          : text('راجع الأرقام.', 'Check the numbers.'),
      );
      return false;
    }
    // Built from the result, so other words with the same outcome count as a repetition. Set s1
    // with 90 and 5 reps gives s1:90:5; saying 95 instead gives s1:95:5, which is judged anew. The
    // effort isn't part of it.
    const key = `${done.id}:${done.load.value}:${done.reps}`;
    // A key that was just warned about skips the check, so that saying it twice logs it.
    const jump = key === confirmedPhrase ? undefined : loadJumpOf(done, sets, now);
    if (jump) {
      // Only the latest warning is remembered. One about other numbers replaces it, and the first
      // phrase would then be questioned again.
      confirmedPhrase = key;
      const again = text('قولها تاني عشان تتسجل زي ما هي.', 'Say it again to log it as is.');
      tell(`${text(jump.message.ar, jump.message.en)} ${again}`);
      return false;
    }
    // The rest is worked out before the set is written. If saving fails, the confirmed key stays,
    // so the next try with the same numbers isn't questioned again.
    if (!(await isSaved(logSet(done, restAfter(done))))) return false;
    const { exerciseId: exercise, kind } = done;
    // Tells only whether an effort was said, not which; the load and the reps aren't sent either.
    track('set_logged', { exercise, kind, has_rir: said.rir !== undefined, unit });
    trackHere('voice_set_logged');
    confirmedPhrase = undefined;
    change({ phrase: undefined, message: loggedText(done, text) });
    return true;
  }

  return {
    tell,
    openSheet,
    closeSheet,
    // An empty phrase is an open input and undefined a closed one, so the default opens it with
    // nothing in it.
    openPhrase: (phrase = '') => change({ phrase }),
    closePhrase: () => change({ phrase: undefined }),
    logVoiceSet,
    /** Another phrase is judged anew. */
    forgetPhraseWarning: () => {
      confirmedPhrase = undefined;
    },

    /**
     * Logs a set that was done, and begins the rest after it. One that was only taken back for a moment keeps its time,
     * and its rest goes on where it would stand by now, unless one that began since lasts longer.
     */
    async logDone(done: SetEvent, restSeconds = restAfter(done)): Promise<void> {
      const before = takenBack.get(done.id);
      // A set that wasn't taken back here keeps the time it came with and gets the rest that was
      // asked for.
      if (!before) return logSet(done, restSeconds);
      const { pausedAt = null, restEndsAt = null } = session() ?? {};
      // During a pause the clock stands at the moment the pause began, so the rest that is left is
      // measured from there.
      const clockMs = pausedAt === null ? Date.now() : Date.parse(pausedAt);
      // A missing end counts as the clock itself, thus as no rest left.
      const endsMs = [before.restEndsAt, restEndsAt].map((end) => (end === null ? clockMs : Date.parse(end)));
      // The later end wins, and the clock keeps the result from falling below 0. With the clock at
      // 12:01:00, the old rest ending at 12:01:30 and a newer one at 12:01:10, 30 seconds are
      // logged. If both ended before 12:01:00, it is 0.
      await logSet(
        { ...done, occurredAtUtc: before.occurredAtUtc },
        (Math.max(clockMs, ...endsMs) - clockMs) / 1000,
      );
      // Comes after the set is logged: if that throws, the old times are still there for the next
      // try.
      takenBack.delete(done.id);
    },

    /** A logged set is to be done again, or mended. */
    async takeBack(set: SetEvent): Promise<void> {
      const { occurredAtUtc } = set;
      // Read before logSet, which is given a rest of 0 below; afterwards the old end might no
      // longer be there to remember.
      const restEndsAt = session()?.restEndsAt ?? null;
      const recordedAtUtc = new Date().toISOString();
      const revision = set.revision + 1;
      // The set keeps its id and its numbers and goes back to planned as a higher revision. What
      // was measured as the rest before it is cleared along with that.
      await logSet({ ...set, revision, completion: 'planned', recordedAtUtc, restBeforeSeconds: null }, 0);
      takenBack.set(set.id, { occurredAtUtc, restEndsAt });
    },

    addSet: (block: PlanBlock, kind: SetEvent['kind'] = 'working', failure = false) =>
      isSaved(update((state) => withAddedSet(state, block.exerciseId, moment(), kind, failure))),

    async addDropSet(exerciseId: string): Promise<void> {
      // Only withDropSet can tell, on the state it is given, whether there is a set to hang the
      // drop set on; null means there is none. It starts as true, so that an update that never ran
      // the function doesn't bring this advice.
      let isAnchored = true;
      await isSaved(
        update((state) => {
          const added = withDropSet(state, exerciseId, moment());
          isAnchored = added !== null;
          // Giving back the same state leaves everything as it was.
          return added ?? state;
        }),
      );
      if (!isAnchored) {
        tell(text('سجّل مجموعة أساسية الأول قبل الدروب سِت.', 'Complete a working set before a drop set.'));
      }
    },

    async skipSet(setId: string): Promise<void> {
      const note = text(SKIPPED_NOTE.ar, SKIPPED_NOTE.en);
      const ids = await removed((state) => withSkippedSet(state, setId, new Date().toISOString(), note));
      // Empty both when nothing was taken out and when saving failed. In either case there is
      // nothing to offer a way back from.
      if (ids.length === 0) return;
      change({ setsGone: { ids, how: 'skipped' } });
      trackHere('set_skipped');
    },

    async deleteSet(setId: string): Promise<void> {
      const ids = await removed((state) => withDeletedSet(state, setId, new Date().toISOString()));
      if (ids.length > 0) change({ setsGone: { ids, how: 'deleted' } });
    },

    async undoSkip({ ids }: NonNullable<Visit['setsGone']>): Promise<void> {
      // The offer goes before the change is saved, so that it doesn't stand there while that runs.
      change({ setsGone: undefined });
      await isSaved(update((state) => withSetsBack(state, ids, new Date().toISOString())));
    },

    async addExercise(exerciseId: string): Promise<void> {
      // Asked ahead of the update to have a message of its own. The sheet stays open, so another
      // exercise can be picked.
      if (session()?.plan.blocks.some((block) => block.exerciseId === exerciseId)) {
        return tell(text('التمرين ده موجود بالفعل.', 'That exercise is already in this workout.'));
      }
      if (!(await isSaved(update((state) => withAddedExercise(state, exerciseId, moment()))))) return;
      track('exercise_added', { exercise: exerciseId });
      closeSheet();
    },

    async removeExercise(exerciseId: string): Promise<void> {
      // An object, because TypeScript doesn't follow an assignment made inside a callback: a plain
      // variable would still count as undefined further down.
      const found: { gone?: { readonly removed: RemovedExercise; readonly setsDone: number } } = {};
      const saved = await isSaved(
        update((state) => {
          const without = withoutExercise(state, exerciseId, new Date().toISOString());
          if (without) found.gone = without;
          return without?.state ?? state;
        }),
      );
      if (!saved) return;
      closeSheet();
      // The save can succeed with nothing removed, when withoutExercise found nothing to take out.
      // Then there is no way back to offer and no event.
      if (!found.gone) return;
      change({ removed: found.gone.removed });
      track('exercise_removed', { exercise: exerciseId, sets_done: found.gone.setsDone });
    },

    async undoRemove(removedExercise: RemovedExercise): Promise<void> {
      change({ removed: undefined });
      if (!(await isSaved(update((state) => withExerciseBack(state, removedExercise, moment()))))) return;
      track('exercise_remove_undone', { exercise: removedExercise.exerciseId });
    },

    async replaceExercise(
      from: string,
      to: string,
      { reason, auto = false, rank = 0, forGood }: SwapOptions = {},
    ): Promise<void> {
      let fits = true;
      const saved = await isSaved(
        update((state) => {
          const replaced = withReplacedExercise(state, { from, to, reason, forGood }, moment());
          fits = replaced !== null;
          return replaced ?? state;
        }),
      );
      // An alternative that doesn't fit and a failed save get the same answer. The sheet stays
      // open for another choice.
      if (!saved || !fits) {
        return tell(
          text(
            'البديل مش مناسب للوقت أو موجود في التمرين. اختار بديل تاني.',
            'This alternative exceeds the time budget or is already in the workout. Choose another.',
          ),
        );
      }
      // Ranks begin at 1, so a 0 here says that none was given.
      track('exercise_swapped', { from, to, reason: reason ?? 'none', auto, option_rank: rank });
      // With a reason other than pain, an empty message takes the place of an earlier one.
      change({ sheet: undefined, message: reason === 'pain' ? painMessage() : '' });
    },

    /** The exercise hurts: it is out for good, and another one is offered for now. */
    async excludeExercise(exerciseId: string): Promise<void> {
      closeSheet();
      const now = new Date().toISOString();
      if (!(await isSaved(update((state) => withPainfulExercise(state, exerciseId, now))))) return;
      // The exclusion is already saved by now, so it holds even if no other exercise is picked.
      // The reason goes along with the sheet, for the swap that may follow.
      change({ message: painMessage(), sheet: { kind: 'swap', exerciseId, reason: 'pain' } });
    },

    async answerFeedback(exerciseId: string, answer: FeedbackAnswer): Promise<void> {
      if (!session()) return;
      // Merges into the answers as they stand at that moment, so that two quick answers don't
      // overwrite each other. It shows before the save and stays if that fails.
      change(({ answers }) => ({ answers: { ...answers, [exerciseId]: answer } }));
      track('exercise_feedback', { exercise: exerciseId, answer });
      const now = new Date().toISOString();
      if (!(await isSaved(update((state) => withExerciseAnswer(state, exerciseId, answer, now))))) return;
      const { message, offerSwap } = exerciseFeedbackEffect(answer);
      tell(text(message.ar, message.en));
      if (offerSwap) openSheet({ kind: 'swap', exerciseId, reason: offerSwap });
    },

    async skipPart(role: NonNullable<PlanBlock['role']>): Promise<void> {
      const note = text(SKIPPED_PART_NOTE.ar, SKIPPED_PART_NOTE.en);
      const now = new Date().toISOString();
      // The role becomes part of the control's name: 'cooldown' is tracked as skip_extra_cooldown.
      if (await isSaved(update((state) => withoutPart(state, role, now, note))))
        trackHere(`skip_extra_${role}`);
    },

    moveExercise: (exerciseId: string, delta: 1 | -1) =>
      isSaved(update((state) => withPlan(state, (plan) => reorderWorkoutBlock(plan, exerciseId, delta)))),

    setRest: (exerciseId: string, seconds: number) =>
      isSaved(update((state) => withPlan(state, (plan) => withRestSeconds(plan, exerciseId, seconds)))),

    // Takes the minutes that are left from now on, not a new length for the whole workout.
    shorten: (remainingMinutes: number) =>
      isSaved(update((state) => withShortenedWorkout(state, remainingMinutes, new Date().toISOString()))),

    toggleCrowded(isCrowded: boolean): void {
      // isCrowded is how things stood before the tap, so true is tracked as switching it off. The
      // event doesn't wait for the save.
      trackHere(isCrowded ? 'crowded_off' : 'crowded_on');
      isSaved(update((state) => withCrowdedGym(state, new Date().toISOString()), false));
    },

    /** Lets exercises take turns, to save time. */
    async pairUp(groups: readonly ExerciseGroup[]): Promise<void> {
      const isPaired = await isSaved(
        update((state) => withPlan(state, (plan) => groups.reduce(withExerciseGroup, plan))),
      );
      if (!isPaired) return;
      trackHere('auto_supersets');
      tell(
        text(
          'التمارين المساعدة اتجمعت سوبرسِت: عضلات مختلفة ورا بعض، والتمارين الأساسية زي ما هي.',
          'Accessories are now paired as supersets: different muscles back to back; main lifts are unchanged.',
        ),
      );
    },

    pause: () =>
      changeRunning((running) =>
        running.pausedAt === null ? { ...running, pausedAt: new Date().toISOString() } : running,
      ),
    resume: () => changeRunning((running) => resumeSession(running, Date.now())),

    // The seconds are a difference to the present end of the rest, not its new length.
    moveRest(seconds: number): void {
      track('rest_adjusted', { delta_seconds: seconds });
      changeRunning((running) => withMovedRest(running, seconds, Date.now()));
    },
    // What remained is only for telemetry. The rest itself ends by having no end time any more.
    skipRest(remainingSeconds: number): void {
      track('rest_skipped', { remaining_seconds: remainingSeconds });
      changeRunning((running) => ({ ...running, restEndsAt: null }));
    },
  };

  /** Takes sets out, and tells which. */
  async function removed(
    take: (state: AppState) => { readonly state: AppState; readonly ids: readonly string[] },
  ): Promise<readonly string[]> {
    // The function given to update can return only a state, so the ids leave it through this
    // variable.
    let ids: readonly string[] = [];
    const saved = await isSaved(
      update((state) => {
        const taken = take(state);
        ids = taken.ids;
        return taken.state;
      }),
    );
    // Ids of a change that wasn't saved are dropped, so that callers don't offer to bring back
    // sets that were never taken out.
    return saved ? ids : [];
  }
}
