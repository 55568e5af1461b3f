import { arabicDigits } from '@velmo/contracts';
import { type Choice, oneOf, type Rule } from './nutrition-request';
import { REFUSAL, withoutNotRefused } from './refusal-words';
import { mentions, phrases, speaksOfLoss } from './said';

const BORED = phrases(
  "bor(?:ed|ing)|sick of|tired of|fed up with|(?:so )?(?:done|over) with|same (?:food|meals?|thing|stuff) (?:again|all the time)|other than|that's not",
  '(?:وجباتي|اكلي|الاكل|الوجبات|الدايت) (?:بقي |بقت )?ممل|زهق(?:ت|ان)|مليت|قرفت|طهقت|طفشت|سيمت|(?:حاجه|اكل|شي) (?:غير|تاني)|كل يوم (?:فراخ|رز|بيض|تونه)|(?:فراخ|رز|بيض|تونه|دجاج) كل يوم',
);
const FAMILY_HOME = phrases(
  'family cooks|eat with (?:my )?family|mom cooks',
  'باكل مع اهلي|مع العيله|ماما بتطبخ|امي بتطبخ|بيت العيله|اكل البيت',
);

export const carbStyle = oneOf(
  {
    said: phrases('carb cycl', 'كارب سايكل|تدوير الكارب'),
    change: { formula: { carbStyle: 'cycle' } },
    ar: 'كارب أكتر في أيام التمرين وأقل في أيام الراحة',
    en: 'More carbs on training days, fewer on rest days',
  },
  {
    said: phrases(
      "lower carb|too many carb|(?:low|less|fewer|no) carb|keto|don't want carb|cut(?: out| down on)? (?:the )?carb",
      '(?:كارب|نشويات|كربوهيدرات|خبز) (?:اقل|كتير(?! ?[؟?]))|(?:قلل|قللي|اقلل|تقليل|خفف|بلاش|من غير|بدون) (?:لي )?(?:من )?(?:ال)?(?:نشويات|كارب|كربوهيدرات)|كيتو',
    ),
    change: { formula: { carbStyle: 'lower' } },
    ar: 'كارب أقل ودهون أكتر شوية',
    en: 'Fewer carbs, a little more fat',
  },
  {
    said: phrases('more carb|higher carb', '(?:كارب|نشويات) اكت?ث?ر|زود (?:ال)?(?:كارب|نشويات)'),
    change: { formula: { carbStyle: 'higher' } },
    ar: 'كارب أكتر',
    en: 'More carbs',
  },
  {
    said: phrases('balanced', 'متوازن'),
    change: { formula: { carbStyle: 'balanced' } },
    ar: 'كارب ودهون متوازنين',
    en: 'Carbs and fat in balance',
  },
);

/** Coptic fasts leave out all that comes from animals, not the day's meals. */
const CHURCH_FAST = phrases(
  "(?:great|for|during|in|on|fasting|fast|observing|keeping|it's) lent(?![a-z])|lent(?:en)? (?:fast|diet|food|meals?|starts?|started|begins|is)(?![a-z])|(?:coptic|orthodox|nativity|advent|christian) (?:fast(?:ing)?|lent)|(?<!\\ba?m )fasting (?:food|meals?)|(?:i'?m|am|during (?:the|my)|on a|keeping (?:the|a)) fast(?:ing)?(?![a-z])[^.]* (?:no|without) meat|(?:christian|copt|coptic|orthodox),? (?:and |so )?(?:i'?m |i am )?fasting|fasting for (?:easter|christmas)",
  'صيامي(?! (?:يوم|بي|من))|(?:صيام|صوم) (?:[ء-ي]+ )?(?:ال)?(?:كبير|ميلاد|عدرا|عذرا|رسل|يونان|اربعين|مسيحي|قبطي|اقباط|كنيسه)|(?:صايم|صيام|صوم)[^.]* (?:من غير|بدون|بلاش|مفيش) (?:ال)?لحم|(?:مسيحي|قبطي)ه?[،,]? و?(?:انا )?صايم|صايمه? (?:مسيحي|قبطي)',
);
const OF_OTHER_FASTS = /رمضان|ramadan|intermittent|متقطع|(?:بعد|بدات) صيامي/;

