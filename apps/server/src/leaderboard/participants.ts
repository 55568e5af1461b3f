import type { LeaderboardProfile } from '@velmo/contracts';
import type { Database } from '../database';
import { BOARD_DAYS, type BoardFilter, type Score } from './board';
import { sampleScores } from './samples';

/** Who takes part in the public board, under which name. */
export function createParticipants(database: Database) {
  return {
    profileOf(accountId: string): LeaderboardProfile | null {
      const row = database.get<{ opted_in: number; pseudonym: string; country: string }>(
        'SELECT opted_in, pseudonym, country FROM leaderboard_profiles WHERE account_id = ?',
        [accountId],
      );
      return row ? { optedIn: row.opted_in === 1, pseudonym: row.pseudonym, country: row.country } : null;
    },

    save(accountId: string, { optedIn, pseudonym, country }: LeaderboardProfile): void {
      database.run(
        `INSERT OR REPLACE INTO leaderboard_profiles (account_id, opted_in, pseudonym, country)
         VALUES (?, ?, ?, ?)`,
        [accountId, optedIn ? 1 : 0, pseudonym, country],
      );
    },

    /** Whoever takes part and has synced a finished workout. */
    scores({ country, exerciseId }: BoardFilter): readonly Score[] {
      const rows = database.all<{ account_id: string; pseudonym: string; country: string; days: number }>(
        `SELECT account_id, pseudonym, country, count(DISTINCT entity ->> '$.payload.localDate') AS days
         FROM leaderboard_profiles JOIN entities USING (account_id)
         WHERE opted_in = 1 AND type = 'workout' AND entity ->> '$.payload.status' = 'completed'
           AND julianday(entity ->> '$.payload.completedAt') BETWEEN julianday('now', ?) AND julianday('now')
           ${country === undefined ? '' : 'AND country = ?'}
           ${exerciseId === undefined ? '' : `AND (account_id, entity_id) IN (${WORKOUTS_WITH_EXERCISE})`}
         GROUP BY account_id`,
        [`-${BOARD_DAYS} days`, ...[country, exerciseId].filter((value) => value !== undefined)],
      );
      // The window begins and ends within a day, and so touches one more.
      const people = rows.map(({ account_id: accountId, days, ...shown }) => ({
        ...shown,
        accountId,
        score: Math.min(BOARD_DAYS, days),
      }));
      return [...people, ...sampleScores({ country, exerciseId })];
    },
  };
}

const WORKOUTS_WITH_EXERCISE = `
  SELECT account_id, entity ->> '$.payload.workoutId' FROM entities
  WHERE type = 'set' AND entity ->> '$.payload.exerciseId' = ?`;
