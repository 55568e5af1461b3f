import type { Earned } from '../../state/training';
import { useAppState } from '../../store/app-context';

const NOTHING: Earned = { streakWeeks: 0, gems: 0, level: 1 };

/** The user's streak, gems and level, for what is drawn first. */
export const useEarned = (): Earned => useAppState(({ earned }) => earned) ?? NOTHING;
