import {
  type EntityType,
  entityPayloadSchemas,
  type Profile,
  type TrainingPreference,
} from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';

/** The records that an account has one of, and that all phones change. */
type Copied = { readonly profile: Profile; readonly preferences: TrainingPreference };

const isCopied = (type: EntityType): type is keyof Copied => type === 'profile' || type === 'preferences';

/** Notes what the account has of a record by now. Only a later disagreement reads it, so it is kept as text. */
export function withAccountCopy(state: AppState, type: EntityType, payload: unknown): AppState {
  if (!isCopied(type) || !payload) return state;
  return { ...state, accountCopy: { ...state.accountCopy, [type]: JSON.stringify(payload) } };
}

/** What the account had when this phone last agreed with it; undefined when nobody knows. */
export function accountCopyOf<Type extends keyof Copied>(
  { accountCopy }: AppState,
  type: Type,
): Copied[Type] | undefined {
  const text = accountCopy?.[type];
  return text === undefined
    ? undefined
    : (entityPayloadSchemas[type].parse(JSON.parse(text)) as Copied[Type]);
}
