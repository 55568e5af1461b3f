/*
 * Fetches what the server knows of a barcode and what its AI reads from a label photo, and checks
 * both answers against schemas before they reach a screen. The two treat failure differently: a
 * lookup turns it into the status 'unavailable', while a label reading rejects and leaves the
 * error to its caller.
 */
import { checks } from '@velmo/contracts';
import * as z from 'zod/mini';
import type { ProductLookup } from '../../../device/open-food-facts';
import type { RequestApi } from './api-client';

// What the server knows of packaged food, and reads from labels. Its answers are checked: the screen keeps them.

const { numberIn, text } = checks;

/**
 * Null is accepted for a value that isn't known, but the key has to be there: an answer that
 * leaves it out fails as a whole.
 */
const amount = z.nullable(numberIn(0, 100_000));
const size = z.nullable(z.object({ value: numberIn(0, 100_000), unit: z.enum(['g', 'ml']) }));
const orNull = (longest: number) => z.nullable(text(0, longest));

const productSchema = z.object({
  barcode: text(1, 40),
  name: text(1, 400),
  nameAr: orNull(400),
  nameEn: orNull(400),
  brand: orNull(400),
  quantity: orNull(400),
  packageAmount: size,
  servingAmount: size,
  servingSize: orNull(400),
  basis: z.enum(['per100g', 'per100ml', 'unknown']),
  per100: z.object({
    kcal: amount,
    protein: amount,
    carbs: amount,
    fat: amount,
    fiber: amount,
    sodiumMg: amount,
  }),
  micros: z.record(z.string(), numberIn(0, 1_000_000)),
  allergens: z.record(z.string(), z.enum(['contains', 'may_contain', 'unknown', 'absent'])),
  categories: z.array(z.string()),
  imageUrl: orNull(2000),
  plausible: z.boolean(),
  energyDerived: z.boolean(),
  source: z.object({
    provider: z.literal('openfoodfacts'),
    url: text(0, 2000),
    license: z.literal('ODbL-1.0'),
    contentsLicense: z.literal('DbCL-1.0'),
    retrievedAt: text(0, 100),
  }),
  ingredientsText: orNull(10_000),
  halalLabel: z.boolean(),
});

/**
 * Ties the status to the product, so that 'found' without a product, or 'not_found' with one, is
 * refused.
 */
const lookupSchema = z.union([
  z.object({ status: z.literal('found'), product: productSchema }),
  z.object({ status: z.enum(['not_found', 'unavailable']), product: z.null() }),
]);

/** Whoever is signed in may ask the server for a barcode. Any failure counts as no answer. */
export async function lookupProduct(
  requestApi: RequestApi,
  barcode: string,
  options: { readonly expectedOwnerId: string; readonly signal: AbortSignal },
): Promise<ProductLookup> {
  // The parse belongs inside the try: an answer of the wrong form then counts as 'unavailable'
  // like a network error or an abort. 'not_found' therefore comes only from the server itself.
  try {
    const answer = await requestApi(`/v1/foods/products/${encodeURIComponent(barcode)}`, options);
    return lookupSchema.parse(answer) as ProductLookup;
  } catch {
    return { status: 'unavailable', product: null };
  }
}

/**
 * Unlike a product's values, the numbers read from a photo have no range here, so a misread amount
 * can get through to the draft.
 */
const extractionSchema = z.object({
  productName: orNull(2000),
  basis: z.enum(['per100g', 'per100ml', 'perServing', 'unknown']),
  servingQuantity: z.nullable(z.number()),
  servingUnit: z.nullable(z.string()),
  energyKcal: z.nullable(z.number()),
  proteinG: z.nullable(z.number()),
  carbsG: z.nullable(z.number()),
  fatG: z.nullable(z.number()),
  visibleText: z.string(),
  ambiguities: z.array(z.string()),
});

/** What the server reads from the photo of a label: a draft, to be compared with the packet. */
export type LabelExtraction = z.infer<typeof extractionSchema>;

/**
 * Replaces the client's default of 20 seconds, which also holds for the barcode lookup above.
 */
const READING_MS = 55_000;

export async function readLabelPhoto(
  requestApi: RequestApi,
  { requestId, imageBase64 }: { readonly requestId: string; readonly imageBase64: string },
  options: { readonly expectedOwnerId: string; readonly signal: AbortSignal },
): Promise<LabelExtraction> {
  const body = { requestId, imageBase64, mime: 'image/jpeg' };
  const answer = await requestApi('/v1/photos/label', {
    method: 'POST',
    body,
    timeoutMs: READING_MS,
    ...options,
  });
  // The reading comes wrapped in an object, and only its inner part is handed on.
  return z.object({ extraction: extractionSchema }).parse(answer).extraction;
}
