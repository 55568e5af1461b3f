import type { FitnessBand, FitnessTestInput } from '../../../state/records/fitness-assessment';

/** From the first on a result is usual, from the second on it is high. */
type Bounds = readonly [usual: number, high: number];
type Row = { readonly toAge: number; readonly male: Bounds; readonly female: Bounds };
type Sex = FitnessTestInput['sex'];

/** Who doesn't tell their age is compared with the thirties. */
export const USUAL_AGE = 35;
/** From here on balance and legs have norms of their own. */
export const OLDER_AGE = 60;

const PUSHUPS: readonly Row[] = [
  { toAge: 29, male: [17, 29], female: [7, 15] },
  { toAge: 39, male: [13, 22], female: [5, 12] },
  { toAge: 49, male: [10, 17], female: [3, 10] },
  { toAge: 59, male: [7, 13], female: [2, 7] },
  { toAge: Number.POSITIVE_INFINITY, male: [5, 11], female: [1, 5] },
];

const STANDS_WHEN_OLDER: readonly Row[] = [
  { toAge: 64, male: [14, 20], female: [12, 18] },
  { toAge: 69, male: [12, 19], female: [11, 17] },
  { toAge: 74, male: [12, 18], female: [10, 16] },
  { toAge: 79, male: [11, 18], female: [10, 16] },
  { toAge: 84, male: [10, 16], female: [9, 15] },
  { toAge: 89, male: [8, 15], female: [8, 14] },
  { toAge: Number.POSITIVE_INFINITY, male: [7, 13], female: [4, 12] },
];

export const pushupBounds = (age: number, sex: Sex): Bounds => boundsIn(PUSHUPS, age, sex);

export function standBounds(age: number, sex: Sex): Bounds {
  if (age >= OLDER_AGE) return boundsIn(STANDS_WHEN_OLDER, age, sex);
  return age <= 39 ? [15, 22] : [14, 20];
}

/** In seconds. */
export const plankBounds = (age: number): Bounds => (age >= OLDER_AGE ? [20, 60] : [30, 90]);

export function bandOf(value: number, [usual, high]: Bounds): FitnessBand {
  if (value >= high) return 'high';
  return value >= usual ? 'average' : 'low';
}

/** Who doesn't tell their sex is compared with the middle of both. */
function boundsIn(rows: readonly Row[], age: number, sex: Sex): Bounds {
  const row = rows.find(({ toAge }) => age <= toAge) ?? rows[rows.length - 1];
  if (!row) throw new Error('A table of norms is empty');
  if (sex !== 'unspecified') return row[sex];
  return [(row.male[0] + row.female[0]) / 2, (row.male[1] + row.female[1]) / 2];
}
