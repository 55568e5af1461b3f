/*
 * Lays out the friends tab so that what waits for an answer comes first: care links that need the
 * user, then open invites, then the user's code, the ways to add somebody and the list of friends.
 * The block for training together changes its place with its state. Pressing a friend opens their
 * sheet through openFriend, while the button in the row sends an invite straight away. The data
 * and the actions come from friends, and the tab keeps no state of its own.
 */
import type { SocialProfile } from '@velmo/contracts';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { isOpenInvite } from '../../../domain/cloud/community/invites';
import type { CareLink } from '../../../domain/cloud/community/snapshot';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import { Button } from '../../../ui/controls/Button';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { InlineTip } from '../../../ui/guide/InlineTip';
import { Row } from '../../../ui/layout/Row';
import { FriendCodeCard } from '../add/FriendCodeCard';
import type { Friendly } from '../friends-data';
import { CaredForCard } from '../more/CaredForCard';
import { TrainTogether } from '../together/TrainTogether';
import { useLabelFor } from '../use-label-for';
import { FriendRow } from './FriendRow';
import { OpenInvite } from './OpenInvite';

export type FriendsTabProps = {
  readonly friends: Friendly;
  readonly profile: SocialProfile;
  readonly onScan: () => void;
};

/**
 * needsUser and HALF are constants declared further down. That works because they are read when
 * the tab renders, after the whole module has been evaluated.
 */
export function FriendsTab({ friends, profile, onScan }: FriendsTabProps) {
  const { text } = useDisplay();
  const labelFor = useLabelFor();
  // Whether an invite is still open is judged at loadedAtMs, the same moment that the care cards
  // get as now. data.care may be absent, and then no care card is drawn. Of the links, needsUser
  // keeps those that are pending or whose summary has redFlag set to true.
  const { data, owner, busy, act, loadedAtMs, inviteTime, openAdd, openFriend } = friends;
  // Serves as the title of the button in each row, and labelFor combines it with the friend's name
  // so that the buttons can be told apart when read out. Muted friends get no such button.
  const gym = text('نتمرن؟', 'Gym?');
  // A session that runs, or to which friends call, goes before the user's own code.
  const isLive = data.together !== undefined && data.together.length > 0;
  // Made once and placed in one of two spots with opposite conditions, so it appears exactly once:
  // above the code when live, below the add buttons when not. An absent list and an empty one both
  // count as not live. The key lets React recognise the block when it moves, so its state is kept
  // and it isn't mounted anew.
  const together = <TrainTogether key="together" data={data} owner={owner} busy={busy} act={act} />;
  return (
    <>
      <InlineTip
        id="friends.first"
        body={text(
          'صحابك بيشوفوا اللي انت تختاره بس. ودعوة «نتمرن؟» بتوصلهم في تنبيه.',
          'Friends see only what you choose. A “Gym?” invite reaches them as a notification.',
        )}
      />
      {data.care?.caringFor.filter(needsUser).map((link) => (
        <CaredForCard key={link.id} link={link} busy={busy} act={act} now={loadedAtMs} />
      ))}
      {data.pings
        .filter((ping) => isOpenInvite(ping, owner, loadedAtMs))
        .map((ping) => (
          <OpenInvite key={ping.id} ping={ping} friends={friends} />
        ))}
      {isLive && together}
      <FriendCodeCard friends={friends} profile={profile} />
      <Row style={{ flexWrap: 'wrap' }}>
        <Button
          secondary
          icon="person-add"
          title={text('ضيف صاحب', 'Add a friend')}
          style={HALF}
          onPress={openAdd}
        />
        <Button
          secondary
          icon="qr-code-outline"
          title={text('صوّر الـQR', 'Scan QR')}
          style={HALF}
          onPress={onScan}
        />
      </Row>
      {!isLive && together}
      {data.friends.length === 0 ? (
        <EmptyState
          copy={EMPTY_STATES.friends}
          icon="people"
          onPrimary={openAdd}
          onSecondary={friends.shareCode}
        />
      ) : (
        <View>
          {data.friends.map((friend) => (
            <FriendRow
              key={friend.userId}
              friend={friend}
              onPress={() => openFriend(friend.userId)}
              trailing={
                !friend.muted && (
                  <Button
                    compact
                    secondary
                    title={gym}
                    label={labelFor(gym, friend.displayName)}
                    onPress={() => {
                      // The chosen time is shared with the sheet's chooser. Without this line, a
                      // chooser left on tomorrow would still say so after an invite for now had
                      // gone out.
                      inviteTime.setMoment('now');
                      // Built here with the kind now and without an at, unlike the planned invites
                      // from the best times, which carry their start. It doesn't depend on the
                      // moment set just above.
                      act({ action: 'ping', userId: friend.userId, kind: 'now' });
                    }}
                  />
                )
              }
            />
          ))}
        </View>
      )}
    </>
  );
}

/** An alert leads to this tab: whoever follows it finds here what it was about. */
const needsUser = ({ status, summary }: CareLink): boolean =>
  status === 'pending' || summary?.redFlag === true;

/** Two stand side by side unless their words are too large for it. */
const HALF = { flexGrow: 1, paddingHorizontal: 12 };
