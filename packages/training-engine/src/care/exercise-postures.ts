import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';
import { idPattern, judgedOnce, wordsOf } from './exercise-words';

// How the body is held in an exercise, as far as its record tells.

/** Bars that are taken from the floor or from hooks, and then held by nothing but the body. */
const BARS: ReadonlySet<string> = new Set([
  'barbell',
  'ez_bar',
  'trap_bar',
  'safety_bar',
  'deadlift_bar',
  'cambered_bar',
  'axle_bar',
  'log_bar',
  'smith_machine',
]);
const FREE_WEIGHTS: ReadonlySet<string> = new Set([
  ...BARS,
  'dumbbells',
  'kettlebell',
  'plates',
  'landmine',
  't_bar_row',
]);
const BENCHES: ReadonlySet<string> = new Set([
  'bench',
  'adjustable_bench',
  'decline_bench',
  'preacher_bench',
  'competition_bench',
]);
const HANGING_KIT: ReadonlySet<string> = new Set([
  'pullup_bar',
  'pullup_rig',
  'gym_rings',
  'assisted_pullup',
  'assisted_dip',
  'dip_bars',
  'climbing_rope',
  'vertical_pole',
  'stall_bars',
]);

const LYING_ID = idPattern('lying supine prone floor');
const SITTING_ID = idPattern('seated sitting chair <sit>');
const KNEELING_ID = idPattern(`
  kneel on_knee plank_knees quadruped all_fours bird_dog birddog cat_cow cat_stretch <child thread_the_needle
  knee_pushup knee_push_up <bear camel adductor_rock nordic shin_stretch pigeon rollout roll_out wheel_run ab_wheel
  hip_flexor worlds_greatest bench_thoracic cable_crunch crunches_with_cable donkey_kick fire_hydrant frog_stretch prayer
  butchers_block couch_stretch lunge_stretch low_lunge split_stretch get_up inverse_leg_curl ham_raise
`);
const ON_HANDS_ID = idPattern(`
  pushup push_up high_plank plank_jack shoulder_tap quadruped all_fours bird_dog birddog cat_cow <bear crawl press_up
  burpee <dip dips mountain_climb inchworm thread_the_needle cobra adductor_rock worlds_greatest handstand hspu
  planche frog_stand elbow_lever wall_walk man_maker wall_wrist_press
`);

/** Patterns in which a bar is held standing unless a bench comes with it. */
const STANDING_BAR_PATTERNS: ReadonlySet<MovementPattern> = new Set([
  'vertical_push',
  'horizontal_pull',
  'elbow_flexion',
  'scapular_elevation',
  'shoulder_abduction',
  'shoulder_flexion',
  'trunk_lateral_flexion',
  'trunk_rotation',
]);
const PUSHES_AND_PULLS: ReadonlySet<MovementPattern> = new Set([
  'horizontal_push',
  'horizontal_pull',
  'vertical_push',
  'vertical_pull',
]);
const OWN_BODY_KIT: ReadonlySet<string> = new Set([
  ...HANGING_KIT,
  'bodyweight',
  'suspension_trainer',
  'table',
]);
const ON_HANDS_PATTERNS: ReadonlySet<MovementPattern> = new Set([
  'compression',
  'handstand',
  'support_hold',
  'straight_arm_push',
  'straight_arm_support',
]);

