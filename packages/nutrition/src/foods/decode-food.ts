import type { MealSlot } from '@velmo/contracts';
import type { Allergens, FoodNames, FoodPortion, FoodRecord, FoodState } from './food';
import { aminoKeys, documentNutrientKeys, type FoodDbRow, type ReferenceRow } from './food-documents';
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

const SLOTS: readonly MealSlot[] = ['breakfast', 'lunch', 'dinner', 'snack', 'suhoor', 'iftar'];
const STATES: readonly string[] = ['raw', 'cooked', 'drained', 'dry', 'as_sold'] satisfies FoodState[];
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

/** A curated food, as its row tells it. */
export function decodeFood(row: FoodDbRow, origin: RowOrigin): FoodRecord {
  const isRecipe = row.src === 'recipe';
  const micros = microsOf(row.v);
  const tags = [...new Set(listed(row.t))];
  if ((micros.alcoholG ?? 0) > TRACE_OF_ALCOHOL_G && !tags.includes('contains_alcohol')) {
    tags.push('contains_alcohol');
  }
  return {
    ...commonParts(row, origin, micros),
    countryCodes: row.cc === '*' ? [] : listed(row.cc),
    portions: portionsOf(row),
    dietaryTags: tags,
    source: {
      id: isRecipe ? 'velmo-recipe-usda' : `usda-${row.src}`,
      url: sourceUrl(row.src, row.f),
      ...(row.f && { externalId: String(row.f) }),
      license: isRecipe ? 'Original recipe; USDA FoodData Central ingredient values (CC0-1.0)' : 'CC0-1.0',
      quality: isRecipe ? 'recipe_estimate' : 'source_reported',
      importedAt: origin.importedAt,
    },
    estimateBasis: isRecipe ? 'recipe_calculated' : 'analytical',
    reviewStatus: isRecipe ? 'needs_local_review' : 'source_imported',
    ...(row.d && { densityGPerMl: row.d }),
    ...(row.e && { edibleFraction: row.e }),
    meta: metaOf(row),
  };
}

/** A reference food: nutrients and names, without what the meal planner needs. */
export function decodeReference(row: ReferenceRow, origin: RowOrigin): FoodRecord {
  const fdcId = Number(row.i.slice('ref-'.length));
  const category = row.uc === undefined ? undefined : origin.categories?.[row.uc];
  return {
    ...commonParts(row, origin, microsOf(row.v)),
    countryCodes: [],
    portions: (row.po ?? []).map(portionOf),
    dietaryTags: listed(row.t),
    source: {
      id: `usda-${row.src}`,
      url: sourceUrl(row.src, fdcId),
      externalId: String(fdcId),
      license: 'CC0-1.0',
      quality: 'source_reported',
      importedAt: origin.importedAt,
    },
    estimateBasis: 'analytical',
    reviewStatus: 'source_imported',
    meta: {
      kind: row.g in GROUP_NAMES && row.g !== 'other' ? 'ingredient' : 'dish',
      group: row.g,
      slots: [],
      roles: [],
      costTier: 2,
      popular: 1,
      icon: row.ic,
      fdcId,
      tier: 'reference',
      ...(category !== undefined && { sourceCategory: category }),
    },
  };
}

function commonParts(row: FoodDbRow | ReferenceRow, { version }: RowOrigin, micros: AmountMap) {
  return {
    id: row.i,
    version,
    names: namesOf(row.n),
    aliases: listed(row.a, '|'),
    state: (row.st !== undefined && STATES.includes(row.st) ? row.st : 'as_sold') as FoodState,
    nutrientsPer100g: nutrientsOf(row.v),
    allergens: allergensOf(row.al),
    micros,
    ...(row.aa && { aminoD: aminoOf(row.aa) }),
  };
}

function namesOf([en, ar, arEG]: FoodDbRow['n']): FoodNames {
  return arEG ? { ar, en, arEG } : { ar, en };
}

