import type { TrainingExperience } from '@velmo/contracts';
import { round1 } from '../../basics/numbers';
import { mostMonthlyGain } from '../../profile/strength-growth';
import type { RobustLine } from './robust-line';

/** From the lowest to the highest, in kg. */
export type KgRange = readonly [number, number];

export type Outlook = {
  readonly in4Weeks: KgRange | null;
  readonly in12Weeks: KgRange | null;
};

const WEEKS_PER_MONTH = 4.33;
const LARGEST_LOSS = 0.1;
const NARROWEST_BAND = 0.025;

/** What the trend leads to if it goes on; no hope goes beyond what the user's experience and age allow. */
export function strengthOutlook(
  { slope, intercept: currentKg, spread }: RobustLine,
  lifter: {
    readonly experience?: TrainingExperience | undefined;
    readonly birthYear?: number | null | undefined;
    readonly now: string;
  },
): { readonly in4Weeks: KgRange; readonly in12Weeks: KgRange } {
  const { experience = 'intermediate', birthYear, now } = lifter;
  const monthlyCap = mostMonthlyGain({ experience, birthYear: birthYear ?? undefined }, now);
  // The share keeps the band open when the points lie exactly on a line: with a spread of 0 at 100
  // kg it is still 2.5 kg either way.
  const bandKg = Math.max(currentKg * NARROWEST_BAND, 1.5 * spread);
  const rangeIn = (weeks: number, damping: number): KgRange => {
    const changeKg = slope * weeks * damping;
    // A slope of 1 kg asks for 4 kg in 4 weeks, but for 8.4 kg in 12.
    const limitedKg =
      changeKg > 0
        ? Math.min(changeKg, currentKg * monthlyCap * (weeks / WEEKS_PER_MONTH))
        : Math.max(changeKg, -currentKg * LARGEST_LOSS);
    const centreKg = currentKg + limitedKg;
    return [round1(Math.max(0, centreKg - bandKg)), round1(centreKg + bandKg)];
  };
  return { in4Weeks: rangeIn(4, 1), in12Weeks: rangeIn(12, 0.7) };
}
