/*
 * Builds the mobility track from two separate views of the same sets: the weekly minutes of
 * stretching and mobility, and the longest hold of each exercise. The changes of both are put
 * together for one status.
 */
import { groupBy, localeOrder } from '@velmo/contracts';
import { HOLD_EXERCISE_IDS } from '../../load/dose';
import { isMobilityModality } from '../../set-log/set-log';
import {
  changeFrom,
  compareBests,
  compareMinutes,
  type ProgressionItem,
  type ProgressionTrack,
  statusOf,
  type TrackSet,
  weeklySums,
} from './track';

const SECONDS_PER_REP = 3;
const THRESHOLD = 0.1;

/** The minutes of stretching and mobility, and the longest holds. */
export function mobilityTrack(sets: readonly TrackSet[]): ProgressionTrack {
  const weeklyMinutes = weeklySums(
    sets.filter(isMobility).map((done) => ({ ageMs: done.ageMs, value: minutesOf(done) })),
  );
  const { earlier, recent, changes: ofMinutes } = compareMinutes(weeklyMinutes, sets);
  const items = longestHolds(sets);
  // Minutes join in only if there are recent ones, so that a pause in stretching doesn't pull down
  // somebody who still does holds.
  const changes = [
    // A shorter hold is what a plan asked for, after a pause for one.
    ...items.flatMap(({ from, to }) => changeFrom(from, to).filter((change) => change >= 0)),
    ...(recent > 0 ? ofMinutes : []),
  ];
  // A recent hold is enough here. Earlier minutes with neither recent minutes nor holds to show
  // mean a fall.
  const hasRecent = recent > 0 || items.length > 0;
  return {
    kind: 'mobility',
    status: hasRecent || earlier === 0 ? statusOf(changes, hasRecent, THRESHOLD) : 'down',
    weekly: weeklyMinutes.map(Math.round),
    items,
    headline: {
      ar: 'المرونة والثبات: دقايق إطالة وحركة، وأطول ثبات',
      en: 'Mobility and holds: minutes of stretching and mobility, and your longest holds',
    },
  };
}

const isMobility = ({ exercise }: TrackSet): boolean =>
  isMobilityModality(exercise?.modality) && exercise?.modality !== 'rehab';

/**
 * A logged duration goes before the repetitions, even if it is zero. Ten repetitions without one
 * count as 30 seconds, half a minute.
 */
const minutesOf = ({ set }: TrackSet): number =>
  (set.durationSeconds ?? (set.reps ?? 0) * SECONDS_PER_REP) / 60;

function longestHolds(sets: readonly TrackSet[]): readonly ProgressionItem[] {
  return [...groupBy(sets.filter(isHold), ({ set }) => set.exerciseId)]
    .sort(([a], [b]) => localeOrder(a, b))
    .flatMap(([exerciseId, holds]) => {
      const seconds = holds.map(({ set, ageMs }) => ({ ageMs, value: set.durationSeconds ?? 0 }));
      return compareBests(seconds, (value) => value).map(
        (bests): ProgressionItem => ({ exerciseId, ...bests, unit: 's', better: true }),
      );
    });
}

/**
 * A hold that hurt is no best to measure by, though isMobility doesn't ask about pain.
 */
const isHold = ({ set }: TrackSet): boolean =>
  HOLD_EXERCISE_IDS.includes(set.exerciseId) &&
  (set.kind === 'working' || set.kind === 'skill') &&
  (set.durationSeconds ?? 0) > 0 &&
  !set.painReported;
