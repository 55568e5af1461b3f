/*
 * Holds ready answers, in Arabic and English, to general questions about training, food and the
 * app, with a type that says under which conditions an answer changes or grows. Each record entry
 * is plain data found by its key: patterns, figure names and `number` functions state conditions,
 * but nothing here tests or calls them. Where `figure` or `number` brings up the user's own
 * numbers, `besideNumber` is the shorter text for use next to them, so the general `answer` must
 * also make sense alone. The patterns are lower case and write Arabic with a bare alef and a final
 * ه, so text has to be in that spelling before it is tested. An answer written out here that ends
 * in a colon leads on to a page, and its entry carries a `placeId` for it.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { AskedFigure } from '../../figures/asked-figure';
import { TARGET_WORKED_OUT } from '../../figures/target-origin';
import { joinTexts } from '../../reading';
import { FOOD_WHEN_ILL } from '../food-when-ill';
import { ON_DIZZINESS } from '../on-dizziness';

/** An answer that is true for everybody. */
export type CommonQuestion = {
  /**
   * The topic as a phrase that can stand inside a sentence, not a question or a heading: the
   * English ones in the record start in lower case and have no full stop, such as “home or the
   * gym”. Keep both languages in that form, or a sentence built around the phrase will read
   * wrongly.
   */
  readonly name: LocalizedText;
  /**
   * The general answer, true without any knowledge of the user. It must be complete by itself,
   * since `number` may give undefined and `figure` is optional. A text may hold a slot in braces,
   * such as {lightFoods} in `lateeating` or {meatlessFoods} in `vegprotein`; the slot must have
   * the same name in both languages and has to be filled before anybody sees the text. If the last
   * sentence ends in a colon, set `placeId` as well, or the sentence points at nothing.
   */
  readonly answer: LocalizedText;
  /** Where these words stand beside it, another answer fits. */
  readonly rather?: readonly {
    /**
     * Required here, though `says` on the question itself is optional: an alternative without
     * words of its own could not be told from the main answer. Write the pattern without the g or
     * y flag. These entries are constants shared for as long as the app runs, and with such a flag
     * `test` remembers where it stopped, so the same sentence could match once and fail the next
     * time.
     */
    readonly says: RegExp;
    /**
     * Stands in place of the main answer, so it has to say everything that matters by itself. An
     * alternative has just words and a place: the type gives it no `figure`, `number`, `ifUnwell`
     * or `inCare` of its own. A caution that the main answer contains must therefore be written
     * again here if it still applies.
     */
    readonly answer: LocalizedText;
    /**
     * The page for this alternative, separate from the `placeId` of the question, which may lead
     * somewhere else. Both are plain strings, unlike `figure` with its fixed list of names, so the
     * compiler does not notice a misspelt id.
     */
    readonly placeId?: string;
  }[];
  /** Said after it only where something may be wrong: to everybody else it is a warning of nothing. */
  readonly ifUnwell?: LocalizedText;
  /** For who trains in care mode: what hurts them is no healthy joint. */
  readonly inCare?: LocalizedText;
  /** For whose knee, hip, foot or back is sore, whatever they train. */
  readonly whenSore?: LocalizedText;
  /** Where there is more of it. */
  readonly placeId?: string;
  /** What is said before it: their own numbers, or how often to eat the food that is named. */
  readonly figure?: 'foodToday' | 'targetOrigin' | 'foodGrade' | 'trainingDays' | 'proteinFoods' | 'tomorrow';
  /** The same out of their log, which may be of the exercise that is named. */
  readonly number?: (exerciseIds: readonly string[]) => AskedFigure | undefined;
  /** What is left to say once their own numbers have been told. */
  readonly besideNumber?: LocalizedText;
  /** While the phone has no plan, what is missing for one is the answer. */
  readonly isOfPlan?: true;
  /** Other words in which it is asked, in both languages. */
  readonly words?: string;
  /** Without these words it is another question. */
  readonly says?: RegExp;
  /** Whoever is led to its page with these words is told this instead. */
  readonly isToldOnTheWay?: true;
};

/**
 * A constant of its own because it is exported and also serves as the answer of `taken` below; a
 * change of wording reaches both uses. It has to be declared above the record, which reads it
 * while the module loads. The quoted words are things to tap or to say: “Swap” must match the
 * label on the button, and “The gym is crowded” must stay a sentence that the coach understands.
 * The same holds for the Arabic text, which quotes its own label and sentence.
 */
export const WHEN_TAKEN: LocalizedText = {
  ar: 'دوس «بدّل» على التمرين، وهتلاقي غيره لنفس العضلة. أو العب اللي بعده وارجعله. ولو الجيم كله زحمة، قولّي «الجيم زحمة».',
  en: 'Tap “Swap” on the exercise to get another one that trains the same muscle. Or do the next exercise first and come back to this one. If the whole gym is full, tell me “The gym is crowded”.',
};

/**
 * Used twice by `whytarget`. The general answer joins it after TARGET_WORKED_OUT; `besideNumber`
 * uses it alone, because the figure `targetOrigin` has by then told where the target comes from
 * and the explanation would be heard twice. It ends in a colon, so it fits only beside the
 * `placeId` of the targets page. Like WHEN_TAKEN it must stand above the record, since `joinTexts`
 * runs while the module loads.
 */
