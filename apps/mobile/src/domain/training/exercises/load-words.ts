import type { LoadSemantics, LocalizedText } from '@velmo/contracts';

/**
 * What a load is told as. Kettlebells count as dumbbells do, under their own name, a stone has neither bar nor plates, and
 * a leg press mostly has plates in place of a number.
 */
export type LoadKind = LoadSemantics | 'perKettlebell' | 'wholeObject' | 'allPlates';

type LoadWords = {
  /** What to write down, for who looks at the exercise. */
  readonly tip: LocalizedText;
  /** The same beside a set that is to be logged, where there is more to say. */
  readonly guidance?: LocalizedText;
  /** What to type for a load to aim at. */
  readonly goal?: LocalizedText;
  /** How the loads of a past workout are to be read. Bands and bodyweight have no number that could be misread. */
  readonly line?: LocalizedText;
  /** What the field is called in which a load is entered. */
  readonly field?: LocalizedText;
  /** Follows a load's figure, and stands over the column of loads. */
  readonly suffix?: LocalizedText;
};

/** All that is said of a load by its kind. */
export const LOAD_WORDS: Readonly<Record<LoadKind, LoadWords>> = Object.freeze({
  barTotal: {
    tip: { ar: 'سجّل وزن البار والطارات مع بعض.', en: 'Log the total of the bar and plates together.' },
    guidance: {
      ar: 'سجّل وزن البار مع كل الطارات على الناحيتين.',
      en: 'Log the bar plus all plates on both sides.',
    },
    goal: {
      ar: 'اكتب وزن البار والطارات مع بعض. أي مجموعة أساسية بتتحسب.',
      en: 'Enter the weight of the bar and the plates together. Any working set counts.',
    },
    line: { ar: 'الوزن = البار والطارات مع بعض', en: 'Weight = bar plus all plates' },
    field: { ar: '{unit} (البار بالطارات)', en: '{unit} with the bar' },
    suffix: { ar: 'البار بالطارات', en: 'including the bar' },
  },
  plateLoadedPerSide: {
    tip: { ar: 'سجّل وزن الطارات اللي في ناحية واحدة بس.', en: 'Log the plates on one side only.' },
    guidance: {
      ar: 'سجّل وزن الطارات اللي على ناحية واحدة بس من الجهاز.',
      en: 'Log the plates added to one side of the machine.',
    },
    goal: {
      ar: 'اكتب وزن الطارات في ناحية واحدة بس.',
      en: 'Enter the weight of the plates on one side only.',
    },
    line: { ar: 'الوزن = طارات ناحية واحدة', en: 'Weight = plates on one side' },
    field: { ar: '{unit} في كل ناحية', en: '{unit} per side' },
    suffix: { ar: 'في كل ناحية', en: 'per side' },
  },
  allPlates: {
    tip: {
      ar: 'سجّل وزن الطارات كلها مع بعض، أو الرقم اللي على الجهاز.',
      en: 'Log the total weight of the plates, or the number on the machine.',
    },
    line: { ar: 'الوزن = الطارات كلها', en: 'Weight = all the plates together' },
    field: { ar: '{unit} (الطارات كلها)', en: '{unit} (all plates)' },
    suffix: { ar: 'الطارات كلها', en: 'all plates' },
  },
  machineStack: {
    tip: {
      ar: 'سجّل الرقم اللي على الجهاز. أرقام الأجهزة مش بتتقارن ببعض.',
      en: "Log the number that the machine shows. Numbers from different machines can't be compared.",
    },
    guidance: {
      ar: 'سجّل الرقم اللي اخترته على أوزان الجهاز. نفس الرقم ممكن يكون أتقل أو أخف على جهاز تاني.',
      en: 'Log the number you chose on the machine. The same number can feel different on another machine.',
    },
    line: { ar: 'الوزن = الرقم اللي على الجهاز', en: 'Weight = the number on the machine' },
    field: { ar: '{unit} على الجهاز', en: '{unit} on the machine' },
    suffix: { ar: 'على الجهاز', en: 'on the machine' },
  },
  perDumbbell: {
    tip: {
      ar: 'سجّل وزن دمبل واحد. لو في كل إيد دمبل، بنحسبه مرتين.',
      en: "Log one dumbbell's weight. If you hold one in each hand, we count it twice.",
    },
    guidance: {
      ar: 'سجّل وزن دمبل واحد، مش مجموع الدمبلين.',
      en: 'Log the weight of one dumbbell, not of both together.',
    },
    goal: {
      ar: 'اكتب وزن دمبل واحد. لو بتمرّن كل ناحية لوحدها، لازم الناحيتين يوصلوا للهدف.',
      en: "Enter the weight of one dumbbell. If you train each side on its own, both sides must reach the set's target.",
    },
    line: { ar: 'الوزن مسجّل لكل دمبل', en: 'Weight is per dumbbell' },
    field: { ar: '{unit} لكل دمبل', en: '{unit} per dumbbell' },
    suffix: { ar: 'لكل دمبل', en: 'per dumbbell' },
  },
  perKettlebell: {
    tip: { ar: 'سجّل وزن كيتل بل واحد.', en: "Log one kettlebell's weight." },
    line: { ar: 'الوزن مسجّل لكل كيتل بل', en: 'Weight is per kettlebell' },
    field: { ar: '{unit} لكل كيتل بل', en: '{unit} per kettlebell' },
    suffix: { ar: 'لكل كيتل بل', en: 'per kettlebell' },
  },
  wholeObject: {
    tip: { ar: 'سجّل كل الوزن اللي بترفعه.', en: 'Log the full weight of what you lift.' },
  },
  addedToBodyweight: {
    tip: {
      ar: 'سجّل الوزن الإضافي بس (حزام أو سديري أوزان).',
      en: 'Log only the added weight (belt or vest).',
    },
    guidance: {
      ar: 'سجّل الوزن الإضافي بس، من غير وزن جسمك.',
      en: 'Log only the weight you add, not your bodyweight.',
    },
    line: { ar: 'الوزن = اللي بتضيفه فوق وزن جسمك', en: 'Weight = added on top of bodyweight' },
    field: { ar: '{unit} إضافي', en: '{unit} added' },
    suffix: { ar: 'إضافي', en: 'added' },
  },
  assistance: {
    tip: {
      ar: 'سجّل وزن المساعدة. كل ما يزيد، التمرين يبقى أسهل.',
      en: 'Log the weight you set on the machine to help you. More help makes the exercise easier.',
    },
    guidance: {
      ar: 'سجّل وزن المساعدة. مساعدة أقل يعني تمرين أصعب.',
      en: 'Log the weight you set on the machine to help you. Less help makes the exercise harder.',
    },
    line: {
      ar: 'الوزن = المساعدة (كل ما تزيد، التمرين يبقى أسهل)',
      en: 'Weight = help from the machine (more help, easier exercise)',
    },
    field: { ar: '{unit} مساعدة', en: '{unit} assistance' },
    suffix: { ar: 'مساعدة', en: 'assist' },
  },
  band: {
    tip: {
      ar: 'اختار الأستيك. قوته مش بتتحسب بالكيلو.',
      en: "Pick the band you use. Its pull isn't counted as a weight.",
    },
    guidance: {
      ar: 'قوة الأستيك بتتغيّر على حسب بتشدّه قد إيه، فاختار لونه بدل الوزن.',
      en: 'How hard a band pulls depends on how far you stretch it, so pick its colour instead of a weight.',
    },
    line: { ar: 'بالأستيك، مش بالكيلو', en: 'Band, not kilograms' },
  },
  bodyweightOnly: {
    tip: { ar: 'سجّل العدّات بس.', en: 'Just log your reps.' },
    guidance: {
      ar: 'التمرين بوزن جسمك، من غير وزن إضافي.',
      en: 'Bodyweight exercise, with no added weight.',
    },
  },
  unknown: {
    tip: { ar: 'سجّل العدّات، والوزن لو تعرفه.', en: 'Log your reps, and the weight if you know it.' },
    guidance: {
      ar: 'مش عارفين الوزن في التمرين ده بيتحسب إزاي. لو عندك شك، سيب خانته فاضية.',
      en: "We don't know how this weight is counted. If you're unsure, leave it blank.",
    },
  },
});
