import type { Database } from '../database';
import { Refusal } from '../refusal';
import type { Action } from './action';
import type { Alerts } from './alerts';
import { dropUnseenSummaries } from './care';
import type { People } from './people';
import type { Profiles } from './profiles';
import { isSample } from './samples';

/** Between the two user ids of a request. */
const BETWEEN = ':';

/** What stands between two people and ends with their friendship. */
const TIES = ['friend_requests', 'friendships', 'care_links', 'invitations'];

const bothWays = (one: string, other: string) =>
  [
    [one, other],
    [other, one],
  ] as const;

/** Who is whose friend, who asks to be, and who keeps whom away. */
export function createFriends(database: Database, people: People, profiles: Profiles, alerts: Alerts) {
  function befriend(one: string, other: string): void {
    for (const [a, b] of bothWays(one, other)) {
      database.run('DELETE FROM friend_requests WHERE account_id = ? AND other_id = ?', [a, b]);
      database.run('INSERT OR IGNORE INTO friendships (account_id, other_id) VALUES (?, ?)', [a, b]);
    }
  }

  function part(one: string, other: string): void {
    for (const [host, guest] of bothWays(one, other)) {
      for (const table of TIES) {
        database.run(`DELETE FROM ${table} WHERE account_id = ? AND other_id = ?`, [host, guest]);
      }
      database.run(
        `DELETE FROM together_members
         WHERE account_id = ? AND session_id IN (SELECT id FROM together_sessions WHERE account_id = ?)`,
        [guest, host],
      );
      database.run(
        `DELETE FROM group_members
         WHERE account_id = ? AND group_id IN (SELECT id FROM friend_groups WHERE account_id = ?)`,
        [guest, host],
      );
    }
    dropUnseenSummaries(database);
  }

  const asksFor = (one: string, other: string): boolean =>
    database.get('SELECT 1 FROM friend_requests WHERE account_id = ? AND other_id = ?', [one, other]) !==
    undefined;

  return {
    requestsOf: (accountId: string) =>
      database
        .all<{ account_id: string; other_id: string }>(
          'SELECT account_id, other_id FROM friend_requests WHERE account_id = ? OR other_id = ?',
          [accountId, accountId],
        )
        .map(({ account_id, other_id }) => {
          const incoming = other_id === accountId;
          const userId = incoming ? account_id : other_id;
          return {
            id: account_id + BETWEEN + other_id,
            userId,
            username: people.profileOf(userId).username,
            incoming,
          };
        }),

    blockedBy: (accountId: string) =>
      database.all<{ userId: string; username: string }>(
        `SELECT other_id AS userId, username FROM blocks
         JOIN social_profiles ON social_profiles.account_id = other_id WHERE blocks.account_id = ?
         ORDER BY username`,
        [accountId],
      ),

    request(accountId: string, { username }: Action<'request'>): boolean {
      people.profileOf(accountId);
      const otherId = profiles.holderOf(username);
      // Whoever was blocked learns no more than about somebody who isn't there.
      if (!otherId || otherId === accountId || people.areApart(accountId, otherId)) {
        throw new Refusal(404, 'NOT_FOUND');
      }
      if (people.areFriends(accountId, otherId)) return true;
      if (isSample(otherId) || asksFor(otherId, accountId)) {
        befriend(accountId, otherId);
        return alerts.send([otherId], 'your friend request was accepted');
      }
      // Asking again would only ring the other phone once more.
      if (asksFor(accountId, otherId)) return true;
      if (!people.noteQuestion(accountId, otherId, 'friendship')) throw new Refusal(429, 'RATE_LIMITED');
      database.run('INSERT INTO friend_requests (account_id, other_id) VALUES (?, ?)', [accountId, otherId]);
      return alerts.send([otherId], 'a friend request');
    },

    respond(accountId: string, { id, accept }: Action<'respond'>): boolean {
      const [askerId = ''] = id.split(BETWEEN);
      if (!asksFor(askerId, accountId)) throw new Refusal(404, 'NOT_FOUND');
      if (!accept) {
        database.run('DELETE FROM friend_requests WHERE account_id = ? AND other_id = ?', [
          askerId,
          accountId,
        ]);
        return true;
      }
      befriend(askerId, accountId);
      return alerts.send([askerId], 'your friend request was accepted');
    },

    remove(accountId: string, { userId }: Action<'remove'>): boolean {
      part(accountId, userId);
      return true;
    },

    mute(accountId: string, { userId, muted }: Action<'mute'>): boolean {
      people.requireFriend(accountId, userId);
      database.run('UPDATE friendships SET muted = ? WHERE account_id = ? AND other_id = ?', [
        Number(muted),
        accountId,
        userId,
      ]);
      return true;
    },

    block(accountId: string, { userId, blocked }: Action<'block'>): boolean {
      if (!blocked) {
        database.run('DELETE FROM blocks WHERE account_id = ? AND other_id = ?', [accountId, userId]);
        return true;
      }
      if (userId === accountId) throw new Refusal(400, 'INVALID_REQUEST');
      people.profileOf(userId);
      part(accountId, userId);
      database.run('INSERT OR IGNORE INTO blocks (account_id, other_id) VALUES (?, ?)', [accountId, userId]);
      return true;
    },

    report(accountId: string, { userId, reason }: Action<'report'>): boolean {
      people.profileOf(userId);
      database.run('INSERT INTO reports (account_id, other_id, reason, reported_at) VALUES (?, ?, ?, ?)', [
        accountId,
        userId,
        reason,
        new Date().toISOString(),
      ]);
      return true;
    },

    /** Friends who want to hear of it are told, unless either has muted the other. */
    started(accountId: string): boolean {
      database.run('INSERT OR REPLACE INTO workout_starts (account_id, started_at) VALUES (?, ?)', [
        accountId,
        new Date().toISOString(),
      ]);
      const profile = profiles.profileOf(accountId);
      if (!profile?.shareStarts) return true;
      const told = people
        .friendsOf(accountId)
        .filter((id) => people.profileOf(id).receiveStarts && !people.hasMuted(accountId, id));
      return alerts.send(
        people.whomToRing(accountId, told, 'start'),
        `@${profile.username} has started a workout`,
      );
    },
  };
}
