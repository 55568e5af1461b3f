/*
 * Checks how many reps a new workout asks of each set, given what was done before. Most tests
 * begin a workout on day 2, mark it as done with chosen reps, loads or reserve, begin another on
 * day 4 and read the reps of its planned sets. The state is handed from one step to the next, so
 * the earlier workout has to be finished before the later one begins. Some tests go through the
 * preview instead, and the last one calls the function for a typed load directly.
 */
import type { SetEvent } from '@velmo/contracts';
import { type PlanBlock, SLOW_LOWERING } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSet } from '../../state/samples';
import { planAsAsked } from './asked-dose';
import { withExerciseAnswer } from './live/exercise-answer';
import { WorkoutPast } from './live/workout-past';
import { repsBesideLast, repsForTypedLoad } from './reps-of-last-time';
import { countedIds, testBlock, testPlan, testSet } from './sample-workout.testing';
import { withStartedWorkout } from './start-workout';

/**
 * Shared by the workouts of a test, since the asked reps are kept by set id and two sets with one
 * id would get mixed up.
 */
const newId = countedIds();

/**
 * The day has to be a single digit, as it is written after a fixed zero in the date. It also goes
 * into the session id, so two workouts in one state need different days.
 */
function begun(state: AppState, day: number, block: PlanBlock): AppState {
  const now = `2026-03-0${day}T17:00:00.000Z`;
  const plan = testPlan([block], { createdAtUtc: now });
  return withStartedWorkout(state, plan, { sessionId: sampleId(2, day), now, newId });
}

/** The first workout with all its sets done, each as the function tells. */
const finished = (state: AppState, doneAs: (place: number) => Partial<SetEvent>): AppState => ({
  ...state,
  sets: state.sets.map((set, place) => ({ ...set, completion: 'completed', ...doneAs(place) })),
  sessions: state.sessions.map((each) => ({ ...each, status: 'completed', finishedAt: each.startedAt })),
});

/**
 * Finished sets are completed, so only the reps of the workout begun last are left here.
 */
const askedReps = ({ sets }: AppState) =>
  sets.filter(({ completion }) => completion === 'planned').map(({ reps }) => reps);

it.each<[string, Partial<PlanBlock>, number[]]>([
  [
    'asks each set for the reps of last time that were in reach, within the range',
    { suggestedLoadKg: 60 },
    [12, 12, 9],
  ],
  ['leaves the plan’s reps where more is left in reserve', { suggestedLoadKg: 60, targetRir: 4 }, [9, 9, 9]],
  ['leaves them where they become slow ones', { suggestedLoadKg: 60, tempo: SLOW_LOWERING }, [9, 9, 9]],
  ['begins at the bottom with another load', { suggestedLoadKg: 62.5 }, [9, 9, 9]],
  [
    'leaves what is planned set by set',
    {
      suggestedLoadKg: 60,
      setPlan: {
        exerciseId: 'barbell_bench',
        sets: [1, 2, 3].map(() => ({ kind: 'straight', loadKg: 60, reps: 9 })),
      },
    },
    [9, 9, 9],
  ],
])('%s', (_, fields, expected) => {
  // The fields of a case come last and win over the defaults, and the first workout never gets
  // them: only the second one differs.
  const bench = (own: Partial<PlanBlock>) => testBlock('barbell_bench', { sets: 3, ...own });
  const first = begun(initialState(), 2, bench({ repRange: [8, 12], suggestedLoadKg: 60 }));
  // In the first case 10, 13 and 8 become 10, 12 and 9 within the range of 9 to 12. The first set
  // is then raised to the 12 that the second one still had. In the other cases the sets stay at 9,
  // the bottom of the range.
  const last = finished(first, (place) => ({ reps: [10, 13, 8][place] ?? null }));
  expect(askedReps(begun(last, 4, bench({ repRange: [9, 12], ...fields })))).toEqual(expected);
});

