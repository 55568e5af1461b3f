/*
 * Checks the choice of text, the filter for food and the walk through the stops, mostly against
 * the real list. The expected numbers are places in that list, so they change when a stop is added
 * or moved.
 */
import { expect, it } from 'vitest';
import {
  advanceSequence,
  nextAvailableStop,
  stopBody,
  stopsFor,
  TOUR_ANCHORS,
  TOUR_STOPS,
} from './tour-stops';

const [HOME] = TOUR_STOPS;
if (!HOME) throw new Error('No first stop');

it('says what fits the card that is on the screen', () => {
  const rest = stopBody(HOME, TOUR_ANCHORS.homeRestDay);
  expect(rest.en).toContain('Rest is part of the plan');
  expect(stopBody(HOME, TOUR_ANCHORS.homeToday)).toBe(HOME.body);
  // The key wins over the anchor, even when the key is itself an anchor's id.
  expect(stopBody(HOME, TOUR_ANCHORS.homeToday, TOUR_ANCHORS.homeRestDay)).toBe(rest);
});

it('passes over food for who logs none', () => {
  expect(stopsFor(TOUR_STOPS, { nutritionEnabled: false }).map(({ id }) => id)).toEqual([
    'home',
    'askKivo',
    'train',
    'progress',
    'you',
  ]);
});

it('goes on to the next stop that a screen shows', () => {
  const isPresent = (anchorId: string) => anchorId === TOUR_ANCHORS.foodLog;
  // A start of -1 searches from the beginning, and "food" stands at 3.
  expect(nextAvailableStop(TOUR_STOPS, -1, isPresent)).toBe(3);
  expect(nextAvailableStop(TOUR_STOPS, 4, isPresent)).toBe(-1);
});

it('remembers which stops were missing', () => {
  expect(advanceSequence(TOUR_STOPS, 0, 'missing')).toEqual({ index: 1, skipped: ['home'] });
  expect(advanceSequence(TOUR_STOPS, 5, 'next', ['home'])).toEqual({ index: -1, skipped: ['home'] });
});
