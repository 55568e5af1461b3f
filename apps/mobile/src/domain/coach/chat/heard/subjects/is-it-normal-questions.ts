import type { CommonQuestion } from './newcomers-questions';

/** What people notice in their first month, and want to know whether it is normal. */
export const IS_IT_NORMAL_QUESTIONS: Readonly<Record<string, CommonQuestion>> = {
  notsore: {
    name: { ar: 'لو عضلك ما وجعكش', en: "when you aren't sore" },
    answer: {
      ar: 'مش لازم عضلك يوجعك: الوجع مش مقياس. التمرين بيفيدك طول ما بتقدر على عدّات أكتر أو وزن أكبر أو حركة أصعب من الأول.',
      en: "You don't have to be sore: soreness doesn't show whether a workout was good. Your training is working as long as you manage more reps, more weight or a harder exercise than at first.",
    },
  },
  stitch: {
    name: { ar: 'نغزة في الجنب وانت بتجري', en: 'a stitch while you run' },
    answer: {
      ar: 'نغزة الجنب وانت بتجري عادية وبتروح لوحدها: هدّي، طلّع نفس طويل، ودوس بإيدك على مكانها. وبلاش أكلة كبيرة في الساعتين اللي قبل الجري. لو صدرك وجعك أو مش قادر تاخد نفسك، وقّف وكلّم الإسعاف. ولو وجع جنبك ما راحش لما ارتحت، روح لدكتور النهارده.',
      en: "A stitch in your side is common when you run, and it passes: slow down, take long breaths out, and press your hand on the spot. Don't eat a big meal in the 2 hours before. If your chest hurts or you can't get your breath, stop and call an ambulance. If the pain in your side stays when you rest, see a doctor today.",
    },
  },
  feelmuscle: {
    name: { ar: 'لو مش حاسس بالعضلة وهي بتشتغل', en: "when you don't feel the muscle working" },
    answer: {
      ar: 'في الأول طبيعي. اعمل الحركة أبطأ، خصوصاً وانت راجع، واثبت ثانية في الآخر. لو معاك وزن، خفّفه شوية. والعضلة اللي المفروض تتعب هتلاقيها لما تدوس على صورة التمرين.',
      en: "That's normal at first. Do the movement more slowly, especially on the way back, and hold for a second at the end. If you use a weight, make it a little lighter. To see which muscle should work, tap the exercise's picture.",
    },
  },
  firstkilos: {
    name: { ar: 'أول كام كيلو نزلوا وبعدها الوزن وقف', en: 'losing a lot of weight at first, then nothing' },
    answer: {
      ar: 'طبيعي: أول كام كيلو أغلبهم مية. بعدها الوزن بينزل على مهله، والميزان ممكن يقف أسبوعين وانت ماشي صح. كمّل زي ما انت، ولو فضل واقف ٣ أسابيع، قولّي.',
      en: "That's normal: the first kilos are mostly water. After that it goes more slowly, and the scale may stand still for two weeks even if you do everything right. Go on as you are, and tell me if it hasn't moved for 3 weeks.",
    },
  },
  periodweight: {
    name: { ar: 'الوزن قبل الدورة', en: 'your weight before your period' },
    answer: {
      ar: 'طبيعي، وأغلبه مية مش دهون: كيلو أو اتنين زيادة قبل الدورة، وبينزلوا بعدها بكام يوم. قارني وزنك بنفس الوقت قبل الدورة اللي فاتت.',
      en: "That's normal, and mostly water, not fat: one or two kilos (2 to 4 pounds) more before your period, gone a few days after it. Compare it with your weight at the same time before your last period.",
    },
  },
  wakingtired: {
    name: { ar: 'تصحى تعبان رغم إنك نمت كفاية', en: 'waking up tired after enough sleep' },
    answer: {
      ar: 'غالباً السبب جودة نومك: بلاش قهوة بعد الضهر، ولا أكلة تقيلة ولا موبايل قبل النوم على طول، ونام في ميعاد ثابت. لو بقالك أسبوعين كده، أو بتشخّر جامد، اسأل دكتور: تحليل دم أو اختبار نوم ممكن يبيّن السبب.',
      en: "Most often it's the quality of your sleep. Try this: no coffee in the afternoon, no heavy meal or phone right before bed, and a fixed bedtime. If it has been like this for two weeks, or you snore loudly, ask a doctor: a blood test or a sleep test may show why.",
    },
  },
  longsore: {
    name: { ar: 'وجع عضل مكمّل أكتر من ٣ أيام', en: 'being sore for more than 3 days' },
    answer: {
      ar: 'أطول من المعتاد: يومين تلاتة طبيعي، وبعد أول تمرين ممكن يوصلوا أسبوع. ريّح العضلة دي لحد ما تهدى، وامشي شوية. لو عدّى أسبوع والتكسير لسه موجود، اسأل دكتور، ولو بيزيد بدل ما يقل، روح لدكتور النهارده. ولو العضلة وارمة أوي أو البول غامق زي الشاي، روح الطوارئ حالاً.',
      en: "That's longer than usual: 2 or 3 days are normal, and up to a week after your very first workout. Rest that muscle until the soreness is gone, and walk a little. If it lasts more than a week, ask a doctor; if it gets worse instead of better, see one today. If the muscle is badly swollen, or your urine turns dark like tea, go to an emergency department now.",
    },
  },
  gainatfirst: {
    name: { ar: 'وزنك زاد لما بدأت تتمرن', en: 'gaining weight when you start training' },
    answer: {
      ar: 'طبيعي في أول كام أسبوع: العضل بيخزّن كيلو أو اتنين مية وهو بيتعود على التمرين، ودي مش دهون. كمّل زي ما انت، وبص على الشهر كله.',
      en: "That's normal in the first weeks: muscles hold water while they get used to training. It's a kilo or two (2 to 4 pounds), and not fat. Go on as you are, and look at the whole month.",
    },
    ifUnwell: {
      ar: 'لو رجلك ورمت أو نفسك ضاق، روح لدكتور النهارده.',
      en: "If your legs swell or you're short of breath, see a doctor today.",
    },
  },
  slowerthanothers: {
    name: { ar: 'اللي بيخسوا أسرع منك', en: 'others who lose weight faster' },
    answer: {
      ar: 'كل جسم ليه سرعته: الرجالة واللي وزنهم أكبر غالباً بينزلوا أسرع، حتى بنفس الأكل. قارن نفسك بنفسك من شهر، مش بحد تاني.',
      en: 'Every body has its own pace: men and heavier people usually lose weight faster, even on the same food. Compare yourself with how you were last month, not with anybody else.',
    },
  },
};
