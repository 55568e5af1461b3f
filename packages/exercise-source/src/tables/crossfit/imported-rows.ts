import type { ImportedCrossfitRow } from './crossfit-row';
import { BARBELL_FROM_RACK, BARBELL_OR_BUMPERS } from './kit-alternatives';

/** Imported exercises that CrossFit describes anew, by their ids. */
export const IMPORTED_ROWS: Readonly<Record<string, ImportedCrossfitRow>> = {
  wger_1100: {
    ar: 'وول بول',
    en: 'Wall-ball shot',
    aka: ['Wall balls', 'wall ball', 'وول بولز'],
    pattern: 'squat_throw',
    eq: [
      ['wall_ball', 'wall'],
      ['medicine_ball', 'wall'],
    ],
    tier: 'beginner',
    load: 'perDumbbell',
    setup: [
      'اقف قدام الحيطة على بعد دراع والكورة عند صدرك.',
      "Stand an arm's length from the wall with the ball at your chest.",
    ],
    steps: [
      ['انزل سكوات وصدرك مرفوع.', 'Squat with your chest up.'],
      [
        'قوم بقوة وارمي الكورة على نقطة عالية في الحيطة.',
        'Stand up fast and throw the ball at a point high on the wall.',
      ],
      ['استقبل الكورة وانزل بيها للعدّة الجاية.', 'Catch the ball and go straight down into the next rep.'],
    ],
    cue: ['قوة الرمية من رجليك.', 'The power comes from your legs.'],
    mistakes: [
      ['ترمي الكورة بدراعاتك بس.', 'Throwing the ball with your arms only.'],
      ['كوعك بينزل والكورة بتبعد عنك.', 'Dropping your elbows and letting the ball move away from you.'],
    ],
  },
  wger_650: {
    ar: 'ثرستر بالبار',
    en: 'Barbell thruster',
    aka: ['Thruster', 'ثرستر'],
    pattern: 'squat_press',
    eq: BARBELL_FROM_RACK,
    tier: 'intermediate',
    load: 'barTotal',
    setup: [
      'خد البار من الراك على كتافك من قدام، وكوعك لقدام.',
      'Take the bar from the rack onto the front of your shoulders, elbows forward.',
    ],
    steps: [
      ['انزل سكوات وكعبك على الأرض.', 'Squat down, keeping your heels on the floor.'],
      ['قوم بقوة وسيب البار يطلع معاك.', 'Stand up fast and let the bar rise with you.'],
      [
        'كمّل بالبار لفوق راسك ونزّله لكتافك على طول عشان العدّة الجاية.',
        'Press the bar overhead, then lower it to your shoulders and go straight into the next rep.',
      ],
    ],
    cue: ['اعملها حركة واحدة من غير وقفة.', 'Do it in one movement, without a pause.'],
    mistakes: [
      ['تزق الوزن لفوق قبل ما تقوم.', "Pressing before you're standing tall."],
      [
        'تزق البار لقدام عشان يعدّي وشك بدل ما يطلع لفوق مستقيم.',
        'Pressing the bar forward around your face instead of straight up.',
      ],
    ],
  },
  wger_1684: {
    ar: 'ثرستر بالدمبل',
    en: 'Dumbbell thruster',
    aka: ['Dumbbell Thruster', 'DB thruster'],
    pattern: 'squat_press',
    eq: [['dumbbells']],
    tier: 'beginner',
    load: 'perDumbbell',
    setup: [
      'اقف والدمبلين على كتافك ورجليك بعرض كتافك.',
      'Stand with the dumbbells on your shoulders and your feet shoulder-width apart.',
    ],
    steps: [
      ['انزل سكوات وصدرك مرفوع.', 'Squat with your chest up.'],
      ['قوم بقوة وزق الدمبلين فوق راسك.', 'Stand up fast and press the dumbbells overhead.'],
      [
        'نزّل الدمبلين لكتافك وانت نازل في العدّة الجاية.',
        'Lower the dumbbells to your shoulders as you go down into the next rep.',
      ],
    ],
    cue: ['رجليك بترفع الوزن، وكتافك بتكمّل.', 'Your legs start the lift and your shoulders finish it.'],
    mistakes: [
      ['كعبك بيترفع.', 'Letting your heels lift.'],
      ['تتني ضهرك لورا لما توصل فوق.', 'Arching your back at the top.'],
    ],
  },
  dataset_0550: {
    ar: 'ثرستر بالكيتل بل',
    en: 'Kettlebell thruster',
    aka: ['kettlebell thruster'],
    pattern: 'squat_press',
    eq: [['kettlebell']],
    tier: 'beginner',
    load: 'perDumbbell',
    setup: [
      'اقف ورجليك بعرض كتافك، وامسك كيتل بل عند كل كتف.',
      'Stand with a kettlebell at each shoulder and your feet shoulder-width apart.',
    ],
    steps: [
      ['انزل سكوات وصدرك مرفوع.', 'Squat with your chest up.'],
      [
        'قوم بقوة وزق الوزنين فوق راسك ونزّلهم لكتافك.',
        'Stand up fast, press both kettlebells overhead and lower them to your shoulders.',
      ],
    ],
    cue: [
      'سيب الوزن يسند على سواعدك، ورسغك مفرود.',
      'Rest the kettlebells on your forearms and keep your wrists straight.',
    ],
    mistakes: [
      ['كوعك بينزل في السكوات.', 'Letting your elbows drop in the squat.'],
      ['تزق الوزن لفوق قبل ما تقوم.', "Pressing before you're standing tall."],
    ],
  },
  dataset_0680: {
    ar: 'طلوع الحبل',
    en: 'Rope climb',
    aka: ['rope climb', 'حبل'],
    pattern: 'vertical_pull',
    eq: [['climbing_rope']],
    tier: 'intermediate',
    load: 'bodyweightOnly',
    logging: 'reps',
    modality: 'calisthenics',
    setup: [
      'حط مرتبة تحتك، وامسك الحبل فوق راسك ولف رجليك عليه.',
      'With a mat below you, reach up to hold the rope and wrap your feet around it.',
    ],
    steps: [
      ['ارفع ركبك لصدرك وثبّت الحبل بين رجليك.', 'Pull your knees up and squeeze the rope between your feet.'],
      [
        'افرد رجليك عشان ترفع جسمك، وانقل إيديك لفوق.',
        'Straighten your legs to push yourself up, and move your hands higher.',
      ],
      ['انزل إيد ورا إيد ورجليك بتفرمل.', 'Come down hand under hand, using your feet as a brake.'],
    ],
    cue: ['اطلع بقوة رجليك، مش دراعاتك.', 'Climb with your legs, not your arms.'],
    mistakes: [
      ['تتزحلق على الحبل وانت نازل فيحرق إيديك.', 'Sliding down the rope and burning your hands.'],
      ['تسيب الحبل وانت فوق.', "Letting go of the rope while you're still high up."],
    ],
  },
  wger_1373: {
    ar: 'نط على الصندوق',
    en: 'Box jump',
    aka: ['box jumps', 'بوكس جامب'],
    pattern: 'jump',
    eq: [['plyo_box']],
    tier: 'beginner',
    load: 'bodyweightOnly',
    logging: 'reps',
    modality: 'calisthenics',
    setup: ['اقف قدام صندوق ثابت، وبينك وبينه خطوة صغيرة.', 'Stand one small step away from a steady box.'],
    steps: [
      ['اتني ركبك شوية ومرجح دراعاتك لورا.', 'Bend your knees slightly and swing your arms back.'],
      [
        'نط وانزل بهدوء على الصندوق ورجليك الاتنين بالكامل عليه.',
        'Jump and land softly with both feet fully on the box.',
      ],
      [
        'اقف معدول، وبعدين انزل برجل وبعدها التانية.',
        'Stand up straight, then step down one foot at a time.',
      ],
    ],
    cue: [
      'انزل بخطوة مش بنطّة: أخف على كاحلك وركبك.',
      "Step down, don't jump: it's easier on your ankles and knees.",
    ],
    mistakes: [
      ['الصندوق أعلى من اللي تقدر عليه.', "Using a box that's too high for you to land on safely."],
      ['تنزل من الصندوق بنطّة لورا وانت تعبان.', "Jumping down backwards when you're tired."],
    ],
  },
  wger_1526: {
    ar: 'سكي إرج',
    en: 'Ski erg',
    aka: ['Ski Machine', 'ski ergometer', 'SkiErg'],
    pattern: 'conditioning',
    eq: [['ski_erg']],
    tier: 'beginner',
    load: 'unknown',
    logging: 'distanceDuration',
    modality: 'cardio',
    setup: [
      'اقف قدام الجهاز وامسك المقابض فوق راسك وركبك متنية شوية.',
      'Face the machine with your knees slightly bent, holding the handles overhead.',
    ],
    steps: [
      [
        'اسحب المقابض لتحت: اتني وسطك وشد بطنك الأول، وبعدين كمّل بدراعاتك.',
        'Pull the handles down: bend at your hips and tighten your belly first, then finish with your arms.',
      ],
      ['كمّل السحب لحد ما إيديك تعدّي فخادك.', 'Keep pulling until your hands pass your thighs.'],
      ['قوم تاني وسيب إيديك ترجع لفوق بهدوء.', 'Stand up again and let your arms go back up smoothly.'],
    ],
    cue: ['سيب وزن جسمك يساعدك في السحبة.', 'Let your bodyweight help you pull.'],
    mistakes: [
      ['تسحب بدراعاتك بس.', 'Pulling with your arms only.'],
      ['تنزل سكوات عميق مع كل سحبة.', 'Squatting deep on every pull.'],
    ],
  },
  wger_1523: {
    ar: 'زق الزلاجة',
    en: 'Sled push',
    aka: ['Sled Push', 'prowler push', 'سليد'],
    pattern: 'sled_push_pull',
    eq: [['sled']],
    tier: 'beginner',
    load: 'unknown',
    logging: 'distanceDuration',
    setup: [
      'حط إيديك على أعمدة الزلاجة ودراعاتك مفرودة وجسمك مايل لقدام.',
      'Put your hands on the sled posts with straight arms and lean forward.',
    ],
    steps: [
      ['زق الأرض بخطوات قصيرة وقوية.', 'Push the floor away with short, strong steps.'],
      ['خلّي ضهرك مفرود واتنفس عادي لحد آخر المسافة.', 'Keep your back flat and keep breathing all the way.'],
    ],
    cue: ['زق برجليك مش بدراعاتك.', 'Push with your legs, not your arms.'],
    mistakes: [
      ['ضهرك مقوّس وراسك نازلة.', 'Rounding your back and dropping your head.'],
      ['تمشي بخطوات طويلة تبطّأك.', 'Taking long steps that slow you down.'],
    ],
  },
  wger_1556: {
    ar: 'ديفيل بريس',
    en: 'Devil press',
    aka: ['Devil’s Press', "Devil's press"],
    pattern: 'olympic_lift',
    eq: [['dumbbells']],
    tier: 'intermediate',
    load: 'perDumbbell',
    setup: [
      'اقف ورجليك بعرض كتافك والدمبلين قدامك على الأرض.',
      'Stand with your feet shoulder-width apart and the dumbbells on the floor in front of you.',
    ],
    steps: [
      [
        'انزل وامسك الدمبلين، ونط برجليك لورا ونزّل صدرك على الأرض بين إيديك.',
        'Bend down and take hold of the dumbbells. Jump your feet back and lower your chest to the floor between your hands.',
      ],
      [
        'زق جسمك لفوق ونط برجليك لقدام لحد ما الدمبلين يبقوا بينهم، وضهرك مفرود.',
        'Push yourself up and jump your feet forward, one on each side of the dumbbells, keeping your back flat.',
      ],
      [
        'مرجح الدمبلين من بين رجليك لفوق راسك في حركة واحدة.',
        'Swing the dumbbells from between your legs up over your head in one movement.',
      ],
    ],
    cue: [
      'القوة من حوضك، ودراعاتك بتوجّه الدمبلين بس.',
      'The power comes from your hips. Your arms only guide the dumbbells.',
    ],
    mistakes: [
      ['تقوّس ضهرك وانت بترفع.', 'Rounding your back as you lift.'],
      ['تزق بكتفك بدل ما تمرجح الدمبلين.', 'Pressing the dumbbells overhead instead of swinging them up.'],
    ],
  },
  wger_1947: {
    ar: 'سناتش بالدمبل',
    en: 'Dumbbell snatch',
    aka: ['dumbbell snatch', 'DB snatch', 'سناتش دمبل'],
    pattern: 'olympic_lift',
    eq: [['dumbbells']],
    tier: 'intermediate',
    load: 'perDumbbell',
    uni: true,
    setup: [
      'اقف ورجليك على عرض كتافك والدمبل بينهم على الأرض.',
      'Stand with your feet shoulder-width apart and one dumbbell between them.',
    ],
    steps: [
      [
        'انزل وامسك الدمبل بإيد واحدة وضهرك مفرود.',
        'Squat down with a flat back and take the dumbbell in one hand.',
      ],
      ['قوم بقوة والدمبل قريب من جسمك.', 'Stand up fast with the dumbbell close to your body.'],
      [
        'وصّل الدمبل فوق راسك لحد ما دراعك يتفرد، ونزّله وبدّل الإيد.',
        'Bring the dumbbell overhead until your arm is straight, lower it and switch hands.',
      ],
    ],
    cue: [
      'الأول ارفع كوعك، وبعدين زق إيدك لفوق بقوة.',
      'Lift your elbow first, then push your hand up fast.',
    ],
    mistakes: [
      ['تمرجح الدمبل بعيد عن جسمك.', 'Swinging the dumbbell away from you.'],
      ['تلفّ ضهرك ناحية الوزن.', 'Twisting towards the weight.'],
    ],
  },
  wger_1087: {
    ar: 'هانج باور كلين بالدمبل',
    en: 'Dumbbell hang power clean',
    aka: ['Dumbbell Hang Power Cleans', 'DB hang clean'],
    pattern: 'olympic_lift',
    eq: [['dumbbells']],
    tier: 'beginner',
    load: 'perDumbbell',
    setup: ['اقف والدمبلين نازلين جنب فخادك.', 'Stand with the dumbbells hanging beside your thighs.'],
    steps: [
      ['ميّل شوية من حوضك بضهر مفرود.', 'Bend a little at your hips with a flat back.'],
      [
        'افرد حوضك بقوة وارفع الدمبلين لكتافك.',
        'Straighten your hips fast and bring the dumbbells to your shoulders.',
      ],
      [
        'استقبل الدمبلين وركبك متنية شوية، وقوم.',
        'Catch the dumbbells with your knees slightly bent, then stand up.',
      ],
    ],
    cue: ['ارفع بقوة حوضك، مش بالباي.', 'Lift with your hips, not your biceps.'],
    mistakes: [
      ['ترفع الدمبلين زي تمرين الباي.', 'Lifting the dumbbells by bending your elbows.'],
      ['الدمبل يخبط في كتفك.', 'Letting the dumbbells bang against your shoulders.'],
    ],
  },
  wger_1525: {
    ar: 'سلام بول (رمي الكورة في الأرض)',
    en: 'Ball slam',
    aka: ['Ball Slams', 'slam ball', 'سلام بول'],
    pattern: 'conditioning',
    eq: [['slam_ball'], ['medicine_ball']],
    tier: 'beginner',
    load: 'perDumbbell',
    logging: 'repsLoad',
    setup: [
      'اقف ورجليك بعرض كتافك والكورة بين إيديك.',
      'Stand with your feet shoulder-width apart and the ball in your hands.',
    ],
    steps: [
      ['ارفع الكورة فوق راسك واطلع على مشط رجليك.', 'Raise the ball overhead and come up onto your toes.'],
      ['ارمي الكورة بقوة على الأرض قدام رجليك.', 'Slam the ball hard into the floor in front of your feet.'],
      ['اتني ركبك وخد الكورة وكرر.', 'Bend your knees, pick up the ball and repeat.'],
    ],
    cue: ['ارمي الكورة بقوة جسمك كله.', 'Throw the ball with your whole body.'],
    mistakes: [
      ['تستخدم كورة بتنط وترجع لك بدل كورة مخصوصة للخبط.', 'Using a bouncy ball instead of a slam ball.'],
      ['تقوّس ضهرك وانت بتشيل الكورة.', 'Rounding your back to pick up the ball.'],
    ],
  },
  dataset_3360: {
    ar: 'مشي الدب',
    en: 'Bear crawl',
    aka: ['bear crawl', 'Bear Walk'],
    pattern: 'locomotion',
    eq: [['bodyweight']],
    tier: 'beginner',
    load: 'bodyweightOnly',
    logging: 'distanceDuration',
    modality: 'calisthenics',
    setup: [
      'انزل على إيديك ومشط رجليك، وركبك مرفوعة عن الأرض شوية.',
      'Get on your hands and the balls of your feet with your knees just off the floor.',
    ],
    steps: [
      [
        'حرّك إيد والرجل العكسية مع بعض بخطوات صغيرة.',
        'Move one hand and the opposite foot together, in small steps.',
      ],
      ['خلّي حوضك واطي وضهرك مفرود.', 'Keep your hips low and your back flat.'],
    ],
    cue: ['اتخيل كوباية مية على ضهرك.', 'Imagine a glass of water on your back.'],
    mistakes: [
      ['حوضك عالي زيادة.', 'Holding your hips too high.'],
      ['تاخد خطوات كبيرة فجسمك يتمرجح.', 'Taking big steps that make you sway.'],
    ],
  },
  wger_675: {
    ar: 'تركيش جت أب',
    en: 'Turkish get-up',
    aka: ['Turkish Get-Up', 'TGU', 'جت اب'],
    pattern: 'getup',
    eq: [['kettlebell'], ['dumbbells']],
    tier: 'intermediate',
    load: 'perDumbbell',
    uni: true,
    setup: [
      'نام على ضهرك. ارفع الوزن فوق كتفك بدراع مفرود، واتني الركبة اللي في نفس الناحية.',
      'Lie on your back. Hold the weight straight up above one shoulder, and bend the knee on that side.',
    ],
    steps: [
      [
        'اطلع على كوعك التاني، وبعدين على إيدك، وعينك على الوزن.',
        'Roll up onto your other elbow, then onto that hand, and keep your eyes on the weight.',
      ],
      [
        'ارفع حوضك وعدّي رجلك المفرودة تحتك لحد ما تبقى على ركبة واحدة.',
        "Lift your hips and bring your straight leg back under you until you're on one knee.",
      ],
      [
        'قوم، وارجع بنفس الخطوات بالعكس وبدّل الناحية.',
        'Stand up, then go back down the same way, step by step, and switch sides.',
      ],
    ],
    cue: ['الأول اتعلم الحركة من غير وزن.', 'Learn the movement without weight first.'],
    mistakes: [
      ['تستعجل وانت نازل.', 'Rushing on the way down.'],
      ['تتني الدراع اللي شايل الوزن.', 'Bending the arm that holds the weight.'],
    ],
  },
  wger_490: {
    ar: 'رينيجيد رو',
    en: 'Renegade row',
    aka: ['Renegade Row'],
    pattern: 'horizontal_pull',
    eq: [['dumbbells'], ['kettlebell']],
    tier: 'intermediate',
    load: 'perDumbbell',
    uni: true,
    setup: [
      'ابدأ من وضع الضغط وإيديك على الدمبلين ورجليك مفتوحة.',
      'Start in a push-up position with your hands on two dumbbells and your feet wide.',
    ],
    steps: [
      ['اسحب دمبل لوسطك من غير ما جسمك يلف.', 'Pull one dumbbell to your hip without turning your body.'],
      ['نزّل الدمبل بالراحة وبدّل الناحية.', 'Lower the dumbbell gently and switch sides.'],
    ],
    cue: ['خلّي حوضك باصص للأرض.', 'Keep your hips facing the floor.'],
    mistakes: [
      ['حوضك بيلف وانت بتسحب.', 'Twisting your hips as you pull.'],
      ['تستخدم دمبلين مدوّرين بيتدحرجوا.', 'Using round dumbbells that roll.'],
    ],
  },
  dataset_0535: {
    ar: 'كلين كيتل بل بإيد واحدة',
    en: 'One-arm kettlebell clean',
    aka: ['kettlebell hang clean', 'KB clean', 'kettlebell clean'],
    pattern: 'olympic_lift',
    eq: [['kettlebell']],
    tier: 'beginner',
    load: 'perDumbbell',
    uni: true,
    setup: [
      'اقف ورجليك أوسع من حوضك، والكيتل بل في إيد واحدة قدام فخادك.',
      'Stand with your feet wider than your hips, the kettlebell in one hand in front of your thighs.',
    ],
    steps: [
      [
        'ميّل من حوضك بضهر مفرود، وسيب الوزن يرجع بين رجليك.',
        'Bend at your hips with a flat back and let the kettlebell swing back between your legs.',
      ],
      [
        'افرد حوضك بقوة وكوعك قريب من ضلوعك.',
        'Straighten your hips fast, keeping your elbow close to your ribs.',
      ],
      [
        'لف إيدك حوالين الوزن لحد ما يستقر عند كتفك.',
        'Turn your hand around the handle until the kettlebell rests at your shoulder.',
      ],
      ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
    ],
    cue: [
      'حوضك هو اللي بيرفع الوزن، ودراعك بيوجّهه بس.',
      'Your hips lift the kettlebell; your arm only guides it.',
    ],
    mistakes: [
      ['الوزن يلف ويخبط في ساعدك.', 'Letting the kettlebell flip over and bang your forearm.'],
      ['تلفّ ضهرك ناحية الوزن.', 'Twisting towards the weight.'],
    ],
  },
  dataset_0552: {
    ar: 'كلين باتنين كيتل بل',
    en: 'Double-kettlebell clean',
    aka: ['kettlebell two arm clean', 'double KB clean'],
    pattern: 'olympic_lift',
    eq: [['kettlebell']],
    tier: 'intermediate',
    load: 'perDumbbell',
    setup: [
      'اقف ورجليك أوسع من حوضك واتنين كيتل بل قدامك على الأرض.',
      'Stand with your feet wider than your hips and two kettlebells on the floor in front of you.',
    ],
    steps: [
      [
        'امسك الوزنين وضهرك مفرود، ومرجحهم لورا بين رجليك.',
        'Keep your back flat, take the kettlebells and swing them back between your legs.',
      ],
      [
        'افرد جسمك بقوة وكوعك قريب من ضلوعك.',
        'Keep your elbows close to your ribs and straighten your hips fast.',
      ],
      [
        'خلّي إيديك تلف حوالين الوزنين لحد ما يستقروا عند كتافك.',
        'Turn your hands around the handles until the kettlebells rest at your shoulders.',
      ],
    ],
    cue: [
      'إيديك هي اللي تلف حوالين الوزنين. ما تسيبهمش يلفوا على إيديك.',
      "Move your hands around the kettlebells; don't let them swing around your hands.",
    ],
    mistakes: [
      ['الوزنين يخبطوا في سواعدك.', 'Letting the kettlebells bang against your forearms.'],
      ['ترفع الوزنين بالباي.', 'Lifting the kettlebells by bending your elbows.'],
    ],
  },
  dataset_0542: {
    ar: 'سناتش بالكيتل بل',
    en: 'Kettlebell snatch',
    aka: ['kettlebell one arm snatch', 'KB snatch'],
    pattern: 'olympic_lift',
    eq: [['kettlebell']],
    tier: 'intermediate',
    load: 'perDumbbell',
    uni: true,
    setup: [
      'اقف والكيتل بل قدامك وامسكه بإيد واحدة.',
      'Stand with the kettlebell in front of you and take it in one hand.',
    ],
    steps: [
      ['مرجح الوزن لورا وافرد جسمك بقوة.', 'Swing the kettlebell back, then straighten your hips fast.'],
      [
        'اسحب كوعك لورا والوزن قريب من جسمك.',
        'Pull your elbow back, keeping the kettlebell close to your body.',
      ],
      [
        'زق إيدك لفوق لحد ما دراعك يتفرد، ونزّل الوزن وبدّل الإيد.',
        'Push your hand up until your arm is straight, lower the kettlebell and switch hands.',
      ],
    ],
    cue: ['ارخي قبضتك والوزن بيلف.', 'Keep your grip loose as the kettlebell turns over.'],
    mistakes: [
      ['الوزن يلف بعيد عن جسمك.', 'Swinging the kettlebell in a wide arc away from you.'],
      ['الوزن بيخبط في ساعدك وهو فوق.', 'Letting the kettlebell bang your forearm at the top.'],
    ],
  },
  wger_1447: {
    ar: 'سناتش (سكوات سناتش)',
    en: 'Snatch (squat snatch)',
    aka: ['Snatch OL', 'snatch', 'full snatch', 'سناتش'],
    pattern: 'olympic_lift',
    eq: BARBELL_OR_BUMPERS,
    tier: 'advanced',
    load: 'barTotal',
    setup: [
      'اقف والبار فوق نص قدمك، وامسكه بقبضة واسعة وضهرك مفرود.',
      'Stand with the bar over the middle of your feet. Take a wide grip and keep your back flat.',
    ],
    steps: [
      [
        'زق الأرض برجليك، وكتافك فوق البار.',
        'Push the floor away with your feet, keeping your shoulders over the bar.',
      ],
      [
        'افرد حوضك بقوة لما البار يوصل لأعلى فخدك.',
        'Straighten your hips fast as the bar reaches the top of your thighs.',
      ],
      [
        'اسحب جسمك تحت البار واستقبله فوق راسك في سكوات كامل وقوم.',
        'Pull yourself under the bar, catch it overhead in a full squat and stand up.',
      ],
    ],
    cue: ['اتعلم الحركة مع مدرب وبار خفيف.', 'Learn the movement with a trainer and a light bar.'],
    mistakes: [
      ['تنتر البار من الأرض.', 'Pulling the bar off the floor suddenly.'],
      ['تستقبل البار وكوعك متني.', 'Catching the bar with bent elbows.'],
    ],
  },
  everkinetic_901: {
    ar: 'أوفرهيد سكوات',
    en: 'Overhead squat',
    aka: ['Overhead Squat with Barbell', 'OHS'],
    pattern: 'squat',
    eq: BARBELL_FROM_RACK,
    tier: 'advanced',
    load: 'barTotal',
    setup: [
      'ارفع البار فوق راسك بقبضة واسعة وافرد كوعك على الآخر.',
      'Hold the bar overhead with a wide grip and straight arms.',
    ],
    steps: [
      [
        'شد بإيديك للجنبين كأنك بتمط البار، وشد بطنك.',
        'Pull outwards on the bar as if to stretch it, and tighten your belly.',
      ],
      [
        'انزل كأنك بتقعد بين ركبك، والبار فوق نص قدمك.',
        'Squat down as if sitting between your knees, with the bar over the middle of your feet.',
      ],
      ['قوم من غير ما دراعاتك تتحرك.', 'Stand up without letting your arms move.'],
    ],
    cue: ['اتعلم الحركة بعصاية الأول.', 'Learn the movement with a stick first.'],
    mistakes: [
      ['البار بينزل لقدام.', 'Letting the bar come forward.'],
      ['كعبك بيترفع.', 'Letting your heels lift.'],
    ],
  },
  dataset_0776: {
    ar: 'سناتش بول',
    en: 'Snatch pull',
    aka: ['snatch pull'],
    pattern: 'olympic_lift',
    eq: BARBELL_OR_BUMPERS,
    tier: 'intermediate',
    load: 'barTotal',
    setup: [
      'اقف والبار فوق نص قدمك، وامسكه بقبضة واسعة وضهرك مفرود.',
      'Stand with the bar over the middle of your feet. Take a wide grip and keep your back flat.',
    ],
    steps: [
      [
        'زق الأرض برجليك والبار قريب من جسمك.',
        'Push the floor away with your feet, keeping the bar close to your legs.',
      ],
      ['سرّع لما البار يعدّي ركبك.', 'Speed up as the bar passes your knees.'],
      [
        'افرد جسمك كله وارفع كتافك، ودراعاتك مفرودة.',
        'Straighten your whole body and raise your shoulders with straight arms.',
      ],
    ],
    cue: ['اقف مفرود في الآخر والبار عند حوضك.', 'Finish standing tall with the bar at your hips.'],
    mistakes: [
      ['تتني دراعاتك.', 'Bending your arms.'],
      ['البار بيبعد عن جسمك.', 'Letting the bar move away from you.'],
    ],
  },
  wger_1438: {
    ar: 'كلين (سكوات كلين)',
    en: 'Clean (squat clean)',
    aka: ['Clean', 'squat clean', 'كلين'],
    pattern: 'olympic_lift',
    eq: BARBELL_OR_BUMPERS,
    tier: 'advanced',
    load: 'barTotal',
    setup: [
      'اقف والبار فوق نص قدمك وقبضتك برا رجليك بشوية.',
      'Stand with the bar over the middle of your feet and hold it with your hands just outside your legs.',
    ],
    steps: [
      [
        'زق الأرض برجليك، وكتافك فوق البار.',
        'Push the floor away with your feet, keeping your shoulders over the bar.',
      ],
      ['افرد حوضك بقوة والبار عند فخدك.', 'Straighten your hips fast as the bar reaches your thighs.'],
      [
        'اسحب جسمك تحت البار واستقبله على كتافك في سكوات كامل وقوم.',
        'Pull yourself under the bar, catch it on your shoulders in a full squat and stand up.',
      ],
    ],
    cue: ['لف كوعك لقدام بسرعة.', 'Turn your elbows forward fast.'],
    mistakes: [
      ['تسحب بدراعاتك بدري.', 'Pulling with your arms too early.'],
      ['كوعك واطي وانت بتستقبل البار.', 'Catching the bar with your elbows too low.'],
    ],
  },
  wger_683: {
    ar: 'باور كلين',
    en: 'Power clean',
    aka: ['Power Clean', 'باور كلين'],
    pattern: 'olympic_lift',
    eq: BARBELL_OR_BUMPERS,
    tier: 'intermediate',
    load: 'barTotal',
    setup: [
      'اقف والبار فوق نص قدمك وقبضتك برا رجليك بشوية.',
      'Stand with the bar over the middle of your feet and hold it with your hands just outside your legs.',
    ],
    steps: [
      ['زق الأرض برجليك وضهرك مفرود.', 'Push the floor away with your feet, keeping your back flat.'],
      ['افرد حوضك بقوة والبار قريب من جسمك.', 'Straighten your hips fast with the bar close to your body.'],
      [
        'استقبل البار على كتافك وانت نازل ربع سكوات، وقوم.',
        'Catch the bar on your shoulders in a quarter squat and stand up.',
      ],
    ],
    cue: ['استقبل البار على كتافك من قدام.', 'Catch the bar on the front of your shoulders.'],
    mistakes: [
      ['ترفع البار زي تمرين الباي.', 'Lifting the bar by bending your elbows.'],
      ['تنزل ورجليك مفتوحة زيادة.', 'Landing with your feet too wide.'],
    ],
  },
  wger_1446: {
    ar: 'كلين آند جيرك',
    en: 'Clean and jerk',
    aka: ['Clean and Jerk OL', 'C&J', 'كلين اند جيرك'],
    pattern: 'olympic_lift',
    eq: BARBELL_OR_BUMPERS,
    tier: 'advanced',
    load: 'barTotal',
    setup: [
      'اقف والبار فوق نص قدمك وقبضتك برا رجليك بشوية.',
      'Stand with the bar over the middle of your feet and hold it with your hands just outside your legs.',
    ],
    steps: [
      [
        'اسحب البار لفوق بسرعة واستقبله على كتافك، وقوم.',
        'Pull the bar up fast, catch it on your shoulders and stand up.',
      ],
      ['خد نفس، وبعدين اظبط رجليك وقبضتك من تاني.', 'Take a breath, then set your feet and your grip again.'],
      [
        'اتني ركبك شوية وزق البار فوق راسك، واستقبله ودراعاتك مفرودة على الآخر.',
        'Bend your knees a little, push the bar overhead and catch it with straight arms.',
      ],
    ],
    cue: ['خد نفس بين الحركتين.', 'Take a breath between the two lifts.'],
    mistakes: [
      ['تبدأ الجيرك قبل ما تتوازن.', "Starting the jerk before you're steady."],
      ['كوعك بينزل وانت بتتني ركبك.', 'Letting your elbows drop as you bend your knees.'],
    ],
  },
  wger_478: {
    ar: 'بوش بريس',
    en: 'Push press',
    aka: ['Push Press', 'بوش برس'],
    pattern: 'vertical_push',
    eq: BARBELL_FROM_RACK,
    tier: 'intermediate',
    load: 'barTotal',
    logging: 'repsLoad',
    modality: 'resistance',
    setup: [
      'خد البار من الراك على كتافك من قدام، ورجليك تحت حوضك.',
      'Take the bar from the rack onto the front of your shoulders with your feet under your hips.',
    ],
    steps: [
      ['اتني ركبك شوية، وجسمك معدول.', 'Keep your body upright and bend your knees slightly.'],
      ['زق البار لفوق بقوة رجليك.', 'Use your legs to push the bar up.'],
      [
        'كمّل زق البار لحد ما دراعاتك تتفرد على الآخر، ونزّله بتحكم.',
        'Press until your arms are straight, then lower the bar under control.',
      ],
    ],
    cue: ['اتني ركبك مرة واحدة بس في كل عدّة.', 'Bend your knees only once in each rep.'],
    mistakes: [
      ['صدرك بيميل لقدام وانت بتتني ركبك.', 'Leaning forward as you bend your knees.'],
      ['تتني ضهرك لورا وانت بتزق.', 'Arching your back as you press.'],
    ],
  },
};
