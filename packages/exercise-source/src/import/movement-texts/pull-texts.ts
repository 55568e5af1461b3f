/*
 * Tells how back and shoulder pulling exercises are set up and done, in Arabic and English, as
 * plain data with no logic of its own. A lookup goes down the `moves` of one table, trying `when`
 * on the English name and `tools` on what is held, and the steps of the fitting move become the
 * instructions. Order therefore carries meaning: narrow cases stand above broad ones, and each
 * table closes with a move that has neither condition. Words in braces are left for the caller to
 * fill in. Phrases that several moves share are constants declared above the table that uses them.
 */
import type { FamilyTexts, Move, Phrase } from './phrases';

/** Who sits under the pad can't reach up to the bar any more. */
const AT_PULLDOWN: Phrase = [
  'اقف قدام جهاز السحب و{take}اقعد وثبّت فخادك تحت المسند',
  'Sit at the pulldown with your thighs under the pad',
];

/**
 * For a cable, "behind the neck pulldown" fits both the `rear|behind` move and the pulldown move
 * under it. The upper one has to win, as it alone says to go no lower than the ears. "one arm
 * pull-up" fits the one-arm pattern, but "one arm pulldown" doesn't, since "pull" must be followed
 * by a hyphen or space and "up", so it goes on to the pulldown move. In `\bl-`, the word boundary
 * keeps "vertical-pull" from passing as an L-pull. `{grip}` follows "bar" without a space, so its
 * filling has to bring its own.
 */
export const VERTICAL_PULL_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /australian|bench pull-ups|or trx rows/,
      start: [
        'امسك بار واطي وانت تحته، وافرد جسمك وكعوبك على الأرض.',
        'Hang under a low bar with a straight body and your heels on the floor.',
      ],
      steps: [
        [
          'اسحب صدرك للبار وكوعك جنب جسمك.',
          'Pull your chest to the bar, keeping your elbows close to your body.',
        ],
        ['انزل بالراحة لحد ما دراعاتك تتفرد.', 'Come down slowly until your arms are straight.'],
      ],
    },
    {
      when: /muscle[- ]?up/,
      start: [
        'اتعلق في العقلة وإيديك بعرض كتافك.',
        'Hang from the bar with your hands shoulder-width apart.',
      ],
      steps: [
        [
          'اسحب بقوة لحد ما صدرك يعدّي العقلة، واقلب كوعك لفوقها.',
          'Pull hard until your chest is above the bar and turn your elbows over it.',
        ],
        [
          'زق جسمك لفوق لحد ما دراعاتك تتفرد، وانزل بتحكم من نفس الطريق.',
          'Push until your arms are straight, then come down under control the way you went up.',
        ],
      ],
    },
    {
      when: /scapular/,
      start: [
        'اتعلق في العقلة ودراعاتك مفرودة وجسمك ثابت.',
        'Hang from the bar with straight arms and a still body.',
      ],
      steps: [
        [
          'نزّل كتافك بعيد عن ودانك من غير ما تتني كوعك.',
          'Pull your shoulders down away from your ears without bending your elbows.',
        ],
        [
          'اثبت لحظة، وسيب كتافك تطلع تاني بالراحة.',
          'Hold for a moment, then slowly let your shoulders rise again.',
        ],
      ],
    },
    {
      when: /isometr|hold/,
      start: [
        'امسك العقلة واسحب جسمك لفوق لحد ما دقنك تعدّيها.',
        'Hold the bar and pull yourself up until your chin is over it.',
      ],
      steps: [
        [
          'اثبت فوق وكتافك نازلة، واتنفس عادي.',
          'Hold at the top with your shoulders down and keep breathing.',
        ],
        ['انزل بالراحة قبل ما إيديك تفلت.', 'Come down slowly before your grip fails.'],
      ],
    },
    {
      when: /archer|typewriter|side-to-side|commando/,
      start: ['اتعلق في العقلة وجسمك ثابت.', 'Hang from the bar and keep your body still.'],
      steps: [
        ['اسحب جسمك لفوق ناحية إيد واحدة.', 'Pull yourself up towards one hand.'],
        ['انزل بالراحة وكرر ناحية الإيد التانية.', 'Come down slowly and repeat towards the other hand.'],
      ],
    },
    {
      when: /\bl-(?:sit )?pull/,
      start: [
        'اتعلق في العقلة وارفع رجليك مفرودة قدامك.',
        'Hang from the bar and lift your straight legs in front of you.',
      ],
      steps: [
        ['اسحب صدرك لفوق ورجليك في مكانها.', 'Pull your chest up while your legs stay where they are.'],
        ['انزل بالراحة. لو التمرين صعب، اتني ركبك.', "Come down slowly. Bend your knees if it's too hard."],
      ],
    },
    {
      when: /one (?:arm|hand) (?:chin|pull[- ]up)/,
      start: [
        'امسك العقلة بإيد واحدة، وساعد بالتانية لو احتجت.',
        'Hold the bar with one hand and help with the other as needed.',
      ],
      steps: [
        [
          'ثبّت كتفك واسحب جسمك لفوق من غير ما تلف.',
          'Keep your shoulder steady and pull yourself up without twisting.',
        ],
        [
          'انزل بالراحة وبدّل إيدك. أجّل التمرين ده لحد ما العقلة بإيديك الاتنين ومعاك وزن زيادة تبقى سهلة.',
          "Come down slowly and change hands. Don't try this until two-arm chin-ups with added weight are easy.",
        ],
      ],
    },
    {
      when: /assist|\bon machine/,
      tools: ['machine', 'band', 'none', 'bar'],
      start: [
        'امسك العقلة{grip} واسند ركبك على مخدة الجهاز.',
        "Hold the bar{grip} and rest your knees on the machine's pad.",
      ],
      steps: [
        [
          'اسحب صدرك لفوق وكوعك نازل ناحية جنبك.',
          'Pull your chest up as you bring your elbows down to your sides.',
        ],
        [
          'انزل بالراحة لحد ما دراعاتك تتفرد، وقلّل المساعدة مع الوقت.',
          'Come down slowly until your arms are straight. Use less help as you get stronger.',
        ],
      ],
    },
    {
      when: /rear|behind/,
      tools: ['cable', 'machine'],
      at: AT_PULLDOWN,
      steps: [
        [
          'ميّل راسك لقدام شوية واسحب {weight} بالراحة ورا راسك لحد مستوى ودانك بس.',
          'Tip your head forward a little and pull {weight} slowly down behind it, no lower than your ears.',
        ],
        [
          'رجّع البار بالراحة. لو كتافك مش مرنة، الأحسن تسحبه لصدرك.',
          'Let the bar rise slowly. If your shoulders are stiff, pull to your chest instead.',
        ],
      ],
    },
    {
      when: /pull ?down|lat pull|pull-down|jalon|jalón|front pull|modified/,
      tools: ['cable', 'machine'],
      at: AT_PULLDOWN,
      steps: [
        [
          'نزّل كتافك واسحب {weight} ناحية أعلى صدرك وكوعك نازل لتحت.',
          'Lower your shoulders and pull {weight} to your upper chest, bringing your elbows down.',
        ],
        [
          'رجّع {weight} لفوق بالراحة لحد ما دراعاتك تتفرد، من غير ما تمرجح جسمك.',
          'Let {weight} rise slowly until your arms are straight, without swinging your body.',
        ],
      ],
    },
    {
      tools: ['band'],
      at: [
        'ثبّت الأستيك في مكان عالي وانزل على ركبك أو اقعد تحته',
        'Attach the band high up and kneel or sit below it',
      ],
      steps: [
        [
          'اسحب {weight} ناحية أعلى صدرك وكوعك نازل ناحية جنبك.',
          'Pull {weight} to your upper chest, bringing your elbows down to your sides.',
        ],
        ['سيب إيديك تطلع بالراحة والأستيك لسه مشدود.', 'Let your hands rise slowly, keeping the band tight.'],
      ],
    },
    {
      start: [
        'اتعلق في العقلة{grip} ودراعاتك مفرودة وجسمك ثابت.',
        'Hang from the bar{grip}. Keep your arms straight and your body still.',
      ],
      steps: [
        [
          'نزّل كتافك واسحب جسمك لفوق لحد ما دقنك تعدّي إيديك.',
          'Lower your shoulders and pull yourself up until your chin passes your hands.',
        ],
        [
          'انزل بالراحة لحد ما دراعاتك تتفرد، من غير مرجحة.',
          'Come down slowly until your arms are straight, without swinging.',
        ],
      ],
    },
  ],
};

