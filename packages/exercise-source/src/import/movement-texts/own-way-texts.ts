/*
 * Supplies ready-written exercise instructions, each in Egyptian Arabic and in English, looked up
 * by exercise id in one exported table. A text is a Move: an optional starting position and a list
 * of ordered steps, each phrase being the Arabic wording followed by the English. Wording that
 * several ids need is kept in constants, or built by small functions that fit one varying phrase
 * or a pair of words into a fixed frame. The table is built once, while the module loads, so what
 * it refers to has to be declared above it. After that it is plain data, with no state and no
 * lookup logic of its own.
 */
import type { Move, Phrase } from './phrases';

/**
 * Floor version of the dip, shared by dataset_0815 and wger_1000, which point at this same object,
 * so an edit here changes both. The hips are lifted in the starting position because the first
 * step lowers the body from there, and the floor itself sets how deep to go. In each pair the
 * Arabic string comes first and the English second; both are plain strings, so the compiler does
 * not notice if they are swapped. English wording that contains an apostrophe, such as "you're",
 * sits in double quotes so that it needs no escape.
 */
const FLOOR_DIP: Move = {
  start: [
    'اقعد على الأرض وركبك متنية، وحط إيديك وراك وارفع حوضك.',
    'Sit on the floor with your knees bent, put your hands behind you and lift your hips.',
  ],
  steps: [
    [
      'اتني كوعك لورا وانزل بالراحة لحد ما تقرب من الأرض.',
      "Bend your elbows so they point back, and go down slowly until you're close to the floor.",
    ],
    ['زق بإيديك لحد ما دراعاتك تتفرد.', 'Push with your hands until your arms are straight.'],
  ],
};

/**
 * Used by dataset_2705 and dataset_2706. Here a step is not necessarily a movement: the first step
 * turns the hand both ways, the second is a reminder about weight and about moving just the
 * forearm, and the third says when to change arms. The changeover comes after the reps and not
 * between them, so with 10 reps one arm does its 10 turns before the dumbbell changes hands. The
 * light dumbbell is named in the starting position too, because the reader picks it up before
 * reading the reminder.
 */
const FLOOR_FOREARM_TURN: Move = {
  start: [
    'انزل على ركبك وميّل لقدام، واسند ساعد على الأرض وفي نفس الإيد دمبل خفيف.',
    'Kneel, lean forward and rest one forearm on the floor, with a light dumbbell in that hand.',
  ],
  steps: [
    [
      'لف إيدك بالراحة لناحية على قد ما يريّحك، وبعدين للناحية التانية.',
      'Turn your hand slowly one way, as far as is comfortable, then the other way.',
    ],
    ['خلّي الوزن خفيف والحركة من الساعد بس.', 'Use a light weight and move only your forearm.'],
    ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
  ],
};

/**
 * Shared by dataset_0860 and wger_1509. One hand works at a time, so the text speaks of a single
 * elbow and a single arm, and the change of arms is joined to the return instead of getting a step
 * of its own. The elbow must start bent by the side, since the first step is nothing but
 * straightening it. The languages match in meaning and not sentence by sentence: the Arabic start
 * is one sentence and the English start is two. wger_1490 is worded separately because there both
 * arms move together, lying face down on a bench.
 */
const CABLE_KICKBACK: Move = {
  start: [
    'اقف قدام كيبل واطي وميّل لقدام وضهرك مفرود، وامسك المقبض بإيد واحدة وكوعك متني جنب جسمك.',
    'Stand facing a low cable and hold the handle in one hand. Lean forward with a flat back and keep that elbow bent by your side.',
  ],
  steps: [
    ['زق إيدك لورا لحد ما دراعك يتفرد.', 'Push your hand back until your arm is straight.'],
    [
      'ارجع بالراحة من غير ما كوعك ينزل، وبدّل إيدك لما تخلّص.',
      'Return slowly without letting your elbow drop, and change arms after the set.',
    ],
  ],
};

/**
 * Just the steps, without a start, because dataset_1753 and dataset_1754 differ only in how the
 * reader gets into place: the second also rests a weight on the thighs. Each entry writes its own
 * start and takes this array as its steps, so the two share one array, and changing it in place
 * would change both. Depth is given by feel, stopping before the shoulders strain, where FLOOR_DIP
 * can name the floor as its limit. A start used with these steps has to leave the hands on raised
 * supports, with room for the body to sink between them.
 */
const DIP_BETWEEN: Move['steps'] = [
  [
    'اتني كوعك لورا وانزل بالراحة، ووقّف قبل ما تحس بشد في كتافك.',
    'Go down slowly with your elbows pointing back, and stop before you feel a strain in your shoulders.',
  ],
  ['زق جسمك لفوق لحد ما دراعاتك تتفرد.', 'Push up until your arms are straight.'],
];

/**
 * Joins two movements into one exercise, for everkinetic_916 and dataset_0035. Their order
 * matters: the press ends with the bar back over the chest, which is where the second movement,
 * bending just the elbows, begins. The last step is there for counting, as the reader could
 * otherwise count each movement as a rep: a set of 8 means 8 presses and 8 elbow bends, 16
 * movements in total. The feet are fixed in the starting position because the head is lower than
 * the legs on this bench.
 */
const PRESS_AND_SKULL_CRUSHER: Move = {
  start: [
    'نام على بنش مايل وراسك لتحت، وثبّت رجليك، وامسك البار بقبضة ضيقة فوق صدرك.',
    'Lie on a decline bench with your feet hooked under the pads and hold the bar over your chest with a close grip.',
  ],
  steps: [
    [
      'نزّل البار لأسفل صدرك وكوعك قريب من جسمك، وزقه لفوق.',
      'Lower the bar to your lower chest with your elbows in, and press it up.',
    ],
    [
      'بعدها اتني كوعك بس، لحد ما إيديك تقرب من جبهتك، وافرد دراعاتك تاني.',
      'Then bend only your elbows until your hands are near your forehead, and straighten your arms again.',
    ],
    ['الحركتين مع بعض عدّة واحدة.', 'Both movements together make one rep.'],
  ],
};

/**
 * Steps shared by dataset_3313 and dataset_2462, which keep their own starts because the first
 * also hangs a weight from a belt. The first step goes down, so a start used with it must finish
 * at the top, with the body pushed up over a single bar and the arms straight; both starts do. The
 * bar also marks the depth, as the lower chest has to reach it. That makes these steps unsuitable
 * for parallel bars, and dataset_3289, which uses them, has its own wording.
 */
const STRAIGHT_BAR_DIP: Move['steps'] = [
  [
    'ميّل صدرك لقدام وانزل لحد ما أسفل صدرك يوصل للبار.',
    'Lean your chest forward and go down until your lower chest reaches the bar.',
  ],
  ['ارفع جسمك وهو قريب من البار.', 'Push yourself up, staying close to the bar.'],
];

/**
 * Steps for dataset_1339 and dataset_1346, which differ in what the hand rests on: a stability
 * ball in the first, the floor in the second. The start must leave one arm reaching out straight,
 * because the stretch comes from moving the hips back while that hand stays put, and because
 * changing sides means changing that arm. The holding phrase also stands, typed out in full, in
 * many other entries, so a new wording here does not reach them. Numbers follow the language: the
 * Arabic has Arabic-Indic digits where the English has 20 and 30.
 */
const LAT_STRETCH: Move['steps'] = [
  [
    'ارجع بحوضك لورا ونزّل صدرك لحد ما تحس بشد في جنبك كله.',
    'Push your hips back and lower your chest until you feel a stretch all along your side.',
  ],
  [
    'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
    'Hold for 20 to 30 seconds while you breathe, then change sides.',
  ],
];

/**
 * Used by everkinetic_927 and dataset_1748. The upper arms stay still and the elbows do the work,
 * which is why the first step gets the arms straight over the chest before anything bends. Two
 * neighbours look alike but are kept apart on purpose of meaning: dataset_1720 has the same two
 * steps without asking for a close grip, and everkinetic_928 keeps the close grip but brings the
 * bar near the chin instead of behind the head. Their wording is typed out separately, so a change
 * to the common sentences has to be made in each place.
 */
const BAR_BEHIND_HEAD: Move = {
  start: [
    'نام على ضهرك على بنش ورجليك ثابتة على الأرض وامسك البار بقبضة ضيقة.',
    'Lie on your back on a bench with your feet flat on the floor, holding the bar with a close grip.',
  ],
  steps: [
    [
      'افرد دراعاتك فوق صدرك، وبعدين اتني كوعك بس ونزّل البار ورا راسك.',
      'Start with your arms straight over your chest, then bend only your elbows to lower the bar behind your head.',
    ],
    [
      'افرد دراعاتك تاني من غير ما كوعك يتحرك أو يفتح لبرا.',
      'Straighten your arms again, keeping your upper arms still and your elbows in.',
    ],
  ],
};
/**
 * Shared by dataset_1709 and dataset_1710. The partner supplies the push, so the limit is the
 * moment a stretch is felt and not a position to reach. wger_1869 opens with the same starting
 * position but has the reader pull the legs in alone, so its first step differs and it cannot use
 * this constant. Changing sides here means crossing the other ankle over the other knee, then
 * holding again for the same time; one round with both sides therefore takes 40 to 60 seconds of
 * holding.
 */
const PARTNER_GLUTE_STRETCH: Move = {
  start: [
    'نام على ضهرك وحط كاحل رجل على ركبة الرجل التانية.',
    'Lie on your back and rest one ankle on the opposite knee.',
  ],
  steps: [
    [
      'خلّي حد يزق رجليك ناحية صدرك بالراحة لحد ما تحس بشد في مؤخرتك.',
      'Let a partner push your legs gently towards your chest until you feel a stretch in your glutes.',
    ],
    [
      'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
      'Hold for 20 to 30 seconds while you breathe, then change sides.',
    ],
  ],
};
/**
 * Shared by dataset_2801 and dataset_2802. The way back is split in two: first the hips return to
 * the middle, then the legs come down slowly, so the turn is undone before the legs are lowered.
 * Sides alternate from rep to rep, which means a set of 10 gives 5 turns to each side.
 * dataset_1336 and dataset_1466 close with the same return sentence after other movements, but
 * hold their own copy of it. dataset_0476 is the version done hanging from a bar, and it lowers
 * the legs without first naming a return to the middle.
 */
const LEG_RAISE_WITH_TURN: Move = {
  start: [
    'نام على ضهرك وإيديك جنبك ورجليك مفرودة.',
    'Lie on your back with your arms by your sides and your legs straight.',
  ],
  steps: [
    [
      'ارفع رجليك الاتنين لفوق على الآخر، ولف حوضك على ناحية.',
      'Raise both legs until they point at the ceiling, then turn your hips to one side.',
    ],
    [
      'ارجع للنص، وبعدين لوضع البداية بالراحة، وبدّل الناحية.',
      'Return to the middle, then slowly to the starting position, and switch sides.',
    ],
  ],
};
/**
 * A fly on an incline bench with a turn of the hands at the end, used by everkinetic_299 and
 * dataset_0331. The turn belongs to the closing half: the arms open in a wide arc first, and the
 * palms turn towards the face while the hands come together. dataset_0307 repeats these two steps
 * word for word for a decline bench, so the two texts should be changed together if they are to
 * stay alike. dataset_1292 opens the arms in the same words but closes without the turn, and adds
 * a change of legs halfway through.
 */
const TURNED_FLY: Move = {
  start: [
    'اسند ضهرك على بنش مايل، وفي كل إيد دمبل.',
    'Lean back on an incline bench, holding a dumbbell in each hand.',
  ],
  steps: [
    [
      'ارفع الدمبلين فوق صدرك، وافتح دراعاتك على الجنبين في نص دايرة واسعة وكوعك متني شوية.',
      'Raise the dumbbells above your chest, then open your arms to the sides in a wide arc, keeping your elbows slightly bent.',
    ],
    [
      'لما تحس بشد خفيف في صدرك، ضم دراعاتك تاني ولف كفوفك ناحية وشك.',
      'When you feel a light stretch in your chest, bring your hands together again and turn your palms towards your face.',
    ],
  ],
};

/**
 * Used by wger_1304 and wger_1580. The reader stands sideways to the free end of the bar and rows
 * with one hand, so elbow, arm and hand are singular throughout. The change of arms is part of the
 * lowering step and comes after the whole set, not after each rep. The flat back is asked for in
 * the starting position because the bend from the hips is held during both steps. dataset_3237
 * also has the reader sideways to the free end of a bar, but raises the arm out to the side, so it
 * has wording of its own.
 */
const SIDE_LANDMINE_ROW: Move = {
  start: [
    'اقف وجنبك لطرف البار السايب. ميّل من حوضك بضهر مفرود، وامسك البار بإيد واحدة.',
    'Stand sideways to the free end of the bar. Bend forward from the hips with a flat back and hold the bar in one hand.',
  ],
  steps: [
    [
      'اسحب البار لوسطك، وكوعك قريب من جسمك.',
      'Pull the bar to your waist with your elbow close to your body.',
    ],
    [
      'نزّل البار بالراحة لحد ما دراعك يتفرد، وبدّل إيدك لما تخلّص.',
      'Lower the bar slowly until your arm is straight, and change arms after the set.',
    ],
  ],
};

/**
 * Shared by dataset_3298 and dataset_3314. This is a held position and not a counted movement, so
 * the second step gives a time, a few seconds, and says nothing of reps or of changing sides. The
 * arms are straight from the start and must stay so during the hold, which is why bending the
 * elbows is mentioned again. The easier form, with the knees pulled to the chest, is put at the
 * end of the last step, so that the reader meets the full position first and the way out of it
 * right after.
 */
const STRADDLE_PLANCHE: Move = {
  start: [
    'حط كفوفك على الأرض أو على متوازي واطي ودراعاتك مفرودة على الآخر.',
    'Put your hands on the floor or low bars with straight arms.',
  ],
  steps: [
    [
      'ميّل لقدام وارفع رجليك وهي مفتوحة لحد ما جسمك يوازي الأرض.',
      'Lean forward and lift your feet with your legs wide apart until your body is parallel to the floor.',
    ],
    [
      'اثبت كام ثانية من غير ما تتني كوعك. لو التمرين صعب، ضم ركبك لصدرك.',
      "Hold for a few seconds without bending your elbows. If that's too hard, pull your knees to your chest.",
    ],
  ],
};
/**
 * Used by dataset_1713 and dataset_1714. Someone else moves the leg and cannot feel the stretch,
 * so the text gives the reader a word to say at the moment the stretch begins; dataset_1708, the
 * calf stretch with a partner, does the same. The quoted word uses the marks of each language,
 * angled ones in Arabic and curly ones in English, and neither clashes with the straight quotes
 * around the string. dataset_0613 is a similar stretch without a partner, where the reader holds
 * the ankle and so needs no stop word.
 */
const PARTNER_QUAD_STRETCH: Move = {
  start: [
    'نام على بطنك وخلّي زميلك يمسك واحدة من رجليك عند الكاحل.',
    'Lie face down and let a partner hold one of your ankles.',
  ],
  steps: [
    [
      'خلّي زميلك يقرّب كعبك من مؤخرتك بالراحة، وقولّه «كفاية» أول ما تحس بشد في فخدك من قدام.',
      'Let your partner gently bring your heel towards your glutes, and say “stop” as soon as you feel a stretch in the front of your thigh.',
    ],
    [
      'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
      'Hold for 20 to 30 seconds while you breathe, then change sides.',
    ],
  ],
};

/**
 * Shared by everkinetic_1018 and dataset_1684. The working foot is already on the bench in the
 * starting position, so the first step can go straight to stepping up, balancing on that leg and
 * curling. Legs change after the reps are finished and not from rep to rep: with 8 reps, one leg
 * does all 8 before the other begins. The last step carries both the way down and that change,
 * which keeps the list at two steps. STEP_UP_LUNGE begins from the same position but lets the free
 * leg do something else on the way down.
 */
const STEP_UP_AND_CURL: Move = {
  start: [
    'اقف قدام بنش أو صندوق ثابت وحط قدمك كلها عليه، وفي كل إيد دمبل.',
    'Stand in front of a steady bench or box and put one whole foot on it, holding a dumbbell in each hand.',
  ],
  steps: [
    [
      'اطلع برجل واحدة واتوازن عليها، وارفع الدمبلين لكتافك.',
      'Step up onto one leg, balance on it and curl the dumbbells to your shoulders.',
    ],
    ['انزل بالراحة. خلّص عدّاتك وبدّل رجلك.', 'Lower yourself slowly. Finish your reps, then change legs.'],
  ],
};

/**
 * Used by dataset_2796 and dataset_2812. Its starting position reads the same as that of
 * STEP_UP_AND_CURL, but it is written out again, so rewording one leaves the other as it was. The
 * first foot stays on the bench for the whole set: the other leg comes up with it, then takes a
 * long step back to the floor, which turns the way down into a lunge. That is why the text says
 * twice that the first foot remains up there, and why the change of legs is left to a third step,
 * once the reps are done.
 */
const STEP_UP_LUNGE: Move = {
  start: [
    'اقف قدام بنش أو صندوق ثابت وحط قدمك كلها عليه، وفي كل إيد دمبل.',
    'Stand in front of a steady bench or box and put one whole foot on it, holding a dumbbell in each hand.',
  ],
  steps: [
    [
      'اطلع بقوة الرجل اللي فوق من غير ما تزق بالتانية.',
      'Use the leg on the step to come up, without pushing off with the other.',
    ],
    [
      'ارجع بالرجل التانية خطوة واسعة لورا على الأرض، وانزل في لانج ورجلك الأولى لسه فوق.',
      'Leave your first foot up there, take a long step back down with the other leg and sink into a lunge.',
    ],
    ['خلّص عدّاتك وبدّل رجلك.', 'Finish your reps, then change legs.'],
  ],
};

/**
 * One phrase that serves in two roles, which is why it stands alone as a Phrase. In DROP_PUSH_UP
 * it is the starting position, while in dataset_1310 it becomes the first step, because that entry
 * needs its start for the advice to learn the movement without weight and then put on a vest. It
 * therefore has to read well both as a position and as an instruction. It also sets up the space
 * the later steps rely on: two supports with a gap between them, wide enough for the hands to land
 * on the floor.
 */
const HANDS_ON_STEPS: Phrase = [
  'حط كل كف على درجة ستيب واطية وثابتة، والمسافة بين الدرجتين أوسع من كتافك شوية، وافرد جسمك على خط واحد من راسك لكعبك.',
  'Put your hands on two low, steady steps set a little more than shoulder-width apart, with your body in one straight line from head to heels.',
];
/**
 * Used whole by dataset_1275, and in part by dataset_1310, which spreads these steps into a new
 * array after HANDS_ON_STEPS. The result there is three steps: hands on the supports, the drop to
 * the floor, the push back up. A step added here would show up in both entries. The two steps form
 * a closed loop, since the push ends with the hands where the drop began, so the next rep can
 * follow at once. HANDS_ON_STEPS must be declared before this constant, because it is read as soon
 * as the object is built.
 */
const DROP_PUSH_UP: Move = {
  start: HANDS_ON_STEPS,
  steps: [
    [
      'انزل بإيديك بسرعة على الأرض بين الدرجتين، واتني كوعك مع النزلة لحد ما صدرك يقرب من الأرض.',
      'Drop your hands from the steps to the floor between them, land with bent elbows and keep going down until your chest is close to the floor.',
    ],
    [
      'زق بقوة لحد ما إيديك تسيب الأرض وترجع على الدرجتين.',
      'Push so hard that your hands leave the floor and land back on the steps.',
    ],
  ],
};

