import UFuzzy from '@leeoniya/ufuzzy';
import { EXERCISES } from './catalog';
import { searchExercises } from './search';

/** What people type, a key press at a time near its end. */
const QUERIES = [
  'bench',
  'bench p',
  'بنش',
  'بنش ميل',
  'اسكوات',
  'dumbbell row',
  'عقله',
  'lat pull',
  'كتف دمبل',
  'curl',
  'بينش بريس',
  'chestpress',
  'brabell squat',
];

const names = EXERCISES.map(({ name }) => name.en);
const fuzzy = new UFuzzy();

export default {
  name: 'searching all exercises, in Arabic and English',
  run: () => QUERIES.map((query) => searchExercises(query).length),
  // A quick search library over the English names alone.
  yardstick: () => QUERIES.map((query) => fuzzy.search(names, query)[0]?.length),
  limit: 4,
};
