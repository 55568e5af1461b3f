import {
  dayInZone,
  type EquipmentProfile,
  MS_PER_DAY,
  type PlanBundleFeedback,
  type ProgramAdjustment,
  resolveTrainingStyle,
  type SetEvent,
  shiftDate,
  type TrainingProfile,
  type TrainingStyle,
} from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  activeProgramAdjustments,
  harmfulTo,
  isBarredInPregnancy,
  isEquipmentEligible,
  isExerciseEligible,
  isForPregnancy,
  isForYoungerYears,
  isPairOfWeights,
  olderAdult,
  practisedExercises,
  resolveTrainingMix,
} from '@velmo/training-engine';
import { chosenWod } from './crossfit/chosen-wod';
import { leftOut } from './lifting/left-out';
import { isStrengthWork, isWeighed } from './lifting/lift-kinds';
import { masteredPatterns, otherForms, tooHardIds } from './lifting/reps-lately';
import { restsSoreArea } from './lifting/rest-for-sore-area';
import { isShortSession, isVeryShortSession, mixInLittleTime } from './lifting/short-sessions';
import { HARDER_BRIDGES, isPull, outgrownBridges, PULLS_ON_BELLY, standIns } from './lifting/stand-ins';
import { mayHaveOneWeight, withWeightsAtHome } from './lifting/weights-at-home';
import { PLANNED_EXERCISES } from './planned-exercises';
import type { PlanningRequest } from './planning-request';

/** Everything that one day is planned from. */
export type Today = {
  readonly request: PlanningRequest;
  readonly date: string;
  /** The hour of the request, on this day; or an earlier one, as of which exercises are chosen. */
  readonly now: string;
  /** The hour of the request all the same: how much the day asks for is as of then. */
  readonly asksAt: string;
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
  /** With those that a sore area rests from today: the parts of a week don't change with that. */
  readonly liftsOfWeek: readonly ExerciseRecord[];
};

/** Whether the user told of pain for this day. */
export const hurtsToday = ({ feedback }: Pick<Today, 'feedback'>): boolean =>
  Boolean(feedback.painPatterns?.length || feedback.painMuscles?.length);

/**
 * A beginner with nothing but dumbbells has no row of their level. One that asks for a steady back is better than weeks
 * of presses with no pull against them.
 */
const isFreeRow = (exercise: ExerciseRecord): boolean =>
  isPull(exercise) && exercise.modality === 'resistance';

/** Whoever has nothing but a bar learns these with it: without a load they are soon no work. */
const BAR_PATTERNS: readonly ExerciseRecord['pattern'][] = ['squat', 'hinge', 'vertical_push'];

const BEHIND_BODY: readonly ExerciseRecord['pattern'][] = [
  'horizontal_pull',
  'vertical_pull',
  'horizontal_abduction',
];

/** The day on which a request is made. */
export const todayNow = (request: PlanningRequest): Today =>
  todayOf(request, dateOf(request), 0, request.events);

