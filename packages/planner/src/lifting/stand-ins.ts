import {
  type EquipmentProfile,
  MS_PER_DAY,
  type PainRegion,
  resolveTrainingStyle,
  type SetEvent,
  type TrainingProfile,
} from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  activeProgramAdjustments,
  isForTrunkMuscles,
  MOST_REPS,
  mainMuscle,
  olderAdult,
  performedSets,
} from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';
import { isStrengthWork, isWeighed } from './lift-kinds';
import { isOutOfReach } from './out-of-reach';
import { HOPELESS_REPS } from './reps-lately';
import { isVeryShortSession } from './short-sessions';
import { bodyKgOf, mostRowedKg, unprovenIds } from './too-heavy';

export const isPull = ({ pattern }: ExerciseRecord): boolean =>
  pattern === 'horizontal_pull' || pattern === 'vertical_pull';

/** What tells whether somebody would miss a movement. */
type Known = {
  readonly request: PlanningRequest;
  readonly profile: TrainingProfile;
  readonly equipment: EquipmentProfile;
  readonly now: string;
  readonly log: readonly SetEvent[];
  /** Patterns for which a lift of the user's level has a weight. */
  readonly loaded: ReadonlySet<ExerciseRecord['pattern']>;
  readonly tooHard: ReadonlySet<string>;
  readonly allows: (exercise: ExerciseRecord, experience?: TrainingProfile['experience']) => boolean;
};

/** What no plan chooses by itself, but for who has nothing else for a movement or a muscle. */
export function standIns(lifts: readonly ExerciseRecord[], known: Known): readonly ExerciseRecord[] {
  const { request, profile, now, log, loaded, tooHard, allows } = known;
  const { arm, leg, noFloor, osteoporosis, seatedOnly } = profile.adaptiveLimits ?? {};
  const isOlder = olderAdult(profile, now);
  const oneArmPulls = arm ? ONE_ARM_PULLS.filter((each) => allows(each, 'intermediate')) : [];
  const hasHandle = oneArmPulls.some((each) => each.pattern === 'horizontal_pull' && isWeighed(each));
  const seatedRows =
    seatedOnly || leg || (arm && !hasHandle) ? SEATED_ROWS.filter((each) => allows(each)) : [];
  const goes = (each: ExerciseRecord) => !tooHard.has(each.id) && !isOutOfReach(each, known);
  const canPull = [...lifts, ...seatedRows].some((each) => isPull(each) && goes(each));
  // Who begins has enough in a row at first, which brings nobody else up to the bar.
  const isServed =
    (profile.experience === 'beginner' && canPull && !rowsWell(request)) ||
    lifts.some((each) => each.pattern === 'vertical_pull' && !tooHard.has(each.id));
  const rows = canPull
    ? []
    : TWO_HAND_ROWS.filter((each) => allows(each, 'intermediate') && !tooHard.has(each.id));
  const canRaiseBehind = (each: ExerciseRecord) =>
    each.pattern === 'horizontal_abduction' && isWeighed(each) && goes(each);
  const isFirstPull = (exercise: ExerciseRecord) =>
    allows(exercise) && !tooHard.has(exercise.id) && !OWN_WEIGHT_ROWS.some(({ id }) => tooHard.has(id));
  const startsOnBand =
    !isOlder &&
    (profile.experience !== 'beginner' ||
      resolveTrainingStyle(profile) === 'crossfit' ||
      rowsWell(request)) &&
    !loaded.has('vertical_pull') &&
    unprovenIds(request).has('pullup');
  // Nobody looks for something heavier than dumbbells before their time, and older people don't lift a bar over their head.
  const isDue = (exercise: ExerciseRecord) =>
    isOlder
      ? allows(exercise) && !exercise.demands.includes('loadedSpine')
      : allows(exercise, loaded.has(exercise.pattern) ? undefined : 'intermediate');
  const weighed = new Set(lifts.filter(isWeighed).map(({ pattern }) => pattern));
  // What a sore area may do for the trunk is for its own sessions to say.
  const hasIdleTrunk = activeCareMode(profile) === null && !lifts.some(isForTrunkMuscles);
  const seatedForTrunk =
    hasIdleTrunk && (seatedOnly || noFloor || arm)
      ? SEATED_FOR_TRUNK.filter((each) => allows(each, 'intermediate'))
      : [];
  const needsBed = hasIdleTrunk && noFloor === true && seatedForTrunk.length === 0;
  return [
    ...WITHOUT_STATION.filter((each) => !hasStationFor(each, lifts) && isDue(each)),
    ...WITH_WEIGHT_AT_HAND.filter((each) => !weighed.has(each.pattern) && isDue(each)),
    // Who has trained for long holds the way down at seventy, too.
    ...(isServed || (isOlder && profile.experience !== 'advanced')
      ? []
      : FIRST_PULLS.filter(isFirstPull).slice(0, 1)),
    ...(startsOnBand ? ON_BAND.filter((each) => allows(each, 'intermediate') && !tooHard.has(each.id)) : []),
    ...rows,
    ...(lifts.some((each) => isPull(each) && each.id !== TOWEL_ROW) || !hasOutgrownTowel(request)
      ? []
      : ONE_HAND_ROWS.filter((each) => allows(each, 'intermediate'))),
    ...seatedRows,
    // Who does without squats of their own weight wants none at all.
    ...(lifts.some((each) => each.pattern === 'squat' && isWeighed(each)) ||
    profile.excludedExerciseIds.includes('bodyweight_squat')
      ? []
      : SQUATS_WITH_LOW_HANDS.filter((each) => allows(each, 'intermediate'))),
    ...(lifts.some(isPress) ? [] : PRESSES_ON_WALL.filter((each) => allows(each)).slice(0, 1)),
    ...(canPull || rows.length > 0 || lifts.some(canRaiseBehind) || lifts.some(goesSomeTimes(request))
      ? []
      : pullOnBelly(log).filter((each) => allows(each))),
    ...(lifts.some(({ pattern }) => HIP_PATTERNS.includes(pattern))
      ? []
      : FOR_IDLE_HIPS.filter((each) => allows(each, 'intermediate')).slice(0, 1)),
    ...(activeCareMode(profile) === null || lifts.some(isHeavyForHips) || outgrownBridges(request).size === 0
      ? []
      : HARDER_BRIDGES.filter((each) => allows(each, 'intermediate') && !tooHard.has(each.id))),
    ...(isOlder ||
    osteoporosis ||
    isVeryShortSession(profile.durationMinutes) ||
    lifts.some((each) => mainMuscle(each) === 'hamstrings')
      ? []
      : LEG_CURLS.filter(({ id }) => id !== HARD_LEG_CURL || profile.experience !== 'beginner')
          .filter((each) => allows(each, 'intermediate'))
          .slice(0, 1)),
    ...(needsBed ? TRUNK_ON_BED.filter((each) => allows(each)) : []),
    ...stepsBeforeExcluded(profile, lifts).filter((each) => allows(each)),
    ...sparingExercises(request.profile, now).filter((each) => allows(each)),
    ...(profile.adaptiveLimits ? forIdleLegs(lifts, allows) : []),
    ...seatedForTrunk,
    ...(seatedOnly || leg ? SEATED_BAND_LIFTS.filter((each) => allows(each, 'intermediate')) : []),
    ...oneArmPulls,
  ];
}

