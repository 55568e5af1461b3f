import {
  type EquipmentProfile,
  MS_PER_DAY,
  type MuscleId,
  type PainRegion,
  type PlanBundleFeedback,
  type ProgramAdjustment,
  resolveTrainingStyle,
  type SetEvent,
  shiftDate,
  type TrainingProfile,
  type TrainingStyle,
} from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  activeProgramAdjustments,
  engineCatalog,
  harmfulTo,
  isEquipmentEligible,
  isExerciseEligible,
  isForYoungerYears,
  mainMuscle,
  olderAdult,
} from '@velmo/training-engine';
import { chosenWod } from './crossfit/chosen-wod';
import { isWeighed } from './lifting/lift-kinds';
import { harderForms, nearForms } from './lifting/near-forms';
import { masteredPatterns, otherForms, tooHardIds } from './lifting/reps-lately';
import { isVeryShortSession } from './lifting/short-sessions';
import { withWeightsAtHome } from './lifting/weights-at-home';
import type { PlanningRequest } from './planning-request';

/** Everything that one day is planned from. */
export type Today = {
  readonly request: PlanningRequest;
  readonly date: string;
  /** The hour of the request, on this day. */
  readonly now: string;
  readonly isFirst: boolean;
  readonly profile: TrainingProfile;
  readonly adjustments: readonly ProgramAdjustment[];
  readonly equipment: EquipmentProfile;
  /** What the user feels like counts for the day on which it was told. */
  readonly feedback: PlanBundleFeedback;
  /** The logged sets, and those of the days planned before this one as if they were done. */
  readonly log: readonly SetEvent[];
  /** What the sets of this log don't tell, by the id of the workout. */
  readonly workouts: PlanningRequest['workouts'];
  /**
   * Whether the user may do an exercise here today: what they can, what they like, what is looked after, what hurts and
   * what the place has. Every planner asks this, for each exercise, and nothing else; some know the level better than
   * the profile.
   */
  readonly allows: (exercise: ExerciseRecord, experience?: TrainingProfile['experience']) => boolean;
  /** What it allows, out of the exercises that plans choose from. */
  readonly eligible: readonly ExerciseRecord[];
  /** Those of them that make a muscle stronger. */
  readonly lifts: readonly ExerciseRecord[];
};

/** Whether the user told of pain for this day. */
export const hurtsToday = ({ feedback }: Pick<Today, 'feedback'>): boolean =>
  Boolean(feedback.painPatterns?.length || feedback.painMuscles?.length);

const STRENGTH_MODALITIES: readonly ExerciseRecord['modality'][] = [
  'resistance',
  'calisthenics',
  'stability',
];
export const isStrengthWork = ({ modality }: ExerciseRecord): boolean =>
  STRENGTH_MODALITIES.includes(modality);

/** What trains a muscle, drills that stand in for a pull among it. */
export const isTraining = (exercise: ExerciseRecord): boolean =>
  isStrengthWork(exercise) || PULLS_ON_BELLY.includes(exercise);

const REVIEWED_EXERCISES = EXERCISES.filter(({ reviewStatus }) => reviewStatus !== 'sourceImported');
/** The exercises that plans may choose by themselves. */
const PLANNED_EXERCISES = engineCatalog(REVIEWED_EXERCISES.filter(({ autoPlan }) => autoPlan !== false));

const isRow = ({ pattern }: ExerciseRecord): boolean =>
  pattern === 'horizontal_pull' || pattern === 'vertical_pull';

/**
 * A beginner with nothing but dumbbells has no row of their level. One that asks for a steady back is better than weeks
 * of presses with no pull against them.
 */
const isFreeRow = (exercise: ExerciseRecord): boolean =>
  isRow(exercise) && exercise.modality === 'resistance';

/** Whoever has nothing but a bar learns these with it: without a load they are soon no work. */
const BAR_PATTERNS: readonly ExerciseRecord['pattern'][] = ['squat', 'hinge', 'vertical_push'];

