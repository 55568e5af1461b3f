/*
 * Checks the English lines for several formula changes: which values get a line, how they are
 * worded and in what order they stand.
 */
import { expect, it } from 'vitest';
import { type DescribedFormula, describeFormulaChange } from './formula-lines';

const lines = (change: DescribedFormula) => describeFormulaChange(change).map(({ en }) => en);

it('describes what is set, in one order', () => {
  // Null and a reset of false both count as nothing to describe.
  expect(lines({ compoundRepMin: null, resetToDefaults: false })).toEqual([]);
  // The keys are given in exactly the reverse of the expected order, so the order must come from
  // the describer. A bias of 0 and a false `repUndulation` still get their lines.
  expect(
    lines({
      repUndulation: false,
      mesocycleWeeks: 6,
      freeWeightBias: 0,
      deloadFraction: 0.1,
      compoundRestSeconds: 90,
      compoundRepMin: 6,
      resetToDefaults: true,
    }),
  ).toEqual([
    'Workout formula back to the usual settings',
    'Reps for big lifts: from 6',
    'Rest between sets of big lifts: 90 s',
    'If you do fewer reps than planned, the weight goes down by 10%',
    'Free weights and machines',
    'Block length: 6 weeks',
    'The same number of reps in every workout',
  ]);
  // A multiplier of 1 is described as well, as usual.
  expect(lines({ targetRir: 4, weeklyVolumeMultiplier: 0.9, startingLoadMultiplier: 1 })).toEqual([
    'Stop each set 4 reps before your limit',
    'Weekly sets: 10% less',
    'Starting weights: as usual',
  ]);
  // No block length is given here, so the wave falls back to 5 weeks.
  expect(lines({ warmupSets: 0, periodization: 'rirWave', bodyweightBias: -0.5 })).toEqual([
    'Fewer bodyweight exercises',
    'Warm-up sets: 0',
    '5-week blocks: harder every week, then a lighter one to finish',
  ]);
});
