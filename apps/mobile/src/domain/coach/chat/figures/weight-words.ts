/*
 * Recognises questions about body weight in folded text and takes the kilos out of such messages.
 * The exported patterns tell questions of change, of the present weight and of the goal apart. The
 * functions below them rest on the first figure that carries a unit: under 30 kg it is an amount
 * to lose or gain, from 30 kg up it is a weight to reach, so one message never gives both.
 */
import { toKg } from '../../../basics/units/load-units';
import { anyOf } from '../phrases';
import { weeksNamed } from '../time-words';

/**
 * Not before the words for times or exercise, so "how many times" isn't taken for an amount of
 * weight.
 */
const HOW_MUCH = '(?:كام|كم|قد ايه|اد ايه|قديش|شقد)(?! (?:مره|مرات|تمرين))';
/**
 * "نزلت" also says that someone went down to the gym, so it doesn't count before gym, club,
 * training or hall.
 */
const CHANGED =
  '(?:خسيت|خسرت|نزلت(?! (?:ال)?(?:جيم|نادي|تمرين|صاله?)(?!\\p{L}))|نحفت|ضعفت|نقصت|فقدت|زدت|تخنت|سمنت|كسبت)';

/** Whether the user asks how their weight has changed. */
export const WEIGHT_CHANGE = anyOf(
  /(?:بخس|بنزل|بتخن|بنحف) (?:فعلا )?(?:ولا|ام) لا/,
  /i weigh [^\n]*(?:compared (?:to|with)|than) (?:when )?i (?:started|began|did)/,
  /i weigh (?:more|less)|weight (?:\p{L}+ ){0,2}than last/u,
  /وزني (?:\S+ )?(?:اقل|اكتر|اكثر|اعلي|احسن) (?:من|ولا)/,
  // "What did I weigh when I started?"
  /(?:did i weigh|was my (?:body ?)?weight|was i weighing) (?:\p{L}+ )?(?:when i (?:started|began|joined)|at the (?:start|beginning)|in the beginning)/u,
  new RegExp(
    `(?=.*${HOW_MUCH})وزني (?:\\S+ ){0,2}(?:(?:اول ما|لما|يوم ما|عندما) بدا|في (?:ال)?(?:اول|بدايه))`,
    'u',
  ),
  /how (?:much|many) (?:weight |fat |kilos? |kgs? |pounds |lbs? )?(?:have|did|'?ve) i (?:\p{L}+ )?(?:lost|lose|losing|gained?|put on|dropped?)/u,
  /(?:did|have|am) i (?:\p{L}+ )?(?:lost|lose|losing|gained?|gaining) (?:any |some )?(?:weight|fat|kilos?|anything)/u,
  /(?:has|did|is) my weight (?:changed?|changing|gone?|going|dropped?|dropping)/,
  new RegExp(
    `(?<!\\p{L})${CHANGED} (?:\\S+ ){0,2}${HOW_MUCH}|${HOW_MUCH} (?:كيلو |كجم |من (?:ال)?وزن )?(?:\\S+ )?${CHANGED}`,
    'u',
  ),
  new RegExp(`وزني (?:\\S+ )?(?:نزل|زاد|قل|اتغير|تغير|نقص) (?:\\S+ )?(?:${HOW_MUCH}|ولا لا|ام لا)`, 'u'),
  new RegExp(`(?:هل|هو) (?:\\S+ )?(?:${CHANGED}|(?:نزل|زاد|نقص|تغير) وزني)`, 'u'),
);

/** Whether the user asks what they weigh. */
export const WEIGHT_NOW = anyOf(
  /how much d(?:o|id) i weigh|what do i weigh|what(?:'?s| is| was) my (?:current |last |latest )?(?:body ?)?weight/,
  new RegExp(
    `(?<!\\p{L})وزني (?:\\S+ )?${HOW_MUCH}|${HOW_MUCH} (?:هو )?وزني|(?:ما|ايه) (?:هو )?وزني|(?:اخر|احدث) وزن (?:سجلت|كتبت|اتسجل)`,
    'u',
  ),
);

/** Whether the user asks how far the weight aimed at still is. */
export const WEIGHT_GOAL = anyOf(
  /(?:how (?:long|far|close|many \p{L}+)|am i (?:close|near|there)|(?:did|have|will) i (?:reach|hit|get)|when will i) (?:\p{L}+ ){0,5}(?:goal|target)(?! (?:reps|sets))/u,
  /(?:قربت|قريب|وصلت|هوصل|ساصل|اصل(?!ا)|باقي|فاضل)\S* (?:\S+ ){0,4}(?:ل|من |الي )?(?:ال)?(?:هدفي|وزني|وزن (?:ال)?(?:مثالي|هدف)|للمثالي)/,
  /^(?!.*\p{N})(?:what(?:'?s| is) )?my (?:(?:goal|target) weight|weight (?:goal|target))|^(?!.*\p{N}).*(?:وزني|(?:ال)?وزن) (?:ال)?مستهدف/u,
  /(?:بقي|تبقي|باقي|فاضل|ناقص)\S* (?:لي )?(?:علي|ل|الي|عن) ?(?:ال)?هدفي?(?!\p{L})/u,
  /(?:باقي|فاضل|ناقص)\S* (?:\S+ ){0,4}(?:ا?وصل|لحد) (?:\S+ )?(?:\p{N}+ ?كيلو|(?:لل?|ال)هدف)/u,
  /(?:كام|كم) كيلو (?:\S+ )?(?:(?:باقي|فاضل)|(?:لازم|محتاجه?|عا[يو]زه?) (?:ان )?(?:انزل|اخس|اخسر|انقص|ازيد))/,
);

/** "10 kilos in 2 months." */
export function losesTooSoon(text: string): boolean {
  const kg = kgToLose(text);
  const weeks = weeksNamed(text);
  // 10 kg over 8 weeks is 1.25 a week and too soon; 8 kg over 8 weeks is exactly 1 and passes. A
  // gain is negative, so it is never too soon.
  return kg !== undefined && weeks !== undefined && kg / weeks > MOST_A_WEEK_KG;
}

/** Less than nothing for what is to be gained. "I want to be 65 kg" names no weight to lose. */
export function kgToLose(text: string): number | undefined {
  const kg = kilosIn(text);
  if (!(kg !== undefined && kg > 0 && kg < LEAST_TO_WEIGH_KG)) return undefined;
  // "Gain 5 kg" gives -5. Who only needs to know that a change is named compares with undefined,
  // not with zero.
  return GAINS.test(text) ? -kg : kg;
}
/** "I want to be 65 kg." */
export function kgToWeigh(text: string): number | undefined {
  const kg = kilosIn(text);
  return kg !== undefined && kg >= LEAST_TO_WEIGH_KG ? kg : undefined;
}
function kilosIn(text: string): number | undefined {
  // Without a match, exec gives null, and the empty array leaves the figure undefined. Of several
  // figures the first one counts.
  const [figure] = FIGURE.exec(text) ?? [];
  if (figure === undefined) return undefined;
  // The unit is looked for in the figure alone, so pounds elsewhere in the message change nothing.
  // parseFloat stops at the unit: "10 kg" is 10.
  return IN_POUNDS.test(figure) ? toKg(parseFloat(figure), 'lb') : parseFloat(figure);
}
const IN_POUNDS = /pound|lb|رطل|باوند/;
const GAINS = /(?<!\p{L})(?:gain|put on|[اي]?زيد|[اي]?زود|زياده)(?!\p{L})/u;
const LEAST_TO_WEIGH_KG = 30;
const MOST_A_WEEK_KG = 1;
const FIGURE =
  /[0-9]+(?:\.[0-9]+)? ?(?:kgs?|kilos?|pounds|lbs?|كيلو(?:[غج]راما?)?|كجم|ك|رطل|باوند)(?!\p{L})/u;
