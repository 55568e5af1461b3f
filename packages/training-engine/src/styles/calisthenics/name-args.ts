import { exerciseById } from '@velmo/exercise-catalog';

/** An exercise's names as the arguments of a text: `toAr` and `toEn` for the role "to". */
export function nameArgs(role: 'from' | 'to' | 'next' | 'name', exerciseId: string): Record<string, string> {
  const name = exerciseById(exerciseId)?.name;
  return { [`${role}Ar`]: name?.ar ?? exerciseId, [`${role}En`]: name?.en ?? exerciseId };
}
