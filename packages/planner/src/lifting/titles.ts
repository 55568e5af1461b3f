import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import type { SplitSlot } from '@velmo/training-engine';

/** What workouts are called by the part of the split that they train, or by the focus that the user chose. */
const TITLES: Readonly<Record<string, LocalizedText>> = {
  full_body: { ar: 'الجسم كله', en: 'Full body' },
  full: { ar: 'الجسم كله', en: 'Full body' },
  minimalist: { ar: 'تمارين أساسية للجسم كله', en: 'Full-body basics' },
  upper: { ar: 'الجزء العلوي', en: 'Upper body' },
  lower: { ar: 'الجزء السفلي', en: 'Lower body' },
  push: { ar: 'دفع', en: 'Push' },
  pull: { ar: 'سحب', en: 'Pull' },
  legs: { ar: 'رجل', en: 'Legs' },
  anterior: { ar: 'عضلات الجسم الأمامية', en: 'Front of the body' },
  posterior: { ar: 'عضلات الجسم الخلفية', en: 'Back of the body' },
  chest_back: { ar: 'صدر وضهر', en: 'Chest and back' },
  shoulders_arms: { ar: 'كتف ودراع', en: 'Shoulders and arms' },
  chest: { ar: 'صدر', en: 'Chest' },
  back: { ar: 'ضهر', en: 'Back' },
  shoulders: { ar: 'كتف', en: 'Shoulders' },
  arms: { ar: 'دراع', en: 'Arms' },
  abs: { ar: 'بطن', en: 'Abs' },
  recovered: { ar: 'العضلات المرتاحة', en: 'Recovered muscles' },
};

const NAMED_MUSCLES = 3;

/** Slots of the user's own are called by their first muscles; without the legs the whole body is its upper part. */
export function titleOf(
  { id, muscles }: SplitSlot,
  { adaptiveLimits }: Pick<TrainingProfile, 'adaptiveLimits'> = {},
  hasLegWork = true,
): LocalizedText {
  const isWholeBody = muscles.includes('chest') && muscles.includes('quadriceps');
  // A short workout may leave the legs to the next one.
  const isWithoutLegs = adaptiveLimits?.noLegWork || (!hasLegWork && id !== 'recovered');
  const name = isWithoutLegs && isWholeBody ? 'upper' : id;
  const known = Object.hasOwn(TITLES, name) ? TITLES[name] : undefined;
  if (known) return known;
  const names = muscles.slice(0, NAMED_MUSCLES).flatMap((muscleId) => {
    const muscle = MUSCLES.find((each) => each.id === muscleId);
    return muscle ? [muscle.name] : [];
  });
  return { ar: names.map(({ ar }) => ar).join('، '), en: names.map(({ en }) => en).join(', ') };
}
