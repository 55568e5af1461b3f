/*
 * Turns a compact table of countries into `countryInfo`, a lookup by country code that is built
 * once, when the module loads. `countryOf` names the places of a row and joins its five spending
 * ranges, by position, with the shared labels and one of two sets of descriptions. Because that
 * happens at load, the constants it reads must be declared above `countryInfo`; `countryOf` itself
 * may stand below, since function declarations are hoisted. Egypt alone has its own descriptions,
 * its own English name for the middle tier and its own note on prices.
 */
import type { LocalizedText } from '@velmo/contracts';
import { EGYPT_BUDGETS, USUAL_BUDGETS } from './budget-descriptions';

/** What a day's food costs who lives on such a budget. */
export type BudgetTier = {
  /** 1 is the tightest, 5 has no limit. */
  readonly tier: number;
  readonly labelEn: string;
  readonly labelAr: string;
  /** The lowest and highest spending a day, in local currency. */
  readonly perDayLocal: readonly [number, number];
  readonly descriptionEn: string;
  readonly descriptionAr: string;
};

/**
 * `foodCost` multiplies a price in dollars by `usdRate` and by `foodPriceIndexVsUs`: in Saudi
 * Arabia 1 dollar becomes 1 x 3.75 x 0.8 = 3 riyals. The daily ranges are separate numbers, so a
 * new rate or index doesn't move them.
 */
export type CountryInfo = {
  /** ISO 4217 code. */
  readonly currency: string;
  readonly currencyNameAr: string;
  /** Food prices, those of the United States being 1. */
  readonly foodPriceIndexVsUs: number;
  /** Local money for a dollar. */
  readonly usdRate: number;
  /** Where the rate comes from, for whoever renews it. */
  readonly rateNote: string;
  /** How local prices were found, for whoever renews them. */
  readonly pricesFrom: string;
  readonly budgetTiers: readonly BudgetTier[];
};

/**
 * The index and the rate stand side by side and are both plain numbers, so the compiler doesn't
 * notice when they are swapped. The same goes for the three texts before them.
 */
type CountryRow = readonly [
  country: string,
  currency: string,
  currencyNameAr: string,
  foodPriceIndexVsUs: number,
  usdRate: number,
  perDayLocal: readonly (readonly [number, number])[],
];

/**
 * If a code stood here twice, only its last row would count. Germany and France share the euro but
 * not the index, so a currency alone doesn't lead to one row. Ranges may touch, as at 120 in
 * Egypt, or leave gaps, as from 25 to 28 in Saudi Arabia, but food-cost.test.ts fails if an amount
 * is lower than the one before it.
 */
