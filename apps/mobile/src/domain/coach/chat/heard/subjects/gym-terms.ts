/*
 * Finds gym words in a question and answers with short explanations in Arabic and English. It
 * expects folded text: no pattern ignores case, and Arabic is matched in spellings such as قوه.
 * termIn is the loose reading and takes the first TERMS entry that occurs anywhere in the text, so
 * the order of that table decides. termsAsked is the strict reading: the question must ask only
 * what something means or how two things differ, and meaningOf then also searches PLAIN_TERMS,
 * with BESIDE_ANOTHER for some cases. Two exercises are compared through the catalog by
 * comparedWith and whatItTrains. Undefined means that there is no answer here.
 */
import type { LocalizedText } from '@velmo/contracts';
import { directMuscles, exerciseById, muscleText } from '@velmo/exercise-catalog';
import { textList } from '@velmo/training-engine';
import { filledText } from '../../../lines/filled-text';
import { FORMAT_EXPLANATIONS } from '../../crossfit/format-explanations';
import { exercisesIn } from '../../exercise-names';
import { usualExercisesIn } from '../../exercise-nicknames';
import { joinTexts } from '../../reading';

/**
 * One text explains both words, and the rows for “program”, “routine” and “plan” all point to this
 * same object. termsAsked relies on that identity: “difference between program and routine” finds
 * it twice, and the Set there reduces it to one answer. Two equal copies would be told twice.
 */
const PROGRAM_AND_ROUTINE: LocalizedText = {
  ar: 'البرنامج هو خطتك كلها: هدفك وأيامك ووقتك، وتمارينه بتتجهّز لوحدها. الروتين هو تمرين بتركّبه انت، وتبدأه وقت ما تحب.',
  en: 'Your program is the whole plan, with your goal, days and time, and its workouts are made for you. A routine is a workout that you put together yourself and start when you like.',
};

