import { copyIn, createFolder, deleteFile, fileNames, fileUri } from '../../device/files';
import { removePhoto } from '../../device/photo-files';
import { StepChain } from '../../domain/coach/notices/step-chain';
import { PHOTO_FOLDER, photoPath } from '../../domain/progress/physique/progress-photos';
import type { AppState } from '../../state/app-state';
import type { ProgressPhoto } from '../../state/records/physique';
import { uuid } from '../../state/uuid';
import { attempt } from '../attempt';
import type { Store } from '../store';

/** A picture from the camera or the gallery; `uri` is where that left it. */
export type NewPhoto = Pick<ProgressPhoto, 'uri' | 'view' | 'checkId'>;

export type ProgressPhotoActions = {
  /**
   * Keeps copies of pictures among the user's progress photos; `also` changes what belongs to them in the same go. It
   * fails as a whole. The pictures themselves stay where they are.
   */
  readonly addProgressPhotos: (
    pictures: readonly NewPhoto[],
    also?: (state: AppState, photos: readonly ProgressPhoto[]) => AppState,
  ) => Promise<void>;
  /** Likewise for one that was picked for nothing else: only the copy stays. */
  readonly addPickedPhoto: (uri: string, pose: ProgressPhoto['view']) => Promise<void>;
  /** Where it fails once the photo is out of sight, asking again deletes its file. */
  readonly removeProgressPhoto: (id: string) => Promise<void>;
  /** Deletes the files of photos that the user doesn't see: no photo of a body stays behind unnoticed. */
  readonly clearStrayPhotos: () => Promise<void>;
};

export function progressPhotoActions({ view, update }: Pick<Store, 'view' | 'update'>): ProgressPhotoActions {
  // A file whose record is about to be saved is no stray one, so nothing here runs beside anything else.
  const steps = new StepChain();

  const clearStrays = async () => {
    const { ready, state } = view();
    // Until the saved state is there, every photo would look like a stray one.
    if (!ready) return;
    await createFolder(PHOTO_FOLDER);
    const kept = new Set(state.progressPhotos?.map(photoPath));
    for (const name of await fileNames(PHOTO_FOLDER)) {
      const path = photoPath({ uri: name });
      if (!kept.has(path)) await deleteFile(path);
    }
  };

  const addProgressPhotos: ProgressPhotoActions['addProgressPhotos'] = (pictures, also = (state) => state) =>
    steps.add(async () => {
      try {
        const photos = await copied(pictures);
        await update((state) =>
          also({ ...state, progressPhotos: [...(state.progressPhotos ?? []), ...photos] }, photos),
        );
      } catch (error) {
        await attempt('stray_photos', clearStrays);
        throw error;
      }
    });

  return {
    addProgressPhotos,
    addPickedPhoto: async (uri, pose) => {
      try {
        await addProgressPhotos([{ uri, view: pose }]);
      } finally {
        await attempt('picked_photo', () => removePhoto(uri));
      }
    },
    removeProgressPhoto: (id) =>
      steps.add(async () => {
        await update((state) => ({
          ...state,
          progressPhotos: (state.progressPhotos ?? []).filter((photo) => photo.id !== id),
        }));
        await clearStrays();
      }),
    clearStrayPhotos: () => steps.add(clearStrays),
  };
}

async function copied(pictures: readonly NewPhoto[]): Promise<readonly ProgressPhoto[]> {
  await createFolder(PHOTO_FOLDER);
  const date = new Date().toISOString();
  const photos: ProgressPhoto[] = [];
  for (const picture of pictures) {
    const id = uuid();
    const path = photoPath({ uri: `${id}.jpg` });
    await copyIn(picture.uri, path);
    photos.push({ ...picture, id, date, uri: fileUri(path) });
  }
  return photos;
}
