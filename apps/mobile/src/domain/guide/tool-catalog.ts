/*
 * Describes the screens that people can look up by name: where each one opens, its icon, and its
 * wording in Arabic and English. The list is built once, when the module loads, and takes its
 * titles from SCREENS at that moment wherever a tool goes by its screen's own name. Nothing here
 * filters or searches. Conditions travel with an entry, either as a function of the app state or
 * as an account flag, and whoever reads the list has to apply them. Groups and tools keep the
 * order in which they are written.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import type { AppLink } from '../basics/navigation/paths';
import { SCREENS } from '../basics/navigation/screens';

/** A screen that people may look for by name. */
export type ToolEntry = {
  /**
   * Unique across all groups, not just within one. The type is a plain string, so the compiler
   * reports neither a duplicate nor a misspelt id. It can't be worked out from the link either:
   * 'board' opens /leaderboard, 'photos' opens /body-progress and 'foodPhoto' opens /photo. Code
   * that starts from a path has to compare href instead.
   */
  readonly id: string;
  /**
   * May carry a query as well as a path, and then the query is part of what tells two tools apart:
   * 'ranks' and 'history' both open /progress, one with tab=strength and the other with
   * tab=history. Cutting the link at the question mark would make them the same. For 'tour' the
   * path is just /, so without tour=1 the link would point to the root alone.
   */
  readonly href: AppLink;
  /**
   * A name to be looked up in an icon set, typed as any string, so a misspelt one still compiles.
   * Don't take it from the id: 'restaurant' is the icon of the 'pantry' tool, while the tool with
   * the id 'restaurant' has 'storefront'. No two tools share an icon at present, which lets people
   * tell them apart in a long list.
   */
  readonly icon: string;
  /** As the page is called that it opens. */
  readonly title: LocalizedText;
  /** What it is for, to whoever asks. */
  readonly about: LocalizedText;
  /** Other words that people type for it. */
  readonly keywords: string;
  /**
   * Asks the state that it is given, each time it is called, so the answer can change while the
   * list itself stays as it was built. Entries without a condition leave it out. Calling it as
   * when?.(state) then gives undefined, which means that there is no condition and must not be
   * read as false. It is separate from needsAccount: a tool may have either, both or neither, and
   * one says nothing about the other.
   */
  readonly when?: (state: AppState) => boolean;
  /** Its page is of no use without one. */
  readonly needsAccount?: true;
};

/**
 * A heading with the tools under it. A tool doesn't name its group; it belongs to the one whose
 * list holds it, so moving a tool means moving its whole object. Code that flattens the groups
 * into one list loses that link unless it carries the group along. The readonly marks are checked
 * by the compiler only and do nothing at run time.
 */
export type ToolGroup = {
  /**
   * Names the group in code and stays the same in both languages. It needn't resemble the title:
   * the group 'you' is headed "Me & friends". No group shares its id with a tool so far, though
   * nothing enforces that, so keep new ones distinct if both kinds may end up as keys in one map.
   */
  readonly id: string;
  /**
   * Written out in both languages for every group, because a group is a heading and has no screen
   * of its own in SCREENS to take a title from.
   */
  readonly title: LocalizedText;
  /**
   * Follows the same rule as a tool's icon: any string compiles. The four groups use names that
   * none of their tools has, so a heading doesn't look like one of the entries below it.
   */
  readonly icon: string;
  /**
   * In the order of the list, before any condition is applied. Leaving out tools can shorten it,
   * but at present no group can end up empty: 'you' without an account loses 'friends',
   * 'formCheck' and 'humanCoach' and still keeps 'coach', 'settings' and others. A group made up
   * only of conditional tools would need its reader to cope with a heading that has nothing under
   * it.
   */
  readonly tools: readonly ToolEntry[];
};

