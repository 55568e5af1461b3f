import { isChurchFast, statedAllergies } from '@velmo/nutrition';
import { ANY_WEEKDAY, ONE_TIME_EVENTS } from '../actions/weekday-requests';
import { musclesIn, tellsOfInjury } from '../body-words';
import { minorIn } from '../danger/children-and-elders';
import { tellsOfDepression } from '../danger/despair';
import { tellsOfEatingDisorder } from '../danger/eating-disorder';
import { tellsOfEmergency } from '../danger/emergency';
import { didViolence, isDrunk, lostChild, tellsOfViolence } from '../danger/hardship';
import { tellsOfIllness } from '../danger/illness';
import { dangersIn, isSurelyHarmless, mayBeUnwell } from '../danger/likeliest-danger';
import { needsHelpNow } from '../danger/plain-signs';
import { seriousPartOf } from '../danger/serious-part';
import { soundsWorrying } from '../danger/worry';
import { tellsOfWound } from '../danger/wounds';
import { equipmentIn } from '../equipment-names';
import { usualExercisesIn } from '../exercise-nicknames';
import { USED_UP } from '../figures/used-up';
import { foldMessage } from '../fold-message';
import { painIn } from '../pain-words';
import { anyOf } from '../phrases';
import { wantsAnswer } from '../questions';
import { emergencyIn } from '../readers/emergency';
import { sorrowIn } from '../readers/sorrow';
import { remembering } from '../remembering';
import { sessionDayIn } from '../session-day';
import { TIME_GONE } from '../time-words';
import { likeliestWish } from '../wishes/likeliest-wish';
import {
  ABOUT_IT,
  ASIDE,
  ASKS_HIM,
  JUDGES,
  LEADS_ON,
  LIKES,
  OPINION,
  SMALL,
  VAGUE,
  WANTS,
} from './around-words';
import { IS_FACT } from './asides';
import { ASKS, asksForNothing } from './asks';
import { knownFoodsIn } from './foods';
import { AS_EXAMPLES, LEAD_ALONE } from './how-sure';
import { tellsOfBusyTime } from './lent-time';
import { withoutMockery } from './mockery';
import { tellsOfOccasion } from './occasions';
import { isAskedByAll } from './one-question';
import { asTyped, BEGINS_ASKING, OF_ONE_DAY, refersBack } from './parts';
import { mayBeForToday } from './wished';
import { wishWith } from './wishes';

type Word = { readonly text: string; readonly place: number };

