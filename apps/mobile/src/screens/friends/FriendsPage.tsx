/*
 * Lays out the friends screen for somebody who has a profile: four tabs, three sheets over them,
 * and a docked line for the outcome of the last action. The open tab and the camera scan are held
 * here, while the data, the sheets' open state and the message come from the friends object that
 * is passed on to each panel. What a link asks for is acted on once, after mounting. The sheets
 * stay mounted next to the tabs, so they can be opened from whichever tab is showing.
 */
import type { SocialProfile } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { isOpenInvite } from '../../domain/cloud/community/invites';
import { IconButton } from '../../ui/controls/IconButton';
import { Notice } from '../../ui/controls/Notice';
import { Segmented } from '../../ui/controls/Segmented';
import { Row } from '../../ui/layout/Row';
import { DockedPage } from '../../ui/page/DockedPage';
import { Label } from '../../ui/text/Label';
import { AddSheet } from './add/AddSheet';
import { useScan } from './add/use-scan';
import type { Friendly, FriendsParams } from './friends-data';
import { GroupsTab } from './groups/GroupsTab';
import { FriendSheet } from './list/FriendSheet';
import { FriendsTab } from './list/FriendsTab';
import { RequestsTab } from './list/RequestsTab';
import { MoreTab } from './more/MoreTab';
import { Outcome } from './Outcome';
import { PrivacySheet } from './privacy/PrivacySheet';

const TABS = ['friends', 'requests', 'groups', 'more'] as const;
type Tab = (typeof TABS)[number];

export type FriendsPageProps = {
  readonly friends: Friendly;
  readonly profile: SocialProfile;
  readonly params: FriendsParams;
};

export function FriendsPage({ friends, profile, params }: FriendsPageProps) {
  const { locale, name, text } = useDisplay();
  const { data, owner, message, loadFailure, loadedAtMs } = friends;
  // A link may carry a tab name that doesn't exist, and the lookup in TABS then falls back to the
  // friends tab. The initial value is worked out once, so later parameters don't move the user.
  const [tab, setTab] = useState<Tab>(() => TABS.find((one) => one === params.tab) ?? 'friends');
  const scan = useScan(friends);

  // The steps are independent, so one link may ask for several. A scan needs no addSheet of its
  // own: scan.start opens the add sheet itself once the camera may be used, and otherwise leaves a
  // message.
  const followLink = useEffectEvent(() => {
    if (params.edit === '1') friends.openPrivacy();
    if (params.addSheet === '1' || params.add) friends.openAdd();
    if (params.scan === '1') scan.start();
  });
  // The empty list makes this run once per mount. If it followed each change of friends, a sheet
  // that the user has just closed would open again.
  useEffect(() => followLink(), []);

  // Counts what waits for an answer from the user. Two incoming requests, one outgoing request and
  // one open invite give 3. Invites are judged by the time the data was loaded, not by the clock
  // at rendering, so the number holds still between loads.
  const waiting =
    data.requests.filter(({ incoming }) => incoming).length +
    data.pings.filter((ping) => isOpenInvite(ping, owner, loadedAtMs)).length;
  const counted = (title: string, count: number) => `${title} ${number(count, locale)}`;
  const requests = text('الطلبات', 'Requests');
  const isSheetOpen = friends.isAddOpen || friends.isPrivacyOpen || friends.friend !== undefined;
  return (
    <DockedPage
      gap={16}
      edges={['bottom', 'left', 'right']}
      // In sight wherever on the page the button is; an open sheet shows it itself.
      dock={message && !isSheetOpen && <Outcome friends={friends} />}
    >
      <Row>
        <Label subtle size={14} style={{ flex: 1 }}>
          {text(
            'صحاب ومواعيد ودعوات • مكانك مش بيتشارك',
            'Friends, training times and invites • your location stays private',
          )}
        </Label>
        <IconButton
          filled
          name="shield-checkmark-outline"
          label={text('مين يشوف إيه', 'Who sees what')}
          onPress={friends.openPrivacy}
        />
      </Row>
      <Segmented
        testID="friends.tabs"
        value={tab}
        options={[
          { id: 'friends', title: counted(text('صحابي', 'Friends'), data.friends.length) },
          { id: 'requests', title: waiting > 0 ? counted(requests, waiting) : requests },
          { id: 'groups', title: text('مجموعات الصحاب', 'Groups') },
          { id: 'more', title: text('أكتر', 'More') },
        ]}
        onChange={(next) => {
          // The last outcome belongs to the tab it happened on, so it is cleared when the user
          // switches. The panels' own jumps to the friends tab call setTab directly and keep the
          // message in sight.
          friends.say(undefined);
          setTab(next);
        }}
      />
      {loadFailure && <Notice tone="error" text={name(loadFailure)} />}
      <View style={{ gap: 16 }}>
        {tab === 'friends' && <FriendsTab friends={friends} profile={profile} onScan={scan.start} />}
        {tab === 'requests' && <RequestsTab friends={friends} onFriends={() => setTab('friends')} />}
        {tab === 'groups' && <GroupsTab friends={friends} onTogether={() => setTab('friends')} />}
        {tab === 'more' && <MoreTab friends={friends} profile={profile} />}
      </View>
      <AddSheet friends={friends} profile={profile} added={params.add} scan={scan} />
      <PrivacySheet friends={friends} profile={profile} />
      <FriendSheet friends={friends} />
    </DockedPage>
  );
}
