import type { LocalizedText, MealSlot } from '@velmo/contracts';
import type { IconName } from '../icon/mirrored-icon';

export type SlotLook = LocalizedText & { readonly icon: IconName };

export type SlotSection = SlotLook & { readonly id: MealSlot; readonly color: string };

/** What names the slot of a single meal. */
export const SLOT_LABELS: Readonly<Record<MealSlot, SlotLook>> = Object.freeze({
  breakfast: { ar: 'فطار', en: 'Breakfast', icon: 'sunny' },
  lunch: { ar: 'غدا', en: 'Lunch', icon: 'partly-sunny' },
  dinner: { ar: 'عشا', en: 'Dinner', icon: 'moon' },
  snack: { ar: 'سناك', en: 'Snack', icon: 'cafe' },
  iftar: { ar: 'فطار رمضان', en: 'Iftar', icon: 'restaurant' },
  suhoor: { ar: 'سحور', en: 'Suhoor', icon: 'star' },
});

/** The slots of a day, in the order in which they are shown. */
export const MEAL_SLOTS: readonly SlotSection[] = Object.freeze([
  { id: 'suhoor', ...SLOT_LABELS.suhoor, color: '#8C9BFF' },
  { id: 'breakfast', ...SLOT_LABELS.breakfast, color: '#FFC233' },
  { id: 'lunch', ...SLOT_LABELS.lunch, color: '#FF8A4C' },
  { id: 'iftar', ...SLOT_LABELS.iftar, color: '#FF8A4C' },
  { id: 'snack', ...SLOT_LABELS.snack, en: 'Snacks', color: '#34D399' },
  { id: 'dinner', ...SLOT_LABELS.dinner, color: '#8C9BFF' },
]);

/** The four that everybody has. */
export const USUAL_SLOTS: readonly MealSlot[] = Object.freeze(['breakfast', 'lunch', 'dinner', 'snack']);

/** The usual slots, after the one that holds where that is another. */
export const slotsWith = (slot: MealSlot | undefined): readonly MealSlot[] =>
  slot === undefined ? USUAL_SLOTS : [...new Set([slot, ...USUAL_SLOTS])];

export const isMealSlot = (id: unknown): id is MealSlot =>
  typeof id === 'string' && Object.hasOwn(SLOT_LABELS, id);
