import { onceEach } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';

/** A kind of equipment by which one looks for an exercise. */
export type EquipmentFamily =
  'barbell' | 'dumbbell' | 'kettlebell' | 'machine' | 'cable' | 'bodyweight' | 'band' | 'other';

/** Every kind of equipment that an exercise can be done with. */
export function equipmentFamilies({
  equipmentAlternatives,
  loadSemantics,
}: Pick<ExerciseRecord, 'equipmentAlternatives' | 'loadSemantics'>): ReadonlySet<EquipmentFamily> {
  const families = familiesOfAlternatives(equipmentAlternatives);
  return loadSemantics !== 'band' || families.has('band') ? families : new Set([...families, 'band']);
}

/** Exercises with the same equipment share their list of it, so ten times fewer are worked out than there are. */
const familiesOfAlternatives = onceEach(
  (alternatives: ExerciseRecord['equipmentAlternatives']): ReadonlySet<EquipmentFamily> =>
    new Set(alternatives.flatMap(familiesOfKit)),
);

/** The families of items that are all needed. A bar to hang from says nothing where there are weights as well. */
function familiesOfKit(kit: readonly string[]): EquipmentFamily[] {
  const either: EquipmentFamily[] = kit.includes(BARBELL_OR_DUMBBELL) ? ['barbell', 'dumbbell'] : [];
  const families = kit.flatMap((id) => (id === BARBELL_OR_DUMBBELL ? [] : (familyOf(id) ?? [])));
  const loaded = families.filter((family) => family !== 'bodyweight');
  if (loaded.length > 0) return [...either, ...loaded];
  const isBodyweight = families.length > 0 || kit.every((id) => ACCESSORIES.has(withoutSource(id)));
  return isBodyweight ? [...either, 'bodyweight'] : either;
}

function familyOf(equipmentId: string): EquipmentFamily | undefined {
  const id = withoutSource(equipmentId);
  const beginsWith = (start: string) => id.startsWith(start);
  const holds = (word: string) => id.includes(word);
  if (ACCESSORIES.has(id) || CARDIO_MACHINES.has(id)) return undefined;
  if (BARBELLS.has(id) || BARBELL_BEGINNINGS.some(beginsWith)) return 'barbell';
  if (beginsWith('dumbbell') || beginsWith('dumbell')) return 'dumbbell';
  if (beginsWith('kettlebell')) return 'kettlebell';
  if (holds('cable')) return 'cable';
  if (holds('band')) return 'band';
  if (BODYWEIGHT.has(id)) return 'bodyweight';
  if (OTHER_WORDS.some(holds) || id.endsWith('weight')) return 'other';
  return 'machine';
}

/** Items of the open datasets have names of their own, behind this. */
const withoutSource = (id: string): string => (id.startsWith('source_') ? id.slice('source_'.length) : id);

const BARBELL_OR_DUMBBELL = 'source_barbell_or_dumbbell';

const idsOf = (list: string): ReadonlySet<string> => new Set(list.trim().split(/\s+/));

/** They only go with other equipment. */
const ACCESSORIES = idsOf(`
  bench flat_bench adjustable_bench decline_bench preacher_bench competition_bench bench_boards
  plates calibrated_plates bumper_plates change_plates weight_plate chains v_bar
  rack rack_safeties monolift deficit_platform lifting_blocks box plyo_box gymnastic_box step mat abmat nordic_anchor
  rope_handle straight_handle v_handle d_handle ankle_strap dip_belt weight_vest
`);

const CARDIO_MACHINES = idsOf(`
  treadmill bike stationary_bike elliptical elliptical_machine rower stair_climber stepmill_machine air_bike jump_rope
  battle_rope ski_erg skierg_machine upper_body_ergometer pool
`);

const BARBELLS = idsOf('bar olympic_barbell');

const BARBELL_BEGINNINGS = [
  'barbell',
  'ez_bar',
  'trap_bar',
  'safety_bar',
  'swiss_bar',
  'cambered_bar',
  'deadlift_bar',
  'axle_bar',
  'log_bar',
  'landmine',
];

const BODYWEIGHT = idsOf(`
  bodyweight none no_equipment pullup_bar pullup_rig doorway_bar low_bar stall_bars vertical_pole dip_bars dip_station
  parallel_bars wall chair table towel step_platform rings gym_rings suspension_trainer roman_chair ghd swiss_ball
  stability_ball parallettes weighted
`);

const OTHER_WORDS = [
  'ball',
  'roller',
  'wheel',
  'hammer',
  'tire',
  'rope',
  'board',
  'sled',
  'sandbag',
  'stone',
  'keg',
  'yoke',
  'frame',
  'farmer_handles',
  'kickboard',
];
