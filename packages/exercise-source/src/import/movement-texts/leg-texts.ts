/*
 * Supplies the instruction wording for leg exercises, in Egyptian Arabic and English, as one table
 * per movement family. A table is plain data and picks nothing: `when` tests the exercise name,
 * `tools` the equipment, and the entry that fits gives an opening and the steps after it. Entries
 * run from narrow to broad, and each `moves` list ends with one that has neither test, so the
 * order matters to a reader that takes the first fit. A few phrases and step lists are constants
 * shared by reference. Marks in braces such as {weight} are left for a later fill.
 */
import { GYM_NAMES, namePattern } from '@velmo/exercise-catalog/making';
import type { FamilyTexts, Move, Phrase } from './phrases';

/**
 * A phrase is a pair, Arabic first and English second, and swapping the two would still compile if
 * both are typed as strings. This one is a fragment meant to be attached to an opening, so it has
 * no full stop. The halves attach differently: the Arabic begins with a space and its own "and",
 * so it can follow straight after the last word of an `at` text, while the English has neither and
 * needs its joining words from whoever builds the sentence. Keep that leading space, or two Arabic
 * words would run together. The squat, lunge and calf raise tables share this pair.
 */
const ON_UPPER_BACK: Phrase = [' والبار على أعلى ضهرك', 'the bar on your upper back'];

/**
 * Closing step for the squats that end with an ordinary stand on two feet: the bar entry, the half
 * squat and the last, general entry. Their first steps differ in depth and cue, but the way up is
 * the same, so a change of wording here reaches all three. It speaks of both heels and both knees,
 * which is why the single-leg squat spells out its own version with one heel and a change of
 * sides. Being a step and not an `at` fragment, it is a full sentence and ends with a full stop in
 * both languages.
 */
const STAND_UP_FROM_HEELS: Phrase = [
  'زق الأرض بكعبك واطلع، وخلّي ركبك في اتجاه صوابع رجليك.',
  'Push through your heels to stand up, keeping your knees in line with your toes.',
];

/**
 * `starts` says how a weight is held and `moves` says how the body moves, and the two are matched
 * separately. A name with "pile" fits the goblet hold in the first list and the sumo entry in the
 * second. A kettlebell front squat fails the first "front" hold on `tools` and meets the next one.
 * Among the moves, "single leg box squat" fits both the one-leg and the box patterns, and the
 * earlier one-leg text is the fuller. The boundaries in `\brow\b` keep "narrow" out. The bar and
 * smith entry tests no name, so any variant meant for a bar must stand above it.
 */
export const SQUAT_TEXTS: FamilyTexts = {
  barCarried: ON_UPPER_BACK,
  starts: [
    {
      when: namePattern('zecher', GYM_NAMES.elbowCrook),
      loaded: true,
      at: ['اقف والبار في تنية كوعك قدام جسمك', 'Stand with the bar in the bend of your elbows'],
    },
    {
      when: /overhead squat/,
      loaded: true,
      at: [
        'اقف والبار فوق راسك بقبضة واسعة ودراعاتك مفرودة على الآخر',
        'Stand with the bar overhead in a wide grip and your arms straight',
      ],
    },
    {
      when: /goblet|pile|plie/,
      loaded: true,
      at: [
        'اقف وامسك وزن واحد بإيديك الاتنين قدام صدرك',
        'Stand holding {a weight} in both hands in front of your chest',
      ],
    },
    {
      when: /front|frankenstein|clean[- ]grip/,
      tools: ['bar', 'smith', 'dumbbell'],
      loaded: true,
      at: [
        'اقف و{weight} على مقدمة كتافك وكوعك عالي',
        'Stand with {weight} on the front of your shoulders and your elbows high',
      ],
    },
    {
      when: /front/,
      tools: ['kettlebell'],
      loaded: true,
      at: [
        'اقف و{weight} عند كتافك وكوعك قريب من ضلوعك',
        'Stand with {weight} at your shoulders and your elbows close to your ribs',
      ],
    },
  ],
  moves: [
    {
      when: /wall[- ]sit|wall squat|isometric/,
      start: [
        'اسند ضهرك على حيطة ورجليك قدامك بخطوة.',
        'Lean your back against a wall with your feet a step in front of you.',
      ],
      steps: [
        [
          'انزل لحد ما فخادك توازي الأرض واثبت.',
          'Slide down until your thighs are parallel to the floor, then hold.',
        ],
        [
          'اتنفس عادي ووزنك على كعبك، واطلع قبل ما رجليك تتعب أوي.',
          'Keep your weight on your heels and breathe normally. Come up before your legs get too tired.',
        ],
      ],
    },
    {
      when: /squat thrust/,
      start: [
        'اقف، وانزل سكوات وحط إيديك على الأرض قدامك.',
        'From standing, squat down and put your hands on the floor in front of you.',
      ],
      steps: [
        [
          'نط برجليك لورا لوضع البلانك، ورجّعها تاني.',
          'Jump your feet back into a push-up position, then forward again.',
        ],
        ['قوم وكرر بإيقاع ثابت وبطنك مشدودة.', 'Stand up and repeat at a steady pace with your belly tight.'],
      ],
    },
    {
      when: /jump|plyo/,
      steps: [
        ['اتني ركبك شوية، ونط لفوق بقوة.', 'Squat down a little and jump as high as you can.'],
        [
          'انزل بهدوء وركبك متنية، واثبت قبل النطة اللي بعدها.',
          'Land softly with your knees bent, and steady yourself before the next jump.',
        ],
      ],
    },
    {
      when: /hindu/,
      start: [
        'اقف ورجليك بعرض حوضك ودراعاتك قدامك.',
        'Stand with your feet hip-width apart and your arms in front of you.',
      ],
      steps: [
        [
          'انزل وارفع كعبك عن الأرض ومرجح دراعاتك لورا.',
          'Squat down, letting your heels lift and your arms swing back.',
        ],
        [
          'اطلع وانت بتمرجح دراعاتك لقدام، بإيقاع ثابت.',
          'Swing your arms forward as you come up, and keep an even rhythm.',
        ],
      ],
    },
    {
      when: /cossack|side squat|side slides/,
      at: ['اقف ورجليك أوسع بكتير من كتافك', 'Stand with your feet much wider than your shoulders'],
      steps: [
        [
          'انزل على رجل وكعبها على الأرض، والتانية مفرودة.',
          'Bend one knee, keeping that heel on the floor and the other leg straight.',
        ],
        ['ارجع للنص وكرر على الناحية التانية.', 'Come back to the middle and repeat on the other side.'],
      ],
    },
    {
      when: /curtsey|dragon/,
      start: ['اقف ورجليك بعرض حوضك.', 'Stand with your feet hip-width apart.'],
      steps: [
        [
          'ارجع برجل ورا التانية بالورب واتني ركبك الاتنين.',
          'Step back with one foot and place it diagonally behind the other, then bend both knees.',
        ],
        [
          'ارجع اقف وصدرك باصص لقدام، وبدّل رجلك.',
          'Stand up again with your chest facing forward, then switch legs.',
        ],
      ],
    },
    {
      when: /single leg|one leg|1 leg/,
      at: [
        'اقف على رجل واحدة ووراك بنش أو صندوق ثابت{hold}',
        '{take}Stand on one leg with a steady bench or box behind you',
      ],
      steps: [
        [
          'ارجع بحوضك وانزل بالراحة لحد ما تلمس البنش أو الصندوق، والرجل التانية قدامك.',
          'Hold your other leg out in front and sit back slowly until you touch the bench or box.',
        ],
        [
          'زق الأرض بكعبك واطلع وركبتك في اتجاه صوابع رجلك، وبدّل رجلك لما تخلّص.',
          'Push through your heel to stand up, keeping your knee in line with your toes. Finish one side, then switch.',
        ],
      ],
    },
    {
      when: /jefferson/,
      start: [
        'اقف والبار بين رجليك، وامسكه بإيد قدامك وإيد وراك.',
        'Stand with a foot on each side of the bar and hold it with one hand in front of you and one behind.',
      ],
      steps: [
        [
          'قوم بالبار وضهرك مفرود وصدرك لقدام.',
          'Stand up with the bar, keeping your back flat and your chest forward.',
        ],
        [
          'انزل بالراحة، وبدّل الإيد اللي قدام في المجموعة اللي بعدها.',
          'Come down slowly, and start the next set with your other hand in front.',
        ],
      ],
    },
    {
      when: /on knees/,
      start: [
        'انزل على ركبك والبار على أعلى ضهرك، وركبك بعرض حوضك.',
        'Kneel with the bar on your upper back and your knees hip-width apart.',
      ],
      steps: [
        ['ارجع بحوضك لحد ما تقرب تقعد على كعبك.', 'Sit back towards your heels.'],
        [
          'اطلع وشد مؤخرتك لحد ما جسمك يتفرد.',
          'Come up until your hips are straight, squeezing your glutes.',
        ],
      ],
    },
    {
      when: /\brow\b/,
      at: [
        'اقف قدام الكيبل أو الأستيك{hold}، ودراعاتك مفرودة قدامك',
        'Stand facing the cable or band{hold}. Keep your arms straight in front of you',
      ],
      steps: [
        [
          'انزل سكوات، وانت طالع اسحب {weight} لوسطك.',
          'Squat down, then pull {weight} to your waist as you stand up.',
        ],
        ['افرد دراعاتك بالراحة وانزل تاني.', 'Straighten your arms slowly as you squat down again.'],
      ],
    },
    {
      when: /curl/,
      steps: [
        ['انزل سكوات وضهرك مفرود، واطلع.', 'Squat with a straight back and stand up.'],
        [
          'وانت واقف ارفع {weight} لكتافك ونزّل{it} بالراحة، وبعدين كرر.',
          "Once you're up, curl {weight} to your shoulders, lower {it} slowly and repeat.",
        ],
      ],
    },
    {
      when: /reach/,
      start: ['اقف ورجليك بعرض كتافك.', 'Stand with your feet shoulder-width apart.'],
      steps: [
        ['انزل سكوات وإيديك قدامك.', 'Squat down with your hands in front of you.'],
        ['اطلع ومد إيديك لفوق على قد ما تقدر.', 'Stand up and reach as high as you can.'],
      ],
    },
    {
      when: /lying/,
      at: [
        'نام على جهاز الضغط ورجليك على المنصة بعرض كتافك',
        'Lie in the press with your feet on the platform, shoulder-width apart',
      ],
      steps: [
        ['اتني ركبك بالراحة لحد ٩٠ درجة.', 'Bend your knees slowly to a right angle.'],
        [
          'زق المنصة من غير ما تفرد ركبك على الآخر.',
          'Push the platform away without fully straightening your knees.',
        ],
      ],
    },
    {
      when: /box|bench|chair|potty/,
      steps: [
        [
          'ارجع بحوضك لورا وانزل بالراحة لحد ما تلمس البنش أو الصندوق اللي وراك.',
          'Push your hips back and go down slowly until you touch the bench or box behind you.',
        ],
        [
          'ما ترميش وزنك على البنش أو الصندوق. زق الأرض بكعبك واطلع.',
          "Don't drop onto the bench or box. Push through your heels to stand up.",
        ],
      ],
    },
    {
      when: /pause|slow/,
      steps: [
        [
          'انزل بالراحة لحد ما فخادك توازي الأرض، واثبت ثانيتين.',
          'Go down slowly until your thighs are parallel to the floor, then hold for two seconds.',
        ],
        [
          'زق الأرض بكعبك واطلع من غير ما ترخي بطنك.',
          'Keep your belly tight and push through your heels to stand up.',
        ],
      ],
    },
    {
      when: /sumo|wide|pile|straddle/,
      at: [
        'اقف ورجليك أوسع من كتافك وصوابع رجليك لبرا',
        'Stand with your feet wider than your shoulders and your toes turned out',
      ],
      steps: [
        [
          'انزل بحوضك لتحت وركبك مفتوحة في اتجاه صوابع رجليك.',
          'Lower your hips straight down with your knees in line with your toes.',
        ],
        [
          'زق الأرض بكعبك واطلع، ولما توصل فوق شد مؤخرتك.',
          'Push through your heels to stand up, and squeeze your glutes at the top.',
        ],
      ],
    },
    {
      when: /speed/,
      steps: [
        [
          'انزل بتحكم لحد ما فخادك توازي الأرض.',
          'Go down under control until your thighs are parallel to the floor.',
        ],
        [
          'اطلع بأقصى سرعة وضهرك مفرود. خد وزن متوسط.',
          'Stand up as fast as you can with a flat back. Use a moderate weight.',
        ],
      ],
    },
    {
      tools: ['bar', 'smith'],
      at: ['اقف ورجليك بعرض كتافك', 'Stand with your feet shoulder-width apart'],
      steps: [
        [
          'خد نفس وشد بطنك، وانزل كأنك بتقعد بين رجليك لحد ما فخادك توازي الأرض.',
          'Breathe in, tighten your belly, and squat down as if sitting between your knees, until your thighs are parallel to the floor.',
        ],
        STAND_UP_FROM_HEELS,
      ],
    },
    {
      when: /bosu/,
      steps: [
        [
          'انزل بالراحة على قد ما تقدر تحافظ على توازنك، وصدرك مرفوع.',
          'Keep your chest up and go down slowly, only as far as you can without losing your balance.',
        ],
        [
          'اطلع بالراحة ووزنك على وسط قدمك.',
          'Stand up slowly with your weight over the middle of your feet.',
        ],
      ],
    },
    {
      when: /half/,
      steps: [
        [
          'ارجع بحوضك واتني ركبك لنص السكة بس، وصدرك مرفوع.',
          'Sit back and bend your knees only halfway, keeping your chest up.',
        ],
        STAND_UP_FROM_HEELS,
      ],
    },
    {
      steps: [
        [
          'ارجع بحوضك واتني ركبك لحد ما فخادك توازي الأرض، وصدرك مرفوع.',
          'Keep your chest up, sit back and bend your knees until your thighs are parallel to the floor.',
        ],
        STAND_UP_FROM_HEELS,
      ],
    },
  ],
};