/** What people hear in the gym and ask for, the more special first. */
const TERMS: readonly (readonly [words: RegExp, meaning: LocalizedText | undefined])[] = [
  [/amrap|ا?مراب/, FORMAT_EXPLANATIONS.amrap],
  [/emom|ا?يموم/, FORMAT_EXPLANATIONS.emom],
  [/tabata|تاباتا/, FORMAT_EXPLANATIONS.tabata],
  [
    /super ?-?sets?|سوبر ?سي?تس?|مجموع\p{L}* (?:ال)?مزدوج/u,
    {
      ar: 'السوبرسِت تمرينين ورا بعض من غير راحة بينهم، والراحة بعدهم.',
      en: 'A superset is two exercises one after the other: you rest after both, not in between.',
    },
  ],
  [
    /drop ?-?sets?|دروب ?سي?تس?|مجموع\p{L}* (?:ال)?نزول/u,
    {
      ar: 'الدروب سِت: بعد آخر مجموعة بتخفف الوزن وتكمّل عدّات على طول من غير راحة.',
      en: 'A drop set comes right after your last set: you take weight off and keep lifting without a rest.',
    },
  ],
  [
    /(?<!\p{L})rpe(?!\p{L})|مجهود [0-9]+ من|ار ?بي ?(?:اي|ايه)(?!\p{L})/u,
    {
      ar: 'الـRPE رقم لصعوبة المجموعة، من ١ لـ١٠. رقم ٨ يعني كان فاضلك عدّتين، و١٠ يعني ولا عدّة.',
      en: 'RPE is how hard a set was, out of 10: at 8 you had 2 reps left, at 10 none.',
    },
  ],
  [
    /(?<!\p{L})rir(?!\p{L})|(?<!\p{L})reserve|(?:(?:ال)?(?:عدات|تكرارات) )?(?:ال)?احتياطي/u,
    {
      ar: 'الـRIR هو كام عدّة كنت لسه هتقدر عليها لما وقّفت المجموعة.',
      en: 'RIR means reps in reserve: how many more reps you could have done when you ended a set.',
    },
  ],
  [
    /(?<!\p{L})(?:1 ?rm|one.?rep max|max)(?!\p{L})|(?<!\p{L})(?:ال)?ماكس(?!\p{L})|ون ?ار ?ام/u,
    {
      ar: 'الـ1RM هو أتقل وزن تقدر ترفعه مرة واحدة.',
      en: '1RM is the heaviest weight that you can lift once.',
    },
  ],
  [
    /(?<!\p{L})prs?(?!\p{L})|personal record|(?:ال)?(?:رقم|ارقام)ي? (?:ال)?شخصي/u,
    {
      ar: 'الـPR هو رقمك الشخصي، يعني أحسن رقم وصلتله في تمرين.',
      en: "A PR is a personal record: the best you've ever done in an exercise.",
    },
  ],
  [
    /deload|ديلود|دي لود|(?:ال)?اسبوع (?:ال)?(?:خفيف|تخفيف)/,
    {
      ar: 'الديلود أسبوع تخفيف: مجموعات أقل وأوزان أخف، عشان جسمك يرتاح ويكمّل.',
      en: 'A deload is a lighter week: fewer sets and lighter weights, so that your body rests and you can keep going.',
    },
  ],
  [
    /progressive overload|overload|اوفر ?لود|تحميل (?:ال)?تدريجي|زياده (?:ال)?(?:حمل )?(?:ال)?تدريجيه/,
    {
      ar: 'الأوفرلود يعني تزوّد الوزن أو العدّات شوية شوية، عشان جسمك يفضل يتطوّر. خطتك بتعمل كده لوحدها.',
      en: 'Progressive overload means adding a little weight or a few reps over time, so that your body keeps adapting. Your plan does it for you.',
    },
  ],
  [
    /hypertroph|هايبر ?تروفي/,
    {
      ar: 'الهايبرتروفي يعني العضلة تكبر. لو ده اللي انت عايزه، اختار هدف «عضل» في برنامجك.',
      en: "Hypertrophy means muscle growth. If that's what you want, choose the goal “Muscle” in your program.",
    },
  ],
  [
    /compound|isolation|مركب|عزل/,
    {
      ar: 'التمرين المركّب بيشغّل كذا عضلة مع بعض، زي السكوات. وتمرين العزل بيشغّل عضلة واحدة، زي تمرين الباي.',
      en: 'A compound exercise works several muscles together, like the squat. An isolation exercise works only one, like the curl.',
    },
  ],
  [
    /(?<!\p{L})ppl(?!\p{L})|push.? ?pull|(?<!\p{L})(?:push|pull) (?:day|workout)|بوش ?بول|دفع وسحب|(?:تمرين|يوم) (?:ال)?(?:دفع|سحب)(?!\p{L})/u,
    {
      ar: 'بوش بول ليجز: يوم لعضلات الدفع (صدر وكتف وتراي)، ويوم للسحب (ضهر وباي)، ويوم للرجلين.',
      en: 'Push, pull, legs: one workout for the muscles that push (chest, shoulders, triceps), one for those that pull (back, biceps), and one for the legs.',
    },
  ],
  [
    /upper.{0,5}lower|ابر ?لور|علوي (?:و|و ?ال)?سفلي/,
    {
      ar: 'تقسيمة علوي وسفلي: يوم لنص الجسم اللي فوق، ويوم للرجلين.',
      en: 'Upper/lower: one workout for the upper half of the body, the next for the legs.',
    },
  ],
  [
    /(?:upper|lower)[ -]?(?:body|day|half)|(?:الجزء |جزء |يوم |تمرين )(?:ال)?(?:علوي|سفلي)|(?<!\p{L})(?:ال)?(?:علوي|سفلي)(?!\p{L})/u,
    {
      ar: 'الجزء العلوي: الصدر والضهر والكتف والدراع. الجزء السفلي: الرجلين والجلوتس، وغالباً البطن معاهم.',
      en: 'Upper body is chest, back, shoulders and arms. Lower body is legs and glutes, often with abs.',
    },
  ],
  [
    /macros?|ماكرو|مغذيات (?:ال)?كبري/,
    {
      ar: 'الماكروز: البروتين والكارب والدهون في أكلك.',
      en: 'Macros are the protein, carbs and fat in your food.',
    },
  ],
  [
    /calorie deficit|deficit|عجز/,
    {
      ar: 'عجز السعرات: تاكل أقل شوية من اللي جسمك بيحرقه، فوزنك ينزل.',
      en: 'A calorie deficit means that you eat a little less than your body uses, so your weight goes down.',
    },
  ],
  [
    /bulk|(?<!\p{L})cut(?:ting)?(?!\p{L})|تضخيم|تنشيف/u,
    {
      ar: 'التضخيم: أكل أكتر شوية عشان العضل يكبر. التنشيف: أكل أقل شوية عشان الدهون تنزل.',
      en: 'Bulking is eating a little more, so that muscle grows. Cutting is eating a little less, so that fat goes.',
    },
  ],
  [
    /(?<!\p{L})(?:bmr|tdee|metabolic rate|metabolism)(?!\p{L})|(?:معدل|مستوي) (?:ال)?(?:حرق|ايض)|(?:ال)?(?:ايض|ميتابوليزم)/u,
    {
      ar: 'الـBMR هو اللي جسمك بيحرقه لو ما اتحركتش طول اليوم، والـTDEE معاه حركتك وتمرينك. هدف سعراتك محسوب منهم.',
      en: 'BMR is how many calories your body burns in a day of lying still; TDEE adds all your movement. Your calorie target is calculated from them.',
    },
  ],
  [
    /rhabdo(?:myolysis)?|رابدو(?:ميوليسيس)?|انحلال (?:ال)?(?:عضلات|عضلي)/,
    {
      ar: 'الرابدو تلف في العضل من مجهود زيادة أوي، وبيضر الكلى. علاماته: عضل وارم بيوجع جامد، وبول غامق زي الشاي. لو ظهرت أي علامة منهم، روح الطوارئ حالاً. وعشان ما يحصلش، زوّد التمرين شوية شوية واشرب كفاية.',
      en: 'Rhabdo is muscle damage from far too much effort, and it can harm the kidneys. Its signs: badly swollen, very painful muscles, and dark, tea-coloured urine. With either, go to an emergency department now. To avoid it, train a little more each week, not a lot at once, and drink enough.',
    },
  ],
  [
    /(?<!\p{L})bmi(?!\p{L})|كتله الجسم/u,
    {
      ar: 'الـBMI رقم بيتحسب من وزنك وطولك. مش بيفرّق بين العضل والدهون، فمش مقياس كويس للي بيتمرن.',
      en: "BMI is a number calculated from your weight and height. It can't tell muscle from fat, so it says little about people who lift.",
    },
  ],
  [
    /carb(?:s|ohydrat\p{L}*)?(?!\p{L})|كارب|كربوهيدرات/u,
    {
      ar: 'الكارب هو النشويات والسكر، وهو وقود التمرين. هتلاقيه في {starchFoods}.',
      en: 'Carbs are starch and sugar, the fuel for your workouts. You get them from {starchFoods}.',
    },
  ],
  [
    /working sets?|مجموع\p{L}* (?:ال)?اساسي/u,
    {
      ar: 'المجموعة الأساسية هي الشغل الحقيقي بالوزن اللي بترفعه عادةً، بعد مجموعات الإحماء الخفيفة.',
      en: 'A working set is one you do with the weight you usually lift, after the light warm-up sets.',
    },
  ],
  [
    /warm.?up sets?|مجموع\p{L}* (?:ال)?(?:احماء|تسخين)/u,
    {
      ar: 'مجموعة الإحماء نفس التمرين بوزن خفيف، عشان جسمك يجهز للوزن الحقيقي.',
      en: 'A warm-up set is the same exercise with a light weight, to get ready for your working sets.',
    },
  ],
  [
    /(?<!\p{L})tempo(?!\p{L})|تيمبو|تمبو|(?:(?:the )?numbers? |(?:ال)?(?:ارقام|رقم) )?\p{N}-[\p{N}x]-[\p{N}x](?:-[\p{N}x])?/u,
    {
      ar: 'التيمبو هو سرعة الحركة: بتنزل في كام ثانية، وتثبت كام، وتطلع في كام.',
      en: 'Tempo is how fast you move: how many seconds you take to go down, hold and come up.',
    },
  ],
  [
    /to failure|(?:لل|حتي ال)فشل/,
    {
      ar: '«للفشل» يعني تكمّل لحد ما تبقى مش قادر تعمل عدّة تانية صح. مش محتاجه في كل مجموعة.',
      en: "“To failure” means until you can't do one more good rep. You don't need it in every set.",
    },
  ],
  [
    /(?<!\p{L})hiit(?!\p{L})|(?<!\p{L})هيت(?!\p{L})|(?:تدريب|تمرين|كارديو) (?:ال)?متقطع/u,
    {
      ar: 'الـHIIT مجهود عالي لوقت قصير وبعده جزء هادي، وتعيدهم كام مرة.',
      en: 'HIIT means short, hard efforts with easy ones in between.',
    },
  ],
  [
    /circuits?(?!\p{L})|(?<!\p{L})(?:ال)?داير[هة](?!\p{L})/u,
    {
      ar: 'الدايرة يعني كذا تمرين ورا بعض، وبعدهم راحة، وتعيدهم من الأول.',
      en: 'A circuit is several exercises in a row, then a rest, and then all of them again.',
    },
  ],
  [
    /(?<!\p{L})core(?!\p{L})|(?<!\p{L})(?:ال)?كور(?!\p{L})/u,
    {
      ar: '«الكور» يعني عضلات البطن والضهر اللي بتثبّت وسطك.',
      en: 'Your core is the muscles of your belly and back that keep your middle steady.',
    },
  ],
  [
    /full.?body|(?:ال)?جسم (?:كله|كامل|ال?كامل)|فول ?بودي/,
    {
      ar: '«الجسم كله» يعني التمرين الواحد فيه رجلين وصدر وضهر وكتف، مش عضلة واحدة. مناسب لو بتتمرن يومين تلاتة في الأسبوع.',
      en: 'Full body means that one workout trains legs, chest, back and shoulders, not just one muscle. It suits two or three days a week.',
    },
  ],
  [
    /(?:empty|freestyle) workout|تمرين (?:فاضي|حر)(?!\p{L})/u,
    {
      ar: 'التمرين الفاضي تبدأه من غير خطة: بتضيف تمارينك واحد واحد وتسجّلهم.',
      en: 'An empty workout starts without a plan: you add your exercises one by one and log them.',
    },
  ],
  [
    /meso.?cycle|ميزوسا?يكل/,
    {
      ar: 'الميزوسايكل مرحلة من كام أسبوع: المجهود بيزيد كل أسبوع، وآخر أسبوع أخف. خطتك بتزوّد لوحدها، والأسبوع الأخف بقترحه عليك لما تحتاجه.',
      en: 'A mesocycle is a block of a few weeks: the effort rises each week, and the last week is lighter. Your plan raises the effort by itself, and I suggest the lighter week when you need it.',
    },
  ],
  [/(?<!\p{L})(?:program|routine)s?(?!\p{L})|(?<!\p{L})(?:ال)?(?:برنامج|روتين)/u, PROGRAM_AND_ROUTINE],
  [
    /(?<!\p{L})volume(?!\p{L})|فوليوم|حجم (?:ال)?(?:تمرين|تمارين|تدريب)/u,
    {
      ar: 'حجم التمرين يعني اتمرنت قد إيه: عدد المجموعات الأساسية لكل عضلة، أو الوزن مضروب في العدّات.',
      en: 'Volume is how much work you do: the working sets for each muscle, or the weight times the reps, all added up.',
    },
  ],
  [
    /(?<!\p{L})(?:k?cals?|calories?)(?!\p{L})|سعر(?:ه|ات|تين)(?!\p{L})|كالوري/u,
    {
      ar: 'السعرات هي الطاقة اللي في الأكل. لو أكلت أقل من اللي جسمك بيحرقه وزنك ينزل، ولو أكتر يزيد.',
      en: 'Calories (kcal) are the energy in food. If you eat less than your body uses, you lose weight; if you eat more, you gain it.',
    },
  ],
  [
    /mobility|موبيليتي/,
    {
      ar: 'الموبيليتي معناها إنك تقدر تحرّك المفصل لآخره براحتك.',
      en: 'Mobility means that you can move a joint through its whole range with ease.',
    },
  ],
];

