/*
 * Holds instruction texts for families of skill and power exercises, with one exported table per
 * family. A table lists moves; some carry a `when` pattern for a narrower variant, and where a
 * move without a pattern is also present it comes last, so a first-fit reader meets the specific
 * texts before the general one. Each move has a starting phrase and ordered steps, written in
 * Arabic and then English. Tokens such as `{weight}` sit in ordinary quoted strings, so they
 * remain literal text in these tables. The two phrases at the top are shared by the L-sit and
 * V-sit moves, which begin alike and then part.
 */
import type { FamilyTexts, Phrase } from './phrases';

/**
 * Start shared by the `/^v-sit/` move and the general move at the end of L_SIT_TEXTS. Legs are
 * straight and the hands are beside the hips, which is the position OFF_THE_FLOOR pushes up from,
 * so the two phrases need to change together. The foot-supported variant has its own start because
 * its heels remain on the floor.
 */
const FLOOR_SIT: Phrase = [
  'اقعد ورجليك مفرودة وكفوفك على الأرض أو على مقابض جنب حوضك.',
  'Sit with your legs straight and your hands on the floor or on handles beside your hips.',
];
/**
 * First step after FLOOR_SIT in both moves that use it. It ends with hips and legs clear of the
 * floor, and the steps that follow rely on that: one raises the legs further, the other simply
 * holds. The foot-supported variant can't reuse it, since there only the hips lift.
 */
const OFF_THE_FLOOR: Phrase = [
  'زق بإيديك لتحت لحد ما حوضك ورجليك يسيبوا الأرض.',
  'Press your hands down until your hips and legs leave the floor.',
];

/**
 * A name such as "clean and jerk" or "clean and press" fits the first move, which goes overhead
 * and comes down in two stages, shoulders and then floor. A plain "clean" fits only the second,
 * which starts from a hang in front of the shins and ends standing. In Arabic, `{it}` is joined to
 * the verb without a space, so its replacement has to be an attached pronoun. The two languages
 * needn't carry the same tokens: in the last step only the English has `{weight}`.
 */
export const CLEAN_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /jerk|press/,
      start: [
        'اقف وقصبة رجلك قريبة من {weight}. ميّل من حوضك واتني ركبك وضهرك مفرود، وامسك{it} كويس.',
        'Stand with {weight} close to your shins. Bend your hips and knees, keep your back flat and grip {weight} firmly.',
      ],
      steps: [
        [
          'افرد حوضك بقوة وارفع {weight} لكتافك وكوعك يلف لقدام.',
          'Straighten your hips fast, bring {weight} to your shoulders and turn your elbows forward.',
        ],
        [
          'اتني ركبك شوية وافردها بسرعة وزق الوزن فوق راسك. نزّله لكتافك الأول، وبعدين للأرض.',
          'Bend your knees a little, straighten them fast and press the weight overhead. Lower it to your shoulders first, then to the floor.',
        ],
      ],
    },
    {
      start: [
        'امسك {weight} وميّل من حوضك بضهر مفرود وركبك متنية شوية، لحد ما إيديك تبقى قدام قصبة رجلك.',
        'Hold {weight}. Bend forward at your hips with a flat back and your knees slightly bent, until your hands are in front of your shins.',
      ],
      steps: [
        [
          'افرد حوضك بقوة، وطلّع {weight} قريب من جسمك.',
          'Straighten your hips fast and pull {weight} up close to your body.',
        ],
        [
          'لف كوعك لقدام واستقبل الوزن على كتافك وركبك متنية، وقوم.',
          'Turn your elbows forward, catch {weight} on your shoulders with your knees bent, and stand up.',
        ],
      ],
    },
  ],
};

/**
 * The start uses the same words as the first move in CLEAN_TEXTS, but as a separate copy, so an
 * edit there has to be repeated here. The lift differs in going overhead without a stop at the
 * shoulders, which is why the second step has the reader drop under the weight with straight arms.
 * That catch is the hard part, hence the advice to learn it with a light load.
 */
