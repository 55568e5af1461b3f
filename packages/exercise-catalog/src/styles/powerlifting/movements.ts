/*
 * Relates exercises to the squat, bench press and deadlift, so that one known maximum can give an
 * estimate for many exercises. The table is the single source: the set of ids is derived from its
 * keys when the module loads, and the lookup consults that set before it reads the table. Ratio,
 * spinal load and trained regions are independent values, so none of them can be worked out from
 * another. The entries are shared objects, and callers of the lookup receive them directly rather
 * than as copies.
 */
import type { PowerliftingLift } from '@velmo/contracts';

/**
 * One list serves all three lifts, and the type doesn't tie a region to a lift. In the table, hole
 * occurs only with squats, off_chest only with bench presses, and off_floor and knees only with
 * deadlifts, while lockout, speed and technique occur with all three.
 */
export type PowerliftingRegion =
  'hole' | 'mid' | 'lockout' | 'off_chest' | 'off_floor' | 'knees' | 'speed' | 'technique';

/** What an exercise is to the three competition lifts. */
export type PowerliftingMovement = {
  /** Null for strongman events that belong to none. */
  readonly lift: PowerliftingLift | null;
  /**
   * A competition entry has ratio 1 and no regions, which the tests enforce. The reverse doesn't
   * hold: block_pull and trap_bar_deadlift also have ratio 1 but are variations. Event doesn't
   * imply a null lift either, as axle_deadlift is measured by the deadlift, so check the lift
   * itself before using the ratio.
   */
  readonly role: 'competition' | 'variation' | 'event';
  /** Its expected maximum as a share of the lift's; 0 without a lift. */
  readonly ratio: number;
  /** How hard a set loads the spine, 0 to 1. */
  readonly axial: number;
  /** The weak points of the lift that it trains. */
  readonly regions: readonly PowerliftingRegion[];
};

/**
 * Keys are catalog exercise ids. With a bench maximum of 100 kg, board_press at 1.05 is expected
 * at 105 kg and close_grip_bench at 0.92 at 92 kg, so a ratio may exceed 1. Where the lift is null
 * the ratio is 0, and dividing by it gives no usable maximum. Spinal load is set apart from ratio:
 * belt_squat keeps 0.9 of the squat but loads the spine at 0.1 against 0.9. The freeze covers only
 * the outer object; the entries and their regions are protected by readonly types alone. The tests
 * fix the number of entries, so adding one means updating them.
 */