/**
 * Both moves that begin in the `bent` position and lower to straight arms use these steps: the
 * machine one for names with "bent over", and the last one in the table. A change of wording here
 * reaches both. The type is written out because TypeScript would otherwise infer `string[][]`,
 * which can't be assigned to a list of Arabic and English pairs. The constant must stay above the
 * table, which reads it as soon as the module loads.
 */
const BENT_ROW: Move['steps'] = [
  [
    'اسحب {weight} لبطنك وقرّب لوحين كتافك من بعض.',
    'Pull {weight} to your stomach and bring your shoulder blades together.',
  ],
  [
    'نزّل {weight} بالراحة لحد ما دراعاتك تتفرد، وضهرك ثابت ومفرود.',
    'Lower {weight} slowly until your arms are straight, keeping your back flat and still.',
  ],
];

/**
 * Moves for `none` and `straps` close off those tools early: whatever isn't caught by name gets
 * the low-bar text and never reaches the moves below. The plain `cable` and `machine` moves do the
 * same for theirs, so a new special case for such a tool belongs above its plain move. "bent over
 * one arm dumbbell row" passes the bent-over move, which is for machines only, and stops at `one[-
 * ]arm`, where one hand is supported. A machine row with "bent over" in its name must be caught
 * before `chestOnPad`, or the lifter would be put against a pad. `pend[el]` takes both "pendlay"
 * and "pendelay".
 */