export const SNATCH_TEXTS: FamilyTexts = {
  moves: [
    {
      start: [
        'اقف وقصبة رجلك قريبة من {weight}. ميّل من حوضك واتني ركبك وضهرك مفرود، وامسك{it} كويس.',
        'Stand with {weight} close to your shins. Bend your hips and knees, keep your back flat and grip {weight} firmly.',
      ],
      steps: [
        [
          'افرد حوضك بقوة واسحب {weight} لفوق قريب من جسمك.',
          'Straighten your hips fast and pull {weight} up close to your body.',
        ],
        [
          'انزل تحت الوزن ودراعاتك مفرودة على الآخر فوق راسك، وقوم. اتعلّم الحركة الأول بوزن خفيف.',
          'Bend your knees and catch {weight} with your arms straight overhead, then stand up. Learn this with a light weight.',
        ],
      ],
    },
  ],
};

/**
 * The weight is at the shoulders from the outset, so the first step can go straight into the
 * squat. Standing and pressing share one step because the speed from the legs carries the weight
 * up; splitting them would suggest a pause. In the Arabic start, `{weight}` follows the joined
 * word for "and", so a replacement must read correctly directly after that letter.
 */
export const THRUSTER_TEXTS: FamilyTexts = {
  moves: [
    {
      start: [
        'اقف و{weight} على كتافك وكوعك قدام.',
        'Stand with {weight} at your shoulders and your elbows pointing forward.',
      ],
      steps: [
        ['انزل سكوات كامل وصدرك مرفوع.', 'Go down into a full squat with your chest up.'],
        [
          'اطلع بسرعة وكمّل زق {weight} لفوق راسك في حركة واحدة.',
          'Stand up fast and go straight on into an overhead press, all in one motion.',
        ],
      ],
    },
  ],
};

/**
 * One text covers the family, with no pattern and no `{weight}` token. The English names a
 * kettlebell outright while the Arabic just says "the weight", so only the English ties the text
 * to that equipment. The way up goes elbow, hand, deep squat, stand, and the last step reverses
 * that order instead of listing it again; a change to the way up therefore changes the way down
 * too.
 */
export const GETUP_TEXTS: FamilyTexts = {
  moves: [
    {
      start: [
        'نام على ضهرك والوزن فوق صدرك ودراعك مفرود على الآخر، وركبتك اللي في نفس الناحية متنية.',
        'Lie on your back with one knee bent, and hold the kettlebell above you with a straight arm on that side.',
      ],
      steps: [
        [
          'اسند على كوعك وبعدين على إيدك، وهات رجليك تحتك لحد ما تبقى في سكوات عميق.',
          'Roll up onto your elbow, then onto your hand, and bring your feet under you into a deep squat.',
        ],
        [
          'اقف وعينك على الوزن، وارجع بنفس الخطوات بالعكس.',
          'Stand up, keeping your eyes on the weight, then go back the same way, step by step.',
        ],
      ],
    },
  ],
};

/**
 * Written to suit both one-handed and two-handed carries, which is why changing hands is
 * conditional. The end point is the grip, not a number of reps: the weight is set down while the
 * reader can still control it. Picking it up belongs to the start, so the steps cover only walking
 * and putting it down.
 */
export const CARRY_TEXTS: FamilyTexts = {
  moves: [
    {
      start: [
        'ارفع الوزن من الأرض وضهرك مفرود، وقوم معدول.',
        'Pick the weight up with a flat back and stand tall.',
      ],
      steps: [
        [
          'امشي بخطوات قصيرة وثابتة وكتافك على مستوى واحد.',
          'Walk with short, steady steps and level shoulders.',
        ],
        [
          'نزّل الوزن بتحكم قبل ما قبضتك تفلت، وبدّل إيدك لو بتشيل بإيد واحدة.',
          'Set the weight down under control before your grip fails, and change hands if you use only one.',
        ],
      ],
    },
  ],
};

