/*
 * Supplies the wording and settings of the wrist, hand and forearm drills, with an elbow drill and
 * a nerve glide for the arm among them. The rows hold no logic: they are merged into CARE_ROWS,
 * and careExercise reads them by id, so their order here does not affect the output. Stretches,
 * still holds and some steady movements are logged by duration. Counted movements rely on the
 * default of reps, except where a dumbbell may be used, and those rows set 'repsLoad' and
 * 'perDumbbell' themselves.
 */
import type { CareExerciseId } from '@velmo/exercise-catalog/making';
import type { CareRow } from './care-row';

/**
 * The dumbbell rows must keep their explicit load: the fallback looks only for 'bands' in the
 * first alternative, so [['dumbbells'], ['bodyweight']] alone would give 'bodyweightOnly'.
 * finger_band_spread names its rubber band only in the text and so counts as bodyweight; its cue
 * offers a way without the band. palms_together_stretch and wall_wrist_press leave out uni because
 * both hands work at once. median_nerve_slider gets its milder stop line through its id in
 * NERVE_SLIDERS, not through anything in its row. grip_squeeze has a dur of 40 and holds of 3
 * seconds, so at most 13 full holds fit.
 */
export const HAND_ROWS = {
  wrist_extensor_stretch: {
    ar: 'إطالة ضهر الساعد',
    en: 'Outer forearm stretch',
    aka: ['wrist extensor stretch', 'tennis elbow stretch'],
    j: ['wrists'],
    t: ['forearms'],
    uni: true,
    log: 'duration',
    dur: 30,
    steps: [
      [
        'مد دراعك قدامك وكفك لتحت وكوعك مفرود بالراحة.',
        'Stretch one arm out in front of you, palm down and elbow straight but relaxed.',
      ],
      [
        'اتني رسغك لتحت بإيدك التانية لحد ما تحس بشد خفيف في ضهر الساعد.',
        'With the other hand, bend your wrist down until you feel a mild stretch along the top of your forearm.',
      ],
      ['اثبت وانت بتتنفس، وبعدين بدّل الدراع.', 'Hold while you breathe, then switch arms.'],
    ],
    cue: ['اتني كوعك شوية لو الشد جامد.', 'Bend the elbow a little if the pull is too strong.'],
  },
  isometric_wrist_extension: {
    ar: 'ضغط الرسغ لفوق (ثابت)',
    en: 'Isometric wrist extension',
    aka: ['static wrist lift', 'tennis elbow hold'],
    j: ['wrists'],
    t: ['forearms'],
    uni: true,
    log: 'duration',
    dur: 30,
    steps: [
      ['اقعد واسند ساعدك على ترابيزة وكفك لتحت.', 'Sit with your forearm on a table, palm down.'],
      [
        'حط إيدك التانية على ضهر إيدك، وزق إيدك اللي تحت لفوق بنص قوتك من غير ما رسغك يتحرك.',
        'Lay your other hand on top, and press up against it with about half your strength, without moving your wrist.',
      ],
      [
        'اثبت وانت بتتنفس، وبعدين سيب الضغط بالراحة وبدّل الدراع.',
        'Hold and keep breathing, relax slowly, then switch arms.',
      ],
    ],
    cue: ['اضغط ضغط ثابت ومريح، مش بكل قوتك.', 'Press steadily and comfortably, not as hard as you can.'],
  },
  eccentric_wrist_extension: {
    ar: 'نزول بطيء للرسغ (كف لتحت)',
    en: 'Slow wrist lowering (palm down)',
    aka: ['eccentric wrist extension', 'tennis elbow lowering'],
    j: ['wrists'],
    t: ['forearms'],
    eq: [['dumbbells'], ['bodyweight']],
    uni: true,
    log: 'repsLoad',
    load: 'perDumbbell',
    dur: 45,
    steps: [
      [
        'اسند ساعدك على ترابيزة ورسغك برا حرفها وكفك لتحت، من غير وزن أو بدمبل خفيف جداً.',
        'Rest your forearm on a table with your wrist over the edge, palm down, using no weight or a very light dumbbell.',
      ],
      ['ارفع إيدك لفوق بمساعدة الإيد التانية.', 'Lift your hand with the help of the other one.'],
      [
        'شيل الإيد التانية ونزّل إيدك على مهلك في ٤ ثواني. خلّص دراع وبعدين بدّل.',
        'Take your other hand away and lower the working hand over about 4 seconds. Do all your reps with one arm, then switch.',
      ],
    ],
    cue: ['أهم حاجة هنا النزول بالراحة.', 'The slow lowering is what counts.'],
  },
  grip_squeeze: {
    ar: 'عصر الكورة بإيدك',
    en: 'Grip squeeze with a ball',
    aka: ['ball squeeze', 'towel grip'],
    j: ['wrists'],
    t: ['forearms'],
    uni: true,
    dur: 40,
    steps: [
      [
        'اقعد وساعدك مسنود، وامسك كورة طرية أو فوطة ملفوفة.',
        'Sit with your forearm supported and hold a soft ball or a rolled towel.',
      ],
      [
        'اعصر اللي في إيدك بنص قوتك واثبت ٣ ثواني.',
        'Squeeze with about half your strength and hold for 3 seconds.',
      ],
      [
        'افتح صوابعك على الآخر وارتاح. خلّص إيد وبعدين بدّل.',
        'Open your fingers fully and rest. Do all the reps with one hand, then switch.',
      ],
    ],
    cue: ['رسغك مستقيم وانت بتعصر.', 'Keep your wrist straight as you squeeze.'],
  },
  tendon_glides: {
    ar: 'تحريك أوتار الصوابع',
    en: 'Finger tendon glides',
    aka: ['tendon gliding', 'hook and fist'],
    j: ['wrists'],
    t: ['forearms'],
    uni: true,
    log: 'duration',
    dur: 40,
    steps: [
      [
        'ارفع إيدك قدامك وصوابعك مفرودة ورسغك مستقيم.',
        'Hold your hand up with straight fingers and a straight wrist.',
      ],
      [
        'اتني صوابعك زي الخطاف، وافردها، وبعدين اقفلها قبضة كاملة بالراحة.',
        'Curl your fingers into a hook, straighten them, then gently make a full fist.',
      ],
      [
        'افرد صوابعك تاني وكمّل بنفس الترتيب على مهلك، وبعدين بدّل الإيد.',
        'Straighten your fingers again and carry on slowly in the same order, then switch hands.',
      ],
    ],
    cue: ['حرّك صوابعك بسلاسة ومن غير ضغط.', "Move smoothly and don't squeeze."],
  },
  forearm_rotation: {
    ar: 'لف الساعد',
    en: 'Forearm rotation',
    aka: ['palm up, palm down', 'pronation and supination'],
    j: ['wrists'],
    t: ['forearms'],
    eq: [['dumbbells'], ['bodyweight']],
    uni: true,
    log: 'repsLoad',
    load: 'perDumbbell',
    dur: 45,
    steps: [
      [
        'اقعد وساعدك مسنود وكوعك متني، وإيدك فاضية أو ماسكة دمبل خفيف من طرفه.',
        'Sit with your forearm supported, your elbow bent and your hand empty or holding a light dumbbell by one end.',
      ],
      ['لف كفك لفوق على مهلك.', 'Turn your palm up slowly.'],
      [
        'لف كفك لتحت بنفس الهدوء. خلّص دراع وبعدين بدّل.',
        'Turn your palm down just as slowly. Do all your reps with one arm, then switch.',
      ],
    ],
    cue: ['ثبّت كوعك جنبك ولف ساعدك بس.', 'Keep your elbow at your side and turn only your forearm.'],
  },
  median_nerve_slider: {
    ar: 'تحريك عصب الدراع',
    en: 'Arm nerve glide',
    aka: ['median nerve slider', 'median nerve floss'],
    j: ['wrists', 'shoulders', 'neck'],
    t: ['forearms'],
    uni: true,
    dur: 45,
    steps: [
      [
        'اقعد معدول وافتح دراعك للجنب أوطى من كتفك، وكفك لفوق وكوعك متني شوية.',
        'Sit tall with one arm out to the side below shoulder height, palm up and elbow slightly bent.',
      ],
      [
        'اتني رسغك وصوابعك لتحت ناحية الأرض، وفي نفس الوقت ميّل راسك ناحية الدراع ده.',
        'Bend your wrist and fingers down towards the floor while you tip your head towards that arm.',
      ],
      [
        'ارخي إيدك وميّل راسك للناحية التانية بالراحة. خلّص دراع، وكرر بالتاني لو محتاج.',
        'Relax your hand while you tip your head gently the other way. Do all your reps with one arm, then the other if needed.',
      ],
    ],
    cue: ['حركة مستمرة وخفيفة، من غير شد ولا ثبات.', 'Keep moving gently: no stretching, no holding.'],
  },
  wrist_range_flex_ext: {
    ar: 'تحريك الرسغ لفوق وتحت',
    en: 'Up-and-down wrist bend',
    aka: ['wrist up-and-down', 'wrist range of motion', 'wrist bends'],
    j: ['wrists'],
    t: ['forearms'],
    uni: true,
    log: 'duration',
    dur: 40,
    steps: [
      [
        'اقعد واسند ساعدك على ترابيزة وإيدك برا حرفها وكفك لتحت.',
        'Sit and rest your forearm on a table, palm down, with your hand past the edge.',
      ],
      ['اتني رسغك لفوق على مهلك على قد ما يريّحك.', 'Lift your hand slowly as far as is comfortable.'],
      [
        'نزّل إيدك بنفس الهدوء وكمّل، وبعدين بدّل الإيد.',
        'Lower your hand just as slowly and repeat, then switch hands.',
      ],
    ],
    cue: ['ريّح صوابعك وثبّت ساعدك.', 'Relax your fingers and keep your forearm still.'],
  },
  palms_together_stretch: {
    ar: 'إطالة الكفين على بعض',
    en: 'Palms-together stretch',
    aka: ['prayer stretch', 'two-hand wrist stretch'],
    j: ['wrists'],
    t: ['forearms'],
    log: 'duration',
    dur: 30,
    steps: [
      [
        'ضم كفوفك على بعض قدام صدرك وصوابعك لفوق.',
        'Put your palms together in front of your chest with your fingers pointing up.',
      ],
      [
        'نزّل إيديك وكفوفك لازقة في بعض، لحد ما تحس بشد خفيف في سواعدك.',
        'Lower your hands with the palms touching until you feel a mild stretch in your forearms.',
      ],
      ['اثبت وانت بتتنفس وارجع بالراحة.', 'Hold and breathe calmly, then come back gently.'],
    ],
    cue: [
      'كتافك لتحت، ووقّف لو حسيت بشكشكة في صوابعك.',
      'Keep your shoulders low, and stop if your fingers tingle.',
    ],
  },
  thumb_opposition: {
    ar: 'لمس الإبهام للصوابع',
    en: 'Thumb to fingertips',
    aka: ['thumb opposition', 'finger touches'],
    j: ['wrists'],
    t: ['forearms'],
    uni: true,
    dur: 30,
    steps: [
      ['افتح إيدك قدامك وصوابعك مرتاحة.', 'Hold your hand open in front of you with relaxed fingers.'],
      [
        'المس بصباعك الكبير طرف كل صباع بالدور، من السبابة لحد الصباع الصغير.',
        'Touch your thumb to each fingertip in turn, from the index finger to the little finger.',
      ],
      [
        'افتح إيدك على الآخر بعد كل جولة، وبدّل الإيد بعد المجموعة.',
        'Open your hand wide after each round. Switch hands after the set.',
      ],
    ],
    cue: ['اعمل دايرة بالصباعين مع كل لمسة.', 'Make a circle with your thumb and finger at every touch.'],
  },
  finger_band_spread: {
    ar: 'فتح الصوابع ضد أستك',
    en: 'Finger spread with a band',
    aka: ['finger extension', 'rubber-band spread'],
    j: ['wrists'],
    t: ['forearms'],
    uni: true,
    dur: 40,
    steps: [
      [
        'ضم صوابعك الخمسة ولف حواليها أستيك فلوس خفيف.',
        'Bring your fingers and thumb together and put a light rubber band around them.',
      ],
      [
        'افتح صوابعك على مهلك والأستيك بيقاومها، واستنى ثانية.',
        'Slowly spread your fingers against the band and hold for a second.',
      ],
      [
        'اقفل صوابعك بالراحة. خلّص إيد وبعدين بدّل.',
        'Let your fingers close gently. Finish one hand, then switch.',
      ],
    ],
    cue: [
      'لو مفيش أستيك، افتح صوابعك على الآخر من غيره.',
      'Without a band, simply spread your fingers wide.',
    ],
  },
  isometric_wrist_flexion: {
    ar: 'ضغط الرسغ لجوه (ثابت)',
    en: 'Isometric wrist flexion',
    aka: ['static wrist curl', "golfer's elbow hold"],
    j: ['wrists'],
    t: ['forearms'],
    uni: true,
    log: 'duration',
    dur: 30,
    steps: [
      ['اقعد واسند ساعدك على ترابيزة وكفك لفوق.', 'Sit with your forearm on a table, palm up.'],
      [
        'حط إيدك التانية على كفك، وزق كفك لفوق بنص قوتك من غير ما رسغك يتحرك.',
        'Lay your other hand on your palm. Press up against it with about half your strength, without moving your wrist.',
      ],
      [
        'اثبت وانت بتتنفس، وبعدين سيب الضغط بالراحة وبدّل الدراع.',
        'Hold and keep breathing, relax slowly, then switch arms.',
      ],
    ],
    cue: ['ضغط ثابت، وصوابعك مرتاحة.', 'Press steadily and keep your fingers relaxed.'],
  },
  eccentric_wrist_flexion: {
    ar: 'نزول بطيء للرسغ (كف لفوق)',
    en: 'Slow wrist lowering (palm up)',
    aka: ['eccentric wrist flexion', "golfer's elbow lowering"],
    j: ['wrists'],
    t: ['forearms'],
    eq: [['dumbbells'], ['bodyweight']],
    uni: true,
    log: 'repsLoad',
    load: 'perDumbbell',
    dur: 45,
    steps: [
      [
        'اسند ساعدك على ترابيزة ورسغك برا حرفها وكفك لفوق، من غير وزن أو بدمبل خفيف جداً.',
        'Rest your forearm on a table with your wrist over the edge, palm up, using no weight or a very light dumbbell.',
      ],
      ['ارفع إيدك لفوق بمساعدة الإيد التانية.', 'Lift your hand with the help of the other one.'],
      [
        'شيل الإيد التانية ونزّل إيدك على مهلك في ٤ ثواني. خلّص دراع وبعدين بدّل.',
        'Take your other hand away and lower the working hand over about 4 seconds. Do all your reps with one arm, then switch.',
      ],
    ],
    cue: ['نزّل إيدك على قد ما يريّحك بس.', 'Lower your hand only as far as is comfortable.'],
  },
  radial_deviation_lift: {
    ar: 'رفع الرسغ ناحية الإبهام',
    en: 'Thumb-side wrist lift',
    aka: ['radial deviation', 'hammer wrist lift'],
    j: ['wrists'],
    t: ['forearms'],
    eq: [['dumbbells'], ['bodyweight']],
    uni: true,
    log: 'repsLoad',
    load: 'perDumbbell',
    dur: 40,
    steps: [
      [
        'اسند ساعدك على ترابيزة وإيدك برا حرفها وصباعك الكبير لفوق، من غير وزن أو بدمبل خفيف جداً.',
        'Rest your forearm on a table with your hand over the edge and your thumb up, using no weight or a very light dumbbell.',
      ],
      ['ارفع إيدك ناحية السقف من الرسغ بس.', 'Lift your hand towards the ceiling, moving only your wrist.'],
      [
        'نزّل إيدك على مهلك في ٣ ثواني. خلّص ناحية وبعدين بدّل.',
        'Take about 3 seconds to lower your hand. Finish one side, then switch.',
      ],
    ],
    cue: ['خلّي الحركة صغيرة وقبضتك مرتاحة.', 'Keep the movement small and your grip relaxed.'],
  },
  wall_wrist_press: {
    ar: 'سند الكف على الحيطة',
    en: 'Wall wrist press',
    aka: ['wall palm press', 'wrist weight-bearing'],
    j: ['wrists', 'shoulders'],
    t: ['forearms'],
    eq: [['wall']],
    log: 'duration',
    dur: 30,
    steps: [
      [
        'اقف أو اقعد قدام حيطة، وحط كفوفك عليها في مستوى كتفك.',
        'Stand or sit facing a wall with your palms on it at shoulder height.',
      ],
      [
        'ميّل لقدام شوية لحد ما إيديك تشيل جزء من وزنك.',
        'Lean in a little until your hands carry some of your weight.',
      ],
      ['اثبت وانت بتتنفس وارجع لورا بالراحة.', 'Hold and breathe calmly, then come back gently.'],
    ],
    cue: [
      'لو رسغك وجعك، علّي إيديك أو خفّف الميل.',
      'Lean less or place your hands higher if your wrists hurt.',
    ],
  },
  elbow_bend_straighten: {
    ar: 'تني الكوع وفرده',
    en: 'Elbow bend and straighten',
    aka: ['elbow range of motion', 'gentle elbow bends'],
    j: ['wrists'],
    t: ['biceps', 'triceps'],
    uni: true,
    dur: 40,
    steps: [
      [
        'اقعد معدول ودراعك جنبك وكفك لقدام.',
        'Sit tall with your arm at your side and your palm facing forward.',
      ],
      ['اتني كوعك على مهلك على قد ما يريّحك.', 'Bend your elbow slowly as far as is comfortable.'],
      [
        'افرد كوعك بنفس الهدوء من غير ما تزق عليه في الآخر. خلّص دراع وبعدين بدّل.',
        'Straighten your elbow just as slowly, without forcing it at the end. Do all your reps with one arm, then switch.',
      ],
    ],
    cue: ['ما تزقش كوعك بإيدك التانية.', "Don't push your elbow with the other hand."],
  },
} satisfies Partial<Record<CareExerciseId, CareRow>>;
