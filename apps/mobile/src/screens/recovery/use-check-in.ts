import { useCallback, useMemo } from 'react';
import { type CheckInAnswer, chosenAnswers, withAnswer } from '../../domain/person/health/check-in';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { useNow } from '../../ui/use-now';

export type CheckIn = {
  readonly answers: CheckInAnswer;
  readonly answer: (given: CheckInAnswer) => void;
  /** Of the last answer, or later: what has just been told counts at once. */
  readonly now: string;
};

/** What the user has told of today, and how more is told. */
export function useCheckIn(): CheckIn {
  const { update } = useAppActions();
  const clock = useNow();
  const state = useAppState(({ feedback, feedbackReportedAtUtc, sleepReportedAtUtc, timezone }) => ({
    feedback,
    feedbackReportedAtUtc,
    sleepReportedAtUtc,
    timezone,
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the clock's next look and each answer ask for the time anew
  const now = useMemo(() => new Date().toISOString(), [clock, state]);
  const answers = useMemo(() => chosenAnswers(state, now), [state, now]);
  const answer = useCallback(
    (given: CheckInAnswer) => {
      // The store tells of a failure.
      isSaved(update((latest) => withAnswer(latest, given, new Date().toISOString())));
    },
    [update],
  );
  return { answers, answer, now };
}
