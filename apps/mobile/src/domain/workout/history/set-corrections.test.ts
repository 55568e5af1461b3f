/*
 * Checks how the sets of a finished workout are corrected, removed and brought back, and how its
 * exercises are listed and moved. The functions return a state instead of changing the one given,
 * so a test hands the result of one step to the next. `change` makes the time, id and expected
 * revision of a step; `correct` and `undo` wrap the calls. Refusals are told apart by message:
 * 'invalid' for values, times and ids, 'conflict' for a set that has moved on or waits in a sync
 * conflict, 'unavailable' for what can't be changed at all.
 */
import type { SetEvent } from '@velmo/contracts';
import { beforeEach, describe, expect, test } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { setCorrectionSchema } from '../../../state/records/set-correction';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import { type HistoryDraft, historyDraft } from './history-draft';
import { historyExerciseIds, moveHistoryExercise } from './history-order';
import {
  correctHistoricalSet,
  correctionTime,
  removeHistoricalSet,
  undoHistoricalCorrection,
} from './set-corrections';

const session = sampleSession(1);
const sessionId = session.id;
const bench = sampleSet(1, 1);
const ownerId = bench.userId;
const plank = sampleSet(2, 1, { exerciseId: 'plank', reps: null, durationSeconds: 30, rir: null });
/**
 * A load without a value, whose semantics leave no room for one: a test below expects a draft with
 * a load of 5 to be refused for it.
 */
const plankLoad = { ...plank.load, value: null, semantics: 'bodyweightOnly' } as const;

let state: AppState;
beforeEach(() => {
  // The bench set stands between two others, so that a test can see that its place is kept and its
  // neighbours are untouched.
  const sets = [sampleSet(9, 0), bench, { ...plank, load: plankLoad }];
  state = { ...initialState(), id: ownerId, sessions: [sampleSession(0), session], sets };
});

/** Of one minute after another; each change has a new id. */
const change = (minute: number, expectedRevision: number, eventId = bench.id) => ({
  sessionId,
  eventId,
  ownerId,
  expectedRevision,
  correctionId: sampleId(8, minute),
  now: new Date(Date.parse(bench.recordedAtUtc) + minute * 60_000).toISOString(),
});
const setOf = ({ sets }: AppState, id = bench.id) => sets.find((set) => set.id === id);
/**
 * The draft starts from what the set holds now, so only the fields given differ, and a refusal can
 * be put down to them.
 */
const correct = (from: AppState, draft: Partial<HistoryDraft>, at = change(1, 1)) => {
  const set = setOf(from, at.eventId) as SetEvent;
  return correctHistoricalSet(from, { ...at, draft: { ...historyDraft(set), ...draft } });
};
/**
 * `minute` gives the undo its own time and id, `undoneMinute` names the change to take back:
 * `undo(removed, 2, 1)` takes back that of minute 1. The 0 is dropped, since an undo takes its
 * revision from the stored correction.
 */
const undo = (from: AppState, minute: number, undoneMinute: number) => {
  const { correctionId: undoId, now } = change(minute, 0);
  return undoHistoricalCorrection(from, {
    sessionId,
    ownerId,
    correctionId: sampleId(8, undoneMinute),
    undoId,
    now,
  });
};

