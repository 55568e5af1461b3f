import { PLAN_BUNDLE_MAX_ALTERNATIVES } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, isEasier } from '@velmo/exercise-catalog';
import {
  asksMuchLess,
  type BlockAlternative,
  engineCatalog,
  isBigLift,
  mainMuscle,
  olderAdult,
  type PlanBlock,
  sparesWhatHurts,
  stationOf,
} from '@velmo/training-engine';
import { PLANNED_EXERCISES } from '../planned-exercises';
import type { Today } from '../today';
import type { Demand } from './demand';
import { doseOf } from './dose';
import type { Suitability } from './exercise-choice';
import { isWeighed } from './lift-kinds';
import { loadedBlock } from './loaded-block';
import type { PlannedLift } from './planned-lift';
import { isPull } from './stand-ins';
import { bodyKgOf } from './too-heavy';

/** Plans never begin with them, but who can't do a push-up yet finds one that they can. */
const EASY_MOVES = engineCatalog(
  EXERCISES.filter(
    ({ reviewStatus, autoPlan, loadSemantics, skillTier }) =>
      reviewStatus === 'editorialReviewed' &&
      autoPlan === false &&
      loadSemantics === 'bodyweightOnly' &&
      skillTier === 'beginner',
  ),
);

/**
 * What else does the same work, the best first, and always something on other kit, something for who feels pain and
 * something easier, where there is any.
 */
export function alternativesFor(
  pick: PlannedLift,
  picks: readonly PlannedLift[],
  today: Today,
  demand: Demand,
  suitability: Suitability,
): BlockAlternative[] {
  const planned = picks.map(({ exercise }) => exercise);
  const station = stationOf(pick.exercise, today.equipment).station;
  const muscle = mainMuscle(pick.exercise);
  const ofMuscle = (exercise: ExerciseRecord): boolean =>
    mainMuscle(exercise) === muscle && !planned.includes(exercise);
  const usual = today.lifts.filter(ofMuscle);
  const lifts = usual.length > 0 ? usual : harderRows(pick.exercise, today).filter(ofMuscle);
  const { suggestedLoadKg } = pick.dose;
  const asksLess = (exercise: ExerciseRecord): boolean =>
    asksMuchLess(exercise, pick.exercise, suggestedLoadKg, bodyKgOf(today.request));
  const isForLess = (exercise: ExerciseRecord): boolean => isEasier(exercise, pick.exercise);
  const easyOnes = lifts.some(isForLess) ? [] : easyMoves(pick.exercise, today).filter(ofMuscle);
  const ranked = [...lifts, ...(lifts.length > 0 ? easyOnes.filter(isForLess) : easyOnes)]
    .map((exercise) => ({
      exercise,
      isOtherKit: isFreeOr(stationOf(exercise, today.equipment).station, station),
      points:
        suitability(exercise, []) +
        (exercise.pattern === pick.exercise.pattern ? SAME_MOVEMENT : 0) +
        (isBigLift(exercise) === isBigLift(pick.exercise) ? 0 : OTHER_EFFORT) +
        (asksLess(exercise) ? MUCH_LESS : 0),
    }))
    .filter(({ points }) => points > Number.NEGATIVE_INFINITY)
    .sort((one, other) => other.points - one.points);
  const isSparing = ({ exercise }: (typeof ranked)[number]) =>
    (isBigLift(pick.exercise) || !isBigLift(exercise)) && sparesWhatHurts(exercise, pick.exercise);
  const needed = [
    ranked.find(({ isOtherKit }) => isOtherKit),
    ranked.find(isSparing),
    ranked.find(({ exercise }) => isForLess(exercise)),
  ];
  const chosen = withNeeded(ranked, needed);
  return chosen.map(({ exercise, isOtherKit }) => {
    const dose = { ...doseOf(exercise, pick.need, today, demand), sets: pick.dose.sets };
    return {
      exerciseId: exercise.id,
      kind: isOtherKit ? 'busy' : 'variation',
      block: withoutNews(loadedBlock(exercise, dose, today, demand)),
    };
  });
}

/** Whoever swaps knows why they meet another exercise, and often it is for one day. */
const withoutNews = (block: PlanBlock): PlanBlock => ({
  ...block,
  reasons: block.reasons.filter(({ code }) => code !== 'NEW_EXERCISE_TO_TRY'),
});

/** As many as a plan may hold, those among them that must be there. */
function withNeeded<Item>(ranked: readonly Item[], needed: readonly (Item | undefined)[]): readonly Item[] {
  const musts = ranked.filter((each) => needed.includes(each));
  const others = ranked.filter((each) => !musts.includes(each));
  const kept = [...musts, ...others.slice(0, Math.max(0, PLAN_BUNDLE_MAX_ALTERNATIVES - musts.length))];
  return ranked.filter((each) => kept.includes(each));
}

const easyMoves = ({ pattern }: ExerciseRecord, { allows }: Today) =>
  EASY_MOVES.filter((exercise) => exercise.pattern === pattern && allows(exercise));

/** Who begins, and has only one row here, would find nothing in its place. */
const harderRows = (row: ExerciseRecord, { allows, now, profile }: Today) =>
  olderAdult(profile, now) || !isPull(row)
    ? []
    : PLANNED_EXERCISES.filter(
        (exercise) =>
          exercise.pattern === row.pattern && isWeighed(exercise) && allows(exercise, 'intermediate'),
      );

/** More than any difference in how common two exercises are. */
const SAME_MOVEMENT = 2;
/** Nobody swaps leg extensions for a second squat, nor squats for leg extensions. */
const OTHER_EFFORT = -3;
/** Nor a leg press for squats with nothing in the hands. */
const MUCH_LESS = -3;

/** Whether a station is free while the other one is taken. */
export const isFreeOr = (station: string, taken: string): boolean => station === 'free' || station !== taken;
