import type { MuscleId, PainRegion, ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import type { MovementPattern } from '@velmo/exercise-catalog';
import { PAIN_REGION_PATTERNS } from '../basics/pain-region-patterns';
import { activeProgramAdjustments } from './program-adjustments';
import { USUAL_WEEKLY_TARGET, withCurrentWeeklyTargets } from './weekly-targets';

export const FOCUS_PRIORITY_FACTOR = 1.5;
export const FOCUS_TARGET_FACTOR = 1.35;
/** The fewest weekly sets that a focus adds. */
export const FOCUS_MIN_EXTRA_SETS = 2;
export const REDUCE_FACTOR = 0.6;

const HIGHEST_PRIORITY = 2;
const LOWEST_PRIORITY = 0.5;
const FEWEST_SETS = 2;

/** What the active adjustments of a profile ask for together. */
export type ProgramAdjustmentEffects = {
  readonly active: readonly ProgramAdjustment[];
  readonly focus: ReadonlySet<MuscleId>;
  readonly lagging: ReadonlySet<MuscleId>;
  readonly reduced: ReadonlySet<MuscleId>;
  readonly avoidedExerciseIds: ReadonlySet<string>;
  readonly injuredRegions: ReadonlySet<PainRegion>;
  /** In which the injured regions hurt, as far as the user has said. */
  readonly painfulExerciseIds: ReadonlySet<string>;
  /** The movements that load an injured region. */
  readonly restrictedPatterns: ReadonlySet<MovementPattern>;
  /** When each muscle was first said to lag. */
  readonly laggingSince: ReadonlyMap<MuscleId, string>;
};

type Adjusted = Pick<TrainingProfile, 'programAdjustments'>;

/** A muscle that is to be trained both more and less stays as it is, and is in none of the sets. */
export function programAdjustmentEffects(profile: Adjusted, now: string): ProgramAdjustmentEffects {
  const active = activeProgramAdjustments(profile, now);
  const ofKind = (kind: ProgramAdjustment['kind']) => active.filter((each) => each.kind === kind);
  const musclesOf = (kind: ProgramAdjustment['kind']) => ofKind(kind).flatMap(({ muscles }) => muscles);

  const more = new Set([...musclesOf('focusMuscle'), ...musclesOf('laggingMuscle')]);
  const less = new Set(musclesOf('reduceMuscle'));
  const undisputed = (muscles: readonly MuscleId[]) =>
    new Set(muscles.filter((muscle) => !(more.has(muscle) && less.has(muscle))));
  const injuredRegions = new Set(ofKind('injury').flatMap(({ regions }) => regions));
  return {
    active,
    focus: undisputed(musclesOf('focusMuscle')),
    lagging: undisputed(musclesOf('laggingMuscle')),
    reduced: undisputed([...less]),
    avoidedExerciseIds: new Set(ofKind('avoidExercise').flatMap(({ exerciseIds }) => exerciseIds)),
    injuredRegions,
    painfulExerciseIds: new Set(ofKind('injury').flatMap(({ exerciseIds }) => exerciseIds)),
    restrictedPatterns: new Set([...injuredRegions].flatMap((region) => PAIN_REGION_PATTERNS[region])),
    laggingSince: firstStarts(ofKind('laggingMuscle')),
  };
}

/** The muscles to train first: those in focus, then those that lag. */
export const priorityMuscles = ({
  focus,
  lagging,
}: Pick<ProgramAdjustmentEffects, 'focus' | 'lagging'>): Set<MuscleId> => new Set([...focus, ...lagging]);

/** The profile as the planner is to read it while its adjustments run. */
export function applyProgramAdjustments(profile: TrainingProfile, now: string): TrainingProfile {
  const current = withCurrentWeeklyTargets(profile);
  const effects = programAdjustmentEffects(current, now);
  if (effects.active.length === 0) return current;

  const musclePriority = { ...current.musclePriority };
  const weeklyTargets = { ...current.weeklyTargets };
  for (const muscle of priorityMuscles(effects)) {
    const { [muscle]: priority = 1 } = musclePriority;
    const { [muscle]: target = USUAL_WEEKLY_TARGET } = weeklyTargets;
    musclePriority[muscle] = Math.max(priority, Math.min(HIGHEST_PRIORITY, priority * FOCUS_PRIORITY_FACTOR));
    weeklyTargets[muscle] = Math.max(target + FOCUS_MIN_EXTRA_SETS, Math.round(target * FOCUS_TARGET_FACTOR));
  }
  for (const muscle of effects.reduced) {
    const { [muscle]: priority = 1 } = musclePriority;
    const { [muscle]: target = USUAL_WEEKLY_TARGET } = weeklyTargets;
    // The floors hold back a reduction; they never raise what is lower already.
    musclePriority[muscle] = Math.min(priority, Math.max(LOWEST_PRIORITY, priority * REDUCE_FACTOR));
    weeklyTargets[muscle] = Math.min(target, Math.max(FEWEST_SETS, Math.round(target * REDUCE_FACTOR)));
  }
  return {
    ...current,
    musclePriority,
    weeklyTargets,
    excludedExerciseIds: withAdded(current.excludedExerciseIds, effects.avoidedExerciseIds),
    restrictedPatterns: withAdded(current.restrictedPatterns, effects.restrictedPatterns),
  };
}

const withAdded = (listed: readonly string[], added: ReadonlySet<string>): string[] => [
  ...listed,
  ...[...added].filter((id) => !listed.includes(id)),
];

function firstStarts(adjustments: readonly ProgramAdjustment[]): Map<MuscleId, string> {
  const starts = new Map<MuscleId, string>();
  for (const { muscles, startsAtUtc } of adjustments) {
    for (const muscle of muscles) {
      const first = starts.get(muscle);
      if (first === undefined || Date.parse(startsAtUtc) < Date.parse(first)) starts.set(muscle, startsAtUtc);
    }
  }
  return starts;
}
