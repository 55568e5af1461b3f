/*
 * Divides countries and cuisines among a fixed list of food regions and answers lookups against
 * it. A country code leads to a region id, with 'global' for a country that is missing or not
 * listed, and that id decides both the home cuisines and the order in which regions are shown. The
 * list is the only shared state and nothing here changes it. Lookups take the first entry that
 * matches, so a country or cuisine belongs in one region only.
 */
import type { LocalizedText } from '@velmo/contracts';

/** A part of the world whose food is browsed together. */
export type FoodRegion = {
  /**
   * Joins the lookups: regionForCountry hands it out, and homeCuisines finds the region again by
   * it. ARAB_REGIONS and NO_REGION repeat some of these ids, so renaming one means changing it
   * there too.
   */
  readonly id: string;
  readonly names: LocalizedText;
  /**
   * Compared as whole strings with a food's cuisine, so a spelling that differs puts the food in
   * no region.
   */
  readonly cuisines: readonly string[];
  /**
   * Two-letter codes in capitals. 'global' has none, so it is reached only as the fallback.
   */
  readonly countries: readonly string[];
};

/**
 * The order counts: orderedRegions keeps it among regions of equal rank. Freezing covers the outer
 * array, so sorting it in place would throw.
 */
export const REGIONS: readonly FoodRegion[] = Object.freeze([
  { id: 'egypt', names: { en: 'Egypt', ar: 'مصر' }, cuisines: ['egyptian'], countries: ['EG'] },
  {
    id: 'levant',
    names: { en: 'Levant & Iraq', ar: 'الشام والعراق' },
    cuisines: ['levantine', 'palestinian', 'iraqi'],
    countries: ['SY', 'LB', 'JO', 'PS', 'IQ'],
  },
  {
    id: 'gulf',
    names: { en: 'Gulf & Yemen', ar: 'الخليج واليمن' },
    cuisines: ['gulf', 'saudi', 'emirati', 'yemeni', 'omani'],
    countries: ['SA', 'AE', 'KW', 'QA', 'BH', 'OM', 'YE'],
  },
  {
    id: 'maghreb',
    names: { en: 'North Africa & Sudan', ar: 'المغرب العربي والسودان' },
    cuisines: ['moroccan', 'algerian', 'tunisian', 'libyan', 'sudanese'],
    countries: ['MA', 'DZ', 'TN', 'LY', 'MR', 'SD'],
  },
  {
    id: 'turkey_iran_central_asia',
    names: { en: 'Türkiye, Iran & Central Asia', ar: 'تركيا وإيران ووسط آسيا' },
    cuisines: ['turkish', 'persian', 'afghan', 'central_asian', 'caucasian'],
    countries: ['TR', 'IR', 'AF', 'UZ', 'KZ', 'AZ', 'GE', 'AM', 'TJ', 'KG', 'TM'],
  },
  {
    id: 'south_asia',
    names: { en: 'South Asia', ar: 'جنوب آسيا' },
    cuisines: ['indian', 'pakistani', 'bangladeshi', 'sri_lankan', 'nepali'],
    countries: ['IN', 'PK', 'BD', 'LK', 'NP'],
  },
  {
    id: 'east_asia',
    names: { en: 'East Asia', ar: 'شرق آسيا' },
    cuisines: ['chinese', 'japanese', 'korean', 'taiwanese', 'mongolian'],
    countries: ['CN', 'JP', 'KR', 'TW', 'MN', 'HK'],
  },
  {
    id: 'southeast_asia',
    names: { en: 'Southeast Asia', ar: 'جنوب شرق آسيا' },
    cuisines: ['thai', 'vietnamese', 'indonesian', 'malaysian', 'filipino', 'singaporean'],
    countries: ['TH', 'VN', 'ID', 'MY', 'PH', 'SG', 'KH', 'LA', 'MM'],
  },
  {
    id: 'europe',
    names: { en: 'Europe', ar: 'أوروبا' },
    cuisines: [
      'italian',
      'french',
      'spanish',
      'portuguese',
      'greek',
      'german',
      'british',
      'irish',
      'eastern_european',
      'russian',
      'nordic',
      'balkan',
    ],
    countries: [
      'IT',
      'FR',
      'ES',
      'PT',
      'GR',
      'DE',
      'AT',
      'GB',
      'IE',
      'PL',
      'RU',
      'UA',
      'SE',
      'NO',
      'DK',
      'FI',
      'RS',
      'BA',
      'HR',
      'BG',
      'RO',
      'NL',
      'BE',
      'CH',
    ],
  },
  {
    id: 'americas',
    names: { en: 'The Americas', ar: 'الأمريكتين' },
    cuisines: [
      'american',
      'canadian',
      'mexican',
      'caribbean',
      'brazilian',
      'argentinian',
      'peruvian',
      'colombian',
      'latin_american',
    ],
    countries: ['US', 'CA', 'MX', 'BR', 'AR', 'PE', 'CO', 'VE', 'CL', 'JM', 'CU', 'DO'],
  },
  {
    id: 'africa',
    names: { en: 'Africa', ar: 'أفريقيا' },
    cuisines: ['ethiopian', 'west_african', 'nigerian', 'east_african', 'south_african', 'somali'],
    countries: ['ET', 'ER', 'NG', 'GH', 'SN', 'CI', 'KE', 'TZ', 'UG', 'ZA', 'ZW', 'SO', 'DJ'],
  },
  {
    id: 'global',
    names: { en: 'International and gym food', ar: 'أكل عالمي وأكل الجيم' },
    cuisines: ['global', 'fitness', 'fast_food'],
    countries: [],
  },
]);

