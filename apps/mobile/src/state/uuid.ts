import { randomUUID } from '../device/random';

/** A new random id, for everything that the user makes. */
export const uuid = (): string => randomUUID();
