import type { AppState } from '../../../state/app-state';
import { isPregnant } from '../../person/body/pregnancy';
import { toldContexts, withToldContexts } from './special-care';

/** Men aren't asked. */
export const mayBePregnant = ({
  nutritionBody,
  bodyFacts,
}: Pick<AppState, 'nutritionBody' | 'bodyFacts'>): boolean =>
  (nutritionBody?.sex ?? bodyFacts?.sex) !== 'male';

/** Who says so today is pregnant from today on. Where Food knows of her body, it is told too. */
export function withPregnancyTold(state: AppState): AppState {
  if (!mayBePregnant(state)) return state;
  const told = { ...state, pregnancy: { toldAtUtc: new Date().toISOString() } };
  return state.nutritionBody && !isPregnant(state)
    ? withToldContexts(told, [...toldContexts(state), 'pregnancy'])
    : told;
}

/**
 * Whatever ended it. Calories stay with a professional until she says otherwise: nobody asks whether she breastfeeds.
 */
export function withPregnancyOver(state: AppState): AppState {
  if (!isPregnant(state)) return state;
  if (state.nutritionBody) {
    return withToldContexts(
      state,
      toldContexts(state).filter((context) => context !== 'pregnancy'),
    );
  }
  const { pregnancy } = state;
  return pregnancy ? { ...state, pregnancy: { ...pregnancy, endedAtUtc: new Date().toISOString() } } : state;
}
