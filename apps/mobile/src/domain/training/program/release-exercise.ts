import type { TrainingProfile } from '@velmo/contracts';

/** Lets the planner choose freely again about an exercise that it always kept, or never planned. */
export function releaseExercise(
  profile: TrainingProfile,
  list: 'locked' | 'excluded',
  exerciseId: string,
): TrainingProfile {
  const field = list === 'locked' ? 'lockedExerciseIds' : 'excludedExerciseIds';
  return { ...profile, [field]: (profile[field] ?? []).filter((id) => id !== exerciseId) };
}
