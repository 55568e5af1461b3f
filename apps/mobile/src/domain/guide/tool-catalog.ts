import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import type { AppLink } from '../basics/navigation/paths';

/** A screen that people may look for by name. */
export type ToolEntry = {
  readonly id: string;
  readonly href: AppLink;
  readonly icon: string;
  readonly title: LocalizedText;
  /** Other words that people type for it. */
  readonly keywords: string;
  readonly when?: (state: AppState) => boolean;
};

export type ToolGroup = {
  readonly id: string;
  readonly title: LocalizedText;
  readonly icon: string;
  readonly tools: readonly ToolEntry[];
};

export const TOOL_GROUPS: readonly ToolGroup[] = Object.freeze([
  {
    id: 'train',
    title: { ar: 'التمرين', en: 'Training' },
    icon: 'barbell',
    tools: [
      {
        id: 'program',
        href: '/program',
        icon: 'calendar',
        title: { ar: 'برنامجي', en: 'My program' },
        keywords: 'خطة جدول أيام فورمولا تخفيف plan schedule days formula deload',
      },
      {
        id: 'routines',
        href: '/routines',
        icon: 'bookmark',
        title: { ar: 'روتيناتي', en: 'Routines' },
        keywords: 'روتين محفوظ ترتيب saved template',
      },
      {
        id: 'library',
        href: '/training?tab=library',
        icon: 'library',
        title: { ar: 'مكتبة التمارين', en: 'Exercise library' },
        keywords: 'تمارين حركات بحث exercises moves search',
      },
      {
        id: 'equipment',
        href: '/equipment',
        icon: 'location',
        title: { ar: 'أماكني وأجهزتي', en: 'Places & equipment' },
        keywords: 'جيم بيت أجهزة الطارات دمبل بار gym home equipment plates dumbbells barbell',
      },
      {
        id: 'style',
        href: '/training-style',
        icon: 'git-branch',
        title: { ar: 'أسلوب التمرين', en: 'Training style' },
        keywords: 'كاليستنكس باور ليفتنج كروس فت هايبرد calisthenics powerlifting crossfit hybrid',
      },
      {
        id: 'modes',
        href: '/training-modes',
        icon: 'repeat',
        title: { ar: 'سوبرسِت ودواير', en: 'Supersets & circuits' },
        keywords: 'سوبرست دايرة superset circuit',
      },
      {
        id: 'care',
        href: '/care',
        icon: 'medkit',
        title: { ar: 'وضع العناية', en: 'Care mode' },
        keywords: 'إصابة ألم ضهر ركبة كتف علاج injury pain back knee shoulder rehab',
      },
      {
        id: 'games',
        href: '/rest-games',
        icon: 'game-controller',
        title: { ar: 'ألعاب الراحة', en: 'Rest games' },
        keywords: 'لعبة راحة game rest',
      },
      {
        id: 'fitnessCheck',
        href: '/fitness-check',
        icon: 'pulse',
        title: { ar: 'اختبار اللياقة', en: 'Fitness check' },
        keywords: 'اختبار مستوى ضغط عقلة test level push-ups',
      },
      {
        id: 'import',
        href: '/import-history',
        icon: 'cloud-upload',
        title: { ar: 'استورد سجلك', en: 'Import history' },
        keywords: 'CSV تطبيق تاني نقل csv strong hevy transfer',
      },
      {
        id: 'pelvic',
        href: '/pelvic-floor',
        icon: 'flower',
        title: { ar: 'قاع الحوض', en: 'Pelvic floor' },
        keywords: 'كيجل kegel',
        when: ({ pelvicFloor }) => pelvicFloor?.enabled === true,
      },
    ],
  },
  {
    id: 'food',
    title: { ar: 'الأكل', en: 'Food' },
    icon: 'nutrition',
    tools: [
      {
        id: 'foodSearch',
        href: '/food-add',
        icon: 'search',
        title: { ar: 'دوّر على أكلة', en: 'Find a food' },
        keywords: 'بحث أكل سجل وجبة search log meal',
      },
      {
        id: 'foodPhoto',
        href: '/photo',
        icon: 'camera',
        title: { ar: 'صوّر أكلك', en: 'Photo log' },
        keywords: 'كاميرا صورة camera picture ai',
      },
      {
        id: 'barcode',
        href: '/label-scan',
        icon: 'barcode',
        title: { ar: 'صوّر الباركود', en: 'Scan a label' },
        keywords: 'باركود ملصق barcode label',
      },
      {
        id: 'quickAdd',
        href: '/quick-add',
        icon: 'flash',
        title: { ar: 'إضافة سريعة', en: 'Quick add' },
        keywords: 'سعرات بسرعة calories fast',
      },
      {
        id: 'foodPlan',
        href: '/nutrition-plan',
        icon: 'list',
        title: { ar: 'خطة الأكل', en: 'Meal plan' },
        keywords: 'خطة وجبات ميزانية plan meals budget',
      },
      {
        id: 'pantry',
        href: '/pantry',
        icon: 'restaurant',
        title: { ar: 'أطبخ إيه؟', en: 'What to cook?' },
        keywords: 'وصفات اللي عندي مطبخ recipes pantry cook',
      },
      {
        id: 'restaurant',
        href: '/restaurant',
        icon: 'storefront',
        title: { ar: 'أكل بره', en: 'Eating out' },
        keywords: 'مطعم restaurant',
      },
      {
        id: 'supplements',
        href: '/supplements',
        icon: 'flask',
        title: { ar: 'فيتامينات ومكمّلات', en: 'Supplements' },
        keywords: 'مكمل بروتين كرياتين فيتامين creatine vitamin protein powder',
      },
      {
        id: 'recipes',
        href: '/recipes',
        icon: 'book',
        title: { ar: 'وصفات', en: 'Recipes' },
        keywords: 'طبخ أكلات cook dishes',
      },
      {
        id: 'portions',
        href: '/portion-guide',
        icon: 'hand-left',
        title: { ar: 'مقاسات الحصص', en: 'Portion guide' },
        keywords: 'كف قبضة كمية hand palm amount',
      },
      {
        id: 'insights',
        href: '/nutrition-insights',
        icon: 'analytics',
        title: { ar: 'تحليل أكلك', en: 'Food insights' },
        keywords: 'أسبوع تقرير weekly report',
      },
      {
        id: 'micros',
        href: '/nutrition-micros',
        icon: 'leaf',
        title: { ar: 'الفيتامينات والمعادن', en: 'Vitamins & minerals' },
        keywords: 'حديد كالسيوم فيتامين د iron calcium vitamin d micronutrients',
      },
      {
        id: 'dietitianReview',
        href: '/nutrition-dietitian',
        icon: 'clipboard',
        title: { ar: 'مراجعة أخصائي التغذية', en: 'Dietitian review' },
        keywords: 'دكتور مراجعة review doctor',
      },
      {
        id: 'targetsReview',
        href: '/nutrition-review',
        icon: 'trending-up',
        title: { ar: 'مراجعة الأهداف', en: 'Target review' },
        keywords: 'سعرات أسبوع تعديل weekly calories adjust',
      },
      {
        id: 'targets',
        href: '/nutrition-targets',
        icon: 'pie-chart',
        title: { ar: 'أهداف الأكل', en: 'Food targets' },
        keywords: 'سعرات ماكروز بروتين calories macros protein',
      },
    ],
  },
  {
    id: 'progress',
    title: { ar: 'التقدّم', en: 'Progress' },
    icon: 'stats-chart',
    tools: [
      {
        id: 'recovery',
        href: '/recovery',
        icon: 'body',
        title: { ar: 'الاستشفاء', en: 'Recovery' },
        keywords: 'جاهزية تعب نوم عضلات readiness soreness sleep',
      },
      {
        id: 'weight',
        href: '/weight',
        icon: 'scale',
        title: { ar: 'الوزن', en: 'Weight' },
        keywords: 'وزني هدف bodyweight goal',
      },
      {
        id: 'ranks',
        href: '/progress?tab=strength',
        icon: 'podium',
        title: { ar: 'الرانك والأرقام', en: 'Ranks & records' },
        keywords: 'رقم قياسي قوة رانك records strength rank pr',
      },
      {
        id: 'history',
        href: '/progress?tab=history',
        icon: 'time',
        title: { ar: 'سجل التمارين', en: 'Workout history' },
        keywords: 'سجل تمارين قديمة history past log',
      },
      {
        id: 'goals',
        href: '/goals',
        icon: 'flag',
        title: { ar: 'الأهداف والأوسمة', en: 'Goals & badges' },
        keywords: 'هدف وسام ستريك تحدي goal badge streak challenge',
      },
      {
        id: 'board',
        href: '/leaderboard',
        icon: 'trophy',
        title: { ar: 'ترتيب الالتزام', en: 'Consistency board' },
        keywords: 'ترتيب leaderboard rank',
      },
      {
        id: 'photos',
        href: '/body-progress',
        icon: 'images',
        title: { ar: 'صور ومقاسات', en: 'Photos & measures' },
        keywords: 'صورة جسم مقاس body photo measurements',
      },
      {
        id: 'physique',
        href: '/physique',
        icon: 'scan',
        title: { ar: 'متابعة الشكل', en: 'Physique check' },
        keywords: 'عضلات ضعيفة صورة lagging muscles photo',
      },
      {
        id: 'suggestions',
        href: '/recommendations',
        icon: 'bulb',
        title: { ar: 'اقتراحات كيفو', en: "Kivo's suggestions" },
        keywords: 'اقتراح تعديل suggestion adjustment',
      },
    ],
  },
  {
    id: 'you',
    title: { ar: 'أنا والصحاب', en: 'Me & friends' },
    icon: 'person-circle',
    tools: [
      {
        id: 'friends',
        href: '/friends',
        icon: 'people',
        title: { ar: 'الصحاب', en: 'Friends' },
        keywords: 'صاحب username دعوة friend username invite',
      },
      {
        id: 'coach',
        href: '/coach',
        icon: 'chatbubbles',
        title: { ar: 'اسأل كيفو', en: 'Ask Kivo' },
        keywords: 'مدرب سؤال شات coach chat question',
      },
      {
        id: 'formCheck',
        href: '/form-check',
        icon: 'videocam',
        title: { ar: 'راجع طريقة أدائي', en: 'Form check' },
        keywords: 'فيديو فورمة أداء video technique',
      },
      {
        id: 'humanCoach',
        href: '/coach-access',
        icon: 'school',
        title: { ar: 'مدربي وأخصائي التغذية', en: 'My trainer & dietitian' },
        keywords: 'مدرب شخصي أخصائي تغذية personal trainer dietitian',
      },
      {
        id: 'notifications',
        href: '/notifications',
        icon: 'notifications',
        title: { ar: 'التنبيهات', en: 'Notifications' },
        keywords: 'إشعارات تذكير reminders alerts',
      },
      {
        id: 'myDetails',
        href: '/my-details',
        icon: 'id-card',
        title: { ar: 'بياناتي', en: 'My details' },
        keywords: 'اسم سن طول وزن مستوى أوزان البداية name age height weight level starting lifts',
      },
      {
        id: 'account',
        href: '/account',
        icon: 'person',
        title: { ar: 'حسابي', en: 'My account' },
        keywords: 'تسجيل دخول username مزامنة sign in username sync',
      },
      {
        id: 'settings',
        href: '/settings',
        icon: 'settings',
        title: { ar: 'الإعدادات', en: 'Settings' },
        keywords: 'لغة أرقام إشعارات خصوصية language digits notifications privacy',
      },
      {
        id: 'health',
        href: '/health-connect',
        icon: 'watch',
        title: { ar: 'الصحة والساعة', en: 'Health & watch' },
        keywords: 'ساعة هيلث كونكت نوم نبض health connect watch sleep heart',
      },
      {
        id: 'tour',
        href: '/?tour=1',
        icon: 'compass',
        title: { ar: 'جولة مع كيفو', en: 'Tour with Kivo' },
        keywords: 'شرح مساعدة جولة help tour guide',
      },
      {
        id: 'support',
        href: '/support',
        icon: 'help-buoy',
        title: { ar: 'المساعدة', en: 'Support' },
        keywords: 'مشكلة تواصل help contact problem',
      },
    ],
  },
]);
