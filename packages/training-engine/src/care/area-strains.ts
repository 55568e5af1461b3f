import type { CareArea } from '@velmo/contracts';
import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';
import { isImpact } from './exercise-demands';
import {
  everyKitHas,
  hangs,
  isBodyOnArms,
  isExplosive,
  isOnHands,
  isOnKnees,
  loadsSpine,
  usesBar,
} from './exercise-postures';
import { idPattern, wordsOf } from './exercise-words';

type Strain = (exercise: ExerciseRecord) => boolean;

const DEEP_KNEE_ID = idPattern(`
  pistol shrimp sissy cossack deep_squat archer_squat hack v_squat pendulum one_leg_squat single_leg_squat duck_walk
  lunge step_down hindu_squat dragon_squat curtsey bosu
`);
const SHOULDER_ID = idPattern('upright_row high_pull behind_neck behind_head pullover neck_press cuban');
const NECK_ID = idPattern('upright_row high_pull behind_neck behind_head neck_circle neck_half');
/** The trunk holds the body while the arms or legs reach far out. */
const ROLLOUT_ID = idPattern('rollout roll_out ab_wheel fallout body_saw dragon_flag');

const moves =
  (...patterns: readonly MovementPattern[]): Strain =>
  ({ pattern }) =>
    patterns.includes(pattern);

/** With a bar, in one of the patterns. */
const barIn =
  (...patterns: readonly MovementPattern[]): Strain =>
  (exercise) =>
    patterns.includes(exercise.pattern) && usesBar(exercise);

const named =
  (words: ReturnType<typeof idPattern>): Strain =>
  (exercise) =>
    words.test(wordsOf(exercise));

/** Holds in which the trunk carries the legs, or the whole body, on straight arms. */
const trunkHolds = moves(
  'compression',
  'lateral_hold',
  'straight_arm_pull',
  'straight_arm_push',
  'straight_arm_support',
);
const legPresses: Strain = (exercise) => exercise.pattern === 'squat' && everyKitHas(exercise, LEG_PRESSES);
const LEG_PRESSES: ReadonlySet<string> = new Set([
  'leg_press',
  'horizontal_leg_press',
  'vertical_leg_press',
  'hack_squat',
  'pendulum_squat',
  'v_squat',
]);
/** The load lies on the groin. */
const loadedHipThrusts: Strain = (exercise) =>
  exercise.pattern === 'hip_extension' && everyKitHas(exercise, HIP_LOADS);
const HIP_LOADS: ReadonlySet<string> = new Set([
  'barbell',
  'dumbbells',
  'smith_machine',
  'hip_thrust_machine',
]);

const BACK: readonly Strain[] = [
  loadsSpine,
  isExplosive,
  moves('trunk_lateral_flexion'),
  trunkHolds,
  named(ROLLOUT_ID),
];
const TUMMY_WALL: readonly Strain[] = [
  ...BACK,
  moves('anti_extension', 'trunk_extension', 'carry'),
  legPresses,
  loadedHipThrusts,
  named(idPattern('copenhagen')),
];
const NECK: readonly Strain[] = [
  barIn('squat', 'lunge', 'hinge', 'plantar_flexion'),
  isExplosive,
  moves('squat_press', 'getup', 'carry', 'handstand', 'neck_control'),
  named(NECK_ID),
];
const LEG: readonly Strain[] = [isImpact, isExplosive, moves('squat_press', 'sled_push_pull')];

/**
 * What an area can't take beyond the movements and lifts that are named for it: told from the facts of an exercise,
 * so that a new one is judged like its siblings.
 */
export const CARE_AREA_STRAINS: Readonly<Partial<Record<CareArea, readonly Strain[]>>> = Object.freeze({
  lower_back: BACK,
  sciatica: BACK,
  stenosis: BACK,
  upper_back: [loadsSpine, isExplosive],
  neck: NECK,
  neck_disc: NECK,
  shoulder: [
    barIn('horizontal_push'),
    moves('horizontal_adduction', 'squat_press', 'getup', 'grip_hold'),
    isExplosive,
    hangs,
    trunkHolds,
    moves('handstand', 'support_hold'),
    named(SHOULDER_ID),
    named(ROLLOUT_ID),
  ],
  elbow_wrist: [
    barIn('elbow_flexion', 'elbow_extension'),
    moves('wrist_flexion', 'wrist_extension', 'grip_hold'),
    isExplosive,
    hangs,
  ],
  wrist_hand: [barIn('elbow_flexion'), isExplosive, hangs, isOnHands, isBodyOnArms],
  hip: [...LEG, barIn('squat', 'lunge')],
  sacroiliac: [...LEG, barIn('squat', 'lunge', 'hinge')],
  thigh: [...LEG, moves('hinge'), (exercise) => exercise.pattern === 'knee_flexion' && isOnKnees(exercise)],
  knee: [...LEG, isOnKnees, barIn('squat'), named(DEEP_KNEE_ID)],
  ankle_foot: LEG,
  hernia: TUMMY_WALL,
  ab_separation: TUMMY_WALL,
});
