import { localDay as localDayOf } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { endSession, type Performed } from '../basics/log/session-clock';
import { finishEquipmentSession } from '../person/places/equipment-status';
import { changeSession } from './change-session';
import { withClockPutRight } from './clock-put-right';
import { withScoredRounds } from './live/scored-wod';
import { performedIn } from './performed';

/** Closes a workout, and frees the equipment that was taken in it. What was wished for it is over. */
export function withFinishedWorkout(before: AppState, sessionId: string, nowMs: number): AppState {
  const state = withScoreCounted(withClockPutRight(before, sessionId, nowMs), sessionId);
  return {
    ...withoutUsedWishes(state, sessionId),
    equipment: finishEquipmentSession(state.equipment, sessionId),
    sessions: changeSession(state.sessions, sessionId, (session) =>
      endSession(session, performedInWorkout(state, session), nowMs),
    ),
  };
}

/** A score that was told to the coach says what was done as well as one from its own sheet. */
function withScoreCounted(state: AppState, sessionId: string): AppState {
  const plan = state.sessions.find(({ id }) => id === sessionId)?.plan;
  const score = state.profile.crossfit?.scores?.find(({ planId }) => planId === plan?.id);
  const isCounted = state.sets.some((set) => set.recordedAtUtc === score?.atUtc);
  return score && !isCounted ? withScoredRounds(state, score, undefined) : state;
}

/** When each part of a workout was done. Of one for time or rounds many write down the result alone. */
export const performedInWorkout = (state: AppState, session: WorkoutSession): Performed[] => [
  ...performedIn(state.sets, session.id),
  ...scoresOf(state, session),
];

const scoresOf = ({ profile }: AppState, { plan }: WorkoutSession): Performed[] =>
  (profile.crossfit?.scores ?? [])
    .filter(({ planId }) => planId === plan.id)
    .map(({ atUtc, timeSeconds = 0 }) => {
      const endedMs = Date.parse(atUtc);
      return { beganMs: endedMs - timeSeconds * 1000, endedMs };
    });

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
