import { noteReplaced } from '../../state/list-change';
import type { CloudRecord } from '../../state/records/cloud';
import { inSlices } from '../basics/in-slices';

type Records = readonly CloudRecord[];

export const NO_RECORDS: Records = [];

/** The hash of a record whose entity was deleted. */
export const DELETED = 'deleted';
/** The hash of a record whose entity is to be sent again, whatever was sent before. */
export const FORCE_LOCAL = 'force-local';

/**
 * Where each record stands in its list. A list and those made from it share one map: records keep their place, and
 * a place that an older list doesn't have yet is seen by the id that is missing there.
 */
const places = new WeakMap<Records, Map<string, number>>();

export function cloudRecordOf(records: Records, entityId: string): CloudRecord | undefined {
  const place = placesIn(records).get(entityId);
  const record = place === undefined ? undefined : records[place];
  return record?.entityId === entityId ? record : undefined;
}

/** The list with some records new or replaced; the others keep their identity and their place. */
export function withCloudRecords(records: Records, changed: Records): Records {
  if (changed.length === 0) return records;
  const known = placesIn(records);
  // The phone's engine copies a list five times faster this way than by spreading it.
  const next = records.concat();
  const replaced: number[] = [];
  for (const record of changed) {
    const place = known.get(record.entityId);
    if (place !== undefined && next[place]?.entityId === record.entityId) {
      next[place] = record;
      replaced.push(place);
    } else {
      known.set(record.entityId, next.length);
      next.push(record);
    }
  }
  places.set(next, known);
  if (next.length === records.length) noteReplaced(records, next, replaced);
  return next;
}

function placesIn(records: Records): Map<string, number> {
  const known = places.get(records);
  if (known) return known;
  const found = new Map(records.map(({ entityId }, place) => [entityId, place]));
  places.set(records, found);
  return found;
}

/** Finds the places with pauses: the first question about years of records would else hold up the screen. */
export async function indexAhead(records: Records): Promise<void> {
  if (places.has(records)) return;
  const found = new Map<string, number>();
  await inSlices(records, ({ entityId }) => found.set(entityId, found.size));
  if (!places.has(records)) places.set(records, found);
}
