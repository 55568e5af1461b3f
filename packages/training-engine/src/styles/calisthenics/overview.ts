import {
  CALISTHENICS_LADDERS,
  type CalisthenicsLadder,
  type LadderStep,
  ladderStepOf,
} from '@velmo/exercise-catalog';
import { clamp } from '../../basics/numbers';
import { type WeightedTwin, weightedTwinLevel } from './bodyweight-load';
import type { LadderPosition } from './ladder-position';
import { type LadderInput, ladderPositions } from './ladder-positions';
import { calisthenicsSettings } from './settings';
import { calisthenicsStepSpec } from './step-spec';

export type LadderOverview = {
  readonly ladder: CalisthenicsLadder;
  readonly position: LadderPosition;
  readonly current: LadderStep;
  readonly next: LadderStep | null;
  /** The best result as a share of the exit, 0 to 1. */
  readonly progress: number;
  readonly weightedTwin?: WeightedTwin;
};

/** Every ladder that the user trains, with the step they are on and the one to come. */
export function calisthenicsOverview(
  input: LadderInput & { readonly bodyweightKg?: number | null | undefined },
): LadderOverview[] {
  const { profile, now, events, bodyweightKg } = input;
  const positions = ladderPositions(input);
  const { skills } = calisthenicsSettings(profile, now);
  return CALISTHENICS_LADDERS.filter(({ skill }) => !skill || skills.includes(skill)).map((ladder) => {
    const position = positions[ladder.id];
    const current = calisthenicsStepSpec(ladder.id, position.step, position.focus);
    const weightedTwin = weightedTwinLevel(events, position.exerciseId, now, bodyweightKg);
    return {
      ladder,
      position,
      current,
      next: nextStep(position),
      progress: clamp((position.best ?? 0) / current.exit, 0, 1),
      ...(weightedTwin && { weightedTwin }),
    };
  });
}

function nextStep({ ladder, step, focus, nextExerciseId = '' }: LadderPosition): LadderStep | null {
  const next = ladderStepOf(nextExerciseId);
  return next && next.index > step ? calisthenicsStepSpec(ladder, next.index, focus) : null;
}