/**
 * Both moves open with the same start, written out twice, so reword the two copies together. They
 * part at the finish: a name containing "jack" gets a jumping jack, and the general move ends in a
 * jump with the arms overhead. The chest-lowering option appears only in the general text, as a
 * harder choice rather than a required part.
 */
export const BURPEE_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /jack/,
      start: [
        'من الوقوف انزل سكوات وحط إيديك على الأرض قدامك.',
        'From standing, squat down and put your hands on the floor.',
      ],
      steps: [
        ['نط برجليك لورا لوضع الضغط.', 'Jump your feet back into a push-up position.'],
        [
          'نط برجليك لقدام وقوم، وبعدين نط وافتح رجليك وارفع إيديك فوق راسك.',
          'Jump your feet in again and stand up, then finish with a jumping jack.',
        ],
      ],
    },
    {
      start: [
        'من الوقوف انزل سكوات وحط إيديك على الأرض قدامك.',
        'From standing, squat down and put your hands on the floor.',
      ],
      steps: [
        [
          'نط برجليك لورا لوضع الضغط. عشان تصعّب التمرين، انزل بصدرك كمان.',
          'Jump your feet back into a push-up position. To make it harder, lower your chest too.',
        ],
        [
          'نط برجليك لقدام تاني، وبعدين نط لفوق وإيديك فوق راسك.',
          'Jump your feet forward to your hands, then jump up with your arms overhead.',
        ],
      ],
    },
  ],
};

/**
 * The patterns can overlap, so position matters. "jump rope jack" fits both the rope move and the
 * jack move, and "rope skips" fits the first two, because "skips" and "skipping" are separate
 * alternatives. The patterns match parts of words, so "high knee" also covers "high knees", and
 * without an `i` flag they match lower-case text only. A name with none of these words fits only
 * the last move, a short jump forward, so a jump of another kind needs its own entry above it.
 */
export const JUMPING_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /rope|skipping/,
      start: [
        'اقف مفرود وامسك طرفين الحبل وكوعك جنب جسمك.',
        "Stand tall with the rope's handles in your hands and your elbows by your sides.",
      ],
      steps: [
        [
          'لف الحبل برسغك ونط نطات صغيرة على مشط رجلك.',
          'Turn the rope with your wrists and take small hops on the balls of your feet.',
        ],
        ['خلّي الإيقاع ثابت وركبك متنية شوية.', 'Keep an even rhythm, with your knees slightly bent.'],
      ],
    },
    {
      when: /high knee|march|skips/,
      start: ['اقف مفرود وبطنك مشدودة.', 'Stand tall with your belly tight.'],
      steps: [
        [
          'ارفع ركبة لمستوى حوضك وبدّل بسرعة، ودراعاتك بتتحرك معاك.',
          'Bring one knee up to hip height and switch quickly, swinging your arms.',
        ],
        ['انزل على مشط رجلك بخفة.', 'Land lightly on the balls of your feet.'],
      ],
    },
    {
      when: /jack|star|astride|scissor/,
      start: [
        'اقف ورجليك جنب بعض وإيديك جنبك.',
        'Stand with your feet together and your arms by your sides.',
      ],
      steps: [
        [
          'نط وافتح رجليك وارفع إيديك، وارجع بنطة تانية.',
          'Jump your feet apart as your arms go up, then jump back to the starting position.',
        ],
        [
          'انزل بخفة وركبك متنية شوية. بدل النط، تقدر تاخد خطوة لكل جنب.',
          'Land lightly with your knees bent. You can step instead of jumping.',
        ],
      ],
    },
    {
      when: /quick feet/,
      start: [
        'اقف وركبك متنية شوية ووزنك على مشط رجليك.',
        'Stand with your knees slightly bent and your weight on the balls of your feet.',
      ],
      steps: [
        ['اجري في مكانك بخطوات صغيرة وسريعة جداً.', 'Run on the spot with very small, very quick steps.'],
        ['خلّي ضهرك مفرود واتنفس عادي.', 'Keep your back straight and keep breathing.'],
      ],
    },
    {
      start: ['اقف ورجليك بعرض حوضك.', 'Stand with your feet hip-width apart.'],
      steps: [
        [
          'اتني ركبك ومرجح دراعاتك ونط لقدام مسافة صغيرة.',
          'Bend your knees, swing your arms and jump a short way forward.',
        ],
        [
          'انزل بهدوء وركبك متنية ومش داخلة لجوه، واثبت.',
          'Land quietly with your knees bent, without letting them fall inwards, then find your balance.',
        ],
      ],
    },
  ],
};

