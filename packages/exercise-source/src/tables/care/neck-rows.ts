/*
 * Holds bilingual content for neck and jaw care exercises as one constant object keyed by exercise
 * id. Nothing runs here beyond building that object: both imports are type-only and vanish when
 * compiled, so they serve purely to check the table. Each row carries its names and search-style
 * aliases, joint and muscle tags, a duration number and the instructions. Instruction text is
 * stored as pairs with Arabic first and English second, so position alone tells the languages
 * apart. Optional flags such as uni and log appear just on the rows that need them.
 */
import type { CareExerciseId } from '@velmo/exercise-catalog/making';
import type { CareRow } from './care-row';

/**
 * The satisfies clause checks ids against CareExerciseId and values against CareRow without
 * widening the constant, so chin_tuck stays a known key; Partial lets ids be absent, so a
 * forgotten exercise raises no error here. Swapping the two strings of a pair would still compile.
 * dur does not mark a timed row: chin_tuck has dur 40 but no log, while neck_rotation_range has
 * dur 40 with log 'duration'. uni is set on levator_scapulae_stretch, which holds one side and
 * then switches, but not on neck turns, which alternate sides within the steps.
 * supine_chin_tuck_lift keeps t as an empty list.
 */
export const NECK_ROWS = {
  chin_tuck: {
    ar: 'سحب الدقن لجوه',
    en: 'Chin tuck',
    aka: ['neck retraction', 'double chin'],
    j: ['neck'],
    t: ['traps'],
    dur: 40,
    steps: [
      ['اقعد أو اقف مفرود وعينك لقدام.', 'Sit or stand tall and look straight ahead.'],
      [
        'رجّع راسك لورا على خط مستقيم كأنك بتعمل لغد، واثبت ٣ ثواني.',
        'Slide your head straight back, as if making a double chin, and hold for 3 seconds.',
      ],
      ['سيب راسك ترجع مكانها بالراحة.', 'Relax and let your head return gently.'],
    ],
    cue: ['رجّع راسك لورا من غير ما تبص لفوق أو لتحت.', 'Slide your head back without looking up or down.'],
  },
  neck_isometric_press: {
    ar: 'ضغط الرقبة الثابت',
    en: 'Neck isometric press',
    aka: ['static neck press', 'neck isometrics'],
    j: ['neck'],
    t: ['traps'],
    dur: 50,
    steps: [
      ['اقعد معدول وحط كفك على جبهتك.', 'Sit tall and place your palm on your forehead.'],
      [
        'زق براسك على إيدك بحوالي ٣٠٪ من قوتك من غير ما راسك تتحرك، واثبت ٥ ثواني.',
        'Press your head into your hand with about 30% of your strength, keep your head still and hold for 5 seconds.',
      ],
      [
        'خفّف الضغط بالراحة. في العدّات اللي بعدها، انقل إيدك ورا راسك، وبعدين على كل جنب منها.',
        'Relax slowly. For the next reps, move your hand to the back of your head, then to each side.',
      ],
    ],
    cue: ['راسك ثابتة مكانها طول الوقت.', 'Keep your head exactly where it is.'],
  },
  neck_rotation_range: {
    ar: 'لف الرقبة بهدوء يمين وشمال',
    en: 'Gentle neck turns',
    aka: ['neck rotation', 'look over the shoulder'],
    j: ['neck'],
    t: ['traps'],
    log: 'duration',
    dur: 40,
    steps: [
      ['اقعد معدول وكتافك مرتاحة.', 'Sit tall with your shoulders relaxed.'],
      [
        'لف راسك على مهلك لناحية واحدة، على قد ما يريّحك، واستنى ثانية.',
        'Turn your head slowly to one side as far as is comfortable, and wait a second.',
      ],
      [
        'رجّع راسك للنص ولفّها للناحية التانية، وكمّل بنفس الهدوء.',
        'Bring your head back to the middle, turn it the other way and carry on just as slowly.',
      ],
    ],
    cue: ['دقنك على نفس المستوى وانت بتلف راسك.', 'Keep your chin level as you turn your head.'],
  },
  levator_scapulae_stretch: {
    ar: 'إطالة ورا الرقبة والكتف',
    en: 'Back-of-neck stretch',
    aka: ['levator scapulae stretch', 'look-in-the-pocket stretch'],
    j: ['neck', 'shoulders'],
    t: ['traps'],
    uni: true,
    log: 'duration',
    dur: 30,
    steps: [
      ['اقعد معدول وامسك طرف الكرسي بإيد واحدة.', 'Sit tall and hold the edge of your chair with one hand.'],
      [
        'لف راسك نص المسافة للناحية التانية، وبص لتحت ناحية جيب بنطلونك اللي في الناحية دي.',
        'Turn your head halfway to the other side and look down towards the pocket on that side.',
      ],
      [
        'لما تحس بشد خفيف اثبت وانت بتتنفس، وبعدين بدّل الناحية.',
        'Stop where you feel a mild stretch and hold while you breathe, then switch sides.',
      ],
    ],
    cue: ['وزن راسك كفاية، ما تشدهاش بإيدك.', "The weight of your head is enough; don't pull on it."],
  },
  supine_chin_tuck_lift: {
    ar: 'رفع الراس ودقنك لجوه (نايم)',
    en: 'Lying chin-tuck head lift',
    aka: ['deep neck flexor lift', 'head nod lift'],
    j: ['neck'],
    t: [],
    dur: 45,
    steps: [
      [
        'نام على ضهرك وركبك متنية وراسك على الأرض أو على مخدة رفيعة.',
        'Lie on your back with your knees bent and your head on the floor or a thin pillow.',
      ],
      [
        'دخّل دقنك لجوه وارفع راسك سنتي واحد، واثبت ٥ ثواني وانت بتتنفس.',
        'Tuck your chin in, lift your head about 1 cm and hold for 5 seconds while you breathe.',
      ],
      ['نزّل راسك على مهلك وارتاح.', 'Lower your head slowly and rest.'],
    ],
    cue: [
      'لو دقنك طلعت لقدام، نزّل راسك وارتاح.',
      'Lower your head to the floor as soon as your chin starts to stick out.',
    ],
  },
  hand_on_head_rest: {
    ar: 'إيد على الراس للراحة',
    en: 'Hand-on-head rest',
    aka: ['arm-relief position', 'shoulder abduction relief'],
    j: ['neck', 'shoulders'],
    t: ['deltoid_lateral'],
    uni: true,
    log: 'duration',
    dur: 45,
    steps: [
      ['اقعد معدول ومرتاح على كرسي بضهر.', 'Sit tall and relaxed against the back of a chair.'],
      [
        'حط إيد الدراع اللي بيوجعك فوق راسك.',
        'Lift the arm that hurts and rest that hand on top of your head.',
      ],
      [
        'سيب كتفك يرتاح واتنفس، ونزّل دراعك بالراحة.',
        'Relax your shoulder and breathe, then lower your arm gently.',
      ],
    ],
    cue: ['لو دراعك مش بيرتاح كده، سيب التمرين ده.', "Leave it out if it doesn't make your arm feel better."],
  },
  jaw_rest_position: {
    ar: 'وضع راحة الفك',
    en: 'Jaw rest position',
    aka: ['relaxed jaw', 'TMJ rest'],
    j: ['neck'],
    t: ['traps'],
    log: 'duration',
    dur: 60,
    steps: [
      ['اقعد معدول وشفايفك مقفولة بالراحة.', 'Sit tall with your lips gently closed.'],
      [
        'سيب مسافة صغيرة بين سنانك اللي فوق واللي تحت، وحط طرف لسانك ورا سنانك اللي فوق.',
        'Let your teeth come slightly apart and rest the tip of your tongue just behind your upper teeth.',
      ],
      [
        'اتنفس من مناخيرك وسيب فكك وخدودك يرتاحوا.',
        'Breathe through your nose and let your jaw and cheeks relax.',
      ],
    ],
    cue: ['الشفايف مقفولة والسنان مش لامسة بعض.', 'Keep your lips together and your teeth apart.'],
  },
  jaw_controlled_opening: {
    ar: 'فتح الفك بتحكم',
    en: 'Controlled jaw opening',
    aka: ['tongue-up opening', 'TMJ opening'],
    j: ['neck'],
    t: ['traps'],
    dur: 40,
    steps: [
      ['اقعد معدول ولسانك لازق في سقف بقك.', 'Sit tall with your tongue on the roof of your mouth.'],
      [
        'افتح بقك على مهلك ولسانك لسه في مكانه، وفكك نازل مستقيم.',
        'Open your mouth slowly while your tongue stays up, letting your jaw drop straight down.',
      ],
      ['اقفل بقك بنفس الهدوء.', 'Close your mouth just as slowly.'],
    ],
    cue: ['وقّف قبل ما فكك يطقطق أو يوجعك.', 'Stop before your jaw clicks or hurts.'],
  },
  jaw_resisted_opening: {
    ar: 'فتح الفك ضد الإيد',
    en: 'Resisted jaw opening',
    aka: ['jaw isometric', 'TMJ resisted opening'],
    j: ['neck'],
    t: ['traps'],
    dur: 40,
    steps: [
      ['اقعد معدول وحط صباعك الكبير تحت دقنك.', 'Sit tall with your thumb under your chin.'],
      [
        'افتح بقك شوية وصباعك الكبير بيقاومه بالراحة، واثبت ٣ ثواني.',
        'Open your mouth slightly against light pressure from your thumb, and hold for 3 seconds.',
      ],
      ['بطّل ضغط واقفل بقك بالراحة.', 'Relax and close your mouth gently.'],
    ],
    cue: ['مقاومة خفيفة جداً، بصباعك الكبير بس.', 'Press very lightly, with just one thumb.'],
  },
  jaw_side_glide: {
    ar: 'تحريك الفك للجناب',
    en: 'Jaw side glide',
    aka: ['lateral jaw movement', 'TMJ side glide'],
    j: ['neck'],
    t: ['traps'],
    dur: 40,
    steps: [
      ['اقعد معدول وسيب مسافة صغيرة بين سنانك.', 'Sit tall with your teeth slightly apart.'],
      [
        'حرّك فكك التحتاني كام ملي لناحية وارجع للنص.',
        'Slide your lower jaw a few millimetres to one side and back to the middle.',
      ],
      ['كرر الحركة للناحية التانية بالراحة.', 'Do the same to the other side, gently.'],
    ],
    cue: [
      'حركة صغيرة وبطيئة، وقدام مراية لو تقدر.',
      'Make small, slow movements, in front of a mirror if you can.',
    ],
  },
} satisfies Partial<Record<CareExerciseId, CareRow>>;
