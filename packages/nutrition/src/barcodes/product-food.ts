/*
 * Converts a packaged product into a food record whose values are per 100 g. A density is settled
 * first for products listed per 100 ml; nutrients and micros are divided by it, while portions in
 * millilitres are multiplied by it. Both must use the same density, or the calories of a portion
 * would no longer match the label. Bad input throws before anything is built.
 */
import { arabicDigits } from '@velmo/contracts';
import type { FoodNames, FoodPortion, FoodRecord } from '../foods/food';
import { type AmountMap, mapNutrients, type Nutrients } from '../foods/nutrients';
import type { HaramReason } from '../guards/halal';
import type { PackageAmount } from './package-amount';
import { type PackagedProduct, productHaramReason, typicalDensity } from './packaged-product';
import { rounded } from './product-nutrients';

export type ProductFoodOptions = {
  /** The food's id. */
  readonly id: string;
  /** `typicalDensity` when absent. */
  readonly densityGPerMl?: number;
  /**
   * Serves as both the record's version and its import time.
   */
  readonly now: string;
};

/**
 * Bigger packs, such as a 5 kg sack, get no "whole pack" portion.
 */
const MAX_PACKAGE_G = 3000;

/**
 * A reason without an entry is tagged `not_halal` by `packagedProductFood`.
 */
const HARAM_TAGS: Readonly<Partial<Record<HaramReason, string>>> = {
  pork: 'contains_pork',
  alcohol: 'contains_alcohol',
  gelatin: 'contains_gelatin',
};

/** A product that the user has confirmed, as a food to log and keep. Throws when its label can't be one. */
export function packagedProductFood(product: PackagedProduct, options: ProductFoodOptions): FoodRecord {
  if (product.basis === 'unknown') throw new Error('Confirm whether the label is per 100 g or per 100 ml');
  // Undefined means that the values are already per 100 g: nothing is divided then, and the food
  // carries no density. A density given for such a product is ignored.
  const density =
    product.basis === 'per100ml' ? (options.densityGPerMl ?? typicalDensity(product)) : undefined;
  // Written as a negated range so that NaN is refused too; `density < 0.5 || density > 2` would
  // let it through. Both ends are allowed.
  if (density !== undefined && !(density >= 0.5 && density <= 2)) {
    throw new Error('Density must be 0.5-2 g/ml');
  }
  const { barcode, brand, nameAr, nameEn, source } = product;
  const reason = productHaramReason(product);
  // 100 ml weigh 100 × density grams, hence the division: 42 kcal per 100 ml at 1.04 g/ml are
  // 40.385 per 100 g.
  const per100g = (value: number) => (density === undefined ? value : rounded(value / density, 3));
  const micros: AmountMap = Object.fromEntries(
    Object.entries(product.micros).map(([key, value]) => [key, per100g(value)]),
  );
  return {
    id: options.id,
    version: options.now,
    names: brandedNames(product),
    aliases: [brand, nameAr, nameEn, barcode].flatMap((name) => name || []),
    countryCodes: [],
    state: 'as_sold',
    nutrientsPer100g: mapNutrients(nutrientsOf(product), per100g),
    portions: portionsOf(product, density),
    allergens: { ...product.allergens },
    dietaryTags: reason ? [HARAM_TAGS[reason] ?? 'not_halal'] : [],
    source: {
      id: 'openfoodfacts',
      url: source.url,
      externalId: barcode,
      license: `${source.license}; ${source.contentsLicense}`,
      quality: 'source_reported',
      importedAt: options.now,
    },
    estimateBasis: 'label',
    reviewStatus: 'user_owned',
    ...(density !== undefined && { densityGPerMl: density }),
    barcode,
    ...(Object.keys(micros).length > 0 && { micros }),
  };
}

/**
 * Renames the fields for `mapNutrients`; unknown values are passed on as null, not as 0.
 */
function nutrientsOf({ per100 }: PackagedProduct): Nutrients {
  return {
    energyKcal: per100.kcal,
    proteinG: per100.protein,
    carbG: per100.carbs,
    fatG: per100.fat,
    fiberG: per100.fiber,
    sodiumMg: per100.sodiumMg,
  };
}

/** Names such as "Lemonade · Sunny", unless they say the brand already. */
function brandedNames({ name, nameAr, nameEn, brand }: PackagedProduct): FoodNames {
  // Brands come as a comma-separated list, and the first is enough for a name: "Sunny, Sunny
  // Egypt" gives "Sunny".
  const firstBrand = (brand ?? '').split(',')[0]?.trim() ?? '';
  // The comparison ignores case. Without a brand the name stays as it is.
  const branded = (text: string) =>
    text.toLowerCase().includes(firstBrand.toLowerCase()) ? text : `${text} · ${firstBrand}`;
  return { ar: branded(nameAr ?? name), en: branded(nameEn ?? name) };
}

/**
 * The density falls back to 1 for products per 100 g, so a serving printed as 30 ml counts as 30 g
 * there.
 */
function portionsOf({ servingAmount, packageAmount }: PackagedProduct, density = 1): FoodPortion[] {
  const serving = portionOf(
    'label-serving',
    'الحصة اللي على الملصق',
    'One serving (see the label)',
    servingAmount,
    density,
  );
  const whole = portionOf('package', 'العبوة كلها', 'Whole pack', packageAmount, density);
  // A pack that weighs the same as the serving would offer one amount twice. Without a serving,
  // the comparison with undefined lets the pack through.
  const isUseful = whole && whole.grams <= MAX_PACKAGE_G && whole.grams !== serving?.grams;
  return [...(serving ? [serving] : []), ...(isUseful ? [whole] : [])];
}

function portionOf(
  id: string,
  ar: string,
  en: string,
  amount: PackageAmount | null,
  density: number,
): FoodPortion | undefined {
  if (!amount) return undefined;
  const { value, unit } = amount;
  // Rounded to a tenth of a gram, so an amount below 0.05 g becomes 0 and yields no portion.
  const grams = rounded(unit === 'ml' ? value * density : value, 1);
  if (grams <= 0) return undefined;
  // Shows the amount in the label's own unit, so a 250 ml serving reads "(250 ml)" though it
  // counts as 260 g at 1.04 g/ml.
  const names = {
    ar: `${ar} (${arabicDigits(value).replace('.', '٫')} ${ARABIC_UNITS[unit]})`,
    en: `${en} (${value} ${unit})`,
  };
  return { id, names, grams, approximate: false };
}

/**
 * May stand below `portionOf`, since it is read when that function runs, after the module has
 * loaded.
 */
const ARABIC_UNITS = { g: 'جم', ml: 'مل' } as const;
