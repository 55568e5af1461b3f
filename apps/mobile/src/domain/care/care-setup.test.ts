import { expect, it } from 'vitest';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { isPregnant } from '../body/pregnancy';
import { firstCareChoices, withCareSetup } from './care-setup';

const NOW = '2026-03-04T10:00:00.000Z';
const body = {
  sex: 'female',
  heightCm: 165,
  birthYear: 1995,
  context: 'none',
  goal: 'maintain',
  targetsMode: 'manual',
} as const;

it.each<[string, Partial<AppState>, readonly string[], boolean]>([
  ['a woman who marks it', { nutritionBody: body }, ['pregnant'], true],
  ['a woman who marks something else', { nutritionBody: body }, ['falls'], false],
  ['a man whose finger slipped', { nutritionBody: { ...body, sex: 'male' } }, ['pregnant'], false],
])('tells the whole app of the pregnancy of %s', (_who, changes, marked, isTold) => {
  const state = { ...initialState(), ...changes };
  const choices = { ...firstCareChoices(state.profile, NOW), areas: ['sacroiliac' as const] };
  const told = withCareSetup(state, { choices, askedGeneralSigns: true, marked, enabled: true, now: NOW });
  expect(isPregnant(told)).toBe(isTold);
  expect(told.profile.careMode?.areas).toEqual(['sacroiliac']);
});
