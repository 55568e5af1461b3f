import { randomUUID } from 'node:crypto';
import { MS_PER_DAY, MS_PER_HOUR } from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import type { Action } from './action';
import type { Alerts } from './alerts';
import type { Groups } from './groups';
import { msAgo, type People } from './people';
import { isSample } from './samples';

type Row = {
  readonly id: string;
  readonly account_id: string;
  readonly other_id: string;
  readonly group_id: string | null;
  readonly kind: string;
  readonly at: string | null;
  readonly reply: string | null;
  readonly created_at: string;
};

const LISTED_MS = 7 * MS_PER_DAY;
/** A planned workout can still be joined for this long after it has begun. */
const OPEN_AFTER_START_MS = MS_PER_HOUR;

/** Invitations to train. Whoever invites a group sends one to each of its members. */
export function createInvitations(database: Database, people: People, groups: Groups, alerts: Alerts) {
  const isOpen = ({ kind, at, created_at }: Row): boolean =>
    kind === 'planned' && at
      ? Date.parse(at) + OPEN_AFTER_START_MS > Date.now()
      : created_at > msAgo(MS_PER_DAY);

  return {
    /** Those that the user sent or got, the newest first. */
    invitationsOf: (accountId: string) =>
      database
        .all<Row>(
          `SELECT * FROM invitations WHERE (account_id = ? OR other_id = ?) AND (created_at > ? OR at > ?)
           ORDER BY created_at DESC, id`,
          [accountId, accountId, msAgo(LISTED_MS), msAgo(OPEN_AFTER_START_MS)],
        )
        .map((row) => ({
          id: row.id,
          from: row.account_id,
          to: row.other_id,
          kind: row.kind,
          createdAt: row.created_at,
          ...(row.group_id && { groupId: row.group_id }),
          ...(row.at && { at: row.at }),
          ...(row.reply && { reply: row.reply }),
        })),

    ping(accountId: string, { userId, groupId, kind, at }: Action<'ping'>): boolean {
      if ((kind === 'planned') !== (at !== undefined) || (userId === undefined) === (groupId === undefined)) {
        throw new Refusal(400, 'INVALID_REQUEST');
      }
      // It would stand among the workouts that lie ahead for good.
      if (at && Date.parse(at) > Date.now() + LISTED_MS) throw new Refusal(400, 'INVALID_REQUEST');
      if (userId) people.requireFriend(accountId, userId);
      const invited = userId ? [userId] : groups.othersIn(groupId ?? '', accountId);
      const reachable = invited.filter((id) => people.noteQuestion(accountId, id, 'workout'));
      if (invited.length > 0 && reachable.length === 0) throw new Refusal(429, 'RATE_LIMITED');
      for (const id of reachable) {
        database.run(
          `INSERT INTO invitations (id, account_id, other_id, group_id, kind, at, reply, created_at)
           VALUES (?, ?, ?, ?, ?, ?, ?, ?)`,
          [
            randomUUID(),
            accountId,
            id,
            groupId ?? null,
            kind,
            at ? new Date(at).toISOString() : null,
            isSample(id) ? 'in' : null,
            new Date().toISOString(),
          ],
        );
      }
      const told = people.listenersTo(accountId, reachable);
      return alerts.send(told, `@${people.profileOf(accountId).username} asks: gym?`);
    },

    reply(accountId: string, { id, reply }: Action<'reply'>): boolean {
      const row = database.get<Row>('SELECT * FROM invitations WHERE id = ? AND other_id = ?', [
        id,
        accountId,
      ]);
      if (!row || !isOpen(row)) throw new Refusal(404, 'NOT_FOUND');
      if (row.reply === reply) return true;
      database.run('UPDATE invitations SET reply = ? WHERE id = ?', [reply, id]);
      // The last answer always counts, but a phone rings for a few of them only.
      if (!people.noteQuestion(accountId, row.account_id, `the answer to ${id}`)) return true;
      return alerts.send([row.account_id], `@${people.profileOf(accountId).username} answers "${reply}"`);
    },
  };
}