/**
 * The knees hover just off the floor, and that height keeps the back flat; raising them much
 * higher pushes the hips up. Moving a hand with the opposite foot leaves support on both sides of
 * the body, which is what lets the hips stay level as the last step asks. Small steps serve the
 * same end.
 */
export const BEAR_CRAWL_TEXTS: FamilyTexts = {
  moves: [
    {
      start: [
        'انزل على إيديك ورجليك وارفع ركبك شوية عن الأرض.',
        'Get on your hands and feet with your knees just off the floor.',
      ],
      steps: [
        [
          'حرّك إيد والرجل العكسية مع بعض بخطوات صغيرة.',
          'Move one hand and the opposite foot together in small steps.',
        ],
        ['ضهرك مفرود وحوضك ما يتمايلش.', "Keep your back flat and don't let your hips sway."],
      ],
    },
  ],
};

/**
 * Names containing "squat" get the two-handed version, where the bar starts at the chest and the
 * legs begin the press. Everything else fits the second move, with one hand at the shoulder, so
 * only that one ends by changing arms. It also allows kneeling, which the squat version can't, as
 * it has to start standing.
 */
export const LANDMINE_PRESS_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /squat/,
      start: [
        'اقف وامسك طرف البار السايب بإيديك الاتنين قدام صدرك.',
        'Stand and hold the free end of the bar in both hands at your chest.',
      ],
      steps: [
        ['انزل سكوات وصدرك مرفوع.', 'Squat down with your chest up.'],
        [
          'اطلع وزق البار لفوق ولقدام لحد ما دراعاتك تتفرد.',
          'Stand up and press the bar up and forward until your arms are straight.',
        ],
      ],
    },
    {
      start: [
        'اقف أو انزل على ركبك، وامسك طرف البار السايب بإيد واحدة عند كتفك.',
        'Stand or kneel. Hold the free end of the bar in one hand, at your shoulder.',
      ],
      steps: [
        [
          'زق البار لفوق ولقدام لحد ما دراعك يتفرد.',
          'Press the bar up and forward until your arm is straight.',
        ],
        [
          'نزّل البار بالراحة من غير ما ضهرك يتقوّس، وبدّل إيدك لما تخلّص.',
          'Return slowly without arching your back, and change arms after your last rep.',
        ],
      ],
    },
  ],
};

/**
 * Five moves, four with a pattern. A name such as "tuck planche lean" contains two of the words,
 * so it fits both the lean and the tuck moves, and the lean stands first. The tuck and general
 * moves repeat the same start and differ in whether the knees are drawn in; the general text also
 * offers the tuck as its easier form. The stalder move passes through to a handstand, while the
 * other four end in a hold, so its steps can't be swapped with theirs.
 */
