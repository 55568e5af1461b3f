import type { MuscleId } from '@velmo/contracts';
import { directMuscles, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  type BlockAlternative,
  isBigLift,
  isRushed,
  type PlanBlock,
  stageOfWorkedArea,
  worksSoreArea,
} from '@velmo/training-engine';
import { alternativesFor } from '../lifting/alternatives';
import { type Demand, demandOf } from '../lifting/demand';
import { type Suitability, suitabilityFor } from '../lifting/exercise-choice';
import { fillSession } from '../lifting/fill-session';
import { isWeighed } from '../lifting/lift-kinds';
import { loadedBlock, withWarmupSets } from '../lifting/loaded-block';
import type { MuscleNeed } from '../lifting/muscle-need';
import { muscleNeeds } from '../lifting/muscle-needs';
import { isOutgrown } from '../lifting/outgrown';
import { isForFewer, MOST_SETS_OF_FEW } from '../lifting/person-limits';
import { isFor, PULL, PUSH } from '../lifting/pillars';
import { type PlannedLift, secondsOfPicks } from '../lifting/planned-lift';
import { roomUnderCeiling } from '../lifting/room-in-week';
import { musclesOfDay, wholeBodyDay } from '../lifting/slot-of-the-day';
import { inTrainingOrder } from '../lifting/training-order';
import { isTrial } from '../lifting/trial';
import type { Today } from '../today';
import type { Athlete } from './athlete';
import { exercisesOfLastDays } from './movements';
import { withSets } from './wod-load';

/** Less isn't worth loading a bar for. */
const SHORTEST_SECONDS = 480;
const SECONDS_PER_LIFT = 720;
/** The workout of the day wants its share of the legs and lungs. */
const MOST_LIFTS = 4;
const FEWEST_LIFTS = 2;
/** Who trains on so many days leaves the next one something big to lift. */
const MOST_MAIN_ON_MOST_DAYS = 3;
const DAYS_OF_HARD_WEEK = 4;
const MOST_SHARE = 0.6;
/** Of a lift with a bar, and of any other. */
const MOST_SETS = { bar: 5, other: 4 };
const REPS: [number, number] = [5, 8];
/** A back that pulled heavy the last time doesn't do so today; better still each movement has its turn in the week. */
const DAYS_OF_REST = [4, 2];
const FEWEST_DAYS_OF_REST = 1;
const DAYS_OF_REST_OF_SMALL = 3;

