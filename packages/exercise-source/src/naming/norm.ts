/** The normal form of an English exercise name, as the rules on imported names read it. */
export const norm = (name: string): string =>
  name
    .toLowerCase()
    .replace(/['’]s\b/g, 's')
    .replace(/[_,()/]+/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();
