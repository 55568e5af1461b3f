import type { LocalizedText } from '@velmo/contracts';

export const CARE_SAFETY_RULES: readonly LocalizedText[] = [
  {
    ar: 'وجع خفيف لحد ٣ من ١٠ مقبول. لو أكتر من كده، صغّر الحركة أو اتخطاها.',
    en: "Mild discomfort up to 3 out of 10 is fine. If it's more than that, make the movement smaller or skip it.",
  },
  {
    ar: 'وقّف فوراً لو الألم بقى حاد، أو نزل لدراعك أو رجلك، أو حسيت بتنميل أو شكشكة أو ضعف.',
    en: 'Stop right away if pain turns sharp or travels down an arm or leg, or if you feel numbness, tingling or weakness.',
  },
  {
    ar: 'لو الألم زاد تاني يوم الصبح، يبقى الجلسة كانت كتير عليك. خلّيها أهدى المرة الجاية.',
    en: "Pain that's worse the next morning means the session was too much. Take it more gently next time.",
  },
  {
    ar: 'اتنفس طول الوقت وما تكتمش نفسك.',
    en: 'Breathe the whole time; never hold your breath.',
  },
];