export const ROW_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /renegade|plank/,
      start: [
        'خد وضع الضغط وإيديك على {weight} ورجليك مفتوحة.',
        'Get into a push-up position with your hands on {weight} and your feet wide.',
      ],
      steps: [
        [
          'اسحب الوزن بإيد واحدة لوسطك وحوضك ثابت.',
          'Pull the kettlebell to your waist while your hips stay level.',
        ],
        ['نزّل الوزن بالراحة وبدّل إيدك.', 'Put the kettlebell down softly and switch hands.'],
      ],
    },
    {
      when: /squatting|squat row/,
      start: [
        'امسك في حاجة ثابتة وانزل في سكوات ودراعاتك مفرودة قدامك.',
        'Hold on to something fixed and sit into a squat with your arms out in front.',
      ],
      steps: [
        [
          'اسحب نفسك بعضلات ضهرك لحد ما كوعك يبقى جنب جسمك.',
          'Pull yourself in with your back muscles until your elbows are by your sides.',
        ],
        [
          'افرد دراعاتك بالراحة وانت لسه في السكوات.',
          'Let your arms straighten slowly, staying in the squat.',
        ],
      ],
    },
    {
      when: /bodyweight standing|towel row/,
      start: [
        'امسك بإيد واحدة عمود ثابت أو فوطة مربوطة فيه، وقرّب رجليك منه وميّل لورا.',
        'With one hand, hold a fixed post or a towel looped around it. Put your feet close to the post and lean back.',
      ],
      steps: [
        ['اسحب صدرك لإيديك وجسمك خط واحد.', 'Pull your chest to your hands with your body in one line.'],
        ['ارجع بالراحة لحد ما دراعاتك تتفرد.', 'Lean back again slowly until your arms are straight.'],
      ],
    },
    {
      when: /bent knees|knees bent/,
      tools: ['none', 'straps'],
      start: [
        'امسك بار واطي أو حبال معلقة أو حرف ترابيزة متينة. انزل تحته ورجليك ثابتة على الأرض وركبك متنية.',
        'Get under a low bar, a pair of straps or the edge of a strong table and hold on, with your knees bent and your feet flat on the floor.',
      ],
      steps: [
        [
          'اسحب صدرك لفوق وجسمك خط واحد من كتافك لركبك.',
          'Pull your chest up with your body in one line from shoulders to knees.',
        ],
        ['انزل بالراحة لحد ما دراعاتك تتفرد.', 'Come down slowly until your arms are straight.'],
      ],
    },
    {
      tools: ['none', 'straps'],
      start: [
        'امسك بار واطي أو حبال متعلقة أو حرف ترابيزة متينة. افرد جسمك تحت إيديك، وكعبك على الأرض.',
        'Hold a low bar, straps or the edge of a sturdy table. Keep your body straight below it, with your heels on the floor.',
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
    {
      when: /t[- ]?bar|landmine|meadows|shotgun row$/,
      tools: ['bar', 'machine'],
      at: [
        'اقف والبار بين رجليك وميّل من حوضك بضهر مفرود',
        'Stand over the bar and bend forward from the hips with a flat back',
      ],
      steps: [
        [
          'اسحب {weight} لبطنك وكوعك قريب من جسمك.',
          'Pull {weight} to your stomach with your elbows close to your body.',
        ],
        [
          'نزّل {weight} بالراحة لحد ما دراعاتك تتفرد، وضهرك ثابت.',
          'Lower {weight} slowly until your arms are straight, keeping your back still.',
        ],
      ],
    },
    {
      when: /kayak/,
      at: [
        'اقف قدام كيبل عالي وامسك البار من طرفيه',
        'Stand facing a high cable and hold the bar by its ends',
      ],
      steps: [
        [
          'اسحب البار لتحت ناحية فخد واحد كأنك بتجدّف.',
          'Pull the bar down past one thigh, as if you were paddling a kayak.',
        ],
        ['ارجع بالراحة وكرر على الناحية التانية.', 'Return slowly and repeat on the other side.'],
      ],
    },
    {
      when: /high|upper|alta/,
      tools: ['cable'],
      start: [
        'اقعد أو انزل على ركبك قدام كيبل عالي ودراعاتك مفرودة لفوق{hold}.',
        'Sit or kneel facing a high cable{hold}. Start with your arms reaching up.',
      ],
      steps: [
        [
          'اسحب {weight} لأعلى صدرك وافتح كوعك لبرا.',
          'Pull {weight} to your upper chest with your elbows out.',
        ],
        [
          'قرّب لوحين كتافك من بعض لحظة وارجع بالراحة.',
          'Squeeze your shoulder blades together for a moment, then straighten your arms slowly.',
        ],
      ],
    },
    {
      tools: ['cable'],
      at: [
        'اقف قدام كيبل في مستوى وسطك{hold}. اتني ركبك شوية وخلّي ضهرك مفرود',
        'Stand facing a cable at waist height{hold}. Bend your knees slightly and keep your back flat',
      ],
      steps: [
        [
          'اسحب {weight} لوسطك وكوعك بيرجع لورا جنب جسمك.',
          'Pull {weight} to your waist, moving your elbows back beside your body.',
        ],
        [
          'ارجع بالراحة لحد ما دراعاتك تتفرد من غير ما ضهرك يتقوّس.',
          'Return slowly until your arms are straight, without rounding your back.',
        ],
      ],
    },
    { when: /\bbent[- ]over\b/, tools: ['machine'], at: 'bent', steps: BENT_ROW },
    {
      tools: ['machine'],
      at: 'chestOnPad',
      steps: [
        [
          'اسحب {weight} لورا وقرّب لوحين كتافك من بعض.',
          'Pull {weight} back and bring your shoulder blades together.',
        ],
        [
          'رجّع {weight} بالراحة لحد ما دراعاتك تتفرد، وصدرك لسه مرفوع.',
          'Let {weight} go back slowly until your arms are straight, keeping your chest up.',
        ],
      ],
    },
    {
      when: /lying/,
      at: [
        '{take}نام على بطنك على بنش عالي وسيب دراعاتك نازلة لتحت',
        '{take}Lie face down on a high bench and let your arms hang',
      ],
      steps: [
        [
          'اسحب {weight} ناحية البنش وقرّب لوحين كتافك من بعض.',
          'Pull {weight} towards the bench and bring your shoulder blades together.',
        ],
        ['نزّل {weight} بالراحة لحد ما دراعاتك تتفرد.', 'Lower {weight} slowly until your arms are straight.'],
      ],
    },
    {
      when: /one[- ]arm|single|unilateral|kroc|heavy/,
      at: [
        'ميّل لقدام من حوضك بضهر مفرود، واسند إيد على بنش أو على فخدك',
        'Bend forward from the hips with a flat back and rest one hand on a bench or your thigh',
      ],
      steps: [
        [
          'اسحب {weight} لوسطك وكوعك قريب من جسمك.',
          'Pull {weight} to your waist with your elbow close to your body.',
        ],
        [
          'نزّل {weight} بالراحة لحد ما دراعك يتفرد من غير ما جسمك يلف.',
          'Lower {weight} slowly until your arm is straight, without twisting your body.',
        ],
      ],
    },
    {
      when: /pend[el]/,
      at: 'bent',
      steps: [
        [
          'ابدأ كل عدّة والبار على الأرض، واسحبه بقوة لأسفل صدرك.',
          'Start every rep with the bar on the floor and pull it hard to your lower chest.',
        ],
        [
          'نزّل البار للأرض تاني وظبّط ضهرك قبل العدّة اللي بعدها.',
          'Put the bar back on the floor and flatten your back again before the next rep.',
        ],
      ],
    },
    { at: 'bent', steps: BENT_ROW },
  ],
};

/**
 * Used as a `start`, so it is a whole sentence with its full stop. Phrases given as `at` in these
 * tables end without one, and moving this text to `at` would mean dropping it. `{hold}` stands
 * right before the full stop with no space, so the words put there must bring their own space or
 * comma, and the sentence still reads well when they are empty.
 */
const AT_LOW_CABLE: Phrase = [
  'اقعد قدام كيبل واطي وضهرك مفرود، وثبّت رجليك وركبك متنية شوية{hold}.',
  'Sit tall in front of a low cable with your feet firmly in place and your knees slightly bent{hold}.',
];

/**
 * The second step of both low-cable rows, wide and normal. Only the first step tells them apart:
 * elbows slightly out for the wide one, by the sides for the other. It names no `{weight}`, so it
 * reads the same whatever handle or bar is on the cable. Keep it free of words about elbows or
 * grip, or it will stop fitting one of the two.
 */
const STRAIGHTEN_ARMS_WITHOUT_ROCKING: Phrase = [
  'ارجع بالراحة لحد ما دراعاتك تتفرد، من غير ما تتمرجح.',
  'Return slowly until your arms are straight, without rocking.',
];

/**
 * Being told to lie on an incline bench depends on the name alone and comes before the machine
 * move, so "chest supported" decides the start whatever the tool is. The machine move then takes
 * the other machine rows, even those with "standing", "high" or "wide" in the name. A "wide grip
 * high row" on a cable fits two of the moves below it and gets the high one, since the height of
 * the cable changes the whole start while the grip changes only the elbows. In the standing move,
 * `{take}` comes after the first sentence because the band has to be fixed before it is taken up.
 */
