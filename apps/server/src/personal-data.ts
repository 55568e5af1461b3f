import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { deleteRowsOf, exportedRowsOf } from './account-rows';
import type { Claims, Sessions } from './accounts/sessions';
import { createCoachLinks } from './coaches/links';
import { createReviews } from './coaches/reviews';
import { createSuggestions } from './coaches/suggestions';
import { dropUnseenSummaries } from './community/care';
import { endGatherings } from './community/end-gatherings';
import type { Database } from './database';
import { createParticipants } from './leaderboard/participants';
import { Refusal } from './refusal';
import { signedIn } from './signed-in';

/** What a user may take along or have deleted. Both need the password typed just before. */
export function personalDataRoutes(database: Database, sessions: Sessions) {
  return new Hono()
    .post('/export', signedIn(sessions), (context) => {
      const { claims } = context.var;
      requireConfirmed(claims);
      const { email } = database.get<{ email: string }>('SELECT email FROM accounts WHERE id = ?', [
        claims.accountId,
      ]) as { email: string };
      const rows = database.all<{ entity: string }>(
        'SELECT entity FROM entities WHERE account_id = ? ORDER BY entity_id',
        [claims.accountId],
      );
      const records: unknown[] = rows.map(({ entity }) => JSON.parse(entity));
      const links = createCoachLinks(database);
      return context.json({
        exportedAt: new Date().toISOString(),
        account: { email },
        records,
        leaderboardProfile: createParticipants(database).profileOf(claims.accountId),
        coachLinks: links.linksOf(claims.accountId),
        coachSuggestions: createSuggestions(database).suggestionsOf(claims.accountId),
        nutritionReviews: createReviews(database, links).reviewsOf(claims.accountId),
        others: exportedRowsOf(database, claims.accountId),
      });
    })

    .get('/deletions/:id', (context) => {
      // A phone that holds a deleted account's data may have no session any more. What an older backup lacks is gone too.
      const account = database.get('SELECT 1 FROM accounts WHERE id = ?', [context.req.param('id')]);
      return context.json({ deleted: account === undefined });
    })

    .delete('/', async (context) => {
      const claims = await sessions.claimsOf(context.req.header('authorization'));
      requireConfirmed(claims);
      return context.json(receiptOf(claims) ?? deleteAccount(claims));
    });

  /** The answer of a deletion may get lost: whoever asks again with the same token hears the same. */
  function receiptOf({ accountId }: Claims): unknown {
    const deletion = database.get<{ receipt: string }>('SELECT receipt FROM deletions WHERE account_id = ?', [
      accountId,
    ]);
    return deletion && JSON.parse(deletion.receipt);
  }

  function deleteAccount(claims: Claims): unknown {
    if (!sessions.isOpen(claims)) throw new Refusal(401, 'AUTH_REQUIRED');
    const receipt = { status: 'deleted', receiptId: randomUUID(), deletedAt: new Date().toISOString() };
    database.transaction(() => {
      endGatherings(database, claims.accountId);
      deleteRowsOf(database, claims.accountId);
      dropUnseenSummaries(database);
      database.run('DELETE FROM accounts WHERE id = ?', [claims.accountId]);
      database.run('INSERT INTO deletions (account_id, receipt) VALUES (?, ?)', [
        claims.accountId,
        JSON.stringify(receipt),
      ]);
    });
    return receipt;
  }
}

function requireConfirmed({ isConfirmed }: Claims): void {
  if (!isConfirmed) throw new Refusal(403, 'REAUTH_REQUIRED');
}
