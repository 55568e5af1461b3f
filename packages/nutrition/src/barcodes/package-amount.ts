/** An amount as a package prints it. */
export type PackageAmount = { readonly value: number; readonly unit: 'g' | 'ml' };

const MAX_AMOUNT = 20_000;

/** What each printed unit is in grams or millilitres. */
const UNITS: Readonly<Record<string, readonly [factor: number, unit: PackageAmount['unit']]>> = {
  ...unitsOf(['kg', 'كجم', 'كغ', 'كلغ'], 1000, 'g'),
  ...unitsOf(['g', 'gr', 'grs', 'gm', 'gram', 'grams', 'غم', 'جم', 'جرام', 'غرام'], 1, 'g'),
  ...unitsOf(['mg'], 0.001, 'g'),
  ...unitsOf(['l', 'lt', 'ltr', 'litre', 'litres', 'liter', 'liters', 'لتر', 'ل'], 1000, 'ml'),
  ...unitsOf(['cl'], 10, 'ml'),
  ...unitsOf(['ml', 'مل'], 1, 'ml'),
};
/** Units that are printed behind thousands; before others a comma is a decimal point. */
const SMALL_UNITS = 'g|gr|grs|gm|grams?|mg|ml|غم|جم|جرام|غرام|مل';
const WORD_END = '(?![a-z\\u0600-\\u06ff])';
const THOUSANDS = new RegExp(`(\\d{1,3}),(\\d{3})(?=\\s*(?:${SMALL_UNITS})${WORD_END})`, 'g');
const AMOUNT = new RegExp(
  `(?:(\\d+)\\s*x\\s*)?(\\d+(?:\\.\\d+)?)\\s*(${Object.keys(UNITS).join('|')})${WORD_END}`,
);

/** The first amount in a text such as "6 x 330 ml". */
export function parsePackageAmount(text: string | null | undefined): PackageAmount | null {
  const plain = (text ?? '')
    .toLowerCase()
    .replace(THOUSANDS, '$1$2')
    .replaceAll(',', '.')
    .replaceAll('×', 'x');
  const [, count = '1', number, unitName = ''] = AMOUNT.exec(plain) ?? [];
  const unit = UNITS[unitName];
  if (!unit) return null;
  const value = Math.round(Number(count) * Number(number) * unit[0] * 10) / 10;
  return value > 0 && value <= MAX_AMOUNT ? { value, unit: unit[1] } : null;
}

function unitsOf(names: readonly string[], factor: number, unit: PackageAmount['unit']) {
  return Object.fromEntries(names.map((name) => [name, [factor, unit] as const]));
}
