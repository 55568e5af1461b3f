import type { LocalizedText } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { sampleSession } from '../../../state/samples';
import { searchableHistory } from './session-search';

const workout = (nth: number, ...exercises: string[]) => ({
  session: sampleSession(nth),
  minutes: null,
  volume: 0,
  sets: 1,
  exercises,
  mainExercises: exercises,
});
const LEGS = workout(1, 'barbell_squat', 'leg_press');
const BACK = workout(2, 'barbell_rdl', 'wger_543');
const inEnglish = ({ en }: LocalizedText) => en;

it.each([
  ['squats', [LEGS]],
  ['اسكوات', [LEGS]],
  ['ديدلفت روماني بار', [BACK]],
  // Searches for something to do leave it out, but it was done.
  ['Shoulder Press, on Machine', [BACK]],
  [LEGS.session.plan.title.en.toUpperCase(), [LEGS, BACK]],
  ['swimming', []],
])('finds past workouts by %j', (query, found) => {
  expect(searchableHistory([LEGS, BACK], inEnglish)(query)).toEqual(found);
});
