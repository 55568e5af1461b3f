/*
 * Holds the short answers to "why?" questions in Arabic and English, and turns their bodies into
 * runs that can be drawn plain or bold. The catalog's ids come from the keys of one object, so the
 * id type, the lookup table and the list of ids follow it without further edits. A body goes from
 * the table through whySegments, which splits it at the marks; plainWhy takes the same path and
 * joins the runs again. Nothing here changes after loading, so the order of calls doesn't matter.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { AppPath } from '../basics/navigation/paths';

/** A short answer to a "why?" that a screen may raise. */
export type WhyEntry = {
  /**
   * Plain text: whySegments is applied to bodies alone, so a "**" put in a title would not be
   * taken out here.
   */
  readonly title: LocalizedText;
  /**
   * A second line for what the title can't say, such as that readiness is an estimate and not a
   * medical test. It is left out where the title is enough, so a reader of an entry has to expect
   * undefined. Like the title, it holds no marks for bold.
   */
  readonly subtitle?: LocalizedText;
  /** Pairs of "**" stand around what is bold. */
  readonly body: LocalizedText;
  /**
   * The path and its label come together or not at all, so there can't be a link without words.
   * The type AppPath makes a path that it doesn't know fail to compile. The label names the place
   * it leads to, such as "Recovery" for the readiness entry.
   */
  readonly learnMore?: { readonly href: AppPath; readonly label: LocalizedText };
};

/**
 * The key of each entry is its public id, so renaming one changes WhyId and breaks the callers
 * that use the old name. "satisfies" checks each entry against WhyEntry but keeps the exact keys;
 * a plain annotation as a Record would widen them to string. The figures are written into the
 * prose, not computed: a change to 10 gems per workout has to be made in both languages here, and
 * in the finish note of TOUR_COPY. Both bodies of an entry need the same number of bold runs,
 * which a test compares.
 */
