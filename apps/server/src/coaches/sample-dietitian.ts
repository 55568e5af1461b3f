import type { NutritionReviewReply } from '@velmo/contracts';

/** Whom the users of this server can let in, since nobody real has a code here. The name and each reply say so. */
export const SAMPLE_DIETITIAN = Object.freeze({
  id: '5d1e7a00-0000-4000-8000-000000000001',
  /** "EATS-2345" as people read it. */
  code: 'EATS2345',
  name: 'اختصاصي تجريبي (ليس شخصًا حقيقيًا) / Sample (not a real person)',
  bio: '⁧الخادم يرد بدلًا منه.⁩\n⁦The server answers in their place.⁩',
});

/** No advice: it shows what replies can do. Whoever asks about a doctor sees the kind that changes nothing. */
export const sampleReply = (question = ''): NutritionReviewReply =>
  /دكتور|طبيب|doctor/i.test(question) ? SEE_A_DOCTOR : WITH_CHANGES;

const WITH_CHANGES: NutritionReviewReply = {
  verdict: 'adjust',
  note: `رد تجريبي من الخادم، وليس من اختصاصي ولا نصيحة. جرّب تطبيق التعديلات والتراجع عنها. وإن كتبت «طبيب» في سؤالك، وصلك رد من نوع آخر.

⁦A sample reply from the server, not from a dietitian, and no advice. Try to apply its changes and to undo them. Ask about a “doctor” to get another kind of reply.⁩`,
  eatMore: ['خضار / vegetables'],
  eatLess: ['مشروبات غازية / soft drinks'],
  changes: [
    { field: 'formula', value: { mainMealShare: 0.4 } },
    { field: 'dislike', keywords: ['مايونيز', 'mayonnaise'] },
    { field: 'regenerate', scope: 'week' },
  ],
};

const SEE_A_DOCTOR: NutritionReviewReply = {
  verdict: 'see_doctor',
  note: `رد تجريبي من الخادم: هكذا يظهر الرد حين يرى الاختصاصي أن سؤالك يحتاج إلى طبيب.

⁦A sample reply from the server: this is how it looks when a dietitian sends you to a doctor.⁩`,
  eatMore: [],
  eatLess: [],
  changes: [],
};
