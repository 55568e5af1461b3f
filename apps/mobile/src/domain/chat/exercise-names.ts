import { EXERCISES, exercisesNamed } from '@velmo/exercise-catalog';
import { matchExercisesByName } from '@velmo/training-engine';
import { MUSCLE_TERMS } from './body-words';
import { anyOf, wordOf } from './phrases';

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
    'please',
    /in my workouts?/,
    /from my (?:program|plan|workouts?)/,
    'so much',
    'really',
    'very',
  ),
  wordOf('تمرين', 'تمارين', 'خالص', 'اوي', 'قوي', 'خلاص', 'ده', 'دي', 'بقي'),
  /من (?:البرنامج|التمرين)/,
  /لو سمحت/,
);

const listOf = (words: string): ReadonlySet<string> => new Set(words.split(' '));

const STOP_WORDS = listOf(
  'ال في علي of on in to and it its is are for me my this that too so doing do did بعمل بلعب اعمل العب',
);
/** They name no exercise alone, though many a name holds them. */
const GENERAL_WORDS = listOf(
  'workout workouts session sessions training program plan routine today rest lift lifts press machine machines' +
    ' raise row hold تمرين التمرين البرنامج النهارده راحه جهاز ضغط رفع',
);
const SKIPPED_BEFORE = listOf('are is was were feel feels seem seems my me');

const NICKNAMES: readonly (readonly [RegExp, string])[] = [
  [/ليج ?بر?يس|leg press/, 'leg press'],
  [/بنش|bench/, 'bench press'],
  [/بلغاري|bulgarian/, 'bulgarian split squat'],
  [/ا?سكوات|قرفص/, 'squat'],
  [/دد ?لفت|ديد ?لفت|رفعه ميته|rdl/, 'deadlift'],
  [/لانج|طعن/, 'lunge'],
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

const isMuscle = (token: string) => MUSCLE_TERMS.some(({ phrase }) => phrase.test(token));

const plainly = (text: string): string =>
  text
    .replace(new RegExp(FILLER_WORDS.source, 'gu'), ' ')
    .replace(/[^\p{L}\p{N}\s]/gu, ' ')
    .replace(/\s+/g, ' ')
    .trim();

const tokensOf = (text: string): string[] => text.split(' ').filter((token) => token.length > 1);

/** Every name of the catalog in one text: what isn't part of it names nothing, and needs no search. */
let allNames: string | undefined;

function isInSomeName(word: string): boolean {
  if (allNames === undefined) {
    const names: string[] = [];
    exercisesNamed((text) => {
      names.push(text);
      return false;
    }, EXERCISES);
    allNames = names.join('\n');
  }
  const stem = word.replace(/^ال/, '').replace(/(?:es|s)$/, '');
  return allNames.includes(stem);
}

const idsOf = (name: string): string[] =>
  name.split(' ').every(isInSomeName) ? matchExercisesByName(name).map(({ id }) => id) : [];

/** The exercise that the words of a text name. */
export function exerciseAfter(text: string): ExerciseMention {
  const cleaned = plainly(text);
  const tokens = tokensOf(cleaned);
  if (tokens.every((token) => STOP_WORDS.has(token) || isMuscle(token))) return NOBODY;
  const nickname = NICKNAMES.find(([phrase]) => phrase.test(cleaned))?.[1];
  const known = nickname === undefined ? [] : idsOf(nickname);
  if (nickname !== undefined && known.length > 0) return { names: [nickname], ids: known };

  for (let start = 0; start < Math.min(FIRST_PLACES, tokens.length); start++) {
    for (let length = Math.min(LONGEST_NAME, tokens.length - start); length > 0; length--) {
      const [word = '', ...others] = tokens.slice(start, start + length);
      if (others.length === 0 && (STOP_WORDS.has(word) || GENERAL_WORDS.has(word) || isMuscle(word)))
        continue;
      const name = [word, ...others].join(' ');
      const ids = idsOf(name);
      if (ids.length > 0) return { names: [name], ids };
    }
  }
  return { names: [tokens.slice(0, 3).join(' ')], ids: [] };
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
