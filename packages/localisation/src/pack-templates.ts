/** English texts with gaps, such as "{value0} of {value1} sets", ready to be found by a text that fills them. */
export type TemplateIndex = ReadonlyMap<string, readonly Template[]>;

export const hasGaps = (english: string): boolean => english.includes('{value') && english.search(GAP) >= 0;

/** Indexes translations by the edge of their English, so that a text is compared with few of them. */
export function indexTemplates(
  messages: readonly (readonly [english: string, target: string])[],
): TemplateIndex {
  const templates = messages
    .map(([english, target]) => compile(english, target))
    .filter(hasFixedWord)
    .sort((a, b) => b.fixedLength - a.fixedLength);
  const index = new Map<string, Template[]>();
  for (const [rank, template] of templates.entries()) {
    const edge = edgeOf(template);
    const group = index.get(edge) ?? [];
    group.push({ ...template, rank });
    index.set(edge, group);
  }
  return index;
}

/**
 * Translates a text by the template that fits it, the one with the most fixed text if there are several.
 * What fills the gaps is translated by itself where it can be.
 */
export function fillTemplate(
  text: string,
  index: TemplateIndex,
  translateValue: (value: string) => string | undefined,
): string | undefined {
  const best = bestTemplate(text, index);
  const values = best && valuesIn(text, best.pieces);
  if (!values) return undefined;

  return best.target.replace(GAP, (_, slot: string) => {
    const value = values[best.slots.indexOf(slot)] ?? '';
    const isEnglishPlural = best.suffixSlots.includes(slot) && (value === 's' || value === 'es');
    return isEnglishPlural ? '' : (translateValue(value) ?? value);
  });
}

/** The template that fits a text, and its translation, their gaps still open. */
export function openTemplate(text: string, index: TemplateIndex) {
  const best = bestTemplate(text, index);
  return best && { english: best.pieces.join('{}'), target: best.target };
}

const bestTemplate = (text: string, index: TemplateIndex): Template | undefined =>
  edgesOf(text)
    .flatMap((edge) => index.get(edge)?.find(({ pieces }) => valuesIn(text, pieces)) ?? [])
    .sort((a, b) => a.rank - b.rank)[0];

type Template = {
  /** The text around the gaps: one piece more than there are gaps. */
  readonly pieces: readonly string[];
  /** The number of each gap. */
  readonly slots: readonly string[];
  /** Gaps that end a word, where English puts the "s" of a plural. */
  readonly suffixSlots: readonly string[];
  readonly target: string;
  /** The length of all pieces. */
  readonly fixedLength: number;
  /** Its place among all templates, those with the most fixed text first. */
  readonly rank: number;
};

const GAP = /\{value(\d+)\}/g;
const EDGE_LENGTH = 3;

function compile(english: string, target: string): Template {
  const parts = english.split(GAP);
  const pieces = parts.filter((_, index) => index % 2 === 0);
  const slots = parts.filter((_, index) => index % 2 === 1);
  const suffixSlots = slots.filter((_, index) => /[A-Za-z]$/.test(pieces[index] ?? ''));
  return { pieces, slots, suffixSlots, target, fixedLength: pieces.join('').length, rank: 0 };
}

/** A template of gaps and single characters would fit almost any text. */
function hasFixedWord({ pieces }: Template): boolean {
  const longest = pieces.reduce((best, piece) => (piece.length > best.length ? piece : best));
  return longest.trim().length >= 2;
}

/** How the template begins, or else how it ends, or else nothing. */
function edgeOf({ pieces }: Template): string {
  const first = pieces[0] ?? '';
  const last = pieces[pieces.length - 1] ?? '';
  if (first.length >= EDGE_LENGTH) return beginning(first);
  return last.length >= EDGE_LENGTH ? ending(last) : '';
}

const edgesOf = (text: string): string[] => [beginning(text), ending(text), ''];
const beginning = (text: string): string => `${text.slice(0, EDGE_LENGTH)}…`;
const ending = (text: string): string => `…${text.slice(-EDGE_LENGTH)}`;

/** What stands in the gaps, each as short as it can be, or nothing when the text doesn't fit. */
function valuesIn(text: string, pieces: readonly string[]): string[] | undefined {
  const first = pieces[0] ?? '';
  const last = pieces[pieces.length - 1] ?? '';
  const end = text.length - last.length;
  if (end < first.length || !text.startsWith(first) || !text.endsWith(last)) return undefined;

  const values: string[] = [];
  let start = first.length;
  for (const piece of pieces.slice(1, -1)) {
    const found = text.indexOf(piece, start);
    if (found < 0 || found + piece.length > end) return undefined;
    values.push(text.slice(start, found));
    start = found + piece.length;
  }
  values.push(text.slice(start, end));
  return values;
}
