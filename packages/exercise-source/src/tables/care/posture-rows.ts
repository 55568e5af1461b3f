/*
 * Supplies the posture care exercises, covering wall, floor, seated and standing drills for the
 * upper back, lower back and pelvis, as a plain keyed object with no logic. The rows combine
 * display text in two languages with tags that code can read: joints, target muscles, equipment
 * and logging style. Equipment is declared on wall and seated drills and left out elsewhere, even
 * where the steps mention a household item such as a towel or mirror. No row here sets uni or
 * load, since the movements work both sides together and use no weights.
 */
import type { CareExerciseId } from '@velmo/exercise-catalog/making';
import type { CareRow } from './care-row';

/**
 * eq is a list of lists. In seated_pelvic_rock, [['bench'], ['bodyweight']] has two outer entries,
 * matching steps that accept a chair or a bench; writing [['bench', 'bodyweight']] would put both
 * in one entry and change the structure. The wall drills have the single entry [['wall']]. Timed
 * rows state log 'duration', as in wall_posture_check with dur 30, whereas prone_cobra_lift omits
 * log despite its 5-second hold, because that hold belongs to one repetition. Hold times also sit
 * inside the text of both languages, so changing one means editing the Arabic and English strings
 * together, including the Arabic-script digit.
 */
export const POSTURE_ROWS = {
  wall_angel: {
    ar: 'رفع الدراعين على الحيطة',
    en: 'Wall angel',
    aka: ['wall snow angel', 'posture angel'],
    j: ['thoracic', 'shoulders'],
    t: ['upper_back', 'traps', 'deltoid_posterior'],
    eq: [['wall']],
    dur: 45,
    steps: [
      [
        'اسند ضهرك على الحيطة، وكعبك بعيد عنها بعرض كف، وركبك متنية شوية.',
        "Stand with your back against a wall, your heels a hand's width from it and your knees slightly bent.",
      ],
      [
        'حط ضهر دراعاتك على الحيطة وكوعك متني، وزحلقهم لفوق على قد ما يريّحك.',
        'Rest the backs of your arms on the wall with your elbows bent, and slide them up as far as is comfortable.',
      ],
      [
        'نزّل دراعاتك على مهلك من غير ما ضهرك يتقوّس.',
        'Slide your arms down slowly without arching your back.',
      ],
    ],
    cue: ['مش لازم إيديك تلمس الحيطة.', "It's fine if your hands don't reach the wall."],
  },
  towel_roll_chest_opener: {
    ar: 'فتح الصدر على فوطة ملفوفة',
    en: 'Towel-roll chest opener',
    aka: ['lying chest opener', 'spine towel rest'],
    j: ['thoracic', 'shoulders'],
    t: ['chest', 'upper_back'],
    log: 'duration',
    dur: 60,
    steps: [
      [
        'لف فوطة ونام عليها بالطول من راسك لوسطك، وركبك متنية.',
        'Roll up a towel and lie on it lengthwise, from your head to your lower back, with your knees bent.',
      ],
      [
        'افتح دراعاتك على الجنبين وكفوفك لفوق وسيب كتافك تنزل.',
        'Open your arms to the sides with your palms up and let your shoulders drop.',
      ],
      [
        'اتنفس بهدوء طول الوقت، ولما تيجي تقوم لف على جنبك الأول.',
        'Breathe calmly the whole time. To get up, roll onto your side first.',
      ],
    ],
    cue: ['خد فوطة أرفع لو ضهرك مش مرتاح.', 'Use a thinner towel if your back feels uncomfortable.'],
  },
  prone_cobra_lift: {
    ar: 'رفع الصدر (على البطن)',
    en: 'Prone chest lift',
    aka: ['prone cobra', 'shoulder-blade lift'],
    j: ['thoracic', 'shoulders'],
    t: ['upper_back', 'spinal_erectors', 'traps'],
    dur: 45,
    steps: [
      [
        'نام على بطنك ودراعاتك جنبك وجبهتك قريبة من الأرض.',
        'Lie face down with your arms at your sides and your forehead near the floor.',
      ],
      [
        'ضم كتافك من ورا ولف إبهامك لبرا. ارفع صدرك كام سنتي واثبت ٥ ثواني.',
        'Pull your shoulder blades together and turn your thumbs out. Lift your chest a few centimetres and hold for 5 seconds.',
      ],
      ['انزل على مهلك وارتاح.', 'Come down slowly and rest.'],
    ],
    cue: ['عينك على الأرض ورقبتك مفرودة.', 'Look at the floor and keep your neck straight.'],
  },
  wall_posture_check: {
    ar: 'ظبط الوقفة عند الحيطة',
    en: 'Wall posture check',
    aka: ['wall stand', 'posture reset at the wall'],
    j: ['thoracic', 'lumbar', 'neck'],
    t: ['abs', 'upper_back'],
    eq: [['wall']],
    log: 'duration',
    dur: 30,
    steps: [
      [
        'اسند ضهرك على الحيطة، وكعبك بعيد عنها عرض كف.',
        "Stand with your back against a wall and your heels a hand's width away from it.",
      ],
      [
        'خلّي مؤخرتك ولوحين كتافك يلمسوا الحيطة، وقرّب راسك منها من غير ما تضغط على رقبتك.',
        'Let your bottom and shoulder blades touch the wall and bring your head towards it without forcing your neck.',
      ],
      [
        'اتنفس وافرد طولك، وبعدين اتحرك خطوة لقدام بنفس الوقفة.',
        'Breathe and stand tall, then step away from the wall, keeping the same posture.',
      ],
    ],
    cue: ['مش لازم راسك تلمس الحيطة.', "Your head doesn't have to touch the wall."],
  },
  standing_wall_pelvic_tilt: {
    ar: 'لف الحوض على الحيطة',
    en: 'Standing pelvic tilt against a wall',
    aka: ['wall pelvic tilt', 'standing back flattening'],
    j: ['lumbar', 'hips'],
    t: ['abs', 'glutes'],
    eq: [['wall']],
    dur: 40,
    steps: [
      [
        'اسند ضهرك على الحيطة، وكعبك بعيد عنها بعرض كف، وركبك متنية شوية.',
        "Stand with your back against a wall, your heels a hand's width from it and your knees slightly bent.",
      ],
      [
        'شد بطنك ومؤخرتك بالراحة لحد ما أسفل ضهرك يقرب من الحيطة، واثبت ٣ ثواني.',
        'Gently tighten your belly and glutes until your lower back moves towards the wall, and hold for 3 seconds.',
      ],
      ['سيب ضهرك يرجع لوضعه الطبيعي.', 'Let your back return to its natural curve.'],
    ],
    cue: [
      'حوضك بس اللي بيتحرك، وكتافك على الحيطة.',
      'Only your pelvis moves; your shoulders stay against the wall.',
    ],
  },
  seated_pelvic_rock: {
    ar: 'هز الحوض قاعد',
    en: 'Seated pelvic rock',
    aka: ['sitting pelvic tilt', 'pelvic clock'],
    j: ['lumbar', 'hips'],
    t: ['spinal_erectors', 'abs'],
    eq: [['bench'], ['bodyweight']],
    log: 'duration',
    dur: 40,
    steps: [
      [
        'اقعد على طرف كرسي أو بنش ثابت ورجليك على الأرض.',
        'Sit near the front of a stable chair or bench with your feet flat.',
      ],
      ['ميّل حوضك لقدام لحد ما تقعد معدول.', 'Roll your pelvis forward until you sit tall.'],
      [
        'ميّل حوضك لورا لحد ما أسفل ضهرك يتقوّس لورا شوية، وكمّل رايح جاي بهدوء.',
        'Roll your pelvis back until your lower back rounds a little, then keep rocking gently back and forth.',
      ],
    ],
    cue: ['ثبّت كتافك واتحرك على مهلك.', 'Keep your shoulders still and move slowly.'],
  },
  mirror_posture_reset: {
    ar: 'ظبط الوقفة قدام المراية',
    en: 'Posture check in the mirror',
    aka: ['posture check', 'standing reset'],
    j: ['thoracic', 'lumbar', 'hips'],
    t: ['abs', 'glutes'],
    log: 'duration',
    dur: 45,
    steps: [
      [
        'اقف قدام مراية ووزنك متوزع على رجليك الاتنين.',
        'Stand in front of a mirror with your weight spread evenly over both feet.',
      ],
      [
        'خلّي ضلوعك وحوضك وكاحلك على خط واحد، وسيب كتافك ترتاح على مستوى واحد.',
        'Line up your ribs over your hips and your hips over your ankles, and let your shoulders drop to the same height.',
      ],
      [
        'اتنفس واثبت وانت مرتاح، وبعدين غمّض عينك لحظة وحس جسمك واقف إزاي.',
        'Breathe and stay relaxed, then close your eyes for a moment and notice how your body feels.',
      ],
    ],
    cue: ['اقف معدول ومرتاح، مش مشدود زي العسكري.', 'Stand tall but relaxed, not stiff like a soldier.'],
  },
} satisfies Partial<Record<CareExerciseId, CareRow>>;
