/*
 * Maps exercise ids to ready-made instructions, each a starting position followed by ordered
 * steps, and each phrase a pair with Arabic at index 0 and English at index 1. Repeated phrases
 * and moves are constants, and two small builders assemble moves that differ only in a detail; all
 * of them feed the exported table. The table is built once while the module loads, so a constant
 * or builder must be declared above it, or the load stops with a ReferenceError. Ids that name the
 * same constant share one object, so changing it changes them together. Looking up an absent id
 * gives undefined at run time, even though the type promises a Move.
 */
import type { Move, Phrase } from './phrases';

/**
 * Closing step for one-arm moves whose way back needs no words of its own. It fits only where the
 * start puts the load in one hand, since it tells the reader to swap arms once the reps are done.
 * BENT_CABLE_RAISE, KNEELING_CONCENTRATION and everkinetic_940 use it, so a rewording reaches five
 * ids: 87, 924 and 940 under everkinetic, and 0152 and 0191 under dataset.
 */
const CHANGE_ARMS: Phrase = [
  'ارجع بالراحة، وبدّل إيدك لما تخلّص.',
  'Return slowly, and change arms after your reps.',
];

/**
 * Used by everkinetic_87 and dataset_0191. Holding the handle in the hand further from the machine
 * makes the cable cross the body, so it resists the raise from the bottom; in the nearer hand it
 * would pull the arm outwards and help. The bend in the elbow is held throughout, and shoulder
 * height is the upper limit.
 */
const BENT_CABLE_RAISE: Move = {
  start: [
    'اقف وجنبك لكيبل واطي وامسك مقبضه بالإيد البعيدة، وميّل لقدام وضهرك مفرود.',
    'Stand sideways to a low cable and hold its handle in the hand further from it. Bend forward with a flat back.',
  ],
  steps: [
    [
      'ارفع دراعك على الجنب لمستوى كتفك وكوعك متني شوية.',
      "With your elbow slightly bent, raise your arm out to the side until it's at shoulder height.",
    ],
    CHANGE_ARMS,
  ],
};

/**
 * Shared by everkinetic_368, dataset_1300 and wger_1831, so the wording must suit all three. Both
 * arms work together, which is why the return has its own phrase, with an end point beside the
 * chest, instead of CHANGE_ARMS. The handles start level with the lower chest because the push
 * travels forward and down; a higher start would describe a different press.
 */
const SEATED_DECLINE_PRESS: Move = {
  start: [
    'اقعد على الجهاز وضهرك لازق في المسند والمقابض عند أسفل صدرك.',
    'Sit with your back against the pad and the handles level with your lower chest.',
  ],
  steps: [
    [
      'زق المقابض لقدام ولتحت لحد ما دراعاتك تتفرد.',
      'Push the handles forward and down until your arms are straight.',
    ],
    [
      'رجّع المقابض بالراحة لحد ما إيديك تبقى جنب صدرك.',
      'Let the handles come back slowly until your hands are beside your chest.',
    ],
  ],
};

/**
 * Serves everkinetic_911 and dataset_0172. The high cable has to be behind the head, because only
 * then does it resist a pull towards the thighs. Straight elbows are the point of the move:
 * bending them would bring in the upper arms and turn it into another pull, so both the start and
 * the first step insist on them. The return ends overhead, where the next rep begins.
 */
const INCLINE_STRAIGHT_ARM_PULL: Move = {
  start: [
    'اسند ضهرك على بنش مايل والكيبل العالي ورا راسك، وامسك البار ودراعاتك مفرودة لفوق.',
    'Lie back on an incline bench with a high cable behind your head and hold its bar with straight arms.',
  ],
  steps: [
    [
      'اسحب البار لتحت ناحية فخادك من غير ما تتني كوعك.',
      'Pull the bar down towards your thighs without bending your elbows.',
    ],
    ['ارجع بالراحة لحد ما دراعاتك تبقى فوق راسك.', 'Return slowly until your arms are overhead.'],
  ],
};

/**
 * Text for everkinetic_920 and dataset_0814. The upright body and the elbows pointing back belong
 * together, since leaning forward with the elbows wide moves the work from the back of the arms to
 * the chest. The right angle gives the reader a depth at which to stop, so keep a clear limit if
 * the first step is reworded.
 */
