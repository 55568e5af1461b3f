/*
 * Covers how a first name is shortened, with Arabic and Latin compound beginnings, which facts a
 * fresh or half-filled state still lacks, and the greeting without a name.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { greetingName, missingProfileFacts, userFirstName } from './person-facts';

it.each([
  ['  Sara   Ahmed ', 'Sara'],
  ['عبد الرحمن محمد', 'عبد الرحمن'],
  ['أبو بكر', 'أبو بكر'],
  ['Abd El Rahman Ali', 'Abd El Rahman'],
  ['Al Amin', 'Al'],
  ['عبد', 'عبد'],
  ['   ', undefined],
])('calls "%s" %s', (firstName, called) => {
  expect(userFirstName({ identity: { firstName } })).toBe(called);
});

it('asks for what is missing, and greets a stranger as captain', () => {
  const state = initialState();
  expect(missingProfileFacts(state)).toEqual(['name', 'age', 'sex', 'height', 'weight']);
  const known = {
    ...state,
    identity: { firstName: 'Sara' },
    bodyFacts: { sex: 'female', heightCm: 165 } as const,
  };
  // The birth year and the list of weights are still empty; what remains keeps the order of the
  // full list.
  expect(missingProfileFacts(known)).toEqual(['age', 'weight']);
  expect(greetingName(state, (_ar, en) => en)).toBe('Captain');
});