/**
 * Several names here contain the pattern of a later entry, so moving entries changes the text they
 * get. "bulgarian split squat" and "side split squat" both contain "split squat"; if that general
 * entry came first, neither would mention the bench or the sideways step. The `\b` before
 * "lateral" lets "lateral lunge" match but not "unilateral", where a letter stands just before it.
 * `step[- ]?ups?` takes "step up", "step-up" and "stepups". Entries with neither `at` nor `start`
 * give just the steps and leave the opening to be built from other parts, such as `barCarried`.
 * Jumps come first, so any name with "jump" gets the landing advice.
 */
export const LUNGE_TEXTS: FamilyTexts = {
  barCarried: ON_UPPER_BACK,
  moves: [
    {
      when: /jump/,
      steps: [
        ['انزل لانج، ونط وبدّل رجليك في الهوا.', 'Drop into a lunge, then jump and switch legs in the air.'],
        [
          'انزل وركبك متنية شوية واثبت قبل النطة اللي بعدها.',
          'Land with your knees bent and steady yourself before the next jump.',
        ],
      ],
    },
    {
      when: /pistol/,
      at: [
        'اقف على رجل واحدة والتانية مفرودة قدامك',
        'Stand on one leg with the other leg straight out in front of you',
      ],
      steps: [
        [
          'انزل بالراحة على قد ما تقدر وكعبك على الأرض.',
          'Squat down slowly as far as you can with your heel on the floor.',
        ],
        [
          'اطلع من غير ما ركبتك تدخل لجوه، وبدّل رجلك. امسك في حاجة ثابتة لو احتجت.',
          'Stand up without letting your knee fall inwards, then change legs. Hold on to something steady if you need to.',
        ],
      ],
    },
    {
      when: /shrimp/,
      start: [
        'اقف على رجل واحدة وامسك مشط التانية وراك.',
        'Stand on one leg and hold the other foot behind you.',
      ],
      steps: [
        [
          'انزل بالراحة لحد ما ركبتك اللي ورا تلمس الأرض.',
          'Go down slowly until the back knee touches the floor.',
        ],
        [
          'زق الأرض بكعبك واطلع، وبدّل رجلك لما تخلّص.',
          'Push up through your front heel, and change legs when you finish the set.',
        ],
      ],
    },
    {
      when: /step[- ]?ups?/,
      at: [
        'اقف قدام بنش أو صندوق ثابت وقدم واحدة كلها عليه',
        'Stand in front of a steady bench or box and put one whole foot on it',
      ],
      steps: [
        [
          'اطلع بقوة الرجل اللي فوق من غير ما تزق بالتانية.',
          'Use the leg on the step to come up, without pushing off with the other.',
        ],
        ['انزل بالراحة. خلّص عدّاتك وبدّل رجلك.', 'Lower yourself slowly. Finish your reps, then change legs.'],
      ],
    },
    {
      when: /side split squat|\blateral|sliding/,
      at: ['اقف ورجليك جنب بعض', 'Stand with your feet together'],
      steps: [
        [
          'خد خطوة واسعة على الجنب واتني ركبة الرجل اللي اتحركت، والتانية مفرودة.',
          'Take a wide step to the side and bend that knee while the other leg stays straight.',
        ],
        [
          'زق برجلك المتنية وارجع للنص. كرر على الناحية التانية.',
          'Push off your bent leg to return to the middle. Repeat on the other side.',
        ],
      ],
    },
    {
      when: /suspended/,
      start: [
        'حط مشط رجل في الحبال وراك، وقدّم التانية خطوة.',
        'Put one foot in the straps behind you, then take a step forward with the other.',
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
    {
      when: /bulgarian|single leg split/,
      at: [
        'اقف قدام بنش بخطوة واسعة وضهرك ليه{hold}. حط مشط رجل على البنش وراك',
        'Stand a long step in front of a bench, facing away from it{hold}. Rest one foot on the bench behind you',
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
    {
      when: /split squat/,
      at: ['اقف ورجل قدام التانية بخطوة واسعة', 'Stand with one foot a long step in front of the other'],
      steps: [
        [
          'انزل لحد ما ركبتك اللي ورا تقرب من الأرض.',
          'Go straight down until your back knee is close to the floor.',
        ],
        [
          'زق الأرض بكعب رجلك اللي قدام واطلع، وبدّل رجلك لما تخلّص العدّات.',
          'Push through your front heel to come up, and change legs after the set.',
        ],
      ],
    },
    {
      when: /triceps/,
      steps: [
        [
          'ارفع {weight} فوق راسك. خد خطوة لقدام وانزل لانج، ونزّل{it} ورا راسك.',
          'Raise {weight} overhead. Step forward into a lunge and lower {weight} behind your head.',
        ],
        [
          'افرد دراعاتك لفوق وارجع اقف، وبدّل رجلك.',
          'Straighten your arms overhead, push back up and switch legs.',
        ],
      ],
    },
    {
      when: /curl|bowling/,
      steps: [
        [
          'خد خطوة وانزل لانج وضهرك مفرود، وارفع {weight} لكتافك.',
          'Step into a lunge with an upright back and curl {weight} to your shoulders.',
        ],
        ['نزّل دراعاتك وارجع اقف، وبدّل رجلك.', 'Lower your arms, push back up and switch legs.'],
      ],
    },
    {
      when: /twist/,
      steps: [
        [
          'خد خطوة لقدام وانزل لانج، ولف صدرك ناحية رجلك اللي قدام.',
          'Step forward into a lunge and turn your chest towards the front leg.',
        ],
        ['ارجع للنص وقوم، وبدّل رجلك.', 'Turn back to the front, stand up and switch legs.'],
      ],
    },
    {
      when: /pass through/,
      steps: [
        [
          'خد خطوة لقدام وانزل لانج، وعدّي {weight} من تحت فخدك من إيد للتانية.',
          'Step forward into a lunge and pass {weight} under your thigh from one hand to the other.',
        ],
        ['قوم وبدّل رجلك.', 'Stand up and switch legs.'],
      ],
    },
    {
      when: /rear|revers|back lunge|step back|sprint/,
      steps: [
        [
          'خد خطوة واسعة لورا وانزل لحد ما ركبتك اللي ورا تقرب من الأرض.',
          'Take a long step back and go down until your back knee is close to the floor.',
        ],
        [
          'زق الأرض برجلك اللي قدام وارجع اقف، وبدّل رجلك.',
          'Push with the front leg to stand up, and switch legs.',
        ],
      ],
    },
    {
      when: /walking/,
      steps: [
        [
          'خد خطوة واسعة لقدام وانزل لحد ما ركبتك اللي ورا تقرب من الأرض.',
          'Take a long step forward and go down until your back knee is close to the floor.',
        ],
        [
          'اطلع، وخد الخطوة اللي بعدها على طول برجلك اللي ورا.',
          'Stand up and swing your back leg forward into the next step.',
        ],
      ],
    },
    {
      steps: [
        [
          'خد خطوة واسعة لقدام وانزل لحد ما ركبتك اللي ورا تقرب من الأرض.',
          'Take a long step forward and go down until your back knee is close to the floor.',
        ],
        [
          'زق الأرض برجلك اللي قدام وارجع اقف، وضهرك مفرود. بدّل رجلك.',
          'Push with the front leg to stand up again, keeping your back straight. Then switch legs.',
        ],
      ],
    },
  ],
};

/**
 * Chosen by equipment alone, since the same name covers two different exercises. With a bar the
 * lifter squats down and takes it from the floor behind the legs; with anything else the text
 * describes a machine with back and shoulder pads. An unknown tool therefore gets the machine
 * wording, and a new free-weight form would need its own `tools` entry above the last one. There
 * is no `barCarried` because the bar hangs from the hands here and would be misplaced by a phrase
 * about the upper back. The Arabic gives the knee bend as 90 degrees and the English as a right
 * angle: the pairs agree in meaning, not word for word.
 */
export const HACK_SQUAT_TEXTS: FamilyTexts = {
  moves: [
    {
      tools: ['bar'],
      start: [
        'اقف والبار وراك على الأرض، وانزل سكوات وامسكه ورا رجليك.',
        'Stand with the bar on the floor behind you, squat down and take hold of it behind your legs.',
      ],
      steps: [
        [
          'قوم وضهرك مفرود والبار قريب من رجليك.',
          'Stand up with a flat back, keeping the bar close to your legs.',
        ],
        ['انزل بالراحة من نفس الطريق.', 'Come down slowly along the same path.'],
      ],
    },
    {
      start: [
        'اسند ضهرك وكتافك على مساند الجهاز ورجليك بعرض كتافك.',
        'Stand with your back and shoulders against the pads and your feet shoulder-width apart.',
      ],
      steps: [
        [
          'انزل بالراحة لحد ما ركبك تبقى متنية ٩٠ درجة أو أكتر شوية، وكعبك ثابت.',
          'Go down slowly with your heels flat until your knees are bent to a right angle or a little more.',
        ],
        ['زق جسمك لفوق من غير ما تفرد ركبك على الآخر.', 'Push up without fully straightening your knees.'],
      ],
    },
  ],
};

/**
 * The smith entry must stand before the general one, because a person lying under a bar needs
 * quite different directions from one sitting in a press. In it the order of actions carries the
 * meaning: the stops are set above the chest before lying down, and the bar is unhooked
 * afterwards, with a helper beside the lifter. Keep that order when rewording either language.
 * Both entries tell the reader to stop short of straight knees, and the seated one adds that the
 * hips must stay on the seat, which limits how far the knees come towards the chest. Neither uses
 * a placeholder, as the load is part of the machine.
 */
export const LEG_PRESS_TEXTS: FamilyTexts = {
  moves: [
    {
      tools: ['smith'],
      start: [
        'نام على ضهرك تحت بار السميث وباطن رجليك عليه، ومساند الأمان أعلى من صدرك.',
        "Set the safety stops so that they'll be above your chest, then lie on your back under the Smith bar with your feet flat against it.",
      ],
      steps: [
        [
          'خلّي حد جنبك يساعدك، وفك البار ونزّله بالراحة لحد ما ركبك تعمل زاوية قايمة.',
          'With someone beside you who can help, unhook the bar and lower it slowly until your knees are bent at a right angle.',
        ],
        [
          'زق البار لفوق من غير ما تفرد ركبك على الآخر.',
          'Push the bar up without fully straightening your knees.',
        ],
      ],
    },
    {
      start: [
        'اقعد وأسفل ضهرك لازق في المسند ورجليك على المنصة بعرض كتافك.',
        'Sit with your lower back against the pad and your feet on the platform, shoulder-width apart.',
      ],
      steps: [
        [
          'اتني ركبك بالراحة ناحية صدرك من غير ما حوضك يترفع.',
          'Bend your knees slowly towards your chest without letting your hips lift off the seat.',
        ],
        [
          'زق المنصة بكعبك ووقّف قبل ما ركبك تتفرد على الآخر.',
          'Push with your heels and stop just before your knees are straight.',
        ],
      ],
    },
  ],
};

/**
 * The last entry describes a seated machine with a pad above the ankles, so a leg extension done
 * any other way needs its own pattern above it. Two do: "sissy" is a standing lean without a
 * machine, and "terminal" is a short straightening of one knee against a band. Without those
 * patterns both would tell the reader to sit down. The end position also differs from the leg
 * press table: here the seated entry asks for fully straight knees and a short hold, while the
 * press stops before that point, so the two should not be made to share a step.
 */
export const LEG_EXTENSION_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /sissy/,
      start: [
        'اقف وامسك في حاجة ثابتة وارفع كعبك.',
        'Stand holding on to something steady and rise onto your toes.',
      ],
      steps: [
        [
          'اتني ركبك وميّل جسمك لورا وهو خط واحد من ركبك لكتافك.',
          'Bend your knees and lean back in one line from knees to shoulders.',
        ],
        [
          'انزل على قد ما يريّح ركبك، وارجع لفوق بقوة فخادك.',
          'Go only as deep as is comfortable for your knees, then use your thighs to come back up.',
        ],
      ],
    },
    {
      when: /terminal/,
      start: [
        'ثبّت الأستيك قدامك ولفه ورا ركبتك، وارجع خطوة.',
        'Attach the band in front of you, loop it behind your knee and step back.',
      ],
      steps: [
        [
          'سيب ركبتك تتني شوية، وافردها لورا والأستيك بيقاومك.',
          'Let the knee bend a little, then straighten it back against the band.',
        ],
        ['اثبت ثانيتين، وبدّل رجلك لما تخلّص.', 'Hold for two seconds, and change legs after the set.'],
      ],
    },
    {
      start: [
        'اقعد وركبك على حرف الكرسي والمخدة فوق كاحلك.',
        'Sit with your knees at the edge of the seat and the pad just above your ankles.',
      ],
      steps: [
        ['افرد ركبك على الآخر واثبت لحظة.', 'Straighten your knees fully and hold for a moment.'],
        ['نزّل الوزن بالراحة من غير ما حوضك يترفع.', 'Lower the weight slowly without lifting your hips.'],
      ],
    },
  ],
};

/**
 * The dumbbell entry has no `when`, so it takes whatever dumbbell name is left after the glider
 * and nordic patterns; another dumbbell form would have to be placed above it. Because its tool is
 * fixed, the text can say "dumbbell" outright in place of {weight}. The remaining entries split by
 * body position: standing on one leg, seated with the pad behind the ankles, and face down as the
 * general case. "lying leg curl" has no pattern of its own and simply falls to that last entry.
 * The one-leg text says when to switch sides, which the two-leg ones don't need.
 */
export const LEG_CURL_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /glider/,
      start: [
        'نام على ضهرك وركبك متنية وكعوبك على فوطة أو حاجة بتتزحلق، وارفع حوضك.',
        'Lie on your back with your knees bent and your heels on a towel or something else that slides, and lift your hips.',
      ],
      steps: [
        ['افرد رجليك بالراحة وحوضك لسه مرفوع.', 'Slide your legs out slowly, keeping your hips up.'],
        ['اسحب كعوبك ناحيتك تاني.', 'Pull your heels back towards you.'],
      ],
    },
    {
      when: /nordic|inverse|glute-ham/,
      start: [
        'انزل على ركبك فوق حاجة طرية وثبّت كعبك تحت حاجة تقيلة أو خلّي حد يمسكه.',
        'Kneel on something soft with your heels held down by a partner or a heavy object.',
      ],
      steps: [
        [
          'انزل لقدام بالراحة وجسمك على خط واحد من ركبك لكتافك.',
          'Lower yourself forward slowly, keeping one straight line from knees to shoulders.',
        ],
        [
          'لما توصل تحت، اسند على إيديك وزق زقة خفيفة وارجع بعضلات فخدك الخلفية.',
          'Catch yourself on your hands, give a light push and pull yourself back up with your hamstrings.',
        ],
      ],
    },
    {
      tools: ['dumbbell'],
      start: [
        'نام على بطنك على بنش وثبّت دمبل بين كعوبك.',
        'Lie face down on a bench and hold a dumbbell between your feet.',
      ],
      steps: [
        [
          'اتني ركبك لحد ما الدمبل يبقى فوقها بالظبط.',
          'Bend your knees until the dumbbell is straight above them.',
        ],
        [
          'نزّل الدمبل بالراحة وحوضك لازق في البنش.',
          'Lower the dumbbell slowly, keeping your hips down on the bench.',
        ],
      ],
    },
    {
      when: /standing|single/,
      start: ['اقف على رجل واحدة وامسك في حاجة ثابتة.', 'Stand on one leg and hold on to something steady.'],
      steps: [
        [
          'اتني ركبتك التانية وهات كعبك ناحية مؤخرتك.',
          'Bend the other knee and bring your heel towards your glutes.',
        ],
        ['نزّل رجلك بالراحة، وبدّل الرجل لما تخلّص.', 'Lower the leg slowly. Finish one side, then switch.'],
      ],
    },
    {
      when: /seated|sitting/,
      start: [
        'اقعد وركبك على حرف الكرسي والمخدة ورا كاحلك.',
        'Sit with your knees at the edge of the seat and the pad behind your ankles.',
      ],
      steps: [
        ['اتني ركبك واسحب كعبك لتحت ولورا.', 'Bend your knees and pull your heels down and back.'],
        ['ارجع بالراحة وفخادك ثابتة.', 'Return slowly, keeping your thighs still.'],
      ],
    },
    {
      start: [
        'نام على بطنك والمخدة ورا رجليك فوق الكعب.',
        'Lie face down with the pad against the backs of your ankles.',
      ],
      steps: [
        ['اتني ركبك وهات كعوبك ناحية مؤخرتك.', 'Bend both knees and bring your heels towards your glutes.'],
        ['نزّل رجليك بالراحة من غير ما حوضك يترفع.', 'Lower your legs slowly with your hips pressed down.'],
      ],
    },
  ],
};

