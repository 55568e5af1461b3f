import type { CoachNotificationPrefs } from '@velmo/contracts';
import { anyOf, stemOf, wordOf } from '../phrases';

export const NOTIFICATION_WORDS = anyOf(
  /notif|remind|(?<![a-z])alerts?(?![a-z])|notify/,
  /ذكرني|فكرني|نبهني|تقول(?:ي|ي?لي) (?:ا?شرب|ا?تمرن)/,
  /ا?شعارات|اشعار|تنبيه|تذكير|نوتيفيكيشن|منبه/,
  /(?<!\p{L})(?:ال)?رسا(?:يل|يلك|له)(?!\p{L})|صحيني|ايقظني|بتبعت(?:ها|لي|ه)(?!\p{L})/u,
  /mute (?:everything|all|it all)|(?:hear|want to hear) from you|[اب]?سمع (?:صوتك|منك)/,
  /(?:text|message|ping|bother|disturb|bug|nag|wake) me(?! (?:feel|about))|(?:stop|quit) (?:telling|asking|nagging|bugging) me/,
  /(?:تبعت|ترسل|تزعج)(?:لي|ني)(?:ش)? (?!تمر|اكل|خط|وجب)/,
);

/** What wakes somebody had better be quiet at night. */
export const WAKES_ME =
  /(?:notif|remind|alert|تنبيه|اشعار|رسايل|تذكير)\S* (?:\S+ ){0,3}(?:wak|woke|ب[يت]صحيني|صحتني|توقظني|تزعجني بالليل)/;

