import { groupBy, remembered, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { comparableExerciseHistory, loadToKg, setRir } from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';
import type { Today } from '../today';
import type { Demand } from './demand';
import { loadAtHand, trainsInPounds } from './loads-at-hand';

/** What a session tells of an exercise, by the sets with its heaviest load. */
export type PastSession = {
  /** Whether it was in a week to recover, which was meant to be easy. */
  readonly isLight: boolean;
  readonly kg: number;
  readonly firstReps: number;
  readonly fewestReps: number;
  /** The fewest reps that were left in a set; null where nothing was told. */
  readonly rir: number | null;
  readonly atMs: number;
};

/** What lies further back says nothing about the next load. */
const MOST_SESSIONS = 40;

/** Sessions of an exercise with a load, the latest first; light ones only where there are no others. */
export const pastSessions = (
  exercise: ExerciseRecord,
  { request, equipment }: Today,
  demand: Demand,
): readonly PastSession[] => tellingSessions(exercise, request, equipment, demand);

const tellingSessions = remembered(
  (exercise: ExerciseRecord, request: PlanningRequest, equipment: Today['equipment'], demand: Demand) => {
    const sessions = allSessions(exercise, { request, equipment }, demand);
    const telling = sessions.filter(({ isLight }) => !isLight);
    return telling.length > 0 ? telling : sessions;
  },
);

/** The load of the very last session, whatever it was for. */
export const lastLoadKg = (exercise: ExerciseRecord, today: Today, demand: Demand): number | undefined =>
  allSessions(exercise, today, demand)[0]?.kg;

function allSessions(
  exercise: ExerciseRecord,
  today: Pick<Today, 'request' | 'equipment'>,
  demand: Demand,
): PastSession[] {
  const unit = trainsInPounds(today) ? 'lb' : 'kg';
  return setsBySession(exercise, today.request).flatMap((sets) => {
    const loaded = sets.flatMap((set) => {
      const kg = loadToKg(set.load) ?? 0;
      // Loads of the unit that the user has given up lie between those of the new one.
      const ownKg = set.load.unit === unit ? kg : loadAtHand(kg, exercise, today);
      return kg > 0 && set.reps !== null ? [{ kg: ownKg, reps: set.reps, rir: setRir(set) }] : [];
    });
    const heaviestKg = hardestOf(
      exercise,
      loaded.map(({ kg }) => kg),
    );
    const telling = loaded.filter(({ kg }) => kg === heaviestKg);
    return telling[0]
      ? {
          kg: heaviestKg,
          firstReps: telling[0].reps,
          fewestReps: Math.min(...telling.map(({ reps }) => reps)),
          rir: fewestLeft(telling.map(({ rir }) => rir)),
          atMs: Date.parse(sets[0]?.occurredAtUtc ?? ''),
          isLight: demand.isLightOn(sets[0]?.occurredAtUtc ?? ''),
        }
      : [];
  });
}

/** Of reps in reserve; null where nothing was told. */
export function fewestLeft(rirs: readonly (number | null)[]): number | null {
  const told = rirs.filter((rir) => rir !== null);
  return told.length > 0 ? Math.min(...told) : null;
}

/** The sets of each session with an exercise, the latest first. A week's plan asks many times about the same log. */
const setsBySession = remembered(
  (exercise: ExerciseRecord, { events, now, profile }: PlanningRequest): readonly SetEvent[][] => {
    const history = comparableExerciseHistory({ events, now, exercise, userId: profile.id });
    return [...groupBy(history, ({ sessionId }) => sessionId).values()].slice(-MOST_SESSIONS).reverse();
  },
);

/** The reps of each session, the latest first, but for those in weeks to recover. */
export const pastReps = (exercise: ExerciseRecord, today: Today, demand: Demand): number[][] =>
  setsBySession(exercise, today.request)
    .filter(([first]) => first && !demand.isLightOn(first.occurredAtUtc))
    .map((sets) => sets.map(({ reps }) => reps ?? 0));

/** The sets of the last session that wasn't in a week to recover, or of the last one at all. */
export function lastSets(exercise: ExerciseRecord, today: Today, demand: Demand): readonly SetEvent[] {
  const sessions = setsBySession(exercise, today.request);
  return sessions.find(([first]) => first && !demand.isLightOn(first.occurredAtUtc)) ?? sessions[0] ?? [];
}

/** Of loads that help, the smallest is the hardest. */
const hardestOf = ({ loadSemantics }: ExerciseRecord, loads: readonly number[]): number =>
  loadSemantics === 'assistance' ? Math.min(...loads) : Math.max(...loads);
