import { equipmentSnapshotSchema } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { equipmentAreas } from './areas';
import {
  createDefaultEquipment,
  EQUIPMENT_TEMPLATES,
  type EquipmentTemplate,
  TEMPLATE_AREAS,
} from './places';

const TEMPLATES = Object.keys(EQUIPMENT_TEMPLATES) as EquipmentTemplate[];

test.each(TEMPLATES)('a new place of the kind %s has exactly its kit and its areas', (template) => {
  const place = createDefaultEquipment('place', template);
  expect(equipmentSnapshotSchema.safeParse(place).success).toBe(true);
  const statuses = Object.entries(place.availability);
  expect(statuses).toHaveLength(177);
  const present = statuses.filter(([, status]) => status === 'present').map(([id]) => id);
  expect(present.sort()).toEqual([...EQUIPMENT_TEMPLATES[template]].sort());
  expect(equipmentAreas(place)).toEqual(TEMPLATE_AREAS[template]);
});

test('the id alone names a place, and chooses its kind when none is given', () => {
  expect(createDefaultEquipment()).toEqual(createDefaultEquipment('gym', 'gym'));
  expect(createDefaultEquipment('home')).toMatchObject({ name: 'Home', areas: ['weights', 'home'] });
  expect(createDefaultEquipment('flat', 'home')).toMatchObject({ name: 'Gym', areas: ['weights', 'home'] });
  expect(EQUIPMENT_TEMPLATES.powerlifting_gym).toHaveLength(42);
});
