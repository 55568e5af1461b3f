import type { LocalizedText } from '@velmo/contracts';
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { withAnatomy } from './anatomy';
import { withStretchTargets } from './stretch-targets';

/** Withholds what an exercise can't rightly say of itself, and names what drills and stretches work on. */
export function correctContent(row: ExerciseDraft): ExerciseDraft {
  return withStretchTargets(withAnatomy(withholdTexts(withoutGuessedMuscles(row)), row));
}

/** As long as nobody knows the movement, nobody knows its muscles. */
function withoutGuessedMuscles(row: ExerciseDraft): ExerciseDraft {
  const unidentified = row.reviewStatus === 'sourceImported' && row.pattern === 'source_unspecified';
  return unidentified ? { ...row, muscles: [] } : row;
}

function withholdTexts(row: ExerciseDraft): ExerciseDraft {
  if (row.reviewStatus !== 'sourceImported') return row;
  if (!PLACEHOLDER.test(row.instructions.en.join(' '))) return row;

  const { setup: _setup, breathing: _breathing, mistakes: _mistakes, ...rest } = row;
  return {
    ...rest,
    muscles: [],
    steps: { ar: [], en: [] },
    cues: { ar: '', en: '' },
    contentWarnings: [CONTENT_WARNING],
  };
}

/** What sources carry where nobody wrote a description. */
const PLACEHOLDER = /custom description created by|^\s*\.\s*$/i;

const CONTENT_WARNING: LocalizedText = {
  ar: 'شرح المصدر ناقص أو فيه تعارض بين اسم الحركة وطريقتها. الشرح مخفي لحد ما يتراجع؛ استخدم تمرين معروف من المكتبة.',
  en: 'The source description is incomplete or conflicts with the movement name. Instructions are withheld pending review; use a known exercise from the library.',
};
