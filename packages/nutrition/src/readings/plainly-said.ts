/** "ساندويتش", "سندويشة" */
const SANDWICHES = /(^| )[سص]ا?ندوي?ت?[شس]ت?ه?(ات|ين)?(?= |$)/g;

/** One eats half of it. */
const HALF_A_RACK = /^half (?:an? )?(?=rack of .*ribs)/;
const CHICKEN_ON_SKEWERS = /^((?:\S+ )?(?:سيخ|سيخين|اسياخ)) (?:ال)?(?:فراخ|دجاج|فرخه)$/;
/** "موكا ساقعة" is another drink than a hot one. */
const COLD_COFFEE = /(^| )(?:قهوه )?(موكا|لاتيه|امريكانو) (?:ساقعه?|بارده?|مثلجه?|متلجه?)(?= |$)/;
const JUICE_OF = /(^| )عصر (?=مانج|برت|ليمون|لمون|فراول|فرول|جواف|تفاح|قصب|رمان|بطيخ|كوكتيل|جزر)/;
const SPOON_TO_EAT_WITH = /((?:معلق|ملعق|معالق|ملاعق)\S*) (?:طعام|اكل|سفره) (?:من )?/;
/** Who names no weight and no patty has it in a bun. */
const CHICKEN_BURGER = /^((?:\d+|اتنين) |)(?:وجبه )?(?:برجر (?:فراخ|دجاج)|تشيكن برجر)(?: وجبه)?( \d+)?$/;
const BEEF_BURGER = /^((?:\d+|اتنين) |)(?:وجبه )?برجر لحمه?(?: وجبه)?( \d+)?(?=$| (?:مع|من غير|بدون|بلا) )/;

/** Four eat of it: half a tray is two servings. */
const OF_A_TRAY =
  /^(?:an? |1 )?(نصف?|ثلث|تلت|ربع|half|third|quarter) (?:of )?(?:an? |the |ال)?(?:(?:حله|قدر|جدر|طنجره|tray of|pan of|pot of) |(?=صينيه ))(?=\S)/;
/** "مجبوس ربع القدر" */
const TRAY_BEHIND = /^(\D+?) (نصف?|ثلث|تلت|ربع) (?:ال)?(حله|قدر|جدر|طنجره|صينيه)$/;
const SERVINGS_OF: Readonly<Record<string, string>> = {
  ثلث: '1.33',
  تلت: '1.33',
  third: '1.33',
  ربع: '1',
  quarter: '1',
};

/** "Pizza, no blue cheese": neither word names what was eaten. */
const NO_KIND_OF =
  /(?<=\S) (no|without) (?:the |any )?([a-z]+) (dressing|sauce|pudding|cheese|cream|butter|oil|onions?|pickles?|syrup|beans|mayo|mayonnaise|peppers?)(?=$| no | without )/g;
const NO_KIND_OF_AR =
  /(?<=\S) (من غير|بدون|بلا) (?:ال)?(صوص|صلصه|جبنه|جبن|زيت|عيش|خبز) (?:ال)?(?!(?:و|ب|مع |في |من غير |بدون |بلا ))(\D\S+)$/;

