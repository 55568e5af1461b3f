import { statedAllergies } from '@velmo/nutrition';
import { ANY_WEEKDAY, daysIn, trainsOnTheOthers } from '../actions/weekday-requests';
import { musclesIn } from '../body-words';
import { clauseSpans } from '../clauses';
import { usualExercisesIn } from '../exercise-nicknames';
import { foldMessage } from '../fold-message';
import { wantsAnswer } from '../questions';
import { remembering } from '../remembering';
import { sessionDayIn } from '../session-day';
import { NEXT_WEEK, THIS_WEEK } from '../spans';
import { likeliestWish, rankedWishes } from '../wishes/likeliest-wish';
import { areOneWish } from './alike';
import { nearDayIn } from './day-ways';
import { ALLOWED } from './directions';
import { knownFoodsIn } from './foods';
import { keepsNamed } from './left-alone';
import { isLimit, limitsIn } from './limits';
import { HOW_LONG_FOR, PROTEIN_TO_EAT, WHY_LESS_THAN_BEFORE } from './told-and-asked';

/** A part of a folded message that speaks of one wish. */
export type Part = {
  readonly text: string;
  readonly start: number;
  readonly end: number;
  /** It begins where a sentence or a clause does. */
  readonly isClause: boolean;
  /** By words, for who wants the same part as it was typed. */
  readonly firstWord: number;
  readonly words: number;
};

const MOST_PIECES = 20;
/** Of each piece, how many wishes it may speak of. */
const MOST_LABELS = 4;
/** So many words have to speak for another wish before one begins; at a comma it is likelier. */
const COST_OF_CUT = 2.5;
const COST_OF_CLAUSE = 1.8;
const COST_OF_POINTING = 6;
const COST_OF_ASKING = 1;
const COST_OF_TURN = -0.5;
/** "And also push everything an hour later": whoever says so has another wish. */
const ADDS_ONE =
  /^[\s،,.;]*(?:(?:and|but|oh) )*(?:also(?! (?:in|on|at|for|the|my|from|to)(?!\p{L}))|plus|وكمان|و?ايضا|و?برضه|و?بعدين|وبالمره) \p{L}+ \p{L}/u;
const LONGEST_JOINER = 40;
/** "النادي زحمه ومستعجل": of few words each, and both as plain as the examples. */
const COST_OF_PLAIN = 0.5;
/** Whoever says one of these asks for something. */
export const REQUESTS = [
  'no|more|less|fewer|without|avoid|add|give|make|drop|skip|swap|cut|keep|stop|remove|bring|change|set|turn|(?<!(?:the|an?|that|this|some|tv|my) )show|remind',
  'عا[يو]زه?|محتاجه?|ا?ب[يغ]ي|بدي|ودي|اريد|ارغب|اود|ممكن|بلاش|بلا|بدون|دون|من غير|زد|شل|اضف|احذف|اجعل(?:ه|ها|هم)?|ارجع',
  '[اتن]?(?:شيل|زود|زيد|قلل|حط|ضيف|خلي|غير|بدل|وقف|لغي|رجع|نقص|كتر|كثر|خفف|فكر|ذكر|قفل|قصر|كبر|صغر|طول|وجل|نقل)(?:ي|لي|يلي|ني|يني|ها|ه|هم|نا)?',
].join('|');
export const BEGINS_ASKING = new RegExp(
  `^(?:${REQUESTS}|${[
    "move|(?:push|shift) (?:it|them|everything|all|my|the|back)|use|lose|gain|build|grow|focus|train|replace|connect|switch|i (?:want|need)|i'?d like|(?:can|could) (?:you|i|we)",
    'ركز|نفسي|خل(?:ها?)?|هات\\p{L}*|[اتن]?بطل(?:ي|لي)?|تجنب|استبعد|ارفع|اخفض|ا?جلي?|انقل\\p{L}*|قول\\p{L}*|اقترح\\p{L}*|وري\\p{L}*',
    'كل (?:يوم|تمرين|مره|حصه|جلسه)|(?:اضافه|حذف|استبدال|تقليل|تقصير) (?=\\p{L})|each|every (?:day|workout|session)',
  ].join('|')})(?!\\p{L})`,
  'u',
);
/** A piece that is surely of a wish, or surely not, outweighs its neighbours by no more than this. */
const HIGHEST_SCORE = 1;
const LOWEST_SCORE = -1;

/** "And" is joined to the next word in Arabic; of these words it is the first letter. */
const BEGINS_WITH_AND =
  '(?:(?:ربع|نصف?|[تث]لت|ثلث)(?!\\p{L})|(?:ال)?(?:حد|احد|اتنين|اثنين|تلات|ثلاث|اربع|خميس|جمعه|سبت)|احد|اجع(?!ل)\\p{L}*|اقف(?!ل)|قف(?:ها|ه|هم|ي|لي)(?!\\p{L})|اقع|قع\\p{L}*|ايد|اجد|اضح|الد|قت|زن|جب|رك(?!ز)|سط|را|لا|لد|جع|جه|حش|صل|ضع|صف|ظيف|رد|ري|يك|بعد(?:ه|ها|يه)(?!\\p{L})|(?:ش|ين|دي)(?!\\p{L}))';
