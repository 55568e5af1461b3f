import type { CatalogPatchRow } from './catalog-patch-row';

/** What makes a whole workout of one kettlebell, a pair of dumbbells, or a bar without a rack. */
export const HOME_ROWS: Readonly<Record<string, CatalogPatchRow>> = {
  dataset_0541: {
    ar: 'منشار كيتل بل',
    en: 'One-arm kettlebell row',
    pattern: 'horizontal_pull',
    eq: [['kettlebell']],
    load: 'perDumbbell',
    logging: 'repsLoad',
    uni: true,
    setup: [
      'امسك الكيتل بل بإيد واحدة وقدّم رجل الناحية التانية خطوة، وميّل لقدام من حوضك بضهر مفرود. اسند إيدك الفاضية على فخدك أو على كرسي.',
      'Hold the kettlebell in one hand, step forward with the opposite foot and bend at the hips with a flat back. Rest your free hand on your thigh or a chair.',
    ],
    steps: [
      [
        'اسحب الكيتل بل لوسطك، وكوعك جنب جسمك.',
        'Pull the kettlebell to your waist with your elbow close to your body.',
      ],
      ['نزّل الوزن بالراحة لحد ما دراعك يتفرد.', 'Lower the weight slowly until your arm is straight.'],
      ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
    ],
    cue: ['اسحب بكوعك، مش بإيدك.', 'Pull with your elbow, not your hand.'],
    mistakes: [
      ['كتفك يلف لفوق وانت بتسحب.', 'Twisting your shoulder up as you pull.'],
      ['ضهرك يتقوّس مع التعب.', 'Rounding your back as you get tired.'],
    ],
    breathing: [
      'طلّع النفس وانت بتسحب، وخد نفس وانت بتنزّل الوزن.',
      'Breathe out as you pull and in as you lower the weight.',
    ],
  },
  wger_1612: {
    ar: 'ديدلفت سومو كيتل بل',
    en: 'Kettlebell sumo deadlift',
    pattern: 'hinge',
    eq: [['kettlebell']],
    load: 'perDumbbell',
    logging: 'repsLoad',
    setup: [
      'اقف ورجليك أوسع من كتافك وصوابعها لبرا، والكيتل بل على الأرض بين كعوبك.',
      'Stand with your feet wide, your toes turned out and the kettlebell on the floor between your heels.',
    ],
    steps: [
      ['ارجع بحوضك وامسك المقبض بإيديك الاتنين.', 'Push your hips back and take the handle in both hands.'],
      ['زق الأرض برجليك وقوم وضهرك مستقيم.', 'Push the floor away and stand up with a flat back.'],
      ['ارجع بحوضك وانزل بالراحة.', 'Push your hips back and lower the kettlebell slowly.'],
    ],
    cue: [
      'صدرك مرفوع وركبك على خط صوابع رجليك.',
      'Keep your chest up and your knees in line with your toes.',
    ],
    mistakes: [
      ['حوضك يطلع قبل صدرك.', 'Letting your hips rise before your chest.'],
      ['ركبك بتدخل لجوه.', 'Letting your knees fall inwards.'],
    ],
    breathing: ['خد نفسك تحت، وطلّعه وانت بتقوم.', 'Breathe in at the bottom and out as you stand up.'],
  },
  wger_1734: {
    ar: 'لانج لورا بالكيتل بل',
    en: 'Kettlebell reverse lunge',
    aka: ['لانج كيتل بل', 'Kettlebell lunge'],
    pattern: 'lunge',
    eq: [['kettlebell']],
    load: 'perDumbbell',
    logging: 'repsLoad',
    uni: true,
    setup: [
      'اقف ورجليك بعرض حوضك، وامسك مقبض الكيتل بل من الجنبين قدام صدرك.',
      'Stand with your feet hip-width apart and hold the kettlebell by the sides of its handle in front of your chest.',
    ],
    steps: [
      [
        'خد خطوة واسعة لورا وانزل لحد ما ركبتك اللي ورا تقرب من الأرض.',
        'Take a long step back and go down until your back knee is close to the floor.',
      ],
      ['زق الأرض بالرجل اللي قدام وارجع اقف.', 'Push with your front leg to stand up again.'],
      ['خلّص عدّاتك وبدّل رجلك.', 'Finish your reps, then change legs.'],
    ],
    cue: ['صدرك مرفوع ووزنك على الرجل اللي قدام.', 'Keep your chest up and your weight on the front leg.'],
    mistakes: [
      [
        'تاخد خطوة قصيرة، فركبتك اللي قدام تعدّي صوابع رجلك بكتير.',
        'Taking such a short step that your front knee goes far past your toes.',
      ],
      ['ركبتك اللي قدام تدخل لجوه.', 'Letting your front knee fall inwards.'],
    ],
    breathing: ['خد نفسك وانت نازل، وطلّعه وانت طالع.', 'Breathe in on the way down and out on the way up.'],
  },
  wger_1641: {
    ar: 'ديدلفت كيتل بل برجل واحدة',
    en: 'Single-leg kettlebell deadlift',
    pattern: 'hinge',
    eq: [['kettlebell']],
    load: 'perDumbbell',
    logging: 'repsLoad',
    uni: true,
    tier: 'intermediate',
    setup: [
      'اقف على رجل واحدة وركبتها متنية شوية، والكيتل بل في إيد الناحية التانية.',
      'Stand on one leg with the knee slightly bent, the kettlebell in the opposite hand.',
    ],
    steps: [
      [
        'ارجع بحوضك والكيتل بل نازل جنب الرجل اللي واقف عليها، ورجلك التانية طالعة لورا.',
        'Push your hips back as the kettlebell goes down along your standing leg and the other leg rises behind you.',
      ],
      ['زق حوضك لقدام لحد ما تقف معدول.', 'Push your hips forward until you stand tall.'],
      ['خلّص عدّاتك وبدّل رجلك.', 'Finish your reps, then change legs.'],
    ],
    cue: [
      'حوضك باصص للأرض، مش مفتوح للجنب.',
      "Keep your hips facing the floor and don't let them turn out to the side.",
    ],
    mistakes: [
      ['ضهرك يتقوّس وانت نازل.', 'Rounding your back on the way down.'],
      ['تستعجل فتوازنك يضيع.', 'Going so fast that you lose your balance.'],
    ],
    breathing: ['خد نفسك وانت نازل، وطلّعه وانت طالع.', 'Breathe in on the way down and out on the way up.'],
  },
  dataset_1298: {
    ar: 'ضغط كيتل بل أرضي بإيد واحدة',
    en: 'One-arm kettlebell floor press',
    pattern: 'horizontal_push',
    eq: [['kettlebell']],
    load: 'perDumbbell',
    logging: 'repsLoad',
    uni: true,
    setup: [
      'نام على ضهرك وركبك متنية. ارفع الكيتل بل لجنب صدرك بإيديك الاتنين، وبعدين امسكه بإيد واحدة.',
      'Lie on your back with your knees bent. Bring the kettlebell to the side of your chest with both hands, then hold it in one hand.',
    ],
    steps: [
      [
        'زق الكيتل بل لفوق لحد ما دراعك يتفرد فوق صدرك.',
        'Press the kettlebell up until your arm is straight above your chest.',
      ],
      [
        'نزّل الكيتل بل بالراحة لحد ما كوعك يلمس الأرض.',
        'Lower the kettlebell slowly until your elbow touches the floor.',
      ],
      ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
    ],
    cue: [
      'رسغك مفرود والكيتل بل ساند على ساعدك.',
      'Keep your wrist straight and rest the kettlebell on your forearm.',
    ],
    mistakes: [
      ['تتني رسغك لورا.', 'Letting your wrist bend back.'],
      ['كوعك مفتوح بعيد عن جسمك.', 'Letting the elbow go far out to the side.'],
    ],
    breathing: [
      'طلّع النفس وانت بتزق، وخد نفس وانت بتنزّل الوزن.',
      'Breathe out as you press and in as you lower the weight.',
    ],
  },
  dataset_0539: {
    ar: 'كتف كيتل بل بإيد واحدة',
    en: 'One-arm kettlebell press',
    pattern: 'vertical_push',
    eq: [['kettlebell']],
    load: 'perDumbbell',
    logging: 'repsLoad',
    uni: true,
    setup: [
      'اقف ورجليك على عرض الحوض، والكيتل بل عند كتفك ساند على ساعدك ورسغك مفرود.',
      'Stand with your feet hip-width apart and hold the kettlebell at your shoulder, resting on your forearm, with your wrist straight.',
    ],
    steps: [
      [
        'شد بطنك وزق الكيتل بل لفوق لحد ما دراعك يتفرد.',
        'Tighten your belly and press the kettlebell up until your arm is straight.',
      ],
      ['نزّل الكيتل بل بالراحة لكتفك.', 'Lower the kettlebell slowly to your shoulder.'],
      ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
    ],
    cue: ['اقف معدول وانت بتزق.', 'Stand tall as you press.'],
    mistakes: [
      ['جسمك يميل بعيد عن الكيتل بل.', 'Leaning away from the kettlebell.'],
      ['ضهرك يتقوّس لورا.', 'Arching your back.'],
    ],
    breathing: [
      'طلّع النفس وانت بتزق، وخد نفس وانت بتنزّل الوزن.',
      'Breathe out as you press and in as you lower the weight.',
    ],
  },
  wger_974: {
    ar: 'باي كيتل بل بالإيدين',
    en: 'Two-hand kettlebell curl',
    pattern: 'elbow_flexion',
    eq: [['kettlebell']],
    load: 'perDumbbell',
    logging: 'repsLoad',
    setup: [
      'اقف مفرود وامسك المقبض من الجنبين بإيديك الاتنين، والكيتل بل قدام فخادك.',
      'Stand tall with the kettlebell in front of your thighs, holding the sides of its handle with both hands.',
    ],
    steps: [
      ['اتني كوعك وارفع الكيتل بل لحد صدرك.', 'Bend your elbows and lift the kettlebell to your chest.'],
      [
        'نزّل الكيتل بل بالراحة لحد ما دراعاتك تتفرد.',
        'Lower the kettlebell slowly until your arms are straight.',
      ],
    ],
    cue: ['ثبّت كوعك جنب جسمك.', 'Keep your elbows by your sides.'],
    mistakes: [
      ['جسمك يميل لورا مع الرفعة.', 'Leaning back as you lift.'],
      ['كوعك يطلع لقدام.', 'Letting your elbows drift forward.'],
    ],
    breathing: ['طلّع النفس وانت بترفع، وخد نفس وانت بتنزّل.', 'Breathe out as you lift and in as you lower.'],
  },
  dataset_0292: {
    ar: 'منشار دمبل وإيدك على فخدك',
    en: 'Hand-supported dumbbell row',
    pattern: 'horizontal_pull',
    eq: [['dumbbells']],
    load: 'perDumbbell',
    logging: 'repsLoad',
    uni: true,
    setup: [
      'خد خطوة لقدام والدمبل في إيد، وميّل من حوضك بضهر مستقيم. اسند إيدك الفاضية على فخدك أو على كرسي.',
      'Hold a dumbbell in one hand, take a step forward and bend at the hips with a flat back. Rest your free hand on your thigh or a chair.',
    ],
    steps: [
      [
        'اسحب الدمبل لوسطك وكوعك جنب جسمك.',
        'Pull the dumbbell to your waist with your elbow close to your body.',
      ],
      ['نزّل الوزن بالراحة لحد ما دراعك يتفرد.', 'Lower the weight slowly until your arm is straight.'],
      ['خلّص عدّاتك وبدّل إيدك.', 'Finish your reps, then change arms.'],
    ],
    cue: ['اسحب بكوعك، مش بإيدك.', 'Pull with your elbow, not your hand.'],
    mistakes: [
      ['كتفك يلف لفوق وانت بتسحب.', 'Twisting your shoulder up as you pull.'],
      ['ضهرك يتقوّس مع التعب.', 'Rounding your back as you get tired.'],
    ],
    breathing: [
      'طلّع النفس وانت بتسحب، وخد نفس وانت بتنزّل الوزن.',
      'Breathe out as you pull and in as you lower the weight.',
    ],
  },
  dataset_0046: {
    ar: 'هاك سكوات بالبار',
    en: 'Barbell hack squat',
    pattern: 'squat',
    eq: [['barbell', 'plates']],
    load: 'barTotal',
    logging: 'repsLoad',
    tier: 'intermediate',
    setup: [
      'اقف وتحت كل كعب طارة رفيعة، ورجليك على عرض الحوض والبار على الأرض ورا كعبك.',
      'Stand with your feet hip-width apart, a thin plate under each heel and the bar on the floor right behind you.',
    ],
    steps: [
      [
        'انزل وصدرك مرفوع وامسك البار اللي وراك، وكفوفك لورا.',
        'Squat down with your chest up and take hold of the bar behind you, palms facing back.',
      ],
      [
        'زق الأرض وقوم والبار قريب من رجليك.',
        'Push the floor away and stand up with the bar close to your legs.',
      ],
      [
        'نزّل البار بالراحة لحد ما الطارات تلمس الأرض.',
        'Lower the bar slowly until the plates touch the floor.',
      ],
    ],
    cue: ['صدرك مرفوع ووزنك على قدمك كلها.', 'Keep your chest up and your weight on your whole foot.'],
    mistakes: [
      ['حوضك يطلع قبل صدرك.', 'Letting your hips rise before your chest.'],
      ['البار يبعد لورا ويشدك معاه.', 'Letting the bar drift back and pull you with it.'],
    ],
    breathing: ['خد نفسك تحت، وطلّعه وانت بتقوم.', 'Breathe in at the bottom and out as you stand up.'],
  },
};
