import { MEDIA_BASE_URL } from '../../../device/build-settings';
import { createMedia } from './create-media';
import { BUILT_IN_STILLS, KELTO_V3_REMOTE } from './kelto-v3-remote';

/** All that the app does with downloaded exercise pictures and clips. */
export const {
  mediaConfigured,
  mediaServerMissingBuild,
  mediaUrl,
  mediaLocalUri,
  hasMedia,
  mediaFetchStatus,
  fetchMedia,
  subscribeMedia,
  mediaVersion,
  mediaPrefsSnapshot,
  setMediaPrefs,
  mediaUsage,
  clearDownloadedMedia,

  connectionSnapshot,
  subscribeConnection,
  currentConnection,
  currentNetwork,

  syncMedia,
  hasPrefetched,
  subscribePrefetch,
  watchNetworkForMedia,

  weekDownloadSummary,
  startWeekDownload,
  setWeekDownloadMobileData,
  cancelWeekDownload,
  retryWeekDownload,
  weekDownloadProgress,
  subscribeWeekDownload,
} = createMedia(MEDIA_BASE_URL, KELTO_V3_REMOTE, BUILT_IN_STILLS);
