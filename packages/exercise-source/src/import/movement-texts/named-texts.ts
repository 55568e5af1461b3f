/*
 * Holds ready-made exercise instructions, each an Arabic and English pair, and hands them out
 * through three lookup tables. `TEXT_FAMILIES` sends an exercise id to a movement family,
 * `NAMED_TEXTS` gives an id its own full text, and `HOLD_TEXTS` is keyed by movement pattern and
 * covers just a few of them, so a lookup there can give undefined. `NAMED_TEXTS` spreads two
 * imported tables first, so an entry written here wins over an imported one with the same id.
 * Everything is built once at load, from constants and small builder functions that must be
 * declared above the table.
 */
import type { MovementFamilyId, MovementPattern } from '@velmo/exercise-catalog/making';
import { OWN_WAY_TEXTS } from './own-way-texts';
import type { Move, Phrase } from './phrases';
import { SET_UP_TEXTS } from './set-up-texts';

/** Exercises that go like a family which their names don't tell. */
export const TEXT_FAMILIES: Readonly<Record<string, MovementFamilyId>> = {
  wger_927: 'chest_fly',
  wger_1735: 'leg_press',
  wger_2493: 'hip_adduction',
  wger_2522: 'triceps_extension',
  everkinetic_453: 'glute_kickback',
  wger_1754: 'front_raise',
  dataset_0204: 'triceps_extension',
  dataset_0311: 'front_raise',
  dataset_0555: 'plank',
  dataset_1283: 'incline_press',
  dataset_1618: 'incline_press',
  dataset_1620: 'incline_press',
};

/**
 * Four ids point at this one object: `wger_1581`, `dataset_0050`, `dataset_0328` and
 * `dataset_0759`. A change of wording reaches all of them, and so would a change made to the
 * object at run time. The start names a bench and dumbbells, so an exercise done on the floor or
 * with a bar needs its own entry. Both steps move the shoulders alone. The straight elbows are
 * what set this apart from a press, so that condition has to stay in the Arabic and the English
 * alike.
 */
const SHOULDER_PUSH: Move = {
  start: [
    'نام على البنش وارفع الدمبلين فوق صدرك ودراعاتك مفرودة.',
    'Lie back on the bench and hold the dumbbells above your chest with straight arms.',
  ],
  steps: [
    [
      'زق الوزن لفوق بكتافك بس، من غير ما تتني كوعك.',
      'Push the weight up with your shoulders only, keeping your elbows straight.',
    ],
    [
      'نزّل كتافك بالراحة لحد ما لوحين كتافك يسندوا على البنش.',
      'Lower your shoulders slowly until your shoulder blades rest on the bench.',
    ],
  ],
};

/**
 * Shared by `wger_427` and `dataset_0634`. The work is in the way down: the first step asks for a
 * slow, rounded descent, and the second lets the hands do the lifting back up. Keep the help from
 * the hands in the second step, because without it the text would describe an ordinary sit-up. The
 * start has the arms across the chest, which is why the hands come into play only after the
 * shoulders have touched the floor.
 */
const SLOW_SIT_BACK: Move = {
  start: [
    'اقعد وركبك متنية ورجليك ثابتة على الأرض، ودراعاتك على صدرك.',
    'Sit with your knees bent, your feet flat on the floor and your arms across your chest.',
  ],
  steps: [
    [
      'كوّر ضهرك وانزل بالراحة لحد ما كتافك تلمس الأرض.',
      'Round your back and go down slowly until your shoulders touch the floor.',
    ],
    ['اسند على إيديك عشان تقعد تاني، وكرر.', 'Use your hands to sit up again, and repeat.'],
  ],
};

/**
 * Shared by `everkinetic_377` and `dataset_0466`. The lean back and the chest touching the bar
 * belong together in the first step, since they are what make this different from a plain chin-up.
 * `dataset_0467` has the same start and the same last step written out in its own entry, with a
 * knee raise in between. It doesn't refer to this constant, so a correction to the hang or to the
 * way down has to be made in both places.
 */
const STERNUM_CHIN_UP: Move = {
  start: [
    'اتعلق في العقلة وكفوفك ناحيتك ودراعاتك مفرودة وجسمك ثابت.',
    'Hang from the bar with your palms facing you. Keep your arms straight and your body still.',
  ],
  steps: [
    [
      'ميّل لورا شوية واسحب جسمك لفوق لحد ما صدرك يلمس العقلة.',
      'Lean back a little and pull yourself up until your chest touches the bar.',
    ],
    [
      'انزل بالراحة لحد ما دراعاتك تتفرد، من غير مرجحة.',
      'Come down slowly until your arms are straight, without swinging.',
    ],
  ],
};

/**
 * Shared by `dataset_2289`, `dataset_2315` and `dataset_2335`. The start fixes the knees nearly
 * straight and neither step bends them again, so the push comes from the balls of the feet and not
 * from the thighs. If the knee position were dropped from the start, the first step would read
 * like a leg press. The feet go on the lower edge of the platform, which leaves the heels free to
 * move back for the stretch in the second step.
 */
const SEATED_CALF_PRESS: Move = {
  start: [
    'اقعد على الجهاز ومشط رجليك على الطرف التحتاني للمنصة وركبك شبه مفرودة.',
    'Sit in the machine with the balls of your feet on the lower edge of the platform and your knees nearly straight.',
  ],
  steps: [
    [
      'زق المنصة بمشط رجليك لحد الآخر.',
      'Push the platform away with the balls of your feet, as far as you can.',
    ],
    ['ارجع بالراحة لحد ما تحس إن السمانة بتتشد.', 'Return slowly until you feel a stretch in your calves.'],
  ],
};

/**
 * Builds a chest throw whose start and first step are fixed and whose last step comes from the
 * caller. The rest parameter takes the type `Phrase`, so the two strings are passed loose and
 * arrive already gathered as a pair, which goes into `steps` as it is. Arabic comes first, then
 * English, as in the other pairs. Both are strings, so swapping them would still pass the type
 * check and show each language in the other's place. Each call makes a new object, so changing one
 * result doesn't touch another.
 */
const chestThrow = (...caught: Phrase): Move => ({
  start: ['اقف وامسك الكورة الطبية قدام صدرك.', 'Stand with the medicine ball at your chest.'],
  steps: [
    [
      'زق الكورة لقدام بأقصى سرعة على حيطة أو لزميلك.',
      'Push the ball away as fast as you can, at a wall or to a partner.',
    ],
    caught,
  ],
});
/**
 * Built once and shared by `dataset_1302` and `dataset_1305`. This version has a pause: catch,
 * steady yourself, then throw again. `dataset_1304` calls `chestThrow` for itself with the
 * opposite ending, where the ball is pushed away again at once, so the two catches mustn't be
 * merged. The call runs while the module loads, and `chestThrow` is a `const` arrow function, so
 * moving this line above it would throw a ReferenceError and stop the whole module from loading.
 */
const CHEST_THROW = chestThrow(
  'استقبل الكورة وركبك متنية شوية، وظبّط وقفتك قبل الرمية اللي بعدها.',
  'Catch the ball with your knees slightly bent, and steady yourself before the next throw.',
);

/**
 * Used as it stands by `wger_1525` and `dataset_1354`. `dataset_0640` spreads it and adds a third
 * step, "Finish your reps, then change arms", so that entry has three steps where this one has
 * two. For that reason the wording here doesn't say how many hands hold the ball: adding "with
 * both hands" would contradict the extra step. A step added here would also appear in
 * `dataset_0640`, ahead of the change of arms. The advice on a ball that doesn't bounce matters
 * because it is thrown down right in front of the feet.
 */
const BALL_SLAM: Move = {
  start: [
    'اقف ورجليك بعرض كتافك وارفع الكورة فوق راسك.',
    'Stand with your feet shoulder-width apart and raise the ball overhead.',
  ],
  steps: [
    ['اخبط الكورة بقوة في الأرض قدامك.', 'Slam the ball hard into the floor in front of you.'],
    [
      'انزل سكوات وخد الكورة، وكرر. استخدم كورة مش بتنط.',
      "Squat to pick up the ball and repeat. Use one that doesn't bounce.",
    ],
  ],
};

/**
 * Shared by `wger_1728`, `everkinetic_149` and `dataset_0216`. The side is the detail to keep:
 * with the handle in the hand nearer the cable, the cable pulls the forearm outwards, so turning
 * it in towards the stomach works against the load. In the further hand the same turn would go
 * along with the cable. The elbow stays at a right angle against the side, so that the forearm
 * turns and the upper arm doesn't swing. `wger_1582` has a similar turn, but lying down with a
 * dumbbell, and keeps its own text.
 */
const INTERNAL_ROTATION: Move = {
  start: [
    'اقف وجنبك لكيبل في مستوى كوعك، وامسك المقبض بالإيد القريبة منه وكوعك متني بزاوية قايمة ولازق في جنبك.',
    'Stand sideways to a cable at elbow height and hold the handle in the nearer hand, with that elbow at a right angle against your side.',
  ],
  steps: [
    [
      'لف ساعدك لجوه ناحية بطنك وكوعك في مكانه.',
      'Turn your forearm in towards your stomach without moving your elbow.',
    ],
    [
      'ارجع بالراحة، وبدّل إيدك لما تخلّص. خلّي الوزن خفيف.',
      'Return slowly, and change arms when you finish. Keep the weight light.',
    ],
  ],
};

/**
 * Text of `dataset_2203`, and also the source of the first step of `ROLLER_SHOULDERS_LEG_UP`. That
 * constant takes the step by its position, so the raise and the push and pull of the shoulders
 * must stay together as the first step. If they were split in two, or another step were put in
 * front, the other exercise would silently lose part of the movement. The last step can change
 * freely, because it isn't taken over. It offers the lifted leg as a harder option, while the
 * other text starts with the leg already up.
 */
