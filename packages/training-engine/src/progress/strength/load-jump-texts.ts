import type { LocalizedText } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { arNum } from '../../basics/numbers';

type Jump = {
  readonly safer: number;
  readonly last?: number;
  readonly reps?: number;
  readonly percent?: number;
};

/** What to say about a load before it is lifted. */
export function loadJumpText(
  level: 'firstTime' | 'caution' | 'warn',
  { safer, last = 0, reps = 0, percent = 0 }: Jump,
): LocalizedText {
  switch (level) {
    case 'firstTime':
      return {
        ar: `أول مرة تسجّل التمرين ده. جرّب مجموعة أخف (${arNum(safer)} كجم) الأول وبعدين زوّد لو الحركة نضيفة.`,
        en: `First time logging this lift. Try a lighter set (${safer} kg) first, then build up if the reps are clean.`,
      };
    case 'caution':
      return {
        ar: `زيادة كبيرة عن آخر مرة (${arNum(last)} كجم). ممكن تبدأ بـ${arNum(safer)} كجم وتزوّد لو الحركة نضيفة.`,
        en: `A big step up from last time (${last} kg). Start with ${safer} kg, and build up if the reps stay clean.`,
      };
    case 'warn':
      return {
        ar: `الوزن ده أعلى بحوالي ${arNum(percent)}٪ من قوتك الأخيرة على ${countMessage('reps', reps, 'ar-EG')}. الزيادة الكبيرة مرة واحدة بتزوّد خطر الإصابة وبتبوّظ الأداء. جرّب ${arNum(safer)} كجم الأول، ولو طلعت سهلة زوّد المرة الجاية.`,
        en: `That's about ${percent}% above your recent strength for ${countMessage('reps', reps, 'en')}. Big jumps make injuries more likely, and it's harder to lift well. Try ${safer} kg first; if it feels easy, go heavier next time.`,
      };
  }
}
