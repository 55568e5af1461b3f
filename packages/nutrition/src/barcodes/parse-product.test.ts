/*
 * Checks the whole path from an untyped product record to a logged food: amounts are read from
 * text, a record becomes a product, the product gets its basis, halal verdict and density, and
 * then it turns into a food with portions. Search replies and request addresses are checked at the
 * end. Nearly everything starts from one juice record, of which a test replaces a few fields, so a
 * change to that record moves many expected numbers. Nothing here goes over the network.
 */
import { describe, expect, it } from 'vitest';
import { parsePackageAmount } from './package-amount';
import { productHaramReason, productHasNutrition, typicalDensity } from './packaged-product';
import { parseOffProduct } from './parse-product';
import { parseOffSearch } from './parse-search';
import { packagedProductFood } from './product-food';
import { offProductUrl, offSearchUrl } from './product-requests';

/**
 * The search tests expect this code back, so it has to be one that `canonicalBarcode` accepts.
 */
const CODE = '6223001360124';
const now = '2026-12-23T10:00:00.000Z';

/** A carton of mango juice as the database lists it, or what a test makes of it. */
const reply = (changes: Record<string, unknown> = {}) => ({
  code: CODE,
  product_name: 'Mango juice',
  product_name_ar: ' عصير  مانجو ',
  brands: 'Sunny, Sunny Egypt',
  quantity: '1 L',
  serving_size: '250 ml',
  serving_quantity: '250',
  nutrition_data_per: '100g',
  nutriments: {
    'energy-kcal_100g': 42,
    proteins_100g: 0.2,
    carbohydrates_100g: '10,1',
    fat_100g: 0,
    salt_100g: 0.025,
    sugars_100g: 9.8,
    'vitamin-c_100g': 0.02,
    iron_100g: -1,
  },
  allergens_tags: ['en:milk', 'en:lupin'],
  traces_tags: ['en:milk', 'en:nuts'],
  categories_tags: ['en:beverages', 'en:juices'],
  countries_tags: ['en:egypt'],
  ...changes,
});
/**
 * A change replaces a top-level field whole: a test that passes `nutriments` loses the juice's
 * other values, which is how it makes values go missing.
 */
const read = (changes: Record<string, unknown> = {}) =>
  parseOffProduct(CODE, reply(changes), { retrievedAt: now });

// A comma before three digits and a small unit is dropped (1,000 g is 1000), otherwise it is a
// decimal point (1,5 kg is 1.5 × 1000 = 1500). "16 oz" is passed over because oz isn't a known
// unit, and the count in Arabic digits because the pattern takes 0-9.
it.each([
  ['6 x 330 ml', 1980, 'ml'],
  ['6×330مل', 1980, 'ml'],
  ['1,5 kg', 1500, 'g'],
  ['1,000 g', 1000, 'g'],
  ['500 gr', 500, 'g'],
  ['16 oz (454 g)', 454, 'g'],
  ['٤ قطع 120 جم', 120, 'g'],
  ['33 cl', 330, 'ml'],
])('reads the amount "%s"', (text, value, unit) => {
  expect(parsePackageAmount(text)).toEqual({ value, unit });
});

// These fail for different reasons: "mls" has a letter behind the unit, 0 g isn't positive, 21 kg
// is 21,000 and over the limit of 20,000, and "12" has no unit.
it.each(['250 mls', '0 g', '21 kg', '12', '', null, undefined])('finds no amount in %j', (text) => {
  expect(parsePackageAmount(text)).toBeNull();
});