const ENTRIES = {
  weight: {
    title: { ar: 'ليه الوزن ده؟', en: 'Why this weight?' },
    body: {
      ar: 'بناخد أدق مصدر عندنا، بالترتيب ده: **مجموعاتك المسجّلة** في التمرين، **وزن كتبته بنفسك**، **تمرين مشابه** (وأخف شوية)، أو **تقدير للبداية** من وزن جسمك وخبرتك. وبعدها بنقرّب الوزن لأقرب وزن موجود في أجهزتك.',
      en: 'We take the best source we have, in this order: **your logged sets** of the exercise, **a weight you entered**, **a similar exercise** (a bit lighter), or **a starting estimate** from your bodyweight and experience. Then we round it to a weight you can set with your equipment.',
    },
  },
  gems: {
    title: { ar: 'الجواهر بتيجي منين؟', en: 'Where do gems come from?' },
    subtitle: {
      ar: 'نقاط تشجيع على الالتزام، مش فلوس',
      en: "Points for consistency; you can't spend them",
    },
    body: {
      ar: 'كل تمرين تخلّصه بـ١٠ جواهر (الكارديو والإطالة محسوبين)، وكل وسام بـ٢٥ إلا «أول خطوة». لو عدّلت تمرين أو مسحته، بنحسب جواهرك من جديد. تسجيل أكلك أو وزنك مالوش جواهر.',
      en: 'Each completed workout earns 10 gems (cardio and stretching count), and each badge 25, except “First step”. If you correct or delete a workout, your gems are recalculated. Logging food or your weight earns none.',
    },
  },
  level: {
    title: { ar: 'المستوى ده يعني إيه؟', en: 'What is this level?' },
    body: {
      ar: 'مستواك بيعلى بالجواهر: المستوى ٢ عند ٥٠ جوهرة، و٣ عند ٢٠٠، و٤ عند ٤٥٠، و٥ عند ٨٠٠ (كل مستوى محتاج أكتر شوية). بيقيس الالتزام، مش القوة.',
      en: 'Your level rises with your gems: level 2 at 50 gems, 3 at 200, 4 at 450, 5 at 800 (each level takes a bit more). It measures consistency, not strength.',
    },
  },
  streak: {
    title: { ar: 'أسابيع الالتزام بتتحسب إزاي؟', en: 'How is the streak counted?' },
    body: {
      ar: '🔥 = أسابيع ورا بعض خلّصت فيها كل تمارينك. الأسبوع بيتحسب أول ما تكمّله. أول أسبوع بيتحسب من يوم ما بدأت. الكارديو والمرونة بين التمارين بيزوّدوا جواهرك، وأيام الراحة عمرها ما بتقطع الالتزام.',
      en: '🔥 counts the weeks in a row in which you did all your workouts. This week counts once you complete it. Your first week counts from the day you began. Cardio and mobility between workouts earn gems, and rest days never break a streak.',
    },
    learnMore: { href: '/goals', label: { ar: 'أهدافك', en: 'Your goals' } },
  },
  badges: {
    title: { ar: 'الأوسمة بتتاخد إزاي؟', en: 'How are badges earned?' },
    body: {
      ar: 'للتمارين: أول تمرين، وبعده ١٠ و٢٥ و٥٠ و١٠٠. للكارديو: أول ٥ دقايق، و١٥٠ دقيقة في أسبوع. للمرونة: أول ١٠ دقايق. للالتزام: أول أسبوع كامل، و٤ أسابيع و١٢ أسبوع ورا بعض، وشهر كامل، و٣ شهور ورا بعض. كل وسام بـ٢٥ جوهرة، و«أول خطوة» للذكرى بس.',
      en: 'For workouts: the 1st, 10th, 25th, 50th and 100th. For cardio: the first 5 minutes, and 150 minutes in a week. For mobility: the first 10 minutes. For consistency: the first full week, 4 and 12 weeks in a row, a full month, and 3 months in a row. Each adds 25 gems, except “First step”.',
    },
    learnMore: { href: '/goals', label: { ar: 'الأهداف والأوسمة', en: 'Goals & badges' } },
  },
  mastery: {
    title: { ar: 'محطات العضلات', en: 'Muscle milestones' },
    body: {
      ar: 'بنعدّ مجموعاتك لكل عضلة: المجموعة بتتحسب واحدة للعضلة الأساسية، ونص للعضلة المساعدة. المحطات عند ٢٥ و٧٥ و٢٠٠ و٥٠٠ مجموعة. ده مقياس تمرين، مش حجم عضل.',
      en: 'This counts how much you train each muscle: a set that trains it directly counts as 1, and a set where it only helps counts as half. The milestones are at 25, 75, 200 and 500 sets. It shows how much you trained, not muscle size.',
    },
  },
  strengthRank: {
    title: { ar: 'رانك القوة بيتحسب إزاي؟', en: 'How is the strength rank calculated?' },
    body: {
      ar: 'بنقسم أقصى وزن متوقع ليك على وزن جسمك، ونقارنه بجداول قوة منشورة، من البرونز للماس. جوه كل رانك بتبدأ من ٣، وأعلى درجة ١. مش ترتيب بين الناس في فيلمو. وانت اللي بتختار جدول الرجالة أو الستات. محتاجين مجموعة من ١ لـ١٠ عدّات في آخر سنة.',
      en: "We divide your estimated max by your bodyweight and compare the result with published strength tables. That gives your rank, from Bronze to Diamond. Within each rank you start at III and work up to I. It isn't a ranking among Velmo's users. You choose the men's or the women's table. We need a set of 1 to 10 reps from the last 12 months.",
    },
  },
  readiness: {
    title: { ar: 'الألوان دي معناها إيه؟', en: 'What do the colours mean?' },
    subtitle: { ar: 'تقدير، مش قياس طبي', en: 'An estimate, not a medical test' },
    body: {
      ar: 'تقدير من تمرينك وإحساسك، مش قياس طبي. **أحمر، تعبان، خفّف:** عضلة اتمرّنت من قريب. **برتقالي، تعبان شوية:** لسه بترتاح. **أصفر، غالباً جاهز.** **رمادي، مفيش بيانات:** لسه ما اتسجّلش عليها حاجة. أي تكسير أو ألم تسجّله بيخلّي العضلة حمرا ٢٤ ساعة.',
      en: 'An estimate from your training and feedback, not a medical test. **Red, Go lighter:** trained recently. **Orange, Somewhat tired:** still recovering. **Yellow, Likely ready.** **Grey, No data:** nothing logged yet. A muscle you report as sore or painful stays red for 24 hours.',
    },
    learnMore: { href: '/recovery', label: { ar: 'الاستشفاء', en: 'Recovery' } },
  },
  energy: {
    title: { ar: 'بنسأل عن طاقتك ليه؟', en: 'Why do we ask about your energy?' },
    body: {
      ar: 'لو طاقتك قليلة، بنخفف تمرين النهارده.',
      en: "If you're low on energy, we make today's workout easier.",
    },
  },
  todayChoice: {
    title: { ar: 'ليه التمرين ده النهارده؟', en: 'Why this workout today?' },
    body: {
      ar: 'اخترناه على حسب برنامجك ومواعيدك، والعضلات اللي ارتاحت، وأجهزة مكانك، والوقت اللي معاك. تحب غيره؟ غيّره، أو قول لكيفو.',
      en: 'It comes from your program and schedule, the muscles that are ready, the equipment where you train and the time you have. Want another one? Change it, or tell Kivo.',
    },
  },
  stopping: {
    title: { ar: 'أوقّف المجموعة إمتى؟', en: 'When do I stop a set?' },
    body: {
      ar: 'قبل ما العضلة تتعب خالص: لما تحس إن فاضلك كام عدّة بنفس طريقة الأداء. مش عارف تقدّرها؟ أول ما الحركة تبطأ غصب عنك، كفاية كده.',
      en: 'Before the muscle gives out: when you feel that you have only a few good reps left. Hard to tell? Stop as soon as you slow down without meaning to.',
    },
  },
  rir: {
    title: {
      ar: 'إمتى توقّف المجموعة، ويعني إيه «احتياطي»؟',
      en: 'When do I stop a set, and what does “in reserve” mean?',
    },
    body: {
      ar: 'كام عدّة مظبوطة كنت تقدر تعملها كمان. «٢ احتياطي» يعني تقف وفاضلك عدّتين. لو لسه بتبدأ، خلّيها «٣ احتياطي». مش واضحة؟ سيبها فاضية.',
      en: 'How many more good reps you could have done. “2 in reserve” means you could have done 2 more. New to training? Aim for “3 in reserve”. Not sure? Leave it blank.',
    },
  },
  e1rm: {
    title: { ar: 'أقصى وزن متوقع لعدّة واحدة', en: 'Estimated max' },
    body: {
      ar: 'بنقدّر أقصى وزن ترفعه من وزن المجموعة وعدّاتها (معادلة Epley)، من غير ما تختبره. أي مجموعة أطول من ١٢ عدّة بنحسبها ١٢. بنقارن نفس التمرين على نفس الجهاز بس.',
      en: 'We estimate your max from the weight and reps of your sets (the Epley formula), so you never have to test it. A set of more than 12 reps counts as 12. We only compare the same exercise on the same machine.',
    },
  },
  deload: {
    title: { ar: 'يعني إيه أسبوع تخفيف؟', en: 'What is a lighter week?' },
    body: {
      ar: 'أسبوع أخف بعد كام أسبوع تقيل: حوالي نص المجموعات، ووزن أخف بحوالي ١٠٪، وبتوقّف كل مجموعة وانت لسه قادر على حوالي ٤ عدّات. وبعده ترجع لخطتك العادية.',
      en: 'An easier week after some hard ones: about half the sets, weights about 10% lighter, and you stop each set while you could still do about 4 more reps. Then your normal plan comes back.',
    },
    learnMore: { href: '/program', label: { ar: 'برنامجك', en: 'Your program' } },
  },
  rest: {
    title: { ar: 'ليه الراحة دي؟', en: 'Why this rest?' },
    body: {
      ar: 'التمارين الكبيرة زي السكوات راحتها دقيقتين، والصغيرة زي الباي ٩٠ ثانية. لو هدفك القوة: ٣ دقايق للكبيرة ودقيقتين للصغيرة. الراحة أكتر من دقيقة أحسن للعضل. وتقدر تغيّر مدة الراحة.',
      en: "Between sets you rest 2 minutes on big lifts like squats, and 90 seconds on small ones like curls. If your goal is strength, it's 3 minutes on big lifts and 2 on small ones. Resting for more than a minute is better for your muscles. You can change these times.",
    },
  },
  superset: {
    title: { ar: 'ليه تمرينين من غير راحة بينهم؟', en: 'Why no rest between two exercises?' },
    body: {
      ar: 'مجموعة من التمرين الأول، وعلى طول مجموعة من التاني، وبعدها الراحة. كده بتوفّر وقت لما كل تمرين يشغّل عضلة مختلفة.',
      en: 'You do one set of the first exercise, one of the second right after it, and then rest. It saves time when the two train different muscles.',
    },
  },
  foodGrade: {
    title: { ar: 'الحرف اللي جنب الأكلة معناه إيه؟', en: 'What does the letter next to a food mean?' },
    body: {
      ar: 'ده تقييم من A لـE لكل ١٠٠ جم، محسوب من السكر والدهون المشبعة والملح والألياف والبروتين، وأحسنه A. التقييم الواطي مش معناه تمنع الأكلة، والكمية بتفرق برضه. التوابل مش بتتقيّم. ده مقياس فيلمو، مش Nutri-Score.',
      en: "Foods get a grade from A (the best) to E. We calculate it per 100 g from sugar, saturated fat, salt, fibre and protein. You can still eat foods with a low grade, and your portion counts too. Spices aren't graded. This is Velmo's own grade, not Nutri-Score.",
    },
  },
  macros: {
    title: { ar: 'ليه بروتين وكارب ودهون؟', en: 'Why protein, carbs and fat?' },
    body: {
      ar: 'سعراتك بتيجي من البروتين والكارب والدهون. الأهم سعرات اليوم كله، وبعدها البروتين. لو الكارب أو الدهون زادوا، عادي طول ما سعراتك مظبوطة: العيش مش ممنوع. الأرقام تقدير للبداية، وتقدر تعدّلها.',
      en: "Protein, carbs and fat are where your calories come from. What counts most is the day's calories, and then protein. Going over on carbs or fat is fine while your calories fit, so you can still have bread. The numbers are a starting estimate you can edit.",
    },
  },
  targets: {
    title: { ar: 'هدف السعرات اتحسب إزاي؟', en: 'How was the calorie target set?' },
    body: {
      ar: 'بنحسبه من سنك وطولك ووزنك وحركتك وهدفك، بمعادلة معروفة وفي حدود آمنة. ده تقدير للبداية: عدّله لو وزنك مش ماشي ناحية هدفك.',
      en: "We calculate it from your age, height, weight, activity and goal, using a standard equation and staying within safe limits. It's a starting estimate: adjust it if your weight isn't moving towards your goal.",
    },
    learnMore: { href: '/nutrition-targets', label: { ar: 'أهداف الأكل', en: 'Food targets' } },
  },
  halal: {
    title: { ar: 'ليه مش لاقي أكلات معيّنة؟', en: "Why can't I find some foods?" },
    body: {
      ar: 'الأكل في فيلمو حلال: عمرنا ما بنعرض ولا بنقترح أكل فيه خنزير، أو كحول فوق ٠٫٥ جم في كل ١٠٠ جم، أو جيلاتين مش معروف مصدره. ده ثابت ومش بيتقفل.',
      en: "Food in Velmo is halal: we never show or suggest food with pork, with more than a trace of alcohol (0.5 g per 100 g), or with gelatine of unknown source. This is fixed and can't be turned off.",
    },
  },
  aiConsent: {
    title: { ar: 'إيه اللي بيتبعت للـAI؟', en: 'What is sent to AI?' },
    body: {
      ar: 'الشرح والتعديلات البسيطة بيحصلوا على موبايلك. لما تسأل كيفو الذكي بنبعت سؤالك ومعاه بيانات تمرينك وأكلك وصحتك. لما تطلب تحليل صورة بنبعت الصورة، ولما تطلب مراجعة أدائك بنبعت كام صورة من الفيديو. كل ده بموافقتك بس، وتقدر تسحبها من الإعدادات.',
      en: 'Explanations and simple changes are made on your phone. When you ask Smart Kivo, we send your question with your training, food and health details. For photo analysis, we send the photo, and for a form check, a few pictures from your video. We do this only with your consent, which you can withdraw in Settings.',
    },
    learnMore: { href: '/settings', label: { ar: 'الإعدادات', en: 'Settings' } },
  },
  pelvic: {
    title: { ar: 'تمارين قاع الحوض', en: 'Pelvic floor training' },
    body: {
      ar: 'قسم منفصل واختياري: بتشد قاع الحوض وترخيه (كيجل). عمره ما بيغيّر خطتك ولا حساب تعبك وجاهزيتك، واللي تسجّله فيه بيفضل على موبايلك.',
      en: 'A separate, optional mode: you squeeze and relax your pelvic floor (Kegels). It never affects your plan, fatigue or readiness, and everything you log there stays on your phone.',
    },
  },
  careStages: {
    title: { ar: 'مراحل وضع العناية', en: 'Care mode stages' },
    body: {
      ar: '**١. هدّي:** تنفّس وحركات صغيرة من غير ألم. **٢. تحكّم:** ثبات وتحمّل. **٣. قوّي:** أوزان خفيفة جداً. بتعدّي للمرحلة الجاية بعد جلسات كفاية من غير ألم، أو بألم خفيف مش بيزيد. ده مش علاج، ومش بديل عن دكتور.',
      en: "**1. Calm:** breathing and small movements without pain. **2. Control:** stability and endurance. **3. Strength:** very light weights. You move up a stage after enough sessions without pain, or with mild pain that doesn't get worse. This isn't treatment and doesn't replace a doctor.",
    },
  },
  warmup: {
    title: { ar: 'مجموعات الإحماء', en: 'Warm-up sets' },
    body: {
      ar: 'مجموعات خفيفة قبل المجموعات الأساسية، عشان مفاصلك تسخن. مش بتتحسب في مجموع اللي رفعته ولا في أرقامك الشخصية.',
      en: "Light sets before your working sets, to warm up your joints. They don't count in your totals or records.",
    },
  },
  friendsPrivacy: {
    title: { ar: 'الصحاب بيشوفوا إيه؟', en: 'What do friends see?' },
    body: {
      ar: 'اللي تشغّله بس: أوقات فراغك، وملخص تمارينك، وبداية تمرينك، والتشجيع بينكم. كل حاجة ليها زرار لوحدها في «مين يشوف إيه».',
      en: 'Only what you turn on: your free hours, your workout summaries, the moment you start a workout, and encouragement. Each has its own switch in “Who sees what”.',
    },
    learnMore: { href: '/friends', label: { ar: 'صحاب التمرين', en: 'Gym friends' } },
  },
} satisfies Record<string, WhyEntry>;

