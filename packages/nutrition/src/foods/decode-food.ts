/*
 * Turns the short rows of the two food documents into full `FoodRecord`s. `decodeFood` and
 * `decodeReference` work out what is special to their kind of row, then hand it to `foodOf`, which
 * fills in what both share and keeps the row in the record under a symbol. Two later readers need
 * that row: the getter that makes `micros`, and `foldedNames`. Comma lists, slots and allergens
 * come from caches, so many foods can hold the very same array or object, and changing one in
 * place would change them all.
 */
import type { MealSlot } from '@velmo/contracts';
import type { Allergens, FoodNames, FoodPortion, FoodRecord, FoodSource, FoodState } from './food';
import {
  documentNutrientKeys,
  type FoodDbRow,
  type FoodRow,
  type IngredientRow,
  type PortionRow,
  type ReferenceRow,
} from './food-documents';
import type { FoodMeta } from './food-meta';
import { GROUP_NAMES } from './food-names';
import type { AmountMap, Nutrients } from './nutrients';

/** What the rows of a document share. */
export type RowOrigin = {
  readonly version: string;
  readonly importedAt: string;
  /** The USDA categories that reference rows point into. */
  readonly categories?: readonly string[];
};

/**
 * The place is the bit in a row's `s`: 5 is binary 101 and means breakfast and dinner. Another
 * order would change the meaning of the stored numbers.
 */
const SLOTS: readonly MealSlot[] = ['breakfast', 'lunch', 'dinner', 'snack', 'suhoor', 'iftar'];
const STATES: readonly string[] = ['raw', 'cooked', 'drained', 'dry', 'as_sold'] satisfies FoodState[];
/**
 * Doubles as the list of names that `allergensOf` accepts.
 */
const NO_ALLERGENS: Required<Allergens> = {
  milk: 'absent',
  egg: 'absent',
  wheat: 'absent',
  soy: 'absent',
  peanut: 'absent',
  tree_nut: 'absent',
  sesame: 'absent',
  fish: 'absent',
  shellfish: 'absent',
};
const TRACE_OF_ALCOHOL_G = 0.5;
const SOURCE_SITE = 'https://fdc.nal.usda.gov';

/**
 * These places are looked up by name and follow the key list if it changes, whereas `nutrientsOf`
 * counts on the first five places being fixed.
 */
const FIRST_MICRO = documentNutrientKeys.indexOf('sugarG');
const SODIUM = documentNutrientKeys.indexOf('sodiumMg');
const ALCOHOL = documentNutrientKeys.indexOf('alcoholG');

/** A curated food, as its row tells it. */
export function decodeFood(row: FoodDbRow, { version, importedAt }: RowOrigin): FoodRecord {
  const isRecipe = row.src === 'recipe';
  const tags = distinctList(row.t);
  // An unknown amount counts as none. The limit itself doesn't earn the tag: 0.5 g in 100 g stays
  // without, 0.6 g gets it.
  const isAlcoholic = (row.v[ALCOHOL] ?? 0) > TRACE_OF_ALCOHOL_G && !tags.includes('contains_alcohol');
  // A `cc` of "*" and a missing one both end as an empty list. The alcohol tag goes into a new
  // array, because `tags` is the cached one that other foods may share.
  const food = foodOf(row, {
    version,
    countryCodes: row.cc === '*' ? [] : commaList(row.cc),
    portions: portionsOf(row),
    dietaryTags: isAlcoholic ? [...tags, 'contains_alcohol'] : tags,
    source: isRecipe ? recipeSource(importedAt) : usdaSource(row.src, row.f, importedAt),
    estimateBasis: isRecipe ? 'recipe_calculated' : 'analytical',
    reviewStatus: isRecipe ? 'needs_local_review' : 'source_imported',
    meta: metaOf(row),
  });
  if (row.d) food.densityGPerMl = row.d;
  if (row.e) food.edibleFraction = row.e;
  return food;
}

/** A reference food: nutrients and names, without what the meal planner needs. */
export function decodeReference(
  row: ReferenceRow,
  { version, importedAt, categories }: RowOrigin,
): FoodRecord {
  // The id must be "ref-" and then a number: "ref-42" gives 42, which goes into both the meta and
  // the source.
  const fdcId = Number(row.i.slice('ref-'.length));
  const meta: Writable<FoodMeta> = {
    kind: isIngredientGroup(row.g) ? 'ingredient' : 'dish',
    group: row.g,
    slots: [],
    roles: [],
    costTier: 2,
    popular: 1,
    icon: row.ic,
    tier: 'reference',
    fdcId,
  };
  // Place 0 is a real category, so `uc` is compared with undefined and not tested for truth. A
  // place beyond the list gives no category.
  const sourceCategory = row.uc === undefined ? undefined : categories?.[row.uc];
  if (sourceCategory !== undefined) meta.sourceCategory = sourceCategory;
  return foodOf(row, {
    version,
    countryCodes: [],
    portions: (row.po ?? []).map(portionOf),
    dietaryTags: distinctList(row.t),
    source: usdaSource(row.src, fdcId, importedAt),
    estimateBasis: 'analytical',
    reviewStatus: 'source_imported',
    meta,
  });
}

