import { uuidSchema } from '@velmo/contracts';
import { Hono } from 'hono';
import * as z from 'zod/mini';
import type { Sessions } from '../accounts/sessions';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { Refusal } from '../refusal';
import { signedIn } from '../signed-in';
import { pullPage, requireSameLog, snapshotPage } from './pages';
import { pushOperations } from './push';

/** A place in the account's log; empty at the start. */
const place = z._default(z.string().check(z.regex(/^(\d{1,15}(-[\da-f]{8})?)?$/)), '');
/** Which types of records the phone reads. */
const types = z._default(z.enum(['first', 'all']), 'first');
const pushRequest = z.object({
  types,
  operations: z.array(z.looseObject({ operationId: uuidSchema })).check(z.minLength(1), z.maxLength(100)),
});
const snapshotQuery = z.object({
  types,
  limit: z._default(z.coerce.number().check(z.gte(1)), 200),
  watermark: place,
  afterId: z._default(z.union([uuidSchema, z.literal('')]), ''),
});

export function syncRoutes(database: Database, sessions: Sessions) {
  return new Hono()
    .use(signedIn(sessions))

    .post('/push', async (context) => {
      const { operations, types } = await readBody(context, pushRequest);
      const replies = pushOperations(database, context.var.claims.accountId, operations, types);
      return context.json({ schemaVersion: 1, replies });
    })

    .get('/pull', (context) => {
      const query = readQuery(context.req.query(), z.object({ types, cursor: place }));
      return context.json(pullPage(database, context.var.claims.accountId, query));
    })

    .get('/snapshot', (context) => {
      const query = readQuery(context.req.query(), snapshotQuery);
      return context.json(snapshotPage(database, context.var.claims.accountId, query));
    });
}

/** The account's profile, whose id tells which phone may push, as far as that has pulled from this very log. */
export function profileRoute(database: Database, sessions: Sessions) {
  return new Hono().get('/', signedIn(sessions), (context) => {
    const { cursor } = readQuery(context.req.query(), z.object({ cursor: place }));
    requireSameLog(database, context.var.claims.accountId, cursor);
    const profile = database.get<{ entity: string }>(
      "SELECT entity FROM entities WHERE account_id = ? AND type = 'profile' ORDER BY rowid LIMIT 1",
      [context.var.claims.accountId],
    );
    if (!profile) throw new Refusal(404, 'NOT_FOUND');
    return context.json(JSON.parse(profile.entity));
  });
}

function readQuery<Schema extends z.ZodMiniType>(query: unknown, schema: Schema): z.infer<Schema> {
  const read = schema.safeParse(query);
  if (!read.success) throw new Refusal(400, 'INVALID_REQUEST', z.prettifyError(read.error));
  return read.data;
}
