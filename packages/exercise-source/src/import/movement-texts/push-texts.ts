/*
 * Builds tables of bilingual coaching text for pushing exercises: presses, flies, push-ups and
 * dips. A phrase is an Arabic and English pair giving the same cue, so both halves change
 * together. A family holds a list of moves, and a move pairs optional conditions (a pattern, a
 * tool list) with a starting position and steps. The lists go from narrow conditions to a last
 * entry with none, so their order decides which text wins when they are read from the top. The
 * tables are built once, at module load, and keep {weight} and {it} as literal placeholders.
 */
import { GYM_NAMES, namePattern } from '@velmo/exercise-catalog/making';
import type { FamilyTexts, Move, Phrase, Position } from './phrases';

/**
 * These are sentence tails, not full sentences. The Arabic halves open with a comma and the
 * English ones with a full stop, and none has closing punctuation, so they fit straight after a
 * position phrase such as "Stand with your back to the cable or band and put one foot forward",
 * which also ends bare. Adding a final full stop or dropping the leading mark would break the
 * joined sentence. The same object is referenced by the three press families and by the chest fly
 * family, so a wording change shows up in all four. Readonly stops key reassignment at compile
 * time, not at run time.
 */
const CABLES_BESIDE: Readonly<Record<'one' | 'both', Phrase>> = {
  one: ['، وجنبك كيبل واطي ومقبضه في إيدك', '. With one hand, hold the handle of a low cable beside you'],
  both: [
    '، وعلى كل جنب كيبل واطي ومقبضه في إيدك',
    '. Hold a handle in each hand, with a low cable on each side',
  ],
};

/**
 * Second step of both close-grip press moves, the dumbbell one and the general one. Their first
 * steps differ because the dumbbell version also has to say that the two weights stay close
 * together, while the way back up is the same. It names the load through {weight} rather than a
 * fixed word, which is what lets one phrase serve both. The braces have no dollar sign and the
 * quotes are plain, so the placeholder stays in the string as written. Being a const, it has to be
 * initialised before the first pressTexts call below, or that call throws a ReferenceError at
 * load.
 */
const PRESS_WITH_STRAIGHT_WRISTS: Phrase = [
  'زق {weight} لفوق ورسغك مستقيم، لحد ما دراعاتك تتفرد.',
  'Press {weight} up until your arms are straight, keeping your wrists in line with your forearms.',
];

/**
 * The call can stand above pressTexts because function declarations are hoisted, but the function
 * reads CABLES_BESIDE and PRESS_WITH_STRAIGHT_WRISTS, which are consts and must already be
 * initialised when this line runs. Moving either one below this line would make the module fail to
 * load. The pair is where the bar or dumbbells should come down to, and it is spliced into the
 * middle of sentences, so it has no capital letter and no full stop. With this pair the pause move
 * reads "lower {weight} slowly to the middle of your chest and stay still for a second or two."
 */
export const FLAT_PRESS_TEXTS = pressTexts('flat', ['نص صدرك', 'the middle of your chest']);
/**
 * Differs from the flat family in two inputs: the position name and the lowering target. With this
 * pair the last, unconditional move reads "lower {weight} slowly to your upper chest, keeping your
 * elbows fairly close to your body." The bar-to-throat and neck moves already say "upper chest" as
 * fixed text in all three families, so for them the pair changes nothing and just the position
 * varies. A new angle needs a position name that the Position type accepts, plus a target phrase
 * that reads well after the English words "slowly to" and directly after the one-letter Arabic
 * preposition, which is written without a space.
 */
export const INCLINE_PRESS_TEXTS = pressTexts('incline', ['أعلى صدرك', 'your upper chest']);
/**
 * The angle does not reach all moves of the family. The floor press stays on the floor, the
 * machine press gives no position at all, the plate squeeze has its own standing start, and a
 * cable or band press is done standing unless the tested text has a word such as "bench", "lying"
 * or "decline". So "decline cable press" is meant to pair with this position and be pressed up
 * over the chest, while plain "cable press" falls to the next entry, where the user faces away
 * from the anchor and pushes forward. The lowering target appears in the pause, close, wide and
 * unconditional moves.
 */
export const DECLINE_PRESS_TEXTS = pressTexts('decline', ['أسفل صدرك', 'your lower chest']);

/**
 * Produces one press family from an angle and a target area, so that the three angles share their
 * wording and cannot drift apart. The second parameter is destructured in the order Arabic,
 * English; swapping the halves would still compile if both are strings, and would put English
 * words inside Arabic sentences. Backtick strings fill ${chestAr} and ${chestEn} immediately,
 * while {weight}, which has no dollar sign, stays in the result for later. A sentence that needs
 * the target must therefore use backticks, as in ordinary quotes the expression would be printed
 * as is. A call returns a new object, though the two shared constants inside it are the same
 * references.
 */
