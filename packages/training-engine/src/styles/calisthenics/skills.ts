import type { CalisthenicsSkill } from '@velmo/contracts';
import { CALISTHENICS_LADDERS } from '@velmo/exercise-catalog';

/** The most straight-arm skills that elbows and shoulders can take side by side. */
export const MAX_STRAIGHT_ARM_SKILLS = 2;

const STRAIGHT_ARM_SKILLS: ReadonlySet<string | undefined> = new Set(
  CALISTHENICS_LADDERS.filter(({ steps }) => steps.some(({ straightArm }) => straightArm)).flatMap(
    ({ skill }) => skill ?? [],
  ),
);

export const isStraightArmSkill = (skill: CalisthenicsSkill): boolean => STRAIGHT_ARM_SKILLS.has(skill);