const TARGETS_ARE_HERE: LocalizedText = {
  ar: 'تقدر تشوف الأرقام وتغيّرها من هنا:',
  en: 'The numbers, and how to change them, are here:',
};

/** What people ask in their first week. */
export const NEWCOMERS_QUESTIONS: Readonly<Record<string, CommonQuestion>> = {
  losefast: {
    // How much they will lose follows from their own goal.
    says: /^(?!.*(?:اخس|انزل|هخس|هنزل) كام)|طبيعي|عادي|صحي|المفروض/u,
    name: { ar: 'إزاي تخس بسرعة', en: 'how to lose weight fast' },
    answer: {
      ar: 'الآمن إن وزنك ينزل ١٪ في الأسبوع بالكتير، يعني ٦٠٠ جم لو وزنك ٦٠ كيلو، وأبطأ من كده كويس. لو نزل أسرع، بتخسر عضل كمان، والوزن غالباً بيرجع. كُل أقل شوية، وبروتين في كل وجبة، والعب تمارينك، وامشي كل يوم. في الحمل أو الرضاعة أو المرض، اسأل دكتور الأول. أكل النهارده هنا:',
      en: "It's safe to lose up to 1% of your weight a week (600 g if you weigh 60 kg), and slower is fine too. If you lose it faster, you lose muscle too, and the weight often comes back. Eat a little less, have protein in each meal, do your workouts and walk every day. If you're pregnant, breastfeeding or ill, ask a doctor first. Today's food is here:",
    },
    placeId: 'food',
    // Gives the kind of figure to look up, not the figure itself, and ignores the exercise ids, as
    // weight loss belongs to no exercise. With a figure of their own, `besideNumber` leaves out
    // the rule of 1% a week, which for 60 kg makes 600 g and for 80 kg would make 800 g. The
    // `says` above has two ways to match: «هخس كام» fails the first part, because how much they
    // will lose is another question, but «هخس كام طبيعي» still matches through «طبيعي», because it
    // asks what is normal.
    number: () => ({ kind: 'plannedLoss' }),
    besideNumber: {
      ar: 'التزم بسعرات يومك، وكُل بروتين في كل وجبة، والعب تمارينك، وامشي كل يوم. لو أكلت أقل من سعراتك، هتخسر عضل كمان، والوزن غالباً بيرجع. أكل النهارده هنا:',
      en: "Keep to your calorie target, have protein in each meal, do your workouts and walk every day. If you eat less than your target, you lose muscle too, and the weight often comes back. Today's food is here:",
    },
  },
  goodform: {
    name: { ar: 'بتعمل التمرين صح ولا لأ', en: "whether you're doing an exercise right" },
    answer: {
      ar: 'وانت بتتمرن دوس على صورة التمرين: هتلاقي طريقته خطوة خطوة. ابدأ بوزن خفيف وحركة هادية. لو العضلة هي اللي بتتعب ومفيش مفصل بيوجعك، انت غالباً تمام. وممكن أراجع فيديو ليك هنا:',
      en: "In the workout, tap the exercise's picture to see how it's done, step by step. Start with a light weight and move slowly. If the muscle gets tired and no joint hurts, you're most likely doing it right. I can also check a video of one of your sets here:",
    },
    placeId: 'formCheck',
  },
  muscleburn: {
    name: { ar: 'حرقان العضلة وانت بتتمرن', en: 'muscles that burn while you train' },
    answer: {
      ar: 'حرقان العضلة في آخر العدّات طبيعي، وبيروح بعد دقيقة راحة. مش شرط تحس بيه عشان التمرين يفيدك. لو الألم حاد أو في مفصل، وقّف.',
      en: "It's normal for a muscle to burn in the last reps, and the burn is gone after a minute of rest. You don't have to feel it for a workout to do you good. If the pain is sharp or in a joint, stop.",
    },
    ifUnwell: {
      ar: 'ولو صدرك وجعك، وقّف وكلّم الإسعاف.',
      en: 'If you have chest pain, stop and call an ambulance.',
    },
  },
  unfinished: {
    name: { ar: 'لو ما كمّلتش العدّات', en: "when you can't finish the reps" },
    answer: {
      ar: 'عادي جداً ما تكمّلش كل العدّات. سجّل اللي عملته فعلاً، والوزن الجاي بيتظبط عليه. لو بتقف بدري في كل مجموعة، خفّف الوزن شوية. ومش لازم تخلّص التمرين كله كل مرة.',
      en: "That's fine. Log the reps you really did, and I'll calculate your next weight from them. If every set ends early, use a little less weight. You don't have to finish the whole workout each time.",
    },
  },
  logging: {
    // Whoever forgot a meal, and doesn't ask whether that matters, wants to log it.
    says: /^(?!.*(?:نسي|forg[eo]t|nesi|nese))|عادي|مشكل|لازم|عيب|ينفع|[يت]حصل|[يتب]صير|يحدث|happen|okay|(?<!\p{L})ok(?!\p{L})|fine|matter|problem|bad/u,
    name: { ar: 'تسجّل أكلك كله ولا لأ', en: 'whether to log everything you eat' },
    answer: {
      ar: 'لأ، مش لازم تسجّل كل لقمة ولا توزن أكلك. كام يوم في الأسبوع يدّوك فكرة، والكمية بالإيد أو بالكوباية تكفي. الطريقة هنا:',
      en: "No, you don't have to log every bite or weigh your food. Logging a few days a week gives you an idea, and measuring with your hand or a cup is enough. Here's how:",
    },
    placeId: 'portions',
  },
  hunger: {
    name: { ar: 'الجوع وانت بتخس', en: 'being hungry while you lose weight' },
    answer: {
      ar: 'جوع خفيف قبل الوجبة عادي، خصوصاً في أول أسبوعين. لو جعت بالليل، كُل حاجة صغيرة فيها بروتين، واحسبها من هدف يومك. بروتين وخضار ومية في كل وجبة بيشبّعوا أكتر. لو جعان طول اليوم، غالباً أكلك قليل عليك: قولّي «أنا جعان طول اليوم» وأظبطه.',
      en: "A little hunger before a meal is normal, especially in the first two weeks. If you get hungry at night, eat something small with protein, within your day's target. Protein, vegetables and water with each meal fill you up more. If you're hungry all day, you're probably eating too little: tell me “I'm hungry all day” and I'll adjust your food.",
    },
  },
  effort: {
    name: { ar: 'دقات قلبك والعرق في التمرين', en: 'a fast heartbeat and sweating while you train' },
    answer: {
      ar: 'في التمرين طبيعي قلبك يدق أسرع، وتعرق، ووشك يحمر، وعضلك يرعش، وكله بيهدى بعد كام دقيقة راحة. لو دقات قلبك مش بتهدى أو مش منتظمة، وقّف وروح لدكتور النهارده. لو صدرك وجعك أو نفسك ضاق أو أغمى عليك، كلّم الإسعاف.',
      en: "While you train, a faster heartbeat, sweat, a red face and shaking muscles are normal; it all calms down after a few minutes of rest. If your heartbeat doesn't settle or isn't regular, stop and see a doctor today. If your chest hurts, you can't get your breath or you faint, call an ambulance.",
    },
  },
  duration: {
    name: { ar: 'التمرين بياخد قد إيه', en: 'how long a workout takes' },
    answer: {
      ar: 'من نص ساعة لساعة كفاية، بالتسخين والراحة. وقتك أقل النهارده؟ قولّي «معايا ٢٠ دقيقة» وأقصّر التمرين.',
      en: "Half an hour to an hour is enough, warm-up and rests included. Less time today? Tell me “I have 20 minutes” and I'll shorten the workout.",
    },
    // Ignores the exercise ids, since the question is about the workout as a whole. The general
    // answer also offers to shorten the workout and quotes the sentence to say for it;
    // `besideNumber` keeps the range of half an hour to an hour and drops that offer. If the range
    // changes, change it in both texts and both languages, or users with and without a figure will
    // be told different things.
    number: () => ({ kind: 'size' }),
    besideNumber: { ar: 'من نص ساعة لساعة كفاية.', en: 'Half an hour to an hour is enough.' },
  },
  homeorgym: {
    name: { ar: 'البيت ولا الجيم', en: 'home or the gym' },
    answer: {
      ar: 'البيت كفاية: تمارين وزن الجسم بتقوّيك، وبتساعدك تخس. الجيم بيفيد أكتر لو عايز عضل كبير، عشان الأوزان بتزيد معاك. الأحسن هو اللي هتلتزم بيه.',
      en: 'Training at home is enough: bodyweight exercises make you stronger and help you lose weight. A gym does more if you want big muscles, because you can keep lifting heavier. The best place is the one where you keep training.',
    },
  },
  unfit: {
    name: { ar: 'تبدأ منين لو لسه جديد', en: "where to start if you're new to training" },
    answer: {
      ar: 'ابدأ من مكانك، مهما كان وزنك أو لياقتك: تمرين هادي مرتين في الأسبوع، ومشي هادي تقدر تتكلم فيه. خطتك بتبدأ سهلة وبتزيد معاك. لو عندك مرض، اسأل دكتور الأول.',
      en: 'Start from where you are, whatever your weight or fitness: an easy workout twice a week, and walks at a pace where you can still talk. Your plan begins easy and grows with you. If you have an illness, ask a doctor first.',
    },
    ifUnwell: {
      ar: 'ولو المجهود بيوجع صدرك، ما تتمرنش قبل ما دكتور يكشف عليك.',
      en: "If your chest hurts during effort, don't train until a doctor has seen you.",
    },
  },
  price: {
    name: { ar: 'فيلمو بفلوس ولا لأ', en: 'what Velmo costs' },
    answer: {
      ar: 'مفيش اشتراك، ولا حاجة بتتباع جوه فيلمو.',
      en: "There's no subscription, and nothing to buy in Velmo.",
    },
  },
  lateeating: {
    name: { ar: 'مواعيد الأكل', en: 'when to eat' },
    answer: {
      ar: 'ينفع تاكل بالليل، وتفوّت الفطار لو مش جعان: لا الساعة ولا عدد الوجبات بيزوّدوا الوزن، أكل اليوم كله هو اللي بيفرق. لو جعت بالليل، {lightFoods} هيشبّعوك بسعرات قليلة. بس وجبة تقيلة قبل النوم على طول ممكن تتعب معدتك وتقلق نومك. ولو بتاخد دوا للسكر، اسأل دكتورك قبل ما تفوّت وجبة.',
      en: "You can eat late, and skip breakfast if you're not hungry: what counts for your weight is the whole day's food, not the hour or the number of meals. If you get hungry at night, {lightFoods} will fill you up for few calories. But a heavy meal right before bed may upset your stomach and your sleep. If you take medicine for diabetes, ask your doctor before you skip a meal.",
    },
  },
  alone: {
    name: { ar: 'تتمرن لوحدك أو مع حد', en: 'training alone or with somebody' },
    answer: {
      ar: 'أيوه، ينفع تتمرن لوحدك أو مع حد: اختار وزن تعرف تشيله، ووقّف وانت لسه تقدر على عدّتين كمان. ولو انتوا اتنين، كل واحد يشيل الوزن اللي يناسبه. في البنش والسكوات بالبار، خليك جوه راك بحواجز أمان، أو العب بدمبل.',
      en: 'Yes, you can train alone or with somebody: choose a weight that you can handle, and stop 2 reps before your limit. If there are two of you, each uses their own weight. For bench presses and squats with a barbell, stay inside a rack with safety bars, or use dumbbells.',
    },
  },
  othersport: {
    name: { ar: 'رياضة تانية يوم الراحة', en: 'another sport on rest days' },
    answer: {
      ar: 'أيوه، رياضة تانية يوم الراحة تنفع، على قد طاقتك. لو جسمك تعب منها، قولّي قبل التمرين وأخففه. وخلّي يوم في الأسبوع راحة بجد.',
      en: "Yes, another sport on a rest day is fine if you feel up to it. If it leaves you tired, tell me before your next workout and I'll make it lighter. Keep one day a week for real rest.",
    },
  },
  resttime: {
    name: { ar: 'الراحة بين المجموعات', en: 'rest between sets' },
    answer: {
      ar: 'ارتاح بين المجموعات: حوالي دقيقتين في التمارين الكبيرة، ودقيقة ونص في الصغيرة. المؤقت بيبدأ لوحده بعد كل مجموعة، ولو لسه بتنهج، خد وقت أكتر.',
      en: "Rest between sets: about 2 minutes on big exercises, a minute and a half on small ones. The timer starts by itself after each set; take longer if you're still out of breath.",
    },
  },
  ifhurts: {
    name: { ar: 'لو حاجة وجعتك في التمرين', en: 'what to do if something hurts while you train' },
    answer: {
      ar: 'وجع خفيف لحد ٣ من ١٠ مقبول. أكتر من كده: صغّر الحركة أو خفّف الوزن، ولو لسه بيوجع اتخطّى التمرين. ألم حاد أو مفصل وارم: وقّف واسأل دكتور. ولو الوجع بيرجع كل مرة، قولّي، وهشيل من تمرينك الحركات اللي بتحمّل على المكان ده.',
      en: "Mild discomfort up to 3 out of 10 is fine. Above that, make the movement smaller or lighter, and skip the exercise if it still hurts. With sharp pain or a swollen joint, stop and ask a doctor. If the pain comes back every time, tell me, and I'll leave out the movements that load that part.",
    },
    inCare: {
      ar: 'وجع خفيف لحد ٣ من ١٠ مقبول، في الجلسة وبعدها. أكتر من كده: صغّر الحركة على طول، أو دوس «بيوجعني، تخطّاه»، وخفّف المرة الجاية. ألم حاد أو مفصل وارم: وقّف واسأل دكتور. وكل جلسة بتبدأ بسؤال عن ألمك وبتتظبط على حسب إجابتك.',
      en: 'Mild pain up to 3 out of 10 is fine, during a session and after it. Above that, make the movement smaller right away, or tap “It hurts, skip it”, and do less next time. With sharp pain or a swollen joint, stop and ask a doctor. Each session starts with a question about your pain and adjusts to it.',
    },
    ifUnwell: {
      ar: 'ولو صدرك وجعك، وقّف وكلّم الإسعاف.',
      en: 'If your chest hurts, stop and call an ambulance.',
    },
  },
  jointfood: {
    name: { ar: 'الأكل والمفاصل', en: 'food and joints' },
    answer: {
      ar: 'مفيش أكلة بتصلّح المفصل ولا بترجّع الغضروف. اللي بيفرق: وزن مناسب، وبروتين كفاية، وعضل قوي حوالين المفصل. تمارين هادية للركبة والضهر هنا:',
      en: 'No food repairs a joint or brings cartilage back. What helps is a healthy weight, enough protein, and strong muscles around the joint. Gentle exercises for knees and back are here:',
    },
    placeId: 'care',
  },
  liftdate: {
    name: { ar: 'هترفع الوزن اللي في بالك إمتى', en: "when you'll reach your lifting goal" },
    answer: {
      ar: 'محدش يعرف بالظبط هترفع الوزن ده إمتى. في الشهور الأولى أوزانك بتزيد كل أسبوع أو اتنين، وبعدها الزيادة بتبقى أبطأ. خلّي الوزن اللي عايز ترفعه هدف ليك، وتابعه هنا:',
      en: 'Nobody can tell you the exact day. In the first months your weights go up every week or two, later more slowly. Set the weight you want to lift as a goal, and follow it here:',
    },
    // Their own best can be told only for an exercise that was named. With an empty list the
    // function gives undefined, so no figure is asked for and the general answer has to do; with
    // one id or several, the whole list is handed on, not just the first. There is no
    // `besideNumber` here, so no shorter text is provided for use beside the figure, and the
    // answer has to read well after it too.
    number: (exerciseIds) => (exerciseIds.length > 0 ? { kind: 'ownBest', exerciseIds } : undefined),
    placeId: 'goals',
  },
  taken: {
    name: { ar: 'الجهاز مشغول', en: 'when a machine is busy' },
    answer: WHEN_TAKEN,
  },
  whytarget: {
    name: { ar: 'ليه السعرات دي', en: 'where your calorie target comes from' },
    answer: joinTexts([TARGET_WORKED_OUT, TARGETS_ARE_HERE]),
    figure: 'targetOrigin',
    besideNumber: TARGETS_ARE_HERE,
    placeId: 'targets',
  },
  dizzy: {
    name: { ar: 'دوخة خفيفة بعد التمرين', en: 'feeling a little dizzy after training' },
    answer: ON_DIZZINESS,
  },
  weekplan: {
    isOfPlan: true,
    // Meals have a plan of their own.
    says: /^(?!.*(?:food|meal|nutrition|diet|eat|غذا|(?:ال)?اكل|وجب|طعام|رجيم|دايت|akl))/,
    name: { ar: 'برنامج أسبوعك', en: 'your week of workouts' },
    answer: {
      ar: 'تمارين أسبوعك وأيامها هنا:',
      en: "Your week's workouts and their days are here:",
    },
    figure: 'trainingDays',
    placeId: 'train',
  },
  eggs: {
    // "I have 3 eggs and tomatoes, what can I make?", "I can't have milk or eggs".
    says: /^(?!.*(?:(?<!\p{L})(?:make|cook|left|fridge|i (?:can'?t|cannot) (?:have|eat))(?!\p{L})|(?:قدرش|ما ا?ب?قدر) ا?كل|ممنوع من|عند(?:ي|نا)|معايا|لدي|فاضل|[تث]لاجه|اطبخ))/u,
    name: { ar: 'البيض', en: 'eggs' },
    answer: {
      ar: 'بيضة أو بيضتين في اليوم تمام لأغلب الناس، بالصفار، والمسلوق أخف من المقلي. لو عندك سكر أو كوليسترول عالي أو مرض في القلب، اسأل دكتورك كام بيضة تناسبك.',
      en: 'One or two eggs a day are fine for most people, yolk included; boiled is lighter than fried. If you have diabetes, high cholesterol or heart disease, ask your doctor how many are right for you.',
    },
  },
  vegprotein: {
    name: { ar: 'البروتين من غير لحمة', en: 'protein without meat' },
    answer: joinTexts([
      { ar: 'العضل بيتبني عادي من غير لحمة.', en: 'You can build muscle without meat.' },
      { ar: 'هتلاقي البروتين في {meatlessFoods}.', en: 'You get protein from {meatlessFoods}.' },
      {
        ar: 'نوّع أكلك على مدار اليوم. ولو مش بتاكل أي منتجات حيوانية، محتاج مكمل فيتامين ب١٢.',
        en: 'Eat different foods during the day. If you eat nothing from animals, you need a vitamin B12 supplement.',
      },
    ]),
  },
  diets: {
    name: { ar: 'الكيتو والصيام المتقطع', en: 'keto and intermittent fasting' },
    answer: {
      ar: 'الكيتو والصيام المتقطع مش بيخسسوا إلا لو خلّوك تاكل أقل، زيهم زي أي طريقة تانية. ومش بيضيّعوا عضل لو بتلعب تمارين قوة وبتاكل بروتينك. الأحسن هو اللي هتكمّل عليه. لو عندك سكر أو مرض في الكلى، أو بتاخد دوا، أو فيه حمل أو رضاعة، أو عندك اضطراب أكل دلوقتي أو كان عندك قبل كده، اسأل دكتور الأول.',
      en: 'Keto and intermittent fasting work only if they make you eat less, and then no better than other ways. You keep your muscle if you lift and get your protein. The best way to eat is the one you can keep to. If you have diabetes or kidney disease, take medicine, are pregnant or breastfeeding, or have ever had an eating disorder or struggled with eating, ask a doctor first.',
    },
  },
  sweeteners: {
    name: { ar: 'السكر والعسل والمشروبات الدايت', en: 'sugar, honey and diet drinks' },
    answer: {
      ar: 'العسل والسكر البني سكر برضه، وسعراتهم قريبة من السكر الأبيض: الكمية هي اللي بتفرق. المشروبات الدايت تقريباً من غير سعرات، ومش بتبوّظ نظام أكلك، بس المية أحسن.',
      en: "Honey and brown sugar are sugar too, with nearly the same calories: the amount is what counts. Diet drinks have almost no calories and don't spoil a diet, but water is better.",
    },
  },
  sameday: {
    name: { ar: 'أنهي عضلات مع بعض', en: 'which muscles to train together' },
    answer: {
      ar: 'تقدر تمرّن أي عضلات مع بعض في يوم واحد، ورجليك مهمة زي باقي جسمك. المهم إن كل عضلة ترتاح يوم على الأقل بعد تمرينها. خطتك مقسّماها كده، ولو عايز تقسيمة تانية، قولّي.',
      en: 'You can train any muscles on the same day, and legs matter as much as the others. What counts is that every muscle then gets at least a day of rest. Your plan splits them that way; tell me if you want another split.',
    },
  },
  habits: {
    name: { ar: 'الكحول والتدخين', en: 'alcohol and smoking' },
    answer: {
      ar: 'الكحول فيه سعرات كتير وبيبوّظ النوم، والتدخين بيقصّر النفس، والاتنين بيبطّئوا استشفاءك. كل ما قلّوا كان أحسن، والتمرين بيفيدك برضه. بلاش كحول قبل التمرين أو مع دوا، وفي الحمل لا كحول ولا تدخين. ولو عايز تبطّل، دكتور ممكن يسهّلها عليك. ولو بتشرب كحول كل يوم، ما تقطعهوش مرة واحدة من غير دكتور.',
      en: "Alcohol has a lot of calories and spoils your sleep, smoking leaves you short of breath, and both slow your recovery. The less of either, the better, and training does you good anyway. No alcohol before training or with medicine, and no alcohol or smoking in pregnancy. If you want to quit, a doctor can make it easier. If you drink alcohol every day, don't stop all at once without a doctor's help.",
    },
  },
  illfood: {
    name: { ar: 'أكل للضغط والسكر', en: 'food for high blood pressure or diabetes' },
    answer: FOOD_WHEN_ILL,
  },
  order: {
    name: { ar: 'ترتيب التمارين', en: 'the order of the exercises' },
    answer: {
      ar: 'الترتيب في إيدك: في التمرين دوس على التلات نقط جنب أي تمرين، وبعدها «انقله لفوق» أو «انقله لتحت». الأحسن التمارين الكبيرة الأول وانت فايق، وتمارين البطن والعضلات الصغيرة في الآخر.',
      en: "The order is up to you: in the workout, tap the three dots beside an exercise, then “Move up” or “Move down”. Do big exercises first, while you're fresh, and leave small ones and abs for the end.",
    },
  },
  logset: {
    name: { ar: 'تسجّل المجموعة إزاي', en: 'how to log a set' },
    answer: {
      ar: 'في التمرين كل مجموعة ليها صف: اكتب الوزن والعدّات، ودوس على علامة ✓. مؤقت الراحة بيبدأ، والمجموعة الجاية بتجهز. وفي الآخر دوس «خلّص». كل مجموعة محفوظة، حتى لو قفلت التطبيق. ابدأ من هنا:',
      en: 'In the workout each set has a row: type the weight and the reps, then tap ✓. The rest timer starts, and the next set is ready. At the end tap “Finish”. Each set is saved, even if you close the app. Start here:',
    },
    placeId: 'train',
  },
  motivation: {
    name: { ar: 'لما مالكش نفس تتمرن', en: "when you don't feel like training" },
    answer: {
      ar: 'ابدأ بحاجة بسيطة: البس هدوم التمرين واعمل عشر دقايق بس، وبعدها قرر. قولّي «معايا ١٠ دقايق» وأقصّر التمرين. وميعاد ثابت في الأسبوع بيساعد أكتر من الحماس.',
      en: "Start small: put on your training clothes, do just ten minutes, then decide. Tell me “I have 10 minutes” and I'll shorten the workout. A fixed time in your week helps more than motivation.",
    },
  },
  whydetails: {
    name: { ar: 'ليه بنسأل عن سنك ووزنك', en: 'why we ask your age and weight' },
    answer: {
      ar: 'بظبط حجم التمرين والمجهود على سنك، وأوزان البداية على وزنك. وباقي بياناتك عشان سعراتك ومقارنة قوتك بس. ومين يشوف إيه، هنا:',
      en: 'I use your age to set how much and how hard you train, and your bodyweight to set the weights you start with. Your other details are only for your calories and for comparing strength. This page shows who sees what:',
    },
    placeId: 'privacyPolicy',
  },
  mood: {
    name: { ar: 'التمرين والنفسية', en: 'training and your mood' },
    answer: {
      ar: 'أيوه، الحركة بتهدّي: حتى مشي عشر دقايق بيفرق، ومش لازم تمرين قوي. لو التوتر أو الزعل مكمّل معاك أسبوعين، كلّم دكتور، واحكي لحد بتثق فيه. ولو بتفكر تأذي نفسك، ما تفضلش لوحدك: روح الطوارئ حالاً.',
      en: "Yes, exercise calms you: even a ten-minute walk helps, and it doesn't have to be a hard workout. If stress or a low mood goes on for two weeks, talk to a doctor, and to someone you trust. If you're thinking of hurting yourself, don't stay alone: go to an emergency department now.",
    },
  },
  burncal: {
    name: { ar: 'السعرات اللي بتحرقها', en: 'how many calories you burn' },
    answer: {
      ar: 'تمارين القوة بتحرق في الساعة حوالي ١٥٠–٢٥٠ سعرة، والمشي السريع ٣٠٠، والجري ٦٠٠ أو أكتر، على حسب وزنك. والساعة الذكية غالباً بتقول رقم أعلى من الحقيقي. حركتك محسوبة في هدفك، فمش لازم تاكل زيادة عشانها.',
      en: "In an hour, lifting burns about 150 to 250 kcal, brisk walking 300, and running 600 or more, depending on your weight. Watches often show too much. Your target already counts how much you move, so you don't need to eat more after a workout.",
    },
  },
  menopause: {
    name: { ar: 'التمرين في سن انقطاع الدورة', en: 'training during menopause' },
    answer: {
      ar: 'مع انقطاع الدورة الوزن بيزيد أسهل والعضم محتاج حركة. تمارين القوة مرتين في الأسبوع مع بروتين كفاية ومشي بيفيدوا وزنك وعضمك. لو الهبّات السخنة أو قلة النوم تاعبينك، دكتورة ممكن تساعدك. ولو نزل دم بعد سنة من غير دورة، روحي لدكتورة الأسبوع ده.',
      en: 'Around menopause you gain weight more easily, and your bones need exercise: lifting twice a week, enough protein and walking help with both. If hot flushes bother you or you sleep badly, a doctor can help. If you bleed after a year without periods, see a doctor this week.',
    },
  },
  planlife: {
    name: { ar: 'خطتك ومدتها', en: 'your plan and how long it lasts' },
    answer: {
      ar: 'خطتك معمولة ليك، على حسب هدفك وأيامك وأجهزتك واللي بتسجّله. ملهاش نهاية، وبتتطور معاك. التمارين الأساسية بتفضل أسابيع عشان تتحسن فيها، والباقي بيتغيّر. عدّل خطتك من هنا:',
      en: 'Your plan is made for you: from your goal, days, equipment and what you log. It has no end, and grows with you. Main exercises stay for weeks so that you get better at them; the others change. Adjust your plan here:',
    },
    placeId: 'program',
  },
  lowcal: {
    name: { ar: 'تاكل أقل من هدفك', en: 'eating less than your target' },
    answer: {
      ar: 'لأ، بلاش أقل من هدفك: بتخسر عضل، وبتتعب، والوزن غالباً بيرجع. لو عايز تخس، هدف سعراتك أصلاً أقل من اللي بتحرقه، ومش بينزل تحت الحد الآمن. أقل من كده مع دكتور بس. لو الأكل بقى تاعبك أو مخوّفك، كلّم دكتور، واحكي لحد بتثق فيه.',
      en: "No, don't go under your target: you'd lose muscle and feel worn out, and the weight you lose that way often comes back. If you want to lose weight, your target is already less than you burn, and never less than is safe. Eat less than that only with a doctor's help. If food has become a worry, talk to a doctor, and to someone you trust.",
    },
    placeId: 'targets',
  },
  exactplan: {
    name: { ar: 'لازم تمشي على خطة الأكل ولا لأ', en: 'whether to keep to the meal plan' },
    answer: {
      ar: 'لأ، خطة الأكل اقتراح. كُل من أكل بيتكم عادي: خلّي فيه بروتين، والكمية على قد هدفك. وأي وجبة مش عاجباك أو ناقصها حاجة، بدّلها من هنا:',
      en: "No, the meal plan is a suggestion. Eat what your family eats: have some protein with it, and a portion that fits your target. Don't like a meal, or don't have everything for it? Swap it here:",
    },
    placeId: 'foodPlan',
  },
  perhand: {
    name: { ar: 'الوزن لكل إيد ووزن البار', en: 'what weight to log for dumbbells and barbells' },
    answer: {
      ar: 'في الدمبل اكتب وزن دمبل واحد: «١٠ كجم» يعني ١٠ في كل إيد. وفي البار اكتب الوزن كله، البار والطارات؛ والبار الكبير غالباً ٢٠ كجم. وفي الجهاز اكتب الرقم اللي عليه.',
      en: "With dumbbells the weight is per dumbbell: “10 kg” means 10 in each hand. With a barbell it's the total, bar and plates; a long bar usually weighs 20 kg (45 lb). On a machine, enter the number it shows.",
    },
  },
  proteinfoods: {
    name: { ar: 'الأكل اللي فيه بروتين', en: 'foods with protein' },
    answer: {
      ar: 'حط بروتين في كل وجبة، وهتقرّب من هدفك. وبروتين أي أكلة تلاقيه هنا:',
      en: "Have protein with each meal, and you'll get close to your target. Look up the protein in any food here:",
    },
    figure: 'proteinFoods',
    besideNumber: {
      ar: 'حط واحد منهم في كل وجبة، وهتقرّب من هدفك. وبروتين أي أكلة تلاقيه هنا:',
      en: "Have one of these with each meal, and you'll get close to your target. Look up the protein in any food here:",
    },
    placeId: 'foodSearch',
  },
  idealweight: {
    // Who names a number wants to set it.
    says: /^(?!.*(?:goal|هدف).*[0-9])/u,
    name: { ar: 'وزنك المناسب', en: 'a healthy weight for you' },
    answer: {
      ar: 'مفيش وزن واحد مثالي. المعتاد للكبار: من ٥٠ لـ٦٨ كجم لطول ١٦٥ سم، ومن ٥٧ لـ٧٦ لطول ١٧٥، وأكتر لو عندك عضل كتير. وسطك وطاقتك أصدق من الميزان. حط هدفك هنا:',
      en: "There's no single ideal weight. For an adult, 50 to 68 kg (110 to 150 lb) is usual at a height of 165 cm (5′5″), and 57 to 76 kg (125 to 168 lb) at 175 cm (5′9″). With a lot of muscle, it's more. Your waist and your energy say more than the scale. Set your goal here:",
    },
    // Ignores the exercise ids. The general answer can't know the user's height, so it gives
    // ranges for two sample heights, 165 and 175 cm; `besideNumber` drops both, because a range
    // for somebody else's height would contradict the figure just told. The `says` above turns
    // away a text in which a digit from 0 to 9 follows the word for a goal: “my goal is 70” does
    // not match, as that person wants to set a weight, while “what is my ideal weight” does.
    number: () => ({ kind: 'usualWeight' }),
    besideNumber: {
      ar: 'وسطك وطاقتك أصدق من الميزان. حط هدفك هنا:',
      en: 'Your waist and your energy tell you more than the scale. Set your goal here:',
    },
    placeId: 'weight',
  },
  deskjob: {
    name: { ar: 'لو بتقعد كتير', en: 'sitting all day' },
    answer: {
      ar: 'قوم كل ساعة دقيقتين: امشي، أو اعمل كام سكوات. السلّم بدل الأسانسير والمشي وانت بتتكلم في التليفون بيفرقوا. وتمارينك مع نص ساعة مشي في أغلب الأيام بيعوّضوا كتير من القعدة.',
      en: "Get up for two minutes every hour: walk, or do a few squats. Take the stairs, and walk while you're on the phone: it all adds up. Your workouts and half an hour of walking on most days make up for much of the sitting.",
    },
  },
  heat: {
    name: { ar: 'التمرين في الحر والبرد', en: 'training in heat and cold' },
    answer: {
      ar: 'في الحر اتمرن بدري أو بعد المغرب، أخف شوية، واشرب قبل التمرين وفي نصه. فوق ٣٥ درجة الأحسن تتمرن في مكان مكيّف. في البرد البس كذا طبقة وسخّن أكتر.',
      en: "In the heat, train early or after sunset, go a little easier, and drink before and during the workout. Above 35 °C (95 °F), it's better to train somewhere with air conditioning. In the cold, wear layers and warm up longer.",
    },
    ifUnwell: {
      ar: 'لو دوخت في الحر أو نفسك غمّت عليك، وقّف، واقعد في الضل، واشرب مية وارتاح. لو ما اتحسنتش في نص ساعة، أو لو حد معاك مش دريان باللي حواليه أو أغمى عليه، كلّم الإسعاف وبرّد الجسم بمية.',
      en: "If the heat makes you dizzy or sick, stop, sit in the shade, drink water and rest. If that doesn't help within half an hour, or somebody is confused or faints, call an ambulance and cool the body with water.",
    },
  },
  looseskin: {
    name: { ar: 'الترهل والسيلوليت', en: 'loose skin and cellulite' },
    answer: {
      ar: 'السيلوليت وعلامات التمدد حاجة منتشرة جداً وطبيعية. السيلوليت ممكن يبان أقل لما تخس شوية شوية وتبني عضل، والعلامات بتبهت مع الوقت. الجلد بياخد شهور عشان يشد، والكريمات فرقها بسيط. ولو فضل جلد زايد كتير بعد ما خسيت، دكتور جلدية يفيدك.',
      en: "Cellulite and stretch marks are very common, and they're normal. Cellulite may show less when you lose weight slowly and build muscle, and stretch marks fade with time. Skin takes months to tighten, and creams do little. If a lot of loose skin is left after you lose weight, a skin doctor can advise you.",
    },
  },
  shower: {
    name: { ar: 'دش وساونا ومساج بعد التمرين', en: 'showers, saunas and massages' },
    answer: {
      ar: 'استحمى بعد التمرين زي ما تحب، ساقع أو سخن، بس استنى كام دقيقة لحد ما نفسك يهدى. الساونا والتلج والمساج بيريّحوا، بس مش بيكبّروا العضل. النوم والأكل أهم. لو عندك مرض في القلب أو ضغط، أو فيه حمل، اسأل دكتورك عن الساونا والتلج.',
      en: "Shower after training as you like, cold or warm: just wait a few minutes until your breathing is calm. Saunas, ice and massages feel good but don't build muscle; sleep and food matter more. If you're pregnant or have heart disease or high blood pressure, ask your doctor about saunas and ice baths.",
    },
  },
};
