import { median } from '../basics/numbers';

/** A digit too many makes a load ten times as heavy; nobody becomes three times as strong in some weeks. */
const SLIP_FACTOR = 3;

/** Without the values that only a slip of the finger can have made. */
export function withoutSlips<Entry extends { readonly kg: number }>(
  entries: readonly Entry[],
): readonly Entry[] {
  const mostKg = SLIP_FACTOR * median(entries.map(({ kg }) => kg));
  return entries.filter(({ kg }) => kg <= mostKg);
}

/** What shows so much more strength than everything else, and didn't stay, was mistyped. */
const LONE_SLIP_FACTOR = 1.5;
/** All sets of the first or the last session may be on another machine, or next to those of somebody who is far too careful. */
const SLIP_FACTOR_AT_END = 3;

/**
 * The sets of an exercise by session, the latest first, without the one set or session that only a slip of the finger can
 * have made.
 */
export function withoutMistyped<DoneSet>(
  sessions: readonly (readonly DoneSet[])[],
  shownKg: (set: DoneSet) => number,
): readonly (readonly DoneSet[])[] {
  const [mostKg = 0, nextKg = 0] = sessions.flat().map(shownKg).sort(heaviestFirst);
  const isLone = nextKg > 0 && mostKg > LONE_SLIP_FACTOR * nextKg;
  const likely = isLone ? sessions.map((sets) => sets.filter((set) => shownKg(set) < mostKg)) : sessions;

  const bests = likely.map((sets) => Math.max(0, ...sets.map(shownKg)));
  const [bestKg = 0, otherKg = 0] = [...bests].sort(heaviestFirst);
  const place = bests.indexOf(bestKg);
  const isAtEnd = place === 0 || place === bests.length - 1;
  const factor = isAtEnd ? SLIP_FACTOR_AT_END : LONE_SLIP_FACTOR;
  if (otherKg === 0 || bestKg <= factor * otherKg) return likely;
  return likely.map((sets, at) => (at === place ? [] : sets));
}

const heaviestFirst = (one: number, other: number): number => other - one;
