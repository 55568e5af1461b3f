/*
 * Works out how the body is held from the pattern, modality, kit, name words and instruction text.
 * The lists and patterns at the top feed small predicates that call one another, and the leg and
 * arm answers come from the limbs module. Within a predicate the order of checks decides which
 * source wins when name, text and kit disagree. The postures don't exclude each other: a handstand
 * counts as standing and as on the floor.
 */
import type { MovementPattern } from '@velmo/exercise-catalog/making';
import {
  BARS,
  everyKitHas,
  FREE_WEIGHTS,
  HANGING_KIT,
  SEATED_MACHINES,
} from '@velmo/exercise-catalog/making';
import { isArmMove, isLegMove } from './limbs';
import { anyOf, type Judged, textOf, wordPattern, wordsOf } from './words';

// How the body is held in an exercise.

const BENCHES: ReadonlySet<string> = new Set([
  'bench',
  'adjustable_bench',
  'decline_bench',
  'preacher_bench',
  'competition_bench',
]);
/** Who lies on a ball is as low as on the floor, and has to get up from there. */
const BALLS: ReadonlySet<string> = new Set(['stability_ball', 'bosu_ball']);
/**
 * Counts for pushes and pulls alone: a row under a table moves the body, so the arms carry it.
 */
const OWN_BODY_KIT: ReadonlySet<string> = new Set([
  ...HANGING_KIT,
  'bodyweight',
  'suspension_trainer',
  'table',
]);
/** Kit that holds the body off the floor, whatever "crunch" or "lying" stands in a name. */
const RAISED_KIT: ReadonlySet<string> = new Set([
  'ab_crunch_machine',
  'assisted_pullup',
  'ghd',
  'leg_curl',
  'lying_leg_curl',
  'pullup_bar',
]);

