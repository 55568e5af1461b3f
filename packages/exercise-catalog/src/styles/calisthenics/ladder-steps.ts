import type { CalisthenicsSkill } from '@velmo/contracts';
import { CALISTHENICS_LADDERS, type CalisthenicsLadder, type LadderStep } from './ladders';

export type LadderPlace = {
  readonly ladder: CalisthenicsLadder;
  readonly step: LadderStep;
  /** Counted from 0. */
  readonly index: number;
};

/** Exercises that do a step's work with other kit, by the step's exercise. */
export const CALISTHENICS_KIT_TWINS: Readonly<Record<string, string>> = Object.freeze({
  inverted_row: 'table_inverted_row',
});

/** The skills that a user can pick. */
export const CALISTHENICS_SKILLS: readonly CalisthenicsSkill[] = Object.freeze(
  CALISTHENICS_LADDERS.flatMap(({ skill }) => skill ?? []),
);

/** Share of its set credit that a hold keeps on a skill ladder. */
export const SKILL_HOLD_SET_SHARE = 0.5;

const PLACES: ReadonlyMap<string, LadderPlace> = new Map(
  CALISTHENICS_LADDERS.flatMap((ladder) =>
    ladder.steps.flatMap((step, index) => {
      const twin = CALISTHENICS_KIT_TWINS[step.exerciseId];
      const ids = twin ? [step.exerciseId, twin] : [step.exerciseId];
      return ids.map((id) => [id, { ladder, step, index }] as const);
    }),
  ),
);

export const calisthenicsLadder = (ladderId: string): CalisthenicsLadder | undefined =>
  CALISTHENICS_LADDERS.find(({ id }) => id === ladderId);

/** Where an exercise, or the one whose work it does, stands on a ladder. */
export const ladderStepOf = (exerciseId: string): LadderPlace | undefined => PLACES.get(exerciseId);
