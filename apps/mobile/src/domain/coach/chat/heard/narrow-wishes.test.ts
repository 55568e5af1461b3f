import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';
import { notUnderstood } from '../not-understood';
import { isOpen, NO_REVIEW } from '../review';

const FRESH = initialState();
/** A Wednesday. */
const NOW = '2026-06-10T08:00:00.000Z';
const STATE = {
  ...FRESH,
  profile: { ...FRESH.profile, durationMinutes: 45, scheduledWeekdays: [1, 3, 4, 6] },
};
const reviewOf = (message: string) =>
  answerOnPhone(STATE, { message, now: NOW, forCloud: false })?.review ?? NO_REVIEW;

it.each([
  ['keep the load off my knee for a month', 'knee', '2026-07'],
  ['خفف الحمل على ركبتي شهر', 'knee', '2026-07'],
  ['ريح ضهري اسبوعين', 'lower_back', '2026-06-24'],
])('%j spares that part for as long', (message, region, end) => {
  const [spared] = reviewOf(message).proposal?.patch.programAdjustments?.add ?? [];
  expect(spared).toMatchObject({ kind: 'injury', regions: [region] });
  expect(spared?.endsAtUtc).toMatch(new RegExp(`^${end}`));
});

it.each([
  ["do tomorrow's workout today instead", ['2026-06-11']],
  ['الغي تمرين بكرة وخليه النهاردة', ['2026-06-11']],
  ['سافرت اسكندرية وهرجع السبت', ['2026-06-10', '2026-06-11', '2026-06-12']],
])('%j frees the days that are meant', (message, days) => {
  expect(reviewOf(message).hints?.restDays).toEqual(days);
});

it('counts from what there is', () => {
  expect(reviewOf("shorten today's workout by 10 minutes").hints?.durationMinutes).toBe(35);
  const { programAdjustments } = reviewOf('more glutes, nothing for quads please').proposal?.patch ?? {};
  expect(programAdjustments?.add).toMatchObject([
    { kind: 'focusMuscle', muscles: ['glutes'] },
    { kind: 'reduceMuscle', muscles: ['quadriceps'] },
  ]);
});

it('begins for good with a week that is named first', () => {
  const { proposal, engine } = reviewOf('من الاسبوع الجاي عايز اتمرن يومين');
  expect([proposal?.patch, engine]).toEqual([{ daysPerWeek: 2 }, null]);
});

it('does both wishes of one breath', () => {
  const { hints, place } = reviewOf('can we skip legs today and do arms for half an hour');
  expect(hints).toMatchObject({ durationMinutes: 30, soreness: expect.arrayContaining([expect.anything()]) });
  expect(place).toContain('biceps');
});

it('never does for all meals, unasked, what is wished for one', () => {
  for (const message of ['شيل الجبنة من فطاري', 'i want a dinner without carbs', 'الجمعة من غير لحمة'])
    expect([message, isOpen(reviewOf(message))]).toEqual([message, false]);
});

it('changes nothing for who only talks or mocks', () => {
  for (const message of ["you're worse than my mother in law", 'هه، ٥ مجموعات، انت فاكرها بالساهل'])
    expect([message, isOpen(reviewOf(message))]).toEqual([message, false]);
});

it('shows where it is set to who wishes for something that he does not understand', () => {
  const { reply, review } = notUnderstood('put my rest day after leg day', 'consent', STATE);
  expect([review.place, reply.en]).toEqual(['/program', expect.stringContaining('are set here')]);
});
