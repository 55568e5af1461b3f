/*
 * Holds the state of editing one finished workout and offers the actions that change it. Each
 * action goes through `change`, which runs the mutation inside the store's `update` and turns a
 * failure into a code. The action then turns that code into words: `correct` returns its failure
 * text to the caller, while the others put theirs in the shared `message`. Sets are sent with the
 * revision that was on screen, so a set changed elsewhere in the meantime is refused and not
 * overwritten.
 */
import type { SetEvent } from '@velmo/contracts';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { HistoryError } from '../../domain/workout/history/history-access';
import type { HistoryDraft } from '../../domain/workout/history/history-draft';
import { moveHistoryExercise } from '../../domain/workout/history/history-order';
import {
  correctHistoricalSet,
  correctionTime,
  removeHistoricalSet,
  undoHistoricalCorrection,
} from '../../domain/workout/history/set-corrections';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';
import { useAppActions, useAppState } from '../../store/app-context';

/** One thing at a time: a set that is being corrected, or sets that wait for a yes before they go. */
type Pending =
  | { readonly kind: 'correct'; readonly setId: string }
  | { readonly kind: 'remove'; readonly sets: readonly SetEvent[] };

export type HistoryMessage = { readonly tone: 'success' | 'error'; readonly text: string };

/**
 * Taken from the hook itself, so components that receive `edits` follow whatever it returns.
 */
export type HistoryEdits = ReturnType<typeof useHistoryEdits>;

/** All that can be changed in a finished workout. */
export function useHistoryEdits(sessionId: string) {
  const { text } = useDisplay();
  const { update, clearError } = useAppActions();
  const ownerId = useAppState((state) => state.id);
  const [isEditing, setIsEditing] = useState(false);
  // Undefined when nothing is being decided.
  const [pending, setPending] = useState<Pending>();
  const [message, setMessage] = useState<HistoryMessage>();

  /** Gives the code of what went wrong, if anything did. The screen tells of it where it happened. */
  const change = async (mutate: (state: AppState, now: string) => AppState): Promise<string | undefined> => {
    const now = new Date().toISOString();
    try {
      // `correctionTime` runs on the same state that is about to change, and mutations get its
      // result, not the raw clock time.
      await update((state) => mutate(state, correctionTime(state, sessionId, now)));
      return undefined;
    } catch (error) {
      // The returned code is how this failure gets told, so the store's own error is cleared.
      clearError();
      // Anything but a `HistoryError`, such as a failed save, becomes 'unsaved'. Callers test the
      // result for truth, so a code must not be empty.
      return error instanceof HistoryError ? error.code : 'unsaved';
    }
  };
  // Replaces whatever was pending and clears the last message, which would otherwise seem to speak
  // of the new step.
  const begin = (next: Pending) => {
    setPending(next);
    setMessage(undefined);
  };
  /** Once it is saved. What was opened meanwhile stays open. */
  const close = () => setPending((latest) => (latest === pending ? undefined : latest));

  return {
    isEditing,
    pending,
    message,
    /** Something is being decided. */
    busy: pending !== undefined,
    // Switching either way drops an open editor or question without saving it.
    toggle: () => {
      setIsEditing(!isEditing);
      setPending(undefined);
    },
    // Keeps only the id, so the editor is given the set as it now stands.
    openEditor: ({ id }: SetEvent) => begin({ kind: 'correct', setId: id }),
    // Keeps the sets themselves with their revisions, so the yes applies to exactly what was shown
    // when asked.
    askToRemove: (sets: readonly SetEvent[]) => begin({ kind: 'remove', sets }),
    cancel: () => setPending(undefined),

    /** Gives what to say when the numbers weren't stored. */
    correct: async (set: SetEvent, draft: HistoryDraft): Promise<string | undefined> => {
      // Made outside the mutation, which is then left with nothing random in it.
      const correctionId = uuid();
      const failure = await change((state, now) =>
        correctHistoricalSet(state, { ...changeOf(set), ownerId, draft, correctionId, now }),
      );
      // Returning here or below skips `close`, so the editor stays open with its draft.
      if (failure === 'invalid') {
        return text(
          'راجع الأرقام. العدّات من غير كسور، والوزن والعدّات الاحتياطي ممكن يفضلوا فاضيين.',
          'Check the numbers. Reps must be a whole number; weight and reps in reserve can stay empty.',
        );
      }
      if (failure) {
        return text(
          'المجموعة اتغيّرت أو التعديل ما اتحفظش. ارجع للسجل وجرّب تاني.',
          "This set has changed or couldn't be saved. Go back to the log and try again.",
        );
      }
      close();
      setMessage({
        tone: 'success',
        text: text('التصحيح اتحفظ واتحسب في تقدّمك.', 'Correction saved. Your progress is up to date.'),
      });
      return undefined;
    },

    /** All of them go, or none. */
    remove: async (sets: readonly SetEvent[]) => {
      // Each set gets a correction id of its own, so three sets removed together can be brought
      // back one by one.
      const removals = sets.map((set) => ({ ...changeOf(set), ownerId, correctionId: uuid() }));
      // Each removal works on the result of the one before. If one throws, the mutation returns no
      // state at all, so the earlier removals are dropped with it.
      const failure = await change((state, now) =>
        removals.reduce((next, removal) => removeHistoricalSet(next, { ...removal, now }), state),
      );
      // Closes after a failure too: the copies held may carry old revisions, and a second yes
      // would fail in the same way.
      close();
      setMessage(
        failure
          ? {
              tone: 'error',
              text: text(
                'المجموعات ما اتشالتش، يمكن عشان اتغيّرت. راجع السجل وجرّب تاني.',
                "We couldn't remove the sets; they may have changed. Check the log and try again.",
              ),
            }
          : {
              tone: 'success',
              text: text(
                'اللي شلته مش محسوب دلوقتي. تقدر ترجّع أي مجموعة من «تراجع عن تصحيح» تحت.',
                'What you removed no longer counts. You can bring each set back under “Undo a correction” below.',
              ),
            },
      );
    },

    // Leaves `pending` alone, so an editor that is open stays open. The undoing gets its own id
    // because it is recorded as a further change.
    undo: async (correctionId: string) => {
      const undoId = uuid();
      const failure = await change((state, now) =>
        undoHistoricalCorrection(state, { sessionId, ownerId, correctionId, undoId, now }),
      );
      setMessage(
        failure
          ? {
              tone: 'error',
              text: text(
                'مقدرناش نلغي آخر خطوة. يمكن المجموعة اتغيّرت من ساعتها: راجع السجل وجرّب تاني.',
                "Couldn't undo it. The set may have changed since. Check the log, then try again.",
              ),
            }
          : {
              tone: 'success',
              text: text(
                'رجّعنا المجموعة الأصلية وحسبنا التقدّم من جديد.',
                'The original set is back, and your progress is up to date.',
              ),
            },
      );
    },

    move: async (exerciseId: string, direction: 1 | -1) => {
      const failure = await change((state) =>
        moveHistoryExercise(state, { sessionId, ownerId, exerciseId, direction }),
      );
      // Success needs no words, as the new order shows on the page.
      if (!failure) return;
      setMessage({
        tone: 'error',
        text: text('الترتيب ما اتحفظش. جرّب تاني.', "Couldn't save the new order. Try again."),
      });
    },
  };
}

/** The set as it was shown. */
const changeOf = ({ id, sessionId, revision }: SetEvent) => ({
  sessionId,
  eventId: id,
  expectedRevision: revision,
});