function pressTexts(at: Position, [chestAr, chestEn]: Phrase): FamilyTexts {
  // Order matters because the conditions overlap. The plate squeeze stands before the general
  // squeeze entry, the dumbbell close-grip entry before the one without a tool list, and the lying
  // cable entry before the standing one, which has no pattern. Read from the top, "close grip
  // pause press" gets the pause text, since that entry comes before the close-grip ones. Word
  // boundaries keep short words from matching inside longer ones: \bpin\b ignores "spin", and
  // \bhold\b ignores "holding". The last entry has neither pattern nor tools and takes what is
  // left, so anything added after it would not be reached by a first-match search.
  return {
    cables: CABLES_BESIDE,
    moves: [
      {
        when: namePattern(GYM_NAMES.plateSqueezePress),
        start: [
          'اقف واضغط طارة بين كفوفك قدام صدرك.',
          'Stand and squeeze a plate between your palms in front of your chest.',
        ],
        steps: [
          [
            'زق الطارة لقدام لحد ما دراعاتك تتفرد، وانت ضاغط عليها طول الوقت.',
            'Push the plate forward until your arms are straight, squeezing it all the way.',
          ],
          ['رجّع إيديك لصدرك بالراحة.', 'Bring your hands back to your chest slowly.'],
        ],
      },
      {
        when: /\bhex\b|squeeze/,
        at,
        steps: [
          [
            'لزّق الدمبلين في بعض فوق صدرك واضغط عليهم جامد.',
            'Press the dumbbells together over your chest and keep squeezing.',
          ],
          [
            'نزّل الدمبلين بالراحة لحد صدرك، وزقهم لفوق من غير ما يبعدوا عن بعض.',
            'Lower the dumbbells slowly to your chest, then press them up, still squeezed together.',
          ],
        ],
      },
      {
        when: /\bhold\b/,
        at,
        steps: [
          [
            'زق {weight} لفوق، ونزّلهم لنص السكة واثبت.',
            'Press {weight} up, lower them halfway and hold there.',
          ],
          [
            'اتنفس عادي، وخلّص قبل ما دراعاتك تترعش جامد.',
            'Keep breathing, and end the set before your arms start to shake hard.',
          ],
        ],
      },
      {
        when: namePattern(GYM_NAMES.barToThroatPress),
        at,
        steps: [
          [
            'افرد دراعاتك لفوق، ونزّل {weight} ناحية أعلى صدرك وكوعك لقدام.',
            'Start with your arms straight up, then lower {weight} towards your upper chest with your elbows forward.',
          ],
          [
            'افرد دراعاتك لفوق. ابدأ بوزن خفيف وخلّي حد جنبك يسندك.',
            'Press {weight} back up until your arms are straight. Start with a light weight and have someone beside you.',
          ],
        ],
      },
      {
        when: namePattern('leg drive', GYM_NAMES.legsOutBenchPress),
        at,
        steps: [
          [
            'افرد دراعاتك لفوق، وارفع رجليك عن الأرض وافردها، ونزّل {weight} بالراحة لصدرك.',
            'Hold {weight} up with straight arms and lift your legs, keeping them straight. Then lower {weight} slowly to your chest.',
          ],
          [
            'زق {weight} لفوق من غير ما جسمك يتمايل. استخدم وزن أخف من العادي.',
            'Press {weight} up without wobbling. Use less weight than usual.',
          ],
        ],
      },
      {
        when: /\bneck\b|guillotine/,
        at,
        steps: [
          [
            'افرد دراعاتك لفوق، ونزّل {weight} بالراحة ناحية أعلى صدرك وكوعك بعيد عن جنبك.',
            'Start with your arms straight up, then lower {weight} slowly towards your upper chest with your elbows out.',
          ],
          [
            'زق {weight} لفوق. استخدم وزن خفيف وخلّي حد يقف جنبك، ووقّف لو كتافك وجعتك.',
            'Press {weight} back up. Use a light weight, have someone beside you, and stop if your shoulders hurt.',
          ],
        ],
      },
      {
        when: /floor/,
        at: 'floor',
        steps: [
          [
            'زق {weight} لفوق لحد ما دراعاتك تتفرد فوق صدرك.',
            'Press {weight} up until your arms are straight over your chest.',
          ],
          [
            'نزّل الوزن بالراحة لحد ما كوعك يلمس الأرض، واثبت لحظة وزقه تاني.',
            'Lower the weight slowly until your elbows touch the floor, pause and press again.',
          ],
        ],
      },
      {
        when: /\bpin\b/,
        at,
        steps: [
          [
            'ابدأ والبار ساند على حواجز الراك فوق صدرك بشوية.',
            "Start with the bar resting on the rack's safety arms, just above your chest.",
          ],
          [
            'زق البار من الثبات لحد ما دراعاتك تتفرد، ورجّعه على الحواجز واثبت لحظة.',
            'Press the bar from a complete stop until your arms are straight, then set it back on the safety arms and pause.',
          ],
        ],
      },
      {
        when: /pause/,
        at,
        steps: [
          [
            `افرد دراعاتك لفوق، ونزّل {weight} بالراحة ل${chestAr} واثبت ثانية أو اتنين.`,
            `Start with your arms straight up, then lower {weight} slowly to ${chestEn} and stay still for a second or two.`,
          ],
          [
            'زق {weight} لفوق بقوة من غير ما الوزن ينط من على صدرك.',
            'Press {weight} up hard without bouncing off your chest.',
          ],
        ],
      },
      {
        tools: ['machine'],
        steps: [
          ['زق {weight} لقدام لحد ما دراعاتك تتفرد.', 'Push {weight} away until your arms are straight.'],
          [
            'ارجع بالراحة لحد ما إيديك تبقى جنب صدرك، وكتافك لازقة في المسند.',
            'Let {weight} come back slowly until your hands are beside your chest, keeping your shoulder blades against the pad.',
          ],
        ],
      },
      {
        when: /bench|lying|floor|ball|incline|decline/,
        tools: ['cable', 'band'],
        at,
        steps: [
          [
            'زق {weight} لفوق لحد ما دراعاتك تتفرد فوق صدرك.',
            'Press {weight} up until your arms are straight over your chest.',
          ],
          [
            'رجّع إيديك بالراحة لحد ما كوعك ينزل لمستوى صدرك.',
            'Let {weight} come back slowly until your elbows are level with your chest.',
          ],
        ],
      },
      {
        tools: ['cable', 'band'],
        at: [
          'ادّي ضهرك للكيبل أو الأستيك المتثبت ورجل قدام التانية',
          'Stand with your back to the cable or band and put one foot forward',
        ],
        steps: [
          [
            'زق {weight} لقدام من جنب صدرك لحد ما دراعاتك تتفرد.',
            'Press {weight} forward from your chest until your arms are straight.',
          ],
          [
            'ارجع بالراحة وصدرك مرفوع وبطنك مشدودة.',
            'Let {weight} come back slowly, with your chest up and your abs tight.',
          ],
        ],
      },
      {
        when: /close|narrow/,
        tools: ['dumbbell'],
        at,
        steps: [
          [
            `افرد دراعاتك لفوق والدمبلين قريبين من بعض، ونزّلهم بالراحة ل${chestAr} وكوعك قريب من جنبك.`,
            `Start with your arms straight up and the dumbbells close together, then lower them slowly to ${chestEn} with your elbows close to your sides.`,
          ],
          PRESS_WITH_STRAIGHT_WRISTS,
        ],
      },
      {
        when: /close|narrow|elbows tucked/,
        at,
        steps: [
          [
            `افرد دراعاتك لفوق، ونزّل {weight} بالراحة ل${chestAr} وكوعك قريب من جنبك.`,
            `Start with your arms straight up, then lower {weight} slowly to ${chestEn} with your elbows close to your sides.`,
          ],
          PRESS_WITH_STRAIGHT_WRISTS,
        ],
      },
      {
        when: /wide/,
        at,
        steps: [
          [
            `افرد دراعاتك لفوق، ونزّل {weight} بالراحة ل${chestAr}، وكوعك تحت إيديك.`,
            `Start with your arms straight up, then lower {weight} slowly to ${chestEn}, keeping your elbows under your hands.`,
          ],
          [
            'زق {weight} لفوق لحد ما دراعاتك تتفرد، وكتافك ثابتة في مكانها.',
            'Press {weight} up until your arms are straight, without lifting your shoulder blades.',
          ],
        ],
      },
      {
        at,
        steps: [
          [
            `افرد دراعاتك لفوق، ونزّل {weight} بالراحة ل${chestAr}، وكوعك قريب من جسمك شوية.`,
            `Start with your arms straight up, then lower {weight} slowly to ${chestEn}, keeping your elbows fairly close to your body.`,
          ],
          [
            'زق {weight} لفوق لحد ما دراعاتك تتفرد، وكتافك ثابتة في مكانها.',
            'Press {weight} up until your arms are straight, without lifting your shoulder blades.',
          ],
        ],
      },
    ],
  };
}

