import { useDisplay } from '../../../display/display-context';
import { isComing, nameOf, type UpcomingWorkout } from '../../../domain/cloud/community/invites';
import { useAppState } from '../../../store/app-context';
import { Section } from '../../../ui/controls/Section';
import { formatDateTime } from '../../../ui/dates';
import { isolated } from '../../../ui/text/isolated';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Friendly } from '../friends-data';

export type UpcomingCardProps = { readonly workout: UpcomingWorkout; readonly friends: Friendly };

/** A planned workout with others: when, and who is coming. */
export function UpcomingCard({ workout, friends: { data, owner } }: UpcomingCardProps) {
  const { locale, text } = useDisplay();
  const { success } = useTheme();
  const timezone = useAppState((state) => state.timezone);
  const { at, from, groupId, invites } = workout;
  const nameFor = (id: string) =>
    id === owner ? text('انت', 'You') : isolated(nameOf(data, id) ?? text('عضو', 'Member'));
  const isMine = from === owner;
  const subject = groupId
    ? isolated(data.groups.find(({ id }) => id === groupId)?.name ?? text('مجموعة', 'Group'))
    : nameFor(isMine ? (invites[0]?.to ?? '') : from);

  const coming = invites.filter(isComing).map(({ to }) => nameFor(to));
  const mine = invites.find(({ to }) => to === owner);
  const answer = mine?.reply
    ? isComing(mine)
      ? text('قلت إنك جاي', "You're going")
      : text('ردك: مش هقدر آجي', "You said you can't come")
    : text('لسه ما رديتش', "You haven't answered yet");
  const replies =
    coming.length > 0
      ? `${text('الجايين', 'Coming')}: ${coming.join(text('، ', ', '))}`
      : text('مستني الردود', 'Waiting for replies');
  const heading = `${formatDateTime(at, locale, timezone)} • ${subject}`;
  const standing = isMine ? replies : `${text('من', 'From')} ${nameFor(from)} • ${answer}`;
  return (
    <Section>
      <Label weight="semibold">{heading}</Label>
      <Label size={14} subtle color={isMine && coming.length > 0 ? success : undefined}>
        {standing}
      </Label>
    </Section>
  );
}
