import { localDay } from '@velmo/localisation';
import { trainingDay } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { SessionOverride } from '../../../state/records/session-override';

/** What the user changed for one day; a wish made on the day itself goes before one from the day before. */
export function sessionOverrideFor(
  state: Pick<AppState, 'nextSessionOverride' | 'upcomingSessionOverride'>,
  day: string,
): SessionOverride | undefined {
  const { upcomingSessionOverride, nextSessionOverride } = state;
  const dayBefore = upcomingSessionOverride?.localDay === day ? upcomingSessionOverride : undefined;
  const onTheDay = nextSessionOverride?.localDay === day ? nextSessionOverride : undefined;
  return dayBefore && onTheDay ? { ...dayBefore, ...onTheDay } : (onTheDay ?? dayBefore);
}

/** The same for the workout of a moment: after midnight what was said of the evening still counts. */
export const sessionOverrideAt = (
  state: Pick<AppState, 'nextSessionOverride' | 'upcomingSessionOverride' | 'timezone'>,
  now: string,
): SessionOverride | undefined =>
  sessionOverrideFor(state, localDay(now, state.timezone)) ??
  sessionOverrideFor(state, trainingDay(now, state.timezone));