it('asks whoever stood still in a log from elsewhere for a rep less, since some are to be left', () => {
  const bench = testBlock('barbell_bench', { sets: 2, repRange: [6, 10], suggestedLoadKg: 60, targetRir: 2 });
  // Each number is the first set of one workout, on days in a row from the 20th of February; the
  // second set has 7 in each of them. The last number belongs to the latest workout, the one that
  // the new reps go by.
  const askedAfter = (...firstReps: number[]) => {
    const sets = firstReps.flatMap((reps, day) =>
      [reps, 7].map((count, place) =>
        testSet(10 * day + place, 'barbell_bench', {
          ...{ sessionId: sampleId(3, day), reps: count, loadKg: 60 },
          occurredAtUtc: `2026-02-2${day}T17:0${place}:00.000Z`,
        }),
      ),
    );
    // Without this source no standstill is looked for, since for the app's own workouts the plan
    // is to know what was left.
    const brought = sets.map((set) => ({ ...set, source: 'imported' as const }));
    return askedReps(begun({ ...initialState(), sets: brought }, 2, bench));
  };
  // Both logs end with 8 and 7. Three times 8 is a standstill, so each set is asked for one less.
  // Rising from 6 to 8 is none, so 8 and 7 stay.
  expect([askedAfter(8, 8, 8), askedAfter(6, 7, 8)]).toEqual([
    [7, 6],
    [8, 7],
  ]);
});

it('asks the most tired set for one more only after the others', () => {
  const loadSuggestion = { source: 'history', confidence: 'high' } as PlanBlock['loadSuggestion'];
  // The range goes from a bottom of 8 to one of 9 between the two workouts. That makes a set of 8
  // exactly one short of the new bottom, which is what lets the last set stay behind.
  const bench = (low: number) =>
    testBlock('barbell_bench', { sets: 3, suggestedLoadKg: 60, loadSuggestion, repRange: [low, 12] });
  const askedAfter = (reps: readonly number[]) => {
    const last = finished(begun(initialState(), 2, bench(8)), (place) => ({ reps: reps[place] ?? null }));
    const state = begun(last, 4, bench(9));
    const { plan, fewestAsked } = state.sessions.at(-1) ?? {};
    return { reps: askedReps(state), range: plan?.blocks[0]?.repRange, fewestAsked };
  };
  // The three sets would be lifted to 9, but as they were even at 8, the last keeps its 8. The
  // plan's range still begins at 9, so the lower number is kept beside it in fewestAsked.
  expect(askedAfter([8, 8, 8])).toEqual({
    ...{ reps: [9, 9, 8], range: [9, 12] },
    fewestAsked: { barbell_bench: 8 },
  });
  // After 9, 9 and 8 the sets are no longer even, so the last one gets its 9 too. toEqual passes
  // over undefined fields, so this also holds that fewestAsked has no value here.
  expect(askedAfter([9, 9, 8])).toEqual({ reps: [9, 9, 9], range: [9, 12] });
});

it.each<[string, number | null, 'high' | 'low', number, number[]]>([
  ['for most of the range where nobody knows the load', 60, 'low', 12, [12, 8, 8]],
  ['for as many where the last sets just had what they were asked for', 60, 'low', 8, [12, 8, 8]],
  ['for as many as the others where the load is known', 60, 'high', 12, [8, 8, 8]],
  ['for most of the range where the user takes a load of their own', null, 'low', 12, [12, 8, 8]],
])(
  'asks in the first set %s, and a preview says the same',
  (_, suggestedLoadKg, confidence, referenceReps, expected) => {
    // The reference reps differ between the first two cases, 12 and 8, while the expected reps are
    // the same: they must not change what the first set is asked for.
    const basis = { referenceLoadKg: 60, referenceReps };
    const loadKg = 60;
    const loadSuggestion = { source: 'history', confidence, loadKg, basis } as NonNullable<
      PlanBlock['loadSuggestion']
    >;
    const block = testBlock('barbell_bench', { sets: 3, repRange: [8, 12], suggestedLoadKg, loadSuggestion });
    const state = initialState();
    expect(askedReps(begun(state, 2, block))).toEqual(expected);
    const [shown] = planAsAsked(testPlan([block]), state, '2026-03-02T17:00:00.000Z').blocks;
    // The preview has one range for the whole block, so it spans the fewest and the most that are
    // asked: 12, 8 and 8 show as 8 to 12, and three times 8 as 8 to 8.
    expect(shown?.repRange).toEqual([Math.min(...expected), Math.max(...expected)]);
  },
);

