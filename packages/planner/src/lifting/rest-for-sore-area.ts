import { MS_PER_DAY, resolveTrainingStyle, type SetEvent } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { activeCareMode, performedSets, setsSince, worksSoreArea } from '@velmo/training-engine';
import type { PlanningRequest } from '../planning-request';

type Known = Pick<PlanningRequest, 'profile' | 'now' | 'workouts'> & { readonly log: readonly SetEvent[] };

const DAYS_FOR_SORE_AREA = 2.5;
/** Each is one kind of work for the joint that is sore. Nothing does more for a shoulder than to be pulled back. */
const WORK_TO_REST_FROM: readonly (readonly ExerciseRecord['pattern'][])[] = [
  ['horizontal_push', 'vertical_push', 'dip'],
  ['squat', 'lunge', 'knee_extension'],
  ['hinge'],
];

/**
 * What puts a sore area to work is gentle, and still nothing for each session: a shoulder that pressed the last time rows
 * today, and a knee that squatted leaves the day to the hips.
 */
export function restsSoreArea(known: Known): (exercise: ExerciseRecord) => boolean {
  const { profile, now, log, workouts } = known;
  if (!activeCareMode(profile) || resolveTrainingStyle(profile) === 'powerlifting') return () => false;
  const sinceMs = Date.parse(now) - DAYS_FOR_SORE_AREA * MS_PER_DAY;
  const lately = setsSince(performedSets(log, now), sinceMs).filter(
    ({ sessionId }) => !workouts.get(sessionId)?.light,
  );
  const done = [...new Set(lately.map(({ exerciseId }) => exerciseId))]
    .flatMap((id) => exerciseById(id) ?? [])
    .filter((exercise) => worksSoreArea(exercise, known));
  const spared = WORK_TO_REST_FROM.filter((work) =>
    done.some(({ pattern }) => work.includes(pattern)),
  ).flat();
  return (exercise) => spared.includes(exercise.pattern) && worksSoreArea(exercise, known);
}
