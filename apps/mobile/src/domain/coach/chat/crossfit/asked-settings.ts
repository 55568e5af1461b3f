/*
 * Reads what a message asks of CrossFit workouts and gives back the settings to change along with
 * the sentences that tell the user so. Every reader looks at the whole message for one kind of
 * wish and returns undefined when it finds none; askedSettings then merges the finds. Wishes are
 * kept apart by how long they hold: lasting ones go under settings, those for the next workout
 * under today. Nothing is saved here.
 */
import type { CrossfitSettings, CrossfitTier, LocalizedText, TrainingProfile } from '@velmo/contracts';
import { countMessage, entryText } from '@velmo/localisation';
import { crossfitSettings, TIER_NAMES, WOD_FORMAT_NAMES } from '@velmo/training-engine';
import { clausesOf } from '../clauses';
import { says } from '../denials';
import { anyOf, wordOf } from '../phrases';
import { minutesIn } from '../time-words';
import {
  ALWAYS_WORDS,
  CROSSFIT_WORDS,
  DONE_WORDS,
  skillIn,
  TODAY_WORDS,
  tierIn,
  WANT_WORDS,
  wantedFormatIn,
} from './crossfit-words';
import { namedBenchmark } from './named-benchmark';

/** What a message asks of the settings, and of the next workout alone. */
export type AskedSettings = {
  readonly lines: readonly LocalizedText[];
  readonly settings?: CrossfitSettings;
  /**
   * The end of its validity is left out of the type, so whoever stores this has to add untilUtc.
   */
  readonly today?: Omit<NonNullable<CrossfitSettings['today']>, 'untilUtc'>;
};

type Reader = (text: string, profile: TrainingProfile, now: string) => AskedSettings | undefined;

const SHORTEST_WOD = 6;
const LONGEST_WOD = 60;

/**
 * A level lasts only if the message has a word for always. Otherwise it holds for the next workout
 * alone. Rx comes with a note in either case, except when an advanced user sets it for good.
 */
const readLevel: Reader = (text, { experience }) => {
  const tier = tierIn(text);
  if (!tier) return undefined;
  const { ar, en } = TIER_NAMES[tier];
  if (ALWAYS_WORDS.test(text)) {
    const line = { ar: `مستواك في الكروس فت هيبقى ${ar}.`, en: `Your CrossFit level will be ${en}.` };
    return {
      settings: { level: tier },
      lines: [withNote(line, tier, experience !== 'advanced' && RX_LATER)],
    };
  }
  const line = { ar: `الـWOD الجاي هيبقى ${ar}.`, en: `Your next WOD will be ${en}.` };
  return { today: { tier }, lines: [withNote(line, tier, RX_IF_SAFE)] };
};

const readLength: Reader = (text) => {
  const isAboutCrossfit = CROSSFIT_WORDS.test(text);
  // "I have 30 minutes" is about the whole session.
  if (!isAboutCrossfit && !wantedFormatIn(text)) return undefined;
  // A number or a named time comes before a vague word. "Short" or "long" counts only when
  // CrossFit itself is mentioned, not when just a format is.
  const asked = minutesOf(text) ?? (isAboutCrossfit ? vagueMinutesOf(text) : undefined);
  if (asked === undefined) return undefined;
  // A wish outside the range is moved to its nearest end, not refused: 90 minutes become 60, and 3
  // become 6. The sentence names the adjusted number.
  const minutes = Math.min(LONGEST_WOD, Math.max(SHORTEST_WOD, asked));
  const line = {
    ar: `مدة الـWOD الجاي حوالي ${countMessage('minutes', minutes, 'ar-EG')}.`,
    en: `Your next WOD will take about ${countMessage('minutes', minutes, 'en')}.`,
  };
  return { today: { minutes }, lines: [line] };
};

const readFormat: Reader = (text) => {
  const format = wantedFormatIn(text);
  if (!format) return undefined;
  const { ar, en } = WOD_FORMAT_NAMES[format];
  const line = {
    ar: `شكل الـWOD: ${ar}، لو آمن ومناسب لمستواك.`,
    en: `WOD format: ${en}, if it's safe and right for your level.`,
  };
  return { today: { format }, lines: [line] };
};

