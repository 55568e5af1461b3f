import { cutText, type SocialProfile, usernameSchema } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';

const LONGEST_DISPLAY_NAME = 40;

/** Whether the user has chosen a username that their account could hold. Setup comes first, up to its last page. */
export const isReservationDue = ({
  onboardingDone,
  onboardingStep,
  identity,
}: Pick<AppState, 'onboardingDone' | 'onboardingStep' | 'identity'>): boolean =>
  onboardingDone && !onboardingStep && !!identity?.usernameDraft && identity.usernameStatus !== 'reserved';

/** The name that an account holds already, by what the server says of its friends and profile. */
export function heldUsername(community: unknown): string | undefined {
  const { profile } = (community ?? {}) as { readonly profile?: { readonly username?: unknown } };
  const read = usernameSchema.safeParse(profile?.username);
  return read.success ? read.data : undefined;
}

/** The profile with which a name is reserved. It shares nothing. */
export const profileToReserve = (
  username: string,
  { identity, timezone }: Pick<AppState, 'identity' | 'timezone'>,
): SocialProfile => ({
  username,
  displayName: cutText((identity?.firstName || username).trim(), LONGEST_DISPLAY_NAME),
  timezone,
  availability: [],
  shareAvailability: false,
  shareWorkouts: false,
  shareStarts: false,
  receiveStarts: false,
});

export const withReservedUsername = (state: AppState, usernameDraft: string): AppState => ({
  ...state,
  identity: { ...state.identity, usernameDraft, usernameStatus: 'reserved' },
});

/** The user doesn't want it now. They can still reserve the name with their profile for friends. */
export const withoutReservation = (state: AppState, now: string): AppState => ({
  ...state,
  identity: { ...state.identity, reservePromptAfterUtc: now },
});
