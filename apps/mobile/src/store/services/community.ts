import type { CommunityAction } from '../../domain/cloud/community/community';
import { community as cloudCommunity } from '../cloud';

export type CommunityService = {
  /** Tells the user's friends and helpers. Gives the server's answer. */
  readonly communityAction: (ownerId: string, action: CommunityAction) => Promise<unknown>;
};

export const community: CommunityService = { communityAction: cloudCommunity.communityAction };
