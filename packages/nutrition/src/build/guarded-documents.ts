/*
 * Builds the curated and the reference document from the tables and passes both through the same
 * guards. Draft rows are decoded to food records, corrected in their diet tags, and then either
 * withheld with a reason or written back with their allergens and folded names. Allergens that
 * plain curated foods share by name are gathered first, because both documents are checked against
 * them. The word table comes last, from the rows that were kept.
 */
import type { Allergen } from '@velmo/contracts';
import { decodeFood, decodeReference, type RowOrigin } from '../foods/decode-food';
import { excludedDatabaseFoods } from '../foods/excluded-foods';
import type { FoodRecord } from '../foods/food';
import type {
  FoodDbRow,
  FoodDocument,
  ReferenceDocument,
  ReferenceRow,
  Withheld,
} from '../foods/food-documents';
import { guardDietTags } from '../guards/diet-tags';
import { type HaramReason, haramReason } from '../guards/halal';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { searchTexts } from '../search/search-text';
import { wordTable } from '../search/word-table';
import { type Draft, foodRows, referenceRows } from './food-rows';
import { mayBePork } from './pork-suspects';
import type { FoodTables, UsdaFood } from './tables';
import { allergensByName, withDoubts } from './unsaid-allergens';
import { usdaFoodsById } from './usda-foods';

/**
 * Decoding asks for an origin, but nothing of it is written back to a row.
 */
const NO_ORIGIN: RowOrigin = { version: '', importedAt: '' };

/** The two documents, with halal foods only, whose tags, allergens and names the guards have put right. */
export function foodDocumentsOf(tables: FoodTables): { curated: FoodDocument; reference: ReferenceDocument } {
  // Foods excluded by id go before the guards run, so they don't appear among the withheld ones
  // either.
  const offered = foodRows(tables).filter(({ row }) => !(row.i in excludedDatabaseFoods));
  const decode = (row: FoodDbRow) => decodeFood(row, NO_ORIGIN);
  // Dishes don't teach others their allergens; what is learned from the plain foods is applied to
  // dishes as well.
  const plain = offered.filter(({ row }) => row.k !== 'd');
  const allergensIn = allergensByName(plain.map(({ row }) => guardDietTags(decode({ ...row, w: '' }))));
  const curated = guarded(offered, decode, allergensIn);

  const usdaFood = usdaFoodsById(tables);
  // A reference row stores its category as an index into this list, so the list that the rows are
  // made with must be the one that is written, in the same order.
  const categories = [...new Set(tables.references.map(({ f }) => usdaFood(f).group))].sort();
  const reference = guarded(
    referenceRows(tables, categories),
    (row) => decodeReference(row, NO_ORIGIN),
    allergensIn,
  );

  return {
    curated: { ...curated, meals: tables.meals },
    reference: { ...reference, categories },
  };
}

type AnyRow = FoodDbRow | ReferenceRow;

function guarded<Row extends AnyRow>(
  drafts: readonly Draft<Row>[],
  decode: (row: Row) => FoodRecord,
  allergensIn: (food: FoodRecord) => readonly Allergen[],
) {
  const foods: Row[] = [];
  const withheld: Record<string, HaramReason> = {};
  for (const draft of drafts) {
    // The decoder needs a full row, so the search names are blank until `rowOf` fills them in.
    const row = { ...draft.row, w: '' } as Row;
    const food = guardDietTags(decode(row));
    const reason = reasonToWithhold(food, draft.sources);
    if (reason) withheld[food.id] = reason;
    else foods.push(rowOf(row, withDoubts(food, [...draft.mayContain, ...allergensIn(food)])));
  }
  // The kept rows are decoded anew, so the words match the names and aliases as written.
  const words = wordTable(searchTexts(foods.map(decode)));
  return { foods, withheld: withheld as Withheld, words };
}

/** American tables leave pork unsaid, or say it only in a food's other names. */
function reasonToWithhold(food: FoodRecord, sources: readonly UsdaFood[]): HaramReason | null {
  // The food's own names and tags are judged first, then its sources for unnamed meat, and last
  // the sources' other names, which can also reveal alcohol.
  const reason = haramReason(food);
  if (reason) return reason;
  if (sources.some(mayBePork)) return 'pork';
  const otherNames = sources.flatMap(({ more }) => more ?? []);
  return haramReason({ names: { en: otherNames.join(' | '), ar: '' }, dietaryTags: [] });
}

/** The row with what the guards found, and with its names as the search compares them. */
function rowOf<Row extends AnyRow>(row: Row, { names, aliases, dietaryTags, allergens }: FoodRecord): Row {
  const { en, ar, arEG } = names;
  const folded = [ar, en, arEG ?? ''].map(normalizeFoodSearch);
  // An alias that folds to one of the names, or to another alias, would add nothing to a search.
  const others = new Set(
    aliases.map(normalizeFoodSearch).filter((alias) => alias && !folded.includes(alias)),
  );
  // An allergen known to be absent isn't listed, "contains" gives the bare name, and any other
  // status gets a question mark, as in "milk,soy?".
  const listed = Object.entries(allergens).flatMap(([allergen, status]) => {
    if (status === 'absent') return [];
    return status === 'contains' ? allergen : `${allergen}?`;
  });
  return {
    ...row,
    n: arEG && arEG !== ar ? [en, ar, arEG] : [en, ar],
    w: [...new Set(folded)].filter(Boolean).join('|'),
    a: [...others].join('|'),
    t: dietaryTags.join(','),
    al: listed.join(','),
  };
}
