import type { PhysiquePose } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { useEffect, useState } from 'react';
import { pickPicture } from '../../../device/photos';
import { useDisplay } from '../../../display/display-context';
import {
  hasRoomForPhotos,
  PROGRESS_PHOTO_MAX,
  photoPurpose,
} from '../../../domain/progress/physique/progress-photos';
import { useAppActions } from '../../../store/app-context';
import { attempt } from '../../../store/attempt';
import { useFilledText } from '../../../ui/text/use-filled-text';

/** Of what the gallery gives. */
const QUALITY = 0.6;

/** What went wrong, and what can be done about it. */
export type PhotoProblem = { readonly text: string; readonly retry?: () => void };

export function usePhotoActions() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { addPickedPhoto, clearStrayPhotos, current, removeProgressPhoto } = useAppActions();
  const [problem, setProblem] = useState<PhotoProblem>();

  // What a deletion of before left behind.
  useEffect(() => {
    attempt('stray_photos', clearStrayPhotos);
  }, [clearStrayPhotos]);

  const notSaved = () => setProblem({ text: text('الصورة ما اتحفظتش', "The photo wasn't saved") });

  const addPhoto = async (pose: PhysiquePose): Promise<void> => {
    if (!hasRoomForPhotos(current().progressPhotos)) {
      return setProblem({
        text: filled(
          'امسح صورة قديمة الأول. أقصى عدد لصور المتابعة على الموبايل ده: {limit}.',
          'Delete an older photo first. You can keep up to {limit} progress photos on this phone.',
          { limit: number(PROGRESS_PHOTO_MAX, locale) },
        ),
      });
    }
    const answer = await pickPicture(photoPurpose(pose), QUALITY);
    if (answer.status === 'cancelled') return;
    if (answer.status !== 'taken') return notSaved();
    await addPickedPhoto(answer.photo.uri, pose).then(() => setProblem(undefined), notSaved);
  };

  const removePhoto = async (id: string): Promise<void> => {
    try {
      await removeProgressPhoto(id);
      setProblem(undefined);
    } catch {
      setProblem({
        text: text('المسح ما كملش. جرّب تاني.', "Couldn't delete the photo. Try again."),
        retry: () => removePhoto(id),
      });
    }
  };

  return { addPhoto, removePhoto, problem };
}