/** A few lifts for what the workout of the day leaves out, done first while one is fresh. */
export function strengthPiece(
  today: Today,
  athlete: Athlete,
  taken: readonly ExerciseRecord[],
  secondsLeft: number,
): { readonly blocks: PlanBlock[]; readonly alternatives: BlockAlternative[][] } {
  const seconds = Math.min(secondsLeft, today.profile.durationMinutes * 60 * MOST_SHARE);
  const [wholeBody] = wholeBodyDay(today);
  if (!wholeBody || seconds < SHORTEST_SECONDS) return NO_PIECE;
  const { level } = athlete;
  const demand = demandOf(today);
  const suits = suitabilityFor(today, demand);
  const suitability: Suitability = (exercise, planned) =>
    suits(exercise, planned) + (isForGymnast(exercise, athlete) ? FOR_GYMNAST : 0);
  const tired = taken.flatMap(directMuscles);
  const all = musclesOfDay(wholeBody.slot, today);
  const isSquat = (exercise: ExerciseRecord) => exercise.pattern === 'squat' && isWeighed(exercise);
  // Twenty squats with all the weight there is, be it the own one, are no strength work any more; one leg after the other still is.
  const weighedSquats = today.lifts.filter(isSquat);
  const allSquats = today.lifts.filter(({ pattern, unilateral }) => pattern === 'squat' && !unilateral);
  const heaviestSquats = weighedSquats.length > 0 ? weighedSquats : allSquats;
  const hasOutgrownSquats =
    heaviestSquats.length > 0 && heaviestSquats.every((each) => isOutgrown(each, today, demand));
  const free = today.lifts.filter(
    (exercise) =>
      !taken.includes(exercise) &&
      !isTooEarly(exercise, today) &&
      // An empty bar that is too heavy keeps no dumbbells out.
      suitability(exercise, []) > Number.NEGATIVE_INFINITY &&
      !(hasOutgrownSquats && exercise.pattern === 'squat' && !exercise.unilateral),
  );
  // Where a back may not hinge, the hips have their turn with what is left for them, squats or no squats.
  const canHinge = free.some(({ pattern }) => pattern === 'hinge');
  const squats = hasSquattedLately(today) ? [] : free.filter(isSquat);
  const muscles = all.filter(
    (muscle) =>
      !tired.includes(muscle) ||
      (muscle === 'quadriceps' && squats.length > 0) ||
      (muscle === 'glutes' && !canHinge),
  );
  // Workouts of the day are done with light loads, from which no strength piece should go on.
  const unhurried = withSets(today, (set) => !isRushed(set));
  const missing = musclesMissed(today, taken);
  const needs = muscleNeeds(today, muscles.length > 0 ? muscles : all)
    .map(withMoreOfRest)
    .map((need) => (missing.includes(need.muscleId) ? { ...need, weight: 2 * need.weight } : need));
  const isOnMostDays = today.profile.scheduledWeekdays.length >= DAYS_OF_HARD_WEEK;
  const mostMain = isOnMostDays ? MOST_MAIN_ON_MOST_DAYS : MOST_LIFTS;
  const most = Math.min(MOST_LIFTS, Math.max(1, Math.round(seconds / SECONDS_PER_LIFT)));
  const isMain = (exercise: ExerciseRecord) =>
    isBigLift(exercise) ||
    (!canHinge && exercise.pattern === 'hip_extension') ||
    (hasOutgrownSquats && exercise.pattern === 'lunge');
  const allBig = free.filter(isMain);
  const big = sparingShoulders(allBig, today);
  const small = free.filter((exercise) => !isMain(exercise) && !FOR_LOOKS.includes(exercise.pattern));
  const rested = (days: number) => withBarFirst(restedLifts(big, days, today), athlete, today);
  let found: readonly PlannedLift[] = [];
  const add = (lifts: readonly ExerciseRecord[], open = needs) => {
    found = fillSession({ today, demand, suitability, needs: open, lifts, seconds, begun: found }).filter(
      isOtherMovement,
    );
  };
  add(withBarFirst(restedLifts(squats, FEWEST_DAYS_OF_REST, today), athlete, today));
  for (const days of DAYS_OF_REST) add(rested(days));
  // Better a big lift again than none.
  if (found.length === 0) add(rested(FEWEST_DAYS_OF_REST));
  add(restedLifts(small, DAYS_OF_REST_OF_SMALL, today));
  add(rested(FEWEST_DAYS_OF_REST));
  if (found.length < FEWEST_LIFTS) add(restedLifts(allBig, FEWEST_DAYS_OF_REST, today));
  add(restedLifts(small, FEWEST_DAYS_OF_REST, today));
  // Nor do the light reps for time, of yesterday or of today, leave an hour without any lift.
  if (!found.some(({ exercise }) => isMain(exercise))) {
    const unhurriedLifts = restedLifts(big, FEWEST_DAYS_OF_REST, today, 0);
    add(withBarFirst(unhurriedLifts, athlete, today), muscleNeeds(today, all).map(withMoreOfRest));
  }
  const isForFewReps = ({ exercise }: PlannedLift) =>
    exercise.loadSemantics === 'barTotal' &&
    isBigLift(exercise) &&
    level > 0 &&
    today.profile.goal !== 'endurance' &&
    !worksSoreArea(exercise, today);
  const main = found.filter(({ exercise }) => isMain(exercise));
  const possible = found
    .filter((pick) => !main.slice(mostMain).includes(pick))
    .slice(0, MOST_LIFTS)
    .map((pick) => (isForFewReps(pick) ? { ...pick, dose: { ...pick.dose, repRange: REPS } } : pick));
  const picks = possible.slice(0, most);
  if (picks.every(({ exercise }) => ONLY_BESIDE_OTHERS.includes(exercise.pattern))) return NO_PIECE;
  // Older people don't recover from that on most days of a week, nor is anybody used to it in their first ones.
  const isForMore = demand.fewerSets === 0 && !isForFewer(today);
  const full = isForMore ? withMoreSets(picks, seconds, today, demand) : picks;
  const filled = inTrainingOrder(withMoreLifts(full, possible.slice(most), seconds));
  return {
    blocks: filled.map(({ exercise, dose }) =>
      withWarmupSets(loadedBlock(exercise, dose, unhurried, demand), exercise, today, demand),
    ),
    alternatives: filled.map((pick) => alternativesFor(pick, filled, today, demand, suitability)),
  };
}

