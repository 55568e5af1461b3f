/*
 * Feeds sample set logs through the real ladder positions and checks when the next workout gets
 * easier and when it earns an extra set. Each case sits close to a threshold of the rules.
 */
import type { SetEvent } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { ladderPositions } from './ladder-positions';
import { daysAgo, ladderInput, NOW, session } from './sample-ladders.testing';
import { calisthenicsSessionSignals } from './session-signals';

const EASY = { effortLabel: 'easy' } as const;
const PARTIAL = { completion: 'partial' } as const;

const signals = (events: readonly SetEvent[], lighterUntilUtc?: string) =>
  calisthenicsSessionSignals({
    now: NOW,
    settings: lighterUntilUtc === undefined ? {} : { lighterUntilUtc },
    events,
    positions: ladderPositions(ladderInput(events)),
  });

// One third is the limit: 2 broken off of 6 sets reach it, 1 of 5 doesn't. The efforts average
// 9.67, above 9.5, over the three sets needed. In the last case the latest session alone decides.
test.each<[string, readonly SetEvent[], boolean]>([
  [
    'a third broken off',
    [...session(1, 'pushup', [6, 6, 6, 6]), ...session(1, 'pushup', [2, 2], PARTIAL)],
    true,
  ],
  [
    'a fifth broken off',
    [...session(1, 'pushup', [6, 6, 6, 6]), ...session(1, 'pushup', [2], PARTIAL)],
    false,
  ],
  ['efforts near the limit', [9, 10, 10].flatMap((rpe) => session(1, 'pushup', [6], { rpe })), true],
  ['an older hard one', [...session(2, 'pushup', [2], PARTIAL), ...session(1, 'pushup', [6, 6])], false],
])('%s asks for an easier workout: %s', (_name, events, cautious) => {
  const reasons = cautious ? [{ code: 'CALI_EASIER_TODAY' }] : [];
  expect(signals(events)).toEqual({ cautious, lighterWeek: false, extraSetLadder: null, reasons });
});

test('a lighter week is cautious until it ends', () => {
  const reasons = [{ code: 'CALI_LIGHTER_WEEK' }];
  expect(signals([], daysAgo(-1))).toMatchObject({ cautious: true, lighterWeek: true, reasons });
  // A week that ends exactly now is over, as the end has to lie in the future.
  expect(signals([], NOW).cautious).toBe(false);
});

test('two easy workouts earn a set on the ladder that is furthest from its exit', () => {
  const easy = [3, 1].flatMap((days) => [
    ...session(days, 'pushup', [6, 6, 6], EASY),
    ...session(days, 'bodyweight_squat', [12, 12], EASY),
  ]);
  expect(signals(easy).extraSetLadder).toBe('squat');
  expect(signals([...easy, ...session(1, 'pushup', [1], PARTIAL)]).extraSetLadder).toBeNull();
  expect(signals(easy, daysAgo(-1)).extraSetLadder).toBeNull();
  // Dropping the first five sets removes the older workout, and a single easy one earns nothing.
  expect(signals(easy.slice(5)).extraSetLadder).toBeNull();
});