const STANDING_PATTERNS: ReadonlySet<MovementPattern> = new Set([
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
/**
 * A last resort in isOnFloor: a name with "standing", "seated" or "wall" overrules these patterns,
 * except for handstands, which are settled earlier.
 */
const FLOOR_PATTERNS: ReadonlySet<MovementPattern> = new Set([
  'anti_extension',
  'anti_lateral_flexion',
  'getup',
  'compression',
  'handstand',
  'straight_arm_push',
  'straight_arm_support',
]);
const PUSHES_AND_PULLS: ReadonlySet<MovementPattern> = new Set([
  'horizontal_push',
  'horizontal_pull',
  'vertical_push',
  'vertical_pull',
]);
/**
 * Feeds both isWeightOnHands and isBodyOnArms, so a pattern added here changes both answers.
 */
const ON_HANDS_PATTERNS: ReadonlySet<MovementPattern> = new Set([
  'compression',
  'handstand',
  'support_hold',
  'straight_arm_push',
  'straight_arm_support',
]);

const SEATED_WORDS = wordPattern('seated sitting chair');
const LYING_OR_SITTING_WORDS = wordPattern('lying supine prone floor seated sitting chair <sit>');
/**
 * A single-leg hip thrust is kept out by the lookahead, because the back rests while the leg
 * pushes.
 */
const STANDING_WORDS = wordPattern(`
  standing step march stance walk <run> sprint jog lunge squat deadlift good_morning swing clean
  snatch thruster burpee jump hop skater carry sit_to_stand wall_pushup wall_angel wall_slide
  wall_posture wall_calf pendulum hinge hip_hike calf_raise heel_drop heel_raise leg_swing monster
  mirror_posture single_leg(?!_hip_thrust) stork tandem terminal_knee handstand hspu star_reach cable_hip cable_glute
  bent_over push_press <jerk> circus viking bent_press wall_tibialis toe_raise knee_to_wall calf_stretch forward_fold
  door_towel door_frame high_knee shadow_box inchworm worlds_greatest windmill sledgehammer
`);
const FLOOR_WORDS = wordPattern(`
  pushup push_up plank floor bridge dead_bug <crunch sit_up situp lying supine prone sidelying
  side_lying quadruped bird_dog bear crawl hollow superman clamshell v_up leg_raise russian_twist
  mountain child cobra cat_cow thread_the_needle kneeling copenhagen heel_slide pelvic_tilt knee_rock
  diaphragmatic abdominal_brace curl_up knee_to_chest press_up head_lift ninety_ninety
  towel_hamstring_slide hamstring_heel_dig long_lever serratus_punch chin_tuck_lift towel_roll
  open_book spinal_twist figure_four butterfly pigeon adductor_rock inchworm worlds_greatest
  straight_leg quad_set adductor_ball flutter nordic slider_ heel_touch hip_90_90 foam_roll blackroll cow_cat
  facing_dog burpee
`);
/**
 * Asked before OFF_FLOOR_WORDS, or the "wall" in a wall handstand would take it off the floor.
 */
const HANDSTAND_WORDS = wordPattern('handstand hspu');
const ONE_LEG_WORDS = wordPattern(`
  stork star_reach leg_swing hip_hike knee_hug standing_hip_cars standing_quad pistol shrimp single_leg_stance
  single_leg_balance single_leg_rdl
`);
/** Fists keep the wrists straight under the weight. */
const FIST_WORDS = wordPattern('fist_wall');
/** Drills against a wall or on a seat are named for it. */
const OFF_FLOOR_WORDS = wordPattern('standing seated wall incline_pushup');
const BENCH_PRESS_WORDS = wordPattern('bench_press board_press smith_bench tempo_bench banded_bench');
/**
 * The lookbehind lets "smith_machine" pass, so a Smith machine bench press still counts as lying,
 * while another machine's bench press counts as sitting.
 */
const SITTING_PRESS_WORDS = /incline|seated|(?<!smith_)machine/;
const KNEELING_WORDS = wordPattern(`
  kneel plank_knees quadruped all_fours bird_dog birddog cat_cow cat_stretch <child thread_the_needle
  knee_pushup knee_push_up <bear camel adductor_rock nordic shin_stretch pigeon rollout roll_out ab_wheel
  hip_flexor worlds_greatest bench_thoracic cable_crunch crunches_with_cable donkey_kick fire_hydrant frog_stretch prayer
  butchers_block couch_stretch lunge_stretch low_lunge split_stretch get_up inverse_leg_curl ham_raise
`);
const ON_HANDS_WORDS = wordPattern(`
  pushup push_up high_plank plank_jack shoulder_tap quadruped all_fours bird_dog birddog cat_cow <bear crawl press_up
  burpee <dip dips mountain_climb inchworm thread_the_needle cobra adductor_rock worlds_greatest handstand hspu
  planche frog_stand elbow_lever wall_walk man_maker wall_wrist_press
`);

// A text that offers a way out, like "stand or sit", asks for neither.
const STAND_OR_REST =
  /\b(?:sit|sitting|seated|lie|lying)\b(?: [\w-]+){0,6},? or stand(?:ing)?\b|\bstand(?:ing)?,? or (?:sit|sitting|seated|lie)\b/i;
/**
 * Cut out of the text before KNEELS is tried: "Stand or kneel beside the bench" leaves no kneeling
 * behind. The global flag suits replace(); with test() it would carry a position over from one
 * exercise to the next.
 */
const KNEEL_OR_NOT =
  /\b(?:stand|sit)(?:ting|ing)? or kneel(?:ing)?\b|\bkneel(?:ing)? or (?:stand|sit)(?:ting|ing)?\b/gi;
/**
 * Takes "on your back" away together with "sit or lie", since LIES would match that remainder by
 * itself.
 */
const LIE_OR_NOT =
  /\b(?:sit|stand),? or lie\b(?: on your \w+(?: or \w+)?)?|\blie\b[^.]* or (?:stand|sit)\b/gi;

/**
 * Walking the hands along the floor is no sign of standing, hence the lookahead after "walk".
 */
const STANDS =
  /\b(?:stand|standing|squat|lunge)\b|\bwalk\b(?! your hands)|\bstep (?:forward|onto|up)\b|\bon one leg\b|\bbend forward (?:at your|from the) hips\b|\bfeet close to (?:it|the post)\b|\blean (?:back|forward) with (?:a straight body|your body in one line)\b/i;
const STANDS_ON_ONE_LEG = /\bstand on one leg\b|\bstand [^.]*\bball of one foot on\b/i;
/** The legs take part, or the trunk hangs over them. */
const LEGS_HELP =
  /\b(?:one leg|(?:sit|push) your hips|feet close to (?:it|the post)|lean away|stand on the middle|squat|lunge|jump|hop|hinge|lean forward|bend forward|feet carry|step back up|dip|clean|with a straight body|with your body in one line)\b/i;
/**
 * "Go down onto your knees if it gets too hard" is an easier option and not the posture, so a
 * following "if" cancels that phrase.
 */
const KNEELS = anyOf([
  /\bkneel/,
  /\bhands and knees\b|\ball fours\b/,
  /\b(?:rest|get|start|drop|go|come|be) (?:down )?on(?:to)? your knees\b(?! if)/,
  /\bfrom knees to head\b|\bfrom head to knees\b/,
  /\bknee on (?:a|the) (?:\w+ )?(?:bench|box|floor|pad|chair|ball)\b/,
  /\bknee (?:\w+ )?touches the floor\b/,
  /\bknees just (?:\d+ cm )?off the floor\b/,
  /\bshin across\b|\bshins? on a\b/,
]);
/**
 * Stops kneeling from counting as being on the floor when the knees rest on a bench, box or seat.
 * Other signs of the floor still count.
 */
const KNEELS_RAISED =
  /\b(?:kneel|kneeling|knee) on (?:a|the) (?:\w+ )?(?:bench|machine.s|pad|seat|chair|box)\b/i;
/** A part of the body other than the feet is on the floor. */
const ON_FLOOR =
  /\b(?:hands?|palms?|forearms?|elbows?|fingertips|(?<!\b(?:bar|it|them) )back|side|stomach|shoulders|hips|chest|head|sit|lie|lying)(?: (?!feet|foot|heels?|toes|and|knee|bar|parallel)\w+){0,4} (?:on|off|into|to|leave|leaves) the (?:floor|mat)\b|\bhold the (?:wheel|bar) on the floor (?:under|in front)\b/i;
/**
 * A plank or push-up position counts as lying too, so it reaches isOnFloor and leavesSeat by this
 * way.
 */
const LIES =
  /\b(?:lie|lying|face down|foam roll(?:er|ing)|rest (?:your|the) side|shoulders? and upper back on|lean back on an?|usual bench position|secure the bench|put the bench in the rack)\b|\bon your (?:back|side|stomach)\b|\bpush-up position\b|\bplank\b/i;
const ON_BELLY = /\b(?:face|chest)[- ]down\b|\blie with your (?:chest|stomach)\b|\bstomach on\b/i;
const ON_BELLY_WORDS = wordPattern('prone superman hyperextension');
const ON_BACK =
  /\blie (?:back|on (?:your back|the floor|the bench|a (?:flat )?bench))\b|\broman chair\b[^.]*\blean back\b/i;
const RAISED_REST = /\b(?:bench|pad|seat|table|machine|bed|sofa|wall|box)\b/i;
const HANGS =
  /\bhang from (?:a|the) (?:\w+ )?(?:bar|bars|rings|rope|pole|straps)\b|\bhang with straight arms\b|\bhang under\b|\bbody straight below\b/i;
/**
 * Removed before RAISED_REST is tried. "Lie on a bench or the floor" becomes "Lie on a", which
 * names nothing raised, so the floor stays possible.
 */
const BENCH_OR_FLOOR = /\b(?:incline )?bench or (?:on )?the floor\b/gi;
/**
 * Hands on the floor "beside you" carry no weight, and hands put on the wall or hips don't count
 * by that phrase either.
 */
const ON_HANDS = anyOf([
  /\bhands? (?:\w+ ){0,3}on the floor\b(?! beside you)|\bpalms? (?:\w+ ){0,3}on the floor\b/,
  /\bhands and (?:knees|feet)\b|\bpush-up position\b|\bonto your palms\b/,
  /\b(?:put|place) your hands on (?:a|the|steady|bars|low bars|parallettes)\b(?! (?:wall|hips))/,
  /\blean back on your hands\b|\bpush with your hands\b|\bwall with your palms on it\b/,
  /\b(?:hands|palms) behind you\b|\b(?:weight|lean) on your hands\b|\bpress into your palms\b/,
  /\bcatch (?:the floor with|yourself on) your hands\b/,
]);

/** A free weight that only the feet carry: a bar without a bench, and a row without one under the chest. */
const isLiftedStanding = (exercise: Judged): boolean => {
  // A name that says lying or sitting outweighs the kit, so a seated barbell press ends here.
  if (LYING_OR_SITTING_WORDS.test(wordsOf(exercise))) return false;
  const isRow = exercise.pattern === 'horizontal_pull';
  // Returns before the bench check: in a one-sided row the bench may support a hand while the feet
  // still carry the body.
  if (isRow && exercise.unilateral) return everyKitHas(exercise, FREE_WEIGHTS);
  if (everyKitHas(exercise, BENCHES)) return false;
  // Rows count with a free weight, the other patterns only with a bar. A dumbbell lateral raise is
  // therefore not taken as standing here.
  return isRow
    ? everyKitHas(exercise, FREE_WEIGHTS)
    : STANDING_BAR_PATTERNS.has(exercise.pattern) && everyKitHas(exercise, BARS);
};

/**
 * The bench is asked again because a one-sided row passes isLiftedStanding even with one.
 */
export const isLiftedOffBench = (exercise: Judged): boolean =>
  isLiftedStanding(exercise) && !everyKitHas(exercise, BENCHES);

/**
 * Goes from the strongest sign to the weakest: "standing" in the name, a seat in the name, the
 * text, the machine, and then pattern and words. The text has to come before the machine check, or
 * an instruction to stand at a listed machine would be lost. The machine check has to come before
 * the patterns, or a squat pattern on a seated machine would count as standing.
 */
export function isStanding(exercise: Judged): boolean {
  const words = wordsOf(exercise);
  if (words.includes('standing') && !SEATED_WORDS.test(words)) return true;
  // A squat that names a chair stands up from it.
  const isSeated = SEATED_WORDS.test(words) && exercise.pattern !== 'squat';
  if (isSeated) return false;
  if (isToldToStand(exercise)) return true;
  if (everyKitHas(exercise, SEATED_MACHINES)) return false;
  return (
    STANDING_PATTERNS.has(exercise.pattern) ||
    (STANDING_WORDS.test(words) && !isOnBack(exercise)) ||
    isLiftedStanding(exercise)
  );
}

/**
 * Doesn't ask isStanding, so a caller that needs both must check both.
 */
export const isOnOneLeg = (exercise: Judged): boolean =>
  ONE_LEG_WORDS.test(wordsOf(exercise)) || STANDS_ON_ONE_LEG.test(textOf(exercise));

/** Arms are trained as well sitting, whatever the text says, unless the legs help or a bar has to be held. */
function isToldToStand(exercise: Judged): boolean {
  const text = textOf(exercise);
  if (!STANDS.test(text) || STAND_OR_REST.test(text)) return false;
  // A dumbbell curl told to "stand" gives false, since it is an arm move without help from the
  // legs. The same curl with a barbell gives true.
  return !isArmMove(exercise) || LEGS_HELP.test(text) || everyKitHas(exercise, BARS);
}

/**
 * Plain words about the floor and seated leg stretches win over the kit. RAISED_KIT must then be
 * asked before kneeling, lying and the name, because "lying" in "lying leg curl" would otherwise
 * put the body on the floor.
 */
export function isOnFloor(exercise: Judged): boolean {
  const text = textOf(exercise);
  if (ON_FLOOR.test(text) || isFloorStretch(exercise)) return true;
  if (everyKitHas(exercise, RAISED_KIT)) return false;
  if (isKneeling(exercise) && !KNEELS_RAISED.test(text)) return true;
  if (isLying(exercise) && !isRaised(exercise)) return true;
  const words = wordsOf(exercise);
  if (exercise.pattern === 'handstand' || HANDSTAND_WORDS.test(words)) return true;
  return !OFF_FLOOR_WORDS.test(words) && (FLOOR_WORDS.test(words) || FLOOR_PATTERNS.has(exercise.pattern));
}

/**
 * Answers for a bench as well as for the floor; isRaised tells the two apart.
 */
const isLying = (exercise: Judged): boolean => LIES.test(textOf(exercise).replace(LIE_OR_NOT, ''));

/**
 * A ball cancels a bench or wall mentioned in the text, but not a bench in the kit.
 */
const isRaised = (exercise: Judged): boolean =>
  everyKitHas(exercise, BENCHES) ||
  (RAISED_REST.test(textOf(exercise).replace(BENCH_OR_FLOOR, '')) && !everyKitHas(exercise, BALLS));

/**
 * Overrules isOnBack, so a text that matches both ways counts as face down.
 */
export const isOnBelly = (exercise: Judged): boolean =>
  ON_BELLY.test(textOf(exercise)) || ON_BELLY_WORDS.test(wordsOf(exercise));

/** On a sloped bench the chest is higher than the belly. */
export const isOnBack = (exercise: Judged): boolean =>
  exercise.angle !== 'incline' &&
  !isOnBelly(exercise) &&
  (ON_BACK.test(textOf(exercise)) || isFlatBenchPress(exercise));

/** Their texts may take lying down for granted. */
const isFlatBenchPress = (exercise: Judged): boolean =>
  BENCH_PRESS_WORDS.test(wordsOf(exercise)) && !SITTING_PRESS_WORDS.test(wordsOf(exercise));

/**
 * Kneeling in the text is enough. The name is a weaker sign: a standing ab wheel matches
 * KNEELING_WORDS, and "standing" turns it down.
 */
export function isKneeling(exercise: Judged): boolean {
  if (KNEELS.test(textOf(exercise).replace(KNEEL_OR_NOT, ''))) return true;
  const words = wordsOf(exercise);
  return KNEELING_WORDS.test(words) && !words.includes('standing') && !words.includes('hanging');
}

/**
 * Fists in the name rule it out before anything else, even when the text puts the hands on the
 * floor.
 */
export const isWeightOnHands = (exercise: Judged): boolean =>
  !FIST_WORDS.test(wordsOf(exercise)) &&
  (exercise.pattern === 'dip' ||
    ON_HANDS_PATTERNS.has(exercise.pattern) ||
    ON_HANDS_WORDS.test(wordsOf(exercise)) ||
    ON_HANDS.test(textOf(exercise)));

/**
 * A push or pull pattern isn't enough: a barbell bench press moves the bar and gives false, a
 * calisthenics push-up moves the body and gives true.
 */
export const isBodyOnArms = (exercise: Judged): boolean =>
  ON_HANDS_PATTERNS.has(exercise.pattern) ||
  ['lateral_hold', 'straight_arm_pull', 'getup'].includes(exercise.pattern) ||
  (PUSHES_AND_PULLS.has(exercise.pattern) &&
    (exercise.modality === 'calisthenics' || everyKitHas(exercise, OWN_BODY_KIT)));

/** The body hangs from the hands or is held up by them. */
export const isHanging = (exercise: Judged): boolean =>
  everyKitHas(exercise, HANGING_KIT) || HANGS.test(textOf(exercise));

/** To lie, to hang, to kneel, or to load the legs without a machine. */
export function leavesSeat(exercise: Judged): boolean {
  // Rehab drills are taken as possible from a seat, whatever their posture.
  if (exercise.modality === 'rehab') return false;
  if (isLying(exercise) || isOnBack(exercise) || isWeightOnHands(exercise)) return true;
  // An unspecified pattern counts as leaving the seat, so missing data gives the stricter answer.
  if (exercise.pattern === 'source_unspecified' || isBodyOnArms(exercise) || isHanging(exercise)) return true;
  // Must stand before the leg check, which would otherwise send a seated leg extension off its
  // machine.
  if (SEATED_WORDS.test(wordsOf(exercise)) || everyKitHas(exercise, SEATED_MACHINES)) return false;
  return exercise.modality === 'calisthenics' || isLegMove(exercise) || isKneeling(exercise);
}

/** Legs are stretched sitting on the floor, unless a chair is named. */
const isFloorStretch = (exercise: Judged): boolean =>
  exercise.modality === 'stretch' &&
  isLegMove(exercise) &&
  /seated|sitting/.test(wordsOf(exercise)) &&
  !wordsOf(exercise).includes('chair');
