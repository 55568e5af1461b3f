/*
 * Shows up to three friends, with a mark on those who can train now, or an invitation when there
 * are none. The friends come from a cache in the app's state and nothing is fetched here; whether
 * one is free is worked out at render from the cached entry and the passed time. Every press leads
 * to the friends page, so one handler is made at the top and handed to all tiles.
 */
import { availableNow } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { FriendAvailabilityCache } from '../../../state/records/notices';
import { useAppState } from '../../../store/app-context';
import { useAccountId } from '../../../store/use-account-id';
import { Pressable } from '../../../ui/controls/Pressable';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { useKivoOn } from '../../../ui/guide/persona';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { MascotAvatar } from '../../../ui/mascot/MascotAvatar';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/**
 * Taken from the cache's own type, so it follows any change to what is stored.
 */
type Friend = FriendAvailabilityCache['friends'][number];

/** Who is free to train now. */
export function FriendsStrip({ now }: { readonly now: string }) {
  const { text } = useDisplay();
  // A missing cache and an empty list end the same way, with the invitation.
  const friends = useAppState((state) => state.friendAvailabilityCache?.friends) ?? NOBODY;
  const open = linkTo('/friends');
  // The first three are taken in the order of the cache; being free doesn't move a friend forward.
  // Of five friends, two are seen only on the friends page. Three tiles and the one for adding
  // need 4 × 76 + 3 × 14 = 346, and wrap on anything narrower.
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle title={text('صحابك', 'Friends')} action={text('الكل', 'All')} onAction={open} />
      {friends.length === 0 ? (
        <Invitation onPress={open} />
      ) : (
        <Row style={{ flexWrap: 'wrap', alignItems: 'flex-start', gap: 14 }}>
          {friends.slice(0, 3).map((friend) => (
            <FriendTile key={friend.userId} friend={friend} isFree={isFree(friend, now)} onPress={open} />
          ))}
          <AddFriend onPress={open} />
        </Row>
      )}
    </View>
  );
}

/**
 * One shared list, so the fallback is the same array at each render.
 */
const NOBODY: readonly Friend[] = [];

/** Hours that can't be read count as taken. */
function isFree(friend: Friend, now: string): boolean {
  // An error thrown here would come up during the render and take the whole strip down for the
  // sake of one friend.
  try {
    return availableNow(friend, now);
  } catch {
    // Errs towards not free: the tile then says only that the friend tells when they're free.
    return false;
  }
}

/**
 * What the three pressable parts share; FriendTile adds its own to it.
 */
type TileProps = { readonly onPress: () => void };

/**
 * The letter in the disc is taken by spreading the trimmed name, which splits it by code points: a
 * leading emoji isn't cut in half, as it would be by index. A blank name gives undefined and
 * leaves the disc empty. A friend who isn't free has a border in the colour of the disc itself, so
 * it can't be seen but keeps the size the same.
 */
function FriendTile({
  friend: { displayName },
  isFree: free,
  onPress,
}: TileProps & { readonly friend: Friend; readonly isFree: boolean }) {
  const { text } = useDisplay();
  const { success, surface2 } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(displayName, free && text('متاح دلوقتي', 'free now'))}
      onPress={onPress}
      style={({ pressed }) => ({ alignItems: 'center', width: 76, opacity: pressed ? 0.8 : 1 })}
    >
      <View style={[DISC, { borderColor: free ? success : surface2, backgroundColor: surface2 }]}>
        <Label bold literal size={22}>
          {[...displayName.trim()][0]?.toUpperCase()}
        </Label>
      </View>
      <Label literal center size={13} weight="semibold" numberOfLines={1}>
        {displayName}
      </Label>
      <Label subtle center size={11}>
        {free
          ? text('متاح دلوقتي', 'Free to train now')
          : text('بيشارك أوقات فراغه', "Tells you when they're free")}
      </Label>
    </Pressable>
  );
}

/**
 * Has the width and disc of a friend's tile so that it lines up as the last of them; the dashed
 * border without a fill sets it apart.
 */
function AddFriend({ onPress }: TileProps) {
  const { text } = useDisplay();
  const { line, muted } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={text('ضيف صاحب', 'Add a friend')}
      onPress={onPress}
      style={({ pressed }) => ({ alignItems: 'center', width: 76, opacity: pressed ? 0.8 : 1 })}
    >
      <View style={[DISC, { borderStyle: 'dashed', borderColor: line }]}>
        <Icon name="person-add" size={22} color={muted} />
      </View>
      <Label center size={13} weight="semibold">
        {text('ضيف صاحب', 'Add friend')}
      </Label>
      <Label subtle center size={11}>
        {text('باسم المستخدم', '@username')}
      </Label>
    </Pressable>
  );
}

/**
 * The radius is half the width, which makes a circle. Colours are left to each user of it. The
 * constant assertion keeps words such as “center” as literal types, which the style types ask for.
 */
const DISC = {
  alignItems: 'center',
  justifyContent: 'center',
  width: 56,
  height: 56,
  borderWidth: 2,
  borderRadius: 28,
} as const;

function Invitation({ onPress }: TileProps) {
  const { text } = useDisplay();
  // Changes the text alone: without an account it adds that one is needed, but the press leads to
  // the same page.
  const isSignedIn = useAccountId() !== null;
  // With Kivo turned off, a plain icon takes the mascot's place.
  const isKivoOn = useKivoOn();
  return (
    <Pressable
      role="button"
      aria-label={text('ضيف صاحبك باسم المستخدم بتاعه', 'Add a friend by their @username')}
      onPress={onPress}
      style={({ pressed }) => ({ opacity: pressed ? 0.85 : 1 })}
    >
      <Section style={{ padding: 14 }}>
        <Row>
          {isKivoOn ? <MascotAvatar size={44} /> : <Icon name="people" size={28} />}
          <Label size={15} style={{ flex: 1 }}>
            {isSignedIn
              ? text(
                  'ضيف صاحبك باسم المستخدم بتاعه وشوف مين فاضي يتمرن.',
                  "Add a friend by their @username and see who's free to train.",
                )
              : text(
                  'ضيف صاحبك باسم المستخدم بتاعه وشوف مين فاضي يتمرن. هتحتاج تعمل حساب.',
                  "Add a friend by their @username and see who's free to train. You need an account for this.",
                )}
          </Label>
          <Icon name="person-add" size={22} />
        </Row>
      </Section>
    </Pressable>
  );
}
