import type { AppState } from '../../../state/app-state';
import type { BodyFacts } from '../../../state/records/body-facts';

const TABLE_OF = { male: 'men', female: 'women', unspecified: undefined } as const;

/** Strength is then compared by the table for that sex, unless the user has chosen another. */
export function withSex(state: AppState, sex: NonNullable<BodyFacts['sex']>): AppState {
  const { strengthTable, ...rest } = state;
  const before = TABLE_OF[state.bodyFacts?.sex ?? 'unspecified'];
  const table = strengthTable === before ? TABLE_OF[sex] : strengthTable;
  return { ...rest, bodyFacts: { ...state.bodyFacts, sex }, ...(table && { strengthTable: table }) };
}
