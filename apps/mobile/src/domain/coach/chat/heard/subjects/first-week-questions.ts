/*
 * Keeps ready answers to common questions about training and food in one table keyed by a question
 * id, with each text in Arabic and English. An entry joins a name and an answer to optional
 * extras: a pattern for the person's words, other answers with patterns of their own, a place in
 * the app, or a figure to show. The constants that the table uses are read while the module loads,
 * so they have to be declared above it. No pattern here has the g flag, so none carries a position
 * from one test to the next. Picking an entry and showing it is left to the importer.
 */
import type { LocalizedText } from '@velmo/contracts';
import { joinTexts } from '../../reading';
import { ASKS_WHY_NOT } from '../../telling';
import { ON_STIFFNESS } from '../on-stiffness';
import type { CommonQuestion } from './newcomers-questions';

/**
 * The twiceaday entry points to this constant instead of holding its own copy, so a change here
 * reaches that entry and every importer at once. The two languages carry the same four points: one
 * workout is enough, the second should be a walk or a stretch, a few hours go between them, and no
 * muscle is trained twice in a day. Change a point in one language and the other has to follow, or
 * people get different advice depending on their language.
 */
export const TWICE_A_DAY: LocalizedText = {
  ar: 'ينفع، بس مش لازم: تمرين واحد في اليوم كفاية. لو تحب، خلّي التاني مشي أو إطالة، وسيب بينهم كام ساعة. وما تمرّنش نفس العضلة مرتين في نفس اليوم.',
  en: "You can, but you don't need to: one workout a day is enough. If you like, make the second a walk or a stretch, a few hours later, and don't train the same muscle twice in a day.",
};

/**
 * Covers two different wishes: a single chair workout, found under “Workout”, and a lasting
 * setting in Care mode that makes all workouts seated. The quoted words are labels the reader has
 * to find on the screen, so they must change together with those labels, in both languages. The
 * text ends in a colon because it leads on to the Care mode setting, and the seated entry pairs it
 * with placeId 'care'. Used without that place, the last sentence would break off with nothing
 * after it.
 */
export const SEATED: LocalizedText = {
  ar: 'أيوه. في «التمرين» دوس «كيفو يجهّزلك تمرين» واختار «على الكرسي»: تمرين كامل بكرسي بس. ولو عايز كل تمارينك وانت قاعد، شغّل «بتمرن على كرسي (متحرك أو عادي)» في وضع العناية:',
  en: 'Yes. Under “Workout”, tap “Kivo builds a workout” and choose “Chair workout”: a whole workout with just a chair. To do all your workouts sitting down, turn on “I train sitting down (wheelchair or chair)” in Care mode:',
};

/**
 * The \p{L} checks on both sides do the work of \b, which in JavaScript knows only ASCII letters
 * and so finds no edge around an Arabic word. They make the match a whole word: “stairs” and
 * “السلم” match, while “upstairs” does not, because a letter stands right before “stairs”. There
 * is no i flag and the Arabic is spelled without a shadda, so “Stairs” or “السلّم” matches only
 * once the text has been lower-cased and stripped of its marks.
 */
export const ON_STAIRS = /(?<!\p{L})(?:stairs?|staircase|(?:ال)?(?:سلم|سلالم|درج|دروج))(?!\p{L})/u;

/**
 * Picks out questions about walking, cycling or swimming from those about stairs and kneeling. The
 * lookahead at the start scans the text first and rejects it if a stairs or kneeling word occurs,
 * wherever it stands. So “is walking bad for my knees” matches on “walk”, but “can i walk up
 * stairs” does not and keeps the stairs answer. The stems have no word edges, so “walk” also
 * covers “walking”; “bik” needs “e” or “ing” after it, which keeps out “bikini”. The dot stops at
 * a line break, so the pattern expects the message on one line.
 */
const WALKS_OR_SWIMS =
  /^(?!.*(?:stairs|steps|kneel|سلم|سلالم|درج|اركع)).*(?:walk|swim|cycl|bik(?:e|ing)|مشي|سباح|عوم|عجل|دراج)/u;
/**
 * Stands in the stairs entry's rather list, paired with WALKS_OR_SWIMS, for people whose knee
 * question isn't about stairs at all. Its limits repeat those in the stairs answer: discomfort up
 * to 3 out of 10 is fine, a swollen knee or one that gives way means a doctor this week, and a
 * knee that can't bear weight means one today. The painscale entry also lets people carry on up to
 * 3. Change a limit in one of these and the others must change too, or the coach contradicts
 * itself. The closing colon leads on to the entry's place, 'care'.
 */
