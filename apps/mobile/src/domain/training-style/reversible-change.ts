import { canonicalJson, type TrainingProfile } from '@velmo/contracts';
import { type ProfilePatch, patchedProfile } from './profile-patch';

/** What takes a change of the profile back. It lasts as long as the screen that made the change is open. */
export type ProfileUndo = {
  /** What each changed field held before. */
  readonly before: ProfilePatch;
  /** What it was changed to. */
  readonly written: ProfilePatch;
};

type Field = keyof ProfilePatch;

/** Changes training modes and the like in a way that can be taken back. */
export function applyHybrid(
  profile: TrainingProfile,
  patch: ProfilePatch,
): { readonly profile: TrainingProfile; readonly undo: ProfileUndo } {
  const before = Object.fromEntries(Object.keys(patch).map((field) => [field, profile[field as Field]]));
  return { profile: withChange(profile, patch), undo: { before, written: patch } };
}

/**
 * Puts back what a change replaced. Calisthenics settings that have changed since stay: a level check that was done
 * meanwhile would be lost.
 */
export function undoHybrid(profile: TrainingProfile, { before, written }: ProfileUndo): TrainingProfile {
  const isTouched = 'calisthenics' in written && !isSame(profile.calisthenics, written.calisthenics);
  const { calisthenics: _kept, ...others } = before;
  return withChange(profile, isTouched ? others : before);
}

const withChange = (profile: TrainingProfile, patch: ProfilePatch): TrainingProfile =>
  patchedProfile(profile, { ...patch, preferenceVersion: profile.preferenceVersion + 1 });

const isSame = (one: unknown, other: unknown): boolean =>
  one === other || (one !== undefined && other !== undefined && canonicalJson(one) === canonicalJson(other));
