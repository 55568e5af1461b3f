/*
 * Turns logged cardio sets into the endurance track. The sets are grouped by exercise and then by
 * workout, so that each workout becomes one outing with its age, seconds and pace. Outings of
 * every cardio exercise add to the weekly minutes, which decide the status, while the items for
 * longest outing and best pace come only from exercises that count as outings themselves.
 */
import { groupBy, localeOrder, sum } from '@velmo/contracts';
import { outingStats } from '../../week/cardio-outings';
import { sessionSeconds } from '../../week/cardio-progress';
import {
  compareBests,
  compareMinutes,
  type Point,
  type ProgressionItem,
  type ProgressionTrack,
  statusOf,
  type TrackSet,
  type TrackStatus,
  weeklySums,
} from './track';

/** The cardio of one exercise in one workout. */
type Outing = {
  readonly ageMs: number;
  readonly seconds: number;
  /** Seconds for a kilometre; null where the way was too short to tell. */
  readonly pace: number | null;
};

const SHORTEST_WAY_METERS = 400;
const MINUTES_THRESHOLD = 0.1;

/** The minutes of cardio, the longest outing and the best pace. */
export function enduranceTrack(sets: readonly TrackSet[]): ProgressionTrack {
  const cardio = sets.filter(isCardio);
  const exercises = [...groupBy(cardio, ({ set }) => set.exerciseId)]
    .sort(([a], [b]) => localeOrder(a, b))
    .map(([exerciseId, efforts]) => ({
      exerciseId,
      // Small weights that raise the pulse add to its minutes, and have no longest outing of their own.
      isOuting: efforts.some(({ exercise }) => exercise?.modality === 'cardio'),
      outings: outingsOf(efforts),
    }));
  // These sums stay unrounded for the status; rounding waits until the weekly figures are handed
  // out.
  const weeklyMinutes = weeklySums(
    exercises.flatMap(({ outings }) => outings.map(({ ageMs, seconds }) => ({ ageMs, value: seconds / 60 }))),
  );
  return {
    kind: 'endurance',
    status: statusOfMinutes(weeklyMinutes, sets),
    weekly: weeklyMinutes.map(Math.round),
    items: exercises.flatMap(({ exerciseId, isOuting, outings }) =>
      isOuting ? itemsOf(exerciseId, outings) : [],
    ),
    headline: {
      ar: 'التحمل: دقايق كارديو في الأسبوع وأطول جلسة',
      en: 'Endurance: cardio minutes a week and your longest session',
    },
  };
}

/**
 * Either the set or its exercise may say that it is cardio. Without a duration above zero there
 * are no minutes to count.
 */
const isCardio = ({ set, exercise }: TrackSet): boolean =>
  (set.kind === 'cardio' || exercise?.modality === 'cardio') && (set.durationSeconds ?? 0) > 0;

function statusOfMinutes(weeklyMinutes: readonly number[], sets: readonly TrackSet[]): TrackStatus {
  const { earlier, recent, changes } = compareMinutes(weeklyMinutes, sets);
  // No recent minutes are settled here, before the threshold is asked: a fall if there were
  // earlier ones, otherwise nothing to tell.
  if (recent === 0) return earlier > 0 ? 'down' : 'none';
  return statusOf(changes, true, MINUTES_THRESHOLD);
}

/**
 * An outing is as old as its latest set, so one with sets 2 and 1.99 days old counts as 1.99.
 */
const outingsOf = (efforts: readonly TrackSet[]): readonly Outing[] =>
  [...groupBy(efforts, ({ set }) => set.sessionId).values()].map((outing) => ({
    ageMs: Math.min(...outing.map(({ ageMs }) => ageMs)),
    seconds: sum(outingStats(outing.map(({ set }) => set)).map(sessionSeconds)),
    pace: paceOf(outing),
  }));

function paceOf(outing: readonly TrackSet[]): number | null {
  let meters = 0;
  let seconds = 0;
  for (const { set } of outing) {
    // A set without a distance must not add its seconds either, or it would make the pace look
    // slower.
    if (!set.distanceMeters) continue;
    meters += set.distanceMeters;
    seconds += set.durationSeconds ?? 0;
  }
  // 1500 seconds over 5000 metres make 300 seconds for a kilometre.
  return meters >= SHORTEST_WAY_METERS ? (seconds * 1000) / meters : null;
}

function itemsOf(exerciseId: string, outings: readonly Outing[]): readonly ProgressionItem[] {
  const minutes = outings.map(({ ageMs, seconds }): Point => ({ ageMs, value: seconds / 60 }));
  // Outings without a pace drop out here but still count for the longest one. The lowest pace is
  // the best, hence Math.min and `better: false` below.
  const paces = outings.flatMap(({ ageMs, pace }): Point[] =>
    pace === null ? [] : [{ ageMs, value: pace }],
  );
  return [
    ...compareBests(minutes, Math.round).map(
      (bests): ProgressionItem => ({ exerciseId, ...bests, unit: 'min', better: true }),
    ),
    ...compareBests(paces, Math.round, Math.min).map(
      (bests): ProgressionItem => ({ exerciseId, ...bests, unit: 's/km', better: false }),
    ),
  ];
}
