/*
 * Tells from a folded message how the user feels, what the gym is like, and whether it speaks of
 * one workout without naming a day. Each list joins English and Arabic patterns, written in the
 * letters that folding leaves, such as "ه" for "ة". Six of them come together in ONE_SESSION,
 * which tellsOfOneSession goes through for a text and then remembers the answer. The message
 * reader asks it only when no day was found, and a yes keeps the wish to that one workout.
 * Lookarounds in the patterns shut out phrases that share a word but mean something else.
 */
import { says } from './denials';
import { anyOf, stemOf, wordOf } from './phrases';
import { remembering } from './remembering';

/** How the user is today, and what the gym is like. */

export const SORENESS_WORDS = anyOf(
  wordOf('sore', 'soreness', 'doms', 'stiff', 'tight'),
  /(?:legs?|arms?|quads?|hamstrings?|glutes?|calves|back|chest|shoulders|abs) (?:are |is |feels? )?(?:still )?(?:so |totally |completely |really )?(?:dead|fried|toast|wrecked|destroyed|killing me|cooked|smoked|shot|jelly|tired|heavy from)/,
  /(?<!\p{L})(?:و)?(?:رجلي|رجليا|رجولي|دراعي|دراعاتي|ذراعي|كتافي|ارجلي) (?:لسه )?(?:متعب|مرهق|تعبان|مجهد)ه?(?!\p{L})/u,
  /عضل(?:ات|ه) \p{L}+ (?:لسه |ما ?زالت )?(?:متعب|مرهق|تعبان|مجهد)ه?(?!\p{L})/u,
  wordOf(/مت?كسر(?:ه|ين)?/, /مشدود(?:ه)?/, /شاد(?:د|ه)/, /مت(?:صلب|يبس|خشب|شنج)ه?/, /ناشفه?/, 'واجعاني'),
  /ب?يجيلي شد(?!\p{L})|(?<!(?:stomach|belly|period|menstrual) )cramp/u,
);
/**
 * These and the mild ones say how much, not what, so neither list is in ONE_SESSION: "very" alone
 * speaks of no workout.
 */
export const INTENSE_WORDS = anyOf(
  wordOf('very', 'really', 'super', 'extremely', 'so'),
  wordOf('جدا', 'اوي', 'قوي', 'جامد', 'خالص', 'موت'),
);
/**
 * "شويه?" takes both "شوي" and "شويه". The English ones have no bound at their end, so "mildly"
 * counts too.
 */
export const MILD_WORDS = anyOf(
  /a bit|a little|slightly|mild/,
  wordOf(/شويه?/, 'حبه', 'بسيط', 'خفيف', 'قليلا'),
);

/**
 * The guards keep out what only sounds like a full gym: "unpacked", a busy day at work ("شغل
 * زحمه"), "getting used to it". "No bench free" counts, while "no plan with free weights" doesn't,
 * because "free" may not be followed by "weights".
 */
