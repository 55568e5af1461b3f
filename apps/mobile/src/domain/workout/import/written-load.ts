import type { LoadSemantics } from '@velmo/contracts';

/**
 * How many times the load of this app other training logs write: what is loaded with plates counts whole there, and by
 * one side here.
 */
export const timesWritten = (semantics: LoadSemantics): number =>
  semantics === 'plateLoadedPerSide' ? 2 : 1;