/**
 * Picks out flies that work backwards, opening the arms instead of closing them. "revers" is a
 * stem, so it covers both "reverse" and "reversed". The pattern has no i flag and therefore
 * expects lower-case text. It also has no g or y flag, so test() keeps no position between calls
 * and two moves can share the one object; adding g would make results depend on the previous call.
 * "bent over cable" is listed because such a text need not contain "reverse", and without it the
 * exercise would fall to the ordinary cable entries, whose steps bring the hands together in
 * front.
 */
const REVERSE = /revers|back fly|bent over cable/;
/**
 * Steps shared by both reverse fly entries; they differ in how to stand, with the cables crossed
 * for one and the arms simply held out in front for the other. The steps name no equipment and use
 * no {weight}, which is why they suit either case. The effort comes first, out and back, and the
 * slow return second, the opposite of the dumbbell fly, where the arms open first and then close.
 * Both entries hold the same array, so changing it in place would alter both. Taking the type from
 * Move['steps'] keeps it in line with the field it is assigned to.
 */
const OPEN_BACK: Move['steps'] = [
  [
    'افتح دراعاتك لبرا ولورا على شكل نص دايرة واسعة وكوعك متني شوية.',
    'Open your arms out and back in a wide arc, keeping your elbows slightly bent.',
  ],
  [
    'قرّب لوحين كتافك من بعض لحظة، وارجع بالراحة.',
    'Bring your shoulder blades together for a moment, then let your arms come back slowly.',
  ],
];

/**
 * The reverse entries come before the general ones, and the cable version before the one that
 * takes other tools. Cable height follows from the word boundary in /\blow\b|upper/: "low cable
 * fly" matches and gets low cables with the hands moving up, whereas in "lower chest cable fly"
 * the letter after "low" prevents a match, so it goes on to /lower/ and gets high cables with the
 * hands moving down. Without the boundary it would get the opposite direction. The bench entry and
 * the last one carry identical steps, so reword them together. The Arabic squeeze text writes 10
 * to 20 in Arabic-Indic digits.
 */
