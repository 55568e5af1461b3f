import { joinTexts } from '../../reading';
import type { CommonQuestion } from './newcomers-questions';

/** What people have heard from others, and want to know whether it is so. */
export const IS_IT_TRUE_QUESTIONS: Readonly<Record<string, CommonQuestion>> = {
  repsforfat: {
    name: { ar: 'عدّات كتير للتخسيس', en: 'many reps to lose fat' },
    answer: {
      ar: 'لأ، عدد العدّات مش هو اللي بيخسّس. كتير أو قليل، الاتنين بيبنوا عضل لو آخر عدّتين صعبين. الدهون بتنزل بأكلك وحركتك طول اليوم.',
      en: "No, the number of reps doesn't decide whether you lose fat. Many or few, both build muscle if the last two are hard. Losing fat depends on what you eat and how much you move all day.",
    },
  },
  squatdepth: {
    name: {
      ar: 'تنزل قد إيه في السكوات، وركبتك تعدّي صوابع رجلك ولا لأ',
      en: 'how deep to squat, and knees past the toes',
    },
    answer: {
      ar: 'عادي إن ركبتك تعدّي صوابع رجلك. انزل لحد ما فخدك يبقى موازي للأرض، أو وقّف قبلها لو ده أريح ليك. المهم كعبك على الأرض، وضهرك مفرود، وركبتك في اتجاه صوابعك.',
      en: "It's fine if your knees pass your toes. Go down until your thighs are level with the floor, or stop higher if that feels better. What matters: heels on the floor, a straight back, and knees pointing where your toes point.",
    },
  },
  powderwomen: {
    name: { ar: 'البروتين البودرة للستات', en: 'protein powder for women' },
    answer: {
      ar: 'أيوه، بودرة البروتين تنفع للستات زي الرجالة: دي بروتين من اللبن، مش هرمونات، ومش بتضخّم الجسم. ولو أكلك فيه بروتين كفاية، مش هتحتاجيها. لو عندك حساسية من اللبن، بلاش منها. وفي الحمل والرضاعة، أو لو عندك مرض في الكلى، اسألي دكتورتك الأول.',
      en: "Yes, protein powder suits women as well as men: it's protein from milk, not hormones, and it won't make you bulky. With enough protein in your food you don't need it. If you're allergic to milk, don't take it. If you're pregnant or breastfeeding, or have kidney disease, ask your doctor first.",
    },
  },
  kidneys: {
    name: { ar: 'البروتين والكلى', en: 'protein and your kidneys' },
    answer: {
      ar: 'لأ، البروتين بالكمية المعتادة مش بيضر الكلى السليمة، لا من الأكل ولا من البودرة. لو عندك مرض في الكلى، أو كلية واحدة، دكتورك يحدد الكمية.',
      en: "No, protein in usual amounts doesn't harm healthy kidneys, whether it comes from food or from powder. If you have kidney disease or only one kidney, your doctor decides how much is right.",
    },
  },
  fatburners: {
    name: { ar: 'حبوب حرق الدهون', en: 'fat burner pills' },
    answer: {
      ar: 'لأ، وفّر فلوسك: أغلب حوارق الدهون كافيين وتقريباً مش بتفرق. واللي بيتباع على النت أو في الجيم ممكن يكون فيه حاجات بتضر القلب والكبد. اللي بينزّل الدهون أكل أقل شوية وحركة أكتر.',
      en: 'No, save your money: most fat burners are just caffeine and hardly work. Those sold online or at gyms may contain things that harm the heart and the liver. To lose fat, eat a little less and move more.',
    },
  },
  massgainer: {
    name: { ar: 'الجينر عشان وزنك يزيد', en: 'mass gainers' },
    answer: joinTexts([
      {
        ar: 'مش محتاج ماس جينر: أغلبه سكر، وغالي. الأكل العادي بيعمل نفس الحاجة.',
        en: "You don't need a mass gainer: it's mostly sugar, and expensive. Ordinary food does the same.",
      },
      { ar: 'هتلاقي سعرات كتير في {richFoods}.', en: 'There are plenty of calories in {richFoods}.' },
      { ar: 'زوّد وجبة في اليوم، ووزنك هيزيد.', en: 'Eat one more meal a day, and your weight goes up.' },
    ]),
  },
  teasugar: {
    name: { ar: 'السكر في الشاي والقهوة', en: 'sugar in tea and coffee' },
    answer: {
      ar: 'لأ، معلقتين سكر في كوباية حوالي ٣٠ سعرة، مش هيبوّظوا حاجة. بس ٥ كوبايات في اليوم يعني ١٥٠. قلّل نص معلقة كل أسبوع، ومش هتحس بالفرق. ولو عندك السكر، اسأل دكتورك تاخد قد إيه في اليوم.',
      en: "No, two teaspoons of sugar in a cup are only about 30 kcal, and that's fine. But five cups a day make 150. Take half a teaspoon less each week, and you won't notice. If you have diabetes, ask your doctor how much sugar is right for you.",
    },
  },
  sleepweight: {
    name: { ar: 'السهر والوزن', en: 'too little sleep and your weight' },
    answer: {
      ar: 'السهر ممكن يزوّد وزنك: لما تنام قليل بتجوع أكتر ونفسك بتروح للحلو، وبتتحرك أقل. نام ٧ ساعات على الأقل، وهيبقى أسهل تظبط أكلك.',
      en: 'Short nights can make you gain weight: you get hungrier, especially for sweets, and move less. Sleep for at least 7 hours, and eating well gets easier.',
    },
  },
  napbefore: {
    name: { ar: 'نومة قصيرة قبل التمرين', en: 'a nap before training' },
    answer: {
      ar: 'أيوه، نومة من ٢٠ لـ٣٠ دقيقة بتفوّق. أكتر من كده ممكن تصحى نعسان. وبعدها استنى نص ساعة قبل ما تتمرن.',
      en: 'Yes, a nap of 20 to 30 minutes refreshes you; a longer one can leave you sleepy. After you wake up, wait half an hour before you train.',
    },
  },
  latetraining: {
    name: { ar: 'التمرين بالليل والنوم', en: 'late training and sleep' },
    answer: {
      ar: 'التمرين بالليل مش بيضر، وأغلب الناس بتنام بعده كويس. لو بيطيّر نومك، خلّصه قبل النوم بساعتين، وخلّيه أهدى، وبلاش قهوة بعد العصر.',
      en: "Training at night does no harm, and most people sleep well after it. If it keeps you awake, finish two hours before bed, train less hard, and don't drink coffee after mid-afternoon.",
    },
  },
  inarow: {
    name: { ar: 'تتمرن يومين ورا بعض', en: 'training two days in a row' },
    answer: {
      ar: 'أيوه، لو تاني يوم لعضلات تانية، أو تمرين خفيف. لو مرّنت جسمك كله، سيب يوم راحة بعدها. وأيام خطتك متقسّمة كده.',
      en: 'Yes, if the second day is light or for other muscles. After a full-body workout, take a rest day before the next one. Your plan spreads its days that way.',
    },
  },
  sportcounts: {
    name: { ar: 'رياضتك التانية بتتحسب ولا لأ', en: 'whether another sport counts' },
    answer: {
      ar: 'أيوه، الكورة والسباحة والعجلة كارديو كامل. بس مش بدل تمارين القوة. لو رجلك تعبانة تاني يوم، قولّي وأخفف تمرينك.',
      en: "Yes, football, swimming and cycling are real cardio. They don't replace strength training, though. If your legs are tired the next day, tell me, and I'll make your workout lighter.",
    },
  },
  flabbyarms: {
    says: /دراع|ذراع|زند|زنود|ايد|يدي|dera3|(?<!\p{L})(?:arms?|wings?)(?!\p{L})/u,
    name: { ar: 'شدّ الدراعين', en: 'firming up your arms' },
    answer: {
      ar: 'دراعك بيخس بحاجتين مع بعض: تمارين للدراع، زي الضغط على الحيطة أو الترابيزة، وإن وزنك ينزل بالراحة. محدش بيخس من دراعه بس. الفرق بيبان غالباً بعد شهرين تلاتة.',
      en: "Two things together make your arms slimmer: arm exercises, such as push-ups against a wall or a table, and slow weight loss overall. Nobody loses fat from the arms alone. You'll usually see a difference after two or three months.",
    },
  },
  bigthighs: {
    says: /فخ[ادذو]|رجل|رجول|ساق|فخد|سكوات|thigh|(?<!\p{L})legs?(?!\p{L})|squat|lunge|regl|fekh/u,
    name: { ar: 'تمارين الرجل وحجم الفخاد', en: 'leg exercises and the size of your thighs' },
    answer: {
      ar: 'لأ، تمارين الرجل مش بتكبّر الفخاد فجأة: بتشدّها. والفخاد بتصغر لما جسمك كله يخس شوية شوية، فكمّل التمارين دي.',
      en: "No, leg exercises don't suddenly make your thighs bigger, just firmer, so keep training them. Thighs get slimmer as you slowly lose weight overall.",
    },
  },
  whentoweigh: {
    name: { ar: 'تتوزن إمتى وكل قد إيه', en: 'when and how often to weigh yourself' },
    answer: {
      ar: 'مرة أو اتنين في الأسبوع كفاية: الصبح، بعد ما تدخل الحمام وقبل الفطار، وعلى نفس الميزان. بالليل بتبقى أتقل كيلو أو اتنين، من الأكل والمية. بص على الشهر كله، مش على يوم.',
      en: 'Once or twice a week is enough: in the morning, after the toilet and before breakfast, on the same scale. In the evening you weigh a kilo or two (2 to 4 pounds) more, from food and water. Look at the whole month, not at one day.',
    },
  },
  tapeorscale: {
    name: { ar: 'المتر ولا الميزان', en: 'tape measure or scale' },
    answer: {
      ar: 'الميزان والمتر مع بعض: اوزن نفسك مرة في الأسبوع، وقيس وسطك كل أسبوعين. لو هدومك وسعت والميزان واقف، يبقى غالباً بتخس دهون وبتبني عضل. مقاساتك هنا:',
      en: "Both: the scale once a week, and a tape around your waist every two weeks. If your clothes get loose while your weight stays the same, you're probably losing fat and building muscle. Your measurements are here:",
    },
    placeId: 'photos',
  },
  dietdrinks: {
    name: { ar: 'مشروبات الدايت والزيرو', en: 'diet and zero-sugar drinks' },
    answer: {
      ar: 'الحاجة الساقعة الدايت والزيرو تقريباً من غير سعرات، ومش بتبوّظ نظام أكلك. علبة في اليوم عادي، والمية أحسن لسنانك. والكولا فيها كافيين، فبلاش بالليل.',
      en: "Diet and zero drinks have almost no calories, so they don't stop you losing weight. One a day is fine, and water is kinder to your teeth. Cola has caffeine, so skip it late in the evening.",
    },
  },
  wheytime: {
    name: { ar: 'تاخد البروتين البودرة إمتى', en: 'when to take protein powder' },
    answer: {
      ar: 'في أي وقت يريّحك: قبل التمرين أو بعده مش فارقة. المهم بروتين اليوم كله، من الأكل أو من البودرة.',
      en: 'Whenever it suits you: before or after training makes no difference. What counts is how much protein you get over the whole day, from food or from powder.',
    },
  },
  repspeed: {
    name: { ar: 'سرعة العدّات', en: 'how fast to do your reps' },
    answer: {
      ar: 'بالراحة: ثانية وانت بتزق أو بتشد، وثانيتين تلاتة وانت راجع. لو بتستعجل أو بتتمرجح، العضلة بتشتغل أقل.',
      en: 'Slowly: one second as you push or pull, two or three seconds on the way back. If you rush or swing, the muscle does less of the work.',
    },
  },
  fullbody: {
    name: { ar: 'جسمك كله ولا تقسيمة', en: 'full body or a split' },
    answer: {
      ar: 'طول ما انت مبتدئ، الأحسن تمرّن جسمك كله في كل تمرين: كل عضلة بتتمرن مرتين تلاتة في الأسبوع. التقسيمة بتفيد من أربع أيام وطالع. وخطتك بتختارلك الأنسب على حسب أيامك.',
      en: "While you're new, it's better to train your whole body in each workout: every muscle gets its turn two or three times a week. A split makes sense if you train four days a week or more. Your plan picks what suits the number of days you train.",
    },
  },
  extraworkout: {
    name: { ar: 'تمرين زيادة عن الخطة', en: 'one workout more than planned' },
    answer: {
      ar: 'ممكن من وقت للتاني، لو جسمك مرتاح: تمرين قصير، ولعضل غير اللي اتمرن امبارح، وخلّي يوم في الأسبوع راحة. في «التمرين» دوس «كيفو يجهّزلك تمرين».',
      en: "Yes, now and then, if your body is rested: keep it short, train different muscles from yesterday's, and leave one day a week free. Under “Workout”, tap “Kivo builds a workout”.",
    },
  },
  shortnight: {
    name: { ar: 'التمرين بعد ليلة نومها قليل', en: 'training after a short night' },
    answer: {
      ar: 'أيوه، بس أخف: مجموعات أقل، ومن غير ما توصل للفشل. قولّي «طاقتي قليلة النهارده» وأخفف التمرين. لو نمت أقل من ٥ ساعات ليلتين ورا بعض، ارتاح النهارده ونام.',
      en: "Yes, but go easier: fewer sets, and none to your limit. Tell me “I'm tired today”, and I'll make the workout lighter. If it's the second night in a row with less than 5 hours, rest today and sleep.",
    },
  },
  sixpack: {
    name: { ar: 'عضلات البطن تبان إمتى', en: 'when your abs will show' },
    answer: {
      ar: 'عضلات البطن بتبان لما دهون جسمك كله تقل، وده غالباً بياخد من ٣ شهور لسنة. أغلب الفرق بييجي من الأكل، وتمارين البطن مرتين تلاتة في الأسبوع كفاية.',
      en: 'Abs show once your whole body carries less fat, which usually takes 3 months to a year. Food does most of it; ab exercises two or three times a week are enough.',
    },
  },
};
