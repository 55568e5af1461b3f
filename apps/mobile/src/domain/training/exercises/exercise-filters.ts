/*
 * Holds the choices by which exercises can be narrowed, by muscle group, equipment and movement,
 * and applies them to a list. EXERCISE_FILTERS bundles the three choice lists under the field
 * names of ExerciseFilters. A choice goes through withFilter, which gives a new filter object, and
 * filterExercises takes that object together with the exercises. Different filters are joined by
 * "and", while the muscles within one group are alternatives. Equipment and movement are worked
 * out from the exercise by equipmentFamilies and patternFamily; muscles are read from its own
 * entries.
 */
import type { LocalizedText, MuscleId } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { type EquipmentFamily, equipmentFamilies } from './equipment-families';
import { type PatternFamily, patternFamily } from './pattern-family';

/** The narrowing of a list of exercises. A missing field narrows nothing. */
export type ExerciseFilters = {
  /**
   * The id of a group, not of a single muscle: 'back' stands for four muscle ids.
   */
  readonly muscle?: MuscleFilterId | undefined;
  readonly equipment?: EquipmentFamily | undefined;
  readonly pattern?: PatternFamily | undefined;
};

export type FilterKey = keyof ExerciseFilters;
/**
 * Derived from the list, so a new entry there widens this type by itself. It relies on `as const`,
 * which keeps the ids as literals.
 */
export type MuscleFilterId = (typeof MUSCLE_FILTERS)[number]['id'];

/** One choice of a filter. */
export type FilterOption<Id extends string = string> = { readonly id: Id; readonly label: LocalizedText };

/**
 * `satisfies` checks the muscles against MuscleId and still keeps the literal ids, which a type
 * annotation like those on the lists below would lose.
 */
export const MUSCLE_FILTERS = Object.freeze([
  { id: 'chest', label: { ar: 'صدر', en: 'Chest' }, muscles: ['chest'] },
  {
    id: 'back',
    label: { ar: 'ضهر', en: 'Back' },
    muscles: ['lats', 'upper_back', 'traps', 'spinal_erectors'],
  },
  {
    id: 'shoulders',
    label: { ar: 'كتف', en: 'Shoulders' },
    muscles: ['deltoid_anterior', 'deltoid_lateral', 'deltoid_posterior'],
  },
  { id: 'biceps', label: { ar: 'باي', en: 'Biceps' }, muscles: ['biceps'] },
  { id: 'triceps', label: { ar: 'تراي', en: 'Triceps' }, muscles: ['triceps'] },
  { id: 'forearms', label: { ar: 'ساعد', en: 'Forearms' }, muscles: ['forearms'] },
  { id: 'core', label: { ar: 'بطن وجذع', en: 'Core' }, muscles: ['abs', 'obliques'] },
  { id: 'quads', label: { ar: 'فخد أمامي', en: 'Quads' }, muscles: ['quadriceps'] },
  { id: 'hamstrings', label: { ar: 'فخد خلفي', en: 'Hamstrings' }, muscles: ['hamstrings'] },
  { id: 'glutes', label: { ar: 'جلوتس', en: 'Glutes' }, muscles: ['glutes'] },
  {
    id: 'hip_abductors',
    label: { ar: 'عضلات فتح الرجل', en: 'Hip abductors' },
    muscles: ['hip_abductors'],
  },
  { id: 'adductors', label: { ar: 'العضلات الضامة', en: 'Adductors' }, muscles: ['adductors'] },
  { id: 'calves', label: { ar: 'سمانة', en: 'Calves' }, muscles: ['calves'] },
  { id: 'tibialis', label: { ar: 'قصبة الرجل', en: 'Shins' }, muscles: ['tibialis'] },
] as const satisfies readonly (FilterOption & { readonly muscles: readonly MuscleId[] })[]);

/**
 * The annotation rejects an id that is no EquipmentFamily, but not a gap: a family left out here
 * still compiles and just can't be picked from this list.
 */
export const EQUIPMENT_FILTERS: readonly FilterOption<EquipmentFamily>[] = Object.freeze([
  { id: 'barbell', label: { ar: 'بار', en: 'Barbell' } },
  { id: 'dumbbell', label: { ar: 'دمبل', en: 'Dumbbell' } },
  { id: 'kettlebell', label: { ar: 'كيتل بل', en: 'Kettlebell' } },
  { id: 'machine', label: { ar: 'جهاز', en: 'Machine' } },
  { id: 'cable', label: { ar: 'كيبل', en: 'Cable' } },
  { id: 'bodyweight', label: { ar: 'وزن الجسم', en: 'Bodyweight' } },
  { id: 'band', label: { ar: 'أستيك', en: 'Band' } },
  { id: 'other', label: { ar: 'أدوات تانية', en: 'Other equipment' } },
]);

