import type { NutritionBody } from '@velmo/nutrition';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { buildWeekPlan } from '../planning/week-plan';
import { nutritionReviewProposal, TARGETS_AWAITED } from '../reviews/trend-review';
import { awaitsTargets } from './special-care';
import { targetWhy } from './target-why';

const NOW = '2026-03-05T13:00:00.000Z';
const OWN = { energyKcal: 2400, proteinG: 150, carbG: 270, fatG: 80 };

function somebody(body: Partial<NutritionBody>, kg: number, changes: Partial<AppState> = {}): AppState {
  const nutritionBody: NutritionBody = {
    sex: 'male',
    heightCm: 175,
    birthYear: 1990,
    context: 'none',
    goal: 'lose',
    targetsMode: 'smart',
    ...body,
  };
  return { ...initialState(), nutritionBody, bodyweights: [{ id: 'w', date: NOW, kg }], ...changes };
}

it.each<[string, AppState, boolean]>([
  ['a man of 150 kg', somebody({}, 150), true],
  ['a man who grew too heavy for his computed targets', somebody({}, 110, { targets: OWN }), true],
  ['a thin man of 78', somebody({ birthYear: 1948 }, 55), true],
  ['a woman who breastfeeds', somebody({ sex: 'female', context: 'lactation' }, 68), true],
  ['a girl of 17', somebody({ sex: 'female', birthYear: 2009 }, 55), true],
  ['a starved man', somebody({ goal: 'gain' }, 48), true],
  ['a thin man who wants muscle', somebody({ goal: 'gain' }, 55), false],
  ['a man of 85 kg', somebody({}, 85), false],
  [
    'a man of 150 kg with numbers of his own',
    somebody({ targetsMode: 'manual' }, 150, { targets: OWN }),
    false,
  ],
])('%s hears one story of who sets the target', (_, state, isAwaiting) => {
  expect(awaitsTargets(state, NOW)).toBe(isAwaiting);
  expect('isMissing' in targetWhy(state, '2026-03-05', NOW)).toBe(isAwaiting);
  expect(nutritionReviewProposal(state, NOW).reasons.includes(TARGETS_AWAITED)).toBe(isAwaiting);
  expect(buildWeekPlan(state, NOW, { id: 'week', days: 1 }).ok).toBe(!isAwaiting);
});