/**
 * The general move has no opening of its own, so the way to the grip comes from `starts`; the
 * side, curl and rack moves carry a whole `start` because their grip or the height of the bar is
 * different. A rack pull, for instance, begins at knee height, where the words about a weight on
 * the floor would be wrong. The third entry in `starts` has no `tools`, so it must stay below the
 * kettlebell and dumbbell ones or it would fit them too. All three ask for `loaded`, and each
 * names {weight} twice, so a filler must replace every occurrence, not just the first.
 */
export const DEADLIFT_TEXTS: FamilyTexts = {
  // Plates hold a bar up over the feet; other weights stand on the floor.
  starts: [
    {
      tools: ['kettlebell'],
      loaded: true,
      at: [
        'اقف و{weight} بين رجليك. رجّع حوضك لورا واتني ركبك، وامسك {weight} وضهرك مفرود',
        'Stand with {weight} between your feet. Keep your back flat, push your hips back, bend your knees and grip {weight} firmly',
      ],
    },
    {
      tools: ['dumbbell'],
      loaded: true,
      at: [
        'اقف و{weight} جنب رجليك. رجّع حوضك لورا واتني ركبك، وامسك {weight} وضهرك مفرود',
        'Stand with {weight} beside your feet. Keep your back flat, push your hips back, bend your knees and grip {weight} firmly',
      ],
    },
    {
      loaded: true,
      at: [
        'اقف و{weight} فوق وسط قدمك. رجّع حوضك لورا واتني ركبك، وامسك {weight} وضهرك مفرود',
        'Stand with {weight} over the middle of your feet. Keep your back flat, push your hips back, bend your knees and grip {weight} firmly',
      ],
    },
  ],
  moves: [
    {
      when: /side deadlift/,
      start: [
        'اقف والبار جنبك على الأرض، وانزل بضهر مفرود وركبك متنية، وامسكه من نصه بإيد واحدة.',
        'Stand beside the bar. Bend your hips and knees, keep your back flat and hold the bar in the middle with one hand.',
      ],
      steps: [
        ['قوم وضهرك مفرود وكتافك على مستوى واحد.', 'Stand up with a flat back and level shoulders.'],
        ['انزل بالراحة، وبدّل الناحية لما تخلّص.', 'Come down slowly, and change sides after the set.'],
      ],
    },
    {
      when: /curl/,
      start: [
        'اقف والبار فوق وسط قدمك، واتني ركبك وانزل وضهرك مفرود، وامسك البار وكفوفك لقدام.',
        'Stand over the bar, bend your knees and hips with a flat back and grip the bar with your palms forward.',
      ],
      steps: [
        [
          'قوم بالبار، وبعدين ارفعه لكتافك من غير مرجحة.',
          'Stand up with the bar, then curl it to your shoulders without swinging.',
        ],
        [
          'افرد دراعاتك ونزّل البار للأرض بالراحة.',
          'Straighten your arms and lower the bar to the floor slowly.',
        ],
      ],
    },
    {
      when: /rack/,
      start: [
        'حط البار في الراك في مستوى ركبك أو تحتها بشوية، وامسكه وضهرك مفرود.',
        'Set the bar in a rack at knee height or just below, and grip it with your back flat.',
      ],
      steps: [
        [
          'شد بطنك وافرد حوضك لحد ما تقف معدول.',
          'Tighten your belly and straighten your hips until you stand tall.',
        ],
        [
          'رجّع البار على الراك بالراحة وهو قريب من جسمك.',
          'Lower the bar back onto the rack slowly, keeping it close to your body.',
        ],
      ],
    },
    {
      steps: [
        [
          'شد بطنك وزق الأرض برجليك، وقوم وانت مقرّب {weight} من جسمك.',
          'Tighten your belly, push the floor away and stand up with {weight} close to your body.',
        ],
        [
          'ارجع بحوضك وانزل بالراحة من غير ما ضهرك يتقوّس.',
          'Push your hips back and go down slowly without rounding your back.',
        ],
      ],
    },
  ],
};

