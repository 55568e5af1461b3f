/*
 * Exercise descriptions for the trunk, keyed by exercise id, held as plain data with no logic.
 * Each row pairs Egyptian Arabic with English: names, three ordered steps and one cue, next to
 * short codes for joints, muscles, kit, logging and a duration. Arabic stands first in each pair
 * and nothing but position tells the two apart, so swapped texts still compile. Fields that don't
 * apply to a row are left out rather than set to a blank value.
 */
import type { CareExerciseId } from '@velmo/exercise-catalog/making';
import type { CareRow } from './care-row';

/**
 * The satisfies check rejects ids outside CareExerciseId and malformed rows, while the exported
 * type keeps exactly the keys written here; Partial lets the table cover some of the ids. Keep
 * codes and wording in step. heel_slide has uni and tells the reader to finish one leg before
 * switching, while modified_curl_up swaps legs halfway through a set and has no uni. Timed holds
 * such as bear_hold carry log 'duration'; rows counted in reps, such as pelvic_tilt, leave log
 * out. In eq the outer list holds alternatives, so suitcase_carry can be done with dumbbells, a
 * kettlebell or bodyweight.
 */
export const TRUNK_ROWS = {
  diaphragmatic_breathing: {
    ar: 'تنفس البطن (الحجاب الحاجز)',
    en: 'Diaphragmatic breathing',
    aka: ['belly breathing', 'breathing drill'],
    j: ['lumbar'],
    t: ['abs'],
    log: 'duration',
    dur: 60,
    steps: [
      [
        'نام على ضهرك وركبك متنية، وحط إيد على صدرك وإيد على بطنك.',
        'Lie on your back with your knees bent, one hand on your chest and one on your belly.',
      ],
      [
        'خد نفس هادي من مناخيرك في ٤ ثواني وسيب بطنك ترفع إيدك.',
        'Breathe in quietly through your nose for 4 seconds and let your belly lift your hand.',
      ],
      [
        'طلّع النفس على مهلك في ٦ ثواني وبطنك بتنزل لوحدها.',
        'Breathe out slowly for 6 seconds as your belly goes down on its own.',
      ],
    ],
    cue: [
      'الإيد اللي على بطنك هي اللي بتتحرك، واللي على صدرك شبه ثابتة.',
      'The hand on your belly moves; the one on your chest stays almost still.',
    ],
  },
  pelvic_tilt: {
    ar: 'لف الحوض نايم',
    en: 'Pelvic tilt (lying)',
    aka: ['posterior pelvic tilt', 'lower-back flattening'],
    j: ['lumbar', 'hips'],
    t: ['abs', 'glutes'],
    dur: 40,
    steps: [
      [
        'نام على ضهرك وركبك متنية ورجليك على الأرض.',
        'Lie on your back with your knees bent and your feet flat.',
      ],
      [
        'شد بطنك بالراحة لحد ما أسفل ضهرك يلزق في الأرض، واثبت ٣ ثواني.',
        'Gently tighten your belly until your lower back flattens against the floor, and hold for 3 seconds.',
      ],
      [
        'سيب ضهرك يرجع لوضعه الطبيعي من غير ما يتقوّس.',
        'Let your back return to its natural position without arching it.',
      ],
    ],
    cue: [
      'حركة صغيرة، ورجليك ومؤخرتك مرتاحين.',
      'Keep the movement small, with your legs and glutes relaxed.',
    ],
  },
  supine_knee_rock: {
    ar: 'هز الركب يمين وشمال (نايم)',
    en: 'Knee rolls (lying)',
    aka: ['lower trunk rotation', 'knee rocks'],
    j: ['lumbar', 'hips'],
    t: ['obliques', 'glutes'],
    log: 'duration',
    dur: 40,
    steps: [
      [
        'نام على ضهرك وركبك متنية وجنب بعض ودراعاتك مفتوحة على الجناب.',
        'Lie on your back with your knees bent and together and your arms out to the sides.',
      ],
      [
        'ميّل ركبك كام سنتي بس لناحية واحدة، وارجع للنص.',
        'Move your knees a few centimetres to one side, then bring them back to the middle.',
      ],
      [
        'كمّل يمين وشمال بهدوء وكتافك الاتنين على الأرض.',
        'Keep moving your knees slowly from side to side with your shoulders on the floor.',
      ],
    ],
    cue: ['كفاية حركة صغيرة تريّحك.', 'A small, comfortable range is plenty.'],
  },
  abdominal_brace: {
    ar: 'شد البطن الخفيف',
    en: 'Gentle abdominal brace',
    aka: ['abdominal bracing', 'core brace'],
    j: ['lumbar'],
    t: ['abs', 'obliques'],
    dur: 50,
    steps: [
      [
        'نام على ضهرك وركبك متنية، وصوابعك على بطنك من الجنبين.',
        'Lie on your back with your knees bent and your fingertips on the sides of your belly.',
      ],
      [
        'شد بطنك بحوالي ٣٠٪ من قوتك كأن حد هيزغزغك. اثبت ٥ ثواني وانت بتتنفس.',
        'Tighten your belly with about 30% of your strength, as if someone were about to tickle you. Hold for 5 seconds and keep breathing.',
      ],
      ['سيب بطنك ترتاح خالص قبل العدّة اللي بعدها.', 'Let your belly relax fully before the next rep.'],
    ],
    cue: ['لو الكلام بقى صعب، يبقى الشد زيادة.', "If you can't talk, you're squeezing too hard."],
  },
  heel_slide: {
    ar: 'زحلقة الكعب',
    en: 'Heel slide',
    j: ['hips', 'knees', 'lumbar'],
    t: ['abs', 'quadriceps'],
    uni: true,
    dur: 40,
    steps: [
      [
        'نام على ضهرك وركبك متنية ورجليك على الأرض.',
        'Lie on your back with your knees bent and your feet flat.',
      ],
      [
        'شد بطنك بالراحة وزحلق كعب واحد لقدام لحد ما رجلك تقرب تتفرد.',
        'Tighten your belly gently and slide one heel away until that leg is almost straight.',
      ],
      [
        'رجّع كعبك على مهلك. خلّص عدّات الرجل دي وبعدين بدّل.',
        'Slide the heel back slowly. Finish your reps with one leg, then switch.',
      ],
    ],
    cue: [
      'ثبّت حوضك وأسفل ضهرك، ورجلك بس اللي تتحرك.',
      'Keep your pelvis and lower back still while the leg moves.',
    ],
  },
  supine_march: {
    ar: 'رفع الركبة (نايم)',
    en: 'Lying march',
    aka: ['supine marching', 'bent-knee raise'],
    j: ['hips', 'lumbar'],
    t: ['abs', 'quadriceps'],
    uni: true,
    dur: 40,
    steps: [
      [
        'نام على ضهرك وركبك متنية وشد بطنك بالراحة.',
        'Lie on your back with your knees bent, and gently tighten your belly.',
      ],
      ['ارفع رجل واحدة لحد ما ركبتك تبقى فوق وركك.', 'Lift one foot until that knee is above your hip.'],
      [
        'نزّل رجلك على مهلك في ٣ ثواني. خلّص ناحية وبعدين بدّل.',
        'Take about 3 seconds to lower your leg. Finish one side, then switch.',
      ],
    ],
    cue: ['خلّي أسفل ضهرك لازق في الأرض.', "Don't let your lower back lift off the floor."],
  },
  modified_curl_up: {
    ar: 'رفع الراس والكتف المعدّل',
    en: 'Modified curl-up',
    aka: ['gentle curl-up', 'hands-under-back curl-up'],
    j: ['lumbar', 'neck'],
    t: ['abs'],
    dur: 60,
    steps: [
      [
        'نام على ضهرك ورجل مفرودة والتانية متنية، وإيديك تحت أسفل ضهرك.',
        'Lie on your back with one leg straight, the other bent and your hands under your lower back.',
      ],
      [
        'شد بطنك بالراحة وارفع راسك وكتافك مع بعض كام سنتي بس. اثبت ٨ ثواني وانت بتتنفس.',
        'Tighten your belly gently and lift your head and shoulders together, just a few centimetres. Hold for 8 seconds while you breathe.',
      ],
      [
        'انزل على مهلك وارتاح، وبعد نص العدّات بدّل الرجل المتنية.',
        'Come down slowly and rest. Halfway through the set, bend the other leg instead.',
      ],
    ],
    cue: [
      'دقنك لجوه شوية، وما تتنيش رقبتك لقدام.',
      "Keep your chin slightly tucked and don't bend your neck forward.",
    ],
  },
  side_plank_knees: {
    ar: 'بلانك جانبي على الركب',
    en: 'Side plank (on knees)',
    aka: ['kneeling side plank', 'modified side plank'],
    j: ['lumbar', 'shoulders', 'hips'],
    t: ['obliques', 'abs', 'hip_abductors'],
    uni: true,
    log: 'duration',
    dur: 15,
    steps: [
      [
        'نام على جنبك وركبك متنية وكوعك تحت كتفك.',
        'Lie on your side with your knees bent and your elbow under your shoulder.',
      ],
      [
        'ارفع حوضك لحد ما جسمك يبقى خط واحد من كتفك لركبتك.',
        'Lift your hips until your body is in one line from shoulder to knee.',
      ],
      [
        'اثبت وانت بتتنفس وانزل بالراحة، وبعدين بدّل الناحية.',
        'Hold and keep breathing. Come down gently, then switch sides.',
      ],
    ],
    cue: [
      'زق الأرض بساعدك، وكتفك بعيد عن ودنك.',
      'Press your forearm into the floor so that your shoulder stays away from your ear.',
    ],
  },
  hip_hinge_dowel: {
    ar: 'ميل من الحوض بالعصاية',
    en: 'Hip hinge with a stick',
    aka: ['dowel hinge', 'broomstick hinge'],
    j: ['hips', 'lumbar'],
    t: ['hamstrings', 'glutes', 'spinal_erectors'],
    dur: 40,
    steps: [
      [
        'اقف وامسك عصاية مقشة بالطول ورا ضهرك، وخلّيها لامسة راسك وأعلى ضهرك وآخر ضهرك من تحت.',
        'Stand holding a broomstick along your spine so that it touches your head, upper back and tailbone.',
      ],
      [
        'اتني ركبك شوية وزق مؤخرتك لورا، وميّل لقدام طول ما العصاية لامسة راسك وأعلى ضهرك ومؤخرتك.',
        'Bend your knees slightly, push your hips back and lean forward as far as you can with the stick still touching your head, upper back and tailbone.',
      ],
      ['زق حوضك لقدام وقوم.', 'Push your hips forward to stand up again.'],
    ],
    cue: ['ميّل من حوضك، مش من ضهرك.', 'Bend at your hips, not your back.'],
  },
  head_lift_brace: {
    ar: 'رفع الراس مع شد البطن',
    en: 'Head lift with belly brace',
    aka: ['gentle head lift', 'belly-support head lift'],
    j: ['neck', 'lumbar'],
    t: ['abs'],
    dur: 40,
    steps: [
      [
        'نام على ضهرك وركبك متنية، وإيديك متقاطعة على جناب بطنك.',
        'Lie on your back with your knees bent, cross your arms and put a hand on each side of your belly.',
      ],
      [
        'طلّع النفس وشد بطنك لجوه وإيديك بتضمها من الجنبين، وارفع راسك بس.',
        'Breathe out, pull your belly in while your hands press its sides together, and lift only your head.',
      ],
      [
        'نزّل راسك على مهلك وخد نفس قبل العدّة اللي بعدها.',
        'Lower your head slowly and take a breath before the next rep.',
      ],
    ],
    cue: [
      'لو بطنك طلعت قبّة في النص، ما ترفعش راسك قد كده.',
      "If your belly bulges in the middle, don't lift your head so high.",
    ],
  },
  ninety_ninety_hip_lift: {
    ar: 'رفع الحوض ٩٠/٩٠',
    en: '90/90 hip lift',
    aka: ['wall hip lift', 'feet-up pelvic tuck'],
    j: ['lumbar', 'hips'],
    t: ['abs', 'hamstrings'],
    eq: [['wall'], ['bench'], ['bodyweight']],
    dur: 60,
    steps: [
      [
        'نام على ضهرك وحط رجليك على حيطة أو كرسي، وحوضك وركبك متنيين بزاوية قايمة.',
        'Lie on your back with your feet on a wall or a chair and your hips and knees at right angles.',
      ],
      [
        'طلّع النفس كله وشد بكعبك لتحت شوية لحد ما عضمة العصعص تترفع عن الأرض.',
        'Breathe out fully and pull down lightly with your heels until your tailbone lifts off the floor.',
      ],
      ['خد نفسين وانت كده ونزّل حوضك على مهلك.', 'Take two breaths there, then lower your hips slowly.'],
    ],
    cue: [
      'المفروض تحس إن فخادك من ورا هي اللي شغّالة، وأسفل ضهرك لازق في الأرض.',
      'You should feel the backs of your thighs working, with your lower back flat on the floor.',
    ],
  },
  bear_hold: {
    ar: 'ثبات الدب',
    en: 'Bear hold',
    aka: ['hovering knees', 'beast hold'],
    j: ['shoulders', 'lumbar', 'hips'],
    t: ['abs', 'chest', 'quadriceps'],
    log: 'duration',
    dur: 20,
    steps: [
      [
        'انزل على إيديك وركبك، إيديك تحت كتافك وركبك تحت حوضك.',
        'Start on your hands and knees, hands under your shoulders and knees under your hips.',
      ],
      [
        'شد بطنك بالراحة وارفع ركبك ٢ سم بس عن الأرض.',
        'Tighten your belly gently and lift your knees just 2 cm off the floor.',
      ],
      [
        'اثبت وانت بتتنفس، وبعدين نزّل ركبك بالراحة.',
        'Hold and keep breathing, then lower your knees gently.',
      ],
    ],
    cue: ['ضهرك مفرود زي الترابيزة.', 'Keep your back flat like a table.'],
  },
  suitcase_carry: {
    ar: 'مشي بشنطة خفيفة في إيد واحدة',
    en: 'One-sided carry (light)',
    aka: ['suitcase carry', 'one-hand carry'],
    j: ['lumbar', 'shoulders', 'hips'],
    t: ['obliques', 'forearms', 'traps'],
    eq: [['dumbbells'], ['kettlebell'], ['bodyweight']],
    uni: true,
    log: 'duration',
    load: 'perDumbbell',
    dur: 30,
    steps: [
      [
        'اقف مفرود وامسك وزن خفيف أو شنطة خفيفة في إيد واحدة جنبك.',
        'Stand tall with a light weight or a light bag in one hand, at your side.',
      ],
      ['امشي على مهلك وجسمك معدول.', 'Walk slowly and stay upright.'],
      [
        'اتني ركبك وميّل من حوضك وانت بتحط الوزن على الأرض، وبعدين بدّل الإيد.',
        'Bend your hips and knees to put the weight down, then switch hands.',
      ],
    ],
    cue: ['امشي كأن مفيش حاجة في إيدك.', 'Walk as if your hand were empty.'],
  },
} satisfies Partial<Record<CareExerciseId, CareRow>>;
