import { createContext, useContext } from 'react';
import type { WorkoutPast } from '../../domain/workout/live/workout-past';
import type { TypedSet } from '../../state/records/typed-set';
import type { WorkoutActions } from './actions/workout-actions';
import type { ShownSets } from './shown-sets';
import type { WorkoutScroll } from './workout-scroll';

/** What stands in fields and isn't logged yet, by the id of its set. */
export type TypedSets = {
  readonly of: (setId: string) => TypedSet | undefined;
  /** Nothing for a set that holds it by now. */
  readonly keep: (setId: string, typed: TypedSet | undefined) => void;
};

/** What all parts of the workout's screen share. Only the question about pain ever changes it. */
export type LiveWorkoutValue = {
  readonly sessionId: string;
  readonly actions: WorkoutActions;
  readonly past: WorkoutPast;
  readonly typedSets: TypedSets;
  readonly shownSets: ShownSets;
  readonly scroll: WorkoutScroll;
  /** Pain leads the workout. */
  readonly isCare: boolean;
  /** And nobody has told yet how much it is. */
  readonly isHeldUp: boolean;
};

export const LiveWorkoutContext = createContext<LiveWorkoutValue | null>(null);

export function useLiveWorkout(): LiveWorkoutValue {
  const value = useContext(LiveWorkoutContext);
  if (!value) throw new Error('There is no workout around');
  return value;
}

export const useWorkoutActions = (): WorkoutActions => useLiveWorkout().actions;