export const PLANCHE_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /frog/,
      start: [
        'انزل سكوات وحط كفوفك على الأرض وركبك على دراعاتك فوق الكوع.',
        'Squat, put your palms on the floor and rest your knees on your upper arms.',
      ],
      steps: [
        ['ميّل لقدام لحد ما رجليك تسيب الأرض.', 'Lean forward until your feet leave the floor.'],
        [
          'اثبت وبص على الأرض قدام إيديك. لو لسه مبتدئ، حط مخدة قدامك قبل ما تبدأ.',
          "Hold the position and look at the floor just ahead of your hands. If you're new to this, put a cushion in front of you before you start.",
        ],
      ],
    },
    {
      when: /lean/,
      start: [
        'خد وضع الضغط ولف صوابعك لبرا ودراعاتك مفرودة على الآخر.',
        'Get into a push-up position with your fingers turned out and your arms straight.',
      ],
      steps: [
        [
          'قدّم كتافك قدام إيديك وزق الأرض بقوة.',
          'Lean your shoulders ahead of your hands and push the floor away.',
        ],
        [
          'اثبت وجسمك خط واحد، وارجع قبل ما رسغك يوجعك.',
          'Hold in one straight line, and come back before your wrists hurt.',
        ],
      ],
    },
    {
      when: /tuck/,
      start: [
        'حط كفوفك على الأرض أو على متوازي واطي ودراعاتك مفرودة على الآخر.',
        'Put your hands on the floor or low bars with straight arms.',
      ],
      steps: [
        [
          'ميّل لقدام وضم ركبك لصدرك وارفع رجليك عن الأرض.',
          'Lean forward, tuck your knees to your chest and lift your feet off the floor.',
        ],
        [
          'زق الأرض، وخلّي حوضك في مستوى كتفك واثبت.',
          'Push the floor away, keep your hips at shoulder height and hold.',
        ],
      ],
    },
    {
      when: /stalder/,
      start: [
        'اسند على إيديك بس، ورجليك مفتوحة ومرفوعة عن الأرض.',
        'Support yourself on your hands with your legs apart and off the floor.',
      ],
      steps: [
        [
          'ميّل لقدام وارفع حوضك لحد ما يبقى فوق كتافك.',
          "Lean forward and lift your hips until they're above your shoulders.",
        ],
        [
          'ضم رجليك لفوق في وقفة على الإيدين. دي حركة للمستوى المتقدم.',
          'Bring your legs together into a handstand. This is an advanced exercise.',
        ],
      ],
    },
    {
      start: [
        'حط كفوفك على الأرض أو على متوازي واطي ودراعاتك مفرودة على الآخر.',
        'Put your hands on the floor or low bars with straight arms.',
      ],
      steps: [
        [
          'ميّل لقدام وارفع رجليك لحد ما جسمك يوازي الأرض.',
          'Lean forward and lift your feet until your body is parallel to the floor.',
        ],
        [
          'اثبت كام ثانية من غير ما تتني كوعك. لو التمرين صعب، ضم ركبك لصدرك.',
          "Hold for a few seconds without bending your elbows. If that's too hard, pull your knees to your chest.",
        ],
      ],
    },
  ],
};

/**
 * Both moves carry a pattern, so a plain "front lever" fits neither; don't count on a general
 * entry at the end of this list. The first is for repeated raises and the second for a hold with
 * the knees tucked. "tuck front lever pull-up" fits both, and the repeated version stands first.
 * The pattern needs the hyphen in "pull-up": "pull up" and "pullup" don't match it.
 */
export const FRONT_LEVER_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /pull-up|reps|ice cream/,
      start: ['اتعلق في العقلة وشد كتافك لتحت.', 'Hang from the bar and pull your shoulders down.'],
      steps: [
        [
          'ارفع جسمك لحد ما يوازي الأرض ودراعاتك مفرودة.',
          "Raise your body until it's parallel to the floor, keeping your arms straight.",
        ],
        [
          'انزل بالراحة وكرر. اتني ركبك عشان التمرين يبقى أسهل.',
          'Come down slowly and repeat. Bend your knees to make it easier.',
        ],
      ],
    },
    {
      when: /tuck/,
      start: [
        'اتعلق في العقلة ودراعاتك مفرودة وكتافك لتحت.',
        'Hang from the bar with straight arms and your shoulders down.',
      ],
      steps: [
        [
          'ضم ركبك لصدرك وارفع حوضك لحد ما ضهرك يوازي الأرض.',
          'Bring your knees to your chest and lift your hips until your back is parallel to the floor.',
        ],
        [
          'اثبت ثواني وركبك عند صدرك، وانزل بالراحة.',
          'Hold for a few seconds with your knees at your chest, then come down slowly.',
        ],
      ],
    },
  ],
};

