/*
 * Holds a fixed table of ready answers in Arabic and English, keyed by topic, for what people ask
 * in their first months of training. Each entry pairs a name with a default answer; some add a
 * place, a figure, a note for unwell or sore people, or other answers chosen by a pattern. Answers
 * that end in "here:" need their placeId, or the sentence points at nothing. Words in braces, such
 * as {richFoods}, are not filled in here, so both languages must spell them alike. The table is
 * built once at load, joinTexts calls included, so constants it uses must be declared above it.
 */
import type { LocalizedText } from '@velmo/contracts';
import { joinTexts } from '../../reading';
import {
  AFTER_TREATMENT,
  FOR_CHILD,
  ON_LATE_PERIOD,
  ON_PREGNANCY,
  ON_SLIMMING_MEDICINE,
  ON_SLOW_HORMONES,
} from '../health-answers';
import { EASY_CARDIO } from './first-week-questions';
import type { CommonQuestion } from './newcomers-questions';

/**
 * Kept as a constant because the alcohol entry uses it twice: alone as the default answer, and as
 * the first half of the longer answer for messages that match DRINKS_A_LOT. It must therefore read
 * as complete by itself and also lead naturally into BEFORE_STOPPING; an edit here changes both
 * answers. The two languages carry the same advice, so a changed figure has to be changed in both:
 * the 200 kcal for a large beer is written ٢٠٠ in the Arabic, which a search for 200 will miss.
 */
const ON_ALCOHOL: LocalizedText = {
  ar: 'كل ما قل كان أحسن: الكحول سعراته كتير، وبيبوّظ النوم، وبيبطّئ نمو العضل. كوباية بيرة كبيرة حوالي ٢٠٠ سعرة. لو شربت امبارح ومصدّع، اشرب مية وارتاح النهارده. وما تشربش كحول قبل التمرين، ولا مع دوا، ولا في الحمل.',
  en: 'The less, the better: alcohol has a lot of calories, spoils your sleep and slows muscle growth. A large glass of beer has about 200 kcal. If you drank yesterday and your head hurts, drink water and rest today. No alcohol before training, with medicine or in pregnancy.',
};
/**
 * Follows ON_ALCOHOL in the joined answer and is not meant to stand alone: the Arabic opens with
 * "and", so it needs a sentence before it. It is there because "the less, the better" could push a
 * heavy daily drinker to quit overnight, and sudden withdrawal can be dangerous for the body. Keep
 * the order "see a doctor, then stop" in both languages. It is left out of the default answer, so
 * somebody who asks only about one beer gets the short text, while a message such as "i drink
 * every night" gets both parts.
 */
const BEFORE_STOPPING: LocalizedText = {
  ar: 'ولو صعب عليك تقلّل، دكتور يساعدك. ولو بتشرب كتير كل يوم، روحله قبل ما تبطّل: التبطيل مرة واحدة ممكن يبقى خطر.',
  en: 'If cutting down is hard, a doctor can help. If you drink a lot every day, see one before you stop: stopping all at once can be dangerous.',
};
/**
 * Picks the longer alcohol answer when a message speaks of daily or heavy drinking, or of cutting
 * down or stopping. The \p{L} lookarounds do the work of \b, which knows only ASCII letters and
 * would fail around Arabic words: "a lot" matches, but "a lotion" does not, and neither does
 * "nonstop". There is no i flag, and the Arabic is spelled one way only (ليله with a final ه,
 * يوميا without a vowel sign), so the text has to arrive in lower case and with those spellings.
 * Without a g flag the pattern keeps no position between tests, so sharing it is harmless.
 */
const DRINKS_A_LOT =
  /(?<!\p{L})(?:every (?:day|night|evening)|daily|each (?:day|night)|a lot|too much|quit|stop\p{L}*|cut(?:ting)? (?:down|back)|give up|كل (?:يوم|ليله)|يوميا|كتير|كثير|[اب]?(?:بطل|وقف|قلل|قلع)|مدمن\p{L}*)(?!\p{L})/u;