export const POWERLIFTING_MOVEMENTS: Readonly<Record<string, PowerliftingMovement>> = Object.freeze({
  barbell_squat: { lift: 'squat', role: 'competition', ratio: 1, axial: 0.9, regions: [] },
  dataset_1435: { lift: 'squat', role: 'competition', ratio: 1, axial: 0.9, regions: [] },
  dataset_1436: { lift: 'squat', role: 'competition', ratio: 1, axial: 0.9, regions: [] },
  barbell_bench: { lift: 'bench', role: 'competition', ratio: 1, axial: 0.15, regions: [] },
  barbell_deadlift: { lift: 'deadlift', role: 'competition', ratio: 1, axial: 1, regions: [] },
  sumo_deadlift: { lift: 'deadlift', role: 'competition', ratio: 1, axial: 1, regions: [] },
  wger_2662: { lift: 'squat', role: 'variation', ratio: 0.85, axial: 0.9, regions: ['hole', 'technique'] },
  wger_1437: { lift: 'squat', role: 'variation', ratio: 0.8, axial: 0.9, regions: ['hole'] },
  wger_977: { lift: 'squat', role: 'variation', ratio: 0.85, axial: 0.9, regions: ['speed', 'hole'] },
  tempo_squat: { lift: 'squat', role: 'variation', ratio: 0.75, axial: 0.9, regions: ['mid', 'technique'] },
  pin_start_squat: { lift: 'squat', role: 'variation', ratio: 0.85, axial: 0.9, regions: ['lockout', 'mid'] },
  safety_bar_squat: { lift: 'squat', role: 'variation', ratio: 0.88, axial: 0.8, regions: ['mid'] },
  cambered_bar_squat: { lift: 'squat', role: 'variation', ratio: 0.88, axial: 0.8, regions: ['mid'] },
  front_squat: { lift: 'squat', role: 'variation', ratio: 0.8, axial: 0.75, regions: ['mid'] },
  pause_front_squat: { lift: 'squat', role: 'variation', ratio: 0.72, axial: 0.75, regions: ['hole', 'mid'] },
  dataset_0127: { lift: 'squat', role: 'variation', ratio: 0.75, axial: 0.75, regions: ['mid'] },
  belt_squat: { lift: 'squat', role: 'variation', ratio: 0.9, axial: 0.1, regions: [] },
  wger_445: {
    lift: 'bench',
    role: 'variation',
    ratio: 0.92,
    axial: 0.15,
    regions: ['off_chest', 'technique'],
  },
  hover_pause_bench: { lift: 'bench', role: 'variation', ratio: 0.9, axial: 0.15, regions: ['off_chest'] },
  wger_1546: {
    lift: 'bench',
    role: 'variation',
    ratio: 0.92,
    axial: 0.15,
    regions: ['off_chest', 'technique'],
  },
  feet_up_bench: { lift: 'bench', role: 'variation', ratio: 0.92, axial: 0.1, regions: ['technique'] },
  tempo_bench: {
    lift: 'bench',
    role: 'variation',
    ratio: 0.85,
    axial: 0.15,
    regions: ['technique', 'off_chest'],
  },
  close_grip_bench: {
    lift: 'bench',
    role: 'variation',
    ratio: 0.92,
    axial: 0.15,
    regions: ['mid', 'lockout'],
  },
  dataset_1751: { lift: 'bench', role: 'variation', ratio: 0.95, axial: 0.15, regions: ['mid', 'lockout'] },
  board_press: { lift: 'bench', role: 'variation', ratio: 1.05, axial: 0.15, regions: ['lockout'] },
  barbell_floor_press: { lift: 'bench', role: 'variation', ratio: 0.95, axial: 0.1, regions: ['lockout'] },
  banded_bench: { lift: 'bench', role: 'variation', ratio: 0.8, axial: 0.15, regions: ['speed', 'lockout'] },
  wger_1302: { lift: 'bench', role: 'variation', ratio: 0.6, axial: 0.1, regions: ['lockout'] },
  wger_189: { lift: 'deadlift', role: 'variation', ratio: 0.9, axial: 1, regions: ['off_floor'] },
  pause_deadlift: {
    lift: 'deadlift',
    role: 'variation',
    ratio: 0.85,
    axial: 1,
    regions: ['off_floor', 'knees', 'technique'],
  },
  snatch_grip_deadlift: { lift: 'deadlift', role: 'variation', ratio: 0.8, axial: 1, regions: ['off_floor'] },
  banded_deadlift: {
    lift: 'deadlift',
    role: 'variation',
    ratio: 0.8,
    axial: 1,
    regions: ['speed', 'lockout'],
  },
  block_pull: { lift: 'deadlift', role: 'variation', ratio: 1, axial: 0.8, regions: ['knees', 'lockout'] },
  dataset_0074: { lift: 'deadlift', role: 'variation', ratio: 1.05, axial: 0.8, regions: ['lockout'] },
  good_morning: { lift: 'deadlift', role: 'variation', ratio: 0.45, axial: 0.9, regions: ['off_floor'] },
  ssb_good_morning: { lift: 'deadlift', role: 'variation', ratio: 0.45, axial: 0.9, regions: ['off_floor'] },
  barbell_rdl: { lift: 'deadlift', role: 'variation', ratio: 0.75, axial: 0.7, regions: ['knees'] },
  wger_627: { lift: 'deadlift', role: 'variation', ratio: 0.75, axial: 0.7, regions: ['off_floor'] },
  trap_bar_deadlift: { lift: 'deadlift', role: 'variation', ratio: 1, axial: 0.7, regions: [] },
  atlas_stone_load: { lift: null, role: 'event', ratio: 0, axial: 0.9, regions: [] },
  log_press: { lift: null, role: 'event', ratio: 0, axial: 0.4, regions: [] },
  axle_press: { lift: null, role: 'event', ratio: 0, axial: 0.4, regions: [] },
  axle_deadlift: { lift: 'deadlift', role: 'event', ratio: 0.85, axial: 1, regions: ['lockout'] },
  yoke_carry: { lift: null, role: 'event', ratio: 0, axial: 1, regions: [] },
  frame_carry: { lift: null, role: 'event', ratio: 0, axial: 0.8, regions: [] },
  keg_carry: { lift: null, role: 'event', ratio: 0, axial: 0.6, regions: [] },
  elbow_crook_carry: { lift: null, role: 'event', ratio: 0, axial: 0.7, regions: [] },
  circus_db_press: { lift: null, role: 'event', ratio: 0, axial: 0.3, regions: [] },
  viking_press: { lift: null, role: 'event', ratio: 0, axial: 0.3, regions: [] },
  farmer_hold: { lift: null, role: 'event', ratio: 0, axial: 0.5, regions: [] },
  dataset_2459: { lift: null, role: 'event', ratio: 0, axial: 0.8, regions: [] },
  dataset_1496: { lift: null, role: 'event', ratio: 0, axial: 0.2, regions: [] },
  wger_1776: { lift: null, role: 'event', ratio: 0, axial: 0.4, regions: [] },
  dataset_3548: { lift: null, role: 'event', ratio: 0, axial: 0.5, regions: [] },
});

/**
 * Has to come after the table, whose keys it reads once. Freezing the table keeps keys from being
 * added or removed later, so the two stay in step.
 */
export const POWERLIFTING_EXERCISE_IDS: ReadonlySet<string> = new Set(Object.keys(POWERLIFTING_MOVEMENTS));

/**
 * The set holds only the table's own keys, which is why it is asked first. Indexing the plain
 * object directly with 'toString' would return the function inherited from Object.prototype, typed
 * as a movement. With the check, that name gives undefined just like an unlisted id such as
 * 'dataset_3017'.
 */
export const powerliftingMovement = (exerciseId: string): PowerliftingMovement | undefined =>
  POWERLIFTING_EXERCISE_IDS.has(exerciseId) ? POWERLIFTING_MOVEMENTS[exerciseId] : undefined;
