import { eaterAsTold } from '../figures/eater-told';
import { besideDiet } from '../figures/told-diet';
import { foldMessage, foldSurely } from '../fold-message';
import { ownWordsIn } from '../heard/own-words';
import { withoutSaidAround } from '../heard/said-around';
import { unkept } from '../heard/unkept';
import { howSurely, interpretCoachLocal, optionsOf } from '../interpret-coach-local';
import { localContext } from '../local-context';
import type { CoachLocalContext, CoachLocalResult, MeantWish } from '../local-result';
import { lookedForOnce } from '../looked-for-once';
import { withoutOrNot } from '../or-not';
import { isEmergency } from '../readers/emergency';
import { NO_DANGER } from '../readers/in-doubt';
import { messageOf } from '../reading';
import { smallTalkIn } from '../small-talk';
import { isToldPregnant } from '../told-pregnancy';
import { AS_HEARD, choicesFor } from '../which-is-meant';
import type { Asking, Question } from './coach-answer';
import { THIS_WEEK } from './understood';

/** What the rules may know of a message; each thing is looked for once, and only when a rule asks. */
export type Heard = Asking & {
  readonly typed: string;
  /** Without what is only said around it. Whoever has picked that nobody is in danger has picked no wish. */
  readonly question: Question;
  /** The user as the message tells of them: for them are all answers that name or judge a food. */
  readonly eater: Asking['state'];
  /** What was picked of the last answer's buttons. */
  readonly picked: string | undefined;
  readonly folded: string;
  readonly isEmergency: boolean;
  /** What the message comes to; undefined where only the AI is to read it. */
  readonly read: CoachLocalResult | undefined;
  /** The same, where nobody seems to be in trouble, and nothing was picked. */
  readonly calm: CoachLocalResult | undefined;
  /** Whether that changes nothing. */
  readonly changesNothing: boolean;
  /** Whether the message only asks for an answer. */
  readonly asks: boolean;
  /** The same, where something else may be meant. */
  readonly doubtful: CoachLocalResult | undefined;
  /** What may be meant, where nobody can tell. */
  readonly choices: readonly MeantWish[];
  /** What of a wish the change that was found wouldn't keep to. */
  readonly unkept: ReturnType<typeof unkept>;
  readonly sureness: ReturnType<typeof howSurely> | undefined;
};

/** "1,355" and "٢٫٥" as all readers know them: the app writes them so itself, and people copy that. */
const withPlainNumbers = (text: string): string =>
  text
    .replace(/(?<=\p{N})٫(?=\p{N})/gu, '.')
    .replace(
      /(?<=\p{N})٬(?=\p{N}{3})|(?<=(?<![\p{N},.])\p{N}),(?=\p{N}{3}(?![\p{N},]))|(?<=\p{N}),(?=000(?!\p{N})|\p{N}{3} (?:steps?|خطو))/gu,
      '',
    );

export function heardIn(state: Asking['state'], asked: Question, answerAlone: Asking['answerAlone']): Heard {
  const written = { ...asked, message: withPlainNumbers(asked.message) };
  const typed = asked.meant === THIS_WEEK.id ? forThisWeek(written) : written;
  const { now, forCloud, meant: picked, isAgreed } = typed;
  const own = ownWordsIn(withoutOrNot(typed.message));
  const question = {
    ...typed,
    message: withoutSaidAround(besideDiet(own) ?? own),
    meant: picked === NO_DANGER ? undefined : picked,
  };
  const toldIn = question.toldIn ?? own;
  const { earlier = [] } = question;
  const eater = eaterAsTold(state, toldIn, now, isToldPregnant([...earlier, toldIn], state));
  const context = {
    ...localContext(state, now, question.currentExerciseId, question.earlier, question.message, eater),
    meant: question.meant === AS_HEARD ? undefined : question.meant,
    isAgreed,
  };
  return lookedForOnce<Heard>({
    ...{ state, eater, now, question, context, picked, typed: typed.message },
    // A part of a message answers nothing that was asked before.
    answerAlone: (alone) => answerAlone({ earlier: [...earlier, ''], ...alone, toldIn }),
    get message() {
      return forCloud || question.meant ? question.message : withWhatWasAsked(question, state, context);
    },
    get folded() {
      return foldMessage(this.message);
    },
    get isEmergency() {
      return isEmergency(foldSurely(this.message));
    },
    get read() {
      // Whoever is in danger doesn't wait for an AI.
      const isForCloud = forCloud && !this.isEmergency;
      return isForCloud ? undefined : interpretCoachLocal(this.message, state.profile, context);
    },
    get calm() {
      return picked === undefined && this.read?.kind !== 'safety' ? this.read : undefined;
    },
    get changesNothing() {
      return this.read?.kind === 'explain' || this.read?.kind === 'unknown';
    },
    get asks() {
      return picked === undefined && this.changesNothing;
    },
    get doubtful() {
      return question.meant === undefined && this.read?.kind !== 'unknown' ? this.read : undefined;
    },
    get choices() {
      const { doubtful, message } = this;
      const isDoubt = doubtful && optionsOf(message, state.profile, context).length > 0;
      return isDoubt ? choicesFor(this, { guess: doubtful }) : [];
    },
    get unkept() {
      const { doubtful, message } = this;
      const mayChange = doubtful && doubtful.kind !== 'safety';
      return mayChange ? unkept(doubtful, message, messageOf(message, state.profile, context)) : undefined;
    },
    get sureness() {
      const { doubtful, message } = this;
      const mayBeGuess = doubtful && doubtful.kind !== 'safety';
      return mayBeGuess ? howSurely(message, state.profile, context) : undefined;
    },
  });
}

/** As if the user had said it himself. */
function forThisWeek(asked: Question): Question {
  const { ar, en } = THIS_WEEK.name;
  const span = /\p{Script=Arabic}/u.test(asked.message) ? ar : en;
  return { ...asked, message: `${asked.message} ${span}`, meant: undefined };
}

const LONGEST_ANSWER = 4;

/** "Which exercise?" "Squats": a short answer belongs to the message that the coach asked about. */
function withWhatWasAsked(
  { message, earlier = [] }: Question,
  { profile }: Asking['state'],
  context: CoachLocalContext,
): string {
  const before = earlier.at(-1);
  const isShort = message.trim().split(/\s+/).length <= LONGEST_ANSWER;
  if (!before || !isShort || smallTalkIn(foldMessage(message))) return message;
  const kindOf = (text: string) => interpretCoachLocal(text, profile, context).kind;
  if (!['unknown', 'clarify'].includes(kindOf(message)) || kindOf(before) !== 'clarify') return message;
  const whole = `${before} ${message}`;
  return ['proposal', 'session'].includes(kindOf(whole)) ? whole : message;
}
