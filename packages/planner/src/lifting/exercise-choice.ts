import { MS_PER_DAY, type MuscleId, type SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  activeStartingLifts,
  emptyBarKg,
  etiquettePenalty,
  exercisePopularity,
  HOLD_CAP_SECONDS,
  HOLD_EXERCISE_IDS,
  isBigLift,
  isHeadDown,
  latestSetEvents,
  mainMuscle,
  olderAdult,
  performedSets,
  plannedLoadStepKg,
  stageOfWorkedArea,
  stationOf,
  takesExternalLoad,
  volumeTier,
  worksSoreArea,
} from '@velmo/training-engine';
import { styleOf, type Today } from '../today';
import { cycleOn, type Demand } from './demand';
import { isWeighed } from './lift-kinds';

import { isOutgrown } from './outgrown';
import { pastSessions } from './past-sessions';
import { asHeavyAs, HOPELESS_REPS, isReadyForPike, otherForms, tooHardIds } from './reps-lately';
import { isVeryShortSession } from './short-sessions';
import { bodyKgOf, mostBenchedKg, mostKg, mostPressedKg, tooHeavyIds, unprovenIds } from './too-heavy';

/** How well an exercise suits a muscle today; the highest is taken. */
export type Suitability = (exercise: ExerciseRecord, planned: readonly ExerciseRecord[]) => number;

const POINTS = {
  favourite: 3,
  bigLift: 1,
  staple: 0.15,
  /** The first press is a flat one. */
  flat: 0.25,
  /** Who begins late first gets used to training, then to hanging and holding themselves up. */
  onArmsForOlder: -2.5,
  /** For who trains with the own body by choice. */
  ownWeightStyle: 1,
  /**
   * One leg at a time teaches more about balance than two, and free weights more than machines. Older people practise it
   * without any in their hands.
   */
  steady: 1.6,
  /** Own weight alone is little work for who has trained for long, where there is something heavier. */
  tooEasy: -0.4,
  /** Who begins learns a movement sooner on a machine or with dumbbells. */
  barForBeginners: -0.4,
  /** Nor does anybody's first curl need a whole bar. */
  barForFirstCurls: -2,
  /** Nothing takes as much weight as a bar. */
  barForStrength: 0.2,
  favoured: 0.1,
  /** What the user progresses on stays in the plan. */
  familiar: 0.7,
  /** A big lift with a load comes again within days, rather than a new one that starts from nothing. */
  ownBigLift: 1.2,
  /** Yesterday's exercise again; it fades over the days. */
  doneLately: -1.2,
  /** Who trains on two days in a row has another lift on the second one, where the place has any. */
  doneYesterday: -4,
  /** The user asked for another plan than one with it. */
  seen: -1,
  /** Whoever asks for another plan again and again gets another one each time. */
  another: 1.2,
  bias: 0.3,
  /** Who asks for one side at a time gets it in about every second exercise. */
  oneSided: 0.9,
  /** One side after the other takes twice the time, which the shortest sessions haven't got. */
  twiceTheTime: -1.5,
  variety: 0.3,
  /** In a full gym small exercises aren't worth standing in line for. */
  queue: 1.2,
  /** Small exercises of the last block of training make room for others. */
  lastBlock: -0.8,
  /** Crunches, leg raises, a foot up on a bench and whatever is done in a hurry aren't for older people. */
  youngBacks: -4,
  /** Who begins late first does on both legs what can be done so. */
  onOneLegForOlder: -1.2,
  /** As long as a hip, a knee or an ankle has to calm down, it is sooner loaded sitting than standing. */
  standingInCare: -1.5,
  /** Who has one arm to use needs it for the weight. */
  leansOnHand: -1.5,
  /** Two lifts that ask everything of the back, on a day for size. */
  secondHeavyBack: -3,
  /** Five push-ups to the last one teach nobody the sixth. */
  tooHard: -2.5,
  /** Twenty easy ones and nothing heavier to take: something harder does more. */
  outgrown: -3.5,
  /** Where one leg has become easy too, two are easier still, though they take half the time. */
  stepBack: -2,
  sameTrunk: -1.2,
  soreFromLowering: -3,
  /** Bands are for where no weight trains the movement. */
  bandForWeights: -1.5,
  /** Who lunges with dumbbells gains nothing from lunges without any. */
  withoutWeights: -1.5,
  /** Nobody has to find out on the bar whether they can lift themselves, where something else pulls. */
  unproven: -2,
  /** Where everything has become easy, one leg that carries all is worth more than two. */
  outgrownOnOneSide: -1,
} as const;

