import type { SocialAction } from '@velmo/contracts';
import type { CommunitySnapshot } from '../../domain/cloud/community/snapshot';
import type { FriendsScreen } from './use-friends';

/** Sends an action, and tells what became of it in the screen's own line. */
export type Act = (action: SocialAction) => Promise<void>;

/** What the panels of the screen work on. */
export type FriendsData = {
  readonly data: CommunitySnapshot;
  readonly owner: string;
  readonly busy: boolean;
  readonly act: Act;
  /** When the data came: all that depends on the time goes by it. */
  readonly now: number;
};

/** The screen of somebody who has friends, or could. */
export type Friendly = Omit<FriendsScreen, 'data'> & Pick<FriendsData, 'data' | 'owner'>;

/** What links to this screen may ask for. */
export type FriendsParams = {
  /** A username or a friend's link. */
  readonly add?: string;
  readonly addSheet?: string;
  readonly scan?: string;
  readonly tab?: string;
  readonly edit?: string;
};
