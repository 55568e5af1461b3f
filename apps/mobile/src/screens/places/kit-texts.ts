/*
 * Gives each equipment status its wording and its colour, so that the views that show a status
 * agree on both.
 */
import type { EquipmentStatus, LocalizedText } from '@velmo/contracts';
import { accentInk } from '../../ui/theme/edges';
import type { ThemePalette } from '../../ui/theme/palettes';

/** What each status is called where it is counted. */
export const STATUS_TEXTS: Readonly<Record<EquipmentStatus, LocalizedText>> = {
  present: { ar: 'موجود', en: 'Available' },
  temporarilyBusy: { ar: 'مشغول دلوقتي', en: 'Busy now' },
  absent: { ar: 'مش موجود', en: 'Missing' },
  unknown: { ar: 'مش متأكد', en: 'Not sure' },
};

/**
 * Covers every status without a default, so strict type checks complain here when a status is
 * added.
 */
export function statusColor(status: EquipmentStatus, theme: ThemePalette): string {
  switch (status) {
    case 'present':
      return theme.success;
    case 'temporarilyBusy':
      return accentInk(theme);
    case 'absent':
      return theme.error;
    case 'unknown':
      return theme.muted;
  }
}
