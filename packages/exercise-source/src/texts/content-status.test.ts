/*
 * Checks the verdicts that withContentStatus puts on a row: where its Arabic comes from, whether a
 * coach's review counts, and whether it belongs to the recommended core. The first row of each
 * table serves as a real sample. Made-up texts laid over the staple reach the language cases while
 * its other fields stay the same.
 */
import type { ContentStatus, ExerciseDraft } from '@velmo/exercise-catalog/making';
import { describe, expect, it } from 'vitest';
import { IMPORTED_EXERCISES } from '../import/imported-exercises';
import { careExercises } from '../tables/care/care-exercises';
import { stapleExercises } from '../tables/staples/staple-exercises';
import { withContentStatus } from './content-status';

/**
 * Destructuring an empty array gives undefined, so the check below stops the suite at once and
 * narrows all three to real rows.
 */
const [staple] = stapleExercises();
const [drill] = careExercises();
const [imported] = IMPORTED_EXERCISES;
if (!staple || !drill || !imported) throw new Error('An empty table');

const withTexts = (ar: string[], en: string[]): ExerciseDraft => ({ ...staple, instructions: { ar, en } });

describe('withContentStatus', () => {
  // Set 3 differs from Set three but has no Arabic letter, so it is englishSource. Stand with an
  // Arabic line after it differs from the English in length, 2 against 1, so it is authored.
  it.each<[string, ExerciseDraft, ContentStatus['arabic'], boolean]>([
    ['a staple', staple, 'authored', true],
    ['a drill that is never planned', drill, 'authored', false],
    ['an imported exercise', imported, 'authored', false],
    ['a copy of the English text', withTexts(['Stand tall'], ['Stand tall']), 'englishSource', false],
    ['the same Arabic text twice', withTexts(['اقف'], ['اقف']), 'englishSource', false],
    ['an Arabic text in Latin letters', withTexts(['Set 3'], ['Set three']), 'englishSource', false],
    ['one Arabic line more', withTexts(['Stand', 'اقف'], ['Stand']), 'authored', true],
  ])('judges %s', (_case, row, arabic, recommendedCore) => {
    expect(withContentStatus(row).contentStatus).toEqual({
      version: 'arabic-core-v1',
      arabic,
      nativeArabicReview: 'pending',
      techniqueReview: 'pending',
      recommendedCore,
    });
  });

  it('counts a coach’s review only when no further one is required', () => {
    const reviewOf = (technicalReviewRequired: boolean) =>
      withContentStatus({
        ...staple,
        reviewStatus: 'coachReviewed',
        provenance: { ...staple.provenance, technicalReviewRequired },
      }).contentStatus.techniqueReview;
    expect([reviewOf(true), reviewOf(false)]).toEqual(['pending', 'coachReviewed']);
  });
});
