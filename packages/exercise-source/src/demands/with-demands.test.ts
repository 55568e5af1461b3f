/*
 * Checks the demands that catalog exercises carry, from three sides. Hand-picked ids show for a
 * demand which exercises must have it and which must not. Opening phrases of the instructions then
 * have to bring their demand along across the whole catalog. Last, a snapshot of all ids with
 * their demands makes any other shift visible.
 */
import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import type { BodyDemand } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';

/**
 * Keeps those of the space-separated ids whose exercise has the demand, in the order given.
 */
const asking = (demand: BodyDemand, ids: string) =>
  ids.split(' ').filter((id) => {
    const found = exerciseById(id);
    // Without this, a misspelt or removed id among the spared ones would look like an exercise
    // that doesn't have the demand, and the test would pass for the wrong reason.
    if (!found) throw new Error(`no exercise ${id}`);
    return found.demands.includes(demand);
  });

// A row holds the demand, the ids that must have it and the ids that must not. The spared ones are
// mostly near neighbours, such as "pendulum_swing" for a deep knee bend, so a judge that grows too
// broad fails here.
test.each<[BodyDemand, string, string]>([
  [
    'standing',
    'everkinetic_477 barbell_row dataset_0377 dataset_0543 wger_1132 wger_958 wger_1471 dataset_0742',
    'seated_knee_extension band_row db_curl arm_circles wger_1591 wger_487 pullup',
  ],
  [
    'floor',
    'wger_132 wger_711 plank db_hip_thrust wger_616 dataset_0103 everkinetic_433 kipping_hspu wall_hspu_negative',
    'barbell_bench wger_448 wger_805 db_split_squat machine_ab_crunch single_db_row assisted_pullup',
  ],
  [
    'kneeling',
    'dataset_1421 wger_1244 wger_1911 dataset_1338 single_db_row cable_crunch dataset_0152',
    'side_plank reverse_crunch dip_station_knee_raise wger_346 everkinetic_1040',
  ],
  [
    'weightOnHands',
    'wger_1103 wger_1774 wger_1841 pushup',
    'plank reverse_crunch dataset_1437 barbell_bench',
  ],
  [
    'bothHands',
    'wger_1246 wger_927 wger_616 wger_1103 wger_1556 circus_db_press dataset_0527 goblet_squat dataset_0473 single_db_row',
    'db_bench seated_db_row dataset_0537 wger_1243 wger_1373 db_side_bend',
  ],
  [
    'onBelly',
    'superman lying_leg_curl chest_supported_row cobra_stretch prone_press_up dataset_0489',
    'seated_leg_curl cable_row plank glute_bridge bird_dog childs_pose',
  ],
  [
    'onBack',
    'barbell_bench db_fly decline_barbell_bench db_skullcrusher glute_bridge crunch smith_bench board_press wger_185',
    'incline_db_press incline_db_fly chest_press superman chest_supported_row everkinetic_219 everkinetic_305',
  ],
  ['impact', 'wger_616 jumping_jack treadmill_run wger_1576', 'step_up flutter_kick'],
  ['explosive', 'wger_1489 wger_1554 dataset_1302 hang_clean', 'barbell_rdl db_curl'],
  ['loadedSpine', 'everkinetic_126 dataset_3759 everkinetic_480', 'chest_supported_row leg_press cable_row'],
  ['strainedShoulder', 'everkinetic_75 wger_1081', 'db_lateral_raise wger_1224'],
  [
    'deepKneeBend',
    'wger_2528 dataset_0257 pistol_squat standing_quad_stretch squat_to_stand hip_90_90_switch',
    'bodyweight_squat leg_press pendulum_swing leg_curl',
  ],
  [
    'roundedSpine',
    'knee_to_chest seated_flexion_stretch childs_pose sit_up modified_curl_up wide_leg_forward_fold',
    'barbell_rdl bodyweight_good_morning bird_dog prone_press_up wger_184',
  ],
  ['archedSpine', 'cobra_stretch standing_back_extension prone_on_elbows superman', 'glute_bridge plank'],
  [
    'twistedSpine',
    'russian_twist lying_spinal_twist cable_woodchop',
    'anti_rotation_press thoracic_open_book',
  ],
  [
    'turnedChest',
    'thoracic_open_book thread_the_needle worlds_greatest_stretch wger_562 dataset_1336',
    'wall_biceps_stretch single_db_row cat_cow',
  ],
  ['liftedHead', 'crunch head_lift_brace supine_chin_tuck_lift', 'machine_ab_crunch dead_bug glute_bridge'],
  [
    'onOneLeg',
    'stork_stand single_leg_rdl leg_swing_side',
    'split_squat tandem_stance single_leg_glute_bridge',
  ],
  [
    'armWork',
    'dataset_0983 dataset_0542 db_clean_and_jerk single_db_row',
    'knee_to_chest bodyweight_squat dataset_0175',
  ],
  [
    'leavingSeat',
    'db_bench smith_bench board_press wger_1219 wger_1774 dataset_0002 pullup',
    'chest_press db_shoulder_press cable_row',
  ],
])('%s is asked for by what needs it alone', (demand, asked, spared) => {
  // Comparing lists instead of counts makes a failure name the ids that are wrong.
  expect(asking(demand, asked)).toEqual(asked.split(' '));
  expect(asking(demand, spared)).toEqual([]);
});

// The expressions are anchored at the start, since a later step may pass through another position.
// "Kneel (?!or )" leaves out texts that offer kneeling as one choice of several, as in "Kneel or
// sit".
test.each<[BodyDemand, RegExp]>([
  ['kneeling', /^(Kneel (?!or )|Get on your hands and knees|Start on your hands and knees)/],
  ['floor', /^(Sit on the floor|Put your hands on the floor|Get into a push-up position)/],
  ['standing', /^(Stand on one leg|From standing)/],
  ['bothHands', /^(Hold the straps|Hang from|Get into a push-up position)/],
])('%s is asked for whenever the text begins with it, whatever the name says', (demand, beginning) => {
  // Takes the setup if there is one, else the first instruction. An exercise with neither gives an
  // empty text, which none of the expressions match.
  const told = EXERCISES.filter(({ setup, instructions }) =>
    beginning.test(setup?.en ?? instructions.en[0] ?? ''),
  );
  // Guards the next check: if the wording of the catalog moved away from an expression, few or no
  // exercises would be left, and an empty list of failures would prove nothing.
  expect(told.length).toBeGreaterThan(10);
  expect(told.filter(({ demands }) => !demands.includes(demand)).map(({ id }) => id)).toEqual([]);
});

// The demands are read in the words that tell how an exercise is done, and care goes by them: whoever words a step anew sees here
// whether it says the same. What it should say now is kept by `npx vitest run -u` with this file's name.
test('a step that is worded anew asks no more of the body, and no less', async () => {
  // One line for an exercise: its id, then its demands in the order the record holds them, so a
  // changed order of demands shows up as a difference too.
  const told = EXERCISES.map(({ id, demands }) => [id, ...demands].join(' '));
  // Sorting makes the snapshot independent of the order of the catalog. The assertion gives back a
  // promise, so it has to be awaited for a mismatch to fail this test.
  await expect(told.sort().join('\n')).toMatchFileSnapshot('./demands.txt');
});
