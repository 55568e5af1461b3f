import { anyOf, without } from './phrases';

const ONLY =
  '(?:بس|فقط|غير|الا|يا ?دوب|حوالي|تقريبا|يجي|only|just|about|around|like|maybe|by|roughly|barely)';
const UNIT = '(?:كيلو(?:جرام|غرام)?|كجم|kilo(?:gram)?s?|kgs?|lbs?|pounds?)';
const GRAMS = String.raw`(?<!\p{N})\p{N}{2,3} ?(?:grams?|gms?|gr?|ج(?:را)?م|غ(?:را)?م?)`;
const UP_TO_ONE = String.raw`(?:(?:نص|نصف|ربع|تلت|half an?|half|(?<![\p{N}.٫])0[.٫]\p{N}+|(?<![\p{N}.٫])1|an?|one) ?)?${UNIT}(?: ونص| واحد)?`;
const A_FEW = String.raw`(?<![\p{N}.٫])[23](?:[.٫]\p{N})? ?${UNIT}`;
/** Food is weighed in grams too, and a bar gets lighter: beside the weight stands only when it was, or what one thinks of it. */
const NO_MORE = String.raw`(?!\p{L})(?= *(?:$|[^\p{L}\p{N} ])| (?:${ONLY}|في|ف|من|خلال|مع|ده|دا|هذا|ه?الاسبوع|ه?الشهر|هذه|فهاد|بقالي|كل|وش|ليه|ليش|وبعدين|و?رجع|قليل|كتير|عادي|طبيعي|this|in|over|since|so|overnight|last|within|after|every|each|is|and|but|already|an?|per|during|from)(?!\p{L}))`;
const LITTLE = `(?:(?:${GRAMS}|${UP_TO_ONE})|${ONLY} ${A_FEW}|${A_FEW}(?= ${ONLY}))${NO_MORE}`;

const MY_WEIGHT = '(?:وزني|(?:my )?weight)';
const LOST = String.raw`(?<!\p{L})(?:و|ف)?(?:نزلت|خسيت|خسرت|نقصت|نحفت|نازله?|${MY_WEIGHT} (?:\S+ )?(?:نزل|نازل|نقص|قل|down|dropped)|(?:نزل|نقص|قل) وزني|lost|dropped|shed|(?:(?:i'?m|went|gone) |^)down)`;
const GAINED = String.raw`(?<!\p{L})(?:و|ف)?(?:زدت|تخنت|سمنت|${MY_WEIGHT} (?:\S+ )?(?:زاد|زايد|up)|زاد وزني|gained|put on|(?:(?:i'?m|went|gone) |^)up)`;
const A_WEEK = String.raw`(?:(?:في|ف|كل|ب) ?(?:ال)?اسبوع|(?:a|per|each|every) week)(?!\p{L})`;

/** Nobody says so of a weight that they work on. */
const FOR_NO_REASON =
  "(?:and|but) (?:i )?(?:don'?t|didn'?t) (?:want|mean) (?:to|it)|without (?:trying|doing|dieting|a diet|changing|any reason|even)|for no reason|not (?:even )?trying|unexplained|(?:don'?t|no idea|not sure) (?:know )?why|(?:من غير|بدون|دون) (?:ما |ان )?(?:ا?(?:عمل|حاول|تبع|قصد|غير|سوي)|اي|سبب|اسباب|قصد|رجيم|دايت|حميه|محاوله|مجهود)|لوحده|و?انا (?:مش|مو|ما|لا) (?:عا[يو]زه?|قاصده?|ابي|بدي|اريد)|مش (?:عارفه?|فاهمه?) ليه|لا (?:اعرف|ادري) (?:لماذا|السبب|ليش)|(?:though|and|but) i(?:'?m)? (?:still )?eat(?:ing)? (?:normal(?:ly)?|the same|a lot|well|as usual|enough)|و?انا (?:باكل|اكل) (?:عادي|كويس|كتير|زي)";

