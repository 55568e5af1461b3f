/*
 * Tells from an exercise's pattern, kit, wording and instructions which strains it puts on the
 * body. The exported predicates don't depend on one another and keep no state. One sign is enough
 * for a yes, though some signs count only together with a pattern, a kit or a modality. Fragment
 * lists are matched against wordsOf, sentence expressions against textOf, which reads setup, steps
 * and instructions but not cues or mistakes. So a reworded name or step can change the answer.
 */
import type { MovementPattern } from '@velmo/exercise-catalog/making';
import { BARS, everyKitHas, FREE_WEIGHTS } from '@velmo/exercise-catalog/making';
import { isLiftedOffBench } from './postures';
import { type Judged, textOf, wordPattern, wordsOf } from './words';

// What an exercise does to joints and the spine.

/** Who catches a bar drops under it. */
const IMPACT_PATTERNS: ReadonlySet<MovementPattern> = new Set(['jump', 'olympic_lift']);
/**
 * The marks keep short fragments out of longer words: "<run>" doesn't fire on "crunch", nor "<hop"
 * on "woodchop", yet "<hop" still finds "hops".
 */
const IMPACT_WORDS = wordPattern(`
  jump <hop skip rope <run> sprint jog burpee box_ bound plyo skater jack broad depth slam clap
  kipping double_under mountain_climber butt_kick high_knee <jerk> squat_thrust
`);
/**
 * The look-behind sees only what stands directly before the verb: "land softly" counts, "don't
 * jump" and "without jumping" don't. It needs the straight apostrophe that textOf puts in.
 */
const LANDS =
  /(?<!(?:\bnot|\bwithout|n't) )\b(?:jump|jumping|hop|leap|sprint|jog|land (?:softly|lightly|on|with|quietly)|run (?:to|with)|drop fast)\b/i;

const EXPLOSIVE_PATTERNS: ReadonlySet<MovementPattern> = new Set(['olympic_lift', 'squat_throw', 'jump']);
/**
 * "bell_swing" finds a kettlebell or dumbbell swing; a bare "swing" would also take in
 * "leg_swing_side".
 */
const EXPLOSIVE_WORDS = wordPattern(`
  <jerk> push_press kipping butterfly_pull burpee man_maker slam throw bell_swing kb_swing mountain_climb jump
  plyo skater
`);

const BENT_OVER_WORDS = wordPattern('bent_over');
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
/**
 * These patterns alone say nothing about the spine; they count only when isLiftedOffBench holds
 * too.
 */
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

/** Also what turns the bent knees under the weight of the legs. */
const DEEP_KNEE_WORDS = wordPattern(`
  pistol shrimp sissy cossack deep_squat archer_squat hack v_squat pendulum_squat one_leg_squat single_leg_squat duck_walk
  lunge step_down hindu_squat dragon_squat curtsey bosu knee_circle circles_knee
  squat_to_stand hip_90_90
`);
const SHOULDER_WORDS = wordPattern(
  'upright_row high_pull behind_neck behind_head pullover neck_press cuban pass_through dislocate overhead_triceps db_triceps_extension',
);
/**
 * Shares its first four fragments with SHOULDER_WORDS, so a change to one of them in a single list
 * makes the two judgements part.
 */
const NECK_WORDS = wordPattern('upright_row high_pull behind_neck behind_head neck_circle neck_half');
const LONG_REACH_WORDS = wordPattern('rollout roll_out ab_wheel fallout body_saw dragon_flag');
const GROIN_WORDS = wordPattern('copenhagen');

/**
 * Narrower than LANDS: "jump" needs one of the listed words after it, so "jump up" is explosive by
 * its text and "jump" alone is not.
 */
const LEAPS_OR_THROWS =
  /(?<!(?:\bnot|\bwithout|n't) )\bjump (?:your|back|up|onto|as|in)\b|\bpush the ball away\b|\bhands leave the floor\b|\bswing the (?:hammer|weight|bar)\b/i;
const BENDS_OVER = /\bbend forward (?:at|from) your hips\b/i;
const ON_THE_BACK = /\b(?:bar|pad|weight) on your upper back\b/i;
const SQUATS_DEEP = /\bdeep squat\b|\bsit into a squat\b/i;
const HEEL_TO_BOTTOM = /\bheels? (?:to|towards) your (?:bottom|buttocks|glutes)\b/i;
const UPRIGHT_ROWS = /\belbows (?:above|higher than) your hands\b/i;

export const isImpact = (exercise: Judged): boolean =>
  IMPACT_PATTERNS.has(exercise.pattern) ||
  IMPACT_WORDS.test(wordsOf(exercise)) ||
  LANDS.test(textOf(exercise));

export const isExplosive = (exercise: Judged): boolean =>
  EXPLOSIVE_PATTERNS.has(exercise.pattern) ||
  EXPLOSIVE_WORDS.test(wordsOf(exercise)) ||
  LEAPS_OR_THROWS.test(textOf(exercise));

/**
 * A supporting hand excuses only the bent-over branch. "Rest your free hand on your thigh" skips
 * isBentUnderLoad, but a heavy pattern, heavy kit, a weight on the upper back or a leg pattern
 * under a bar still counts.
 */
export const loadsSpine = (exercise: Judged): boolean =>
  HEAVY_PATTERNS.has(exercise.pattern) ||
  everyKitHas(exercise, HEAVY_KIT) ||
  ON_THE_BACK.test(textOf(exercise)) ||
  (!LEANS_ON_HAND.test(textOf(exercise)) && isBentUnderLoad(exercise)) ||
  (LEG_PATTERNS_UNDER_BAR.has(exercise.pattern) && everyKitHas(exercise, BARS));

/** The other arm carries the chest. */
const LEANS_ON_HAND = /\brest your free hand on\b/i;

/**
 * Three ways to be bent under load: the text says so and the kit is free weights, a horizontal
 * pull is called bent over, or a spine pattern is done off the bench.
 */
const isBentUnderLoad = (exercise: Judged): boolean =>
  (BENDS_OVER.test(textOf(exercise)) && everyKitHas(exercise, FREE_WEIGHTS)) ||
  (exercise.pattern === 'horizontal_pull' && BENT_OVER_WORDS.test(wordsOf(exercise))) ||
  (SPINE_PATTERNS.has(exercise.pattern) && isLiftedOffBench(exercise));

/**
 * Whole fragments matter here: "pendulum_squat" bends the knee deep, while "pendulum_swing"
 * matches nothing in the list.
 */
export const bendsKneeDeep = (exercise: Judged): boolean =>
  DEEP_KNEE_WORDS.test(wordsOf(exercise)) ||
  SQUATS_DEEP.test(textOf(exercise)) ||
  // A curl brings the heel up by strength, as far as it goes; a hand pulls further.
  (exercise.modality === 'stretch' && HEEL_TO_BOTTOM.test(textOf(exercise)));
export const strainsShoulder = (exercise: Judged): boolean =>
  SHOULDER_WORDS.test(wordsOf(exercise)) || UPRIGHT_ROWS.test(textOf(exercise));
export const strainsNeck = (exercise: Judged): boolean =>
  NECK_WORDS.test(wordsOf(exercise)) || UPRIGHT_ROWS.test(textOf(exercise));
export const reachesFar = (exercise: Judged): boolean => LONG_REACH_WORDS.test(wordsOf(exercise));
export const strainsGroin = (exercise: Judged): boolean => GROIN_WORDS.test(wordsOf(exercise));
