/** Each text once, where it first stands. */
export const distinct = (texts: readonly string[]): string[] => [...new Set(texts)];
