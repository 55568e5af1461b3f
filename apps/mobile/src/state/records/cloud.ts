import { checks, type EntityType, entityTypeSchema, type Newer, uuidSchema } from '@velmo/contracts';
import * as z from 'zod/mini';

const { closedRecord, dateTime } = checks;

/** One synchronised record as the server holds it. */
export const cloudEntitySchema = closedRecord({
  entityId: uuidSchema,
  entityType: entityTypeSchema,
  revision: z.int().check(z.gte(1)),
  updatedAt: dateTime(),
  deleted: z.boolean(),
  /** Judged later, by the entity's type. */
  payload: z.unknown(),
});
export type CloudEntity = z.infer<typeof cloudEntitySchema>;

/** The server's version of a record that has changed here too, kept until the user settles it. */
export type SyncConflict = CloudEntity;

/** What was queued and confirmed for one record. */
export type CloudRecord = {
  readonly entityId: string;
  /** The revision that the server will hold once everything queued has arrived. */
  readonly revision: number;
  /** A digest of the payload queued last, "deleted", or "force-local" to send it again. */
  readonly hash: string;
  readonly entityType: EntityType;
  /** Absent counts as 0. */
  readonly acknowledgedRevision?: number;
  /** What the account has of it and this version doesn't know. It goes back with each change. */
  readonly newer?: Newer;
};
