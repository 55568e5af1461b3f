/*
 * Turns one untyped Open Food Facts record into a `PackagedProduct`. Texts and amounts are read
 * first, because the pack's unit, the categories and the names together tell whether the product
 * looks liquid, and that guess feeds the basis. The basis matters later on: `packagedProductFood`
 * divides by a density when it is per 100 ml and refuses an unknown one. Nutrient values are
 * worked out by `productNutrients` and `productMicros` and merged into the result.
 */
import type { Allergen } from '@velmo/contracts';
import type { Allergens } from '../foods/food';
import { type PackageAmount, parsePackageAmount } from './package-amount';
import type { PackagedProduct } from './packaged-product';
import { productMicros, productNutrients } from './product-nutrients';
import { OFF_PRODUCT_HOST } from './product-requests';
import { amountIn, cleanText, type ReplyRecord, recordIn, textsIn } from './reply-values';

/**
 * `parseOffProduct` fills in the current time and the standard host when these are absent, so pass
 * `retrievedAt` where results must be repeatable.
 */
export type ProductReadingOptions = {
  readonly retrievedAt?: string;
  /** Where the product's page is. */
  readonly host?: string;
};

/**
 * The closing slash is part of the check: without it, `startsWith` would also accept a longer host
 * name that begins the same way.
 */
const IMAGE_HOSTS = ['https://images.openfoodfacts.org/', 'https://static.openfoodfacts.org/'];

/**
 * Tags must match a key exactly, and a tag that has no entry is ignored. Several tags may lead to
 * one allergen. Lupin isn't here because `allergensOf` treats it separately.
 */
const ALLERGENS: Readonly<Record<string, Allergen>> = {
  'en:milk': 'milk',
  'en:eggs': 'egg',
  'en:gluten': 'wheat',
  'en:wheat': 'wheat',
  'en:soybeans': 'soy',
  'en:soy': 'soy',
  'en:peanuts': 'peanut',
  'en:nuts': 'tree_nut',
  'en:tree-nuts': 'tree_nut',
  'en:sesame-seeds': 'sesame',
  'en:sesame': 'sesame',
  'en:fish': 'fish',
  'en:crustaceans': 'shellfish',
  'en:molluscs': 'shellfish',
};

/**
 * Anchored at the start but not at the end, so a longer tag that begins with one of these counts
 * too. "en:milk-chocolates" doesn't, as the entry is "milks".
 */
const LIQUID_CATEGORY =
  /^en:(?:beverages|drinks|waters|sodas|juices|fruit-juices|milks|plant-based-milks|dairy-drinks|fermented-milk-drinks|energy-drinks|soft-drinks|iced-teas|syrups|vegetable-oils|olive-oils|alcoholic-beverages|teas|coffees-drinks|drinkable-yogurts)/;
/**
 * The word boundaries keep "oil" from matching in "boiled", and the lookahead lets "Milk
 * chocolate" pass as a solid.
 */
const LIQUID_WORD =
  /\b(?:milk(?! chocolate)|juice|drink|water|soda|cola|nectar|smoothie|ayran|laban|kefir|syrup|oil)\b/i;
/** "شوكولاتة" holds "كولا", "بالبندق" holds "لبن" and "زيتون" holds "زيت". */
const LIQUID_ARABIC_WORD =
  /عصير|مشروب|مياه|مياة|ماء|لبن(?![\u0600-\u06ff])|حليب(?! ?بالشوكولاتة)|رايب|(?<!ش[وي]?)كولا|صودا|شراب|زيت(?!ون)/;

/** Reads the `product` of a reply. Whatever is missing or can't be right becomes null. */
export function parseOffProduct(
  barcode: string,
  product: ReplyRecord,
  { retrievedAt = new Date().toISOString(), host = OFF_PRODUCT_HOST }: ProductReadingOptions = {},
): PackagedProduct {
  const names = namesOf(product);
  const brand = cleanText(product.brands, 80);
  const quantity = cleanText(product.quantity, 80);
  const servingSize = cleanText(product.serving_size, 80);
  // The printed text goes first since it can hold a multipack: "6 x 330 ml" is read as 1980 ml.
  // The separate number field is the fallback.
  const packageAmount = parsePackageAmount(quantity) ?? statedPackageAmount(product);
  const categories = textsIn(product.categories_tags).slice(0, 30);
  const nutriments = recordIn(product.nutriments) ?? {};
  // One sign is enough. Missing names are harmless here, because `join` writes null as nothing.
  const looksLiquid =
    packageAmount?.unit === 'ml' ||
    categories.some((tag) => LIQUID_CATEGORY.test(tag)) ||
    isNamedLikeLiquid([names.best, names.en, names.generic].join(' '));
  // The barcode is the last resort for the name, and `isOffered` in the search relies on that to
  // recognise a product without a name.
  return {
    barcode,
    name: names.best ?? brand ?? barcode,
    nameAr: names.ar,
    nameEn: names.en,
    brand,
    quantity,
    packageAmount,
    servingAmount: statedServingAmount(product, servingSize) ?? parsePackageAmount(servingSize),
    servingSize,
    basis: basisOf(product.nutrition_data_per, looksLiquid, packageAmount),
    ...productNutrients(nutriments),
    micros: productMicros(nutriments),
    allergens: allergensOf(product),
    categories,
    imageUrl: imageUrlOf(product),
    source: {
      provider: 'openfoodfacts',
      url: `https://${host}/product/${barcode}`,
      license: 'ODbL-1.0',
      contentsLicense: 'DbCL-1.0',
      retrievedAt,
    },
    ingredientsText: ingredientsOf(product),
    halalLabel: textsIn(product.labels_tags).includes('en:halal'),
  };
}

