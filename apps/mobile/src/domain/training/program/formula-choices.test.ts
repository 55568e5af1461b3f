/*
 * Checks how changes to the training formula are merged into a profile and read back as rest
 * styles, rep styles and deload weeks. Each step resolves the formula first and saves the outcome,
 * so the next step starts from the saved values. Where nothing changes, the tests ask for the very
 * same profile object, not an equal one.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { createDefaultProfile, resolveTrainingFormula } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import {
  hasDeloadWeeks,
  longerRests,
  REP_STYLES,
  repStyle,
  restStyle,
  shorterRests,
  withFormula,
} from './formula-choices';

const NOW = '2027-01-04T08:00:00.000Z';
const profile = (changes: Partial<TrainingProfile> = {}): TrainingProfile => ({
  ...createDefaultProfile(),
  experience: 'intermediate',
  ...changes,
});
const restsOf = ({ trainingFormula = {} }: TrainingProfile) => [
  trainingFormula.compoundRestSeconds,
  trainingFormula.isolationRestSeconds,
];
/**
 * The patch is built from the resolved formula, so a step also works on a profile that has no
 * saved rests yet.
 */
const step = (of: TrainingProfile, next: typeof shorterRests) =>
  withFormula(of, next(resolveTrainingFormula(of, NOW)), NOW);

it('shortens and lengthens the rests step by step, within their limits', () => {
  const once = step(profile(), shorterRests);
  expect([restsOf(once), restStyle(once, NOW)]).toEqual([[90, 60], 'short']);
  // From 90 and 60 the rests go to 60 and 30. Then only the compound rest drops, because the
  // isolation rest is already at its floor and is left out of the patch.
  const thrice = step(step(once, shorterRests), shorterRests);
  expect(restsOf(thrice)).toEqual([30, 30]);
  expect(step(thrice, shorterRests)).toBe(thrice);

  // 290 + 30 would be 320, so the compound rest is capped at 300; the isolation rest is at its cap
  // of 240.
  const longest = profile({ trainingFormula: { compoundRestSeconds: 290, isolationRestSeconds: 240 } });
  expect(restsOf(step(longest, longerRests))).toEqual([300, 240]);
  // The same object comes back only if both resolved rests are at most 30 seconds, which leaves
  // the patch empty.
  const withoutRests = profile({ goal: 'cardio' });
  expect(step(withoutRests, shorterRests)).toBe(withoutRests);
});

it('takes a key that goes back to its default out of the formula', () => {
  const heavy = withFormula(profile(), REP_STYLES.heavy, NOW);
  expect([repStyle(heavy.trainingFormula ?? {}), heavy.trainingFormulaStartedAtUtc]).toEqual(['heavy', NOW]);
  // The auto style holds its four keys as undefined. They overwrite the saved numbers and are then
  // filtered out, which leaves an empty formula.
  const back = withFormula(heavy, REP_STYLES.auto, NOW);
  expect(back.trainingFormula).toEqual({});
  // A maximum of 10 is too high for heavy and a minimum of 6 too low for pump.
  expect(repStyle({ compoundRepMin: 6, compoundRepMax: 10 })).toBe('custom');
  // The patch is merged before it is parsed, so the schema gets a minimum of 20 beside the saved
  // maximum of 8.
  expect(() => withFormula(heavy, { compoundRepMin: 20 }, NOW)).toThrow();
});

it('shows the deload weeks that come by default, and can end them', () => {
  const isOn = (of: TrainingProfile) => hasDeloadWeeks(resolveTrainingFormula(of, NOW));
  expect(isOn(profile())).toBe(true);
  expect(isOn(withFormula(profile(), { periodization: 'none' }, NOW))).toBe(false);
  expect(isOn(profile({ experience: 'beginner' }))).toBe(false);
});
