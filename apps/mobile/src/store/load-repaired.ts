import { applyLocaleSettings } from '@velmo/localisation';
import { performedSets } from '@velmo/training-engine';
import { deviceRegionSignals } from '../device/region';
import { pause } from '../domain/basics/in-slices';
import { isQueued, keptForUpdate, withLostChanges, withLostParts } from '../domain/cloud/ask-again';
import { deriveOperations, withWorkoutsOfZone } from '../domain/cloud/derive-operations';
import { backfillBirthYear, withOnboardingDefaults } from '../domain/guide/onboarding/person-repairs';
import { withGuideDefaults } from '../domain/guide/tour-progress';
import { readLogAhead } from '../domain/training/plans/log-fingerprint';
import { regularPlanningKey } from '../domain/training/plans/planning-key';
import { withoutForgottenWorkout } from '../domain/workout/live/forgotten-workout';
import { type AppState, stateKeysWith } from '../state/app-state';
import { soundState } from '../state/sound-state';
import { uuid } from '../state/uuid';
import { withStoredEquipment, withTimezoneOfState } from './apply-job';
import { loadState, outbox, pendingOperations, saveState, unreadParts } from './storage';

/** What else was mended is saved with the next change. */
const SAVED_AT_ONCE = stateKeysWith(({ savedWhenMended }) => savedWhenMended === true);

/**
 * The saved state, or the fresh one where nothing was saved, as this version of the app and this phone need it. After
 * years it is large: what takes long is done in steps, between which the screen has its turn.
 */
export async function loadRepaired(fresh: AppState): Promise<AppState> {
  const state = await savedAndRepaired(fresh);
  await pause();
  // The first screen asks what the log comes to, which is remembered from here on.
  const now = new Date().toISOString();
  await performAhead(state.sets, now);
  await readLogAhead(state.sets);
  regularPlanningKey(state, now);
  await pause();
  return state;
}

const SETS_A_PART = 2000;

/** Reads the log in parts: each goes on from the one before. */
async function performAhead(sets: AppState['sets'], now: string): Promise<void> {
  for (let count = SETS_A_PART; count < sets.length; count += SETS_A_PART) {
    performedSets(sets.slice(0, count), now);
    await pause();
  }
  performedSets(sets, now);
  await pause();
}

async function savedAndRepaired(fresh: AppState): Promise<AppState> {
  const saved = await loadState();
  await pause();
  const sound = saved ? soundState(saved, fresh) : fresh;
  const lost = saved ? [...unreadParts(), ...keptForUpdate(sound, saved)] : [];
  const queued = lost.length > 0 ? await pendingOperations() : [];
  const before = withLostParts(sound, lost, queued);
  const now = new Date().toISOString();
  const mended = await withChangesQueued(repair(before, now));
  // The first screen offers the day's workout, not one of yesterday that was never closed.
  const repaired = withoutForgottenWorkout(mended, Date.parse(now));
  if (
    saved &&
    repaired === mended &&
    repaired.cloudRecords === before.cloudRecords &&
    SAVED_AT_ONCE.every((key) => repaired[key] === saved[key])
  )
    return repaired;
  const { state, operations } = deriveOperations(before, repaired, uuid, now);
  await saveState(state, operations);
  return state;
}

async function withChangesQueued(state: AppState): Promise<AppState> {
  const { cloudOwnerId, cloudRecords } = state;
  if (!cloudOwnerId || !cloudRecords?.some(isQueued)) return state;
  return withLostChanges(state, await outbox.pending(cloudOwnerId));
}

function repair(saved: AppState, now: string): AppState {
  const placed = withTimezoneOfState(applyLocaleSettings(saved, deviceRegionSignals()));
  const local = withWorkoutsOfZone(saved, placed);
  const aged = backfillBirthYear(withStoredEquipment(local, now));
  return withOnboardingDefaults(withGuideDefaults(aged));
}
