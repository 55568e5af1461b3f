/** "ساندويتش", "سندويشة" */
const SANDWICHES = /(^| )[سص]ا?ندوي?ت?[شس]ت?ه?(ات|ين)?(?= |$)/g;

const ARABIC_END = '(?= |$)';
const COUNTED_IN =
  'slices?|wedges?|cups?|glass(?:es)?|cans?|tins?|bottles?|scoops?|pieces?|skewers?|cloves?|packets?|bags?|sachets?|jars?';

/** What is said of a food and its amount in ways of its own, and the plain way; both folded. */
const PLAINLY: readonly (readonly [RegExp, string])[] = [
  [SANDWICHES, '$1سندوتش$2'],
  // what says nothing of the food
  [
    /(?:^| )(?:(?:about|around|roughly|approx|approximately|maybe|just|only|almost|today|yesterday|this morning|for (?:breakfast|lunch|dinner|a snack)|leftover)(?= |$))+/g,
    '',
  ],
  [
    new RegExp(
      `(?:^| )(?:حوالي|تقريبا|يعني|كده|كدا|بس|فقط|لوحده|لوحدها|النهارده|امبارح|الصبح|بليل|بالليل|باقي|بتاعي|بتاعتي|علي (?:الفطار|الغدا|العشا|الريق)|في (?:الفطار|الغدا|العشا))${ARABIC_END}`,
      'g',
    ),
    '',
  ],
  [
    / من (?:(?:ع|علي|عند) )?(?:ال)?(?:عربيه|شارع|محل|سوبر ماركت|سوبرماركت|مطعم|بره|بيت|كشك|فرن|تلاجه)(?: الشارع)?(?= |$)/,
    '',
  ],
  [/ من (?:امبارح|الصبح|يومين)(?= |$)/, ''],
  [/ (?:من عند|from (?:the|an?|my)|off (?:the|an?|my)) .*$/, ''],
  [/^(?=بيضه )/, '1 '],
  // "كشري كبير دوبل عدس"
  [/(?<=\S) (?:دوبل|زياده|اكسترا|extra) \S+$/, ''],
  // what it cost
  [/ ب ?\d+ ?(?:جنيه|جني|ج|ريال|دينار|درهم|ليره)(?= |$)/, ''],
  [/ (?:بتاع|بتاعه|بتاعت|بتوع) .*$/, ''],
  // what was cooked for all is logged as what one of them eats
  [/^(?:حله|طاسه) (?=.)/, ''],
  [/ (?:للعيله|للاسره|للبيت|للعيال|للولاد|للاولاد|للبنت|للواد)$/, ''],
  [/(\d)(gr?m?s?|grams?|ml|kgs?|oz|جم|جرام|غم?|مل)(?= |$)/g, '$1 $2'],
  // "3 x eggs", "eggs x3"
  [/^(\d+) ?x ?(?=\D)/, '$1 '],
  [/^(.+) x ?(\d+)$/, '$2 $1'],
  [/^(.+) (نص|ربع|تلت)(?:ه|ها)$/, '$2 $1'],
  // "سجق ٢ ساندوتش", "فطيرة مشلتتة ربع فطيرة"
  [/^(\S+) (\d+) سندوتش(?:ات)?$/, '$2 سندوتش $1'],
  [/^((\S+)(?: \S+)?) (نص|ربع|تلت) \2(?= |$)/, '$3 $1'],
  // "ايس كريم بولتين مانجا"
  [/^(.+) (بولتين|بوله|\d بولات?) (\S+)$/, '$2 $1 $3'],
  // Who names no weight and no patty has it in a bun.
  [/^(\d+ |)برجر (?:فراخ|دجاج)$/, '$1زنجر'],
  [/^(\d+ |)برجر لحمه?$/, '$1همبرجر'],
  // "نص حبة شواية" is half a chicken
  [/^(نص|ربع) حبه (?=.)/, '$1 '],
  // Nobody eats garlic by itself: it is the sauce beside a grilled chicken.
  [/^(?:ال)?(?:توم|ثوم)$/, 'توميه'],
  [/^(?:ال)?شربه(?= |$)|^شربت (?=عد[سص]|خضار|فراخ|كوارع|طماطم|لسان)/, 'شوربه '],
  [/(^| )بالبن(?= |$)/, '$1باللبن'],
  [/ايسكريم/, 'ايس كريم'],
  // "رغيف محشي جبنة" is filled with it
  [/((?:رغيف|عيش|فينو|سندوتش)(?: \S+)?) محشيه? (?=\S)/, '$1 ب '],
  [/ (?:علي\S* )?(?:بال)?تقليه(?: زياده)?$/, ''],
  // Nobody stuffs ten zucchini for himself.
  [/^([5-9]|\d\d) محشي(?= |$)/, '$1 صوابع محشي'],
  [/^جوز (?!هند|الهند)(?=\S)/, '2 '],
  [/لبن زبادي/, 'زبادي'],
  [/^(?=\S{3,}ايه(?: |$))/, '1 '],
  // "تفاحة الا ربع", "موزة واحدة"
  [/^(.+?) الا ربع(?= |$)/, '0.75 $1'],
  [/(?<=.) (?:واحده?|وحده|one)$/, ''],
  // what a food is compared with
  [/^(?:an? |(?:حته|قطعه) )?(.+?) (?:في )?(?:قد|بحجم|حجم) (?:علبه )?(?:ال)?كبريت\S*$/, '30 جم $1'],
  [/^(?:علبه كبريت|an? matchbox(?: (?:sized?|piece))*(?: of)?) (.+)$/, '30 جم $1'],
  [/^(?:حته |قطعه )?(.+?) (?:قد|بحجم|حجم) (?:ال)?(?:كف|كوتشينه)(?: \S*(?:ايد|يد)\S*)?$/, '100 جم $1'],
  [/^an? (?:palm|deck of cards)(?: (?:sized?|piece))*(?: of)? (.+)$/, '100 g $1'],
  [/^(?:an? )?fist(?: (?:sized?|piece))*(?: of)? (.+)$/, '1 cup $1'],
  [/^((?:hard |soft )?(?:boiled|fried|poached) egg)$/, '1 $1'],
  // "2 pizza slices"
  [
    new RegExp(
      `^((?:(?:\\d\\S*|an?|one|two|three|four|five|six|half|quarter|of) )*)((?!an? |one )\\D+) (${COUNTED_IN})$`,
    ),
    '$1$3 $2',
  ],
  [/\bbig mac\b/, 'double cheeseburger'],
  // the British ones
  [/^((?:an? )?(?:small |large |big |few )?(?:plate|bowl|side|portion|few)?(?: of)?) chips$/, '$1 fries'],
];

