import { PLAN_BUNDLE_MAX_ALTERNATIVES } from '@velmo/contracts';
import {
  type PlanBlock,
  type ReasonToken,
  roundPlannedLoadKg,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { BlockAlternative } from '../bundle-day';
import type { Demand } from '../lifting/demand';
import { ownLoad } from '../lifting/own-load';
import type { Today } from '../today';
import type { Athlete } from './athlete';
import type { Movements } from './movements';
import { type DosedMovement, secondsOf, type WrittenWod } from './wod';

/** Share of the written load, by level. */
const LOAD_SHARES = [0.4, 0.65, 1] as const;
/** In a workout for time nobody lifts what they can lift rested. */
const OWN_LOAD_SHARE = 0.75;
const MOST_SETS = 30;

/** The blocks of a workout of the day. The first one says what it is. */
export function wodBlocks(wod: WrittenWod, today: Today, demand: Demand, athlete: Athlete): PlanBlock[] {
  const marker: ReasonToken = {
    code: 'CROSSFIT_WOD',
    args: {
      ...wod.args,
      format: wod.format,
      tier: athlete.tier,
      est: wod.estimatedSeconds,
      modality: [...new Set(wod.movements.map(({ movement }) => movement.modality))].sort().join(''),
    },
  };
  const share = wod.estimatedSeconds / wod.movements.length;
  return wod.movements.map((movement, place) => {
    const block = movementBlock(movement, wod.rounds, share, today, demand, athlete);
    return place === 0 ? { ...block, reasons: [marker, ...block.reasons] } : block;
  });
}

/** What else could fill a movement's place, in the same time. */
export function wodAlternatives(
  wod: WrittenWod,
  movements: Movements,
  today: Today,
  demand: Demand,
  athlete: Athlete,
): BlockAlternative[][] {
  return wod.movements.map((old) =>
    movements
      .forSlot([old.movement.slot], [old.movement.modality], [])
      .filter(({ exercise }) => !wod.movements.some((one) => one.exercise.id === exercise.id))
      .filter(({ movement }) => !('scheme' in wod.args) || movement.unit === 'reps')
      .slice(0, PLAN_BUNDLE_MAX_ALTERNATIVES)
      .map((one) => {
        const units = secondsOf(old) / one.movement.secondsPerUnit;
        const isCounted = 'scheme' in wod.args || old.unit === 'seconds';
        const dosed: DosedMovement = isCounted
          ? { ...one, unit: old.unit, amount: old.amount }
          : { ...one, unit: one.movement.unit, amount: Math.max(1, Math.round(units)) };
        const share = wod.estimatedSeconds / wod.movements.length;
        return {
          exerciseId: one.exercise.id,
          kind: 'busy',
          block: movementBlock(dosed, wod.rounds, share, today, demand, athlete),
        };
      }),
  );
}

function movementBlock(
  one: DosedMovement,
  rounds: number,
  estimatedSeconds: number,
  today: Today,
  demand: Demand,
  athlete: Athlete,
): PlanBlock {
  const { exercise, movement, amount, unit, from } = one;
  const { rx } = movement;
  const isCounted = unit === 'reps';
  const load = loadOf(one, today, demand, athlete);
  return {
    exerciseId: exercise.id,
    sets: Math.min(MOST_SETS, Math.max(1, rounds)),
    repRange: isCounted ? [amount, amount] : [0, 0],
    restSeconds: 0,
    targetRir: athlete.isNewcomer ? 4 : 2,
    suggestedLoadKg: load,
    durationSeconds: isCounted ? null : Math.max(5, Math.round(secondsOf(one))),
    estimatedSeconds: Math.round(estimatedSeconds),
    sidePolicy: 'bilateral',
    role: 'functional',
    reasons: [
      {
        code: 'CROSSFIT_MOVE',
        args: {
          amount,
          unit,
          ...(load !== null && { load }),
          ...(rx && { rxM: rx.m, rxF: rx.f, rxUnit: rx.unit }),
          ...(from && { from }),
        },
      },
    ],
  };
}

/** The written load at the athlete's level, and never near what they lift when rested. */
function loadOf(
  { exercise, movement: { rx } }: DosedMovement,
  today: Today,
  demand: Demand,
  { level, settings: { division } }: Athlete,
): number | null {
  if (rx?.unit !== 'kg' || !division || !takesExternalLoad(exercise)) return null;
  const written = (division === 'women' ? rx.f : rx.m) * LOAD_SHARES[level];
  const dose = {
    sets: 1,
    repRange: [10, 12] as [number, number],
    restSeconds: 0,
    targetRir: 2,
    durationSeconds: null,
    reasons: [],
  };
  const own = ownLoad(exercise, dose, today, demand)?.kg;
  const kg = own === undefined ? written : Math.min(written, own * OWN_LOAD_SHARE);
  return roundPlannedLoadKg(kg, exercise, today.equipment, 'down');
}
