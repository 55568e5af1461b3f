import {
  barcodeQueryForms,
  offProductUrl,
  offSearchUrl,
  type PackagedProduct,
  parseOffProduct,
  parseOffSearch,
} from '@velmo/nutrition';

export type ProductLookup =
  | { readonly status: 'found'; readonly product: PackagedProduct }
  | { readonly status: 'not_found' | 'unavailable'; readonly product: null };

const HEADERS = { 'User-Agent': 'Velmo/1.0 (Android/iOS gym training app)' };
const FORMS_TRIED = 2;
const SHORTEST_QUERY = 3;
const MOST_PRODUCTS = 15;
const FRESH_MS = 600_000;
const MOST_SEARCHES = 61;

const NOT_FOUND: ProductLookup = { status: 'not_found', product: null };
const UNAVAILABLE: ProductLookup = { status: 'unavailable', product: null };

/** Asks the open database of packaged food for a barcode. `barcodeType` is what the scanner calls the code. */
export async function lookupOpenFoodFacts(
  barcode: string,
  signal?: AbortSignal,
  barcodeType?: string,
): Promise<ProductLookup> {
  const forms = barcodeQueryForms(barcode, barcodeType).slice(0, FORMS_TRIED);
  const [cleaned = ''] = forms;
  try {
    for (const form of forms) {
      const response = await ask(offProductUrl(form), signal);
      if (response.status === 404) continue;
      if (!response.ok) return UNAVAILABLE;
      const { status, product } = (await response.json()) ?? {};
      if (product && status !== 0) return { status: 'found', product: parseOffProduct(cleaned, product) };
    }
    return NOT_FOUND;
  } catch {
    // No way to the database, no patience of the caller, or no sense in the answer.
    return UNAVAILABLE;
  }
}

type Search = { readonly atMs: number; readonly products: readonly PackagedProduct[] };

/** The earliest first. */
const searches = new Map<string, Search>();

/** Whether a text is long enough to ask for products of that name; digits alone are a barcode. */
export const isProductQuery = (query: string): boolean =>
  query.length >= SHORTEST_QUERY && !/^\d+$/.test(query);

/** The packaged products of a name, those of the country first; null when the database can't be asked. */
export async function searchOpenFoodFacts(
  text: string,
  country?: string,
  signal?: AbortSignal,
): Promise<readonly PackagedProduct[] | null> {
  const query = text.trim().replace(/\s+/g, ' ');
  if (!isProductQuery(query)) return [];
  const key = `${country ?? ''}|${query.toLowerCase()}`;
  const known = searches.get(key);
  if (known && Date.now() - known.atMs < FRESH_MS) return known.products;
  try {
    const response = await ask(offSearchUrl(query), signal);
    if (!response.ok) return null;
    const options = country === undefined ? {} : { country };
    const products = parseOffSearch(await response.json(), options).slice(0, MOST_PRODUCTS);
    remember(key, products);
    return products;
  } catch {
    return null;
  }
}

function remember(key: string, products: readonly PackagedProduct[]): void {
  const [earliest] = searches.keys();
  if (searches.size >= MOST_SEARCHES && earliest !== undefined) searches.delete(earliest);
  searches.set(key, { atMs: Date.now(), products });
}

const ask = (url: string, signal: AbortSignal | undefined): Promise<Response> =>
  fetch(url, { headers: HEADERS, ...(signal && { signal }) });
