/*
 * Hands the state to a media follower on mount, after each change of the store and when the noted
 * plans report a change. The follower answers with requests, which syncMedia carries out inside
 * attempt. Nothing starts until the state is ready.
 */
import { useEffect } from 'react';
import { mediaPrefs } from '../../domain/training/media/download-policy';
import { createMediaFollower } from '../../domain/training/media/media-follower';
import { setMediaPrefs, syncMedia, watchNetworkForMedia } from '../../domain/training/media/media-store';
import { subscribeNotedPlans } from '../../domain/training/media/noted-plans';
import { useViewSource } from '../app-context';
import { attempt } from '../attempt';

/** The clips of the coming exercises are on the phone before they are needed. */
export function useMediaSync(): void {
  const source = useViewSource();
  useEffect(() => {
    const follower = createMediaFollower(
      () => source.view().state,
      (request) => void attempt('media_sync', () => syncMedia(request)),
    );
    const follow = () => {
      const { ready, state } = source.view();
      if (!ready) return;
      watchNetworkForMedia();
      // The preferences go in before the follower runs, so a sync that it requests already finds
      // those of the same state.
      setMediaPrefs(mediaPrefs(state));
      follower.follow(state);
    };
    follow();
    const ends = [source.subscribe(follow), subscribeNotedPlans(follow), follower.stop];
    return () => {
      for (const end of ends) end();
    };
  }, [source]);
}
