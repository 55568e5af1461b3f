import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { GYM_NAMES } from '@velmo/exercise-catalog/making';

/**
 * Lends the texts of the app's own exercises to imported ones of the same name and movement. The first of
 * several exercises with one name lends them.
 */
export function authoredInstructionLookup(
  authored: readonly ExerciseDraft[],
): (row: ExerciseDraft) => ExerciseDraft {
  const byName = new Map([...authored].reverse().map((row) => [nameKey(row), row]));

  return (row) => {
    if (row.reviewStatus !== 'sourceImported') return row;
    const twin = byName.get(nameKey(row));
    return twin?.pattern === row.pattern ? { ...row, ...textsOf(twin) } : row;
  };
}

/** A movement has one key, whether it goes by its gym name or by the app's plain one. */
const nameKey = ({ name }: ExerciseDraft): string =>
  GYM_NAME_KEYS.reduce((text, [gymName, key]) => text.replace(gymName, key), name.en.toLowerCase())
    .replace(/[^a-z0-9]+/g, ' ')
    .trim();

const GYM_NAME_KEYS = Object.entries(GYM_NAMES).map(
  ([key, gymName]) => [new RegExp(gymName), ` ${key.toLowerCase()} `] as const,
);

function textsOf({ instructions, steps, setup, cues, breathing, mistakes }: ExerciseDraft) {
  return {
    instructions,
    cues,
    ...(steps && { steps }),
    ...(setup && { setup }),
    ...(breathing && { breathing }),
    ...(mistakes && { mistakes }),
  };
}
