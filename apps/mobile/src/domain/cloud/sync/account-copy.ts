import {
  type EntityType,
  entityPayloadSchemas,
  type Profile,
  type TrainingPreference,
} from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { type PreferencesSnapshot, type ProfileSnapshot, snapshotFor } from '../snapshots';

/** The records that an account has one of, and that all phones change. */
type Copied = {
  readonly profile: { readonly payload: Profile; readonly snapshot: ProfileSnapshot };
  readonly preferences: { readonly payload: TrainingPreference; readonly snapshot: PreferencesSnapshot };
};

const isCopied = (type: EntityType): type is keyof Copied => type === 'profile' || type === 'preferences';

/** Notes what the account has of a record by now. Only a later disagreement reads it, so it is kept as text. */
export function withAccountCopy(state: AppState, type: EntityType, payload: unknown): AppState {
  if (!isCopied(type) || !payload) return state;
  return { ...state, accountCopy: { ...state.accountCopy, [type]: JSON.stringify(payload) } };
}

/** A record that the account can't take as it is here then gives way as a whole. */
export function withoutAccountCopy(state: AppState, type: EntityType): AppState {
  if (!isCopied(type) || !state.accountCopy) return state;
  const { [type]: _given, ...accountCopy } = state.accountCopy;
  return { ...state, accountCopy };
}

/** What the account had when this phone last agreed with it; undefined when nobody knows. */
export function accountCopyOf<Type extends keyof Copied>(
  { accountCopy }: AppState,
  type: Type,
): Copied[Type] | undefined {
  const text = accountCopy?.[type];
  if (text === undefined) return undefined;
  try {
    const payload = entityPayloadSchemas[type].parse(JSON.parse(text)) as Copied[Type]['payload'];
    return { payload, snapshot: snapshotFor(type, payload) } as Copied[Type];
  } catch {
    // An earlier version of the app wrote it in another form.
    return undefined;
  }
}
