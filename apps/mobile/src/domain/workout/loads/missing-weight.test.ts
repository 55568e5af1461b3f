/*
 * Checks how the app deals with a home dumbbell weight that may not exist, from the first doubt to
 * buying a new one. The cases share one state: a home with an active workout whose four planned
 * sets ask for 4 kg, on top of a log that each case supplies. From that log come the weights known
 * to be there, which decide whether the app asks at all and what the planned sets change to.
 */
import type { SetEvent } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { loadToKg } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { withFinishedWorkout } from '../finish-workout';
import { TEST_SESSION, TEST_START, testBlock, testPlan, testSet } from '../sample-workout.testing';
import { unsureWeightKg, withoutWeight } from './missing-weight';

const BEFORE = '00000000-0000-4000-8000-0000000000fe';
const [NOW, LATER] = ['2026-03-02T17:05:00.000Z', '2026-03-02T17:10:00.000Z'];

/**
 * Sets fall into the same earlier workout unless told otherwise, which matters where one exercise
 * decides for the whole workout.
 */
const done = (id: number, exerciseId: string, loadKg: number, fields: Partial<SetEvent> = {}) =>
  testSet(id, exerciseId, {
    loadKg,
    reps: 12,
    sessionId: BEFORE,
    occurredAtUtc: '2026-02-27T17:00:00.000Z',
    ...fields,
  });

/** At home, with 4 kg planned for a press and a row. */
function atHome(log: readonly SetEvent[]): AppState {
  const blocks = ['db_floor_press', 'db_bent_over_row'].map((exerciseId) =>
    testBlock(exerciseId, { suggestedLoadKg: 4, sets: 2, repRange: [8, 12] }),
  );
  // Ids run 11, 12, 21 and 22, clear of the small ones that the cases give to sets already done.
  const planned = blocks.flatMap(({ exerciseId }, place) =>
    [1, 2].map((set) =>
      testSet(10 * (place + 1) + set, exerciseId, { loadKg: 4, reps: 8, completion: 'planned' }),
    ),
  );
  const session = {
    ...{ id: TEST_SESSION, plan: testPlan(blocks), startedAt: TEST_START, finishedAt: null },
    ...{ status: 'active' as const, restEndsAt: null, pausedAt: null, note: '' },
  };
  const equipment = createDefaultEquipment('home', 'home');
  return { ...initialState(), equipment, sets: [...log, ...planned], sessions: [session] };
}

const toCome = ({ sets }: AppState) =>
  sets.filter(({ completion }) => completion === 'planned').map(({ load }) => loadToKg(load));
const firstToCome = ({ sets }: AppState) => sets.find(({ completion }) => completion === 'planned');

// In the last case the leg press marks its whole workout as done elsewhere, so the 4 kg benched in
// it don't count for the home.
it.each([
  ['weights that were never lifted there', [done(1, 'goblet_squat', 3)], 4],
  ['what was lifted for something else', [done(1, 'goblet_squat', 4)], null],
  ['what was lifted only in a gym', [done(1, 'db_bench', 4), done(2, 'leg_press', 80)], 4],
])('is unsure of a home: %s', (_, log, kg) => {
  const state = atHome(log);
  expect(unsureWeightKg(state, firstToCome(state))).toBe(kg);
  const gym = { ...state, equipment: createDefaultEquipment() };
  expect(unsureWeightKg(gym, firstToCome(state))).toBeNull();
});

// With 3 kg lifted and 4 kg missing, the list becomes 3 kg alone, and the row changes along with
// the press that was asked about.
it('goes on with what was lifted once a weight is missing, in the whole workout, and asks no more', () => {
  const state = atHome([done(1, 'db_floor_press', 3), done(2, 'db_bent_over_row', 3)]);
  const told = withoutWeight(state, 'db_floor_press', 4, NOW);
  expect(told.equipment.availableLoadsKg).toEqual({ dumbbells: [3] });
  expect(toCome(told)).toEqual([3, 3, 3, 3]);
  expect(firstToCome(told)?.reps).toBeGreaterThanOrEqual(12);
  expect(unsureWeightKg(told, firstToCome(told))).toBeNull();
});

it.each([
  ['nothing', []],
  ['only heavier ones', [done(1, 'goblet_squat', 16)]],
])('leaves the load to who has lifted %s there', (_, log) => {
  const told = withoutWeight(atHome(log), 'db_floor_press', 4, NOW);
  expect([told.equipment.availableLoadsKg?.dumbbells, toCome(told)]).toEqual([
    undefined,
    [null, null, null, null],
  ]);
});

it('knows new dumbbells once they were lifted', () => {
  const state = atHome([done(1, 'db_floor_press', 3)]);
  const told = withoutWeight(state, 'db_floor_press', 4, NOW);
  // It belongs to the workout being finished, whose done sets are what can extend a list that
  // already has weights.
  const bought = done(3, 'db_floor_press', 5, { sessionId: TEST_SESSION, occurredAtUtc: NOW });
  const after = withFinishedWorkout(
    { ...told, sets: [...told.sets, bought] },
    TEST_SESSION,
    Date.parse(LATER),
  );
  expect(after.equipment.availableLoadsKg).toEqual({ dumbbells: [3, 5] });
});
