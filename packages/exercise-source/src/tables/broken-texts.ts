import type { ExerciseDraft } from '@velmo/exercise-catalog/making';

/** For tests: the texts of an exercise that aren't whole sentences in the language they stand for. */
export function brokenTexts({ instructions, cues, mistakes }: Partial<ExerciseDraft>): string[] {
  const arabic = [...(instructions?.ar ?? []), cues?.ar ?? '', ...(mistakes?.ar ?? [])];
  const english = [...(instructions?.en ?? []), cues?.en ?? '', ...(mistakes?.en ?? [])];
  return [
    ...arabic.filter((text) => !/^[^a-z\d]+\.$/i.test(text)),
    ...english.filter((text) => !/^[A-Z][^\u0600-\u06ff]+\.$/.test(text)),
  ];
}