describe('reading a product', () => {
  it('takes what it says, in our names and units', () => {
    // The litre pack makes the basis per 100 ml although the record declares 100g. Milk is both a
    // trace and an ingredient and must end as "contains", while lupin yields the peanut warning.
    // 0.025 g of salt gives 10 mg of sodium. `toMatchObject` ignores extra keys, nested ones too,
    // so the negative iron isn't asserted to be gone.
    expect(read()).toMatchObject({
      name: 'عصير مانجو',
      nameEn: 'Mango juice',
      packageAmount: { value: 1000, unit: 'ml' },
      servingAmount: { value: 250, unit: 'ml' },
      basis: 'per100ml',
      per100: { kcal: 42, protein: 0.2, carbs: 10.1, fat: 0, fiber: null, sodiumMg: 10 },
      micros: { sugarG: 9.8, vitCMg: 20 },
      allergens: { milk: 'contains', tree_nut: 'may_contain', peanut: 'may_contain' },
      plausible: true,
      energyDerived: false,
      source: { url: `https://world.openfoodfacts.org/product/${CODE}`, retrievedAt: now },
    });
  });

  it('bears fields of any type', () => {
    // Deals the five odd values out by position, so the result depends on the order of the fields
    // in `reply`: `brands` gets [3], `nutriments` gets [3] and `categories_tags` gets null.
    const odd = Object.fromEntries(
      Object.keys(reply()).map((key, at) => [key, [7, null, {}, [3], true][at % 5]]),
    );
    // Leaving out the options runs the defaults for time and host as well; the time is the
    // clock's, so it isn't compared.
    const product = parseOffProduct(CODE, odd);
    expect(product).toMatchObject({
      name: CODE,
      basis: 'per100g',
      micros: {},
      allergens: {},
      categories: [],
    });
    expect(productHasNutrition(product)).toBe(false);
  });

  // 1000 kJ / 4.184 is 239 kcal. The macros give 10 × 4 + 20 × 4 + 5 × 9 = 165. Protein alone
  // isn't enough for an estimate, so the energy stays null and doesn't count as derived.
  it.each([
    ['kilojoules', { energy_100g: 1000 }, 239, true],
    ['protein, carbohydrate and fat', { proteins_100g: 10, carbohydrates_100g: 20, fat_100g: 5 }, 165, true],
    ['nothing', { proteins_100g: 10 }, null, false],
  ])('finds the energy from %s', (_, nutriments, kcal, energyDerived) => {
    expect(read({ nutriments })).toMatchObject({ per100: { kcal }, energyDerived });
  });

  // 75 g of carbohydrate make 300 kcal, and 65% of that is 195: 150 fails and 200 passes. In the
  // last case the energy fits (430 against 424), so it is the 106 g of macros in 100 g that must
  // fail.
  it.each([
    [{ 'energy-kcal_100g': 150, carbohydrates_100g: 75 }, false],
    [{ 'energy-kcal_100g': 200, carbohydrates_100g: 75 }, true],
    [{ 'energy-kcal_100g': 430, carbohydrates_100g: 96, proteins_100g: 10 }, false],
  ])('judges %j: %s', (values, plausible) => {
    expect(read({ nutriments: { proteins_100g: 0, fat_100g: 0, ...values } }).plausible).toBe(plausible);
  });

  // Clears the category and quantity clues, so that the name or the declared basis has to decide.
  const unnamed = { product_name: 'X', product_name_ar: '', categories_tags: [], quantity: '' };
  // The chocolate, olives and milk chocolate guard the exceptions in the word patterns, since
  // their names hold letters or words that mean a drink or oil elsewhere. A pack in grams
  // outweighs the juice categories.
  it.each([
    ['a drink listed by the gram', { quantity: '' }, 'per100ml'],
    ['a drink sold in grams', { quantity: '500 g' }, 'per100g'],
    ['a chocolate in Arabic', { ...unnamed, product_name_ar: 'شوكولاتة بالبندق' }, 'per100g'],
    ['olives', { ...unnamed, product_name_ar: 'زيتون أخضر' }, 'per100g'],
    ['olive oil', { ...unnamed, product_name_ar: 'زيت زيتون' }, 'per100ml'],
    ['milk chocolate', { ...unnamed, product_name: 'Milk chocolate' }, 'per100g'],
    ['something by the piece', { ...unnamed, nutrition_data_per: 'piece' }, 'unknown'],
  ])('tells what the values of %s are for', (_, changes, basis) => {
    expect(read(changes).basis).toBe(basis);
  });

  // With beers listed before hams the answer is alcohol, because the first matching category
  // decides. The halal label excuses gelatin but not pork.
  it.each([
    [{ categories_tags: ['en:beers', 'en:hams'] }, 'alcohol'],
    [{ ingredients_text: 'sugar, gelatin' }, 'gelatin'],
    [{ ingredients_text: 'sugar, gelatin', labels_tags: ['en:halal'] }, null],
    [{ ingredients_text: 'pork fat', labels_tags: ['en:halal'] }, 'pork'],
    [{}, null],
  ])('judges %j as %s', (changes, reason) => {
    expect(productHaramReason(read(changes))).toBe(reason);
  });

  // The rose syrup has both "syrup" and "شراب" and must take the denser row, which comes first in
  // the table. Categories are cleared because "en:juices" would match the juice row.
  it.each([
    ['شراب برتقال', 1.04],
    ['عسل نحل', 1.35],
    ['Rose syrup شراب الورد', 1.35],
    ['لبن كامل الدسم', 1.03],
    ['زيت عباد الشمس', 0.92],
    ['مياه معدنية', 1],
  ])('knows how heavy %s is', (name, density) => {
    expect(typicalDensity(read({ product_name: name, product_name_ar: '', categories_tags: [] }))).toBe(
      density,
    );
  });
});

