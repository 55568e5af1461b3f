/*
 * Turns statements about how somebody lifts into changes of the powerlifting settings, each with a
 * line that confirms it. Most readers come from `setting`, which pairs a test with a fixed change
 * and turns down questions, so that asking about sumo does not switch to it. Powerbuilding and
 * strongman are written out because their wording can turn the setting either way. The readers run
 * in list order and the first match ends the search, so the earlier of two related readers takes a
 * clause that fits both.
 */
import type { LocalizedText, PowerliftingSettings } from '@velmo/contracts';
import { denies, says } from '../denials';
import { anyOf, wordOf } from '../phrases';
import { sessionDayIn } from '../session-day';
import type { Clause, ClauseReader } from './clause-reader';
import { MEET_WORDS } from './competition-words';

/** A clause that asks for one setting. */
const setting =
  (isAsked: (clause: Clause) => boolean, set: PowerliftingSettings, line: LocalizedText): ClauseReader =>
  (clause) =>
    !clause.isQuestion && isAsked(clause) ? { set, lines: [line] } : undefined;

/**
 * Words for giving something up. They turn powerbuilding and strongman off, and keep "stop pulling
 * sumo" from choosing sumo.
 */
const STOP_WORDS = anyOf(
  wordOf('stop', 'without', 'remove', 'enough', /no more/, /turn off/),
  wordOf('بلاش', 'وقف', 'شيل', 'كفايه', /مش (?:عايز|عاوز)/, /لا اريد/),
);
/** What one hasn't got or doesn't do, wherever the clause says so. */
const LACK_WORDS = anyOf(
  /(?<!\p{L})(?:no|not|never|without|nobody|none)(?!\p{L})|n'?t(?!\p{L})/u,
  wordOf('مش', 'مفيش', 'مافيش', 'معنديش', 'ماعنديش', 'معييش', 'معيش', 'محدش', 'ماحدش', 'بدون', 'بلاش', 'ليس'),
  /من غير|لا يوجد|مبلبسش|مابلبسش/,
);

const PERCENT_WORDS = anyOf(
  // "At 80 %" tells a number, "fat percentage" something else, and "بالنسبة لـ" is "as for".
  /(?<![\d٠-٩] ?)(?:%|٪|percent)(?!age)|(?<!fat )percentages?/,
  /نسبه? (?:ال)?ميويه|بالنسب(?!ه)|بالنسبه(?! ?ل)|بالميويه/,
);
const RPE_WORDS = anyOf(wordOf('rpe', /ار بي اي/), /بالrpe|by feel|بالاحساس/);
/**
 * RPE is often named just to describe a set. "Squat at RPE 8" has none of these words and leaves
 * the dosing alone, while "use RPE" changes it.
 */
const BY_WORDS = anyOf(wordOf('by', 'use', 'want'), /(?<!\p{L})بال|اشتغل|عايز|عاوز|اريد/u);

/**
 * When RPE is named as well, percentages win only if the clause sets the two against each other,
 * as in "percentages instead of RPE", or denies RPE.
 */
const readPercent = setting(
  ({ text }) =>
    says(text, PERCENT_WORDS) &&
    (!RPE_WORDS.test(text) || /(?:instead of|بدل) /.test(text) || denies(text, RPE_WORDS)),
  { dosing: 'percent' },
  {
    ar: 'أوزانك بقت نسبة من ماكس التمرين.',
    en: 'Your weights are now a percentage of your training max.',
  },
);
/**
 * The percent words are tested twice on purpose: `says` must not find them asserted, but their
 * bare presence shows a contrast with RPE and can stand in for "by" or "use".
 */
const readRpe = setting(
  ({ text }) =>
    says(text, RPE_WORDS) && !says(text, PERCENT_WORDS) && (BY_WORDS.test(text) || PERCENT_WORDS.test(text)),
  { dosing: 'rpe' },
  { ar: 'الأوزان هتبقى بالـRPE (بالإحساس).', en: 'Your weights are now set by feel (RPE).' },
);

const SUMO_WORDS = /sumo(?! squat)|سومو(?! ا?سكوات)/;
const COMPETE_WORDS = anyOf(/pull|i do|competition/, /بسحب|بلعب|بطوله|(?<!\p{L})انا(?!\p{L})/u);
const readSumo = setting(
  ({ text }) => says(text, SUMO_WORDS) && COMPETE_WORDS.test(text) && !STOP_WORDS.test(text),
  { deadliftId: 'sumo_deadlift' },
  { ar: 'ديدلفت البطولة بقى سومو.', en: 'Your competition deadlift is now sumo.' },
);
const CONVENTIONAL_WORDS = /conventional|كونفنشن(?:ال)?|(?<!كان )عادي/;
/**
 * عادي is an everyday word for "normal", so the clause or its message must be about the deadlift.
 */
