import type { LocalizedText } from '@velmo/contracts';

/** How a screen stands in the stack. */
export type ScreenLook = {
  /** Shown in its header. */
  readonly title?: LocalizedText;
  /** The screen draws its own header, or none. */
  readonly ownHeader?: true;
  /** It comes over the others, as something to be closed. */
  readonly modal?: true;
  /** Swiping back doesn't leave it. */
  readonly noSwipeBack?: true;
};

/** Every screen of the app but the five tabs, by its route in `app/`. */
export const SCREENS = Object.freeze({
  recipes: { title: { ar: 'وصفاتي والمشتريات', en: 'Recipes & groceries' } },
  'nutrition-review': { title: { ar: 'مراجعة الأهداف', en: 'Target check' } },
  'label-scan': { title: { ar: 'صوّر الباركود أو الملصق', en: 'Scan a barcode or label' } },
  'form-check': { title: { ar: 'راجع طريقة أدائي', en: 'Check my form' } },
  'fitness-check': { title: { ar: 'اختبار اللياقة', en: 'Fitness check' } },
  'my-details': { title: { ar: 'بياناتي', en: 'My details' } },
  care: { ownHeader: true },
  calisthenics: { ownHeader: true },
  'training-style': { ownHeader: true },
  'pelvic-floor': { ownHeader: true },
  'hybrid-calisthenics': { ownHeader: true },
  crossfit: { ownHeader: true },
  powerlifting: { ownHeader: true },
  'training-modes': { title: { ar: 'إضافات', en: 'Extras' } },
  'body-progress': { title: { ar: 'صور ومقاسات', en: 'Photos & measurements' } },
  physique: { title: { ar: 'صور المتابعة', en: 'Physique check-in' } },
  'health-connect': { title: { ar: 'الصحة والساعة', en: 'Health & watch' } },
  'nutrition-plan': { title: { ar: 'خطة الأكل', en: 'Meal plan' } },
  'nutrition-setup': { title: { ar: 'تفضيلات الأكل', en: 'Food preferences' } },
  'nutrition-micros': { title: { ar: 'الفيتامينات والمعادن', en: 'Vitamins & minerals' } },
  'nutrition-insights': { title: { ar: 'ملخص أكلك', en: 'Food summary' } },
  supplements: { title: { ar: 'فيتامينات ومكملات', en: 'Supplements' } },
  'portion-guide': { title: { ar: 'إزاي أقدّر الكمية؟', en: 'Measuring portions' } },
  'food-detail': { title: { ar: 'تفاصيل الأكلة', en: 'Food details' } },
  support: { title: { ar: 'المساعدة والخصوصية', en: 'Help & privacy' } },
  onboarding: { ownHeader: true, noSwipeBack: true },
  workout: { ownHeader: true, noSwipeBack: true },
  'session-history': { title: { ar: 'سجل التمارين', en: 'Workout history' }, ownHeader: true },
  'exercise/[id]': { title: { ar: 'تفاصيل التمرين', en: 'Exercise details' }, ownHeader: true },
  settings: { title: { ar: 'الإعدادات', en: 'Settings' } },
  recovery: { title: { ar: 'جسمك عامل إيه؟', en: 'How do you feel?' } },
  recommendations: { title: { ar: 'اقتراحات كيفو', en: "Kivo's suggestions" } },
  program: { title: { ar: 'البرنامج والأيام', en: 'Program & schedule' } },
  routines: { title: { ar: 'روتيناتي', en: 'Routines' } },
  'rest-games': { ownHeader: true },
  friends: { title: { ar: 'صحابي', en: 'Friends' } },
  'workout-review': { title: { ar: 'ملخص التمرين', en: 'Workout recap' }, ownHeader: true },
  goals: { title: { ar: 'الأهداف والأوسمة', en: 'Goals & badges' } },
  notifications: { title: { ar: 'التنبيهات', en: 'Notifications' } },
  weight: { title: { ar: 'الوزن', en: 'Weight' }, modal: true },
  generate: {
    title: { ar: 'كيفو يجهّزلك تمرين', en: 'Kivo builds a workout' },
    ownHeader: true,
    modal: true,
  },
  leaderboard: { title: { ar: 'ترتيب الالتزام', en: 'Consistency board' } },
  equipment: { title: { ar: 'الأماكن والأجهزة', en: 'Places & equipment' } },
  'food-add': { title: { ar: 'سجّل أكلك', en: 'Log food' }, modal: true },
  'meal-edit': { title: { ar: 'تعديل الوجبة', en: 'Edit meal' } },
  photo: { title: { ar: 'صوّر أكلك', en: 'Food photo' }, modal: true },
  'import-history': { title: { ar: 'استورد سجلك', en: 'Import history' } },
  restaurant: { title: { ar: 'هاكل برا', en: 'Eating out' } },
  'quick-log': { title: { ar: 'اوصف أكلك', en: 'Describe your food' }, modal: true },
  'quick-add': { title: { ar: 'سعرات بس', en: 'Calories only' }, modal: true },
  pantry: { title: { ar: 'أطبخ إيه؟', en: 'What can I cook?' } },
  coach: { ownHeader: true, modal: true },
  account: { title: { ar: 'حسابك', en: 'Your account' } },
  'nutrition-targets': { title: { ar: 'أهداف الأكل', en: 'Food targets' } },
  'coach-access': { title: { ar: 'مدربك الشخصي', en: 'Your trainer' } },
  credits: { title: { ar: 'المصادر والتراخيص', en: 'Sources & licences' } },
  'nutrition-dietitian': { title: { ar: 'أخصائي التغذية', en: 'My dietitian' } },
} as const satisfies Readonly<Record<string, ScreenLook>>);