export const SUPPORTED_ROW_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /incline|chest[- ]supported/,
      start: [
        '{take}نام بصدرك على بنش مايل وسيب دراعاتك نازلة لتحت.',
        '{take}Lie with your chest on an incline bench and let your arms hang down.',
      ],
      steps: [
        [
          'اسحب {weight} لفوق وكوعك قريب من جنبك، وقرّب لوحين كتافك من بعض.',
          'Pull {weight} up with your elbows close to your sides, and bring your shoulder blades together.',
        ],
        [
          'نزّل {weight} بالراحة وصدرك لسه على البنش.',
          'Lower {weight} slowly with your chest still on the bench.',
        ],
      ],
    },
    {
      tools: ['machine'],
      at: 'chestOnPad',
      steps: [
        ['اسحب {weight} لورا وكوعك قريب من جسمك.', 'Pull {weight} back with your elbows close to your body.'],
        [
          'ارجع بالراحة لحد ما دراعاتك تتفرد وصدرك لازق في المسند.',
          'Return slowly until your arms are straight, keeping your chest against the pad.',
        ],
      ],
    },
    {
      when: /standing/,
      at: [
        'ثبّت الأستيك تحت رجلك أو في مكان واطي. {take}ميّل لقدام شوية',
        'Stand on the band or attach it near the floor. {take}Lean forward a little',
      ],
      steps: [
        ['اسحب {weight} لوسطك وكوعك بيرجع لورا.', 'Pull {weight} to your waist, moving your elbows back.'],
        ['رجّع إيديك بالراحة والأستيك لسه مشدود.', 'Let your hands go back slowly, keeping the band tight.'],
      ],
    },
    {
      when: /high|elevated|alternating high/,
      start: [
        'اقعد وضهرك مفرود قدام كيبل في مستوى صدرك أو أعلى{hold}.',
        'Sit tall in front of a cable at chest height or higher{hold}.',
      ],
      steps: [
        [
          'اسحب {weight} لصدرك وافتح كوعك لبرا شوية.',
          'Pull {weight} to your chest with your elbows slightly out.',
        ],
        [
          'افرد دراعاتك بالراحة من غير ما ضهرك يتحرك.',
          'Straighten your arms slowly without moving your back.',
        ],
      ],
    },
    {
      when: /wide/,
      start: AT_LOW_CABLE,
      steps: [
        [
          'اسحب {weight} لبطنك وافتح كوعك لبرا شوية، وقرّب لوحين كتافك من بعض.',
          'Pull {weight} to your stomach with your elbows slightly out, and bring your shoulder blades together.',
        ],
        STRAIGHTEN_ARMS_WITHOUT_ROCKING,
      ],
    },
    {
      start: AT_LOW_CABLE,
      steps: [
        [
          'اسحب {weight} لبطنك وكوعك جنب جسمك، وقرّب لوحين كتافك من بعض.',
          'Pull {weight} to your belly with your elbows by your sides, and bring your shoulder blades together.',
        ],
        STRAIGHTEN_ARMS_WITHOUT_ROCKING,
      ],
    },
  ],
};

/**
 * Rows have to come before the general `cable` and `band` move. "cable rear delt row" stops at the
 * cable row, "dumbbell rear delt row" goes one further and bends forward, and "cable rear delt
 * fly" passes both and is told to cross the cables. With the general move higher up, a cable row
 * would be told to open the arms like a fly. `\brow\b` wants the whole word, so "narrow" doesn't
 * count as a row. In the last start, `{take}` opens the English sentence but follows "and" in the
 * Arabic one, so each language must be filled in by itself.
 */
