/** A name as somebody wrote it. In a sentence of the other direction it turns nothing round but itself. */
export const isolated = (name: string): string => `\u2068${name}\u2069`;
