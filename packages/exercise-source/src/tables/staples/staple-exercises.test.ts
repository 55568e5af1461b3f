/*
 * Checks the finished staple table as a whole, mostly through figures and texts written out by
 * hand. The drafts are built once when the module loads, and the tests share them and only read
 * them. Some tests sweep the entire table for counts, known equipment, muscle families and
 * sentence structure. Others look up single exercises by id to pin the values that the builder
 * derives from a row's load, pattern and modality. Adding or removing a row therefore usually
 * means changing the expected counts and the family list here too.
 */
import type { ExerciseDraft, MovementFamilyId } from '@velmo/exercise-catalog/making';
import { classifyFamily, isListedEquipment } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { stapleExercises } from './staple-exercises';

const staples = stapleExercises();
/**
 * Throws on an unknown id, so a misspelt or removed exercise fails by name instead of as a
 * comparison with undefined.
 */
const staple = (id: string): ExerciseDraft => {
  const found = staples.find((exercise) => exercise.id === id);
  if (!found) throw new Error(`No staple ${id}`);
  return found;
};

/** Muscles are credited by the family that an exercise's English name leads to. */
const FAMILIES: Partial<Record<MovementFamilyId, string>> = {
  incline_press: 'incline_barbell_bench',
  decline_press: 'decline_barbell_bench',
  chest_fly: 'db_fly incline_db_fly low_high_cable_fly',
  flat_press: 'cable_chest_press',
  dip: 'dip assisted_dip',
  push_up:
    'knee_pushup wall_pushup one_arm_wall_pushup fist_wall_pushup decline_pushup diamond_pushup archer_pushup',
  close_grip_press: 'close_grip_bench',
  vertical_pull:
    'weighted_pullup chin_up wide_grip_pullup negative_pullup band_assisted_pullup scapular_pullup close_grip_pulldown',
  deadlift: 'barbell_deadlift',
  sumo_deadlift: 'sumo_deadlift',
  row_supported: 'seated_db_row',
  row_free: 'barbell_row db_bent_over_row inverted_row table_inverted_row',
  straight_arm_pulldown: 'straight_arm_pulldown',
  pullover: 'db_pullover',
  shrug: 'barbell_shrug',
  lumbar_extension: 'machine_back_extension superman',
  reverse_hyper: 'reverse_hyperextension',
  overhead_press: 'barbell_ohp rotating_db_press pike_pushup handstand_pushup',
  front_raise: 'db_front_raise cable_front_raise',
  rear_delt: 'cable_rear_delt_fly band_pull_apart',
  curl: 'db_spider_curl barbell_curl preacher_curl incline_db_curl concentration_curl',
  hammer_curl: 'cable_hammer_curl reverse_curl',
  wrist: 'wrist_curl reverse_wrist_curl',
  triceps_extension: 'barbell_skullcrusher db_skullcrusher cable_overhead_triceps db_kickback',
  bench_dip: 'bench_dip',
  front_squat: 'front_squat',
  lunge: 'bulgarian_split_squat db_walking_lunge reverse_lunge side_lunge step_up db_step_up pistol_squat',
  hip_thrust: 'barbell_hip_thrust barbell_glute_bridge single_leg_glute_bridge',
  good_morning: 'good_morning',
  rdl: 'single_leg_rdl',
  kb_swing: 'kettlebell_swing cable_pull_through',
  glute_kickback: 'cable_glute_kickback',
  hip_abduction: 'cable_hip_abduction side_lying_hip_abduction clamshell',
  hip_adduction: 'side_lying_adduction',
  leg_curl: 'glute_ham_raise',
  squat: 'wall_sit jump_squat',
  calf_raise: 'leg_press_calf_raise single_leg_calf_raise',
  leg_raise:
    'hanging_knee_raise hanging_leg_raise dip_station_knee_raise lying_leg_raise flutter_kick toes_to_bar',
  oblique_crunch: 'bicycle_crunch',
  rotation: 'russian_twist cable_woodchop heel_touch',
  mountain_climber: 'mountain_climber',
  rollout: 'ab_wheel_rollout',
  crunch: 'cable_crunch sit_up decline_crunch v_up',
  plank: 'hollow_hold',
  side_bend: 'db_side_bend',
  bird_dog: 'bird_dog',
  burpee: 'burpee',
  jumping: 'jumping_jack',
};

test('the table holds 110 exercises, each once and with known equipment', () => {
  expect(new Set(staples.map((exercise) => exercise.id)).size).toBe(110);
  expect(new Set(staples.map((exercise) => exercise.name.ar)).size).toBe(110);
  // Flattens twice, across exercises and then across their alternatives, so equipment in a second
  // or third alternative is checked too. Comparing the leftovers with an empty list makes a
  // failure print the unknown ids.
  const equipment = staples.flatMap((exercise) => exercise.equipmentAlternatives.flat());
  expect(equipment.filter((id) => !isListedEquipment(id))).toEqual([]);
});

