import type { TrainingTuning } from '@velmo/contracts';
import { anyOf, wordOf } from './phrases';

/** A muscle that one of these stands by is to grow. */
export const GROWTH_WORDS = anyOf(
  /grow|stuck|plateau|focus|strengthen|volume|intensity|bigger|larger|wider|broader/,
  /[بيت]كبر|تكبير|اكبر|اعرض|اضخم|تضخيم|ثبات|زود|ركز|تركيز/,
  wordOf('اقوي', 'تقويه', 'نمو', 'ثابت', 'ثابته', 'واقف', 'واقفه', 'حجم', 'شده'),
);

/** Heavier or more: whichever the user asks for. */
export function preferredStimulus(text: string): TrainingTuning['preferredStimulus'] {
  if (/intensity|(?<!\p{L})شده(?!\p{L})|وزن اعلي/u.test(text)) return 'intensity';
  return /volume|حجم/.test(text) ? 'volume' : 'auto';
}
