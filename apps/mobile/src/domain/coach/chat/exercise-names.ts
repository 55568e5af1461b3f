import { EXERCISES, type ExerciseRecord, exercisesNamed } from '@velmo/exercise-catalog';
import { matchExercisesByName } from '@velmo/training-engine';
import { MUSCLE_TERMS } from './body-words';
import { anyOf, without, wordOf } from './phrases';
import { MOST_REMEMBERED, remembering } from './remembering';

/** What a message calls an exercise, and which ones that may be, the likeliest first. */
export type ExerciseMention = { readonly names: readonly string[]; readonly ids: readonly string[] };

const NOBODY: ExerciseMention = { names: [], ids: [] };
const LONGEST_NAME = 4;
const FIRST_PLACES = 3;

const FILLER_WORDS = anyOf(
  wordOf(
    'the',
    /exercises?/,
    'movement',
    /any ?more/,
    'at all',
    /(?<=press |curl |extension |row |fly |raise )machine/,
    'please',
    /in my workouts?/,
    /from my (?:program|plan|workouts?)/,
    'so much',
    'really',
    'very',
  ),
  wordOf('تمرين', 'تمارين', 'خالص', 'اوي', 'قوي', 'خلاص', 'ده', 'دي', 'بقي'),
  /من (?:ال)?(?:برنامج|تمرين|تمارين|جدول|خطه|خطت)ي?(?!\p{L})/u,
  /لو سمحت/,
);

const listOf = (words: string): ReadonlySet<string> => new Set(words.split(' '));

const STOP_WORDS = listOf(
  'ال في علي of on in to and with it its is are for me my this that too so doing do did بعمل بلعب اعمل العب بكره',
);
/** They name no exercise alone, though many a name holds them. */
const GENERAL_WORDS = listOf(
  'workout workouts session sessions training program plan routine today rest lift lifts press machine machines' +
    ' ساعه off day days skip raise row hold train stop cardio gym body weight weights heavy set sets reps new' +
    ' تمرين البرنامج النهارده راحه جهاز ضغط رفع كارديو جيم وزن كلام',
);
const SKIPPED_BEFORE = listOf('are is was were feel feels seem seems my me');

const NICKNAMES: readonly (readonly [RegExp, string])[] = [
  [/ليج ?بر?يس|leg press/, 'leg press'],
  [/بنش|bench/, 'bench press'],
  [/بلغاري|bulgarian/, 'bulgarian split squat'],
  [/ا?سكوات|قرفص/, 'squat'],
  [/دي?د ?لي?فت|رفعه ميته|rdl/, 'deadlift'],
  [/لانج|طعن|اندفاع/, 'lunge'],
  [/عقله|بارفكس/, 'pull up'],
  [/متوازي|ديبس/, 'dip'],
  [/بي?ربي/, 'burpee'],
  [/كيرل/, 'curl'],
  [/تجميع|فلاي/, 'fly'],
  [/بلانك/, 'plank'],
  [/هيب ثرست|hip thrust/, 'hip thrust'],
  [/رفرفه جانبي|جانبي/, 'lateral raise'],
  [/شراغ|شرج|shrug/, 'shrug'],
];

/** Alone the word is pressure of any kind. */
export const PUSH_UP = /(?:ال)?(?:تمرين|تمارين) (?:ال)?ضغط(?! (?:ال)?(?:كتف|صدر|بنش|رجل|ب|فوق|علوي|دم))/;

const isMuscle = (token: string) => MUSCLE_TERMS.some(({ phrase }) => phrase.test(token));

const plainly = (text: string): string =>
  without(text, FILLER_WORDS)
    .replace(/[^\p{L}\p{N}\s]/gu, ' ')
    .replace(/\s+/g, ' ')
    .trim();

const tokensOf = (text: string): string[] => text.split(' ').filter((token) => token.length > 1);

/** Every name of the catalog in one text: what isn't part of it names nothing, and needs no search. */
let allNames: string | undefined;

