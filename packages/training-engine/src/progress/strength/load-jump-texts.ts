import type { LocalizedText } from '@velmo/contracts';

/** What to say about a load before it is lifted; who shows it fills in the loads, in the user's unit. */
export const LOAD_JUMP_TEXT: Readonly<Record<'firstTime' | 'caution' | 'warn', LocalizedText>> =
  Object.freeze({
    firstTime: {
      ar: 'أول مرة تسجّل التمرين ده. جرّب مجموعة أخف ({safer} {unit}) الأول وبعدين زوّد لو الحركة نضيفة.',
      en: 'First time logging this lift. Try a lighter set ({safer} {unit}) first, then build up if the reps are clean.',
    },
    caution: {
      ar: 'زيادة كبيرة عن آخر مرة ({last} {unit}). ممكن تبدأ بـ{safer} {unit} وتزوّد لو الحركة نضيفة.',
      en: 'A big step up from last time ({last} {unit}). Start with {safer} {unit}, and build up if the reps stay clean.',
    },
    warn: {
      ar: 'الوزن ده أعلى بحوالي {percent}٪ من قوتك الأخيرة على {reps}. الزيادة الكبيرة مرة واحدة بتزوّد خطر الإصابة وبتبوّظ الأداء. جرّب {safer} {unit} الأول، ولو طلعت سهلة زوّد المرة الجاية.',
      en: "That's about {percent}% above your recent strength for {reps}. Big jumps make injuries more likely, and it's harder to lift well. Try {safer} {unit} first; if it feels easy, go heavier next time.",
    },
  });
