/*
 * Holds the short cues shown with care drills, each in Arabic and English under a key. A program
 * entry names at most one of them by its key in `note`, and the text is looked up in `CARE_NOTES`
 * when a planned block is shown. The key type is derived from the table, so a new cue needs only a
 * new row, while renaming or removing one turns the typed uses of the old key into compile errors.
 */
import type { LocalizedText } from '@velmo/contracts';

/**
 * `satisfies` checks that every row is a `LocalizedText` but keeps the exact keys; an annotation
 * as `Record<string, LocalizedText>` would lose them. The two languages carry the same limits, so
 * a number has to change in both: 20 lifts in `light`, 15 reps in `noWeight`, 30–45 minutes in
 * `postureBreaks`, with Arabic digits on one side. Cues that look alike aren't interchangeable:
 * `legSymptoms` says to stop at tingling, while `nerveGentle` accepts mild tingling that fades
 * within seconds.
 */
const NOTES = {
  light: {
    ar: 'خفيف جداً: وزن تقدر تعمل بيه ٢٠ عدّة. الوزن التقيل مش هو الهدف هنا.',
    en: "Very light: a weight you could lift 20 times. Lifting heavy isn't the goal here.",
  },
  noWeight: {
    ar: 'ابدأ من غير وزن. لما ١٥ عدّة تبقى سهلة ومظبوطة، زوّد نص كيلو أو كيلو.',
    en: 'Start with no weight. Add 0.5–1 kg (1–2 lb) only when 15 reps feel easy and smooth.',
  },
  painFree: {
    ar: 'اتحرّك في المدى المريح بس، ولو زاد الوجع صغّر الحركة.',
    en: 'Move only as far as is comfortable, and make the movement smaller if it hurts more.',
  },
  exhale: {
    ar: 'طلّع النفس مع المجهود وما تكتمش نفسك أبداً.',
    en: 'Breathe out on the hard part, and never hold your breath.',
  },
  legSymptoms: {
    ar: 'وقّف لو الألم نزل لرجلك أو حسيت بتنميل أو شكشكة.',
    en: 'Stop if pain travels down your leg or you feel numbness or tingling.',
  },
  armSymptoms: {
    ar: 'وقّف لو الألم نزل لدراعك أو حسيت بتنميل أو شكشكة في إيدك.',
    en: 'Stop if pain travels down your arm, or if your hand tingles or goes numb.',
  },
  support: {
    ar: 'اسند على حيطة أو ضهر كرسي عشان التوازن.',
    en: 'Hold on to a wall or the back of a chair for balance.',
  },
  walkEasy: {
    ar: 'مشي مريح تقدر تتكلم فيه بجمل كاملة. المشي من أحسن الحاجات للضهر.',
    en: 'An easy walk where you can talk in full sentences. Walking is one of the best things for a sore back.',
  },
  skipIfWorse: {
    ar: 'لو الإطالة دي بتزوّد الألم، اتخطاها.',
    en: 'Skip this stretch if it makes your pain worse.',
  },
  walkGentle: {
    ar: 'مشي مريح على أرض مستوية. قصّره لو المفصل وجعك.',
    en: 'An easy walk on flat ground. Make it shorter if the joint hurts.',
  },
  exhaleLift: {
    ar: 'طلّع النفس وانت بتزق أو بتقوم، من غير ما تكتم نفسك أو تحزق.',
    en: "Breathe out as you push or stand up. Don't hold your breath or strain.",
  },
  chairBehind: {
    ar: 'حط كرسي وراك وانزل لحد ما تلمسه بس.',
    en: 'Keep a chair behind you and go down only until you touch it.',
  },
  centralize: {
    ar: 'علامة كويسة: ألم رجلك بيطلع لفوق ناحية الضهر. وقّف لو الألم نزل في رجلك أكتر.',
    en: 'Good sign: leg pain that moves up towards your back. Stop if it spreads further down your leg.',
  },
  armEase: {
    ar: 'علامة كويسة: ألم الدراع بيرجع ناحية الرقبة. وقّف لو نزل أكتر ناحية إيدك.',
    en: "It's a good sign if arm pain moves up towards your neck. Stop if it spreads down towards your hand.",
  },
  nerveGentle: {
    ar: 'حركة هادية للعصب، مش إطالة. عادي تحس بشكشكة خفيفة أو شد يروح في ثواني، ولو ما راحش صغّر الحركة.',
    en: 'A gentle movement for the nerve, not a stretch. Mild tingling or a pull that fades in seconds is fine; otherwise make the movement smaller.',
  },
  walkBreaks: {
    ar: 'امشي لحد ما رجلك تبدأ تتقل، وبعدها اقعد أو ميّل لقدام لحد ما تهدى، وكمّل. العجلة الثابتة غالباً أريح.',
    en: 'Walk until your legs start to feel heavy, then sit or lean forward until they feel better, and carry on. An exercise bike is often easier.',
  },
  jawSmall: {
    ar: 'خلّي الحركة صغيرة وبطيئة ومن غير طقطقة. لو الفك طقطق أو وجعك، افتحه أقل.',
    en: 'Keep the movement small and slow, without clicking. If your jaw clicks or aches, open it less.',
  },
  noDoming: {
    ar: 'بص على بطنك: لو طلع بروز أو قبّة في النص، خلّي الحركة أسهل.',
    en: 'Watch your belly: if a ridge appears along the middle, make the exercise easier.',
  },
  strainGentle: {
    ar: 'الشد الخفيف عادي. لو الألم حاد، أو زي اللي حسيته وقت الإصابة، وقّف التمرين.',
    en: 'A light pull is fine. If the pain is sharp, or feels as it did when you strained the muscle, stop.',
  },
  ribsDown: {
    ar: 'نزّل ضلوعك ولِمّ مؤخرتك لتحت شوية: الشغل على المؤخرة والبطن، مش على أسفل الضهر.',
    en: 'Keep your ribs down and tuck your bottom under a little: your glutes and belly do the work, not your lower back.',
  },
  tuckStretch: {
    ar: 'لِمّ مؤخرتك لتحت الأول، عشان تحس بالشد قدام الورك مش في أسفل ضهرك.',
    en: 'Tuck your bottom under first; you should feel the stretch at the front of the hip, not in your lower back.',
  },
  stack: {
    ar: 'اقف وضلوعك فوق حوضك وحوضك فوق كاحلك، من غير ما تميل لورا وتزق حوضك لقدام.',
    en: "Stand with your ribs above your hips and your hips above your ankles. Don't lean back with your hips pushed forward.",
  },
  bladesFlat: {
    ar: 'خلّي لوحين كتافك لازقين في ضلوعك، ولما يبدأوا يبعدوا عنها هدّي سرعتك.',
    en: 'Keep your shoulder blades flat against your ribs, and slow down where they start to stick out.',
  },
  bothSides: {
    ar: 'مرّن الناحيتين؛ لو ناحية أضعف بوضوح، زوّدلها مجموعة.',
    en: 'Do both sides; if one side is clearly weaker, give it one extra set.',
  },
  postureBreaks: {
    ar: 'غيّر وضعك كل ٣٠–٤٥ دقيقة بدل ما تفضل على وضع واحد «مظبوط».',
    en: 'Change position every 30–45 minutes instead of holding one “perfect” posture.',
  },
} satisfies Record<string, LocalizedText>;

/**
 * The union of the keys above, so a misspelt cue in a typed program entry fails to compile. It is
 * taken from `NOTES`, not from the exported table, because `CARE_NOTES` uses this type in its own
 * annotation. That annotation also makes a lookup by any `CareNoteKey` give a text without a check
 * for undefined.
 */
export type CareNoteKey = keyof typeof NOTES;

/** The short cues that programs show with their drills. */
export const CARE_NOTES: Readonly<Record<CareNoteKey, LocalizedText>> = Object.freeze(NOTES);
