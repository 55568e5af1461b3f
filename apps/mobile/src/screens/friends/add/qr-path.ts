import { toQR } from 'toqr';

/** Readers need this much white around the code. */
const QUIET = 4;

/** The level that is still read with a seventh of the code gone. */
const MEDIUM = 0;

export type QrPath = {
  /** How wide the code is with its white edge, in modules. */
  readonly size: number;
  /** Draws the dark modules, those in a line as one. */
  readonly path: string;
};

/** A text as a QR code. */
export function qrPath(text: string): QrPath {
  const modules = toQR(text, MEDIUM);
  const side = Math.sqrt(modules.length);
  let path = '';
  for (let row = 0; row < side; row++) {
    for (let column = 0; column < side; column++) {
      const start = column;
      while (column < side && modules[row * side + column]) column++;
      if (column > start) path += `M${start + QUIET} ${row + QUIET}h${column - start}v1h${start - column}z`;
    }
  }
  return { size: side + 2 * QUIET, path };
}
