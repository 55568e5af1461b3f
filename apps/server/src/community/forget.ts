import type { Database } from '../database';
import { dropUnseenSummaries } from './care';

const BETWEEN_TWO = [
  'friend_requests',
  'friendships',
  'blocks',
  'reports',
  'invitations',
  'care_links',
  'cheers',
] as const;

const OF_ONE = [
  'social_profiles',
  'workout_starts',
  'group_members',
  'challenges',
  'together_members',
  'weekly_notes',
] as const;

/** Takes somebody out of everybody's view, with the groups and sessions that are theirs. */
export function forgetMember(database: Database, accountId: string): void {
  const ofGroups = 'IN (SELECT id FROM friend_groups WHERE account_id = ?)';
  const ofSessions = 'IN (SELECT id FROM together_sessions WHERE account_id = ?)';
  database.run(`DELETE FROM group_members WHERE group_id ${ofGroups}`, [accountId]);
  database.run(`DELETE FROM challenges WHERE group_id ${ofGroups}`, [accountId]);
  database.run(`DELETE FROM invitations WHERE group_id ${ofGroups}`, [accountId]);
  database.run(`DELETE FROM together_members WHERE session_id ${ofSessions}`, [accountId]);
  database.run(`DELETE FROM cheers WHERE session_id ${ofSessions}`, [accountId]);
  for (const table of ['friend_groups', 'together_sessions', ...OF_ONE]) {
    database.run(`DELETE FROM ${table} WHERE account_id = ?`, [accountId]);
  }
  for (const table of BETWEEN_TWO) {
    database.run(`DELETE FROM ${table} WHERE account_id = ? OR other_id = ?`, [accountId, accountId]);
  }
  dropUnseenSummaries(database);
}
