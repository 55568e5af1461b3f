import type { MuscleId } from '@velmo/contracts';
import { directMuscles, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  estimateBlockSeconds,
  needsFloor,
  type PlanBlock,
  painfulLately,
  type ReasonToken,
} from '@velmo/training-engine';
import { plainBlock } from '../plain-block';
import { holdOnReasons, needsGentle } from '../steadiness';
import type { Today } from '../today';

/** A drill that is held or repeated for a while. */
export function drillBlock(
  exercise: ExerciseRecord,
  role: PlanBlock['role'],
  reasons: readonly ReasonToken[],
  today: Today,
  sets = 1,
): PlanBlock {
  const dose = {
    sets,
    repRange: [0, 0] as [number, number],
    restSeconds: 0,
    targetRir: 5,
    durationSeconds: exercise.defaultDurationSeconds,
  };
  const block = plainBlock(exercise, dose, today, [...reasons, ...holdOnReasons(exercise, today)]);
  return { ...block, ...(role && { role }) };
}

/** The drills of a role. */
export function drillsOfRole(today: Today, role: ExerciseRecord['sessionRole']): ExerciseRecord[] {
  const hasSoreSquat = painfulLately(today.profile, today.now).some((id) =>
    KNEE_BENDS.includes(exerciseById(id)?.pattern),
  );
  const drills = today.eligible.filter(
    (drill) => drill.sessionRole === role && !(hasSoreSquat && isDeepSquat(drill)),
  );
  // A long lunge with a twist is no first movement of somebody's life in training.
  const isNew = role === 'warmup' && today.profile.experience === 'beginner';
  return isNew || needsGentle(today) ? drills.filter(isGentle) : drills;
}

/** Whom a squat or a lunge hurt loosens up in none that is deeper. */
const KNEE_BENDS: readonly (ExerciseRecord['pattern'] | undefined)[] = ['squat', 'lunge'];
const isDeepSquat = ({ demands, modality }: ExerciseRecord): boolean =>
  modality === 'mobility' && demands.includes('standing') && demands.includes('deepKneeBend');

/**
 * Nobody has to get down to the floor to warm up, or to loosen up in a deep squat, hanging from their hands, with the
 * head down or hopping about on one leg.
 */
const isGentle = (drill: ExerciseRecord): boolean =>
  drill.skillTier === 'beginner' &&
  !drill.demands.includes('deepKneeBend') &&
  !(drill.demands.includes('standing') && drill.demands.includes('roundedSpine')) &&
  !(drill.sessionRole === 'warmup' && needsFloor(drill)) &&
  !(drill.demands.includes('onOneLeg') && !drill.equipmentAlternatives.flat().includes('wall')) &&
  drill.equipmentAlternatives.some((kit) => !kit.includes('pullup_bar'));

/**
 * Drills that fill the time, each for muscles that those before it left out. The days begin at other drills, so that
 * a week brings more than one set of them.
 */
export function chooseDrills(
  { date }: Today,
  candidates: readonly ExerciseRecord[],
  seconds: number,
  muscles?: readonly MuscleId[],
): ExerciseRecord[] {
  const start = candidates.length > 0 ? Number(date.slice(-2)) % candidates.length : 0;
  let left = [...candidates.slice(start), ...candidates.slice(0, start)];
  const chosen: ExerciseRecord[] = [];
  const covered = new Set<MuscleId>();
  let time = seconds;
  while (left.length > 0) {
    left = left.filter((drill) => secondsOfDrill(drill) <= time);
    const worth = (drill: ExerciseRecord) => {
      const targets = directMuscles(drill);
      const wanted = targets.filter((muscle) => muscles?.includes(muscle) ?? true);
      const fresh = wanted.filter((muscle) => !covered.has(muscle));
      // Lunges are no warm-up for the arms, even if they stretch the back a little.
      if (2 * wanted.length < targets.length) return 0;
      return ((fresh.length + 0.1) * wanted.length) / Math.max(1, targets.length);
    };
    const [first, ...others] = left;
    if (!first) break;
    const next = others.reduce((best, drill) => (worth(drill) > worth(best) ? drill : best), first);
    if (muscles && worth(next) === 0) break;
    chosen.push(next);
    for (const muscle of directMuscles(next)) covered.add(muscle);
    time -= secondsOfDrill(next);
    left = left.filter((drill) => drill !== next);
  }
  return chosen;
}

const secondsOfDrill = (drill: ExerciseRecord): number =>
  estimateBlockSeconds({ sets: 1, restSeconds: 0, durationSeconds: drill.defaultDurationSeconds }, drill);
