import { MS_PER_HOUR } from '@velmo/contracts';
import type { CoachLink, createCoachAccess } from './coach-access';
import { coachSummaryFor, coachSummaryKey, type SummaryState } from './coach-summary';

type Access = Pick<ReturnType<typeof createCoachAccess>, 'fetchCoachAccess' | 'sendCoachSummary'>;
type HeldLinks = { readonly ownerId: string; readonly atMs: number; readonly links: readonly CoachLink[] };

export type CoachSummaries = ReturnType<typeof createCoachSummaries>;

const LINKS_MS = 6 * MS_PER_HOUR;
const NO_LINKS: readonly CoachLink[] = [];

/** Sends trainers what has changed for them, and remembers who they are until the app stops. */
export function createCoachSummaries({ fetchCoachAccess, sendCoachSummary }: Access) {
  /** The key of the last summary that reached a trainer. */
  const delivered = new Map<string, string>();
  let held: HeldLinks | undefined;
  /** Raised by whatever makes an answer on its way out of date. */
  let turn = 0;

  const placeOf = (ownerId: string, coachId: string) => `${ownerId}:${coachId}`;

  function rememberCoachLinks(ownerId: string, links: readonly CoachLink[]): void {
    turn += 1;
    held = { ownerId, atMs: Date.now(), links };
  }

  return {
    rememberCoachLinks,

    /** The links that are known of an account; the very same list until they change. */
    knownCoachLinks: (ownerId: string): readonly CoachLink[] =>
      held?.ownerId === ownerId ? held.links : NO_LINKS,

    /** Asks the server for the links, unless it told them a short time ago. */
    async loadCoachLinks(ownerId: string): Promise<void> {
      turn += 1;
      const asked = turn;
      if (held?.ownerId === ownerId && Date.now() - held.atMs < LINKS_MS) return;
      held = undefined;
      const { links } = await fetchCoachAccess(ownerId);
      if (asked === turn) rememberCoachLinks(ownerId, links);
    },

    /** To be called when the user has changed what a trainer may see, or has left them. */
    forgetCoachSummary(ownerId: string, coachId: string): void {
      delivered.delete(placeOf(ownerId, coachId));
      // The links still say what was shared before: nothing more may go out by them.
      turn += 1;
      held = undefined;
    },

    async syncCoachSummaries(
      ownerId: string,
      state: SummaryState,
      links: readonly CoachLink[],
      now = new Date().toISOString(),
    ): Promise<void> {
      for (const { coachId, scopes } of links) {
        const summary = coachSummaryFor(state, scopes, now);
        const key = coachSummaryKey(summary);
        const place = placeOf(ownerId, coachId);
        if (delivered.get(place) === key) continue;
        try {
          await sendCoachSummary(ownerId, coachId, { summary, key });
          delivered.set(place, key);
        } catch {
          // The next change tries again.
        }
      }
    },
  };
}
