/*
 * Puts a change of the powerlifting settings into lines to read, from what it sets and what it
 * clears. Candidate lines are built in a fixed order, those that don't apply are filtered out, and
 * a general line is added when something would otherwise go unmentioned. Weights are written in
 * the user's unit, and meet dates are worded by `dateLabel`.
 */
import {
  type ChooseText,
  type CoachSettingsChange,
  type LocalizedText,
  type PowerliftingLift,
  type PowerliftingSettings,
  powerliftingLiftSchema,
} from '@velmo/contracts';
import { arabicNumber } from '@velmo/training-engine';
import { formatSuggestedLoad, type LoadUnit } from '../../basics/units/load-units';
import { dateLabel } from './day-label';

/** What a valid change of the powerlifting settings does, a line for each. */
export function describePowerliftingCoachChange(
  { set = {}, clear = [] }: NonNullable<CoachSettingsChange['powerlifting']>,
  unit?: LoadUnit,
): LocalizedText[] {
  // Each entry is a line, false or undefined, and the filter keeps the lines. The maxes follow the
  // order of the schema's options, not that of the change. The on-off settings are compared with
  // undefined, so that switching one to false is told as well.
  const lines = [
    clear.includes('meet') && { ar: 'البطولة اتشالت', en: 'Meet removed' },
    set.meet && meetLine(set.meet),
    ...powerliftingLiftSchema.options.map((lift) => maxLine(lift, set.maxes?.[lift]?.kg, unit)),
    set.weakPoints && {
      ar: 'نقط الضعف اتغيّرت، ومعاها التمارين المساعدة',
      en: 'Weak points updated, and your support exercises with them',
    },
    set.emphasis && EMPHASIS[set.emphasis],
    set.dosing && DOSING[set.dosing],
    set.gear && GEAR[set.gear],
    testLine(set),
    clear.includes('testRequestedAtUtc') && { ar: 'يوم الاختبار اتلغى', en: 'Max-test day cancelled' },
    set.strongman !== undefined && (set.strongman ? STRONGMAN : NO_STRONGMAN),
    set.spotter !== undefined && (set.spotter ? SPOTTER : NO_SPOTTER),
  ].filter((line) => line !== undefined && line !== false);
  // Fields that have a value but no wording. A change of `gear` and `squatId` gives the gear line
  // and then the general one, so the second change isn't passed over.
  const hasUntold = UNTOLD.some((field) => set[field] !== undefined);
  // The general line also stands alone when nothing else was produced, so the result is never
  // empty.
  return lines.length > 0 && !hasUntold ? lines : [...lines, UPDATED];
}

/** What has no line of its own, and isn't to hide behind the others. */
const UNTOLD = ['trainingMaxPct', 'squatId', 'deadliftId', 'scoreSex'] as const;

/**
 * The first ten characters are the date part of an ISO string. It's used as it stands, without the
 * timezone conversion that `dayLabel` makes.
 */
function meetLine({ dateUtc }: NonNullable<PowerliftingSettings['meet']>): LocalizedText {
  const { ar, en } = dateLabel(dateUtc.slice(0, 10));
  return { ar: `بطولة يوم ${ar}`, en: `Your meet: ${en}` };
}

function maxLine(
  lift: PowerliftingLift,
  kg: number | undefined,
  unit: LoadUnit | undefined,
): LocalizedText | undefined {
  // The caller asks for every lift, including those the change doesn't touch; undefined is what
  // its filter drops.
  if (kg === undefined) return undefined;
  // Formats the same kilograms once for each language. `text` picks the language's wording and
  // `number` writes its digits: `arabicNumber` for Arabic, `String` for English. Without a unit,
  // kilograms are used.
  const loadIn = (text: ChooseText, number: (value: number) => string) =>
    formatSuggestedLoad(kg, unit ?? 'kg', 'barTotal', text, number);
  return {
    ar: `ماكس ${LIFT[lift].ar}: ${loadIn((ar) => ar, arabicNumber)}`,
    en: `Max ${LIFT[lift].en}: ${loadIn((_, en) => en, String)}`,
  };
}

