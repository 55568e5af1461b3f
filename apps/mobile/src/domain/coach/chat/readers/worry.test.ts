/*
 * Runs whole messages through the coach to check both sides of a guess: harmless slips stay quiet,
 * dangerous ones are answered.
 */
import { createDefaultProfile } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { interpretCoachLocal } from '../interpret-coach-local';
import { IF_UNWELL } from './worry';

const read = (typed: string) => interpretCoachLocal(typed, createDefaultProfile());

// Keeps the messages that were flagged, so a failure shows which ones.
it('raises no alarm over a word that it only guessed', () => {
  const slips = ["akalt ro3' ferakh w salata w shrebt 2 kobayet maya", 'morning, its chucking it down here'];
  expect(slips.filter((typed) => read(typed).safetyFlags.length > 0)).toEqual([]);
});

it.each(['severe chest paim', 'cannot braethe', 'my wife got electocuted'])(
  'asks where a slip of the finger may hide an emergency: "%s"',
  (typed) => {
    expect(read(typed).explanation.en).toContain(IF_UNWELL.en);
  },
);

it.each(['oghma 3alaya el naharda', 'alby byewga3ny', 'hases eny hamoot delwa2ty'])(
  'hears an emergency in Latin letters: "%s"',
  (typed) => {
    // `^` binds only the first wording; the second may stand anywhere.
    expect(read(typed).explanation.en).toMatch(/^This is an emergency|carry this alone/);
  },
);