it.each<[string, number, number[]]>([
  ['a rep more than went with the load that is to tell', 60, [13, 12, 12]],
  ['as many as tell it with one that was never lifted', 65, [17, 12, 12]],
])('asks the first set for %s', (_, suggestedLoadKg, expected) => {
  // With history as the source, a load that was lifted last time still doesn't count as known, so
  // the first set goes on looking for it.
  const loadSuggestion = { source: 'history', confidence: 'low' } as PlanBlock['loadSuggestion'];
  const calves = { sets: 3, repRange: [12, 18] as [number, number], loadSuggestion };
  const first = begun(initialState(), 2, testBlock('seated_calf_raise', { ...calves, suggestedLoadKg: 55 }));
  // Only the load of this set is used, as the 60 kg that the later sets are given.
  const load = testSet(1, 'seated_calf_raise', { loadKg: 60 }).load;
  // The first set was too light, and the others had twelve with more.
  const last = finished(first, (place) => (place === 0 ? { reps: 17 } : { reps: 12, load }));
  // At 60 kg the most that went was 12, so the first set is asked for 13. Nothing went at 65 kg or
  // above, so there is no such limit and it is asked for 17. The 17 reps at 55 kg count for
  // neither, being done with less.
  const next = begun(last, 4, testBlock('seated_calf_raise', { ...calves, suggestedLoadKg }));
  expect(askedReps(next)).toEqual(expected);
});

it('asks no set for more where the home has nothing heavier', () => {
  const state = initialState();
  const atHome = { ...state, equipment: { ...state.equipment, availableLoadsKg: { dumbbells: [3] } } };
  const block = testBlock('db_floor_press', { sets: 2, repRange: [9, 12], suggestedLoadKg: null });
  // A first set asks for more only to find a heavier load. With the 3 alone there is none to find,
  // so both sets stay at the bottom of the range.
  expect(askedReps(begun(atHome, 2, block))).toEqual([9, 9]);
  const both = { ...atHome.equipment, availableLoadsKg: { dumbbells: [3, 6] } };
  // With a 6 beside the 3 there is something to find again, and the first set goes up to the top
  // of the range.
  expect(askedReps(begun({ ...atHome, equipment: both }, 2, block))).toEqual([12, 9]);
});

it('asks for fewer after an exercise that was too hard, whatever the numbers of its sets were', () => {
  const squat = (repRange: [number, number]) => testBlock('bodyweight_squat', { sets: 2, repRange });
  const first = begun(initialState(), 2, squat([10, 20]));
  // The sessions are put back as they were begun, so the answer is given while the workout still
  // runs. It is finished only afterwards, with its reps and reserve left as they are.
  const done = { ...finished(first, () => ({ reps: 10, rir: 2 })), sessions: first.sessions };
  const answered = withExerciseAnswer(done, 'bodyweight_squat', 'tooHard', '2026-03-02T17:00:00.000Z');
  const last = finished(answered, () => ({}));
  const next = begun(last, 4, squat([9, 14]));
  // The sets themselves told of 2 reps in reserve, yet 10 becomes 9: the answer about the exercise
  // outweighs them. The new range begins at 9, so no set goes lower.
  expect(askedReps(next)).toEqual([9, 9]);
  const planned = next.sets.filter(({ completion }) => completion === 'planned');
  const past = new WorkoutPast(next.sets, planned[0]?.sessionId ?? '', '2026-03-04T17:00:00.000Z');
  // The next set asks for 9 where the last time had 10, which is one less and so counts as fewer.
  expect(repsBesideLast(planned, past.of('bodyweight_squat'))).toBe('fewer');
});

