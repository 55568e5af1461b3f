import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { differingSubjects } from './differing-subjects';

const state = initialState();
const { profile } = state;

it.each<[string, Partial<AppState>, string[]]>([
  [
    'a left out exercise',
    { profile: { ...profile, excludedExerciseIds: ['dips'] } },
    ['Exercise preferences'],
  ],
  ['a setting of no subject', { profile: { ...profile, birthYear: 1990 } }, ['Other settings']],
  [
    'settings with and without one',
    { profile: { ...profile, experience: 'advanced', birthYear: 1990 } },
    ['Your level', 'Other settings'],
  ],
  ['what has a line of its own', { profile: { ...profile, preferenceVersion: 9, durationMinutes: 30 } }, []],
  ['what stays on the phone', { savedMeals: [], scanHistory: [] }, []],
])('names what two versions disagree on: %s', (_, change, names) => {
  expect(differingSubjects(state, { ...state, ...change }).map(({ en }) => en)).toEqual(names);
});