/** The word of the gym that a folded question asks about. */
export const termIn = (text: string): LocalizedText | undefined =>
  TERMS.find(([words]) => words.test(text))?.[1];

/** These say too little of what a question is about, unless it asks for nothing else. */
const PLAIN_TERMS: typeof TERMS = [
  [/(?<!\p{L})(?:my )?plans?(?!\p{L})|(?<!\p{L})(?:ال)?خط(?:ه|تي|تك)/u, PROGRAM_AND_ROUTINE],
  [
    /extras?|اضافات/,
    {
      ar: 'الإضافات حاجات بتعملها قبل تمرينك أو بعده: تسخين، إطالة، كارديو. كلها اختيارية، وبتختارها من «البرنامج والأيام».',
      en: 'Extras come before or after your workout: warm-up, stretching, cardio. All are optional, and you choose them under “Program & schedule”.',
    },
  ],
  [
    /calisthenics|كال[يس]+[تث]ي?ن[يك]?كس/,
    {
      ar: 'الكالستنكس تمرين بوزن جسمك: ضغط وعقلة ومهارات، بمستويات بتطلعها خطوة خطوة.',
      en: 'Calisthenics is training with your bodyweight: push-ups, pull-ups and skills, one level at a time.',
    },
  ],
  [
    /crossfit|كروس ?فيت|كروس ?فت/,
    {
      ar: 'الكروس فت تمارين متنوعة ورا بعض بسرعة ومجهود عالي: أوزان ونط وجري.',
      en: 'CrossFit mixes weights, jumps and running, done fast and hard.',
    },
  ],
  [
    /powerlifting|باور ?ليفت\p{L}*/u,
    {
      ar: 'الباور ليفتنج منافسة على أتقل وزن في السكوات والبنش والديدلفت.',
      en: 'Powerlifting is a sport in which you compete for the heaviest squat, bench press and deadlift.',
    },
  ],
  [
    /splits?|تقسيم[هات]*(?: تلقائي\p{L}*)?/u,
    {
      ar: 'التقسيمة بتحدد هتمرّن أنهي عضلات في أنهي يوم، زي يوم للجزء العلوي ويوم للسفلي. «اختارلي» يعني بختارها أنا على حسب أيامك.',
      en: 'A split says which muscles you train on which day, such as upper body one day and lower the next. “Choose for me” means I pick the one that fits your training days.',
    },
  ],
  [
    /complete proteins?|بروتين كامل|جوده (?:ال)?بروتين/,
    joinTexts([
      {
        ar: 'البروتين الكامل فيه كل مواد البنا اللي عضلك محتاجها.',
        en: 'A complete protein has all the building blocks that your muscles need.',
      },
      { ar: 'هتلاقيه في {completeFoods}.', en: 'You get it from {completeFoods}.' },
      {
        ar: 'والبقوليات مع الحبوب بيكمّلوا بعض.',
        en: 'Beans and grains each make up for what the other lacks.',
      },
    ]),
  ],
  [
    /protein|بروتين/,
    joinTexts([
      { ar: 'البروتين هو اللي بيبني العضل.', en: 'Protein is what muscle is built from.' },
      { ar: 'هتلاقي بروتين كتير في {proteinFoods}.', en: 'You get plenty of protein from {proteinFoods}.' },
    ]),
  ],
  [
    /fib(?:re|er)|الياف/,
    {
      ar: 'الألياف بتشبّعك وبتريّح هضمك. هتلاقيها في {fiberFoods}.',
      en: 'Fibre fills you up and helps digestion. You get it from {fiberFoods}.',
    },
  ],
  [
    /light(?: and optional)?(?: (?:day|workout))?|(?:(?:يوم|تمرين) )?خفيف(?: واختياري)?/,
    {
      ar: 'اليوم الخفيف مشي أو إطالة بين أيام تمرينك. بيساعد جسمك يرتاح، ولو سبته مش هتخسر حاجة.',
      en: "A light day is a walk or some stretching between your workouts. It helps you recover, and it's fine to skip it.",
    },
  ],
  [
    /stretch(?:es|ing)?|اطاله|اطالات/,
    {
      ar: 'الإطالة إنك تمد العضلة بالراحة وتثبت كام ثانية. مكانها آخر التمرين.',
      en: 'Stretching means gently lengthening a muscle and holding it there for a few seconds. Do it at the end of a workout.',
    },
  ],
  [
    /(?:(?:un)?saturated )?fats?(?!\p{L})|(?:un)?saturated|دهون(?: (?:غير )?(?:ال)?مشبعه)?|(?:غير )?(?:ال)?مشبعه/u,
    {
      ar: 'جسمك محتاج شوية دهون. هتلاقيها في {fatFoods}. غير المشبعة، زي زيت الزيتون، أحسن لقلبك. والمشبعة، زي الزبدة، كل ما قلّت كان أحسن.',
      en: 'Your body needs some fat. You get it from {fatFoods}. The unsaturated kind, such as olive oil, is better for your heart. Have less of the saturated kind, such as butter.',
    },
  ],
  [
    /(?:the )?swap(?: button)?|(?:زرار )?بدل/,
    {
      ar: '«بدّل» بيجيبلك تمرين تاني لنفس العضلة.',
      en: '“Swap” gives you another exercise for the same muscle.',
    },
  ],
  [
    /cool.?down|تهدئه/,
    {
      ar: 'التهدئة إطالة خفيفة في آخر التمرين عشان جسمك يهدى. اختيارية.',
      en: "A cool-down is some light stretching at the end of a workout. It's optional.",
    },
  ],
  [
    /cardio|كارديو/,
    {
      ar: 'الكارديو هو أي حركة بتعلّي نبضك كام دقيقة، زي المشي السريع والعجلة. بيقوّي قلبك ونَفَسك.',
      en: 'Cardio is anything that gets your heart beating faster for a few minutes, such as a brisk walk or a bike ride. It trains your heart and lungs.',
    },
  ],
  [
    /weight ?(?:s|lifting|training)|(?<!\p{L})(?:ال)?(?:حديد|اوزان)/u,
    {
      ar: 'الحديد يعني تمارين بأوزان وأجهزة. بيكبّر العضل ويقوّيه.',
      en: 'Weight training is lifting weights and using machines. It makes muscles bigger and stronger.',
    },
  ],
  [
    /dumb ?bells?|دمبل\p{L}*|دامبل\p{L}*/u,
    {
      ar: 'الدمبل بار قصير في كل طرف منه وزن، وبتمسكه بإيد واحدة. تقدر تمرّن بيه كل العضلات.',
      en: 'A dumbbell is a short bar with a weight at each end, for one hand. You can train every muscle with it.',
    },
  ],
  [
    /kettle ?bells?|كيتل ?(?:بل)?/,
    {
      ar: 'الكيتل بل كورة حديد ليها مقبض من فوق: وزنها تحت إيدك، فبتنفع في المرجحة والسكوات.',
      en: 'A kettlebell is an iron ball with a handle. Its weight hangs below your hand, which suits swings and squats.',
    },
  ],
  [
    /barbells?|(?<!\p{L})(?:ال)?بار(?!\p{L})/u,
    {
      ar: 'البار عمود طويل بتمسكه بإيديك الاتنين وبتحط عليه طارات، فبيشيل أتقل وزن.',
      en: 'A barbell is a long bar for both hands. You load it with plates, so it takes the heaviest weights.',
    },
  ],
  [
    /(?<!\p{L})lats?(?!\p{L})|مجنص/u,
    {
      ar: 'المجنص هو عضلة الضهر العريضة، من تحت باطك لوسطك. بتشتغل في السحب.',
      en: 'The lats are the wide muscles of your back, from the armpit to the waist. They work when you pull.',
    },
  ],
  [
    /glutes?|جلوت[سي]*/,
    {
      ar: 'الجلوتس هي عضلات المؤخرة. بتشتغل في السكوات وجسر الحوض.',
      en: 'The glutes are the muscles you sit on. They work in squats and glute bridges.',
    },
  ],
  [
    /triceps?|تراي(?:سبس)?/,
    {
      ar: 'التراي هو عضلة دراعك من ورا. بتشتغل لما تفرد كوعك.',
      en: 'The triceps is the muscle at the back of your upper arm. It straightens the elbow.',
    },
  ],
  [
    /biceps?|(?<!\p{L})(?:ال)?باي(?:سبس)?(?!\p{L})/u,
    {
      ar: 'الباي هو عضلة دراعك من قدام. بتشتغل لما تتني كوعك.',
      en: 'The biceps is the muscle at the front of your upper arm. It bends the elbow.',
    },
  ],
  [
    /(?<!\p{L})traps?(?!\p{L})|ترابيس/u,
    {
      ar: 'الترابيس هو العضلة اللي ماشية من رقبتك لكتفك ولأعلى ضهرك.',
      en: 'The traps are the muscles that run from your neck to your shoulders and upper back.',
    },
  ],
  [
    /hamstrings?|(?:عضلات )?خلفيات/,
    {
      ar: 'الرجل الخلفي هي عضلات الفخد من ورا.',
      en: 'The hamstrings are the muscles at the back of your thighs.',
    },
  ],
  [
    /adductors?|عضلات ضامه|(?:ال)?ضامه/,
    {
      ar: 'العضلات الضامة هي اللي في الفخد من جوه. بتضم رجليك على بعض.',
      en: 'The adductors are the muscles on the inside of your thighs. They bring the legs together.',
    },
  ],
];

