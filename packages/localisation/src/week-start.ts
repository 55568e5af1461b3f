import {
  dayOrUtcDay,
  MAX_WEEK_STARTS,
  shiftDate,
  type TrainingProfile,
  weekdayOf,
  weekStartOf,
} from '@velmo/contracts';

/** Weekdays are counted from Sunday, which is 0. */
const [SUNDAY, MONDAY, FRIDAY, SATURDAY] = [0, 1, 5, 6];

/** The weekday on which weeks begin in a country: 0 is Sunday. */
export const calendarWeekStart = (country = 'EG'): number => WEEK_START.get(country) ?? MONDAY;

type Person = {
  readonly country: string | undefined;
  readonly hasTrained: boolean;
  readonly profile: Pick<TrainingProfile, 'timezone' | 'weekStarts'>;
  readonly now: string;
};

/**
 * The `weekStarts` of somebody who lives in a country now. Who has trained finishes the week that runs, so that nothing that was
 * counted by its week is counted anew; a week that is still to come is forgotten when they are back before it. Newcomers have
 * a day of their own on Monday too: before it the account knows better. The very same list where it holds.
 */
export function weekStartsIn({ country, hasTrained, profile, now }: Person): TrainingProfile['weekStarts'] {
  const { timezone, weekStarts = [] } = profile;
  const today = dayOrUtcDay(now, timezone);
  const wanted = calendarWeekStart(country);
  const begun = weekStarts.filter((day) => day <= today);
  const ahead = (wanted - weekdayOf(today) + 7) % 7;
  const next = shiftDate(today, ahead || 7);
  const isSo = weekdayOf(weekStartOf(today, { weekStarts: begun })) === wanted;
  const isNew = !hasTrained && begun.length === 0;
  const starts = isSo && !isNew ? begun : hasTrained ? [...begun, next] : [shiftDate(next, -7)];
  const isKept = starts.length === weekStarts.length && starts.every((day) => weekStarts.includes(day));
  return isKept ? profile.weekStarts : starts.sort().slice(-MAX_WEEK_STARTS);
}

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
