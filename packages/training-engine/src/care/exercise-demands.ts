import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';
import { everyKitHas, hangs, isBodyOnArms, isLiftedStanding, isOnKnees } from './exercise-postures';
import { idPattern, judgedOnce, wordsOf } from './exercise-words';

export const LEG_MUSCLES: ReadonlySet<MuscleId> = new Set([
  'quadriceps',
  'hamstrings',
  'glutes',
  'hip_abductors',
  'adductors',
  'calves',
  'tibialis',
]);
export const ARM_MUSCLES: ReadonlySet<MuscleId> = new Set([
  'chest',
  'deltoid_anterior',
  'deltoid_lateral',
  'deltoid_posterior',
  'lats',
  'biceps',
  'triceps',
  'forearms',
]);
export const LEG_PATTERNS: ReadonlySet<MovementPattern> = new Set([
  'squat',
  'lunge',
  'hinge',
  'hip_extension',
  'hip_abduction',
  'hip_adduction',
  'knee_extension',
  'knee_flexion',
  'plantar_flexion',
  'jump',
  'locomotion',
  'cycling',
  'rowing',
  'balance',
]);
export const STANDING_PATTERNS: ReadonlySet<MovementPattern> = new Set([
  'squat',
  'lunge',
  'hinge',
  'carry',
  'locomotion',
  'balance',
  'jump',
  'conditioning',
  'plantar_flexion',
  'squat_press',
  'squat_throw',
  'olympic_lift',
  'getup',
  'sled_push_pull',
  'handstand',
]);
export const SEATED_MACHINES: ReadonlySet<string> = new Set([
  'leg_press',
  'leg_extension',
  'leg_curl',
  'abductor',
  'adductor',
  'chest_press',
  'shoulder_press',
  'pulldown',
  'row_machine',
  'pec_deck',
  'seated_calf',
]);
/** Kit for a user who stays in a chair or wheelchair. */
export const OWN_CHAIR_EQUIPMENT: ReadonlySet<string> = new Set([
  'bodyweight',
  'dumbbells',
  'bands',
  'cable',
  'kettlebell',
  'plates',
  'wall',
  'towel',
  'ball',
  'chair',
  'light_ball',
  'mini_band',
]);
export const TWO_HAND_EQUIPMENT: ReadonlySet<string> = new Set([
  'barbell',
  'ez_bar',
  'trap_bar',
  'safety_bar',
  'pullup_bar',
  'dip_bars',
  'assisted_pullup',
  'rings',
  'gym_rings',
  'pullup_rig',
  'parallettes',
  'deadlift_bar',
  'cambered_bar',
  'axle_bar',
  'log_bar',
  'yoke',
  'carry_frame',
  'farmer_handles',
  't_bar_row',
  // Its hooks are turned in and out with both hands.
  'smith_machine',
  'assisted_dip',
  'dip_machine',
  'low_bar',
  'table',
  'vertical_pole',
  'stall_bars',
  'climbing_rope',
  'ab_wheel',
  'jump_rope',
  'rower',
  'sandbag',
  'keg',
  'd_ball',
  'atlas_stone',
  'tire',
  'sledgehammer',
  'medicine_ball',
  'slam_ball',
  'wall_ball',
]);

// What an exercise needs of the body, as its id tells.
export const LEG_ID = idPattern(`
  knee <leg> ankle calf heel toe foot hamstring quad_ glute hip_hike hip_abduction hip_adduction
  hip_thrust hip_lift hip_cars hip_circle squat lunge step
`);
export const SEATED_ID = idPattern('seated sitting chair');
export const STANDING_ID = idPattern(`
  standing step march stance walk <run> sprint jog lunge squat deadlift good_morning swing clean
  snatch thruster burpee jump hop skater carry sit_to_stand wall_pushup wall_angel wall_slide
  wall_posture wall_calf pendulum hinge hip_hike calf_raise heel_drop heel_raise leg_swing monster
  mirror_posture single_leg stork tandem terminal_knee handstand hspu star_reach cable_hip cable_glute
  bent_over push_press <jerk> circus viking wall_tibialis toe_raise knee_to_wall calf_stretch forward_fold
  door_towel door_frame high_knee shadow_box inchworm worlds_greatest windmill sledgehammer
`);
export const FLOOR_ID = idPattern(`
  pushup push_up plank floor bridge dead_bug <crunch sit_up situp lying supine prone sidelying
  side_lying quadruped bird_dog bear crawl hollow superman clamshell v_up leg_raise russian_twist
  mountain child cobra cat_cow thread_the_needle kneeling copenhagen heel_slide pelvic_tilt knee_rock
  diaphragmatic abdominal_brace curl_up knee_to_chest press_up head_lift ninety_ninety
  towel_hamstring_slide hamstring_heel_dig long_lever serratus_punch chin_tuck_lift towel_roll
  open_book spinal_twist figure_four butterfly pigeon adductor_rock inchworm worlds_greatest
  straight_leg quad_set adductor_ball flutter nordic slider_ heel_touch hip_90_90 foam_roll blackroll cow_cat
  facing_dog
`);
export const TWO_HAND_ID = idPattern(`
  pushup push_up plank pull_apart bird_dog quadruped bear crawl press_up prone_on_elbows burpee <dip
  handstand palms_together goblet rollout cobra mountain pass_through inchworm thread_the_needle child
  cat_cow wall_angel pullover landmine towel_shoulder dowel worlds_greatest adductor_rock copenhagen
  wall_walk get_up man_maker ground_to_overhead dragon_flag
`);
export const IMPACT_ID = idPattern(`
  jump <hop skip rope <run> sprint jog burpee box_ bound plyo skater jack broad depth slam clap
  kipping double_under mountain_climber butt_kick high_knee <jerk> squat_thrust
`);

