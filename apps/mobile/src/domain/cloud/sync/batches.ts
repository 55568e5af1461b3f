import type { SyncOperation } from '@velmo/contracts';
import { SyncError } from './sync-error';

const MAX_OPERATIONS = 100;
const MAX_BYTES = 2_000_000;
/** Of a character as it is sent. */
const MAX_CHARACTER_BYTES = 3;

/**
 * Cuts the queue into requests that the server takes. Two changes of one record go apart: where another phone was
 * first, the server refuses the earlier one, and would take the later one for a change of that phone's version. After
 * its creation a record is known to nobody else, so that its changes may come along.
 */
export function batches(operations: readonly SyncOperation[]): readonly (readonly SyncOperation[])[] {
  const found: SyncOperation[][] = [];
  let bytes = 0;
  /** The records in the last batch, and whether they are created there. */
  let isNew = new Map<string, boolean>();
  for (const operation of operations) {
    const { entityId, baseRevision } = operation;
    const size = JSON.stringify(operation).length * MAX_CHARACTER_BYTES;
    if (size > MAX_BYTES) throw new SyncError('RECORD_TOO_LARGE');
    const last = found.at(-1);
    const hasRoom = last && last.length < MAX_OPERATIONS && bytes + size <= MAX_BYTES;
    if (hasRoom && isNew.get(entityId) !== false) {
      last.push(operation);
      bytes += size;
    } else {
      found.push([operation]);
      bytes = size;
      isNew = new Map();
    }
    if (!isNew.has(entityId)) isNew.set(entityId, baseRevision === null);
  }
  return found;
}
