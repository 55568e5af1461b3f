import { PLAN_BUNDLE_MAX_ALTERNATIVES } from '@velmo/contracts';
import {
  adaptiveReasons,
  type BlockAlternative,
  type PlanBlock,
  type ReasonToken,
  rirInCare,
} from '@velmo/training-engine';
import type { Demand } from '../lifting/demand';
import type { Today } from '../today';
import type { Athlete } from './athlete';
import type { Movements } from './movements';
import { type DosedMovement, secondsOf, type WrittenWod } from './wod';
import { type WodReps, wodLoadKg } from './wod-load';

/**
 * Caps the sets of a block only; repsOf still counts all rounds when it judges fatigue for the
 * load.
 */
const MOST_SETS = 30;

/** The blocks of a workout of the day. The first one says what it is. */
export function wodBlocks(wod: WrittenWod, today: Today, demand: Demand, athlete: Athlete): PlanBlock[] {
  // The workout's own args are spread first, so the keys below win over the same names. Modalities
  // are made unique and sorted: the order of movements doesn't change the string.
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
  return wod.movements.map((movement, place) => {
    const block = movementBlock(movement, wod, today, demand, athlete);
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
  // The outer list keeps the order of the movements, with an empty list where nothing fits. Under
  // a scheme only what is counted in reps may stand in, as the amount is carried over as it is.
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
        return {
          exerciseId: one.exercise.id,
          kind: 'busy',
          block: movementBlock(dosed, wod, today, demand, athlete),
        };
      }),
  );
}

function movementBlock(
  one: DosedMovement,
  wod: WrittenWod,
  today: Today,
  demand: Demand,
  athlete: Athlete,
): PlanBlock {
  const { exercise, movement, amount, unit, from } = one;
  const { rx } = movement;
  // Metres and seconds have no rep range: they get [0, 0] and a duration instead.
  const isCounted = unit === 'reps';
  const load = wodLoadKg(exercise, movement, repsOf(one, wod, athlete), today, demand, athlete);
  return {
    exerciseId: exercise.id,
    sets: Math.min(MOST_SETS, Math.max(1, wod.rounds)),
    repRange: isCounted ? [amount, amount] : [0, 0],
    restSeconds: 0,
    targetRir: Math.max(
      athlete.isNewcomer || athlete.isLight ? 4 : 2,
      demand.leastRir,
      rirInCare(exercise, today),
    ),
    suggestedLoadKg: load,
    durationSeconds: isCounted ? null : Math.max(5, Math.round(secondsOf(one))),
    estimatedSeconds: Math.round(wod.estimatedSeconds / wod.movements.length),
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
      ...adaptiveReasons(exercise, today.profile.adaptiveLimits),
    ],
  };
}

/** Formats in which each round ends with a rest. */
const WITH_RESTS: readonly WrittenWod['format'][] = ['emom', 'interval'];

/** Where seconds count, as many reps as they leave time for. */
function repsOf(
  one: DosedMovement,
  { args, format, movements, rounds }: WrittenWod,
  { level }: Athlete,
): WodReps {
  const scheme = 'scheme' in args ? String(args.scheme).split('-').map(Number) : undefined;
  // The smallest round of a scheme counts here, 9 in 21-15-9. Without one, seconds become reps: 40
  // seconds at 2 a rep make 20.
  const inSet = scheme
    ? Math.min(...scheme)
    : Math.max(1, Math.round(secondsOf(one) / one.movement.secondsPerUnit));
  // Who takes on a benchmark may put its bar down after any rep, unless it is above their chest.
  if ('benchmark' in args && one.exercise.pattern !== 'horizontal_push') return { inSet, withoutRest: 1 };
  // The rest ends the row, so rounds don't add up.
  if (WITH_RESTS.includes(format)) return { inSet, withoutRest: inSet };
  const inAll = scheme?.reduce((sum, reps) => sum + reps, 0) ?? inSet * rounds;
  const inRound = scheme ? Math.max(...scheme) : inSet;
  // Who takes on what is written has half of it back by the time that the other movements take.
  const isRestedBetween = level === 2 && movements.length > 1;
  // For 21-15-9 the largest round is 21 and the sum 45: 33 at level 2 beside another movement,
  // else 45.
  return { inSet, withoutRest: isRestedBetween ? Math.round((inRound + inAll) / 2) : inAll };
}
