import type { EquipmentArea, EquipmentProfile, EquipmentStatus } from '@velmo/contracts';
import {
  EQUIPMENT_AREAS,
  type EquipmentItem,
  equipmentAreas,
  normalizeSearch,
} from '@velmo/exercise-catalog';
import { areaKit, LISTED_KIT, quickKit } from './listed-kit';

type Availability = EquipmentProfile['availability'];

/** In the order in which they are counted. */
export const KIT_STATUSES: readonly EquipmentStatus[] = Object.freeze([
  'present',
  'temporarilyBusy',
  'absent',
  'unknown',
]);

export const kitStatus = (availability: Availability, equipmentId: string): EquipmentStatus =>
  availability[equipmentId] ?? 'unknown';

/** Whether the place has it, be it taken or free. */
export const isThere = (status: EquipmentStatus | undefined): boolean =>
  status === 'present' || status === 'temporarilyBusy';

/** How much of the listed kit a place has. */
export const presentCount = (
  availability: Availability,
  kit: readonly EquipmentItem[] = LISTED_KIT,
): number => kit.filter(({ id }) => isThere(availability[id])).length;

export function statusCounts(
  availability: Availability,
  areas: readonly EquipmentArea[],
): Readonly<Record<EquipmentStatus, number>> {
  const counts = { present: 0, temporarilyBusy: 0, absent: 0, unknown: 0 };
  for (const { id } of areas.flatMap(areaKit)) counts[kitStatus(availability, id)]++;
  return counts;
}

/** Nobody has told yet what is there, which isn't a place without equipment. */
export const isKitUntold = (equipment: EquipmentProfile): boolean =>
  presentCount(equipment.availability) === 0 &&
  statusCounts(equipment.availability, equipmentAreas(equipment)).unknown > 0;

/** For each area, on or off, how much of its kit is there. */
export const areaCounts = (availability: Availability) =>
  Object.fromEntries(
    EQUIPMENT_AREAS.map((area) => {
      const kit = areaKit(area);
      return [area, { have: presentCount(availability, kit), total: kit.length }] as const;
    }),
  ) as Readonly<Record<EquipmentArea, { readonly have: number; readonly total: number }>>;

/** An area's kit as its card lists it. */
export type KitGroup = {
  readonly area: EquipmentArea;
  readonly all: readonly EquipmentItem[];
  readonly popular: readonly EquipmentItem[];
  /** Shown on request. */
  readonly rest: readonly EquipmentItem[];
};

export function kitGroups(areas: readonly EquipmentArea[]): readonly KitGroup[] {
  const isHome = areas.includes('home');
  return areas
    .map((area) => {
      const all = areaKit(area);
      const popular = quickKit(area, isHome);
      return { area, all, popular, rest: all.filter((item) => !popular.includes(item)) };
    })
    .filter(({ all }) => all.length > 0);
}

/** The listed kit that is called like that in either language, also of areas that are off. */
export function searchKit(text: string): readonly EquipmentItem[] {
  const query = normalizeSearch(text);
  return LISTED_KIT.filter(({ id }) => searchable(id).includes(query));
}

let searchTexts: ReadonlyMap<string, string> | undefined;

function searchable(equipmentId: string): string {
  searchTexts ??= new Map(
    LISTED_KIT.map(({ id, name }) => [id, normalizeSearch(`${name.ar} ${name.en}`)] as const),
  );
  return searchTexts.get(equipmentId) ?? '';
}
