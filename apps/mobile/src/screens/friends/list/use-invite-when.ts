import { useDisplay } from '../../../display/display-context';
import { isForNow } from '../../../domain/cloud/community/invites';
import type { Ping } from '../../../domain/cloud/community/snapshot';
import { useAppState } from '../../../store/app-context';
import { formatDateTime } from '../../../ui/dates';

/** The time that an invitation is for. What was "now" some hours ago has its own time by then. */
export function useInviteWhen(): (ping: Ping, nowMs: number) => string {
  const { locale, text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  return (ping, nowMs) =>
    isForNow(ping, nowMs)
      ? text('دلوقتي', 'Now')
      : formatDateTime(ping.at ?? ping.createdAt, locale, timezone);
}