/** What somebody asks in their first months: about the gym, their body, what is sold to them, and the days when training is different. */
export const FIRST_MONTHS_QUESTIONS: Readonly<Record<string, CommonQuestion>> = {
  firstday: {
    name: { ar: 'أول يوم في الجيم', en: 'your first day at the gym' },
    answer: {
      ar: 'دوس «ابدأ التمرين»: هتلاقي تمارينك بالترتيب، ومعاها صورها. خد أوزان خفيفة واتحرك بالراحة، ونص ساعة كفاية. ولو محتار في جهاز، اسأل كابتن الجيم: دي شغلته. ابدأ من هنا:',
      en: "Tap “Start workout”: your exercises are there in order, with pictures. Use light weights and move slowly; half an hour is plenty. If you don't understand a machine, ask the staff; that's what they're there for. Start here:",
    },
    placeId: 'train',
  },
  machinehow: {
    name: { ar: 'استخدام الأجهزة', en: 'how to use the machines' },
    answer: {
      ar: 'على جنب أغلب الأجهزة صورة للحركة وللعضلة. اظبط الكرسي لحد ما المفصل اللي بتحركه يبقى على خط واحد مع النقطة اللي الجهاز بيلف حواليها، وابدأ بأخف وزن. ولما تتمرن، دوس على صورة التمرين تشوف خطواته. ومفيش إحراج تسأل كابتن الجيم: الكل بيسأله.',
      en: "Most machines have a picture of the movement on the side. Set the seat so that the joint you move is level with the point where the machine turns, and start with the lightest weight. In the workout, tap the exercise's picture to see the steps. And just ask the staff; everybody does.",
    },
  },
  gymbag: {
    name: { ar: 'شنطة الجيم', en: 'what to take to the gym' },
    answer: {
      ar: 'إزازة مية، وفوطة صغيرة، وجزمة نعلها مش طري، وقفل للدولاب. وموبايلك عشان تمرينك عليه. مش محتاج أكتر من كده.',
      en: 'A bottle of water, a small towel, shoes with firm soles and a padlock for the locker. And your phone, since your workout is on it. You need nothing else.',
    },
  },
  manners: {
    name: { ar: 'الذوق في الجيم', en: 'good manners at the gym' },
    answer: {
      ar: 'امسح الجهاز بعدك، ورجّع الأوزان مكانها، وسيب الجهاز لغيرك لو راحتك طويلة. و«فاضلك كام مجموعة؟» و«ممكن تسندني؟» أسئلة عادية، والناس بتحب تساعد. ولو حد مضايقك، قول لكابتن الجيم.',
      en: "Let others use the machine while you take a long rest. When you've finished, wipe it and put the weights back. “How many sets have you got left?” and “Could you help me with this set?” are everyday questions, and most people like to help. If somebody bothers you, tell the staff.",
    },
  },
  needtrainer: {
    name: { ar: 'مدرب خاص ولا لأ', en: 'whether you need a trainer' },
    answer: {
      ar: 'مش شرط مدرب: خطتك وأوزانك وخطوات كل تمرين هنا. بس كام تمرين في الأول مع مدرب كويس هيفيدوك، لو عايز حد يشوف حركتك. ولو عندك مدرب، يقدر يتابعك من هنا:',
      en: 'You can do without a trainer: your plan, your weights and the steps of each exercise are here. A few sessions at the start are worth it if you want somebody to watch how you move. If you have a trainer, they can follow your training here:',
    },
    placeId: 'humanCoach',
  },
  cramps: {
    name: { ar: 'الشد العضلي', en: 'muscle cramps' },
    answer: {
      ar: 'لما العضلة تشد، افردها بالراحة لحد ما تفك: في السمانة، شد صوابع رجلك ناحيتك. الشد العضلي سببه غالباً عضلة تعبانة، فزوّد التمرين شوية شوية واشرب كفاية. لو بيتكرر كل ليلة، اسأل دكتور. ولو جنبك وجعك في الجري، امشي وطلّع النفس على مهلك. ولو رجل واحدة ورمت أو سخنت، روح الطوارئ النهارده.',
      en: 'When a muscle cramps, stretch it gently until it lets go: for a calf, pull your toes towards you. Cramps mostly come from tired muscles, so build up your training slowly and drink enough. If you get them every night, ask a doctor. If your side hurts while you run, walk and breathe out slowly. If one leg is swollen or warm, go to an emergency department today.',
    },
  },
  overtraining: {
    name: { ar: 'علامات التمرين الزيادة', en: 'signs of too much training' },
    answer: {
      ar: 'علامات التمرين الزيادة: أوزانك بتقل أسبوعين ورا بعض، ونومك وشهيتك وحشين، والتعب مش بيروح. ساعتها قولّي «عايز أسبوع تخفيف»، ونام كويس وكُل كفاية. لو ما اتحسنتش في أسبوعين، اسأل دكتور.',
      en: "Signs that you're training too much: for two weeks you lift less and less, you sleep badly and have little appetite, and you're always tired. If that's you, tell me “I want a lighter week”, and sleep and eat well. If you don't feel better after two weeks, ask a doctor.",
    },
  },
  weeksets: {
    name: { ar: 'عدد المجموعات لكل عضلة', en: 'how many sets a muscle needs' },
    answer: {
      ar: 'عشان العضلة تكبر كويس، محتاجة من ١٠ لـ٢٠ مجموعة في الأسبوع، وللمبتدئ من ٦ لـ١٠ كفاية. خطتك بتقسّمهم على أيامك وتمارينك، فالتمرين الواحد غالباً مجموعتين تلاتة. عايز أكتر؟ دوس «ضيف مجموعة» تحت آخر مجموعة في التمرين.',
      en: 'To grow well, a muscle needs 10 to 20 sets a week; when you start out, 6 to 10 are enough. Your plan spreads them over your days and exercises, so a single exercise often has only two or three. Want more? Tap “Add set” under the exercise.',
    },
  },
  tofailure: {
    name: { ar: 'تتعب قد إيه في التمرين', en: 'how hard to train' },
    answer: {
      ar: 'مش لازم توصل لآخرك. وقّف وانت لسه تقدر تعمل من عدّة لتلاتة: العضل بيكبر بنفس القدر تقريباً، وبترتاح أسرع. خلّص تمرينك تعبان شوية، مش مهدود.',
      en: "You don't have to go to your limit. Stop while you could still do 1 to 3 more reps: muscles grow almost as well, and you recover faster. Finish your workout a little tired, not worn out.",
    },
  },
  stamina: {
    name: { ar: 'تقوية النَّفَس واللياقة', en: 'how to build stamina' },
    answer: {
      ar: 'مرتين تلاتة في الأسبوع: اجري دقيقة وامشي دقيقتين، لمدة ٢٠ دقيقة. وكل أسبوع زوّد الجري شوية، وخلّي سرعتك هادية تقدر تتكلم معاها. هتحس بالفرق بعد شهر، وممكن تجري ٥ كيلومتر بعد شهرين تلاتة.',
      en: "Two or three times a week, run for a minute, walk for two, and go on like that for 20 minutes. Run a little longer each week, slowly enough to talk. You'll feel the difference after a month, and after two or three you may be able to run 5 km.",
    },
    whenSore: EASY_CARDIO,
    ifUnwell: {
      ar: 'لو نفسك بيضيق من مجهود بسيط كان سهل عليك، روح لدكتور الأسبوع ده.',
      en: 'If small efforts that used to be easy now leave you breathless, see a doctor this week.',
    },
  },
  heartrate: {
    name: { ar: 'نبضك في التمرين', en: 'your heart rate during training' },
    answer: {
      ar: 'أقصى نبض ليك حوالي ٢٢٠ ناقص سنك. الكارديو الهادي من ٦٠ لـ٧٠٪ منه: سرعة تقدر تتكلم فيها. لو مش لابس ساعة، أو بتاخد دوا للقلب أو الضغط، كفاية إنك قادر تتكلم. ونبض الراحة العادي من ٦٠ لـ١٠٠ في الدقيقة. لو أعلى من كده على طول، أو مش منتظم، اسأل دكتور.',
      en: 'Your highest heart rate is roughly 220 minus your age. For easy cardio, stay at 60 to 70% of that. Without a watch, or if you take heart or blood pressure medicine, go at a pace where you can still talk. At rest, 60 to 100 beats a minute is normal. If your resting heart rate is always higher, or uneven, ask a doctor.',
    },
    ifUnwell: {
      ar: 'ولو معاه وجع في صدرك أو إغماء، كلّم الإسعاف.',
      en: 'If your chest hurts too, or you faint, call an ambulance.',
    },
  },
  race: {
    name: { ar: 'التجهيز لسباق جري', en: 'training for a race' },
    answer: {
      ar: 'اجري ٣ مرات في الأسبوع: مرتين على الهادي ومرة طويلة. زوّد الطويلة كيلو أو اتنين كل أسبوع، لحد ٨ كيلو لسباق ١٠، ولحد ١٦ أو ١٨ لنصف الماراثون، وقلّل في آخر أسبوع. عشان تعرف وقتك في نصف الماراثون تقريباً، اضرب وقتك في الـ١٠ كيلو في ٢٫٢. وليلة السباق كُل أكل متعوّد عليه، معاه رز أو مكرونة، وبلاش حاجة حرّاقة أو جديدة.',
      en: "Run three times a week: two easy runs and a long one. Make the long run 1 to 2 km longer each week, up to 8 km for a 10 km race and 16 to 18 km for a half marathon, and run less in the last week. A half marathon takes about 2.2 times as long as your 10 km. The night before, eat what you're used to, with rice or pasta, and nothing spicy or new.",
    },
  },
  firstpullup: {
    name: { ar: 'أول عقلة وأول ضغطة', en: 'your first pull-up and push-up' },
    rather: [
      {
        says: /muscle.?ups?|(?:ال)?ماسل ?اب/u,
        answer: {
          ar: 'الماسل أب محتاج حوالي ١٠ عقلة و١٠ متوازي بطريقة نضيفة. بعدها اتمرن على الشد بسرعة لحد ما صدرك يوصل للعقلة، وعلى القلبة فوقها بأستيك. مرتين تلاتة في الأسبوع، في أول التمرين.',
          en: "For a muscle-up you need about 10 clean pull-ups and 10 dips. Then practise pulling fast until the bar is at your chest, and use a band to practise turning over the bar. Do it two or three times a week, while you're fresh.",
        },
      },
      {
        says: /(?<!\p{N})(?:[2-9]|[1-4]\p{N})(?!\p{N})/u,
        answer: {
          ar: 'عشان تعمل عدّات أكتر ورا بعض: ٣ مرات في الأسبوع، ٥ مجموعات بنص أكبر رقم ليك، وزوّد عدّة كل أسبوع. وبعد ٤ لـ٦ أسابيع جرّب رقمك تاني.',
          en: 'To do more in a row: three times a week, do 5 sets of about half your best number, and add one rep a week. Test yourself again after 4 to 6 weeks.',
        },
      },
    ],
    answer: {
      ar: 'للعقلة: اتعلق ٢٠ ثانية، وانزل من فوق ببطء، أو استخدم أستيك. للضغط: إيدك على ترابيزة، بعدين بنش، بعدين الأرض. مرتين تلاتة في الأسبوع، وانت لسه فايق. الضغط بياخد أسابيع، والعقلة غالباً كام شهر.',
      en: "For a pull-up: hang for 20 seconds, lower yourself slowly from the top, or use a band. For a push-up: put your hands on a table, later on a bench, then on the floor. Do it two or three times a week, while you're fresh. A push-up takes weeks, a pull-up often a few months.",
    },
  },
  posture: {
    name: { ar: 'الضهر المحني', en: 'a rounded back' },
    answer: {
      ar: 'اسحب أكتر ما بتزق: تجديف وأستيك لأعلى الضهر، وإطالة للصدر. وقوم من على المكتب كل ساعة، وخلّي الشاشة في مستوى عينك. الفرق بيبان بعد شهرين تقريباً. لو ضهرك نفسه معوج، أو إيدك بتنمّل، روح لدكتور. وهنا جلسات هادية للضهر والرقبة:',
      en: "Pull more than you push: rows and band exercises for your upper back, and stretches for your chest. Get up from your desk every hour, and keep the screen at eye level. You'll see a difference after two months or so. If your spine itself is crooked or a hand goes numb, see a doctor. Here are gentle sessions for back and neck:",
    },
    placeId: 'care',
  },
  olderparent: {
    name: { ar: 'تمارين لكبار السن', en: 'exercise for older people' },
    answer: {
      ar: 'أحسن حاجة لكبار السن: القيام من الكرسي والقعود عليه، والمشي، والوقوف على رجل واحدة جنب حيطة، وأوزان خفيفة مرتين في الأسبوع. لو فيه مرض في القلب أو سكر أو هشاشة، يسألوا الدكتور قبل ما يبدأوا.',
      en: 'Best for older people: getting up from a chair and sitting down again, walks, standing on one leg beside a wall, and light weights twice a week. With heart disease, diabetes or weak bones, they should ask their doctor first.',
    },
    ifUnwell: {
      ar: 'ولو بيقعوا أو بيدوخوا، دكتور يشوفهم الأسبوع ده. ولو راسهم اتخبطت أو أغمى عليهم، كلّم الإسعاف.',
      en: 'If they fall or get dizzy, a doctor should see them this week. If they hit their head or faint, call an ambulance.',
    },
  },
  proteinneed: {
    name: { ar: 'كمية البروتين اللي محتاجها', en: 'how much protein you need' },
    answer: {
      ar: 'الحساب: من ١٫٦ لـ٢ جم بروتين في اليوم لكل كيلو من وزنك، موزّعين على وجباتك، ويوم الراحة زيه. لو وزنك زايد كتير، احسب على الوزن اللي عايز توصله. الميعاد مش بيفرق، ولو أكلت أقل في يوم مش هيضر. البروتين الأكتر من كده مش بيبني عضل زيادة، ومش بيضر كلى سليمة. لو عندك مرض في الكلى، دكتورك يحدد الكمية.',
      en: "As a rule: 1.6 to 2 g of protein a day for each kilo you weigh (0.7 to 0.9 g for each pound), spread over your meals, and the same on rest days. If you have a lot of weight to lose, count with the weight you want to reach. It doesn't matter when you eat it, and a day with less does no harm. More protein than that builds no extra muscle, but doesn't harm healthy kidneys. If you have kidney disease, your doctor decides how much.",
    },
    figure: 'foodToday',
  },
  gainhow: {
    name: { ar: 'تزوّد وزنك إزاي', en: 'how to gain weight' },
    answer: joinTexts([
      {
        ar: 'زوّد أكلك ٣٠٠–٥٠٠ سعرة في اليوم، وضيف سناك.',
        en: 'Eat 300 to 500 kcal a day more than now, with one more snack.',
      },
      { ar: 'هتلاقي سعرات كتير في {richFoods}.', en: 'There are plenty of calories in {richFoods}.' },
      {
        ar: 'والعب تمارين قوة ٣ مرات في الأسبوع، عشان جزء أكبر من الزيادة يبقى عضل. كيلو أو اتنين في الشهر كويس. بلاش حبوب التسمين: كتير منها فيه كورتيزون. لو وزنك بينزل لوحده، روح لدكتور.',
        en: "Do strength training three times a week, so that more of what you gain is muscle. One or two kilos (2 to 4 pounds) a month is good. Don't take weight-gain pills: many contain cortisone. If you're losing weight without trying, see a doctor.",
      },
    ]),
  },
  chestfat: {
    name: { ar: 'دهون الصدر عند الرجالة', en: 'chest fat in men' },
    answer: {
      ar: 'دهون الصدر بتنزل مع وزنك كله، والبنش والضغط بيقوّوا العضل اللي تحتها. لو راجل عنده حتة ناشفة تحت الحلمة، دي غالباً غدة مش دهون، والتمرين مش بيشيلها: دكتور يقوله الحل. لو في ناحية واحدة بس، أو بتكبر، أو الحلمة بتنزّل حاجة، روح لدكتور الأسبوع ده. وأي ست تلاقي كتلة جديدة في صدرها، تروح لدكتور الأسبوع ده.',
      en: "Fat on the chest goes as you lose weight overall, and bench presses and push-ups make the muscle under it stronger. In men, something firm under the nipple is usually gland, not fat: training won't remove it, but a doctor can help. If it's on one side only, if it's growing or if the nipple leaks, see a doctor this week. Women should have any new lump in the breast checked this week.",
    },
  },
  hairloss: {
    name: { ar: 'الكرياتين والشعر', en: 'creatine and your hair' },
    answer: {
      ar: 'مفيش دليل قوي إن الكرياتين أو البروتين بيوقّعوا الشعر. خفة الشعر غالباً وراثة. لو شعرك بيقع بسرعة أو بيسيب فراغات، دكتور جلدية يعرف السبب.',
      en: "There's no good evidence that creatine or protein powder makes hair fall out. Thinning hair usually runs in the family. If your hair falls out fast or in patches, a skin doctor can find out why.",
    },
    rather: [
      {
        says: /(?<!\p{L})(?:diet\p{L}*|eat\p{L}*|los(?:e|ing|t) weight|(?:ال)?(?:دايت|رجيم)|خس\p{L}{0,2}|نحفت)(?!\p{L})/u,
        answer: {
          ar: 'ممكن: لو الأكل قليل أوي أو الوزن نزل بسرعة، الشعر بيقع بعدها بكام شهر، وغالباً بيرجع. كُل سعرات يومك كلها، وبروتين في كل وجبة. لو مكمّل، دكتور يعمل تحليل حديد وغدة.',
          en: 'It can be: after very little food or fast weight loss, hair may fall out some months later, and usually grows back. Eat all your calories for the day, with protein in each meal. If it goes on, a doctor can test your iron and thyroid.',
        },
      },
    ],
  },
  preworkout: {
    name: { ar: 'البري وركاوت ومشروبات الطاقة', en: 'pre-workout and energy drinks' },
    answer: {
      ar: 'مفعول البري وركاوت ومشروبات الطاقة أغلبه من الكافيين، والقهوة بتعمل نفس الشغل. آخرك في اليوم ٤٠٠ مجم كافيين، يعني حوالي ٤ كوبايات قهوة، وبلاش بعد العصر. لو سنك أقل من ١٨، أو عندك ضغط أو مرض قلب، أو فيه حمل أو رضاعة، أو قلبك بيدق بسرعة من الكافيين: بلاش بري وركاوت ومشروبات طاقة، واسأل دكتورك عن القهوة.',
      en: "Pre-workout powders and energy drinks work mostly through caffeine, and coffee does the same job. Have no more than 400 mg of caffeine in the whole day, about 4 cups of coffee, and none late in the day. If you're under 18, pregnant or breastfeeding, if you have high blood pressure or heart disease, or if caffeine makes your heart race, leave out the powders and energy drinks, and ask your doctor about coffee.",
    },
  },
  whichsupps: {
    name: { ar: 'مكملات تستاهل ولا لأ', en: 'which supplements are worth it' },
    answer: {
      ar: 'مفيش مكمل لازم للتمرين. اللي بيفرق شوية هو الكرياتين، من ٣ لـ٥ جم في اليوم. ولو أكلك ناقص بروتين، {powderFoods} يسد مكانه. لو سنك أقل من ١٨، أو عندك مرض في الكلى، أو بتاخد دوا كل يوم، أو فيه حمل أو رضاعة، اسأل دكتور الأول. الـBCAA والجلوتامين وحوارق الدهون مش مستاهلين فلوسهم، والجينر أغلبه سكر.',
      en: "You don't need supplements to train. What helps a little is creatine, 3 to 5 g a day. If your food has too little protein, {powderFoods} makes up for it. If you're under 18, have kidney disease, take a daily medicine, or are pregnant or breastfeeding, ask a doctor first. BCAAs, glutamine and fat burners aren't worth the money, and mass gainers are mostly sugar.",
    },
  },
  vitamins: {
    name: { ar: 'الفيتامينات', en: 'vitamins' },
    answer: {
      ar: 'لو أكلك متنوّع، غالباً مش محتاج حبوب فيتامينات، والزيادة مش بتقوّي العضل. فيتامين د بيقل عند اللي مش بيشوفوا الشمس: تحليل دم يبيّن، والدكتور يحدد الجرعة. والحديد كمان ما تاخدوش من غير تحليل. لو أكلك كله نباتي، لازم تاخد مكمل فيتامين ب١٢. وقبل الحمل وفي فترته، اسألي دكتورتك عن حمض الفوليك. فيتامينات أكلك هنا:',
      en: "If your food is varied, you probably don't need vitamin pills, and extra vitamins don't make you stronger. Vitamin D is often low in people who see little sun: a blood test shows it, and a doctor tells you how much to take. Don't take iron without a test either. If you eat nothing from animals, you need to take vitamin B12. Before and during pregnancy, ask your doctor about folic acid. The vitamins in your food are here:",
    },
    placeId: 'micros',
  },
  alcohol: {
    name: { ar: 'الكحول والتمرين', en: 'alcohol and training' },
    answer: ON_ALCOHOL,
    rather: [{ says: DRINKS_A_LOT, answer: joinTexts([ON_ALCOHOL, BEFORE_STOPPING]) }],
  },
  ramadantrain: {
    name: { ar: 'التمرين في رمضان', en: 'training in Ramadan' },
    answer: {
      ar: 'أحسن وقت للتمرين في رمضان بعد الفطار بساعة أو اتنين، بأوزانك العادية ومجموعات أقل. قبل الفطار خلّيه خفيف وقصير. عضلك مش هيروح لو لعبت تمارين قوة مرتين تلاتة في الأسبوع، وكلت بروتين في الفطار والسحور. لو دوخت، وقّف وافطر. مواعيدك بتتظبط هنا:',
      en: 'In Ramadan, the best time to train is an hour or two after iftar, with your usual weights and fewer sets. Before iftar, keep it light and short. To keep your muscle, lift two or three times a week and have protein at iftar and suhoor. If you feel faint, stop training and break your fast. Set your times here:',
    },
    placeId: 'ramadan',
  },
  suhoor: {
    name: { ar: 'السحور والفطار في رمضان', en: 'suhoor and iftar' },
    answer: joinTexts([
      { ar: 'في السحور كُل {breakfastFoods}.', en: 'At suhoor, have {breakfastFoods}.' },
      {
        ar: 'وقلّل الملح والسكر عشان ما تعطشش. في الفطار: مية و{iftarFoods}، بعدين بروتين وخضار، والحلو حتة صغيرة. واشرب حوالي لترين على مهلك من الفطار للسحور.',
        en: 'Have little salt and sugar, so that you get less thirsty. At iftar: water and {iftarFoods} first, then protein and vegetables, and just a small sweet. Drink about 2 litres slowly from iftar to suhoor.',
      },
    ]),
  },
  sexandmuscle: {
    name: { ar: 'العلاقة الحميمة والتمرين', en: 'sex and training' },
    answer: {
      ar: 'لا العلاقة ولا العادة السرية بيأثروا على العضل أو القوة أو البروتين. اللي بيفرق: نومك وأكلك وتمرينك. لو حاسس بتعب بعدها، ارتاح ساعة وبعدين اتمرن.',
      en: 'Neither sex nor masturbation costs you muscle, strength or protein. What counts is how you sleep, eat and train. If you feel tired afterwards, rest for an hour before you train.',
    },
  },
  notgrowing: {
    name: { ar: 'ليه العضل مش بيكبر', en: "why muscles don't grow" },
    answer: {
      ar: 'العضل محتاج أربع حاجات: أوزان أو عدّات بتزيد، وتمرين لكل عضلة مرتين في الأسبوع، وبروتين وأكل كفاية، ونوم من ٧ لـ٩ ساعات. شوف أنهي واحدة ناقصة. لو أوزانك بتزيد، انت ماشي صح: الشكل بياخد شهور. أرقامك هنا:',
      en: "Muscles need four things: weights or reps that go up, each muscle trained twice a week, enough protein and food, and 7 to 9 hours of sleep. See which one is missing. If your weights go up, you're doing it right, but it takes months until your muscles look bigger. Your numbers are here:",
    },
    placeId: 'ranks',
  },
  keepoff: {
    name: { ar: 'تحافظ على وزنك بعد ما تخس', en: "not regaining the weight you've lost" },
    answer: {
      ar: 'لما توصل للوزن اللي عايزه، قولّي «عايز أثبّت وزني» وأظبط سعراتك. لو كنت بتنزّل وزنك، زوّد أكلك على مهلك: كل أسبوع خلّي سعرات اليوم أعلى بـ١٠٠ لـ٢٠٠، لحد ما الميزان يثبت. وكمّل تمارين القوة والمشي والبروتين، واوزن نفسك مرة في الأسبوع: الوزن بيرجع لما العادات القديمة ترجع.',
      en: "Once you're at the weight you want, tell me “I want to keep my weight”, and I'll set your calories for it. If you were losing weight, add food slowly: each week, eat 100 to 200 kcal a day more, until your weight stays the same. Keep lifting, walking and eating protein, and weigh yourself once a week: weight comes back when old habits do.",
    },
  },
  bodyfat: {
    name: { ar: 'نسبة الدهون', en: 'body fat' },
    answer: {
      ar: 'نسبة الدهون العادية للراجل من ١٠ لـ٢٥٪ تقريباً، وللست من ٢٠ لـ٣٥٪، وبتزيد مع السن. الموازين والأجهزة بتغلط كذا في المية، فقارن بنفس الجهاز بس. وسطك أصدق: الأحسن يبقى أقل من نص طولك. سجّله هنا:',
      en: 'Body fat is usually about 10 to 25% for men and 20 to 35% for women, and rises with age. Scales and machines can be wrong by several percent, so compare only numbers from the same one. Your waist says more: it should be less than half your height. Log it here:',
    },
    placeId: 'photos',
  },
  sugarsalt: {
    name: { ar: 'السكر والملح في اليوم', en: 'sugar and salt in a day' },
    answer: {
      ar: 'السكر المضاف: لحد ٥٠ جم في اليوم، حوالي ١٢ معلقة صغيرة، ونص الكمية دي أحسن. الملح: لحد معلقة صغيرة في اليوم، ٥ جم، ومنها الملح اللي في الأكل الجاهز. الملح مش بيزوّد دهون، بس بيحبس مية في الجسم يوم أو اتنين.',
      en: 'Added sugar: up to 50 g a day, about 12 teaspoons, and half of that is better. Salt: up to 5 g a day, one teaspoon, including what is in ready-made food. Salt adds no fat, but it holds water for a day or two.',
    },
    ifUnwell: {
      ar: 'لو فيه تورّم مش بيروح، أو رجلك بتورم، روح لدكتور. ولو معاه ضيق نفس، روح الطوارئ حالاً.',
      en: "If you still look swollen after that, or your legs swell, see a doctor. If you're short of breath too, go to an emergency department now.",
    },
  },
  headache: {
    name: { ar: 'الصداع مع التمرين', en: 'headaches from training' },
    answer: {
      ar: 'الصداع غالباً من قلة المية أو الأكل أو النوم، أو من كتم النفس وانت بترفع. لو بدأ وانت بتتمرن، وقّف وارتاح. المرة الجاية اشرب وخد لقمة قبل التمرين، وطلّع النفس مع الرفع. لو بيتكرر، اسأل دكتور قبل تمرينك الجاي. ولو جه فجأة وشديد أوي، أو معاه ترجيع أو تنميل أو زغللة، كلّم الإسعاف.',
      en: 'Headaches mostly come from too little water, food or sleep, or from holding your breath as you lift. If one starts while you train, stop and rest. Next time, drink and eat something before training, and breathe out as you lift. If they keep coming back, ask a doctor before your next workout. If one is sudden and very strong, or comes with vomiting, numbness or blurred vision, call an ambulance.',
    },
  },
  dietorsport: {
    name: { ar: 'الأكل ولا التمرين عشان تخس', en: 'whether food or exercise matters more for losing weight' },
    answer: {
      ar: 'تظبيط الأكل هو اللي بينزّل الوزن أكتر، فممكن تخس من غير تمرين. بس تمارين القوة بتساعد إن اللي ينزل يبقى دهون مش عضل، والحركة بتثبّت الوزن بعدها. والتمرين لوحده بينزّل شوية بس: ساعة جيم قد سندوتش. أحسن حاجة تجمع بينهم.',
      en: 'Food does most of it, so you can lose weight without exercise. But lifting helps you lose fat and not muscle, and moving keeps the weight off. Exercise alone does little: an hour in the gym burns about as many calories as one sandwich has. A bit of both works best.',
    },
  },
  whichcardio: {
    name: { ar: 'أنهي كارديو أحسن', en: 'which cardio is best' },
    answer: {
      ar: 'أحسن كارديو هو اللي بتحبه وهتكمّل فيه: مشي على طلعة، عجلة، سباحة، حبل أو جري. تمارين الفترات (شوية بسرعة وشوية بالراحة) بتوفّر وقت، بس مش أحسن، وآخرها مرتين في الأسبوع. الهدف ١٥٠ دقيقة في الأسبوع بمجهود متوسط، أو ٧٥ بمجهود عالي. لو ركبتك بتتعب، العجلة والسباحة أهدى عليها.',
      en: "The best cardio is the one you like and keep doing: walking uphill, the bike, swimming, jumping rope or running. Intervals (a short fast part, then an easy one, and again) take less time, but they aren't better; do them twice a week at most. Aim for 150 moderate minutes a week, or 75 hard ones. The bike and swimming are kinder to your knees.",
    },
    whenSore: EASY_CARDIO,
  },
  dailychallenge: {
    name: { ar: 'نفس التمرين كل يوم', en: 'the same exercise every day' },
    answer: {
      ar: '١٠٠ ضغط أو سكوات في اليوم بيعلّموك تلتزم، وهتقوى فيهم أول شهر. بس ابدأ بأقل وزوّد شوية شوية. بعد كده العضل محتاج وزن أتقل ويوم راحة في النص، وباقي الجسم محتاج شغل كمان. لو بتحبهم، كام مجموعة كل يومين تكفي، وخطتك عليها الباقي.',
      en: "A hundred push-ups or squats a day teach you to keep at it, and in the first month you'll get better at them. But start with fewer and add a few at a time. After that month, your muscles need more weight and a day off in between, and other muscles need training too. If you like them, a few sets every other day are enough; your plan adds what's missing.",
    },
  },
  taller: {
    name: { ar: 'الطول والتمرين', en: 'getting taller' },
    answer: {
      ar: 'مفيش تمرين ولا حبوب بتطوّل، ورفع الأوزان كمان مش بيقصّر. الطول بيقف غالباً قبل سن ٢٠. اللي بيفرق وقفتك: ضهر مفرود بيبيّنك أطول سنتي أو اتنين.',
      en: "No exercise and no pill makes you taller, and lifting doesn't make you shorter either. Most people stop growing before they turn 20. What helps is how you stand: with a straight back you look a centimetre or two taller.",
    },
  },
  flexible: {
    name: { ar: 'تزوّد مرونتك', en: 'how to get more flexible' },
    answer: {
      ar: 'اعمل إطالة ٣ أو ٤ أيام في الأسبوع، وجسمك دافي: مد العضلة لحد ما تحس بشد مش وجع، واثبت ٣٠ ثانية، مرتين لكل عضلة. هتلاقي فرق في شهر، وفتح الرجلين على الآخر ممكن ياخد سنة. وفي السكوات انزل طول ما كعبك لسه على الأرض. جلسات جاهزة هنا:',
      en: "Stretch on 3 or 4 days a week while you're warm: go until you feel a pull but no pain, and hold for 30 seconds, twice for each muscle. You'll notice a difference after a month; the splits can take a year. In squats, go only as low as you can with your heels on the floor. You'll find sessions here:",
    },
    placeId: 'care',
  },
  notime: {
    name: { ar: 'تتمرن إمتى وانت مشغول', en: 'training with little time' },
    answer: {
      ar: 'مرتين في الأسبوع، كل مرة من ٢٠ لـ٣٠ دقيقة، يكفوا عشان تقوى وتحافظ على عضلك، حتى لو المرتين في الويك إند. ومرة واحدة أحسن من مفيش. حط ميعاد ثابت زي أي شغل، واتمرن في البيت لو الطريق طويل. قولّي «عندي ٢٠ دقيقة» وأقصّر التمرين.',
      en: "Two workouts a week of 20 to 30 minutes are enough to get stronger and keep your muscles, even if both are at the weekend, and one is better than none. Give them a fixed time, like any other appointment, and train at home if the gym is far away. Tell me “I have 20 minutes”, and I'll shorten the workout.",
    },
  },
  fewbest: {
    name: { ar: 'أهم التمارين', en: 'the most important exercises' },
    answer: {
      ar: 'تلات تمارين بيشغّلوا أغلب جسمك: سكوات للرجلين، وضغط أو بنش للصدر والكتف، وتجديف أو سحب للضهر. من غير أجهزة: سكوات، وضغط على قد قوتك، وبلانك. خطتك مبنية عليهم، وباقي التمارين هنا:',
      en: 'Three exercises work most of your body: squats for your legs, push-ups or bench presses for your chest and shoulders, and rows or pulldowns for your back. Without equipment: squats, push-ups at your level, and planks. Your plan is built around them; all the others are here:',
    },
    placeId: 'library',
  },
  sleepafter: {
    name: { ar: 'النوم بعد التمرين', en: 'sleeping after training' },
    answer: {
      ar: 'النوم بعد التمرين عادي ومفيد، ولو نعست بعده خد غفوة نص ساعة. لو التمرين بالليل بيسهّرك، خلّصه قبل النوم بساعتين وخد دش دافي، وبلاش قهوة بعد العصر. لو بقالك أسبوعين نعسان طول اليوم، اسأل دكتور.',
      en: "Sleeping after training is fine and does you good; if you get sleepy, take a nap of half an hour. If evening workouts keep you awake, finish two hours before bed, take a warm shower, and drink no coffee from mid-afternoon on. If you're sleepy all day for two weeks, ask a doctor.",
    },
  },
  menwomen: {
    name: { ar: 'تمارين الستات والرجالة', en: 'training for women and men' },
    answer: {
      ar: 'الستات والرجالة ليهم نفس التمارين ونفس العدّات، الفرق بس في الأوزان. الستات بيقووا بنفس السرعة، وبيخسوا أبطأ شوية عشان جسمهم غالباً أصغر. اللي يفرّق بين خطة والتانية الهدف والوقت. فلو بتتمرن مع حد، كل واحد فيكم محتاج خطة وحساب لوحده على فيلمو.',
      en: "Women and men do the same exercises and the same reps; only the weights differ. Women get stronger just as fast, and lose weight a little more slowly because they're usually smaller. Plans differ by goal and time, so two people who train together each need their own plan and account.",
    },
  },
  fertility: {
    name: { ar: 'الجيم والخلفة', en: 'training and having children' },
    answer: {
      ar: 'التمرين العادي بيفيد الخصوبة عند الراجل والست، ومفيش دليل إن البروتين أو الكرياتين بيضروها. اللي بيضرها هو المنشطات والتستوستيرون: ممكن يوقّفوا الدورة أو إنتاج الحيوانات المنوية لشهور. وكمان الدايت القاسي، والساونا الكتير عند الراجل. لو بتحاولوا من سنة، أو من ٦ شهور والست عندها ٣٥ سنة أو أكتر، روحوا لدكتور انتوا الاتنين.',
      en: "Normal training is good for fertility in men and women, and there's no sign that protein or creatine harms it. Muscle-building steroids and testosterone do: they can stop sperm production, or periods, for months. Very strict diets harm it too. In men, so can too much time in the sauna. If you've been trying for a year, or for 6 months if the woman is 35 or older, both of you should see a doctor.",
    },
  },
  eatout: {
    name: { ar: 'الأكل برا والأكل الجاهز', en: 'eating out and ready-made food' },
    answer: {
      ar: 'ينفع تخس وانت بتاكل برا: خد مشوي بدل مقلي، والصوص على جنب، ونص العيش أو الرز، ومية بدل الحاجة الساقعة. في العزومة كُل طبق واحد على مهلك. والأكل السريع مرة في الأسبوع عادي. أكلات المطاعم هنا:',
      en: 'You can lose weight and still eat out: grilled rather than fried, sauce on the side, half the bread or rice, and water instead of a soft drink. At a party, have one plate, slowly. Fast food once a week is fine. Restaurant dishes are here:',
    },
    placeId: 'restaurant',
  },
  shinsplints: {
    name: { ar: 'وجع قصبة الرجل من الجري', en: 'shin pain from running' },
    answer: {
      ar: 'وجع قصبة الرجل غالباً من جري زاد بسرعة. سيب الجري والنط أسبوعين، وبدّلهم بعجلة أو سباحة، واعمل رفع كعب. لما الوجع يروح، ارجع بنص المسافة وزوّدها واحدة واحدة، بجزمة جري كويسة. لو الوجع في نقطة واحدة، أو موجود وانت قاعد أو نايم، روح لدكتور الأسبوع ده وما تجريش قبلها: ممكن يكون شرخ.',
      en: "Shin pain mostly comes from suddenly running a lot more. Leave out running and jumping for two weeks, cycle or swim instead, and do calf raises. Once the pain is gone, come back at half the distance, go a little further each week, and wear good running shoes. If it hurts in one spot, or at rest or at night, see a doctor this week and don't run before that: it may be a stress fracture.",
    },
  },
  seedoctor: {
    name: { ar: 'إمتى تروح لدكتور', en: 'when to see a doctor' },
    answer: {
      ar: 'لو صدرك وجعك أو أغمى عليك، كلّم الإسعاف. ولو البول بقى غامق زي الشاي بعد التمرين، روح الطوارئ حالاً. التكسير بيبقى في العضلة كلها، وغالباً بيروح في ٣ أيام. روح لدكتور النهارده لو مكان الوجع فيه تنميل أو شكله متغيّر، أو مش قادر تقف عليه أو تحرّكه. وروح الأسبوع ده لو فيه وجع بقاله أسبوعين في مفصل أو نقطة واحدة، أو المفصل بيعلّق أو بيخونك. ينفع دكتور عظام أو أخصائي علاج طبيعي.',
      en: "If your chest hurts or you faint, call an ambulance. If your urine turns dark like tea after training, go to an emergency department now. Soreness is spread over the muscle and usually gone in 3 days. See a doctor today if the part that hurts is numb or looks crooked, or if you can't stand on it or move it. See one this week if a joint or one spot has hurt for two weeks, or if the joint locks or gives way. An orthopaedic doctor or a physiotherapist can help.",
    },
  },
  healthyfood: {
    name: { ar: 'أكلة صحية ولا لأ', en: 'whether a food is healthy' },
    answer: {
      ar: 'مفيش أكلة تبوّظ يومك ولا أكلة تصلّحه: اللي بيفرق الكمية وعدد المرات. والحرف من A لـE جنب كل أكلة بيقولك تاكلها كل قد إيه. دوّر عليها هنا:',
      en: "No single food spoils a day or saves it: what counts is how much of it you eat, and how often. The letter from A to E beside each food tells you how often it's a good choice. Look it up here:",
    },
    placeId: 'foodSearch',
    figure: 'foodGrade',
  },
  getstronger: {
    name: { ar: 'تبقى أقوى إزاي', en: 'how to get stronger' },
    answer: {
      ar: 'العب الحركات الكبيرة مرتين في الأسبوع: سكوات وبنش وسحب، ٣ مجموعات من ٣ لـ٨ عدّات، بوزن تقيل عليك بس أداءك فيه مظبوط، وراحة ٣ دقايق بعد كل مجموعة. ولما توصل لـ٨ عدّات في كل المجموعات، زوّد الوزن شوية. أول شهرين هتقوى من أسبوع لأسبوع. عايز خطتك كلها للقوة؟ قولّي «هدفي القوة».',
      en: "Do the big lifts twice a week: squats, presses and rows. Do 3 sets of 3 to 8 reps with a weight that's heavy for you but that you can lift with good form, and rest for 3 minutes after each set. Once you manage 8 reps in every set, add a little weight. In the first two months you get stronger week by week. Want your whole plan built for strength? Tell me “my goal is strength”.",
    },
  },
  physicaljob: {
    name: { ar: 'الشغل المتعب والتمرين', en: 'training when you have a physical job' },
    answer: {
      ar: 'الحركة في الشغل وفي البيت بتتحسب، فممكن ما تحتاجش كارديو زيادة. بس مش بتقوّي جسمك كله، ولا بتحمي ضهرك: ضيف تمرينين قوة قصيرين في الأسبوع. خلّيهم في أيام أهدى، ولو مهدود قولّي «طاقتي قليلة النهارده».',
      en: "Moving at work and at home counts, so you may not need extra cardio. But it doesn't strengthen your whole body or protect your back: add two short strength workouts a week. Put them on calmer days, and if you're worn out, tell me “I'm tired today”.",
    },
  },
  whentired: {
    name: { ar: 'تتمرن وانت تعبان ولا ترتاح', en: 'training when tired' },
    answer: {
      ar: 'لو ده تعب يوم عادي، ابدأ بـ١٠ دقايق خفاف: غالباً هتفوق، ولو ما فقتش، كفاية كده النهارده. قولّي «طاقتي قليلة النهارده» وأخفف التمرين. ارتاح لو نمت أقل من ٥ ساعات يومين ورا بعض، أو عندك سخونية. لو التعب مكمّل أسبوعين، اسأل دكتور.',
      en: "After an ordinary tiring day, start with ten easy minutes: that usually gives you energy. If it doesn't, stop for today. Tell me “I'm tired today”, and I'll make the workout lighter. Rest if you've slept less than 5 hours two nights in a row, or have a fever. If the tiredness lasts two weeks, ask a doctor.",
    },
  },
  musclefood: {
    name: { ar: 'أكل لبناء العضل', en: 'what to eat to build muscle' },
    answer: joinTexts([
      { ar: 'كُل بروتين في كل وجبة.', en: 'Have protein in each meal.' },
      { ar: 'هتلاقي بروتين كتير في {proteinFoods}.', en: 'You get plenty of protein from {proteinFoods}.' },
      { ar: 'وعشان تقدر على التمرين، ضيف {energyFoods}.', en: 'For energy to train, add {energyFoods}.' },
      {
        ar: 'لو رفيع، زوّد على أكلك ٢٠٠–٣٠٠ سعرة في اليوم؛ ولو عندك دهون زيادة، العضل بيكبر من غير السعرات دي. خطة أكلك هنا:',
        en: "If you're slim, add 200 to 300 kcal a day; if you have fat to lose, your muscles can grow without extra calories. Your meal plan is here:",
      },
    ]),
    placeId: 'foodPlan',
    figure: 'foodToday',
  },
  benefits: {
    name: { ar: 'فايدة التمرين', en: 'what training is good for' },
    answer: {
      ar: 'بتقوى، وتشيل حاجتك وتطلع السلّم أسهل، وتنام أحسن ومزاجك يروق. والحركة بتحمي القلب والعضم، وبتنزّل الضغط والسكر والكوليسترول شوية، حتى لو وزنك زي ما هو. تمارين قوة مرتين في الأسبوع ومشي في أغلب الأيام كفاية. بس ما توقّفش أي دوا من غير ما تسأل دكتورك.',
      en: "You get stronger, so stairs and shopping get easier, and you sleep and feel better. Moving protects your heart and bones, and brings blood pressure, sugar and cholesterol down a little, even if your weight stays the same. Lifting twice a week and a walk on most days are enough. But don't stop any medicine without asking your doctor.",
    },
  },
  strongknees: {
    name: { ar: 'تقوّي مفاصلك وتتجنب الإصابة', en: 'strong joints and no injuries' },
    answer: {
      ar: 'المفصل بيقوى من العضل اللي حواليه. للركبة: قيام وقعود من الكرسي وجسر الحوض، وفي الجيم عجلة وليج بريس خفيف. للضهر: بلانك وتجديف. للكاحل: رفع كعب ووقوف على رجل واحدة. اتمرن كده مرتين تلاتة في الأسبوع، وزوّد الوزن واحدة واحدة. لو المفصل وارم أو بيخونك، روح لدكتور الأسبوع ده؛ ولو مش شايلك، روح النهارده. تمارين هادية لكل مفصل هنا:',
      en: "To make a joint strong, train the muscles around it. For knees: glute bridges and getting up from a chair, and at the gym the bike and a light leg press; for the back: planks and rows; for ankles: calf raises and standing on one leg. Do them two or three times a week, and add weight slowly. If a joint is swollen or gives way, see a doctor this week; if it can't hold you, see one today. Gentle exercises for each joint are here:",
    },
    placeId: 'care',
  },
  bloated: {
    name: { ar: 'بطن منفوخة', en: 'a bloated belly' },
    answer: {
      ar: 'كُل على مهلك، وزوّد الفول والخضار والألياف شوية شوية، واشرب كفاية، وامشي بعد الأكل. لو اللبن أو الواي بروتين بينفخك، جرّب أسبوعين من غير لاكتوز. لو الانتفاخ كل يوم بقاله ٣ أسابيع، أو وزنك بينزل، أو فيه دم في البراز، روح لدكتور الأسبوع ده. ولو فيه وجع جامد أو ترجيع مش بيقف أو فيه دم، روح الطوارئ حالاً.',
      en: "Eat slowly, add beans, vegetables and other fibre little by little, drink enough, and walk after meals. If milk or whey bloats you, try two weeks without lactose. If the bloating is there every day for 3 weeks, or you lose weight or there's blood in your stool, see a doctor this week. If you have strong pain, keep vomiting or vomit blood, go to an emergency department now.",
    },
  },
  pregnanttrain: { name: { ar: 'التمرين في الحمل', en: 'training while pregnant' }, answer: ON_PREGNANCY },
  periodlate: { name: { ar: 'تأخّر الدورة', en: 'a late period' }, answer: ON_LATE_PERIOD },
  slimmingdrugs: {
    name: { ar: 'أدوية وعمليات التخسيس', en: 'medicine and surgery to lose weight' },
    answer: ON_SLIMMING_MEDICINE,
  },
  pcos: { name: { ar: 'تكيس المبايض وخمول الغدة', en: 'PCOS and a slow thyroid' }, answer: ON_SLOW_HORMONES },
  aftertreatment: {
    name: {
      ar: 'التمرين بعد التبرع بالدم أو خلع ضرس',
      en: 'training after giving blood or having a tooth pulled',
    },
    answer: AFTER_TREATMENT,
  },
  teens: { name: { ar: 'الرياضة تحت ١٨ سنة', en: 'training under 18' }, answer: FOR_CHILD },
};
