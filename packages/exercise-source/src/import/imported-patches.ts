/*
 * Replaces the generated content of chosen imported exercises with hand-written texts in Arabic
 * and English. The rows are written in a short form, as pairs of both languages; at load time
 * `patchOf` expands each into a full patch, fills in the defaults and files it under the
 * exercise's id. `promoteCatalogImported` later looks a row up by that id and lays the patch over
 * it. What a patch doesn't mention, such as muscles and media, stays as imported, so a wrong
 * muscle can't be corrected in these rows.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { ExerciseDraft, LocalizedLists } from '@velmo/exercise-catalog/making';
import { distinct } from '../distinct';
import type { ImportedPatch } from '../tables/authored';
import type { CatalogPatchRow, Pair } from './catalog-patch-row';
import { HOME_ROWS } from './home-rows';

/** Lays the authored texts over an imported exercise, which is edited content from then on. */
export function promoteCatalogImported(row: ExerciseDraft): ExerciseDraft {
  // The id alone decides, so a row may have been renamed or repaired on its way here and still
  // finds its patch. The id must not change before this step, or the exercise would quietly keep
  // its generated texts.
  const patch = CATALOG_IMPORTED_PATCHES[row.id];
  // Hands back the very same object, not a copy, so a caller can tell by identity that nothing was
  // patched.
  if (patch === undefined) return row;

  // Takes the content warnings out by leaving the key behind, since they were about the content
  // that is now replaced. The order of the spreads below matters: the patch overrides the row,
  // then `aliases` and `provenance` override both. Former names stay as aliases, so "Crossover
  // with Bands" still stands among the names of "Standing band chest fly". Provenance keeps the
  // source and its licence, but still asks for a technical review although the status becomes
  // `editorialReviewed`. The row passed in is not changed.
  const { contentWarnings: _withdrawn, ...rest } = row;
  return {
    ...rest,
    ...patch,
    aliases: distinct([...(patch.aliases ?? []), row.name.en, row.name.ar, ...row.aliases]),
    provenance: { ...row.provenance, technicalReviewRequired: true },
  };
}

/**
 * First step of the band exercises that need no anchor in a door: the band is held under the feet,
 * behind the back or on a chair leg. It has to stay first in `steps`, because the tests look for
 * it as the second instruction, right after the setup. They compare the opening words "Before you
 * start, check that the band", which this pair shares with `BAND_SAFETY`; a new wording has to
 * change in both pairs and in the test.
 */
const BAND_CHECK: Pair = [
  'اتأكد إن الأستيك مفيهوش قطع قبل ما تبدأ.',
  "Before you start, check that the band isn't torn.",
];

/** Of a band that something else holds. */
const BAND_SAFETY: Pair = [
  'اتأكد إن الأستيك مفيهوش قطع قبل ما تبدأ. لو مثبّته في باب، خلّي العقدة ورا الباب واقفله كويس.',
  "Before you start, check that the band isn't torn. If you attach it in a door, shut the door with the band's knot on the other side.",
];

/**
 * Stands in for any row that gives no `breathing`, including those from `HOME_ROWS`. A row without
 * a band therefore has to bring its own text, as `dataset_3162` does, or it would tell people to
 * stretch a band they don't have. The squat and the deadlift also bring their own, because there
 * the breath follows the way down and up.
 */
const BAND_BREATHING: Pair = [
  'طلّع النفس وانت بتشد الأستيك، وخد نفس وانت راجع.',
  'Breathe out as you stretch the band and in as you return.',
];

/**
 * Keyed by the id of the imported exercise. In each pair Arabic comes first and English second. In
 * `eq` the outer list holds choices and the inner one things needed together: the seated chest
 * press takes a band with a bench, or a band with a chair. Fields left out get their defaults in
 * `patchOf`; no row here sets `tier`, so all of them are for beginners. `uni` marks sets done on
 * one side at a time, so the alternating curl, which switches arms within the set, goes without
 * it.
 */
