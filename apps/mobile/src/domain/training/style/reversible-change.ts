import { canonicalJson, type TrainingProfile } from '@velmo/contracts';
import { type ProfilePatch, patchedProfile } from '../profile-patch';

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
  return { profile: patchedProfile(profile, patch), undo: { before, written: patch } };
}

/**
 * Puts back what a change replaced. What has been made meanwhile stays: settings of a style, since a level check or a
 * result would be lost, and whatever else came into a list.
 */
export function undoHybrid(profile: TrainingProfile, { before, written }: ProfileUndo): TrainingProfile {
  const restored = (field: Field): unknown => {
    if (isSame(profile[field], written[field])) return before[field];
    if (isOfStyle(field) && field in written) return profile[field];
    return isList(field) ? listBefore(profile[field], before[field], written[field]) : before[field];
  };
  return patchedProfile(
    profile,
    Object.fromEntries(Object.keys(before).map((field) => [field, restored(field as Field)])),
  );
}

const isOfStyle = (field: Field): boolean => field === 'calisthenics' || field === 'crossfit';

const LISTS = ['programAdjustments', 'customSlots', 'lockedExerciseIds', 'excludedExerciseIds'] as const;
type Item = string | { readonly id: string };

const isList = (field: Field): field is (typeof LISTS)[number] => LISTS.some((list) => list === field);

/** A list as it is now, without what the change added, and with what it took out in its old place. */
function listBefore(
  now: readonly Item[] = [],
  before: readonly Item[] = [],
  written: readonly Item[] = [],
): Item[] {
  const has = (list: readonly Item[], item: Item) => list.some((other) => idOf(other) === idOf(item));
  const list = now.filter((item) => has(before, item) || !has(written, item));
  for (const [place, item] of before.entries()) {
    if (!has(written, item) && !has(list, item)) list.splice(place, 0, item);
  }
  return list;
}

const idOf = (item: Item): string => (typeof item === 'string' ? item : item.id);

const isSame = (one: unknown, other: unknown): boolean =>
  one === other || (one !== undefined && other !== undefined && canonicalJson(one) === canonicalJson(other));