function namesOf(product: ReplyRecord) {
  const ar = cleanText(product.product_name_ar);
  const own = cleanText(product.product_name);
  // Without an English name, `product_name` takes its place if it has no character from the Arabic
  // block.
  const en = cleanText(product.product_name_en) ?? (own && !/[\u0600-\u06ff]/.test(own) ? own : null);
  const generic = cleanText(product.generic_name);
  // Arabic wins over the product's own name, so `name` may be Arabic while `nameEn` is set as
  // well.
  return { ar, en, generic, best: ar ?? own ?? en ?? generic };
}

const isNamedLikeLiquid = (names: string) => LIQUID_WORD.test(names) || LIQUID_ARABIC_WORD.test(names);

/**
 * Zero is treated like a missing amount, and a unit other than ml is taken as grams.
 */
function statedPackageAmount(product: ReplyRecord): PackageAmount | null {
  const value = amountIn(product.product_quantity, 20_000);
  return value ? { value, unit: isMillilitres(product.product_quantity_unit) ? 'ml' : 'g' } : null;
}

function statedServingAmount(product: ReplyRecord, servingSize: string | null): PackageAmount | null {
  const value = amountIn(product.serving_quantity, 5000);
  if (!value) return null;
  // The number often comes without a unit, so the printed serving is searched as well: "250" with
  // "250 ml" becomes 250 ml.
  const isLiquid = isMillilitres(product.serving_quantity_unit) || /\bml\b|مل/.test(servingSize ?? '');
  return { value, unit: isLiquid ? 'ml' : 'g' };
}

const isMillilitres = (unit: unknown) => typeof unit === 'string' && unit.toLowerCase() === 'ml';

/** Drinks are often listed "per 100 g" though their label says millilitres. */
function basisOf(
  declared: unknown,
  looksLiquid: boolean,
  packageAmount: PackageAmount | null,
): PackagedProduct['basis'] {
  // A value that isn't text counts as undeclared, which leads to per 100 g unless the product
  // looks liquid.
  const basis = typeof declared === 'string' ? declared.toLowerCase() : '';
  const isSoldInGrams = packageAmount?.unit === 'g';
  // A pack in grams overrules the look of a liquid, but not a declared "100ml". Juice with "1 L"
  // and "100g" gives per 100 ml; with "500 g" it gives per 100 g.
  if (basis === '100ml' || (looksLiquid && !isSoldInGrams)) return 'per100ml';
  // Here a pack in grams settles it even for a declaration such as "piece", which would otherwise
  // be unknown.
  return isSoldInGrams || ['100g', 'serving', ''].includes(basis) ? 'per100g' : 'unknown';
}

/**
 * Later notes overwrite earlier ones, so the order is traces, lupin, ingredients. Milk in both
 * lists ends as "contains", and a peanut ingredient replaces the weaker warning that lupin gave.
 */
function allergensOf(product: ReplyRecord): Allergens {
  const allergens: Allergens = {};
  const note = (tags: unknown, status: 'may_contain' | 'contains') => {
    for (const tag of textsIn(tags)) {
      const allergen = ALLERGENS[tag];
      if (allergen) allergens[allergen] = status;
    }
  };
  note(product.traces_tags, 'may_contain');
  // Many who are allergic to peanuts react to lupin as well.
  const named = [...textsIn(product.traces_tags), ...textsIn(product.allergens_tags)];
  if (named.includes('en:lupin')) allergens.peanut = 'may_contain';
  note(product.allergens_tags, 'contains');
  return allergens;
}

function imageUrlOf(product: ReplyRecord): string | null {
  const url = cleanText(product.image_front_small_url, 400);
  return url !== null && IMAGE_HOSTS.some((host) => url.startsWith(host)) ? url : null;
}

function ingredientsOf(product: ReplyRecord): string | null {
  // The Arabic text and one other are both kept, as `productHaramReason` searches the joined
  // result. The general text is used when there is no English one.
  const texts = [
    cleanText(product.ingredients_text_ar, 1500),
    cleanText(product.ingredients_text_en, 1500) ?? cleanText(product.ingredients_text, 1500),
  ];
  return texts.filter((text) => text !== null).join(' | ') || null;
}
