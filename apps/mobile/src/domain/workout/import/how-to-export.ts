import type { LocalizedText } from '@velmo/contracts';

/** Where the apps that most people come from give out their log. */
export const HOW_TO_EXPORT: LocalizedText = Object.freeze({
  ar: 'في Strong: الإعدادات ← تصدير البيانات. في Hevy: البروفايل ← الإعدادات ← تصدير التمارين.',
  en: 'Strong: Settings → Export data. Hevy: Profile → Settings → Export workouts.',
});