/** Who catches a bar drops under it. */
const IMPACT_PATTERNS: ReadonlySet<MovementPattern> = new Set(['jump', 'olympic_lift']);
/** Drills against a wall or on a seat are named for it. */
const OFF_FLOOR_ID = idPattern('standing seated wall');
/** Kit that holds the body off the floor, whatever "crunch" or "lying" stands in a name. */
const RAISED_KIT: ReadonlySet<string> = new Set([
  'ab_crunch_machine',
  'leg_curl',
  'lying_leg_curl',
  'pullup_bar',
]);
const FLOOR_PATTERNS: ReadonlySet<MovementPattern> = new Set([
  'anti_extension',
  'anti_lateral_flexion',
  'getup',
  'compression',
  'straight_arm_push',
  'straight_arm_support',
]);
const LEG_JOINTS: readonly string[] = ['hips', 'knees', 'ankles'];
const ARM_JOINTS: readonly string[] = ['shoulders', 'wrists'];

/** The muscles that the exercise trains by itself. */
export const directMuscles = ({ muscles }: ExerciseRecord): MuscleId[] =>
  muscles.filter(({ role }) => role === 'direct').map(({ muscleId }) => muscleId);

export const isLegMove = judgedOnce((exercise) => {
  if (LEG_PATTERNS.has(exercise.pattern) || LEG_ID.test(wordsOf(exercise))) return true;
  const targets = directMuscles(exercise);
  if (targets.length > 0) return targets.every((muscleId) => LEG_MUSCLES.has(muscleId));
  const { joints = [] } = exercise;
  return joints.length > 0 && joints.every((joint) => LEG_JOINTS.includes(joint));
});

export const isArmMove = judgedOnce(
  (exercise) =>
    !isLegMove(exercise) &&
    (exercise.joints?.some((joint) => ARM_JOINTS.includes(joint)) ||
      directMuscles(exercise).some((muscleId) => ARM_MUSCLES.has(muscleId))),
);

/** Whether every way of doing the exercise has a machine with a seat. */
export const onSeatedMachine = (exercise: ExerciseRecord): boolean => everyKitHas(exercise, SEATED_MACHINES);

export const needsStanding = judgedOnce((exercise) => {
  const words = wordsOf(exercise);
  // A squat that names a chair stands up from it.
  const isSeated = SEATED_ID.test(words) && exercise.pattern !== 'squat';
  if (isSeated || onSeatedMachine(exercise)) return false;
  return STANDING_PATTERNS.has(exercise.pattern) || STANDING_ID.test(words) || isLiftedStanding(exercise);
});

export const needsFloor = judgedOnce((exercise) => {
  const words = wordsOf(exercise);
  if (isFloorStretch(exercise)) return true;
  if (everyKitHas(exercise, RAISED_KIT)) return false;
  return !OFF_FLOOR_ID.test(words) && (FLOOR_ID.test(words) || FLOOR_PATTERNS.has(exercise.pattern));
});

export const needsTwoHands = judgedOnce(
  (exercise) =>
    TWO_HAND_ID.test(wordsOf(exercise)) ||
    exercise.pattern === 'dip' ||
    isBodyOnArms(exercise) ||
    everyKitHas(exercise, TWO_HAND_EQUIPMENT),
);

/** Whether the user has to leave the chair for it: to hang, to kneel, or to load the legs without a machine. */
export const leavesSeat = judgedOnce((exercise) => {
  if (exercise.modality === 'rehab') return false;
  if (exercise.pattern === 'source_unspecified' || isBodyOnArms(exercise) || hangs(exercise)) return true;
  if (SEATED_ID.test(wordsOf(exercise)) || onSeatedMachine(exercise)) return false;
  return exercise.modality === 'calisthenics' || isLegMove(exercise) || isOnKnees(exercise);
});

/** Whether the exercise can be done in a wheelchair or on the user's own chair. */
export const fromOwnChair = ({ equipmentAlternatives }: ExerciseRecord): boolean =>
  equipmentAlternatives.some((kit) => kit.every((item) => OWN_CHAIR_EQUIPMENT.has(item)));

export const isImpact = judgedOnce(
  (exercise) => IMPACT_PATTERNS.has(exercise.pattern) || IMPACT_ID.test(wordsOf(exercise)),
);

/** Legs are stretched sitting on the floor, unless a chair is named. */
const isFloorStretch = (exercise: ExerciseRecord): boolean =>
  exercise.modality === 'stretch' &&
  isLegMove(exercise) &&
  /seated|sitting/.test(wordsOf(exercise)) &&
  !wordsOf(exercise).includes('chair');
