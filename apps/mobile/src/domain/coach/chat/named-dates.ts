const MONTHS = [
  'يناير|january|jan',
  'فبراير|february|feb',
  'مارس|march|mar',
  'ابريل|april|apr',
  'مايو|may',
  'يونيو|june|jun',
  'يوليو|july|jul',
  'اغسطس|august|aug',
  'سبتمبر|september|sept|sep',
  'اكتوبر|october|oct',
  'نوفمبر|november|nov',
  'ديسمبر|december|dec',
];
const MONTH = `(${MONTHS.join('|')})(?!\\p{L})`;
const DAY = '(?<!\\d)(\\d{1,2})(?:st|nd|rd|th)?';

const DAY_MONTH = new RegExp(`${DAY}(?:\\s+(?:of|من|في|شهر))*\\s*${MONTH}`, 'u');
const MONTH_DAY = new RegExp(`(?<!\\p{L})${MONTH}(?:\\s+(?:the|يوم))*\\s*${DAY}(?!\\d)`, 'u');
/** "20 شهر 5". */
const NUMBERED_MONTH = new RegExp(`${DAY}\\s*(?:من |في )?شهر\\s*(\\d{1,2})(?!\\d)`, 'u');
const NUMERIC =
  /(?<![\d./-])(\d{1,2})\s*[/.-]\s*(\d{1,2})(?!\d)(?:\s*[/.-]\s*(\d{2,4}))?(?!\s*(?:kg|lb|كيلو|كجم|رطل))/;
const YEAR = /(?<!\d)20\d{2}(?!\d)/;

type NamedDate = { readonly day: number; readonly month: number; readonly year: number | undefined };

/** "The 20th of May", "20/5". */
export function namedDate(text: string): NamedDate | undefined {
  const year = YEAR.exec(text)?.[0];
  const dated = (day?: string, month?: number | string, ofYear = year): NamedDate => ({
    day: Number(day),
    month: Number(month),
    year: ofYear === undefined ? undefined : Number(ofYear.length === 2 ? `20${ofYear}` : ofYear),
  });
  const [, day, month] = DAY_MONTH.exec(text) ?? [];
  if (day && month) return dated(day, monthNumber(month));
  const [, firstMonth, dayAfter] = MONTH_DAY.exec(text) ?? [];
  if (firstMonth && dayAfter) return dated(dayAfter, monthNumber(firstMonth));
  const numbered = NUMBERED_MONTH.exec(text) ?? NUMERIC.exec(text);
  return numbered ? dated(numbered[1], numbered[2], numbered[3]) : undefined;
}

/** January is 1. */
const monthNumber = (name: string): number =>
  MONTHS.findIndex((names) => names.split('|').includes(name)) + 1;

/** A month that is named without a day, and whether its end is meant. */
export function namedMonth(text: string): { readonly month: number; readonly isEnd: boolean } | undefined {
  const [, end, name] = ONLY_MONTH.exec(text) ?? [];
  return name === undefined ? undefined : { month: monthNumber(name), isEnd: end !== undefined };
}
const ONLY_MONTH = new RegExp(`(?<!\\p{L})(?:(end of|اخر|نهايه) )?${MONTH}`, 'u');
