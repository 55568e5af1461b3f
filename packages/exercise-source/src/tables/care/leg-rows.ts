/*
 * Supplies the wording and settings of the hip, knee and thigh drills, from still squeezes to step
 * and bridge work. The table is merged into CARE_ROWS, where careExercise completes each row. No
 * row here sets a load, so it follows from the first equipment alternative: the two band drills
 * become 'band' and the rest 'bodyweightOnly'. Only the band walk, the bridge hold and the short
 * Copenhagen plank are logged by duration; the others count reps, even where a step asks for a
 * hold of a few seconds.
 */
import type { CareExerciseId } from '@velmo/exercise-catalog/making';
import type { CareRow } from './care-row';

/**
 * band_lateral_walk leaves out uni because its third step walks the same number of steps back, so
 * one set covers both directions. copenhagen_short lists only a bench, with no bodyweight
 * alternative, since the top knee rests on it; the tests also pin its 15 seconds. In
 * towel_hamstring_slide the hips go down before the heels come back, so the text order matters.
 * Search names may repeat between tables, as "ball squeeze" does here and in HAND_ROWS, but the
 * Arabic name must be unique. quad_set fits at most 9 holds of 5 seconds into its 45.
 */
export const LEG_ROWS = {
  sit_to_stand: {
    ar: 'قعود على الكرسي وقيام',
    en: 'Sit to stand',
    aka: ['chair stand', 'chair squat'],
    j: ['hips', 'knees', 'ankles'],
    t: ['quadriceps', 'glutes'],
    eq: [['bench'], ['bodyweight']],
    dur: 45,
    steps: [
      [
        'اقعد على طرف كرسي أو بنش ثابت ورجليك على عرض الحوض وكعبك تحت ركبك.',
        'Sit near the front of a stable chair or bench, feet hip-width apart and heels under your knees.',
      ],
      [
        'ميّل لقدام وقوم وانت بتطلّع النفس، واسند على إيديك لو احتجت.',
        'Lean forward and stand up as you breathe out, using your hands if you need them.',
      ],
      [
        'اقعد على مهلك في ٣ ثواني من غير ما ترمي نفسك على الكرسي.',
        'Take about 3 seconds to sit down, without dropping onto the seat.',
      ],
    ],
    cue: ['ركبك على خط صوابع رجلك.', 'Keep your knees in line with your toes.'],
  },
  seated_knee_extension: {
    ar: 'فرد الركبة قاعد',
    en: 'Seated knee extension',
    aka: ['seated leg straightening', 'long-arc quad'],
    j: ['knees'],
    t: ['quadriceps'],
    uni: true,
    dur: 40,
    steps: [
      ['اقعد معدول على كرسي وفخادك كلها مسنودة.', 'Sit tall on a chair with your thighs fully supported.'],
      [
        'افرد ركبة واحدة على مهلك على قد ما يريّحك، واثبت ٣ ثواني.',
        'Straighten one knee slowly as far as is comfortable, and hold for 3 seconds.',
      ],
      [
        'نزّل رجلك في حوالي ٣ ثواني. خلّص عدّات الرجل دي وبعدين بدّل.',
        'Take about 3 seconds to lower your foot. Do all your reps with one leg, then switch.',
      ],
    ],
    cue: ['ما ترفعش فخدك عن الكرسي.', 'Keep your thigh on the chair.'],
  },
  standing_hip_abduction_supported: {
    ar: 'فتح الرجل للجنب (واقف بمسند)',
    en: 'Standing hip abduction (supported)',
    aka: ['standing side leg raise', 'supported leg lift'],
    j: ['hips'],
    t: ['hip_abductors', 'glutes'],
    eq: [['wall'], ['bodyweight']],
    uni: true,
    dur: 40,
    steps: [
      [
        'اقف معدول واسند إيدك على حيطة أو ضهر كرسي.',
        'Stand tall with a hand on a wall or the back of a chair.',
      ],
      [
        'افتح رجل واحدة للجنب كام سنتي وصوابعها لقدام.',
        'Move one leg a little out to the side with its toes pointing forward.',
      ],
      [
        'نزّل رجلك على مهلك. خلّص ناحية وبعدين بدّل.',
        'Bring your leg back slowly. Finish your reps on that side, then switch legs.',
      ],
    ],
    cue: [
      'خلّي جسمك مستقيم وما تميلش للناحية التانية.',
      'Stay upright instead of leaning away from the lifted leg.',
    ],
  },
  quad_set: {
    ar: 'شد عضلة الفخد (ثابت)',
    en: 'Thigh squeeze (quad set)',
    aka: ['static quad squeeze', 'thigh squeeze'],
    j: ['knees'],
    t: ['quadriceps'],
    uni: true,
    dur: 45,
    steps: [
      [
        'اقعد أو نام وافرد رجل واحدة، وحط فوطة ملفوفة تحت ركبتها.',
        'Sit or lie with one leg straight and a rolled towel under that knee.',
      ],
      [
        'شد عضلة فخدك واضغط بركبتك على الفوطة بالراحة واثبت ٥ ثواني.',
        'Tighten your thigh, press your knee gently into the towel and hold for 5 seconds.',
      ],
      [
        'سيب فخدك يرتاح خالص. خلّص رجل وبعدين بدّل.',
        'Relax your thigh fully. Do all your reps with one leg, then switch.',
      ],
    ],
    cue: ['صابونة ركبتك بتطلع لفوق شوية وانت بتشد.', 'You should see your kneecap slide up a little.'],
  },
  straight_leg_raise: {
    ar: 'رفع الرجل المفرودة (نايم)',
    en: 'Straight-leg raise (lying)',
    aka: ['SLR', 'lying thigh raise'],
    j: ['knees', 'hips'],
    t: ['quadriceps', 'abs'],
    uni: true,
    dur: 45,
    steps: [
      ['نام على ضهرك واتني رجل وافرد التانية.', 'Lie on your back with one leg bent and the other straight.'],
      [
        'شد عضلة فخدك وارفع الرجل المفرودة لحد مستوى الركبة التانية.',
        'Tighten your thigh and lift the straight leg to the height of the other knee.',
      ],
      [
        'نزّل رجلك على مهلك في ٣ ثواني. خلّص ناحية وبعدين بدّل.',
        'Take about 3 seconds to lower your leg. Finish one side, then switch.',
      ],
    ],
    cue: ['ركبتك مفرودة وأسفل ضهرك مرتاح.', 'Keep your knee straight and your lower back relaxed.'],
  },
  band_terminal_knee_extension: {
    ar: 'فرد الركبة للآخر بالأستيك',
    en: 'Band terminal knee extension',
    aka: ['TKE', 'standing knee straightening'],
    j: ['knees'],
    t: ['quadriceps'],
    eq: [['bands']],
    uni: true,
    dur: 45,
    steps: [
      [
        'ثبّت الأستيك قدامك في مستوى ركبتك. اقف ووشك ليه وإيدك على حاجة ثابتة، ولف الأستيك ورا ركبتك.',
        'Stand facing a band attached at knee height, loop it behind one knee and put a hand on something steady.',
      ],
      [
        'اتني ركبتك شوية، وبعدين افردها بعضلة فخدك والأستيك بيقاومك.',
        'Let the knee bend a little, then use your thigh to straighten it against the band.',
      ],
      [
        'اثبت ٣ ثواني وسيب ركبتك تتني بالراحة. خلّص عدّات الرجل دي وبعدين بدّل.',
        'Hold for 3 seconds, then let the knee bend slowly. Do all your reps with one leg, then switch.',
      ],
    ],
    cue: [
      'افرد ركبتك بالراحة، ووقّف أول ما تبقى مفرودة.',
      "Straighten your knee smoothly, and stop when it's straight.",
    ],
  },
  adductor_ball_squeeze: {
    ar: 'ضغط المخدة بين الركب',
    en: 'Pillow squeeze between knees',
    aka: ['adductor squeeze', 'ball squeeze'],
    j: ['hips', 'knees'],
    t: ['adductors'],
    dur: 45,
    steps: [
      [
        'نام على ضهرك وركبك متنية وبينهم مخدة أو كورة طرية.',
        'Lie on your back with your knees bent and a pillow or a soft ball between them.',
      ],
      [
        'اضغط على المخدة بركبك بنص قوتك واثبت ٥ ثواني.',
        'Squeeze the pillow between your knees with about half your strength and hold for 5 seconds.',
      ],
      ['خفّف الضغط بالراحة من غير ما المخدة تقع.', 'Relax slowly without dropping the pillow.'],
    ],
    cue: ['اتنفس عادي وانت ضاغط على المخدة.', 'Keep breathing while you squeeze.'],
  },
  band_lateral_walk: {
    ar: 'مشي جانبي بالأستيك',
    en: 'Band lateral walk',
    aka: ['side steps with a band', 'crab walk'],
    j: ['hips', 'knees'],
    t: ['hip_abductors', 'glutes'],
    eq: [['bands']],
    log: 'duration',
    dur: 30,
    steps: [
      [
        'حط أستيك فوق ركبك بشوية، وبعدين اقف ورجليك على عرض حوضك وركبك متنية شوية.',
        'Put a band just above your knees and stand with your feet hip-width apart and your knees slightly bent.',
      ],
      [
        'خد خطوات صغيرة للجنب والأستيك مشدود طول الوقت.',
        'Take small steps to the side, keeping the band tight all the time.',
      ],
      ['ارجع للناحية التانية بنفس عدد الخطوات.', 'Take the same number of steps the other way.'],
    ],
    cue: [
      'صوابع رجلك لقدام، وركبك ما تدخلش لجوه.',
      "Keep your toes forward and don't let your knees fall inwards.",
    ],
  },
  lateral_step_down: {
    ar: 'نزول جانبي من على ستيب',
    en: 'Lateral step-down',
    aka: ['side step-down', 'heel tap from a step'],
    j: ['knees', 'hips', 'ankles'],
    t: ['quadriceps', 'glutes', 'hip_abductors'],
    eq: [['step_platform'], ['bodyweight']],
    uni: true,
    dur: 45,
    steps: [
      [
        'اقف برجل واحدة على حرف ستيب واطي أو أول درجة سلّم، والتانية جنبه في الهوا، وامسك في حاجة ثابتة.',
        'Stand sideways on a low step or the bottom stair with one foot hanging off the edge, and hold on to something steady.',
      ],
      [
        'اتني بالراحة الركبة اللي شايلاك لحد ما كعب الرجل التانية يقرب من الأرض.',
        "Slowly bend the leg you're standing on until the heel of your other foot is close to the floor.",
      ],
      [
        'زق بنفس الرجل واطلع تاني. خلّص رجل وبعدين بدّل.',
        'Push back up. Finish your reps on one leg, then switch.',
      ],
    ],
    cue: [
      'ركبتك على خط صوابع رجلك، وحوضك مش مايل على ناحية.',
      'Keep your hips level and your knee in line with your toes.',
    ],
  },
  hip_hike: {
    ar: 'رفع ناحية من الحوض وانت واقف على ستيب',
    en: 'Standing hip hike on a step',
    aka: ['pelvic drop and lift', 'hip hitch'],
    j: ['hips', 'lumbar'],
    t: ['hip_abductors', 'glutes'],
    eq: [['step_platform'], ['bodyweight']],
    uni: true,
    dur: 40,
    steps: [
      [
        'اقف برجل واحدة على ستيب واطي والتانية في الهوا، واسند إيدك على حيطة.',
        'Stand with one foot on a low step and the other in the air, with a hand on a wall.',
      ],
      [
        'سيب حوضك ينزل شوية من ناحية الرجل اللي في الهوا، وركبة الرجل اللي واقف عليها مفرودة بس مش على الآخر.',
        'Keep your standing leg almost straight and let the other side of your pelvis drop a little.',
      ],
      [
        'ارفع حوضك من ناحية الرجل اللي في الهوا، بعضلات الورك التاني، لحد ما الناحيتين يبقوا في مستوى واحد أو الناحية المرفوعة أعلى شوية. خلّص رجل وبعدين بدّل.',
        "Lift your free hip, using the muscles of the standing side, until it's level with the other hip or slightly higher. Finish one leg, then switch.",
      ],
    ],
    cue: ['الحركة من الحوض، وركبتك ثابتة.', 'Move from your pelvis and keep your standing knee still.'],
  },
  hamstring_heel_dig: {
    ar: 'زق الكعب في الأرض (ثابت)',
    en: 'Hamstring heel dig',
    aka: ['isometric hamstring curl', 'heel press'],
    j: ['knees', 'hips'],
    t: ['hamstrings'],
    uni: true,
    dur: 45,
    steps: [
      [
        'نام على ضهرك واتني رجل واحدة وكعبها على الأرض.',
        'Lie on your back with one knee bent and that heel on the floor.',
      ],
      [
        'اضغط بكعبك على الأرض بنص قوتك كأنك بتسحبه ناحيتك، من غير ما يتحرك. اثبت ٥ ثواني.',
        'Press the heel into the floor and pull it towards you with about half your strength, without letting it move. Hold for 5 seconds.',
      ],
      ['خفّف الضغط بالراحة. خلّص رجل وبعدين بدّل.', 'Relax slowly. Finish one leg, then switch.'],
    ],
    cue: [
      'الشد الخفيف في فخدك من ورا عادي، بس لو حسيت بألم حاد وقّف.',
      'A light pull in the back of your thigh is fine; sharp pain is not.',
    ],
  },
  long_lever_bridge_hold: {
    ar: 'جسر برجلين بعيدة (ثبات)',
    en: 'Long-lever bridge hold',
    aka: ['hamstring bridge', 'feet-out bridge'],
    j: ['hips', 'knees'],
    t: ['hamstrings', 'glutes'],
    log: 'duration',
    dur: 20,
    steps: [
      [
        'نام على ضهرك وركبك متنية شوية وكعبك بعيد عن حوضك.',
        'Lie on your back with your knees slightly bent and your heels well away from your hips.',
      ],
      [
        'زق بكعبك وارفع حوضك شوية عن الأرض.',
        'Press through your heels and lift your hips a little off the floor.',
      ],
      [
        'اثبت وانت بتتنفس، وبعدين نزّل حوضك على مهلك.',
        'Hold and keep breathing, then lower your hips slowly.',
      ],
    ],
    cue: [
      'قرّب كعبك من مؤخرتك لو فخدك شد عليك من ورا.',
      'Bring your heels closer to your glutes if your hamstrings cramp.',
    ],
  },
  towel_hamstring_slide: {
    ar: 'زحلقة الكعب بالفوطة للخلفيات',
    en: 'Hamstring slide on a towel',
    aka: ['sliding leg curl', 'heel slide-out'],
    j: ['hips', 'knees'],
    t: ['hamstrings', 'glutes'],
    dur: 50,
    steps: [
      [
        'نام على ضهرك على أرض ملسا وركبك متنية وكعبك على فوطة، وارفع حوضك.',
        'Lie on your back on a smooth floor with your knees bent and your heels on a towel, and lift your hips.',
      ],
      [
        'زحلق كعبك لقدام على مهلك في ٣ ثواني، لأبعد نقطة تقدر تتحكم فيها.',
        'Take about 3 seconds to slide your heels away, and go only as far as you can control.',
      ],
      [
        'نزّل حوضك على الأرض ورجّع كعبك، وبعدين ارفع حوضك للعدّة اللي بعدها.',
        'Lower your hips to the floor, slide your heels back in, then lift your hips for the next rep.',
      ],
    ],
    cue: ['ابدأ بزحلقة قصيرة.', 'Start with a short slide.'],
  },
  copenhagen_short: {
    ar: 'بلانك كوبنهاجن القصير',
    en: 'Short Copenhagen plank',
    aka: ['knee-supported Copenhagen', 'inner-thigh side plank'],
    j: ['hips', 'knees'],
    t: ['adductors', 'obliques'],
    eq: [['bench']],
    uni: true,
    log: 'duration',
    dur: 15,
    steps: [
      [
        'نام على جنبك وكوعك تحت كتفك، وركبتك اللي فوق مسنودة من جوه على بنش ثابت.',
        'Lie on your side with your elbow under your shoulder, and rest the inside of your top knee on a stable bench.',
      ],
      [
        'اضغط بركبتك على البنش وارفع حوضك لحد ما جسمك يبقى خط واحد.',
        'Press that knee into the bench and lift your hips until your body is one straight line.',
      ],
      [
        'اثبت وانت بتتنفس وانزل بالراحة، وبعدين بدّل الناحية.',
        'Hold and keep breathing. Come down gently, then switch sides.',
      ],
    ],
    cue: [
      'لو التمرين صعب، سيب ركبتك اللي تحت على الأرض.',
      "If it's too hard, leave your bottom knee on the floor.",
    ],
  },
  seated_knee_lift: {
    ar: 'رفع الركبة قاعد',
    en: 'Seated knee lift',
    aka: ['chair march', 'seated marching'],
    j: ['hips', 'lumbar'],
    t: ['quadriceps', 'abs'],
    eq: [['bench'], ['bodyweight']],
    uni: true,
    dur: 40,
    steps: [
      [
        'اقعد معدول على كرسي أو بنش ثابت وامسك طرفه.',
        'Sit tall on a stable chair or bench and hold its edge.',
      ],
      [
        'ارفع ركبة واحدة كام سنتي من غير ما تميل لورا.',
        'Lift one knee a few centimetres without leaning back.',
      ],
      [
        'نزّل رجلك على مهلك. خلّص ناحية وبعدين بدّل.',
        'Lower your leg slowly. Finish your reps with one leg, then switch.',
      ],
    ],
    cue: ['خلّي ضهرك مفرود طول العدّة.', 'Stay tall through the whole rep.'],
  },
} satisfies Partial<Record<CareExerciseId, CareRow>>;