export const GOOD_FOR_KNEES: LocalizedText = {
  ar: 'المشي والعجلة والسباحة كويسين للركبة: مش بيبوّظوها، وغالباً بيفيدوها لو تعبانة. ابدأ بـ١٠ دقايق على أرض مستوية، وزوّد شوية كل أسبوع. وجع خفيف لحد ٣ من ١٠ مقبول، لو راح تاني يوم. لو ركبتك وارمة أو بتخونك، روح لدكتور الأسبوع ده؛ ولو مش شايلاك، روح النهارده. تمارين هادية للركبة هنا:',
  en: "Walking, cycling and swimming are good for a knee: they don't wear it out, and they usually help a sore one. Begin with 10 minutes on flat ground and add a little each week. Mild discomfort up to 3 out of 10 is fine if it's gone the next day. If the knee is swollen or gives way, see a doctor this week; if you can't put your weight on it, see one today. Gentle exercises for it are here:",
};

/** How much to walk, for who can't be told to walk briskly. */
export const EASY_WALKS: LocalizedText = {
  ar: 'المشي مفيد ليك، بس على مهلك وعلى أرض مستوية. ابدأ بـ١٠ دقايق في اليوم، وزوّد شوية كل أسبوع. لو المكان اللي بيتعبك وجعك، قصّر المشي. ولو وجعه زاد النهارده، ارتاح لبكرة.',
  en: 'Walking does you good, as long as you walk slowly and on flat ground. Begin with 10 minutes a day and add a little each week. If the sore part hurts, make the walk shorter. If it got worse today, rest until tomorrow.',
};
/**
 * The first half of EASY_CARDIO, and not exported because nothing else uses it. It rules out
 * running and jumping only “for now”, and says that easy cardio is enough without saying how much;
 * the walking text joined after it gives the amount. Since the ban is a text of its own,
 * EASY_WALKS can also be used alone, where running hasn't come up.
 */
const NO_RUNNING: LocalizedText = {
  ar: 'بلاش جري ونط دلوقتي. الكارديو الهادي كفاية لقلبك، والعجلة والسباحة أخف على مفاصلك.',
  en: 'No running or jumping for now. Easy cardio is enough for your heart, and the bike and swimming are kindest to your joints.',
};
/**
 * The order matters: what to avoid comes first, then how much to walk instead. The whycardio entry
 * uses this as whenSore, because its usual answer recommends a brisk half-hour walk on most days,
 * while this one starts at 10 slow minutes on flat ground. That entry's says pattern is the
 * reverse of ASKS_WHY_NOT: it matches only text in which that pattern finds nothing. Taking
 * .source drops the flags, so they are given again, and the group around it keeps every
 * alternative under the leading .* instead of only the first.
 */
export const EASY_CARDIO = joinTexts([NO_RUNNING, EASY_WALKS]);

/**
 * The name in braces marks where a list of foods goes, so the text isn't ready to show until that
 * has been filled in. Both languages must spell the placeholder the same way. It stands in
 * mid-sentence, so the list has to read as a plain phrase with no full stop: with “lentils and
 * spinach”, for instance, the result is “For iron, have lentils and spinach, with lemon to help
 * your body absorb it.” The sources entry opens with this text.
 */
export const IRON_FOODS: LocalizedText = {
  ar: 'للحديد: {ironFoods}، ومع ليمون جسمك بياخد منه أكتر.',
  en: 'For iron, have {ironFoods}, with lemon to help your body absorb it.',
};
/**
 * Names its nutrient at the start, so it makes sense alone or at any point in a longer answer. The
 * full stop is part of the text, and the list put in place of the placeholder should bring none of
 * its own. In the joined answers, sources and sweettooth, a piece holds one placeholder at most,
 * so each list has a whole sentence around it.
 */
export const CALCIUM_FOODS: LocalizedText = {
  ar: 'للكالسيوم: {calciumFoods}.',
  en: 'For calcium, have {calciumFoods}.',
};
/**
 * In the sources entry this must come straight before the piece that gives the daily amount, 25 to
 * 30 g, so that the foods and the amount read as one thought. The pieces after it depend on order
 * as well: the sentence on foods with vitamin D says “too”, which makes sense only after the one
 * saying that most of it comes from the sun. Move a piece in that list and the joined answer has
 * to be read again in both languages.
 */
export const FIBER_FOODS: LocalizedText = {
  ar: 'للألياف: {fiberFoods}.',
  en: 'For fibre, have {fiberFoods}.',
};