const readConventional = setting(
  ({ text, lift }) => lift === 'deadlift' && says(text, CONVENTIONAL_WORDS),
  { deadliftId: 'barbell_deadlift' },
  {
    ar: 'ديدلفت البطولة بقى عادي (كونفنشنال).',
    en: 'Your competition deadlift is now the conventional one.',
  },
);

const LOW_BAR_WORDS = /low ?bar|البار واطي/;
/** "If a bar" as well. */
const SPOKEN_LOW_BAR = /لو بار/;
/**
 * The clear spellings count anywhere. The spoken one also needs the squat or a competition word,
 * since it can open an ordinary "if" sentence.
 */
const readLowBar = setting(
  ({ text, lift }) =>
    says(text, LOW_BAR_WORDS) ||
    ((lift === 'squat' || COMPETE_WORDS.test(text)) && says(text, SPOKEN_LOW_BAR)),
  { squatId: 'dataset_1435' },
  { ar: 'سكوات البطولة بقى بالبار الواطي (Low bar).', en: 'Your competition squat is now low bar.' },
);
const HIGH_BAR_WORDS = /high ?bar|البار عالي|هاي بار/;
const readHighBar = setting(
  ({ text }) => says(text, HIGH_BAR_WORDS),
  { squatId: 'dataset_1436' },
  { ar: 'سكوات البطولة بقى بالبار العالي (High bar).', en: 'Your competition squat is now high bar.' },
);

const POWERBUILDING_WORDS = /power ?building|باور ?بيلد(?:ي?ن[جغ])?/;
const readPowerbuilding: ClauseReader = ({ text, isQuestion, isPowerlifter }) => {
  if (isQuestion || !POWERBUILDING_WORDS.test(text)) return undefined;
  // Giving up powerbuilding goes back to the powerlifting emphasis rather than clearing the field.
  if (STOP_WORDS.test(text) || denies(text, POWERBUILDING_WORDS)) {
    return { set: { emphasis: 'powerlifting' }, lines: [BACK_TO_POWERLIFTING] };
  }
  // Asking for powerbuilding also asks for the powerlifting style, unless the profile has it
  // already.
  return { set: { emphasis: 'powerbuilding' }, lines: [POWERBUILDING], switchesStyle: !isPowerlifter };
};
const PURE_LIFTING_WORDS = /powerlifting only|pure powerlifting|باور ?ليفتنج بس|بطوله بس/;
const readPureLifting = setting(
  ({ text }) => says(text, PURE_LIFTING_WORDS),
  { emphasis: 'powerlifting' },
  { ar: 'باور ليفتنج: الرفعات التلاتة في الأول.', en: 'Powerlifting: the three lifts first.' },
);

const SPOTTER_WORDS = anyOf(
  /spotter|safeties|spots? me|safety (?:arms|bars|pins)/,
  /سبوت|بيسند|يسندني|حد معايا|سيفتي|حواجز امان/,
);
const ALONE_WORDS = anyOf(/alone|by myself|no ?body|no one/, /لوحدي|مفيش حد|من غير حد|لا يوجد احد/);
const HAVE_WORDS = anyOf(
  wordOf('have', 'has', 'got', 'with', 'who', 'there is'),
  /معايا|عندي|معي|بيسند|(?<!\p{L})في(?:ه)?(?!\p{L})/u,
);
/** Whoever is taken to lift alone lifts with more care, so any "no" counts. */
const readNoSpotter = setting(
  ({ text, lift }) =>
    (SPOTTER_WORDS.test(text) && (ALONE_WORDS.test(text) || LACK_WORDS.test(text))) ||
    (lift === 'bench' && ALONE_WORDS.test(text)),
  { spotter: false },
  {
    ar: 'من غير حد يسندك: البنش التقيل هيقف عند RPE 8 إلا لو عندك حواجز أمان.',
    en: 'No spotter: your heavy bench presses stay at RPE 8 unless you have safety arms.',
  },
);
/** Somebody who is there today may be away the next time. */
const readSpotter = setting(
  ({ text }) => SPOTTER_WORDS.test(text) && HAVE_WORDS.test(text) && sessionDayIn(text) === null,
  { spotter: true },
  { ar: 'تمام، فيه حد يسندك في الأوزان التقيلة.', en: 'Noted: you have a spotter for heavy sets.' },
);

