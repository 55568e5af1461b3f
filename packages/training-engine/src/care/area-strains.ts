import type { CareArea, MuscleId } from '@velmo/contracts';
import {
  BARS,
  directMuscles,
  type ExerciseRecord,
  everyKitHas,
  type MovementPattern,
} from '@velmo/exercise-catalog';
import type { CareStage } from './care-mode';
import { demands, isOnKnees } from './exercise-demands';

type Strain = (exercise: ExerciseRecord, stage: CareStage) => boolean;

/** What the area is strong enough for in the last stage. */
const untilStrong =
  (strain: Strain): Strain =>
  (exercise, stage) =>
    stage < 3 && strain(exercise, stage);

/** What the area needs to be calm for. */
const untilCalm =
  (strain: Strain): Strain =>
  (exercise, stage) =>
    stage < 2 && strain(exercise, stage);

const moves =
  (...patterns: readonly MovementPattern[]): Strain =>
  ({ pattern }) =>
    patterns.includes(pattern);

/** With a bar, in one of the patterns. */
const barIn =
  (...patterns: readonly MovementPattern[]): Strain =>
  (exercise) =>
    patterns.includes(exercise.pattern) && everyKitHas(exercise, BARS);

/** Hands that hold a bar on the shoulders turn the arms far back or up. One with handles leaves them in front. */
export const isBarOnShoulders = (exercise: ExerciseRecord): boolean =>
  ['squat', 'lunge'].includes(exercise.pattern) &&
  exercise.demands.includes('loadedSpine') &&
  everyKitHas(exercise, PLAIN_BARS);
const barsOnShoulders: Strain = untilCalm(isBarOnShoulders);
const PLAIN_BARS: ReadonlySet<string> = new Set(['barbell', 'smith_machine']);

/** Holds in which the trunk carries the legs, or the whole body, on straight arms. */
const trunkHolds = moves(
  'compression',
  'lateral_hold',
  'straight_arm_pull',
  'straight_arm_push',
  'straight_arm_support',
);
/** Swings and stretches that are felt in a muscle. */
const stretchesOf =
  (...muscles: readonly MuscleId[]): Strain =>
  (exercise) =>
    ['mobility', 'stretch'].includes(exercise.modality) &&
    directMuscles(exercise).some((muscle) => muscles.includes(muscle));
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
/** A band across the hips presses on it as well. */
const bridgesUnderBand: Strain = ({ demands, loadSemantics, pattern }) =>
  pattern === 'hip_extension' && loadSemantics === 'band' && demands.includes('onBack');

/** The wrists stay straight, and the feet carry most of the body. */
const isOnFists = ({ demands, pattern }: ExerciseRecord): boolean =>
  pattern === 'horizontal_push' && demands.includes('standing') && !demands.includes('weightOnHands');

/** Pressed up, a bar or a dumbbell bends the hand back with its whole weight; the handles of a machine hold it straight. */
const freeWeightPresses: Strain = untilCalm(
  ({ loadSemantics, pattern }) => PRESSES.includes(pattern) && FREE_WEIGHTS.includes(loadSemantics),
);
const PRESSES: readonly MovementPattern[] = [
  'horizontal_push',
  'vertical_push',
  'horizontal_adduction',
  'elbow_extension',
];
const FREE_WEIGHTS: readonly ExerciseRecord['loadSemantics'][] = ['barTotal', 'perDumbbell'];

/** The pad lifts the hips, and the legs pull the lower back hollow. */
const curlsOnBelly: Strain = (exercise) =>
  exercise.pattern === 'knee_flexion' && demands('onBelly')(exercise);

const kneelingCurls: Strain = (exercise) => exercise.pattern === 'knee_flexion' && isOnKnees(exercise);

/** The lower back holds up what the hips lift. */
const raisesOnBelly: Strain = (exercise) =>
  exercise.pattern === 'hip_extension' && demands('onBelly')(exercise);

/** Bent forward without a rest, the hips and the back hold up the trunk, and the neck holds up the head. */
const bentOver: Strain = ({ demands, pattern }) =>
  demands.includes('loadedSpine') && ['horizontal_pull', 'horizontal_abduction'].includes(pattern);
/** On a Roman chair or lying on the belly, where a machine with a seat holds nothing up. */
const trunkRaises: Strain = ({ demands, pattern }) =>
  pattern === 'trunk_extension' && demands.includes('leavingSeat');
