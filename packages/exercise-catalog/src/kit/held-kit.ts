import type { ExerciseRecord } from '../exercise';

/** Bars that are taken from the floor or from hooks, and then held by nothing but the body. */
export const BARS: ReadonlySet<string> = new Set([
  'barbell',
  'ez_bar',
  'trap_bar',
  'safety_bar',
  'deadlift_bar',
  'cambered_bar',
  'axle_bar',
  'log_bar',
  'smith_machine',
]);
export const FREE_WEIGHTS: ReadonlySet<string> = new Set([
  ...BARS,
  'dumbbells',
  'kettlebell',
  'plates',
  'landmine',
  't_bar_row',
]);
/** The body hangs from it, or is held up on it by the hands. */
export const HANGING_KIT: ReadonlySet<string> = new Set([
  'pullup_bar',
  'pullup_rig',
  'gym_rings',
  'assisted_pullup',
  'assisted_dip',
  'dip_bars',
  'climbing_rope',
  'vertical_pole',
  'stall_bars',
]);
export const SEATED_MACHINES: ReadonlySet<string> = new Set([
  'leg_press',
  'leg_extension',
  'leg_curl',
  'seated_leg_curl',
  'abductor',
  'adductor',
  'chest_press',
  'shoulder_press',
  'pulldown',
  'row_machine',
  'pec_deck',
  'seated_calf',
]);

/** Whether every way of doing the exercise has one of the items. */
export const everyKitHas = (
  { equipmentAlternatives }: Pick<ExerciseRecord, 'equipmentAlternatives'>,
  items: ReadonlySet<string>,
): boolean =>
  equipmentAlternatives.length > 0 &&
  equipmentAlternatives.every((kit) => kit.some((item) => items.has(item)));