/** After so many days an exercise comes again as if it were due. */
const DAYS_BETWEEN = 7;
const FAMILIAR_DAYS = 42;
const DAYS_TO_REST = 1.3;
/** There are so many ways to train the trunk that nobody needs the same one on each day. */
const DAYS_OF_SAME_TRUNK = 3.5;
/** Whoever lowers their whole body by the hamstrings feels it for days. */
const DAYS_OF_SORE_HAMSTRINGS = 3.5;
const TRUNK_PATTERNS: readonly ExerciseRecord['pattern'][] = [
  'anti_extension',
  'anti_rotation',
  'trunk_flexion',
  'trunk_rotation',
  'trunk_extension',
  'trunk_lateral_flexion',
  'hip_flexion',
];

export function suitabilityFor(today: Today, demand: Demand): Suitability {
  const parts = [
    levelPoints(today),
    wishPoints(today, demand),
    rotationPoints(today, demand),
    tooHardPoints(today, demand),
    outgrownPoints(today, demand),
  ];
  const stationPenalty = stationPenaltyAt(today);
  return (exercise, planned) =>
    parts.reduce(
      (total, points) => total + points(exercise),
      besideOthers(exercise, planned, today) - stationPenalty(exercise, planned),
    );
}

const isDeadlift = ({ progressionFamily }: ExerciseRecord): boolean => progressionFamily === 'deadlift';
const isBarSquat = ({ loadSemantics, pattern }: ExerciseRecord): boolean =>
  pattern === 'squat' && loadSemantics === 'barTotal';

const isForTrunk = ({ pattern }: ExerciseRecord): boolean => TRUNK_PATTERNS.includes(pattern);

/**
 * Who squats with a bar for size has more of a hinge that leaves the floor alone, and an older trunk that was held steady
 * needs no crunches after it.
 */
function besideOthers(
  exercise: ExerciseRecord,
  planned: readonly ExerciseRecord[],
  { profile, now }: Today,
): number {
  const isCrunch = isForTrunk(exercise) && isForYoungBacks(exercise);
  if (isCrunch && olderAdult(profile, now) && planned.some(isForTrunk)) return Number.NEGATIVE_INFINITY;
  return profile.goal !== 'strength' && isDeadlift(exercise) && planned.some(isBarSquat)
    ? POINTS.secondHeavyBack
    : 0;
}

type Points = (exercise: ExerciseRecord) => number;