export const inUsualWords = (phrase: string): string =>
  phrase
    .replace(NO_KIND_OF, ' $1 $2 $1 $3')
    .replace(NO_KIND_OF_AR, ' $1 $2 $1 $3')
    .replace(/^(?:كم|كام) (?:(?:حبه|قطعه|شريحه|لقمه) )?(?=\S)/, 'شويه ')
    .replace(/(^| )(?:re?gh?ee?f|ra8eef)\S* (?=ha?wa)/, '$1')
    .replace(/(^| )(?:من )?(?:(?:ال)?حجم )?ال(كبيره?|صغيره?|وسط|عايلي)(?= |$)/g, '$1$2')
    .replace(/(^| )[تث]من (?=كيلو)/, '$10.125 ')
    .replace(/(^| )(و|وال|بال|ب|ال)?لمون(?= |$)/, '$1$2ليمون')
    .replace(/((?:^| )(?:صباع|صوابع|اصابع)) بطاطس$/, '$1 بطاطس محمره')
    // Half the fat is no half of the milk.
    .replace(/ نصف? (?:ال)?دسم(?= |$)/, ' قليل الدسم')
    .replace(TRAY_BEHIND, '$2 $3 $1')
    .replace(OF_A_TRAY, (_, part: string) => `${SERVINGS_OF[part] ?? '2'} حصه `)
    .replace(COLD_COFFEE, '$1ايس $2')
    .replace(/ (?:raw weight|weighed raw)$/, ' raw')
    .replace(/ (?:uncooked|dry) weight$/, ' dry')
    .replace(HALF_A_RACK, '')
    .replace(/ pounds? of (?=\S)/, ' lb ')
    .replace(/(^| )رغيف (?=شاورما|كبده|سجق|كفته|برجر)/, '$1سندوتش ')
    .replace(CHICKEN_ON_SKEWERS, '$1 شيش طاووق')
    .replace(/(^|\d )skewers? (?:of )?chicken$/, '$1chicken skewers')
    .replace(SANDWICHES, '$1سندوتش$2')
    .replace(SPOON_TO_EAT_WITH, '$1 كبيره ')
    .replace(JUICE_OF, '$1عصير ')
    .replace(CHICKEN_BURGER, '$1زنجر$2')
    .replace(BEEF_BURGER, '$1همبرجر$2');

/** Where people eat; of some, a food is called so too. */
const RESTAURANTS =
  'البيك|كنتاكي|ماكدونالدز?|شيك شاك|دا?نكن دون\\S+|دا?نكن(?! دون)|تيم هورتنز|كوستا|بوبايز|فايف جايز|بابا جونز|نادوز|باسكن(?: روبنز)?|كري?سبي كريم|krispy kreme|هرفي|كودو|هارديز|برجر كنج|صب ?واي|ستاربكس|بيتزا هت|دومينوز|جان برجر|بازوكا|al ?baik|kfc|mc ?donald ?s?|burger king|hardees|subway|starbucks|costa|tim hortons|pizza hut|domino ?s|papa john ?s|dunkin|five guys|shake shack|popeyes|nando ?s|baskin(?: robbins)?|jollibee';

const AT_A_RESTAURANT = new RegExp(
  `^(?:(?:i|we|had|ate|went|lunch|dinner|breakfast|\\S*(?:اكلت|كلت|كنت|رحت|فطرت|اتغديت|اتعشيت)|فطار|غدا|عشا) )*(?:at|from|in|to|من|في|عند) (?:ال)?(?:${RESTAURANTS})$`,
);

/** Whether a phrase tells no more than where somebody ate. */
export const isPlace = (phrase: string): boolean => AT_A_RESTAURANT.test(phrase);

const ARABIC_END = '(?= |$)';
const COUNTED_IN =
  'slices?|wedges?|cups?|glass(?:es)?|cans?|tins?|bottles?|scoops?|pieces?|skewers?|cloves?|packets?|bags?|sachets?|jars?';

const SUGAR_FREE =
  '(?:دايت|زيرو|لايت|ماكس|بلاك|(?:من غير|بدون|بلا) سكر|diet|zero|light|max|(?:no|zero|without) sugar|sugar free)';

const MEAT_WITH_STAPLE = '(?:صحن |طبق )?(?:كبسه|مندي|مظبي|مضغوط|بخاري|برياني|مجبوس|مكبوس|شاورما)';
const STAPLE_LEFT_OUT = '(?:من غير|بدون|بلا) (?:ال)?(?:رز|ارز|خبز|عيش)(?: .*)?$';
const NOT_EATEN =
  '(?:(?:i )?(?:haven t|have not|havent|didn t|did not|didnt|never) (?:eaten|eat|had|have)|(?:لسه |لسا )?(?:مش|مو|ما|لم|mesh|mish|msh|ma) (?:اكلت?|كلت|ذقت|akalt|kalt)ش?|ما?(?:اكلت|كلت)ش?)(?: (?:اليوم|النهارده|امس|امبارح))?';