/** "Tomorrow is full and Saturday I've half an hour": no next day of a list, since something is said of each. */
const DAY_OF_ITS_OWN = `(?<!${ANY_WEEKDAY.source})(?= و)(?= (?:ويوم )?(?:${ANY_WEEKDAY.source}) (?:معايا|معاي|عندي|لدي|فاضيه?|ممكن|[هب]?قدر|عا[يو]زه?|ا?ب[يغ]ي|نص|نصف|ساعه|\\p{N}+ ?دقي?ق)(?!\\p{L}))`;
/** Before these a second wish may begin, which the examples decide. */
const MAY_PART = new RegExp(
  `${DAY_OF_ITS_OWN}|(?<=(?<!\\p{L})(?:more|less|fewer) (?:\\p{L}+ )?\\p{L}+)(?= (?:more|less|fewer) )|(?<=(?<!\\p{L})(?:مش|مو|مب|ما|لا|not|don'?t) [^،,.]{3,40})(?<! [وف]?(?:مش|مو|مب|ما|لا|not|don'?t|i))(?= (?:انا )?(?:عا[يو]زه?|محتاجه?|ابي|ابغي|بدي|ودي|اريد|اود|i (?:want|need))(?!\\p{L}))|(?= (?:خليه?ا?|خلها?|make it) (?:ال)?(?:صدر|ضهر|ظهر|كتف|كتاف|اكتاف|دراع|ذراع|باي|تراي|رجل|ارجل|رجول|بطن|chest|back|legs|arms|shoulders|abs|glutes)(?!\\p{L}))|(?= (?:and|but|so(?! (?:many|much) )|then|also|because|bec|cuz|plus|n|&|\\+|w|wa|bas|without|that'?s (?:way |far |so )?too(?= (?:much|heavy|many|long|hard))|with(?= no )|بدون|دون|بلاش|من غير|وان|عشان|علشان|لان|لاني|بس(?! و(?!ش |ين |دي ))|لكن|ثم|و|وكم|وهل|وفي|وما|ومش|ومو|وخل|وزد|وحط|وشل|وكل(?= (?:تمرين|مره|حصه|جلسه))|ومن(?= غير)|و(?!${BEGINS_WITH_AND})\\p{L}{3,}|ولا(?= (?:ت\\p{L}{2}|ا?ريد|ابي|ابغي|بدي|عا[يو]ز|ا?حب|بحب|اقدر|استطيع|يوجد))|فانا|فعايز|فمعايا|فلا|فبلاش|فمش|فما|فلازم|ف(?:خلي|قلل|شيل|زود|خفف|غير|بدل|وقف|قصر|حط)\\p{L}*)(?!\\p{L}))`,
  'u',
);
/**
 * Who types without commas begins the next wish, or the next complaint, with one of these words: "شيل البربي خلي الراحه دقيقتين".
 * What stands before it has to be more than a word that needs it, as "ممكن تزود" does.
 */
const NEEDS_MORE =
  "(?:[وف]?(?:مش|مو|مب|ما|لا|ولا|عا[يو]زه?|محتاجه?|حابه?|ا?ب[يغ][يا]?|بدي|ودي|نفسي|اريد|اود|ارغب|ممكن|لازم|ينفع|يا ?ريت|ان|اني|انك|اللي|لو|لما|كل|انا|في|من|علي|لل?|عن|بس|هو|هل|ليه|ايه|ازاي|كيف|كنت|بقيت|وقت|يوم|قد|غير|زي)|i|to|and|or|not|don'?t|you|can|please|pls|the|a|my|of|for|is|just|only|really|also|if|when|what|that|(?:w|c|sh)ould(?:n'?t)?|wo?n'?t|will|does(?:n'?t)?|didn'?t|can'?t|wanna|want|need|(?<!to )do|did)";
const BEGINS_ANEW = [
  '(?:عا[يو]زه?|محتاجه?|ا?ب[يغ]ي|بدي|ودي|نفسي|اريد|اود|ممكن|بلاش|بدون|من غير|ضيف|زد|شل|اضف|احذف|اجعل|خل(?:ي|يني|يلي|يها|يه|ها|ه)?)',
  // "شيل الرجل لا تشيل السمانه"
  '(?:لا|ما) ت(?:شيل|لمس)',
  // "All day long" asks for no longer day.
  '(?!طول (?:ال)?(?:يوم|وقت|ليل|نهار|اسبوع|شهر|عمر))(?:شيل|زود|زيد|قلل|حط|ضيف|غير|بدل|وقف|الغي|رجع|نقص|كتر|كثر|خفف|فكر|ذكر|صحي|اقفل|قصر|كبر|صغر|طول|قسم)(?:ي|لي|يلي|ني|يني|ها|ه|هم|نا)?',
  '(?:معايا|عندي|معنديش|مفيش|ما عندي|مش (?:قادره?|عا[يو]زه?|طايقه?|بحب)|مبحبش|ما ?(?:ابي|احب|اقدر|بدي)|لا (?:اريد|احب|استطيع)|زهقت|مليت|طفشت|تعبانه?|منمتش|ما نمت|(?:ال)?(?:جيم|نادي) (?:زحمه|مقفول|مفيهوش|ما فيه))',
  // "No squats today my legs are cooked."
  '(?:رجل|رجول|ضهر|ظهر|كتف|كتاف|دراع|ايد|صدر|بطن|ركب|فخاد)(?:ي|ت?ي|اتي) (?:لسه )?(?:متكسر|مكسر|مشدود|شادد|تعبان|واجع|مدشدش|مهدود|[اب]ي?ت?وجع)\\p{L}*',
  "my (?:legs?|back|arms?|shoulders?|chest|quads|knees?) (?:is|are|feels?|'?re) (?:\\p{L}+ )?(?:sore|tired|dead|cooked|wrecked|fried|tight|stiff|smashed)",
  "(?:i (?:want|need|hate|have|can'?t|don'?t|only)|i'?m|remove|add|swap|stop|skip|remind|make|give|turn|3aye?z\\p{L}*)",
].join('|');
/** "ما عندي اليوم غير ٢٥ دقيقة": there "غير" changes nothing. */
const NOTHING_HERE =
  '(?<!\\p{L})و?(?:م(?:ا ?)?[ء-ي]{2,}ش|مافي|مش (?:معايا|عندي|فاضي\\p{L}*|[هب]?قدر|[هب]?عرف|عا[يو]زه?|بحب|با?كل|حابه?|بعمل|بلعب)|بلاش|(?:ما|لا) (?:\\p{L}*عندي|معي|معاي|لدي|في|فيه|يوجد|املك))';
