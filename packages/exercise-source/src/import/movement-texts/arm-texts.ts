/*
 * Holds the Arabic and English instructions for curls, triceps work and wrist work as plain data,
 * which movementTexts can turn into sentences. The first move whose name pattern and tools both
 * fit wins, so narrow moves must stand above broad ones, and each table ends with an unconditional
 * move. A `start` is a whole sentence with its full stop, while an `at` has none at its end
 * because startOf adds it. Placeholders such as {weight} are filled in later. Some later
 * replacements look for exact words, so rewording a phrase in one language can quietly switch them
 * off.
 */
import { GYM_NAMES, namePattern } from '@velmo/exercise-catalog/making';
import type { FamilyTexts, Phrase } from './phrases';

/**
 * Shared by the curl move for preacher, concentration, prone and similar names and by the machine
 * move, so an edit here changes both. Unlike CURL_UP it doesn't put the elbows by the sides, since
 * in these positions the upper arms rest on a pad or a thigh or hang down. The plural wording is
 * the base form, which `filled` turns into the singular for one arm. For an alternating dumbbell
 * curl the steps become “Curl one dumbbell towards your shoulder without moving your upper arm.”
 * and “Lower the dumbbell slowly and stop just before your elbow is straight.”
 */
const CURL_WITH_UPPER_ARMS_STILL: readonly Phrase[] = [
  [
    'ارفع {weight} ناحية كتافك وكوعك ثابت مكانه.',
    'Curl {weight} towards your shoulders without moving your upper arms.',
  ],
  [
    'نزّل {weight} بالراحة، ووقّف قبل ما كوعك يتفرد على الآخر.',
    'Lower {weight} slowly and stop just before your elbows are straight.',
  ],
];

/**
 * First step of the last two curl moves, the one for lying and the general one. They differ in the
 * second step only, where the general move also warns against swinging the body. It says that the
 * elbows stay by the sides, so moves for which that doesn't hold, such as incline, bayesian and
 * pad curls, stand above those two and bring their own steps. For one arm “your shoulders”, “your
 * elbows” and “your sides” all become singular, so keep these words in a form that `singular` and
 * `arabicSingular` recognize.
 */
const CURL_UP: Phrase = [
  'ارفع {weight} لحد كتافك وكوعك ثابت جنب جسمك.',
  'Curl {weight} up to your shoulders with your elbows by your sides.',
];

/**
 * `starts` and `moves` are searched separately, so the place and the steps can come from entries
 * with different conditions; a move with its own `start` skips `starts`. “incline spider curl”
 * gets the face-down start, and the lookahead in the incline move passes it over, so the later
 * move that lists “spider” can supply the steps. “standing concentration” must stay above
 * “concentration”, or the lifter would be told to sit. {take} marks a load picked up before
 * getting into place, {hold} one named behind the place. An English {hold} inside an `at` also
 * satisfies TELLS_HOLD, which keeps startOf from adding a second one.
 */
