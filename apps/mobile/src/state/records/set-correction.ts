import { checks, setEventSnapshotSchema, uuidSchema } from '@velmo/contracts';
import * as z from 'zod/mini';

const { closedRecord, dateTime, text } = checks;

const id = text(1, 200);

/** A later change of a logged set, with the set before and after it. */
export const setCorrectionSchema = closedRecord({
  id,
  /** The local user. */
  ownerId: id,
  sessionId: uuidSchema,
  action: z.enum(['correct', 'remove', 'undo']),
  recordedAtUtc: dateTime(),
  before: setEventSnapshotSchema,
  after: setEventSnapshotSchema,
  /** The correction that an "undo" takes back. */
  undoOf: z.optional(id),
}).check(
  z.refine(({ before, after }) => before.id === after.id && after.revision === before.revision + 1),
  z.refine(({ ownerId, sessionId, before, after }) =>
    [before, after].every((set) => set.userId === ownerId && set.sessionId === sessionId),
  ),
  z.refine(({ recordedAtUtc, after }) => after.recordedAtUtc === recordedAtUtc),
);
export type SetCorrection = z.infer<typeof setCorrectionSchema>;