export const CHEST_FLY_TEXTS: FamilyTexts = {
  cables: CABLES_BESIDE,
  moves: [
    {
      tools: ['straps'],
      start: [
        'اقف وضهرك للحبال وامسكها ودراعاتك مفرودة قدامك، وميّل لقدام وجسمك خط واحد.',
        'Stand with your back to the straps, hold the handles out in front of you and lean forward with your body in one line.',
      ],
      steps: [
        [
          'افتح دراعاتك على الجنبين بالراحة وكوعك متني شوية.',
          'Open your arms slowly to the sides with a slight bend in your elbows.',
        ],
        [
          'ضم دراعاتك تاني بقوة صدرك. كل ما تقف معدول أكتر، التمرين يبقى أسهل.',
          'Use your chest to bring your arms together again. The more upright you are, the easier it gets.',
        ],
      ],
    },
    {
      when: REVERSE,
      tools: ['cable'],
      at: [
        'اقف بين كيبلين وامسك كل كيبل بالإيد البعيدة عنه',
        'Stand between two cables, and hold the left one in your right hand and the right one in your left',
      ],
      steps: OPEN_BACK,
    },
    {
      when: REVERSE,
      at: ['اقف ودراعاتك مفرودة قدامك', 'Stand with your arms out in front'],
      steps: OPEN_BACK,
    },
    {
      when: /squeeze/,
      start: [
        'اقف أو اقعد وحط كفوفك على بعض قدام صدرك.',
        'Stand or sit with your palms together in front of your chest.',
      ],
      steps: [
        [
          'اضغط كف على كف بقوة واثبت من ١٠ لـ٢٠ ثانية وانت بتتنفس.',
          'Push your palms together hard and hold for 10 to 20 seconds while you breathe.',
        ],
        ['ارتاح وكرر.', 'Relax and repeat.'],
      ],
    },
    {
      when: /floor fly/,
      start: [
        'خد وضع الضغط وتحت كل إيد بار عليه طارات عشان يتدحرج.',
        'Get into a push-up position with a barbell under each hand, loaded with plates so that it rolls.',
      ],
      steps: [
        [
          'سيب البارين يبعدوا بالراحة لحد ما صدرك ينزل شوية.',
          'Let the bars roll apart slowly until your chest sinks a little.',
        ],
        [
          'اسحب البارين لبعض تاني بقوة صدرك. ابدأ بمسافة صغيرة.',
          'Use your chest muscles to pull the bars together again. At first, let them roll only a short way apart.',
        ],
      ],
    },
    {
      when: /press around/,
      start: [
        'اقف وجنبك لكيبل في مستوى صدرك، وامسك المقبض بالإيد القريبة منه.',
        'Stand sideways to a cable at chest height and hold the handle in the hand nearer the cable.',
      ],
      steps: [
        [
          'زق المقبض لقدام وعدّيه من قدام صدرك للناحية التانية.',
          'Press the handle forward and across your chest to the other side.',
        ],
        [
          'ارجع بالراحة من نفس الطريق، وبدّل إيدك لما تخلّص.',
          'Return slowly along the same path, and change arms after the set.',
        ],
      ],
    },
    {
      tools: ['machine'],
      steps: [
        [
          'ضم {weight} قدام صدرك من غير ما كوعك يتفرد على الآخر.',
          'Bring {weight} together in front of your chest with a slight bend in your elbows.',
        ],
        [
          'افتح دراعاتك بالراحة لحد ما تحس بشد خفيف في صدرك.',
          'Open your arms slowly until you feel a light stretch across your chest.',
        ],
      ],
    },
    {
      when: /bench|lying|incline|decline|ball/,
      tools: ['cable', 'dumbbell', 'weight'],
      at: 'flat',
      steps: [
        [
          'ارفع {weight} فوق صدرك، وافتح دراعاتك على الجنبين في نص دايرة واسعة وكوعك متني شوية.',
          'Raise {weight} above your chest, then open your arms to the sides in a wide arc, with your elbows slightly bent.',
        ],
        [
          'لما تحس بشد خفيف في صدرك، ضم دراعاتك تاني كأنك بتحضن حد.',
          'When you feel a light stretch in your chest, bring your arms back in, as if hugging someone.',
        ],
      ],
    },
    {
      when: /\blow\b|upper/,
      tools: ['cable', 'band'],
      at: [
        'اقف بين كيبلين واطيين ورجل قدام التانية، وفي كل إيد مقبض',
        'Stand between two low cables with one foot forward and a handle in each hand',
      ],
      steps: [
        [
          'ضم إيديك من تحت لفوق لحد قدام كتافك وكوعك متني شوية.',
          'Bring your hands up and together in front of your shoulders, keeping your elbows slightly bent.',
        ],
        ['ارجع بالراحة من نفس الطريق.', 'Return slowly along the same arc.'],
      ],
    },
    {
      when: /lower/,
      tools: ['cable', 'band'],
      at: [
        'اقف بين كيبلين عاليين ورجل قدام التانية، وفي كل إيد مقبض',
        'Stand between two high cables with one foot forward and a handle in each hand',
      ],
      steps: [
        [
          'ضم إيديك من فوق لتحت لحد قدام حوضك، وكوعك متني شوية.',
          'Bring your hands down and together in front of your hips, with your elbows slightly bent.',
        ],
        ['ارجع بالراحة من نفس الطريق.', 'Return slowly along the same arc.'],
      ],
    },
    {
      tools: ['cable', 'band'],
      at: [
        'اقف بين كيبلين ورجل قدام التانية، وفي كل إيد مقبض',
        'Stand between two cables with one foot forward and a handle in each hand',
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
    {
      at: 'flat',
      steps: [
        [
          'ارفع {weight} فوق صدرك، وافتح دراعاتك على الجنبين في نص دايرة واسعة وكوعك متني شوية.',
          'Raise {weight} above your chest, then open your arms to the sides in a wide arc, with your elbows slightly bent.',
        ],
        [
          'لما تحس بشد خفيف في صدرك، ضم دراعاتك تاني كأنك بتحضن حد.',
          'When you feel a light stretch in your chest, bring your arms back in, as if hugging someone.',
        ],
      ],
    },
  ],
};

/**
 * Handstand and ball pike come before the entry for tools "none", which would otherwise give them
 * its plain pike start with the feet on the floor. The patterns for a special path or rhythm stand
 * ahead of the machine entry, so "behind the neck machine press" gets the warning about ear height
 * rather than the generic machine steps. /see-?saw|alternat/ takes "seesaw", "see-saw" and
 * "alternating". In Arabic {it} is written directly against the verb or preposition, because the
 * pronoun is a suffix there, while English has a space before it. Most entries have no start and
 * put the opening position into the first step.
 */
export const OVERHEAD_PRESS_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /handstand/,
      start: [
        'اعمل وقفة على الإيدين وكعبك ساند على الحيطة.',
        'Kick up into a handstand with your heels resting on a wall.',
      ],
      steps: [
        [
          'اتني كوعك وانزل بالراحة لحد ما راسك تقرب من الأرض.',
          'Bend your elbows and go down slowly until your head is close to the floor.',
        ],
        [
          'زق جسمك لفوق لحد ما دراعاتك تتفرد. اتعلّم الوقفة كويس الأول.',
          'Push up until your arms are straight. Be sure of your handstand first.',
        ],
      ],
    },
    {
      when: /ball pike/,
      start: [
        'خد وضع الضغط ورجليك على كورة التوازن، وارفع حوضك لفوق.',
        'Get into a push-up position with your feet on a stability ball and lift your hips high.',
      ],
      steps: [
        [
          'اتني كوعك وانزل براسك بالراحة ناحية الأرض.',
          'Bend your elbows and lower your head slowly towards the floor.',
        ],
        [
          'زق جسمك لفوق وحوضك لسه عالي والكورة ثابتة.',
          'Push back up with your hips still high and the ball steady.',
        ],
      ],
    },
    {
      tools: ['none'],
      start: [
        'خد وضع الضغط وقرّب رجليك من إيديك، وارفع حوضك لفوق.',
        'From a push-up position, walk your feet towards your hands and lift your hips high.',
      ],
      steps: [
        [
          'اتني كوعك وانزل براسك قدام إيديك بالراحة.',
          'Bend your elbows and lower your head slowly to a point in front of your hands.',
        ],
        [
          'زق جسمك لفوق لحد ما دراعاتك تتفرد وحوضك لسه عالي.',
          'Push up until your arms are straight, with your hips still high.',
        ],
      ],
    },
    {
      when: namePattern(GYM_NAMES.rotatingPress),
      steps: [
        [
          'ابدأ و{weight} قدام كتافك وكفوفك ناحيتك، وزق{it} لفوق ولف كفوفك لقدام.',
          'Start with {weight} in front of your shoulders and your palms towards you. Turn your palms forward as you press up.',
        ],
        [
          'نزّل {weight} بالراحة ولف كفوفك ناحيتك تاني.',
          'Lower {weight} slowly and turn your palms back towards you.',
        ],
      ],
    },
    {
      when: namePattern(GYM_NAMES.frontToBackPress),
      steps: [
        [
          'زق {weight} من قدام كتافك لفوق راسك بشوية بس، ونزّل{it} ورا راسك.',
          'Press {weight} from the front of your shoulders to just above your head, then lower {it} behind your head.',
        ],
        [
          'زق {weight} تاني لفوق راسك ورجّع{it} قدام كتافك. خد وزن خفيف، ووقّف لو كتافك وجعتك.',
          'Press {weight} up again, then bring {it} over your head and down to the front of your shoulders. Use a light weight, and stop if your shoulders hurt.',
        ],
      ],
    },
    {
      when: /behind/,
      steps: [
        [
          'ارفع {weight} لفوق، ونزّل{it} بالراحة ورا راسك لحد مستوى ودانك بس.',
          'Raise {weight} overhead, then lower {it} slowly behind your head, no lower than your ears.',
        ],
        [
          'زق {weight} لفوق لحد ما دراعاتك تتفرد. لو كتافك مش مرنة، زق من قدام أحسن.',
          'Press {weight} up until your arms are straight. If your shoulders are stiff, press from the front instead.',
        ],
      ],
    },
    {
      when: /bent press/,
      start: [
        'اقف والكيتل بل عند كتفك ورجليك أوسع من حوضك.',
        'Stand with the kettlebell at your shoulder and your feet wider than your hips.',
      ],
      steps: [
        [
          'خلّي عينك على الكيتل بل، وميّل جسمك للناحية التانية لحد ما دراعك يتفرد فوقك.',
          'Watch the kettlebell and lean away from it until your arm is straight above you.',
        ],
        [
          'قوم ودراعك لسه مفرود لفوق، ونزّل الكيتل بل بالراحة لكتفك. ابدأ بوزن خفيف.',
          'Stand up with your arm straight, then lower the kettlebell slowly to your shoulder. Use a light weight at first.',
        ],
      ],
    },
    {
      when: /push ohp/,
      steps: [
        [
          'اتني ركبك شوية وافردها بسرعة، وكمّل زق {weight} لفوق.',
          'Bend your knees a little, straighten them fast and press {weight} overhead.',
        ],
        [
          'نزّل {weight} بالراحة لكتافك وركبك متنية شوية.',
          'Lower {weight} slowly to your shoulders with your knees slightly bent.',
        ],
      ],
    },
    {
      when: /curl/,
      steps: [
        [
          'ارفع {weight} لحد كتافك، وزق{it} لفوق لحد ما دراعاتك تتفرد.',
          'Curl {weight} to your shoulders, then press {it} overhead until your arms are straight.',
        ],
        [
          'نزّل {weight} لكتافك، وبعدين لتحت بالراحة لحد ما دراعاتك تتفرد.',
          'Bring {weight} down to your shoulders, then lower {it} slowly until your arms are straight.',
        ],
      ],
    },
    {
      when: /see-?saw|alternat/,
      steps: [
        [
          'ابدأ و{weight} عند كتافك، وزق واحد لفوق راسك والتاني ثابت.',
          'Start with {weight} at your shoulders, and press one overhead while the other stays still.',
        ],
        [
          'نزّل دراعك بالراحة وبدّل، من غير ما جسمك يميل.',
          'Lower your hand slowly, then press with the other arm, without leaning to the side.',
        ],
      ],
    },
    {
      tools: ['machine'],
      steps: [
        [
          'زق {weight} لفوق من عند كتافك لحد ما دراعاتك تتفرد.',
          'Press {weight} up from shoulder height until your arms are straight.',
        ],
        [
          'نزّل {weight} بالراحة وضهرك لازق في المسند.',
          'Lower {weight} slowly, keeping your back against the pad.',
        ],
      ],
    },
    {
      steps: [
        [
          'ابدأ و{weight} عند كتافك، وزق{it} لفوق لحد ما دراعاتك تتفرد جنب ودانك.',
          'Start with {weight} at your shoulders, and press {it} up until your arms are straight beside your ears.',
        ],
        [
          'نزّل {weight} بالراحة لكتافك، وشد بطنك من غير ما تتني ضهرك لورا.',
          'Lower {weight} slowly to your shoulders with your belly tight, without arching your back.',
        ],
      ],
    },
  ],
};

