import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { isOpenInvite, upcoming } from '../../../domain/cloud/community/invites';
import type { FriendRequest, Ping } from '../../../domain/cloud/community/snapshot';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import { usernameInText } from '../../../domain/person/username/username-check';
import { Button } from '../../../ui/controls/Button';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { TextLink } from '../../../ui/controls/TextLink';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { IconDisc } from '../../../ui/icon/IconDisc';
import { Row } from '../../../ui/layout/Row';
import { isolated } from '../../../ui/text/isolated';
import { Label } from '../../../ui/text/Label';
import type { Friendly } from '../friends-data';
import { useLabelFor } from '../use-label-for';
import { ReplyChips, useReplyLabel } from './ReplyChips';
import { UpcomingCard } from './UpcomingCard';
import { useInviteWhen } from './use-invite-when';

export type RequestsTabProps = { readonly friends: Friendly; readonly onFriends: () => void };

/** What waits for somebody's answer. */
export function RequestsTab({ friends, onFriends }: RequestsTabProps) {
  const { text } = useDisplay();
  const { data, act, loadedAtMs } = friends;
  const planned = upcoming(data.pings, loadedAtMs);
  if (data.requests.length + data.pings.length === 0) {
    return <EmptyState copy={EMPTY_STATES.invites} icon="mail-open" onPrimary={onFriends} />;
  }
  return (
    <>
      {data.requests.map((request) => (
        <Request key={request.id} request={request} act={act} />
      ))}
      {planned.length > 0 && (
        <>
          <SectionTitle title={text('مواعيد التمرين الجاية', 'Upcoming workouts')} />
          {planned.map((workout) => (
            <UpcomingCard key={workout.invites[0]?.id} workout={workout} friends={friends} />
          ))}
        </>
      )}
      {data.pings.length > 0 && (
        <>
          <SectionTitle title={text('الدعوات', 'Invites')} />
          {data.pings.map((ping) => (
            <Invite key={ping.id} ping={ping} friends={friends} />
          ))}
        </>
      )}
    </>
  );
}

type RequestProps = Pick<Friendly, 'act'> & { readonly request: FriendRequest };

function Request({ request: { id, userId, username, incoming }, act }: RequestProps) {
  const { text } = useDisplay();
  const labelFor = useLabelFor();
  const accept = text('اقبل', 'Accept');
  const decline = text('ارفض', 'Decline');
  return (
    <View style={{ gap: 10 }}>
      <Row>
        <IconDisc name={incoming ? 'person-add-outline' : 'time-outline'} size={44} />
        <View style={{ flex: 1 }}>
          <Label literal weight="semibold">
            {usernameInText(username)}
          </Label>
          <Label subtle size={13}>
            {incoming ? text('طلب صداقة', 'Friend request') : text('لسه ما ردّش', "Hasn't answered yet")}
          </Label>
        </View>
        {!incoming && (
          <TextLink
            role="button"
            size={14}
            title={text('إلغاء الطلب', 'Cancel request')}
            onPress={() => act({ action: 'remove', userId })}
          />
        )}
      </Row>
      {incoming && (
        <Row>
          <Button
            compact
            title={accept}
            label={labelFor(accept, username)}
            style={{ flex: 1 }}
            onPress={() => act({ action: 'respond', id, accept: true })}
          />
          <Button
            compact
            secondary
            title={decline}
            label={labelFor(decline, username)}
            style={{ flex: 1 }}
            onPress={() => act({ action: 'respond', id, accept: false })}
          />
        </Row>
      )}
    </View>
  );
}

type InviteProps = { readonly ping: Ping; readonly friends: Friendly };

function Invite({ ping, friends: { data, owner, act, loadedAtMs } }: InviteProps) {
  const { text } = useDisplay();
  const inviteWhen = useInviteWhen();
  const replyLabel = useReplyLabel();
  const other = ping.from === owner ? ping.to : ping.from;
  const name =
    data.friends.find(({ userId }) => userId === other)?.displayName ??
    text('عضو في المجموعة', 'Group member');
  const heading = `${isolated(name)} • ${inviteWhen(ping, loadedAtMs)}`;
  return (
    <View style={{ gap: 8 }}>
      <Label weight="semibold">{heading}</Label>
      {isOpenInvite(ping, owner, loadedAtMs) ? (
        <ReplyChips ping={ping} act={act} />
      ) : (
        <Label subtle size={14}>
          {ping.reply
            ? replyLabel(ping.reply, ping.kind)
            : ping.from === owner
              ? text('اتبعتت', 'Sent')
              : text('ميعاد الدعوة فات', 'This invite has expired')}
        </Label>
      )}
    </View>
  );
}
