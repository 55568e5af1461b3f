/*
 * Turns the estimate of a plate into foods, totals, a logged meal and an entry in the scan
 * history. An item points either to a known food or to its own estimated values, and itemFood
 * makes that choice for the totals, the dish name and the log alike. Corrections return new items,
 * and marking one as confirmed takes its portion range out of the logged meal. Scans are kept
 * under their scanId, so checking a scan and then logging it leaves one entry; a meal that was
 * told in words is logged without one.
 */
import { clamp, localDay, type MealEstimate, type MealSlot } from '@velmo/contracts';
import {
  createMealComponent,
  defaultServingGrams,
  estimateEnergyRange,
  estimateFoodRecord,
  type FoodRecord,
  haramReason,
  type MealComponent,
  type MealProteinQuality,
  mealProteinQuality,
  newMeal,
  nutrientsForGrams,
  resolveQuantity,
  searchFoodsV2,
  withPortionRange,
} from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import type {
  ResolvedMealEstimate,
  ScanHistoryEntry,
  ScannedItem,
} from '../../../state/records/scan-history';
import { appFoods, findFood } from '../foods/app-foods';
import type { Moment } from './log-meals';

type FoodState = Pick<AppState, 'customFoods'>;

/** The server takes corrections of no more. */
const MOST_GRAMS = 3000;
/**
 * The history is kept newest first, so the oldest scans drop out beyond this number.
 */
const MOST_SCANS = 40;

/** The items that the app may show. */
export const halalItems = ({ items }: ResolvedMealEstimate): ScannedItem[] =>
  items.filter(({ nameAr, nameEn }) => !haramReason({ names: { ar: nameAr, en: nameEn }, dietaryTags: [] }));

/** The food behind an item: the matched one, unless there is none or the user trusts the estimate more. */
export function itemFood(state: FoodState, item: ScannedItem, now: string): FoodRecord {
  // A foodId that is no longer found, such as that of a deleted custom food, ends at the estimate
  // too, so an item always has a food.
  const matched = item.useEstimate || item.foodId === null ? undefined : findFood(state, item.foodId);
  return matched ?? estimateFoodRecord(item, `photo-${item.key}`, now);
}

export type EstimateTotals = {
  readonly kcal: number;
  readonly proteinG: number;
  readonly carbG: number;
  readonly fatG: number;
  readonly quality: MealProteinQuality | undefined;
  /** What the meal may come to, in kcal. */
  readonly range: { readonly low: number; readonly high: number };
};

/**
 * Sums the plate as it stands, without changing state. The number of hidden extras goes only into
 * the range, never into the kcal or the nutrients.
 */
export function estimateTotals(
  state: FoodState,
  items: readonly ScannedItem[],
  hiddenExtras: number,
): EstimateTotals {
  // Each item is paired with its food once, so the sums, the protein quality and the range can't
  // disagree about which food was meant.
  const eaten = items.map((item) => ({ item, food: itemFood(state, item, '') }));
  const nutrients = eaten.map(({ item, food }) => nutrientsForGrams(food, item.grams));
  // A nutrient that a food doesn't know counts as 0, so a total may be too low but is never
  // missing.
  const sum = (key: 'energyKcal' | 'proteinG' | 'carbG' | 'fatG') =>
    nutrients.reduce((total, each) => total + (each[key] ?? 0), 0);
  // Protein quality is worked out from components, which get at least 1 g here, while the sums and
  // the range use the weight as it is: an item of 0 g adds no kcal.
  return {
    kcal: sum('energyKcal'),
    proteinG: sum('proteinG'),
    carbG: sum('carbG'),
    fatG: sum('fatG'),
    quality: mealProteinQuality(eaten.map(({ item, food }) => componentOf(food, Math.max(1, item.grams)))),
    range: estimateEnergyRange(
      eaten.map(({ item, food }) => ({
        kcalPer100: food.nutrientsPer100g.energyKcal ?? 0,
        grams: item.grams,
        range: item.range,
        confirmed: item.confirmed ?? false,
      })),
      hiddenExtras,
    ),
  };
}

const componentOf = (food: FoodRecord, grams: number): MealComponent =>
  createMealComponent(food, resolveQuantity(food, { value: grams }));

/**
 * Tells whether two plates hold the same foods. Grams are left out on purpose, since a new weight
 * must not rename the dish; the order counts, so the same items in another order read as a change.
 */
const foodsOf = (items: readonly ScannedItem[]): string =>
  items.map(({ key, foodId }) => `${key} ${foodId}`).join();