/**
 * Builds a push-up text with a different kick in the middle. The rest parameter gathers the two
 * arguments into one phrase, Arabic first, so a caller passes two plain strings without brackets.
 * For dataset_0642 the result is three steps: the push-up, the straight leg out to the side and
 * back, then the switch of legs. The kick has to speak of one leg and bring it back, as the
 * dataset_0642 and dataset_0661 texts do, because the fixed last step tells the reader to switch
 * legs with every rep. Each call returns a new object.
 */
const pushUpWithKick = (...kick: Phrase): Move => ({
  start: [
    'حط كفوفك على الأرض تحت كتافك وافرد جسمك على خط واحد من راسك لكعبك.',
    'Put your hands on the floor under your shoulders and keep your body in one straight line from head to heels.',
  ],
  steps: [
    [
      'انزل بصدرك وزق جسمك لفوق لحد ما دراعاتك تتفرد.',
      'Lower your chest, then push yourself up until your arms are straight.',
    ],
    kick,
    ['بدّل رجلك في كل عدّة.', 'Switch legs with every rep.'],
  ],
});

/**
 * Builds the texts for dataset_3214, dataset_3215 and dataset_3218, which differ in how the arms
 * are held on the way down. The two strings passed in become the first of three steps. That step
 * must end at the toes of one foot, because the fixed second step goes on past the other foot and
 * up on that side. The last step splits the set by direction: with 10 reps, 5 circles go one way
 * and 5 the other. dataset_3213 starts from the same stance but comes up between the two feet
 * instead of drawing a circle, so it is written separately.
 */
const circularToeTouch = (...down: Phrase): Move => ({
  start: [
    'اقف ورجليك أوسع من كتافك وركبك متنية شوية.',
    'Stand with your feet wider than your shoulders and your knees slightly bent.',
  ],
  steps: [
    down,
    [
      'عدّي بإيديك قدام صوابع رجلك التانية واطلع من الناحية دي، كأنك بترسم دايرة.',
      'Swing your hands past your other foot and come up on that side, drawing a circle in the air.',
    ],
    ['اتحرك بالراحة، وغيّر الاتجاه في نص العدّات.', 'Move slowly, and change direction halfway through.'],
  ],
});

/** Exercises that go another way than their family, though their names don't tell it in words that are looked for. */
const squeezingTennisBall = ([betweenAr, between]: Phrase): Move => ({
  start: [
    `اقف وكورة التوازن بين ضهرك والحيطة وكورة تنس بين ${betweenAr}، ودمبل في كل إيد.`,
    `Stand with a stability ball between your back and a wall, a tennis ball between your ${between} and a dumbbell in each hand.`,
  ],
  steps: [
    [
      'اضغط على كورة التنس بين كاحليك واطلع على مشط رجليك على قد ما تقدر.',
      'Squeeze the tennis ball and rise onto your toes as high as you can.',
    ],
    ['انزل بالراحة من غير ما كورة التنس تقع.', 'Come down slowly without dropping the tennis ball.'],
  ],
});

/**
 * Shared by dataset_2799 and dataset_2800. The legs alternate from rep to rep, so a set of 12
 * gives each leg 6 raises; the one-leg calf raises in dataset_1387 and dataset_1393 change legs
 * after the set instead. The end point is a leg parallel to the floor, and the warning not to lean
 * back sits in the same step because that is the moment when leaning would make up for a leg that
 * does not rise far enough. Sitting on the edge of the bench leaves the legs free to move.
 */
const SEATED_BAR_LEG_RAISE: Move = {
  start: [
    'اقعد معدول على حرف بنش والبار على أعلى ضهرك.',
    'Sit tall on the edge of a bench with the bar on your upper back.',
  ],
  steps: [
    [
      'ارفع رجل مفرودة لحد ما توازي الأرض، من غير ما تميل لورا.',
      "Raise one straight leg until it's parallel to the floor, without leaning back.",
    ],
    ['نزّل رجلك بالراحة، وبدّل رجلك كل عدّة.', 'Lower your leg slowly, and switch legs with each rep.'],
  ],
};

/**
 * A single step, typed as one element of a Move's step list, so it can be placed in such a list as
 * it is. ALTERNATING_CLEAN puts it between the pull and the lowering. It does not say which hand
 * is working, so it still holds when the text asks for a repeat with the other hand. Bending the
 * knees belongs to the catch and standing up comes after it, so the order inside the sentence
 * matters. dataset_0525 ends in an upside-down catch and therefore has its own wording.
 */
const CATCH_AT_SHOULDER: Move['steps'][number] = [
  'لف كوعك لقدام، واتني ركبك واستقبل الكيتل بل على كتفك، وقوم.',
  'Turn your elbow forward, bend your knees as you catch the kettlebell at your shoulder, and stand up.',
];

/**
 * Used by dataset_0580 and dataset_1439. The load sits on the shoulders through the pads of the
 * machine, so the hands hang loose and the text never mentions a grip. Keeping the heels down
 * matters because rising onto the toes would lift the pads as well, without the shoulders doing
 * the work. The path is straight up and straight down, with a hold of one second at the top, and
 * rolling the shoulders is ruled out on the way down. Both sides work together, so nothing is said
 * about changing sides.
 */
const GRIPLESS_SHRUG: Move = {
  start: [
    'اقف تحت مساند الجهاز وهي على كتافك، وإيديك سايبة جنبك.',
    'Stand with the pads of the machine on your shoulders and your hands loose by your sides.',
  ],
  steps: [
    [
      'ارفع كتافك لفوق ناحية ودانك من غير ما ترفع كعبك.',
      'Lift your shoulders straight up towards your ears, keeping your heels down.',
    ],
    [
      'اثبت ثانية ونزّل كتافك بالراحة، من غير ما تلفها.',
      'Hold for a second and lower your shoulders slowly, without rolling them.',
    ],
  ],
};

/**
 * Shared by dataset_0518 and dataset_0526. Both kettlebells are held from the start, but the three
 * steps follow one of them: pull, catch, lower. The last step then sends the reader through the
 * same sequence with the other hand, so a full round runs the steps twice, left and right. The
 * middle step is CATCH_AT_SHOULDER, which has to be declared above this constant because it is
 * read while the array is built. The fast straightening of the hips comes first since it is what
 * sends the kettlebell up for the catch.
 */
const ALTERNATING_CLEAN: Move = {
  start: [
    'ميّل من حوضك بضهر مفرود وركبك متنية شوية، وامسك الكيتل بل الاتنين قدام رجليك.',
    'Bend forward at your hips with a flat back and your knees slightly bent, holding the kettlebells in front of your shins.',
  ],
  steps: [
    [
      'افرد جسمك بقوة واسحب كيتل بل واحد لفوق قريب من جسمك.',
      'Straighten your hips fast and pull one kettlebell up close to your body.',
    ],
    CATCH_AT_SHOULDER,
    [
      'نزّل الكيتل بل بتحكم، وكرّر بالإيد التانية.',
      'Lower the kettlebell under control, then repeat with the other hand.',
    ],
  ],
};

/**
 * Maps an exercise id to its Move. The id must match exactly, leading zeros included: dataset_0007
 * is found, dataset_7 gives undefined, though the declared type promises a Move for any string.
 * Readers must also cope with a missing start, as in dataset_0969. Ids that name the same constant
 * share one object, so changing it at run time would affect both; Readonly stops assignment to
 * entries at compile time but freezes nothing. A repeated id is a compile error, which keeps one
 * text from silently replacing another. Constants and builder functions used here must be declared
 * above, or loading the module throws.
 */
