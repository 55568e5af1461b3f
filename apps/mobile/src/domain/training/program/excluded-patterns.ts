import type { LocalizedText } from '@velmo/contracts';

const pattern = (id: string, ar: string): LocalizedText & { readonly id: string } => ({
  id,
  ar,
  en: id.replaceAll('_', ' '),
});

/** The movements that can be kept out of the program. */
export const PATTERN_CHOICES = Object.freeze([
  pattern('horizontal_push', 'دفع أفقي'),
  pattern('vertical_push', 'دفع فوق الرأس'),
  pattern('horizontal_pull', 'سحب أفقي'),
  pattern('vertical_pull', 'سحب رأسي'),
  pattern('squat', 'سكوات'),
  pattern('hinge', 'انحناء من الحوض'),
  pattern('lunge', 'اندفاع'),
  pattern('dip', 'متوازي'),
]);