/**
 * Who has a bar and can't pull themselves up yet begins with the way down, or if that is too hard, with the help of the legs;
 * unless a share of their weight is too much.
 */
const FIRST_PULLS = ['negative_pullup', 'jumping_pullup'].flatMap((id) => exerciseById(id) ?? []);
/** Whether rows have made somebody ready to lower themselves from the bar. */
const rowsWell = (request: PlanningRequest): boolean =>
  performedSets(request.events, request.now).some(
    ({ exerciseId, reps }) => exerciseId === 'inverted_row' && (reps ?? 0) >= ROWS_BEFORE_BAR,
  ) || (mostRowedKg(request) ?? 0) >= SHARE_ROWED_BEFORE_BAR * bodyKgOf(request);
const ROWS_BEFORE_BAR = 12;
const SHARE_ROWED_BEFORE_BAR = 0.6;
/** A band that helps up to the bar is more than one that is pulled down, for who may not be far from it. */
const ON_BAND = EXERCISES.filter(({ id }) => id === 'band_assisted_pullup');
const OWN_WEIGHT_ROWS = EXERCISES.filter(
  ({ loadSemantics, pattern }) => pattern === 'horizontal_pull' && loadSemantics === 'bodyweightOnly',
);

/** Both hands row the only kettlebell that there is, where it is too heavy for one. */
const TWO_HAND_ROWS = EXERCISES.filter(({ id }) => id === 'dataset_1345');

/** Who has nothing but a towel to row with, and does so twenty times, goes on with one hand after the other. */
const TOWEL_ROW = 'door_towel_row';
const ONE_HAND_ROWS = EXERCISES.filter(({ id }) => id === 'dataset_3162');
const hasOutgrownTowel = ({ events, now }: PlanningRequest): boolean =>
  performedSets(events, now).some(
    ({ exerciseId, reps }) => exerciseId === TOWEL_ROW && (reps ?? 0) >= MOST_REPS,
  );

