import { SEATED } from './first-week-questions';
import type { CommonQuestion } from './newcomers-questions';

/**
 * Parts of screens that have no page of their own. One label of the examples stands for all of them: which one is meant
 * is told by its `words`.
 */
export const APP_PARTS: Readonly<Record<string, CommonQuestion>> = {
  resttimer: {
    name: { ar: 'مؤقت الراحة', en: 'the rest timer' },
    words: 'rest timer countdown between sets timer عداد مؤقت تايمر راحة بين المجموعات',
    answer: {
      ar: 'مؤقت الراحة بيبدأ لوحده بعد كل مجموعة تسجّلها. وانت في الراحة تقدر تطوّلها أو تقصّرها أو تتخطاها، ولو شغّلت «مدرب بيكلّمك وانت بتتمرن» هيقولك إن الراحة خلصت.',
      en: "The rest timer starts by itself after each set you log. During the rest you can make it longer or shorter, or skip it. With “Spoken help in workouts” on, you'll hear when the rest is over.",
    },
  },
  whybutton: {
    name: { ar: 'زرار «ليه ده؟»', en: 'the “Why this?” button' },
    words: 'button why this exercise workout does زرار زر ليه لماذا ده هذا بيعمل وظيفة',
    says: /(?:button|زر|zorar).*(?:why|ليه|لماذا|ليش|leh)|(?:why|ليه|لماذا|ليش|leh).*(?:button|زر|zorar)/u,
    answer: {
      ar: 'الزرار ده بيوريك اخترتلك التمرين ده ليه، ومش بيغيّر حاجة في خطتك.',
      en: 'The button shows why I chose this workout or exercise, and changes nothing in your plan.',
    },
  },
  streak: {
    name: { ar: 'أسابيع التزامك ورا بعض', en: 'your training weeks in a row' },
    words: 'streak fire flame number weeks row ستريك النار شعلة الرقم جنب متتالية ورا بعض',
    says: /streak|fire|flame|🔥|week|in a row|ستريك|(?<!\p{L})(?:ال)?نار(?!\p{L})|شعل|اسبوع|اسابيع|ورا بعض|متتالي|رقم/u,
    answer: {
      ar: 'النار 🔥 بتعدّ كام أسبوع ورا بعض خلّصت فيهم كل تمارينك، وأيام الراحة مش بتقطعها. وأول أسبوع بيتحسب من يوم ما بدأت. هتلاقيها هنا مع أوسمتك:',
      en: "The 🔥 counts the weeks in a row in which you did all your workouts; rest days never break it. Your first week counts from the day you began. You'll find it here, with your badges:",
    },
    placeId: 'goals',
  },
  level: {
    name: { ar: 'الكاس ومستواك', en: 'the trophy and your level' },
    words: 'trophy cup level كاس مستوى المستوى',
    says: /trophy|(?<!\p{L})cup|level|كاس|مستوي|(?<!\p{L})kas/u,
    answer: {
      ar: 'الكاس 🏆 ده مستواك، وبيعلى مع الجواهر: ١٠ لكل تمرين تخلّصه، و٢٥ لكل وسام. تفاصيله هنا:',
      en: 'The 🏆 shows your level. It rises with your gems: 10 for each workout you finish, 25 for each badge. Find out more here:',
    },
    placeId: 'goals',
  },
  recordtrophy: {
    name: { ar: 'الكاس اللي جنب التمرين', en: 'the trophy beside an exercise' },
    words:
      'trophy cup record exercise beside next bench squat lift كاس كأس رقم شخصي جنب تمرين بنش سكوات حركة',
    says: /(?=.*(?:trophy|(?<!\p{L})cup|كاس|(?<!\p{L})kas)).*(?:exercise|lift|bench|squat|deadlift|press|row|set(?!t)|تمرين|حرك|بنش|سكوات|ديد|مجموع|tamreen|tamrin)/u,
    answer: {
      ar: 'الكاس اللي جنب تمرين معناه رقم شخصي جديد فيه: وزن أو عدّات أحسن من كل اللي فات. أرقامك كلها هنا:',
      en: 'A trophy beside an exercise means a personal record: more weight or reps than ever before. All your records are here:',
    },
    placeId: 'ranks',
  },
  mycardio: {
    name: { ar: 'تلاقي الكارديو فين', en: 'where your cardio is' },
    words: 'where find cardio days week program الكارديو كارديو بتاعي فين وين ايام راح برنامج',
    says: /^(?=.*(?:cardio|كارديو))(?!.*(?:log|add|record|سجل|ضيف|zawed|saggel)).*(?:where|find|فين|وين|اين|راح|لاقي|fein|feen|wein)/u,
    answer: {
      ar: 'في أيام الكارديو اللي في برنامجك، هتلاقيه على «الرئيسية» وفي صفحة التمرين. عدد أيامه ومدته هنا:',
      en: "On your program's cardio days, you'll find the cardio on Home and on the Workout tab. Set its days and length here:",
    },
    placeId: 'program',
  },
  allseated: {
    isToldOnTheWay: true,
    name: { ar: 'كل تمارينك وانت قاعد', en: 'doing all your workouts sitting down' },
    words: 'chair seated sitting all exercises كرسي قاعد قاعدة جالس تمارين كلها',
    says: /(?<!\p{L})(?:chair|seated|sitting|(?:ال)?كرسي|قاعده?|جالسه?)(?!\p{L})/u,
    answer: SEATED,
    placeId: 'care',
  },
  whoshows: {
    isToldOnTheWay: true,
    name: { ar: 'مين اللي في الفيديو', en: 'who is shown in the videos' },
    words:
      'video pictures photos demo women men girls female show صور الصور فيديو فيديوهات بنات ستات نساء رجالة راجل',
    says: /^(?=.*(?:video|clip|picture|photo|demo|فيديو|صور)).*(?<!\p{L})(?:wom[ae]n|m[ae]n|girls?|female|male|ladies|بنات|بنت|ستات|ست|سيدات|نساء|حريم|رجاله|رجال|راجل)(?!\p{L})/u,
    answer: {
      ar: 'لكل تمرين فيديو واحد، فمش هتقدر تختار مين اللي بيعمله. والخطوات مكتوبة تحته كمان. إعدادات الفيديوهات هنا:',
      en: "Each exercise has only one video, so you can't choose who's in it. The steps are written below it too. The settings for videos are here:",
    },
    placeId: 'media',
  },
  removeworkout: {
    isToldOnTheWay: true,
    name: { ar: 'تمسح تمرين من السجل', en: 'removing a logged workout' },
    words:
      'delete remove erase workout session yesterday mistake log history امسح احذف شيل تمرين امبارح امس غلط سجل',
    says: /^(?=.*(?:delet|remov|eras|مسح|حذف|شيل|emsa7|amsa7))(?!.*(?:food|meal|وجب|[اآ]كل|غدا|عشا|فطار|account|حساب)).*(?:workout|session|training|run|walk|تمرين|تدريب|حصه|tamreen)/u,
    answer: {
      ar: 'افتح التمرين من سجلك: من هناك تشيل مجموعة، أو الحركة كلها. السجل هنا:',
      en: 'Open the workout in your history: there you can remove a set, or a whole exercise. Your history is here:',
    },
    placeId: 'history',
  },
  username: {
    name: { ar: 'اسمك واسم المستخدم', en: 'your name and username' },
    words: 'username nickname name handle اسم اسمي مستخدم يوزر يوزرنيم لقب',
    answer: {
      ar: 'اسمك في «بياناتي». واسم المستخدم اللي صحابك بيلاقوك بيه في «صحابي»:',
      en: 'Your name is in “My details”. Your username, which friends use to find you, is in “Friends”:',
    },
    placeId: 'myDetails',
  },
  ownfood: {
    // An exercise can't be added that way.
    says: /food|meal|dish|recipe|cook|eat|product|snack|[اآ]كل|وجب|طبخ|طبق|منتج|akl/,
    name: { ar: 'تضيف أكلة مش لاقيها', en: 'adding a food of your own' },
    words:
      'custom own homemade food missing add recipe create اكلة خاصة بيتي البيت مش موجودة مو موجودة اضيف سويتها طبختها',
    answer: {
      ar: 'دوّر على الأكلة الأول، ولو مش موجودة دوس «ضيفها بنفسك» واكتب اسمها وقيمها الغذائية لكل ١٠٠ جم. هتلاقيها بعد كده في أكلاتك. من هنا:',
      en: "Search for it first. If it isn't there, tap “Add it yourself” and enter its name and nutrition values per 100 g; you'll find it among your foods later. Start here:",
    },
    placeId: 'foodSearch',
  },
  pastworkout: {
    // Food can be logged for another day.
    says: /^(?!.*(?:food|meal|breakfast|lunch|dinner|snack|(?<!\p{L})(?:ate|eat)(?!\p{L})|[اآ]كل|وجب|فطار|فطور|غدا|عشا|سناك)).*(?:log|forgot|enter|add|record|missed|put|سجل|نسي|ضيف|اكتب|دخل|sagg|nesee)/u,
    name: { ar: 'تسجّل تمرين نسيته', en: 'logging a workout you forgot' },
    words: 'past yesterday forgot log workout late missed entry امبارح نسيت اسجل تمرين قديم فات',
    answer: {
      ar: 'مفيش تسجيل بتاريخ قديم. ابدأ «تمرين فاضي» دلوقتي واكتب المجموعات اللي عملتها، والأوزان الجاية هتمشي عليها. من هنا:',
      en: "You can't enter a workout for an earlier day. Start an “Empty workout” now and log the sets you did; your next weights build on them. Start here:",
    },
    placeId: 'train',
  },
  undoskip: {
    says: /accident|mistake|undo|back|oops|غلط|خطا|رجع|عيد|تراجع|طار|8alat|ghalat/,
    name: { ar: 'ترجّع حاجة اتشالت بالغلط من التمرين', en: 'undoing a mistake in the workout' },
    words:
      'skip skipped undo accident mistake wrong set exercise removed back بالغلط تخطيت اتمسحت شلت ارجع تراجع دوست',
    answer: {
      ar: 'دوس «تراجع» اللي بيظهر أول ما تشيل حاجة. اختفى؟ ضيف التمرين أو المجموعة تاني من صفحة التمرين، ومفيش حاجة في خطتك بتتغيّر.',
      en: 'Tap “Undo”, which shows for a moment after you remove something. Gone already? Add the exercise or the set again on the workout page; nothing in your plan changes.',
    },
  },
  shareworkout: {
    name: { ar: 'تشارك تمرينك', en: 'sharing a workout' },
    words: 'share workout result picture story instagram whatsapp اشارك ابعت شير نتيجة صورة ستوري انستا واتس',
    answer: {
      ar: 'لما تخلّص التمرين، دوس «شارك الملخص» وابعته صورة أو كلام. وتمارينك القديمة بتفتحها من هنا:',
      en: "When you finish a workout, tap “Share recap” and send it as a picture or as text. You'll find earlier workouts here:",
    },
    placeId: 'history',
  },
  oneeach: {
    name: { ar: 'حد تاني على نفس الحساب', en: 'two people with one account' },
    words:
      'two people share account wife husband son family together شخصين اتنين مراتي جوزي ابني اهلي نفس الحساب',
    answer: {
      ar: 'كل واحد محتاج حساب لوحده: الأوزان والسعرات محسوبة لشخص واحد. اعملوا حسابين وضيفوا بعض من «صحابي»:',
      en: 'Each person needs their own account, because weights and calories are calculated for one person. Create two accounts, then add each other under “Friends”:',
    },
    placeId: 'friends',
  },
  workoutnote: {
    name: { ar: 'ملاحظة على التمرين', en: 'a note on a workout' },
    words: 'note notes comment write seat setting ملاحظة ملاحظات اكتب تعليق نوتس',
    answer: {
      ar: 'في آخر صفحة التمرين هتلاقي «ملاحظة للتمرين ده». ولكل حركة ملاحظة لظبط الجهاز، زي ارتفاع الكرسي: من التلات نقط جنب اسمها.',
      en: 'At the end of the workout page there is “Add a workout note”. Each exercise has a setup note too, such as the height of the seat: tap the three dots beside its name.',
    },
  },
  sameasbefore: {
    name: { ar: 'تسجّل نفس أكل امبارح', en: "logging yesterday's meal again" },
    words: 'copy same yesterday repeat again meal انسخ كرر نفس امبارح وجبة اكل',
    says: /same|cop(?:y|ied)|again|repeat|نفس|زي|كرر|انسخ|نسخ|تاني|مره اخري|zay|nafs/,
    answer: {
      ar: 'في «الأكل» دوس على الوجبة واختار «زي امبارح»، وهتتسجّل بدوسة واحدة:',
      en: 'Under “Food”, open the meal and choose “Same as yesterday” to log it with one tap:',
    },
    placeId: 'food',
  },
  resume: {
    name: { ar: 'ترجع لتمرين بدأته، أو تقفله', en: 'going back to a workout you started, or ending it' },
    words:
      'resume running return left cancel discard started accident ارجع خرجت اكمل كمل الغي بداته شغال مفتوح',
    answer: {
      ar: 'التمرين اللي بدأته مستنيك: دوس «كمّل التمرين» في «الرئيسية». بدأته بالغلط؟ دوس «خلّص التمرين» في آخر صفحة التمرين، ولو مفيش مجموعات متسجّلة اختار «اقفل التمرين» ومش هيتحسب.',
      en: "The workout you started is waiting for you: tap “Resume workout” on “Home”. Started it by mistake? Tap “Finish workout” at the end of the workout page. If you logged no sets, choose “End workout”, and it won't count.",
    },
  },
  bodymap: {
    name: { ar: 'ألوان الجسم في الخريطة', en: 'the colours on the body map' },
    words:
      'map body colour color red amber green muscles spots خريطة الجسم عالجسم حمرا احمر اصفر اخضر لون الوان',
    answer: {
      ar: 'الخريطة بتوريك عضلاتك: الأحمر اتمرّن من وقت قريب ولسه بيرتاح، والأصفر غالباً جاهز. التفاصيل هنا:',
      en: "The map shows your muscles: you've trained the red ones lately, so they're still resting; the yellow ones are probably ready. Find out more here:",
    },
    placeId: 'recovery',
  },
  orangedot: {
    name: { ar: 'النقطة البرتقالي', en: 'the orange dot' },
    words: 'dot orange badge circle نقطة نقطه برتقالي برتقاني دايرة علامة',
    answer: {
      ar: 'النقطة البرتقالي معناها إن عندي اقتراح ليك. هتلاقيه هنا:',
      en: "The orange dot means that I have a suggestion for you. You'll find it here:",
    },
    placeId: 'suggestions',
  },
  otherday: {
    name: { ar: 'أكل يوم تاني', en: 'what you ate on another day' },
    words:
      'day yesterday ate eaten diary earlier food forgot log امبارح مبارح امس اكل اكلت يوم فات قديم نسيت اسجل',
    says: /food|meal|ate|eat|diary|calor|breakfast|lunch|dinner|snack|[اآ]كل|وجب|سعر|فطار|فطور|غدا|عشا|سحور|akl|ghada|3asha/,
    answer: {
      ar: 'في «الأكل» دوس على السهم اللي جنب اليوم، وهتشوف أكل أي يوم فات وتقدر تعدّله:',
      en: 'Under “Food”, tap the arrow beside the day to see or change what you ate on an earlier day:',
    },
    placeId: 'food',
  },
  twofocus: {
    name: { ar: 'التركيز على كذا عضلة', en: 'focusing on several muscles' },
    words: 'focus two several muscles same time اركز تركيز عضلتين كذا اكتر من عضلة مع بعض',
    answer: {
      ar: 'أيوه، ينفع أكتر من عضلة: قولّي أساميهم، مثلاً «ركّز على الصدر والضهر». عضلتين أو تلاتة بالكتير، عشان الباقي ياخد حقه.',
      en: 'Yes, you can focus on several muscles: just name them, for example “focus on chest and back”. Choose two or three at most, so that the others get their share.',
    },
  },
  threedots: {
    name: { ar: 'التلات نقط', en: 'the three dots' },
    words: 'three dots menu options more نقط نقاط تلات ثلاث ثلاثة قايمة',
    says: /(?:three|3) (?:little )?dots|(?:ال)?(?:3|تلات|ثلاث|ثلاثه|تلاته) نق|نق(?:ط|اط) (?:ال)?(?:3|تلات|ثلاث)/,
    answer: {
      ar: 'التلات نقط بتفتح باقي الاختيارات. وفي التمرين، من النقط اللي جنب اسم الحركة تقدر تبدّلها، وتشوف طريقتها، وتكتب ملاحظاتك. ومفيش حاجة بتتغيّر لمجرد إنك فتحتها.',
      en: "The three dots open more options. In a workout, the ones beside an exercise let you swap it, see how it's done and keep notes. Opening them changes nothing.",
    },
  },
  foodonly: {
    name: { ar: 'فيلمو للأكل بس', en: 'Velmo for food only' },
    words: 'only food just eating without training workouts بس فقط اكل الاكل طعام الطعام رياضة تمرين بلا',
    says: /(?:only|just).*(?:food|calor|eat|diet)|(?:food|calor|diet).*only|(?:(?:ال)?اكل|(?:ال)?طعام|سعرات|دايت).*(?:بس|فقط)|(?:بلا|من غير|بدون) (?:ال)?(?:رياض|تمرين|تمارين)/,
    answer: {
      ar: 'أيوه، ينفع تستخدم صفحة «الأكل» لوحدها: سجّل أكلك واعرف هدفك من السعرات. والتمرين مستنيك، ومش هيضيع عليك حاجة. صفحة الأكل هنا:',
      en: "Yes, you can use the Food page on its own: log what you eat and get your calorie target. You can start training later and won't lose anything. The Food page is here:",
    },
    placeId: 'food',
  },
  eachday: {
    name: { ar: 'تفتح فيلمو كل يوم ولا لأ', en: 'whether to open Velmo every day' },
    words: 'every day daily open app كل يوم يوميا افتح لازم',
    says: /open|use|افتح|استخدم|استعمل|ادخل|afta7|asta5dem/,
    answer: {
      ar: 'كفاية تفتح التطبيق في أيام تمرينك. ولو بتسجّل أكلك، كفاية كام يوم في الأسبوع.',
      en: 'You only need to open the app on the days you train. If you log your food, a few days a week is enough.',
    },
  },
  talking: {
    name: { ar: 'تكلّم كيفو إزاي', en: 'how to talk to Kivo' },
    words: 'talk speak write chat kivo you اكلمك اكلم كلام احكي اتكلم اتحدث كيفو',
    says: /(?:talk|speak|write|chat) (?:to|with) (?:you|kivo)|[اأ]?كلم(?:ك|و)|اتحدث|احكي/,
    answer: {
      ar: 'زي ما بتكلمني دلوقتي: اكتب بكلامك العادي وابعت. اسأل عن تمرينك وأكلك، أو قولّي أغيّر إيه. هتلاقيني في «اسأل كيفو» فوق.',
      en: "Just as you do now: write in your own words and send. Ask about training and food, or tell me what to change. You'll find me under “Ask Kivo” at the top.",
    },
  },
  deletemeal: {
    says: /^(?=.*(?:delet|remov|eras|cancel|twice|مسح|حذف|شيل|الغي|مرتين|amsa7))(?=.*(?:food|meal|ate|eat|dish|coffee|(?<!\p{L})tea|juice|shake|drink|قهو|شاي|عصير|breakfast|lunch|dinner|snack|[اآ]كل|وجب|فطار|فطور|غدا|عشا|سناك|سجلت|akl|wagba))/u,
    isToldOnTheWay: true,
    name: { ar: 'مسح وجبة سجّلتها', en: 'deleting a meal you logged' },
    words: 'delete remove erase cancel wrong logged meal امسح احذف الغي اشيل غلط سجلت وجبة',
    answer: {
      ar: 'في «الأكل» دوس على الوجبة نفسها، وبعدين «شيلها». ومن نفس المكان تقدر تعدّل كميتها:',
      en: 'Under “Food”, tap the meal itself, then “Remove”. You can change its amount there too:',
    },
    placeId: 'food',
  },
  password: {
    says: /password|(?:كلمه|الكلمه) (?:ال)?(?:سر|مرور)|باسورد|(?:sign|log|get) ?in|(?<!\p{L})[اتبي]*(?:دخل|دخول)/u,
    isToldOnTheWay: true,
    name: { ar: 'نسيت كلمة السر', en: 'a forgotten password' },
    words: 'password forgot reset sign log in cannot كلمة السر الباسورد نسيت الباس ادخل حسابي تسجيل دخول',
    answer: {
      ar: 'نسيت كلمة السر أو عايز غيرها؟ اكتب إيميلك ودوس «نسيت كلمة السر»، وهنبعتلك رابط لواحدة جديدة. والدخول من هنا:',
      en: "Forgot your password, or want to change it? Enter your email and tap “Forgot password”: we'll send you a link to set a new one. You sign in here:",
    },
    placeId: 'account',
  },
  skipwarmup: {
    says: /^(?=.*(?:warm|stretch|تسخين|احماء|اطاله|tas5een|taskheen)).*(?:skip|leave|need|requir|have to|must|optional|mandatory|تخط|سيب|لازم|اجباري|شيل|ضروري|3ad)/,
    name: { ar: 'تتخطى التسخين', en: 'skipping the warm-up' },
    words: 'skip warm-up warmup stretching optional اتخطى تخطي تسخين احماء اطالة اسيب لازم',
    answer: {
      ar: 'جنب «تسخين» في التمرين فيه «تخطّى». التسخين اختياري، لكن ٣ دقايق حركة بتجهّز جسمك.',
      en: "You'll find “Skip” beside “Warm-up” in the workout. Warming up is optional, but 3 minutes of moving gets your body ready.",
    },
  },
  forwomen: {
    says: /wom[ae]n|girl|lad(?:y|ies)|female|(?<!\p{L})men(?!\p{L})|(?<!\p{L})(?:لل|ال)?(?:ست(?:ات)?|بنات?|نساء|سيدات|حريم|رجاله?)(?!\p{L})|banat|settat/u,
    name: { ar: 'فيلمو ينفع للستات ولا لأ', en: 'whether Velmo suits women' },
    words: 'women woman girls ladies female suitable men ستات ست بنات بنت مناسب رجالة حريم سيدات نساء للنساء',
    answer: {
      ar: 'أيوه، للستات زي الرجالة: نفس التمارين بتقوّي الجسم، والأوزان بتتحسب من مجموعاتك. ولو فيه حمل أو رضاعة، اسألي دكتورتك الأول، وبعدين اكتبي ده في بياناتك وخطتك هتراعيه.',
      en: "Yes, for women as much as for men: the same exercises make you stronger, and your weights come from your own sets. If you're pregnant or breastfeeding, ask your doctor first, then say so in your details, and your plan will adapt.",
    },
    placeId: 'myDetails',
  },
  dropset: {
    name: { ar: 'الدروب سِت', en: 'a drop set' },
    words: 'drop dropset drops دروب دروبسيت',
    says: /drop ?-?sets?|دروب ?سي?تس?/,
    answer: {
      ar: 'في التمرين دوس على التلات نقط جنب اسم الحركة، وبعدها «مجموعة نزول (دروب سِت)». بتكمّل بوزن أخف على طول من غير راحة.',
      en: 'In the workout, tap the three dots beside the exercise, then “Drop set”. You go on with less weight, without a rest.',
    },
  },
  addset: {
    name: { ar: 'تزوّد مجموعة', en: 'adding a set' },
    words: 'add another extra more set sets اضيف ازود زيادة مجموعة مجموعه كمان',
    says: /(?:add|extra|another|more).*set|(?:ضيف|زود|زياده|كمان).*مجموع|مجموع.*(?:زياده|كمان)/,
    answer: {
      ar: 'في التمرين دوس «ضيف مجموعة» تحت آخر مجموعة، وهتلاقي صف جديد بنفس الأرقام.',
      en: 'In the workout, tap “Add set” below the last set: you get a new row with the same numbers.',
    },
  },
  logcardio: {
    name: { ar: 'تسجّل مشي أو كارديو', en: 'logging a walk or other cardio' },
    words:
      'log walk walking run running ran jog cardio bike cycling spinning rowing rower elliptical swim swam football hour minutes اسجل سجل سجلها مشي مشيت جري جريت ركض ركضت كارديو عجلة سباحة كورة',
    says: /walk|run|(?<!\p{L})ran(?!\p{L})|jog|cardio|bike|cycl|spin|rowing|rower|elliptical|stairs|سبين|تجديف|sw[ai]m|football|مشي|جري|ركض|كارديو|عجل|سباح|(?<!\p{L})كور[ها]|masht|mashy/u,
    answer: {
      ar: 'في «التمرين» ابدأ «تمرين فاضي». بعدها دوس «ضيف تمرين» واختار المشي أو أي كارديو، واكتب الدقايق. من هنا:',
      en: 'Under “Workout”, start an “Empty workout”. Then tap “Add exercise”, choose walking or other cardio, and enter the minutes. Start here:',
    },
    placeId: 'train',
  },
  weekoff: {
    name: { ar: 'أسبوع من غير تمرين', en: 'a week without training' },
    words:
      'break week off holiday pause plan vacation travel اسبوع اجازة سفر سافرت هسافر مسافر اقف ابطل اريح',
    says: /week|holiday|vacation|days? off|travel|break|اسبوع|اجازه|سفر|سافر|safer/,
    answer: {
      ar: 'مش محتاج تعمل حاجة: خطتك بتستناك وبتكمّل من مكانك، وبعد غياب طويل بتبدأ أخف شوية. سجلك زي ما هو.',
      en: "You don't need to do anything: your plan waits and carries on where you left off, a little lighter after a long break. Your log stays as it is.",
    },
  },
};