const hipsHoldTrunk: Strain = untilStrong(
  (exercise, stage) =>
    bentOver(exercise, stage) ||
    raisesOnBelly(exercise, stage) ||
    (trunkRaises(exercise, stage) && demands('legWork')(exercise)),
);
/** One side of the pelvis goes up by itself. */
const bridgesOnOneLeg: Strain = untilStrong(
  ({ demands, pattern, unilateral }) =>
    unilateral && pattern === 'hip_extension' && demands.includes('floor') && !demands.includes('kneeling'),
);

/** What is carried weighs on each step, and on the back. */
const carries: Strain = untilCalm(moves('carry'));

/** Two hands hold the weight up before the chest, bent back under it. */
const heldAtChest: Strain = untilCalm(
  ({ demands, loadSemantics, pattern }) =>
    pattern === 'squat' && demands.includes('bothHands') && loadSemantics === 'perDumbbell',
);

/** The hands hold more than in anything else. */
const heavyGrips: Strain = untilCalm(
  (exercise, stage) => exercise.pattern === 'scapular_elevation' || barIn('hinge')(exercise, stage),
);

/** Whoever stands on one leg holds the pelvis and the back with it. */
const oneLeg: Strain = untilStrong(demands('onOneLeg'));

const TRUNK: readonly Strain[] = [
  demands('loadedSpine'),
  demands('explosive'),
  moves('trunk_lateral_flexion'),
  trunkHolds,
  demands('longReach'),
  carries,
];
/** A disc wants the back straight, and its nerve pulls with the back of the leg. */
const DISC: readonly Strain[] = [
  ...TRUNK,
  untilCalm(demands('impact')),
  demands('roundedSpine'),
  demands('twistedSpine'),
  untilStrong(stretchesOf('hamstrings')),
  untilStrong(loadedHipThrusts),
  untilStrong(moves('lunge')),
  untilStrong(raisesOnBelly),
  untilStrong(kneelingCurls),
  // Each stroke bends the back and pulls at it.
  untilStrong(moves('rowing')),
  bridgesOnOneLeg,
  oneLeg,
];
/** The arms or the back lift the chest, which stretches the belly to its full length. */
const archedOnBelly: Strain = ({ demands }) => demands.includes('archedSpine') && demands.includes('onBelly');
const TUMMY_WALL: readonly Strain[] = [
  ...TRUNK,
  // A plank with the feet on the wall is one too.
  moves('handstand'),
  // Whoever hangs stretches it, and pulls themselves up with it.
  untilCalm(demands('hanging')),
  archedOnBelly,
  // Each step of a run pushes the belly against it.
  untilStrong(demands('impact')),
  demands('liftedHead'),
  moves('anti_extension', 'trunk_extension', 'carry'),
  // Its own program comes to the side plank on the knees first.
  untilStrong(moves('anti_lateral_flexion')),
  legPresses,
  loadedHipThrusts,
  bridgesUnderBand,
  demands('strainedGroin'),
];
/** A bench presses on the place that has opened, and a weight or the legs press it down harder. */
const workOnBelly: Strain = (exercise) =>
  demands('onBelly')(exercise) &&
  (exercise.loadSemantics !== 'bodyweightOnly' || exercise.pattern === 'hip_extension');
/** Where the muscles of the belly have parted, a push-up on the floor first weighs on them like a plank, on the knees too. */
const firstPushUps: Strain = (exercise, stage) =>
  stage < 2 &&
  exercise.pattern === 'horizontal_push' &&
  demands('floor')(exercise) &&
  demands('bodyOnArms')(exercise);
/** The hands and the head pull the weight down, and the neck bends with them. */
const weightedCrunches: Strain = (exercise) =>
  exercise.pattern === 'trunk_flexion' && exercise.loadSemantics !== 'bodyweightOnly';
/** Leaning back or lying under a bar, nothing holds the head. */
const freeHead: Strain = ({ demands, pattern }) =>
  (pattern === 'horizontal_pull' && demands.includes('bodyOnArms') && !demands.includes('standing')) ||
  (pattern === 'trunk_rotation' && demands.includes('floor'));
/** Between two bars the whole body hangs from the shoulders, and these from the neck. */
const betweenBars: Strain = untilStrong(
  ({ demands }) => demands.includes('hanging') && demands.includes('weightOnHands'),
);
const NECK: readonly Strain[] = [
  barIn('squat', 'lunge', 'hinge', 'plantar_flexion'),
  demands('explosive'),
  moves('squat_press', 'getup', 'carry', 'handstand', 'neck_control'),
  demands('strainedNeck'),
  untilStrong(bentOver),
  untilStrong(trunkRaises),
  untilStrong(demands('longReach')),
  // The shoulders go up to the ears, and the chin to the bar.
  untilCalm(demands('hanging')),
  betweenBars,
  untilCalm(freeHead),
];
const LEG: readonly Strain[] = [
  demands('impact'),
  demands('explosive'),
  carries,
  moves('squat_press', 'sled_push_pull'),
  oneLeg,
];

