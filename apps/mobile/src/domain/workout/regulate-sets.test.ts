/*
 * Logs a set, hands it with the open ones to autoregulatePlannedSets and checks which load and
 * reps the open sets then ask for. Most tests go through regulate, which supplies a bench press
 * session that options can replace piece by piece. Where a decision depends on earlier ones, the
 * result of one call is passed on as the sets of the next, with the newly done set swapped in by
 * its id. The last test stands apart and covers how loads and paces are displayed.
 */
import type { SetEvent } from '@velmo/contracts';
import { createDefaultProfile, type PlanBlock } from '@velmo/training-engine';
import { describe, expect, test } from 'vitest';
import { displayLoad } from './loads/load-texts';
import { formatPace, paceSecondsPerKm } from './pace';
import { autoregulatePlannedSets } from './regulate-sets';
import { testBlock, testSet } from './sample-workout.testing';

/**
 * Handed in as the time of the call, so that a changed set can be checked for it in recordedAtUtc.
 */
const NOW = '2026-03-02T17:05:00.000Z';
const profile = createDefaultProfile('user');

/**
 * A plain loadKg is accepted beside the event fields because testSet takes it, which saves writing
 * out a whole load object.
 */
type Logged = Partial<SetEvent> & { readonly loadKg?: number };
type Options = Partial<Parameters<typeof autoregulatePlannedSets>[0]>;

/** Of who did 11 last time. */
const KNOWN_TOP: Partial<PlanBlock> = {
  suggestedLoadKg: 25,
  loadSuggestion: { source: 'history', confidence: 'high' } as PlanBlock['loadSuggestion'],
  repRange: [11, 12],
};

/** Logs the first of three sets at 60 kg for 8 to 12 reps. */
function regulate(logged: Logged, options: Options = {}, exerciseId = 'barbell_bench') {
  // The 60 kg are only a default: a loadKg in logged comes later in the spread and wins. If
  // options bring their own completed set, logged has no effect.
  const completed = testSet(1, exerciseId, { loadKg: 60, ...logged });
  const planned = [2, 3].map((id) => testSet(id, exerciseId, { loadKg: 60, reps: 8, completion: 'planned' }));
  const sets = [completed, ...planned];
  // Options are spread last, so an explicit undefined, as for a block that left the plan, replaces
  // the default too.
  const result = autoregulatePlannedSets({
    sets,
    completed,
    block: testBlock(exerciseId),
    profile,
    incrementsKg: { barbell: 2.5 },
    now: NOW,
    ...options,
  });
  // The sets that went in are returned as well, to tell an untouched array from an equal copy.
  // Only the first set is cut from loads, so a second set that is already done still shows up
  // there.
  return { sets: options.sets ?? sets, result, loads: result.slice(1).map(({ load }) => load.value) };
}

/**
 * Sets the number and the unit without converting: 60 kg with a value of 135 become 135 lb.
 */
const inPounds = (set: SetEvent, value: number): SetEvent => ({
  ...set,
  load: { ...set.load, value, unit: 'lb' },
});

/** Logs the first of two sets planned in pounds. */
function regulateInPounds(exerciseId: string, pounds: number, reps: number, stepKg: number) {
  const completed = inPounds(testSet(1, exerciseId, { reps }), pounds);
  const next = inPounds(testSet(2, exerciseId, { reps: 8, completion: 'planned' }), pounds);
  // The same step serves dumbbells and barbell, so a caller can name either kind of exercise
  // without choosing the equipment.
  const incrementsKg = { dumbbells: stepKg, barbell: stepKg };
  const block = testBlock(exerciseId, { suggestedLoadKg: 60 });
  return regulate({}, { completed, sets: [completed, next], block, incrementsKg }, exerciseId);
}