/** "I don't remember" is no cheese. */
const NOT_KNOWN =
  '(?:مش|mesh|mish|msh) (?:فاكر|عارف|متذكر|متاكد|جعان|ه\\S{3}|حاط|حاب|عا[يو]ز|قادر|لاقي|ناوي|fak|3aref|3arf|aref|arf|ga3an)\\S*';
const NOTHING_EATEN = new RegExp(`^(?:${NOT_EATEN}|${NOT_KNOWN})(?= |$)`);

const FORGOTTEN = new RegExp(`^${NOT_KNOWN}(?= |$)`);

/** "I don't know what I ate" */
export const isForgotten = (phrase: string): boolean => FORGOTTEN.test(phrase);

/** Whether a plainly said phrase tells of no food at all. */
export const isNothingEaten = (phrase: string): boolean => NOTHING_EATEN.test(phrase);

/** What somebody did who ate. */
export const ATE =
  'اكلت|كلت|كليت|اكلنا|كلنا|شربت|شربنا|اخذت|خذيت|خدت|اخدت|اخذنا|جبت|جبنا|طلبت|طلبنا|فطرت|تغديت|اتغديت|تعشيت|اتعشيت|اتسحرت|تريقت|تريگت|عملت|عملنا|سويت(?! بوت)|سوينا|طبخت|حطيت|لقيت';
/** "وشربت بعده بيبسي", "and I had three slices" */
const WHO_ATE = new RegExp(
  `^(?:(?:انا|اليوم|النهارده|امس|امبارح|الصبح|[وف]?(?:${ATE}))(?: (?:بعده|بعدها|بعدين|معاه|معها|معه|منه|منها|بس|كمان|علي|في (?:ال)?(?:مطعم|شغل|بيت|دوام)|عند \\S+))* )+(?=\\S)|^(?:(?:and|then|so|later|today) )*(?:i|we) (?:just |only |also )?(?:had|ate|drank|ordered|grabbed|got|took|finished) (?=\\S)|^(?:grabbed|snacked on|ordered|drank|ate|had) (?=\\S)`,
);

