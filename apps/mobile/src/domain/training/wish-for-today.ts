import { localDay } from '@velmo/localisation';
import type { AppState } from '../../state/app-state';
import type { SessionOverride } from '../../state/records/session-override';
import { wishesAt } from './plans/session-override';

/** What somebody wants otherwise in one workout. */
export type Wish = Omit<SessionOverride, 'localDay'>;

/** The state with one more wish for today's workout. What hurts goes on hurting, past midnight too. */
export function withWishForToday(state: AppState, wish: Wish, now: string): AppState {
  const today = localDay(now, state.timezone);
  const { nextSessionOverride: stored } = state;
  const held = wishesAt(state, now);
  const painPatterns = [...new Set([...(held?.painPatterns ?? []), ...(wish.painPatterns ?? [])])];
  const painRegions = [...new Set([...(held?.painRegions ?? []), ...(wish.painRegions ?? [])])];
  const nextSessionOverride: SessionOverride = {
    ...(stored?.localDay === today && stored),
    ...wish,
    localDay: today,
    ...(painPatterns.length > 0 && { painPatterns }),
    ...(painRegions.length > 0 && { painRegions }),
  };
  return { ...state, nextSessionOverride };
}
