import { readFileSync, writeFileSync } from 'node:fs';

const PAGE = 4096;
/** The first byte of a page tells what it holds. */
export const ROWS = 13;
export const INDEX = 10;

/** Damages some of the pages that are meant in a database that isn't open: 0.5 is the one in their middle. */
export function damagePages(path: string, isMeant: (page: Buffer) => boolean, places: readonly number[]) {
  const bytes = readFileSync(path);
  const meant = Array.from({ length: bytes.length / PAGE }, (_, at) =>
    bytes.subarray(at * PAGE, (at + 1) * PAGE),
  ).filter(isMeant);
  for (const place of places) meant[Math.floor(meant.length * place)]?.fill(0x55);
  writeFileSync(path, bytes);
}