it('tells why a preview asks for fewer reps than last time, be its first set a lighter one', () => {
  const block = testBlock('barbell_squat', { sets: 3, suggestedLoadKg: 80, repRange: [7, 12], targetRir: 2 });
  const first = begun(initialState(), 2, block);
  const asked = sampleSet(1).load;
  // The first set had 75 kg and can't be compared with the planned 80. The 8 reps of the second
  // set, the first one with 80, stand in for it.
  const lastLeft = (rir: number) =>
    finished(first, (place) => ({
      load: { ...asked, value: place === 0 ? 75 : 80 },
      reps: place === 0 ? 11 : 8,
      rir: place === 2 ? rir : null,
    }));
  const reasonsAfter = (rir: number) =>
    planAsAsked(testPlan([block]), lastLeft(rir), '2026-03-04T17:00:00.000Z').blocks[0]?.reasons;
  // With nothing left in the last set, the one before it is taken to have left 1 of the 2 that are
  // wanted, so 8 becomes 7. With 2 left nothing is missing, 8 stays and the reason must not
  // appear.
  expect(reasonsAfter(0)).toContainEqual({ code: 'LITTLE_RESERVE_FEWER_REPS' });
  expect(reasonsAfter(2)).not.toContainEqual({ code: 'LITTLE_RESERVE_FEWER_REPS' });
});

it.each([
  ['kg', 'lb'],
  ['lb', 'kg'],
] as const)('goes on with the nearest load where %s become %s', (before, unit) => {
  const block = testBlock('leg_extension', { sets: 3, suggestedLoadKg: 60, repRange: [10, 15] });
  const first = begun({ ...initialState(), unit: before }, 2, block);
  const last = finished(first, (place) => ({ reps: 15 - place }));
  // The rounded loads of the two units need not be equal to the gram. If they didn't count as the
  // same load, the later sets would fall back to 10, the bottom of the range.
  expect(askedReps(begun({ ...last, unit }, 4, block))).toEqual([15, 14, 13]);
});

it('asks no set for two reps less than the one before it, nor for two more than last time', () => {
  const block = testBlock('barbell_bench', { sets: 4, suggestedLoadKg: 60, repRange: [8, 12] });
  const last = finished(begun(initialState(), 2, block), (place) => ({
    reps: [12, 10, 10, 8][place] ?? null,
  }));
  // The second set had 10 but comes after a 12, so it goes up to 11. The third keeps 10, one below
  // that. The last had 8 and gets 9, which is both one below the third and one more than last
  // time.
  expect(askedReps(begun(last, 4, block))).toEqual([12, 11, 10, 9]);
});

it('leads a set that fell short of the range back into it rep by rep', () => {
  const block = testBlock('barbell_bench', { sets: 3, suggestedLoadKg: 60, repRange: [8, 12] });
  const last = finished(begun(initialState(), 2, block), (place) => ({ reps: [8, 8, 5][place] ?? null }));
  // The 5 becomes 6, one more than last time. A plain clamp to the range would ask for 8 at once.
  expect(askedReps(begun(last, 4, block))).toEqual([8, 8, 6]);
});

it('goes on from what the plan knows after a lighter week, rather than rep by rep from its few', () => {
  const bench = (repRange: [number, number], targetRir: number) =>
    testBlock('barbell_bench', { sets: 2, suggestedLoadKg: 60, targetRir, repRange });
  const last = finished(begun(initialState(), 2, bench([6, 10], 4)), () => ({}));
  // Whether a set fell short is measured by the range of its own plan. A 6 in a range of 6 to 10
  // didn't, so it is lifted straight to 12; measured by the new range it would only go to 7.
  expect(askedReps(begun(last, 4, bench([12, 13], 2)))).toEqual([12, 12]);
});