/**
 * Taken from the keys, so a new entry extends it by itself. An id with a typing error is then
 * caught by the compiler, and a lookup with a WhyId needs no check for undefined.
 */
export type WhyId = keyof typeof ENTRIES;

/**
 * The wider type lets subtitle and learnMore be read for any id. Without it, TypeScript would know
 * the exact shape of each entry and refuse those fields on the ones that lack them. The freeze
 * acts on ENTRIES itself, as no copy is made, and it reaches the top level only: entries can't be
 * added, removed or replaced, but the objects inside them are not frozen.
 */
export const WHY_CATALOG: Readonly<Record<WhyId, WhyEntry>> = Object.freeze(ENTRIES);
/**
 * Object.keys is typed as returning plain strings, so the cast gives the ids their type back; it
 * holds because the keys come from the same object as WhyId. They keep the order in which the
 * entries are written, from "weight" to "friendsPrivacy", so moving an entry above moves its id
 * here too.
 */
export const WHY_IDS = Object.freeze(Object.keys(ENTRIES) as WhyId[]);

/** What the numbers in the header open. */
export const ENGAGEMENT_WHY = Object.freeze(['streak', 'gems', 'level'] as const);

/**
 * Words that belong to no single entry. Its "learnMore" is a general label, apart from the field
 * of that name in an entry, which has a path and a label of its own. "satisfies" makes sure that
 * each has its texts while the known keys stay exact, so asking for a label that isn't here fails
 * to compile.
 */