/**
 * What an area can't take beyond the movements and lifts that are named for it: told from the facts of an exercise,
 * so that a new one is judged like its siblings.
 */
export const CARE_AREA_STRAINS: Readonly<Partial<Record<CareArea, readonly Strain[]>>> = Object.freeze({
  lower_back: DISC,
  sciatica: DISC,
  // A narrow canal gets narrower as the back bends backwards.
  stenosis: [
    ...TRUNK,
    demands('archedSpine'),
    untilStrong(raisesOnBelly),
    untilStrong(curlsOnBelly),
    untilStrong(loadedHipThrusts),
    untilCalm(demands('impact')),
    oneLeg,
  ],
  // The edge of a bench presses on it under a hip thrust.
  upper_back: [demands('loadedSpine'), demands('explosive'), untilStrong(loadedHipThrusts)],
  neck: [...NECK, untilStrong(demands('liftedHead')), untilStrong(weightedCrunches)],
  neck_disc: [...NECK, demands('liftedHead'), weightedCrunches],
  shoulder: [
    barIn('horizontal_push'),
    barsOnShoulders,
    moves('horizontal_adduction', 'squat_press', 'getup', 'grip_hold'),
    demands('explosive'),
    demands('hanging'),
    trunkHolds,
    moves('handstand', 'support_hold'),
    demands('strainedShoulder'),
    demands('longReach'),
    // The elbows go far behind the body, or carry it from the side.
    untilStrong(({ demands, pattern }) => pattern === 'elbow_extension' && demands.includes('weightOnHands')),
    untilStrong(moves('anti_lateral_flexion')),
  ],
  elbow_wrist: [
    barIn('elbow_flexion', 'elbow_extension'),
    untilCalm(
      ({ loadSemantics, pattern }) => pattern === 'elbow_extension' && loadSemantics === 'perDumbbell',
    ),
    heavyGrips,
    // Straight arms and bent wrists carry the body.
    untilCalm(moves('compression')),
    moves('wrist_flexion', 'wrist_extension', 'grip_hold'),
    demands('explosive'),
    demands('hanging'),
  ],
  wrist_hand: [
    barIn('elbow_flexion'),
    demands('explosive'),
    demands('hanging'),
    demands('weightOnHands'),
    (exercise, stage) => demands('bodyOnArms')(exercise) && (stage < 2 || !isOnFists(exercise)),
    freeWeightPresses,
    heldAtChest,
    barsOnShoulders,
    heavyGrips,
  ],
  // Long legs pull hard at the front of a sore hip.
  hip: [
    ...LEG,
    barIn('squat', 'lunge'),
    untilStrong(moves('hip_flexion', 'compression')),
    untilStrong(demands('deepKneeBend')),
    untilCalm(moves('anti_lateral_flexion')),
    hipsHoldTrunk,
    bridgesOnOneLeg,
  ],
  sacroiliac: [
    ...LEG,
    barIn('squat', 'lunge', 'hinge'),
    untilStrong(stretchesOf('adductors', 'hip_abductors')),
    hipsHoldTrunk,
    bridgesOnOneLeg,
  ],
  thigh: [
    ...LEG,
    moves('hinge'),
    untilCalm(moves('lunge')),
    kneelingCurls,
    hipsHoldTrunk,
    untilStrong(stretchesOf('hamstrings', 'adductors', 'quadriceps')),
  ],
  knee: [...LEG, demands('kneeling'), barIn('squat'), demands('deepKneeBend')],
  // Its own program brings the calves back, first without a load.
  ankle_foot: [
    ...LEG,
    untilCalm(moves('lunge')),
    untilCalm(
      ({ loadSemantics, pattern }) => pattern === 'plantar_flexion' && loadSemantics !== 'bodyweightOnly',
    ),
  ],
  // What lifts the legs tips the pelvis further.
  anterior_tilt: [untilStrong(moves('hip_flexion'))],
  hernia: [...TUMMY_WALL, workOnBelly],
  ab_separation: [...TUMMY_WALL, firstPushUps],
  gentle_strength: [
    oneLeg,
    untilStrong(demands('explosive')),
    untilStrong(
      moves('dip', 'conditioning', 'trunk_flexion', 'trunk_rotation', 'trunk_lateral_flexion', 'hip_flexion'),
    ),
  ],
});
