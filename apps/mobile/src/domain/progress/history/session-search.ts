import type { LocalizedText } from '@velmo/contracts';
import { exerciseById, exercisesCalled, normalizeSearch } from '@velmo/exercise-catalog';
import type { SessionSummary } from './session-summaries';

/** A history that can be searched by the titles that the user sees, and by the names of its exercises. */
export function searchableHistory(
  summaries: readonly SessionSummary[],
  name: (text: LocalizedText) => string,
): (query: string) => readonly SessionSummary[] {
  const titles = new Map(
    summaries.map(({ session: { plan } }) => [plan.title, normalizeSearch(name(plan.title))]),
  );
  const ids = new Set(summaries.flatMap(({ exercises }) => exercises));
  const exercises = [...ids].flatMap((id) => exerciseById(id) ?? []);
  return (query) => {
    const typed = normalizeSearch(query);
    const called = new Set(exercisesCalled(query, exercises).map(({ id }) => id));
    return summaries.filter(
      (summary) =>
        titles.get(summary.session.plan.title)?.includes(typed) ||
        summary.exercises.some((id) => called.has(id)),
    );
  };
}
