import { MS_PER_DAY, onceEach } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById, ladderStepOf, leansOnWall } from '@velmo/exercise-catalog';
import {
  askedBeside,
  HOLD_CAP_SECONDS,
  HOLD_EXERCISE_IDS,
  hasListedLoads,
  isBigLift,
  isRushed,
  mainMuscle,
  performedSets,
  stageOfWorkedArea,
  takesExternalLoad,
  worksSoreArea,
} from '@velmo/training-engine';
import { isAlwaysCareful, RIR_OF_NO_WORK } from '../heavier-load';
import { isSameLift, isWeighed } from '../lift-kinds';
import { loadAtHand } from '../loads-at-hand';
import { isOutgrown, slowReps } from '../outgrown';
import { pastSessions } from '../past-sessions';
import { otherForms, tooHardIds } from '../reps-lately';
import { bodyKgOf } from '../too-heavy';
import type { Choice, Judge } from './choice';

/** Twenty easy ones and nothing heavier to take: something harder does more. */
const OUTGROWN = -3.5;
/** Where one leg has become easy too, two are easier still, though they take half the time. */
const STEP_BACK = -3;
/** Where everything has become easy, one leg that carries all is worth more than two. */
const STILL_WORK = -1;
/** Thirty easy ones from week to week are less than the same lift again with a band. */
const NOTHING_LEFT = -1;
/** One arm after the other takes twice the time for as little. */
const TWICE_FOR_NOTHING = -3;
/** Who lunges with dumbbells gains nothing from lunges without any, and bands are for where no weight trains the movement. */
const WITHOUT_WEIGHTS = -1.5;

/** What an exercise loses where something heavier or harder does more for the user. */
export const somethingHeavier: Judge = (exercise, choice) => {
  const behind = stepsBehind(exercise, choice);
  if (behind > 0) return OUTGROWN + (behind - 1) * STEP_BACK;
  const isLeft = isLeftBehind(exercise, choice);
  if (isLeft && exercise.pattern === 'squat') return OUTGROWN + STEP_BACK;
  if (isWallForPress(exercise, choice)) return OUTGROWN + STEP_BACK;
  if (
    isHeldOut(exercise, choice) ||
    isLeft ||
    isHingeWithLess(exercise, choice) ||
    isOnBothAgain(exercise, choice) ||
    isWithSameDumbbells(exercise, choice)
  ) {
    return OUTGROWN;
  }
  const isWeak =
    isWithoutWeights(exercise, choice) ||
    isOneDumbbellForStrong(exercise, choice) ||
    isLighterThanBody(exercise, choice);
  return Math.min(isWeak ? WITHOUT_WEIGHTS : 0, onceOutgrown(exercise, choice));
};

/** What is lost by twenty easy ones with nothing heavier to take. */
function onceOutgrown(exercise: ExerciseRecord, choice: Choice): number {
  if (!isOutgrownHere(exercise, choice)) return 0;
  // What has become easy is just right for a sore joint, unless it is no work at all, or the joint has become strong.
  if ((stageOfWorkedArea(exercise, choice.today.profile) ?? LAST_STAGE) < LAST_STAGE)
    return isFarTooEasy(exercise, choice) ? STILL_WORK : 0;
  if (isFirstPlateOfOnly(exercise, choice)) return 0;
  const isForEndurance = choice.today.profile.goal === 'endurance' && isWeighed(exercise);
  // Thirty swings, set after set, are what lasting longer is made of; twenty slow squats that are easy too aren't.
  if (isForEndurance && exercise.demands.includes('explosive')) return 0;
  const pace = slowReps(exercise, choice.today, choice.demand);
  const isStillQuick = pace === null || pace === 'begin';
  const isStillWork =
    isOneByOne(exercise) && isAllThereIs(exercise, choice) && !isLoadLeftOut(exercise, choice);
  // A stack has its next plate, which is tried after a few full sessions; what is lighter beside it never gets there.
  const hasNextPlate = isBigLift(exercise) && exercise.loadSemantics === 'machineStack';
  if ((isForEndurance && isStillQuick) || isStillWork || hasNextPlate) return STILL_WORK;
  // Who is always to leave many reps doesn't go slower instead.
  if (isAlwaysCareful(choice.demand)) return OUTGROWN + NOTHING_LEFT;
  return exercise.unilateral && !isOneByOne(exercise) && (pace === null || pace === 'spent')
    ? OUTGROWN + TWICE_FOR_NOTHING
    : OUTGROWN;
}

