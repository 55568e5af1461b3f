import { LEAST_SECOND_QUESTION } from './heard/how-sure';
import { likeliestWish } from './wishes/likeliest-wish';

/** "My back hurts, normal or did I strain it?", "pregnant, can I go on?": no question of its own, and answered with what was told. */
export const asksOfTheSame = (part: string): boolean =>
  WHILE_I.test(part) || NORMAL_OR.test(part) || (SOUNDS_ASKED.test(part) && isNoOtherWish(part));
function isNoOtherWish(part: string): boolean {
  const { wish, score } = likeliestWish(part);
  // "Can I have a shorter workout?"
  return score < (wish.startsWith('talk:') ? LEAST_SECOND_QUESTION : LEAST_OTHER_WISH);
}
const LEAST_OTHER_WISH = -0.45;
const NORMAL_OR =
  /^(?:ده |دا |هو |هل |هذا |is (?:it|that|this) )?(?:\p{L}+ )?(?:عادي|طبيعي|normal) (?:ولا|ام|او|or)(?!\p{L})/u;
/** "ركبتي بتوجعني وانا بعمل سكوات" */
const WHILE_I = /^و?انا ب\p{L}{3,}(?: \p{L}+){0,2}$/u;
export const SOUNDS_ASKED =
  /[?؟]|^(?:so |and )?(?:can|could|may|should|will|did|do|does|is|are|am|what|normal)(?!\p{L})|(?<!\p{L})(?:هل|ولا|ام|عادي|طبيعي|[اب]?عمل ايه|شسوي|(?:ايش|وش|شو) (?:ا?سوي|ا?عمل))(?!\p{L})|what (?:can|do|should) i do/u;

/** "My knee hurts, and I don't know what to do": what is said of the pain tells that too. */
export const asksWhatNow = (part: string): boolean =>
  ASKS_WHAT_NOW.test(part) ||
  ASKS_FOR_MOVES.test(part) ||
  WHAT_NOW.test(part) ||
  GO_ON_OR_STOP.test(part) ||
  TRAINS_ANYWAY.test(part);
/** "I take pills for my blood pressure, are these exercises safe?" What is said of one's health tells that. */
export const asksIfSafe = (part: string): boolean => OF_TRAINING.test(part) && IF_SAFE.test(part);
const OF_TRAINING =
  /(?<!\p{L})(?:exercis\p{L}*|training|train|work ?outs?|moves?|movements?|(?:ال)?(?:تمارين|تمرين|حركات|حركه|رياضه)|[اتني]?تمرن\p{L}*)(?!\p{L})/u;
const IF_SAFE =
  /(?<!\p{L})(?:safe|suitable|right|good|ok|okay|dangerous|risky|harmful|امان|ينفع(?:ني)?|[بي]{1,2}فيدني|مفيده?|كويسه?|امنه?|مناسبه?|خطر|خطيره?|مضره?)(?: (?:for me|ليا|لي|عليا|علي))?[\s?؟.]*$/u;
/** "Is there something I can do for it at my desk?" */
export const ASKS_FOR_MOVES =
  /(?<!\p{L})(?:which|what|any|some|give me|show me|got|is there)(?: \p{L}+){0,2} (?:exercises?|stretch\p{L}*|moves?|movements?)(?! instead)(?!\p{L})|(?:something|anything|\p{N} min\p{L}* thing) (?:i can|to) do(?!\p{L})|(?<!\p{L})(?:في|فيه|كاش|شي|اي|عندك|ايه|اديني|عطني|اعطني|قولي|عايز\p{L}*|ابي|ابغي|بدي|شنو|شو)(?: \p{L}+)? (?:تمارين|تمرين|حركات|حركه|استرتش\p{L}*|اطالات|تمرينات)(?!\p{L}| (?:بدل|تاني|غير))|(?:ا?عمل|ا?لعب|ا?سوي|ندير) (?:تمارين|حركات|تمرين) (?:ايه|ايش|وش|شو)(?!\p{L})|(?:حاجه|شي|شيء) (?:ا?عملها|ا?عمله|ا?سويه|ا?سويها|نديرها?)(?!\p{L})/u;