/**
 * Two cases separated by what happens after the leg drive. In a jerk the user drops under the
 * weight with the arms already straight and then stands up; in the other case the arms press the
 * weight the rest of the way. "jerk" is matched anywhere, so "split jerk" and "push jerk" both
 * take the first entry, and "push press" takes the second, which has no condition and must stay
 * last. Both start phrases contain {weight}, so placeholders have to be filled in starts as well
 * as in steps. The lowering step repeats the one under /push ohp/ in the overhead family word for
 * word.
 */
export const PUSH_PRESS_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /jerk/,
      start: [
        'اقف و{weight} على كتافك وكوعك قدام.',
        'Stand with {weight} on your shoulders and your elbows pointing forward.',
      ],
      steps: [
        [
          'اتني ركبك شوية وافردها بقوة عشان ترفع {weight}، وانزل تحت{it} ودراعاتك مفرودة فوق راسك.',
          'Bend your knees a little and straighten them fast to drive {weight} up, then drop under {it} with your arms straight overhead.',
        ],
        [
          'اقف مفرود، وبعدين نزّل {weight} لكتافك بالراحة.',
          'Stand up straight, then lower {weight} to your shoulders under control.',
        ],
      ],
    },
    {
      start: [
        'اقف و{weight} على كتافك وبطنك مشدودة.',
        'Stand with {weight} on your shoulders and your abs tight.',
      ],
      steps: [
        [
          'اتني ركبك شوية بضهر مفرود، وافردها بسرعة وزق {weight} لفوق بدراعاتك.',
          'Keep your back upright and bend your knees a little, then straighten them fast and press {weight} overhead.',
        ],
        [
          'نزّل {weight} بالراحة لكتافك وركبك متنية شوية.',
          'Lower {weight} slowly to your shoulders with your knees slightly bent.',
        ],
      ],
    },
  ],
};

