/*
 * Finds a muscle's localized name in the catalog; an unknown id stands in for its own name.
 */
import type { LocalizedText } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';

export const muscleName = (muscleId: string): LocalizedText =>
  MUSCLES.find(({ id }) => id === muscleId)?.name ?? { ar: muscleId, en: muscleId };
