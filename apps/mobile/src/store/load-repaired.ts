import { applyLocaleSettings } from '@velmo/localisation';
import { derivingConsistency, groupedByExercise, performedSets } from '@velmo/training-engine';
import { deviceRegionSignals } from '../device/region';
import { pause } from '../domain/basics/in-slices';
import { isQueued, keptForUpdate, withLostChanges, withLostParts } from '../domain/cloud/ask-again';
import { deriveOperations, withWorkoutsOfZone } from '../domain/cloud/derive-operations';
import { backfillBirthYear, withOnboardingDefaults } from '../domain/guide/onboarding/person-repairs';
import { withGuideDefaults } from '../domain/guide/tour-progress';
import { currentReadiness } from '../domain/progress/readiness/current-readiness';
import { engagementNumbers } from '../domain/progress/rewards/engagement';
import { regularPlanningKey } from '../domain/training/plans/planning-key';
import { withPowerliftingStarted } from '../domain/training/powerlifting/change-settings';
import { withoutForgottenWorkout } from '../domain/workout/live/forgotten-workout';
import { type AppState, stateKeysWith } from '../state/app-state';
import { withPlaceOfState } from '../state/place';
import { soundState } from '../state/sound-state';
import { uuid } from '../state/uuid';
import { withStoredEquipment } from './apply-job';
import { noteClosedWorkout } from './closed-workout';
import { services } from './services';
import { loadState, outbox, pendingOperations, saveState, unreadParts } from './storage';

/** What else was mended is saved with the next change. */
const SAVED_AT_ONCE = stateKeysWith(({ savedWhenMended }) => savedWhenMended === true);

/**
 * The saved state, or the fresh one where nothing was saved, as this version of the app and this phone need it. After
 * years it is large: `open` gets ahead what Home needs of it, and what takes long is done in steps, between which the screen
 * has its turn.
 */
export async function loadRepaired(
  fresh: AppState,
  open: (first: AppState) => Promise<void>,
): Promise<AppState> {
  const now = new Date().toISOString();
  const saved = await loadState(async (first) => {
    // The first screen offers the day's workout, not one of yesterday that was never closed.
    const state = withoutForgottenWorkout(repair(soundState(first, fresh), now), Date.parse(now));
    await readAhead(state, now);
    await open(state);
    // It is drawn before the rest is read.
    await pause();
  });
  await pause();
  const state = await repaired(saved, fresh, now);
  await readAhead(state, now);
  return state;
}

/** The first screen asks what the log comes to, which is remembered from here on. */
async function readAhead(state: AppState, now: string): Promise<void> {
  await pause();
  await performAhead(state.sets, now);
  regularPlanningKey(state, now);
  await pause();
  for (const _ of firstAnswers(state, now)) await pause();
}

/** How regularly and how far somebody has come, and which muscles are ready. */
function* firstAnswers(state: AppState, now: string): Generator<unknown> {
  const { profile, sets: events, sessions } = state;
  yield* derivingConsistency({ profile, events, sessions, now });
  yield engagementNumbers(state, now);
  yield currentReadiness(state, now);
}

const SETS_A_PART = 2000;

/** Reads the log in parts: each goes on from the one before. */
async function performAhead(sets: AppState['sets'], now: string): Promise<void> {
  for (let count = SETS_A_PART; count < sets.length; count += SETS_A_PART) {
    groupedByExercise(performedSets(sets.slice(0, count), now));
    await pause();
  }
  groupedByExercise(performedSets(sets, now));
  await pause();
}

async function repaired(saved: AppState | null, fresh: AppState, now: string): Promise<AppState> {
  const sound = saved ? soundState(saved, fresh) : fresh;
  const lost = saved ? [...unreadParts(), ...keptForUpdate(sound, saved)] : [];
  const queued = lost.length > 0 ? await pendingOperations() : [];
  const before = withLostParts(sound, lost, queued);
  const mended = await withChangesQueued(repair(before, now));
  const next = withoutForgottenWorkout(mended, Date.parse(now));
  if (
    saved &&
    next === mended &&
    next.cloudRecords === before.cloudRecords &&
    SAVED_AT_ONCE.every((key) => next[key] === saved[key])
  )
    return next;
  const { state, operations } = deriveOperations(before, next, uuid, now);
  try {
    await saveState(state, operations);
  } catch (error) {
    if (!saved) throw error;
    // A full phone still shows what is on it. A forgotten workout stays open until a start that can save its end.
    services.reportError(error, 'save_mended');
    return mended;
  }
  if (next !== mended) noteClosedWorkout(mended, next);
  return state;
}

async function withChangesQueued(state: AppState): Promise<AppState> {
  const { cloudOwnerId, cloudRecords } = state;
  if (!cloudOwnerId || !cloudRecords?.some(isQueued)) return state;
  return withLostChanges(state, await outbox.pending(cloudOwnerId));
}

function repair(saved: AppState, now: string): AppState {
  const placed = withPlaceOfState(applyLocaleSettings(saved, deviceRegionSignals()), now);
  const local = withWorkoutsOfZone(saved, placed);
  const aged = backfillBirthYear(withStoredEquipment(local, now));
  return withOnboardingDefaults(withGuideDefaults(withPowerliftingStarted(aged, now)));
}
