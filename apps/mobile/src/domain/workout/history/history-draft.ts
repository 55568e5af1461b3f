import type { SetEvent } from '@velmo/contracts';
import { typedNumber } from '../../basics/units/keypad-entry';
import { HistoryError } from './history-access';

/** The numbers of a logged set as the user edits them. An empty load or reserve stands for none. */
export type HistoryDraft = {
  readonly repsOrSeconds: string;
  readonly load: string;
  /** Reps in reserve. */
  readonly rir: string;
};

/** Whether a set was done for a time and not for repetitions. */
export const isTimedSet = ({ durationSeconds, reps }: SetEvent): boolean =>
  durationSeconds !== null && reps === null;

export const historyDraft = (set: SetEvent): HistoryDraft => ({
  repsOrSeconds: numberText(amountOf(set)),
  load: numberText(set.load.value),
  rir: numberText(set.rir),
});

/** The set with the numbers of a draft; the very same one when they are its own. */
export function withDraft(set: SetEvent, draft: HistoryDraft): SetEvent {
  const isTimed = isTimedSet(set);
  const amount = typedNumber(draft.repsOrSeconds, 0, isTimed ? 86_400 : 1000);
  const load = optionalNumber(draft.load, 2000);
  const rir = optionalNumber(draft.rir, 10);
  const isLoadless = set.load.semantics === 'bodyweightOnly' || set.load.unit === null;
  if (amount === null || !(isTimed || Number.isInteger(amount)) || (load !== null && isLoadless)) {
    throw new HistoryError('invalid');
  }
  if (amount === amountOf(set) && load === set.load.value && rir === set.rir) return set;
  return {
    ...set,
    ...(isTimed ? { durationSeconds: amount } : { reps: amount }),
    load: { ...set.load, value: load },
    ...(rir !== set.rir && {
      rir,
      rpe: null,
      effortLabel: null,
      effortSource: rir === null ? 'unknown' : 'reportedRir',
    }),
  };
}

const amountOf = (set: SetEvent): number | null => (isTimedSet(set) ? set.durationSeconds : set.reps);

const numberText = (value: number | null): string => (value === null ? '' : String(value));

function optionalNumber(text: string, max: number): number | null {
  if (text.trim() === '') return null;
  const value = typedNumber(text, 0, max);
  if (value === null) throw new HistoryError('invalid');
  return value;
}