/** Whether a folded text speaks of such a fast. */
export const isChurchFast = (text: string): boolean =>
  mentions(text, CHURCH_FAST) && !OF_OTHER_FASTS.test(text);

export const fasting: Rule = (request) => (isChurchFast(request.text) ? undefined : timesOfFasting(request));

const timesOfFasting = oneOf(
  {
    said: phrases(
      'not fasting|(?:stop(?:ped)?|quit|done with|finished|no more) (?:intermittent )?fasting|ramadan (?:is )?(?:off|over|done|finished)',
      'مش (?:صايم|بصوم)|مبصومش|خلص رمضان|رمضان خلص|(?:بطلت|وقفت|سبت|تركت|خلصت|مش هكمل|بلاش) (?:ال)?صيام|(?:لم اعد|لا) اصوم',
    ),
    change: { preferences: { fasting: 'none' } },
    ar: 'رجوع للأكل العادي',
    en: 'Back to regular meals',
  },
  {
    said: phrases('intermittent|16 8(?!\\d)', '(?:صيام|صايم|صوم) (?:ال)?متقطع|(?:صيام|اصوم) 16'),
    change: { preferences: { fasting: 'window_16_8' } },
    ar: 'أكل في ٨ ساعات وصيام ١٦ ساعة',
    en: 'Eat within 8 hours and fast for the other 16',
  },
  {
    said: phrases(
      '(?<!(?:after|before|since|until) )ramadan',
      '(?<!(?:بعد|قبل|لحد|من) )رمضان|صايم|بصوم|(?<=ال)صيام',
    ),
    change: { preferences: { fasting: 'ramadan' } },
    ar: 'خطة رمضان: فطار وسحور',
    en: 'Ramadan plan: iftar and suhoor',
  },
);

/** "سمنة نباتي" and "plant protein" are eaten by everybody. */
const PLANT_FOOD = '(?<!(?:سمنه|زبده|لبن|زيت|دهون|بروتين|جبنه) (?:ال)?)';

/** Who leaves out one kind of meat eats the others. */
const CERTAIN_MEATS =
  '(?![ء-ي]| (?:اليوم|النهارده|يوم|(?:في|علي) ال(?:فطار|فطور|غدا|عشا))| (?:ال)?(?:حمرا|احمر|خنزير|ضان|بقر|غنم|جمل|عجل|بتلو|جاموس|ارانب|مصنع))';

const dietTold = oneOf(
  {
    said: phrases(
      'vegan|plant based (?:diet|eater)|(?:eat|eating|m|am|gone|went|fully) plant based(?! (?:milk|cheese|protein|meat))|only (?:eat )?plants',
      'نباتي (?:صرف|تماما)|في[جغ](?:ا)?ن',
      `(?:${REFUSAL}) (?:anything from |any )?animals? ?(?:products?|foods?)|(?:${REFUSAL}) (?:\\S+ )?(?:منتجات حيوانيه|من حيوان\\S*)`,
    ),
    change: { preferences: { diet: 'vegan' } },
    ar: 'نباتي صرف',
    en: 'Vegan',
  },
  {
    said: phrases(
      'pescatarian|vegetarian (?:but |and )?(?:i )?(?:still |do |also |sometimes )?eat (?:fish|seafood)',
      'بس سمك|سمك بس من (?:ال)?لحوم|نباتيه? (?:بس|لكن) ب?اكل (?:ال)?سمك',
    ),
    change: { preferences: { diet: 'pescatarian' } },
    ar: 'سمك من غير لحوم',
    en: 'Fish, but no meat',
  },
  {
    said: CHURCH_FAST,
    when: isChurchFast,
    change: { preferences: { diet: 'vegan' } },
    ar: 'نباتي صرف',
    en: 'Vegan',
  },
  {
    said: phrases(
      'vegetarian|(?:stopped eating|quit|off) meat',
      `(?:${REFUSAL}) (?:(?:[a-z]+ ){1,3}(?:or|nor) )?(?:animals(?! (?:products?|foods?|fats?))|(?:any )?meat(?![a-z]| (?:today|tonight|tomorrow|except|but|apart|(?:for|at|on) (?:breakfast|lunch|dinner|supper|[a-z]+days?)))|(?:ال)?لحوم${CERTAIN_MEATS})`,
      `${PLANT_FOOD}نباتي`,
      `(?:مش ب?اكل|ما? ?ب?اكلش|ما? ?بكلش|ما ب?اكل|لا (?:اكل|اتناول)|(?:بطلت|وقفت|تركت) (?:اكل )?) ?(?:ال)?(?:لحوم|لحمه|لحما?)${CERTAIN_MEATS}`,
    ),
    // "Can I eat chicken?" is asked by who eats none.
    when: (text) =>
      !/(?<!مش )(?:باكل|بحب) (?:ال)?(?:فراخ|دجاج)|(?<!(?:can|could|may|should|do|not|never|t)(?: i)? )\beat (?:only )?chicken/.test(
        text,
      ),
    change: { preferences: { diet: 'vegetarian' } },
    ar: 'نباتي',
    en: 'Vegetarian',
  },
  {
    said: phrases(
      '(?:eat(?:ing)?|having) (?:meat|everything) (?:again|now)|(?:no longer|not) (?:a )?(?:vegan|vegetarian) (?:any ?more|now)',
      'باكل كل حاجه|رجعت (?:ا?كل )?(?:لل|ال|ل)?(?:لحوم|لحمه)|(?:لم اعد|بطلت ابقي|مبقتش|معدتش) نباتي',
    ),
    change: { preferences: { diet: 'omnivore' } },
    ar: 'بتاكل كل حاجة',
    en: 'You eat everything',
  },
);