/** What has more to say for itself where nothing stands beside it. */
const BESIDE_ANOTHER: (typeof TERMS)[number][] = [
  [
    /creatine|كرياتين/,
    {
      ar: 'الكرياتين ممكن يديك عدّة أو عدّتين زيادة في المجموعة، والشغل الزيادة ده بيساعد عضلك يكبر. لو عندك مرض في الكلى، أو فيه حمل أو رضاعة، أو سنك أقل من ١٨، اسأل دكتورك الأول.',
      en: 'Creatine can give you a rep or two more in a set, and that extra work helps your muscles grow. If you have kidney disease, are pregnant or breastfeeding, or are under 18, ask your doctor first.',
    },
  ],
  [
    /(?:losing |burning )?fat(?: loss)?|(?:نزول|حرق|خساره) (?:ال)?دهون/,
    {
      ar: 'نزول الدهون: دهون جسمك بتقل وعضلك بيفضل زي ما هو. ده محتاج تمارين قوة وبروتين، وإن وزنك ينزل بالراحة.',
      en: 'Losing fat: you lose fat and keep your muscle. That takes lifting, protein and losing weight slowly.',
    },
  ],
  [
    /(?:(?:تمارين|تمرين|تدريب) )?(?:ال)?قوه(?!\p{L})|strength(?: training)?(?!\p{L})/u,
    {
      ar: 'القوة: أوزان تقيلة عليك، من ٣ لـ٨ عدّات، وراحة طويلة، عشان ترفع أكتر.',
      en: 'Strength: weights that are heavy for you, 3 to 8 reps and long rests, so that you lift more.',
    },
  ],
  [
    /(?:(?:تمارين|تمرين|تدريب) )?(?:ال)?(?:تضخيم|ضخامه|هايبرتروفي)(?!\p{L})|(?:hypertrophy|muscle|size|bulking)(?: (?:training|building))?(?!\p{L})/u,
    {
      ar: 'التضخيم: أوزان متوسطة، من ٦ لـ١٥ عدّة، ومجموعات أكتر، عشان العضل يكبر.',
      en: 'Muscle growth: medium weights, 6 to 15 reps and more sets, so that your muscles get bigger.',
    },
  ],
  [
    /(?:losing )?weight(?: loss)?|(?:نزول|نقصان|خساره|انقاص) (?:ال)?وزن/,
    {
      ar: 'نزول الوزن: رقم الميزان بيقل، من دهون أو مية أو عضل.',
      en: 'Losing weight means that the scale goes down, whether you lose fat, water or muscle.',
    },
  ],
];