describe('a product as a food', () => {
  it('has its values by weight, its portions and its brand', () => {
    // 42 kcal per 100 ml / 1.04 g/ml is 40.385 per 100 g. The portions go the other way: 250 ml ×
    // 1.04 is 260 g and 1000 ml is 1040 g. Unknown fibre must stay null, not become 0.
    expect(packagedProductFood(read(), { id: 'juice', now })).toMatchObject({
      id: 'juice',
      names: { ar: 'عصير مانجو · Sunny', en: 'Mango juice · Sunny' },
      aliases: ['Sunny, Sunny Egypt', 'عصير مانجو', 'Mango juice', CODE],
      nutrientsPer100g: { energyKcal: 40.385, fiberG: null },
      densityGPerMl: 1.04,
      portions: [
        { id: 'label-serving', grams: 260, names: { en: 'One serving (see the label) (250 ml)' } },
        { id: 'package', grams: 1040, names: { ar: 'العبوة كلها (١٠٠٠ مل)' } },
      ],
      barcode: CODE,
    });
  });

  // 5 kg is over the 3000 g limit for a whole pack. In the last case serving and pack are both 250
  // ml, hence equal in grams, and the pack is left out.
  it('offers the whole pack only when one can eat it, and once', () => {
    const portionsOf = (quantity: string) =>
      packagedProductFood(read({ quantity, serving_quantity: 30 }), { id: 'x', now }).portions.map(
        ({ id }) => id,
      );
    expect(portionsOf('330 g')).toEqual(['label-serving', 'package']);
    expect(portionsOf('5 kg')).toEqual(['label-serving']);
    expect(
      packagedProductFood(read({ quantity: '250 ml' }), { id: 'x', now }).portions.map(({ id }) => id),
    ).toEqual(['label-serving']);
  });

  // The unknown basis comes with an impossible density to pin the order of the checks: the basis
  // is reported first. NaN must be refused, and 2 is still within the range.
  it('needs a known basis and a density that can be', () => {
    const food = (basis: 'unknown' | 'per100ml', densityGPerMl: number) => () =>
      packagedProductFood({ ...read(), basis }, { id: 'x', now, densityGPerMl });
    expect(food('unknown', 9)).toThrow('Confirm whether the label is per 100 g or per 100 ml');
    expect(food('per100ml', Number.NaN)).toThrow('Density must be 0.5-2 g/ml');
    expect(food('per100ml', 2)).not.toThrow();
  });
});

describe('searching products', () => {
  it('offers each halal product that can be trusted once, those of the country first', () => {
    // The third hit is the first one's product with a leading zero more, so one of them remains.
    // The others fall out in turn for wine, for energy without macros, for having no name or
    // brand, for a code that isn't a barcode and for not being a record.
    const hits = [
      reply({ code: '042100005264', product_name: 'Abroad', product_name_ar: '', countries_tags: [] }),
      reply(),
      reply({ code: '0042100005264', countries_tags: [] }),
      reply({ code: '4006381333931', categories_tags: ['en:wines'] }),
      reply({ code: '4006381333931', nutriments: { 'energy-kcal_100g': 42 } }),
      reply({ code: '4006381333931', product_name: '', product_name_ar: '', brands: '' }),
      reply({ code: 'abc' }),
      'no record',
    ];
    const codes = (country?: string) =>
      parseOffSearch({ hits }, { retrievedAt: now, ...(country && { country }) }).map(
        ({ barcode }) => barcode,
      );
    // For EG the juice moves ahead; without a country the order of the reply stays.
    expect(codes('EG')).toEqual([CODE, '042100005264']);
    expect(codes()).toEqual(['042100005264', CODE]);
    expect(parseOffSearch(null)).toEqual([]);
  });

  it('asks with a query that an address can hold', () => {
    // With the trimmed words before it this fills 79 UTF-16 units, so the emoji takes the 80th and
    // 81st. The expected query ends before the emoji: half of such a pair would make
    // `encodeURIComponent` throw.
    const long = 'x'.repeat(73);
    expect(offSearchUrl(`  فول & ${long}😀`)).toMatch(
      `/search?q=${encodeURIComponent(`فول & ${long}`)}&langs=ar,en,fr&page_size=24&fields=code,`,
    );
    expect(offProductUrl(CODE, 'off.test')).toMatch(
      `https://off.test/api/v2/product/${CODE}.json?fields=code,product_name,`,
    );
  });
});
