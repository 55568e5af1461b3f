/** Across the body's middle. */
const MIDDLE_X = 100;

/** A path of the left half and its twin on the right. The commands are absolute, with spaces between all parts. */
export const withMirrored = (path: string): [string, string] => [path, mirrored(path)];

function mirrored(path: string): string {
  let isAcross = false;
  const parts = path.split(' ').map((part) => {
    const position = Number(part);
    if (Number.isNaN(position)) return part;
    isAcross = !isAcross;
    return isAcross ? String(Math.round(10 * (2 * MIDDLE_X - position)) / 10) : part;
  });
  return parts.join(' ');
}
