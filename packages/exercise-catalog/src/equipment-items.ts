import type { EquipmentItem } from './exercise';

/** Id, Arabic name and English name. */
export type EquipmentRow = readonly [id: string, ar: string, en: string];

/** Equipment items that aren't offered first; the whole vocabulary marks those that are. */
export const equipmentItems = (rows: readonly EquipmentRow[]): readonly EquipmentItem[] =>
  Object.freeze(rows.map(([id, ar, en]) => ({ id, name: { ar, en }, common: false })));