/** No meat at home makes nobody a vegetarian, and a vegan who speaks of meals without meat stays one. */
export const diet: Rule = (request) => {
  const text = withoutNotRefused(request.text);
  const told = dietTold({ ...request, text });
  const isStricter = request.prefs.diet === 'vegan' && !/vegetarian|نباتي/.test(text);
  const isOfMeat = told && told !== 'unclear' && told.preferences?.diet === 'vegetarian';
  return isStricter && isOfMeat ? undefined : told;
};

export const kitchen = oneOf(
  {
    said: phrases(
      "no cooking|don't (?:want to |like to )?cook(?! (?:too )?(?:much|a lot))|can't cook|cannot cook|hate cooking|no kitchen",
      'مش (?:ب|هعرف ا|عايز ا|بعرف ا|بحب ا)طبخ(?! كتير)|مبطبخش|مبعرفش اطبخ|معرفش اطبخ|مفيش مطبخ|معنديش مطبخ|من غير طبخ|بلاش طبخ',
    ),
    change: { preferences: { kitchen: 'none' } },
    ar: 'أكل من غير طبخ',
    en: 'No-cook meals',
  },
  {
    said: phrases(
      'microwave only|only (?:have |got |a |own )*microwave',
      'ما?يكرويف (?:بس|فقط)|غير ما?يكرويف',
    ),
    change: { preferences: { kitchen: 'microwave' } },
    ar: 'مايكرويف بس',
    en: 'Microwave only',
  },
  {
    said: phrases(
      '(?:no|without (?:an? |the )?) ?(?:oven|stove|fryer)',
      '(?:معنديش|مفيش|ما ?عندي|ليس لدي|من غير|بدون) (?:فرن|بوتاجاز|مقلاه)',
    ),
    change: { preferences: { kitchen: 'basic' } },
    ar: 'طبخ بأدوات بسيطة',
    en: 'Cooking with simple tools',
  },
  {
    said: phrases('(?<!(?:can|could|should|do) )i cook|i can cook|full kitchen', 'بطبخ|بعرف اطبخ|عندي مطبخ'),
    when: (text) => !mentions(text, FAMILY_HOME),
    change: { preferences: { kitchen: 'full' } },
    ar: 'بتطبخ عادي',
    en: 'You can cook',
  },
);

/** "بسرعة" is about the meals unless it is about the weight, or about how soon one is hungry again. */
const NOT_OF_MEALS = /عضل|وزن|تخن|ازيد|(?:بجوع|جعان|بشبع|بتعب|بزهق|زهقت|اوصل) بسرعه/;

