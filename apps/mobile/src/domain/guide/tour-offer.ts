import { MS_PER_HOUR } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { MAX_POSTPONES, tourProgressOf } from './tour-progress';

/** The whole tour on a sheet, a short card for who knows the app already, or a card to go on with the tour. */
export type TourOffer = 'full' | 'whatsNew' | 'resume';

export const POSTPONE_HOURS = 12;
const REPLAY_WITHIN_MS = 60_000;

export function tourOffer(
  state: Pick<AppState, 'onboardingDone' | 'tourProgress'>,
  now: string,
): TourOffer | null {
  if (!state.onboardingDone) return null;
  const { status, audience, whatsNewOfferedAtUtc, postponedCount, postponedAtUtc, resumeOffered } =
    tourProgressOf(state);
  switch (status) {
    case 'notStarted':
      if (audience === 'new') return 'full';
      return whatsNewOfferedAtUtc ? null : 'whatsNew';
    case 'postponed': {
      if (postponedCount >= MAX_POSTPONES) return null;
      const restedMs = postponedAtUtc
        ? Date.parse(now) - Date.parse(postponedAtUtc)
        : Number.POSITIVE_INFINITY;
      return restedMs >= POSTPONE_HOURS * MS_PER_HOUR ? 'full' : null;
    }
    case 'inProgress':
      return resumeOffered ? null : 'resume';
    default:
      return null;
  }
}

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
