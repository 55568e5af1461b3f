import type { EntityType } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { type Contents, readContents } from '../snapshots';

/** The records that an account has one of, and that all phones change. */
type Copied = 'profile' | 'preferences';

const isCopied = (type: EntityType): type is Copied => type === 'profile' || type === 'preferences';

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
export function accountCopyOf<Type extends Copied>(
  { accountCopy }: AppState,
  type: Type,
): Contents[Type] | undefined {
  const text = accountCopy?.[type];
  if (text === undefined) return undefined;
  try {
    return readContents(type, JSON.parse(text));
  } catch {
    // It was stored damaged.
    return undefined;
  }
}