const BAND_ROWS: Readonly<Record<string, CatalogPatchRow>> = {
  everkinetic_249: {
    ar: 'تجميع صدر بالأستيك واقف',
    en: 'Standing band chest fly',
    aka: ['band crossover', 'band fly', 'فلاي أستيك'],
    pattern: 'horizontal_adduction',
    eq: [['bands']],
    load: 'band',
    logging: 'reps',
    setup: [
      'ثبّت الأستيك وراك في مستوى صدرك، وامسك الطرفين وخد خطوة لقدام ودراعاتك مفتوحة على الجنبين.',
      'Attach the band behind you at chest height, take both ends and step forward with your arms open to the sides.',
    ],
    steps: [
      BAND_SAFETY,
      ['اتني كوعك شوية وثبّته على كده.', 'Bend your elbows slightly and keep them that way.'],
      [
        'ضم إيديك قدام صدرك في نص دايرة واسعة.',
        'Bring your hands together in front of your chest in a wide arc.',
      ],
      [
        'افتح دراعاتك بالراحة لحد ما تحس بشد خفيف في صدرك.',
        'Open your arms slowly until you feel a light stretch in your chest.',
      ],
    ],
    cue: [
      'احضن الهوا قدامك وصدرك مرفوع.',
      'Keep your chest up and bring your arms together as if you were hugging someone.',
    ],
    mistakes: [
      [
        'تتني كوعك وتفرده، وكده الحركة بتبقى زقة مش ضمة.',
        'Bending and straightening your elbows, which turns it into a press.',
      ],
      ['تسيب الأستيك يشدك لورا فجأة.', 'Letting the band snap your arms back.'],
    ],
  },
  dataset_3124: {
    ar: 'ضغط صدر بالأستيك قاعد',
    en: 'Seated band chest press',
    aka: ['band chest press', 'ضغط صدر أستيك'],
    pattern: 'horizontal_push',
    eq: [
      ['bands', 'bench'],
      ['bands', 'chair'],
    ],
    load: 'band',
    logging: 'reps',
    setup: [
      'اقعد معدول ولف الأستيك ورا ضهرك تحت باطك، أو ثبّته وراك، وامسك الطرفين جنب صدرك.',
      'Sit tall with the band around your back under your armpits, or attached behind you, and hold its ends beside your chest.',
    ],
    steps: [
      BAND_SAFETY,
      ['ثبّت رجليك على الأرض ونزّل كتافك.', 'Put your feet flat on the floor and lower your shoulders.'],
      ['زق إيديك لقدام لحد ما دراعاتك تتفرد.', 'Press your hands forward until your arms are straight.'],
      ['رجّع إيديك بالراحة لجنب صدرك.', 'Bring your hands back slowly to the sides of your chest.'],
    ],
    cue: ['زق إيديك لقدام من غير ما ضهرك يتحرك.', 'Press forward without moving your back.'],
    mistakes: [
      ['كتافك تطلع لودانك.', 'Letting your shoulders rise to your ears.'],
      ['تميل لقدام عشان تكمّل الزقة.', 'Leaning forward to finish the press.'],
    ],
  },
  dataset_0997: {
    ar: 'ضغط كتف بالأستيك واقف',
    en: 'Standing band overhead press',
    aka: ['band shoulder press', 'كتف أستيك'],
    pattern: 'vertical_push',
    eq: [['bands']],
    load: 'band',
    logging: 'reps',
    setup: [
      'اقف على نص الأستيك ورجليك بعرض حوضك، وامسك الطرفين قدام كتافك.',
      'Stand on the middle of the band with your feet hip-width apart and hold its ends in front of your shoulders.',
    ],
    steps: [
      BAND_CHECK,
      [
        'شد بطنك وزق إيديك لفوق لحد ما دراعاتك تتفرد جنب ودانك.',
        'Tighten your abs and push your hands up until your arms are straight beside your ears.',
      ],
      ['نزّل إيديك بالراحة لكتافك.', 'Lower your hands slowly to your shoulders.'],
    ],
    cue: [
      'خلّي راسك بين دراعاتك، وما تتنيش ضهرك لورا.',
      "Keep your head between your arms and don't arch your back.",
    ],
    mistakes: [
      ['تدخّل أسفل ضهرك لجوه.', 'Arching your lower back.'],
      [
        'تقف على طرف الأستيك بدل نصه، فيفلت.',
        'Standing on one side of the band instead of on its middle, so that it slips.',
      ],
    ],
  },
  dataset_0968: {
    ar: 'باي بالأستيك بالتبادل',
    en: 'Band alternating biceps curl',
    aka: ['band curl', 'باي أستيك'],
    pattern: 'elbow_flexion',
    eq: [['bands']],
    load: 'band',
    logging: 'reps',
    setup: [
      'اقف على نص الأستيك وامسك الطرفين ودراعاتك مفرودة وكفوفك لقدام.',
      'Stand on the middle of the band and hold its ends with straight arms, palms forward.',
    ],
    steps: [
      BAND_CHECK,
      ['ثبّت كوعك جنب جسمك.', 'Keep your elbows by your sides.'],
      ['اتني كوع واحد وارفع إيدك لكتفك.', 'Bend one elbow and curl your hand up to your shoulder.'],
      ['نزّل إيدك بالراحة وبدّل الدراع.', 'Lower your hand slowly and switch arms.'],
    ],
    cue: ['حرّك ساعدك بس.', 'Only your forearm moves.'],
    mistakes: [
      ['كوعك يطلع لقدام.', 'Letting your elbow drift forward.'],
      ['تتمرجح بجسمك عشان ترفع إيدك.', 'Swinging your body to get your hand up.'],
    ],
  },
  dataset_0998: {
    ar: 'تراي بالأستيك ورا الضهر',
    en: 'Band triceps extension (arms out)',
    aka: ['band triceps extension', 'تراي أستيك'],
    pattern: 'elbow_extension',
    eq: [['bands']],
    load: 'band',
    logging: 'reps',
    setup: [
      'عدّي الأستيك ورا ضهرك في مستوى كتافك، وامسك الطرفين وكوعك متني ومرفوع لبرا.',
      'Pass the band behind your back at shoulder height and hold its ends with your elbows bent and raised to the sides.',
    ],
    steps: [
      BAND_CHECK,
      [
        'زق إيديك لبرا لحد ما دراعاتك تتفرد.',
        'Push your hands out to the sides until your arms are straight.',
      ],
      ['ارجع بالراحة وكوعك على نفس الارتفاع.', 'Return slowly, keeping your elbows at the same height.'],
    ],
    cue: ['ثبّت كوعك وحرّك ساعدك بس.', 'Keep your elbows still; only your forearms move.'],
    mistakes: [
      ['كوعك ينزل مع التعب.', 'Letting your elbows drop as you get tired.'],
      ['ترفع كتافك لودانك.', 'Shrugging your shoulders.'],
    ],
  },
  everkinetic_395: {
    ar: 'سحب لفوق بالأستيك (أبرايت رو)',
    en: 'Band upright row',
    aka: ['upright band row', 'أبرايت رو أستيك'],
    pattern: 'shoulder_abduction',
    eq: [['bands']],
    load: 'band',
    logging: 'reps',
    setup: [
      'اقف على نص الأستيك وامسك الطرفين قدام فخادك وإيديك بعرض كتافك.',
      'Stand on the middle of the band and hold its ends in front of your thighs, hands shoulder-width apart.',
    ],
    steps: [
      BAND_CHECK,
      ['اسحب كوعك لفوق ولبرا لحد مستوى كتافك.', 'Pull your elbows up and out to shoulder height.'],
      ['نزّل إيديك بالراحة لحد ما دراعاتك تتفرد.', 'Lower your hands slowly until your arms are straight.'],
    ],
    cue: ['كوعك هو اللي بيسحب، مش إيدك.', 'Pull with your elbows, not your hands.'],
    mistakes: [
      ['ترفع كوعك أعلى من كتافك.', 'Raising your elbows above your shoulders.'],
      ['قبضة ضيقة بتضغط على الكتف.', 'Taking a grip so narrow that your shoulders feel pinched.'],
    ],
    autoPlan: false,
  },
  dataset_0977: {
    ar: 'رفرفة جانبي بالأستيك',
    en: 'Band lateral raise',
    pattern: 'shoulder_abduction',
    eq: [['bands']],
    load: 'band',
    logging: 'reps',
    setup: [
      'اقف على نص الأستيك وامسك الطرفين جنب فخادك، وكوعك متني شوية.',
      'Stand on the middle of the band and hold its ends at your sides with your elbows slightly bent.',
    ],
    steps: [
      BAND_CHECK,
      [
        'ارفع دراعاتك على الجنبين لحد مستوى كتافك.',
        "Raise your arms out to the sides until they're at shoulder height.",
      ],
      ['نزّل دراعاتك بالراحة.', 'Lower your arms slowly.'],
    ],
    cue: ['نزّل كتافك وريّح رقبتك.', 'Keep your shoulders down and your neck relaxed.'],
    mistakes: [
      ['تتمرجح عشان ترفع دراعاتك.', 'Swinging your body to get your arms up.'],
      ['كتافك تطلع لودانك.', 'Letting your shoulders rise towards your ears.'],
    ],
  },
  wger_1732: {
    ar: 'فيس بول بالأستيك',
    en: 'Band face pull',
    aka: ['face pull band', 'فيس بول أستيك'],
    pattern: 'horizontal_abduction',
    eq: [['bands']],
    load: 'band',
    logging: 'reps',
    setup: [
      'ثبّت الأستيك قدامك في مستوى وشك، وامسك الطرفين وارجع لورا لحد ما يتشد.',
      "Attach the band in front of you at face height, take both ends and step back until it's tight.",
    ],
    steps: [
      BAND_SAFETY,
      [
        'اسحب إيديك ناحية وشك، وكوعك عالي ومفتوح لبرا.',
        'Pull your hands towards your face with your elbows high and wide.',
      ],
      [
        'في الآخر لف إيديك لفوق ولورا، وقرّب لوحين كتافك من بعض.',
        'At the end of the pull, turn your hands up and back, and bring your shoulder blades together.',
      ],
      ['ارجع بالراحة لحد ما دراعاتك تتفرد.', 'Let the band come back slowly until your arms are straight.'],
    ],
    cue: ['بعّد إيديك عن بعض وانت بتسحب.', 'Move your hands apart as you pull.'],
    mistakes: [
      ['تسحب الأستيك لصدرك وكوعك نازل.', 'Pulling the band to your chest with your elbows low.'],
      ['ترجع بضهرك لورا عشان تسهّل الحركة.', 'Leaning back to make it easier.'],
    ],
  },
  dataset_0983: {
    ar: 'سحب عالي بالأستيك بإيد واحدة (على الركبة)',
    en: 'Kneeling one-arm band pulldown',
    aka: ['band lat pulldown', 'سحب عالي أستيك'],
    pattern: 'vertical_pull',
    eq: [['bands']],
    load: 'band',
    logging: 'reps',
    uni: true,
    setup: [
      'ثبّت الأستيك في مكان عالي وانزل على ركبك قدامه، وامسك طرفه بإيد واحدة ودراعك مفرود لفوق.',
      'Attach the band high up and kneel in front of it. Hold its end in one hand with your arm reaching up.',
    ],
    steps: [
      BAND_SAFETY,
      ['نزّل كتفك بعيد عن ودنك.', 'Pull your shoulder down, away from your ear.'],
      ['اسحب كوعك لتحت لحد ما يبقى جنب جسمك.', 'Pull your elbow down to your side.'],
      [
        'ارجع بالراحة لحد ما دراعك يتفرد، وبدّل إيدك لما تخلّص.',
        'Return slowly until your arm is straight, and change arms after the set.',
      ],
    ],
    cue: [
      'نزّل كوعك كأنك بتحطه في جيبك الوراني.',
      'Bring your elbow down as if you were putting it in your back pocket.',
    ],
    mistakes: [
      ['تميل على الجنب وانت بتسحب.', 'Leaning sideways as you pull.'],
      ['تسحب بإيدك من غير ما كوعك يتحرك.', 'Pulling with the hand while the elbow stays still.'],
    ],
  },
  dataset_3162: {
    ar: 'تجديف على حلق الباب بإيد واحدة',
    en: 'One-arm door-frame row',
    aka: ['doorframe row', 'door frame row', 'bodyweight standing one arm row'],
    pattern: 'horizontal_pull',
    modality: 'calisthenics',
    eq: [['towel']],
    load: 'bodyweightOnly',
    logging: 'reps',
    uni: true,
    autoPlan: false,
    setup: [
      'اقف قدام حلق باب متين وامسكه بإيد واحدة في مستوى صدرك. قرّب رجليك منه وميّل لورا.',
      'Stand in front of a strong door frame and hold it with one hand at chest height. Set your feet close to it and lean back.',
    ],
    steps: [
      [
        'ميّل لورا لحد ما دراعك يتفرد، وخلّي جسمك خط واحد.',
        'Lean back until your arm is straight, keeping your body in one line.',
      ],
      [
        'اسحب صدرك لحلق الباب وكوعك جنب جسمك.',
        'Pull your chest to the door frame, keeping your elbow close to your body.',
      ],
      ['ارجع بالراحة، وبدّل إيدك لما تخلّص.', 'Return slowly, and change arms after your reps.'],
    ],
    cue: ['كتافك في وش الباب، من غير ما تلف.', 'Keep facing the door, without turning your shoulders.'],
    mistakes: [
      ['تلفّ جسمك ناحية الإيد اللي بتسحب.', 'Twisting towards the pulling arm.'],
      [
        'تمسك حلق باب مش ثابت، أو تقف على أرض بتزحلق.',
        'Using a loose door frame or standing on a slippery floor.',
      ],
    ],
    breathing: ['طلّع النفس وانت بتسحب، وخد نفس وانت راجع.', 'Breathe out as you pull and in as you return.'],
  },
  dataset_1004: {
    ar: 'سكوات أستيك',
    en: 'Band squat',
    pattern: 'squat',
    eq: [['bands']],
    load: 'band',
    logging: 'reps',
    setup: [
      'اقف على نص الأستيك ورجليك على عرض كتافك، وامسك الطرفين عند كتافك.',
      'Stand on the middle of the band with your feet shoulder-width apart and hold its ends at your shoulders.',
    ],
    steps: [
      BAND_CHECK,
      ['ارجع بحوضك وانزل وصدرك مرفوع.', 'Push your hips back and squat down with your chest up.'],
      ['زق الأرض برجليك لحد ما تقف.', "Push the floor away with your feet until you're standing tall."],
    ],
    cue: ['ركبك على خط صوابع رجلك.', 'Keep your knees in line with your toes.'],
    mistakes: [
      ['الأستيك يتزحلق من تحت رجليك.', 'Letting the band slip from under your feet.'],
      ['ركبك بتدخل لجوه.', 'Letting your knees fall inwards.'],
    ],
    breathing: ['خد نفسك وانت نازل، وطلّعه وانت طالع.', 'Breathe in on the way down and out on the way up.'],
  },
  dataset_3007: {
    ar: 'رجل أمامي بالأستيك قاعد',
    en: 'Seated band leg extension',
    pattern: 'knee_extension',
    eq: [['bands']],
    load: 'band',
    logging: 'reps',
    uni: true,
    autoPlan: false,
    setup: [
      'اقعد على كرسي ثابت، والأستيك مربوط في رجل الكرسي الورانية وطرفه حوالين كاحلك.',
      'Sit on a steady chair, the band tied to one of its back legs and looped around your ankle.',
    ],
    steps: [
      BAND_CHECK,
      [
        'افرد ركبتك لحد ما رجلك تبقى مفرودة قدامك.',
        'Straighten your knee until your leg points straight out in front of you.',
      ],
      ['اتني ركبتك بالراحة والأستيك لسه مشدود.', 'Bend your knee slowly, keeping the band tight.'],
    ],
    cue: ['خلّي فخدك لازق في الكرسي.', 'Keep your thigh on the seat.'],
    mistakes: [
      ['جسمك يميل لورا مع الرفعة.', 'Leaning back as you lift.'],
      ['تسيب الأستيك يشد رجلك بسرعة.', 'Letting the band snap your leg back.'],
    ],
  },
  dataset_1009: {
    ar: 'ديدلفت رجل مفرودة بالأستيك',
    en: 'Stiff-leg band deadlift',
    pattern: 'hinge',
    eq: [['bands']],
    load: 'band',
    logging: 'reps',
    setup: [
      'اقف على نص الأستيك ورجليك على عرض حوضك وركبك شبه مفرودة، وامسك الطرفين.',
      'Stand on the middle of the band and hold its ends, with your feet hip-width apart and your legs almost straight.',
    ],
    steps: [
      BAND_CHECK,
      [
        'ارجع بحوضك لورا وضهرك مفرود لحد ما تحس بشد في فخدك من ورا.',
        'Keep your back flat and push your hips back until you feel a stretch in your hamstrings.',
      ],
      ['زق حوضك لقدام لحد ما تقف معدول.', 'Push your hips forward until you stand tall.'],
    ],
    cue: ['الحركة من حوضك، مش من ضهرك.', 'Move from the hips, not from the back.'],
    mistakes: [
      ['ضهرك يتقوّس وانت نازل.', 'Rounding your back on the way down.'],
      ['تتني ركبك زيادة، فالحركة تبقى سكوات.', 'Bending your knees too much, which turns it into a squat.'],
    ],
    breathing: ['خد نفسك وانت نازل، وطلّعه وانت طالع.', 'Breathe in on the way down and out on the way up.'],
  },
};

