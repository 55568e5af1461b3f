import type { LocalizedText } from '@velmo/contracts';
import type { AppLink } from '../../domain/basics/navigation/paths';

export type Question = {
  readonly id: string;
  readonly question: LocalizedText;
  readonly answer: LocalizedText;
  /** Where it is done. */
  readonly href: AppLink;
};

/** What people ask, in the words that they ask it in. */
export const QUESTIONS: readonly Question[] = Object.freeze([
  {
    id: 'swap',
    question: { ar: 'أبدّل تمرين', en: 'Swap an exercise' },
    answer: {
      ar: 'في التمرين، دوس «بدّل» تحت مجموعات الحركة. كيفو بيقترح بديل لنفس العضلة.',
      en: 'During a workout, tap “Swap” below the exercise. Kivo suggests another exercise for the same muscle.',
    },
    href: '/training',
  },
  {
    id: 'photo',
    question: { ar: 'أسجّل أكل بالصورة', en: 'Log food with a photo' },
    answer: {
      ar: 'من صفحة الأكل: «سجّل أكل» ← الكاميرا. تقدر تعدّل التقدير قبل ما تحفظ.',
      en: 'Food tab: Log food → camera. You can edit the estimate before saving.',
    },
    href: '/food',
  },
  {
    id: 'friend',
    question: { ar: 'أضيف صاحب جديد', en: 'Add a new friend' },
    answer: {
      ar: 'في «صحابي» دوس «ضيف صاحب» واكتب اسم المستخدم بتاعه، أو صوّر الـQR من موبايله.',
      en: 'In “Friends”, tap “Add a friend” and type their @username, or scan their QR code.',
    },
    href: '/friends',
  },
  {
    id: 'units',
    question: { ar: 'أغيّر الوحدات', en: 'Change units' },
    answer: {
      ar: 'الإعدادات ← التطبيق واللغة ← الوحدات (كيلو/رطل، سم/بوصة).',
      en: 'Settings → App & language → Units (kg/lb, cm/in).',
    },
    href: '/settings?section=app',
  },
  {
    id: 'export',
    question: { ar: 'أصدّر بياناتي', en: 'Export my data' },
    answer: {
      ar: 'الإعدادات ← الخصوصية والبيانات ← صدّر بياناتك من الموبايل. مش محتاج حساب.',
      en: 'Settings → Privacy & data → Export your data from this phone. No account needed.',
    },
    href: '/settings?section=privacy',
  },
  {
    id: 'kivo',
    question: { ar: 'أخفي كابتن كيفو', en: 'Hide Coach Kivo' },
    answer: {
      ar: 'الإعدادات ← سهولة الاستخدام ← حركة كابتن كيفو. الزراير والنصايح بتفضل شغّالة.',
      en: 'Settings → Accessibility → Animated Coach Kivo. Buttons and tips keep working.',
    },
    href: '/settings?section=access',
  },
]);