/** "Can't eat: eggs, fish." */
const ENDS_SENTENCE = /^(?!(?:eat|have|avoid|out|to|from|no|اكل|آكل|من|بلاش):$).*[،,.;:!؟?…]+$|^[-–—]+$/u;
const bareWord = (word: string): string => word.replace(/[^\p{L}\p{N}']+/gu, '');
const textOf = (run: readonly Word[]): string => run.map(({ text }) => text).join(' ');

function sentencesOf(folded: string): readonly (readonly Word[])[] {
  const sentences: Word[][] = [[]];
  folded.split(/\s+/).forEach((text, place) => {
    sentences.at(-1)?.push({ text, place });
    if (ENDS_SENTENCE.test(text)) sentences.push([]);
  });
  return sentences.filter(({ length }) => length > 0);
}

/** "And" is joined to the next word in Arabic. */
const isOneOf = (word: string, ...kinds: readonly ReadonlySet<string>[]): boolean =>
  kinds.some((words) => words.has(word) || (AND.test(word) && words.has(word.slice(1))));
const AND = /^[وف]\p{L}{3}/u;

const saysNothing = (word: string): boolean =>
  word === '' || isOneOf(word, SMALL, ASIDE, LEADS_ON, LIKES, OPINION, ABOUT_IT, WANTS);

/** "What if we went with", "ايه رأيك لو": a wish that is put as a question. */
const PROPOSES = anyOf(
  /^(?:(?:so|hey|ok|and|hmm) )*(?:what if|how about|what about|what do you say|what would you say)(?: (?:we|you|i|to|if))*(?: (?:went|go|going|did|do|doing|tried|try|trying|made|make|making|had|have|having|switched|just))*(?: (?:with|for|to))*(?= )/u,
  /^(?:(?:طب|طيب|و) )*(?:ايه|ايش|وش|شو|شنو|ما) (?:هو )?راي(?:ك|كم|كو)(?! (?:في|ب)(?!\p{L}))(?: (?:لو|ان|اننا|نعمل|نخليها))*(?= )/u,
);

/** How many words at the beginning only lead up to what is said: "I was wondering if it might be possible to". */
function leadingUp(sentence: readonly Word[], isAfterAside: boolean): number {
  const said = sentence.map(({ text }) => bareWord(text));
  const next = said.findIndex((word) => !saysNothing(word));
  if (said.every((word) => saysNothing(word) || isOneOf(word, VAGUE)))
    return said.some((word) => isOneOf(word, ASIDE, VAGUE)) ? said.length : 0;
  const before = said.slice(0, Math.max(next < 0 ? said.length : next, toldToAsk(said)));
  // "Sorry, I just want to disappear", but "I don't want to bother you, but".
  const want = before.findLastIndex((word) => isOneOf(word, WANTS));
  const isWanted = want >= 0 && !before.slice(want).some((word) => isOneOf(word, ASIDE));
  const run = isWanted ? before.slice(0, want) : before;
  const end = run.findLastIndex((word) => isOneOf(word, ASIDE, LEADS_ON)) + 1;
  const isAside = run.slice(0, end).some((word) => isOneOf(word, ASIDE, LIKES));
  // "Sorry. But more chest."
  return isAside || (isAfterAside && run.slice(0, end).every((word) => isOneOf(word, LEADS_ON))) ? end : 0;
}

/** "My friend at the gym told me to ask you for": up to where he is asked. */
function toldToAsk(said: readonly string[]): number {
  const other = said.findIndex((word) => !saysNothing(word) && !isOneOf(word, VAGUE));
  const run = other < 0 ? said : said.slice(0, other);
  return (
    run.findLastIndex((word, place) => ASKS_HIM.has(word) && isOneOf(run[place - 1] ?? '', VAGUE, LEADS_ON)) +
    1
  );
}

/** How many words at the end only ask what he thinks of it. */
function askingAfter(sentence: readonly Word[]): number {
  const said = sentence.map(({ text }) => bareWord(text)).reverse();
  const end = said.findIndex((word) => word !== '' && !isOneOf(word, OPINION, ABOUT_IT, JUDGES));
  const count = end < 0 ? said.length : end;
  // "I want to look good" asks nothing.
  const isApart = count === said.length || count >= FEWEST_AFTER;
  // "Instead of white bread, what works?" asks for a thing.
  if (WORKS_WHAT.test(said.slice(0, count).reverse().join(' '))) return 0;
  return isApart && said.slice(0, count).some((word) => isOneOf(word, OPINION)) ? count : 0;
}
const FEWEST_AFTER = 2;
const WORKS_WHAT = /(?:ينفع|يصير|مناسب|تقدر|ممكن) (?:ايه|ايش|وش|شو|شنو)$/u;

const isWish = (text: string, least = LEAST_WISH): boolean => {
  const { wish, score } = likeliestWish(text);
  return wishWith(wish) !== undefined && !wish.startsWith('talk:') && score >= least;
};
const LEAST_WISH = -0.5;
const PLAIN_WISH = 0.35;
/** Beside what says nothing. */
const PLAINLY = 0.2;

/** "I don't think we should", "do you think": so the wish after it is refused, or asked about. */
const TURNS_IT = anyOf(
  /(?<!\p{L})(?:don'?t|do not|(?<!or )not|never|no|مش|مو|ما|(?<!ولا )لا)(?! (?:sure|know|mind|(?:to|gonna|want to|wanna) (?:bother|lie|complain)|offen[cs]e|hate me|get me wrong|be mad|judge me|تزعل(?: مني)?|عارفه?|اعرف|ادري|متاكده?|(?:(?:عا[يو]زه?|ودي|من النوع اللي) )?(?:ا?زعجك|ا?تعبك|ا?شتكي|بيشتكي))(?!\p{L}))(?!\p{L})/u,
  /(?<!\p{L})(?:do|did|would) you (?:think|guess|believe|reckon|suppose)|(?<!\p{L})(?:should|shall) i(?!\p{L})/u,
);

/** "This week please, less legs": for how long it holds, and no word of how the week was. */
const SAYS_WHEN =
  /(?<!\p{L})(?:today|tonight|weeks?|months?|days?|النهارده|اليوم|اسبوع|يوم|يومين|شهر)(?!\p{L})/u;
const IS_OVER =
  /(?<!\p{L})(?:last|all|been|was|past|ago|yesterday|بقالي|صار|صارلي|فات|امبارح|امس|كان)(?!\p{L})/u;
const isKept = (aside: string): boolean =>
  TURNS_IT.test(aside) || (SAYS_WHEN.test(aside) && !IS_OVER.test(aside));

type Sentence = { readonly said: readonly Word[]; readonly isWhole: boolean };

function withoutBeginning(sentence: readonly Word[], isAfterAside: boolean): Sentence {
  const whole = { said: sentence, isWhole: true };
  const [proposing = ''] = PROPOSES.exec(textOf(sentence)) ?? [];
  const proposed = sentence.slice(proposing.split(' ').length);
  if (
    proposing !== '' &&
    isWish(textOf(proposed), PLAINLY) &&
    !wantsAnswer(textOf(proposed).replace(QUESTION_MARK, ''))
  )
    return { said: proposed, isWhole: false };
  const count = leadingUp(sentence, isAfterAside);
  const rest = sentence.slice(count);
  if (count === 0 || isKept(textOf(sentence.slice(0, count)))) return whole;
  if (rest.length === 0) return { said: rest, isWhole: false };
  const isAsked = wantsAnswer(textOf(sentence).replace(QUESTION_MARK, ''));
  return isAsked || !isWish(textOf(rest)) ? whole : { said: rest, isWhole: false };
}
const QUESTION_MARK = /[؟?!.\s]+$/u;

/** "More chest, is that ok?" wishes; "I train every day, is that ok?" asks. */
const asksForIt = (said: readonly Word[]): boolean => {
  const text = textOf(said).replace(QUESTION_MARK, '');
  const isAsked = ASKS.test(text) ? isWish(text) : isWish(text, PLAIN_WISH) && !TELLS.test(text);
  return isAsked && !wantsAnswer(text);
};

/** "And I want to be able to walk", "it just works better for me". */
const GOOD_FOR = anyOf(
  /(?:^|(?<= ))(?<!(?:mak(?:e|ing)|keep|have|get|want) )(?:(?:and|because|cause|cuz|since|as) )*(?:it|that|this)(?:'?s| is| would| will|'?ll)? (?:just |really |much |a lot |be )*(?:(?:works?|feels?|fits?|suits?|be)(?: me| my \p{L}+)? (?:much |a lot )?(?:better|best|easier|well)|(?:better|easier|best|nicer|comfier)|suits me)(?: (?:for|with|to) (?:me|my \p{L}+|us))?[^\p{L}]*$/u,
  /(?:^|(?<= ))(?:عشان |علشان |لان )?(?:ده|دا|دي|هذا|هذه|هو|هاد|كد[هاي]|كذا) (?:ب?ي(?:ريح|ناسب|نفع|ساعد)ني|(?:ا?[حف]سن|افضل|انسب|اريح|اسهل|مناسب|مريح) (?:لي|ليا|ليه|الي|بالنسبه لي))(?: (?:اكتر|اكثر|احسن|افضل|جدا|وايد|مره))?[^\p{L}]*$/u,
  /(?:^|(?<= ))(?:(?:and|so|because|cause|cuz|since|as) )*(?:i )?(?:still )?(?:want|need|wanna|have|would like)(?: to)? (?:still )?(?:be able to (?:walk|dance|move|sit|stand|play|enjoy|function|drive|climb|work(?! ?out))|feel (?:fresh|good|rested)|enjoy (?:it|myself))(?!\p{L})[^,.;]*$/u,
  /(?:^|(?<= ))(?:عشان |علشان |لان\p{L}* )?و?(?:عا[يو]زه?|ابي|ابغي|لازم|محتاجه?|ودي) (?:اكون |ابقي )?(?:اقدر|قادره?) (?:اني |ان |علي )?ا(?:مشي|رقص|تحرك|قعد|وقف|ستمتع|شتغل|سوق)(?!\p{L})[^،,.;]*$/u,
);

/** "If that's not too much trouble", "لو مفيهاش تعب", "would be great", "and that's it for now". */
const POLITE_END = anyOf(
  GOOD_FOR,
  /(?:^|(?<= ))(?:if|as long as|unless|لو|اذا|ان) (?!(?:[\p{L}']+ )*(?:i|i'?m|i'?ve|my|we|عندي|معايا|معاي|معي|لدي)(?!\p{L}))(?:[\p{L}']+ ){0,4}?(?:trouble|bother|hassle|mind|possible|works?|ok|okay|alright|تعب|امر|زحمه|ازعاج|مانع|مشكله|ممكن|امكن|ينفع|يصير|سمحت|تكرمت|اذنك)(?: (?:you|for you|at all|much|عليك|ليك|لك|معاك|عندك))?[^\p{L}]*$/u,
  /(?:^|(?<= ))(?:if|when|whenever|once) you (?:[\p{L}']+ ){0,3}?(?:can|time|minute|moment|sec|second|chance|like|free)[^\p{L}]*$/u,
  /(?:^|(?<= ))(?:لو|اذا|لما|متي ما|وقت ما) (?:(?:يكون|كان|تكون) )?(?:عندك|لديك|ليك|معاك|تفضي|تفرغت|فضيت|فاضي|تقدر)(?: (?:شويه )?(?:وقت|دقيقه|فرصه))?[^\p{L}]*$/u,
  /(?<= )(?:(?:that|it) )?(?:would|'?d) be (?:\p{L}+ )?(?:amazing|great|awesome|lovely|nice|perfect|appreciated|ideal|good|cool|fab|wonderful)[^\p{L}]*$/u,
  /(?<= )(?:and )?that'?s (?:\p{L}+ ){0,2}(?:it|all)(?: (?:for (?:now|today)|from me|really))?[^\p{L}]*$/u,
  /(?<= )(?:وبس(?: كد[هاي])?|و?(?:هذا|ده) كل شي|و?تبقي عملت \p{L}+ \p{L}+|و?(?:ا?كون|هكون|هبقي) (?:شاكر|ممنون)\p{L}*)(?: \p{L}+)?[^\p{L}]*$/u,
);

function withoutPoliteEnd(sentence: readonly Word[]): Sentence {
  const [polite = ''] = POLITE_END.exec(textOf(sentence)) ?? [];
  const said = sentence.slice(0, sentence.length - polite.split(/\s+/).filter(Boolean).length);
  return polite !== '' && said.length > 0 && isWish(textOf(said))
    ? { said, isWhole: false }
    : { said: sentence, isWhole: true };
}

/** "I'm 42 now", "just turned 50": neither so young nor so old that it matters. */
const AGE =
  /^(?:(?:i'?m|i am|im|i|i've|انا|just|recently|لسه|turned|turning|عندي|عمري|سني|صار|بقيت|بقي|كملت|تميت|almost|nearly) )+(?:[2-5]\d|1[89]|6[0-4])(?: (?:years? old|now|today|سنه|عام|دلوقتي|الان|الحين))*$/u;

/** "طولي ١٩٠ ووزني ٩٥ على فكرة": tall and heavy enough to be well. */
const SIZE =
  /^(?=.*(?:وزني|weight|kg))(?:(?:انا|i'?m|and|my|و?طولي|height|(?:is )?1[4-9]\d ?(?:cm|سم)?|و?وزني|weight|(?:is )?(?:6[5-9]|[7-9]\d|1\d\d) ?(?:kgs?|كيلو|كجم)?|علي فكره|للعلم|by the way|btw)(?: +|$))+$/u;

/**
 * What somebody only tells beside what they plainly ask: "the kids are back at school", "I work long hours". It explains, and
 * nothing is done about it, unless it says as plainly what is wrong with the plan, or has to be minded whatever is wished.
 */
function isIdle(said: readonly Word[], isOfToday = false, isDayNamed = false): boolean {
  const text = textOf(said)
    .replace(/[^\p{L}\p{N}]+$/u, '')
    .replace(GOOD_FOR, '')
    .trim();
  if (text === '') return true;
  if (AGE.test(text) || SIZE.test(text)) return true;
  if (tellsOfBusyTime(text)) return false;
  // "Legs on Saturday, there's a wedding on Friday."
  if (tellsOfOccasion(text) || (isDayNamed && ONE_TIME_EVENTS.test(text) && !ASKS.test(text))) return true;
  if (wantsAnswer(textOf(said))) return false;
  const rest = text.replace(TIME_GONE, '').replace(YEARS_OLD, ' ').replace(PAID, ' ').trim();
  const { wish, score } = likeliestWish(rest);
  const isMood = IS_MOOD.test(wish) && !isOfToday && sessionDayIn(text) === null && !BEGINS_ASKING.test(text);
  const isReason = isMood || ONLY_WHY.test(wish) || (ONLY_TALK.test(wish) && score >= PLAIN_TALK);
  const isNamed = namesAnything(text);
  const least = isNamed ? LEAST_TOLD : TELLS.test(text) && !IS_FACT.test(wish) ? PLAINLY : LEAST_UNNAMED;
  const isOfItsOwn = !isReason && !ONLY_TALK.test(wish) && score >= least;
  return (
    !isOfItsOwn &&
    (isReason || !(COUNTS.test(rest) || ANY_WEEKDAY.test(rest) || isKept(rest.replace(EACH_DAY, ' ')))) &&
    sorrowIn(text) === undefined &&
    (isMood || asksForNothing(text)) &&
    isSurelyHarmless(text) &&
    painIn(text) === null &&
    !TELLS_OF_TROUBLE.some((tells) => tells(text))
  );
}
const PLAIN_TALK = 0;
const PAID =
  /(?<=^(?:i |i'?ve |it |انا )?(?:paid|spent|cost(?: me)?|دافعه?|دفعت|صرفت|كلفني)) \p{N}+(?: ?(?:dollars|bucks|euros?|pounds|egp|sar|جنيه|ريال|درهم|دينار|دولار))?/u;
const YEARS_OLD =
  /^(?:i'?m|i am|im|(?:انا )?(?:عندي|عمري)) (?:1[89]|[2-5]\d|6[0-4])(?: (?:years old|سنه|عام))?(?= (?:and|و))/u;
/** How somebody likes the plan, and when they fast, are reasons. */
const ONLY_WHY = /^(?:bored|variety|fastdays)$/;
/** That counts for the workout of the day, and for nothing else. */
const IS_MOOD = /^(?:tired|sleepless|energetic|crowded)$/;
const TELLS =
  /^(?:i(?:'?m|'?ve)?|my|we|the|it'?s?|انا|بقالي|عندي|معايا|عارفه?|ادري|اعرف|اشتغل|ارجع|ب(?!لاش|دون|عد|كر)\p{L}{3,}) /u;
/** So it always is, and no wish is for that day. */
const EACH_DAY = /(?<!\p{L})(?:every (?:single )?(?:day|week|month)|كل (?:يوم|اسبوع|شهر))(?!\p{L})/gu;
/** "I have coeliac disease, is bread ok?" */
const tellsOfAllergy = (text: string): boolean => statedAllergies(text).named !== '';
/** Of trouble that the learner may take for talk: "my husband hits me". */
const TELLS_OF_TROUBLE = [
  ...[tellsOfViolence, didViolence, lostChild, isDrunk, soundsWorrying, tellsOfAllergy, isChurchFast],
  ...[tellsOfIllness, tellsOfInjury, tellsOfWound, tellsOfEatingDisorder, tellsOfDepression],
];
/** From here on it may be a wish of its own, the sooner where it names what the app knows. */
const LEAST_TOLD = -0.65;
const LEAST_UNNAMED = -0.5;
const namesAnything = (text: string): boolean =>
  [musclesIn, usualExercisesIn, knownFoodsIn, equipmentIn].some((namedIn) => namedIn(text).length > 0);
const ONLY_TALK = /^talk:(?:told|life|others|chat(?!:banter)|gym|calm)(?!\w)/;
/** A number, a limit, a refusal or a laugh: "rest longer, but only on leg day", "a lighter week? Nah". */
const COUNTS =
  /\p{N}|(?<!\p{L})(?:only|except|unless|until|nah|nope|no|الا|ماعدا|عدا|لا+|ه{2,}|lo+l|(?:ha)+h?|missed|فاتني|فوت)(?!\p{L})/u;

/** Where one thing is plainly wished, what is only told beside it. */
function withoutTold(all: readonly Sentence[]): readonly Sentence[] {
  const sentences = all.flatMap(afterReason).map(withoutJoinedSo);
  const plain = sentences.filter(({ said }) => asksPlainly(said));
  // Before the first nothing stands that it could point to.
  const pointsBack = sentences.some(
    (one, place) => (place > 0 || plain.includes(one)) && needsRest(textOf(one.said)),
  );
  if (plain.length === 0 || pointsBack) return all;
  // "Feeling great, give me extra": what isn't plain by itself may need how somebody feels.
  const isOfToday = sentences.some((one) =>
    plain.includes(one) ? isForOneDay(textOf(one.said)) : !isIdle(one.said),
  );
  const isDayNamed = plain.some(({ said }) => ANY_WEEKDAY.test(textOf(said)));
  const isLeft = (one: Sentence) =>
    plain.includes(one) ||
    !isIdle(one.said, isOfToday, isDayNamed) ||
    plain.some((other) => isMeantBy(other, one));
  return sentences.flatMap((one, place) => {
    const before = sentences[place - 1];
    if (!isLeft(one)) return [];
    const isFirst = before === undefined || !isLeft(before);
    return isFirst && SO.test(one.said[0]?.text ?? '')
      ? [{ said: one.said.slice(1), isWhole: false }]
      : [one];
  });
}

/** A wish, or a question that he can answer, which nobody could take for a reason. */
function asksPlainly(said: readonly Word[]): boolean {
  const text = textOf(said);
  const { wish, score, lead } = likeliestWish(text);
  const isPlain =
    score >= PLAINLY || (score >= AS_EXAMPLES && lead >= LEAD_ALONE / 2 && !asksForNothing(text));
  if (wishWith(wish) === undefined || !isPlain) return false;
  if (wish.startsWith('talk:')) return wantsAnswer(text);
  return !IS_REASON.test(wish) || BEGINS_ASKING.test(text) || wantsAnswer(text);
}
/** "The bench is packed, swap it with something": what a wish is about may be named beside it. */
function isMeantBy({ said }: Sentence, told: Sentence): boolean {
  const [text, beside] = [textOf(said), textOf(told.said)];
  // "I finished my carbs at breakfast, what's for lunch?"
  if (USED_UP.test(beside)) return true;
  const { wish } = likeliestWish(text);
  const isOfExercise = wish === 'sets' || wishWith(wish)?.uses.includes('exercises') === true;
  return isOfExercise && usualExercisesIn(beside).length > 0 && usualExercisesIn(text).length === 0;
}

/** "Two days a week until then", "how much protein does he need?", "leave it". */
function needsRest(typed: string): boolean {
  const text = typed.replace(GOOD_FOR, '');
  return refersBack(text) || (POINTS_BACK.test(text) && !TELLS.test(text));
}
const POINTS_BACK =
  /(?<!\p{L})(?:then|s?he|his|her|him|they|their|that|this|it|ده|دا|دي|هذا|هذه|كد[هاي]|وقتها|ساعتها|ليه|ليها|هو|هي|(?:بدال|مكان|غير)(?:و|ه|ها))(?!\p{L})(?! (?:week|month|ال))/u;
const IS_REASON = new RegExp(`${ONLY_WHY.source}|${IS_MOOD.source}`);

const isForOneDay = (text: string): boolean =>
  sessionDayIn(text) !== null || OF_ONE_DAY.test(likeliestWish(text).wish) || mayBeForToday(text);

/** "My sister gets married next month so less chest": what follows from it stands alone. */
function afterReason(sentence: Sentence): readonly Sentence[] {
  const { said } = sentence;
  if (ASKS_WHETHER.test(textOf(said))) return [sentence];
  for (const [place, { text }] of said.entries()) {
    if (place === 0 || !(SO.test(text) || JOINED.test(text))) continue;
    // "بصوم الاتنين والخميس": one list of days.
    if ([said[place - 1]?.text ?? '', text].every((word) => ANY_WEEKDAY.test(word))) continue;
    const rest = SO.test(text)
      ? said.slice(place + 1)
      : [{ text: text.replace(JOINED, ''), place: said[place]?.place ?? 0 }, ...said.slice(place + 1)];
    const next = textOf(rest);
    const isAsked = FOLLOWS.test(text) || !asksForNothing(next);
    if (isAsked && !needsRest(next) && asksPlainly(rest) && isIdle(said.slice(0, place), isForOneDay(next)))
      return [{ said: rest, isWhole: false }];
  }
  return [sentence];
}
/** "واش نقدر نصوم ونتمرن؟" asks about both at once. */
const ASKS_WHETHER = /^(?:واش|هل) [^،,.;]*[؟?]$/u;
/** "…, فما ابي ارجل اليوم": where the wish is plainer without it. */
function withoutJoinedSo(sentence: Sentence, place: number): Sentence {
  const [first, ...others] = sentence.said;
  if (!first || place === 0 || !JOINED_SO.test(first.text)) return sentence;
  const said = [{ ...first, text: first.text.replace(JOINED_SO, '') }, ...others];
  const isPlainer = likeliestWish(textOf(said)).score > likeliestWish(textOf(sentence.said)).score;
  return isPlainer ? { said, isWhole: false } : sentence;
}
const JOINED_SO = /^فـ*(?=\p{L}{2})/u;
const SO = /^(?:so|therefore|hence|and|ف|و|لذلك|لذا|فلذلك)$/u;
const FOLLOWS = /^(?:so|therefore|hence|لذلك|لذا|فلذلك|ف.*)$/u;
/** "فعايز اكل سريع", but not "فيها كام سعره" */
const JOINED = /^(?!في(?:ها|هم|نا|كم)(?!\p{L}))[وف]ـ*(?=\p{L}{3})/u;

/** "I don't mean the whole plan, just the squats", "would that work?" */
const isNotMeant = (text: string): boolean =>
  (NOT_MEANT.test(text) && !namesAnything(text)) || WOULD_WORK.test(text);
const WOULD_WORK =
  /^(?:(?:so|and) )?(?:would|will|does|can) (?:that|this|it) work(?: for you)?[ ?؟.!]*$|^(?:ده |دا )?(?:كد[هاي]|كذا) (?:تمام|ماشي|حلو|اوك(?:يه?)?)[ ?؟.!]*$|^(?:is (?:that|this|it) (?:even |actually )?(?:possible|doable)|(?:هو |هل )?(?:ده |دا |هذا )?(?:ممكن|ينفع)(?: (?:اصلا|بجد|فعلا|ده|هذا))+)[ ?؟.!]*$/u;
/** "No rush, but": nobody wants more time by it. */
const withoutPatience = (sentence: readonly Word[]): readonly Word[] => {
  const [said = ''] = NO_RUSH.exec(textOf(sentence)) ?? [];
  return sentence.slice(said.split(' ').filter(Boolean).length);
};
const NO_RUSH =
  /^(?:there'?s |i'?m |im |انا )?(?:no (?:rush|hurry)|not in a (?:rush|hurry)|(?:مش|مو|ماني) مستعجله?)(?: (?:at all|خالص|ابدا))?(?:[،,.]*$|[،,]? (?:but|and|بس|لكن)(?= ))/u;
const NOT_MEANT =
  /^(?:no,? )?(?:i (?:don'?t|didn'?t|do not|did not|'?m not) (?:mean|talking about)|(?:مش|مو|مب|ما) (?:كان )?(?:قصدي|[اب]?قصد|بتكلم عن|اتكلم عن))(?!\p{L})/u;

const isPlainDanger = (text: string): boolean => tellsOfEmergency(text) || needsHelpNow(text);
/**
 * "Thinking about jumping off the balcony": where a danger is heard, words are left out only if nothing but plain wishes
 * remains.
 */
const mayHideDanger = (folded: string, rest: readonly string[]): boolean =>
  (dangersIn(folded).size > 0 || emergencyIn(folded) !== undefined) &&
  (isPlainDanger(seriousPartOf(folded)) ||
    !(rest.every((said) => isWish(said, PLAINLY)) && !mayBeUnwell(rest.join(', '))));

/**
 * A message without the words that only stand around its wish. Left out is what says nothing by itself, so that whatever
 * tells of a danger, a reason or a limit stays.
 */
export const withoutSaidAround = remembering((typed): string => {
  const folded = foldMessage(typed);
  if (minorIn(folded) !== undefined || withoutMockery(folded) !== folded) return typed;
  const sentences: Sentence[] = [];
  for (const sentence of sentencesOf(folded)
    .filter((each) => !isNotMeant(textOf(each)))
    .map(withoutPatience)) {
    const polite = withoutPoliteEnd(sentence);
    const rest = withoutBeginning(polite.said, sentences.at(-1)?.said.length === 0);
    sentences.push({ ...rest, isWhole: rest.isWhole && polite.isWhole });
  }
  const told: Sentence[] = [];
  for (const { said, isWhole } of sentences) {
    const count = askingAfter(said);
    const before = said.slice(0, said.length - count);
    const isOpinion = count > 0 && asksForIt(before.length > 0 ? before : (told.at(-1)?.said ?? []));
    const rest = isOpinion ? before : said;
    if (rest.length > 0) told.push({ said: rest, isWhole: isWhole && !isOpinion });
  }
  const left = withoutTold(told);
  const kept = new Set(left.flatMap(({ said }) => said.map(({ place }) => place)));
  const leftOut = folded.split(/\s+/).filter((_, place) => !kept.has(place));
  if (
    leftOut.length === 0 ||
    // "I wish I'd never been born, and give me a harder workout."
    emergencyIn(leftOut.join(' ')) !== undefined ||
    // "If I see one more tin of tuna, I'll jump": without its "if" it would be meant.
    (emergencyIn(folded) === undefined && left.some(({ said }) => emergencyIn(textOf(said)) !== undefined)) ||
    !left.some(({ said }) => isWish(textOf(said)) || asksPlainly(said))
  )
    return typed;
  if (
    mayHideDanger(
      folded,
      left.map(({ said }) => textOf(said)),
    )
  )
    return typed;
  const parts = left.map(({ said }) => ({ firstWord: said[0]?.place ?? 0, words: said.length }));
  const rest = asTyped(typed, parts)
    .map((typedPart, place) => {
      const { said = [], isWhole } = left[place] ?? {};
      const isJoined = !foldMessage(typedPart).startsWith(said[0]?.text ?? '');
      const text = isJoined ? typedPart.replace(JOINED_SO, '').replace(JOINED, '') : typedPart;
      return isWhole && /[؟?]/.test(said.at(-1)?.text ?? '') ? `${text}?` : text;
    })
    .join(', ');
  // "Done in 25 minutes": a number that has lost what it counts would be a wish.
  const isCutShort = /^\p{N}/u.test(foldMessage(rest)) && !/^\p{N}/u.test(folded);
  return isCutShort || isAskedByAll(folded, foldMessage(rest)) ? typed : rest;
});
