/*
 * Holds bilingual coaching text for core and lower-back exercises as plain data, one exported
 * table per family. Each phrase is a pair with Arabic first and English second, and each move
 * gives two steps in the order they are performed. Moves can carry a pattern to test against a
 * name, a list of tools, or both, and every table ends with a move that has neither, so narrow
 * wording sits above the general one. Phrases shared by several moves are constants declared above
 * the tables that use them. Tokens such as {weight} sit in ordinary quoted strings, so they stay
 * literal until other code replaces them.
 */
import type { FamilyTexts, Phrase } from './phrases';

/**
 * This is a complete two-step list, so a move uses it as its whole steps value instead of placing
 * it inside another array. The forearm and general entries of PLANK_TEXTS both point at this one
 * array, so an edit here changes both. The first phrase is what to do and the second is when to
 * end the hold, which is why no duration appears. The readonly modifier only stops changes at
 * compile time; the array is not frozen when the program runs.
 */
const PLANK_HOLD: readonly Phrase[] = [
  ['شد بطنك ومؤخرتك واثبت وانت بتتنفس.', 'Tighten your abs and glutes, then hold and keep breathing.'],
  ['وقّف لما حوضك يبدأ ينزل.', 'Stop when your hips begin to drop.'],
];

/**
 * A single phrase, meant for a start field, that describes a relaxed hang. Three entries of
 * LEG_RAISE_TEXTS share it: straight legs, bent knees and the general hanging one. The entries for
 * /^hanging straight leg/ and /toes to bar|pike/ write their own start instead, because theirs
 * also asks for tight shoulders and abs before the legs move. It has to stay above the table,
 * since the table reads it while the module loads and a const cannot be read before its
 * declaration has run.
 */
const HANGING: Phrase = [
  'اتعلق في العقلة ودراعاتك مفرودة ورجليك نازلة.',
  'Hang from the bar with straight arms and your legs down.',
];

/**
 * Order matters where conditions overlap. The standing entry lists the same cable and band tools
 * as the kneeling one after it, so it has to come first for its pattern to make any difference.
 * Likewise "elbow-to-knee sit-up" fits both the elbow pattern and the later sit-up pattern, and
 * the earlier entry is the one that mentions turning the chest. In sit[- ]?up the separator is
 * optional, so "sit-up", "sit up" and "situp" all match. The machine entry has steps but no start,
 * so readers of this table must accept a missing start. Only the two cable and band entries
 * contain {weight}.
 */
export const CRUNCH_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /reverse|negative|tuck crunch|levitation/,
      start: [
        'نام على ضهرك وإيديك جنبك وركبك متنية.',
        'Lie on your back with your arms by your sides and your knees bent.',
      ],
      steps: [
        [
          'هات ركبك ناحية صدرك وارفع حوضك عن الأرض شوية.',
          'Bring your knees towards your chest and curl your hips just off the floor.',
        ],
        ['نزّل رجليك بالراحة من غير مرجحة.', 'Lower your legs slowly without swinging.'],
      ],
    },
    {
      when: /v-up|jack ?knife|booklet/,
      start: [
        'نام على ضهرك ورجليك مفرودة ودراعاتك ممدودة ورا راسك.',
        'Lie on your back with your legs straight and your arms stretched out behind your head.',
      ],
      steps: [
        [
          'ارفع رجليك وضهرك في نفس الوقت لحد ما إيديك تقرب من صوابع رجليك.',
          'Lift your legs and torso together until your hands come near your feet.',
        ],
        [
          'نزّل رجليك وضهرك بالراحة. لو التمرين صعب، اتني ركبك.',
          "Lower your legs and upper body slowly. Bend your knees if it's too hard.",
        ],
      ],
    },
    {
      when: /elbow[- ]to[- ]knee|elbow to knee|cross body|twist/,
      start: [
        'نام على ضهرك وركبك متنية وإيديك ورا ودانك.',
        'Lie on your back with your knees bent and your hands behind your ears.',
      ],
      steps: [
        [
          'ارفع كتافك ولف صدرك لحد ما كوعك يقرب من ركبة الناحية التانية.',
          'Lift your shoulders and turn your chest until one elbow is close to the opposite knee.',
        ],
        [
          'انزل بالراحة وبدّل الناحية، من غير ما تشد رقبتك.',
          'Come down slowly and switch sides, without pulling on your neck.',
        ],
      ],
    },
    {
      when: /standing/,
      tools: ['cable', 'band'],
      start: [
        'اقف وضهرك لكيبل أو أستيك عالي، وامسك {weight} جنب راسك.',
        'Stand with your back to a high cable or band and hold {weight} beside your head.',
      ],
      steps: [
        ['قرّب ضلوعك من حوضك بقوة بطنك.', 'Use your abs to curl your ribs towards your hips.'],
        ['ارجع بالراحة وحوضك ثابت.', 'Return slowly, keeping your hips still.'],
      ],
    },
    {
      tools: ['cable', 'band'],
      start: [
        'انزل على ركبك أو اقعد قدام كيبل أو أستيك عالي، وامسك {weight} جنب راسك.',
        'Kneel or sit at a high cable or band and hold {weight} beside your head.',
      ],
      steps: [
        [
          'قوّس ضهرك لقدام وقرّب كوعك من فخادك بقوة بطنك.',
          'Curl forward with your abs and bring your elbows towards your thighs.',
        ],
        ['ارجع بالراحة من غير ما تسحب بدراعاتك.', 'Return slowly without pulling with your arms.'],
      ],
    },
    {
      tools: ['machine'],
      steps: [
        ['قرّب صدرك من حوضك بقوة بطنك.', 'Use your abs to bring your chest towards your hips.'],
        ['ارجع بالراحة من غير ما الأوزان تخبط.', 'Return slowly, and stop before the weights touch.'],
      ],
    },
    {
      when: /ball/,
      start: [
        'نام بأسفل ضهرك على كورة التوازن، ورجليك ثابتة على الأرض.',
        'Lie with your lower back on a stability ball and your feet flat on the floor.',
      ],
      steps: [
        ['ارفع كتافك وقرّب ضلوعك من حوضك.', 'Lift your shoulders and bring your ribs towards your hips.'],
        [
          'انزل بالراحة فوق الكورة لحد ما تحس بشد في بطنك.',
          'Come down slowly over the ball until you feel a stretch in your abs.',
        ],
      ],
    },
    {
      when: /legs up|legs on/,
      start: [
        'نام على ضهرك وارفع رجليك أو اسندهم على حاجة وركبك متنية ٩٠ درجة.',
        'Lie on your back with your knees at a right angle and your legs raised or resting on something.',
      ],
      steps: [
        [
          'ارفع كتافك عن الأرض وقرّب ضلوعك من حوضك.',
          'Lift your shoulders off the floor and bring your ribs towards your hips.',
        ],
        ['انزل بالراحة وأسفل ضهرك لازق في الأرض.', 'Come down slowly, keeping your lower back on the floor.'],
      ],
    },
    {
      when: /sit[- ]?up|roman chair/,
      start: [
        'نام على ضهرك وركبك متنية وثبّت رجليك لو احتجت.',
        'Lie on your back with your knees bent. Put your feet under something firm if needed.',
      ],
      steps: [
        [
          'ارفع ضهرك فقرة فقرة لحد ما تقعد، من غير ما تشد رقبتك.',
          'Roll up to sitting bit by bit, without pulling on your neck.',
        ],
        ['انزل بالراحة بنفس الطريقة.', 'Roll down slowly the same way.'],
      ],
    },
    {
      start: [
        'نام على ضهرك وركبك متنية وإيديك ورا ودانك أو على صدرك.',
        'Lie on your back with your knees bent and your hands behind your ears or on your chest.',
      ],
      steps: [
        [
          'ارفع كتافك عن الأرض وقرّب ضلوعك من حوضك.',
          'Lift your shoulders off the floor and bring your ribs towards your hips.',
        ],
        [
          'انزل بالراحة ورقبتك مرتاحة، وأسفل ضهرك لازق في الأرض.',
          'Come down slowly with a relaxed neck, keeping your lower back on the floor.',
        ],
      ],
    },
  ],
};

