/*
 * Checks how missed weekdays are noticed and what the user can do about them. The first group
 * feeds made-up sessions to adherencePattern and looks at the rates and the proposed move. The
 * second adds make-up days for missed workouts, and the third accepts, takes back or declines a
 * move that the first kind of analysis proposed. Today is fixed, since the results depend on which
 * weekdays are already over.
 */
import { shiftDate, weekdayOf } from '@velmo/contracts';
import { createDefaultProfile, missedWorkoutRecovery } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { testSet } from '../../workout/sample-workout.testing';
import { adherencePattern } from './adherence';
import { makeUpOffer, withMakeUpDay } from './make-up-day';
import { isMoveSettled, withDeclinedMove, withMovedWeekday, withoutMovedWeekday } from './weekday-move';

/** A Thursday. */
const TODAY = '2026-03-05';
const NOW = `${TODAY}T12:00:00.000Z`;

/** Sessions on so many of the latest of each weekday. */
function pattern(kept: Readonly<Record<number, number>>, scheduledWeekdays: number[], weeks?: number) {
  // Yesterday comes first and today is left out, as in adherencePattern. The 56 days hold each
  // weekday eight times, and with the newest in front the slice below keeps the latest ones.
  const days = Array.from({ length: 56 }, (_, back) => shiftDate(TODAY, -back - 1));
  const sessions = Object.entries(kept).flatMap(([weekday, count]) =>
    days
      .filter((day) => weekdayOf(day) === Number(weekday))
      .slice(0, count)
      .map((day) => ({ id: day, startedAt: `${day}T16:00:00.000Z`, status: 'completed' as const })),
  );
  return adherencePattern({
    profile: { scheduledWeekdays, timezone: 'UTC' },
    sessions,
    now: NOW,
    ...(weeks !== undefined && { weeks }),
  });
}

describe('weekdays that are missed often', () => {
  it('go to the free day with the most room', () => {
    // Monday's 2 of 8 is 0.25, under the limit of 0.35, while the other days reach 13 of 16.
    // Sunday wins because it is two days from the nearest remaining workout, Friday; Tuesday,
    // Thursday and Saturday are each one day from one.
    const { suggestion, byWeekday } = pattern({ 1: 2, 3: 7, 5: 6 }, [1, 3, 5]);
    expect(byWeekday[0]).toEqual({ weekday: 1, scheduled: 8, kept: 2, rate: 0.25 });
    expect(suggestion).toMatchObject({
      from: 1,
      to: 0,
      patch: { scheduledWeekdays: [0, 3, 5], daysPerWeek: 3 },
      message: {
        ar: 'يوم الاتنين مش ماشي معاك: بتتمرن فيه ٢٥٪ بس من المرات. ننقل التمرين ليوم الحد؟',
        en: 'You do your Monday workout only 25% of the time. Move it to Sunday?',
      },
    });
  });

  it('go to a free day on which the user trains already', () => {
    const { suggestion, offScheduleFavourites } = pattern({ 1: 2, 3: 7, 5: 6, 6: 4 }, [1, 3, 5]);
    expect(offScheduleFavourites).toEqual([6]);
    // Sunday would have more room, but a free day with at least two workouts on it goes first.
    expect(suggestion?.to).toBe(6);
    expect(suggestion?.message.en).toContain('You trained on only 2 of the last 8 Mondays');
    // With no Monday kept at all, the message drops the count, though Saturday is still the
    // target.
    const never = pattern({ 3: 7, 5: 6, 6: 4 }, [1, 3, 5]).suggestion;
    expect(never?.message.en).toBe(
      "You haven't trained on a Monday lately. Move that day's workout to Saturday?",
    );
  });

  it('stay as they are for who trains on each of their evenings past midnight', () => {
    // Today has to be in the list: its session at 00:30 is the one that counts for Wednesday, the
    // last day looked at.
    const nights = Array.from({ length: 56 }, (_, back) => shiftDate(TODAY, -back))
      .filter((day) => [2, 3, 4, 5].includes(weekdayOf(day)))
      .map((day) => ({ id: day, startedAt: `${day}T00:30:00.000Z`, status: 'completed' as const }));
    const profile = { scheduledWeekdays: [1, 2, 3, 4], timezone: 'UTC' };
    const { byWeekday, suggestion } = adherencePattern({ profile, sessions: nights, now: NOW });
    // Tuesday to Thursday are planned too, so the rule for a day late can't help the days before
    // them. Full rates need each session to be credited to the evening before.
    expect(byWeekday.map(({ rate }) => rate)).toEqual([1, 1, 1, 1]);
    expect(suggestion).toBeNull();
  });

  // Each case stops at another condition: three planned Mondays where four are needed; other days
  // kept 9 times of 16, below 0.6; no weekday left to move to; and no other day to compare with.
  it.each<[string, Record<number, number>, number[], number?]>([
    ['too few weeks', { 3: 3, 5: 3 }, [1, 3, 5], 3],
    ['a plan that isn’t kept at all', { 3: 5, 5: 4 }, [1, 3, 5]],
    ['no free day', { 0: 8, 2: 8, 3: 8, 4: 8, 5: 8, 6: 8 }, [0, 1, 2, 3, 4, 5, 6]],
    ['a single day', { 1: 1 }, [1]],
  ])('stay with %s', (_case, kept, scheduled, weeks) => {
    expect(pattern(kept, scheduled, weeks).suggestion).toBeNull();
  });

  it('count as kept when the workout was done a day late, on a free day', () => {
    // Each Tuesday session makes up for the Monday before it, as Tuesday is free.
    expect(pattern({ 2: 8 }, [1]).byWeekday[0]?.kept).toBe(8);
    // Once Tuesday is planned, its sessions count for Tuesday alone.
    expect(pattern({ 2: 8 }, [1, 2]).byWeekday[0]?.kept).toBe(0);
    // Wednesday's workout of today would have to be done by yesterday.
    expect(pattern({ 4: 8 }, [3]).byWeekday[0]?.kept).toBe(7);
  });
});