/** Who drinks too little is best reminded. */
export const DRINKS_TOO_LITTLE = anyOf(
  /(?:forget|forgetting) to drink|(?:don'?t|never|not|hardly|barely) drink(?:ing)? (?:enough|much|any)(?: water)?/,
  /(?:مش|ما|لا) ب?[اش]?شرب (?:ال)?(?:ميه|ماء|مياه) (?:كفايه|كتير|خالص|كافيه)|(?:بنسي|انسي|نسيت) (?:ا?شرب|شرب) (?:ال)?(?:ميه|ماء|مياه)|م(?:ا)?بشربش ميه/,
);

/** "Remind me what my max was" asks for an answer. */
export const ASKS_TO_BE_TOLD = anyOf(
  /remind me (?:what|how|why|who|which|where|of (?:my|the))/,
  /فكرني (?:ايه|ازاي|كام|مين|فين|ليه|انا|كان)/,
);

/** Who asks for these with a time of day wants to be reminded then. */
export const REMIND_WORDS = anyOf(
  /remind|notify|wake me|منبه/,
  /صحيني|ايقظني/,
  /ذكرني|فكرني|نبهني/,
  /تذكير/,
  /notifications? at/,
);

/** "From tomorrow" is for good. */
export const ONE_DAY = anyOf(
  /(?<!(?:from|starting|as of) )(?:tomorrow|tonight)|in (?:an?|\d+|two|three|four|five|a few) (?:hours?|days?|weeks?)|next week/,
  /(?<!من )(?:بكره|غدا)(?! ورايح)(?!\p{L})|بعد (?:\S+ )?(?:يوم|يومين|ايام|ساعه|ساعتين|ساعات|اسبوع|اسبوعين|اسابيع)(?!\p{L})/u,
);

export const SUPPLEMENTS = anyOf(
  /creatine|supplements?|vitamins?|omega|protein (?:shake|powder)|(?<!\p{L})whey(?!\p{L})/u,
  /كرياتين|مكمل|فيتامين|اومي[جغ]ا|(?:ال)?واي بروتين/,
);

/** A thing to be reminded of: what follows is no time. */
export const OTHER_REMINDERS = anyOf(
  /remind me (?:to|about|of) (?!it|this|that)\p{L}|reminders? (?:to|for) (?:my )?(?!it|this|that|me|the morning|[0-9])\p{L}/u,
  /wake me|صحيني|ايقظني/,
  /(?:فكرني|ذكرني|نبهني) (?:ان |اني |لما |علشان |عشان )?(?:ا(?!ل|سبوع|ي)|ب(?!كر|عد|ليل|الليل|الصبح|المساء|وقت|ا?ستمرار)|بال(?!ليل|صبح|مساء|نهار))\p{L}{2,}/u,
);

/** They can't pause at some hours of the week alone. */
export const AT_TIMES = anyOf(
  /weekends?|at work|while i'?m|during|on holidays?|on vacation/,
  /ويك ?اند|(?:في|وقت|اثناء|خلال) (?:ال)?(?:شغل|عمل|دوام|اجازه|محاضره|مدرسه|صلاه|اجتماع)/,
);

/** They are missed, not asked for. */
export const NOT_COMING = anyOf(
  /(?:not|never|n'?t|stopped) (?:\w+ )?(?:get(?:ting)?|receiv(?:e|ing)|see(?:ing)?|com(?:e|ing)|work(?:ing)?|show(?:ing)?)(?! me)/,
  /(?:مش|مو|ما) (?:ب?[يت](?:جي|وصل|ظهر|شتغل|جيني|وصلني)|شغال)|م[ا]?ب?[يت](?:جي|وصل|ظهر|شتغل)\S*ش|لا تصل|لم تعد تصل|مبقتش ت(?:جي|وصل)/,
);

export const TOO_MANY_WORDS = anyOf(
  /(?:once|one|1)(?: (?!hour|glass|cup)\w+)? (?:a|per|each) day/,
  /(?:مره|واحده?)(?: واحده)? (?:بس )?(?:في|كل) ?(?:ال)?يوم|مره يوميا/,
  /زهقت من/,
);
/** "Stop sending so many" denies none of it. */
export const SO_MANY = anyOf(/too many|so many|that many|a lot of|spam/, wordOf(/ك[تث]يره?/));

export const LATE_WORDS = anyOf(
  /at night|sleep(?:ing)?(?!\p{L})|asleep/u,
  /after [0-9٠-٩۰-۹]/,
  wordOf('late', 'متاخر', 'ليل', 'بليل', 'ليلا', /نايمه?/, 'بنام', 'انام', 'النوم'),
  /بعد (?:الساعه )?(?:[0-9٠-٩۰-۹]|ال[ء-ي]+ه (?:مساء|ليلا|بالليل))/,
  /(?:after|past) (?:eight|nine|ten|eleven|twelve|midnight|work)/,
);
export const EARLY_WORDS = anyOf(
  /before (?:[0-9٠-٩]|six|seven|eight|nine|ten|noon)/,
  /(?<!فكرني |ذكرني )قبل (?:الساعه )?(?:[0-9٠-٩۰-۹]|ال[ء-ي]+ه (?:صباحا|الصبح))/,
);

/** Only what is named after these stays, or only that is wanted. */
export const ALL_BUT = anyOf(
  /except|apart from|other than|(?:all|everything|any) but/,
  /(?:ما ?)?عدا|باستثناء|(?<!\p{L})(?:الا|غير)(?!\p{L})/u,
);
/** "Only the water ones", but not "only in the morning". */
export const NOTHING_BUT = anyOf(
  /(?<!\p{L})(?:only|just)(?! (?:in|at|on|during|when|if|for|after|before|mornings|evenings)(?!\p{L}))(?!\p{L})/u,
  /(?<!(?:صبح|صباح|ليل|بليل|عصر|مغرب|مساء?|ضهر|ظهر) )(?:فقط|بس(?= *$))/u,
);

type Category = Exclude<
  keyof CoachNotificationPrefs,
  'reminderTime' | 'smartTime' | 'maxPerDay' | 'quietStart' | 'quietEnd'
>;

export const NOTIFICATION_CATEGORY_TERMS: readonly (readonly [Category, RegExp])[] = [
  [
    'hydration',
    anyOf(/water|hydrat/, wordOf('drink', 'ميه', 'ميا', 'مياه', 'ماء', 'الماء'), stemOf('شرب', 'اشرب')),
  ],
  ['coach', anyOf(/coach|kivo/, /الكوتش|المدرب|كيفو/)],
  ['weekly', anyOf(/weekly|summary/, /الاسبوعي|ملخص/)],
  ['motivation', anyOf(/motivation|encourag/, /تشجيع|تحفيز/)],
  ['nutrition', anyOf(/food|meal|nutrition/, stemOf('اكل', 'وجبات', 'وجبه'))],
  ['social', anyOf(/friend/, stemOf('صحاب', 'اصحاب', 'صحابي', 'اصدقاء', 'ربعي'))],
  ['recovery', anyOf(/rest day|recovery/, stemOf('راحه', 'استشفاء'))],
  ['progress', anyOf(/record|progress|(?<![a-z])prs?(?![a-z0-9_])/, /التقدم|ارقام/)],
  ['workout', anyOf(/work ?out|train|gym/, /تمرين|اتمرن|تدريب|الجيم/)],
];

export const STOP_PHOTO_REMINDERS = anyOf(
  /(?:stop|no|turn off|disable) (?:the )?(?:photo|check-?in) reminders?/,
  /(?:وقف|بلاش|اقفل) (?:تذكير )?(?:ب)?(?:الصور|صور المتابعه)/,
  /(?:stop|quit|no more|enough|don'?t) (?:\p{L}+ ){0,2}?(?:ask|remind|nag|bug|tell|pester)\p{L}* (?:\p{L}+ ){0,4}?(?:photos?|pictures?|pics?|check-?ins?)(?!\p{L})/u,
  /(?<!\p{L})(?:ما ?|م|لا |بطل |كفايه |بلاش )ت(?:طلب|فكر|ذكر|قول|زن)\p{L}* (?:\p{L}+ ){0,3}?(?:ب|ل)?(?:ال|ل)?(?:صوره?|تصوير|متابعه)(?!\p{L})/u,
);
