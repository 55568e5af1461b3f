import type { TrainingStyle } from '@velmo/contracts';
import { isDenied } from './denials';
import { anyOf, everywhere, wordOf } from './phrases';

/** How people call the styles of training, and what they say about them. */

const CALISTHENICS =
  /call?[aei]s?th?[aei][nt][ie]cs?|cali|street ?workouts?|ك[اه]?لي?س[تث]ي?ني?كس|ستريت ?وو?رك ?اوت/.source;
const GYM = /gyms?|weights|(?:weight ?)?lifting|حديد|اوزان|اثقال|جيم/.source;

export const CALISTHENICS_WORDS = wordOf(new RegExp(CALISTHENICS));
export const GYM_WORDS = wordOf(new RegExp(GYM));
export const CROSSFIT_WORDS = wordOf(/cross?[ -]?fit(?:ter|ting)?/, /wods?/, /كرو[سص][ -]?في?ت/);
export const POWERLIFTING_WORDS = wordOf(
  /power[ -]?lift(?:ing|er|s)?/,
  /باور[ -]?لي?فت(?:ر|ي?ن[جغق])?/,
  /(?:رياضه|بطوله|تجربه|اسلوب|نظام) رفع القوه|بطوله باور|(?<=(?:العب|لعب|تمارين) )باور(?! ?ر)/,
);

const HYBRID_WORDS = wordOf('hybrid', /ه[اي]ي?بري?د/);
export const MIXING_WORDS = anyOf(
  HYBRID_WORDS,
  /(?<!\p{L})add .* to my (?:gym|lifting|weights)/u,
  wordOf(/mix(?:ed|ing)?/, /combin(?:e|ed|ing|ation)/, 'both'),
  wordOf('مزيج', 'خليط', 'مع بعض', 'سوا', 'الاتنين', 'الاثنين', 'كليهما'),
);

const JOINER = String.raw`(?:\s*[&+]\s*|\s+(?:and|with|plus|مع)\s+|\s+و\s*)(?:the |some |ال)?`;
/** "gym and calisthenics", "كالستنكس مع حديد". */
const GYM_WITH_CALISTHENICS = wordOf(
  new RegExp(`(?:${GYM})${JOINER}(?:${CALISTHENICS})|(?:${CALISTHENICS})${JOINER}(?:${GYM})`),
);

const GYM_AFTER_BACK = '(?:gym|weights|(?:weight ?)?lifting)';
const BACK = /(?:[انتي]?رجع(?:ني|لي|ي)?|العوده) (?:(?:الي|علي) )?(?:ال|لل?)?/.source;

export const BACK_TO_GYM = anyOf(
  new RegExp(`back to (?:the |my )?${GYM_AFTER_BACK}`),
  wordOf(new RegExp(`${BACK}(?:حديد|اوزان|اثقال|جيم)`)),
);
/** Also what people call the gym when they come from another style. */
export const BACK_TO_USUAL = anyOf(
  BACK_TO_GYM,
  /back to normal|only (?:the )?gym|gym only/,
  new RegExp(`(?:regular|normal) ${GYM_AFTER_BACK}`),
  wordOf(
    /weight ?lifting/,
    new RegExp(`${BACK}عادي`),
    /(?:حديد|(?:ال)?تمرين|اتمرن) (?:ال)?عادي/,
    'جيم بس',
    'رفع اثقال',
  ),
);

