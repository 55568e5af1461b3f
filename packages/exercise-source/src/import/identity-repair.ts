/*
 * Corrects imported exercises whose source gives them the wrong name, and for some of them the
 * wrong description. repairSourceIdentity looks the row up by id in two tables: the first decides
 * whether anything happens and gives the names, the second may add instructions and cues. Both
 * tables are constants below the function, which is fine because they are read only when it is
 * called. The English names matter beyond display: for ids like "wger_1521", wordsOf reads the
 * name and not the id, so "Pendulum squat" is what the word lists of the demands get to see.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { ExerciseDraft, LocalizedLists } from '@velmo/exercise-catalog/making';
import { distinct } from '../distinct';

/** Gives an imported exercise the name of what it really is; its old names stay findable. */
export function repairSourceIdentity(row: ExerciseDraft): ExerciseDraft {
  // This table is the gate for both kinds of repair. An id that stood only in SOURCE_CONTENT_FIXES
  // would never have its texts applied, so new texts need an entry with names here as well, even
  // if the names stay the same.
  const names = SOURCE_IDENTITY_FIXES[row.id];
  // A row without an entry goes back as the same object, not a copy. The lookup can miss although
  // the type of the table doesn't say so, and taking the pair apart below would throw on
  // undefined.
  if (names === undefined) return row;

  // The pair is Arabic first, as in the table. From here on, ar and en are the new names, while
  // row.name still holds the old ones; the aliases below need both.
  const [ar, en] = names;
  // The order of the spreads matters. The row comes first so that the new name and aliases replace
  // its own, and the content fix comes last so that its instructions and cues replace those of the
  // source. For wger_1521 there is no content fix: spreading undefined adds nothing, and the row
  // keeps its texts. The aliases take in old and new names, and distinct drops repeats, such as an
  // old name that was the same in both languages. Repairing a row a second time therefore changes
  // nothing more.
  return {
    ...row,
    name: { ar, en },
    aliases: distinct([...row.aliases, row.name.en, row.name.ar, ar, en]),
    ...SOURCE_CONTENT_FIXES[row.id],
  };
}

/** Arabic and English names for exercises whose source name doesn't fit what they are. */
export const SOURCE_IDENTITY_FIXES: Readonly<Record<string, readonly [ar: string, en: string]>> = {
  wger_395: ['سحب كيبل قاعد قبضة ضيقة', 'Seated cable row (narrow grip)'],
  wger_623: ['رولر ساعد واقف', 'Standing wrist roller'],
  wger_916: ['ضغط كتف سميث', 'Smith shoulder press'],
  wger_1287: ['كرانش مع مد الإيد لفوق', 'Reach-up crunch'],
  wger_1503: ['فروج بامب بدمبل', 'Dumbbell frog pump'],
  wger_1521: ['سكوات بندول', 'Pendulum squat'],
  wger_1693: ['ثبات بنش دمبل مايل', 'Incline dumbbell press hold'],
  everkinetic_210: ['أبرايت رو دمبل', 'Dumbbell upright row'],
  everkinetic_447: ['جسر الجلوتس', 'Glute bridge'],
  everkinetic_450: ['مد الرجل لورا واقف', 'Standing hip extension'],
  dataset_2355: ['رفع ركب متعلق', 'Hanging knee raise'],
  dataset_2333: ['رفع رجلين متعلق', 'Hanging leg raise'],
  dataset_0138: ['كرانش عكسي', 'Reverse crunch'],
  dataset_0230: ['وود تشوب كيبل من تحت لفوق', 'Standing cable woodchop lift'],
  dataset_0332: ['رفرفة دمبل جانبي', 'Dumbbell lateral raise'],
  dataset_0415: ['رفرفة دمبل جانبي بالتبادل', 'Alternating dumbbell lateral raise'],
  wger_1590: ['إطالة رقبة وتراي على الكرسي', 'Seated desk neck and triceps stretch'],
  wger_1589: ['لانج واطي وإطالة الرجل الخلفي', 'Low lunge to hamstring stretch'],
  wger_2481: ['رفرفة رجلين بلوح السباحة', 'Kick with board'],
  wger_2484: ['رفرفة على الجنب مع التنفس (لوح سباحة)', 'Side-kick breathing (kickboard)'],
};

/** Texts for exercises whose source describes something else, or hardly anything. */
export const SOURCE_CONTENT_FIXES: Readonly<
  Record<string, { readonly instructions: LocalizedLists; readonly cues: LocalizedText }>
