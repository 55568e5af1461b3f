import type { AppState } from '../../state/app-state';
import { tourProgressOf } from './tour-progress';

/** The whole tour on a sheet, a short card for who knows the app already, or a card to go on with the tour. */
export type TourOffer = 'full' | 'whatsNew' | 'resume';

const REPLAY_WITHIN_MS = 60_000;

/** It is made once. From then on the tour waits among the first steps and in the menu. */
export function tourOffer(
  state: Pick<AppState, 'onboardingDone' | 'tourProgress' | 'sessions'>,
): TourOffer | null {
  if (!state.onboardingDone) return null;
  const { status, audience, setupDoneAtUtc, whatsNewOfferedAtUtc, resumeOffered } = tourProgressOf(state);
  switch (status) {
    case 'notStarted':
      // The last page of the setup has offered it, and who has trained has found their way.
      if (audience === 'new') return setupDoneAtUtc || state.sessions.some(isComplete) ? null : 'full';
      return whatsNewOfferedAtUtc ? null : 'whatsNew';
    case 'inProgress':
      return resumeOffered ? null : 'resume';
    default:
      return null;
  }
}

const isComplete = ({ status }: AppState['sessions'][number]): boolean => status === 'completed';

/** Who has seen a stop since the app started isn't asked whether to go on. */
export const inlineTourOffer = (offer: TourOffer | null, hasEntered: boolean): TourOffer | null =>
  offer === 'resume' && hasEntered ? null : offer;

/** Whether another screen has just started the tour anew; a clock that was set back tells nothing. */
export function shouldAutoReplay(
  startedAtUtc: string | undefined,
  ownStartUtc: string | undefined,
  nowMs: number,
): boolean {
  if (!startedAtUtc || startedAtUtc === ownStartUtc) return false;
  const agoMs = nowMs - Date.parse(startedAtUtc);
  return agoMs >= 0 && agoMs <= REPLAY_WITHIN_MS;
}
