/*
 * Holds soreness as a scale from 0 to 3, with an Arabic and an English word required for each
 * level.
 */
import type { LocalizedText } from '@velmo/contracts';

export const SORENESS_LEVELS = [0, 1, 2, 3] as const;

export type SorenessLevel = (typeof SORENESS_LEVELS)[number];

export const SORENESS_WORDS: Readonly<Record<SorenessLevel, LocalizedText>> = {
  0: { ar: 'مفيش', en: 'None' },
  1: { ar: 'خفيف', en: 'Mild' },
  2: { ar: 'متوسط', en: 'Moderate' },
  3: { ar: 'شديد', en: 'Severe' },
};

export const SEVERE: SorenessLevel = 3;
