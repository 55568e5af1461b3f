import { inSlices } from '../in-slices';
import { digest } from './digest';
import type { LocalEntity } from './entities';
import type { Draft } from './entities-to-check';
import { readContents } from './sync/check-entity';

/** A record as it is sent, with its digest; null when the server or another device couldn't take it. */
export type Sendable = (LocalEntity & { readonly hash: string }) | null;

/** Records that were made before their turn, each with what it was made from. */
const ahead = new Map<string, { readonly sources: readonly unknown[]; readonly sendable: Sendable }>();

/** Makes records one by one, with pauses: a phone takes a millisecond or two for each. */
export async function makeAhead(drafts: readonly Draft[]): Promise<void> {
  ahead.clear();
  await inSlices(drafts, ({ entityId, sources, make }) => {
    ahead.set(entityId, { sources, sendable: made(make) });
  });
}

export const countMadeAhead = (): number => ahead.size;

/** What a draft makes, at once where that was done ahead. */
export function sendable({ entityId, sources, make }: Draft): Sendable {
  const known = ahead.get(entityId);
  ahead.delete(entityId);
  return known?.sources.every((source, place) => source === sources[place]) ? known.sendable : made(make);
}

function made(make: Draft['make']): Sendable {
  try {
    const entity = make();
    // One that another phone can't read would end its syncs for good.
    readContents(entity);
    return { ...entity, hash: digest(entity.payload) };
  } catch {
    return null;
  }
}
