/*
 * Tells of a part of a message whether it asks only that something stay as it is, so that no
 * change is made of it. Word lists for topics, verbs and negations are put together into patterns
 * that have to fit the part from its first word to its last: one word too many, and it doesn't
 * count. `leavesAlone` tries `wantsNoOther` first and then its own pattern, while `keepsNamed`
 * looks by itself for exercises and muscles. The patterns know only small letters and Arabic with
 * a bare alef, ه for ة and ي for ى, so the text has to come in that spelling.
 */
import { musclesIn } from '../body-words';
import { usualExercisesIn } from '../exercise-nicknames';
import { remembering } from '../remembering';
import { knownFoodsIn } from './foods';

/**
 * A bare row of alternatives, like `REST`, `CHANGE`, `OTHERWISE` and `UNWANTED`: whoever puts it
 * into a pattern has to wrap it in a group, or its first "|" splits the whole pattern.
 */
const TOPIC = [
  '(?:(?:workouts?|sessions?|training|gym) )?(?:time|length|days?|schedule|goal|weights?|reps|sets|rests?|exercises)|workouts?|sessions?|program(?:me)?|plan|warm[ -]?ups?|cool[ -]?downs?|cardio|stretch(?:es|ing)|calories|protein|carbs|meals|snacks|notifications|reminders|alerts',
  '(?:ال)?(?:وقت|مده|طول|عدد|ايام|مواعيد|جدول|برنامج|خطه|تسخين|احماء|اطاله|كارديو|راحه|اوزان|وزن|عدات|مجموعات|هدف|سعرات|بروتين|كارب|وجبات|سناكات|تنبيهات|اشعارات|تذكيرات)(?:ي|ه|ها)?(?: (?:ال)?(?:تمرين|تمارين|حصه))?|(?:ال)?(?:تمرين|تمارين)',
].join('|');
const REST = 'the rest|everything else|(?:ال)?باقي';
const AS_IS =
  '(?:(?:stays? |remains? )?(?:as (?:it|they) (?:is|are|was|were)|the same|alone|in)|زي ما (?:هو|هي|هم)|كما (?:هو|هي|هم)|زي الاول|علي حال\\p{L}*|نفس\\p{L}{1,2})';
/**
 * Stems, with the doubled letter in the ending: "cutting" is "cut" and "ting", "dropping" is
 * "drop" and "ping".
 */
const CHANGE = [
  '(?:chang|touch|add|extend|lengthen|increas|shorten|reduc|cut|remov|drop|mess)(?:e|es|ing|ting|ping)?(?: (?:with|to))?|(?:get|mak|tak)(?:e|ing|ting)?(?: out)?',
  '[اتني]?(?:ت?غير|زود|زيد|طول|كتر|كثر|قلل?|نقص|شيل|لمس|لغي|قصر|بوظ)\\p{L}*',
].join('|');
const NOT =
  "(?:(?:i )?(?:don'?t|do not)(?: (?:want|need)(?: to)?)?|without|not|(?:مش|مو|مب|ما|لا)(?: (?:عا[يو]زه?|ا?ب[يغ][يا]?|بدي|ودي|ا?ريد|حابه?))?(?: ان)?|من غير(?: ما)?|بدون(?: (?:ما|ان))?|بلاش)";
/**
 * May be empty, and brings its own space after each word, so what follows is written right behind
 * it.
 */
const MY = '(?:(?:the|my|any|to|more|extra|another|an?|one more|في|من) )*';
/**
 * "But keep the warm up" fits: "but" is skipped, "the" is taken by `MY`, and "warm up" is a topic.
 * "Keep it light" doesn't, since "it" is none.
 */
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

/** Whether there is to be more of it or less. Who wants "no more cardio" or "3 days at most" does want a change. */
const OTHERWISE = [
  '(?:more|extra|additional|longer|shorter|harder|easier|tougher|fewer|less|bigger|smaller)(?! than \\p{N})',
  '(?:(?:ال)?مزيد من|اطول|اقصر|اك[تث]ر|اقل|اصعب|اسهل|اشد|ازيد|زياده|اضافي\\p{L}*)(?! من \\p{N})',
].join('|');
/**
 * "No" counts only before words like "longer" or "harder": "no longer workouts" leaves things
 * alone, "no more cardio" doesn't.
 */
const UNWANTED = [
  "(?:(?:i )?(?:really )?(?:don'?t|do not) (?:really )?(?:want|need|wanna have|like)(?: to (?:have|do|get|train))?|i'?d rather not have|(?:there'?s |i have )?no need (?:for|of)|not)",
  'no(?= (?:longer|shorter|harder|tougher|easier))',
  '(?:انا )?(?:مش|مو|مب|ما|لا) (?:عا[يو]زه?|محتاجه?|لازم|ضروري|ا?ب[يغ][يا]?|بدي|ودي|ا?ريد|ا?حتاج(?: الي)?|ا?رغب في|حابه?)(?: ا(?:تمرن|تدرب|عمل|خد))?',
  'ما?ب[يغ][يا]?|ما ?(?:اله|له|في|فيه) داعي ل?|بلاش|(?:مش|مو|لا)',
].join('|');
/**
 * These hold their topic, or an "it", in themselves and capture nothing, so `wantsNoOther` has no
 * name left to check: "don't make it longer" is enough.
 */
