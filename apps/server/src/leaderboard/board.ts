export const BOARD_DAYS = 30;

/** Which board it is: without a country the world's, without an exercise that of all training. */
export type BoardFilter = { readonly country?: string | undefined; readonly exerciseId?: string | undefined };

/** Somebody who has trained within the board's days. */
export type Score = {
  /** Absent for a sample. */
  readonly accountId?: string;
  readonly pseudonym: string;
  readonly country: string;
  /** The days on which they trained. */
  readonly score: number;
};

const MOST_ROWS = 100;

/** The board as one of the users sees it, the best first. Equal scores share a rank. */
export function boardFor(accountId: string, scores: readonly Score[]) {
  const sorted = scores.toSorted((a, b) => b.score - a.score || a.pseudonym.localeCompare(b.pseudonym, 'en'));
  const rows = sorted.map(({ accountId: id, score, pseudonym, country }) => ({
    rank: 1 + sorted.findIndex((other) => other.score === score),
    score,
    pseudonym,
    country,
    isMe: id === accountId,
  }));
  const mine = rows.find(({ isMe }) => isMe);
  return {
    me: mine ? { rank: mine.rank, score: mine.score } : null,
    population: rows.length,
    rows: rows.slice(0, MOST_ROWS),
  };
}