/**
 * The last step also says when to swap sides, and that depends on the position. Bicycle alternates
 * legs on every repetition, while the cable and general entries finish a set first, because the
 * body is already set up for one side: next to the cable, or with the knees dropped. Keep that cue
 * in line with the start text when editing either. The tools list names only the cable, unlike the
 * crunch table, which pairs it with a band. No text here uses a token, so the handle and hand
 * positions are written out in full.
 */
export const OBLIQUE_CRUNCH_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /bicycle/,
      start: [
        'نام على ضهرك وإيديك ورا ودانك وارفع رجليك.',
        'Lie on your back with your hands behind your ears and your legs lifted.',
      ],
      steps: [
        [
          'قرّب ركبة من الكوع العكسي وافرد الرجل التانية.',
          'Bring one knee towards the opposite elbow as the other leg straightens.',
        ],
        ['بدّل بالراحة كأنك بتسوق عجلة.', 'Switch legs slowly, as if pedalling.'],
      ],
    },
    {
      when: /standing|wall/,
      start: ['اقف أو اقعد معدول وإيدك ورا راسك.', 'Stand or sit tall with a hand behind your head.'],
      steps: [
        [
          'قرّب كوعك من ركبتك اللي في نفس الناحية.',
          'Bring your elbow down towards the knee on the same side.',
        ],
        ['ارجع بالراحة، وبدّل الناحية.', 'Return slowly, then change sides.'],
      ],
    },
    {
      tools: ['cable'],
      start: [
        'اقف وجنبك ناحية الكيبل، وامسك المقبض بالإيد القريبة منه.',
        'Stand sideways to the cable and hold the handle in the hand closer to it.',
      ],
      steps: [
        ['ميّل على الجنب وقرّب ضلوعك من حوضك.', 'Bend sideways and bring your ribs towards your hip.'],
        ['ارجع بالراحة، وبدّل الناحية لما تخلّص.', 'Return slowly, and change sides after the set.'],
      ],
    },
    {
      start: [
        'نام على ضهرك وركبك متنية ونازلة على ناحية واحدة.',
        'Lie on your back with your bent knees dropped to one side.',
      ],
      steps: [
        [
          'ارفع كتافك وقرّب ضلوعك من وركك اللي فوق.',
          'Lift your shoulders and bring your ribs towards the hip on top.',
        ],
        ['انزل بالراحة، وبدّل الناحية لما تخلّص.', 'Come down slowly, and change sides after the set.'],
      ],
    },
  ],
};

/**
 * The hanging patterns run from narrow to broad and depend on that order. "hanging straight leg
 * raise" fits the anchored pattern, but also /hang.*straight/ and the plain /hang/ further down.
 * "hanging leg raise, straight legs" misses the anchor and first fits /hang.*straight/. "hanging
 * knee raise" first fits the knee pattern, whose other half accepts only the exact names "knee
 * raise" and "knee raises". "captain's chair knee raise" fits neither half, so it reaches the
 * /captain/ alternative. The ball entry leads the list because "ball knee tuck" would also fit
 * /knee tuck/, whose text seats the user on a bench.
 */
