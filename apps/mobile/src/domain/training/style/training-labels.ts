import type { LocalizedText, TrainingGoal, TrainingSplit, TrainingStyle } from '@velmo/contracts';

// Names that are short enough to stand in one line with others.

export const GOAL_LABELS: Readonly<Record<TrainingGoal, LocalizedText>> = Object.freeze({
  hypertrophy: { ar: 'عضل', en: 'Muscle' },
  strength: { ar: 'قوة', en: 'Strength' },
  general: { ar: 'لياقة', en: 'Fitness' },
  endurance: { ar: 'تحمّل', en: 'Endurance' },
  stability: { ar: 'اتزان', en: 'Stability' },
  calisthenics: { ar: 'كالستنكس', en: 'Calisthenics' },
  cardio: { ar: 'كارديو', en: 'Cardio' },
});

export const SPLIT_LABELS: Readonly<Record<TrainingSplit, LocalizedText>> = Object.freeze({
  auto: { ar: 'تقسيمة تلقائية', en: 'Auto split' },
  full_body: { ar: 'الجسم كله', en: 'Full body' },
  upper_lower: { ar: 'علوي / سفلي', en: 'Upper / Lower' },
  ppl: { ar: 'بوش بول ليجز', en: 'Push / Pull / Legs' },
  ppl_upper_lower: { ar: 'بوش بول ليجز + علوي / سفلي', en: 'PPL + Upper / Lower' },
  chest_back_arms: { ar: 'صدر مع ضهر', en: 'Chest with back' },
  bro: { ar: 'عضلة في اليوم', en: 'Body-part split' },
  anterior_posterior: { ar: 'أمامي / خلفي', en: 'Anterior / Posterior' },
  minimalist: { ar: 'مختصر', en: 'Minimalist' },
  custom: { ar: 'مخصص', en: 'Custom' },
});

export const STYLE_SHORT: Readonly<Record<TrainingStyle, LocalizedText>> = Object.freeze({
  weightlifting: { ar: 'حديد', en: 'Weights' },
  calisthenics: { ar: 'كالستنكس', en: 'Calisthenics' },
  hybrid_calisthenics: { ar: 'هايبرد', en: 'Hybrid' },
  crossfit: { ar: 'كروس فت', en: 'CrossFit' },
  powerlifting: { ar: 'باور ليفتنج', en: 'Powerlifting' },
});