test('every English name leads to the family that trains the right muscles', () => {
  // Turns each space-separated list into pairs of id and family: dip: 'dip assisted_dip' becomes
  // ['dip', 'dip'] and ['assisted_dip', 'dip'].
  const expected = Object.entries(FAMILIES).flatMap(([family, ids]) =>
    ids.split(' ').map((id) => [id, family]),
  );
  const trained = staples.filter((exercise) => exercise.modality !== 'cardio');
  // Without this count, a new resistance exercise missing from FAMILIES would go unnoticed,
  // because the comparison below only visits the ids listed there. Cardio rows stay out of both
  // sides.
  expect(expected).toHaveLength(trained.length);
  expect(expected.map(([id = '']) => [id, classifyFamily(staple(id))])).toEqual(expected);
});

// The rows cover the branches behind the timings. The deadlift's 60 and 120 are the barbell
// figures, while cable_hammer_curl ramps for 60 because it counts as compound and db_fly for 30
// because it doesn't. hollow_hold and jump_rope show a row's own duration winning: 20 instead of
// the 30 for timed sets, and 60 instead of the 600 for cardio.
test.each<[string, number, number, number, ExerciseDraft['logging']]>([
  ['barbell_deadlift', 60, 120, 40, 'repsLoad'],
  ['cable_hammer_curl', 30, 60, 40, 'repsLoad'],
  ['db_fly', 30, 30, 40, 'repsLoad'],
  ['assisted_dip', 30, 60, 40, 'repsLoad'],
  ['weighted_pullup', 30, 60, 40, 'repsLoad'],
  ['band_pull_apart', 30, 30, 40, 'reps'],
  ['hollow_hold', 30, 30, 20, 'duration'],
  ['outdoor_run', 45, 30, 600, 'distanceDuration'],
  ['jump_rope', 45, 30, 60, 'duration'],
])('%s takes %i s to set up, %i s to ramp up and %i s a set', (id, setup, ramp, duration, logging) => {
  expect(staple(id)).toMatchObject({
    setupSeconds: setup,
    rampSeconds: ramp,
    defaultDurationSeconds: duration,
    logging,
  });
});

test('flags and fractions stand only where a row has them', () => {
  expect(staple('barbell_deadlift')).toMatchObject({
    staple: true,
    startingLoadFraction: 0.7,
    progressionFamily: 'deadlift',
  });
  expect(staple('wide_grip_pullup').bodyweightFraction).toBe(0.95);
  expect(staple('knee_pushup').autoPlan).toBe(false);
  // These keys must be missing altogether, not present with the value undefined. Object.keys would
  // still list an undefined one, whereas toEqual on the whole draft would let it pass.
  const optional = ['angle', 'staple', 'autoPlan', 'startingLoadFraction', 'bodyweightFraction'];
  expect(Object.keys(staple('db_bent_over_row')).filter((key) => optional.includes(key))).toEqual([]);
  // Both totals cover the whole table, so setting or clearing either flag on any row has to be
  // matched here.
  expect(staples.filter((exercise) => exercise.staple)).toHaveLength(9);
  expect(staples.filter((exercise) => exercise.autoPlan === false)).toHaveLength(20);
});

test('muscles come by role', () => {
  // An exercise may have stabilizers alone, with no direct or indirect muscle. The comparison also
  // fixes their order.
  expect(staple('bird_dog').muscles.map(({ muscleId, role }) => [muscleId, role])).toEqual([
    ['abs', 'stabilizer'],
    ['glutes', 'stabilizer'],
    ['spinal_erectors', 'stabilizer'],
  ]);
  // A cardio exercise may credit no muscle at all.
  expect(staple('outdoor_run').muscles).toEqual([]);
});

test.each([
  ['outdoor_run', 'Keep a pace where you can still talk.'],
  ['hollow_hold', 'Pick a version you can do with good form.'],
  ['band_pull_apart', 'Choose resistance you can control.'],
  ['assisted_dip', "If you can't control the movement, let the machine help you more."],
])('%s ends with the right advice', (id, advice) => {
  // Index 1 is the advice on effort; index 0 holds the technique.
  expect(staple(id).instructions.en[1]).toBe(`${advice} Stop the movement if new pain occurs.`);
});

test('a technique has as many sentences in Arabic as in English, the first being the set-up', () => {
  // Splits at white space that follows a closing mark, and the lookbehind keeps the mark with its
  // sentence. "Lie down. Press up." gives two sentences, while "0.5" stays whole because no space
  // follows the point. An empty text gives one empty sentence, which fails the minimum of two
  // below.
  const sentences = (text = '') => text.split(/(?<=[.!?؟])\s+/);
  for (const { id, instructions } of staples) {
    const [ar, en] = [sentences(instructions.ar[0]), sentences(instructions.en[0])];
    expect(ar.length, id).toBe(en.length);
    expect(en.length, id).toBeGreaterThan(1);
    // Question and exclamation marks split sentences too, but a sentence ending in one is reported
    // here: only full stops are accepted.
    expect(
      [...ar, ...en].filter((sentence) => !sentence.endsWith('.')),
      id,
    ).toEqual([]);
  }
});
