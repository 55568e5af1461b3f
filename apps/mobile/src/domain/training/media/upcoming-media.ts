import type { SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { type ExerciseSources, upcomingExerciseIds } from './download-upcoming';
import { KELTO_V3_REMOTE } from './kelto-v3-remote';
import { KELTO_V3_ROWS } from './kelto-v3-rows';
import { notedPlans } from './noted-plans';

type Training = Pick<AppState, 'sessions' | 'profile' | 'routines'>;
type Plans = readonly (SessionPlan | null | undefined)[];

/** The media keys of exercises that the media host has clips of. */
export function remoteSpecsFor(exerciseIds: readonly string[]): readonly string[] {
  const specs = exerciseIds.flatMap((id) => KELTO_V3_ROWS[id]?.spec ?? []);
  return [...new Set(specs)].filter((spec) => KELTO_V3_REMOTE[spec]);
}

/** The exercises of a week's workouts: those that are planned, then those of the last days, which come again. */
export const weekExerciseIds = (
  sources: Pick<ExerciseSources, 'now' | 'plans' | 'sessions' | 'days'>,
): readonly string[] => upcomingExerciseIds({ days: 10, ...sources });

/** The media keys for the download of the week. */
export function weekRemoteSpecs(
  state: Pick<Training, 'sessions'>,
  now: string,
  plans: Plans = [],
): readonly string[] {
  const all = [activeWorkout(state)?.plan, ...plans, ...notedPlans()];
  return remoteSpecsFor(weekExerciseIds({ now, plans: all, sessions: state.sessions }));
}

/** The media keys to fetch ahead of time. */
export const upcomingRemoteSpecs = (
  state: Training,
  now: string,
  plans: Plans = notedPlans(),
): readonly string[] =>
  remoteSpecsFor(
    upcomingExerciseIds({
      now,
      plans: [activeWorkout(state)?.plan, ...plans],
      sessions: state.sessions,
      locked: state.profile.lockedExerciseIds ?? [],
      favorites: state.profile.favoriteExerciseIds,
      routines: state.routines ?? [],
    }),
  );
