/*
 * Holds the equipment catalogue against what the app lists, draws and names: the kit of each area,
 * the pictures, the kinds of place and their signs. Many expectations are exact counts or ids, so
 * a new item, picture or template fails here until the numbers are brought up to date.
 */
import type { EquipmentArea } from '@velmo/contracts';
import { EQUIPMENT, EQUIPMENT_AREAS, EQUIPMENT_TEMPLATES, TEMPLATE_AREAS } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { PICTURE_FILES } from '../../../device/picture-files.generated';
import { equipmentIllustration, KELTO_EQUIPMENT_ICONS } from '../../training/media/equipment-icons';
import { equipmentPreviewExercise } from '../../training/media/preview-exercise';
import { areaKit, LISTED_KIT, quickKit } from './listed-kit';
import { LOCATION_TEMPLATES } from './location-templates';
import { AREA_KIT_ICON, isHome, placeIcon, TEMPLATE_KIT_ICON } from './place-icons';

it('lists what can be ticked, what every gym has first, and offers a part of it first', () => {
  // The area totals below add up to this as well (28 + 51 + 7 + 11 + 11 + 11 + 9 + 2 + 3), so no
  // listed item is without an area.
  expect(LISTED_KIT).toHaveLength(133);
  expect(LISTED_KIT.slice(0, 7).map(({ id }) => id)).toEqual(
    'dumbbells bench barbell plates rack cable pulldown'.split(' '),
  );
  // For each area: all its kit, what is offered first, and what is offered first at home. Weights
  // go from 28 to 21 by familiarity, then to 16 without the five items that are rare at home.
  const counts = EQUIPMENT_AREAS.map((area) => [areaKit(area), quickKit(area), quickKit(area, true)]);
  expect(
    Object.fromEntries(EQUIPMENT_AREAS.map((area, at) => [area, counts[at]?.map((kit) => kit.length)])),
  ).toEqual({
    weights: [28, 21, 16],
    machines: [51, 32, 32],
    cardio: [7, 5, 5],
    bars: [11, 5, 5],
    functional: [11, 11, 11],
    powerlifting: [11, 11, 11],
    strongman: [9, 9, 9],
    pool: [2, 2, 2],
    home: [3, 3, 3],
  });
  // The last three are offered whatever their familiarity. Their order is that of the listed kit,
  // not of ALWAYS_OFFERED.
  expect(quickKit('bars').map(({ id }) => id)).toEqual(
    'pullup_bar dip_bars suspension_trainer gym_rings parallettes'.split(' '),
  );
});

it('has a picture for all equipment but the body and what imports leave vague', () => {
  const files = Object.keys(PICTURE_FILES).filter((name) => name.startsWith('equipment/'));
  const shown = new Set(Object.values(KELTO_EQUIPMENT_ICONS).map(({ builtIn }) => builtIn));
  // Equality works both ways: no icon without its file, and no file that no icon uses. Only the
  // icons are sorted here, so the file list must already be in order.
  expect([...shown].sort()).toEqual(files);
  const without = EQUIPMENT.map(({ id }) => id).filter((id) => !KELTO_EQUIPMENT_ICONS[id]);
  expect(without.filter((id) => !id.startsWith('source_'))).toEqual(['bodyweight']);
  expect(without).toHaveLength(14);
  expect(['bodyweight', 'source_machine'].map(equipmentIllustration)).toEqual(['bodyweight', 'equipment']);
  const signs = [...Object.values(AREA_KIT_ICON), ...Object.values(TEMPLATE_KIT_ICON)];
  expect(signs.filter((id) => id !== 'bodyweight' && !KELTO_EQUIPMENT_ICONS[id])).toEqual([]);
});

it('knows every kind of place, and its sign', () => {
  expect(LOCATION_TEMPLATES.map(({ id }) => id).sort()).toEqual(Object.keys(EQUIPMENT_TEMPLATES).sort());
  // Signs come from a template's areas, not from the icon in its row: the hotel's row says
  // 'business', yet its sign is 'barbell'.
  expect(LOCATION_TEMPLATES.map(({ id }) => placeIcon(TEMPLATE_AREAS[id]))).toEqual(
    'barbell home home home barbell home home fitness flash trophy'.split(' '),
  );
  expect([placeIcon(['bars']), placeIcon([])]).toEqual(['body', 'body']);
});

it('calls a home a home, also with wall balls in it', () => {
  const withAreas = (...areas: EquipmentArea[]) => isHome({ areas, availability: {} });
  expect(withAreas('home', 'weights', 'functional')).toBe(true);
  expect(withAreas('home', 'weights', 'machines')).toBe(false);
});

it('shows kit in use by the best known exercise that has a picture', () => {
  expect(equipmentPreviewExercise('barbell')).toBe('barbell_rdl');
  expect(equipmentPreviewExercise('nothing')).toBeUndefined();
});
