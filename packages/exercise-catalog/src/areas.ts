import {
  type EquipmentArea,
  type EquipmentProfile,
  equipmentAreaSchema,
  type LocalizedText,
} from '@velmo/contracts';
import { CROSSFIT_BOX_TEMPLATE } from './styles/crossfit/kit';
import { POWERLIFTING_GYM_EXTRAS } from './styles/powerlifting/kit';

/** The areas of a place, in the order in which every list shows them. */
export const EQUIPMENT_AREAS: readonly EquipmentArea[] = Object.freeze([...equipmentAreaSchema.options]);

type AreaInfo = { readonly name: LocalizedText; readonly note: LocalizedText };

export const EQUIPMENT_AREA_INFO: Readonly<Record<EquipmentArea, AreaInfo>> = Object.freeze({
  weights: {
    name: { ar: 'أوزان حرة وبنشات', en: 'Free weights & benches' },
    note: {
      ar: 'دمبل، بارات، طارات، بنشات، راك وأدوات صغيرة',
      en: 'Dumbbells, bars, plates, benches, racks and small equipment',
    },
  },
  machines: {
    name: { ar: 'أجهزة وكيبل', en: 'Machines & cables' },
    note: {
      ar: 'كيبل، سميث، أجهزة الصدر والضهر والرجل',
      en: 'Cables, Smith machine, chest, back and leg machines',
    },
  },
  cardio: {
    name: { ar: 'كارديو', en: 'Cardio' },
    note: { ar: 'مشاية، عجلة، إليبتكال، تجديف', en: 'Treadmill, bike, elliptical, rower' },
  },
  bars: {
    name: { ar: 'عقلة ومتوازي', en: 'Pull-up & dip bars' },
    note: {
      ar: 'عقلة، متوازي، حلقات، حبال تعليق',
      en: 'Pull-up bar, dip bars, rings, suspension straps',
    },
  },
  functional: {
    name: { ar: 'منطقة كروس فت / فانكشنال', en: 'CrossFit / functional zone' },
    note: {
      ar: 'ريج، طارات بمبر، وول بول، حبل تسلّق، زلاجة',
      en: 'Rig, bumper plates, wall balls, climbing rope, sled',
    },
  },
  powerlifting: {
    name: { ar: 'ركن باور ليفتنج', en: 'Powerlifting corner' },
    note: {
      ar: 'بنش بطولة، مونوليفت، بارات خاصة، جنازير',
      en: 'Competition bench, monolift, specialty bars, chains',
    },
  },
  strongman: {
    name: { ar: 'أدوات سترونج مان', en: 'Strongman equipment' },
    note: { ar: 'يوك، حجر أطلس، بار لوج، كاوتش', en: 'Yoke, atlas stone, log bar, tyre' },
  },
  pool: {
    name: { ar: 'بيسين', en: 'Swimming pool' },
    note: { ar: 'تمارين سباحة ولوح سباحة', en: 'Swim workouts and kickboard exercises' },
  },
  home: {
    name: { ar: 'حاجات البيت', en: 'Things you have at home' },
    note: { ar: 'كرسي، ترابيزة، فوطة على باب', en: 'Chair, table, towel on a door' },
  },
});

/** What every place has; no area switches these, and no list asks for them. */
export const IMPLIED_EQUIPMENT: ReadonlySet<string> = new Set(['bodyweight', 'wall']);