export const REAR_DELT_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /leg raise/,
      start: [
        'نام ببطنك على كورة التوازن وإيديك على الأرض.',
        'Lie with your stomach on a stability ball and your hands on the floor.',
      ],
      steps: [
        [
          'ارفع رجليك مفرودة لحد ما تبقى على خط واحد مع ضهرك، وشد مؤخرتك.',
          "Keep your legs straight, lift them until they're in line with your back and squeeze your glutes.",
        ],
        ['نزّل رجليك بالراحة.', 'Lower your legs slowly.'],
      ],
    },
    {
      when: /side plank/,
      start: [
        'خد وضع البلانك الجانبي على ساعدك، وامسك دمبل خفيف بإيدك اللي فوق.',
        'Get into a side plank on your forearm with a light dumbbell in your top hand.',
      ],
      steps: [
        [
          'افتح دراعك من قدام صدرك لفوق ناحية السقف.',
          'Start with the dumbbell in front of your chest and open your arm up towards the ceiling.',
        ],
        [
          'ارجع بالراحة وحوضك مرفوع، وبدّل الناحية لما تخلّص.',
          'Lower the dumbbell slowly with your hips still up, and change sides after the set.',
        ],
      ],
    },
    {
      when: /face ?pull/,
      at: [
        'اقف قدام كيبل أو أستيك أو فوطة متثبتة في مستوى وشك',
        'Face a cable, band or towel attached at head height',
      ],
      steps: [
        [
          'اسحب إيديك ناحية وشك، وكوعك عالي ومفتوح لبرا.',
          'Pull your hands towards your face with your elbows high and wide.',
        ],
        [
          'قرّب لوحين كتافك من بعض لحظة وارجع بالراحة.',
          'Squeeze your shoulder blades together for a moment, then straighten your arms slowly.',
        ],
      ],
    },
    {
      when: /pull[- ]?apart/,
      at: [
        'اقف ودراعاتك مفرودة قدامك في مستوى كتافك',
        'Stand with your arms straight out in front of you at shoulder height',
      ],
      steps: [
        [
          'شد الأستيك على الجنبين لحد ما يقرب من صدرك.',
          'Pull the band apart until it comes close to your chest.',
        ],
        ['ارجع بالراحة وكتافك بعيدة عن ودانك.', 'Return slowly with your shoulders away from your ears.'],
      ],
    },
    {
      tools: ['machine'],
      start: [
        'اقعد وصدرك لازق في مسند الجهاز وامسك المقابض قدامك.',
        'Sit with your chest against the pad and hold the handles in front of you.',
      ],
      steps: [
        [
          'افتح دراعاتك لبرا ولورا وكوعك متني شوية.',
          'Open your arms out and back with a slight bend in your elbows.',
        ],
        ['ارجع بالراحة من غير ما الأوزان تخبط.', 'Return slowly, and stop before the weights touch.'],
      ],
    },
    {
      when: /\brow\b/,
      tools: ['cable'],
      start: [
        'اقف قدام كيبل في مستوى صدرك، وامسك {weight} ودراعاتك مفرودة.',
        'Stand in front of a cable at chest height, holding {weight} with straight arms.',
      ],
      steps: [
        [
          'اسحب {weight} ناحية أعلى صدرك وكوعك مفتوح لبرا.',
          'Pull {weight} towards your upper chest with your elbows out wide.',
        ],
        ['ارجع بالراحة لحد ما دراعاتك تتفرد.', 'Let {weight} come back slowly until your arms are straight.'],
      ],
    },
    {
      when: /\brow\b|drive/,
      start: ['{take}ميّل لقدام من حوضك بضهر مفرود.', '{take}Bend forward at your hips with a flat back.'],
      steps: [
        [
          'اسحب {weight} ناحية أعلى صدرك وكوعك مفتوح لبرا.',
          'Pull {weight} towards your upper chest with your elbows out wide.',
        ],
        ['نزّل {weight} بالراحة ورقبتك مرتاحة.', 'Lower {weight} slowly, keeping your neck relaxed.'],
      ],
    },
    {
      tools: ['cable', 'band'],
      start: [
        'اقف بين كيبلين في مستوى كتافك وامسك كل كيبل بالإيد البعيدة عنه.',
        'Stand between two cables at shoulder height, and hold the left one in your right hand and the right one in your left.',
      ],
      steps: [
        [
          'افتح دراعاتك لبرا ولورا وكوعك متني شوية.',
          'Open your arms out and back with a slight bend in your elbows.',
        ],
        ['ارجع بالراحة وكتافك لتحت.', 'Let your arms straighten slowly, keeping your shoulders down.'],
      ],
    },
    {
      when: /incline|lying|chest-supported/,
      start: ['نام على بطنك على بنش مايل{hold}.', 'Lie face down on an incline bench{hold}.'],
      steps: [
        [
          'ارفع دراعاتك على الجنبين لمستوى كتافك، وكوعك متني شوية.',
          'Raise your arms out to the sides to shoulder height, with your elbows slightly bent.',
        ],
        [
          'نزّل {weight} بالراحة من غير ما صدرك يسيب البنش.',
          'Lower {weight} slowly without lifting your chest.',
        ],
      ],
    },
    {
      start: [
        'اقف أو اقعد و{take}ميّل لقدام من حوضك بضهر مفرود.',
        '{take}Stand or sit and bend forward from the hips with a flat back.',
      ],
      steps: [
        [
          'ارفع {weight} على الجنبين لمستوى كتافك وكوعك متني شوية.',
          'Raise {weight} out to the sides to shoulder height, with your elbows slightly bent.',
        ],
        [
          'نزّل {weight} بالراحة وضهرك مفرود. خد وزن خفيف.',
          'Lower {weight} slowly with a flat back. Use a light weight.',
        ],
      ],
    },
  ],
};

/**
 * The machine move gives neither `at` nor `start`, so its opening sentence has to come from
 * outside this table; its steps speak of handles and leave out `{weight}`. "pullover to press"
 * must be tried before the last move: both begin on a flat bench, but only the first adds the
 * press. In Arabic, `{it}` is written straight onto the verb, because an object pronoun is a
 * suffix there, while in English it is a word with spaces around it. Adding a space before the
 * Arabic one would break the word. `high-pulley` fits only with the hyphen.
 */
export const PULLOVER_TEXTS: FamilyTexts = {
  moves: [
    {
      tools: ['machine'],
      steps: [
        [
          'اسحب المقابض من فوق راسك لحد بطنك بقوة ضهرك.',
          'Use your back muscles to pull the handles from overhead down to your belly.',
        ],
        [
          'رجّع دراعاتك لورا بالراحة لحد ما تحس بشد مريح في الجنبين.',
          'Let your arms go back slowly until you feel a comfortable stretch in your sides.',
        ],
      ],
    },
    {
      when: /high-pulley/,
      at: [
        'اقف قدام كيبل عالي{hold}، وميّل لقدام شوية',
        'Stand facing a high cable{hold}. Lean forward a little',
      ],
      steps: [
        [
          'اسحب {weight} لفخادك ودراعاتك شبه مفرودة.',
          'Pull {weight} down to your thighs with nearly straight arms.',
        ],
        [
          'ارجع بالراحة لحد ما إيديك تبقى أعلى من راسك.',
          'Return slowly until your hands are above your head.',
        ],
      ],
    },
    {
      when: /to press/,
      at: 'flat',
      steps: [
        [
          'ارفع {weight} فوق صدرك، ونزّل{it} ورا راسك بالراحة، ورجّع{it} مكانه.',
          'Start with {weight} above your chest. Lower {it} slowly behind your head and bring {it} back.',
        ],
        [
          'نزّل {weight} لصدرك وزقه لفوق مرة، وكرر الحركتين.',
          'Lower {weight} to your chest, press it up once, and repeat both moves.',
        ],
      ],
    },
    {
      at: 'flat',
      steps: [
        [
          'ارفع {weight} فوق صدرك، ونزّل دراعاتك ورا راسك في نص دايرة وكوعك متني شوية.',
          'Raise {weight} above your chest, then lower your arms behind your head in an arc, with your elbows slightly bent.',
        ],
        [
          'رجّع دراعاتك فوق صدرك من غير ما أسفل ضهرك يتقوّس.',
          'Raise your arms over your chest again without arching your back.',
        ],
      ],
    },
  ],
};

/**
 * No move here looks at `tools`; the name alone decides. A name with "dumbbell" is done lying on a
 * flat bench, and a name with neither that nor "sit up" is told to stand at a high cable. The
 * dumbbell steps are close to the last pullover move, with arms nearly straight instead of elbows
 * slightly bent. Their second step is the same text written out again in both tables, so a
 * correction to one has to be made in the other too. The sit-up brings its own start and never
 * names `{weight}`, as nothing needs to be held for it.
 */