/**
 * Expands the rows once, at load time, so `BAND_ROWS` and `BAND_BREATHING` have to be defined
 * above this line, while `patchOf` and its helpers are hoisted and may follow. If an id stood in
 * both tables, the row from `HOME_ROWS` would replace the band row as a whole, without merging
 * fields. The freeze covers only the table, not the patches in it. Promoted exercises share the
 * patch's inner lists, such as `steps` and `equipmentAlternatives`, so nobody may change those in
 * place: that would alter the patch as well.
 */
export const CATALOG_IMPORTED_PATCHES: Readonly<Record<string, ImportedPatch>> = Object.freeze(
  Object.fromEntries(Object.entries({ ...BAND_ROWS, ...HOME_ROWS }).map(([id, row]) => [id, patchOf(row)])),
);

/**
 * Defaults are filled in with `??`, so an explicit `false` survives: `autoPlan: false` on the
 * upright row stays false, where `||` would turn it into true. A row that says nothing is planned
 * automatically, trains both sides, and counts as resistance work. The pattern doubles as the
 * progression family, so changing it moves the exercise in both respects. Both display names open
 * the aliases: the alternating curl, with two entries in `aka`, ends up with four.
 */
function patchOf(row: CatalogPatchRow): ImportedPatch {
  // Split by language once and used twice, as the separate `steps` and as the tail of
  // `instructions`, so the two can't drift apart.
  const steps = lists(row.steps);
  // The setup is kept as its own field and also opens the instructions. The overhead press has
  // three steps, so each language gets four lines: setup, band check, press, return. Readers of
  // the patch that show `setup` and `instructions` together would therefore repeat the first line.
  const [setupAr, setupEn] = row.setup;
  return {
    name: { ar: row.ar, en: row.en },
    aliases: [row.ar, row.en, ...(row.aka ?? [])],
    pattern: row.pattern,
    progressionFamily: row.pattern,
    modality: row.modality ?? 'resistance',
    equipmentAlternatives: row.eq,
    loadSemantics: row.load,
    logging: row.logging,
    unilateral: row.uni ?? false,
    skillTier: row.tier ?? 'beginner',
    setup: text(row.setup),
    steps,
    instructions: { ar: [setupAr, ...steps.ar], en: [setupEn, ...steps.en] },
    cues: text(row.cue),
    mistakes: lists(row.mistakes),
    breathing: text(row.breathing ?? BAND_BREATHING),
    reviewStatus: 'editorialReviewed',
    autoPlan: row.autoPlan ?? true,
  };
}

/**
 * Gives the halves of a pair their language keys. Position is all that tells them apart: both are
 * plain text, so a pair written the wrong way round would show English to Arabic readers without
 * any error.
 */
function text([ar, en]: Pair): LocalizedText {
  return { ar, en };
}

/**
 * Turns a list of pairs into one list for each language, in the same order, so that entry 2 in
 * Arabic and entry 2 in English say the same thing. Two mistakes give two lines in `ar` and two in
 * `en`; an empty list gives two empty ones. Writing the rows as pairs is what keeps both lists
 * equally long, which separate lists could not promise.
 */
function lists(pairs: readonly Pair[]): LocalizedLists {
  return { ar: pairs.map(([ar]) => ar), en: pairs.map(([, en]) => en) };
}
