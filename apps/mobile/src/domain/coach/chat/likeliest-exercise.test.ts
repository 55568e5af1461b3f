import { expect, it } from 'vitest';
import { sampleSet } from '../../../state/samples';
import { likeliestFirst } from './likeliest-exercise';

const BENCHES = ['barbell_bench', 'incline_db_press'];
const incline = (number: number, session: number) =>
  sampleSet(number, session, { exerciseId: 'incline_db_press' });

it.each([
  ['the bench press, though an incline one came after it', [sampleSet(1, 1), incline(2, 1)], 'barbell_bench'],
  ['the bench press of the same week', [sampleSet(1, 1), incline(2, 3)], 'barbell_bench'],
  ['the one that took its place since', [sampleSet(1, 1), incline(2, 9)], 'incline_db_press'],
])('takes for "bench" %s', (_, events, meant) => {
  expect(likeliestFirst(BENCHES, { plan: null, events })[0]).toBe(meant);
});
