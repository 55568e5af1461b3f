import { musclesIn } from '../body-words';
import { usualExercisesIn } from '../exercise-nicknames';
import { remembering } from '../remembering';
import { knownFoodsIn } from './foods';

const TOPIC = [
  '(?:(?:workouts?|sessions?|training|gym) )?(?:time|length|days?|schedule|goal|weights?|reps|sets|rests?|exercises)|workouts?|sessions?|program(?:me)?|plan|warm[ -]?ups?|cool[ -]?downs?|cardio|stretch(?:es|ing)|calories|protein',
  '(?:ال)?(?:وقت|مده|طول|عدد|ايام|مواعيد|جدول|برنامج|خطه|تسخين|احماء|اطاله|كارديو|راحه|اوزان|وزن|عدات|مجموعات|هدف|سعرات|بروتين)(?:ي|ه|ها)?(?: (?:ال)?(?:تمرين|تمارين|حصه))?|(?:ال)?(?:تمرين|تمارين)',
].join('|');
const REST = 'the rest|everything else|(?:ال)?باقي';
const AS_IS =
  '(?:(?:stays? |remains? )?(?:as (?:it|they) (?:is|are|was|were)|the same|alone|in)|زي ما (?:هو|هي|هم)|كما (?:هو|هي|هم)|زي الاول|علي حال\\p{L}*|نفس\\p{L}{1,2})';
const CHANGE = [
  '(?:chang|touch|add|extend|lengthen|increas|shorten|reduc|cut|remov|drop|mess)(?:e|es|ing|ting|ping)?(?: (?:with|to))?|(?:get|mak|tak)(?:e|ing|ting)?(?: out)?',
  '[اتني]?(?:ت?غير|زود|زيد|طول|كتر|كثر|قلل?|نقص|شيل|لمس|لغي|قصر|بوظ)\\p{L}*',
].join('|');
const NOT =
  "(?:(?:i )?(?:don'?t|do not)(?: (?:want|need)(?: to)?)?|without|not|(?:مش|مو|مب|ما|لا)(?: (?:عا[يو]زه?|ا?ب[يغ][يا]?|بدي|ودي|ا?ريد|حابه?))?(?: ان)?|من غير(?: ما)?|بدون(?: (?:ما|ان))?|بلاش)";
const MY = '(?:(?:the|my|any|to|more|extra|في|من) )*';
const LEFT_ALONE = new RegExp(
  `^(?:(?:and|but|just|please|و|بس|لكن) ?)*(?:${[
    `${NOT} (?:${CHANGE}) ${MY}(?:${TOPIC})(?: (?:longer|shorter))?`,
    `م(?:ا)?ت(?:غير|زود|زيد|طول|قلل|نقص|شيل|لمس|لغي)\\p{L}*ش ${MY}(?:${TOPIC})`,
    `${NOT} ${MY}(?:${TOPIC}) (?:to )?(?:${CHANGE}|longer|shorter|اطول|اقصر)(?: longer| shorter)?`,
    `(?:keep|leave|سيب|اترك|حافظ علي) ${MY}(?:${TOPIC}|${REST})(?: ${AS_IS})?`,
    `(?:keep(?:ing)?|[ان]?حافظ علي) ${MY}(?:muscles?(?: mass)?|(?:ال)?عضل(?:ي|اتي|ات)?)`,
    `(?:خلي|خل) (?:${TOPIC}) ${AS_IS}`,
    `${MY}(?:${TOPIC}) ${AS_IS}`,
    `(?:${REST}) (?:سيب|خلي|اترك)(?:ه|ها|هم)`,
    `(?:${REST})(?: \\p{L}+)? (?:(?:is|are|stays?) )?(?:${AS_IS}|fine|normal|as usual|عادي|تمام)`,
  ].join('|')})(?: (?:please|pls|though|لو سمحت))?$`,
  'u',
);

/** "Bigger arms, but I don't want longer workouts": a part that asks only for something to stay as it is. */
export const leavesAlone = remembering((text): boolean => LEFT_ALONE.test(text.replace(/[\s،,.;!]+$/u, '')));

const KEEPS = new RegExp(
  `^(?:(?:and|but|just|و|بس|لكن) ?)*(?:(?:keep|leave|سيب|اترك|don'?t (?:touch|remove|drop|take out|change|swap|replace|switch)|(?:لا|ما) ت(?:شيل|لمس|غير|لغي)|مت(?:شيل|لمس|غير|لغي)\\p{L}*ش) (?:(?:the|my) )?(.+?)|(?:خلي|خل) (.+?) (?:${AS_IS}|موجوده?))(?: ${AS_IS})?$`,
  'u',
);

/** The exercises and muscles that a part asks to keep, and nothing else: "keep the bench, change the rest". */
export const keepsNamed = remembering((text): boolean => {
  const [, one, other] = KEEPS.exec(text.replace(/[\s،,.;!]+$/u, '')) ?? [];
  const named = one ?? other;
  if (!named || named.split(' ').length > 3 || knownFoodsIn(named).length > 0) return false;
  return usualExercisesIn(named).length > 0 || musclesIn(named).length > 0;
});