/**
 * Setup and movement are chosen from separate lists, so one text can combine them. "incline
 * diamond push-up" matches /incline/ in starts, giving hands on a bench, and /diamond/ in moves,
 * giving elbows by the sides. "triceps push-up" is known to moves but not to starts, so it keeps
 * the ordinary hand position. A keyword may need adding to both lists, as with "archer" and
 * "clock", which need wide hands. "feet on" comes before /bosu|ball/ so that feet on a ball are
 * not described as hands on it. The elbow lift, side and hindu moves bring their own start, since
 * none of the listed positions fits them.
 */
export const PUSH_UP_TEXTS: FamilyTexts = {
  emptyHands: true,
  starts: [
    {
      when: /wall/,
      at: [
        'اقف على بعد دراع من حيطة واسند كفوفك عليها في مستوى صدرك',
        "Stand at arm's length from a wall with your palms on it at chest height",
      ],
    },
    {
      when: /on knees|^knee |kneeling|modified/,
      at: [
        'اسند على ركبك وكفوفك تحت كتافك، وجسمك خط واحد من راسك لركبك',
        'Rest on your knees with your hands under your shoulders and your body in one line from head to knees',
      ],
    },
    {
      when: /feet on|\bon exercise ball/,
      at: [
        'حط رجليك على كورة التوازن وكفوفك على الأرض تحت كتافك',
        'Put your feet on a stability ball and your hands on the floor under your shoulders',
      ],
    },
    {
      when: /feet elevated|decline/,
      at: [
        'حط رجليك على بنش وكفوفك على الأرض تحت كتافك',
        'Put your feet on a bench and your hands on the floor under your shoulders',
      ],
    },
    {
      when: /bosu|ball/,
      at: [
        'اسند كفوفك على الكورة وافرد جسمك على خط واحد',
        'Put your hands on the ball and keep your body in one straight line',
      ],
    },
    {
      when: /incline/,
      at: [
        'اسند كفوفك على بنش أو صندوق ثابت وافرد جسمك على خط واحد',
        'Put your hands on a steady bench or box and keep your body in one straight line',
      ],
    },
    {
      when: /suspended/,
      at: [
        'امسك الحبال وميّل لقدام وجسمك خط واحد',
        'Turn your back to the straps, hold the handles and lean forward with your body in one line',
      ],
    },
    {
      when: /parallettes|deficit|deep|dumbbell/,
      at: [
        'اسند إيديك على مقابض أو دمبلين ثابتين عشان تنزل أعمق، وافرد جسمك',
        'Put your hands on steady handles or dumbbells to go deeper, and straighten your body',
      ],
    },
    {
      when: /diamond|close|narrow/,
      at: [
        'حط كفوفك قريبة من بعض على الأرض وافرد جسمك على خط واحد من راسك لكعبك',
        'Put your hands close together on the floor and keep your body in one straight line from head to heels',
      ],
    },
    {
      when: /wide|archer|side to side|clock/,
      at: [
        'حط كفوفك على الأرض أوسع من كتافك وافرد جسمك على خط واحد من راسك لكعبك',
        'Put your hands on the floor, wider apart than your shoulders, and keep your body in one straight line from head to heels',
      ],
    },
    {
      at: [
        'حط كفوفك على الأرض تحت كتافك وافرد جسمك على خط واحد من راسك لكعبك',
        'Put your hands on the floor under your shoulders and keep your body in one straight line from head to heels',
      ],
    },
  ],
  moves: [
    {
      when: /wall/,
      steps: [
        [
          'اتني كوعك وقرّب صدرك من الحيطة، وزق نفسك لورا وجسمك خط واحد.',
          'Bend your elbows to bring your chest towards the wall, then push back with your body in one line.',
        ],
        ['لما التمرين يبقى سهل، اقف أبعد عن الحيطة.', 'When it gets easy, stand further from the wall.'],
      ],
    },
    {
      when: /elbow lift/,
      start: [
        'نام على ضهرك وركبك متنية، واتني الكوعين وثبّتهم على الأرض جنبك.',
        'Lie on your back with your knees bent. Bend your elbows too and rest them on the floor beside you.',
      ],
      steps: [
        [
          'اضغط بكوعك على الأرض لحد ما أعلى ضهرك يترفع شوية.',
          'Push your elbows into the floor until your upper back lifts a little.',
        ],
        ['اثبت لحظة وانزل بالراحة.', 'Hold for a moment and come down slowly.'],
      ],
    },
    {
      when: /^side push-up/,
      start: [
        'نام على جنبك، وحط كف إيدك اللي فوق على الأرض قدام صدرك.',
        'Lie on your side with your top hand flat on the floor in front of your chest.',
      ],
      steps: [
        [
          'زق الأرض لحد ما دراعك يتفرد وصدرك يترفع.',
          'Push into the floor until your arm straightens and your chest lifts.',
        ],
        ['انزل بالراحة، وبدّل الناحية لما تخلّص.', 'Come down slowly, and change sides after the set.'],
      ],
    },
    {
      when: /hindu|cobra/,
      start: [
        'حط كفوفك ورجليك على الأرض وارفع حوضك لفوق.',
        'Put your hands and feet on the floor and lift your hips high.',
      ],
      steps: [
        [
          'اتني كوعك وعدّي بصدرك لقدام قريب من الأرض، وبعدين ارفعه لفوق.',
          'Bend your elbows and bring your chest forward, close to the floor, then lift your chest.',
        ],
        ['ارجع بحوضك لورا ولفوق وكرر بالراحة.', 'Push your hips back up and repeat smoothly.'],
      ],
    },
    {
      when: /lower arms|russian/,
      steps: [
        [
          'اتني كوعك وانزل بالراحة لحد ما سواعدك يسندوا على الأرض.',
          'Bend your elbows and go down slowly until your forearms rest on the floor.',
        ],
        [
          'زق جسمك لفوق وهو خط واحد لحد ما ترجع على كفوفك.',
          'Push back up onto your palms with your body in one line.',
        ],
      ],
    },
    {
      when: /clap|plyo|explosive|depth|drop/,
      steps: [
        [
          'انزل بصدرك بالراحة، وزق بقوة لحد ما إيديك تسيب الأرض.',
          'Lower your chest slowly, then push so hard that your hands leave the floor.',
        ],
        [
          'انزل على كفوفك وكوعك متني شوية، وظبّط جسمك قبل العدّة اللي بعدها.',
          'Land on your palms with your elbows slightly bent, and steady yourself before the next rep.',
        ],
      ],
    },
    {
      when: /one armed push|single arm push/,
      steps: [
        [
          'افتح رجليك وحط إيدك التانية ورا ضهرك، وانزل بالراحة.',
          'Set your feet wide, put one hand behind your back and go down slowly.',
        ],
        [
          'زق جسمك لفوق من غير ما يلف، وبدّل إيدك لما تخلّص.',
          'Push up without twisting your body, and change hands after the set.',
        ],
      ],
    },
    {
      when: /archer|side to side|biased|clock/,
      steps: [
        [
          'انزل بجسمك ناحية إيد واحدة والتانية مفرودة.',
          'Go down towards one hand while the other arm straightens.',
        ],
        ['زق جسمك لفوق وانزل على الناحية التانية.', 'Push up, then lower yourself towards the other side.'],
      ],
    },
    {
      when: /diamond|close|narrow|triceps/,
      steps: [
        [
          'انزل بصدرك ناحية إيديك وكوعك جنب جسمك.',
          'Lower your chest to your hands, keeping your elbows by your sides.',
        ],
        [
          'زق جسمك لفوق وهو خط واحد لحد ما دراعاتك تتفرد.',
          'Push up until your arms are straight, keeping your body in one line.',
        ],
      ],
    },
    {
      when: /wide/,
      steps: [
        [
          'انزل بصدرك بالراحة لحد ما يقرب من الأرض.',
          "Lower your chest slowly until it's close to the floor.",
        ],
        ['زق جسمك لفوق من غير ما حوضك يقع.', 'Push up without letting your hips drop.'],
      ],
    },
    {
      when: /tap|raise single arm|superman/,
      steps: [
        [
          'انزل بصدرك وزق جسمك لفوق، ولما توصل فوق ارفع إيد واحدة عن الأرض لحظة.',
          'Lower your chest and push up, then lift one hand off the floor for a moment.',
        ],
        ['بدّل إيدك كل عدّة وحوضك ثابت.', 'Switch hands with every rep and keep your hips level.'],
      ],
    },
    {
      when: /rotation|side plank|twist/,
      steps: [
        [
          'انزل بصدرك وزق جسمك لفوق، وبعدها لف على جنبك وارفع دراع ناحية السقف.',
          'Lower your chest, push up, then turn and reach one arm to the ceiling.',
        ],
        [
          'ارجع لوضع الضغط وكرر على الناحية التانية.',
          'Come back to the push-up position and repeat on the other side.',
        ],
      ],
    },
    {
      when: /kick|three-point|spider/,
      steps: [
        ['ارفع رجل واحدة عن الأرض وانت نازل بصدرك.', 'Lift one foot off the floor as you lower your chest.'],
        [
          'زق جسمك لفوق ورجّع رجلك على الأرض، وبدّل الرجل من غير ما حوضك يلف.',
          'Push up, put your foot back and switch legs without twisting your hips.',
        ],
      ],
    },
    {
      when: /plus/,
      steps: [
        [
          'انزل بصدرك وزق جسمك لفوق لحد ما دراعاتك تتفرد.',
          'Lower your chest, then push yourself up until your arms are straight.',
        ],
        [
          'كمّل زق الأرض لحد ما لوحين كتافك يبعدوا عن بعض، وارجع.',
          'Keep pushing the floor away until your shoulder blades spread apart, then return.',
        ],
      ],
    },
    {
      steps: [
        [
          'اتني كوعك وانزل بصدرك بالراحة، وكوعك مايل لورا مش مفتوح لبرا.',
          'Lower your chest slowly, with your elbows pointing back rather than straight out to the sides.',
        ],
        [
          'زق جسمك لفوق لحد ما دراعاتك تتفرد، وبطنك ومؤخرتك مشدودين.',
          'Push up until your arms are straight, with your abs and glutes tight.',
        ],
      ],
    },
  ],
};

