/*
 * Holds the texts and settings of back care exercises as plain data, keyed by exercise id. Nothing
 * is computed here: the row type fixes the shape, and the closing check compares the table with it
 * and with the known care ids. Text pairs give Arabic first and English second, and both should
 * describe the same movement, so a change to one language needs the same change in the other.
 */
import type { CareExerciseId } from '@velmo/exercise-catalog/making';
import type { CareRow } from './care-row';

/**
 * Using satisfies instead of a type annotation checks every row while keeping the exact keys in
 * the table's type, so reading an id that has no row here is a type error. Partial lets the table
 * cover only some of the care ids, but a key outside them is rejected. Rows held in one position
 * set log to 'duration', as prone_lying does with a dur of 60; rows done in repetitions leave log
 * out but still give a dur, such as 50 for prone_press_up. Rows marked uni work one leg at a time,
 * and their last step says when to change legs.
 */
export const BACK_ROWS = {
  prone_lying: {
    ar: 'نوم على البطن',
    en: 'Lying face down',
    aka: ['prone rest', 'prone lying'],
    j: ['lumbar'],
    t: ['spinal_erectors'],
    log: 'duration',
    dur: 60,
    steps: [
      [
        'نام على بطنك على سطح ثابت وراسك على جنب أو على إيديك.',
        'Lie face down on a firm surface with your head turned to one side or your forehead on your hands.',
      ],
      ['سيب بطنك وضهرك ورجليك يرتاحوا.', 'Let your belly, back and legs relax.'],
      [
        'اتنفس بهدوء طول الوقت، وحط مخدة تحت بطنك لو ضهرك مش مرتاح.',
        'Breathe calmly the whole time. Put a cushion under your belly if your back feels uncomfortable.',
      ],
    ],
    cue: ['لو الألم نزل لتحت أكتر في رجلك، قوم.', 'Get up if the pain moves further down your leg.'],
  },
  prone_on_elbows: {
    ar: 'سند على الكوعين وانت نايم على بطنك',
    en: 'Face-down rest on your elbows',
    aka: ['prone on elbows', 'sphinx position'],
    j: ['lumbar'],
    t: ['spinal_erectors'],
    log: 'duration',
    dur: 45,
    steps: [
      [
        'نام على بطنك وكوعك تحت كتافك وساعدك على الأرض.',
        'Lie face down with your elbows under your shoulders and your forearms on the floor.',
      ],
      [
        'ارفع صدرك واسند على سواعدك، وحوضك ورجليك مرتاحين على الأرض.',
        'Lift your chest and rest on your forearms, with your hips and legs relaxed on the floor.',
      ],
      ['اثبت وانت بتتنفس، وانزل على مهلك.', 'Stay there as you breathe, then lower yourself slowly.'],
    ],
    cue: ['سيب أسفل ضهرك يرتاح من غير شد.', 'Let your lower back relax.'],
  },
  prone_press_up: {
    ar: 'زق الصدر لفوق (على البطن)',
    en: 'Prone press-up',
    aka: ['press-up extension', 'back press-up'],
    j: ['lumbar'],
    t: ['spinal_erectors', 'triceps'],
    dur: 50,
    steps: [
      ['نام على بطنك وكفوفك جنب كتافك.', 'Lie face down with your palms beside your shoulders.'],
      [
        'زق بدراعاتك وارفع صدرك للحد اللي يريّحك، وحوضك على الأرض.',
        'Press with your arms and raise your chest as far as is comfortable, keeping your hips on the floor.',
      ],
      ['استنى ثانية وانزل على مهلك.', 'Pause for a second, then lower yourself slowly.'],
    ],
    cue: ['دراعاتك بتشتغل وضهرك مرتاح.', 'Your arms do the work; your back stays relaxed.'],
  },
  standing_back_extension: {
    ar: 'ميل لورا واقف',
    en: 'Standing back extension',
    aka: ['standing back bend', 'lean-back'],
    j: ['lumbar'],
    t: ['spinal_erectors'],
    dur: 30,
    steps: [
      [
        'اقف ورجليك على عرض كتافك وإيديك على أسفل ضهرك.',
        'Stand with your feet shoulder-width apart and your hands on your lower back.',
      ],
      [
        'ميّل لورا بالراحة وركبك مفرودة، على قد ما يريّحك.',
        'With your knees straight, lean back gently as far as is comfortable.',
      ],
      ['استنى ثانيتين واتعدل على مهلك.', 'Wait 2 seconds, then slowly stand up straight again.'],
    ],
    cue: [
      'ابدأ بميلة صغيرة، وخليك جنب حاجة تسندك لو بتدوخ.',
      'Start small, and stand near something you can hold in case you get dizzy.',
    ],
  },
  sciatic_nerve_slider: {
    ar: 'انزلاق عصب الرجل (قاعد)',
    en: 'Leg nerve glide (seated)',
    aka: ['sciatic nerve slider', 'sciatic nerve floss'],
    j: ['lumbar', 'hips', 'knees'],
    t: ['hamstrings'],
    uni: true,
    dur: 45,
    steps: [
      ['اقعد معدول على كرسي وإيديك على فخادك.', 'Sit tall on a chair with your hands on your thighs.'],
      ['افرد ركبة واحدة على مهلك وانت بتبص لفوق.', 'Slowly straighten one knee while you look up.'],
      [
        'اتني ركبتك تاني وانت بتنزّل دقنك ناحية صدرك. خلّص عدّات الرجل دي، وبعدين كرر بالتانية لو محتاجة.',
        'Bend the knee again while you lower your chin to your chest. Do all your reps with one leg, then with the other if needed.',
      ],
    ],
    cue: ['اتحرك بسلاسة من غير ما تثبت في آخر الحركة.', 'Move smoothly, without holding the end position.'],
  },
  knee_to_chest: {
    ar: 'ركبة للصدر',
    en: 'Knee to chest',
    aka: ['single knee hug', 'knee-to-chest stretch'],
    j: ['lumbar', 'hips'],
    t: ['glutes', 'spinal_erectors'],
    uni: true,
    log: 'duration',
    dur: 40,
    steps: [
      ['نام على ضهرك وركبك متنية.', 'Lie on your back with your knees bent.'],
      [
        'امسك رجل من ورا الفخد وقرّب ركبتها من صدرك لحد ما تحس بشد مريح.',
        'Hold the back of one thigh and pull that knee towards your chest until you feel a comfortable stretch.',
      ],
      [
        'اثبت وانت بتتنفس ونزّل رجلك بالراحة، وبعدين بدّل الرجل.',
        'Hold and keep breathing, then lower your leg gently and switch legs.',
      ],
    ],
    cue: ['راسك وكتافك مرتاحين على الأرض.', 'Rest your head and shoulders on the floor.'],
  },
  seated_flexion_stretch: {
    ar: 'ميل لقدام قاعد',
    en: 'Seated forward bend',
    aka: ['chair forward bend', 'seated lower-back stretch'],
    j: ['lumbar'],
    t: ['spinal_erectors'],
    log: 'duration',
    dur: 30,
    steps: [
      [
        'اقعد على كرسي ثابت ورجليك على الأرض وبعيدة عن بعض.',
        'Sit on a stable chair with your feet wide apart on the floor.',
      ],
      [
        'مشّي إيديك على رجليك لتحت وسيب ضهرك يتقوّس بالراحة.',
        'Walk your hands down your shins and let your back round gently.',
      ],
      [
        'اتنفس وانت كده، وبعدين زق بإيديك على فخادك واتعدل.',
        'Stay there and breathe, then push on your thighs to come up.',
      ],
    ],
    cue: ['قوم على مهلك عشان ما تدوخش.', "Come up slowly so that you don't get dizzy."],
  },
  seated_thoracic_extension: {
    ar: 'فرد أعلى الضهر قاعد',
    en: 'Seated upper-back extension',
    aka: ['chair back extension', 'thoracic extension'],
    j: ['thoracic'],
    t: ['upper_back', 'spinal_erectors'],
    dur: 40,
    steps: [
      [
        'اقعد على كرسي ضهره واصل لتحت لوحين كتافك بشوية، واسند راسك بإيديك من ورا.',
        'Sit so that the top of the backrest is just below your shoulder blades, and support your head with your hands.',
      ],
      [
        'افتح صدرك لفوق وميّل لورا شوية على ضهر الكرسي.',
        'Lift your chest and lean back a little over the back of the chair.',
      ],
      ['خد نفس وارجع بالراحة.', 'Take a breath, then gently straighten up again.'],
    ],
    cue: [
      'ميّل لورا من أعلى ضهرك، وراسك مسنودة على إيديك.',
      'Move from your upper back, and let your hands support your head.',
    ],
  },
} satisfies Partial<Record<CareExerciseId, CareRow>>;