it('asks a set that last time hadn’t for as many as the one before it', () => {
  const bench = (sets: number) =>
    testBlock('barbell_bench', { sets, suggestedLoadKg: 60, repRange: [8, 12] });
  const last = finished(begun(initialState(), 2, bench(3)), () => ({ reps: 10 }));
  // The fourth set has nothing to go by from last time and would otherwise stay at 8, the bottom
  // of the range.
  expect(askedReps(begun(last, 4, bench(4)))).toEqual([10, 10, 10, 10]);
});

it.each([0, 1])(
  'asks a set for as many as those after it if it had another load last time: set %i',
  (lighter) => {
    const bench = (suggestedLoadKg: number) =>
      testBlock('barbell_bench', { sets: 3, suggestedLoadKg, repRange: [8, 12] });
    const first = begun(initialState(), 2, bench(60));
    const load = testSet(1, 'barbell_bench', { loadKg: 57.5 }).load;
    // The lighter set has no match at 60 kg and gets no reps of its own. It is raised to the 10 of
    // a later set, so the odd one has to be the first or the second, not the last.
    const last = finished(first, (place) => ({ reps: 10, ...(place === lighter && { load }) }));
    expect(askedReps(begun(last, 4, bench(60)))).toEqual([10, 10, 10]);
  },
);

it.each([
  [0, 'no later set for more than that', [8, 8, 8]],
  [2, 'each one before it for a rep more', [10, 9, 8]],
])('where set %i alone was told to have left nothing, asks %s', (told, _, expected) => {
  const bench = (repRange: [number, number]) =>
    testBlock('barbell_bench', { sets: 3, suggestedLoadKg: 60, targetRir: 2, repRange });
  const first = begun(initialState(), 2, bench([8, 12]));
  // The other sets have null, which means that nobody told, not that nothing was left.
  const last = finished(first, (place) => ({ reps: 10, rir: place === told ? 0 : null }));
  // With 2 to be left, a set that left none is asked for 2 fewer: 10 becomes 8. Told of the first
  // set, this carries over to those after it. Told of the last, each set before it is taken to
  // have left one more, so the second loses 1 and the first none.
  expect(askedReps(begun(last, 4, bench([7, 12])))).toEqual(expected);
});

it('asks each set by what it left itself: who did as many in all goes on with the first, and the last one does fewer', () => {
  const block = testBlock('barbell_bench', { suggestedLoadKg: 60, targetRir: 2, repRange: [8, 12] });
  // The sets leave 3, 2 and 1 where 2 are wanted: the first may do one more, the second stays at
  // 11 and the last does one fewer.
  const last = finished(begun(initialState(), 2, block), (place) => ({ reps: 11, rir: 3 - place }));
  expect(askedReps(begun(last, 4, block))).toEqual([12, 11, 10]);
});

it('asks the set before one that went less often and left nothing for a rep less', () => {
  const block = testBlock('barbell_bench', { suggestedLoadKg: 60, targetRir: 2, repRange: [5, 8] });
  const last = finished(begun(initialState(), 2, block), (place) => ({
    reps: place === 2 ? 7 : 8,
    rir: place === 2 ? 0 : null,
  }));
  // The last set is 2 reps short of its reserve, but goes from 7 to 6 rather than 5, since that is
  // already one below the set before it. The second loses 1 and the first none, as each is taken
  // to have left a rep more than the one after it.
  expect(askedReps(begun(last, 4, block))).toEqual([8, 7, 6]);
});

