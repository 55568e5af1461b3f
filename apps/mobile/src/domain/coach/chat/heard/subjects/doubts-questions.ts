/*
 * Holds ready answers to doubts that come up after some weeks of training, keyed by the id of the
 * question. An entry has a name and an answer in both languages, and may add a figure of the
 * user's own, a page to open, or a different answer for certain words or for somebody in care. The
 * three entries with a placeId end their answer in a colon, because the page is meant to follow
 * it. The patterns have no i flag, so they rely on text in lower case. Nothing here changes a
 * plan.
 */
import type { LocalizedText } from '@velmo/contracts';
import { anyOf } from '../../phrases';
import type { CommonQuestion } from './newcomers-questions';

/** "Up 400 g in two days, is that muscle?" */
const GAINED = anyOf(
  /(?<!\p{L})(?:up|gain(?:ed|ing)?|put(?:ting)? on|heavier by) (?:about |like |almost )?(?:\p{N}|half|an? (?:kilo|kg|pound)|weight)|weight (?:is |has |went |gone )+up/u,
  /(?:وزني|الميزان) (?:\S+ )?(?:زاد|ب?يزيد|زايد|طلع|ارتفع)|(?<!\p{L})(?:زدت|طلعت|تخنت|[اب]زيد) (?:\S+ )?(?:نصف?|ربع|كيلو|\p{N}|جرام)/u,
);
/**
 * The answer for a message that matches GAINED, in place of the general one about fat and muscle.
 * "up 400 g in two days" matches at "up 4", and a gain that quick is explained as water and food.
 * The general answer speaks of what is lost and would miss the question. Both languages give the
 * same limit of a kilo a month, with pounds added in English alone; if one is changed, the other
 * has to follow, or users are told different things.
 */
const WHAT_IS_GAINED: LocalizedText = {
  ar: 'الزيادة اللي بتيجي في كام يوم أغلبها مية وأكل، مش عضل ولا دهون. لو وزنك بيزيد لحد كيلو في الشهر، وأوزانك في التمرين بتزيد معاه، ممكن جزء كبير من الزيادة يبقى عضل. ولو بيزيد أسرع من كده، أغلب الزيادة دهون.',
  en: "What you gain in a few days is mostly water and food, not muscle or fat. If you gain up to a kilo (2 pounds) a month and the weights you lift go up too, a good part of it can be muscle. If you gain faster than that, it's mostly fat.",
};