const MAX_COOKING_MINUTES = 240;
const COOKING_MINUTES =
  /(?:(?:طبخ|اطبخ|تحضير|احضر|cook\w*|prep(?:are)?(?: time)?) (?:\S+ ){0,3}?(\d{1,3}) ?(?:دقي|min)|(\d{1,3}) ?(?:دقي\S*|دقايق|min\w*) (?:\S+ ){0,2}?(?:لل?طبخ|اطبخ|في المطبخ|(?:اعمل|احضر|اجهز)(?: فيها| فيهم)? (?:ال)?(?:اكل|غدا|عشا|فطار|وجبه)|(?:to|for) cook\w*))/;

/** How long somebody will stand in the kitchen. */
const cookingTime: Rule = ({ text }) => {
  const [, after, before] = COOKING_MINUTES.exec(text) ?? [];
  const minutes = Number(after ?? before);
  if (!(minutes > 0 && minutes <= MAX_COOKING_MINUTES)) return undefined;
  return {
    preferences: { maxPrepMinutes: minutes },
    lines: [{ ar: `الطبخ ${arabicDigits(minutes)} د بالكتير`, en: `Cooking takes ${minutes} min at most` }],
  };
};

const inLittleTime = oneOf(
  {
    said: phrases(
      "(?:quick|fast|easy) to (?:make|cook|prepare)|(?:quick|fast|easy|simple) (?:\\w+ )?(?:meal|food|recipe|dinner|lunch|breakfast)|(?:no|little|not much) time|don't (?:really )?have (?:the |much |any |enough )?time|less cooking|cook(?:ing)? less|don't (?:want to |like to )?cook (?:too )?(?:much|a lot)",
      '(?:مفيش|معنديش|ما ?عندي|ليس لدي|مش لاقي) (?:اي )?وقت|وقت قليل|وقتي ضيق|(?:صعب|متعب)\\S* (?:\\S+ )?(?:في )?(?:ال)?(?:تحضير|طبخ)',
      '(?:اكل|اكلات|اكله|وجبات|وجبه|حاجات|حاجه|شي|وصفات|اطباق) (?:سريع|سهل|بسيط)|سريعه? التحضير|[اب]?طبخ اقل|مش (?:عايزه? ا|هقدر ا|بحب ا|ب)طبخ كتير',
    ),
    change: { preferences: { maxPrepMinutes: 20 } },
    ar: 'أكل بيتعمل بسرعة (٢٠ دقيقة)',
    en: 'Quick meals (20 min)',
  },
  {
    said: phrases('بسرعه'),
    when: (text) => !speaksOfLoss(text) && !NOT_OF_MEALS.test(text),
    change: { preferences: { maxPrepMinutes: 20 } },
    ar: 'أكل بيتعمل بسرعة (٢٠ دقيقة)',
    en: 'Quick meals (20 min)',
  },
);

export const quickMeals: Rule = (request) => cookingTime(request) ?? inLittleTime(request);

const DORM: Choice = {
  said: phrases('dorm|hostel|student housing', 'سكن(?![ء-ي])|(?:ال)?مدينه (?:ال)?جامعيه|غربه|متغرب'),
  change: { preferences: { eatingContext: 'dorm' } },
  ar: 'سكن طلبة أو غربة',
  en: 'Living in student housing or away from family',
};

const eatingPlace = oneOf(
  {
    said: FAMILY_HOME,
    change: { preferences: { eatingContext: 'family_home' } },
    ar: 'أكل البيت مع العيلة',
    en: 'Home cooking with the family',
  },
  DORM,
  {
    said: phrases(
      'eat(?:ing)? out|restaurant|delivery|takeaway',
      'باكل بر[هاي](?![ء-ي])|اكلي (?:كله |معظمه |دايما )?بر[هاي](?![ء-ي])|(?:اكل|اتناول|باكل) (?:ال)?(?:طعام |وجباتي )?(?:خارج|بره)|بطلب دليفري|دليفري|مطاعم',
    ),
    change: { preferences: { eatingContext: 'eat_out' } },
    ar: 'أكل برا أو دليفري',
    en: 'Eating out / delivery',
  },
);

/** Nobody has a whole kitchen in a dorm. */
export const eatingContext: Rule = (request) => {
  const understood = eatingPlace(request);
  if (understood === undefined || understood === 'unclear') return understood;
  if (understood.preferences?.eatingContext !== 'dorm') return understood;
  const kitchen = request.prefs.kitchen === 'full' ? 'basic' : request.prefs.kitchen;
  return { ...understood, preferences: { ...understood.preferences, kitchen } };
};

