import type { TrainingProfile } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { plannedAnew } from '../basics/planned-anew';

/** Changes of a profile. A field that is there without a value is removed. */
export type ProfilePatch = {
  readonly [Key in keyof TrainingProfile]?: TrainingProfile[Key] | undefined;
};

export function patchedProfile(profile: TrainingProfile, patch: ProfilePatch): TrainingProfile {
  const fields = Object.entries({ ...profile, ...patch }).filter(([, value]) => value !== undefined);
  return Object.fromEntries(fields) as TrainingProfile;
}

/** The state with another profile. The next workout is planned anew. */
export const withProfile = (state: AppState, profile: TrainingProfile): AppState => ({
  ...plannedAnew(state),
  profile,
});

export const withProfilePatch = (state: AppState, patch: ProfilePatch): AppState =>
  withProfile(state, patchedProfile(state.profile, patch));
