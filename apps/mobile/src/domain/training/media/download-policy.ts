import type { AppState } from '../../../state/app-state';
import type { MediaPrefs } from '../../../state/records/media-prefs';
import { type Connection, isUnmetered, type MediaConnection, mayAutoplayRemote } from './network-rules';
import type { RemoteMediaSpec } from './remote-media-spec';

export const DEFAULT_MEDIA_PREFS: MediaPrefs = Object.freeze({
  mobileData: false,
  capMb: 300,
  autoplayCellular: false,
  allStills: false,
});

/** What the user has chosen, and the defaults for the rest. */
export const mediaPrefs = ({ mediaDownloads }: Pick<AppState, 'mediaDownloads'>): MediaPrefs => ({
  ...DEFAULT_MEDIA_PREFS,
  ...mediaDownloads,
});

/** The caps that settings offer. */
export const MEDIA_CAP_CHOICES_MB: readonly number[] = Object.freeze([150, 300, 500, 1000, 2000]);

/** The files of each media key. */
export type RemoteTable = Readonly<Record<string, RemoteMediaSpec>>;

/** A file on the media host, with its size; 0 when that isn't known. */
export type RemoteFile = { readonly path: string; readonly bytes: number };

/** What a file on the phone is doing. */
export type MediaFetchStatus = 'idle' | 'loading' | 'ready' | 'error';

/** The clip to fetch: the small one, where there is one, unless the connection is free. */
export function pickMotion(spec: RemoteMediaSpec, connection: Connection): RemoteFile {
  const { motion, motionBytes, motionSmall, motionSmallBytes = 0 } = spec;
  return motionSmall && !isUnmetered(connection)
    ? { path: motionSmall, bytes: motionSmallBytes }
    : { path: motion, bytes: motionBytes };
}

export type RemoteClipView = {
  readonly fetch: boolean;
  readonly tapToPlay: boolean;
  readonly retry: boolean;
  readonly note: 'offline' | 'loading' | 'error' | 'dataSaver' | 'tapOnData' | null;
};

const NOTHING_TO_DO: RemoteClipView = Object.freeze({
  fetch: false,
  tapToPlay: false,
  retry: false,
  note: null,
});

/** What the view of an exercise does about a clip that isn't on the phone. */
export function remoteClipView({
  remote,
  connection,
  prefs,
  status,
  requested,
  motionAllowed,
}: {
  /** The exercise has a clip on the media host, and not on the phone. */
  readonly remote: boolean;
  readonly connection: MediaConnection;
  readonly prefs: Pick<MediaPrefs, 'autoplayCellular'>;
  readonly status: MediaFetchStatus;
  /** The user tapped to play it. */
  readonly requested: boolean;
  /** The view may show motion now. */
  readonly motionAllowed: boolean;
}): RemoteClipView {
  if (!remote || status === 'ready') return NOTHING_TO_DO;
  if (connection.kind === 'none') return { ...NOTHING_TO_DO, retry: status === 'error', note: 'offline' };
  if (status === 'loading') return { ...NOTHING_TO_DO, note: 'loading' };
  if (status === 'error') return { ...NOTHING_TO_DO, retry: true, note: 'error' };
  const playsByItself = mayAutoplayRemote(connection, prefs);
  if (motionAllowed && (playsByItself || requested)) {
    return { ...NOTHING_TO_DO, fetch: true, note: 'loading' };
  }
  const reason = connection.dataSaver === true ? 'dataSaver' : 'tapOnData';
  return { ...NOTHING_TO_DO, tapToPlay: true, note: playsByItself ? null : reason };
}
