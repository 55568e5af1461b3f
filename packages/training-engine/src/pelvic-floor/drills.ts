/*
 * Holds the drills of the pelvic floor practice, with a name, three steps and a cue for each in
 * Arabic and English, and finds one by its id. The plan of a set names drills by the same ids, so
 * these texts and the timed steps there have to change together. The array is frozen; the drills
 * in it are read-only by type alone.
 */
import type { LocalizedText } from '@velmo/contracts';

/**
 * A new id compiles without an entry in the list below, and pelvicDrill then gives undefined for
 * it.
 */
export type PelvicFloorDrillId = 'pf_relax_breathing' | 'pf_long_hold' | 'pf_quick_flicks' | 'pf_knack';

export type PelvicFloorDrill = {
  readonly id: PelvicFloorDrillId;
  readonly name: LocalizedText;
  /**
   * A tuple, so that a drill with two or four steps doesn't compile.
   */
  readonly steps: readonly [LocalizedText, LocalizedText, LocalizedText];
  readonly cue: LocalizedText;
};

/**
 * Takes any string, and an unknown one gives undefined. The list is declared further down, which
 * works because it is read on the call, not while the module loads.
 */
export const pelvicDrill = (id: string): PelvicFloorDrill | undefined =>
  PELVIC_FLOOR_DRILLS.find((drill) => drill.id === id);

/**
 * The order is that of a strength set. Some texts give times that the plan also has: 4 seconds in
 * and 6 out for a breath, about one second for a quick squeeze.
 */
export const PELVIC_FLOOR_DRILLS: readonly PelvicFloorDrill[] = Object.freeze<PelvicFloorDrill[]>([
  {
    id: 'pf_relax_breathing',
    name: { ar: 'نَفَس واسترخاء', en: 'Relaxation breathing' },
    steps: [
      {
        ar: 'نام على ضهرك وركبك متنية، إيد على صدرك وإيد على بطنك.',
        en: 'Lie on your back with your knees bent, one hand on your chest and one on your belly.',
      },
      {
        ar: 'خد نفس من مناخيرك في ٤ ثواني: بطنك بتعلى، وقاع الحوض بيرتخي وينزل شوية.',
        en: 'Breathe in through your nose for 4 seconds: your belly rises and your pelvic floor softens and drops a little.',
      },
      {
        ar: 'طلّع النفس على مهلك في ٦ ثواني وسيب عضلاتك ترتاح.',
        en: 'Breathe out slowly for 6 seconds and let everything relax.',
      },
    ],
    cue: { ar: 'من غير شد ومن غير حزق.', en: 'No squeezing and no straining.' },
  },
  {
    id: 'pf_long_hold',
    name: { ar: 'شدّة طويلة وثبات', en: 'Long hold' },
    steps: [
      {
        ar: 'اقعد معدول أو نام أو اقف، والمثانة فاضية.',
        en: 'Sit up straight, lie down or stand, with an empty bladder.',
      },
      {
        ar: 'شد العضلات اللي بتحبس بيها البول والغازات، وارفعها لفوق ولجوه.',
        en: 'Squeeze the muscles that hold back urine and gas, and lift them up and in.',
      },
      {
        ar: 'خلّي العضلات مشدودة وانت بتتنفس عادي، وبعدين سيبها ترتاح خالص نفس المدة.',
        en: 'Hold the squeeze while you breathe normally, then let go completely for just as long.',
      },
    ],
    cue: {
      ar: 'بطنك ومؤخرتك وفخادك مرتاحين.',
      en: 'Your belly, buttocks and thighs stay relaxed.',
    },
  },
  {
    id: 'pf_quick_flicks',
    name: { ar: 'شدّات سريعة', en: 'Quick squeezes' },
    steps: [
      {
        ar: 'نفس وضع الشدّة الطويلة، والمثانة فاضية.',
        en: 'Empty your bladder, then take the same position as for the long hold.',
      },
      {
        ar: 'شد عضلاتك لفوق بسرعة، حوالي ثانية، وبعدها سيبها ترتاح فوراً.',
        en: 'Squeeze and lift quickly, then let go after about a second.',
      },
      {
        ar: 'استنى لحد ما العضلات تسيب خالص قبل الشدّة اللي بعدها.',
        en: 'Wait until you have relaxed fully before the next squeeze.',
      },
    ],
    cue: {
      ar: 'إرخاء عضلاتك بالكامل مهم زي شدّها.',
      en: 'Letting go fully matters as much as the squeeze.',
    },
  },
  {
    id: 'pf_knack',
    name: { ar: 'الشدّة قبل الكحة', en: 'Squeeze before you cough' },
    steps: [
      { ar: 'اقف وقفة مريحة.', en: 'Stand comfortably.' },
      { ar: 'الأول شد قاع الحوض وارفعه.', en: 'Squeeze and lift your pelvic floor first.' },
      {
        ar: 'خلّي قاع الحوض مشدود وانت بتكح أو بتعطس أو بتشيل حاجة خفيفة، وبعدين سيب عضلاتك ترتاح.',
        en: 'Keep your pelvic floor tight while you cough, sneeze or lift something light, then relax it.',
      },
    ],
    cue: {
      ar: 'استعمل الشدّة دي في يومك قبل ما تكح أو تعطس أو تشيل حاجة.',
      en: 'This is the squeeze to use in daily life, just before you cough, sneeze or lift something.',
    },
  },
]);
