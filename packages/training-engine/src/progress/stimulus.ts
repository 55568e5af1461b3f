import type { LocalizedText } from '@velmo/contracts';

/** How much a muscle's weekly sets make it grow. */
export type StimulusLevel = 'none' | 'low' | 'moderate' | 'high' | 'veryHigh';

export const STIMULUS_TEXT: Readonly<Record<StimulusLevel, LocalizedText>> = Object.freeze({
  none: { ar: 'مفيش تمرين ليها الفترة دي', en: 'Not trained lately' },
  low: { ar: 'حافز نمو قليل (تقدير)', en: 'Low growth stimulus (estimate)' },
  moderate: { ar: 'حافز نمو متوسط (تقدير)', en: 'Moderate growth stimulus (estimate)' },
  high: { ar: 'حافز نمو عالي (تقدير)', en: 'High growth stimulus (estimate)' },
  veryHigh: { ar: 'حجم عالي جداً، الزيادة بعد كده فايدتها أقل', en: 'Very high volume; more adds less' },
});

export function stimulusLevel(weeklySets: number): StimulusLevel {
  if (weeklySets < 0.5) return 'none';
  if (weeklySets < 5) return 'low';
  if (weeklySets < 10) return 'moderate';
  return weeklySets <= 20 ? 'high' : 'veryHigh';
}