export const STRAIGHT_ARM_PULLDOWN_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /sit up/,
      start: [
        'نام على ضهرك وركبك متنية ودراعاتك مفرودة قدامك.',
        'Lie on your back with your knees bent and your arms stretched out in front of you.',
      ],
      steps: [
        [
          'ارفع جسمك لحد ما تقعد وإيديك تعدّي ركبك.',
          'Roll up to sitting while your hands reach past your knees.',
        ],
        ['انزل بالراحة فقرة فقرة.', 'Roll down slowly.'],
      ],
    },
    {
      when: /dumbbell/,
      at: 'flat',
      steps: [
        [
          'ارفع {weight} فوق صدرك، ونزّل دراعاتك ورا راسك وهي شبه مفرودة.',
          'Raise {weight} above your chest, then lower your arms behind your head, keeping them nearly straight.',
        ],
        [
          'رجّع دراعاتك فوق صدرك من غير ما أسفل ضهرك يتقوّس.',
          'Raise your arms over your chest again without arching your back.',
        ],
      ],
    },
    {
      at: [
        'اقف قدام كيبل عالي{hold}، وميّل لقدام شوية ودراعاتك مفرودة',
        'Stand facing a high cable{hold}. Lean forward a little and keep your arms straight',
      ],
      steps: [
        ['اسحب {weight} لتحت في نص دايرة لحد فخادك.', 'Pull {weight} down in an arc to your thighs.'],
        [
          'سيب إيديك تطلع بالراحة لمستوى وشك من غير ما تتني كوعك.',
          'Let your hands rise slowly to face height without bending your elbows.',
        ],
      ],
    },
  ],
};

/**
 * "incline dumbbell shrug" takes the first move and lies face down, squeezing the shoulder blades
 * together, while "barbell shrug" goes on to the second and lifts the shoulders towards the ears.
 * `row` has no word boundaries here, unlike in the rear delt table, so "rows" fits as well.
 * `{take}` leads the first start because the weight is picked up before lying down. The second
 * move gives no place at all and leaves the opening to the caller. Neither set of steps names
 * `{weight}`; they speak of shoulders and arms, so they suit whatever is held.
 */
export const SHRUG_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /decline|incline|mid trap|shrug-in|silverback|row/,
      start: [
        '{take}نام على بطنك على بنش مايل وسيب دراعاتك نازلة لتحت.',
        '{take}Lie face down on an incline bench and let your arms hang straight down.',
      ],
      steps: [
        [
          'قرّب لوحين كتافك من بعض وارفعهم شوية، ودراعاتك مفرودة.',
          'With straight arms, bring your shoulder blades together and slightly up.',
        ],
        ['اثبت لحظة ونزّل كتافك بالراحة.', 'Hold for a moment and lower your shoulders slowly.'],
      ],
    },
    {
      steps: [
        [
          'ارفع كتافك لفوق ناحية ودانك ودراعاتك مفرودة.',
          'Lift your shoulders up towards your ears with straight arms.',
        ],
        [
          'اثبت ثانية ونزّل كتافك بالراحة، من غير ما تلفها.',
          'Hold for a second and lower your shoulders slowly, without rolling them.',
        ],
      ],
    },
  ],
};

/**
 * Advice for sore shoulders here is to stop lower, with no word about the grip. That is what sets
 * these steps apart from the last move of the table, which suggests holding wider first. They
 * serve the moves where that hint would be no use: separate weights, and a grip that is wide
 * already. The first step is the same as the one written out in that last move, so change both
 * together or the same lift will be described in two ways.
 */
const UPRIGHT_ROW_STEPS: Move['steps'] = [
  [
    'اسحب {weight} لفوق قدام جسمك وكوعك أعلى من إيديك.',
    'Pull {weight} up in front of your body, keeping your elbows higher than your hands.',
  ],
  [
    'وقّف عند أسفل صدرك ونزّل {weight} بالراحة. لو كتافك وجعتك، وقّف أوطى من كده.',
    'Stop just below chest height and lower {weight} slowly. If your shoulders hurt, stop lower than that.',
  ],
];

/**
 * "barbell upright row" reaches the last move and is told to try a wider grip if it hurts; "wide
 * grip barbell upright row" stops at `wide` and is told to stop lower instead. The first two moves
 * share their steps but can't be joined into one, because a move with both `tools` and `when`
 * would be narrowed by both, and a normal dumbbell row would then fall through to the grip advice.
 * No move here says where to begin, so the opening sentence is left to the caller.
 */
export const UPRIGHT_ROW_TEXTS: FamilyTexts = {
  moves: [
    {
      // One hand, or a handle of its own for each, has no wider grip to take.
      tools: ['dumbbell', 'kettlebell'],
      steps: UPRIGHT_ROW_STEPS,
    },
    { when: /wide/, steps: UPRIGHT_ROW_STEPS },
    {
      steps: [
        [
          'اسحب {weight} لفوق قدام جسمك وكوعك أعلى من إيديك.',
          'Pull {weight} up in front of your body, keeping your elbows higher than your hands.',
        ],
        [
          'وقّف عند أسفل صدرك ونزّل {weight} بالراحة. لو كتافك وجعتك، خلّي إيديك أبعد عن بعض. لو لسه بتوجعك، وقّف.',
          'Stop just below chest height and lower {weight} slowly. If your shoulders hurt, try a wider grip; if they still hurt, stop.',
        ],
      ],
    },
  ],
};

/**
 * A raise that goes on to the front is caught by name before the tool is looked at, so "cable side
 * and front raise" keeps its second half instead of ending as a plain cable raise. The lying and
 * cable moves work one side at a time: they put the weight or handle in one hand, speak of a
 * single arm and end by changing sides. The last move raises both arms and says nothing of that,
 * so its steps can't stand in for theirs. The lying move names a light dumbbell in its start,
 * which is why its steps say "the dumbbell" and not `{weight}`.
 */