function namesOfAll(): string {
  if (allNames === undefined) {
    const names: string[] = [];
    exercisesNamed((text) => {
      names.push(text);
      return false;
    }, EXERCISES);
    allNames = ` ${names.join(' ')}`;
  }
  return allNames;
}

const stemOfName = (word: string): string => word.replace(/^ال(?=..)/, '').replace(/(?<=[^s])(?:es|s)$/, '');

/** "rain" stands in "trainer", but names nothing. */
const beginsSomeWord = remembering((word) => {
  const stem = stemOfName(word);
  return BEFORE_WORDS.some((before) => namesOfAll().includes(before + stem));
});
const BEFORE_WORDS = [' ', '-', ' ال', ' بال'];

const MOST_IDS = 10;
const MOST_SEARCHED = 100;
/** So short a word counts whole: "app" is no "apple". */
const LONGEST_WHOLE = 3;

/** The exercises whose names hold these words, or longer ones that begin so. */
const idsOf = remembering(searchIds);

function searchIds(name: string): string[] {
  const [first = NONE, ...others] = name.split(' ').map(exercisesWith);
  const candidates = [...first].filter((exercise) => others.every((found) => found.has(exercise)));
  if (candidates.length === 0) return [];
  const rankOf = ({ id, staple }: ExerciseRecord) => (USUAL.has(id) ? 0 : staple ? 1 : 2);
  return matchExercisesByName(name.replace(PLURAL_ENDING, ''), candidates, MOST_SEARCHED)
    .sort((a, b) => rankOf(a) - rankOf(b))
    .slice(0, MOST_IDS)
    .map(({ id }) => id);
}

const NONE: ReadonlySet<ExerciseRecord> = new Set();

/** By word, so that the groups of a long message's words don't each go through all names. */
const withWord = new Map<string, ReadonlySet<ExerciseRecord>>();

function exercisesWith(word: string): ReadonlySet<ExerciseRecord> {
  const found = withWord.get(word) ?? (beginsSomeWord(word) ? exercisesBegunBy(stemOfName(word)) : NONE);
  if (withWord.size >= MOST_REMEMBERED) withWord.clear();
  withWord.set(word, found);
  return found;
}

function exercisesBegunBy(stem: string): ReadonlySet<ExerciseRecord> {
  const end = stem.length > LONGEST_WHOLE ? '' : '(?:e?s)?(?!\\p{L})';
  const begun = new RegExp(`(?<!\\p{L})(?:[بل]?ال|[بل])?${stem}${end}`, 'u');
  return new Set(exercisesNamed((names) => names.includes(stem) && begun.test(names), EXERCISES));
}

/** "Push ups" finds the push-up, not just what was imported as "Push Ups". */
const PLURAL_ENDING = /(?<=[a-z][^s])(?<!\bab)s(?![a-z])/g;

/** What most people mean by a name that several exercises share. */
export const USUAL: ReadonlySet<string> = new Set([
  'barbell_bench',
  'barbell_squat',
  'barbell_deadlift',
  'barbell_row',
  'barbell_ohp',
  'barbell_hip_thrust',
  'db_curl',
  'pullup',
  'pushup',
  'reverse_lunge',
]);

const MOST_MEANT = 3;
const SHORTEST_NAME = 4;

/** They belong to the sentence about an exercise, never to its name. */
const NAME_STOP_WORDS = listOf(
  'the my me it this that with love like want give bring keep never always every again please normal usual' +
    ' program plan routine workout workouts training gym day days session today tomorrow' +
    ' ال بحب احب عايز عاوز رجع رجعلي دايما تاني خالص عادي عاديه طبيعي البرنامج برنامج التمرين تمرين التمارين' +
    ' تمارين الجيم جيم يوم ايام النهارده بكره',
);
/** They stand in many a name, and mean no exercise alone. */
const SINGLE_WORD_STOPS = listOf(
  'back ever morning evening night time good hard easy your from when more most weight weights body home music' +
    ' skip off closed open house eyes near' +
    ' dumbbell dumbbells barbell barbells bands cable cables kettlebell kettlebells' +
    ' دمبل دمبلز بار كيبل الوزن وزن الصبح جامد كتير البيت',
);

