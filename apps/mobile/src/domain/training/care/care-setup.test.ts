/*
 * Walks through the set-up of Care mode as a chain of states: each test finishes one set-up with
 * `afterCare` and passes the result on to the next, so that answers which must last are told apart
 * from answers which a new round replaces. What decides between the two is whether the chosen area
 * asks about the sign. The last two tests look at what the set-up finds chosen when it opens, and
 * at when a pain without a place is asked about.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { withPain } from '../../guide/onboarding/pain';
import { isPregnant } from '../../person/body/pregnancy';
import { hasUnplacedPain } from '../plans/unplaced-pain';
import { firstCareAnswers, firstCareChoices, lastingSigns, withCareSetup } from './care-setup';
import { saysPain, withoutPainTold, withRegionToggled } from './told-pain';

const body = {
  sex: 'female',
  heightCm: 165,
  birthYear: 1995,
  context: 'none',
  goal: 'maintain',
  targetsMode: 'manual',
} as const;

/**
 * The area matters as much as the marks: `withCareSetup` ends a pregnancy or lifts the limit for
 * weak bones only if the area asks about that sign and it isn't marked.
 */
const afterCare = (
  state: AppState,
  marked: readonly string[],
  area: 'sacroiliac' | 'knee' | 'stenosis' = 'sacroiliac',
  cleared: readonly string[] = [],
) => {
  const now = new Date().toISOString();
  const choices = { ...firstCareChoices(state.profile, now), areas: [area] };
  return withCareSetup(state, { choices, askedGeneralSigns: true, marked, cleared, enabled: true, now });
};

it.each<[string, Partial<AppState>, readonly string[], boolean]>([
  ['a woman who marks it', { nutritionBody: body }, ['pregnant'], true],
  ['a woman without targets for food', {}, ['pregnant'], true],
  ['a woman who marks something else', { nutritionBody: body }, ['falls'], false],
  ['a man whose finger slipped', { nutritionBody: { ...body, sex: 'male' } }, ['pregnant'], false],
])('tells the whole app of the pregnancy of %s', (_who, changes, marked, isTold) => {
  const told = afterCare({ ...initialState(), ...changes }, marked);
  expect(isPregnant(told)).toBe(isTold);
  expect(told.profile.careMode?.areas).toEqual(['sacroiliac']);
});

it('holds a pregnancy until it is answered anew, or must be over', () => {
  const told = afterCare(initialState(), ['pregnant']);
  // The knee's questions leave pregnancy out, so an empty list of marks says nothing about it. The
  // next line asks of the sacroiliac area again, where the same empty list is a no.
  expect(isPregnant(afterCare(told, [], 'knee'))).toBe(true);
  expect(isPregnant(afterCare(told, []))).toBe(false);
  // A set-up that is gone through again for another reason doesn't end it.
  expect(isPregnant(afterCare(told, lastingSigns(['falls'], ['sacroiliac'], told)))).toBe(true);
  // Details for food that name no pregnancy outweigh what Care mode was told.
  expect(isPregnant({ ...told, nutritionBody: body })).toBe(false);
  // 43 weeks are 301 days, by which time a pregnancy that was told of no longer counts.
  const longAgo = new Date(Date.now() - 43 * 7 * MS_PER_DAY).toISOString();
  expect(isPregnant({ ...told, pregnancy: { toldAtUtc: longAgo } })).toBe(false);
});

it('asks nobody twice about weak bones, or about an accident that a doctor has cleared', () => {
  // Both signs are cleared, but `pastSigns` keeps only those that lie in the past: `back_trauma`
  // stays, and `night_pain` has to be asked about again.
  const told = afterCare(initialState(), ['osteoporosis'], 'stenosis', ['back_trauma', 'night_pain']);
  expect(told.profile.adaptiveLimits).toEqual({ seatedOnly: false, osteoporosis: true });
  const ofKnee = afterCare(told, [], 'knee');
  for (const later of [told, ofKnee]) {
    expect(lastingSigns([], ['stenosis'], later)).toEqual(['osteoporosis', 'back_trauma']);
  }
  expect(lastingSigns([], ['knee'], ofKnee)).toEqual([]);
  // Here the area does ask about both, and nothing is marked or cleared, so the limit and the
  // cleared sign go.
  const healthy = afterCare(told, [], 'stenosis').profile;
  expect([healthy.adaptiveLimits, healthy.careMode?.clearedSigns]).toEqual([undefined, undefined]);
});

it('has the general strengthening chosen for older people, unless they have said that something hurts', () => {
  const now = new Date().toISOString();
  const start = initialState();
  const older = { ...start, profile: { ...start.profile, birthYear: 1950 } };
  const areasOf = (state: AppState) => firstCareAnswers(state, 'signs', now).choices.areas;
  // A pain without a place empties the choice, since the usual one would claim that no place
  // hurts.
  expect([areasOf(older), areasOf(withPain(older, true, now))]).toEqual([['gentle_strength'], []]);
});

it('asks nobody again what hurts once the injury that the setup was told of is over', () => {
  const now = '2026-03-02T10:00:00.000Z';
  const later = '2026-05-02T10:00:00.000Z';
  const inPain = withPain(initialState(), true, now);
  // The knee gives the pain a place, so two months later only this state of the four asks nothing.
  // Taking the knee back, or handing it to Care mode, leaves a pain without a place again.
  const told = withPain(withRegionToggled(inPain, 'knee', now), true, now);
  const untold = withRegionToggled(told, 'knee', now);
  const cared = withoutPainTold(told, ['knee']);
  const asks = [inPain, told, untold, cared].map((state) => hasUnplacedPain(state, later));
  expect(asks).toEqual([true, false, true, true]);
  expect([told, withPain(told, false, now)].map((state) => saysPain(state, now))).toEqual([true, false]);
});
