import { MS_PER_DAY } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  etiquettePenalty,
  exercisePopularity,
  latestSetEvents,
  stationOf,
  volumeTier,
} from '@velmo/training-engine';
import type { Today } from '../today';
import { weekNumber } from '../training-weeks';
import type { Demand } from './demand';
import { isBigLift } from './lift-kinds';

/** How well an exercise suits a muscle today; the highest is taken. */
export type Suitability = (exercise: ExerciseRecord, planned: readonly ExerciseRecord[]) => number;

const POINTS = {
  favourite: 3,
  bigLift: 0.5,
  staple: 0.15,
  /** The first press is a flat one. */
  flat: 0.25,
  /** Own weight alone is little work for who has trained for long, where there is something heavier. */
  tooEasy: -0.4,
  /** Who begins learns a movement sooner on a machine or with dumbbells. */
  barForBeginners: -0.4,
  favoured: 0.1,
  /** What the user progresses on stays in the plan. */
  familiar: 0.6,
  /** Yesterday's exercise again; it fades over the days. */
  doneLately: -1.2,
  /** The user asked for another plan than one with it. */
  seen: -1,
  bias: 0.3,
  variety: 0.3,
  /** Small exercises of the last block of training make room for others. */
  lastBlock: -0.8,
} as const;

/** After so many days an exercise comes again as if it were due. */
const DAYS_BETWEEN = 5;
const FAMILIAR_DAYS = 42;

export function suitabilityFor(today: Today, { formula }: Demand): Suitability {
  const { profile, request, equipment, isFirst } = today;
  const daysSince = daysSinceDone(today);
  const block = Math.floor(weekNumber(today.date) / formula.mesocycleWeeks);
  const blockDays = (weekNumber(today.date) % formula.mesocycleWeeks) * 7 + new Date(today.date).getUTCDay();
  const isCrowded = isFirst && request.options.crowdedGym === true;
  const favourites = new Set([...profile.favoriteExerciseIds, ...(profile.lockedExerciseIds ?? [])]);

  const isBeginner = volumeTier(profile, today.now) === 'beginner';

  return (exercise, planned) => {
    const { id, angle, loadSemantics, skillTier, staple, evidencePick, unilateral } = exercise;
    const isBig = isBigLift(exercise);
    const penalty = etiquettePenalty({
      use: stationOf(exercise, equipment),
      planned: planned.map((each) => stationOf(each, equipment)),
      crowded: isCrowded,
      dualCableLastSession: false,
    });
    if (penalty === null) return Number.NEGATIVE_INFINITY;
    const days = daysSince.get(id) ?? Number.POSITIVE_INFINITY;
    const isKnown = days <= FAMILIAR_DAYS;
    const isOfLastBlock = !isBig && isKnown && days > blockDays;
    const isFree = stationOf(exercise, equipment).station === 'free';
    const isOwnWeight = loadSemantics === 'bodyweightOnly';
    return (
      exercisePopularity(exercise, profile.goal, profile.experience) -
      penalty +
      (favourites.has(id) ? POINTS.favourite : 0) +
      (isBig ? POINTS.bigLift * formula.compoundBias : 0) +
      (staple ? POINTS.staple : 0) +
      (angle === 'flat' ? POINTS.flat : 0) +
      (loadSemantics === 'barTotal' && isBeginner ? POINTS.barForBeginners : 0) +
      (isOwnWeight && !isBeginner && skillTier === 'beginner' ? POINTS.tooEasy : 0) +
      (evidencePick === 'favoured' ? POINTS.favoured : evidencePick ? -POINTS.favoured : 0) +
      (isKnown && !isOfLastBlock ? POINTS.familiar : 0) +
      (isOfLastBlock ? POINTS.lastBlock * formula.variety : 0) +
      POINTS.doneLately * Math.max(0, 1 - days / DAYS_BETWEEN) +
      (isFirst && request.seenExerciseIds.has(id) ? POINTS.seen : 0) +
      POINTS.bias * formula.freeWeightBias * (isFree ? 1 : -1) +
      POINTS.bias * formula.bodyweightBias * (isOwnWeight ? 1 : -1) +
      (profile.preferUnilateral && unilateral ? POINTS.bias : 0) +
      (isBig ? 0 : POINTS.variety * formula.variety * chance(`${profile.id} ${block} ${id}`))
    );
  };
}

/** Days since each exercise was last done. */
function daysSinceDone({ log, now }: Today): ReadonlyMap<string, number> {
  const nowMs = Date.parse(now);
  return new Map(
    latestSetEvents(log, now).map(({ exerciseId, occurredAtUtc }) => [
      exerciseId,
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
