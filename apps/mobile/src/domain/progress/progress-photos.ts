import type { PhysiquePose } from '@velmo/contracts';
import type { ProgressPhoto } from '../../state/records/physique';
import { byDate, PROGRESS_PHOTO_MAX } from './measurements';

type Photos = readonly ProgressPhoto[] | undefined;

/** In the app's documents. */
export const PHOTO_FOLDER = 'progress-photos';

/** Where a photo's file lies in the app's documents. The folder above them may move, as with an app put on a memory card. */
export const photoPath = ({ uri }: Pick<ProgressPhoto, 'uri'>): string =>
  `${PHOTO_FOLDER}/${uri.slice(uri.lastIndexOf('/') + 1)}`;

/** Whether the phone takes so many more. */
export const hasRoomForPhotos = (photos: Photos, count = 1): boolean =>
  (photos?.length ?? 0) + count <= PROGRESS_PHOTO_MAX;

/** Oldest first. */
export const photosOfPose = (photos: Photos, pose: PhysiquePose): readonly ProgressPhoto[] =>
  byDate((photos ?? []).filter(({ view }) => view === pose));

/** What a picture for it is asked for. */
export const photoPurpose = (pose: PhysiquePose): string => `progress photo, ${pose}`;
