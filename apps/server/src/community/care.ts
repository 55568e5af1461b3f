import { type CareShare, type CareSummary, MS_PER_DAY, MS_PER_HOUR } from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import type { Action } from './action';
import type { Alerts } from './alerts';
import { msAgo, type People } from './people';
import { isSample } from './samples';

type Row = {
  readonly account_id: string;
  readonly other_id: string;
  readonly accepted: number;
  readonly share: string;
  readonly told_quiet_since: string | null;
  readonly checked_in_at: string | null;
};

const MOST_HELPERS = 3;
const BETWEEN_CHECK_INS_MS = 6 * MS_PER_HOUR;
/** Between the two user ids of a link. */
const BETWEEN = ':';

/** Who checks on whom. A helper gets only what the other one shares. */
export function createCare(database: Database, people: People, alerts: Alerts) {
  const linkOf = (accountId: string, helperId: string): Row | undefined =>
    database.get<Row>('SELECT * FROM care_links WHERE account_id = ? AND other_id = ?', [
      accountId,
      helperId,
    ]);

  const helpersOf = (accountId: string): readonly Row[] =>
    database.all<Row>('SELECT * FROM care_links WHERE account_id = ?', [accountId]);

  const shareOf = ({ share }: Row): CareShare => JSON.parse(share);

  function summaryOf(accountId: string): { summary: CareSummary; updatedAt: string } | undefined {
    const row = database.get<{ summary: string; updated_at: string }>(
      'SELECT summary, updated_at FROM care_summaries WHERE account_id = ?',
      [accountId],
    );
    return row && { summary: JSON.parse(row.summary), updatedAt: row.updated_at };
  }

  function end(accountId: string, helperId: string): void {
    database.run('DELETE FROM care_links WHERE account_id = ? AND other_id = ?', [accountId, helperId]);
    dropUnseenSummaries(database);
  }

  const requireHelped = (accountId: string, helperId: string): Row => {
    const link = linkOf(accountId, helperId);
    if (!link?.accepted) throw new Refusal(404, 'NOT_FOUND');
    return link;
  };

  const seen = (row: Row, userId: string) => ({
    id: row.account_id + BETWEEN + row.other_id,
    userId,
    displayName: people.profileOf(userId).displayName,
    status: row.accepted ? 'accepted' : 'pending',
    share: shareOf(row),
  });

  return {
    careOf: (accountId: string) => ({
      helpers: helpersOf(accountId).map((row) => seen(row, row.other_id)),
      caringFor: database.all<Row>('SELECT * FROM care_links WHERE other_id = ?', [accountId]).map((row) => {
        const latest = row.accepted ? summaryOf(row.account_id) : undefined;
        return {
          ...seen(row, row.account_id),
          ...(latest && {
            summary: cutSummary(latest.summary, shareOf(row)),
            updatedAt: latest.updatedAt,
          }),
        };
      }),
    }),

    careHelper(accountId: string, { userId, enabled, share }: Action<'careHelper'>): boolean {
      if (!enabled) {
        end(accountId, userId);
        return true;
      }
      people.requireFriend(accountId, userId);
      if (linkOf(accountId, userId)) {
        database.run('UPDATE care_links SET share = ? WHERE account_id = ? AND other_id = ?', [
          JSON.stringify(share),
          accountId,
          userId,
        ]);
        return true;
      }
      if (helpersOf(accountId).length >= MOST_HELPERS) throw new Refusal(409, 'LIMIT_REACHED');
      if (!people.noteQuestion(accountId, userId, 'care')) throw new Refusal(429, 'RATE_LIMITED');
      database.run('INSERT INTO care_links (account_id, other_id, accepted, share) VALUES (?, ?, ?, ?)', [
        accountId,
        userId,
        Number(isSample(userId)),
        JSON.stringify(share),
      ]);
      const told = people.listenersTo(accountId, [userId]);
      return alerts.send(told, `@${people.profileOf(accountId).username} asks you to check on them`);
    },

    careRespond(accountId: string, { id, accept }: Action<'careRespond'>): boolean {
      const [caredId = ''] = id.split(BETWEEN);
      const link = linkOf(caredId, accountId);
      if (!link) throw new Refusal(404, 'NOT_FOUND');
      if (!accept) {
        end(caredId, accountId);
        return true;
      }
      if (link.accepted) return true;
      database.run('UPDATE care_links SET accepted = 1 WHERE account_id = ? AND other_id = ?', [
        caredId,
        accountId,
      ]);
      return alerts.send([caredId], `@${people.profileOf(accountId).username} checks on you from now on`);
    },

    careCheckIn(accountId: string, { userId }: Action<'careCheckIn'>): boolean {
      const { checked_in_at } = requireHelped(userId, accountId);
      if (checked_in_at && checked_in_at > msAgo(BETWEEN_CHECK_INS_MS)) {
        throw new Refusal(429, 'RATE_LIMITED');
      }
      database.run('UPDATE care_links SET checked_in_at = ? WHERE account_id = ? AND other_id = ?', [
        new Date().toISOString(),
        userId,
        accountId,
      ]);
      return alerts.send([userId], `@${people.profileOf(accountId).username} asks how you are`);
    },

    careLeave(accountId: string, { userId }: Action<'careLeave'>): boolean {
      end(userId, accountId);
      return true;
    },

    /** A new warning sign reaches the helpers at once. */
    careStatus(accountId: string, { summary }: Action<'careStatus'>): boolean {
      const helpers = helpersOf(accountId).filter(({ accepted }) => accepted);
      if (helpers.length === 0) return true;
      const before = summaryOf(accountId)?.summary;
      database.run(
        'INSERT OR REPLACE INTO care_summaries (account_id, summary, updated_at) VALUES (?, ?, ?)',
        [accountId, JSON.stringify(summary), new Date().toISOString()],
      );
      if (!summary.redFlag || summary.redFlagAt === before?.redFlagAt) return true;
      const told = helpers.filter((row) => shareOf(row).alerts).map((row) => row.other_id);
      return alerts.send(told, `@${people.profileOf(accountId).username} has told of a warning sign`);
    },

    /** Tells helpers who asked for it of somebody who has been quiet, once for each quiet time. */
    tellOfQuietDays(accountId: string): void {
      for (const row of helpersOf(accountId)) {
        const { inactivityDays } = shareOf(row);
        const summary = summaryOf(accountId)?.summary;
        const latest = [summary?.lastActiveAt, summary?.lastCheckInAt]
          .filter((at) => at != null)
          .sort()
          .at(-1);
        if (!row.accepted || !inactivityDays || !latest || latest === row.told_quiet_since) continue;
        if (Date.now() - Date.parse(latest) < inactivityDays * MS_PER_DAY) continue;
        database.run('UPDATE care_links SET told_quiet_since = ? WHERE account_id = ? AND other_id = ?', [
          latest,
          accountId,
          row.other_id,
        ]);
        const { username } = people.profileOf(accountId);
        alerts.send([row.other_id], `@${username} has been quiet for ${inactivityDays} days`);
      }
    },
  };
}

/** What nobody may see any more isn't kept, however a link has ended. */
export const dropUnseenSummaries = (database: Database): void =>
  database.run(
    'DELETE FROM care_summaries WHERE account_id NOT IN (SELECT account_id FROM care_links WHERE accepted = 1)',
  );

const cutSummary = (summary: CareSummary, { activity, pain, alerts }: CareShare): Partial<CareSummary> => ({
  ...(activity && { lastActiveAt: summary.lastActiveAt, sessionsThisWeek: summary.sessionsThisWeek }),
  ...(pain && { painTrend: summary.painTrend }),
  ...(alerts && { redFlag: summary.redFlag, redFlagAt: summary.redFlagAt }),
});
