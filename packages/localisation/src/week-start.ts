import type { AppLocale } from '@velmo/contracts';
import { dateLocale } from './formats';
import { intlLanguageTag, languageParts } from './language-tag';

/** Weekdays are counted from Sunday, which is 0. */
const [SUNDAY, MONDAY, FRIDAY, SATURDAY] = [0, 1, 5, 6];

/** The weekday on which a calendar's week begins, where the user lives: 0 is Sunday. */
export function calendarWeekStart(locale: AppLocale, tag = dateLocale(locale)): number {
  const { language, region = USUAL_REGION.get(language) } = languageParts(intlLanguageTag(tag));
  if (region === undefined) return locale === 'en' ? MONDAY : SATURDAY;
  return WEEK_START.get(region) ?? MONDAY;
}

/** Where a language is taken to be spoken when nothing tells. */
const USUAL_REGION: ReadonlyMap<string, string> = new Map([
  ['bn', 'BD'],
  ['fa', 'IR'],
  ['he', 'IL'],
  ['hi', 'IN'],
  ['id', 'ID'],
  ['ja', 'JP'],
  ['ko', 'KR'],
  ['pt', 'PT'],
  ['th', 'TH'],
  ['ur', 'PK'],
]);

const from = (weekday: number, regions: string) =>
  regions.split(' ').map((region) => [region, weekday] as const);

/** Every other region begins on Monday. */
const WEEK_START: ReadonlyMap<string, number> = new Map([
  ...from(FRIDAY, 'MV'),
  ...from(SATURDAY, 'AF BH DJ DZ EG IQ IR JO KW LY OM QA SD SY'),
  ...from(
    SUNDAY,
    'AG AS BD BR BS BT BW BZ CA CO DM DO ET GT GU HK HN ID IL IN IS JM JP KE KH KR LA MH MM MO',
  ),
  ...from(SUNDAY, 'MT MX MZ NI NP PA PE PH PK PR PT PY SA SG SV TH TT TW UM US VE VI WS YE ZA ZW'),
]);

/** On which weekdays most people don't work. */
export const weekendIn = (country = 'EG'): readonly number[] =>
  FREE_ON_FRIDAY.has(country) ? [FRIDAY, SATURDAY] : [SUNDAY, SATURDAY];
const FREE_ON_FRIDAY: ReadonlySet<string> = new Set(
  'BD BH DJ DZ EG IL IQ JO KW LY MV OM PS QA SA SD SO SY YE'.split(' '),
);
