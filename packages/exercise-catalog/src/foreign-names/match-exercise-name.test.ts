/*
 * Runs names through matchExerciseName against the real catalog, then against short lists built
 * here, and last checks the name tables and the catalog against each other. A name found in a
 * table leads straight to its exercise if the list has it; other names are scored by shared words,
 * load and origin. The expected ids therefore depend on the catalog's data as well as on the
 * scoring.
 */
import { describe, expect, it } from 'vitest';
import { EXERCISES, exerciseById } from '../catalog';
import type { ExerciseRecord } from '../exercise';
import { normalizeSearch } from '../normalize-search';
import { APP_NAMES } from './app-names';
import { matchExerciseName } from './match-exercise-name';
import { PLAIN_NAMES } from './plain-names';

const fly = exerciseById('db_fly') as ExerciseRecord;
/**
 * Everything but the id, name and load is the same as in the fly, and there are no aliases, so
 * these alone can decide between two such exercises.
 */
const called = (id: string, en: string, loadSemantics = fly.loadSemantics): ExerciseRecord => ({
  ...fly,
  id,
  name: { ar: 'تمرين', en },
  aliases: [],
  loadSemantics,
});

describe('matchExerciseName', () => {
  it.each([
    ['Bench Press (Barbell)', 'barbell_bench'],
    ['bench press (dumbbell)', 'db_bench'],
    ['Incline Bench Press (Dumbbell)', 'incline_db_press'],
    ['Squat (Barbell)', 'barbell_squat'],
    ['Bicep Curls (Dumbbell)', 'db_curl'],
    ['Pull Up (Weighted)', 'weighted_pullup'],
    ['Lat Pulldown (Cable)', 'lat_pulldown'],
    ['Barbell Romanian deadlift', 'barbell_rdl'],
    ['بنش دمبل مايل', 'incline_db_press'],
    ['سُكوات بار', 'barbell_squat'],
    // Names of other apps whose words lead to another movement or another kind of load.
    ['Chest Fly (Machine)', 'pec_deck_fly'],
    ['Chest Dip (Assisted)', 'assisted_dip'],
    ['Chest Dip (Weighted)', 'weighted_dip'],
    ['Hip Adductor (Machine)', 'hip_adduction'],
    ['Incline Bench Press (Barbell)', 'incline_barbell_bench'],
    ['Treadmill', 'treadmill_run'],
    ['Squat', 'barbell_squat'],
    ['بنش', 'barbell_bench'],
    ['Seated Leg Press (Machine)', 'horizontal_leg_press'],
    ['Calf Extension (Machine)', 'leg_press_calf_raise'],
    ['Reverse Curl (Dumbbell)', 'everkinetic_1008'],
  ])('%s is %s', (name, id) => {
    expect(matchExerciseName(name)?.id).toBe(id);
  });

  // The first three leave no words to compare, so no exercise shares one and the result is null.
  it.each(['', ' () ', 'the', 'Warm Up', 'Meeting with Ahmed', 'JM Press (Barbell)'])(
    '%j is no exercise here',
    (name) => {
      expect(matchExerciseName(name)).toBeNull();
    },
  );

  it('weighs words, the way of loading, and how an exercise came here', () => {
    const dumbbells = called('own', 'Incline Dumbbell Press');
    const bar = called('bar', 'Incline Press (Barbell)', 'barTotal');
    // The dumbbell name shares three of four distinct words, 3/4, the bar only two of five, 2/5,
    // and the bar loses 0.3 more for its load.
    expect(matchExerciseName('Incline Bench Press (Dumbbell)', [bar, dumbbells])).toBe(dumbbells);
    expect(matchExerciseName('Incline Press (Barbell)', [dumbbells, bar])).toBe(bar);
    // Of two alike the first counts, and one from a dataset comes last.
    const twin = called('twin', 'Incline Dumbbell Press');
    const foreign = called('wger_1', 'Incline Dumbbell Press');
    // The dataset id costs 0.15, so the second exercise overtakes the first; the twin then scores
    // the same, but stands later in the list and is passed over.
    expect(matchExerciseName('Incline Dumbbell Press', [foreign, dumbbells, twin])).toBe(dumbbells);
  });

  it('leads to no double of an exercise, except to one that was trained', () => {
    const names = EXERCISES.flatMap(({ name }) => [name.en, name.ar]);
    expect(names.filter((name) => matchExerciseName(name)?.doubleOf)).toEqual([]);
    const shrug = (...trained: string[]) =>
      matchExerciseName('Shrug (Smith Machine)', EXERCISES, new Set(trained))?.id;
    // The name itself leads to dataset_0767, which gives way to the exercise it doubles unless its
    // own id is among the trained.
    expect([shrug(), shrug('dataset_0767')]).toEqual(['wger_575', 'dataset_0767']);
  });

  it('knows every exercise of its tables, and finds it by the name there', () => {
    const tables = [...APP_NAMES, ...PLAIN_NAMES];
    // Names are folded before they are looked up, so a key that folding would change could never
    // be found. A null id means no exercise and needs none in the catalog.
    expect(
      tables.filter(([name, id]) => (id && !exerciseById(id)) || normalizeSearch(name) !== name),
    ).toEqual([]);
  });

  it('finds an exercise of the same name for each that plans choose', () => {
    const planned = EXERCISES.filter(({ staple }) => staple);
    // Compares names, not ids, because another exercise may bear the same English name.
    const lost = planned.filter(({ name }) => matchExerciseName(name.en)?.name.en !== name.en);
    expect(lost.map(({ id }) => id)).toEqual([]);
  });
});
