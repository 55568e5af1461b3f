import { socialActionSchema } from '@velmo/contracts';
import { Hono } from 'hono';
import type { Sessions } from '../accounts/sessions';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { Refusal } from '../refusal';
import { signedIn } from '../signed-in';
import { createProfiles } from './profiles';

/** The user's public profile and its name. Nobody has friends here yet. */
export function communityRoutes(database: Database, sessions: Sessions) {
  const profiles = createProfiles(database);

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

    .get('/', signedIn(sessions), (context) => {
      const profile = profiles.profileOf(context.var.claims.accountId);
      return context.json({ ...(profile && { profile }), friends: [], pings: [], groups: [] });
    })

    .post('/action', signedIn(sessions), async (context) => {
      const action = await readBody(context, socialActionSchema);
      if (action.action !== 'profile') throw NO_FRIENDS;
      profiles.save(context.var.claims.accountId, action.profile);
      return context.json({ profile: action.profile });
    })

    .all('/*', () => {
      throw NO_FRIENDS;
    });
}

const NO_FRIENDS = new Refusal(503, 'CONFIGURATION_REQUIRED');