const readBenchmark: Reader = (text) => {
  const benchmark = namedBenchmark(text);
  // A benchmark's name alone asks for nothing. There must also be a wish or a word for today.
  if (!benchmark || !(says(text, WANT_WORDS) || TODAY_WORDS.test(text))) return undefined;
  const { id, name, advancedOnly } = benchmark;
  const note = advancedOnly ? FOR_ADVANCED : { ar: '', en: '' };
  const line = {
    ar: `التمرين الجاي هيبقى ${name.ar}، مناسب لمستواك${note.ar}.`,
    en: `Your next workout is ${name.en} at your level${note.en}.`,
  };
  return { today: { benchmarkId: id }, lines: [line] };
};

const readLimits: Reader = (text) => {
  const found = LIMITS.filter(([, phrase]) => phrase.test(text));
  if (found.length === 0) return undefined;
  // Later entries of LIMITS overwrite earlier ones with the same key. "No jumping, low impact"
  // ends as low_impact, though both sentences are said. The lack of running space has its own key
  // and stays beside either.
  return {
    settings: Object.assign({}, ...found.map(([settings]) => settings)),
    lines: found.map(([, , line]) => line),
  };
};

/** Each part of a message may tell of another skill: "I can do pull-ups but can't do muscle-ups". */
const readSkills: Reader = (text, profile, now) => {
  // Starts from the skills already known, so the list returned is the full one and can replace the
  // old.
  const skills = new Set(crossfitSettings(profile, now).skills);
  const lines = clausesOf(text).flatMap((clause) => {
    const skill = skillIn(clause);
    const isMissing = CANNOT_WORDS.test(clause);
    if (!skill || !(isMissing || CAN_WORDS.test(clause))) return [];
    // A denial is looked at first because it can contain the words for being able: "مش بقدر اعمل"
    // matches both patterns and must remove the skill.
    if (isMissing) skills.delete(skill);
    else skills.add(skill);
    return isMissing ? SKILL_MISSING : SKILL_LEARNED;
  });
  // The two sentences are shared objects, so the set drops repeats: two newly learned skills are
  // confirmed once.
  return lines.length > 0 ? { settings: { skills: [...skills] }, lines: [...new Set(lines)] } : undefined;
};

/**
 * The order here is the order of the sentences in the answer. The list holds the readers
 * themselves and must therefore stand below them, while the patterns and texts further down are
 * read only when a reader runs.
 */
const READERS = [readLevel, readLength, readFormat, readBenchmark, readLimits, readSkills];

export function askedSettings(text: string, profile: TrainingProfile, now: string): AskedSettings {
  const found = READERS.flatMap((reader) => reader(text, profile, now) ?? []);
  const today = found.map((each) => each.today).filter((each) => each !== undefined);
  // The settings are an empty object when nothing lasting was asked, whereas today is missing
  // altogether. A caller can tell by its absence that the next workout stays as it is.
  return {
    lines: found.flatMap(({ lines }) => lines),
    settings: Object.assign({}, ...found.map(({ settings }) => settings)),
    ...(today.length > 0 && { today: Object.assign({}, ...today) }),
  };
}

/**
 * Takes one to three digits that don't follow another digit, so "20-min" gives 20, but "1200 min"
 * gives nothing rather than its last digits.
 */
const TYPED_MINUTES = /(?<!\d)(\d{1,3})\s*-?\s*(?:دقيق|دقايق|min)/;

/** Workouts may be shorter than whole sessions, which start at ten minutes. */
function minutesOf(text: string): number | undefined {
  // Those of a workout that is over ask for none.
  if (says(text, DONE_WORDS)) return undefined;
  const typed = TYPED_MINUTES.exec(entryText(text))?.[1];
  if (typed !== undefined) return Number(typed);
  // A quarter of an hour is handled here, and other ways to name a time are left to minutesIn.
  return /quarter hour/.test(text) ? 15 : minutesIn(text);
}

/**
 * "Short" is tried first, so a message with both words gets 10 minutes.
 */
function vagueMinutesOf(text: string): number | undefined {
  if (says(text, SHORT_WORDS)) return 10;
  return says(text, LONG_WORDS) ? 25 : undefined;
}