const PARALLEL_BAR_DIP: Move = {
  start: [
    'ارفع نفسك على المتوازي ودراعاتك مفرودة وجسمك مستقيم.',
    'Hold yourself up on parallel bars with your arms straight and your body upright.',
  ],
  steps: [
    [
      'اتني كوعك لورا وانزل لحد ما يعمل زاوية قايمة.',
      "Point your elbows back and go down until they're bent at a right angle.",
    ],
    ['زق جسمك لفوق لحد ما دراعاتك تتفرد.', 'Push up until your arms are straight.'],
  ],
};

/**
 * Used by everkinetic_924 and dataset_0152. Resting the elbow on the front thigh fixes the upper
 * arm, so only the forearm moves when the handle goes down. The start names a single hand, and
 * that is what lets the shared CHANGE_ARMS phrase close the move; a two-handed version would need
 * another ending.
 */
const KNEELING_CONCENTRATION: Move = {
  start: [
    'انزل على ركبة واحدة قدام كيبل عالي، وامسك مقبضه بإيد واحدة واسند كوعك على فخدك.',
    'Kneel on one knee at a high cable, hold its handle in one hand and rest that elbow on your front thigh.',
  ],
  steps: [
    ['زق المقبض لتحت لحد ما دراعك يتفرد.', 'Push the handle down until your arm is straight.'],
    CHANGE_ARMS,
  ],
};

/**
 * Used by everkinetic_925 and dataset_0176. The start has several actions, and the two languages
 * order them differently: Arabic turns away from the cable before taking the rope, while English
 * takes the rope first. Both end kneeling with the elbows on the bench. The bench then acts as the
 * pivot, so the return step repeats that the elbows stay put; if they lift, the shoulders take
 * over.
 */
const ELBOWS_ON_BENCH: Move = {
  start: [
    'ادّي ضهرك لكيبل عالي وامسك الحبل جنب راسك، وانزل على ركبك واسند كوعك على بنش قدامك.',
    'Hold the rope of a high cable beside your head and turn your back to the machine. Kneel at a bench and rest your elbows on it.',
  ],
  steps: [
    [
      'افرد كوعك لقدام لحد ما دراعاتك تبقى مفرودة على البنش.',
      'Straighten your elbows until your arms lie along the bench.',
    ],
    ['ارجع بالراحة وكوعك في مكانه.', 'Bend your arms again slowly, keeping your elbows in place.'],
  ],
};

/** Lying on a bench, one dumbbell over the chest; the hand comes down as `goal` says. */
const lyingOneArm = (grip: Phrase, goal: Phrase): Move => ({
  start: [
    `نام على ضهرك على بنش وارفع دمبل فوق صدرك بإيد واحدة، ${grip[0]}.`,
    `Lie on your back on a bench and hold a dumbbell above your chest in one hand, ${grip[1]}.`,
  ],
  steps: [
    [`اتني كوعك بس ${goal[0]}.`, `Bend only your elbow ${goal[1]}.`],
    ['افرد دراعك تاني، وبدّل إيدك لما تخلّص.', 'Straighten your arm again, and change arms after the set.'],
  ],
});

/**
 * Return step for everkinetic_941, the two-dumbbell version of everkinetic_940. The one-arm
 * version ends with CHANGE_ARMS, but here both arms work at once and there is no side to swap. It
 * warns against dropping elbows instead, because the upper arms must stay against the sides for
 * the next push back to start from the right place.
 */
const SEATED_KICKBACK_END: Phrase = [
  'ارجع بالراحة من غير ما كوعك ينزل.',
  'Bend your arms again slowly without letting your elbows drop.',
];

/**
 * Shared by everkinetic_982 and dataset_1634. Which end of the body faces the low cable decides
 * the exercise. With the feet towards it, as here, the cable resists bending the elbows, so this
 * is a curl. In everkinetic_926 the head is towards it and the cable resists straightening them,
 * so that text bends towards the forehead and then extends. Swapping the direction would
 * contradict the steps.
 */
