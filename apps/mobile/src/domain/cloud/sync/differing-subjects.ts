import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { PREFERENCES_SOURCES, PROFILE_SOURCES } from '../entities';
import { isSameAnswer } from './join-versions';

type Setting = keyof AppState | keyof TrainingProfile;
type Subject = { readonly name: LocalizedText; readonly settings: readonly Setting[] };

/** What two versions of the user's data disagree on beside their main figures, which are shown themselves. */
export function differingSubjects(one: AppState, other: AppState): LocalizedText[] {
  const [answers, others] = [answersIn(one), answersIn(other)];
  const differing = [...new Set([...answers.keys(), ...others.keys()])].filter(
    (setting) => !APART.has(setting) && !isSameAnswer(answers.get(setting), others.get(setting)),
  );
  const subjects = SUBJECTS.filter(({ settings }) => settings.some((each) => differing.includes(each)));
  const isNamed = (setting: Setting) => subjects.some(({ settings }) => settings.includes(setting));
  return [...subjects.map(({ name }) => name), ...(differing.every(isNamed) ? [] : [OTHER_SETTINGS])];
}

/** All that the account keeps of the user. */
const answersIn = (state: AppState): ReadonlyMap<Setting, unknown> =>
  new Map<Setting, unknown>([
    ...(Object.entries(state.profile) as [Setting, unknown][]),
    ...[...PROFILE_SOURCES, ...PREFERENCES_SOURCES].map((key) => [key, state[key]] as const),
  ]);

/** They are shown themselves, counted, or planned by each phone. */
const APART: ReadonlySet<Setting> = new Set([
  ...(['profile', 'preferenceVersion', 'nutritionPlan'] as const),
  ...(['targets', 'goal', 'daysPerWeek', 'durationMinutes', 'split'] as const),
]);

const OTHER_SETTINGS: LocalizedText = { ar: 'إعدادات تانية', en: 'Other settings' };

const SUBJECTS: readonly Subject[] = [
  { name: { ar: 'أيام التمرين', en: 'Training days' }, settings: ['scheduledWeekdays', 'customSlots'] },
  { name: { ar: 'مستواك', en: 'Your level' }, settings: ['experience'] },
  {
    name: { ar: 'أسلوب التمرين', en: 'Training style' },
    settings: ['style', 'calisthenics', 'hybridCalisthenics', 'crossfit', 'powerlifting'],
  },
  {
    name: { ar: 'العضلات الأهم', en: 'Muscles that come first' },
    settings: ['musclePriority', 'weeklyTargets'],
  },
  { name: { ar: 'الكارديو والمرونة', en: 'Cardio and mobility' }, settings: ['trainingMix'] },
  { name: { ar: 'وضع العناية', en: 'Care mode' }, settings: ['careMode', 'adaptiveLimits'] },
  {
    name: { ar: 'تفضيلات التمارين', en: 'Exercise preferences' },
    settings: [
      ...(['varietyPreference', 'tempoPreference', 'preferUnilateral'] as const),
      ...(['excludedExerciseIds', 'favoriteExerciseIds', 'lockedExerciseIds'] as const),
    ],
  },
  {
    name: { ar: 'معادلة التمرين', en: 'Workout formula' },
    settings: ['trainingFormula', 'trainingTuning', 'minimumRestHours', 'deloadWeek'],
  },
  { name: { ar: 'أوزان البداية', en: 'Starting weights' }, settings: ['startingLifts'] },
  {
    name: { ar: 'الأماكن والأجهزة', en: 'Places & equipment' },
    settings: ['equipment', 'equipmentProfileId', 'gymProfiles'],
  },
  {
    name: { ar: 'طريقة حساب أهداف الأكل', en: 'How food targets are calculated' },
    settings: ['nutritionBody', 'nutritionFormula', 'nutritionEnabled', 'nutritionReview'],
  },
  { name: { ar: 'تفضيلات الأكل', en: 'Food preferences' }, settings: ['nutritionPrefs'] },
  {
    name: { ar: 'أكلاتك ووصفاتك', en: 'Your foods and recipes' },
    settings: ['customFoods', 'userRecipes', 'groceryItems', 'priceOverrides'],
  },
  { name: { ar: 'المكملات', en: 'Supplements' }, settings: ['customSupplements', 'supplementSchedules'] },
  {
    name: { ar: 'الوزن والمقاسات', en: 'Weight and measurements' },
    settings: ['bodyweights', 'bodyMeasurements'],
  },
  { name: { ar: 'أهداف التقدّم', en: 'Progress goals' }, settings: ['liftGoals', 'muscleGoals'] },
  { name: { ar: 'تمارينك المحفوظة', en: 'Saved workouts' }, settings: ['routines'] },
  { name: { ar: 'مواعيد رمضان', en: 'Ramadan schedule' }, settings: ['ramadan'] },
  {
    name: { ar: 'البلد والوحدات والتوقيت', en: 'Country, units and time zone' },
    settings: ['region', 'unit', 'lengthUnit', 'timezone'],
  },
];
