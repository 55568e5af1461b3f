/*
 * Checks which English terms change for a region, and that the replacement takes over the capitals
 * and the plural of what it replaces.
 */
import { expect, it } from 'vitest';
import { ENGLISH_TERMINOLOGY_REGIONS, englishGymTerms } from './english-gym-terms';

/**
 * "PUSHUPS" captures "S", becomes "press-upS" and then, being all capitals, "PRESS-UPS".
 * "Elliptical cross-trainer" stays: one rule wants a space before "trainer", the other refuses a
 * following " cross".
 */
const cases: [region: string | undefined, text: string, expected: string][] = [
  ['GB', 'Incline push-up', 'Incline press-up'],
  ['GB', 'Push-Ups', 'Press-ups'],
  ['GB', 'PUSHUPS', 'PRESS-UPS'],
  ['GB', '20 push ups', '20 press-ups'],
  ['GB', 'Push up from your heels, then push up hard', 'Push up from your heels, then push up hard'],
  ['AU', 'Jumping Jacks and a Push-up', 'Star jumps and a Push-up'],
  ['US', 'Star jumps', 'Jumping jacks'],
  ['ZA', 'Elliptical', 'Cross trainer'],
  ['GB', 'elliptical cross trainer', 'cross trainer'],
  ['GB', 'elliptical machine', 'cross trainer'],
  ['GB', 'Elliptical cross-trainer', 'Elliptical cross-trainer'],
  ['NZ', 'stability ball crunch', 'Swiss ball crunch'],
  ['GB', 'Hex Bar Deadlift', 'Trap bar Deadlift'],
  ['ZA', 'Hex Bar Deadlift', 'Hex Bar Deadlift'],
  [undefined, 'Push-up', 'Push-up'],
];
it.each(cases)('in %s, "%s" is "%s"', (region, text, expected) => {
  expect(englishGymTerms(text, region)).toBe(expected);
});

// English aliases are listed in this order, so moving a rule can reorder them.
it('lists the regions in order of first use', () => {
  expect(ENGLISH_TERMINOLOGY_REGIONS).toEqual(['GB', 'IE', 'AU', 'NZ', 'ZA', 'US', 'CA', 'PH']);
});
