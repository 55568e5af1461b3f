import type { LocalizedText } from '@velmo/contracts';
import type { CoachTone } from '../../domain/basics/mascot-moods';
import { titleOfPage, withoutWayTo } from '../../domain/coach/chat/readers/app-places';
import type { replyLanguage } from '../../domain/coach/chat/reply-language';
import { type CoachReview, NO_REVIEW } from '../../domain/coach/chat/review';

export type ReplyLanguage = ReturnType<typeof replyLanguage>;

/** One message, the last answer to it, and what that answer offers. */
export type Turn = {
  readonly id: string;
  readonly atUtc: string;
  readonly message: string;
  readonly reply: string;
  /** The reply tells what became of a change, and no longer asks which one is meant. */
  readonly isOutcome: boolean;
  /** Of the message: the answer is in the same one. Null for the app's own. */
  readonly language: ReplyLanguage;
  readonly tone: CoachTone;
  /** What was said for the sake of their health stays above every later answer to the message. */
  readonly warning: LocalizedText | undefined;
  readonly source: 'local' | 'ai';
  readonly review: CoachReview;
};

export const newTurn = (id: string, message = '', language: ReplyLanguage = null): Turn => ({
  id,
  atUtc: new Date().toISOString(),
  message,
  reply: '',
  isOutcome: false,
  language,
  tone: 'ok',
  warning: undefined,
  source: 'local',
  review: NO_REVIEW,
});

/** The way to a page isn't told where a button opens it. */
export function replyBesideDoor(
  { reply, message, review }: Turn,
  words: (pair: LocalizedText) => string,
): string {
  const page = review.place && titleOfPage(review.place);
  return page ? withoutWayTo(words(page), reply, message) : reply;
}
