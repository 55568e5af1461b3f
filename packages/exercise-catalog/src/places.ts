import type { EquipmentArea, EquipmentProfile } from '@velmo/contracts';
import { EQUIPMENT, EVERY_GYM_EQUIPMENT } from './equipment';
import { CALISTHENICS_PARK_TEMPLATE, HOME_BAR_TEMPLATE } from './styles/calisthenics/kit';
import { CROSSFIT_BOX_TEMPLATE } from './styles/crossfit/kit';
import { POWERLIFTING_GYM_EXTRAS } from './styles/powerlifting/kit';

/** The kinds of place that a new profile can start from. */
export type EquipmentTemplate =
  | 'gym'
  | 'home'
  | 'home_gym'
  | 'hotel'
  | 'bodyweight'
  | 'crossfit_box'
  | 'calisthenics_park'
  | 'home_bands'
  | 'home_bar'
  | 'powerlifting_gym';

/** What each kind of place has. */
export const EQUIPMENT_TEMPLATES: Readonly<Record<EquipmentTemplate, readonly string[]>> = Object.freeze({
  gym: EVERY_GYM_EQUIPMENT,
  home: Object.freeze(['bodyweight', 'wall', 'dumbbells']),
  home_gym: Object.freeze([
    'bodyweight',
    'wall',
    'dumbbells',
    'adjustable_bench',
    'bench',
    'barbell',
    'plates',
    'ez_bar',
    'rack',
    'pullup_bar',
    'bands',
    'kettlebell',
  ]),
  hotel: Object.freeze([
    'bodyweight',
    'wall',
    'dumbbells',
    'bench',
    'adjustable_bench',
    'cable',
    'treadmill',
    'bike',
    'elliptical',
  ]),
  bodyweight: Object.freeze(['bodyweight', 'wall']),
  crossfit_box: CROSSFIT_BOX_TEMPLATE,
  calisthenics_park: CALISTHENICS_PARK_TEMPLATE,
  home_bands: Object.freeze(['bodyweight', 'wall', 'bands']),
  home_bar: HOME_BAR_TEMPLATE,
  powerlifting_gym: Object.freeze([...EVERY_GYM_EQUIPMENT, ...POWERLIFTING_GYM_EXTRAS]),
});

const areas = (...ids: EquipmentArea[]): readonly EquipmentArea[] => Object.freeze(ids);

export const TEMPLATE_AREAS: Readonly<Record<EquipmentTemplate, readonly EquipmentArea[]>> = Object.freeze({
  gym: areas('weights', 'machines', 'cardio', 'bars'),
  home: areas('weights', 'home'),
  home_gym: areas('weights', 'bars', 'home'),
  hotel: areas('weights', 'machines', 'cardio'),
  bodyweight: areas('home'),
  crossfit_box: areas('weights', 'cardio', 'bars', 'functional'),
  calisthenics_park: areas('weights', 'bars'),
  home_bands: areas('weights', 'home'),
  home_bar: areas('weights', 'bars', 'home'),
  powerlifting_gym: areas('weights', 'machines', 'cardio', 'bars', 'powerlifting'),
});

/** A new place: what its kind has is there, everything else isn't known yet. */
export function createDefaultEquipment(
  id = 'gym',
  template: EquipmentTemplate = id === 'home' ? 'home' : 'gym',
): EquipmentProfile {
  const kit = EQUIPMENT_TEMPLATES[template];
  return {
    id,
    name: id === 'home' ? 'Home' : 'Gym',
    areas: [...TEMPLATE_AREAS[template]],
    confirmedOnly: true,
    availability: Object.fromEntries(
      EQUIPMENT.map((item) => [item.id, kit.includes(item.id) ? 'present' : 'unknown']),
    ),
    incrementsKg: {},
  };
}
