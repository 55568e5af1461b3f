/*
 * Holds the rows of the settings as plain data, in the order in which they are shown. Each entry
 * points to its group by name; `entriesOf` picks a group's entries by it, and `searchSettings`
 * joins an entry's texts with the titles of its group and looks for every typed word in the
 * result. The entries must therefore stand in blocks that follow the order of the groups, which a
 * test compares. Freezing reaches only the outer list or table: the entries and texts inside are
 * kept from change by their readonly types alone.
 */
import type { LocalizedText } from '@velmo/contracts';

/** The groups of the settings, from top to bottom. */
export const SETTINGS_GROUPS = Object.freeze([
  'app',
  'access',
  'training',
  'food',
  'health',
  'account',
  'privacy',
  'danger',
] as const);
/**
 * Drawn from the list above, so a name is added or removed in one place. A new name makes
 * `GROUP_TITLES` fail to compile until it has a title, and a removed one does the same to each
 * entry that still uses it. A new group without entries does compile, and `entriesOf` then returns
 * an empty list for it. Values that come from outside the types go through `isSettingsGroup`,
 * which compares with the same list exactly: "danger" passes, while "Danger" and undefined don't.
 */
export type SettingsGroup = (typeof SETTINGS_GROUPS)[number];

/**
 * A title is more than a heading: both its languages join the search text of every entry in the
 * group. A word from it therefore finds the whole group, as "لغة" finds all nine entries of `app`,
 * and "backup" finds `account`, `autoSync` and `syncNow`, though `account` has that word in its
 * own subtitle as well. Rewording a title can thus add or drop search results for rows whose own
 * texts did not change. The record type asks for a title for each group, so none can be forgotten.
 */
export const GROUP_TITLES: Readonly<Record<SettingsGroup, LocalizedText>> = Object.freeze({
  app: { ar: 'التطبيق واللغة', en: 'App & language' },
  access: { ar: 'سهولة الاستخدام وكابتن كيفو', en: 'Accessibility & Coach Kivo' },
  training: { ar: 'التمرين', en: 'Training' },
  food: { ar: 'الأكل', en: 'Food' },
  health: { ar: 'الصحة والساعة والتنبيهات', en: 'Health, watch & notifications' },
  account: { ar: 'الحساب والنسخة الاحتياطية', en: 'Account & backup' },
  privacy: { ar: 'الخصوصية والبيانات', en: 'Privacy & data' },
  danger: { ar: 'خد بالك • خطوات مفيش رجوع فيها', en: "Careful • can't be undone" },
});

/** A setting as its row shows it, and as the search finds it. The row stands under its id in `screens/settings/rows`. */
export type SettingsEntry = {
  /**
   * What `searchSettings` returns is a set of these ids, so each must be unique: with two entries
   * under one id, a hit on either would count for both. The type is a plain string, so the
   * compiler catches neither a duplicate nor a misspelling. The id itself is not searched:
   * "autosync" finds nothing, while "sync" finds its entry through a keyword. An id may equal the
   * name of a group, as `health` and `account` do, so the two must not be mixed up when a value is
   * looked up.
   */
  readonly id: string;
  /**
   * Decides under which title the row stands, and adds that title to what the search reads. To
   * move an entry, change this field and also move its block in the list. If `restGames` were
   * given `app` but left in its place, joining the groups would put it right after `tips`, while
   * the list has it among the training rows, and the order test would fail. The group also shapes
   * the results: `deleteAccount` belongs to `danger`, so "backup", a word in the title of
   * `account`, does not find it.
   */
  readonly group: SettingsGroup;
  /**
   * Searched in both languages, whichever one the app shows, so an English word finds a row that
   * is displayed in Arabic. The words of a query may come from different fields and in any order:
   * for "امسح حسابي", `deleteAccount` has the first word among its keywords and the second in this
   * title. Capitals and the spellings that `foldSearch` evens out make no difference, so a title
   * can be written as it should look on the screen, and a keyword is needed only for words that no
   * other field holds.
   */
  readonly title: LocalizedText;
  /**
   * Searched like the title, so new wording here can change what a query finds. Words match inside
   * longer ones: "الوزن" is also tried without its article, as "وزن", which is found within
   * "ووزنك" in the subtitle of `health`. In the same way "rest" finds `health` through "resting".
   * Digits are matched as they are written: "60" finds `largeMode` by a keyword but "٦٠" finds
   * nothing, whereas `numerals` can be found by either style because its subtitle shows both "١٢٣"
   * and "123".
   */
  readonly subtitle: LocalizedText;
  /** Other words for it, in both languages. */
  readonly keywords?: readonly string[];
};

