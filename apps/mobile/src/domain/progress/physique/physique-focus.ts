import type { MuscleId, PhysiqueCheckResult, ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import { directMuscles, EXERCISES } from '@velmo/exercise-catalog';
import {
  activeProgramAdjustments,
  endAdjustment,
  isAdjustmentActive,
  newProgramAdjustment,
  pruneProgramAdjustments,
  sparedMuscles,
  weeklySetsByMuscle,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { PhysiqueCheckRecord } from '../../../state/records/physique';
import { weeklySetTargets } from '../strength/muscle-work';

/** A muscle that photos show behind the others, with the sets that it gets. */
export type FocusCandidate = PhysiqueCheckResult['lagging'][number] & {
  readonly weeklySets: number;
  /** The weekly sets that suit the user now, as Progress shows them. */
  readonly target: number;
  readonly underTrained: boolean;
};

const MOST_MUSCLES = 2;

/** The muscles of a check-in that the program could train more: clearly seen, and not spared by the user. */
export function focusCandidates(
  { result }: Pick<PhysiqueCheckRecord, 'result'>,
  state: Pick<AppState, 'id' | 'sets' | 'sessions' | 'profile'>,
  now: string,
): FocusCandidate[] {
  if (!result.canAssess) return [];
  const spared = sparedMuscles(state.profile, now);
  const weeklySets = weeklySetsByMuscle(state.sets, state.id, now);
  const targets = weeklySetTargets(state, now);
  return result.lagging
    .filter(({ muscle, confidence }) => {
      const reading = result.muscles.find((read) => read.muscle === muscle);
      return confidence !== 'low' && reading?.visibility === 'clear' && !spared.includes(muscle);
    })
    .slice(0, MOST_MUSCLES)
    .map((lagging) => {
      const sets = weeklySets[lagging.muscle] ?? 0;
      const target = targets[lagging.muscle];
      return { ...lagging, weeklySets: sets, target, underTrained: sets < target };
    });
}

/** A focus lasts beyond the next photos, so that they can show it. */
export const focusWeeks = ({ everyWeeks }: { readonly everyWeeks: number }): number =>
  Math.min(8, Math.max(4, everyWeeks + 2));

/** The profile with a focus on some muscles, in place of the one that earlier photos led to. */
export function applyPhysiqueFocus(
  profile: TrainingProfile,
  muscles: readonly MuscleId[],
  weeks: number,
  now: string,
): { readonly adjustment: ProgramAdjustment; readonly profile: TrainingProfile } | null {
  const chosen = [...new Set(muscles)].slice(0, MOST_MUSCLES);
  const adjustment = newProgramAdjustment(
    { kind: 'laggingMuscle', muscles: chosen, exerciseIds: [], regions: [], weeks },
    { now, source: 'physique' },
  );
  if (!adjustment) return null;
  const others = (profile.programAdjustments ?? []).map((earlier) =>
    earlier.source === 'physique' && isAdjustmentActive(earlier, now) ? endAdjustment(earlier, now) : earlier,
  );
  return {
    adjustment,
    profile: { ...profile, programAdjustments: pruneProgramAdjustments([...others, adjustment], now) },
  };
}

export const activePhysiqueFocus = (
  profile: Pick<TrainingProfile, 'programAdjustments'>,
  now: string,
): ProgramAdjustment | null =>
  activeProgramAdjustments(profile, now).find(({ source }) => source === 'physique') ?? null;

/** Well-known exercises that train a muscle directly. */
export const directExercisesFor = (muscleId: MuscleId, count = 3): string[] =>
  EXERCISES.filter((exercise) => exercise.staple && directMuscles(exercise).includes(muscleId))
    .slice(0, count)
    .map(({ id }) => id);