export const LATERAL_RAISE_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /lying/,
      start: [
        'نام على جنبك، وامسك دمبل خفيف بالإيد اللي فوق.',
        'Lie on your side with a light dumbbell in your top hand.',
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
    {
      when: /to-front|side and front|front lateral/,
      steps: [
        [
          'ارفع {weight} على الجنبين لمستوى كتافك، وحرّك دراعاتك لقدام.',
          'Raise {weight} to the sides up to shoulder height, then bring your arms to the front.',
        ],
        [
          'نزّل {weight} بالراحة وكرر، من غير ما تتمرجح.',
          'Lower {weight} slowly and repeat, without swinging.',
        ],
      ],
    },
    {
      tools: ['machine'],
      at: ['اقعد على الجهاز ودراعاتك لازقة في المخدات', 'Sit at the machine with your arms against the pads'],
      steps: [
        ['ارفع دراعاتك على الجنبين لمستوى كتافك.', 'Lift your elbows out to the sides to shoulder height.'],
        [
          'نزّل دراعاتك بالراحة وكتافك بعيدة عن ودانك.',
          'Lower your arms slowly with your shoulders away from your ears.',
        ],
      ],
    },
    {
      tools: ['cable'],
      at: [
        'اقف وجنبك لكيبل واطي، والمقبض في إيدك البعيدة',
        'Stand sideways to a low cable and hold its handle in the hand further from it',
      ],
      steps: [
        [
          'ارفع دراعك على الجنب لمستوى كتفك وكوعك متني شوية.',
          "With your elbow slightly bent, raise your arm out to the side until it's at shoulder height.",
        ],
        [
          'نزّل دراعك بالراحة، وبدّل الدراع لما تخلّص.',
          'Lower your arm slowly. After the last rep, change arms.',
        ],
      ],
    },
    {
      steps: [
        [
          'ارفع {weight} على الجنبين لمستوى كتافك وكوعك متني شوية.',
          'Raise {weight} out to the sides to shoulder height, with your elbows slightly bent.',
        ],
        [
          'نزّل {weight} بالراحة من غير ما تتمرجح ولا ترفع كتافك.',
          'Lower {weight} slowly without swinging or shrugging.',
        ],
      ],
    },
  ],
};

/**
 * First step of the incline raise and of the plain one at the end of the table. They part only in
 * how the weight comes down: the plain one warns against leaning back, which the incline one
 * leaves out, as a bench is behind the back there. The other moves go another way, to the side,
 * behind the head or overhead, and have first steps of their own. A limit other than shoulder
 * height doesn't belong here, since it would change both moves.
 */
const RAISE_IN_FRONT: Phrase = [
  'ارفع {weight} قدامك لمستوى كتافك ودراعاتك شبه مفرودة.',
  'Raise {weight} in front of you to shoulder height with nearly straight arms.',
];

/**
 * `^` belongs to `45°` alone, so a name has to begin with it: "45° raise" gets the path between
 * front and side, while "incline 45° front raise" passes it and stops at `incline`. "scaption" and
 * "full can" may stand anywhere in the name. Of these moves only the pullover says where to begin,
 * on a flat bench; the others leave the opening to the caller. Its English step uses `{it}` while
 * the Arabic one has no need of it, so the two halves of a phrase needn't hold the same words in
 * braces.
 */
export const FRONT_RAISE_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /scaption|full can|^45°/,
      steps: [
        [
          'ارفع {weight} في اتجاه بين قدام والجنب، وصباعك الكبير لفوق.',
          'Raise {weight} at an angle between front and side, with your thumbs up.',
        ],
        ['وقّف عند مستوى كتافك ونزّل {weight} بالراحة.', 'Stop at shoulder height and lower {weight} slowly.'],
      ],
    },
    {
      when: /pullover/,
      at: 'flat',
      steps: [
        [
          'ارفع {weight} من فخادك لفوق صدرك ودراعاتك شبه مفرودة، وكمّل ورا راسك.',
          'With nearly straight arms, raise {weight} from your thighs to above your chest, then lower {it} behind your head.',
        ],
        ['رجّع دراعاتك من نفس الطريق بالراحة.', 'Return slowly along the same path.'],
      ],
    },
    {
      when: /over ?head|above head/,
      steps: [
        [
          'ارفع {weight} قدامك ودراعاتك شبه مفرودة لحد فوق راسك.',
          'Raise {weight} forward and up over your head, with nearly straight arms.',
        ],
        [
          'نزّل {weight} بالراحة وبطنك مشدودة من غير ما تتني ضهرك لورا.',
          'Lower {weight} slowly with your belly tight, without arching your back.',
        ],
      ],
    },
    {
      when: /incline/,
      steps: [RAISE_IN_FRONT, ['نزّل {weight} بالراحة.', 'Lower {weight} slowly.']],
    },
    {
      steps: [
        RAISE_IN_FRONT,
        ['نزّل {weight} بالراحة من غير ما ترمي ضهرك لورا.', 'Lower {weight} slowly without leaning back.'],
      ],
    },
  ],
};

/**
 * Shared by the two cuban moves, which differ in what follows: one presses overhead from here, the
 * other goes straight back down. It has to end with the forearms turned up, because the press
 * starts from that position. Without `{weight}` it fits a bar and dumbbells alike.
 */
const ELBOWS_UP_THEN_ROTATE: Phrase = [
  'اسحب كوعك لفوق لمستوى كتافك، وبعدين لف سواعدك لفوق.',
  'Pull your elbows up to shoulder height, then rotate your forearms upwards.',
];

/**
 * `cuban press` must stay above `cuban`, since the second pattern fits both. "dumbbell cuban
 * press" would otherwise lose its press and be told to go back down after the rotation. These two
 * moves give only steps, while the three below bring a whole start, as the place of the elbow is
 * part of the exercise there. The last start speaks of a cable at elbow height, and nothing here
 * looks at `tools`, so any name without one of the words above gets the cable text. `pull-apart`
 * needs its hyphen here; the rear delt table also takes a space or nothing between the words.
 */