export const CURL_TEXTS: FamilyTexts = {
  starts: [
    {
      when: /preacher|peacher|scott/,
      at: [
        '{take}اسند أعلى دراعاتك على المسند المايل',
        '{take}Rest the backs of your upper arms on the sloped pad',
      ],
    },
    {
      when: /prone|spider|high bench/,
      at: [
        '{take}نام على بطنك على بنش مايل وسيب دراعاتك نازلة لتحت',
        '{take}Lie face down on an incline bench and let your arms hang straight down',
      ],
    },
    {
      when: /standing (?:one arm )?concentration/,
      at: [
        'اقف و{take}ميّل لقدام وسيب دراعاتك نازلة لتحت',
        '{take}Stand, lean forward and let your arms hang straight down',
      ],
    },
    {
      when: /concentration/,
      at: [
        '{take}اقعد وميّل لقدام، واسند كل كوع على فخد من جوه',
        '{take}Sit, lean forward and rest your elbows against the inside of your thighs',
      ],
    },
    {
      when: /overhead|high/,
      tools: ['cable'],
      at: [
        'اقف بين كيبلين عاليين، وفي كل إيد مقبض، ودراعاتك مفرودة على الجنبين في مستوى كتافك',
        'Stand between two high cables with a handle in each hand and your arms out to the sides at shoulder height',
      ],
    },
    {
      when: /bayesian/,
      at: [
        'ادّي ضهرك لكيبل واطي{hold}، ودراعك ورا جسمك شوية',
        'Stand with your back to a low cable{hold}. Keep your arms slightly behind your body',
      ],
    },
    {
      tools: ['straps'],
      at: [
        'اقف ووشك للحبال المعلقة{hold}، وميّل لورا وجسمك مفرود',
        'Face the straps and lean back with a straight body{hold}',
      ],
    },
    {
      tools: ['machine'],
      at: [
        'اقعد على جهاز الباي واسند أعلى دراعاتك على المسند',
        'Sit at the curl machine with your upper arms on the pad',
      ],
    },
  ],
  moves: [
    {
      when: /curl-up/,
      start: [
        'نام على ضهرك، اتني ركبة وافرد الرجل التانية، وحط إيديك تحت أسفل ضهرك.',
        'Lie on your back with one knee bent, the other leg straight and your hands under your lower back.',
      ],
      steps: [
        [
          'ارفع راسك وكتافك عن الأرض شوية من غير ما تفرد ضهرك على الأرض.',
          'Lift your head and shoulders just off the floor without flattening your back.',
        ],
        ['اثبت ثواني وانت بتتنفس، وانزل بالراحة.', 'Hold for a few breaths, then come down slowly.'],
      ],
    },
    {
      when: /mu.eca/,
      start: [
        '{take}اقعد واسند سواعدك على فخادك وكفوفك لفوق.',
        '{take}Sit with your forearms on your thighs and your palms up.',
      ],
      steps: [
        [
          'نزّل {weight} بالراحة وسيب رسغك يتني لتحت.',
          'Lower {weight} slowly, letting your wrists bend back.',
        ],
        [
          'اتني رسغك لفوق على قد ما تقدر من غير ما تحرّك ساعدك.',
          'Curl your wrists up as far as they go without moving your forearms.',
        ],
      ],
    },
    {
      when: /waiter/,
      start: [
        'اقف وامسك دمبل واحد بالطول، وكفوفك مفتوحة تحت طارته اللي فوق.',
        'Stand and hold one dumbbell upright, with its upper end resting on both palms.',
      ],
      steps: [
        [
          'اتني كوعك وارفع الدمبل بالطول لحد صدرك.',
          'Bend your elbows and raise the dumbbell to your chest, keeping it upright.',
        ],
        ['نزّل الدمبل بالراحة وكوعك جنب جسمك.', 'Lower the dumbbell slowly with your elbows by your sides.'],
      ],
    },
    {
      when: /drag/,
      steps: [
        [
          'اسحب {weight} لفوق قريب من جسمك وارجع بكوعك لورا.',
          'Pull {weight} up close to your body while your elbows move back.',
        ],
        [
          'وقّف عند أسفل صدرك ونزّل {weight} بالراحة من نفس الطريق.',
          'Stop just below chest height and lower {weight} slowly along the same path.',
        ],
      ],
    },
    {
      when: namePattern(GYM_NAMES.turnOverCurl),
      steps: [
        [
          'ارفع {weight} وكفوفك لفوق، ولما توصل فوق لف إيديك لحد ما كفوفك تبص لقدام.',
          'Curl {weight} with your palms up, then turn your palms away from you at the top.',
        ],
        [
          'نزّل {weight} بالراحة وكفوفك لتحت، ولما توصل تحت لف كفوفك لفوق تاني.',
          'Lower {weight} slowly with your palms down, and turn your palms up again at the bottom.',
        ],
      ],
    },
    {
      when: /cross[- ]body/,
      steps: [
        [
          'اتني كوع واحد وارفع الدمبل قدام جسمك ناحية الكتف التاني.',
          'Curl one dumbbell across your body towards the opposite shoulder.',
        ],
        [
          'نزّل الدمبل بالراحة وكرر بالإيد التانية.',
          'Lower the dumbbell slowly and repeat with the other arm.',
        ],
      ],
    },
    {
      when: /press|overhead extension/,
      steps: [
        [
          'ارفع {weight} لحد كتافك من غير ما تتمرجح، وزق{it} لفوق لحد ما دراعاتك تتفرد.',
          'Curl {weight} to your shoulders without swinging, then press {it} overhead until your arms are straight.',
        ],
        [
          'الأول نزّل {weight} لكتافك، وبعدين لتحت بالراحة لحد ما دراعاتك تتفرد.',
          'Bring {weight} down to your shoulders first, then lower {it} slowly until your arms are straight.',
        ],
      ],
    },
    {
      when: /squat/,
      at: [
        '{take}انزل في سكوات واسند كل كوع على فخد من جوه',
        '{take}Sit into a squat and rest your elbows against the inside of your thighs',
      ],
      steps: [
        [
          'اتني كوعك وهات {weight} ناحية كتافك وانت لسه في السكوات.',
          'Curl {weight} towards your shoulders while you stay in the squat.',
        ],
        [
          'افرد دراعاتك بالراحة، وقوم لما تخلّص العدّات.',
          'Straighten your arms slowly, and stand up when the set is done.',
        ],
      ],
    },
    {
      tools: ['straps'],
      steps: [
        [
          'اتني كوعك وهو عالي، واسحب جسمك ناحية إيديك.',
          'Bend your elbows and pull your body towards your hands, keeping your elbows high.',
        ],
        ['ارجع بالراحة وجسمك لسه على خط واحد.', 'Return slowly, keeping your body in one line.'],
      ],
    },
    {
      tools: ['none'],
      at: ['اقعد وامسك فخدك من ورا بإيدك', 'Sit and take hold of the back of your thigh with your hand'],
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
    {
      when: /overhead|high(?! bench)/,
      tools: ['cable'],
      steps: [
        [
          'اتني كوعك وهات إيديك ناحية ودانك، وكوعك ثابت في مستوى كتفك.',
          'Bend your elbows and bring your hands towards your ears, keeping your elbows at shoulder height.',
        ],
        ['افرد دراعاتك بالراحة.', 'Straighten your arms slowly.'],
      ],
    },
    {
      when: /bayesian/,
      steps: [
        [
          'اتني كوعك وارفع {weight} من غير ما كوعك يطلع لقدام.',
          'Curl {weight} up without moving your elbow forward.',
        ],
        [
          'نزّل {weight} بالراحة لحد ما دراعك يتفرد وتحس بشد في الباي.',
          'Lower {weight} slowly until your arm is straight and you feel your biceps stretch.',
        ],
      ],
    },
    {
      when: /^(?!.*\b(?:prone|spider)\b).*incline/,
      steps: [
        ['ارفع {weight} وكوعك ثابت ورا جسمك.', 'Curl {weight} up, keeping your elbows behind your body.'],
        [
          'نزّل {weight} بالراحة لحد ما دراعاتك تتفرد وتحس بشد في الباي.',
          'Lower {weight} slowly until your arms are straight and you feel your biceps stretch.',
        ],
      ],
    },
    {
      when: /preacher|peacher|scott|concentration|prone|spider|high bench/,
      steps: CURL_WITH_UPPER_ARMS_STILL,
    },
    { tools: ['machine'], steps: CURL_WITH_UPPER_ARMS_STILL },
    {
      when: /lying/,
      steps: [
        CURL_UP,
        ['نزّل {weight} بالراحة لحد ما دراعاتك تتفرد.', 'Lower {weight} slowly until your arms are straight.'],
      ],
    },
    {
      steps: [
        CURL_UP,
        [
          'نزّل {weight} بالراحة لحد ما دراعاتك تتفرد، من غير ما تتمرجح بضهرك.',
          'Lower {weight} slowly until your arms are straight, without swinging your body.',
        ],
      ],
    },
  ],
};

/**
 * Takes the place of the usual words for {hold} when a triceps exercise is done lying with a
 * cable, because the load then has to be reached for behind the head. It opens with its own
 * punctuation, as it is joined directly to the place, and has no full stop, as startOf puts one
 * behind {hold}. The {weight} and {grip} inside it survive until `filled` runs, which comes after
 * withHeld. Since the English already says “cable”, withCable leaves the sentence alone and
 * doesn't add a second “low cable”. One arm and both arms share the phrase, as `filled` makes the
 * singular.
 */
const CABLE_BEHIND_HEAD: Phrase = [
  '، وامسك {weight} من كيبل واطي ورا راسك{grip}',
  '. Reach back to a low cable and hold {weight}{grip}',
];

/**
 * Order decides between lying, pushdown and overhead work. The lying move stands above the cable
 * and band pushdown, whose pattern includes “press”, so a cable exercise named both “lying” and
 * “press” is told to lie down. A cable or band exercise without any clue becomes a pushdown, and
 * what is left goes overhead. `at: 'flat'` is only a default: a position read from the name, such
 * as incline, goes before it. In the lying move “Start with your arms straight over your chest,”
 * is matched word for word, comma included, by the smith entry of OWN_WORDS, which turns it into
 * unhooking the bar.
 */
export const TRICEPS_TEXTS: FamilyTexts = {
  cables: { one: CABLE_BEHIND_HEAD, both: CABLE_BEHIND_HEAD },
  moves: [
    {
      when: namePattern(GYM_NAMES.barToThroatPress),
      at: 'flat',
      steps: [
        [
          'نزّل {weight} ناحية أعلى صدرك وكوعك لقدام.',
          'Lower {weight} towards your upper chest with your elbows forward.',
        ],
        [
          'افرد دراعاتك لفوق. ابدأ بوزن خفيف وخلّي حد جنبك يسندك.',
          'Press {weight} back up until your arms are straight. Start with a light weight and have someone beside you.',
        ],
      ],
    },
    {
      when: namePattern(GYM_NAMES.elbowsOutTricepsPress),
      at: 'flat',
      steps: [
        [
          'افرد دراعاتك فوق صدرك، وافتح كوعك لبرا ونزّل {weight} لحد صدرك.',
          'Start with your arms straight over your chest, then point your elbows out and lower {weight} to your chest.',
        ],
        [
          'افرد دراعاتك لفوق تاني من غير ما كتافك تتحرك.',
          'Straighten your elbows again without moving your shoulders.',
        ],
      ],
    },
    {
      when: /towel/,
      start: [
        'اقف وامسك طرف فوطة ورا راسك بإيد، وطرفها التاني ورا ضهرك بالإيد التانية، أو خلّي حد يمسكه.',
        'Stand and hold one end of a towel behind your head with one hand. Take the other end behind your back with your free hand, or have a partner hold it.',
      ],
      steps: [
        [
          'افرد دراعك لفوق، وإيدك التانية أو زميلك بيشد الطرف التاني من الفوطة لتحت بالراحة.',
          'Straighten your arm upwards while your free hand or your partner gently pulls down on the other end of the towel.',
        ],
        [
          'ارجع بالراحة وكوعك قريب من راسك، وبدّل إيدك لما تخلّص.',
          'Lower your hand slowly, keeping your elbow close to your head, and change arms after the set.',
        ],
      ],
    },
    {
      when: /kick ?back|bent[- ]over|old school/,
      start: [
        'اقف أو اقعد و{take}ميّل لقدام وضهرك مفرود، وكوعك متني جنب جسمك.',
        '{take}Stand or sit, lean forward with a flat back and keep your elbows bent by your sides.',
      ],
      steps: [
        ['زق إيديك لورا لحد ما دراعاتك تتفرد.', 'Push your hands back until your arms are straight.'],
        [
          'ارجع بالراحة من غير ما كوعك ينزل.',
          'Bend your arms again slowly without letting your elbows drop.',
        ],
      ],
    },
    {
      when: /body-?ups?|plank-to-elbow/,
      start: [
        'خد وضع البلانك على سواعدك وجسمك خط واحد.',
        'Get into a forearm plank with your body in one line.',
      ],
      steps: [
        [
          'اضغط بكفوفك على الأرض وافرد كوعك لحد ما ترفع سواعدك عنها.',
          'Press into your palms and straighten your elbows until your forearms leave the floor.',
        ],
        [
          'انزل على سواعدك بالراحة وحوضك ثابت.',
          'Slowly lower yourself onto your forearms again, keeping your hips still.',
        ],
      ],
    },
    {
      tools: ['none', 'straps'],
      start: [
        'اسند إيديك على بار واطي وميّل لقدام وجسمك مفرود.',
        'Put your hands on a low bar and lean forward with a straight body.',
      ],
      steps: [
        [
          'اتني كوعك بس، وانزل براسك ناحية إيديك.',
          'Bend only your elbows and lower your head towards your hands.',
        ],
        [
          'افرد كوعك وزق جسمك لفوق. كل ما تميل أكتر، التمرين يبقى أصعب.',
          'Straighten your elbows to push back up. The lower you lean, the harder it gets.',
        ],
      ],
    },
    {
      tools: ['machine'],
      at: [
        'اقعد على جهاز التراي واسند أعلى دراعاتك على المسند',
        'Sit at the triceps machine with your upper arms on the pad',
      ],
      steps: [
        ['زق {weight} لحد ما دراعاتك تتفرد.', 'Push {weight} until your arms are straight.'],
        ['ارجع بالراحة من غير ما الأوزان تخبط.', 'Return slowly, and stop before the weights touch.'],
      ],
    },
    {
      when: /lying|skull|floor|across face|face press|to chin|supine|internal rotation/,
      at: 'flat',
      steps: [
        [
          'افرد دراعاتك فوق صدرك، واتني كوعك بس، لحد ما إيديك تقرب من جبهتك.',
          'Start with your arms straight over your chest, then bend only your elbows until your hands are near your forehead.',
        ],
        [
          'افرد دراعاتك تاني من غير ما كوعك يتحرك أو يفتح لبرا.',
          'Straighten your arms again, keeping your upper arms still and your elbows in.',
        ],
      ],
    },
    {
      when: /push ?down|pull-down|press/,
      tools: ['cable', 'band'],
      at: [
        'اقف قدام كيبل عالي{hold}، وكوعك لازق في جنبك',
        'Stand facing a high cable{hold}. Keep your elbows tight to your sides',
      ],
      steps: [
        ['زق {weight} لتحت لحد ما دراعاتك تتفرد.', 'Push {weight} down until your arms are straight.'],
        [
          'ارجع بالراحة لحد ما ساعدك يوازي الأرض، وكوعك في مكانه.',
          'Return slowly until your forearms are parallel to the floor, keeping your elbows still.',
        ],
      ],
    },
    {
      when: /overhead|behind|high pulley|low/,
      tools: ['cable', 'band'],
      at: [
        'اقف وضهرك للكيبل{hold}، وخد خطوة لقدام',
        'Stand with your back to the cable{hold}. Take a step forward',
      ],
      steps: [
        [
          'ابدأ وإيديك ورا راسك وكوعك لقدام، وافرد دراعاتك لفوق ولقدام.',
          'Start with your hands behind your head and your elbows forward, then straighten your arms up and forward.',
        ],
        [
          'اتني كوعك تاني بالراحة، وخلّيه قريب من راسك.',
          'Slowly bend your elbows again, with your upper arms close to your head.',
        ],
      ],
    },
    {
      when: /incline|decline|ball|rocking|elbow press|^(?!.*\b(?:seated|standing)\b).*barbell$/,
      tools: ['bar', 'dumbbell', 'smith', 'cable'],
      at: 'flat',
      steps: [
        [
          'افرد دراعاتك فوق صدرك، واتني كوعك بس ونزّل {weight} ناحية راسك.',
          'Start with your arms straight over your chest, then bend only your elbows to lower {weight} towards your head.',
        ],
        [
          'افرد دراعاتك تاني من غير ما كوعك يفتح لبرا.',
          'Straighten your arms again without letting your elbows move out to the sides.',
        ],
      ],
    },
    {
      tools: ['cable', 'band'],
      at: [
        'اقف قدام كيبل عالي{hold}، وكوعك لازق في جنبك',
        'Stand facing a high cable{hold}. Keep your elbows tight to your sides',
      ],
      steps: [
        ['افرد دراعاتك على الآخر.', 'Straighten your arms fully.'],
        ['ارجع بالراحة وحرّك ساعدك بس.', 'Bring your hands back slowly, moving only your forearms.'],
      ],
    },
    {
      steps: [
        [
          'ارفع {weight} فوق راسك، واتني كوعك بس، لحد ما إيديك تنزل ورا راسك.',
          'Raise {weight} overhead, then bend only your elbows until your hands are behind your head.',
        ],
        [
          'افرد دراعاتك لفوق تاني، وكوعك قريب من راسك وبطنك مشدودة.',
          'Straighten your arms up again, with your elbows close to your head and your abs tight.',
        ],
      ],
    },
  ],
};

/**
 * The forearm-support starts keep the wording “your thighs or a bench” and “your knees or the
 * edge” because onBench cuts out the first half of each when the name contains “bench”. The plain
 * start then reads “Rest your forearms on a bench, with your palms up and your hands past the
 * edge.” Reworded, it would offer the thighs again. The order runs from special grips through
 * reverse and neutral to palms up, which catches every other name. The pronation move tells the
 * change of arms itself; tellsSwitch sees “change”, so remarksOn doesn't add the same advice
 * twice.
 */
export const WRIST_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /pronat|supinat/,
      start: [
        'نام على ضهرك وكوعك متني ومسنود على الأرض، وفي إيدك دمبل خفيف.',
        'Lie on your back with one elbow bent and resting on the floor, holding a light dumbbell in that hand.',
      ],
      steps: [
        [
          'لف إيدك بالراحة لناحية على قد ما يريّحك، وبعدين للناحية التانية.',
          'Turn your hand slowly one way, as far as is comfortable, then the other way.',
        ],
        ['خلّي الوزن خفيف والحركة من الساعد بس.', 'Use a light weight and move only your forearm.'],
        ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
      ],
    },
    {
      when: /roller/,
      start: [
        'اقف وامسك عصاية متعلق فيها وزن بحبل، ودراعاتك مفرودة قدامك.',
        'Stand with your arms out in front, holding a stick with a weight hanging from it on a cord.',
      ],
      steps: [
        [
          'لف العصاية بإيديك بالتبادل لحد ما الوزن يطلع.',
          'Turn the stick hand over hand until the weight has come all the way up.',
        ],
        ['نزّل الوزن بنفس الطريقة وبالراحة.', 'Lower the weight the same way, slowly.'],
      ],
    },
    {
      when: /pinch/,
      start: [
        'اقف وامسك طارة أو اتنين من الحرف بين صباعك الكبير وباقي صوابعك.',
        'Stand and pinch one or two plates by the rim between your fingers and thumb.',
      ],
      steps: [
        [
          'اثبت ودراعك نازل جنبك وكتفك مرتاح.',
          'Hold the weight with your arm down by your side and your shoulder relaxed.',
        ],
        ['وقّف قبل ما الطارة تفلت، وبدّل إيدك.', 'Stop before the plates slip, then change hands.'],
      ],
    },
    {
      when: /\bhand grip|gripper|squeeze/,
      start: [
        'امسك الجريبر في إيدك وكوعك متني جنب جسمك.',
        'Hold a hand gripper with your elbow bent by your side.',
      ],
      steps: [
        [
          'اقفل إيدك على المقبض بقوة لحد الآخر واثبت ثانية.',
          'Squeeze hard until your hand is closed, and hold for a second.',
        ],
        [
          'افتح إيدك بالراحة، وبدّل إيدك لما تخلّص.',
          'Open your hand slowly, and change hands after your last rep.',
        ],
      ],
    },
    {
      when: /finger/,
      start: [
        '{take}سيب دراعاتك نازلة لتحت وكفوفك لقدام.',
        '{take}Let your arms hang down with your palms forward.',
      ],
      steps: [
        ['افتح صوابعك شوية ونزّل {weight} لحد أطرافها.', 'Let {weight} roll down to your fingertips.'],
        [
          'اقفل صوابعك ورجّع {weight} لكفوفك بالراحة.',
          'Close your fingers to roll {weight} back into your palms.',
        ],
      ],
    },
    {
      when: /standing back/,
      at: [
        'اقف وامسك {weight} ورا ضهرك وكفوفك لورا',
        'Stand holding {weight} behind your back with your palms facing back',
      ],
      steps: [
        [
          'اتني رسغك لفوق على قد ما تقدر ودراعاتك مفرودة.',
          'Keep your arms straight and curl your wrists up as far as they go.',
        ],
        [
          'نزّل {weight} بالراحة لحد ما صوابعك تفتح شوية.',
          'Lower {weight} slowly until your fingers open a little.',
        ],
      ],
    },
    {
      when: /revers|palms down|extens/,
      start: [
        '{take}اسند سواعدك على فخادك أو على بنش، وإيديك قدام ركبك أو برا حرف البنش وكفوفك لتحت.',
        '{take}Rest your forearms on your thighs or a bench, with your palms down and your hands past your knees or the edge.',
      ],
      steps: [
        ['ارفع ضهر إيديك لفوق من الرسغ بس.', 'Lift the backs of your hands, moving only your wrists.'],
        ['نزّل إيديك بالراحة على قد ما يريّحك.', 'Lower your hands slowly as far as is comfortable.'],
      ],
    },
    {
      when: /neutral/,
      start: [
        '{take}اسند سواعدك على فخادك أو على بنش، وإيديك قدام ركبك أو برا حرف البنش وصباعك الكبير لفوق.',
        '{take}Rest your forearms on your thighs or a bench, with your thumbs up and your hands past your knees or the edge.',
      ],
      steps: [
        [
          'حرّك رسغك بس، وارفع صباعك الكبير ناحية السقف.',
          'Lift your thumbs towards the ceiling, moving only your wrists.',
        ],
        ['نزّل إيديك بالراحة من غير ما تحرّك سواعدك.', 'Lower your hands slowly without moving your forearms.'],
      ],
    },
    {
      start: [
        '{take}اسند سواعدك على فخادك أو على بنش، وإيديك قدام ركبك أو برا حرف البنش وكفوفك لفوق.',
        '{take}Rest your forearms on your thighs or a bench, with your palms up and your hands past your knees or the edge.',
      ],
      steps: [
        [
          'نزّل {weight} بالراحة وسيب رسغك يتني لتحت.',
          'Lower {weight} slowly, letting your wrists bend back.',
        ],
        ['اتني رسغك لفوق من غير ما تحرّك ساعدك.', 'Curl your wrists up without moving your forearms.'],
      ],
    },
  ],
};
