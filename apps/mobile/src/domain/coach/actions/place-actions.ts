/*
 * Checks two requests, one about which equipment a training place has and one about moving to
 * another place, and answers with a refusal code or with Arabic and English lines that tell the
 * change. Neither check writes anything: the equipment check returns lines alone, and the place
 * check also returns the place it found. Both put the stored place name through the same lookup
 * before it goes into a line.
 */
import type { EquipmentArea, LocalizedText } from '@velmo/contracts';
import { EQUIPMENT, EQUIPMENT_AREA_INFO } from '@velmo/exercise-catalog';
import { asWritten } from '@velmo/training-engine';
import { FIRST_GYM_NAME } from '../../person/places/gyms';
import { type ActionCheck, isEmpty, refused } from './action-check';
import { equipmentNames, type LineOf, listLines } from './named-lines';

export const checkEquipment: ActionCheck<'equipment'> = (action, { running: { place } }) => {
  const { present, absent, areasOn, areasOff } = action;
  if (!place) return refused('NO_PLACE');
  if (isEmpty([present, absent, areasOn, areasOff])) return refused('EMPTY');
  // The bodyweight id fails here as well, in either list, because no place can have or lack it.
  if (![...present, ...absent].every(isEquipment)) return refused('UNKNOWN_EQUIPMENT');
  // Items are compared with items and areas with areas: one id in both `present` and `absent` is a
  // clash, while an area in `areasOn` beside one item in `absent` is not.
  const isClash =
    present.some((id) => absent.includes(id)) || areasOn.some((area) => areasOff.includes(area));
  if (isClash) return refused('CONFLICT');
  const name = placeName(place.name);
  return {
    lines: [
      ...listLines(equipmentNames(present), (items) => ({
        ar: `موجود في ${name.ar}: ${items.ar}`,
        en: `Available at ${name.en}: ${items.en}`,
      })),
      ...listLines(equipmentNames(absent), (items) => ({
        ar: `مش موجود في ${name.ar}: ${items.ar} (التمارين بتتبدل)`,
        en: `Not at ${name.en}: ${items.en} (exercises get swapped)`,
      })),
      ...listLines(areasOn.map(areaName), AREAS_ON),
      ...listLines(areasOff.map(areaName), AREAS_OFF),
    ],
  };
};

export const checkPlace: ActionCheck<'place'> = ({ placeId }, { state, running }) => {
  const place = state.places.find(({ id }) => id === placeId);
  if (!place) return refused('UNKNOWN_PLACE');
  if (placeId === running.place?.id) return refused('NO_CHANGE');
  const name = placeName(place.name);
  return {
    place,
    lines: [{ ar: `مكان التمرين: ${name.ar}`, en: `Training place: ${name.en}` }],
  };
};

/** A first place is stored under a name of the app's. */
const placeName = (name: string): LocalizedText => OWN_NAMES.get(name) ?? asWritten(name);
const GYM: LocalizedText = { ar: 'الجيم', en: 'your gym' };
/**
 * Keyed by the exact stored name, so a name in other letter case is not translated.
 */
const OWN_NAMES: ReadonlyMap<string, LocalizedText> = new Map([
  [FIRST_GYM_NAME, GYM],
  ['Gym', GYM],
  ['Home', { ar: 'البيت', en: 'home' }],
]);

const areaName = (area: EquipmentArea) => EQUIPMENT_AREA_INFO[area].name;

/** Whether a place can have the item or lack it. */
export const isEquipment = (equipmentId: string): boolean =>
  equipmentId !== 'bodyweight' && EQUIPMENT.some(({ id }) => id === equipmentId);

const AREAS_ON: LineOf = (names) => ({
  ar: `أقسام موجودة في المكان: ${names.ar}`,
  en: `Areas at this place: ${names.en}`,
});
const AREAS_OFF: LineOf = (names) => ({
  ar: `أقسام مش موجودة في المكان: ${names.ar}`,
  en: `Areas this place doesn't have: ${names.en}`,
});
