import type { LocalizedText } from '@velmo/contracts';
import { useEffect, useState } from 'react';
import { isOpen } from '../../domain/coach/chat/review';
import {
  type CoachThreadEntry,
  loadCoachThread,
  saveCoachThread,
  upsertCoachEntry,
  whenCoachThreadCleared,
} from '../../domain/coach/chat/thread';
import { replyBesideDoor, type Turn } from './turn';
import { type ReplyWords, useReplyWords } from './use-reply-words';

/** The earlier turns of the talk. They and the current one are kept on the phone. */
export function useThread(turn: Turn, isBusy: boolean) {
  const wordsIn = useReplyWords();
  const [thread, setThread] = useState<readonly CoachThreadEntry[]>([]);
  const [isLoaded, setIsLoaded] = useState(false);

  useEffect(() => {
    let isOpen = true;
    loadCoachThread().then((stored) => {
      if (!isOpen) return;
      // The user may have begun to talk meanwhile.
      setThread((begun) => [...stored, ...begun]);
      setIsLoaded(true);
    });
    return () => {
      isOpen = false;
    };
  }, []);

  useEffect(() => whenCoachThreadCleared(() => setThread([])), []);

  useEffect(() => {
    // An answer that is on its way isn't kept, nor is anything before it is known what was.
    if (isLoaded && !isBusy) saveCoachThread(withTurn(thread, turn, wordsIn(turn.language)));
  }, [isLoaded, isBusy, thread, turn, wordsIn]);

  return {
    thread,
    isLoaded,
    keep: (past: Turn) => setThread((known) => withTurn(known, past, wordsIn(past.language))),
  };
}

function withTurn(thread: readonly CoachThreadEntry[], turn: Turn, words: ReplyWords) {
  const { id, atUtc, message, reply, source, review } = turn;
  if (!message || !reply) return thread;
  return upsertCoachEntry(thread, {
    id,
    atUtc,
    user: message,
    reply: pastReply(turn, words),
    source,
    ...(review.place && { place: review.place }),
    ...(isOpen(review) && { isOpen: true }),
    ...(review.isEmergency && { isEmergency: true }),
  });
}

/** The buttons below an answer go when the talk goes on: what was to be chosen is told, and what wasn't done. */
function pastReply(turn: Turn, words: ReplyWords): string {
  const { isOutcome, review } = turn;
  const choices = isOutcome ? [] : review.choices.map(({ name }) => `• ${words(name)}`);
  return [
    replyBesideDoor(turn, words),
    ...choices,
    ...(isOpen(review) ? [`\n${words(NOT_AGREED)}`] : []),
  ].join('\n');
}

const NOT_AGREED: LocalizedText = {
  ar: 'ده كان اقتراح ما وافقتش عليه، فمفيش حاجة اتغيّرت.',
  en: "You didn't confirm this suggestion, so nothing was changed.",
};
