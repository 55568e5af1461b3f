import type { ImportedPowerliftingRow } from './powerlifting-row';

/** Imported exercises that powerlifting and strongman describe anew, by their ids. */
export const IMPORTED_ROWS: Readonly<Record<string, ImportedPowerliftingRow>> = {
  dataset_1435: {
    name: { ar: 'سكوات لو بار (البار واطي على الضهر)', en: 'Low-bar back squat' },
    sourceName: 'barbell low bar squat',
    eq: [['barbell', 'plates', 'rack']],
    fields: { progressionFamily: 'squat' },
    setup: [
      'حط البار على كتافك من ورا، أوطى من العادي بشوية. امسكه بقبضة تريّح كتافك.',
      'Rest the bar on the back of your shoulders, a little lower than usual. Use a grip that feels comfortable for your shoulders.',
    ],
    steps: [
      [
        'شد بطنك وشيل البار من الراك، وخد خطوتين لورا.',
        'Tighten your belly, lift the bar off the rack and take two steps back.',
      ],
      [
        'زق حوضك لورا وانزل والبار فوق نص قدمك.',
        'Push your hips back and go down with the bar over the middle of your feet.',
      ],
      ['اطلع وحوضك وصدرك طالعين مع بعض.', 'Stand up, letting your hips and chest rise together.'],
    ],
    cue: [
      'طبيعي تميل لقدام هنا أكتر شوية من السكوات العادي.',
      "It's normal to lean forward a little more than in an ordinary squat.",
    ],
    mistakes: [
      ['البار بيتزحلق لتحت.', 'Letting the bar slide down.'],
      ['حوضك بيطلع قبل صدرك.', 'Letting your hips rise before your chest.'],
    ],
  },
  dataset_1436: {
    name: { ar: 'سكوات هاي بار', en: 'High-bar back squat' },
    sourceName: 'barbell high bar squat',
    eq: [['barbell', 'plates', 'rack']],
    fields: { progressionFamily: 'squat' },
    setup: [
      'حط البار على أعلى ضهرك مش على رقبتك، وامسكه قريب من كتافك.',
      'Rest the bar on your upper back, not your neck, and hold it with your hands close to your shoulders.',
    ],
    steps: [
      [
        'شد بطنك وشيل البار من الراك، وخد خطوتين لورا.',
        'Tighten your belly, lift the bar off the rack and take two steps back.',
      ],
      [
        'انزل كأنك بتقعد بين ركبك، وصدرك مرفوع.',
        'Squat down as if sitting between your knees, with your chest up.',
      ],
      [
        'زق الأرض بوسط قدمك واطلع وصدرك مرفوع.',
        'Push the floor away with the middle of your feet and stand up with your chest lifted.',
      ],
    ],
    cue: ['خلّي ركبك في اتجاه صوابع رجليك.', 'Keep your knees in line with your toes.'],
    mistakes: [
      ['كعبك بيترفع.', 'Letting your heels lift.'],
      ['البار على رقبتك.', 'Resting the bar on your neck.'],
    ],
  },
  wger_2662: {
    name: { ar: 'سكوات بوقفة تحت', en: 'Pause squat' },
    sourceName: 'Paused Squats',
    eq: [['barbell', 'plates', 'rack']],
    fields: { progressionFamily: 'squat' },
    setup: [
      'ابدأ زي السكوات العادي، بس بوزن أقل بحوالي ١٥٪.',
      'Take your usual squat position with about 15% less weight.',
    ],
    steps: [
      ['انزل بتحكم زي ما بتنزل في السكوات العادي.', 'Lower yourself under control to your usual depth.'],
      ['اثبت ثانيتين أو تلاتة وبطنك مشدودة.', 'Pause for 2–3 seconds with your belly still tight.'],
      ['اطلع بقوة من غير ما ترتدّ من تحت.', 'Push hard to stand up, without bouncing.'],
    ],
    cue: ['خلّي جسمك مشدود وانت تحت.', "Don't let your muscles relax at the bottom."],
    mistakes: [
      ['تطلع شوية قبل ما الثبات يخلص.', 'Rising a little during the pause.'],
      ['ترخي جسمك وانت ثابت تحت.', 'Relaxing during the pause.'],
    ],
  },
  wger_1437: {
    name: { ar: 'سكوات للحواجز بوقفة (بِن سكوات)', en: 'Pin squat' },
    sourceName: 'Pin Squat',
    eq: [['barbell', 'plates', 'rack', 'rack_safeties']],
    fields: { skillTier: 'advanced', progressionFamily: 'squat' },
    setup: [
      'اظبط حواجز الراك على الارتفاع اللي البار بيوصله في آخر نزولك، وخد البار على أعلى ضهرك.',
      "Set the rack's safety arms at the height the bar reaches at the bottom of your squat, and take the bar on your upper back.",
    ],
    steps: [
      [
        'انزل بتحكم لحد ما البار يوصل للحواجز.',
        'Go down under control until the bar reaches the safety arms.',
      ],
      [
        'سيب البار يستقر على الحواجز ثانية وجسمك مشدود.',
        'Let the bar rest on the safety arms for a second, but keep your body tight.',
      ],
      ['من الثبات ده، قوم بقوة.', 'From that pause, push hard to stand up.'],
    ],
    cue: ['خلّي البار يلمس الحواجز بهدوء.', 'Let the bar touch the safety arms gently.'],
    mistakes: [
      ['ترزع البار على الحواجز.', 'Letting the bar crash onto the safety arms.'],
      ['تميل لقدام وانت بتبدأ تقوم.', 'Leaning forward as you start to stand up.'],
    ],
  },
  wger_977: {
    name: { ar: 'بوكس سكوات بالبار', en: 'Box squat' },
    sourceName: 'Box squat',
    eq: [
      ['barbell', 'plates', 'rack', 'plyo_box'],
      ['barbell', 'plates', 'rack', 'bench'],
    ],
    fields: { loadSemantics: 'barTotal', logging: 'repsLoad', progressionFamily: 'squat' },
    setup: [
      'حط بنش أو صندوق ثابت وراك، على الارتفاع اللي بتنزل له في السكوات. خد البار من الراك على أعلى ضهرك، وارجع لورا خطوة خطوة لحد ما تقرب من الصندوق.',
      "Put a steady bench or box behind you, at the height you squat down to. Take the bar off the rack on your upper back and step back until you're close to the box.",
    ],
    steps: [
      ['زق حوضك لورا واقعد بهدوء على الصندوق.', 'Push your hips back and sit gently onto the box.'],
      ['اثبت ثانية وبطنك لسه مشدودة.', 'Sit for a second with your belly still tight.'],
      ['قوم بقوة من غير ما تتمرجح.', 'Push hard to stand up, without rocking.'],
    ],
    cue: ['اقعد بالراحة، ما ترميش نفسك.', "Sit, don't drop."],
    mistakes: [
      ['تترمي على الصندوق، وده ممكن يوجع ضهرك.', 'Dropping onto the box, which can hurt your back.'],
      ['تتمرجح لقدام عشان تقوم.', 'Rocking forward to get up.'],
    ],
  },
  wger_445: {
    name: { ar: 'بنش بثبات طويل', en: 'Long-pause bench press' },
    sourceName: 'Pause Bench',
    eq: [['barbell', 'plates', 'bench']],
    fields: { progressionFamily: 'horizontal_push' },
    setup: [
      'خد وضع البنش العادي ورجليك ثابتة ولوحين كتافك مضمومين والبار فوق كتافك.',
      'Lie on the bench as usual, with your feet steady, your shoulder blades together and the bar over your shoulders.',
    ],
    steps: [
      ['نزّل البار بتحكم لصدرك.', 'Lower the bar under control to your chest.'],
      ['ثبّت البار على صدرك ثانيتين أو تلاتة.', 'Hold the bar still on your chest for 2–3 seconds.'],
      ['زق البار لفوق بقوة في نفس الخط.', 'Press the bar up hard along the same path.'],
    ],
    cue: [
      'البار مرتاح على صدرك، بس جسمك مشدود.',
      "Let the bar rest on your chest, but don't relax your muscles.",
    ],
    mistakes: [
      ['البار بيغرز في صدرك.', 'Letting the bar sink into your chest.'],
      ['ترخي رجليك.', 'Letting your legs relax.'],
    ],
  },
  wger_1546: {
    name: { ar: 'بنش من غير دفع رجل', en: 'No-leg-drive bench press' },
    eq: [['barbell', 'plates', 'bench']],
    fields: { skillTier: 'advanced', progressionFamily: 'horizontal_push' },
    setup: [
      'نام على البنش وافرد رجليك قدامك في الهوا أو على الأرض من غير ما تزق بيهم.',
      "Lie on the bench with your legs straight, held in the air or resting on the floor, and don't push with them.",
    ],
    steps: [
      [
        'ضم لوحين كتافك وشد بطنك، وارفع البار من الراك فوق كتافك.',
        'Squeeze your shoulder blades together, tighten your belly and bring the bar from the rack to above your shoulders.',
      ],
      ['نزّل البار بتحكم لنص صدرك.', 'Lower the bar under control to the middle of your chest.'],
      ['زق البار لفوق من غير ما جسمك يتحرك.', 'Press the bar up without letting your body move.'],
    ],
    cue: [
      'ابدأ بوزن أخف من اللي بتشيله في البنش العادي.',
      'Start with less weight than in your usual bench press.',
    ],
    mistakes: [
      ['رجليك تساعد من غير ما تاخد بالك.', 'Pushing with your legs without noticing.'],
      ['ترفع حوضك عن البنش.', 'Letting your hips lift off the bench.'],
    ],
  },
  dataset_1751: {
    name: { ar: 'بنش من الحواجز (بِن بريس)', en: 'Pin press (bench)' },
    sourceName: 'barbell pin presses',
    eq: [['barbell', 'plates', 'bench', 'rack', 'rack_safeties']],
    fields: { skillTier: 'advanced', progressionFamily: 'horizontal_push' },
    setup: [
      'حط البنش في الراك، واظبط حواجز الأمان على الارتفاع اللي البار بيبطّأ عنده وانت بتزقه.',
      'Put the bench in the rack, and set the safety arms at the height where your press slows down.',
    ],
    steps: [
      [
        'نام على البنش تحت البار وهو ثابت على حواجز الأمان.',
        'Lie on the bench under the bar, which rests on the safety arms.',
      ],
      [
        'ابدأ والبار ثابت خالص، وزقه لحد ما كوعك يتفرد على الآخر.',
        'Press the bar from a complete stop until your arms are straight.',
      ],
      ['رجّع البار على الحواجز بالراحة.', 'Return the bar gently to the safety arms.'],
    ],
    cue: ['شد جسمك قبل ما البار يتحرك.', 'Tighten your whole body before the bar moves.'],
    mistakes: [
      ['البار ينط من على الحواجز.', 'Bouncing the bar off the safety arms.'],
      ['كوعك ورا البار.', 'Letting your elbows move behind the bar.'],
    ],
  },
  wger_189: {
    name: { ar: 'ديدلفت ديفيسِت (واقف على منصة)', en: 'Deficit deadlift' },
    sourceName: 'Deficit Deadlift',
    eq: [
      ['barbell', 'plates', 'deficit_platform'],
      ['barbell', 'plates'],
    ],
    fields: { skillTier: 'advanced', progressionFamily: 'deadlift' },
    safety: false,
    setup: [
      'اقف على منصة ارتفاعها من ٢٫٥ لـ٥ سم والبار فوق نص قدمك. خد وزن أقل من المعتاد بحوالي ١٠٪.',
      'Stand on a platform 2.5–5 cm high with the bar over the middle of your feet. Use about 10% less weight than for your normal deadlift.',
    ],
    steps: [
      [
        'امسك البار وضهرك مفرود، وحوضك أوطى شوية من وضعه في الديدلفت العادي.',
        'Take hold of the bar with your back flat and your hips a little lower than in a normal deadlift.',
      ],
      [
        'زق المنصة لتحت برجليك وقوم، والبار قريب منك.',
        'Push down into the platform and stand up, keeping the bar close to you.',
      ],
      ['اقف معدول ونزّل البار بتحكم.', 'Stand up tall with the bar, then lower it under control.'],
    ],
    cue: ['لو ضهرك اتقوّس، اقف على منصة أوطى.', 'If your back rounds, use a lower platform.'],
    mistakes: [
      ['المنصة أعلى من اللازم.', 'Using a platform that is too high.'],
      ['حوضك بيطلع قبل صدرك.', 'Letting your hips rise before your chest.'],
    ],
  },
  dataset_0074: {
    name: { ar: 'راك بول (ديدلفت من الحواجز)', en: 'Rack pull' },
    sourceName: 'barbell rack pull',
    eq: [
      ['barbell', 'plates', 'rack', 'rack_safeties'],
      ['barbell', 'plates', 'rack'],
    ],
    fields: { progressionFamily: 'deadlift' },
    safety: false,
    setup: [
      'حط حواجز الراك في مستوى ركبك أو أوطى منها، والبار فوق الحواجز.',
      "Set the rack's safety arms at knee height or lower and rest the bar on them.",
    ],
    steps: [
      [
        'اقف قريب من البار وامسكه، وشد بطنك وضهرك.',
        'Stand close to the bar, take hold of it, and tighten your belly and back.',
      ],
      [
        'زق حوضك لقدام عشان البار يطلع وهو لازق في رجليك.',
        'Push your hips forward to pull the bar up, keeping it against your legs.',
      ],
      [
        'اقف معدول، ونزّل البار على الحواجز بهدوء.',
        'Stand tall, then lower the bar gently onto the safety arms.',
      ],
    ],
    cue: [
      'في آخر الرفعة، شد مؤخرتك وما ترجعش بضهرك لورا.',
      "At the top, squeeze your glutes and don't lean back.",
    ],
    mistakes: [
      ['تميل لورا في آخر الرفعة.', 'Leaning back at the top.'],
      ['ترزع البار على الحواجز.', 'Slamming the bar onto the safety arms.'],
    ],
  },
  wger_627: {
    name: { ar: 'ديدلفت رجل مفرودة بالبار', en: 'Stiff-leg deadlift' },
    sourceName: 'Stiff-legged Deadlifts',
    eq: [['barbell', 'plates']],
    fields: { progressionFamily: 'hinge' },
    safety: false,
    setup: [
      'اقف وامسك البار قدام فخادك، ورجليك مفرودة تقريباً.',
      'Stand holding the bar in front of your thighs, with your legs almost straight.',
    ],
    steps: [
      ['زق حوضك لورا ونزّل البار قريب من رجليك.', 'Push your hips back and lower the bar close to your legs.'],
      [
        'وقّف النزول لما تحس بشد جامد في فخادك من ورا، وضهرك لسه مفرود.',
        'Stop when you feel a strong stretch in the backs of your thighs, with your back still flat.',
      ],
      ['زق حوضك لقدام وارجع اقف.', 'Push your hips forward to stand up again.'],
    ],
    cue: [
      'نزّل البار على قد مرونتك، مش لازم يلمس الأرض.',
      "Lower the bar as far as your flexibility allows; it doesn't have to touch the floor.",
    ],
    mistakes: [
      ['تقوّس ضهرك عشان البار يلمس الأرض.', 'Rounding your back to get the bar to the floor.'],
      ['تزق ركبك لورا بالعافية.', 'Forcing your knees back.'],
    ],
  },
  dataset_3017: {
    name: { ar: 'تجديف بالبار من الأرض', en: 'Dead-stop barbell row' },
    eq: [['barbell', 'plates']],
    fields: { progressionFamily: 'horizontal_pull' },
    safety: false,
    setup: [
      'ميّل لحد ما ضهرك يقرب يوازي الأرض، وامسك البار وهو على الأرض قدامك.',
      'Bend forward at your hips until your back is almost parallel to the floor, and grip the bar on the floor in front of you.',
    ],
    steps: [
      ['خلّي ضهرك مفرود وشد بطنك.', 'Keep your back flat and tighten your belly.'],
      ['اسحب البار بسرعة لأسفل صدرك.', 'Pull the bar fast to your lower chest.'],
      [
        'رجّع البار على الأرض وسيبه يقف خالص في كل عدّة.',
        'On every rep, put the bar back on the floor and let it stop.',
      ],
    ],
    cue: ['ثبّت ضهرك وانت بتسحب.', 'Keep your back still as you pull.'],
    mistakes: [
      ['ضهرك يطلع مع كل عدّة.', 'Letting your back rise with each rep.'],
      [
        'تكمّل العدّات من غير ما تسيب البار يقف على الأرض.',
        'Not letting the bar stop on the floor between reps.',
      ],
    ],
  },
  wger_1302: {
    name: { ar: 'ضغط تراي بالبار ناحية الرقبة', en: 'Bar-to-throat triceps press' },
    eq: [['barbell', 'plates', 'bench']],
    fields: { pattern: 'elbow_extension', skillTier: 'advanced', progressionFamily: 'elbow_extension' },
    setup: [
      'نام على البنش وامسك البار بقبضة أضيق من كتافك، وخلّيه فوق أعلى صدرك.',
      'Lie on the bench, hold the bar with a grip narrower than your shoulders and bring it over your upper chest.',
    ],
    steps: [
      [
        'نزّل البار ناحية زورك وكوعك لقدام.',
        'Lower the bar towards your throat with your elbows pointing forward.',
      ],
      ['وقّف البار فوق زورك بكام سنتي.', 'Stop the bar a few centimetres above your throat.'],
      [
        'زق البار لفوق بالتراي لحد ما دراعاتك تتفرد.',
        'Press up with your triceps until your arms are straight.',
      ],
    ],
    cue: [
      'خد وزن خفيف واتحرك بالراحة، وخلّي حد يقف جنبك.',
      'Use a light weight, go slowly and have someone beside you.',
    ],
    mistakes: [
      ['تشيل نفس وزن البنش العادي.', 'Using your usual bench press weight.'],
      ['كوعك بيفتح لبرا.', 'Letting your elbows point out to the sides.'],
    ],
  },
  dataset_0127: {
    name: { ar: 'سكوات والبار في تنية الكوع', en: 'Elbow-crook squat' },
    eq: [['barbell', 'plates', 'rack']],
    fields: { progressionFamily: 'squat' },
    setup: [
      'حط البار على الراك في مستوى بطنك وخده في تنية كوعك وشبّك صوابعك.',
      'Set the bar in the rack at belly height, take it in the bend of your elbows and link your fingers.',
    ],
    steps: [
      ['شد بطنك وارجع خطوة.', 'Tighten your belly and step back from the rack.'],
      [
        'انزل كأنك بتقعد بين ركبك، والبار لازق في جسمك.',
        'Squat down as if sitting between your knees, with the bar against your body.',
      ],
      ['اطلع وصدرك مرفوع.', 'Stand up with your chest high.'],
    ],
    cue: [
      'حط فوطة بين البار ودراعاتك عشان ما يوجعكش.',
      "Put a towel between the bar and your arms, so that it doesn't hurt.",
    ],
    mistakes: [
      ['البار بيبعد عن جسمك.', 'Letting the bar move away from you.'],
      ['تقوّس أعلى ضهرك.', 'Rounding the upper back.'],
    ],
  },
  dataset_2459: {
    name: { ar: 'قلب الكاوتش', en: 'Tire flip' },
    sourceName: 'tire flip',
    eq: [['tire']],
    fields: {
      pattern: 'hinge',
      skillTier: 'advanced',
      loadSemantics: 'unknown',
      logging: 'reps',
      progressionFamily: 'tire_flip',
    },
    strongman: true,
    safety: false,
    setup: [
      'اقف قدام الكاوتش ورجليك لورا شوية، واسند صدرك عليه وإيديك تحت حرفه.',
      'Face the tyre and step back a little, then lean your chest on it and put your hands under its edge.',
    ],
    steps: [
      ['زق الكاوتش لقدام ولفوق برجليك وصدرك.', 'Push the tyre forward and up with your legs and your chest.'],
      [
        'لما الكاوتش يعلى، حط ركبتك تحته ولف إيديك عشان تزقه.',
        'Put a knee under the tyre as it rises, then turn your hands and push it over.',
      ],
      ['زق الكاوتش لحد ما يتقلب، وابعد رجليك عنه.', 'Push the tyre over and keep your feet out of its way.'],
    ],
    cue: ['زق الكاوتش لقدام، وما تشيلوش لفوق.', 'Push the tyre forward instead of lifting it.'],
    mistakes: [
      ['تسحب ودراعاتك متنية: ده ممكن يأذي الباي.', 'Pulling with bent arms, which can injure your biceps.'],
      ['تقوّس ضهرك في البداية.', 'Rounding your back at the start.'],
    ],
  },
  dataset_1496: {
    name: { ar: 'ضرب الكاوتش بالمرزبّة', en: 'Sledgehammer tire strike' },
    sourceName: 'sledge hammer',
    eq: [['sledgehammer', 'tire']],
    fields: {
      pattern: 'trunk_rotation',
      skillTier: 'beginner',
      loadSemantics: 'unknown',
      logging: 'reps',
      progressionFamily: 'trunk_rotation',
    },
    strongman: true,
    safety: false,
    setup: [
      'اقف قدام الكاوتش ورجليك أوسع من كتافك. امسك المرزبّة بإيد جنب راسها وإيد في آخر العصاية.',
      'Stand facing the tyre with your feet wide. Hold the hammer with one hand near its head and the other at the end of the handle.',
    ],
    steps: [
      ['ارفع المرزبّة من جنبك لحد فوق كتفك.', 'Swing the hammer up beside you and over your shoulder.'],
      [
        'نزّل المرزبّة على نص الكاوتش، وسيب إيدك اللي فوق تتزحلق لتحت على العصاية.',
        'Bring the hammer down on the middle of the tyre, letting your upper hand slide down the handle.',
      ],
      [
        'المرزبّة بتنط بعد الضربة، فاتحكم فيها، واعمل نفس العدّات على كل ناحية.',
        'Control the hammer as it bounces back, and do the same number of reps on each side.',
      ],
    ],
    cue: [
      'المرزبّة بتنط بعد كل ضربة، فخلّي النطة تساعدك وانت بترفعها.',
      'After each hit, let the bounce help you lift the hammer.',
    ],
    mistakes: [
      [
        'تضرب حرف الكاوتش فالمرزبّة تنط عليك.',
        'Hitting the edge of the tyre, which makes the hammer bounce back at you.',
      ],
      ['تضرب بالمرزبّة وحد واقف قريب منك.', 'Swinging the hammer while someone is standing nearby.'],
    ],
  },
  wger_1776: {
    name: { ar: 'مشي بوزن في إيد واحدة (سوتكيس كاري)', en: 'Suitcase carry' },
    sourceName: 'Suitcase Carry',
    eq: [['dumbbells'], ['kettlebell'], ['farmer_handles', 'plates']],
    fields: { skillTier: 'beginner', logging: 'duration', defaultDurationSeconds: 30 },
    safety: false,
    carry: true,
    setup: [
      'اقف جنب الوزن واتني ركبك وامسكه بإيد واحدة.',
      'Stand beside the weight, bend your knees and take it in one hand.',
    ],
    steps: [
      ['قوم وكتافك على مستوى واحد.', 'Stand up, keeping your shoulders level.'],
      ['امشي بخطوات قصيرة من غير ما تميل.', "Take short steps and don't lean to either side."],
      ['نزّل الوزن بتحكم، وبدّل إيدك وكرر.', 'Set the weight down under control, change hands and repeat.'],
    ],
    cue: ['امشي معدول كأنك مش شايل حاجة.', 'Walk as upright as if you were carrying nothing.'],
    mistakes: [
      ['تميل بعيد عن الوزن.', 'Leaning away from the weight.'],
      ['تسيب الوزن يشد كتفك لتحت.', 'Letting the weight pull your shoulder down.'],
    ],
  },
  dataset_3548: {
    name: { ar: 'مشي بوزن فوق راسك', en: 'Overhead carry' },
    sourceName: 'dumbbell single arm overhead carry',
    eq: [['dumbbells'], ['kettlebell'], ['barbell', 'plates']],
    fields: { logging: 'duration', defaultDurationSeconds: 30 },
    safety: false,
    carry: true,
    setup: [
      'ارفع الوزن فوق راسك، وافرد كوعك على الآخر وثبّت كتفك.',
      'Raise the weight overhead, straighten your elbow fully and keep your shoulder steady.',
    ],
    steps: [
      ['شد بطنك من غير ما تتني ضهرك لورا.', 'Tighten your belly without arching your back.'],
      ['امشي بخطوات قصيرة وعينك قدامك.', 'Look ahead and walk with short steps.'],
      [
        'حط الوزن على الأرض قبل ما تتعب. لو شايله بإيد واحدة، بدّل الإيد.',
        'Put the weight down before you get tired. If you carry it in one hand, switch hands.',
      ],
    ],
    cue: ['خلّي دراعك جنب ودنك.', 'Keep your arm beside your ear.'],
    mistakes: [
      ['تدخّل أسفل ضهرك لجوه.', 'Arching your lower back.'],
      ['تكمّل ودراعك بيترعش.', 'Carrying on when your arm shakes.'],
    ],
  },
};