describe('a correction', () => {
  test('writes the next revision in the same place, and keeps what was', () => {
    // Digits and decimal sign of Arabic are read as well: this load becomes 62.5.
    const corrected = correct(state, { load: '٦٢٫٥', repsOrSeconds: '9' });
    const { now } = change(1, 1);
    const after = {
      ...bench,
      revision: 2,
      recordedAtUtc: now,
      reps: 9,
      load: { ...bench.load, value: 62.5 },
    };
    expect(corrected.sets).toEqual([state.sets[0], after, state.sets[2]]);
    expect(corrected.setCorrections).toEqual([
      { id: sampleId(8, 1), ownerId, sessionId, action: 'correct', recordedAtUtc: now, before: bench, after },
    ]);
    expect(setCorrectionSchema.safeParse(corrected.setCorrections?.[0]).success).toBe(true);
  });

  test('to the same numbers is none', () => {
    // `toBe` asks for the very same object: neither a new revision nor a correction may be
    // written. "60.0" is another text but the same number as the 60 held.
    expect(correct(state, {})).toBe(state);
    expect(correct(state, { load: '60.0' })).toBe(state);
  });

  test('of the effort replaces every form of it', () => {
    const effort = { rir: null, rpe: 8, effortLabel: 'hard', effortSource: 'reportedRpe' } as const;
    const told = {
      ...state,
      sets: state.sets.map((set) => (set.id === bench.id ? { ...set, ...effort } : set)),
    };
    // A change of the load alone leaves the reported RPE and its label as they were.
    expect(setOf(correct(told, { load: '' }))).toMatchObject({
      ...effort,
      load: { value: null, unit: 'kg' },
    });
    // A new RIR clears the RPE and the label, which would otherwise contradict it.
    const mended = correct(told, { rir: '1.5' });
    expect(setOf(mended)).toMatchObject({
      rir: 1.5,
      rpe: null,
      effortLabel: null,
      effortSource: 'reportedRir',
    });
    // The first correction made revision 2, so this one has to expect 2.
    expect(setOf(correct(mended, { rir: ' ' }, change(2, 2)))).toMatchObject({
      rir: null,
      effortSource: 'unknown',
    });
  });

  test('of a timed set is one of its seconds', () => {
    const at = change(1, 1, plank.id);
    expect(setOf(correct(state, { repsOrSeconds: '30.5' }, at), plank.id)).toMatchObject({
      durationSeconds: 30.5,
      reps: null,
    });
    // One second more than a day.
    expect(() => correct(state, { repsOrSeconds: '86401' }, at)).toThrow('invalid');
    expect(() => correct(state, { load: '5' }, at)).toThrow('invalid');
  });

  test.each<[Partial<HistoryDraft>]>([
    [{ repsOrSeconds: '8.5' }],
    [{ repsOrSeconds: '' }],
    [{ repsOrSeconds: '1001' }],
    [{ load: 'abc' }],
    [{ load: '2001' }],
    [{ rir: '11' }],
  ])('refuses %o', (draft) => {
    expect(() => correct(state, draft)).toThrow('invalid');
  });

  test('never goes back in time, and has an id of its own', () => {
    // One minute before the set was recorded, which `publish` refuses.
    expect(() => correct(state, { load: '70' }, change(-1, 1))).toThrow('invalid');
    const corrected = correct(state, { load: '70' });
    // The expected revision is right and an equal time is allowed; what fails is the id, which
    // minute 1 has used already.
    expect(() => correct(corrected, { load: '80' }, { ...change(1, 2) })).toThrow('invalid');
    expect(() => correct(state, { load: '80' }, { ...change(1, 1), correctionId: '' })).toThrow('invalid');
  });

  test('is taken from a phone whose clock is behind that of the last change', () => {
    // The last change is of minute 9, while this phone's clock says minute 2. `correctionTime`
    // then gives minute 9 again, which passes because a time equal to the last one is allowed.
    const corrected = correct(state, { load: '70' }, change(9, 1));
    const { now, ...behind } = change(2, 2);
    const again = { ...behind, now: correctionTime(corrected, sessionId, now) };
    expect(setOf(correct(corrected, { load: '80' }, again))).toMatchObject({
      revision: 3,
      load: { value: 80 },
    });
    // A clock that is ahead of the last change is taken at its word.
    expect(correctionTime(corrected, sessionId, change(10, 2).now)).toBe(change(10, 2).now);
  });
});

