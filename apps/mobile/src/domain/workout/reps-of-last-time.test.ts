import { expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { sampleId } from '../../state/samples';
import { withExerciseAnswer } from './live/exercise-answer';
import { countedIds, testBlock, testPlan } from './sample-workout.testing';
import { withStartedWorkout } from './start-workout';

it.each([
  ['asks each set for the reps of last time, within the range', { suggestedLoadKg: 60 }, [10, 12, 9]],
  ['leaves the plan’s reps where more is left in reserve', { suggestedLoadKg: 60, targetRir: 4 }, [9, 9, 9]],
  ['begins at the bottom with another load', { suggestedLoadKg: 62.5 }, [9, 9, 9]],
  [
    'leaves what is planned set by set',
    {
      suggestedLoadKg: 60,
      setPlan: [1, 2, 3].map(() => ({ loadKg: 60, reps: 9, restSeconds: 120 })),
    },
    [9, 9, 9],
  ],
])('%s', (_, fields, expected) => {
  const newId = countedIds();
  const start = (state: ReturnType<typeof initialState>, day: number, block: object) =>
    withStartedWorkout(
      state,
      testPlan([testBlock('barbell_bench', { sets: 3, ...block })], {
        createdAtUtc: `2026-03-0${day}T16:00:00.000Z`,
      }),
      { sessionId: sampleId(2, day), now: `2026-03-0${day}T17:00:00.000Z`, newId },
    );
  const first = start(initialState(), 2, { repRange: [8, 12], suggestedLoadKg: 60 });
  const done = first.sets.map((set, place) => ({
    ...set,
    completion: 'completed' as const,
    reps: [10, 13, 8][place] ?? null,
  }));
  const state = {
    ...first,
    sets: done,
    sessions: first.sessions.map((each) => ({
      ...each,
      status: 'completed' as const,
      finishedAt: '2026-03-02T18:00:00.000Z',
    })),
  };
  const next = start(state, 4, { repRange: [9, 12], ...fields });
  expect(next.sets.filter(({ completion }) => completion === 'planned').map(({ reps }) => reps)).toEqual(
    expected,
  );
});

it('asks for fewer after an exercise that was too hard, whatever the numbers of its sets were', () => {
  const newId = countedIds();
  const start = (state: ReturnType<typeof initialState>, day: number, repRange: [number, number]) => {
    const now = `2026-03-0${day}T17:00:00.000Z`;
    const plan = testPlan([testBlock('bodyweight_squat', { sets: 2, repRange })], { createdAtUtc: now });
    return withStartedWorkout(state, plan, { sessionId: sampleId(2, day), now, newId });
  };
  const begun = start(initialState(), 2, [10, 20]);
  const sets = begun.sets.map((set) => ({ ...set, completion: 'completed' as const, reps: 10, rir: 2 }));
  const answered = withExerciseAnswer(
    { ...begun, sets },
    'bodyweight_squat',
    'tooHard',
    begun.sessions[0]?.startedAt ?? '',
  );
  const sessions = answered.sessions.map((each) => ({
    ...each,
    status: 'completed' as const,
    finishedAt: each.startedAt,
  }));
  const next = start({ ...answered, sessions }, 4, [9, 14]);
  expect(next.sets.slice(-2).map(({ reps }) => reps)).toEqual([9, 9]);
});

it('asks no set for two reps less than the one before it, nor for two more than last time', () => {
  const newId = countedIds();
  const block = testBlock('barbell_bench', { sets: 4, suggestedLoadKg: 60, repRange: [8, 12] });
  const begun = (state: ReturnType<typeof initialState>, day: number) => {
    const now = `2026-03-0${day}T17:00:00.000Z`;
    const plan = testPlan([block], { createdAtUtc: now });
    return withStartedWorkout(state, plan, { sessionId: sampleId(2, day), now, newId });
  };
  const first = begun(initialState(), 2);
  const next = begun(
    {
      ...first,
      sets: first.sets.map((set, place) => ({
        ...set,
        completion: 'completed',
        reps: [12, 10, 10, 8][place] ?? null,
      })),
      sessions: first.sessions.map((each) => ({ ...each, status: 'completed', finishedAt: each.startedAt })),
    },
    4,
  );
  expect(next.sets.slice(-4).map(({ reps }) => reps)).toEqual([12, 11, 10, 9]);
});

it('asks no later set for more than the first, which alone was told to have left nothing', () => {
  const newId = countedIds();
  const begun = (state: ReturnType<typeof initialState>, day: number, repRange: [number, number]) => {
    const now = `2026-03-0${day}T17:00:00.000Z`;
    const block = testBlock('barbell_bench', { sets: 3, suggestedLoadKg: 60, targetRir: 2, repRange });
    const plan = testPlan([block], { createdAtUtc: now });
    return withStartedWorkout(state, plan, { sessionId: sampleId(2, day), now, newId });
  };
  const first = begun(initialState(), 2, [8, 12]);
  const sets = first.sets.map((set, place) => ({
    ...set,
    completion: 'completed' as const,
    reps: 10,
    rir: place === 0 ? 0 : null,
  }));
  const sessions = first.sessions.map((each) => ({
    ...each,
    status: 'completed' as const,
    finishedAt: each.startedAt,
  }));
  const next = begun({ ...first, sets, sessions }, 4, [7, 12]);
  expect(next.sets.slice(-3).map(({ reps }) => reps)).toEqual([8, 8, 8]);
});

it('goes by the time before the last one where heavy and lighter days take turns', () => {
  const newId = countedIds();
  const loads = [70, 60, 70].map((suggestedLoadKg) =>
    testBlock('barbell_bench', { suggestedLoadKg, repRange: suggestedLoadKg === 70 ? [7, 10] : [8, 12] }),
  );
  let state = initialState();
  for (const [place, block] of loads.entries()) {
    const sessionId = sampleId(2, place);
    const now = `2026-03-0${2 + 2 * place}T17:00:00.000Z`;
    state = withStartedWorkout(state, testPlan([block], { createdAtUtc: now }), { sessionId, now, newId });
    if (place === 2) break;
    const reps = [10 - place, 9 - place, 9 - place];
    state = {
      ...state,
      sets: state.sets.map((set, index) =>
        set.sessionId === sessionId
          ? { ...set, completion: 'completed', reps: reps[index % 3] ?? null }
          : set,
      ),
      sessions: state.sessions.map((each) => ({ ...each, status: 'completed', finishedAt: now })),
    };
  }
  expect(state.sets.slice(-3).map(({ reps }) => reps)).toEqual([10, 9, 9]);
});

it('asks both sides for as many as the weaker one did', () => {
  const newId = countedIds();
  const block = testBlock('cable_lateral_raise', { sets: 2, suggestedLoadKg: 10, repRange: [12, 20] });
  const begun = (state: ReturnType<typeof initialState>, day: number) => {
    const now = `2026-03-0${day}T17:00:00.000Z`;
    const plan = testPlan([block], { createdAtUtc: now });
    return withStartedWorkout(state, plan, { sessionId: sampleId(2, day), now, newId });
  };
  const first = begun(initialState(), 2);
  const done = first.sets.map((set, place) => ({
    ...set,
    completion: 'completed' as const,
    reps: [14, 16, 16, 15][place] ?? null,
  }));
  const sessions = first.sessions.map((each) => ({
    ...each,
    status: 'completed' as const,
    finishedAt: each.startedAt,
  }));
  const next = begun({ ...first, sets: done, sessions }, 4);
  expect(next.sets.slice(-4).map(({ side, reps }) => [side, reps])).toEqual([
    ['left', 14],
    ['right', 14],
    ['left', 15],
    ['right', 15],
  ]);
});
