import type { SetEvent } from '@velmo/contracts';
import { writtenTogether } from '../../basics/log/session-clock';
import { performedIn } from '../performed';

/** Two may be ticked together after a superset, or by somebody who forgot one. */
const FEWEST_SETS = 4;

/** Whether sets are written down one after the other, faster than anybody lifts. */
export function isWrittenAfterwards(sessionId: string, sessionSets: readonly SetEvent[]): boolean {
  const lifted = sessionSets.filter(({ kind, reps }) => kind === 'working' && reps !== null);
  const inOrder = performedIn(lifted, sessionId).sort((one, other) => one.endedMs - other.endedMs);
  return inOrder.some((_, place) => writtenTogether(inOrder.slice(place)) >= FEWEST_SETS);
}
