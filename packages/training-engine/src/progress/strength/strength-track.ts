import { groupBy, localeOrder } from '@velmo/contracts';
import { median, round2 } from '../../basics/numbers';
import { estimatedOneRepMax } from '../../load/one-rep-max';
import { externalKg, workingLift } from '../effort';
import { isStandstill, type PerformanceStatus } from './assessment';
import { isMainLift } from './main-lifts';
import {
  compareBests,
  type Point,
  type ProgressionTrack,
  TRACK_WEEKS,
  type TrackSet,
  type TrackStatus,
  weekOf,
} from './track';

type Lift = { readonly exerciseId: string; readonly points: readonly Point[] };

const MOST_LIFTS = 3;

/** The best estimated one-repetition maximum of the main lifts that are trained most. */
export function strengthTrack(
  sets: readonly TrackSet[],
  statuses: ReadonlyMap<string, PerformanceStatus>,
): ProgressionTrack {
  const lifts = mostTrained(sets).flatMap((lift) =>
    compareBests(lift.points, round2).map((bests) => ({ ...lift, ...bests })),
  );
  return {
    kind: 'strength',
    status: statusOf(lifts, statuses),
    weekly: weeklyPercents(lifts),
    items: lifts.map(({ exerciseId, from, to }) => ({
      ...{ exerciseId, to, unit: 'kg', better: true },
      from: isDenied(from, to, statuses.get(exerciseId)) ? null : from,
    })),
    headline: {
      ar: 'القوة: أقصى وزن متوقع في أهم تمارينك',
      en: 'Strength: best estimated max on your main lifts',
    },
  };
}

/**
 * Long sets say little about a single one, and a plan may ask for less: two bests can tell the contrary of how the lift is
 * going, and only the last is shown then. Nobody sees a fall but where the lift has fallen.
 */
const isDenied = (from: number | null, to: number, status: PerformanceStatus | undefined): boolean =>
  from !== null && (status === 'performanceDecline' ? to > from : to < from);

/**
 * Up or down where its lifts go that way, and none the other; untold while no lift can be judged. One that rises beside more that
 * stand still makes nobody stronger as a whole.
 */
function statusOf(
  lifts: readonly { readonly exerciseId: string; readonly from: number | null }[],
  statuses: ReadonlyMap<string, PerformanceStatus>,
): TrackStatus {
  if (lifts.length === 0) return 'none';
  if (lifts.every(({ from }) => from === null)) return 'new';
  const shown = countWays(lifts.map(({ exerciseId }) => statuses.get(exerciseId)));
  const all = countWays([...statuses.values()]);
  const { rising, standing, falling } = shown;
  if (rising === 0) return falling > 0 ? 'down' : standing > 0 ? 'steady' : 'untold';
  return falling > 0 || standing > rising || isStandstill(all.standing, all.rising) ? 'steady' : 'up';
}

function countWays(statuses: readonly (PerformanceStatus | undefined)[]) {
  const count = (way: PerformanceStatus) => statuses.filter((status) => status === way).length;
  return {
    rising: count('improving'),
    standing: count('possiblePerformancePlateau'),
    falling: count('performanceDecline'),
  };
}

function mostTrained(sets: readonly TrackSet[]): readonly Lift[] {
  const timesOf = ({ points }: Lift) => new Set(points.map(({ ageMs }) => ageMs)).size;
  return [...groupBy(sets, ({ set }) => set.exerciseId)]
    .map(([exerciseId, lifted]) => ({ exerciseId, points: lifted.flatMap(strengthOf) }))
    .filter(({ points }) => points.length > 0)
    .sort((a, b) => timesOf(b) - timesOf(a) || localeOrder(a.exerciseId, b.exerciseId))
    .slice(0, MOST_LIFTS);
}

function strengthOf({ set, exercise, ageMs }: TrackSet): readonly Point[] {
  const { reps, side, painReported } = set;
  if (!reps || side !== 'bilateral' || painReported) return [];
  if (!exercise || !workingLift(set, exercise) || !isMainLift(exercise)) return [];
  const loadKg = externalKg(set);
  if (!loadKg) return [];
  return [{ ageMs, value: estimatedOneRepMax(loadKg, reps) }];
}

/** Each week's best in percent of the lift's first set, for the lift in the middle; 0 for a week without one. */
function weeklyPercents(lifts: readonly Lift[]): readonly number[] {
  return Array.from({ length: TRACK_WEEKS }, (_, week) => {
    const percents = lifts.flatMap(({ points }) => {
      const values = points.filter((point) => weekOf(point) === week).map(({ value }) => value);
      const first = points[0]?.value;
      return first && values.length > 0 ? [(100 * Math.max(...values)) / first] : [];
    });
    return percents.length > 0 ? Math.round(median(percents)) : 0;
  });
}
