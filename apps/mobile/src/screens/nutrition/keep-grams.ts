/** Keeps "g" on the line of its number. */
export const keepGrams = (line: string): string => line.replace(/ (?=(?:g|جم)(?: |$))/g, '\u00a0');
