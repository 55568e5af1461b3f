import { MS_PER_DAY, remembered, type SetEvent, sum } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { estimateActivityEnergyKcal, LIFTING_SESSION_MET } from '@velmo/nutrition';
import type { WorkoutSession } from '@velmo/training-engine';
import type { Bodyweight } from '../../../state/records/bodyweight';
import { activeDurationMs } from '../../basics/log/session-clock';

type Weighing = { readonly atMs: number; readonly kg: number };

const BODYWEIGHT_DAYS = 30;

/** Nobody is faster over a whole workout, with a weight or with a rope. */
const LEAST_SECONDS_PER_REP = { loaded: 1.5, free: 0.5 } as const;

/**
 * How long a finished workout took without its pauses; null when its times can't be read, or its sets were all written down
 * after it. A walk that was written down at its end took its time all the same.
 */
export function sessionMinutes(session: WorkoutSession, sets: readonly SetEvent[]): number | null {
  const { startedAt, finishedAt } = session;
  if (finishedAt === null || Number.isNaN(Date.parse(startedAt)) || Number.isNaN(Date.parse(finishedAt))) {
    return null;
  }
  const done = sets.filter(({ completion }) => completion === 'completed');
  const timedSeconds = sum(done.map(({ durationSeconds }) => durationSeconds ?? 0));
  const leastSeconds = sum(
    done.map(({ reps, load }) => (reps ?? 0) * LEAST_SECONDS_PER_REP[load.value ? 'loaded' : 'free']),
  );
  const activeSeconds = activeDurationMs(session) / 1000;
  if (activeSeconds < leastSeconds) return null;
  return Math.max(activeSeconds, timedSeconds) / 60;
}

/**
 * Whether a workout of these sets can have its calories estimated as lifting: a walk or a run can't. A few minutes of cardio,
 * stretches or planks beside the lifts change little.
 */
export function isLifting(exerciseIds: readonly string[]): boolean {
  const modalities = exerciseIds.map((id) => exerciseById(id)?.modality);
  const lifts = modalities.filter((modality) => modality === 'resistance' || modality === 'calisthenics');
  return lifts.length > modalities.filter((modality) => modality === 'cardio').length;
}

/** What a finished workout burned, by the weight of that time; null for one that isn't lifting. */
export const workoutCalories = (
  { startedAt }: Pick<WorkoutSession, 'startedAt'>,
  exerciseIds: readonly string[],
  minutes: number | null,
  bodyweights: readonly Bodyweight[],
): number | null =>
  isLifting(exerciseIds) ? estimatedWorkoutCalories(minutes, bodyweightAround(bodyweights, startedAt)) : null;

/** The latest weight of the month before a moment, else the first of the month after it. */
function bodyweightAround(bodyweights: readonly Bodyweight[], startedAt: string): number | null {
  const startMs = Date.parse(startedAt);
  const all = weighings(bodyweights);
  const nearest = all.findLast(({ atMs }) => atMs <= startMs) ?? all[0];
  return nearest && Math.abs(startMs - nearest.atMs) <= BODYWEIGHT_DAYS * MS_PER_DAY ? nearest.kg : null;
}

/** Oldest first, without slips of the finger. */
const weighings = remembered((bodyweights: readonly Bodyweight[]): readonly Weighing[] =>
  bodyweights
    .filter(({ kg }) => kg >= 30 && kg <= 350)
    .map(({ date, kg }) => ({ atMs: Date.parse(date), kg }))
    .sort((a, b) => a.atMs - b.atMs),
);

/** Kilocalories of a lifting workout on top of rest, as the food targets count them; null outside of what can be estimated. */
export function estimatedWorkoutCalories(minutes: number | null, bodyweightKg: number | null): number | null {
  if (minutes === null || bodyweightKg === null) return null;
  if (!(minutes > 0 && minutes <= 240) || !(bodyweightKg >= 30 && bodyweightKg <= 350)) return null;
  return Math.round(
    estimateActivityEnergyKcal({ weightKg: bodyweightKg, minutes, met: LIFTING_SESSION_MET }),
  );
}
