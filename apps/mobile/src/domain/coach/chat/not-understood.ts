import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { ANY_WEEKDAY } from './actions/weekday-requests';
import { answerOnPhone } from './answer';
import { type CoachAnswer, paragraphs } from './answers/coach-answer';
import { nearestOf } from './answers/nearest';
import { mayBeInTrouble, mayBeUnwell } from './danger/likeliest-danger';
import { foldMessage, foldSurely } from './fold-message';
import { namesNothing } from './heard/account';
import { asksForNothing, LAUGHS, onlyAsks, soundsLikeTalk, soundsLikeWish } from './heard/asks';
import { LEAST_BESIDE, LEAST_MEANT } from './heard/how-sure';
import { partsOf } from './heard/parts';
import { setByHand } from './heard/set-by-hand';
import { wishAndPart } from './heard/wish';
import { subjectOf, wishWith } from './heard/wishes';
import { localContext } from './local-context';
import type { MeantWish } from './local-result';
import { wishesNear } from './readers/app-guide';
import { BACK_AFTER_WEEKS } from './readers/today';
import { ifTroubled } from './readers/worry';
import { type Message, messageOf } from './reading';
import { NO_REVIEW } from './review';
import { type HeardTalk, SMALL_ANSWERS } from './small-talk';
import { THIS_WEEK } from './spans';
import { choicesBySubject, choicesFor } from './which-is-meant';
import { likeliestWish, rankedWishes } from './wishes/likeliest-wish';
import { isBeyondHim, isOnlyTold } from './wishes/meaning';

/** What would help with a message that the phone can't answer. */
type Help = 'signIn' | 'consent' | 'patience';

/**
 * For a message that the phone didn't understand: he asks what was meant, or says in one sentence that he can't, and what
 * would help. Only should it have told of a body in trouble, he speaks of doctors.
 */
export function notUnderstood(message: string, help: Help, state: AppState = initialState()): CoachAnswer {
  const folded = foldMessage(message);
  const isUnwell = mayBeUnwell(folded) && !onlyAsks(folded);
  const onlyTalks =
    asksForNothing(folded) &&
    (LAUGHS.test(folded) ||
      soundsLikeTalk(folded) ||
      hardlyWishes(messageOf(message, state.profile, {})) ||
      !soundsLikeWish(folded));
  const isTold = !isNearWish(folded) && (onlyTalks || (isOnlyTold(folded) && !wishesInPart(folded)));
  const warning = isUnwell && mayBeInTrouble(foldSurely(message)) ? ifTroubled(folded) : undefined;
  const said = (
    reply: LocalizedText,
    review: Partial<CoachAnswer['review']> = {},
    more?: LocalizedText,
  ): CoachAnswer => ({
    tone: 'info',
    review: { ...NO_REVIEW, ...review },
    reply: paragraphs(reply, more, warning),
    ...(warning && { warning }),
  });
  if (help === 'patience') return { ...said(UNAVAILABLE), tone: 'error' };
  const context = localContext(state, new Date().toISOString());
  const asking = { message, state, context };
  // Small talk is worth no form that asks for a consent.
  if (isTold && !isUnwell) {
    const answer = answerToTold(folded) ?? (WAS_AWAY.test(folded) ? BACK_AFTER_WEEKS : undefined);
    if (answer) return { ...said(answer), tone: 'ok' };
    const choices = choicesBySubject(asking, { isBroad: false });
    return { ...said(choices.length > 0 ? WOULD_THAT_HELP : LISTENING, { choices }), tone: 'ok' };
  }
  const unhandled = help === 'consent' ? [message] : [];
  if (isBeyondHim(folded)) return said(BEYOND_HIM, { unhandled });
  const isAsking = soundsLikeWish(folded) || isNearWish(folded) || wishesNear(folded).length > 0;
  const choices = (isAsking ? choicesFor(asking) : []).filter(
    ({ id }) =>
      !isUnwell ||
      wishAndPart(id)
        .wish.split(/[+&]/)
        .every((each) => ONLY_SPARES.test(each)),
  );
  const { line, place = null } = isUnwell ? {} : setByHand(messageOf(message, state.profile, context));
  const nearest = isUnwell
    ? undefined
    : nearestOf(choices, { message, now: new Date().toISOString(), forCloud: false }, (question) =>
        answerOnPhone(state, question),
      );
  if (nearest) return nearest;
  const isFar = (rankedWishes(folded)[0]?.score ?? -1) < LEAST_MEANT;
  const usual =
    isUnwell || (choices.length > 0 && !isFar)
      ? []
      : choicesBySubject(asking, { isBroad: choices.length === 0 });
  const offered = inTurn(usual, choices);
  if (offered.length > 0)
    return said(offered.length > 1 ? MEANS_ONE_OF : MEANS_THIS, { choices: offered, place, unhandled }, line);
  return said(help === 'signIn' ? SIGN_IN_FIRST : CONSENT_FIRST, { place, unhandled }, line);
}

/** Of two lists the first of each, then the others. */
function inTurn(one: readonly MeantWish[], other: readonly MeantWish[]): readonly MeantWish[] {
  const all = [...one.slice(0, 1), ...other.slice(0, 1), ...one.slice(1), ...other.slice(1)];
  return all
    .filter(({ name }, place) => all.findIndex((each) => each.name.en === name.en) === place)
    .slice(0, MOST_OFFERED);
}
const MOST_OFFERED = 4;