/**
 * Kept apart from the ordinary deadlift because the stance changes where the weight goes: the feet
 * are wide and {weight} is held between them whatever the tool, so no list of `starts` by
 * equipment is needed. The high pull and the general entry open with the same sentence, written
 * out twice, so a change to one opening should be made to the other as well. They part at the
 * first step, where the high pull carries on up to the chest and the general entry ends standing.
 * With "sumo deadlift high pull" both entries fit, which is why the high pull comes first.
 */
export const SUMO_DEADLIFT_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /high pull/,
      start: [
        'اقف ورجليك أوسع من كتافك وصوابع رجليك لبرا، وانزل سكوات وامسك {weight} بين رجليك.',
        'Stand with your feet wide and your toes turned out. Squat down and hold {weight} between your feet.',
      ],
      steps: [
        [
          'قوم بقوة واسحب {weight} لأعلى صدرك وكوعك أعلى من إيدك.',
          'Stand up fast and pull {weight} to your upper chest, keeping your elbows higher than your hands.',
        ],
        ['انزل بالراحة وضهرك مفرود.', 'Come down slowly with a flat back.'],
      ],
    },
    {
      start: [
        'اقف ورجليك أوسع من كتافك وصوابع رجليك لبرا، وانزل سكوات وامسك {weight} بين رجليك.',
        'Stand with your feet wide and your toes turned out. Squat down and hold {weight} between your feet.',
      ],
      steps: [
        [
          'افتح ركبك وشد بطنك، وقوم وضهرك مفرود.',
          'Push your knees out, tighten your belly and stand up with a flat back.',
        ],
        ['ارجع بحوضك وانزل بالراحة.', 'Push your hips back and go down slowly.'],
      ],
    },
  ],
};

/**
 * With neither `when` nor `tools`, the single entry fits every exercise given to this family, so
 * nothing can be left without text. It needs its own table since the lifter stands inside the
 * frame and holds handles at the sides, and the ordinary deadlift openings, with the weight
 * between, beside or over the feet, would not describe that. The bar is named in the text itself,
 * not through {weight}, so the wording doesn't depend on any fill. If a variant is added, such as
 * a jump or a carry, put it above this entry, which would otherwise take its name too.
 */
