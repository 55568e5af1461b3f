import { randomUUID } from 'node:crypto';
import { MS_PER_DAY, MS_PER_MINUTE, TOGETHER_HOURS, type TogetherProgress } from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import type { Action } from './action';
import type { Alerts } from './alerts';
import type { Groups } from './groups';
import { msAgo, type People } from './people';
import { isSample, sampleProgress } from './samples';

type MemberRow = {
  readonly account_id: string;
  readonly status: 'invited' | 'joined' | 'left' | 'declined';
  readonly sharing: number;
  readonly progress: string | null;
  readonly joined_at: string | null;
};

const MS_PER_HOUR = 60 * MS_PER_MINUTE;
const MOST_A_DAY = 5;
const BETWEEN_CHEERS_MS = 5 * MS_PER_MINUTE;

/** People who train at the same time. Two of them see each other's sets only while both show theirs. */
export function createTogether(database: Database, people: People, groups: Groups, alerts: Alerts) {
  const membersOf = (sessionId: string): readonly MemberRow[] =>
    database.all<MemberRow>('SELECT * FROM together_members WHERE session_id = ?', [sessionId]);

  function requireMember(sessionId: string, accountId: string): MemberRow {
    const running = database.get<{ account_id: string }>(
      'SELECT account_id FROM together_sessions WHERE id = ? AND ends_at > ?',
      [sessionId, new Date().toISOString()],
    );
    const member = membersOf(sessionId).find(({ account_id }) => account_id === accountId);
    if (!running || !member || people.areApart(running.account_id, accountId)) {
      throw new Refusal(404, 'NOT_FOUND');
    }
    return member;
  }

  function setMember(sessionId: string, accountId: string, status: string, isSharing: boolean): void {
    const joinedAt = status === 'joined' ? new Date().toISOString() : null;
    database.run(
      `INSERT INTO together_members (session_id, account_id, status, sharing, joined_at) VALUES (?, ?, ?, ?, ?)
       ON CONFLICT (session_id, account_id) DO UPDATE
       SET status = excluded.status, sharing = excluded.sharing, joined_at = excluded.joined_at, progress = NULL`,
      [sessionId, accountId, status, Number(isSharing), joinedAt],
    );
  }

  function progressOf({ account_id, progress, joined_at }: MemberRow): TogetherProgress | undefined {
    if (isSample(account_id) && joined_at) return sampleProgress(joined_at);
    return progress === null ? undefined : JSON.parse(progress);
  }

  /** The session itself stays, for it counts among those of the day. */
  const end = (sessionId: string) => {
    database.run('UPDATE together_sessions SET ends_at = ? WHERE id = ?', [
      new Date().toISOString(),
      sessionId,
    ]);
    database.run('DELETE FROM together_members WHERE session_id = ?', [sessionId]);
    database.run('DELETE FROM cheers WHERE session_id = ?', [sessionId]);
  };

  return {
    sessionsOf: (accountId: string) =>
      database
        .all<{ id: string; account_id: string; ends_at: string }>(
          `SELECT id, together_sessions.account_id, ends_at FROM together_sessions
           JOIN together_members ON session_id = id
           WHERE together_members.account_id = ? AND status != 'declined' AND ends_at > ?
           ORDER BY ends_at DESC`,
          [accountId, new Date().toISOString()],
        )
        .filter((session) => !people.areApart(session.account_id, accountId))
        .map((session) => {
          const me = requireMember(session.id, accountId);
          const isShowing = me.status === 'joined' && me.sharing === 1;
          return {
            id: session.id,
            hostId: session.account_id,
            endsAt: session.ends_at,
            status: me.status,
            shareProgress: isShowing,
            participants: membersOf(session.id)
              .filter((row) => row.account_id !== accountId && !people.areApart(row.account_id, accountId))
              .map((row) => {
                const sharing = row.status === 'joined' && row.sharing === 1;
                const progress = sharing && isShowing ? progressOf(row) : undefined;
                return {
                  userId: row.account_id,
                  displayName: people.profileOf(row.account_id).displayName,
                  status: row.status === 'declined' ? 'left' : row.status,
                  sharing,
                  ...(progress && { progress }),
                };
              }),
          };
        }),

    together(accountId: string, { userIds, groupId, shareProgress }: Action<'together'>): boolean {
      if ((userIds === undefined) === (groupId === undefined)) throw new Refusal(400, 'INVALID_REQUEST');
      for (const id of userIds ?? []) people.requireFriend(accountId, id);
      const invited = [...new Set(userIds ?? groups.othersIn(groupId ?? '', accountId))];
      const started = database.get<{ count: number }>(
        'SELECT count(*) AS count FROM together_sessions WHERE account_id = ? AND started_at > ?',
        [accountId, msAgo(MS_PER_DAY)],
      );
      if ((started?.count ?? 0) >= MOST_A_DAY) throw new Refusal(429, 'RATE_LIMITED');
      const id = randomUUID();
      const now = Date.now();
      database.run(
        'INSERT INTO together_sessions (id, account_id, started_at, ends_at) VALUES (?, ?, ?, ?)',
        [
          id,
          accountId,
          new Date(now).toISOString(),
          new Date(now + TOGETHER_HOURS * MS_PER_HOUR).toISOString(),
        ],
      );
      setMember(id, accountId, 'joined', shareProgress);
      for (const other of invited)
        setMember(id, other, isSample(other) ? 'joined' : 'invited', isSample(other));
      const told = people.listenersTo(accountId, invited);
      return alerts.send(told, `@${people.profileOf(accountId).username} trains live`);
    },

    /** A session goes with its host. */
    togetherJoin(accountId: string, { id, join, shareProgress }: Action<'togetherJoin'>): boolean {
      const { status } = requireMember(id, accountId);
      const isHost = database.get('SELECT 1 FROM together_sessions WHERE id = ? AND account_id = ?', [
        id,
        accountId,
      ]);
      if (join) setMember(id, accountId, 'joined', shareProgress);
      else if (isHost) end(id);
      else setMember(id, accountId, status === 'invited' ? 'declined' : 'left', false);
      return true;
    },

    togetherShare(accountId: string, { id, shareProgress }: Action<'togetherShare'>): boolean {
      requireMember(id, accountId);
      database.run('UPDATE together_members SET sharing = ? WHERE session_id = ? AND account_id = ?', [
        Number(shareProgress),
        id,
        accountId,
      ]);
      return true;
    },

    togetherProgress(accountId: string, { id, progress }: Action<'togetherProgress'>): boolean {
      const { status, sharing } = requireMember(id, accountId);
      if (status !== 'joined' || !sharing) throw new Refusal(404, 'NOT_FOUND');
      database.run('UPDATE together_members SET progress = ? WHERE session_id = ? AND account_id = ?', [
        JSON.stringify(progress),
        id,
        accountId,
      ]);
      return true;
    },

    togetherCheer(accountId: string, { id, userId }: Action<'togetherCheer'>): boolean {
      const isThere = (member: MemberRow) => member.status === 'joined';
      const areThere = isThere(requireMember(id, accountId)) && isThere(requireMember(id, userId));
      if (!areThere || people.areApart(accountId, userId)) {
        throw new Refusal(404, 'NOT_FOUND');
      }
      const recent = database.get(
        'SELECT 1 FROM cheers WHERE session_id = ? AND account_id = ? AND other_id = ? AND cheered_at > ?',
        [id, accountId, userId, msAgo(BETWEEN_CHEERS_MS)],
      );
      if (recent) throw new Refusal(429, 'RATE_LIMITED');
      database.run(
        'INSERT OR REPLACE INTO cheers (session_id, account_id, other_id, cheered_at) VALUES (?, ?, ?, ?)',
        [id, accountId, userId, new Date().toISOString()],
      );
      return alerts.send([userId], `a high five from @${people.profileOf(accountId).username}`);
    },
  };
}
