import type { TrainingProfile } from '@velmo/contracts';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../plan/is-saved';
import { track } from '../telemetry';

/** Whether an exercise always stays in the plan, or shows up more often; and what changes that. */
export function useExerciseToggles(exerciseId: string) {
  const { update } = useAppActions();
  const locked = useAppState(({ profile }) => profile.lockedExerciseIds?.includes(exerciseId) === true);
  const favorite = useAppState(({ profile }) => profile.favoriteExerciseIds.includes(exerciseId));
  const put = (list: 'lockedExerciseIds' | 'favoriteExerciseIds', isIn: boolean) => {
    isSaved(
      update((state) => {
        const profile = withId(state.profile, list, exerciseId, isIn);
        return profile === state.profile ? state : { ...state, profile };
      }),
    );
  };
  return {
    locked,
    favorite,
    toggleLock: () => {
      put('lockedExerciseIds', !locked);
      track('exercise_locked', { exercise: exerciseId, locked: !locked });
    },
    toggleFavorite: () => put('favoriteExerciseIds', !favorite),
  };
}

/** What the user saw decides, not what two quick taps have made of it: both put it in, or both take it out. */
function withId(
  profile: TrainingProfile,
  list: 'lockedExerciseIds' | 'favoriteExerciseIds',
  id: string,
  isIn: boolean,
): TrainingProfile {
  const ids = profile[list] ?? [];
  if (ids.includes(id) === isIn) return profile;
  return { ...profile, [list]: isIn ? [...ids, id] : ids.filter((one) => one !== id) };
}
