import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { Ping } from '../../../domain/cloud/community/snapshot';
import { Section } from '../../../ui/controls/Section';
import { Row } from '../../../ui/layout/Row';
import { InitialDisc } from '../../../ui/menu/InitialDisc';
import { isolated } from '../../../ui/text/isolated';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Friendly } from '../friends-data';
import { ReplyChips } from './ReplyChips';
import { useInviteWhen } from './use-invite-when';

export type OpenInviteProps = { readonly ping: Ping; readonly friends: Friendly };

/** An invitation that waits for the user: the loudest thing of the page. */
export function OpenInvite({ ping, friends: { data, act, loadedAtMs } }: OpenInviteProps) {
  const { text } = useDisplay();
  const { primary, soft } = useTheme();
  const filled = useFilledText();
  const when = useInviteWhen();
  const sender = data.friends.find(({ userId }) => userId === ping.from);
  const name = sender?.displayName ?? text('عضو في المجموعة', 'Group member');
  return (
    <Section style={{ borderWidth: 1.5, borderColor: primary, backgroundColor: soft }}>
      <Row>
        <InitialDisc name={name} isAvailable={sender?.availableNow} ground={soft} />
        <View style={{ flex: 1 }}>
          <Label bold size={17}>
            {filled('دعوة من {name}: نتمرن؟', '{name} asks: “Gym?”', { name: isolated(name) })}
          </Label>
          <Label subtle size={13}>
            {when(ping, loadedAtMs)}
          </Label>
        </View>
      </Row>
      <ReplyChips loud ping={ping} act={act} />
    </Section>
  );
}
