/*
 * Holds ready-written answers, in Arabic and English, to questions about using the app, as one
 * table keyed by a short label. An entry pairs its `answer` with the ways of asking (`words`,
 * `says`), and a `placeId` where the text leads on to a screen: answers written out here then end
 * in a colon, the others in a full stop. Nothing is worked out per question: the table is built
 * once on import, when `plainWhy` and `SMALL_ANSWERS` are read, so those modules must be ready by
 * then. The shared constants stand above the table for the same reason, since a `const` read
 * before its line throws. Most `says` patterns name something the message has to contain, while
 * the one on `pause` turns down messages that mention a plan, program or subscription.
 */
import type { LocalizedText } from '@velmo/contracts';
import { plainWhy } from '../../../../guide/why-catalog';
import { SMALL_ANSWERS } from '../../small-talk';
import type { CommonQuestion } from './newcomers-questions';

/**
 * Covers both cases in one text, because the answer is fixed and can't depend on whether the
 * reader has an account: signing in brings the data back on any phone, and without an account it
 * goes when the app is deleted. `keptdata` uses it with `placeId: 'account'`, which is what the
 * closing colon leads to, so another user of this text needs a link to the account after it too.
 * `noaccount` (backup) and `whichphones` (sign in on the old phone first) make the same promise in
 * their own words: change all three together.
 */
export const ON_NEW_PHONE: LocalizedText = {
  ar: 'تمارينك وأكلك بيتحفظوا على موبايلك أول بأول. لو عندك حساب، سجّل دخول على أي موبايل وهيرجعوا. ومن غير حساب، بيروحوا لو مسحت التطبيق. الحساب هنا:',
  en: 'Your workouts and food are saved on your phone as you go. With an account, sign in on any phone to get them back. Without one, you lose them if you delete the app. Your account is here:',
};

/**
 * Matches somebody saying that they have or use no email, in English or Arabic. “i don't have an
 * email” matches through “don't have an” + “email”, and “من غير ايميل” through “من غير” + “ايميل”,
 * but “my email” doesn't, as no word of lacking comes right before it. The lookarounds with
 * `\p{L}` do the work of `\b`, which knows only Latin letters in JavaScript; they need the `u`
 * flag. The one in front keeps the “no” of “piano email” from counting. The one at the end guards
 * the Arabic half only, so “ايميلي” (my email) is left out, while “no emails” still matches. There
 * is no `i` flag, so the English half expects lower case. “i got no email” matches as well, so the
 * pattern doesn't tell the topic by itself; here it stands only in the `rather` of `noaccount` and
 * `whymail`.
 */
export const HAS_NO_MAIL =
  /(?<!\p{L})(?:no|without(?: an?)?|(?:don'?t|do not|doesn'?t) (?:have|use)(?: an?| any)?) e-?mail|(?<!\p{L})و?(?:ما?عن?ديش|ما ?عندي|مش عندي|مليش|ماليش|ليس لدي|مفيش|من غير|بدون) (?:اي )?(?:ال)?(?:ايميل|اميل|ميل|بريد)(?!\p{L})/u;
/**
 * The answer paired with `HAS_NO_MAIL` in both `noaccount` and `whymail`, so an edit here changes
 * both. The usual answers there tell the reader to create an account or explain what the email is
 * for, which doesn't help a person without one; this text says first that training and logging
 * food work without an account, and only then how to get an address. That has to stay in step with
 * the usual answer of `noaccount`, which promises the same. Unlike those answers it ends in a full
 * stop, so it reads as complete without a link after it, although both entries carry a `placeId`.
 */
export const WITHOUT_MAIL: LocalizedText = {
  ar: 'الحساب محتاج إيميل، بس مش لازم حساب: تقدر تتمرن وتسجّل أكلك من غيره. ولو عايز حساب، خلّي حد تثق فيه يعملك إيميل الأول.',
  en: "An account needs an email address, but you don't need an account: you can train and log food without one. If you'd like one, ask somebody you trust to set up an email address for you first.",
};