/** In the order of the rows. */
export const SETTINGS_INDEX: readonly SettingsEntry[] = Object.freeze<SettingsEntry[]>([
  {
    id: 'language',
    group: 'app',
    title: { ar: 'لغة التطبيق', en: 'App language' },
    subtitle: { ar: 'مصري أو فصحى أو إنجليزي', en: 'Egyptian Arabic, Standard Arabic or English' },
    keywords: ['لغه', 'عربي', 'english', 'arabic', 'languages', 'اللغة'],
  },
  {
    id: 'terminology',
    group: 'app',
    title: { ar: 'أسماء التمارين', en: 'Exercise names' },
    subtitle: { ar: 'مصطلحات الجيم في بلدك', en: 'Gym terms from your country' },
    keywords: ['مصطلحات', 'اسماء', 'names', 'terms'],
  },
  {
    id: 'englishNames',
    group: 'app',
    title: { ar: 'اعرض اسم التمرين بالإنجليزي كمان', en: 'Also show English exercise names' },
    subtitle: { ar: '«بنش بريس» وتحته Bench press', en: 'Shows the English name under the Arabic one' },
    keywords: ['english', 'انجليزي', 'subtitle'],
  },
  {
    id: 'numerals',
    group: 'app',
    title: { ar: 'شكل الأرقام', en: 'Number style' },
    subtitle: { ar: '١٢٣ أو 123 في كل التطبيق', en: '١٢٣ or 123 across the app' },
    keywords: ['ارقام', 'digits', 'numbers', 'هندي'],
  },
  {
    id: 'units',
    group: 'app',
    title: { ar: 'الوحدات', en: 'Units' },
    subtitle: { ar: 'الوزن والطول والمقاسات والمسافة', en: 'Weight, height, measurements and distance' },
    keywords: ['كيلو', 'رطل', 'kg', 'lb', 'pounds', 'سم', 'cm', 'inch', 'mile', 'km', 'وحدة', 'باوند', 'lbs'],
  },
  {
    id: 'region',
    group: 'app',
    title: { ar: 'البلد والتوقيت', en: 'Country & time zone' },
    subtitle: { ar: 'بيحدد الأكل والعملة ومصطلحات الجيم', en: 'For your foods, currency and gym terms' },
    keywords: ['بلد', 'دولة', 'country', 'timezone', 'توقيت', 'ساعة', 'region', 'مصر', 'السعودية'],
  },
  {
    id: 'theme',
    group: 'app',
    title: { ar: 'المظهر', en: 'Appearance' },
    subtitle: { ar: 'غامق أو فاتح أو زي الموبايل', en: 'Dark, light or same as the phone' },
    keywords: [
      'ثيم',
      'dark',
      'light',
      'داكن',
      'فاتح',
      'theme',
      'الوان',
      'mode',
      'night',
      'الوضع الليلي',
      'دارك',
    ],
  },
  {
    id: 'tour',
    group: 'app',
    title: { ar: 'اتفرّج على الجولة', en: 'Take the tour' },
    subtitle: {
      ar: 'كيفو بياخدك جولة في التطبيق في دقيقة',
      en: 'A one-minute tour of the app with Kivo',
    },
    keywords: ['جولة', 'tour', 'شرح', 'help', 'مساعدة', 'tutorial'],
  },
  {
    id: 'tips',
    group: 'app',
    title: { ar: 'رجّع النصايح', en: 'Show tips again' },
    subtitle: { ar: 'النصايح اللي شفتها هتظهر تاني', en: "Tips you've already seen will show again" },
    keywords: ['نصايح', 'tips', 'hints', 'نصيحة'],
  },
  {
    id: 'largeMode',
    group: 'access',
    title: { ar: 'أزرار وكلام أكبر', en: 'Large buttons and text' },
    subtitle: {
      ar: 'أسهل تقراها وتدوس عليها',
      en: 'Easier to see and tap',
    },
    keywords: ['كبير', 'حجم', 'الخط', 'font', 'large', 'size', 'كبار السن', '60'],
  },
  {
    id: 'voiceCues',
    group: 'access',
    title: { ar: 'صوت بيساعدك وانت بتتمرن', en: 'Spoken help in workouts' },
    subtitle: {
      ar: 'بيقولك الوزن الجاي وبينبّهك لما الراحة تخلص',
      en: 'Says the next weight and when rest ends',
    },
    keywords: ['صوت', 'voice', 'sound', 'audio', 'كلام', 'speak'],
  },
  {
    id: 'haptics',
    group: 'access',
    title: { ar: 'اهتزاز خفيف بعد حفظ المجموعة', en: 'Vibrate after saving a set' },
    subtitle: {
      ar: 'هزّة تعرّفك إن المجموعة اتحفظت، من غير ما تبص للشاشة',
      en: "A vibration tells you when a set is saved, so you don't have to look at the screen",
    },
    keywords: ['اهتزاز', 'vibration', 'haptic', 'vibrate'],
  },
  {
    id: 'mascot',
    group: 'access',
    title: { ar: 'حركة كابتن كيفو', en: 'Animated Coach Kivo' },
    subtitle: {
      ar: 'تقدر تخفي كيفو، ومش بيتحرك لو «تقليل الحركة» شغّال',
      en: 'Kivo stays still when Reduce Motion is on, and you can hide him',
    },
    keywords: ['كيفو', 'kivo', 'mascot', 'شخصية', 'animation', 'حركة'],
  },
  {
    id: 'media',
    group: 'access',
    title: { ar: 'الفيديوهات والمساحة', en: 'Videos & storage' },
    subtitle: {
      ar: 'فيديوهات الأسبوع من غير نت • باقة الموبايل • المساحة',
      en: "This week's videos offline • mobile data • storage",
    },
    keywords: [
      'فيديو',
      'video',
      'داتا',
      'data',
      'storage',
      'مساحة',
      'تحميل',
      'download',
      'cache',
      'كاش',
      'offline',
      'نت',
    ],
  },
  {
    id: 'program',
    group: 'training',
    title: { ar: 'البرنامج والأيام', en: 'Program & schedule' },
    subtitle: { ar: 'من صفحة التمرين', en: 'On the Workout tab' },
    keywords: ['برنامج', 'program', 'split', 'سبليت', 'ايام'],
  },
  {
    id: 'equipment',
    group: 'training',
    title: { ar: 'الأماكن والأجهزة', en: 'Places & equipment' },
    subtitle: { ar: 'الجيم والبيت والأجهزة اللي عندك', en: 'Your gym, home and equipment' },
    keywords: ['اجهزة', 'equipment', 'gym', 'جيم', 'مكان'],
  },
  {
    id: 'ramadan',
    group: 'training',
    title: { ar: 'مواعيد رمضان', en: 'Ramadan schedule' },
    subtitle: { ar: 'تمرين بعد الفطار أو قبل السحور', en: 'Train after iftar or before suhoor' },
    keywords: ['رمضان', 'ramadan', 'صيام', 'fasting', 'سحور', 'فطار'],
  },
  {
    id: 'restGames',
    group: 'training',
    title: { ar: 'ألعاب الراحة', en: 'Rest games' },
    subtitle: {
      ar: 'اللعبة بتقف لما الراحة تخلص • تذكير لو طوّلت',
      en: 'Games pause when your rest ends • a reminder if you rest too long',
    },
    keywords: ['العاب', 'games', 'لعبة', 'rest'],
  },
  {
    id: 'cycle',
    group: 'training',
    title: { ar: 'سؤال اختياري عن أعراض الدورة', en: 'Optional question about period symptoms' },
    subtitle: {
      ar: 'مع أسئلة اليوم • إجابتك بتروح لسيرفرنا لما نجهّز خطتك، ومش بتوصل لحد تاني',
      en: 'In the daily check-in • your answer goes to our server when we prepare your plan, and to nobody else',
    },
    keywords: ['دورة', 'cycle', 'period', 'حيض'],
  },
  {
    id: 'pelvic',
    group: 'training',
    title: { ar: 'تمارين قاع الحوض (اختياري)', en: 'Pelvic floor training (optional)' },
    subtitle: { ar: 'وضع منفصل • عمره ما بيغيّر خطتك', en: 'A separate mode • never changes your plan' },
    keywords: ['كيجل', 'kegel', 'pelvic', 'حوض'],
  },
  {
    id: 'redoSetup',
    group: 'training',
    title: { ar: 'اعمل الإعداد تاني', en: 'Redo setup' },
    subtitle: {
      ar: 'إجاباتك موجودة • غيّر اللي عايزه بس',
      en: 'Your answers are filled in • change only what you want',
    },
    keywords: ['اعداد', 'setup', 'onboarding', 'من الاول', 'هدف', 'goal', 'مستوى'],
  },
  {
    id: 'import',
    group: 'training',
    title: { ar: 'استورد تمارينك', en: 'Import your workouts' },
    subtitle: { ar: 'من Strong أو Hevy بملف CSV', en: 'From Strong or Hevy with a CSV file' },
    keywords: ['استيراد', 'import', 'strong', 'hevy', 'csv'],
  },
  {
    id: 'fitnessCheck',
    group: 'training',
    title: { ar: 'اختبار لياقة سريع', en: 'Quick fitness check' },
    subtitle: {
      ar: 'يظبط أوزان البداية من مجموعات قليلة',
      en: 'A few sets show which weights to start with',
    },
    keywords: ['اختبار', 'test', 'fitness', 'اوزان', 'وزن'],
  },
  {
    id: 'nutrition',
    group: 'food',
    title: { ar: 'اعرض الأكل والسعرات', en: 'Show nutrition' },
    subtitle: {
      ar: 'صفحة الأكل والأهداف • حساب السعرات اختياري',
      en: 'The Food tab and targets • counting calories is optional',
    },
    keywords: ['اكل', 'تغذية', 'food', 'nutrition', 'سعرات', 'calories'],
  },
  {
    id: 'targets',
    group: 'food',
    title: { ar: 'أهدافي', en: 'My targets' },
    subtitle: { ar: 'نحسبهالك، أو عدّلها بنفسك', en: 'We calculate them, or you edit them yourself' },
    keywords: ['اهداف', 'targets', 'macros', 'بروتين', 'protein', 'سعرات'],
  },
  {
    id: 'allergies',
    group: 'food',
    title: { ar: 'حساسية أكل', en: 'Food allergies' },
    subtitle: { ar: 'لبن، بيض، قمح، سمسم، مكسرات…', en: 'Milk, egg, wheat, sesame, nuts…' },
    keywords: ['حساسية', 'allergy', 'allergies', 'gluten'],
  },
  {
    id: 'foodPacks',
    group: 'food',
    title: { ar: 'بتحب أكل أنهي بلاد؟', en: "Which countries' food do you like?" },
    subtitle: { ar: 'اختار بلد أو أكتر', en: 'Pick one or more countries' },
    keywords: ['حزم', 'اكلات', 'packs', 'مطبخ', 'cuisine'],
  },
  {
    id: 'health',
    group: 'health',
    title: { ar: 'بيانات الصحة', en: 'Health data' },
    subtitle: {
      ar: 'خطواتك ووزنك ونومك ونبضك وقت الراحة، من ساعتك أو موبايلك',
      en: 'Steps, weight, sleep and resting heart rate from your watch or phone',
    },
    keywords: ['صحة', 'health', 'connect', 'apple', 'خطوات', 'steps', 'نوم', 'sleep'],
  },
  {
    id: 'watch',
    group: 'health',
    title: { ar: 'اعرض التمرين على ساعتك', en: 'Show the workout on your watch' },
    subtitle: {
      ar: 'على Wear OS • اسم التمرين والحركة الجاية ومؤقت الراحة بس',
      en: 'Wear OS • workout name, next exercise and rest timer only',
    },
    keywords: ['ساعة', 'watch', 'wear'],
  },
  {
    id: 'liveRest',
    group: 'health',
    title: { ar: 'مؤقت الراحة على شاشة القفل', en: 'Lock-screen rest timer' },
    subtitle: { ar: 'للآيفون والساعة • محتاج آخر نسخة', en: 'iPhone & Watch • needs the latest version' },
    keywords: ['قفل', 'lock', 'live activity', 'مؤقت', 'timer'],
  },
  {
    id: 'notifications',
    group: 'health',
    title: { ar: 'التنبيهات', en: 'Notifications' },
    subtitle: { ar: 'الأنواع والميعاد وساعات الهدوء', en: 'Kinds, time and quiet hours' },
    keywords: ['تنبيه', 'اشعارات', 'notifications', 'reminders', 'تذكير', 'push', 'مية', 'water'],
  },
  {
    id: 'account',
    group: 'account',
    title: { ar: 'حسابك', en: 'Your account' },
    subtitle: { ar: 'الدخول والنسخة السحابية', en: 'Sign-in and cloud backup' },
    keywords: [
      'حساب',
      'account',
      'login',
      'دخول',
      'خروج',
      'تسجيل خروج',
      'sign out',
      'log out',
      'logout',
      'ايميل',
      'email',
      'كلمة السر',
      'باسورد',
      'password',
    ],
  },
  {
    id: 'autoSync',
    group: 'account',
    title: { ar: 'نسخة احتياطية تلقائية', en: 'Back up automatically' },
    subtitle: {
      ar: 'بعد كل تعديل بشوية، ومش وسط التمرين',
      en: 'Soon after you change something, never during a workout',
    },
    keywords: ['backup', 'نسخة', 'sync', 'مزامنة', 'سحابة', 'cloud'],
  },
  {
    id: 'syncNow',
    group: 'account',
    title: { ar: 'زامن دلوقتي', en: 'Sync now' },
    subtitle: {
      ar: 'أو رجّع البرنامج المحفوظ في حسابك، وسجلك زي ما هو',
      en: 'Or get back the program saved in your account; your log stays',
    },
    keywords: ['زامن', 'sync', 'restore', 'استرجاع'],
  },
  {
    id: 'analytics',
    group: 'privacy',
    title: { ar: 'ساعدنا نحسّن فيلمو', en: 'Help improve Velmo' },
    subtitle: {
      ar: 'إحصائيات من غير اسمك، ولا ملاحظاتك، ولا صورك',
      en: 'Anonymous stats • never your notes or photos',
    },
    keywords: ['احصائيات', 'analytics', 'tracking', 'تتبع'],
  },
  {
    id: 'crash',
    group: 'privacy',
    title: { ar: 'تقارير الأعطال', en: 'Crash reports' },
    subtitle: {
      ar: 'بنعرف التطبيق وقف ليه، من غير بيانات شخصية',
      en: 'Tells us why the app crashed, without personal data',
    },
    keywords: ['اعطال', 'crash', 'bug', 'error'],
  },
  {
    id: 'aiSharing',
    group: 'privacy',
    title: { ar: 'مشاركة البيانات مع الـAI', en: 'Sharing data with the AI' },
    subtitle: {
      ar: 'موافقتك على كيفو الذكي وتحليل الصور • تقدر تسحبها في أي وقت',
      en: 'Smart Kivo and photo analysis • withdraw your consent any time',
    },
    keywords: ['ai', 'ذكاء اصطناعي', 'موافقة', 'consent', 'openai'],
  },
  {
    id: 'export',
    group: 'privacy',
    title: { ar: 'صدّر بياناتك من الموبايل', en: 'Export your data from this phone' },
    subtitle: {
      ar: 'ملف فيه تمارينك وأكلك ومقاساتك',
      en: 'A file with your workouts, food and measurements',
    },
    keywords: ['تصدير', 'export', 'download', 'تحميل', 'json'],
  },
  {
    id: 'credits',
    group: 'privacy',
    title: { ar: 'المصادر والتراخيص', en: 'Sources & licences' },
    subtitle: { ar: 'مين عمل الرسومات وبيانات التمارين', en: 'Who made the art and exercise data' },
    keywords: ['تراخيص', 'licences', 'licenses', 'credits', 'مصادر'],
  },
  {
    id: 'privacyPolicy',
    group: 'privacy',
    title: { ar: 'سياسة الخصوصية', en: 'Privacy policy' },
    subtitle: {
      ar: 'بنجمع بيانات إيه وليه، ومين بيتعامل معاها',
      en: 'What we collect, why, and who processes it',
    },
    keywords: ['خصوصية', 'privacy', 'policy', 'سياسة', 'gdpr'],
  },
  {
    id: 'terms',
    group: 'privacy',
    title: { ar: 'شروط الاستخدام', en: 'Terms of use' },
    subtitle: { ar: 'اللي بتوافق عليه لما تستخدم فيلمو', en: 'What you agree to when you use Velmo' },
    keywords: ['شروط', 'terms', 'اتفاقية'],
  },
  {
    id: 'clearScans',
    group: 'danger',
    title: { ar: 'امسح سجل صور الأكل', en: 'Clear food photo history' },
    subtitle: { ar: 'من الموبايل ده بس • وجباتك زي ما هي', en: 'From this phone only • logged meals stay' },
    keywords: ['صور', 'scan', 'مسح'],
  },
  {
    id: 'reset',
    group: 'danger',
    title: { ar: 'ابدأ من جديد على الموبايل ده', en: 'Start over on this phone' },
    subtitle: {
      ar: 'يمسح بياناتك في فيلمو من الموبايل',
      en: 'Erases what Velmo keeps on this phone',
    },
    keywords: ['reset', 'امسح', 'حذف', 'delete', 'جديد'],
  },
  {
    id: 'deleteAccount',
    group: 'danger',
    title: { ar: 'احذف حسابي', en: 'Delete my account' },
    subtitle: {
      ar: 'يمسح الحساب وكل بياناته من السيرفر فوراً',
      en: 'Erases the account and all its server data at once',
    },
    keywords: ['حذف', 'delete', 'account', 'حساب', 'امسح', 'erase'],
  },
]);
