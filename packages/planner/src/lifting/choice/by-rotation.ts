import { groupBy, MS_PER_DAY, onceEach, remembered, type SetEvent } from '@velmo/contracts';
import {
  type ExerciseRecord,
  exerciseById,
  isEasier,
  isUnloaded,
  ladderStepOf,
} from '@velmo/exercise-catalog';
import {
  activeStartingLifts,
  daysToMeet,
  isBigLift,
  mainMuscle,
  performedSets,
  setsSince,
  worksSoreArea,
} from '@velmo/training-engine';
import type { Today } from '../../today';
import { cycleOn } from '../demand';
import { isHeavyHinge, isWeighed } from '../lift-kinds';
import { pastSessions } from '../past-sessions';
import { otherForms, tooHardIds } from '../reps-lately';
import { isPull } from '../stand-ins';
import { isWished } from '../wishes';
import { chance } from './chance';
import { type Choice, isForTrunk, type Judges, NEVER } from './choice';

/** After so many days an exercise comes again as if it were due. */
const DAYS_BETWEEN = 7;
const FAMILIAR_DAYS = 42;
const DAYS_TO_REST = 1.3;
/** There are so many ways to train the trunk that nobody needs the same one on each day. */
const DAYS_OF_SAME_TRUNK = 3.5;
const DAYS_OF_ONLY_TRUNK = 2.5;
/** Who has done a lift so often within so many days does another one for its muscle next. */
const EACH_TIME = { times: 2, timesOfVaried: 1, days: 6 };
const DAYS_BETWEEN_DEADLIFTS = 5;
const DAYS_BETWEEN_HINGES = 2.5;
/** Whoever lowers all of themselves feels it for days, and gets stronger by doing so twice a week. */
export const DAYS_BETWEEN_LOWERING = 2.5;

/** Big lifts stay for months, and take turns within a week; small exercises change with each block of training. */
export const BY_ROTATION: Judges = {
  /** Yesterday's exercise again; it fades over the days. */
  doneLately: (exercise, choice) => -1.2 * Math.max(0, 1 - daysSince(exercise, choice) / DAYS_BETWEEN),
  /** Who trains on two days in a row has another lift on the second one, and nobody holds the same plank on both. */
  doneYesterday: (exercise, choice) => {
    if (daysSince(exercise, choice) >= DAYS_TO_REST) return 0;
    return isOfMonths(exercise, choice) ? -4 : NEVER;
  },
  /** A back that has hinged with a weight rests two days later, while the legs curl. */
  secondHinge: (exercise, choice) =>
    isForBack(exercise) && daysSinceHinge(choice) < DAYS_BETWEEN_HINGES ? -2.2 : 0,
  /**
   * What is pulled off the floor needs more, after other hinges too: where nothing but a hinge is there, the lighter one has its
   * turn.
   */
  secondDeadlift: (exercise, choice) =>
    isDeadlift(exercise) &&
    (daysSinceDeadlift(choice) < DAYS_BETWEEN_DEADLIFTS || daysSinceHinge(choice) < DAYS_BETWEEN_HINGES)
      ? -2.2
      : 0,
  /**
   * A big lift with a load comes again within days, rather than a new one that starts from nothing, until another for its muscle
   * is due.
   */
  ownBigLift: (exercise, choice) => {
    if (isEachTime(exercise, choice) || isSecondForWished(exercise, choice)) return -0.8;
    // What the days before it have planned counts too: by then it will have a load.
    const isKnown = daysSince(exercise, choice) <= FAMILIAR_DAYS || ownIds(choice).has(exercise.id);
    return isOfMonths(exercise, choice) && isKnown ? 1.2 : 0;
  },
  sameTrunk: (exercise, choice) => {
    const days = daysSince(exercise, choice);
    if (isOfMonths(exercise, choice) || !isForTrunk(exercise) || days >= DAYS_OF_SAME_TRUNK) return 0;
    // Who has but one way to train it doesn't do the same every other day.
    const isOnlyWay = !choice.today.lifts.some((each) => each !== exercise && isForTrunk(each));
    return isOnlyWay && days < DAYS_OF_ONLY_TRUNK ? NEVER : -1.2;
  },
  /** What only holds the trunk still counts for no muscle: whoever did that last time bends it next, as far as they may. */
  trunkInTurn: ({ pattern }, choice) =>
    isBracing(pattern) && daysSinceBracing(choice) < daysSinceBending(choice) ? -1.5 : 0,
  soreFromLowering: (exercise, choice) =>
    ladderStepOf(exercise.id)?.step.type === 'eccentric' &&
    daysSince(exercise, choice) < DAYS_BETWEEN_LOWERING
      ? NEVER
      : 0,
  /** Who asks for one side at a time lunges and squats in turn. */
  legsInTurn: ({ pattern }, choice) => {
    const days = { lunge: daysSinceLunge(choice), squat: daysSinceSquat(choice) };
    const isLast =
      (pattern === 'lunge' && days.lunge < days.squat) || (pattern === 'squat' && days.squat < days.lunge);
    return choice.today.profile.preferUnilateral && isLast ? -1.5 : 0;
  },
  /** What the user progresses on stays in the plan; small exercises of the last block of training make room for others. */
  block: (exercise, choice) => {
    const days = daysSince(exercise, choice);
    if (isOfMonths(exercise, choice) || days > FAMILIAR_DAYS) return 0;
    const isOfLastBlock = days > blockOf(choice).days && !broughtIds(choice).has(exercise.id);
    return isOfLastBlock ? -0.8 * choice.demand.formula.variety : 0.7;
  },
  /** Nobody who works at the harder one crunches for a change, or goes back to both legs. */
  easierThanOwn: (exercise, choice) =>
    !isBigLift(exercise) && isUnloaded(exercise) && hasHarderOwn(exercise, choice) ? -1 : 0,
  variety: (exercise, choice) => {
    if (isOfMonths(exercise, choice)) return 0;
    const { today, demand } = choice;
    const luck = chance(`${today.profile.id} ${blockOf(choice).cycle} ${exercise.id}`);
    return 0.3 * demand.formula.variety * luck;
  },
};

