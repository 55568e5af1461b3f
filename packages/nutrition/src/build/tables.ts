/** The hand-written tables and imported values that the food documents are made from. */
import type { FoodDbRow, MealTemplateRow } from '../foods/food-documents';

/**
 * A curated food with its values' source: a USDA food as it stands, or a recipe of several. Beside a USDA food a recipe
 * only tells what to buy.
 */
export type FoodTableRow = Omit<FoodDbRow, 'v' | 'w' | 'src' | 'aa' | 'ing'> & {
  readonly recipe?: Recipe;
  /** Only said where the food is one whose values stand apart from `f`. */
  readonly src?: string;
};

export type Recipe = {
  /** Weight of the finished dish. */
  readonly yieldG: number;
  /** USDA food id and grams. */
  readonly items: readonly (readonly [number, number])[];
};

export type ReferenceTableRow = {
  readonly f: number;
  readonly en: string;
  readonly g: string;
  readonly st: string;
  readonly ic: string;
};

export type UsdaFood = {
  readonly id: number;
  readonly src: 'sr' | 'fndds';
  readonly name: string;
  /** Other names. */
  readonly more?: string;
  readonly group: string;
  /** Per 100 g by `documentNutrientKeys`, the missing tail unknown. */
  readonly v: readonly (number | null)[];
  /** Grams of each amino acid in 100 g, by `aminoKeys`. */
  readonly aa?: readonly number[];
  /** Household portions with their grams. */
  readonly p?: readonly (readonly [string, number])[];
};

/** A key, Egyptian pounds and US dollars per 100 g. */
export type PriceRow = readonly [string | number, number, number];

/** Food id, what it is sold as, grams of one, and of a packet with several. */
export type ProductTableRow = readonly [food: string, names: string, one: number, packet?: number];

export type FoodTables = {
  readonly foods: readonly FoodTableRow[];
  readonly meals: readonly MealTemplateRow[];
  readonly references: readonly ReferenceTableRow[];
  readonly phrases: readonly NamePhrase[];
  readonly usda: readonly UsdaFood[];
  /** USDA food ids: what the first one's values lack is taken from the second, its nearest relative. */
  readonly borrowed: readonly (readonly [number, number])[];
  /** USDA food id with the names that a list of ingredients shows. */
  readonly ingredientNames: readonly (readonly [number, string, string])[];
  readonly products: readonly ProductTableRow[];
  readonly prices: {
    readonly foods: readonly PriceRow[];
    readonly usda: readonly PriceRow[];
    readonly dishes: readonly PriceRow[];
  };
};

/** What a piece of a USDA name is called in Arabic, and where it goes in the name. */
export type NamePhrase = {
  readonly p: string;
  readonly at: 'head' | 'before' | 'after' | 'end' | 'drop';
  /** The only groups that the phrase is for, joined by ",". */
  readonly in?: string;
  readonly ar?: string;
  /** The Egyptian name, where it differs. */
  readonly eg?: string;
  /** Forms behind a feminine noun. */
  readonly arF?: string;
  readonly egF?: string;
  /** The languages in which this noun is feminine: "ar", "eg" or both, joined by ",". */
  readonly fem?: string;
  /** The head's name behind a noun such as "breast", Standard then Egyptian. */
  readonly of?: readonly string[];
};
