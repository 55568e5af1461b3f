/*
 * Logs a few lifts for somebody of 75 kg and looks whether tooHeavyIds then holds back the
 * pull-up.
 */
import { expect, it } from 'vitest';
import { logged } from '../people/history.testing';
import { NOW, PERSON_ID, person } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { tooHeavyIds } from './too-heavy';

// One rep has to reach 82.5 kg on the pulldown (1.1 × 75), or 63.75 kg on the row (0.85 × 75),
// which counts only without a pulldown.
it.each([
  ['rows a third of their weight', { cable_row: [25, 8] }, true],
  ['rows nearly all of it', { cable_row: [60, 8] }, false],
  ['rows little, but pulls down as much as they weigh', { cable_row: [25, 8], lat_pulldown: [75, 8] }, false],
  ['has pulled nothing', { leg_press: [100, 8] }, false],
] as const)('sends nobody to the pull-up bar who %s: %s', (_, lifts, isTooHeavy) => {
  const events = logged(PERSON_ID, NOW, 3, [[3, lifts]]);
  const request = readPlanningRequest(person({ events, bodyweightKg: 75 }));
  expect(tooHeavyIds(request).has('pullup')).toBe(isTooHeavy);
});
