import type { LocalizedText } from '@velmo/contracts';

/** Why a bodyweight ladder asks for what it does, by code. */
export const CALISTHENICS_REASON_TEXT: Readonly<Record<string, LocalizedText>> = Object.freeze({
  CALI_EARLY_LEVEL_UP: {
    ar: 'آخر مرتين كانوا سهلين وانت قريب من الهدف، فطلعت مستوى بدري: {toAr}.',
    en: 'You came close to the target in your last two workouts, and it felt easy, so you move up early: {toEn}.',
  },
  CALI_WELCOME_BACK: {
    ar: 'أهلاً بيك تاني! غبت {days} يوم، فالنهارده هنبدأ بأقل عدّات في مستواك.',
    en: 'Welcome back! After {days} days off, you start today with the lowest number of reps for your level.',
  },
  CALI_WELCOME_BACK_STEP: {
    ar: 'غبت {days} يوم، فرجعنا مستوى واحد: {toAr}. لما توصل لهدفه هتطلع تاني.',
    en: "After {days} days off, you step back one level to {toEn}. Reach its target, and you'll move up again.",
  },
  CALI_TWO_SETS_FIRST: {
    ar: 'مستوى جديد: مجموعتين بس النهارده. والتالتة هتيجي لما توصل في الاتنين لأقل عدّات مطلوبة في المستوى.',
    en: "A new level: two sets today. You add a third once you can do the level's minimum reps in both.",
  },
  CALI_CONSOLIDATION: {
    ar: 'وكمان مجموعة من المستوى اللي قبله ({nameAr}) بهدفها المعتاد، عشان أوتارك تتعوّد على الجديد.',
    en: 'You also do one set of the previous level ({nameEn}), at its target, while your tendons get used to the new one.',
  },
  CALI_WRIST_WARMUP: {
    ar: 'سخّن رسغك دقيقة الأول (دواير وضغط خفيف على كفوفك). ولو عندك متوازي أرضي صغير، هيريّح رسغك.',
    en: "Warm up your wrists for a minute first (circles and light palm presses). If you have small parallel bars for the floor, they're easier on your wrists.",
  },
  CALI_EXTRA_SET: {
    ar: 'آخر تمرينين كانوا سهلين، فزوّدنا مجموعة هنا.',
    en: "Your last two workouts felt easy, so we've added a set here.",
  },
  CALI_EASIER_TODAY: {
    ar: 'آخر مرة كانت صعبة جداً، فالنهارده هنشيل مجموعة من كل تمرين، ومش هنصعّب حاجة.',
    en: 'Your last workout was very hard, so today each exercise has one set fewer, and nothing gets harder.',
  },
  CALI_LIGHTER_WEEK: {
    ar: 'أسبوع تخفيف زي ما اخترت: كل تمرين أقل بمجموعة، ومش هنصعّب حاجة.',
    en: 'This is the lighter week you picked: each exercise has one set fewer, and nothing gets harder.',
  },
  CALI_NO_PULL_KIT: {
    ar: 'مفيش حاجة تسحب عليها (عقلة أو حلقات أو ترابيزة متينة)، فضهرك مش بيتمرن. لفّ فوطة قوية حوالين أكرة باب مقفول مش بيفتح ناحيتك، وشد نفسك بيها. ولو جبت عقلة باب، تقدر تبدأ سلّم العقلة.',
    en: "You have no bar, rings or sturdy table to pull on, so your back isn't trained. For now, put a strong towel round the handle of a closed door that opens away from you, and pull on the towel. With a doorway bar, you can start the pull-up ladder.",
  },
  CALI_TIME_FILLED: {
    ar: 'زوّدنا مجموعات على سلالم تمارينك (وتمرين ختام قصير لو لسه فيه وقت) عشان التمرين ياخد الوقت اللي اخترته.',
    en: 'Extra sets on your ladders (and a short last exercise if there was still time), so that the workout fills the time you picked.',
  },
  CALI_FINISHER: { ar: 'ختام قصير: مجموعتين وخلاص.', en: 'A short last exercise: only two sets.' },
  CALI_CONFIRM_EXIT: {
    ar: 'وصلت للهدف! مرة كمان بنفس الشكل وبعدين تطلع لـ{nextAr}، عشان ركبك وأوتارك تتعوّد قبل الخطوة الكبيرة.',
    en: "Target hit! One more workout like this, then you move up to {nextEn}. It's a big step, and your knees and tendons need time to get ready for it.",
  },
  CALI_WAITS_TO_RETRY: {
    ar: 'تمرين {nextAr} كان لسه صعب عليك، فهنستنى أسبوعين قبل ما نجرّبه تاني. خليك دلوقتي على هدف تمرينك الحالي.',
    en: "Still too hard: {nextEn}. We'll wait two weeks before you try it again. Until then, keep reaching this level's target.",
  },
  CALI_LEVEL_CHECK_FIRST: {
    ar: 'لسه ما عملتش اختبار المستوى: دقيقتين في صفحة الكالستنكس وكل سلّم يبدأ من مستواك بدل التخمين.',
    en: "You haven't done the level check yet. It takes two minutes on the Calisthenics page, and then each ladder starts at your real level.",
  },
  CALI_STALE_LADDER: {
    ar: 'بقالك أسبوع من غير تمرين {nameAr}، فبدأنا بيه النهارده.',
    en: "You haven't trained {nameEn} for a week, so it comes first today.",
  },
  CALI_GOAL_BEFORE_KIT: {
    ar: 'الهدف في كل مجموعة: {exit}. المستوى الجاي ({nextAr}) محتاج أداة لسه ما ضفتهاش.',
    en: "Target for every set: {exit}. The next level ({nextEn}) needs equipment you don't have yet.",
  },
  CALI_NEXT_NEEDS_KIT: {
    ar: 'وصلت للهدف، بس المستوى الجاي ({nextAr}) محتاج أداة لسه ما ضفتهاش. لما تبقى عندك، ضيفها في أماكن التمرين وهتطلع للمستوى ده على طول.',
    en: "You hit the target, but the next level ({nextEn}) needs equipment you don't have. Once you have it, add it to your places and you'll go straight to that level.",
  },
});

