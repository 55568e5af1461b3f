import type { LocalizedText } from '@velmo/contracts';
import { SMALL_ANSWERS } from '../../small-talk';
import type { CommonQuestion } from './newcomers-questions';

export const ON_NEW_PHONE: LocalizedText = {
  ar: 'تمارينك وأكلك بيتحفظوا على موبايلك أول بأول. لو عندك حساب، سجّل دخول على أي موبايل وترجّعهم. من غير حساب بيروحوا لو مسحت التطبيق. الحساب هنا:',
  en: 'Your workouts and food are saved on your phone as you go. With an account, sign in on any phone to get them back. Without one, you lose them if you delete the app. Your account is here:',
};

/** How the app itself works: what a button does, what is kept, who sees it. */
export const APP_QUESTIONS: Readonly<Record<string, CommonQuestion>> = {
  startworkout: {
    words: 'start begin workout ابدا ابدأ بداية تمرين',
    name: { ar: 'تبدأ التمرين منين', en: 'where to start a workout' },
    answer: {
      ar: 'في «الرئيسية» أو «التمرين» دوس «ابدأ التمرين». هتلاقي تمارين النهارده بالترتيب، وصورة لكل واحد. من هنا:',
      en: "Under “Home” or “Training”, tap “Start workout”. You get today's exercises in order, with a picture of each. Here's how:",
    },
    placeId: 'train',
  },
  byvoice: {
    words: 'voice speak talk mic microphone dictate صوت مايك اتكلم كلام',
    name: { ar: 'تكلّم كيفو بصوتك', en: 'talking to Kivo' },
    answer: {
      ar: 'أيوه. دوس على المايك في الكيبورد، اتكلم، وبعدين ابعت. وعشان تسمع ردودي، شغّل «اقرا الردود بصوت» من القايمة اللي فوق.',
      en: 'Yes. Tap the mic on your keyboard, talk, then send. To hear my answers, turn on “Read replies aloud” in the menu at the top.',
    },
  },
  warmupset: {
    words: 'warm-up letter w احماء تسخين حرف',
    name: { ar: 'تضيف مجموعة إحماء', en: 'how to add a warm-up set' },
    answer: {
      ar: 'في التمرين دوس على التلات نقط جنب اسمه، واختار «مجموعة إحماء». مش بتتحسب في أرقامك الشخصية.',
      en: "In the workout, tap the three dots beside the exercise and choose “Warm-up set”. It doesn't count in your records.",
    },
  },
  whysets: {
    words: 'sets many مجموعات عدد',
    name: { ar: 'ليه عدد المجموعات ده', en: 'why so many sets' },
    answer: {
      ar: 'كل عضلة ليها عدد مجموعات في الأسبوع، متقسّم على أيامك وتمارينك ووقتك. عشان كده التمرين الواحد ساعات بياخد مجموعتين تلاتة بس. عايز زيادة؟ دوس «مجموعة» تحت التمرين.',
      en: 'Each muscle gets a number of sets a week, spread over your days, exercises and time. So a single exercise often has only two or three. Want more? Tap “Add Set” under the exercise.',
    },
  },
  plates: {
    words: 'plate calculator plates bar طارات حاسبة بار اطباق',
    name: { ar: 'حاسبة الطارات', en: 'the plate calculator' },
    answer: {
      ar: 'فيه حاسبة طارات. في تمرين البار دوس على التلات نقط، وبعدين «إزاي أسجّل الوزن»، وبعدين «أحط كام طارة؟». مثلاً ١٠٠ كجم ببار ٢٠ يعني ٤٠ في كل ناحية.',
      en: 'There is a plate calculator. On a barbell exercise, tap the three dots, then “How to log the weight”, then “Plates per side”. 100 kg with a 20 kg bar, for example, is 40 kg on each side.',
    },
  },
  logeffort: {
    words: 'rpe rir effort مجهود',
    name: { ar: 'تسجّل المجهود', en: 'how to log your effort' },
    answer: {
      ar: 'في التمرين دوس «تفاصيل المجهود» تحت المجموعات، واختار RPE أو RIR، واكتب الرقم جنب العدّات. ده اختياري.',
      en: "In the workout, tap “Effort details” under the sets, choose RPE or RIR, and enter the number beside the reps. It's optional.",
    },
  },
  finishing: {
    words: 'finish early end workout اخلص انهي خلصت',
    name: { ar: 'لو خلّصت التمرين بدري', en: 'ending a workout early' },
    answer: {
      ar: 'اللي سجّلته بيتحفظ، ولو فاضل مجموعات بنسألك قبل ما التمرين يقفل. ولو رقم طلع غلط، صلّحه من هنا:',
      en: 'What you logged is kept, and if sets are left we ask you before the workout ends. If a number is wrong, correct it here:',
    },
    placeId: 'history',
  },
  keptdata: {
    words: 'phone new lost data backup backed saved save موبايل هاتف جديد بيانات انحفظ اتحفظ محفوظ يتحفظ ضاع',
    name: { ar: 'بياناتك لو غيّرت الموبايل', en: 'your data on a new phone' },
    answer: ON_NEW_PHONE,
    placeId: 'account',
  },
  noaccount: {
    words: 'without account guest بدون حساب',
    name: { ar: 'فيلمو من غير حساب', en: 'Velmo without an account' },
    answer: {
      ar: 'التمرين وتسجيل الأكل شغّالين من غير حساب. الحساب بيجهّز خطتك، وبيحفظ نسخة من بياناتك، وبيوصّلك بصحابك. لو عايز تعمل واحد، من هنا:',
      en: 'You can train and log food without an account. An account prepares your plan, keeps a backup and connects you with friends. If you want one, create it here:',
    },
    placeId: 'account',
  },
  pause: {
    words: 'pause resume',
    // Who pauses the plan takes days off.
    says: /^(?!.*(?:(?<!\p{L})(?:plan|program|subscription)(?!\p{L})|برنامج|خطه|جدول|اشتراك))/u,
    name: { ar: 'توقّف التمرين أو مؤقت الراحة', en: 'pausing the workout or the rest timer' },
    answer: {
      ar: 'في آخر صفحة التمرين دوس «وقّف مؤقتاً»، وبعدين «كمّل». ومؤقت الراحة بيقف لما تدوس «تخطّى»، وممكن تطوّله أو تقصّره.',
      en: 'At the end of the workout page, tap “Pause”, and later “Resume”. The rest timer ends when you tap “Skip”; you can also make it longer or shorter.',
    },
  },
  gems: {
    words: 'gems diamonds level جواهر الماس نقط مستوى',
    name: { ar: 'الجواهر والمستوى', en: 'gems and levels' },
    answer: {
      ar: 'الجواهر تشجيع على الالتزام: ١٠ لكل تمرين تخلّصه، و٢٥ لكل وسام. مش فلوس، ومش بتتصرف. ومستواك بيعلى معاها.',
      en: "Gems reward consistency: 10 for each workout you finish, 25 for each badge. They aren't money and can't be spent. Your level rises with them.",
    },
  },
  changeworkout: {
    words: 'remove reorder move exercise today ترتيب اشيل احرك',
    name: { ar: 'تغيّر تمارين النهارده', en: "changing today's exercises" },
    answer: {
      ar: 'وانت بتتمرن، دوس «بدّل» وهتلاقي تمرين غيره. ومن التلات نقط جنب اسم أي تمرين تشيله أو تحرّكه، وفي آخر الصفحة «ضيف تمرين». وعشان تروح لتمرين، دوس على صورته فوق.',
      en: "During a workout, tap “Swap” to get a different exercise. The three dots beside an exercise's name let you remove or move it, and “Add Exercise” is at the end of the page. To go to an exercise, tap its picture at the top.",
    },
  },
  offline: {
    name: { ar: 'فيلمو من غير نت', en: 'Velmo without internet' },
    words: 'offline internet wifi نت انترنت',
    answer: SMALL_ANSWERS.offline,
  },
};