export const CROWDED_WORDS = anyOf(
  /crowded|gym is (?:rammed|jammed|heaving)|(?<!\p{L})packed|busy gym|gym is (?:so |really |super |very )?(?:busy|full)|full gym|(?:so|too) many people/u,
  /(?<!يومي |وقتي |شغل |شغلي |بيت )زحم[هاة]|مزحوم|مزدحم|مليان ناس|الجيم مليان|طوابير/,
  /(?:being|getting) used(?! to)/,
  /(?:شغال|قاعد|واقف) عليه?ا? (?:حد|ناس)|(?:جيم|نادي) (?:فل|فول|ممتل\S+|مولع|مليء)(?!\p{L})/u,
  /(?<!\p{L})(?:في|فيه) (?:واحد|حد|ناس) (?:علي|واخد|قاعد علي) (?:ال)?(?:دا?مبل|بنش|بار|جهاز|مكنه|راك|كابل)/u,
  /(?:واخد|ماسك|شاغل|حاجز)(?:ه|ين)? (?:ال)?(?:دا?مبل|بنش|بار|جهاز|مكنه|راك|كابل)/,
  /(?:someone|somebody|people|a guy)(?:'?s| is| are)? (?:using|on) (?:the|my|it)(?!\p{L})|حد (?:قاعد|واقف|بيلعب|شغال) علي|حد واخد/u,
  // One station that is taken asks for the same: exercises that can do without it.
  /(?:machine|rack|bench(?:es)?|press|station|barbell|dumbbell|cable|smith|treadmill|everything)s? (?:is |are )?(?:all |always |still )?(?:taken|occupied|busy|in use|full)/,
  /(?:بنش|جهاز|بار|راك|كابل|كيبل|سميث|مكن|مكنه|بريس|مشايه|دمبل|اجهزه|كله|كل حاجه)(?:ات|ز)?\s*(?:ده |دي |كلها |كله |كلهم )?(?:مشغول|محجوز|متاخد)/,
  /(?:مفيش|مافيش|مش لاقيه?|ما في) (?:بنش|راك|جهاز|بار|مكنه|كابل|دمبل|مشايه)\S*(?: \S+)? فاضيه?|(?<!\p{L})no (?:\p{L}+ ){1,3}free(?! weights?)(?!\p{L})|hogging/u,
);

/** Not of one night: it may be so now, or every night. */
export const SLEEPLESS_WORDS = anyOf(
  /(?:can'?t|cannot|can not|unable to|trouble|struggl\p{L}* to|hard to) (?:fall |get to |get any )?(?:asleep|sleep)(?!\p{L})|insomnia/u,
  /(?:مش|ما|مو|مب) (?:عم )?ب?(?:عارفه?|قادره?|اعرف|عرف|اقدر|قدر) ا?نام(?!\p{L})|م(?:ا)?ب(?:عرف|قدر)ش ا?نام|(?:لا|لم) (?:استطيع|استطع|اقدر|اتمكن من) (?:ان )?(?:ال)?(?:نوم|انام)|(?:مش|مو) (?:جايلي|جاييني|بيجيلي|جايني) نوم|النوم (?:مش|مو) (?:جاي|بيجي)/u,
  wordOf('ارق'),
);

/**
 * Takes in all of SLEEPLESS_WORDS, so a phrase added there counts here too. In the patterns with
 * hours only 1 to 5 are few: "slept only 5 hours" matches, "slept 7 hours" doesn't, and neither
 * does "slept 10 hours", since the digit must stand right before the "h".
 */
export const POOR_SLEEP_WORDS = anyOf(
  SLEEPLESS_WORDS,
  /(?:didn'?t|did not|couldn'?t|could not|haven'?t) (?:really )?(?:sleep|slept)/,
  /slept (?:so |really |very |pretty )?(?:bad|badly|terribl|awful|poorly|like shit|like crap)/,
  /sleep (?:has been|is|was|'?s been) (?:so |really |very )?(?:bad|terrible|awful|poor|trash|horrible)/,
  /(?:bad|poor|terrible|awful|horrible|rough|no|little|not enough)(?: night'?s?)? sleep/,
  /(?:barely|hardly) (?:slept|any sleep)|(?:slept|sleep) (?:for )?(?:only |just |like )?[1-5] ?h|insomnia|sleep deprived|up all night|all.?nighter/,
  /(?:ما ?|م|لم )(?:نمتش|انم)|ما نمت|مش نايم|مش عارف انام|م(?:ا)?بنامش|(?:مش|لا|ما) (?:ب?انام|بنام)/,
  /(?<!\p{L})بنام (?:\S+ )?(?:[1-5١-٥] ?ساع|ساعتين|قليل|وحش|متاخر)|انام (?:قليلا|[1-5١-٥] ?ساع)/u,
  /نمت (?:وحش|قليل|متاخر|بس )|نوم(?:ي|ا)? (?:وحش|قليل|سي|سييا)/,
  /نمت (?:\S+ )?(?:[1-5١-٥]|ساعتين|تلات|اربع|ثلاث|خمس) ?(?:ساع|$)|نمت ساعتين/,
  /(?:لم|لا) (?:استطع|استطيع|اتمكن من) (?:ان )?(?:ال)?(?:نوم|انام)|slept (?:only |just )?(?:a )?(?:couple|few) (?:of )?hours/,
  wordOf('ارق', 'سهران', 'سهرانه', 'سهرت'),
);

export const TIRED_WORDS = anyOf(
  /(?<!\p{L})(?<!(?:shoes|gloves|phone) (?:are|is|look|looks) )tired(?! of)|exhausted|(?:no|low|zero) energy|drained|(?<!\p{L})wiped(?! the)|worn out|fatigued/u,
  stemOf(
    /تعبان(?:ه|ين)?(?!\p{L})/u,
    /متعب(?:ه)?(?!\p{L})/u,
    /مرهق/,
    /مجهد(?:ه)?(?!\p{L})/u,
    /هلكان/,
    /خلصان/,
    /مهدود/,
    /مكسل/,
    /مفرهد/,
    /مدغدغ/,
    /مطحون/,
    /متدمر/,
    /كسلان/,
    /منهك/,
  ),
  /(?:i'?m|i am|feel(?:ing)?) (?:so |totally |completely |absolutely )?(?:beat|wrecked|destroyed|knackered|shattered|spent|fried|burn(?:t|ed) out)(?!\p{L})/u,
  /(?:تمرين|جيم|شغل)\p{L}* (?:هدني|هلكني|كسرني|موتني|فرهدني)/u,
  /(?:حاسس|حاسه|اشعر|احس) ب(?:ال)?تعب(?!\p{L})/u,
  wordOf('تعبت', /ارهاق/, 'hungover', 'too sore'),
  /feel(?:ing)? (?:so |really )?(?:awful|terrible|horrible|rough|lousy|like (?:crap|shit|garbage|trash))(?! (?:about|when|after|if))/,
  /not (?:really )?feeling it(?! in)|(?:don'?t|not) (?:really )?feel(?:ing)? like (?:train|work|going|it|gym)|(?:مالي|ما لي|مليش|ماليش) (?:خلق|حيل|نفس|مزاج)(?!\p{L})/u,
  /(?:whole body|everything|all over) (?:is |feels )?sore|sore (?:\p{L}+ ){0,3}(?:all over|everywhere)|جسمي (?:كله )?مت?كسر/u,
  // A wish for less asks for the same.
  /take it easy|(?:light|lighter|easy|easier) (?:day|workout|session)(?!s)|(?:today|it) lighter/,
  /(?<!(?:اكل|اتعشي|افطر|اتغدي) )(?:حاجه|شي) خفيفه?(?! (?:اكل|للعشا|للفطار|للغدا|قبل))|(?:قلل|خفف) (?:ال)?تمرين(?!\p{L})|(?<!ال)(?:تمرين|يوم|اتمرن|العب|نلعب) (?:خفيف|هادي)|خليه?ا? خفيفه?/u,
  /(?:not|isn'?t) in the mood(?! for (?!training|the gym|a workout))|feel(?:ing)? (?:\p{L}+ ){0,2}(?:meh|weak|sluggish|lazy|flat)(?!\p{L})/u,
  /(?:not|haven'?t|didn'?t) (?:fully |yet |really )?recover|لم [يتا]تعاف|مش (?:في|ف) (?:ال)?مود|مش (?:فايق|رايق)ه?(?!\p{L})|مش يومي|(?:لا|ما|مش) (?:\p{L}+ )?ب?ال(?:نشاط|طاقه|حماس)(?!\p{L})/u,
  /(?:مفيش|مافيش|مليش|ماليش|معنديش) (?:اي )?(?:طاقه|حيل|نفس)|طاقتي (?:قليله|واطيه|خلصت)|بلا طاقه/,
);
/**
 * "Go heavy on" and "go hard at" are left out, since they speak of some one thing. "Strong" needs
 * "today" beside it. "وحش" is a beast here but "bad" in "نمت وحش", so it counts only after "حاسس
 * اني".
 */
export const ENERGETIC_WORDS = anyOf(
  /full of energy|energetic|(?:go|train|lift) (?:heavy|hard)(?! (?:on|at))|push me|feel(?:ing)? (?:great|amazing|strong today|fantastic)|lots of energy/,
  /(?:تمرين|خليه?ا?) (?:اقوي|اتقل|جامد|تقيل)|نشيط|طاقتي (?:عاليه|كويسه|حلوه)|(?:عا[يو]زه?) حاجه (?:تقيله|جامده)|طاقه (?:كبيره|عاليه|كتير)|(?<!\p{L})و?فايق|بنشاط|مفول|(?:حاسس|حاسه) اني (?:وحش|جامد)/u,
);

/**
 * A whole week and not one workout, so it is kept out of ONE_SESSION. TIRED_WORDS asks for a day,
 * workout or session after "easy", so "easy week" is found only here.
 */
export const LIGHT_WEEK = /(?:light(?:er)?|deload|easy|easier|recovery) week|اسبوع (?:خفيف|راحه|ديلود)/;

/**
 * Being away from training altogether, or just back from it. "Haven't trained legs" is left out,
 * because only a muscle was missed, and so is "missed you". Up to three words may stand between
 * the return and the break: in "back to the gym after 3 weeks" they are "to the gym". "ما لعبتش"
 * needs the end or a word of time after it, as it may also speak of a single exercise.
 */
export const MISSED_WORDS = anyOf(
  /(?<!\p{L})missed(?! (?:you|u)(?!\p{L}))/u,
  /skipped (?:[0-9]+|an?|the last) (?:weeks?|months?|days?|workouts?)|skipped (?:(?:my |a |the )?(?:last |whole )?\w* ?(?:workout|session|training|day|gym|yesterday))/,
  /(?:couldn'?t|could not|didn'?t|did not) (?:train|make it|go to the gym|work ?out)/,
  wordOf('فاتني', /فوت(?:ت|ه)?/, /فاتتني/),
  /(?:stopped|took a break from|haven'?t been) (?:training|working out|lifting|going|(?:to|in) the gym)|(?:وقفت|بطلت|سبت) (?:ال)?(?:تمرين|جيم|تمارين)/,
  /haven'?t (?:trained|worked out|lifted|gone|hit the gym)(?! (?:legs|chest|back|arms|shoulders|abs))/,
  /(?:ما|م) ?لعبتش(?= *(?:$|الاسبوع|امبارح|من|خالص|بقالي))/,
  /(?:ما|م) ?(?:الحقتش|لحقتش)|(?:ما|م) ?(?:روحتش|رحتش|نزلتش) (?:ال)?(?:جيم|تمرين|نادي)|(?:ما|م) ?(?:اتمرنتش|تمرنتش)|لم (?:اتمرن|اتدرب|اذهب الي)/,
  /(?<!\p{L})ما (?:رحت (?:ال)?(?:جيم|نادي|تمرين)|ا?تمرنت|ا?تدربت)|(?:بقالي|صارلي|صار لي) .{0,20}(?:مش ب|ما ب?|لا )(?:[اعن]?تمرن|لعب|اتدرب|روح (?:ال)?(?:جيم|نادي)|نزل)/u,
  // Who is back from a break.
  /(?:back|return(?:ing|ed)?) (?:\p{L}+ ){0,3}(?:after|from) (?:an? |my |the )?(?:[0-9]+ |\p{L}+ )?(?:weeks?|months?|years?|break|vacation|holidays?|trip|layoff|time off)(?!\p{L})/u,
  /(?:راجعه?|رجعت|ارجع|عدت|عايد) (?:\p{L}+ )?(?:من|بعد) (?:ال)?(?:سفر|اجازه|غيبه|غياب|انقطاع|توقف|فتره|بريك|مده|اسبوع|اسبوعين|شهر|شهرين|سنه|[0-9]+ (?:اسابيع|شهور|اشهر))(?!\p{L})/u,
  wordOf(/منقطعه?/, /انقطعت/, 'غبت'),
);

/** Where one trains only for now. */
export const AWAY_WORDS = anyOf(
  /hotel|travel(?:l?ing)(?!\p{L})|airport|on the road|(?:business|on a) trip|on vacation|(?:parents?|friend'?s?|mom'?s?) (?:place|house)/u,
  /فندق|اوتيل|مطار/,
  wordOf(/(?:عندي|عندنا|لدي|معايا) (?:ال)?(?:سفر|سفريه|رحله)/, /مسافر[ها]?/, /(?:[هحب]ا?|سا)سافر/, 'السفر'),
  /(?<!قبل )المصيف/,
  /(?:at|to) the (?:beach|coast|seaside|mountains)|out of town|going (?:away|abroad)|camping|in the (?:park|garden|yard)/,
  /(?:on|for) (?:a |my )?(?:holidays?|vacation)(?!\p{L})|(?<!\p{L})(?:انا|ساكون|هكون|هبقي|احنا) في (?:ال)?اجازه(?! (?:ال)?صيف| من (?:ال)?(?:شغل|دوام|عمل))/u,
  /في (?:ال)?(?:جنينه|حديقه|بارك)(?!\p{L})/u,
  /(?:نازل|رايح|طالع|في)ه? (?:ال)?(?:ساحل|مصيف|شرم|غردقه|سخنه|دهب|شاليه|معسكر)(?!\p{L})/u,
);

/** What speaks of one workout without naming its day. */
const NEXT_SESSION =
  /(?<!\p{L})(?:my |the )?next (?:workout|session|training)(?!s|\p{L}| (?:plan|program|block|week))|(?<!\p{L})(?:ال)?(?:تمرين|تمرينه|حصه) (?:ال)?(?:جاي|جايه|قادم|قادمه)(?!\p{L})/u;
/**
 * A match in any one is enough, so their order doesn't change the answer. "Next workout" counts
 * but "next workout plan" doesn't, as that is about the program. A list added here makes more
 * messages leave the program as it is.
 */
const ONE_SESSION = [
  NEXT_SESSION,
  AWAY_WORDS,
  SORENESS_WORDS,
  CROWDED_WORDS,
  POOR_SLEEP_WORDS,
  MISSED_WORDS,
] as const;

/**
 * The answer is kept under the exact text, a "no" as well as a "yes", and served to whoever asks
 * next. So it may depend on the text alone: a profile, a date or a setting used in here would give
 * one user's or one day's answer again later.
 */
export const tellsOfOneSession = remembering((text): boolean =>
  ONE_SESSION.some((words) => says(text, words)),
);
