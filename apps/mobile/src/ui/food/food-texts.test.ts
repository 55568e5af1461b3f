/*
 * Pins down the texts of the food screens: money, names of foods and meals, days, and nutrient
 * amounts with their units and tones. The helpers are called directly with fixed locales and
 * dates, so no result hangs on the device or the current day.
 */
import { expect, it } from 'vitest';
import { foodName, mealName } from './food-name';
import { dayLabel, dayName } from './meal-dates';
import { formatMoney, localMoney, roughMoney } from './money';
import {
  amountPrecision,
  formatAmount,
  KEY_NUTRIENTS,
  NUTRIENT_INFO,
  statusInfo,
  unitLabel,
} from './nutrients';

// Pounds lose their fraction at 150.75 but keep it at 3.25, while 4.50 dollars keep their cents.
// Null and NaN both give a dash, never a zero.
it.each([
  [4.5, 'USD', 'en', '$4.50'],
  [12, 'EGP', 'en', '12 EGP'],
  [99.999, 'EGP', 'en', '100 EGP'],
  [150.75, 'EGP', 'en', '151 EGP'],
  [-3.25, 'EGP', 'ar-EG', '-٣٫٢٥ جنيه'],
  [40, 'MAD', 'ar', '٤٠ MAD'],
  [null, 'EGP', 'ar-EG', '—'],
  [Number.NaN, 'EGP', 'en', '—'],
] as const)('writes %d %s (%s) as %s', (amount, currency, locale, shown) =>
  expect(formatMoney(amount, currency, locale)).toBe(shown),
);

it('names the money of a country in Arabic', () => {
  expect(localMoney(470_000, 'LBP', 'ar-EG')).toBe('٤٧٠٬٠٠٠ ليرة');
  expect(localMoney(470_000, 'LBP', 'en')).toBe('470,000 LBP');
  // The Arabic noun changes with the number, and the last two digits decide: 103 takes the same
  // plural as 5, while 15 and 100 each take another form.
  const amounts = [2, 2.5, 5, 15, 100, 103].map((amount) => localMoney(amount, 'KWD', 'ar'));
  expect(amounts).toEqual(['٢ دينار', '٢٫٥٠ دينار', '٥ دنانير', '١٥ دينارًا', '١٠٠ دينار', '١٠٣ دنانير']);
  expect(localMoney(5, 'EGP', 'ar-EG')).toBe('٥ جنيه');
});

it('estimates money without cents, unless there is little else', () => {
  const amounts = [66.36, 2.5, null].map((amount) => roughMoney(amount, 'EGP', 'en'));
  expect(amounts).toEqual(['66 EGP', '2.50 EGP', '—']);
});

it('names a food as people say it where they live', () => {
  const names = { ar: 'بطاطا', en: 'Potato', arEG: 'بطاطس' };
  const food = { names };
  // The second entry is a bare pair of names without `arEG`, so Egyptian falls back to `ar`.
  const inEgypt = [food, { ar: 'رز', en: 'Rice' }].map((named) => foodName(named, 'ar-EG'));
  expect([foodName(food, 'ar'), foodName(food, 'en'), ...inEgypt]).toEqual([
    'بطاطا',
    'Potato',
    'بطاطس',
    'رز',
  ]);
  const components = [food, { names: { ar: 'فراخ', en: 'Chicken' } }];
  expect(mealName({ components }, 'en')).toBe('Potato + Chicken');
  // "Without sugar" is dropped only when the next component is sugar. Tea alone keeps its full
  // name; followed by sugar, it becomes plain tea, so the meal doesn't contradict itself.
  const tea = { names: { ar: 'شاي بدون سكر', arEG: 'شاي من غير سكر', en: 'Tea without sugar' } };
  const sugar = { names: { ar: 'سكر أبيض', arEG: 'سكر', en: 'Sugar' } };
  expect(mealName({ components: [tea] }, 'ar-EG')).toBe('شاي من غير سكر');
  expect(mealName({ components: [tea, sugar] }, 'ar-EG')).toBe('شاي + سكر');
});

it('calls the days round today by their names', () => {
  // The days run across the end of February, so yesterday must be found by the calendar and not by
  // the day number.
  const days = ['2026-02-27', '2026-02-28', '2026-03-01', '2026-03-02'];
  expect(days.map((day) => dayName(day, '2026-03-01', 'en'))).toEqual([
    'Fri, Feb 27',
    'Yesterday',
    'Today',
    'Tomorrow',
  ]);
  // `dayLabel` gives the weekday and date even for tomorrow, where `dayName` has a word for it.
  expect(dayLabel('2026-03-02', '2026-03-01', 'ar-EG')).toBe('الاتنين، ٢ مارس');
});

it('writes amounts of nutrients no finer than they are known', () => {
  // The bounds belong to the coarser side: 100 has no decimals and 10 has one, while 99.9 and 9.99
  // get one more each.
  expect([100, 99.9, 10, 9.99, 0].map(amountPrecision)).toEqual([0, 1, 1, 2, 2]);
  expect([123.456, 12.345, 1.234, 0.5].map((amount) => formatAmount(amount, 'mg'))).toEqual([
    '123 mg',
    '12.3 mg',
    '1.23 mg',
    '0.5 mg',
  ]);
  // A set keeps the order of first insertion, so the expected list also depends on the order of
  // entries in `NUTRIENT_INFO`.
  const units = [...new Set(Object.values(NUTRIENT_INFO).map(({ unit }) => unit))];
  expect(units.map((unit) => unitLabel(unit, 'ar'))).toEqual(['ميكروغرام', 'مجم', 'جم']);
  expect(KEY_NUTRIENTS.filter((key) => !NUTRIENT_INFO[key])).toEqual([]);
  // The status is the same in both calls and only the amount differs: 1800 of 2000 mg of sodium is
  // a success, but 2900 is not praised.
  const toneOf = (meanTotal: number) =>
    statusInfo({ nutrient: 'sodiumMg', status: 'likely_adequate', meanTotal, target: 2000 }).tone;
  expect([toneOf(1800), toneOf(2900)]).toEqual(['success', 'muted']);
});
