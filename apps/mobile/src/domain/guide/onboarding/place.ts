import { type EquipmentProfile, resolveTrainingStyle, type TrainingStyle } from '@velmo/contracts';
import {
  createDefaultEquipment,
  type EquipmentTemplate,
  IMPLIED_EQUIPMENT,
  TEMPLATE_AREAS,
} from '@velmo/exercise-catalog';
import type { AppState } from '../../../state/app-state';
import { plannedAnew } from '../../basics/planned-anew';
import { LISTED_KIT_IDS } from '../../person/places/listed-kit';

/** Where people of a style train, the likeliest first. */
const STYLE_PLACES: Partial<Record<TrainingStyle, readonly EquipmentTemplate[]>> = {
  calisthenics: ['home_bar', 'bodyweight', 'calisthenics_park'],
  crossfit: ['crossfit_box'],
  powerlifting: ['powerlifting_gym'],
};
const USUAL_PLACES: readonly EquipmentTemplate[] = ['gym', 'home', 'home_bands', 'bodyweight', 'home_gym'];

/** The kinds of place to choose from, the likeliest first. */
export const placesFor = (style: TrainingStyle): readonly EquipmentTemplate[] => [
  ...new Set([...(STYLE_PLACES[style] ?? []), ...USUAL_PLACES]),
];

type Kit = Pick<EquipmentProfile, 'availability' | 'areas'>;

/** What the user has ticked, or was ticked for them. */
export const presentKit = ({ availability }: Pick<Kit, 'availability'>): string[] =>
  LISTED_KIT_IDS.filter((id) => availability[id] === 'present');

/** The kind of place that some equipment is most like: one to choose from, or what was chosen for another style. */
export function likeliestPlace(equipment: Kit, style: TrainingStyle): EquipmentTemplate {
  const earlier = placeOfAnotherStyle(equipment, style);
  if (earlier) return earlier;
  const [first = 'gym', ...others] = placesFor(style);
  const kit = new Set(presentKit(equipment));
  const difference = (place: EquipmentTemplate) => {
    const usual = new Set(presentKit(createDefaultEquipment(place, place)));
    const missing = [...usual].filter((id) => !kit.has(id)).length;
    return missing + [...kit].filter((id) => !usual.has(id)).length;
  };
  return others.reduce((best, place) => (difference(place) < difference(best) ? place : best), first);
}

/** Fits out the place as one of its kind. Its name, its load steps and the weights of its bars stay. */
export function withPlace(state: AppState, place: EquipmentTemplate): AppState {
  const { id, name, incrementsKg, implementWeightsKg } = state.equipment;
  return {
    ...plannedAnew(state),
    equipment: {
      ...createDefaultEquipment(id, place),
      name,
      incrementsKg,
      ...(implementWeightsKg && { implementWeightsKg }),
    },
  };
}

/** Whether the place is still to be chosen: nobody has, or only for a style that they have left. "No equipment" is a choice too. */
export function isPlaceOpen({ onboardingDone, equipment, profile }: Placed): boolean {
  if (onboardingDone) return false;
  return (
    isUntouched(equipment) || placeOfAnotherStyle(equipment, resolveTrainingStyle(profile)) !== undefined
  );
}
type Placed = Pick<AppState, 'onboardingDone' | 'equipment' | 'profile'>;

/** Nobody has come to the question about it: a new profile names a gym's areas, but nothing in them. */
export const isUntouched = ({ availability, areas = [] }: Kit): boolean =>
  areas.length > TEMPLATE_AREAS.bodyweight.length &&
  Object.entries(availability).every(([id, status]) => IMPLIED_EQUIPMENT.has(id) || status === 'unknown');

/** Chosen for a style that the user has left since, and never changed. */
function placeOfAnotherStyle(equipment: Kit, style: TrainingStyle): EquipmentTemplate | undefined {
  const kit = presentKit(equipment).join();
  const isLike = (place: EquipmentTemplate) => kitOf(place) === kit;
  return placesFor(style).some(isLike) ? undefined : Object.values(STYLE_PLACES).flat().find(isLike);
}

const kitOf = (place: EquipmentTemplate): string => presentKit(createDefaultEquipment(place, place)).join();