/** Words that name another food than in Egypt, where they are said. */
const ELSEWHERE: readonly (readonly [countries: string, form: RegExp, there: string])[] = [
  ['SY LB JO PS', /(^| )(ب|بال|ال)?لبن(?= |$)(?! (?:عيران|رايب|رائب|لوز|جوز))/g, '$1$2زبادي'],
  ['IQ KW', /(^| )(ب|بال|ال)?تمن(?= |$)/g, '$1$2رز'],
  ['SA AE KW QA BH OM YE', /(^| )(ب|بال|ال)?لبن(?= |$)(?! (?:عيران|رايب|رائب|خض|لوز|جوز))/g, '$1$2رايب'],
  ['SY LB JO PS SA AE KW QA BH OM IQ YE', /(^| )(ب|بال|ال)?بطاطا(?= |$)(?! حلو)/g, '$1$2بطاطس'],
];

export const saidIn = (country: string | undefined, phrase: string): string =>
  ELSEWHERE.reduce(
    (said, [countries, form, there]) =>
      country && countries.includes(country) ? said.replace(form, there) : said,
    phrase,
  );

/** A phrase of a typed meal as the foods and their portions are named. */
export const plainlySaid = (phrase: string): string =>
  PLAINLY.reduce((said, [form, plain]) => said.replace(form, plain).trim(), phrase);