export const TRAP_BAR_TEXTS: FamilyTexts = {
  moves: [
    {
      start: [
        'اقف في نص البار السداسي، وانزل وضهرك مفرود وامسك المقابض.',
        'Stand inside the trap bar, squat down with a flat back and grip the handles.',
      ],
      steps: [
        [
          'شد بطنك وزق الأرض برجليك لحد ما تقف معدول.',
          'Tighten your belly and push the floor away until you stand tall.',
        ],
        [
          'رجّع حوضك لورا واتني ركبك، ونزّل البار بالراحة على الأرض.',
          'Bend your hips and knees to lower the bar slowly to the floor.',
        ],
      ],
    },
  ],
};

/**
 * Second step of the stiff-leg and the general hinge. The first steps there say how the hips and
 * knees move but give no depth; the depth is set here, by the stretch in the hamstrings that tells
 * the reader to turn round. Used alone, or put before the lowering step, it would lose its sense,
 * and a first step that named a fixed depth would compete with it. It mentions neither a weight
 * nor a side, so it fits any tool, but the single-leg entry can't use it because that one has to
 * add the change of legs.
 */
const HINGE_UP: Phrase = [
  'لما تحس بشد في فخدك من ورا، زق حوضك لقدام وقوم، وضهرك مفرود طول الوقت.',
  'When you feel a stretch in your hamstrings, push your hips forward and stand up, keeping your back flat all the way.',
];

/**
 * The single-leg pattern comes first because a name can fit two entries: "single leg stiff leg
 * deadlift" contains "stiff leg" as well, and the stiff-leg text says nothing about balance or
 * changing legs. In both patterns `[- ]` accepts a hyphen or a space, and since nothing follows
 * "leg" in the second, "stiff-legged" fits it as well. The stiff-leg and general entries differ
 * just in the knees, almost straight against slightly bent, and both lower {weight} close to the
 * legs. They have no opening, while the single-leg one supplies an `at`, as standing on one leg
 * must be said before the hips move.
 */
export const RDL_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /single[- ]leg|one[- ]legged|kickstand/,
      at: ['اقف على رجل واحدة وركبتك متنية شوية', 'Stand on one leg with the knee slightly bent'],
      steps: [
        [
          'ارجع بحوضك من غير ما يميل على ناحية، وانزل بصدرك لقدام ورجلك التانية طالعة لورا.',
          'Push your hips back and lean forward as one leg rises behind you. Keep your hips level.',
        ],
        [
          'شد مؤخرتك وعضلات فخدك من ورا، وارجع اقف، وبدّل رجلك لما تخلّص.',
          'Use your hamstrings and glutes to stand up. Change legs after the set.',
        ],
      ],
    },
    {
      when: /(?:stiff|straight)[- ]leg/,
      steps: [
        [
          'ارجع بحوضك لورا ورجليك مفرودة تقريباً، ونزّل {weight} قريب منها.',
          'Push your hips back with your knees almost straight, and lower {weight} close to your legs.',
        ],
        HINGE_UP,
      ],
    },
    {
      steps: [
        [
          'ارجع بحوضك لورا وركبك متنية شوية، ونزّل {weight} قريب من رجليك.',
          'Push your hips back with your knees slightly bent, and lower {weight} close to your legs.',
        ],
        HINGE_UP,
      ],
    },
  ],
};

/**
 * The bar is written into the openings here, so this table has no `barCarried`; adding one could
 * mention the bar twice. The tool value 'none' is a real entry in `tools` and stands for the form
 * with empty hands, which go behind the head. It has to come before the last entry, which has no
 * tests and would put a bar on the reader's back. "seated" is tested earlier still and on the name
 * alone, so it wins whatever the tool is. The last entry ends with advice to begin light, which
 * the version without a weight has no use for.
 */
export const GOOD_MORNING_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /seated/,
      start: [
        'اقعد على بنش ورجليك مفتوحة والبار على أعلى ضهرك.',
        'Sit on a bench with your feet wide and the bar on your upper back.',
      ],
      steps: [
        [
          'ميّل لقدام من حوضك على قد ما تقدر وضهرك مفرود.',
          'Lean forward from your hips as far as you can with a flat back.',
        ],
        ['ارجع بالراحة لحد ما تبقى قاعد عدل وضهرك مفرود.', 'Come back slowly until you sit tall.'],
      ],
    },
    {
      tools: ['none'],
      start: [
        'اقف ورجليك بعرض حوضك وإيديك ورا راسك.',
        'Stand with your feet hip-width apart and your hands behind your head.',
      ],
      steps: [
        ['ارجع بحوضك لورا وميّل لقدام وضهرك مفرود.', 'Push your hips back and lean forward with a flat back.'],
        [
          'لما تحس بشد في فخدك من ورا، ارجع اقف.',
          'When you feel a stretch in your hamstrings, stand up again.',
        ],
      ],
    },
    {
      start: [
        'اقف والبار على أعلى ضهرك وركبك متنية شوية.',
        'Stand with the bar on your upper back and your knees slightly bent.',
      ],
      steps: [
        [
          'ارجع بحوضك وميّل لقدام وضهرك مفرود لحد ما تحس بشد في فخدك من ورا.',
          'Push your hips back and lean forward with a flat back until you feel a stretch in your hamstrings.',
        ],
        [
          'زق حوضك لقدام وقوم. ابدأ بوزن خفيف.',
          'Push your hips forward to stand up. Start with a light weight.',
        ],
      ],
    },
  ],
};

/**
 * Three movements that share little but the back and forth of the hips or leg. "leg swings" is a
 * warm-up style move without a weight, and "pull through" faces away from a cable or band, so both
 * have to be caught before the general swing, whose steps move {weight} between the legs. In the
 * general opening {hold} touches the word before it and sits in front of the full stop. Whatever
 * replaces it must bring its own comma or space, and an empty fill leaves a correct sentence:
 * "Stand with your feet shoulder-width apart." The same spacing is used for {hold} in the other
 * tables.
 */
export const SWING_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /leg swings/,
      start: ['اقف على رجل واسند إيدك على حيطة.', 'Stand on one leg with a hand on a wall.'],
      steps: [
        [
          'مرجح رجلك التانية لقدام ولورا وجسمك ثابت.',
          'Swing the other leg forward and back while your torso stays still.',
        ],
        [
          'ابدأ بمرجحة صغيرة وكبّرها شوية شوية، وبدّل رجلك.',
          'Start small and swing a bit wider each time, then change legs.',
        ],
      ],
    },
    {
      when: /pull through/,
      start: [
        'ادّي ضهرك لكيبل أو أستيك واطي وامسكه من بين رجليك.',
        'Stand with your back to a low cable or band and hold it between your legs.',
      ],
      steps: [
        [
          'ارجع بحوضك لورا وضهرك مفرود لحد ما تحس بشد في فخدك من ورا.',
          'Keep your back flat and push your hips back until you feel a stretch in your hamstrings.',
        ],
        [
          'زق حوضك لقدام وشد مؤخرتك، من غير ما تسحب بدراعاتك.',
          'Push your hips forward and squeeze your glutes; your arms only hold on.',
        ],
      ],
    },
    {
      start: ['اقف ورجليك بعرض كتافك{hold}.', 'Stand with your feet shoulder-width apart{hold}.'],
      steps: [
        [
          'ارجع بحوضك ومرجح {weight} بين رجليك وضهرك مفرود.',
          'Push your hips back and swing {weight} between your legs with a flat back.',
        ],
        [
          'قدّم حوضك بقوة لحد ما الوزن يطلع لمستوى صدرك، ودراعاتك مرتاحة.',
          'Push your hips forward fast so that the weight swings up to chest height. Keep your arms relaxed.',
        ],
      ],
    },
  ],
};

/**
 * Many positions share this family, so the named ones come first and the last two entries are the
 * broad ones: shoulders on a bench for "thrust" or "drive", and lying on the floor for the rest.
 * "single leg hip thrust" fits both the one-leg and the thrust patterns and takes the earlier,
 * which gives a floor position and a change of legs. "legs on bench" must also precede "thrust",
 * since it puts the heels on the bench and not the upper back. "unilateral" is matched on purpose
 * here as a word for one leg. Only the frog entry uses {weight}; the others name the load in fixed
 * words or not at all.
 */