/**
 * While a sore area bars every weight for the hips but light kicks, who bridges twenty times goes on against a band, with the feet on a
 * bench, or on one leg with the shoulders there.
 */
export const HARDER_BRIDGES = ['dataset_1408', 'dataset_3523', 'wger_1913'].flatMap(
  (id) => exerciseById(id) ?? [],
);
const isHeavyForHips = (exercise: ExerciseRecord): boolean =>
  isWeighed(exercise) &&
  (exercise.pattern === 'hinge' ||
    (exercise.pattern === 'hip_extension' && exercise.loadSemantics !== 'machineStack'));
/** The bridges without any weight that have gone twenty times. */
export const outgrownBridges = ({ events, now }: PlanningRequest): ReadonlySet<string> =>
  new Set(
    performedSets(events, now).flatMap(({ exerciseId, reps }) =>
      BRIDGES.includes(exerciseId) && (reps ?? 0) >= MOST_REPS ? exerciseId : [],
    ),
  );
const BRIDGES = ['glute_bridge', 'single_leg_glute_bridge'];

/** Who can neither bridge nor hinge with a weight kicks back on hands and knees, or hinges without any where the floor is too far. */
export const FOR_IDLE_HIPS = ['wger_990', 'wger_1392'].flatMap((id) => exerciseById(id) ?? []);
const HIP_PATTERNS: readonly ExerciseRecord['pattern'][] = ['hinge', 'hip_extension', 'knee_flexion'];

/**
 * Where nothing hinges or curls with a weight, the legs are curled against a band, or with the heels on a towel. Older hips
 * and weak bones gain more from what carries a weight.
 */
const HARD_LEG_CURL = 'slider_hamstring_curl';
const LEG_CURLS = ['wger_1603', HARD_LEG_CURL].flatMap((id) => exerciseById(id) ?? []);

/** Who sits, stands on one leg, or has no other hand to lean on bends forward over the thighs with a weight in one hand. */
const SEATED_ROWS = EXERCISES.filter(({ id }) => id === 'seated_db_row');

/** Hands that can't hold a dumbbell up before the chest hold two beside the legs. */
const SQUATS_WITH_LOW_HANDS = EXERCISES.filter(({ id }) => id === 'dataset_0413');

/** Where a sore wrist or a single arm leaves nothing else to press. */
const PRESSES_ON_WALL = ['fist_wall_pushup', 'one_arm_wall_pushup'].flatMap((id) => exerciseById(id) ?? []);
const isPress = ({ pattern }: ExerciseRecord): boolean => pattern === 'horizontal_push';

/** A rope pulled down on a cable, a bar pressed from the floor, and a hip thrust on one leg. */
export const WITHOUT_STATION = EXERCISES.filter(({ id }) =>
  ['dataset_0232', 'wger_687', 'wger_1234'].includes(id),
);

/**
 * What takes the weight that somebody has, where the usual lifts of a movement need a bench, a rack or other weights: the press
 * from the floor, the short bar, the guided one, a plate in the hands, and the own weight on straps for the arms.
 */
const WEIGHT_AT_HAND = {
  barbell_floor_press: 'barbell floor press',
  dataset_2432: 'close-grip EZ-bar bench press',
  dataset_1344: 'reverse-grip EZ-bar row',
  dataset_1359: 'bent-over Smith row',
  wger_418: 'EZ-bar military press',
  dataset_0774: 'standing Smith military press',
  everkinetic_412: 'Smith deadlift',
  wger_124: 'squat with a plate at the chest',
  wger_958: 'TRX biceps curl',
  wger_1266: 'TRX triceps extension',
  wger_1519: 'EZ-bar overhead triceps extension',
  everkinetic_950: 'standing barbell overhead triceps extension',
  dataset_0853: 'two-handed curl with one weight',
};
const WITH_WEIGHT_AT_HAND = EXERCISES.filter(({ id }) => id in WEIGHT_AT_HAND);
const HEAVY: readonly ExerciseRecord['loadSemantics'][] = ['barTotal', 'machineStack', 'plateLoadedPerSide'];

/** Whether a rack or a machine does the same, so that plans can do without. */
const hasStationFor = ({ pattern }: ExerciseRecord, lifts: readonly ExerciseRecord[]): boolean =>
  lifts.some((each) => each.pattern === pattern && HEAVY.includes(each.loadSemantics));