/** What most coaches would take for somebody who has come as far as the user. */
function levelPoints(today: Today): Points {
  const { profile, now, request } = today;
  const unproven = unprovenIds(request);
  const tooHeavy = tooHeavyIds(request);
  const isTooMuch = (id: string) =>
    tooHeavy.has(id) ||
    (olderAdult(profile, now) && unproven.has(id)) ||
    (id === 'pike_pushup' && !isReadyForPike(request));
  // Who has a weight to press finds out with that.
  const hasPress = today.lifts.some((each) => each.pattern === 'vertical_push' && isWeighed(each));
  const isUnproven = (id: string) =>
    unproven.has(id) || (id === 'pike_pushup' && hasPress && profile.experience !== 'advanced');
  const isBeginner = volumeTier(profile, now) === 'beginner';
  /** Nobody who looks after a part of the body is too good for its gentle exercises. */
  const isCaredFor = activeCareMode(profile) !== null;
  const isOlder = olderAdult(profile, now);
  const hasOneArm = profile.adaptiveLimits?.arm !== undefined;
  const forStrength = profile.goal === 'strength' ? POINTS.barForStrength : 0;
  const barPoints = isBeginner ? POINTS.barForBeginners : forStrength;
  const isForTheYoung = (exercise: ExerciseRecord) =>
    isHeadDown(exercise) ||
    (exercise.demands.includes('explosive') && (profile.experience !== 'advanced' || !isWeighed(exercise)));
  // Nobody curls much more than a third of what they press on a bench.
  const benchKg = mostBenchedKg(request) ?? Number.POSITIVE_INFINITY;
  const pressedKg = mostPressedKg(request);
  const isBarTooHeavy = (exercise: ExerciseRecord) => {
    const barKg = emptyBarKg(exercise, today.equipment);
    if (!isBigLift(exercise)) {
      return ARMS.includes(mainMuscle(exercise)) && barKg > SHARE_OF_BENCH_FOR_ARMS * benchKg;
    }
    const share = SHARE_OF_PRESS[exercise.pattern];
    const isNew = mostKg(exercise.id, request) === null;
    return isNew && share !== undefined && pressedKg !== null && barKg > share * pressedKg;
  };
  const isStandingInCare = (exercise: ExerciseRecord) =>
    exercise.demands.includes('standing') &&
    exercise.demands.includes('legWork') &&
    exercise.loadSemantics !== 'bodyweightOnly' &&
    stageOfWorkedArea(exercise, profile) === 1;
  // Dips push the shoulders far back.
  const armPoints = ({ pattern }: ExerciseRecord) =>
    pattern === 'dip' && profile.experience !== 'advanced' ? Number.NEGATIVE_INFINITY : POINTS.onArmsForOlder;
  return (exercise) => {
    const { angle, demands, loadSemantics, skillTier, staple, evidencePick } = exercise;
    const isOnArms =
      demands.includes('hanging') || demands.includes('bodyOnArms') || exercise.pattern === 'dip';
    const isTooEasy =
      !isBeginner && !isCaredFor && loadSemantics === 'bodyweightOnly' && skillTier === 'beginner';
    return (
      exercisePopularity(exercise, profile.goal, profile.experience) +
      (staple ? POINTS.staple : 0) +
      (angle === 'flat' ? POINTS.flat : 0) +
      (isTooEasy ? POINTS.tooEasy : 0) +
      (isOlder && isOnArms ? armPoints(exercise) : 0) +
      (isTooMuch(exercise.id) || isBarTooHeavy(exercise) ? Number.NEGATIVE_INFINITY : 0) +
      (isUnproven(exercise.id) ? POINTS.unproven : 0) +
      (isOlder && isForYoungBacks(exercise) ? POINTS.youngBacks : 0) +
      (isOlder && isBeginner && demands.includes('onOneLeg') ? POINTS.onOneLegForOlder : 0) +
      (isOlder && isForTheYoung(exercise) ? Number.NEGATIVE_INFINITY : 0) +
      (isCaredFor && isStandingInCare(exercise) ? POINTS.standingInCare : 0) +
      (hasOneArm && LEANS_ON_HAND.includes(exercise.id) ? POINTS.leansOnHand : 0) +
      (loadSemantics === 'barTotal' ? barPoints : 0) +
      (isBeginner && loadSemantics === 'barTotal' && !isBigLift(exercise) ? POINTS.barForFirstCurls : 0) +
      (evidencePick === 'favoured' ? POINTS.favoured : evidencePick ? -POINTS.favoured : 0)
    );
  };
}

/** Rows in which the free hand holds the body up. */
const LEANS_ON_HAND: readonly string[] = ['single_db_row', 'dataset_0292', 'dataset_0541'];

