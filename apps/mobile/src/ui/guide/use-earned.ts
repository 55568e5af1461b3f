import type { Earned } from '../../state/training';
import { useAppState } from '../../store/app-context';

const NOTHING: Earned = { streakWeeks: 0, gems: 0, level: 1 };

/** The user's streak, gems and level, for what is drawn first: as of the last time, but with no run that has ended since. */
export function useEarned(): Earned {
  const earned = useAppState((state) => state.earned) ?? NOTHING;
  const { streakEndsAtUtc } = earned;
  const hasEnded = streakEndsAtUtc !== undefined && Date.parse(streakEndsAtUtc) <= Date.now();
  return hasEnded ? { ...earned, streakWeeks: 0 } : earned;
}
