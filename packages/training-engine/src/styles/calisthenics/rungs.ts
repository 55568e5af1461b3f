import type { EquipmentProfile } from '@velmo/contracts';
import {
  CALISTHENICS_KIT_TWINS,
  type CalisthenicsLadder,
  type ExerciseRecord,
  exerciseById,
  type LadderStep,
} from '@velmo/exercise-catalog';
import { isSafeWithKit } from './ladder-kit';

/** A step of a ladder, as this user at this place can train it. */
export type Rung = {
  readonly step: LadderStep;
  /** The exercise to plan: the step's own, or its twin where only that can be done. */
  readonly exerciseId: string;
  readonly isUsable: boolean;
  /** Whether the user goes past it without a loss. */
  readonly isSkipped: boolean;
  /** Whether the place has the kit, even if the exercise is ruled out for another reason. */
  readonly hasKit: boolean;
};

export type RungRules = {
  readonly equipment: EquipmentProfile;
  readonly weighted: boolean;
  /** Refuses exercises that the user can't do for other reasons than kit. */
  readonly eligible: (exercise: ExerciseRecord) => boolean;
};

/** What lies above a step: one to move to, one that waits, one that lacks kit, or nothing. */
export type NextRung =
  | { readonly kind: 'open'; readonly index: number }
  | { readonly kind: 'held' }
  | { readonly kind: 'noKit'; readonly exerciseId: string }
  | { readonly kind: 'none' };

export function readRungs({ steps }: CalisthenicsLadder, rules: RungRules): Rung[] {
  return steps.map((step) => {
    const ways = [step.exerciseId, CALISTHENICS_KIT_TWINS[step.exerciseId]]
      .flatMap((id) => (id === undefined ? [] : (exerciseById(id) ?? [])))
      .filter((exercise) => isSafeWithKit(exercise, rules.equipment));
    const doable = ways.find((exercise) => rules.eligible(exercise));
    const isOff = step.weighted === true && !rules.weighted;
    return {
      step,
      exerciseId: doable?.id ?? step.exerciseId,
      isUsable: doable !== undefined && !isOff,
      isSkipped: isOff || (!doable && (step.weighted === true || step.optional === true)),
      hasKit: ways.length > 0,
    };
  });
}

/** The highest usable step from `top` down to `bottom`; undefined when there is none. */
export function highestUsable(rungs: readonly Rung[], top: number, bottom = 0): number | undefined {
  for (let index = top; index >= bottom; index--) if (rungs[index]?.isUsable) return index;
  return undefined;
}

/** One step without kit can be climbed over, two can't. */
export function nextRung(rungs: readonly Rung[], from: number): NextRung {
  let missed: NextRung | undefined;
  for (const [index, rung] of rungs.entries()) {
    if (index <= from || rung.isSkipped) continue;
    if (rung.isUsable) return { kind: 'open', index };
    if (rung.hasKit) return { kind: 'held' };
    if (missed) return missed;
    missed = { kind: 'noKit', exerciseId: rung.step.exerciseId };
  }
  return missed ?? { kind: 'none' };
}