export function todayOf(
  request: PlanningRequest,
  firstDate: string,
  daysAhead: number,
  log: readonly SetEvent[],
  workouts = request.workouts,
): Today {
  const now = new Date(Date.parse(request.now) + daysAhead * MS_PER_DAY).toISOString();
  const isFirst = daysAhead === 0;
  const adjustments = activeProgramAdjustments(request.profile, now);
  const profile = withAvoided(
    { ...request.profile, ...(isFirst ? oneDayLength(request) : request.usual) },
    adjustments,
  );
  const place = withOwnSeat(withWeightsAtHome(request, request.equipment), profile);
  const equipment = isFirst ? place : withFreeStations(place);
  const feedback = isFirst ? request.feedback : {};
  const isHarmful = harmfulTo(profile, now);
  const hasOneArm = profile.adaptiveLimits?.arm !== undefined;
  const allows: Today['allows'] = (exercise, experience = profile.experience) =>
    isExerciseEligible(exercise, { ...profile, experience }, equipment, feedback) &&
    hasItsWeights(exercise, equipment) &&
    !isHarmful(exercise) &&
    !isForYoungerYears(exercise, profile, now) &&
    // One hand takes both ends of a band, and can't pull a bar straight.
    !(hasOneArm && isRow(exercise) && !exercise.unilateral && exercise.loadSemantics !== 'band');
  // Who has told what they lift with an exercise has learnt it.
  const told = (profile.startingLifts ?? []).map(({ exerciseId }) => exerciseId);
  const mastered = masteredPatterns(request);
  const isOlder = olderAdult(profile, now);
  const isOfLevel = (exercise: ExerciseRecord) =>
    allows(exercise) ||
    ((told.includes(exercise.id) || (mastered.has(exercise.pattern) && !isOlder)) &&
      allows(exercise, 'intermediate'));
  const usual = new Set(PLANNED_EXERCISES.filter(isOfLevel));
  // Nor is there time for one side after the other in the shortest sessions.
  const isInTime = ({ unilateral }: ExerciseRecord) =>
    !unilateral || !isVeryShortSession(profile.durationMinutes);
  const tooHard = tooHardIds(request);
  const hasRow = [...usual].some(
    (exercise) => isRow(exercise) && isInTime(exercise) && !tooHard.has(exercise.id),
  );
  const loaded = new Set([...usual].filter(isWeighed).map(({ pattern }) => pattern));
  const isOnlyOfItsKind = (exercise: ExerciseRecord) =>
    (!hasRow && isFreeRow(exercise)) ||
    (!isOlder &&
      BAR_PATTERNS.includes(exercise.pattern) &&
      !loaded.has(exercise.pattern) &&
      isWeighed(exercise));
  const eligible = PLANNED_EXERCISES.filter(
    (exercise) => usual.has(exercise) || (isOnlyOfItsKind(exercise) && allows(exercise, 'intermediate')),
  );
  // Who has outgrown what asks for some skill is ready for what asks for more.
  const isSteadyEnough = (exercise: ExerciseRecord, outgrownId?: string) => {
    if (isOlder) return allows(exercise) && !exercise.demands.includes('onOneLeg');
    const isSkilled = outgrownId !== undefined && exerciseById(outgrownId)?.skillTier !== 'beginner';
    return allows(exercise, isSkilled ? 'advanced' : 'intermediate');
  };
  const isFirstPull = (exercise: ExerciseRecord) =>
    allows(exercise) && !tooHard.has(exercise.id) && !OWN_WEIGHT_ROWS.some(({ id }) => tooHard.has(id));
  const lifts = withOtherForms(eligible.filter(isStrengthWork), request, equipment, isSteadyEnough);
  // What a sore area may do for the trunk is for its own sessions to say.
  const mayLieOnBed = profile.adaptiveLimits?.noFloor === true && activeCareMode(profile) === null;
  const canPull = lifts.some((exercise) => isRow(exercise) && !tooHard.has(exercise.id));
  // Nobody looks for something heavier than dumbbells before their time, and older people don't lift a bar over their head.
  const isDue = (exercise: ExerciseRecord) =>
    isOlder
      ? allows(exercise) && !exercise.demands.includes('loadedSpine')
      : allows(exercise, loaded.has(exercise.pattern) ? undefined : 'intermediate');
  return {
    request,
    date: shiftDate(firstDate, daysAhead),
    now,
    isFirst,
    profile,
    adjustments,
    equipment,
    feedback,
    log,
    workouts,
    allows,
    eligible,
    lifts: [
      ...lifts,
      ...WITHOUT_STATION.filter((each) => !hasStationFor(each, lifts) && isDue(each)),
      ...(canPull || isOlder ? [] : FIRST_PULLS.filter(isFirstPull)),
      ...(canPull ? [] : pullOnBelly(log).filter((each) => allows(each))),
      ...(mayLieOnBed && !lifts.some(isForTrunk) ? TRUNK_ON_BED.filter((each) => allows(each)) : []),
      ...stepsBeforeExcluded(profile, lifts).filter((each) => allows(each)),
      ...sparingExercises(request.profile, now).filter((each) => allows(each)),
      ...(profile.adaptiveLimits?.leg && !lifts.some(isForThigh)
        ? THIGH_OF_ONE_LEG.filter((each) => allows(each))
        : []),
      ...(profile.adaptiveLimits?.seatedOnly
        ? SEATED_BAND_LIFTS.filter((each) => allows(each, 'intermediate'))
        : []),
      ...(hasOneArm ? ONE_ARM_PULLS.filter((each) => allows(each, 'intermediate')) : []),
    ],
  };
}

