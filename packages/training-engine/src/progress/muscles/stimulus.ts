/*
 * Sorts a muscle's weekly sets into five levels and holds the text for each in both languages.
 */
import type { LocalizedText } from '@velmo/contracts';

/** How much a muscle's weekly sets make it grow. */
export type StimulusLevel = 'none' | 'low' | 'moderate' | 'high' | 'veryHigh';

export const STIMULUS_TEXT: Readonly<Record<StimulusLevel, LocalizedText>> = Object.freeze({
  none: { ar: 'من غير تمرين الفترة دي', en: 'Not trained lately' },
  low: { ar: 'نمو العضلة: قليل (تقدير)', en: 'Muscle growth: low (estimate)' },
  moderate: { ar: 'نمو العضلة: متوسط (تقدير)', en: 'Muscle growth: moderate (estimate)' },
  high: { ar: 'نمو العضلة: عالي (تقدير)', en: 'Muscle growth: high (estimate)' },
  veryHigh: { ar: 'ده كتير أصلاً، والزيادة فايدتها قليلة', en: "That's a lot already: more sets add little" },
});

/**
 * Each level starts at its lower bound: 0.5 is low, 5 moderate and 10 high.
 */
export function stimulusLevel(weeklySets: number): StimulusLevel {
  if (weeklySets < 0.5) return 'none';
  if (weeklySets < 5) return 'low';
  if (weeklySets < 10) return 'moderate';
  // Here the upper bound is included: 20 sets are still high, 20.5 are very high.
  return weeklySets <= 20 ? 'high' : 'veryHigh';
}