describe('a day to make up for a missed one', () => {
  const profile = { ...createDefaultProfile(), timezone: 'UTC', scheduledWeekdays: [1, 3, 5] };

  it('joins those still to come', () => {
    const before = { ...profile, makeUpDays: ['2026-03-01', '2026-03-08'] };
    // The first of March is over and drops out, and the eighth, which is there already, isn't
    // added twice.
    const after = withMakeUpDay(before, '2026-03-08', TODAY);
    expect(after.makeUpDays).toEqual(['2026-03-08']);
  });

  it('is offered for as many days as were missed', () => {
    const events = [testSet(1, 'barbell_bench', { occurredAtUtc: '2026-02-26T16:00:00.000Z' })];
    let current = profile;
    const offers: unknown[] = [];
    // Each round accepts the offer of the one before. The missed days stay the same two
    // throughout, so it is the days already added that bring the offers to an end.
    for (let round = 0; round < 3; round++) {
      const recovery = missedWorkoutRecovery({ profile: current, events, now: NOW });
      expect(recovery.missedDays).toEqual(['2026-03-02', '2026-03-04']);
      const offer = makeUpOffer(recovery, current);
      offers.push(offer);
      if (offer.offered) current = withMakeUpDay(current, offer.offered, TODAY) as typeof current;
    }
    // Today can be offered as well. The added days come back in order of date, not in the order
    // they were accepted.
    expect(offers).toEqual([
      { added: [], offered: '2026-03-08' },
      { added: ['2026-03-08'], offered: '2026-03-05' },
      { added: ['2026-03-05', '2026-03-08'], offered: null },
    ]);
  });
});

describe('a workout that was moved to another weekday', () => {
  const base = initialState();
  const state = {
    ...base,
    profile: { ...base.profile, scheduledWeekdays: [1, 3, 5], daysPerWeek: 3 },
  };
  // Made while the tests are being collected, so a missing suggestion stops the file before they
  // run. The check also rules out null for the calls below.
  const suggestion = pattern({ 1: 2, 3: 7, 5: 6 }, [1, 3, 5]).suggestion;
  if (!suggestion) throw new Error('no suggestion');

  it('stays there for eight weeks, and goes back when asked to', () => {
    const moved = withMovedWeekday(state, suggestion, TODAY);
    expect(moved.profile).toMatchObject({
      scheduledWeekdays: [0, 3, 5],
      daysPerWeek: 3,
    });
    const isSettledAfter = (days: number) =>
      isMoveSettled(suggestion, [0, 3, 5], moved.recommendationsDismissed, shiftDate(TODAY, days));
    // Eight weeks are 56 days: day 55 is still covered, and day 56 is the first on which the move
    // can be proposed again.
    expect([isSettledAfter(0), isSettledAfter(55), isSettledAfter(56)]).toEqual([true, true, false]);

    const back = withoutMovedWeekday(moved, [1, 3, 5], TODAY);
    expect(back.profile).toMatchObject({ scheduledWeekdays: [1, 3, 5] });
    // Going back also clears the record of the move.
    expect(back.recommendationsDismissed).toEqual([]);
  });

  it('isn’t proposed again for the same days once declined', () => {
    const { recommendationsDismissed } = withDeclinedMove(state, suggestion);
    // The key is made of the day left, the day proposed and the planned weekdays in ascending
    // order. That is why 5, 3, 1 still matches below, while a plan with Thursday in place of
    // Wednesday doesn't.
    expect(recommendationsDismissed).toEqual(['adherence:1:0:135']);
    expect(isMoveSettled(suggestion, [5, 3, 1], recommendationsDismissed, TODAY)).toBe(true);
    expect(isMoveSettled(suggestion, [1, 4, 5], recommendationsDismissed, TODAY)).toBe(false);
  });
});
