import { socialActionSchema } from '@velmo/contracts';
import { Hono } from 'hono';
import type { Sessions } from '../accounts/sessions';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { Refusal } from '../refusal';
import { signedIn } from '../signed-in';
import { createCommunity } from './community';
import { createProfiles } from './profiles';

const BOARD_DAYS = [7, 30];

/** The user's public profile, and all that friends do together. */
export function communityRoutes(database: Database, sessions: Sessions, tell: (line: string) => void) {
  const profiles = createProfiles(database);
  const community = createCommunity(database, profiles, tell);

  /** Whoever has no account yet may ask too. */
  const askerOf = async (authorization: string | undefined): Promise<string | undefined> => {
    const claims = await sessions.claimsOf(authorization).catch(() => undefined);
    return claims && sessions.isOpen(claims) ? claims.accountId : undefined;
  };

  return new Hono()
    .get('/username-available', async (context) => {
      const asker = await askerOf(context.req.header('authorization'));
      return context.json(profiles.availabilityOf(context.req.query('u') ?? '', asker));
    })

    .get('/', signedIn(sessions), (context) =>
      context.json(community.snapshotOf(context.var.claims.accountId)),
    )

    .get('/leaderboard', signedIn(sessions), (context) => {
      const days = Number(context.req.query('window'));
      if (!BOARD_DAYS.includes(days)) throw new Refusal(400, 'INVALID_REQUEST');
      return context.json(community.boardOf(context.var.claims.accountId, days));
    })

    .post('/action', signedIn(sessions), async (context) => {
      const action = await readBody(context, socialActionSchema);
      return context.json({ pushSubmitted: community.act(context.var.claims.accountId, action) });
    });
}