type Writable<Value> = { -readonly [Key in keyof Value]: Value[Key] };

/**
 * `Required` makes the compiler insist that both decoders supply each of these, even one that is
 * optional in a `FoodRecord`.
 */
type OwnParts = Pick<
  Required<FoodRecord>,
  | 'version'
  | 'countryCodes'
  | 'portions'
  | 'dietaryTags'
  | 'source'
  | 'estimateBasis'
  | 'reviewStatus'
  | 'meta'
>;

function foodOf(row: FoodRow, own: OwnParts): FoodRecord {
  const food: FoodRecord = {
    id: row.i,
    version: own.version,
    names: namesOf(row.n),
    aliases: row.a ? row.a.split('|') : [],
    countryCodes: own.countryCodes,
    state: stateOf(row.st),
    nutrientsPer100g: nutrientsOf(row.v),
    portions: own.portions,
    allergens: allergensOf(row.al),
    dietaryTags: own.dietaryTags,
    source: own.source,
    estimateBasis: own.estimateBasis,
    reviewStatus: own.reviewStatus,
    meta: own.meta,
  };
  if (row.aa) food.aminoD = aminoOf(row.aa);
  // `defineProperty` makes the row non-enumerable, which is why spreading a food passes it over.
  Object.defineProperty(food, ROW, { value: row });
  return Object.defineProperty(food, 'micros', MICROS_WHEN_ASKED);
}

/** Under which a decoded food keeps its row, for what is seldom asked. Copies of the food don't have it. */
const ROW = Symbol('row');
type Decoded = { readonly [ROW]?: FoodRow };

/**
 * Writing out thirty further nutrients for thousands of foods would take as long as all the rest, and the search asks
 * for none. So a food's `micros` are made when somebody first reads them, and are then a value like any other.
 */
const MICROS_WHEN_ASKED: PropertyDescriptor = {
  configurable: true,
  enumerable: true,
  // The plain value takes the getter's place on the food that was read, which works only while the
  // property is configurable. A food that was frozen before its first reading would throw here.
  get(this: Decoded) {
    const value = microsOf(this[ROW]?.v ?? []);
    Object.defineProperty(this, 'micros', { value, configurable: true, enumerable: true, writable: true });
    return value;
  },
};

/**
 * A database food's names, then its other names, as `normalizeFoodSearch` gives them and joined by "|", without the work
 * of folding them; nothing for other foods.
 */
export function foldedNames(food: FoodRecord & Decoded): readonly [string, string] | undefined {
  const row = food[ROW];
  return row && [row.w, row.a ?? ''];
}

function isIngredientGroup(group: string): boolean {
  // "bread" is a group name and makes an ingredient. "pastry" isn't one, and "other" is excepted,
  // so both count as dishes.
  return group in GROUP_NAMES && group !== 'other';
}

function recipeSource(importedAt: string): FoodSource {
  return {
    id: 'velmo-recipe-usda',
    url: SOURCE_SITE,
    license: 'Original recipe; USDA FoodData Central ingredient values (CC0-1.0)',
    quality: 'recipe_estimate',
    importedAt,
  };
}

function usdaSource(src: string, fdcId: number | undefined, importedAt: string): FoodSource {
  const source: FoodSource = {
    id: `usda-${src}`,
    url: `${SOURCE_SITE}/food-details/${fdcId ?? ''}/nutrients`,
    license: 'CC0-1.0',
    quality: 'source_reported',
    importedAt,
  };
  if (fdcId) source.externalId = String(fdcId);
  return source;
}

// Lists are read by place here, not taken apart: that is several times slower on the phone's engine.

function namesOf(names: FoodRow['n']): FoodNames {
  // Rows put English before Arabic. The third name is optional, and without it the key `arEG` is
  // absent, not undefined.
  const arEG = names[2];
  return arEG ? { ar: names[1], en: names[0], arEG } : { ar: names[1], en: names[0] };
}

function stateOf(state = ''): FoodState {
  // A missing or unknown state falls back to "as_sold".
  return STATES.includes(state) ? (state as FoodState) : 'as_sold';
}

/** The places are those of `documentNutrientKeys`. */
function nutrientsOf(values: FoodRow['v']): Nutrients {
  return {
    energyKcal: nutrient(values[0]),
    proteinG: nutrient(values[1]),
    carbG: nutrient(values[2]),
    fatG: nutrient(values[3]),
    fiberG: nutrient(values[4]),
    sodiumMg: nutrient(values[SODIUM]),
  };
}

function nutrient(value: number | null | undefined): number | null {
  // Null and a missing place both mean unknown and give null, which keeps them apart from a real
  // 0. A negative amount becomes 0.
  return typeof value === 'number' ? Math.max(0, value) : null;
}

/**
 * Walks from sugar to the end of the row, which may be shorter than the key list. Sodium is passed
 * over because `nutrientsOf` already gives it, and an unknown amount gets no key, where the main
 * nutrients would say null.
 */
