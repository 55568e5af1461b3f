import { sum } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { estimateBlockSeconds, type PlanBlock, type SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { RamadanSettings } from '../../../state/records/ramadan-settings';
import { activeRamadanSchedule } from '../../person/health/ramadan';
import { withGroupDuration } from './exercise-groups';

const LIGHTER_SHARE = 0.75;
const LIGHTER_RIR = 3;
const EASY_MODALITIES: readonly string[] = ['mobility', 'stretch', 'balance', 'rehab'];
const ROLES_WITHOUT_EXPOSURE: readonly (string | undefined)[] = ['warmup', 'cooldown', 'mobility'];

/** The plan with fewer sets and more in reserve, on a fasting day whose training is to be lighter. */
export function applyRamadanPlan(
  plan: SessionPlan,
  settings: RamadanSettings | undefined,
  now: string,
  timezone: string,
): SessionPlan {
  const isLightened = plan.ramadanDemand === 'lighter' || plan.focus === 'care';
  if (isLightened || activeRamadanSchedule(settings, now, timezone)?.demand !== 'lighter') return plan;
  const blocks = withFewerSets(plan).map(easier);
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
 * rounds leave out the same ones.
 */
function withFewerSets({ blocks, exerciseGroups = [] }: SessionPlan): readonly PlanBlock[] {
  const inRounds = new Set(exerciseGroups.flatMap(({ exerciseIds }) => exerciseIds));
  const alone = blocks.filter((block) => isWork(block) && !inRounds.has(block.exerciseId));
  const sets = sum(alone.map((block) => block.sets));
  let tooMany = sets - Math.floor(sets * LIGHTER_SHARE);
  return [...blocks]
    .reverse()
    .map((block) => {
      if (!isWork(block)) return block;
      if (inRounds.has(block.exerciseId)) {
        return { ...block, sets: Math.max(1, Math.round(block.sets * LIGHTER_SHARE)) };
      }
      const most = block.sets - Math.max(1, Math.floor(block.sets * LIGHTER_SHARE));
      const fewer = Math.min(most, tooMany);
      tooMany -= fewer;
      return { ...block, sets: block.sets - fewer };
    })
    .reverse();
}

function isWork({ exerciseId, role = 'main', targetRir }: PlanBlock): boolean {
  const exercise = exerciseById(exerciseId);
  // What ends even earlier belongs to a lighter week, which has left out its sets already.
  const isEasy = EASY_MODALITIES.includes(exercise?.modality ?? '') || targetRir > LIGHTER_RIR;
  return exercise !== undefined && role === 'main' && !isEasy;
}

function easier(block: PlanBlock): PlanBlock {
  const exercise = exerciseById(block.exerciseId);
  if (!exercise || !isWork(block)) return block;
  const { sets, durationSeconds } = block;
  // One long ride has no sets to leave out.
  const isRide = exercise.modality === 'cardio' && sets === 1 && durationSeconds !== null;
  const changed = {
    ...block,
    targetRir: Math.max(LIGHTER_RIR, block.targetRir),
    ...(isRide && { durationSeconds: 60 * Math.ceil((durationSeconds * LIGHTER_SHARE) / 60) }),
  };
  return { ...changed, estimatedSeconds: estimateBlockSeconds(changed, exercise) };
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
