/** What drills work on beside, or instead of, the muscles that training volume is counted for. */
export const ANATOMY_NAMES = {
  diaphragm: { ar: 'الحجاب الحاجز وعضلات التنفس', en: 'Diaphragm and respiratory muscles' },
  serratus: { ar: 'العضلة المنشارية الأمامية', en: 'Serratus anterior' },
  externalRotators: {
    ar: 'عضلات لف الكتف لبرا: تحت الشوكة والمدوّرة الصغرى',
    en: 'External rotator cuff: infraspinatus and teres minor',
  },
  posteriorDeltoid: { ar: 'الكتف الخلفي', en: 'Posterior deltoid' },
  subscapularis: { ar: 'عضلة تحت لوح الكتف — من الكفة المدورة', en: 'Subscapularis — rotator cuff' },
  hipFlexors: { ar: 'عضلات ثني الحوض، ومنها الحرقفية القطنية', en: 'Hip flexors, including iliopsoas' },
  abdominals: {
    ar: 'البطن لتثبيت الحوض ولفه لفوق',
    en: 'Abdominals for pelvic stabilization and posterior tilt',
  },
  pelvicFloor: { ar: 'عضلات قاع الحوض', en: 'Pelvic floor muscles' },
  cervicalExtensors: { ar: 'عضلات فرد الرقبة', en: 'Cervical extensors' },
  cervicalFlexors: { ar: 'عضلات ثني الرقبة', en: 'Cervical flexors' },
  jaw: { ar: 'عضلات الفك', en: 'Jaw muscles' },
};
