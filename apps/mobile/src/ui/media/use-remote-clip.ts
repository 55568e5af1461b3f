/*
 * Joins the connection, the preferences and the state of the files into one view of a remote clip,
 * and starts the downloads that follow from it. The view decides whether the clip is fetched; the
 * still has its own, looser rule. A finished or failed fetch comes back through the media
 * subscription and leads to a new view.
 */
import { useEffect, useSyncExternalStore } from 'react';
import type { ResolvedV3Media } from '../../domain/training/media/create-v3-resolver';
import {
  type RemoteClipView,
  type RemoteFile,
  remoteClipView,
} from '../../domain/training/media/download-policy';
import {
  connectionSnapshot,
  fetchMedia,
  mediaFetchStatus,
  mediaPrefsSnapshot,
  subscribeConnection,
  subscribeMedia,
} from '../../domain/training/media/media-store';

/** Fetches what a demonstration lacks, as far as it may, and tells what to offer and to say meanwhile. */
export function useRemoteClip(
  media: ResolvedV3Media | undefined,
  motionAllowed: boolean,
  requested: boolean,
): RemoteClipView {
  const connection = useSyncExternalStore(subscribeConnection, connectionSnapshot);
  const prefs = useSyncExternalStore(subscribeMedia, mediaPrefsSnapshot);
  const clip = useStatusOf(media?.motionRemote);
  // Once this leaves idle, the still is no longer asked for here, so a failure doesn't lead to a
  // loop of attempts.
  const still = useStatusOf(media?.stillRemote);
  const remote = media?.motionRemote !== undefined;
  const view = remoteClipView({ remote, connection, prefs, status: clip, requested, motionAllowed });

  useFetched(media?.motionRemote, view.fetch);
  // A still is small, and a demonstration is nothing without it.
  useFetched(media?.stillRemote, connection.kind !== 'none' && still === 'idle');
  return view;
}

/**
 * A file that doesn't exist counts as idle, which lets the hook be called in each drawing with or
 * without one.
 */
const useStatusOf = (file: RemoteFile | undefined) =>
  useSyncExternalStore(subscribeMedia, () => (file ? mediaFetchStatus(file.path) : 'idle'));

function useFetched(file: RemoteFile | undefined, isWanted: boolean): void {
  // Taken apart so that the effect depends on plain values: a new object for the same file doesn't
  // fetch it again.
  const { path, bytes = 0 } = file ?? {};
  useEffect(() => {
    if (isWanted && path !== undefined) fetchMedia(path, bytes);
  }, [isWanted, path, bytes]);
}