const ROLLER_SHOULDERS: Move = {
  start: [
    'اقعد معدول وامسك الفوم رولر بإيديك قدامك ودراعاتك مفرودة.',
    'Sit tall and hold the roller out in front of you with straight arms.',
  ],
  steps: [
    [
      'ارفع الرولر لمستوى كتافك، وقدّم كتافك وبعدين رجّعها.',
      'Raise the roller to shoulder height, then push your shoulders forward and pull them back.',
    ],
    [
      'نزّل الرولر بالراحة وكرر. لو التمرين سهل، ارفع رجل واحدة عن الأرض.',
      'Lower the roller slowly and repeat. Lift one leg to make it harder.',
    ],
  ],
};

/**
 * Text of `dataset_2209`. `slice(0, 1)` gives a list holding just the first step of
 * `ROLLER_SHOULDERS`, and the spread puts that same pair in front of the new last step, so the
 * result has two steps: the shared raise, then lowering with a change of legs. The original last
 * step is left out because it suggests lifting a leg, which is already off the floor here. Slicing
 * also adds nothing when the source list is empty, where reading index 0 would put undefined among
 * the steps. `ROLLER_SHOULDERS` has to be declared first.
 */
const ROLLER_SHOULDERS_LEG_UP: Move = {
  start: [
    'اقعد معدول ورجل مرفوعة عن الأرض، وامسك الفوم رولر بإيديك قدامك ودراعاتك مفرودة.',
    'Sit tall with one leg off the floor and hold the roller out in front with straight arms.',
  ],
  steps: [
    ...ROLLER_SHOULDERS.steps.slice(0, 1),
    [
      'نزّل الرولر بالراحة وكرر، وبدّل رجلك في نص العدّات.',
      'Lower the roller slowly and repeat. Change legs halfway through.',
    ],
  ],
};

/**
 * Shared by `dataset_1471` and `dataset_3698`. The order of the steps carries the movement: the
 * hands walk out first, then the feet walk up to the hands, so a repetition ends standing a little
 * further forward than it began. Swapping the steps would make no sense, since the feet have
 * nowhere to go until the hands have moved. The last words bring the person back to standing,
 * which is where the start begins, so the next repetition can follow without any extra
 * instruction.
 */
const INCHWORM: Move = {
  start: [
    'من الوقوف ميّل وحط إيديك على الأرض قدام رجليك.',
    'From standing, bend down and put your hands on the floor.',
  ],
  steps: [
    ['امشي بإيديك لقدام لحد وضع الضغط.', 'Walk your hands out to a push-up position.'],
    [
      'امشي برجليك ناحية إيديك بخطوات صغيرة، وقوم.',
      'Walk your feet up to your hands in small steps and stand up.',
    ],
  ],
};

/**
 * A single word in each language, not a sentence, meant for the gaps in the neck texts: index 0
 * goes into the Arabic template and index 1 into the English one. The Arabic word already carries
 * its article, so the templates don't add one, while the English word has none and the template
 * writes "the" where it is needed, as in "to the left" and "the left side". Adding "the" here
 * would give "to the the left". No full stop belongs here either, as the word lands in the middle
 * of a sentence.
 */
const LEFT: Phrase = ['الشمال', 'left'];
/**
 * Counterpart of `LEFT`, and it has to keep the same form, because the neck builders take the two
 * in either order. `neckToTheSide(LEFT, RIGHT)`, used for `wger_1008`, reads "Tilt your head to
 * the right until you feel a light stretch in the left side of your neck". `wger_1009` passes them
 * the other way round and gets the mirror image. The first argument is the side that is stretched,
 * not the side the head moves to, which is easy to mix up when adding an entry.
 */
const RIGHT: Phrase = ['اليمين', 'right'];
/**
 * Start of both neck builders, and so of four exercises: `wger_1008`, `wger_1009`, `wger_1013` and
 * `wger_1014`. It names no side, so it fits the left and right versions without a change. It also
 * leaves open whether the person sits or stands, and nothing in the steps after it depends on
 * that. The builders put this same pair into each result without copying it, so treat it as fixed:
 * changing its contents at run time would change the start of all four texts.
 */
const RELAXED_SHOULDERS: Phrase = [
  'اقعد أو اقف مفرود وكتافك مرتاحة.',
  'Sit or stand tall with relaxed shoulders.',
];
/**
 * Last step of both neck builders. Like the start, it names no side, so the mirrored texts can
 * share it. The times are written twice, in Arabic-Indic digits (٢٠ and ٣٠) and in Western ones
 * (20 and 30), and both need changing together or the two languages will give different holds.
 * `wger_1394` has the same sentence written out in its own steps, and other stretches have close
 * variants of it, so a new duration set here reaches the four neck exercises and no others.
 */
const HOLD_STRETCH: Phrase = [
  'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس بهدوء.',
  'Hold for 20 to 30 seconds while you breathe calmly.',
];

/** One side of the neck is stretched by bending the head to the other. */
const neckToTheSide = (stretched: Phrase, other: Phrase): Move => ({
  start: RELAXED_SHOULDERS,
  steps: [
    [
      `ميّل راسك ناحية كتفك ${other[0]} لحد ما تحس بشد خفيف في جنب رقبتك ${stretched[0]}. ممكن تسند إيدك على راسك من غير ما تشد بيها.`,
      `Tilt your head to the ${other[1]} until you feel a light stretch in the ${stretched[1]} side of your neck. You can rest your hand on your head, but don't pull.`,
    ],
    HOLD_STRETCH,
  ],
});
/**
 * Same argument order as `neckToTheSide`: the stretched side first, then the side the head turns
 * to. The second is used twice, for the turn and for the armpit, and the first once, for where the
 * stretch is felt. `neckToTheArmpit(LEFT, RIGHT)`, used for `wger_1013`, gives "Turn your head
 * halfway to the right and lower your chin towards your right armpit", with the stretch "in the
 * back of your neck on the left". Passing the same side twice would still compile, but the text
 * would put the stretch on the side the head turns to.
 */
const neckToTheArmpit = (stretched: Phrase, other: Phrase): Move => ({
  start: RELAXED_SHOULDERS,
  steps: [
    [
      `لف راسك نص المسافة ناحية ${other[0]} وانزل بدقنك ناحية باطك ${other[0]}، لحد ما تحس بشد خفيف ورا رقبتك من الناحية ${stretched[0]}.`,
      `Turn your head halfway to the ${other[1]} and lower your chin towards your ${other[1]} armpit until you feel a light stretch in the back of your neck on the ${stretched[1]}.`,
    ],
    HOLD_STRETCH,
  ],
});

/**
 * Start of the two arm circle exercises, `wger_994` and `wger_995`. They differ only in the
 * direction of their first step, forwards in one and backwards in the other, so the direction must
 * stay out of this sentence. It puts the arms at shoulder height before anything moves, which
 * gives the small first circles a centre to grow from. Both entries hold the same pair, and an
 * edit here changes the two together.
 */
const ARMS_OUT: Phrase = [
  'اقف وافتح دراعاتك على الجنبين في مستوى كتافك.',
  'Stand with your arms out to the sides at shoulder height.',
];
/**
 * Last step of `wger_994` and `wger_995`. It is a reminder to keep up during the circles, not a
 * movement that comes after them, so it has to make sense whichever way the arms turn. Because it
 * stands as a step of its own, each of the two entries has two steps, like most of the texts
 * around them. The hold `straight_arm_support` gives similar advice inside a longer sentence of
 * its own and doesn't use this pair.
 */
const SHOULDERS_DOWN: Phrase = ['خلّي كتافك بعيدة عن ودانك.', 'Keep your shoulders away from your ears.'];

/**
 * Builds a foam roller text from the name of a body part in each language. The name goes into the
 * start alone; the two steps are the same for each muscle. It has to be a phrase that can follow
 * "under", with its "your" or "the" and no punctuation, since a comma comes next:
 * `rollerOn('سمانتك', 'your calf')` gives "Put the roller under your calf, and take some of your
 * weight on your hands." Each call makes a new object, so `wger_1857` and `wger_1950`, which pass
 * the same words, get equal texts but not a shared one.
 */
const rollerOn = (ar: string, en: string): Move => ({
  start: [
    `حط الفوم رولر تحت ${ar}، واسند على إيديك عشان تخفف الضغط.`,
    `Put the roller under ${en}, and take some of your weight on your hands.`,
  ],
  steps: [
    [
      'اتحرك رايح جاي بالراحة حوالي دقيقة، واستنى شوية عند المكان المشدود.',
      'Roll slowly back and forth for about a minute, and pause on tight spots.',
    ],
    [
      'خلّي الضغط مريح مش موجع، وابعد عن المفاصل والعضم.',
      'Press only as hard as is comfortable, and stay off joints and bones.',
    ],
  ],
});

/**
 * Just the steps, because the two exercises that use them start differently: `wger_1225` standing
 * and `wger_1448` sitting on a bench. The wording must therefore suit both, so it can't mention
 * feet, knees or the bench. The two starts do agree on palms forward and hands a little away from
 * the body, and the first step relies on that when it asks for a curl slightly outwards. The type
 * is taken from `Move`, so it follows any change to the shape of `steps` there. Both entries hold
 * this same list, not copies of it.
 */
const CURL_OUTWARDS: Move['steps'] = [
  [
    'ارفع الدمبلين لبرا شوية لحد كتافك، وكوعك ثابت جنب جسمك.',
    'Curl the dumbbells up and slightly outwards to your shoulders, with your elbows by your sides.',
  ],
  [
    'نزّل الدمبلين بالراحة لحد ما دراعاتك تتفرد، من غير ما تتمرجح بضهرك.',
    'Lower the dumbbells slowly until your arms are straight, without swinging your body.',
  ],
];

/**
 * Shared by `wger_688` and `dataset_1761`. The first step turns the knees towards one shoulder
 * without saying which, and the second moves on to the other side, so the sides alternate from one
 * repetition to the next and the text needs no left and right versions. The still body in the
 * start matters because both steps move the legs while hanging, and a swing would carry them up.
 * Like the constants above, it is read while `NAMED_TEXTS` is being built, so it has to stay above
 * that table.
 */
