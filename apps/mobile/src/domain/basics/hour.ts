import { MS_PER_HOUR } from '@velmo/contracts';

/** Whole hours since 1970. */
export const hourOf = (instant: string): number => Math.floor(Date.parse(instant) / MS_PER_HOUR);