const LAST_STAGE = 3;

/** Whether the next plate of the only weight that a muscle has is still to be tried. */
function isFirstPlateOfOnly(exercise: ExerciseRecord, { today, demand }: Choice): boolean {
  const muscle = mainMuscle(exercise);
  const sessions = pastSessions(exercise, today, demand);
  return (
    exercise.loadSemantics === 'machineStack' &&
    sessions.every(({ kg }) => kg === sessions[0]?.kg) &&
    !today.lifts.some((each) => each !== exercise && isWeighed(each) && mainMuscle(each) === muscle)
  );
}

/** Whether the most was left that can be told. */
const isFarTooEasy = (exercise: ExerciseRecord, { today, demand }: Choice): boolean =>
  (pastSessions(exercise, today, demand)[0]?.rir ?? 0) >= RIR_OF_NO_WORK;

/**
 * Who has outgrown a curl with small dumbbells has no use for another one with the same, where a bar or a cable has more; nor has
 * who pressed them overhead for another way to hold them there.
 */
const isWithSameDumbbells = (exercise: ExerciseRecord, choice: Choice): boolean =>
  exercise.loadSemantics === 'perDumbbell' &&
  !doneIds(choice).has(exercise.id) &&
  hasLoad(
    exercise,
    choice,
    (each) => each.isOutgrown && (isBigLift(exercise) ? isSameLift : isSameLoad)(each.exercise, exercise),
  ) &&
  (isBigLift(exercise) || hasHeavier(exercise, choice));
const isSameLoad = (one: ExerciseRecord, other: ExerciseRecord): boolean =>
  one.loadSemantics === other.loadSemantics;

/** Calves that have raised the whole body one by one, set after set, do half as much together. */
const isOnBothAgain = ({ loadSemantics, pattern, unilateral }: ExerciseRecord, choice: Choice): boolean =>
  pattern === 'plantar_flexion' &&
  loadSemantics === 'bodyweightOnly' &&
  !unilateral &&
  choice.today.lifts.some(
    (each) =>
      each.pattern === pattern &&
      each.loadSemantics === loadSemantics &&
      isOneByOne(each) &&
      doneIds(choice).has(each.id) &&
      (pastSessions(each, choice.today, choice.demand)[0]?.fewestReps ?? 0) >= ENOUGH_ON_ONE,
  );
const ENOUGH_ON_ONE = 10;

/** Where all there is has become easy, one leg still does more with the dumbbell than without it. */
const isLoadLeftOut = (exercise: ExerciseRecord, choice: Choice): boolean =>
  !isWeighed(exercise) &&
  hasLoad(exercise, choice, (each) => each.isDone && isWeighed(each.exercise) && isOneByOne(each.exercise));

/**
 * A leg by itself carries the whole body; an arm has no more in it than beside the other one, nor has a leg that only kicks a
 * light stack back.
 */
const isOneByOne = ({ demands, loadSemantics, pattern, unilateral }: ExerciseRecord): boolean =>
  pattern === 'lunge' || (unilateral && demands.includes('legWork') && loadSemantics !== 'machineStack');

/** The lifts of the place that take a load, and what the user has made of each. */
type Loaded = {
  readonly exercise: ExerciseRecord;
  readonly isDone: boolean;
  /** Whether it goes often with the heaviest there is. */
  readonly isOutgrown: boolean;
  /** Of the last session; 0 where nobody knows it. */
  readonly kg: number;
};

