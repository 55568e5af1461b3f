const HOUR_MS = 3_600_000;

/** Whole hours since 1970. */
export const hourOf = (instant: string): number => Math.floor(Date.parse(instant) / HOUR_MS);
