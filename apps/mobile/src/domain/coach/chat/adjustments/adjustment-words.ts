import { ANY_WEEKDAY } from '../actions/weekday-requests';
import { anyOf, wordOf } from '../phrases';

export const END_FOCUS_WORDS = anyOf(
  /(?:stop|end|cancel|remove|no more) (?:(?:the|my) )?(?:\p{L}+ )?focus/u,
  /cancel (?:the )?adjustment/,
  /back to (?:normal|regular)/,
  /(?<!\p{L})ا?رجع (?:لل|لي ال)(?:حديد|اوزان)/u,
  /normal (?:program|plan) again|want (?:my |a )?normal (?:program|plan|gym|workouts?|training)/,
  /خلاص (?:من )?(?:ال)?تركيز/,
  /(?:الغي|بطل|وقف|شيل|كفايه|مش عا[يو]زه?) (?:ال)?تركيز/,
  /ا?رجع (?:لي )?(?:البرنامج |التمرين )?(?:لل)?(?:عادي|طبيعي)/,
  /(?:العوده|ا?رجع|الرجوع) (?:(?:الي|علي) (?:ال)?|لل?)(?:تدريب|تمرين|برنامج|تمارين) (?:ال)?(?:عادي|طبيعي|معتاد)/,
);

export const LAGGING_WORDS = anyOf(
  /not (?:growing|progressing|improving)|(?:aren'?t|isn'?t) growing|won'?t grow/,
  /no progress|not seeing (?:any )?(?:progress|results|gains)/,
  /stuck|plateau|lagging|lags(?![a-z0-9_])|weak ?points?/,
  /(?:is|are|falling|lag|left) (?:way |so |far )?behind/,
  /(?:is|are|look) (?:(?:too |so |really )(?:small|thin)|skinny|tiny)|(?<!\p{L})(?:صغير|رفيع|نحيف)(?:ه|ين)?(?!\p{L})/u,
  /مش (?:ب[تي](?:ظهر|بان)|باين)|مش ب[تي]كبر|مب[تي]كبر(?:و)?ش|مش ب[تي]تحسن|لا [تي]كبر|لا [تي]نمو/,
  /(?:مش شايف|مفيش|لا ارى|لا يوجد) (?:نتيجه|تقدم)/,
  // One can also stand on one's legs.
  /(?<!\p{L})واقفه?(?!\p{L}| علي)/u,
  wordOf('ثابت', 'ثابته', 'متاخر', 'متاخره', 'ضعيف', 'ضعيفه', 'ضعاف'),
);

/** What there can be more or less of that is no work for a muscle. */
const OTHER_THINGS =
  '(?:reps?|weights?|protein|food|time|rest|energy|than|cardio|sleep|water|variety|exercises|sore|tired|pain|hungry|and)(?![a-z])';

export const FOCUS_WORDS = anyOf(
  /focus|prioriti[sz]e|emphasi[sz]e|concentrate/,
  new RegExp(`(?<![a-z])more (?!${OTHER_THINGS})`),
  /(?:train|work|hit|do) .*more$|(?:add|extra|another) (?:an? |an?other |more |extra )?sets?(?!\p{L})|(?:want|need|give me|add) (?:some )?(?:exercises|work|stuff) for/u,
  /(?:عا[يو]زه?|محتاجه?|اريد|ابي|ابغي|بدي|حط(?:لي)?) تمارين (?:لل|ل|علي )/,
  /(?<!\p{L})[انت]?(?:زود|زياده|ضيف|اضف|اضافه)(?:لي|ي)? (?:عدد )?(?:ال)?(?:مجموع|سيت|تمرين|تمارين|شغل)/u,
  /(?<!تعب |وجع )(?<!\p{L})اك[تث]ر(?!\p{L}| من (?:كده|كدا|اللازم|ذلك|هيك))/u,
  /(?:twice|[23] ?(?:x|times)) (?:a|per|each|every) week|(?:مرتين|[23٢٣] مرات) (?:في |ف |كل )?(?:ال)?اسبوع/,
  /مضاعف|(?<!\p{L})ضاعف|(?<!\p{L})double (?:the |my )/u,
  /ركز|تركيز|اولويه|اهتم/,
);

export const REDUCE_WORDS = anyOf(
  new RegExp(`(?<![a-z])less (?!${OTHER_THINGS})`),
  /(?:train|work|hit|do) .*less$/,
  /less often|too much|reduce|cut back/,
  /قلل|خفف|كفايه|(?<!\p{L})اقل (?:علي|لل)/u,
  /مش عايزه? \S+ كتير/,
  /(?:no|skip) (?=\p{L}+ this week)|(?:مش عايزه?|لا اريد|لا ارغب) (?=.*(?:الاسبوع|الشهر) (?:ده|دا))/u,
);