/** A bench alone is enough for some lifts with dumbbells, but not for their loads. */
function hasItsWeights(
  { equipmentAlternatives, loadSemantics }: ExerciseRecord,
  { availability, confirmedOnly }: EquipmentProfile,
): boolean {
  const kit = equipmentAlternatives.flat();
  if (loadSemantics !== 'perDumbbell' || !kit.includes('dumbbells') || kit.includes('kettlebell'))
    return true;
  const { dumbbells } = availability;
  return confirmedOnly ? dumbbells === 'present' : dumbbells !== 'absent';
}

/** Who has a bar and can't pull themselves up yet begins with the way down, unless a share of their weight is too much. */
const FIRST_PULLS = EXERCISES.filter(({ id }) => id === 'negative_pullup');
const OWN_WEIGHT_ROWS = EXERCISES.filter(
  ({ loadSemantics, pattern }) => pattern === 'horizontal_pull' && loadSemantics === 'bodyweightOnly',
);

/** A rope pulled down on a cable, a bar pressed from the floor, and a hip thrust on one leg. */
const WITHOUT_STATION = EXERCISES.filter(({ id }) => ['dataset_0232', 'wger_687', 'wger_1234'].includes(id));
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

/** Where there is nothing to pull, the arms are raised against their own weight, one way after the other. */
const pullOnBelly = (log: readonly SetEvent[]): readonly ExerciseRecord[] => {
  const last = log.findLast(({ exerciseId }) => PULLS_ON_BELLY.some(({ id }) => id === exerciseId));
  return PULLS_ON_BELLY.filter(({ id }) => id !== last?.exerciseId).slice(0, 1);
};
const PULLS_ON_BELLY = EXERCISES.filter(({ id }) => id === 'prone_t_raise' || id === 'prone_y_raise');

/** Who can't get down to the floor and has no kit still lies down at night. */
const TRUNK_ON_BED = EXERCISES.filter(({ id }) => id === 'supine_march');
const isForTrunk = (exercise: ExerciseRecord): boolean => TRUNK_MUSCLES.includes(mainMuscle(exercise));
const TRUNK_MUSCLES: readonly (MuscleId | undefined)[] = ['abs', 'obliques'];

