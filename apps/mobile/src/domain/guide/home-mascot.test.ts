/*
 * Fixes the order of precedence among the home greetings, the way their wording rotates by day,
 * and how names and counts are worded. Nearly all cases go through `greet`, which lays a few
 * changes over one plain afternoon, so a row shows just the facts that decide it. The last test
 * stands apart and covers the local hour that such a moment needs.
 */
import { describe, expect, it } from 'vitest';
import { localHour } from '../basics/clock/local-hour';
import { type HomeMoment, homeMascot } from './home-mascot';

/**
 * Noon is the first hour past the morning greeting. Without a `day` the date parses to NaN, which
 * falls back to index 0, so an unchanged moment gets the first line, the offer to change
 * something.
 */
const afternoon: HomeMoment = { activeWorkout: false, doneToday: false, hour: 12, streakWeeks: 0 };
const greet = (changes: Partial<HomeMoment>) => homeMascot({ ...afternoon, ...changes });

describe('the greeting on the home screen', () => {
  // Rows with several facts show which one wins: pain beats praise, and a missed workout beats a
  // rest day unless the last one is a week or more ago. Others sit on a limit: hour 4 is night and
  // 5 is not, 6 days away still gets a good morning and 7 a welcome back.
  it.each<[string, Partial<HomeMoment>, string, RegExp]>([
    ['praises late at night too', { doneToday: true, hour: 23, streakWeeks: 2 }, 'cheer', /2 weeks in a row/],
    ['counts no single week', { doneToday: true, streakWeeks: 1 }, 'cheer', /See you/],
    [
      'cheers no workout that ended in pain',
      { doneToday: true, isHurt: true },
      'concern',
      /enough for today/,
    ],
    ['asks the day after whether it still hurts', { isHurt: true, restDay: true }, 'concern', /still hurt/],
    [
      'asks nobody in care mode, whose next session does so',
      { isHurt: true, isInCare: true, restDay: true },
      'concern',
      /next session starts with a question/,
    ],
    ['sends to bed until five', { hour: 4 }, 'sleep', /late/],
    ['sends nobody to bed who comes to train', { hour: 0, hasWorkout: true }, 'idle', /change something/],
    [
      'sends nobody to bed who waits for suhoor',
      { hour: 23, restDay: true, isBeforeFast: true },
      'idle',
      /^Suh/,
    ],
    ['sends to bed on rest days too', { hour: 23, restDay: true }, 'sleep', /late/],
    ['explains a rest day', { hour: 22, restDay: true, daysSinceLast: 9 }, 'sleep', /^Rest day\./],
    ['welcomes back after a week', { hour: 5, daysSinceLast: 7 }, 'wave', /^Welcome back/],
    [
      'speaks of no single workout after ten days',
      { missedYesterday: true, daysSinceLast: 10 },
      'wave',
      /^Welcome b/,
    ],
    ['wishes a good morning', { hour: 5, daysSinceLast: 6, streakWeeks: 3 }, 'wave', /^Good morning/],
    ['promises no workout without a plan', { hour: 8, hasWorkout: false }, 'idle', /change something/],
    ['counts weeks from noon on', { streakWeeks: 3 }, 'curl', /^3 weeks in a row/],
    ['keeps a run that has ended', { endedWeeks: 29, restDay: true }, 'wave', /^29 weeks in a row/],
    ['offers a change', { streakWeeks: 1 }, 'idle', /change something/],
    ['cheers nobody on after a warning sign', { activeWorkout: true, isStopped: true }, 'concern', /doctor/],
    ['asks what hurts before all welcome', { inPain: true, firstDay: true }, 'concern', /what hurts/],
    [
      'asks to save a workout that is whole',
      { activeWorkout: true, isWholeDone: true },
      'cheer',
      /to save it/,
    ],
    [
      'tells of a missed workout before all welcome',
      { missedYesterday: true, restDay: true },
      'wave',
      /carry on from here/,
    ],
    [
      'names the day of a missed workout that comes later',
      { missedYesterday: true, nextWorkoutDay: { ar: 'الجمعة', en: 'Friday' } },
      'wave',
      /on Friday/,
    ],
    [
      'offers the free day after a missed workout',
      { missedYesterday: true, canMakeUp: true, nextWorkoutDay: { ar: 'الاتنين', en: 'Monday' } },
      'wave',
      /today if you like. The next one is on Monday/,
    ],
    ['wishes luck on the day of a meet', { hasWorkout: true, isMeet: true, hour: 8 }, 'cheer', /Good luck/],
    ['goes on with a workout before all', { activeWorkout: true, doneToday: true }, 'curl', /I'm with you/],
  ])('%s', (_, changes, mood, line) => {
    // Only the mood and the English line are compared; `asksWhatHurts` and the Arabic text may be
    // anything here.
    expect(greet(changes)).toMatchObject({ mood, line: { en: expect.stringMatching(line) } });
  });

  it.each<[string, Partial<HomeMoment>]>([
    ['a rest day', { restDay: true }],
    ['an afternoon', {}],
    ['an afternoon after consistent weeks', { streakWeeks: 3 }],
    ['a morning', { hour: 7 }],
    ['a free day with something light', { isExtra: true }],
  ])(
    'says something else on the next such days, and on the same weekday of the next weeks: %s',
    (_, moment) => {
      const lineOf = (day: string) => greet({ ...moment, day }).line.en;
      // The first three dates are two days apart; the first and the last three are a week apart.
      // With five lines a week moves the index by 7 % 5 = 2, so the offsets are 0, 2, 4, 1. With
      // six, as after consistent weeks, it moves by 1. Seven lines would give the same one each
      // week.
      const days = ['2026-03-01', '2026-03-03', '2026-03-05', '2026-03-08', '2026-03-15', '2026-03-22'];
      expect(new Set(days.slice(0, 3).map(lineOf)).size).toBe(3);
      expect(new Set([days[0], ...days.slice(3)].map((day = '') => lineOf(day))).size).toBe(4);
    },
  );

  it('speaks of sets and little time only over lifting', () => {
    // Five days in a row reach each of the five lines once, so a phrase that never turns up is not
    // in the list at all. Hour 8 draws from the morning lines, 15 from those of the afternoon.
    const days = [1, 2, 3, 4, 5].map((day) => `2026-03-0${day}`);
    const speaks = (moment: Partial<HomeMoment>) =>
      days.some((day) => /first set|short on time/i.test(greet({ ...moment, day }).line.en));
    for (const hour of [8, 15])
      expect([{ hour }, { hour, isLight: true }].map(speaks)).toEqual([true, false]);
  });

  it('leaves the question about pain to the sessions of who is in care mode', () => {
    const days = [1, 2, 3, 4, 5].map((day) => `2026-03-0${day}`);
    // Care mode swaps the line about pain for one about taking it easy, so the number of lines
    // stays at five and the same five days still cover them.
    const asks = (moment: Partial<HomeMoment>) =>
      days.some((day) => /hurt/.test(greet({ ...moment, day }).line.en));
    for (const hour of [8, 15]) expect([{ hour }, { hour, isInCare: true }].map(asks)).toEqual([true, false]);
  });

  it('takes a name without the blanks around it, and blanks for no name', () => {
    expect(greet({ firstDay: true, firstName: ' Mona ' }).line).toEqual({
      ar: expect.stringMatching(/^أهلاً يا Mona!/),
      en: expect.stringMatching(/^Welcome, Mona!/),
    });
    // A blank name trims to nothing, so no comma is left before the exclamation mark.
    expect(greet({ hour: 8, firstName: '  ' }).line.en).toMatch(/^Good morning!/);
  });

  // Arabic words one, two and eleven differently, the dual without a numeral; zero leaves the
  // count out of the sentence altogether.
  it.each([
    [0, /^يلا نكمّل! أنا/, /going! I'm/],
    [1, /فاضل تمرين واحد،/, /1 exercise left/],
    [2, /فاضل تمرينين،/, /2 exercises left/],
    [11, /فاضل ١١ تمرين،/, /11 exercises left/],
  ])('says in both languages that %i exercises are left', (exercisesLeft, ar, en) => {
    const { line } = greet({ activeWorkout: true, exercisesLeft });
    expect(line).toEqual({ ar: expect.stringMatching(ar), en: expect.stringMatching(en) });
  });
});

// Cairo is two hours ahead of UTC in January: 21:30 becomes 23, and 22:10 becomes 0, not 24. An
// instant that can't be parsed gives the current hour of the phone.
it('tells the hour of a zone, and the phone’s own where the zone is unknown', () => {
  const instant = '2026-01-10T21:30:00Z';
  expect(localHour(instant, 'Africa/Cairo')).toBe(23);
  expect(localHour('2026-01-10T22:10:00Z', 'Africa/Cairo')).toBe(0);
  expect(localHour(instant, 'Nowhere/Land')).toBe(new Date(instant).getHours());
  expect(localHour('yesterday', 'Africa/Cairo')).toBe(new Date().getHours());
});