/** Of what goes once on a bench, what goes for a set of presses lying and overhead. */
const SHARE_OF_PRESS: Readonly<Partial<Record<ExerciseRecord['pattern'], number>>> = {
  horizontal_push: 0.8,
  vertical_push: 0.5,
};

const ARMS: readonly (MuscleId | undefined)[] = ['biceps', 'triceps', 'forearms'];
const SHARE_OF_BENCH_FOR_ARMS = 0.35;

const isForYoungBacks = ({ demands, pattern, skillTier }: ExerciseRecord): boolean =>
  pattern === 'hip_flexion' ||
  (pattern === 'lunge' && skillTier !== 'beginner') ||
  demands.includes('roundedSpine') ||
  demands.includes('twistedSpine') ||
  demands.includes('explosive');

/** What the user likes, and what they asked for today. */
function wishPoints(today: Today, { formula }: Demand): Points {
  const { profile, request, equipment, isFirst } = today;
  const favourites = new Set([...profile.favoriteExerciseIds, ...(profile.lockedExerciseIds ?? [])]);
  const isStyleOfOwnWeight = styleOf(today) === 'calisthenics';
  const isForBalance = profile.goal === 'stability' && !olderAdult(profile, today.now);
  const { variant = '' } = request.options;
  // Without any weights one leg at a time is all that gets heavier.
  const isVeryShort = isVeryShortSession(profile.durationMinutes) && today.lifts.some(isWeighed);
  /** A sore ankle is spared one leg at a time. */
  const isWishedOneSided = (exercise: ExerciseRecord) =>
    profile.preferUnilateral && exercise.unilateral && !worksSoreArea(exercise, profile);
  const isAnother = isFirst && variant.includes('"generation"');
  return (exercise) => {
    const isFree = stationOf(exercise, equipment).station === 'free';
    const isOwnWeight = exercise.modality === 'calisthenics';
    return (
      (favourites.has(exercise.id) ? POINTS.favourite : 0) +
      (isFirst && request.seenExerciseIds.has(exercise.id) ? POINTS.seen : 0) +
      (isAnother ? POINTS.another * chance(`${variant} ${exercise.id}`) : 0) +
      (isForBalance && isFree && (exercise.unilateral || exercise.modality === 'stability')
        ? POINTS.steady
        : 0) +
      (isStyleOfOwnWeight && isOwnWeight ? POINTS.ownWeightStyle : 0) +
      (isWishedOneSided(exercise) ? POINTS.oneSided : 0) +
      (isVeryShort && exercise.unilateral ? POINTS.twiceTheTime : 0) +
      (isBigLift(exercise) ? POINTS.bigLift * formula.compoundBias : 0) +
      POINTS.bias * formula.freeWeightBias * (isFree ? 1 : -1) +
      POINTS.bias * formula.bodyweightBias * (isOwnWeight ? 1 : -1)
    );
  };
}

