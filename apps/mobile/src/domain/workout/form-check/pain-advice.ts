import type { FormCheckGroup, LocalizedText } from '@velmo/contracts';

/** For a movement that keeps hurting. */
export const FORM_PAIN_ADVICE: Readonly<Record<FormCheckGroup, LocalizedText>> = Object.freeze({
  squat: {
    ar: 'خفّف الوزن، وانزل لحد العمق اللي مش بيوجعك، وخلّي ركبتك ماشية مع اتجاه صوابع رجلك.',
    en: 'Use less weight, squat only as deep as you can without pain, and point your knees the same way as your toes.',
  },
  machine_legs: {
    ar: 'خفّف الوزن ونزّله بالراحة، واتحرّك في الجزء المريح بس.',
    en: 'Use less weight, lower it slowly and move only as far as is comfortable.',
  },
  lunge: {
    ar: 'ما تنزلش أوي، وخلّي ركبتك في اتجاه صوابع رجلك، وامسك في حاجة للتوازن لو احتجت.',
    en: "Don't go down as far, point your knee the same way as your toes, and hold on to something for balance if needed.",
  },
  hinge: {
    ar: 'خلّي الوزن قريب من رجليك، وميّل من حوضك مش من ضهرك، وخفّف الوزن.',
    en: 'Keep the weight close, bend from the hips rather than the back, and go lighter.',
  },
  hip_thrust: {
    ar: 'ارفع حوضك لحد ما جسمك يبقى مفرود ومش أكتر، من غير ما تتني ضهرك لورا، وخفّف الوزن.',
    en: 'Raise your hips only until your body is straight, without arching your back, and use less weight.',
  },
  horizontal_press: {
    ar: 'قرّب الكوع لجسمك شوية (حوالي ٤٥°)، وانزل بتحكم، وصغّر الحركة لو كتفك بيوجعك.',
    en: 'Bring your elbows in a little (about 45° from your body), come down under control, and make the movement smaller if your shoulder hurts.',
  },
  overhead_press: {
    ar: 'شد بطنك وما تميلش لورا، وارفع الوزن من قدام وشك. لو لسه بيوجع، جرّب التمرين على بنش مايل.',
    en: "Tighten your belly and don't lean back; press just in front of your face. If it still hurts, try the press on an incline bench.",
  },
  vertical_pull: {
    ar: 'نزّل كتافك الأول، واسحب لحد أعلى صدرك بس، وجرّب تمسك وكفوفك قصاد بعض.',
    en: 'Lower your shoulders first, pull only as far as your upper chest, and try a grip with your palms facing each other.',
  },
  row: {
    ar: 'ثبّت ضهرك واسحب بالكوع من غير ما ترفع الكتف، وخفّف الوزن.',
    en: 'Keep your back still, pull with your elbow without raising your shoulder, and use less weight.',
  },
  arm_isolation: {
    ar: 'خفّف الوزن وثبّت كوعك، وجرّب قبضة تانية (مثلاً كفوفك قصاد بعض).',
    en: 'Go lighter, keep your elbow still, and try another grip (palms facing each other, for example).',
  },
  shoulder_isolation: {
    ar: 'ارفع دراعاتك لحد مستوى كتافك بس، وإبهامك لفوق شوية، وخفّف الوزن.',
    en: 'Use less weight, and raise your arms only to shoulder height, with your thumbs slightly up.',
  },
  core: {
    ar: 'صغّر الحركة من غير ما تقوّس أسفل ضهرك، واتنفس عادي.',
    en: "Make the movement smaller, don't let your lower back arch, and keep breathing.",
  },
  olympic: {
    ar: 'خفّف الوزن وارجع لحركة أبسط (البار بيبدأ من فوق الركبة). لو لسه بيوجع، بدّل التمرين.',
    en: 'Use a light weight and go back to a simpler version (the bar starts above your knees). If it still hurts, swap the exercise.',
  },
  general: {
    ar: 'خفّف الوزن، واتحرّك في الجزء المريح بس، وانزل بالراحة. لو الألم استمر، بدّل التمرين.',
    en: 'Use less weight, lower it slowly and move only as far as is comfortable. If it keeps hurting, swap the exercise.',
  },
});
