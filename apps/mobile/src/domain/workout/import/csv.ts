const BYTE_ORDER_MARK = '\uFEFF';
/** Longer than anything that people write in one. Whoever reads cells takes far longer for one without an end. */
const LONGEST_CELL = 2000;

/** The rows of a CSV text, each a list of its cells. Blank ones are left out. */
export const parseCsv = (text: string): string[][] => [...csvRows(text)];

/** Reads a row when it is asked for, so that a long file can be read in parts. */
export function* csvRows(csv: string): Generator<string[]> {
  const text = csv.startsWith(BYTE_ORDER_MARK) ? csv.slice(1) : csv;
  const delimiter = delimiterOf(text).charCodeAt(0);
  let cells: string[] = [];
  /** What the cell has before `from`: where quotes stood, it comes in pieces. */
  let cell = '';
  let from = 0;
  let at = 0;
  const wholeCell = () => (cell + text.slice(from, at)).slice(0, LONGEST_CELL);
  while (at < text.length) {
    const code = text.charCodeAt(at);
    if (code === QUOTE) {
      cell += text.slice(from, at);
      const { quoted, end } = readQuoted(text, at + 1);
      cell += quoted;
      at = end;
      from = end;
    } else if (code === delimiter) {
      cells.push(wholeCell());
      cell = '';
      at += 1;
      from = at;
    } else if (code === LINE_FEED || code === CARRIAGE_RETURN) {
      cells.push(wholeCell());
      if (!isBlank(cells)) yield cells;
      cells = [];
      cell = '';
      at += code === CARRIAGE_RETURN && text.charCodeAt(at + 1) === LINE_FEED ? 2 : 1;
      from = at;
    } else {
      at += 1;
    }
  }
  cells.push(wholeCell());
  if (!isBlank(cells)) yield cells;
}

const QUOTE = 34;
const LINE_FEED = 10;
const CARRIAGE_RETURN = 13;

/** Spreadsheets of countries with a decimal comma put semicolons between the cells. */
function delimiterOf(text: string): ';' | ',' {
  const lineEnd = text.indexOf('\n');
  const header = lineEnd < 0 ? text : text.slice(0, lineEnd);
  return header.split(';').length > header.split(',').length ? ';' : ',';
}

/** What stands between quotes, from behind the first one; two in a row are one that is meant. */
function readQuoted(text: string, start: number): { readonly quoted: string; readonly end: number } {
  let quoted = '';
  let from = start;
  for (;;) {
    const quote = text.indexOf('"', from);
    if (quote < 0) return { quoted: quoted + text.slice(from), end: text.length };
    if (text.charCodeAt(quote + 1) !== QUOTE)
      return { quoted: quoted + text.slice(from, quote), end: quote + 1 };
    quoted += text.slice(from, quote + 1);
    from = quote + 2;
  }
}

const isBlank = (cells: readonly string[]): boolean => cells.every((cell) => cell.trim() === '');
