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
