/*
 * Sends the stills for review and turns the answer into a result, a memory entry and fresh cues. A
 * review needs consent, then a valid request, then a ticket from the consent controller. The
 * ticket carries the abort signal and is asked again before anything is shown or stored. The
 * request id lasts until beginAnew, so retries share it, while the cues are computed from the
 * stored memory and the logged sets.
 */
import type { FormCheckGroup, FormCheckRequest, FormCheckResult, FormCheckView } from '@velmo/contracts';
import { useEffect, useMemo, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import { reviewForm } from '../../domain/cloud/api/form-review';
import type { ConsentTicket } from '../../domain/cloud/consent/consent-lifecycle';
import type { FormFrame } from '../../domain/workout/form-check/frames';
import { type FormMemoryEntry, rememberFormCheck } from '../../domain/workout/form-check/memory';
import { loadFormCheckMemory, saveFormCheckMemory } from '../../domain/workout/form-check/memory-store';
import type { FormCheckPlan } from '../../domain/workout/form-check/plan';
import { buildFormCheckRequest, formCheckResultStats } from '../../domain/workout/form-check/review';
import { techniqueCues } from '../../domain/workout/form-check/technique-cues';
import { formCheckErrorText } from '../../domain/workout/form-check/texts';
import { uuid } from '../../state/uuid';
import { useAppActions, useAppState } from '../../store/app-context';
import { api } from '../../store/cloud';
import { track } from '../../ui/telemetry';
import type { ReviewAccess } from './use-review-access';

/** What an AI sees in the stills, and what is kept in mind of it. */
export function useFormReview(
  exerciseId: string,
  { family, group }: FormCheckPlan,
  { consent: { controller }, hasConsent }: ReviewAccess,
  onProblem: (text: string) => void,
) {
  const { text } = useDisplay();
  const { current } = useAppActions();
  const { cues, setMemory } = useTechniqueCues(exerciseId, group);
  /** Another try with the same stills is the same request. */
  const [requestId, setRequestId] = useState(uuid);
  const [result, setResult] = useState<FormCheckResult>();
  const [isReviewing, setIsReviewing] = useState(false);

  const ask = async (request: FormCheckRequest, ticket: ConsentTicket, expectedOwnerId: string) => {
    const answer = await reviewForm(api.requestApi, request, { signal: ticket.signal, expectedOwnerId });
    const memory = await loadFormCheckMemory();
    // Checked after both waits, since the ticket may have lapsed during either. An answer that
    // comes too late is neither shown nor remembered, and no result event is sent.
    if (!ticket.isCurrent()) return;
    setResult(answer);
    // The updated memory also goes into state, so the cues are worked out again without another
    // read from storage.
    const remembered = rememberFormCheck(memory, exerciseId, answer, new Date().toISOString());
    setMemory(remembered);
    // What can't be saved is kept in mind for this visit.
    saveFormCheckMemory(remembered).catch(() => undefined);
    const stats = formCheckResultStats(answer);
    track('form_check_result', { exercise: exerciseId, group, frames: request.frames.length, ...stats });
  };

  const review = async (view: FormCheckView, frames: readonly FormFrame[]) => {
    // Without consent or a controller this ends silently, before a request is even built.
    if (!hasConsent || !controller) return;
    // State is read at the moment of asking. A missing languageTag falls back to the locale, which
    // has to be destructured first for that to work.
    const { locale, languageTag = locale } = current();
    const request = buildFormCheckRequest({
      requestId,
      exerciseId,
      family,
      view,
      frames: frames.map(({ base64 }) => base64),
      locale: locale === 'en' ? 'en' : 'ar',
      languageTag,
    });
    // No request could be built from these stills, so the user is told before a ticket is begun or
    // the busy flag is set.
    if (!request) {
      return onProblem(
        text(
          'الصور اللي طلعت من الفيديو قليلة أو حجمها كبير. صوّر المجموعة تاني.',
          "We got too few pictures from your video, or they're too big. Film your set again.",
        ),
      );
    }
    const ticket = controller.begin();
    setIsReviewing(true);
    try {
      await ask(request, ticket, controller.ownerId);
    } catch (error) {
      // A lapsed ticket means that the failure no longer concerns the user, so it is neither told
      // nor tracked. The finally block still runs after this return.
      if (!ticket.isCurrent()) return;
      const code = error instanceof ApiClientError ? error.code : 'UNKNOWN';
      const { ar, en } = formCheckErrorText(code);
      onProblem(text(ar, en));
      track('form_check_failed', { exercise: exerciseId, reason: code.slice(0, 40) });
    } finally {
      // Runs on success, failure and early return alike, so the ticket is always finished and the
      // busy flag never sticks.
      ticket.finish();
      setIsReviewing(false);
    }
  };

  return {
    cues,
    result,
    isReviewing,
    review,
    /** There are other stills: what was said of the last ones is over. */
    beginAnew: () => {
      // New stills under the old id would pass for a retry of the last request.
      setRequestId(uuid());
      setResult(undefined);
    },
  };
}

/** What earlier checks and the log say of this exercise. The log is walked once, and again when it grows. */
function useTechniqueCues(exerciseId: string, group: FormCheckGroup) {
  // Empty until storage has been read, so the first cues rest on the logged sets alone.
  const [memory, setMemory] = useState<readonly FormMemoryEntry[]>([]);
  const sets = useAppState((state) => state.sets);
  useEffect(() => {
    loadFormCheckMemory().then(setMemory);
  }, []);
  // The current time is taken inside the memo, so it moves on only when one of the dependencies
  // changes.
  const cues = useMemo(
    () => techniqueCues({ exerciseId, group, history: memory, sets, now: new Date().toISOString() }),
    [exerciseId, group, memory, sets],
  );
  return { cues, setMemory };
}