/** What people wonder about after some weeks: whether they are on the right way. */
export const DOUBTS_QUESTIONS: Readonly<Record<string, CommonQuestion>> = {
  weaker: {
    name: { ar: 'ليه قوتك قلّت', en: "why you've lost strength" },
    answer: {
      ar: 'تمرين أو اتنين أضعف من العادي مش مشكلة: غالباً من قلة نوم أو أكل أو مية، أو أيام تقيلة ورا بعض. سجّل اللي عملته فعلاً، والوزن الجاي هيتظبط عليه. لو الحال فضل كده أسبوعين، قولّي «عايز أسبوع تخفيف».',
      en: 'One or two weaker workouts are no problem: usually the cause is too little sleep, food or water, or several hard days in a row. Log what you really did, and the next weight will follow from it. If it goes on for two weeks, tell me “I want a lighter week”.',
    },
    number: (exerciseIds) => (exerciseIds.length > 0 ? { kind: 'recentLoads', exerciseIds } : undefined),
  },
  heavynormal: {
    name: { ar: 'المفروض تحس إن الوزن تقيل ولا لأ', en: 'whether a weight should feel heavy' },
    answer: {
      ar: 'أيوه، طبيعي آخر عدّتين تلاتة يبقوا تقال. بس لو مش بتكمّل العدّات، أو حركتك بتبوظ، خفّف الوزن شوية في التمرين، والخطة هتكمّل من وزنك الجديد.',
      en: "Yes, the last two or three reps should feel heavy. But if you can't finish the reps, or can't keep good form, take a little less weight in the workout, and the plan will go on from there.",
    },
  },
  waterwhen: {
    name: { ar: 'المية قبل الأكل ولا بعده', en: 'water before or after food' },
    answer: {
      ar: 'اشرب زي ما يريّحك: المية قبل الأكل أو معاه أو بعده مش بتضر ولا بتزوّد وزن. وكوباية قبل الأكل بتشبّع شوية.',
      en: 'Drink when it suits you: water before, with or after a meal does no harm and adds no fat. A glass before the meal fills you up a little.',
    },
  },
  ifbored: {
    name: { ar: 'لو زهقت من التمرين', en: 'what to do when training gets boring' },
    answer: {
      ar: 'غيّر حاجة واحدة: دوس «بدّل» على تمرين زهقت منه، أو قولّي «عايز تنويع أكتر»، أو اتمرن مع صاحبك. التمارين الأساسية كمّل بيها كام أسبوع، عشان تشوف نفسك بتتحسن فيها.',
      en: "Change one thing: tap “Swap” on an exercise you're tired of, tell me “I want more variety”, or train with a friend. Keep the main exercises for a few weeks, so that you see yourself get better at them.",
    },
  },
  habit: {
    name: { ar: 'إمتى التمرين يبقى عادة', en: 'when training becomes a habit' },
    answer: {
      ar: 'غالباً هتتعوّد على التمرين بعد شهرين تلاتة. ثبّت أيامك وميعادك وجهّز شنطتك من بالليل، عشان يبقى أسهل. ويوم يفوتك مش بيرجّعك للأول.',
      en: "Training usually becomes a habit after two or three months. Fixed days and a fixed hour make it easier, and so does a bag packed the night before. A missed day doesn't set you back.",
    },
  },
  comparing: {
    name: { ar: 'اللي أقوى منك', en: 'others who are stronger than you' },
    answer: {
      ar: 'كل اللي حواليك بدأوا خفيف زيك. قارن نفسك بنفسك من شهر، مش بحد تاني.',
      en: 'Everybody around you began with light weights too. Compare yourself with how you were last month, not with them.',
    },
    // Takes no exercise ids and never gives undefined: the answer tells people to compare
    // themselves with last month, and trends suit that whether or not an exercise was named. The
    // entries about strength differ, as they ask for the exercise first.
    number: () => ({ kind: 'trends' }),
  },
  strongenough: {
    name: { ar: 'الوزن اللي بترفعه كويس ولا لأ', en: 'how good your lifts are' },
    answer: {
      ar: 'مفيش رقم وحش: القوة بتفرق حسب جسمك وسنك وبقالك قد إيه بتتمرن. قارن أرقامك بأرقامك انت من كام شهر، مش بأرقام حد تاني. قوتك هنا:',
      en: "There's no bad number: what you can lift depends on your body, your age and how long you've been training. Compare your numbers with your own from a few months ago, not with anyone else's. Your strength is here:",
    },
    // Asks for the user's own best, where the entry about lost strength asks for recent loads:
    // here the question is how good a lift is, not how it went lately. Without a named exercise
    // the list is empty and no figure is asked for. The page in placeId is independent of that, so
    // the closing words "Your strength is here:" still lead somewhere. The answer compares users
    // with their own past numbers, and a figure taken from other people would contradict it.
    number: (exerciseIds) => (exerciseIds.length > 0 ? { kind: 'ownBest', exerciseIds } : undefined),
    placeId: 'ranks',
  },
  fatormuscle: {
    name: { ar: 'دهون وعضل: إيه بينزل وإيه بيزيد', en: 'fat and muscle: what you lose and gain' },
    answer: {
      ar: 'ينفع تنزّل دهون وتبني عضل مع بعض، خصوصاً في أول سنة. لو أوزانك في التمرين ثابتة أو بتزيد، اللي بينزل أغلبه دهون. البروتين الكافي ونزول الوزن بالراحة بيحافظوا على عضلك.',
      en: 'You can lose fat and build muscle at the same time, especially in your first year of training. If the weights you lift stay the same or go up, what you lose is mostly fat. To keep your muscle, eat enough protein and lose weight slowly.',
    },
    rather: [{ says: GAINED, answer: WHAT_IS_GAINED }],
    // Belongs to the entry as a whole; the item in rather above it has just a pattern and an
    // answer. The answer tells people to judge by whether the weights they lift hold or rise while
    // they lose weight, which can't be seen in one value, so a course over time is asked for. No
    // exercise is needed for it. The entry about eating enough uses figure instead, with a fixed
    // name, since it needs no function of the exercises.
    number: () => ({ kind: 'trends' }),
  },
  eatingenough: {
    name: { ar: 'بتاكل كتير ولا قليل', en: 'whether you eat too much or too little' },
    answer: {
      ar: 'الميزان هو اللي بيقول: لو ثابت كام أسبوع، أكلك قد اللي بتحرقه. لو بينزل، أقل. ولو بيطلع، أكتر. ولو جعان أو تعبان طول اليوم، ممكن يكون أكلك قليل عليك. ملخص أكلك هنا:',
      en: "Your weight tells you: if it stays the same for a few weeks, you're eating as much as you burn; if it drops, you're eating less than that; if it rises, more. If you're hungry or tired all day, you may be eating too little. The summary of your food is here:",
    },
    figure: 'foodToday',
    placeId: 'insights',
  },
  calluses: {
    name: { ar: 'إيدك بتوجعك من البار', en: 'hands that hurt from the bar' },
    answer: {
      ar: 'في الأول طبيعي: جلد إيدك لسه بيتعود. في تمارين السحب امسك البار عند أول صوابعك مش في نص كفك، ونعّم الجلد الناشف بمبرد بعد الدش. لو طلعتلك فقاعة مية في جلدك، غطيها وما تفقعهاش، ولو احمرّت أو فيها صديد روح لدكتور. لو الوجع في المفصل مش في الجلد، قولّي فين.',
      en: "That's normal at first: your skin has to get used to it. When you pull, hold the bar where your fingers begin, not in the middle of the palm, and file hard skin down after a shower. Cover a blister and don't pop it; if it turns red or has pus in it, see a doctor. If it's a joint that hurts, not the skin, tell me where.",
    },
  },
  travel: {
    name: { ar: 'التمرين وانت مسافر', en: 'training while you travel' },
    answer: {
      ar: 'قولّي إيه اللي يناسبك: «الجمعة دي إجازة»، أو «الأسبوع الجاي إجازة»، أو «مسافر ومعايا دمبل بس»، أو «هتمرن من غير أجهزة». أسبوع راحة مش بيضيّع عضل، وترجع تكمّل من مكانك.',
      en: "Tell me what suits you: “this Friday off”, “next week off”, “I'm away and only have dumbbells” or “no equipment this week”. A week without training costs no muscle, and you carry on where you left off.",
    },
  },
  afterinjury: {
    name: { ar: 'ترجع إمتى بعد إصابة', en: 'when to come back after an injury' },
    answer: {
      ar: 'ارجع للتمرين لما تقدر تحرّك مكان الإصابة للآخر من غير وجع، وتمشي وتطلع السلم عادي. ابدأ بنص أوزانك، وزوّد أسبوع ورا أسبوع. بعد كسر أو عملية أو قطع، دكتورك هو اللي يحدد ترجع إمتى. لو المكان وارم أو الوجع بيزيد، روح لدكتور على طول. لسه بيوجعك شوية؟ قولّي فين، وهشيل التمارين اللي بتحمّل عليه.',
      en: "Start again once you can move the injured part all the way without pain, and walking and stairs are easy. Begin with half your weights, and add a little each week. After a broken bone, a tear or surgery, your doctor decides when. If the injured part is swollen or the pain gets worse, see a doctor right away. Does it still hurt a little? Tell me where, and I'll leave out what loads it.",
    },
  },
  whenhealed: {
    name: { ar: 'الوجع هيروح إمتى', en: 'when the pain will go away' },
    answer: {
      ar: 'محدش يقدر يحدد يوم. أغلب وجع المفاصل بيهدى في كام أسبوع، لو بتتحرك بالراحة وبتبعد عن اللي بيزوّده. لو الوجع بيزيد، أو فيه تورّم أو تنميل، روح لدكتور على طول. ولو مفيش تحسن بعد أسبوعين، روح لدكتور أو أخصائي علاج طبيعي. تمارين هادية للوجع ده هنا:',
      en: "Nobody can tell you the exact day. Most joint pain settles within a few weeks if you keep moving gently and avoid what makes it worse. If it gets worse, or there's swelling or numbness, see a doctor right away. If it's no better after 2 weeks, see a doctor or physiotherapist. Gentle exercises for it are here:",
    },
    inCare: {
      ar: 'محدش يقدر يحدد يوم. صفحة العناية بتوريك انت في أنهي مرحلة، وفاضل إيه للي بعدها:',
      en: 'Nobody can tell you the exact day. Your stage, and what it takes to reach the next one, are on the Care page:',
    },
    placeId: 'care',
  },
};
