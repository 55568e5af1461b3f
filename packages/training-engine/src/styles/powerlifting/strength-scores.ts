import { clamp, round2 } from '../../basics/numbers';

/** Whose formula is used; anything but "female" takes the men's. */
export type ScoreSex = 'male' | 'female';

/** A total's points by the formulas that make lifters of different bodyweights comparable. */
export type PowerliftingScores = {
  readonly totalKg: number;
  readonly dots: number;
  readonly ipfGl: number;
  readonly wilks: number;
  readonly wilks2020: number;
};

/** Points are `points` × total ÷ a polynomial of the bodyweight, its coefficients from the constant up. */
type Formula = {
  readonly points: number;
  readonly lightestKg: number;
  readonly heaviestKg: number;
  readonly coefficients: readonly number[];
};

const DOTS: Readonly<Record<ScoreSex, Formula>> = {
  male: {
    points: 500,
    lightestKg: 40,
    heaviestKg: 210,
    coefficients: [-307.75076, 24.0900756, -0.1918759221, 0.0007391293, -0.000001093],
  },
  female: {
    points: 500,
    lightestKg: 40,
    heaviestKg: 150,
    coefficients: [-57.96288, 13.6175032, -0.1126655495, 0.0005158568, -0.0000010706],
  },
};

const WILKS: Readonly<Record<ScoreSex, Formula>> = {
  male: {
    points: 500,
    lightestKg: 40,
    heaviestKg: 201.9,
    coefficients: [-216.0475144, 16.2606339, -0.002388645, -0.00113732, 0.00000701863, -0.00000001291],
  },
  female: {
    points: 500,
    lightestKg: 26.51,
    heaviestKg: 154.53,
    coefficients: [
      594.31747775582, -27.23842536447, 0.82112226871, -0.00930733913, 0.00004731582, -0.00000009054,
    ],
  },
};

const WILKS_2020: Readonly<Record<ScoreSex, Formula>> = {
  male: {
    points: 600,
    lightestKg: 40,
    heaviestKg: 200.95,
    coefficients: [
      47.4617885411949, 8.47206137941125, 0.073694103462609, -0.00139583381094385, 0.00000707665973070743,
      -0.0000000120804336482315,
    ],
  },
  female: {
    points: 600,
    lightestKg: 40,
    heaviestKg: 150.95,
    coefficients: [
      -125.425539779509, 13.7121941940668, -0.0330725063103405, -0.0010504000506583, 0.00000938773881462799,
      -0.000000023334613884954,
    ],
  },
};

/** A, B and C of 100 × total ÷ (A − B·e^(−C·bodyweight)), for lifting without equipment. */
const IPF_GL: Readonly<Record<ScoreSex, Readonly<Record<'SBD' | 'B', readonly [number, number, number]>>>> = {
  male: { SBD: [1199.72839, 1025.18162, 0.00921], B: [320.98041, 281.40258, 0.01008] },
  female: { SBD: [610.32796, 1045.59282, 0.03048], B: [142.40398, 442.52671, 0.04724] },
};
const IPF_GL_LIGHTEST_KG = 40;

/** Every score of a total, to two decimals. */
export function powerliftingScores(
  totalKg: number,
  bodyweightKg: number,
  sex: ScoreSex,
  benchOnly = false,
): PowerliftingScores {
  return {
    totalKg,
    dots: round2(dotsScore(totalKg, bodyweightKg, sex)),
    ipfGl: round2(ipfGlScore(totalKg, bodyweightKg, sex, benchOnly ? 'B' : 'SBD')),
    wilks: round2(wilksScore(totalKg, bodyweightKg, sex)),
    wilks2020: round2(wilks2020Score(totalKg, bodyweightKg, sex)),
  };
}

export const dotsScore = (totalKg: number, bodyweightKg: number, sex: ScoreSex): number =>
  scoreBy(DOTS[categoryOf(sex)], totalKg, bodyweightKg);

/** The Wilks score by its coefficients from before 2020. */
export const wilksScore = (totalKg: number, bodyweightKg: number, sex: ScoreSex): number =>
  scoreBy(WILKS[categoryOf(sex)], totalKg, bodyweightKg);

export const wilks2020Score = (totalKg: number, bodyweightKg: number, sex: ScoreSex): number =>
  scoreBy(WILKS_2020[categoryOf(sex)], totalKg, bodyweightKg);

/** IPF GL points of a three-lift total ("SBD") or of the bench press alone ("B"). */
export function ipfGlScore(
  totalKg: number,
  bodyweightKg: number,
  sex: ScoreSex,
  event: 'SBD' | 'B' = 'SBD',
): number {
  if (!(totalKg > 0 && bodyweightKg >= IPF_GL_LIGHTEST_KG)) return 0;
  const [a, b, c] = IPF_GL[categoryOf(sex)][event === 'B' ? 'B' : 'SBD'];
  return Math.max(0, (totalKg * 100) / (a - b * Math.exp(-c * bodyweightKg)));
}

function scoreBy(
  { points, lightestKg, heaviestKg, coefficients }: Formula,
  totalKg: number,
  bodyweightKg: number,
): number {
  if (!(totalKg > 0 && bodyweightKg > 0)) return 0;
  const kg = clamp(bodyweightKg, lightestKg, heaviestKg);
  return (totalKg * points) / coefficients.reduceRight((sum, coefficient) => sum * kg + coefficient, 0);
}

const categoryOf = (sex: ScoreSex): ScoreSex => (sex === 'female' ? 'female' : 'male');
