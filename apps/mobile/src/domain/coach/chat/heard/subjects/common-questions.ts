/*
 * Holds ready answers to general questions about training, food and health, and picks the version
 * that suits whoever asks. QUESTIONS merges imported tables with the entries written here; a later
 * entry replaces an earlier one with the same key. COMMON_QUESTIONS makes a wish of each entry,
 * whose does may decline, pass the message on, or join fixed text with the person's own figures
 * and a warning. answerAbout gives other code an answer by key and looks at nothing but care mode.
 * Patterns and texts used inside QUESTIONS are read at load time, so they must be declared above
 * it.
 */
import type { LocalizedText } from '@velmo/contracts';
import { isCareFirst } from '@velmo/training-engine';
import { AGREED_WEIGHT } from '../../../../person/body/weight-goal';
import { isSoreToWalk } from '../../../../training/care/told-pain';
import { filledText } from '../../../lines/filled-text';
import { ANY_WEEKDAY } from '../../actions/weekday-requests';
import { soundsUnwell } from '../../danger/learned-danger';
import { howItIsDone } from '../../how-it-is-done';
import { PAIN_WORDS } from '../../pain-words';
import { placeWith } from '../../readers/app-places';
import { explained } from '../../readers/questions';
import { joinTexts } from '../../reading';
import { AFTER_BIRTH, AFTER_BIRTH_SIGNS, ASKS_FOR_BELLY, BELLY_AFTER_BIRTH } from '../after-birth';
import { ON_PERIOD, ON_PERIOD_SIGNS } from '../on-period';
import { type Done, type Wish, wish } from '../wish';
import { APP_QUESTIONS } from './app-questions';
import { without } from './days';
import { DOUBTS_QUESTIONS } from './doubts-questions';
import { FIRST_MONTHS_QUESTIONS } from './first-months-questions';
import { EASY_WALKS, FIRST_WEEK_QUESTIONS, SEATED } from './first-week-questions';
import { termIn, whatItTrains } from './gym-terms';
import { IS_IT_NORMAL_QUESTIONS } from './is-it-normal-questions';
import { IS_IT_TRUE_QUESTIONS } from './is-it-true-questions';
import { type CommonQuestion, NEWCOMERS_QUESTIONS } from './newcomers-questions';
import { PRACTICAL_QUESTIONS } from './practical-questions';

/**
 * Matches only a text without a weekday, by putting the source of ANY_WEEKDAY inside a negative
 * lookahead. It is turned round like this because says has to match for a question to be answered.
 * Only the source is taken over, so the flags are those given here.
 */
const NO_WEEKDAY = new RegExp(`^(?!.*(?:${ANY_WEEKDAY.source}))`, 'u');

/**
 * Takes the choice in either order, "train or rest" as well as "rest or train". It separates
 * someone deciding about today after a short night from someone asking about sleep in general.
 */
const TRAINS_OR_RESTS =
  /(?<!\p{L})(?:train|work ?out|gym|lift) or (?:rest|sleep|skip|stay)|(?<!\p{L})(?:rest|sleep|skip) or (?:train|work ?out|gym|lift)|(?:ا?تمرن|ا?تدرب|العب|التمرين|انزل\p{L}*) (?:ولا|او|ام|والا) (?:ا?ريح|ا?رتاح|انام|الراحه|راحه)|(?:ا?ريح|ا?رتاح|انام) (?:ولا|او|ام|والا) (?:ا?تمرن|ا?تدرب|العب|انزل)/u;

