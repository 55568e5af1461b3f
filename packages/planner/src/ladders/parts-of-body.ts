import type { CalisthenicsLadderId } from '@velmo/contracts';
import { type ExerciseRecord, ladderStepOf } from '@velmo/exercise-catalog';
import {
  HYBRID_PATTERN_LADDERS,
  HYBRID_PATTERNS,
  type HybridPattern,
  hybridGroupName,
  hybridGymFilter,
  hybridLadders,
  isBigLift,
  type LadderPosition,
  type ReasonToken,
} from '@velmo/training-engine';
import { DAYS_BETWEEN_LOWERING } from '../lifting/choice/by-rotation';
import { isShortSession } from '../lifting/short-sessions';
import type { SlotOfTheDay } from '../lifting/slot-of-the-day';
import { targetsOf } from '../lifting/targets';
import type { Today } from '../today';
import { isHang, isLoweredOnly, isOutgrownStep, isWorthwhile, type LadderDay } from './ladder-day';
import { musclesOfLadders } from './ladder-workout';

/** How much of a session each part of the body takes. */
const WORK: Readonly<Record<HybridPattern, number>> = { pull: 1, push: 1, legs: 1.2, core: 0.4 };
/** Exercises that it needs with weights: one for the knees leaves the hips out. */
const PLACES: Readonly<Record<HybridPattern, number>> = { pull: 1, push: 1, legs: 2, core: 1 };

export type PartsOfBody = {
  readonly onLadders: ReadonlySet<HybridPattern>;
  readonly withWeights: readonly HybridPattern[];
  /** Those of the parts on ladders, and once a week one that the user isn't strong enough for yet. */
  readonly ladders: ReadonlySet<CalisthenicsLadderId>;
  /** Places that the ladders leave: what is only practised on one needs as much work beside it. */
  readonly placesOfOthers: number;
  /** Of the work that the ladders have. */
  readonly ladderShare: number;
  readonly reasons: readonly ReasonToken[];
};

/**
 * Which parts of the body are trained on ladders today, and which with weights: as chosen, as far as the kit and the user's
 * strength go.
 */
export function partsOfBody(
  { slot }: SlotOfTheDay,
  today: Today,
  day: LadderDay,
  chosen: readonly HybridPattern[],
): PartsOfBody {
  const { daysSince, positions, stale } = day;
  const muscles = musclesOfLadders(slot.muscles, today);
  const onLadders = new Set<HybridPattern>();
  const withWeights: HybridPattern[] = [];
  const reasons: ReasonToken[] = [];
  for (const group of HYBRID_PATTERNS) {
    const lifts = liftsOf(group, today);
    const ladders = HYBRID_PATTERN_LADDERS[group].filter((id) => !positions[id].isClosed);
    const exerciseIds = [...lifts.map(({ id }) => id), ...ladders.map((id) => positions[id].exerciseId)];
    const isChosen = chosen.includes(group);
    const hasKit = HYBRID_PATTERN_LADDERS[group].some((id) => positions[id].status !== 'noEquipment');
    const groupName = hybridGroupName(group);
    const args = { group: groupName.ar, groupEn: groupName.en };
    if (exerciseIds.length === 0 && !hasKit) reasons.push({ code: 'HYBRID_GROUP_NO_KIT', args });
    if (!exerciseIds.flatMap(targetsOf).some((muscle) => muscles.includes(muscle))) continue;
    const hasWeights = group === 'core' ? lifts.length > 0 : lifts.some(isBigWithWeights);
    const isUpToIt = isChosen && (group === 'core' || isStrongEnough(ladders, day));
    const isOnLadders = ladders.length > 0 && (isUpToIt || !hasWeights);
    if (isOnLadders || lifts.length === 0) onLadders.add(group);
    else withWeights.push(group);
    if (isChosen && !hasKit) reasons.push({ code: 'HYBRID_NO_KIT_FALLBACK', args });
  }
  // Nobody practises what they aren't strong enough for in a quarter of an hour.
  const isShort = isShortSession(today.profile.durationMinutes);
  const practised = hybridLadders(withWeights.filter((group) => chosen.includes(group)));
  /** Whoever can hang or lower themselves from the bar gets to their first pull-up by doing so twice a week. */
  const isDue = (id: CalisthenicsLadderId) =>
    stale.includes(id) || (isOnWayUp(positions[id]) && (daysSince.get(id) ?? 0) >= DAYS_BETWEEN_LOWERING);
  const due = isShort ? [] : [...practised].filter(isDue);
  return {
    onLadders,
    withWeights,
    placesOfOthers: sumOf(PLACES, withWeights) + Math.min(1, due.length),
    ladders: new Set([...hybridLadders(onLadders), ...due]),
    ladderShare: sumOf(WORK, onLadders) / Math.max(1, sumOf(WORK, [...onLadders, ...withWeights])),
    reasons,
  };
}

/** Where nothing is there to row oneself up to, the pull-ups of the day leave the rows to the weights or bands. */
export const leavesRows = ({ onLadders }: PartsOfBody, { positions }: LadderDay): boolean =>
  onLadders.has('pull') && positions.row.status === 'noEquipment';
export const isRow = ({ pattern }: ExerciseRecord): boolean => pattern === 'horizontal_pull';

const isOnWayUp = (position: LadderPosition): boolean =>
  (isLoweredOnly(position) || isHang(position)) && isWorthwhile(position);

/** Whether a ladder has a step that the user can do some times, rather than hold on, fail at it or do it for ever. */
const isStrongEnough = (ladders: readonly CalisthenicsLadderId[], { positions }: LadderDay): boolean =>
  ladders.some((id) => {
    const position = positions[id];
    const step = ladderStepOf(position.exerciseId)?.step;
    const hasFailed = position.best !== null && position.best < (step?.target[0] ?? 0) / 2;
    return (
      step?.type === 'reps' &&
      !isHang(position) &&
      isWorthwhile(position) &&
      !hasFailed &&
      !position.waitsToRetry &&
      !isOutgrownStep(position)
    );
  });

/** Another grip on the pull-up bar stands in for no pull-up. */
const isBigWithWeights = (exercise: ExerciseRecord): boolean =>
  isBigLift(exercise) && exercise.loadSemantics !== 'bodyweightOnly';

const sumOf = (shares: Readonly<Record<HybridPattern, number>>, groups: Iterable<HybridPattern>): number =>
  [...groups].reduce((total, group) => total + shares[group], 0);

function liftsOf(group: HybridPattern, { lifts }: Today): ExerciseRecord[] {
  const isOfGroup = hybridGymFilter('calisthenics', new Set(HYBRID_PATTERNS.filter((one) => one !== group)));
  return lifts.filter((exercise) => isOfGroup(exercise) && !ladderStepOf(exercise.id));
}