const ITEMS_BY_AREA: Readonly<Partial<Record<EquipmentArea, readonly string[]>>> = {
  cardio: ['treadmill', 'bike', 'elliptical', 'rower', 'stair_climber', 'air_bike', 'ski_erg'],
  bars: [
    'pullup_bar',
    'doorway_bar',
    'dip_bars',
    'gym_rings',
    'suspension_trainer',
    'parallettes',
    'low_bar',
    'vertical_pole',
    'stall_bars',
    'nordic_anchor',
    'gymnastic_box',
  ],
  functional: [
    'pullup_rig',
    'bumper_plates',
    'wall_ball',
    'slam_ball',
    'd_ball',
    'sandbag',
    'climbing_rope',
    'abmat',
    'sled',
    'battle_rope',
    'ghd',
  ],
  powerlifting: [
    'competition_bench',
    'monolift',
    'cambered_bar',
    'deadlift_bar',
    'chains',
    'bench_boards',
    'deficit_platform',
    'lifting_blocks',
    'calibrated_plates',
    'change_plates',
    'reverse_hyper',
  ],
  strongman: [
    'yoke',
    'farmer_handles',
    'carry_frame',
    'atlas_stone',
    'log_bar',
    'axle_bar',
    'keg',
    'tire',
    'sledgehammer',
  ],
  pool: ['pool', 'swim_kickboard'],
  home: ['chair', 'table', 'towel'],
  weights: [
    'bodyweight',
    'wall',
    'dumbbells',
    'barbell',
    'plates',
    'ez_bar',
    'safety_bar',
    'trap_bar',
    'swiss_bar',
    'kettlebell',
    'bands',
    'medicine_ball',
    'stability_ball',
    'bosu_ball',
    'balance_board',
    'foam_roller',
    'ab_wheel',
    'plyo_box',
    'step_platform',
    'jump_rope',
    'dip_belt',
    'weight_vest',
    'landmine',
    'rack',
    'rack_safeties',
    'roman_chair',
  ],
};

const AREA_OF_ITEM: ReadonlyMap<string, EquipmentArea> = new Map(
  EQUIPMENT_AREAS.flatMap((area) => (ITEMS_BY_AREA[area] ?? []).map((id) => [id, area] as const)),
);

/** The area that an item stands in. Whatever no list names is a machine. */
export function equipmentArea(equipmentId: string): EquipmentArea {
  const isPlainBench = equipmentId.endsWith('bench') && !equipmentId.includes('machine');
  return AREA_OF_ITEM.get(equipmentId) ?? (isPlainBench ? 'weights' : 'machines');
}

/** The areas that a place has: those switched on, and those of which any item is there. */
export function equipmentAreas({
  areas = [],
  availability,
}: Pick<EquipmentProfile, 'areas' | 'availability'>): EquipmentArea[] {
  const on = new Set(areas);
  for (const [id, status] of Object.entries(availability)) {
    const isThere = status === 'present' || status === 'temporarilyBusy';
    if (isThere && !IMPLIED_EQUIPMENT.has(id)) on.add(equipmentArea(id));
  }
  return EQUIPMENT_AREAS.filter((area) => on.has(area));
}

/** What is taken to be there when an area is switched on. */
export function areaStarterKit(area: EquipmentArea): string[] {
  const candidates = STARTER_KITS[area] ?? [];
  return candidates.filter((id) => equipmentArea(id) === area);
}

/** Things that not every such area has. */
const NOT_IN_EVERY_BOX: readonly string[] = ['climbing_rope', 'ghd', 'pullup_rig'];

const STARTER_KITS: Readonly<Partial<Record<EquipmentArea, readonly string[]>>> = {
  pool: ['pool', 'swim_kickboard'],
  functional: CROSSFIT_BOX_TEMPLATE.filter((id) => !NOT_IN_EVERY_BOX.includes(id)),
  powerlifting: POWERLIFTING_GYM_EXTRAS.filter((id) => id !== 'change_plates'),
  strongman: ['yoke', 'farmer_handles', 'atlas_stone', 'log_bar'],
};

/** Switches a whole area of a place on or off. `equipmentIds` are the items that may change. */
export function setEquipmentArea(
  profile: EquipmentProfile,
  area: EquipmentArea,
  on: boolean,
  equipmentIds: readonly string[],
): EquipmentProfile {
  const switchedOn = equipmentAreas(profile);
  const starterKit = on ? areaStarterKit(area) : [];
  const availability = { ...profile.availability };
  for (const id of equipmentIds) {
    if (IMPLIED_EQUIPMENT.has(id) || equipmentArea(id) !== area) continue;
    if (!on) availability[id] = 'absent';
    else if (starterKit.includes(id)) availability[id] = 'present';
    else if (availability[id] === 'absent') availability[id] = 'unknown';
  }
  return {
    ...profile,
    areas: EQUIPMENT_AREAS.filter((some) => (some === area ? on : switchedOn.includes(some))),
    availability,
    ...(!on &&
      profile.busyOverrides && {
        busyOverrides: profile.busyOverrides.filter(({ equipmentId }) => equipmentArea(equipmentId) !== area),
      }),
  };
}
