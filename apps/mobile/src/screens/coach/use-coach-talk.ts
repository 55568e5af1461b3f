import type { LocalizedText } from '@velmo/contracts';
import { useState } from 'react';
import { answerOnPhone, type CoachAnswer } from '../../domain/chat/answer';
import { answerFromCloud } from '../../domain/chat/cloud-answer';
import { replyLanguage } from '../../domain/chat/reply-language';
import { type CoachReview, NO_REVIEW } from '../../domain/chat/review';
import type { ConsentTicket } from '../../domain/cloud/consent/consent-lifecycle';
import type { CoachTone } from '../../domain/guide/mascot-moods';
import { uuid } from '../../state/uuid';
import { useAppActions, useAppState } from '../../store/app-context';
import { api, syncAccount } from '../../store/cloud';
import { useCloudConsent } from '../../store/use-cloud-consent';
import { track } from '../../ui/telemetry';
import { newTurn } from './turn';
import { useReplyWords } from './use-reply-words';
import { useThread } from './use-thread';

/** The talk with the coach: the turn that is going on, and those before it. */
export function useCoachTalk(currentExerciseId: string | undefined, onConsentNeeded: () => void) {
  const { clearError, current, update } = useAppActions();
  const ownerId = useAppState(({ cloudOwnerId }) => cloudOwnerId);
  const consent = useCloudConsent('coach', ownerId);
  const { controller, snapshot } = consent;
  const isAiOn = controller !== null && snapshot.granted && !snapshot.pending;
  const [turn, setTurn] = useState(() => newTurn(uuid()));
  const [isBusy, setIsBusy] = useState(false);
  const { thread, isLoaded, keep, forget } = useThread(turn, isBusy);
  const wordsIn = useReplyWords();

  /** The coach says something about this turn. */
  const say = (reply: LocalizedText, tone: CoachTone = 'ok', change: Partial<CoachReview> = {}) =>
    setTurn((known) => ({
      ...known,
      reply: wordsIn(known.language)(reply),
      tone,
      review: { ...known.review, ...change },
    }));

  const interpret = async (message: string, forCloud = false): Promise<void> => {
    const language = replyLanguage(message);
    const show = ({ reply, tone, review }: CoachAnswer) =>
      setTurn((known) => ({ ...known, reply: wordsIn(language)(reply), tone, review }));
    const question = { message, now: new Date().toISOString(), currentExerciseId, forCloud };
    let ticket: ConsentTicket | undefined;
    clearError();
    setIsBusy(true);
    setTurn((known) => ({ ...newTurn(known.id, known.message, language) }));
    track('coach_message_sent', { offline: !ownerId, length_bucket: lengthOf(message) });
    try {
      // The user's words appear before they are thought about.
      await nextFrame();
      const answer = answerOnPhone(current(), question);
      if (answer) return show(answer);
      if (!ownerId) return show(SIGN_IN_FIRST);
      if (!controller || !isAiOn) {
        onConsentNeeded();
        return show(CONSENT_FIRST);
      }
      ticket = controller.begin();
      setTurn((known) => ({ ...known, source: 'ai' }));
      const { isCurrent, signal } = ticket;
      await syncAccount(current(), update);
      if (!isCurrent()) return;
      const asking = { requestApi: api.requestApi, newId: uuid, signal, isWanted: isCurrent, ownerId };
      const fromCloud = await answerFromCloud(current(), question, asking);
      if (fromCloud) show(fromCloud);
    } catch {
      if (!ticket || ticket.isCurrent()) show(UNAVAILABLE);
    } finally {
      ticket?.finish();
      setIsBusy(false);
    }
  };

  return {
    turn,
    thread,
    isLoaded,
    isBusy,
    setIsBusy,
    isAiOn,
    consent,
    words: wordsIn(turn.language),
    say,
    interpret,
    /** The rest of a message, or the whole of it, for the AI: its answer takes the place of the phone's. */
    askAi: (message: string) => interpret(message, true),
    send: (message: string) => {
      keep(turn);
      setTurn(newTurn(uuid(), message, replyLanguage(message)));
      return interpret(message);
    },
    /** What was changed stays changed. */
    clear: () => {
      forget();
      setTurn(newTurn(uuid()));
    },
    /** Without the consent there is no answer of an AI. */
    dropCloudAnswer: () =>
      setTurn((known) => ({ ...known, reply: '', review: { ...known.review, cloud: null } })),
  };
}

export type CoachTalk = ReturnType<typeof useCoachTalk>;

const nextFrame = () => new Promise((resolve) => setTimeout(resolve));

const lengthOf = ({ length }: string): 'short' | 'medium' | 'long' =>
  length < 40 ? 'short' : length < 160 ? 'medium' : 'long';

const SIGN_IN_FIRST: CoachAnswer = {
  tone: 'info',
  review: NO_REVIEW,
  reply: {
    ar: 'الطلب ده محتاج كيفو الذكي. سجّل دخول، أو عدّل برنامجك وأجهزتك بنفسك.',
    en: 'This request needs the cloud coach. Sign in, or adjust your program and equipment directly.',
  },
};
const CONSENT_FIRST: CoachAnswer = {
  tone: 'info',
  review: NO_REVIEW,
  reply: {
    ar: 'راجع مزود الخدمة ووافق على المشاركة قبل الإرسال. لازم الموافقة تتسجل الأول.',
    en: 'Review the provider and consent before sending. The consent must be saved first.',
  },
};
const UNAVAILABLE: CoachAnswer = {
  tone: 'error',
  review: NO_REVIEW,
  reply: {
    ar: 'كيفو الذكي مش متاح دلوقتي. جرّب بعدين، أو عدّل برنامجك وأجهزتك بنفسك.',
    en: 'Cloud coach is unavailable. Use direct program/equipment edits, or retry after the service is configured.',
  },
};
