import type { LocalizedText } from '@velmo/contracts';

/** Why a powerlifting day is as it is, by code. */
export const POWERLIFTING_REASON_TEXT: Readonly<Record<string, LocalizedText>> = Object.freeze({
  PL_SET_PLAN: {
    ar: 'عدّات أول مجموعة: {topReps}، بمجهود {topRpe} من ١٠. والوزن مكتوب لكل مجموعة.',
    en: 'Reps in the first set: {topReps}, at an effort of {topRpe} out of 10. Each set shows its weight.',
  },
  PL_MODE: {
    ar: 'وضع الباور ليفتنج: الأول السكوات والبنش والديدلفت، وبعدهم تمارين مساعدة قليلة.',
    en: 'Powerlifting: squat, bench and deadlift first, then a few support exercises.',
  },
  PL_POWERBUILDING_MODE: {
    ar: 'باور بيلدنج: رفعة تقيلة واحدة، وبعدها تمارين تضخيم.',
    en: 'Powerbuilding: one heavy lift, then exercises to build muscle.',
  },
  PL_PHASE: { ar: 'المرحلة دي: أسبوع {week} من {weeks}.', en: 'This block: week {week} of {weeks}.' },
  PL_MEET_COUNTDOWN: {
    ar: 'الأيام اللي فاضلة على البطولة: {days}. وبرنامجك متظبط على ميعادها.',
    en: 'Days until the meet: {days}. Your plan leads up to it.',
  },
  PL_MEET_DAY: {
    ar: 'النهارده يومك. بالتوفيق!',
    en: 'Today is your day. Good luck!',
  },
  PL_MEET_NEEDS_CONFIRMATION: {
    ar: 'لو سنك ٦٠ أو أكتر، اسأل دكتورك الأول، وبعدها أكّد البطولة عشان برنامجك يحضّرك ليها.',
    en: 'From age 60, check with your doctor first, then confirm the meet so that your plan prepares you for it.',
  },
  PL_MEET_PAUSED_CARE: {
    ar: 'التحضير للبطولة واقف لحد ما وضع العناية يسمح برفعاتها.',
    en: "We've paused the preparation for your meet until Care mode allows the competition lifts.",
  },
  PL_MEET_PASSED: {
    ar: 'البطولة عدّت، فرجعنا لمراحل تمرينك العادية.',
    en: "Your meet is over, so we're back to your usual training blocks.",
  },
  PL_PAIN_LIFT_SKIPPED: {
    ar: 'شلنا النهارده الرفعة اللي وجعتك في آخر ٤٨ ساعة، والتمارين اللي شبهها.',
    en: 'A lift that hurt in the last 48 hours is left out today, and so are exercises like it.',
  },
  PL_LIFT_UNAVAILABLE: {
    ar: 'شلنا النهارده رفعة من التلاتة (السكوات والبنش والديدلفت)، عشان أجهزتك أو حالتك مش بتسمح بيها.',
    en: "We left out a squat, bench press or deadlift that your equipment or limits don't allow today.",
  },
  PL_LIFTS_FIRST: {
    ar: 'الرفعات الأساسية الأول وانت فايق.',
    en: "The main lifts come first, while you're fresh.",
  },
  PL_STAND_IN: {
    ar: 'النهارده بدل رفعة البطولة تمرين أخف على أسفل ضهرك.',
    en: "Today you do an exercise that's easier on your lower back than the competition lift.",
  },
  PL_COMPETITION_LIFT: { ar: 'من رفعات البطولة.', en: 'Competition lift.' },
  PL_LIGHT_TECHNIQUE: {
    ar: 'تدريب خفيف على طريقة الأداء: عدّات مظبوطة، وبتقف قبل الفشل بكتير.',
    en: 'Light technique work: do each set with good form, and stop well before your limit.',
  },
  PL_VARIATION: { ar: 'تمرين قريب من رفعة البطولة.', en: 'A variation of the competition lift.' },
  PL_WEAK_POINT_VARIATION: {
    ar: 'اخترنا التمرين ده عشان يقوّيك في النقطة اللي البار بيقف عندها.',
    en: 'We chose this to make you stronger at the point where the bar gets stuck.',
  },
  PL_AXIAL_48H: {
    ar: 'كان فيه يوم تقيل على الضهر في آخر ٤٨ ساعة، فالسكوات أو الديدلفت النهارده أخف (وقّف وانت لسه قادر على ٣ عدّات).',
    en: "Your back carried heavy weights in the last 48 hours, so today's squat or deadlift stays light (stop 3 reps before your limit).",
  },
  PL_AXIAL_WEEK_CAP: {
    ar: 'كفاية أيام تقيلة على الضهر الأسبوع ده، فالنهارده أخف.',
    en: 'Your back has done enough heavy lifting this week, so today is lighter.',
  },
  PL_NO_SPOTTER_CAP: {
    ar: 'في البنش التقيل، لو مفيش حد يسندك ولا حواجز أمان، وقّف وانت لسه قادر على عدّتين.',
    en: 'When you bench press a heavy weight without a spotter or safety arms, stop 2 reps before your limit.',
  },
  PL_NO_SAFETIES_CAP: {
    ar: 'في السكوات التقيل، لو مفيش حواجز أمان ولا حد يسندك، وقّف وانت لسه قادر على عدّتين.',
    en: 'On heavy squats without safety arms or a spotter, stop 2 reps before your limit.',
  },
  PL_LOW_ENERGY_DAY: {
    ar: 'طاقتك قليلة: النهارده مجموعات أخف بس، من غير مجموعة تقيلة.',
    en: 'Your energy is low: no heavy set today, only lighter ones.',
  },
  PL_TAXED_LIGHTER: {
    ar: 'العضلات دي لسه تعبانة، فنقّصنا مجموعة وخفّفنا الباقي.',
    en: 'These muscles are still tired, so you do one set fewer, with less weight.',
  },
  PL_NO_HEAVY_SINGLES: {
    ar: 'من غير مجموعات العدّة الواحدة التقيلة: كل مجموعة ٣ عدّات على الأقل، عشان سلامتك.',
    en: 'No heavy sets of one rep: to keep you safe, every set has at least 3 reps.',
  },
  PL_LAGGING_LIFT_EXTRA: {
    ar: 'الرفعة دي متأخرة شوية عن الباقي، فليها مجموعة زيادة.',
    en: 'This lift is a little behind the others, so it gets one more set.',
  },
  PL_MAX_TEST: {
    ar: 'يوم اختبار ماكس: بعد تسخين كامل، عدّة على ٩١٪ من الهدف، وعدّة على ٩٦٪، وبعدهم الهدف نفسه. لو عدّة الـ٩٦٪ طلعت بطيئة أو تقيلة أوي، وقّف عندها: ده الماكس بتاعك النهارده.',
    en: "Max-test day: after a full warm-up, lift 91% of your target once, then 96% once. If the lift at 96% is slow or a struggle, stop there: that's today's max. If not, lift the target itself.",
  },
  PL_REP_MAX_TEST: {
    ar: 'اختبار آمن أكتر، من غير رفعة واحدة تقيلة جداً: مجموعة واحدة بوزن ثابت، عدّاتها {reps} أو أكتر، ووقّف وانت لسه قادر على {rir} كمان. الماكس بيتحسب من عدد العدّات، فسجّلها بالظبط.',
    en: 'A safer test, with no very heavy lift: one set of {reps} or more reps at a fixed weight. Stop when you could still do {rir} more. Your max is calculated from the reps, so log them exactly.',
  },
  PL_REP_MAX_WHY_HISTORY: {
    ar: 'عشان تجرّب عدّة واحدة تقيلة، لازم الرفعة دي تكون متسجّلة في ١٢ يوم تمرين على الأقل. فالاختبار النهارده بكذا عدّة.',
    en: "For a one-rep test, you need to have logged this lift on at least 12 days, so today's test is a set of several reps.",
  },
  PL_REP_MAX_WHY_NO_SAFETIES: {
    ar: 'من غير حد يسندك أو حواجز أمان، مش هتجرّب أقصى وزن لعدّة واحدة: الاختبار بكذا عدّة، وبتقف قبل الفشل.',
    en: "Without a spotter or safety arms, you don't try a one-rep max: the test is a set of several reps, and you stop before your last possible rep.",
  },
  PL_REP_MAX_WHY_RECENT_TEST: {
    ar: 'عملت عدّة واحدة قريبة من الماكس في آخر ٨ أسابيع، فالمرة دي الاختبار بكذا عدّة.',
    en: 'You lifted close to your max in the last 8 weeks, so this time the test is a set of several reps.',
  },
  PL_REP_MAX_WHY_CHOSEN: {
    ar: 'اخترت اختبار العدّات بدل العدّة الواحدة.',
    en: 'You chose to test with several reps instead of one heavy rep.',
  },
  PL_TEST_POSTPONED: {
    ar: 'الاختبار اتأجّل: النهارده جسمك مرهق أو ضهرك لسه تعبان من يوم تقيل. هنختبرك في يوم أريح.',
    en: "No test today: you're tired, or your back hasn't recovered from a heavy day. We'll test you when you're rested.",
  },
  PL_TEST_SAFETY_SQUAT: {
    ar: 'أمان الاختبار: اظبط حواجز الأمان (سيفتي آرمز) تحت أوطى نقطة في السكوات بشوية، أو خلّي حد فاهم يسندك من ورا. لو الوزن وقف، انزل بيه على الحواجز. لو حسيت بوجع أو الحركة باظت، وقّف فوراً.',
    en: "For a safe test: set the safety arms just below the bottom of your squat, or have a spotter who knows how to help from behind. If the bar stops moving, set it down on the safety arms. Stop at once if anything hurts or you can't lift the bar with good form.",
  },
  PL_TEST_SAFETY_BENCH: {
    ar: 'أمان الاختبار: ما تختبرش البنش غير ومعاك حد فاهم يسندك، أو حواجز أمان (سيفتي آرمز) تمسك البار لو وقع، ومستواها تحت البار بشوية لما يكون على صدرك. لو حسيت بوجع، وقّف فوراً.',
    en: 'For your safety, never test your bench press with nothing to catch the bar. Have a spotter who knows how to help you, or safety arms set just below the height where the bar touches your chest. Stop at once if anything hurts.',
  },
  PL_TEST_SAFETY_DEADLIFT: {
    ar: 'أمان الاختبار: الديدلفت مش محتاج حد يسندك، بس لو ضهرك اتقوّس أو البار راح بعيد عن رجلك، سيب الوزن ووقّف. ما تكمّلش على وجع.',
    en: "You don't need a spotter to test your deadlift, but if your back rounds or the bar drifts away from your legs, drop the bar and stop. Never carry on if it hurts.",
  },
  PL_OPENER_PRACTICE: {
    ar: 'تمرين على محاولتك الأولى في البطولة: عدّة واحدة.',
    en: 'Practice for your first attempt at the meet: one rep.',
  },
  PL_TAPER: {
    ar: 'تخفيف قبل البطولة: أوزان متوسطة ومجموعات قليلة.',
    en: 'Before the meet: medium weights, few sets.',
  },
  PL_DELOAD: {
    ar: 'أسبوع تخفيف: أوزان أخف عشان جسمك يرتاح.',
    en: 'Lighter week: less weight, so that you can recover.',
  },
  PL_ACCESSORY_FROM_MAX: {
    ar: 'وزن البداية محسوب من أرقامك في الرفعات الأساسية؛ لو أول مجموعة طلعت سهلة أوي أو صعبة أوي، عدّله.',
    en: 'The weight you start with here comes from your main lifts; adjust it if the first set feels too easy or too hard.',
  },
  PL_STRONGMAN_EVENT: {
    ar: 'تمرين سترونج مان: عدّات مظبوطة، وبتوقّف قبل الفشل بكتير.',
    en: 'Strongman event: do your reps with good form, and stop well before your limit.',
  },
});
