import type { ExerciseDraft } from './exercise';
import { normalizeSearch } from './normalize-search';

/**
 * The words of an exercise's names and aliases, folded as typed words are. A word that stands inside another is left
 * out: whoever looks for it finds the longer one.
 */
export function nameText({ name, aliases }: Pick<ExerciseDraft, 'name' | 'aliases'>): string {
  const words = [...new Set(normalizeSearch([name.ar, name.en, ...aliases].join(' ')).split(/\s+/))];
  return words.filter((word) => !words.some((other) => other !== word && other.includes(word))).join(' ');
}
