/*
 * Feeds hand-made scores and bands to the summary and checks who lands in which list, in what
 * order, and when everything counts as fresh.
 */
import { MUSCLES } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { recoverySummary } from './recovery-summary';

const ids = (muscles: readonly { readonly id: string }[]) => muscles.map(({ id }) => id);

it('sorts muscles into what can be trained and what still rests', () => {
  const summary = recoverySummary({
    chest: { score: 60, band: 'somewhatTaxed' },
    lats: { score: 90, band: 'likelyReady' },
    biceps: { score: 40, band: 'preferLighter' },
    abs: { score: null, band: 'likelyReady' },
    glutes: { score: 95, band: 'likelyReady' },
    hip_abductors: { score: 99, band: 'likelyReady' },
    calves: { score: null, band: 'preferLighter' },
    triceps: { score: 55, band: 'somewhatTaxed' },
    quadriceps: { score: 60, residual: 4, band: 'somewhatTaxed' },
  });
  expect(ids(summary.ready)).toEqual(['lats', 'abs', 'glutes', 'hip_abductors']);
  // The abs have no score and the hip abductors aren't among the ranked muscles, so both drop out.
  expect(ids(summary.trainedReady)).toEqual(['lats', 'glutes']);
  // All of preferLighter precedes somewhatTaxed. A missing score sorts as 0, which puts calves
  // first; at 60 each, quadriceps goes before chest for its larger residual.
  expect(ids(summary.recovering)).toEqual(['calves', 'biceps', 'triceps', 'quadriceps', 'chest']);
  expect(summary).toMatchObject({ hasData: true, allFresh: false });
});

it('is fresh only where something is known', () => {
  expect(recoverySummary({})).toEqual({
    ready: [],
    recovering: [],
    trainedReady: [],
    hasData: false,
    allFresh: false,
  });
  // One ready muscle is enough, since unknown ones don't count as recovering.
  expect(recoverySummary({ [MUSCLES[0]?.id ?? 'chest']: { score: 80, band: 'likelyReady' } }).allFresh).toBe(
    true,
  );
});
