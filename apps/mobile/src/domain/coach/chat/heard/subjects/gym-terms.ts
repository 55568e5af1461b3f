import type { LocalizedText } from '@velmo/contracts';
import { FORMAT_EXPLANATIONS } from '../../crossfit/format-explanations';

/** What people hear in the gym and ask for, the more special first. */
const TERMS: readonly (readonly [words: RegExp, meaning: LocalizedText | undefined])[] = [
  [/amrap|ا?مراب/, FORMAT_EXPLANATIONS.amrap],
  [/emom|ا?يموم/, FORMAT_EXPLANATIONS.emom],
  [/tabata|تاباتا/, FORMAT_EXPLANATIONS.tabata],
  [
    /super ?-?sets?|سوبر ?سي?تس?/,
    {
      ar: 'سوبرسِت: تمرينين ورا بعض من غير راحة بينهم، والراحة بعد الاتنين.',
      en: 'A superset is two exercises back to back: you rest after both, not in between.',
    },
  ],
  [
    /drop ?-?sets?|دروب ?سي?تس?/,
    {
      ar: 'دروب سِت: بعد آخر مجموعة بتخفف الوزن وتكمّل عدّات على طول من غير راحة.',
      en: 'A drop set goes on after your last set: you take weight off and keep lifting without a rest.',
    },
  ],
  [
    /(?<!\p{L})rpe(?!\p{L})|ار ?بي ?(?:اي|ايه)(?!\p{L})/u,
    {
      ar: 'RPE: المجموعة كانت صعبة قد إيه من ١٠. ٨ يعني كان فاضلك عدّتين، و١٠ يعني مفيش ولا عدّة.',
      en: 'RPE is how hard a set was, out of 10: at 8 you had 2 reps left, at 10 none.',
    },
  ],
  [
    /(?<!\p{L})rir(?!\p{L})|(?<!\p{L})reserve|احتياطي/u,
    {
      ar: 'RIR: كام عدّة كنت لسه تقدر تعملها لما وقفت المجموعة.',
      en: 'RIR is how many more reps you could have done when you ended a set.',
    },
  ],
  [
    /(?<!\p{L})(?:1 ?rm|one.?rep max)(?!\p{L})|ون ?ار ?ام/u,
    {
      ar: '1RM: أتقل وزن تقدر ترفعه مرة واحدة.',
      en: '1RM is the heaviest weight that you can lift once.',
    },
  ],
  [
    /(?<!\p{L})prs?(?!\p{L})|personal record/u,
    {
      ar: 'PR: رقمك الشخصي، يعني أحسن رفعة عملتها.',
      en: 'A PR is your personal record, the best lift you have done.',
    },
  ],
  [
    /deload|ديلود|دي لود|(?:ال)?اسبوع (?:ال)?(?:خفيف|تخفيف)/,
    {
      ar: 'الديلود أسبوع تخفيف: مجموعات أقل وأوزان أخف، عشان جسمك يرتاح ويكمّل.',
      en: 'A deload is a lighter week: fewer sets and lighter weights, so that your body can rest and go on.',
    },
  ],
  [
    /progressive overload|overload|اوفر ?لود/,
    {
      ar: 'يعني تزوّد الوزن أو العدّات شوية شوية، عشان جسمك يفضل يتطوّر. خطتك بتعمل كده لوحدها.',
      en: 'You add a little weight or a few reps over time, so that your body keeps adapting. Your plan does it for you.',
    },
  ],
  [
    /hypertroph|هايبر ?تروفي/,
    {
      ar: 'هايبرتروفي: العضلة تكبر. ده هدف «حجم» في برنامجك.',
      en: 'Hypertrophy means that a muscle grows: the goal “size” in your program.',
    },
  ],
  [
    /compound|isolation|مركب|عزل/,
    {
      ar: 'التمرين المركّب بيشغّل كذا عضلة مع بعض، زي السكوات. العزل بيشغّل عضلة واحدة، زي الباي.',
      en: 'A compound exercise works several muscles at once, like the squat. Isolation works one, like the curl.',
    },
  ],
  [
    /(?<!\p{L})ppl(?!\p{L})|push.? ?pull|بوش ?بول|دفع وسحب/u,
    {
      ar: 'بوش بول ليجز: يوم لعضلات الدفع (صدر وكتف وتراي)، ويوم للسحب (ضهر وباي)، ويوم للرجل.',
      en: 'Push, pull, legs: one day for what pushes (chest, shoulders, triceps), one for what pulls (back, biceps), one for legs.',
    },
  ],
  [
    /upper.{0,5}lower|ابر ?لور|علوي (?:و|و ?ال)?سفلي/,
    {
      ar: 'تقسيمة علوي وسفلي: يوم لنص الجسم اللي فوق، ويوم للرجل.',
      en: 'Upper/lower: one day for the upper half of the body, the next for the legs.',
    },
  ],
  [
    /macros?|ماكرو/,
    {
      ar: 'الماكروز: البروتين والكارب والدهون في أكلك.',
      en: 'Macros are the protein, carbs and fat in your food.',
    },
  ],
  [
    /calorie deficit|deficit|عجز/,
    {
      ar: 'عجز السعرات: تاكل أقل شوية من اللي جسمك بيحرقه، فوزنك ينزل.',
      en: 'A calorie deficit: you eat a little less than your body uses, so your weight goes down.',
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
    /(?<!\p{L})bmi(?!\p{L})|كتله الجسم/u,
    {
      ar: 'BMI رقم من وزنك وطولك. مش بيفرّق بين العضل والدهون، فمش بيحكم على اللي بيتمرن.',
      en: "BMI is a number worked out from your weight and height. It can't tell muscle from fat, so it says little about people who lift.",
    },
  ],
  [
    /carb(?:s|ohydrat\p{L}*)?(?!\p{L})|كارب|كربوهيدرات/u,
    {
      ar: 'الكارب هو النشويات والسكر: رز، عيش، مكرونة، فاكهة. ده وقود التمرين.',
      en: 'Carbs are starch and sugar: rice, bread, pasta, fruit. They are the fuel of your workouts.',
    },
  ],
  [
    /working sets?|مجموع\p{L}* (?:ال)?اساسي/u,
    {
      ar: 'المجموعة الأساسية هي الشغل الحقيقي بوزنك المعتاد، بعد مجموعات الإحماء الخفيفة.',
      en: 'A working set is the real thing, with your usual weight, after the light warm-up sets.',
    },
  ],
  [
    /warm.?up sets?|مجموع\p{L}* (?:ال)?(?:احماء|تسخين)/u,
    {
      ar: 'مجموعة الإحماء نفس التمرين بوزن خفيف، عشان جسمك يجهز للوزن الحقيقي.',
      en: 'A warm-up set is the same exercise with a light weight, to get ready for the real one.',
    },
  ],
  [
    /(?<!\p{L})tempo(?!\p{L})|تيمبو|تمبو/u,
    {
      ar: 'التيمبو سرعة الحركة: كام ثانية وانت بتنزل، وتستنى، وتطلع.',
      en: 'Tempo is how fast you move: the seconds down, held, and up.',
    },
  ],
  [
    /to failure|للفشل/,
    {
      ar: 'للفشل يعني تكمّل لحد ما تبقى مش قادر تعمل عدّة تانية صح. مش محتاجه في كل مجموعة.',
      en: "To failure means until you can't do one more good rep. You don't need it in every set.",
    },
  ],
  [
    /(?<!\p{L})hiit(?!\p{L})|(?<!\p{L})هيت(?!\p{L})/u,
    {
      ar: 'HIIT: دقيقة مجهود عالي ودقيقة هادية، وتعيدهم كام مرة.',
      en: 'HIIT is a short hard effort, then an easy one, repeated a few times.',
    },
  ],
  [
    /circuits?(?!\p{L})|(?<!\p{L})(?:ال)?داير[هة](?!\p{L})/u,
    {
      ar: 'الدايرة كام تمرين ورا بعض، وبعدهم راحة، وتعيدهم من الأول.',
      en: 'A circuit is several exercises in a row, then a rest, and again from the top.',
    },
  ],
  [
    /(?<!\p{L})core(?!\p{L})|(?<!\p{L})(?:ال)?كور(?!\p{L})/u,
    {
      ar: 'الكور عضلات البطن والضهر اللي بتثبّت وسطك.',
      en: 'Your core is the muscles of belly and back that keep your middle steady.',
    },
  ],
  [
    /full.?body|(?:ال)?جسم (?:كله|كامل|ال?كامل)|فول ?بودي/,
    {
      ar: 'الجسم كله يعني التمرين الواحد فيه رجل وصدر وضهر وكتف، مش عضلة واحدة. مناسب لو بتتمرن يومين تلاتة في الأسبوع.',
      en: 'Full body means that one workout trains legs, chest, back and shoulders, not a single muscle. It suits two or three days a week.',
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
      ar: 'الميزوسايكل مرحلة كام أسبوع: المجهود بيزيد كل أسبوع، وآخر أسبوع أخف. خطتك ماشية كده لوحدها.',
      en: 'A mesocycle is a block of a few weeks: the effort rises each week, and the last one is lighter. Your plan does it for you.',
    },
  ],
  [
    /(?<!\p{L})(?:program|routine)s?(?!\p{L})|برنامج|روتين/u,
    {
      ar: 'البرنامج خطتك كلها: هدفك وأيامك ووقتك، وتمارينه بتتجهز لوحدها. الروتين تمرين بتركّبه انت، وتبدأه وقت ما تحب.',
      en: 'Your program is the whole plan: goal, days and time, and its workouts are made for you. A routine is a workout that you put together yourself and start when you like.',
    },
  ],
  [
    /(?<!\p{L})volume(?!\p{L})|فوليوم|حجم (?:ال)?(?:تمرين|تمارين|تدريب)/u,
    {
      ar: 'حجم التمرين هو شغلك كله: عدد المجموعات الأساسية لكل عضلة، أو الوزن مضروب في العدّات.',
      en: 'Volume is how much work you do: the working sets for each muscle, or all the weight times the reps.',
    },
  ],
  [
    /(?<!\p{L})(?:k?cals?|calories?)(?!\p{L})|سعر(?:ه|ات|تين)(?!\p{L})|كالوري/u,
    {
      ar: 'السعرات هي الطاقة اللي في الأكل. لو أكلت أقل من اللي جسمك بيحرقه وزنك ينزل، ولو أكتر يزيد.',
      en: 'Calories (kcal) are the energy in food. Eat less than your body uses and you lose weight, eat more and you gain it.',
    },
  ],
  [
    /mobility|موبيليتي/,
    {
      ar: 'الموبيليتي إنك تحرّك المفصل لآخره براحتك.',
      en: 'Mobility is moving a joint through its whole range with ease.',
    },
  ],
];

/** The word of the gym that a folded question asks about. */
export const termIn = (text: string): LocalizedText | undefined =>
  TERMS.find(([words]) => words.test(text))?.[1];