/** The regions next door in language and kitchen, shown right after the user's own. */
const ARAB_REGIONS: readonly string[] = ['egypt', 'levant', 'gulf', 'maghreb'];
/**
 * Has to be an id in REGIONS, or homeCuisines would find nothing for a country that no region
 * lists.
 */
const NO_REGION = 'global';

/**
 * 'YE' gives 'gulf', while 'ZZ', 'eg' and no country at all give 'global'.
 */
export function regionForCountry(country?: string): string {
  return regionOf(country)?.id ?? NO_REGION;
}

/** All regions, the user's own first, then the Arab ones, then what is eaten everywhere. */
export function orderedRegions(country?: string): FoodRegion[] {
  const home = regionForCountry(country);
  // Home is asked first, so an Arab or global home gets 0 and not its usual rank. For 'SA' that
  // makes gulf 0, egypt, levant and maghreb 1, global 2 and the rest 3.
  const rank = ({ id }: FoodRegion) => {
    if (id === home) return 0;
    if (ARAB_REGIONS.includes(id)) return 1;
    return id === NO_REGION ? 2 : 3;
  };
  // Sorts a copy, since REGIONS is frozen. The sort is stable, so equal ranks stay in table order.
  return [...REGIONS].sort((one, other) => rank(one) - rank(other));
}

/** Cuisines that are at home everywhere. */
export const OPEN_CUISINES: readonly string[] = ['global', 'fitness', 'fast_food'];

/**
 * Without a known country these are the cuisines of 'global', not an empty list.
 */
export function homeCuisines(country?: string): readonly string[] {
  const home = regionForCountry(country);
  return REGIONS.find(({ id }) => id === home)?.cuisines ?? [];
}

/**
 * Undefined when no region lists the cuisine; unlike a country, it doesn't fall back to 'global'.
 */
export const regionOfCuisine = (cuisine = ''): string | undefined =>
  REGIONS.find(({ cuisines }) => cuisines.includes(cuisine))?.id;

/**
 * The match is exact and minds capitals; callers choose what a miss means.
 */
function regionOf(country = ''): FoodRegion | undefined {
  return REGIONS.find(({ countries }) => countries.includes(country));
}
