import type { Database } from '../database';

/** Ends the groups and the shared workouts that somebody has begun, for all who are in them. */
export function endGatherings(database: Database, accountId: string): void {
  const ofGroups = 'IN (SELECT id FROM friend_groups WHERE account_id = ?)';
  const ofSessions = 'IN (SELECT id FROM together_sessions WHERE account_id = ?)';
  database.run(`DELETE FROM group_members WHERE group_id ${ofGroups}`, [accountId]);
  database.run(`DELETE FROM challenges WHERE group_id ${ofGroups}`, [accountId]);
  database.run(`DELETE FROM invitations WHERE group_id ${ofGroups}`, [accountId]);
  database.run(`DELETE FROM together_members WHERE session_id ${ofSessions}`, [accountId]);
  database.run(`DELETE FROM cheers WHERE session_id ${ofSessions}`, [accountId]);
}