export const LEG_RAISE_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /ball/,
      start: [
        'خد وضع تمرين الضغط وقصبة رجليك على كورة التوازن.',
        'Get into a push-up position with your shins on a stability ball.',
      ],
      steps: [
        [
          'اسحب ركبك ناحية صدرك والكورة بتلف معاك.',
          'Pull your knees towards your chest, letting the ball roll with you.',
        ],
        [
          'افرد رجليك بالراحة من غير ما حوضك ينزل.',
          'Straighten your legs slowly without letting your hips drop.',
        ],
      ],
    },
    {
      when: /dragon/,
      start: ['نام على بنش وامسك طرفه ورا راسك.', 'Lie on a bench and hold its edge behind your head.'],
      steps: [
        [
          'ارفع جسمك ورجليك مع بعض وهم مفرودين لحد ما تسند على كتافك بس.',
          'Lift your legs and torso as one until only your shoulders rest on the bench.',
        ],
        [
          'انزل بالراحة من غير ما حوضك يتني. لو التمرين صعب، اتني ركبك.',
          "Come down slowly without bending at your hips. If that's too hard, bend your knees.",
        ],
      ],
    },
    {
      when: /flutter|scissors/,
      start: [
        'نام على ضهرك وإيديك جنبك، وارفع رجليك شوية عن الأرض.',
        'Lie on your back with your arms by your sides and lift your legs just off the floor.',
      ],
      steps: [
        [
          'حرّك رجليك لفوق ولتحت بالتبادل، حركات صغيرة وسريعة.',
          'Kick up and down, one leg after the other, small and fast.',
        ],
        [
          'خلّي أسفل ضهرك لازق في الأرض. لو ساب الأرض، ارفع رجليك أكتر.',
          'Keep your lower back on the floor; if it lifts, raise your legs higher.',
        ],
      ],
    },
    {
      when: /toe taps/,
      start: ['نام على ضهرك وركبك متنية فوق حوضك.', 'Lie on your back with your knees bent above your hips.'],
      steps: [
        [
          'نزّل رجل بالراحة لحد ما صوابعها تلمس الأرض.',
          'Lower one foot slowly until your toes tap the floor.',
        ],
        [
          'رجّع رجلك وبدّل، وأسفل ضهرك لازق في الأرض.',
          'Bring your foot back and switch legs, keeping your lower back on the floor.',
        ],
      ],
    },
    {
      when: /^hanging straight leg/,
      start: ['اتعلق في العقلة وشد كتافك وبطنك.', 'Hang from the bar and tighten your shoulders and abs.'],
      steps: [
        [
          'ارفع رجليك مفرودة بعضلات بطنك لحد ما حوضك يترفع ناحية صدرك.',
          'Keep your legs straight and use your abs to raise them until your hips curl up.',
        ],
        ['نزّل رجليك بالراحة من غير مرجحة.', 'Lower your legs slowly without swinging.'],
      ],
    },
    {
      when: /toes to bar|pike/,
      start: ['اتعلق في العقلة وشد كتافك وبطنك.', 'Hang from the bar and tighten your shoulders and abs.'],
      steps: [
        [
          'ارفع رجليك مفرودة لحد ما تقرب من العقلة.',
          'Lift your legs, keeping them straight, until your feet come near the bar.',
        ],
        ['نزّل رجليك بالراحة من غير مرجحة.', 'Lower your legs slowly without swinging.'],
      ],
    },
    {
      when: /hang.*straight/,
      start: HANGING,
      steps: [
        [
          'ارفع رجليك مفرودة بعضلات بطنك لحد ما حوضك يترفع ناحية صدرك.',
          'Keep your legs straight and use your abs to raise them until your hips curl up.',
        ],
        ['نزّل رجليك بالراحة من غير مرجحة.', 'Lower your legs slowly without swinging.'],
      ],
    },
    {
      when: /^knee raises?$|hang.*\bknee/,
      start: HANGING,
      steps: [
        [
          'اتني ركبك وارفعها بقوة بطنك لحد ما حوضك يترفع ناحية صدرك.',
          'Bend your knees and raise them with your abs until your hips curl up.',
        ],
        ['نزّل رجليك بالراحة من غير مرجحة.', 'Lower your legs slowly without swinging.'],
      ],
    },
    {
      when: /hang|pull up bar|captain|parallel bars/,
      start: HANGING,
      steps: [
        [
          'ارفع رجليك بقوة بطنك لحد ما حوضك يترفع ناحية صدرك.',
          'Raise your legs with your abs until your hips curl up.',
        ],
        ['نزّل رجليك بالراحة من غير مرجحة.', 'Lower your legs slowly without swinging.'],
      ],
    },
    {
      when: /seated|sitted|pull in|knee tuck/,
      start: [
        'اقعد على حرف بنش، وميّل لورا واسند على إيديك، ورجليك مفرودة ومرفوعة عن الأرض.',
        'Sit on the edge of a bench and lean back on your hands, with your legs straight and off the floor.',
      ],
      steps: [
        ['هات ركبك ناحية صدرك.', 'Bring your knees towards your chest.'],
        [
          'افرد رجليك بالراحة من غير ما تلمس الأرض.',
          'Straighten your legs slowly without letting your feet touch the floor.',
        ],
      ],
    },
    {
      when: /standing/,
      start: ['اقف مفرود وامسك في حاجة ثابتة.', 'Stand tall and hold on to something steady.'],
      steps: [
        [
          'ارفع رجل مفرودة قدامك على قد ما تقدر من غير ما تميل.',
          'Lift one straight leg in front of you as high as you can without leaning.',
        ],
        ['نزّل رجلك بالراحة وبدّل.', 'Lower your leg slowly, then switch.'],
      ],
    },
    {
      when: /throw down/,
      start: [
        'نام على ضهرك وزميلك واقف عند راسك، وامسك رجليه من عند الكاحل.',
        'Lie on your back and hold the ankles of a partner who stands behind your head.',
      ],
      steps: [
        [
          'ارفع رجليك مفرودة، وزميلك يزقها لتحت بالراحة.',
          'Lift both legs, keeping them straight, and let your partner push them gently down.',
        ],
        [
          'وقّف رجليك قبل ما تلمس الأرض، وأسفل ضهرك لازق فيها.',
          'Keep your lower back flat on the floor, and stop your legs before they touch it.',
        ],
      ],
    },
    {
      when: /hip raise/,
      start: [
        'نام على ضهرك وامسك في حاجة ثابتة ورا راسك.',
        'Lie on your back and hold on to something steady behind your head.',
      ],
      steps: [
        [
          'ارفع رجليك لفوق، وكمّل لحد ما حوضك يترفع شوية.',
          'Lift your legs, and keep lifting until your hips rise a little.',
        ],
        [
          'نزّل رجليك بالراحة من غير ما أسفل ضهرك يتقوّس.',
          'Lower your legs slowly without arching your lower back.',
        ],
      ],
    },
    {
      start: [
        'نام على ضهرك وإيديك جنبك ورجليك مفرودة.',
        'Lie on your back with your arms by your sides and your legs straight.',
      ],
      steps: [
        [
          'ارفع رجليك مع بعض لحد ما كعبك يبقى ناحية السقف.',
          'Raise both legs together until they point at the ceiling.',
        ],
        [
          'نزّل رجليك بالراحة، ووقّف قبل ما أسفل ضهرك يترفع.',
          'Lower your legs slowly and stop before your lower back lifts.',
        ],
      ],
    },
  ],
};