describe('the remaining sets', () => {
  test('get heavier after an easy set and lighter after missed repetitions', () => {
    const block = testBlock('barbell_bench', { suggestedLoadKg: 60 });
    const easy = regulate({ reps: 15, rir: 3 }, { block });
    // One step of 2.5 kg is all that 15 reps bring to a load the block already suggests; without a
    // suggestion, the same reps lead to 70 below.
    expect(easy.loads).toEqual([62.5, 62.5]);
    expect(easy.result[2]).toMatchObject({ revision: 2, recordedAtUtc: NOW });
    expect(regulate({ reps: 15 }, { block }).loads).toEqual([62.5, 62.5]);
    // Where nobody knew the load, all the reps count, as far as anybody counts.
    expect(regulate({ reps: 15 }).loads).toEqual([70, 70]);
    // Counting stops somewhere at or below 30 reps, so a mistyped 90 can't drive the load any
    // higher.
    expect(regulate({ reps: 90 }).loads).toEqual(regulate({ reps: 30 }).loads);
    expect(regulate({ reps: 90 }).result[1]?.reps).toBe(9);
    // Thirteen times would go, and one is lost.
    const wider = { block: testBlock('barbell_bench', { repRange: [10, 15] }), incrementsKg: { barbell: 5 } };
    expect(regulate({ loadKg: 45, reps: 18 }, wider).result[1]).toMatchObject({
      reps: 12,
      load: { value: 50 },
    });
    // Older joints get used to a load step by step, however often it went.
    const older = { profile: { ...profile, birthYear: 1950 } };
    // Thirty reps move the load by two steps of 2.5 kg here, less than the 70 that 15 reps bring
    // with the default profile.
    expect(regulate({ reps: 30 }, older).loads).toEqual([65, 65]);
    // Whoever stops at the top of the range tells it by what was left.
    expect(regulate({ reps: 12, rir: 4 }, { block }).loads).toEqual([62.5, 62.5]);
    // At 12 reps, the top of the range, four left are enough for a step up and three are not.
    expect(regulate({ reps: 12, rir: 3 }, { block }).loads).toEqual([60, 60]);
    // The default of 60 stands in for a missing load and makes the next check fail, since 60 isn't
    // less than 60.
    const [lighter = 60] = regulate({ reps: 5 }).loads;
    expect(lighter).toBeLessThan(60);
    // A rep or two less each time is too heavy as well.
    const known = {
      block: testBlock('barbell_bench', { ...KNOWN_TOP, suggestedLoadKg: 60, repRange: [8, 12] }),
    };
    const fewer = regulate({ reps: 6 }, known);
    // With a load known from history, a first miss lowers the reps from 8 to 6 and keeps the 60
    // kg. Only the second miss in a row, 5 reps, takes weight off.
    expect(fewer.result[1]).toMatchObject({ reps: 6, load: { value: 60 } });
    const second = { ...testSet(2, 'barbell_bench', { loadKg: 60, reps: 5 }), occurredAtUtc: NOW };
    // The second call has to start from the result of the first, because the lowered ask of 6 is
    // recorded only in those sets.
    const sets = fewer.result.map((set) => (set.id === second.id ? second : set));
    expect(regulate({}, { ...known, completed: second, sets }).result[2]?.load.value).toBeLessThan(60);
    // Nothing was missed where only the next set had so many reps last time.
    const completed = testSet(1, 'barbell_bench', { loadKg: 60, reps: 8 });
    const next = testSet(2, 'barbell_bench', { loadKg: 60, reps: 11, completion: 'planned' });
    expect(regulate({}, { completed, sets: [completed, next] }).loads).toEqual([60]);
  });

  // Each row names one condition that leaves the open sets alone. Fifteen reps would otherwise
  // raise them to 70 kg, so in the rows with 15 it is the condition that holds them back.
  test.each<[string, Logged, Options?]>([
    ['the set went as planned', { reps: 9 }],
    ['it hurt', { reps: 15, painReported: true }],
    ['it was a warm-up', { reps: 15, kind: 'warmup' }],
    ['the set was taken back', { reps: 15, completion: 'planned' }],
    ['the set was deleted', { reps: 15, deletedAtUtc: NOW }],
    ['the other side was done', { reps: 15, side: 'left' }],
    ['no repetitions were counted', { reps: null }],
    [
      'the user wants it so',
      { reps: 15 },
      { profile: { ...profile, trainingFormula: { autoregulateSets: false } } },
    ],
    [
      'a workout of the day sets the load',
      { reps: 15 },
      { block: testBlock('barbell_bench', { reasons: [{ code: 'CROSSFIT_MOVE' }] }) },
    ],
    ['the exercise left the plan', { reps: 15 }, { block: undefined }],
  ])('stay as they are when %s', (_, logged, options) => {
    const { sets, result } = regulate(logged, options);
    // Identity is checked, not equality: when nothing changes, the very array that went in comes
    // back, with no new revision or time on its sets.
    expect(result).toBe(sets);
  });

  test('get longer than their range after an easy set with the heaviest dumbbell there is', () => {
    const exerciseId = 'goblet_squat';
    // Ten is the heaviest of the two dumbbells, so an easy set can only add repetitions.
    const place: Options = {
      availability: { dumbbells: 'present' },
      availableLoadsKg: { dumbbells: [5, 10] },
    };
    const nextAfter = (reps: number) => {
      const completed = testSet(1, exerciseId, { loadKg: 10, reps, rir: 8 });
      const next = testSet(2, exerciseId, { loadKg: 10, reps: 11, completion: 'planned' });
      return regulate({}, { ...place, completed, sets: [completed, next] }, exerciseId).result[1];
    };
    // After 15 reps the ask grows by 4 to 19, but after 19 it grows by just one, to 20.
    expect(nextAfter(15)).toMatchObject({ reps: 19, load: { value: 10 } });
    expect(nextAfter(19)).toMatchObject({ reps: 20 });
  });

  test('come down from an estimate that goes too seldom, and stay with a load that is known', () => {
    // Both sources have the same confidence, so a different outcome can only come from where the
    // load was taken.
    const next = (reps: number, source: 'related' | 'history') => {
      const loadSuggestion = { source, confidence: 'high' } as PlanBlock['loadSuggestion'];
      const block = testBlock('incline_db_press', { suggestedLoadKg: 27.5, loadSuggestion });
      const id = 'incline_db_press';
      const completed = testSet(1, id, { loadKg: 27.5, reps });
      const second = testSet(2, id, { loadKg: 27.5, reps: 8, completion: 'planned' });
      const [, set] = regulate({}, { block, completed, sets: [completed, second] }, id).result;
      return [set?.load.value, set?.reps];
    };
    // Six reps at an estimated 27.5 kg bring the load down to 25 and the ask back to 8. Seven
    // reps, or six with a load from history, leave the weight as it is.
    expect(next(6, 'related')).toEqual([25, 8]);
    expect([next(7, 'related')[0], next(6, 'history')[0]]).toEqual([27.5, 27.5]);
  });

  test('take far heavier dumbbells where the legs lift the body as well', () => {
    const [, set] = regulate(
      { loadKg: 4, reps: 12, rir: 9 },
      { block: testBlock('db_walking_lunge', { suggestedLoadKg: 4 }), incrementsKg: { dumbbells: 2 } },
      'db_walking_lunge',
    ).result;
    // Two steps of 2 kg at once double the dumbbell, which would be a large jump if the load in
    // the hand were all that is lifted.
    expect(set?.load.value).toBe(8);
  });

  test('try out a far heavier dumbbell only with who needn’t be careful', () => {
    const next = (targetRir: number, birthYear: number) => {
      const [, set] = regulate(
        { loadKg: 4, reps: 12, rir: 9 },
        {
          block: testBlock('db_lateral_raise', { suggestedLoadKg: 4, targetRir }),
          profile: { ...profile, birthYear },
          incrementsKg: { dumbbells: 2 },
        },
        'db_lateral_raise',
      ).result;
      return [set?.load.value, set?.reps];
    };
    // With the arm, which is lifted too, it is a third heavier, not half.
    expect(next(2, 1990)).toEqual([6, 8]);
    // One thing is changed at a time: more reps to be left in reserve, then an earlier year of
    // birth. Either is enough to hold the load at 4 kg.
    expect([next(4, 1990)[0], next(2, 1950)[0]]).toEqual([4, 4]);
  });

  test('go back to the lighter dumbbell where the next one hardly goes, and don’t try that again soon', () => {
    const id = 'rear_delt_fly';
    const block = testBlock(id, { suggestedLoadKg: null, repRange: [12, 17], targetRir: 2 });
    // With nothing between 5 and 10 kg, the next dumbbell is twice as heavy, so the set after a
    // change of weight differs widely in reps.
    const place = { availableLoadsKg: { dumbbells: [5, 10, 15] } };
    const shown = (sets: readonly SetEvent[]) => sets.map(({ load, reps }) => [load.value, reps]);
    const done = testSet(1, id, { loadKg: 5, reps: 27, rir: 9 });
    const planned = [2, 3, 4].map((n) => testSet(n, id, { loadKg: 5, reps: 12, completion: 'planned' }));
    // Swaps the logged set in by id and regulates again. The sets are all that passes from call to
    // call, so the failed try at 10 kg can be known only from them.
    const log = (sets: readonly SetEvent[], completed: SetEvent) =>
      regulate(
        {},
        { completed, sets: sets.map((set) => (set.id === completed.id ? completed : set)), block, ...place },
        id,
      ).result;
    const tried = log([done, ...planned], done);
    // Seven reps lie below the range of 12 to 17; the jump is tried even though the range can't be
    // met yet.
    expect(shown(tried.slice(1, 2))).toEqual([[10, 7]]);
    const failed = testSet(2, id, { loadKg: 10, reps: 2 });
    const back = log(tried, failed);
    // After 2 reps at 10 kg, the lighter dumbbell returns with 20 reps, above the range, to make
    // up for the missing weight.
    expect(shown(back.slice(2))).toEqual([
      [5, 20],
      [5, 20],
    ]);
    const again = testSet(3, id, { loadKg: 5, reps: 25, rir: 9 });
    // Another easy set, 25 reps with 9 left, would call for more weight, but the failed second set
    // still holds the last one at 5 kg.
    expect(shown(log(back, again).slice(3))).toEqual([[5, 20]]);
  });

  test('go on from more push-ups, and from as many on the other side', () => {
    // The logged set is in this list too, so the first 11 is what was done and the other two are
    // what is asked.
    expect(regulate({ reps: 11 }, {}, 'pushup').result.map(({ reps }) => reps)).toEqual([11, 11, 11]);
    const exerciseId = 'band_row';
    const completed = testSet(1, exerciseId, { reps: 15, side: 'left' });
    const right = testSet(2, exerciseId, { reps: 12, side: 'right', completion: 'planned' });
    const block = testBlock(exerciseId, { repRange: [12, 20] });
    const { result } = regulate({}, { completed, block, sets: [completed, right] });
    expect(result[1]?.reps).toBe(15);
  });

  test('go on from what a steady trunk has shown, but not from drills that are done with care', () => {
    const asked = (logged: Partial<SetEvent>, targetRir: number) => {
      const set = { kind: 'skill', reps: null, durationSeconds: null, ...logged } as const;
      const completed = testSet(1, 'bird_dog', set);
      const next = testSet(2, 'bird_dog', {
        ...set,
        ...(set.reps === null ? { durationSeconds: 30 } : { reps: 10 }),
        completion: 'planned',
      });
      const block = testBlock('bird_dog', { repRange: [10, 20], targetRir });
      const [, after] = regulate({}, { completed, block, sets: [completed, next] }).result;
      return after?.reps ?? after?.durationSeconds;
    };
    expect(asked({ reps: 16 }, 2)).toBe(16);
    expect(asked({ durationSeconds: 45 }, 2)).toBe(45);
    // The 16 reps are the same as above; only the reserve to be left rises from 2 to 4, and the
    // ask then stays at 10.
    expect(asked({ reps: 16 }, 4)).toBe(10);
  });

  test('take the load that was lifted, of a slip only until it is corrected, unless they were planned with another', () => {
    expect(regulate({ reps: 9, loadKg: 70 }).loads).toEqual([70, 70]);
    expect(regulate({ reps: 15, loadKg: 70 }).loads).toEqual([80, 80]);
    const slip = regulate({ reps: 15, loadKg: 160 }).result;
    const completed = testSet(1, 'barbell_bench', { reps: 9, loadKg: 60 });
    // The open sets come in with what the slip at 160 kg made of them, and the corrected set
    // brings them back to 60.
    expect(regulate({}, { completed, sets: [completed, ...slip.slice(1)] }).loads).toEqual([60, 60]);
    const sets = [completed, ...regulate({ reps: 90 }).result.slice(1)];
    // A set of 90 reps had raised the open asks to 9. With isPutRight they return to the 8 they
    // were planned with, although the corrected set itself has 9.
    const { result } = regulate({}, { completed, sets, isPutRight: true });
    expect(result.map(({ reps }) => reps)).toEqual([9, 8, 8]);

    const planned = [60, 60, 50].map((loadKg) => ({ kind: 'straight' as const, loadKg, reps: 8 }));
    const block = testBlock('barbell_bench', {
      suggestedLoadKg: 60,
      setPlan: { exerciseId: 'barbell_bench', sets: planned },
    });
    // The plan gives the second set the same 60 kg as the first, so it follows to 70. The third is
    // planned with 50, so it doesn't take the 70 and still has the 60 that regulate gave it.
    expect(regulate({ reps: 9, loadKg: 70 }, { block }).loads).toEqual([70, 60]);
  });

  // The open sets ask for 10 and 8, so the two numbers show which of them moves. Nine reps lower
  // the 10 to 9 and leave the 8; twelve raise both by 2, to 12 and 10; twelve with 2 left set both
  // to 12.
  test.each<[string, Logged, readonly number[]]>([
    ['fewer than planned', { reps: 9 }, [9, 8]],
    ['more than the range', { reps: 13, loadKg: 70 }, [13, 13]],
    ['more than planned', { reps: 11 }, [10, 8]],
    ['far more than planned', { reps: 12 }, [12, 10]],
    ['more than planned, with as much left as was to be', { reps: 12, rir: 2 }, [12, 12]],
    ['more than planned, with less left', { reps: 12, rir: 1 }, [10, 10]],
    ['a set that was stopped early', { reps: 6, rir: 5 }, [9, 8]],
    ['less left than was to be', { reps: 10, rir: 0 }, [8, 8]],
    ['much more left than was to be', { reps: 10, rir: 5 }, [12, 12]],
    ['a load of one’s own', { reps: 9, loadKg: 70 }, [9, 9]],
    ['a load of one’s own, with fewer than planned', { reps: 8, loadKg: 70 }, [8, 8]],
  ])('ask for reps that fit %s', (_, logged, expected) => {
    const completed = testSet(1, 'barbell_bench', { loadKg: 60, ...logged });
    const open = (id: number, reps: number) =>
      testSet(id, 'barbell_bench', { loadKg: 60, reps, completion: 'planned' });
    const block = testBlock('barbell_bench', { suggestedLoadKg: 60 });
    const { result } = regulate({}, { completed, block, sets: [completed, open(2, 10), open(3, 8)] });
    expect(result.slice(1).map(({ reps }) => reps)).toEqual(expected);
  });

  // Each pair is the load and reps of one open set. The block suggests no load, so the logged set
  // decides: 55 kg for 12 with 9 left leads to 70 kg, and the ask drops to 7, one below the range,
  // to suit it.
  test.each<[string, string, Logged, readonly [number | null, number][]]>([
    [
      'those that were left with a much lighter load',
      'barbell_bench',
      { loadKg: 55, reps: 12, rir: 9 },
      [
        [70, 7],
        [70, 7],
      ],
    ],
    [
      'those of the range after too heavy a one',
      'barbell_bench',
      { loadKg: 70, reps: 5 },
      [
        [60, 8],
        [60, 8],
      ],
    ],
    [
      'those that the next dumbbell allows',
      'db_shoulder_press',
      { loadKg: 22.5, reps: 16 },
      [
        [27.5, 6],
        [27.5, 6],
      ],
    ],
    [
      'no more than surely go after a first set that ended short of what it was to show',
      'barbell_bench',
      { loadKg: 60, reps: 11 },
      [
        [60, 10],
        [60, 10],
      ],
    ],
    [
      'as many again without any load',
      'pullup',
      { loadKg: 0, reps: 8 },
      [
        [0, 8],
        [0, 8],
      ],
    ],
  ])('ask for %s, whatever load follows from a set', (_, exerciseId, logged, expected) => {
    // Open sets start with the logged weight and 6 reps, below the range of 8 to 12. An ask left
    // untouched would therefore stand out, except in the dumbbell row, where 6 is also the result
    // and the load has to tell the difference.
    const open = (id: number) =>
      testSet(id, exerciseId, { loadKg: logged.loadKg ?? 0, reps: 6, completion: 'planned' });
    const completed = testSet(1, exerciseId, logged);
    const block = testBlock(exerciseId, { suggestedLoadKg: null, repRange: [8, 12], targetRir: 2 });
    const { result } = regulate(
      {},
      {
        completed,
        block,
        sets: [completed, open(2), open(3)],
        incrementsKg: { barbell: 2.5, dumbbells: 2.5 },
      },
    );
    expect(result.slice(1).map(({ load, reps }) => [load.value, reps])).toEqual(expected);
  });

  test.each<[string, Partial<PlanBlock>, Logged, number, readonly [number, number]]>([
    ['the fewest of a heavier one, however many went before', {}, { reps: 13, rir: null }, 13, [27.5, 8]],
    ['a heavier one where so much is left', KNOWN_TOP, { reps: 11, rir: 7 }, 11, [27.5, 10]],
    ['the same one after a few less than last time', KNOWN_TOP, { reps: 8, rir: null }, 9, [25, 8]],
  ])('ask for %s', (_, fields, logged, asked, expected) => {
    const exerciseId = 'db_shoulder_press';
    // The row's fields come last, so KNOWN_TOP replaces the missing load with 25 kg and the range
    // with 11 to 12, while the target of 2 left remains.
    const block = testBlock(exerciseId, {
      suggestedLoadKg: null,
      repRange: [8, 12],
      targetRir: 2,
      ...fields,
    });
    const completed = testSet(1, exerciseId, { loadKg: 25, ...logged });
    const next = testSet(2, exerciseId, { loadKg: 25, reps: asked, completion: 'planned' });
    const options = { completed, sets: [completed, next], block, incrementsKg: { dumbbells: 2.5 } };
    const [, set] = regulate({}, options, exerciseId).result;
    expect([set?.load.value, set?.reps]).toEqual(expected);
  });

  // Two reps are to be left. Three more than that bring two steps up, to 65, and two fewer bring
  // one step down, to 57.5; without a report, 8 reps in range change nothing.
  test.each<[string, Logged, number]>([
    ['goes up where much was left', { reps: 8, rir: 5 }, 65],
    ['stays where as much was left as is to be', { reps: 8, rir: 2 }, 60],
    ['comes down where nothing was left', { reps: 8, rir: 0 }, 57.5],
    ['stays where nothing was told', { reps: 8 }, 60],
  ])('find a load that nobody knew: it %s', (_, logged, expected) => {
    const block = testBlock('barbell_bench', { suggestedLoadKg: null, repRange: [8, 12], targetRir: 2 });
    expect(regulate(logged, { block }).loads).toEqual([expected, expected]);
  });

  test('get more reps where much was left with a load that nobody knew, and the next one is far', () => {
    const block = testBlock('barbell_bench', { suggestedLoadKg: null, repRange: [8, 12], targetRir: 2 });
    const asked = (rir: number) => {
      const { result } = regulate({ reps: 8, rir, loadKg: 60 }, { block, incrementsKg: { barbell: 20 } });
      return result.slice(1).map(({ load, reps }) => [load.value, reps]);
    };
    // The next load would be 80 kg, a third more, so what was left over goes into two more reps at
    // 60.
    expect(asked(5)).toEqual([
      [60, 10],
      [60, 10],
    ]);
    expect(asked(2)).toEqual([
      [60, 8],
      [60, 8],
    ]);
  });

  test('keep a dumbbell for more reps, rather than ask for one that is a quarter heavier, or that isn’t made', () => {
    const exerciseId = 'db_shoulder_press';
    const block = testBlock(exerciseId, { suggestedLoadKg: null, repRange: [6, 10], targetRir: 3 });
    const asked = (loadKg: number) => {
      const completed = testSet(1, exerciseId, { loadKg, reps: 6, rir: 5 });
      const next = testSet(2, exerciseId, { loadKg, reps: 6, completion: 'planned' });
      const incrementsKg = { dumbbells: 2.5 };
      const sets = [completed, next];
      const [, set] = regulate({}, { completed, sets, block, incrementsKg }, exerciseId).result;
      return [set?.load.value, set?.reps];
    };
    // The step of 2.5 kg is about 42 percent of 6 kg, 21 of 12, 12.5 of 20 and 8 of 30. Only the
    // last is taken as weight; the others add one rep to the 6.
    expect(asked(6)).toEqual([6, 7]);
    expect(asked(12)).toEqual([12, 7]);
    expect(asked(20)).toEqual([20, 7]);
    expect(asked(30)).toEqual([32.5, 6]);
  });

  test('never get lighter after a long set that was easy', () => {
    for (const exerciseId of ['db_calf_raise', 'seated_calf_raise']) {
      const block = testBlock(exerciseId, { suggestedLoadKg: null, repRange: [12, 20], targetRir: 3 });
      const completed = testSet(1, exerciseId, { loadKg: 38, reps: 12, rir: 5 });
      const next = testSet(2, exerciseId, { loadKg: 38, reps: 12, completion: 'planned' });
      const [, set] = regulate({}, { completed, sets: [completed, next], block }, exerciseId).result;
      // A load of 38 lies between round weights, and rounding down would make the set lighter
      // although 5 reps were left instead of 3. The result has to land above, at 40.
      expect([set?.load.value, set?.reps]).toEqual([40, 12]);
    }
  });

  test('get lighter once a set would have missed many reps with as much left as it was to leave', () => {
    const block = testBlock('barbell_bench', { suggestedLoadKg: 60, repRange: [10, 15], targetRir: 2 });
    // Nine reps with none left amount to about 7 with the 2 that were to be left, three short of
    // the range. With 2 really left, the set is just one short and the load stays.
    expect(regulate({ reps: 9, rir: 0 }, { block }).loads[0]).toBeLessThan(60);
    expect(regulate({ reps: 9, rir: 2 }, { block }).loads).toEqual([60, 60]);
  });

  test('keep a heavier load that was taken for fewer reps, as long as that is no less work', () => {
    const block = testBlock('barbell_bench', { suggestedLoadKg: 60, repRange: [8, 12] });
    const heavier = regulate({ reps: 5, loadKg: 70 }, { block }).result.slice(1);
    // Five reps fall short of the 8 in the range, but they were done with 10 kg more than
    // suggested, so both the weight and the 5 reps are carried on.
    expect(heavier.map(({ load, reps }) => [load.value, reps])).toEqual([
      [70, 5],
      [70, 5],
    ]);
    expect(regulate({ reps: 3, loadKg: 65 }, { block }).loads[0]).toBeLessThan(65);
  });

  test('get lighter where a heavier belt left next to no repetitions: the body is part of the load', () => {
    const onBelt = (id: number, loadKg: number, fields: Partial<SetEvent>) => {
      const set = testSet(id, 'weighted_pullup', { loadKg, ...fields });
      // Each set needs the body weight and the semantics in its own load. With 80 kg of body, 15
      // on the belt instead of 5 means 95 against 85, about 12 percent more and not three times as
      // much.
      return { ...set, load: { ...set.load, semantics: 'addedToBodyweight' as const, bodyweightKg: 80 } };
    };
    const block = testBlock('weighted_pullup', { suggestedLoadKg: 5, repRange: [6, 8] });
    const next = onBelt(2, 5, { reps: 6, completion: 'planned' });
    const loadAfter = (reps: number) => {
      const completed = onBelt(1, 15, { reps });
      const { result } = regulate({}, { completed, sets: [completed, next], block }, 'weighted_pullup');
      return result[1]?.load.value;
    };
    expect(loadAfter(5)).toBe(15);
    // One rep is too few even for that small a difference, while five, also under the range of 6
    // to 8, still let the 15 kg stand.
    expect(loadAfter(1)).toBeLessThan(15);
  });

  test('go on from the set done last, also when an earlier one is put right', () => {
    const completed = testSet(1, 'barbell_bench', { loadKg: 70, occurredAtUtc: '2026-03-02T17:01:00.000Z' });
    const second = testSet(2, 'barbell_bench', { loadKg: 60, occurredAtUtc: '2026-03-02T17:04:00.000Z' });
    const open = testSet(3, 'barbell_bench', { loadKg: 60, completion: 'planned' });
    // The regulated set is the earlier one, done at 17:01 with 70 kg, but the set of 17:04 is the
    // latest and its 60 kg count. The first 60 in the list is that done set, the second the open
    // one.
    expect(regulate({}, { completed, sets: [completed, second, open] }).loads).toEqual([60, 60]);
  });

  test.each([
    [10, 5],
    [7, 0],
  ])('ask the other side for the %i that the first one did, be it with %i left', (reps, rir) => {
    const open = (id: number, side: SetEvent['side']) =>
      testSet(id, 'single_db_row', { completion: 'planned', side, reps: 8 });
    const completed = testSet(1, 'single_db_row', { side: 'left', loadKg: 20, reps, rir });
    const block = testBlock('single_db_row', { suggestedLoadKg: null, repRange: [8, 12], targetRir: 2 });
    const sets = [completed, open(2, 'right'), open(3, 'left')];
    const { result } = regulate({}, { completed, sets, block }, 'single_db_row');
    // Neither the 5 left nor the 7 reps below the range change the weight or the ask for the right
    // side, so that both sides do the same work within a set.
    expect(result[1]).toMatchObject({ reps, load: { value: 20 } });
  });

  test('take it on the other side too, until that has a load of its own', () => {
    const open = (id: number, side: SetEvent['side']) =>
      testSet(id, 'single_db_row', { completion: 'planned', side });
    const left = testSet(1, 'single_db_row', { side: 'left', loadKg: 20 });
    const options = { completed: left, sets: [left, open(2, 'right'), open(3, 'left'), open(4, 'right')] };
    const first = regulate({}, options, 'single_db_row');
    // The right side has no load of its own yet and takes the 20 kg from the left, also in its
    // later set.
    expect(first.loads).toEqual([20, 20, 20]);
    const right = { ...testSet(2, 'single_db_row', { side: 'right', loadKg: 15 }) };
    const sets = first.result.map((set) => (set.id === right.id ? right : set));
    // Once the right side is done with 15 kg, its open set follows that, and the open set of the
    // left keeps 20.
    expect(regulate({}, { completed: right, sets }, 'single_db_row').loads).toEqual([15, 20, 15]);
  });

  // Both open sets are expected to be alike in each row, whichever side brought the change. A side
  // with fewer reps sets the ask for both: 8 and 7 give 7.
  test.each<[string, Logged, Logged, (number | null)[][]]>([
    [
      'the first side missed repetitions',
      { reps: 5 },
      { reps: 8 },
      [
        [17.5, 8],
        [17.5, 8],
      ],
    ],
    [
      'the second side did',
      { reps: 8 },
      { reps: 5 },
      [
        [17.5, 8],
        [17.5, 8],
      ],
    ],
    [
      'one side did a repetition less',
      { reps: 8 },
      { reps: 7 },
      [
        [20, 7],
        [20, 7],
      ],
    ],
    [
      'much was left, which is told of the first one alone',
      { reps: 8, rir: 10 },
      { reps: 8 },
      [
        [25, 8],
        [25, 8],
      ],
    ],
  ])('ask the same of both sides where %s', (_, firstSide, secondSide, expected) => {
    const set = (id: number, side: SetEvent['side'], fields: Logged) =>
      testSet(id, 'single_db_row', { side, loadKg: 20, ...fields });
    const open = { reps: 8, completion: 'planned' } as const;
    const left = set(1, 'left', firstSide);
    const planned = [left, set(2, 'right', open), set(3, 'left', open), set(4, 'right', open)];
    const block = testBlock('single_db_row', { repRange: [8, 12] });
    // Regulated once after the left side and again after the right, as the sets are logged, so the
    // second call sees whatever the first one changed.
    const afterLeft = regulate({}, { completed: left, sets: planned, block }, 'single_db_row').result;
    // The second side does with the same dumbbell what it can.
    const right = set(2, 'right', secondSide);
    const sets = afterLeft.map((each) => (each.id === right.id ? right : each));
    const { result } = regulate({}, { completed: right, sets, block }, 'single_db_row');
    // Two sets are done by now, so both are cut off and only the next pair is compared.
    expect(result.slice(2).map(({ load, reps }) => [load.value, reps])).toEqual(expected);
  });

  test('move in pounds by the steps of pounds, and never the wrong way', () => {
    // A kilogram step of 2.5 would be 5.5 lb; the load moves by 5 lb instead.
    expect(regulateInPounds('barbell_bench', 135, 15, 2.5).loads).toEqual([140]);
    expect(regulateInPounds('db_bench', 50, 15, 1).loads).toEqual([55]);
    // 52 lb is no round weight, and after an easy set it goes up to 55 and not back to 50.
    expect(regulateInPounds('db_bench', 52, 15, 1).loads).toEqual([55]);
    // The 92 lb that a first set tells of would be 95 by way of 42.5 kg.
    const first = inPounds(testSet(1, 'barbell_bench', { reps: 14, rir: 2 }), 80);
    const second = inPounds(testSet(2, 'barbell_bench', { reps: 8, completion: 'planned' }), 80);
    expect(regulate({}, { completed: first, sets: [first, second] }).loads).toEqual([90]);
    // Whole kilograms would have made 40 of it.
    expect(regulateInPounds('db_bench', 55, 5, 2.5).loads).toEqual([45]);
    // A fifth less to the gram, in kilograms that were rounded.
    expect(regulateInPounds('db_bench', 25, 4, 2.5).loads).toEqual([20]);
  });

  test('keep their own unit when the logged set has another', () => {
    const completed = inPounds(testSet(1, 'barbell_bench', { reps: 15 }), 132.277);
    const next = testSet(2, 'barbell_bench', { loadKg: 60, reps: 8, completion: 'planned' });
    const { result } = regulate({}, { completed, sets: [completed, next] });
    // 132.277 lb are 60 kg, so the answer is the same 70 that 15 reps at 60 kg give, written in
    // the kilograms of the open set.
    expect(result[1]?.load).toMatchObject({ value: 70, unit: 'kg' });
  });
});

// Kilograms come out in halves: 45 lb are 20.41 kg and show as 20.5, while 20 kg are 44.09 lb and
// show as 44. A load without a unit keeps its number, and a missing load gives empty text.
test('loads and paces are shown in the units of the user', () => {
  expect(displayLoad(20, 'kg', 'lb')).toBe('44');
  expect(displayLoad(45, 'lb', 'kg')).toBe('20.5');
  expect(displayLoad(20.5, null, 'lb')).toBe('20.5');
  expect(displayLoad(null, 'kg', 'kg')).toBe('');
  expect(paceSecondsPerKm(300, 1000)).toBe(300);
  // Five metres are too short a distance for a pace, and zero seconds give none either; both yield
  // null and not a number.
  expect(paceSecondsPerKm(300, 5)).toBeNull();
  expect(paceSecondsPerKm(0, 1000)).toBeNull();
  expect(formatPace(307.4, 'metric')).toBe('5:07');
  // 300 seconds per kilometre times 1.609 are about 483 per mile, or 8:03.
  expect(formatPace(300, 'imperial')).toBe('8:03');
  // Seconds are rounded before they are split into minutes; the other way round, 359.6 would read
  // 5:60.
  expect(formatPace(359.6, 'metric')).toBe('6:00');
});
