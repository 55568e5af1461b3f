import { randomUUID } from 'node:crypto';
import type { CoachSuggestion, CoachSuggestionStatus } from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';

type Row = {
  readonly id: string;
  readonly coach_id: string;
  readonly created_at: string;
  readonly status: CoachSuggestionStatus;
  readonly suggestion: string;
};

export type Suggestions = ReturnType<typeof createSuggestions>;

/** What trainers have suggested to the users who let them in. */
export function createSuggestions(database: Database) {
  return {
    /** The newest first; those of one moment in the order in which they were sent. */
    suggestionsOf: (accountId: string) =>
      database
        .all<Row>('SELECT * FROM coach_suggestions WHERE account_id = ? ORDER BY created_at DESC, number', [
          accountId,
        ])
        .map(({ id, coach_id: coachId, created_at: createdAt, status, suggestion }) => ({
          id,
          coachId,
          createdAt,
          status,
          suggestion: JSON.parse(suggestion) as CoachSuggestion,
        })),

    send(accountId: string, coachId: string, suggestions: readonly CoachSuggestion[]): void {
      const now = new Date().toISOString();
      for (const suggestion of suggestions) {
        database.run(
          `INSERT INTO coach_suggestions (id, account_id, coach_id, created_at, status, suggestion)
           VALUES (?, ?, ?, ?, 'pending', ?)`,
          [randomUUID(), accountId, coachId, now, JSON.stringify(suggestion)],
        );
      }
    },

    /** An answer may get lost on its way back: the same one again is no other. */
    respond(accountId: string, id: string, accept: boolean): void {
      const status: CoachSuggestionStatus = accept ? 'accepted' : 'declined';
      const row = database.get<Pick<Row, 'status'>>(
        'SELECT status FROM coach_suggestions WHERE account_id = ? AND id = ?',
        [accountId, id],
      );
      if (!row) throw new Refusal(404, 'NOT_FOUND');
      if (row.status !== 'pending' && row.status !== status) throw new Refusal(409, 'CONFLICT');
      database.run('UPDATE coach_suggestions SET status = ? WHERE id = ?', [status, id]);
    },

    /** Nobody answers a trainer who has left; what was answered stays to be read. */
    withdrawPending(accountId: string, coachId: string): void {
      database.run(
        "DELETE FROM coach_suggestions WHERE account_id = ? AND coach_id = ? AND status = 'pending'",
        [accountId, coachId],
      );
    },
  };
}