/**
 * Closing step shared by the up-down and the chop entries of ROTATION_TEXTS, where the pull goes
 * diagonally and one side is finished before the other begins. It joins two cues, steady hips on
 * the way back and a change of sides after the set, so it does not suit moves that alternate on
 * each repetition, such as the heel touch or the Russian twist. The cable and band entry lower in
 * that table has a similar ending, but as its own text, so an edit here leaves that one unchanged.
 */
const RETURN_WITH_STEADY_HIPS: Phrase = [
  'ارجع بالراحة وحوضك ثابت، وبدّل الناحية لما تخلّص.',
  'Return slowly, keeping your hips still. Change sides after the set.',
];

/**
 * Two entries use at instead of start. Their phrases have no closing full stop in either language,
 * unlike the start sentences, so keep them open-ended. In the cable and band entry {hold} touches
 * the word before it, so replacement text has to bring its own leading space or punctuation, and
 * an empty replacement still leaves a well-formed sentence. The up-down and machine entries have
 * neither field. "medicine ball twist" also fits /ball/, so the seated pattern must stay above the
 * ball entry, which starts face down. "kettlebell" does not fit /ball/, because it contains
 * "bell".
 */
export const ROTATION_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /windmill/,
      start: [
        'اقف ورجليك أوسع من كتافك والكيتل بل فوق راسك ودراعك مفرود على الآخر.',
        'Stand with your feet wide and the kettlebell overhead on a straight arm.',
      ],
      steps: [
        [
          'عينك على الكيتل بل، وزق حوضك ناحية الدراع اللي شايله، وانزل بإيدك الفاضية على الرجل اللي جنبها.',
          'Watch the kettlebell, push your hips towards the arm that holds it, and slide your free hand down the leg nearest to it.',
        ],
        [
          'اطلع من نفس الطريق، وبدّل الناحية. ابدأ بوزن خفيف.',
          'Come up the same way, and change sides. Use a light weight at first.',
        ],
      ],
    },
    {
      when: /figure 8/,
      start: [
        'اقف ورجليك مفتوحة، وميّل من حوضك بضهر مفرود وامسك الكيتل بل بإيد واحدة.',
        'Stand with your feet wide and a kettlebell in one hand. Bend forward from the hips with a flat back.',
      ],
      steps: [
        [
          'عدّي الكيتل بل من إيد لإيد، لفة حوالين رجل ولفة حوالين التانية.',
          'Pass the kettlebell from hand to hand around your legs in a figure eight.',
        ],
        [
          'خلّي الحركة سلسة، واعكس الاتجاه في نص العدّات.',
          'Move smoothly, and change direction halfway through your reps.',
        ],
      ],
    },
    {
      when: /wipers|crossover|knee lying twist/,
      start: [
        'نام على ضهرك ودراعاتك مفرودة على الجنبين، وارفع رجليك لحد ما تبقى عمودية.',
        'Lie on your back with your arms out to the sides and your legs pointing up.',
      ],
      steps: [
        [
          'نزّل رجليك مع بعض بالراحة على ناحية، وكتافك على الأرض.',
          'Lower both legs slowly to one side, keeping your shoulders on the floor.',
        ],
        [
          'ارجع للنص وكرر على الناحية التانية. لو التمرين صعب، اتني ركبك.',
          "Bring your legs back to the middle and lower them to the other side. If it's too hard, bend your knees.",
        ],
      ],
    },
    {
      when: /heel touch/,
      start: [
        'نام على ضهرك وركبك متنية وارفع كتافك شوية.',
        'Lie on your back with your knees bent and your shoulders slightly off the floor.',
      ],
      steps: [
        ['ميّل على الجنب والمس كعبك بإيدك.', 'Reach sideways and touch one heel.'],
        ['بدّل الناحية من غير ما كتافك تنزل.', 'Switch sides without lowering your shoulders.'],
      ],
    },
    {
      when: /landmine/,
      start: [
        'اقف وامسك طرف البار السايب بإيديك الاتنين قدام صدرك.',
        'Stand and hold the free end of the bar in both hands in front of your chest.',
      ],
      steps: [
        [
          'نزّل البار بالراحة في نص دايرة لحد جنب حوضك ودراعاتك شبه مفرودة.',
          'With nearly straight arms, swing the bar down slowly in an arc towards one hip.',
        ],
        [
          'ارجع بالبار لفوق بعضلات جنبك، وكرر على الناحية التانية.',
          'Pull the bar back up with your waist muscles, then repeat on the other side.',
        ],
      ],
    },
    {
      when: /up-down/,
      steps: [
        [
          'اسحب {weight} لتحت بالورب قدام جسمك ولف صدرك مع السحبة.',
          'Pull {weight} down and across your body, and let your chest turn with it.',
        ],
        RETURN_WITH_STEADY_HIPS,
      ],
    },
    {
      when: /chop|judo|twisting pull/,
      at: [
        'اقف وجنبك للكيبل ورجليك بعرض كتافك',
        'Stand sideways to the cable with your feet shoulder-width apart',
      ],
      steps: [
        [
          'اسحب {weight} بالورب قدام جسمك ولف صدرك مع السحبة.',
          'Pull {weight} diagonally across your body and let your chest turn with it.',
        ],
        RETURN_WITH_STEADY_HIPS,
      ],
    },
    {
      tools: ['machine'],
      steps: [
        [
          'لف وسطك بالراحة على ناحية وصدرك مرفوع.',
          'Turn slowly to one side from your waist, with your chest up.',
        ],
        [
          'ارجع للنص بتحكم، وبدّل الناحية لما تخلّص.',
          'Return to the middle under control, and change sides when you finish the set.',
        ],
      ],
    },
    {
      when: /russian|corkscrew|core rotation|medicine ball twist|seated twist|trx/,
      start: [
        'اقعد وميّل لورا شوية وضهرك مفرود وركبك متنية.',
        'Sit and lean back a little with a straight back and bent knees.',
      ],
      steps: [
        [
          'لف صدرك وإيديك على ناحية وبعدين على التانية.',
          'Turn your chest and hands to one side, then to the other.',
        ],
        [
          'الحركة من وسطك مش من دراعاتك، واتنفس عادي.',
          'Turn from your waist, not with your arms, and keep breathing.',
        ],
      ],
    },
    {
      when: /ball/,
      start: [
        'اسند بطنك على كورة التوازن وصوابع رجليك على الأرض.',
        'Rest your stomach on a stability ball with your toes on the floor.',
      ],
      steps: [
        ['لف صدرك وكتافك بالراحة على ناحية.', 'Turn your upper body slowly to one side.'],
        [
          'ارجع للنص وكرر على الناحية التانية، والكورة ثابتة.',
          'Return to the middle and repeat on the other side, keeping the ball still.',
        ],
      ],
    },
    {
      tools: ['cable', 'band'],
      at: [
        'اقف وجنبك للكيبل{hold}، ودراعاتك مفرودة قدام صدرك',
        'Stand sideways to the cable{hold}. Keep your arms straight in front of your chest',
      ],
      steps: [
        [
          'لف صدرك وإيديك مع بعض للناحية البعيدة عن الكيبل.',
          'Turn your chest and hands away from the cable.',
        ],
        [
          'ارجع بالراحة من غير ما حوضك يلف، وبدّل الناحية لما تخلّص.',
          'Return slowly with your hips facing forward, and change sides when you finish the set.',
        ],
      ],
    },
    {
      start: [
        'اقف أو اقعد معدول. لو معاك وزن، قرّبه من جسمك.',
        'Stand or sit tall. If you use a weight, hold it close to your body.',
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
  ],
};