export const EXTERNAL_ROTATION_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /cuban press/,
      steps: [
        ELBOWS_UP_THEN_ROTATE,
        [
          'زق {weight} لفوق لحد ما دراعاتك تتفرد، وارجع بنفس الطريقة بالراحة. خد وزن خفيف جداً.',
          'Press {weight} overhead, then go back the same way slowly. Use a very light weight.',
        ],
      ],
    },
    {
      when: /cuban|upright|\brow\b/,
      steps: [
        ELBOWS_UP_THEN_ROTATE,
        [
          'ارجع بالراحة بنفس الطريقة. خلّي الوزن خفيف جداً.',
          'Return slowly along the same path. Use a very light weight.',
        ],
      ],
    },
    {
      when: /pull-apart/,
      start: [
        'اقف وكوعك متني ولازق في جنبك، وامسك الأستيك وكفوفك لفوق.',
        'Stand with your elbows bent at your sides and hold the band with your palms up.',
      ],
      steps: [
        ['افتح سواعدك لبرا وكوعك في مكانه.', 'Open your forearms outwards while your elbows stay still.'],
        ['ارجع بالراحة.', 'Bring your hands slowly back to the start.'],
      ],
    },
    {
      when: /lying/,
      start: [
        'نام على جنبك، وامسك دمبل خفيف بإيدك اللي فوق وكوعها متني ولازق في جنبك.',
        'Lie on your side, hold a light dumbbell in your top hand and keep that elbow bent against your body.',
      ],
      steps: [
        [
          'لف ساعدك لفوق من غير ما كوعك يسيب جنبك.',
          'Rotate your forearm up without letting your elbow leave your side.',
        ],
        [
          'نزّل الدمبل بالراحة، وبدّل الناحية لما تخلّص.',
          'Lower the dumbbell slowly, and change sides after the set.',
        ],
      ],
    },
    {
      start: [
        'اقف وجنبك لكيبل في مستوى كوعك، وامسك المقبض بالإيد البعيدة وكوعها متني زاوية قايمة ولازق في جنبك.',
        'Stand sideways to a cable at elbow height and hold the handle in the hand further from it, with that elbow at a right angle against your side.',
      ],
      steps: [
        [
          'لف ساعدك لبرا بعيد عن بطنك وكوعك في مكانه.',
          'Turn your forearm outwards, away from your stomach, without moving your elbow.',
        ],
        [
          'ارجع بالراحة، وبدّل إيدك لما تخلّص. خلّي الوزن خفيف.',
          'Return slowly, and change arms when you finish. Keep the weight light.',
        ],
      ],
    },
  ],
};

/**
 * Start of the last two moves of the table, the Y, T and W series and the single Y. `{hold}` comes
 * just before the full stop, so the sentence is complete with or without something in the hands.
 * That matters here because the step that closes both moves allows training with no weight.
 */
const FACE_DOWN: Phrase = [
  'نام على بطنك على بنش مايل أو على الأرض{hold}.',
  'Lie face down on an incline bench or on the floor{hold}.',
];
/**
 * Closes both face-down moves, whichever letters the arms have made. It lowers the arms and not
 * `{weight}`, as there may be nothing to lower. For the series it comes once, after the W, so the
 * one-second hold belongs to the end of the round and not to each letter.
 */
const LIGHT_HOLD: Phrase = [
  'اثبت ثانية ونزّل دراعاتك بالراحة. استخدم وزن خفيف، أو اتمرن من غير وزن.',
  'Hold for a second, then lower your arms slowly. Use little or no weight.',
];

/**
 * "cable scapular retraction" fits both `retraction` and `cable|band`, and the upper one must win,
 * or the lifter would be told to raise the arms into a Y. `cable|band` is tried on the name, not
 * on `tools`, so a band exercise that doesn't say so in its name goes on to the face-down moves.
 * `\bytw` has no boundary behind it, so "ytwl raise" fits too, while a name with no such letters
 * ends at the single Y. The first step for `scapula pulls` is written out again in the vertical
 * pull table for `scapular`; keep the two alike.
 */
export const SCAPULAR_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /push|dips?/,
      start: [
        'خد وضع الضغط أو ارفع جسمك على المتوازي ودراعاتك مفرودة.',
        'Get into a push-up position or support yourself on bars with straight arms.',
      ],
      steps: [
        [
          'سيب صدرك ينزل بين كتافك من غير ما تتني كوعك.',
          'Let your chest sink between your shoulders without bending your elbows.',
        ],
        ['زق جسمك لفوق بكتافك بس وكرر بالراحة.', 'Push back up with your shoulders only, and repeat slowly.'],
      ],
    },
    {
      when: /scapula pulls/,
      start: ['اتعلق في العقلة ودراعاتك مفرودة.', 'Hang from the bar with straight arms.'],
      steps: [
        [
          'نزّل كتافك بعيد عن ودانك من غير ما تتني كوعك.',
          'Pull your shoulders down away from your ears without bending your elbows.',
        ],
        ['سيب كتافك تطلع تاني بالراحة.', 'Slowly let your shoulders rise again.'],
      ],
    },
    {
      when: /snow angel/,
      start: [
        'نام على بطنك وجبهتك قريبة من الأرض ودراعاتك جنبك.',
        'Lie face down with your forehead near the floor and your arms by your sides.',
      ],
      steps: [
        [
          'ارفع إيديك عن الأرض وحرّكها في شكل نص دايرة لحد فوق راسك.',
          "Lift your hands off the floor and move them out in a wide arc until they're past your head.",
        ],
        [
          'رجّع إيديك من نفس الطريق من غير ما تلمس الأرض.',
          'Bring your arms back along the same arc without touching the floor.',
        ],
      ],
    },
    {
      when: /retraction/,
      at: ['خد وضع ثابت ودراعاتك مفرودة', 'Stand or sit steady with your arms straight'],
      steps: [
        [
          'ضم لوحين كتافك ونزّلهم لتحت من غير ما تتني كوعك.',
          'Bring your shoulder blades together and down without bending your elbows.',
        ],
        ['اثبت ثانيتين وارجع بالراحة.', 'Hold for two seconds and return slowly.'],
      ],
    },
    {
      when: /cable|band/,
      at: ['اقف قدام كيبل أو أستيك واطي', 'Stand facing a low cable or band'],
      steps: [
        [
          'ارفع دراعاتك مفرودة لفوق ولبرا على شكل حرف Y.',
          'Keep your arms straight and raise them up and out into a Y.',
        ],
        [
          'نزّل دراعاتك بالراحة، وكتافك بعيدة عن ودانك.',
          'Lower your arms slowly, keeping your shoulders down.',
        ],
      ],
    },
    {
      when: /\bywt|\bytw|\by w\b|t\/y\/i/,
      start: FACE_DOWN,
      steps: [
        [
          'ارفع دراعاتك على شكل حرف Y، وبعدين T، وبعدين W، وصباعك الكبير لفوق.',
          'Raise your arms into a Y, then a T, then a W, with your thumbs pointing up.',
        ],
        LIGHT_HOLD,
      ],
    },
    {
      start: FACE_DOWN,
      steps: [
        [
          'ارفع دراعاتك لفوق على شكل حرف Y، وصباعك الكبير لفوق.',
          'Raise your arms to make a Y, with your thumbs up.',
        ],
        LIGHT_HOLD,
      ],
    },
  ],
};