test('a removed set is kept as removed, and comes back whole', () => {
  const removed = removeHistoricalSet(state, change(1, 1));
  expect(setOf(removed)).toMatchObject({ revision: 2, reps: 8, deletedAtUtc: change(1, 1).now });
  // The removal made revision 2, so whoever still expects 1 is told of a conflict. With the right
  // revision, the set is refused because it is removed.
  expect(() => removeHistoricalSet(removed, change(2, 1))).toThrow('conflict');
  expect(() => removeHistoricalSet(removed, change(2, 2))).toThrow('unavailable');

  const restored = undo(removed, 2, 1);
  // The old values return under a new revision, 3 and not 1, as revisions only count up.
  expect(setOf(restored)).toEqual({ ...bench, revision: 3, recordedAtUtc: change(2, 1).now });
  expect(restored.setCorrections?.map(({ action, undoOf }) => [action, undoOf])).toEqual([
    ['remove', undefined],
    ['undo', sampleId(8, 1)],
  ]);
  // The removal left revision 2 but the set is now at 3, so it can't be taken back twice.
  expect(() => undo(restored, 3, 1)).toThrow('conflict');
  // An undo is a change like others and can be undone too. The set is removed again with the time
  // of its first removal, since that is what the undo noted as `before`.
  expect(setOf(undo(restored, 3, 2))).toHaveProperty('deletedAtUtc', change(1, 1).now);
});

test('only the last change of a set can be taken back', () => {
  const twice = correct(correct(state, { load: '70' }), { load: '80' }, change(2, 2));
  expect(() => undo(twice, 3, 1)).toThrow('conflict');
  const once = undo(twice, 3, 2);
  expect(setOf(once)?.load.value).toBe(70);
  // The load is 70 again, just as the first correction left it, but at revision 4 instead of 2. An
  // undo compares the whole set, revision included, so one can't go back step by step.
  expect(() => undo(once, 4, 1)).toThrow('conflict');
  expect(() => undo(once, 4, 9)).toThrow('unavailable');
});

test('changes nothing that is not the user’s own, finished and settled', () => {
  const load = { load: '70' };
  expect(() => correct({ ...state, id: 'another' }, load)).toThrow('unavailable');
  expect(() => correct({ ...state, sessions: [sampleSession(1, { status: 'active' })] }, load)).toThrow(
    'unavailable',
  );
  expect(() => correct(state, load, { ...change(1, 1), sessionId: sampleSession(0).id })).toThrow(
    'unavailable',
  );
  // A conflict of the workout blocks its sets as much as one of the set itself.
  for (const entityId of [sessionId, bench.id]) {
    const conflict = { entityId } as NonNullable<AppState['syncConflicts']>[number];
    expect(() => correct({ ...state, syncConflicts: [conflict] }, load)).toThrow('conflict');
  }
});

test('the exercises of a finished workout come in the order of its plan, however the log came here', () => {
  const incline = sampleSet(3, 1, { exerciseId: 'incline_db_press' });
  // The incline set is put first in the list, so the order of the list alone would give a wrong
  // answer.
  const synced = { ...state, sets: [incline, ...state.sets] };
  expect(historyExerciseIds(synced, sessionId)).toEqual(['barbell_bench', 'incline_db_press', 'plank']);
});

test('the user orders the exercises of a finished workout', () => {
  const rows = sampleSet(3, 1, { exerciseId: 'barbell_row' });
  const planned = sampleSet(4, 1, { exerciseId: 'pullup', completion: 'planned' });
  const all = { ...state, sets: [...state.sets, rows, planned] };
  const move = (from: AppState, exerciseId: string, direction: number) =>
    moveHistoryExercise(from, { sessionId, ownerId, exerciseId, direction });
  expect(historyExerciseIds(all, sessionId)).toEqual(['barbell_bench', 'plank', 'barbell_row']);
  // There is no place beyond either end, so the same state comes back and nothing needs saving.
  expect(move(all, 'barbell_bench', -1)).toBe(all);
  expect(move(all, 'barbell_row', 1)).toBe(all);
  // A set that was only planned doesn't make its exercise part of the history.
  expect(() => move(all, 'pullup', 1)).toThrow('unavailable');

  const moved = move(all, 'barbell_row', -1);
  expect(historyExerciseIds(moved, sessionId)).toEqual(['barbell_bench', 'barbell_row', 'plank']);
  // Removing the only set of an exercise hides it but leaves the stored order alone, so after the
  // undo it stands in the place the user gave it.
  const removed = removeHistoricalSet(moved, change(1, 1, rows.id));
  expect(historyExerciseIds(removed, sessionId)).toEqual(['barbell_bench', 'plank']);
  expect(historyExerciseIds(undo(removed, 2, 1), sessionId)).toEqual([
    'barbell_bench',
    'barbell_row',
    'plank',
  ]);
});
