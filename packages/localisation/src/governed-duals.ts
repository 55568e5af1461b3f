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

/** In Standard Arabic a count says «يومان» by itself, and after some words «يومين», as in «بعد يومين». */
export const governed = (standard: string): string => standard.replace(GOVERNED_DUAL, 'ين');
