import { cutText } from '@velmo/contracts';

/** Where Open Food Facts answers for a barcode, and for a name. */
export const OFF_PRODUCT_HOST = 'world.openfoodfacts.org';
const OFF_SEARCH_HOST = 'search.openfoodfacts.org';
const LONGEST_QUERY = 80;

/** What is asked of each product. */
export const OFF_FIELDS = [
  'code',
  'product_name',
  'product_name_ar',
  'product_name_en',
  'generic_name',
  'brands',
  'quantity',
  'serving_size',
  'serving_quantity',
  'serving_quantity_unit',
  'product_quantity',
  'product_quantity_unit',
  'nutrition_data_per',
  'nutriments',
  'allergens_tags',
  'traces_tags',
  'categories_tags',
  'image_front_small_url',
  'ingredients_text',
  'ingredients_text_ar',
  'ingredients_text_en',
  'labels_tags',
].join(',');

/** The address that tells of one product; `barcodeQueryForms` gives the codes to ask for. */
export const offProductUrl = (barcode: string, host: string = OFF_PRODUCT_HOST): string =>
  `https://${host}/api/v2/product/${barcode}.json?fields=${OFF_FIELDS}`;

/** The address that finds products by name. */
export function offSearchUrl(query: string, pageSize = 24): string {
  const words = encodeURIComponent(cutText(query.trim(), LONGEST_QUERY));
  return `https://${OFF_SEARCH_HOST}/search?q=${words}&langs=ar,en,fr&page_size=${pageSize}&fields=${OFF_FIELDS},countries_tags`;
}
