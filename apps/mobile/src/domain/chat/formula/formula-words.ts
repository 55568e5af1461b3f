import { anyOf, wordOf } from '../phrases';

/** Words of the formula's subjects. They are wishes; who only tells how it was wishes nothing. */

export const RESET = anyOf(
  /reset (?:my |the )?(?:formula|settings|program)/,
  /back to default|default settings/,
  /ارجع للافتراضي|الاعدادات الافتراضيه|رجع الاعدادات/,
);

const ARABIC_REPS = '(?<!\\p{L})و?(?:ال)?(?:عدات|تكرارات)';
export const TOO_MANY_REPS = anyOf(
  /too many reps|reps (?:are |feel )?(?:way )?too (?:high|much|many)/,
  new RegExp(`${ARABIC_REPS} (?:كتيره?|كثيره|عاليه)`, 'u'),
);
export const TOO_FEW_REPS = anyOf(
  /too few reps|reps (?:are |feel )?too (?:low|few)/,
  new RegExp(`${ARABIC_REPS} (?:قليله|قليل)`, 'u'),
);
export const HEAVIER = anyOf(
  /(?<!(?:feels?|felt|feeling|is|are|getting|got|i'?m) )heavier/,
  /(?<!(?:have|has|got) )heavy weights?/,
  /(?:lower|fewer|less|low) reps/,
  /وزن (?:اتقل|اعلي|تقيل)|اوزان تقيله(?! (?:عليا|اوي|قوي|جدا))|(?:عدات|تكرارات) اقل/,
  wordOf('اتقل', 'اثقل'),
);
export const LIGHTER = anyOf(
  /(?:more|higher|high) reps|lighter weights?/,
  wordOf('pump', 'بامب'),
  /(?:عدات|تكرارات) (?:اكتر|اكثر|اعلي)|(?:وزن|اوزان) اخف/,
);

export const MORE_SETS = anyOf(
  /more sets|extra sets?|add (?:a |an |another )?sets?/,
  /(?:مجموعات|سيتات) (?:اكتر|اكثر)|زود (?:لي )?(?:ال)?(?:مجموعات|مجموعه|سيتات|سيت)/,
);
export const FEWER_SETS = anyOf(/(?:fewer|less) sets/, /(?:مجموعات|سيتات) اقل|قلل (?:ال)?(?:مجموعات|سيتات)/);

export const SHORTER_REST = anyOf(
  /(?:shorter|less|faster) rest|rest less/,
  /راحه (?:اقل|اقصر)|قلل (?:ال)?راحه/,
);
export const LONGER_REST = anyOf(/(?:longer|more) rest|rest more/, /راحه (?:اكتر|اكثر|اطول)|زود (?:ال)?راحه/);

export const TOO_SORE = anyOf(
  /(?:too|always|very) sore|sore all the time/,
  /عضلاتي واجعاني|بتكسر/,
  wordOf('مكسر', 'متكسر', 'متكسره'),
);
export const HARDER = anyOf(
  /(?<!(?:getting|got|gets|feels?|felt|becoming|is|are|was|it'?s|much|even) )harder/,
  /too easy|more intense|push me|to failure/,
  /(?<!(?:بقي|بقت|بقوا) )(?<!\p{L})اصعب(?!\p{L})/u,
  /سهل (?:اوي|قوي|جدا)|لحد الفشل|شد عليا/,
);
export const EASIER = anyOf(
  /(?<!(?:getting|got|gets|feels?|felt|becoming|is|are|was|it'?s) )easier(?! (?:on|for|version|variation|option|alternative|exercise|squat|push|pull|lunge|bench|row|dip))/,
  /too hard|too much for me|too intense/,
  // What becomes harder by itself is no wish for more.
  /(?:getting|got|gets|feels?|becoming|is|are) (?:much |even |a lot |so )?harder/,
  /(?<!\p{L})اسهل(?!\p{L})|(?:بقي|بقت|بقوا) اصعب/u,
  /صعب (?:اوي|قوي|جدا)|كتير عليا|تقيله? (?:عليا|اوي|قوي|جدا)/,
);

export const MORE_VOLUME = anyOf(
  /more volume|more exercises/,
  /(?<!(?:have|got|has) )more work(?! (?:on|for|at))/,
  /(?:حجم|شغل|تمارين) (?:اكتر|اكثر)/,
);
export const LESS_VOLUME = anyOf(
  /too many exercises|less volume|less work(?! (?:on|for|at))|fewer exercises/,
  /(?:حجم|تمارين|شغل) اقل|(?:ال)?تمارين كتيره? (?:اوي|قوي|عليا)|قلل عدد (?:ال)?تمارين/,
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
  /(?:اجهزه|مكن) (?:اكتر|اكثر)|(?:بحب|عايزه?) (?:ال)?اجهزه/,
);
export const FREE_WEIGHTS = anyOf(
  /free weights|more (?:barbell|dumbbell)s?/,
  /اوزان حره|دمبل وبار|بار ودمبل/,
);
export const BODYWEIGHT = anyOf(
  /more bodyweight|bodyweight exercises/,
  // The weight of the body can also be weighed.
  /(?:ب|تمارين |حركات )وزن (?:ال)?جسم|وزن الجسم (?:اكتر|اكثر|بس)/,
);

/** Who has had enough of the same exercises wants others. */
export const ENOUGH_OF_THE_SAME =
  /(?:bored|tired|sick|زهق|زهقت|مليت)(?: \S+){0,4} (?:same exercises|نفس التمارين)/;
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
export const PERIODIZATION = anyOf(/periodi[sz]|deload|mesocycle/, /دورات تمرين|اسبوع تخفيف|ديلود|بيريود/);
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
