import type { TrainingProfile } from '@velmo/contracts';

export type ProfileKey = keyof TrainingProfile;

/** A profile in change, and the settings written so far, in that order. */
export type ProfileEdit = { readonly profile: TrainingProfile; readonly keys: readonly ProfileKey[] };

/** However much one edit changes, the profile is one version on. */
export const startEdit = (profile: TrainingProfile): ProfileEdit => ({
  profile: { ...profile, preferenceVersion: profile.preferenceVersion + 1 },
  keys: [],
});

export const write = ({ profile, keys }: ProfileEdit, values: Partial<TrainingProfile>): ProfileEdit => ({
  profile: { ...profile, ...values },
  keys: withKeys(keys, Object.keys(values) as ProfileKey[]),
});

export const withKeys = (keys: readonly ProfileKey[], written: readonly ProfileKey[]): ProfileKey[] => [
  ...new Set([...keys, ...written]),
];
