import type { Moments } from './clip-stills';
import type { Clip } from './footage';
import type { JpegSize, Photo } from './small-jpeg';

/** A browser that can't go on with a clip by then never will. */
const PATIENCE_MS = 8000;

/** The browser reads the clip's length itself: what a picker says of it is in seconds here. */
export async function clipStills(
  { uri }: Pick<Clip, 'uri'>,
  moments: Moments,
  size: JpegSize,
): Promise<readonly Photo[]> {
  const video = document.createElement('video');
  video.muted = true;
  video.playsInline = true;
  video.preload = 'auto';
  const photos: Photo[] = [];
  try {
    await after(video, 'loadeddata', () => {
      video.src = uri;
    });
    for (const time of moments(await secondsOf(video))) {
      await seek(video, time);
      photos.push(await drawn(video, size));
    }
    return photos;
  } catch (error) {
    for (const photo of photos) URL.revokeObjectURL(photo.uri);
    throw error;
  } finally {
    video.removeAttribute('src');
    video.load();
  }
}

/** What a browser records itself has no length until it was read to its end. */
async function secondsOf(video: HTMLVideoElement): Promise<number> {
  if (video.duration === Number.POSITIVE_INFINITY) await seek(video, Number.MAX_SAFE_INTEGER);
  return video.duration;
}

const seek = (video: HTMLVideoElement, seconds: number): Promise<void> =>
  after(video, 'seeked', () => {
    video.currentTime = seconds;
  });

async function after(video: HTMLVideoElement, event: string, start: () => void): Promise<void> {
  const ended = new AbortController();
  const { signal } = ended;
  const timer = setTimeout(() => video.dispatchEvent(new Event('error')), PATIENCE_MS);
  try {
    await new Promise((resolve, reject) => {
      video.addEventListener(event, resolve, { signal });
      video.addEventListener('error', () => reject(new Error('The clip cannot be read')), { signal });
      start();
    });
  } finally {
    clearTimeout(timer);
    ended.abort();
  }
}

async function drawn(video: HTMLVideoElement, { longestSide, compress }: JpegSize): Promise<Photo> {
  const { videoWidth, videoHeight } = video;
  const scale = Math.min(1, longestSide / Math.max(videoWidth, videoHeight));
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(videoWidth * scale);
  canvas.height = Math.round(videoHeight * scale);
  canvas.getContext('2d')?.drawImage(video, 0, 0, canvas.width, canvas.height);
  const data = canvas.toDataURL('image/jpeg', compress);
  // Two stills of somebody who stands still are alike, and each needs an address of its own.
  const uri = URL.createObjectURL(await (await fetch(data)).blob());
  return { uri, base64: data.slice(data.indexOf(',') + 1) };
}