/**
 * Each alternative carries its own ^ and $, because the join gives them nothing in common, and so
 * the question may hold nothing beyond the phrase. Each also names its own group, and exec leaves
 * the names of the others undefined. In “what does rpe mean” the lazy group takes “rpe” and leaves
 * “ mean” to the optional tail; a greedy one would swallow it. The (?! my ) keeps out “what is my
 * bmr”, which asks for a person's own number and not for the word. Backslashes are doubled because
 * these are strings.
 */
const WHAT_IS = new RegExp(
  [
    '^(?:(?:هو|هي|طب|طيب) )*(?:يعني (?:ايه|ايش|شو|وش)|(?:ايه|ايش|شو|وش) (?:حكايه|قصه|موضوع)|(?:ايه|ايش|شو|وش) (?:يعني|معني|هو|هي)|ما (?:معني|هو|هي|المقصود ب))(?: (?:كلمه|حكايه))? (?<asked>.+?)(?: (?:ده|دي|دا|هذا|هذه))?$',
    '^(?:(?:هو|هي) )?(?:كلمه )?(?<before>.+) (?:يعني (?:ايه|ايش|شو|وش)|(?:ده|دي|دا) (?:ايه|يعني ايه)|معنا(?:ه|ها) (?:ايه|ايش|شو|وش))$',
    // "What's this RPE that it says here?"
    '^(?:ايه|ايش|شو|وش) (?:(?:ده|هذا) )?(?<written>(?:ال ?)?[a-z]{2,5})(?: (?:ده|دي|دا|هذا))?(?: (?:اللي|ال)\\p{L}* ?.*)?$',
    "^(?:so )?what(?:(?:'?s| is| are)(?! my )| does| do)(?: an?| the)? (?<english>.+?)(?: means?| stand for)?$",
  ].join('|'),
  'u',
);
/**
 * There is no ^ here, so any lead-in such as “what is the” may come first, but the second side
 * runs to the end of the text. The first side is lazy and stops at the first joining word:
 * “difference between push and pull and legs” gives “push” and “pull and legs”. In Arabic the و is
 * glued to the next word, and the form with a second بين is tried first so that بين doesn't end up
 * in the captured side.
 */
