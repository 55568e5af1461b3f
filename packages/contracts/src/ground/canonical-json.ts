/** Calls nest no deeper than this, so that no value overflows the stack. */
const MAX_NESTED_CALLS = 200;

/** Finished text, or a value that is still to be written in its place. */
type Piece = string | { readonly value: unknown };

/**
 * The one JSON text of a value, the same on every machine: no white space, and keys sorted by their code units.
 * Signatures are made over it, so it is exact to the character.
 */
export function canonicalJson(value: unknown): string {
  let text = '';
  // The next piece stands last.
  const ahead: Piece[] = [{ value }];
  for (let piece = ahead.pop(); piece !== undefined; piece = ahead.pop()) {
    if (typeof piece === 'string') text += piece;
    else for (const part of piecesOf(piece.value).reverse()) ahead.push(part);
  }
  return text;
}

/** A value's text, cut where a list or record lies too deep to be written in the same go. */
function piecesOf(root: unknown): Piece[] {
  const pieces: Piece[] = [];
  let text = '';
  write(root, 0);
  pieces.push(text);
  return pieces;

  function write(value: unknown, depth: number): void {
    if (typeof value !== 'object' || value === null) {
      text += scalarText(value);
    } else if (depth === MAX_NESTED_CALLS) {
      pieces.push(text, { value });
      text = '';
    } else if (Array.isArray(value)) {
      writeList(value, depth + 1);
    } else {
      writeRecord(value as Record<string, unknown>, depth + 1);
    }
  }

  function writeList(list: readonly unknown[], depth: number): void {
    text += '[';
    for (let index = 0; index < list.length; index++) {
      if (index > 0) text += ',';
      write(list[index], depth);
    }
    text += ']';
  }

  function writeRecord(record: Readonly<Record<string, unknown>>, depth: number): void {
    let opening = '{';
    for (const key of Object.keys(record).sort()) {
      const value = record[key];
      if (isAbsent(value)) continue;
      text += `${opening}${JSON.stringify(key)}:`;
      write(value, depth);
      opening = ',';
    }
    text += opening === '{' ? '{}' : '}';
  }
}

function scalarText(value: unknown): string {
  if (typeof value === 'string') return JSON.stringify(value);
  if (typeof value === 'boolean' || Number.isFinite(value)) return String(value);
  return 'null';
}

/** A record leaves these out; a list holds null in their place. */
function isAbsent(value: unknown): boolean {
  return value === undefined || typeof value === 'function';
}