/**
 * 'core' and 'shoulders' are ids of the muscle list too, with another meaning: here they are
 * compared with patternFamily, there they stand for muscles. An id therefore needs its filter key
 * beside it.
 */
export const PATTERN_FILTERS: readonly FilterOption<PatternFamily>[] = Object.freeze([
  { id: 'push', label: { ar: 'دفع', en: 'Push' } },
  { id: 'pull', label: { ar: 'سحب', en: 'Pull' } },
  { id: 'squat', label: { ar: 'سكوات', en: 'Squat' } },
  { id: 'hinge', label: { ar: 'ميل من الحوض', en: 'Bending at the hips' } },
  { id: 'lunge', label: { ar: 'لانج', en: 'Lunge' } },
  { id: 'core', label: { ar: 'بطن وجذع', en: 'Core' } },
  { id: 'arms', label: { ar: 'دراع', en: 'Arms' } },
  { id: 'shoulders', label: { ar: 'عضلات الكتف لوحدها', en: 'Shoulder muscles only' } },
  { id: 'legs', label: { ar: 'عضلات الرجلين لوحدها', en: 'Leg muscles only' } },
  { id: 'hips', label: { ar: 'حركة الحوض', en: 'Hip movements' } },
  { id: 'carry', label: { ar: 'مشي بوزن', en: 'Carry' } },
  { id: 'cardio', label: { ar: 'كارديو', en: 'Cardio' } },
  { id: 'mobility', label: { ar: 'مرونة وإطالة', en: 'Mobility' } },
]);

/** The three filters, in the order in which they are shown. */
export const EXERCISE_FILTERS: readonly {
  readonly key: FilterKey;
  readonly title: LocalizedText;
  readonly options: readonly FilterOption[];
}[] = Object.freeze([
  { key: 'muscle', title: { ar: 'العضلة', en: 'Muscle' }, options: MUSCLE_FILTERS },
  { key: 'equipment', title: { ar: 'الأجهزة', en: 'Equipment' }, options: EQUIPMENT_FILTERS },
  { key: 'pattern', title: { ar: 'نوع الحركة', en: 'Movement' }, options: PATTERN_FILTERS },
]);

export const hasFilters = ({ muscle, equipment, pattern }: ExerciseFilters): boolean =>
  muscle !== undefined || equipment !== undefined || pattern !== undefined;

/** The filters with another choice in one of them; without an id it narrows nothing any more. */
export function withFilter(
  filters: ExerciseFilters,
  key: FilterKey,
  id: string | undefined,
): ExerciseFilters {
  // Taking the key out leaves the given object untouched and, without an id, no empty key behind:
  // { muscle: 'back', pattern: 'pull' } with 'pattern' and undefined becomes { muscle: 'back' }.
  const { [key]: _replaced, ...others } = filters;
  return id === undefined ? others : { ...others, [key]: id };
}

/** The exercises that pass every chosen filter, in their order. */
export function filterExercises(
  exercises: readonly ExerciseRecord[],
  filters: ExerciseFilters,
): readonly ExerciseRecord[] {
  if (!hasFilters(filters)) return exercises;
  const { muscle, equipment, pattern } = filters;
  // Undefined means that no muscle was chosen, an empty list that the id is in no entry. The empty
  // list is truthy, so the check below still runs and nothing passes.
  const muscles: readonly MuscleId[] | undefined =
    muscle && (MUSCLE_FILTERS.find(({ id }) => id === muscle)?.muscles ?? []);
  // With 'back' and 'cable', an exercise needs a cable and at least one of the four back muscles
  // in a direct role. One without a pattern family drops out once a pattern is chosen.
  return exercises.filter(
    (exercise) =>
      (!muscles || trainsDirectly(exercise, muscles)) &&
      (!equipment || equipmentFamilies(exercise).has(equipment)) &&
      (!pattern || patternFamily(exercise) === pattern),
  );
}

/** The muscles of an exercise without a known movement are a guess. */
const trainsDirectly = ({ pattern, muscles }: ExerciseRecord, wanted: readonly MuscleId[]): boolean =>
  pattern !== 'source_unspecified' &&
  muscles.some(({ role, muscleId }) => role === 'direct' && wanted.includes(muscleId));
