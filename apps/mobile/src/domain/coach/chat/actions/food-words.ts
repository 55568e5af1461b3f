import { anyOf, stemOf, wordOf } from '../phrases';

const WISH = '(?:عايزه?|عاوزه?|بدي|ابي|ابغي|ودي|نفسي|محتاجه?|اريد|ارغب|حابه?|حابب|هدفي|لازم)';

export const HUNGRY_PHRASES = anyOf(
  /(?:always|so|still|constantly) hungry/,
  /i(?:'?| a)m (?:always |still |so |really |very )?hungry/,
  /hungry all (?:the )?time/,
  wordOf('starving'),
  /never full|(?:portions?|meals?) (?:are |is )?(?:way |too |so )*(?:small|tiny)/,
  /(?:ال)?(?:وجبه|وجبات|حصه|حصص|كميه|كميات|اكل) (?:\S+ )?(?:قليله?|صغيره?)(?: (?:علي|اوي|جدا)|(?= *$)| مش)|(?:مش |ما )(?:ب[يت])?(?:تكفي|يكفي|كفي)ني|نفسي مفتوحه|شهيتي (?:مفتوحه|عاليه)/,
  wordOf('جعان', 'جعانه', 'جوعان', 'جايع', 'جايعه'),
  /بجوع/,
  /مش بشبع|مبشبعش|مش شبعان|الاكل مش مشبع/,
  /(?:ميت|هموت) من الجوع/,
  /اشعر بالجوع/,
);

export const TOO_FULL_PHRASES = anyOf(
  /(?<!(?:gym|place|room|bar|it)(?:'?s| is| was)? )too full/,
  /too much food|(?:portions?|meals?) (?:are |is )?(?:way |too |so )*(?:big|large|huge)/,
  /(?:ال)?(?:وجبه|وجبات|حصه|حصص|كميه|كميات|اكل) (?:\S+ )?(?:كبيره?|كتيره?|كثيره?) (?:علي|اوي|جدا)/,
  /(?:can'?t|cannot) finish (?:the |my |all my )?(?:food|meals?)/,
  /شبعان اوي/,
  /الاكل كتير/,
  /(?:مش (?:قادر|بقدر)|ما? ?ب?ا?قدرش) اخلص الاكل/,
);

/** A wish to grow. Being heavy is none, and neither is having put on weight. */
export const GAIN_PHRASES = anyOf(
  /(?<!in )(?<![a-z])bulk(?:ing)?(?![a-z])/,
  /(?<!(?:^| )i )gain (?:some |more |a bit of )?(?:weight|mass|size)/,
  /(?:^|to |wanna )put on (?:some |more )?(?:weight|size|mass)/,
  new RegExp(`${WISH} (?:ان )?(?:ازود|ازيد|اتقل|اكسب|زياده) (?:في )?(?:وزن|وزني|الوزن)(?!\\p{L}| ال)`, 'u'),
  new RegExp(`${WISH} (?:ان )?اتخن`),
  /(?:ازود|زياده) وزني/,
  new RegExp(`${WISH} (?:ان )?(?:وزني يزيد|يزيد وزني)`),
  wordOf('بلك'),
);

export const LOSE_PHRASES = anyOf(
  /want to cut(?= *$| (?:weight|fat|now|for|before))/,
  /start (?:a )?cut(?:ting)?(?= *$| (?:weight|fat|now|for|before))/,
  /go on a cut/,
  /(?<![a-z])cutting(?= *$| (?:weight|fat|now|phase|for|before))/,
  /(?<!(?:^| )i )lose (?:some |more |my |the )?(?:belly )?(?:weight|fat|kilos)/,
  /(?:weight|fat).* lose it/,
  /lose [0-9٠-٩]+ ?(?:kg|kilos?|pounds|lbs?)/,
  /drop (?:some )?(?:weight|fat|kilos)/,
  /(?:fat|weight) loss|(?:need|want|have) to cut [0-9]+ ?(?:kgs?|kilos?|lbs?|pounds)/,
  /slim down/,
  // "Why don't I get slimmer?" wishes for no new goal.
  wordOf(/(?<!(?<!\p{L})(?:ما|مش|مو|مب|لا) )(?:اخس|اخسس|انحف|انشف)/u, 'نحف', 'تنشيف', 'تخسيس'),
  /اخسر (?:شويه |[0-9٠-٩]+ ?)?(?:من )?(?:وزن|الوزن|دهون|كيلو)/,
  /(?:kgs?|kilos?|pounds|lbs?) to lose/,
  /جسمي ينشف|(?:اشيل|انزل|اخسس|اتخلص من) (?:ال)?(?:كرش|بطن)\p{L}*/u,
  /(?:انقص|اخس|اخسر|خساره) [0-9٠-٩]+ ?كيلو|انزل (?:في |من )?(?:الوزن|وزني?(?!\p{L})|كيلو|[0-9٠-٩]+ ?كيلو)/u,
  /(?:حرق|احرق) (?:ال)?دهون/,
  /(?:خساره|انقاص|انقص|تقليل|نزول) (?:ال)?وزن/,
  /(?:افقد|فقدان|خساره) (?:بعض |قليلا من |[0-9٠-٩]+ ?)?(?:من )?(?:ال)?(?:وزن|دهون|كيلو)/,
);

export const MAINTAIN_PHRASES = anyOf(
  /maintain (?:my |the same )?weight|(?:want to|wanna|time to|just) maintain(?= *(?:$|now))/,
  /keep my weight/,
  /stay (?:at )?(?:the same|this) weight/,
  /ثبت (?:علي )?وزني/,
  /تثبيت (?:الوزن|وزني)/,
  /(?:احافظ|المحافظه|الحفاظ) علي (?:الوزن|وزني)/,
);

/** What people most often will not eat. */
export const FOODS = wordOf(
  /peanut butter|cream cheese|brown rice|greek yogh?urt|almond milk|seafood|fish|tuna|chicken|beef|meat|eggs?|milk|dairy|cheese|yogh?urt|vegetables|broccoli|onions?|shrimps?|prawns?|crabs?|lobsters?|squid|rice|bread|beans|oats|potato(?:es)?|tofu|mushrooms?|eggplants?|aubergines?|okra|zucchinis?|spinach|cauliflower|tomato(?:es)?|garlic|cabbage|sardines|salmon|liver|lentils|chickpeas|avocados?|peas|carrots?|beets?|cottage cheese|nuts|quinoa|olives?|salads?|pasta|fruits?|dates|mayo(?:nnaise)?|ketchup|pickles|(?:bell )?peppers|coconut|coriander|hummus|labneh|sweet potato(?:es)?/,
  /زبده (?:ال)?(?:فول )?(?:ال)?سوداني|فول (?:ال)?سوداني|رز بني|الرز البني|(?:ال)?(?:ماكولات|اكلات|اكل) (?:ال)?بحر(?:يه|ي)|سمك|تونه|فراخ|دجاج|لحمه|لحوم|بيض|لبن|حليب|البان|جبنه|زبادي|خضار|فول(?! ?بادي)|عدس|رز|ارز|عيش|خبز|بصل|جمبري|كبده|بطاط(?:س|ا)?|شوفان|مشروم|باذنجان|بتنجان|بدنجان|باميه|كوس[هاي]|سبانخ|قرنبيط|بروكلي|بروكولي|طماطم|ثوم|توم|كرنب|ملوخيه|سردين|سلمون|حمص|افوكادو|بسله|جزر|بنجر|قلقاس|دياي|كبه|مكسرات|كينوا|زيتون|سلطه|سلطات|مكرونه|فاكهه|فواكه|تمر|بلح|ربيان|روبيان|طعميه|لبنه|شوربه|عسل|فلفل|مخلل|مايونيز|كاتشب|كزبره|جبنه فيتا|فيتا(?!\p{L})/u,
);

/** One food for another is a matter of the meal plan, not of what is in the kitchen. */
export const FOOD_SWAP = /swap|replace|instead of|rather than|بدل|بدال|تبديل|استبدال|بديل|عوض|مكان ال/;

export const FOOD_WORDS = anyOf(
  FOODS,
  // How fast to lose is a matter of the meals.
  /(?:weight|fat) loss|(?:kgs?|kilos?) (?:a|per|each|every) week|كيلو (?:في|كل) ?(?:ال)?اسبوع|los(?:e|ing) (?:weight |fat )?(?:slow|fast|quick|too)|(?:اخس|انحف|انزل|نزل|ننزل|ينزل)\p{L}* (?:\S+ )?(?:اسرع|شويه شويه|بسرعه|ب(?:ال)?راحه|بهدوء|ابطا)/u,
  /meal|diet|calorie|kcal|macros?(?![a-z0-9_])|protein|carbs?(?![a-z0-9_])|recipe|snack|breakfast|lunch|dinner|food/,
  /(?<!\p{L})(?:keto|cook(?:ing)?|prep|portions?|broccoli|pork|seafood|spicy|sugar|fried|intermittent|microwave|oven|stove|kitchen|eat(?:ing)? out|delivery|broke|afford|whey|fruits?|veggies|salads?|lamb|turkey|salmon|quinoa|pasta|nuts|sweets?|dessert|chocolate|pizza|burgers?)(?!\p{L})/u,
  /vegan|vegetarian|allerg|cheaper|less expensive|too expensive|budget/,
  /(?:don'?t|do not|can'?t|cannot|never) eat|lactose|ramadan|(?<!\p{L})fasting(?! cardio)(?!\p{L})/u,
  stemOf(
    'وجبه',
    'وجبات',
    'وجبت',
    'رجيم',
    'دايت',
    'سعرات',
    'بروتين',
    'كارب',
    'نشويات',
    'سناك',
    'ميزاني',
    'نباتي',
    'صيام',
    'لاكتوز',
    'كيتو',
    'طبخ',
    'تحضير',
    'لحم',
    'لحوم',
    'اطبخ',
    'بطبخ',
    'كربوهيدرات',
    'مكسرات',
    'مطبخ',
    'فرن',
    'بوتاجاز',
    'ميكرويف',
    'مايكرويف',
    'دليفري',
    'فاكه',
    'فواكه',
    'خضروات',
    'سلط',
    'شوربه',
    'مكرونه',
    'بيتزا',
    'برجر',
    'شوكولا',
    'كينوا',
    'سلمون',
    'شاورما',
    'كشري',
    'حراق',
    'مطاعم',
    /[اب]?صيام (?:ال)?متقطع/,
    /(?:اصوم|صيام) [0-9]/,
  ),
  stemOf('اكل', 'باكل', 'هاكل', 'مباكل', 'حساسي', 'طعام', 'اتناول'),
  wordOf(
    'ارخص',
    'رخيص',
    'رخيصه',
    'اوفر',
    /(?<!يا )غالي/,
    /واي(?! ?فاي)/,
    'حار',
    'شطه',
    'غاليه',
    'افطر',
    'اتغدي',
    'اتعشي',
    'فطار',
    'فطاري',
    'غدا',
    'غدايا',
    'عشا',
    'عشايا',
    'العشاء',
    'الافطار',
  ),
);

/** When to train in Ramadan changes no meals. */
export const TRAINS_IN_RAMADAN =
  /^(?=.*(?:رمضان|ramadan))(?=.*(?:(?<!\p{L})[اهبن]{0,2}(?:تمرن|تدرب|لعب)|تمرين|جيم|train|work ?out|gym|lift))(?!.*(?:اكل|وجب|eat|meal|food))/u;

/** What is dear may be the gym. */
export const OTHER_PRICES =
  /^(?=.*(?:غالي|ارخص|رخيص|expensive|cheap))(?=.*(?:جيم|اشتراك|بنش|جهاز|اجهزه|دمبل|كتاب|جزمه|لبس|مدرب|تطبيق|gym|member|equipment|machine|dumbbell|trainer|shoes|subscription|(?<!\p{L})app(?!\p{L})))/u;

/** What is not to be eaten; a list of foods may follow. */
export const AVOIDANCE_WORDS = anyOf(
  /stop (?:giving|sending) me|لا اكل/,
  /allerg|intoleran|حساسي|مباكل|مبحبش|ما (?:ب)?(?:احب|حب)|مش باكل|بدون|من غير/,
  /(?:don'?t|do not|can'?t|cannot|never) (?:eat|like)/,
  wordOf('no', 'without', 'hate'),
);

/** "I can't lose weight" wishes for just that. */
export const NOT_ABLE = anyOf(
  /can'?t|cannot|couldn'?t|unable/,
  /مش (?:قادره?|عارفه?|بقدر)|ما? ?ب?ا?قدرش|لا استطيع/,
);

/** What somebody has in the kitchen. */
export const AT_HAND =
  /(?<!\p{L})(?<!(?:rather|to|not|would|should) )(?:have|got|left|fridge)(?!\p{L})|عند(?:ي|نا)|معا(?:ي|يا)|لدي|فاضل|باقي|[تث]لاجه/u;
