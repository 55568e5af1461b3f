import type { FormCheckGroup, FormCheckResult, FormCheckView } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { ApiClientError } from '../../domain/cloud/api/api-client-error';
import { reviewForm } from '../../domain/cloud/api/form-review';
import type { ConsentTicket } from '../../domain/cloud/consent/consent-lifecycle';
import type { FormFrame } from '../../domain/form-check/frames';
import { type FormMemoryEntry, rememberFormCheck } from '../../domain/form-check/memory';
import { loadFormCheckMemory, saveFormCheckMemory } from '../../domain/form-check/memory-store';
import { formCheckPlan } from '../../domain/form-check/plan';
import { buildFormCheckRequest, formCheckResultStats } from '../../domain/form-check/review';
import { techniqueCues } from '../../domain/form-check/technique-cues';
import { formCheckErrorText } from '../../domain/form-check/texts';
import { isMinor } from '../../domain/nutrition/age';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';
import { useAppActions, useAppState } from '../../store/app-context';
import { api } from '../../store/cloud';
import { useCloudConsent } from '../../store/use-cloud-consent';
import { track } from '../../ui/telemetry';
import { type FootageSource, useFootage } from './use-footage';
import { useFootageProblems } from './use-footage-problems';

/** What an AI can do for the user now. */
export type ReviewAccess = 'ready' | 'checking' | 'signed_out' | 'minor' | 'unavailable';

export type FormCheckMessage = { readonly step: 'film' | 'review'; readonly text: string };

/** One exercise: its film, what the user ticks off, and what an AI says of it. */
export function useFormCheck(exercise: ExerciseRecord) {
  const { id } = exercise;
  const plan = useMemo(() => formCheckPlan(exercise), [exercise]);
  const { group } = plan;
  const { current } = useAppActions();
  const [view, setView] = useState<FormCheckView>(plan.view);
  const [requestId, setRequestId] = useState(uuid);
  const { text } = useDisplay();
  const problemText = useFootageProblems();
  /** What went wrong last, told where the user did it. */
  const [message, setMessage] = useState<FormCheckMessage>();
  const [result, setResult] = useState<FormCheckResult>();
  const [isReviewing, setIsReviewing] = useState(false);
  const { cues, setMemory } = useTechniqueCues(id, group);
  const { access, consent, ownerId } = useReviewAccess();

  useOnceKnown(access !== 'checking', () =>
    track('form_check_opened', { exercise: id, group, offline: access !== 'ready' }),
  );

  /** Other stills: what was said of the last ones is over. */
  const beginAnew = () => {
    setRequestId(uuid());
    setResult(undefined);
  };
  const footage = useFootage(id, {
    filmed: ({ frames, source }) => {
      beginAnew();
      track('form_check_frames_ready', { exercise: id, frames: frames.length, source });
    },
    problem: (problem) => setMessage({ step: 'film', text: problemText(problem) }),
  });
  const frames = footage.filmed?.frames ?? [];

  const { controller, snapshot } = consent;
  const hasConsent = controller !== null && snapshot.granted && !snapshot.pending;

  const review = async () => {
    if (access !== 'ready' || !hasConsent || !ownerId) return;
    const { locale, languageTag } = current();
    const request = buildFormCheckRequest({
      requestId,
      exerciseId: id,
      family: plan.family,
      view,
      frames: frames.map(({ base64 }) => base64),
      locale: locale === 'en' ? 'en' : 'ar',
      languageTag: languageTag ?? locale,
    });
    if (!request) return setMessage({ step: 'review', text: problemText('too_large') });
    setIsReviewing(true);
    setMessage(undefined);
    let ticket: ConsentTicket | undefined;
    try {
      ticket = controller.begin();
      const options = { signal: ticket.signal, expectedOwnerId: ownerId };
      const answer = await reviewForm(api.requestApi, request, options);
      const memory = await loadFormCheckMemory();
      if (!ticket.isCurrent()) return;
      setResult(answer);
      const remembered = rememberFormCheck(memory, id, answer, new Date().toISOString());
      setMemory(remembered);
      // What can't be saved is kept in mind for this visit.
      saveFormCheckMemory(remembered).catch(() => undefined);
      const stats = formCheckResultStats(answer);
      track('form_check_result', { exercise: id, group, frames: frames.length, ...stats });
    } catch (error) {
      if (ticket && !ticket.isCurrent()) return;
      const code = error instanceof ApiClientError ? error.code : 'UNKNOWN';
      const { ar, en } = formCheckErrorText(code);
      setMessage({ step: 'review', text: text(ar, en) });
      track('form_check_failed', { exercise: id, reason: code.slice(0, 40) });
    } finally {
      ticket?.finish();
      setIsReviewing(false);
    }
  };

  return {
    exercise,
    plan,
    cues,
    access,
    consent,
    hasConsent,
    view,
    setView,
    filmed: footage.filmed,
    isPreparing: footage.isPreparing,
    isReviewing,
    message,
    result,
    film: (from: FootageSource) => {
      setMessage(undefined);
      return footage.take(from);
    },
    removeFrame: (frame: FormFrame) => {
      if (footage.remove(frame)) beginAnew();
      else setMessage({ step: 'film', text: problemText('too_few') });
    },
    filmAgain: () => {
      footage.clear();
      beginAnew();
    },
    review,
  };
}

export type FormCheckState = ReturnType<typeof useFormCheck>;

function useReviewAccess() {
  const ownerId = useAppState(({ cloudOwnerId }) => cloudOwnerId);
  const isUnderAge = useAppState(isMinorNow);
  const consent = useCloudConsent('food_photo', ownerId);
  return { ownerId, consent, access: accessOf() };

  function accessOf(): ReviewAccess {
    if (isUnderAge) return 'minor';
    if (!ownerId) return 'signed_out';
    if (!consent.loaded) return 'checking';
    return consent.provider ? 'ready' : 'unavailable';
  }
}

const isMinorNow = (state: AppState): boolean => isMinor(state, new Date().toISOString());

/** What earlier checks and the log say of this exercise. The log is walked once, and again when it grows. */
function useTechniqueCues(exerciseId: string, group: FormCheckGroup) {
  const [memory, setMemory] = useState<readonly FormMemoryEntry[]>([]);
  const sets = useAppState((state) => state.sets);
  useEffect(() => {
    loadFormCheckMemory().then(setMemory);
  }, []);
  const cues = useMemo(
    () => techniqueCues({ exerciseId, group, history: memory, sets, now: new Date().toISOString() }),
    [exerciseId, group, memory, sets],
  );
  return { cues, setMemory };
}

/** Does something once, when it first can be done. */
function useOnceKnown(isKnown: boolean, task: () => void): void {
  const isDone = useRef(false);
  const act = useEffectEvent(task);
  useEffect(() => {
    if (!isKnown || isDone.current) return;
    isDone.current = true;
    act();
  }, [isKnown]);
}