const NO_PIECE = { blocks: [], alternatives: [] };

/** By themselves they are no strength work. */
const ONLY_BESIDE_OTHERS: readonly ExerciseRecord['pattern'][] = [
  'anti_extension',
  'anti_rotation',
  'trunk_flexion',
  'trunk_rotation',
];

/** Nobody comes to a box for these, and calves get theirs from all the jumps. */
const FOR_LOOKS: readonly ExerciseRecord['pattern'][] = [
  'plantar_flexion',
  'horizontal_abduction',
  'horizontal_adduction',
  'shoulder_abduction',
  'elbow_flexion',
  'elbow_extension',
  'shoulder_extension',
];

/** Workouts of the day are full of presses, push-ups and light squats. */
const withMoreOfRest = (need: MuscleNeed): MuscleNeed => ({
  ...need,
  weight: need.weight * (SHARES[need.muscleId] ?? 1),
});
const SHARES: Readonly<Partial<Record<MuscleId, number>>> = {
  upper_back: 1.5,
  lats: 1.5,
  quadriceps: 1.5,
  hamstrings: 1.5,
};

const DAYS_WITHOUT = 4;

/** Those that push, or pull, where neither the last days nor today's workout for time had anything for them. */
const musclesMissed = (today: Today, taken: readonly ExerciseRecord[]): readonly MuscleId[] => {
  const done = [...exercisesOfLastDays(today, DAYS_WITHOUT)].flatMap((id) => exerciseById(id) ?? []);
  return [PUSH, PULL].filter((muscles) => ![...done, ...taken].some((each) => isFor(muscles, each))).flat();
};

/** Air squats in most workouts of the day are no reason to go without a heavy one for a week. */
const hasSquattedLately = (today: Today): boolean =>
  [
    ...exercisesOfLastDays(
      withSets(today, (set) => !isRushed(set)),
      DAYS_WITHOUT_SQUAT,
    ),
  ].some((id) => exerciseById(id)?.pattern === 'squat');
const DAYS_WITHOUT_SQUAT = 5;

const KNEE_PATTERNS: readonly ExerciseRecord['pattern'][] = ['squat', 'lunge', 'knee_extension'];

/** Legs that are sore in their calm stage hinge, and leave the heavy squat for later. */
const isTooEarly = (exercise: ExerciseRecord, { profile }: Today): boolean =>
  KNEE_PATTERNS.includes(exercise.pattern) && stageOfWorkedArea(exercise, profile) === 1;

/** One way to press is enough beside a workout of the day, and one to bend the knees. */
const isOtherMovement = ({ exercise }: PlannedLift, place: number, all: readonly PlannedLift[]): boolean =>
  !all.slice(0, place).some((other) => other.exercise.pattern === exercise.pattern);

/**
 * What comes in the workout of the day with a bar is learned with a bar, by who has no pain. No bar stands in for a pull-up, nor
 * for a movement that a beginner still learns without one.
 */
