import type { LocalizedText, TrainingProfile, TrainingSplit } from '@velmo/contracts';

type Divided = Pick<TrainingProfile, 'split'>;

/** The line of a change of the split; a style can change it too. */
export const splitLines = (before: Divided, { split }: Divided): LocalizedText[] =>
  split === before.split ? [] : [{ ar: `التقسيمة: ${SPLIT[split].ar}`, en: `Split: ${SPLIT[split].en}` }];

const SPLIT: Readonly<Record<TrainingSplit, LocalizedText>> = {
  auto: { ar: 'اختيار تلقائي', en: 'auto' },
  full_body: { ar: 'الجسم كله', en: 'full body' },
  upper_lower: { ar: 'علوي / سفلي', en: 'upper / lower' },
  ppl: { ar: 'بوش بول ليجز', en: 'push / pull / legs' },
  ppl_upper_lower: { ar: 'بوش بول ليجز + علوي سفلي', en: 'PPL + upper/lower' },
  chest_back_arms: { ar: 'صدر وضهر، كتف ودراع، رجل', en: 'Chest & back, shoulders & arms, legs' },
  bro: { ar: 'عضلة في اليوم', en: 'body-part split' },
  anterior_posterior: { ar: 'أمامي / خلفي', en: 'anterior / posterior' },
  minimalist: { ar: 'مختصر', en: 'minimalist' },
  custom: { ar: 'مخصص', en: 'custom' },
};
