/** The compact rows in which the food database is built into the app. */
import type { MealSlot } from '@velmo/contracts';
import type { HaramReason } from '../guards/halal';
import type { FoodAvailability } from './food-meta';

/** What each place of a row's `v` means. The ending of a key is its unit. */
export const documentNutrientKeys = Object.freeze([
  'energyKcal',
  'proteinG',
  'carbG',
  'fatG',
  'fiberG',
  'sugarG',
  'satFatG',
  'transFatG',
  'monoFatG',
  'polyFatG',
  'cholesterolMg',
  'sodiumMg',
  'potassiumMg',
  'calciumMg',
  'ironMg',
  'magnesiumMg',
  'phosphorusMg',
  'zincMg',
  'copperMg',
  'manganeseMg',
  'seleniumUg',
  'vitAUg',
  'vitDUg',
  'vitEMg',
  'vitKUg',
  'vitCMg',
  'thiaminMg',
  'riboflavinMg',
  'niacinMg',
  'pantothenicMg',
  'vitB6Mg',
  'folateUg',
  'vitB12Ug',
  'cholineMg',
  'omega3Ala',
  'epaDhaG',
  'caffeineMg',
  'alcoholG',
] as const);
export type DocumentNutrientKey = (typeof documentNutrientKeys)[number];

/** What each place of a row's `aa` means: sulphur acids are `saa`, aromatic ones `aaa`. */
export const aminoKeys = Object.freeze([
  'his',
  'ile',
  'leu',
  'lys',
  'saa',
  'aaa',
  'thr',
  'trp',
  'val',
] as const);

/** Id, English name, Arabic name, grams. */
export type PortionRow = readonly [string, string, string, number];

/** What it is sold as, folded and joined by "|", grams of one, and of a packet with several. */
export type ProductRow = readonly [names: string, one: number, packet?: number];

/** English name, Arabic name, grams in one serving, and those of them before cooking where they are bought dry. */
export type IngredientRow = readonly [string, string, number, number?];

/** A food of either document. A key whose value would be empty or zero is left out. */
export type FoodRow = {
  readonly i: string;
  /** English, Arabic, Egyptian Arabic where it differs. */
  readonly n: readonly [string, string, string?];
  /** Names as the search compares them, joined by "|", in the order of `n`. */
  readonly w: string;
  /** Other names, joined by "|", each as the search compares it. */
  readonly a?: string;
  readonly g: string;
  /** Diet tags, joined by ",". */
  readonly t?: string;
  readonly st?: string;
  /** Nutrients per 100 g by `documentNutrientKeys`; the missing tail is unknown. */
  readonly v: readonly (number | null)[];
  readonly po?: readonly PortionRow[];
  /** "sr", "fndds" or "recipe". */
  readonly src: string;
  /** Allergens, joined by ","; one with a "?" may be in it. */
  readonly al?: string;
  readonly ic: string;
  /** Digestible amino acids per 100 g by `aminoKeys`. */
  readonly aa?: readonly number[];
};

/** A food that was chosen, named, priced and tagged for the app. */
export type FoodDbRow = FoodRow & {
  /** "d" is a dish. */
  readonly k?: string;
  readonly c?: string;
  /** Country codes, joined by ","; "*" or none is everywhere. */
  readonly cc?: string;
  /** Bits of the meal slots, breakfast first. */
  readonly s?: number;
  readonly r?: string;
  readonly $: number;
  readonly p: number;
  readonly f?: number;
  /** Grams in a millilitre. */
  readonly d?: number;
  /** The edible share of the bought weight. */
  readonly e?: number;
  readonly av?: Readonly<Record<string, FoodAvailability>>;
  readonly pm?: number;
  readonly eq?: string;
  readonly sv?: number;
  readonly sn?: readonly [string, string];
  readonly pr?: readonly ProductRow[];
  /** The heaviest first. */
  readonly ing?: readonly IngredientRow[];
  readonly cf?: string | number;
  readonly cost?: { readonly EG?: number; readonly USD?: number };
  readonly ds?: readonly [string, string];
};

/** A food of the reference database; `uc` is its place in the document's `categories`. */
export type ReferenceRow = FoodRow & { readonly uc?: number };

export type MealTemplateRow = {
  readonly i: string;
  readonly n: readonly [string, string];
  readonly c: string;
  readonly cc?: string;
  readonly s: MealSlot;
  readonly $: number;
  readonly t?: string;
  /** Food id and grams, or with "s" the number of servings. */
  readonly it: readonly (readonly [string, number, 's'?])[];
};

/** What was left out of a document for not being halal, by food id. */
export type Withheld = Readonly<Record<string, HaramReason>>;

/** The distinct words of a list of foods, each with the foods that have it. */
export type WordTable = {
  /** Joined by spaces. */
  readonly words: string;
  /** What `skeleton` makes of each word, joined by spaces: two spaces stand where a word has none. */
  readonly skeletons: string;
  /** For one word after the other, its foods: twice their place, and one more where only another name has the word. */
  readonly holders: readonly number[];
  /** Where each word's foods end in `holders`. */
  readonly ends: readonly number[];
};

export type FoodDocument = {
  readonly foods: readonly FoodDbRow[];
  readonly meals: readonly MealTemplateRow[];
  readonly withheld: Withheld;
  readonly words: WordTable;
};

export type ReferenceDocument = {
  readonly categories: readonly string[];
  readonly foods: readonly ReferenceRow[];
  readonly withheld: Withheld;
  readonly words: WordTable;
};

/** The small part of the documents that the app reads at its start. */
export type FoodDatabaseHeader = {
  readonly version: string;
  readonly referenceVersion: string;
  /** When the values were last taken from their sources, in UTC. */
  readonly built: string;
  readonly sources: readonly FoodDbSource[];
  readonly icons: readonly string[];
};

export type FoodDbSource = { readonly id: string; readonly release: string; readonly license: string };
