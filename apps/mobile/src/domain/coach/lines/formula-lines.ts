/*
 * Puts a training formula, or a change of one, into short lines in Arabic and English. `linesOf`
 * goes through the subjects in a fixed order, and small helpers turn each value into a list of
 * lines that is empty when nothing was given. Numbers go into both texts with ordinary digits; the
 * exported function converts those of the Arabic text at the very end, so a new line needs no
 * conversion of its own.
 */
import {
  arabicDigits,
  type LocalizedText,
  type TrainingFormula,
  type TrainingFormulaChange,
} from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';

/** Any of the formula's values. One that is null or missing isn't described. */
export type DescribedFormula = {
  /**
   * Accepts a key that is present but undefined as well as one that is missing, so callers can
   * pass values through without removing keys.
   */
  readonly [Key in keyof TrainingFormulaChange]?: TrainingFormulaChange[Key] | undefined;
};

/**
 * Used when a wave is set without a length.
 */
const USUAL_CYCLE_WEEKS = 5;

/** What a formula sets, or a change of it, in a line for each subject. The lines all differ. */
export const describeFormulaChange = (change: DescribedFormula): LocalizedText[] =>
  linesOf(change).map(({ ar, en }) => ({ ar: arabicDigits(ar), en }));

/**
 * Each entry below spreads a list of lines, so a subject that isn't set leaves no gap, and moving
 * an entry changes the order that the user reads.
 */
function linesOf(change: DescribedFormula): LocalizedText[] {
  const { compoundRepMin, compoundRepMax, isolationRepMin, isolationRepMax } = change;
  const { compoundRestSeconds, isolationRestSeconds, progressionPace, deloadFraction } = change;
  // `|| undefined` makes a false reset count as not given, because `when` would describe false
  // like any other value. A `targetRir` of 0 does get a line, with its own wording, since "0 reps
  // before your limit" would read oddly. The deload fraction is a share of the weight, so 0.1 is
  // shown as 10%. A `variety` below 0.5 reads as mostly the same exercises, and 0.5 itself already
  // as a wider mix.
  return [
    ...when(change.resetToDefaults || undefined, () => RESET),
    ...range('عدّات التمارين الكبيرة', 'Reps for big lifts', compoundRepMin, compoundRepMax),
    ...range(
      'عدّات تمارين العضلات الصغيرة',
      'Reps for small-muscle exercises',
      isolationRepMin,
      isolationRepMax,
    ),
    ...value('مجموعات لكل تمرين: ', 'Sets per exercise: ', change.setsPerExercise),
    ...when(change.targetRir, (reps) =>
      reps === 0
        ? TO_THE_LAST_REP
        : {
            ar: `وقّف كل مجموعة وفاضلك ${countMessage('reps', reps, 'ar-EG')}`,
            en: `Stop each set ${countMessage('reps', reps, 'en')} before your limit`,
          },
    ),
    ...when(compoundRestSeconds, (seconds) => ({
      ar: `راحة التمارين الكبيرة: ${seconds} ث`,
      en: `Rest between sets of big lifts: ${seconds} s`,
    })),
    ...when(isolationRestSeconds, (seconds) => ({
      ar: `راحة التمارين الصغيرة: ${seconds} ث`,
      en: `Rest between sets of small-muscle exercises: ${seconds} s`,
    })),
    ...share('مجموعات الأسبوع', 'Weekly sets', change.weeklyVolumeMultiplier),
    ...value('أقصى عدد حركات في التمرين: ', 'Max exercises per workout: ', change.maxExercisesPerSession),
    ...when(progressionPace, (pace) => ({
      ar: `سرعة زيادة الأوزان: ${LOAD_PACES[pace].ar}`,
      en: `How fast weights go up: ${LOAD_PACES[pace].en}`,
    })),
    ...share('خطوة زيادة الوزن', 'Size of each weight increase', change.loadIncrementMultiplier),
    ...when(change.deloadAfterMissedSessions, (count) => ({
      ar: `وزن التمرين ينزل لو العدّات نقصت عن الهدف ${countMessage('times', count, 'ar-EG')}`,
      en: `The weight goes down if you miss your rep target ${countMessage('times', count, 'en')}`,
    })),
    ...when(deloadFraction, (fraction) => ({
      ar: `لو العدّات نقصت، الوزن ينزل ${Math.round(fraction * 100)}٪`,
      en: `If you do fewer reps than planned, the weight goes down by ${Math.round(fraction * 100)}%`,
    })),
    ...share('أوزان البداية', 'Starting weights', change.startingLoadMultiplier),
    ...share('أولوية التمارين الكبيرة', 'Priority for the big lifts', change.compoundBias),
    ...when(change.freeWeightBias, (bias) =>
      bias === 0 ? FREE_OR_MACHINES : bias > 0 ? FREE_WEIGHTS : MACHINES,
    ),
    ...when(change.bodyweightBias, (bias) => (bias >= 0 ? MORE_BODYWEIGHT : LESS_BODYWEIGHT)),
    ...when(change.variety, (variety) => (variety < 0.5 ? SAME_EXERCISES : MORE_VARIETY)),
    ...value('مجموعات الإحماء: ', 'Warm-up sets: ', change.warmupSets),
    ...when(change.cardioFinisherMinutes, (minutes) => ({
      ar: `كارديو في الآخر: ${minutes} د`,
      en: `Cardio at the end: ${minutes} min`,
    })),
    ...cycleLine(change),
    ...when(change.autoregulateSets, (isOn) => (isOn ? NEXT_SET_ADJUSTED : NEXT_SET_AS_PLANNED)),
    ...when(change.repUndulation, (isOn) => (isOn ? HEAVY_AND_VOLUME_DAYS : SAME_REPS)),
    ...when(change.recoveryHalfLifeHours, (hours) => ({
      ar: `بنفترض إن نص تعب العضلة بيروح بعد ${hours} ساعة. ده تقدير، مش قياس.`,
      en: `We assume that a muscle is half recovered after ${hours} h. That's not measured.`,
    })),
  ];
}

