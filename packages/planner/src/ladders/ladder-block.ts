/*
 * Turns the chosen ladder steps into blocks of the plan, and gathers what the user may do instead
 * of each. Swaps are built by the same function as the picks themselves, so both get their load
 * and reasons in one way. The day's positions supply swaps on the ladders, and the lifting
 * alternatives supply the rest.
 */
import { PLAN_BUNDLE_MAX_ALTERNATIVES } from '@velmo/contracts';
import { ladderStepOf } from '@velmo/exercise-catalog';
import {
  type BlockAlternative,
  hybridGroupOfLadder,
  type LadderPosition,
  type PlanBlock,
  stationOf,
  takesExternalLoad,
} from '@velmo/training-engine';
import { alternativesFor, isFreeOr } from '../lifting/alternatives';
import type { Demand } from '../lifting/demand';
import type { Suitability } from '../lifting/exercise-choice';
import { loadedBlock } from '../lifting/loaded-block';
import type { PlannedLift } from '../lifting/planned-lift';
import { plainBlock } from '../plain-block';
import { holdOnReasons } from '../steadiness';
import type { Today } from '../today';
import type { LadderDay } from './ladder-day';
import { ladderPick } from './ladder-picks';
import { stepsAround } from './steps-around';

export function ladderBlock({ exercise, dose }: PlannedLift, today: Today, demand: Demand): PlanBlock {
  // Bands take the plain path below, even where they count as external load.
  if (takesExternalLoad(exercise) && exercise.loadSemantics !== 'band') {
    return loadedBlock(exercise, dose, today, demand);
  }
  return plainBlock(exercise, dose, today, [...dose.reasons, ...holdOnReasons(exercise, today)]);
}

/** Other ladders for the same part of the body, the steps around, and what else trains the muscle. */
export function ladderAlternatives(
  pick: PlannedLift,
  picks: readonly PlannedLift[],
  today: Today,
  day: LadderDay,
  demand: Demand,
  suitability: Suitability,
): BlockAlternative[] {
  const own = ladderStepOf(pick.exercise.id)?.ladder.id;
  const group = hybridGroupOfLadder(own ?? '');
  // A pick without a group gets no other ladders, since the group must be there as well as match.
  const others = Object.values(day.positions).filter(
    ({ ladder, isClosed }) => ladder !== own && !isClosed && group && hybridGroupOfLadder(ladder) === group,
  );
  const { station } = stationOf(pick.exercise, today.equipment);
  const planned = new Set(picks.map(({ exercise }) => exercise.id));
  // Steps already in the workout are left out, and a position that yields no pick simply drops
  // out.
  const swapsFor = (positions: readonly LadderPosition[]) =>
    positions
      .filter(({ exerciseId }) => !planned.has(exerciseId))
      .flatMap((position) => ladderPick(position, today, day, demand) ?? [])
      .map(({ exercise, dose, need }): BlockAlternative => {
        const isOtherKit = isFreeOr(stationOf(exercise, today.equipment).station, station);
        // A swap never asks for more sets than the pick: 4 of its own beside 3 planned become 3.
        const sets = Math.min(dose.sets, pick.dose.sets);
        return {
          exerciseId: exercise.id,
          kind: isOtherKit ? 'busy' : 'variation',
          block: ladderBlock({ exercise, need, dose: { ...dose, sets } }, today, demand),
        };
      });
  const { below = [], above = [] } = own ? stepsAround(day.positions[own], day) : {};
  // Other ladders come before easier steps, and one place is kept for an exercise off the ladders.
  const onLadders = swapsFor([...others, ...below]).slice(0, PLAN_BUNDLE_MAX_ALTERNATIVES - 1);
  const offLadders = alternativesFor(pick, picks, today, demand, suitability).filter(
    ({ exerciseId }) => !ladderStepOf(exerciseId),
  );
  const swaps = [...onLadders, ...offLadders].slice(0, PLAN_BUNDLE_MAX_ALTERNATIVES);
  // Harder steps are offered only when nothing else was found.
  return swaps.length > 0 ? swaps : swapsFor(above);
}
