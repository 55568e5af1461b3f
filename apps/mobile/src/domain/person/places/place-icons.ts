import type { EquipmentArea, EquipmentProfile } from '@velmo/contracts';
import { type EquipmentTemplate, equipmentAreas } from '@velmo/exercise-catalog';

/** The sign of each area. */
export const AREA_ICON = Object.freeze({
  weights: 'barbell',
  machines: 'fitness',
  cardio: 'bicycle',
  bars: 'body',
  functional: 'flash',
  powerlifting: 'trophy',
  strongman: 'medal',
  pool: 'water',
  home: 'home',
} as const satisfies Record<EquipmentArea, string>);

/** The equipment whose picture stands for an area. */
export const AREA_KIT_ICON: Readonly<Record<EquipmentArea, string>> = Object.freeze({
  weights: 'dumbbells',
  machines: 'cable',
  cardio: 'treadmill',
  bars: 'pullup_bar',
  functional: 'wall_ball',
  powerlifting: 'competition_bench',
  strongman: 'yoke',
  pool: 'pool',
  home: 'chair',
});

/** The equipment whose picture stands for a kind of place. */
export const TEMPLATE_KIT_ICON: Readonly<Record<EquipmentTemplate, string>> = Object.freeze({
  gym: 'barbell',
  home: 'dumbbells',
  home_gym: 'rack',
  hotel: 'treadmill',
  bodyweight: 'bodyweight',
  home_bands: 'bands',
  home_bar: 'pullup_bar',
  calisthenics_park: 'dip_bars',
  crossfit_box: 'wall_ball',
  powerlifting_gym: 'competition_bench',
});

/** The sign of a place, by the areas that it has. */
export function placeIcon(areas: readonly EquipmentArea[]) {
  const has = (area: EquipmentArea) => areas.includes(area);
  if (has('functional')) return 'flash';
  if (has('powerlifting')) return 'trophy';
  if (has('machines')) return 'barbell';
  if (has('home')) return 'home';
  if (has('bars') && !has('weights')) return 'body';
  return areas.length > 0 ? 'fitness' : 'body';
}

/** Nobody calls a home a gym, and none is crowded. With wall balls or a heavy barbell it is still one. */
export function isHome(kit: Pick<EquipmentProfile, 'areas' | 'availability'>): boolean {
  const areas = equipmentAreas(kit);
  return areas.includes('home') && !areas.includes('machines');
}
