import { leaderboardProfileSchema } from '@velmo/contracts';
import { Hono } from 'hono';
import type { Sessions } from '../accounts/sessions';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { signedIn } from '../signed-in';
import { boardFor } from './board';
import { createParticipants } from './participants';

/** The public board of training days, for those who have joined it. */
export function leaderboardRoutes(database: Database, sessions: Sessions) {
  const participants = createParticipants(database);
  return new Hono()
    .use(signedIn(sessions))

    .get('/', (context) => {
      const { country, exerciseId } = context.req.query();
      return context.json(
        boardFor(context.var.claims.accountId, participants.scores({ country, exerciseId })),
      );
    })

    .get('/profile', (context) =>
      context.json({ profile: participants.profileOf(context.var.claims.accountId) }),
    )

    .patch('/profile', async (context) => {
      const profile = await readBody(context, leaderboardProfileSchema);
      participants.save(context.var.claims.accountId, profile);
      return context.json({ profile });
    });
}
