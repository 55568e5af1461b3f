import { isMinor } from '../../domain/person/body/age';
import type { AppState } from '../../state/app-state';
import { useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { type CloudConsent, useCloudConsent } from '../../store/use-cloud-consent';

export type ReviewAccess = {
  /** Whether an AI can look at the user's movement. */
  readonly status: 'ready' | 'checking' | 'signed_out' | 'minor' | 'unavailable';
  readonly consent: CloudConsent;
  /** The server knows that the user agrees. */
  readonly hasConsent: boolean;
};

/** Whoever may be under age is asked for no consent, and one of before doesn't count. */
export function useReviewAccess(): ReviewAccess {
  const ownerId = useAccountId();
  const isUnderAge = useAppState(isMinorNow);
  const consent = useCloudConsent('food_photo', ownerId);
  const { controller, loaded, provider, snapshot } = consent;
  const offered = !loaded ? 'checking' : provider ? 'ready' : 'unavailable';
  const status = isUnderAge ? 'minor' : ownerId ? offered : 'signed_out';
  const hasConsent = status === 'ready' && controller !== null && snapshot.granted && !snapshot.pending;
  return { status, consent, hasConsent };
}

const isMinorNow = (state: AppState): boolean => isMinor(state, new Date().toISOString());
