import { localDay, MS_PER_HOUR } from '@velmo/contracts';
import { NIGHT_ENDS } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { SessionOverride } from '../../../state/records/session-override';

/** What the user changed for one day; a wish made on the day itself goes before one from the day before. */
export function sessionOverrideFor(
  state: Pick<AppState, 'nextSessionOverride' | 'upcomingSessionOverride'>,
  localDay: string,
): SessionOverride | undefined {
  const { upcomingSessionOverride, nextSessionOverride } = state;
  const dayBefore = upcomingSessionOverride?.localDay === localDay ? upcomingSessionOverride : undefined;
  const onTheDay = nextSessionOverride?.localDay === localDay ? nextSessionOverride : undefined;
  return dayBefore && onTheDay ? { ...dayBefore, ...onTheDay } : (onTheDay ?? dayBefore);
}

/**
 * What holds at a moment. In the night that is also what was wished for the evening: a workout that begins late, or goes on past
 * midnight, is the one that it was said of.
 */
export function wishesAt(
  state: Pick<AppState, 'nextSessionOverride' | 'upcomingSessionOverride' | 'timezone'>,
  now: string,
): SessionOverride | undefined {
  // Most often there is none, and the clock is slow to ask.
  if (!state.nextSessionOverride && !state.upcomingSessionOverride) return undefined;
  const today = localDay(now, state.timezone);
  const lateDay = localDay(Date.parse(now) - NIGHT_ENDS * MS_PER_HOUR, state.timezone);
  const ofToday = sessionOverrideFor(state, today);
  const ofEvening = lateDay < today ? sessionOverrideFor(state, lateDay) : undefined;
  return ofToday && ofEvening ? { ...ofEvening, ...ofToday } : (ofToday ?? ofEvening);
}
