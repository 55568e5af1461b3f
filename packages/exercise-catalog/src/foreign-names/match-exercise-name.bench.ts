/*
 * Pairs each measured run with a yardstick, once for recognising names and once for building their
 * index. The first goes through the index that matchExerciseName keeps for each list and script,
 * so repeated runs leave its building out.
 */
import UFuzzy from '@leeoniya/ufuzzy';
import { EXERCISES } from '../catalog';
import { matchExerciseName } from './match-exercise-name';
import { indexNames } from './name-index';
import { ARABIC_NAMES, LATIN_NAMES } from './names.generated';

const NAMES = [
  'Bench Press - Close Grip (Barbell)',
  'Bent Over Row (Dumbbell)',
  'Bicep Curl (Cable)',
  'Incline Chest Press (Machine)',
  'Seated Leg Curl (Machine)',
  'Warm Up',
];

const names = EXERCISES.map(({ name }) => name.en);
const fuzzy = new UFuzzy();

export default [
  {
    name: 'recognising six names of another app',
    run: () => NAMES.map((name) => matchExerciseName(name)?.id),
    // A quick search library over the English names alone.
    yardstick: () => NAMES.map((name) => fuzzy.search(names, name)[0]?.length),
    limit: 4,
  },
  {
    name: 'making ready to recognise names',
    // Calls indexNames directly, since going through matchExerciseName would build the index once
    // and then reuse it.
    run: () => indexNames(LATIN_NAMES.split('\n')),
    yardstick: () => ARABIC_NAMES.split('\n').map((line) => line.split(/[\t ]/)),
    limit: 4,
  },
];
