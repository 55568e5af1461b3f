import { MS_PER_DAY, mondayOf } from '@velmo/contracts';
import type { Database } from '../database';
import type { Alerts } from './alerts';
import { msAgo, type People } from './people';
import { workoutsOf } from './workouts';

const WEEK_MS = 7 * MS_PER_DAY;

/** Once a week, what the user did and, among friends who want it, who did more. */
export function createWeeklyNotes(database: Database, people: People, alerts: Alerts) {
  const countOf = (accountId: string) => workoutsOf(database, accountId, msAgo(WEEK_MS)).length;

  return (accountId: string): void => {
    const week = mondayOf(new Date().toISOString().slice(0, 10));
    const told = database.get('SELECT 1 FROM weekly_notes WHERE account_id = ? AND week = ?', [
      accountId,
      week,
    ]);
    if (told) return;
    database.run('INSERT OR REPLACE INTO weekly_notes (account_id, week) VALUES (?, ?)', [accountId, week]);

    const { receiveDigest = true, friendNudges, shareWorkouts } = people.profileOf(accountId);
    const mine = countOf(accountId);
    if (receiveDigest) alerts.send([accountId], `your week: ${mine} workouts`);
    if (!friendNudges || !shareWorkouts) return;
    const ahead = people.friendsOf(accountId).find((id) => {
      const friend = people.profileOf(id);
      return (
        friend.friendNudges === true &&
        friend.shareWorkouts &&
        !people.hasMuted(id, accountId) &&
        !people.hasMuted(accountId, id) &&
        countOf(id) > mine
      );
    });
    if (ahead) alerts.send([accountId], `@${people.profileOf(ahead).username} trained more often this week`);
  };
}
