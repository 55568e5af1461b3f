import {
  type AppLocale,
  isRecord,
  type LocalizedText,
  type ProgramAdjustment,
  type ProgramAdjustmentDraft,
  type TrainingTuning,
} from '@velmo/contracts';
import { EQUIPMENT, MUSCLES } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import { describeProgramAdjustment, resolveAdjustmentDraft, textList } from '@velmo/training-engine';
import { GOAL_LABELS, SPLIT_LABELS } from '../../training/style/training-labels';
import { describeFormulaChange } from '../lines/formula-lines';
import { describeCalisthenicsChange } from '../lines/settings-lines';

/** What a change is about. */
export const fieldLabel = (field: string): LocalizedText => FIELDS.get(field) ?? PREFERENCES;

const PREFERENCES: LocalizedText = { ar: 'تفضيلات التمرين', en: 'Training preferences' };
const MINUTES: LocalizedText = { ar: 'مدة التمرين بالدقايق', en: 'Duration in minutes' };
const ADJUSTMENT: LocalizedText = { ar: 'تعديل مؤقت على البرنامج', en: 'Temporary change to your program' };

const FIELDS: ReadonlyMap<string, LocalizedText> = new Map(
  Object.entries({
    durationMinutes: MINUTES,
    sessionDurationMinutes: MINUTES,
    daysPerWeek: { ar: 'أيام التمرين في الأسبوع', en: 'Training days per week' },
    split: { ar: 'تقسيمة التمرين', en: 'Training split' },
    goal: { ar: 'هدف التمرين', en: 'Training goal' },
    equipmentFilter: { ar: 'الأجهزة المتاحة', en: 'Available equipment' },
    musclePriority: { ar: 'أولوية العضلات', en: 'Muscle priorities' },
    excludeExerciseIds: { ar: 'التمارين المستبعدة', en: 'Exercises left out' },
    preferUnilateral: { ar: 'تمارين كل ناحية لوحدها', en: 'Exercises done one side at a time' },
    trainingTuning: { ar: 'تجربة: مجموعات أكتر أو أوزان أتقل', en: 'Trial: more sets or heavier weights' },
    trainingFormula: { ar: 'إعدادات تمرينك', en: 'Your training settings' },
    programAdjustments: ADJUSTMENT,
    programAdjustment: ADJUSTMENT,
    endProgramAdjustments: { ar: 'وقّف التعديل الحالي', en: 'End this adjustment' },
    calisthenics: { ar: 'وضع الكالستنكس', en: 'Calisthenics mode' },
  }),
);

const VALUES: ReadonlyMap<unknown, LocalizedText> = new Map<unknown, LocalizedText>([
  ...Object.entries({
    ...GOAL_LABELS,
    ...SPLIT_LABELS,
    auto: { ar: 'اختارلي', en: 'Choose for me' },
    chest_back_arms: { ar: 'صدر وضهر، كتف ودراع، رجل', en: 'Chest & back, shoulders & arms, legs' },
  }),
  [true, { ar: 'أيوه', en: 'Yes' }],
  [false, { ar: 'لأ', en: 'No' }],
]);

const SEE_DETAILS: LocalizedText = {
  ar: 'راجع التفاصيل قبل الموافقة',
  en: 'Check the details before you confirm',
};
export const BACK_TO_BALANCE: LocalizedText = {
  ar: 'وقّف التركيز الحالي ومرّن كل العضلات زي العادة',
  en: 'End the current focus and train all muscles as usual',
};
/** Who says again that a knee hurts isn't told to train it as usual. */
const IN_ITS_PLACE: LocalizedText = { ar: 'هياخد مكان التعديل الحالي', en: 'in place of the current change' };
const NO_EQUIPMENT: LocalizedText = { ar: 'من غير أجهزة', en: 'No equipment' };
const CUSTOM_EQUIPMENT: LocalizedText = { ar: 'أجهزة محددة', en: 'Custom equipment' };

/** What a setting is, or would become. */
export function valueLabel(value: unknown): LocalizedText {
  if (typeof value === 'number') return figure(value);
  if (Array.isArray(value)) return value.length === 0 ? NO_EQUIPMENT : textList(value.map(equipmentName));
  if (!isRecord(value)) return VALUES.get(value) ?? SEE_DETAILS;
  for (const describe of DESCRIPTIONS) {
    const lines = describe(value);
    if (lines.length > 0) return textList(lines);
  }
  return SEE_DETAILS;
}

const figure = (value: number): LocalizedText => ({ ar: number(value, 'ar-EG'), en: number(value, 'en') });

const equipmentName = (id: unknown): LocalizedText =>
  EQUIPMENT.find((equipment) => equipment.id === id)?.name ?? CUSTOM_EQUIPMENT;

type Description = (value: Readonly<Record<string, unknown>>) => readonly LocalizedText[];

/** One for each form of a change; the first that fits tells what it does. */
const DESCRIPTIONS: readonly Description[] = [
  ({ add, endIds }) => {
    const added = Array.isArray(add) ? (add as ProgramAdjustment[]) : [];
    const ends = Array.isArray(endIds) && endIds.length > 0;
    return [
      ...added.map((adjustment) => describeProgramAdjustment(adjustment)),
      ...(ends ? [added.length > 0 ? IN_ITS_PLACE : BACK_TO_BALANCE] : []),
    ];
  },
  (value) => ('kind' in value && 'weeks' in value ? [draftText(value as ProgramAdjustmentDraft)] : []),
  (value) => ('kinds' in value ? [BACK_TO_BALANCE] : []),
  (value) =>
    'skills' in value && 'weighted' in value
      ? describeCalisthenicsChange(value as Parameters<typeof describeCalisthenicsChange>[0])
      : [],
  (value) => ('focusMuscles' in value ? [tuningText(value as TrainingTuning)] : describeFormulaChange(value)),
];

function draftText(draft: ProgramAdjustmentDraft): LocalizedText {
  const { adjustment } = resolveAdjustmentDraft(draft, { source: 'coach_ai', now: new Date().toISOString() });
  return adjustment ? describeProgramAdjustment(adjustment) : SEE_DETAILS;
}

const STIMULI: Readonly<Record<TrainingTuning['preferredStimulus'], LocalizedText>> = {
  auto: { ar: 'حسب اللي ينفع مع جسمك', en: 'Based on how your body responds' },
  volume: { ar: 'مجموعات أكتر', en: 'More sets' },
  intensity: { ar: 'أوزان أتقل', en: 'Heavier weights' },
};

function tuningText({
  focusMuscles,
  preferredStimulus,
  volumeStep,
  reviewAfterDays,
}: TrainingTuning): LocalizedText {
  const muscles = textList(MUSCLES.filter(({ id }) => focusMuscles.includes(id)).map(({ name }) => name));
  const kind = STIMULI[preferredStimulus];
  const count = (unit: 'sets' | 'days', amount: number, locale: AppLocale) =>
    countMessage(unit, amount, locale);
  return {
    ar: `${muscles.ar} · ${kind.ar} · ${count('sets', volumeStep, 'ar-EG')} زيادة في الأسبوع · مراجعة بعد ${count('days', reviewAfterDays, 'ar-EG')}`,
    en: `${muscles.en} · ${kind.en} · +${count('sets', volumeStep, 'en')} a week · we check after ${count('days', reviewAfterDays, 'en')}`,
  };
}