/** How much protein a day is enough for the weight that somebody names. */
function proteinForWeight(text: string): LocalizedText | undefined {
  // Without a match the defaults leave both strings empty. Number('') is 0, which the range check
  // below turns away, so no separate test for a missing weight is needed.
  const [, told = '', unit = ''] = OWN_WEIGHT.exec(text) ?? [];
  const kg = Number(told) / (/lb|pound|رطل|باوند/.test(unit) ? LBS_A_KG : 1);
  // Checked after the conversion, so the limits are in kilos for pounds too: 80 lbs is about 36 kg
  // and gets no figure. The condition is written as a negation so that NaN fails as well, which is
  // what Number returns for digits other than 0 to 9.
  if (!(kg >= LIGHTEST && kg <= HEAVIEST)) return undefined;
  // Reckons 1.6 to 2 g for each kilo, rounded to whole grams: 80 kg gives 128 to 160, and 75 kg
  // gives 120 to 150.
  return filledText(PROTEIN_A_DAY, { from: Math.round(kg * 1.6), to: Math.round(kg * 2) });
}
const OWN_WEIGHT =
  /(?<!\p{L})(?:i (?:weigh|am)|i'?m|my weight is|weighing|(?:و?انا )?(?:و?وزني|عندي))(?: about| حوالي)? (\p{N}{2,3})(?: ?(kgs?|kilos?|lbs?|pounds?|كيلو|كجم|رطل|باوند))?(?! ?(?:years|سنه|cm|سم))(?!\p{L}|\p{N})/u;
/**
 * The order matters, as the values are taken by position: the lowest and highest weight in kilos,
 * both included, then the pounds in a kilo. They may stand below proteinForWeight because it reads
 * them only when it is called.
 */
const [LIGHTEST, HEAVIEST, LBS_A_KG] = [40, 200, 2.2];
const PROTEIN_A_DAY: LocalizedText = {
  ar: 'لوزنك ده، من {from} لـ{to} جم في اليوم.',
  en: 'For your weight, {from} to {to} g a day.',
};

/**
 * Takes the place of the usual answer on lifting and joints for people in care mode, whose
 * sessions are built round a sore area and not round weights.
 */
const CARE_SESSIONS: LocalizedText = {
  ar: 'جلساتك في «وضع العناية» معمولة للمكان اللي بيوجعك: حركات خفيفة، وكل جلسة بتبدأ بسؤال عن ألمك. لو حركة وجعتك أكتر من ٣ من ١٠، صغّرها أو دوس «بيوجعني، تخطّاه». لو الألم بيزيد، روح لدكتور على طول. ولو لسه موجود بعد كام يوم، روح لدكتور أو أخصائي علاج طبيعي.',
  en: "Your Care mode sessions are made for the area that hurts: gentle movements, and each session starts with a question about your pain. If a movement hurts more than 3 out of 10, make it smaller or tap “It hurts, skip it”. If the pain gets worse, see a doctor right away. If it's still there after a few days, see a doctor or physiotherapist.",
};
/**
 * Lets the question about the best time to train give the night-shift answer, since "morning or
 * evening" doesn't help someone who works at night.
 */
const WORKS_NIGHTS =
  /night shifts?|work(?:ing)? nights|(?<!\p{L})(?:ورديه?|شيفت|دوام\p{L}?|شغل\p{L}?|نوبه) (?:ال)?(?:ليل|ليليه?|بالليل|بليل)(?!\p{L})|wardeyet leel/u;
/**
 * The lookarounds keep it to the word itself, so "wheelchair" doesn't match and isn't answered
 * with exercises on a chair.
 */
const CHAIR = /(?<!\p{L})(?:chairs?|(?:ب?ال|ل|ب)?(?:كرسي|كراسي)|korsy|korsi)(?!\p{L})/u;

/**
 * Kept apart from QUESTIONS because the warm-up entry uses it twice: as it stands, and after
 * "Yes." for those who ask whether they must.
 */
const WARM_UP: LocalizedText = {
  ar: 'اتحرك ٥ دقايق، وبعدها ابدأ أول حركة بمجموعة أو مجموعتين خفاف: التقيل بيبقى أسهل، واحتمال الإصابة أقل. مستعجل؟ مجموعة خفيفة واحدة كفاية. والإطالة الطويلة خلّيها بعد التمرين.',
  en: "Move for 5 minutes, then do one or two light sets of your first exercise: your heavy sets will feel easier, and you're less likely to get hurt. In a hurry? One light set will do. Keep long stretches for after the workout.",
};
const MUST_I =
  /^(?!.*(?<!\p{L})(?:or|ولا|او)(?!\p{L})).*(?<!\p{L})(?:do i (?:\p{L}+ )?(?:have|need) to|must i|is it (?:\p{L}+ )?necessary|لازم|ضروري)(?!\p{L})/u;

/** What nearly everybody asks a coach once. */
const QUESTIONS: Readonly<Record<string, CommonQuestion>> = {
  ...NEWCOMERS_QUESTIONS,
  // "I only have a chair at home, can I train with it?"
  ...(NEWCOMERS_QUESTIONS.homeorgym && {
    homeorgym: {
      ...NEWCOMERS_QUESTIONS.homeorgym,
      rather: [{ says: CHAIR, answer: SEATED, placeId: 'care' }],
    },
  }),
  ...FIRST_WEEK_QUESTIONS,
  ...FIRST_MONTHS_QUESTIONS,
  ...APP_QUESTIONS,
  ...DOUBTS_QUESTIONS,
  ...IS_IT_NORMAL_QUESTIONS,
  ...IS_IT_TRUE_QUESTIONS,
  ...PRACTICAL_QUESTIONS,
  results: {
    name: { ar: 'إمتى تبان النتيجة', en: "when you'll see results" },
    answer: {
      ar: 'القوة بتزيد في خلال أسبوعين لأربعة، والميزان بيتحرك من أول كام أسبوع: بينزل لو بتاكل أقل من اللي بتحرقه، وبيطلع لو أكتر. الشكل بيبان بعد شهرين لتلاتة، لو التمرين والأكل والنوم ماشيين كويس. صورة كل شهر بتوريك الفرق.',
      en: "You'll get stronger within 2 to 4 weeks, and the scale moves in the first weeks: down if you eat less than you burn, up if you eat more. You'll see a difference in the mirror after 2 to 3 months, if you keep training, eating and sleeping well. A photo each month shows the change.",
    },
  },
  creatine: {
    name: { ar: 'الكرياتين', en: 'creatine' },
    answer: {
      ar: 'الكرياتين مع التمرين بيزوّد القوة شوية، وآمن لأغلب الناس من سن ١٨ لو صحتهم كويسة: من ٣ لـ٥ جرام في اليوم، في أي وقت. ممكن وزنك يزيد شوية، وده مية مش دهون. لو عندك مرض في الكلى أو بتاخد دوا كل يوم، أو فيه حمل أو رضاعة، اسأل دكتور الأول.',
      en: "Along with training, creatine adds a little strength, and it's safe for most healthy adults: 3 to 5 g a day, at any time. You may weigh a little more: that's water, not fat. If you have kidney disease, take a daily medicine, or are pregnant or breastfeeding, ask a doctor first.",
    },
  },
  period: {
    name: { ar: 'التمرين وقت الدورة', en: 'training during your period' },
    answer: ON_PERIOD,
    ifUnwell: ON_PERIOD_SIGNS,
  },
  coffee: {
    name: { ar: 'القهوة قبل التمرين', en: 'coffee before training' },
    rather: [
      {
        says: /how (?:many|much)|too (?:much|many)|(?<!\p{N})[2-9] (?:\p{L}+ )?(?:cups?|coffees|times|espressos)|(?<!\p{L})(?:كام|كم|شحال|كتيره?|كثيره?|واجد|وايد|هوايه|بزاف|فناجين|اكواب|كوبايات|كيسان)(?!\p{L})/u,
        answer: {
          ar: 'لحد ٤ فناجين قهوة في اليوم تمام لأغلب الناس من سن ١٨، واتنين في الحمل والرضاعة. وخلّي آخر فنجان قبل النوم بـ٦ ساعات على الأقل. لو قلبك بيدق بسرعة، أو عندك ضغط أو مرض قلب، اسأل دكتورك كام فنجان يناسبك.',
          en: "Up to 4 cups of coffee a day are fine for most adults, or 2 if you're pregnant or breastfeeding. Have the last one at least 6 hours before bed. If your heart races, or you have high blood pressure or heart disease, ask your doctor how much is right for you.",
        },
      },
    ],
    answer: {
      ar: 'قهوة قبل التمرين بساعة بتصحصح أغلب الناس، وبتغني عن البري وركاوت. بلاش بعد العصر عشان نومك. لو قلبك بيدق بسرعة منها، أو عندك ضغط أو مرض قلب، أو فيه حمل، اسأل دكتورك كام كوباية تناسبك.',
      en: "A coffee an hour before training wakes most people up, so you don't need a pre-workout drink. Late in the day it can spoil your sleep. If it makes your heart race, or if you're pregnant or have high blood pressure or heart disease, ask your doctor how much is right for you.",
    },
  },
  powder: {
    name: { ar: 'البروتين البودرة', en: 'protein powder' },
    answer: joinTexts([
      {
        ar: 'البروتين البودرة مش لازم، الأكل العادي كفاية.',
        en: "You don't need protein powder: ordinary food works just as well.",
      },
      { ar: 'هتلاقي بروتين كتير في {proteinFoods}.', en: 'You get plenty of protein from {proteinFoods}.' },
      {
        ar: 'والواي والأيزوليت والكازين تقريباً زي بعض لعضلك. المهم بروتين اليوم كله، مش ميعاده بعد التمرين. والكمية العادية مش بتضر الكلى السليمة؛ لو عندك مرض في الكلى، دكتورك يحدد الكمية.',
        en: "Whey, isolate and casein hardly differ for your muscles. What counts is the whole day's protein, not how soon after training you have it. Usual amounts don't harm healthy kidneys; if you have kidney disease, ask your doctor how much is right.",
      },
    ]),
  },
  fattening: {
    name: { ar: 'الأكل والوزن', en: 'food and weight' },
    answer: {
      ar: 'مفيش أكلة بتزوّد الوزن لوحدها: العيش والرز والحلو مش هيزوّدوا وزنك، طالما من ضمن سعراتك. الوزن بيزيد لما أكلك كله، يوم ورا يوم، يبقى أكتر من اللي جسمك بيحرقه.',
      en: "No single food adds weight by itself: bread, rice and sweets won't make you gain, as long as they fit your calories. You gain weight when you eat more than your body uses, day after day.",
    },
  },
  fasted: {
    name: { ar: 'التمرين وانت صايم', en: 'training while fasting' },
    answer: {
      ar: 'ينفع تتمرن من غير أكل لو مرتاح كده، بس ده مش بيخسّسك أكتر. في رمضان أحسن وقت بعد الفطار بساعة أو اتنين، أو تمرين خفيف قبله. لو دوخت، وقّف وافطر. لو عندك سكر أو بتاخد دواه، اسأل دكتورك الأول؛ ولو السكر تحت ٧٠ مجم/دل (٣٫٩ مللي مول/لتر) أو فوق ٣٠٠ مجم/دل (١٦٫٧ مللي مول/لتر)، افطر فوراً وما تتمرنش، وكلّم دكتورك.',
      en: "You can train without food if it suits you, but you won't lose more fat that way. In Ramadan, an hour or two after iftar is best, or a light workout before it. If you feel faint, stop and eat. If you have diabetes or take medicine for it, ask your doctor first; if your blood sugar is under 70 mg/dL (3.9 mmol/L) or over 300 mg/dL (16.7 mmol/L), break the fast at once, don't train, and call your doctor.",
    },
  },
  beforefood: {
    name: { ar: 'الأكل قبل التمرين وبعده', en: 'food before and after training' },
    answer: {
      ar: 'قبل التمرين بساعتين أو تلاتة خد وجبة عادية، أو حاجة خفيفة زي موزة قبله بساعة. وبعد التمرين كُل وجبتك الجاية في خلال ساعتين، بروتين ومعاه كارب. لو معدتك فاضية، اتمرن خفيف، ولو دوخت وقّف وكُل. خطة الأكل هنا:',
      en: 'Eat a normal meal 2 to 3 hours before training, or something light such as a banana an hour before. Afterwards, have your next meal, protein with some carbs, within two hours or so. If you train on an empty stomach, keep it light, and if you get dizzy, stop and eat. The meal plan is here:',
    },
    placeId: 'foodPlan',
  },
  besttime: {
    name: { ar: 'أحسن وقت للتمرين', en: 'the best time to train' },
    ...(PRACTICAL_QUESTIONS.nightshift && {
      rather: [{ says: WORKS_NIGHTS, answer: PRACTICAL_QUESTIONS.nightshift.answer }],
    }),
    answer: {
      ar: 'الصبح كويس وبالليل كويس: أحسن وقت هو اللي تقدر تلتزم بيه. لو بالليل، خلّص قبل النوم بساعة أو ساعتين.',
      en: 'Morning and evening are both fine: the best time is the one you can keep to. In the evening, finish an hour or two before bed.',
    },
  },
  walking: {
    name: { ar: 'المشي', en: 'walking' },
    answer: {
      ar: 'المشي السريع نص ساعة في أغلب الأيام مفيد جداً لقلبك، ومع الأكل المظبوط بيساعدك تتحكم في وزنك. لو بتعدّ خطواتك، ٧ آلاف في اليوم كويسين. وضيف تمارين قوة مرتين في الأسبوع.',
      en: 'A brisk walk of half an hour on most days is great for your heart. Together with the right food, it also helps you manage your weight. If you count steps, 7,000 a day is good. Add strength training twice a week.',
    },
    whenSore: EASY_WALKS,
    ifUnwell: {
      ar: 'لو مفصل أو عضلة بتوجعك، امشي أبطأ ولمسافة أقصر. ولو صدرك وجعك، وقّف وكلّم الإسعاف.',
      en: 'If a joint or muscle hurts, walk more slowly, and not as far. If your chest hurts, stop and call an ambulance.',
    },
  },
  belly: {
    name: { ar: 'دهون البطن', en: 'belly fat' },
    answer: {
      ar: 'محدش بيخس من حتة واحدة بس، لا بطن ولا رجل ولا وش: الدهون بتنزل لما وزنك كله ينزل شوية شوية. فلو وزنك زيادة، كُل أقل شوية، والعب تمارين قوة، وامشي. تمارين البطن بتقوّيها مش بتصغّرها، ومرتين تلاتة في الأسبوع كفاية.',
      en: "You can't lose fat in one place only, whether it's your belly, legs or face: it goes as you slowly lose weight overall. So if you have weight to lose, eat a little less, do strength training and walk. Ab exercises make your belly stronger, not smaller; 2 or 3 times a week is enough.",
    },
  },
  sleep: {
    name: { ar: 'النوم والعضل', en: 'sleep and muscle' },
    // "Slept for 4 hours, do I train or rest?"
    ...(IS_IT_TRUE_QUESTIONS.shortnight && {
      rather: [{ says: TRAINS_OR_RESTS, answer: IS_IT_TRUE_QUESTIONS.shortnight.answer }],
    }),
    answer: {
      ar: 'نام من ٧ لـ٩ ساعات كل ليلة (تحت ١٨ سنة: من ٨ لـ١٠): النوم بيساعد عضلك يرتاح ويكبر. ثبّت ميعاد نومك، وبلاش قهوة بعد الضهر ولا موبايل في السرير. ليلة وحشة مش مشكلة، قولّي وأخفف تمرينك.',
      en: "Sleep 7 to 9 hours a night (8 to 10 if you're under 18): sleep helps your muscles recover and grow. It helps to have a fixed bedtime, no coffee in the afternoon and no phone in bed. One bad night does no harm; tell me, and I'll make the workout lighter.",
    },
  },
  sore: {
    name: { ar: 'وجع العضل', en: 'sore muscles' },
    answer: {
      ar: 'وجع العضل يومين تلاتة بعد التمرين طبيعي، ومش شرط عشان العضل يكبر. لحد ما يروح، امشي ونام كويس ومرّن عضلة تانية، ولو جسمك كله متكسّر ارتاح النهارده. بس لو العضلة وارمة أوي ومش عارف تفردها، أو البول بقى غامق زي الشاي، روح الطوارئ حالاً.',
      en: "Sore muscles for 2 or 3 days after a workout are normal, and muscles grow without soreness too. Until the soreness passes, walk, sleep well and train other muscles; if your whole body aches, rest today. But if a muscle is badly swollen and you can't straighten that arm or leg, or your urine turns dark like tea, go to an emergency department now.",
    },
  },
  tired: {
    name: { ar: 'التعب بعد التمرين', en: 'being tired after training' },
    answer: {
      ar: 'في أول كام أسبوع طبيعي تتعب بسرعة، وتفضل تعبان يوم أو اتنين. كُل ونام كويس، ووقّف كل مجموعة وانت لسه قادر على عدّتين تلاتة. لو التعب مكمّل أسبوع، اسأل دكتور.',
      en: "In the first weeks it's normal to get tired quickly, and to feel it for a day or two. Eat and sleep well, and end each set while you could still do 2 or 3 more reps. If the tiredness lasts a week, ask a doctor.",
    },
    ifUnwell: {
      ar: 'ولو صدرك وجعك أو نفسك ضاق أو حسيت إنك هيغمى عليك، وقّف وكلّم الإسعاف.',
      en: "If your chest hurts, you can't get your breath or you feel faint, stop and call an ambulance.",
    },
  },
  words: {
    name: { ar: 'يعني إيه عدّة ومجموعة', en: 'what reps and sets are' },
    answer: {
      ar: 'العدّة هي الحركة مرة واحدة. المجموعة شوية عدّات ورا بعض، وبعدها راحة. يعني «٣ × ١٠»: عشر عدّات وبعدها راحة، تلات مرات.',
      en: 'A rep is the movement done once. A set is a few reps in a row, then a rest. So “3 × 10” is ten reps and a rest, done three times.',
    },
  },
  kit: {
    name: { ar: 'تجيب أدوات إيه', en: 'what equipment to get' },
    answer: {
      ar: 'مش لازم تشتري حاجة: وزن جسمك كفاية عشان تبدأ. لو هتشتري، أهم حاجة دمبل وأستيك، من أي محل أدوات رياضية. علّم على اللي عندك، وتمارينك هتبقى بيه بس:',
      en: "You don't have to buy anything: your bodyweight is enough to start with. If you'd like some equipment, get dumbbells and a band first; any sports shop has them. Mark what you have, and your workouts will use only that:",
    },
    placeId: 'equipment',
  },
  restdays: {
    // "Can Sunday be a rest day?" names the day.
    says: NO_WEEKDAY,
    name: { ar: 'أيام التمرين والراحة', en: 'training and rest days' },
    answer: {
      ar: 'تلات أيام في الأسبوع كفاية عشان تبني عضل أو تخس، وأربعة كويسين. مرّن كل عضلة مرتين في الأسبوع، وبينهم يوم راحة ليها على الأقل. وخد يوم من غير تمرين خالص كل أسبوع على الأقل.',
      en: 'Three days a week is enough to build muscle or lose weight, and four is fine. Train each muscle twice a week, with at least one day of rest for it in between. Take at least one day a week off.',
    },
    figure: 'tomorrow',
    besideNumber: {
      ar: 'يومين ورا بعض عادي لو كل يوم عضلات مختلفة، وخد يوم راحة على الأقل في الأسبوع.',
      en: 'Training two days in a row is fine if you train different muscles. Take at least one day off a week.',
    },
    inCare: {
      ar: 'جلسات العناية ليها أيامها، مش كل يوم: هتلاقيها في «أسبوعك» على الرئيسية. وفي الأيام اللي بينها ارتاح، أو امشي شوية لو ده مريحك.',
      en: 'You do care sessions on fixed days, not every day: see “Your week” on Home. On the days in between, rest, or take a short walk if that feels good.',
    },
  },
  cardio: {
    name: { ar: 'كارديو ولا تمارين قوة', en: 'cardio or weights' },
    answer: {
      ar: 'أحسن حاجة تجمع بينهم: تمارين القوة بتحافظ على عضلك، والكارديو لقلبك. كارديو مرتين تلاتة في الأسبوع مش بيضيّع عضل لو بروتينك كفاية. لو الاتنين في نفس اليوم، ابدأ بتمارين القوة، وبعّد الجري الطويل عن يوم الرجل. ووزنك بيتأثر بالأكل أكتر من التمرين.',
      en: 'Both together work best: lifting keeps your muscles, and cardio is for your heart. Cardio two or three times a week costs no muscle if you eat enough protein. If you do both on one day, lift first, and keep long runs away from leg day. Your weight depends on food more than on either.',
    },
  },
  age: {
    name: { ar: 'التمرين مع كبر السن', en: 'starting to train at an older age' },
    answer: {
      ar: 'الأوان عمره ما بيفوت: العضل بيقوى في أي سن، وتمارين القوة بتساعد عضمك يفضل قوي. ابدأ خفيف مرتين في الأسبوع وزوّد الوزن واحدة واحدة. لو عندك مرض، أو بقالك كتير من غير تمرين، اسأل دكتورك الأول.',
      en: "It's never too late: muscles get stronger at any age, and lifting helps to keep your bones strong. Start light, twice a week, and add weight slowly. If you have an illness, or haven't exercised for years, ask your doctor first.",
    },
    ifUnwell: {
      ar: 'لو صدرك وجعك أو نفسك ضاق جامد مع المجهود، وقّف، وما تتمرنش تاني قبل ما دكتور يشوفك؛ ولو الوجع أو ضيق النفس ما راحش بعد كام دقيقة راحة، كلّم الإسعاف.',
      en: "If your chest hurts or you get very short of breath when you're active, stop, and don't train again until a doctor has seen you; if the pain or breathlessness doesn't pass after a few minutes of rest, call an ambulance.",
    },
  },
  bulky: {
    name: { ar: 'تمارين القوة للستات', en: 'strength training for women' },
    answer: {
      ar: 'تمارين القوة بتشد الجسم وتقوّي العضم. العضل الكبير بياخد سنين تمرين وأكل كتير، ومش بييجي بالصدفة.',
      en: 'Strength training firms your body and strengthens your bones. Big muscles take years of hard training and a lot of food; nobody gets them by accident.',
    },
  },
  scale: {
    name: { ar: 'الميزان: واقف أو بيطلع وينزل', en: 'why the scale is stuck, or goes up and down' },
    answer: {
      ar: 'الميزان بيطلع وينزل من المية والملح والأكل: اوزن نفسك الصبح مرة أو اتنين في الأسبوع، وبص على الشهر كله. لو وزنك ثابت بقاله ٣ أسابيع، يبقى أكلك قد اللي بتحرقه، حتى لو باين قليل. سجّل كل حاجة أسبوع واحد، حتى الزيت والمشروبات، ولو عايز تخس، زوّد نص ساعة مشي في اليوم. لو وزنك بينزل من غير ما تحاول، أو بردان وتعبان على طول، اسأل دكتور. أكل النهارده هنا:',
      en: "The scale goes up and down with water, salt and food: weigh yourself once or twice a week in the morning, and look at the whole month. If your weight hasn't changed for 3 weeks, you're eating as much as you burn, even if your meals seem small. Log everything for one week, oil and drinks too. If you want to lose weight, walk half an hour more a day. If you lose weight without trying, or are always cold and tired, ask a doctor. Today's food is here:",
    },
    // Asks for the recent weight whether or not an exercise was named. When the context can supply
    // it, it goes in front of the general text; otherwise the general text stands alone.
    number: () => ({ kind: 'weightLately' }),
    placeId: 'food',
  },
  water: {
    // Nobody has counted it.
    says: /^(?!.*(?:did i|have i|i (?:drank|drunk)|(?<!\p{L})شربت|شربنا))/u,
    name: { ar: 'المية', en: 'water' },
    answer: {
      ar: 'أغلب الناس محتاجين حوالي لترين مية في اليوم، وأكتر في الحر ومع التمرين. الشاي والقهوة محسوبين منهم. اشرب على مهلك، ساقعة أو عادية، ومش كذا لتر مرة واحدة. لون البول الفاتح معناه إنك بتشرب كفاية. لو عندك مرض في القلب أو الكلى، دكتورك يحدد الكمية.',
      en: "Most people need about 2 litres of water a day, and more in the heat and when you train; tea and coffee count too. Cold water is fine. Drink slowly, and never several litres at once. Pale urine means you're drinking enough. If you have heart or kidney disease, ask your doctor how much to drink.",
    },
  },
  reps: {
    name: { ar: 'العدّات والمجموعات', en: 'reps and sets' },
    answer: {
      ar: 'عشان العضل يكبر: من ٦ لـ١٥ عدّة، ٣ مجموعات، وراحة دقيقتين، ووقّف وفاضلك من عدّة لتلاتة. ده معنى الـRIR: العدّات اللي كنت لسه تقدر تعملها. وخطتك عاملة حسابها.',
      en: 'For bigger muscles: 6 to 15 reps, 3 sets, 2 minutes of rest, and stop 1 to 3 reps before your limit. RIR means just that: how many reps you could still do. Your plan takes care of it.',
    },
    // Only a named exercise has a load to tell. "How many reps?" by itself returns undefined here,
    // so no figure is looked up and the general answer is given.
    number: (exerciseIds) => (exerciseIds.length > 0 ? { kind: 'loadToCome', exerciseIds } : undefined),
  },
  warmup: {
    name: { ar: 'التسخين والإطالة', en: 'warming up and stretching' },
    answer: WARM_UP,
    rather: [
      { says: MUST_I, answer: joinTexts([{ ar: 'أيوه.', en: 'Yes.' }, WARM_UP]) },
      {
        says: /(?<!\p{L})(?:stretch\p{L}*|(?:ال)?(?:ا?طاله|استرتش)).*(?:before or after|after or before|قبل (?:ولا|او|ام) بعد|بعد (?:ولا|او|ام) قبل)/u,
        answer: {
          ar: 'بعده. قبل التمرين اتحرك ٥ دقايق واعمل مجموعة خفيفة أو اتنين من أول حركة، وسيب الإطالة الطويلة للآخر.',
          en: 'After it. Before the workout, move for 5 minutes and do one or two light sets of the first exercise, and keep long stretches for the end.',
        },
      },
    ],
  },
  breathe: {
    name: { ar: 'التنفس في التمرين', en: 'breathing while you train' },
    answer: {
      ar: 'طلّع النفس في الجزء الصعب، وانت بترفع أو بتزق أو بتسحب، وخده وانت راجع. ما تكتمش نفسك، خصوصاً مع الضغط العالي أو في فترة الحمل. وفي الجري اتنفس زي ما يريّحك.',
      en: "Breathe out on the hard part, as you lift, push or pull. Breathe in on the way back. Don't hold your breath, especially if you're pregnant or have high blood pressure. When you run, just breathe naturally.",
    },
  },
  joints: {
    name: { ar: 'تمارين الحديد آمنة ولا لأ', en: 'whether lifting is safe' },
    answer: {
      ar: 'تمارين الحديد والجري مش بيبوّظوا ركبة سليمة ولا ضهر سليم، والأوزان مش بتوقّف الطول. اللي بيضر إنك تزوّد بسرعة أو تلعب غلط: ابدأ خفيف، واتعلم الحركة، وزوّد الوزن واحدة واحدة. المفصل اللي بيفضل يوجع محتاج دكتور.',
      en: "Lifting and running don't wear out healthy knees or backs, and lifting doesn't stop anyone growing. What does harm is adding weight too fast or moving badly. So start light, learn the movement, and add weight slowly. A joint that keeps hurting needs a doctor.",
    },
    inCare: CARE_SESSIONS,
  },
  clicks: {
    name: { ar: 'طقطقة المفاصل', en: 'joints that click' },
    answer: {
      ar: 'الطقطقة من غير وجع مش خطر، في الركبة أو في أي مفصل. لو معاها وجع أو تورّم، أو المفصل بيعلّق، اسأل دكتور.',
      en: 'Joints that click without pain are fine, knees included. If one also hurts, swells or gets stuck, ask a doctor.',
    },
  },
  home: {
    name: { ar: 'ترجع للرئيسية', en: 'getting back to Home' },
    answer: {
      ar: 'دوس «الرئيسية» تحت، وترجع لأول صفحة. والسهم اللي فوق بيرجّعك خطوة. ومفيش حاجة بتتغيّر غير لما توافق، ومفيش دوسة واحدة بتمسح كل حاجة.',
      en: 'Tap “Home” at the bottom to go to the first page. The arrow at the top takes you one page back. Nothing changes until you agree, and no single tap deletes everything.',
    },
  },
  stopping: {
    name: { ar: 'لو وقّفت التمرين فترة', en: 'a break from training' },
    answer: {
      ar: 'أسبوع أو اتنين راحة مش بيضيّعوا عضل. بعد كده القوة بتقل شوية شوية، وبترجع أسرع من أول مرة. والعضل عمره ما بيتحول دهون.',
      en: "You don't lose muscle in a week or two off. After that, strength slowly drops, but it comes back faster than you first built it. Muscle never turns into fat.",
    },
  },
  burning: {
    name: { ar: 'حاجات بيقولوا بتحرق دهون', en: 'what is said to burn fat' },
    answer: {
      ar: 'مفيش مشروب ولا أكلة ولا حزام بيحرق دهون، لا ليمون ولا شاي أخضر. والعرق والساونا بينزّلوا مية بس، وبترجع. الدهون بتنزل مع الوقت، بأكل أقل شوية وحركة أكتر.',
      en: 'No drink, spice or belt burns fat, not even lemon or green tea. Sweating and saunas only take off water, and that comes back. You lose fat over time, with a little less food and more movement.',
    },
  },
  gear: {
    name: { ar: 'حزام وجوانتي وجزمة', en: 'belts, gloves and shoes' },
    rather: [
      {
        says: /(?:shoes?|trainers|sneakers|جزم\p{L}*|كوتشي|حذا\p{L}*|سبادري\p{L}*|بوط).*(?:old|worn|km|miles|replace|change|new|كيلو|كم(?!\p{L})|غير|قديم|سنه|شهور)|(?:old|worn|replace|change|غير\p{L}*) .*(?:shoes?|trainers|جزم|كوتشي|حذا)/u,
        answer: {
          ar: 'غيّر جزمة الجري بعد ٥٠٠ لـ٨٠٠ كيلو، أو لما النعل يتاكل أو رجلك تبدأ توجعك منها.',
          en: 'Change running shoes after 500 to 800 km (300 to 500 miles), or once the sole is worn or they make your legs ache.',
        },
      },
    ],
    answer: {
      ar: 'لتمارين الحديد مش محتاج غير جزمة ثابتة نعلها مش طري. الجوانتي بيريّح إيدك بس. والحزام بيفيد في الأوزان التقيلة أوي، بس مش بديل عن طريقة الأداء الصح.',
      en: "For lifting, all you need is shoes with flat, firm soles. Gloves are only for comfort. A belt helps with very heavy weights, but doesn't replace good form.",
    },
  },
  cold: {
    says: /^(?!.*(?:vaccin|flu (?:shot|jab)|تطعيم|لقاح)).*(?:antibiot|مضاد|cold|flu|nose|sniff|sneez|sick|(?<!\p{L})ill(?!\p{L})|headache|صداع|مصدع|مرض|مريض|عيان|برد|زكام|مزكوم|مزكم|رشح|بعطس|انف|خشم|مناخير|bard|zokam|rash7|maz2oom|manakheer|soda3)/u,
    name: { ar: 'التمرين وعندك برد', en: 'training with a cold' },
    answer: {
      ar: 'لو عندك رشح أو صداع خفيف بس، تمرين خفيف ينفع. لو عندك سخونية أو كحة جامدة أو جسمك متكسّر، أو بتاخد مضاد حيوي، ارتاح لحد ما تخف، وارجع واحدة واحدة. ولو صدرك بيوجعك أو نفسك ضاق، روح لدكتور النهارده؛ ولو الوجع جامد أو مش قادر تاخد نفسك، كلّم الإسعاف. ولو جالك صداع شديد أوي فجأة، روح الطوارئ حالاً.',
      en: "With nothing but a runny nose or a mild headache, a light workout is fine. If you have a fever, a bad cough or an aching body, or you're taking antibiotics, rest until you feel well, and come back gently. If your chest hurts or you're short of breath, see a doctor today; if the pain is strong or you can't get your breath, call an ambulance. If you get a sudden, very strong headache, go to an emergency department now.",
    },
  },
  machines: {
    name: { ar: 'أجهزة ولا أوزان حرة', en: 'machines or free weights' },
    answer: {
      ar: 'الاتنين بيبنوا عضل زي بعض. الأجهزة أسهل في التعلّم، والدمبل والبار بيمرّنوا توازنك كمان. تحب نوع منهم يزيد في خطتك؟ قولّي.',
      en: 'Both build muscle equally well. Machines are easier to learn; dumbbells and barbells train your balance too. Tell me if you want more of one kind in your plan.',
    },
  },
  afterbirth: {
    // "How much water while I breastfeed?" asks for water alone.
    says: /birth|bab(?:y|ies)|newborn|deliver|c.section|postpartum|pregnan|ولد|ولاد|قيصري|نفاس|بيبي|طفل|welad|walad|^(?=.*(?:breast.?feed|nursing|رضاع|رضع)).*(?:train|work(?:ing)? ?out|exercis|sport|lift|gym|تمر|تمارين|تدر|رياض|حديد|جيم)/,
    name: { ar: 'التمرين بعد الولادة', en: 'training after giving birth' },
    answer: AFTER_BIRTH,
    rather: [{ says: ASKS_FOR_BELLY, answer: BELLY_AFTER_BIRTH }],
    ifUnwell: AFTER_BIRTH_SIGNS,
    placeId: 'pelvic',
  },
};

export const REPS_AND_RESTS = QUESTIONS.reps?.answer;
/** What praises whey, and isn't for whoever has no milk. */
export const OF_WHEY: readonly (LocalizedText | undefined)[] = [
  QUESTIONS.powder?.answer,
  IS_IT_TRUE_QUESTIONS.powderwomen?.answer,
  IS_IT_TRUE_QUESTIONS.wheytime?.answer,
];

/** Behind the steps of an exercise. */
const SHOW_ME: LocalizedText = {
  ar: 'وممكن أراجع فيديو ليك هنا:',
  en: 'I can also check a video of one of your sets here:',
};

/** "Where should I feel it?" */
const ASKS_WHERE = /(?<!\p{L})(?:where|which muscles?|fein|feen|fen|فين|وين|اين|انهي عضله|اي عضله)(?!\p{L})/u;
const AFTER_ONLY =
  /^(?!.*(?<!\p{L})(?:before|pre|قبل\p{L}*|abl)(?!\p{L})).*(?<!\p{L})(?:after|post|back from|بعد|راجع\p{L}*|ba3d)(?!\p{L})/u;
/**
 * The first of three parts joined when somebody asks only about food after training: this rule,
 * then the protein foods from the context, then the way to the meal plan.
 */
const AFTER_TRAINING: LocalizedText = {
  ar: 'بعد التمرين كُل وجبتك الجاية في خلال ساعتين تقريباً: بروتين ومعاه كارب.',
  en: 'After training, have your next meal within two hours or so: protein with some carbs.',
};
/**
 * Ends in a colon, so it needs the link that goes with it. That comes from the placeId of
 * beforefood.
 */
const IN_THE_PLAN: LocalizedText = {
  ar: 'خطة الأكل هنا:',
  en: 'The meal plan is here:',
};
/**
 * Lets a term be explained under a topic other than words, so that "what does RIR mean?" is looked
 * up with termIn even when it was heard as a question about reps.
 */
const MEANS = /(?<!\p{L})(?:means?|stands? for|يعني|معني)(?!\p{L})/u;
/**
 * Decides whether the words topic may give its text on reps and sets when termIn knows no term.
 * "What is 3 x 10?" matches through the x; a word that has nothing to do with sets or reps
 * doesn't, and the wish then declines.
 */
const SETS_OR_REPS = /(?<!\p{L})(?:sets?|reps?|x)(?!\p{L})|[0-9] ?× ?[0-9]|سي?ت|مجموع|عد[هات]|تكرار|جول/u;

/** What everybody is told about it, or who is in care mode. */
export function answerAbout(about: string, profile: Parameters<typeof isCareFirst>[0]): Done | undefined {
  // An unknown key gives undefined, and so does the function, without throwing.
  const question = QUESTIONS[about];
  // An entry without a text for care mode falls back to the usual answer. Nothing else of the
  // entry is used: says, rather, the figures and the warnings are applied only in the does of
  // COMMON_QUESTIONS.
  return question && withDoor((isCareFirst(profile) && question.inCare) || question.answer, question.placeId);
}

/**
 * Adds a link to an answer when there is a page to link to. With no placeId, or one that placeWith
 * doesn't know, the answer goes out without a link.
 */
function withDoor(answer: LocalizedText, placeId: string | undefined): Done {
  const place = placeId && placeWith(placeId);
  // Spreading a falsy value adds nothing, so an answer without a page has no place key at all, not
  // one set to undefined.
  return { ...explained(answer), ...(place && { place: place.href }) };
}

/**
 * The key of an entry becomes part of its id, so renaming a key in QUESTIONS changes the id and
 * breaks the checks on about further down. The default for inCare makes it the very same object as
 * the usual answer, and the comparison with usual below relies on that.
 */
export const COMMON_QUESTIONS: readonly Wish[] = Object.entries(QUESTIONS).map(
  ([
    about,
    {
      name,
      answer: usual,
      ifUnwell,
      rather,
      inCare = usual,
      whenSore,
      placeId,
      says,
      figure,
      number,
      besideNumber,
      isOfPlan,
    },
  ]) =>
    wish({
      ids: [`talk:ask:${about}`],
      name,
      uses: [
        'when',
        'muscles',
        'minutes',
        'days',
        'exercises',
        'kit',
        'amount',
        'weeks',
        'weekdays',
        'foods',
        'change',
        'numbers',
      ],
      isTold: true,
      // Runs in four stages: decline, hand over to a special case, take an alternative from
      // rather, and only then build the full answer. The first three return at once, so nothing
      // gathered further down, such as figures or warnings, is added to them.
      does({ exercises }, message) {
        const { text, context, profile, now } = message;
        // Compared with false on purpose. An entry without says gives undefined here and must go
        // on; a plain negation would decline every such question.
        if (says?.test(text) === false) return undefined;
        // No pace is safe for who is pregnant, under age or light as it is.
        const { needsProfessional, isUnderweight } = context.actionState?.() ?? {};
        // One of the three is enough. The optional calls give undefined when the context offers no
        // state or no such check, and that counts as not spared.
        const isSpared = needsProfessional || isUnderweight || context.wantsTooLight?.(text);
        // Must come before the alternatives and the verdict on how fast weight can go, so that
        // nobody who is spared is given a pace for losing it.
        if (about === 'losefast' && isSpared) return explained(AGREED_WEIGHT);
        // "I'm away on Friday": that day can be freed at once.
        if (about === 'travel' && ANY_WEEKDAY.test(text)) return without(message);
        const place = placeId && placeWith(placeId);
        // The first match wins, so a narrower alternative has to stand before a broader one. It
        // tests context.said when that isn't empty, whereas says above tests text.
        const other = rather?.find((each) => each.says.test(context.said || text));
        // The alternative's own page wins over that of the entry: the answer about a chair leads
        // to care. An alternative without a page keeps the entry's link.
        if (other) return withDoor(other.answer, other.placeId ?? placeId);
        // isSoreToWalk is asked only for an entry that has a text for sore people, as walking
        // does.
        const isSore = whenSore && isSoreToWalk(profile, now);
        // The narrowest case wins: being too sore for this activity, then care mode, then the
        // usual text.
        const answer = isSore ? whenSore : isCareFirst(profile) ? inCare : usual;
        // A term is looked up only for the words topic or when the text asks for a meaning.
        // Otherwise a gym word used in passing would replace the answer to the real question.
        const term = about === 'words' || MEANS.test(text) ? termIn(text) : undefined;
        // "What does plateau mean?"
        if (about === 'words' && !term && !SETS_OR_REPS.test(text)) return undefined;
        // Only for entries about the person's plan. A text from planToCome takes the place of the
        // term, the figure and the general answer in the result below.
        const missing = isOfPlan && context.planToCome?.();
        // With no exercise recognised this is an empty list, so number can read its length and
        // exerciseId is simply undefined.
        const [named = []] = exercises;
        const [exerciseId] = named;
        const asked = number?.(named);
        // Only for proteinneed, and only when the message names a weight within the limits. It is
        // then preferred to the figure the context would give, as the person may be asking about
        // the weight just told.
        const mine = about === 'proteinneed' ? proteinForWeight(context.said || text) : undefined;
        // The order is the figure worked out from the message, then the one named by figure, then
        // the one number asks for. An entry with figure never falls back to number, even if the
        // context returns nothing. If all of them come up empty, own is undefined and the answer
        // has no figure in it.
        const own = mine ?? (figure ? context[figure]?.(text) : asked && context.figure?.(asked, text));
        // Put in front of the general answer on losing weight fast, when the context can judge the
        // loss in time that the message asks about.
        const verdict = about === 'losefast' ? context.figure?.({ kind: 'lossInTime' }, text) : undefined;
        // Care has its own days.
        const beside = (answer === usual && besideNumber) || answer;
        // The warning is added only when the message itself has words of pain or sounds unwell, so
        // an ordinary question isn't met with talk of ambulances. A message that has its term
        // explained goes without it.
        const warning = ifUnwell && !term && (PAIN_WORDS.test(text) || soundsUnwell(text)) ? [ifUnwell] : [];
        // Steps are shown only under goodform and for the first exercise named. If howItIsDone
        // doesn't know that exercise, this is undefined and the written answer is used.
        const steps = about === 'goodform' && exerciseId ? howItIsDone(exerciseId)?.lines : undefined;
        // "What's for dinner after training?" names something to eat.
        const foods = about === 'beforefood' && AFTER_ONLY.test(text) ? context.proteinFoods?.() : undefined;
        // Returns before the general text is put together. Without protein foods in the context,
        // the message goes on and gets the usual answer about food before and after training.
        if (foods)
          return {
            ...explained(joinTexts([AFTER_TRAINING, foods, IN_THE_PLAN])),
            ...(place && { place: place.href }),
          };
        const trained = steps && ASKS_WHERE.test(text) ? whatItTrains(exerciseId) : undefined;
        // Two shapes of result. Steps go out as separate lines, ending with the offer to check a
        // video. Anything else is joined into one text: the verdict, the main part, then the
        // warning. For the main part a missing plan beats a term, a term beats a figure, and a
        // figure is followed by the text meant to stand beside it. The inner brackets are needed
        // because JavaScript doesn't allow || and ?? to be mixed without them.
        return {
          ...(steps
            ? { kind: 'explain', lines: [...(trained ? [trained] : []), ...steps, SHOW_ME] }
            : explained(
                joinTexts([
                  ...(verdict ? [verdict] : []),
                  missing || (term ?? (own ? joinTexts([own, beside]) : answer)),
                  ...warning,
                ]),
              )),
          ...(place && { place: place.href }),
        };
      },
    }),
);
