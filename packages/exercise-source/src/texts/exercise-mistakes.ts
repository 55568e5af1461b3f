/*
 * Holds the mistakes that belong to single exercises, as one Arabic and one English text each.
 * mistakesOf in technique.ts looks here first, by id, and goes on to the push-up text, the
 * movement's text and a general one only when it finds nothing. An entry therefore replaces the
 * movement's text instead of adding to it. Some entries point at a text of PATTERN_MISTAKES, so an
 * edit there shows up here as well.
 */
import type { LocalizedText } from '@velmo/contracts';
import { PATTERN_MISTAKES } from './pattern-mistakes';

/**
 * bird_dog and bird_dog_hold share this text, so a change here reaches both; wording for just one
 * of them needs an entry of its own.
 */
const BIRD_DOG_MISTAKE: LocalizedText = {
  ar: 'حوضك يلف أو ضهرك يهبط عشان رجلك تطلع أعلى.',
  en: 'Turning your hips or letting your back sag to get your leg higher.',
};

/**
 * Shared by leg_press, horizontal_leg_press and vertical_leg_press, so the wording has to hold for
 * all three. The two faults stay one line on the exercise, because mistakesOf puts the whole text
 * into a list of one.
 */
const LEG_PRESS_MISTAKE: LocalizedText = {
  ar: 'تسيب المنصة تقرب لحد ما حوضك يترفع عن المسند، أو تفرد ركبك بعنف.',
  en: 'Letting the platform come so close that your hips lift off the pad, or snapping your knees straight.',
};

/**
 * Serves step_up and db_step_up, and names no dumbbell so that it fits both. The lookup takes the
 * exact id, so another step-up gets this text only with an entry in the table.
 */
const STEP_UP_MISTAKE: LocalizedText = {
  ar: 'ركبتك تدخل لجوه، أو تكمّل وهي بتوجعك.',
  en: 'Letting your knee fall inwards, or carrying on when it hurts.',
};

/**
 * Shared by treadmill_walk, treadmill_run, elliptical and stair_climber_cardio. It speaks of the
 * handrails, which the movement text for locomotion leaves out; that one warns of long steps and
 * hard heels instead.
 */
const HANDRAIL_MISTAKE: LocalizedText = {
  ar: 'تبدأ على سرعة ما تعرفش تتكلم معاها، أو تتسند على المقابض.',
  en: "Starting so fast that you can't talk, or leaning on the handrails.",
};

/** What goes wrong in exercises that have a fault of their own, by exercise id. */
export const EXERCISE_MISTAKES: Readonly<Partial<Record<string, LocalizedText>>> = {
  dead_bug: {
    ar: 'أسفل ضهرك يبعد عن الأرض وانت بتنزّل رجلك، أو تبدّل الناحية بسرعة.',
    en: 'Letting your lower back leave the floor as you lower your leg, or switching legs too fast.',
  },
  hollow_hold: {
    ar: 'أسفل ضهرك يبعد عن الأرض، أو تزق دقنك في صدرك.',
    en: 'Arching your lower back, or pressing your chin into your chest.',
  },
  bird_dog: BIRD_DOG_MISTAKE,
  bird_dog_hold: BIRD_DOG_MISTAKE,
  leg_press: LEG_PRESS_MISTAKE,
  horizontal_leg_press: LEG_PRESS_MISTAKE,
  vertical_leg_press: LEG_PRESS_MISTAKE,
  side_lunge: PATTERN_MISTAKES.squat,
  cossack_squat: PATTERN_MISTAKES.squat,
  supported_deep_squat_hold: PATTERN_MISTAKES.squat,
  step_up: STEP_UP_MISTAKE,
  db_step_up: STEP_UP_MISTAKE,
  side_lying_adduction: PATTERN_MISTAKES.hip_abduction,
  kettlebell_swing: {
    ar: 'تحوّل المرجحة لسكوات، أو ترفع الكيتل بل بدراعاتك.',
    en: 'Turning the swing into a squat, or lifting the kettlebell with your arms.',
  },
  good_morning: { ar: 'تقوّس ضهرك عشان تنزل أكتر.', en: 'Rounding your back to go lower.' },
  cable_pull_through: { ar: 'تسحب بدراعاتك.', en: 'Pulling with your arms.' },
  negative_pullup: {
    ar: 'تسيب نفسك تقع بدل ما تنزل بالراحة.',
    en: 'Letting yourself drop instead of coming down slowly.',
  },
  dead_hang: {
    ar: 'تكمّل وكتافك بتوجعك، أو تسيب العقلة وتنزل بنطة.',
    en: 'Carrying on when your shoulders hurt, or jumping down.',
  },
  heel_toe_walk: { ar: 'خطواتك أطول من اللازم.', en: 'Taking steps that are too long.' },
  treadmill_walk: HANDRAIL_MISTAKE,
  treadmill_run: HANDRAIL_MISTAKE,
  elliptical: HANDRAIL_MISTAKE,
  stair_climber_cardio: HANDRAIL_MISTAKE,
  hip_abduction: {
    ar: 'تفتح رجليك بنترة، أو تتهز عشان تفتح أوسع، أو تسيب الوزن يقفلهم فجأة.',
    en: 'Throwing the pads apart, rocking to open wider, or letting the weight slam your legs shut.',
  },
  reverse_hyperextension: {
    ar: 'تمرجح رجليك، أو تدخّل أسفل ضهرك لجوه عشان تعلّيهم زيادة.',
    en: 'Swinging your legs, or arching your lower back to lift them higher.',
  },
  db_pullover: {
    ar: 'ترفع ضهرك عن البنش، أو تنزّل الدمبل أكتر من اللي يريّح كتافك.',
    en: 'Letting your back lift off the bench, or lowering the dumbbell further than is comfortable for your shoulders.',
  },
  superman: {
    ar: 'تنتر جسمك لفوق على قد ما تقدر، أو ترفع راسك لحد ما رقبتك ترجع لورا.',
    en: 'Throwing yourself up as high as you can, or lifting your head so that your neck bends back.',
  },
  oblique_crunch: {
    ar: 'تشد رقبتك بإيدك، أو تحرّك كوعك بس ناحية الركبة.',
    en: 'Pulling on your neck, or moving only your elbow towards the knee.',
  },
  heel_touch: {
    ar: 'تلزق دقنك في صدرك، أو تمد إيدك وجسمك ثابت.',
    en: 'Pressing your chin into your chest, or reaching with your arm while your body stays still.',
  },
  reverse_crunch: {
    ar: 'تمرجح رجليك عشان حوضك يطلع، أو ترميهم في النزول فأسفل ضهرك يترفع عن الأرض.',
    en: 'Swinging your legs to throw your hips up, or dropping your legs so that your back arches.',
  },
};
