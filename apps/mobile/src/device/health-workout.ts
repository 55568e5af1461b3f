export type HealthWorkoutKind =
  | 'strength'
  | 'running'
  | 'treadmill'
  | 'walking'
  | 'cycling'
  | 'rowing'
  | 'elliptical'
  | 'stairs'
  | 'hiit'
  | 'mobility'
  | 'mixedCardio';

/** All that the phone's health store is told of a workout: no loads, sets or notes. */
export type ExportedWorkout = {
  readonly sessionId: string;
  readonly kind: HealthWorkoutKind;
  readonly start: string;
  readonly end: string;
  readonly title: string;
};