/** "Only lost 400 grams this week." */
export const LOSES_LITTLE = anyOf(
  `${LOST}(?: ${ONLY})* ${LITTLE}`,
  `(?:^|(?:هو|هل|ولا|بس|is|are|only|just) )(?:${GRAMS}|${UP_TO_ONE}) ${A_WEEK}`,
  // "Why am I losing so slowly?"
  /(?<!\p{L})(?:و?(?:بخس|بنزل|بنحف)|وزني (?:ب?ينزل|نازل)|نزول(?:ي| وزني| الوزن)|losing(?: weight)?|weight loss|weight(?: is)? (?:going|coming) down)(?: (?!مش|not)\S+)? (?:ببط[ءي]?|بطيء?|بالراحه|بالبطيء|براحه|شويه شويه|slow(?:ly)?|(?:so|too|very|really|is) slow(?:ly)?)(?!\p{L})/u,
);
/** Up a little, up again, or where it was. */
export const GAINS_LITTLE = anyOf(
  `${GAINED}(?: ${ONLY})* ${LITTLE}`,
  /(?<!\p{L})وزني (?:لسه )?(?:مش |ما ?|م|لم |لا )ب?ي?(?:نزل|تحرك|تغير)ش?(?!\p{L}| (?:الا|غير)(?!\p{L}))/u,
  // "Lost a kilo, and half of it came back."
  new RegExp(`${LOST} ${UP_TO_ONE}[^\\n.؟?]*(?:رجع|back (?:up|on)|came back|gained)`, 'u'),
);
/** Most of it is water. */
export const LOSES_IN_FIRST_WEEK = new RegExp(
  `${LOST}(?: ${ONLY})* ${A_FEW}(?: ${ONLY})? (?:في |ف |من |خلال |in |this |my |the )*(?:(?:ال)?اول اسبوع|(?:ال)?اسبوع (?:ال)?اول|first week)`,
  'u',
);

/** It goes by itself, or faster than anybody meant it to. */
export const LOSES_UNMEANT = anyOf(
  /unexplained weight loss|weight loss (?:for no reason|without)/,
  new RegExp(
    `^(?!.*(?<!\\p{L})(?:how|can i|(?<!n'?t )want|(?<!(?:مش|مو|ما|لا) )(?:عا[يو]زه?|اريد)|ازاي|كيف|ممكن)(?!\\p{L})).*(?:(?:los(?:t|ing)|dropp(?:ed|ing)) (?:\\p{L}+ |\\d+(?!\\d) ?){0,5}(?:weight|kgs?|kilos?|pounds|lbs?|stone)|weight (?:\\p{L}+ ){0,2}(?:dropping|falling|going down)|(?:نزلت|خسيت|فقدت|خسرت|بخس|بنزل|وزني (?:ب?ينزل|نزل|نازل|قل|ب?يقل)|افقد|اخسر)(?!\\p{L}))[^\\n.!؟?]{0,50}(?:${FOR_NO_REASON})`,
    'u',
  ),
);

const GLAD =
  /(?<!\p{L})(?:happy|proud|glad|yay|finally|love|thanks?|great|amazing|الحمد|حمد|مبسوط\p{L}*|فرحان\p{L}*|سعيد\p{L}*|اخيرا|فخور\p{L}*|شكرا|عاش|حلو\p{L}*)(?!\p{L})|🎉|😍|💪/u;
/** So much that it sounds more like a worry than like a success. */
const LOSES_TOO_MUCH = anyOf(
  /(?<!\p{L})(?:los(?:t|ing)|dropp(?:ed|ing)|shed) (?:\p{L}+ )?too much (?:weight|too fast|lately|recently)|(?<!\p{L})too much weight (?:loss|gone|off)/u,
  /(?<!\p{L})[وف]?(?:نحفت?|ضعفت?|خسي?ت?) (?:وزن )?(?:كتيرا?|كثيرا?|وايد|واجد|اوي|قوي|جدا|بزاف|زياده|اكتر من اللازم)(?!\p{L}| (?:في|ف|ب|علي) )/u,
);
/** "I lost too much weight lately", unless it is told with joy or with what is wished for. */
export const losesTooMuch = (text: string): boolean =>
  LOSES_TOO_MUCH.test(text) && !GLAD.test(text) && !WISHES_WEIGHT.test(text);
const WISHES_WEIGHT =
  /(?<!\p{L})(?:want|help|gain|put(?:ting)? (?:\p{L}+ ){0,2}(?:back )?on|keep|stop|how|[وف]?(?:عا[يو]زه?|ابي|ابغي|بدي|اريد|ازود|ازيد|ثبت\p{L}*|ازاي|كيف|نفسي))(?!\p{L})/u;

/** A little weight is no sign of illness, unless more is told. */
export const MORE_THAN_WEIGHT = anyOf(
  /(?:كل|في ال|ف ال) ?يوم(?!\p{L})|يومين|فجاه|من غير (?:ما|سبب|رجيم|دايت)|(?:بدون|دون) (?:سبب|رجيم|دايت)|وارم|ورم|نفس|دوخ|دايخ|تعبان|ترجيع|صايم|صوم/u,
  // Loads and ways are told in the same words.
  /دمبل|دنبل|سكوات|بنش|(?<!\p{L})(?:ال)?بار(?!\p{L})|مشي|جري|squat|bench|curl|press|dumb|(?<!\p{L})(?:bar|walk|run)(?!\p{L})/u,
  /(?:a|per|every|each) day|daily|sudden|without|for no reason|swoll|swell|breath|dizz|faint|vomit|fast(?:ing|ed)|starv/u,
);
export const withoutLittleWeight = (text: string): string =>
  MORE_THAN_WEIGHT.test(text) ? text : without(without(text, LOSES_LITTLE), GAINS_LITTLE);
