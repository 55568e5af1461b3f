/*
 * Gives each kind of stretch a starting position and a few short steps in Arabic and English,
 * chosen by words in its name. Patterns aren't tied to whole words, so "delt" also fits "deltoid",
 * and a short new pattern may catch more names than expected. Order decides between overlapping
 * entries: "intermediate hip flexor" stands above "hip flexor", because every name that fits the
 * first fits the second too and would never reach it from below. The last entry has no `when` and
 * holds general advice for a name such as "full body stretch", so new entries belong above it.
 */
import type { Move, Phrase } from './phrases';

/**
 * Last step of stretches that work both sides at once or have no sides, such as the cobra, the
 * butterfly or lowering the chin to the chest. The same phrase is shared by all of them, so new
 * wording here reaches each one. The 20 to 30 seconds are written in both languages here and again
 * in `HOLD_AND_SWITCH`, so a new duration means four changes. Stretches with another rhythm don't
 * use it and end with their own count, breaths or time, like the wall slide with its 8 to 10
 * repeats.
 */
const HOLD: Phrase = [
  'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس بهدوء.',
  'Hold for 20 to 30 seconds while you breathe calmly.',
];
/**
 * Last step of stretches whose earlier steps describe one side only, such as one arm across the
 * chest or one leg behind. Ending those with `HOLD` would leave the other side out. "seated calf
 * stretch" reaches the seated calf entry before the general calf one, so it gets a straight leg, a
 * gentle pull on the foot and then this step, not the lean on a wall. "Change sides" names no
 * limb, so it serves neck, arms and legs alike. It's a whole step by itself and takes the place of
 * `HOLD`, so an entry needs just one of the two.
 */
const HOLD_AND_SWITCH: Phrase = [
  'اثبت من ٢٠ لـ٣٠ ثانية وانت بتتنفس، وبدّل الناحية.',
  'Hold for 20 to 30 seconds while you breathe, then change sides.',
];

