import type { HaramReason } from '../guards/halal';
import { decodeFood, decodeReference, type RowOrigin } from './decode-food';
import type { FoodRecord } from './food';
import { FOOD_DB_JSON, FOOD_DB_PARTS } from './food-db.generated';
import { FOOD_DB_EXTENDED_JSON } from './food-db-extended.generated';
import { FOOD_DB_HEADER } from './food-db-header.generated';
import type {
  FoodDbSource,
  FoodDocument,
  MealTemplateRow,
  ReferenceDocument,
  Withheld,
  WordTable,
} from './food-documents';

/** Names the data that a food's values come from. */
export const foodDbVersion = `${FOOD_DB_HEADER.version}-accuracy-20261018`;
export const foodDbSources: readonly FoodDbSource[] = FOOD_DB_HEADER.sources;
/** Every icon that a food may have, in alphabetical order. */
export const foodIconIds: readonly string[] = FOOD_DB_HEADER.icons;

/** What was left out for not being halal, by food id. Each list is filled when its foods are first asked for. */
export const haramWithheld = {
  database: new Map<string, HaramReason>(),
  reference: new Map<string, HaramReason>(),
} as const;

const importedAt = FOOD_DB_HEADER.built.slice(0, 10);

export type FoodsRead = {
  readonly list: readonly FoodRecord[];
  readonly byId: ReadonlyMap<string, FoodRecord>;
  readonly words: WordTable;
};
type CuratedFoods = FoodsRead & { readonly meals: readonly MealTemplateRow[] };
let curated: CuratedFoods | undefined;
let reference: FoodsRead | undefined;

/** The curated foods, the commonest first. The same list on every call. */
export function databaseFoods(): readonly FoodRecord[] {
  return curatedFoods().list;
}

/** A plain list of thousands of further foods, read when first asked for. */
export function referenceFoods(): readonly FoodRecord[] {
  return otherFoods().list;
}

export function databaseFood(id: string): FoodRecord | undefined {
  return id.startsWith('ref-') ? referenceFood(id) : curatedFoods().byId.get(id);
}

export function referenceFood(id: string): FoodRecord | undefined {
  return otherFoods().byId.get(id);
}

/** The lists of foods that were asked for so far, with their words. */
export function foodsRead(): readonly FoodsRead[] {
  return [curated, reference].filter((foods) => foods !== undefined);
}

/** The rows of ready-made meals that stand beside the curated foods. */
export function mealRows(): readonly MealTemplateRow[] {
  return curatedFoods().meals;
}

function curatedFoods() {
  curated ??= readCuratedFoods();
  return curated;
}

function otherFoods() {
  reference ??= readReferenceFoods();
  return reference;
}

/** Reads the curated foods for whoever asks next, and may pause between two steps. */
export function* gettingFoodsReady(): Generator<void> {
  if (curated) return;
  const read = yield* readingCuratedFoods();
  curated ??= read;
}

/** Reads the curated foods anew; `databaseFoods` remembers them. */
export function readCuratedFoods(): CuratedFoods {
  const reading = readingCuratedFoods();
  for (;;) {
    const { done, value } = reading.next();
    if (done) return value;
  }
}

function* readingCuratedFoods(): Generator<void, CuratedFoods> {
  const document: Omit<FoodDocument, 'foods'> = JSON.parse(FOOD_DB_JSON);
  const origin: RowOrigin = { version: foodDbVersion, importedAt };
  record(haramWithheld.database, document.withheld);
  const foods: FoodRecord[] = [];
  for (const part of FOOD_DB_PARTS) {
    yield;
    const rows: FoodDocument['foods'] = JSON.parse(part());
    for (const row of rows) foods.push(decodeFood(row, origin));
  }
  yield;
  return { ...indexed(foods, document.words), meals: document.meals };
}

/** Reads the reference foods anew; `referenceFoods` remembers them. */
export function readReferenceFoods(): FoodsRead {
  const document: ReferenceDocument = JSON.parse(FOOD_DB_EXTENDED_JSON);
  const { referenceVersion: version } = FOOD_DB_HEADER;
  const origin: RowOrigin = { version, importedAt, categories: document.categories };
  record(haramWithheld.reference, document.withheld);
  const foods = document.foods.map((row) => decodeReference(row, origin));
  return indexed(foods, document.words);
}

/** The guards ran when the documents were made, so that the phone needn't run them. */
function indexed(foods: readonly FoodRecord[], words: WordTable): FoodsRead {
  return { list: Object.freeze(foods), byId: new Map(foods.map((food) => [food.id, food])), words };
}

function record(reasons: Map<string, HaramReason>, withheld: Withheld): void {
  for (const [id, reason] of Object.entries(withheld)) reasons.set(id, reason);
}
