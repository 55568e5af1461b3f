import type { LocalizedText, ProgramAdjustmentKind } from '@velmo/contracts';

/** What each proposal tells the user before they decide. */
export const PROPOSAL_TEXTS: Readonly<Record<ProgramAdjustmentKind, LocalizedText>> = Object.freeze({
  smallVolumeIncrease: {
    ar: 'الأداء ثابت في تمارين قابلة للمقارنة. نقترح مجموعة واحدة زيادة في الأسبوع للعضلة دي، ونراجع بعد ٤ أسابيع. تقدر ترجع فيها في أي وقت.',
    en: 'Comparable performance is flat. Proposal: one extra weekly set for this muscle, reviewed after 4 weeks. You can undo it any time.',
  },
  lighterWeek: {
    ar: 'الأداء قلّ أو الإجهاد عالي. نقترح أسبوع أخف (مجموعات أقل)، وبعده تراجع عن التعديل. ده احتياط، مش تشخيص.',
    en: 'Performance dropped or fatigue is high. Proposal: a lighter week (fewer sets). Undo it after the week. A precaution, not a diagnosis.',
  },
  shorterPlan: {
    ar: 'الفترة دي زحمة عليك؟ تمرين أقصر يبقى أسهل.',
    en: 'Busy these weeks? Shorter workouts are easier to keep.',
  },
  hold: {
    ar: 'مفيش تغيير مقترح دلوقتي؛ محتاجين بيانات قابلة للمقارنة أكتر أو فترة الانتظار لسه ما خلصتش.',
    en: 'No change proposed now; more comparable data is needed or the adjustment cooldown is active.',
  },
});
