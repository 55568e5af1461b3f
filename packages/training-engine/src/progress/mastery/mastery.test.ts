/*
 * Checks the levels of muscles, which grow with hard sets, and those of exercises, which grow with
 * sessions, progress and freedom from pain. The logs are made by one helper that places a set on
 * each day from a fixed start, and the cases sit right at the edges between levels. Both parts
 * read the log at the same late moment, so that no set lies in the future.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import { daysAfter, testSet } from '../../testing/sample-sets.testing';
import { deriveMuscleMilestones, muscleMastery } from '../muscles/muscle-practice';
import { exerciseMastery } from './exercise-mastery';

const START = '2026-01-05T18:00:00.000Z';
/**
 * Later than the end of the longest log here, which runs for 500 days.
 */
const NOW = daysAfter(START, 900);

type Fields = Partial<SetEvent> & { readonly loadKg?: number };
/**
 * The fields of a place are spread last, so a case can replace the repetitions or the date as
 * well.
 */
const sets = (exerciseId: string, count: number, fieldsOf: (place: number) => Fields = () => ({})) =>
  Array.from({ length: count }, (_, place) =>
    testSet({ exerciseId, occurredAtUtc: daysAfter(START, place), reps: 10, ...fieldsOf(place) }),
  );

describe('the mastery of muscles', () => {
  const levelOf = (events: SetEvent[], muscleId: string) =>
    muscleMastery({ events, now: NOW }).find((muscle) => muscle.muscleId === muscleId);

  it('grows with hard sets, of which one side is a half', () => {
    const curls = sets('db_curl', 24);
    expect(levelOf(curls, 'biceps')).toMatchObject({
      hardSets: 24,
      level: 1,
      toNext: 1,
      title: { en: 'Learning' },
    });
    // 24 sets and a half make 24.5, shown as 25, which is already enough for level 2. The 50 still
    // to go lead to level 3 at 75.
    const left = testSet({ exerciseId: 'db_curl', occurredAtUtc: NOW, reps: 10, side: 'left' });
    expect(levelOf([...curls, left], 'biceps')).toMatchObject({ hardSets: 25, level: 2, toNext: 50 });
    expect(levelOf([], 'biceps')).toMatchObject({ hardSets: 0, level: 0, toNext: 1 });
    expect(levelOf(sets('db_curl', 500), 'biceps')).toMatchObject({ level: 5, toNext: null });
  });

  // Five sets differ in one field each, and only the first may count.
  it('leaves out warm-ups, the sets of others, and what is deleted or unknown', () => {
    const [good, warm, foreign, unknown, gone] = [
      {},
      { kind: 'warmup' as const },
      { userId: 'other' },
      { exerciseId: 'no_such_exercise' },
      { deletedAtUtc: START },
    ].map((fields) => testSet({ exerciseId: 'db_curl', occurredAtUtc: START, reps: 10, ...fields }));
    const events = [good, warm, foreign, unknown, gone].flatMap((set) => set ?? []);
    const [most] = muscleMastery({ events, userId: 'local', now: NOW });
    expect(most).toMatchObject({ muscleId: 'biceps', hardSets: 1 });
  });

  it('names the moment of each level from the second on, newest first', () => {
    const curls = sets('db_curl', 75);
    const ofBiceps = deriveMuscleMilestones({ events: curls, now: NOW }).filter(
      ({ muscleId }) => muscleId === 'biceps',
    );
    // Level 1 has no milestone. The others carry the time of the set that reached them, the 75th
    // and the 25th.
    expect(ofBiceps).toEqual([
      {
        id: 'muscle-biceps-3',
        muscleId: 'biceps',
        level: 3,
        title: { ar: 'متمكّن', en: 'Solid' },
        hardSets: 75,
        earnedAtUtc: curls[74]?.occurredAtUtc,
      },
      expect.objectContaining({ id: 'muscle-biceps-2', earnedAtUtc: curls[24]?.occurredAtUtc }),
    ]);
    // 48 halves make 24 and fall short; the 49th makes 24.5, so the milestone belongs to it.
    const oneSided = sets('db_curl', 49, () => ({ side: 'right' }));
    expect(deriveMuscleMilestones({ events: oneSided, now: NOW })[0]?.earnedAtUtc).toBe(
      oneSided[48]?.occurredAtUtc,
    );
  });
});