/** The exercises that a request to love, keep or drop one means: the longest name counts, then the first. */
export function exercisesIn(clause: string): string[] {
  const words = tokensOf(clause.replace(/[^\p{L}\p{N}]+/gu, ' ')).filter(
    (word) => !NAME_STOP_WORDS.has(word) && !STOP_WORDS.has(word),
  );
  const isKnown = words.map((word) => nicknameIn(word) !== undefined || beginsSomeWord(word));
  for (let length = Math.min(LONGEST_NAME, words.length); length > 0; length--) {
    for (let start = 0; start + length <= words.length; start++) {
      if (!isKnown.slice(start, start + length).every(Boolean)) continue;
      const group = words.slice(start, start + length);
      const name = group.join(' ');
      const ids = idsOf((length === 1 && nicknameIn(name)) || name);
      const isNamed = ids.length > 0 && (length === 1 ? standsAlone(name) : !group.every(isMuscle));
      if (isNamed) return ids.slice(0, MOST_MEANT);
    }
  }
  return [];
}

const standsAlone = (word: string): boolean =>
  (word.length >= SHORTEST_NAME || nicknameIn(word) !== undefined) &&
  !SINGLE_WORD_STOPS.has(word) &&
  !isGeneral(word);

/** The exercise that people mean by a short name. */
export const nicknameIn = (text: string): string | undefined =>
  NICKNAMES.find(([phrase]) => phrase.test(text))?.[1];

/** Whether a word is too general to mean one exercise. */
export const isGeneral = (word: string): boolean =>
  GENERAL_WORDS.has(word) || GENERAL_WORDS.has(word.replace(/^ال/, '')) || isMuscle(word);

/** The exercise that the words of a text name. */
export function exerciseAfter(text: string): ExerciseMention {
  const cleaned = plainly(text);
  const words = tokensOf(cleaned).filter((word) => !STOP_WORDS.has(word));
  if (words.every(isMuscle)) return NOBODY;
  // "Incline bench" is more than the bench.
  return (
    firstNamed(words, 2) ??
    mentioned(nicknameIn(cleaned)) ??
    firstNamed(words, 1) ?? { names: [tokensOf(cleaned).slice(0, 3).join(' ')], ids: [] }
  );
}

/** The first group of at least so many words that names something; of those that begin at one word, the longest. */
function firstNamed(words: readonly string[], shortest: 1 | 2): ExerciseMention | undefined {
  for (let start = 0; start < Math.min(FIRST_PLACES, words.length); start++) {
    for (let length = Math.min(LONGEST_NAME, words.length - start); length >= shortest; length--) {
      const group = words.slice(start, start + length);
      const isTooGeneral = length === 1 ? group.every(isGeneral) : group.every(isMuscle);
      const mention = isTooGeneral ? undefined : mentioned(group.join(' '));
      if (mention) return mention;
    }
  }
  return undefined;
}

function mentioned(name: string | undefined): ExerciseMention | undefined {
  const ids = name === undefined ? [] : idsOf(name);
  return name !== undefined && ids.length > 0 ? { names: [name], ids } : undefined;
}

/** The exercise named next to a phrase: "squats are too hard", "bored of lunges". */
export function exerciseNamedAround(text: string, trigger: RegExp): ExerciseMention {
  const found = trigger.exec(text);
  if (!found) return NOBODY;
  const after = exerciseAfter(text.slice(found.index + found[0].length));
  if (after.ids.length > 0) return after;
  const before = tokensOf(plainly(text.slice(0, found.index))).filter((token) => !SKIPPED_BEFORE.has(token));
  for (let length = Math.min(LONGEST_NAME, before.length); length > 0; length--) {
    const mention = exerciseAfter(before.slice(-length).join(' '));
    if (mention.ids.length > 0) return mention;
  }
  return after;
}
