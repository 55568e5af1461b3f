/*
 * Keeps one link for an account and a coach: the user's display name, the scopes and the last
 * summary. The coaches are a fixed list in memory, while links are JSON in the database and are
 * read anew for each call, so separate instances agree. A change reads the link, alters it and
 * writes it back whole. Summaries are cut to the scopes before they are stored.
 */
import {
  type CoachClientSummary,
  type CoachJoin,
  type CoachScopes,
  filterCoachSummary,
} from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import { SAMPLE_DIETITIAN } from './sample-dietitian';
import { SAMPLE_TRAINER } from './sample-trainer';

type Coach = Readonly<Record<'id' | 'code' | 'name' | 'bio', string>>;

const COACHES: readonly Coach[] = [SAMPLE_TRAINER, SAMPLE_DIETITIAN];

type Link = {
  readonly displayName: string;
  readonly linkedAt: string;
  readonly scopes: CoachScopes;
  readonly summary?: CoachClientSummary;
};

export type CoachLinks = ReturnType<typeof createCoachLinks>;

/** Whom each user has let in, and what they may see. */
export function createCoachLinks(database: Database) {
  function linkTo(accountId: string, coachId: string): Link | undefined {
    const row = database.get<{ link: string }>(
      'SELECT link FROM coach_links WHERE account_id = ? AND coach_id = ?',
      [accountId, coachId],
    );
    return row && JSON.parse(row.link);
  }

  function save(accountId: string, coachId: string, link: Link): void {
    database.run('INSERT OR REPLACE INTO coach_links (account_id, coach_id, link) VALUES (?, ?, ?)', [
      accountId,
      coachId,
      JSON.stringify(link),
    ]);
  }

  // Throws 404 where there is no link, so neither new scopes nor a summary can create one; only
  // join does.
  function change(accountId: string, coachId: string, changed: (link: Link) => Link): void {
    const link = linkTo(accountId, coachId);
    if (!link) throw new Refusal(404, 'NOT_FOUND');
    save(accountId, coachId, changed(link));
  }

  return {
    /** Whom an invite code leads to. */
    coachOf(code: string): Coach {
      const coach = COACHES.find((each) => each.code === code);
      if (!coach) throw new Refusal(404, 'NOT_FOUND');
      return coach;
    },

    // Follows the order of COACHES. A coach without a link adds an empty array, which flatMap
    // drops.
    linksOf: (accountId: string) =>
      COACHES.flatMap(({ id: coachId, name: coachName, bio: coachBio }) => {
        const link = linkTo(accountId, coachId);
        if (!link) return [];
        const summaryUpdatedAt = link.summary?.generatedAt ?? null;
        return { coachId, coachName, coachBio, summaryUpdatedAt, ...link };
      }),

    /** Whether they are new to each other. */
    join(accountId: string, coachId: string, { scopes, displayName }: Omit<CoachJoin, 'code'>): boolean {
      // Has to be read before the save, after which there is a link in either case.
      const isNew = !linkTo(accountId, coachId);
      // Joining again starts the link over: it gets a new time, and an earlier summary is dropped.
      save(accountId, coachId, { displayName, scopes, linkedAt: new Date().toISOString() });
      return isNew;
    },

    /** What is no longer shared goes from the summary too. */
    setScopes(accountId: string, coachId: string, scopes: CoachScopes): void {
      // The cut is stored, so wider scopes later don't bring back what was taken out; that needs a
      // new summary.
      change(accountId, coachId, ({ summary, ...link }) => ({
        ...link,
        scopes,
        ...(summary && { summary: filterCoachSummary(summary, scopes) }),
      }));
    },

    keepSummary(accountId: string, coachId: string, summary: CoachClientSummary): void {
      // Cut to the scopes stored now, whatever the phone has sent.
      change(accountId, coachId, (link) => ({ ...link, summary: filterCoachSummary(summary, link.scopes) }));
    },

    revoke(accountId: string, coachId: string): void {
      // Without a link this does nothing and doesn't throw.
      database.run('DELETE FROM coach_links WHERE account_id = ? AND coach_id = ?', [accountId, coachId]);
    },

    nameOf: (coachId: string): string => COACHES.find(({ id }) => id === coachId)?.name ?? '',

    // Without a link the scope is undefined, which counts as not seen.
    seesFood: (accountId: string, coachId: string): boolean =>
      linkTo(accountId, coachId)?.scopes.nutrition === true,
  };
}