/** How the app itself works: what a button does, what is kept, who sees it. */
export const APP_QUESTIONS: Readonly<Record<string, CommonQuestion>> = {
  waterlog: {
    name: { ar: 'تسجيل المية', en: 'logging water' },
    words: 'water log count track glasses cups drank مية ماء مويه شربت اسجل كوبايات اكواب',
    answer: {
      ar: 'فيلمو مش بيعدّ المية اللي بتشربها. لو تحب، قولّي «فكّرني أشرب مية».',
      en: "Velmo doesn't count the water you drink. If a reminder would help you, tell me “remind me to drink water”.",
    },
  },
  startworkout: {
    words: 'start begin workout ابدا ابدأ بداية تمرين',
    name: { ar: 'تبدأ التمرين منين', en: 'where to start a workout' },
    answer: {
      ar: 'في «الرئيسية» أو «التمرين» دوس «ابدأ التمرين». هتلاقي تمارين النهارده بالترتيب، وصورة لكل واحد. من هنا:',
      en: "Under “Home” or “Workout”, tap “Start workout”. You get today's exercises in order, with a picture of each. Start here:",
    },
    placeId: 'train',
  },
  byvoice: {
    words: 'voice speak talk mic microphone dictate صوت مايك اتكلم كلام',
    name: { ar: 'الكلام مع كيفو بصوتك', en: 'talking to Kivo out loud' },
    answer: {
      ar: 'أيوه. دوس على المايك في الكيبورد واتكلم وابعت. وعشان تسمع ردودي، شغّل «اقرا الردود بصوت» من القايمة اللي فوق.',
      en: 'Yes. Tap the mic on your keyboard, speak, then send the message. To hear my answers, turn on “Read replies aloud” in the menu at the top.',
    },
  },
  warmupset: {
    words: 'warm-up letter w احماء تسخين حرف',
    name: { ar: 'تضيف مجموعة إحماء', en: 'how to add a warm-up set' },
    answer: {
      ar: 'وانت بتتمرن، دوس على التلات نقط جنب اسم الحركة، واختار «مجموعة إحماء». مجموعة الإحماء مش بتتحسب في أرقامك الشخصية.',
      en: "In the workout, tap the three dots beside the exercise and choose “Warm-up set”. It doesn't count in your records.",
    },
  },
  plates: {
    words: 'plate calculator plates bar طارات حاسبة بار اطباق',
    name: { ar: 'حاسبة الطارات', en: 'the plate calculator' },
    answer: {
      ar: 'فيه حاسبة طارات. في تمرين البار دوس على التلات نقط، وبعدين «تسجّل الوزن إزاي؟»، وبعدين «أحط كام طارة؟». مثلاً ١٠٠ كجم ببار ٢٠ يعني ٤٠ في كل ناحية.',
      en: 'There is a plate calculator. On a barbell exercise, tap the three dots, then “How to log the weight”, then “Plates per side”. 100 kg with a 20 kg bar, for example, is 40 kg on each side.',
    },
  },
  logeffort: {
    words: 'rpe rir effort مجهود',
    name: { ar: 'إزاي تسجّل المجهود', en: 'how to log your effort' },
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
      en: 'Everything you logged is kept, and if you have sets left, we ask you before the workout ends. If a number is wrong, correct it here:',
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
      ar: 'التمرين وتسجيل الأكل شغّالين من غير حساب. ولو عملت حساب، هتشوف كمان تمارين الأسبوع كله من أوله، وهيبقى ليك نسخة احتياطية من بياناتك، وتقدر تضيف صحابك. اعمله من هنا:',
      en: "You can train and log food without an account. With one, you also see the whole week's workouts ahead, get a backup of your data, and can add friends. If you want an account, create it here:",
    },
    rather: [{ says: HAS_NO_MAIL, answer: WITHOUT_MAIL }],
    placeId: 'account',
  },
  silentrest: {
    name: { ar: 'مؤقت الراحة مش بيرن', en: 'a rest timer that makes no sound' },
    answer: {
      ar: 'أول ما الراحة تخلص بيجيلك تنبيه. اسمح لفيلمو بالتنبيهات من إعدادات موبايلك، وعلّي الصوت. ولو شغّلت «صوت بيساعدك وانت بتتمرن» هتسمع كمان إن الراحة خلصت. التنبيهات هنا:',
      en: "A notification tells you when your rest is over. Allow notifications from Velmo in your phone's settings, and turn the sound up. With “Spoken help in workouts” on, a voice tells you too. Notifications are here:",
    },
    placeId: 'notifications',
  },
  screenoff: {
    name: { ar: 'لو الشاشة اتقفلت وانت بتتمرن', en: 'the screen turning off during a workout' },
    answer: {
      ar: 'التمرين ومؤقت الراحة بيكمّلوا، حتى لو الشاشة اتقفلت أو فتحت تطبيق تاني. ولما الراحة تخلص بيجيلك تنبيه.',
      en: 'Your workout and the rest timer keep running, even with the screen off or another app open. A notification tells you when the rest is over.',
    },
  },
  weekstart: {
    name: { ar: 'الأسبوع بيبدأ إمتى', en: 'when the week begins' },
    answer: {
      ar: 'أسبوعك بيبدأ زي ما بيبدأ في بلدك: السبت في مصر، والحد في السعودية، والاتنين في المغرب. ويومها بنبدأ نعدّ تمارين الأسبوع الجديد.',
      en: "Your week begins as it does in your country: on Saturday in Egypt, Sunday in Saudi Arabia, Monday in Morocco. On that day, we start counting the new week's workouts.",
    },
  },
  pause: {
    words: 'pause resume',
    // Who pauses the plan takes days off.
    says: /^(?!.*(?:(?<!\p{L})(?:plan|program|subscription)(?!\p{L})|برنامج|خطه|جدول|اشتراك))/u,
    name: { ar: 'إزاي توقّف التمرين أو مؤقت الراحة', en: 'pausing the workout or the rest timer' },
    answer: {
      ar: 'في آخر صفحة التمرين دوس «وقّف مؤقتاً»، وبعدين «كمّل». ومؤقت الراحة بيقف لما تدوس «تخطّى»، وممكن تطوّله أو تقصّره.',
      en: 'At the end of the workout page, tap “Pause”, and later “Resume”. The rest timer ends when you tap “Skip”; you can also make it longer or shorter.',
    },
  },
  gems: {
    words: 'gems diamonds level جواهر الماس نقط مستوى',
    name: { ar: 'الجواهر والمستوى', en: 'gems and levels' },
    answer: {
      ar: 'الجواهر تشجيع على الالتزام: ١٠ لكل تمرين تخلّصه، و٢٥ لكل وسام. مش فلوس، ومش بتشتري بيها حاجة. ومستواك بيعلى معاها.',
      en: "Gems reward consistency: 10 for each workout you finish, 25 for each badge. They aren't money and can't be spent. Your level rises with them.",
    },
  },
  changeworkout: {
    words: 'remove reorder move exercise today ترتيب اشيل احرك',
    name: { ar: 'تغيير تمارين النهارده', en: "changing today's exercises" },
    answer: {
      ar: 'وانت بتتمرن، دوس «بدّل» وهتلاقي تمرين غيره. ومن التلات نقط جنب اسم أي تمرين تقدر تشيله أو تغيّر ترتيبه، وفي آخر الصفحة «ضيف تمرين». وعشان تروح لتمرين، دوس على صورته فوق.',
      en: "During a workout, tap “Swap” to get a different exercise. The three dots beside an exercise's name let you remove or move it, and “Add exercise” is at the end of the page. To go to an exercise, tap its picture at the top.",
    },
  },
  blockweek: {
    words: 'week of block weeks phase cycle number lighter deload اسبوع الاسبوع من مرحلة دورة تخفيف',
    name: { ar: 'الأسبوع ٣ من ٥', en: 'week 3 of 5' },
    answer: {
      ar: 'خطتك مراحل، كل مرحلة كام أسبوع: المجهود بيزيد من أسبوع للتاني، وآخر أسبوع أخف عشان جسمك يرتاح. «الأسبوع ٣ من ٥» يعني انت في التالت. وبعد الأخير بتبدأ مرحلة جديدة، وأوزانك بتكمّل من مكانها.',
      en: "Your plan comes in blocks of a few weeks: the effort rises from week to week, and the last week is lighter so that your body can rest. “Week 3 of 5” means you're in the third. After the last week a new block begins, and your weights carry on from where they are.",
    },
    // Their page shows “Stage 1 of 3”.
    inCare: plainWhy('careStages'),
  },
  foodletter: {
    words: 'letter letters grade grades colour a b c d e حرف حروف الحرف الحروف احرف تقييم لون',
    name: { ar: 'حروف تقييم الأكل', en: 'the letters beside foods' },
    answer: plainWhy('foodGrade'),
  },
  rankmeans: {
    words: 'rank bronze silver gold diamond رانك برونز فضة دهب ماس رتبة',
    name: { ar: 'رانك القوة', en: 'the strength rank' },
    answer: plainWhy('strengthRank'),
    placeId: 'ranks',
  },
  ownexercise: {
    says: /exercise|movement|lift|workout|drill|تمرين|تمارين|حرك|tamr|tamar|7arak/,
    words: 'own custom new exercise missing list create invent خاص بتاعي جديد مش موجود اخترع',
    name: { ar: 'إضافة تمرين من عندك', en: 'adding an exercise of your own' },
    answer: {
      ar: 'مش ممكن تضيف تمرين من عندك، بس المكتبة كبيرة: دوّر باسم التمرين أو العضلة أو الجهاز. ولو مش موجود، سجّله على أقرب تمرين ليه. وعشان تضيف حركة لتمرين النهارده، دوس «ضيف تمرين» في آخر صفحة التمرين. المكتبة هنا:',
      en: "You can't create an exercise, but the library is big: search by exercise, muscle or machine. If yours isn't there, log it as the closest one. To add an exercise to today's workout, tap “Add exercise” at the end of the workout page. The library is here:",
    },
    placeId: 'library',
  },
  imported: {
    words:
      'imported import old workouts history other app brought مستوردة استوردت استوردتها جبتها نقلت قديمة',
    name: { ar: 'تمارينك اللي استوردتها', en: 'your imported workouts' },
    // Gives no figure itself, only a request that names which number is wanted, so the count of
    // imported workouts isn't kept in this table. The parentheses around the braces matter:
    // without them JavaScript reads `{ kind: 'imported' }` as a function body with a label, and
    // the call returns undefined. `besideNumber` is worded to follow a sentence with the number:
    // it opens with “They're all”, which means nothing alone. `answer` names the imported workouts
    // itself and adds where to import them, so it also suits somebody who sees none. Both make the
    // same claims about weights and records, so change them together.
    number: () => ({ kind: 'imported' }),
    besideNumber: {
      ar: 'كلها في سجل التمارين مع الباقي، وأوزانك وأرقامك الشخصية بتتحسب منها. السجل هنا:',
      en: "They're all in your workout history. I use them to choose your weights, and they count towards your records. Your history is here:",
    },
    answer: {
      ar: 'التمارين اللي استوردتها هتلاقيها في سجل التمارين مع الباقي، وأوزانك وأرقامك الشخصية بتتحسب منها. لو مش شايفها، استوردها من «الإعدادات ← التمرين». السجل هنا:',
      en: "Imported workouts are in your workout history with all the others. I use them to choose your weights, and they count towards your records. If you don't see any, import them under “Settings → Training”. Your history is here:",
    },
    placeId: 'history',
  },
  lasttime: {
    words: 'grey gray number last time previous column beside رمادي رصاصي الرقم المرة اللي فاتت السابقة جنب',
    name: { ar: 'رقم المرة اللي فاتت جنب المجموعة', en: 'the number from last time beside a set' },
    answer: {
      ar: 'الرقم الباهت جنب المجموعة هو اللي عملته المرة اللي فاتت في نفس التمرين. دوس عليه يتكتب في المجموعة دي.',
      en: 'The faint number beside a set is what you did last time in the same exercise. Tap it to copy it into this set.',
    },
  },
  foodring: {
    words: 'ring circle donut round food calories left دايرة الدايرة حلقة سعرات باقية',
    name: { ar: 'دايرة أكلك في الرئيسية', en: 'the food ring on Home' },
    answer: {
      ar: 'الدايرة بتوريك أكلك النهارده: بتتملي كل ما تسجّل أكل، والرقم اللي جواها هو السعرات اللي فاضلالك. التفاصيل هنا:',
      en: 'The ring shows your food today: it fills up as you log, and the number inside is the calories you have left. The details are here:',
    },
    placeId: 'food',
  },
  weekdots: {
    words: 'dots days week row marks checks circles نقط نقاط علامات ايام الاسبوع',
    name: { ar: 'العلامات على أيام أسبوعك', en: 'the marks on the days of your week' },
    answer: {
      ar: 'اليوم اللي عليه علامة اتمرنت فيه، واللي إطاره متقطّع فيه تمرين جاي. الباقي راحة، والراحة مش بتقطع التزامك.',
      en: 'You trained on the marked days; a dashed line around a day means that a workout is still to come. The other days are for rest, which never breaks your streak.',
    },
  },
  weekquest: {
    words: 'quest weekly mission challenge flag مهمة المهمة الاسبوع علم',
    name: { ar: 'مهمة الأسبوع', en: 'the weekly quest' },
    answer: {
      ar: 'مهمة الأسبوع بتعدّ اللي عملته من خطة أسبوعك: تمارينك، والكارديو والمرونة لو في خطتك. لما تكمّلها، الأسبوع بيتحسب كامل.',
      en: "The weekly quest counts how much of your week's plan you've done: your workouts, and the cardio and mobility in it. Once you've done it all, the week counts as full.",
    },
  },
  removeset: {
    says: /(?<!\p{L})(?:sets?|tick|check|log(?:ged)?)(?!\p{L})|مجموع|علام|جول|magmo|صح/u,
    words: 'delete remove undo untick extra set امسح اشيل الغي مجموعة زيادة علامة',
    name: { ar: 'مسح مجموعة', en: 'removing a set' },
    answer: {
      ar: 'في التمرين دوس على رقم المجموعة، وبعدين «امسح المجموعة». سجّلتها بالغلط؟ دوس على علامة ✓ تاني. ولو التمرين خلص، عدّله من السجل:',
      en: 'In the workout, tap the number of the set, then “Delete set”. Logged it by mistake? Tap its ✓ again. If the workout is over, correct it in your history:',
    },
    placeId: 'history',
  },
  allsets: {
    says: /(?<!\p{L})(?:all|every|each|same|others?|first)(?!\p{L})|كل|اول|الباقي|جميع|kol/u,
    words: 'change weight all sets once every وزن كل المجموعات مرة واحدة اغير',
    name: { ar: 'تغيّر وزن كل المجموعات', en: 'changing the weight of all sets' },
    answer: {
      ar: 'غيّر الوزن في أول مجموعة لسه ما عملتهاش، واللي بعدها هتتغيّر معاها. والمجموعات اللي سجّلتها بتفضل زي ما هي.',
      en: "Change the weight in the next set, and the ones after it will follow. Sets that you've logged stay as they are.",
    },
  },
  smartkivo: {
    words: 'smart ai difference artificial intelligence الذكي ذكاء اصطناعي فرق',
    name: { ar: 'كيفو وكيفو الذكي', en: 'Kivo and Smart Kivo' },
    answer: {
      ar: 'أنا بردّ عليك من موبايلك، حتى من غير نت. كيفو الذكي بيستخدم الـAI: بيفهم أسئلة أصعب وصور، ومحتاج نت وحساب وموافقتك. موافقتك هنا:',
      en: 'I work right on your phone, even offline. Smart Kivo uses AI: it understands harder questions and photos, and needs a connection, an account and your consent. You can give or withdraw it here:',
    },
    placeId: 'aiSharing',
  },
  nomail: {
    says: /mail|link|code|ايميل|ميل|رابط|لينك|كود|بريد/,
    words: 'email mail confirm arrive link spam verification ايميل الايميل وصل رابط تاكيد بريد',
    name: { ar: 'إيميل التأكيد ما وصلش', en: "a confirmation email that didn't come" },
    answer: {
      ar: 'بص في الـSpam الأول، واتأكد إنك كتبت الإيميل صح. لسه مفيش؟ في صفحة حسابك دوس «ابعت إيميل التأكيد تاني»:',
      en: 'Look in your spam folder first, and check that the address is right. Still nothing? On your account page, tap “Send the confirmation email again”:',
    },
    placeId: 'account',
  },
  whymail: {
    words: 'email mail why need register ايميل الايميل ليه محتاج',
    name: { ar: 'ليه محتاجين إيميلك', en: 'why we need your email' },
    answer: {
      ar: 'الإيميل عشان تدخل حسابك من أي موبايل، وتغيّر كلمة السر لو نسيتها. ولو مالكش حساب، مش محتاجين إيميلك. حسابك هنا:',
      en: "Your email lets you sign in on any phone and set a new password if you forget yours. If you don't have an account, we don't need your email. Your account is here:",
    },
    rather: [{ says: HAS_NO_MAIL, answer: WITHOUT_MAIL }],
    placeId: 'account',
  },
  whichphones: {
    says: /iphone|ipad|ios|laptop|computer|tablet|android|samsung|(?<!\p{L})pc|mac(?!ro)|ايفون|ايباد|لابتوب|كمبيوتر|حاسوب|تابلت|اندرويد|سامسونج/u,
    words: 'iphone laptop computer tablet android ايفون لابتوب كمبيوتر تابلت اندرويد',
    name: { ar: 'الأجهزة اللي فيلمو بيشتغل عليها', en: 'which devices Velmo works on' },
    answer: {
      ar: 'فيلمو معمول لموبايلات أندرويد. قبل ما تغيّر موبايلك، سجّل دخول من القديم عشان بياناتك تتحفظ. وبعدها سجّل دخول من الجديد، وبياناتك هترجع.',
      en: 'Velmo is made for Android phones. Before you change phones, sign in on this one, so that your data is saved. Then sign in on the new one, and your data comes back.',
    },
  },
  usage: {
    words: 'battery data megabytes storage space gigabytes بطارية باقة شحن مساحة ميجا جيجا',
    name: { ar: 'البطارية والباقة والمساحة', en: 'battery, data and storage' },
    answer: {
      ar: 'أغلب حاجات فيلمو شغّالة على موبايلك من غير نت. الفيديوهات أكتر حاجة بتاخد باقة ومساحة، وتقدر تخلّيها تستنى الواي فاي أو تمسحها من هنا:',
      en: "Most of Velmo runs on your phone without a connection. It's mainly the videos that use data and take up storage. You can make them wait for Wi-Fi, or delete them, here:",
    },
    placeId: 'media',
  },
  changegoal: {
    words: 'change goal aim هدف هدفي اغير غيرت',
    name: { ar: 'تغيّر هدفك', en: 'changing your goal' },
    answer: {
      ar: 'قولّي هدفك الجديد، زي «عايز أبني عضل» أو «عايز أخس»، وأظبط خطتك عليه. أو غيّره بنفسك في برنامجك:',
      en: "Tell me your new goal, such as “I want to build muscle” or “I want to lose weight”, and I'll adjust your plan. Or change it yourself in your program:",
    },
    placeId: 'program',
  },
  offline: {
    name: { ar: 'فيلمو من غير نت', en: 'Velmo without internet' },
    words: 'offline internet wifi نت انترنت',
    answer: SMALL_ANSWERS.offline,
  },
};
