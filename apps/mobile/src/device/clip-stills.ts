import { createVideoPlayer, type VideoPlayer } from 'expo-video';
import type { Clip } from './footage';
import { removePhoto } from './photo-files';
import { type JpegSize, type Photo, smallJpeg } from './small-jpeg';

/** For a clip of this many seconds, the seconds at which to take its stills. */
export type Moments = (seconds: number) => readonly number[];

/** A player that can't tell its clip's length by then never will. */
const PATIENCE_MS = 4000;

/** Stills of a clip, in time order. Fails, and leaves no file behind, when one of them can't be taken. */
export async function clipStills(
  { uri, lengthMs }: Clip,
  moments: Moments,
  size: JpegSize,
): Promise<readonly Photo[]> {
  const player = createVideoPlayer(uri);
  const photos: Photo[] = [];
  try {
    const times = moments(lengthMs ? lengthMs / 1000 : await secondsOf(player));
    if (times.length === 0) return [];
    const limits = { maxWidth: size.longestSide, maxHeight: size.longestSide };
    for (const still of await player.generateThumbnailsAsync([...times], limits)) {
      const photo = await smallJpeg({ source: still, width: still.width, height: still.height }, size);
      if (photo) photos.push(photo);
    }
    return photos;
  } catch (error) {
    await Promise.all(photos.map((photo) => removePhoto(photo.uri)));
    throw error;
  } finally {
    player.release();
  }
}

async function secondsOf(player: VideoPlayer): Promise<number> {
  await new Promise<void>((resolve) => {
    const timer = setTimeout(end, PATIENCE_MS);
    const listener = player.addListener('statusChange', endWhenSettled);
    function end() {
      clearTimeout(timer);
      listener.remove();
      resolve();
    }
    function endWhenSettled({ status }: Pick<VideoPlayer, 'status'>) {
      if (status === 'readyToPlay' || status === 'error') end();
    }
    endWhenSettled(player);
  });
  return player.duration;
}
