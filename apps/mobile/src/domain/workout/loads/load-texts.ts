import { type ChooseText, type LocalizedText, round2, type SetEvent } from '@velmo/contracts';
import { loadToKg } from '@velmo/training-engine';
import { type LoadUnit, prefillLoad, unitWord } from '../../basics/units/load-units';
import { type LoadKind, PLAIN_LOAD_TIPS } from '../../training/exercises/how-to-log';

const LB_PER_KG = 2.2046226218;

/** What to write down as the load of a set. */
export const LOAD_GUIDANCE: Readonly<Record<LoadKind, LocalizedText>> = Object.freeze({
  barTotal: {
    ar: 'سجّل وزن البار مع كل الطارات على الناحيتين.',
    en: 'Log the bar plus all plates on both sides.',
  },
  perDumbbell: {
    ar: 'سجّل وزن دمبل واحد، مش مجموع الدمبلين.',
    en: "Log one dumbbell's weight, not both together.",
  },
  ...PLAIN_LOAD_TIPS,
  machineStack: {
    ar: 'سجّل الرقم اللي اخترته على أوزان الجهاز. نفس الرقم بيفرق من جهاز للتاني.',
    en: 'Log the number you chose on the machine. The same number can feel different on another machine.',
  },
  plateLoadedPerSide: {
    ar: 'سجّل الطارات اللي على ناحية واحدة من الجهاز.',
    en: 'Log the plates added to one side of the machine.',
  },
  addedToBodyweight: {
    ar: 'سجّل الوزن الإضافي بس، من غير وزن جسمك.',
    en: 'Log only the added weight, without your bodyweight.',
  },
  assistance: {
    ar: 'سجّل وزن المساعدة. مساعدة أقل يعني تمرين أصعب.',
    en: 'Log the help you set on the machine. Less help makes it harder.',
  },
  bodyweightOnly: {
    ar: 'التمرين بوزن جسمك، من غير وزن إضافي.',
    en: 'Bodyweight exercise, with no added weight.',
  },
  band: {
    ar: 'قوة الأستيك بتختلف حسب ما بتشدّه، فاختار لونه بدل الوزن.',
    en: 'How hard a band is depends on how far you stretch it, so pick its colour instead of a weight.',
  },
  unknown: {
    ar: 'مش عارفين الوزن هنا بيتسجّل إزاي. لو مش متأكد سيبه فاضي.',
    en: "We don't know how this weight is counted. If you're unsure, leave it blank.",
  },
});

/** How the loads above an exercise's sets are to be read; nothing where no number was logged as one. */
export function loadConventionLine(kind: LoadKind, text: ChooseText): string | undefined {
  const line = CONVENTIONS[kind];
  return line && text(line.ar, line.en);
}

const CONVENTIONS: Readonly<Partial<Record<LoadKind, LocalizedText>>> = {
  perDumbbell: { ar: 'الوزن مسجّل لكل دمبل', en: 'Weight is per dumbbell' },
  perKettlebell: { ar: 'الوزن مسجّل لكل كيتل بيل', en: 'Weight is per kettlebell' },
  machineStack: { ar: 'الوزن = رقم الجهاز', en: "Weight = the machine's number" },
  allPlates: { ar: 'الوزن = الطارات كلها', en: 'Weight = all the plates' },
  barTotal: { ar: 'الوزن = البار والطارات مع بعض', en: 'Weight = bar plus all plates' },
  plateLoadedPerSide: { ar: 'الوزن = طارات ناحية واحدة', en: 'Weight = plates on one side' },
  addedToBodyweight: { ar: 'الوزن = الإضافي فوق وزنك', en: 'Weight = added on top of bodyweight' },
  assistance: { ar: 'الوزن = المساعدة (أكتر = أسهل)', en: 'Weight = help from the machine (more = easier)' },
  band: { ar: 'بالأستيك، مش بالكيلو', en: 'Band, not kilograms' },
};

/** What the field is called in which a load is entered: "kg per dumbbell". */
export function loadFieldLabel(kind: LoadKind, unit: LoadUnit, text: ChooseText): string {
  const label = FIELD_LABELS[kind];
  const word = unitWord(unit, text);
  return label ? text(label.ar, label.en).replace('{unit}', word) : word;
}

const FIELD_LABELS: Readonly<Partial<Record<LoadKind, LocalizedText>>> = {
  perDumbbell: { ar: '{unit} لكل دمبل', en: '{unit} per dumbbell' },
  perKettlebell: { ar: '{unit} لكل كيتل بيل', en: '{unit} per kettlebell' },
  plateLoadedPerSide: { ar: '{unit} في كل ناحية', en: '{unit} per side' },
  assistance: { ar: '{unit} مساعدة', en: '{unit} assistance' },
  addedToBodyweight: { ar: '{unit} إضافي', en: '{unit} added' },
  machineStack: { ar: '{unit} (رقم الجهاز)', en: '{unit} (machine number)' },
  allPlates: { ar: '{unit} (الطارات كلها)', en: '{unit} all plates' },
  barTotal: { ar: '{unit} (البار بالطارات)', en: '{unit} bar total' },
};

/**
 * A logged load in the unit on screen, with Latin digits; empty when there is none. One from the other unit is told as
 * lifters do, in halves: 40 kg are 88 lb.
 */
export function displayLoad(value: number | null, loadUnit: LoadUnit | null, shownUnit: LoadUnit): string {
  if (value === null) return '';
  if (loadUnit === null || loadUnit === shownUnit) return String(round2(value));
  return String(Math.round(2 * (loadUnit === 'kg' ? value * LB_PER_KG : value / LB_PER_KG)) / 2);
}

/**
 * The load that a row starts with, as "62.5". One that was planned in the other unit becomes a load that gyms with the
 * user's unit have.
 */
export function shownLoad({ load, completion }: SetEvent, unit: LoadUnit): string {
  if (load.value === null) return '';
  if (completion !== 'planned' || load.unit === null || load.unit === unit) {
    return displayLoad(load.value, load.unit, unit);
  }
  const { value } = prefillLoad(loadToKg(load), unit, load.semantics);
  return value === null ? '' : String(value);
}
