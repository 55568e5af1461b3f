import { useEffect, useState } from 'react';
import { createTogetherFeed } from '../../domain/cloud/community/together-feed';
import { services } from '../services';
import { useStateEffect } from './use-state-effect';

/** Friends who train with the user see how far the workout is. */
export function useTogetherAutoSync(): void {
  const [feed] = useState(() => createTogetherFeed((...action) => services.communityAction(...action)));
  useStateEffect(feed.follow);
  useEffect(() => feed.stop, [feed]);
}
