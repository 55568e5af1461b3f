/*
 * Turns a search reply into a list of products fit to offer. A hit needs a valid barcode, is read
 * by `parseOffProduct`, and is then judged on its nutrition, name and halal verdict. Those that
 * pass are split into local and other products, joined with the local ones in front, and stripped
 * of repeats. That order matters, because the first record of a product is the one that stays.
 */
import { canonicalBarcode, cleanBarcode } from './barcode';
import { type PackagedProduct, productHaramReason } from './packaged-product';
import { parseOffProduct } from './parse-product';
import { recordIn, textsIn } from './reply-values';

export type ProductSearchOptions = {
  /** Products sold in this country go first. */
  readonly country?: string;
  readonly retrievedAt?: string;
};

/**
 * A country that isn't listed here gives no tag, and the products then keep the order of the
 * reply.
 */
const COUNTRY_TAGS: Readonly<Record<string, string>> = {
  EG: 'en:egypt',
  SA: 'en:saudi-arabia',
  AE: 'en:united-arab-emirates',
  KW: 'en:kuwait',
  QA: 'en:qatar',
  BH: 'en:bahrain',
  OM: 'en:oman',
  JO: 'en:jordan',
  LB: 'en:lebanon',
  MA: 'en:morocco',
  DZ: 'en:algeria',
  TN: 'en:tunisia',
  IQ: 'en:iraq',
  SY: 'en:syria',
  PS: 'en:palestine',
  LY: 'en:libya',
  SD: 'en:sudan',
  YE: 'en:yemen',
  TR: 'en:turkey',
  US: 'en:united-states',
  GB: 'en:united-kingdom',
  FR: 'en:france',
  DE: 'en:germany',
};

/** The products of a search reply that can be trusted and eaten, each once. */
export function parseOffSearch(
  reply: unknown,
  { country, ...options }: ProductSearchOptions = {},
): PackagedProduct[] {
  const hits = recordIn(reply)?.hits;
  // A reply of another shape gives an empty list instead of an error.
  const found: readonly unknown[] = Array.isArray(hits) ? hits : [];
  const countryTag = country === undefined ? undefined : COUNTRY_TAGS[country];
  const local: PackagedProduct[] = [];
  const others: PackagedProduct[] = [];
  for (const hit of found.map(recordIn).filter((record) => record !== undefined)) {
    const code = typeof hit.code === 'string' ? cleanBarcode(hit.code) : '';
    // Checked before the record is read, so `eachOnce` gets products whose codes have a canonical
    // form.
    if (canonicalBarcode(code) === null) continue;
    const product = parseOffProduct(code, hit, options);
    if (!isOffered(product)) continue;
    const isLocal = countryTag !== undefined && textsIn(hit.countries_tags).includes(countryTag);
    // Two lists keep the reply's own ranking within each group, with no sort needed.
    (isLocal ? local : others).push(product);
  }
  return eachOnce([...local, ...others]);
}

/**
 * Asks for energy and at least one macro, so a record with nothing but calories is dropped. Values
 * that contradict each other also rule a product out.
 */
function isOffered(product: PackagedProduct): boolean {
  const { kcal, protein, carbs, fat } = product.per100;
  const hasMacros = protein !== null || carbs !== null || fat !== null;
  // `parseOffProduct` uses the barcode as the name when there is neither a name nor a brand.
  const isNamed = product.name !== product.barcode;
  return kcal !== null && hasMacros && product.plausible && isNamed && productHaramReason(product) === null;
}

/**
 * Compares canonical codes, so "042100005264" and "0042100005264" are one product. The one that
 * stays keeps its barcode as it was written. A `Map` returns its values in the order of insertion,
 * which preserves the ranking.
 */
function eachOnce(products: readonly PackagedProduct[]): PackagedProduct[] {
  const byCode = new Map<string | null, PackagedProduct>();
  for (const product of products) {
    const code = canonicalBarcode(product.barcode);
    if (!byCode.has(code)) byCode.set(code, product);
  }
  return [...byCode.values()];
}
