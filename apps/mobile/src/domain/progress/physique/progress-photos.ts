import { MS_PER_DAY, type PhysiquePose } from '@velmo/contracts';
import type { ProgressPhoto } from '../../../state/records/physique';
import { byDate } from './measurements';

type Photos = readonly ProgressPhoto[] | undefined;

/** The most progress photos that the phone keeps. */
export const PROGRESS_PHOTO_MAX = 48;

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

/** The first and the latest photo of a view, and the days between them. */
export function photoComparison(
  photos: readonly ProgressPhoto[],
  view: ProgressPhoto['view'],
): { readonly before: ProgressPhoto; readonly after: ProgressPhoto; readonly days: number } | null {
  const ofView = photosOfPose(photos, view);
  const [before, after] = [ofView[0], ofView.at(-1)];
  if (!before || !after || ofView.length < 2) return null;
  return { before, after, days: Math.round((Date.parse(after.date) - Date.parse(before.date)) / MS_PER_DAY) };
}

/** What a picture for it is asked for. */
export const photoPurpose = (pose: PhysiquePose): string => `progress photo, ${pose}`;
