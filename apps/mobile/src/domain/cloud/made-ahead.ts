import { withNewer } from '@velmo/contracts';
import { inSlices } from '../basics/in-slices';
import { digest } from './digest';
import type { LocalEntity } from './entities';
import type { Draft } from './entities-to-check';
import { readEntity } from './sync/check-entity';

/** A record as it is sent, with its digest; null when the server or another device couldn't take it. */
export type Sendable = (LocalEntity & { readonly hash: string }) | null;

/** With what it was made from. */
type Made = { readonly sources: readonly unknown[]; readonly sendable: Sendable };

/** Records that were made before their turn. */
const ahead = new Map<string, Made>();
/** The last version of those that are asked for again and again: two of an account. */
const lasting = new Map<string, Made>();

/** Makes records one by one, with pauses: a phone takes a millisecond or two for each. */
export async function makeAhead(drafts: readonly Draft[]): Promise<void> {
  ahead.clear();
  await inSlices(drafts, (draft) => {
    ahead.set(draft.entityId, { sources: draft.sources, sendable: sendable(draft) });
  });
}

export const countMadeAhead = (): number => ahead.size;

/** What a draft makes, at once where that was done ahead. */
export function sendable(draft: Draft): Sendable {
  const { entityId, sources, isLasting } = draft;
  const known = ahead.get(entityId) ?? lasting.get(entityId);
  ahead.delete(entityId);
  const isSame = known?.sources.every((source, place) => source === sources[place]);
  const found = known && isSame ? known.sendable : made(draft);
  if (isLasting) lasting.set(entityId, { sources, sendable: found });
  return found;
}

function made({ make, newer }: Draft): Sendable {
  try {
    const entity = make();
    const read = readEntity(entity);
    // Another phone couldn't read it, or it has members that nobody has declared.
    if (!read || read.newer) return null;
    const payload = withNewer(entity.payload, newer);
    return { ...entity, payload, hash: digest(payload) };
  } catch {
    return null;
  }
}
