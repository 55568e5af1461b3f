import type { MuscleId } from '@velmo/contracts';
import { equipmentArea } from './areas';
import { EQUIPMENT } from './equipment';
import type { ExerciseDraft, ExerciseModality } from './exercise';
import { directMuscles, MUSCLES } from './muscles';
import { normalizeSearch } from './normalize-search';

/**
 * Where each word of a list of exercises stands: in a name, in what the exercise trains, or in how it is done. Each
 * text of places holds one character an exercise, counted from `FIRST_PLACE`, so that a phone has nothing to read
 * before it can search. An exercise counts once, for the first of the three.
 */
export type WordIndex = {
  /** How many exercises it knows. */
  readonly count: number;
  /** Every word once, between blanks. */
  readonly words: string;
  readonly byWord: ReadonlyMap<string, Places>;
};

export type Places = readonly [named: string, trained: string, done: string];

export const FIRST_PLACE = 0x4e00;

export function indexWords(exercises: readonly Indexed[]): WordIndex {
  const byWord = new Map<string, [string, string, string]>();
  exercises.forEach((exercise, place) => {
    const known = new Set<string>();
    [namesOf, trainedBy, doneWith].forEach((textsOf, kind) => {
      for (const word of wordsOf(textsOf(exercise))) {
        if (known.has(word)) continue;
        known.add(word);
        const places = byWord.get(word) ?? ['', '', ''];
        places[kind] += String.fromCharCode(FIRST_PLACE + place);
        byWord.set(word, places);
      }
    });
  });
  return { count: exercises.length, words: ` ${[...byWord.keys()].join(' ')} `, byWord };
}

type Indexed = Pick<
  ExerciseDraft,
  'name' | 'aliases' | 'instructions' | 'modality' | 'sessionRole' | 'muscles' | 'equipmentAlternatives'
>;

const MUSCLE_NAMES = new Map<string, string>(MUSCLES.map(({ id, name }) => [id, `${name.ar} ${name.en}`]));
const EQUIPMENT_NAMES = new Map(EQUIPMENT.map(({ id, name }) => [id, `${name.ar} ${name.en}`]));
/** What people call a muscle whose name doesn't say where it is. */
const PART_OF_BODY: Readonly<Partial<Record<MuscleId, string>>> = {
  abs: 'بطن core',
  calves: 'رجل leg',
  glutes: 'رجل leg',
  hamstrings: 'leg',
  lats: 'ضهر back',
  quadriceps: 'leg',
  spinal_erectors: 'back',
  traps: 'ضهر back',
};
const KIND_NAMES: Readonly<Partial<Record<ExerciseModality, string>>> = {
  cardio: 'كارديو cardio',
  stretch: 'إطالة stretch',
};

const namesOf = ({ name, aliases }: Indexed) => [name.ar, name.en, ...aliases];

const trainedBy = (exercise: Indexed) => [
  ...directMuscles(exercise).flatMap((id) => [MUSCLE_NAMES.get(id) ?? '', PART_OF_BODY[id] ?? '']),
  KIND_NAMES[exercise.modality] ?? '',
  exercise.sessionRole === 'warmup' ? 'تسخين warmup' : '',
];

const doneWith = ({ equipmentAlternatives, instructions }: Indexed) => [
  ...[...new Set(equipmentAlternatives.flat())].flatMap((id) => [
    EQUIPMENT_NAMES.get(id) ?? '',
    equipmentArea(id) === 'machines' ? 'جهاز machine' : '',
  ]),
  ...POSTURES.flatMap(([posture, words]) => (posture.test(instructions.en[0] ?? '') ? words : [])),
];

/** How the body is held, as the text tells it. */
const POSTURES: readonly (readonly [RegExp, string])[] = [
  [/\b(?:sit|sitting|seat)\b/i, 'seated قاعد'],
  [/\b(?:stand|standing)\b/i, 'standing واقف'],
  [/\b(?:lie|lying)\b/i, 'lying نايم'],
  [/\b(?:kneel|kneeling)\b/i, 'kneeling'],
];

/** Articles would hide where a word begins. */
const wordsOf = (texts: readonly string[]): Set<string> =>
  new Set(
    normalizeSearch(texts.join(' '))
      .split(/\s+/)
      .map((word) => word.replace(/^(?:ال|بال|لل)(?=...)/, ''))
      // "Chin-up" is found as "chinup", too.
      .flatMap((word) => [word, word.replace(/(?<=\p{L})-(?=\p{L})/gu, '')])
      .filter(Boolean),
  );