/** "بدل السكوات" asks for another squat where it begins, but is "instead of squats" where it ends what was wished for. */
const INSTEAD_OF = 'بدل (?:(?:ال)?\\p{L}+(?: \\p{L}+)?$|\\p{N})';
/** "كام بروتين محتاجه", "how much protein I need" ask one thing. */
const AMOUNT_ASKED = '(?<!\\p{L})(?:كام|كم|انهي|ايش|(?:قد|اد) ايه|how (?:much|many)|which|what) \\p{L}+';
/** "Does muscle make you heavier?" asks for nothing to be made. */
const MAKES_IT = 'does|do|will|would|(?:can|could)(?! you)';
const GOES_ON_ANEW = new RegExp(
  `(?<=\\S+ \\S+)(?<!${AMOUNT_ASKED})(?<!^(?:${MAKES_IT}) [^،,.]*(?= make ))(?<!(?<!\\p{L})${NEEDS_MORE})(?! غير(?<=${NOTHING_HERE} [^،,.]*غير))(?! غير (?:متتالي|متتابع|متواصل|متلاصق))(?= (?:${BEGINS_ANEW})(?!\\p{L}))(?! ${INSTEAD_OF})`,
  'u',
);
const JOINERS = new RegExp(
  `^[وف](?=(?:لا|بلاش|انا) |(?:خلي|قلل|شيل|زود|خفف|غير|بدل|وقف|قصر|حط)\\p{L}*)|^(?:(?:and|but|so|then|also|plus|with(?= no )|w|wa|و|بس|لكن|ثم|و?كمان|و?بعدين|و?ايضا|و?بعد(?= (?:ا?ب[يغ][يا]?|ودي|بدي|عا[يو]زه?|خل\\p{L}*) )) )+|^و(?=(?:ما|مش|مو|من|خل|زد|حط|شل|كل|كم|هل) )|^و(?!${BEGINS_WITH_AND})(?=\\p{L}{3})|(?: (?:and|also|but|then|w|و|وكمان|كمان|وبعدين))+$`,
  'gu',
);

/** "Half an hour today, an hour tomorrow": each time has a wish of its own. */
function areOfTwoTimes(before: string, said: string): boolean {
  const [time, another] = [before, said].map(timeIn);
  if (time === undefined || another === undefined || time === another) return false;
  const wishes = [before, said].map((text) => likeliestWish(text));
  const isFree = wishes.some(({ wish }) => wish === 'dayoff');
  // "Half an hour from Monday to Thursday, longer on Saturday" tells how long all are.
  if (Math.min(time, another) >= BY_ITS_NAME && !isFree) return false;
  return (
    wishes.every(({ wish, score }) => score >= LEAST_TIMED && OF_TRAINING_THEN.test(wish)) &&
    wishes.some(({ wish }) => wish !== 'dayoff')
  );
}
/** In how many days the time comes that a text names first. */
const timeIn = (text: string): number | undefined =>
  nearDayIn(text) ??
  (NEXT_WEEK.test(text)
    ? 7
    : REST_OF_WEEK.test(text)
      ? 1
      : THIS_WEEK.test(text)
        ? 0
        : ANY_WEEKDAY.test(text)
          ? BY_ITS_NAME + (daysIn(text)[0] ?? 0) / 10
          : undefined);
/** Nearer days are called today and tomorrow. Of two that are called by their names the second comes later. */
const BY_ITS_NAME = 2;
const REST_OF_WEEK = /rest of the week(?!end)|باقي (?:ال)?اسبوع/;
const LEAST_TIMED = -0.6;
/** How training shall be at some time; free days can be wished for long before. */
const OF_TRAINING_THEN =
  /^(?:dayoff|minutes|hurry|moretime|length|long|longer|tired|energetic|muscletoday|nomuscletoday|lighterweek|hard|allhard|easy|alleasy|lightload|heavyload|asbefore)$/;

/**
 * The parts of a message that are for a later time than the others: "an hour tomorrow" beside "half an hour today". One
 * workout can be changed ahead, today's or tomorrow's, so whoever is free today may say how tomorrow shall be.
 */
export const laterIn = remembering((text): readonly string[] => {
  const all = partsOf(text);
  if (all.length < 2) return [];
  const parts = all.map((part) => ({
    part,
    text: part.text,
    time: timeIn(part.text) ?? 0,
    isFree: likeliestWish(part.text).wish === 'dayoff',
  }));
  const isBefore = (one: (typeof parts)[number], other: (typeof parts)[number]) =>
    (one.time < other.time || (one.time > BY_ITS_NAME && all.indexOf(one.part) < all.indexOf(other.part))) &&
    areOfTwoTimes(one.text, other.text) &&
    !(one.isFree && other.time === 1);
  return parts.flatMap((part, place) =>
    place > 0 && !part.isFree && parts.some((other) => isBefore(other, part)) ? [part.text] : [],
  );
});

const TAKES =
  /^(?:no|less|fewer|drop|skip|cut|stop|remove|without|lose|[اتن]?(?:شيل|قلل|بطل|وقف|نقص|خفف|صغر|لغي)(?:ي|لي|يلي)?|شل|احذف|بلاش)(?!\p{L})/u;
const GIVES =
  /^(?:more|add|give|put|[اتن]?(?:زود|زيد|ضيف|حط|كتر|كثر|كبر)(?:ي|لي|يلي)?|زد|اضف|هات\p{L}*)(?!\p{L})/u;
/** "No legs this week, but don't take out the calves." */
const keepsOneOf = (before: string, said: string): boolean => TAKES.test(before) && keepsNamed(said);
/** "Drop the deadlifts and add pull-ups": whoever takes and gives wishes for two things. */
const isTurn = (before: string, said: string): boolean =>
  (TAKES.test(before) && GIVES.test(said)) ||
  (GIVES.test(before) && TAKES.test(said)) ||
  keepsOneOf(before, said) ||
  (STOPS.test(before) && WANTS.test(said)) ||
  (WANTS_NOT.test(before) && (WANTS.test(said) || JUST.test(said)) && sessionDayIn(before) === null);