/**
 * Whether what somebody has done lately for the same muscle surely asks for much more, and goes. Raised legs are heavy in any
 * form.
 */
const hasHarderOwn = (exercise: ExerciseRecord, choice: Choice): boolean =>
  exercise.pattern !== 'hip_flexion' &&
  choice.today.lifts.some(
    (other) =>
      daysSince(other, choice) <= FAMILIAR_DAYS &&
      mainMuscle(other) === mainMuscle(exercise) &&
      isUnloaded(other) &&
      (other.pattern === exercise.pattern || isBending(other)) &&
      isEasier(exercise, other) &&
      !isNextStep(exercise, other) &&
      !tooHardIds(choice.today.request).has(other.id),
  );

/** Steps of one ladder lie near each other, unless the one is done with a single leg. */
const isNextStep = ({ id, unilateral }: ExerciseRecord, other: ExerciseRecord): boolean => {
  const ladder = ladderStepOf(id)?.ladder.id;
  return (
    ladder !== undefined && ladder === ladderStepOf(other.id)?.ladder.id && unilateral === other.unilateral
  );
};

/**
 * What somebody wants to bring up grows by one lift, not by a new one each month. Nor does anybody get sore of something new in
 * the last weeks before a meet.
 */
function isOfMonths(exercise: ExerciseRecord, { today }: Choice): boolean {
  const muscle = mainMuscle(exercise);
  const daysAway = daysToMeet(today.date, today.profile) ?? Number.POSITIVE_INFINITY;
  return (
    isBigLift(exercise) ||
    (muscle !== undefined && isWished(muscle, today)) ||
    (daysAway >= 0 && daysAway <= DAYS_WITHOUT_NEW)
  );
}
const DAYS_WITHOUT_NEW = 35;