/** Big lifts stay for months, and take turns within a week; small exercises change with each block of training. */
function rotationPoints(today: Today, { formula }: Demand): Points {
  const daysSince = daysSinceDone(today.log, today);
  const daysSinceLogged = daysSinceDone(today.request.events, today);
  const { profile, request, now } = today;
  const told = activeStartingLifts(profile, request.events, now).map(({ exerciseId }) => exerciseId);
  /** What leads up to a movement that somebody has tried in vain is as much their own as that movement. */
  const leadingUp = otherForms(request).flatMap(({ isTooHard, exerciseId, formIds }) =>
    isTooHard && daysSinceLogged.has(exerciseId) ? formIds : [],
  );
  const block = cycleOn(today.date, formula.mesocycleWeeks);
  /** What somebody wants to bring up grows by one lift, not by a new one each month. */
  const isWanted = (exercise: ExerciseRecord) => {
    const muscle = mainMuscle(exercise);
    return muscle !== undefined && (profile.musclePriority[muscle] ?? 1) > 1;
  };
  return (exercise) => {
    const days = daysSince.get(exercise.id) ?? Number.POSITIVE_INFINITY;
    const justDone = POINTS.doneLately * Math.max(0, 1 - days / DAYS_BETWEEN);
    const isKnown = days <= FAMILIAR_DAYS;
    if (isBigLift(exercise) || isWanted(exercise)) {
      // What the days before it have planned counts too: by then it will have a load.
      const isOwn = isKnown || [...told, ...leadingUp].includes(exercise.id);
      const yesterday = days < DAYS_TO_REST ? POINTS.doneYesterday : 0;
      return justDone + yesterday + (isOwn ? POINTS.ownBigLift : 0);
    }
    // Nobody holds the same plank on two days in a row.
    if (days < DAYS_TO_REST) return Number.NEGATIVE_INFINITY;
    const isOfLastBlock = isKnown && days > block.days;
    const isSameTrunk = days < DAYS_OF_SAME_TRUNK && TRUNK_PATTERNS.includes(exercise.pattern);
    const isSore = days < DAYS_OF_SORE_HAMSTRINGS && exercise.id === 'nordic_negative';
    return (
      justDone +
      (isSameTrunk ? POINTS.sameTrunk : 0) +
      (isSore ? POINTS.soreFromLowering : 0) +
      (isOfLastBlock ? POINTS.lastBlock * formula.variety : isKnown ? POINTS.familiar : 0) +
      POINTS.variety * formula.variety * chance(`${today.profile.id} ${block.cycle} ${exercise.id}`)
    );
  };
}

/**
 * Neither the own weight nor the smallest dumbbells or plates can be made lighter: what is too hard gives way to something
 * easier.
 */
function tooHardPoints(today: Today, demand: Demand): Points {
  const tooHard = tooHardIds(today.request);
  // With the bar set higher, or the knees bent, everybody can row themselves up.
  const isOnlyRow = (id: string) =>
    id === 'inverted_row' &&
    !today.lifts.some((each) => each.pattern === 'horizontal_pull' && !tooHard.has(each.id));
  return (exercise) => {
    const { id, loadSemantics, pattern } = exercise;
    if (!tooHard.has(id)) return 0;
    if (isOnlyRow(id)) {
      // Four rows with the lightest bar do more than a single one against the own weight.
      const hasOther = today.lifts.some((each) => each.pattern === pattern && isWeighed(each));
      const { firstReps = 0 } = pastSessions(exercise, today, demand)[0] ?? {};
      return hasOther && firstReps < HOPELESS_REPS ? 2 * POINTS.tooHard : 0;
    }
    // What nobody has tried yet is too hard by what was.
    const [{ firstReps, kg } = { firstReps: 0, kg: 0 }] = [id, ...asHeavyAs(id)]
      .flatMap((other) => (tooHard.has(other) ? (exerciseById(other) ?? []) : []))
      .flatMap((other) => pastSessions(other, today, demand).slice(0, 1));
    const isLightest =
      HARDLY_LIGHTER.includes(loadSemantics) ||
      kg <= Math.max(plannedLoadStepKg(exercise, today.equipment), emptyBarKg(exercise, today.equipment));
    // A single rep trains nobody, and there is something easier for every movement.
    const isHopeless = loadSemantics === 'bodyweightOnly' || (isLightest && firstReps < HOPELESS_REPS);
    // Five raises with the only dumbbells that there are strain a shoulder, week after week.
    const [lightestKg] = today.equipment.availableLoadsKg?.[DUMBBELLS] ?? [];
    const isOnlyWeight = loadSemantics === 'perDumbbell' && lightestKg !== undefined && kg <= lightestKg;
    if (isHopeless || (isOnlyWeight && !isBigLift(exercise))) return Number.NEGATIVE_INFINITY;
    return loadSemantics === 'perDumbbell' || (loadSemantics === 'barTotal' && isLightest)
      ? POINTS.tooHard
      : 0;
  };
}

