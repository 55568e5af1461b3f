import type { FriendGroup } from '../../../domain/cloud/community/snapshot';
import type { FriendsData } from '../friends-data';

/** What the parts of a group's card work on. */
export type GroupExtrasProps = Omit<FriendsData, 'data'> & { readonly group: FriendGroup };
