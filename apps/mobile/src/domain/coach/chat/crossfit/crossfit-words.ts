/*
 * Reads CrossFit vocabulary out of a folded chat message. Plain patterns tell what a message is
 * about, while ordered tables pair a format, skill or level with its phrases, and a lookup takes
 * the first entry that fits. Some lookups accept a mere mention, others go through `says` so that
 * a denied phrase does not count. The Arabic is spelt as folding leaves it, with ه for ة, so
 * unfolded text can slip past.
 */
import type { CrossfitSkill, CrossfitTier, WodFormat } from '@velmo/contracts';
import { says } from '../denials';
import { anyOf, wordOf } from '../phrases';

/**
 * Opens the topic to people who train in another style, and lets everyday first names count as
 * benchmarks: "wod mary today" names one, "do mary today" does not.
 */
export const CROSSFIT_WORDS = anyOf(
  wordOf(/wods?/, 'وود'),
  /metcon|cross ?fit|benchmark/,
  /ميتكون|كروس ?في?ت|بنشمارك/,
);

/** The first that matches is meant. */
const FORMATS: readonly (readonly [WodFormat, RegExp])[] = [
  ['amrap', /amrap|امراب|ام راب/],
  ['emom', /emom|ايموم|ايمون|كل دقيقه/],
  ['tabata', /tabata|تاباتا/],
  ['chipper', /chipper|تشيبر/],
  ['interval', anyOf(wordOf(/intervals?/, /interval training/), /انترفال/)],
  ['for_time', /for time|فور تايم|اسرع وقت/],
];

/**
 * Denials are not looked at, and the result follows the table's order, not the text's: "ايموم
 * وامراب" gives amrap, then emom.
 */
export const formatsIn = (text: string): WodFormat[] =>
  FORMATS.filter(([, phrase]) => phrase.test(text)).map(([format]) => format);

/** A format that isn't only named to be ruled out. */
export const wantedFormatIn = (text: string): WodFormat | undefined =>
  FORMATS.find(([, phrase]) => says(text, phrase))?.[0];

/** "Kipping pull-ups" are a skill beyond pull-ups, so the more special ones come first. */
const SKILLS: readonly (readonly [CrossfitSkill, RegExp])[] = [
  ['double_under', /double.?unders?|دبل ?اندر/],
  ['kipping', anyOf(/kipping|كيبينج/, wordOf('كيب'))],
  ['toes_to_bar', anyOf(/toes.?to.?bar|رجل للعقله/, wordOf('t2b'))],
  ['muscle_up', /muscle.?ups?|ماسل ?اب/],
  ['hspu', /hspu|handstand push|ضغط وقفه/],
  ['pistol', /pistol|بيستول/],
  // "نط الحبل" is skipping.
  ['rope_climb', /rope climb|طلوع (?:ال)?حبل|(?<!نط )الحبل/],
  ['handstand_walk', /handstand walk|مشي علي الايدين/],
  [
    'olympic_lifts',
    anyOf(/olympic|snatch|كلين|سناتش|اوليمبي/, /(?<!eat |eating )\bcleans?\b(?! eat| food| diet)/),
  ],
  ['pull_up', /pull.?ups?|عقله/],
];

/**
 * A denied skill is still found, because "can't do pull-ups" must tell which skill to take away.
 */
export const skillIn = (text: string): CrossfitSkill | undefined =>
  SKILLS.find(([, phrase]) => phrase.test(text))?.[0];

/** "اسهل حاجه" holds "اسهل", so the easiest level comes before the easier one. */
const TIERS: readonly (readonly [CrossfitTier, RegExp])[] = [
  ['rx', anyOf(wordOf('rx'), /as (?:written|prescribed)/, /ار ?اكس|زي ما هو مكتوب/)],
  ['foundations', anyOf(/foundation|beginner/, /تاسيس|اسهل حاجه|ابسط/)],
  ['scaled', anyOf(wordOf(/scaled?/, 'easier', 'lighter'), wordOf(/خفف\p{L}*/u), /اسهل|سكيلد/)],
];

/**
 * "not rx" gives no level here, and a score then falls back to the workout's own.
 */
export const tierIn = (text: string): CrossfitTier | undefined =>
  TIERS.find(([, phrase]) => says(text, phrase))?.[0];

export const EXPLAIN_WORDS = anyOf(
  /what(?:'?s| is| are| does)|explain|meaning|how does/,
  /يعني ايه|ايه هو|ايه هي|ايه ال|اشرح|معني|ما هو|ما هي/,
);
export const RECORD_WORDS = anyOf(
  wordOf(/prs?/, 'رقمي', 'وقتي'),
  /personal (?:best|record)|best (?:score|time)|my \S+ (?:time|score)/,
  /(?:احسن|افضل) (?:رقم|وقت|سكور|نتيجه)|اعلي رقم|ريكورد/,
);
export const DONE_WORDS = anyOf(
  wordOf('finished', 'completed'),
  /done in|did it in|(?:got|did) [0-9]+ ?(?:rounds?|reps?)|my score/,
  /خلصت|عملت|كملت|سكور|انهيت/,
);
/**
 * Turns the number in a timed workout's score into reps instead of a time.
 */
export const CAP_WORDS = anyOf(wordOf('cap', 'capped', 'كاب'), /time ran out|الوقت خلص/);
export const ALWAYS_WORDS = anyOf(
  wordOf('always'),
  /from now on|every time|by default/,
  /علي طول|دايما|من هنا ورايح|من (?:النهارده|اليوم) ورايح/,
);
export const TODAY_WORDS = anyOf(
  /today|tonight|this (?:workout|session|wod)/,
  wordOf(/نهارد[هاه]/, 'يوم'),
  /المره دي/,
);
export const WANT_WORDS = anyOf(wordOf('want', /let'?s/, 'do', 'give me'), /عايز|عاوز|اعمل|اريد|نلعب/);