const DIFFERENCE = new RegExp(
  [
    '(?:(?:ال)?فرق|(?:ال)?اختلاف) (?:(?:ايه|ايش|شو|وش|هو) )?(?:ما )?بين (?<one>.+?) (?:و ?بين |و)(?<other>\\p{L}.+)$',
    'differences? between (?<first>.+?) (?:and|&) (?<second>.+)$',
  ].join('|'),
  'u',
);
/** What may stand beside a term that is all a question asks for. */
const BESIDE_TERM =
  /(?<!\p{L})(?:ال|لل|an?|the|in (?:the )?(?:app|gym)|(?:اللي )?(?:في|ف) (?:ال)?(?:تطبيق|جيم|تمرين)|اصلا)(?= |$|\p{L})/gu;
/**
 * How many letters or digits may be left over once a term and the small words beside it are gone.
 * It lets word endings through: “hypertrophy” leaves “y” after /hypertroph/, and “bulking” leaves
 * “ing” after /bulk/, which just fits. “rpe for squats” leaves nine letters, so it counts as a
 * question about more than the term.
 */
const LONGEST_ENDING = 3;

/**
 * A bare list of alternatives, so whoever builds a pattern from it must put it in parentheses. Its
 * own groups don't capture: a capturing one would shift the arguments that withBothKits receives
 * from WITH_EITHER.
 */