export const HIP_THRUST_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /side bridge/,
      start: ['نام على جنبك واسند على ساعدك.', 'Lie on your side, resting on your forearm.'],
      steps: [
        ['ارفع حوضك لحد ما جسمك يبقى خط واحد.', 'Lift your hips until your body is one straight line.'],
        [
          'نزّل حوضك بالراحة، وبدّل الناحية لما تخلّص.',
          'Lower your hips slowly, and change sides after the set.',
        ],
      ],
    },
    {
      when: /walking bridge/,
      start: [
        'اقف وحط إيديك على الأرض وركبك متنية شوية.',
        'From standing, bend your knees a little and put your hands on the floor.',
      ],
      steps: [
        [
          'امشي بإيديك لقدام لحد وضع الضغط، وانت شادد بطنك ومؤخرتك.',
          'Walk your hands forward into a push-up position, keeping your glutes and abs tight.',
        ],
        [
          'ارجع بإيديك ناحية رجليك من غير ما وسطك يقع لتحت، وقوم اقف.',
          'Walk your hands back to your feet without letting your lower back sink, then stand up.',
        ],
      ],
    },
    {
      when: /back bridge/,
      start: [
        'نام على ضهرك وركبك متنية، وكفوفك على الأرض جنب ودانك وصوابعك ناحية كتافك.',
        'Lie on your back with your knees bent. Put your palms on the floor beside your ears with your fingers pointing to your shoulders.',
      ],
      steps: [
        [
          'زق بإيديك ورجليك وارفع جسمك على شكل قوس.',
          'Push with your hands and feet and lift your body into an arch.',
        ],
        [
          'خد نفسين وانزل بالراحة على أعلى ضهرك.',
          'Take two breaths and come down slowly onto your upper back.',
        ],
      ],
    },
    {
      when: /butt-ups/,
      start: ['خد وضع البلانك على سواعدك.', 'Get into a forearm plank.'],
      steps: [
        ['ارفع حوضك لفوق وانت بتشد بطنك.', 'Lift your hips high by pulling in your abs.'],
        [
          'انزل بالراحة لوضع البلانك من غير ما وسطك يقع لتحت.',
          'Come down slowly to the plank without letting your back sink.',
        ],
      ],
    },
    {
      when: /on knees/,
      start: [
        'انزل على ركبك والأستيك حوالين حوضك ومتثبت وراك.',
        'Attach the band behind you, put it around your hips and kneel.',
      ],
      steps: [
        ['ارجع بحوضك ناحية كعبك بالراحة.', 'Slowly sit back towards your heels.'],
        [
          'قدّم حوضك وشد مؤخرتك لحد ما جسمك يتفرد.',
          "Push your hips forward and squeeze your glutes until you're upright.",
        ],
      ],
    },
    {
      when: /march/,
      start: [
        'نام على ضهرك وركبك متنية، وارفع حوضك.',
        'Lie on your back with your knees bent and lift your hips.',
      ],
      steps: [
        ['ارفع ركبة ناحية صدرك وحوضك ثابت.', 'Bring one knee towards your chest while your hips stay level.'],
        ['نزّل رجلك وارفع التانية.', 'Put your foot down and switch legs.'],
      ],
    },
    {
      when: /frog/,
      start: [
        'نام على ضهرك ولزّق باطن رجليك في بعض وافتح ركبك، و{weight} على حوضك.',
        'Lie on your back with {weight} on your hips, the soles of your feet together and your knees out.',
      ],
      steps: [
        ['ارفع حوضك لفوق وشد مؤخرتك.', 'Lift your hips and squeeze your glutes.'],
        ['نزّل حوضك بالراحة وكرر.', 'Lower your hips slowly and repeat.'],
      ],
    },
    {
      when: /single[- ]leg|unilateral|outstretched/,
      start: [
        'نام على ضهرك ورجل متنية وقدمها ثابتة على الأرض، والتانية مفرودة.',
        'Lie on your back with one foot flat on the floor and the other leg straight.',
      ],
      steps: [
        [
          'زق بكعبك وارفع حوضك من غير ما يميل.',
          'Push with your heel and lift your hips without tilting them.',
        ],
        ['نزّل حوضك بالراحة، وبدّل رجلك لما تخلّص.', 'Lower your hips slowly, and change legs after the set.'],
      ],
    },
    {
      when: /single-arm press/,
      start: [
        'نام على ضهرك وركبك متنية وفي إيد واحدة وزن فوق صدرك، وارفع حوضك.',
        'Lie on your back with your knees bent, hold a weight above your chest in one hand and lift your hips.',
      ],
      steps: [
        [
          'نزّل الوزن لحد ما كوعك يلمس الأرض، وزقه لفوق تاني وحوضك ثابت.',
          'Lower the weight until your elbow touches the floor, then press it up again, keeping your hips steady.',
        ],
        ['بدّل إيدك لما تخلّص.', 'Change hands after your last rep.'],
      ],
    },
    {
      when: /legs on bench/,
      start: [
        'نام على ضهرك على الأرض وكعوبك على بنش وركبك متنية.',
        'Lie on your back on the floor with your heels on a bench and your knees bent.',
      ],
      steps: [
        [
          'دوس بكعوبك على البنش وارفع حوضك لحد ما جسمك يبقى خط واحد من كتافك لركبك.',
          'Push your heels into the bench and lift your hips until your body is straight from your shoulders to your knees.',
        ],
        [
          'شد مؤخرتك ثانية، ونزّل حوضك بالراحة.',
          'Squeeze your glutes for a second, then lower your hips slowly.',
        ],
      ],
    },
    {
      when: /thrust|drive/,
      start: [
        'اسند أعلى ضهرك على بنش والوزن على حوضك وركبك متنية.',
        'Rest your upper back on a bench with the weight on your hips and your knees bent.',
      ],
      steps: [
        [
          'زق بكعبك وارفع حوضك لحد ما جسمك يوازي الأرض، وشد مؤخرتك.',
          'Push with your heels and raise your hips until your torso is parallel to the floor, then squeeze your glutes.',
        ],
        [
          'نزّل حوضك بالراحة ودقنك ناحية صدرك وضهرك مفرود.',
          'Lower your hips slowly with your chin towards your chest and your back flat.',
        ],
      ],
    },
    {
      start: [
        'نام على ضهرك وركبك متنية، ورجليك ثابتة على الأرض قريب من حوضك.',
        'Lie on your back with your knees bent and your feet on the floor close to your hips.',
      ],
      steps: [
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
  ],
};

/**
 * `Move['steps']` takes the type straight from the move type, so this list stays in line with it
 * if the shape of steps changes. It holds a full set of steps, not one phrase, and three kickback
 * entries point to the same array, so altering it at run time would alter all three. "The other
 * leg" makes sense only after an opening that has the reader standing on one leg, which each of
 * those three provides. An entry that begins on hands and knees should not use it: the leg goes up
 * with a bent knee there and the back needs its own warning.
 */
const KICK_BACK: Move['steps'] = [
  [
    'زق رجلك التانية لورا من حوضك وشد مؤخرتك.',
    'Push the other leg straight back from the hip and squeeze your glute.',
  ],
  [
    'ارجع بالراحة وجسمك ثابت، وبدّل رجلك لما تخلّص.',
    'Let your leg come back slowly, keeping your torso still, and change legs after the set.',
  ],
];

/**
 * "donkey" appears in two entries, and the pair works by order. With a dumbbell, a donkey kick
 * fits the first, which explains how to hold the weight behind the bent knee; with any other tool
 * it fails on `tools` and goes on to the next, which has no equipment test. Reversed, the dumbbell
 * would not be mentioned. Names with "kneeling" are also caught before the cable, band and machine
 * entries, so those describe standing kicks. The last three differ just in what the foot or leg
 * pushes against and share their steps. The ball pullover is unlike the rest and comes first with
 * wording of its own.
 */
export const GLUTE_KICKBACK_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /pullover/,
      start: [
        'اسند أعلى ضهرك على كورة التوازن والدمبل في إيديك فوق صدرك.',
        'Rest your upper back on a stability ball and hold a dumbbell above your chest with both hands.',
      ],
      steps: [
        [
          'نزّل الدمبل ورا راسك وحوضك نازل شوية.',
          'Lower the dumbbell behind your head while your hips sink a little.',
        ],
        [
          'ارجع بالدمبل فوق صدرك وارفع حوضك في نفس الوقت.',
          'Bring the dumbbell back above your chest as you lift your hips.',
        ],
      ],
    },
    {
      when: /donkey/,
      tools: ['dumbbell'],
      start: [
        'انزل على إيديك وركبك وضهرك مفرود، واتني رجل واحدة وثبّت ورا ركبتها دمبل خفيف.',
        'Get on your hands and knees with a flat back, and bend one leg to hold a light dumbbell behind the knee.',
      ],
      steps: [
        [
          'ارفع نفس الرجل لورا ولفوق من غير ما تفرد ركبتك، وشد مؤخرتك.',
          'Keeping the knee bent, push that leg back and up, and squeeze your glute.',
        ],
        [
          'نزّل رجلك بالراحة من غير ما أسفل ضهرك يدخل لجوه، وبدّل الناحية.',
          'Lower the leg slowly without arching your lower back, then change legs.',
        ],
      ],
    },
    {
      when: /kneeling|donkey|patadas/,
      start: ['انزل على إيديك وركبك، وضهرك مفرود.', 'Get on your hands and knees with a flat back.'],
      steps: [
        [
          'ارفع رجلك لورا ولفوق وركبتك متنية، وشد مؤخرتك.',
          'Push one leg back and up with the knee bent, and squeeze your glute.',
        ],
        [
          'نزّل رجلك بالراحة من غير ما أسفل ضهرك يدخل لجوه، وبدّل الناحية.',
          'Lower the leg slowly without arching your lower back, then change legs.',
        ],
      ],
    },
    {
      tools: ['cable', 'band'],
      start: [
        'اقف على رجل واحدة قدام كيبل أو أستيك واطي، طرفه مربوط في كاحلك التاني، وامسك في حاجة ثابتة.',
        'Stand on one leg facing a low cable or band. Put its end around your other ankle, and hold on to something steady.',
      ],
      steps: KICK_BACK,
    },
    {
      tools: ['machine'],
      start: [
        'اقف على رجل واحدة على الجهاز وامسك المقابض، وحط رجلك التانية على المخدة أو اللوح اللي بيتحرك.',
        'Stand on one leg on the machine, hold the handles and put your other leg against the pad or footplate.',
      ],
      steps: KICK_BACK,
    },
    {
      start: ['اقف على رجل واحدة وامسك في حاجة ثابتة.', 'Stand on one leg and hold on to something steady.'],
      steps: KICK_BACK,
    },
  ],
};

