import { daysBetween } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  isBigLift,
  isHeadDown,
  loadedEquipmentId,
  mainMuscle,
  stageOfWorkedArea,
  turnsSoreArmsBack,
} from '@velmo/training-engine';
import { isWeighed } from '../lift-kinds';
import { pastSessions } from '../past-sessions';
import { bodyKgOf, mostKg } from '../too-heavy';
import { type Choice, isForYoungBacks, type Judges, NEVER } from './choice';

/** What age, a sore joint and a single arm ask for. */
export const BY_BODY: Judges = {
  /** Who begins late first gets used to training, then to hanging and holding themselves up; a wall only has to be leaned on. */
  onArms: ({ demands, pattern }, { today: { profile }, isOlder }) => {
    const isHeldUp = demands.includes('bodyOnArms') && !demands.includes('standing');
    const isOnArms = demands.includes('hanging') || isHeldUp || pattern === 'dip';
    if (!isOlder || !isOnArms) return 0;
    // Dips push the shoulders far back.
    return pattern === 'dip' && profile.experience !== 'advanced' ? NEVER : -2.5;
  },
  /** For their first weeks nobody needs to hold themselves up between two bars to train the belly, which a floor does as well. */
  trunkOnArms: (exercise, choice) => {
    const isHeldUp = exercise.demands.includes('bodyOnArms') || exercise.demands.includes('hanging');
    const isNew = choice.isBeginner && daysTrained(choice) < DAYS_ON_BOTH_LEGS;
    return isNew && exercise.pattern === 'hip_flexion' && isHeldUp ? -1 : 0;
  },
  forYoungBacks: (exercise, { isOlder }) => (isOlder && isForYoungBacks(exercise) ? -4 : 0),
  forTheYoung: (exercise, { today: { profile }, isOlder }) => {
    const isRisky =
      isHeadDown(exercise) ||
      (exercise.demands.includes('explosive') && (profile.experience !== 'advanced' || !isWeighed(exercise)));
    return isOlder && isRisky ? NEVER : 0;
  },
  /**
   * Who begins late, or with a lot to carry, falls sooner: for weeks they do on both legs what can be done so, be it slowly. Who
   * can't get up again from the floor always does.
   */
  onOneLeg: (exercise, choice) => {
    const { demands, pattern, unilateral } = exercise;
    // Who kicks back has both hands on something steady.
    const isOnOneLeg = demands.includes('onOneLeg') && pattern !== 'hip_extension';
    if (choice.today.profile.adaptiveLimits?.noFloor && isOnOneLeg) return NEVER;
    const isUnsteady = choice.isBeginner && (choice.isOlder || isHeavy(choice));
    if (!isUnsteady) return 0;
    const isNew = daysTrained(choice) < DAYS_ON_BOTH_LEGS;
    if (isOnOneLeg) return isNew ? -5 : -1.2;
    // Nobody falls from a bridge, which one leg holds once both do so with ease.
    const isFirst =
      isNew &&
      choice.today.profile.experience === 'beginner' &&
      pastSessions(exercise, choice.today, choice.demand).length === 0;
    return isFirst && pattern === 'hip_extension' && unilateral ? -2 : 0;
  },
  /** Who learns to stand steadily keeps a hand free for the chair, as long as the own weight is work for the calves. */
  handOnChair: ({ loadSemantics, pattern }, { today: { profile }, isBeginner, isOlder }) => {
    const isUnsteady = profile.goal === 'stability' || (isBeginner && isOlder);
    return isUnsteady && pattern === 'plantar_flexion' && loadSemantics === 'perDumbbell' ? -2 : 0;
  },
  /** Knees that carry a lot bend less deep in a split squat than in long steps. */
  longSteps: ({ demands, pattern }, choice) =>
    choice.isBeginner && pattern === 'lunge' && demands.includes('deepKneeBend') && isHeavy(choice) ? -3 : 0,
  /**
   * As long as a hip, a knee or an ankle has to calm down, it is sooner loaded sitting than standing. Where nothing loads it
   * sitting, strong legs still need more than a squat with a hand on the wall.
   */
  standingInCare: (exercise, { today: { lifts, profile } }) => {
    const isLoaded = isStandingOnLegs(exercise) && exercise.loadSemantics !== 'bodyweightOnly';
    if (!isLoaded || stageOfWorkedArea(exercise, profile) !== 1) return 0;
    const isForStrong = profile.experience !== 'beginner' && isWeighed(exercise);
    const hasSeat = lifts.some(
      (each) => isWeighed(each) && !isStandingOnLegs(each) && mainMuscle(each) === mainMuscle(exercise),
    );
    return isForStrong && !hasSeat ? 0 : -1.5;
  },
  /** Nor are arms that aren't strong yet turned back under a bar, where a machine or a bar with handles is as heavy. */
  barInCare: (exercise, { today: { lifts, profile } }) => {
    const isAsHeavy = (each: ExerciseRecord) =>
      each.pattern === 'squat' && HEAVY.includes(each.loadSemantics) && !turnsSoreArmsBack(each, profile);
    return turnsSoreArmsBack(exercise, profile) && lifts.some(isAsHeavy) ? -3 : 0;
  },
  /** A shoulder that has to calm down is pressed from lying flat, before the arms go higher. */
  inclineInCare: (exercise, { today: { profile } }) =>
    exercise.angle === 'incline' && stageOfWorkedArea(exercise, profile) === 1 ? NEVER : 0,
  /** Hips and spine get stronger under a weight that the feet carry, for which a few weeks on machines make ready. */
  onFeetForBones: (exercise, choice) => {
    const isLoaded = isStandingOnLegs(exercise) && isBigLift(exercise) && isWeighed(exercise);
    if (!isLoaded || choice.today.profile.adaptiveLimits?.osteoporosis !== true) return 0;
    return daysTrained(choice) >= DAYS_ON_MACHINES ? 1 : 0;
  },
  /** A pair of dumbbells to press lying comes up on the knees, and down on them again. */
  liftedByLegs: (exercise, { today: { lifts, profile } }) => {
    const { leg, seatedOnly } = profile.adaptiveLimits ?? {};
    const hasOther = () =>
      lifts.some((each) => each.pattern === exercise.pattern && isWeighed(each) && !isPairToPress(each));
    return isPairToPress(exercise) && (seatedOnly || leg !== undefined) && hasOther() ? NEVER : 0;
  },
  /**
   * Without a rack a bar comes from the floor onto the chest, and nobody takes it off when the last rep doesn't go. Who has
   * pressed one there has a bench that holds it.
   */
  underBar: (exercise, { today: { equipment, request } }) => {
    const { id, loadSemantics, pattern } = exercise;
    const isUnderBar =
      loadSemantics === 'barTotal' &&
      pattern === 'horizontal_push' &&
      loadedEquipmentId(exercise, equipment) === 'barbell';
    const isHeld = HOLDS_BAR.some((itemId) => equipment.availability[itemId] === 'present');
    return isUnderBar && !isHeld && mostKg(id, request) === null ? -2 : 0;
  },
};

const HEAVY: readonly ExerciseRecord['loadSemantics'][] = ['barTotal', 'machineStack', 'plateLoadedPerSide'];

const HOLDS_BAR: readonly string[] = ['rack', 'competition_bench', 'monolift'];

const HEAVY_KG = 100;
const isHeavy = ({ today: { request } }: Choice): boolean => bodyKgOf(request) >= HEAVY_KG;

const DAYS_ON_MACHINES = 14;
const DAYS_ON_BOTH_LEGS = 28;
const daysTrained = ({ today: { log, now } }: Choice): number =>
  log[0] ? daysBetween(log[0].occurredAtUtc, now) : 0;

const isPairToPress = ({ loadSemantics, pattern, unilateral }: ExerciseRecord): boolean =>
  loadSemantics === 'perDumbbell' && pattern === 'horizontal_push' && !unilateral;

const isStandingOnLegs = ({ demands }: ExerciseRecord): boolean =>
  demands.includes('standing') && demands.includes('legWork');
