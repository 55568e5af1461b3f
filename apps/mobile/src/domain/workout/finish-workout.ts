import { localDay as localDayOf } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { endSession, type Performed } from '../basics/log/session-clock';
import { setsOfWorkout } from '../basics/log/workout-in-log';
import { finishEquipmentSession } from '../person/places/equipment-status';
import { scoreOf } from '../training/crossfit/wod-results';
import { changeSession } from './change-session';
import { withClockPutRight } from './clock-put-right';
import { withScoredRounds } from './live/scored-wod';
import { withWeightsOfWorkout } from './loads/missing-weight';
import { performedIn } from './performed';

/** Closes a workout, and frees the equipment that was taken in it. What was wished for it is over. */
export function withFinishedWorkout(before: AppState, sessionId: string, nowMs: number): AppState {
  const state = withScoreCounted(withClockPutRight(before, sessionId, nowMs), sessionId);
  return {
    ...withoutUsedWishes(state, sessionId),
    equipment: finishEquipmentSession(withWeightsOfWorkout(state, sessionId), sessionId),
    sessions: changeSession(state.sessions, sessionId, (session) =>
      endSession(session, performedInWorkout(state, session), nowMs),
    ),
  };
}

/** A score that was told to the coach says what was done as well as one from its own sheet. */
function withScoreCounted(state: AppState, sessionId: string): AppState {
  const session = state.sessions.find(({ id }) => id === sessionId);
  const score = session && scoreOf(session.plan.id, state.profile);
  if (!score) return state;
  const isCounted = setsOfWorkout(state.sets, sessionId).some((set) => set.recordedAtUtc === score.atUtc);
  return isCounted ? state : withScoredRounds(state, score, undefined);
}

/** When each part of a workout was done. Of one for time or rounds many write down the result alone. */
export function performedInWorkout(state: AppState, { id, plan }: WorkoutSession): Performed[] {
  const performed = performedIn(state.sets, id);
  const score = scoreOf(plan.id, state.profile);
  if (!score) return performed;
  const endedMs = Date.parse(score.atUtc);
  return [...performed, { beganMs: endedMs - (score.timeSeconds ?? 0) * 1000, endedMs }];
}

/** What hurts does so for the whole day, also in another workout; and the gym is no emptier then. */
function withoutUsedWishes(state: AppState, sessionId: string): AppState {
  const { nextSessionOverride: used, ...others } = state;
  const session = state.sessions.find(({ id }) => id === sessionId);
  if (!used || !session || used.localDay !== localDayOf(session.startedAt, state.timezone)) return state;
  const { localDay, crowdedGym, painPatterns, painRegions } = used;
  if (!painRegions && !crowdedGym) return others;
  const lasting = {
    localDay,
    ...(crowdedGym && { crowdedGym }),
    ...(painPatterns && { painPatterns }),
    ...(painRegions && { painRegions }),
  };
  return { ...others, nextSessionOverride: lasting };
}
