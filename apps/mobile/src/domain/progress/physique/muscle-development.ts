import { groupBy, type MuscleId } from '@velmo/contracts';
import type { PhysiqueCheckRecord } from '../../../state/records/physique';
import { assessedChecks } from './physique-checks';

type Checks = readonly PhysiqueCheckRecord[] | undefined;

/** How developed a muscle looked on a day, from 1 to 5. */
export type DevelopmentPoint = { readonly date: string; readonly development: number };

export type MuscleChange = {
  readonly muscle: MuscleId;
  readonly first: number;
  readonly latest: number;
  /** How often it was read. */
  readonly points: number;
};

/** Oldest first. */
export const muscleTrend = (checks: Checks, muscleId: MuscleId): DevelopmentPoint[] =>
  readingsOf(checks)
    .filter(({ muscle }) => muscle === muscleId)
    .map(({ date, development }) => ({ date, development }));

/** Of every muscle that was read twice or more, the one that gained most first. */
export const muscleChanges = (checks: Checks): MuscleChange[] =>
  [...groupBy(readingsOf(checks), ({ muscle }) => muscle).values()]
    .flatMap((readings) => {
      const [first, latest] = [readings[0], readings.at(-1)];
      if (!first || !latest || readings.length < 2) return [];
      const { muscle, development } = first;
      return [{ muscle, first: development, latest: latest.development, points: readings.length }];
    })
    .sort((a, b) => b.latest - b.first - (a.latest - a.first));

const readingsOf = (checks: Checks) =>
  assessedChecks(checks).flatMap(({ date, result }) =>
    result.muscles.map(({ muscle, development }) => ({ muscle, date, development })),
  );
