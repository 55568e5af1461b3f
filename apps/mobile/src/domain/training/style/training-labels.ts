/*
 * Holds the short Arabic and English names of goals, levels, splits and styles; goals and splits
 * have a second table with words for the middle of a sentence. A table typed as a Record needs an
 * entry for each member of its type, so a new goal or split doesn't compile until both of its
 * tables name it. The one piece of logic is styleAt, which picks a style's short name with an eye
 * to the equipment at hand. Object.freeze reaches only the tables themselves, not the pairs of
 * texts inside them.
 */
import type {
  EquipmentProfile,
  LocalizedText,
  TrainingExperience,
  TrainingGoal,
  TrainingSplit,
  TrainingStyle,
} from '@velmo/contracts';
import { LISTED_KIT_IDS } from '../../person/places/listed-kit';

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

/** Called as the answers that the user gave. */
export const LEVEL_LABELS: Readonly<Record<TrainingExperience, LocalizedText>> = Object.freeze({
  beginner: { ar: 'لسه في الأول', en: 'Beginner' },
  intermediate: { ar: 'بتمرن بانتظام', en: 'Regular' },
  advanced: { ar: 'خبرة طويلة', en: 'Experienced' },
});

/** As they stand within a sentence. */
export const GOAL_WORDS: Readonly<Record<TrainingGoal, LocalizedText>> = Object.freeze({
  general: { ar: 'لياقة عامة', en: 'general fitness' },
  hypertrophy: { ar: 'عضل', en: 'muscle' },
  strength: { ar: 'قوة', en: 'strength' },
  endurance: { ar: 'تحمّل', en: 'endurance' },
  stability: { ar: 'اتزان', en: 'stability' },
  calisthenics: { ar: 'كالستنكس', en: 'calisthenics' },
  cardio: { ar: 'كارديو', en: 'cardio' },
});

/** Those that a phase of training can have, as what one trains for. */
export const AIM_WORDS = Object.freeze({
  strength: { ar: 'القوة', en: 'strength' },
  hypertrophy: { ar: 'العضل', en: 'muscle' },
  endurance: { ar: 'التحمّل', en: 'endurance' },
});

/**
 * splitChange puts these in front of the number of days, so they have to stay short. The wording
 * can differ from SPLIT_WORDS by more than capitals: chest_back_arms is “Chest with back” here,
 * while the other table goes through the whole split.
 */
export const SPLIT_LABELS: Readonly<Record<TrainingSplit, LocalizedText>> = Object.freeze({
  auto: { ar: 'تقسيمة تلقائية', en: 'Auto split' },
  full_body: { ar: 'الجسم كله', en: 'Full body' },
  upper_lower: { ar: 'علوي / سفلي', en: 'Upper / Lower' },
  ppl: { ar: 'دفع وسحب ورجل', en: 'Push / Pull / Legs' },
  ppl_upper_lower: { ar: 'دفع وسحب ورجل + علوي / سفلي', en: 'Push / Pull / Legs + Upper / Lower' },
  chest_back_arms: { ar: 'صدر مع ضهر', en: 'Chest with back' },
  bro: { ar: 'عضلة في اليوم', en: 'One muscle a day' },
  anterior_posterior: { ar: 'أمامي / خلفي', en: 'Front / Back' },
  minimalist: { ar: 'مختصر', en: 'Minimalist' },
  custom: { ar: 'مخصص', en: 'Custom' },
});

/** As they stand within a sentence. */
export const SPLIT_WORDS: Readonly<Record<TrainingSplit, LocalizedText>> = Object.freeze({
  auto: { ar: 'اختيار تلقائي', en: 'auto' },
  full_body: { ar: 'الجسم كله', en: 'full body' },
  upper_lower: { ar: 'علوي / سفلي', en: 'upper / lower' },
  ppl: { ar: 'دفع وسحب ورجل', en: 'push / pull / legs' },
  ppl_upper_lower: { ar: 'دفع وسحب ورجل + علوي / سفلي', en: 'push/pull/legs + upper/lower' },
  chest_back_arms: { ar: 'صدر وضهر، كتف ودراع، رجل', en: 'Chest & back, shoulders & arms, legs' },
  bro: { ar: 'عضلة في اليوم', en: 'one muscle a day' },
  anterior_posterior: { ar: 'أمامي / خلفي', en: 'front / back' },
  minimalist: { ar: 'مختصر', en: 'minimalist' },
  custom: { ar: 'مخصص', en: 'custom' },
});

/**
 * Read through styleAt, “Weights” appears only where at least one id of LISTED_KIT_IDS is marked
 * present; otherwise weightlifting gives BODYWEIGHT. The other styles keep their name whatever the
 * kit.
 */
export const STYLE_SHORT: Readonly<Record<TrainingStyle, LocalizedText>> = Object.freeze({
  weightlifting: { ar: 'حديد', en: 'Weights' },
  calisthenics: { ar: 'كالستنكس', en: 'Calisthenics' },
  hybrid_calisthenics: { ar: 'هايبرد', en: 'Hybrid' },
  crossfit: { ar: 'كروس فت', en: 'CrossFit' },
  powerlifting: { ar: 'باور ليفتنج', en: 'Powerlifting' },
});

/** A style at a place: who lifts without any kit lifts their own weight. */
export const styleAt = (
  style: TrainingStyle,
  { availability }: Pick<EquipmentProfile, 'availability'>,
): LocalizedText =>
  style === 'weightlifting' && !LISTED_KIT_IDS.some((id) => availability[id] === 'present')
    ? BODYWEIGHT
    : STYLE_SHORT[style];
/**
 * Standing below styleAt works because the function reads it only when called. A call made while
 * this module is still loading, before this line has run, would throw.
 */
const BODYWEIGHT: LocalizedText = { ar: 'وزن الجسم', en: 'Bodyweight' };