/**
 * Each entry has its own start, because the support differs completely: hanging, hands behind the
 * back, kneeling on a pad, or held up on bars or rings. That is why there is no separate starts
 * list as for push-ups. The chin-up entry is a pull, so it must come before the others, whose
 * steps all tell the user to go down first. Depth is limited in different words: the machine text
 * stops when the upper arms are parallel to the floor, and the last entry when shoulders are level
 * with elbows, which is the same point. No phrase uses {weight}, as the body is the load.
 */
export const DIP_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /chin-up/,
      start: [
        'اتعلق في مقبضين قريبين من بعض وكفوفك باصة لبعض.',
        'Hang from close handles with your palms facing each other.',
      ],
      steps: [
        [
          'اسحب صدرك لفوق ناحية إيديك، وكوعك جنب جسمك.',
          'Pull your chest up towards your hands, keeping your elbows by your sides.',
        ],
        ['انزل بالراحة لحد ما دراعاتك تتفرد.', 'Come down slowly until your arms are straight.'],
      ],
    },
    {
      when: /ball|chair|floor|elbow/,
      start: [
        'اسند كفوفك على حاجة ثابتة ورا ضهرك ورجليك قدامك.',
        'Put your hands on a steady support behind you with your legs out in front.',
      ],
      steps: [
        [
          'اتني كوعك لورا وانزل بجسمك بالراحة، ووقّف قبل ما تحس بشد في كتافك.',
          'Go down slowly with your elbows pointing back, and stop before you feel a strain in your shoulders.',
        ],
        ['زق جسمك لفوق لحد ما دراعاتك تتفرد.', 'Push up until your arms are straight.'],
      ],
    },
    {
      tools: ['machine'],
      start: [
        'امسك المقابض ودراعاتك مفرودة، واسند ركبك على مخدة الجهاز.',
        "Kneel on the machine's pad and hold the handles with straight arms.",
      ],
      steps: [
        [
          'اتني كوعك وانزل بالراحة لحد ما أعلى دراعك يوازي الأرض.',
          'Bend your elbows and go down slowly until your upper arms are parallel to the floor.',
        ],
        ['زق جسمك لفوق من غير ما كتافك تطلع لودانك.', 'Push yourself up without shrugging your shoulders.'],
      ],
    },
    {
      start: [
        'ارفع جسمك على المتوازي أو الحلقات ودراعاتك مفرودة وكتافك لتحت.',
        'Support yourself on the bars or rings with straight arms and your shoulders down.',
      ],
      steps: [
        [
          'ميّل صدرك لقدام شوية واتني كوعك، وانزل لحد ما كتافك تبقى في مستوى كوعك.',
          'Lean your chest forward a little, bend your elbows and go down until your shoulders are level with your elbows.',
        ],
        [
          'زق جسمك لفوق بالراحة. لو كتافك وجعتك، قلّل النزول.',
          "Push yourself up smoothly. If your shoulders hurt, don't go as deep.",
        ],
      ],
    },
  ],
};

