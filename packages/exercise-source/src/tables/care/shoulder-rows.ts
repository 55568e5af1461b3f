/*
 * Provides the shoulder care exercises as static data, ranging from supported movements such as
 * the pendulum and table slide to static presses, raises and light loaded work. Each entry pairs
 * user-facing Arabic and English instructions with the tags that describe how the exercise is
 * performed and recorded. Three recording shapes occur: rows with no log, rows logged by duration,
 * and rows logged as repsLoad, which here also carry a load kind. One-sided exercises are flagged
 * with uni, and their wording tells the user which arm to use or when to change over, so flag and
 * text need to stay in agreement.
 */
import type { CareExerciseId } from '@velmo/exercise-catalog/making';
import type { CareRow } from './care-row';

/**
 * log 'repsLoad' and load 'perDumbbell' travel together on sidelying_external_rotation,
 * db_scaption_raise and supine_serratus_punch, and each of these also lists ['bodyweight'] in eq
 * because its steps allow an empty hand. db_scaption_raise shows the matching in full: dumbbells,
 * bands and bodyweight are three outer entries for "dumbbells, a band or no weight".
 * band_forward_punch has eq but neither log nor load, so equipment alone does not imply a recorded
 * weight. prone_y_raise asks for adjustable_bench where prone_t_raise takes bench, since its steps
 * need an incline. The object is not frozen, so a change made by one importer is seen by the
 * others.
 */
