import type { PhysiquePose } from '@velmo/contracts';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { removePhoto } from '../../device/photo-files';
import { type Photo, type PhotoAnswer, type PhotoSize, pendingPhoto, takePhoto } from '../../device/photos';
import { PHYSIQUE_POSES } from '../../domain/progress/physique/physique-checks';
import { attempt } from '../../store/attempt';

export type Shots = Readonly<Partial<Record<PhysiquePose, Photo>>>;

export const SHOT_SIZE: PhotoSize = { longestSide: 1024, quality: 0.8, compress: 0.7, canCrop: true };

const purposeOf = (pose: PhysiquePose) => `physique check, ${pose}`;

/**
 * The photos that the user has just taken, one of each pose at most. Their files leave the phone as soon as another takes
 * their place, or the screen closes; one that is being saved is waited for.
 */
export function useShots(saving: () => Promise<unknown>) {
  const [shots, setShots] = useState<Shots>({});
  const files = useRef(new Map<PhysiquePose, Photo>());
  const isOpen = useRef(true);

  const put = useCallback((pose: PhysiquePose, photo: Photo) => {
    // The screen was left while the photo was made smaller.
    if (!isOpen.current) return discard(photo);
    const earlier = files.current.get(pose);
    files.current.set(pose, photo);
    setShots(Object.fromEntries(files.current));
    if (earlier) discard(earlier);
  }, []);

  const clear = useCallback(() => {
    for (const photo of files.current.values()) discard(photo);
    files.current.clear();
    setShots({});
  }, []);

  const close = useEffectEvent(() => {
    isOpen.current = false;
    saving().finally(clear);
  });
  useEffect(() => {
    isOpen.current = true;
    takeInterrupted(put);
    return () => close();
  }, [put]);

  return {
    shots,
    clear,
    take: async (pose: PhysiquePose, from: 'camera' | 'library'): Promise<PhotoAnswer['status']> => {
      const answer = await takePhoto(purposeOf(pose), from, SHOT_SIZE);
      if (answer.status === 'taken') put(pose, answer.photo);
      return answer.status;
    },
  };
}

/** The photo that was being taken when Android ended the app. */
async function takeInterrupted(put: (pose: PhysiquePose, photo: Photo) => void): Promise<void> {
  for (const pose of PHYSIQUE_POSES) {
    const answer = await pendingPhoto(purposeOf(pose), SHOT_SIZE);
    if (answer.status === 'taken') put(pose, answer.photo);
  }
}

export const discard = ({ uri }: Photo): void => void attempt('physique_photo', () => removePhoto(uri));