> = {
  wger_395: {
    instructions: {
      ar: [
        'اقعد قدام كيبل واطي وثبّت رجليك، وامسك مقبض ضيق وضهرك مفرود وثابت.',
        'اسحب المقبض لأسفل ضلوعك وكوعك قريب من جسمك، وبعدين افرد دراعاتك بالراحة من غير ما تتمرجح أو تنتر.',
      ],
      en: [
        'Sit at the cable row with your feet firmly in place, hold a narrow handle and keep your torso upright and still.',
        'Pull the handle to your lower ribs with your elbows close to your body, then straighten your arms under control without rocking or sudden movements.',
      ],
    },
    cues: {
      ar: 'اسحب بتحكم بقبضة ضيقة، من غير ما ترمي ضهرك لورا.',
      en: "Keep your grip narrow, pull under control and don't throw your torso back.",
    },
  },
  wger_1590: {
    instructions: {
      ar: [
        'اقعد على كرسي وامسك حرفه بإيد، وميّل راسك للناحية التانية لحد ما تحس بشد خفيف في جنب رقبتك، وارجع للنص.',
        'سيب الكرسي وارفع نفس الدراع فوق راسك، واتنيه لحد ما إيدك تنزل ورا رقبتك.',
        'زق كوعك لورا بالراحة بإيدك التانية، واثبت وانت بتتنفس.',
        'بدّل وكرر على الناحية التانية.',
      ],
      en: [
        'Sit on a chair and hold the seat with one hand. Tilt your head to the other side until you feel a stretch in the side of your neck, then come back to the middle.',
        'Let go of the seat, raise that arm overhead and bend it so the hand drops behind your neck.',
        'Push the elbow gently back with your other hand and hold while you breathe.',
        'Change sides and repeat.',
      ],
    },
    cues: {
      ar: 'شد خفيف بس، وكتافك مرتاحة ونفسك هادي.',
      en: 'Pull only gently, relax your shoulders and breathe slowly.',
    },
  },
  wger_1589: {
    instructions: {
      ar: [
        'انزل لانج واطي وركبتك اللي ورا على الأرض، وارفع دراعاتك لفوق وقدّم حوضك بالراحة لحد ما تحس بشد في وركك من قدام.',
        'ارجع بحوضك فوق ركبتك اللي ورا، وافرد رجلك اللي قدام وكعبها على الأرض وصوابعها لفوق.',
        'ميّل لقدام فوق رجلك المفرودة وإيديك على الأرض، وبعدين ارجع لوضع اللانج.',
        'اتنقل بين الوضعين بالراحة، وبعدين بدّل رجلك.',
      ],
      en: [
        'Kneel in a low lunge with your arms overhead and move your hips gently forward until you feel a stretch in the front of your hip.',
        'Shift your hips back over your rear knee and straighten your front leg, with its heel down and its toes up.',
        'Lean forward over the straight leg with your hands on the floor, then return to the lunge.',
        'Move slowly between the two positions, then change legs.',
      ],
    },
    cues: {
      ar: 'اتحرك بالراحة وضهرك مفرود، ووقّف عند أول شد خفيف.',
      en: 'Move slowly, keep your back straight and stop when you feel a gentle stretch.',
    },
  },
  wger_2481: {
    instructions: {
      ar: [
        'في البيسين، امسك لوح السباحة ودراعاتك مفرودة قدامك ووشك في المية.',
        'اضرب برجليك من حوضك ضربات صغيرة ومنتظمة، وركبك شبه مفرودة.',
        'ارفع راسك لقدام عشان تاخد نفسك، وبعدين رجّع وشك في المية.',
      ],
      en: [
        'In the pool, hold the kickboard with both arms straight in front of you and your face in the water.',
        'Make small, steady kicks from your hips with nearly straight legs.',
        'Lift your head forward to breathe, then put your face back in the water.',
      ],
    },
    cues: {
      ar: 'جسمك مفرود على وش المية، وضربات رجليك صغيرة وسريعة.',
      en: 'Keep your body stretched out and level on the water, with small, quick kicks.',
    },
  },
  wger_2484: {
    instructions: {
      ar: [
        'في المية، زق الحيطة برجليك وانت نايم على جنبك، ودراعك اللي تحت مفرود قدامك، بلوح السباحة أو من غيره.',
        'اضرب برجليك طول الوقت، وراسك في وضعها الطبيعي وعينك على أرض البيسين.',
        'عشان تتنفس، لف راسك وودنك لسه في المية، وخد نفسك وارجع بص لتحت.',
        'عوم طول البيسين، وبعدين كرر على الجنب التاني.',
      ],
      en: [
        'In the pool, push off the wall and glide on your side with your bottom arm stretched forward, with or without a kickboard.',
        'Kick without stopping, keeping your head in line with your body and your eyes on the pool floor.',
        'To breathe, turn your head to the side, keeping one ear in the water. Take a breath and turn your face back down.',
        'Swim a length, then repeat lying on your other side.',
      ],
    },
    cues: {
      ar: 'لف راسك بدل ما ترفعها، وكمّل ضرب برجليك وانت بتتنفس.',
      en: 'Turn your head instead of lifting it, and keep kicking while you breathe.',
    },
  },
};
