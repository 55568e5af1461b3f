import { canonicalJson, type TrainingProfile } from '@velmo/contracts';

type Keys = readonly (keyof TrainingProfile)[];

/** Takes a change of training settings back; null when one of them has changed since. */
export function undoPreferenceChange(
  profile: TrainingProfile,
  before: TrainingProfile,
  after: TrainingProfile,
  keys: Keys,
): TrainingProfile | null {
  if (canonicalJson(pick(profile, keys)) !== canonicalJson(pick(after, keys))) return null;
  const otherKeys = (Object.keys(profile) as (keyof TrainingProfile)[]).filter((key) => !keys.includes(key));
  return { ...pick(profile, otherKeys), ...pick(before, keys) } as TrainingProfile;
}

/** Some settings of a profile; one that was never made stays absent. */
const pick = (profile: TrainingProfile, keys: Keys): Partial<TrainingProfile> =>
  Object.fromEntries(keys.filter((key) => profile[key] !== undefined).map((key) => [key, profile[key]]));