type Value = string | number | boolean;

/**
 * Makes one line from a value that is given, or none. The type parameter hands `line` the value
 * without null or undefined, so callers needn't check again.
 */
function when<Given extends Value>(
  given: Given | null | undefined,
  line: (given: Given) => LocalizedText,
): LocalizedText[] {
  // The test is for null and undefined, not for falsiness. 0 warm-up sets and a switch turned off
  // are settings too, and a plain truth test would drop them.
  return given === null || given === undefined ? [] : [line(given)];
}

/**
 * The number is put straight after the label, so the labels passed in must end with their own
 * colon and space. `share` and `range` add the colon themselves.
 */
const value = (ar: string, en: string, given: number | null | undefined): LocalizedText[] =>
  when(given, () => ({ ar: `${ar}${given}`, en: `${en}${given}` }));

/** Against the usual. */
const share = (ar: string, en: string, given: number | null | undefined): LocalizedText[] =>
  when(given, (times) => {
    // The distance from 1 in whole percent: 0.9 gives -10 and reads "10% less", 1.25 gives 25 and
    // reads "25% more". Rounding also clears the small floating-point error that `times - 1` can
    // leave.
    const percent = Math.round((times - 1) * 100);
    // Tested after rounding, so 1.004 also reads as usual and never as "0% more".
    if (percent === 0) return { ar: `${ar}: زي المعتاد`, en: `${en}: as usual` };
    // The words for less and more carry the direction, so the number is shown without its sign.
    const size = Math.abs(percent);
    return percent < 0
      ? { ar: `${ar}: أقل بـ${size}٪`, en: `${en}: ${size}% less` }
      : { ar: `${ar}: أكتر بـ${size}٪`, en: `${en}: ${size}% more` };
  });

/**
 * One end of a rep range. With both ends, 6 and 10 share one line as "6–10"; a single end reads
 * "from 6" or "up to 10", and with neither there is no line.
 */
type Bound = number | null | undefined;

/** A change may set one end alone. */
const range = (ar: string, en: string, min: Bound, max: Bound): LocalizedText[] =>
  typeof min === 'number' && typeof max === 'number'
    ? [{ ar: `${ar}: ${min}–${max}`, en: `${en}: ${min}–${max}` }]
    : [
        ...when(min, (least) => ({ ar: `${ar}: من ${least}`, en: `${en}: from ${least}` })),
        ...when(max, (most) => ({ ar: `${ar}: لحد ${most}`, en: `${en}: up to ${most}` })),
      ];

