import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { Friend } from '../../../domain/cloud/community/snapshot';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Divider } from '../../../ui/controls/Divider';
import { Notice } from '../../../ui/controls/Notice';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { TextLink } from '../../../ui/controls/TextLink';
import { formatDate, timezoneLabel } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Sheet } from '../../../ui/page/Sheet';
import { useLastKnown } from '../../../ui/page/use-last-known';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Friendly } from '../friends-data';
import { useSlotLine } from '../privacy/use-hours';
import { FriendRow } from './FriendRow';
import { InviteTimeChooser } from './InviteTimeChooser';
import { KeepAway } from './KeepAway';
import { useInvite } from './use-invite';

export type FriendSheetProps = {
  readonly friends: Friendly;
  readonly friend: Friend | undefined;
  readonly onClose: () => void;
};

/** One friend: what they share, and all that can be done. */
export function FriendSheet({ friends, friend, onClose }: FriendSheetProps) {
  const shown = useLastKnown(friend);
  if (!shown) return null;
  return <Content friends={friends} friend={shown} isOpen={friend !== undefined} onClose={onClose} />;
}

type ContentProps = FriendSheetProps & { readonly friend: Friend; readonly isOpen: boolean };

function Content({ friends, friend, isOpen, onClose }: ContentProps) {
  const { name, text } = useDisplay();
  const { surface } = useTheme();
  const invite = useInvite(friends);
  const { act, busy, message, inviteTime, loadedAtMs } = friends;
  const { userId, displayName, muted } = friend;
  return (
    <Sheet visible={isOpen} title={displayName} onClose={onClose}>
      <FriendRow friend={friend} ground={surface} />
      <Shared friend={friend} />
      <Divider />
      <SectionTitle size={18} title={text('ابعتله «نتمرن؟»', 'Send "Gym?"')} />
      <InviteTimeChooser time={inviteTime} now={loadedAtMs} />
      {message && <Notice text={name(message)} />}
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
          title={muted ? text('فك الكتم', 'Unmute') : text('اكتم', 'Mute')}
          onPress={() => act({ action: 'mute', userId, muted: !muted })}
        />
        <TextLink
          role="button"
          tone="muted"
          icon="person-remove-outline"
          title={text('إزالة من صحابي', 'Remove friend')}
          onPress={() => {
            onClose();
            act({ action: 'remove', userId });
          }}
        />
      </Row>
      <Divider />
      <KeepAway act={act} userId={userId} onBlock={onClose} />
    </Sheet>
  );
}

/** When a friend trains, and how often. */
function Shared({ friend }: { readonly friend: Friend }) {
  const { locale, text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  const slotLine = useSlotLine();
  const { availability, trainingDays, recentWorkouts } = friend;
  const lines = [
    ...availability.map(slotLine),
    ...(availability.length > 0 && friend.timezone !== timezone
      ? [`${text('المواعيد دي بتوقيته', 'Times in their zone')}: ${timezoneLabel(friend.timezone, locale)}`]
      : []),
    ...(trainingDays === null
      ? []
      : [
          `${text('أيام تمرين آخر ٣٠ يوم', 'Training days in the last 30 days')}: ${number(trainingDays, locale)}`,
        ]),
    ...recentWorkouts.map(
      ({ title, completedAt }) => `${title} • ${formatDate(completedAt, locale, timezone)}`,
    ),
  ];
  if (lines.length === 0) return null;
  return (
    <View style={{ gap: 4 }}>
      {lines.map((line) => (
        <Label key={line} subtle size={14}>
          {line}
        </Label>
      ))}
    </View>
  );
}
