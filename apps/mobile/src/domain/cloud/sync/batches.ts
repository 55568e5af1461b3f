import type { SyncOperation } from '@velmo/contracts';
import { SyncError } from './sync-error';

const MAX_OPERATIONS = 100;
const MAX_BYTES = 2_000_000;
/** Of a character as it is sent. */
const MAX_CHARACTER_BYTES = 3;

/** Cuts the queue into requests that the server takes. */
export function batches(operations: readonly SyncOperation[]): readonly (readonly SyncOperation[])[] {
  const found: SyncOperation[][] = [];
  let bytes = Number.POSITIVE_INFINITY;
  for (const operation of operations) {
    const size = JSON.stringify(operation).length * MAX_CHARACTER_BYTES;
    if (size > MAX_BYTES) throw new SyncError('RECORD_TOO_LARGE');
    const last = found.at(-1);
    if (last && last.length < MAX_OPERATIONS && bytes + size <= MAX_BYTES) {
      last.push(operation);
      bytes += size;
    } else {
      found.push([operation]);
      bytes = size;
    }
  }
  return found;
}
