import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { isSameAnswer } from './join-versions';

type Subject = {
  readonly name: LocalizedText;
  readonly keys?: readonly (keyof AppState)[];
  readonly training?: readonly (keyof TrainingProfile)[];
};

/** What two versions of the user's data disagree on beside their main figures, which are shown themselves. */
export const differingSubjects = (one: AppState, other: AppState): LocalizedText[] =>
  SUBJECTS.filter(
    ({ keys = [], training = [] }) =>
      keys.some((key) => !isSameAnswer(one[key], other[key])) ||
      training.some((key) => !isSameAnswer(one.profile[key], other.profile[key])),
  ).map(({ name }) => name);

const SUBJECTS: readonly Subject[] = [
  { name: { ar: 'أيام التمرين', en: 'Training days' }, training: ['scheduledWeekdays', 'customSlots'] },
  { name: { ar: 'مستواك', en: 'Your level' }, training: ['experience'] },
  {
    name: { ar: 'أسلوب التمرين', en: 'Training style' },
    training: ['style', 'calisthenics', 'hybridCalisthenics', 'crossfit', 'powerlifting'],
  },
  {
    name: { ar: 'العضلات الأهم', en: 'Muscles that come first' },
    training: ['musclePriority', 'weeklyTargets'],
  },
  { name: { ar: 'الكارديو والمرونة', en: 'Cardio and mobility' }, training: ['trainingMix'] },
  { name: { ar: 'وضع العناية', en: 'Care mode' }, training: ['careMode', 'adaptiveLimits'] },
  {
    name: { ar: 'تفضيلات التمارين', en: 'Exercise preferences' },
    training: ['varietyPreference', 'tempoPreference', 'preferUnilateral'],
  },
  {
    name: { ar: 'معادلة التمرين', en: 'Workout formula' },
    training: ['trainingFormula', 'trainingTuning', 'minimumRestHours', 'deloadWeek'],
  },
  { name: { ar: 'أوزان البداية', en: 'Starting weights' }, training: ['startingLifts'] },
  { name: { ar: 'الأماكن والأجهزة', en: 'Places & equipment' }, keys: ['equipment', 'gymProfiles'] },
  {
    name: { ar: 'حساب أهداف الأكل', en: 'How food targets are worked out' },
    keys: ['nutritionBody', 'nutritionFormula', 'nutritionEnabled', 'nutritionReview'],
  },
  { name: { ar: 'تفضيلات الأكل', en: 'Food preferences' }, keys: ['nutritionPrefs'] },
  {
    name: { ar: 'أكلاتك ووصفاتك', en: 'Your foods and recipes' },
    keys: ['customFoods', 'userRecipes', 'groceryItems', 'priceOverrides'],
  },
  { name: { ar: 'المكملات', en: 'Supplements' }, keys: ['customSupplements', 'supplementSchedules'] },
  {
    name: { ar: 'الوزن والقياسات', en: 'Weight and measurements' },
    keys: ['bodyweights', 'bodyMeasurements'],
  },
  { name: { ar: 'أهداف التقدّم', en: 'Progress goals' }, keys: ['liftGoals', 'muscleGoals'] },
  { name: { ar: 'تمارينك المحفوظة', en: 'Saved workouts' }, keys: ['routines'] },
  { name: { ar: 'جدول رمضان', en: 'Ramadan schedule' }, keys: ['ramadan'] },
  {
    name: { ar: 'البلد والوحدات والتوقيت', en: 'Country, units and time zone' },
    keys: ['region', 'unit', 'lengthUnit', 'timezone'],
  },
];
