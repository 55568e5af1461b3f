import type { MuscleId, PainRegion } from '@velmo/contracts';
import type { BodyDemand, ExerciseRecord, Joint } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  estimateBlockSeconds,
  needsFloor,
  olderAdult,
  type PlanBlock,
  type ReasonToken,
} from '@velmo/training-engine';
import type { Today } from '../today';

/** A drill that is held or repeated for a while. */
export function drillBlock(
  exercise: ExerciseRecord,
  role: PlanBlock['role'],
  reasons: readonly ReasonToken[],
  sets = 1,
): PlanBlock {
  const block = {
    exerciseId: exercise.id,
    sets,
    repRange: [0, 0] as [number, number],
    restSeconds: 0,
    targetRir: 5,
    suggestedLoadKg: null,
    durationSeconds: exercise.defaultDurationSeconds,
  };
  return {
    ...block,
    estimatedSeconds: estimateBlockSeconds(block, exercise),
    sidePolicy: exercise.unilateral ? 'both' : 'bilateral',
    reasons: [...reasons],
    ...(role && { role }),
  };
}

/**
 * The drills of a role, without those that strain an injury. Who is older, or looks after a painful area, gets the
 * gentle ones.
 */
export function drillsOfRole(
  { adjustments, eligible, profile, now }: Today,
  role: ExerciseRecord['sessionRole'],
): ExerciseRecord[] {
  const injured = adjustments.flatMap(({ kind, regions }) => (kind === 'injury' ? regions : []));
  const drills = eligible.filter(
    (drill) => drill.sessionRole === role && !injured.some((region) => strains(drill, region)),
  );
  const needsGentle = olderAdult(profile, now) || activeCareMode(profile) !== null;
  return needsGentle ? drills.filter(isGentle) : drills;
}

/** A drill's movement doesn't tell what it loads: a deep lunge that loosens the hips is no lunge to the planner. */
const strains = (drill: ExerciseRecord, region: PainRegion): boolean =>
  STRAINS[region].joints.some((joint) => drill.joints?.includes(joint)) ||
  STRAINS[region].demands.some((demand) => drill.demands.includes(demand));

type Strains = { readonly joints: readonly Joint[]; readonly demands: readonly BodyDemand[] };

const STRAINS: Readonly<Record<PainRegion, Strains>> = {
  knee: { joints: ['knees'], demands: ['deepKneeBend', 'kneeling'] },
  shoulder: { joints: ['shoulders'], demands: ['hanging', 'weightOnHands'] },
  lower_back: { joints: ['lumbar'], demands: ['loadedSpine'] },
  elbow: { joints: [], demands: ['hanging', 'weightOnHands'] },
  wrist: { joints: ['wrists'], demands: ['hanging', 'weightOnHands'] },
  hip: { joints: ['hips'], demands: ['deepKneeBend'] },
  neck: { joints: ['neck'], demands: [] },
  ankle: { joints: ['ankles'], demands: ['deepKneeBend'] },
};

/** Nobody has to get down to the floor to warm up, or to loosen up in a deep squat or hanging from their hands. */
const isGentle = (drill: ExerciseRecord): boolean =>
  !drill.demands.includes('deepKneeBend') &&
  !(drill.sessionRole === 'warmup' && needsFloor(drill)) &&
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
      const targets = targetsOf(drill);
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
    for (const muscle of targetsOf(next)) covered.add(muscle);
    time -= secondsOfDrill(next);
    left = left.filter((drill) => drill !== next);
  }
  return chosen;
}

const secondsOfDrill = (drill: ExerciseRecord): number =>
  estimateBlockSeconds({ sets: 1, restSeconds: 0, durationSeconds: drill.defaultDurationSeconds }, drill);

const targetsOf = ({ muscles }: ExerciseRecord): MuscleId[] =>
  muscles.filter(({ role }) => role === 'direct').map(({ muscleId }) => muscleId);
