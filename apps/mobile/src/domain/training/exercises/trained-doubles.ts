import { remembered, type SetEvent, steady } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';

/**
 * The exercises that the user has logged, and that lists show to nobody else, since a better one is the same: what was
 * lifted, and what comes next, stands with these.
 */
export const trainedDoubles = remembered(
  steady(
    (sets: readonly SetEvent[]): ReadonlySet<string> => {
      const trained = new Set(sets.map(({ exerciseId }) => exerciseId));
      return new Set([...trained].filter((id) => exerciseById(id)?.doubleOf));
    },
    (before, after) => before.size === after.size && [...after].every((id) => before.has(id)),
  ),
);
