import type { LocalizedText } from '@velmo/contracts';
import { useEffect, useState } from 'react';
import type { CoachTone } from '../../domain/basics/mascot-moods';
import { answerFromCloud } from '../../domain/cloud/api/cloud-answer';
import type { ConsentTicket } from '../../domain/cloud/consent/consent-lifecycle';
import { isTransientSyncClash } from '../../domain/cloud/sync/sync-error';
import { answerInstead, answerOnPhone } from '../../domain/coach/chat/answer';
import { answer, type CoachAnswer, withWarning } from '../../domain/coach/chat/answers/coach-answer';
import { foldMessage } from '../../domain/coach/chat/fold-message';
import { notUnderstood } from '../../domain/coach/chat/not-understood';
import { replyLanguage } from '../../domain/coach/chat/reply-language';
import { type CoachReview, isOpen } from '../../domain/coach/chat/review';
import { smallTalkIn, YES_IS_BELOW } from '../../domain/coach/chat/small-talk';
import { clearCoachThread, whenCoachThreadCleared } from '../../domain/coach/chat/thread';
import { uuid } from '../../state/uuid';
import { useAppActions } from '../../store/app-context';
import { api, syncAccount } from '../../store/cloud';
import { useAccountId } from '../../store/use-account-id';
import { useCloudConsent } from '../../store/use-cloud-consent';
import { track } from '../../ui/telemetry';
import { newTurn, type Turn } from './turn';
import { useReplyWords } from './use-reply-words';
import { useThread } from './use-thread';

