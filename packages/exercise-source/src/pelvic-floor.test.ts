import { expect, test } from 'vitest';
import { isPelvicFloorDrill } from './pelvic-floor';

test.each([
  ['wger_2629', 'Bridge', 'جسر', true],
  ['pelvic_floor_hold', 'Hold', 'ثبات', true],
  ['a', 'Slow KEGELS', 'تمرين', true],
  ['a', 'Pelvic-Floor lift', 'تمرين', true],
  ['a', 'Pelvic endurance hold', 'تمرين', true],
  ['a', 'Quick PFMT', 'تمرين', true],
  ['a', 'Lift', 'شد عضلات قاع الحوض بالراحة', true],
  ['a', 'Lift', 'تمرين كيجل', true],
  ['a', 'Pelvic tilt', 'ميل الحوض', false],
  ['a', 'Pelvic floors', 'تمرين', false],
  ['a', 'Pelvicfloor lift', 'تمرين', false],
])('%s, "%s", "%s" belongs to the pelvic-floor practice: %s', (id, en, ar, expected) => {
  expect(isPelvicFloorDrill({ id, name: { ar, en } })).toBe(expected);
});
