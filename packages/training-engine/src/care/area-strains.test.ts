/*
 * Checks against the real exercise catalogue what care for an area bars and what it leaves open.
 * Each row of the table holds exercises from both sides, so a rule that grows too loose fails on
 * the first list and one that grows too strict fails on the second. Two more tests keep the single
 * check in step with the profile that plans are made from, and keep the knee's own program off the
 * knees.
 */
import type { CareArea } from '@velmo/contracts';
import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import { CARE_PROGRAMS } from './care-programs';
import { applyCareRestrictions, isBarredByCare } from './care-restrictions';
import { isOnKnees } from './exercise-demands';

/**
 * No stage is set for the area, and the rows expect the early limits to hold, such as push-ups on
 * the floor for ab_separation. The cast lets this partial care mode past the compiler, so a
 * renamed field has to be changed here by hand.
 */
const caringFor = (area: CareArea) => ({
  ...createDefaultProfile(),
  careMode: { enabled: true, areas: [area], stages: {}, herniaClearance: true } as never,
});
/**
 * Gives back the barred ids in the order in which they were written, which lets a row compare them
 * with its own list. Ids are split at single spaces, so a string that goes on in the next line
 * must end with one: without it, 'v_squat ' and 'rowing_cardio' would run together into one
 * unknown id.
 */
const barred = (area: CareArea, ids: string) =>
  ids.split(' ').filter((id) => {
    const found = exerciseById(id);
    // An unknown id has to fail loudly. Counted as not barred, a typo among the harmless ones
    // would pass unnoticed.
    if (!found) throw new Error(`no exercise ${id}`);
    return isBarredByCare(found, caringFor(area));
  });

// Area, then what must be barred, then what must stay open. Near relatives on opposite sides mark
// where a rule ends: the lower back loses db_bent_over_row but keeps single_db_row.
test.each<[CareArea, string, string]>([
  [
    'lower_back',
    'smith_squat oblique_crunch hang_clean power_snatch db_clean_and_jerk db_bent_over_row log_press v_squat ' +
      // A hip thrust on one leg.
      'rowing_cardio wger_1913',
    'leg_press goblet_squat chest_supported_row single_db_row db_shoulder_press barbell_bench plank barbell_curl',
  ],
  [
    'hernia',
    'hang_clean smith_squat horizontal_leg_press machine_hip_thrust farmer_carry l_sit oblique_crunch ' +
      // A bridge with a band across the hips.
      'chest_supported_row lying_leg_curl side_plank dataset_1408',
    'chest_press cable_row bodyweight_squat glute_bridge seated_leg_curl walking',
  ],
  [
    'ab_separation',
    'knee_pushup pushup plank side_plank wall_plank chin_up cobra_stretch prone_press_up',
    'wall_pushup standing_back_extension incline_pushup db_floor_press chest_press',
  ],
  [
    'knee',
    'kneeling_hip_flexor_stretch childs_pose bird_dog cable_crunch nordic_curl smith_squat treadmill_run hang_clean ' +
      'dataset_1421 wger_1244 wger_1911 dataset_1338',
    'leg_press bodyweight_squat glute_bridge seated_leg_curl cycling walking plank',
  ],
  [
    'neck',
    'smith_squat hang_clean freestanding_handstand barbell_row rear_delt_fly superman inverted_row pullup heel_touch',
    'leg_press cable_row chest_press single_db_row lat_pulldown bird_dog',
  ],
  [
    'hip',
    'back_extension reverse_hyperextension barbell_row hack_squat sit_up single_leg_glute_bridge farmer_carry',
    'leg_press glute_bridge cable_row machine_back_extension crunch db_rdl',
  ],
  ['ankle_foot', 'seated_calf_raise farmer_carry jump_rope', 'calf_raise leg_press barbell_rdl'],
  [
    'elbow_wrist',
    'barbell_deadlift db_skullcrusher barbell_shrug tuck_l_sit',
    'db_rdl triceps_pushdown db_curl',
  ],
  [
    'stenosis',
    'reverse_hyperextension barbell_hip_thrust shuttle_run lying_leg_curl',
    'glute_bridge cycling leg_press',
  ],
  [
    'neck_disc',
    'cable_crunch machine_ab_crunch crunch dip_station_knee_raise',
    'reverse_crunch plank dead_bug',
  ],
  [
    'shoulder',
    'smith_bench db_fly hang_clean kipping_pullup archer_pushup one_arm_pushup barbell_squat machine_dip side_plank ' +
      'incline_db_curl',
    'cable_row db_curl leg_press safety_bar_squat goblet_squat barbell_rdl',
  ],
  [
    'wrist_hand',
    'ring_pushup cat_cow hang_clean burpee goblet_squat',
    'chest_press cable_row plank db_split_squat',
  ],
])('looking after %s', (area, harmful, harmless) => {
  expect(barred(area, harmful)).toEqual(harmful.split(' '));
  expect(barred(area, harmless)).toEqual([]);
});

test('the profile that plans are made from leaves out the very same exercises', () => {
  const profile = caringFor('lower_back');
  const { excludedExerciseIds, restrictedPatterns } = applyCareRestrictions(profile);
  // A plan drops an exercise by id or by pattern, so the two lists together must give the same
  // answer as isBarredByCare.
  const isLeftOut = ({ id, pattern }: (typeof EXERCISES)[number]) =>
    excludedExerciseIds.includes(id) || restrictedPatterns.includes(pattern);
  // Collects the exercises on which the two disagree, so a failure names them.
  expect(EXERCISES.filter((each) => isLeftOut(each) !== isBarredByCare(each, profile))).toEqual([]);
});

test('care for the knee itself asks for no work on the knees', () => {
  // Alternatives count as well, since a care block may hold one in place of the entry's main
  // drill.
  const drills = Object.values(CARE_PROGRAMS.knee.stages).flatMap(({ entries }) =>
    entries.flatMap(({ id, alt = [] }) => [id, ...alt]),
  );
  expect(drills.filter((id) => isOnKnees(exerciseById(id) as (typeof EXERCISES)[number]))).toEqual([]);
});
