import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../../state/app-state';
import type { CoachTone } from '../../../basics/mascot-moods';
import type { CoachLocalContext } from '../local-result';
import { type CoachReview, NO_REVIEW } from '../review';

/** What the coach says to a message, and what he lays before the user. */
export type CoachAnswer = {
  readonly reply: LocalizedText;
  readonly tone: CoachTone;
  readonly review: CoachReview;
  /** What of it is said for the sake of their health: it stays, whatever is answered instead of the rest. */
  readonly warning?: LocalizedText;
};

export type Question = {
  readonly message: string;
  /** The whole of it, where only a part is asked about: who says there that they are vegetarian is so here too. */
  readonly toldIn?: string;
  readonly now: string;
  /** The exercise that the talk was opened from. */
  readonly currentExerciseId?: string | undefined;
  /** What the user has written before; the last is empty where the talk has just been opened. */
  readonly earlier?: readonly string[];
  /** What the user has picked when he was asked which wish was meant. */
  readonly meant?: string | undefined;
  /** What stood in the answer before that has been agreed to. */
  readonly isAgreed?: boolean;
  /** The phone has said what it can: the rest is for the AI. */
  readonly forCloud: boolean;
};

/** A message, who wrote it, and when. */
export type Asking = {
  readonly message: string;
  readonly state: AppState;
  readonly context: CoachLocalContext;
  readonly now: string;
  /** For a part of the message, or one of its meanings, the answer that it gets alone. */
  readonly answerAlone: (question: Question) => CoachAnswer | undefined;
};

export const answer = (
  reply: LocalizedText,
  review: Partial<CoachReview> = {},
  tone: CoachTone = 'ok',
): CoachAnswer => ({ reply, tone, review: { ...NO_REVIEW, ...review } });

/** An answer that is a warning as a whole. */
export const warn = (...said: Parameters<typeof answer>): CoachAnswer => ({
  ...answer(...said),
  warning: said[0],
});

/** What replaces an answer whose warning has to stay; a change beside it may have told the same again. */
export function withWarning(said: CoachAnswer, warning: LocalizedText | undefined): CoachAnswer {
  if (!warning) return said;
  const isTold = said.reply.en.includes(warning.en);
  return {
    ...said,
    reply: isTold ? said.reply : paragraphs(warning, said.reply),
    tone: 'safety',
    warning: isTold || !said.warning ? warning : paragraphs(warning, said.warning),
  };
}

export function paragraphs(...texts: readonly (LocalizedText | undefined)[]): LocalizedText {
  const said = texts.filter((text) => text !== undefined).filter(({ ar }) => ar !== '');
  const joined = (language: keyof LocalizedText) =>
    said
      .map(({ [language]: text }, place) => (place < said.length - 1 ? text.replace(POINTS_ON, '$1.') : text))
      .join('\n\n');
  return { ar: joined('ar'), en: joined('en') };
}
/** "Change it here:" points at a button, and not at the next paragraph. */
const POINTS_ON = /(هنا|here):$/;

export const WHICH: LocalizedText = { ar: 'تقصد أنهي فيهم؟', en: 'Which one do you mean?' };
export const THESE: LocalizedText = { ar: 'تقصد كده؟', en: 'Do you mean this?' };
export const OR_THESE: LocalizedText = { ar: 'ولا قصدك ده؟', en: 'Or did you mean this?' };