const EXPLOSIVE_PATTERNS: ReadonlySet<MovementPattern> = new Set(['olympic_lift', 'squat_throw', 'jump']);
const EXPLOSIVE_ID = idPattern(`
  <jerk> push_press kipping butterfly_pull burpee man_maker slam throw bell_swing kb_swing mountain_climb jump
  plyo skater
`);
const BENT_OVER_ID = idPattern('bent_over');
const HEAVY_PATTERNS: ReadonlySet<MovementPattern> = new Set([
  'olympic_lift',
  'squat_press',
  'squat_throw',
  'getup',
  'sled_push_pull',
]);
/** What presses on the shoulders, or is carried in front of the body. */
const HEAVY_KIT: ReadonlySet<string> = new Set([
  'hack_squat',
  'pendulum_squat',
  'v_squat',
  'standing_calf',
  'yoke',
  'carry_frame',
  'sandbag',
  'keg',
  'd_ball',
  'atlas_stone',
  'tire',
]);
const SPINE_PATTERNS: ReadonlySet<MovementPattern> = new Set([
  'vertical_push',
  'horizontal_pull',
  'scapular_elevation',
]);
const LEG_PATTERNS_UNDER_BAR: ReadonlySet<MovementPattern> = new Set([
  'squat',
  'lunge',
  'hinge',
  'plantar_flexion',
]);

/** Whether every way of doing the exercise has one of the items. */
export const everyKitHas = (
  { equipmentAlternatives }: Pick<ExerciseRecord, 'equipmentAlternatives'>,
  items: ReadonlySet<string>,
): boolean =>
  equipmentAlternatives.length > 0 &&
  equipmentAlternatives.every((kit) => kit.some((item) => items.has(item)));

export const usesBar = (exercise: ExerciseRecord): boolean => everyKitHas(exercise, BARS);

/** A free weight that only the feet carry: a bar without a bench, and a row without one under the chest. */
export const isLiftedStanding = judgedOnce((exercise) => {
  const words = wordsOf(exercise);
  if (LYING_ID.test(words) || SITTING_ID.test(words)) return false;
  const isRow = exercise.pattern === 'horizontal_pull';
  if (isRow && exercise.unilateral) return everyKitHas(exercise, FREE_WEIGHTS);
  if (everyKitHas(exercise, BENCHES)) return false;
  return isRow
    ? everyKitHas(exercise, FREE_WEIGHTS)
    : STANDING_BAR_PATTERNS.has(exercise.pattern) && usesBar(exercise);
});

export const isOnKnees = judgedOnce((exercise) => {
  const words = wordsOf(exercise);
  return KNEELING_ID.test(words) && !words.includes('standing') && !words.includes('hanging');
});

/** The hands carry the body, with bent wrists. */
export const isOnHands = judgedOnce(
  (exercise) =>
    exercise.pattern === 'dip' ||
    ON_HANDS_PATTERNS.has(exercise.pattern) ||
    ON_HANDS_ID.test(wordsOf(exercise)),
);

/** The arms move or hold the whole body, however the exercise is named. */
export const isBodyOnArms = (exercise: ExerciseRecord): boolean =>
  ON_HANDS_PATTERNS.has(exercise.pattern) ||
  ['lateral_hold', 'straight_arm_pull', 'getup'].includes(exercise.pattern) ||
  (PUSHES_AND_PULLS.has(exercise.pattern) &&
    (exercise.modality === 'calisthenics' || everyKitHas(exercise, OWN_BODY_KIT)));

/** A load on the shoulders or overhead, or one held bent forward with nothing under the chest. */
export const loadsSpine = judgedOnce(
  (exercise) =>
    HEAVY_PATTERNS.has(exercise.pattern) ||
    everyKitHas(exercise, HEAVY_KIT) ||
    (exercise.pattern === 'horizontal_pull' && BENT_OVER_ID.test(wordsOf(exercise))) ||
    (SPINE_PATTERNS.has(exercise.pattern) && isLiftedStanding(exercise) && !everyKitHas(exercise, BENCHES)) ||
    (LEG_PATTERNS_UNDER_BAR.has(exercise.pattern) && usesBar(exercise)),
);

/** Lifts with a jump, a throw or a drop under the load. */
export const isExplosive = judgedOnce(
  (exercise) => EXPLOSIVE_PATTERNS.has(exercise.pattern) || EXPLOSIVE_ID.test(wordsOf(exercise)),
);

/** The body hangs from the hands or is held up by them. */
export const hangs = (exercise: ExerciseRecord): boolean => everyKitHas(exercise, HANGING_KIT);