/** Once other foods are on the plate, the dish is called after them. */
export function withDishOf(
  state: FoodState,
  estimate: ResolvedMealEstimate,
  { before, after }: Readonly<Record<'before' | 'after', readonly ScannedItem[]>>,
): ResolvedMealEstimate {
  if (after.length === 0 || foodsOf(before) === foodsOf(after)) return estimate;
  // The names come from the food behind each item, not from what the scan called it: a matched
  // "rice" may appear as "Boiled white rice (no fat)".
  const names = after.map((item) => itemFood(state, item, '').names);
  const dish = { ar: names.map(({ ar }) => ar).join(' + '), en: names.map(({ en }) => en).join(' + ') };
  return { ...estimate, dish };
}

/** Somewhat more or less of an item; whoever says so has looked at the plate. */
export const withMore = (item: ScannedItem): ScannedItem => reweighed(item, 1.15);
/**
 * Less and more don't cancel out: 100 g becomes 85 g, and more of that is 97.75, rounded to 98 g.
 */
export const withLess = (item: ScannedItem): ScannedItem => reweighed(item, 0.85);

/**
 * The range stays as it was, so the new weight may lie outside it. Logging ignores the range of a
 * confirmed item, and previousEstimate widens it to include the weight.
 */
const reweighed = (item: ScannedItem, factor: number): ScannedItem => ({
  ...item,
  grams: clamp(Math.round(item.grams * factor), 1, MOST_GRAMS),
  confirmed: true,
});

/**
 * Matches an item to another food and keeps its key, weight and estimated values. useEstimate has
 * to be cleared, or itemFood would go on ignoring the new foodId.
 */
export const withFood = (item: ScannedItem, { id }: FoodRecord): ScannedItem => ({
  ...item,
  foodId: id,
  source: 'database',
  useEstimate: false,
});

/** A food that the user adds to an estimate. */
export function addedItem(
  { id, names, nutrientsPer100g, ...food }: FoodRecord,
  newId: () => string,
  grams = defaultServingGrams(food),
): ScannedItem {
  // The food's own values also fill the estimate, with 0 for what is unknown, so the item still
  // has numbers when the user prefers the estimate or the food is gone.
  const { energyKcal, proteinG, carbG, fatG, fiberG, sodiumMg } = nutrientsPer100g;
  // The new id in the key keeps the same food apart when it is added twice. The range runs from
  // half to twice the weight: 100 g may be 50 to 200 g.
  return {
    key: `extra-${newId()}`,
    nameEn: names.en,
    nameAr: names.ar,
    grams,
    range: [grams * 0.5, grams * 2],
    preparation: 'unknown',
    confidence: 'medium',
    foodId: id,
    source: 'database',
    estimatePer100: {
      kcal: energyKcal ?? 0,
      proteinG: proteinG ?? 0,
      carbG: carbG ?? 0,
      fatG: fatG ?? 0,
      fiberG: fiberG ?? 0,
      sugarG: 0,
      sodiumMg: sodiumMg ?? 0,
    },
    alternatives: [],
  };
}

/** Whole words of an extra, and what they are looked up by. */
const EXTRA_SEARCH_TERMS: readonly (readonly [word: string, term: string])[] = [
  ['oil', 'sunflower oil'],
  ['butter', 'butter'],
  ['ghee', 'ghee'],
  ['sugar', 'sugar'],
  ['tahini', 'tahini'],
  ['mayonnaise', 'mayonnaise'],
  ['cheese', 'white cheese'],
  ['sauce', 'tomato sauce'],
  ['honey', 'honey'],
];

/**
 * Used for any hit among oils and fats, even when the food lists portions of its own.
 */
const SPOON_OF_FAT_G = 14;
/**
 * The fallback for other ingredients that list no portion.
 */
const SOME_G = 15;

export type ExtraFood = { readonly food: FoodRecord; readonly grams: number };

/** The ingredient that an extra most likely is; undefined when nothing fits. */
export function extraFood(state: FoodState, extra: string, country: string): ExtraFood | undefined {
  // Splits at whatever isn't a letter, in any script: "cooking oil" gives "cooking" and "oil",
  // while "boiled" stays one word and doesn't match "oil".
  const words = extra.toLowerCase().split(/[^\p{L}]+/u);
  // The first entry of the table wins, not the first word of the extra: "butter sauce" is looked
  // up as butter. Without a match the extra itself is the search term.
  const term = EXTRA_SEARCH_TERMS.find(([word]) => words.includes(word))?.[1] ?? extra;
  const [hit] = searchFoodsV2(term, appFoods(state), { kinds: ['ingredient'], country, limit: 1 });
  if (!hit) return undefined;
  const { food } = hit;
  const grams = food.meta?.group === 'oils_fats' ? SPOON_OF_FAT_G : (food.portions[0]?.grams ?? SOME_G);
  return { food, grams };
}

const MOST_ITEMS = 12;
const MOST_EXTRAS = 6;

