import {
  ExerciseType,
  getSdkStatus,
  initialize,
  insertRecords,
  requestPermission,
  SdkAvailabilityStatus,
} from 'react-native-health-connect';
import type { ExportedWorkout, HealthWorkoutKind } from './health-workout';

/** Writes workouts into the phone's health store. Gives their ids once all are written, and fails if one isn't. */
export async function writeHealthWorkouts(workouts: readonly ExportedWorkout[]): Promise<string[]> {
  if (workouts.length === 0) return [];
  await open();
  const held = await requestPermission([{ accessType: 'write', recordType: 'ExerciseSession' }]);
  const isAllowed = held.some(
    ({ accessType, recordType }) => accessType === 'write' && recordType === 'ExerciseSession',
  );
  if (!isAllowed) throw new Error('Writing workouts to Health Connect was not allowed.');
  await insertRecords(
    workouts.map(({ sessionId, kind, start, end, title }) => ({
      recordType: 'ExerciseSession',
      exerciseType: EXERCISE_TYPES[kind],
      startTime: start,
      endTime: end,
      title,
      // The store knows a workout that is sent twice by this.
      metadata: { clientRecordId: `velmo:${sessionId}`, clientRecordVersion: 1 },
    })),
  );
  return workouts.map(({ sessionId }) => sessionId);
}

/** Up to Android 13 the store is an app of its own, which may be missing: only its status tells that without a crash. */
async function open(): Promise<void> {
  const isThere = (await getSdkStatus()) === SdkAvailabilityStatus.SDK_AVAILABLE && (await initialize());
  if (!isThere) throw new Error('Health Connect is unavailable. Install or update Health Connect.');
}

const EXERCISE_TYPES: Readonly<Record<HealthWorkoutKind, number>> = {
  strength: ExerciseType.STRENGTH_TRAINING,
  running: ExerciseType.RUNNING,
  treadmill: ExerciseType.RUNNING_TREADMILL,
  walking: ExerciseType.WALKING,
  cycling: ExerciseType.BIKING_STATIONARY,
  rowing: ExerciseType.ROWING_MACHINE,
  elliptical: ExerciseType.ELLIPTICAL,
  stairs: ExerciseType.STAIR_CLIMBING_MACHINE,
  hiit: ExerciseType.HIGH_INTENSITY_INTERVAL_TRAINING,
  mobility: ExerciseType.STRETCHING,
  mixedCardio: ExerciseType.OTHER_WORKOUT,
};
