/*
 * Holds the words for screens with nothing to show, in Arabic and English, as one table keyed by
 * screen or part of a screen. A screen picks its entry, shows the mood and the body, and ties its
 * own actions to the button labels, so nothing here knows what a press does. The check against the
 * entry type rejects an entry that lacks a mood or a body, while the keys and texts keep their
 * exact types, so a misspelled key fails to compile. The freeze reaches only the outer table at
 * run time; the entries within are read-only by type alone.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { MascotMood } from '../basics/mascot-moods';

/** What the coach says on a screen that has nothing to show yet. Its buttons do what the screen gives them to do. */
export type EmptyStateCopy = {
  /**
   * Every entry has to name one, and a mood outside the mascot's own list fails to compile. It
   * follows what the text says: a denied camera shows concern, an inbox without news sleeps, and
   * having no suggestions gets a nod, since nothing has to change. Most of the others are idle or
   * thinking.
   */
  readonly mood: MascotMood;
  /**
   * Some of these texts promise how the app behaves: that photos stay on the phone unless the user
   * lets the AI analyse them, that the board shows others only the number of training days, that
   * strength ranks take sets of 1 to 10 reps. Whoever changes such a rule has to change the text
   * with it, in both languages. The two needn't match word for word: for an exercise that isn't
   * found, the Arabic also suggests typing the name in English, which would be pointless in the
   * English text.
   */
  readonly body: LocalizedText;
  /**
   * The label of the main button. It may be absent: the inbox has none, because there is nothing
   * to do until news comes. Since the table keeps exact types, the inbox entry has no such field
   * at all, and code that takes any key has to read the entry as this type and handle undefined.
   */
  readonly primary?: LocalizedText;
  /**
   * The label of a second, lesser choice, left out where one button is enough, as for saved meals
   * or invites. It doesn't depend on the first: the inbox has only this one, leading to the
   * settings, so a layout can't take a second button to mean that there is a main one. A label
   * doesn't tell which action is meant either: "Why?" stands under the strength table, the photo
   * check-in, the board and the pelvic mode, and each needs an explanation of its own.
   */
  readonly secondary?: LocalizedText;
};

