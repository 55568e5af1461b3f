import { randomUUID } from 'node:crypto';
import { MS_PER_DAY } from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import type { Action } from './action';
import type { Alerts } from './alerts';
import type { People, Person } from './people';
import { trainingDays } from './workout';
import { workoutsOf } from './workouts';

type ChallengeRow = {
  readonly id: string;
  readonly account_id: string;
  readonly kind: 'training_days' | 'sessions';
  readonly target: number;
  readonly started_at: string;
  readonly ends_at: string;
};

export type Groups = ReturnType<typeof createGroups>;

/** Friends who train towards the same days. Only their training counts, never what they lift. */
export function createGroups(database: Database, people: People, alerts: Alerts) {
  const memberIds = (groupId: string): readonly string[] =>
    database
      .all<{ account_id: string }>('SELECT account_id FROM group_members WHERE group_id = ?', [groupId])
      .map((row) => row.account_id);

  /** Throws for whoever isn't in the group. */
  function othersIn(groupId: string, accountId: string): readonly string[] {
    const members = memberIds(groupId);
    if (!members.includes(accountId)) throw new Refusal(404, 'NOT_FOUND');
    return members.filter((id) => id !== accountId && !people.areApart(id, accountId));
  }

  const ownerOf = (groupId: string): string | undefined =>
    database.get<{ account_id: string }>('SELECT account_id FROM friend_groups WHERE id = ?', [groupId])
      ?.account_id;

  const close = (groupId: string) => {
    database.run('DELETE FROM friend_groups WHERE id = ?', [groupId]);
    database.run('DELETE FROM group_members WHERE group_id = ?', [groupId]);
    database.run('DELETE FROM challenges WHERE group_id = ?', [groupId]);
    database.run('DELETE FROM invitations WHERE group_id = ?', [groupId]);
  };

  function challengeSeen(row: ChallengeRow, members: readonly Person[]) {
    const sharing = members.filter((member) => member.trainingDays !== null);
    return {
      id: row.id,
      kind: row.kind,
      target: row.target,
      endsAt: row.ends_at,
      createdBy: row.account_id,
      privateMembers: members.length - sharing.length,
      progress: sharing.map(({ userId }) => {
        const workouts = workoutsOf(database, userId, row.started_at).filter(
          ({ completedAt }) => Date.parse(completedAt) <= Date.parse(row.ends_at),
        );
        return { userId, value: row.kind === 'sessions' ? workouts.length : trainingDays(workouts) };
      }),
    };
  }

  return {
    othersIn,

    groupsOf: (accountId: string) =>
      database
        .all<{ id: string; name: string; account_id: string }>(
          `SELECT id, name, friend_groups.account_id FROM friend_groups
           JOIN group_members ON group_id = id WHERE group_members.account_id = ? ORDER BY name, id`,
          [accountId],
        )
        .map((group) => {
          const members = [accountId, ...othersIn(group.id, accountId)]
            .map((id) => people.seenBy(accountId, id))
            .sort((a, b) => (b.trainingDays ?? -1) - (a.trainingDays ?? -1));
          const challenges = database.all<ChallengeRow>(
            'SELECT * FROM challenges WHERE group_id = ? ORDER BY ends_at DESC',
            [group.id],
          );
          return {
            id: group.id,
            name: group.name,
            ownerId: group.account_id,
            members,
            challenges: challenges.map((row) => challengeSeen(row, members)),
          };
        }),

    group(accountId: string, { name, members }: Action<'group'>): boolean {
      const others = [...new Set(members)].filter((id) => id !== accountId);
      for (const id of others) people.requireFriend(accountId, id);
      if (others.length === 0) throw new Refusal(400, 'INVALID_REQUEST');
      const id = randomUUID();
      database.run('INSERT INTO friend_groups (id, account_id, name) VALUES (?, ?, ?)', [
        id,
        accountId,
        name,
      ]);
      for (const member of [accountId, ...others]) {
        database.run('INSERT INTO group_members (group_id, account_id) VALUES (?, ?)', [id, member]);
      }
      return alerts.send(people.listenersTo(accountId, others), `the group "${name}"`);
    },

    /** A group goes with its owner. */
    leave(accountId: string, { groupId }: Action<'leave'>): boolean {
      othersIn(groupId, accountId);
      if (ownerOf(groupId) === accountId) close(groupId);
      else
        database.run('DELETE FROM group_members WHERE group_id = ? AND account_id = ?', [groupId, accountId]);
      return true;
    },

    challenge(accountId: string, { groupId, kind, target, days }: Action<'challenge'>): boolean {
      const others = othersIn(groupId, accountId);
      const now = Date.now();
      database.run(
        `INSERT INTO challenges (id, group_id, account_id, kind, target, started_at, ends_at)
         VALUES (?, ?, ?, ?, ?, ?, ?)`,
        [
          randomUUID(),
          groupId,
          accountId,
          kind,
          target,
          new Date(now).toISOString(),
          new Date(now + days * MS_PER_DAY).toISOString(),
        ],
      );
      return alerts.send(people.listenersTo(accountId, others), 'a new group challenge');
    },

    endChallenge(accountId: string, { challengeId }: Action<'endChallenge'>): boolean {
      const row = database.get<{ group_id: string; account_id: string }>(
        'SELECT group_id, account_id FROM challenges WHERE id = ?',
        [challengeId],
      );
      const isAllowed = row && (row.account_id === accountId || ownerOf(row.group_id) === accountId);
      if (!isAllowed) throw new Refusal(404, 'NOT_FOUND');
      database.run('DELETE FROM challenges WHERE id = ?', [challengeId]);
      return true;
    },
  };
}
