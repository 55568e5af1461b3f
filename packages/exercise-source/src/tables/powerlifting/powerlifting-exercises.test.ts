/*
 * Checks the built powerlifting and strongman drafts as plain data. The lifts are built once from
 * their rows and shared by the tests, while imported exercises first go through
 * promotePowerliftingImported. Counts, ids and orders are written out by hand, so adding a lift or
 * moving a timed one means changing the expected values here too.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { classifyFamily, isListedEquipment } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { IMPORTED_EXERCISES } from '../../import/imported-exercises';
import { brokenTexts } from '../broken-texts';
import { POWERLIFTING_IMPORTED_PATCHES, promotePowerliftingImported } from './imported-powerlifting';
import { powerliftingExercises } from './powerlifting-exercises';

const lifts = powerliftingExercises();
/**
 * Throws on an absent id, so a renamed exercise fails with its id in the message rather than as a
 * property read on undefined.
 */
const find = (from: readonly ExerciseDraft[], id: string): ExerciseDraft => {
  const found = from.find((exercise) => exercise.id === id);
  if (!found) throw new Error(`No exercise ${id}`);
  return found;
};
/**
 * A hand-written copy of the English safety line in technique-texts; rewording one without the
 * other fails the rows marked true below.
 */
const SAFETY = 'Set the safety arms at a sensible height or use a spotter for heavy sets.';

test('26 lifts have known kit, and the strongman events among them take longer to set up', () => {
  expect(new Set(lifts.map(({ id }) => id)).size).toBe(26);
  expect(
    lifts.flatMap((lift) => lift.equipmentAlternatives.flat()).filter((id) => !isListedEquipment(id)),
  ).toEqual([]);
  // Events get 90 seconds and other lifts 60, so this picks the events without naming them. The
  // style words come last in the aliases, which is why the checks below read positions -2 and -1;
  // 11 events and 15 powerlifting lifts make the 26.
  const events = lifts.filter(({ setupSeconds }) => setupSeconds === 90);
  expect(events).toHaveLength(11);
  expect(lifts.filter(({ aliases }) => aliases.at(-2) === 'strongman')).toEqual(events);
  expect(lifts.filter(({ aliases }) => aliases.at(-1) === 'باور ليفتنج')).toHaveLength(15);
});

test.each([
  ['tempo_squat', 'squat', true],
  ['pause_front_squat', 'front_squat', true],
  ['ssb_good_morning', 'hinge', true],
  ['viking_press', 'vertical_push', true],
  ['pause_deadlift', 'deadlift', false],
  ['axle_deadlift', 'deadlift', false],
  ['atlas_stone_load', 'hinge', false],
  ['log_press', 'vertical_push', false],
  ['elbow_crook_carry', 'carry', false],
])('%s shares its progress with %s; a bar can come down on the lifter: %s', (id, family, warns) => {
  const { progressionFamily, instructions, setup, steps } = find(lifts, id);
  expect(progressionFamily).toBe(family);
  const safety = warns ? [SAFETY] : [];
  // Compares the whole list, so order counts too: setup, steps, the safety line if there is one,
  // then the pain line. With warns false, an unexpected safety line also fails.
  expect(instructions.en).toEqual([setup?.en, ...(steps?.en ?? []), ...safety, 'Stop for sharp pain.']);
});

test('strongman events and partial presses are credited by their names', () => {
  const promoted = IMPORTED_EXERCISES.filter(({ id }) => id in POWERLIFTING_IMPORTED_PATCHES).map(
    promotePowerliftingImported,
  );
  // Looks through both sources because the ids below are mixed: board_press is a lift,
  // dataset_1751 a promoted import.
  const familyOf = (id: string) => classifyFamily(find([...lifts, ...promoted], id));
  expect(['board_press', 'dataset_1751', 'barbell_floor_press'].map(familyOf)).toEqual(
    Array(3).fill('lockout_press'),
  );
  expect(['log_press', 'axle_press', 'circus_db_press'].map(familyOf)).toEqual(Array(3).fill('push_press'));
  expect(['keg_carry', 'elbow_crook_carry'].map(familyOf)).toEqual(Array(2).fill('front_carry'));
  expect(['frame_carry', 'farmer_hold'].map(familyOf)).toEqual(Array(2).fill('carry'));
  expect(
    ['wger_1302', 'atlas_stone_load', 'dataset_2459', 'yoke_carry', 'viking_press'].map(familyOf),
  ).toEqual(['triceps_extension', 'stone_load', 'tire_flip', 'yoke_carry', 'viking_press']);
});

test('timed work is carried or held, and breathed behind the brace', () => {
  const timed = lifts.filter(({ logging }) => logging === 'duration');
  expect(timed.map((lift) => [lift.id, lift.defaultDurationSeconds])).toEqual([
    ['yoke_carry', 20],
    ['frame_carry', 20],
    ['keg_carry', 20],
    ['elbow_crook_carry', 20],
    ['farmer_hold', 30],
  ]);
  // Breathing follows the carry pattern and not the logging, so this ties the two together:
  // farmer_hold is held still, yet must have the carry pattern to get this text.
  expect(lifts.filter(({ breathing }) => breathing?.en.startsWith('Keep your belly tight'))).toEqual(timed);
});

test('18 imports are described anew and keep what they are not told', () => {
  expect(Object.keys(POWERLIFTING_IMPORTED_PATCHES)).toHaveLength(18);
  const before = find(IMPORTED_EXERCISES, 'dataset_2459');
  const after = promotePowerliftingImported(before);
  expect(after).toMatchObject({
    pattern: 'hinge',
    loadSemantics: 'unknown',
    logging: 'reps',
    progressionFamily: 'tire_flip',
    reviewStatus: before.reviewStatus,
    provenance: { ...before.provenance, technicalReviewRequired: true },
  });
  expect(after.aliases).toEqual(['قلب الكاوتش', 'Tire flip', 'tire flip', 'strongman', 'سترونج مان']);
  // toBe asks for the same object, not an equal one: promotion must pass the muscles through
  // untouched. Just below, an import without a patch must come back as itself.
  expect(after.muscles).toBe(before.muscles);

  const other = find(IMPORTED_EXERCISES, 'wger_182');
  expect(promotePowerliftingImported(other)).toBe(other);
});

test('every text is whole sentences in its own language', () => {
  for (const exercise of [...lifts, ...Object.values(POWERLIFTING_IMPORTED_PATCHES)]) {
    expect(brokenTexts(exercise), exercise.name?.en).toEqual([]);
  }
});
