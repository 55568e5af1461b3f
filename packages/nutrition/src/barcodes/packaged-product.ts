import type { Allergens } from '../foods/food';
import type { AmountMap } from '../foods/nutrients';
import { type HaramReason, haramReason } from '../guards/halal';
import type { PackageAmount } from './package-amount';

/** A packaged food as Open Food Facts lists it. What isn't known is null. */
export type PackagedProduct = {
  /** The code that it was looked up by. */
  readonly barcode: string;
  /** The best name there is; the barcode where there is none. */
  readonly name: string;
  readonly nameAr: string | null;
  readonly nameEn: string | null;
  /** Several are separated by commas. */
  readonly brand: string | null;
  /** As printed. */
  readonly quantity: string | null;
  readonly packageAmount: PackageAmount | null;
  readonly servingAmount: PackageAmount | null;
  /** As printed. */
  readonly servingSize: string | null;
  /** What the values are for. */
  readonly basis: 'per100g' | 'per100ml' | 'unknown';
  readonly per100: ProductNutrients;
  readonly micros: AmountMap;
  readonly allergens: Allergens;
  /** Tags such as "en:milks". */
  readonly categories: readonly string[];
  readonly imageUrl: string | null;
  /** The values can be true together. */
  readonly plausible: boolean;
  /** The energy was computed from other values. */
  readonly energyDerived: boolean;
  readonly source: {
    readonly provider: 'openfoodfacts';
    /** The product's page. */
    readonly url: string;
    readonly license: 'ODbL-1.0';
    readonly contentsLicense: 'DbCL-1.0';
    readonly retrievedAt: string;
  };
  readonly ingredientsText: string | null;
  /** The packet says that it is halal. */
  readonly halalLabel: boolean;
};

export type ProductNutrients = {
  readonly kcal: number | null;
  readonly protein: number | null;
  readonly carbs: number | null;
  readonly fat: number | null;
  readonly fiber: number | null;
  readonly sodiumMg: number | null;
};

const PORK = tags(
  'pork pork-meat ham hams bacon bacons pork-sausages pork-rinds lard lards salamis chorizos prosciutto prosciuttos',
);
const ALCOHOL = tags(
  'alcoholic-beverages wine wines red-wines white-wines rose-wines sparkling-wines beers ciders spirits liqueurs',
  'whiskies vodkas gins rums cocktails sakes',
);

/** Why a product isn't halal, by its categories, names and ingredients. A halal label answers for its gelatin. */
export function productHaramReason(product: PackagedProduct): HaramReason | null {
  const listed = product.categories.find((tag) => PORK.has(tag) || ALCOHOL.has(tag));
  if (listed) return PORK.has(listed) ? 'pork' : 'alcohol';
  const { name, nameAr, nameEn, micros, ingredientsText } = product;
  const reason = haramReason({
    names: { en: nameEn ?? name, ar: nameAr ?? name },
    dietaryTags: [],
    micros,
    ...(ingredientsText !== null && { ingredientsText }),
  });
  return reason === 'gelatin' && product.halalLabel ? null : reason;
}

export function productHasNutrition({ per100 }: PackagedProduct): boolean {
  return per100.kcal !== null && [per100.protein, per100.carbs, per100.fat].some((value) => value !== null);
}

/** Grams in a millilitre, by what a product is. The first that fits counts: "شراب" is any drink, seldom a syrup. */
const DENSITIES: readonly (readonly [words: RegExp, gramsPerMl: number])[] = [
  [/oil|زيت/, 0.92],
  [/juice|nectar|smoothie|عصير/, 1.04],
  [/honey|syrup|molasses|عسل|دبس/, 1.35],
  [/milk|yog|laban|ayran|kefir|لبن|حليب|زبادي|رايب/, 1.03],
  [/شراب/, 1.04],
];

/** Grams in a millilitre as such products usually have them. */
export function typicalDensity({ name, nameEn, categories }: PackagedProduct): number {
  const text = [name, nameEn ?? '', ...categories].join(' ').toLowerCase();
  return DENSITIES.find(([words]) => words.test(text))?.[1] ?? 1;
}

function tags(...names: readonly string[]): ReadonlySet<string> {
  return new Set(names.flatMap((list) => list.split(' ')).map((name) => `en:${name}`));
}