/**
 * Patterns that name a movement come before those that only name a support. "forearm plank reach"
 * fits both /reach/ and /forearm/, and the reach entry is listed first, so the limb movement is
 * not lost to the plain hold. "forearm plank" fits only the forearm entry, which places the elbows
 * under the shoulders, while a bare "plank" fits no pattern and is left for the last entry, whose
 * wording allows forearms or hands. Those last two differ only in their start and share
 * PLANK_HOLD. /tap|touch/ matches inside longer words too, so check the names in use before adding
 * entries below it.
 */
export const PLANK_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /dead ?bug/,
      start: [
        'نام على ضهرك، دراعاتك لفوق وركبك متنية زاوية قايمة فوق حوضك.',
        'Lie on your back with your arms up and your knees bent above your hips.',
      ],
      steps: [
        [
          'طلّع النفس وانت بتنزّل دراع والرجل العكسية بالراحة، وأسفل ضهرك لازق في الأرض.',
          'Breathe out as you slowly lower one arm and the opposite leg, keeping your lower back on the floor.',
        ],
        ['خد نفسك وانت بترجّعهم، وبدّل الناحية.', 'Breathe in as you bring them back, then switch.'],
      ],
    },
    {
      when: /hollow/,
      start: [
        'نام على ضهرك ودراعاتك ممدودة ورا راسك.',
        'Lie on your back with your arms stretched out behind your head.',
      ],
      steps: [
        [
          'ارفع كتافك ورجليك شوية عن الأرض، وأسفل ضهرك لازق فيها.',
          'Lift your shoulders and legs just off the floor while your lower back stays down.',
        ],
        [
          'اثبت وانت بتتنفس. لو ضهرك ساب الأرض ارفع رجليك أو اتني ركبك.',
          'Hold and keep breathing. If your back lifts, raise your legs or bend your knees.',
        ],
      ],
    },
    {
      when: /sit outs|kick out/,
      start: [
        'انزل على إيديك ورجليك وركبك مرفوعة شوية عن الأرض.',
        'Get on your hands and feet with your knees just off the floor.',
      ],
      steps: [
        [
          'لف جسمك وعدّي رجل من تحتك لحد ما صدرك يبص لفوق.',
          "Turn your body and pass one leg underneath you until you're facing up.",
        ],
        ['ارجع وكرر على الناحية التانية.', 'Come back and repeat on the other side.'],
      ],
    },
    {
      when: /tap|touch/,
      start: [
        'خد وضع الضغط ورجليك أوسع من حوضك.',
        'Get into a push-up position with your feet wider than your hips.',
      ],
      steps: [
        ['ارفع إيد والمس بيها الكتف التاني.', 'Lift one hand and tap the opposite shoulder.'],
        ['بدّل إيدك من غير ما حوضك يتمايل.', 'Switch hands without rocking your hips.'],
      ],
    },
    {
      when: /jacks/,
      start: ['خد وضع البلانك وجسمك خط واحد.', 'Get into a plank with your body in one line.'],
      steps: [
        ['نط برجليك لبرا ولجوه.', 'Jump your feet apart and together again.'],
        ['خلّي حوضك ثابت وكتافك فوق إيديك.', 'Keep your hips level and your shoulders over your hands.'],
      ],
    },
    {
      when: /leg lift|reach|power point/,
      start: ['خد وضع البلانك وجسمك خط واحد.', 'Get into a plank with your body in one line.'],
      steps: [
        [
          'ارفع رجل أو مد دراع لقدام واثبت لحظة.',
          'Lift one leg or reach one arm forward and hold for a moment.',
        ],
        ['بدّل من غير ما حوضك يلف.', 'Switch sides without twisting your hips.'],
      ],
    },
    {
      when: /twist/,
      start: ['خد وضع البلانك على سواعدك.', 'Get into a forearm plank.'],
      steps: [
        [
          'لف حوضك على ناحية لحد ما يقرب من الأرض.',
          "Roll your hips to one side until they're close to the floor.",
        ],
        ['ارجع للنص وكرر على الناحية التانية.', 'Return to the middle and repeat on the other side.'],
      ],
    },
    {
      when: /cat plank/,
      start: [
        'انزل على إيديك وركبك، وارفع ركبك شوية عن الأرض.',
        'Get on your hands and knees and lift your knees just off the floor.',
      ],
      steps: [
        ['زق الأرض وقوّس ضهرك لفوق زي القطة.', 'Push the floor away and round your back upwards like a cat.'],
        ['اثبت وانت بتتنفس بهدوء.', 'Hold and breathe calmly.'],
      ],
    },
    {
      when: /forearm/,
      start: [
        'اسند على سواعدك وعلى مشط رجليك، وكوعك تحت كتافك ورجليك مفرودة لورا.',
        'Rest on your forearms and toes with your elbows under your shoulders and your legs straight.',
      ],
      steps: PLANK_HOLD,
    },
    {
      start: [
        'اسند على سواعدك أو كفوفك، ورجليك مفرودة لورا وجسمك خط واحد من راسك لكعبك.',
        'Rest on your forearms or hands with your legs stretched out behind you and your body in one line from head to heels.',
      ],
      steps: PLANK_HOLD,
    },
  ],
};

