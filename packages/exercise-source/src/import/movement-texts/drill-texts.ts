/*
 * Holds a fixed list of bilingual instructions, each tied to a regular expression over a
 * movement's name: a starting position, then steps in the order they are done. In the wording,
 * Arabic comes first and English second. Patterns overlap, so position matters to a lookup that
 * takes the first hit: "ankle mobility" also fits /ankle/, and "hands bike" also fits the general
 * cycling pattern. The patterns are lower case with no i flag, so "Arm Circles" matches nothing
 * until it is lowercased. Three neck entries come from a helper, which runs while the list is
 * being built at module load.
 */
import type { Move, Phrase } from './phrases';

/** Mobility, balance and cardio by the words of their names; a more particular one stands first. */
export const DRILL_TEXTS: readonly Move[] = [
  {
    when: /wall (?:slides?|angels?)/,
    start: [
      'اقف وضهرك وراسك على حيطة ودراعاتك عليها زي حرف W.',
      'Stand with your back and head on a wall and your arms against it in a W.',
    ],
    steps: [
      [
        'زحلق دراعاتك لفوق من غير ما ضهرك يسيب الحيطة.',
        'Slide your arms up without letting your back leave the wall.',
      ],
      ['نزّل دراعاتك بالراحة وكرر من ٨ لـ١٠ مرات.', 'Slide your arms down slowly and repeat 8 to 10 times.'],
    ],
  },
  {
    when: /wall drills?/,
    start: [
      'اقف جنب حيطة واسند عليها بجنبك، وجسمك كله خط واحد.',
      'Stand sideways to a wall and lean into it with your body in one straight line.',
    ],
    steps: [
      [
        'ارفع الركبة القريبة من الحيطة لمستوى حوضك واثبت على الرجل التانية.',
        'Raise the knee nearest the wall to hip height and stay steady on the other leg.',
      ],
      ['نزّل ركبتك بتحكم وكرر، وبدّل الناحية.', 'Lower your knee under control and repeat, then change sides.'],
    ],
  },
  {
    when: /arm circles/,
    start: [
      'اقف وافتح دراعاتك على الجنبين في مستوى كتافك.',
      'Stand with your arms out to the sides at shoulder height.',
    ],
    steps: [
      ['لف دراعك دواير صغيرة وكبّرها بالراحة.', 'Make small circles and let them grow.'],
      ['خلّي كتافك بعيدة عن ودانك.', 'Keep your shoulders away from your ears.'],
    ],
  },
  {
    when: /shoulder rotation/,
    start: ['اقف معدول ودراعاتك مرتاحة جنبك.', 'Stand tall with relaxed arms.'],
    steps: [
      ['لف كتافك لورا في دواير كبيرة وبطيئة.', 'Roll your shoulders backwards in big, slow circles.'],
      ['اتنفس عادي وكرر ١٠ مرات.', 'Breathe normally and repeat ten times.'],
    ],
  },
  {
    when: /child.?s pose/,
    start: [
      'انزل على ركبك واقعد على كعبك وركبك مفتوحة شوية.',
      'Kneel and sit back on your heels with your knees slightly apart.',
    ],
    steps: [
      [
        'ميّل لقدام ودراعاتك ممدودة وجبهتك على الأرض.',
        'Bend forward with your arms stretched out and rest your forehead on the floor.',
      ],
      ['اتنفس بالراحة وبعمق ٣٠ ثانية أو أكتر.', 'Breathe slowly and deeply for 30 seconds or more.'],
    ],
  },
  {
    when: /chin tuck/,
    start: ['اقعد أو اقف مفرود وبص لقدام.', 'Sit or stand tall and look straight ahead.'],
    steps: [
      [
        'رجّع دقنك لورا على خط مستقيم كأنك بتعمل لغد.',
        'Pull your chin straight back, as if making a double chin.',
      ],
      ['اثبت ٣ ثواني وارتاح، وكرر ١٠ مرات.', 'Hold for three seconds, relax and repeat ten times.'],
    ],
  },
  {
    when: /head turns/,
    start: ['اقعد أو اقف مفرود وكتافك مرتاحة.', 'Sit or stand tall with relaxed shoulders.'],
    steps: [
      [
        'لف راسك بالراحة لناحية واحدة على قد ما يريّحك.',
        'Turn your head slowly to one side, as far as is comfortable.',
      ],
      [
        'ارجع للنص وكرر على الناحية التانية.',
        'Bring your head back to the middle and tilt it to the other side.',
      ],
    ],
  },
  {
    when: /head tilts/,
    start: ['اقعد أو اقف مفرود وكتافك مرتاحة.', 'Sit or stand tall with relaxed shoulders.'],
    steps: [
      [
        'ميّل راسك ناحية كتفك بالراحة على قد ما يريّحك.',
        'Tilt your head slowly towards one shoulder, as far as is comfortable.',
      ],
      [
        'ارجع للنص وكرر على الناحية التانية.',
        'Bring your head back to the middle and tilt it to the other side.',
      ],
    ],
  },
  neckRoll(/\bclockwise neck/, [
    'حرّك راسك في نص دايرة من كتفك الشمال للكتف اليمين، ودقنك قريبة من صدرك.',
    'Keep your chin near your chest and roll your head in a half circle from your left shoulder to your right.',
  ]),
  neckRoll(/\bcounterclockwise neck/, [
    'حرّك راسك في نص دايرة من كتفك اليمين لكتفك الشمال، ودقنك قريبة من صدرك.',
    'Keep your chin near your chest and roll your head in a half circle from your right shoulder to your left.',
  ]),
  neckRoll(/neck/, [
    'حرّك راسك في نص دايرة من كتف لكتف، ودقنك قريبة من صدرك.',
    'Keep your chin near your chest and roll your head in a half circle from shoulder to shoulder.',
  ]),
  {
    when: /thoracic rotation/,
    start: [
      'انزل على إيديك وركبك وحط إيد ورا راسك.',
      'Get on your hands and knees, then put one hand behind your head.',
    ],
    steps: [
      [
        'لف كوعك لفوق وعينك معاه وحوضك ثابت.',
        'Turn your elbow up to the ceiling and follow it with your eyes, keeping your hips still.',
      ],
      ['ارجع بالراحة، وبعد ٨ عدّات بدّل الناحية.', 'Return slowly, and change sides after eight reps.'],
    ],
  },
  {
    when: /dislocates/,
    start: [
      'اقف وامسك أستيك أو عصاية بقبضة واسعة قدام فخادك.',
      'Stand holding a band or stick in front of your thighs with a wide grip.',
    ],
    steps: [
      [
        'عدّي دراعاتك وهي مفرودة من فوق راسك لورا ضهرك، على قد ما يريّحك.',
        'Keep your arms straight and take them overhead, then behind you as far as is comfortable.',
      ],
      [
        'ارجع من نفس الطريق، وخلّي إيديك أبعد عن بعض لو حسيت بشد في كتافك.',
        'Come back the same way. If your shoulders feel tight, widen your grip.',
      ],
    ],
  },
  {
    when: /cow[- ]cat|cat[- ]cow/,
    start: ['انزل على إيديك وركبك.', 'Get on your hands and knees.'],
    steps: [
      [
        'خد نفس ونزّل بطنك وارفع صدرك، وبعدين طلّع النفس وقوّس ضهرك لفوق.',
        'Breathe in as your belly sinks and your chest lifts; breathe out as you round your back upwards.',
      ],
      ['كرر بالراحة من ٨ لـ١٠ مرات.', 'Repeat slowly 8 to 10 times.'],
    ],
  },
  {
    when: /\blimber\b/,
    start: [
      'دي حركات بتعملها ورا بعض قبل التمرين.',
      'Do the exercises in this routine one after the other before training.',
    ],
    steps: [
      [
        'ابدأ بالفوم رولر على فخادك من برا ومن جوه، وعلى المؤخرة.',
        'Begin by foam rolling your outer thighs, inner thighs and glutes.',
      ],
      [
        'كمّل بلف الحوض، وإطالة الضفدع، ودواير الرجل ومرجحتها، وإطالة مقدمة الحوض: حوالي ١٠ عدّات لكل حركة.',
        'Then do hip rolls, frog rocks, leg circles, leg swings and hip-flexor stretches, about ten reps of each.',
      ],
    ],
  },
  {
    when: /roller|foam|blackroll|smr/,
    start: [
      'حط الفوم رولر أو الكورة تحت العضلة، واسند على إيديك عشان تخفف الضغط عنها.',
      'Put the roller or ball under the muscle, and take some of your weight on your hands.',
    ],
    steps: [
      [
        'اتحرك رايح جاي بالراحة حوالي دقيقة، واستنى شوية عند المكان المشدود.',
        'Roll slowly back and forth for about a minute, and pause on tight spots.',
      ],
      [
        'خلّي الضغط مريح مش موجع، وابعد عن العضم والمفاصل.',
        'Press only as hard as is comfortable, and keep the roller or ball off bones and joints.',
      ],
    ],
  },
  {
    when: /crab/,
    start: [
      'اقعد واسند على إيديك ورجليك، وارفع حوضك، ووشك لفوق.',
      "Sit on the floor, then lift your hips so that you're on your hands and feet, facing up.",
    ],
    steps: [
      ['ارفع رجل والمس صوابعها بالإيد العكسية.', 'Lift one leg and touch its toes with the opposite hand.'],
      [
        'ارجع وبدّل الناحية من غير ما حوضك ينزل.',
        'Put your hand and foot down again and change sides without dropping your hips.',
      ],
    ],
  },
  {
    when: /toe touch/,
    start: [
      'اقف ورجليك أوسع من كتافك وركبك متنية شوية.',
      'Stand with your feet wider than your shoulders and your knees slightly bent.',
    ],
    steps: [
      [
        'ميّل من حوضك وانزل بإيديك ناحية صوابع رجليك، أو مرجح إيديك من رجل للتانية.',
        'Bend from your hips and reach for your toes, or swing your hands from one foot to the other.',
      ],
      ['اطلع بالراحة وانت بتاخد نفس.', 'Come up slowly as you breathe in.'],
    ],
  },
  {
    when: /elephant/,
    start: [
      'ميّل من حوضك وإيديك على الأرض أو على صندوق.',
      'Bend forward from your hips and put your hands on the floor or on a box.',
    ],
    steps: [
      [
        'افرد ركبة والتانية متنية، وبدّل بالراحة كأنك بتمشي في مكانك.',
        'Straighten one knee as the other bends, and switch slowly as if walking on the spot.',
      ],
      ['اعمل ١٠ عدّات لكل رجل من غير نتر.', 'Do ten reps for each leg without bouncing.'],
    ],
  },
  {
    when: /hip hinge/,
    start: [
      'اقف وامسك عصاية على طول ضهرك تلمس راسك وضهرك وحوضك.',
      'Stand and hold a stick along your back so it touches your head, upper back and hips.',
    ],
    steps: [
      [
        'ارجع بحوضك لورا وميّل لقدام والعصاية لسه لامسة التلات نقط.',
        'Push your hips back and lean forward while the stick keeps touching all three.',
      ],
      ['ارجع اقف وشد مؤخرتك.', 'Stand up again and squeeze your glutes.'],
    ],
  },
  {
    when: /breathing/,
    start: ['اقعد أو نام مرتاح وحط إيد على بطنك.', 'Sit or lie comfortably with one hand on your belly.'],
    steps: [
      [
        'خد نفس من مناخيرك ٤ ثواني لحد ما بطنك تعلى.',
        'Breathe in through your nose for four seconds, letting your belly rise.',
      ],
      [
        'طلّع النفس بالراحة ٦ ثواني. كمّل كده دقيقتين أو تلاتة.',
        'Breathe out slowly for six seconds. Keep breathing like this for two or three minutes.',
      ],
    ],
  },
  {
    when: /meditation/,
    start: ['اقعد في مكان هادي وضهرك مفرود ومرتاح.', 'Sit somewhere quiet with an upright, relaxed back.'],
    steps: [
      ['ركّز على النَفَس وهو داخل وطالع.', 'Focus on your breath as it comes and goes.'],
      [
        'لو سرحت، ارجع بهدوء وركّز على النَفَس. كمّل من ٥ لـ١٠ دقايق.',
        'When your mind wanders, come back to your breath. Go on for five to ten minutes.',
      ],
    ],
  },
  {
    when: /figure four/,
    start: [
      'اقعد على بنش وحط كاحلك فوق ركبتك التانية.',
      'Sit on a bench with one ankle on the opposite knee.',
    ],
    steps: [
      [
        'ميّل لقدام وضهرك مفرود لحد ما تحس بشد في مؤخرتك.',
        'Lean forward with a flat back until you feel a stretch in your glutes.',
      ],
      ['اثبت ٣٠ ثانية، وبدّل رجلك.', 'Hold for 30 seconds, then change legs.'],
    ],
  },
  {
    when: /pendular/,
    start: [
      'ميّل لقدام واسند إيد على ترابيزة، وسيب التانية نازلة بوزن خفيف.',
      'Lean forward with one hand on a table and let the other arm hang down, holding a light weight.',
    ],
    steps: [
      [
        'حرّك جسمك شوية لحد ما دراعك يتمرجح لوحده في دواير صغيرة.',
        'Rock your body a little until the arm swings by itself in small circles.',
      ],
      [
        'كتفك مرتاح خالص. كمّل دقيقة، وبعدين سيب الدراع التاني يتمرجح.',
        'Keep the shoulder completely loose. Go on for a minute, then let the other arm swing.',
      ],
    ],
  },
  {
    when: /sphinx|upward facing dog/,
    start: [
      'نام على بطنك واسند على سواعدك وكوعك تحت كتافك.',
      'Lie face down, resting on your forearms with your elbows under your shoulders.',
    ],
    steps: [
      [
        'ارفع صدرك وافرد رقبتك، وسيب مؤخرتك مرتاحة.',
        'Lift your chest, straighten your neck and relax your glutes.',
      ],
      [
        'اثبت واتنفس من ٢٠ لـ٣٠ ثانية، وانزل لو أسفل ضهرك وجعك.',
        'Hold and breathe for 20 to 30 seconds, and come down if your lower back hurts.',
      ],
    ],
  },
  {
    when: /draw.?in/,
    start: [
      'نام على ضهرك وركبك متنية، أو اقف وضهرك مفرود.',
      'Lie on your back with bent knees, or stand tall.',
    ],
    steps: [
      ['طلّع النفس وشد سُرّتك لجوه ناحية ضهرك.', 'Breathe out and pull your belly button in towards your back.'],
      [
        'اثبت ١٠ ثواني وانت بتتنفس عادي، وكرر.',
        'Hold for ten seconds while you breathe normally, then repeat.',
      ],
    ],
  },
  {
    when: /pelvic tilt/,
    start: [
      'نام على ضهرك وركبك متنية، أو اقف وضهرك على حيطة.',
      'Lie on your back with bent knees, or stand with your back against a wall.',
    ],
    steps: [
      [
        'شد بطنك ولزّق أسفل ضهرك في الأرض أو الحيطة.',
        'Tighten your abs and tilt your pelvis until your lower back touches the floor or wall.',
      ],
      ['اثبت ثانيتين، وارخي جسمك بالراحة.', 'Hold for two seconds, then relax slowly.'],
    ],
  },
  {
    when: /hip circles/,
    start: [
      'اقف وإيديك على وسطك ورجليك بعرض كتافك.',
      'Stand with your hands on your hips and your feet shoulder-width apart.',
    ],
    steps: [
      ['لف حوضك دواير كبيرة وبطيئة.', 'Make big, slow circles with your hips.'],
      ['اعكس الاتجاه بعد ١٠ لفات.', 'Change direction after ten circles.'],
    ],
  },
  {
    when: /ankle mobility/,
    start: [
      'ثبّت الأستيك وراك ولفه على كاحلك من قدام، وقدّم الرجل دي.',
      'Attach a band behind you, loop it over the front of one ankle and step forward with that foot.',
    ],
    steps: [
      [
        'زق ركبتك لقدام فوق صوابع رجلك وكعبك على الأرض.',
        'Push your knee forward over your toes, keeping your heel down.',
      ],
      ['ارجع بالراحة وكرر ١٠ مرات، وبدّل رجلك.', 'Rock back slowly. Repeat ten times, then change legs.'],
    ],
  },
  {
    when: /ankle/,
    start: ['اقعد أو اقف وارفع رجل عن الأرض.', 'Sit or stand and lift one foot off the floor.'],
    steps: [
      ['لف كاحلك دواير كبيرة وبطيئة.', 'Make big, slow circles with your foot.'],
      ['اعكس الاتجاه بعد ١٠ لفات، وبعدين بدّل رجلك.', 'Change direction after ten circles, then change feet.'],
    ],
  },
  {
    when: /wrist circles/,
    start: ['مد دراعاتك قدامك أو شبّك إيديك.', 'Hold your arms out in front or link your fingers.'],
    steps: [
      ['لف رسغك دواير بالراحة.', 'Circle your wrists slowly.'],
      ['اعكس الاتجاه بعد ١٠ لفات.', 'Change direction after ten circles.'],
    ],
  },
  {
    when: /arabesque/,
    start: ['اقف على رجل واحدة وركبتها متنية شوية.', 'Stand on one leg with that knee slightly bent.'],
    steps: [
      [
        'ميّل لقدام وارفع رجلك التانية وراك لحد ما جسمك يبقى خط واحد.',
        "Lean forward and raise the other leg behind you until it's in line with your back.",
      ],
      ['اثبت من غير ما حوضك يميل لناحية، وبدّل رجلك.', 'Hold with level hips, then change legs.'],
    ],
  },
  {
    when: /hip airplane/,
    start: [
      'اقف على رجل واحدة وافرد التانية وراك وميّل لقدام.',
      'Stand on one leg and lean forward with the other leg straight behind you.',
    ],
    steps: [
      [
        'لف حوضك لبرا بالراحة، وبعدين رجّعه مكانه.',
        'Turn your hips out to the side slowly, then turn them back.',
      ],
      [
        'كرر ٥ مرات وبدّل رجلك. اسند على حاجة لحد ما تتعوّد.',
        'Hold on to something at first. Repeat five times and change legs.',
      ],
    ],
  },
  {
    when: /balance board/,
    start: [
      'اقف على لوح التوازن جنب حاجة تمسك فيها.',
      'Stand on the balance board next to something you can hold on to.',
    ],
    steps: [
      [
        'خلّي اللوح مستوي، واتني ركبك شوية، وبص لقدام.',
        'Keep the board level and your knees slightly bent, and look straight ahead.',
      ],
      ['اثبت من ٣٠ لـ٦٠ ثانية.', 'Keep your balance for 30 to 60 seconds.'],
    ],
  },
  {
    when: /bobbing/,
    start: ['اقف في مية لحد صدرك.', 'Stand in chest-deep water.'],
    steps: [
      [
        'خد نفس وانزل تحت المية، وطلّعه كله بالراحة فقاقيع.',
        'Take a breath, sink under the water and let the air out slowly in bubbles.',
      ],
      ['اطلع خد نفس تاني، وكرر بإيقاع هادي.', 'Come up for the next breath and repeat in a calm rhythm.'],
    ],
  },
  {
    when: /stroke.and.roll/,
    start: [
      'افرد جسمك على وش المية وبطنك لتحت، ودراع واحد مفرود قدامك.',
      'Float on your front with one arm stretched forward.',
    ],
    steps: [
      [
        'عوم بالدراع التاني ولف جسمك على الجنب وانت بتتنفس.',
        'Take a stroke with the other arm and roll onto your side to breathe.',
      ],
      [
        'ارجع على بطنك وبدّل الدراع، ورجليك بتضرب المية طول الوقت.',
        'Roll onto your front again and switch arms. Keep kicking all the time.',
      ],
    ],
  },
  {
    when: /wall-hold/,
    start: [
      'امسك حرف البيسين ودراعاتك مفرودة، وخلّيك عايم على بطنك.',
      'Hold the edge of the pool with straight arms and float on your front.',
    ],
    steps: [
      [
        'اضرب برجليك ولف جسمك على الجنب وانت بتتنفس.',
        'Kick your legs and roll your body to the side to take a breath.',
      ],
      ['ارجع على بطنك وكرر على الناحية التانية.', 'Roll onto your front again and repeat on the other side.'],
    ],
  },
  {
    when: /swim.*sprint/,
    start: ['سخّن: عوم طول البيسين مرتين على مهلك.', 'Warm up with two easy lengths of the pool.'],
    steps: [
      [
        'عوم المسافة بأسرع ما تقدر وجسمك مفرود على وش المية.',
        'Swim the distance as fast as you can, with your body flat in the water.',
      ],
      ['ارتاح لحد ما نفسك يهدى، وكرر.', 'Rest until your breathing settles, then repeat.'],
    ],
  },
  {
    when: /swim|schwimmen/,
    start: ['انزل المية وعوم على مهلك.', 'Get into the water and swim slowly.'],
    steps: [
      [
        'عوم بإيقاع ثابت وجسمك مفرود على وش المية، ونفسك منتظم.',
        'Swim at a steady pace with your body stretched out and level, breathing regularly.',
      ],
      [
        'ارتاح عند حرف البيسين كل ما نفسك يتقطع.',
        "Rest at the edge of the pool whenever you're out of breath.",
      ],
    ],
  },
  {
    when: /hands bike/,
    start: [
      'اقعد ومقابض الجهاز في مستوى كتافك وقبضتك مرتاحة.',
      'Sit with the handles at shoulder height and hold them loosely.',
    ],
    steps: [
      [
        'لف المقابض بدراعاتك بإيقاع ثابت وضهرك مفرود.',
        'Turn the handles in a steady rhythm, keeping your back straight.',
      ],
      ['ابدأ بمقاومة خفيفة وزوّدها بالتدريج.', 'Start with light resistance and increase it gradually.'],
    ],
  },
  {
    when: /bik(?:e|ing)\b|cycling/,
    start: [
      'اظبط الكرسي بحيث ركبتك تبقى متنية شوية لما البدال يكون تحت خالص.',
      'Set the seat so that your knee is slightly bent when the pedal is at the bottom.',
    ],
    steps: [
      ['لف البدال بإيقاع ثابت وكتافك مرتاحة.', 'Pedal at a steady pace with relaxed shoulders.'],
      [
        'ابدأ خفيف ٥ دقايق، وبعدين زوّد المقاومة أو السرعة.',
        'Go easy for five minutes, then add resistance or speed.',
      ],
    ],
  },
  {
    when: /rowing machine/,
    start: [
      'اقعد وثبّت رجليك وامسك المقبض ودراعاتك مفرودة.',
      'Sit with your feet strapped in and hold the handle with straight arms.',
    ],
    steps: [
      [
        'زق برجليك الأول، وبعدين ارجع بجسمك، وفي الآخر اسحب المقبض لبطنك.',
        'Push with your legs first, then lean back, then pull the handle to your stomach.',
      ],
      [
        'ارجع بالعكس: دراعاتك الأول، وبعدين جسمك، وبعدين ركبك.',
        'Go back in the opposite order: first your arms, then your body, then your knees.',
      ],
    ],
  },
  {
    when: /\bski (?:machine|erg)/,
    start: [
      'اقف قدام الجهاز وامسك المقابض فوق راسك.',
      'Stand facing the machine and hold the handles above your head.',
    ],
    steps: [
      [
        'اسحب المقابض لتحت بدراعاتك وبطنك، ورجّع حوضك لورا واتني ركبك شوية.',
        'Pull the handles down with your arms and abs, pushing your hips back and bending your knees a little.',
      ],
      ['اقف مفرود تاني وكرر بإيقاع ثابت.', 'Stand tall again and repeat in a steady rhythm.'],
    ],
  },
  {
    when: /elliptical|cross trainer/,
    start: [
      'اطلع على الجهاز وامسك المقابض وضهرك مفرود.',
      'Step onto the machine, hold the handles and stand tall.',
    ],
    steps: [
      [
        'حرّك رجليك بسلاسة، وزق المقابض واسحبها بدراعاتك.',
        'Move your legs smoothly while your arms push and pull the handles.',
      ],
      [
        'خلّي كعوبك ثابتة على الدواسات، وزوّد المقاومة بالتدريج.',
        'Keep your heels on the pedals and add resistance gradually.',
      ],
    ],
  },
  {
    when: /stair|stepmill|climbmill/,
    start: ['اطلع على الجهاز وابدأ بسرعة قليلة.', 'Step onto the machine and start at a low speed.'],
    steps: [
      ['اطلع السلالم بخطوات كاملة وضهرك مفرود.', 'Take full steps and keep your back upright.'],
      [
        'اسند إيديك خفيف على الدرابزين، من غير ما ترمي وزنك عليه.',
        'Rest your hands lightly on the rails, without leaning on them.',
      ],
    ],
  },
  {
    when: /battle? ropes|battling/,
    start: [
      'اقف وركبك متنية شوية وامسك طرف من الحبل في كل إيد.',
      'Stand with your knees slightly bent and one end of the rope in each hand.',
    ],
    steps: [
      ['اعمل موجات سريعة، إيد ورا إيد.', 'Make fast waves, one arm after the other.'],
      [
        'كمّل من ٢٠ لـ٣٠ ثانية وبطنك مشدودة، واتنفس عادي.',
        'Continue for 20 to 30 seconds with your abs tight, and keep breathing.',
      ],
    ],
  },
  {
    when: /boxing|bag training|punches/,
    start: [
      'اقف ورجل قدام التانية وركبك متنية شوية، وإيديك مرفوعة قدام وشك.',
      'Stand with one foot forward, your knees slightly bent and your hands up in front of your face.',
    ],
    steps: [
      [
        'اضرب ولف حوضك وكتفك مع كل لكمة، ورجّع إيدك على طول تحمي وشك.',
        'Turn your hip and shoulder into each punch, and bring your hand back at once to guard your face.',
      ],
      ['خلّي كتافك مرتاحة، وخد راحة بين الجولات.', 'Keep your shoulders relaxed, and rest between rounds.'],
    ],
  },
  {
    when: /interval|wind sprints|bronco/,
    start: ['سخّن ٥ دقايق جري خفيف.', 'Warm up with five minutes of easy running.'],
    steps: [
      [
        'اجري بسرعة لحد ما تخلّص المسافة أو الوقت اللي حددته.',
        'Run fast for the distance or time you planned.',
      ],
      [
        'امشي لحد ما نفسك يهدى، واجري تاني. وقّف لو حسيت بوجع أو دوخة.',
        'Walk until your breathing settles, then repeat. Stop if you feel pain or dizziness.',
      ],
    ],
  },
  {
    when: /retro|treadmill/,
    start: [
      'اقف على جناب المشاية وركّب مشبك الأمان في هدومك، وشغّل الجهاز على سرعة قليلة.',
      'Stand on the edges beside the belt, clip the safety key to your clothes and start the belt slowly.',
    ],
    steps: [
      ['امشي أو اجري بخطوات طبيعية وضهرك مفرود.', 'Walk or run with natural steps and an upright back.'],
      [
        'زوّد السرعة أو الميل بالتدريج، وهدّي قبل ما تقف.',
        'Raise the speed or incline gradually, and slow down before you stop.',
      ],
    ],
  },
  {
    when: /march|^walking$|alternate walking/,
    start: ['اقف مفرود وكتافك مرتاحة.', 'Stand tall with relaxed shoulders.'],
    steps: [
      [
        'امشي بخطوات ثابتة ودراعك بيتمرجح مع الرجل العكسية.',
        'Walk with steady steps, each arm swinging with the opposite leg.',
      ],
      ['خليك على سرعة تقدر تتكلم فيها.', 'Keep a pace where you can still talk.'],
    ],
  },
  {
    when: /\brun\b|running|jogging|\bstride\b/,
    start: [
      'ابدأ بمشي سريع أو جري خفيف ٥ دقايق.',
      'Start with five minutes of fast walking or easy running.',
    ],
    steps: [
      ['اجري بخطوات قصيرة وخفيفة وجسمك مفرود.', 'Run with short, light steps and an upright body.'],
      ['خلّي أغلب جريك بإيقاع تقدر تتكلم فيه.', 'Do most of your running at a pace where you can still talk.'],
    ],
  },
];

