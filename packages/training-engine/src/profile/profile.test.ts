import { trainingProfileSnapshotSchema } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile, rescheduleWeekdays, scheduleWeekdays } from './profile';

it('makes a fresh, valid profile each time', () => {
  const [first, second] = [createDefaultProfile(), createDefaultProfile('user-1')];
  expect(trainingProfileSnapshotSchema.parse(first)).toEqual(first);
  expect(second).toEqual({ ...first, id: 'user-1' });
  first.weeklyTargets.chest = 0;
  first.scheduledWeekdays.push(6);
  expect(createDefaultProfile('user-1')).toEqual(second);
});

describe('weekdays', () => {
  it.each([
    [0, [0, 2, 4]],
    [Number.NaN, [0, 2, 4]],
    [2.5, [0, 2, 4]],
    [9, [0, 1, 2, 3, 4, 5, 6]],
    [-1, [0]],
  ])('of %d workouts', (days, weekdays) => {
    expect(scheduleWeekdays(days)).toEqual(weekdays);
  });

  it.each<[number[] | undefined, number, number[]]>([
    [[1], 3, [1, 4, 6]],
    [[6, 5, 4, 3, 2, 1, 0], 3, [0, 2, 4]],
    [[5, 5, 9, 2.5], 2, [1, 5]],
    [[0, 3], 5, [0, 1, 2, 3, 5]],
    [[0, 2, 4, 6], 3, [0, 2, 4]],
    [[], 4, [0, 2, 4, 6]],
    [undefined, 4, [0, 2, 4, 6]],
  ])('%j become those of %i workouts', (current, days, weekdays) => {
    expect(rescheduleWeekdays(current, days)).toEqual(weekdays);
  });
});