const loadedLifts = onceEach((choice: Choice): readonly Loaded[] =>
  choice.today.lifts.filter(takesExternalLoad).map((exercise) => {
    const isDone = doneIds(choice).has(exercise.id);
    const [last] = isDone ? pastSessions(exercise, choice.today, choice.demand) : [];
    return { exercise, isDone, isOutgrown: isOutgrownHere(exercise, choice), kg: last?.kg ?? 0 };
  }),
);

const doneIds = ({ today }: Choice): ReadonlySet<string> => idsDone(today.request);

/** What is done against the clock tells nothing of how hard it is. */
const idsDone = onceEach(
  ({ events, now }: Choice['today']['request']): ReadonlySet<string> =>
    new Set(performedSets(events, now).flatMap((set) => (isRushed(set) ? [] : set.exerciseId))),
);

const isOutgrownHere = (exercise: ExerciseRecord, choice: Choice): boolean =>
  doneIds(choice).has(exercise.id) && isOutgrown(exercise, choice.today, choice.demand);

/** Whether the place has a load of some kind for the same movement. */
const hasLoad = (
  { pattern }: ExerciseRecord,
  choice: Choice,
  isMeant: (loaded: Loaded) => boolean,
): boolean => loadedLifts(choice).some((each) => each.exercise.pattern === pattern && isMeant(each));

/** Who presses a weight finds nothing in a wall, be it that no heavier one suits them, or that a push-up was too hard. */
const isWallForPress = (exercise: ExerciseRecord, choice: Choice): boolean =>
  leansOnWall(exercise) && hasLoad(exercise, choice, (each) => each.isDone && isWeighed(each.exercise));

/** Who has outgrown the heaviest dumbbells there are needs no squats without any, and legs like that laugh at a band. */
function isLeftBehind(exercise: ExerciseRecord, choice: Choice): boolean {
  const { loadSemantics, pattern, skillTier } = exercise;
  if (loadSemantics === 'band') {
    return hasLoad(
      exercise,
      choice,
      ({ isOutgrown, kg }) => isOutgrown && kg >= (AS_HEAVY_AS_BANDS_KG[pattern] ?? Infinity),
    );
  }
  // A squat with nothing in the hands stays the easier one, however often it has been done since.
  const isEasy =
    loadSemantics === 'bodyweightOnly' &&
    skillTier === 'beginner' &&
    (pattern === 'squat' || !doneIds(choice).has(exercise.id));
  // A push-up moves more than a pair of small dumbbells, and so does a hip on one leg; a squat moves the body with them and without.
  const ownKg =
    pattern === 'horizontal_push' || (exercise.unilateral && BEHIND.includes(pattern))
      ? bodyKgOf(choice.today.request) * (exercise.bodyweightFraction ?? 0)
      : Number.NEGATIVE_INFINITY;
  const tells = (other: ExerciseRecord) => !other.unilateral || isOneByOne(other);
  const heldKg = ({ exercise: { oneImplement }, kg }: Loaded) => (oneImplement ? 1 : 2) * kg;
  return (
    isEasy &&
    hasLoad(exercise, choice, (each) => each.isOutgrown && tells(each.exercise) && ownKg < heldKg(each))
  );
}
const BEHIND: readonly ExerciseRecord['pattern'][] = ['hinge', 'hip_extension'];

/** A hip that has carried the body and a dumbbell on one leg has had more than the body alone. */
const isHingeWithLess = (exercise: ExerciseRecord, choice: Choice): boolean =>
  exercise.pattern === 'hinge' &&
  isOneByOne(exercise) &&
  !isWeighed(exercise) &&
  hasLoad(
    exercise,
    choice,
    (each) =>
      each.isDone && isWeighed(each.exercise) && isOneByOne(each.exercise) && !isTooHeavy(each, choice),
  );

