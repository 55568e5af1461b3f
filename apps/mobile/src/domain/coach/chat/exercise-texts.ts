import type { LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';

/** An exercise that the catalog lacks is called by its id. */
export const nameOf = (exerciseId: string): LocalizedText =>
  exerciseById(exerciseId)?.name ?? { ar: exerciseId, en: exerciseId };

export const quoted = ({ ar, en }: LocalizedText): LocalizedText => ({ ar: `«${ar}»`, en: `“${en}”` });