const DUMBBELLS = 'dumbbells';
const HARDLY_LIGHTER: readonly ExerciseRecord['loadSemantics'][] = ['perDumbbell', 'addedToBodyweight'];

function outgrownPoints(today: Today, demand: Demand): Points {
  const done = new Set(
    performedSets(today.request.events, today.request.now).map(({ exerciseId }) => exerciseId),
  );
  const outgrown = today.lifts.filter(
    (exercise) => done.has(exercise.id) && isOutgrown(exercise, today, demand),
  );
  const loaded = outgrown.filter(takesExternalLoad);
  const bodyKg = bodyKgOf(today.request);
  const hasTimeForSides = !isVeryShortSession(today.profile.durationMinutes);
  const isLighter = (own: ExerciseRecord, than: ExerciseRecord) =>
    own.pattern === than.pattern &&
    // A push-up moves more than a pair of small dumbbells; a squat moves the body with them and without.
    (own.pattern !== 'horizontal_push' ||
      bodyKg * (own.bodyweightFraction ?? 0) < 2 * (pastSessions(than, today, demand)[0]?.kg ?? 0));
  // Who has outgrown the heaviest dumbbells there are needs no squats without any.
  const isEasier = (exercise: ExerciseRecord) =>
    exercise.loadSemantics === 'bodyweightOnly' &&
    exercise.skillTier === 'beginner' &&
    !done.has(exercise.id) &&
    loaded.some((each) => isLighter(exercise, each));
  const loadedPatterns = new Set(
    today.lifts
      .filter((exercise) => done.has(exercise.id) && isWeighed(exercise) && !outgrown.includes(exercise))
      .map(({ pattern }) => pattern),
  );
  const isWithoutWeights = ({ loadSemantics, pattern, skillTier, unilateral }: ExerciseRecord) =>
    loadSemantics === 'bodyweightOnly' &&
    skillTier === 'beginner' &&
    (CARRYING_PATTERNS.includes(pattern) || (pattern === 'plantar_flexion' && !unilateral)) &&
    loadedPatterns.has(pattern);
  /** Legs that have outgrown such a load laugh at a band. */
  const isBandTooEasy = ({ loadSemantics, pattern }: ExerciseRecord) =>
    loadSemantics === 'band' &&
    LEG_PATTERNS.includes(pattern) &&
    loaded.some(
      (each) =>
        each.pattern === pattern && (pastSessions(each, today, demand)[0]?.kg ?? 0) >= STRONGEST_BAND_KG,
    );
  /** The same dumbbells are no heavier in another exercise. */
  const hasHeavier = ({ loadSemantics, pattern }: ExerciseRecord) =>
    today.lifts.some(
      (each) =>
        each.pattern === pattern &&
        each.loadSemantics !== loadSemantics &&
        isWeighed(each) &&
        !outgrown.includes(each),
    );
  /** A leg curl does more for who balances through twenty reps on one leg. */
  const hasWeightsForMuscle = (exercise: ExerciseRecord) =>
    today.lifts.some(
      (each) => mainMuscle(each) === mainMuscle(exercise) && isWeighed(each) && !outgrown.includes(each),
    );
  const isHeldOut = ({ id }: ExerciseRecord) => {
    const held = performedSets(today.request.events, today.request.now).findLast(
      ({ exerciseId }) => exerciseId === id,
    );
    return HOLD_EXERCISE_IDS.includes(id) && (held?.durationSeconds ?? 0) >= HOLD_CAP_SECONDS;
  };
  const heldOut = new Set(today.lifts.filter(isHeldOut));
  const ownSteps = [...done].flatMap((id) => {
    const [exercise, place] = [exerciseById(id), ladderStepOf(id)];
    if (!exercise || !place) return [];
    const [last] = pastSessions(exercise, today, demand);
    // What was left would have gone too.
    return last && last.fewestReps + (last.rir ?? 0) >= place.step.exit ? [place] : [];
  });
  /** The harder forms that have come into the plan since the one before them went so often. */
  const nextSteps = otherForms(today.request).flatMap(({ exerciseId, isTooHard, formIds }) => {
    const next = isTooHard
      ? undefined
      : today.lifts.find(({ id, autoPlan }) => !autoPlan && formIds.includes(id));
    return next ? [exerciseId] : [];
  });
  /** Who has outlasted a harder step gains nothing from those before it, and the less the farther back they are. */
  const stepsBehind = ({ id, autoPlan }: ExerciseRecord): number => {
    const place = ladderStepOf(id);
    const ahead = ownSteps.map(({ ladder, index }) =>
      ladder.id === place?.ladder.id ? index - place.index : 0,
    );
    return Math.max(autoPlan === false && nextSteps.includes(id) ? 1 : 0, ...ahead);
  };
  return (exercise) => {
    const behind = stepsBehind(exercise);
    if (behind > 0) return POINTS.outgrown + (behind - 1) * POINTS.stepBack;
    if (isEasier(exercise) || heldOut.has(exercise) || isBandTooEasy(exercise)) return POINTS.outgrown;
    if (exercise.loadSemantics === 'band' && isBigLift(exercise) && hasHeavier(exercise)) {
      return POINTS.bandForWeights;
    }
    if (isWithoutWeights(exercise)) return POINTS.withoutWeights;
    // What has become easy is just right for a sore joint.
    if (!outgrown.includes(exercise) || worksSoreArea(exercise, today.profile)) return 0;
    const isAllThereIs =
      !hasHeavier(exercise) && !hasWeightsForMuscle(exercise) && !nextSteps.includes(exercise.id);
    return isOneByOne(exercise) && hasTimeForSides && isAllThereIs
      ? POINTS.outgrownOnOneSide
      : POINTS.outgrown;
  };
}

