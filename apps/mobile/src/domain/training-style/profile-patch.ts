import type { TrainingProfile } from '@velmo/contracts';

/** Changes of a profile. A field that is there without a value is removed. */
export type ProfilePatch = {
  readonly [Key in keyof TrainingProfile]?: TrainingProfile[Key] | undefined;
};

export function patchedProfile(profile: TrainingProfile, patch: ProfilePatch): TrainingProfile {
  const fields = Object.entries({ ...profile, ...patch }).filter(([, value]) => value !== undefined);
  return Object.fromEntries(fields) as TrainingProfile;
}
