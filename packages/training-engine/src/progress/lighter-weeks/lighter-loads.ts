import { groupBy, type SetEvent } from '@velmo/contracts';
import { DAY_MS } from '../../basics/numbers';
import { externalKg } from '../effort';

type Lifted = { readonly set: SetEvent; readonly markerKg: number };
type Session = { readonly lifted: readonly Lifted[]; readonly atMs: number; readonly bestKg: number };

/** Nobody is so much weaker for a few days by chance, in most of their lifts. */
const LIGHTER = 0.92;
const AROUND_MS = 14 * DAY_MS;

/**
 * The sets of a log from elsewhere whose loads had dipped, and came back: it tells of no plan for a lighter week, and
 * seldom of effort.
 */
export function setsWithLighterLoads(sets: readonly SetEvent[]): ReadonlySet<SetEvent> {
  if (!sets.some(isImported)) return NONE;
  const lifts = groupBy(sets.flatMap(liftedIn), ({ set }) => set.exerciseId);
  const lighter = [...lifts.values()].flatMap((lift) => {
    const sessions = [...groupBy(lift, ({ set }) => set.sessionId).values()].map(sessionOf);
    return sessions.filter((session) => hasDipped(session, sessions)).flatMap(({ lifted }) => lifted);
  });
  return new Set(lighter.map(({ set }) => set).filter(isImported));
}

const NONE: ReadonlySet<SetEvent> = new Set();

const isImported = ({ source }: SetEvent): boolean => source === 'imported';

function liftedIn(set: SetEvent): readonly Lifted[] {
  const loadKg = externalKg(set);
  const isWork = set.kind !== 'warmup' && set.completion === 'completed';
  return isWork && loadKg && set.reps ? [{ set, markerKg: loadKg * (1 + set.reps / 30) }] : [];
}

const sessionOf = (lifted: readonly Lifted[]): Session => ({
  lifted,
  atMs: Date.parse(lifted[0]?.set.occurredAtUtc ?? ''),
  bestKg: Math.max(...lifted.map(({ markerKg }) => markerKg)),
});

function hasDipped({ atMs, bestKg }: Session, sessions: readonly Session[]): boolean {
  const bestBetween = (fromMs: number, toMs: number) =>
    Math.max(0, ...sessions.filter((one) => one.atMs > fromMs && one.atMs < toMs).map((one) => one.bestKg));
  const around = Math.min(bestBetween(atMs - AROUND_MS, atMs), bestBetween(atMs, atMs + AROUND_MS));
  return bestKg <= LIGHTER * around;
}