const KITS = 'dumbbells?|barbells?|cables?|machines?|(?:ال)?(?:دا?مبل\\p{L}*|بار|كيبل|جهاز)';
/** "The difference between dumbbells and a barbell for the bench press": of one exercise, done with either. */
const WITH_EITHER = new RegExp(
  `(${KITS})( (?:and|or|vs|versus) (?:an? |the )?| و| ولا | او )(${KITS}) (?:for|in|on|at|في|ف|ل|ب) ?(?:the |ال)?(\\p{L}+(?: press)?)`,
  'u',
);
/**
 * termsAsked looks up each side of a comparison by itself, so a lift named once at the end has to
 * be given to both. “difference between dumbbells and a barbell for the bench press” becomes
 * “difference between dumbbell bench press and a barbell bench press”, provided that the lift is
 * known. Text without such a pair comes back unchanged, and termsAsked uses that as a test.
 */
const withBothKits = (text: string): string =>
  text.replace(WITH_EITHER, (all, one: string, and: string, other: string, lift: string) => {
    // The pattern accepts any word after “for” or “in”, so the lift is checked first. When it
    // names no exercise, the whole match goes back as it was and the two kits can still be
    // explained as words.
    if (usualExercisesIn(lift).length === 0) return all;
    // Takes off the Arabic article or the English plural, since the kit now stands next to the
    // name of a lift: “dumbbells” becomes “dumbbell”, and الدمبل becomes دمبل.
    const [first, second] = [one, other].map((kit) => kit.replace(/^ال|s$/g, ''));
    // The script of the lift sets the word order: Arabic puts the kit after the lift, English
    // before it. So الدمبل والبار في البنش turns into بنش دمبل وبنش بار. The joining words are put
    // back with their own spaces, which DIFFERENCE needs to find the border between the two sides.
    return /[ء-ي]/.test(lift)
      ? `${lift} ${first}${and}${lift} ${second}`
      : `${first} ${lift}${and}${second} ${lift}`;
  });

