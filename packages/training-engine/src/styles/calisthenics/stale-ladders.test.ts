/*
 * Checks staleLadders against short training logs, where the first argument of session tells how
 * many days before NOW the sets were done.
 */
import { expect, test } from 'vitest';
import { ladderPositions } from './ladder-positions';
import { ladderInput, NOW, placeWith, session } from './sample-ladders.testing';
import { staleLadders } from './stale-ladders';

const positions = ladderPositions(ladderInput());
const week = [
  ...session(1, 'pullup', [5]),
  ...session(2, 'pushup', [5]),
  ...session(3, 'bodyweight_squat', [9]),
];

test('a weekly ladder left for a week is stale, once the user has trained that long', () => {
  // With dip at 8 days the log reaches back past the 7-day limit; at 5 days it doesn't, so nothing
  // can be stale yet.
  const stale = (days: number) =>
    staleLadders({ now: NOW, positions, events: [...week, ...session(days, 'dip', [5])] });
  expect(stale(8)).toEqual(['dip']);
  expect(stale(5)).toEqual([]);
});

test('the longest left comes first, and what needs missing kit not at all', () => {
  const events = [...session(1, 'pushup', [5]), ...session(9, 'pullup', [5]), ...session(12, 'dip', [5])];
  // Squat has no set at all, which ranks it before dip (12 days) and pull (9).
  expect(staleLadders({ now: NOW, positions, events })).toEqual(['squat', 'dip', 'pull']);
  const atHome = ladderPositions(ladderInput([], { equipment: placeWith() }));
  expect(staleLadders({ now: NOW, positions: atHome, events })).toEqual(['squat']);
  // Without the push-ups nothing was trained this week, so the list is empty.
  expect(staleLadders({ now: NOW, positions, events: events.slice(1) })).toEqual([]);
});