export const WHY_COPY = Object.freeze({
  ok: { ar: 'تمام', en: 'OK' },
  askMore: { ar: 'اسأل كيفو أكتر', en: 'Ask Kivo more' },
  learnMore: { ar: 'اعرف أكتر', en: 'Learn more' },
  link: { ar: 'ليه؟', en: 'Why?' },
  yourNumbers: { ar: 'أرقامك', en: 'Your numbers' },
} satisfies Record<string, LocalizedText>);

/**
 * The text comes without its marks. Boldness is read from the place in the split: even is plain,
 * odd is bold. A body that opens with "**1. Calm:** breathing" splits into an empty text, "1.
 * Calm:" and " breathing", so the bold part stands at 1. The empty text may be dropped only after
 * that: filtering first would move "1. Calm:" to 0 and make it plain. A single space between two
 * bold runs isn't empty and stays. A mark that is never closed makes the rest bold.
 */
export type WhySegment = { readonly text: string; readonly bold: boolean };

/** The runs of a body, plain and bold in turn. */
export const whySegments = (body: string): WhySegment[] =>
  body
    .split('**')
    .map((text, index) => ({ text, bold: index % 2 === 1 }))
    .filter(({ text }) => text !== '');

/** An answer where nothing can be bold. */
export const plainWhy = (id: WhyId): LocalizedText => {
  // The body alone is used; a caller that also wants the title, the subtitle or the link has to
  // read the entry itself.
  const { ar, en } = WHY_CATALOG[id].body;
  // Each language is stripped on its own and put in a new object, so the catalog's entry keeps its
  // marks for places that can show bold. A body without marks, such as that of "gems", comes out
  // with the same text.
  return { ar: plain(ar), en: plain(en) };
};

/**
 * Goes through whySegments, so that there is one reading of the marks and a change to them reaches
 * both kinds of output. "**Yellow, Likely ready.** **Grey, No data:** nothing" becomes "Yellow,
 * Likely ready. Grey, No data: nothing": the runs keep their own spaces, so they are joined with
 * nothing between them. An empty body gives no runs and so an empty string. This constant stands
 * below plainWhy, which works because plainWhy reads it only when called; a call while the module
 * is still loading, before this line has run, would throw.
 */
const plain = (body: string): string =>
  whySegments(body)
    .map(({ text }) => text)
    .join('');
