import type { LocalizedText } from '@velmo/contracts';
import type { MovementPattern } from '@velmo/exercise-catalog/making';

/** What usually goes wrong in a movement. */
export const PATTERN_MISTAKES: Readonly<Partial<Record<MovementPattern, LocalizedText>>> = {
  care_drill: {
    ar: 'تكمّل والألم بيزيد، أو تستعجل، أو تكتم نفسك.',
    en: 'Carrying on while the pain gets worse, rushing, or holding your breath.',
  },
  squat: {
    ar: 'كعبك يترفع، أو ركبك تدخل لجوه، أو تنزل أكتر من اللي تقدر تتحكم فيه.',
    en: 'Lifting your heels, letting your knees fall inwards, or going lower than you can control.',
  },
  hinge: {
    ar: 'تتني ضهرك بدل ما تزق حوضك لورا، أو تسيب الوزن يبعد عن جسمك.',
    en: 'Bending your back instead of pushing your hips back, or letting the weight drift away from your body.',
  },
  horizontal_push: {
    ar: 'الوزن بينط، أو كتافك مش ثابتة، أو الوزن أتقل من اللي تقدر تنزّله بالراحة.',
    en: 'Bouncing the weight, letting your shoulders go loose, or using more weight than you can lower slowly.',
  },
  vertical_push: {
    ar: 'تتني ضهرك لورا عشان تكمّل العدّة، أو تفتح كوعك لبرا على الآخر، أو تكمّل وكتفك بيوجعك.',
    en: 'Arching your back to finish a rep, letting your elbows point straight out to the sides, or carrying on when your shoulder hurts.',
  },
  horizontal_pull: {
    ar: 'ترمي جسمك لورا، أو تنتر الوزن بدل ما تسحبه بتحكم.',
    en: 'Throwing your body back, or pulling suddenly instead of smoothly.',
  },
  vertical_pull: {
    ar: 'تتمرجح، أو تسحب ورا رقبتك، أو ترجع من غير تحكم.',
    en: 'Swinging, pulling behind the neck or losing control on the return.',
  },
  elbow_flexion: {
    ar: 'تمرجح جسمك أو تحرّك كوعك عشان ترفع أكتر.',
    en: 'Swinging your body or moving your elbows to lift more.',
  },
  elbow_extension: {
    ar: 'تساعد بكتافك، أو تفرد كوعك بعنف، أو تسيب الوزن يرجع بسرعة.',
    en: 'Using your shoulders to help, snapping your elbows straight, or letting the weight come back fast.',
  },
  lunge: {
    ar: 'رجليك على خط واحد فتوازنك يضيع، أو تكمّل وركبتك بتوجعك.',
    en: 'Setting your feet in one line, so that you lose your balance, or carrying on when your knee hurts.',
  },
  knee_extension: {
    ar: 'ترمي الوزن لفوق، أو تهز جسمك، أو تفرد ركبك بعنف.',
    en: 'Throwing the weight up, rocking your body, or snapping your knees straight.',
  },
  knee_flexion: {
    ar: 'تهز حوضك أو تتني ضهرك لورا عشان تكمّل العدّة، أو تسيب الوزن يرجع من غير تحكم.',
    en: 'Moving your hips or arching your back to finish a rep, or losing control on the way back.',
  },
  plantar_flexion: {
    ar: 'تنط بدل ما ترفع بتحكم، أو تكمّل وكاحلك بيوجعك.',
    en: 'Bouncing instead of lifting smoothly, or carrying on when your ankle hurts.',
  },
  carry: {
    ar: 'تمشي وفيه حاجات في طريقك، أو تشيل وزن يهزّك وانت ماشي.',
    en: "Walking where things are in your way, or carrying so much that you can't walk steadily.",
  },
  anti_extension: {
    ar: 'تكمّل وأسفل ضهرك مقوّس لجوه أو حوضك نازل.',
    en: 'Carrying on when your lower back arches or your hips drop.',
  },
  anti_lateral_flexion: {
    ar: 'حوضك ينزل أو جسمك يلف لقدام.',
    en: 'Letting your hips drop or your body roll forward.',
  },
  anti_rotation: {
    ar: 'حوضك أو كتافك يلفوا مع الشد.',
    en: 'Letting your hips or shoulders turn with the pull.',
  },
  trunk_flexion: {
    ar: 'تشد راسك لقدام، أو تتمرجح بدل ما تشتغل ببطنك.',
    en: 'Pulling your head forward, or swinging instead of using your abs.',
  },
  trunk_rotation: {
    ar: 'تلفّ من أسفل ضهرك بعنف.',
    en: 'Twisting fast from your lower back.',
  },
  trunk_lateral_flexion: {
    ar: 'تميل لقدام أو لورا بدل ما تميل على جنبك، أو تاخد وزن تقيل يشد جسمك لتحت.',
    en: 'Leaning forward or back instead of straight to the side, or using so much weight that it pulls you down.',
  },
  trunk_extension: {
    ar: 'ترمي جسمك لورا، أو تتني ضهرك لورا بعد ما جسمك يبقى مستقيم.',
    en: 'Throwing your body back, or arching your back once your body is straight.',
  },
  hip_extension: {
    ar: 'تقوّس أسفل ضهرك في الآخر بدل ما تشد مؤخرتك.',
    en: 'Arching your lower back at the end instead of squeezing your glutes.',
  },
  hip_abduction: {
    ar: 'تلفّ حوضك أو تميل عشان ترفع رجلك أعلى.',
    en: 'Rolling your hips or leaning to lift your leg higher.',
  },
  hip_adduction: {
    ar: 'تحرّك الوزن بنترة، أو تفتح رجليك أوسع من اللي يريّحك.',
    en: 'Jerking the weight, or opening your legs wider than is comfortable.',
  },
  hip_flexion: {
    ar: 'تتمرجح أو تقوّس أسفل ضهرك لجوه عشان ترفع رجليك.',
    en: 'Lifting your legs by swinging, or by arching your lower back.',
  },
  dip: {
    ar: 'تكمّل نزول مع إن كتفك بيوجعك من قدام، أو تسيب كتافك تلفّ لقدام.',
    en: 'Going lower even though the front of your shoulder hurts, or letting your shoulders roll forward.',
  },
  horizontal_adduction: {
    ar: 'تتني كوعك لحد ما الحركة تقلب زقة، أو تفتح دراعاتك لحد ما كتافك توجعك.',
    en: 'Bending your elbows until the fly turns into a press, or opening your arms so wide that your shoulders hurt.',
  },
  horizontal_abduction: {
    ar: 'تمرجح جسمك بدل ما تشتغل بالكتف الخلفي.',
    en: 'Swinging your body instead of using the backs of your shoulders.',
  },
  shoulder_abduction: {
    ar: 'ترفع كتافك لودانك أو تتمرجح عشان ترفع وزن أتقل.',
    en: 'Letting your shoulders rise to your ears, or swinging to lift more weight.',
  },
  shoulder_flexion: {
    ar: 'تتني ضهرك لورا أو تتمرجح عشان ترفع دراعاتك.',
    en: 'Arching your back or swinging to raise your arms.',
  },
  shoulder_extension: {
    ar: 'تتني كوعك زي ما بتعمل في السحب العادي، أو ترمي جسمك لقدام.',
    en: 'Bending your elbows as in a normal pulldown, or throwing your body forward.',
  },
  jump: {
    ar: 'تنزل من النطة وركبك مفرودة، أو داخلة لجوه.',
    en: 'Landing on stiff legs, or with your knees falling inwards.',
  },
  wrist_flexion: {
    ar: 'تحرّك دراعك كله، أو تشيل وزن تقيل يتني رسغك لحد ما يوجعك.',
    en: 'Moving your whole arm, or using so much weight that your wrist hurts.',
  },
  wrist_extension: {
    ar: 'تحرّك دراعك كله، أو تشيل وزن تقيل يتني رسغك لحد ما يوجعك.',
    en: 'Moving your whole arm, or using so much weight that your wrist hurts.',
  },
  scapular_elevation: {
    ar: 'تلفّ كتافك، أو تتني كوعك عشان تسحب، أو تمد راسك لقدام.',
    en: 'Rolling your shoulders, bending your elbows to pull, or pushing your head forward.',
  },
  scapular_depression: {
    ar: 'تتني كوعك زي العقلة العادية، أو تتمرجح.',
    en: 'Bending your elbows as in a pull-up, or swinging.',
  },
  dorsiflexion: {
    ar: 'ترفع كعبك أو تميل لقدام بدل ما ترفع مشط رجلك من الكاحل.',
    en: 'Lifting your heels or leaning forward instead of raising your toes.',
  },
  locomotion: {
    ar: 'تبدأ بسرعة ما تقدرش تتكلم معاها، أو تاخد خطوات طويلة وتخبط كعبك في الأرض.',
    en: "Starting so fast that you can't talk, or taking steps so long that your heels hit the ground hard.",
  },
  cycling: {
    ar: 'الكرسي واطي أو عالي زيادة، أو المقاومة تقيلة لدرجة إن جسمك بيتهز، أو تبدأ بسرعة من غير تسخين.',
    en: 'Setting the seat too low or too high, using so much resistance that your body rocks, or starting hard without a warm-up.',
  },
  rowing: {
    ar: 'تسحب بدراعاتك قبل ما رجليك تزق، أو تقوّس ضهرك في أول السحبة، أو ترجع لقدام بسرعة.',
    en: 'Pulling with your arms before your legs push, rounding your back at the start, or sliding forward too fast.',
  },
  conditioning: {
    ar: 'تكمّل العدد أو الوقت حتى بعد ما حركتك تبوظ.',
    en: 'Carrying on after your form breaks down, just to finish the reps or the time.',
  },
  balance: {
    ar: 'تفرد ركبة الرجل اللي واقف عليها للآخر، أو تكتم نفسك، أو تسيب السند قبل ما تثبت.',
    en: "Fully straightening the knee of the leg you stand on, holding your breath, or letting go of the support before you're steady.",
  },
  balance_drill: {
    ar: 'تفرد ركبك على الآخر، أو تكتم نفسك، أو تتمرن من غير حاجة قريبة تسندك.',
    en: 'Locking your knees, holding your breath, or practising with nothing nearby to hold on to.',
  },
  dynamic_warmup: {
    ar: 'توصل لآخر المدى بسرعة من أول عدّة، بدل ما تكبّر الحركة شوية شوية.',
    en: 'Going fast and all the way from the first rep instead of building up gradually.',
  },
  static_stretch: {
    ar: 'تهز جسمك في الإطالة، أو تزق لحد الألم بدل ما تقف عند شد خفيف، أو تكتم نفسك.',
    en: 'Bouncing, pushing into pain instead of a mild stretch, or holding your breath.',
  },
  mobility_flow: {
    ar: 'تتحرك بسرعة لدرجة إن مفاصل تانية هي اللي بتشتغل.',
    en: 'Moving so fast that other joints do the work.',
  },
};
