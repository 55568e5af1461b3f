import type { LocalizedText } from '@velmo/contracts';
import { PREGNANCY_ADVICE } from '../care/care-texts';

/** Why plans, loads and notices are as they are, by code. Braces name the arguments of a token. */
export const CORE_REASON_TEXT: Readonly<Record<string, LocalizedText>> = Object.freeze({
  READINESS_IS_ESTIMATE: {
    ar: 'الجاهزية تقدير من التمارين اللي سجّلتها، مش قياس لراحة عضلاتك.',
    en: 'Readiness is an estimate from your logged training, not a measurement of recovery.',
  },
  REST_REQUESTED_OR_RECOMMENDED: {
    ar: 'النهارده راحة، ولو تحب امشي مشية خفيفة.',
    en: 'Rest today. Take an easy walk if you like.',
  },
  REST_AFTER_PAIN: {
    ar: 'فيه حركة وجعتك في آخر تمرين، فالنهارده راحة. والحركة دي مش هتبقى في تمارينك الجاية.',
    en: "An exercise hurt you in your last workout, so today is a rest day. We'll leave that exercise out of your next workouts.",
  },
  REST_IN_STRONG_PAIN: {
    ar: 'ألمك كان شديد النهارده، فارتاح. لو زاد، أو فضل كده كام يوم، روح لدكتور.',
    en: 'Your pain was severe today, so rest. If it gets worse, or stays this way for a few days, see a doctor.',
  },
  PLAN_REPEATED: {
    ar: 'خطتك الجديدة هتوصلك أول ما النت يشتغل. لحد ساعتها، ده تمرين من أسبوع فات، بأوزانك.',
    en: "Your new plan isn't here yet, so this is a workout from an earlier week, with your weights. The new one comes once you're online.",
  },
  TODAY_DURATION_OVERRIDE: {
    ar: 'المدة دي للنهارده بس، ومدتك المعتادة زي ما هي.',
    en: 'The length you picked is for today only. Your usual length stays the same.',
  },
  POOR_SLEEP_EXTRA_RESERVE: {
    ar: 'نومك كان وحش: في التمارين التقيلة وقّف قبل المعتاد بعدّة واحدة.',
    en: 'You slept badly, so stop one rep earlier than usual on heavy lifts.',
  },
  LOW_ENERGY_EXTRA_RESERVE: {
    ar: 'طاقتك قليلة النهارده: مجموعات أقل، ووقّف كل مجموعة قبل المعتاد بعدّة واحدة.',
    en: "You're low on energy today: fewer sets, and stop each one a rep earlier than usual.",
  },
  HEAVY_LIFT_EASED_TODAY: {
    ar: 'النهارده أخف: وقّف كل مجموعة قبل المعتاد بعدّة واحدة.',
    en: 'Easier today: stop each set one rep earlier than usual.',
  },
  EASED_BESIDE_PAIN: {
    ar: 'أخف النهارده عشان «{nameAr}» وجعك: وقّف كل مجموعة قبل المعتاد بعدّة واحدة.',
    en: 'Easier today, since “{nameEn}” hurt: stop each set one rep earlier than usual.',
  },
  POOR_SLEEP_STREAK_REDUCED_DOSE: {
    ar: 'نومك كان قليل كام ليلة ورا بعض، فالمجموعات أقل النهارده.',
    en: "You haven't slept much for several nights in a row, so you do fewer sets today.",
  },
  CYCLE_SYMPTOMS_LIGHTER: {
    ar: 'أعراض الدورة قوية النهارده، فقلّلنا المجموعات. لو الألم شديد أو مش معتاد، روحي لدكتورة.',
    en: 'Your period symptoms are strong today, so you do fewer sets. See a doctor if the pain is severe or unusual.',
  },
  CYCLE_SYMPTOMS_EXTRA_RESERVE: {
    ar: 'أعراض الدورة متوسطة: في التمارين التقيلة وقّفي قبل المعتاد بعدّة واحدة.',
    en: 'Your period symptoms are moderate: on heavy lifts, stop one rep earlier than usual.',
  },
  SORE_MUSCLES_LIGHTER: {
    ar: 'العضلات المتكسّرة شغلها أخف النهارده.',
    en: 'Your sore muscles get less work today.',
  },
  USER_REPORTED_SORENESS: {
    ar: 'عملنا حساب التكسير اللي قلت عليه.',
    en: "We planned today's workout around the soreness you told us about.",
  },
  MODERATE_SORENESS_REDUCED_DEMAND: {
    ar: 'تكسير متوسط: مجموعات أقل للعضلات دي، ووقّف وانت لسه قادر على ٤ عدّات على الأقل. اختار وزن مريح. ده احتياط بس، لأننا مش بنقدر نقيس استشفاء جسمك.',
    en: "Moderate soreness: fewer sets for the sore muscles, and stop each set at least 4 reps before your limit. Choose a comfortable weight. This is just to be careful: we can't measure your recovery.",
  },
  SEVERE_SORENESS_REDUCED_DEMAND: {
    ar: 'تكسير جامد: شغل أقل للعضلات دي، ووقّف كل مجموعة وانت لسه قادر على ٥ عدّات على الأقل. قلّل الوزن لو احتجت. ولو ده ألم مش تكسير، وقّف الحركة وسجّل الألم.',
    en: "Your muscles are very sore, so they get less work today. Stop each set at least 5 reps before your limit, and use less weight if you need to. If it's pain and not soreness, stop the movement and log the pain.",
  },
  RECENTLY_TAXED_REDUCED_DOSE: {
    ar: 'العضلة دي اشتغلت كتير الأيام اللي فاتت، فشغلها أقل النهارده.',
    en: 'This muscle has worked a lot lately, so it gets less work today.',
  },
  RETURN_AFTER_GAP_REDUCED_DOSE: {
    ar: 'ده أول أسبوع بعد فترة من غير تمارين، فبنرجع بالتدريج.',
    en: 'This is your first week back after a break, so it stays easy.',
  },
  CROWDED_GYM_FLEXIBLE_PICKS: {
    ar: 'الجيم زحمة: التمارين الأساسية زي ما هي، والباقي بالدمبل أو وزن جسمك، وتمرين كيبل واحد بالكتير، وكل تمرين معاه بديل جاهز لو جهازه مشغول.',
    en: 'Crowded gym: your main lifts stay. The other exercises use dumbbells or your bodyweight, with one cable exercise at most, and each has a replacement ready in case its equipment is busy.',
  },
  CARE_DAY_PLANNED: {
    ar: 'النهارده جلسة عناية: حركة هادية على قد ما يريّحك. وقّف لو الألم بيزيد أو بقى حاد.',
    en: 'Today is a care session: gentle movement in a comfortable range. Stop if the pain gets worse or turns sharp.',
  },
  CARE_DONE_TODAY: {
    ar: 'خلّصت جلسة العناية النهارده. الراحة جزء من التحسن.',
    en: "Today's care session is done. Rest is part of getting better.",
  },
  CARE_DRILL: { ar: 'تمرين عناية من مرحلتك الحالية.', en: 'A care exercise from your current stage.' },
  CARE_WALK: {
    ar: 'مشي مريح في الآخر: من أحسن الحاجات للمفاصل والصحة عموماً.',
    en: 'An easy walk to finish: one of the best things for your joints and your health.',
  },
  CARE_PRIMER: {
    ar: 'قبل التمرين: تمرينين عناية قصيرين للمنطقة اللي بتراعيها.',
    en: "Before lifting: two short care exercises for the area you're looking after.",
  },
  CARE_AREAS_PROTECTED: {
    ar: 'وضع العناية شغّال: شلنا من الخطة أكتر حركات بتضغط على المنطقة اللي بتراعيها، والباقي خفيف عليها.',
    en: "Care mode is on: we leave out the movements that put the most strain on the area you're looking after, and keep the rest easy on it.",
  },
  CARE_AREA_WORKS_EASY: {
    ar: 'التمرين ده بيشغّل منطقة اخترتها في وضع العناية: خلّيه سهل، وسيب في كل مجموعة عدّات احتياطي: {rir} على الأقل.',
    en: 'This exercise works an area you chose in Care mode: keep it easy, and stop at least {rir} reps before your limit.',
  },
  CARE_HERNIA_NO_STRAIN: {
    ar: 'عشان الفتق أو انفصال عضلات البطن: طلّع النفس مع المجهود وما تكتمهوش أبداً، ودايماً وقّف وانت لسه قادر على ٣ عدّات على الأقل.',
    en: 'Because of your hernia or separated belly muscles: breathe out as you lift, never hold your breath, and always stop at least 3 reps before your limit.',
  },
  CHAIR_STRENGTH: {
    ar: 'تمارين قوة وانت قاعد أو ماسك في الكرسي. وقّف كل مجموعة وانت لسه قادر على ٣ عدّات.',
    en: 'Strength exercises you do sitting down or holding on to a chair. Stop 3 reps before your limit.',
  },
  INJURY_REGION_PROTECTED: {
    ar: 'طول المدة اللي اتفقنا عليها، مش هنحمّل على المكان اللي بيوجعك.',
    en: 'We keep load off the injured area for as long as we agreed.',
  },
  PREGNANCY_CARE: PREGNANCY_ADVICE,
  PAIN_MOVEMENT_EXCLUDED: {
    ar: 'التمرين من غير الحركات اللي بتوجعك.',
    en: 'This workout leaves out the movements that hurt.',
  },
  PAIN_PLACE_UNKNOWN: {
    ar: 'قلت إن فيه ألم أو إصابة. قول لكيفو إيه اللي بيوجعك، ونشيل الحركات اللي بتحمّل عليه.',
    en: "You said something hurts. Tell Kivo where, and we'll leave out the movements that load that area.",
  },
  PREFERRED_SPLIT_SLOT: {
    ar: 'الدور على التمرين ده في تقسيمتك.',
    en: "It's this workout's turn in your split.",
  },
  KIT_LIMITED_SPLIT: {
    ar: 'الأجهزة اللي عندك مش كفاية عشان نعمل يوم لكل عضلة، فكل تمرين للجسم كله أو لنصه لحد ما تضيف حاجة زي عقلة أو أستيك.',
    en: "You don't have enough equipment to give each body part its own day. So each workout trains the whole body, or half of it, until you add something like a pull-up bar or bands.",
  },
  SHORT_SESSION_PRIORITIZED_ESSENTIALS: {
    ar: 'التمرين قصير، فبدأنا بالتمارين الأساسية.',
    en: 'The workout is short, so the most important exercises come first.',
  },
  SELECTED_MUSCLE_KEPT_MINIMUM: {
    ar: 'كل عضلة اخترتها ليها مجموعة واحدة على الأقل.',
    en: 'Every muscle you chose gets at least one set.',
  },
  PROTECTED_MINIMUM_EXCEEDS_TIME: {
    ar: 'ممكن التمرين يطوّل شوية عن وقتك، عشان يشغّل كل العضلات اللي اخترتها.',
    en: 'This workout may take a little longer than planned, to train all the muscles you chose.',
  },
  WEEKLY_TARGET_REACHED: {
    ar: 'عضلات النهارده تكفيها مجموعات أقل عشان توصل لهدف الأسبوع، فتمرين القوة أقصر.',
    en: "The muscles you train today need fewer sets to reach their weekly target, so there's less lifting.",
  },
  EXERCISES_AVOIDED_BY_REQUEST: {
    ar: 'التمارين اللي استبعدتها مش في الخطة.',
    en: "The exercises you left out aren't in your plan.",
  },
  NEW_EXERCISE_TO_TRY: {
    ar: 'تمرين جديد تجرّبه الفترة دي للتنويع. مش عاجبك؟ بدّله.',
    en: "A new exercise to try, for variety. If you don't like it, swap it.",
  },
  IN_PLACE_OF_EASY_LIFT: {
    ar: 'ده بدل {nameAr}: بقى سهل ومفيش وزن أتقل مناسب.',
    en: "This replaces {nameEn}: it has become easy, and there's no heavier weight that suits you.",
  },
  TAKES_TURNS_WITH: {
    ar: 'بالتبادل مع {nameAr}، عشان تتقدّم في الاتنين.',
    en: 'Takes turns with {nameEn}, so that you progress in both.',
  },
  SWAP_HARDER_PROGRESSION: {
    ar: 'البديل ده أصعب، أو تقدر تزوّد عليه وزن، عشان قوتك تفضل تزيد.',
    en: 'This version is harder, or lets you add weight, so you keep getting stronger.',
  },
  SWAP_FRESH_VARIATION: {
    ar: 'التمرين ده بيشغّل نفس العضلات بأداة تانية أو من زاوية تانية.',
    en: 'This exercise trains the same muscles with different equipment or from a different angle.',
  },
  NEW_EQUIPMENT_RESET_LOAD: {
    ar: 'الحركة اتغيّرت؛ اختار وزن بداية للأداة الجديدة.',
    en: 'The exercise has changed. Choose a weight to start with on the new equipment.',
  },
  FOCUS_MUSCLE_ADJUSTMENT: {
    ar: 'العضلة اللي بتركّز عليها بتيجي بدري في التمرين، وبمجموعات أكتر.',
    en: 'This is your focus muscle: it comes earlier in the workout, with more sets.',
  },
  LAGGING_MUSCLE_ADJUSTMENT: {
    ar: 'العضلة دي متأخرة عن الباقي، فبتيجي في أول التمرين، بمجموعات أكتر وحركة مختلفة.',
    en: 'This muscle has fallen behind: it comes earlier, with more sets and a different exercise.',
  },
  REDUCED_MUSCLE_ADJUSTMENT: {
    ar: 'شغل أقل للعضلة دي زي ما طلبت.',
    en: 'Less work for this muscle, as you asked.',
  },
  PERIODIZATION_WEEK: {
    ar: 'المرحلة دي من برنامجك بيزيد فيها المجهود شوية كل أسبوع.',
    en: "You're in a training block: the effort goes up a little each week.",
  },
  PERIODIZATION_DELOAD_WEEK: {
    ar: 'أسبوع تخفيف: مجموعات أقل وأوزان أخف عشان جسمك يرتاح.',
    en: 'A lighter week: fewer sets and lighter weights, so you can recover.',
  },
  UNDULATION_HEAVY_DAY: {
    ar: 'يوم تقيل للتمرين ده: عدّات أقل ووزن أتقل.',
    en: 'Heavy day for this lift: fewer reps, more weight.',
  },
  UNDULATION_VOLUME_DAY: {
    ar: 'يوم أخف للتمرين ده: عدّات أكتر ووزن أقل.',
    en: 'Lighter day for this lift: more reps, less weight.',
  },
  ADAPTATION_VOLUME: {
    ar: 'بنجرّب مجموعات أكتر للعضلة اللي بتركّز عليها، على قد ما جسمك يستحمل.',
    en: "We're trying more sets for your focus muscle, as far as your recovery allows.",
  },
  ADAPTATION_INTENSITY: {
    ar: 'تجربة أوزان أتقل: عدّات أقل، والوزن بيزيد بالتدريج من آخر وزن سجّلته.',
    en: "We're trying heavier weights: fewer reps, and the weight goes up step by step from what you logged.",
  },
  ADAPTATION_RECOVERY: {
    ar: 'الأداء نزل، فقلّلنا المجموعات قبل ما نزوّد أي حاجة.',
    en: 'Your strength has dropped, so you do fewer sets for a while before we ask more of you.',
  },
  NOT_ENOUGH_COMPARABLE_DATA: {
    ar: 'محتاجين شوية تمارين كمان نقارن بيها قبل ما نغيّر الخطة.',
    en: 'We need a few more workouts to compare before the plan changes.',
  },
  NO_CLEAR_TREND_YET: {
    ar: 'مفيش اتجاه واضح دلوقتي. القوة بتزيد خطوة كل كام أسبوع، ولو التمرين ده وقف هنقولك هنا.',
    en: "No clear trend right now. Strength goes up in steps, weeks apart. If this exercise stalls, we'll tell you here.",
  },
  ADHERENCE_OR_DELOAD_CONTEXT: {
    ar: 'تمارينك الأخيرة كانت أخف عن قصد. هنقارن تاني لما أوزانك ترجع لطبيعتها.',
    en: "Your last workouts were lighter on purpose. We'll compare again once your weights are back to normal.",
  },
  POSSIBLE_PERFORMANCE_PLATEAU: {
    ar: 'يمكن تقدّمك واقف في التمرين ده. بص الأول على سجلك ونومك.',
    en: 'You may have stopped getting stronger in this exercise. Check your log and your sleep first.',
  },
  PERFORMANCE_IMPROVING: {
    ar: 'قوتك في التمرين ده بتزيد. كمّل كده.',
    en: "You're getting stronger in this exercise. Keep going.",
  },
  CHECK_RECOVERY_BEFORE_MORE_VOLUME: {
    ar: 'قوتك في التمرين ده نزلت الفترة دي. راجع نومك وراحتك قبل ما تزوّد مجموعات.',
    en: 'Your strength in this exercise has dropped lately. Look at your sleep and rest before you add sets.',
  },
  LOAD_FROM_OWN_HISTORY: {
    ar: 'الوزن من سجلك في التمرين ده.',
    en: 'The weight comes from your own log of this exercise.',
  },
  LOAD_ESTIMATED_FROM_RELATED: {
    ar: 'قدّرنا الوزن من تمرين مشابه سجّلته، وخلّيناه أخف شوية للأمان. عدّله بعد أول مجموعة.',
    en: 'A careful estimate from a similar exercise that you logged. Change it after the first set if you need to.',
  },
  LOAD_STARTING_ESTIMATE: {
    ar: 'تقدير مبدئي من وزنك وخبرتك. ابدأ خفيف وسجّل اللي عملته.',
    en: 'A starting estimate from your bodyweight and experience. Start light and log what you do.',
  },
  BODYWEIGHT_UNKNOWN: {
    ar: 'وزن جسمك مش متسجّل، فاخترنا للتمرين ده وزن أخف من المعتاد.',
    en: "We don't know your bodyweight, so we suggest a lighter weight than usual for this exercise.",
  },
  UNKNOWN_LOAD_BASELINE: {
    ar: 'ابدأ بوزن مريح تتحكم فيه وسجّله.',
    en: 'Start with a comfortable weight that you can control, and log it.',
  },
  FIRST_TIME_CALIBRATION_SET: {
    ar: 'أول مرة: ابدأ بمجموعة خفيفة عشان تتعوّد على الوزن.',
    en: 'First time: start with a lighter set to get used to the weight.',
  },
  LOAD_REDUCED_AFTER_BREAK: {
    ar: 'بقالك فترة ما عملتش التمرين ده، فبدأنا بوزن أخف شوية من آخر مرة.',
    en: "You haven't done this exercise for a while, so you start a little lighter than last time.",
  },
  LOAD_FROM_OTHER_REP_DAY: {
    ar: 'قدّرنا الوزن من يوم تاني بتعمل فيه نفس التمرين بعدّات مختلفة. عدّله لو مش مظبوط.',
    en: 'We estimated this weight from another day in your plan, where you do this lift for more or fewer reps. Change it if it feels wrong.',
  },
  LOAD_ESTIMATE_DELOAD: {
    ar: 'أسبوع تخفيف: الوزن أخف بـ{percent}٪، وبتوقّف كل مجموعة بدري. عدّل الوزن بعد أول مجموعة لو احتجت.',
    en: 'Lighter week: {percent}% less weight, and you stop each set earlier. Adjust the weight after the first set if you need to.',
  },
  LOAD_JUMP_WARNING: {
    ar: 'الوزن ده أعلى بحوالي {percent}٪ من مستواك الفترة دي. جرّب {saferKg} كجم الأول.',
    en: "That's about {percent}% above your recent strength. Try {saferKg} kg first.",
  },
  LOAD_JUMP_CAUTION: {
    ar: 'زيادة كبيرة عن آخر مرة؛ ممكن تبدأ بـ{saferKg} كجم.',
    en: "That's a big jump from last time. You could start with {saferKg} kg.",
  },
  MISSED_REPS_LIGHTER_NEXT_SET: {
    ar: 'المجموعة اللي فاتت ما كملتش، فالجاية أخف.',
    en: 'You did fewer reps than planned, so the next set is lighter.',
  },
  EASY_SET_HEAVIER_NEXT_SET: {
    ar: 'آخر مجموعة كانت سهلة، فاللي بعدها أتقل شوية.',
    en: 'The last set was easy, so the next one is a little heavier.',
  },
  TARGET_REPS_REPEATED_EFFORT_NOT_LOGGED: {
    ar: 'وصلت مرتين لأعلى عدّات مطلوبة، فالوزن زاد خطوة صغيرة. سجّل مجهود كل مجموعة عشان الاقتراح يبقى أدق.',
    en: 'You reached the top of your rep range twice, so the weight goes up one small step. Log your effort in every set for better suggestions.',
  },
  REPEATED_MISSED_REPS_LIGHTER_LOAD: {
    ar: 'العدّات كانت أقل من المطلوب مرتين، فالوزن نزل حوالي ١٠٪، وهنزوّده تاني بالتدريج.',
    en: 'Twice you did fewer reps than planned, so the weight drops by about 10%, and you build up again.',
  },
  BAND_TOO_STRONG: {
    ar: 'الأستيك ده تقيل عليك وعدّاتك معاه قليلة. شدّه أقل، أو خد واحد أخف.',
    en: 'You managed only a few reps with your band. Use a lighter one, or stretch it less.',
  },
  BAND_HELPS_TOO_LITTLE: {
    ar: 'عدّاتك مع الأستيك ده لسه قليلة. خد واحد أقوى، هيشيل عنك أكتر.',
    en: 'You managed only a few reps with your band. Use a thicker one: it helps you more.',
  },
  LITTLE_RESERVE_LIGHTER_LOAD: {
    ar: 'آخر كام مرة غالباً كنت قريب من آخرك، فنزّلنا الوزن شوية.',
    en: 'Your last sets of this exercise were probably close to your limit, so the weight comes down a little.',
  },
  LITTLE_RESERVE_FEWER_REPS: {
    ar: 'المرة دي هتوقّف أبدر شوية من آخر مرة، عشان كده العدّات أقل.',
    en: "It's fewer reps than last time, because you stop a little earlier.",
  },
  FEWER_REPS_WITH_MORE_LOAD: {
    ar: 'الوزن أتقل من المرة اللي فاتت، فالعدّات أقل.',
    en: 'The weight is higher than last time, so the reps are fewer.',
  },
  MORE_REPS_WITH_LESS_LOAD: {
    ar: 'العدّات أكتر من عدّات أتقل مجموعة المرة اللي فاتت، فالوزن أخف.',
    en: 'More reps than in your heaviest set last time, so the weight is lower.',
  },
  LOAD_HELD_FOR_REP_PROGRESSION: {
    ar: 'الوزن زي ما هو، والعدّات بتزيد طول ما الحركة مريحة.',
    en: 'The weight stays the same, and the reps go up as long as it feels comfortable.',
  },
  LOAD_STEP_FROM_ESTIMATED_MAX: {
    ar: 'مجموعاتك الأخيرة بتقول إنك جاهز للوزن الجاي: العدّات المتوقعة بيه {reps}، من غير ما توصل للفشل. فزوّدنا الوزن.',
    en: "Your last sets show that you can lift the next heavier weight about {reps} times without going to failure, so we're moving you up to it.",
  },
  LOAD_STEP_AFTER_EXTRA_REPS: {
    ar: 'عملت العدّات الزيادة، فهتطلع للوزن الجاي بعدّات أقل، وبنفس المجهود تقريباً.',
    en: "You've done the extra reps, so you go up to the next weight, with fewer reps. It should feel about as hard as last time.",
  },
  REPS_EXTENDED_SMALL_STEPS: {
    ar: 'الوزن الجاي هنا فرقه كبير، فبنزوّد العدّات الأول، وبعدها الوزن أول ما تبقى جاهز ليه.',
    en: "The next weight for this exercise is a big step up, so we add reps first. The weight goes up as soon as you're ready for it.",
  },
  INCREMENT_TOO_LARGE: {
    ar: 'حتى أقل زيادة في وزن التمرين كبيرة عليك دلوقتي. خليك على نفس الوزن والعدّات.',
    en: 'Even the smallest weight increase would be too big right now. Keep the same weight and number of reps.',
  },
  REP_TARGET_MAX_REACHED: {
    ar: 'وصلت لأعلى عدّات مطلوبة. خليك عليها لحد ما يبقى عندك وزن أتقل بحاجة بسيطة.',
    en: "You've reached the most reps we ask for. Stay there until you have a weight that's only a little heavier.",
  },
  LAST_SET_TO_FAILURE: {
    ar: 'في المجموعات الأولى وقّف وانت لسه قادر على {rir} كمان، وآخر مجموعة كمّلها لآخر عدّة مظبوطة تقدر عليها.',
    en: "On the earlier sets, stop when you could still do {rir} more. On the last one, go on until you can't do another rep with good form.",
  },
  REP_MAX_CHECK: {
    ar: 'اختبار عدّات (لو تحب): في آخر مجموعة اعمل أكبر عدد من العدّات المظبوطة، بس وقّف وانت لسه قادر على {rir} كمان. ده بيحدّث أقصى وزن متوقع ليك من غير ما تجرّبه فعلاً.',
    en: 'Rep check (optional): on the last set, keep going with good form until you could do only {rir} more. This updates your estimated max without a single very heavy rep.',
  },
  REP_MAX_CHECK_OFFERED: {
    ar: 'النهارده فيه اختبار عدّات اختياري في تمرين أساسي، بيحدّث أقصى وزن متوقع ليك من غير ما ترفعه فعلاً.',
    en: 'Today you can do a rep check on a main lift if you like. It updates your estimated max without one very heavy rep.',
  },
  HOLD_LOAD_UP: {
    ar: 'آخر مرة كمّلت الوقت وكان لسه فيك طاقة، فالوزن زاد خطوة.',
    en: 'Last time you held the position for the full time and could have kept going, so the weight goes up one step.',
  },
  HOLD_LOAD_KEPT: {
    ar: 'نفس وزن آخر مرة. لما تكمّل الوقت كله بسهولة، الوزن هيزيد.',
    en: 'Same weight as last time. Once the full time feels easy, the weight goes up.',
  },
  HOLD_LOAD_DOWN: {
    ar: 'آخر مرة وقّفت قبل نهاية الوقت بكتير، فالوزن نزل خطوة.',
    en: 'Last time you stopped well before the time was up, so the weight comes down one step.',
  },
  CALISTHENICS_MODE: {
    ar: 'وضع الكالستنكس: مستوى واحد من كل سلّم، وبتطلع لما توصل لهدفه.',
    en: "Calisthenics mode: you train one level of each ladder, and move up when you reach that level's target.",
  },
  CALI_SKILLS_FIRST: {
    ar: 'المهارات الأول وانت فايق، وبعدها تمارين القوة.',
    en: "Skills first, while you're fresh, then the strength work.",
  },
  CALI_PAIRS: {
    ar: 'التمارين ماشية أزواج: مجموعة من واحد، دقيقة راحة، مجموعة من التاني، وبعدين ٩٠ ثانية راحة.',
    en: "Exercises come in pairs: a set of one, a minute's rest, a set of the other, then 90 s rest.",
  },
  CALI_SKILL_PRACTICE: {
    ar: 'تدريب مهارة: ثبات مظبوط بس، ووقّف قبل ما الأداء يبوظ بحوالي ثانيتين.',
    en: 'Skill practice: hold only while your form is good, and stop about 2 seconds before it breaks down.',
  },
  CALI_LEVEL_UP: {
    ar: 'وصلت للهدف في {fromAr}، فطلعت للمستوى اللي بعده: {toAr}.',
    en: 'You hit the target on {fromEn}, so you move up a level: {toEn}.',
  },
  CALI_STEP_BACK: {
    ar: 'آخر تمرينين كانوا أقل من المطلوب بكتير، فهترجع للمستوى اللي قبله: {toAr}. لما توصل لهدفه هتطلع تاني.',
    en: "You stayed well under the target twice in a row, so you go back to {toEn}. Reach its target, and you'll move up again.",
  },
  CALI_REP_GOAL: {
    ar: 'العدّات المطلوبة في كل مجموعة: {exit}. لما توصلها تطلع لـ{nextAr}.',
    en: 'Target: {exit} reps on every set, then you move up to {nextEn}.',
  },
  CALI_HOLD_GOAL: {
    ar: 'الهدف: ثبات مظبوط {exit} ث في كل مجموعة، وبعدها تطلع لـ{nextAr}.',
    en: 'Target: hold every set for {exit} seconds with good form. Then you move up to {nextEn}.',
  },
  CALI_SLOW_LOWERING: {
    ar: 'نزول بطيء: من ٤ لـ٥ ثواني في كل عدّة.',
    en: 'Slow lowering: 4–5 seconds on every rep.',
  },
  CALI_FIRST_ECCENTRIC_SORENESS: {
    ar: 'دي أول مرة ليك في المستوى ده من النزول البطيء: مجموعات أقل، وممكن عضلاتك تبقى متكسّرة يومين تلاتة. ده طبيعي وهيقل كتير المرة الجاية.',
    en: "This is your first time lowering the weight this slowly, so you do fewer sets. Expect 2–3 days of soreness. That's normal, and you'll feel much less of it next time.",
  },
  CALI_STRAIGHT_ARM: {
    ar: 'في التمرين ده دراعاتك مفرودة، والأوتار بتتعوّد أبطأ من العضل، فزوّد الوقت شوية شوية. وقّف لو كوعك أو كتفك من قدام وجعك.',
    en: 'Straight-arm work: tendons get stronger more slowly than muscles, so hold only a little longer each time. Stop if your elbow or the front of your shoulder hurts.',
  },
  CALI_STEP_LOCKED: {
    ar: 'المستوى الجاي مقفول دلوقتي: {whyAr}',
    en: 'The next level is locked for now: {whyEn}',
  },
  CALI_SKILL_LOCKED: { ar: 'فيه مهارة لسه مقفولة: {whyAr}', en: 'A skill is still locked: {whyEn}' },
  CALI_SKILL_NO_EQUIPMENT: {
    ar: 'فيه مهارة محتاجة أداة مش موجودة هنا (عقلة أو حلقات أو عمود).',
    en: "One of your skills needs equipment that this place doesn't have (a pull-up bar, rings or a pole).",
  },
  CALI_SKILL_RESTED: {
    ar: 'فيه مهارة متأجلة النهارده عشان عضلاتها لسه متكسّرة أو تعبانة.',
    en: 'One skill is left out today, because the muscles it needs are still sore or tired.',
  },
  CALI_LADDER_TOP: {
    ar: 'آخر السلّم: زوّد عدّات أو وقت ثبات. وللعقلة والمتوازي ممكن تشغّل الأوزان الإضافية في «إعدادات الكالستنكس».',
    en: "You're at the top of the ladder: add reps or seconds. For pull-ups and dips, you can also turn on added weight under “Calisthenics settings”.",
  },
  BODYWEIGHT_REPS_PROGRESSION: {
    ar: 'هدفك عدّة أو عدّتين زيادة عن آخر مرة.',
    en: 'Aim for one or two more reps than last time.',
  },
  FAST_UP_CONTROLLED_DOWN: {
    ar: 'اطلع بسرعة وانت متحكم، وانزل في ثانيتين أو تلاتة.',
    en: 'Go up fast but under control, then come down in 2–3 seconds.',
  },
  HOLD_PROGRESSION: {
    ar: 'اثبت ٥ ثواني أكتر من آخر مرة: {seconds} ث. وقّف لما حوضك يقع أو أسفل ضهرك يدخل لجوه.',
    en: 'Hold 5 s longer than last time: {seconds} s. Stop when your hips drop or your back arches.',
  },
  HOLD_CAP_REACHED: {
    ar: 'كمّلت ٦٠ ثانية ثبات بأداء مظبوط. جرّب نسخة أصعب بدل ما تطوّل الوقت.',
    en: 'You held this exercise for 60 seconds with good form. Try a harder version instead of holding longer.',
  },
  SLOWER_REPS_FOR_LOAD: {
    ar: 'التمرين ده بقى سهل ومفيش وزن أتقل مناسب، فخلّي العدّة أبطأ: انزل في ٤ ثواني واثبت ثانية.',
    en: "This exercise has become easy, and there's no heavier weight that suits you. So slow it down: take 4 seconds on the way down, then pause for 1 second.",
  },
  SLOWER_REPS_UNTIL_NEXT_LOAD: {
    ar: 'الوزن الجاي أتقل بكتير. لحد ما تقدر عليه، خلّي العدّة أبطأ: انزل في ٤ ثواني واثبت ثانية.',
    en: "The next weight is a big step up. Until you're ready for it, slow your reps down: lower for 4 seconds, pause for 1.",
  },
  TRY_HARDER_VARIATION: {
    ar: 'وصلت لأكبر عدد عدّات مطلوب؛ جرّب نسخة أصعب أو زوّد وزن.',
    en: 'You did the most reps we ask for. Try a harder version or add weight.',
  },
  TRY_EASIER_VARIATION: {
    ar: 'العدّات لسه قليلة. لحد ما تقوى، جرّب نسخة أسهل: بمساعدة، أو النزول بس وببطء.',
    en: "You still manage only a few reps. Until you're stronger, do an easier version: with help, or only the way down, slowly.",
  },
  CALF_STRETCH_PARTIALS: {
    ar: 'في كل عدّة انزل لحد ما العضلة تتشد للآخر، واثبت ثانية تحت. لما ما تقدرش تعمل عدّة كاملة تاني، زوّد ٣–٥ عدّات تطلع فيهم لحد النص بس.',
    en: "On every rep, go down until you feel a full stretch, and pause there for a second. When you can't do another full rep, add 3 to 5 that go only halfway up.",
  },
  WARMUP_BLOCK: {
    ar: 'تسخين بالحركة للعضلات والمفاصل اللي هتشتغل النهارده.',
    en: "A warm-up with easy movements for the muscles and joints you'll use today.",
  },
  COOLDOWN_BLOCK: {
    ar: 'إطالات هادية للعضلات اللي اتمرنت دلوقتي.',
    en: 'Gentle stretches for the muscles you just trained.',
  },
  MOBILITY_BLOCK: {
    ar: 'جزء قصير للمرونة والتوازن، زي ما اخترت في إضافات تمرينك.',
    en: 'A little mobility and balance work, as you chose in your training mix.',
  },
  BALANCE_FIRST: {
    ar: 'التوازن الأول وانت لسه مرتاح، عشان ده هدفك.',
    en: "Balance is what you train for, so it comes first, while you're fresh.",
  },
  CARDIO_FINISHER: {
    ar: 'كارديو قصير في الآخر، زي ما اخترت في إعداداتك.',
    en: 'A little cardio to finish, as you chose in your settings.',
  },
  EASY_CARDIO_AT_END: {
    ar: 'عضلاتك خدت كفايتها النهارده، فباقي الوقت كارديو خفيف لقلبك. ممكن تتخطاه.',
    en: 'Your muscles have had enough for today, so the time left is for your heart: easy cardio. You can skip it.',
  },
  EASY_DRILLS_AT_END: {
    ar: 'تمارين مرونة قصيرة في الوقت اللي فاضل. ممكن تتخطاها.',
    en: 'Some mobility exercises to fill the time left. You can skip them.',
  },
  EASY_DAY_BETWEEN: {
    ar: 'تمرين امبارح كان متعب، فالنهارده خفيف عشان جسمك يرتاح.',
    en: 'Yesterday was hard. Today is easy, so that your body can recover.',
  },
  ENOUGH_FOR_TODAY: {
    ar: 'هتخلّص بدري النهارده: المجموعات الزيادة مش هتجيب غير تكسير.',
    en: 'You finish early today: more sets would only make you sore.',
  },
  FUNCTIONAL_BLOCK: {
    ar: 'دايرة فانكشنال قصيرة بعد التمرين زي ما اخترت، لعضلات ما اتمرنتش النهارده.',
    en: "A quick circuit after lifting, as set in your training mix. It uses muscles that today's lifts didn't train.",
  },
  FUNCTIONAL_CIRCUIT: {
    ar: 'دايرة: اعمل الحركات ورا بعض وبينهم ١٥ ثانية راحة، وارتاح بعد كل جولة. وقّف كل حركة وانت لسه قادر على ٣ عدّات.',
    en: 'Circuit: do the moves one after the other with 15 s between them, and rest after each round. Stop each move 3 reps before your limit.',
  },
  CARDIO_DAY_PLANNED: {
    ar: 'النهارده يوم الكارديو: بيمرّن قلبك ونَفَسك، وعضلاتك بترتاح للتمرين الجاي.',
    en: "Today is for cardio: it's good for your heart and lungs, and your muscles rest before the next workout.",
  },
  MOBILITY_DAY_PLANNED: {
    ar: 'النهارده يوم مرونة وتوازن في أسبوعك.',
    en: 'Today is a mobility and balance day in your weekly mix.',
  },
  FUNCTIONAL_DAY_PLANNED: {
    ar: 'النهارده يوم فانكشنال في أسبوعك: دايرة قصيرة بمجهود متوسط، مش تمرين قوة تاني.',
    en: 'Today is a circuit day in your weekly mix: a short workout with moderate effort, not another strength workout.',
  },
  STRETCH_DAY_PLANNED: {
    ar: 'النهارده يوم إطالة في أسبوعك: تسخين خفيف وبعده ثبات من ٢٠ لـ٣٠ ثانية لكل عضلة.',
    en: 'Today is a stretching day in your weekly mix: an easy warm-up, then stretch each muscle for 20–30 s.',
  },
  CARDIO_ZONE2: {
    ar: 'سرعة تقدر تتكلم معاها بجمل كاملة (زون ٢).',
    en: 'A pace where you can still talk in full sentences (zone 2).',
  },
  CARDIO_EASY: { ar: 'مشي أو كارديو خفيف ومريح.', en: 'An easy, comfortable walk or cardio session.' },
  CARDIO_INTERVALS: {
    ar: '{work} ث جامد و{easy} ث خفيف. عدد الجولات: {rounds}.',
    en: '{rounds} rounds: {work} s hard, {easy} s easy.',
  },
  RUN_WALK_ROUNDS: {
    ar: '{run} ث جري خفيف و{walk} ث مشي. عدد الجولات: {rounds}.',
    en: '{rounds} rounds: {run} s easy running, {walk} s walking.',
  },
  RUN_WALK_STAGE: {
    ar: 'المرحلة {stage} من {of} في خطة الجري والمشي. لو الجولات مريحة، الجري بيطول شوية كل أسبوع.',
    en: 'Run-walk plan, stage {stage} of {of}. If the rounds feel comfortable, the runs get a little longer each week.',
  },
  RUN_WALK_DONE: {
    ar: 'خلّصت مراحل المشي والجري؛ دلوقتي جري متواصل من غير مشي، بسرعة تقدر تتكلم فيها.',
    en: 'The run-walk stages are done. Now you run without walking breaks, at a pace where you can still talk.',
  },
  CARDIO_NEW_BUILD_UP: {
    ar: 'هنبدأ بـ{minutes} د ونزوّد كل أسبوع لحد {target}.',
    en: 'You start at {minutes} minutes and build up week by week to {target}.',
  },
  CARDIO_BUILD_UP: {
    ar: 'الأسبوع ده {minutes} د، وبنزوّد شوية كل أسبوع لحد {target}.',
    en: '{minutes} minutes this week, then a little more each week until you reach {target}.',
  },
  CARDIO_AS_IN_CARE: {
    ar: 'الكارديو بدأ على قد المشي اللي في جلسات العناية، وبيزيد شوية كل أسبوع طول ما مفيش وجع.',
    en: 'At first this cardio was as long as the walks in your care sessions. It gets a little longer each week, unless something hurts.',
  },
  CARDIO_BUILD_UP_HOLD: {
    ar: 'آخر مرة كانت صعبة، فالنهارده ثابتين على {minutes} د قبل ما نزوّد.',
    en: "Last time felt hard, so we'll stay at {minutes} minutes today and add more later.",
  },
  CARDIO_STEP_UP: {
    ar: 'آخر مرة كانت سهلة، فزوّدنا خطوة (مستوى أو ميل أو سرعة). ارجع خطوة لو بقت صعبة.',
    en: 'Last time felt easy, so we went up one step (level, incline or pace). Go back a step if it gets too hard.',
  },
  CARDIO_HOLD: { ar: 'نفس إعدادات آخر مرة.', en: 'The same settings as last time.' },
  CARDIO_EASE_OFF: {
    ar: 'آخر مرة كانت أصعب من اللازم لكارديو هادي، فالنهارده أخف شوية.',
    en: 'Last time was too hard for steady cardio, so today is one step easier.',
  },
  CARDIO_PAIN_EASE_OFF: {
    ar: 'سجّلت ألم آخر مرة، فالنهارده أخف. لو الألم رجع، وقّف، والمرة الجاية جرّب نوع كارديو تاني. ولو فضل يوجعك، روح لدكتور.',
    en: 'You logged pain last time, so today is easier. If the pain comes back, stop, and next time try another kind of cardio. If it still hurts, see a doctor.',
  },
  INTERVALS_AFTER_STEADY: {
    ar: 'أول مرتين كارديو هادي لحد ما جسمك ياخد على المجهود، وبعدهم تمرين الفترات.',
    en: 'Your first two cardio sessions are steady, so your body gets used to the effort. Intervals come next.',
  },
  INTERVALS_WEEKLY_CAP: {
    ar: 'كارديو هادي النهارده: تمرين الفترات الجامد كفاية عليه يومين في الأسبوع (يوم واحد للمبتدئين واللي سنهم ٦٠ أو أكتر)، وبينهم أيام خفيفة.',
    en: 'Steady cardio today: two hard interval days a week is enough (one for beginners and 60+), with easy days between.',
  },
  INTERVALS_EFFORT: {
    ar: 'الجزء الجامد: مجهود ٧ أو ٨ من ١٠، مش بكل طاقتك، ويدوب تقول كام كلمة. الجزء الخفيف: لحد ما ترجع تتكلم براحتك.',
    en: "Hard part: effort 7–8 out of 10; you can only say a few words. Don't go at full effort. Easy part: slow down until you can talk comfortably again.",
  },
  CARE_GENTLE_DAY: {
    ar: 'أقل من المعتاد بسبب الألم.',
    en: 'Less than usual, because of the pain.',
  },
  INTERVALS_EASED_TODAY: {
    ar: 'طاقتك قليلة أو رجليك تعبانة، فاخترنا كارديو هادي بدل تمرين الفترات.',
    en: 'Your energy is low or your legs are tired, so you do steady cardio instead of intervals.',
  },
  INTERVALS_MOVED_BEFORE_LEG_DAY: {
    ar: 'كارديو هادي بدل تمرين الفترات عشان بكرة تمرين قوة.',
    en: 'Steady cardio instead of intervals, because you have a strength workout tomorrow.',
  },
  INTERVALS_LONGER: {
    ar: 'آخر جلستين كارديو بالفترات كانوا كويسين، فالجزء الجامد بقى {work} ث.',
    en: 'Your last two interval sessions went well, so each hard part now lasts {work} seconds.',
  },
  INTERVALS_SHORTER: {
    ar: 'آخر مرة كانت زيادة عليك، فالجزء الجامد رجع لـ{work} ث.',
    en: 'Last time was too much, so each hard part goes back to {work} seconds.',
  },
  INTERVALS_START_EASY: {
    ar: 'ابدأ بـ{minutes} د على الهادي قبل أول جولة.',
    en: 'Start with {minutes} easy minutes before the first round.',
  },
});
