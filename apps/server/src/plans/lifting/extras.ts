import type { MuscleId } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  type ExerciseGroup,
  type PlanBlock,
  resolveTrainingFormula,
  resolveTrainingMix,
} from '@velmo/training-engine';
import { carePrimers } from '../care-session';
import { cardioBlock } from '../light/cardio-session';
import { circuitFor } from '../light/circuit';
import { mobilityBlocks } from '../light/drill-sessions';
import { chooseDrills, drillBlock } from '../light/drills';
import type { Today } from '../today';

/** What the user's mix puts around the lifting. */
export type Extras = {
  readonly before: readonly PlanBlock[];
  readonly after: readonly PlanBlock[];
  readonly exerciseGroups: readonly ExerciseGroup[];
};

const SHORTEST_FINISHER_MINUTES = 5;

export function extrasAround(liftedIds: readonly string[], today: Today): Extras {
  const { profile, now } = today;
  const mix = resolveTrainingMix(profile, now);
  const finisherMinutes = resolveTrainingFormula(profile, now).cardioFinisherMinutes;
  const muscles = [...new Set(liftedIds.flatMap(targetsOf))];
  const circuit =
    mix.functionalBlockMinutes > 0
      ? circuitFor(today, mix.functionalBlockMinutes * 60, 'functional', liftedIds)
      : undefined;
  const finisher =
    finisherMinutes >= SHORTEST_FINISHER_MINUTES ? cardioBlock(today, 'zone2', finisherMinutes) : null;
  const primers = activeCareMode(profile)?.plan === 'alongside' ? carePrimers(today) : [];
  return {
    before: [...drills('warmup', 'WARMUP_BLOCK', mix.warmupMinutes, muscles, today), ...primers],
    after: [
      ...(circuit?.blocks ?? []),
      ...(finisher
        ? [
            {
              ...finisher,
              role: 'finisher' as const,
              reasons: [{ code: 'CARDIO_FINISHER' }, ...finisher.reasons],
            },
          ]
        : []),
      ...(mix.mobilityBlockMinutes > 0
        ? mobilityBlocks(today, mix.mobilityBlockMinutes * 60, 'mobility')
        : []),
      ...drills('cooldown', 'COOLDOWN_BLOCK', mix.cooldownMinutes, muscles, today),
    ],
    exerciseGroups: circuit?.exerciseGroups ?? [],
  };
}

/** For the muscles that the session is about. */
function drills(
  role: 'warmup' | 'cooldown',
  code: string,
  minutes: number,
  muscles: readonly MuscleId[],
  today: Today,
): PlanBlock[] {
  const candidates = today.eligible.filter(({ sessionRole }) => sessionRole === role);
  return chooseDrills(today, candidates, minutes * 60, muscles).map((drill) =>
    drillBlock(drill, role, [{ code }]),
  );
}

const targetsOf = (exerciseId: string): MuscleId[] =>
  (exerciseById(exerciseId)?.muscles ?? [])
    .filter(({ role }) => role === 'direct')
    .map(({ muscleId }) => muscleId);