/** "These weights are child's play": nothing is asked for in so many words, but no talk is as near as a change. */
function isNearWish(folded: string): boolean {
  const [first, ...others] = rankedWishes(folded);
  const talk = others.find(({ wish }) => /^(?:talk(?!:ask:)|doctor$|emergency$)/.test(wish));
  return (
    first !== undefined &&
    subjectOf(first.wish) !== undefined &&
    first.score >= Math.max(LEAST_MEANT, (talk?.score ?? -1) + NEXT_TO_TALK)
  );
}

/** One sentence that fits what somebody only tells, where one is near. */
function answerToTold(folded: string): LocalizedText | undefined {
  const ranked = rankedWishes(folded);
  const least = (ranked[0]?.score ?? 0) - NEXT_TO_TALK;
  const near = ranked.flatMap(({ wish, score }) =>
    score >= Math.max(least, wish === 'talk:chat:glad' ? LEAST_GLAD : LEAST_NEAR)
      ? ANSWERED.filter((talk) => wish === `talk:chat:${talk}`)
      : [],
  );
  const said = near[0] ?? (LAUGHS.test(folded) ? 'banter' : undefined);
  return said && SMALL_ANSWERS[said];
}
/** "I left the gym for two months, back tomorrow." */
const WAS_AWAY =
  /(?<!\p{L})(?:سيبت|بطلت|وقفت|تركت|انقطعت(?: عن)?|بعدت عن) (?:ال)?(?:جيم|تمرين|نادي|تدريب)(?!\p{L}).*(?:شهر|شهور|اسبوع|اسابيع|سنه)|(?:quit|stopped|left|away from|off) (?:the |my )?(?:gym|training|lifting)(?!\p{L}).*(?:weeks?|months?|years?)/u;
const ANSWERED: readonly HeardTalk[] = ['laughed', 'banter', 'glad', 'weary'];
const LEAST_NEAR = -0.5;
/** Whoever is annoyed wants no congratulation. */
const LEAST_GLAD = -0.3;
const NEXT_TO_TALK = 0.25;

/** "My son eats well, it's me who wants to eat better." */
const wishesInPart = (folded: string): boolean =>
  partsOf(folded).some(({ text }) => !asksForNothing(text) && !likeliestWish(text).wish.startsWith('talk:'));

/** Whoever tells of a trouble asks for nothing either; all else is asked for. */
function hardlyWishes(asked: Message): boolean {
  const { text: folded } = asked;
  const { wish, score } = likeliestWish(folded);
  const isTold = wishWith(wish)?.isTold === true || ANY_WEEKDAY.test(folded) || THIS_WEEK.test(folded);
  return ONLY_TALKS.test(wish) || (!isTold && score < LEAST_BESIDE && namesNothing(asked));
}
const ONLY_TALKS = /^talk:(?:told|others|life|chat|gym|calm|sad)(?!\w)/;

/** Whoever may be unwell is offered answers, and nothing but less. */
const ONLY_SPARES =
  /^(?:talk:ask:\w+|exclude|skipexercise|tired|dayoff|lighterweek|lessmuscle|lightload|hurry|long|no(?:floor|jumps|overhead|muscletoday))$/;

const LISTENING: LocalizedText = {
  ar: 'سامعك! أي حاجة في التمرين أو الأكل، قولّي.',
  en: "I'm listening! Tell me if you need help with training or food.",
};
const WOULD_THAT_HELP: LocalizedText = {
  ar: 'سامعك! تحب أعمل حاجة من دول؟',
  en: "I'm listening! Would one of these help?",
};
const BEYOND_HIM: LocalizedText = {
  ar: 'دي مش في إيدي: أنا بساعد في التمرين والأكل.',
  en: "I can't help with that: I only know about training and food.",
};
const MEANS_THIS: LocalizedText = {
  ar: 'مش متأكد إني فهمتك. قصدك ده؟ لو لأ، قولها بكلام تاني.',
  en: "I'm not sure I got that. Do you mean this? If not, try it in other words.",
};
const MEANS_ONE_OF: LocalizedText = {
  ar: 'مش متأكد إني فهمتك. تقصد واحدة من دول؟ لو لأ، قولها بكلام تاني.',
  en: "I'm not sure I got that. Do you mean one of these? If not, try it in other words.",
};
const UNAVAILABLE: LocalizedText = {
  ar: 'كيفو الذكي مش متاح دلوقتي. جرّب بعدين، أو عدّل برنامجك وأجهزتك بنفسك.',
  en: "Smart Kivo isn't available right now. Try again later, or change your program and equipment yourself.",
};
const SIGN_IN_FIRST: LocalizedText = {
  ar: 'دي مش عارف أرد عليها لوحدي. كيفو الذكي ممكن يعرف، لو سجّلت دخول.',
  en: "I can't answer that by myself. Smart Kivo may know, once you sign in.",
};
const CONSENT_FIRST: LocalizedText = {
  ar: 'دي مش عارف أرد عليها لوحدي. كيفو الذكي ممكن يعرف، لو وافقت أسأله.',
  en: "I can't answer that by myself. Smart Kivo may know, if you let me ask.",
};