const STRONGMAN_WORDS = anyOf(
  /strong ?man|atlas|tire flip/,
  wordOf('yoke', 'يوك'),
  /سترونج ?مان|حجر اطلس|كاوتش/,
);
const readStrongman: ClauseReader = ({ text, isQuestion }) => {
  if (isQuestion || !STRONGMAN_WORDS.test(text)) return undefined;
  // Any stop or lack word in the clause turns it off, so "no strongman" stores false instead of
  // being ignored.
  const isOff = STOP_WORDS.test(text) || LACK_WORDS.test(text);
  return { set: { strongman: !isOff }, lines: [isOff ? NO_STRONGMAN : STRONGMAN] };
};

const gear = (
  isAsked: (clause: Clause) => boolean,
  worn: PowerliftingSettings['gear'],
  line: LocalizedText,
) => setting((clause) => !LACK_WORDS.test(clause.text) && isAsked(clause), { gear: worn }, line);
/** Wrists are wrapped as well, and chicken. */
const readWraps = gear(
  ({ text }) =>
    /knee wraps|(?:my|in|use|wear|wearing) wraps|^wraps$|(?:رباط|ربطات|رابز) (?:ال)?ركب/.test(text),
  'wraps',
  { ar: 'تمام، بتلبس رباط ركبة.', en: 'Noted: you wear knee wraps.' },
);
/**
 * Long and short sleeves are clothing. A clause that names knee wraps too is taken by the wraps
 * reader, which comes first.
 */
const readSleeves = gear(({ text }) => /(?<!long |short )sleeves|ركبيات|سليفز/.test(text), 'sleeves', {
  ar: 'تمام، بتلبس واقي ركبة.',
  en: 'Noted: you wear knee sleeves.',
});
const RAW_WORDS = anyOf(
  /(?<!\p{L})raw(?!\p{L}| (?:eggs?|milk|meat|fish|honey|oats|food|veg))/u,
  /(?<!\p{L})رو(?: (?:من غير|بدون)|$)|(?:بلعب|هلعب) من غير معدات/u,
);
const readRaw = setting(
  ({ text, message, isPowerlifter }) => says(text, RAW_WORDS) && (isPowerlifter || MEET_WORDS.test(message)),
  { gear: 'raw' },
  { ar: 'تمام، بترفع من غير واقي ركبة ولا رباط ركبة.', en: 'Noted: you lift without knee sleeves or wraps.' },
);

/**
 * Keep percent before RPE, no spotter before spotter, and wraps before sleeves when adding to this
 * list. One clause yields one finding, so a second wish in the same clause is not stored.
 */
export const LIFTING_SETTINGS: readonly ClauseReader[] = Object.freeze([
  readPercent,
  readRpe,
  readSumo,
  readConventional,
  readLowBar,
  readHighBar,
  readPowerbuilding,
  readPureLifting,
  readNoSpotter,
  readSpotter,
  readStrongman,
  readWraps,
  readSleeves,
  readRaw,
]);

/**
 * This line and the three after it can stand below their readers because they are looked up only
 * when a reader runs. A line handed to `setting` is evaluated while the module loads, so it has to
 * be defined by then.
 */
const POWERBUILDING: LocalizedText = {
  ar: 'باور بيلدنج: رفعة تقيلة واحدة كل تمرين وبعدها تمارين تضخيم.',
  en: 'Powerbuilding: one heavy lift in each workout, then exercises to build muscle.',
};
const BACK_TO_POWERLIFTING: LocalizedText = {
  ar: 'رجعنا للباور ليفتنج: التلات رفعات في الأول، وبعدهم كام تمرين مساعد.',
  en: 'Back to powerlifting: the three lifts first, then a few support exercises.',
};
const STRONGMAN: LocalizedText = {
  ar: 'يوم في الأسبوع هيبقى فيه تمرين سترونج مان (لو الأدوات موجودة).',
  en: 'One day a week is for strongman exercises (if you have the equipment).',
};
const NO_STRONGMAN: LocalizedText = {
  ar: 'تمارين السترونج مان اتشالت من خطتك.',
  en: 'Strongman exercises removed from your plan.',
};
