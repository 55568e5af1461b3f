import { everyKitHas } from '@velmo/exercise-catalog/making';
import { isBodyOnArms, isHanging, isWeightOnHands } from './postures';
import { isExplosive } from './strains';
import { anyOf, type Judged, textOf, wordPattern, wordsOf } from './words';

const TWO_HAND_KIT: ReadonlySet<string> = new Set([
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
  'suspension_trainer',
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
  'battle_rope',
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
const HELD_WEIGHTS: ReadonlySet<string> = new Set(['dumbbells', 'kettlebell', 'plates']);
const TWO_HAND_WORDS = wordPattern(`
  pushup push_up plank pull_apart bird_dog quadruped bear crawl press_up prone_on_elbows burpee <dip
  handstand palms_together goblet rollout cobra mountain pass_through inchworm thread_the_needle child
  cat_cow wall_angel pullover landmine towel_shoulder dowel worlds_greatest adductor_rock copenhagen
  wall_walk get_up man_maker ground_to_overhead dragon_flag kettlebell_double double_kettlebell
`);
const ONE_HAND_WORDS = wordPattern('one_arm single_arm one_hand');
/** Leaned on with one hand while the feet carry the rest. */
const ONE_HAND_ON_WALL = wordPattern('one_arm_wall_pushup');
const BOTH_HANDS = anyOf([
  /\bboth (?:hands|palms)\b|\btwo hands\b|\bhand to hand\b|\bhold the straps\b/,
  /\b(?:with|use|lay) (?:the|your) other hand\b/,
  // One carries the chest, or holds on, while the other one lifts.
  /\brest (?:your free|one) hand\b|\bdumbbell in the other\b/,
  /\bpalms together\b|\bhands clasped\b|\bpress the dumbbells together\b/,
  /\btowel behind your head\b|\bpull a towel\b/,
  /\bforearm plank\b|\bresting on your forearms\b/,
]);

/**
 * Whether one usable arm isn't enough. Two dumbbells are no hindrance, since one of them can stay down; two that are
 * thrown up together are.
 */
export const needsBothHands = (exercise: Judged): boolean =>
  !ONE_HAND_ON_WALL.test(wordsOf(exercise)) &&
  (TWO_HAND_WORDS.test(wordsOf(exercise)) ||
    BOTH_HANDS.test(textOf(exercise)) ||
    isBodyOnArms(exercise) ||
    isHanging(exercise) ||
    isWeightOnHands(exercise) ||
    everyKitHas(exercise, TWO_HAND_KIT) ||
    (isExplosive(exercise) && !isOneHanded(exercise) && everyKitHas(exercise, HELD_WEIGHTS)));

const isOneHanded = (exercise: Judged): boolean =>
  exercise.unilateral || ONE_HAND_WORDS.test(wordsOf(exercise));