/** Why a week mixes the gym and bodyweight work as it does. */
export const HYBRID_CALISTHENICS_REASON_TEXT: Readonly<Record<string, LocalizedText>> = Object.freeze({
  HYBRID_MIXED_DAY: {
    ar: 'هايبرد: كالستنكس للحركات اللي اخترتها بوزن الجسم، وحديد للباقي. وكل المجموعات داخلة في نفس هدف الأسبوع لكل عضلة.',
    en: 'Hybrid: calisthenics for the movements you chose, gym lifts for the rest. Every set counts towards the same weekly total per muscle.',
  },
  HYBRID_CALISTHENICS_DAY: {
    ar: 'يوم الكالستنكس: الأول المهارات وسلالم تمارين وزن الجسم، وبعدها حديد للعضلات اللي اخترتها، ونزوّد لو فاضل وقت.',
    en: "Calisthenics day: skills and bodyweight ladders first, then gym lifts for the muscles you chose, and more lifts if there's time left.",
  },
  HYBRID_GYM_DAY: {
    ar: 'النهارده يوم الحديد. في يوم الكالستنكس الجاي هتكمّل سلالمك من مكان ما وقفت.',
    en: 'Gym day today. On your next calisthenics day, your ladders carry on from where you left off.',
  },
  HYBRID_HEAVY_PRESS: {
    ar: 'حوالي مرة في الأسبوع، تمرين دفع بوزن أتقل بياخد مكان الضغط، عشان تقوى أسرع.',
    en: 'About once a week a heavier press takes the place of push-ups, so you get stronger faster.',
  },
  HYBRID_GROUP_NO_KIT: {
    ar: 'مش في تمرين النهارده: {group}. مفيش هنا أداة مناسبة. ضيف أداة للمكان ده.',
    en: "Not in today's workout: {groupEn}. There's no equipment for it here. Add some to this place.",
  },
  HYBRID_NO_KIT_FALLBACK: {
    ar: 'حديد النهارده: {group}. سلّم الكالستنكس محتاج أداة مش موجودة هنا، زي عقلة أو متوازي.',
    en: "With weights today: {groupEn}. Your calisthenics ladder needs equipment that isn't here, like a pull-up bar or dip bars.",
  },
});
