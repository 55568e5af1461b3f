import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';

export const LEG_MUSCLES: ReadonlySet<MuscleId> = new Set([
  'quadriceps',
  'hamstrings',
  'glutes',
  'hip_abductors',
  'adductors',
  'calves',
  'tibialis',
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
  mirror_posture single_leg stork tandem
`);
export const FLOOR_ID = idPattern(`
  pushup push_up plank floor bridge dead_bug crunch sit_up situp lying supine prone sidelying
  side_lying quadruped bird_dog bear crawl hollow superman clamshell v_up leg_raise russian_twist
  mountain child cobra cat_cow thread_the_needle kneeling copenhagen heel_slide pelvic_tilt knee_rock
  diaphragmatic abdominal_brace curl_up knee_to_chest press_up head_lift ninety_ninety
  towel_hamstring_slide hamstring_heel_dig long_lever serratus_punch chin_tuck_lift towel_roll
  open_book spinal_twist figure_four butterfly pigeon adductor_rock inchworm worlds_greatest
  straight_leg quad_set adductor_ball
`);
export const TWO_HAND_ID = idPattern(`
  pushup push_up plank pull_apart bird_dog quadruped bear crawl press_up prone_on_elbows burpee <dip
  handstand palms_together goblet rollout cobra mountain pass_through inchworm thread_the_needle child
  cat_cow wall_angel pullover landmine towel_shoulder
`);
export const IMPACT_ID = idPattern(`
  jump <hop skip rope <run> sprint jog burpee box_ bound plyo skater jack broad depth slam clap
  kipping double_under mountain_climber
`);

/** Drills against a wall or on a seat are named for it. */
const OFF_FLOOR_ID = idPattern('standing seated wall');
const LEG_JOINTS: readonly string[] = ['hips', 'knees', 'ankles'];

export function isLegMove({
  id,
  pattern,
  muscles,
  joints = [],
}: Pick<ExerciseRecord, 'id' | 'pattern' | 'muscles' | 'joints'>): boolean {
  if (LEG_PATTERNS.has(pattern) || LEG_ID.test(id)) return true;
  const targets = muscles.filter(({ role }) => role === 'direct');
  if (targets.length > 0) return targets.every(({ muscleId }) => LEG_MUSCLES.has(muscleId));
  return joints.length > 0 && joints.every((joint) => LEG_JOINTS.includes(joint));
}

/** Whether every way of doing the exercise has a machine with a seat. */
export const onSeatedMachine = ({
  equipmentAlternatives,
}: Pick<ExerciseRecord, 'equipmentAlternatives'>): boolean =>
  equipmentAlternatives.length > 0 &&
  equipmentAlternatives.every((kit) => kit.some((item) => SEATED_MACHINES.has(item)));

export function needsStanding(
  exercise: Pick<ExerciseRecord, 'id' | 'pattern' | 'equipmentAlternatives'>,
): boolean {
  if (SEATED_ID.test(exercise.id) || onSeatedMachine(exercise)) return false;
  return STANDING_PATTERNS.has(exercise.pattern) || STANDING_ID.test(exercise.id);
}

export function needsFloor({ id, pattern }: Pick<ExerciseRecord, 'id' | 'pattern'>): boolean {
  if (OFF_FLOOR_ID.test(id)) return false;
  return FLOOR_ID.test(id) || pattern === 'anti_extension' || pattern === 'anti_lateral_flexion';
}

export const needsTwoHands = ({
  id,
  pattern,
  equipmentAlternatives,
}: Pick<ExerciseRecord, 'id' | 'pattern' | 'equipmentAlternatives'>): boolean =>
  TWO_HAND_ID.test(id) ||
  pattern === 'dip' ||
  equipmentAlternatives.every((kit) => kit.some((item) => TWO_HAND_EQUIPMENT.has(item)));

/** Whether the exercise can be done in a wheelchair or on the user's own chair. */
export const fromOwnChair = ({
  equipmentAlternatives,
}: Pick<ExerciseRecord, 'equipmentAlternatives'>): boolean =>
  equipmentAlternatives.some((kit) => kit.every((item) => OWN_CHAIR_EQUIPMENT.has(item)));

export const isImpact = ({ id, pattern }: Pick<ExerciseRecord, 'id' | 'pattern'>): boolean =>
  pattern === 'jump' || IMPACT_ID.test(id);

/** Finds any of the fragments in an exercise's id; "<" and ">" stand for the start and the end of a word. */
function idPattern(fragments: string): RegExp {
  const either = fragments.trim().split(/\s+/).join('|');
  return new RegExp(either.replaceAll('<', '(?:^|_)').replaceAll('>', '(?:_|$)'));
}