/** Of dumbbells that have become light; after those a squat has its harder form on one leg, a hinge hardly any. */
const AS_HEAVY_AS_BANDS_KG: Readonly<Partial<Record<ExerciseRecord['pattern'], number>>> = {
  squat: 15,
  hinge: 20,
};

/** Whether the movement is done without a weight, or with a band, where the place has weights for it. */
function isWithoutWeights(exercise: ExerciseRecord, choice: Choice): boolean {
  const { autoPlan, loadSemantics, pattern, skillTier, unilateral } = exercise;
  if (loadSemantics === 'band') return isBigLift(exercise) && hasHeavier(exercise, choice);
  // Harder and harder ways to row oneself up are for who has nothing to row.
  if (pattern === 'horizontal_pull' && autoPlan === false && skillTier !== 'beginner')
    return hasHeavier(exercise, choice);
  return (
    loadSemantics === 'bodyweightOnly' &&
    skillTier === 'beginner' &&
    (CARRYING_PATTERNS.includes(pattern) || ON_BOTH_LEGS.includes(pattern)) &&
    hasLoad(
      exercise,
      choice,
      (each) =>
        each.isDone &&
        isStillHeavy(each) &&
        !isTooHeavy(each, choice) &&
        (!unilateral || each.exercise.unilateral || CARRYING_PATTERNS.includes(pattern)),
    )
  );
}

/** Five long steps with the only dumbbells there are leave the legs those without. */
const isTooHeavy = ({ exercise }: Loaded, { today: { request } }: Choice): boolean =>
  tooHardIds(request).has(exercise.id);

/**
 * Hips and legs lift far more than the one dumbbell that has room on them or before the chest, and whoever has done so feels
 * nothing of it.
 */
function isOneDumbbellForStrong(exercise: ExerciseRecord, choice: Choice): boolean {
  const share = exercise.oneImplement ? MOST_BESIDE_ONE_DUMBBELL[exercise.pattern] : undefined;
  // Much on a leg press tells little of squats.
  const tells = ({ loadSemantics, unilateral }: ExerciseRecord) =>
    !unilateral && (exercise.pattern !== 'squat' || loadSemantics === 'barTotal');
  if (share === undefined || worksSoreArea(exercise, choice.today)) return false;
  const mostKg = share * loadAtHand(HEAVIEST_DUMBBELL_KG, exercise, choice.today, 'down');
  return (
    hasLoad(exercise, choice, (each) => tells(each.exercise) && each.kg > mostKg) ||
    (!choice.isCaredFor && isFarLessThanOwn(exercise, choice))
  );
}

/** Whether somebody has moved far more lately than the exercise can ask for, be it with what has left the plan since. */
function isFarLessThanOwn(exercise: ExerciseRecord, choice: Choice): boolean {
  const { today, demand } = choice;
  const sinceMs = Date.parse(today.now) - DAYS_AS_STRONG * MS_PER_DAY;
  return [...doneIds(choice)].some((id) => {
    const other = exerciseById(id);
    if (!other || other.pattern !== exercise.pattern) return false;
    const [last] = pastSessions(other, today, demand);
    const isLate = last !== undefined && last.atMs >= sinceMs;
    return isLate && askedBeside(exercise, other, last.kg, bodyKgOf(today.request)) === 'muchLess';
  });
}
const DAYS_AS_STRONG = 42;

/** Who has trained for a while pushes and pulls far more of themselves than the small pair of dumbbells that they have. */
const isLighterThanBody = (exercise: ExerciseRecord, { today, isBeginner, isCaredFor }: Choice): boolean =>
  !isBeginner &&
  !isCaredFor &&
  exercise.loadSemantics === 'perDumbbell' &&
  MOVED_BY_BODY.includes(exercise.pattern) &&
  hasListedLoads(exercise, today.equipment) &&
  2 * loadAtHand(HEAVIEST_DUMBBELL_KG, exercise, today, 'down') <
    SMALL_SHARE_OF_BODY * bodyKgOf(today.request);