/**
 * The pattern separates a repeated lift from a static hold. "dynamic side plank" fits the first
 * entry, which lowers the hips close to the floor and repeats, while "side plank" has only the
 * last entry, which lifts once and holds. The entry without conditions would also suit a dynamic
 * name, so it belongs at the end. Only the static text offers resting on the knees as an easier
 * option. Both finish by changing sides, since the start position loads one side at a time.
 */
export const SIDE_PLANK_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /dynamic/,
      start: [
        'نام على جنبك واسند على ساعدك ورجليك فوق بعض.',
        'Lie on your side, resting on your forearm with one foot on top of the other.',
      ],
      steps: [
        [
          'ارفع حوضك لحد ما جسمك يبقى خط واحد، ونزّله لحد ما يقرب من الأرض.',
          'Lift your hips until your body is in one line, then lower them close to the floor.',
        ],
        ['كرر بالراحة، وبدّل الناحية.', 'Repeat slowly, then change sides.'],
      ],
    },
    {
      start: [
        'نام على جنبك وكوعك تحت كتفك ورجليك فوق بعض.',
        'Lie on your side with your elbow under your shoulder and one foot on top of the other.',
      ],
      steps: [
        [
          'ارفع حوضك لحد ما جسمك يبقى على خط واحد، واثبت.',
          'Lift your hips until your body is one straight line, then hold.',
        ],
        [
          'اتنفس بهدوء، واسند على ركبك لو احتجت، وبعدين بدّل الناحية.',
          'Breathe calmly, rest on your knees if you need to, then change sides.',
        ],
      ],
    },
  ],
};

/**
 * One entry without conditions covers the whole family, so neither the name nor the equipment
 * changes the wording. It is still wrapped in a moves array, because every table has the same
 * FamilyTexts shape and variants can then be added above it. The steps are written out instead of
 * using PLANK_HOLD, since this hold starts from sitting and needs a step that lifts the hips
 * first. The harder option, raising one leg and then the other, is part of the second step, so it
 * appears for every exercise that uses this text.
 */
export const REVERSE_PLANK_TEXTS: FamilyTexts = {
  moves: [
    {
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
          'اثبت وانت بتتنفس. عشان تصعّب التمرين، ارفع رجل وبعدين التانية.',
          'Hold and breathe. To make it harder, raise one leg, then the other.',
        ],
      ],
    },
  ],
};

/**
 * The straps entry comes before the standing one because a standing rollout on straps would
 * satisfy both, and the standing text tells the user to hold something on the floor, which does
 * not work with hanging handles. In the last two entries {weight} occurs in the start and again in
 * the first step, in both languages, so both places need the same replacement. It follows "hold"
 * and "roll" directly, so the replacement has to include its own article: "the bar" gives "Roll
 * the bar forward slowly". The body saw and straps texts contain no token.
 */
export const ROLLOUT_TEXTS: FamilyTexts = {
  moves: [
    {
      tools: ['straps'],
      start: [
        'اقف وضهرك للحبال، وامسك المقابض وميّل لقدام وجسمك خط واحد.',
        'Turn your back to the straps, hold the handles and lean forward with your body in one line.',
      ],
      steps: [
        [
          'مد دراعاتك لقدام بالراحة لحد ما تحس إن بطنك بتشتغل جامد.',
          'Reach your arms forward slowly until you feel your abs working.',
        ],
        [
          'اسحب إيديك ناحيتك من غير ما أسفل ضهرك ينزل لتحت.',
          'Pull your hands in again without letting your lower back sink.',
        ],
      ],
    },
    {
      when: /body saw/,
      start: ['خد وضع البلانك وسواعدك على الفوم رولر.', 'Get into a plank with your forearms on a roller.'],
      steps: [
        [
          'زق جسمك لورا ولقدام بالراحة مسافة صغيرة.',
          'Rock your body back and forth slowly over a short distance.',
        ],
        ['خلّي بطنك مشدودة وما تسيبش حوضك يقع.', "Keep your abs tight and don't let your hips drop."],
      ],
    },
    {
      when: /standing/,
      start: [
        'اقف وميّل لقدام، وامسك {weight} على الأرض قدام رجليك.',
        'Stand, bend forward and hold {weight} on the floor in front of your feet.',
      ],
      steps: [
        [
          'دحرج {weight} لقدام بالراحة طول ما ضهرك ثابت.',
          'Roll {weight} forward slowly, only as far as you can keep your back steady.',
        ],
        [
          'اسحب جسمك لورا بقوة بطنك. اتعلم الحركة على ركبك قبل ما تعملها واقف.',
          'Pull yourself back with your abs. Learn the movement on your knees first.',
        ],
      ],
    },
    {
      start: [
        'انزل على ركبك وامسك {weight} على الأرض تحت كتافك.',
        'Kneel and hold {weight} on the floor under your shoulders.',
      ],
      steps: [
        [
          'دحرج {weight} لقدام بالراحة وبطنك مشدودة، من غير ما أسفل ضهرك يدخل لجوه.',
          'Roll {weight} forward slowly with your belly tight, without arching your lower back.',
        ],
        [
          'ارجع بقوة بطنك. في الأول خلّي المسافة صغيرة.',
          'Roll out only a short way at first, and use your abs to pull yourself back.',
        ],
      ],
    },
  ],
};

