/*
 * Checks that a question about how the calories were calculated is answered with whose number the
 * target is. Each case goes through answerOnPhone, so the choice of answer is tested along with
 * its wording.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { sampleId } from '../../../../state/samples';
import { answerOnPhone } from '../answer';

const now = '2026-03-20T18:00:00.000Z';
const fresh = initialState();
/**
 * Only the mode and the context vary between cases; 1900 is the stored target that the manual case
 * looks for.
 */
const weighed = (targetsMode: 'smart' | 'manual', context: 'none' | 'pregnancy' = 'none') => ({
  ...fresh,
  nutritionBody: {
    sex: 'female' as const,
    heightCm: 165,
    birthYear: 1996,
    context,
    goal: 'maintain' as const,
    targetsMode,
  },
  bodyweights: [{ id: sampleId(5, 1), date: '2026-03-01T10:00:00.000Z', kg: 62 }],
  targets: { ...fresh.targets, energyKcal: 1900 },
});

// The comma in 1,900 is optional, and `.*` needs the figure and its source on one line.
it.each([
  [/^This is a starting number/, fresh],
  [/1,?900 kcal.* You set this number yourself/, weighed('manual')],
  [/Your doctor or dietitian sets/, weighed('smart', 'pregnancy')],
  [/I calculate your calories from your age/, weighed('smart')],
])('tells whose number the calorie target is: %s', (said, state) => {
  const answer = answerOnPhone(state, { message: 'how did you calculate my calories', now, forCloud: false });
  expect(answer?.reply.en).toMatch(said);
});
