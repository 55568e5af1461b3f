const MONTHS = 'يناير فبراير مارس أبريل مايو يونيو يوليو أغسطس سبتمبر أكتوبر نوفمبر ديسمبر'.split(' ');
const MONTH_OF_DATE = new RegExp(String.raw`(?<=[\d٠-٩] )(?:${MONTHS.join('|')})(?!\p{L})`, 'gu');

/** Texts name months as Egypt and the Gulf do: «٣ أغسطس» is «٣ غشت» in Morocco and «٣ آب» in Jordan. */
export const withMonthsOf = (country: string | undefined, text: string): string =>
  country === undefined
    ? text
    : text.replace(MONTH_OF_DATE, (month) => monthsOf(country)[MONTHS.indexOf(month)] ?? month);

const known = new Map<string, readonly string[]>();

function monthsOf(country: string): readonly string[] {
  const before = known.get(country);
  if (before) return before;
  const { format } = new Intl.DateTimeFormat(`ar-${country}-u-ca-gregory`, {
    month: 'long',
    timeZone: 'UTC',
  });
  const months = MONTHS.map((_, month) => format(Date.UTC(2026, month, 15)));
  known.set(country, months);
  return months;
}
