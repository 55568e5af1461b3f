import type { KeypadField } from '../../basics/units/keypad-rules';

/** The field of a set that the number pad writes into, as the set's row describes it. */
export type KeypadTarget = {
  readonly eventId: string;
  /** The set's when the pad opened: a logged set takes numbers until it is logged anew. */
  readonly revision: number;
  readonly field: KeypadField;
  readonly title: string;
  /** What the number means: its unit, its step. */
  readonly sub?: string | undefined;
  /** Null where a press goes to the next load that is there. */
  readonly step: number | null;
  /** The number may have decimals. */
  readonly decimals: boolean;
  /** What was done the last time, such as "60×8". */
  readonly previous: string | null;
  /** No other field of the set follows. */
  readonly last: boolean;
};