const MADE_SO = [
  `(?:don'?t|do not|never|stop) (?:make|making|get|getting) (?:(?:it|this|them|${MY}(?:${TOPIC})) (?:${OTHERWISE})|(?:me )?(?:${OTHERWISE}) ${MY}(?:${TOPIC}))`,
  `(?:don'?t|do not|never) send(?: me)? (?:${OTHERWISE}) ${MY}(?:${TOPIC})`,
  "(?:i )?(?:don'?t|do not) want to (?:eat|rest) (?:more|less|longer)|(?:مش|مو|ما|لا) (?:عا[يو]زه?|ا?ب[يغ][يا]?|بدي|ودي|اريد)(?: ان)? (?:اكل|ارتاح) (?:اك[تث]ر|اقل|اطول)",
  `(?:don'?t|do not|never) (?:add|extend|lengthen|increase|raise|shorten|reduce|cut|lower) ${MY}(?:${TOPIC})`,
  `(?:(?:لا|ما) ت|م(?:ا)?ت)(?:خلي|جعل)\\p{L}* (?:(?:${TOPIC}) )?(?:${OTHERWISE})`,
  `(?:(?:لا|ما) ت|م(?:ا)?ت)(?:زود|زيد|طول|كتر|كثر|قلل|نقص|قصر|صعب|سهل)\\p{L}* (?:${TOPIC})`,
  // Whose exercises are to stay wants the same ones from week to week.
  `(?:(?:don'?t|do not|never) (?:change|touch)|(?:(?:لا|ما) ت|م(?:ا)?ت)(?:غير|لمس)\\p{L}*) ${MY}(?!exercises|workouts|(?:ال)?تمارين)(?:${TOPIC})`,
].join('|');
/**
 * One word or two, and as few as will do: of "longer workouts please" it takes "workouts" and
 * leaves "please" to the end of the pattern.
 */
const THING = '[\\p{L}-]+?(?: \\p{L}+)??';
const NOT_OTHERWISE = new RegExp(
  `^(?:(?:please|pls|لو سمحت|من فضلك) )?(?:${[
    MADE_SO,
    `(?:don'?t|do not|never) (?:give me|add|put(?: in)?) (?:${OTHERWISE}) ${MY}(?<given>${THING})`,
    `(?:${UNWANTED}) ?(?:an? )?(?:${OTHERWISE}) ${MY}(?<wanted>${THING})`,
    `(?:${UNWANTED}) ?${MY}(?<named>${THING}) (?:to be )?(?:${OTHERWISE})`,
  ].join(
    '|',
  )})(?: (?:than (?:now|this)|between (?:the )?(?:sets|exercises)|بين (?:ال)?(?:مجموعات|تمارين)|من (?:كد[ها]|كذا|هيك|الحين|دلوقتي|الان)|please|pls|thanks|لو سمحت|شكرا))*$`,
  'u',
);
/**
 * The last alef lets "وقتا" pass for "وقت".
 */
const IS_TOPIC = new RegExp(`^(?:${TOPIC})ا?$`, 'u');
/** Loads go up by themselves, so whoever wants no heavier ones does want a change. */
const OF_LOADS = /weight|load|وزن|وزان/;

const NAMED_IN = [musclesIn, usualExercisesIn, knownFoodsIn] as const;

/** "مش عايز تمرين اطول", "don't add cardio": neither more nor less of something, which leaves it as it is. */
export const wantsNoOther = remembering((text): boolean => {
  // The pattern has to reach the end, so a full stop or comma there would spoil it. A question
  // mark is kept, and so "don't add cardio?" doesn't fit.
  const match = NOT_OTHERWISE.exec(text.replace(/[\s،,.;!]+$/u, ''));
  if (!match || OF_LOADS.test(text)) return false;
  // The alternatives exclude each other, so at most one of the three groups holds anything.
  const named = Object.values(match.groups ?? {}).find((thing) => thing !== undefined);
  // `THING` takes any word, so what it caught has to be a topic, or a muscle, exercise or food
  // that is known.
  return named === undefined || IS_TOPIC.test(named) || NAMED_IN.some((namedIn) => namedIn(named).length > 0);
});

/** "Bigger arms, but I don't want longer workouts": a part that asks only for something to stay as it is. */
export const leavesAlone = remembering(
  (text): boolean => wantsNoOther(text) || LEFT_ALONE.test(text.replace(/[\s،,.;!]+$/u, '')),
);

/**
 * The name is taken as short as possible, so "keep the bench as it is" gives "bench". The two
 * captures are read by their place: a capturing group added to `AS_IS` would shift them.
 */
const KEEPS = new RegExp(
  `^(?:(?:and|but|just|و|بس|لكن) ?)*(?:(?:keep|leave|سيب|اترك|don'?t (?:touch|remove|drop|take out|change|swap|replace|switch)|(?:لا|ما) ت(?:شيل|لمس|غير|لغي)|مت(?:شيل|لمس|غير|لغي)\\p{L}*ش) (?:(?:the|my) )?(.+?)|(?:خلي|خل) (.+?) (?:${AS_IS}|موجوده?))(?: ${AS_IS})?$`,
  'u',
);

/** The exercises and muscles that a part asks to keep, and nothing else: "keep the bench, change the rest". */
export const keepsNamed = remembering((text): boolean => {
  const [, one, other] = KEEPS.exec(text.replace(/[\s،,.;!]+$/u, '')) ?? [];
  const named = one ?? other;
  // More than three words are hardly a name alone, and a food is ruled out even where an exercise
  // or a muscle would be found in it.
  if (!named || named.split(' ').length > 3 || knownFoodsIn(named).length > 0) return false;
  return usualExercisesIn(named).length > 0 || musclesIn(named).length > 0;
});
