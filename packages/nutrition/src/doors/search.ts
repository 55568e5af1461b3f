export {
  barcodeQueryForms,
  canonicalBarcode,
  cleanBarcode,
  expandUpcE,
  gtinCheckValid,
  sameBarcode,
} from '../barcodes/barcode';
export { normalizeFoodSearch } from '../search/normalize-food-search';
export { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
export { popularFoods } from '../search/popular-foods';
export { normalizeQueryToken } from '../search/query-words';
export { getFood, lookupBarcode, searchFoods } from '../search/search-foods';
export { type FoodSearchHit, searchFoodsV2 } from '../search/search-foods-v2';
export { FOOD_SYNONYMS } from '../search/synonyms';
export { foodUseCounts, usualFoods } from '../search/usual-foods';
