import type { FoodDatabaseHeader } from '../foods/food-documents';
import { foodDocumentsOf } from './guarded-documents';
import type { FoodTables } from './tables';

const SOURCES: FoodDatabaseHeader['sources'] = [
  { id: 'usda-sr-legacy', release: '2018-04', license: 'CC0-1.0' },
  { id: 'usda-fndds', release: '2024-10-31', license: 'CC0-1.0' },
];
/** When the values were last taken from their sources. */
const BUILT = '2026-12-23T00:00:00Z';

/** The source texts of the modules that hold the food database. */
export function foodModules(tables: FoodTables, digest: (text: string) => string) {
  const { curated, reference } = foodDocumentsOf(tables);
  const curatedText = compactJson(curated);
  const { foods, ...others } = curated;
  const referenceText = compactJson(reference);
  const header: FoodDatabaseHeader = {
    version: `fooddb-${digest(curatedText).slice(0, 10)}`,
    referenceVersion: `fooddb-ref-${digest(referenceText).slice(0, 10)}`,
    built: BUILT,
    sources: SOURCES,
    icons: [...new Set([...curated.foods, ...reference.foods].map(({ ic }) => ic))].sort(),
  };
  return {
    'food-db.generated.ts':
      moduleOf('FOOD_DB_JSON: string', quoted(compactJson(others))) +
      `export const FOOD_DB_PARTS: readonly (() => string)[] = [\n${partsOf(foods).join('\n')}\n];\n`,
    'food-db-extended.generated.ts': moduleOf('FOOD_DB_EXTENDED_JSON: string', quoted(referenceText)),
    'food-db-header.generated.ts': moduleOf('FOOD_DB_HEADER', JSON.stringify(header)),
  };
}

const FOODS_A_PART = 100;

/** Each in a function: a phone takes long to fetch a text, and holds the screen for as long. */
const partsOf = (foods: readonly object[]): string[] =>
  Array.from({ length: Math.ceil(foods.length / FOODS_A_PART) }, (_, part) => {
    const some = foods.slice(part * FOODS_A_PART, (part + 1) * FOODS_A_PART);
    return `  () => ${quoted(compactJson(some))},`;
  });

/** Without the keys whose value says nothing. */
function compactJson(document: object): string {
  return JSON.stringify(document, (key, value) => (isEmpty(value) && !isPlace(key) ? undefined : value));
}

function isEmpty(value: unknown): boolean {
  return value === '' || value === '*' || (Array.isArray(value) && value.length === 0);
}

/** An entry of a list must keep its place. */
function isPlace(key: string): boolean {
  return /^\d*$/.test(key);
}

function moduleOf(declaration: string, value: string): string {
  return `// Made by scripts/generate.mjs. Do not edit.\nexport const ${declaration} = ${value};\n`;
}

function quoted(text: string): string {
  return `'${text.replaceAll('\\', '\\\\').replaceAll("'", "\\'")}'`;
}