it('asks for a rep less with each that is to be left besides, where it was told what was left', () => {
  const bench = (targetRir: number) =>
    testBlock('barbell_bench', { sets: 3, suggestedLoadKg: 60, targetRir, repRange: [6, 11] });
  const last = finished(begun(initialState(), 2, bench(2)), (place) => ({ reps: 10 - place, rir: 1 }));
  // One was left and 3 are wanted now, so 10, 9 and 8 each lose 2. Had nobody told what was left,
  // the higher reserve would have kept the plan's own reps.
  expect(askedReps(begun(last, 4, bench(3)))).toEqual([8, 7, 6]);
});

it('asks each set of who is tired for a rep less than last time, however much was left then', () => {
  const bench = (fields: Partial<PlanBlock>) =>
    testBlock('barbell_bench', { sets: 3, suggestedLoadKg: 60, targetRir: 2, repRange: [8, 12], ...fields });
  const last = finished(begun(initialState(), 2, bench({})), (place) => ({ reps: 10 - place, rir: 3 }));
  const reasons = [{ code: 'HEAVY_LIFT_EASED_TODAY' }];
  // The range and the reserve are first turned back to those of a usual day, 8 to 12 with 2 left.
  // That would ask for 11, 10 and 9, as 3 were left last time. Only then is each set eased, to one
  // below the 10, 9 and 8 that were done.
  expect(askedReps(begun(last, 4, bench({ targetRir: 3, repRange: [7, 11], reasons })))).toEqual([9, 8, 7]);
});

it('goes by the time before the last one where heavy and lighter days take turns', () => {
  const loads = [70, 60, 70].map((suggestedLoadKg) =>
    testBlock('barbell_bench', { suggestedLoadKg, repRange: suggestedLoadKg === 70 ? [7, 10] : [8, 12] }),
  );
  let state = initialState();
  for (const [place, block] of loads.entries()) {
    const sessionId = sampleId(2, place);
    const now = `2026-03-0${2 + 2 * place}T17:00:00.000Z`;
    state = withStartedWorkout(state, testPlan([block], { createdAtUtc: now }), { sessionId, now, newId });
    // The third workout stays planned, as its reps are what is looked at.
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
  // These are the reps of the first day with 70 kg. The day between had 60 kg and 9, 8 and 8 reps,
  // which must not count here.
  expect(state.sets.slice(-3).map(({ reps }) => reps)).toEqual([10, 9, 9]);
});

it('asks both sides for as many as the weaker one did', () => {
  const block = testBlock('cable_lateral_raise', { sets: 2, suggestedLoadKg: 10, repRange: [12, 20] });
  // The sets lie in turns of left and right: 14 and 16 in the first round, 16 and 15 in the
  // second.
  const last = finished(begun(initialState(), 2, block), (place) => ({
    reps: [14, 16, 16, 15][place] ?? null,
  }));
  const next = begun(last, 4, block);
  // The left side did 16 in its second round, so its first is raised from 14 to 16 before the
  // sides are compared. The first round is then 16 on both, and the second takes the lower 15.
  expect(next.sets.slice(-4).map(({ side, reps }) => [side, reps])).toEqual([
    ['left', 16],
    ['right', 16],
    ['left', 15],
    ['right', 15],
  ]);
});

it.each<[string, string, number | undefined]>([
  ['the reps of last time once its load is typed', '25', 14],
  ['nothing else for a load that nobody knows', '20', undefined],
  ['nothing else for the planned load', '30', undefined],
])('a set that is planned heavier asks for %s', (_, typed, expected) => {
  // The unit is set to pounds on both sets, so the typed text is compared with the shown loads
  // without a change of unit.
  const inPounds = (id: number, value: number, reps: number) => {
    const set = testSet(id, 'db_rdl', { reps });
    return { ...set, load: { ...set.load, value, unit: 'lb' as const } };
  };
  // The plan is 30 for 6 reps, and last time was 25 for 14. Only 25 is the load of last time and
  // not the planned one, so it alone brings back the 14.
  expect(repsForTypedLoad(inPounds(2, 30, 6), typed, inPounds(1, 25, 14), 'lb')).toBe(expected);
});
