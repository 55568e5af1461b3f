import { muscleIdSchema } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { EQUIPMENT, EVERY_GYM_EQUIPMENT, isListedEquipment } from './equipment';
import { MUSCLES } from './muscles';
import {
  CALISTHENICS_KIT_IDS,
  CALISTHENICS_PARK_TEMPLATE,
  HOME_BAR_TEMPLATE,
} from './styles/calisthenics/kit';
import { CROSSFIT_BOX_TEMPLATE, CROSSFIT_KIT } from './styles/crossfit/kit';
import { POWERLIFTING_GYM_EXTRAS, POWERLIFTING_KIT, STRONGMAN_KIT } from './styles/powerlifting/kit';

test('the muscles are those of the records, in the same order', () => {
  expect(MUSCLES.map((muscle) => muscle.id)).toEqual(muscleIdSchema.options);
});

test('the vocabulary holds every item once, with the familiar ones marked', () => {
  expect(new Set(EQUIPMENT.map((item) => item.id)).size).toBe(177);
  expect(EQUIPMENT).toHaveLength(177);
  expect(EQUIPMENT.filter((item) => item.everyGym)).toHaveLength(31);
  expect(EQUIPMENT.filter((item) => item.common)).toHaveLength(62);
  const unfamiliarBase = EQUIPMENT.slice(0, 27).filter((item) => !item.common);
  expect(unfamiliarBase.map((item) => item.id)).toEqual(['calf_machine']);
});

test('kit lists and place templates name only items that exist', () => {
  const known = new Set(EQUIPMENT.map((item) => item.id));
  const named = [
    EVERY_GYM_EQUIPMENT,
    CALISTHENICS_KIT_IDS,
    CALISTHENICS_PARK_TEMPLATE,
    HOME_BAR_TEMPLATE,
    CROSSFIT_KIT,
    CROSSFIT_BOX_TEMPLATE,
    POWERLIFTING_KIT,
    STRONGMAN_KIT,
    POWERLIFTING_GYM_EXTRAS,
  ].flat();
  expect(named.filter((id) => !known.has(id))).toEqual([]);
});

test.each([
  ['source_rope', false],
  ['v_handle', false],
  ['calf_machine', false],
  ['bodyweight', true],
  ['no_such_item', true],
])('%s is offered in lists: %s', (id, listed) => {
  expect(isListedEquipment(id)).toBe(listed);
});
