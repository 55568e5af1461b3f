import { useEffect } from 'react';
import { photoWantedFor, removeAllPhotos } from '../../device/photo-files';
import { pendingPicture } from '../../device/photos';
import { POSES } from '../../domain/progress/body-labels';
import { photoPurpose } from '../../domain/progress/progress-photos';
import { useAppActions, useAppStatus } from '../app-context';
import { attempt } from '../attempt';

/**
 * Android may end the app while a progress photo is being picked. It then joins the others when the app is back; no
 * other picture of an earlier run stays in the phone's storage.
 */
export function useInterruptedPhoto(): void {
  const ready = useAppStatus((status) => status.ready);
  const { addPickedPhoto } = useAppActions();
  useEffect(() => {
    if (!ready) return;
    attempt('interrupted_photo', async () => {
      await removeAllPhotos();
      const wantedFor = photoWantedFor();
      const pose = POSES.find((each) => photoPurpose(each) === wantedFor);
      if (!pose) return;
      const answer = await pendingPicture(photoPurpose(pose));
      if (answer.status === 'taken') await addPickedPhoto(answer.photo.uri, pose);
    });
  }, [ready, addPickedPhoto]);
}
