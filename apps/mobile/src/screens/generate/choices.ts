import type { LocalizedText, MuscleId, TrainingProfile, TrainingStyle } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import type { PlanOptions } from '../../domain/training/plans/plan-cache';
import { STYLE_CARDS } from '../../domain/training/style/style-cards';
import { LEVEL_LABELS } from '../../domain/training/style/training-labels';
import type { IconName } from '../../ui/icon/mirrored-icon';

/** What the user wants of this one workout. */
export type Choices = {
  readonly place: string;
  readonly focus: string;
  /** With the focus "selected". They stay for when it is chosen again. */
  readonly muscles: readonly MuscleId[];
  /** Unless it is the program's own. */
  readonly style: TrainingStyle | undefined;
};

type Choice = { readonly id: string; readonly name: LocalizedText };

export const GYM = 'gym';
export const PROGRAM = 'program';
export const SELECTED = 'selected';

export const PLACES: readonly (Choice & { readonly icon: IconName })[] = [
  { id: GYM, name: { ar: 'جيم', en: 'Gym' }, icon: 'location' },
  { id: 'home', name: { ar: 'البيت', en: 'At home' }, icon: 'home' },
  { id: 'dumbbells', name: { ar: 'دمبل بس', en: 'Dumbbells only' }, icon: 'barbell' },
  { id: 'bodyweight', name: { ar: 'وزن الجسم', en: 'Bodyweight' }, icon: 'body' },
  { id: 'travel', name: { ar: 'سفر', en: 'Travel' }, icon: 'airplane' },
  { id: 'cardio', name: { ar: 'كارديو', en: 'Cardio' }, icon: 'heart' },
];

export const FOCUSES: readonly Choice[] = [
  { id: PROGRAM, name: { ar: 'حسب برنامجك', en: 'My program' } },
  { id: 'recovered', name: { ar: 'العضلات المرتاحة', en: 'Recovered muscles' } },
  { id: 'full', name: { ar: 'الجسم كله', en: 'Full body' } },
  { id: 'push', name: { ar: 'دفع (صدر وكتف وتراي)', en: 'Push' } },
  { id: 'pull', name: { ar: 'سحب (ضهر/باي)', en: 'Pull' } },
  { id: 'legs', name: { ar: 'رجل', en: 'Legs' } },
  { id: 'upper', name: { ar: 'الجزء العلوي', en: 'Upper body' } },
  { id: 'lower', name: { ar: 'الجزء السفلي', en: 'Lower body' } },
  { id: 'chest', name: { ar: 'صدر', en: 'Chest' } },
  { id: 'back', name: { ar: 'ضهر', en: 'Back' } },
  { id: 'shoulders', name: { ar: 'أكتاف', en: 'Shoulders' } },
  { id: 'arms', name: { ar: 'دراع', en: 'Arms' } },
  { id: 'abs', name: { ar: 'بطن', en: 'Abs' } },
  { id: SELECTED, name: { ar: 'اختار العضلات بنفسك', en: 'Pick muscles' } },
];

export const LEVELS: readonly {
  readonly id: NonNullable<TrainingProfile['experience']>;
  readonly name: LocalizedText;
}[] = [
  { id: 'beginner', name: LEVEL_LABELS.beginner },
  { id: 'intermediate', name: LEVEL_LABELS.intermediate },
  { id: 'advanced', name: LEVEL_LABELS.advanced },
];

/** As a link asks for it. What it names wrongly is left out. */
export function choicesFromLink({
  preset,
  style,
  muscles: named = '',
}: {
  readonly preset?: string;
  readonly style?: string;
  /** With commas between. */
  readonly muscles?: string;
}): Choices {
  const muscles = MUSCLES.flatMap(({ id }) => (named.split(',').includes(id) ? id : []));
  return {
    place: PLACES.find(({ id }) => id === preset)?.id ?? GYM,
    focus: muscles.length > 0 ? SELECTED : PROGRAM,
    muscles,
    style: STYLE_CARDS.find(({ id }) => id === style)?.id,
  };
}

/** What the plan is asked for. */
export function planOptions(
  { place, focus, muscles, style }: Choices,
  programStyle: TrainingStyle,
): PlanOptions {
  return {
    preset: place,
    ...(focus !== PROGRAM && { focus }),
    ...(focus === SELECTED && { muscles }),
    ...(style && style !== programStyle && { style }),
  };
}