function withBarFirst(
  lifts: readonly ExerciseRecord[],
  athlete: Athlete,
  { profile }: Today,
): readonly ExerciseRecord[] {
  // One that runs on rails teaches nobody to hold it.
  const isWithBar = ({ equipmentAlternatives, loadSemantics }: ExerciseRecord) =>
    loadSemantics === 'barTotal' && !equipmentAlternatives.flat().includes('smith_machine');
  const withBar = new Set(lifts.filter(isWithBar).map(({ pattern }) => pattern));
  if (withBar.size === 0 || activeCareMode(profile)) return lifts;
  const isInPlace = ({ pattern }: ExerciseRecord) =>
    athlete.level > 0 ? pattern === 'vertical_pull' : !withBar.has(pattern);
  return lifts.filter((lift) => isWithBar(lift) || isInPlace(lift) || isForGymnast(lift, athlete));
}

const FOR_GYMNAST = 1.5;

/** Who wants more of gymnastics gets strong at pull-ups, dips and push-ups with the hips up, as soon as they go. */
const isForGymnast = ({ modality, pattern, skillTier }: ExerciseRecord, { settings }: Athlete): boolean =>
  settings.focus === 'gymnastics' &&
  modality === 'calisthenics' &&
  skillTier !== 'beginner' &&
  GYMNASTS_PATTERNS.includes(pattern);
const GYMNASTS_PATTERNS: readonly ExerciseRecord['pattern'][] = ['vertical_pull', 'vertical_push', 'dip'];

/** Those whose movement hasn't been trained for some days. Of the light reps of a workout for time a night is enough rest. */
function restedLifts(
  lifts: readonly ExerciseRecord[],
  days: number,
  today: Today,
  daysOfHurried = Math.min(days, FEWEST_DAYS_OF_REST),
): ExerciseRecord[] {
  const lifted = exercisesOfLastDays(
    withSets(today, (set) => !isRushed(set)),
    days,
  );
  const hurried = exercisesOfLastDays(today, daysOfHurried);
  const tired = new Set([...lifted, ...hurried].map((id) => exerciseById(id)?.pattern));
  // A lower back that has hinged is no fresher for an extension.
  if (tired.has('hinge')) tired.add('trunk_extension');
  return lifts.filter(({ pattern }) => !tired.has(pattern));
}

const PRESSES: readonly (ExerciseRecord['pattern'] | undefined)[] = [
  'horizontal_push',
  'vertical_push',
  'dip',
];

/** Shoulders that pressed heavy yesterday are no fresher for a press at another angle. */
function sparingShoulders(lifts: readonly ExerciseRecord[], today: Today): readonly ExerciseRecord[] {
  const lifted = exercisesOfLastDays(
    withSets(today, (set) => !isRushed(set)),
    FEWEST_DAYS_OF_REST,
  );
  const hasPressed = [...lifted].some((id) => PRESSES.includes(exerciseById(id)?.pattern));
  return hasPressed ? lifts.filter(({ pattern }) => !PRESSES.includes(pattern)) : lifts;
}

/** Short sets leave time for another lift. */
function withMoreLifts(
  picks: readonly PlannedLift[],
  [next, ...others]: readonly PlannedLift[],
  seconds: number,
): readonly PlannedLift[] {
  if (!next) return picks;
  const more = [...picks, next];
  return withMoreLifts(secondsOfPicks(more) <= seconds ? more : picks, others, seconds);
}

/** Few lifts with many sets: that is how strength is trained beside everything else. */
function withMoreSets(
  picks: readonly PlannedLift[],
  seconds: number,
  today: Today,
  demand: Demand,
): PlannedLift[] {
  const more = picks.map((pick) => {
    const usual = pick.exercise.loadSemantics === 'barTotal' ? MOST_SETS.bar : MOST_SETS.other;
    const most = worksSoreArea(pick.exercise, today) ? MOST_SETS_OF_FEW : usual;
    return pick.need.state === 'fresh' &&
      pick.dose.sets < most &&
      !isTrial(pick.exercise, today, demand) &&
      roomUnderCeiling(pick.exercise, picks, today) > 0
      ? { ...pick, dose: { ...pick.dose, sets: pick.dose.sets + 1 } }
      : pick;
  });
  const isFull = more.every((pick, place) => pick === picks[place]);
  return isFull || secondsOfPicks(more) > seconds ? [...picks] : withMoreSets(more, seconds, today, demand);
}
