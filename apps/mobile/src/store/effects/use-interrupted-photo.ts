import { useEffect } from 'react';
import { photoWantedFor, removeAllPhotos } from '../../device/photo-files';
import { pendingPicture } from '../../device/photos';
import { PHYSIQUE_POSES } from '../../domain/progress/physique/physique-checks';
import { photoPurpose } from '../../domain/progress/physique/progress-photos';
import { useAppActions, useAppStatus } from '../app-context';
import { attempt } from '../attempt';

/**
 * Android may end the app while a photo is taken or picked. A progress photo then joins the others when the app is back,
 * any other waits for its screen. Whatever else an earlier run left in the phone's storage is deleted.
 */
export function useInterruptedPhoto(): void {
  const ready = useAppStatus((status) => status.ready);
  const { addPickedPhoto } = useAppActions();
  useEffect(() => {
    if (!ready) return;
    attempt('interrupted_photo', async () => {
      const wantedFor = photoWantedFor();
      // What the camera has just taken lies among the rest.
      if (wantedFor === undefined) await removeAllPhotos();
      const pose = PHYSIQUE_POSES.find((each) => photoPurpose(each) === wantedFor);
      if (!pose) return;
      const answer = await pendingPicture(photoPurpose(pose));
      if (answer.status === 'taken') await addPickedPhoto(answer.photo.uri, pose);
    });
  }, [ready, addPickedPhoto]);
}
