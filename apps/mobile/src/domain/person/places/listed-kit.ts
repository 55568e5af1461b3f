import type { EquipmentArea } from '@velmo/contracts';
import {
  EQUIPMENT,
  EQUIPMENT_AREAS,
  type EquipmentItem,
  equipmentArea,
  IMPLIED_EQUIPMENT,
  isListedEquipment,
} from '@velmo/exercise-catalog';

const familiarity = ({ everyGym, common }: EquipmentItem): number => (everyGym ? 0 : common ? 1 : 2);

/** The equipment that users may tick, what every gym has first. */
export const LISTED_KIT: readonly EquipmentItem[] = Object.freeze(
  EQUIPMENT.filter(({ id }) => isListedEquipment(id) && !IMPLIED_EQUIPMENT.has(id)).sort(
    (a, b) => familiarity(a) - familiarity(b),
  ),
);

/** What switching an area on or off may change. */
export const LISTED_KIT_IDS: readonly string[] = Object.freeze(LISTED_KIT.map(({ id }) => id));

const KIT_OF_AREA = new Map(
  EQUIPMENT_AREAS.map((area) => [area, LISTED_KIT.filter(({ id }) => equipmentArea(id) === area)] as const),
);

/** All listed equipment of an area. */
export const areaKit = (area: EquipmentArea): readonly EquipmentItem[] => KIT_OF_AREA.get(area) ?? [];

/** What an area offers first. A home lacks some of what every gym has. */
export function quickKit(area: EquipmentArea, home = false): readonly EquipmentItem[] {
  const isOffered = (item: EquipmentItem) =>
    !GYM_FLOOR.includes(area) || familiarity(item) < 2 || ALWAYS_OFFERED.includes(item.id);
  const offered = areaKit(area).filter(isOffered);
  if (!home) return offered;
  const isUsual = ({ id }: EquipmentItem) => USUAL_AT_HOME.includes(id);
  return [
    ...offered.filter(isUsual),
    ...offered.filter((item) => !isUsual(item) && !RARE_AT_HOME.includes(item.id)),
  ];
}

const GYM_FLOOR: readonly EquipmentArea[] = ['weights', 'machines', 'cardio', 'bars'];
const ALWAYS_OFFERED: readonly string[] = ['gym_rings', 'suspension_trainer', 'parallettes'];
const USUAL_AT_HOME: readonly string[] = ['dumbbells', 'bands'];
const RARE_AT_HOME: readonly string[] = [
  'preacher_bench',
  'roman_chair',
  'decline_bench',
  'rack_safeties',
  'dip_belt',
];
