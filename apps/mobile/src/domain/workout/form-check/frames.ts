import { clipStills } from '../../../device/clip-stills';
import type { Clip, Picture } from '../../../device/footage';
import { type JpegSize, type Photo, smallJpeg } from '../../../device/small-jpeg';
import { frameCountFor, frameTimes } from './moments';

/** One still of a movement. */
export type FormFrame = Photo;

/** Joints can be told apart, and eight of them fit into a request. */
const SIZE: JpegSize = { longestSide: 720, compress: 0.6 };

export const toFrame = ({ uri, width, height }: Picture): Promise<FormFrame | undefined> =>
  smallJpeg({ source: uri, width, height }, SIZE);

/** None when the clip's length isn't known. */
export const framesFromVideo = (clip: Clip): Promise<readonly FormFrame[]> =>
  clipStills(clip, (seconds) => frameTimes(seconds, frameCountFor(seconds)), SIZE);
