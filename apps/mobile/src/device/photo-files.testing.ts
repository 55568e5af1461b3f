import { testPhotos } from './photos.testing';

/** Remembers who waits for a photo, and what was removed. */
export const photoWantedFor = () => testPhotos.wantedFor;
export const removePhoto = async (uri: string): Promise<void> => {
  testPhotos.removed.push(uri);
};
export const removeAllPhotos = async (): Promise<void> => {
  testPhotos.areAllRemoved = true;
};
