import type { LocalizedText } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';

type CountKey = Parameters<typeof countMessage>[0];

/** A count with its noun: "3 weeks". Where the Arabic noun is another one, it comes last. */
export const countedText = (count: number, noun: CountKey, arabicNoun = noun): LocalizedText => ({
  ar: countMessage(arabicNoun, count, 'ar-EG'),
  en: countMessage(noun, count, 'en'),
});

/** Lifts as sentences count them; Arabic calls them exercises. */
export const countedLifts = (count: number): LocalizedText => countedText(count, 'moves', 'exercises');