function microsOf(values: FoodRow['v']): AmountMap {
  const micros: AmountMap = {};
  for (let at = FIRST_MICRO; at < values.length; at += 1) {
    const key = documentNutrientKeys[at];
    const value = values[at];
    if (key !== undefined && at !== SODIUM && typeof value === 'number') micros[key] = value;
  }
  return micros;
}

/** The places are those of `aminoKeys`. */
function aminoOf(grams: readonly number[]): AmountMap {
  return {
    his: grams[0] ?? 0,
    ile: grams[1] ?? 0,
    leu: grams[2] ?? 0,
    lys: grams[3] ?? 0,
    saa: grams[4] ?? 0,
    aaa: grams[5] ?? 0,
    thr: grams[6] ?? 0,
    trp: grams[7] ?? 0,
    val: grams[8] ?? 0,
  };
}

/** A dish can always be had by the serving. */
function portionsOf({ k, sv, sn, po = [] }: FoodDbRow): FoodPortion[] {
  const portions = po.map(portionOf);
  // Needs a serving weight, and a row that doesn't list a portion with this id itself. The serving
  // goes first: with `sv` 250 and no `sn` it is "1 serving" of 250 g, ahead of the row's own
  // portions.
  if (k === 'd' && sv && !portions.some(({ id }) => id === 'serving')) {
    const [en, ar] = sn ?? ['1 serving', 'حصة'];
    portions.unshift(portionOf(['serving', en, ar, sv]));
  }
  return portions;
}

function portionOf(portion: PortionRow): FoodPortion {
  return { id: portion[0], names: { ar: portion[2], en: portion[1] }, grams: portion[3], approximate: true };
}

function ingredientOf([en, ar, g, dryG]: IngredientRow) {
  // An empty Arabic name falls back to the English one. `dryG` is compared with undefined, so a 0
  // would be kept.
  return { names: { en, ar: ar || en }, g, ...(dryG !== undefined && { dryG }) };
}

function metaOf(row: FoodDbRow): FoodMeta {
  // Cost and popularity are forced into their ranges: a `$` of 7 becomes 5, a `p` of 0 becomes 1.
  const meta: Writable<FoodMeta> = {
    kind: row.k === 'd' ? 'dish' : 'ingredient',
    group: row.g,
    slots: slotsOf(row.s ?? 0),
    roles: commaList(row.r),
    costTier: within(row.$, 1, 5),
    popular: within(row.p, 1, 3),
    icon: row.ic,
    tier: 'curated',
  };
  // From here on a field is set only when the row has something other than an empty text or 0, so
  // whoever reads one must expect it to be missing.
  if (row.c) meta.cuisine = row.c;
  if (row.av) meta.availability = row.av;
  if (row.pm) meta.prepMinutes = row.pm;
  if (row.eq) meta.equipment = commaList(row.eq);
  if (row.sv) meta.servingG = row.sv;
  if (row.sn) meta.servingName = { en: row.sn[0], ar: row.sn[1] };
  if (row.ing) meta.ingredients = row.ing.map(ingredientOf);
  if (row.cf) meta.confidence = row.cf;
  if (row.cost) meta.costPer100g = row.cost;
  if (row.f) meta.fdcId = row.f;
  if (row.pr)
    meta.products = row.pr.map(([names, one, packet]) => ({ names: names.split('|'), one, packet }));
  if (row.ds) meta.description = { en: row.ds[0], ar: row.ds[1] };
  return meta;
}

function within(value: number, low: number, high: number): number {
  return Math.min(high, Math.max(low, value));
}

/** Reads each text once; foods that say the same share the value, which nobody changes. */
function remembered<Text, Value>(read: (text: Text) => Value): (text: Text) => Value {
  const values = new Map<Text, Value>();
  return (text) => {
    const known = values.get(text);
    if (known !== undefined) return known;
    const value = read(text);
    values.set(text, value);
    return value;
  };
}

/**
 * Missing and empty text both give an empty list, and empty pieces are dropped: "EG,,SA" gives EG
 * and SA.
 */
const commaList = remembered((text: string | undefined): string[] => (text ?? '').split(',').filter(Boolean));
const distinctList = remembered((text: string | undefined): string[] => [...new Set(commaList(text))]);
/**
 * 71 is 64 + 4 + 2 + 1. Bits 0, 1 and 2 give breakfast, lunch and dinner; bit 6 has no slot and is
 * ignored.
 */
const slotsOf = remembered((bits: number): MealSlot[] => SLOTS.filter((_, bit) => (bits >> bit) & 1));

/** "milk,egg?" contains milk and may contain egg. */
const allergensOf = remembered((list: string | undefined): Allergens => {
  // Must be a copy, or one food's allergens would end up in the template for all later ones.
  const allergens: Required<Allergens> = { ...NO_ALLERGENS };
  for (const piece of commaList(list)) {
    const name = piece.replace('?', '');
    // A name that the template lacks, such as "celery", is dropped without an error.
    if (name in allergens) {
      allergens[name as keyof Allergens] = piece.endsWith('?') ? 'may_contain' : 'contains';
    }
  }
  return allergens;
});
