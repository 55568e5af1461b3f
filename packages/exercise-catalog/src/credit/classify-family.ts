import type { ExerciseModality, ExerciseRecord } from '../exercise';
import { DRILL_PATTERN, FAMILY_NAME_RULES, PATTERN_FAMILIES } from './family-rules';
import { MISNAMED_EXERCISES } from './misnamed-exercises';
import type { MovementFamilyId } from './movement-family';

/** The modalities whose sets train muscles. */
export const CREDITED_MODALITIES: ReadonlySet<ExerciseModality> = new Set([
  'resistance',
  'calisthenics',
  'stability',
]);

/** What decides an exercise's family. */
export type ClassifiedExercise = Pick<
  ExerciseRecord,
  'name' | 'modality' | 'pattern' | 'angle' | 'muscles' | 'contentWarnings'
>;

/** The movement family of an exercise, or null when it trains no muscle or isn't known well enough. */
export function classifyFamily(
  exercise: ClassifiedExercise & { readonly id?: string },
): MovementFamilyId | null {
  const named = familyByName(exercise);
  return named && (MISNAMED_EXERCISES[exercise.id ?? ''] ?? named);
}

/** The same, also where the name is known to mislead. */
export function familyByName(exercise: ClassifiedExercise): MovementFamilyId | null {
  if (!CREDITED_MODALITIES.has(exercise.modality)) return null;
  if (exercise.contentWarnings?.length) return null;
  // Pressing the shoulder blades apart trains a muscle that isn't tracked, whatever the name says.
  if (exercise.pattern === 'scapular_protraction') return null;

  const name = plainName(exercise.name.en);
  if (isDrill(name)) return null;

  const named = FAMILY_NAME_RULES.find(([pattern]) => pattern.test(name));
  if (named) return refine(named[1], exercise, true);
  const usual = PATTERN_FAMILIES[exercise.pattern];
  return usual === undefined ? null : refine(usual, exercise);
}

/** Narrows a family by the press angle and, unless the name chose it, by the muscles that lead. */
export function refine(
  family: MovementFamilyId,
  exercise: Pick<ClassifiedExercise, 'angle' | 'muscles'>,
  fromNameRule = false,
): MovementFamilyId {
  if (family === 'flat_press') return PRESS_FAMILIES[exercise.angle ?? 'flat'];
  if (fromNameRule) return family;

  const leads = (muscleId: string) =>
    exercise.muscles.some((muscle) => muscle.muscleId === muscleId && muscle.role === 'direct');
  if (family === 'chest_fly' && leads('deltoid_posterior')) return 'rear_delt';
  if (family === 'curl' && leads('hamstrings')) return 'leg_curl';
  if (family === 'triceps_extension' && leads('quadriceps')) return 'leg_extension';
  return family;
}

/** A text in lower case without accents, as all rules on names read it. */
export const plainName = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** Whether a plain name is that of a drill; the snatch balance is a loaded lift. */
export const isDrill = (name: string): boolean => name !== 'snatch balance' && DRILL_PATTERN.test(name);

const PRESS_FAMILIES = {
  flat: 'flat_press',
  incline: 'incline_press',
  decline: 'decline_press',
  overhead: 'overhead_press',
} as const;