/**
 * In the second pattern the anchors belong to the right-hand alternative alone, so "parallel bars"
 * matches anywhere, while the weighted form must be the whole text. "weighted tricep dip" and
 * "weighted triceps dips" match, since both s letters are optional, but "weighted triceps dip on
 * bench" does not and falls through to the bench entry, where the hands are behind the back.
 * Dropping the $ would send it to the bars. The bar text asks for an upright body, unlike the bar
 * dip in DIP_TEXTS, which leans forward. The bench text stops at a right angle, and bending the
 * knees more makes it easier.
 */
export const BENCH_DIP_TEXTS: FamilyTexts = {
  moves: [
    {
      tools: ['machine'],
      start: [
        'اقعد على الجهاز وامسك المقابض وكوعك متني ورا جسمك.',
        'Sit at the machine and hold the handles with your elbows bent behind you.',
      ],
      steps: [
        ['زق المقابض لتحت لحد ما دراعاتك تتفرد.', 'Push the handles down until your arms are straight.'],
        [
          'ارجع بالراحة وضهرك مفرود وكتافك لتحت.',
          'Return slowly with your back straight and your shoulders down.',
        ],
      ],
    },
    {
      when: /parallel bars|^weighted triceps? dips?$/,
      start: [
        'ارفع جسمك على المتوازي ودراعاتك مفرودة.',
        'Support yourself on the parallel bars with straight arms.',
      ],
      steps: [
        [
          'خلّي جسمك مفرود واتني كوعك لورا وانزل بالراحة.',
          'Stay upright and go down slowly, with your elbows pointing back.',
        ],
        ['زق جسمك لفوق لحد ما دراعاتك تتفرد.', 'Push up until your arms are straight.'],
      ],
    },
    {
      start: [
        'اسند كفوفك على حرف بنش ثابت ورا ضهرك ورجليك قدامك.',
        'Put your hands behind you on the edge of a steady bench, with your legs out in front.',
      ],
      steps: [
        [
          'اتني كوعك لورا وانزل وضهرك قريب من البنش، لحد ما كوعك يعمل زاوية قايمة.',
          'Keep your back close to the bench and your elbows pointing straight back. Go down until your elbows are at a right angle.',
        ],
        [
          'زق جسمك لفوق. كل ما تتني ركبك أكتر، التمرين يبقى أسهل.',
          'Push back up. The more you bend your knees, the easier it gets.',
        ],
      ],
    },
  ],
};
