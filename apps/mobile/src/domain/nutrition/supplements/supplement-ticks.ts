import { plainOrder, type SupplementLog, type SupplementSchedule } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { Moment } from '../meals/log-meals';

const MAX_LOGS = 3000;

/** Notes that a planned dose was taken on a day, or takes the note back. */
export function withDoseTicked(
  state: AppState,
  { id: scheduleId, supplementId, unitsPerDose: units }: SupplementSchedule,
  localDay: string,
  { now, newId }: Moment,
): AppState {
  const logs = state.supplementLogs ?? [];
  // Two phones may each have a note of it.
  const others = logs.filter((log) => log.scheduleId !== scheduleId || log.localDay !== localDay);
  if (others.length < logs.length) return { ...state, supplementLogs: others };
  const log = { id: newId(), supplementId, scheduleId, localDay, units, takenAtUtc: now };
  return { ...state, supplementLogs: newestOf([...logs, log]) };
}

/** What came from the account stands in no order. */
const newestOf = (logs: readonly SupplementLog[]): readonly SupplementLog[] =>
  logs.length <= MAX_LOGS
    ? logs
    : logs
        .concat()
        .sort((one, other) => plainOrder(one.takenAtUtc, other.takenAtUtc))
        .slice(-MAX_LOGS);
