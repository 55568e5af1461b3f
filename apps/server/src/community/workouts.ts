import type { Database } from '../database';
import { isSample, sampleWorkouts } from './samples';
import type { Workout } from './workout';

/** The completed workouts that an account has synced since a moment, the latest first. */
export function workoutsOf(database: Database, accountId: string, since: string): readonly Workout[] {
  if (isSample(accountId)) return sampleWorkouts(accountId, since);
  return database
    .all<{ title: string; completed_at: string; local_date: string }>(
      // That somebody is in care is for their helpers alone.
      `SELECT iif(entity ->> '$.payload.sourceSnapshot.plan.focus' = 'care', 'Workout',
                  entity ->> '$.payload.title') AS title,
              entity ->> '$.payload.completedAt' AS completed_at, entity ->> '$.payload.localDate' AS local_date
       FROM entities
       WHERE account_id = ? AND type = 'workout' AND entity ->> '$.payload.status' = 'completed'
         AND julianday(completed_at) >= julianday(?)
       ORDER BY julianday(completed_at) DESC`,
      [accountId, since],
    )
    .map((row) => ({ title: row.title, completedAt: row.completed_at, localDate: row.local_date }));
}
