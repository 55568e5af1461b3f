/*
 * Checks the finished care drafts as a whole rather than row by row. The list is built once when
 * the module loads, and the tests only read it. Some tests hold for the full list: order, distinct
 * names, listed equipment, stop lines, no planning and no credit. The table of cases then picks
 * single drills by id, to pin values that come from a row or from a default in careExercise.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { CARE_EXERCISE_IDS, type CareExerciseId, isListedEquipment } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { careExercises } from './care-exercises';

const drills = careExercises();
/**
 * Throws on an unknown id, so a failing case names the drill instead of comparing against
 * undefined. The return type then needs no undefined either.
 */
const drill = (id: CareExerciseId): ExerciseDraft => {
  const found = drills.find((exercise) => exercise.id === id);
  if (!found) throw new Error(`No drill ${id}`);
  return found;
};

test('there are 88 drills in the order of their ids', () => {
  expect(drills.map((exercise) => exercise.id)).toEqual(CARE_EXERCISE_IDS);
  // The comparison above would still pass if an id stood twice in the list, because the drafts are
  // mapped from that same list. The set drops repeats, so a size of 88 proves that the ids are
  // distinct.
  expect(new Set(CARE_EXERCISE_IDS).size).toBe(88);
  // Two drills with the same Arabic name would shrink the set to 87. Only the Arabic name is held
  // to this; English names and search names are not compared here.
  expect(new Set(drills.map((exercise) => exercise.name.ar)).size).toBe(88);
  const equipment = drills.flatMap((exercise) => exercise.equipmentAlternatives.flat());
  // Comparing the leftovers with an empty list makes a failure print the unlisted equipment ids,
  // which a plain true or false would not.
  expect(equipment.filter((id) => !isListedEquipment(id))).toEqual([]);
});

test('all end with when to stop; the nerve sliders allow a tingle that passes', () => {
  // Entries 0 to 2 of the instructions must equal the three steps in both languages, so entry 3 is
  // the stop line. The id is passed as the message to show which drill failed. A missing fourth
  // entry becomes an empty string, which matches neither wording below and so breaks the count of
  // 86.
  const endings = drills.map(({ id, steps, instructions }) => {
    expect(instructions.ar.slice(0, 3), id).toEqual(steps?.ar);
    expect(instructions.en.slice(0, 3), id).toEqual(steps?.en);
    return { id, stop: instructions.en[3] ?? '' };
  });
  const lenient = endings.filter(({ stop }) => stop.includes('tingling lingers'));
  // The filter keeps the order of the drills, so this list also depends on the sciatic slider
  // coming before the median one in CARE_EXERCISE_IDS.
  expect(lenient.map(({ id }) => id)).toEqual(['sciatic_nerve_slider', 'median_nerve_slider']);
  // The two wordings must cover everything between them: 2 lenient endings and 86 ordinary ones
  // make 88. Both checks look for literal English text, so rewording a stop line means changing
  // them too.
  expect(endings.filter(({ stop }) => stop.endsWith('or you feel tingling.'))).toHaveLength(86);
});

// Each case lists only the fields it cares about. For example, copenhagen_short gets its 15
// seconds and its 'duration' logging straight from its row in LEG_ROWS.
test.each<[CareExerciseId, Partial<ExerciseDraft>]>([
  [
    'heel_slide',
    { loadSemantics: 'bodyweightOnly', logging: 'reps', equipmentAlternatives: [['bodyweight']] },
  ],
  ['band_forward_punch', { loadSemantics: 'band', equipmentAlternatives: [['bands'], ['cable']] }],
  ['db_scaption_raise', { loadSemantics: 'perDumbbell', logging: 'repsLoad' }],
  ['suitcase_carry', { loadSemantics: 'perDumbbell', logging: 'duration', unilateral: true }],
  ['copenhagen_short', { defaultDurationSeconds: 15, logging: 'duration' }],
  ['supine_chin_tuck_lift', { muscles: [] }],
])('%s is logged as it should be', (id, expected) => {
  // Fields left out of the expected object are ignored, but an array that is given must match in
  // full. That is why an empty muscles list in a case demands a draft with no muscles at all.
  expect(drill(id)).toMatchObject(expected);
});

test('no drill is planned by itself or counts as training', () => {
  expect(drills.every((exercise) => exercise.autoPlan === false)).toBe(true);
  // Collects the muscles of all drills into one list and keeps those with credit above zero. A
  // drill without muscles adds nothing and passes.
  const credited = drills.flatMap((exercise) => exercise.muscles).filter((muscle) => muscle.setCredit > 0);
  expect(credited).toEqual([]);
});