/**
 * Builds a neck entry from the two parts that differ, the name pattern and the sentence giving the
 * direction of the roll. It must stay a hoisted function declaration: DRILL_TEXTS calls it above
 * this point during module load, and a const arrow function here would throw a ReferenceError.
 * Among its callers, /neck/ fits whatever the two direction patterns fit, so it has to come after
 * them. For "counterclockwise neck", /\bclockwise neck/ fails because there is no word boundary
 * between "r" and "c", the counterclockwise pattern matches, and a name with neither direction
 * falls through to /neck/.
 */
function neckRoll(when: RegExp, roll: Phrase): Move {
  // The caller's phrase goes in first because it says which movement to make; the shared second
  // step then limits its range and says when to stop. Keeping the seat position and that warning
  // here means an edit reaches the clockwise, counterclockwise and general entries together, so
  // the wording must suit all three. Both languages need the same edit, Arabic before English, as
  // the pair is told apart by position alone. Each call creates a new object and new arrays,
  // though roll itself is placed in steps by reference and not copied.
  return {
    when,
    start: ['اقعد معدول وكتافك لتحت.', 'Sit tall with your shoulders down.'],
    steps: [
      roll,
      [
        'حرّك راسك بالراحة على قد ما يريّحك، ووقّف لو دُخت أو رقبتك وجعتك.',
        'Move slowly, only as far as is comfortable, and stop if you feel dizzy or your neck hurts.',
      ],
    ],
  };
}
