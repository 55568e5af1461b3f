import { deleteFolder } from '../../device/files';
import { removeAllPhotos } from '../../device/photo-files';
import { clearSharedFiles } from '../../device/share-file';
import { PHOTO_FOLDER } from '../../domain/progress/physique/progress-photos';
import { publishWatchSnapshot } from '../../domain/workout/watch/watch-publisher';
import { attemptWithin } from '../attempt';
import { services } from '../services';
import type { Store } from '../store';

export type ResetActions = {
  /** Forgets everything that the user ever logged on this phone. */
  readonly reset: () => Promise<void>;
};

/** A watch out of reach, or a phone that doesn't answer, must not keep the user's data from being erased. */
const PATIENCE_MS = 3000;

export const resetActions = ({ reset }: Pick<Store, 'reset'>): ResetActions => ({
  reset: () =>
    reset(async (state) => {
      await Promise.all([
        attemptWithin(PATIENCE_MS, 'reset_notices', services.cancelNotifications),
        attemptWithin(PATIENCE_MS, 'reset_watch', () => publishWatchSnapshot(state, undefined, true)),
      ]);
      await deleteFolder(PHOTO_FOLDER);
      await removeAllPhotos();
      clearSharedFiles();
      await services.clearFormCheckMemory();
      await services.clearCoachThread();
    }),
});
