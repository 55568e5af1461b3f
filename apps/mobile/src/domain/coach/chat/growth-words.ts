import type { TrainingTuning } from '@velmo/contracts';
import { anyOf, wordOf } from './phrases';

/** A muscle that one of these stands by is to grow. */
export const GROWTH_WORDS = anyOf(
  /grow|stuck|plateau|focus|strengthen|volume|intensity|bigger|larger|wider|broader/,
  /(?:want|get|show|see) (?:a |my |some )?(?:six.?pack|abs)|(?:tone|lift|sculpt|shape) (?:my |the )/,
  /(?<!\p{L})(?:[انت]?(?:شد|رفع|نحت|برز)|شد|نحت) (?:ال)?(?:موخره|مقعده|ارداف|بطن|دراع|صدر|فخاد|افخاد)/u,
  /[بيت]كبر|تكبير|اكبر|[اتي]عرض|تعريض|اضخم|تضخيم|ثبات|زود|ركز|تركيز/,
  wordOf('اقوي', 'تقويه', 'نمو', 'ثابت', 'ثابته', 'واقف', 'واقفه', 'حجم', 'شده'),
);

/** "I don't want big legs". That they don't grow is told otherwise. */
export const UNWANTED_GROWTH = new RegExp(
  `(?:مش عا[يو]زه?|لا اريد|(?:ما|مو|مب) (?:ابي|ابغي|بدي)|(?:don'?t|do not) want)(?: \\p{L}+){0,2} (?:${GROWTH_WORDS.source})[^،,.\\n]*`,
  'u',
);

/** Heavier or more: whichever the user asks for. */
export function preferredStimulus(text: string): TrainingTuning['preferredStimulus'] {
  if (/intensity|(?<!\p{L})شده(?!\p{L})|وزن اعلي/u.test(text)) return 'intensity';
  return /volume|حجم/.test(text) ? 'volume' : 'auto';
}
