import type { SyncOperation, TrainingProfile } from '@velmo/contracts';
import { activeWorkout } from '../domain/basics/log/active-workout';
import { deriveOperations, withWorkoutsOfZone } from '../domain/cloud/derive-operations';
import { ACCOUNT_KEYS } from '../domain/cloud/snapshots';
import { withPlannedTargets } from '../domain/nutrition/targets/planned-targets';
import { normalizeEquipment } from '../domain/person/places/equipment-status';
import type { AppState } from '../state/app-state';
import { withPlaceOfState } from '../state/place';
import { uuid } from '../state/uuid';
import { refuseImpossibleAmounts } from './refuse-impossible';

/** Gives the state after a change, or the very same state when there is none. Throwing refuses the change. */
export type Mutator = (state: AppState) => AppState;

export type Change = {
  readonly mutator: Mutator;
  /**
   * Whether what it changes is queued for the account. By default that follows from the keys; only the sync tells it,
   * since what comes from the account needn't go back.
   */
  readonly syncChange?: boolean | undefined;
};

export type Applied = { readonly state: AppState; readonly operations: readonly SyncOperation[] };

/** Applies a change, with everything that follows from one. */
export function applyJob(before: AppState, { mutator, syncChange }: Change): Applied {
  const changed = mutator(before);
  if (changed === before) return { state: before, operations: [] };
  refuseImpossibleAmounts(before, changed);
  const now = new Date().toISOString();
  const local = withWorkoutsOfZone(before, withPlaceOfState(withOwnDevices(before, changed), now));
  const planned = withPlannedTargets(before, local, now);
  const state = withPreferenceVersion(before, withStoredEquipment(planned, now));
  // Whoever changes the bookkeeping itself leaves the rest to the next sync.
  const isQueued =
    syncChange ?? (before.cloudRecords === changed.cloudRecords && isForAccount(before, state));
  return isQueued ? deriveOperations(before, state, uuid, now) : { state, operations: [] };
}

const isForAccount = (before: AppState, state: AppState): boolean =>
  before.cloudOwnerId !== state.cloudOwnerId || ACCOUNT_KEYS.some((key) => before[key] !== state[key]);

/** Another account starts without the watch and the running rest timer of the one before. */
const withOwnDevices = (before: AppState, state: AppState): AppState =>
  state.cloudOwnerId === before.cloudOwnerId
    ? state
    : { ...state, watchCompanionEnabled: false, liveRestTimer: false };

/** Marks of taken equipment end by themselves. An equipment that stays equal stays the same value. */
export function withStoredEquipment(state: AppState, now: string): AppState {
  const { equipment, timezone } = state;
  const stored = normalizeEquipment(equipment, activeWorkout(state)?.id ?? null, now, timezone);
  return isEqual(stored, equipment) ? state : { ...state, equipment: stored };
}

/** Plans tell by this number which settings they were made for. */
function withPreferenceVersion(before: AppState, state: AppState): AppState {
  const { profile } = state;
  const isRaised = profile.preferenceVersion !== before.profile.preferenceVersion;
  if (profile === before.profile || isRaised || isEqual(planned(profile), planned(before.profile))) {
    return state;
  }
  const next: TrainingProfile = { ...profile, preferenceVersion: before.profile.preferenceVersion + 1 };
  return { ...state, profile: next };
}

/** No plan that is made turns on the day with which weeks begin. */
const planned = ({ weekStarts: _, ...profile }: TrainingProfile) => profile;

const isEqual = (one: unknown, other: unknown): boolean => JSON.stringify(one) === JSON.stringify(other);