/** In which the legs carry the body and whatever is in the hands. */
const CARRYING_PATTERNS: readonly ExerciseRecord['pattern'][] = ['squat', 'lunge'];

const LEG_PATTERNS: readonly ExerciseRecord['pattern'][] = ['squat', 'hinge'];
const STRONGEST_BAND_KG = 20;

const isOneByOne = ({ pattern, unilateral }: ExerciseRecord): boolean => unilateral || pattern === 'lunge';

/** What an exercise keeps from others in the gym; infinite when it asks too much of them. */
function stationPenaltyAt({ equipment, request, isFirst }: Today) {
  const crowded = isFirst && request.options.crowdedGym === true;
  return (exercise: ExerciseRecord, planned: readonly ExerciseRecord[]): number => {
    const use = stationOf(exercise, equipment);
    const others = planned.map((each) => stationOf(each, equipment));
    const isSecondCable = use.cableStacks > 0 && others.some(({ cableStacks }) => cableStacks > 0);
    if (crowded && isSecondCable) return Number.POSITIVE_INFINITY;
    const waits = crowded && use.station !== 'free' && !isBigLift(exercise);
    const penalty = etiquettePenalty({ use, planned: others, crowded, dualCableLastSession: false });
    return (penalty ?? Number.POSITIVE_INFINITY) + (waits ? POINTS.queue : 0);
  };
}

/** Days since each exercise was last done. What stood in for one whose kit was taken counts as that one. */
function daysSinceDone(log: readonly SetEvent[], { now, request }: Today): ReadonlyMap<string, number> {
  const nowMs = Date.parse(now);
  return new Map(
    latestSetEvents(log, now).map(({ exerciseId, sessionId, occurredAtUtc }) => [
      request.workouts.get(sessionId)?.standIns?.[exerciseId] ?? exerciseId,
      (nowMs - Date.parse(occurredAtUtc)) / MS_PER_DAY,
    ]),
  );
}

/** From 0 to 1, and for one text always the same. */
function chance(text: string): number {
  let hash = 2_166_136_261;
  for (let index = 0; index < text.length; index++) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16_777_619);
  }
  return (hash >>> 0) / 2 ** 32;
}
