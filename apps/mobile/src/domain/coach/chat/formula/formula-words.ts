import { anyOf, wordOf } from '../phrases';
import { LESS_OF, MORE_OF, ofThese, SHORTER } from '../wish-verbs';

/** Words of the formula's subjects. They are wishes; who only tells how it was wishes nothing. */

export const RESET = anyOf(
  /reset (?:my |the )?(?:formula|settings|program)/,
  /back to default|default settings/,
  /ارجع للافتراضي|الاعدادات الافتراضيه|رجع الاعدادات/,
);

const ARABIC_REPS = '(?<!\\p{L}|بين )و?(?:ال)?(?:عدات|تكرارات)';
export const TOO_MANY_REPS = anyOf(
  /too many reps|reps (?:are |feel )?(?:way )?too (?:high|much|many)/,
  new RegExp(`${ARABIC_REPS} (?:كتيره?|كثيره|عاليه)`, 'u'),
);
export const TOO_FEW_REPS = anyOf(
  /too few reps|reps (?:are |feel )?too (?:low|few)/,
  new RegExp(`${ARABIC_REPS} (?:قليله|قليل)`, 'u'),
);
export const HEAVIER = anyOf(
  /heavier(?<!(?:feels?|felt|feeling|is|are|getting|got|i'?m) heavier)/,
  /(?<!(?:have|has|got) )heavy weights?/,
  /(?:lower|fewer|less|low|reduce|decrease) (?:the |my )?reps|add (?:some |more )?weight(?= *$)/,
  /وزن (?:اتقل|اعلي|تقيل)|اوزان تقيله(?! (?:عليا|اوي|قوي|جدا))|(?:عدات|تكرارات) اقل/,
  ofThese(MORE_OF, 'اوزان'),
  ofThese(LESS_OF, 'عدات|تكرار'),
  wordOf('اتقل', 'اثقل'),
);
export const LIGHTER = anyOf(
  /(?:more|higher|high|increase|raise) (?:the |my )?reps|lighter weights?/,
  ofThese(MORE_OF, 'عدات|تكرار'),
  wordOf('pump', 'بامب'),
  /(?:عدات|تكرارات) (?:اكتر|اكثر|اعلي)|(?:وزن|اوزان) اخف/,
);

const SETS = 'مجموع|سيت|مجاميع';
export const MORE_SETS = anyOf(
  /more sets|one more set|extra sets?|(?:add|increase) (?:a |an |another |the |my |number of )*sets?/,
  /(?:مجموعات|سيتات|مجاميع) (?:اكتر|اكثر|زياده)/,
  ofThese(MORE_OF, SETS),
);
export const FEWER_SETS = anyOf(
  /(?:fewer|less) sets|too many sets|(?:reduce|lower|cut|decrease) (?:the |my |number of )*sets/,
  /(?:مجموعات|سيتات|مجاميع) (?:اقل|كتير|كثير)/,
  ofThese(LESS_OF, SETS),
);

export const SHORTER_REST = anyOf(
  /(?:shorter|less|faster) (?:rest|breaks? between)|rest less|rests? (?:\p{L}+ ){0,3}too long|too much rest/u,
  /راحه (?:بين \S+ )?(?:اقل|اقصر|كتير|كثير|طويل)/,
  ofThese(`(?:${LESS_OF}|${SHORTER})`, 'راحه|راحات'),
);
export const LONGER_REST = anyOf(
  /(?:longer|more) (?:rest(?! days?)|breaks? between)|rest more|rests? (?:\p{L}+ ){0,3}too short|not enough rest/u,
  /(?:راحه|ارتاح) (?:بين \S+ )?(?:اكتر|اكثر|اطول|قليل|قصير|مش كفايه)/,
  ofThese(`(?:${MORE_OF}|طول(?:لي)?)`, 'راحه|راحات'),
);

export const TOO_SORE = anyOf(
  /(?:too|always|very) sore|sore all the time/,
  /عضلاتي واجعاني|بتكسر/,
  wordOf('مكسر', 'متكسر', 'متكسره'),
);
export const HARDER = anyOf(
  /harder(?<!(?:getting|got|gets|feels?|felt|becoming|is|are|was|it'?s|much|even) harder)/,
  /too easy|more intense|push me|to failure|(?:not|isn'?t|aren'?t) (?:\p{L}+ )?(?:challeng|hard enough)|no challenge|more (?:of a )?challeng/u,
  /(?:workouts|exercises|program|plan|training) (?:is |are |feels? )(?:\p{L}+ )?easy(?!\p{L})/u,
  /(?:التمارين|التمرينات|البرنامج|الجدول) (?:كلها |كله |بقت |بقي |اصبحت |دي |ده )*سهله?(?!\p{L})|(?:لا|مش|ما|مفيش) (?:\p{L}+ )?(?:ب?تحدي?|بتتعبني|بيتعبني)(?!\p{L})/u,
  /(?:زود|زياده|رفع|ارفع|علي)(?:لي)? (?:ال)?شده|[انت]شد (?:في|اكتر)|التمرين (?:\S+ )?خفيف|(?:مش ب|مب)عرقش?/,
  /(?<!(?:بقي|بقت|بقوا) )(?<!\p{L})اصعب(?!\p{L})/u,
  /سهل (?:اوي|قوي|جدا)|لحد الفشل|شد عليا/,
);
export const EASIER = anyOf(
  /easier(?<!(?:getting|got|gets|feels?|felt|becoming|is|are|was|it'?s) easier)(?! (?:on|for|version|variation|option|alternative|exercise|squat|push|pull|lunge|bench|row|dip))/,
  /too hard|too much for me|too intense|hard for me/,
  /مش عا[يو]زه? (?:اتمرن|العب) (?:جامد|تقيل)/,
  // What becomes harder by itself is no wish for more.
  /(?:getting|got|gets|feels?|becoming|is|are) (?:much |even |a lot |so )?harder/,
  /(?<!\p{L})اسهل(?!\p{L})|(?:بقي|بقت|بقوا) اصعب/u,
  /صعبه? (?:عليا|علي|اوي|قوي|جدا|كتير)(?!\p{L})|(?<!راحه (?:\S+ )?)كتير عليا|تقيله? (?:عليا|اوي|قوي|جدا)/u,
);

export const MORE_VOLUME = anyOf(
  /(?:more|increase|raise) (?:the |my )?(?:training )?volume|more exercises/,
  /(?<!(?:have|got|has) )more work(?! (?:on|for|at))/,
  /(?:حجم|شغل|تمارين) (?:اكتر|اكثر)/,
  ofThese(MORE_OF, 'حجم|تمارين(?! (?:ال|ل|علي))'),
);
export const LESS_VOLUME = anyOf(
  /too many exercises|(?:less|lower|reduce|cut|decrease) (?:the |my )?(?:training )?volume|less work(?! (?:on|for|at))|fewer exercises/,
  /(?:حجم|تمارين|شغل) اقل|(?:ال)?تمارين كتيره? (?:اوي|قوي|عليا)/,
  ofThese(LESS_OF, 'حجم|تمارين(?! (?:ال|ل|علي))|حمل'),
);

export const FASTER_PROGRESS = anyOf(
  /progress faster|faster progress|increase (?:the )?weights? faster|add weight faster|bigger jumps/,
  /ا?تقدم اسرع|ازود (?:ال)?وزن اسرع|زود (?:ال)?وزن (?:بسرعه|اسرع)/,
);
export const SLOWER_PROGRESS = anyOf(
  /progress slower|slower progress|slowly increase|safer progress/,
  /ا?تقدم ابطا|بالراحه في الوزن|زود (?:ال)?وزن (?:ببطء|بالراحه)/,
);
export const START_LIGHTER = anyOf(/start(?:ing)? lighter|start light/, /ابدا (?:اخف|خفيف)|بدايه اخف/);

export const MACHINES = anyOf(
  /(?:prefer|more|use|only like) machines|machines instead/,
  /(?:اجهزه|مكن) (?:اكتر|اكثر)|(?:بحب|عايزه?) (?:ال)?اجهزه|ا?فضل (?:ال)?(?:اجهزه|مكن) علي/,
);
export const FREE_WEIGHTS = anyOf(
  /free weights|more (?:barbell|dumbbell)s?|only (?:want to |wanna )?(?:use )?(?:dumbbells|barbells)/,
  /اوزان (?:ال)?حره|دمبل وبار|بار ودمبل|(?:بار|دا?مبل\p{L}*) (?:اكتر|اكثر)/u,
);
export const BODYWEIGHT = anyOf(
  /more bodyweight|bodyweight exercises/,
  // The weight of the body can also be weighed.
  /(?:ب|تمارين |حركات )وزن (?:ال)?جسم|وزن الجسم (?:اكتر|اكثر|بس)/,
);

/** Who has had enough of the same exercises wants others. */
export const ENOUGH_OF_THE_SAME = anyOf(
  /(?:bored|tired|sick|زهق|زهقت|مليت)(?: \S+){0,4} (?:same exercises|نفس التمارين)/,
  /(?:bored|tired|sick) (?:of|with) (?:my |the |this |these |all )?(?:workouts?|exercises|routine|program|plan)/,
  /(?:workouts?|exercises|routine|program|plan|training) (?:is |are |(?:has )?(?:become|got|gotten) |feels? )?(?:\p{L}+ )?(?:boring|repetitive)|boring (?:workouts|exercises|routine|program|plan)/u,
  /(?:التمارين|التمرينات|البرنامج|الجدول|الخطه) (?:دي |ده |كلها |بقت |بقي )*(?:ممل|متشابه|متكرر|مكرر)/,
  /(?:زهقت|زهقان|زهقانه|مليت|ملل) من (?:ال)?(?:تمارين|برنامج|جدول|روتين)/,
);
export const MORE_VARIETY = anyOf(
  /more variety|different exercises|change (?:the )?exercises|switch (?:up )?exercises/,
  /تنويع|نوع (?:لي )?التمارين|تمارين مختلفه|(?<!\p{L})غير (?:لي )?التمارين/u,
);
export const SAME_EXERCISES = anyOf(
  /same exercises|(?:don'?t|do not) change (?:the )?exercises|keep (?:the )?exercises/,
  /نفس التمارين|متغيرش التمارين|ثبت التمارين/,
);

export const NO_WARMUP = anyOf(
  /(?:no|skip|without) (?:the )?warm[ -]?up|no time (?:to|for) (?:a )?warm/,
  /(?:من غير|بدون|بلاش|شيل) (?:ال)?(?:تسخين|احماء)|وقتا? (?:لل|ا)(?:تسخين|احماء|سخن)/,
);
export const WARMUP = anyOf(/warm[ -]?up/, wordOf('تسخين', 'احماء'));

export const CARDIO_FINISHER = anyOf(
  /cardio (?:at the end|after|finisher)|finish with cardio/,
  /كارديو (?:في الاخر|بعد|اخر التمرين|في اخر)/,
);
export const PERIODIZATION = anyOf(/periodi[sz]|deload|mesocycle/, /دورات تمرين|اسبوع تخفيف|ديلود|بيريودا/);
export const SLOW_RECOVERY = anyOf(
  /recover slowly|slow recovery|need more recovery/,
  /بستشفي ببطء|استشفائي بطيء|استشفايي بطيء|محتاج استشفاء اكتر/,
);

export const FIXED_SET_LOADS = anyOf(
  /(?:don'?t|do not|stop) (?:chang|adjust)(?:e|ing)? (?:the )?(?:next )?(?:sets?|weights?) (?:during|mid)/,
  /keep (?:the )?same weight (?:for all|every) sets?/,
  /متغيرش الوزن بين المجموعات|ثبت الوزن في كل المجموعات/,
);
export const SAME_REPS = anyOf(
  /same reps every (?:session|workout|time)|no heavy days?/,
  /نفس العدات كل مره|(?:من غير|بلاش) (?:يوم|ايام) تقيل/,
);
export const HEAVY_AND_LIGHT_DAYS = anyOf(
  /heavy ?(?:and|&|\/) ?(?:light|volume) days?|heavy days?|undulat/,
  /يوم تقيل ويوم (?:خفيف|حجم)|ايام تقيله وايام خفيفه/,
);

/** The one that the user looks at. */
export const ONE_EXERCISE = anyOf(/this (?:exercise|one|move|movement)/, /(?:التمرين|الحركه) (?:ده|دي|دا)/);
