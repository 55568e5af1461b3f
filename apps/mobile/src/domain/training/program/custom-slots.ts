import { cutText, type MuscleId, type TrainingProfile } from '@velmo/contracts';
import type { SplitSlot } from '@velmo/training-engine';

/** A day for each of the week. */
export const MAX_CUSTOM_SLOTS = 7;
export const SLOT_NAME_LENGTH = 40;

/**
 * Adds a day to the user's own split, or changes the one of `editedId`. Null when it has no name or no muscle, when
 * another day has the name, or when there are enough days.
 */
export function saveCustomSlot(
  profile: TrainingProfile,
  name: string,
  muscles: readonly MuscleId[],
  editedId?: string,
): TrainingProfile | null {
  const slot = { id: cutText(name.trim(), SLOT_NAME_LENGTH).trim(), muscles: [...new Set(muscles)] };
  if (!slot.id || slot.muscles.length === 0) return null;
  const slots = slotsOf(profile);
  if (slots.some(({ id }) => id === slot.id && id !== editedId)) return null;
  if (slots.some(({ id }) => id === editedId)) {
    return withSlots(
      profile,
      slots.map((other) => (other.id === editedId ? slot : other)),
    );
  }
  return slots.length < MAX_CUSTOM_SLOTS ? withSlots(profile, [...slots, slot]) : null;
}

export const removeCustomSlot = (profile: TrainingProfile, slotId: string): TrainingProfile =>
  withSlots(
    profile,
    slotsOf(profile).filter(({ id }) => id !== slotId),
  );

/** Lets a day change places with the one that many places later; with a negative step, earlier. */
export function moveCustomSlot(profile: TrainingProfile, slotId: string, step: number): TrainingProfile {
  const slots = [...slotsOf(profile)];
  const from = slots.findIndex(({ id }) => id === slotId);
  const [moved, other] = [slots[from], slots[from + step]];
  if (!moved || !other || step === 0) return profile;
  slots[from] = other;
  slots[from + step] = moved;
  return withSlots(profile, slots);
}

const slotsOf = ({ customSlots = [] }: TrainingProfile): readonly SplitSlot[] => customSlots;

const withSlots = (profile: TrainingProfile, slots: readonly SplitSlot[]): TrainingProfile => ({
  ...profile,
  customSlots: slots.map(({ id, muscles }) => ({ id, muscles: [...muscles] })),
});