/** "My leg hurts, but I want to train anyway": what is spared tells what they can train. */
const TRAINS_ANYWAY =
  /^[\s.,،]*(?:(?:and|but|still|i|و|بس|لكن|انا) )*(?:(?:want|wanna|would like|going|gonna) (?:to )?(?:still )?(?:train|work ?out|exercise|go)(?: (?:anyway|today|though|regardless|still))*|(?:عا[يو]زه?|حابه?|ا?ب[يغ]ي|بدي|اريد(?: ان)?|هروح|هنزل) ?(?:ا?تمرن|ا?تدرب|العب|التمرين|الجيم)(?: (?:برضه|برضو|عادي|النهارده|اليوم|مع ذلك))*)[\s.!]*$/u;
/** "My knee hurts, what should I do?" The question alone: for what one does beside it, it names more. */
const WHAT_NOW =
  /^[\s?؟.,،]*(?:(?:so|then|now|and|طب|طيب|و|يا كابتن) )*(?:what(?= now[\s?؟.]*$)|what (?:should|can|do|must) i do|(?:و?ا?عمل|و?ا?سوي|و?افعل|و?اتصرف|و?ا?تمرن|و?العب) (?:ايه|ايش|شو|ازاي|كيف)|(?:ايش|شو|وش|ماذا) (?:ا?عمل|ا?سوي|افعل))(?: (?:now|then|about (?:it|that)|دلوقتي|الحين|هلا|الان|فيها|معاها))*[\s?؟.]*$/u;
/** "Do I keep going or stop?", "Can I train as usual?", "Should I lift weights today?" */
const GO_ON = {
  en: '(?:train|work ?out|exercise|lift|(?:do|use) weights|go to the gym|keep (?:going|training)|go on|continue|carry on|stop|rest)',
  ar: '(?:ا?تمرن|ا?تدرب|العب|ا?شيل|ارفع|ا?روح (?:ال)?(?:جيم|نادي)|ا?كمل|استمر|اواصل|ا?وقف|اقف|اتوقف|ارتاح|اريح|ابطل)(?: (?:ال)?تمرين)?',
};
const ANYHOW = {
  en: '(?: (?:weights?|heavy|hard|normally|as usual|anyway|today|tonight|now|with (?:it|that|this)))*',
  ar: '(?: (?:حديد|اوزان|اثقال|[تث]قيل|عادي|النهارده|اليوم|الليله|دلوقتي|الحين|الان|معاه|كده))*',
};
const GO_ON_OR_STOP = new RegExp(
  `^[\\s،,.!]*(?:${[
    `(?:so )?(?:(?:can|may|should|do) i )?${GO_ON.en} or (?:not|${GO_ON.en})`,
    `(?:so )?(?:(?:can|may|should) i (?:still )?|is it (?:ok|okay|safe|fine) (?:for me )?to )${GO_ON.en}${ANYHOW.en}`,
    `(?:طب |و|هل )?${GO_ON.ar}(?: عادي)? (?:ولا|والا|او|ام) (?:لا|${GO_ON.ar})`,
    `(?:طب |و|هل )?(?:(?:ينفع|ممكن|اقدر|بقدر|يصير|عادي|يمكنني|استطيع)(?: ان)? ${GO_ON.ar}${ANYHOW.ar}|${GO_ON.ar}(?: عادي| *(?=[؟?])))`,
  ].join('|')})[\\s؟?!.]*$`,
  'u',
);
export const ASKS_WHAT_NOW =
  /(?<!\p{L})و?(?:(?:don'?t|do not) know (?:what|which)(?: exercises?| workouts?)? (?:to|i (?:can|should)) (?:do|train)|(?:مش|مو|ما|لا) ?(?:عارفه?|ب?اعرف|بعرف|ادري) (?:(?:ا?عمل|العب|اتمرن|ا?سوي|افعل)(?: تمرين| تمارين)? (?:ايه|ايش|شو)|(?:ايه|ايش|شو|ماذا|اي تمرين) (?:ا?عمل|العب|اتمرن|ا?سوي|افعل)))[?؟. ]*$/u;