/**
 * The general entry is for a weight held in one hand, and its steps depend on that. With the
 * weight in the right hand the user bends to the right, and the left side of the waist brings the
 * body back up, so hands are changed after the set to train the other side. "dumbbell side bend"
 * does not fit the first pattern, because "dumbbell" contains "bell" and not "ball", so it is left
 * for this entry. The weight is written as an ordinary word here, not as a token, so nothing is
 * filled in.
 */
export const SIDE_BEND_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /ball|45/,
      start: [
        'اسند جنبك على كورة التوازن ورجليك ثابتة.',
        'Rest your side on a stability ball with your feet firmly in place.',
      ],
      steps: [
        ['انزل بجسمك على الجنب بالراحة.', 'Lower your torso slowly to the side.'],
        [
          'ارجع لفوق لحد ما تتعدل، وبدّل الناحية لما تخلّص.',
          "Come up until you're straight, and change sides after the set.",
        ],
      ],
    },
    {
      start: ['اقف مفرود وامسك الوزن بإيد واحدة جنبك.', 'Stand tall with a weight in one hand by your side.'],
      steps: [
        [
          'انزل بجنبك ناحية الوزن بالراحة، من غير ما تميل لقدام.',
          'Bend slowly towards the weight without leaning forward.',
        ],
        [
          'اتعدل بعضلات الجنب التاني، وبدّل إيدك لما تخلّص.',
          'Use the muscles on the other side of your waist to come back up, and change hands after the set.',
        ],
      ],
    },
  ],
};

/**
 * The steps follow the position the start leaves the user in. On the bench the body begins
 * straight, so the first step bends down and the second comes up. On the ball and the machine the
 * first step is the effort and the second is the return. Swapping the two phrases in one entry
 * would therefore contradict its start. The ball and bench texts both stop the lift at a straight
 * line, and that limit should survive any rewording. The machine entry has no start, and the bench
 * text also applies to tools other than a machine when the name does not mention a ball.
 */
export const BACK_EXTENSION_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /ball/,
      start: [
        'نام ببطنك على كورة التوازن ورجليك ثابتة على الأرض أو الحيطة.',
        'Lie with your stomach on a stability ball and your feet on the floor or against a wall.',
      ],
      steps: [
        ['ارفع صدرك لحد ما جسمك يبقى خط واحد.', 'Lift your chest until your body is one straight line.'],
        [
          'وقّف لما جسمك يبقى خط واحد، وانزل بالراحة.',
          'Come up only until your body is in a straight line, then lower yourself slowly.',
        ],
      ],
    },
    {
      tools: ['machine'],
      steps: [
        ['زق المسند لورا بضهرك بالراحة.', 'Lean back slowly against the pad.'],
        ['ارجع بتحكم لحد ما تميل لقدام شوية.', 'Return under control until you lean slightly forward.'],
      ],
    },
    {
      start: [
        'اسند فخادك على بنش الضهر وثبّت كعبك، وجسمك خط واحد.',
        'Rest your thighs on the back-extension bench with your heels hooked under the pads and your body straight.',
      ],
      steps: [
        ['ميّل من حوضك بضهر مفرود.', 'Bend at your hips with a flat back.'],
        [
          'اطلع لحد ما جسمك يبقى خط واحد، مش أكتر، وشد مؤخرتك.',
          'Come up until your body is straight and stop there, squeezing your glutes.',
        ],
      ],
    },
  ],
};

/**
 * Each entry has a different base position: hands and knees, face down with a towel, or face down
 * with empty hands. A name containing "kneeling" therefore has to be caught before the last entry,
 * which would put the user flat on the floor. The kneeling text describes nearly the same movement
 * as BIRD_DOG_TEXTS but is separate from it: this one holds for a moment, that one for two
 * seconds, and a change to either does not reach the other. In the towel entry the start already
 * pulls the towel tight, which the first step relies on.
 */
export const LUMBAR_EXTENSION_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /kneeling/,
      start: ['انزل على إيديك وركبك، وضهرك مفرود.', 'Get on your hands and knees with a flat back.'],
      steps: [
        [
          'مد دراع لقدام والرجل العكسية لورا واثبت لحظة.',
          'Reach one arm forward and the opposite leg back, and hold for a moment.',
        ],
        [
          'ارجع وبدّل الناحية من غير ما حوضك يلف.',
          'Bring your arm and leg back down and change sides without twisting your hips.',
        ],
      ],
    },
    {
      when: /towel/,
      start: [
        'نام على بطنك ودراعاتك مفرودة قدامك وشد فوطة بين إيديك.',
        'Lie face down with your arms out in front of you and pull a towel tight between your hands.',
      ],
      steps: [
        [
          'ارفع صدرك واسحب الفوطة ناحية أعلى صدرك.',
          'Lift your chest and pull the towel towards your upper chest.',
        ],
        ['مد دراعاتك لقدام تاني وانزل بالراحة.', 'Reach forward again and come down slowly.'],
      ],
    },
    {
      start: ['نام على بطنك ودراعاتك مفرودة قدامك.', 'Lie face down with your arms stretched out in front.'],
      steps: [
        [
          'ارفع صدرك ورجليك شوية عن الأرض وعينك لتحت.',
          'Lift your chest and legs a little off the floor, looking down.',
        ],
        ['اثبت ثانيتين وانزل بالراحة.', 'Hold for two seconds and come down slowly.'],
      ],
    },
  ],
};