/** Rows and pulldowns for who has one arm to pull with: cable, machine or band. */
const ONE_ARM_PULLS = EXERCISES.filter(({ id }) =>
  ['wger_1621', 'dataset_1313', 'dataset_0988', 'wger_1972', 'dataset_1347'].includes(id),
);

/** What others do with a band on their feet. */
const SEATED_BAND_LIFTS = EXERCISES.filter(({ id }) =>
  ['dataset_3117', 'dataset_3122', 'dataset_3123'].includes(id),
);

/** For the belly on a cable, and for the sides of the trunk with a band. */
export const SEATED_FOR_TRUNK = EXERCISES.filter(({ id }) =>
  ['everkinetic_1040', 'dataset_1011'].includes(id),
);

/** A few real rows are worth more. */
const goesSomeTimes = ({ events, now }: PlanningRequest) => {
  const done = new Set(
    performedSets(events, now).flatMap(({ exerciseId, reps }) =>
      (reps ?? 0) >= HOPELESS_REPS ? exerciseId : [],
    ),
  );
  return (exercise: ExerciseRecord): boolean => isPull(exercise) && done.has(exercise.id);
};

/** Where there is nothing to pull, the arms are raised against their own weight, one way after the other. */
const pullOnBelly = (log: readonly SetEvent[]): readonly ExerciseRecord[] => {
  const last = log.findLast(({ exerciseId }) => PULLS_ON_BELLY.some(({ id }) => id === exerciseId));
  return PULLS_ON_BELLY.filter(({ id }) => id !== last?.exerciseId).slice(0, 1);
};
export const PULLS_ON_BELLY = EXERCISES.filter(({ id }) => id === 'prone_t_raise' || id === 'prone_y_raise');

/** Who can't get down to the floor and has no kit still lies down at night. */
const TRUNK_ON_BED = EXERCISES.filter(({ id }) => id === 'supine_march');

/**
 * What limits may leave of the legs, in front and behind: with a band where there is one, else against their own weight. The
 * best first.
 */
export const FOR_IDLE_LEGS = [
  { muscles: ['quadriceps'], ids: ['dataset_3007', 'straight_leg_raise', 'seated_knee_extension'] },
  { muscles: ['glutes', 'hamstrings'], ids: ['wger_1613', 'everkinetic_450'] },
].map(({ muscles, ids }) => ({ muscles, exercises: ids.flatMap((id) => exerciseById(id) ?? []) }));

const forIdleLegs = (lifts: readonly ExerciseRecord[], allows: Known['allows']): ExerciseRecord[] =>
  FOR_IDLE_LEGS.filter(
    ({ muscles }) => !lifts.some((each) => muscles.includes(mainMuscle(each) ?? '')),
  ).flatMap(({ exercises }) => exercises.find((each) => allows(each, 'intermediate')) ?? []);

/** What is left of a movement whose usual forms somebody leaves out, where its muscle would do nothing at all. */
function stepsBeforeExcluded(
  { excludedExerciseIds }: TrainingProfile,
  lifts: readonly ExerciseRecord[],
): readonly ExerciseRecord[] {
  const trained = new Set(lifts.map(mainMuscle));
  const idle = excludedExerciseIds.flatMap((id) => {
    const exercise = exerciseById(id);
    return exercise && !trained.has(mainMuscle(exercise)) ? (ladderStepOf(id) ?? []) : [];
  });
  const before = idle.flatMap(({ ladder, index }) => ladder.steps.slice(0, index));
  return [...new Set(before.flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []))];
}

/** What keeps a muscle at work while all its usual exercises load the joint that hurts. */
const SPARING_EXERCISES: Readonly<Partial<Record<PainRegion, readonly string[]>>> = {
  knee: ['straight_leg_raise', 'quad_set'],
};
const FIRST_REST_DAYS = 14;

/** An injury first gets its rest. Later a muscle that does nothing for months would only become another problem. */
function sparingExercises(profile: TrainingProfile, now: string): ExerciseRecord[] {
  const regionsAt = (time: string) =>
    activeProgramAdjustments(profile, time).flatMap(({ kind, regions }) =>
      kind === 'injury' ? regions : [],
    );
  const before = regionsAt(new Date(Date.parse(now) - FIRST_REST_DAYS * MS_PER_DAY).toISOString());
  const lasting = regionsAt(now).filter((region) => before.includes(region));
  const ids = new Set(lasting.flatMap((region) => SPARING_EXERCISES[region] ?? []));
  return EXERCISES.filter(({ id }) => ids.has(id));
}

/** What trains a muscle, drills that stand in for a pull among it. */
export const isTraining = (exercise: ExerciseRecord): boolean =>
  isStrengthWork(exercise) || PULLS_ON_BELLY.includes(exercise);