export const packedLunch = oneOf({
  said: phrases(
    'lunch ?box|packed lunch|take (?:food |lunch |it |them )?to (?:work|the office|school)',
    'اكل الشغل|باخد اكل معايا|لانش بوكس|علبه اكل|اخده (?:معايا )?(?:ال|لل)?شغل',
  ),
  change: { preferences: { packedLunch: true } },
  ar: 'غدا تاخده معاك',
  en: 'Lunches to take with you',
});

export const proteinPowder = oneOf(
  {
    said: phrases(
      '(?:no|off|stopped|quit|without) (?:taking |the )?whey|no protein powder|(?:no|without) supplement',
      '(?:مش عايز|من غير|بلاش|بطلت|وقفت|مش باخد) (?:ال)?واي(?! ?فاي)|من غير مكملات|مش باخد مكملات|بلاش مكملات',
    ),
    change: { preferences: { proteinPowder: false } },
    ar: 'من غير واي بروتين',
    en: 'No protein powder',
  },
  {
    said: phrases(
      'i (?:use|take|have) whey|protein powder ok|whey (?:is )?(?:ok|fine)',
      '(?:عندي|باخد|بشرب|عادي) واي',
    ),
    change: { preferences: { proteinPowder: true } },
    ar: 'واي بروتين مسموح',
    en: 'Protein powder allowed',
  },
);

export const variety = oneOf(
  {
    said: phrases(
      '(?:keep|want|like) (?:me on )?(?:the |my )?same (?:meals?|food)|same breakfast|less variety|repeat (?:the )?meals',
      'نفس الفطار|تنويع اقل|مش محتاج تنويع|(?:خليني|خلي|خليها|عايز|عايزه|عاوز|اريد|ابي|ابغي|كرر) (?:علي |لي )?نفس (?:ال)?(?:اكل|وجبات|وجبه|طعام)',
    ),
    // Who is bored of the same breakfast wants the opposite.
    when: (text) => !mentions(text, BORED),
    change: { formula: { variety: 'low' } },
    ar: 'تنويع أقل',
    en: 'Less variety',
  },
  {
    said: new RegExp(
      `${phrases('more variety|different (?:meals|food)', '(?:كل يوم|دايما|علي طول) نفس|تنويع|نوع(?:لي)? (?:ال|في ال)?اكل|اكل مختلف').source}|${BORED.source}`,
      'g',
    ),
    change: { formula: { variety: 'high' } },
    ar: 'تنويع أكتر',
    en: 'More variety',
  },
);

export const shoppingReach = oneOf(
  {
    said: phrases(
      'local market|no supermarket|souq',
      'بشتري من السوق|(?<=ال)سوق بس|مفيش سوبر ?ماركت|محلات الحي',
    ),
    change: { preferences: { shoppingReach: 'everywhere' } },
    ar: 'أكل متاح في أي سوق',
    en: 'Foods from any local market',
  },
  {
    said: phrases('imported (?:is )?(?:ok|fine)|hypermarket|gourmet', 'مستورد عادي|هايبر'),
    change: { preferences: { shoppingReach: 'specialty' } },
    ar: 'المستورد مسموح',
    en: 'Imported foods OK',
  },
);

export const jobActivity = oneOf(
  {
    said: phrases(
      'manual (?:labou?r|work)|construction|physical job',
      'شغل[يه]? (?:بدني|يدوي|تقيل)|عامل بناء',
    ),
    change: { preferences: { jobActivity: 'manual' } },
    ar: 'شغل بدني',
    en: 'Physical job',
  },
  {
    said: phrases('on my feet|standing job', 'واقف طول اليوم|شغال علي رجلي'),
    change: { preferences: { jobActivity: 'standing' } },
    ar: 'شغل أغلبه وقوف',
    en: 'On your feet at work',
  },
  {
    said: phrases('desk job|office job|sit all day', 'شغل مكتبي|قاعد طول اليوم|شغلي مكتب'),
    change: { preferences: { jobActivity: 'desk' } },
    ar: 'شغل مكتبي',
    en: 'Desk job',
  },
);
