import { useDeferredValue, useMemo } from 'react';
import { type LadderStanding, ladderStanding } from '../../domain/training/style/ladder-standing';
import { useAppState } from '../../store/app-context';

/**
 * What the ladders say; nothing on the first draw. A long log takes a while to read, and neither the page nor the answer
 * to a tap waits for it.
 */
export function useLadderStanding(clock: string): LadderStanding | undefined {
  const climber = useAppState(({ equipment, id, profile, sets }) => ({ equipment, id, profile, sets }));
  const latest = useMemo(() => ({ climber, clock }), [climber, clock]);
  const known = useDeferredValue<typeof latest | undefined>(latest, undefined);
  return useMemo(() => known && ladderStanding(known.climber, momentOf(known.clock)), [known]);
}

/** The clock stands still for minutes: what was chosen meanwhile would lie in the future. */
const momentOf = (clock: string): string => {
  const now = new Date().toISOString();
  return now > clock ? now : clock;
};
