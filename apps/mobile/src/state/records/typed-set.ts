import { isRecord } from '@velmo/contracts';
import type { Damaged } from '../state-key';

/** What the user typed into the fields of a set that isn't logged yet; the others follow the plan. */
export type TypedSet = {
  readonly load?: string;
  readonly reps?: string;
  readonly effort?: { readonly text: string; readonly scale: 'rir' | 'rpe' };
  readonly bandId?: string | null;
  /** The clock that counts a walk down, and for how long it was set. */
  readonly countdown?: { readonly seconds: number; readonly endsAt: number };
};

export const isTypedSet = (typed: Damaged<TypedSet> | undefined): boolean =>
  isRecord(typed) &&
  [typed.load, typed.reps].every((text) => text === undefined || typeof text === 'string') &&
  (typed.effort === undefined || typeof typed.effort?.text === 'string') &&
  (typed.countdown === undefined || typeof typed.countdown?.endsAt === 'number');
