import { checks, uuidSchema } from '@velmo/contracts';
import * as z from 'zod/mini';

const { lenientRecord, listOf, text } = checks;

// What the server answers, and a newer one may add to. The entities in it are read one by one.

const place = text(0, 1024);
const events = listOf(z.unknown(), 0, 500);

const syncReceiptSchema = lenientRecord({
  operationId: uuidSchema,
  result: z.enum(['applied', 'duplicate', 'conflict', 'rejected']),
  revision: z.optional(z.int().check(z.gte(1))),
  authoritativeEntity: z.optional(z.unknown()),
  errorCode: z.optional(text(0, 100)),
});
export type SyncReceipt = z.infer<typeof syncReceiptSchema>;

export const syncPushReplySchema = lenientRecord({
  schemaVersion: z.literal(1),
  replies: listOf(syncReceiptSchema, 0, 100),
});

export const syncPullPageSchema = lenientRecord({
  schemaVersion: z.literal(1),
  events,
  serverCursor: place,
  hasMore: z.boolean(),
});

export const syncSnapshotPageSchema = lenientRecord({
  schemaVersion: z.literal(1),
  events,
  watermark: place,
  nextEntityId: z.nullable(uuidSchema),
  hasMore: z.boolean(),
});
