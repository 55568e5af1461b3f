import { type CareArea, MS_PER_DAY, onceEach, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, exerciseById, isEasier, isUnloaded } from '@velmo/exercise-catalog';
import { activeCareMode } from '../../care/active-care-mode';
import { type CareStage, careStage } from '../../care/care-mode';
import { CARE_PROGRAMS } from '../../care/care-programs';
import { isBarredForArea } from '../../care/care-restrictions';
import { isForTrunkMuscles, mainMuscle } from '../../load/big-lifts';
import { setsSince } from '../../set-log/performed-sets';
import { setsOfExercise } from '../../set-log/sets-by-exercise';

/** Whose hands hurt knows that it isn't the movement. */
const AREAS: readonly CareArea[] = [
  'knee',
  'hip',
  'thigh',
  'ankle_foot',
  'lower_back',
  'upper_back',
  'neck',
  'shoulder',
  'elbow_wrist',
];
const STAGES: readonly CareStage[] = [1, 2, 3];
/** A muscle isn't to lie idle for good after one sore day. */
export const WEEKS_WITHOUT_LIKE = 4;
/** What went well for so long hurts nobody. */
const PROVEN_DAYS = 56;
/** So long what went well before the pain proves nothing: the body wasn't sore yet. */
const SORE_DAYS = 14;

type Pains = Pick<TrainingProfile, 'excludedExerciseIds' | 'painfulExercises'>;

/** The exercises that hurt in the last weeks, unless the user has let them back in. */
export const painfulLately = (
  { excludedExerciseIds, painfulExercises = [] }: Pains,
  now: string,
): readonly string[] =>
  painfulExercises
    .filter(({ exerciseId, atUtc }) => {
      const days = (Date.parse(now) - Date.parse(atUtc)) / MS_PER_DAY;
      return days < 7 * WEEKS_WITHOUT_LIKE && excludedExerciseIds.includes(exerciseId);
    })
    .map(({ exerciseId }) => exerciseId);

/** Whether an exercise moves as one does that hurt of late: it is there to go easily, and not for more each time. */
export const movesLikeWhatHurt = (
  { pattern }: Pick<ExerciseRecord, 'pattern'>,
  { excludedExerciseIds, painfulExercises = [] }: Pains,
  now: string,
): boolean =>
  painfulExercises.some(
    ({ exerciseId, atUtc }) =>
      Date.parse(now) - Date.parse(atUtc) < SORE_DAYS * MS_PER_DAY &&
      excludedExerciseIds.includes(exerciseId) &&
      exerciseById(exerciseId)?.pattern === pattern,
  );

/**
 * What stays out of plans for some weeks together with the exercises that hurt: other forms for the same muscle that strain
 * the body as much. What has gone well since stays in, and after two weeks also what did lately.
 */
export function likeWhatHurts(profile: Pains, events: readonly SetEvent[], now: string): readonly string[] {
  const painful = painfulLately(profile, now);
  if (painful.length === 0) return [];
  const provenMs = Date.parse(now) - PROVEN_DAYS * MS_PER_DAY;
  const formsOut = (painfulId: string): readonly string[] => {
    const { atUtc = now } =
      profile.painfulExercises?.find(({ exerciseId }) => exerciseId === painfulId) ?? {};
    const hurtMs = Date.parse(atUtc);
    const isSore = Date.parse(now) - hurtMs < SORE_DAYS * MS_PER_DAY;
    return formsThatStrainAsMuch(painfulId).filter((id) => {
      const sets = setsSince(setsOfExercise(events, now, id), isSore ? hurtMs : provenMs);
      return sets.length === 0 || sets.some((set) => set.painReported);
    });
  };
  return [...new Set(painful.flatMap(formsOut))];
}

/** What comes later in the user's care for the same muscle as a drill that hurt: it asks for more, so it waits too. */
export function harderDrills(profile: TrainingProfile, painful: readonly string[]): readonly string[] {
  const care = activeCareMode(profile);
  if (!care || painful.length === 0) return [];
  const muscleOf = (id: string) => {
    const exercise = exerciseById(id);
    return exercise && mainMuscle(exercise);
  };
  return care.areas.flatMap((area) => {
    const drills = CARE_PROGRAMS[area].stages[careStage(care, area)].entries.map(({ id }) => id);
    const isHarder = (id: string, place: number) =>
      drills
        .slice(0, place)
        .some((before) => painful.includes(before) && muscleOf(before) && muscleOf(before) === muscleOf(id));
    return drills.filter(isHarder);
  });
}

const FORMS = new Map<string, readonly string[]>();

function formsThatStrainAsMuch(painfulId: string): readonly string[] {
  const known = FORMS.get(painfulId);
  if (known) return known;
  const painful = exerciseById(painfulId);
  const forms = painful
    ? EXERCISES.filter((exercise) => isForSame(exercise, painful) && !sparesWhatHurts(exercise, painful))
    : [];
  const ids = forms.map(({ id }) => id);
  FORMS.set(painfulId, ids);
  return ids;
}

const isForSame = (exercise: ExerciseRecord, other: ExerciseRecord): boolean =>
  exercise.id !== other.id &&
  exercise.modality !== 'rehab' &&
  (exercise.pattern === other.pattern ||
    isBentOverLike(exercise, other) ||
    // The trunk is trained in many ways, and few of them have to do with each other.
    (mainMuscle(exercise) === mainMuscle(other) && !isForTrunkMuscles(other)));

/** A barbell row holds the back as a deadlift does. */
const isBentOverLike = (exercise: ExerciseRecord, other: ExerciseRecord): boolean =>
  other.pattern === 'hinge' &&
  exercise.pattern === 'horizontal_pull' &&
  exercise.demands.includes('loadedSpine');

/**
 * Whether an exercise surely goes easier than a painful one on whatever hurts there. Nobody asks where that is, so whatever
 * it strains most has to bear less, and nothing may bear more; where it strains nothing much, another movement, a lighter
 * form or a machine does, and another grip doesn't.
 */
export function sparesWhatHurts(exercise: ExerciseRecord, painful: ExerciseRecord): boolean {
  const [rung, painfulRung] = [exercise.calisthenics, painful.calisthenics];
  if (rung && rung.ladder === painfulRung?.ladder) return rung.step < painfulRung.step;
  // One leg bears what two did; an arm bears its own share, and the other hand may hold the body.
  if (exercise.unilateral && !painful.unilateral && exercise.demands.includes('legWork')) return false;
  const painfulStrains = strainsOf(painful);
  const strains = strainsOf(exercise).map((strain, area) => [strain, painfulStrains[area] ?? 0] as const);
  if (strains.some(([strain, before]) => strain > before)) return false;
  const worst = Math.max(...strains.map(([, before]) => before));
  if (worst > 0) return strains.every(([strain, before]) => before < worst || strain < before);
  if (isEasier(exercise, painful)) return true;
  if (isEasier(painful, exercise) || (isUnloaded(painful) && !isUnloaded(exercise))) return false;
  return exercise.pattern !== painful.pattern || (isUnloaded(exercise) && !isUnloaded(painful));
}

/** In how many stages of its recovery each area can't take the exercise. */
const strainsOf = onceEach((exercise: ExerciseRecord): readonly number[] =>
  AREAS.map((area) => STAGES.filter((stage) => isBarredForArea(area, exercise, stage)).length),
);
