import type { SetEvent } from '@velmo/contracts';
import { formatKeypadNumber, normalizeKeypadValue } from '../../basics/units/keypad-entry';

/** "rir" counts the reps that were left, "rpe" goes from 1 to 10 for none left. */
export type EffortScale = 'rir' | 'rpe';

export type EffortEntry = {
  readonly rir: number | null;
  readonly rpe: number | null;
  readonly effortSource: Extract<SetEvent['effortSource'], 'unknown' | 'reportedRir' | 'reportedRpe'>;
  /** Something was typed that is no effort on the scale. */
  readonly invalid: boolean;
};

const NO_EFFORT: EffortEntry = { rir: null, rpe: null, effortSource: 'unknown', invalid: false };

/** The effort that was typed into a set. */
export function effortFromEntry(text: string, scale: EffortScale): EffortEntry {
  const typed = normalizeKeypadValue(text);
  if (typed === '') return NO_EFFORT;
  const effort = Number(typed);
  if (scale === 'rpe') {
    const isRpe = effort >= 1 && effort <= 10 && Number.isInteger(effort * 2);
    return isRpe
      ? { ...NO_EFFORT, rpe: effort, effortSource: 'reportedRpe' }
      : { ...NO_EFFORT, invalid: true };
  }
  const isRir = effort >= 0 && effort <= 10;
  return isRir ? { ...NO_EFFORT, rir: effort, effortSource: 'reportedRir' } : { ...NO_EFFORT, invalid: true };
}

/** The effort of a set as its field shows it, on whichever scale it was told; empty when there is none. */
export function effortEntryText({ rir, rpe }: Pick<SetEvent, 'rir' | 'rpe'>, scale: EffortScale): string {
  const effort =
    scale === 'rpe'
      ? (rpe ?? (rir === null ? null : Math.max(1, 10 - rir)))
      : (rir ?? (rpe === null ? null : Math.max(0, Math.round(10 - rpe))));
  return effort === null ? '' : formatKeypadNumber(effort);
}
