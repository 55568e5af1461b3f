/*
 * Holds the points to watch for when someone checks their form on a clip, as one fixed list for
 * each group of movements, in Arabic and English. Code that knows an exercise's group looks its
 * list up by that key; `general` serves exercises that have no movement family. The record type
 * asks for every group, so a group added to the contract doesn't compile until it has a list here.
 * Keep at least four points in a list, since the form check test demands that of every exercise.
 * The freeze holds the outer record alone; the lists and their items are protected by their
 * readonly types.
 */
import type { FormCheckGroup, FormCueKey, LocalizedText } from '@velmo/contracts';

/**
 * One point to look for, in both languages, tied to the cue it is about. The cue comes from the
 * same set of keys as the `cueKey` of a review's observations, so it names a topic and not a
 * sentence. The words belong to the group: `lockout` is standing fully upright in a squat, but
 * arms straight overhead in an overhead press. A text therefore can't be looked up by its cue
 * alone; the group is needed too. Within a list no cue comes twice, so group and cue together lead
 * to a single point. Keep that when adding one, and change both languages together, as they give
 * the same advice.
 */
export type ChecklistItem = LocalizedText & { readonly cue: FormCueKey };

/** What users look for in their own clip, the start of the movement first. */
export const FORM_CHECKLISTS: Readonly<Record<FormCheckGroup, readonly ChecklistItem[]>> = Object.freeze({
  squat: [
    {
      cue: 'setup',
      ar: 'البار فوق نص قدمك، ورجليك بعرض كتافك تقريباً',
      en: 'Bar over mid-foot, feet about shoulder width',
    },
    {
      cue: 'depth',
      ar: 'بتنزل لحد ما فخدك يبقى موازي للأرض، أو أوطى لو ده مريّحك',
      en: "Thighs parallel to the floor, or lower if that's comfortable",
    },
    {
      cue: 'knee_position',
      ar: 'ركبتك ماشية في اتجاه صوابع رجلك، مش داخلة لجوه',
      en: "Knees point the same way as your toes and don't fall inwards",
    },
    { cue: 'foot_position', ar: 'الكعب لازق في الأرض طول الحركة', en: 'Heels stay down the whole rep' },
    {
      cue: 'torso_angle',
      ar: 'زاوية الضهر ثابتة، والحوض والصدر بيطلعوا مع بعض',
      en: 'Your back keeps its angle; hips and chest rise together',
    },
    {
      cue: 'lockout',
      ar: 'بتفرد الحوض والركبة في الآخر من غير ما تميل لورا',
      en: 'Stand fully upright at the top, without leaning back',
    },
  ],
  hinge: [
    {
      cue: 'setup',
      ar: 'البار قريب من رجلك، وكتفك فوق البار في البداية',
      en: 'Bar close to shins, shoulders over the bar at the start',
    },
    {
      cue: 'back_position',
      ar: 'الضهر مفرود من الرقبة للوسط، مش مقوّس',
      en: 'Back flat from neck to hips, not rounding',
    },
    {
      cue: 'hip_hinge',
      ar: 'حوضك بيرجع لورا، مش بينزل زي السكوات',
      en: 'Your hips go back, not down as in a squat',
    },
    {
      cue: 'bar_path',
      ar: 'البار ماشي لازق في رجلك طالع ونازل',
      en: 'The bar stays against your legs on the way up and down',
    },
    {
      cue: 'lockout',
      ar: 'الحوض مفرود في الآخر، من غير ميل لورا',
      en: 'Finish with your hips forward, without leaning back',
    },
    {
      cue: 'tempo',
      ar: 'النزول بتحكم، من غير ما ترمي الوزن',
      en: 'Controlled lowering, not dropping the weight',
    },
  ],
  lunge: [
    {
      cue: 'knee_position',
      ar: 'ركبتك اللي قدام في اتجاه صوابع رجلك',
      en: 'Your front knee points the same way as your toes',
    },
    { cue: 'torso_angle', ar: 'جسمك معدول تقريباً ومش مايل لقدام', en: 'Torso stays fairly upright' },
    { cue: 'range_of_motion', ar: 'الركبة اللي ورا بتقرّب من الأرض', en: 'Back knee gets close to the floor' },
    { cue: 'balance', ar: 'ثابت ومش بتتهز يمين وشمال', en: 'Steady, not wobbling side to side' },
    { cue: 'symmetry', ar: 'رجليك الاتنين بيتحركوا نفس المسافة', en: 'Both legs move the same distance' },
  ],
  hip_thrust: [
    {
      cue: 'lockout',
      ar: 'حوضك بيتفرد على الآخر وانت فوق (جسمك خط واحد)',
      en: 'Hips fully straight at the top',
    },
    {
      cue: 'back_position',
      ar: 'الضلوع نازلة، وأسفل الضهر مش مقوّس لجوه',
      en: 'Ribs down; no arching the lower back',
    },
    {
      cue: 'foot_position',
      ar: 'كعبك تحت ركبتك تقريباً وحوضك مرفوع',
      en: 'Shins roughly vertical at the top',
    },
    { cue: 'head_neck', ar: 'الدقن لتحت شوية وعينك لقدام', en: 'Chin slightly down, eyes forward' },
    { cue: 'tempo', ar: 'وقفة صغيرة فوق ونزول هادي', en: 'Brief pause at the top, slow lowering' },
  ],
  horizontal_press: [
    {
      cue: 'setup',
      ar: 'لوح الكتف مضموم لورا ولتحت قبل ما تبدأ',
      en: 'Shoulder blades set back and down before you start',
    },
    {
      cue: 'elbow_path',
      ar: 'الكوع بعيد شوية عن الجسم، مش مفتوح على الآخر',
      en: 'Elbows halfway out, not straight out to the sides',
    },
    { cue: 'bar_path', ar: 'البار بيلمس نفس المكان في كل عدّة', en: 'Bar touches the same spot in every rep' },
    {
      cue: 'range_of_motion',
      ar: 'مدى كامل: نزّل البار لحد صدرك، وبعدين افرد دراعاتك',
      en: 'Full range: bar to your chest, then arms straight',
    },
    {
      cue: 'shoulder_position',
      ar: 'الرسغ فوق الكوع، والكتف مش طالع لقدام',
      en: 'Wrist over elbow, shoulders not rolling forward',
    },
  ],
  overhead_press: [
    {
      cue: 'bar_path',
      ar: 'البار قريب من وشك وطالع في خط مستقيم',
      en: 'Bar close to your face, straight up',
    },
    { cue: 'back_position', ar: 'ضلوعك نازلة وضهرك مش بيميل لورا', en: 'Ribs down, no leaning back' },
    {
      cue: 'lockout',
      ar: 'الدراع مفرود فوق والراس بتدخل تحت البار',
      en: 'Arms straight overhead, head between your arms',
    },
    { cue: 'foot_position', ar: 'رجليك ثابتة ومش بتزق بيها', en: 'Feet stay still, no push from the legs' },
  ],
  vertical_pull: [
    {
      cue: 'range_of_motion',
      ar: 'ابدأ ودراعك مفرود، وبعدين اسحب لحد الدقن أو الصدر',
      en: 'Start with your arms straight, then pull to your chin or chest',
    },
    {
      cue: 'shoulder_position',
      ar: 'كتافك بتنزل لتحت قبل ما تتني كوعك',
      en: 'Shoulders drop before the elbows bend',
    },
    { cue: 'tempo', ar: 'من غير مرجحة، والنزول هادي', en: 'No swinging; lower slowly' },
    { cue: 'elbow_path', ar: 'الكوع نازل ناحية جنبك', en: 'Pull your elbows down towards your sides' },
  ],
  row: [
    {
      cue: 'torso_angle',
      ar: 'زاوية ضهرك ثابتة، من غير نتر',
      en: 'Your back keeps its angle; no sudden pulls',
    },
    {
      cue: 'range_of_motion',
      ar: 'مدى كامل: افرد دراعك للآخر، وبعدين قرّب لوحين كتافك من بعض',
      en: 'Full range: reach forward, then squeeze your shoulder blades together',
    },
    {
      cue: 'elbow_path',
      ar: 'بتشد بالكوع ناحية الوسط أو الضلوع',
      en: 'Pull your elbows towards your hips or ribs',
    },
    { cue: 'back_position', ar: 'الضهر مفرود طول المجموعة', en: 'Back stays flat the whole set' },
    { cue: 'tempo', ar: 'النزول بتحكم', en: 'Controlled lowering' },
  ],
  arm_isolation: [
    { cue: 'elbow_path', ar: 'الكوع ثابت جنبك ومش بيتحرك لقدام', en: 'Upper arm stays still by your side' },
    {
      cue: 'range_of_motion',
      ar: 'افرد دراعك للآخر واتنيه للآخر',
      en: 'Straighten your arms fully, then bend them fully',
    },
    { cue: 'tempo', ar: 'من غير ما جسمك يتمرجح', en: 'No body swing' },
    { cue: 'symmetry', ar: 'الدراعين بيتحركوا نفس المسافة', en: 'Both arms move the same distance' },
  ],
  shoulder_isolation: [
    {
      cue: 'range_of_motion',
      ar: 'بترفع دراعك لحد مستوى الكتف تقريباً',
      en: 'Raise your arms to about shoulder height',
    },
    {
      cue: 'shoulder_position',
      ar: 'الكتف مش طالع ناحية ودنك',
      en: "Shoulders don't rise towards your ears",
    },
    { cue: 'tempo', ar: 'من غير مرجحة، والنزول هادي', en: 'No swinging; lower slowly' },
    { cue: 'symmetry', ar: 'دراعاتك طالعة لنفس المستوى', en: 'Both arms rise to the same height' },
  ],
  machine_legs: [
    {
      cue: 'setup',
      ar: 'الكرسي والمسند مظبوطين، والمفصل اللي بتحركه قصاد محور الجهاز',
      en: "Seat and pad adjusted so that the joint you move is in line with the point where the machine's arm turns",
    },
    {
      cue: 'range_of_motion',
      ar: 'مدى كامل من غير ما الوزن يخبط',
      en: 'Full range without the weights banging down',
    },
    { cue: 'back_position', ar: 'الحوض لازق في الكرسي ومش بيترفع', en: 'Hips stay down on the seat' },
    { cue: 'knee_position', ar: 'ركبتك في اتجاه صوابع رجلك', en: 'Knees point the same way as your toes' },
    { cue: 'tempo', ar: 'النزول أبطأ من الطلوع', en: 'Lowering slower than lifting' },
  ],
  core: [
    { cue: 'back_position', ar: 'أسفل الضهر والحوض ثابتين', en: 'Lower back and pelvis stay steady' },
    {
      cue: 'range_of_motion',
      ar: 'حركة هادية وبتحكم، من غير ما تشد رقبتك',
      en: 'Slow and controlled, without pulling on your neck',
    },
    { cue: 'head_neck', ar: 'رقبتك مرتاحة ومفرودة', en: 'Neck relaxed and long' },
    { cue: 'tempo', ar: 'حركة هادية من غير مرجحة', en: 'Slow, without swinging' },
  ],
  olympic: [
    { cue: 'bar_path', ar: 'البار قريب من جسمك طول الحركة', en: 'Bar stays close to your body' },
    {
      cue: 'lockout',
      ar: 'افرد حوضك وركبتك للآخر قبل ما تنزل تحت البار',
      en: 'Straighten your hips and knees fully before you drop under the bar',
    },
    {
      cue: 'foot_position',
      ar: 'باطن قدمك كله على الأرض وثابت وانت بتستقبل البار',
      en: 'Feet land flat and steady as you catch the bar',
    },
    { cue: 'setup', ar: 'البداية بنفس وضع الديدلفت: ضهر مفرود', en: 'Start like a deadlift: back flat' },
  ],
  general: [
    { cue: 'range_of_motion', ar: 'مدى كامل ومريح في كل عدّة', en: 'Full, comfortable range in every rep' },
    { cue: 'tempo', ar: 'متحكم في الوزن وهو طالع وهو نازل', en: 'Control the weight up and down' },
    {
      cue: 'back_position',
      ar: 'باقي جسمك ثابت ومش بيساعد في رفع الوزن',
      en: "The rest of your body stays still and doesn't help to lift the weight",
    },
    { cue: 'symmetry', ar: 'الناحيتين شغّالين بنفس الشكل', en: 'Both sides move the same way' },
  ],
});