const FLOOR_CABLE_CURL: Move = {
  start: [
    'نام على ضهرك على الأرض ورجليك ناحية كيبل واطي، وامسك البار بتاعه ودراعاتك مفرودة.',
    'Lie on the floor with your feet towards a low cable and hold its bar with straight arms.',
  ],
  steps: [
    [
      'اتني كوعك واسحب البار ناحية كتافك، وكوعك ثابت جنبك.',
      'Keep your elbows by your sides and curl the bar towards your shoulders.',
    ],
    ['ارجع بالراحة لحد ما دراعاتك تتفرد.', 'Let the bar go back slowly until your arms are straight.'],
  ],
};

/**
 * Used by everkinetic_998 and dataset_0422. The lifter stands behind the bench and uses its pad as
 * an arm rest, so the back of the upper arm must stay in contact through the curl. One arm works
 * at a time, but the last step is written out rather than taken from CHANGE_ARMS, because it also
 * tells the reader to lower the dumbbell.
 */
const CURL_OVER_BENCH: Move = {
  start: [
    'اقف ورا بنش مايل وامسك دمبل بإيد واحدة، واسند أعلى دراعك من ورا على المسند.',
    'Stand behind an incline bench and rest the back of one upper arm on its pad, holding a dumbbell in that hand.',
  ],
  steps: [
    [
      'اتني كوعك وارفع الدمبل لكتفك، وأعلى دراعك ثابت على المسند.',
      'Curl the dumbbell to your shoulder while your upper arm stays on the pad.',
    ],
    [
      'نزّل الدمبل بالراحة، وبدّل الدراع لما تخلّص.',
      'Lower the dumbbell slowly. After the last rep, change arms.',
    ],
  ],
};

/**
 * Builds a curl done on one leg, with `how` placed whole as the first step between a fixed start
 * and a fixed lowering step. It must therefore be a complete sentence with its own full stop in
 * both languages. `lyingOneArm` works the other way: it takes fragments and adds the punctuation,
 * so "until your hand is near your forehead" becomes "Bend only your elbow until your hand is near
 * your forehead." Legs change halfway through the set because both arms work but only one leg
 * stands.
 */
const curlWithFootOnBall = (how: Phrase): Move => ({
  start: [
    'اقف على رجل واحدة ومشط رجلك التانية وراك على كورة التوازن، وفي كل إيد دمبل.',
    'Stand on one leg with your other foot behind you on a stability ball and a dumbbell in each hand.',
  ],
  steps: [
    how,
    [
      'نزّل الدمبلين بالراحة من غير ما تهز ضهرك، وبدّل رجلك في نص العدّات.',
      'Lower the dumbbells slowly without swinging your body, and change legs halfway through the set.',
    ],
  ],
});

/**
 * First step for the versions where both dumbbells rise together. everkinetic_1014 and
 * dataset_1652 pass it to `curlWithFootOnBall`, so they read the same although each call returns a
 * separate Move. dataset_1649 passes its own phrase because its arms take turns. Keep this wording
 * to both arms at once, or the two variants will no longer be told apart.
 */
const BOTH_ARMS_CURL: Phrase = [
  'اتني دراعاتك وارفع الدمبلين لكتافك وكوعك ثابت جنبك.',
  'Curl the dumbbells up to your shoulders with your elbows by your sides.',
];

/**
 * Used by everkinetic_1020 and dataset_1653. It is kept apart from `curlWithFootOnBall` because
 * the back leg is held straight in the air instead of resting on a ball, and the body leans
 * forward. The arms hang away from the sides in that position, so the cue is to keep the upper
 * arms still rather than to keep the elbows by the sides.
 */
const STORK_CURL: Move = {
  start: [
    'اقف على رجل واحدة وافرد التانية وراك وميّل لقدام، وفي كل إيد دمبل ودراعاتك نازلة.',
    'Stand on one leg and bend forward with the other leg straight behind you. Let your arms hang, with a dumbbell in each hand.',
  ],
  steps: [
    [
      'ارفع الدمبلين ناحية كتافك وكوعك ثابت مكانه.',
      'Curl the dumbbells towards your shoulders without moving your upper arms.',
    ],
    [
      'نزّل الدمبلين بالراحة، وبدّل رجلك في نص العدّات.',
      'Lower the dumbbells slowly, and change legs halfway through the set.',
    ],
  ],
};