/** By screen, or by the part of a screen. */
export const EMPTY_STATES = Object.freeze({
  history: {
    mood: 'idle',
    body: {
      ar: 'أول تمرين تخلّصه هتلاقيه هنا بكل مجموعاته.',
      en: 'Your first finished workout will show here with all its sets.',
    },
    primary: { ar: 'ابدأ تمرين النهارده', en: "Start today's workout" },
    secondary: { ar: 'استورد سجلك', en: 'Import your history' },
  },
  progressSummary: {
    mood: 'think',
    body: {
      ar: 'أرقامك وخريطة عضلاتك هتظهر بعد أول تمرين.',
      en: 'Your numbers and your muscle map appear after your first workout.',
    },
    primary: { ar: 'ابدأ تمرين', en: 'Start a workout' },
  },
  strengthNoTable: {
    mood: 'think',
    body: {
      ar: 'اختار جدول المقارنة عشان يظهر الرانك بتاعك في القوة.',
      en: 'Choose a comparison table to see your strength rank.',
    },
    primary: { ar: 'اختار الجدول', en: 'Choose a table' },
    secondary: { ar: 'ليه؟', en: 'Why?' },
  },
  strengthNoSets: {
    mood: 'idle',
    body: {
      ar: 'سجّل بنش أو سكوات أو ديدلفت (١–١٠ عدّات) وشوف الرانك.',
      en: 'Log bench, squat or deadlift (1–10 reps) to see your rank.',
    },
    primary: { ar: 'شوف تمرين النهارده', en: "See today's workout" },
  },
  weight: {
    mood: 'idle',
    body: {
      ar: 'سجّل وزنك كل أسبوع، وهنوريك اتجاهه، مش رقم يوم واحد بس.',
      en: "Log your weight weekly, and we'll show where it's heading, not just one day's number.",
    },
    primary: { ar: 'سجّل وزنك', en: 'Log your weight' },
    secondary: { ar: 'حط هدف لوزنك', en: 'Set a weight goal' },
  },
  bodyPhotos: {
    mood: 'idle',
    body: {
      ar: 'صورك بتفضل على موبايلك، إلا لو وافقت إن الـAI يحلّلها. أول صورة هي نقطة البداية.',
      en: 'Photos stay on your phone unless you let the AI analyse them. Your first photo is your starting point.',
    },
    primary: { ar: 'صوّر أول صورة', en: 'Take the first photo' },
  },
  physique: {
    mood: 'think',
    body: {
      ar: 'كل كام أسبوع، صور المتابعة بتقولك أنهي عضلات محتاجة شغل أكتر. وده بموافقتك بس.',
      en: 'Every few weeks, and only with your consent, a photo check shows which muscles need more work.',
    },
    primary: { ar: 'ابدأ أول متابعة', en: 'Start your first check-in' },
    secondary: { ar: 'ليه؟', en: 'Why?' },
  },
  goals: {
    mood: 'idle',
    body: {
      ar: 'حط هدف لتمرين أو لعضلة، وهنتابعه معاك كل أسبوع.',
      en: "Set a goal for a lift or a muscle, and we'll track it every week.",
    },
    primary: { ar: 'حط هدف', en: 'Set a goal' },
    secondary: { ar: 'تحدي جديد', en: 'New challenge' },
  },
  goalsInCare: {
    mood: 'idle',
    body: {
      ar: 'هدفك الجاي هو المرحلة الجاية في وضع العناية.',
      en: 'Your next goal is the next stage in Care mode.',
    },
    primary: { ar: 'شوف مراحلك', en: 'See your stages' },
    secondary: { ar: 'تحدي جديد', en: 'New challenge' },
  },
  challenges: {
    mood: 'wave',
    body: {
      ar: 'ابدأ بتحدي صغير: ١٢ يوم تمرين في ٣٠ يوم مثلاً.',
      en: 'Start with a small challenge, such as 12 training days in 30.',
    },
    primary: { ar: 'ابدأ تحدي', en: 'Start a challenge' },
  },
  routines: {
    mood: 'idle',
    body: {
      ar: 'احفظ تمارين بترتيبك هنا، وابدأها بدوسة.',
      en: 'Save a list of exercises here, then start it with one tap.',
    },
    primary: { ar: 'روتين جديد', en: 'New routine' },
    secondary: { ar: 'احفظ تمرين النهارده في روتيناتك', en: "Save today's workout as a routine" },
  },
  friends: {
    mood: 'idle',
    body: {
      ar: 'لسه مفيش صحاب هنا. ضيف صاحبك باسم المستخدم أو صوّر الـQR بتاعه.',
      en: 'No friends yet. Add a friend by username or scan their QR code.',
    },
    primary: { ar: 'ضيف صاحب', en: 'Add a friend' },
    secondary: { ar: 'شارك الكود بتاعي', en: 'Share my code' },
  },
  friendsSignedOut: {
    mood: 'wave',
    body: {
      ar: 'لازم حساب عشان تلاقي صحابك. تمارينك المتسجّلة زي ما هي.',
      en: 'You need an account to find friends. Your training log stays as it is.',
    },
    primary: { ar: 'اعمل حساب', en: 'Create an account' },
    secondary: { ar: 'بعدين', en: 'Later' },
  },
  invites: {
    mood: 'idle',
    body: {
      ar: 'ابعت «نتمرن؟» لصحابك وشوف مين جاي.',
      en: "Send “Gym?” to your friends and see who's coming.",
    },
    primary: { ar: 'ابعت دعوة', en: 'Send an invite' },
  },
  board: {
    mood: 'think',
    body: {
      ar: 'الترتيب اختياري. انضم باسم مستعار، ومش هيظهر معاه غير عدد أيام تمرينك.',
      en: 'The board is optional. Join under a nickname; others see only how many days you train.',
    },
    primary: { ar: 'انضم باسم مستعار', en: 'Join under a nickname' },
    secondary: { ar: 'ليه؟', en: 'Why?' },
  },
  foodToday: {
    mood: 'idle',
    body: {
      ar: 'لسه ما سجّلتش أكل النهارده. سجّل أول وجبة وشوف فاضل قد إيه لهدفك.',
      en: "Nothing logged today. Log a meal to see what's left of your target.",
    },
    primary: { ar: 'سجّل أكل', en: 'Log food' },
    secondary: { ar: 'زي امبارح', en: 'Same as yesterday' },
  },
  savedMeals: {
    mood: 'idle',
    body: {
      ar: 'احفظ وجبة بتاكلها كتير، وسجّلها بدوسة.',
      en: 'Save a meal you eat often, then log it with one tap.',
    },
    primary: { ar: 'احفظ وجبة', en: 'Save a meal' },
  },
  pantry: {
    mood: 'idle',
    body: {
      ar: 'قولّي عندك إيه في البيت، وأقترحلك وصفات.',
      en: "Tell me what's at home and I'll suggest recipes.",
    },
    primary: { ar: 'ضيف أكل', en: 'Add food' },
  },
  supplements: {
    mood: 'think',
    body: {
      ar: 'سجّل المكملات اللي بتاخدها بس. مش بنقترح مكمل من غير سبب.',
      en: "Log only the supplements you take. We don't suggest any without a reason.",
    },
    primary: { ar: 'ضيف مكمل', en: 'Add a supplement' },
  },
  recommendations: {
    mood: 'nod',
    body: {
      ar: 'مفيش اقتراحات دلوقتي. أول ما يكون فيه حاجة تتغيّر هتلاقيها هنا.',
      en: "No suggestions right now. When something should change, you'll find it here.",
    },
    primary: { ar: 'ارجع للرئيسية', en: 'Back to Home' },
    secondary: { ar: 'اسأل كيفو', en: 'Ask Kivo' },
  },
  coachOffline: {
    mood: 'think',
    body: {
      ar: 'كيفو الذكي محتاج نت. الشرح والتعديلات البسيطة شغّالين من غير نت.',
      en: 'Smart Kivo needs the internet. Explanations and simple changes still work without it.',
    },
    primary: { ar: 'جرّب اقتراح جاهز', en: 'Try a ready-made suggestion' },
  },
  recovery: {
    mood: 'think',
    body: {
      ar: 'الخريطة بتتلوّن بعد أول تمرين، وقبله كلها رمادي.',
      en: 'The map stays grey until your first workout gives it colour.',
    },
    primary: { ar: 'ابدأ تمرين', en: 'Start a workout' },
    secondary: { ar: 'الألوان دي معناها إيه؟', en: 'What do the colours mean?' },
  },
  exerciseSearch: {
    mood: 'think',
    body: {
      ar: 'مش لاقيين التمرين ده. جرّب اسم تاني أو اكتبه بالإنجليزي.',
      en: "We couldn't find that exercise. Try another name.",
    },
    primary: { ar: 'امسح البحث', en: 'Clear search' },
    secondary: { ar: 'اسأل كيفو', en: 'Ask Kivo' },
  },
  foodSearch: {
    mood: 'think',
    body: {
      ar: 'مش لاقيين الأكلة دي. اكتب وصفها، أو سجّل سعراتها بس.',
      en: "We couldn't find that food. Describe it, or log only its calories.",
    },
    primary: { ar: 'اكتب وصف', en: 'Describe it' },
    secondary: { ar: 'سعرات بس', en: 'Calories only' },
  },
  equipment: {
    mood: 'idle',
    body: {
      ar: 'علّم على الأجهزة اللي في مكان تمرينك، وهنختارلك تمارين عليها.',
      en: "Mark the equipment you have where you train, and we'll pick exercises that fit.",
    },
    primary: { ar: 'اختار قايمة جاهزة', en: 'Pick a ready-made list' },
    secondary: { ar: 'علّم على أجهزتك بنفسك', en: 'Tick your equipment yourself' },
  },
  inbox: {
    mood: 'sleep',
    body: { ar: 'مفيش جديد. أول ما يكون فيه هقولك.', en: "Nothing new. I'll tell you when there is." },
    secondary: { ar: 'الإعدادات', en: 'Settings' },
  },
  importHistory: {
    mood: 'idle',
    body: {
      ar: 'سجلك في تطبيق تاني؟ صدّره من هناك بصيغة CSV، واختار الملف هنا.',
      en: 'Coming from another app? Export your workouts there as a CSV file, then choose that file here.',
    },
    primary: { ar: 'اختار ملف', en: 'Choose a file' },
  },
  formCheckDenied: {
    mood: 'concern',
    body: {
      ar: 'محتاجين الكاميرا عشان نشوف طريقة أدائك. أو ارفع فيديو بدالها.',
      en: 'To check your form, we need the camera. You can upload a video instead.',
    },
    primary: { ar: 'افتح الإعدادات', en: 'Open Settings' },
    secondary: { ar: 'ارفع فيديو', en: 'Upload a video' },
  },
  pelvicOff: {
    mood: 'idle',
    body: {
      ar: 'الوضع ده اختياري ومنفصل عن خطتك، وعمره ما بيأثر عليها.',
      en: 'This mode is optional and separate. It never affects your plan.',
    },
    primary: { ar: 'شغّل الوضع', en: 'Turn it on' },
    secondary: { ar: 'ليه؟', en: 'Why?' },
  },
} as const satisfies Record<string, EmptyStateCopy>);