export const dateOf = ({ now, timezone }: Pick<PlanningRequest, 'now' | 'timezone'>): string =>
  dayInZone(timezone, Date.parse(now)) ?? now.slice(0, 10);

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
  const profile = {
    ...request.profile,
    ...(isFirst ? oneDayLength(request) : request.usual),
    excludedExerciseIds: leftOut(
      request.profile,
      adjustments,
      practisedExercises(request.events, request.now),
    ),
  };
  const place = withOwnSeat(withWeightsAtHome(request, request.equipment), profile);
  const equipment = isFirst ? place : withFreeStations(place);
  const feedback = isFirst ? request.feedback : {};
  const isHarmful = harmfulTo(profile, now);
  const hasOneArm = profile.adaptiveLimits?.arm !== undefined;
  const allows: Today['allows'] = (exercise, experience = profile.experience) =>
    isExerciseEligible(exercise, { ...profile, experience }, equipment, feedback) &&
    hasItsWeights(exercise, equipment) &&
    // Few have two kettlebells at home.
    !(isPairOfWeights(exercise) && mayHaveOneWeight(exercise, request.equipment)) &&
    !isHarmful(exercise) &&
    !isForYoungerYears(exercise, profile, now) &&
    // One hand takes both ends of a band, and can't pull a bar straight.
    !(hasOneArm && isPull(exercise) && !exercise.unilateral && exercise.loadSemantics !== 'band');
  // Who has told what they lift with an exercise has learnt it.
  const told = (profile.startingLifts ?? []).map(({ exerciseId }) => exerciseId);
  const mastered = masteredPatterns(request);
  const isOlder = olderAdult(profile, now);
  const isOfLevel = (exercise: ExerciseRecord) =>
    allows(exercise) ||
    ((told.includes(exercise.id) || (mastered.has(exercise.pattern) && !isOlder)) &&
      allows(exercise, 'intermediate'));
  const ofLevel = PLANNED_EXERCISES.filter(isOfLevel);
  // What may be any of several machines is none that the user could look for, where one of them stands.
  const isNamedBetter = ({ doubleOf, pattern, loadSemantics }: ExerciseRecord) =>
    doubleOf !== undefined &&
    ofLevel.some(
      (other) => !other.doubleOf && other.pattern === pattern && other.loadSemantics === loadSemantics,
    );
  const usual = new Set(ofLevel.filter((exercise) => !isNamedBetter(exercise)));
  // Nor is there time for one side after the other in the shortest sessions.
  const isInTime = ({ unilateral }: ExerciseRecord) =>
    !unilateral || !isVeryShortSession(profile.durationMinutes);
  const tooHard = tooHardIds(request);
  const hasRow = [...usual].some(
    (exercise) => isPull(exercise) && isInTime(exercise) && !tooHard.has(exercise.id),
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
  // In a pregnancy nobody lies flat on their back for the minutes that a few sets take; the short drills of care may.
  const isForBody = (exercise: ExerciseRecord) =>
    !isForPregnancy(request.profile) ||
    !(exercise.demands.includes('onBack') || isBarredInPregnancy(exercise));
  const lifts = withOtherForms(eligible.filter(isStrengthWork), request, equipment, isSteadyEnough).filter(
    isForBody,
  );
  const others = standIns(lifts, { request, profile, equipment, now, log, loaded, tooHard, allows }).filter(
    isForBody,
  );
  // What the arms do against their own weight comes in the place of rows that are too heavy for them.
  const isReplaced = ({ id, pattern }: ExerciseRecord) =>
    tooHard.has(id) && others.some((each) => PULLS_ON_BELLY.includes(each)) && BEHIND_BODY.includes(pattern);
  // Nor does anybody go on with twenty easy bridges beside harder ones.
  const outgrown = others.some((each) => HARDER_BRIDGES.includes(each))
    ? outgrownBridges(request)
    : undefined;
  const planned = [
    ...lifts.filter((exercise) => !isReplaced(exercise) && !outgrown?.has(exercise.id)),
    ...others,
  ];
  // What is kept in each workout may be one that no plan would choose by itself.
  const kept = (profile.lockedExerciseIds ?? [])
    .flatMap((id) => exerciseById(id) ?? [])
    .filter((each) => isStrengthWork(each) && !PLANNED_EXERCISES.includes(each) && allows(each));
  const liftsOfWeek = [...planned, ...kept.filter(isForBody)];
  const restsToday = restsSoreArea({ profile, now, log, workouts });
  return {
    request,
    date: shiftDate(firstDate, daysAhead),
    now,
    asksAt: now,
    isFirst,
    profile,
    adjustments,
    equipment,
    feedback,
    log,
    workouts,
    allows,
    eligible,
    lifts: liftsOfWeek.filter((exercise) => !restsToday(exercise)),
    liftsOfWeek,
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

/** The style of the program, unless the user wants another one today, or has chosen a CrossFit benchmark. */
export function styleOf(today: Today): TrainingStyle {
  const { isFirst, profile, request } = today;
  const wished = request.options.style ?? (hasChosenBenchmark(today) ? 'crossfit' : undefined);
  return (isFirst && wished) || resolveTrainingStyle(profile);
}

export const hasChosenBenchmark = ({ isFirst, now, profile, request }: Today): boolean =>
  isFirst && chosenWod(profile, request.events, now)?.benchmarkId !== undefined;

const LONGEST_SESSION_MINUTES = 120;

/** Whoever tells how much time there is today has no more: the warm-up and the stretches belong to it. */
function oneDayLength({ options, profile, now }: PlanningRequest) {
  const minutes = Math.min(LONGEST_SESSION_MINUTES, options.durationMinutes ?? profile.durationMinutes);
  if (options.durationMinutes === undefined) return { durationMinutes: minutes };
  const mix = resolveTrainingMix(profile, now);
  const trainingMix = isShortSession(minutes) ? mixInLittleTime(mix) : { ...mix, extrasInsideDuration: true };
  return { durationMinutes: minutes, trainingMix };
}

/** Who trains seated, or can't stand on both legs, always has something to sit on, whose back holds a band. */
export const withOwnSeat = (
  equipment: EquipmentProfile,
  { adaptiveLimits }: TrainingProfile,
): EquipmentProfile =>
  adaptiveLimits?.seatedOnly || adaptiveLimits?.leg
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
