/*
 * Labels each supplement frequency in the display language; the Record type demands one text per
 * frequency.
 */
import { useDisplay } from '../../../display/display-context';
import type { Frequency } from '../../../domain/nutrition/supplements/supplements';

export function useFrequencyNames(): Readonly<Record<Frequency, string>> {
  const { text } = useDisplay();
  return {
    daily: text('كل يوم', 'Daily'),
    weekly: text('أسبوعي', 'Weekly'),
    monthly: text('شهري', 'Monthly'),
  };
}
