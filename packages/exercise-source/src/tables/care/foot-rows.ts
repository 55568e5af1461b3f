/*
 * Supplies the wording and settings of the foot and ankle drills as plain data. care-exercises.ts
 * spreads this table into CARE_ROWS, and careExercise then looks up each row by its id and fills
 * in what it leaves out. The rows share one shape: they move the ankles, name the calves and are
 * done one side at a time. The towel scrunch and the sole stretch are timed, while the others
 * leave out log and so count reps.
 */
import type { CareExerciseId } from '@velmo/exercise-catalog/making';
import type { CareRow } from './care-row';

/**
 * satisfies checks ids and rows but keeps the exact keys, which the merge into CARE_ROWS needs to
 * prove that no id is missing; a Partial annotation would make every row optional there. uni and
 * the closing "switch" in the third step are not linked by code, so change them together. Seconds
 * inside steps are only text: short_foot has a dur of 40 and holds of 5 seconds, so at most 8
 * holds fit. eccentric_heel_drop also lists bodyweight because its first step allows standing on
 * the floor.
 */
export const FOOT_ROWS = {
  towel_scrunch: {
    ar: 'لمّ الفوطة بالصوابع',
    en: 'Towel scrunch',
    aka: ['toe curls', 'towel curls'],
    j: ['ankles'],
    t: ['calves'],
    uni: true,
    log: 'duration',
    dur: 45,
    steps: [
      [
        'اقعد وحط قدمك الحافية على فوطة مفرودة وكعبك ثابت.',
        'Sit with one bare foot on a flat towel, and keep your heel still.',
      ],
      ['لمّ الفوطة ناحيتك بصوابع رجلك.', 'Pull the towel towards you with your toes.'],
      [
        'افتح صوابع رجلك على الآخر وكرر، وبعدين بدّل الرجل.',
        'Spread your toes fully and repeat, then switch feet.',
      ],
    ],
    cue: ['على مهلك، ولو جالك شد عضلي في رجلك خد راحة.', 'Go slowly, and rest if your foot cramps.'],
  },
  short_foot: {
    ar: 'تقصير القدم (رفع القوس)',
    en: 'Foot arch lift',
    aka: ['short foot', 'foot doming'],
    j: ['ankles'],
    t: ['calves'],
    uni: true,
    dur: 40,
    steps: [
      [
        'اقعد ورجلك حافية على الأرض وصوابعها مفرودة ومرتاحة.',
        'Sit with your bare foot flat and your toes straight and relaxed.',
      ],
      [
        'اسحب مشط رجلك ناحية كعبك لحد ما قوس رجلك يعلى، واثبت ٥ ثواني.',
        'Pull the ball of your foot towards your heel so that your arch rises, and hold for 5 seconds.',
      ],
      [
        'ارخي رجلك بالراحة. خلّص عدّاتها وبعدين بدّل.',
        'Let your foot relax slowly. Finish one side, then switch.',
      ],
    ],
    cue: [
      'ما تتنيش صوابع رجلك، وما تمسكش بيها في الأرض.',
      "Don't curl your toes or grip the floor with them.",
    ],
  },
  plantar_fascia_stretch: {
    ar: 'إطالة باطن القدم',
    en: 'Foot sole stretch',
    aka: ['plantar fascia stretch', 'toe pull-back'],
    j: ['ankles'],
    t: ['calves'],
    uni: true,
    log: 'duration',
    dur: 30,
    steps: [
      ['اقعد وحط رجلك على الركبة التانية.', 'Sit with one foot resting on the other knee.'],
      [
        'امسك صوابع رجلك واسحبها ناحيتك لحد ما تحس بشد خفيف في باطن القدم.',
        'Take hold of your toes and pull them towards your shin until you feel a mild stretch in the sole of your foot.',
      ],
      ['اثبت وانت بتتنفس بهدوء، وبعدين بدّل الرجل.', 'Hold and breathe calmly, then switch feet.'],
    ],
    cue: ['اعمله الصبح قبل ما تدوس على الأرض.', 'Do it before your first steps in the morning.'],
  },
  band_ankle_eversion: {
    ar: 'لف القدم لبرا بالأستيك',
    en: 'Band ankle eversion',
    aka: ['outward ankle press', 'peroneal band press'],
    j: ['ankles'],
    t: ['calves'],
    eq: [['bands']],
    uni: true,
    dur: 40,
    steps: [
      [
        'اقعد ورجلك مفرودة، ولف الأستيك حوالين مشطها وثبّت طرفه في حاجة ثابتة جنب رجلك التانية.',
        'Sit with your leg out in front, loop a band around the front of your foot and attach its other end to something solid beside your other foot.',
      ],
      [
        'لف قدمك لبرا والأستيك بيقاومها، من غير ما ركبتك تتحرك.',
        'Turn your foot outwards against the band without moving your knee.',
      ],
      [
        'ارجع على مهلك في ٣ ثواني. خلّص رجل وبعدين بدّل.',
        'Take about 3 seconds to return. Finish your reps with one foot, then switch.',
      ],
    ],
    cue: ['الحركة من الكاحل بس.', 'Move only your ankle.'],
  },
  eccentric_heel_drop: {
    ar: 'نزول الكعب البطيء',
    en: 'Slow heel drop',
    aka: ['eccentric heel drop', 'Achilles lowering'],
    j: ['ankles'],
    t: ['calves'],
    eq: [['step_platform'], ['bodyweight']],
    uni: true,
    dur: 50,
    steps: [
      [
        'اقف على الأرض، أو على طرف ستيب وكعبك براه، واسند إيدك على حيطة.',
        'Stand on the floor, or on a step with your heels over the edge, and put a hand on a wall.',
      ],
      [
        'اطلع على مشط رجليك الاتنين وانقل وزنك على رجل واحدة.',
        'Rise onto your toes with both feet, then shift your weight to one foot.',
      ],
      [
        'نزّل كعبك على مهلك في ٣ ثواني لحد مستوى مريح. خلّص رجل وبعدين بدّل.',
        'Take about 3 seconds to lower that heel, as far as is comfortable. Finish your reps with one leg, then switch.',
      ],
    ],
    cue: ['اطلع برجليك الاتنين وانزل برجل واحدة.', 'Go up on two feet and down on one.'],
  },
} satisfies Partial<Record<CareExerciseId, CareRow>>;
