/*
 * Holds the English and Arabic vocabulary by which the settings readers recognise switches,
 * extras, variety and tempo. The patterns expect folded text, so the Arabic is spelled in its
 * folded form, "مره" and not "مرة". Several overlap on purpose, and the order in which the readers
 * test them decides. Some are built from the source of others, so those have to be declared first.
 */
import { anyOf, stemOf, wordOf } from '../phrases';
import { ZONE_2 } from './count-in';

/** What people say of the extras around lifting, of the exercises' variety and of the tempo. */

export const OFF_WORDS = anyOf(
  /turn (?:it |them |the )?off/,
  /get rid of|(?:don'?t|do not) (?:want|need)/,
  wordOf('disable', 'remove', 'no', 'stop', 'skip', 'without', 'hide', 'drop', 'cancel'),
  wordOf(/(?:شيل|[اي]?وقف|بطل|اقفل|ا?لغي|ا?خفي|خبي)(?:لي|ي|وا|ه|ها|هم)?/),
  wordOf('بلاش', 'كفايه', 'بدون', 'من غير'),
  wordOf(/مش (?:عايز|عاوز|محتاج)ه?/, /لا (?:اريد|احتاج)/),
);
/** "I don't want to drop cardio", "متشيلش الكارديو": whoever keeps things as they are switches nothing. */
export const KEEPING_WORDS = anyOf(
  /(?:don'?t|do not|never)(?: want(?: to)?)? (?:turn off|disable|remove|stop|skip|hide|drop|cancel|get rid|add|more)/,
  wordOf(
    /(?:مش (?:عايز|عاوز)ه?|لا اريد ان|لا) [اتن](?:شيل|وقف|بطل|قفل|لغي|زود|ضيف)/,
    /ما?ت(?:شيل|وقف|بطل|قفل|لغي|زود|ضيف)\p{L}*ش/u,
  ),
);
/**
 * "Want" and "عايز" also stand in refusals, so a match means "on" only after the keeping and off
 * words have been ruled out.
 */
export const ON_WORDS = anyOf(
  /turn (?:it |them |the )?on|give me|(?:i'?d|would) like/,
  wordOf('enable', 'add', 'want', 'include', 'start', 'show', 'put', 'need'),
  wordOf(
    /عايزه?/,
    /عاوزه?/,
    /محتاجه?/,
    'اريد',
    'اضف',
    'ضيف',
    'ضيفلي',
    'زود',
    'زودلي',
    'شغل',
    'فعل',
    'حط',
    'حطلي',
  ),
  wordOf(/خلي(?:لي|ني|ها|ه)?/, 'ابدا', 'اظهر', 'وريني'),
);

/**
 * Speaks of all extras at once, without naming one: "حديد بس" brings each extra that is set to 0.
 */
export const JUST_LIFTING = anyOf(
  /just (?:lifting|weights)|lifting only|only lifting|only weights|weights only|no extras/,
  wordOf(/حديد و?بس/, 'بس حديد', 'حديد فقط', 'اوزان بس', 'من غير اضافات', 'بدون اضافات', 'بلاش اضافات'),
);

/**
 * Does not tell what is wanted. The reader decides by a switch, by "every time" and by words of
 * boredom.
 */
export const SAME_EXERCISES = /same exercises|نفس (?:ال)?تمارين/;
/** "The same exercises every time" is no wish. */
export const EVERY_TIME = /every (?:time|day|week|workout)|always|كل (?:مره|يوم|اسبوع|تمرين)|دايما/;
/**
 * Holds its own negation, "stop changing", and is therefore tested before the switch can turn it
 * round.
 */
export const KEPT_EXERCISES = anyOf(
  /(?:don'?t|do not|stop) (?:chang|switch)(?:e|ing)? (?:the |my )?exercises|keep (?:the |my )?(?:same )?exercises/,
  /less variety|fewer changes/,
  /تنويع (?:اقل|قليل)|(?:ما?تغيرش|لا تغير) (?:ال)?تمارين|ثبت(?:لي)? (?:ال)?تمارين/,
);
/**
 * Tested before the words for more variety, since "want some variety" matches both and is to mean
 * balanced.
 */
export const BALANCED_VARIETY = anyOf(
  /(?:balanced|normal|some|default) variety/,
  /تنويع (?:عادي|متوسط|متوازن)/,
);
/**
 * Also complaints without the word "exercises": "same workout every time" gets here, while the
 * hybrid layout leaves it alone.
 */
export const MORE_VARIETY = anyOf(
  /(?:more|lots of|want|need) (?:some )?variety|(?:different|new) exercises/,
  /(?:exercises|workouts?) (?:are |is )?always the same|same (?:workout|exercises) (?:every|all the) time/,
  /(?:change|switch)(?: up)? (?:the |my )?exercises/,
  wordOf('تنويع', /[نت]وع(?:لي)? (?:ال)?تمارين/, /تمارين (?:مختلفه|جديده)/, /غير(?:لي)? (?:ال)?تمارين/),
);
/**
 * Turns "the same exercises" into a wish for varied ones, even without a switch.
 */
export const BORED_WORDS = anyOf(/bored|tired of|sick of/, wordOf(/زهقت/, /زهقانه?/, /مليت/));

export const TEMPO_WORDS = anyOf(wordOf('tempo', 'تيمبو'), /سرعه (?:ال)?(?:تكرار|عده|عدات|حركه)/);
export const SLOW_WORDS = wordOf('slow', 'slower', /بطي[ءي]?ه?/, 'براحه', 'ابطا');
export const STANDARD_WORDS = wordOf('standard', 'normal', 'عادي', 'عاديه');

export const WARM_UP = anyOf(/warm[ -]?(?:ing )?ups?/, wordOf('تسخين', 'احماء'));
/**
 * In "2 warm up sets" the number counts sets and not minutes, and such a message changes nothing.
 */
export const SET_WORDS = anyOf(wordOf(/sets?/, /مجموع(?:ات|ه)/, 'سيت', 'سيتات'));
/**
 * Source text, as three patterns below are built with it. The outer group keeps its alternatives
 * together when something stands before it.
 */
const AFTERWARDS = /(?:في (?:ال)?(?:اخر|نهايه)(?: (?:ال)?تمرين)?|بعد (?:ال)?تمرين|اخر (?:ال)?تمرين)/.source;
const STRETCHING = /(?:ا?ستري?تش(?:نج|ينج|ات)?|ا(?:ست)?طال(?:ه|ات))/.source;
/**
 * Stretching is a cool-down only when it comes after the training. These phrases match the
 * stretching words too, which otherwise mean sessions of their own.
 */
export const COOL_DOWN = anyOf(
  /cool[ -]*downs?/,
  /stretch(?:es|ing)? (?:at the end|after)/,
  wordOf('تبريد', 'تهديه', new RegExp(`${STRETCHING} ${AFTERWARDS}`)),
);
export const CARDIO = anyOf(/cardio/, wordOf('كارديو'));
export const MOBILITY = anyOf(/mobility/, wordOf(/موبي?لي?تي/, 'مرونه', /حركه (?:ال)?مفاصل/));
export const STRETCH = anyOf(/stretch\p{L}*/u, wordOf(new RegExp(STRETCHING)));
export const FUNCTIONAL = anyOf(wordOf('functional', /circuits?/), wordOf('فانكشنال', 'وظيفي', 'سيركت'));

/**
 * Wider than the block words in one point: a bare "after" is enough here, while there it has to be
 * after lifting, training or the workout.
 */
export const FINISHER_WORDS = anyOf(/at the end|finisher/, wordOf('after'), new RegExp(AFTERWARDS));
/** Inside the workout instead of on a day of its own. */
export const BLOCK_WORDS = anyOf(
  /at the end|after (?:lifting|the workout|training)|in (?:my|the|every|each) workout/,
  wordOf('block'),
  new RegExp(AFTERWARDS),
  /(?:جوه|داخل|مع) (?:ال)?تمرين/,
);
/**
 * Open at the end, so that "min", "mins" and "minutes" all match, but not in the middle of a word.
 */
export const MINUTE_WORDS = anyOf(/(?<!\p{L})min/u, stemOf('دقيق', 'دقايق'));
/**
 * Tells a count of days or sessions from one of minutes: "30 min cardio 3 times a week" means 3.
 * "3x" counts as well, unless a letter follows the x.
 */
export const PER_WEEK_WORDS = anyOf(
  wordOf(
    /days?/,
    'everyday',
    'daily',
    /times?/,
    /sessions?/,
    'weekly',
    'once',
    'twice',
    /(?:a|per|each|every) week/,
  ),
  /[0-9] ?x(?!\p{L})/u,
  wordOf('ايام', 'يوم', 'يومين', 'مرات', 'مره', 'مرتين', 'اسبوعيا', 'يوميا', /(?:في|كل) (?:ال)?اسبوع/),
);
export const INTERVAL_WORDS = wordOf(/intervals?/, 'hiit', 'انترفال', 'فترات', 'تبادلي');
/**
 * Shares the zone pattern with the counting of days, where its 2 must not be taken for a number of
 * days.
 */
export const EASY_PACE_WORDS = anyOf(ZONE_2, wordOf('steady', 'easy cardio', 'هادي'));

/**
 * A plain "in" is not enough: "fit the warm up in my workout time" does not match, "within my
 * workout time" does.
 */
export const INSIDE_THE_TIME = anyOf(
  /(?:inside|within|fit in(?: ?to)?|part of) (?:my |the )?(?:workout |training )?time/,
  /(?:جوه|ضمن|داخل) (?:ال)?وقت/,
);
export const ON_TOP_OF_THE_TIME = anyOf(/on top|extra time/, /فوق (?:ال)?وقت|زياده علي (?:ال)?وقت|وقت زياده/);
/**
 * Any extra, named or in general. A new kind has to be added here too, below its own pattern.
 */
export const EXTRAS = anyOf(
  WARM_UP,
  COOL_DOWN,
  CARDIO,
  MOBILITY,
  STRETCH,
  FUNCTIONAL,
  /extras?/,
  /اضاف\p{L}*/u,
);