/** The estimate as the server takes it back with a correction: what is beyond its limits is cut to fit. */
export function previousEstimate(
  { isFood, dish, hiddenExtras, question }: ResolvedMealEstimate,
  items: readonly ScannedItem[],
): MealEstimate {
  // Falls back step by step, because an empty name must not be sent: the name, then the one in the
  // other language, then "Food". Trimming comes first, so blanks count as empty.
  const named = (name: string, other: string, longest: number) =>
    name.trim().slice(0, longest) || other.trim().slice(0, longest) || 'Food';
  const weight = (grams: number, most = MOST_GRAMS) => clamp(grams, 1, most);
  return {
    isFood,
    dishNameEn: dish.en.slice(0, 80),
    dishNameAr: dish.ar.slice(0, 80),
    hiddenExtras: hiddenExtras.slice(0, MOST_EXTRAS).map((extra) => extra.slice(0, 60)),
    questionEn: question?.en.slice(0, 160) ?? '',
    questionAr: question?.ar.slice(0, 160) ?? '',
    items: items.slice(0, MOST_ITEMS).map((item) => {
      // The bounds are first stretched to include the weight and then clamped, so low ≤ grams ≤
      // high holds even after cuts. With 8000 g and a range of 150 to 260, the result is 150, 3000
      // and 4000.
      const { nameEn, nameAr, grams, range, preparation, confidence, estimatePer100: per100 } = item;
      return {
        nameEn: named(nameEn, nameAr, 80),
        nameAr: named(nameAr, nameEn, 80),
        matchName: named(nameEn, nameAr, 60),
        grams: weight(grams),
        gramsLow: weight(Math.min(range[0], grams)),
        gramsHigh: weight(Math.max(range[1], grams), 4000),
        preparation,
        confidence,
        per100: {
          kcal: clamp(per100.kcal, 0, 950),
          proteinG: clamp(per100.proteinG, 0, 100),
          carbG: clamp(per100.carbG, 0, 100),
          fatG: clamp(per100.fatG, 0, 100),
          fiberG: clamp(per100.fiberG, 0, 60),
          sugarG: clamp(per100.sugarG, 0, 100),
          sodiumMg: clamp(per100.sodiumMg, 0, 40_000),
        },
      };
    }),
  };
}

/**
 * A scan as the user leaves it. The items here are the corrected ones, and they replace those
 * inside the estimate when the scan is stored.
 */
export type FinishedScan = {
  readonly scanId: string;
  readonly estimate: ResolvedMealEstimate;
  readonly items: readonly ScannedItem[];
  /** It was told in words: no photo stands behind it. */
  readonly isDescribed?: boolean;
};

/** Keeps a scan without counting it. */
export const withScanChecked = (state: AppState, scan: FinishedScan, now: string): AppState =>
  withScan(state, scan, now);

/** Logs a scan as a meal, and keeps it. Nothing changes without food on the plate. */
export function withScanLogged(
  state: AppState,
  scan: FinishedScan,
  { slot, day }: { readonly slot: MealSlot; readonly day: string | undefined },
  { now, newId }: Moment,
): AppState {
  // Items of 0 g are dropped before any component is made, so a plate with nothing but those
  // returns the same state and leaves no history entry.
  const components = scan.items
    .filter(({ grams }) => grams > 0)
    .map((item) => {
      const component = componentOf(itemFood(state, item, now), item.grams);
      // A confirmed item is logged as an exact weight. Any other keeps its range, marked as coming
      // from a photo unless the meal was told in words.
      return item.confirmed
        ? component
        : withPortionRange(component, item.range, { photo: !scan.isDescribed });
    });
  if (components.length === 0) return state;
  const { id: ownerId, timezone } = state;
  const today = localDay(now, timezone);
  // Only a photo scan leaves its scanId on the meal, since a described one gets no history entry
  // for it to point to.
  const meal = {
    ...newMeal(components, slot, { id: newId, ownerId, day: day ?? today, today, now, timezone }),
    ...(!scan.isDescribed && { scanId: scan.scanId }),
  };
  const logged = { ...state, meals: [...state.meals, meal] };
  // The meal must exist first, because its id goes into the history entry and links the scan to
  // it.
  return scan.isDescribed ? logged : withScan(logged, scan, now, meal.id);
}

function withScan(
  state: AppState,
  { scanId, estimate, items }: FinishedScan,
  now: string,
  loggedMealId?: string,
): AppState {
  const entry: ScanHistoryEntry = {
    id: scanId,
    at: now,
    result: { ...estimate, items },
    ...(loggedMealId !== undefined && { loggedMealId }),
  };
  // An earlier entry of the same scan is taken out, so the new one replaces it and moves to the
  // front.
  const others = (state.scanHistory ?? []).filter(({ id }) => id !== scanId);
  return { ...state, scanHistory: [entry, ...others].slice(0, MOST_SCANS) };
}

/** What the server thought of it, in kcal. */
export const scannedKcal = ({ result }: ScanHistoryEntry): number =>
  Math.round(
    result.items.reduce((sum, { estimatePer100, grams }) => sum + (estimatePer100.kcal * grams) / 100, 0),
  );