const MOVED_BY_BODY: readonly ExerciseRecord['pattern'][] = ['horizontal_push', 'horizontal_pull'];
const SMALL_SHARE_OF_BODY = 0.2;

/** What both legs lift of whom the heaviest dumbbell of the place still asks something, in such dumbbells. */
const MOST_BESIDE_ONE_DUMBBELL: Readonly<Partial<Record<ExerciseRecord['pattern'], number>>> = {
  hip_extension: 1,
  squat: 1.5,
};
const HEAVIEST_DUMBBELL_KG = 40;

/** In which the legs carry the body and whatever is in the hands. */
const CARRYING_PATTERNS: readonly ExerciseRecord['pattern'][] = ['squat', 'lunge'];

/** In which one leg without a weight still does as much as two with one, though less than one with it. */
const ON_BOTH_LEGS: readonly ExerciseRecord['pattern'][] = ['plantar_flexion', 'hip_extension'];

const isStillHeavy = ({ exercise, isOutgrown }: Loaded): boolean => isWeighed(exercise) && !isOutgrown;

/** The same dumbbells are no heavier in another exercise. */
const hasHeavier = (exercise: ExerciseRecord, choice: Choice): boolean =>
  hasLoad(
    exercise,
    choice,
    (each) => each.exercise.loadSemantics !== exercise.loadSemantics && isStillHeavy(each),
  );

/** Whether neither the movement nor its muscle has anything heavier or harder. */
function isAllThereIs(exercise: ExerciseRecord, choice: Choice): boolean {
  const muscle = mainMuscle(exercise);
  // A leg curl does more for who balances through twenty reps on one leg.
  const hasForMuscle = loadedLifts(choice).some(
    (each) => mainMuscle(each.exercise) === muscle && isStillHeavy(each),
  );
  return !hasForMuscle && !hasHeavier(exercise, choice) && !hasNextStep(choice).has(exercise.id);
}

/** Whether it has been held as long as makes sense. */
const isHeldOut = ({ id }: ExerciseRecord, { today: { request } }: Choice): boolean => {
  if (!HOLD_EXERCISE_IDS.includes(id)) return false;
  const held = performedSets(request.events, request.now).findLast(({ exerciseId }) => exerciseId === id);
  return (held?.durationSeconds ?? 0) >= HOLD_CAP_SECONDS;
};

/** Who has outlasted a harder step gains nothing from those before it, and the less the farther back they are. */
function stepsBehind({ id, autoPlan }: ExerciseRecord, choice: Choice): number {
  const place = ladderStepOf(id);
  const withNext = hasNextStep(choice);
  const ahead = outlastedSteps(choice).map(({ ladder, index, step }) =>
    place && ladder.id === place.ladder.id && index > place.index
      ? index - place.index + Number(withNext.has(step.exerciseId))
      : 0,
  );
  return Math.max(autoPlan === false && withNext.has(id) ? 1 : 0, ...ahead);
}

const outlastedSteps = onceEach((choice: Choice) =>
  [...doneIds(choice)].flatMap((id) => {
    const [exercise, place] = [exerciseById(id), ladderStepOf(id)];
    if (!exercise || !place) return [];
    const [last] = pastSessions(exercise, choice.today, choice.demand);
    // What was left would have gone too.
    return last && last.fewestReps + (last.rir ?? 0) >= place.step.exit ? [place] : [];
  }),
);

/** What has gone so often that a harder form has come into the plan. */
const hasNextStep = onceEach(({ today: { lifts, request } }: Choice): ReadonlySet<string> => {
  const isNew = (formIds: readonly string[]) =>
    lifts.some(({ id, autoPlan }) => !autoPlan && formIds.includes(id));
  return new Set(
    otherForms(request).flatMap(({ exerciseId, isTooHard, formIds }) =>
      !isTooHard && isNew(formIds) ? [exerciseId] : [],
    ),
  );
});
