const ARABIC = [
  'ضهر',
  'ظهر',
  'ديسك',
  'غضروف',
  'انزلاق',
  'عرق النسا',
  'ضيق القناة',
  'فقرات',
  'خشونة',
  'كتف',
  'فتق',
  'هيرنيا',
  'انفصال',
  'رقب',
  'ركب',
  'صابونة',
  'ورك',
  'حوض',
  'فخد',
  'ضامّة',
  'ضامة',
  'كاحل',
  'كعب',
  'أكيليس',
  'سمانة',
  'قصبة',
  'كوع',
  'رسغ',
  'إبهام',
  'صوابع',
  'النفق الرسغي',
];
const ENGLISH = [
  'sciatica',
  'stenosis',
  'spine',
  'posture',
  'shoulder',
  'rotator cuff',
  'hernia',
  'diastasis',
  'ab separation',
  'neck',
  'knee',
  'pelvi',
  'sacroiliac',
  'hamstring',
  'groin',
  'ankle',
  'achilles',
  'plantar',
  'elbow',
  'wrist',
  'carpal',
  'hand pain',
];

/** The jaw in Arabic is short enough to stand inside other words. */
const ARABIC_JAW = /(?:^|\s)(?:ال|و)?فكي?(?=$|[\s،.؟!])/;
const ENGLISH_WORDS = /\b(?:back|disc|disk|jaw|tmj|hip|si joint|heel|thumb)\b|\bshin/i;
const TOPICS = new RegExp([...ARABIC, ...ENGLISH].join('|'), 'i');

/** The pelvic floor has a practice of its own; and "ركبت", rode or mounted, is no knee. */
const OTHER_TOPICS = /قاع الحوض|pelvic[ -]floor|كيجل|kegels?|[وف]?ركبت(?![\u0621-\u0652])/gi;

/** Whether a message is about something that care mode looks after. */
export function mentionsCareTopic(text: string): boolean {
  const rest = text.replace(OTHER_TOPICS, ' ');
  return TOPICS.test(rest) || ENGLISH_WORDS.test(rest) || ARABIC_JAW.test(rest);
}
