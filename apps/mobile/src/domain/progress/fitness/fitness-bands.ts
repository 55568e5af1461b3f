/** How an endurance compares with others of the same age and sex. */
export type FitnessBand = 'low' | 'fair' | 'good' | 'excellent';

type BandRow = {
  readonly ageUpTo: number;
  /** The lowest VO2max of each band; below "fair" is "low". */
  readonly from: readonly [fair: number, good: number, excellent: number];
};

const BANDS: Readonly<Record<'male' | 'female', readonly BandRow[]>> = {
  male: [
    { ageUpTo: 29, from: [38, 44, 51] },
    { ageUpTo: 39, from: [36, 42, 48] },
    { ageUpTo: 49, from: [34, 40, 46] },
    { ageUpTo: 59, from: [31, 37, 43] },
    { ageUpTo: 200, from: [28, 33, 39] },
  ],
  female: [
    { ageUpTo: 29, from: [32, 37, 43] },
    { ageUpTo: 39, from: [30, 35, 41] },
    { ageUpTo: 49, from: [28, 33, 38] },
    { ageUpTo: 59, from: [25, 30, 35] },
    { ageUpTo: 200, from: [22, 27, 32] },
  ],
};

export function fitnessBand(vo2max: number, age: number, sex: 'male' | 'female'): FitnessBand {
  const [fair = 0, good = 0, excellent = 0] = BANDS[sex].find(({ ageUpTo }) => age <= ageUpTo)?.from ?? [];
  if (vo2max >= excellent) return 'excellent';
  if (vo2max >= good) return 'good';
  return vo2max >= fair ? 'fair' : 'low';
}
