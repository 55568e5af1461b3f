/*
 * Answers what a food can be used as, from its energy and its `meta`. A food without `meta` is no
 * dish and has no role, yet it suits every slot.
 */
import type { MealSlot } from '@velmo/contracts';
import type { FoodRecord } from './food';

/** Of 100 g. */
export const kcalOf = ({ nutrientsPer100g }: FoodRecord): number => nutrientsPer100g.energyKcal ?? 0;

/** The share of a food's energy that is protein. */
export const proteinShare = ({ nutrientsPer100g: { proteinG, energyKcal } }: FoodRecord): number =>
  ((proteinG ?? 0) * 4) / Math.max(1, energyKcal ?? 0);

export const isDish = ({ meta }: FoodRecord): boolean => meta?.kind === 'dish';
export const isOfGroup = ({ meta }: FoodRecord, ...groups: readonly string[]): boolean =>
  groups.includes(meta?.group ?? '');

/** The meals whose food also suits a slot. */
export const acceptedSlots = (slot: MealSlot): readonly MealSlot[] => ACCEPTED_SLOTS[slot] ?? [slot];
/**
 * This works one way: dinner takes lunch foods, but lunch takes no dinner foods. A slot without an
 * entry accepts only itself.
 */
const ACCEPTED_SLOTS: Partial<Record<MealSlot, readonly MealSlot[]>> = {
  suhoor: ['suhoor', 'breakfast'],
  iftar: ['iftar', 'lunch', 'dinner'],
  dinner: ['dinner', 'lunch'],
};

export const suitsSlot = ({ meta }: FoodRecord, slot: MealSlot): boolean =>
  !meta || meta.slots.length === 0 || meta.slots.some((each) => acceptedSlots(slot).includes(each));

/**
 * One matching role is enough; asking for none gives false.
 */
export const hasRole = ({ meta }: FoodRecord, ...roles: readonly string[]): boolean =>
  roles.some((role) => meta?.roles.includes(role));