export const STOP_WORDS = anyOf(
  wordOf('stop', 'quit', /turn(?: it)? off/, /no more/, 'remove', 'drop'),
  /(?:don'?t|do not) want/,
  wordOf('بلاش', /[اي]?وقف/, 'شيل', 'الغي', 'بطل', 'كفايه', /مش (?:عايز|عاوز)ه?/, /لا اريد/),
);

export const WISH_WORDS = anyOf(
  wordOf('want', 'need', 'start', 'switch', 'lets', "let's", 'give', 'instead', 'add', 'learn', 'try'),
  /(?:can|could) (?:we|you)/,
  wordOf(
    /عايزه?/,
    /عاوزه?/,
    'اريد',
    'ابدا',
    /خلي\p{L}*/u,
    /حول\p{L}*/u,
    'هات',
    'نعمل',
    'ارجع',
    'ضيف',
    'ممكن',
  ),
);
const TALK = anyOf(
  /(?:is|are|was) (?:so|too|very|really|hard|dangerous|boring|fun|bad|good|great)(?!\p{L})/u,
  wordOf(/my (?:friends?|brother|sister|wife|husband|gym|box)/, 'does', 'goes', 'went', 'came'),
  /fit (?:gym|box|class|classes)/,
  wordOf(
    /صاحب(?:ي|تي)/,
    'اخويا',
    'اختي',
    'جوزي',
    'مراتي',
    /[بي]ي?لعب/,
    /بتلعب/,
    /حصه/,
    'كلاس',
    'بتاعي',
    'صعب',
    'خطر',
  ),
);

/** Whether a clause speaks of a style, of a friend's or of a class, and wants nothing. */
export const isTalk = (clause: string): boolean => TALK.test(clause) && !WISH_WORDS.test(clause);

export type Stance = 'wanted' | 'refused';

/** Whoever names a style before these is turning away from it. */
const LEAVING = anyOf(
  /instead of|rather than/,
  /(?:switch|chang|mov|go|convert)\p{L}* (?:me )?(?:away )?from/u,
  /(?:بدل|بدلا|مكان)(?: من)?/,
  /(?:حول|نقل|غير|اتحول|اخرج)\p{L}* من/u,
  /(?:وقف|شيل|الغي|كفايه|بطل)/,
);
/** They tell of the style without asking for anything. */
const TELLING = anyOf(
  /did|done|had|finished|after|from|(?<!would |'d |id |me )like|hate|love|yesterday'?s?|used to (?:do|train)|been doing/,
  /(?:tired|bored|sick) (?:of|with)/,
  /عملت|لعبت|خلصت|بعد|من|زي|بحب|مبحبش|كنت (?:\p{L}+ )?/u,
);
const SMALL_WORDS = String.raw`(?:\s+(?:the|a|some|my|doing|ال))*\s*$`;
const LEAVING_BEFORE = new RegExp(`(?<!\\p{L})[وف]?(?:${LEAVING.source})${SMALL_WORDS}`, 'u');
const TELLING_BEFORE = new RegExp(`(?<!\\p{L})[وف]?(?:${TELLING.source})${SMALL_WORDS}`, 'u');
/** "Stop crossfit", "stop giving me so much crossfit", but not "stop legs, I want crossfit". */
const STOPPED_BEFORE = new RegExp(`(?:${STOP_WORDS.source})(?!.*(?:${WISH_WORDS.source}))`, 'u');
const STOPPED_AFTER =
  /^\s*(?:(?:ده|دي|خلاص|تاني|النهارده|today)\s+)?(?:بلاش|مش (?:عايز|عاوز)ه|كفايه|الغي|وقف|شيل|no more|no thanks)/u;
const FARTHEST = 60;

/** What a text says of something that it names. */
export function stanceOn(text: string, phrase: RegExp): Stance | null {
  if (!phrase.test(text)) return null;
  let stance: Stance | null = null;
  for (const { index, 0: found } of text.matchAll(everywhere(phrase))) {
    const before = text.slice(Math.max(0, index - FARTHEST), index);
    const isRefused =
      isDenied(text, index) ||
      LEAVING_BEFORE.test(before) ||
      STOPPED_BEFORE.test(before) ||
      STOPPED_AFTER.test(text.slice(index + found.length));
    if (isRefused) stance = 'refused';
    else if (!TELLING_BEFORE.test(before)) return 'wanted';
  }
  return stance;
}

export type NamedStyle = Exclude<TrainingStyle, 'weightlifting' | 'calisthenics'>;

/** The first that is wanted decides: "crossfit instead of powerlifting". */
const STYLE_WORDS = [
  ['crossfit', CROSSFIT_WORDS],
  ['powerlifting', POWERLIFTING_WORDS],
] as const;

/** Whether a text speaks of the gym and of calisthenics as one. */
const namesHybrid = (text: string): boolean =>
  CALISTHENICS_WORDS.test(text) &&
  (GYM_WITH_CALISTHENICS.test(text) ||
    (MIXING_WORDS.test(text) && (GYM_WORDS.test(text) || HYBRID_WORDS.test(text))));

/** The styles that a text names, each with what it says of them. Calisthenics alone isn't among them. */
export function stylesIn(text: string): ReadonlyMap<NamedStyle, Stance> {
  const found = new Map<NamedStyle, Stance>();
  const hybrid = namesHybrid(text) ? stanceOn(text, CALISTHENICS_WORDS) : null;
  if (hybrid) found.set('hybrid_calisthenics', hybrid);
  for (const [style, phrase] of STYLE_WORDS) {
    const stance = stanceOn(text, phrase);
    if (stance) found.set(style, stance);
  }
  return found;
}

export const wantedStyle = (styles: ReadonlyMap<NamedStyle, Stance>): NamedStyle | undefined =>
  [...styles].find(([, stance]) => stance === 'wanted')?.[0];

/** "Push, pull, legs": here it is no pulldown. */
export const SPLIT_WORDS = /(?:ضغط|دفع)،? ?و? ?سحب|push(?:ing)?,? (?:and )?pull/u;