export const SHOULDER_ROWS = {
  pendulum_swing: {
    ar: 'مرجحة الدراع زي البندول',
    en: 'Pendulum arm swing',
    aka: ['shoulder pendulum', 'hanging arm circles'],
    j: ['shoulders'],
    t: ['deltoid_anterior', 'deltoid_lateral', 'deltoid_posterior'],
    eq: [['bench'], ['bodyweight']],
    uni: true,
    log: 'duration',
    dur: 45,
    steps: [
      [
        'اسند إيدك السليمة على بنش أو ترابيزة وميّل لقدام، وسيب الدراع اللي بيوجعك نازل ومرتاح.',
        'Lean forward with your good hand on a bench or table and let the arm that hurts hang loose.',
      ],
      [
        'هز جسمك بالراحة لحد ما دراعك يتمرجح لوحده في دواير صغيرة.',
        'Sway your body gently so that the arm swings on its own in small circles.',
      ],
      [
        'استنى دراعك يبطّل مرجحة قبل ما تتعدل، وبدّل الدراع لو الكتفين محتاجين.',
        'Let your arm stop swinging before you stand up, then switch arms if both shoulders need it.',
      ],
    ],
    cue: [
      'كتفك مرتاح خالص، وجسمك هو اللي بيحرّك دراعك.',
      'Keep your shoulder loose and let the sway of your body move your arm.',
    ],
  },
  table_slide: {
    ar: 'زحلقة الدراع على الترابيزة',
    en: 'Table slide',
    aka: ['forward table slide', 'assisted shoulder flexion'],
    j: ['shoulders'],
    t: ['deltoid_anterior', 'lats'],
    eq: [['bench'], ['bodyweight']],
    uni: true,
    dur: 40,
    steps: [
      [
        'اقعد قدام ترابيزة وحط ساعدك على فوطة عليها.',
        'Sit facing a table, lay a towel on it and rest your forearm on the towel.',
      ],
      [
        'زحلق الفوطة لقدام وميّل بجسمك معاها طول ما كتفك مرتاح.',
        'Slide the towel forward and lean with it as far as is comfortable for your shoulder.',
      ],
      [
        'استنى ٣ ثواني وارجع بالراحة. خلّص ناحية، وبعدها التانية لو محتاجة.',
        'Wait 3 seconds and slide back gently. Do all your reps on one side, then on the other if needed.',
      ],
    ],
    cue: ['سيب الترابيزة تشيل دراعك طول الوقت.', 'Let the table support your arm the whole time.'],
  },
  finger_wall_walk: {
    ar: 'مشي الصوابع على الحيطة',
    en: 'Finger wall walk',
    aka: ['wall climb', 'wall crawl'],
    j: ['shoulders'],
    t: ['deltoid_anterior', 'deltoid_lateral'],
    eq: [['wall']],
    uni: true,
    dur: 45,
    steps: [
      [
        'اقف قدام حيطة وحط صوابعك عليها في مستوى وسطك.',
        'Stand facing a wall with your fingertips on it at waist height.',
      ],
      [
        'امشي بصوابعك لفوق على الحيطة طول ما كتفك مرتاح.',
        'Walk your fingers up the wall as far as is comfortable for your shoulder.',
      ],
      [
        'استنى ٣ ثواني وانزل بصوابعك خطوة خطوة. ولو الإيد التانية محتاجة، كرر بيها.',
        'Wait 3 seconds, then walk your fingers down step by step. Do the same with the other hand if needed.',
      ],
    ],
    cue: ['ما ترفعش كتفك ناحية ودنك عشان توصل أعلى.', "Don't raise your shoulder to get higher."],
  },
  isometric_shoulder_external_rotation: {
    ar: 'ضغط الكتف لبرا (ثابت)',
    en: 'Isometric shoulder external rotation',
    aka: ['wall press for the shoulder', 'static rotator press'],
    j: ['shoulders'],
    t: ['deltoid_posterior'],
    eq: [['wall']],
    uni: true,
    dur: 45,
    steps: [
      [
        'اقف أو اقعد وجنبك لحيطة وكوعك متني ولازق في جنبك، وضهر إيدك على الحيطة.',
        'Stand or sit sideways to a wall with your elbow bent at your side and the back of your hand against the wall.',
      ],
      [
        'زق الحيطة بضهر إيدك بحوالي ٣٠٪ من قوتك واثبت ٥ ثواني.',
        'Press the back of your hand into the wall with about 30% of your strength and hold for 5 seconds.',
      ],
      [
        'خفّف الضغط بالراحة. خلّص ناحية وبعدين بدّل.',
        'Relax slowly. Finish your reps on one side, then switch.',
      ],
    ],
    cue: [
      'اضغط خفيف بس: من غير حركة، ومن غير ألم.',
      'Press lightly: nothing moves, and nothing should hurt.',
    ],
  },
  scapular_squeeze: {
    ar: 'ضم الكتاف من ورا',
    en: 'Shoulder-blade squeeze',
    aka: ['scapular retraction', 'shoulder-blade pinch'],
    j: ['shoulders', 'thoracic'],
    t: ['upper_back', 'traps'],
    dur: 40,
    steps: [
      ['اقعد أو اقف معدول ودراعاتك مرتاحة جنبك.', 'Sit or stand tall with your arms relaxed at your sides.'],
      [
        'قرّب لوحين كتافك من بعض ونزّلهم شوية واثبت ٣ ثواني.',
        'Pull your shoulder blades together and slightly down, and hold for 3 seconds.',
      ],
      [
        'سيب لوحين كتافك يرجعوا بالراحة، وخد نفس قبل العدّة اللي بعدها.',
        'Relax your shoulder blades slowly and take a breath before the next rep.',
      ],
    ],
    cue: ['كتافك لتحت وضلوعك ما تطلعش لقدام.', "Keep your shoulders low and don't push your ribs forward."],
  },
  sidelying_external_rotation: {
    ar: 'لف الكتف لبرا نايم على جنبك',
    en: 'Side-lying external rotation',
    aka: ['rotator cuff raise', 'side-lying shoulder rotation'],
    j: ['shoulders'],
    t: ['deltoid_posterior', 'upper_back'],
    eq: [['dumbbells'], ['bodyweight']],
    uni: true,
    log: 'repsLoad',
    load: 'perDumbbell',
    dur: 45,
    steps: [
      [
        'نام على جنبك السليم، واتني كوعك اللي فوق وحط فوطة مطبّقة بينه وبين ضلوعك.',
        'Lie on your good side, bend your top elbow and put a folded towel between it and your ribs.',
      ],
      [
        'ارفع ساعدك بالراحة من غير وزن أو بدمبل خفيف جداً.',
        'Lift your forearm slowly, with no weight or a very light dumbbell.',
      ],
      [
        'نزّل ساعدك على مهلك في ٣ ثواني. خلّص ناحية، ولو التانية محتاجة التمرين برضه، كرره عليها.',
        'Lower your forearm over about 3 seconds. Finish one side, then do the other if needed.',
      ],
    ],
    cue: ['كوعك لازق في الفوطة طول الوقت.', 'Keep your elbow on the towel the whole time.'],
  },
  prone_y_raise: {
    ar: 'رفع الدراع لقدام نايم على بطنك',
    en: 'Prone Y raise',
    aka: ['Y raise', 'lower-trap raise'],
    j: ['shoulders', 'thoracic'],
    t: ['upper_back', 'traps', 'deltoid_posterior'],
    eq: [['adjustable_bench'], ['bodyweight']],
    dur: 40,
    steps: [
      [
        'نام على بطنك على بنش مايل أو على الأرض، ودراعاتك ممدودة لقدام ومفتوحة على شكل حرف Y.',
        'Lie face down on an incline bench or the floor with your arms stretched forward in a Y shape.',
      ],
      [
        'ارفع دراعاتك شوية وإبهامك لفوق، وشد لوحين كتافك ناحية حوضك.',
        'Lift your arms a little with your thumbs up, pulling your shoulder blades towards your hips.',
      ],
      ['اثبت ثانيتين ونزّل دراعاتك على مهلك.', 'Hold for 2 seconds, then lower your arms slowly.'],
    ],
    cue: ['رفعة صغيرة ورقبتك مرتاحة.', 'Keep the lift small and your neck relaxed.'],
  },
  prone_t_raise: {
    ar: 'رفع الدراع للجناب نايم على بطنك',
    en: 'Prone T raise',
    aka: ['T raise', 'prone arm raise'],
    j: ['shoulders', 'thoracic'],
    t: ['upper_back', 'deltoid_posterior', 'traps'],
    eq: [['bench'], ['bodyweight']],
    dur: 40,
    steps: [
      [
        'نام على بطنك على بنش أو على الأرض، ودراعاتك مفتوحة للجناب زي حرف T.',
        'Lie face down on a bench or the floor with your arms out to the sides like a T.',
      ],
      [
        'ارفع دراعاتك شوية، وصباعك الكبير لفوق، وقرّب لوحين كتفك من بعض.',
        'Lift your arms a little with your thumbs up and pull your shoulder blades together.',
      ],
      ['اثبت ثانيتين ونزّل دراعاتك على مهلك.', 'Hold for 2 seconds, then lower your arms slowly.'],
    ],
    cue: [
      'عينك على الأرض وكتافك بعيدة عن ودانك.',
      'Keep your eyes on the floor and your shoulders away from your ears.',
    ],
  },
  db_scaption_raise: {
    ar: 'رفع الدراع بالميل',
    en: 'Diagonal arm raise',
    aka: ['scaption raise', 'thumbs-up shoulder raise', 'scapular-plane raise'],
    j: ['shoulders'],
    t: ['deltoid_anterior', 'deltoid_lateral', 'traps'],
    eq: [['dumbbells'], ['bands'], ['bodyweight']],
    log: 'repsLoad',
    load: 'perDumbbell',
    dur: 45,
    steps: [
      [
        'اقف أو اقعد معدول ودراعاتك جنبك، وفي إيديك دمبلين خفاف جداً أو أستيك، أو من غير وزن.',
        'Stand or sit tall with your arms at your sides, using very light dumbbells, a band or no weight.',
      ],
      [
        'ارفع دراعاتك لمستوى كتفك أو أقل، في النص بين قدامك وجنبك، وإبهامك لفوق.',
        'With your thumbs up, raise your arms diagonally, between front and side, to shoulder height or lower.',
      ],
      ['نزّل دراعاتك على مهلك في ٣ ثواني.', 'Take about 3 seconds to lower your arms.'],
    ],
    cue: ['وقّف قبل ما الوجع يبدأ.', 'Stop before it starts to hurt.'],
  },
  wall_pushup_plus: {
    ar: 'ضغط على الحيطة مع زق زيادة',
    en: 'Wall push-up plus',
    aka: ['wall plus', 'shoulder-blade wall press'],
    j: ['shoulders'],
    t: ['chest', 'deltoid_anterior', 'upper_back'],
    eq: [['wall']],
    dur: 45,
    steps: [
      [
        'اقف والحيطة قدامك على بُعد دراع، وحط كفوفك عليها في مستوى صدرك.',
        "Stand at arm's length from a wall with your palms on it at chest height.",
      ],
      [
        'قرّب صدرك من الحيطة، وزقها لحد ما دراعاتك تتفرد.',
        'Bring your chest towards the wall, then push back until your arms are straight.',
      ],
      [
        'زق الحيطة شوية زيادة لحد ما لوحين كتافك يبعدوا عن بعض، واثبت ثانيتين.',
        'Push a little further until your shoulder blades spread apart, and hold for 2 seconds.',
      ],
    ],
    cue: ['الزقة الأخيرة من كتافك مش من ضهرك.', 'The last push comes from your shoulders, not your back.'],
  },
  towel_shoulder_stretch: {
    ar: 'إطالة الكتف بالفوطة',
    en: 'Towel shoulder stretch',
    aka: ['behind-the-back towel stretch'],
    j: ['shoulders'],
    t: ['deltoid_anterior', 'chest'],
    uni: true,
    log: 'duration',
    dur: 30,
    steps: [
      [
        'اقف أو اقعد وامسك فوطة ورا ضهرك: إيد الكتف المتيبّس من تحت، والتانية من فوق.',
        'Stand or sit and hold a towel behind your back, with the hand on your stiff side at the bottom and the other at the top.',
      ],
      [
        'اسحب بالإيد اللي فوق على مهلك لحد ما تحس بشد خفيف في الكتف المتيبّس.',
        'Pull up slowly with the top hand until you feel a mild stretch in your stiff shoulder.',
      ],
      [
        'اثبت وانت بتتنفس، وبعدين ارخي إيديك بالراحة. لو كتافك الاتنين متيبسين، اعمل الناحية التانية كمان.',
        'Hold and keep breathing, then let go gently. If both shoulders are stiff, do the other side too.',
      ],
    ],
    cue: ['شد خفيف بس، من غير نتر.', 'Pull only lightly, without sudden movements.'],
  },
  quadruped_scapular_push: {
    ar: 'زق الأرض بالكتف (على أربعة)',
    en: 'All-fours shoulder-blade press',
    aka: ['hands-and-knees blade spread', 'kneeling plus'],
    j: ['shoulders', 'thoracic'],
    t: ['chest', 'upper_back'],
    dur: 40,
    steps: [
      [
        'انزل على ركبك وإيديك، ودراعاتك مفرودة، وكفوفك تحت كتافك.',
        'Start on your hands and knees with straight arms and your hands under your shoulders.',
      ],
      [
        'زق الأرض لحد ما أعلى ضهرك يترفع ولوحين كتفك يبعدوا عن بعض، واثبت ثانيتين.',
        'Push the floor away until your upper back rises and your shoulder blades spread apart, and hold for 2 seconds.',
      ],
      [
        'سيب صدرك ينزل بالراحة بين كتافك، وكوعك مفرود.',
        'Let your chest come down slowly between your shoulders with your elbows straight.',
      ],
    ],
    cue: ['أسفل ضهرك ثابت والحركة من كتافك.', 'Keep your lower back still and move from the shoulders.'],
  },
  supine_serratus_punch: {
    ar: 'مد الدراع ناحية السقف (نايم)',
    en: 'Lying ceiling reach',
    aka: ['ceiling punch', 'lying shoulder-blade reach'],
    j: ['shoulders'],
    t: ['chest', 'deltoid_anterior'],
    eq: [['dumbbells'], ['bodyweight']],
    uni: true,
    log: 'repsLoad',
    load: 'perDumbbell',
    dur: 40,
    steps: [
      [
        'نام على ضهرك وارفع دراع مفرود ناحية السقف، من غير وزن أو بدمبل خفيف.',
        'Lie on your back and point one straight arm at the ceiling, with your hand empty or holding a light dumbbell.',
      ],
      [
        'زق إيدك لفوق لحد ما لوح كتفك يبعد عن الأرض.',
        'Reach your hand higher until your shoulder blade lifts off the floor.',
      ],
      [
        'نزّل كتفك على مهلك وكوعك مفرود. خلّص ناحية وبعدين بدّل.',
        'Let your shoulder come down slowly with your elbow straight. Finish one side, then switch.',
      ],
    ],
    cue: ['ما تتنيش كوعك، وسيب رقبتك مرتاحة.', 'Keep your elbow straight and your neck relaxed.'],
  },
  band_forward_punch: {
    ar: 'زق الأستيك لقدام',
    en: 'Band forward punch',
    aka: ['standing band punch', 'cable punch'],
    j: ['shoulders'],
    t: ['chest', 'deltoid_anterior'],
    eq: [['bands'], ['cable']],
    uni: true,
    dur: 40,
    steps: [
      [
        'اقف أو اقعد والأستيك متثبت وراك على مستوى صدرك، وامسك طرفه جنب كتفك.',
        'Attach a band behind you at chest height, then stand or sit and hold its end beside your shoulder.',
      ],
      [
        'زق إيدك لقدام لحد ما دراعك يتفرد، وبعدين كمّل شوية بكتفك.',
        'Push your hand forward until your arm is straight, then a little further by bringing your shoulder forward.',
      ],
      ['رجّع إيدك على مهلك. خلّص ناحية وبعدين بدّل.', 'Return slowly. Finish one side, then switch.'],
    ],
    cue: ['جسمك ما يلفش مع الزقة.', "Don't let your body turn with the punch."],
  },
} satisfies Partial<Record<CareExerciseId, CareRow>>;