/** The places are those of `documentNutrientKeys`. */
function nutrientsOf(values: FoodDbRow['v']): Nutrients {
  return {
    energyKcal: nutrient(values[0]),
    proteinG: nutrient(values[1]),
    carbG: nutrient(values[2]),
    fatG: nutrient(values[3]),
    fiberG: nutrient(values[4]),
    sodiumMg: nutrient(values[SODIUM]),
  };
}

const SODIUM = documentNutrientKeys.indexOf('sodiumMg');
const FIRST_MICRO = documentNutrientKeys.indexOf('sugarG');

function nutrient(value: number | null | undefined): number | null {
  return typeof value === 'number' ? Math.max(0, value) : null;
}

function microsOf(values: FoodDbRow['v']): AmountMap {
  const micros: AmountMap = {};
  for (let at = FIRST_MICRO; at < values.length; at += 1) {
    const key = documentNutrientKeys[at];
    const value = values[at];
    if (key !== undefined && at !== SODIUM && typeof value === 'number') micros[key] = value;
  }
  return micros;
}

function aminoOf(grams: readonly number[]): AmountMap {
  const amino: AmountMap = {};
  aminoKeys.forEach((key, at) => {
    amino[key] = grams[at] ?? 0;
  });
  return amino;
}

/** "milk,egg?" contains milk and may contain egg. */
function allergensOf(list: string | undefined): Allergens {
  const allergens: Required<Allergens> = { ...NO_ALLERGENS };
  for (const piece of listed(list)) {
    const name = piece.replace('?', '');
    if (name in allergens) {
      allergens[name as keyof Allergens] = piece.endsWith('?') ? 'may_contain' : 'contains';
    }
  }
  return allergens;
}

/** A dish can always be had by the serving. */
function portionsOf({ k, sv, sn, po = [] }: FoodDbRow): FoodPortion[] {
  const portions = po.map(portionOf);
  if (k === 'd' && sv && !portions.some(({ id }) => id === 'serving')) {
    const [en, ar] = sn ?? ['1 serving', 'حصة'];
    portions.unshift(portionOf(['serving', en, ar, sv]));
  }
  return portions;
}

function portionOf([id, en, ar, grams]: readonly [string, string, string, number]): FoodPortion {
  return { id, names: { ar, en }, grams, approximate: true };
}

function metaOf(row: FoodDbRow): FoodMeta {
  return {
    kind: row.k === 'd' ? 'dish' : 'ingredient',
    group: row.g,
    ...(row.c && { cuisine: row.c }),
    slots: SLOTS.filter((_, bit) => ((row.s ?? 0) >> bit) & 1),
    roles: listed(row.r),
    costTier: within(row.$, 1, 5),
    popular: within(row.p, 1, 3),
    ...(row.av && { availability: row.av }),
    ...(row.pm && { prepMinutes: row.pm }),
    ...(row.eq && { equipment: listed(row.eq) }),
    icon: row.ic,
    ...(row.sv && { servingG: row.sv }),
    ...(row.sn && { servingName: { en: row.sn[0], ar: row.sn[1] } }),
    ...(row.ing && { ingredients: row.ing.map(([en, ar, g]) => ({ names: { en, ar: ar || en }, g })) }),
    ...(row.cf && { confidence: row.cf }),
    ...(row.cost && { costPer100g: row.cost }),
    ...(row.f && { fdcId: row.f }),
    ...(row.ds && { description: { en: row.ds[0], ar: row.ds[1] } }),
    tier: 'curated',
  };
}

function listed(text: string | undefined, separator = ','): string[] {
  return text ? text.split(separator).filter(Boolean) : [];
}

function within(value: number, low: number, high: number): number {
  return Math.min(high, Math.max(low, value));
}

function sourceUrl(source: string, fdcId: number | undefined): string {
  return source === 'recipe' ? SOURCE_SITE : `${SOURCE_SITE}/food-details/${fdcId ?? ''}/nutrients`;
}