/**
 * Whether a lift has come at each session lately. Only who wants to get strong practises the same bar so often, though not bent
 * over it between squats and deadlifts, and a sore area keeps what it has got used to.
 */
function isEachTime(exercise: ExerciseRecord, choice: Choice): boolean {
  const { profile } = choice.today;
  // From sixty on one squat of the week is a lighter one.
  const isPractised =
    profile.goal === 'strength' &&
    exercise.loadSemantics === 'barTotal' &&
    !BENT_OVER.includes(exercise.pattern) &&
    !(choice.isOlder && exercise.pattern === 'squat');
  // Who gets strong with the bar pulls it off the floor on one day, and only hinges on another.
  const isVaried =
    profile.goal === 'strength' && exercise.pattern === 'hinge'
      ? exercise.loadSemantics === 'barTotal'
      : isPull(exercise) && !choice.isBeginner && isOneOfMany(exercise, choice);
  return (
    isBigLift(exercise) &&
    (isWeighed(exercise) || isLearnt(exercise, choice)) &&
    !isPractised &&
    // Whoever comes with a log wants to meet their lifts and weights in the first workout.
    !broughtIds(choice).has(exercise.id) &&
    !worksSoreArea(exercise, choice.today) &&
    !isOnlySquat(exercise, choice) &&
    (timesLately(choice).get(exercise.id) ?? 0) >= EACH_TIME[isVaried ? 'timesOfVaried' : 'times']
  );
}

/** Arms that somebody wants more of grow by two exercises that take turns, rather than by the same one twice a week. */
function isSecondForWished(exercise: ExerciseRecord, choice: Choice): boolean {
  const { today } = choice;
  const muscle = mainMuscle(exercise);
  return (
    (muscle === 'biceps' || muscle === 'triceps') &&
    isWished(muscle, today) &&
    daysSince(exercise, choice) < DAYS_BETWEEN_SAME_SMALL &&
    !worksSoreArea(exercise, today)
  );
}
const DAYS_BETWEEN_SAME_SMALL = 5;

/**
 * Whether it is the only squat with a weight: who begins, or looks after something, does better with the same one each time
 * than without a weight, and others can lunge.
 */
const isOnlySquat = (
  exercise: ExerciseRecord,
  { today: { lifts }, isBeginner, isCaredFor }: Choice,
): boolean => {
  const changes = isBeginner || isCaredFor ? ['squat'] : ['squat', 'lunge'];
  const isChange = (each: ExerciseRecord) =>
    each !== exercise && changes.includes(each.pattern) && isWeighed(each);
  return exercise.pattern === 'squat' && isWeighed(exercise) && !lifts.some(isChange);
};

/**
 * There are many ways to row and to pull down, and a back grows by more than one of them. Only who has kept to a single one for
 * weeks wants no other, nor does who wants to get strong.
 */
function isOneOfMany(exercise: ExerciseRecord, choice: Choice): boolean {
  const { today, demand } = choice;
  const isOther = (each: ExerciseRecord) =>
    each !== exercise && each.pattern === exercise.pattern && isBigLift(each) && isWeighed(each);
  return (
    today.profile.goal !== 'strength' &&
    (pastSessions(exercise, today, demand).length <= SESSIONS_OF_NEW ||
      today.lifts.some((each) => isOther(each) && daysSince(each, choice) <= FAMILIAR_DAYS))
  );
}
const SESSIONS_OF_NEW = 2;

/**
 * What no number of kilograms makes heavier has more from being done in another way than from the same push-up, or the same
 * squat with a band, on each day, once somebody has learnt it.
 */
const isLearnt = (exercise: ExerciseRecord, { today, demand }: Choice): boolean =>
  pastSessions(exercise, today, demand).length >= SESSIONS_TO_LEARN;
const SESSIONS_TO_LEARN = 6;
const BENT_OVER: readonly ExerciseRecord['pattern'][] = ['horizontal_pull', 'hinge'];