const KNEES_TO_ONE_SHOULDER: Move = {
  start: ['اتعلق في العقلة وجسمك ثابت.', 'Hang from the bar and keep your body still.'],
  steps: [
    ['ارفع ركبك ولفها ناحية كتف واحد.', 'Raise your knees and turn them towards one shoulder.'],
    ['نزّل رجليك بالراحة وكرر على الناحية التانية.', 'Lower your legs slowly and repeat on the other side.'],
  ],
};

/** Exercises that go like no other. */
export const NAMED_TEXTS: Readonly<Record<string, Move>> = {
  ...SET_UP_TEXTS,
  ...OWN_WAY_TEXTS,
  wger_56: {
    start: ['نام على ضهرك وركبك متنية.', 'Lie on your back with your knees bent.'],
    steps: [
      [
        'شد بطنك كأن حد هيزقك، وأسفل ضهرك ثابت.',
        'Tighten your abs as if someone were about to push you, and keep your lower back still.',
      ],
      ['اثبت ١٠ ثواني وانت بتتنفس، وكرر.', 'Keep breathing as you hold for ten seconds, then repeat.'],
    ],
  },
  wger_284: {
    start: ['اقف بين كيبلين وفي كل إيد مقبض.', 'Stand between two cables with a handle in each hand.'],
    steps: [
      [
        'شد بإيديك الاتنين واثبت، ودراعاتك مفتوحة على الجنبين.',
        'Pull with both hands and hold still, with your arms out to the sides.',
      ],
      [
        'اتنفس عادي، ورجّع إيديك بالراحة قبل ما قبضتك تضعف.',
        'Keep breathing, and bring your hands back slowly before your grip fails.',
      ],
    ],
  },
  wger_31: {
    start: ['اقف وفي كل إيد دمبل.', 'Stand with a dumbbell in each hand.'],
    steps: [
      [
        'ارفع دراعاتك مفرودة على الجنبين لمستوى كتافك واثبت.',
        'Raise your straight arms out to the sides to shoulder height and hold.',
      ],
      [
        'لما كتافك تبدأ تطلع لودانك، نزّل الدمبلين بالراحة.',
        'When your shoulders start to rise towards your ears, lower the dumbbells slowly.',
      ],
    ],
  },
  wger_406: {
    start: [
      'نام على جنبك، وفي الإيد اللي فوق دمبل خفيف، وكوعها متني بزاوية قايمة ولازق في جنبك.',
      'Lie on your side, hold a light dumbbell in your top hand and keep that elbow bent at a right angle against your waist.',
    ],
    steps: [
      [
        'لف دراعك لبرا لحد ما ساعدك يبص لفوق، وكوعك في مكانه.',
        'Keep your elbow still and turn your arm out until your forearm points up.',
      ],
      [
        'نزّل الدمبل بالراحة، وبدّل الدراع لما تخلّص.',
        'Lower the dumbbell slowly. After the last rep, change arms.',
      ],
    ],
  },
  wger_688: KNEES_TO_ONE_SHOULDER,
  dataset_1761: KNEES_TO_ONE_SHOULDER,
  wger_915: {
    start: [
      'اقف أو اقعد وامسك طارة بإيديك قدامك ودراعاتك شبه مفرودة.',
      'Stand or sit and hold a plate out in front of you with nearly straight arms.',
    ],
    steps: [
      ['لف الطارة يمين وشمال كأنها دركسيون.', 'Turn the plate left and right like a steering wheel.'],
      ['كتافك لتحت وضهرك مفرود.', 'Keep your shoulders down and your back straight.'],
    ],
  },
  wger_1099: {
    start: ['اقف وامسك كيتل بل بإيد واحدة جنبك.', 'Stand holding a kettlebell by your side.'],
    steps: [
      [
        'ارفع رجل واحدة عن الأرض واثبت من غير ما تميل.',
        'Lift one foot off the floor and hold without leaning.',
      ],
      ['بدّل رجلك، وبعدين بدّل إيدك.', 'Switch legs, then change hands.'],
    ],
  },
  wger_1207: {
    start: ['خد وضع الضغط وجسمك خط واحد.', 'Get into a push-up position with your body in one line.'],
    steps: [
      [
        'هات ركبة ناحية صدرك، وبعدين مد نفس الرجل لورا ولفوق ناحية الجنب التاني.',
        'Bring one knee towards your chest, then kick that leg back and up, across to the other side.',
      ],
      ['ارجع بتحكم وبدّل رجلك.', 'Return under control and switch legs.'],
    ],
  },
  wger_1210: {
    start: ['نام على بطنك ودراعاتك على الجنبين زي حرف T.', 'Lie face down with your arms out in a T.'],
    steps: [
      [
        'ارفع صدرك ودراعاتك ورجليك شوية عن الأرض، وصباع إيدك الكبير لفوق.',
        'Lift your chest, arms and legs a little off the floor, with your thumbs pointing up.',
      ],
      ['اثبت ثانيتين وانزل بالراحة.', 'Hold for two seconds and come down slowly.'],
    ],
  },
  wger_1216: {
    start: [
      'سخّن صوابعك، وامسك حرف لوحة التسلق بإيد واحدة وكوعك متني ورجليك على الأرض.',
      'Warm up your fingers. Then hold an edge of the fingerboard with one hand, with that elbow bent and your feet on the floor.',
    ],
    steps: [
      [
        'اسحب بأقصى قوتك من ٣ لـ٥ ثواني من غير ما جسمك يتحرك.',
        'Pull as hard as you can for 3 to 5 seconds without moving.',
      ],
      ['ارتاح كويس، وبدّل إيدك.', 'Rest well, then change hands.'],
    ],
  },
  wger_1223: {
    start: ['اقف ورجليك بعرض كتافك.', 'Stand with your feet shoulder-width apart.'],
    steps: [
      ['ارفع دراعاتك على الجنبين وسقّف فوق راسك.', 'Raise your arms out to the sides and clap overhead.'],
      ['نزّل دراعاتك بتحكم وكرر بإيقاع ثابت.', 'Lower your arms under control and repeat in a steady rhythm.'],
    ],
  },
  wger_1285: {
    start: ['اقف مفرود وركبك جنب بعض.', 'Stand tall with your knees together.'],
    steps: [
      [
        'اجري في مكانك وكعبك بيلمس مؤخرتك في كل خطوة.',
        'Run on the spot and bring your heel up to your glutes with every step.',
      ],
      ['ابدأ على مهلك وانزل بخفة على مشط رجليك.', 'Start slowly and land lightly on the balls of your feet.'],
    ],
  },
  wger_1325: {
    start: ['اقف على رجل واحدة وركبتك متنية شوية.', 'Stand on one leg with that knee slightly bent.'],
    steps: [
      ['زق الأرض ونط على الجنب وانزل على الرجل التانية.', 'Push off sideways and land on the other leg.'],
      ['ثبّت توازنك قبل ما تنط للناحية التانية.', 'Find your balance before you jump to the other side.'],
    ],
  },
  wger_1381: {
    start: [
      'اقعد على الجهاز وصدرك لازق في المسند وامسك المقابض.',
      'Sit with your chest against the pad and hold the handles.',
    ],
    steps: [
      [
        'اسحب كوعك لورا وقرّب لوحين كتافك من بعض.',
        'Pull your elbows back and bring your shoulder blades together.',
      ],
      ['ارجع بالراحة وكتافك لتحت.', 'Let your arms straighten slowly, keeping your shoulders down.'],
    ],
  },
  wger_1387: {
    start: ['اقف مفرود وامسك في حاجة ثابتة لو احتجت.', 'Stand tall, holding on to something if you need to.'],
    steps: [
      [
        'ارفع رجل مفرودة قدامك ناحية إيدك الممدودة من غير ما ضهرك يتقوّس.',
        'Kick one straight leg up towards your outstretched hand without rounding your back.',
      ],
      ['نزّل رجلك بتحكم وبدّل الرجل.', 'Lower your leg under control and switch legs.'],
    ],
  },
  wger_1398: {
    start: [
      'اقعد على الأرض وركبتك متنية، وإيديك ماسكة فخدك من ورا.',
      'Sit on the floor with one knee bent and your hands behind that thigh.',
    ],
    steps: [
      [
        'افرد رجلك لفوق بالراحة لحد ما تحس بشد في فخدك من ورا.',
        'Slowly straighten that leg upwards until you feel a stretch in the back of your thigh.',
      ],
      ['اتني ركبتك تاني وكرر ١٠ مرات، وبدّل رجلك.', 'Bend the knee again, repeat ten times and change legs.'],
    ],
  },
  wger_1399: {
    start: [
      'اقف ورجليك بعرض حوضك وركبك متنية شوية.',
      'Stand with your feet hip-width apart and your knees slightly bent.',
    ],
    steps: [
      [
        'نزّل دقنك وبعدين ضهرك فقرة فقرة، لحد ما إيديك تقرب من الأرض.',
        'Drop your chin and roll down bit by bit until your hands are near the floor.',
      ],
      ['اطلع بنفس الطريقة بالراحة.', 'Roll up slowly the same way.'],
    ],
  },
  wger_1429: {
    start: [
      'اقف وامسك دمبل خفيف في كل إيد، وكوعك متني على الجنب في مستوى كتفك وساعدك نازل لتحت.',
      'Stand with a light dumbbell in each hand, your elbows out to the sides at shoulder height and your forearms hanging down.',
    ],
    steps: [
      [
        'لف ساعدك لفوق لحد ما إيدك تشاور على السقف، وكوعك في مكانه.',
        'Keep your elbows still and turn your forearms up until they point at the ceiling.',
      ],
      ['نزّل الدمبلين بالراحة من نفس الطريق.', 'Lower the dumbbells slowly along the same path.'],
    ],
  },
  wger_994: {
    start: ARMS_OUT,
    steps: [
      [
        'لف دراعاتك لقدام في دواير صغيرة، وكبّرها شوية شوية.',
        'Make forward circles with your arms, small at first and then bigger.',
      ],
      SHOULDERS_DOWN,
    ],
  },
  wger_995: {
    start: ARMS_OUT,
    steps: [
      [
        'لف دراعاتك لورا في دواير صغيرة، وكبّرها شوية شوية.',
        'Circle your arms backwards, small at first and then bigger.',
      ],
      SHOULDERS_DOWN,
    ],
  },
  wger_1201: {
    start: [
      'اقف على رجل واحدة ودراعاتك قدامك للتوازن.',
      'Stand on one leg with your arms out in front of you for balance.',
    ],
    steps: [
      [
        'انزل بالراحة والرجل التانية بتعدّي من وراك وتتفرد للناحية التانية من غير ما تلمس الأرض.',
        'Lower yourself slowly as the other leg passes behind you and reaches out to the opposite side without touching the floor.',
      ],
      [
        'قوم بالرجل اللي واقف عليها، وبدّل رجلك. أجّل التمرين ده لحد ما السكوات العادي برجل واحدة يبقى سهل.',
        "Push up with the leg you're standing on, then change legs. Don't try this exercise until ordinary single-leg squats are easy.",
      ],
    ],
  },
  wger_1259: {
    start: [
      'حط رجليك في الحبال المعلقة واسند على كفوفك في وضع البلانك.',
      'Put your feet in the straps and get into a push-up position.',
    ],
    steps: [
      ['هات ركبك الاتنين ناحية كوع واحد.', 'Bring both knees towards one elbow.'],
      [
        'افرد رجليك وكرر على الناحية التانية، من غير ما حوضك ينزل.',
        'Straighten your legs and repeat on the other side, without letting your hips drop.',
      ],
    ],
  },
  wger_1482: {
    start: [
      'اقف ورجليك بعرض حوضك، وفي كل إيد دمبل.',
      'Stand with your feet hip-width apart and a dumbbell in each hand.',
    ],
    steps: [
      [
        'ساعد بمرجحة بسيطة من حوضك وارفع الدمبلين لكتافك.',
        'Curl the dumbbells to your shoulders, helping with a small swing of your hips.',
      ],
      [
        'نزّل الدمبلين بالراحة من غير مرجحة. خد وزن أتقل من العادي شوية بس.',
        'Lower the dumbbells slowly, without swinging. Use only a little more weight than usual.',
      ],
    ],
  },
  wger_1804: {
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
  wger_1855: rollerOn('فخدك من ورا', 'the back of your thigh'),
  wger_1858: rollerOn('فخدك من قدام', 'the front of your thigh'),
  wger_1854: rollerOn('سمانتك', 'your calf'),
  wger_1856: rollerOn('العضلة اللي جنب قصبة رجلك', 'the muscle beside your shin'),
  wger_1857: rollerOn('فخدك من برا', 'the outside of your thigh'),
  wger_1859: rollerOn('مؤخرتك', 'your glutes'),
  wger_1860: rollerOn('فخدك من جوه', 'the inside of your thigh'),
  wger_1950: rollerOn('فخدك من برا', 'the outside of your thigh'),
  wger_1434: {
    start: [
      'ميّل من حوضك بضهر مفرود، وفي كل إيد دمبل ودراعاتك نازلة قدامك.',
      'Bend forward from the hips with a flat back and let a dumbbell hang from each hand.',
    ],
    steps: [
      [
        'اسحب دراعاتك لورا وهي شبه مفرودة، لحد ما إيديك تبقى جنب حوضك.',
        'With your arms nearly straight, pull them back along your body until your hands reach your hips.',
      ],
      ['ارجع بالراحة وضهرك ثابت.', 'Return slowly, keeping your back still.'],
    ],
  },
  wger_923: {
    start: [
      'امسك دمبل في كل إيد ونام على بطنك على بنش مايل، وسيب دراعاتك نازلة لتحت.',
      'Lie face down on an incline bench with your arms hanging straight down, holding a dumbbell in each hand.',
    ],
    steps: [
      [
        'اسحب الدمبلين لوسطك، ونزّلهم بالراحة لحد ما دراعاتك تتفرد.',
        'Pull the dumbbells to your waist, then lower them slowly until your arms are straight.',
      ],
      [
        'خلّص عدّات السحب، واقعد وضهرك مفرود، وارفع كتافك ناحية ودانك ودراعاتك مفرودة.',
        'After your rows, sit up tall and lift your shoulders towards your ears with straight arms.',
      ],
    ],
  },
  wger_382: {
    start: [
      'ارفع جسمك على المتوازي أو الحلقات ودراعاتك مفرودة على الآخر.',
      'Support yourself on bars or rings with straight arms.',
    ],
    steps: [
      [
        'ارفع رجليك مفرودة قدامك لحد ما جسمك يبقى على شكل حرف L، واثبت.',
        'Lift your straight legs in front of you until your body makes an L, and hold.',
      ],
      [
        'اتنفس عادي، ولو التمرين صعب اتني ركبك. لما تخلّص، انزل بتحكم.',
        'Breathe normally and come down under control. Bend your knees to make it easier.',
      ],
    ],
  },
  wger_171: {
    start: [
      'نام على بنش مايل وركبك متنية، وإيديك ورا ودانك أو على صدرك.',
      'Lie back on an incline bench with your knees bent and your hands behind your ears or on your chest.',
    ],
    steps: [
      [
        'ارفع كتافك عن البنش وقرّب ضلوعك من حوضك.',
        'Lift your shoulders off the bench and bring your ribs towards your hips.',
      ],
      ['انزل بالراحة ورقبتك مرتاحة.', 'Come down slowly, keeping your neck relaxed.'],
    ],
  },
  wger_1225: {
    start: [
      'اقف وامسك دمبل في كل إيد، وكفوفك لقدام وإيديك بعيدة شوية عن جسمك.',
      'Stand with a dumbbell in each hand. Turn your palms forward and keep your hands a little away from your body.',
    ],
    steps: CURL_OUTWARDS,
  },
  wger_1448: {
    start: [
      'اقعد معدول على بنش، وفي كل إيد دمبل، وكفوفك لقدام وإيديك بعيدة شوية عن جسمك.',
      'Sit tall on a bench with a dumbbell in each hand. Turn your palms forward and keep your hands a little away from your body.',
    ],
    steps: CURL_OUTWARDS,
  },
  wger_1439: {
    start: [
      'حط حواجز الأمان في الراك عند مستوى كتافك والبار عليها، وامسكه بقبضة أوسع من كتافك شوية.',
      "Set the rack's safety arms at shoulder height with the bar on them, and hold the bar with your hands a little wider than your shoulders.",
    ],
    steps: [
      [
        'ابدأ والبار ثابت خالص، وزقه لحد ما كوعك يتفرد على الآخر.',
        'Press the bar from a complete stop until your arms are straight.',
      ],
      ['رجّع البار على الحواجز بالراحة.', 'Return the bar gently to the safety arms.'],
    ],
  },
  dataset_0230: {
    start: [
      'اقف وجنبك لكيبل واطي ورجليك بعرض كتافك، وامسك المقبض بإيديك الاتنين.',
      'Stand sideways to a low cable with your feet shoulder-width apart, holding the handle with both hands.',
    ],
    steps: [
      [
        'اسحب المقبض لفوق بالورب قدام جسمك ولف صدرك مع السحبة.',
        'Pull the handle up and across your body, and let your chest turn with it.',
      ],
      [
        'ارجع بالراحة وحوضك ثابت، وبدّل الناحية لما تخلّص.',
        'Return slowly, keeping your hips still. Change sides after the set.',
      ],
    ],
  },
  dataset_0807: {
    start: [
      'حط رجليك في الحبال المعلقة واسند على كفوفك في وضع البلانك.',
      'Put your feet in the straps and get into a push-up position.',
    ],
    steps: [
      [
        'هات ركبك ناحية صدرك وارفع حوضك شوية.',
        'Bring your knees towards your chest and lift your hips a little.',
      ],
      [
        'افرد رجليك بالراحة من غير ما حوضك ينزل.',
        'Straighten your legs slowly without letting your hips drop.',
      ],
    ],
  },
  dataset_1662: {
    start: [
      'نام على ضهرك على بنش ودراعاتك نازلة مفرودة على الجنبين، وفي كل إيد دمبل.',
      'Lie on your back on a bench with a dumbbell in each hand and your arms hanging down on either side.',
    ],
    steps: [
      [
        'ارفع الدمبلين لحد كتافك من غير ما تحرّك كوعك.',
        'Curl the dumbbells to your shoulders without moving your elbows.',
      ],
      [
        'نزّل الدمبلين بالراحة لحد ما دراعاتك تتفرد.',
        'Lower the dumbbells slowly until your arms are straight.',
      ],
    ],
  },
  wger_427: SLOW_SIT_BACK,
  dataset_0634: SLOW_SIT_BACK,
  wger_1286: {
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
        'نزّل رجليك بالراحة ودراعاتك مفرودة، وكرر. لو التمرين صعب، ضم ركبك لصدرك.',
        "Lower your feet slowly with straight arms, and repeat. If that's too hard, pull your knees to your chest.",
      ],
    ],
  },
  wger_1397: {
    start: [
      'اقف وافتح رجليك على قد ما يريّحك، وضهرك مفرود.',
      'Stand with your legs as wide as is comfortable and your back straight.',
    ],
    steps: [
      [
        'ميّل لقدام من حوضك مش من ضهرك، وإيديك قدامك.',
        'Lean forward from your hips, not your back, with your hands in front of you.',
      ],
      [
        'لما تحس بشد في فخدك من ورا، ارجع اقف.',
        'When you feel a stretch in your hamstrings, stand up again.',
      ],
    ],
  },
  everkinetic_1013: {
    start: [
      'اقف ورجليك بعرض حوضك، والكورة الطبية في إيديك الاتنين.',
      'Stand with your feet hip-width apart, holding the medicine ball in both hands.',
    ],
    steps: [
      [
        'خد خطوة لقدام وانزل لانج، ومرجح الكورة من جنبك لقدام زي البولينج وارفعها لكتافك.',
        'Step into a lunge, swing the ball forward past your hip as in bowling, and curl it to your shoulders.',
      ],
      ['نزّل دراعاتك وقوم، وبدّل رجلك.', 'Lower your arms, push back up and switch legs.'],
    ],
  },
  dataset_2798: {
    start: [
      'اقف ورجليك بعرض حوضك والبار على أعلى ضهرك.',
      'Stand with the bar on your upper back and your feet hip-width apart.',
    ],
    steps: [
      [
        'انزل سكوات صغير ونط، وانزل بهدوء وركبك متنية.',
        'Squat down a little, jump up and land softly with your knees bent.',
      ],
      [
        'خد خطوة لورا وانزل لانج، وقوم وبدّل رجلك في كل عدّة.',
        'Step back into a lunge, stand up and switch legs with every rep.',
      ],
    ],
  },
  wger_1474: {
    start: [
      'نام على ضهرك ورجليك مفرودة وإيديك جنبك.',
      'Lie on your back with your legs straight and your arms by your sides.',
    ],
    steps: [
      [
        'ارسم برجليك حرف W كبير في الهوا، من ناحية للتانية.',
        'Draw a big W in the air with your legs, from one side to the other.',
      ],
      ['خلّي أسفل ضهرك لازق في الأرض طول الحركة.', 'Keep your lower back on the floor the whole time.'],
    ],
  },
  wger_1475: {
    start: [
      'خد وضع الضغط ومشط رجليك على حاجة بتتزحلق.',
      'Get into a push-up position with your feet on something that slides.',
    ],
    steps: [
      [
        'زحلق ركبة من تحت جسمك ناحية الكوع العكسي.',
        'Slide one knee under your body towards the opposite elbow.',
      ],
      ['ارجع بالراحة وبدّل رجلك.', 'Slide your leg back slowly, then switch legs.'],
    ],
  },
  wger_1525: BALL_SLAM,
  wger_1576: {
    start: ['اقف على مشط رجليك ودراعاتك فوق راسك.', 'Stand on your toes with your arms overhead.'],
    steps: [
      ['انزل بسرعة لنص سكوات ورجّع دراعاتك لورا.', 'Drop fast into a half squat as your arms swing back.'],
      [
        'اثبت ثانية وركبك مش داخلة لجوه، واطلع.',
        'Hold still for a second without letting your knees fall inwards, then stand up.',
      ],
    ],
  },
  wger_1579: {
    start: [
      'سخّن كويس، وعلّم ٣ نقط على بُعد ٢٠ و٤٠ و٦٠ متر من البداية.',
      'Warm up well and mark three points: 20, 40 and 60 metres from the start.',
    ],
    steps: [
      [
        'اجري للنقط بالترتيب، وكل مرة ارجع للبداية. التلات نقط مع بعض جولة واحدة.',
        'Run to each point in order, and back to the start each time. All the points together make one lap.',
      ],
      ['اجري ٥ جولات من غير راحة وسجّل وقتك.', 'Do five laps without a break and note your time.'],
    ],
  },
  wger_1581: SHOULDER_PUSH,
  wger_1582: {
    start: [
      'نام على جنبك وكوعك اللي تحت متني بزاوية قايمة، وفي نفس الإيد دمبل خفيف.',
      'Lie on your side with your bottom elbow bent at a right angle and a light dumbbell in that hand.',
    ],
    steps: [
      [
        'نزّل ساعدك واحدة واحدة للحد اللي يريّحك، ولفه لفوق ناحية بطنك.',
        'Lower your forearm slowly as far as is comfortable, then rotate it up towards your stomach.',
      ],
      ['بدّل الناحية لما تخلّص.', 'After the last rep, change sides.'],
    ],
  },
  wger_1630: {
    start: [
      'اتنقل في الجلسة بين محطات الكارديو ومحطات الحديد.',
      'Move between cardio and strength stations with the class.',
    ],
    steps: [
      [
        'اتمرن في كل محطة لحد ما وقتها يخلص، بأوزان تقدر تتحكم فيها.',
        'Train at each station for the time given, with weights you can control.',
      ],
      ['اشرب مية، ولو نفسك اتقطع ارتاح.', "Rest when you're out of breath, and drink water."],
    ],
  },
  wger_1687: {
    start: [
      'انزل على إيديك ورجليك والدمبل على الأرض جنب وسطك، وارفع ركبك شوية.',
      'Get on your hands and feet with your knees just off the floor and a dumbbell on the floor beside your waist.',
    ],
    steps: [
      [
        'اسحب الدمبل من تحتك للناحية التانية، بالإيد البعيدة عنه.',
        'Reach under your body with the hand further from the dumbbell, and drag the dumbbell to the other side.',
      ],
      ['بدّل إيدك من غير ما حوضك يتحرك.', 'Switch hands while your hips stay level.'],
    ],
  },
  wger_1728: INTERNAL_ROTATION,
  wger_1008: neckToTheSide(LEFT, RIGHT),
  wger_1009: neckToTheSide(RIGHT, LEFT),
  wger_1013: neckToTheArmpit(LEFT, RIGHT),
  wger_1014: neckToTheArmpit(RIGHT, LEFT),
  wger_1827: {
    start: [
      'نام على ضهرك وارفع ركبك فوق حوضك وهي متنية، وحط إيديك على ركبك.',
      'Lie on your back with your knees bent above your hips, and put your hands on your knees.',
    ],
    steps: [
      [
        'زق ركبك بإيديك وقاوم بركبك، من غير ما حاجة تتحرك.',
        'Push your hands against your knees and your knees against your hands, so that nothing moves.',
      ],
      ['اثبت ١٠ ثواني وانت بتتنفس، وارتاح.', 'Keep breathing as you hold for ten seconds, then rest.'],
    ],
  },
  wger_1838: {
    start: [
      'ثبّت أستيك خفيف في مستوى صدرك وامسكه ودراعك مفرود.',
      'Attach a light band at chest height and hold it with a straight arm.',
    ],
    steps: [
      [
        'حرّك دراعك لقدام ولفوق وعلى الجنب بالراحة والأستيك بيقاومك.',
        'Slowly move your arm forward, up and out to the side against the band.',
      ],
      [
        'اعمل ١٠ عدّات في كل اتجاه وكتفك لتحت، وبدّل إيدك.',
        'Keep your shoulder down and do 10 reps in each direction, then change arms.',
      ],
    ],
  },
  wger_1846: {
    start: [
      'اقف ورجليك مفتوحة أوي وصوابع رجلك لبرا.',
      'Stand with your feet very wide and your toes turned out.',
    ],
    steps: [
      [
        'انزل بحوضك لتحت وركبك في اتجاه صوابع رجليك وضهرك مفرود.',
        'Lower your hips straight down with your back upright and your knees in line with your toes.',
      ],
      ['اثبت من ٢٠ لـ٣٠ ثانية واطلع بالراحة.', 'Hold for 20 to 30 seconds and rise slowly.'],
    ],
  },
  wger_1909: {
    start: [
      'نام على ضهرك وارفع رجليك لفوق وركبك جنب بعض.',
      'Lie on your back with your legs up and your knees together.',
    ],
    steps: [
      [
        'لف بركبك دواير صغيرة وأسفل ضهرك لازق في الأرض.',
        'Draw small circles with your knees while your lower back stays on the floor.',
      ],
      ['اعكس الاتجاه بعد ١٠ لفات.', 'Change direction after ten circles.'],
    ],
  },
  wger_1914: {
    start: [
      'ارفع جسمك على المتوازي ودراعاتك مفرودة على الآخر وكتافك لتحت.',
      'Support yourself on parallel bars with straight arms and your shoulders down.',
    ],
    steps: [
      ['اثبت فوق، أو انزل لحد النص واثبت.', 'Hold at the top, or go down halfway into a dip and hold there.'],
      [
        'اتنفس عادي وانزل بتحكم قبل ما كوعك يترعش.',
        'Breathe normally and come down under control before your elbows start to shake.',
      ],
    ],
  },
  wger_1953: {
    start: [
      'نام على ضهرك ودراعاتك مفرودة على الجنبين وركبك متنية.',
      'Lie on your back with your arms out and your knees bent.',
    ],
    steps: [
      [
        'نزّل ركبك الاتنين لناحية ولف راسك للناحية التانية.',
        'Let your knees drop to one side as your head turns to the other.',
      ],
      [
        'ارجع وبدّل بالراحة، من ٥ لـ١٠ مرات لكل ناحية.',
        'Come back to the middle, then go to the other side. Move slowly, 5 to 10 times each way.',
      ],
    ],
  },
  wger_1956: {
    start: ['انزل على إيديك وركبك، وضهرك مفرود.', 'Get on your hands and knees with a flat back.'],
    steps: [
      [
        'ارفع ركبة على الجنب ولف بيها دواير من الورك.',
        'Lift one knee out to the side and draw circles with it from the hip.',
      ],
      ['لف ركبتك ١٠ لفات في كل اتجاه، وبدّل رجلك.', 'Do ten circles each way, then change legs.'],
    ],
  },
  wger_2670: {
    start: ['اقف مفرود وكتافك مرتاحة.', 'Stand tall with relaxed shoulders.'],
    steps: [
      [
        'بدّل كل دقيقة أو اتنين بين مشي سريع ومشي هادي.',
        'Switch between fast and easy walking every minute or two.',
      ],
      ['كمّل كده من ١٥ لـ٣٠ دقيقة.', 'Keep going for 15 to 30 minutes.'],
    ],
  },
  wger_2671: {
    start: ['اقف مفرود وحواليك مكان فاضي.', 'Stand tall with some space around you.'],
    steps: [
      [
        'اعمل حركات خفيفة ورا بعض: دواير بالدراعات، وميل على الجنب، ولف الوسط، وتني الركب.',
        'Do gentle moves one after another: arm circles, side bends, turns and knee bends.',
      ],
      ['عدّ لـ٨ في كل حركة، بإيقاع ثابت.', 'Count to eight for each movement, in an even rhythm.'],
    ],
  },
  wger_2691: {
    start: [
      'حط إيديك ورجليك على الأرض وارفع حوضك لفوق لحد ما جسمك يبقى زي الخيمة.',
      'Put your hands and feet on the floor and lift your hips until your body makes an upside-down V.',
    ],
    steps: [
      [
        'انقل وزنك على إيديك لحد ما كتافك تبقى فوقها، واثبت.',
        'Shift your weight forward until your shoulders are above your hands, and hold.',
      ],
      ['زق الأرض بإيديك واتنفس عادي.', 'Push the floor away and breathe normally.'],
    ],
  },
  everkinetic_33: {
    start: ['اقعد معدول وحط كفك على جبهتك.', 'Sit tall with your palm on your forehead.'],
    steps: [
      [
        'زق راسك في كفك بالراحة من غير ما راسك تتحرك.',
        'Press your head lightly into your palm without letting your head move.',
      ],
      [
        'اثبت ٥ ثواني، وبعدين اعمل نفس الحركة وكفك ورا راسك.',
        'Hold for 5 seconds, then do the same with your palm behind your head.',
      ],
    ],
  },
  everkinetic_36: {
    start: ['اقعد معدول وحط كفك على جنب راسك.', 'Sit tall with your palm on the side of your head.'],
    steps: [
      [
        'زق راسك في كفك بالراحة من غير ما راسك تتحرك.',
        'Press your head lightly into your palm without letting your head move.',
      ],
      ['اثبت ٥ ثواني، وبدّل الناحية.', 'Hold for 5 seconds, then change sides.'],
    ],
  },
  everkinetic_93: {
    start: [
      'اقف وحط الكورة على حيطة في مستوى صدرك وثبّتها بكفك ودراعك شبه مفرود.',
      'Stand facing a wall and press the ball against it at chest height with one palm. Keep that arm nearly straight.',
    ],
    steps: [
      ['لف الكورة دواير صغيرة بالراحة.', 'Roll the ball in small, slow circles.'],
      ['اعكس الاتجاه بعد ١٠ لفات، وبعدين بدّل إيدك.', 'Change direction after ten circles, then change arms.'],
    ],
  },
  everkinetic_149: INTERNAL_ROTATION,
  everkinetic_891: {
    start: [
      'انزل سكوات ودراعاتك قدامك، وفي كل إيد دمبل خفيف.',
      'Sit into a squat with a light dumbbell in each hand and your arms out in front.',
    ],
    steps: [
      [
        'اطلع وافتح دراعاتك على الجنبين زي حرف T.',
        'Stand up as you open your arms out to the sides to form a T.',
      ],
      ['ضم دراعاتك وانزل تاني بالراحة.', 'Bring your arms together and go slowly back down into the squat.'],
    ],
  },
  everkinetic_1022: {
    start: ['اقعد أو اقف وارفع رجل عن الأرض.', 'Sit or stand and lift one foot off the floor.'],
    steps: [
      ['لف كاحلك دواير كبيرة وبطيئة.', 'Make big, slow circles with your foot.'],
      ['اعكس الاتجاه بعد ١٠ لفات، وبعدين بدّل رجلك.', 'Change direction after ten circles, then change feet.'],
    ],
  },
  everkinetic_1029: {
    start: [
      'اقف ورجليك جنب بعض وإيديك على ركبك المتنية شوية.',
      'Stand with your feet together, your knees slightly bent and your hands on your knees.',
    ],
    steps: [
      ['لف بركبك دواير صغيرة بالراحة.', 'Move your knees in small, slow circles.'],
      ['اعكس الاتجاه بعد ١٠ لفات.', 'Change direction after ten circles.'],
    ],
  },
  dataset_0050: SHOULDER_PUSH,
  dataset_0328: SHOULDER_PUSH,
  dataset_0759: SHOULDER_PUSH,
  dataset_0100: {
    start: [
      'اقف وميّل شوية من حوضك، وامسك البار ورا فخادك، وكفوفك باصة لورا.',
      'Stand holding the bar behind your thighs with your palms facing back, and bend forward a little.',
    ],
    steps: [
      ['زق البار لورا ولفوق ودراعاتك مفرودة.', 'Push the bar back and up with straight arms.'],
      ['ارجع بالراحة وضهرك ثابت.', 'Return slowly, keeping your back still.'],
    ],
  },
  dataset_0216: INTERNAL_ROTATION,
  dataset_1345: {
    start: [
      'ميّل من حوضك بضهر مفرود، وامسك مقبض الكيتل بل من الجنبين بإيديك الاتنين.',
      'Bend at the hips with a flat back, holding one kettlebell by the sides of its handle with both hands.',
    ],
    steps: [
      [
        'اسحب الكيتل بل لبطنك وكوعك جنب جسمك.',
        'Pull the kettlebell to your stomach with your elbows close to your body.',
      ],
      [
        'نزّل الكيتل بل بالراحة لحد ما دراعاتك تتفرد.',
        'Lower the kettlebell slowly until your arms are straight.',
      ],
    ],
  },
  dataset_0399: {
    start: [
      'اقعد واسند ساعدك على فخدك وامسك دمبل خفيف من طرفه.',
      'Sit with your forearm on your thigh and hold a light dumbbell near one end.',
    ],
    steps: [
      [
        'لف كفك على مهلك لفوق وبعدين لتحت، وكوعك ثابت.',
        'Slowly turn your palm up, then down, keeping your elbow still.',
      ],
      ['بدّل إيدك لما تخلّص.', 'Change hands after your last rep.'],
    ],
  },
  dataset_0445: {
    start: [
      'نام على بطنك على بنش مايل وامسك البار الزجزاج تحتك وكوعك متني.',
      'Lie face down on an incline bench and hold the EZ bar below you with your elbows bent.',
    ],
    steps: [
      [
        'ارفع البار قدامك لمستوى راسك وانت بتفرد دراعاتك.',
        'Raise the bar in front of you to head height as your arms straighten.',
      ],
      ['نزّل البار بالراحة من نفس الطريق.', 'Lower the bar slowly along the same path.'],
    ],
  },
  dataset_0232: {
    start: [
      'اقف قدام كيبل عالي وامسك الحبل ودراعاتك ممدودة قدامك.',
      'Stand facing a high cable and hold the rope with your arms straight in front of you.',
    ],
    steps: [
      [
        'نزّل كتافك واسحب الحبل ناحية أعلى صدرك وكوعك نازل لتحت.',
        'Lower your shoulders and pull the rope to your upper chest, bringing your elbows down.',
      ],
      ['ارجع بالراحة لحد ما دراعاتك تتفرد.', 'Let the rope return slowly until your arms are straight.'],
    ],
  },
  dataset_0609: {
    start: [
      'نام على ضهرك تحت حبل متعلق ومتثبت كويس، وامسكه بإيديك.',
      'Lie on your back under a rope that hangs from something solid, and hold it with both hands.',
    ],
    steps: [
      [
        'اطلع على الحبل إيد ورا إيد لحد ما تقف، وجسمك مفرود وكعبك على الأرض.',
        "Keep your body straight and your heels on the floor, and pull yourself up the rope hand over hand until you're standing.",
      ],
      ['انزل بنفس الطريقة بالراحة.', 'Go down slowly the same way.'],
    ],
  },
  dataset_1007: {
    start: [
      'ادّي ضهرك لأستيك متثبت فوق وامسكه جنب راسك.',
      'Stand with your back to a band attached high up and hold it beside your head.',
    ],
    steps: [
      [
        'قوّس ضهرك لقدام بقوة بطنك ولف صدرك ناحية ركبة واحدة.',
        'Curl forward with your abs and turn towards one knee.',
      ],
      ['ارجع بالراحة وبدّل الناحية.', 'Come back slowly and switch sides.'],
    ],
  },
  everkinetic_895: {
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
  dataset_0016: {
    start: [
      'نام على بطنك وزميلك ماسك رجل واحدة من عند الكاحل.',
      'Lie face down with a partner holding one of your ankles.',
    ],
    steps: [
      ['اتني ركبتك وزميلك بيقاوم بالراحة.', "Bend your knee against your partner's gentle resistance."],
      ['ارجع بالراحة، وبدّل رجلك.', 'Return slowly, then change legs.'],
    ],
  },
  dataset_0984: {
    start: [
      'نام على ضهرك أو بطنك وركبك متنية والأستيك حوالين رجليك فوق الكعب.',
      'Lie on your back or stomach with your knees bent and a band around your ankles.',
    ],
    steps: [
      ['بعّد كعوبك عن بعض وسيب ركبك جنب بعض.', 'Move your feet apart while your knees stay together.'],
      ['ارجع بالراحة وكرر.', 'Return slowly and repeat.'],
    ],
  },
  dataset_0996: {
    start: [
      'اقعد وركبك جنب بعض والأستيك حوالين رجليك عند الكاحل.',
      'Sit with your knees together and a band around your ankles.',
    ],
    steps: [
      [
        'بعّد كعوبك عن بعض وركبك ثابتة في مكانها.',
        'Move your feet apart while your knees stay where they are.',
      ],
      ['ارجع بالراحة وكرر.', 'Return slowly and repeat.'],
    ],
  },
  dataset_0543: {
    start: [
      'اقف على رجل واحدة وامسك الكيتل بل عند كتفك.',
      'Stand on one leg with the kettlebell at your shoulder.',
    ],
    steps: [
      [
        'زق الكيتل بل لفوق لحد ما دراعك يتفرد من غير ما تميل.',
        'Press the kettlebell overhead until your arm is straight, without leaning.',
      ],
      [
        'نزّل الكيتل بل بالراحة، وبدّل الناحية لما تخلّص.',
        'Lower the kettlebell slowly. After the last rep, change sides.',
      ],
    ],
  },
  dataset_0624: {
    start: [
      'اسند ضهرك على حيطة وانزل لحد ما ركبك تبقى متنية ٩٠ درجة.',
      'Lean your back against a wall and slide down until your knees are bent at a right angle.',
    ],
    steps: [
      [
        'ارفع رجل عن الأرض ونزّلها من غير ما حوضك يتحرك.',
        'Lift one foot off the floor and lower it without moving your hips.',
      ],
      ['بدّل رجليك بإيقاع هادي.', 'Keep switching legs at an easy pace.'],
    ],
  },
  dataset_0640: {
    ...BALL_SLAM,
    steps: [...BALL_SLAM.steps, ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.']],
  },
  dataset_0641: {
    start: [
      'نام على ضهرك وركبك متنية وامسك طارة فوق صدرك ودراعاتك مفرودة.',
      'Lie on your back with your knees bent and hold a plate above your chest with straight arms.',
    ],
    steps: [
      [
        'اطلع لحد ما تقعد، وارفع الطارة فوق راسك وانت طالع.',
        'Sit all the way up, raising the plate over your head.',
      ],
      ['انزل بالراحة فقرة فقرة.', 'Roll down slowly.'],
    ],
  },
  dataset_0709: {
    start: [
      'اسند جنب حوضك على عارضة من المتوازي، وثبّت رجليك تحت العارضة التانية.',
      'Rest the side of your hip on one bar and hook your feet firmly under the other.',
    ],
    steps: [
      [
        'انزل بجسمك على الجنب بالراحة، وارجع لحد ما تتعدل.',
        'Lower your torso sideways slowly, then come up until your body is straight.',
      ],
      ['بدّل الناحية لما تخلّص.', 'After the last rep, change sides.'],
    ],
  },
  dataset_0730: {
    start: [
      'اقف على رجل والتانية على حاجة بتتزحلق، زي فوطة.',
      'Stand on one leg with the other foot on something that slides, such as a towel.',
    ],
    steps: [
      [
        'انزل وزحلق رجلك التانية لورا أو على الجنب.',
        'Bend your standing leg as you slide the other foot back or to the side.',
      ],
      [
        'رجّع رجلك جنب التانية وانت طالع، وبدّل الرجل لما تخلّص.',
        'Slide your free foot back in as you rise, and change legs after the set.',
      ],
    ],
  },
  dataset_0777: {
    start: [
      'اقف وركبك متنية شوية، وامسك دمبلين خفاف جنب حوضك من ناحية واحدة.',
      'Stand with your knees slightly bent and hold light dumbbells beside one hip.',
    ],
    steps: [
      [
        'ارفع الدمبلين بالورب قدام جسمك للناحية التانية، وصدرك يلف معاهم.',
        'Swing the dumbbells up across your body to the other side and let your chest turn.',
      ],
      [
        'وقّف الدمبلين بتحكم، وارجع بيهم للناحية التانية.',
        'Stop the dumbbells under control, then swing them back to the other side.',
      ],
    ],
  },
  dataset_0844: {
    start: [
      'اقف وامسك وزن بإيديك الاتنين قدام صدرك.',
      'Stand and hold a weight in both hands in front of your chest.',
    ],
    steps: [
      [
        'لف الوزن حوالين راسك بالراحة وكوعك قريب من راسك.',
        'Circle the weight slowly around your head with your elbows in.',
      ],
      [
        'اعكس الاتجاه بعد كل لفة، من غير ما تتني ضهرك لورا.',
        'Change direction after each circle, without arching your back.',
      ],
    ],
  },
  dataset_1302: CHEST_THROW,
  dataset_1303: {
    start: [
      'انزل وركبك متنية وضهرك مفرود، واسند إيد على الأرض والكورة الطبية قدامك.',
      'Crouch with a flat back, one hand on the floor and the medicine ball in front of you.',
    ],
    steps: [
      [
        'خد خطوة لقدام وارفع الكورة لصدرك بإيديك الاتنين.',
        'Step forward and bring the ball to your chest with both hands.',
      ],
      [
        'مع الخطوة التانية زق الكورة لقدام بأقصى سرعة.',
        'With your second step, push the ball away as fast as you can.',
      ],
    ],
  },
  dataset_1304: chestThrow(
    'استقبل الكورة وركبك متنية شوية، وزقها تاني على طول.',
    'Bend your knees slightly as you catch the ball, and push it away again at once.',
  ),
  dataset_1305: CHEST_THROW,
  dataset_1332: {
    start: [
      'اسند بطنك على كورة التوازن ورجليك على الأرض.',
      'Lie with your stomach on a stability ball and your feet on the floor.',
    ],
    steps: [
      ['مد دراع لقدام ولفوق لمستوى راسك.', 'Reach one arm forward and up to head height.'],
      [
        'نزّل دراعك ومد التاني من غير ما الكورة تتحرك.',
        'Lower that arm and reach the other one forward without moving the ball.',
      ],
    ],
  },
  dataset_1338: {
    start: ['انزل على ركبك قدام كورة التوازن واحضنها.', 'Kneel in front of a stability ball and hug it.'],
    steps: [
      ['ريّح صدرك على الكورة وسيب ضهرك يرتخي.', 'Let your chest and back relax over the ball.'],
      ['اتنفس بهدوء من ٢٠ لـ٣٠ ثانية.', 'Breathe calmly for 20 to 30 seconds.'],
    ],
  },
  dataset_1353: {
    start: [
      'اقف قدام حيطة أو حد بيتمرن معاك، وارفع الكورة فوق راسك.',
      'Hold the ball overhead and face a wall or a partner.',
    ],
    steps: [
      [
        'خد خطوة لقدام وارمي الكورة بقوة دراعاتك وبطنك.',
        'Step forward and throw the ball with your arms and abs.',
      ],
      [
        'استقبل الكورة وارجع بيها فوق راسك بتحكم.',
        'Catch the ball and bring it over your head again under control.',
      ],
    ],
  },
  dataset_1354: BALL_SLAM,
  dataset_1355: {
    start: [
      'اقف جنب حيطة وحط كفك عليها ودراعك مفرود لفوق.',
      'Stand beside a wall with your palm on it and your arm stretched up.',
    ],
    steps: [
      [
        'ميّل ناحية الحيطة بالراحة لحد ما تحس بشد في جنبك.',
        'Lean gently towards the wall until you feel a stretch in your side.',
      ],
      ['اثبت من ٢٠ لـ٣٠ ثانية، وبدّل الناحية.', 'Hold for 20 to 30 seconds, then change sides.'],
    ],
  },
  dataset_1416: {
    start: [
      'خد وضع تمرين الضغط، وقصبة رجل واحدة على كورة التوازن والتانية مرفوعة.',
      'Get into a push-up position with one shin on a stability ball and the other leg lifted.',
    ],
    steps: [
      [
        'لف حوضك ورجلك على ناحية بالراحة وكتافك ثابتة.',
        'Turn your hips and leg slowly to one side without moving your shoulders.',
      ],
      ['ارجع للنص، وبدّل رجلك لما تخلّص.', 'Return to the middle, and change legs after your reps.'],
    ],
  },
  dataset_1471: INCHWORM,
  dataset_3698: INCHWORM,
  wger_1394: {
    start: [
      'اقعد على الأرض ورجليك مفرودة قدامك.',
      'Sit on the floor with your legs straight out in front of you.',
    ],
    steps: [
      [
        'ميّل لقدام من حوضك ومد إيديك ناحية صوابع رجليك لحد ما تحس بشد في رجليك من ورا.',
        'Lean forward from your hips and reach for your toes until you feel a stretch in the backs of your legs.',
      ],
      ['اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس بهدوء.', 'Hold for 20 to 30 seconds while you breathe calmly.'],
    ],
  },
  everkinetic_377: STERNUM_CHIN_UP,
  dataset_0466: STERNUM_CHIN_UP,
  dataset_1364: {
    start: [
      'اقف وضهرك على حيطة وركبك متنية شوية.',
      'Stand with your back against a wall and your knees slightly bent.',
    ],
    steps: [
      [
        'شد بطنك ولزّق أسفل ضهرك في الحيطة.',
        'Tighten your abs and tilt your pelvis until your lower back touches the wall.',
      ],
      ['اثبت ثانيتين، وارخي جسمك بالراحة.', 'Hold for two seconds, then relax slowly.'],
    ],
  },
  wger_1195: {
    start: ['اقف ورجليك جنب بعض.', 'Stand with your feet together.'],
    steps: [
      [
        'خد خطوة واسعة على الجنب وانزل سكوات وصدرك مرفوع.',
        'Take a wide step to the side and squat with your chest up.',
      ],
      [
        'اطلع وضم رجليك، وكرر على الناحية التانية.',
        'Stand up, bring your feet together and repeat on the other side.',
      ],
    ],
  },
  dataset_1687: {
    start: ['اقف معدول ورجليك بعرض حوضك.', 'Stand tall with your feet hip-width apart.'],
    steps: [
      [
        'خد خطوة لورا وانزل شوية وارفع دراعاتك فوق راسك.',
        'Step back, bend your knees a little and reach both arms overhead.',
      ],
      ['ارجع اقف وبدّل رجلك.', 'Stand up again and switch legs.'],
    ],
  },
  dataset_1689: {
    start: ['خد وضع الضغط جنب بار واطي.', 'Get into a push-up position near a low bar.'],
    steps: [
      ['اعمل ضغطة كاملة وجسمك خط واحد.', 'Do one full push-up with your body in one line.'],
      [
        'لف واتعلق تحت البار واسحب صدرك ناحيته مرة، وابدأ تاني من الضغطة.',
        'Turn over, hang under the bar, pull your chest to it once, then start again with the push-up.',
      ],
    ],
  },
  dataset_1750: {
    start: [
      'نام على ضهرك وركبك متنية وامسك الكورة الطبية على صدرك.',
      'Lie on your back with your knees bent and the medicine ball on your chest.',
    ],
    steps: [
      ['ارمي الكورة لفوق على خط مستقيم بأقصى سرعة.', 'Throw the ball straight up as fast as you can.'],
      [
        'استقبل الكورة وكوعك متني شوية، أو خلّي زميل يمسكها.',
        'Catch the ball with your elbows slightly bent, or let a partner catch it.',
      ],
    ],
  },
  dataset_2143: {
    start: [
      'اقف ودمبل خفيف في كل إيد قدام فخادك وكفوفك لقدام.',
      'Stand with a light dumbbell in each hand, your arms down in front of your thighs and your palms facing forward.',
    ],
    steps: [
      [
        'ارفع دراعاتك مفرودة على الجنبين في دايرة لحد فوق راسك.',
        "Raise your straight arms out and up in a circle until they're overhead.",
      ],
      ['نزّل دراعاتك من نفس الطريق بالراحة.', 'Lower your arms slowly along the same path.'],
    ],
  },
  dataset_2203: ROLLER_SHOULDERS,
  dataset_2209: ROLLER_SHOULDERS_LEG_UP,
  dataset_3292: {
    start: ['اتعلق في العقلة وجسمك مفرود.', 'Hang from the bar with a straight body.'],
    steps: [
      [
        'اسحب جسمك لفوق حبة حبة، واثبت ثانية بعد كل سحبة.',
        'Pull yourself up a little at a time, and stop for a second after each pull.',
      ],
      ['انزل بالراحة بنفس الوقفات.', 'Come down slowly, with the same stops.'],
    ],
  },
  dataset_3318: {
    start: [
      'اقف ورجليك مفتوحة وركبك متنية شوية ودراعاتك قدامك.',
      'Stand with your feet wide, your knees slightly bent and your arms out in front of you.',
    ],
    steps: [
      [
        'لف دراعاتك وجذعك في دايرة كبيرة، لتحت وبعدين لفوق.',
        'Swing your arms and torso in one big circle, down and up.',
      ],
      ['اعكس الاتجاه كل كام لفة وانت بتتنفس عادي.', 'Change direction every few circles and keep breathing.'],
    ],
  },
  dataset_3433: {
    start: ['نام على بطنك ودراعاتك مفرودة قدامك.', 'Lie face down with your arms stretched out in front.'],
    steps: [
      [
        'ارفع صدرك ورجليك شوية، وحرّك رجليك لفوق وتحت كأنك بتعوم.',
        'Lift your chest and legs a little and kick as if swimming.',
      ],
      ['بص لتحت، وارتاح لما ضهرك يتعب.', 'Look down, and rest when your back gets tired.'],
    ],
  },
  dataset_3638: {
    start: ['ابدأ من وضع تمرين الضغط على الأرض.', 'Start in a push-up position on the floor.'],
    steps: [
      [
        'اعمل ضغطة، وزق الأرض وقوم على طول واجري كام خطوة بسرعة.',
        'Do a push-up, then push off and go straight into a few fast running steps.',
      ],
      ['هدّي، وارجع لمكانك مشي وكرر.', 'Slow down, walk back and repeat.'],
    ],
  },
  dataset_3361: {
    start: ['اقف على رجل واحدة وركبتك متنية شوية.', 'Stand on one leg with that knee slightly bent.'],
    steps: [
      [
        'نط للجنب على رجلك التانية، والأولى تعدّي وراها.',
        'Hop sideways onto your other leg and let the leg you jumped from swing behind it.',
      ],
      [
        'اثبت لحظة ونط للناحية التانية، وركبتك في اتجاه صوابع رجلك.',
        'Steady yourself for a moment, then hop to the other side, keeping your knee in line with your toes.',
      ],
    ],
  },
  dataset_3669: {
    start: [
      'اقف ودراعاتك مفرودة قدامك في مستوى كتافك.',
      'Stand with your arms straight out in front of you at shoulder height.',
    ],
    steps: [
      [
        'اسحب كوع لورا كأنك بتشد قوس، وصدرك يلف معاه.',
        'Pull one elbow back as if drawing a bow, and let your chest turn with it.',
      ],
      ['ارجع بالراحة واسحب بالدراع التاني.', 'Return slowly, then pull with the other arm.'],
    ],
  },
  wger_1287: {
    start: [
      'نام على ضهرك وركبك متنية ودراعاتك مفرودة ناحية السقف.',
      'Lie on your back with your knees bent and your arms pointing at the ceiling.',
    ],
    steps: [
      [
        'مد إيديك لفوق لحد ما كتافك تترفع عن الأرض.',
        'Reach up with your hands until your shoulders leave the floor.',
      ],
      [
        'انزل بالراحة ورقبتك مرتاحة، وأسفل ضهرك لازق في الأرض.',
        'Come down slowly with a relaxed neck, keeping your lower back on the floor.',
      ],
    ],
  },
  dataset_0467: {
    start: [
      'اتعلق في العقلة وكفوفك ناحيتك ودراعاتك مفرودة وجسمك ثابت.',
      'Hang from the bar with your palms facing you. Keep your arms straight and your body still.',
    ],
    steps: [
      [
        'اسحب جسمك لفوق وهات ركبك ناحية صدرك في نفس الوقت.',
        'Pull yourself up and bring your knees towards your chest at the same time.',
      ],
      [
        'انزل بالراحة لحد ما دراعاتك تتفرد، من غير مرجحة.',
        'Come down slowly until your arms are straight, without swinging.',
      ],
    ],
  },
  dataset_0582: {
    start: [
      'حط ركبة واحدة على الجهاز واسند على سواعدك، والمخدة ورا كاحل الرجل التانية.',
      'Rest one knee and your forearms on the machine, with the pad behind the ankle of your other leg.',
    ],
    steps: [
      [
        'اتني ركبتك التانية وهات كعبك ناحية مؤخرتك.',
        'Bend the other knee and bring your heel towards your glutes.',
      ],
      ['نزّل رجلك بالراحة، وبدّل الرجل لما تخلّص.', 'Lower the leg slowly. Finish one side, then switch.'],
    ],
  },
  dataset_2289: SEATED_CALF_PRESS,
  dataset_2315: SEATED_CALF_PRESS,
  dataset_2335: SEATED_CALF_PRESS,
  dataset_3219: {
    start: ['اقف ورجليك بعرض حوضك.', 'Stand with your feet hip-width apart.'],
    steps: [
      ['انزل لانج، ونط وبدّل رجليك في الهوا.', 'Drop into a lunge, then jump and switch legs in the air.'],
      [
        'انزل وركبك متنية شوية واثبت قبل النطة اللي بعدها.',
        'Land with your knees bent and steady yourself before the next jump.',
      ],
    ],
  },
  dataset_3635: {
    start: [
      'اقف ورجليك بعرض حوضك، وامسك دمبل بإيد واحدة.',
      'Stand with your feet hip-width apart, holding a dumbbell in one hand.',
    ],
    steps: [
      [
        'خد خطوة واسعة لقدام بالرجل اللي عكس ناحية الدمبل، وانزل لحد ما ركبتك اللي ورا تقرب من الأرض.',
        'Take a long step forward with the leg opposite the dumbbell, and go down until your back knee is close to the floor.',
      ],
      [
        'زق الأرض برجلك اللي قدام وارجع اقف. خلّص عدّاتك وبدّل الإيد والرجل.',
        'Push with the front leg to stand up again. Finish your reps, then change hands and legs.',
      ],
    ],
  },
  dataset_3671: {
    start: [
      'اقف ورجل قدام التانية وركبك متنية شوية.',
      'Stand with one foot forward and your knees slightly bent.',
    ],
    steps: [
      [
        'بدّل رجليك بنطات صغيرة ودراعك العكسي قدام، كأنك بتتزحلق على التلج.',
        'Switch your feet in small hops and swing the opposite arm forward each time, as if you were skiing.',
      ],
      ['انزل بخفة وخلّي الإيقاع ثابت.', 'Land lightly and keep an even rhythm.'],
    ],
  },
  dataset_3672: {
    start: [
      'اقف ورجليك بعرض حوضك وركبك متنية شوية.',
      'Stand with your feet hip-width apart and your knees slightly bent.',
    ],
    steps: [
      [
        'خد خطوة لقدام وارجع، وبعدين خطوة لورا وارجع.',
        'Step forward and return, then step backwards and return.',
      ],
      [
        'كمّل بإيقاع ثابت، وبعدين ابدأ بالرجل التانية.',
        'Keep an even rhythm. Then do the same, starting with the other leg.',
      ],
    ],
  },
};

/** Holds by their pattern. */
export const HOLD_TEXTS: Readonly<Partial<Record<MovementPattern, Move>>> = {
  grip_hold: {
    start: [
      'اتعلق بصوابعك في حافة ضيقة، ودراعاتك مفرودة وكتافك مشدودة لتحت شوية.',
      'Hang by your fingers from a narrow edge with straight arms and your shoulders pulled down a little.',
    ],
    steps: [
      ['اثبت وانت بتتنفس بهدوء من غير مرجحة.', 'Hold and breathe calmly, without swinging.'],
      ['انزل برجليك على الأرض قبل ما قبضتك تفلت.', 'Put your feet down before your grip fails.'],
    ],
  },
  straight_arm_support: {
    start: [
      'ارفع جسمك على الحلقات ودراعاتك مفرودة على الآخر.',
      'Support yourself on the rings with straight arms.',
    ],
    steps: [
      [
        'زق بإيديك لتحت، وكتافك بعيدة عن ودانك، واثبت.',
        'Push down on the rings, keep your shoulders away from your ears and hold.',
      ],
      [
        'اتنفس عادي، ولما تخلّص انزل بتحكم. عشان التمرين يبقى أصعب، اثبت ورجليك مرفوعة قدامك.',
        'Breathe normally as you hold, then come down under control. To make it harder, hold your legs out in front.',
      ],
    ],
  },
  neck_control: {
    start: [
      'اقعد قدام كيبل واطي وحوالين راسك حزام متوصل بيه، بوزن خفيف جداً.',
      'Set a low cable to a very light weight and sit facing it, with the strap around your head.',
    ],
    steps: [
      ['رجّع راسك لورا بالراحة مسافة صغيرة.', 'Move your head back slowly, only a short way.'],
      [
        'ارجع بتحكم، ووقّف لو حسيت بوجع أو دوخة.',
        'Return under control, and stop if you feel pain or dizziness.',
      ],
    ],
  },
};
