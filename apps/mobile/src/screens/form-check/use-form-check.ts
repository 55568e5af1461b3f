/*
 * Joins the footage and the review into one object for the screen. Stills flow from the footage
 * hook into the review, and whenever they change, beginAnew drops the old result. Both sides
 * report into a single message, so the latest problem replaces the one before, and a new attempt
 * at either clears it.
 */
import type { FormCheckView } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { FormFrame } from '../../domain/workout/form-check/frames';
import { formCheckPlan } from '../../domain/workout/form-check/plan';
import { track } from '../../ui/telemetry';
import { type FootageProblem, type FootageSource, useFootage } from './use-footage';
import { useFootageProblems } from './use-footage-problems';
import { useFormReview } from './use-form-review';
import { useReviewAccess } from './use-review-access';

/** What went wrong last, told where the user did it. */
export type FormCheckMessage = { readonly step: 'film' | 'review'; readonly text: string };

export type FormCheckState = ReturnType<typeof useFormCheck>;

/** One exercise: its film, and what an AI says of it. */
export function useFormCheck(exercise: ExerciseRecord) {
  const { id } = exercise;
  const plan = useMemo(() => formCheckPlan(exercise), [exercise]);
  const [view, setView] = useState<FormCheckView>(plan.view);
  const [message, setMessage] = useState<FormCheckMessage>();
  const problemText = useFootageProblems();
  const tell = (problem: FootageProblem) => setMessage({ step: 'film', text: problemText(problem) });

  const access = useReviewAccess();
  // review is taken out because it is wrapped below, and beginAnew because only this hook decides
  // when the stills have changed.
  const { beginAnew, review, ...reviewed } = useFormReview(id, plan, access, (text) =>
    setMessage({ step: 'review', text }),
  );
  const { filmed, isPreparing, take, remove, clear } = useFootage(id, {
    filmed: ({ frames, source }) => {
      beginAnew();
      track('form_check_frames_ready', { exercise: id, frames: frames.length, source });
    },
    problem: tell,
  });

  // Waiting for the check to end matters for the offline flag, which would be true for everyone
  // while the status is still "checking".
  useOnceKnown(access.status !== 'checking', () =>
    track('form_check_opened', { exercise: id, group: plan.group, offline: access.status !== 'ready' }),
  );

  return {
    plan,
    view,
    setView,
    message,
    access,
    ...reviewed,
    filmed,
    isPreparing,
    film: (from: FootageSource) => {
      setMessage(undefined);
      return take(from);
    },
    // A refused removal leaves the stills and the result alone and only tells why.
    removeFrame: (frame: FormFrame) => (remove(frame) ? beginAnew() : tell('too_few')),
    filmAgain: () => {
      clear();
      beginAnew();
    },
    review: () => {
      setMessage(undefined);
      return review(view, filmed?.frames ?? []);
    },
  };
}

/** Does something once, when it first can be done. */
function useOnceKnown(isKnown: boolean, task: () => void): void {
  const isDone = useRef(false);
  const act = useEffectEvent(task);
  useEffect(() => {
    if (!isKnown || isDone.current) return;
    // Marked in a ref before acting, so a status that returns to "checking" and settles again does
    // not send a second event.
    isDone.current = true;
    act();
  }, [isKnown]);
}