/** Before nothing but a muscle: "no more abs", "شيل تمارين البطن". */
export const MUSCLE_REFUSALS =
  /(?:remove|no more|get rid of|stop giving me|drop|(?:don'?t|do not) want(?: to (?:do|train))?(?: any)?|(?<!\p{L})(?:شيل|بلاش|الغي|احذف|وقف)(?:لي)?|(?:مش عا[يو]زه?|لا اريد|ما ا?ب[يغ]ي?|ما بدي)(?: (?:العب|اتمرن|التمرن|التدرب|تمرين))?(?: علي)?)(?!\p{L}) (?:ال)?(?:any |all |the |my |كل |تمارين |التمارين )*/u;
/** Beside the muscles of such a refusal. */
export const BESIDE_REFUSED =
  /(?<!\p{L})(?:exercises?|training|work(?:outs?)?|days?|please|at all|this|next|week|تمارين|تمرين|خالص|تاني|هذا|ده|دا|الجاي|(?:ال)?اسبوع)(?!\p{L})/gu;

/** Whoever says one of these means what is named next, whether or not an exercise is called so. */
export const DISLIKE_WORDS = anyOf(
  /(?:don'?t|do not) (?:really )?(?:like|enjoy|want|wanna do)(?: to do)?(?: any)?/,
  /(?<!\p{L})hate(?!\p{L})(?: doing)?|can'?t stand(?: doing)?/u,
  /(?<![a-z])(?:remove|no more|stop giving me|get rid of)/,
  /مش بحب|مبحبش|مش طايقه?|مش بطيق|مش عايزه?|مش عاوزه?|لا (?:اريد|احب)|(?:ما|مو|مب) ?(?:احب|بحب|ابي|ابغي|بدي|ودي)(?!\p{L})/u,
  wordOf('بكره', 'اكره', 'كرهت', /شيل(?:لي|ي)?/, /ا?حذف(?:لي|ي)?/, 'ازاله', 'بلاش'),
);

/** These are said of many things, and count only before the name of an exercise. */
export const REFUSALS = anyOf(
  /(?:don'?t|do not) (?:give me|show me|suggest|add|put|make me do)|never (?:doing|want to do)|(?:won'?t|not going to) (?:do|be doing)(?= .*again)|take out|(?<![a-z])take (?=(?:the )?(?:[a-z]+ ){1,3}out(?![a-z]))|(?<![a-z])(?:drop(?! dead(?![a-z]))|skip|avoid|no)(?![a-z])/,
  /(?:من غير|بدون|الغي)|[انت]شيل(?= .*من (?:ال)?(?:جدول|برنامج|خطه|تمرين))|مش [هح](?:العب|لعب|عمل|اعمل)(?= .*(?:تاني|ابدا))/,
);

/** Of "I don't want to squat and so on" only the verb and its neighbour can name an exercise. */
export const AFTER_VERB = /(?<=^to \S+ \S+) .*/;

/** "مش بحب السكوات شيله". */
export const SAID_TWICE = /(?<=\S) (?:شيل|غير|بدل|امسح|احذف)(?:ه|ها|هم|لي)?(?= *$)/;

/** Every workout begins with it, whatever its exercises are called. */
export const WARM_UP = anyOf(/warm.?up|stretch/, wordOf('تسخين', 'احماء', 'اطاله'));

/** "No exercises with a barbell" is about the kit. */
export const EXERCISES_WITH_KIT = /^(?:any )?exercises (?:with|on)(?!\p{L})|^(?:ال)?تمارين ب/u;

/** What is turned down begins here, and it is no exercise. */
export const LEADS_ELSEWHERE =
  /^(?:كرو[سص][ -]?في?ت|كالي?س\p{L}*|باور|super ?sets?|drop ?sets?|(?:big |bulky )?muscles?|عضل\p{L}*|سوبر ?سي?ت\p{L}*|دروب ?سي?ت\p{L}*|mornings?|mondays?|when|that|how|if|because|pain|gain|crossfit|calisthenics|powerlifting|people|waiting|being|having|it|you|your|ان|لما|اني|اللي|معايا|عندي|معنديش|غير|الا|سوي|شكلي|جسمي|منظري|نفسي|حياتي)(?!\p{L})/u;

/** What is disliked as well, and is no exercise. */
export const NO_EXERCISE = anyOf(
  ANY_WEEKDAY,
  /(?<![a-z])(?:to|my|this|cardio|music|ads)(?![a-z])/,
  /(?<![a-z])(?:design|colou?rs?|price|idea|plan|program|voice|gym|sets?|reps?|weights?|rest|food|coach|app)(?![a-z])/,
  /warm.?up|stretch|notif|remind|injur|(?:leg|chest|back|arm|push|pull|rest) days?/,
  wordOf(
    'running',
    'run',
    'ركض',
    'جري',
    'حد',
    'الناس',
    'عشان',
    'كده',
    'حاجه',
    'اتمرن',
    'العب',
    'كارديو',
    'تسخين',
    'اطاله',
  ),
  /كتير|اشعار|اعلان|تذكير|مجموع|عدات|وزن|راحه/,
  // "I don't want to …" begins with the verb.
  /^ا(?!ل)/,
);

/** Points back at a muscle that another sentence named. */
export const POINTS_BACK = wordOf('it', 'them', 'that', 'these', 'عليه', 'عليها', 'عليهم', 'فيه', 'فيها');

/** Ends a list of what is turned down. */
export const WISHED = anyOf(
  /(?<![a-z])(?:love|like|more|add|want|need|good|fine|ok)(?![a-z])/,
  /بحب|عايز|عاوز|زود|ضيف|حلو/,
);

/** What may stand in a list of muscles. */
export const BESIDE_MUSCLES =
  /^(?:my|the|and|also|too|please|for|next|again|a|[0-9٠-٩]+|weeks?|months?|و|كمان|برضه|تاني|لمده|اسبوع|اسبوعين|اسابيع|شهر|شهرين|شهور)$/;
