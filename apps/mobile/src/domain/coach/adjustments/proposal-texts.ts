import type { LocalizedText, ProgramAdjustmentKind } from '@velmo/contracts';

/** What each proposal tells the user before they decide. */
export const PROPOSAL_TEXTS: Readonly<Record<ProgramAdjustmentKind, LocalizedText>> = Object.freeze({
  smallVolumeIncrease: {
    ar: 'التمارين دي واقفة مكانها. إيه رأيك نزوّد لعضلتها مجموعة في الأسبوع؟ نراجعها بعد ٤ أسابيع، وتقدر تتراجع عنها في أي وقت.',
    en: "These lifts aren't improving. How about one more set a week for this muscle? We'll look at it again in 4 weeks, and you can undo it any time.",
  },
  lighterWeek: {
    ar: 'قوتك نزلت أو طاقتك قليلة. إيه رأيك في أسبوع تخفيف بمجموعات أقل؟ ده احتياط، مش تشخيص. ولما الأسبوع يخلص، اتراجع عن التعديل عشان مجموعاتك ترجع زي الأول.',
    en: "Your strength is down, or you're tired. How about a lighter week, with fewer sets? It's just to be careful, not a diagnosis. After that week, undo the change to get your usual sets back.",
  },
  shorterPlan: {
    ar: 'وقتك ضيق الفترة دي؟ لو التمرين أقصر، الالتزام بيه هيبقى أسهل.',
    en: 'Busy at the moment? Shorter workouts are easier to keep up.',
  },
  hold: {
    ar: 'مفيش تعديل دلوقتي: يا إما محتاجين كام تمرين كمان للمقارنة، يا إما آخر تعديل لسه جديد.',
    en: 'No change for now: either we need a few more workouts to compare, or the last change is still too new.',
  },
});
