import type { AppState } from '../../../state/app-state';
import type { BodyFacts } from '../../../state/records/body-facts';

const TABLE_OF = { male: 'men', female: 'women', unspecified: undefined } as const;

export const withSex = (state: AppState, sex: NonNullable<BodyFacts['sex']>): AppState =>
  withTableOfSex({ ...state, bodyFacts: { ...state.bodyFacts, sex } }, state);

/** Strength is compared by the table for a sex that has just been told, unless the user has chosen another. */
export function withTableOfSex(state: AppState, before: Pick<AppState, 'bodyFacts'>): AppState {
  const old = before.bodyFacts?.sex ?? 'unspecified';
  const sex = state.bodyFacts?.sex ?? 'unspecified';
  const { strengthTable, ...rest } = state;
  if (old === sex || strengthTable !== TABLE_OF[old]) return state;
  const table = TABLE_OF[sex];
  return { ...rest, ...(table && { strengthTable: table }) };
}