/**
 * The note is joined on without a separator, which is why the texts passed in begin with a space.
 * Other tiers than Rx get the line unchanged.
 */
const withNote = (line: LocalizedText, tier: CrossfitTier, note: LocalizedText | false): LocalizedText =>
  tier === 'rx' && note ? { ar: line.ar + note.ar, en: line.en + note.en } : line;

const SHORT_WORDS = anyOf(wordOf('short', 'quick'), /قصير|سريع/);
const LONG_WORDS = anyOf(wordOf('long'), /طويل/);
const CAN_WORDS = anyOf(
  /i can (?:now )?do|i can now|i'?m able|i am able|i learned|i got my first/,
  /(?:بعرف|بقيت|بقدر|اقدر|استطيع) (?:اعرف )?(?:ا|ب)?عمل|اتعلمت|تعلمت/,
);
/**
 * Also matches "cant" without the apostrophe, and "لسه مش" for what can't be done yet.
 */
export const CANNOT_WORDS = anyOf(
  /can'?t|cannot|can not|don'?t know how/,
  /(?:ما ?|م)(?:ب?عرفش|ب?قدرش)|مش (?:بعرف|عارف|بقدر|قادر)|لسه مش|لا (?:اعرف|استطيع|اقدر)/,
);

/**
 * Goes with a lasting level, while the next text goes with a single workout.
 */
const RX_LATER: LocalizedText = {
  ar: ' الـRx للمتقدمين، فهتاخد نسخة أسهل لحد ما توصله.',
  en: ' Rx is for advanced athletes, so you get an easier version until you reach that level.',
};
const RX_IF_SAFE: LocalizedText = {
  ar: ' لو مش آمن ليك دلوقتي (أول كام أسبوع تمرين، أو سن ٦٠ أو أكتر، أو جزء من جسمك في وضع العناية)، هتاخد النسخة المخففة.',
  en: " If it isn't safe for you (your first weeks of training, age 60 or over, an area in Care mode), you get the easier version.",
};
const FOR_ADVANCED: LocalizedText = {
  ar: ' (لو لسه ما وصلتش لمستوى Rx هيتبدل ببنشمارك يناسبك)',
  en: " (if you aren't at Rx level yet, you get another benchmark)",
};
const SKILL_LEARNED: LocalizedText = {
  ar: 'تمام، ممكن تلاقي الحركة دي في الـWOD من دلوقتي.',
  en: 'OK, that movement can now show up in WODs.',
};
const SKILL_MISSING: LocalizedText = {
  ar: 'تمام، هبدّل الحركة دي بنسخة أسهل لحد ما تتعلم الأصلية.',
  en: "OK, I'll give you an easier version of that movement until you learn the real one.",
};

/** Of several ways to move, the last one counts. */
const LIMITS: readonly (readonly [CrossfitSettings, RegExp, LocalizedText])[] = [
  [
    { movementStyle: 'no_running' },
    /no running|without running|can'?t run|(?:من غير|بلاش|بدون) (?:ال)?جري|مش عايز اجري|لا اريد (?:ان اجري|الجري)/,
    {
      ar: 'مفيش جري في الـWOD؛ بداله تجديف أو عجلة.',
      en: 'No running in WODs: you row or cycle instead.',
    },
  ],
  [
    { runSpace: false },
    /no (?:place|space|room) to run|مفيش مكان (?:اجري|للجري)|لا يوجد مكان (?:اجري|للجري)/,
    {
      ar: 'مفيش مكان للجري، فهبدّل الجري بحاجة تانية.',
      en: "No running space: I'll swap runs for something else.",
    },
  ],
  [
    { movementStyle: 'no_jumping' },
    /no jump|without jump|(?:من غير|بلاش|بدون) (?:ال)?(?:نط|قفز)/,
    { ar: 'مفيش نط في الـWOD.', en: 'No jumping in WODs.' },
  ],
  [
    { movementStyle: 'low_impact' },
    /low.?impact|خفيف علي المفاصل/,
    {
      ar: 'تمارين الـWOD هتبقى خفيفة على المفاصل (من غير نط ولا جري سريع).',
      en: 'WODs will be easy on your joints (no jumps or sprints).',
    },
  ],
];