/** Who stands on neither one leg nor two, and has no machine to sit on, lifts the leg that works lying down. */
const THIGH_OF_ONE_LEG = EXERCISES.filter(({ id }) => id === 'straight_leg_raise');
const isForThigh = (exercise: ExerciseRecord): boolean => mainMuscle(exercise) === 'quadriceps';

/** With the next easier form in place of what is too hard, and with the next harder one beside what has become easy. */
function withOtherForms(
  lifts: readonly ExerciseRecord[],
  request: PlanningRequest,
  equipment: EquipmentProfile,
  isOpen: (exercise: ExerciseRecord, outgrownId?: string) => boolean,
): ExerciseRecord[] {
  const found = otherForms(request).flatMap(({ exerciseId, isTooHard, formIds }) => {
    const forms = formIds.flatMap((id) => exerciseById(id) ?? []);
    // A harder form isn't for who may not do the one before it.
    const next = forms.find((each) => isEquipmentEligible(each, equipment));
    const form = isTooHard
      ? forms.find((each) => isOpen(each))
      : next && isOpen(next, exerciseId)
        ? next
        : undefined;
    return form ? [{ form, replacedId: isTooHard && exerciseId }] : [];
  });
  const replaced = new Set(found.map(({ replacedId }) => replacedId));
  return [...new Set([...lifts, ...found.map(({ form }) => form)])].filter(({ id }) => !replaced.has(id));
}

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

/** The style of the program, unless the user wants another one today, or has chosen a CrossFit benchmark. */
export function styleOf(today: Today): TrainingStyle {
  const { isFirst, profile, request } = today;
  const wished = request.options.style ?? (hasChosenBenchmark(today) ? 'crossfit' : undefined);
  return (isFirst && wished) || resolveTrainingStyle(profile);
}

export const hasChosenBenchmark = ({ isFirst, now, profile, request }: Today): boolean =>
  isFirst && chosenWod(profile, request.events, now)?.benchmarkId !== undefined;

const LONGEST_SESSION_MINUTES = 120;

const oneDayLength = ({ options, profile }: PlanningRequest) => ({
  durationMinutes: Math.min(LONGEST_SESSION_MINUTES, options.durationMinutes ?? profile.durationMinutes),
});

function withAvoided(profile: TrainingProfile, adjustments: readonly ProgramAdjustment[]): TrainingProfile {
  const avoided = adjustments.filter(({ kind }) => kind === 'avoidExercise');
  const idsOf = (some: readonly ProgramAdjustment[]) => some.flatMap(({ exerciseIds }) => exerciseIds);
  // For good goes what somebody doesn't like, for some weeks what hurts, is too hard or has become boring.
  const strenuous = avoided.filter(({ endsAtUtc, reason }) => endsAtUtc !== null && reason !== 'bored');
  const tooHard = avoided.filter(({ reason }) => reason === 'tooHard');
  return {
    ...profile,
    excludedExerciseIds: [
      ...profile.excludedExerciseIds,
      ...idsOf(avoided),
      ...nearForms(idsOf(strenuous)),
      ...harderForms(idsOf(tooHard)),
    ],
  };
}

/** Who trains seated always has something to sit on, whose back holds a band. */
export const withOwnSeat = (
  equipment: EquipmentProfile,
  { adaptiveLimits }: TrainingProfile,
): EquipmentProfile =>
  adaptiveLimits?.seatedOnly
    ? { ...equipment, availability: { ...equipment.availability, chair: 'present' } }
    : equipment;

/** Who uses a machine now won't tomorrow. */
const withFreeStations = (equipment: EquipmentProfile): EquipmentProfile => ({
  ...equipment,
  availability: Object.fromEntries(
    Object.entries(equipment.availability).map(([item, status]) => [
      item,
      status === 'temporarilyBusy' ? 'present' : status,
    ]),
  ),
});