/** The talk with the coach: the turn that is going on, and those before it. */
export function useCoachTalk(currentExerciseId: string | undefined, onConsentNeeded: () => void) {
  const { clearError, current, update } = useAppActions();
  const ownerId = useAccountId();
  const consent = useCloudConsent('coach', ownerId);
  const { controller, snapshot } = consent;
  const isAiOn = controller !== null && snapshot.granted && !snapshot.pending;
  const [turn, setTurn] = useState(() => newTurn(uuid()));
  const [busyTurnId, setBusyTurnId] = useState<string>();
  const isBusy = busyTurnId === turn.id;
  const { thread, isLoaded, keep } = useThread(turn, isBusy);
  const wordsIn = useReplyWords();

  useEffect(() => whenCoachThreadCleared(() => setTurn(newTurn(uuid()))), []);

  /** The coach says something about this turn. */
  const say = (reply: LocalizedText, tone: CoachTone = 'ok', change: Partial<CoachReview> = {}) =>
    setTurn((known) => {
      const said = wordsIn(known.language)(reply);
      // When to see a doctor stays in sight of who has agreed to spare what hurts, below the news: a long answer is read
      // from its first line.
      const stays = known.tone === 'safety';
      return {
        ...known,
        reply: stays ? `${said}\n\n${known.reply}` : said,
        isOutcome: true,
        tone,
        // The way to a page goes with the words that named the page.
        review: { ...known.review, ...(!stays && { place: null }), ...change },
      };
    });

  /** Takes no other order for a turn meanwhile. Whoever clears the talk needn't wait for it. */
  const whileBusy = async (turnId: string, work: () => Promise<void>) => {
    setBusyTurnId(turnId);
    await work().finally(() => setBusyTurnId((known) => (known === turnId ? undefined : known)));
  };

  const withAnswer = (known: Turn, said: CoachAnswer): Turn => {
    const { reply, tone, review, warning } = withWarning(said, known.warning);
    return { ...known, reply: wordsIn(known.language)(reply), tone, review, warning };
  };

  const asked = (message: string) => ({
    message,
    now: new Date().toISOString(),
    currentExerciseId,
    earlier: [...thread.map(({ user }) => user), turn.message],
  });

  const interpret = async (
    turnId: string,
    message: string,
    {
      forCloud = false,
      ...picked
    }: { readonly forCloud?: boolean; readonly meant?: string; readonly isAgreed?: boolean } = {},
  ): Promise<void> => {
    const language = replyLanguage(message);
    // The talk may have been cleared since.
    const change = (to: (known: Turn) => Turn) =>
      setTurn((known) => (known.id === turnId ? to(known) : known));
    const show = (said: CoachAnswer) => change((known) => withAnswer(known, said));
    const question = { ...asked(message), forCloud, ...picked };
    let ticket: ConsentTicket | undefined;
    clearError();
    change(({ message, warning }) => ({ ...newTurn(turnId, message, language), warning }));
    track('coach_message_sent', { offline: !ownerId, length_bucket: lengthOf(message) });
    try {
      // The user's words appear before they are thought about.
      await nextFrame();
      const said = answerOnPhone(current(), question);
      if (said) return show(said);
      if (!ownerId) return show(notUnderstood(message, 'signIn', current()));
      if (!controller || !isAiOn) return show(notUnderstood(message, 'consent', current()));
      ticket = controller.begin();
      change((known) => ({ ...known, source: 'ai' }));
      const { isCurrent, signal } = ticket;
      await syncAccount(current(), update).catch((error) => {
        // The one that is running already tells the server the same.
        if (!isTransientSyncClash(error)) throw error;
      });
      if (!isCurrent()) return;
      const asking = { requestApi: api.requestApi, newId: uuid, signal, isWanted: isCurrent, ownerId };
      const fromCloud = await answerFromCloud(current(), question, asking);
      if (fromCloud) show(fromCloud);
    } catch {
      if (!ticket || ticket.isCurrent()) show(notUnderstood(message, 'patience'));
    } finally {
      ticket?.finish();
    }
  };

  return {
    turn,
    thread,
    isLoaded,
    isBusy,
    whileBusy: (work: () => Promise<void>) => whileBusy(turn.id, work),
    isAiOn,
    consent,
    words: wordsIn(turn.language),
    say,
    /** The rest of a message, or the whole of it, for the AI: its answer takes the place of the phone's. */
    askAi: (message: string) => {
      // Who asks for the AI is asked for the consent, and keeps the answer that they have if they say no.
      if (ownerId && !isAiOn) return onConsentNeeded();
      return whileBusy(turn.id, () => interpret(turn.id, message, { forCloud: true }));
    },
    /** The answer missed the point: what else may be meant, or who else may know. */
    miss: () => {
      const { message } = turn;
      const said =
        answerInstead(current(), { ...asked(message), forCloud: false }) ??
        notUnderstood(message, ownerId ? 'consent' : 'signIn', current());
      setTurn((known) => ({ ...withAnswer(known, said), isOutcome: false }));
    },
    /** The answer to "which do you mean?". */
    pick: (meant: string) =>
      whileBusy(turn.id, () => interpret(turn.id, turn.message, { meant, isAgreed: !isOpen(turn.review) })),
    send: async (message: string) => {
      if (isOpen(turn.review) && smallTalkIn(foldMessage(message)) === 'yes') return say(YES_IS_BELOW);
      const turnId = uuid();
      keep(turn);
      setTurn(newTurn(turnId, message));
      return whileBusy(turnId, () => interpret(turnId, message));
    },
    /** What was changed stays changed. */
    clear: () => {
      // What can't be deleted has the empty talk saved over it.
      clearCoachThread().catch(() => undefined);
    },
    /** Without the consent there is no answer of an AI, nor anything that it proposed. */
    dropAiAnswer: () =>
      setTurn((known) => {
        const { id, message, language, warning, source } = known;
        return source === 'ai' ? withAnswer({ ...newTurn(id, message, language), warning }, NOTHING) : known;
      }),
  };
}

const NOTHING = answer({ ar: '', en: '' });

export type CoachTalk = ReturnType<typeof useCoachTalk>;

const nextFrame = () => new Promise((resolve) => setTimeout(resolve));

const lengthOf = ({ length }: string): 'short' | 'medium' | 'long' =>
  length < 40 ? 'short' : length < 160 ? 'medium' : 'long';
