/*
 * Asks findSharedSlots for at most three moments in the next seven days and draws a row for each:
 * its start, how many members are free and a button that sends the group a planned invite. The
 * search runs on the members in the props and nothing is stored here. A press hands the slot's UTC
 * start to act unchanged, while the text shows it in the user's own time zone.
 */
import { findSharedSlots } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { useMemo } from 'react';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { formatDateTime } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useLabelFor } from '../use-label-for';
import type { GroupExtrasProps } from './group-extras-props';

/**
 * Goes into the search as its limit, so the rows below are drawn from the result without cutting
 * it again.
 */
const SHOWN = 3;

/** The times of the coming week in which the most members can train. */
export function BestTimes({ group, busy, act, now }: GroupExtrasProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // Used both in the search and in formatting each start, so it belongs to the memo's
  // dependencies: a change of zone has to give a new list.
  const timezone = useAppState((state) => state.timezone);
  const labelFor = useLabelFor();
  // The memo compares members by identity, so a newly loaded group starts a new search even if its
  // members are equal. GroupCard passes the load time as now, which keeps the result stable
  // between loads.
  const { id, members } = group;
  // The rows share this title, so the label beside it also takes in the row's time to tell the
  // buttons apart.
  const invite = text('ابعت دعوة', 'Send an invite');
  // Reading the clocks of every zone is slow, and only a new answer of the server changes anything.
  const slots = useMemo(
    () =>
      findSharedSlots(members, {
        now: new Date(now).toISOString(),
        viewerTimezone: timezone,
        days: 7,
        limit: SHOWN,
      }),
    [members, now, timezone],
  );
  return (
    <>
      <Label weight="semibold">{text('أنسب مواعيد للمجموعة', 'Best times for the group')}</Label>
      {slots.length === 0 && (
        <Label subtle size={14}>
          {text(
            'الأسبوع ده مفيش وقت يناسب اتنين منكم. كل واحد يضيف أوقات فراغه من «مين يشوف إيه».',
            "No two of you are free at the same time this week. Under “Who sees what”, each of you can say when you're free.",
          )}
        </Label>
      )}
      {slots.map(({ startUtc, available, total }) => (
        <Row key={startUtc}>
          <Label size={15} style={{ flex: 1 }}>
            {filled('{start} · الفاضيين: {free} من {total}', '{start} · {free} of {total} free', {
              start: formatDateTime(startUtc, locale, timezone),
              free: number(available.length, locale),
              total: number(total, locale),
            })}
          </Label>
          <Button
            compact
            secondary
            title={invite}
            label={labelFor(invite, formatDateTime(startUtc, locale, timezone))}
            busy={busy}
            onPress={() => act({ action: 'ping', groupId: id, kind: 'planned', at: startUtc })}
          />
        </Row>
      ))}
    </>
  );
}