/**
 * `/^v-sit/` is tied to the beginning of the text, so "v-sit hold" fits it but "tuck v-sit"
 * doesn't and is left with the general move. `/roll-?overs/` accepts "rollovers" and "roll-overs",
 * but not the singular or a version with a space. The V-sit has three steps where its neighbours
 * have two, because raising the legs comes between leaving the floor and holding. The general move
 * gives easier forms within its last step instead of as separate entries.
 */
export const L_SIT_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /curl/,
      start: [
        'امسك دمبل في كل إيد واقعد على البوسو، وميّل لورا وارفع رجليك.',
        'Sit on the Bosu ball with a dumbbell in each hand and lean back with your legs lifted.',
      ],
      steps: [
        [
          'اثبت في الوضع ده واتني كوعك وارفع الدمبلين لكتافك.',
          'Hold that position and curl the dumbbells to your shoulders.',
        ],
        [
          'نزّل الدمبلين بالراحة من غير ما رجليك تلمس الأرض.',
          'Lower the dumbbells slowly without letting your feet touch the floor.',
        ],
      ],
    },
    {
      when: /roll-?overs/,
      start: [
        'اقعد ورجليك مفرودة، واتدحرج لورا لحد ما رجليك تبقى فوق راسك.',
        'Sit with your legs straight and roll back until your feet pass over your head.',
      ],
      steps: [
        [
          'اتدحرج لقدام وافتح رجليك على شكل حرف V وميّل ناحية الأرض.',
          'Roll forward, open your legs into a V and lean towards the floor.',
        ],
        ['كرر بسلاسة ورقبتك مرتاحة.', 'Repeat smoothly with a relaxed neck.'],
      ],
    },
    {
      when: /foot supported/,
      start: [
        'اقعد وإيديك جنب حوضك على متوازي أو على الأرض، وكعبك قدامك على الأرض.',
        'Sit with your heels on the floor in front of you and your hands on parallel bars or on the floor beside your hips.',
      ],
      steps: [
        [
          'زق كتافك لتحت وارفع حوضك عن الأرض، وساعد بكعبك شوية.',
          'Push your shoulders down and lift your hips off the floor with a little help from your heels.',
        ],
        ['اثبت ودراعاتك مفرودة، وبعدين انزل بالراحة.', 'Hold with straight arms, then come down slowly.'],
      ],
    },
    {
      when: /^v-sit/,
      start: FLOOR_SIT,
      steps: [
        OFF_THE_FLOOR,
        [
          'ميّل كتافك لورا شوية وارفع رجليك ناحية وشك.',
          'Lean your shoulders back slightly and raise your legs towards your face.',
        ],
        ['اثبت وحوضك مرفوع، وبعدين انزل بتحكم.', 'Hold with your hips high, then come down under control.'],
      ],
    },
    {
      start: FLOOR_SIT,
      steps: [
        OFF_THE_FLOOR,
        [
          'اثبت ورجليك مفرودة. عشان التمرين يبقى أسهل، اتني ركبك أو سيب رجل على الأرض.',
          'Hold with straight legs. To make it easier, bend your knees or keep one foot on the floor.',
        ],
      ],
    },
  ],
};

/**
 * The heels meet the wall, so the reader faces away from it, with the hands placed in front. This
 * is a hold, so there is no return step that leads to another rep; the last step covers both
 * staying up and getting down. Coming down one leg at a time, before tiring, keeps the descent
 * controlled, so that advice should stay in whichever step ends the move.
 */
export const HANDSTAND_TEXTS: FamilyTexts = {
  moves: [
    {
      start: [
        'حط كفوفك على الأرض بعرض كتافك، قدام حيطة.',
        'Put your hands on the floor, shoulder-width apart, in front of a wall.',
      ],
      steps: [
        ['ارفع رجليك لحد ما كعبك يسند على الحيطة.', 'Kick up until your heels rest against the wall.'],
        [
          'زق الأرض بإيديك وشد بطنك، وانزل برجل ورا التانية قبل ما تتعب.',
          'Keep your belly tight and push the floor away with your hands. Come down one leg at a time before you get tired.',
        ],
      ],
    },
  ],
};
