import { Hono, type MiddlewareHandler } from 'hono';
import * as z from 'zod/mini';
import type { Sessions } from './accounts/sessions';
import type { Database } from './database';
import { readBody } from './read-body';
import { Refusal } from './refusal';
import { type SignedIn, signedIn } from './signed-in';

const purposeSchema = z.enum(['coach', 'food_photo']);
const change = z.object({
  purpose: purposeSchema,
  provider: z.string().check(z.maxLength(40)),
  policyVersion: z.string().check(z.maxLength(40)),
  granted: z.boolean(),
});

/** What users agree to. Whoever agreed to another version is asked again. */
export const policyVersionOf = (provider: string | undefined): string =>
  provider === 'sample' ? 'sample-1' : '1';

/** Lets only requests pass that the user has agreed to. A server without AI has nobody to ask. */
export const consented =
  (
    database: Database,
    provider: string | undefined,
    purpose: z.infer<typeof purposeSchema>,
  ): MiddlewareHandler<SignedIn> =>
  async (context, next) => {
    if (provider !== 'sample') throw new Refusal(503, 'AI_UNAVAILABLE');
    const consent = grantOf(database, context.var.claims.accountId, purpose, provider);
    if (!consent) throw new Refusal(403, 'CONSENT_REQUIRED');
    await next();
  };

function grantOf(database: Database, accountId: string, purpose: string, provider: string): boolean {
  const consent = database.get<{ granted: number }>(
    'SELECT granted FROM consents WHERE account_id = ? AND purpose = ? AND provider = ? AND policy_version = ?',
    [accountId, purpose, provider, policyVersionOf(provider)],
  );
  return consent?.granted === 1;
}

/** What the user allows the AI features to see, each purpose and provider by itself. */
export function consentRoutes(database: Database, sessions: Sessions) {
  return new Hono()
    .use(signedIn(sessions))

    .get('/', (context) => {
      const { purpose = '', provider = '' } = context.req.query();
      const granted = grantOf(database, context.var.claims.accountId, purpose, provider);
      return context.json({ granted });
    })

    .post('/', async (context) => {
      const { purpose, provider, policyVersion, granted } = await readBody(context, change);
      database.run(
        `INSERT OR REPLACE INTO consents (account_id, purpose, provider, granted, policy_version)
         VALUES (?, ?, ?, ?, ?)`,
        [context.var.claims.accountId, purpose, provider, granted ? 1 : 0, policyVersion],
      );
      return context.json({ granted });
    });
}