/**
 * The single entry has no pattern and no tools, so the flat bench wording serves the whole family.
 * The first step sets the top of the movement, with the legs level with the back, and the second
 * controls the way down. The sentence about lowering the legs without swinging also appears in
 * CRUNCH_TEXTS and several times in LEG_RAISE_TEXTS, each time as its own literal and not as a
 * shared constant. Rewording it here leaves those copies as they are, so search for the sentence
 * if they should stay the same.
 */
export const REVERSE_HYPER_TEXTS: FamilyTexts = {
  moves: [
    {
      start: [
        'نام ببطنك على بنش مستوي وحوضك على الحرف، وامسك البنش كويس.',
        'Lie face down on a flat bench with your hips at the edge, and hold on firmly.',
      ],
      steps: [
        [
          'ارفع رجليك لورا لحد ما يبقوا على خط واحد مع ضهرك، وشد مؤخرتك.',
          "Raise your legs behind you until they're in line with your back, and squeeze your glutes.",
        ],
        ['نزّل رجليك بالراحة من غير مرجحة.', 'Lower your legs slowly without swinging.'],
      ],
    },
  ],
};

/**
 * One unconditional entry serves every name in the family. The start fixes hands under shoulders
 * and knees under hips, and the first step then extends an arm and the opposite leg from there,
 * for example the right arm with the left leg. Sides change after each two-second hold, not after
 * a full set as in the cable texts, so the closing phrase cannot be swapped for HOLD_AND_RETURN,
 * which also brings the hands back to the chest.
 */
export const BIRD_DOG_TEXTS: FamilyTexts = {
  moves: [
    {
      start: [
        'انزل على إيديك وركبك، كفوفك تحت كتافك وركبك تحت حوضك.',
        'Get on your hands and knees, with your hands under your shoulders and your knees under your hips.',
      ],
      steps: [
        [
          'مد دراع لقدام والرجل العكسية لورا وضهرك ثابت.',
          'Reach one arm forward and the opposite leg behind you, keeping your back still.',
        ],
        ['اثبت ثانيتين، وارجع وبدّل الناحية.', 'Hold for two seconds, return and switch sides.'],
      ],
    },
  ],
};

/**
 * Start phrase used by both entries of ANTI_ROTATION_PRESS_TEXTS. It names the cable and the band
 * together, so one sentence covers either tool without a token or a tools list. The hands begin
 * close to the chest, and both the press and HOLD_AND_RETURN depend on that: the press moves away
 * from this point and the return comes back to it. If the starting hand position changes, the
 * return phrase has to change with it.
 */
const ANTI_ROTATION_START: Phrase = [
  'اقف وجنبك ناحية كيبل أو أستيك في مستوى صدرك، وامسك طرفه بإيديك الاتنين قريب من صدرك.',
  'Stand sideways to a cable or band at chest height. Hold its end close to your chest with both hands.',
];
/**
 * Last step of both press entries. It is a single phrase, so it is placed as one element of a
 * steps array; spreading it there would add two bare strings in place of one Arabic and English
 * pair. That differs from PLANK_HOLD, which is already a full list. Unlike RETURN_WITH_STEADY_HIPS
 * it includes a timed hold, because here the effort lies in keeping the arms extended while the
 * cable or band pulls from the side.
 */
const HOLD_AND_RETURN: Phrase = [
  'اثبت ثانيتين ورجّع إيديك لصدرك، وبدّل الناحية لما تخلّص.',
  'Hold for two seconds, then bring your hands back to your chest. Finish one side, then switch.',
];

/**
 * The two entries share their start and their last step and differ only in the press itself. A
 * name containing "vertical" gets the overhead press, with a warning against leaning, while other
 * names are left with the press straight out, with a warning against turning. The entry without a
 * pattern must stay last, since it would suit a vertical name as well. Both entries refer to the
 * same two constants, so code that changed a phrase in place for one of them would change it for
 * the other too.
 */
export const ANTI_ROTATION_PRESS_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /vertical/,
      start: ANTI_ROTATION_START,
      steps: [
        [
          'زق إيديك لفوق راسك لحد ما دراعاتك تتفرد، من غير ما جسمك يميل.',
          'Press your hands straight up over your head without leaning.',
        ],
        HOLD_AND_RETURN,
      ],
    },
    {
      start: ANTI_ROTATION_START,
      steps: [
        [
          'زق إيديك لقدام لحد ما دراعاتك تتفرد، من غير ما جسمك يلف.',
          'Press your hands straight out without letting your body turn.',
        ],
        HOLD_AND_RETURN,
      ],
    },
  ],
};

/**
 * The family has one entry with no conditions, so its variants share the same wording. The first
 * step describes the whole repeating movement, a knee drive followed by a leg switch, and so the
 * second step is not a return phase as in the lifting texts. It gives form and pace cues that
 * apply throughout: hips low, abs tight, speed built up gradually. To add a variant with its own
 * text, place it above this entry, as the longer tables do.
 */
export const MOUNTAIN_CLIMBER_TEXTS: FamilyTexts = {
  moves: [
    {
      start: [
        'خد وضع الضغط وكتافك فوق إيديك.',
        'Get into a push-up position with your shoulders over your hands.',
      ],
      steps: [
        [
          'هات ركبة ناحية صدرك، وبدّل رجليك كأنك بتجري.',
          'Bring one knee towards your chest, then switch legs as if running.',
        ],
        [
          'خلّي حوضك واطي وبطنك مشدودة، وزوّد السرعة بالتدريج.',
          'Keep your hips low and your abs tight, and speed up little by little.',
        ],
      ],
    },
  ],
};
