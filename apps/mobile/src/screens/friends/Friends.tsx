/*
 * Decides which of four views the friends screen shows, checked in a fixed order: an invitation to
 * open an account, a loading or failure view, the form for a first profile, or the full page. The
 * route's parameters and the account id are read at the top, and a single useFriends result is
 * handed down from there. Each check narrows the types for the next, so the full page gets a
 * snapshot, an owner and a profile that can't be null.
 */
import { useLocalSearchParams } from 'expo-router';
import { ActivityIndicator } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { accountNeeded } from '../../domain/training/plans/plan-needed';
import { useAppState } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { EmptyState } from '../../ui/guide/EmptyState';
import { linkTo } from '../../ui/open-path';
import { Page } from '../../ui/page/Page';
import { FriendsPage } from './FriendsPage';
import type { FriendsParams } from './friends-data';
import { FirstProfile } from './privacy/FirstProfile';
import { useFriends } from './use-friends';

/** Friends, and all that is done with them. */
export function Friends() {
  const params = useLocalSearchParams<FriendsParams>();
  const ownerId = useAccountId();
  // The key remounts everything below when the account or the followed link changes, so a
  // half-typed name or an open tab doesn't carry over. FriendsPage depends on this, as it reads
  // the parameters only when it mounts. A change of tab or scan alone leaves the key as it is.
  return <Content key={`${ownerId} ${params.add}`} ownerId={ownerId} params={params} />;
}

type ContentProps = { readonly ownerId: string | null; readonly params: FriendsParams };

function Content({ ownerId, params }: ContentProps) {
  const { name, text } = useDisplay();
  const friends = useFriends(ownerId);
  const { button } = useAppState(accountNeeded);
  const { data, enabled, loadFailure, refresh } = friends;
  if (!enabled || !ownerId) {
    return (
      <Page edges={EDGES}>
        <EmptyState
          mood="wave"
          icon="people"
          body={text(
            'ابعت لصحابك «نتمرن؟»، وابدأ معاهم تحدي في مجموعة، واتمرن معاهم لايف. عمرنا ما بنشارك مكانك.',
            'Send friends a quick “Gym?”, start a group challenge, and train together live. We never share your location.',
          )}
          primary={name(button)}
          onPrimary={linkTo('/account?new=1')}
        />
      </Page>
    );
  }
  // A failure takes over the screen only while there is nothing to show. Once a snapshot is there,
  // FriendsPage puts the failure above the tabs and keeps the list.
  if (!data) {
    return (
      <Page edges={EDGES}>
        {loadFailure ? (
          <>
            <Notice tone="error" text={name(loadFailure)} />
            <Button secondary icon="refresh" title={text('جرّب تاني', 'Try again')} onPress={refresh} />
          </>
        ) : (
          <ActivityIndicator accessibilityLabel={text('بنحمّل…', 'Loading…')} />
        )}
      </Page>
    );
  }
  return data.profile ? (
    <FriendsPage friends={{ ...friends, data, owner: ownerId }} profile={data.profile} params={params} />
  ) : (
    <FirstProfile friends={friends} />
  );
}

const EDGES = ['bottom', 'left', 'right'] as const;
