import { type FoodActions, foodActions } from './actions/food';
import { type ProgressPhotoActions, progressPhotoActions } from './actions/progress-photos';
import { type ResetActions, resetActions } from './actions/reset';
import { type WorkoutActions, workoutActions } from './actions/workout';
import type { Store } from './store';

/** The changes that many screens make. Each is saved before it is shown, and fails as a whole. */
export type StoreActions = FoodActions & ProgressPhotoActions & ResetActions & WorkoutActions;

export const storeActions = (store: Pick<Store, 'view' | 'update' | 'reset'>): StoreActions => ({
  ...foodActions(store),
  ...progressPhotoActions(store),
  ...resetActions(store),
  ...workoutActions(store),
});
