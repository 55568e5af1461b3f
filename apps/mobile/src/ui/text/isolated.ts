const ISOLATE = '\u2068';

/** A name as somebody wrote it. In a sentence of the other direction it turns nothing round but itself. */
export const isolated = (name: string): string => `${ISOLATE}${name}\u2069`;

export const beginsIsolated = (text: string): boolean => text.startsWith(ISOLATE);