/**
 * Periodization is looked at first because it decides what a block length means: part of the
 * wave's line, nothing at all, or a line of its own.
 */
function cycleLine({ periodization, mesocycleWeeks }: DescribedFormula): LocalizedText[] {
  if (periodization === 'rirWave') {
    // Covers null as well as a missing length, so `rirWave` alone reads "5-week blocks".
    const weeks = mesocycleWeeks ?? USUAL_CYCLE_WEEKS;
    return [
      {
        ar: `مراحل من ${countMessage('weeks', weeks, 'ar-EG')}: المجهود بيزيد كل أسبوع، وآخر أسبوع تخفيف`,
        en: `${weeks}-week blocks: harder every week, then a lighter one to finish`,
      },
    ];
  }
  // Any other scheme is described as having no blocks, so a length that comes with it is left out;
  // the two lines would contradict each other.
  if (periodization) return [{ ar: 'من غير مراحل تمرين', en: 'No training blocks' }];
  // Reached when the change names no periodization. A length of 6 then reads "Block length: 6
  // weeks".
  return when(mesocycleWeeks, (weeks) => ({
    ar: `طول المرحلة: ${countMessage('weeks', weeks, 'ar-EG')}`,
    en: `Block length: ${countMessage('weeks', weeks, 'en')}`,
  }));
}

/**
 * The key type covers each pace that the formula allows, so adding a pace there fails type
 * checking until it has words here.
 */
const LOAD_PACES: Readonly<Record<NonNullable<TrainingFormula['progressionPace']>, LocalizedText>> = {
  conservative: { ar: 'هادية', en: 'steady' },
  standard: { ar: 'عادية', en: 'standard' },
  fast: { ar: 'سريعة', en: 'fast' },
};

const RESET: LocalizedText = {
  ar: 'رجوع معادلة التمرين للإعدادات الافتراضية',
  en: 'Workout formula back to the usual settings',
};
const TO_THE_LAST_REP: LocalizedText = {
  ar: 'كل مجموعة لآخر عدّة تقدر عليها',
  en: 'Take each set to your last possible rep',
};
/**
 * A positive `freeWeightBias` picks this text, a negative one `MACHINES`, and exactly 0 the text
 * that names both.
 */
const FREE_WEIGHTS: LocalizedText = { ar: 'تفضيل الأوزان الحرة', en: 'Prefer free weights' };
const FREE_OR_MACHINES: LocalizedText = { ar: 'أوزان حرة وأجهزة', en: 'Free weights and machines' };
const MACHINES: LocalizedText = { ar: 'تفضيل الأجهزة', en: 'Prefer machines' };
const MORE_BODYWEIGHT: LocalizedText = { ar: 'تمارين أكتر بوزن الجسم', en: 'More bodyweight exercises' };
const LESS_BODYWEIGHT: LocalizedText = { ar: 'تمارين أقل بوزن الجسم', en: 'Fewer bodyweight exercises' };
const SAME_EXERCISES: LocalizedText = { ar: 'نفس التمارين أغلب الوقت', en: 'Mostly the same exercises' };
const MORE_VARIETY: LocalizedText = { ar: 'تنويع أكتر في التمارين', en: 'A wider mix of exercises' };
/**
 * The switches need a text for on and one for off, because a change that turns one off is
 * described too.
 */
const NEXT_SET_ADJUSTED: LocalizedText = {
  ar: 'تعديل وزن المجموعة الجاية حسب أدائك',
  en: "Adjust the next set's weight based on how the last one went",
};
const NEXT_SET_AS_PLANNED: LocalizedText = {
  ar: 'وزن المجموعة الجاية مش بيتغيّر لوحده',
  en: "The next set's weight doesn't change by itself",
};
const HEAVY_AND_VOLUME_DAYS: LocalizedText = {
  ar: 'التمارين الأساسية كل أسبوع: يوم تقيل ويوم بعدّات أكتر',
  en: 'Main lifts, each week: a heavy day and a day with more reps',
};
const SAME_REPS: LocalizedText = {
  ar: 'نفس العدّات كل مرة',
  en: 'The same number of reps in every workout',
};
