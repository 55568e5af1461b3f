import { COUNT_MESSAGES } from './count-messages';

const WORDS_BEFORE =
  'بعد|قبل|خلال|مدة|لمدة|كل|منذ|في|من|إلى|على|حوالي|نحو|آخر|غبت|تمرّنت|أكملت|بمعدل|إرسال|تصدير|تنزيل|اترك|عليها';
/** What the count messages count, without the ending of a dual: «تمرين», «حركت». */
export const COUNTED = Object.values(COUNT_MESSAGES).map(({ ar }) => ar.two.replace(/ان$/, ''));
/** Every filled text is searched for it, so the ending comes first: most texts have none. */
const GOVERNED_DUAL = new RegExp(
  String.raw`ان(?![\p{L}\p{M}])(?<=(?:^|[ («])[وف]?(?:${WORDS_BEFORE}) (?:${COUNTED.join('|')})ان)`,
  'gu',
);

/** «بقي يومان», but «بقيت ١٥ جوهرة». */
const FEMININE = Object.values(COUNT_MESSAGES).flatMap(({ ar }) =>
  ar.two.endsWith('تان')
    ? [ar.one, ar.two, ar.few, ar.many].map((form) => form.replace('{count} ', '').split(' ')[0])
    : [],
);
const LEFT_OF_FEMININE = new RegExp(
  String.raw`(?<!\p{L})بقي(?= (?:[\d٠-٩][^ ]* )?(?:جوهرة|جواهر|سعرة|سعرات|${FEMININE.join('|')})(?![\p{L}\p{M}]))`,
  'gu',
);
/** What is counted without a count message, in its other forms. */
const UNITS: Readonly<Record<string, { readonly one: string; readonly two: string; readonly few: string }>> =
  {
    سعرة: { one: 'سعرة واحدة', two: 'سعرتان', few: 'سعرات' },
    قدم: { one: 'قدم واحدة', two: 'قدمان', few: 'أقدام' },
    بوصة: { one: 'بوصة واحدة', two: 'بوصتان', few: 'بوصات' },
  };
const UNIT = Object.keys(UNITS).join('|');

/** From 3 to 10, and so from 103 to 110. */
const FEW_UNITS = new RegExp(
  String.raw`(?<=(?<![\d٠-٩.٫])[3-9٣-٩] |[\d٠-٩][0٠][3-9٣-٩] |(?:10|١٠) )(?:${UNIT})(?!\p{L})`,
  'gu',
);

/** «١٫٢ سعرة» and «١٢ سعرة» end in a two as well. */
const ONE_OR_TWO_UNITS = new RegExp(String.raw`(?<![\d٠-٩.,٫٬])([12١٢]) (${UNIT})(?!\p{L})`, 'gu');

/**
 * What numbers and nouns do to each other in Standard Arabic. A count says «يومان» by itself, and after some words «يومين»,
 * as in «بعد يومين».
 */
export const governed = (standard: string): string =>
  standard
    .replace(ONE_OR_TWO_UNITS, (counted, count: string, unit: string) =>
      /[1١]/.test(count) ? (UNITS[unit]?.one ?? counted) : (UNITS[unit]?.two ?? counted),
    )
    .replace(GOVERNED_DUAL, 'ين')
    .replace(LEFT_OF_FEMININE, 'بقيت')
    .replace(FEW_UNITS, (unit) => UNITS[unit]?.few ?? unit);