/**
 * Used by everkinetic_1039 and dataset_0484. The order inside each step matters: legs go up before
 * the hips, and on the way down the hips land before the legs. Lowering the legs first would put
 * their weight on the lower back while the hips are still raised. The start has the feet on the
 * floor, so the first step has to include raising the legs.
 */
const LEGS_UP_HIP_RAISE: Move = {
  start: [
    'نام على ضهرك وركبك متنية ورجليك على الأرض ودراعاتك جنبك.',
    'Lie on your back with your knees bent, your feet on the floor and your arms at your sides.',
  ],
  steps: [
    [
      'ارفع رجليك لفوق، وبعدين ارفع حوضك عن الأرض بعضلات بطنك.',
      'Raise your legs, then use your abs to lift your hips off the floor.',
    ],
    [
      'نزّل حوضك بالراحة وبعدين رجليك، من غير ما ترميهم.',
      'Lower your hips slowly, then your legs, without dropping them.',
    ],
  ],
};

/**
 * Used by everkinetic_1045 and dataset_0495. Sides alternate on each rep, unlike the one-arm
 * moves, which finish all their reps before changing. The feet must be hooked because the head is
 * lower than the hips and the body would otherwise slide. Hands rest beside the ears, not behind
 * the head, which goes with the warning about pulling on the neck.
 */
const DECLINE_TWIST: Move = {
  start: [
    'ثبّت رجليك ونام على بنش مايل وراسك لتحت، وإيديك جنب ودانك.',
    'Lie back on a decline bench with your feet hooked under the pads and your hands beside your ears.',
  ],
  steps: [
    ['اطلع ولف صدرك ناحية ركبة واحدة.', 'Come up and turn your chest towards one knee.'],
    [
      'انزل بالراحة وبدّل الناحية، من غير ما تشد رقبتك.',
      'Come down slowly and switch sides, without pulling on your neck.',
    ],
  ],
};

/**
 * Used by everkinetic_877 and dataset_0755. The bar begins low behind the legs, so the start
 * already includes the squat down to reach it. A rep therefore opens at the bottom: the first step
 * stands up and the second comes down. Moving the squat into the steps would tell the reader to go
 * down twice before lifting.
 */
const SMITH_BAR_BEHIND: Move = {
  start: [
    'اقف وبار السميث ورا رجليك، وانزل سكوات وامسكه وضهرك مفرود.',
    'Stand with the Smith bar behind your legs, squat down with a flat back and grip the bar.',
  ],
  steps: [
    [
      'زق الأرض بكعبك وقوم لحد ما البار يوصل ورا فخادك.',
      'Push with your heels and stand up until the bar is behind your thighs.',
    ],
    ['انزل بالراحة وصدرك لفوق.', 'Come down slowly with your chest up.'],
  ],
};