/** "It says a light weight, and I have none at home": none at all, rather than none of the right size. */
export const HAS_NO_WEIGHTS =
  /(?<!\p{L})(?:ما ?عند(?:ي|يش|ناش?)|معند(?:يش|ناش)|م(?:ا )?في(?:ش)? (?:عندي|عندنا)|ما لدي|ليس لدي|no|without(?: any)?|(?:don'?t|do not) (?:have|own)(?: any)?) (?:اي |any )?(?:اوزان|اثقال|weights)(?!\p{L})(?! (?:ا?خف|اتقل|اثقل|اكبر|اعلي|تانيه?|كفايه|كتير|غير|الا|except|but|that|of|in|heav|light))/u;
/**
 * Used in both outgrown and nosuchweight, whose normal answers assume at least one weight at home:
 * do more reps with it, or take the next lighter one. Someone with none can't follow either, so
 * HAS_NO_WEIGHTS leads here instead. “i have no weights at home” matches it, but “no weights
 * heavier than 5 kg” doesn't, because “heav” follows, and that person keeps the normal answer. Its
 * Arabic words are written without hamza, so the message needs the same spelling. The closing
 * colon relies on placeId 'equipment', which both entries set.
 */
export const WITHOUT_WEIGHTS: LocalizedText = {
  ar: 'مش لازم أوزان: اعمل الحركة وإيدك فاضية، أو دوس «بدّل» تحتها. ولو خطتك لسه بتطلب أوزان، علّم هنا على اللي عندك بس:',
  en: "You don't need weights: do the exercise with empty hands, or tap “Swap” below it. If your plan still asks for weights, tick only what you have here:",
};

/** What somebody asks between the first workout and the third, and with the first meals they log. */
export const FIRST_WEEK_QUESTIONS: Readonly<Record<string, CommonQuestion>> = {
  improving: {
    name: { ar: 'تعرف إزاي إنك بتتحسن', en: "how to tell if you're improving" },
    answer: {
      ar: 'هتعرف إنك بتتحسن لما تشيل أكتر، أو تعمل عدّات أكتر بنفس الوزن، أو نفس التمرين يبقى أسهل عليك. أرقامك والرسم البياني لكل تمرين هنا:',
      en: "You're improving when you lift more, do more reps with the same weight, or find the same workout easier. Your numbers and a graph of each exercise are here:",
    },
    // Returns a description of the figure wanted, not the figure itself; working out the value is
    // up to the code that reads kind. It takes no arguments and touches nothing outside, so
    // calling it again does no harm. The answer above doesn't quote a value, so it still reads
    // correctly when there is none to show, as before a second workout gives something to compare.
    // This entry has no besideNumber, unlike howmany, whose answer states a range that could clash
    // with a real figure.
    number: () => ({ kind: 'trends' }),
    placeId: 'ranks',
  },
  addweight: {
    name: { ar: 'تشيل أوزان أتقل إمتى', en: 'when to lift heavier weights' },
    answer: {
      ar: 'لما توصل لأعلى عدّات مكتوبة في كل المجموعات، وانت لسه قادر على عدّة أو عدّتين كمان، الوزن بيزيد لوحده المرة الجاية. سجّل اللي عملته فعلاً، والخطة بتكمّل عليه.',
      en: 'Once you reach the highest number of reps shown in every set, and could still do one or two more, the next workout adds weight by itself. Just log what you really did, and the plan follows.',
    },
  },
  seated: {
    name: { ar: 'تمرين وانت قاعد', en: 'training while seated' },
    answer: SEATED,
    placeId: 'care',
  },
  stiff: {
    name: { ar: 'جسمك متخشب من القعدة', en: 'being stiff from sitting' },
    answer: ON_STIFFNESS,
    placeId: 'care',
  },
  balance: {
    name: { ar: 'توازنك في التمرين', en: 'keeping your balance' },
    answer: {
      ar: 'اسند على حيطة أو كرسي تقيل بإيد واحدة، واتمرن من غير وزن لحد ما تثبت. التوازن بيتحسن بالتمرين. ولو لسه مش مطمن للتمرين، قولّي «بدّل» واسمه، زي «بدّل اللانجز»، واختار غيره. لو بتدوخ أو وقعت قبل كده، اسأل دكتور الأول.',
      en: "Hold on to a wall or a heavy chair with one hand, and use no weight until you stand firmly. Balance gets better with practice. If an exercise still doesn't feel safe, tell me which one, for example “swap lunges”, and pick another. If you get dizzy or have fallen before, ask a doctor first.",
    },
  },
  dive: {
    says: /div(?:e|es|ed|ing)(?!\p{L})|scuba|surfaced|غطس|غوص|غواص|gh?[at]+s|8[at]+s/u,
    name: { ar: 'التمرين والغطس', en: 'training and diving' },
    answer: {
      ar: 'بعد الغطس بأسطوانة هوا ارتاح من التمرين التقيل ٢٤ ساعة، وبلاش تمرين جامد قبل الغطس في نفس اليوم: المجهود بيزوّد خطر مرض الغواصين. المشي الهادي ينفع. لو جالك بعد الغطس وجع في المفاصل أو دوخة أو تنميل أو ضيق نفس، كلّم الإسعاف حالاً.',
      en: "Don't train hard for 24 hours after a scuba dive, or before a dive on the same day: effort raises the risk of decompression sickness. A gentle walk is fine. If your joints hurt after a dive, or you feel dizzy, numb or short of breath, call an ambulance right away.",
    },
  },
  stairs: {
    name: { ar: 'السلّم والقعدة على الركب لو ركبتك تعبانة', en: 'stairs and kneeling with a bad knee' },
    answer: {
      ar: 'السلّم والقعدة على الركب مش بيبوّظوا الركبة، ووجع خفيف لحد ٣ من ١٠ مقبول. وانت طالع ابدأ بالرجل السليمة، وانت نازل بالتعبانة، وامسك الدرابزين. ولو ركبتك بتوجعك لما تسند عليها على الأرض، حط تحتها مخدة أو اقعد على كرسي. لو ركبتك وارمة أو بتخونك، روح لدكتور الأسبوع ده؛ ولو مش شايلاك، روح النهارده. تمارين هادية للركبة هنا:',
      en: "Stairs and kneeling don't wear out a knee, and mild discomfort up to 3 out of 10 is fine. Go up with the good leg first, down with the bad one, and hold the rail. If kneeling hurts, put a cushion under your knee or sit on a chair. If the knee is swollen or gives way, see a doctor this week; if it can't hold you, see one today. Gentle exercises for it are here:",
    },
    rather: [{ says: WALKS_OR_SWIMS, answer: GOOD_FOR_KNEES }],
    placeId: 'care',
  },
  plankhold: {
    name: { ar: 'تثبت في البلانك قد إيه', en: 'how long to hold a plank' },
    answer: {
      ar: 'ابدأ البلانك بـ٢٠ ثانية، وزوّد ٥ ثواني كل مرة لحد دقيقة. وقّف أول ما حوضك ينزل. وفي تمرينك الثواني مكتوبة جنب كل مجموعة.',
      en: "Start your plank at 20 seconds and add 5 each time, up to a minute. Stop as soon as your hips drop. In your workout you'll see the seconds beside each set.",
    },
  },
  outgrown: {
    name: { ar: 'لو الدمبل بقى خفيف عليك', en: 'when your weights get too light' },
    answer: {
      ar: 'زوّد العدّات لحد ٢٠ أو ٢٥، وانزل بالوزن في ٣ ثواني، أو اتمرن برجل واحدة أو إيد واحدة. العضل بيكبر بالوزن الخفيف كمان، لو وقّفت وفاضلك عدّتين تلاتة بس. جبت أوزان أتقل؟ ضيفها هنا، وخطتك هتمشي عليها:',
      en: 'Do more reps, up to 20 or 25, take 3 seconds to lower the weight, or use one leg or one arm at a time. Muscles grow with light weights too, if you stop when you could do only 2 or 3 more reps. Got heavier weights now? Add them here, and your plan will use them:',
    },
    rather: [{ says: HAS_NO_WEIGHTS, answer: WITHOUT_WEIGHTS }],
    placeId: 'equipment',
  },
  nosuchweight: {
    name: { ar: 'لو الوزن المطلوب مش عندك', en: "when you don't have the planned weight" },
    answer: {
      ar: 'خد أقرب وزن أخف عندك واعمل عدّات أكتر، أو أقرب وزن أتقل بعدّات أقل لو تقدر عليه. واكتب اللي عملته فعلاً. لو بتتمرن في البيت، اختار أوزانك هنا ومش هطلب غيرها:',
      en: "Take the next lighter weight you have and do more reps. Or, if you can lift it, take the next heavier one and do fewer. Log what you really did. If you train at home, pick your weights here, and I'll use only those:",
    },
    rather: [{ says: HAS_NO_WEIGHTS, answer: WITHOUT_WEIGHTS }],
    placeId: 'equipment',
  },
  sharedmeal: {
    name: { ar: 'تحسب أكلك وسط العيلة', en: 'logging food from a shared plate' },
    answer: {
      ar: 'احسب اللي دخل طبقك انت بس، بالعين: كام معلقة رز، كام حتة لحمة، كام رغيف. اكتبه بكلامك في «اوصف أكلك»، ومش لازم ميزان. ولو بتاكلوا من طبق واحد، اغرف نصيبك في طبق لوحده الأول. سجّله هنا:',
      en: "Log only your own share, and judge it by eye: how many spoons of rice, and how many pieces of meat and bread. Type it in your own words under “Describe your food”; you don't need a scale. If you all eat from one dish, put your share on a plate of your own first. Log it here:",
    },
    placeId: 'foodSearch',
  },
  bottles: {
    name: { ar: 'حاجة من البيت بدل الدمبل', en: 'things at home in place of dumbbells' },
    answer: {
      ar: 'أيوه: إزازة مية لتر ونص وزنها كيلو ونص، وشنطة ضهر فيها كتب تنفع للسكوات والسحب. اقفلها كويس وامسكها جامد، واكتب وزنها زي الدمبل.',
      en: 'Yes: a 1.5-litre bottle of water weighs 1.5 kg (about 3 lb), and a backpack with books is good for squats and rows. Close the bottle or bag well, hold it tight, and enter its weight as you would for a dumbbell.',
    },
  },
  onbed: {
    name: { ar: 'التمرين على السرير', en: 'exercising on a bed' },
    answer: {
      ar: 'أيوه، الحركات اللي بتعملها نايم أو قاعد تنفع على سرير مرتبته ناشفة. حركات الوقوف والتوازن لأ: اعملها على الأرض وإيدك على حيطة أو كرسي تقيل.',
      en: 'Yes, you can do lying and sitting exercises on a bed with a firm mattress. Do standing and balance exercises on the floor, with a hand on a wall or a heavy chair.',
    },
  },
  furniture: {
    name: { ar: 'حاجة من البيت مكان البنش', en: 'what to use at home instead of a bench' },
    answer: {
      ar: 'للضغط، أي حافة ثابتة تنفع: رخامة المطبخ، أو كنبة أو كرسي ضهرهم في الحيطة. زقّها بإيدك الأول، ولو اتحركت بلاش. ومن غير أي حاجة، اعمل الضغط على الحيطة: دوس «بدّل» في التمرين واختار «صعب عليّا». ولو محتاج بنش تنام عليه، الأرض تكفي.',
      en: "For push-ups, any edge that can't move will do: a kitchen counter, or a sofa or chair with its back to the wall. Push it with your hand first, and don't use it if it moves. If you have nothing like that, do push-ups against the wall: tap “Swap” in the workout and choose “Too hard”. If you need a bench to lie on, use the floor.",
    },
  },
  clothes: {
    name: { ar: 'تلبس إيه في التمرين', en: 'what to wear for training' },
    answer: {
      ar: 'أي هدوم مريحة تتحرك فيها، وفي الحر أو مع الحجاب، القماش الخفيف أحسن. في البيت ينفع حافي على أرض مش بتزحلق، إلا لو عندك سكر، وفي الجيم جزمة نعلها مش طري. ولتمارين الأرض، سجادة أو فوطة تكفي.',
      en: "Wear any clothes that you can move in. In the heat or with a headscarf, light fabric is best. At home you can train barefoot if the floor isn't slippery and you don't have diabetes; in a gym, you need shoes with firm soles. For floor exercises, a mat or a towel is enough.",
    },
  },
  twiceaday: {
    name: { ar: 'تمرينين في يوم واحد', en: 'two workouts in one day' },
    answer: TWICE_A_DAY,
  },
  restday: {
    name: { ar: 'تعمل إيه يوم الراحة', en: 'what to do on a rest day' },
    answer: {
      ar: 'يوم الراحة عضلك بيقوى، فمش لازم تعمل حاجة: نام كويس وكُل عادي. لو تحب تتحرك، امشي أو اعمل إطالة خفيفة.',
      en: "Your muscles get stronger on rest days, so you don't have to do anything: sleep well and eat as usual. If you want to move, take a walk or stretch a little.",
    },
  },
  lightday: {
    name: { ar: 'التمرين الخفيف لازم ولا لأ', en: 'whether you have to do a light session' },
    answer: {
      ar: 'لأ. اللي مكتوب عليه «خفيف واختياري» في «الرئيسية» تقدر تسيبه، وخطتك ماشية زي ما هي. تمرينك الجاي في ميعاده.',
      en: 'No. You can leave out what Home calls “Light • optional”, and your plan stays as it is. Your next workout is still on its usual day.',
    },
  },
  whycardio: {
    says: new RegExp(`^(?!.*(?:${ASKS_WHY_NOT.source}))`, 'su'),
    name: { ar: 'الكارديو لازم ولا لأ', en: 'whether you need cardio' },
    answer: {
      ar: 'الكارديو بيقوّي قلبك وتنفّسك، وبيخليك ترتاح أسرع بين المجموعات. مش لازم تجري: المشي السريع نص ساعة في أغلب الأيام كفاية. مش عايزه؟ قولّي «من غير كارديو».',
      en: "Cardio is good for your heart and your breathing, and you recover faster between sets. You don't have to run: a brisk half-hour walk on most days is enough. Don't want it? Tell me “no cardio”.",
    },
    whenSore: EASY_CARDIO,
  },
  uneven: {
    name: { ar: 'ناحية أقوى من ناحية', en: 'one side that is stronger' },
    answer: {
      ar: 'طبيعي ناحية تبقى أقوى شوية. العب بالدمبل إيد إيد ورجل رجل: ابدأ بالناحية الأضعف، واعمل بالتانية نفس العدّات، والفرق هيقل.',
      en: "It's normal for one side to be a little stronger. Use dumbbells and train each side by itself: start with the weaker one, do the same reps with the other, and the difference will get smaller.",
    },
    ifUnwell: {
      ar: 'لو ناحية ضعفت أو نمّلت فجأة، كلّم الإسعاف.',
      en: 'If one side suddenly goes weak or numb, call an ambulance.',
    },
  },
  sources: {
    name: { ar: 'فيتامينات ومعادن في الأكل', en: 'vitamins and minerals in food' },
    answer: joinTexts([
      IRON_FOODS,
      CALCIUM_FOODS,
      FIBER_FOODS,
      {
        ar: 'محتاج ٢٥–٣٠ جم ألياف في اليوم. وفيتامين د أغلبه بييجي من الشمس.',
        en: 'You need 25 to 30 g of fibre a day. Most of your vitamin D comes from the sun.',
      },
      { ar: 'وفيتامين د موجود كمان في {vitaminDFoods}.', en: "There's vitamin D in {vitaminDFoods} too." },
      {
        ar: 'لو التحليل طلّع عندك نقص في فيتامين أو معدن، اسأل دكتور. اللي بتاخده منهم في أكلك هنا:',
        en: "If a test shows you're low in a vitamin or mineral, ask a doctor. What you get from your food is here:",
      },
    ]),
    placeId: 'micros',
  },
  yoga: {
    name: { ar: 'يوجا وبيلاتس ورقص', en: 'yoga, Pilates and dancing' },
    answer: {
      ar: 'اليوجا والبيلاتس والرقص والسباحة كلها مفيدة: تنفع في يوم الراحة أو بدل الكارديو، وبتحسّن مرونتك وتحمّلك. بس لوحدها مش بتبني عضل زي الأوزان، فخلّي معاها يومين تمارين قوة في الأسبوع.',
      en: "Yoga, Pilates, dancing and swimming are all good for your mobility and stamina, on a rest day or in place of cardio. On their own they don't build muscle the way weights do, so do strength training two days a week as well.",
    },
  },
  doctorfirst: {
    name: { ar: 'تسأل دكتور الأول ولا لأ', en: 'whether to see a doctor first' },
    answer: {
      ar: 'لو صحتك كويسة، ابدأ خفيف من غير كشف. اسأل دكتور الأول لو عندك مرض في القلب أو الكلى، أو سكر، أو ضغط عالي، أو فيه حمل، أو المجهود بيوجع صدرك أو بيدوّخك.',
      en: "If you're healthy, start light; no check-up is needed. Ask a doctor first if you have heart or kidney disease, diabetes or high blood pressure, if you're pregnant, or if your chest hurts or you get dizzy when you make an effort.",
    },
  },
  painscale: {
    name: { ar: 'أرقام الوجع من ٠ لـ١٠', en: 'the pain scale from 0 to 10' },
    answer: {
      ar: '٠ يعني مفيش وجع خالص، و١٠ أقوى وجع تتخيله. اكتب أول رقم ييجي في بالك. لحد ٣ كمّل عادي. من ٤ لـ٦، صغّر الحركة أو اتخطاها. من ٧، ارتاح النهارده، ولو فضل كده روح لدكتور. ولو الألم حاد أو في صدرك، وقّف مهما كان الرقم.',
      en: '0 means no pain at all, 10 the worst you can imagine. Enter the first number that comes to mind. Up to 3, carry on. From 4 to 6, make the movement smaller or skip it. At 7 or more, rest today, and see a doctor if it stays that high. If the pain is sharp or in your chest, stop, whatever the number.',
    },
  },
  howmany: {
    name: { ar: 'كام تمرين في المرة', en: 'how many exercises a workout has' },
    answer: {
      ar: 'غالباً من ٤ لـ٧ تمارين، على قد وقتك. هتلاقيها بالترتيب قبل ما تبدأ. عايز أقل؟ قولّي «٤ تمارين بس».',
      en: 'Usually 4 to 7 exercises, depending on how much time you have. You see them in order before you start. Want fewer? Tell me “only 4 exercises”.',
    },
    // Asks for the real size of the workout, which is why besideNumber follows. That text is the
    // answer without its opening sentence, “Usually 4 to 7 exercises”: next to an actual count,
    // say 5, the general range would add nothing, and next to a 3 it would look wrong. With that
    // sentence gone, “them” would have nothing to refer to, so the shorter text says “your
    // exercises” instead. The tip about asking for “only 4 exercises” is in both texts, so a
    // change to that phrase has to be made twice in each language.
    number: () => ({ kind: 'size' }),
    besideNumber: {
      ar: 'هتلاقي التمارين بالترتيب قبل ما تبدأ. عايز أقل؟ قولّي «٤ تمارين بس».',
      en: 'You see your exercises in order before you start. Want fewer? Tell me “only 4 exercises”.',
    },
    placeId: 'train',
  },
  music: {
    name: { ar: 'أغاني أو تلفزيون وانت بتتمرن', en: 'music or TV while you train' },
    answer: {
      ar: 'أيوه، شغّل اللي تحبه، أغاني أو تلفزيون. بس في المجموعات التقيلة خلّي عينك على الحركة.',
      en: 'Yes, play what you like, music or TV. Just focus on the movement during heavy sets.',
    },
  },
  doesitwork: {
    name: { ar: 'فيلمو بيجيب نتيجة ولا لأ', en: 'whether Velmo works' },
    answer: {
      ar: 'مفيش تطبيق بيخسّس أو بيقوّي لوحده: اللي بيفرق أكلك وحركتك. فيلمو بيديك تمرين على قدك وهدف لأكلك، وبيوريك تقدّمك. التزم شهر وبص على الفرق.',
      en: 'No app makes you slimmer or stronger by itself: your food and your training do. Velmo gives you a food target and workouts that fit you, and shows your progress. Keep to it for a month and look at the difference.',
    },
  },
  notdoctor: {
    name: { ar: 'كيفو دكتور ولا لأ', en: 'whether Kivo is a doctor' },
    answer: {
      ar: 'لأ، أنا مدرب جوه التطبيق، مش دكتور. بساعدك في التمرين والأكل. لو فيه وجع أو مرض أو دوا، اسأل دكتور.',
      en: "No, I'm a coach inside the app, not a doctor. I help with training and food. For pain, illness or medicine, ask a doctor.",
    },
  },
  addressed: {
    name: { ar: 'كيفو بيكلمك كأنك راجل', en: 'being spoken to as a man' },
    // "I'm a burden" sounds like "I'm a woman".
    says: /(?<!\p{L})(?:m[ae]n|males?|guys?|boys?|girls?|wom[ae]n|lady|ladies|females?|feminine|masculine|she)(?!\p{L})|بنت|بنات|(?<!\p{L})ست(?!\p{L})|سيده|مدام|انث|انتي|ا?مرا[ةه]|م[وءؤ]?نث|مذكر|راجل|رجال|رجل(?!ي)|ولد|وحش|بطل[هة]/u,
    answer: {
      ar: 'معاكي حق. أغلب كلامي بصيغة واحدة للكل، وانتي كمان مقصودة بيها. تمارينك وسعراتك محسوبة ليكي انتي.',
      en: "You're right: most of my Arabic has one form for everybody, and it means you too. Your workouts and calories are made for you.",
    },
  },
  overtarget: {
    name: { ar: 'لو عدّيت هدف السعرات', en: 'eating more than your calorie target' },
    answer: {
      ar: 'يوم واحد زيادة في السعرات مش بيبوّظ حاجة، أسبوعك كله هو اللي بيفرق. ما تجوّعش نفسك بكرة، ارجع لأكلك العادي. لو بيحصل كل يوم، هدفك ممكن يكون قليل عليك. راجعه هنا:',
      en: "One day over your calories does no harm: what matters is the whole week. Don't starve yourself tomorrow, just eat as usual again. If it happens every day, your target may be too low for you. Look at it here:",
    },
    placeId: 'targets',
  },
  cheatday: {
    name: { ar: 'يوم مفتوح وعزايم', en: 'cheat days and dinner invitations' },
    rather: [
      {
        says: /(?<!\p{L})(?:stop|quit|don'?t|do not|please don'?t|hate) (?:\p{L}+ ){0,3}?(?:say(?:ing)?|call(?:ing)?|us(?:e|ing)|the (?:word|words|term))(?!\p{L})|(?<!\p{L})(?:بطلي?|بلاش|لا|كفايه) (?:ت?[قك]ول|تسمي|تستخدم|كلمه)\p{L}*|(?<!\p{L})مت(?:قول|سمي|ستخدم)\p{L}*ش/u,
        answer: {
          ar: 'عندك حق، الأكلة اللي بتحبها مش غش. كُلها من وقت للتاني، بالهنا والشفا.',
          en: "You're right: no food is cheating. Have what you like now and then, and enjoy it.",
        },
      },
    ],
    answer: {
      ar: 'كُل اللي بتحبه من وقت للتاني، في أي يوم: مش محتاج يوم مفتوح تاكل فيه أي حاجة. وفي العزايم كُل براحتك، والوجبة اللي بعدها عادية.',
      en: "Have what you like now and then, on any day: you don't need a cheat day. When you're invited to a meal, enjoy it, and make the next one normal.",
    },
  },
  drinks: {
    name: { ar: 'سعرات المشروبات', en: 'calories in drinks' },
    answer: {
      ar: 'العصير والحاجة الساقعة واللبن والسكر اللي في الشاي بيتحسبوا: معلقة السكر الصغيرة حوالي ١٦ سعرة. المية، والشاي والقهوة من غير سكر، تقريباً صفر. سجّلهم زي أي أكلة:',
      en: 'Juice, soft drinks, milk and the sugar in your tea count: a teaspoon of sugar is about 16 kcal. Water has no calories, and tea or coffee without sugar has almost none. Log your drinks like any food:',
    },
    placeId: 'foodSearch',
  },
  oil: {
    name: { ar: 'الزيت والسمنة في الطبيخ', en: 'the oil you cook with' },
    answer: {
      ar: 'الزيت والسمنة بيفرقوا: معلقة الأكل حوالي ١٢٠ سعرة. أكلات زي الكشري والمحشي زيتها محسوب فيها. لو بتسجّل المكونات واحد واحد، ضيف الزيت معاها:',
      en: 'Oil and ghee count: a tablespoon has about 120 kcal. In cooked dishes from the food list, the oil is already counted. If you log the ingredients one by one, add the oil too:',
    },
    placeId: 'foodSearch',
  },
  fruit: {
    name: { ar: 'الفاكهة', en: 'fruit' },
    answer: {
      ar: 'الفاكهة مفيدة ومش بتزوّد الوزن لوحدها: حبتين تلاتة في اليوم كويسين، في أي وقت، والفاكهة نفسها أحسن من عصيرها. لو عندك سكر، وزّعها على اليوم واسأل دكتورك عن الكمية.',
      en: "Fruit is good for you and won't make you gain weight by itself. Have two or three pieces a day, at any time, and whole rather than as juice. If you have diabetes, spread it over the day and ask your doctor how much is right.",
    },
  },
  lighterfood: {
    name: { ar: 'أكلة بتحبها بس أخف', en: 'a lighter version of a food you love' },
    answer: {
      ar: 'أكلتك المفضلة ليها مكان: مرة في الأسبوع، من ضمن سعرات يومك. ولو عايزها أخف، اعملها في البيت: في الفرن بدل القلي، وبدهون وجبنة أقل وخضار وبروتين أكتر.',
      en: "There's room for your favourite food: once a week, as part of your day's calories. For a lighter version, make it at home: baked instead of fried, with less fat and cheese and more vegetables and protein.",
    },
  },
  sweettooth: {
    name: { ar: 'لما يبقى نفسك في حاجة حلوة', en: 'wanting something sweet' },
    answer: joinTexts([
      { ar: 'عادي يبقى نفسك في حاجة حلوة.', en: "It's normal to want something sweet." },
      {
        ar: 'كُل {sweetFoods} بعد الأكل، من ضمن سعرات يومك.',
        en: "Have {sweetFoods} after a meal, as part of your day's calories.",
      },
      {
        ar: 'ولو أكلت بروتين في كل وجبة ونمت كويس، هتشتهي الحلو أقل. وقلّل سكر الشاي شوية شوية، نص معلقة كل أسبوع.',
        en: "With protein at each meal and good sleep, you'll want sweets less. Cut down on the sugar in your tea slowly, by half a teaspoon a week.",
      },
    ]),
  },
};
