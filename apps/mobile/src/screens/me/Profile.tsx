/*
 * Puts the profile page together from blocks, most of which read the store for themselves. The
 * account id and the social snapshot are fetched once here and handed down, so the identity card
 * and the friends block speak of the same data. The header is a component of its own, and the hook
 * behind its dot runs there.
 */
import { useDisplay } from '../../display/display-context';
import { tourProgressOf } from '../../domain/guide/tour-progress';
import { TOUR_ANCHORS } from '../../domain/guide/tour-stops';
import { useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { useSocialSnapshot } from '../../ui/cloud/use-social-snapshot';
import { InlineTip } from '../../ui/guide/InlineTip';
import { Page } from '../../ui/page/Page';
import { TabHeader } from '../../ui/tab-header/TabHeader';
import { TAB_TITLES } from '../../ui/tab-header/tab-titles';
import { useKivoDot } from '../../ui/tab-header/use-kivo-dot';
import { TourAnchor } from '../../ui/tour/TourAnchor';
import { BadgeRow } from './profile/BadgeRow';
import { BodyRows } from './profile/BodyRows';
import { FriendsBlock } from './profile/FriendsBlock';
import { HelpRows } from './profile/HelpRows';
import { IdentityCard } from './profile/IdentityCard';
import { SettingsRows } from './profile/SettingsRows';

/** Who the user is here, and the way to all that is about them. */
export function Profile() {
  const { text } = useDisplay();
  const ownerId = useAccountId();
  // Any status but done counts as not taken, so a user who left the tour halfway still gets the
  // tip.
  const hasTakenTour = useAppState((state) => tourProgressOf(state).status === 'done');
  // The snapshot may have no data yet, or a null profile. The identity card gets undefined in both
  // cases, while the friends block gets the whole snapshot.
  const social = useSocialSnapshot(ownerId);
  return (
    <Page gap={16} edges={['top', 'left', 'right']} header={<Header />}>
      <InlineTip
        id="you.first"
        // The tour ends here, and has told it.
        when={!hasTakenTour}
        body={text(
          'كل حاجة تخصّك هنا: صحابك وجسمك وإعداداتك. وكيفو يقدر يغيّر أغلب الإعدادات لو طلبت منه.',
          'Everything about you is here: friends, body and settings. Kivo can change most settings if you ask.',
        )}
      />
      <TourAnchor testID={TOUR_ANCHORS.youIdentity} label={text('بروفايلك', 'Your profile')}>
        <IdentityCard profile={social.data?.profile ?? undefined} />
      </TourAnchor>
      <BadgeRow />
      <FriendsBlock ownerId={ownerId} social={social} />
      <BodyRows />
      <SettingsRows />
      <HelpRows />
    </Page>
  );
}

/** Its own redraws leave the page alone. */
function Header() {
  const { name } = useDisplay();
  // The hook must be called here. In Profile, each change of the dot would draw every block again.
  return <TabHeader title={name(TAB_TITLES.profile)} suggestion={useKivoDot()} />;
}
