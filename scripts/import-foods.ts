/**
 * Takes the values of the foods that the nutrition package's tables name out of the USDA's tables.
 *
 *   npx tsx scripts/import-foods.ts FOLDER
 *
 * FOLDER holds `foods-keys.json`, `foods-sr-legacy-*.json` and `foods-fndds.json`. Run it again when a table in
 * packages/nutrition/data names a food that it didn't name before.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { FoodTableRow, ReferenceTableRow, UsdaFood } from '../packages/nutrition/src/build/tables';
import {
  aminoKeys,
  type DocumentNutrientKey,
  documentNutrientKeys,
} from '../packages/nutrition/src/foods/food-documents';
import { FOOD_TABLES } from './generators/food-database.mjs';

/**
 * One food as the source files hold it; `n` has no keys of its own, so it can be read only
 * together with `foods-keys.json`.
 */
type SourceRecord = {
  id: number;
  name: string;
  more?: string;
  group: string;
  /**
   * Amounts by position: the entry at index 3 belongs to the fourth key of `foods-keys.json`. Null
   * stands for an unknown amount, not for zero.
   */
  n: (number | null)[];
  p: [string, number][];
};

const DATA = fileURLToPath(new URL('../packages/nutrition/data', import.meta.url));

/** What the sources call our nutrients, where the name isn't ours without its unit. */
const SOURCE_KEYS: Partial<Record<DocumentNutrientKey, string[]>> = {
  energyKcal: ['kcal'],
  fiberG: ['fibre'],
  sugarG: ['sugars'],
  folateUg: ['folateDfe'],
  omega3Ala: ['ala'],
  epaDhaG: ['epa', 'dha'],
};
/**
 * Each pair is added up, so `saa` is known only when both `met` and `cys` are. Amino acids not
 * named here are looked up by our own key.
 */
const SOURCE_AMINO_ACIDS: Partial<Record<string, string[]>> = { saa: ['met', 'cys'], aaa: ['phe', 'tyr'] };

const folder = process.argv[2];
if (folder === undefined) {
  console.error('Usage: npx tsx scripts/import-foods.ts FOLDER');
  process.exit(1);
}

/**
 * Has to be filled before `recordsOf` runs, since `amount` finds its values through it; so does
 * `wanted`, by which records are filtered.
 */
const places = new Map(
  readJson<{ key: string }[]>(folder, 'foods-keys.json').map(({ key }, at) => [key, at]),
);
const wanted = wantedIds();
const foods = [...recordsOf('foods-sr-legacy', 'sr'), ...recordsOf('foods-fndds', 'fndds')];
writeFileSync(
  join(DATA, 'usda-foods.json'),
  `[\n${foods.map((food) => JSON.stringify(food)).join(',\n')}\n]\n`,
);

/**
 * Ids that the tables name but no source file has are only printed; the output is written without
 * them.
 */
const found = new Set(foods.map(({ id }) => id));
const missing = [...wanted].filter((id) => !found.has(id));
console.log(`${foods.length} foods. Missing: ${missing.join(', ') || 'none'}`);

/**
 * Gathers ids from the foods' own rows, the items of recipes, the reference rows and the second id
 * of each borrowed pair. The set drops repeats.
 */
function wantedIds(): Set<number> {
  const rows = FOOD_TABLES.flatMap((name) => readJson<FoodTableRow[]>(DATA, `${name}.json`));
  const references = readJson<ReferenceTableRow[]>(DATA, 'reference-rows.json');
  const items = rows.flatMap(({ recipe }) => recipe?.items.map(([id]) => id) ?? []);
  const relatives = readJson<[number, number][]>(DATA, 'borrowed-values.json').map(
    ([, relative]) => relative,
  );
  return new Set([
    ...rows.flatMap(({ f }) => f ?? []),
    ...items,
    ...references.map(({ f }) => f),
    ...relatives,
  ]);
}

/**
 * Sorting the file names keeps the order of the output the same however the folder lists them.
 */
function recordsOf(prefix: string, src: UsdaFood['src']): UsdaFood[] {
  const files = readdirSync(folder as string).filter((name) => name.startsWith(prefix));
  const records = files.sort().flatMap((name) => readJson<SourceRecord[]>(folder as string, name));
  return records.filter(({ id }) => wanted.has(id)).map((record) => usdaFood(record, src));
}

function usdaFood({ id, name, more, group, n, p }: SourceRecord, src: UsdaFood['src']): UsdaFood {
  // Without an entry in `SOURCE_KEYS`, the unit is cut off the key: `proteinG` would be looked up
  // as `protein`, and `saturatedFatG` as `saturated`.
  const v = documentNutrientKeys.map((key) =>
    amount(n, SOURCE_KEYS[key] ?? [key.replace(/(?:FatG|Ug|Mg|G)$/, '')]),
  );
  const aa = aminoKeys.map((key) => amount(n, SOURCE_AMINO_ACIDS[key] ?? [key]));
  // Unknown acids drop out here while zeros stay, so a shorter list than `aa` means that one was
  // unknown, and then `aa` is left out altogether.
  const acids = aa.flatMap((grams) => grams ?? []);
  // Only the nulls at the end of `v` are cut: [1, null, 2, null] becomes [1, null, 2]. Those
  // between must stay, because the position tells the nutrient.
  return {
    id,
    src,
    name,
    ...(more && { more }),
    group,
    v: v.slice(0, v.findLastIndex((value) => value !== null) + 1),
    ...(acids.length === aa.length && { aa: acids }),
    ...(p.length > 0 && { p }),
  };
}

/** The sum of the source's values, unknown when one of them is. */
function amount(values: (number | null)[], keys: string[]): number | null {
  let sum = 0;
  for (const key of keys) {
    const place = places.get(key);
    // A key that the source doesn't list stops the import, whereas a missing value only makes the
    // amount unknown.
    if (place === undefined) throw new Error(`No nutrient "${key}" in the source`);
    const value = values[place];
    if (value === null || value === undefined) return null;
    sum += value;
  }
  // Four decimals also remove the noise of adding floats: 0.1 + 0.2 gives 0.3.
  return Number(sum.toFixed(4));
}

function readJson<Content>(where: string, name: string): Content {
  return JSON.parse(readFileSync(join(where, name), 'utf8'));
}
