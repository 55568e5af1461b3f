import type { NamePhrase } from './tables';

type Language = 'ar' | 'eg';
type ArabicNames = { readonly ar: string; readonly arEG?: string };

/** What a food's Arabic names are put together from. */
export type Phrasebook = ReadonlyMap<string, readonly NamePhrase[]>;

export function phrasebookOf(phrases: readonly NamePhrase[]): Phrasebook {
  const book = new Map<string, NamePhrase[]>();
  for (const phrase of phrases) book.set(phrase.p, [...(book.get(phrase.p) ?? []), phrase]);
  return book;
}

/** The Arabic names of a USDA food, or nothing when a piece of its name isn't in the phrasebook. */
export function arabicNamesOf(usdaName: string, group: string, book: Phrasebook): ArabicNames | undefined {
  const phrases = phrasesIn(piecesOf(usdaName), group, book);
  if (!phrases) return undefined;
  const ar = nameIn('ar', phrases);
  const arEG = nameIn('eg', phrases);
  return arEG === ar ? { ar } : { ar, arEG };
}

function piecesOf(name: string): string[] {
  return name
    .toLowerCase()
    .replace(/\((?:includes?|may contain|may have)[^)]*\)/g, '')
    .replace(/\s+/g, ' ')
    .trim()
    .replace(/[.,]$/, '')
    .split(',')
    .map((piece) => piece.trim());
}

/** The longest phrase from the left, then the longest behind it; the first is the head, no later one is. */
function phrasesIn(pieces: readonly string[], group: string, book: Phrasebook): NamePhrase[] | undefined {
  const found: NamePhrase[] = [];
  let start = 0;
  while (start < pieces.length) {
    let end = pieces.length;
    let phrase: NamePhrase | undefined;
    for (; end > start && !phrase; end -= 1) {
      phrase = phraseFor(pieces.slice(start, end).join(', '), group, found.length === 0, book);
    }
    if (!phrase) return undefined;
    found.push(phrase);
    start = end + 1;
  }
  return found;
}

/** A phrase for the food's own group goes before one for all. */
function phraseFor(text: string, group: string, isFirst: boolean, book: Phrasebook): NamePhrase | undefined {
  const fitting = (book.get(text) ?? []).filter(({ at }) => (at === 'head') === isFirst);
  return (
    fitting.find((phrase) => phrase.in?.split(',').includes(group)) ??
    fitting.find((phrase) => phrase.in === undefined)
  );
}

function nameIn(language: Language, phrases: readonly NamePhrase[]): string {
  const at = (place: NamePhrase['at']) => phrases.filter((phrase) => phrase.at === place);
  const before = at('before');
  const first = before[0] ?? phrases[0];
  const isFeminine = first?.fem?.split(',').includes(language) ?? false;
  const head = phrases[0] ? headName(phrases[0], language, before.length > 0) : '';
  const noun = before.reduceRight((rest, phrase) => {
    const name = textOf(phrase, language, false);
    return name.includes('~') ? name.replace('~', rest) : `${name} ${rest}`;
  }, head);
  const described = [...at('after'), ...at('end')].reduce((name, phrase) => {
    const text = textOf(phrase, language, isFeminine);
    return ` ${name} `.includes(` ${text} `) ? name : `${name} ${text}`;
  }, noun);
  return withOneBracket(described);
}

/** Behind a noun such as "breast", the head is "beef" and no longer "meat of beef". */
function headName(head: NamePhrase, language: Language, isOwned: boolean): string {
  const [standard, egyptian] = head.of ?? [];
  const owned = language === 'eg' ? (egyptian ?? standard) : standard;
  return (isOwned && owned) || textOf(head, language, false);
}

function textOf(phrase: NamePhrase, language: Language, isFeminine: boolean): string {
  const standard = (isFeminine && phrase.arF) || phrase.ar || '';
  if (language === 'ar') return standard;
  return (isFeminine && phrase.egF) || phrase.eg || standard;
}

function withOneBracket(name: string): string {
  const notes = [...name.matchAll(/\(([^)]*)\)/g)].map(([, note]) => note);
  const plain = name
    .replace(/\([^)]*\)/g, '')
    .replace(/\s+/g, ' ')
    .trim();
  return notes.length === 0 ? plain : `${plain} (${notes.join('، ')})`;
}