const timesLately = onceEach(({ today: { log, now } }: Choice): ReadonlyMap<string, number> => {
  const lately = setsSince(performedSets(log, now), Date.parse(now) - EACH_TIME.days * MS_PER_DAY);
  const byExercise = groupBy(lately, ({ exerciseId }) => exerciseId);
  return new Map(
    [...byExercise].map(([id, sets]) => [id, new Set(sets.map(({ sessionId }) => sessionId)).size]),
  );
});

const isDeadlift = ({ progressionFamily }: ExerciseRecord): boolean => progressionFamily === 'deadlift';
const isForBack = ({ pattern }: ExerciseRecord): boolean =>
  pattern === 'hinge' || pattern === 'trunk_extension';

const daysSinceAny = (isMeant: (exercise: ExerciseRecord) => boolean) =>
  onceEach((choice: Choice): number => {
    const ofKind = [...daysPlanned(choice)].filter(([id]) => {
      const exercise = exerciseById(id);
      return exercise !== undefined && isMeant(exercise);
    });
    return Math.min(Number.POSITIVE_INFINITY, ...ofKind.map(([, days]) => days));
  });
const daysSinceDeadlift = daysSinceAny(isDeadlift);
const daysSinceHinge = daysSinceAny(isHeavyHinge);
const daysSinceLunge = daysSinceAny(({ pattern }) => pattern === 'lunge');
const daysSinceSquat = daysSinceAny(({ pattern }) => pattern === 'squat');
const isBracing = (pattern: ExerciseRecord['pattern']): boolean => pattern.startsWith('anti_');
const daysSinceBracing = daysSinceAny(({ pattern }) => isBracing(pattern));
const isBending = (exercise: ExerciseRecord): boolean =>
  isForTrunk(exercise) && !isBracing(exercise.pattern) && exercise.pattern !== 'trunk_extension';
const daysSinceBending = daysSinceAny(isBending);

const blockOf = onceEach(({ today, demand }: Choice) =>
  cycleOn(today.date, demand.formula.mesocycleWeeks, today.profile),
);

/** What somebody brings along from elsewhere hasn't had its block here yet. */
const broughtIds = onceEach(({ today }: Choice): ReadonlySet<string> => {
  const latest = new Map(today.log.map((set) => [set.exerciseId, set.source]));
  return new Set([...latest].flatMap(([id, source]) => (source === 'imported' ? [id] : [])));
});

const daysSince = ({ id }: ExerciseRecord, choice: Choice): number =>
  daysPlanned(choice).get(id) ?? Number.POSITIVE_INFINITY;
const daysPlanned = onceEach(({ today }: Choice) => daysSinceDone(today.log, today));

/** Lifts whose loads the user has told, and what leads up to a movement that they have tried in vain. */
const ownIds = onceEach(({ today }: Choice): ReadonlySet<string> => {
  const { profile, request, now } = today;
  const done = daysSinceDone(request.events, today);
  const told = activeStartingLifts(profile, request.events, now).map(({ exerciseId }) => exerciseId);
  const leadingUp = otherForms(request).flatMap(({ isTooHard, exerciseId, formIds }) =>
    isTooHard && done.has(exerciseId) ? formIds : [],
  );
  return new Set([...told, ...leadingUp]);
});

/** Days since each exercise was last done. What stood in for one whose kit was taken counts as that one. */
function daysSinceDone(log: readonly SetEvent[], { now, request }: Today): ReadonlyMap<string, number> {
  const nowMs = Date.parse(now);
  const last = lastTimes(performedSets(log, now), request.workouts);
  return new Map([...last].map(([id, atUtc]) => [id, (nowMs - Date.parse(atUtc)) / MS_PER_DAY]));
}

const lastTimes = remembered(
  (sets: readonly SetEvent[], workouts: Today['workouts']): ReadonlyMap<string, string> =>
    new Map(
      sets.map(({ exerciseId, sessionId, occurredAtUtc }) => [
        workouts.get(sessionId)?.standIns?.[exerciseId] ?? exerciseId,
        occurredAtUtc,
      ]),
    ),
);