/** What is said of a food and its amount in ways of its own, and the plain way; both folded. */
const PLAINLY: readonly (readonly [RegExp, string])[] = [
  [/^(?:دا?نكن دون\S+|dunkin do\S+) (?=شوك|choc|جلي|glaz|فاني|كرام|caram)/, 'دونات '],
  [/(برجر|ناجتس|بانيه|فراخ|ستربس) كوكي(?= |$)/, '$1'],
  // "بست" is no six of them.
  [/^(?:عصير )?بست (مانج\S+|جواف\S+|تفاح)(?: علبه)?$/, 'عصير $1 علبه'],
  // They sell nothing but sandwiches.
  [/^(?:من |a )?(?:صب ?واي|subway) (?:30 ?(?:سم|cm)|footlong|12 ?inch) (?=\S)/, '2 سندوتش '],
  [
    /^(?:من |a )?(?:صب ?واي|subway) (?:(?:15|6) ?(?:سم|cm|inch) )?(?!.*(?:سندوتش|sandwich|salad|سلطه|cookie|كوكيز))(?=\D)/,
    'سندوتش ',
  ],
  // where it was ordered
  [/^(?:\S+ )?(?:طلبت|طلبنا|جبت|جبنا|اشتريت|شريت) من (?!كنتاكي|البيك)\S+ (?=\S)/, ''],
  [
    new RegExp(
      `(^| )(?:من |from |a |وجبه )?(?:${RESTAURANTS}) (?=(?:\\d+ )?(?:قطع\\S* |pieces? )?(?!\\d|قطع|piece)\\S)|(?<=\\S)(?<!(?:^| )(?:وجبه|meal)) (?:من |from )?(?:${RESTAURANTS})(?=$| \\d+ (?:قطع|pieces?))`,
    ),
    '$1',
  ],
  [/ (?:ب|في )?(?:ال)?(?:(?:قلايه|مقلايه|مقلاه) (?:ال)?هوا[ئي]يه|اير ?فراير)(?= |$)/, ' مشوي'],
  [/(^| )air fr(?:yer|ied)(?= )/, '$1baked'],
  [/^مش (?:كتير|كثير|قوي|اوي) (?=\S)/, 'شويه '],
  [/ ب(?:ال)?سكر (?:دايت|زيرو|لايت|ستيفيا)(?= |$)/, ' من غير سكر'],
  [/ و?مش بسكر(?= |$)/, ' من غير سكر'],
  // what somebody did
  [WHO_ATE, ''],
  [/(^| )(?:من )?دون (?=\S)/, '$1بدون '],
  [/ غير محلاه?(?= |$)| غير محلي(?= |$)/, ' بدون سكر'],
  [/ محلا[هي](?= |$)/, ''],
  [/ (?:بدون|من غير|بلا) (?:ال)?(?:دسم|دهون)(?= |$)/, ' خالي الدسم'],
  // what says nothing of the food
  [/(^| )كل (?=ال\S)/, '$1'],
  [
    /(?:^| )(?:(?:about|around|roughly|approx|like(?= \d)|approximately|maybe|probably|perhaps|possibly|just|only|almost|today|yesterday|this morning|for (?:breakfast|lunch|dinner|a snack)|leftover)(?= |$))+/g,
    '',
  ],
  [
    new RegExp(
      `(?:^| )(?:حوالي|تقريبا|يجي|يجوا|يعني|كده|كدا|بس|فقط|لوحده|لوحدها|النهارده|امبارح|الصبح|بليل|بالليل|باقي|بتاعي|بتاعتي|علي (?:الفطار|الغدا|العشا|الريق)|في (?:الفطار|الغدا|العشا))${ARABIC_END}`,
      'g',
    ),
    '',
  ],
  [
    / من (?:(?:ع|علي|عند) )?(?:ال)?(?:عربيه|شارع|محل|سوبر ماركت|سوبرماركت|مطعم|بره|بيت|كشك|فرن|تلاجه)(?: الشارع)?(?= |$)/,
    '',
  ],
  [/ من (?:امبارح|الصبح|يومين)(?= |$)/, ''],
  [/ (?:من عند|from|off) .*$/, ''],
  [/^(?=(?:بيضه|تمره|لوزه)(?: |$))/, '1 '],
  [/^(?:an? )?double espresso/, '2 espresso'],
  [/^(?:an? )?couple of (?=\S)/, '2 '],
  [/^(?:(?:an?|the|1) )?(?:whole|entire) (?=.*pizza)/, '1 '],
  [/^(?:ال)?(بيتزا .*)كامله(?= |$)/, '1 $1'],
  [/(?<=^| )(?:ال)?(?:خبز|عيش) (?:ال)?محمص$/, 'توست'],
  // "100 g pasta before cooking"
  [/ قبل (?:ال)?(?:طبخ|سلق|طهي|تسويه)(?= |$)/, ' ناشف'],
  [/^(.*\d.*?) ((?:before|pre) (?:cooking|boiling|cooked)|uncooked|dry weight)$/, '$1 dry'],
  [/(^| )uncooked(?= )/, '$1dry'],
  [/ قبل (?:ال)?تن[ضظ]يف(?= |$)/, ''],
  [/ غير (?:ال)?مملح\S*/, ''],
  [/ وزن(?:ه|ها)?(?= (?:\d|نص|ربع|كيلو))/, ''],
  [/^(?:potato )?wedges$/, 'potato wedges'],
  // "Not much" says little of a rice, and the cheese is never of a kind of "much".
  [/(?<=\S) مش (?!قديم|بلدي|فلاحي|صعيدي|مصري|و|مع |ب)\S+/, ''],
  [/((?:معلق|ملعق|معالق|ملاعق)\S*(?: (?:كبيره|صغيره))?) طحينه$/, '$1 طحينه خام'],
  [/(^| )قهوه (?=اسبر[يا]س|اكسبر[يا]س|لاتيه|كابتشينو|كابوتشينو|موكا|فلات|سبانش)/, '$1'],
  [/^(\S+) of them$/, '$1'],
  [/^(?:قهوه )?(اسبريسو) د(?:و)?بل(?= |$)/, '2 $1'],
  [/^دو?بل (?:شوت )?(?=اسبريسو)/, '2 '],
  // "تلت معالق" are three, and "تلت رغيف" is a third.
  [
    /(?<=^| )تلت (?=(?:معالق|ملاعق|ارغفه|حتت|قطع|شرايح|علب|اكياس|اطباق|صوابع|اقراص|اكواب|فناجين|اسياخ|كيزان|\S{3,}ات)(?: |$))/,
    '3 ',
  ],
  [/(?<=(?:^| )(?:خبز|عيش|توست|بيتزا|شيبس|كوكيز|بسكوي?ت|باستا|مكرونه)) بروتين(?= |$)/, ''],
  [/(^| )(بال|ب|ال)?(?:صوص|صلصه) (?:ال)?(?:احمر|حمرا)(?= |$)/, '$1$2صلصه'],
  [/((?:كوبايه|كوب|مج|كاسه?|cup|mug) (?:of )?)(?:كاكاو|cocoa)(?= |$)/, '$1هوت شوكليت'],
  [/(^| )لبن حامض(?= |$)/, '$1لبن رايب'],
  [/\bchicken 65\b/, 'crispy chicken'],
  [/\b(cashew|pistachio|walnut|pecan|almond|peanut)s? nuts?\b/, '$1s'],
  [/\bdeca(?:f|ff|ffeinated) (?=cappuccino|latte|mocha)/, ''],
  // names that hold an amount
  [/\bdouble (?:whopper|quarter pounder)(?: with cheese)?\b/, 'double cheeseburger'],
  [/\bben (?:and )?jerry ?s\b(?: ice cream)?/, 'ice cream'],
  // "كشري كبير دوبل عدس"
  [/(?<=\S) (?:دوبل|زياده|اكسترا|extra) (?!زيت)\S+$/, ''],
  // "I ate nothing but an apple", and fries that one didn't finish
  [new RegExp(`^${NOT_EATEN} (?:(?:شي|شيء|حاجه|any\\w*) )?(?:غير|الا|سوي|but|except) `), ''],
  [/^(?:ما|مو|مش) (?:كملت|خلصت)\S* (?=\S)/, 'شويه '],
  [/^(?:i )?(?:didn t|did not|couldn t) finish (?:(?:the|my|all) )*(?=\S)/, 'few '],
  [/ (?:و)?(?:شلت|شيلت) من(?:ه|ها) (?:ال)?/, ' من غير '],
  [/^كسره (?=خبز|عيش)/, 'شويه '],
  [/^((?:\S+ )?لقم(?:ه|تين|ات)(?: صغيره)?)$/, '$1 عيش'],
  // The oil of what was fried is in it.
  [/(?<=(?:مقلي|محمر)\S*) ب(?:ال)?(?:زيت|دهن)(?: (?:ال)?زيتون| دره| ذره| (?:ال)?حر)?(?= |$)/, ''],
  [/(?<=fried \S* ?)(?:in|with) (?:a (?:little|bit of) )?(?:\S+ )?oil$/, ''],
  [/ (?:on the way|while) .*$/, ''],
  // when it was, how wide it is and what it has
  [/(?:^| )(?:ال)?ساعه \d+(?: (?:ونصف?|وربع|الا ربع|ص|م|صباحا|مساء))*(?= |$)/, ''],
  [/(?:^| )\d+ ?(?:inch|inches|cm|انش|بوصه|سم)(?= |$)/, ''],
  [/(?:^| )\d+ ?(?:kcal|cals?|calories|سعره|سعرات|كالوري)(?: of)?(?= |$)/, ''],
  [/ في (?:ال)?(كوبايه|كوب|مج|كاسه?|طبق|صحن)(?: (?:ال)?(كبير|صغير)ه?)?(?= |$)/, ' $1 $2'],
  // A patty of a quarter of a pound
  [/(^| )(?:whopper|و?وابر|ووبر|وبر)(?= |$)(?! jr)/, '$1large beef burger'],
  [/ for (?:two|three|four|[2-4])(?: people| persons)?$/, ''],
  // what it cost
  [/(?<=\S) (?:ب ?|ابو |ام )\d+$/, ''],
  [/ (?:ب ?\d+ ?|ب\S+ )(?:جنيه|جني|ج|ريال|دينار|درهم|ليره)(?= |$)/, ''],
  [/ (?:بتاع|بتاعه|بتاعت|بتوع) \S+/, ''],
  // what was cooked for all is logged as what one of them eats
  [/^(?:حله|طاسه) (?=.)/, ''],
  [/ (?:للعيله|للاسره|للبيت|للعيال|للولاد|للاولاد|للبنت|للواد)$/, ''],
  [/(\d)(gr?m?s?|grams?|ml|kgs?|oz|جم|جرام|غم?|مل)(?= |$)/g, '$1 $2'],
  // "3 x eggs", "eggs x3"
  [/^(\d+) ?x ?(?=\D)/, '$1 '],
  [/^(.+) x ?(\d+)(?=$| (?:no|without|بدون|من غير|grilled|roasted?|fried|baked|boiled)(?: |$))/, '$2 $1'],
  // without their yolks they are whites
  [/^(.*?)(?:(?:hard|soft|boiled) )*eggs? (?:no|without) (?:the )?yolks?$/, '$1boiled egg whites'],
  [/^بيضتين(?: مسلوق\S*)? (?:من غير|بدون) (?:ال)?صفار\S*$/, '2 بياض بيض'],
  [/^(\d+ |)بيض\S*(?: مسلوق\S*)? (?:من غير|بدون) (?:ال)?صفار\S*$/, '$1بياض بيض'],
  [/\bthin (?=slices?\b)/, 'small '],
  [/\bthick (?=slices?\b)/, 'large '],
  [/(شريحه|شرايح|حته) رفيعه/, '$1 صغيره'],
  [/^(.+) (نص|ربع|تلت)(?:ه|ها)$/, '$2 $1'],
  // "سجق ٢ ساندوتش", "فطيرة مشلتتة ربع فطيرة"
  [/^(\S+) (\d+) سندوتش(?:ات)?$/, '$2 سندوتش $1'],
  [/^((\S+)(?: \S+)?) (نص|ربع|تلت) \2(?= |$)/, '$3 $1'],
  // "ايس كريم بولتين مانجا"
  [/^(.+) (بولتين|بوله|\d بولات?) (\S+)$/, '$2 $1 $3'],
  // "نص حبة شواية" is half a chicken
  [/^(نص|ربع) حبه (?=.)/, '$1 '],
  // Nobody eats garlic by itself: it is the sauce beside a grilled chicken.
  [/^(?:ال)?(?:توم|ثوم)$/, 'توميه'],
  [/^(?:the )?garlic$/, 'garlic sauce'],
  [/^(?:ال)?شربه(?= |$)|^شربت (?=عد[سص]|خضار|فراخ|كوارع|طماطم|لسان)/, 'شوربه '],
  // "بيضة نص سوا" is half done, and no half
  [/(بيض\S*) (?:نصف? (?:سوا|سوي|استوا)|برشت)(?= |$)/, '$1 برشت'],
  [/(^| )بالبن(?= |$)/, '$1باللبن'],
  [/ايسكريم/, 'ايس كريم'],
  [/(^| )(?:ال)?حساء(?=( |$))(?: ال(?=\S))?/, '$1شوربه$2'],
  [
    /(^| )(?:linguin[ei]|fett?ucc?ine|tagliatelle|penne|fusilli|rigatoni|farfalle|orecchiette)(?= |$)/,
    '$1pasta',
  ],
  [/(^| )(?:بيني|بينا|فيتوتشيني|فوتشيني|فتوتشيني|لينجويني|تالياتيلي|فوسيلي)(?= |$)/, '$1مكرونه'],
  [/\bveggie (?=saus|mince|nugget|meat|ball)/, 'vegan '],
  [/(^| )roasties(?= |$)/, '$1roast potatoes'],
  [/(?<=[a-z] )(?:subs?|hoagies?|heros?|butty|butties|sarnies?|baps?)$/, 'sandwich'],
  [/\b(?:strips|rashers)(?: of)? (?=(?:turkey |beef )?bacon\b)/, 'slices '],
  [/(^| )take ?(?:away|out) (?=\S)/, '$1'],
  [/^((?:\d+ )?)sandwich (?!with |of |and |in )([a-z ]+)$/, '$1$2 sandwich'],
  [/\b(slices?(?: of)?) (?=(?:beef|lamb)$)/, '$1 roast '],
  [/(?<=\S) on the side(?= |$)/, ''],
  [/\byorkshire puds?\b/, 'yorkshire pudding'],
  [/\bbattered (?:cod|haddock|plaice|fish)\b/, 'portion fish fillet pane'],
  [/(^| )لقمه (?:ال)?قاضي(?= |$)/, '$1زلابيه'],
  // "رغيف محشي جبنة" is filled with it
  [/((?:رغيف|عيش|خبز|فينو|سندوتش|بطبوط|كرواسون|بيتا|توست)(?: \S+)?) محشيه? (?=\S)/, '$1 ب '],
  [/(سندوتش\S* (?:طعميه|فلافل)) محشيه?(?= |$)/, '$1'],
  [/ (?:علي\S* )?(?:بال)?تقليه(?: زياده)?$/, ''],
  // Nobody stuffs ten zucchini for himself.
  [/^([5-9]|\d\d) محشي(?= |$)/, '$1 صوابع محشي'],
  [/^جوز (?!هند|الهند|\d)(?=\S)/, '2 '],
  [/لبن زبادي/, 'زبادي'],
  [/^(?=\S{3,}ايه(?: |$))/, '1 '],
  // "تفاحة الا ربع", "موزة واحدة"
  [/^(.+?) الا ربع(?= |$)/, '0.75 $1'],
  [/^((?:(?!نفر|حصه|وجبه|طبق|صحن|حبه|قطعه|رغيف)\D)+) (?:واحده?|وحده|one)$/, '1 $1'],
  [/^(\S+) (?:واحده?|وحده) (?=ب|مع )/, '1 $1 '],
  [/(?<=.) (?:واحده?|وحده|one)$/, ''],
  [/(?<=^|(?:شاي|قهوه|نسكافيه) .*)(?<=^| )(\d+) سكر$/, '$1 معلقه سكر'],
  [/^(\d+|one|two|three) sugars?$/, '$1 tsp sugar'],
  // what a food is compared with
  [/^(?:an? |(?:حته|قطعه) )?(.+?) (?:في )?(?:قد|بحجم|حجم) (?:علبه )?(?:ال)?كبريت\S*$/, '30 جم $1'],
  [/^(?:علبه كبريت|an? matchbox(?: (?:sized?|piece))*(?: of)?) (.+)$/, '30 جم $1'],
  [/^(?:حته |قطعه )?(.+?) (?:قد|بحجم|حجم) (?:ال)?(?:كف|كوتشينه)(?: \S*(?:ايد|يد)\S*)?$/, '100 جم $1'],
  [/^(?:an? )?thumb(?: (?:sized?|piece))*(?: of)? (.+)$/, '20 g $1'],
  [/^(?:قد |حجم )?عقله (?:ال)?(?:صباع|صابع|اصبع) (.+)$/, '20 جم $1'],
  [/^(?:an? )?(?:palm|deck of cards)(?: (?:sized?|piece))*(?: of)? (.+)$/, '100 g $1'],
  [/^(?:an? )?fist(?: (?:sized?|piece))*(?: of)? (.+)$/, '1 cup $1'],
  // "Dosa 1 no"
  [/^(.+) (\d+) nos?$/, '$2 $1'],
  // "2 pizza slices"
  [
    new RegExp(
      `^((?:(?:\\d\\S*|an?|one|two|three|four|five|six|half|quarter|of) )*)((?!an? |one |(?:two|three|four|five|six) \\w+$)\\D+) (${COUNTED_IN})$`,
    ),
    '$1$3 $2',
  ],
  // Those without sugar are one drink, whatever their makers call them.
  [
    new RegExp(`^(.*?)(?:كوكا ?كولا|كوكا|كولا|بيبسي|coca cola|coke|cola|pepsi) ${SUGAR_FREE}$`),
    '$1كولا دايت',
  ],
  [
    new RegExp(
      `^(.*?)(?:سفن(?: ?اب)?|سبرايت|ميرندا|ميريندا|فانتا|شويبس|7 ?up|sprite|fanta|mirinda|schweppes) ${SUGAR_FREE}$`,
    ),
    '$1صودا دايت',
  ],
  // a number that is none of how many
  [/\b(?:7|seven) up\b/, '7up'],
  [/\b(?:7|seven) (?=vegetables)/, ''],
  [/(?:كرواسون )?(?:7|سفن) (?:days|دايز)(?: croissants?)?/, 'packaged croissant'],
  [/(?:^| )(?:4|four) (?=cheeses? pizza)/, ' '],
  [/^(.*بيتزا) (?:ب ?)?(?:4|اربع|اربعه) (?:انواع )?(?:اجبان|جبن\S*)$/, '$1 جبنه'],
  [/ ب?(?:7|سبع|سبعه) (?=خضار|خضر)/, ' بال'],
  [
    /(?:(?:قهوه|نسكافيه|coffee|nescafe) )?(?:3|three) (?:في|in) (?:1|واحد|one)(?= |$)(?: coffee| nescafe)?/,
    'كوفي ميكس',
  ],
  // Half a bird with its rice is a large plate of it.
  [/^ربع (?:دجاجه?|فراخ|فرخه) (مندي|مظبي|مضبي|مضغوط|كبسه|بخاري)(?: \S*رز)?$/, 'طبق $1 دجاج'],
  [/^نصف? (?:دجاجه?|فراخ|فرخه) (مندي|مظبي|مضبي|مضغوط|كبسه|بخاري)(?: \S*رز)?$/, 'طبق كبير $1 دجاج'],
  // Without its rice or its bread it is the meat.
  [new RegExp(`^${MEAT_WITH_STAPLE} لحمه? ${STAPLE_LEFT_OUT}`), 'لحمه مشويه'],
  [new RegExp(`^${MEAT_WITH_STAPLE}(?: دجاج| فراخ)? ${STAPLE_LEFT_OUT}`), 'فراخ مشويه'],
  [/^(?:chicken )?(?:kabsa|mandi|biryani|machboos) (?:without|no) (?:the )?rice$/, 'grilled chicken'],
  // A dip comes by the plate and the spoon.
  [/((?:كوبايه|كوب|حفنه|كمشه|حبات) )حمص$/, '$1حمص مسلوق'],
  // the British ones
  [/^((?:an? )?(?:small |large |big |few )?(?:plate|bowl|side|portion|few)?(?: of)?) chips$/, '$1 fries'],
];

/** A phrase of a typed meal as the foods and their portions are named. */
export const plainlySaid = (phrase: string): string =>
  PLAINLY.reduce((said, [form, plain]) => said.replace(form, plain).trim(), phrase);
