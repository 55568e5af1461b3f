import { Hono } from 'hono';
import * as z from 'zod/mini';
import type { Sessions } from './accounts/sessions';
import type { Database } from './database';
import { readBody } from './read-body';
import { signedIn } from './signed-in';

const purpose = z.enum(['coach', 'food_photo']);
const change = z.object({
  purpose,
  provider: z.string().check(z.maxLength(40)),
  policyVersion: z.string().check(z.maxLength(40)),
  granted: z.boolean(),
});

/** What the user allows the AI features to see, each purpose and provider by itself. */
export function consentRoutes(database: Database, sessions: Sessions) {
  return new Hono()
    .use(signedIn(sessions))

    .get('/', (context) => {
      const { purpose = '', provider = '' } = context.req.query();
      const consent = database.get<{ granted: number }>(
        'SELECT granted FROM consents WHERE account_id = ? AND purpose = ? AND provider = ?',
        [context.var.claims.accountId, purpose, provider],
      );
      return context.json({ granted: consent?.granted === 1 });
    })

    .post('/', async (context) => {
      const { purpose, provider, granted } = await readBody(context, change);
      database.run(
        'INSERT OR REPLACE INTO consents (account_id, purpose, provider, granted) VALUES (?, ?, ?, ?)',
        [context.var.claims.accountId, purpose, provider, granted ? 1 : 0],
      );
      return context.json({ granted });
    });
}
