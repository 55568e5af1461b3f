import type { MuscleId } from '@velmo/contracts';

/** A day of an own split while it is being written. */
export type SlotForm = {
  readonly name: string;
  /** In the order picked. */
  readonly muscles: readonly MuscleId[];
  /** The day that is changed; none while one is added. */
  readonly editing?: string;
  readonly isRefused: boolean;
};

export const EMPTY_SLOT_FORM: SlotForm = Object.freeze({ name: '', muscles: [], isRefused: false });
