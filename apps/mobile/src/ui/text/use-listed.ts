import { useDisplay } from '../../display/display-context';

/** Names as a sentence lists them: "chest, lats and biceps", and «الصدر والمجنص والباي». */
export function useListed(): (names: readonly string[]) => string {
  const { text } = useDisplay();
  return (names) =>
    [names.slice(0, -1).join(text(' و', ', ')), ...names.slice(-1)].filter(Boolean).join(text(' و', ' and '));
}