describe('the mastery of an exercise', () => {
  const masteryOf = (events: SetEvent[]) => {
    // An empty log names no exercise, so the bench press stands in for the row with no sessions.
    const exercise = exerciseById(events[0]?.exerciseId ?? 'barbell_bench');
    if (!exercise) throw new Error('No such exercise');
    return exerciseMastery({ exercise, events, now: NOW });
  };
  /** A set a day; the load of the last three days is this much higher than before. */
  const bench = (count: number, percent: number, fieldsOf: (place: number) => Fields = () => ({})) =>
    sets('barbell_bench', count, (place) => ({
      loadKg: place < count - 3 ? 100 : 100 + percent,
      ...fieldsOf(place),
    }));

  // Each rule is tried on both sides of its edge: 11 sessions stay at level 3 despite 20 %, and 12
  // sessions need 5 % to leave it.
  it.each([
    [0, 0, 0],
    [2, 0, 1],
    [3, 0, 2],
    [11, 20, 3],
    [12, 4, 3],
    [12, 5, 4],
    [24, 9, 4],
    [24, 10, 5],
  ])('after %i sessions with %i %% more load is at level %i', (count, percent, level) => {
    expect(masteryOf(bench(count, percent)).level).toBe(level);
  });

  it('takes the pain of the last six sessions seriously', () => {
    // Of 24 sessions, places 18 to 23 are the last six. Pain at 18 therefore costs the progress,
    // while pain at 17 is just too old.
    const painAt = (session: number) => bench(24, 20, (place) => ({ painReported: place === session }));
    expect(masteryOf(painAt(18)).level).toBe(3);
    expect(masteryOf(painAt(17)).level).toBe(5);
  });

  it('says what the next level asks for', () => {
    const next = (count: number, percent = 0) => masteryOf(bench(count, percent)).next;
    // Arabic has forms of its own for one and two workouts, so both are checked apart from the
    // larger count of 12.
    expect(next(1)).toEqual({ ar: 'فاضل تمرينين للمستوى الجاي', en: 'Workouts to the next level: 2' });
    expect(next(2)).toEqual({ ar: 'فاضل تمرين واحد للمستوى الجاي', en: '1 more workout to the next level' });
    expect(next(12, 5)?.ar).toBe('فاضل ١٢ تمرين للمستوى الجاي');
    // At 12 sessions without progress no workouts are missing, so the text asks for better numbers
    // instead.
    expect(next(12)?.en).toBe('You reach the next level when your numbers go up without pain');
    expect(next(24, 10)).toBeNull();
  });

  it('never compares repetitions with kilograms', () => {
    const belt = (place: number, value: number): Fields => ({
      reps: 8 + (place % 2),
      load: {
        value,
        unit: 'kg',
        semantics: 'addedToBodyweight',
        bodyweightKg: 80,
        bandId: null,
        equipmentCalibrationId: null,
      },
    });
    // Ten sessions without weight on the belt count in repetitions, three with 5 kg in kilograms.
    // The ten are compared among themselves, and their best is 9 at both ends, hence 0 %.
    const first = masteryOf(sets('weighted_pullup', 13, (place) => belt(place, place < 10 ? 0 : 5)));
    expect(first).toMatchObject({ progressPercent: 0, level: 3 });
    // From 5 to 10 kg on the belt the body moves 6 % more, not twice as much.
    const heavier = masteryOf(sets('weighted_pullup', 12, (place) => belt(0, place < 6 ? 5 : 10)));
    // The repetitions stay at 8, so only the load counts: 85 to 90 kg is 5.9 %, rounded to 6, and
    // 12 sessions with at least 5 % make level 4.
    expect(heavier).toMatchObject({ progressPercent: 6, level: 4 });
  });
});