/** Stretches by the words of their names; a more particular one stands before the general one. */
export const STRETCH_TEXTS: readonly Move[] = [
  {
    when: /levator/,
    start: ['اقعد أو اقف مفرود وكتافك مرتاحة.', 'Sit or stand tall with relaxed shoulders.'],
    steps: [
      [
        'لف راسك نص المسافة على ناحية وانزل بدقنك ناحية باطك لحد ما تحس بشد خفيف ورا رقبتك.',
        'Turn your head halfway to one side and lower your chin towards your armpit until you feel a light stretch in the back of your neck.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /back.(?:of.)?neck/,
    start: ['اقعد أو اقف مفرود وكتافك مرتاحة.', 'Sit or stand tall with relaxed shoulders.'],
    steps: [
      [
        'نزّل دقنك بالراحة ناحية صدرك لحد ما تحس بشد خفيف في رقبتك من ورا.',
        'Lower your chin slowly towards your chest until you feel a light stretch in the back of your neck.',
      ],
      HOLD,
    ],
  },
  {
    when: /front.(?:of.)?neck/,
    start: ['اقعد أو اقف مفرود وكتافك لتحت.', 'Sit or stand tall with your shoulders down.'],
    steps: [
      [
        'ارفع دقنك لفوق بالراحة لحد ما تحس بشد خفيف في رقبتك من قدام، ووقّف لو دُخت.',
        'Lift your chin slowly until you feel a light stretch in the front of your neck. Stop if you feel dizzy.',
      ],
      HOLD,
    ],
  },
  {
    when: /neck/,
    start: ['اقعد أو اقف مفرود وكتافك مرتاحة.', 'Sit or stand tall with relaxed shoulders.'],
    steps: [
      [
        'ميّل راسك على الجنب وإيدك ساندة عليها من غير شد.',
        'With one hand resting on your head, tilt your head to that side without pulling.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /prayer|butchers/,
    start: [
      'انزل على ركبك قدام بنش واسند كوعك عليه وكفوفك على بعض.',
      'Kneel in front of a bench with your elbows on it and your palms together.',
    ],
    steps: [
      [
        'نزّل صدرك بين دراعاتك لحد ما تحس بشد في الجنبين والكتاف.',
        'Let your chest come down between your arms until you feel a stretch in your sides and shoulders.',
      ],
      HOLD,
    ],
  },
  {
    when: /triceps/,
    start: [
      'ارفع دراع واتنيه لحد ما إيدك تنزل ورا راسك.',
      'Raise one arm and bend your elbow so that your hand drops behind your head.',
    ],
    steps: [
      ['زق كوعك لورا بالراحة بإيدك التانية.', 'Push that elbow back gently with your other hand.'],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /biceps/,
    start: [
      'اقف وجنبك للحيطة، وحط كفك عليها ورا جسمك في مستوى كتفك.',
      'Stand sideways to a wall with your palm on it behind you at shoulder height.',
    ],
    steps: [
      [
        'لف جسمك بعيد عن الحيطة ودراعك مفرود لحد ما تحس بشد في الباي.',
        'Keep your arm straight and turn away from the wall until you feel a stretch in your biceps.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /soleus/,
    start: [
      'اقف قدام حيطة وحط رجل ورا التانية، وكعوبك على الأرض.',
      'Face a wall with one foot behind the other and both heels down.',
    ],
    steps: [
      [
        'اتني ركبك الاتنين بالراحة لحد ما تحس بشد في أسفل سمانة الرجل اللي ورا.',
        'Bend both knees slowly until you feel a stretch in the lower calf of the back leg.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /hamstring and calf|hamstring stretch with band|big toe/,
    start: [
      'نام على ضهرك أو اقف ولف حزام أو فوطة حوالين مشط رجلك.',
      'Lie on your back or stand, and loop a strap or towel around the ball of your foot.',
    ],
    steps: [
      [
        'ارفع رجلك مفرودة واسحبها ناحيتك بالراحة لحد ما تحس بشد في فخدك من ورا.',
        'Raise that leg, keeping it straight, and pull it gently towards you until you feel a stretch in the back of your thigh.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /(?:sitting|seated) cal(?:f|ves)|with rope|plantarflexion|tibialis|lying calves/,
    start: [
      'اقعد ورجلك مفرودة ولف حبل أو فوطة حوالين مشطها، أو خلّي حد يمسك مشط رجلك.',
      'Sit with one leg straight and a rope or towel around the ball of that foot, or let a partner hold the foot.',
    ],
    steps: [
      [
        'هات مشط رجلك ناحيتك بالراحة وركبتك مفرودة.',
        'Keep your knee straight and gently pull your foot towards you.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /peroneals/,
    start: [
      'اقعد وافرد رجل واحدة، ولف حبل حوالين مشطها.',
      'Sit with one leg straight and a rope around the ball of that foot.',
    ],
    steps: [
      [
        'اسحب الحبل بالراحة عشان يلف مشط رجلك لجوه، لحد ما تحس بشد في قصبة رجلك من برا.',
        'Pull the rope gently to turn your foot inwards until you feel a stretch on the outside of your shin.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /cal(?:f|ves)/,
    start: [
      'اسند على حيطة، ورجّع رجل واحدة لورا مفرودة وكعبها على الأرض.',
      'Lean on a wall with one leg straight behind you and that heel on the floor.',
    ],
    steps: [
      [
        'ميّل لقدام لحد ما تحس بشد في سمانة الرجل اللي ورا.',
        'Lean forward until you feel a stretch in the calf of your back leg.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /pancake|wide[- ]angle/,
    start: [
      'افتح رجليك على قد ما يريّحك، واقف أو قاعد، وضهرك مفرود.',
      'Open your legs as wide as is comfortable, standing or sitting, with a straight back.',
    ],
    steps: [
      [
        'ميّل لقدام من حوضك مش من ضهرك، وإيديك قدامك.',
        'Lean forward from your hips, not your back, with your hands in front of you.',
      ],
      HOLD,
    ],
  },
  {
    when: /intermediate hip flexor/,
    start: [
      'انزل على ركبة واحدة ولف حزام حوالين مشط الرجل اللي ورا.',
      'Kneel on one knee and loop a strap around the foot behind you.',
    ],
    steps: [
      [
        'اسحب الحزام فوق كتفك وقدّم حوضك لحد ما تحس بشد في فخدك من قدام.',
        'Pull the strap over your shoulder and move your hips forward until you feel a stretch in the front of your thigh.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /couch|rear-foot/,
    start: [
      'انزل على ركبة واحدة ووش رجلك اللي ورا مسنود على بنش أو كنبة، ورجلك التانية قدامك.',
      'Kneel with your back to a bench or couch, rest the top of one foot on it and put the other foot flat on the floor in front of you.',
    ],
    steps: [
      [
        'ارفع صدرك وشد مؤخرتك لحد ما تحس بشد في فخدك من قدام.',
        'Lift your chest and squeeze your glutes until you feel a stretch in the front of your thigh.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /pulse/,
    start: [
      'شد أستيك أو فوطة بين إيديك فوق راسك، وخد خطوة واسعة وانزل لانج.',
      'Hold a band or towel above your head, pull it tight between your hands, and step into a long lunge.',
    ],
    steps: [
      ['اطلع وانزل بحركات صغيرة وضهرك مفرود.', 'Move up and down a little, keeping your back straight.'],
      ['بعد ١٠ عدّات بدّل رجلك.', 'After ten small moves, change legs.'],
    ],
  },
  {
    when: /greatest|lunge with twist/,
    start: [
      'خد خطوة طويلة لقدام وحط إيديك على الأرض جنب رجلك اللي قدام من جوه.',
      'Take a long step forward and put your hands on the floor by the inner side of that foot.',
    ],
    steps: [
      [
        'لف صدرك وارفع دراع نفس الناحية للسقف، واتنفس مرتين.',
        'Turn your chest, reach one arm to the ceiling and hold for two breaths.',
      ],
      ['نزّل دراعك وبدّل رجلك.', 'Bring your arm down and change legs.'],
    ],
  },
  {
    when: /weighted stretch lunge/,
    start: [
      'امسك وزن خفيف في إيديك وخد خطوة طويلة لقدام.',
      'Hold a light weight in your hands and take a long step forward.',
    ],
    steps: [
      [
        'انزل بالراحة لحد ما تحس بشد في حوضك من قدام، واثبت لحد ما تاخد نفسين.',
        'Go down slowly until you feel a stretch in the front of your hip, then stay there for two breaths.',
      ],
      ['ارجع اقف وبدّل رجلك.', 'Stand up again and change legs.'],
    ],
  },
  {
    when: /hip flexor|runners lunge/,
    start: [
      'انزل على ركبة واحدة ورجلك التانية قدامك، وركبك الاتنين متنية بزاوية قايمة.',
      'Kneel on one knee with the other foot in front and both knees at right angles.',
    ],
    steps: [
      [
        'شد مؤخرتك وقدّم حوضك شوية لحد ما تحس بشد فيه من قدام.',
        'Squeeze your glute and move your hips forward a little until you feel a stretch at the front of your hip.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /split/,
    start: [
      'انزل على ركبك وافرد رجل قدامك، وإيديك على الأرض أو على مكعبات يوجا.',
      'Kneel and slide one straight leg forward, with your hands on the floor or on yoga blocks.',
    ],
    steps: [
      [
        'زحلق رجلك لقدام بالراحة على قد ما يريّحك، وحوضك باصص لقدام.',
        'Let your front leg slide forward slowly, only as far as is comfortable, with your hips facing forward.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /hamstring|sit & reach|runners stretch|chair leg/,
    start: [
      'حط كعبك قدامك أو ارفعه على حاجة واطية، وركبتك مفرودة بس مش على الآخر.',
      'Put one heel in front of you, on the floor or on something low, and keep that knee almost straight.',
    ],
    steps: [
      [
        'ميّل لقدام من حوضك بضهر مفرود لحد ما تحس بشد في رجلك من ورا.',
        'Lean forward from your hips with a flat back until you feel a stretch in the back of your leg.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /cobra|upward facing dog/,
    start: [
      'نام على بطنك وكفوفك على الأرض تحت كتافك.',
      'Lie face down with your palms on the floor under your shoulders.',
    ],
    steps: [
      [
        'ارفع صدرك بالراحة وحوضك على الأرض، ووقّف لو أسفل ضهرك وجعك.',
        'Lift your chest slowly with your hips on the floor, and stop if your lower back hurts.',
      ],
      HOLD,
    ],
  },
  {
    when: /rectus femoris|quad|squad/,
    start: [
      'اقف، أو نام على جنبك أو بطنك، واتني ركبتك وامسك كاحلك من ورا، أو خلّي حد يساعدك.',
      'Stand, or lie on your side or stomach. Hold your ankle behind you, or let a partner hold it for you.',
    ],
    steps: [
      [
        'خلّي ركبك جنب بعض، وقرّب كعبك من مؤخرتك لحد ما تحس بشد في فخدك من قدام.',
        'Keep your knees together and bring your top heel towards your glutes until you feel a stretch in the front of your thigh.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /bretzel/,
    start: [
      'نام على جنبك واتني ركبتك اللي فوق ناحية صدرك، وامسك كاحل رجلك التانية من ورا.',
      'Lie on your side, pull your top knee towards your chest, and hold the ankle of your bottom leg behind you.',
    ],
    steps: [
      [
        'لف صدرك بالراحة ناحية السقف وركبتك اللي قدامك لسه على الأرض.',
        'Turn your chest slowly to the ceiling while the knee in front of you stays on the floor.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /knee to chest|hug/,
    start: ['نام على ضهرك.', 'Lie on your back.'],
    steps: [
      [
        'هات ركبة واحدة أو ركبك الاتنين لصدرك، واحضنها بالراحة لحد ما أسفل ضهرك يرتاح.',
        'Pull one or both knees to your chest and hold them gently until your lower back relaxes.',
      ],
      HOLD,
    ],
  },
  {
    when: /iron cross|torso rotation|spine stretch/,
    start: [
      'نام على ضهرك وركبك متنية ودراعاتك مفرودة على الجنبين.',
      'Lie on your back with your knees bent and your arms out to the sides.',
    ],
    steps: [
      [
        'نزّل ركبك الاتنين على ناحية واحدة بالراحة، وكتافك على الأرض.',
        'Keep your shoulders on the floor and lower your knees slowly to one side.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /back stretch \(pyramid|lower back stretch|upper back stretch|seated lower back/,
    start: [
      'اقعد أو انزل على ركبك وميّل لقدام ودراعاتك ممدودة قدامك، وممكن تسندها على كورة التوازن.',
      'Sit or kneel and stretch your arms out in front, resting them on a stability ball if you have one.',
    ],
    steps: [
      ['قوّس ضهرك لفوق بالراحة وسيب راسك تنزل.', 'Round your back slowly and let your head hang.'],
      HOLD,
    ],
  },
  {
    when: /sleeper/,
    start: [
      'نام على جنبك، ومد دراعك اللي تحت لقدام واتني كوعك بزاوية قايمة، وإيدك لفوق وكفك ناحية رجليك.',
      'Lie on your side with your bottom arm out in front of you and that elbow at a right angle, your hand pointing up and your palm facing your feet.',
    ],
    steps: [
      [
        'زق ساعدك ناحية الأرض بالراحة بإيدك التانية، ووقّف قبل الوجع.',
        'Push your forearm gently towards the floor with the other hand, and stop before it hurts.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /external rotation/,
    start: [
      'اقعد وارفع ركبة واحدة. امسك وزن خفيف بإيد، واسند كوعها على الركبة دي وهو متني بزاوية قايمة.',
      'Sit with one knee up and rest your elbow on it. Bend that arm to a right angle and hold a light weight in the hand.',
    ],
    steps: [
      [
        'سيب ساعدك ينزل لجوه بالراحة وكوعك متني زي ما هو، لحد ما تحس بشد خفيف، وارفعه تاني.',
        'Keep your elbow bent and let your forearm come down slowly inwards until you feel a light stretch, then raise it again.',
      ],
      ['كرر بالراحة، وبدّل الدراع.', 'Repeat slowly, then change arms.'],
    ],
  },
  {
    when: /dynamic chest/,
    start: [
      'اقف وافتح دراعاتك على الجنبين في مستوى كتافك.',
      'Stand with your arms out to the sides at shoulder height.',
    ],
    steps: [
      [
        'ضم دراعاتك قدامك، وافتحها تاني لحد ما تحس بشد خفيف في صدرك.',
        'Cross your arms in front of you, then open them until you feel a light stretch in your chest.',
      ],
      ['كرر بسلاسة من غير نتر.', 'Repeat smoothly, without sudden movements.'],
    ],
  },
  {
    when: /behind head/,
    start: ['اقعد معدول وشبّك إيديك ورا راسك.', 'Sit tall with your hands clasped behind your head.'],
    steps: [
      ['افتح كوعك لورا بالراحة، أو خلّي حد يساعدك.', 'Move your elbows back gently, or let a partner help.'],
      HOLD,
    ],
  },
  {
    when: /back pec/,
    start: [
      'اقف وامسك عمود أو حلق باب بإيديك ودراعاتك مفرودة.',
      'Stand and hold a post or door frame with straight arms.',
    ],
    steps: [
      [
        'ارجع بحوضك لورا ونزّل صدرك بين دراعاتك.',
        'Push your hips back and let your chest come down between your arms.',
      ],
      HOLD,
    ],
  },
  {
    when: /with (?:exercise|stability) ball/,
    start: [
      'انزل على ركبك جنب كورة التوازن وحط ساعدك عليها.',
      'Kneel beside a stability ball with your forearm on it.',
    ],
    steps: [
      [
        'نزّل صدرك بالراحة لحد ما تحس فيه بشد خفيف.',
        'Slowly lower your upper body until you feel a light stretch in your chest.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /pec|chest|horizontal shoulder/,
    start: [
      'اقف جنب حلق باب وحط كفك أو ساعدك عليه على مستوى كتفك.',
      'Stand beside a door frame with your palm or forearm on it at shoulder height.',
    ],
    steps: [
      [
        'لف جسمك بالراحة بعيد عن الباب لحد ما تحس بشد في صدرك.',
        'Turn slowly away from the door until you feel a stretch in your chest.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /shoulder extension|extreme shoulder/,
    start: [
      'اقعد على الأرض وكفوفك وراك وصوابعك لورا.',
      'Sit on the floor with your palms behind you and your fingers pointing back.',
    ],
    steps: [
      [
        'زحلق حوضك لقدام بالراحة ودراعاتك مفرودة لحد ما تحس بشد في كتافك من قدام.',
        'Slide your hips forward slowly with straight arms until you feel a stretch in the front of your shoulders.',
      ],
      HOLD,
    ],
  },
  {
    when: /delt/,
    start: [
      'اقف أو اقعد معدول وهات دراع قدام صدرك.',
      'Stand or sit tall and bring one arm across your chest.',
    ],
    steps: [
      [
        'اسحب الدراع ده ناحيتك بإيدك التانية، وكتفك لتحت.',
        'Pull that arm towards your chest with the other hand, keeping your shoulders down.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /wall slide/,
    start: [
      'اقف قدام حيطة واسند سواعدك عليها وصوابعك لفوق.',
      'Face a wall with your forearms upright against it.',
    ],
    steps: [
      [
        'زق الحيطة خفيف وزحلق سواعدك لفوق لحد ما تحس بشد في جنبك.',
        'Press lightly into the wall and slide your forearms up until you feel a stretch in your sides.',
      ],
      ['نزّل دراعاتك بالراحة وكرر من ٨ لـ١٠ مرات.', 'Slide your arms down slowly and repeat 8 to 10 times.'],
    ],
  },
  {
    when: /sky reach/,
    start: [
      'انزل في سكوات عميق وامسك كاحلك بإيد الناحية التانية.',
      'Go down into a deep squat and hold one ankle with the opposite hand.',
    ],
    steps: [
      [
        'لف صدرك وارفع الدراع التاني ناحية السقف، وخد نفس.',
        'Turn your chest, reach up to the ceiling with the other arm and hold for one breath.',
      ],
      ['ارجع وبدّل الناحية.', 'Come back and change sides.'],
    ],
  },
  {
    when: /shinbox/,
    start: [
      'اقعد على الأرض ورجل متنية قدامك والتانية متنية على الجنب، والركبتين بزاوية قايمة.',
      'Sit on the floor with one leg bent in front of you and the other bent out to the side, with both knees at right angles.',
    ],
    steps: [
      [
        'لف صدرك ناحية الرجل اللي على الجنب، وضهرك مفرود.',
        "With a straight back, turn your chest towards the leg that's bent out to your side.",
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /butterfly/,
    start: [
      'اقعد ولزّق باطن رجليك في بعض وسيب ركبك تفتح.',
      'Sit with the soles of your feet together and let your knees fall open.',
    ],
    steps: [
      [
        'افرد ضهرك وميّل لقدام شوية، من غير ما تضغط على ركبك.',
        'Sit tall and lean forward a little, without pushing your knees down.',
      ],
      HOLD,
    ],
  },
  {
    when: /frog/,
    start: [
      'انزل على إيديك وركبك وافتح ركبك على قد ما يريّحك.',
      'Get on your hands and knees, with your knees as far apart as is comfortable.',
    ],
    steps: [
      [
        'ارجع بحوضك لورا بالراحة لحد ما تحس بشد في فخادك من جوه.',
        'Move your hips back slowly until you feel a stretch in your inner thighs.',
      ],
      [
        'اثبت لحد ما تاخد نفسين، أو اتمرجح خفيف لقدام ولورا.',
        'Hold for two breaths, or rock gently back and forth.',
      ],
    ],
  },
  {
    when: /adductor/,
    start: [
      'نام على جنبك ورجلك اللي فوق مفرودة، وخلّي حد يرفعها بالراحة.',
      'Lie on your side with your top leg straight and let a partner lift it gently.',
    ],
    steps: [
      [
        'قول «كفاية» أول ما تحس بشد في فخدك من جوه.',
        'Say “stop” as soon as you feel a stretch in your inner thigh.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /pigeon/,
    start: [
      'انزل على إيديك وركبك. هات ركبة لقدام ومشط نفس الرجل ناحية الجنب التاني، ومد الرجل التانية لورا.',
      'Get on your hands and knees. Bring one knee forward, with that foot in front of your other hip, and stretch the other leg back.',
    ],
    steps: [
      [
        'نزّل حوضك بالراحة وميّل لقدام لحد ما تحس بشد في مؤخرتك، مش في ركبتك.',
        'Lower your hips slowly and lean forward until you feel a stretch in your glute, not in your knee.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /figure.four|piriformis|glute/,
    start: [
      'اقعد وضهرك مفرود، وحط كاحل رجل فوق ركبة الرجل التانية.',
      'Sit tall and rest one ankle on the opposite knee.',
    ],
    steps: [
      [
        'ميّل لقدام وضهرك مفرود لحد ما تحس بشد في مؤخرتك.',
        'Lean forward with a flat back until you feel a stretch in your glutes.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /it band/,
    start: ['اقف وعدّي رجل ورا التانية.', 'Stand and cross one leg behind the other.'],
    steps: [
      [
        'ميّل على الجنب بعيد عن الرجل اللي ورا لحد ما تحس بشد في جنب حوضك من ناحيتها.',
        "Lean sideways, away from the back leg, until you feel a stretch on the outside of that leg's hip.",
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /roller hip/,
    start: ['نام أو اقعد والفوم رولر تحت وركك.', 'Lie or sit with the foam roller under your hip.'],
    steps: [
      ['اتحرك رايح جاي بالراحة حوالي دقيقة.', 'Roll slowly back and forth for about a minute.'],
      [
        'اتنفس، وابعد عن العضم والمفاصل وأسفل ضهرك.',
        "Breathe normally, and don't roll over bones, joints or your lower back.",
      ],
    ],
  },
  {
    when: /wrist/,
    start: ['مد دراعك قدامك وكفك لتحت.', 'Stretch one arm out in front of you with your palm down.'],
    steps: [
      [
        'امسك صوابعك بإيدك التانية واسحبها ناحيتك بالراحة.',
        'Take your fingers with the other hand and pull them gently towards you.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    when: /knee stretch/,
    start: [
      'اقف ورجليك جنب بعض وإيديك على ركبك المتنية شوية.',
      'Stand with your feet together, your knees slightly bent and your hands on your knees.',
    ],
    steps: [
      ['لف بركبك دواير صغيرة بالراحة.', 'Move your knees in small, slow circles.'],
      ['اعكس الاتجاه بعد ١٠ لفات.', 'Change direction after ten circles.'],
    ],
  },
  {
    when: /lat stretch|lateral|side stretch|floor stretch/,
    start: ['اقف أو انزل على ركبك، وارفع دراع فوق راسك.', 'Stand or kneel and reach one arm overhead.'],
    steps: [
      [
        'ميّل على الجنب التاني لحد ما تحس بشد في جنبك كله.',
        'Lean away from the raised arm until you feel a stretch all along that side.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
  {
    start: ['خد وضع مريح وضهرك مفرود.', 'Take a comfortable position with a straight back.'],
    steps: [
      [
        'اتحرك بالراحة لحد أول شد خفيف واثبت من غير نتر.',
        'Move slowly to the first light stretch and stay there without bouncing.',
      ],
      HOLD_AND_SWITCH,
    ],
  },
];