/** Exercises whose names don't tell how they are set up. */
export const SET_UP_TEXTS: Readonly<Record<string, Move>> = {
  everkinetic_87: BENT_CABLE_RAISE,
  everkinetic_122: {
    start: ['انزل على إيديك وركبك، وضهرك مفرود.', 'Get on your hands and knees with a flat back.'],
    steps: [
      ['طلّع النفس وشد سُرّتك لفوق ناحية ضهرك.', 'Breathe out and pull your belly button up towards your back.'],
      [
        'اثبت ١٠ ثواني وانت بتتنفس عادي، وكرر.',
        'Hold for ten seconds while you breathe normally, then repeat.',
      ],
    ],
  },
  everkinetic_368: SEATED_DECLINE_PRESS,
  everkinetic_877: SMITH_BAR_BEHIND,
  everkinetic_898: {
    start: [
      'اقف والبار على أعلى ضهرك ووراك بنش على بعد خطوة، وحط رجل واحدة عليه.',
      'Stand a step in front of a bench with the bar across your shoulders, and put one foot behind you on the bench.',
    ],
    steps: [
      [
        'انزل عمودي ووزنك على رجلك اللي قدام، لحد ما فخدها يوازي الأرض.',
        'Go straight down over your front leg until that thigh is parallel to the floor.',
      ],
      [
        'زق الأرض بكعبك واطلع، وبدّل رجلك لما تخلّص.',
        'Push up through your front heel, and change legs when you finish the set.',
      ],
    ],
  },
  everkinetic_911: INCLINE_STRAIGHT_ARM_PULL,
  everkinetic_920: PARALLEL_BAR_DIP,
  everkinetic_924: KNEELING_CONCENTRATION,
  everkinetic_925: ELBOWS_ON_BENCH,
  everkinetic_926: {
    start: [
      'نام على ضهرك على الأرض وراسك ناحية كيبل واطي، وامسك البار بتاعه ودراعاتك مفرودة فوق صدرك.',
      'Lie on the floor with your head towards a low cable and hold its bar above your chest with straight arms.',
    ],
    steps: [
      [
        'اتني كوعك بس، لحد ما إيديك تقرّب من جبهتك.',
        'Bend only your elbows until your hands are near your forehead.',
      ],
      ['افرد دراعاتك تاني وكوعك في مكانه.', 'Straighten your arms again without moving your elbows.'],
    ],
  },
  everkinetic_935: lyingOneArm(
    ['وكفك ناحية رجليك', 'with your palm facing your feet'],
    ['لحد ما إيدك تقرّب من جبهتك', 'until your hand is near your forehead'],
  ),
  everkinetic_936: lyingOneArm(
    ['وكفك ناحية راسك', 'with your palm facing your head'],
    ['ونزّل الدمبل جنب راسك', 'and lower the dumbbell beside your head'],
  ),
  everkinetic_940: {
    start: [
      'اقعد على حرف بنش وميّل لقدام، وامسك دمبل بإيد واحدة وأعلى دراعك لازق في جنبك.',
      'Sit on the edge of a bench, lean forward and hold a dumbbell in one hand, with that upper arm against your side.',
    ],
    steps: [
      ['زق إيدك لورا لحد ما دراعك يتفرد.', 'Push your hand back until your arm is straight.'],
      CHANGE_ARMS,
    ],
  },
  everkinetic_941: {
    start: [
      'اقعد على حرف بنش وميّل لقدام، وفي كل إيد دمبل وأعلى دراعاتك لازق في جنبك.',
      'Sit on the edge of a bench and lean forward with a dumbbell in each hand, keeping your upper arms against your sides.',
    ],
    steps: [
      ['زق إيديك لورا لحد ما دراعاتك تتفرد.', 'Push your hands back until your arms are straight.'],
      SEATED_KICKBACK_END,
    ],
  },
  everkinetic_965: {
    start: [
      'نام على بطنك على بنش مايل ودراعاتك نازلة من قدامه، والبار في إيديك.',
      'Lie face down on an incline bench with your arms hanging in front of it, holding the bar.',
    ],
    steps: [
      [
        'ارفع البار ناحية كتافك وكوعك ثابت مكانه.',
        'Curl the bar towards your shoulders without moving your upper arms.',
      ],
      ['نزّل البار بالراحة لحد ما دراعاتك تتفرد.', 'Lower the bar slowly until your arms are straight.'],
    ],
  },
  everkinetic_982: FLOOR_CABLE_CURL,
  everkinetic_998: CURL_OVER_BENCH,
  everkinetic_1011: {
    start: [
      'اسند على حاجة ثابتة واطلع بركبك على الكورة. لما تتوازن، خلّي حد يناولك الدمبلين.',
      "Hold on to something steady and kneel on the ball. Once you're balanced, have someone hand you the dumbbells.",
    ],
    steps: [
      ['ارفع دمبل لكتفك وزقّه فوق راسك.', 'Curl one dumbbell to your shoulder and press it overhead.'],
      [
        'نزّل الدمبل بالراحة لكتفك، وبعدين لتحت، وبدّل إيدك.',
        'Lower the dumbbell slowly to your shoulder, then all the way down, and switch arms.',
      ],
    ],
  },
  everkinetic_1014: curlWithFootOnBall(BOTH_ARMS_CURL),
  everkinetic_1020: STORK_CURL,
  everkinetic_1026: {
    start: [
      'اقف على نص الأستيك بمشط رجليك وامسك الطرفين عند كتافك.',
      'Stand with the balls of your feet on the middle of the band and hold its ends at your shoulders.',
    ],
    steps: [
      ['اطلع على مشط رجليك على قد ما تقدر.', 'Rise onto your toes as high as you can.'],
      ['انزل بالراحة لحد ما كعبك يلمس الأرض.', 'Come down slowly until your heels touch the floor.'],
    ],
  },
  everkinetic_1037: {
    start: [
      'اقف وميّل لقدام وامسك البار على الأرض قدام رجليك.',
      'Stand, bend forward and hold the bar on the floor in front of your feet.',
    ],
    steps: [
      [
        'دحرج البار لقدام بالراحة طول ما ضهرك ثابت.',
        'Roll the bar forward slowly, only as far as you can keep your back steady.',
      ],
      [
        'ارجع بقوة بطنك. الأول اتعلم الحركة وانت على ركبك.',
        'Pull yourself back with your abs. Learn the movement on your knees first.',
      ],
    ],
  },
  everkinetic_1039: LEGS_UP_HIP_RAISE,
  everkinetic_1042: {
    start: [
      'نام على ضهرك على الأرض ورجليك مسنودة على الكورة وإيديك جنب ودانك.',
      'Lie on the floor with your lower legs on the ball and your hands beside your ears.',
    ],
    steps: [
      ['ارفع كتافك وقرّب ضلوعك من حوضك.', 'Lift your shoulders and bring your ribs towards your hips.'],
      ['انزل بالراحة من غير ما تشد رقبتك.', 'Come down slowly without pulling on your neck.'],
    ],
  },
  everkinetic_1045: DECLINE_TWIST,
  dataset_0115: {
    start: [
      'اقف والبار على أعلى ضهرك ورجليك شبه مفرودة.',
      'Stand with the bar on your upper back and your legs nearly straight.',
    ],
    steps: [
      [
        'ارجع بحوضك وميّل لقدام وضهرك مفرود لحد ما تحس بشد في فخدك من ورا.',
        'Push your hips back and lean forward with a flat back until you feel a stretch in your hamstrings.',
      ],
      ['زق حوضك لقدام وقوم مفرود.', 'Push your hips forward and stand tall.'],
    ],
  },
  dataset_0152: KNEELING_CONCENTRATION,
  dataset_0172: INCLINE_STRAIGHT_ARM_PULL,
  dataset_0176: ELBOWS_ON_BENCH,
  dataset_0191: BENT_CABLE_RAISE,
  dataset_0422: CURL_OVER_BENCH,
  dataset_0484: LEGS_UP_HIP_RAISE,
  dataset_0495: DECLINE_TWIST,
  dataset_0755: SMITH_BAR_BEHIND,
  dataset_0814: PARALLEL_BAR_DIP,
  dataset_0993: {
    start: [
      'ثبّت الأستيك قدامك في مستوى صدرك وامسك الطرفين ودراعاتك مفرودة.',
      'Attach the band in front of you at chest height and hold its ends with straight arms.',
    ],
    steps: [
      [
        'افتح دراعاتك لبرا ولورا في مستوى كتافك.',
        'Open your arms to the sides and behind you, keeping them at shoulder height.',
      ],
      ['ارجع بالراحة وكتافك لتحت.', 'Let your arms straighten slowly, keeping your shoulders down.'],
    ],
  },
  dataset_1300: SEATED_DECLINE_PRESS,
  dataset_1634: FLOOR_CABLE_CURL,
  dataset_1649: curlWithFootOnBall([
    'ارفع دمبل لكتفك وكوعك ثابت جنبك، إيد بعد إيد.',
    'Curl the dumbbells up to your shoulders one at a time, with your elbows by your sides.',
  ]),
  dataset_1652: curlWithFootOnBall(BOTH_ARMS_CURL),
  dataset_1653: STORK_CURL,
  wger_1831: SEATED_DECLINE_PRESS,
  wger_314: {
    start: [
      'خد وضع الضغط وإيديك أوسع من كتافك.',
      'Get into a push-up position with your hands wider than your shoulders.',
    ],
    steps: [
      [
        'انزل شوية وميّل وزنك على إيد واحدة لحد ما كوعها يتني أكتر.',
        'Go down a little and shift your weight over one hand until that elbow bends more.',
      ],
      [
        'انقل وزنك على إيدك التانية، من غير ما حوضك يطلع أو يميل.',
        'Shift your weight to the other hand, keeping your hips low and level.',
      ],
    ],
  },
  wger_1637: {
    start: [
      'اقعد على بنش تحت كيبل عالي وامسك المقبض بإيد واحدة ودراعك مفرود لفوق.',
      'Sit on a bench below a high cable and hold the handle in one hand, with that arm stretched up.',
    ],
    steps: [
      ['اسحب كوعك لتحت لحد ما يبقى جنب جسمك.', 'Pull your elbow down to your side.'],
      [
        'ارجع بالراحة لحد ما تحس بشد في ضهرك، وبدّل إيدك لما تخلّص.',
        'Let your arm rise slowly until you feel a stretch in your back, and change arms after the set.',
      ],
    ],
  },
  wger_1639: {
    start: [
      'ميّل من حوضك بضهر مفرود، وفي كل إيد دمبل نازل لتحت.',
      'Bend forward from the hips with a flat back and let a dumbbell hang from each hand.',
    ],
    steps: [
      [
        'اسحب الدمبلين لحد جنبين وشك وكوعك عالي ومفتوح لبرا.',
        'Pull the dumbbells up beside your face with your elbows high and wide.',
      ],
      [
        'قرّب لوحين كتافك من بعض لحظة، ونزّل الدمبلين بالراحة.',
        'Bring your shoulder blades together for a moment, then lower the dumbbells slowly.',
      ],
    ],
  },
  wger_1715: {
    start: [
      'نام على جنبك ودمبل خفيف في الإيد اللي فوق، وكوعك متني بزاوية قايمة ومسنود على ضلوعك.',
      'Lie on your side with a light dumbbell in your top hand. Bend that elbow at a right angle and rest it on your ribs.',
    ],
    steps: [
      ['لف ساعدك لفوق وكوعك في مكانه.', 'Keep your elbow still and rotate your forearm upwards.'],
      [
        'نزّل الدمبل بالراحة، وبدّل الناحية لما تخلّص.',
        'Lower the dumbbell slowly, and change sides after the set.',
      ],
    ],
  },
  wger_2645: {
    start: [
      'اقف ورجليك على عرض كتافك، وميّل وامسك صوابع رجلك. اتني ركبك لو احتجت.',
      'Stand with your feet shoulder-width apart, then reach down and hold your toes. Bend your knees if you need to.',
    ],
    steps: [
      [
        'انزل سكوات وصدرك مرفوع وكعبك على الأرض.',
        'Go down into a squat with your chest up and your heels on the floor.',
      ],
      [
        'وانت لسه ماسك صوابع رجلك، افرد ركبك لحد ما تحس بشد خفيف في فخادك من ورا، وانزل تاني وكرر.',
        'Keep holding your toes and straighten your knees until you feel a light stretch in the back of your thighs. Go back down and repeat.',
      ],
    ],
  },
  everkinetic_933: {
    start: [
      'نام على ضهرك على بنش وامسك البار وكفوفك باصة لراسك، ودراعاتك مفرودة والبار ورا راسك شوية.',
      'Lie on your back on a bench and hold the bar with your palms facing your head. Start with your arms straight and the bar slightly behind your head.',
    ],
    steps: [
      ['اتني كوعك بس ونزّل البار ورا راسك.', 'Bend only your elbows and lower the bar behind your head.'],
      ['افرد دراعاتك تاني وكوعك في مكانه.', 'Straighten your arms again without moving your elbows.'],
    ],
  },
  dataset_1638: {
    start: [
      'اقف قدام كيبل عالي وامسك البار وكفوفك ناحيتك، ودراعاتك مفرودة قدامك.',
      'Face a high cable and hold the bar with your palms towards you and your arms straight out in front of you.',
    ],
    steps: [
      [
        'اتني كوعك بس وهات البار ناحية جبهتك.',
        'Bend only your elbows and bring the bar towards your forehead.',
      ],
      [
        'ارجع بالراحة لحد ما دراعاتك تتفرد، وكوعك ثابت على نفس الارتفاع.',
        'Return slowly until your arms are straight, keeping your elbows at the same height all the way.',
      ],
    ],
  },
};
