/*
 * Holds what is said about a load in Arabic and English for three levels of warning, and fills in
 * the gaps for kilograms. The texts are exported with their gaps open, so that a caller can fill
 * them for another unit. loadJumpInKg picks the pair of its level and fills both languages from
 * the same numbers.
 */
import type { AppLocale, LocalizedText } from '@velmo/contracts';
import { countMessage, interpolateMessage } from '@velmo/localisation';
import { round2 } from '../../basics/numbers';

type Warning = 'firstTime' | 'caution' | 'warn';
type Jump = {
  readonly saferKg: number;
  readonly lastTopKg?: number;
  readonly reps?: number;
  readonly percent?: number;
};

/** What to say about a load before it is lifted, with gaps for loads in the user's unit. */
export const LOAD_JUMP_TEXT: Readonly<Record<Warning, LocalizedText>> = Object.freeze({
  firstTime: {
    ar: 'أول مرة تسجّل التمرين ده. جرّب مجموعة أخف ({safer} {unit}) الأول وبعدين زوّد الوزن لو الحركة مظبوطة.',
    en: "You're logging this exercise for the first time. Try a lighter set ({safer} {unit}) first, then add weight if your form is good.",
  },
  caution: {
    ar: 'زيادة كبيرة عن آخر مرة ({last} {unit}). ممكن تبدأ بـ{safer} {unit} وتزوّد الوزن لو الحركة مظبوطة.',
    en: 'A lot more than last time ({last} {unit}). You could start with {safer} {unit} and add weight as long as your form stays good.',
  },
  warn: {
    ar: 'الوزن ده أعلى بحوالي {percent}٪ من مستواك الفترة دي في {reps}. الزيادة الكبيرة مرة واحدة بتزوّد خطر الإصابة وبتبوّظ الأداء. جرّب {safer} {unit} الأول، ولو طلع سهل زوّد الوزن المرة الجاية.',
    en: "That's about {percent}% above your recent strength for {reps}. Adding a lot at once makes injuries more likely and good form harder. Try {safer} {unit} first; if it feels easy, go heavier next time.",
  },
});

/** The same in kilograms. */
export function loadJumpInKg(level: Warning, jump: Jump): LocalizedText {
  // The first-time text has a gap for the safer load and the unit alone, so these zeros don't show
  // there. The other levels need their numbers passed, or a zero would be read out.
  const { saferKg, lastTopKg = 0, reps = 0, percent = 0 } = jump;
  // The last load is rounded, as one logged in pounds can have a long tail in kilograms: 45.359
  // becomes 45.36. Repetitions go in as a counted phrase of the language.
  const filled = (said: string, unit: string, locale: AppLocale) =>
    interpolateMessage(
      said,
      { safer: saferKg, last: round2(lastTopKg), unit, percent, reps: countMessage('reps', reps, locale) },
      locale,
    );
  const { ar, en } = LOAD_JUMP_TEXT[level];
  return { ar: filled(ar, 'كجم', 'ar-EG'), en: filled(en, 'kg', 'en') };
}
