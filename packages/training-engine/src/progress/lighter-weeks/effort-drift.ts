/*
 * Finds the exercises that now leave fewer repetitions in reserve although the load has hardly
 * risen. Sets become efforts, each with a load marker and a rir, which are grouped by lift and
 * then by session. The sessions of the last 21 days are then compared, by their medians, with
 * those of the 21 days before.
 */
import { groupBy, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { DAY_MS, median } from '../../basics/numbers';
import { setsSince } from '../../set-log/performed-sets';
import { rirOf } from '../../set-log/set-log';
import { externalKg, workingLift } from '../effort';
import { tellsOfNow } from '../strength/evidence';

type Effort = { readonly set: SetEvent; readonly markerKg: number; readonly rir: number };
type SessionEffort = Omit<Effort, 'set'> & { readonly atMs: number };

const WINDOW_DAYS = 42;
const RECENT_DAYS = 21;
const FEWEST_EARLIER = 2;
/** A rise of a hundredth is none; the last bits of a number don't make it one. */
const SAME_LOAD = 0.01 + 1e-9;
const HARDER_BY_REPS = 1;

/** The lifts on which the same loads have come to feel harder, from sets in order of time. */
export function effortDrift(
  sets: readonly SetEvent[],
  exercises: ReadonlyMap<string, ExerciseRecord>,
  nowMs: number,
): readonly string[] {
  const efforts = setsSince(sets, nowMs - WINDOW_DAYS * DAY_MS)
    .filter((set) => workingLift(set, exercises.get(set.exerciseId)))
    .flatMap(effortOf);
  // Variant, load semantics and side are part of the key, so that a switch between them isn't
  // taken for a change in effort.
  const lifts = groupBy(efforts, ({ set }) =>
    JSON.stringify([set.exerciseId, set.variantId, set.load.semantics, set.side]),
  );
  const drifting = [...lifts.values()].filter((lift) => isHarder(lift, nowMs));
  return [...new Set(drifting.flatMap(([first]) => first?.set.exerciseId ?? []))];
}

function effortOf(set: SetEvent): readonly Effort[] {
  const { reps } = set;
  if (set.painReported || set.techniqueChange || reps === null || reps < 3 || reps > 12) return [];
  const rir = rirOf(set);
  const loadKg = externalKg(set);
  // The marker makes loads at different repetitions comparable: 100 kg gives 120 at 6 repetitions
  // and 130 at 9.
  return rir === null || loadKg === null ? [] : [{ set, rir, markerKg: loadKg * (1 + reps / 30) }];
}

function isHarder(lift: readonly Effort[], nowMs: number): boolean {
  const recentFromMs = nowMs - RECENT_DAYS * DAY_MS;
  const sessions = [...groupBy(lift, ({ set }) => set.sessionId).values()].map(summarise);
  const earlier = sessions.filter(({ atMs }) => atMs < recentFromMs);
  const recent = sessions.filter(({ atMs }) => atMs >= recentFromMs);
  const times = recent.map(({ atMs }) => atMs);
  if (earlier.length < FEWEST_EARLIER || !tellsOfNow(times, nowMs)) return false;
  const usual = (of: readonly SessionEffort[], key: 'markerKg' | 'rir') => median(of.map((one) => one[key]));
  const loadChange = usual(recent, 'markerKg') / Math.max(1e-9, usual(earlier, 'markerKg')) - 1;
  // From 120 to 121 the marker rises by 0.8 %, which passes, as a fall does; 122 would be 1.7 %,
  // enough to explain the extra effort. The rir must also have dropped by a whole repetition, as
  // from 3 to 2.
  return loadChange <= SAME_LOAD && usual(earlier, 'rir') - usual(recent, 'rir') >= HARDER_BY_REPS;
}

const summarise = (session: readonly Effort[]): SessionEffort => ({
  atMs: Date.parse(session[0]?.set.occurredAtUtc ?? ''),
  markerKg: Math.max(...session.map(({ markerKg }) => markerKg)),
  rir: median(session.map(({ rir }) => rir)),
});