const COUNTRIES: readonly CountryRow[] = [
  [
    'EG',
    'EGP',
    'جنيه',
    0.35,
    52.4,
    [
      [70, 120],
      [120, 200],
      [200, 330],
      [330, 600],
      [600, 1300],
    ],
  ],
  [
    'SA',
    'SAR',
    'ريال',
    0.8,
    3.75,
    [
      [18, 25],
      [28, 36],
      [38, 53],
      [59, 92],
      [100, 190],
    ],
  ],
  [
    'AE',
    'AED',
    'درهم',
    0.9,
    3.6725,
    [
      [21, 30],
      [32, 41],
      [43, 59],
      [62, 97],
      [100, 190],
    ],
  ],
  [
    'KW',
    'KWD',
    'دينار',
    0.85,
    0.306,
    [
      [1.6, 2.3],
      [2.5, 3.2],
      [3.3, 4.6],
      [5, 7.8],
      [8.6, 15],
    ],
  ],
  [
    'QA',
    'QAR',
    'ريال',
    0.9,
    3.64,
    [
      [21, 30],
      [32, 41],
      [42, 58],
      [62, 96],
      [100, 180],
    ],
  ],
  [
    'BH',
    'BHD',
    'دينار',
    0.85,
    0.376,
    [
      [2, 2.8],
      [3, 3.9],
      [4.1, 5.7],
      [6.2, 9.6],
      [11, 19],
    ],
  ],
  [
    'OM',
    'OMR',
    'ريال',
    0.8,
    0.3845,
    [
      [1.8, 2.6],
      [2.9, 3.7],
      [3.9, 5.4],
      [6.1, 9.4],
      [11, 19],
    ],
  ],
  [
    'JO',
    'JOD',
    'دينار',
    0.65,
    0.709,
    [
      [2.3, 3.3],
      [4, 5.2],
      [5.8, 8],
      [9.7, 15],
      [18, 33],
    ],
  ],
  [
    'LB',
    'LBP',
    'ليرة',
    0.85,
    89500,
    [
      [470000, 670000],
      [720000, 940000],
      [980000, 1400000],
      [1500000, 2300000],
      [2500000, 4500000],
    ],
  ],
  [
    'IQ',
    'IQD',
    'دينار',
    0.55,
    1310,
    [
      [3300, 4700],
      [6100, 7900],
      [9000, 12000],
      [16000, 25000],
      [31000, 56000],
    ],
  ],
  [
    'SY',
    'SYP',
    'ليرة',
    0.4,
    115,
    [
      [170, 240],
      [360, 470],
      [560, 780],
      [1100, 1700],
      [2200, 4000],
    ],
  ],
  [
    'PS',
    'ILS',
    'شيكل',
    0.85,
    3.35,
    [
      [18, 25],
      [27, 35],
      [37, 51],
      [55, 85],
      [94, 170],
    ],
  ],
  [
    'YE',
    'YER',
    'ريال',
    0.45,
    1600,
    [
      [2900, 4100],
      [5800, 7500],
      [8900, 12000],
      [16000, 25000],
      [34000, 60000],
    ],
  ],
  [
    'MA',
    'MAD',
    'درهم',
    0.45,
    9.2,
    [
      [16, 24],
      [33, 43],
      [51, 71],
      [94, 150],
      [190, 350],
    ],
  ],
  [
    'DZ',
    'DZD',
    'دينار',
    0.4,
    131,
    [
      [190, 280],
      [410, 540],
      [640, 890],
      [1200, 1900],
      [2600, 4600],
    ],
  ],
  [
    'TN',
    'TND',
    'دينار',
    0.4,
    2.95,
    [
      [4.4, 6.2],
      [9.3, 12],
      [14, 20],
      [27, 42],
      [57, 100],
    ],
  ],
  [
    'LY',
    'LYD',
    'دينار',
    0.4,
    5.5,
    [
      [8.2, 12],
      [17, 23],
      [27, 37],
      [51, 79],
      [110, 190],
    ],
  ],
  [
    'SD',
    'SDG',
    'جنيه',
    0.45,
    3000,
    [
      [5400, 7700],
      [11000, 14000],
      [17000, 23000],
      [31000, 48000],
      [63000, 110000],
    ],
  ],
  [
    'TR',
    'TRY',
    'ليرة',
    0.55,
    47,
    [
      [120, 170],
      [220, 280],
      [320, 450],
      [570, 880],
      [1100, 2000],
    ],
  ],
  [
    'US',
    'USD',
    'دولار',
    1,
    1,
    [
      [7, 10],
      [10, 13],
      [13, 18],
      [18, 28],
      [28, 50],
    ],
  ],
  [
    'GB',
    'GBP',
    'جنيه إسترليني',
    0.85,
    0.75,
    [
      [3.9, 5.6],
      [6, 7.8],
      [8.2, 11],
      [12, 19],
      [21, 38],
    ],
  ],
  [
    'DE',
    'EUR',
    'يورو',
    0.85,
    0.86,
    [
      [4.5, 6.4],
      [6.9, 9],
      [9.4, 13],
      [14, 22],
      [24, 43],
    ],
  ],
  [
    'FR',
    'EUR',
    'يورو',
    0.95,
    0.86,
    [
      [5.5, 7.8],
      [8, 10],
      [11, 15],
      [15, 23],
      [24, 43],
    ],
  ],
];

/**
 * The place in this list decides the tier, and must agree with the order of a row's ranges and of
 * the descriptions.
 */
const TIER_LABELS: readonly LocalizedText[] = [
  { en: 'Very economical', ar: 'اقتصادي جداً' },
  { en: 'Economical', ar: 'اقتصادي' },
  { en: 'Medium', ar: 'متوسط' },
  { en: 'Comfortable', ar: 'مريح' },
  { en: 'No limit', ar: 'من غير حدود' },
];
/**
 * Replaces "Medium" in the English label only; the Arabic one stays the same for Egypt.
 */
const MIDDLE_IN_EGYPT = 'Middle class';

/** Money and food budgets by country code. */
export const countryInfo: Readonly<Record<string, CountryInfo>> = Object.freeze(
  Object.fromEntries(COUNTRIES.map((row) => [row[0], countryOf(row)])),
);

function countryOf([country, currency, currencyNameAr, index, usdRate, ranges]: CountryRow): CountryInfo {
  const isEgypt = country === 'EG';
  const descriptions = isEgypt ? EGYPT_BUDGETS : USUAL_BUDGETS;
  return {
    currency,
    currencyNameAr,
    foodPriceIndexVsUs: index,
    usdRate,
    rateNote: 'Market rate of autumn 2026, rounded',
    pricesFrom: isEgypt ? 'commodities.json' : 'usdPerKg x foodPriceIndexVsUs x usdRate',
    budgetTiers: TIER_LABELS.flatMap((label, at) => {
      const description = descriptions[at];
      const perDayLocal = ranges[at];
      // A tier that lacks a description or a range is left out, not offered half empty. Its number
      // comes from the place in the list and not from how many were kept, so the remaining tiers
      // keep theirs.
      if (!description || !perDayLocal) return [];
      return {
        tier: at + 1,
        labelEn: isEgypt && label.en === 'Medium' ? MIDDLE_IN_EGYPT : label.en,
        labelAr: label.ar,
        perDayLocal,
        descriptionEn: description.en,
        descriptionAr: description.ar,
      };
    }),
  };
}
