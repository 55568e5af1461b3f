import { sum } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { RamadanSettings } from '../../../state/records/ramadan-settings';
import { activeRamadanSchedule } from '../../person/health/ramadan';
import { withGroupDuration } from './exercise-groups';
import { canBeShorter, FEWEST_ROUNDS, shorterBout, withSets } from './fewer-sets';

const LIGHTER_SHARE = 0.75;
const LIGHTER_RIR = 3;
const EASY_MODALITIES: readonly string[] = ['mobility', 'stretch', 'balance', 'rehab'];
const ROLES_WITHOUT_EXPOSURE: readonly (string | undefined)[] = ['warmup', 'cooldown', 'mobility'];

/**
 * The plan with fewer sets, more in reserve and less cardio, on a fasting day whose training is to be lighter. What is easy
 * already stays as it is.
 */
export function applyRamadanPlan(
  plan: SessionPlan,
  settings: RamadanSettings | undefined,
  now: string,
  timezone: string,
): SessionPlan {
  const isLightened = plan.ramadanDemand === 'lighter' || plan.focus === 'care';
  if (isLightened || activeRamadanSchedule(settings, now, timezone)?.demand !== 'lighter') return plan;
  const blocks = withLessWork(plan);
  if (blocks.every((block, place) => block === plan.blocks[place])) return plan;
  const { exerciseGroups, ...timed } = withGroupDuration({
    ...plan,
    blocks,
    reservedExposure: exposureOf(blocks),
    ramadanDemand: 'lighter',
  });
  return plan.exerciseGroups && exerciseGroups ? { ...timed, exerciseGroups } : timed;
}

export const planWithTrainingModes = (
  plan: SessionPlan,
  { ramadan, timezone }: Pick<AppState, 'ramadan' | 'timezone'>,
  now: string,
): SessionPlan => applyRamadanPlan(plan, ramadan, now, timezone);

/**
 * A quarter of all sets is left out, from the end on, so that two sets of each lift don't become a single one. Exercises in
 * rounds leave out the same ones, and cardio a quarter of its own time.
 */
function withLessWork({ blocks, exerciseGroups = [] }: SessionPlan): PlanBlock[] {
  const inRounds = new Set(exerciseGroups.flatMap(({ exerciseIds }) => exerciseIds));
  const works = blocks.map((block) => ({ block, exercise: exerciseOfWork(block) }));
  const sets = sum(
    works.map(({ block, exercise }) =>
      exercise && !isCardio(exercise) && !inRounds.has(exercise.id) ? block.sets : 0,
    ),
  );
  let tooMany = sets - Math.floor(sets * LIGHTER_SHARE);
  return works
    .reverse()
    .map(({ block, exercise }) => {
      if (!exercise) return block;
      if (inRounds.has(exercise.id)) {
        return easier(block, exercise, Math.max(1, Math.round(block.sets * LIGHTER_SHARE)));
      }
      if (isCardio(exercise)) return lessCardio(block, exercise);
      const most = block.sets - Math.max(1, Math.floor(block.sets * LIGHTER_SHARE));
      const fewer = Math.min(most, tooMany);
      tooMany -= fewer;
      return easier(block, exercise, block.sets - fewer);
    })
    .reverse();
}

/** Undefined where the block is no work, or easy already. */
function exerciseOfWork({ exerciseId, role = 'main', targetRir }: PlanBlock): ExerciseRecord | undefined {
  const exercise = exerciseById(exerciseId);
  if (!exercise || role !== 'main' || EASY_MODALITIES.includes(exercise.modality)) return undefined;
  // A lift that ends even earlier belongs to a lighter week, which has left out its sets already.
  return isCardio(exercise) || targetRir <= LIGHTER_RIR ? exercise : undefined;
}

const isCardio = ({ modality }: ExerciseRecord): boolean => modality === 'cardio';

function easier(block: PlanBlock, exercise: ExerciseRecord, sets: number): PlanBlock {
  const targetRir = Math.max(LIGHTER_RIR, block.targetRir);
  const isSame = sets === block.sets && targetRir === block.targetRir;
  return isSame ? block : withSets({ ...block, targetRir }, exercise, sets);
}

function lessCardio(block: PlanBlock, exercise: ExerciseRecord): PlanBlock {
  const { sets, durationSeconds } = block;
  if (sets > 1) {
    const fewest = Math.min(sets, FEWEST_ROUNDS);
    return easier(block, exercise, Math.max(fewest, Math.floor(sets * LIGHTER_SHARE)));
  }
  const excessMinutes = Math.floor(((durationSeconds ?? 0) * (1 - LIGHTER_SHARE)) / 60);
  return canBeShorter(block, exercise) ? shorterBout(block, excessMinutes * 60) : block;
}

function exposureOf(blocks: readonly PlanBlock[]): SessionPlan['reservedExposure'] {
  const exposure: SessionPlan['reservedExposure'] = {};
  for (const { exerciseId, role, sets } of blocks) {
    if (ROLES_WITHOUT_EXPOSURE.includes(role)) continue;
    for (const { muscleId, setCredit } of exerciseById(exerciseId)?.muscles ?? []) {
      exposure[muscleId] = (exposure[muscleId] ?? 0) + setCredit * sets;
    }
  }
  return exposure;
}