export const OWN_WAY_TEXTS: Readonly<Record<string, Move>> = {
  dataset_0518: ALTERNATING_CLEAN,
  dataset_0526: ALTERNATING_CLEAN,
  dataset_0007: {
    start: [
      'اقف قدام جهاز السحب وامسك مقبض في كل إيد، واقعد وثبّت فخادك تحت المسند.',
      'Sit at the pulldown with your thighs under the pad and a handle in each hand.',
    ],
    steps: [
      [
        'اسحب مقبض ناحية أعلى صدرك وكوعك نازل لتحت، والدراع التاني مفرود.',
        'Pull one handle to your upper chest, bringing your elbow down, while the other arm stays straight.',
      ],
      [
        'رجّع المقبض بالراحة، واسحب بالإيد التانية من غير ما ترمي ضهرك لورا.',
        'Let the handle go up slowly, then pull with the other arm without leaning back.',
      ],
    ],
  },
  dataset_0149: {
    start: [
      'اقف بين كيبلين عاليين وفي كل إيد مقبض، وكوعك لازق في جنبك.',
      'Stand between two high cables with a handle in each hand and your elbows tight to your sides.',
    ],
    steps: [
      ['زق إيد واحدة لتحت لحد ما دراعك يتفرد.', 'Push one hand down until that arm is straight.'],
      [
        'ارجع بالراحة وكوعك ثابت، وزق بالإيد التانية.',
        'Return slowly without moving your elbow, then push with the other hand.',
      ],
    ],
  },
  dataset_2287: {
    start: [
      'اقعد وأسفل ضهرك لازق في المسند وكل رجل على منصة لوحدها، ورجليك بعرض كتافك.',
      'Sit with your lower back against the pad and each foot on its own platform, shoulder-width apart.',
    ],
    steps: [
      [
        'اتني ركبة بالراحة ناحية صدرك، والرجل التانية شبه مفرودة.',
        'Bend one knee slowly towards your chest while the other leg stays nearly straight.',
      ],
      [
        'زق بكعبك ووقّف قبل ما ركبتك تتفرد على الآخر، وبدّل رجلك كل عدّة.',
        'Push with your heel, stop just before your knee is straight, and switch legs with each rep.',
      ],
    ],
  },
  dataset_0571: {
    start: [
      'اظبط الكرسي على طولك واقعد وصدرك لازق في المسند، وامسك المقابض بقبضة ضيقة.',
      'Set the seat to your height and sit with your chest against the pad, holding the handles with a close grip.',
    ],
    steps: [
      [
        'اسحب مقبض واحد لورا، وكوعك قريب من جسمك.',
        'Pull one handle back with your elbow close to your body.',
      ],
      [
        'رجّع المقبض بالراحة وصدرك لازق في المسند، واسحب بالإيد التانية.',
        'Return the handle slowly, keeping your chest against the pad, then pull with the other arm.',
      ],
    ],
  },
  everkinetic_1012: {
    start: [
      'اقف على نص الأستيك ورجليك بعرض حوضك، وامسك الطرفين.',
      'Stand on the middle of the band with your feet hip-width apart, holding both ends.',
    ],
    steps: [
      ['اتني كوع واحد وارفع إيدك لكتفك.', 'Bend one elbow and curl your hand up to your shoulder.'],
      ['نزّل إيدك بالراحة وبدّل الدراع.', 'Lower your hand slowly and switch arms.'],
    ],
  },
  dataset_2805: {
    start: [
      'اقف على رجل واحدة ومشط التانية وراك على ستيب واطي، وفي كل إيد دمبل.',
      'Stand on one leg with the toes of your other foot on a low step behind you, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'زق حوضك لورا وميّل لقدام وضهرك مفرود، ووزنك على رجلك اللي قدام.',
        'Push your hips back and lean forward with a flat back, keeping your weight on your front leg.',
      ],
      [
        'شد مؤخرتك وعضلات فخدك من ورا، وارجع اقف، وبدّل رجلك لما تخلّص.',
        'Use your hamstrings and glutes to stand up. Change legs after the set.',
      ],
    ],
  },
  dataset_3240: squeezingTennisBall(['ركبك', 'knees']),
  dataset_3241: squeezingTennisBall(['رجليك عند الكاحل', 'ankles']),
  dataset_1422: {
    start: [
      'نام على ضهرك وركبك متنية، ورجليك ثابتة على الأرض قريب من حوضك.',
      'Lie on your back with your knees bent and your feet on the floor close to your hips.',
    ],
    steps: [
      ['شد بطنك ولزّق أسفل ضهرك في الأرض.', 'Tighten your belly and press your lower back into the floor.'],
      [
        'زق بكعبك وارفع حوضك لحد ما جسمك يبقى خط واحد من ركبك لكتافك.',
        'Push through your heels and raise your hips until your body is in one line from knees to shoulders.',
      ],
      [
        'شد مؤخرتك ثانية، ونزّل حوضك بالراحة.',
        'Squeeze your glutes for a second, then lower your hips slowly.',
      ],
    ],
  },
  dataset_1320: {
    start: [
      'اقعد بين كيبلين وضهرك مفرود، وثبّت رجليك. امسك بكل إيد حبل الكيبل اللي في الناحية التانية.',
      'Sit tall between two cables with your feet firmly in place, and hold the rope of each cable in the opposite hand.',
    ],
    steps: [
      [
        'اسحب الحبلين لبطنك، وكوعك جنب جسمك، وقرّب لوحين كتافك من بعض.',
        'Pull the ropes to your belly with your elbows by your sides, and bring your shoulder blades together.',
      ],
      ['ارجع بالراحة لحد ما دراعاتك تتفرد.', 'Let the ropes return slowly until your arms are straight.'],
    ],
  },
  dataset_1599: {
    start: [
      'اقف وحط كعب رجل على الأرض قدامك، ولف حزام أو فوطة حوالين مشطها.',
      'Stand with one heel on the floor in front of you, and loop a strap or towel around the ball of that foot.',
    ],
    steps: [
      [
        'ميّل لقدام من حوضك وركبتك مفرودة، واسحب الحزام ناحيتك بالراحة لحد ما تحس بشد في رجلك من ورا.',
        'Lean forward from your hips with that knee straight, and pull the strap gently towards you until you feel a stretch in the back of your leg.',
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  dataset_2144: {
    start: [
      'اقعد على بنش وضهرك لكيبلين في مستوى صدرك، ومقبض في كل إيد.',
      'Sit on a bench with your back to two cables at chest height and a handle in each hand.',
    ],
    steps: [
      [
        'زق المقبضين لقدام من جنب صدرك لحد ما دراعاتك تتفرد.',
        'Press the handles forward from your chest until your arms are straight.',
      ],
      [
        'ارجع بالراحة وصدرك مرفوع وبطنك مشدودة.',
        'Let the handles come back slowly, with your chest up and your abs tight.',
      ],
    ],
  },
  dataset_3758: {
    start: [
      'اقف ورجليك بعرض حوضك، وامسك المقابض.',
      'Stand with your feet hip-width apart, holding the handles.',
    ],
    steps: [
      ['زق المقابض لقدام لحد ما دراعاتك تتفرد.', 'Push the handles away until your arms are straight.'],
      [
        'رجّع المقابض بالراحة لحد ما إيديك تبقى جنب صدرك.',
        'Let the handles come back slowly until your hands are beside your chest.',
      ],
    ],
  },
  everkinetic_1030: {
    start: [
      'اقف ورجليك بعرض حوضك والبار على أعلى ضهرك.',
      'Stand with the bar on your upper back and your feet hip-width apart.',
    ],
    steps: [
      [
        'اطلع على مشط رجلك على قد ما تقدر واثبت لحظة.',
        'Rise onto your toes as high as you can and hold for a moment.',
      ],
      [
        'انزل على كعبك بالراحة، وارفع صوابع رجليك عن الأرض، واطلع تاني.',
        'Lower yourself slowly onto your heels, lift your toes off the floor, and repeat.',
      ],
    ],
  },
  everkinetic_1016: {
    start: [
      'اقف ورجليك جنب بعض، وفي كل إيد دمبل.',
      'Stand with your feet together, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'خد خطوة واسعة على الجنب واتني ركبة الرجل اللي اتحركت، والتانية مفرودة.',
        'Take a wide step to the side and bend that knee while the other leg stays straight.',
      ],
      [
        'زق الأرض وارجع للنص، وارفع الدمبلين لكتافك وبدّل الناحية.',
        'Push yourself back to the middle and curl the dumbbells to your shoulders. Then switch sides.',
      ],
    ],
  },
  everkinetic_1018: STEP_UP_AND_CURL,
  dataset_1684: STEP_UP_AND_CURL,
  dataset_0678: {
    start: [
      'اتعلق في العقلة ودراعاتك مفرودة وجسمك ثابت.',
      'Hang from the bar. Keep your arms straight and your body still.',
    ],
    steps: [
      [
        'اسحب جسمك لفوق لحد ما دقنك تعدّي العقلة وانزل بالراحة. في العدّة اللي بعدها، اطلع لحد ما العقلة تبقى ورا راسك.',
        'Pull yourself up until your chin is over the bar, then come down slowly. On the next rep, pull until the bar is behind your head.',
      ],
      [
        'كمّل مرة قدام ومرة ورا. لو كتافك مش مرنة، خليك قدام بس: اسحب جسمك لحد ما دقنك تعدّي العقلة.',
        'Keep switching between front and back. If your shoulders are stiff, stay at the front: pull yourself up until your chin is over the bar.',
      ],
    ],
  },
  dataset_0699: {
    start: [
      'حط كفوفك على الأرض تحت كتافك وافرد جسمك على خط واحد من راسك لكعبك.',
      'Put your hands on the floor under your shoulders and keep your body in one straight line from head to heels.',
    ],
    steps: [
      [
        'انزل بصدرك وزق جسمك لفوق، ولما توصل فوق، المس كتفك بالإيد العكسية.',
        'Lower your chest and push up, then tap one shoulder with the opposite hand.',
      ],
      ['بدّل إيدك كل عدّة وحوضك ثابت.', 'Switch hands with every rep and keep your hips level.'],
    ],
  },
  dataset_2466: {
    start: [
      'خد وضع الضغط وكتافك فوق إيديك.',
      'Get into a push-up position with your shoulders over your hands.',
    ],
    steps: [
      [
        'قرّب ركبة من الكوع العكسي، وبدّل رجليك كأنك بتجري.',
        'Bring one knee towards the opposite elbow, then switch legs as if running.',
      ],
      [
        'خلّي حوضك واطي وبطنك مشدودة، وزوّد السرعة بالتدريج.',
        'Keep your hips low and your abs tight, and speed up little by little.',
      ],
    ],
  },
  dataset_0530: {
    start: [
      'اقف ورجليك أوسع من كتافك، وكيتل بل فوق راسك ودراعك مفرود، والتاني نازل في إيدك التانية.',
      'Stand with your feet wide. Hold one kettlebell overhead with a straight arm and let the second hang from your other hand.',
    ],
    steps: [
      [
        'عينك على الكيتل بل اللي فوق، وزق حوضك ناحية الدراع اللي شايله، ونزّل الكيتل بل التاني ناحية رجلك اللي تحته.',
        'Keep looking at the top kettlebell, push your hips out to that side and lower the other kettlebell along the leg below it.',
      ],
      [
        'اطلع من نفس الطريق، وبدّل الناحية. ابدأ بوزن خفيف.',
        'Come up the same way, and change sides. Use a light weight at first.',
      ],
    ],
  },
  dataset_3640: {
    start: [
      'نام على ضهرك وركبك متنية وإيديك على فخادك.',
      'Lie on your back with your knees bent and your hands on your thighs.',
    ],
    steps: [
      [
        'ارفع كتافك عن الأرض وزحلق إيديك لحد ما تلمس ركبك.',
        'Lift your shoulders off the floor and slide your hands up your thighs until they touch your knees.',
      ],
      [
        'انزل بالراحة ورقبتك مرتاحة، وأسفل ضهرك لازق في الأرض.',
        'Come down slowly with a relaxed neck, keeping your lower back on the floor.',
      ],
    ],
  },
  dataset_3298: STRADDLE_PLANCHE,
  dataset_3314: STRADDLE_PLANCHE,
  dataset_0153: {
    start: [
      'اقعد بين كيبلين عاليين وامسك كل كيبل بالإيد البعيدة عنه، ودراعاتك مفرودة لفوق.',
      'Sit between two high cables, then reach up and across to hold each handle with the opposite hand.',
    ],
    steps: [
      [
        'نزّل كتافك واسحب كوعك لتحت لحد ما يبقى جنب جسمك.',
        'Lower your shoulders and pull your elbows down to your sides.',
      ],
      [
        'رجّع المقابض لفوق بالراحة لحد ما دراعاتك تتفرد، من غير ما تمرجح جسمك.',
        'Let the handles rise slowly until your arms are straight, without swinging your body.',
      ],
    ],
  },
  dataset_0600: {
    start: [
      'اقعد على الجهاز ورجليك ورا المخدات وامسك المقابض.',
      'Sit in the machine with your legs behind its pads and hold the handles.',
    ],
    steps: [
      ['قرّب ركبك وصدرك من بعض بقوة بطنك.', 'Use your abs to bring your knees and chest towards each other.'],
      ['ارجع بالراحة من غير ما الأوزان تخبط.', 'Return slowly, and stop before the weights touch.'],
    ],
  },
  dataset_0012: {
    start: [
      'نام على ضهرك وزميلك واقف عند راسك، وامسك رجليه من عند الكاحل.',
      'Lie on your back and hold the ankles of a partner who stands behind your head.',
    ],
    steps: [
      [
        'ارفع رجليك مفرودة، وزميلك يزقها بالراحة لتحت وعلى جنب.',
        'Lift your straight legs, and let your partner push them gently down to one side.',
      ],
      [
        'وقّف رجليك قبل ما تلمس الأرض، وأسفل ضهرك لازق فيها.',
        'Keep your lower back flat on the floor, and stop your legs before they touch it.',
      ],
    ],
  },
  dataset_1645: {
    start: [
      'اسند ضهرك على بنش مايل بين كيبلين واطيين، ومقبض في كل إيد.',
      'Lean back on an incline bench between two low cables, holding a handle in each hand.',
    ],
    steps: [
      [
        'سيب دراعاتك نازلة ورا جسمك، واتني كوعك وارفع المقبضين من غير ما كوعك يطلع لقدام.',
        'Let your arms hang behind your body, then curl the handles up without moving your elbows forward.',
      ],
      [
        'نزّل المقبضين بالراحة لحد ما دراعاتك تتفرد وتحس بشد في الباي.',
        'Lower the handles slowly until your arms are straight and you feel your biceps stretch.',
      ],
    ],
  },
  everkinetic_299: TURNED_FLY,
  dataset_0331: TURNED_FLY,
  dataset_0323: {
    start: [
      'نام على جنبك على بنش مايل، وامسك دمبل بالإيد اللي فوق.',
      'Lie on your side on an incline bench, holding a dumbbell in your top hand.',
    ],
    steps: [
      [
        'ارفع دراعك مفرود لحد ما يبقى باصص للسقف تقريباً.',
        'Keep your arm straight and raise it until it points almost to the ceiling.',
      ],
      [
        'نزّل الدمبل بالراحة، وبدّل الناحية لما تخلّص.',
        'Lower the dumbbell slowly, and change sides after the set.',
      ],
    ],
  },
  dataset_0240: {
    start: [
      'نام على ضهرك بين كيبلين عاليين وامسك كل كيبل بالإيد البعيدة عنه.',
      'Lie on your back between two high cables and take each handle in the opposite hand.',
    ],
    steps: [
      [
        'ابدأ ودراعاتك فوق صدرك، وافتحها على الجنبين ناحية الأرض وكوعك متني شوية.',
        'Start with your arms above your chest, then open them out towards the floor, with your elbows slightly bent.',
      ],
      ['ارجع بالراحة من نفس الطريق.', 'Return slowly along the same arc.'],
    ],
  },
  dataset_0307: {
    start: [
      'نام على بنش مايل وراسك لتحت، وثبّت رجليك، وفي كل إيد دمبل.',
      'Lie on a decline bench with your feet hooked under the pads, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'ارفع الدمبلين فوق صدرك، وافتح دراعاتك على الجنبين في نص دايرة واسعة وكوعك متني شوية.',
        'Raise the dumbbells above your chest, then open your arms to the sides in a wide arc, keeping your elbows slightly bent.',
      ],
      [
        'لما تحس بشد خفيف في صدرك، ضم دراعاتك تاني ولف كفوفك ناحية وشك.',
        'When you feel a light stretch in your chest, bring your hands together again and turn your palms towards your face.',
      ],
    ],
  },
  dataset_1743: {
    start: [
      'نام على ضهرك على بنش ورجليك ثابتة على الأرض، وفي كل إيد دمبل.',
      'Lie on your back on a bench with your feet flat on the floor, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'افرد دراعاتك لفوق، ونزّل الدمبلين بالراحة لحد جنبين صدرك وكفوفك باصة لبعض.',
        'Start with your arms straight up, then lower the dumbbells slowly to the sides of your chest with your palms facing each other.',
      ],
      [
        'زق الدمبلين لفوق وانت بتلف كفوفك ناحية رجليك، لحد ما دراعاتك تتفرد.',
        'Press the dumbbells up until your arms are straight, turning your palms towards your feet on the way.',
      ],
    ],
  },
  everkinetic_927: BAR_BEHIND_HEAD,
  dataset_1748: BAR_BEHIND_HEAD,
  dataset_1720: {
    start: [
      'نام على ضهرك على بنش، وثبّت رجليك على الأرض، وامسك البار.',
      'Lie on your back on a bench with your feet flat on the floor, holding the bar.',
    ],
    steps: [
      [
        'افرد دراعاتك فوق صدرك، وبعدين اتني كوعك بس ونزّل البار ورا راسك.',
        'Start with your arms straight over your chest, then bend only your elbows to lower the bar behind your head.',
      ],
      [
        'افرد دراعاتك تاني من غير ما كوعك يتحرك أو يفتح لبرا.',
        'Straighten your arms again, keeping your upper arms still and your elbows in.',
      ],
    ],
  },
  everkinetic_928: {
    start: [
      'نام على ضهرك على بنش ورجليك ثابتة على الأرض وامسك البار بقبضة ضيقة.',
      'Lie on your back on a bench with your feet flat on the floor, holding the bar with a close grip.',
    ],
    steps: [
      [
        'افرد دراعاتك فوق صدرك، واتني كوعك بس، لحد ما البار يقرّب من دقنك.',
        'Start with your arms straight over your chest, then bend only your elbows until the bar is close to your chin.',
      ],
      [
        'افرد دراعاتك تاني من غير ما كوعك يتحرك أو يفتح لبرا.',
        'Straighten your arms again, keeping your upper arms still and your elbows in.',
      ],
    ],
  },
  everkinetic_930: {
    start: [
      'نام على ضهرك على بنش ورجليك ثابتة على الأرض، وامسك دمبل بإيد واحدة.',
      'Lie on your back on a bench with your feet flat on the floor, holding a dumbbell in one hand.',
    ],
    steps: [
      [
        'افرد دراعك فوق صدرك، واتني كوعك بس وعدّي الدمبل من فوق وشك للناحية التانية.',
        'Start with your arm straight over your chest, then bend only your elbow so that the dumbbell passes over your face to the other side.',
      ],
      ['افرد دراعك تاني، وبدّل إيدك لما تخلّص.', 'Straighten your arm again, and change arms after the set.'],
    ],
  },
  dataset_0010: {
    start: ['اتعلق في العقلة وزميلك واقف قدامك.', 'Hang from the bar with a partner in front of you.'],
    steps: [
      [
        'ارفع ركبك بقوة بطنك لحد ما حوضك يترفع ناحية صدرك.',
        'Use your abs to raise your knees until your hips curl up towards your chest.',
      ],
      [
        'سيب زميلك يزق رجليك لتحت، وقاوم ببطنك عشان رجليك تنزل بالراحة.',
        'Let your partner push your legs down while you slow them with your abs.',
      ],
    ],
  },
  dataset_0011: {
    start: ['اتعلق في العقلة وزميلك واقف قدامك.', 'Hang from the bar with a partner in front of you.'],
    steps: [
      [
        'ارفع ركبك بقوة بطنك وزميلك بيساعدك ترفعها.',
        'Raise your knees with your abs while your partner helps to lift them.',
      ],
      ['نزّل رجليك بالراحة من غير مرجحة.', 'Lower your legs slowly without swinging.'],
    ],
  },
  dataset_1709: PARTNER_GLUTE_STRETCH,
  dataset_1710: PARTNER_GLUTE_STRETCH,
  dataset_1716: {
    start: [
      'اقعد على الأرض وضهرك مسنود على كورة التوازن ودراعاتك مفتوحة على الجنبين.',
      'Sit on the floor with your back against a stability ball and your arms out to the sides.',
    ],
    steps: [
      [
        'خلّي زميلك يشد دراعاتك لورا بالراحة لحد ما تحس بشد خفيف في صدرك.',
        'Let a partner pull your arms back gently until you feel a light stretch in your chest.',
      ],
      ['اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس بهدوء.', 'Hold for 20 to 30 seconds while you breathe calmly.'],
    ],
  },
  dataset_0019: {
    start: [
      'امسك المقابض ودراعاتك مفرودة، واسند ركبك على مخدة الجهاز.',
      "Kneel on the machine's pad and hold the handles with straight arms.",
    ],
    steps: [
      [
        'خلّي جسمك مفرود واتني كوعك لورا وانزل بالراحة.',
        'Stay upright and go down slowly, with your elbows pointing back.',
      ],
      ['زق جسمك لفوق من غير ما كتافك تطلع لودانك.', 'Push yourself up without shrugging your shoulders.'],
    ],
  },
  dataset_0985: {
    start: [
      'انزل على ركبك، وضهرك لأستيك متثبت فوق، وامسكه جنب راسك.',
      'Kneel with your back to a band attached high up and hold the band beside your head.',
    ],
    steps: [
      [
        'قوّس ضهرك لقدام بقوة بطنك ولف صدرك ناحية ركبة واحدة.',
        'Curl forward with your abs and turn towards one knee.',
      ],
      ['ارجع بالراحة وبدّل الناحية.', 'Come back slowly and switch sides.'],
    ],
  },
  dataset_1011: {
    start: [
      'اقعد وجنبك لأستيك متثبت في مستوى صدرك، وامسكه بإيديك الاتنين ودراعاتك مفرودة.',
      'Sit sideways to a band attached at chest height and hold it in both hands with straight arms.',
    ],
    steps: [
      [
        'لف صدرك بالراحة بعيد عن الأستيك، وحوضك ثابت.',
        'Turn your chest slowly away from the band, keeping your hips still.',
      ],
      ['ارجع بالراحة، وبدّل الناحية لما تخلّص.', 'Return slowly, and change sides after the set.'],
    ],
  },
  dataset_2399: {
    start: [
      'اقعد وجنبك لكيبل في مستوى صدرك، وامسك المقبض بإيديك الاتنين ودراعاتك مفرودة.',
      'Sit sideways to a cable at chest height and hold the handle in both hands with straight arms.',
    ],
    steps: [
      [
        'لف صدرك بعيد عن الكيبل بالراحة وحوضك ثابت.',
        'Turn your chest slowly away from the cable, keeping your hips still.',
      ],
      ['ارجع بالراحة، وبدّل الناحية لما تخلّص.', 'Return slowly, and change sides after the set.'],
    ],
  },
  dataset_0071: {
    start: [
      'نام على ضهرك وركبك متنية والبار على صدرك.',
      'Lie on your back with your knees bent and the bar on your chest.',
    ],
    steps: [
      ['اطلع لحد ما تقعد وانت بتزق البار فوق راسك.', 'Sit up as you press the bar over your head.'],
      ['رجّع البار لصدرك وانزل بالراحة.', 'Bring the bar back to your chest and roll down slowly.'],
    ],
  },
  dataset_0094: {
    start: [
      'اقعد معدول على بنش والبار على أعلى ضهرك.',
      'Sit tall on a bench with the bar on your upper back.',
    ],
    steps: [
      [
        'لف وسطك بالراحة لناحية، على قد ما يريّحك.',
        'Turn slowly to one side from your waist, as far as is comfortable.',
      ],
      [
        'ارجع للنص بالراحة ومن غير نتر، وكرر على الناحية التانية.',
        'Return to the middle and repeat on the other side, slowly and without bouncing.',
      ],
    ],
  },
  dataset_3639: {
    start: [
      'نام على ضهرك ودراعاتك مفتوحة على الجنبين، وارفع ركبك وهي متنية فوق حوضك.',
      'Lie on your back with your arms out to the sides and your knees bent above your hips.',
    ],
    steps: [
      [
        'نزّل ركبك الاتنين على ناحية واحدة بالراحة، وكتافك على الأرض.',
        'Keep your shoulders on the floor and lower your knees slowly to one side.',
      ],
      [
        'ارجع للنص، وكرر على الناحية التانية.',
        'Bring your knees back to the middle, then lower them to the other side.',
      ],
    ],
  },
  dataset_3235: {
    start: [
      'انزل على ركبك على حاجة طرية وكعبك متثبت. امسك بإيديك الاتنين كيبل عالي يشيل جزء من وزنك.',
      'Kneel on something soft with your heels held down. Hold a high cable with both hands to take some of your weight.',
    ],
    steps: [
      [
        'انزل لقدام بالراحة وجسمك على خط واحد من ركبك لكتافك.',
        'Lower yourself forward slowly, keeping one straight line from knees to shoulders.',
      ],
      [
        'ارجع لفوق بعضلات فخدك الخلفية، والكيبل يساعدك على قد ما تحتاج بس.',
        'Use your hamstrings to pull yourself back up, and let the cable help only as much as you need.',
      ],
    ],
  },
  dataset_3697: {
    start: [
      'انزل على ركبك قدام كيبل في مستوى صدرك، وامسك الحبل ودراعاتك مفرودة.',
      'Kneel in front of a cable set at chest height, holding the rope with straight arms.',
    ],
    steps: [
      [
        'اسحب الحبل ناحية أعلى صدرك، وكوعك مفتوح لبرا.',
        'Pull the rope towards your upper chest with your elbows out wide.',
      ],
      ['ارجع بالراحة لحد ما دراعاتك تتفرد.', 'Let the rope return slowly until your arms are straight.'],
    ],
  },
  dataset_1022: {
    start: [
      'ثبّت الأستيك قدامك في مستوى صدرك وامسك الطرفين ودراعاتك مفرودة.',
      'Attach the band in front of you at chest height and hold its ends with straight arms.',
    ],
    steps: [
      [
        'اسحب الأستيك ناحية أعلى صدرك وكوعك مفتوح لبرا.',
        'Pull the band towards your upper chest with your elbows out wide.',
      ],
      ['ارجع بالراحة لحد ما دراعاتك تتفرد.', 'Let the band come back slowly until your arms are straight.'],
    ],
  },
  dataset_1201: {
    start: [
      'اقف ورجليك بعرض حوضك، وفي كل إيد دمبل.',
      'Stand with your feet hip-width apart, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'انزل سكوات وحط الدمبلين على الأرض، ونط برجليك لورا لوضع الضغط.',
        'Squat down, put the dumbbells on the floor and jump your feet back into a push-up position.',
      ],
      [
        'نط برجليك لقدام تاني، وقوم بالدمبلين وضهرك مفرود.',
        'Jump your feet forward again and stand up with the dumbbells, keeping your back flat.',
      ],
    ],
  },
  dataset_1336: {
    start: [
      'نام ببطنك على كورة التوازن ورجليك ثابتة على الأرض أو الحيطة.',
      'Lie with your stomach on a stability ball and your feet on the floor or against a wall.',
    ],
    steps: [
      [
        'ارفع صدرك لحد ما جسمك يبقى خط واحد، ولف صدرك على ناحية.',
        'Lift your chest until your body is one straight line, then turn your chest to one side.',
      ],
      [
        'ارجع للنص، وبعدين لوضع البداية بالراحة، وبدّل الناحية.',
        'Return to the middle, then slowly to the starting position, and switch sides.',
      ],
    ],
  },
  dataset_0476: {
    start: ['اتعلق في العقلة ورجليك مفرودة.', 'Hang from the bar with straight legs.'],
    steps: [
      [
        'ارفع رجليك مفرودة بقوة بطنك، ولف حوضك لناحية.',
        'Keep your legs straight, use your abs to raise them and turn your hips to one side.',
      ],
      [
        'نزّل رجليك بالراحة من غير مرجحة، وبدّل الناحية.',
        'Lower your legs slowly without swinging, and switch sides.',
      ],
    ],
  },
  dataset_0545: {
    start: [
      'خد وضع الضغط وإيد على الكيتل بل والتانية على الأرض، ورجليك مفتوحة.',
      'Get into a push-up position with your feet wide, one hand on the kettlebell and the other on the floor.',
    ],
    steps: [
      [
        'انزل بصدرك بالراحة، وزق بقوة وبدّل مكان إيديك وانت في الهوا.',
        'Lower your chest slowly, then push up so hard that you can switch hands in the air.',
      ],
      [
        'انزل على إيديك وكوعك متني شوية، وظبّط جسمك قبل العدّة اللي بعدها.',
        'Land with your elbows slightly bent, and steady yourself before the next rep.',
      ],
    ],
  },
  dataset_2801: LEG_RAISE_WITH_TURN,
  dataset_2802: LEG_RAISE_WITH_TURN,
  dataset_1466: {
    start: [
      'نام على ضهرك وركبك متنية، ورجليك ثابتة على الأرض قريب من حوضك.',
      'Lie on your back with your knees bent and your feet on the floor close to your hips.',
    ],
    steps: [
      ['ارفع حوضك ولفه على ناحية بالراحة.', 'Lift your hips and turn them slowly to one side.'],
      [
        'ارجع للنص، وبعدين لوضع البداية بالراحة، وبدّل الناحية.',
        'Return to the middle, then slowly to the starting position, and switch sides.',
      ],
    ],
  },
  dataset_3641: {
    start: [
      'انزل على ركبك وضهرك مفرود، وامسك وزن خفيف بإيديك الاتنين.',
      'Kneel with a straight back, holding a light weight in both hands.',
    ],
    steps: [
      [
        'خد خطوة لقدام برجل وقوم، ومرجح الوزن لمستوى صدرك وانت طالع.',
        'Step forward with one foot and stand up as you swing the weight to chest height.',
      ],
      ['نزّل الوزن وارجع على ركبك، وبدّل رجلك.', 'Lower the weight, kneel again and switch legs.'],
    ],
  },
  everkinetic_916: PRESS_AND_SKULL_CRUSHER,
  dataset_0035: PRESS_AND_SKULL_CRUSHER,
  dataset_1753: {
    start: [
      'اسند كل كف على بنش ثابت جنبك، وكعبك على بنش تالت قدامك.',
      'Set up a steady bench on each side of you and a third one in front. Put your hands on the first two and your heels on the third.',
    ],
    steps: DIP_BETWEEN,
  },
  dataset_1754: {
    start: [
      'اسند كل كف على بنش ثابت جنبك وكعبك على بنش تالت قدامك، والوزن على فخادك.',
      'Set up a steady bench on each side of you and a third one in front. Put your hands on the first two and your heels on the third. Rest the weight on your thighs.',
    ],
    steps: DIP_BETWEEN,
  },
  dataset_3313: {
    start: [
      'علّق الوزن في حزام حوالين وسطك، وارفع جسمك فوق بار واحد في مستوى حوضك لحد ما دراعاتك تتفرد.',
      'Hang the weight from a belt around your hips, then push yourself up on a single bar at waist height until your arms are straight.',
    ],
    steps: STRAIGHT_BAR_DIP,
  },
  dataset_2462: {
    start: [
      'ارفع جسمك على بار واحد في مستوى وسطك لحد ما دراعاتك تتفرد.',
      'Push yourself up on a single bar at waist height until your arms are straight.',
    ],
    steps: STRAIGHT_BAR_DIP,
  },
  dataset_2808: {
    start: [
      'اقف ورجليك مفتوحة وصوابعها لبرا، وامسك دمبل واحد بإيديك الاتنين قدامك.',
      'Stand with your feet wide and your toes turned out, holding one dumbbell in front of you in both hands.',
    ],
    steps: [
      [
        'ارجع بحوضك لورا بضهر مفرود، وسيب الدمبل يعدّي بين رجليك.',
        'Keep your back flat, push your hips back and let the dumbbell pass between your legs.',
      ],
      [
        'زق حوضك لقدام وشد مؤخرتك لحد ما تقف مستقيم، من غير ما تسحب الدمبل بدراعاتك.',
        'Drive your hips forward and squeeze your glutes until you stand tall. Your arms only hold the dumbbell.',
      ],
    ],
  },
  dataset_3637: {
    start: ['ابدأ بجري خفيف ٥ دقايق.', 'Start with 5 minutes of gentle jogging.'],
    steps: [
      [
        'في كل خطوة ارفع كعبك لورا، وهات ركبتك لقدام ونزّل رجلك تحتك، كأنك راكب عجلة.',
        'With each step, lift your heel behind you, bring the knee forward and set the foot down under you, as if pedalling.',
      ],
      [
        'خلّي جسمك مستقيم وخطوتك قصيرة، ولو نفسك اتقطع كمّل مشي.',
        "Stay upright, take short steps, and walk when you're out of breath.",
      ],
    ],
  },
  wger_1442: {
    start: [
      'اقف ورجليك بعرض حوضك، وفي كل إيد دمبل جنب كتفك.',
      'Stand with your feet hip-width apart and a dumbbell beside each shoulder.',
    ],
    steps: [
      [
        'ارفع الدمبلين في نص دايرة واسعة على الجنبين لحد ما يقرّبوا من بعض فوق راسك.',
        "Press the dumbbells up in a wide arc until they're close together over your head.",
      ],
      [
        'نزّل الدمبلين بالراحة من نفس الطريق وبطنك مشدودة.',
        'Keep your belly tight and lower the dumbbells slowly along the same arc.',
      ],
    ],
  },
  wger_1738: {
    start: [
      'امسك مقابض الحبال وكفوفك باصة لبعض، وميّل لورا وجسمك خط واحد وكعبك على الأرض.',
      'Hold the handles of the straps with your palms facing each other. Lean back with your heels on the floor and your body in one line.',
    ],
    steps: [
      [
        'اسحب صدرك لفوق وقرّب لوحين كتافك من بعض.',
        'Pull your chest up and bring your shoulder blades together.',
      ],
      [
        'انزل بالراحة لحد ما دراعاتك تتفرد. كل ما تقرّب من الوقوف، التمرين يبقى أسهل.',
        'Come down slowly until your arms are straight. The more upright you are, the easier it gets.',
      ],
    ],
  },
  dataset_3289: {
    start: [
      'اسند نفسك على المتوازي ودراعاتك مفرودة وكتافك لتحت.',
      'Support yourself on parallel bars with straight arms and your shoulders down.',
    ],
    steps: [
      [
        'اتني كوعك لورا وانزل بالراحة لحد ما سواعدك يسندوا على البارين.',
        'Bend your elbows, pointing them back, and go down slowly until your forearms rest on the bars.',
      ],
      [
        'زق بكفوفك لحد ما دراعاتك تتفرد، من غير ما ترمي جسمك لقدام.',
        'Push with your palms until your arms are straight, without throwing your body forward.',
      ],
    ],
  },
  wger_1666: {
    start: [
      'اقف وفي كل إيد دمبل، وارفع كوعك قدامك لحد مستوى كتافك.',
      'Stand with a dumbbell in each hand and raise your elbows in front of you to shoulder height.',
    ],
    steps: [
      [
        'اتني كوعك من غير ما يتحرك من مكانه، وهات الدمبلين ناحية راسك.',
        'Curl the dumbbells towards your head without moving your elbows.',
      ],
      [
        'افرد دراعاتك قدامك بالراحة من غير ما كوعك ينزل.',
        'Slowly straighten your arms in front of you, keeping your elbows up.',
      ],
    ],
  },
  dataset_0386: {
    start: [
      'ميّل لقدام من حوضك بضهر مفرود، وفي كل إيد دمبل خفيف وكفوفك لورا.',
      'Bend forward from the hips with a flat back, a light dumbbell in each hand and your palms facing back.',
    ],
    steps: [
      [
        'ارفع الدمبلين للجنبين لمستوى كتافك، ولف إيديك وانت بترفع لحد ما صباعك الكبير يبقى لفوق.',
        'Raise the dumbbells out to the sides to shoulder height, turning your hands on the way until your thumbs point up.',
      ],
      [
        'نزّل الدمبلين بالراحة لحد ما كفوفك تبص لورا تاني، وضهرك مفرود.',
        'Keep your back flat and lower the dumbbells slowly, turning your palms to face behind you again.',
      ],
    ],
  },
  dataset_0260: {
    start: [
      'نام على ضهرك ورجليك مفرودة ودراعاتك ممدودة ورا راسك.',
      'Lie on your back with your legs straight and your arms stretched out behind your head.',
    ],
    steps: [
      [
        'هات ركبك لصدرك وارفع كتافك، ومد دراعاتك جنب ركبك.',
        'Pull your knees to your chest, lift your shoulders and reach forward past your knees.',
      ],
      [
        'افرد جسمك تاني بالراحة من غير ما كعبك يلمس الأرض.',
        'Stretch out again slowly without letting your heels touch the floor.',
      ],
    ],
  },
  dataset_0023: {
    start: [
      'اقف ورجليك بعرض حوضك، والبار في إيديك.',
      'Stand with your feet hip-width apart, holding the bar.',
    ],
    steps: [
      [
        'ثبّت كوعك جنب جسمك وارفع البار لحد كتافك.',
        'Curl the bar up to your shoulders with your elbows by your sides.',
      ],
      [
        'نزّل البار بالراحة لحد ما دراعاتك تتفرد، من غير ما تتمرجح بضهرك.',
        'Lower the bar slowly until your arms are straight, without swinging your body.',
      ],
    ],
  },
  dataset_0075: {
    start: [
      'اقف وميّل شوية من حوضك، وامسك البار ورا فخادك، وكفوفك باصة لورا.',
      'Stand holding the bar behind your thighs with your palms facing back, and bend forward a little.',
    ],
    steps: [
      ['زق البار لورا ولفوق ودراعاتك مفرودة.', 'Push the bar back and up with straight arms.'],
      ['ارجع بالراحة وضهرك ثابت.', 'Return slowly, keeping your back still.'],
    ],
  },
  dataset_0096: {
    start: [
      'اقف ورجليك بعرض كتافك والبار على أعلى ضهرك.',
      'Stand with your feet shoulder-width apart and the bar on your upper back.',
    ],
    steps: [
      ['ميّل على الجنب وقرّب ضلوعك من حوضك.', 'Bend sideways and bring your ribs towards your hip.'],
      ['ارجع بالراحة، وبدّل الناحية لما تخلّص.', 'Return slowly, and change sides after the set.'],
    ],
  },
  dataset_0130: {
    start: [
      'نام ببطنك على بنش وحوضك على الحرف، وامسك في البنش كويس.',
      'Lie face down on a bench with your hips at its edge, and hold on firmly.',
    ],
    steps: [
      [
        'ارفع رجليك لورا لحد ما يبقوا على خط واحد مع ضهرك، وشد مؤخرتك.',
        "Raise your legs behind you until they're in line with your back, and squeeze your glutes.",
      ],
      ['نزّل رجليك بالراحة من غير مرجحة.', 'Lower your legs slowly without swinging.'],
    ],
  },
  dataset_0222: {
    start: [
      'اقف وجنبك ناحية الكيبل، وامسك المقبض بالإيد القريبة منه.',
      'Stand sideways to the cable and hold the handle in the hand closer to it.',
    ],
    steps: [
      ['ميّل على الجنب وقرّب ضلوعك من حوضك.', 'Bend sideways and bring your ribs towards your hip.'],
      ['ارجع بالراحة، وبدّل الناحية لما تخلّص.', 'Return slowly, and change sides after the set.'],
    ],
  },
  dataset_0335: {
    start: [
      'اقف ورجليك بعرض حوضك، وفي كل إيد دمبل.',
      'Stand with your feet hip-width apart, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'ارفع الدمبلين على الجنبين لمستوى كتافك، وبعدين حرّكهم لقدام.',
        'Raise the dumbbells to the sides up to shoulder height, then bring your arms to the front.',
      ],
      [
        'نزّل الدمبلين بالراحة وكرر، من غير ما تتمرجح.',
        'Lower the dumbbells slowly and repeat, without swinging.',
      ],
    ],
  },
  dataset_0523: {
    start: [
      'اقف ورجليك بعرض حوضك، والكيتل بل في إيد واحدة.',
      'Stand with your feet hip-width apart, holding the kettlebell in one hand.',
    ],
    steps: [
      [
        'ابدأ والكيتل بل قدام كتفك وكفك ناحيتك، وزقه لفوق ولف كفك لقدام.',
        'Start with the kettlebell in front of your shoulder and your palm towards you. Turn your palm forward as you press up.',
      ],
      [
        'نزّل الكيتل بل بالراحة ورجّع كفك ناحيتك.',
        'Lower the kettlebell slowly and turn your palm back towards you.',
      ],
      ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
    ],
  },
  dataset_0525: {
    start: [
      'ميّل من حوضك بضهر مفرود، والكيتل بل في إيد واحدة قدام رجليك.',
      'Bend forward at your hips with a flat back, holding the kettlebell in one hand in front of your legs.',
    ],
    steps: [
      [
        'افرد جسمك بقوة وطلّع الكيتل بل قريب منك لحد كتفك.',
        'Straighten your hips fast and bring the kettlebell up to your shoulder, close to your body.',
      ],
      [
        'استقبل الكيتل بل وهو مقلوب، قاعدته لفوق ومقبضه تحت، واقفل إيدك عليه جامد.',
        'Catch the kettlebell upside down, with its handle below and its base on top, and grip it hard.',
      ],
      [
        'نزّل الكيتل بل بالراحة، وبدّل إيدك لما تخلّص.',
        'Lower the kettlebell slowly, and change hands after the set.',
      ],
    ],
  },
  dataset_0558: {
    start: ['اتعلق في العقلة وإيديك بعرض كتافك.', 'Hang from the bar with your hands shoulder-width apart.'],
    steps: [
      [
        'مرجح جسمك لقدام ولورا، واسحب بقوة وانت راجع لورا لحد ما صدرك يعدّي العقلة.',
        'Swing your body forward and back, and as you swing back, pull hard until your chest is above the bar.',
      ],
      [
        'اقلب كوعك فوق العقلة وزق جسمك لفوق لحد ما دراعاتك تتفرد، وانزل بتحكم.',
        'Turn your elbows over the bar, push until your arms are straight, then come down under control.',
      ],
    ],
  },
  dataset_0666: {
    start: [
      'حط إيديك الاتنين على الأرض بعرض كتافك، وافرد جسمك على خط واحد من راسك لكعبك.',
      'Put both hands on the floor at shoulder width and keep your body in one straight line from head to heels.',
    ],
    steps: [
      [
        'انزل بصدرك وزق جسمك لفوق، ولما توصل فوق ارفع إيد واحدة عن الأرض لحظة.',
        'Lower your chest and push up, then lift one hand off the floor for a moment.',
      ],
      ['بدّل إيدك كل عدّة وحوضك ثابت.', 'Switch hands with every rep and keep your hips level.'],
    ],
  },
  dataset_0670: {
    start: [
      'اتعلق في العقلة ودراعاتك مفرودة وجسمك ثابت.',
      'Hang from the bar. Keep your arms straight and your body still.',
    ],
    steps: [
      [
        'ميّل راسك لقدام شوية واسحب جسمك لفوق لحد ما العقلة تبقى ورا راسك، مش أوطى من ودانك.',
        'Tip your head forward a little and pull yourself up until the bar is behind your head at ear height, no further.',
      ],
      [
        'انزل بالراحة. لو كتافك مش مرنة، خلّي العقلة قدامك مش ورا رقبتك.',
        'Come down slowly. If your shoulders are stiff, pull up with the bar in front of you instead.',
      ],
    ],
  },
  dataset_0744: {
    start: [
      'نام على ضهرك على الجهاز وكتافك لازقة في المخدات، ورجليك على المنصة.',
      'Lie on your back on the machine with your shoulders against the pads and your feet on the platform.',
    ],
    steps: [
      ['اتني ركبك بالراحة لحد ٩٠ درجة.', 'Bend your knees slowly to a right angle.'],
      [
        'زق المنصة من غير ما تفرد ركبك على الآخر.',
        'Push the platform away without fully straightening your knees.',
      ],
    ],
  },
  dataset_0986: {
    start: [
      'ثبّت الأستيك في مستوى كتفك وخلّي جنبك ناحيته، وامسك طرفه ودراعك مفرود على الجنب.',
      'Stand sideways to a band attached at shoulder height and hold its end with your arm straight out to the side.',
    ],
    steps: [
      [
        'اتني كوعك وهات إيدك ناحية ودنك، وكوعك ثابت في مستوى كتفك.',
        'Bend your elbow and bring your hand towards your ear, keeping your elbow at shoulder height.',
      ],
      ['افرد دراعك بالراحة.', 'Straighten your arm slowly.'],
      ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
    ],
  },
  dataset_0969: {
    steps: [
      [
        'ارفع رجل وصدرك في نفس الوقت لحد ما إيديك تقرب من الرجل دي.',
        'Lift one leg and your torso together until your hands come near that foot.',
      ],
      [
        'انزل بالراحة وبدّل رجلك. لو التمرين صعب، اتني ركبك.',
        "Come down slowly and switch legs. Bend your knees if it's too hard.",
      ],
    ],
  },
  dataset_0989: {
    start: [
      'ثبّت الأستيك وراك في مستوى صدرك، وامسك طرفه بإيد واحدة، وحط رجل قدام التانية.',
      'Stand with your back to a band attached at chest height, holding its free end in one hand. Put one foot forward.',
    ],
    steps: [
      [
        'زق الأستيك لقدام لحد ما دراعك يتفرد، وصدرك يلف معاه.',
        'Press the band forward until your arm is straight, and let your chest turn with it.',
      ],
      [
        'ارجع بالراحة ولف صدرك لقدام تاني، وبطنك مشدودة.',
        'Return slowly and turn your chest to the front again, keeping your abs tight.',
      ],
      ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
    ],
  },
  dataset_0990: {
    start: [
      'اقعد وثبّت رجليك وركبك متنية شوية وضهرك مفرود وامسك طرف الأستيك بإيد واحدة.',
      'Sit tall with your feet firmly in place and your knees slightly bent, holding one end of the band in one hand.',
    ],
    steps: [
      [
        'اسحب الأستيك لبطنك وكوعك جنب جسمك، وسيب صدرك يلف معاه.',
        'Pull the band to your belly with your elbow by your side, and let your chest turn with it.',
      ],
      [
        'ارجع بالراحة لحد ما دراعك يتفرد وصدرك يرجع لمكانه.',
        'Return slowly until your arm is straight and your chest faces forward again.',
      ],
      ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
    ],
  },
  dataset_0992: {
    start: [
      'نام على ضهرك وركبك متنية والأستيك متثبت وراك، وامسك طرفيه عند كتافك.',
      'Lie on your back with your knees bent and a band attached behind you, holding its ends at your shoulders.',
    ],
    steps: [
      ['اطلع لحد ما تقعد وانت بتزق إيديك لقدام.', 'Sit up and push your hands forward as you rise.'],
      ['انزل بالراحة وإيديك راجعة لكتافك.', 'Roll down slowly as your hands come back.'],
    ],
  },
  dataset_1012: {
    start: [
      'اقف على نص الأستيك ورجليك بعرض حوضك، وامسك الطرفين عند كتافك.',
      'Stand on the middle of the band with your feet hip-width apart, holding both ends at your shoulders.',
    ],
    steps: [
      [
        'زق إيديك لفوق لحد ما دراعاتك تتفرد، ولف صدرك على ناحية.',
        'Push your hands up until your arms are straight, and turn your chest to one side.',
      ],
      [
        'نزّل إيديك بالراحة وارجع للنص، وبدّل الناحية مع كل عدّة.',
        'Lower your hands slowly as you turn back, and switch sides with every rep.',
      ],
    ],
  },
  dataset_1292: {
    start: [
      'امسك دمبل في كل إيد، واسند كتافك وأعلى ضهرك على كورة التوازن، وارفع حوضك ورجل واحدة عن الأرض.',
      'Rest your shoulders and upper back on a stability ball with your hips and one foot lifted, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'ارفع الدمبلين فوق صدرك، وافتح دراعاتك على الجنبين في نص دايرة واسعة وكوعك متني شوية.',
        'Raise the dumbbells above your chest, then open your arms to the sides in a wide arc, keeping your elbows slightly bent.',
      ],
      [
        'لما تحس بشد خفيف في صدرك، ضم دراعاتك تاني كأنك بتحضن حد.',
        'When you feel a light stretch in your chest, bring your arms back in, as if hugging someone.',
      ],
      ['بدّل رجلك في نص العدّات.', 'Change legs halfway through the set.'],
    ],
  },
  dataset_1367: {
    start: [
      'اتعلق في العقلة بقبضة واسعة ودراعاتك مفرودة وجسمك ثابت.',
      'Hang from the bar with a wide grip. Keep your arms straight and your body still.',
    ],
    steps: [
      [
        'ميّل راسك لقدام شوية واسحب جسمك لفوق لحد ما العقلة تبقى ورا راسك، مش أوطى من ودانك.',
        'Tip your head forward a little and pull yourself up until the bar is behind your head at ear height, no further.',
      ],
      [
        'انزل بالراحة. لو كتافك مش مرنة، خلّي العقلة قدامك مش ورا رقبتك.',
        'Come down slowly. If your shoulders are stiff, pull up with the bar in front of you instead.',
      ],
    ],
  },
  dataset_1374: {
    start: ['اقف على صندوق واطي وثابت.', 'Stand on a low, steady box.'],
    steps: [
      [
        'انزل من فوق الصندوق على رجل واحدة بهدوء، وركبتك متنية ومش داخلة لجوه.',
        'Step off the box and land quietly on one leg, with that knee bent and not falling inwards.',
      ],
      [
        'اطلع على الصندوق تاني بخطوة، وبدّل رجلك بعد آخر عدّة.',
        'Step onto the box again, and change legs after the last rep.',
      ],
    ],
  },
  dataset_1396: {
    start: [
      'اقف وكعبك على حرف درجة ثابتة والبار على أعلى ضهرك.',
      'Stand with your heels on the edge of a steady step and the bar on your upper back.',
    ],
    steps: [
      ['ارفع مشط رجلك لفوق ناحية قصبة الرجل.', 'Lift the front of your feet towards your shins.'],
      ['انزل بالراحة على قد ما يريّحك.', 'Come down slowly as far as is comfortable.'],
    ],
  },
  dataset_1420: {
    start: [
      'انزل على ركبك وجسمك مفرود والبار على أعلى ضهرك.',
      'Kneel with your back upright and the bar on your upper back.',
    ],
    steps: [
      [
        'اقعد لورا ناحية كعبك، وزق حوضك لقدام بقوة ونط وانزل على رجليك.',
        'Sit back towards your heels, then push your hips forward and jump onto your feet.',
      ],
      [
        'انزل من النطة بهدوء في سكوات، وبعدين حط ركبك على الأرض، واحدة ورا التانية.',
        'Land softly in a squat, then kneel again, one knee at a time.',
      ],
    ],
  },
  dataset_0642: pushUpWithKick(
    'مد رجل مفرودة على الجنب ورجّعها، وحوضك ثابت.',
    'Kick one straight leg out to the side and bring it back, keeping your hips still.',
  ),
  dataset_0661: pushUpWithKick(
    'مد رجل من تحت جسمك للناحية التانية ورجّعها.',
    'Kick one leg under your body to the other side and bring it back.',
  ),
  dataset_0786: {
    start: [
      'اقف والبار على كتافك وكوعك لقدام.',
      'Stand with the bar on the front of your shoulders and your elbows pointing forward.',
    ],
    steps: [
      [
        'اتني ركبك شوية وافردها بقوة، وانزل سكوات كامل تحت البار ودراعاتك مفرودة فوق راسك.',
        'Bend your knees a little and straighten them fast, then drop into a full squat under the bar with your arms straight overhead.',
      ],
      [
        'اقف معدول، وبعدين نزّل البار لكتافك بتحكم.',
        'Stand up straight, then lower the bar to your shoulders under control.',
      ],
    ],
  },
  dataset_1473: {
    start: ['اقف ورجليك بعرض حوضك.', 'Stand with your feet hip-width apart.'],
    steps: [
      [
        'اتني ركبك ومرجح دراعاتك ونط لورا مسافة صغيرة.',
        'Bend your knees, swing your arms and jump a short way back.',
      ],
      [
        'انزل بهدوء وركبك متنية ومش داخلة لجوه، واثبت.',
        'Land quietly with your knees bent, without letting them fall inwards, then find your balance.',
      ],
    ],
  },
  dataset_1769: {
    start: [
      'نام على جنبك وامسك فخدك من ورا بإيدك.',
      'Lie on your side and take hold of the back of your thigh with your hand.',
    ],
    steps: [
      [
        'اتني كوعك وارفع رجلك بقوة الباي، ورجلك بتقاوم.',
        'Bend your elbow to lift your leg, and push down with that leg to make your biceps work.',
      ],
      [
        'سيب رجلك تنزل بالراحة، وبدّل الناحية لما تخلّص.',
        'Let the leg sink slowly, and change sides after the set.',
      ],
    ],
  },
  dataset_0860: CABLE_KICKBACK,
  wger_1509: CABLE_KICKBACK,
  everkinetic_327: {
    start: [
      'خد وضع الضغط وإيديك قريبة من بعض.',
      'Get into a push-up position with your hands close together.',
    ],
    steps: [
      [
        'اعمل نص عدّاتك وإيديك قريبة من بعض، وانزل لحد ما صدرك يوصل لإيديك.',
        'Do half of your reps with your hands close together, lowering your chest to them.',
      ],
      [
        'خلّي إيديك أوسع من كتافك وكمّل باقي العدّات.',
        'For the other half of your reps, set your hands wider than your shoulders.',
      ],
    ],
  },
  dataset_0236: {
    start: [
      'اقف قدام كيبل في مستوى وسطك، وامسك مقبض المثلث بإيديك الاتنين.',
      'Stand facing a cable at waist height, holding the V-shaped handle in both hands.',
    ],
    steps: [
      [
        'اسحب المقبض لوسطك ولف صدرك على ناحية.',
        'Pull the handle to your waist and turn your chest to one side.',
      ],
      [
        'ارجع بالراحة، وفي العدّة الجاية لف للناحية التانية.',
        'Return slowly, and turn to the other side on the next rep.',
      ],
    ],
  },
  dataset_0854: {
    start: ['اقف وامسك دمبل في كل إيد جنبك.', 'Stand holding a dumbbell in each hand by your sides.'],
    steps: [
      ['اعصر المقبضين بأقصى قوتك ٣ ثواني.', 'Squeeze the handles as hard as you can for three seconds.'],
      [
        'ريّح قبضتك لحظة من غير ما تسيب الدمبلين، وكرر.',
        'Ease your grip for a moment without letting go, then repeat.',
      ],
    ],
  },
  dataset_1339: {
    start: [
      'انزل على ركبك قدام كورة توازن، وحط إيد عليها ودراعك مفرود.',
      'Kneel in front of a stability ball and put one hand on it with a straight arm.',
    ],
    steps: LAT_STRETCH,
  },
  dataset_1346: {
    start: [
      'انزل على ركبك وحط إيد على الأرض بعيد قدامك ودراعك مفرود.',
      'Kneel and reach one straight arm far forward, with your hand on the floor.',
    ],
    steps: LAT_STRETCH,
  },
  dataset_0373: {
    start: [
      'اقف وارفع دمبل في كل إيد فوق راسك، وكفوفك لقدام.',
      'Stand and hold a dumbbell in each hand above your head with your palms facing forward.',
    ],
    steps: [
      [
        'اتني كوعك لحد ما إيديك تنزل ورا راسك، وأعلى دراعك ثابت.',
        'Bend only your elbows until your hands are behind your head.',
      ],
      [
        'افرد دراعاتك لفوق تاني، وكوعك قريب من راسك وبطنك مشدودة.',
        'Straighten your arms up again, with your elbows close to your head and your abs tight.',
      ],
    ],
  },
  dataset_3195: {
    start: [
      'نام على بطنك والمخدة ورا رجليك فوق الكعب.',
      'Lie face down with the pad against the backs of your ankles.',
    ],
    steps: [
      ['اتني ركبك وهات كعوبك ناحية مؤخرتك.', 'Bend both knees and bring your heels towards your glutes.'],
      [
        'شيل رجل من على المخدة، ونزّل المخدة بالراحة بالرجل التانية.',
        'Take one leg off the pad and lower the pad slowly with the other.',
      ],
      ['بدّل رجلك في كل عدّة.', 'Switch legs with every rep.'],
    ],
  },
  dataset_3216: {
    start: [
      'حط كفوفك على الأرض تحت كتافك وافرد جسمك على خط واحد من راسك لكعبك.',
      'Put your hands on the floor under your shoulders and keep your body in one straight line from head to heels.',
    ],
    steps: [
      [
        'انزل بصدرك وزق جسمك لفوق، وبعدها المس صدرك بإيد واحدة.',
        'Lower your chest and push up, then touch your chest with one hand.',
      ],
      ['بدّل إيدك كل عدّة وحوضك ثابت.', 'Switch hands with every rep and keep your hips level.'],
    ],
  },
  dataset_3237: {
    start: [
      'اقف وجنبك للبار، وامسك طرفه السايب بالإيد القريبة منه.',
      'Stand sideways to the bar and take its free end in the hand nearer to it.',
    ],
    steps: [
      [
        'ارفع دراعك على الجنب لمستوى كتفك وكوعك متني شوية.',
        "With your elbow slightly bent, raise your arm out to the side until it's at shoulder height.",
      ],
      ['ارجع بالراحة، وبدّل إيدك لما تخلّص.', 'Return slowly, and change arms after your reps.'],
    ],
  },
  dataset_3655: {
    start: ['اقف مفرود وقدامك مكان لكام خطوة.', 'Stand tall with room for a few steps ahead of you.'],
    steps: [
      [
        'ارفع ركبة لمستوى حوضك، وخد خطوة لقدام بنفس الرجل وانزل لانج.',
        'Lift one knee to hip height, then step forward with that leg into a lunge.',
      ],
      [
        'اطلع، وخد الخطوة اللي بعدها على طول برجلك اللي ورا.',
        'Stand up and swing your back leg forward into the next step.',
      ],
    ],
  },
  everkinetic_324: {
    start: [
      'حط كف على الأرض وكف على الكورة، وافرد جسمك على خط واحد.',
      'Put one hand on the floor and the other on the ball, and keep your body in one straight line.',
    ],
    steps: [
      [
        'انزل بصدرك بالراحة ناحية الإيد اللي على الأرض.',
        'Lower your chest slowly towards the hand on the floor.',
      ],
      [
        'زق جسمك لفوق من غير ما يلف، وبدّل الناحية لما تخلّص.',
        'Push up without twisting your body, and change sides after the set.',
      ],
    ],
  },
  wger_1115: {
    start: [
      'اقف ورجليك بعرض حوضك، وفي كل إيد دمبل.',
      'Stand with your feet hip-width apart, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'انزل لانج لقدام، وبعدين على الجنب، وبعدين لورا، وارجع للنص كل مرة.',
        'Lunge forward, then to the side, then backwards, and return to the middle each time.',
      ],
      ['بعد التلات حركات بدّل رجلك.', 'After all three lunges, switch legs.'],
    ],
  },
  wger_1486: {
    start: [
      'اقعد وضهرك مفرود قدام كيبلين في مستوى صدرك أو أعلى، وفي كل إيد مقبض.',
      'Sit tall in front of two cables at chest height or higher, holding a handle in each hand.',
    ],
    steps: [
      [
        'اسحب مقبض ناحية صدرك وافتح كوعك لبرا شوية.',
        'Pull one handle to your chest with your elbow slightly out.',
      ],
      [
        'رجّع المقبض بالراحة وضهرك ثابت، واسحب بالإيد التانية.',
        'Return the handle slowly without moving your back, then pull with the other arm.',
      ],
    ],
  },
  wger_1490: {
    start: [
      'نام على بطنك على بنش مايل وفي كل إيد دمبل، واتني كوعك وارفعه لحد جنبك.',
      "Lie face down on an incline bench with a dumbbell in each hand. Bend your elbows and raise your upper arms until they're beside your body.",
    ],
    steps: [
      ['زق إيديك لورا لحد ما دراعاتك تتفرد.', 'Push your hands back until your arms are straight.'],
      ['ارجع بالراحة من غير ما كوعك ينزل.', 'Bend your arms again slowly without letting your elbows drop.'],
    ],
  },
  wger_1936: {
    start: [
      'اقف وجنبك لكيبل في مستوى كتفك، وامسك المقبض بالإيد البعيدة عنه.',
      'Stand sideways to a cable set at shoulder height and take the handle in the hand further from the cable.',
    ],
    steps: [
      [
        'افتح دراعك لبرا ولورا وكوعك متني شوية.',
        'Open your arm out and back with a slight bend in your elbow.',
      ],
      ['ارجع بالراحة، وبدّل إيدك لما تخلّص.', 'Return slowly, and change arms after your reps.'],
    ],
  },
  wger_1966: {
    start: [
      'انزل على ركبة والرجل التانية قدامك، وركبك الاتنين بزاوية قايمة.',
      'Kneel on one knee with the other foot in front and both knees at right angles.',
    ],
    steps: [
      [
        'كتّف إيديك على صدرك ولف ناحية رجلك اللي قدام، وحوضك ثابت.',
        'Cross your arms over your chest and turn towards your front leg, keeping your hips still.',
      ],
      ['ارجع بالراحة، وبعد ٨ عدّات بدّل الناحية.', 'Return slowly, and change sides after eight reps.'],
    ],
  },
  wger_20: {
    start: [
      'اقف ورجليك بعرض حوضك، وفي كل إيد دمبل.',
      'Stand with your feet hip-width apart, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'ابدأ والدمبلين قدام كتافك وكفوفك ناحيتك، وزقهم لفوق ولف كفوفك لقدام.',
        'Start with the dumbbells in front of your shoulders and your palms towards you. Turn your palms forward as you press up.',
      ],
      [
        'نزّل الدمبلين بالراحة ولف كفوفك ناحيتك تاني.',
        'Lower the dumbbells slowly and turn your palms back towards you.',
      ],
    ],
  },
  wger_275: {
    start: [
      'اقف قدام كيبل واطي وامسك الحبل وكفوفك باصة لبعض.',
      'Stand facing a low cable, holding the rope with your palms facing each other.',
    ],
    steps: [
      [
        'اتني كوعك وارفع الحبل لحد كتافك، وكوعك ثابت جنب جسمك.',
        'Curl the rope up to your shoulders with your elbows by your sides.',
      ],
      [
        'نزّل الحبل بالراحة لحد ما دراعاتك تتفرد، من غير ما تتمرجح بضهرك.',
        'Lower the rope slowly until your arms are straight, without swinging your body.',
      ],
    ],
  },
  dataset_3545: {
    start: [
      'اسند ضهرك على بنش مايل، وارفع الدمبلين فوق صدرك ودراعاتك مفرودة.',
      'Lie back on an incline bench and hold the dumbbells above your chest with straight arms.',
    ],
    steps: [
      [
        'نزّل دمبل واحد بالراحة لأعلى صدرك، والدراع التاني مفرود.',
        'Lower one dumbbell slowly to your upper chest while the other arm stays straight.',
      ],
      ['زق الدمبل لفوق تاني وبدّل دراعك.', 'Press the dumbbell up again and switch arms.'],
    ],
  },
  wger_604: {
    start: [
      'اقف والبار فوق وسط قدمك. رجّع حوضك لورا واتني ركبك، وامسك البار وضهرك مفرود.',
      'Stand with the bar over the middle of your feet. Keep your back flat, push your hips back, bend your knees and grip the bar firmly.',
    ],
    steps: [
      [
        'شد بطنك وزق الأرض برجليك، وقوم بأسرع ما تقدر وانت مقرّب البار من جسمك.',
        'Tighten your belly, push the floor away and stand up as fast as you can, keeping the bar close to your body.',
      ],
      [
        'ارجع بحوضك وانزل بالراحة من غير ما ضهرك يتقوّس.',
        'Push your hips back and go down slowly without rounding your back.',
      ],
    ],
  },
  wger_380: {
    start: [
      'اظبط الكرسي على طولك، واقعد وصدرك لازق في المسند، وامسك المقبض بإيد واحدة.',
      'Set the seat to your height and sit with your chest against the pad, holding the handle in one hand.',
    ],
    steps: [
      [
        'اسحب المقبض لورا وقرّب لوح كتفك من عمودك الفقري.',
        'Pull the handle back and bring your shoulder blade towards your spine.',
      ],
      [
        'ارجع بالراحة لحد ما دراعك يتفرد، وصدرك لسه مرفوع.',
        'Let the handle go back slowly until your arm is straight, keeping your chest up.',
      ],
      ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
    ],
  },
  wger_562: {
    start: [
      'اقف قدام كيبل في مستوى وسطك، وركبك متنية شوية وضهرك مفرود، وامسك المقبض بإيد واحدة.',
      'Stand facing a cable at waist height with your knees slightly bent and a flat back, holding the handle in one hand.',
    ],
    steps: [
      [
        'اسحب المقبض لوسطك، ولف صدرك ناحية الإيد اللي بتسحب.',
        'Pull the handle to your waist and turn your chest towards the pulling arm.',
      ],
      [
        'ارجع بالراحة لحد ما دراعك يتفرد وصدرك يرجع لمكانه.',
        'Return slowly until your arm is straight and your chest faces forward again.',
      ],
      ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
    ],
  },
  wger_79: {
    start: [
      'ميّل لقدام من حوضك بضهر مفرود، وفي كل إيد دمبل.',
      'Bend forward at your hips with a flat back, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'اسحب الدمبلين ناحية أعلى صدرك وكوعك مفتوح لبرا.',
        'Pull the dumbbells towards your upper chest with your elbows out wide.',
      ],
      ['نزّل الدمبلين بالراحة ورقبتك مرتاحة.', 'Lower the dumbbells slowly, keeping your neck relaxed.'],
    ],
  },
  wger_84: {
    start: [
      'ميّل من حوضك بضهر مفرود وركبك متنية شوية، وامسك البار وكفوفك لقدام.',
      'Bend forward at your hips with a flat back and your knees slightly bent, holding the bar with your palms facing forward.',
    ],
    steps: [
      [
        'اسحب البار لبطنك وقرّب لوحين كتفك من بعض.',
        'Pull the bar to your stomach and bring your shoulder blades together.',
      ],
      [
        'نزّل البار بالراحة لحد ما دراعاتك تتفرد، وضهرك ثابت ومفرود.',
        'Lower the bar slowly until your arms are straight, keeping your back flat and still.',
      ],
    ],
  },
  dataset_0083: {
    start: [
      'اسند ركبك على بنش ثابت وامسك البار على الأرض تحت كتافك.',
      'Kneel on a steady bench and hold the bar on the floor under your shoulders.',
    ],
    steps: [
      [
        'دحرج البار لقدام بالراحة وبطنك مشدودة، من غير ما أسفل ضهرك يدخل لجوه.',
        'Roll the bar forward slowly with your belly tight, without arching your lower back.',
      ],
      [
        'ارجع بقوة بطنك. في الأول خلّي المسافة صغيرة.',
        'Roll out only a short way at first, and use your abs to pull yourself back.',
      ],
    ],
  },
  dataset_0639: {
    start: [
      'ارفع جسمك على دراع واحد مفرود وكتفك لتحت.',
      'Support yourself on one straight arm and keep that shoulder down.',
    ],
    steps: [
      [
        'اتني كوعك وانزل بالراحة لحد ما أعلى دراعك يوازي الأرض.',
        'Bend your elbow and go down slowly until your upper arm is parallel to the floor.',
      ],
      [
        'زق جسمك لفوق، وبدّل إيدك لما تخلّص. لو كتفك وجعك، انزل مسافة أقل.',
        "Push back up. If your shoulder hurts, don't go as deep. Change arms when you finish.",
      ],
    ],
  },
  dataset_0815: FLOOR_DIP,
  dataset_1342: {
    start: [
      'نام بجنبك على كورة التوازن وثبّت رجليك على الأرض.',
      'Lie sideways over a stability ball with your feet steady on the floor.',
    ],
    steps: [
      [
        'مد دراعك اللي فوق جنب ودنك لحد ما تحس بشد في جنبك كله.',
        'Reach your top arm overhead until you feel a stretch all along that side.',
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  dataset_1358: {
    start: [
      'نام على جنبك على الأرض وركبك متنية شوية.',
      'Lie on your side on the floor with your knees slightly bent.',
    ],
    steps: [
      [
        'مد دراعك اللي فوق جنب ودنك لحد ما تحس بشد في جنبك كله.',
        'Reach your top arm overhead until you feel a stretch all along that side.',
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  dataset_2470: {
    start: [
      'نام على بطنك على الأرض وفي كل إيد دمبل خفيف، ودراعاتك مفتوحة على الجنبين.',
      'Lie face down on the floor with your arms out to the sides and a light dumbbell in each hand.',
    ],
    steps: [
      [
        'ارفع دراعاتك عن الأرض وكوعك متني شوية.',
        'Lift your arms off the floor with your elbows slightly bent.',
      ],
      ['نزّل دراعاتك بالراحة من غير ما صدرك يترفع.', 'Lower your arms slowly without lifting your chest.'],
    ],
  },
  dataset_2705: FLOOR_FOREARM_TURN,
  dataset_2706: FLOOR_FOREARM_TURN,
  dataset_0492: {
    start: [
      'اسند كفوفك على بنش أو صندوق ثابت وافرد جسمك على خط واحد.',
      'Put your hands on a steady bench or box and keep your body in one straight line.',
    ],
    steps: [
      [
        'انزل بصدرك بالراحة، وزق بقوة لحد ما إيديك تسيب البنش أو الصندوق.',
        'Lower your chest slowly, then push so hard that your hands leave the bench or box.',
      ],
      [
        'انزل على كفوفك وكوعك متني شوية، وظبّط جسمك قبل العدّة اللي بعدها.',
        'Land on your palms with your elbows slightly bent, and steady yourself before the next rep.',
      ],
    ],
  },
  dataset_1387: {
    start: ['اقف على رجل واحدة وإيدك على حيطة.', 'Stand on one leg with a hand on a wall.'],
    steps: [
      [
        'اطلع على مشط رجلك على قد ما تقدر واثبت لحظة.',
        'Rise onto your toes as high as you can and hold for a moment.',
      ],
      [
        'انزل بكعبك على الأرض بالراحة، وبدّل رجلك لما تخلّص.',
        'Lower your heel slowly to the floor, and change legs after the set.',
      ],
    ],
  },
  dataset_1393: {
    start: [
      'اقف على رجل واحدة وبار السميث على أعلى ضهرك.',
      'Stand on one foot with the Smith bar on your upper back.',
    ],
    steps: [
      [
        'اطلع على مشط رجلك على قد ما تقدر واثبت لحظة.',
        'Rise onto your toes as high as you can and hold for a moment.',
      ],
      [
        'انزل بكعبك على الأرض بالراحة، وبدّل رجلك لما تخلّص.',
        'Lower your heel slowly to the floor, and change legs after the set.',
      ],
    ],
  },
  dataset_2799: SEATED_BAR_LEG_RAISE,
  dataset_2800: SEATED_BAR_LEG_RAISE,
  dataset_1660: {
    start: [
      'امسك دمبل في كل إيد وانزل على ركبك ورا كورة التوازن، واسند عليها ضهر دراعاتك.',
      'Hold a dumbbell in each hand. Kneel behind a stability ball and rest the backs of your upper arms on it.',
    ],
    steps: [
      [
        'ارفع الدمبلين ناحية كتافك وكوعك ثابت مكانه.',
        'Curl the dumbbells towards your shoulders without moving your upper arms.',
      ],
      [
        'نزّل الدمبلين بالراحة، ووقّف قبل ما كوعك يتفرد على الآخر.',
        'Lower the dumbbells slowly and stop just before your elbows are straight.',
      ],
    ],
  },
  dataset_3636: {
    start: [
      'اسند كفوفك على حيطة وميّل ناحيتها وجسمك خط واحد.',
      'Put your palms on a wall and lean towards it with your body in one line.',
    ],
    steps: [
      ['ارفع ركبة لمستوى حوضك وبدّل بسرعة.', 'Bring one knee up to hip height and switch legs quickly.'],
      ['انزل على مشط رجلك بخفة.', 'Land lightly on the balls of your feet.'],
    ],
  },
  wger_1000: FLOOR_DIP,
  dataset_1370: {
    start: [
      'اقف ورجليك بعرض حوضك والبار على أعلى ضهرك.',
      'Stand with the bar on your upper back and your feet hip-width apart.',
    ],
    steps: [
      [
        'اطلع على مشط رجلك على قد ما تقدر واثبت لحظة.',
        'Rise onto your toes as high as you can and hold for a moment.',
      ],
      ['انزل بكعبك على الأرض بالراحة.', 'Lower your heels slowly to the floor.'],
    ],
  },
  dataset_1417: {
    start: [
      'نام على ضهرك وكعب واحد على كورة التوازن والرجل التانية مرفوعة، وارفع حوضك.',
      'Lie on your back with one heel on a stability ball and the other leg raised, and lift your hips.',
    ],
    steps: [
      [
        'اسحب الكورة ناحيتك بكعبك وانت بترفع الرجل التانية بسرعة لفوق وللناحية العكسية.',
        'Roll the ball towards you with your heel as you kick the other leg up and across your body.',
      ],
      [
        'افرد رجلك بالراحة وحوضك لسه مرفوع، وبدّل رجلك لما تخلّص.',
        'Straighten your leg slowly, keeping your hips up, and change legs after your last rep.',
      ],
    ],
  },
  wger_312: {
    start: [
      'خد وضع الضغط ورجليك مرفوعة على ستيب ثابت.',
      'Get into a push-up position with your feet up on a steady step.',
    ],
    steps: [
      [
        'نزّل رجل على الجنب لحد ما صوابعها تلمس الأرض، ورجّعها.',
        'Lower one foot to the side until it touches the floor, then bring it back.',
      ],
      ['بدّل رجليك من غير ما حوضك يتهز.', 'Switch feet without rocking your hips.'],
    ],
  },
  wger_556: {
    start: [
      'نام على جنبك على الكرسي الروماني وحوضك على المخدة، وثبّت رجليك.',
      'Lie on your side on the back-extension bench with your hip on the pad and your feet firmly in place.',
    ],
    steps: [
      [
        'انزل بجسمك على الجنب بالراحة من غير ما تلف.',
        'Lower your upper body sideways slowly, without twisting.',
      ],
      [
        'ارجع بعضلات جنبك لحد ما جسمك يتعدل، وبدّل الناحية لما تخلّص.',
        'Use the muscles at the side of your waist to come back up until your body is straight, and change sides after the set.',
      ],
    ],
  },
  wger_1004: {
    start: ['اقف معدول ودراعاتك مرتاحة جنبك.', 'Stand tall with relaxed arms.'],
    steps: [
      ['لف كتافك لقدام في دواير كبيرة وبطيئة.', 'Roll your shoulders forward in big, slow circles.'],
      ['اتنفس عادي وكرر ١٠ مرات.', 'Breathe normally and repeat ten times.'],
    ],
  },
  wger_1304: SIDE_LANDMINE_ROW,
  wger_1372: {
    start: [
      'امسك المقابض ودراعاتك مفرودة، واسند ركبك على مخدة الجهاز.',
      "Rest your knees on the machine's pad and hold the handles with straight arms.",
    ],
    steps: [
      [
        'اتني كوعك وانزل بالراحة لحد ما أعلى دراعك يوازي الأرض.',
        'Bend your elbows and go down slowly until your upper arms are parallel to the floor.',
      ],
      [
        'زق جسمك لفوق لحد ما دراعاتك تتفرد، وقلّل المساعدة مع الوقت.',
        'Push up until your arms are straight. Use less help as you get stronger.',
      ],
    ],
  },
  wger_1395: {
    start: ['اقف على رجل واسند إيدك على حيطة.', 'Stand on one leg with a hand on a wall.'],
    steps: [
      [
        'مرجح رجلك التانية قدام جسمك وبعدين لبرا، وجسمك ثابت.',
        'Swing the other leg across your body and out to the side, keeping your torso still.',
      ],
      [
        'ابدأ بمرجحة صغيرة وكبّرها شوية شوية، وبدّل رجلك.',
        'Start small and swing a bit wider each time, then change legs.',
      ],
    ],
  },
  wger_1410: {
    start: ['خد وضع البلانك وجسمك خط واحد.', 'Get into a plank with your body in one line.'],
    steps: [
      ['ارفع رجل عن الأرض واثبت لحظة.', 'Lift one leg off the floor and hold for a moment.'],
      ['بدّل من غير ما حوضك يلف.', 'Switch sides without twisting your hips.'],
    ],
  },
  wger_1433: {
    start: [
      'اقف وجنبك لأستيك متثبت تحت، وامسك طرفه بإيديك الاتنين.',
      'Stand sideways to a band attached low down and hold its free end with both hands.',
    ],
    steps: [
      [
        'اسحب الأستيك لفوق بالورب قدام جسمك، ولف صدرك مع السحبة.',
        'Pull the band up and across your body, and let your chest turn with it.',
      ],
      [
        'ارجع بالراحة وحوضك ثابت، وبدّل الناحية لما تخلّص.',
        'Return slowly, keeping your hips still. Change sides after the set.',
      ],
    ],
  },
  wger_1469: {
    start: [
      'اقف بين كيبلين عاليين وفي كل إيد مقبض، وميّل لقدام وضهرك مفرود.',
      'Stand between two high cables with a handle in each hand, and lean forward with a flat back.',
    ],
    steps: [
      [
        'ضم إيديك قدام صدرك في نص دايرة واسعة وكوعك متني شوية.',
        'Bring your hands together in front of your chest in a wide arc, keeping your elbows slightly bent.',
      ],
      [
        'افتح دراعاتك بالراحة لحد ما تحس بشد خفيف في صدرك.',
        'Open your arms slowly until you feel a light stretch across your chest.',
      ],
    ],
  },
  wger_1477: {
    start: [
      'اقعد على الأرض واسند على إيديك وراك، وارفع رجليك وركبك جنب بعض.',
      'Sit on the floor, lean back on your hands and lift your legs with your knees together.',
    ],
    steps: [
      ['لف رجليك في دايرة كبيرة بالراحة.', 'Draw a big, slow circle with your legs.'],
      [
        'اعكس الاتجاه في كل عدّة من غير ما رجليك تلمس الأرض.',
        'Change direction with every rep, without letting your feet touch the floor.',
      ],
    ],
  },
  wger_1580: SIDE_LANDMINE_ROW,
  wger_1584: {
    start: ['اقف مفرود وكتافك مرتاحة.', 'Stand tall with relaxed shoulders.'],
    steps: [
      [
        'امشي أو اجري في مكانك، وكل دراع بيتحرك مع الرجل العكسية.',
        'March or jog on the spot, swinging the opposite arm with each leg.',
      ],
      ['خليك على سرعة تقدر تتكلم فيها.', 'Keep a pace where you can still talk.'],
    ],
  },
  wger_1606: {
    start: ['نام على بطنك على بنش مايل أو على الأرض.', 'Lie face down on an incline bench or on the floor.'],
    steps: [
      [
        'ارفع دراعاتك على شكل حرف T، وبعدين Y، وبعدين I، وصباعك الكبير لفوق.',
        'Raise your arms into a T, then a Y, then an I, with your thumbs pointing up.',
      ],
      [
        'اثبت ثانية ونزّل دراعاتك بالراحة. استخدم وزن خفيف، أو اتمرن من غير وزن.',
        'Hold for a second, then lower your arms slowly. Use little or no weight.',
      ],
    ],
  },
  wger_1656: {
    start: [
      'نام على بنش مايل وراسك لتحت، وثبّت رجليك، وعلى كل جنب كيبل واطي ومقبضه في إيدك.',
      'Lie on a decline bench with your feet hooked under the pads. Hold a handle in each hand, with a low cable on each side.',
    ],
    steps: [
      [
        'زق المقبضين لفوق لحد ما دراعاتك تتفرد فوق صدرك.',
        'Press both handles up until your arms are straight over your chest.',
      ],
      [
        'رجّع إيديك بالراحة لحد ما كوعك ينزل لمستوى صدرك.',
        'Let the handles come back slowly until your elbows are level with your chest.',
      ],
    ],
  },
  wger_1688: {
    start: [
      'اقف وامسك البار، ورجّع رجل نص خطوة لورا وكعبها مرفوع.',
      'Hold the bar and stand with one foot half a step back and its heel off the floor.',
    ],
    steps: [
      [
        'ارجع بحوضك ونزّل البار قريب من رجلك اللي قدام، وضهرك مفرود.',
        'Push your hips back and lower the bar close to your front leg, with a flat back.',
      ],
      [
        'زق الأرض بكعب رجلك اللي قدام وقوم، وبدّل رجلك لما تخلّص.',
        'Push through your front heel to stand up, and change legs after your last rep.',
      ],
    ],
  },
  wger_57: {
    start: [
      'حط إيديك ورجليك على الأرض، وارفع حوضك وركبك متنية شوية.',
      'Put your hands and feet on the floor with your hips high and your knees slightly bent.',
    ],
    steps: [
      [
        'حرّك إيد والرجل العكسية مع بعض بخطوات صغيرة.',
        'Move one hand and the opposite foot together in small steps.',
      ],
      ['حوضك يفضل عالي وما يتمايلش.', "Keep your hips high and don't let them sway."],
    ],
  },
  wger_1662: {
    start: [
      'اقف قدام كيبل عالي وامسك المقبض وكفوفك باصة لبعض، وكوعك لازق في جنبك.',
      'Stand facing a high cable with your elbows tight to your sides, holding the handle with your palms facing each other.',
    ],
    steps: [
      ['زق المقبض لتحت لحد ما دراعاتك تتفرد.', 'Push the handle down until your arms are straight.'],
      [
        'ارجع بالراحة لحد ما ساعدك يوازي الأرض، وكوعك في مكانه.',
        'Return slowly until your forearms are parallel to the floor, keeping your elbows still.',
      ],
    ],
  },
  wger_1766: {
    start: ['خد وضع البلانك وجسمك خط واحد.', 'Get into a plank with your body in one line.'],
    steps: [
      ['مد دراع لقدام واثبت لحظة.', 'Reach one arm forward and hold for a moment.'],
      ['بدّل من غير ما حوضك يلف.', 'Switch sides without twisting your hips.'],
    ],
  },
  wger_1885: {
    start: [
      'نام على بطنك على بنش مايل أو على الأرض، وفي كل إيد دمبل.',
      'Lie face down on an incline bench or on the floor, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'ارفع دراعاتك على شكل حرف Y، وبعدين T، وبعدين W، وبعدين L.',
        'Raise your arms into a Y, then a T, then a W, then an L.',
      ],
      [
        'خد وزن خفيف جداً، واثبت ثانية في كل شكل ونزّل دراعاتك بالراحة.',
        'Hold each position for a second and lower your arms slowly. Use a very light weight.',
      ],
    ],
  },
  wger_1907: {
    start: ['اقف ورجليك بعرض حوضك.', 'Stand with your feet hip-width apart.'],
    steps: [
      [
        'خد خطوة واسعة لقدام وانزل لحد ما ركبتك اللي ورا تقرب من الأرض.',
        'Take a long step forward and go down until your back knee is close to the floor.',
      ],
      [
        'زق الأرض برجلك اللي قدام وارجع اقف، وضهرك مفرود.',
        'Push with your front leg to stand up again, keeping your back straight.',
      ],
      ['خلّص عدّاتك وبدّل رجلك.', 'Finish your reps, then change legs.'],
    ],
  },
  dataset_0798: {
    start: [
      'اظبط الكرسي بحيث ركبتك تبقى متنية شوية لما البدال يكون تحت خالص.',
      'Set the seat so that your knee is slightly bent when the pedal is at the bottom.',
    ],
    steps: [
      ['لف البدال بإيقاع ثابت وكتافك مرتاحة.', 'Pedal at a steady pace with relaxed shoulders.'],
      ['خليك على سرعة تقدر تتكلم فيها.', 'Keep a pace where you can still talk.'],
    ],
  },
  dataset_0159: {
    start: [
      'اقعد وضهرك مفرود قدام كيبل في مستوى صدرك أو أعلى، وامسك البار بقبضة واسعة.',
      'Sit tall in front of a cable at chest height or higher, holding the bar with a wide grip.',
    ],
    steps: [
      [
        'اسحب البار لصدرك وافتح كوعك لبرا شوية.',
        'Pull the bar to your chest with your elbows slightly out to the sides.',
      ],
      ['افرد دراعاتك بالراحة من غير ما ضهرك يتحرك.', 'Straighten your arms slowly without moving your back.'],
    ],
  },
  dataset_2138: {
    start: [
      'اظبط الكرسي بحيث ركبتك تبقى متنية شوية لما البدال يكون تحت خالص.',
      'Set the seat so that your knee is slightly bent when the pedal is at the bottom.',
    ],
    steps: [
      [
        'ابدأ بالراحة ٥ دقايق، وبعدين سرّع لحد ما الكلام يبقى صعب.',
        'Go easy for five minutes, then speed up until talking gets hard.',
      ],
      [
        'خلّي كتافك مرتاحة، وهدّي شوية شوية قبل ما تقف.',
        'Keep your shoulders relaxed, and slow down bit by bit before you stop.',
      ],
    ],
  },
  dataset_2271: {
    start: [
      'اقف ورجلك الشمال قدام وركبك متنية شوية، وإيديك مرفوعة قدام وشك.',
      'Stand with your left foot forward, your knees slightly bent and your hands up in front of your face.',
    ],
    steps: [
      [
        'لف حوضك لليمين واضرب بإيدك الشمال من الجنب، وكوعك متني وفي مستوى كتفك.',
        'Turn your hips to the right and punch from the side with your left hand, keeping that elbow bent and at shoulder height.',
      ],
      [
        'رجّع إيدك الشمال قدام وشك على طول، وخلّي اليمين تحميه طول الوقت.',
        'Bring your left hand back in front of your face at once, and keep the right one there as a guard the whole time.',
      ],
    ],
  },
  dataset_2796: STEP_UP_LUNGE,
  dataset_2812: STEP_UP_LUNGE,
  dataset_3214: circularToeTouch(
    'ارفع دراعاتك لفوق وهي مفتوحة، وبعدين ميّل من حوضك ومدّها ناحية صوابع رجل واحدة.',
    'Raise your arms wide apart, then bend from your hips and reach for the toes of one foot.',
  ),
  dataset_3215: circularToeTouch(
    'شبّك إيديك فوق راسك وكفوفك لبرا، وميّل من حوضك وانزل بيهم ناحية صوابع رجل واحدة.',
    'Clasp your hands overhead with your palms turned out, then bend from your hips and reach for the toes of one foot.',
  ),
  dataset_3218: circularToeTouch(
    'شبّك إيديك فوق راسك، وميّل من حوضك وانزل بيهم ناحية صوابع رجل واحدة.',
    'Clasp your hands overhead, then bend from your hips and reach for the toes of one foot.',
  ),
  dataset_3663: {
    start: [
      'اقعد ورجليك مفرودة وكفوفك على الأرض ورا حوضك.',
      'Sit with your legs straight and your palms on the floor behind your hips.',
    ],
    steps: [
      [
        'ارفع حوضك لحد ما جسمك يبقى خط واحد وصدرك مفتوح.',
        'Lift your hips until your body forms one straight line and your chest faces the ceiling.',
      ],
      [
        'ارفع رجل مفرودة من غير ما حوضك ينزل، ورجّعها وبدّل رجلك.',
        'Raise one straight leg without letting your hips drop, lower it and switch.',
      ],
    ],
  },
  wger_1962: {
    start: ['اقف ورجليك جنب بعض وإيديك جنبك.', 'Stand with your feet together and your arms by your sides.'],
    steps: [
      [
        'خد خطوة على الجنب وارفع إيديك فوق راسك، وارجع ونزّلهم.',
        'Step out to one side as your arms go up, then step back in as they come down.',
      ],
      [
        'بدّل الناحية كل مرة، بإيقاع ثابت ومن غير نط.',
        'Switch sides every time, at a steady pace and without jumping.',
      ],
    ],
  },
  wger_1965: {
    start: ['اقف مفرود وبطنك مشدودة.', 'Stand tall with your belly tight.'],
    steps: [
      [
        'ارفع ركبة لمستوى حوضك، ودراعاتك بتتحرك معاك.',
        'Bring one knee up to hip height, swinging your arms.',
      ],
      [
        'نزّل رجلك قبل ما ترفع التانية، بإيقاع المشي.',
        'Put one foot down before you lift the other, at a walking pace.',
      ],
    ],
  },
  wger_1604: {
    start: [
      'اقف والبار على أعلى ضهرك، ورجل واحدة على فوطة أو حاجة بتتزحلق.',
      'Stand with the bar on your upper back and one foot on a towel or something else that slides.',
    ],
    steps: [
      [
        'انزل على الرجل الثابتة، وزحلق التانية على الجنب وهي مفرودة.',
        'Keep one leg straight and slide it out to the side as you bend the other.',
      ],
      [
        'قوم واسحب رجلك للنص تاني، وبدّل الرجل لما تخلّص.',
        'Stand up as you slide your foot back in, and change legs after the set.',
      ],
    ],
  },
  wger_1842: {
    start: [
      'نام على جنبك وركبك متنية والأستيك حوالين فخادك.',
      'Lie on your side with your knees bent and a band around your thighs.',
    ],
    steps: [
      ['خلّي كعوبك لازقة في بعض وافتح الركبة اللي فوق.', 'Lift your top knee, keeping your heels together.'],
      [
        'نزّل رجلك بالراحة وحوضك ثابت، وبدّل الناحية.',
        'Lower the leg slowly, keeping your hips still, then change sides.',
      ],
    ],
  },
  wger_1869: {
    start: [
      'نام على ضهرك وحط كاحل رجل على ركبة الرجل التانية.',
      'Lie on your back and rest one ankle on the opposite knee.',
    ],
    steps: [
      [
        'قرّب رجليك الاتنين من صدرك لحد ما تحس بشد في مؤخرتك.',
        'Pull both legs towards you until you feel a stretch in your glutes.',
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  wger_1908: {
    start: ['نام على بطنك ودراعاتك مفرودة قدامك.', 'Lie face down with your arms stretched out in front.'],
    steps: [
      [
        'ارفع صدرك ورجليك شوية عن الأرض، وافتح دراعاتك على الجنبين ورجّعها لقدام.',
        'Lift your chest and legs a little off the floor, then open your arms to the sides and bring them back.',
      ],
      ['انزل بالراحة وكرر.', 'Come down slowly and repeat.'],
    ],
  },
  everkinetic_163: {
    start: [
      'اقف وفي كل إيد دمبل خفيف جداً قدام فخادك.',
      'Stand with a very light dumbbell in each hand in front of your thighs.',
    ],
    steps: [
      [
        'اسحب كوعك لمستوى كتافك، وبعدين لف سواعدك لفوق لحد ما الدمبلين يبقوا فوق كوعك.',
        'Pull your elbows up to shoulder height, then turn your forearms up until the dumbbells are above your elbows.',
      ],
      [
        'زق الدمبلين لفوق لحد ما دراعاتك تتفرد، وارجع من نفس الطريق بالراحة.',
        'Press overhead until your arms are straight, then slowly go back the same way.',
      ],
    ],
  },
  dataset_2397: {
    start: [
      'اقف وامسك دمبلين قدام كتافك وكفوفك ناحيتك.',
      'Stand with a dumbbell in front of each shoulder and your palms facing you.',
    ],
    steps: [
      [
        'افتح كوعك لبرا وانت بتزق الدمبلين لفوق، ووقّف قبل ما دراعاتك تتفرد.',
        'Open your elbows to the sides as you press up, and stop before your arms are straight.',
      ],
      [
        'نزّل الدمبلين بالراحة وهات كوعك قدامك تاني.',
        'Lower the dumbbells slowly until your elbows are in front of you again.',
      ],
    ],
  },
  dataset_0438: {
    start: [
      'اقف والدمبلين جنب كتافك من برا، وكوعك جنب جسمك وسواعدك مفتوحة لبرا زي حرف W.',
      'Stand with the dumbbells just outside your shoulders, your elbows by your sides and your forearms opened out, so that your arms make a W.',
    ],
    steps: [
      [
        'زق الدمبلين لفوق ولبرا شوية لحد ما دراعاتك تتفرد.',
        'Press the dumbbells up and slightly out until your arms are straight.',
      ],
      [
        'نزّل الدمبلين بالراحة لحد ما كوعك يرجع جنب جسمك.',
        'Lower the dumbbells slowly until your elbows are back by your sides.',
      ],
    ],
  },
  dataset_0547: {
    start: ['اقف وامسك كيتل بل عند كل كتف.', 'Stand with a kettlebell at each shoulder.'],
    steps: [
      ['زق كيتل بل واحد لفوق لحد ما دراعك يتفرد.', 'Press one kettlebell up until that arm is straight.'],
      [
        'نزّل الوزن اللي فوق وزق التاني في نفس الوقت، من غير ما تميل بجسمك.',
        'Lower that kettlebell while you press the other one up, without leaning to the side.',
      ],
    ],
  },
  wger_289: {
    start: [
      'اقف وامسك البار قدام فخادك بقبضة أوسع من كتافك شوية.',
      'Stand and hold the bar in front of your thighs, with your hands a little wider than your shoulders.',
    ],
    steps: [
      [
        'ميّل من حوضك شوية وضهرك مفرود، وافرد حوضك بسرعة عشان البار يطلع.',
        'Lean forward a little from the hips with a flat back, then straighten your hips fast so that the bar rises.',
      ],
      [
        'كمّل السحب لحد صدرك وكوعك فوق إيديك، ونزّل البار بتحكم.',
        'Keep pulling the bar up to your chest with your elbows above your hands, then lower it under control.',
      ],
    ],
  },
  wger_1727: {
    start: [
      'اقف بجنبك ناحية كيبل عالي، وامسك المقبض بالإيد القريبة ودراعك مفرود للجنب.',
      'Stand sideways to a high cable and hold the handle in the hand nearer to it, with that arm straight out to the side.',
    ],
    steps: [
      [
        'نزّل المقبض لحد فخدك من غير ما تتني كوعك.',
        'Pull the handle down to your thigh without bending your elbow.',
      ],
      [
        'ارجع بالراحة لمستوى كتفك، وبدّل إيدك لما تخلّص.',
        'Return slowly to shoulder height, and change arms after the set.',
      ],
    ],
  },
  dataset_0288: {
    start: [
      'نام على ضهرك على بنش، وفي كل إيد دمبل جنب فخادك وكفوفك لفوق.',
      'Lie on your back on a bench with a dumbbell in each hand by your thighs and your palms up.',
    ],
    steps: [
      [
        'لف دراعاتك من الجنبين في نص دايرة واسعة لحد ما الدمبلين يتقابلوا ورا راسك، وكوعك متني شوية.',
        'With your elbows slightly bent, move your arms out to the sides in wide half circles until the dumbbells meet behind your head.',
      ],
      ['رجّع دراعاتك من نفس الطريق بالراحة.', 'Return slowly along the same path.'],
    ],
  },
  dataset_0531: {
    start: [
      'نام على ضهرك وامسك الكيتل بل عند صدرك بإيد واحدة، واتني الركبة اللي في نفس الناحية.',
      'Lie on your back with a kettlebell in one hand at your chest, and bend the knee on that side.',
    ],
    steps: [
      [
        'زق الكيتل بل لفوق، وسيب ركبتك المتنية تعدّي للناحية التانية وكتفك يترفع عن الأرض عشان إيدك توصل أعلى.',
        'Press the kettlebell up, letting the knee on that side cross over the other leg and your shoulder lift off the floor to reach further.',
      ],
      [
        'نزّل الكيتل بل بالراحة لحد ما كوعك يلمس الأرض، وبدّل إيدك لما تخلّص.',
        'Lower the kettlebell slowly until your elbow touches the floor, and change arms after your last rep.',
      ],
    ],
  },
  wger_1303: {
    start: [
      'اقف ورا بنش مايل وفي كل إيد دمبل، وميّل لحد ما صدرك يتسند على حرفه.',
      'Hold a dumbbell in each hand. Stand behind an incline bench and lean forward until your chest rests on its top edge.',
    ],
    steps: [
      [
        'اسحب الدمبلين لوسطك وضم لوحين كتافك.',
        'Pull the dumbbells to your waist and bring your shoulder blades together.',
      ],
      [
        'نزّل الدمبلين بالراحة لحد ما دراعاتك تتفرد، وصدرك لسه على البنش.',
        'Lower the dumbbells slowly until your arms are straight, keeping your chest on the bench.',
      ],
    ],
  },
  dataset_1356: {
    start: [
      'اظبط الكرسي لحد ما المقبض يبقى أعلى من كتفك، واسند صدرك على المسند وامسك المقبض بإيد واحدة.',
      'Set the seat so that the handle is above your shoulder, rest your chest against the pad and take the handle in one hand.',
    ],
    steps: [
      [
        'اسحب كوعك لتحت ولورا من غير ما جسمك يلف.',
        'Pull your elbow down and back without turning your body.',
      ],
      [
        'ارجع بالراحة لحد ما دراعك يتفرد، وبدّل إيدك لما تخلّص.',
        'Return slowly until your arm is straight, and change arms after the set.',
      ],
    ],
  },
  dataset_1312: {
    start: [
      'اقف والكورة الطبية عند صدرك وقدامك مكان فاضي.',
      'Hold the medicine ball at your chest, with enough space in front of you to run.',
    ],
    steps: [
      [
        'ارمي الكورة لقدام من عند صدرك بإيديك الاتنين، لأبعد ما تقدر.',
        'Throw the ball forward from your chest with both hands, as far as you can.',
      ],
      ['اجري ورا الكورة على طول، وهاتها وكرر.', 'Run after the ball at once, pick it up and repeat.'],
    ],
  },
  wger_545: {
    start: [
      'نام على ضهرك ودراعاتك جنبك، وارفع رجليك مفرودة عن الأرض شوية.',
      'Lie on your back with your arms by your sides and lift your straight legs just off the floor.',
    ],
    steps: [
      [
        'افتح رجليك للجنبين، وبعدين عدّي رجل فوق التانية زي المقص، وبدّل اللي فوق كل مرة.',
        'Open your legs to the sides, then cross them like scissors, changing the leg on top each time.',
      ],
      [
        'خلّي أسفل ضهرك لازق في الأرض. لو ساب الأرض، ارفع رجليك أكتر.',
        'Keep your lower back on the floor; if it lifts, raise your legs higher.',
      ],
    ],
  },
  dataset_0580: GRIPLESS_SHRUG,
  dataset_1439: GRIPLESS_SHRUG,
  dataset_3200: {
    start: [
      'ميّل من حوضك بضهر مفرود وركبك متنية شوية، وامسك المقبض المثلث وكفوفك باصة لبعض.',
      'Bend forward at your hips with a flat back and your knees slightly bent, holding the V-shaped handle with your palms facing each other.',
    ],
    steps: [
      [
        'اسحب المقبض لبطنك وقرّب لوحين كتافك من بعض.',
        'Pull the handle to your stomach and bring your shoulder blades together.',
      ],
      [
        'نزّل المقبض بالراحة لحد ما دراعاتك تتفرد، وضهرك ثابت ومفرود.',
        'Lower the handle slowly until your arms are straight, keeping your back flat and still.',
      ],
    ],
  },
  wger_1318: {
    start: [
      'اقف معدول وقدامك مكان تتحرك فيه.',
      'Stand tall with enough room in front of you to skip forward.',
    ],
    steps: [
      [
        'نط نطة خفيفة على رجل، وارفع الركبة التانية لمستوى وسطك، والدراع العكسي لقدام.',
        'Hop lightly on one foot as your other knee comes up to hip height and the opposite arm swings forward.',
      ],
      [
        'انزل على مشط رجلك بالراحة، وبدّل مع كل نطة.',
        'Land softly on the ball of your foot, and switch legs with each hop.',
      ],
    ],
  },
  dataset_3543: {
    start: ['اقف على بنش أو صندوق واطي وثابت.', 'Stand on a low, steady bench or box.'],
    steps: [
      [
        'انزل من فوق الصندوق على رجليك الاتنين في سكوات، ونط لفوق على طول.',
        'Step off the box, land on both feet in a squat and immediately jump straight up.',
      ],
      [
        'انزل على الأرض بهدوء وركبك متنية، واطلع على الصندوق تاني من غير نط.',
        'Land softly with your knees bent, then step up onto the box again without jumping.',
      ],
    ],
  },
  wger_1575: {
    start: [
      'اقف ورجليك بعرض حوضك، وامسك عصاية خفيفة قدام كتافك، والمسافة بين إيديك أوسع من كتافك شوية.',
      'Stand with your feet hip-width apart, holding a light stick at shoulder height with your hands a little wider than your shoulders.',
    ],
    steps: [
      [
        'ارفع العصاية لحد ما دراعاتك تتفرد جنب ودانك.',
        'Raise the stick until your arms are straight beside your ears.',
      ],
      [
        'نزّل العصاية بالراحة لكتافك، وبطنك مشدودة وضهرك مش مقوّس.',
        'Lower the stick slowly to your shoulders, with your belly tight and without arching your back.',
      ],
    ],
  },
  wger_1485: {
    start: [
      'اقف قدام كيبل عالي وامسك المقبض وكوعك لازق في جنبك.',
      'Stand facing a high cable and hold the handle, with your elbows tight to your sides.',
    ],
    steps: [
      [
        'ميّل لقدام وإيديك طالعة، لحد ما تحس بشد في التراي.',
        'Lean forward as your hands come up, until you feel a stretch in your triceps.',
      ],
      [
        'افرد ضهرك وانت بتزق المقبض لتحت، لحد ما دراعاتك تتفرد.',
        'Push the handle down as you stand up tall, until your arms are straight.',
      ],
    ],
  },
  wger_1501: {
    start: [
      'اقف ورجليك أوسع من كتافك، ودمبلين على الأرض بين رجليك. اتني ركبك شوية وميّل من حوضك بضهر مفرود وامسك الاتنين.',
      'Stand with your feet wider than your shoulders and two dumbbells on the floor between your feet. Bend your knees a little, bend forward from your hips with a flat back and grip both dumbbells.',
    ],
    steps: [
      [
        'اسحب دمبل لوسطك، والتاني ثابت على الأرض.',
        'Pull one dumbbell to your waist while the other one stays on the floor.',
      ],
      [
        'نزّل الدمبل بالراحة على الأرض، واسحب بالإيد التانية.',
        'Lower the dumbbell slowly to the floor, then pull with the other arm.',
      ],
    ],
  },
  wger_1634: {
    start: [
      'اقف قدام كيبل عالي وامسك الحبل ودراعاتك مفرودة، وميّل شوية لقدام.',
      'Stand facing a high cable, hold the rope with straight arms and lean forward a little.',
    ],
    steps: [
      [
        'اسحب الحبل لتحت في نص دايرة لحد فخادك، وبعدين اسحبه لوسطك وانت بتتني كوعك.',
        'Pull the rope down in an arc to your thighs, then bend your elbows and row it to your waist.',
      ],
      [
        'افرد دراعاتك ورجّع الحبل بالراحة لمستوى وشك.',
        'Straighten your arms and let the rope return slowly to face height.',
      ],
    ],
  },
  dataset_0214: {
    start: [
      'اقعد قدام كيبلين واطيين وضهرك مفرود، وثبّت رجليك وفي كل إيد مقبض.',
      'Sit tall in front of two low cables with your feet firmly in place and a handle in each hand.',
    ],
    steps: [
      [
        'اسحب مقبض واحد لبطنك، وكوعك جنب جسمك.',
        'Pull one handle to your belly with your elbow by your side.',
      ],
      [
        'رجّع المقبض بالراحة وضهرك ثابت، واسحب بالإيد التانية.',
        'Return the handle slowly without moving your back, then pull with the other arm.',
      ],
    ],
  },
  dataset_0546: {
    start: [
      'اقعد على بنش وضهرك مفرود ورجليك ثابتة، وامسك الكيتل بل عند كتفك بإيد واحدة.',
      'Sit tall on a bench with your feet flat on the floor and a kettlebell in one hand at your shoulder.',
    ],
    steps: [
      [
        'زق الكيتل بل لفوق لحد ما دراعك يتفرد جنب ودنك.',
        'Press the kettlebell up until your arm is straight beside your ear.',
      ],
      [
        'نزّل الكيتل بل بالراحة لكتفك وبطنك مشدودة، وبدّل إيدك لما تخلّص.',
        'Lower the kettlebell slowly to your shoulder with your belly tight, and change arms after the set.',
      ],
    ],
  },
  dataset_0689: {
    start: [
      'اقعد على حرف بنش أو على الأرض، وميّل لورا واسند على إيديك.',
      'Sit on the edge of a bench or on the floor and lean back on your hands.',
    ],
    steps: [
      [
        'ارفع رجليك مفرودة مع بعض على قد ما تقدر من غير ما ضهرك يتقوّس.',
        'Keep both legs straight and raise them together as high as you can without rounding your back.',
      ],
      ['نزّل رجليك بالراحة من غير ما تلمس الأرض.', 'Lower your legs slowly without touching the floor.'],
    ],
  },
  dataset_2205: {
    start: [
      'نام على جنبك والفوم رولر تحت حوضك من الجنب، واسند على ساعدك.',
      'Lie on your side with the roller under the side of your hip, and lean on your forearm.',
    ],
    steps: [
      [
        'اتحرك على الفوم رولر بالراحة حوالي دقيقة، وبعدين انقله تحت باطك بشوية وكمّل.',
        'Roll slowly for about a minute, then move the roller to just below your armpit and roll there.',
      ],
      [
        'خلّي الضغط مريح مش موجع، وبدّل الناحية لما تخلّص.',
        'Press only as hard as is comfortable. Change sides when you finish.',
      ],
    ],
  },
  dataset_2207: {
    start: [
      'نام على جنبك ودراعك اللي تحت ممدود فوق راسك، والفوم رولر تحت باطك بشوية.',
      'Lie on your side with your bottom arm stretched out past your head and the roller just below that armpit.',
    ],
    steps: [
      [
        'اتحرك رايح جاي بالراحة حوالي دقيقة، واستنى شوية عند المكان المشدود.',
        'Roll slowly back and forth for about a minute, and pause on tight spots.',
      ],
      [
        'خلّي الضغط مريح مش موجع، وبدّل الناحية لما تخلّص.',
        'Press only as hard as is comfortable. Change sides when you finish.',
      ],
    ],
  },
  dataset_2208: {
    start: [
      'نام على ضهرك والفوم رولر بالعرض تحت أعلى ضهرك، وإيديك ورا راسك وحوضك مرفوع شوية.',
      'Lie with your upper back across the roller, your hands behind your head and your hips slightly raised.',
    ],
    steps: [
      [
        'اتحرك رايح جاي بالراحة حوالي دقيقة، واستنى شوية عند المكان المشدود.',
        'Roll slowly back and forth for about a minute, and pause on tight spots.',
      ],
      [
        'خلّي الضغط مريح مش موجع، وابعد عن رقبتك وأسفل ضهرك.',
        'Press only as hard as is comfortable, and keep the roller off your neck and lower back.',
      ],
    ],
  },
  dataset_2317: {
    start: [
      'اقعد على بنش وضهرك مفرود ودمبل في كل إيد، وكوعك جنب جسمك ومتني بزاوية قايمة.',
      'Sit tall on a bench with a dumbbell in each hand. Keep your elbows by your sides, bent at right angles.',
    ],
    steps: [
      [
        'ارفع كوعك لبرا لمستوى كتافك من غير ما تفرده.',
        "Raise your elbows out to the sides until they're at shoulder height, without straightening them.",
      ],
      [
        'نزّل الدمبلين بالراحة من غير ما تتمرجح ولا ترفع كتافك.',
        'Lower the dumbbells slowly without swinging or shrugging.',
      ],
    ],
  },
  dataset_2963: {
    start: [
      'اسند سواعدك وضهرك على مساند الجهاز وسيب رجليك نازلة.',
      'Rest your forearms and your back on the pads of the machine and let your legs hang.',
    ],
    steps: [
      [
        'ارفع رجليك مفرودة لمستوى حوضك أو أعلى من غير مرجحة.',
        'Keep your legs straight and raise them to hip height or higher without swinging.',
      ],
      ['نزّل رجليك بالراحة وضهرك على المسند.', 'Lower your legs slowly, keeping your back against the pad.'],
    ],
  },
  dataset_0803: {
    start: [
      'سخّن رسغك، وخد وضع الضغط على أرض طرية.',
      'Warm up your wrists and get into a push-up position on a soft floor.',
    ],
    steps: [
      [
        'انزل بصدرك بالراحة، وزق بقوة لحد ما رجليك وإيديك تسيب الأرض، ومد دراعاتك لقدام.',
        'Lower your chest slowly, then push so hard that your feet and hands leave the floor, and stretch your arms forward.',
      ],
      [
        'رجّع إيديك تحت كتافك وانزل عليها وكوعك متني شوية. ما تجرّبش التمرين ده قبل ما تتقن الضغط الانفجاري.',
        "Bring your hands back under your shoulders and land with your elbows slightly bent. Don't try this until you can do explosive push-ups.",
      ],
    ],
  },
  dataset_0508: {
    start: [
      'نام على ضهرك وركبك متنية ورجليك على الأرض وإيديك على صدرك.',
      'Lie on your back with your knees bent, your feet on the floor and your hands on your chest.',
    ],
    steps: [
      [
        'اغرز كعبك في الأرض كأنك بتشده ناحيتك، واطلع بالراحة لحد ما تقعد.',
        'Dig your heels into the floor as if to pull them towards you, and sit up slowly.',
      ],
      ['انزل بالراحة وكعبك لسه غارز في الأرض.', 'Roll down slowly with your heels still pressed down.'],
    ],
  },
  dataset_0517: {
    start: [
      'اقف ورجليك أوسع من كتافك والكيتل بل فوق راسك ودراعك مفرود، وإيدك الفاضية ورا ضهرك.',
      'Stand with your feet wide, the kettlebell overhead on a straight arm and your free hand behind your back.',
    ],
    steps: [
      [
        'عينك على الكيتل بل، وزق حوضك ناحية الدراع اللي شايله، وانزل بجسمك على الجنب التاني.',
        'Watch the kettlebell, push your hips towards the arm that holds it and lower your torso to the other side.',
      ],
      [
        'اطلع من نفس الطريق، وبدّل الناحية. ابدأ بوزن خفيف.',
        'Come up the same way, and change sides. Use a light weight at first.',
      ],
    ],
  },
  dataset_0628: {
    start: [
      'لو عندك أستيك، حطه حوالين فخادك. اقف وركبك متنية شوية ورجليك بعرض حوضك.',
      'Stand with your knees slightly bent and your feet hip-width apart, with a band around your thighs if you have one.',
    ],
    steps: [
      [
        'امشي بخطوات واسعة: كل رجل تخطي لقدام ولبرا.',
        'Walk in wide steps, putting each foot forward and out to the side.',
      ],
      [
        'ركبك بعيدة عن بعض طول الوقت. بعد كام خطوة ارجع لورا بنفس الطريقة.',
        'Keep your knees apart throughout. After a few steps, walk backwards the same way.',
      ],
    ],
  },
  dataset_3666: {
    start: [
      'اقف على جناب المشاية وركّب مشبك الأمان في هدومك، وشغّل الجهاز على سرعة قليلة.',
      'Stand on the edges beside the belt, clip the safety key to your clothes and start the belt slowly.',
    ],
    steps: [
      [
        'ارفع ميل المشاية شوية شوية، وامشي بخطوات طبيعية وضهرك مفرود.',
        'Raise the incline little by little. Walk naturally and keep your back straight.',
      ],
      [
        'امشي من غير ما تمسك في المسند. لو احتجته، قلّل الميل أو السرعة.',
        'Let go of the rails. If you need them, lower the incline or the speed.',
      ],
    ],
  },
  dataset_0258: {
    start: [
      'حط كفوفك على الأرض تحت كتافك وافرد جسمك على خط واحد من راسك لكعبك.',
      'Put your hands on the floor under your shoulders and keep your body in one straight line from head to heels.',
    ],
    steps: [
      [
        'انزل بصدرك وزق جسمك لفوق لحد ما دراعاتك تتفرد.',
        'Lower your chest, then push yourself up until your arms are straight.',
      ],
      [
        'سيب رجليك في مكانها، وانقل إيديك خطوة على الجنب زي عقرب الساعة، وكرر.',
        'Keep your feet in place and walk your hands one step to the side, as if moving round a clock face. Then do the next push-up.',
      ],
      ['في المجموعة الجاية لف في الاتجاه التاني.', 'In the next set, go round the other way.'],
    ],
  },
  dataset_0613: {
    start: [
      'نام على جنبك، ومد إيدك وراك وامسك كاحل رجلك اللي فوق.',
      'Lie on your side and hold the ankle of your top leg behind you.',
    ],
    steps: [
      [
        'خلّي ركبك جنب بعض، وقرّب كعبك من مؤخرتك لحد ما تحس بشد في فخدك من قدام.',
        'Keep your knees together and bring your top heel towards your glutes until you feel a stretch in the front of your thigh.',
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  dataset_0690: {
    start: [
      'اقعد على كرسي ورجليك ثابتة على الأرض وأوسع من حوضك.',
      'Sit on a chair with your feet flat and wider than your hips.',
    ],
    steps: [
      [
        'نزّل ضهرك فقرة فقرة لحد ما صدرك يبقى بين ركبك، وسيب راسك ودراعاتك نازلة.',
        'Round your back bit by bit and let your chest come down between your knees, with your head and arms hanging.',
      ],
      ['اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس بهدوء.', 'Hold for 20 to 30 seconds while you breathe calmly.'],
    ],
  },
  dataset_0778: {
    start: [
      'حط كفوفك على الأرض تحت كتافك وافرد جسمك على خط واحد من راسك لكعبك.',
      'Put your hands on the floor under your shoulders and keep your body in one straight line from head to heels.',
    ],
    steps: [
      [
        'انزل بصدرك وارفع ركبة من الجنب لحد الكوع اللي في ناحيتها.',
        'Lower your chest as you bring one knee out towards the elbow on the same side.',
      ],
      [
        'زق جسمك لفوق ورجّع رجلك على الأرض، وبدّل الرجل من غير ما حوضك يلف.',
        'Push up, put your foot back and switch legs without twisting your hips.',
      ],
    ],
  },
  dataset_1365: {
    start: [
      'اقعد أو اقف وضهرك مفرود، وشبّك إيديك قدام صدرك.',
      'Sit or stand tall and clasp your hands in front of your chest.',
    ],
    steps: [
      [
        'زق إيديك لقدام وقوّس أعلى ضهرك لحد ما تحس بشد بين لوحين كتافك.',
        'Push your hands forward and round your upper back until you feel a stretch between your shoulder blades.',
      ],
      ['اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس بهدوء.', 'Hold for 20 to 30 seconds while you breathe calmly.'],
    ],
  },
  dataset_1366: {
    start: [
      'نام على بطنك وكفوفك على الأرض جنب ضلوعك.',
      'Lie face down with your palms on the floor beside your ribs.',
    ],
    steps: [
      [
        'افرد دراعاتك وارفع صدرك وحوضك وفخادك عن الأرض، وانت ساند على كفوفك ووش رجليك.',
        'Straighten your arms and lift your chest, hips and thighs off the floor, resting on your palms and the tops of your feet.',
      ],
      [
        'خلّي كتافك لتحت، ووقّف لو أسفل ضهرك وجعك.',
        'Keep your shoulders down, and stop if your lower back hurts.',
      ],
      ['اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس بهدوء.', 'Hold for 20 to 30 seconds while you breathe calmly.'],
    ],
  },
  dataset_1389: {
    start: [
      'اقعد وافرد رجل واحدة، ولف حبل حوالين مشطها.',
      'Sit with one leg straight and a rope around the ball of that foot.',
    ],
    steps: [
      [
        'اسحب الحبل بالراحة عشان يلف بطن رجلك لبرا، لحد ما تحس بشد في قصبة رجلك من جوه.',
        'Pull the rope gently to turn the sole of your foot outwards until you feel a stretch along the inside of your shin.',
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  dataset_1419: {
    start: ['نام على ضهرك ودراعاتك مفرودة على الجنبين.', 'Lie on your back with your arms out to the sides.'],
    steps: [
      [
        'ارفع رجل مفرودة ونزّلها بالراحة للناحية التانية قريب من إيدك، وكتافك على الأرض.',
        'Raise one leg, keeping it straight, and lower it slowly across your body towards the opposite hand. Keep your shoulders on the floor.',
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  dataset_1512: {
    start: ['انزل على إيديك وركبك، وضهرك مفرود.', 'Get on your hands and knees with a flat back.'],
    steps: [
      [
        'امسك رجلك من ورا بالإيد العكسية وقرّب كعبك من مؤخرتك لحد ما تحس بشد في فخدك من قدام.',
        'Reach back, hold one foot with the opposite hand and bring the heel towards your glutes until you feel a stretch in the front of your thigh.',
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  dataset_1651: {
    start: [
      'اقف ورجليك بعرض حوضك، وفي كل إيد دمبل.',
      'Stand with your feet hip-width apart, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'انزل لانج ومرجح الدمبلين لقدام من جنب حوضك زي البولينج، وارفعهم لكتافك.',
        'Step into a lunge, swing the dumbbells forward past your hips as in bowling, and curl them to your shoulders.',
      ],
      ['نزّل دراعاتك وقوم، وبدّل رجلك.', 'Lower your arms, push back up and switch legs.'],
    ],
  },
  dataset_1686: {
    start: ['اقف ورجليك بعرض كتافك.', 'Stand with your feet shoulder-width apart.'],
    steps: [
      ['انزل سكوات وإيديك قدامك.', 'Squat down with your hands in front of you.'],
      [
        'اقف ومد إيديك لفوق على قد ما تقدر ولف صدرك لناحية. بدّل الناحية كل مرة.',
        'Stand up, reach as high as you can and turn your chest to one side. Switch sides every time.',
      ],
    ],
  },
  dataset_1708: {
    start: [
      'نام على ضهرك وارفع رجل مفرودة، وخلّي زميلك يمسك كعبها.',
      'Lie on your back with one leg straight up and let a partner hold that heel.',
    ],
    steps: [
      [
        'خلّي زميلك يزق مشط رجلك ناحيتك بالراحة، وقولّه «كفاية» أول ما تحس بشد في السمانة.',
        'Let your partner push the ball of your foot gently towards you, and say “stop” as soon as you feel a stretch in your calf.',
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  dataset_1713: PARTNER_QUAD_STRETCH,
  dataset_1714: PARTNER_QUAD_STRETCH,
  dataset_1314: {
    start: [
      'انزل على ركبك ونام ببطنك على كورة التوازن.',
      'Kneel on the floor and lie with your stomach on a stability ball.',
    ],
    steps: [
      ['ارفع صدرك لحد ما ضهرك يتفرد.', 'Lift your chest until your back is straight.'],
      [
        'وقّف لما جسمك يبقى خط واحد، وانزل بالراحة.',
        'Come up only until your body is in a straight line, then lower yourself slowly.',
      ],
    ],
  },
  dataset_0721: {
    start: ['مد دراعك قدامك وكفك لتحت.', 'Stretch one arm out in front of you with your palm down.'],
    steps: [
      [
        'بإيدك التانية ميّل رسغك بالراحة على الجنب ناحية صباعك الصغير، لحد ما تحس بشد في رسغك من ناحية صباعك الكبير.',
        'With the other hand, gently bend your wrist sideways towards the little finger until you feel a stretch on the thumb side.',
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  dataset_3213: {
    start: [
      'اقف ورجليك أوسع من كتافك وركبك متنية شوية.',
      'Stand with your feet wider than your shoulders and your knees slightly bent.',
    ],
    steps: [
      ['ميّل من حوضك ومد إيديك لصوابع رجل واحدة.', 'Bend from your hips and reach for the toes of one foot.'],
      [
        'اطلع بالراحة وانت بتاخد نفس، وانزل بإيديك ناحية الرجل التانية.',
        'Come up slowly as you breathe in, then reach for the other foot.',
      ],
    ],
  },
  dataset_3644: {
    start: [
      'اقف ورجليك بعرض حوضك، وامسك الوزن بإيديك الاتنين.',
      'Stand with your feet hip-width apart, holding the weight in both hands.',
    ],
    steps: [
      [
        'خد خطوة واسعة لقدام وانزل لانج وانت بتمرجح الوزن لمستوى صدرك.',
        'Take a long step forward into a lunge as you swing the weight up to chest height.',
      ],
      [
        'زق الأرض برجلك اللي قدام وارجع اقف وانت بتنزّل الوزن، وبدّل رجلك.',
        'Push yourself up with your front leg as you lower the weight, then switch legs.',
      ],
    ],
  },
  wger_821: {
    start: [
      'سخّن صوابعك، واتعلق بيها في حرف لوحة التسلق ودراعاتك مفرودة وجسمك ثابت.',
      'Warm up your fingers. Then hang from an edge of the fingerboard with your arms straight and your body still.',
    ],
    steps: [
      [
        'نزّل كتافك واسحب جسمك لفوق لحد ما دقنك توصل لمستوى اللوحة.',
        'Lower your shoulders and pull yourself up until your chin is level with the board.',
      ],
      [
        'انزل بالراحة لحد ما دراعاتك تتفرد، من غير مرجحة.',
        'Come down slowly until your arms are straight, without swinging.',
      ],
    ],
  },
  wger_1092: {
    start: [
      'اقف على مسافة دراع من الكيس ورجل قدام التانية وركبك متنية شوية، وإيديك مرفوعة قدام وشك.',
      "Stand at arm's length from the bag with one foot forward, your knees slightly bent and your hands up in front of your face.",
    ],
    steps: [
      [
        'اضرب ولف حوضك وكتفك مع كل لكمة، ورجّع إيدك على طول تحمي وشك.',
        'Turn your hip and shoulder into each punch, and bring your hand back at once to guard your face.',
      ],
      ['البس جوانتي ملاكمة، وخد راحة بين الجولات.', 'Wear boxing gloves, and rest between rounds.'],
    ],
  },
  wger_1105: {
    start: [
      'اقعد على حرف بنش أو على الأرض، وميّل لورا واسند على إيديك.',
      'Sit on the edge of a bench or on the floor and lean back on your hands.',
    ],
    steps: [
      ['هات ركبك الاتنين ناحية صدرك.', 'Bring both knees towards your chest.'],
      [
        'افرد رجليك بالراحة من غير ما تلمس الأرض.',
        'Straighten your legs slowly without letting your feet touch the floor.',
      ],
    ],
  },
  wger_1400: {
    start: [
      'نام على ضهرك وارفع رجل مفرودة، وامسكها من ورا الركبة بالإيد العكسية.',
      'Lie on your back, raise one straight leg and hold it behind the knee with the opposite hand.',
    ],
    steps: [
      [
        'عدّي رجلك بالراحة فوق جسمك للناحية التانية لحد ما تحس بشد في فخدك من ورا، وحوضك على الأرض.',
        'Keep your hips on the floor and bring your leg slowly across your body until you feel a stretch in the back of your thigh.',
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  wger_607: {
    start: [
      'نام على ضهرك وركبك متنية وثبّت رجليك لو احتجت.',
      'Lie on your back with your knees bent. Put your feet under something firm if needed.',
    ],
    steps: [
      ['اطلع ولف صدرك ناحية ركبة واحدة.', 'Come up and turn your chest towards one knee.'],
      [
        'انزل بالراحة بنفس الطريقة، وبدّل الناحية في كل عدّة.',
        'Roll down slowly the same way, and switch sides with every rep.',
      ],
    ],
  },
  wger_1479: {
    start: [
      'نام على ضهرك وركبك متنية وثبّت رجليك لو احتجت.',
      'Lie on your back with your knees bent. Put your feet under something firm if needed.',
    ],
    steps: [
      [
        'اطلع بضهرك واحدة واحدة لحد ما تقعد، وقرّب كوعك من الركبة العكسية.',
        'Roll up to sitting bit by bit and push one elbow towards the opposite knee.',
      ],
      [
        'انزل بالراحة بنفس الطريقة، وبدّل الناحية في كل عدّة.',
        'Roll down slowly the same way, and switch sides with every rep.',
      ],
    ],
  },
  wger_1840: {
    start: [
      'نام على ضهرك وارفع رجل وركبتها متنية فوق حوضك، وامسك فخدك من ورا بإيديك الاتنين.',
      'Lie on your back and hold the back of one thigh with both hands, with that knee bent above your hips.',
    ],
    steps: [
      [
        'افرد الركبة دي بالراحة لحد ما تحس بشد في فخدك من ورا، ومش لازم تتفرد للآخر.',
        "Straighten that knee slowly until you feel a stretch in the back of your thigh. The knee doesn't have to be fully straight.",
      ],
      [
        'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
        'Hold for 20 to 30 seconds while you breathe, then change sides.',
      ],
    ],
  },
  dataset_0204: {
    start: [
      'اقف قدام كيبل عالي وامسك الحبل، وكوعك لازق في جنبك.',
      'Stand facing a high cable with your elbows tight to your sides, holding the rope.',
    ],
    steps: [
      [
        'زق الحبل لتحت ولورا لحد ما دراعاتك تتفرد وإيديك تبقى جنب حوضك.',
        'Push the rope down and back until your arms are straight and your hands are beside your hips.',
      ],
      ['ارجع بالراحة وحرّك ساعدك بس.', 'Return slowly, moving only your forearms.'],
    ],
  },
  dataset_1275: DROP_PUSH_UP,
  dataset_1310: {
    start: [
      'اتعلم الحركة الأول من غير وزن، وبعدين البس سديري أوزان.',
      'Learn the movement without weight first, then wear a weighted vest.',
    ],
    steps: [HANDS_ON_STEPS, ...DROP_PUSH_UP.steps],
  },
};