/**
 * To add a tool, take its title from SCREENS if the page goes by the same name; the key there is
 * the path without its slash, as '/food-add' goes with SCREENS['food-add']. Write a title out
 * where the link opens a tab or the tool has a name of its own. Keywords hold both languages in
 * one string, parted by spaces, and may repeat between tools: 'plan' stands in both 'program' and
 * 'foodPlan', so one word can find several. Object.freeze covers the outer array only; the groups
 * and tools inside are kept from change by their readonly types.
 */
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
        title: SCREENS.program.title,
        about: {
          ar: 'تقسيمة أسبوعك وأيامك، والتعديلات على خطتك',
          en: 'Your split, your days, and the changes made to your plan',
        },
        keywords: 'تقسيمة split خطة جدول أيام فورمولا تخفيف plan schedule days formula deload',
      },
      {
        id: 'routines',
        href: '/routines',
        icon: 'bookmark',
        title: SCREENS.routines.title,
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
        about: { ar: 'كل تمرين بصوره وطريقته خطوة بخطوة', en: 'Each exercise with pictures and steps' },
        keywords: 'فيديو شرح video تمارين حركات بحث exercises moves search',
      },
      {
        id: 'equipment',
        href: '/equipment',
        icon: 'location',
        title: SCREENS.equipment.title,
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
          en: 'Gentle exercises for the part that hurts, and a plan that goes easy on it',
        },
        keywords: 'إصابة ألم وجع بيوجعني ضهر ركبة كتف علاج injury pain hurts back knee shoulder rehab',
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
        title: SCREENS['fitness-check'].title,
        about: {
          ar: 'مجموعات قليلة نظبط بيها أوزان البداية',
          en: 'A few sets show which weights to start with',
        },
        keywords: 'اختبار مستوى ضغط عقلة test level push-ups',
      },
      {
        id: 'import',
        href: '/import-history',
        icon: 'cloud-upload',
        title: SCREENS['import-history'].title,
        about: { ar: 'هات تمارينك القديمة من تطبيق تاني', en: 'Bring in your old workouts from another app' },
        keywords: 'CSV تطبيق تاني نقل csv strong hevy transfer',
      },
      {
        id: 'pelvic',
        href: '/pelvic-floor',
        icon: 'flower',
        title: { ar: 'قاع الحوض', en: 'Pelvic floor' },
        about: {
          ar: 'تمارين لعضلات قاع الحوض، منفصلة عن خطتك',
          en: 'Exercises for the pelvic floor, separate from your plan',
        },
        keywords: 'كيجل kegel',
        // Listed only for those who have turned it on. The state may lack pelvicFloor altogether,
        // and ?. then gives undefined instead of throwing. Comparing with true turns that into
        // false, so a missing value hides the tool just as enabled: false does, and the result is
        // a real boolean, as the type of when demands. With { enabled: true } it is true. This is
        // the one tool in the list with such a condition; the others are held back by needsAccount
        // or by nothing.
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
        title: SCREENS['food-add'].title,
        about: {
          ar: 'دوّر على أكلة وسجّلها، أو ضيف أكلة من عندك',
          en: 'Find a food and log it, or add one of your own',
        },
        keywords: 'دوّر بحث أكل سجل وجبة find search log meal',
      },
      {
        id: 'foodPhoto',
        href: '/photo',
        icon: 'camera',
        title: SCREENS.photo.title,
        about: {
          ar: 'صوّر طبقك والـAI يقدّر سعراته',
          en: 'Take a photo of your plate, and AI estimates its calories',
        },
        keywords: 'كاميرا صورة camera picture ai',
      },
      {
        id: 'barcode',
        href: '/label-scan',
        icon: 'barcode',
        title: SCREENS['label-scan'].title,
        about: {
          ar: 'صوّر الباركود أو ملصق العبوة وسجّل الأكلة',
          en: 'Scan a barcode or a label to log the food',
        },
        keywords: 'باركود ملصق barcode label',
      },
      {
        id: 'quickAdd',
        href: '/quick-add',
        icon: 'flash',
        title: SCREENS['quick-add'].title,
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
        title: SCREENS['nutrition-plan'].title,
        about: { ar: 'وجبات أسبوعك، وتقدر تبدّل أي وجبة', en: 'Your meals for the week; swap any of them' },
        keywords: 'نظام غذائي diet خطة وجبات ميزانية plan meals budget',
      },
      {
        id: 'pantry',
        href: '/pantry',
        icon: 'restaurant',
        title: SCREENS.pantry.title,
        about: {
          ar: 'قول عندك إيه في البيت، وشوف تطبخ منه إيه',
          en: 'Say what you have at home, and see what you can make with it',
        },
        keywords: 'وصفات اللي عندي مطبخ recipes pantry cook',
      },
      {
        id: 'restaurant',
        href: '/restaurant',
        icon: 'storefront',
        title: SCREENS.restaurant.title,
        about: { ar: 'تختار إيه لما تاكل برا', en: 'What to pick when you eat out' },
        keywords: 'مطعم restaurant',
      },
      {
        id: 'supplements',
        href: '/supplements',
        icon: 'flask',
        title: SCREENS.supplements.title,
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
        title: SCREENS.recipes.title,
        about: { ar: 'أكلات بمقاديرها وسعراتها', en: 'Dishes with their ingredients and calories' },
        keywords: 'طبخ أكلات cook dishes',
      },
      {
        id: 'portions',
        href: '/portion-guide',
        icon: 'hand-left',
        title: SCREENS['portion-guide'].title,
        about: {
          ar: 'قدّر الكمية بإيدك من غير ميزان',
          en: 'Use your hand to estimate amounts, without a scale',
        },
        keywords: 'كف قبضة كمية hand palm amount',
      },
      {
        id: 'insights',
        href: '/nutrition-insights',
        icon: 'analytics',
        title: SCREENS['nutrition-insights'].title,
        about: { ar: 'أكلك كان عامل إزاي طول الأسبوع', en: 'How you ate over the week' },
        keywords: 'أسبوع تحليل تقرير weekly insights report',
      },
      {
        id: 'micros',
        href: '/nutrition-micros',
        icon: 'leaf',
        title: SCREENS['nutrition-micros'].title,
        about: { ar: 'الفيتامينات والمعادن اللي في أكلك', en: 'The vitamins and minerals in your food' },
        keywords: 'حديد كالسيوم فيتامين د iron calcium vitamin d micronutrients',
      },
      {
        id: 'dietitianReview',
        href: '/nutrition-dietitian',
        icon: 'clipboard',
        title: { ar: 'ملخص لأخصائي التغذية', en: 'Summary for a dietitian' },
        about: {
          ar: 'ابعت ملخص أكلك في الأسبوع لأخصائي التغذية بتاعك، وهو يرد عليك',
          en: "Send your dietitian a summary of your week's food, and get an answer",
        },
        keywords: 'دكتور مراجعة review doctor',
      },
      {
        id: 'targetsReview',
        href: '/nutrition-review',
        icon: 'trending-up',
        title: SCREENS['nutrition-review'].title,
        about: {
          ar: 'مراجعة هدف سعراتك كل أسبوع حسب وزنك',
          en: 'Your calorie target, checked against your weight each week',
        },
        keywords: 'سعرات أسبوع تعديل weekly calories adjust',
      },
      {
        id: 'targets',
        href: '/nutrition-targets',
        icon: 'pie-chart',
        title: SCREENS['nutrition-targets'].title,
        about: {
          ar: 'سعراتك وبروتينك في اليوم، محسوبة أو زي ما تكتبها',
          en: 'Your daily calories and protein, calculated for you or set by you',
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
        title: SCREENS.recovery.title,
        about: {
          ar: 'أنهي عضلات ارتاحت وأنهي لسه تعبانة',
          en: 'Which muscles are rested and which are still tired',
        },
        keywords: 'استشفاء recovery خريطة map جاهزية تعب نوم عضلات readiness soreness sleep',
      },
      {
        id: 'weight',
        href: '/weight',
        icon: 'scale',
        title: SCREENS.weight.title,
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
        title: { ar: 'الرانك وأرقامك الشخصية', en: 'Ranks & records' },
        about: {
          ar: 'أحسن أرقامك في كل تمرين، والرانك بتاعك في القوة',
          en: 'Your best lifts and your strength rank',
        },
        keywords: 'رقم قياسي قوة رانك records strength rank pr',
      },
      {
        id: 'history',
        href: '/progress?tab=history',
        icon: 'time',
        title: { ar: 'سجل التمارين', en: 'Workout history' },
        about: {
          ar: 'كل تمرين عملته، وتقدر تصحّح أرقامه',
          en: 'All your workouts; you can correct their numbers',
        },
        keywords: 'امبارح yesterday سجل تمارين قديمة history past log',
      },
      {
        id: 'goals',
        href: '/goals',
        icon: 'flag',
        title: SCREENS.goals.title,
        about: {
          ar: 'أهدافك وأوسمتك، وأسابيع التزامك ورا بعض',
          en: 'Your goals, your badges and your streak',
        },
        keywords: 'هدف وسام ستريك تحدي goal badge streak challenge',
      },
      {
        id: 'board',
        href: '/leaderboard',
        icon: 'trophy',
        title: SCREENS.leaderboard.title,
        about: {
          ar: 'ترتيب التزامك في بلدك وفي العالم',
          en: 'How regularly you train, compared with others in your country and the world',
        },
        keywords: 'منافسة تحدي competition ترتيب كاس leaderboard rank trophy',
        needsAccount: true,
      },
      {
        id: 'photos',
        href: '/body-progress',
        icon: 'images',
        title: SCREENS['body-progress'].title,
        about: { ar: 'صور قبل وبعد، ومقاسات جسمك', en: 'Before-and-after photos, and your measurements' },
        keywords: 'خصر وسط waist صورة جسم مقاس body photo measurements',
      },
      {
        id: 'physique',
        href: '/physique',
        icon: 'scan',
        title: SCREENS.physique.title,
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
        title: SCREENS.recommendations.title,
        about: { ar: 'تعديلات بيقترحها كيفو على خطتك', en: 'Changes that Kivo suggests for your plan' },
        keywords: 'اقتراح تعديل suggestion adjustment',
      },
    ],
  },
  {
    id: 'you',
    title: { ar: 'أنا وصحابي', en: 'Me & friends' },
    icon: 'person-circle',
    tools: [
      {
        id: 'friends',
        href: '/friends',
        icon: 'people',
        title: SCREENS.friends.title,
        about: {
          ar: 'ضيف صحابك باسم المستخدم، وشوفوا تمارين بعض',
          en: "Add friends by their username and see each other's workouts",
        },
        keywords: 'صاحب username دعوة friend username invite',
        needsAccount: true,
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
        title: SCREENS['form-check'].title,
        about: {
          ar: 'صوّر تمرينك فيديو والـAI يراجع طريقة الأداء',
          en: 'Film yourself, and the AI checks your form',
        },
        keywords: 'فيديو فورمة أداء video technique',
        needsAccount: true,
      },
      {
        id: 'humanCoach',
        href: '/coach-access',
        icon: 'school',
        title: { ar: 'مدربي وأخصائي التغذية', en: 'My trainer & dietitian' },
        about: {
          ar: 'ضيف مدربك بكود الدعوة، واختار يشوف إيه',
          en: 'Add your trainer with an invite code, and choose what they see',
        },
        keywords: 'مدرب شخصي أخصائي تغذية personal trainer dietitian',
        needsAccount: true,
      },
      {
        id: 'notifications',
        href: '/notifications',
        icon: 'notifications',
        title: SCREENS.notifications.title,
        about: { ar: 'الأنواع والميعاد وساعات الهدوء', en: 'Kinds, time and quiet hours' },
        keywords: 'إشعارات تذكير جرس reminders alerts bell',
      },
      {
        id: 'myDetails',
        href: '/my-details',
        icon: 'id-card',
        title: SCREENS['my-details'].title,
        about: { ar: 'اسمك وسنك وطولك ووزنك ومستواك', en: 'Your name, age, height, weight and level' },
        keywords: 'اسم سن طول وزن مستوى أوزان البداية name age height weight level starting lifts',
      },
      {
        id: 'account',
        href: '/account',
        icon: 'person',
        title: SCREENS.account.title,
        about: { ar: 'الدخول، وكلمة السر، والنسخة الاحتياطية', en: 'Sign-in, password and backup' },
        keywords: 'تسجيل دخول username مزامنة sign in username sync',
      },
      {
        id: 'settings',
        href: '/settings',
        icon: 'settings',
        title: SCREENS.settings.title,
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
        title: SCREENS['health-connect'].title,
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
        about: {
          ar: 'كيفو بياخدك جولة في التطبيق في دقيقة',
          en: 'A one-minute tour of the app with Kivo',
        },
        keywords: 'شرح مساعدة جولة help tour guide',
      },
      {
        id: 'support',
        href: '/support',
        icon: 'help-buoy',
        title: SCREENS.support.title,
        about: { ar: 'اكتبلنا لو فيه مشكلة', en: 'Write to us if something is wrong' },
        keywords: 'مشكلة تواصل help contact problem',
      },
    ],
  },
]);
