import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import type { AppLink } from '../basics/navigation/paths';

/** A screen that people may look for by name. */
export type ToolEntry = {
  readonly id: string;
  readonly href: AppLink;
  readonly icon: string;
  readonly title: LocalizedText;
  /** What it is for, to whoever asks. */
  readonly about: LocalizedText;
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
        about: {
          ar: 'تقسيمة أسبوعك وأيامك، والتعديلات الشغّالة',
          en: 'Your split, your days, and the changes that are running',
        },
        keywords: 'تقسيمة split خطة جدول أيام فورمولا تخفيف plan schedule days formula deload',
      },
      {
        id: 'routines',
        href: '/routines',
        icon: 'bookmark',
        title: { ar: 'روتيناتي', en: 'Routines' },
        about: {
          ar: 'تمارين ترتّبها بنفسك وتبدأها وقت ما تحب',
          en: 'Workouts you put together yourself and start any time',
        },
        keywords: 'روتين محفوظ ترتيب saved template',
      },
      {
        id: 'library',
        href: '/training?tab=library',
        icon: 'library',
        title: { ar: 'مكتبة التمارين', en: 'Exercise library' },
        about: { ar: 'كل تمرين بصورته وطريقته خطوة خطوة', en: 'Each exercise with pictures and steps' },
        keywords: 'فيديو شرح video تمارين حركات بحث exercises moves search',
      },
      {
        id: 'equipment',
        href: '/equipment',
        icon: 'location',
        title: { ar: 'الأماكن والأجهزة', en: 'Places & equipment' },
        about: { ar: 'الجيم والبيت والأجهزة اللي عندك', en: 'Your gym, home and equipment' },
        keywords: 'جيم بيت أجهزة الطارات دمبل بار gym home equipment plates dumbbells barbell',
      },
      {
        id: 'style',
        href: '/training-style',
        icon: 'git-branch',
        title: { ar: 'أسلوب التمرين', en: 'Training style' },
        about: {
          ar: 'حديد أو كالستنكس أو كروس فت أو باور ليفتنج',
          en: 'Weights, calisthenics, CrossFit or powerlifting',
        },
        keywords: 'كاليستنكس باور ليفتنج كروس فت هايبرد calisthenics powerlifting crossfit hybrid',
      },
      {
        id: 'modes',
        href: '/training-modes',
        icon: 'repeat',
        title: { ar: 'سوبرسِت ودواير', en: 'Supersets & circuits' },
        about: {
          ar: 'تمرينين أو أكتر ورا بعض، وبعدهم راحة',
          en: 'Two or more exercises in a row, then a rest',
        },
        keywords: 'سوبرست دايرة superset circuit',
      },
      {
        id: 'care',
        href: '/care',
        icon: 'medkit',
        title: { ar: 'وضع العناية', en: 'Care mode' },
        about: {
          ar: 'تمارين هادية للمكان اللي بيوجعك، وخطتك بتراعيه',
          en: 'Gentle exercises for what hurts; your plan spares it too',
        },
        keywords: 'إصابة ألم ضهر ركبة كتف علاج injury pain back knee shoulder rehab',
      },
      {
        id: 'games',
        href: '/rest-games',
        icon: 'game-controller',
        title: { ar: 'ألعاب الراحة', en: 'Rest games' },
        about: { ar: 'لعبة صغيرة تسلّيك بين المجموعات', en: 'A little game between your sets' },
        keywords: 'لعبة راحة game rest',
      },
      {
        id: 'fitnessCheck',
        href: '/fitness-check',
        icon: 'pulse',
        title: { ar: 'اختبار اللياقة', en: 'Fitness check' },
        about: { ar: 'مجموعات قليلة تظبط أوزان البداية', en: 'A few sets that find your first weights' },
        keywords: 'اختبار مستوى ضغط عقلة test level push-ups',
      },
      {
        id: 'import',
        href: '/import-history',
        icon: 'cloud-upload',
        title: { ar: 'استورد سجلك', en: 'Import history' },
        about: { ar: 'يجيب تمارينك القديمة من تطبيق تاني', en: 'Brings your old workouts from another app' },
        keywords: 'CSV تطبيق تاني نقل csv strong hevy transfer',
      },
      {
        id: 'pelvic',
        href: '/pelvic-floor',
        icon: 'flower',
        title: { ar: 'قاع الحوض', en: 'Pelvic floor' },
        about: {
          ar: 'تمارين لعضلات قاع الحوض، لوحدها',
          en: 'Exercises for the pelvic floor, separate from your plan',
        },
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
        about: {
          ar: 'دوّر على أكلة وسجّلها، أو اعمل أكلة خاصة بيك',
          en: 'Find a food and log it, or make one of your own',
        },
        keywords: 'بحث أكل سجل وجبة search log meal',
      },
      {
        id: 'foodPhoto',
        href: '/photo',
        icon: 'camera',
        title: { ar: 'صوّر أكلك', en: 'Photo log' },
        about: {
          ar: 'صوّر طبقك والـAI يقدّر سعراته',
          en: 'Take a photo of your plate and AI estimates its calories',
        },
        keywords: 'كاميرا صورة camera picture ai',
      },
      {
        id: 'barcode',
        href: '/label-scan',
        icon: 'barcode',
        title: { ar: 'صوّر الباركود', en: 'Scan a label' },
        about: { ar: 'صوّر الباركود أو ملصق العبوة وسجّلها', en: 'Scan a barcode or a label and log it' },
        keywords: 'باركود ملصق barcode label',
      },
      {
        id: 'quickAdd',
        href: '/quick-add',
        icon: 'flash',
        title: { ar: 'إضافة سريعة', en: 'Quick add' },
        about: {
          ar: 'سجّل السعرات بس، من غير ما تدوّر على الأكلة',
          en: 'Log just the calories, without looking for the food',
        },
        keywords: 'سعرات بسرعة برق calories fast lightning',
      },
      {
        id: 'foodPlan',
        href: '/nutrition-plan',
        icon: 'list',
        title: { ar: 'خطة الأكل', en: 'Meal plan' },
        about: { ar: 'وجبات أسبوعك، وتقدر تبدّل أي وجبة', en: 'Your week of meals; you can swap any of them' },
        keywords: 'نظام غذائي diet خطة وجبات ميزانية plan meals budget',
      },
      {
        id: 'pantry',
        href: '/pantry',
        icon: 'restaurant',
        title: { ar: 'أطبخ إيه؟', en: 'What to cook?' },
        about: {
          ar: 'قول عندك إيه في البيت، وهيقترح أكلات',
          en: 'Say what you have at home and get dishes for it',
        },
        keywords: 'وصفات اللي عندي مطبخ recipes pantry cook',
      },
      {
        id: 'restaurant',
        href: '/restaurant',
        icon: 'storefront',
        title: { ar: 'أكل بره', en: 'Eating out' },
        about: { ar: 'تختار إيه لما تاكل بره', en: 'What to pick when you eat out' },
        keywords: 'مطعم restaurant',
      },
      {
        id: 'supplements',
        href: '/supplements',
        icon: 'flask',
        title: { ar: 'فيتامينات ومكملات', en: 'Supplements' },
        about: {
          ar: 'الفيتامينات والمكملات اللي بتاخدها ومواعيدها',
          en: 'The vitamins and supplements you take, and when',
        },
        keywords: 'مكمل بروتين كرياتين فيتامين creatine vitamin protein powder',
      },
      {
        id: 'recipes',
        href: '/recipes',
        icon: 'book',
        title: { ar: 'وصفات', en: 'Recipes' },
        about: { ar: 'أكلات بمقاديرها وسعراتها', en: 'Dishes with their ingredients and calories' },
        keywords: 'طبخ أكلات cook dishes',
      },
      {
        id: 'portions',
        href: '/portion-guide',
        icon: 'hand-left',
        title: { ar: 'قياس الكميات', en: 'Measuring portions' },
        about: { ar: 'تقدّر الكمية بإيدك من غير ميزان', en: 'Estimate amounts by hand, without scales' },
        keywords: 'كف قبضة كمية hand palm amount',
      },
      {
        id: 'insights',
        href: '/nutrition-insights',
        icon: 'analytics',
        title: { ar: 'تحليل أكلك', en: 'Food insights' },
        about: { ar: 'أكلك في الأسبوع كان عامل إزاي', en: 'How you ate over the week' },
        keywords: 'أسبوع تقرير weekly report',
      },
      {
        id: 'micros',
        href: '/nutrition-micros',
        icon: 'leaf',
        title: { ar: 'الفيتامينات والمعادن', en: 'Vitamins & minerals' },
        about: { ar: 'الفيتامينات والمعادن اللي في أكلك', en: 'The vitamins and minerals in your food' },
        keywords: 'حديد كالسيوم فيتامين د iron calcium vitamin d micronutrients',
      },
      {
        id: 'dietitianReview',
        href: '/nutrition-dietitian',
        icon: 'clipboard',
        title: { ar: 'مراجعة أخصائي التغذية', en: 'Dietitian review' },
        about: { ar: 'ملخص أكلك لأخصائي التغذية', en: 'A summary of your food for a dietitian' },
        keywords: 'دكتور مراجعة review doctor',
      },
      {
        id: 'targetsReview',
        href: '/nutrition-review',
        icon: 'trending-up',
        title: { ar: 'مراجعة الأهداف', en: 'Target review' },
        about: {
          ar: 'بتراجع هدف السعرات مع وزنك كل أسبوع',
          en: 'Checks your calorie target against your weight each week',
        },
        keywords: 'سعرات أسبوع تعديل weekly calories adjust',
      },
      {
        id: 'targets',
        href: '/nutrition-targets',
        icon: 'pie-chart',
        title: { ar: 'أهداف الأكل', en: 'Food targets' },
        about: {
          ar: 'سعراتك وبروتينك في اليوم، محسوبة أو زي ما تكتبها',
          en: 'Your daily calories and protein, worked out or set by you',
        },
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
        about: {
          ar: 'أنهي عضلات ارتاحت وأنهي لسه تعبانة',
          en: 'Which muscles have rested and which are still tired',
        },
        keywords: 'خريطة map جاهزية تعب نوم عضلات readiness soreness sleep',
      },
      {
        id: 'weight',
        href: '/weight',
        icon: 'scale',
        title: { ar: 'الوزن', en: 'Weight' },
        about: {
          ar: 'وزنك واتجاهه، وهدف الوزن وميعاده',
          en: 'Your weight and its trend, and your goal with its date',
        },
        keywords: 'وزني هدف bodyweight goal',
      },
      {
        id: 'ranks',
        href: '/progress?tab=strength',
        icon: 'podium',
        title: { ar: 'الرانك والأرقام', en: 'Ranks & records' },
        about: { ar: 'أحسن أرقامك في كل تمرين، ومستواك', en: 'Your best lifts, and your level' },
        keywords: 'رقم قياسي قوة رانك records strength rank pr',
      },
      {
        id: 'history',
        href: '/progress?tab=history',
        icon: 'time',
        title: { ar: 'سجل التمارين', en: 'Workout history' },
        about: {
          ar: 'كل تمرين عملته، وتقدر تصحّح أرقامه',
          en: 'Every workout you did; you can correct its numbers',
        },
        keywords: 'امبارح yesterday سجل تمارين قديمة history past log',
      },
      {
        id: 'goals',
        href: '/goals',
        icon: 'flag',
        title: { ar: 'الأهداف والأوسمة', en: 'Goals & badges' },
        about: {
          ar: 'أهدافك وأوسمتك، وأسابيع التزامك ورا بعض',
          en: 'Your goals and badges, and your weeks in a row',
        },
        keywords: 'هدف وسام ستريك تحدي goal badge streak challenge',
      },
      {
        id: 'board',
        href: '/leaderboard',
        icon: 'trophy',
        title: { ar: 'ترتيب الالتزام', en: 'Consistency board' },
        about: {
          ar: 'ترتيبك في بلدك والعالم في الالتزام',
          en: 'How steadily you train, compared with your country and the world',
        },
        keywords: 'منافسة تحدي competition ترتيب كاس leaderboard rank trophy',
      },
      {
        id: 'photos',
        href: '/body-progress',
        icon: 'images',
        title: { ar: 'صور ومقاسات', en: 'Photos & measurements' },
        about: { ar: 'صور قبل وبعد، ومقاسات جسمك', en: 'Before and after photos, and your measurements' },
        keywords: 'خصر وسط waist صورة جسم مقاس body photo measurements',
      },
      {
        id: 'physique',
        href: '/physique',
        icon: 'scan',
        title: { ar: 'صور المتابعة', en: 'Physique check-in' },
        about: {
          ar: 'الـAI يبص على صورك ويقول أنهي عضلة محتاجة شغل',
          en: 'AI looks at your photos and names muscles that need work',
        },
        keywords: 'عضلات ضعيفة صورة lagging muscles photo',
      },
      {
        id: 'suggestions',
        href: '/recommendations',
        icon: 'bulb',
        title: { ar: 'اقتراحات كيفو', en: "Kivo's suggestions" },
        about: { ar: 'تعديلات بيقترحها كيفو على خطتك', en: 'Changes that Kivo suggests for your plan' },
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
        about: {
          ar: 'ضيف صحابك باسم المستخدم، وشوفوا تمارين بعض',
          en: "Add friends by their username and see each other's workouts",
        },
        keywords: 'صاحب username دعوة friend username invite',
      },
      {
        id: 'coach',
        href: '/coach',
        icon: 'chatbubbles',
        title: { ar: 'اسأل كيفو', en: 'Ask Kivo' },
        about: { ar: 'اسأل كيفو أو اطلب منه يعدّل خطتك', en: 'Ask Kivo, or have him change your plan' },
        keywords: 'مدرب سؤال شات coach chat question',
      },
      {
        id: 'formCheck',
        href: '/form-check',
        icon: 'videocam',
        title: { ar: 'راجع طريقة أدائي', en: 'Form check' },
        about: { ar: 'صوّر نفسك والـAI يراجع طريقة الأداء', en: 'Film yourself and AI checks your form' },
        keywords: 'فيديو فورمة أداء video technique',
      },
      {
        id: 'humanCoach',
        href: '/coach-access',
        icon: 'school',
        title: { ar: 'مدربي وأخصائي التغذية', en: 'My trainer & dietitian' },
        about: {
          ar: 'ضيف مدربك بكود الدعوة، واختار يشوف إيه',
          en: 'Add your trainer by invite code, and choose what they see',
        },
        keywords: 'مدرب شخصي أخصائي تغذية personal trainer dietitian',
      },
      {
        id: 'notifications',
        href: '/notifications',
        icon: 'notifications',
        title: { ar: 'التنبيهات', en: 'Notifications' },
        about: { ar: 'الأنواع والميعاد وساعات الهدوء', en: 'Kinds, time and quiet hours' },
        keywords: 'إشعارات تذكير جرس reminders alerts bell',
      },
      {
        id: 'myDetails',
        href: '/my-details',
        icon: 'id-card',
        title: { ar: 'بياناتي', en: 'My details' },
        about: { ar: 'اسمك وسنك وطولك ووزنك ومستواك', en: 'Your name, age, height, weight and level' },
        keywords: 'اسم سن طول وزن مستوى أوزان البداية name age height weight level starting lifts',
      },
      {
        id: 'account',
        href: '/account',
        icon: 'person',
        title: { ar: 'حسابي', en: 'My account' },
        about: { ar: 'الدخول، وكلمة السر، والنسخة الاحتياطية', en: 'Sign-in, password and backup' },
        keywords: 'تسجيل دخول username مزامنة sign in username sync',
      },
      {
        id: 'settings',
        href: '/settings',
        icon: 'settings',
        title: { ar: 'الإعدادات', en: 'Settings' },
        about: {
          ar: 'اللغة والوحدات والمظهر والتنبيهات والخصوصية',
          en: 'Language, units, appearance, notifications and privacy',
        },
        keywords: 'لغة أرقام إشعارات خصوصية language digits notifications privacy',
      },
      {
        id: 'health',
        href: '/health-connect',
        icon: 'watch',
        title: { ar: 'الصحة والساعة', en: 'Health & watch' },
        about: {
          ar: 'خطوات ونوم ونبض من ساعتك أو موبايلك',
          en: 'Steps, sleep and heart rate from your watch or phone',
        },
        keywords: 'ساعة هيلث كونكت نوم نبض health connect watch sleep heart',
      },
      {
        id: 'tour',
        href: '/?tour=1',
        icon: 'compass',
        title: { ar: 'جولة مع كيفو', en: 'Tour with Kivo' },
        about: { ar: 'كيفو يلف بيك على التطبيق في دقيقة', en: 'Kivo walks you through the app in a minute' },
        keywords: 'شرح مساعدة جولة help tour guide',
      },
      {
        id: 'support',
        href: '/support',
        icon: 'help-buoy',
        title: { ar: 'المساعدة', en: 'Support' },
        about: { ar: 'اكتب لنا لو فيه مشكلة', en: 'Write to us if something is wrong' },
        keywords: 'مشكلة تواصل help contact problem',
      },
    ],
  },
]);