/**
 * Full step list for standing calf work, shared by the donkey, the machine and the general entry.
 * The second step lowers the heels until the calves stretch, which needs room below the toes, so
 * each opening that uses this list first puts the balls of the feet on the edge of a step or
 * platform. An opening on a flat floor would not fit with it. The hold at the top comes before the
 * slow lowering, so the order of the two steps is part of the instruction. As one shared array, it
 * should be treated as read-only.
 */
const RISE_AND_LOWER: Move['steps'] = [
  [
    'اطلع على مشط رجلك على قد ما تقدر واثبت لحظة.',
    'Rise onto your toes as high as you can and hold for a moment.',
  ],
  [
    'انزل بكعبك بالراحة لحد ما تحس بشد في السمانة.',
    'Lower your heels slowly until you feel a stretch in your calves.',
  ],
];

/**
 * Seated counterpart of the standing list. The first step speaks of lifting the heels because a
 * seated person doesn't rise; the second is the same text as in the standing list, written out
 * again, so a change to the lowering cue needs making in both places. Two entries use it, one for
 * the machine with a pad on the thighs and one for a weight resting there. Both openings set the
 * balls of the feet on a footrest or a step, which leaves the heels free to drop below them for
 * the stretch.
 */
const LIFT_HEELS_SEATED: Move['steps'] = [
  ['ارفع كعوبك على قد ما تقدر واثبت لحظة.', 'Lift your heels as high as you can and hold for a moment.'],
  [
    'انزل بكعبك بالراحة لحد ما تحس بشد في السمانة.',
    'Lower your heels slowly until you feel a stretch in your calves.',
  ],
];

/**
 * "seated" is used twice, first with the machine and then without a tool test, so a seated raise
 * gets the thigh pad on a machine and a weight on the thighs otherwise. Both must come before the
 * plain machine entry, which has the reader stand under shoulder pads. `band$` fits names that end
 * in "band", such as "calf raise with band", and not "band calf raise", which goes on down the
 * list. `\bpress\b` asks for the whole word, as in "calf press". Of these moves only the reverse
 * raise opens with `at`, the form without a full stop; the others give a finished `start`.
 */
export const CALF_RAISE_TEXTS: FamilyTexts = {
  barCarried: ON_UPPER_BACK,
  moves: [
    {
      when: /reverse/,
      at: ['اقف وكعبك على حرف درجة ثابتة', 'Stand with your heels on the edge of a steady step'],
      steps: [
        ['ارفع مشط رجلك لفوق ناحية قصبة الرجل.', 'Lift the front of your feet towards your shins.'],
        ['نزّل مشط رجلك بالراحة على قد ما يريّحك.', 'Lower your toes slowly as far as is comfortable.'],
      ],
    },
    {
      when: /plantarflexion|band$/,
      start: [
        'اقعد وافرد رجلك قدامك، ولف الأستيك حوالين مشط رجلك وامسك الطرفين.',
        'Sit with one leg out in front, loop the band around the ball of that foot and hold both ends.',
      ],
      steps: [
        [
          'زق مشط رجلك لقدام والأستيك بيقاومك.',
          'Push the ball of your foot away from you, against the band.',
        ],
        ['ارجع بالراحة، وبدّل رجلك لما تخلّص.', 'Go back slowly, and change legs after the set.'],
      ],
    },
    {
      when: /donkey/,
      start: [
        'حط مشط رجليك على حرف درجة ثابتة وميّل لقدام واسند إيديك على حاجة ثابتة.',
        'Put the balls of your feet on the edge of a steady step, lean forward and rest your hands on something steady.',
      ],
      steps: RISE_AND_LOWER,
    },
    {
      when: /\bpress\b|leg machine/,
      start: [
        'اقعد على الليج بريس ومشط رجليك على الطرف التحتاني للمنصة وركبك شبه مفرودة.',
        'Sit in the leg press with the balls of your feet on the lower edge of the platform and your knees nearly straight.',
      ],
      steps: [
        [
          'زق المنصة بمشط رجليك لحد الآخر.',
          'Push the platform away with the balls of your feet, as far as you can.',
        ],
        [
          'ارجع بالراحة لحد ما تحس إن السمانة بتتشد، وسيب مساند الأمان في مكانها.',
          'Let the platform come back slowly until you feel a stretch in your calves. Leave the safety stops in place.',
        ],
      ],
    },
    {
      when: /seated|sitting/,
      tools: ['machine'],
      start: [
        'اقعد ومشط رجليك على مسند القدم، والمخدة على فخادك فوق الركبة بشوية.',
        'Sit with the balls of your feet on the footrest and the pad on your thighs, just above your knees.',
      ],
      steps: LIFT_HEELS_SEATED,
    },
    {
      when: /seated|sitting/,
      start: [
        'اقعد ومشط رجليك على حرف درجة ثابتة والوزن على فخادك فوق الركبة بشوية.',
        'Sit with the balls of your feet on the edge of a steady step and the weight on your thighs, just above your knees.',
      ],
      steps: LIFT_HEELS_SEATED,
    },
    {
      when: /ball on the wall/,
      start: [
        'اقف وفي كل إيد دمبل، وكورة التوازن بين ضهرك والحيطة.',
        'Stand with a stability ball between your back and a wall, holding a dumbbell in each hand.',
      ],
      steps: [
        ['اطلع على مشط رجليك على قد ما تقدر.', 'Rise onto your toes as high as you can.'],
        ['انزل بالراحة وكاحلك ثابت مش مايل لبرا.', 'Come down slowly without letting your ankles roll out.'],
      ],
    },
    {
      tools: ['machine'],
      start: [
        'اقف على الجهاز وكتافك تحت المساند، ومشط رجليك على حرف المنصة وكعوبك في الهوا.',
        'Stand in the machine with your shoulders under the pads, the balls of your feet on the edge of the platform and your heels hanging off it.',
      ],
      steps: RISE_AND_LOWER,
    },
    {
      start: [
        'اقف ومشط رجليك على حرف درجة ثابتة وكعوبك في الهوا{hold}.',
        'Stand with the balls of your feet on the edge of a steady step and your heels hanging off it{hold}.',
      ],
      steps: RISE_AND_LOWER,
    },
  ],
};

/**
 * This is the opposite action to the calf raise: the toes come up towards the shins while the
 * heels stay down. The last entry leans on a wall with the heels a step away from it and needs no
 * equipment, so it serves as the general text. Band work has to be caught before it, on the name
 * and not on `tools`, because the reader sits and pulls against the band. "rocks" faces the wall
 * instead and moves the knee over the toes. The last entry works both feet together, so unlike the
 * other two it has no change of legs.
 */
export const TIBIALIS_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /rocks/,
      start: [
        'اقف قدام حيطة وقدّم رجل وكعبها على الأرض.',
        'Stand facing a wall with one foot forward and that heel on the floor.',
      ],
      steps: [
        [
          'زق ركبتك لقدام فوق صوابع رجلك من غير ما كعبك يترفع.',
          'Push your knee forward over your toes without lifting your heel.',
        ],
        ['ارجع بالراحة وكرر، وبدّل رجلك.', 'Rock back slowly and repeat, then change legs.'],
      ],
    },
    {
      when: /band/,
      start: [
        'اقعد ورجلك مفرودة والأستيك حوالين مشطها ومتثبت قدامك.',
        'Attach a band in front of you, sit with one leg straight and loop the band over the top of that foot, near the toes.',
      ],
      steps: [
        [
          'اسحب مشط رجلك ناحيتك من غير ما تتني ركبتك.',
          'Pull your toes back towards you without bending your knee.',
        ],
        ['ارجع بالراحة، وبدّل رجلك لما تخلّص.', 'Go back slowly, and change legs after the set.'],
      ],
    },
    {
      start: [
        'اقف واسند ضهرك على حيطة وكعوبك قدامها بخطوة.',
        'Lean your back against a wall with your heels one step away from it.',
      ],
      steps: [
        [
          'ارفع مشط رجليك لفوق على قد ما تقدر وركبك مفرودة.',
          'Keep your knees straight and lift your toes as high as you can.',
        ],
        [
          'نزّل مشط رجليك بالراحة من غير ما يخبط في الأرض.',
          'Lower your toes slowly without letting them slap the floor.',
        ],
      ],
    },
  ],
};

/**
 * Opening shared by the three clamshell entries, which differ in what is lifted afterwards: the
 * top knee, the top foot, or one and then the other. It is a finished sentence with a full stop,
 * so it belongs in `start` and not in `at`. The bent knees matter, as the steps that follow ask
 * for heels or knees to stay together and that can't be done as described with straight legs. That
 * is why the plain side-lying raise at the end of the next table has its own opening, with both
 * legs straight.
 */
const CLAMSHELL_START: Phrase = [
  'نام على جنبك وركبك متنية ورجليك فوق بعض.',
  'Lie on your side with your knees bent and one leg on top of the other.',
];

