const HEAD = '// Made by scripts/draw-exercises.mjs. Do not edit.\n';

/** What the app must know of each picture without loading it. A row: key, tag, bytes of the still and of the clip. */
export function mediaSetModule(rows, { serves, resembles }) {
  const pairs = (relatives) =>
    Object.entries(relatives)
      .flatMap(([key, exerciseIds]) => exerciseIds.map((exerciseId) => [exerciseId, key]))
      .sort(byFirst);
  return [
    HEAD,
    'type Pair = readonly [string, string];\n',
    `export const MEDIA_SET: readonly (readonly [key: string, tag: string, stillBytes: number, motionBytes: number])[] = ${lines(rows)};\n`,
    '/** Exercises that are done as the picture of another one shows. */',
    `export const SHOWN_BY: readonly Pair[] = ${lines(pairs(serves))};\n`,
    '/** Exercises that have only the picture of a relative. */',
    `export const RESEMBLES: readonly Pair[] = ${lines(pairs(resembles))};\n`,
  ].join('\n');
}

/** Tells phones that the host has the files of this table, by a fingerprint that the app makes of its own. */
export function manifest(rows) {
  const text = rows
    .map(([key, tag, stillBytes, motionBytes]) =>
      [
        key,
        `v3/stills/${key}.${tag}.webp`,
        `v3/clips/${key}.${tag}.mp4`,
        stillBytes,
        motionBytes,
        '',
        '',
      ].join(':'),
    )
    .join('\n');
  return `${JSON.stringify({ maps: { [fingerprint(text)]: { exercises: rows.length } } }, null, 2)}\n`;
}

/** 32-bit FNV-1a. */
function fingerprint(text) {
  const hash = [...text].reduce(
    (sum, letter) => Math.imul(sum ^ letter.charCodeAt(0), 0x01000193),
    0x811c9dc5,
  );
  return (hash >>> 0).toString(16).padStart(8, '0');
}

const lines = (list) => `[\n${list.map((row) => `  ${JSON.stringify(row)},`).join('\n')}\n]`;
const byFirst = ([a], [b]) => (a < b ? -1 : 1);

/** A row: the drawing's number, its title at the source, the exercises that it shows and those that it resembles. */
export const licensedModule = (rows) =>
  [
    HEAD.replace('draw-exercises', 'import-drawings'),
    "import type { LicensedDrawing } from '../licensed-drawing';\n",
    `export const LICENSED_DRAWINGS: readonly LicensedDrawing[] = ${lines(rows)};\n`,
  ].join('\n');
