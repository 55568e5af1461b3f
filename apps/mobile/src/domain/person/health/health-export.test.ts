/*
 * Checks which workouts are picked for the phone's health store, which kind each is sent as, and
 * how the ids of those sent are remembered. Sessions are placed by minutes before a fixed `NOW`,
 * so the limit of a month can be tested to the minute.
 */
import { expect, it, test } from 'vitest';
import { sampleSession } from '../../../state/samples';
import { testBlock, testPlan, testSet } from '../../workout/sample-workout.testing';
import { healthWorkoutKind, pendingHealthWorkouts, withExported } from './health-export';

const NOW = '2026-03-02T17:00:00.000Z';
const minutesAgo = (minutes: number) => new Date(Date.parse(NOW) - minutes * 60_000).toISOString();
const MONTH = 30 * 24 * 60;

/**
 * Fifty minutes long unless `changes` says otherwise.
 */
const finished = (
  number: number,
  endedMinutesAgo: number,
  changes: Parameters<typeof sampleSession>[1] = {},
) =>
  sampleSession(number, {
    startedAt: minutesAgo(endedMinutesAgo + 50),
    finishedAt: minutesAgo(endedMinutesAgo),
    ...changes,
  });

test('sends each recent workout once, by its type and times alone', () => {
  const { plan } = sampleSession(0);
  const long = { ...plan, title: { ar: '', en: 'x'.repeat(120) } };
  // Only the first two qualify. The others each miss by one thing: a minute too old, imported, no
  // length, already exported, its only set deleted, still active.
  const sessions = [
    finished(1, 10, { plan: long, note: 'secret' }),
    finished(2, MONTH),
    finished(3, MONTH + 1),
    finished(4, 10, { plan: { ...plan, focus: 'imported' } }),
    finished(5, 10, { startedAt: minutesAgo(10) }),
    finished(6, 10),
    finished(7, 10),
    finished(8, 10, { status: 'active' }),
  ];
  const sets = sessions.map(({ id }, index) =>
    testSet(index, 'barbell_bench', { sessionId: id, ...(index === 6 && { deletedAtUtc: NOW }) }),
  );
  const ids = sessions.map(({ id }) => id);
  const pending = pendingHealthWorkouts({
    sessions,
    sets,
    exported: [ids[5] ?? ''],
    now: NOW,
    locale: 'ar-EG',
  });
  // The one that ended a month ago comes before the recent one, though the list has them the other
  // way round.
  expect(pending.map(({ sessionId }) => sessionId)).toEqual([ids[1], ids[0]]);
  // Compared whole, so a note that slipped in would fail. The title is cut to 100 characters, 8 of
  // prefix and 92 of the name, and is English because the Arabic one is empty.
  expect(pending[1]).toEqual({
    sessionId: ids[0],
    kind: 'strength',
    start: minutesAgo(60),
    end: minutesAgo(10),
    title: `Velmo · ${'x'.repeat(92)}`,
  });
});

it.each([
  [['barbell_bench', 'treadmill_run'], {}, 'strength'],
  [['treadmill_run'], {}, 'treadmill'],
  [['walking', 'treadmill_walk'], {}, 'walking'],
  [['outdoor_run', 'rowing_cardio'], {}, 'mixedCardio'],
  [['outdoor_run', 'rowing_cardio'], { intensity: 'intervals' }, 'hiit'],
  [['jump_rope'], {}, 'mixedCardio'],
  [['cat_cow', 'childs_pose'], {}, 'mobility'],
  [['barbell_bench'], { focus: 'care' }, 'mobility'],
  [['gone'], {}, 'strength'],
] as const)(
  '%j with %j is %s',
  (done, { intensity, focus }: { intensity?: 'intervals'; focus?: string }, kind) => {
    // The plan holds cycling in every row, yet none comes out as cycling: the sets that were done
    // decide.
    const plan = testPlan([testBlock('cycling', intensity && { intensity })]);
    const session = sampleSession(1, { plan: focus ? { ...plan, focus } : plan });
    expect(
      healthWorkoutKind(
        session,
        done.map((id, index) => testSet(index, id)),
      ),
    ).toBe(kind);
  },
);

test('what was sent is remembered for the last 300', () => {
  const ids = Array.from({ length: 299 }, (_, index) => `${index}`);
  // Of the four, `298` is known already, which makes 302 ids. The two oldest, `0` and `1`, go.
  const more = withExported(ids, ['298', 'a', 'b', 'c']);
  expect([more.length, more[0], more.at(-1)]).toEqual([300, '2', 'c']);
  expect(withExported(undefined, ['a'])).toEqual(['a']);
});