function testLine({ testRequestedAtUtc, testKind }: PowerliftingSettings): LocalizedText | undefined {
  // A requested test day takes precedence, and the kind then only chooses between its two
  // wordings. With no kind given, it reads as a max-test day.
  if (testRequestedAtUtc) return testKind === 'rep_max' ? REP_TEST_DAY : MAX_TEST_DAY;
  // Without a test day, a kind alone still gets its own line; with neither, the result is
  // undefined and no line appears.
  return testKind && TEST_KIND[testKind];
}

const LIFT: Readonly<Record<PowerliftingLift, LocalizedText>> = {
  squat: { ar: 'السكوات', en: 'squat' },
  bench: { ar: 'البنش', en: 'bench' },
  deadlift: { ar: 'الديدلفت', en: 'deadlift' },
};

/**
 * The key type leaves out null and undefined, so a lookup needs a value that is set; the caller
 * checks this with `&&`. `DOSING` and `GEAR` work the same way.
 */
const EMPHASIS: Readonly<Record<NonNullable<PowerliftingSettings['emphasis']>, LocalizedText>> = {
  powerbuilding: {
    ar: 'باور بيلدنج: رفعة تقيلة وبعدها تمارين تضخيم',
    en: 'Powerbuilding: one heavy lift, then exercises to build muscle',
  },
  powerlifting: { ar: 'باور ليفتنج: الرفعات التلاتة في الأول', en: 'Powerlifting: the three lifts first' },
};

const DOSING: Readonly<Record<NonNullable<PowerliftingSettings['dosing']>, LocalizedText>> = {
  percent: { ar: 'الأوزان نسبة من ماكس التمرين', en: 'Weights as a percentage of your training max' },
  rpe: { ar: 'الأوزان بالإحساس (RPE)', en: 'Weights set by feel (RPE)' },
};

const GEAR: Readonly<Record<NonNullable<PowerliftingSettings['gear']>, LocalizedText>> = {
  raw: { ar: 'بترفع من غير واقي ركبة ولا رباط', en: 'You lift without knee sleeves or wraps' },
  sleeves: { ar: 'بترفع بواقي ركبة', en: 'You lift in knee sleeves' },
  wraps: { ar: 'بترفع برباط ركبة', en: 'You lift in knee wraps' },
};

const REP_TEST_DAY: LocalizedText = {
  ar: 'يوم اختبار عدّات (٦ أو أكتر، من غير ما توصل للفشل)',
  en: 'A test day with sets of 6 reps or more (you stop while you could still do one more)',
};
const MAX_TEST_DAY: LocalizedText = { ar: 'يوم اختبار ماكس', en: 'A max-test day' };
/**
 * Used when the change sets the kind of test without asking for a test day.
 */
const TEST_KIND: Readonly<Record<NonNullable<PowerliftingSettings['testKind']>, LocalizedText>> = {
  rep_max: { ar: 'الاختبار: كذا عدّة بدل عدّة واحدة', en: 'Max test: several reps instead of one' },
  single: { ar: 'الاختبار: عدّة واحدة لو ينفع', en: 'Max test: one rep, if possible' },
};

/**
 * Strongman and the spotter each have a text for yes and one for no, since both answers are
 * changes to confirm.
 */
const STRONGMAN: LocalizedText = { ar: 'سترونج مان مرة في الأسبوع', en: 'Strongman once a week' };
const NO_STRONGMAN: LocalizedText = { ar: 'من غير سترونج مان', en: 'No strongman exercises' };
const SPOTTER: LocalizedText = { ar: 'فيه حد بيسندك في الرفع', en: 'Spotter: yes' };
const NO_SPOTTER: LocalizedText = { ar: 'مفيش حد بيسندك في الرفع', en: 'Spotter: no' };
const UPDATED: LocalizedText = {
  ar: 'تغييرات في إعدادات الباور ليفتنج',
  en: 'Changes to your powerlifting settings',
};
