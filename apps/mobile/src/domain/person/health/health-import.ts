import { round2 } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { HealthObservation } from '../../../state/records/health-observation';
import { dayWeighed } from '../body/weight-log';
import { mergeHealthObservations } from './observations';

/**
 * Takes in what was read. New weighings join the log, one that is there already or was deleted since doesn't. Who has
 * disconnected meanwhile gets nothing.
 */
export function withHealthReading(
  state: AppState,
  read: readonly HealthObservation[],
  newId: () => string,
): AppState {
  if (!state.healthImportEnabled) return state;
  const { healthImports = [], bodyweights } = state;
  const known = new Set(healthImports.map(({ id }) => id));
  const dayOf = (date: string) => dayWeighed({ date }, state.timezone);
  const weighed = new Set(bodyweights.map(({ date }) => dayOf(date)));
  const weighings = read
    .filter(({ kind, id, start }) => kind === 'weight' && !known.has(id) && !weighed.has(dayOf(start)))
    .map(({ start, value }) => ({ id: newId(), date: start, kg: round2(value) }));
  return {
    ...state,
    healthImports: mergeHealthObservations(healthImports, read),
    ...(weighings.length > 0 && { bodyweights: [...bodyweights, ...weighings] }),
  };
}
