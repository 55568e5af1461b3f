/*
 * Takes a pregnancy through telling, ending and telling again on a frozen clock, and checks what
 * isPregnant, isBodySpared and the food helpers make of it. Each step hands its state to the next,
 * and the clock moves in between, since the answers depend on the time that has passed. The cases
 * run with and without food targets, because isPregnant goes by their context where they exist and
 * by the dates otherwise.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { foodsToSuggest } from '../../nutrition/foods/app-foods';
import { needsProfessional, withToldContexts } from '../../nutrition/targets/special-care';
import { startingTargetsForm } from '../../nutrition/targets/targets-form';
import { withPregnancyOver, withPregnancyTold } from '../../nutrition/targets/tell-pregnancy';
import { isBodySpared, isPregnant } from './pregnancy';

const WEEK = 7 * MS_PER_DAY;
const START = Date.parse('2026-03-01T09:00:00.000Z');
const body = {
  sex: 'female',
  heightCm: 165,
  birthYear: 1995,
  context: 'none',
  goal: 'lose',
  targetsMode: 'smart',
} as const;

// Set anew before each test, so that the weeks one test lets pass don't shift the dates of the
// next.
beforeEach(() => {
  vi.useFakeTimers({ now: START });
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Counts from the present fake time, so calls add up; a fraction or a negative number of weeks
 * works too.
 */
const pass = (weeks: number) => vi.setSystemTime(Date.now() + weeks * WEEK);

it.each<[string, Partial<AppState>]>([
  ['without targets for food', {}],
  ['with them', { nutritionBody: body }],
])('a pregnancy begins, ends and begins again %s', (_where, changes) => {
  const first = withPregnancyTold({ ...initialState(), ...changes });
  pass(30);
  expect(isPregnant(first)).toBe(true);
  const over = withPregnancyOver(first);
  expect([isPregnant(over), isBodySpared(over)]).toEqual([false, true]);
  // Eight weeks are just the 56 days of SPARED_MS, and the comparison is strict, so the sparing
  // ends at this very moment.
  pass(8);
  expect(isBodySpared(over)).toBe(false);
  pass(96);
  const second = withPregnancyTold(over);
  expect([isPregnant(second), isBodySpared(second)]).toEqual([true, true]);
});

it('leaves no trace in the lifts when it was a mistake', () => {
  const told = withPregnancyTold(initialState());
  // About 17 hours, less than the seven days a pregnancy must have lasted to spare the body
  // afterwards.
  pass(0.1);
  expect(isBodySpared(withPregnancyOver(told))).toBe(false);
});

it('ends by itself where nobody ends it, and is not heard of a man', () => {
  const told = withPregnancyTold(initialState());
  pass(41);
  expect(isPregnant(told)).toBe(true);
  // Week 43 is one past the 42 that an unended pregnancy may last, and so within the eight weeks
  // after its assumed end.
  pass(2);
  expect([isPregnant(told), isBodySpared(told)]).toEqual([false, true]);
  expect(isPregnant(withPregnancyTold({ ...initialState(), bodyFacts: { sex: 'male' } }))).toBe(false);
});

it('is over once it was ended, also when the clock was ahead then', () => {
  const told = withPregnancyTold(initialState());
  pass(30);
  const over = withPregnancyOver(told);
  // The end now lies ten weeks ahead. An end date alone settles that it is over, and the negative
  // time since then still counts as spared.
  pass(-10);
  expect([isPregnant(over), isBodySpared(over)]).toEqual([false, true]);
});

it('works out no calories for a mother who may breastfeed', () => {
  const over = withPregnancyOver(withPregnancyTold({ ...initialState(), nutritionBody: body }));
  expect(over.nutritionBody?.context).toBe('none');
  expect(needsProfessional(over, new Date().toISOString())).toBe(true);
});

it('is dated where Food hears of it first', () => {
  const told = withToldContexts({ ...initialState(), nutritionBody: body }, ['pregnancy']);
  expect(told.pregnancy).toEqual({ toldAtUtc: new Date(START).toISOString() });
  expect(isPregnant(withToldContexts(initialState(), ['pregnancy']))).toBe(true);
  pass(20);
  // Another context in place of the pregnancy ends it, with a date.
  expect(withToldContexts(told, ['breastfeeding']).pregnancy).toHaveProperty('endedAtUtc');
});

it('is minded by Food before that is set up, too', () => {
  const told = withPregnancyTold(initialState());
  const hasLiver = (state: AppState) => foodsToSuggest(state).some(({ names }) => /liver/i.test(names.en));
  // The first answer is the control: without liver in the usual suggestions, its absence later
  // would prove nothing.
  expect([hasLiver(initialState()), hasLiver(told)]).toEqual([true, false]);
  const now = new Date().toISOString();
  expect(needsProfessional(told, now)).toBe(true);
  expect(startingTargetsForm(told, now)).toMatchObject({ mode: 'manual', contexts: ['pregnancy'] });
});
