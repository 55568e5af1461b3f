import { MS_PER_DAY, remembered, type SetEvent, sum } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { estimateActivityEnergyKcal, LIFTING_SESSION_MET, MET_TABLE } from '@velmo/nutrition';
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

/** How hard cardio is as people mostly do it, where it isn't a circuit. */
const CARDIO_METS: Readonly<Record<string, number>> = {
  walking: MET_TABLE.walking_4_8_kmh,
  treadmill_walk: MET_TABLE.walking_4_8_kmh,
  outdoor_run: MET_TABLE.running_8_kmh,
  treadmill_run: MET_TABLE.running_8_kmh,
  cycling: MET_TABLE.cycling_stationary_moderate,
  stair_climber_cardio: MET_TABLE.stair_climber,
  jump_rope: MET_TABLE.jump_rope,
};

/** How hard a workout of these sets is on average, null for one of stretches alone: beside lifts and cardio they change little. */
function metOf(exerciseIds: readonly string[]): number | null {
  const mets = exerciseIds.flatMap((id) => {
    const modality = exerciseById(id)?.modality;
    if (modality === 'cardio') return [CARDIO_METS[id] ?? MET_TABLE.circuit_moderate];
    return modality === 'resistance' || modality === 'calisthenics' ? [LIFTING_SESSION_MET] : [];
  });
  return mets.length > 0 ? sum(mets) / mets.length : null;
}

/** What a finished workout burned, by the weight of that time; null where nobody can tell. */
export function workoutCalories(
  { startedAt }: Pick<WorkoutSession, 'startedAt'>,
  exerciseIds: readonly string[],
  minutes: number | null,
  bodyweights: readonly Bodyweight[],
): number | null {
  const met = metOf(exerciseIds);
  return met === null
    ? null
    : estimatedWorkoutCalories(minutes, bodyweightAround(bodyweights, startedAt), met);
}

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

/** Kilocalories of a workout on top of rest, as the food targets count them; null outside of what can be estimated. */
export function estimatedWorkoutCalories(
  minutes: number | null,
  bodyweightKg: number | null,
  met: number = LIFTING_SESSION_MET,
): number | null {
  if (minutes === null || bodyweightKg === null) return null;
  if (!(minutes > 0 && minutes <= 240) || !(bodyweightKg >= 30 && bodyweightKg <= 350)) return null;
  return Math.round(estimateActivityEnergyKcal({ weightKg: bodyweightKg, minutes, met }));
}
