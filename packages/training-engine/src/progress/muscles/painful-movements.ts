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
/** So long what went well together with the painful exercise proves nothing: it went before the body was sore. */
const SORE_DAYS = 7;

/** Whether an exercise surely goes easier than a painful one on whatever hurts there. */
export const sparesWhatHurts = (exercise: ExerciseRecord, painful: ExerciseRecord): boolean =>
  strainBeside(exercise, painful) === 'less';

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

/**
 * What stays out of plans for some weeks together with the exercises that hurt: other forms for the same muscle that strain
 * the body as much. What the user did lately without pain stays in.
 */
export function likeWhatHurts(profile: Pains, events: readonly SetEvent[], now: string): readonly string[] {
  const painful = painfulLately(profile, now);
  if (painful.length === 0) return [];
  const sinceMs = Date.parse(now) - PROVEN_DAYS * MS_PER_DAY;
  const setsLately = (id: string) => setsSince(setsOfExercise(events, now, id), sinceMs);
  const formsOut = (painfulId: string): readonly string[] => {
    const hurtAt = profile.painfulExercises?.find(({ exerciseId }) => exerciseId === painfulId)?.atUtc ?? now;
    const isSore = Date.parse(now) - Date.parse(hurtAt) < SORE_DAYS * MS_PER_DAY;
    const lastGood = isSore ? setsLately(painfulId).findLast((set) => !set.painReported) : undefined;
    const isProof = ({ occurredAtUtc, sessionId }: SetEvent) =>
      !lastGood || (occurredAtUtc > lastGood.occurredAtUtc && sessionId !== lastGood.sessionId);
    return formsThatStrainAsMuch(painfulId).filter((id) => {
      const sets = setsLately(id);
      return sets.some((set) => set.painReported) || !sets.some(isProof);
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
    ? EXERCISES.filter(
        (exercise) => isForSame(exercise, painful) && strainBeside(exercise, painful) === 'asMuch',
      )
    : [];
  const ids = forms.map(({ id }) => id);
  FORMS.set(painfulId, ids);
  return ids;
}

const isForSame = (exercise: ExerciseRecord, other: ExerciseRecord): boolean =>
  exercise.id !== other.id &&
  exercise.modality !== 'rehab' &&
  (exercise.pattern === other.pattern ||
    // The trunk is trained in many ways, and few of them have to do with each other.
    (mainMuscle(exercise) === mainMuscle(other) && !isForTrunkMuscles(other)));

/**
 * Nobody asks where a painful exercise hurts. So whatever it strains most has to bear less, and nothing may bear more;
 * where it strains nothing much, another movement, a lighter form or a machine does, and another grip doesn't.
 */
function strainBeside(exercise: ExerciseRecord, painful: ExerciseRecord): 'less' | 'unclear' | 'asMuch' {
  const [rung, painfulRung] = [exercise.calisthenics, painful.calisthenics];
  if (rung && rung.ladder === painfulRung?.ladder) return rung.step < painfulRung.step ? 'less' : 'asMuch';
  if (exercise.unilateral && !painful.unilateral) return 'asMuch';
  const painfulStrains = strainsOf(painful);
  const strains = strainsOf(exercise).map((strain, area) => [strain, painfulStrains[area] ?? 0] as const);
  if (strains.some(([strain, before]) => strain > before)) return 'asMuch';
  const worst = Math.max(...strains.map(([, before]) => before));
  if (worst > 0) {
    return strains.every(([strain, before]) => before < worst || strain < before) ? 'less' : 'asMuch';
  }
  if (isEasier(exercise, painful)) return 'less';
  if (isUnloaded(painful) && !isUnloaded(exercise)) return 'asMuch';
  if (isEasier(painful, exercise)) return 'unclear';
  if (exercise.pattern !== painful.pattern || (isUnloaded(exercise) && !isUnloaded(painful))) return 'less';
  return mainMuscle(exercise) === mainMuscle(painful) ? 'asMuch' : 'unclear';
}

/** In how many stages of its recovery each area can't take the exercise. */
const strainsOf = onceEach((exercise: ExerciseRecord): readonly number[] =>
  AREAS.map((area) => STAGES.filter((stage) => isBarredForArea(area, exercise, stage)).length),
);
