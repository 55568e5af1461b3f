import { clockActions } from './clock-actions';
import { exerciseActions } from './exercise-actions';
import { planActions } from './plan-actions';
import { setActions } from './set-actions';
import { voiceActions } from './voice-actions';
import { type WorkoutAccess, workoutTools } from './workout-tools';

export type WorkoutActions = ReturnType<typeof workoutActions>;

/**
 * All that the user can do to the running workout. Each is one change, made on what the store holds by then; a refused
 * one leaves everything as it was, and the store tells of it.
 */
export function workoutActions(access: WorkoutAccess) {
  const tools = workoutTools(access);
  const { tell, openSheet, closeSheet } = tools;
  return {
    tell,
    openSheet,
    closeSheet,
    ...voiceActions(tools),
    ...setActions(tools),
    ...exerciseActions(tools),
    ...planActions(tools),
    ...clockActions(tools),
  };
}