/** What the words mean that a folded question asks for, where it asks for nothing else. */
export function termsAsked(folded: string): readonly LocalizedText[] | undefined {
  // The kits are rewritten first, then punctuation and filler words become spaces, and only then
  // are runs of spaces collapsed and the ends trimmed. The patterns below count on single spaces,
  // and WHAT_IS on clean ends: “what exactly is rpe?” has to arrive as “what is rpe”. Hyphens
  // stay, because a tempo such as 3-1-1 is recognised by them.
  const text = withBothKits(folded)
    .replace(/[؟?!.«»“”"']+|(?<!\p{L})(?:even|exactly|actually|اصلا|بالظبط)(?!\p{L})/gu, ' ')
    .replace(/ {2,}/g, ' ')
    .trim();
  // This has to be tried before WHAT_IS, which would also match “what is the difference between
  // lats and traps” and take “difference between lats and traps” for one single term.
  const both = DIFFERENCE.exec(text)?.groups;
  const alone = both ? undefined : WHAT_IS.exec(text)?.groups;
  // The groups of the alternatives that didn't match are present but undefined, hence the filter.
  // What remains is two parts for a difference, in the order of the question, one part for a plain
  // “what is”, and none where neither pattern matched, which ends in undefined below.
  const asked = Object.values(both ?? alone ?? {}).filter((part) => part !== undefined);
  // Beside strength, "تضخيم" is a way to lift and none to eat.
  const isOfLifting = asked.some((part) => /قوه|strength/.test(part));
  // Keeps one slot for each part, undefined where nothing fits, so that the count can be checked
  // later. With strength in the question, BESIDE_ANOTHER comes first: next to “strength”,
  // “hypertrophy” gets the text with 6 to 15 reps and not the one from TERMS. Otherwise the
  // ordinary tables win, and BESIDE_ANOTHER and the exercises are a last resort for differences
  // only. So “what is creatine” finds nothing here, while “difference between creatine and
  // protein” explains both.
  const meanings = asked.map(
    (part) =>
      (isOfLifting ? meaningOf(part, BESIDE_ANOTHER) : undefined) ??
      meaningOf(part) ??
      (both && (meaningOf(part, BESIDE_ANOTHER) ?? exerciseMeant(part))),
  );
  // True only where withBothKits rewrote the question, meaning that both sides are now the same
  // lift with different equipment.
  const isOfOneLift = withBothKits(folded) !== folded;
  // Normally a side that is itself a gym term is explained as a word and not compared as an
  // exercise. A rewritten question skips that check, because a short lift would fail it: “dumbbell
  // row” leaves only “row”, three letters, so meaningOf would take it for the word “dumbbell”.
  const areExercises =
    both && asked.every((part) => (isOfOneLift || !meaningOf(part)) && exerciseMeant(part));
  // A difference always has exactly two parts, which fill the two parameters in the order they
  // were asked. exerciseMeant has already shown for both that the first exercise found has muscles
  // to tell.
  const compared = areExercises && comparedWith(...asked.map((part) => exercisesIn(part)[0]));
  // The comparison goes ahead of the plain meanings because it adds a closing text on which
  // exercise to choose. The meanings alone would only describe the two one after the other.
  if (compared) return compared;
  const known = meanings.filter((meaning) => meaning !== undefined);
  // It is all or nothing: if one side of a difference is unknown, the result is undefined and not
  // half an answer. The Set compares objects by identity, so two words that share one text give a
  // single entry. Some texts still hold placeholders at this point, such as {starchFoods} in the
  // one about carbs; whoever shows them has to fill those in.
  return known.length > 0 && known.length === meanings.length ? [...new Set(known)] : undefined;
}

/** What two exercises are for, and whether it matters which one is done. */
export function comparedWith(firstId = '', secondId = ''): readonly LocalizedText[] | undefined {
  // Both ids default to an empty string, so a caller may pass on a lookup that found nothing.
  const [one, other] = [exerciseById(firstId), exerciseById(secondId)];
  // An exercise without a text adds an empty list, which flatMap drops. The length therefore tells
  // whether both have one.
  const told = [firstId, secondId].flatMap((id) => whatItTrains(id) ?? []);
  // The length also covers an exercise that exists but has no direct muscles. The checks on the
  // exercises themselves let the compiler treat them as present in the lines below.
  if (!one || !other || told.length < 2) return undefined;
  // A single muscle in common is enough. If one exercise lists chest and triceps and the other
  // only chest, they count as doing the same job.
  const isShared = directMuscles(one).some((muscle) => directMuscles(other).includes(muscle));
  // The result is always three texts: the first exercise, the second, and then the advice, in the
  // order of the arguments.
  return [...told, isShared ? EITHER_WILL_DO : NEITHER_IS_BETTER];
}
/**
 * This and the other constants below the functions get their values only when the module has
 * finished loading. The functions above may name them earlier in the text, but none of them may be
 * called while the module is still being evaluated.
 */
const EITHER_WILL_DO: LocalizedText = {
  ar: 'التمرينين بيقوّوا نفس العضلة: اختار اللي يريّحك وتعرف تزوّد وزنه أو عدّاته. عايز واحد منهم أكتر في خطتك؟ قولّي «بحب» واسمه.',
  en: 'Both build the same muscle: choose the one that feels right and that you can keep adding weight or reps to. To get either of them more often, tell me “I like” and its name.',
};
/**
 * Says outright that each exercise trains a different muscle, so it fits only where the two lists
 * of direct muscles have nothing in common.
 */
const NEITHER_IS_BETTER: LocalizedText = {
  ar: 'مفيش واحد أحسن: كل واحد لعضلة، والاتنين بيكمّلوا بعض. عايز واحد منهم أكتر في خطتك؟ قولّي «بحب» واسمه.',
  en: 'Neither is better: each trains a different muscle, and they go well together. To see one of them more often, tell me “I like” and its name.',
};
/** What an exercise is for, beside another. */
const exerciseMeant = (asked: string): LocalizedText | undefined =>
  usualExercisesIn(asked).length > 0 ? whatItTrains(exercisesIn(asked)[0]) : undefined;

/**
 * Gives one sentence with the name of the exercise and its direct muscles. The default lets
 * exerciseMeant hand over the first result of a search even when the search was empty. Callers
 * also use the result as a test: undefined means that there is nothing to say about this exercise.
 */
export function whatItTrains(exerciseId = ''): LocalizedText | undefined {
  const exercise = exerciseById(exerciseId);
  // An unknown exercise gets an empty list, so the same check on the length below covers it along
  // with an exercise that has no direct muscles.
  const muscles = exercise ? directMuscles(exercise) : [];
  // Without the check on the length, the sentence would end after the colon with no muscle named.
  return exercise && muscles.length > 0
    ? filledText(TRAINS, { exercise: exercise.name, muscles: textList(muscles.map(muscleText)) })
    : undefined;
}
/**
 * The names in braces must be the keys that whatItTrains passes to filledText, in both languages.
 * Renaming one means changing all three places.
 */
const TRAINS: LocalizedText = {
  ar: '{exercise}: بيشغّل {muscles}.',
  en: '{exercise} trains: {muscles}.',
};

/**
 * Returns the meaning of the first entry that covers nearly all of what was asked. Unlike termIn
 * it doesn't stop at the first pattern that matches: an entry that leaves too much unexplained is
 * passed over and the search goes on. By default TERMS is searched before PLAIN_TERMS, so the more
 * specific terms have the first say. An entry whose own meaning is undefined gives undefined too,
 * the same as no entry at all.
 */
const meaningOf = (asked: string, terms = [...TERMS, ...PLAIN_TERMS]): LocalizedText | undefined =>
  terms.find(([words]) => {
    // A space takes the place of the term so that the words on either side don't run together;
    // BESIDE_TERM needs to see where a word starts. The patterns have no g flag, so only the first
    // occurrence goes. Adding one would also make termIn unreliable, since test would then
    // remember its position between calls.
    const rest = asked.replace(words, ' ');
    // An unchanged text means that the pattern didn't match. Otherwise the small words go first,
    // then everything that is neither letter nor digit, and the rest is counted. “rpe in the app”
    // leaves nothing and passes. Digits count as well: “tempo 3-1-1” leaves “311”, which is
    // exactly the limit.
    return (
      rest !== asked && rest.replace(BESIDE_TERM, '').replace(/[^\p{L}\p{N}]/gu, '').length <= LONGEST_ENDING
    );
  })?.[1];
