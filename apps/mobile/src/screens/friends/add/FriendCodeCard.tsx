/*
 * Shows the user's own friend code as a name and a QR picture, with buttons to share it or change
 * it, and a sentence on what friends can see. The picture and the buttons are built once and
 * placed in one of two layouts, depending on the window's width and the large mode. The sentence
 * is derived from the sharing switches in the profile, so it changes as soon as a new profile is
 * passed in.
 */
import { friendCode, type SocialProfile } from '@velmo/contracts';
import { useWindowDimensions, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { usernameInText } from '../../../domain/person/username/username-check';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { Friendly } from '../friends-data';
import { FriendQr } from './FriendQr';

/** Beside the code there is room for a few words. */
const WIDE = 400;

export type FriendCodeCardProps = { readonly friends: Friendly; readonly profile: SocialProfile };

/** What the user shows to be found, and what friends see then. */
export function FriendCodeCard({ friends, profile }: FriendCodeCardProps) {
  const { largeMode, text } = useDisplay();
  const { width } = useWindowDimensions();
  const seen = useSeenByFriends(profile);
  // A window 400 wide puts the text beside the code, and one of 399 stacks them. Large mode always
  // stacks, because its bigger text wouldn't fit in the narrow column.
  const isWide = width >= WIDE && !largeMode;
  const { username } = profile;
  // The label speaks the username, since a screen reader can get nothing from the picture itself.
  const code = (
    <FriendQr
      size={isWide ? 190 : 200}
      value={friendCode(username)}
      label={`${text('كود الصداقة بتاعك،', 'Your friend code,')} @${username}`}
    />
  );
  // A fragment, so that the layout around it decides the direction: a column beside the code, a
  // row beneath it.
  const buttons = (
    <>
      <Button compact secondary title={text('شارك الكود', 'Share code')} onPress={friends.shareCode} />
      <TextLink role="button" size={14} title={text('غيّر', 'Change')} onPress={friends.openPrivacy} />
    </>
  );
  return (
    <Section>
      <View>
        <Label subtle size={13}>
          {text('كود الصداقة بتاعك', 'Your friend code')}
        </Label>
        <Label bold literal size={22}>
          {usernameInText(username)}
        </Label>
      </View>
      {isWide ? (
        <Row style={{ alignItems: 'stretch', gap: 14 }}>
          <View style={{ flex: 1, justifyContent: 'space-between', gap: 10 }}>
            <Label subtle size={13}>
              {seen}
            </Label>
            <View style={{ gap: 6 }}>{buttons}</View>
          </View>
          {code}
        </Row>
      ) : (
        <>
          <View style={{ alignItems: 'center' }}>{code}</View>
          <Label subtle size={13}>
            {seen}
          </Label>
          <Row style={{ gap: 16 }}>{buttons}</Row>
        </>
      )}
    </Section>
  );
}

/** What the user's switches let friends see. */
function useSeenByFriends({ shareAvailability, shareWorkouts, shareStarts }: SocialProfile): string {
  const { text } = useDisplay();
  const filled = useFilledText();
  // A switch that is off leaves false in the list, and the filter drops it. With availability and
  // starts on and workouts off, two parts remain: "when you can train, when you start a workout".
  const shown = [
    shareAvailability && text('أوقات فراغك', 'when you can train'),
    shareWorkouts && text('أيام تمرينك', 'your training days'),
    shareStarts && text('لما تبدأ تمرين', 'when you start a workout'),
  ].filter((part) => part !== false);
  // With nothing shared, the list would leave a gap in the sentence, so that case has wording of
  // its own. The separator is translated too, as Arabic has its own comma.
  return shown.length > 0
    ? filled(
        'صحابك بيشوفوا: {shown}. عمرهم ما بيشوفوا أوزانك ولا صورك ولا مكانك.',
        'Friends see: {shown}. Never your weights, photos or location.',
        { shown: shown.join(text('، ', ', ')) },
      )
    : text(
        'صحابك مش بيشوفوا غير اسمك: لا أوزانك ولا صورك ولا مكانك.',
        'Friends see only your name. Never your weights, photos or location.',
      );
}
