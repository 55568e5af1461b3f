/*
 * Enriches an exercise with calisthenics knowledge in two stages. Extras kept by hand in the
 * tables, looked up by id, go in first; then the ladder place adds a rung, a bodyweight fraction
 * and a share of the set credit. The order matters, because credits from the tables are scaled
 * like others and a fraction on the ladder step replaces one from the table. Exercises known to
 * neither stage come back as the same object. Run it once per exercise: a second pass would scale
 * a skill hold's credit again.
 */
import type { MuscleId } from '@velmo/contracts';
import type { ExerciseDraft, LadderRung, MuscleContribution } from '@velmo/exercise-catalog/making';
import { type LadderPlace, ladderStepOf, SKILL_HOLD_SET_SHARE } from '@velmo/exercise-catalog/making';
import { distinct } from '../../distinct';

/**
 * Each inner list is one kit, and the kits are alternatives to each other. They are added to those
 * the exercise already has.
 */
const CALISTHENICS_EXTRA_EQUIPMENT: Readonly<Record<string, readonly (readonly string[])[]>> = {
  inverted_row: [['low_bar']],
  // Where there is a wall, there is a counter or a window sill too.
  incline_pushup: [['chair'], ['table'], ['low_bar'], ['wall']],
  negative_pullup: [['gym_rings']],
  chin_up: [['gym_rings']],
  pullup: [['gym_rings']],
  decline_pushup: [['chair']],
  bench_dip: [['chair']],
};

const CALISTHENICS_EXTRA_ALIASES: Readonly<Record<string, readonly string[]>> = {
  scapular_pullup: ['arch hang'],
};

/**
 * Replaces the whole muscle list of an exercise, so each entry has to name all the muscles that
 * should count. It is filled at load by credit, which works only because that function is a
 * hoisted declaration.
 */
const CALISTHENICS_MUSCLE_CREDITS: Readonly<Record<string, readonly MuscleContribution[]>> = {
  parallel_bar_support_hold: [
    credit('triceps', 'direct', 0.4, 0.6),
    credit('chest', 'indirect', 0.25, 0.3),
    credit('deltoid_anterior', 'indirect', 0.25, 0.3),
    credit('abs', 'stabilizer', 0, 0.15),
    credit('lats', 'stabilizer', 0, 0.15),
  ],
  wger_1743: [
    credit('obliques', 'direct', 1, 1),
    credit('abs', 'indirect', 0.5, 0.5),
    credit('forearms', 'indirect', 0.3, 0.3),
    credit('lats', 'stabilizer', 0, 0.15),
  ],
};

const CALISTHENICS_BODYWEIGHT_FRACTIONS: Readonly<Record<string, number>> = {
  wger_980: 0.95,
  wger_1607: 0.95,
  wger_1554: 0.64,
};

/** Adds what calisthenics knows of an exercise, above all its place on a ladder. */
export function withCalisthenics(exercise: ExerciseDraft): ExerciseDraft {
  const known = withExtras(exercise);
  const place = ladderStepOf(exercise.id);
  return place ? withPlace(known, place) : known;
}

function withExtras(exercise: ExerciseDraft): ExerciseDraft {
  const { id, equipmentAlternatives, aliases } = exercise;
  const kits = CALISTHENICS_EXTRA_EQUIPMENT[id];
  const names = CALISTHENICS_EXTRA_ALIASES[id];
  const muscles = CALISTHENICS_MUSCLE_CREDITS[id];
  const bodyweightFraction = CALISTHENICS_BODYWEIGHT_FRACTIONS[id];
  // The fraction is compared with undefined because a number could be falsy and still be meant.
  if (!kits && !names && !muscles && bodyweightFraction === undefined) return exercise;

  // Kits are compared as joined text, so the order of items matters: the same two items in reverse
  // would count as a new kit.
  const known = new Set(equipmentAlternatives.map((kit) => kit.join('+')));
  return {
    ...exercise,
    ...(kits && {
      equipmentAlternatives: [...equipmentAlternatives, ...kits.filter((kit) => !known.has(kit.join('+')))],
    }),
    ...(names && { aliases: distinct([...aliases, ...names]) }),
    ...(muscles && { muscles }),
    ...(bodyweightFraction !== undefined && { bodyweightFraction }),
  };
}

function withPlace(exercise: ExerciseDraft, place: LadderPlace): ExerciseDraft {
  const { bodyweightFraction } = place.step;
  // Only the calisthenics modality is scaled. side_plank has a ladder place, but under the
  // stability modality it keeps its full credit.
  const share = exercise.modality === 'calisthenics' ? setShare(place) : 1;
  return {
    ...exercise,
    calisthenics: rungOf(place),
    ...(bodyweightFraction !== undefined && { bodyweightFraction }),
    muscles:
      share === 1
        ? exercise.muscles
        : exercise.muscles.map((muscle) => ({
            ...muscle,
            setCredit: Math.round(muscle.setCredit * share * 100) / 100,
          })),
  };
}

/** Skill work teaches more than it builds: practice counts as no set, and a hold as half of one. */
function setShare({ ladder, step }: LadderPlace): number {
  // Checked before the kind of ladder, so practice counts as 0 on any of them. A hold is reduced
  // on skill ladders only: l_sit keeps its full credit, while tuck_front_lever drops from 1 to
  // 0.5.
  if (step.type === 'practice') return 0;
  return ladder.kind === 'skill' && step.type === 'hold' ? SKILL_HOLD_SET_SHARE : 1;
}

function rungOf({ ladder, step, index }: LadderPlace): LadderRung {
  // The id is already on the exercise and the fraction is written beside the rung, so both are
  // left out. Whatever else a step holds passes into the rung, including fields added to steps
  // later.
  const { exerciseId: _exerciseId, bodyweightFraction: _fraction, ...measures } = step;
  return { ladder: ladder.id, step: index, ...measures };
}

function credit(
  muscleId: MuscleId,
  role: MuscleContribution['role'],
  setCredit: number,
  fatigueCredit: number,
): MuscleContribution {
  return {
    muscleId,
    role,
    setCredit,
    fatigueCredit,
    confidence: 'low',
    reviewerId: null,
    rationale:
      'H: calisthenics verification 2026-10-20 credit (catalog-accuracy finding); requires qualified review.',
  };
}
