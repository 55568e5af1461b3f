import { randomUUID } from 'node:crypto';
import { groupBy, MS_PER_DAY } from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import type { Action } from './action';
import type { Alerts } from './alerts';
import type { People, Person } from './people';
import { trainingDays, type Workout } from './workout';
import { workoutsOf } from './workouts';

type ChallengeRow = {
  readonly id: string;
  readonly group_id: string;
  readonly account_id: string;
  readonly kind: 'training_days' | 'sessions';
  readonly target: number;
  readonly started_at: string;
  readonly ends_at: string;
};

type TimedWorkout = Workout & { readonly atMs: number };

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

  function challengeSeen(
    row: ChallengeRow,
    members: readonly Person[],
    workoutsOfMember: (id: string) => readonly TimedWorkout[],
  ) {
    const [startMs, endMs] = [Date.parse(row.started_at), Date.parse(row.ends_at)];
    const sharing = members.filter((member) => member.trainingDays !== null);
    return {
      id: row.id,
      kind: row.kind,
      target: row.target,
      endsAt: row.ends_at,
      createdBy: row.account_id,
      privateMembers: members.length - sharing.length,
      progress: sharing.map(({ userId }) => {
        const workouts = workoutsOfMember(userId).filter(({ atMs }) => atMs >= startMs && atMs <= endMs);
        return {
          userId,
          value:
            row.kind === 'sessions'
              ? workouts.length
              : trainingDays(workouts, (endMs - startMs) / MS_PER_DAY),
        };
      }),
    };
  }

  return {
    othersIn,

    groupsOf(accountId: string) {
      const groups = database.all<{ id: string; name: string; account_id: string }>(
        `SELECT id, name, friend_groups.account_id FROM friend_groups
         JOIN group_members ON group_id = id WHERE group_members.account_id = ? ORDER BY name, id`,
        [accountId],
      );
      const challenges = database.all<ChallengeRow>(
        `SELECT * FROM challenges WHERE group_id IN (SELECT group_id FROM group_members WHERE account_id = ?)
         ORDER BY ends_at DESC`,
        [accountId],
      );
      const challengesOf = groupBy(challenges, (row) => row.group_id);
      const since = challenges.map((row) => row.started_at).sort()[0] ?? '';
      const seen = onceForEach((id) => people.seenBy(accountId, id));
      const workoutsOfMember = onceForEach((id) =>
        workoutsOf(database, id, since).map((workout) => ({
          ...workout,
          atMs: Date.parse(workout.completedAt),
        })),
      );
      return groups.map((group) => {
        const members = [accountId, ...othersIn(group.id, accountId)]
          .map(seen)
          .sort((a, b) => (b.trainingDays ?? -1) - (a.trainingDays ?? -1));
        return {
          id: group.id,
          name: group.name,
          ownerId: group.account_id,
          members,
          challenges: (challengesOf.get(group.id) ?? []).map((row) =>
            challengeSeen(row, members, workoutsOfMember),
          ),
        };
      });
    },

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
      return alerts.send(people.whomToRing(accountId, others, 'group'), `the group "${name}"`);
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
      return alerts.send(people.whomToRing(accountId, others, 'challenge'), 'a new group challenge');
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

/** Few people may be in hundreds of groups and challenges, and looking at all that somebody has trained takes long. */
function onceForEach<Answer extends object>(rule: (id: string) => Answer): (id: string) => Answer {
  const known = new Map<string, Answer>();
  return (id) => {
    const answer = known.get(id) ?? rule(id);
    known.set(id, answer);
    return answer;
  };
}