/** "Stop making me lose weight, I want to gain." */
const STOPS = /^(?:stop|quit|بطل|وقف|كفايه|خلاص)\p{L}* \S+ \S/u;
/** "مش عايز رجل وعايز صدر" */
const WANTS_NOT =
  /^(?:مش|مو|مب|ما|لا|i (?:don'?t|do not)) (?:عا[يو]زه?|محتاجه?|ا?ب[يغ][يا]?|بدي|ودي|ا?ريد|want|need)(?!\p{L})/u;
/** "I don't want a shorter workout, just fewer exercises." */
const JUST = /^(?:just|only|فقط) (?:more|less|fewer|اقل|اك[تث]ر) \p{L}/u;
const WANTS = /^(?:عا[يو]زه?|محتاجه?|ا?ب[يغ][يا]?|بدي|ودي|ا?ريد|i (?:want|need))(?!\p{L})/u;

const isPlain = (said: string): boolean => {
  const { wish, score } = likeliestWish(said);
  return score >= AS_EXAMPLES && !wish.startsWith('talk:') && !IS_MANNER.test(said);
};
const AS_EXAMPLES = 0.3;
/** "Make dinners cheaper and quicker." */
const IS_MANNER = /^(?:\p{L}+er|ا\p{L}{3})$/u;

/** "I want a dinner", and then "without carbs". */
const ENDS_IN_MEAL =
  /(?<!\p{L})(?:lunch|dinner|breakfast|snack|meals?|food|اكل|طعام|(?:غدا|عشا|فطار|فطور|غداء|عشاء|سناك|وجبه)(?: \p{L}+)?)$/u;
const SAYS_WITHOUT = /^(?:without|with no|no|من غير|بدون|دون|بلا) /u;

/** It belongs to what stands before it. */
export const SAYS_HOW = /^(?:without|no(?= (?:cooking|prep))|من غير|بدون|دون|بلا)(?!\p{L})/u;

type Piece = { readonly text: string; readonly start: number; readonly isClause: boolean };

/** One way to tell the wishes of a message apart: which one the last piece speaks of, and where each begins. */
type Way = { readonly worth: number; readonly wish: string; readonly starts: readonly number[] };

/** The pieces of a message, joined where they speak of one wish: the way in which all words fit their wishes best. */
export const partsOf = remembering((text): readonly Part[] => {
  const pieces = allPieces(text);
  const [first, ...others] = pieces.length > MOST_PIECES ? [] : pieces;
  // "What is the difference between full body and push, pull, legs?"
  const isOneQuestion =
    ASKS_IN_ONE_BREATH.test(text) ||
    COMPARES.test(text) ||
    (SUITS_ME.test(text) && wantsAnswer(text)) ||
    HOW_LONG_FOR.test(text) ||
    PROTEIN_TO_EAT.test(text) ||
    WHY_LESS_THAN_BEFORE.test(text);
  if (!first || others.length === 0 || isOneQuestion) return [partAt(text, 0, text.length)];
  const named = [text, ...pieces.map((piece) => piece.text)].flatMap((each) =>
    rankedWishes(each)
      .slice(0, MOST_LABELS)
      .map(({ wish }) => wish),
  );
  const wishes = [...new Set(named)];
  const alike = wishes.map((wish) => new Set(wishes.filter((other) => areOneWish(wish, other))));
  let ways = wishes.map(
    (wish, place): Way => ({ worth: fitOf(first.text, alike[place]), wish, starts: [0] }),
  );
  for (const [place, { text: said, start, isClause }] of others.entries()) {
    const cost =
      (isUnfinished(pieces[place]?.text ?? '') && !isSwapToday(pieces[place]?.text ?? '', said)) ||
      (TRADES_DAY.test(pieces[place]?.text ?? '') && BEGINS_WITH_DAY.test(said)) ||
      (ENDS_IN_MEAL.test(pieces[place]?.text ?? '') && SAYS_WITHOUT.test(said)) ||
      (MAKES_IT_SO_LONG.test(said) && likeliestWish(pieces[place]?.text ?? '').wish === 'restlength') ||
      (pointsBack(said) &&
        !keepsOneOf(pieces[place]?.text ?? '', said) &&
        !speaksForItself(said) &&
        !staysBesideAim(pieces[place]?.text ?? '', said))
        ? COST_OF_POINTING
        : isTurn(pieces[place]?.text ?? '', said) || ADDS_ONE.test(text.slice(start, start + LONGEST_JOINER))
          ? COST_OF_TURN
          : BEGINS_ASKING.test(said)
            ? COST_OF_ASKING
            : isPlain(pieces[place]?.text ?? '') && isPlain(said)
              ? COST_OF_PLAIN
              : isClause
                ? COST_OF_CLAUSE
                : COST_OF_CUT;
    const change = best(ways);
    const timed = pieces.slice(0, place + 1).findLast((piece) => timeIn(piece.text) !== undefined);
    const isOfOtherTime =
      timed !== undefined &&
      cost !== COST_OF_POINTING &&
      !PUTS_IT_ON.test(said) &&
      areOfTwoTimes(text.slice(timed.start, start), said);
    ways = wishes.map((wish, which) => {
      const fit = fitOf(said, alike[which]);
      const goesOn = best(ways.filter((way) => alike[which]?.has(way.wish)));
      return !isOfOtherTime && goesOn.worth >= change.worth - cost
        ? { worth: goesOn.worth + fit, wish, starts: goesOn.starts }
        : { worth: change.worth + fit - cost, wish, starts: [...change.starts, start] };
    });
  }
  const { starts } = best(ways);
  return starts.map((start, place) => partAt(text, start, starts[place + 1] ?? text.length));
});

/** "بدل السكوات ومعايا ٣٠ دقيقة": how the day is comes in no place of the squats. */
const isSwapToday = (before: string, said: string): boolean =>
  SWAP.test(before) && usualExercisesIn(before).length > 0 && OF_ONE_DAY.test(likeliestWish(said).wish);
const SWAP = /^بدل /;
/** How somebody is today, and how long they have. */
export const OF_ONE_DAY = /^(?:minutes|hurry|tired|sleepless|sore|crowded)(?!\w)/;

/** "Swap Thursday and Friday." */
const TRADES_DAY = new RegExp(
  `(?<!\\p{L})(?:swap|switch|exchange|trade)(?: \\S+){0,2} (?:${ANY_WEEKDAY.source})$`,
  'u',
);
const BEGINS_WITH_DAY = new RegExp(`^(?:${ANY_WEEKDAY.source})`, 'u');

/** "How many calories in a falafel sandwich without fries?", "how often do I train if I want muscle?" */
const ASKS_IN_ONE_BREATH =
  /^(?:(?:[ان]\p{L}{2,}|طب|هو) )?(?:how (?:many|much|long|often)|كم|كام|قد ايه|قديش|شحال|شكد)(?!\p{L})(?! (?:\S+ ){0,6}(?:and|و)(?:can|make|add|give|swap|خلي|شيل|زود|غير|بدل|حط|ضيف))[^،,.;!؟?\n]* (?:و?(?:بدون|من غير|بلا|اذا|لو|بين|عشان|علشان)|without|if|between)(?!\p{L})[^،,.;!؟?\n]+[؟?. ]*$/u;

/** "What's the difference between big lifts and small ones?" */
const COMPARES = /(?:difference between|(?:ال)?فرق (?:(?:ايه|ايش|شو|وش|هو) )?بين)[^،,.;!؟?\n]+[؟?. ]*$/u;

/** "I'm a woman, is this for me?" asks nothing without the first half. */
export const SUITS_ME =
  /(?<!\p{L})(?:for me|suits? me|مناسب\p{L}* لي\p{L}?|[يت]ناسبني|[يت]نفعني)(?= *(?:$|[؟?]))/u;

/** As finely as it may come apart. */
export const piecesIn = remembering((text): readonly Part[] =>
  allPieces(text).map(({ start }, place, { [place + 1]: next }) =>
    partAt(text, start, next?.start ?? text.length),
  ),
);

/** "بدل البنش عايز متوازي", "why is there no bench today": what begins so needs what comes next. */
export const isUnfinished = (text: string): boolean =>
  (ONLY_NOT.test(text) && usualExercisesIn(text).length > 0) ||
  (INSTEAD_FIRST.test(text) && !SWAPS_FOR.test(text)) ||
  ONLY_ASKS_WHY.test(text) ||
  ANY_PLAN.test(text) ||
  MAY_I_TRAIN.test(text) ||
  ONLY_DAY.test(text);
/** "Not squats but leg press." */
const ONLY_NOT = /^(?:not|(?:مش|مو|مب)(?! (?:عا[يو]ز|محتاج|حاب|لازم))) \S+(?: \S+)?$/u;
/** "Can I train with a cold?" */
const MAY_I_TRAIN =
  /^(?:(?:هل|هو) )?(?:can i|should i|may i|is it (?:ok|okay|safe|fine) to|(?:يمكنني|ينفع|ممكن|اقدر|عادي|يصير|استطيع)(?: ان)?) (?:still )?(?:train|work ?out|lift|exercise|(?:ال)?[اأ]?(?:تمرن|تدرب|تمرين|العب|لعب))$/u;
/** "I want a program without running." */
const ANY_PLAN =
  /^(?:(?:i (?:want|need)|give me|عا[يو]زه?|محتاجه?|ا?ب[يغ]ي|بدي|ودي|اريد) )(?:an? )?(?:program(?:me)?|plan|برنامج|نظام|جدول|خطه)$/u;
const INSTEAD_FIRST =
  /^(?:instead of|rather than|in place of|بدل|بدال|بدلا من|مكان|عوضا عن) (?:\p{L}+ ?){1,4}$/u;
/** "بدل السكوات بالليج برس" names both. */
const SWAPS_FOR = /^(?:بدل|بدال) \p{L}+ ب(?:ال)?\p{L}{2,}/u;
const ONLY_ASKS_WHY =
  /^(?:why|how come|ليه|ليش|لماذا|علاش)(?: (?:today|tomorrow|is|are|do|does|النهارده|اليوم|بكره|انا|هو))*$/u;

/** "Make it easier, and take the jumps out of it." */
function speaksForItself(text: string): boolean {
  const { score, lead } = likeliestWish(text);
  return (
    countOf(text) > 2 &&
    score >= 0 &&
    lead >= 0.5 &&
    POINTS_BACK.test(text) &&
    !IN_ITS_PLACE.test(text) &&
    !PUTS_IT_ON.test(text) &&
    !TAKES_IT.test(text)
  );
}
/** "شيلهولي من الاكل" names nothing but where it is. */
const TAKES_IT = /^(?:شيل|بدل|غير|رجع|زود|قلل|وقف)(?:هول|هال|هم?ل)(?:ي|نا)(?!\p{L})/u;

/** "I want to lose weight, but don't take out the bread": nothing was to go. */
const staysBesideAim = (before: string, said: string): boolean =>
  likeliestWish(said).wish === 'talk:keep' && OF_AN_AIM.test(likeliestWish(before).wish);
const OF_AN_AIM = /^(?:lose|gain|maintain|size|strength|endurance)$/;

/** "I fast on Mondays, so no gym that day." */
const ON_THOSE_DAYS =
  /(?<!\p{L})(?:(?:that|the same) day|those days|(?:في|ف) (?:ال)?(?:ايام|يومين|يوم) (?:دي|دول|ده|دا|هذي|هذه)|فيهم)[\s.!]*$/u;

/** "My legs got too big, ease off them." */
export const pointsBack = remembering(
  (text): boolean =>
    !PUTS_IN_CARDIO.test(text) &&
    (ASKS_OF_THE_REST.test(text) ||
      ONLY_SO.test(text) ||
      ONE_OF_THEM.test(text) ||
      ONLY_DAY.test(text) ||
      (IN_ITS_PLACE.test(text) && !namesWhatItReplaces(text)) ||
      BEFORE_IT.test(text) ||
      NOT_EVEN_ONE.test(text) ||
      leavesIt(text) ||
      isLimit(text) ||
      onlyAllows(text) ||
      IN_OTHER_WORDS.test(text) ||
      NOT_ALWAYS.test(text) ||
      MAKES_IT_SO_OFTEN.test(text) ||
      PUTS_IT_ON.test(text) ||
      ON_THOSE_DAYS.test(text) ||
      MAKES_IT_SO_MANY.test(text) ||
      ONLY_REMINDS.test(text) ||
      // "I fast on Mondays, train me on the other days."
      (trainsOnTheOthers(text) && !ANY_WEEKDAY.test(text)) ||
      (OF_IT.test(text) && !wantsAnswer(text)) ||
      countsFor(text) ||
      (countOf(text.replace(FROM_THE_PLAN, '')) <= LONGEST_POINTING &&
        ((POINTS_BACK.test(text) && !OWN_TOPIC.test(text)) || ONLY_COUNTS.test(text)))),
);
/** "Make it shorter, like half an hour." */
const IN_OTHER_WORDS =
  /^(?:like|say|maybe|about|around|something like|يعني|زي|حوالي|تقريبا|مثلا) (?:\p{L}+ )?(?:\p{N}+|half|an?|نص|نصف|ساعه|ربع)(?: \p{L}+){0,3}$/u;
/** "Potatoes for the rice, but not every day." */
const NOT_ALWAYS =
  /^(?:not|but not|مش|مو|مب|وليس|لا) (?:every ?(?:day|time|week|meal|workout|session)|always|all the time|daily|كل (?:يوم|مره|اسبوع|وجبه|تمرين)|دايما|يوميا|علي طول)$/u;
/** "Cardio twice a week, no more than half an hour." */
const AT_MOST =
  /^(?:(?:and|but|بس|و) )?(?:(?:not|no) (?:more|longer) than|at most|max(?:imum)?|مش اك[تث]ر من|بالكتير|[ملا]ا? يزيد عن) ?(?:\S+ ?){1,4}$/u;
const CARDIO = /cardio|كارديو/;
/** "Too much cardio, make it once a week." */
const MAKES_IT_SO_OFTEN =
  /^(?:make (?:it|them)|خليه?ا?|اجعله?ا?|خله) (?:once|twice|\p{N}+ times|مره|مرتين|\p{N}+ مرات)(?!\p{L})/u;
/** "The rests are endless, make them one minute": workouts have a length too. */
const MAKES_IT_SO_LONG =
  /^(?:(?:make|cut|set|keep|bring) (?:it|them)(?: (?:down|up))?(?: to)?|[وف]?(?:خليه[ام]?|خليهم|خلها|خله|اجعله?ا?)) (?:(?:\p{N}+|an?|one|two|half an?|نص) )?(?:min(?:ute)?s?|sec(?:ond)?s?|دقيقه|دقيقتين|دقايق|ثانيه|ثواني)(?: and a half| ونصف?| بس| فقط)*$/u;
/** "I train at six, remind me." */
const ONLY_REMINDS =
  /^(?:please )?(?:remind me|[اتن]?(?:فكر|ذكر|نبه)ي?ني)(?: (?:please|then|about it|بيه|بيها|لو سمحت))?$/u;
/** "Fewer sets, make it 3 instead of 4", "too many exercises, give me 4". */
const MAKES_IT_SO_MANY =
  /^(?:give me|make (?:it|them)|i want|خليه[ام]?|خليهم|[ادع]{1,3}طيني|[اد]{1,2}ديني|هات|عا[يو]زه?|عا[يو]زهم|يكفوا|كفايه) (?:only |just )?\p{N}+(?: (?:only|just|please|max|is enough|بس|فقط|كفايه))*$|^(?:(?:make (?:it|them|that)|just|خليه[ام]?|خليهم|خلها|اجعلها) )?\p{N}+ (?:instead of|rather than|not|بدل|بدال|مش|مو) (?:ال)?\p{N}+$/u;
/** "Can't come tomorrow, make it Friday." */
const PUTS_IT_ON = new RegExp(
  `^(?:(?:make|move|put|do) (?:it|that) (?:on |to )?|[اتن]?(?:خلي|حط|نقل)(?:ه|ها) (?:يوم |ل(?=ل))?)(?:${ANY_WEEKDAY.source}|today|tonight|النهارده|اليوم)(?: (?:instead|بداله|بدالها|مكانه|مكانها))?$`,
  'u',
);
/** "Add a day, only cardio on it." */
const OF_IT =
  /^(?:(?!make|put|take|add|remove|keep|خلي|حط|شيل|ضيف)\p{L}+ ){1,4}(?:(?:on|in|for|with) (?:it|them|that day)|فيه|فيها|فيهم|معاه|معاها)$/u;
/** "No tuna, other fish is fine": beside what goes out. */
const onlyAllows = (text: string): boolean =>
  ONLY_ALLOWS.test(text) ||
  (IS_FINE.test(text) && usualExercisesIn(text).length + knownFoodsIn(text).length > 0);
const ONLY_ALLOWS = new RegExp(`^(?:(?:but|بس|لكن|باقي|بقي|the rest of|other) )*(?:${ALLOWED.source})$`, 'u');
export const IS_FINE =
  /^(?:[\p{L}']+ ){1,4}(?:(?:is|are) )?(?:fine|ok|okay|allowed|عادي|تمام|ماشي|اوكي|مقبوله?|مسموحه?)$/u;
/** "Two minutes for the big lifts, one for isolation." */
function countsFor(text: string): boolean {
  const [limit] = limitsIn(text);
  return limit !== undefined && ONLY_TIME.test(text.replace(limit.text, '').trim());
}
const ONLY_TIME =
  /^(?:\p{N}+ ?|an? |one |two )?(?:min(?:ute)?s?|sec(?:ond)?s?|دقيقه|دقيقتين|دقايق|ثانيه|ثواني)$/u;
/** "سيب بتاعة التمرين": of what, stands before it. */
const ONE_OF_THEM =
  /^(?:سيب|خلي|خل|اترك|شيل|اقفل|وقف|شغل|بلاش|عا[يو]زه?|غير)\p{L}* (?:ال)?(?:بتاع|بتوع|تبع|حق)\p{L}* |^(?:keep|leave|stop|drop) (?:only |just )?(?:the )?\p{L}+ (?:ones?|reminders?|notifications?|alerts?)$|^(?:سيب|خلي|خل|اترك)\p{L}* (?:ال)?(?:تذكير|تنبيه|اشعار|رسا[ءي]ل)\p{L}* (?!ا?(?:قل|خف|هد[اي]|كتر|كثر)(?!\p{L}))(?:ال)?\p{L}+$/u;
/** "Stop the water reminders but keep the workout ones": nothing is to be done to them. */
export const keepsOthers = (text: string): boolean => ONE_OF_THEM.test(text) && KEEPS.test(text);
const KEEPS = /^(?:سيب|خلي|خل|اترك|keep|leave)/;
/** "Cheap and quick meals", "اكل رخيص وسريع". */
const ONLY_SO =
  /^(?:سريعه?|رخيصه?|خفيفه?|سهله?|صحيه?|بسيطه?|مشبعه?|لذيذه?|خفيفا|سريعا|quick|cheap|light|easy|healthy|simple|fast|filling|tasty)$/;
/** "The bench is taken, give me something in its place", but not "put the plank in its place". */
const namesWhatItReplaces = (text: string): boolean =>
  !GIVES.test(text) && usualExercisesIn(text.replace(FROM_ITS_PLACE, '')).length > 0;
/** "No more abs, put cardio in their place": cardio is set by itself. */
const PUTS_IN_CARDIO = new RegExp(`${GIVES.source}[^\\n]*(?:cardio|كارديو)`, 'u');
const FROM_ITS_PLACE = /(?<!\p{L})(?:instead|(?:بدال|مكان)(?:ه|ها|هم)).*$/u;
/** "الاشعارات كتير وقفها" names first what is to stop. */
const OWN_TOPIC = /^ال(?!يوم|نهارده|ان |حين|غي)\p{L}{3,} /u;
/** Whether it names by a pronoun what another part may speak of. */
export const refersBack = (text: string): boolean => pointsBack(text) || POINTS_BACK.test(text);
/** "Take it out of my meal plan", "حطها في الجدول". */
const FROM_THE_PLAN =
  / (?:(?:out of|from|into?) (?:my|the) (?:\p{L}+ )?(?:plan|diet|meals|food|program|workouts?|schedule)|(?:من|في|ل) (?:ال)?(?:خط|اكل|وجب|نظام|برنامج|تمرين|تمارين|جدول)\p{L}*(?: (?:ال)?غذاي\p{L}*)?)(?!\p{L})/u;
/** "My bench is stuck, what now?" asks one thing. */
const ASKS_OF_THE_REST = new RegExp(
  `^[\\s،,.!]*(?:${[
    '(?:tell|show) me how (?:to do )?(?:it|them|the new one)(?: is done)?',
    'what (?:will|would|can) you (?:change|swap|do)(?: (?:for me|then|about it))?',
    '(?:(?:ايه|وش|شو|ايش|ماذا) )?[هس]?ا?[تي]غير(?:ل[يك])?(?: لي)?(?: (?:ايه|وش|شو|ايش))?',
    "(?:so )?(?:what (?:now|next|(?:should|do|can) i do)|where do i (?:start|begin)|any (?:tips|advice|ideas?)|why|is (?:that|this|it) (?:ok|okay|normal|bad|fine|worth it)|(?:(?:is (?:that|this|it) )?a )?(?:good|bad|smart) idea|yes or no|what'?s (?:wrong|the solution))",
    '(?:so )?(?:did i|have i) (?:just )?(?:ruin|mess|spoil|blow|wast)\\p{L}*(?: up)?(?: \\p{L}+){0,3}',
    '(?:كده|كدا|هيك|يعني) (?:انا )?(?:بوظت|خربت|ضيعت|ضاع|باظ|خرب|راح)\\p{L}*(?: \\p{L}+){0,2}',
    '(?:طب |و)?(?:(?:المفروض )?(?:ا?عمل|ا?سوي|افعل) (?:ايه|eh|ايش|شو)|(?:ايش|وش|شو|ماذا|ما) (?:ا?سوي|ا?عمل|افعل|العمل|الحل)|(?:ايه|وش|شو|ما) (?:هو )?الحل|ابدا (?:منين|بايه|من وين|من اين)|ليه|لماذا|ليش|(?:هو )?(?:ده |دا |هذا |هل هذا |هل هي |دي )?(?:عادي|طبيعي|صح|غلط|فكره (?:كويسه|حلوه|جيده|زينه))(?: ولا لا)?)',
  ].join('|')})[\\s؟?!.]*$`,
  'u',
);

/** "Football is on Monday and Wednesday." */
const ONLY_DAY = new RegExp(`^(?:يوم )?(?:${ANY_WEEKDAY.source})$`, 'u');
/** "Lunges out, put in leg press instead." */
const IN_ITS_PLACE =
  /(?<!\p{L})(?:instead(?! of)|alternatives?(?! (?:for|to|of)(?!\p{L}))|(?:بدال|مكان|بديل)(?:ه|ها|هم))(?!\p{L})/u;
/** "I train at six, remind me half an hour before." */
const BEFORE_IT = /(?<!\p{L})قبل(?:ها|ه|يها)(?!\p{L})|(?<!\p{L})before(?: (?:it|that))? *$/u;
/** "Too many exercises, 4 is plenty", "3 days, not 4". */
const ONLY_COUNTS =
  /^(?:not|مش|مو|make it|خليهم|خليها|بس)? ?\p{N}+(?: (?:is|are) (?:plenty|enough|fine|ok)| (?:كفايه|يكفي|تكفي|بس))?$/u;
/** "I want to do pull-ups, but can't do a single one." */
const NOT_EVEN_ONE =
  /(?:can'?t|cannot) (?:do|manage) one(?: yet)?$|(?<!\p{L})(?:single|even|any) (?:one|of them)(?!\p{L})|(?<!\p{L})ولا واحده?(?!\p{L})/u;
/** "My shoulder hurts, leave it out for two weeks": of what, stands before it. */
export const leavesIt = (text: string): boolean => LEAVES_IT.test(text);
const LEAVES_IT =
  /^(?:(?:please|just|so|and) )*(?:leave (?:it|them) (?:out|alone)|(?:rest|spare) (?:it|them))(?!\p{L})|^[وف]?(?:سيب|اترك|ريح)ي?(?:ه|ها|هم)(?!\p{L})/u;

const LONGEST_POINTING = 3;
const POINTS_BACK =
  /(?<!\p{L})(?:it|them|those)(?!\p{L})|(?<!\p{L})(?:بداله|بدالها|مكانه|مكانها|عليه|عليها|عليهم|منه|منها|فيها|غيرها|غيره|غيرهم|(?:[انت]?(?:شيل|زل|احذف|حذف|استبدل|قلل|زود|زيد|نقص|قصر|طول|صغر|كبر|خفف|بدل|غير|رجع|نزل|وقف|لغي|حط|ضيف|ضم|دخل))(?:ي|لي|يلي|و)?(?:ه|ها|هم)|(?:خفف|شيل|قلل|زود|غير|رجع|وقف)و|(?:شيل|بدل|غير|رجع|زود|قلل|حط|ضيف|وقف)(?:هول|هال|هم?ل)(?:ي|نا))(?!\p{L})/u;

const best = (ways: readonly Way[]): Way => ways.reduce((a, b) => (b.worth > a.worth ? b : a));

/** How well a piece fits one of some wishes that are alike; longer ones tell more. */
function fitOf(piece: string, wishes: ReadonlySet<string> | undefined): number {
  const score = rankedWishes(piece).find(({ wish }) => wishes?.has(wish))?.score ?? LOWEST_SCORE;
  return countOf(piece) * Math.max(LOWEST_SCORE, Math.min(HIGHEST_SCORE, score));
}

/** "Back and biceps today": the next of a list is no wish of its own. */
function allPieces(text: string): readonly Piece[] {
  const pieces = clauseSpans(text).flatMap(piecesOf);
  if (pieces.length > MOST_PIECES) return pieces;
  const all: Piece[] = [];
  for (const piece of pieces) {
    const last = all.at(-1);
    const isBound = last !== undefined && CARDIO.test(last.text) && AT_MOST.test(piece.text);
    const end = text.indexOf(piece.text, piece.start) + piece.text.length;
    const goesOn = () =>
      goesOnWithMuscles(last?.text ?? '', piece.text) ||
      goesOnWithExercises(last?.text ?? '', piece.text) ||
      goesOnWithAllergies(last?.text ?? '', text.slice(last?.start, end));
    if (last && (isBound || goesOn())) {
      all[all.length - 1] = { ...last, text: bare(text.slice(last.start, end)) };
    } else all.push(piece);
  }
  return all;
}

/** "Allergic to milk and eggs" names one thing after the other, and wishes for nothing else. */
function goesOnWithAllergies(before: string, whole: string): boolean {
  const told = statedAllergies(before);
  return told.named !== '' && statedAllergies(whole).rest === told.rest;
}

function goesOnWithMuscles(before: string, said: string): boolean {
  const words = said.replace(WHEN_OR_ONLY, ' ').trim().split(/\s+/);
  return (
    words.length <= MOST_IN_LIST &&
    words.every(isMuscle) &&
    isMuscle(before.split(' ').at(-1) ?? '') &&
    (sessionDayIn(before) === null || namesOnlyMuscles(before))
  );
}
/** "Bring back squats and lunges." */
const goesOnWithExercises = (before: string, said: string): boolean =>
  isExercise(said) && BEGINS_ASKING.test(before) && isExercise(before.split(' ').at(-1) ?? '');
const isExercise = (said: string): boolean =>
  said.split(' ').length <= MOST_IN_LIST && usualExercisesIn(said).length > 0 && !ONLY_NAME.test(said);
/** Whoever says more of it than its name may wish for something else. */
const ONLY_NAME = new RegExp(`(?<!\\p{L})(?:${REQUESTS}|out|off|تمام|عادي|لا)(?!\\p{L})`, 'u');

/** "Today arms and abs." */
const namesOnlyMuscles = (text: string): boolean =>
  text.replace(WHEN_OR_ONLY, ' ').trim().split(/\s+/).every(isMuscle);
const isMuscle = (word: string): boolean => word !== '' && musclesIn(word).length > 0;
const MOST_IN_LIST = 2;
const WHEN_OR_ONLY =
  /(?<!\p{L})(?:today|tonight|tomorrow|only|please|pls|(?:ال|ا)نهارد[هاي]|اليوم|بكر[ها]|باجر|غدا|بس|فقط)(?!\p{L})/gu;

function piecesOf({ text, start }: { readonly text: string; readonly start: number }): Piece[] {
  let at = start;
  return text
    .split(MAY_PART)
    .flatMap((piece) => piece.split(GOES_ON_ANEW))
    .map((piece) => {
      const from = at + piece.length - piece.trimStart().length;
      at += piece.length;
      return { text: bare(piece), start: from, isClause: from === start };
    });
}

/** Without the "and" and the commas around it. */
export const bare = (text: string): string =>
  text.replace(/^[\s،,.;]+|[\s،,.;]+$/gu, '').replace(JOINERS, '');
const countOf = (text: string): number => text.split(/\s+/).filter(Boolean).length;

/** "عايز اخس بس متشيلش العيش": what comes next is said against it. */
const BUT_THEN = / (?:بس|لكن) *$/u;

/** What stands between two places of a text. */
export const partAt = (text: string, start: number, end: number): Part => ({
  text: bare(end < text.length ? text.slice(start, end).replace(BUT_THEN, '') : text.slice(start, end)),
  start,
  end,
  isClause: start > 0 && clauseSpans(text).some((clause) => clause.start === start),
  firstWord: wordsBefore(text, start),
  words: (end < text.length ? wordsBefore(text, end) : countOf(text)) - wordsBefore(text, start),
});

/** An "and" that is joined to the next word belongs to it. */
const wordsBefore = (text: string, place: number): number =>
  countOf(text.slice(0, place)) - (/^\S{2}$/.test(text.slice(place - 1, place + 1)) ? 1 : 0);

/** The parts of a message as they were typed. */
export function asTyped(typed: string, parts: readonly Pick<Part, 'firstWord' | 'words'>[]): string[] {
  const words = typed.trim().split(/\s+/);
  const isOneByOne = words.length === countOf(foldMessage(typed));
  /** "El dawra" is one word when it is folded. */
  const before = (folded: number): number => {
    if (isOneByOne) return folded;
    let [least, most] = [0, words.length];
    while (least < most) {
      const middle = Math.ceil((least + most) / 2);
      if (countOf(foldMessage(words.slice(0, middle).join(' '))) <= folded) least = middle;
      else most = middle - 1;
    }
    return least;
  };
  return parts.map(({ firstWord, words: count }) =>
    words
      .slice(before(firstWord), before(firstWord + count))
      .join(' ')
      .replace(/(?: (?:and|but|then|w|و))+$/i, '')
      .replace(/^[،,.;!؟?]+|[،,.;!؟?]+$/g, ''),
  );
}
