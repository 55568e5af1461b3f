/*
 * Checks the reading, moving and wording of schedule days and times, with half-typed input among
 * the cases. Each wording is compared in both languages at once, so a change to one can't slip
 * past the other. The cases cover midnight, month ends and the edge between eating and fasting
 * hours.
 */
import { describe, expect, it } from 'vitest';
import { formatDay, spokenDuration, trainingTimeHint } from './schedule-texts';
import { addDays, addMinutes, minutesAfter, validDate, validTime } from './schedule-times';

it('knows real days and times from what is only shaped like them', () => {
  // 2028 is a leap year and 2027 isn't. Arabic digits are refused too, since \d matches only 0 to
  // 9.
  const days = ['2028-02-29', '2027-02-29', '2027-13-01', '2027-2-8', '', '٢٠٢٧-٠٢-٠٨'];
  expect(days.filter(validDate)).toEqual(['2028-02-29']);
  const times = ['00:00', '23:59', '24:00', '7:05', '07:60', '07.05', '٠٧:٠٥'];
  expect(times.filter(validTime)).toEqual(['00:00', '23:59']);
});

it('moves days and times, from the fallback while something is being typed', () => {
  expect(addDays('2027-03-01', -1, '')).toBe('2027-02-28');
  expect(addDays('', 1, '2027-02-08')).toBe('2027-02-09');
  expect(addDays('2027-02-', 1, '')).toBe('');
  expect(addMinutes('23:30', 60)).toBe('00:30');
  // 10 − 20 is −10 minutes, which must wrap to 1430, or 23:50.
  expect(addMinutes('00:10', -20)).toBe('23:50');
  expect(addMinutes('18', 5, '18:00')).toBe('18:05');
  // From 22:00 to 02:00 is −1200 minutes before wrapping and 240 after. Equal times are 0 apart,
  // not a whole day.
  expect([minutesAfter('22:00', '02:00'), minutesAfter('22:00', '22:00')]).toEqual([240, 0]);
});

describe('in words', () => {
  it.each([
    [0, '0 min', '٠ دقيقة'],
    [30, '30 min', '٣٠ دقيقة'],
    [60, '1 h', 'ساعة'],
    [75, '1 h 15 min', 'ساعة وربع'],
    [150, '2 h 30 min', 'ساعتين ونص'],
    [200, '3 h 20 min', '٣ ساعات و٢٠ دقيقة'],
    [845, '14 h 5 min', '١٤ ساعة و٥ دقايق'],
  ])('%i minutes', (minutes, en, ar) => {
    // 845 is 14 × 60 + 5. The Arabic takes in the forms for one, two, few and many hours.
    expect([spokenDuration(minutes, 'en'), spokenDuration(minutes, 'ar-EG')]).toEqual([en, ar]);
  });

  it('a day has no year', () => {
    expect([formatDay('2027-02-08', 'en'), formatDay('2027-02-08', 'ar-EG')]).toEqual(['8 Feb', '٨ فبراير']);
    expect(formatDay('2027-02-30', 'en')).toBe('2027-02-30');
  });

  it.each([
    ['18:00', 'At iftar', 'مع الفطار'],
    ['20:00', '2 h after iftar', 'بعد الفطار بساعتين'],
    ['17:00', '1 h before iftar (while fasting)', 'قبل الفطار بساعة (وانت صايم)'],
    ['04:00', '14 h before iftar (while fasting)', 'قبل الفطار بـ١٤ ساعة (وانت صايم)'],
    ['4:00', undefined, undefined],
  ])('a training at %s', (trainingTime, en, ar) => {
    // Suhoor is at 04:00, so the training at that time tests the edge itself: it belongs to the
    // fast. "4:00" lacks its zero and gives no hint.
    const times = { iftarTime: '18:00', suhoorTime: '04:00', trainingTime };
    expect([trainingTimeHint(times, 'en'), trainingTimeHint(times, 'ar-EG')]).toEqual([en, ar]);
  });
});
