import type { EquipmentProfile } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { CABLE_ITEMS, listedKit } from '../basics/kit';

/** What an exercise keeps from others in the gym. */
export type StationUse = {
  /** A machine, a rack or other fixed place by its equipment id; "cable" for cable stacks, "free" for none. */
  readonly station: string;
  readonly cableStacks: 0 | 1 | 2;
};

/** Stations that the kit of an exercise doesn't tell. */
export const STATION_OVERRIDES: Readonly<Record<string, string>> = Object.freeze({
  cable_row: 'seated_row',
  straight_arm_pulldown: 'cable',
});

/** Exercises that take two cable stacks at once. */
export const DUAL_CABLE_EXERCISES: readonly string[] = Object.freeze([
  'cable_fly',
  'low_high_cable_fly',
  'cable_rear_delt_fly',
  'cable_chest_press',
]);

/** Kit that holds no station. */
export const FREE_KIT_ITEMS: ReadonlySet<string> = new Set([
  'bodyweight',
  'wall',
  'dumbbells',
  'bench',
  'adjustable_bench',
  'decline_bench',
  'barbell',
  'plates',
  'ez_bar',
  'trap_bar',
  'safety_bar',
  'swiss_bar',
  'bands',
  'kettlebell',
  'dip_belt',
  'weight_vest',
  'step_platform',
  'plyo_box',
  'medicine_ball',
  'slam_ball',
  'stability_ball',
  'ab_wheel',
  'jump_rope',
  'parallettes',
  'suspension_trainer',
  'gym_rings',
  'rope_handle',
  'straight_handle',
  'v_handle',
  'd_handle',
  'ankle_strap',
  'landmine',
  'calibrated_plates',
  'deadlift_bar',
  'competition_bench',
  'd_ball',
  'gymnastic_box',
  'abmat',
  'chair',
  'table',
  'towel',
  'bumper_plates',
  'sandbag',
  'wall_ball',
  'farmer_handles',
  'chains',
  'bench_boards',
  'lifting_blocks',
  'cambered_bar',
  'axle_bar',
  'log_bar',
  'keg',
  'foam_roller',
  'bosu_ball',
  'balance_board',
  'swim_kickboard',
]);

/** Cable stacks that a session may use before it asks too much of a gym. */
export const CABLE_BLOCKS_PER_SESSION = 2;
const CROWDED_CABLE_BLOCKS = 1;

const PENALTY = {
  sameStation: 0.45,
  sameStationCrowded: 0.8,
  /** For each stack beyond the limit. */
  overCableLimit: 0.6,
  atCableLimit: 0.15,
  dualCable: 0.25,
  dualCableAgain: 0.6,
};

/** The station that an exercise holds at a place; without a place, by its first kit. */
export function stationOf(
  exercise: Pick<ExerciseRecord, 'id' | 'equipmentAlternatives'>,
  place?: Pick<EquipmentProfile, 'availability'> | null,
): StationUse {
  const { id, equipmentAlternatives } = exercise;
  const kit = place ? listedKit(exercise, place) : (equipmentAlternatives[0] ?? []);
  const station =
    STATION_OVERRIDES[id] ??
    (kit.some((item) => CABLE_ITEMS.includes(item))
      ? 'cable'
      : kit.find((item) => !FREE_KIT_ITEMS.has(item)));
  if (station === 'cable') return { station, cableStacks: DUAL_CABLE_EXERCISES.includes(id) ? 2 : 1 };
  return { station: station ?? 'free', cableStacks: 0 };
}

/** How much an exercise asks of the gym on top of those already planned, from 0 on; null when it asks too much. */
export function etiquettePenalty({
  use,
  planned,
  crowded,
  dualCableLastSession,
}: {
  readonly use: StationUse;
  readonly planned: readonly StationUse[];
  readonly crowded: boolean;
  readonly dualCableLastSession: boolean;
}): number | null {
  if (use.station === 'free') return 0;
  if (use.station !== 'cable') {
    const isTaken = planned.some(({ station }) => station === use.station);
    if (!isTaken) return 0;
    return crowded ? PENALTY.sameStationCrowded : PENALTY.sameStation;
  }
  const stacksSoFar = planned.reduce((sum, { cableStacks }) => sum + cableStacks, 0);
  if (use.cableStacks < 2) return singleCablePenalty(stacksSoFar + 1, crowded);
  if (crowded || planned.some(({ cableStacks }) => cableStacks === 2)) return null;
  return (
    PENALTY.dualCable +
    (dualCableLastSession ? PENALTY.dualCableAgain : 0) +
    PENALTY.overCableLimit * stacksSoFar
  );
}

function singleCablePenalty(stacks: number, crowded: boolean): number {
  const limit = crowded ? CROWDED_CABLE_BLOCKS : CABLE_BLOCKS_PER_SESSION;
  if (stacks > limit) return PENALTY.overCableLimit * (stacks - limit);
  return stacks === limit && !crowded ? PENALTY.atCableLimit : 0;
}
