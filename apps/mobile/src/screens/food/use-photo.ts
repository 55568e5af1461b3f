import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { removePhoto } from '../../device/photo-files';
import { type Photo, type PhotoAnswer, type PhotoSize, pendingPhoto, takePhoto } from '../../device/photos';

/**
 * The one photo that a screen works on. When another takes its place, or the screen closes, it leaves the phone's
 * storage. `onAnswer` hears what came of the camera or the gallery. Each screen has a purpose of its own.
 */
export function usePhoto(purpose: string, size: PhotoSize, onAnswer: (answer: PhotoAnswer) => void) {
  const [photo, setPhoto] = useState<Photo>();
  const uri = photo?.uri;
  useEffect(() => (uri === undefined ? undefined : () => discard(uri)), [uri]);

  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const accept = (answer: PhotoAnswer) => {
    if (answer.status === 'taken') {
      // The screen was left while the photo was made smaller.
      if (!isOpen.current) return discard(answer.photo.uri);
      setPhoto(answer.photo);
    }
    onAnswer(answer);
  };

  const resume = useEffectEvent((answer: PhotoAnswer) => {
    if (answer.status === 'taken') accept(answer);
  });
  useEffect(() => {
    pendingPhoto(purpose, size).then(resume);
  }, [purpose, size]);

  return {
    photo,
    take: async (from: 'camera' | 'library') => accept(await takePhoto(purpose, from, size)),
    remove: () => setPhoto(undefined),
  };
}

/** Android clears its cache by itself when it must. */
const discard = (uri: string): void => void removePhoto(uri).catch(() => undefined);
