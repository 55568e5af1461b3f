/*
 * Builds users with reckoned nutrition targets and checks the English line they get when they ask
 * to lose weight faster. One user's pace leaves no notable room, another's does, and a third isn't
 * losing at all. The messages are folded first, as the patterns expect, and undefined stands for a
 * question that this answer must leave alone.
 */
import type { JobActivity, NutritionGoal } from '@velmo/contracts';
import { expect, it } from 'vitest';
import type { AppState } from '../../../../state/app-state';
import { initialState } from '../../../../state/initial-state';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { withTargetsAnew } from '../../../nutrition/targets/targets-anew';
import { foldMessage } from '../fold-message';
import { fasterLossAsked } from './faster-loss-asked';

const NOW = '2026-03-05T12:00:00.000Z';

function eater(goal: NutritionGoal, jobActivity: JobActivity, rateKgPerWeek: number): AppState {
  const state: AppState = {
    ...initialState(),
    unit: 'kg',
    bodyweights: [{ id: 'w', date: NOW, kg: 72 }],
    nutritionFormula: { rateKgPerWeek },
    nutritionBody: {
      sex: 'female',
      heightCm: 162,
      birthYear: 2000,
      context: 'none',
      goal,
      targetsMode: 'smart',
    },
  };
  // The job's activity goes in before the targets are reckoned, since it is part of what they're
  // reckoned from.
  const told = { ...state, nutritionPrefs: { ...nutritionPrefs(state, NOW), jobActivity } };
  return withTargetsAnew(told, told, NOW);
}
const atLimit = eater('lose', 'desk', 0.5);
/**
 * At 0.25 kg a week, an offered pace of 0.325 kg or more is enough for a "yes".
 */
const slowly = eater('lose', 'manual', 0.25);

it.each([
  ['٤٠ أسبوع كتير! ينفع أخس أسرع؟', atLimit, /^No, 0\.\d+ kg a week is already the fastest/],
  ['أقدر أنزل وزني أسرع من كده؟', slowly, /^Yes, up to 0\.\d+ kg a week/],
  ['هل يمكنني إنقاص وزني أسرع؟', atLimit, /^No/],
  ['Can I lose weight faster?', slowly, /^Yes/],
  ['I want to lose weight faster', atLimit, /^No/],
  ['Can I lose weight faster than my sister?', atLimit, undefined],
  ['هل أخسر أسرع لو أكلت أقل؟', atLimit, undefined],
  ['ينفع أخس أسرع؟', eater('maintain', 'desk', 0.5), undefined],
] as const)('%j', (message, state, answer) => {
  const said = fasterLossAsked(state, foldMessage(message), NOW)?.line.en;
  if (answer) expect(said).toMatch(answer);
  else expect(said).toBeUndefined();
});
