/*
 * Shows one friend in a sheet, from what they share down to inviting, muting, removing and
 * blocking. FriendSheet picks the friend to draw, Content lays out the sheet, and Head and Shared
 * only read from that friend. Changes go through act and the invite through useInvite, while the
 * invite's time is held in friends.inviteTime and not in the sheet. Closing is left to
 * closeFriend, which the sheet, the removal and the block share.
 */
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { comingSlots } from '../../../domain/cloud/community/profile-draft';
import type { Friend } from '../../../domain/cloud/community/snapshot';
import { usernameInText } from '../../../domain/person/username/username-check';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Divider } from '../../../ui/controls/Divider';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { TextLink } from '../../../ui/controls/TextLink';
import { formatDate, timezoneLabel } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { InitialDisc } from '../../../ui/menu/InitialDisc';
import { Sheet } from '../../../ui/page/Sheet';
import { useLastKnown } from '../../../ui/page/use-last-known';
import { isolated } from '../../../ui/text/isolated';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { zonedDay } from '../../../ui/zoned-times';
import type { Friendly } from '../friends-data';
import { Outcome } from '../Outcome';
import { useSlotLines } from '../privacy/use-slot-lines';
import { InviteTimeChooser } from './InviteTimeChooser';
import { KeepAway } from './KeepAway';
import { useInvite } from './use-invite';
import { useStatusLine } from './use-status-line';

/** One friend: what they share, and all that can be done. */
export function FriendSheet({ friends }: { readonly friends: Friendly }) {
  // Can still hold a friend after friends.friend has become undefined, so that the sheet has
  // something to draw while it closes. With no friend to show, nothing is drawn at all.
  const shown = useLastKnown(friends.friend);
  return shown && <Content friends={friends} friend={shown} />;
}

/**
 * The friend is passed separately because friends.friend may already be undefined while the sheet
 * is on its way out.
 */
type ContentProps = { readonly friends: Friendly; readonly friend: Friend };

function Content({ friends, friend }: ContentProps) {
  const { text } = useDisplay();
  const invite = useInvite(friends);
  const { act, busy, closeFriend, inviteTime, loadedAtMs } = friends;
  // muted is the present state, and the link sends its opposite: for a muted friend it reads
  // “Unmute” and sends false.
  const { userId, displayName, muted } = friend;
  // Visibility follows friends.friend and not the friend being drawn, which would keep the sheet
  // open after closeFriend.
  return (
    <Sheet visible={friends.friend !== undefined} title={displayName} onClose={closeFriend}>
      <Head friend={friend} />
      <Shared friend={friend} />
      <Divider />
      <SectionTitle size={18} title={text('ابعت «نتمرن؟»', 'Send “Gym?”')} />
      <InviteTimeChooser time={inviteTime} now={loadedAtMs} />
      <Outcome friends={friends} />
      <Button
        icon="barbell"
        title={text('ابعت الدعوة', 'Send the invite')}
        busy={busy}
        onPress={() => invite({ userId })}
      />
      <Row style={{ justifyContent: 'space-between' }}>
        <TextLink
          role="button"
          tone="muted"
          icon="notifications-off-outline"
          title={muted ? text('الغي الكتم', 'Unmute') : text('اكتم التنبيهات', 'Mute')}
          onPress={() => act({ action: 'mute', userId, muted: !muted })}
        />
        <TextLink
          role="button"
          tone="muted"
          icon="person-remove-outline"
          title={text('شيله من صحابك', 'Remove friend')}
          onPress={() => {
            // Closed first, so the sheet doesn't go on offering actions for somebody who is being
            // removed. The request isn't awaited here.
            closeFriend();
            act({ action: 'remove', userId });
          }}
        />
      </Row>
      <Divider />
      <KeepAway act={act} person={friend} onBlock={closeFriend} />
    </Sheet>
  );
}

/** The title has the name already. */
function Head({ friend }: { readonly friend: Friend }) {
  const { surface } = useTheme();
  const { displayName, username, availableNow } = friend;
  // Comes from the same hook as the line in FriendRow, so the list and the sheet word a friend's
  // state alike.
  const status = useStatusLine()(friend);
  return (
    <Row>
      <InitialDisc size={56} name={displayName} isAvailable={availableNow} ground={surface} />
      <View style={{ flex: 1 }}>
        <Label literal subtle size={14}>
          {usernameInText(username)}
        </Label>
        <Label weight="semibold">{status}</Label>
      </View>
    </Row>
  );
}

/** When a friend trains, and how often. */
function Shared({ friend }: { readonly friend: Friend }) {
  const { locale, text } = useDisplay();
  // The user's own zone dates the workouts. The free times stay in the friend's zone, and
  // comparing the two zones decides whether a note has to say so.
  const timezone = useAppState((state) => state.timezone);
  const slotLines = useSlotLines();
  const { trainingDays, recentWorkouts } = friend;
  // The day is taken in the friend's zone, because that is the zone of their free times. If it is
  // 23:30 on Monday for the user and the friend is two hours ahead, it is 01:30 on Tuesday there,
  // so the slots are picked from Tuesday on.
  const availability = comingSlots(friend.availability, zonedDay(Date.now(), friend.timezone));
  // One list holds everything, so a single test of its length tells whether there is anything to
  // show. The zone note is added only when there are slots and the zones differ. A trainingDays of
  // null adds no line, but 0 does. A workout without titleEn uses its title in both languages.
  const lines = [
    ...slotLines(availability),
    ...(availability.length > 0 && friend.timezone !== timezone
      ? [
          `${text('المواعيد دي بتوقيت صاحبك', "Times in your friend's time zone")}: ${timezoneLabel(friend.timezone, locale)}`,
        ]
      : []),
    ...(trainingDays === null
      ? []
      : [
          `${text('أيام التمرين في آخر ٣٠ يوم', 'Training days in the last 30 days')}: ${number(trainingDays, locale)}`,
        ]),
    ...recentWorkouts.map(
      ({ title, titleEn = title, completedAt }) =>
        `${isolated(text(title, titleEn))} • ${formatDate(completedAt, locale, timezone)}`,
    ),
  ];
  // A friend who shares none of this gets no block, where an empty view would otherwise stand
  // between the head and the divider.
  if (lines.length === 0) return null;
  return (
    <View style={{ gap: 4 }}>
      {lines.map((line, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two workouts of a day may have the same name
        <Label key={place} subtle size={14}>
          {line}
        </Label>
      ))}
    </View>
  );
}
