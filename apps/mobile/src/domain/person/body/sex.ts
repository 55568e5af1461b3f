import type { AppState } from '../../../state/app-state';
import type { BodyFacts } from '../../../state/records/body-facts';

type Sex = NonNullable<BodyFacts['sex']>;

const TABLE_OF = { male: 'men', female: 'women', unspecified: undefined } as const;

export const withSex = (state: AppState, sex: Sex): AppState =>
  withTableOfSex({ ...state, bodyFacts: { ...state.bodyFacts, sex } }, state);

/** Strength is compared by the table for a sex that has just been told, unless the user has chosen another. */
export function withTableOfSex(state: AppState, before: Pick<AppState, 'bodyFacts'>): AppState {
  const [old, sex] = [before, state].map(({ bodyFacts }) => bodyFacts?.sex ?? 'unspecified') as [Sex, Sex];
  const { strengthTable, ...rest } = state;
  if (old === sex || strengthTable !== TABLE_OF[old]) return state;
  const table = TABLE_OF[sex];
  return { ...rest, ...(table && { strengthTable: table }) };
}