/**
 * The three clamshell patterns nest, so their order is fixed. "clamshell to reverse clamshell"
 * fits all three, "reverse clamshell" fits the last two and "clamshell" just the last; with the
 * plain one first, each would get its text. The combined form has three steps where its neighbours
 * have two, so code that reads `steps` can't count on a pair. The machine entry tests no name and
 * stands before "seated", so a seated machine exercise gets the pads and other seated ones get the
 * band above the knees. The last entry is a raise lying on the side, not the machine, so an
 * unknown name needs no equipment.
 */
export const HIP_ABDUCTION_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /clamshell to reverse/,
      start: CLAMSHELL_START,
      steps: [
        [
          'افتح الركبة اللي فوق وضمها تاني، وكعوبك لازقة في بعض.',
          'Keep your heels together and lift your top knee, then lower it.',
        ],
        [
          'بعدها خلّي ركبك لازقة في بعض، وارفع القدم اللي فوق ونزّلها.',
          'Next, keep your knees together and lift your top foot, then lower it.',
        ],
        [
          'كرر بالراحة وحوضك ثابت، وبدّل الناحية.',
          'Repeat slowly, keeping your hips still, then change sides.',
        ],
      ],
    },
    {
      when: /reverse clamshell/,
      start: CLAMSHELL_START,
      steps: [
        ['خلّي ركبك لازقة في بعض، وارفع القدم اللي فوق.', 'Keep your knees together and lift your top foot.'],
        [
          'نزّل رجلك بالراحة وحوضك ثابت، وبدّل الناحية.',
          'Lower the foot slowly, keeping your hips still, then change sides.',
        ],
      ],
    },
    {
      when: /clamshell/,
      start: CLAMSHELL_START,
      steps: [
        ['خلّي كعوبك لازقة في بعض وافتح الركبة اللي فوق.', 'Lift your top knee, keeping your heels together.'],
        [
          'نزّل رجلك بالراحة وحوضك ثابت، وبدّل الناحية.',
          'Lower the leg slowly, keeping your hips still, then change sides.',
        ],
      ],
    },
    {
      when: /walk/,
      start: [
        'اقف وركبك متنية شوية ورجليك بعرض حوضك، وممكن تحط أستيك حوالين فخادك.',
        'Stand with your knees slightly bent and your feet hip-width apart, with a band around your thighs if you like.',
      ],
      steps: [
        [
          'خد خطوة للجنب، وقرّب الرجل التانية بالراحة.',
          'Step to the side and let the other foot follow slowly.',
        ],
        [
          'خلّي صوابع رجليك لقدام وركبك بعيدة عن بعض، وبعدين امشي في الاتجاه التاني.',
          'Keep your toes pointing forward and your knees apart. Then come back the other way.',
        ],
      ],
    },
    {
      tools: ['machine'],
      start: [
        'اقعد على الجهاز والمخدات على فخادك من برا.',
        'Sit in the machine with the pads against your outer thighs.',
      ],
      steps: [
        ['افتح ركبك لبرا على قد ما تقدر.', 'Push your knees apart as far as you can.'],
        [
          'قرّب ركبك من بعض تاني بالراحة، وضهرك لازق في المسند.',
          'Bring your knees back together slowly, keeping your back against the pad.',
        ],
      ],
    },
    {
      when: /seated/,
      start: [
        'اقعد على حرف بنش والأستيك حوالين فخادك فوق ركبك.',
        'Sit on the edge of a bench with the band around your thighs, above your knees.',
      ],
      steps: [
        ['افتح ركبك لبرا والأستيك بيقاومك.', 'Push your knees apart against the band.'],
        [
          'ضم ركبك تاني بالراحة، وقدمك كلها ثابتة على الأرض.',
          'Bring your knees back together slowly, keeping your feet flat on the floor.',
        ],
      ],
    },
    {
      when: /quadruped/,
      start: ['انزل على إيديك وركبك، وضهرك مفرود.', 'Get on your hands and knees with a flat back.'],
      steps: [
        [
          'ارفع ركبة على الجنب وهي متنية من غير ما حوضك يلف.',
          'Lift one bent knee out to the side without twisting your hips.',
        ],
        ['نزّل رجلك بالراحة، وبدّل الرجل لما تخلّص.', 'Lower the leg slowly. Finish one side, then switch.'],
      ],
    },
    {
      when: /standing|press/,
      start: ['اقف على رجل واحدة وامسك في حاجة ثابتة.', 'Stand on one leg and hold on to something steady.'],
      steps: [
        [
          'ارفع الرجل التانية مفرودة على الجنب وصوابعها لقدام.',
          'Lift the other leg straight out to the side, with your toes pointing forward.',
        ],
        [
          'نزّل رجلك بالراحة من غير ما تميل. خلّص ناحية وبعدين بدّل.',
          'Lower your leg slowly without leaning. Finish one side, then switch.',
        ],
      ],
    },
    {
      when: /bridge/,
      start: [
        'خد وضع البلانك الجانبي على ساعدك وحوضك مرفوع.',
        'Get into a side plank on your forearm with your hips up.',
      ],
      steps: [
        ['ارفع الرجل اللي فوق وهي مفرودة.', 'Lift your top leg, keeping it straight.'],
        ['نزّل رجلك بالراحة، وبدّل الرجل لما تخلّص.', 'Lower the leg slowly. Finish one side, then switch.'],
      ],
    },
    {
      when: /supine/,
      start: [
        'نام على ضهرك وركبك متنية ورجليك على الأرض.',
        'Lie on your back with your knees bent and your feet on the floor.',
      ],
      steps: [
        ['افتح ركبك لبرا بالراحة.', 'Open your knees slowly to the sides.'],
        ['ضم ركبك تاني وأسفل ضهرك ثابت.', 'Bring your knees together again, keeping your lower back still.'],
      ],
    },
    {
      start: [
        'نام على جنبك ورجليك مفرودة فوق بعض.',
        'Lie on your side with one leg on top of the other and both legs straight.',
      ],
      steps: [
        [
          'ارفع الرجل اللي فوق وصوابعها لقدام مش لفوق.',
          'Lift your top leg with your toes pointing forward, not up.',
        ],
        [
          'نزّل رجلك بالراحة وحوضك ثابت، وبدّل الناحية.',
          'Lower the leg slowly, keeping your hips still, then change sides.',
        ],
      ],
    },
  ],
};

/**
 * Unlike the abduction table, this one ends with the machine, without testing for it. A new
 * exercise that fits nothing above is told to sit between the pads, so a floor or standing form
 * needs an entry of its own. "copenhagen" and "side plank" come first since their support on a
 * bench matters more than any tool, and their last step also gives an easier form, with the knee
 * on the bench. The cable and band entry stands before "lying" and tests the tool alone, so it
 * wins for any name still left. In it the working leg is the one nearer the cable, which is then
 * pulled across the standing leg.
 */
export const HIP_ADDUCTION_TEXTS: FamilyTexts = {
  moves: [
    {
      when: /copenhagen|side plank/,
      start: [
        'نام على جنبك واسند على ساعدك، وحط الرجل اللي فوق على بنش.',
        'Lie on your side, propped up on your forearm, with your top leg resting on a bench.',
      ],
      steps: [
        [
          'ارفع حوضك، وطلّع الرجل اللي تحت لحد البنش.',
          'Lift your hips and bring the bottom leg up towards the bench.',
        ],
        [
          'انزل بالراحة، وبدّل الناحية. لو التمرين صعب، اسند ركبتك اللي فوق على البنش بدل قدمك.',
          'Come down slowly and change sides. To make it easier, rest your top knee on the bench instead of your top foot.',
        ],
      ],
    },
    {
      tools: ['cable', 'band'],
      start: [
        'اقف وجنبك لكيبل واطي مربوط في كاحلك القريب منه، وامسك في حاجة ثابتة.',
        'Stand sideways to a low cable with its strap around the ankle nearer to it, and hold on to something steady.',
      ],
      steps: [
        [
          'اسحب رجلك وهي مفرودة لحد ما تعدّي قدام التانية.',
          'Keeping that leg straight, pull it across in front of the other one.',
        ],
        ['ارجع بالراحة، وبدّل رجلك لما تخلّص.', 'Go back slowly, and change legs after the set.'],
      ],
    },
    {
      when: /lying/,
      start: [
        'نام على جنبك، الرجل اللي تحت مفرودة والتانية متنية قدامها.',
        'Lie on your side with the bottom leg straight and the top foot on the floor in front of it.',
      ],
      steps: [
        ['ارفع الرجل اللي تحت عن الأرض.', 'Lift the bottom leg off the floor.'],
        ['نزّل رجلك بالراحة، وبدّل الرجل لما تخلّص.', 'Lower the leg slowly. Finish one side, then switch.'],
      ],
    },
    {
      start: [
        'اقعد على الجهاز وفخادك من جوه على المخدات.',
        'Sit in the machine with the pads against your inner thighs.',
      ],
      steps: [
        ['ضم ركبك لبعض واثبت لحظة.', 'Squeeze your knees together and hold for a moment.'],
        ['افتح رجليك بالراحة على قد ما يريّحك.', 'Open your legs slowly as far as is comfortable.'],
      ],
    },
  ],
};
