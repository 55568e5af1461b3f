import { type LocalizedText, sum } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import type { AmountMap } from '../foods/nutrients';
import type { MealComponent } from '../meals/meal-component';

/**
 * Milligrams of each indispensable amino acid that a gram of good protein has: the pattern for older children,
 * adolescents and adults of the FAO expert consultation on protein quality, 2013. The order breaks ties.
 */
export const AMINO_REFERENCE_MG_PER_G = Object.freeze({
  his: 16,
  ile: 30,
  leu: 61,
  lys: 48,
  /** Methionine and cysteine. */
  saa: 23,
  /** Phenylalanine and tyrosine. */
  aaa: 41,
  thr: 25,
  trp: 6.6,
  val: 40,
} as const);
export type AminoAcid = keyof typeof AMINO_REFERENCE_MG_PER_G;

export type QualityBand = 'excellent' | 'good' | 'low';

export type AminoScore = {
  /** 1 where the scarcest amino acid just meets the pattern; more where there is more of it. */
  readonly score: number;
  readonly band: QualityBand;
  /** The scarcest amino acid. */
  readonly limiting: AminoAcid;
  readonly leucineG: number;
};

export type MealProteinQuality = AminoScore & {
  /** The share of the protein whose amino acids are known. */
  readonly coverage: number;
  readonly proteinG: number;
};

export type QualityAdjustedProtein = {
  readonly totalG: number;
  /** Each food's protein times its score, which counts as 1 at most. */
  readonly adjustedG: number;
  /** The protein that has no score. */
  readonly unknownG: number;
  /** What all of it comes to when the rest is like the scored part; absent where too little has a score to tell. */
  readonly usableG: number | undefined;
};

const AMINO_ACIDS = Object.keys(AMINO_REFERENCE_MG_PER_G) as AminoAcid[];
/** Less tells nothing. */
const MIN_PROTEIN_G = 0.5;
const MIN_COVERAGE = 0.7;

const COMPLEMENT_HINTS: Readonly<Partial<Record<AminoAcid, LocalizedText>>> = Object.freeze({
  lys: {
    ar: 'البروتين ده مش كامل. كمّله بـ{lysineFoods}.',
    en: 'This protein is incomplete. Have it with {lysineFoods}.',
  },
  saa: {
    ar: 'البروتين ده مش كامل. كمّله بـ{methionineFoods}.',
    en: 'This protein is incomplete. Have it with {methionineFoods}.',
  },
  trp: {
    ar: 'البروتين ده مش كامل. كمّله بـ{tryptophanFoods}.',
    en: 'This protein is incomplete. Have it with {tryptophanFoods}.',
  },
});

/** How well digestible amino acids, in grams, fit the protein that they belong to. */
export function scoreAmino(amino: AmountMap, proteinG: number): AminoScore | undefined {
  if (!Number.isFinite(proteinG) || proteinG <= MIN_PROTEIN_G) return undefined;
  const ratios = AMINO_ACIDS.map((acid) => ({
    acid,
    ratio: ((amino[acid] ?? 0) * 1000) / proteinG / AMINO_REFERENCE_MG_PER_G[acid],
  })).filter(({ ratio }) => Number.isFinite(ratio));
  const [first, ...others] = ratios;
  if (!first) return undefined;
  const scarcest = others.reduce((least, each) => (each.ratio < least.ratio ? each : least), first);
  return {
    score: scarcest.ratio,
    band: qualityBand(scarcest.ratio),
    limiting: scarcest.acid,
    leucineG: amino.leu ?? 0,
  };
}

export function qualityBand(score: number): QualityBand {
  if (score >= 1) return 'excellent';
  return score >= 0.75 ? 'good' : 'low';
}

/** Per 100 g. */
export function foodProteinQuality({ aminoD, nutrientsPer100g }: FoodRecord): AminoScore | undefined {
  const { proteinG } = nutrientsPer100g;
  return aminoD && proteinG !== null ? scoreAmino(aminoD, proteinG) : undefined;
}

/** The foods of a meal make up for each other, so their amino acids are scored together. */
export function mealProteinQuality(components: readonly MealComponent[]): MealProteinQuality | undefined {
  const totalG = sum(components.map(proteinOf));
  const covered = components.filter((component) => component.aminoSnapshot && proteinOf(component) > 0);
  const coveredG = sum(covered.map(proteinOf));
  if (totalG <= MIN_PROTEIN_G || coveredG < totalG * MIN_COVERAGE) return undefined;
  const amino = Object.fromEntries(
    AMINO_ACIDS.map((acid) => [acid, sum(covered.map(({ aminoSnapshot }) => aminoSnapshot?.[acid] ?? 0))]),
  );
  const quality = scoreAmino(amino, coveredG);
  return quality && { ...quality, coverage: coveredG / totalG, proteinG: totalG };
}

export function qualityAdjustedProtein(components: readonly MealComponent[]): QualityAdjustedProtein {
  let [totalG, adjustedG, unknownG] = [0, 0, 0];
  for (const component of components) {
    const proteinG = proteinOf(component);
    const quality = component.aminoSnapshot && scoreAmino(component.aminoSnapshot, proteinG);
    totalG += proteinG;
    if (quality) adjustedG += proteinG * Math.min(1, quality.score);
    else unknownG += proteinG;
  }
  const scoredG = totalG - unknownG;
  const isTold = scoredG > 0 && scoredG >= totalG * MIN_COVERAGE;
  return { totalG, adjustedG, unknownG, usableG: isTold ? (adjustedG / scoredG) * totalG : undefined };
}

/** What to eat with a food that lacks an amino acid. */
export const complementHint = (limiting: AminoAcid): LocalizedText | undefined => COMPLEMENT_HINTS[limiting];

const proteinOf = ({ nutrientSnapshot }: MealComponent): number => nutrientSnapshot.proteinG ?? 0;
